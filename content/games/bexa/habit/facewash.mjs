// Washing the face: Kelpo or Wemi comes in from the puddles, and is wetted, soaped, rinsed and dried at the basin.
import {
  again, aside, blink, block, box, bubble, cardOf, cutOut, down, faceOf, frame, icon, looking, move, narrated, oval, picture, pivoted,
  place, plant, posed, rod, rows, scene, shade, sheet, shelf, spot, squash, standing, steel, stroke, together, tool, vehicle, voice,
  walls, white, withPart,
} from '../../../kit.mjs'
import { pointer } from '../../../kit/things/guides.mjs'
import { bottle, droplet, duck, foldedTowel, glints, lather, latherFrames, showerHead, showering, smudge, washSounds } from '../../../kit/things/washing.mjs'
import { helper } from './daily.things.mjs'

// `stands`: where and how large they are drawn. `at` and `wet`: where the game puts them and their wet face, from the top.
const bathers = [
  { name: 'kelpo', stands: [389, 520, 2.7], at: [503, 357], wet: ['1_a_18', 503, 277], wall: '#ffe9b8', basin: '#7fd6c4', colour: '#ff8a5c' },
  { name: 'wemi', stands: [372, 496, 2.65], at: [530, 362], wet: ['2_a_21', 520, 222], wall: '#d3e6ff', basin: '#c9b4ff', colour: '#35c4b0' },
]
const milk = '#fffaf4', soap = tool('soap', '#ffd23e')

// ---- the washroom -------------------------------------------------------------------------------------------------------
const washroom = ({ wall, colour }) => walls(1024, 614, 440, wall, { paper: 'dots', tiled: 280 }) +
  frame(78, 160, { shows: icon('spouting-whale', 0, 0, 50) }) +
  shelf(906, 340, { w: 190, on: bottle(-50, 0, colour, 0.85) + bottle(2, 0, '#ffb3c7', 0.65) + plant(58, 0, { size: 0.7 }) }) +
  rod('M969 65H1030', steel, 20) + rows([[790, 400, 14], [64, 300, 18], [96, 262, 10]], bubble)
const basin = ({ basin: colour }) => block(-20, 452, 1064, 190, 0, colour) + box(0, 452, 1024, 12, 0, white, { see: 0.45 }) +
  oval(480, 548, 204, 62, shade(colour, 0.4)) + oval(480, 542, 204, 62, milk) + oval(480, 544, 180, 47, down('#6fc8f7', '#b4e8ff')) +
  stroke('M350 548q20 10 40 0M530 566q20 10 40 0M570 534q16 8 32 0', white, 4, 0.7) + place(posed(duck), 470, 560, { size: 0.66 }) +
  oval(779, 580, 92, 23, shade(colour, 0.45)) + oval(779, 574, 92, 23, milk) + oval(779, 572, 72, 14, '#ece4f5')

// ---- who is washed ------------------------------------------------------------------------------------------------------
// The game wants soap at 15 or 18 places. Each lies in or close beside a smudge, so who soaps all the mud is done.
const smudges = {
  kelpo: [[337, 275], [391, 232], [391, 318], [416, 275], [426, 361], [607, 361], [670, 335], [700, 275], [476, 172], [607, 167], [545, 226],
    [484, 274], [590, 270], [536, 338]],
  wemi: [[332, 234], [388, 179], [403, 277], [442, 320], [515, 130], [650, 250], [650, 320], [521, 385], [523, 224], [621, 168], [434, 242],
    [592, 284]],
}
function mud(name) {
  const [left, top, size] = bathers.find(who => who.name === name).stands
  return rows(smudges[name], (x, y, i) => smudge((x - left) / size, (y - top) / size, 0.36 + i % 3 * 0.07, i * 70))
}
const beads = rows([[8, -112], [26, -146], [56, -150], [98, -128], [104, -92], [78, -76], [34, -80], [12, -56], [54, -98], [90, -46], [42, -42]],
  (x, y, i) => droplet(x, y, 0.42 + i % 3 * 0.08))
const washable = name => withPart(withPart(vehicle(name), 'skin', { at: [54, -90],
  shows: { mud: mud(name), bare: '', glints: glints([0, -140, 10], [112, -120, 12], [96, -66, 8], [10, -70, 7]) } }),
  'hand', { on: 'all', shows: { none: '', shown: place(pointer, 92, -92, { turn: 100, size: 0.36 }) } })

// Foam and drops don't move with the bones, so these moves are small.
const waiting = (eyes, mouth) => move(2.4, looking(eyes, mouth), { body: squash([1, 0.985, 1]), mirror: { turn: [30, 44, 30] } })
const wriggling = (eyes, mouth) => move(0.8, looking(eyes, mouth),
  { body: { turn: again(1, -1, 1), ...squash(again(2, 1, 0.985)) }, mirror: { turn: again(2, 18, -18) }, hat: { lift: again(2, 0, 4) } })
const bare = { skin: { look: ['bare'] } }, pointing = { hand: { look: ['shown'], shift: again(3, 0, 5), lift: again(3, 0, -3) } }
const muddy = waiting(blink(2, 'sad'), 'sad'), rubbed = wriggling('closed', 'eat')
const shining = together('wave', { chassis: { turn: [0, -1.5, 0] }, skin: { look: ['glints'], size: again(3, 1, 1.08) } })
const moves = [
  together(muddy, pointing), wriggling('happy', 'open'), waiting(blink(1.5), 'o'), wriggling('closed', 'smile'), waiting(blink(1.5), 'smile'),
  together(wriggling('happy', 'open'), bare), together(waiting('closed', 'smile'), bare), together(rubbed, bare),
  together(waiting(blink(1.5), 'smile'), bare), shining,
]

