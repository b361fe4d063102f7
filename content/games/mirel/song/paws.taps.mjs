// The five places where the hand-washing song washes a friend's paws. Everything is drawn where the child sees it, from the upper
// left, and cut out at the points of WashHandsPlaces.cpp.
import {
  bead, block, both, box, bubble, bush, cardOf, cloud, cutOut, disc, down, egg, filesOf, friend, friends, gleam, greens, hill, icon, jar,
  lighter, lilyPad, oval, picture, pivoted, place, plant, posed, posy, reeds, rod, rows, several, shade, shape, sheet, shelf, sky, slab,
  solid, star, steel, stroke, sun, tool, tulip, white, window,
} from '../../../kit.mjs'
import {
  droplet, duck, foldedTowel, glints, hangingTowel, lather, latherFrames, showerHead, tiling,
} from '../../../kit/things/washing.mjs'

const dusk = '#4b3a63'

// ---- a paw: about the middle of its palm, the fingers upwards, the thumb to the right -------------------------------------
const fingers = { open: [[-66, -76], [-24, -104], [24, -102], [84, -22]], closed: [[-44, -88], [-4, -104], [36, -94], [72, -36]] }
export function paw({ fur, pads, sleeve, cuff }, how = 'open', arm = 680) {
  const limb = (colour, more) => stroke('M0 0V150', colour, 96 + more) + disc(0, 0, 74 + more / 2, colour) +
    rows(fingers[how], (x, y) => stroke(`M${x * 0.45} ${y * 0.3}L${x} ${y}`, colour, 44 + more))
  return limb(shade(fur, 0.7), 6) + limb(fur, 0) + shape('M0 -34Q44 -20 44 18Q40 46 0 36Q-40 46 -44 18Q-44 -20 0 -34Z', pads) + gleam(-16, -8, 12) +
    rows(fingers[how], (x, y) => disc(x * 0.97, y * 0.97, 12, pads)) +
    solid(slab(-62, 140, 62, arm, 24), sleeve) + solid(slab(-67, 116, 67, 160, 20), cuff)
}
const drops = upright => rows([[-56, -62], [-18, -78], [30, -70], [-50, 10], [48, -8], [6, 30], [-22, 78], [24, 90]], (x, y, i) =>
  droplet(x, y, 0.9 + i % 3 / 10, upright))
const splats = colours => rows([[-24, -10, 1.3], [30, 24, 1], [-58, -62, 0.7], [22, -80, 0.75], [-14, 70, 0.9], [68, -16, 0.6]],
  (x, y, size, i) =>
  place(solid('M-20 -4Q-18 -16 -4 -12Q6 -20 15 -10Q27 -5 19 6Q14 17 1 11Q-12 18 -16 7Q-25 4 -20 -4Z', colours[i % colours.length]),
    x, y, { size, turn: i * 70 }))

// ---- the places ----------------------------------------------------------------------------------------------------------
const under = (x, y, r) => oval(x, y, r, 10, dusk, { see: 0.13 })
const bowl = (x, y, rx, ry, rim = white) => oval(x, y + 12, rx + 2, ry + 2, dusk, { see: 0.13 }) + solid(egg(x, y, rx, ry), rim) +
  oval(x, y + 2, rx - 32, ry - 26, down('#6fbfe8', '#c4edfc')) +
    stroke(`M${x - rx * 0.76} ${y}q10 ${-ry * 0.36} 70 ${-ry * 0.5}`, white, 8, 0.6)
const worktop = (y, colour) => box(0, y, 1024, 614 - y, 0, down(shade(colour, 0.12), lighter(colour, 0.25))) +
  block(-8, y - 10, 1040, 18, 0, '#fffaf4')
const dish = (x, y, colour) => under(x, y + 50, 78) +
  solid(`M${x - 76} ${y + 26}H${x + 76}Q${x + 68} ${y + 54} ${x + 40} ${y + 54}H${x - 40}` + `Q${x - 68} ${y + 54} ${x - 76} ${y + 26}Z`, colour)

