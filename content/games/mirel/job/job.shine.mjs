// Foam, and the sparkle that is left when it is rinsed off.
import { disc, glow, gold, plump, puffs, rows, twinkle, white } from '../../../kit.mjs'

export const suds = plump(puffs([[-22, 6, 26], [6, -16, 29], [24, 12, 24], [-2, 22, 22]]), '#f2fbff', 3) +
  rows([[-20, 2, 11], [12, -16, 8], [18, 18, 7]], (x, y, r) => disc(x, y, r, white, { line: '#a8dcf7', width: 3 }))
/** Each is [x, y, radius]. */
export const glints = list => rows(list, (x, y, r) => disc(x, y, r, glow('#fff6a8')) + twinkle(x, y, r, gold) + twinkle(x, y, r * 0.6))
