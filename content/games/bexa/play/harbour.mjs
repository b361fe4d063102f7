// The harbour road at sunset: the child rides along the quay, and its vehicle jumps for letters.
import {
  alive, around, aside, ball, bead, both, box, disc, down, effect, egg, face, filesOf, glow, gold, move, narrated, only, oval, picture,
  pivoted, place, posed, puffs, rod, rounded, rows, several, shade, sheet, skeleton, slab, solid, squash, standing, star, stroke, sway,
  thing, twinkle, underWords, vehicle, voice, white, withPart,
} from '../../../kit.mjs'
import { letterBall, letterCards, letterItems, letterVoices } from '../../../kit/things/letters.mjs'
import { harbour, kerb, quayRoad, roadHigh, wide } from './harbour.quay.mjs'
import { beaming, riderFace } from './outing.riders.mjs'

const bystanders = ['moffa', 'hozu', 'lumio', 'mava', 'brimo', 'wemi']

// ---- the child's vehicles, from the picture's lower left corner. The game lays the face, 102 points wide, into the round window ----
const rides = {
  c: { name: 'bexa', colour: '#ffc229', size: [308, 150], chin: [140, 33], roof: -132, cab: 0.8 },
  d: { name: 'kelpo', colour: '#55b4fa', size: [316, 133], chin: [130, 27], roof: -108, cab: 0.84 },
}
const wheel = (x, colour, beat) => place(disc(0, 0, 22, ball('#5b5378', '#3d3558')) + disc(0, 0, 13, white) +
  place(star(0, 0, 9, colour), 0, 0, { turn: beat * 36 }), x, -23)
function ride({ name, colour, chin: [x, y], roof, cab }, beat = 0, mood = 'still') {
  const body = solid(rounded(38, [10, roof, 46], [250, roof], [250, -20, 10], [10, -20, 16]), colour, box(0, -58, 260, 10, 0, white)) +
    box(28, roof + 22, 44, -roof - 88, 12, down(white, '#c9ecff')) +
    place(posed(only(vehicle(name), 'body', 'eyes', 'mouth'), mood), 198, -2, { size: cab }) +
    disc(x, -y - 51, 54, shade(colour, 0.6)) + disc(x, -y - 51, 52, white)
  return oval(276, -21, 16, 20, '#3d3558') + place(body, 0, beat) + wheel(54, colour, beat) + wheel(210, colour, beat)
}
const rideFrames = Object.entries(rides).flatMap(([letter, it]) => [0, 1].map(beat =>
  [`car_${letter}_1_${beat + 2}.png`, picture(...it.size, place(ride(it, beat), 0, it.size[1]))]))

// ---- on the road ------------------------------------------------------------------------------------------------------------
const oilCan = disc(0, 0, 60, glow('#fff6c4')) + rod('M-26 -12Q-50 -6 -28 20', '#2fa35a', 7) + rod('M22 0L46 -30', '#2fa35a', 10) +
  box(-10, -40, 20, 14, 5, gold) + solid(slab(-30, -30, 30, 36, 20, 10), '#43c878') +
  solid('M0 -18Q18 6 13 15Q0 30 -13 15Q-18 6 0 -18Z', gold) + twinkle(-38, -36, 11)
const peel = solid('M-8 -6Q-22 28 -54 20Q-36 42 -4 24Z', '#ffd83d') + solid('M8 -6Q22 28 54 18Q38 42 4 24Z', '#ffd83d') +
  solid('M-7 -24H7Q22 14 0 32Q-22 14 -7 -24Z', '#ffe66e') + box(-5, -31, 10, 10, 3, '#9c6a45')
const wood = '#e0a05c'
const crate = solid(slab(-54, -58, 54, 42, 10), wood, stroke('M-54 -26H54M-54 8H54', shade(wood, 0.6), 3),
  stroke('M-42 30L42 -46', '#f3c78c', 15), box(-45, -49, 90, 82, 4, 'none', { line: '#f3c78c', width: 15 }),
  both(s => bead(s * 45, -49, 3.5, '#9c6a45') + bead(s * 45, 33, 3.5, '#9c6a45')))
