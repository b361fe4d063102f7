// Green's world: the dinosaurs' jungle, with a bamboo hut, a bridge and a waterfall.
import {
  bead, blob, block, both, box, cloud, cream, disc, doorway, down, egg, glow, ink, lighter, lilyPad, oval, palm, plump, rod, rounded,
  rows, several, shade, shadow, sky, solid, stroke, white,
} from '../../../kit.mjs'
import { along, bank, boards, dais, mat, put } from './colours.places.mjs'
import { leaf } from './colours.things.mjs'

export const green = '#3dbb4a'
const cane = '#9fd45a', deep = '#2a9a5a', rope = '#e8c88f', stone = '#d9b8a0', water = ['#a8ecf0', '#5fc8e0']

export const bamboo = (tall, colour = cane) => several(Math.ceil(tall / 64), i => block(-12, -64 - i * 64, 24, 66, 7, colour) +
  (i % 2 ? leaf(8, -64 - i * 64, i % 4 > 1 ? -64 : 56, 0.8, green) : ''))
const frond = colour => solid('M0 0C-74 -10 -66 -110 0 -160C66 -110 74 -10 0 0Z', colour,
  stroke('M0 0V-140' + several(4, i => `M${i * 6 - 44} ${-50 - i * 26}L0 ${-20 - i * 28}L${44 - i * 6} ${-50 - i * 26}`), lighter(colour, 0.35), 3))
const fern = () => put(frond(deep), [0, 0, 0.8, -58], [0, 0, 0.8, 58]) + put(frond(green), [0, 0, 0.9, -24], [0, 0, 1, 18])
export const liana = long => stroke(`M0 0q14 ${long / 4} 0 ${long / 2}t0 ${long / 2}`, deep, 5) +
  several(Math.floor(long / 30), i => leaf(0, 26 + i * 30, i % 2 ? 120 : -120, 0.55, i % 3 ? green : cane))
export const longNeck = (colour = '#6fcf7a') => shadow(0, 0, 90) + rows([-44, 24], x => block(x, -50, 30, 52, 11, shade(colour, 0.15))) +
  solid('M-130 -40Q-90 -50 -66 -86Q-20 -126 36 -104Q52 -130 50 -196' +
    'C46 -244 124 -242 122 -206Q120 -188 88 -188Q96 -40 30 -32H-40Q-90 -20 -130 -40Z', colour,
    rows([[-40, -84, 10], [-8, -94, 12], [-12, -64, 8], [66, -140, 7]], (x, y, r) => disc(x, y, r, shade(colour, 0.25)))) +
  disc(88, -214, 4.5, ink) + stroke('M98 -201q9 5 16 -3', ink, 3)
const hut = () => shadow(0, 0, 90) + several(7, i => block(i * 20 - 70, -110, 20, 112, 7, cane)) + doorway(46, 68) +
  rows([-104, 104, -126, 126, -152, 152, 180], turn => put(frond(turn % 4 ? deep : green), [0, -178, 0.7, turn]))
export const eggs = () => plump(egg(0, -8, 66, 16), rope) + put(solid(blob(24, -64, 0, { belt: -24 }), cream,
  rows([[-9, -40], [11, -26], [-6, -13]], (x, y) => disc(x, y, 6, cane))), [-26, -8, 0.9, -10], [22, -8, 1.05, 8])
const volcano = () => cloud(20, -196, 0.45) + plump(rounded(16, [-170, 10], [-34, -160], [34, -160], [170, 10]), '#e8c4b0') +
  oval(0, -154, 30, 7, '#d0a090')

const land = w => sky(w, 340, ['#ffd9a8', '#fff0c4', '#f3fbd9']) + along(w, Math.round(w / 900), 280, volcano()) +
  bank(w, Math.round(w / 90), 280, 56, '#bfe8c4') + along(w, Math.round(w / 250), 330, i => palm(0, 0, 1.2 + i % 3 * 0.3)) +
  bank(w, Math.round(w / 70), 346, 40, '#8fd6a0') + box(0, 356, w, 258, 0, down('#fbe9bd', '#f0d090')) +
  along(w, Math.round(w / 170), 0, i => liana(60 + i * 47 % 80)) +
  along(w, Math.round(w / 90), -14, i => plump(egg(0, i % 2 * 10, 46, 34), i % 2 ? green : deep))

