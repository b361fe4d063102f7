// How somebody on a page answers a tap, a drop or a friend. README.md, beside this, tells what each word does.

/**
 * An answer's number in a page's data: its row in the tables of Classes/story/Actor.cpp. There stands what it plays: its own move,
 * the one at rest, or those called "1" to "4".
 */
export const kinds = {
  holds: 0, ends: 1, returns: 2, keeps: 3, becomes: 4, justOnce: 5, andThen: 6,
  settles: 7,       // only who has just arrived
  keepsFromTap: 7,  // for a tap, where `keeps` would mean a run
  toggles: 8,
  tapLoopsSecond: 10, tapLoopsFourth: 11,
}
const lastAnswers = ['ends', 'keeps', 'becomes', 'justOnce', 'keepsFromTap', 'tapLoopsSecond', 'tapLoopsFourth'].map(name => kinds[name])

export const answer = (kind, move, numbered = {}) => ({ isAnswer: true, kind, move, numbered })
export const holds = move => answer(kinds.holds, move)
export const ends = move => answer(kinds.ends, move)
export const keeps = move => answer(kinds.keeps, move)
export const becomes = (move, then) => answer(kinds.becomes, move, { 3: then })
export const justOnce = move => answer(kinds.justOnce, move)
export const andThen = (move, second) => answer(kinds.andThen, move, { 3: second })
export const toggles = (move, then, later) => answer(kinds.toggles, move, { 3: then, 4: later })

/** A move alone is played, and then the one at rest. */
export const answerOf = said => said.isAnswer ? said : answer(kinds.returns, said)

/** Afterwards nobody can ask them for another. */
export const isLast = said => lastAnswers.includes(answerOf(said).kind)
