// Who has other words `later`, from a drop on, is two on one spot: the drop hides the first, and its double, unseen until then, answers.
import { cast as speakers } from '../kit.mjs'
import { unseen } from './manuscript.acting.mjs'
import { kinds } from './manuscript.answers.mjs'

const doubleOf = name => `${name}Later`

/** The page with all on it who are needed. */
export function withDoubles(page, cast) {
  const who = page.who ?? {}, isTwo = name => who[name]?.later && who[name].tap?.kind !== kinds.toggles   // who toggles has two lines itself
  const dropped = ({ then = {}, hides = [], ...drag }) => ({ ...drag, hides: [...hides, ...Object.keys(then).filter(isTwo)],
    then: Object.fromEntries(Object.entries(then).map(([name, answer]) => [isTwo(name) ? doubleOf(name) : name, answer])) })
  const inTwo = (name, { later, ...one }) => ({
    [doubleOf(name)]: { voice: name in speakers ? name : undefined, ...one, is: one.is ?? cast[name], does: unseen, tap: undefined, ...later,
      hasShadow: !one.flies },                           // for both, so that it stays as dark
    [name]: { ...one, flies: true },
  })
  return { ...page, who: Object.assign({}, ...Object.entries(who).map(([name, one]) =>
    isTwo(name) ? inTwo(name, one) : { [name]: one.drag ? { ...one, drag: dropped(one.drag) } : one })) }
}
