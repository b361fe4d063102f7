// In the big top: two acts on the high wire and three in the ring. Whoever performs stands in the limelight.
import {
  again, around, ball, bead, both, bounds, box, bunting, cardOf, child, disc, down, effect, egg, face, faceOf, friend, gold, lighter,
  narrated, oval, picture, place, posed, rod, rows, several, shade, shape, sheet, skeleton, slab, solid, spin, standing, star, stroke,
  sway, together, tune, twinkle, vehicle, voice, white, withPart, words,
} from '../../../kit.mjs'
import { behind } from './outing.riders.mjs'

const [red, blue, green, violet] = ['#ff5d6e', '#3fa4f5', '#43c878', '#a56cf5'], bright = [red, gold, blue, green, violet]
const wire = 250

// ---- the tent -----------------------------------------------------------------------------------------------------------
const canvas = box(0, 0, 1024, 614, 0, down('#4a3591', '#7a55b8')) +
  several(9, i => shape(`M512 -420L${i * 190 - 300} 420h95Z`, '#9a6ad0', { see: 0.35 }))
const audience = (y, size, colour, from) => several(24, i => place(disc(0, 0, 19, colour) + oval(0, 32, 25, 22, colour) +
  both(s => i % 3 ? disc(s * 14, -15, 8, colour) : oval(s * 8, -26, 5, 14, colour)), from + i * 46, y + i * 7 % 3 * 4, { size }))
const ring = box(0, 392, 1024, 222, 0, '#5a3f9c') + oval(512, 540, 640, 168, shade(red)) + oval(512, 534, 640, 166, '#ff8f9c') +
  oval(512, 556, 610, 158, down('#ffe9bd', '#ffd596')) + several(11, i => star(62 + i * 90, 383 + (i - 5) ** 2 * 2.1, 8, white))
const drum = (x, y, colour) => oval(x, y + 52, 104, 14, '#c98a55', { see: 0.3 }) +
  solid(`M${x - 84} ${y}H${x + 84}L${x + 96} ${y + 48}Q${x} ${y + 72} ${x - 96} ${y + 48}Z`, colour,
    stroke(`M${x - 96} ${y + 8}${'l16 44l16 -44'.repeat(6)}`, white, 5)) + oval(x, y, 86, 16, gold) + oval(x, y - 2, 78, 12, '#fff3cf')
const mast = x => rod(`M${x} 470V${wire}`, '#d9c8f5', 12) + solid(slab(x - 40, wire - 4, x + 40, wire + 12, 7), gold)
const curtains = both(s => place(solid('M-10 -10H110Q100 130 14 220Q50 320 34 420H-10Z', '#e8506f',
  stroke('M70 0Q64 120 8 210M34 0Q34 110 2 190', '#c23a62', 5)) + rod('M-6 222L22 218', gold, 10), 512 + s * 512, 0, { flip: s > 0 }))
const tent = canvas + bunting([60, 30], [512, 70], 26, 0.9) + bunting([512, 70], [964, 30], 26, 0.9) +
  audience(322, 0.85, '#6a4aac', 0) + audience(352, 1, '#553a98', -20) + mast(96) + mast(928) + ring + curtains
const highWire = rod(`M96 ${wire}H928`, '#ffe9bd', 12) + stroke(several(52, i => `M${100 + i * 16} ${wire + 4}l7 -8`), '#e0b070', 3)
const drums = drum(228, 530, blue) + drum(802, 530, green)

// ---- the tricks: what is added to a performer who is so `tall`, and how it moves at rest and at work ----------------------
const ballOf = (r, colour) => solid(egg(0, 0, r), colour, stroke(`M${-r} 0H${r}`, white, r * 0.7), star(0, 0, r * 0.28, gold))
const juggling = (figure, tall) => [
  withPart(figure, 'balls', { at: [0, -tall * 0.66], on: 'all', shows: { none: '', up:
    place(around(5, i => bead(0, -tall * 0.47, 18, bright[i])), 0, -tall * 0.66) } }),
  { balls: { look: ['none'] } }, together('call', { balls: { look: ['up'], ...spin() } })]