const bomb = alive({ hat: [rod('M0 -30Q2 -58 22 -58', '#ffe0ad', 6) + star(28, -60, 23, '#ff6a3d') + star(28, -60, 12, '#ffe66e'), 0, -30],
  body: box(-14, -42, 28, 18, 5, '#b9c2d9') + solid(egg(0, 18, 48), '#463c78',
    oval(-6, 18, 35, 27, '#ffe9d0')) }, { face: { at: [-6, 12], size: 0.75, style: 'brows' } })
const bursting = (figure, debris) => withPart(figure, 'debris', { on: 'root', shows: { none: '', all: debris } })
const whole = { debris: { look: ['none'] } }
const bursts = { length: 0.4, all: { size: [[0, 1], [0.08, 0.01], [0.4, 0.01]] },
  debris: { look: ['all'], size: [0.5, 1.3, 1.6], see: [1, 1, 0] } }
const planks = around(6, i => place(solid(slab(-26, -8, 26, 8, 4), wood), 0, -56, { turn: i * 40 }))
const smoke = solid(puffs([[0, 0, 50], [-44, -14, 32], [-14, -46, 32], [34, -34, 32], [44, 14, 30], [-10, 38, 32]]), '#fff0d8') +
  star(0, 0, 34, '#ff9f4a')

// ---- the finish. It comes to rest with its origin at the screen's left edge, so all of it lies to the right ---------------------
const banner = (x, y, columns) => several(columns * 2, i =>
  box(x + (i >> 1) * 24, y + i % 2 * 24, 24, 24, 0, ((i >> 1) + i) % 2 ? white : '#5a4470'))
const gate = (x, y) => both(s => rod(`M${x + s * 150} ${y}v-270`, '#ff7b6b', 13) + bead(x + s * 150, y - 278, 13, gold)) +
  banner(x - 144, y - 262, 12)
const flagpole = (x, y) => rod(`M${x} ${y}v-236`, '#ff7b6b', 13) + bead(x, y - 244, 13, gold) + banner(x + 7, y - 228, 4)
const finishingLine = several(21, i => box(196 + i % 3 * 22 + Math.floor(i / 3) * 3, 80 + Math.floor(i / 3) * 22, 22, 22, 0,
  i % 2 ? white : '#5a4470'))
const finish = beat => finishingLine + flagpole(229, 84) + rows([['quon', 520], ['gusto', 730]], (name, x, i) =>
  place(standing(vehicle(name), 0, 0, 0.72, 'wave', (beat + i) % 2 * 0.5), x, 58, { flip: true }))
const colours = ['#ff5d6e', gold, '#43c878', '#3fa4f5', '#b78cff']
const flakes = seed => several(22, i => place(i % 3 ? box(-8, -5, 16, 10, 3, colours[i % 5]) : star(0, 0, 11, colours[i % 5]),
  i * 44 - 470, (i * 97 + seed * 53) % 300 - 250, { turn: i * 47 }))
const confetti = { ...[0, 1].reduce((figure, i) => withPart(figure, `flakes${i}`, { shows: flakes(i) }), thing({})), reach: 500 }
const falling = { length: 2, flakes0: { lift: [40, -220], see: [0, 1, 1, 0], even: true },
  flakes1: { lift: [[0, -90], [1, -220], [1.02, 40], [2, -90]], see: [1, 0.8, 0, 1, 1], even: true } }

const faceIn = ({ chin: [x, y] }) => [x, -y - 51], passenger = { riderFace: [...faceIn(rides.c), 102] }
const inPicture = (it, where) => place(ride(it, 0, beaming) + place(face('happy'), ...faceIn(it), { size: 0.34 }), ...where)
// The face is at the same place in both.
const leaping = { c: [110, 460, { size: 1.5, turn: -14 }], d: [122, 448, { size: 1.5, turn: -14 }] }
const arriving = ({ chin: [x, y] }) => [492 - x * 1.3, 419 + y * 1.3, { size: 1.3 }]
const street = (...onIt) => picture(1024, 614, harbour, place(quayRoad, 0, kerb), onIt)
const leap = which => street(oval(350, 490, 190, 13, '#4b3a63', { see: 0.2 }), place(crate, 590, 450), inPicture(rides[which], leaping[which]),
  rows([['A', 660, 150, -10], ['B', 790, 110, 4], ['C', 920, 130, 12]], (letter, x, y, turn) => place(letterBall(letter), x, y, { size: 1.2, turn })))
