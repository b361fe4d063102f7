// Refuelling: a tired vehicle rolls up to its mark at the filling station, and a robot fills its tank.
import {
  aside, centred, contour, cutOut, drop, effect, faceOf, knob, looking, move, narrated, paints, picture, pivoted, place, posed, pump,
  shadow, sheet, signs, skeleton, spot, squash, standing, sway, together, underWords, vehicle, voice, white,
} from '../../../kit.mjs'
import { badge, filling, pointer, tube } from '../../../kit/things/guides.mjs'
import { helper, mirrored, portrait } from './daily.things.mjs'
import {
  canopy, eaves, greenLight, ground, honey, kerbside, markings, meter, roadside, robot, robotMoves, signal, underRoof,
} from './fuel.station.mjs'

// In the order of their cards: the letters of their files, and how far below the top the game places them in each stage.
const guests = [
  { name: 'bexa', letters: 'ac', home: 1173, depths: [364, 355], colour: '#a5d8ff' },
  { name: 'quesh', letters: 'ce', home: 1152, depths: [414, 435], colour: '#ffd8a8', size: 0.92 },
  { name: 'quon', letters: 'bd', home: 1169, depths: [369, 362], colour: '#ffc9de' },
  { name: 'rulik', letters: 'df', home: 1123, depths: [415, 436], colour: '#c3f0a8' },
]

// They head to the left. The game's place lies towards the rear, so that the whole face looks in from the edge of the screen.
const aheadOf = ({ home }) => home - 1030
const waiting = together('stand', { mirror: { turn: [40, 20, 40] } })
const gulping = move(0.6, looking('happy', ['yum', 'eat', 'yum']), { body: squash([1, 1.04, 1]), mirror: { turn: sway(20) } })

function figures(guest) {
  const { name, letters, depths, size = 1 } = guest, [far, near] = [1.55 * size, 1.27 * size]
  return {
    [`fuel_1_${letters[0]}.json`]: skeleton(vehicle(name), [waiting, 'drive'],
      { size: far, flip: true, middle: (ground - depths[0]) / far, aside: aheadOf(guest) / far }),
    [`fuel_2_${letters[1]}.json`]: skeleton(vehicle(name), ['sad', gulping, 'cheer'],
      { size: near, flip: true, middle: (ground - depths[1]) / near }),
  }
}
const stopMark = guest => pivoted(place(contour(posed(vehicle(guest.name)), white, 4), -aheadOf(guest), ground - guest.depths[0],
  { size: 1.55 * (guest.size ?? 1), flip: true }))

const station = (name, does, moment, robotDoes) => picture(1024, 614, roadside, canopy, shadow(700, 460, 66),
  place(posed(robot, robotMoves[robotDoes]), 700, 460), mirrored(vehicle(name), 374, 460, 1.4, does, moment),
  standing(helper, 890, 470, 1, 'wave', 0))

const sounds = lang => ({
  'title.mp3': voice(lang('꿀꺽꿀꺽, 기름 넣기!', 'Fill up the tank!')),
  'narr_1.mp3': voice(lang('기름이 다 떨어졌어요. 자동차를 꾹 눌러서 주유소로 데려가요!', 'The tank is empty. Press and hold the car to drive it in!')),
  'narr_2.mp3': voice(lang('로봇을 꾹 눌러서 기름을 가득 넣어 주세요!', 'Press and hold the robot to fill the tank!')),
  'card_1.mp3': voice(lang('기름이 가득 찼어요!', 'A full tank!')), 'card_3.mp3': voice(lang('씽씽 달릴 수 있어요!', 'Ready to roll!')),
  'snd_in.mp3': effect('engine', { seconds: 3, turns: [17, 50, 40, 17], loud: -24 }),
  'snd_robot_start.mp3': effect('robot', underWords),
  'snd_oil.mp3': effect('pouring', { loop: true, loud: -23 }),
  'snd_oil_end.mp3': effect('lever'), 'snd_success.mp3': effect('done'),
  ...Object.fromEntries(guests.flatMap(({ name }) => [
    [`snd_${name}_smile.mp3`, aside(lang('야호!', 'Yay!'), name)],
    [`snd_${name}_oil.mp3`, voice(lang('꿀꺽꿀꺽!', 'Glug, glug!'), name, { seconds: 2.6, loud: -22 })],
    [`snd_${name}_yaho.mp3`, voice(lang('야호, 이제 달리자!', 'Hooray, I feel strong!'), name)],
  ])),
})

export default {
  game: [1, 1],
  tile: pump(90, 98, { size: 0.42, flip: true }) + standing(vehicle('bexa'), 46, 100, 0.27) + drop(40, 32, 11, honey),
  files: lang => ({
    ...narrated({
      opText: lang('기름이 없어서 힘이 없어요.\n주유소에 가 볼까요?', 'The tank is empty.\nShall we fill it up?'),
      edText: lang('기름이 가득! 다시 씽씽 달려요!', 'A full tank! Off we go again!'),
      opVal: faceOf(890, 470, 1), edVal: faceOf(890, 470, 1),
    }),
    ...sounds(lang), ...Object.assign({}, ...guests.map(figures)),
    'op.jpg': station('quon', 'sad', 0, 0), 'op_2.jpg': station('bexa', 'sad', 0, 0),
    'ed.jpg': station('quon', 'cheer', 0, 2), 'ed_2.jpg': station('bexa', 'cheer', 0, 2),
    'fuel_1_back.png': picture(1024, 614, roadside, markings), 'fuel_2_back.png': picture(1024, 614, underRoof),
    'fuel_2_a.json': skeleton(robot, robotMoves, { middle: ground - 426 }),

    'data_item.plist': sheet({
      'fuel_1_g.png': cutOut(canopy, spot(455, 293)), 'fuel_1_e.png': cutOut(kerbside, spot(398, 461)),
      'fuel_1_f_3.png': cutOut(signal, spot(60, 383)), 'fuel_1_f_1.png': centred(92, 56, greenLight),
      'fuel_1_f_4.png': picture(104, 104, knob(104, paints.yes, signs.yes(white))),
      'fuel_1_h.png': centred(110, 180, place(pointer, -4, 68, { size: 0.85 })),
      ...Object.fromEntries(guests.map(guest => [`fuel_1_${guest.letters[0]}_8.png`, stopMark(guest)])),

      'fuel_2_h.png': cutOut(eaves, spot(512, 291)),
      'fuel_2_g_3.png': centred(116, 100, meter(false)), 'fuel_2_g_1.png': centred(92, 100, meter(true)),
      'fuel_2_i_1.png': tube(400, '#4fcfc0', drop(0, 0, 11, '#4fcfc0')), 'fuel_2_i_2.png': filling(400, '#ffe066', '#ffa826'),
      'fuel_2_i_3.png': badge('#4fcfc0'), 'fuel_2_i_4.png': centred(60, 76, drop(0, 0, 19, honey)),
    }),
    'data_card.plist': sheet(Object.fromEntries(guests.map(({ name, colour }, i) =>
      [`${i + 1}.png`, portrait(vehicle(name), 'cheer', colour, drop(100, 96, 32, honey) + drop(160, 70, 17, honey))]))),
  }),
}
