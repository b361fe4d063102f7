// For packs that bring along what other recipes make. One with a slip stays away, and takes nobody else along: its own pack tells the fault.

/** A recipe that is being imported, or undefined if it can't be read. */
export const recipeIn = module => module.then(({ default: recipe }) => recipe, () => undefined)

/** What this answers, or undefined if it fails. */
export function unlessItFails(work) {
  try {
    const made = work()
    JSON.stringify(made)   // a recipe's own sounds are composed only now
    return made
  } catch { return undefined }
}
