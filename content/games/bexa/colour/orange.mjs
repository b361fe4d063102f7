// Orange: an autumn wood, a building site, and three harvests.
import {
  bead, block, box, bush, cloud, cream, daisy, disc, down, egg, fence, foliage, friend, hill, lighter, named, oval, picture, place, plump,
  puffs, rock, rod, rounded, rows, scattered, several, shade, shadow, shape, skies, sky, skyline, slab, solid, stroke, sun, tinted, trail,
  tree, vehicle, white, windmill, within, withPart, wood,
} from '../../../kit.mjs'
import { colourGame, framed, living, picker } from './colours.mjs'
import { basket, garland, ladder, lantern, put } from './colours.places.mjs'
import { bird, butterfly, cheerful, fish, kite, leaf, pail, thing } from './colours.things.mjs'
import { amber, autumn, bale, barn, gourd, haystack, orange, scarecrow, world } from './orange.world.mjs'

const soil = '#b98a62', barnRed = '#e8a0a0'

const melon = () => stroke('M0 -42q2 -14 14 -12', '#5f9e45', 5) +
  solid(egg(0, 0, 54, 46), '#58c25a', stroke('M-14 -46Q-58 0 -14 46M-4 -46Q-20 0 -4 46M4 -46Q20 0 4 46M14 -46Q58 0 14 46', '#2a8443', 7))
const cone = () => block(-50, 42, 100, 16, 7, shade(orange, 0.2)) +
  solid(rounded(10, [0, -72, 22], [38, 46, 3], [-38, 46, 3]), orange, box(-40, -26, 80, 16, 0, white))
const barrow = () => rod('M40 -14L84 -30M34 14L42 48', '#8a86a0', 7) + plump('M-52 -24Q-30 -60 -8 -46Q16 -58 36 -24Z', '#ecd3ae') +
  solid(rounded(12, [-70, -28, 4], [52, -28, 4], [34, 22], [-40, 22]), orange) + bead(-38, 30, 20, '#5b5378') + disc(-38, 30, 7, white)
// Today even Yarro's steel tank gets a coat.
const tank = () => solid(rounded(44, [-135, -141], [-31, -141, 2], [-31, -54, 2], [-135, -54]), orange,
  shape('M-76 -122Q-58 -98 -60 -88A16 16 0 0 1 -92 -88Q-94 -98 -76 -122Z', white))

/** A root with its shoulders at the origin. */
const root = (colour, outline) => rows([-32, 32, 0], turn => leaf(0, 4, turn, 0.5)) +
  solid(outline, colour, stroke('M-30 22h18M10 38h20M-22 56h14', shade(colour, 0.35), 3))
const carrot = () => root(orange, 'M-29 16C-32 -8 32 -8 29 16Q22 70 4 104Q0 109 -4 104Q-22 70 -29 16Z')
const turnip = colour => root(colour, 'M0 -2C48 -2 46 58 8 70L0 92L-8 70C-46 58 -48 -2 0 -2Z')

const fallen = (count, y, h) => scattered(count, { y, w: 1024, h }, (x, top, near, i) =>
  leaf(x, top, 60 + i * 47 % 70, 0.3 * near, i % 2 ? '#e6c86a' : '#d9b06a'))
const fields = horizon => sky(1024, horizon + 60, amber) + cloud(470, horizon * 0.36, 0.6) + cloud(900, horizon * 0.62, 0.5) +
  hill(1024, 614, horizon, autumn.haze, { swing: 16, waves: 2 }) + hill(1024, 614, horizon + 36, autumn.far, { swing: 10, from: 2 })

const autumnWood = () => fields(250) + rows([[60, 306, 1.5], [400, 296, 1.1], [480, 304, 1.4], [980, 300, 1.5]], (x, y, size) =>
  tree(x, y, size, '#e8d27a')) +
  hill(1024, 614, 360, autumn.near, { swing: 8 }) + oval(210, 444, 190, 30, '#ecd8a8') + put(barn(barnRed), [220, 300, 0.6]) +
  put(haystack(), [320, 306, 0.36]) + tree(740, 430, 2.5, '#8fc866') +
  fallen(22, 400, 200) + shadow(583, 484, 56) +
  shadow(868, 446, 50)