const bathroom = tiling(0, 330, '#ffd9e8', 82) + rod('M505 -10V56', steel, 24) + rod('M24 146H164', steel, 10) + dish(954, 214, '#8fdcd0') +
  rows([[268, 170, 18], [300, 218, 10], [740, 150, 14]], bubble) + worktop(322, '#b5e6dc') + bowl(505, 480, 334, 166) +
  under(84, 470, 40) + plant(84, 470, { size: 1.2, pot: '#b79cf5' }) + under(924, 470, 52) + place(posed(duck), 920, 470)
// Paved, so that a frog's green paws stand out.
const paving = box(0, 0, 1024, 614, 0, '#f0c9a8') + several(8, row => several(9, i =>
  box(i * 128 - row % 2 * 64 + 3, row * 80 - 10, 122, 74, 22, ['#ffe6cf', '#ffdcc4', '#fff0dc'][(i + row * 2) % 3])))
const bed = (x, y) => solid(egg(x, y, 170, 150), '#fffaf4') + oval(x, y, 154, 134, down('#c6ec92', '#a2df66'))
const fountain = paving + bed(10, 250) + bed(1014, 250) + bush(50, 220, 1.6, { dots: white }) +
  bush(980, 220, 1.6, { dots: '#ff9fb5' }) +
  bowl(511, 400, 330, 226, '#d9d4ea') + lilyPad(290, 440, 2.2) + lilyPad(730, 470, 1.8) + icon('lotus', 730, 448, 60) +
  reeds(110, 310, 1.5) + posy(940, 320, 1.5) + posy(44, 350, 1.3) + dish(156, 512, '#d9d4ea')
const studio = box(0, 0, 1024, 614, 0, down('#f5d9ac', '#edc590')) + several(6, i => stroke(`M0 ${50 + i * 104}H1024`, '#dcae74', 3, 0.6)) +
  solid(slab(250, 150, 770, 650, 70), '#fffaf4') + box(278, 178, 464, 460, 50, down('#8fd0f0', '#d4f3ff')) +
  icon('artist-palette', 116, 250, 180, { turn: -16 }) + place(tool('paintbrush', '#8f6fe8'), 70, 350, { size: 0.7, turn: -40 }) +
  place(block(-84, -104, 168, 208, 8, white) + sun(-20, -40, 24) + tulip(30, 80, 2.2) + tulip(-34, 80, 1.6, '#8f6fe8'), 900, 250, { turn: 9 }) +
  dish(161, 512, '#ff9f8a')
const kitchen = tiling(0, 420, '#ffe9b0', 70) + window(560, 96, { w: 170, h: 100, curtain: '#ff8f7a' }) +
  rod('M857 95H960Q990 95 990 130V430', steel, 22) +
  shelf(230, 130, { on: jar(-56, 0, { colour: '#e8435f' }) + jar(-6, 0, { colour: '#8f6fe8', h: 60 }) + plant(58, 0, { size: 0.6 }) }) +
  worktop(410, '#a8d8fa') + bowl(440, 462, 290, 58) + dish(819, 521, '#ffd166') +
  under(950, 500, 44) + jar(950, 500, { colour: '#e8435f', size: 1.7 }) + icon('strawberry', 130, 570, 60) + icon('bread', 230, 564, 84)
const yard = sky(1024, 400, ['#ffd9b0', '#fff6dc']) + sun(800, 70, 34) + cloud(480, 80, 0.8) + hill(1024, 614, 330, greens.far) +
  several(15, i => solid(slab(i * 72 - 6, 290, i * 72 + 50, 450, 26, 0), '#f5d2a6')) +
  box(0, 430, 1024, 184, 0, down('#a2df66', '#7fce54')) +
  oval(900, 590, 220, 76, '#f5dca0') + icon('bucket', 910, 540, 96) + bowl(620, 500, 180, 56, '#e8b57e') + posy(230, 480, 1.4) +
  dish(390, 531, '#ff9f8a')

// The two taps at the side draw a drop some of its own lengths from where it is: their heads are placed for this size.
const drop = picture(26, 36, droplet(13, 18, 1.05))
// A little fish on a stone spits up at the paws.
const spout = colour => both(s => place(solid(egg(0, 0, 24, 12), shade(colour, 0.15)), s * 36, 6, { turn: s * 32 })) +
  solid(egg(0, -4, 36, 42), colour, oval(0, 20, 20, 20, lighter(colour, 0.6))) + both(s => bead(s * 17, -12, 11, white) + disc(s * 16, -15, 6, '#3a2a5a')) +
  solid(egg(0, -42, 20, 10), lighter(colour, 0.35)) + oval(0, -44, 12, 5, '#7a4a6a')
