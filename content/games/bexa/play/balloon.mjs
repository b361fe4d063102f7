// The balloon stall at the fair: every vehicle hopes for a balloon of its own colour.
import {
  awning, bigWheel, block, both, bounds, box, bunting, bush, cardOf, child, cloud, cutOut, disc, down, effect, egg, face, faceOf, fence,
  gold, greens, hill, lighter, narrated, oval, picture, place, posed, posy, rod, rounded, rows, shade, shadow, shape, sheet, skeleton,
  skies, sky, slab, solid, standing, star, stroke, tent, tinted, together, tree, twinkle, vehicle, voice, white, without,
} from '../../../kit.mjs'
import { behind } from './outing.riders.mjs'

export const guests = [
  ['gusto', '#f1414d', '빨간색', 'Red'], ['yarro', '#fe840e', '주황색', 'Orange'], ['bexa', '#ffde33', '노란색', 'Yellow'],
  ['dravo', '#62d57f', '초록색', 'Green'], ['kelpo', '#4ea2fc', '파란색', 'Blue'], ['rulik', '#9053df', '보라색', 'Purple'],
  ['wemi', '#fd95c5', '분홍색', 'Pink'], ['skav', '#80471b', '갈색', 'Brown'],
].map(([name, colour, ...word], i) => ({ n: i + 1, name, colour, word }))
const eachGuest = entry => Object.fromEntries(guests.map(entry))
// Painted all over, so that no other colour can be taken for its own.
function painted({ name, colour }) {
  const figure = vehicle(name, colour), ownParts = ['underside', 'eyes', 'mouth', 'body', 'wheelL', 'wheelM', 'wheelR']
  const hasOtherColours = ['yarro', 'dravo', 'rulik', 'skav'].includes(name)
  const slots = figure.slots.map(slot =>
    !hasOtherColours || ownParts.includes(slot.name) ? slot : tinted({ slots: [slot] }, colour).slots[0])
  return without({ ...figure, slots }, ...figure.slots.map(slot => slot.name).filter(it => it === 'hat'))
}

// About the middle of its body; the string ends 130 below.
const pear = 'M0 -66C72 -66 72 30 0 66C-72 30 -72 -66 0 -66Z'
const plain = colour => solid(rounded(3, [0, 60], [10, 76], [-10, 76]), colour) + solid(pear, colour)
const balloon = colour => stroke('M0 70Q-9 90 0 104T0 130', '#8a7aa8', 3) + plain(colour)

const fair = sky(1024, 330, skies.morning) + cloud(440, 150, 0.7) + cloud(900, 140, 0.6) + hill(1024, 614, 290, greens.haze, { swing: 14 }) +
  bigWheel(740, 310, 0.85) + hill(1024, 614, 310, greens.far, { swing: 6 }) + tent(540, 322, 130, '#ffb3c1') + tent(930, 326, 150, '#a9d4fa') +
  tree(410, 326, 1.1, '#8fd67a') + box(0, 0, 1024, 350, 0, white, { see: 0.3 }) + fence(380, 352, 30, 0.8) +
  box(0, 350, 1024, 264, 0, down('#fff0d4', '#f8dfb4')) + box(0, 348, 1024, 7, 0, white) +
  rows([[450, 470], [700, 462], [860, 480], [590, 380], [960, 392], [790, 372]], (x, y) => oval(x, y, 26, 5, '#eccf9f', { see: 0.6 })) +
  bunting([200, -14], [1034, 110], 50, 0.9)
const stall = shadow(104, 408, 110) + both(s => rod(`M${104 + s * 88} 404V236`, '#fff6e3', 9)) + block(10, 330, 188, 78, 12, '#7fd6d0') +
  place(awning(204, '#ff8fa3'), 104, 214) +
  rows([40, 104, 168], x => star(x, 370, 15, '#fff3b8'))

// The pump stands at x 306. Until a colour is chosen, a balloon of air waits on it.
const waiting = place(shape(pear, white, { see: 0.55 }) +
  `<path d="${pear}" fill="none" stroke="#9a8fc4" stroke-width="4" stroke-linecap="round" stroke-dasharray="9 10"/>`, 303, 266, { size: 0.9 })
const pump = rod('M303 362V342', '#b9c2d9', 14) + box(290, 336, 26, 9, 4, gold) +
  solid(slab(268, 358, 340, 448, 34, 10), '#dfe6fa', box(260, 424, 90, 9, 0, '#9a8fc4')) + disc(304, 394, 21, gold) +
  disc(304, 394, 16, white) +
  stroke('M304 396L313 385', '#ff5d6e', 4) + rod('M270 380H254', '#b9c2d9', 7) + solid(egg(251, 380, 6, 15), '#ff8fa3')

const kid = child('panda', face('smile'), { slot: 'face0_0' })
const button = colour => picture(150, 128, place(oval(0, 4, 70, 58, shade(colour, 0.4)) + oval(0, -2, 70, 58, colour) +
  oval(0, -2, 61, 50, white) + place(plain(colour), 0, -5, { size: 0.64, turn: 10 }), 75, 63))

