// Brushing teeth: paste onto the brush, germs off the teeth, foam out of the mouth. Kelpo and Wemi take turns.
import {
  again, alive, aside, bead, blink, block, both, box, bubble, cardOf, cheeks, disc, down, effect, egg, eyes, faceOf, grown, icon, looking,
  mouths, move, narrated, oval, picture, pivoted, place, plump, posed, rod, rounded, rows, scattered, scene, several, shadow, shape,
  sheet, shelf, skeleton, slab, solid, spot, squash, standing, star, steel, stroke, together, tool, towelRail, vehicle, voice, white,
  without, withPart,
} from '../../../kit.mjs'
import { badge, filling, pointer, tube } from '../../../kit/things/guides.mjs'
import { bottle, droplet, duck, foldedTowel, glints, grin, lather } from '../../../kit/things/washing.mjs'
import { helper } from './daily.things.mjs'

// `at`: where the game puts them for the brushing, which is where their mouth is drawn.
const brushers = [
  { folder: 'kelpo', name: 'kelpo', at: [494, 285], paste: '#35c4b0', cup: '#ffb02e' },
  { folder: 'girl', name: 'wemi', at: [501, 285], paste: '#9a7bf0', cup: '#5cc8f0' },
]
const handle = '#ff9638', stripe = '#a8502f', mug = '#6fcf6a', milk = '#fffaf4'

// ---- things -------------------------------------------------------------------------------------------------------------
const tiger = both(s => bead(s * 16, -17, 8, handle) + disc(s * 16, -17, 4, '#ffd9e0')) +
  solid(egg(0, 0, 25, 22), handle, oval(0, 13, 17, 11, milk), stroke('M0 -22v7M-7 -21l1 5M7 -21l-1 5M-25 0h5M25 0h-5', stripe, 2.6)) +
  place(eyes([10, 0], 0.5).open + mouths(14, 0.42, { plain: true }).smile + cheeks(17, 9, 3.6), 0, -4) + oval(0, 5, 3, 2.2, stripe)
/** It lies on its back, 220 long, with a tiger at its end; the origin is above its left end, where the paste begins. */
const toothbrush = several(6, i => solid(rounded(3.5, [i * 11 + 6.5, 3], [i * 11 + 17.5, 3], [i * 11 + 15.5, 36], [i * 11 + 8.5, 36]),
  '#bfe6ff',
  box(i * 11, 0, 24, 15, 0, i % 2 ? '#4fb8f5' : '#7fe0d0'), stroke(`M${i * 11 + 10.3} 6V34M${i * 11 + 13.7} 6V34`, '#7fb8ea', 0.8))) +
  solid('M11 31H68Q80 31 88 36Q102 40 116 31Q146 18 186 30V55Q146 66 118 55Q102 46 88 47Q78 50 68 50H11A9.5 9.5 0 0 1 11 31Z', handle,
    oval(152, 60, 38, 10, milk), rows([122, 137, 152], x => shape(`M${x - 4} 20h10l-4 24Z`, stripe)), box(4, 31, 68, 4, 2, '#ffc48a')) +
  place(tiger, 195, 37)
const dollop = (x, y, size, colour) => place(solid('M-10 2Q-17 1 -16 -8Q-15 -18 -3 -18Q5 -18 9 -24Q18 -16 16 -6Q15 2 8 2Z', colour,
  stroke('M-17 -5Q2 -3 14 -17', milk, 4.5)), x, y, { size })
const paste = colour => dollop(39, 4, 0.9, colour)   // no more than a pea

