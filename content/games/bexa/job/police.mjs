// The police car: Skav plays hide and seek at night, and Hozu looks for him with his searchlight.
import {
  again, box, byMoonlight, disc, effect, egg, faceOf, filesOf, glow, icon, looking, move, narrated, oval, picture, place, rod, rounded,
  several, shape, sheet, skeleton, solid, spares, standing, street, sway, together, vehicle, voice, white, within, withPart,
} from '../../../kit.mjs'
import { hideouts, wheels } from './police.places.mjs'
import { hero, rescueCard } from './rescue.parts.mjs'

// The lamp is 19 points from the left and 74 from the top, and shines a little upwards.
const lamp = solid(rounded(8, [-15, -13], [24, -21], [24, 21], [-15, 13]), '#4f8ff2') + oval(24, 0, 7, 20, '#fffbe0')
const beam = place(several(14, i => shape(`M20 -13L${70 + i * 14} ${-17 - i * 1.8}Q${80 + i * 14} 0 ${70 + i * 14} ${17 + i * 1.8}L20 13Z`,
  '#fff3a8', { see: 0.06 })) + lamp, 19, 74, { turn: -7 })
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
      opVal: faceOf(470, 484, 0.8), edVal: faceOf(512, 484, 0.8),
    }),
    'title.mp3': voice(lang('출동, 경찰차!', 'The police car!')),
    'narr_1.mp3': voice(lang('불빛을 끌어서 찾아봐요!', 'Drag the light, and find our friend!')),
    'card_0.mp3': effect('twinkle'),
    'snd_warning1.mp3': voice(lang('어디 숨었을까?', 'Where is he hiding?'), 'hozu'),
    'snd_warning2.mp3': voice(lang('꼭꼭 숨어라, 바퀴 보일라!', 'Ready or not, here we come!'), 'hozu'),
    'snd_warning3.mp3': voice(lang('구석구석 비춰 보자!', "Let's look high and low!"), 'hozu'),
    'snd_surprised.mp3': effect('boing'), 'snd_hozu_smile.mp3': effect('police-car', { seconds: 0.9, loud: -25 }), 'snd_car_move.mp3': effect('engine'),
    'snd_skav_yaho.mp3': voice(lang('앗, 들켰다!', 'You found me!'), 'skav'),

    'op.jpg': picture(1024, 614, place(hideouts[0].dark(0.66), 0, -60), byMoonlight(street(1024, 614, 456, { pavement: 60 }), 0.7),
      shape('M160 244L790 75V285L160 280Z', '#fff3a8', { see: 0.3 }), within(egg(814, 180, 108), place(hideouts[0].lit, 0, -60)),
      standing(vehicle('skav'), 814, 210, 0.66, 'surprise', 0), standing(hozu, 210, 494, 1.3, searching),
      place(lamp, 138, 264, { turn: -7, size: 1.2 }), standing(hero, 470, 484, 0.8, 'point', 0)),
    'ed.jpg': picture(1024, 614, place(hideouts[3].dark(0.5), 0, -60), byMoonlight(street(1024, 614, 456, { pavement: 60 }), 0.45),
      disc(512, 376, 300, glow('#fff3a8'), { see: 0.5 }), standing(vehicle('hozu'), 250, 484, 1.3, 'cheer', 0),
      place(standing(vehicle('skav'), 0, 0, 1.3, 'cheer', 0), 780, 484, { flip: true }), standing(hero, 512, 484, 0.8, 'wave', 0)),

    ...filesOf(hideouts, ({ lit, dark }, n) => ({
      [`police_back_${n + 1}_1.png`]: picture(1024, 614, lit), [`police_back_${n + 1}_2.png`]: picture(1024, 614, dark()),
    })),
    'police_mask.png': picture(210, 210, spotOfLight), 'police_c.png': picture(300, 148, beam),
    'police_b.json': skeleton(hozu, [searching, together('wave', { chassis: { turn: [0] } }), 'drive'], { size: 1.1, middle: 126 }),
    'police_a.json': skeleton(vehicle('skav'), [giggling, 'cheer'], { size: 0.56, middle: wheels / 0.56 }),
    'data_card.plist': sheet(filesOf(disguises, (hat, i) => ({ [`police_${i + 1}.png`]: rescueCard(found(hat, i), i) }))),
  }),
}
