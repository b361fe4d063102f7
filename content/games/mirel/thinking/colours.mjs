// Colours: four friends go shopping with the child, and each wants everything in one colour.
import {
  around, bead, block, both, box, cardOf, child, cutOut, darker, disc, effect, egg, face, faceOf, filesOf, friend, gold, lighter,
  narrated, oval, picture, pivoted, place, puffs, rod, rounded, rows, several, shade, shadow, shape, sheet, skeleton, slab, solid, spot,
  standing, stroke, voice, white, wood,
} from '../../../kit.mjs'
import { bakery, fishShop, highStreet, square, sweetShop } from './colours.street.mjs'
import { cross, reactions } from './thinking.parts.mjs'

// In the order of the cards' voices.
export const paints = { blue: '#3d8bfd', green: '#4cc76a', pink: '#ff9bd0', red: '#e3121c', yellow: '#ffe02a' }
const paintNames = lang =>
  [lang('파란색', 'Blue'), lang('초록색', 'Green'), lang('분홍색', 'Pink'), lang('빨간색', 'Red'), lang('노란색', 'Yellow')]
const splat = colour => solid(puffs([[0, 0, 36], [-32, -16, 17], [4, -36, 16], [35, -12, 18], [26, 28, 16], [-22, 30, 18]]), colour) +
  disc(-50, 14, 5, colour) + disc(36, -42, 5, colour)

// ---- three shapes of each thing, all over in its colour ----------------------------------------------------------------
const fishy = (rx, ry, marks) => colour => solid(rounded(8, [rx - 24, 0], [62, -30], [54, 0], [62, 30]), darker(colour, 0.06)) +
  solid(egg(-4, -ry, 20, 13), darker(colour, 0.06)) + solid(egg(-12, 0, rx, ry), colour, marks(lighter(colour, 0.45))) +
  disc(4 - rx, -8, 10, white) + disc(3 - rx, -8, 6, '#33223f') + stroke(`M${-4 - rx} 10q7 7 15 2`, shade(colour, 0.9), 3)
const fish = [
  fishy(48, 32, pale => stroke('M-12 -40q12 40 0 80M12 -40q12 40 0 80', pale, 8)),
  fishy(42, 42, pale => rows([[0, -18], [14, 4], [-8, 18]], (x, y) => disc(x, y, 7, pale))),
  fishy(52, 26, pale => stroke('M-14 -12q10 6 0 12q10 6 0 12M6 -12q10 6 0 12q10 6 0 12', pale, 4)),
]
const sprinkles = rows([[-22, -12], [0, -24], [22, -10], [4, -4]], (x, y) => stroke(`M${x} ${y}l6 -3`, white, 4))
const cakes = [
  colour => solid('M-38 4H38L28 50H-28Z', lighter(colour, 0.35), stroke('M-16 4V50M0 4V50M16 4V50', colour, 4)) +
    solid(puffs([[-26, -2, 20], [26, -2, 20], [0, -2, 22], [0, -22, 26]]), colour, sprinkles),
  colour => solid('M-46 44L-34 -22Q0 -42 34 -22L46 44Q0 56 -46 44Z', colour,
    stroke('M-16 -26L-22 50M16 -26L22 50', lighter(colour, 0.4), 6)) +
    solid(puffs([[-10, -34, 10], [10, -34, 10], [0, -42, 10]]), white),
  colour => solid(slab(-48, 20, 48, 50, 14), colour) + block(-44, 8, 88, 16, 8, '#fff6e3') +
    solid('M-48 10Q-48 -32 0 -32T48 10Z', colour, sprinkles),
]
const sweets = [
  colour => place(both(side => solid(rounded(6, [side * 20, 0], [side * 62, -26], [side * 62, 26]), lighter(colour, 0.2))) +
    solid(egg(0, 0, 38, 32), colour, stroke('M-22 36L-2 -36M4 36L24 -36', white, 7, 0.6)), 0, 0, { turn: -20 }),
  colour => rod('M0 20V54', '#fff6e3', 9) + solid(egg(0, -12, 43, 43), colour,
    stroke('M0 -12a6 6 0 0 1 12 0a13 13 0 0 1 -26 0a21 21 0 0 1 42 0a29 29 0 0 1 -58 0', white, 5, 0.7)),
  colour => solid('M-46 42Q-44 -44 0 -44T46 42Q0 54 -46 42Z', colour,
    rows([[-20, 20], [0, -14], [22, 4], [4, 28], [-18, -6]], (x, y) => disc(x, y, 3.5, white, { see: 0.7 }))),
]
const balloon = outline => colour => stroke('M0 50q-5 6 0 14', '#a08cc0', 3) + solid('M0 40L9 55H-9Z', colour) + solid(outline, colour)
const balloons = ['M0 46C-66 20 -58 -60 0 -60S66 20 0 46Z', 'M0 46C-90 -10 -40 -82 0 -36C40 -82 90 -10 0 46Z',
  puffs([[0, 0, 46], [-32, -38, 20], [32, -38, 20]])].map(balloon)

