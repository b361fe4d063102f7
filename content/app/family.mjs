// A child's family, told apart at a glance: by a cap, plaits, a beard, long hair, a moustache, a bun and a heart. Their skins are
// the six children's, so that nobody's family is missing.
import { ball, both, bow, children, childsFace, clipped, disc, heart, place, plump, shape, stroke, white } from '../kit.mjs'

const [redhead, curly, dainty, tan, fair, deep] = children, { cut: parted } = tan
const red = ['#e0824a', '#b8552c', '#ffc08a'], dark = ['#5b4338', '#3a2820', '#8a6a58'], silver = ['#f4f1f8', '#cfc8dc', '#ffffff']
const bald = 'M-140 52Q-176 40 -166 -6Q-160 -46 -126 -40Q-136 0 -140 52ZM140 52Q176 40 166 -6Q160 -46 126 -40Q136 0 140 52Z'

const cap = plump('M-150 -34Q-150 -176 0 -180Q150 -176 150 -34Q76 -72 0 -72Q-76 -72 -150 -34Z', '#ff5f5f', 6) +
  plump('M-112 -50Q0 -112 112 -50Q150 -20 120 -14Q0 -62 -120 -14Q-150 -20 -112 -50Z', '#ffd166', 6)
const plaits = both(s => plump(`M${s * 120} -40Q${s * 206} -66 ${s * 196} 40Q${s * 190} 104 ${s * 156} 116Q${s * 164} 50 ${s * 120} 10Z`, red[0], 6))
const bows = both(s => bow(s * 134, -56, 46, '#ff5f96', s * 30))
const beard = shape('M-146 10Q-150 170 0 176Q150 170 146 10Q128 62 92 62Q46 44 0 56Q-46 44 -92 62Q-128 62 -146 10Z', ball(...dark)) +
  stroke('M-36 92Q0 122 36 92', white, 16)
const longHair = shape('M-146 -20Q-210 120 -190 220H190Q210 120 146 -20Z', ball(...dark))
const lipsAndEarrings = shape('M-30 78Q-14 64 0 72Q14 64 30 78Q0 116 -30 78Z', '#e8405f') + both(s => disc(s * 142, 78, 15, '#ffb52e'))
const glasses = colour => both(s => disc(s * 56, 16, 40, 'none', { line: colour, width: 10 })) + stroke('M-18 8Q0 0 18 8', colour, 10)
const moustache = both(s => plump(`M0 50Q${s * 30} 34 ${s * 56} 56Q${s * 78} 74 ${s * 92} 58Q${s * 84} 96 ${s * 46} 92Q${s * 14} 90 0 66Z`, white, 4))
const bun = disc(0, -166, 62, ball(...silver))

// On a disc 54 points wide. Children are smaller than those who look after them.
const portrait = (colour, size, person, mood, { behind = '', before = '' }) => disc(27, 27, 27, white) + clipped(3, 3, 48, 48, 24,
  disc(27, 27, 24, colour) + place(behind + childsFace(person, mood) + before, 27, 51 - 160 * size, { size }))

/** In the order of the texts "grade_0" to "grade_6". */
export const family = [
  portrait('#a5dcff', 0.115, curly, 'happy', { before: cap }),
  portrait('#ffc2d4', 0.115, { ...redhead, hair: red, cut: parted }, 'happy', { behind: plaits, before: bows }),
  portrait('#8fd9b8', 0.13, { ...deep, hair: dark }, 'smile', { before: beard }),
  portrait('#ffe08a', 0.13, { ...tan, hair: dark }, 'smile', { behind: longHair, before: lipsAndEarrings }),
  portrait('#c9b8f5', 0.13, { ...dainty, hair: silver, cut: bald, gleam: 'M0 0' }, 'smile', { before: glasses('#5a6fb0') + moustache }),
  portrait('#ffcfa0', 0.12, { ...curly, hair: silver, cut: parted, gleam: dainty.gleam }, 'happy', { behind: bun, before: glasses('#c0568a') }),
  portrait('#b8e986', 0.13, fair, 'laughing', {}) + heart(45, 45, 8, '#ff5f7a'),
]
