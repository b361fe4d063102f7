// The car wash: a muddy vehicle is scrubbed between two rollers, and its foam is showered away.
import {
  again, alive, bubble, centred, drop, effect, faceOf, icon, looking, move, narrated, picture, pivoted, place, posed, rows, shadow, sheet,
  skeleton, sparkles, squash, standing, vehicle, voice, withPart,
} from '../../../kit.mjs'
import { badge, filling, tube } from '../../../kit/things/guides.mjs'
import { foam, water } from '../../../kit/things/washing.mjs'
import { arrows, foamMove, hall, mud, rollerMoves, rollers, shower, showerMoves, showerRoom } from './carwash.hall.mjs'
import { helper, portrait } from './daily.things.mjs'

// In the order of their cards: the letters of their files, and how far below the top the game places them in each stage.
// The double-decker `stoops` to fit under the shower.
const guests = [
  { name: 'bexa', letters: 'aa', depths: [323, 407], colour: '#a5d8ff' },
  { name: 'quon', letters: 'bc', depths: [330, 411], colour: '#ffc9de', stoops: { size: 1.64, ground: 598, aside: -8 } },
  { name: 'valo', letters: 'cb', depths: [317, 409], colour: '#c3f0a8' },
  { name: 'jorb', letters: 'dd', depths: [311, 407], colour: '#b8ecf0' },
]
const scrubbed = { size: 1.35, ground: 444, aside: 8 }, rinsed = { size: 1.85, ground: 580, aside: 0 }
const placed = ({ size, ground, aside }, depth) => ({ size, aside, middle: (ground - depth) / size })

// The mud doesn't move with the bones, so these moves are small. Between two wriggles the glum one is seen for a moment: it begins glad.
const glum = move(3, { eyes: { look: [[0, 'happy'], [0.12, 'sad']] }, mouth: { look: [[0, 'open'], [0.12, 'sad']] },
  body: squash([1, 0.98, 1]), mirror: { turn: [50, 60, 50] } })
const tickled = move(1.2, looking('happy', ['open', 'gape', 'open', 'gape', 'open']),
  { body: { turn: again(3, -1.5, 1.5), ...squash(again(3, 1, 0.97)) }, mirror: { turn: again(4, 20, -20) }, hat: { lift: again(3, 0, 8) } })

// Between the rollers it is pushed about, and its shadow with it.
const shadowed = figure => withPart(figure, 'shadow', { on: 'all', shows: shadow(0, 0, 100), under: 'underside' })

const figures = ({ name, letters, depths, stoops = rinsed }) => ({
  [`wash_1_${letters[0]}.json`]: skeleton(shadowed(vehicle(name)), [glum, tickled], placed(scrubbed, depths[0])),
  [`wash_2_${letters[1]}.json`]: skeleton(vehicle(name), ['stand', tickled], placed(stoops, depths[1])),
})
const dirt = ({ letters, depths }) => [`wash_1_${letters[0]}_11.png`,
  pivoted(place(mud, -scrubbed.aside * scrubbed.size, scrubbed.ground - depths[0], { size: scrubbed.size }))]
// The left one lies where the shower turns to it; the middle and the right one make room for the face between them.
const spots = (letter, seed, tint) => [[4, -26], [-44, 14], [22, 44]].map(([x, y], i) =>
  [`wash_2_${letter}_${i + 1}.png`, pivoted(place(foam(seed + i, tint), x, y, { size: 1.1 }))])

const visit = (name, does, rollersDo, over) => picture(1024, 614, hall, standing(vehicle(name), 500, 444, 1.35, does, 0.2),
  place(posed(rollers, rollerMoves[rollersDo]), 513, 240), over, standing(helper, 96, 520, 0.95, 'wave', 0))
const muddy = name => visit(name, glum, 0, place(mud, 500, 444, { size: 1.35 }))
const shine = sparkles(512, 320, 170) + rows([[330, 210, 22], [690, 230, 28], [900, 330, 20], [660, 180, 12]], bubble)

const sounds = lang => ({
  'title.mp3': voice(lang('뽀득뽀득 세차해요!', 'At the car wash!')),
  'narr_1.mp3': voice(lang('진흙투성이네요! 자동차를 왔다 갔다 움직여서 닦아 주세요!', 'So much mud! Move the car back and forth between the brushes!')),
  'narr_2.mp3': voice(lang('거품을 꾹 눌러서 물로 헹궈 주세요!', 'Press and hold the foam to rinse it away!')),
  'card_1.mp3': voice(lang('깨끗해졌어요!', 'All clean!')), 'card_3.mp3': voice(lang('반짝반짝 빛나요!', 'Bright and shiny!')),
  'snd_1.mp3': effect('lather', { loud: -23 }),
  'snd_2.mp3': effect('shower', { loop: true, loud: -25 }),
  ...Object.fromEntries(guests.flatMap(({ name }) => [
    [`snd_${name}_1.mp3`, voice(lang('하하하!', 'Ha ha ha!'), name, { seconds: 3.2, loud: -22 })],
    [`snd_${name}_yaho.mp3`, voice(lang('야호, 개운해!', 'Hooray, no more mud!'), name)],
  ])),
})

export default {
  game: [1, 2],
  tile: standing(vehicle('valo'), 56, 98, 0.34, 'cheer', 0) + place(foam(2), 34, 50, { size: 0.3 }) + drop(74, 24, 7, water) + drop(94, 30, 5, water),
  files: lang => ({
    ...narrated({
      opText: lang('진흙이 잔뜩 묻었어요.\n깨끗하게 씻겨 줄까요?', 'Oh no, mud everywhere!\nShall we wash it off?'),
      edText: lang('반짝반짝, 새 차 같아요!', 'Sparkling clean, as good as new!'),
      opVal: faceOf(96, 520, 0.95), edVal: faceOf(96, 520, 0.95),
    }),
    ...sounds(lang), ...Object.assign({}, ...guests.map(figures)),
    'op.jpg': muddy('valo'), 'op_2.jpg': muddy('bexa'),
    'ed.jpg': visit('valo', tickled, 1, shine), 'ed_2.jpg': visit('bexa', tickled, 1, shine),
    'wash_1_back.png': picture(1024, 614, hall, arrows), 'wash_2_back.png': picture(1024, 614, showerRoom),
    'wash_1_f.json': skeleton(rollers, rollerMoves), 'wash_2_g.json': skeleton(shower, showerMoves),
    'wash_1_e.json': skeleton(alive(foam(1), { foot: [0, 0] }), [foamMove(30)], { size: 0.7 }),
    'wash_1_e2.json': skeleton(alive(foam(2, '#ffdcec'), { foot: [0, 0] }), [foamMove(-40)], { size: 0.6 }),

    'data_item.plist': sheet({
      'wash_1_g_1.png': tube(330, '#4fa8f0'), 'wash_1_g_2.png': filling(330, '#a5e1ff', '#4fb4fa'),
      'wash_1_g_3.png': badge('#4fa8f0'), 'wash_1_g_4.png': centred(70, 70, icon('soap', 0, -3, 56)),
      ...Object.fromEntries([...guests.map(dirt), ...spots('e', 4), ...spots('f', 8, '#ffdcec')]),
    }),
    'data_card.plist': sheet(Object.fromEntries(guests.map(({ name, colour }, i) => [`${i + 1}.png`,
      portrait(vehicle(name), 'cheer', colour, rows([[90, 100, 34], [160, 70, 18], [350, 84, 26]], bubble))]))),
  }),
}