const parasol = (figure, tall, x) => [
  behind(figure, 'parasol', place(rod('M0 0V-96', '#ffe9bd', 5) +
    solid('M-58 -76Q0 -148 58 -76Q38 -88 20 -76Q0 -88 -20 -76Q-38 -88 -58 -76Z', red,
      shape('M0 -114L-20 -70H20Z', white)), x, -tall * 0.42, { turn: Math.sign(x) * 28 }), [x, -tall * 0.42], 'body'),
  {}, together('dance', { parasol: { turn: again(2, -16, 16) }, all: { shift: [0, 26, 0, -26, 0] } })]
const hoop = (figure, tall) => [
  behind(figure, 'hoop', place(disc(0, 0, tall * 0.58, 'none', { line: gold, width: 9 }) +
    around(10, i => star(0, -tall * 0.58, 10, bright[i % 5])), 0, -tall * 0.58), [0, -tall * 0.58]),
  {}, together('cheer', { hoop: spin() })]
const somersault = (figure, tall) => [
  { ...figure, bones: { flip: [0, -tall / 2], ...figure.bones, all: [0, 0, 'flip'] } },
  {}, together('hop', { flip: { turn: [[0, 0], [0.22, 0], [0.72, -360], [1, -360]] } })]
const board = ({ left, right }) => solid(slab(left - 6, -2, right - 6, 14, 8), blue)
const onBall = figure => [
  behind(behind(figure, 'board', board(bounds(posed(figure))), [0, 0], 'all'), 'ball', place(ballOf(52, red), 0, 64), [0, 64]),
  { ball: { turn: sway(5) } }, together('dance', { ball: { turn: again(2, -40, 40) } })]

const kid = child('lion', face('smile'), { slot: 'face0_0' })
// Who, how large, the trick, the tune; where the game puts it, and where it stands.
const acts = {
  '1_a': [vehicle('wemi'), 0.72, (it, tall) => parasol(it, tall, -66), ['musicbox', 84, 88, 91, 88], [750, 156], [740, wire]],
  '1_b': [friend('monkey'), 0.7, juggling, ['marimba', 72, 76, 79, 84, 79, 76], [302, 149], [290, wire]],
  '1_c': [vehicle('bexa'), 0.85, onBall, ['horn', 67, 72, 67, 72], [516, 314], [514, 402]],
  '1_d': [friend('lion'), 0.85, hoop, ['horn', 60, 64, 67, 72], [214, 430], [228, 532]],
  '1_e': [friend('elephant'), 0.88, juggling, ['clarinet', 60, 67, 64, 72], [817, 452], [802, 532]],
  '2_a': [vehicle('kelpo'), 0.72, somersault, ['whistle', 72, 76, 79, 84], [297, 169], [290, wire]],
  '2_b': [friend('penguin'), 0.72, (it, tall) => parasol(it, tall, 62), ['glockenspiel', 84, 81, 84, 88], [715, 117], [730, wire]],
  '2_c': [kid, 0.82, onBall, ['flute', 72, 74, 76, 79, 84], [510, 334], [514, 406]],
  '2_d': [friend('panda'), 0.88, juggling, ['ukulele', 60, 64, 67, 64, 72], [243, 434], [228, 532]],
  '2_e': [vehicle('pelmo'), 0.78, (it, tall) => hoop(it, tall * 1.6), ['clarinet', 67, 69, 71, 72], [787, 412], [802, 532]],
}

function rigged([who, , trick]) {
  const tall = -bounds(posed(who)).top, [figure, atRest, atWork] = trick(who, tall)
  const light = disc(0, 0, 158, ball('#fffdf0', '#ffe27a'), { line: white, width: 7 }) + around(8, twinkle(0, -180, 18, white))
  return {
    figure: { ...behind(figure, 'light', { none: '', on: place(light, 0, -tall / 2) }, [0, -tall / 2]), reach: 420 },
    moves: [together('stand', { light: { look: ['none'] } }, atRest),
      together(atWork, { light: { look: ['on'], turn: [0, 45], even: true } })],
  }
}
function performer(act) {
  const [, size, , , [x, y], [footX, footY]] = act, { figure, moves } = rigged(act)
  return skeleton(figure, moves, { size, middle: (footY - y) / size, aside: (x - footX) / size })
}
const atWork = (key, x, y, size, moment = 0.2) => {
  const { figure, moves } = rigged(acts[key])
  return place(posed(figure, together(moves[1], { light: { look: ['none'] } }), moment), x, y, { size })
}
const limelight = (x, y) => shape(`M${x - 30} 0h60L${x + 190} ${y}H${x - 190}Z`, '#fff6c4', { see: 0.28 }) +
  oval(x, y, 190, 30, '#fffbe0', { see: 0.7 })