// ---- where they come from, and where they go ---------------------------------------------------------------------------
// Things land behind the glass, so it is all but clear. Its milky far side is part of the backdrop.
const bowlGlass = 'M-98 -104Q-146 10 -84 98H84Q146 10 98 -104Z', jarGlass = slab(-96, -124, 108, 34, 34)
const farSide = outline => place(shape(outline, '#f8fdff', { see: 0.9 }), 250, 482)
const glass = outline => shape(outline, '#d5f1ff', { see: 0.22 }) + stroke(outline, '#7cc4ec', 6)
const bowl = shape('M-116 -62Q-132 30 -84 98H84Q132 30 116 -62Q58 -74 0 -62T-116 -62Z', '#6fd3ff', { see: 0.16 }) +
  glass(bowlGlass) + block(-108, -114, 216, 15, 7, '#a5dcf7') +
    stroke('M-100 -40Q-108 0 -98 34', white, 7, 0.8) +
  several(9, i => bead(i * 19 - 76, 84 - i % 2 * 7, 12, i % 3 ? '#f5dcb4' : '#d9ccf5'))
const jar = solid('M-24 36H24Q20 84 66 100Q0 114 -66 100Q-20 84 -24 36Z', '#b9a5f0') + glass(jarGlass) +
  block(-88, -134, 188, 16, 8, '#b9a5f0') + block(-80, 26, 172, 18, 9, '#b9a5f0') + stroke('M-82 -92V-20', white, 7, 0.8)
const stand = solid('M0 36H40Q36 80 80 92Q20 106 -40 92Q4 80 0 36Z', '#a5e0d5') + solid(egg(20, 28, 104, 22), '#c4f0e6') + oval(20, 24, 86, 13, white)
// What holds the balloons. Its frame is wider, since balloons count that are brought to it: so Mirel takes them, too.
const weight = shadow(15, 58, 56) + solid(slab(-29, -8, 59, 58, 14), '#b99cf0', box(6, -10, 18, 70, 0, white)) +
  both(side => place(solid(egg(side * 20, -16, 20, 11), white), 15, 0)) + bead(15, -16, 8, gold)
const cart = shadow(0, 84, 110) + rod('M84 -20L126 -44', wood, 9) +
  solid(slab(-96, -40, 96, 52, 16), '#fff6e3', several(5, i => box(i * 40 - 90, -40, 20, 92, 0, '#d9ccfa'))) +
  block(-104, -50, 208, 18, 9, wood) + both(side =>
    place(bead(0, 0, 28, '#b99cf0') + around(4, stroke('M0 -18V18', white, 3)) + bead(0, 0, 7, gold), side * 58, 56))
const tied = [[[265, 448], [226, 365]], [[275, 386], [245, 240]], [[334, 384], [365, 234]], [[343, 446], [383, 358]]]
const forSale = [[571, 100], [681, 100], [795, 100], [904, 100], [628, 230], [736, 230], [845, 230], [664, 360], [797, 360]]
// Each is tied to a knob of its own, which stays empty when it is gone.
const rack = rod('M736 470V158', '#e9dcff', 11) + rows([[571, 904, 158], [628, 845, 288], [664, 797, 418]],
  (from, to, y) => rod(`M${from - 18} ${y}H${to + 18}`, '#e9dcff', 9)) + rows(forSale, (x, y) => bead(x, y + 58, 8, '#b99cf0'))

const shops = lang => [
  { who: 'gavi', file: '1_b', at: [80, 456], things: fish, colours: ['blue', 'green', 'red'], target: bowl,
    back: fishShop + farSide(bowlGlass),
    asks: lang('이 색깔 물고기를 어항에 넣어 줘!', 'Put the fish of this colour into my bowl!') },
  { who: 'dabu', file: '2_a', at: [83, 455], things: cakes, colours: ['pink', 'yellow', 'red'], target: stand,
    back: bakery,
    asks: lang('이 색깔 케이크를 접시에 담아 줘!', 'Put the cakes of this colour on my plate!') },
  { who: 'sisel', file: '3_a', at: [73, 455], things: sweets, colours: ['pink', 'yellow', 'blue'], target: jar,
    back: sweetShop + farSide(jarGlass),
    asks: lang('이 색깔 사탕을 병에 담아 줘!', 'Put the sweets of this colour into my jar!') },
  { who: 'mirel', file: '4_a', at: [91, 491], things: balloons, colours: ['pink', 'yellow', 'green', 'blue'],
    back: square + rack,
    asks: lang('이 색깔 풍선을 나한테 가져다줘!', 'Bring me the balloons of this colour!') },
]

