/**
 * Memoizes a function, for its latest results: a recipe is read once for each language, and most of it is the same in both.
 * Arguments and results are plain data.
 */
export function remembered(make, most = 400) {
  const known = new Map
  return (...words) => {
    const key = JSON.stringify(words)
    if (!known.has(key)) known.set(key, make(...words))
    if (known.size > most) known.delete(known.keys().next().value)
    return structuredClone(known.get(key))
  }
}
