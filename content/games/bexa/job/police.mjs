// The police car: Skav plays hide and seek at night, and Hozu looks for him with his searchlight.
import {
  again, bead, bench, bigWheel, block, box, bunting, bush, byMoonlight, disc, down, effect, egg, faceOf, fir, glow, gold, hill, icon,
  lighthouse, looking, moon, move, mushroom, narrated, oval, pane, picture, place, posy, rod, rounded, rows, sailboat, several, shade,
  shape, sheet, shop, skeleton, sky, skyline, slab, solid, spares, standing, stars, street, streetLamp, stroke, sway, together, tree,
  vehicle, voice, white, within, withPart,
} from '../../../kit.mjs'
import { cardOf, files, hero, siren } from './rescue.parts.mjs'

// Where Skav may hide. Each place gets something to stand on, from his wheels down to the pavement.
const spots = [
  [[177, 174], [814, 228], [268, 361], [955, 436]], [[357, 139], [937, 186], [213, 260], [724, 441]],
  [[79, 184], [733, 206], [97, 261], [344, 433]], [[216, 228], [568, 118], [924, 169], [819, 349]],
]
const ground = 520, wheels = 42, paints = ['#ffb98a', '#9fd0ff', '#ffc2d6', '#a8e0b8']

const flatRoof = (x, top, i) => solid(slab(x - 84, top + 8, x + 84, ground + 4, 6), paints[i]) +
  several(Math.floor((ground - top - 20) / 74), n =>
  rows([-40, 40], dx => pane(x + dx, top + 58 + n * 74, 38, 42, { lit: (n + i + dx / 40) % 3 === 0 }))) +
  block(x - 94, top, 188, 18, 8, shade(paints[i], 0.4))
const knoll = (x, top, i) => solid(rounded(46, [x - 190, ground + 30, 0], [x - 92, top], [x + 92, top], [x + 190, ground + 30, 0]),
  ['#a6dc86', '#93d58e', '#7fce6a', '#b4e27a'][i]) +
  several(Math.floor((ground - top) / 100), n => n % 2 ? mushroom(x + 50, top + 96 + n * 100, 1.1) + posy(x - 60, top + 90 + n * 100, 0.9)
    : bush(x - 44, top + 90 + n * 100, 0.8, { dots: '#ff8fa8' }) + fir(x + 62, top + 110 + n * 100, 0.7))
const containers = (x, top, i) => {
  const count = Math.max(1, Math.round((ground - top) / 72)), tall = (ground + 4 - top) / count
  return several(count, n => {
    const left = x - 86 + n % 2 * 12, y = top + n * tall, colour = ['#ff8f7a', '#5cb8f0', '#ffc94d', '#5cc9a8'][(n + i) % 4]
    return block(left, y, 166, tall, 8, colour) +
      stroke(several(7, k => `M${left + 20 + k * 21} ${y + 12}v${tall - 28}`), shade(colour, 0.3), 5)
  })
}
const fairTower = (x, top, i) => solid(rounded(8, [x - 58, top], [x + 58, top], [x + 78, ground + 4], [x - 78, ground + 4]), '#fff3e2',
  several(7, n => stroke(`M${x - 90} ${top + 70 + n * 70}l180 -44`, ['#ff8fa8', '#8f7be0', '#5cb8f0', '#ffb347'][i], 28))) +
  block(x - 92, top, 184, 22, 10, gold) + several(6, n => bead(x - 70 + n * 28, top + 10, 5, white))

const water = box(0, 400, 1024, 124, 0, down('#5fb4ee', '#8fdcf0'))
const scenes = [
  [flatRoof, skyline(1024, ground, { tall: 300 }) + shop(500, ground + 4, 1.15, { lit: true }) + tree(668, ground + 4, 1.6) +
    streetLamp(384, ground + 8, 1.1, { lit: true })],
  [knoll, hill(1024, 614, 380, ['#bfe8b0', '#a9df94'], { swing: 30 }) + tree(600, 420, 2, '#ffa9c6') + tree(720, 390, 1.4) +
    bench(590, 490, 1.1)],
  [containers, water + oval(940, 404, 110, 26, '#a9df94') + lighthouse(940, 390, 1.3) + sailboat(520, 470, 1.6) +
    sailboat(300, 420, 0.7, '#5cb8f0')],
  [fairTower, hill(1024, 614, 470, ['#bfe8b0', '#a9df94'], { swing: 8 }) + bigWheel(390, ground, 1.25) +
    bunting([216, 290], [568, 180], 30) +
    bunting([568, 180], [924, 230]) + icon('circus-tent', 690, 456, 150)],
]
const heaven = stars(1024, 300) + moon(690, 130, 30)
const things = n => scenes[n][1] + rows(spots[n], (x, y, i) => scenes[n][0](x, y + wheels, i)) + street(1024, 614, ground)
const lit = n => sky(1024, ground, ['#ffe9a8', '#fff3c4', '#fff0c9']) + heaven + things(n)
const dark = (n, share = 1) => sky(1024, ground, ['#17184a', '#2b2c6e', '#4a4a9e']) + heaven + byMoonlight(things(n), share)

