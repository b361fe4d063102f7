// Orange: an autumn wood, a building site, and three harvests.
import {
  bead, block, both, box, bush, cloud, disc, down, egg, fence, foliage, friend, hill, house, oval, picture, place, plump, rock, rod,
  rounded, rows, scattered, several, shade, shadow, shape, skies, sky, skyline, solid, stroke, sun, tinted, tree, vehicle, white,
  windmill, withPart,
} from '../../../kit.mjs'
import { colourGame, fitted, framed, living, named, picker } from './colours.mjs'
import { basket } from './colours.places.mjs'
import { bird, butterfly, cheerful, fish, kite, leaf, pail, thing } from './colours.things.mjs'

const orange = '#ff8419'
const autumn = { haze: ['#e6e0b8', '#dcd9a4'], far: ['#e3e79a', '#cdd97e'], near: ['#cfe07c', '#b2d066'] },
  amber = ['#8fd0ff', '#d9efff', '#fff0cf']
const soil = '#b98a62'

const gourd = (colour, ...marks) => rod('M0 -36q-2 -16 12 -20', '#5f9e45', 11) + both(s => solid(egg(s * 28, 0, 32, 42), colour, ...marks)) +
  solid(egg(0, 2, 29, 44), colour, ...marks)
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
const root = (colour, outline) => rows([-32, 32, 0], turn => leaf(0, 4, turn, 0.62)) +
  solid(outline, colour, stroke('M-30 22h18M10 38h20M-22 56h14', shade(colour, 0.35), 3))
const carrot = () => root(orange, 'M-29 16C-32 -8 32 -8 29 16Q22 70 4 104Q0 109 -4 104Q-22 70 -29 16Z')
const turnip = colour => root(colour, 'M0 -2C48 -2 46 58 8 70L0 92L-8 70C-46 58 -48 -2 0 -2Z')

const fallen = (count, y, h) => scattered(count, { y, w: 1024, h }, (x, top, near, i) =>
  leaf(x, top, 60 + i * 47 % 70, 0.3 * near, i % 2 ? '#e6c86a' : '#d9b06a'))
const fields = horizon => sky(1024, horizon + 60, amber) + cloud(470, horizon * 0.36, 0.6) + cloud(900, horizon * 0.62, 0.5) +
  hill(1024, 614, horizon, autumn.haze, { swing: 16, waves: 2 }) + hill(1024, 614, horizon + 36, autumn.far, { swing: 10, from: 2 })

const autumnWood = () => fields(250) + rows([[60, 306, 1.5], [400, 296, 1.1], [480, 304, 1.4], [980, 300, 1.5]], (x, y, size) =>
  tree(x, y, size, '#e8d27a')) +
  hill(1024, 614, 360, autumn.near, { swing: 8 }) + oval(210, 444, 190, 30, '#ecd8a8') + tree(740, 430, 2.5, '#8fc866') +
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

const grove = () => fields(330) + hill(1024, 614, 420, autumn.near, { swing: 8 }) + tree(110, 380, 1.2, '#b5d97e') +
  fence(180, 410, 7, 0.9) + shadow(640, 540, 120) +
  solid('M580 540Q614 480 606 300H674Q666 480 704 540Q640 552 580 540Z', '#b07f58') + rod('M626 380L520 300M654 370L760 290', '#b07f58', 26) +
  foliage([[450, 190, 96], [520, 112, 86], [630, 96, 88], [750, 110, 88], [830, 170, 86], [810, 250, 80], [690, 240, 104], [560, 240, 104],
    [456, 270, 68]], '#8fd47a') +
  fallen(12, 470, 130) + shadow(86, 516, 80)

const holes = [[537, 237], [715, 237], [945, 263], [454, 354], [625, 339], [811, 311], [568, 464], [751, 438], [933, 416]]
const carrotBed = () => fields(130) + windmill(120, 190, 0.62) + fence(330, 180, 36, 0.9) + hill(1024, 614, 230, autumn.near, { swing: 6 }) +
  plump(rounded(70, [450, 186], [1100, 186], [1100, 560], [440, 560], [350, 380]), '#d9b68c', 8) + fallen(6, 580, 20) +
  bush(150, 320, 1.2, { leaves: '#9fd26e' }) +
  rows(holes, (x, y) => oval(x, y + 4, 58, 22, soil) + oval(x, y + 2, 44, 13, '#6e4a3c')) + shadow(86, 516, 80)