const tubeFace = (look, mouth) => place(eyes([24, 0], 1.3)[look] + mouths(24, 1.1, { plain: true })[mouth] + cheeks(44, 22, 10), 0, -180)
/** Its nozzle is at the origin, and points down. */
const pasteTube = (colour, waist = 70, look = 'open', mouth = 'smile') => solid(slab(-17, -40, 17, 0, 4, 8), steel) +
  solid(`M-56 -64Q0 -8 56 -64Q${waist} -170 84 -280H-84Q${-waist} -170 -56 -64Z`, colour, oval(0, -168, 60, 52, milk),
    stroke('M-70 -84Q0 -56 70 -84', milk, 12)) +
  solid(slab(-90, -302, 90, -274, 9), milk, several(11, i => stroke(`M${i * 15 - 75} -294v12`, '#d9d2ea', 3))) + tubeFace(look, mouth)

const tumbler = colour => place(tool('cup', colour) + star(0, 50, 17, '#fff3b0'), -8, -48)
const tooth = 'M0 -34Q30 -52 42 -26Q48 -6 36 14Q32 46 20 44Q10 42 8 20Q0 12 -8 20Q-10 42 -20 44Q-32 46 -36 14Q-48 -6 -42 -26Q-30 -52 0 -34Z'
const molar = (x, y, size) => place(solid(tooth, '#f4f9ff') +
  place(eyes([17, 0], 0.8).happy + mouths(11, 0.7, { plain: true }).open + cheeks(28, 9, 6), 0, -14),
  x, y, { size })
const germ = (x, y, colour) => place(several(8, i => place(rod('M0 -6V-9.5', colour, 2.6), 0, 0, { turn: i * 45 })) +
  plump(egg(0, 0, 7.5), colour, 1) +
  rows([-2.8, 2.8], at => disc(at, -1.4, 2.3, white) + disc(at, -1, 1.2, '#33223f')) + stroke('M-2.4 3Q0 5 2.4 3', '#33223f', 1), x, y)

// ---- places -------------------------------------------------------------------------------------------------------------
/** Tiles like a fish's scales, up to the height `top`. */
const scales = (top, floor) => several(Math.ceil((floor - top) / 26), row => several(21, i =>
  disc(i * 52 - row % 2 * 26, top + 26 + row * 26, 28, ['#8fe0dc', '#a8eae0', '#7fd4dc'][(i + row * 2) % 3], { line: '#effffb', width: 3 })))
const floorTiles = top => box(0, top, 1024, 614 - top, 0, '#e2dcfa') + several(6, row => several(10, i =>
  shape(rounded(6, ...[[0, -25], [54, 0], [0, 25], [-54, 0]].map(([x, y]) => [i * 116 + x, top + 27 + row * 54 + y])), '#d2caf5')))
const washroom = box(0, 0, 1024, 350, 0, down('#fff0b8', '#ffdf94')) +
  scattered(16, { y: 20, w: 1024, h: 170 }, (x, y, near) => bubble(x, y, 13 * near)) + scales(206, 350) + floorTiles(350) +
  block(-8, 338, 1040, 18, 0, milk)
const toothMirror = (x, y, size) => place(solid(tooth, '#ff9fb8') + place(shape(tooth, down('#f2fcff', '#b4e4fa')), 0, -2, { size: 0.84 }) +
  stroke('M-24 -14l12 -12M-22 -2l20 -20', white, 3), x, y, { size })
const sandglass = (x, y, size) => place(solid('M-18 -66Q-20 -42 -4 -35Q-20 -28 -18 -4H18Q20 -28 4 -35Q20 -42 18 -66Z', '#e6f7ff',
  shape('M-16 -50H16L0 -33ZM-20 -4Q0 -32 20 -4Z', '#ff8fb0')) + rows([-74, -8], top => block(-25, top, 50, 10, 5, '#9a7bf0')), x, y, { size })
/** A star for each morning and each night that the teeth were brushed. */
const chart = (x, y) => place(solid(slab(-66, -44, 66, 44, 10), milk) + icon('sun', -44, -16, 28) + icon('crescent-moon', -44, 20, 24) +
  several(6, i => i < 5 ? star(i % 3 * 28 - 12, i < 3 ? -16 : 20, 10, '#ffab3d') : disc(44, 20, 9, '#e6def7')) + bead(0, -44, 6, '#ff6f9c'),
  x, y, { turn: -4 })