function frames(who, n) {
  const [x, y, size] = who.stands, [wet, ...face] = who.wet
  return {
    [`${wet}.png`]: cutOut(place(beads, x, y, { size }), spot(...face)),
    [`${n}_b_2.png`]: pivoted(place(showerHead(who.colour, 140), 0, 0, { turn: -110 }), { anchor: [0.79, 0.72] }),
    [`${n}_c_1.png`]: picture(1024, 170, place(basin(who), 0, -444)),
    [`${n}_c_2.png`]: pivoted(foldedTowel(who.colour)), [`${n}_e_1.png`]: pivoted(place(tool('towel', who.colour), 0, 0, { size: 1.5 })),
  }
}

function cards({ name, colour }, n) {
  const doing = (does, over, tint) => cardOf(standing(washable(name), 120, 420, 1.65, does, 0) + over, tint)
  return {
    [`${n}_card_1.png`]: doing(moves[5], place(beads, 120, 420, { size: 1.65 }) + showering(392, 40, 0.9, colour), '#b8ecf0'),
    [`${n}_card_2.png`]: doing(moves[3], rows([[130, 300], [280, 300], [150, 170], [270, 160]], (x, y, i) => lather(x, y, 0.9, i)) +
      place(soap, 340, 350, { size: 0.9 }), '#ffd9e6'),
    [`${n}_card_3.png`]: doing(moves[7], place(tool('towel', colour), 316, 326, { size: 1.15, turn: -14 }), '#d9f5b8'),
  }
}

const atTheBasin = (who, does) => picture(1024, 614, washroom(who), place(showerHead(who.colour, 140), 969, 65, { turn: -110 }),
  standing(washable(who.name), 330, 490, 2.2, does, 0.1), standing(helper, 730, 490, 1.15, 'wave', 0), basin(who),
  place(foldedTowel(who.colour), 177, 536), place(soap, 779, 545))

const sounds = lang => ({
  'title.mp3': voice(lang('어푸어푸 세수해요!', 'Wash your face!')), ...washSounds(),
  'narr_1.mp3': voice(lang('얼굴을 꾹 눌러서 물을 뿌려 주세요!', 'Press and hold the face to make it wet!')),
  'narr_2.mp3': voice(lang('비누로 얼굴을 구석구석 문질러 주세요!', 'Rub the soap all over the face!')),
  'narr_3.mp3': voice(lang('거품을 꾹 눌러서 물로 헹궈 주세요!', 'Press and hold the bubbles to rinse them off!')),
  'narr_4.mp3': voice(lang('수건으로 물기를 닦아 주세요!', 'Rub the face dry with the towel!')),
  'card_0.mp3': voice(lang('참 잘했어요!', 'Well done!')),
  ...Object.fromEntries(bathers.flatMap(({ name }) => [
    [`snd_${name}_start.mp3`, aside(lang('아이코!', 'Ooh!'), name)], [`snd_${name}_water.mp3`, aside(lang('아아!', 'Aah!'), name)],
    [`snd_${name}_success.mp3`, voice(lang('얼굴이 보송보송해! 고마워!', 'My face is all clean! Thank you!'), name)],
  ])),
})

const ofBoth = make => Object.assign({}, ...bathers.map((who, i) => make(who, i + 1)))

export default {
  game: [1, 5],
  tile: standing(washable('wemi'), 30, 114, 0.52, moves[5], 0) + lather(30, 84, 0.4) + lather(90, 86, 0.36, 1) + droplet(96, 24, 0.7, 30) +
    droplet(80, 16, 0.5, 30),
  files: lang => ({
    ...narrated({
      opText: lang('자동차 얼굴에 흙이 묻었어요.\n깨끗이 씻겨 줄까요?', 'This car has mud on its face!\nShall we wash it off?'),
      edText: lang('뽀득뽀득, 얼굴이 깨끗해졌어요!', 'Fresh and clean again!'),
      opVal: faceOf(730, 490, 1.15), edVal: faceOf(730, 490, 1.15),
    }),
    ...sounds(lang), 'op.jpg': atTheBasin(bathers[1], muddy), 'op_2.jpg': atTheBasin(bathers[0], muddy),
    'ed.jpg': atTheBasin(bathers[1], shining), 'ed_2.jpg': atTheBasin(bathers[0], shining),
    ...ofBoth((who, n) => ({
      [`${n}_bg.png`]: picture(1024, 614, washroom(who)),
      [`${n}.json`]: scene({ car: [washable(who.name), ...who.stands] }).skeleton('car', spot(...who.at), moves),
    })),
    'data_item.plist': sheet({
      ...ofBoth(frames), ...latherFrames(['1_a_15.png', '1_a_16.png', '1_a_17.png'], 1),
      '1_b_1.png': pivoted(droplet(0, 0, 1.2, 0)), '1_c_3.png': pivoted(soap), '1_d_1.png': pivoted(place(soap, 0, 0, { turn: -20 })),
    }),
    'data_card.plist': sheet(ofBoth(cards)),
  }),
}