const buildingSite = () => sky(1024, 360) + cloud(400, 110, 0.6) + skyline(1024, 320, { tall: 170 }) + fence(0, 338, 48, 1.1, '#fff0d6') +
  box(0, 334, 1024, 280, 0, down('#f0dcb4', '#e6c898')) + plump('M640 380Q700 270 750 320Q790 320 810 380Z', '#e0bd85') +
  stroke('M972 350V40M1000 350V40' + several(7, i => `M972 ${340 - i * 42}l28 -21l-28 -21`) + 'M1030 22H740L764 48H1030' +
    several(6, i => `M${776 + i * 42} 48l21 -26l21 26`), '#a9b8e0', 6) +
  stroke('M836 48V86', '#8a86a0', 4) + scattered(14, { y: 430, w: 1024, h: 170 }, (x, y, near) => rock(x, y, 0.3 * near, '#d9c4a4')) +
  shadow(524, 386, 140) + shadow(885, 408, 52) + shadow(241, 418, 70) +
  shadow(84, 478, 74) + rows([[40, 456], [84, 456], [128, 456], [62, 419], [106, 419]], (x, y) =>
    bead(x, y, 22, '#8fb8e8') + disc(x, y, 13, '#5f86c0')) +
  shadow(730, 480, 84) + rows([[660, 458], [708, 458], [756, 458], [684, 435], [732, 435], [708, 412]], (x, y) =>
    block(x, y, 46, 22, 6, '#b9a8dc'))

// Nothing in the three harvests' backdrops is orange: that is for the child to find.
const grove = () => fields(300) + rows([[60, 0.7], [150, 0.9], [440, 0.8], [540, 1], [780, 0.9], [880, 1.1], [980, 0.8]], (x, size) =>
  tree(x, 344, size, '#c4dc8a')) + hill(1024, 614, 376, autumn.near, { swing: 8 }) + put(barn(barnRed), [230, 384, 1.1]) +
  put(haystack(), [70, 396, 0.7]) + fence(350, 404, 32, 1, cream) + trail([240, 386], [260, 640], 420, 30) +
  oval(660, 540, 230, 36, '#a8c85e') +
  rod('M630 390Q590 330 510 300M650 380Q700 320 770 290', '#b07f58', 28) +
  solid('M570 540Q614 490 606 300H674Q666 490 714 540Q640 556 570 540Z', '#b07f58', oval(644, 440, 13, 20, '#7f563c'),
    stroke('M622 390v40M664 480l6 34M618 490l-8 30', '#96694a', 4)) +
  foliage([[450, 190, 96], [520, 112, 86], [630, 96, 88], [750, 110, 88], [830, 170, 86], [810, 250, 80], [690, 240, 104], [560, 240, 104],
    [456, 270, 68]], '#8fd47a') + several(30, i =>
      leaf(410 + i * 167 % 470, 120 + i * 73 % 200, i * 53, 0.5, i % 2 ? '#7cc86a' : '#a8e090')) +
  rows([[560, 44], [700, 50], [880, 230], [400, 140], [620, 300], [770, 290]], (x, y) => daisy(x, y, 11)) +
  put(ladder(250), [780, 556, 1, -9]) + stroke('M846 320V452M900 280V452', cream, 4) + block(830, 448, 88, 14, 6, wood) +
  put(bale(), [960, 600, 1.1]) + fallen(16, 500, 100) + bush(470, 620, 1.1, { leaves: '#8fc866', dots: white }) + shadow(86, 516, 80)

const bed = rounded(70, [450, 186], [1100, 186], [1100, 560], [440, 560], [350, 380])
const holes = [[537, 237], [715, 237], [945, 263], [454, 354], [625, 339], [811, 311], [568, 464], [751, 438], [933, 416]]
const wateringCan = () => shadow(0, 0, 50) + rod('M-34 -56C-74 -60 -70 -14 -34 -18M30 -20L72 -62', '#7fb8e8', 9) + bead(76, -66, 12, '#7fb8e8') +
  solid(slab(-38, -70, 38, 0, 12, 6), '#7fb8e8', box(-40, -44, 80, 12, 0, white))