const hero = child('panda', face('smile'))
const ground = 584
const wish = solid(puffs([[0, -20, 68], [-34, 56, 11], [-46, 76, 6]]), white)
const bunch = (x, y, colours) => rows(colours, (colour, i) => {
  const [dx, dy] = [(i - (colours.length - 1) / 2) * 74, i % 2 * -50 - 250]
  return stroke(`M${x} ${y}L${x + dx} ${y + dy + 50}`, '#a08cc0', 2.5) + place(balloons[i % 3](paints[colour]), x + dx, y + dy, { size: 0.9 })
})

export default {
  game: [4, 5],
  tile: box(0, 0, 118, 118, 0, '#e6f7ff') +
    rows([['blue', 34, 52], ['yellow', 86, 52], ['red', 60, 68]], (colour, x, y) => place(balloons[0](paints[colour]), x, y, { size: 0.52 })),
  files: lang => ({
    'title.mp3': voice(lang('알록달록, 색깔 찾기!', 'Find the colour!')),
    ...narrated({
      opText: lang('친구마다 좋아하는 색깔이 있어요.\n같은 색깔을 찾아 줄까요?', 'Each friend has a favourite colour.\nShall we find it?'),
      edText: lang('좋아하는 색깔을 모두 찾았어요!', 'You found all their favourite colours!'),
      opVal: faceOf(410, 490, 1, 0), edVal: faceOf(512, 448, 0.85),
    }),
    'op.jpg': picture(1024, 614, highStreet('morning', 400), bunch(760, 390, Object.keys(paints)),
      place(cart, 760, 420),
      standing(friend('mirel'), 200, 490, 1, 'point'), place(wish + place(splat(paints.red), 0, -20), 270, 130),
      standing(hero, 410, 490, 1, 'point', 0)),
    'ed.jpg': picture(1024, 614, highStreet('evening', 400),
      rows([['gavi', 130], ['dabu', 320], ['sisel', 704], ['mirel', 894]], (who, x, i) =>
        bunch(x, 388, Object.keys(paints).slice(i, i + 2)) + standing(friend(who), x, 448, 0.8, 'wave', 0)), standing(hero, 512, 448, 0.85, 'wave', 0)),

    '1_a.json': skeleton(hero, reactions, { size: 0.78, middle: (ground - 459) / 0.78 }),
    ...filesOf(shops(lang), ({ who, file, at, back, asks }, i) => ({
      [`${i + 1}_back.jpg`]: picture(1024, 614, back),
      [`${file}.json`]: skeleton(friend(who), reactions, { size: 0.74, middle: (ground - at[1]) / 0.74 }),
      [`narr_${i + 1}.mp3`]: voice(asks, who),
      [`${i + 1}_yaho.mp3`]: voice(lang('맞아, 그 색이야!', 'Yes, that colour!'), who),
      [`${i + 1}_cry.mp3`]: voice(lang('그건 다른 색이야!', 'That\'s a different colour!'), who),
    })),
    'data_item.plist': sheet({
      'x.png': cross, 'bubble.png': pivoted(wish), '4_a_5.png': pivoted(weight, { size: [370, 140] }), '4_c_10.png': pivoted(cart),
      ...filesOf(tied, ([[atX, atY], [x, y]], i) =>
        ({ [`4_a_${i + 1}.png`]: cutOut(stroke(`M303 504Q${x} ${y + 110} ${x} ${y + 38}`, '#a08cc0', 2.5), spot(atX, atY)) })),
      ...filesOf(Object.entries(paints), ([name, paint]) => ({ [`${name}_s.png`]: pivoted(splat(paint)) })),
      ...filesOf(shops(lang), ({ things, colours, target }, i) => ({
        ...target && { [`${i + 1}_a.png`]: pivoted(target) },
        ...filesOf(colours, colour => filesOf(things, (thing, shape) =>
          ({ [`${i + 1}_${shape + 1}_${colour}.png`]: pivoted(thing(paints[colour]), { size: i % 2 ? [120, 136] : [140, 126] }) }))),
      })),
    }),
    'data_card.plist': sheet(filesOf(Object.entries(paints), ([name, paint]) =>
      ({ [`${name}_card.png`]: cardOf(place(splat(paint), 220, 222, { size: 2.8 }), lighter(paint, 0.8)) }))),
    ...filesOf(paintNames(lang), (name, i) => ({ [`card_${i + 1}.mp3`]: voice(`${name}!`) })),
    'snd_click.mp3': effect('pop'), 'twinkle.mp3': effect('twinkle'),
  }),
}