const washstand = (left, top) => block(left + 18, top + 70, 1100, 300, 20, '#8f9cf0') +
  several(6, i => block(left + 40 + i * 170, top + 112, 152, 200, 16, '#b0baf8') +
    place(solid(tooth, milk), left + 116 + i * 170, top + 150, { size: 0.36 })) +
  block(left, top + 50, 1100, 46, 22, '#f7c9d6') + box(left, top, 1100, 82, 26, down('#ffe6ee', milk))
const bathMat = (x, y, half) => several(22, i => disc(x + half * Math.cos(i * Math.PI / 11), y + 36 * Math.sin(i * Math.PI / 11), half / 9, milk)) +
  oval(x, y, half, 42, '#9fdc8a') + oval(x, y, half - 24, 30, 'none', { line: milk, width: 4 })
const bathDuck = (x, y) => oval(x, y - 4, 84, 16, '#a8e0fa') + lather(x + 56, y - 18, 0.6) +
  place(posed(duck), x, y, { flip: true, size: 0.85 })
const closeUp = washroom + toothMirror(130, 190, 2.1) + chart(330, 150) + towelRail(950, 150, { colour: '#ffb3c7' }) + bathMat(190, 466, 190) +
  shadow(190, 462, 160) + washstand(372, 440) + shadow(800, 506, 150) + shadow(520, 484, 100) +
  place(toothbrush, 410, 352, { size: 2.55 }) + bathDuck(90, 590)
const bathroom = washroom + toothMirror(836, 170, 2.3) + chart(84, 140) +
  shelf(80, 290, { w: 140, on: molar(-30, -32, 0.7) + bottle(36, 0, '#ffb3c7', 0.7) }) + bathMat(390, 416, 290) +
  washstand(700, 352) + sandglass(998, 412, 0.8) +
  place(foldedTowel('#8fcbff'), 84, 560, { size: 0.85 }) + place(foldedTowel('#ffb3c7'), 80, 500, { size: 0.7 }) + bathDuck(270, 584) +
  rows([[370, 540, 16], [396, 506, 10]], bubble)

// ---- the paste ----------------------------------------------------------------------------------------------------------
const watching = [170, 462], nozzle = [528, 306]

/** The one whose paste it is, and the tube over the big brush. */
function squeezer({ name, paste: colour }) {
  const fromCar = ([x, y]) => [x - watching[0], y - watching[1]], at = fromCar(nozzle), tilted = drawing => place(drawing, ...at, { turn: 52 })
  const foot = fromCar([512, 368]), dollops = [0, 1, 2].reduce((figure, i) =>   // each covers the one before
    withPart(figure, `paste${i}`, { at: foot, on: 'all', shows: { none: '', out: dollop(...foot, 1.3 + i * 0.5, colour) } }), grown(vehicle(name), 1.3))
  const tubed = withPart(dollops, 'tube', { at, on: 'all',
    shows: { full: tilted(pasteTube(colour)), squeezed: tilted(pasteTube(colour, 26, 'happy', 'open')) } })
  return { ...withPart(tubed, 'hand', { on: 'tube', at, shows: place(pointer, at[0] + 222, at[1] - 100, { turn: 100, size: 0.9 }) }), reach: 760 }
}
const longing = together('stand', { hand: { size: again(3, 1, 0.86) } })
const squeeze = i => move(1, looking(['wide', 'wide', 'happy', i < 2 ? 'open' : 'happy'], ['o', 'o', 'open', i < 2 ? 'smile' : 'open']), {
  tube: { look: [[0, 'squeezed'], [0.6, 'full']], lift: [0, -8, 0] },
  [`paste${i}`]: { look: ['out'], size: [[0, 0.1], [0.45, 1.15], [0.6, 1]], lift: [[0, 54], [0.3, 0]] },
  hand: { see: [1, 1, i < 2 ? 1 : 0], shift: [-14, -14, 0], lift: [14, 14, 0] }, body: squash([1, 1.06, 0.95, 1]), hat: { lift: [0, 0, 14, 0] },
})