const show = (middle, left, right) => picture(1024, 614, tent, limelight(512, 470), middle, atWork(left, 190, 490, 1), atWork(right, 836, 490, 1))

const numbers = [['하나', 'One'], ['둘', 'Two'], ['셋', 'Three'], ['넷', 'Four'], ['다섯', 'Five'], ['여섯', 'Six'], ['일곱', 'Seven'],
  ['여덟', 'Eight'], ['아홉', 'Nine'], ['열', 'Ten']]
// The number of tricks so far, and as many balls in the air around it.
const numberCard = n => cardOf(place(around(n, i => place(ballOf(29, bright[i % 5]), 0, -146)), 220, 220) +
  words(`${n}`, 220, 222, n < 10 ? 240 : 190, shade(bright[n % 5], 0.25), { edge: white, width: 26 }), lighter(bright[n % 5], 0.7))

export default {
  game: [2, 6],
  tile: solid(slab(24, 58, 94, 100, 4), white, several(4, i => box(26 + i * 19, 56, 10, 46, 0, red))) +
    shape('M46 100Q56 86 59 70Q62 86 72 100Z', '#5a3f9c') +
    solid('M14 62Q44 48 59 22Q74 48 104 62Q59 72 14 62Z', red, shape('M59 22L46 70H72Z', white)) + star(59, 20, 9, gold),
  files: lang => ({
    'title.mp3': voice(lang('신나는 서커스!', 'At the circus!')),
    ...narrated({
      opText: lang('서커스가 시작돼요! 누가 재주를 부릴까요?', 'The show begins! Who will do a trick?'),
      edText: lang('멋진 재주를 열 번이나 봤어요! 모두에게 박수!', 'Ten wonderful tricks! A big hand for everyone!'),
      edVal: faceOf(512, 450, 1.15),
    }),
    'narr_1.mp3': voice(lang('불빛 속에서 재주를 부리는 친구를 눌러 보세요!', 'Tap the friend who is doing a trick in the light!')),
    'play.mp3': tune({ pace: 126, lead: ['trumpet', 'marimba'],
      melody: '5 3 5 3 | 5 6 5 - | 4 2 4 2 | 4 5 4 - | 3 1 3 5 | 6 4 6 - | 5 4 3 2 | 1 3 1 -', chords: '1 | 1 | 5 | 5 | 1 | 4 | 5 | 1' }),
    ...Object.fromEntries(Object.entries(acts).flatMap(([key, act]) => [
      [`${key}.json`, performer(act)], [`snd_${key}.mp3`, effect(({ notes }) => notes(act[3][0], 0.13, ...act[3].slice(1)))]])),
    ...Object.fromEntries(numbers.map((word, i) => [`card_${i + 1}.mp3`, voice(`${lang(...word)}!`)])),

    'back.jpg': picture(1024, 614, tent, highWire, drums, oval(514, 502, 60, 10, '#c98a55', { see: 0.3 })),
    'op.jpg': show(atWork('1_c', 512, 328, 1.25, 0), '1_d', '1_e'), 'op_2.jpg': show(atWork('2_b', 512, 470, 1.25), '2_d', '2_e'),
    'ed.jpg': picture(1024, 614, tent, highWire, limelight(512, 450), several(16, i => star(90 + i * 56, 50 + i * 53 % 90, 8, bright[i % 5])),
      atWork('1_b', 160, wire, 0.65), atWork('2_a', 320, wire, 0.6), atWork('2_b', 690, wire, 0.65), atWork('1_a', 850, wire, 0.65),
      rows([[vehicle('bexa'), 120, 0.85], [friend('lion'), 300, 0.75], [friend('elephant'), 690, 0.72], [friend('panda'), 790, 0.72],
        [vehicle('pelmo'), 920, 0.75]], (who, x, size) => standing(who, x, 455, size, 'wave')),
      standing(kid, 512, 450, 1.15, 'still')),
    'data_card.plist': sheet(Object.fromEntries(numbers.map((_, i) => [`${i + 1}.png`, numberCard(i + 1)]))),
  }),
}
