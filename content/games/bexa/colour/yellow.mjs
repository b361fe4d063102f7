// Yellow: a sunny duck pond, a starry night, and balloons at the fair.
import {
  alive, around, bead, bigWheel, block, box, bush, cloud, cream, cutOut, disc, doorway, egg, fence, fir, flag, friend, greens, hill,
  holding, house, icon, lawn, named, oval, picture, place, plump, pond, reeds, rod, rounded, rows, several, shade, shadow, shape,
  skeleton, skies, sky, solid, spot, star, stroke, trail, twinkle, vehicle, white,
} from '../../../kit.mjs'
import { colourGame, lowHop, picker } from './colours.mjs'
import { bank, boards, garland, put, splash } from './colours.places.mjs'
import { balloon, bloom, boots, butterfly, cheerful, dyed, thing, umbrella } from './colours.things.mjs'
import { world, yellow } from './yellow.world.mjs'

const duck = () => alive({
  body: solid('M-52 10Q-40 -8 10 4Q40 8 62 -12Q72 52 4 54Q-58 54 -52 10Z', yellow) + plump(egg(-58, -18, 17, 8), '#ff9a3c', 2) +
  solid(egg(-24, -28, 33), yellow),
  armR: [solid(egg(16, 26, 24, 14), shade(yellow, 0.15)), 0, 22],
}, { face: { at: [-28, -33], size: 0.52, mouth: 0 } })
const smilingSun = () => cheerful(around(12, block(-7, -74, 14, 26, 7, yellow)) + solid(egg(0, 0, 46), yellow), -6)
const tent = () => solid(rounded(12, [0, -62], [84, 52], [-84, 52]), yellow, shape('M0 -20L32 56H-32Z', shade(yellow, 0.9)),
  stroke('M0 -62V-20', shade(yellow, 0.4), 3))
const sunflower = () => alive(bloom(yellow, '#d9a05f'), { face: { at: [0, -5], size: 0.5 } })

const duckPond = () => sky(1024, 320) + cloud(620, 90, 0.7) + cloud(150, 150, 0.55) +
  hill(1024, 614, 250, greens.haze, { swing: 14, waves: 2 }) +
  house(640, 272, 0.5, { tiles: '#9fb4ee' }) + hill(1024, 614, 286, greens.far, { swing: 8 }) + fence(730, 330, 14, 1) +
  hill(1024, 614, 336, ['#a8e076', '#86cf5e'], { swing: 6, from: 1 }) + trail([170, 330], [150, 640], 330, 20) + pond(540, 396, 1.05) +
  bush(822, 366, 0.8) +
  lawn(12, { y: 460, w: 1024, h: 130 }) + shadow(166, 448, 120) + shadow(703, 486, 36)

const campSite = () => sky(1024, 420, skies.night) +
  several(36, i => twinkle(20 + i * 173 % 990, 30 + i * 67 % 280, 3 + i % 3, '#b9b4f0')) +
  hill(1024, 614, 350, ['#5a72b4', '#4a5ea3'], { swing: 20, waves: 1.4 }) +
  rows([[330, 1.1], [620, 1.3], [690, 0.9], [990, 1.5]], (x, size) => fir(x, 392, size, { leaves: '#43809a' })) +
  hill(1024, 614, 400, ['#5496a8', '#3f7396'], { swing: 8 }) + oval(510, 476, 130, 26, '#7fb4e0') + reeds(620, 474, 0.9) +
  oval(170, 484, 170, 22, '#8a90c0') + shadow(891, 470, 90)

const marquee = colour => block(-84, -96, 168, 98, 4, cream) + several(4, i => box(i * 44 - 77, -96, 22, 96, 0, colour)) + doorway(48, 70) +
  solid('M-98 -92Q-30 -126 0 -180Q30 -126 98 -92Z', colour, shape('M0 -180L-52 -90H-18ZM0 -180L52 -90H18Z', cream)) +
  place(flag(colour, 30), 0, -176)
const roundabout = () => shadow(0, 0, 130) + block(-22, -150, 44, 140, 4, '#e3d6ff') + rows([-92, 0, 92], (x, i) =>
  rod(`M${x} -150V-20`, white, 6) + icon('carousel-horse', x, -74 - i % 2 * 14, 76)) + block(-128, -26, 256, 28, 12, '#c9b8f0') +
  several(7, i => plump(egg(i * 38 - 114, -152, 20, 18), i % 2 ? white : '#ffc4d6')) +
  solid('M-136 -152Q-40 -180 0 -230Q40 -180 136 -152Z', '#ffc4d6', shape('M0 -230L-84 -150H-32ZM0 -230L84 -150H32Z', white)) +
  bead(0, -234, 9, '#c9b8f0')