const stem = solid('M-30 -14H30L40 90H-40Z', '#cfc6e2') + solid(slab(-54, -30, 54, -4, 13), '#e4dcf2') + oval(0, -26, 42, 5, '#8fd0f5')
const standpipe = rod('M106 470V196', '#5fb89c', 34) + block(72, 452, 68, 26, 10, '#5fb89c') + bead(108, 196, 32, '#5fb89c') +
  rod('M106 166V146', steel, 10) +
  rod('M80 144H132', '#ff6b6b', 14)
const torso = (x, colour) => solid(egg(x, 330, 110, 230), colour)

// Each hand: the frames of its pictures (open, perhaps closed), of its drops and of its dirt with their points, and its palm [x, y, turn].
export const owners = [
  { who: 'mirel', pads: '#ff8fb5', sleeve: '#2fb8b0', dirt: ['#8a5a3c'], colour: '#ffc4dc', back: bathroom, anchor: [0.5, 0.7],
    hands: [{ open: ['d_1', 295, 407], wet: ['d_2', 378, 407], dirty: ['e_4', 367, 388], palm: [368, 364, 12], flip: true },
      { open: ['e_1', 673, 410], closed: 'e_2', wet: ['e_3', 635, 410], dirty: ['d_3', 606, 393], palm: [640, 364, -12] }],
    fittings: { a_1: pivoted(place(showerHead('#5cb8f0', 46, 68), 0, 0, { turn: 180 })), a_2: drop }, tools: 'bgchf', hangs: true },
  { who: 'gavi', pads: '#d5f5b0', sleeve: '#ffd23e', dirt: ['#8a5a3c'], colour: '#a8dcff', back: fountain,
    hands: [{ open: ['b_1', 345, 123], closed: 'b_2', wet: ['b_3', 367, 247], dirty: ['b_4', 390, 268], palm: [378, 268, 170] },
      { open: ['a_1', 681, 123], wet: ['a_2', 660, 256], dirty: ['a_3', 652, 267], palm: [648, 268, 190], flip: true }],
    fittings: { c_1: pivoted(spout('#ff9f8a')), c_2: pivoted(stem) }, tools: 'dgehf' },
  { who: 'sisel', pads: '#ffa8b8', sleeve: '#9a7bf0', dirt: ['#f0436e', '#3f8ff2', '#35b07a'], colour: '#d6c8ff', back: studio,
    hands: [{ open: ['a_1', 338, 89], wet: ['b_2', 338, 225], dirty: ['b_3', 348, 248], palm: [370, 246, 170] },
      { open: ['b_1', 684, 92], wet: ['a_3', 669, 226], dirty: ['a_4', 667, 232], palm: [652, 246, 190], flip: true }],
    fittings: { c_1: pivoted(spout('#5fcdb4')) }, tools: 'dgehf' },
  { who: 'fennic', pads: '#fff0dc', sleeve: '#35b07a', dirt: ['#7a4a30', '#8f5f42'], colour: '#b5ecd8', back: kitchen,
    hands: [{ open: ['d_1', 219, 250], wet: ['d_2', 439, 310], dirty: ['d_3', 467, 273], palm: [428, 334, 92] },
      { open: ['b_1', 334, 235], wet: ['b_2', 533, 283], dirty: ['b_3', 566, 264], palm: [524, 240, 86], flip: true }],
    fittings: { a_1: pivoted(place(showerHead('#ff7f7a', 96, 56), 0, 0, { turn: -128 }), { anchor: [0.827907, 0.831731] }),
      c: cutOut(torso(-30, '#35b07a'), [37, 310]) }, tools: 'ehfig' },
  { who: 'hulm', pads: '#ffd0dc', sleeve: '#ff6b6b', dirt: ['#e0b060'], colour: '#ffe08a', back: yard,
    hands: [{ open: ['d_1', 830, 270], wet: ['d_2', 632, 311], dirty: ['d_3', 597, 312], palm: [640, 362, -92], flip: true },
      { open: ['b_1', 748, 226], wet: ['b_2', 544, 274], dirty: ['b_3', 540, 233], palm: [584, 226, -86] }],
    fittings: { a_1: picture(280, 200, place(showerHead('#ffc93e', 136, 44), 22, 24, { turn: 103 })), a_2: cutOut(standpipe, [106, 336]),
      c: cutOut(torso(1054, '#ff6b6b'), [991, 308]) }, tools: 'ehfig' },
].map(one => ({ ...one, fur: friends[one.who].colour, cuff: '#fffaf0' }))