// The lamp is 19 points from the left and 74 from the top, and shines a little upwards.
const lamp = solid(rounded(8, [-15, -13], [24, -21], [24, 21], [-15, 13]), '#4f8ff2') + oval(24, 0, 7, 20, '#fffbe0')
const beam = place(several(5, i => shape(`M20 -13L${120 + i * 36} ${-21 - i * 4.5}Q${132 + i * 36} 0 ${120 + i * 36} ${21 + i * 4.5}L20 13Z`,
  '#fff3a8', { see: 0.14 })) + lamp, 19, 74, { turn: -7 })
const spotOfLight = several(6, i => disc(105, 105, 102 - i * 3, white, { see: 0.35 })) + disc(105, 105, 85, white)

const hozu = withPart(vehicle('hozu'), 'pole', { on: 'all', under: 'side', shows: rod('M-55 -120V-178', spares.chrome, 9) })
const searching = together('stand', { siren: { look: again(3, 'left', 'right') } })
const giggling = move(1, looking('happy', 'smile'), { body: { tall: again(2, 0.94, 0.98) }, mirror: { turn: sway(30, 50) } })
const disguises = ['top-hat', 'crown', 'womans-hat', 'graduation-cap', 'billed-cap', 'ribbon', 'rescue-workers-helmet', 'sunflower']
const found = (hat, i) => disc(220, 230, 170, '#fffbe0', { see: 0.7 }) +
  standing(vehicle('skav'), 226, 366, 1.3, i % 2 ? 'wave' : 'stand', 0) +
  icon(hat, 300, 118, 120, { turn: 8 })

export default {
  game: [0, 2],
  tile: box(0, 0, 118, 118, 0, '#3d3f8f') + shape('M50 50L118 0V56Z', '#fff3a8', { see: 0.6 }) + standing(vehicle('hozu'), 58, 102, 0.38),
  files: lang => ({
    ...narrated({
      opText: lang('깜깜한 밤, 스카브가 꼭꼭 숨었어요.\n불빛으로 찾아볼까요?', 'Skav is hiding in the dark.\nShall we find him with our light?'),
      edText: lang('숨바꼭질 끝! 모두 찾았어요!', 'You found him every time!'),
      opVal: faceOf(470, 484, 0.8), edVal: faceOf(512, 450, 0.8),
    }),
    'title.mp3': voice(lang('출동, 경찰차!', 'The police car!')),
    'narr_1.mp3': voice(lang('동그란 불빛을 끌어서 숨은 친구를 찾아요!', 'Drag the round light, and find who is hiding!')),
    'card_0.mp3': effect('twinkle'),
    'snd_warning1.mp3': voice(lang('어디 숨었을까?', 'Where is he hiding?'), 'hozu'),
    'snd_warning2.mp3': voice(lang('꼭꼭 숨어라, 바퀴 보일라!', 'Ready or not, here we come!'), 'hozu'),
    'snd_warning3.mp3': voice(lang('구석구석 비춰 보자!', "Let's look high and low!"), 'hozu'),
    'snd_surprised.mp3': effect('boing'), 'snd_hozu_smile.mp3': siren(1, 880, 660), 'snd_car_move.mp3': effect('engine'),
    'snd_skav_yaho.mp3': voice(lang('앗, 들켰다!', 'You found me!'), 'skav'),

    'op.jpg': picture(1024, 614, place(dark(0, 0.7), 0, -60), byMoonlight(street(1024, 614, 456, { pavement: 14 }), 0.7),
      shape('M160 244L790 75V285L160 280Z', '#fff3a8', { see: 0.3 }), within(egg(814, 180, 108), place(lit(0), 0, -60)),
      standing(vehicle('skav'), 814, 210, 0.66, 'surprise', 0), standing(hozu, 210, 494, 1.3, searching),
      place(lamp, 138, 264, { turn: -7, size: 1.2 }), standing(hero, 470, 484, 0.8, 'point', 0)),
    'ed.jpg': picture(1024, 614, place(dark(3, 0.45), 0, -100), byMoonlight(street(1024, 614, 420, { pavement: 14 }), 0.45),
      disc(512, 340, 300, glow('#fff3a8'), { see: 0.5 }), standing(vehicle('hozu'), 250, 448, 1.3, 'cheer', 0),
      place(standing(vehicle('skav'), 0, 0, 1.3, 'cheer', 0), 780, 448, { flip: true }), standing(hero, 512, 450, 0.8, 'wave', 0)),

    ...files(spots, (_, n) => ({
      [`police_back_${n + 1}_1.png`]: picture(1024, 614, lit(n)), [`police_back_${n + 1}_2.png`]: picture(1024, 614, dark(n)),
    })),
    'police_mask.png': picture(210, 210, spotOfLight), 'police_c.png': picture(300, 148, beam),
    'police_b.json': skeleton(hozu, [searching, together('wave', { chassis: { turn: [0] } }), 'drive'], { size: 1.1, middle: 126 }),
    'police_a.json': skeleton(vehicle('skav'), [giggling, 'cheer'], { size: 0.56, middle: wheels / 0.56 }),
    'data_card.plist': sheet(files(disguises, (hat, i) => ({ [`police_${i + 1}.png`]: cardOf(found(hat, i), i) }))),
  }),
}