const carrotBed = () => fields(110) + rows([[420, 0.7], [500, 0.9], [760, 0.8], [860, 1]], (x, size) => tree(x, 150, size, '#c4dc8a')) +
  fence(330, 176, 36, 0.9, cream) + hill(1024, 614, 200, autumn.near, { swing: 6 }) + windmill(96, 290, 0.95) +
  plump(bed, '#a8764e', 14) + within(bed, box(340, 180, 700, 380, 0, down('#dcb890', '#cfa478')) +
    stroke(several(6, i => `M330 ${226 + i * 62}q180 -34 360 -14t360 -16`), '#c29668', 14, 0.7) +
    scattered(40, { x: 360, y: 200, w: 660, h: 350 }, (x, y, near) => oval(x, y, 5 * near, 3 * near, '#b0835a'))) +
  several(13, i => rock(450 + i * 48, 574, 0.8 + i % 3 * 0.1, '#e3d6c4')) + put(scarecrow(), [270, 380, 1.1]) +
  rows(holes, (x, y) => oval(x, y + 4, 58, 22, soil) + oval(x, y + 2, 44, 13, '#6e4a3c')) + put(wateringCan(), [950, 600, -1]) +
  bush(40, 372, 0.9, { leaves: '#9fd26e', dots: white }) + fallen(6, 580, 20) + shadow(86, 516, 80)

const gourdLeaf = colour => plump(puffs([[-16, 0, 15], [0, -12, 17], [16, 0, 15]]), colour) +
  stroke('M0 10V-18M0 8L-18 -2M0 8L18 -2', lighter(colour, 0.4), 2)
const patch = [[548, 286], [681, 281], [819, 267], [467, 388], [678, 371], [935, 314], [601, 453], [783, 408], [901, 431]]
const pumpkinPatch = () => sky(1024, 260, skies.evening) + sun(430, 160, 34) + cloud(700, 70, 0.6, '#ffe3e8') +
  hill(1024, 614, 180, ['#d9b8d0', '#e0c8c0'], { swing: 14 }) +
  rows([[620, 0.34], [690, 0.42], [900, 0.38]], (x, size) => put(haystack(), [x, 204, size])) +
  hill(1024, 614, 212, autumn.near, { swing: 8, from: 2 }) + fence(400, 232, 30, 0.95, cream) + put(barn(barnRed), [130, 320, 1.1]) +
  trail([130, 322], [250, 640], 380, -30) + put(bale(), [290, 340, 0.7], [296, 296, 0.6]) +
  rod('M366 330V120', wood, 9) + garland([196, 140], [366, 126], 16, 3, () => lantern('#ffe9a8', 12)) +
  plump(rounded(80, [480, 250], [1100, 236], [1100, 540], [500, 540], [370, 430]), '#e3c79c', 8) +
  rows(patch, (x, y) => stroke(`M${x - 80} ${y + 40}q30 -22 70 0t70 -6q16 -10 8 -20t-14 4`, '#8fc060', 5) +
    put(gourdLeaf('#a8d478'), [x - 56, y + 30], [x + 44, y + 44, 0.75]) + shadow(x, y + 38, 44)) +
  several(8, i => put(gourdLeaf(i % 2 ? '#8fc060' : '#a8d478'), [470 + i * 80, 606, 1.7 + i % 3 * 0.3])) +
  shadow(86, 516, 80)