function framesOf(one, i) {
  const [soap, towel] = [['#ff9fc2', '#ffc93e'], ['#ff9fc2', '#8fcbff'], ['#8fdcd0', '#ff9fb5'], ['#b79cf5', '#ff9f8a'], ['#ff9fc2', '#b79cf5']][i]
  const name = part => `1-${i + 1}_${part}.png`, [soapLies, soapHeld, towelLies, towelHeld, foam] = one.tools
  return {
    ...filesOf(one.hands, ({ open, closed, wet, dirty, palm: [x, y, turn], flip }) => {
      const cut = (drawing, [part, atX, atY], options) =>
        ({ [name(part)]: cutOut(place(drawing, x, y, { turn, flip }), [atX, 614 - atY], options) })
      return { ...cut(paw(one), open, { anchor: one.anchor }),
        ...closed && cut(paw(one, 'closed'), [closed, ...open.slice(1)], { anchor: one.anchor }),
        ...cut(drops(flip ? turn : -turn), wet), ...cut(splats(one.dirt), dirty) }
    }),
    ...filesOf(Object.entries(one.fittings), ([part, drawing]) => ({ [name(part)]: drawing })),
    [name(soapLies)]: pivoted(place(tool('soap', soap), 0, -6, { size: 0.95 })),
    [name(soapHeld)]: pivoted(place(tool('soap', soap), 0, 0, { turn: -18 })),
    [name(towelLies)]: pivoted(one.hangs ? hangingTowel(towel) : place(foldedTowel(towel), i === 4 ? 22 : 0, 0, { size: i === 4 ? 0.8 : 1 })),
    [name(towelHeld)]: pivoted(place(tool('towel', towel), 0, 0, { size: 1.35, turn: -10 })),
    ...latherFrames([1, 2, 3].map(n => name(`${foam}_${n}`)), 1.125),
  }
}

const badgeOf = one => cardOf(place(posed(friend(one.who), 'cheer'), 220, 392, { size: one.who === 'mirel' ? 1.12 : 1.3 }) +
  glints([84, 170, 26], [356, 160, 28], [350, 300, 16]), one.colour)

export const taps = () => ({
  ...filesOf(owners, (one, i) => ({ [`source/1/1-${i + 1}_back.jpg`]: picture(1024, 614, one.back) })),
  'source/1/songGame_20_1_source.plist': sheet(filesOf(owners.slice(0, 3), framesOf)),
  'source/1/songGame_20_1_1_source.plist': sheet(filesOf(owners.slice(3), (one, i) => framesOf(one, i + 3))),
  'source/1/songGame_20_1_card.plist': sheet(filesOf(owners, (one, i) => ({ [`${i + 1}.png`]: badgeOf(one) }))),
  'source/1/data_item.plist': sheet({
    'j_1.png': trough(320, '#ff7f7a'), 'j_2.png': filling(320, '#45aef5', 308),
    'j_3.png': pivoted(star(0, 0, 58, '#ffd84a', {}, { points: 8, inner: 0.62 }), { anchor: [0.2, 0.5] }),
    'j_4.png': pivoted(bead(0, 0, 36, '#8fdcff') + lather(0, 0, 0.7), { anchor: [0.2, 0.5] }),
  }),
})

/** A gauge, and what fills it. Where both start at the left, a picture that ends with the filling looks full only when it is. */
export const trough = (w, colour) => picture(w, 56, box(2, 6, w - 4, 50, 25, shade(colour, 0.3)), box(2, 2, w - 4, 50, 25, colour),
  box(9, 9, w - 18, 36, 18, white))
export const filling = (w, colour, end = w) => picture(end, 56, box(13, 13, w - 26, 28, 14, down(lighter(colour, 0.5), colour)),
  stroke(`M30 20H${w - 30}`, white, 4, 0.6))