const fair = () => sky(1024, 470, skies.day) + cloud(420, 100, 0.6) + bank(1024, 9, 380, 66, '#eef8ff') + bigWheel(130, 440, 1.15) +
  bank(1024, 16, 444, 36, '#b5e6b0') + put(marquee('#a8e0d0'), [910, 456, 0.8], [620, 450, 0.55]) +
  box(0, 0, 1024, 460, 0, '#dff3ff', { see: 0.3 }) +
  boards(452, '#f3e3ee') + put(roundabout(), [440, 480]) +
  garland([0, 84], [560, -10], 30, 11, i => plump('M-14 0H14L0 30Z', ['#ffc4d6', white, '#a8e0d0'][i % 3], 2)) +
  bush(20, 622, 1.3, { dots: white }) + bush(1010, 626, 1.2, { dots: white }) +
  // The seller's cart
  shadow(860, 580, 80) + block(786, 478, 150, 80, 16, '#8fc8f5') + block(778, 470, 166, 20, 10, white) + star(861, 522, 17, white) +
  rows([816, 906], x => bead(x, 560, 20, '#7d769c') + disc(x, 560, 7, white)) + shadow(708, 576, 56) + shadow(180, 566, 60) +
  rod('M62 572V500', '#c9956a', 10) + disc(62, 476, 40, white) + place(splash(yellow), 62, 476, { size: 0.27 })   // the puppy's colour

// Where the balloons wait, each tied to the cart at (850, 484)
const waiting = [[679, 99], [806, 99], [614, 194], [739, 194], [864, 194], [548, 287], [679, 287], [810, 287], [940, 287]]

export default colourGame({ index: 2, colour: yellow, tile: thing('lemon'), tileGround: '#dff0ff' }, () => {
  const [quon, lumio] = [vehicle('quon', yellow), vehicle('lumio', yellow)]
  const [twinkler, chick, banana] = [cheerful(dyed('star', yellow), 2, 0.65), friend('chick'), dyed('banana', '#ffd21a')]
  const hand = [266, 486]
  return {
    name: ['노란색', 'yellow'], edge: '#e8b410', cardGround: '#bfe2ff',
    voices: ['quon_yaho', 'quon_cry', 'lumio_smile', 'lumio_cry', 'child_smile', 'child_cry'],
    vehicles: [
      { figure: quon, files: ['3_a_total.png', '3_a_sketch.png', '1_a'], at: [532, 320], points: [253, 158, 813, 478] },
      // Lumio's shadow is laid higher up and further left than the others', so she is drawn beside her skeleton's place.
      { figure: lumio, files: ['3_b_total.png', '3_b_sketch.png', '1_b'], at: [567, 289], points: [320, 54, 824, 502],
        room: [580, 430], skeletonAt: [511, 315], sunk: [-10, -30] },
    ],
    shadows: { 'shadow.png': 500 },
    world,

    stickerFile: (number, letter) => `${number}_${letter}_`,
    sheets: [
      { back: duckPond, bar: '1_g_1', stickers: [
        ['1_g_4', '1_d_total', '1_f_4', 'd', sunflower(), 230],
        ['1_g_3', '1_b_1', '1_f_2', 'b', chick, 100],
        ['1_g_5', '1_a_1', '1_f_5', 'a', quon, 250],
        ['1_g_2', '1_c_1', '1_f_1', 'c', duck(), 116],
        ['1_g_6', '1_e_total', '1_f_3', 'e', smilingSun(), 170],
      ] },
      { back: campSite, bar: '2_bottom', stickers: [
        ['2_h_6', '2_c_total', '2_g_2', 'c', duck(), 100],
        ['2_h_5', '2_e_total', '2_g_5', 'e', dyed('crescent-moon', '#ffd21a'), 140],
        ['2_h_4', '2_b_total', '2_g_4', 'b', butterfly(yellow), 124],
        ['2_h_3', '2_a_total', '2_g_3', 'a', tent(), 180],
        ['2_h_2', '2_d_total', '2_g_6', 'd', twinkler, 140],
        ['2_h_1', '2_f_total', '2_g_1', 'f', lumio, 200],
      ] },
    ],

    picking: {
      says: [['노란색 풍선을 강아지에게 주세요!', 'Give the yellow balloons to the puppy!']],
      files: {
        '3_back.jpg': picture(1024, 614, fair()),
        'pick/1_a_.json': picker(friend('koala'), 216),
        'pick/1_b_.json': skeleton(holding(friend('dog'), disc(0, 0, 5, white)), ['stand', lowHop, 'shake'], { middle: 108 }),
      },
      frames: {
        ...named(['#f5504a', '#3f9bf5', yellow], (colour, i) =>
          [`1_balloon_${i + 1}.png`, picture(100, 190, place(balloon(colour), 50, 95))]),
        ...named(waiting, ([x, y], i) => [`1_tie_${i + 1}.png`,
          cutOut(stroke(`M${x} ${y + 60}Q${x} 400 850 484`, white, 2, 0.8), spot((x + 850) / 2, (y + 60 + 484) / 2))]),
        // From each balloon that the puppy holds down to its paw
        ...named([[148, 275, 196, 390], [212, 164, 238, 340], [317, 213, 290, 363], [360, 334, 317, 426]], ([x, y, ...at], i) =>
          [`1_line_${i + 1}.png`, cutOut(stroke(`M${x} ${y + 86}Q${x} ${hand[1] - 50} ${hand.join(' ')}`, '#8a86a0', 2.5), spot(...at))]),
      },
    },

    items: { 1: banana, 2: thing('lemon'), 3: thing('cheese-wedge'), 4: chick, 5: duck(), 6: butterfly(yellow), 7: umbrella(yellow),
      8: boots(yellow), 9: twinkler },
    finalItem: smilingSun(),
    cards: [[duck(), '오리', 'A yellow duck'], [cheerful(balloon(yellow), -12, 0.7), '풍선', 'A yellow balloon'],
      [smilingSun(), '해님', 'The yellow sun']],
  }
})