const patch = [[548, 286], [681, 281], [819, 267], [467, 388], [678, 371], [935, 314], [601, 453], [783, 408], [901, 431]]
const pumpkinPatch = () => sky(1024, 260, skies.evening) + sun(430, 176, 34) + hill(1024, 614, 190, autumn.haze, { swing: 14 }) +
  house(130, 240, 0.62) +
  hill(1024, 614, 236, autumn.near, { swing: 8, from: 2 }) +
  plump(rounded(80, [480, 270], [1100, 250], [1100, 540], [500, 540], [370, 430]), '#e3c79c', 8) +
  rows(patch, (x, y) => stroke(`M${x - 70} ${y + 40}q30 -18 60 0t70 -6`, '#8fc060', 4) + leaf(x - 40, y + 36, -70, 0.7, '#a8d478') +
    shadow(x, y + 38, 44)) +
  shadow(86, 516, 80)

export default colourGame({ index: 1, colour: orange, tile: thing('carrot') }, () => {
  const yarro = withPart(vehicle('yarro', orange), 'tank', { shows: tank(), under: 'hose' }), tufo = vehicle('tufo', orange)
  const [tangerine, pumpkin, fox] = [thing('tangerine'), gourd(orange), tinted(friend('fox'), orange)]
  const buried = (drawing, above) => picture(96, 190, place(drawing, 48, 95 - above))
  return {
    name: ['주황색', 'orange'],
    voices: ['yarro_smile', 'yarro_cry', 'tufo_smile', 'jorb_cry', 'kelpo_yaho', 'kelpo_smile', 'kelpo_cry'],
    vehicles: [
      { figure: yarro, files: ['1_a_full.png', '1_a_sketch.png', '1_a'], at: [511, 297], points: [196, 126, 812, 462] },
      { figure: tufo, files: ['1_b_full.png', '1_b_sketch.png', '1_b'], at: [508, 351], points: [307, 212, 699, 436] },
    ],
    shadows: { 'shadow_1.png': 600, 'shadow_2.png': 440 },
    land: { air: amber, far: autumn.far, near: autumn.near, sights: [
      (x, y) => tree(x, y, 2, '#ff9d3c'), (x, y) => fitted(pumpkin, x - 30, y - 44, 110) + fitted(pumpkin, x + 54, y - 26, 66),
      (x, y) => house(x, y, 0.85, { tiles: orange, paint: orange }), (x, y) =>
        rows([-60, 0, 60], dx => fitted(cone(), x + dx, y - 30, 62))] },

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
        ['2_h_5', '2_a_all', '2_f_1', 'a', bird(orange), 112],
      ] },
    ],

    picking: {
      says: [['주황색 귤을 따서 바구니에 담아요!', 'Pick the orange fruit, and put it into the basket!'],
        ['주황색 당근을 쏙 뽑아 담아요!', 'Now pull up the orange carrots!'], ['주황색 호박을 찾아 담아요!', 'Now bring the orange pumpkins!']],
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
        'pick_2_1.png': buried(carrot(), 48),
        ...named(['#a868ee', '#fbf7ff', '#ff7fc0'], (colour, i) => [`pick_2_${i + 4}.png`, buried(turnip(colour), 62)]),
        'pick_3_1.png': framed(pumpkin, 100), 'pick_3_2.png': framed(melon(), 92),
      },
    },

    items: { 1: tangerine, 2: thing('carrot'), 3: pumpkin, 4: fish(orange), 5: thing('tiger-face'), 6: butterfly(orange),
      7: thing('basketball'), 8: cone(), 9: kite(orange) },
    finalItem: cheerful(tangerine, 8, 0.7), title: { air: ['#3fb8e0', '#9fe3ea', '#fff3c8'] },
    cards: [[butterfly(orange), '나비', 'An orange butterfly'], [pumpkin, '호박', 'An orange pumpkin'],
      [cheerful(tangerine, 8, 0.7), '귤', 'An orange tangerine']],
  }
})