export default colourGame({ index: 1, colour: orange, tile: thing('carrot') }, () => {
  const yarro = withPart(vehicle('yarro', orange), 'tank', { shows: tank(), under: 'hose' }), tufo = vehicle('tufo', orange)
  const [tangerine, pumpkin, fox] = [thing('tangerine'), gourd(orange), tinted(friend('fox'), orange)]
  const buried = drawing => picture(96, 190, place(drawing, 48, 47))
  return {
    name: ['주황색', 'orange'],
    voices: ['yarro_smile', 'yarro_cry', 'tufo_smile', 'jorb_cry', 'kelpo_yaho', 'kelpo_smile', 'kelpo_cry'],
    vehicles: [
      { figure: yarro, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [511, 297], points: [196, 126, 812, 462] },
      { figure: tufo, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [508, 351], points: [307, 212, 699, 436] },
    ],
    shadows: { 'shadow_1.png': 600, 'shadow_2.png': 440 },
    world,

    sheets: [
      { back: autumnWood, bar: '1_g_1', stickers: [
        ['1_h_1', '1_d_all', '1_f_4', 'd', fox, 140],
        ['1_h_2', '1_e_2', '1_f_5', 'e', cheerful(pumpkin, 0, 0.7), 116],
        ['1_h_3', '1_b_1', '1_f_2', 'b', cheerful(tangerine, 8, 0.7), 92],
        ['1_h_4', '1_c_all', '1_f_3', 'c', yarro, 290],
        ['1_h_5', '1_a_1', '1_f_1', 'a', butterfly(orange), 120],
      ] },
      { back: buildingSite, bar: '2_g_1', stickers: [
        ['2_h_1', '2_e_all', '2_f_4', 'e', tufo, 300],
        ['2_h_2', '2_c_all', '2_f_3', 'c', cheerful(cone(), 12, 0.55), 124],
        ['2_h_3', '2_d_all', '2_f_5', 'd', barrow(), 160],
        ['2_h_4', '2_b_all', '2_f_2', 'b', pail(orange), 110],
        ['2_h_5', '2_a_all', '2_f_1', 'a', butterfly(orange), 112],
      ] },
    ],

    picking: {
      says: [['주황색 귤을 따서 바구니에 담아요!', 'Pick the orange fruit, and put it into the basket!'],
        ['주황색 당근을 쏙 뽑아 담아요!', 'Now pull up the orange carrots, and put them into the basket!'],
        ['주황색 호박을 찾아 담아요!', 'Now bring the orange pumpkins!']],
      files: {
        ...named([grove, carrotBed, pumpkinPatch], (back, i) => [`pick/${i + 1}_back.jpg`, picture(1024, 614, back())]),
        'pick/1_a.json': picker(vehicle('kelpo'), 166),
        ...named([bird('#3f9bf5'), butterfly('#a868ee'), bird('#ff9fd0'), butterfly('#3f9bf5')], (creature, i) =>
          [`pick/1_${'cdef'[i]}.json`, living(creature, 88, ['stand', 'surprise'])]),
      },
      frames: {
        'pick_1_1.png': basket(290, 170, 26, orange, { aside: 24 }),
        'pick_1_2.png': framed(tangerine, 84),
        // The lip of a hole; a root is seen in as much as this picture's size above it.
        'pick_2_2.png': picture(130, 150, plump('M7 77Q20 70 24 76Q65 82 106 76Q110 70 123 77Q116 102 65 102Q14 102 7 77Z', soil)),
        'pick_2_1.png': buried(carrot()),
        ...named(['#a868ee', '#fbf7ff', '#ff7fc0'], (colour, i) => [`pick_2_${i + 4}.png`, buried(turnip(colour))]),
        'pick_3_1.png': framed(pumpkin, 100), 'pick_3_2.png': framed(melon(), 92),
      },
    },

    items: { 1: tangerine, 2: thing('carrot'), 3: pumpkin, 4: fish(orange), 5: thing('tiger-face'), 6: butterfly(orange),
      7: thing('basketball'), 8: cone(), 9: kite(orange) },
    finalItem: cheerful(tangerine, 8, 0.7),
    cards: [[butterfly(orange), '나비', 'An orange butterfly'], [pumpkin, '호박', 'An orange pumpkin'],
      [cheerful(tangerine, 8, 0.7), '귤', 'An orange tangerine']],
  }
})