// It comes heading left. The game ties the balloon to the middle of its roof, so that is where the cab must be.
function guestSkeleton(guest) {
  const figure = behind(painted(guest), 'shadow', oval(0, -4, 116, 9, '#4b3a63', { see: 0.16 }), [0, 0], 'all'), { top } = bounds(posed(figure))
  const rolling = mood => together('drive', { eyes: { look: [mood[0]] }, mouth: { look: [mood[1]] } })
  return skeleton(figure, ['drive', rolling(['happy', 'open']), rolling(['sad', 'sad'])],
    { flip: true, middle: -top / 2, aside: -22, size: 1.05 })
}

const withBalloon = (guest, x, y, size) => place(balloon(guest.colour), x + 20 * size, y - 280 * size, { size }) +
  standing(painted(guest), x, y, size, 'wave')
const bunch = (x, y) => rows([[20, -250, 2], [104, -226, 4], [48, -168, 0], [110, -130, 3]], (dx, dy, n) =>
  stroke(`M${x} ${y}L${x + dx} ${y + dy + 44}`, '#8a7aa8', 2.5) +
    place(plain(guests[n].colour), x + dx, y + dy, { size: 0.75, turn: dx / 5 }))
const seller = [330, 470, 1.25]
const lawnInFront = bush(60, 630, 2, { dots: '#ffffff' }) + bush(980, 636, 2.1) + posy(180, 600, 1.3) + posy(860, 604, 1.3)
const opening = () => picture(1024, 614, fair, stall, bunch(412, 400), standing(kid, ...seller, 'still'),
  place(standing(painted(guests[0]), 0, 0, 1.3, 'hungry'), 780, 470, { flip: true }), lawnInFront)
// Chance deals the colours, so all eight are there.
const ending = () => picture(1024, 614, fair,
  rows([[0, 130, 340], [1, 330, 340], [2, 750, 340], [3, 930, 340], [4, 100, 440], [5, 290, 440], [6, 720, 440], [7, 910, 440]],
    (n, x, y) => withBalloon(guests[n], x, y, 0.62)),
  standing(kid, 540, 440, 1.2, 'still'), lawnInFront)

export default {
  game: [2, 5],
  tile: rows([[37, 52, 0, -16], [81, 52, 4, 16], [59, 42, 2, 0]], (x, y, n, turn) =>
    place(balloon(guests[n].colour), x, y, { size: 0.4, turn })),
  files: lang => ({
    'title.mp3': voice(lang('알록달록 풍선!', 'Colourful balloons!')),
    ...narrated({
      opText: lang('풍선 가게가 문을 열었어요! 어떤 색 풍선을 줄까요?', 'The balloon stall is open! Which colour shall it be?'),
      edText: lang('풍선 고마워요! 정말 잘 골랐어요!', 'Thank you for the balloons! You chose so well!'),
      opVal: faceOf(...seller), edVal: faceOf(540, 440, 1.2),
    }),
    'narr_1.mp3': voice(lang('자동차가 와요! 똑같은 색 풍선이 있을까요? 얼른 눌러 주세요!',
      'Here comes a car! Do we have a balloon in its colour? Quick, tap it!')),
    'snd_change.mp3': effect(({ scene, gust, glide }) => scene([0, gust(600, 1800, 0.25, { peak: 0.7 }), 0.6], [0.1, glide(380, 860, 0.2)])),
    'snd_fail.mp3': effect('wrong'),
    'snd_fail_0.mp3': voice(lang('나는 빨간색이 좋아!', 'I like red best!'), 'gusto'),
    'snd_fail_1.mp3': voice(lang('어? 내 색깔이 아니네!', 'Oh! That\'s not my colour!'), 'kelpo'),
    'snd_fail_2.mp3': voice(lang('다음에 또 올게!', 'I\'ll come again!'), 'bexa'),
    ...eachGuest(({ n, word }) => [`card_${n}.mp3`, voice(`${lang(...word)}!`)]),

    'op.jpg': opening(), 'ed.jpg': ending(), 'back.jpg': picture(1024, 614, fair, stall, shadow(101, 452, 56), shadow(306, 450, 52)),
    'b_1.json': skeleton(vehicle('oskel'), ['stand', 'wave', 'shake'].map(move => together(move, { all: { lift: [0, 8, 0] } })),
      { size: 0.55, middle: -100, aside: -250 }),
    'b_2.json': skeleton(kid, ['stand', 'cheer', together('shake', { length: 1 })], { size: 0.98, middle: 122 }),
    ...eachGuest(guest => [`a_${guest.n}.json`, guestSkeleton(guest)]),
    'data_item.plist': sheet({
      'color_back.png': picture(1024, 140, box(-10, 6, 1044, 150, 0, down('#9fe3dd', '#7fd0cb')), box(0, 0, 1024, 10, 0, white),
        rows([[60, 70], [315, 44], [510, 100], [704, 44], [960, 76]], (x, y) => star(x, y, 12, '#d9f7f3'))),
      'b_3_1.png': cutOut(waiting, [306, 218]), 'b_3_2.png': cutOut(pump, [306, 218]),
      ...eachGuest(({ n, colour }) => [`color_${n}.png`, button(colour)]),
      ...eachGuest(({ n, colour }) => [`balloon_${n}.png`, picture(120, 204, place(balloon(colour), 60, 70))]),
    }),
    'data_card.plist': sheet(eachGuest(guest => [`${guest.n}.png`, cardOf(
      place(balloon(guest.colour), 150, 140, { size: 1.3, turn: -8 }) + standing(painted(guest), 240, 385, 0.95, 'wave') +
      twinkle(320, 110, 26), lighter(guest.colour, 0.7))])),
  }),
}