// ---- the teeth ----------------------------------------------------------------------------------------------------------
const stains = rows([[-5, 0], [5, 0.5], [14.5, -3], [-14.5, -3]], (x, y) => oval(x, y, 3.2, 2.4, '#f0cb6a'))
const germs = place(germ(0, 0, '#b583f0'), -11, 13, { size: 0.7 }) + place(germ(0, 0, '#8fd14f'), 17, 6, { size: 0.7 })
/** What the mouth is rinsed of at the very last: the game's own foam is too pale to be seen long before it is gone. */
const foam = lather(-24, 12, 0.3) + lather(20, 14, 0.26, 1)

function grinning(name) {
  const figure = vehicle(name), [x, y] = figure.mouth, on = { at: [x, y], on: 'head' }
  const there = drawing => place(drawing, x, y - 6, { size: 1.15 })
  const teeth = withPart(without(figure, 'mouth'), 'teeth', { ...on, shows: { dirty: there(grin + stains), clean: there(grin) } })
  return withPart(teeth, 'guests',
    { ...on, shows: { foam: there(foam), germs: there(germs), glints: there(glints([-32, -8, 7], [28, 14, 8], [35, -14, 5])) } })
}
const clean = { teeth: { look: ['clean'] }, guests: { look: ['foam'] } }
const unbrushed = move(2.4, looking(blink(1.5), 'smile'),
  { guests: { look: ['germs'], lift: again(4, 0, 3), turn: again(2, -6, 6) }, body: squash([1, 0.98, 1]), mirror: { turn: [50, 60, 50] } })
const tickled = move(0.6, clean, looking('happy', 'smile'),
  { teeth: squash(again(2, 1, 0.9)), body: { turn: again(1, -0.8, 0.8) }, mirror: { turn: again(2, 16, -16) }, hat: { lift: again(2, 0, 4) } })
const gleaming = together('wave', clean, { chassis: { turn: [0, -1.5, 0] },
  guests: { look: ['glints'], size: again(3, 1, 1.2) } })

const pouring = alive({ water: [{ none: '', drops: rows([[-44, -4, 1.3], [-66, 12, 1], [-84, -6, 1.2]], (x, y, size) =>
  droplet(x, y, size, 80)) }, -20, 0],
  cup: [place(tumbler(mug), 40, 0), 40, 0] })
const pour = { length: 0.5, cup: { turn: [-58, -66, -58] }, water: { look: ['drops'], shift: [16, -24], see: [1, 1, 0.2], even: true } }

function ownFiles(who) {
  const figure = grinning(who.name), [x, y] = who.at, size = 2.2, stands = [x + 4 - figure.mouth[0] * size, y - 8 - figure.mouth[1] * size]
  const portrait = (does, over) => standing(figure, 132, 396, 1.7, does, 0) + over
  const cards = [
    [place(toothbrush + paste(who.paste), 60, 290, { size: 1.5 }) + place(pasteTube(who.paste), 150, 240, { size: 0.68, turn: 54 }), '#ffe9a8'],
    [portrait(tickled, lather(190, 310, 0.9) + lather(262, 296, 0.8, 1) + place(toothbrush, 200, 312)), '#c4f0e2'],
    [portrait(gleaming, place(tumbler(mug), 352, 346, { size: 0.8 })), '#d9ccff'],
  ]
  return Object.entries({
    'habit_tooth_1_a.json': scene({ all: [squeezer(who), ...watching] }).skeleton('all', spot(512, 248),
      { 0: longing, 1: squeeze(0), 2: squeeze(1), 3: squeeze(2) }),
    'habit_tooth_2_a.json': scene({ car: [figure, ...stands, size] })
      .skeleton('car', spot(x, y), [unbrushed, tickled, together('stand', clean), gleaming]),
    'data_item.plist': sheet({
      '02_b_1.png': pivoted(lather(-12, 18, 1.1, 1)), '02_b_2.png': picture(224, 66, toothbrush),
      '02_b_3.png': picture(84, 40, place(paste(who.paste), 0, 32)), '02_c_1.png': pivoted(tumbler(mug)),
      '02_e_1.png': tube(330, who.paste), '02_e_2.png': filling(330, '#ffe08a', '#ffab3d'),
      '02_e_3.png': pivoted(place(badge(who.paste).svg, -222, -52)), '02_e_4.png': pivoted(molar(-170, -2, 0.68)),
    }),
    'data_card.plist': sheet(Object.fromEntries(cards.map(([drawing, colour], i) =>
      [`${i + 1}.png`, cardOf(drawing, colour)]))),
  }).map(([file, content]) => [`${who.folder}/${file}`, content])
}