const finished = it => street(place(gate(0, 0), 512, 424, { size: 1.35 }), oval(512, 460, 200, 13, '#4b3a63', { see: 0.2 }),
  inPicture(it, arriving(it)), standing(vehicle('quon'), 130, 420, 0.8, 'wave'), place(standing(vehicle('gusto'), 0, 0, 0.8, 'wave'), 890, 420, { flip: true }),
  place(flakes(1), 512, 280))

export default {
  game: [2, 3],
  tile: box(8, 92, 102, 12, 6, '#b4b0dc') + inPicture(rides.c, [10, 96, { size: 0.32, turn: -12 }]) +
    place(letterBall('B'), 40, 28, { size: 0.32, turn: -10 }),
  files: lang => ({
    'title.mp3': voice(lang('바닷길을 달려요!', 'The harbour run!')),
    ...narrated({
      opText: lang('바닷길에 알파벳이 가득해요! 달려 볼까요?', 'The harbour road is full of letters! Shall we go?'),
      edText: lang('도착! 알파벳을 열 개나 모았어요!', 'We made it, with ten letters on board!'),
      opVal: riderFace(passenger, ...leaping.c), edVal: riderFace(passenger, ...arriving(rides.c)),
    }),
    'narr_1.mp3': voice(lang('톡 눌러 점프! 같은 글자를 네 개 모아요!', 'Tap to jump! Catch four of the same letter!')),
    ...Object.fromEntries(Object.values(rides).flatMap(({ name }, i) => [
      [`snd_crash_${i + 1}.mp3`, aside(lang('아이코!', 'Whoops!'), name)],
      [`snd_oil_${i + 1}.mp3`, aside(lang('힘이 솟는다!', 'Full speed!'), name)]])),
    'snd_move.mp3': effect('engine'), 'snd_box.mp3': effect('bump'), 'snd_success.mp3': effect('fanfare', underWords),
    'game_car_1.mp3': effect('jump'),
    'game_car_4.mp3': effect('skid'),
    'game_car_5.mp3': effect('sparkle'), 'game_car_6.mp3': effect('whoosh'), 'game_car_7.mp3': effect('bang'),
    'game_car_8.mp3': effect('boing'),
    ...letterVoices(),

    'op.jpg': leap('c'), 'op_2.jpg': leap('d'),
    ...filesOf(['ed.jpg', 'ed_2.jpg'], (name, i) => ({ [name]: finished(Object.values(rides)[i]) })),
    'car_back_1.jpg': picture(wide, 614, harbour), 'car_back_2.png': picture(wide, roadHigh, quayRoad),
    'e_3.json': skeleton(bursting(thing({ crate }), planks), [{ length: 1, ...whole, body: { turn: sway(-1.5) } }, bursts]),
    'e_4.json': skeleton(bursting(bomb, smoke), [move(0.5, whole, { body: squash(sway(1, 0.93)), hat: { turn: sway(-10) } }), bursts]),
    'f_1.json': skeleton(confetti, [falling]),
    'data_item.plist': sheet({
      ...letterItems(), ...Object.fromEntries(rideFrames),
      ...Object.fromEntries(bystanders.flatMap((name, i) => [0, 1].map(beat =>
        [`car_a_${i + 1}_${beat + 1}.png`, pivoted(standing(vehicle(name), 0, 92, 0.7, 'wave', beat ? 0.5 : 0))]))),
      'car_b_1_1.png': pivoted(finish(0)), 'car_b_1_2.png': pivoted(finish(1)),
      'car_c_1_1.png': pivoted(oval(0, 0, 150, 12, '#4b3a63', { see: 0.22 })),
      'car_e_1_1.png': pivoted(oilCan), 'car_e_2_1.png': pivoted(peel),
      'car_e_3_1.png': pivoted(oval(0, -6, 76, 10, '#4b3a63', { see: 0.2 })),
    }),
    'data_card.plist': sheet(letterCards()),
  }),
}