export const world = {
  studio: () => sky(1024, 400, ['#fff0c4', '#f3fbd9']) + put(volcano(), [620, 300]) + bank(1024, 11, 290, 56, '#cdeecb') +
    put(longNeck('#9fdca8'), [190, 400, 0.85]) +
    along(1024, 36, 400, i => block(-14, -92 - i % 2 * 10, 28, 104, 9, '#ecd9a0')) + rod('M0 336H1024', shade(rope), 6) +
    boards(398, '#f0d6a4') +
    mat('#fff3d6', '#bfe08a') + put(bamboo(450), [26, 430, 1.2], [150, 416], [896, 416], [1000, 430, 1.2]) +
    put(liana(200), [88, 30], [950, 30]) + along(1024, 12, -50, i => put(frond(i % 2 ? green : deep), [0, 0, 0.7, 166 + i % 3 * 14])) +
    put(fern(), [960, 420, 0.8], [30, 620, 1.35]) + put(eggs(), [220, 604]),
  vessel: () => shadow(0, 0, 58) + block(-50, -54, 100, 56, 12, cane) + block(-50, -104, 100, 56, 12, cane) + leaf(34, -50, 40, 0.9, deep),

  land,
  way: w => box(0, 384, w, 230, 0, down(...water)) + along(w, 9, 596, i => lilyPad(0, i % 2 * -14, 1.8)) +
    along(w, 7, 530, block(-14, 0, 28, 70, 10, '#b9835a')) +
    along(w, 40, 404, i => block(-22, 0, 44, 140 + i % 3 * 4, 14, i % 2 ? '#e8bf88' : '#f0cd9a', 8)) +
    stroke(`M0 418H${w}M0 524H${w}`, '#c99a62', 5),
  sights: [longNeck, () => put(bamboo(250), [-40, 0], [0, 0, 0.8], [44, 0, 0.62]), hut, () => fern() + put(eggs(), [80, 0, 0.7])],

  stage: () => sky(1024, 440, ['#ffd9a8', '#fff6d0']) + bank(1024, 9, 190, 80, '#9fdcb0') +
    both(s => rows([[250, 170, 120], [330, 280, 140], [240, 370, 110]], (x, y, r) => plump(egg(512 + s * x, y, r, 84), stone) +
      plump(egg(512 + s * x, y - 62, r * 0.7, 22), '#8fd47a'))) + box(352, 96, 320, 350, 44, down('#8fdcf0', '#eafcff')) +
    stroke(several(9, i => `M${380 + i * 33} ${124 + i * 53 % 110}v${110 + i % 3 * 40}`), white, 7, 0.7) +
    box(0, 424, 1024, 190, 0, down(...water)) +
    several(8, i => disc(344 + i * 48, 422 + i % 2 * 6, 32, white)) + dais('#c9f09a', '#5cb85a', 310, 10) +
    stroke(several(10, i => `M512 484l${Math.round(280 * Math.cos(i * 0.628))} ${Math.round(56 * Math.sin(i * 0.628))}`), '#a8dc7a', 4) +
    put(longNeck(), [100, 440, 1.15]) + palm(900, 440, 3) + lilyPad(300, 586, 2) + lilyPad(720, 590, 2.4) +
    put(fern(), [90, 630, 1.1], [940, 630, -1.1]),
  emblem: () => put(frond('#b5e68a'), [0, 60, 0.8]),
  fringe: () => along(1024, 16, -22, i => put(frond(i % 2 ? green : deep), [0, 0, 0.5, 166 + i % 3 * 14])),
  light: () => disc(0, 24, 54, glow('#fffbc0')) + both(s => leaf(0, -8, 180 + s * 36, 0.9, cane)) + bead(0, 22, 15, '#fff6a8'),

  title: { hero: [540, 460], pot: [730, 460],
    scenery: () => land(1024) + put(longNeck(), [190, 400, 1.35]) + put(hut(), [910, 380, 1.1]) + put(eggs(), [350, 456, 0.8]) +
      put(fern(), [10, 450, 0.9]) },
}