const morning = (name, does, over) => picture(1024, 614, bathroom, standing(grinning(name), 330, 430, 1.9, does, 0.1),
  place(tumbler(mug), 908, 322), place(toothbrush + over, 730, 364), standing(helper, 650, 490, 1.05, 'wave', 0))

const sounds = lang => ({
  'title.mp3': voice(lang('치카치카 이를 닦아요!', 'Brush your teeth!')),
  'narr_1.mp3': voice(lang('치약을 세 번 꾹꾹 눌러서 짜 주세요!', 'Tap the toothpaste three times to squeeze it!')),
  'narr_2.mp3': voice(lang('칫솔로 이를 동글동글 문질러 주세요!', 'Rub the brush over the teeth, round and round!')),
  'narr_3.mp3': voice(lang('컵을 입에 대고 거품을 헹궈 주세요!', 'Hold the cup to the mouth, and rinse the foam away!')),
  'card_0.mp3': voice(lang('치약을 쭈욱!', 'Toothpaste!')), 'card_1.mp3': voice(lang('치카치카!', 'Brush, brush, brush!')),
  'card_2.mp3': voice(lang('가글가글, 퉤!', 'Rinse and spit!')),
  'snd_paste.mp3': effect(({ scene, glide, known }) => scene([0, glide(420, 180, 0.4, { wobble: 24, depth: 0.06 })], [0.42, known('pop')])),
  'snd_chika.mp3': effect('toothbrush', { loop: true, loud: -23 }), 'snd_gaggle.mp3': effect('gargle', { loop: true, loud: -22 }),
  ...Object.fromEntries(brushers.map(({ folder, name }) =>
    [`snd_${folder}_success.mp3`, aside(lang('이히히!', 'Hee hee!'), name)])),
})

export default {
  game: [1, 4],
  tile: standing(grinning('kelpo'), 28, 112, 0.56, gleaming, 0) + place(toothbrush + paste('#35c4b0'), 30, 92, { size: 0.4, turn: -8 }),
  files: lang => ({
    ...narrated({
      opText: lang('이에 세균이 붙었어요.\n치카치카 닦아 줄까요?', 'There are germs on those teeth!\nShall we brush them away?'),
      edText: lang('하얀 이가 반짝반짝!', 'What a clean, bright smile!'),
      opVal: faceOf(650, 490, 1.05), edVal: faceOf(650, 490, 1.05),
    }),
    ...sounds(lang), ...Object.fromEntries(brushers.flatMap(ownFiles)),
    'op.jpg': morning('wemi', unbrushed, paste('#9a7bf0')), 'op_2.jpg': morning('kelpo', unbrushed, paste('#35c4b0')),
    'ed.jpg': morning('wemi', gleaming, ''), 'ed_2.jpg': morning('kelpo', gleaming, ''),
    'back_1.png': picture(1024, 614, closeUp), 'back_2.png': picture(1024, 614, bathroom, shadow(390, 406, 250)),
    'habit_tooth_2_d.json': skeleton(pouring, { 2: pour }),
  }),
}
