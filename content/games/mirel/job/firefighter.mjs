// Evening in town. Flames lick at the windows of the corner house; the child stands high on the fire engine, at the water cannon.
import {
  again, alive, around, bead, both, box, bush, cloud, cropped, cutOut, disc, door, doorway, down, effect, egg, face,
  filesOf, friend, glow, gold, move, narrated, picture, pivoted, place, posed, rainbow, rod, roof, rows, several, shade, shadow,
  shape, sheet, skeleton, sky, skyline, slab, solid, spot, star, street, streetLamp, stroke, tree, tune, voice, white, within,
} from '../../../kit.mjs'
import { arm, gladCard, faceAt, hats, jacket, legs, neighbours, thanksOf } from './job.crew.mjs'

const red = '#f74a3e', coat = '#ff9a3c', steel = '#dfe6f7', brick = '#ffdcb0'
const windows = [[545, 173], [874, 173], [545, 434], [874, 434]]
const opening = (x, y) => `M${x - 100} ${y + 84}V${y - 44}q0 -40 40 -40h120q40 0 40 40V${y + 84}Z`

const room = (x, y) => shape(opening(x, y), down('#6f6bb5', '#a58fd0'), { line: white, width: 14 }) + disc(x, y, 84, glow('#ffe9b0'), { see: 0.5 }) +
  within(opening(x, y), both(s => solid(`M${x + s * 104} ${y - 88}H${x + s * 40}Q${x + s * 52} ${y - 10} ${x + s * 104} ${y + 30}Z`, '#8fdcd0')))
const sills = rows(windows, (x, y) => solid(slab(x - 116, y + 78, x + 116, y + 98, 9), '#fff6ea'))
const bricks = several(46, i => box(412 + i * 197 % 570, 84 + i * 89 % 450, 34, 13, 5, '#f5b98a', { see: 0.55 }))
const cornerHouse = solid(slab(396, 50, 1040, 566, 16), brick, bricks, box(390, 296, 660, 16, 0, '#fff6ea'), box(390, 540, 660, 30, 0, '#e8a982')) +
  place(roof(700, 70, '#5fb0d8'), 716, 62) + rows(windows, room) + place(doorway(66, 128) + door(66, 128, '#5fb0d8'), 710, 562) +
  disc(710, 178, 27, '#a58fd0', { line: white, width: 8 }) + stroke('M710 153v50M685 178h50', white, 4) +
  disc(710, 396, 36, glow('#fff0a8')) + solid(egg(710, 396, 12, 15), '#ffe97f')
const hydrant = place(shadow(0, 0, 28) + solid(slab(-25, -44, 25, -28, 7), gold) + solid(slab(-16, -66, 16, 0, 14), red) +
  solid(slab(-21, -9, 21, 2, 5), red) + bead(0, -36, 8, gold) + bead(0, -68, 5, gold), 352, 574)
const corner = isOver => sky(1024, 560, isOver ? ['#8fd0ff', '#e4f6ff'] : ['#9db4f0', '#ffd9c4']) + (isOver ? rainbow(330, 440, 300, 0.2) : '') +
  cloud(280, 140, 0.7) + skyline(1024, 530, { tall: 190 }) + street(1024, 614, 526, { pavement: 52 }) + tree(366, 536, 1.9) +
  streetLamp(292, 548, 1.2, { lit: !isOver }) + cornerHouse + bush(1010, 580, 0.9, { dots: white }) + hydrant +
  rod('M330 540Q300 600 240 566', '#ffe9a8', 9)

// The engine, in two pieces: Mirel and Dabu ride between them.
const lift = rod('M114 330V500M142 330V500', steel, 8) + stroke(several(7, i => `M114 ${348 + i * 22}h28`), steel, 6) +
  rod('M163 318V244', '#8f9cc8', 14) + rod('M12 318V280H150', steel, 6) + solid(slab(4, 316, 190, 338, 10), gold,
    stroke(several(7, i => `M${14 + i * 26} 340l14 -26`), red, 8)) + solid(slab(6, 470, 246, 520, 12), shade(red, 0.5))
const wheel = x => solid(egg(x, 574, 31), '#5a5078') + place(solid(egg(0, 0, 17), steel) + around(5, disc(0, -9, 2.4, red)), x, 574)
const engine = shadow(150, 604, 150) + solid(slab(240, 434, 266, 462, 11), '#55b4fa') +
  solid('M18 492H222V470Q222 454 238 454H268Q284 454 290 472L304 516V562Q304 578 288 578H18Q2 578 2 562V508Q2 492 18 492Z', red,
    box(0, 534, 310, 11, 0, white)) + solid('M236 468H268Q274 468 276 474L287 512H236Z', '#c8ecff') + bead(296, 530, 8, '#ffe97f') +
  rows([24, 170], x => solid(slab(x, 503, x + 42, 527, 6), steel)) + solid(egg(128, 532, 27), '#ffe9a8') +
  disc(128, 532, 16, 'none', { line: '#e0b060', width: 3 }) + bead(128, 532, 7, red) + wheel(62) + wheel(236)
const cannon = rod('M-34 -7L-48 8', '#8f9cc8', 11) + solid('M-36 -24H20L50 -18V4L20 10H-36Q-46 -7 -36 -24Z', gold, stroke('M14 -26V12', red, 7)) +
  solid(slab(44, -24, 60, 10, 6), red) + solid(egg(0, 0, 14), red) + bead(0, 0, 5, steel)

const helmet = solid('M-55 -26Q-58 -78 0 -78Q58 -78 55 -26Q0 -44 -55 -26Z', red) +
  solid('M-64 -18Q-68 -30 -52 -35Q0 -50 52 -35Q68 -30 64 -18Q0 -40 -64 -18Z', red) + solid(egg(0, -58, 14), gold) + star(0, -58, 9, white)
const body = (left, right) => legs('#5a6cc0', red) + arm(-1, left, coat) + jacket(coat, '#fff6a8') + arm(1, right, coat)
const kidFrame = (left, right) => picture(138, 260, place(body(left, right), 69, 41))
const crew = { a_3_mirel: friend('mirel'), a_4_dabu: friend('dabu') }
const crewMember = (figure, does, moment) => place(posed(figure, does, moment), 0, 84, { size: 0.58 })

const tongue = 'M0 0C-46 0 -56 -40 -40 -72Q-34 -56 -26 -54C-32 -92 -10 -112 4 -140C8 -108 34 -100 32 -70Q40 -74 42 -88C60 -50 52 0 0 0Z'
const flame = (x, y, size) => place(solid(tongue, '#ff7038') + place(shape(tongue, down('#ffb92e', '#fff08a')), 0, -4, { size: 0.7 }), x, y, { size })
// Around a window, so that they never cover who is in it: place and size.
const flames = { left: [-94, 142, 0.98], right: [142, 142, 0.9], low: [-24, 148, 0.32], lower: [76, 148, 0.28] }
const fire = { ...alive({ body: disc(26, 50, 120, glow('#ffb060'), { see: 0.2 }),
  ...filesOf(Object.entries(flames), ([name, at]) => ({ [name]: [flame(...at), at[0], at[1]] })) }), shadow: 0 }
const flicker = size => move(0.9, filesOf(Object.keys(flames), (name, i) =>
  ({ [name]: { size: again(2, ...i % 2 ? [size, size * 0.9] : [size * 0.9, size]), turn: again(1, i % 2 ? 4 : -4, 0) } })))
const atWindow = (figure, does, moment) => place(posed(figure, does, moment), 0, 124, { size: 0.78 })
const drop = solid('M0 -17Q12 2 11 7A11 11 0 0 1 -11 7Q-12 2 0 -17Z', '#5cc4ff')

const jet = several(15, i => place(drop, 246 + i * 13, 226 - i * 6 + i * i * 0.22 + (i % 3 - 1) * i * 1.5, { turn: 250 + i * 2 }))
// When all is done the engine has driven up to the house, clear of the home button.
const parkedAt = isOver => isOver ? 104 : 0

// All of it stands so much higher than in play, clear of the words.
const lifted = 56
const show = isOver => picture(1024, 614, box(0, 500, 1024, 114, 0, '#9094bb'), place(corner(isOver) +
  rows(windows, (x, y, i) => within(opening(x, y), place(atWindow(neighbours[i].figure, isOver ? 'cheer' : 'call', 0), x, y))) + sills +
  (isOver ? '' : rows(windows, (x, y) => place(rows(Object.values(flames), (fx, fy, size) => flame(fx, fy, size)),
    x - 24, y - 44, { size: 0.9 }))) +
  place(place(body(isOver ? [-52, 40] : [-44, 104], [50, 96]) + place(face('happy'), 0, 0, { size: 0.34 }) + place(helmet, 0, -9), 72, 148) + lift +
    rows([[crew.a_3_mirel, 186], [crew.a_4_dabu, 70]], (figure, x) => place(crewMember(figure, isOver ? 'cheer' : 'point', 0.3), x, 439)) +
    engine + place(cannon, 163, 239), parkedAt(isOver), 0) + (isOver ? '' : jet), 0, -lifted))

export default {
  game: [2, 0],
  tile: box(0, 0, 118, 118, 0, down('#9db4f0', '#ffd9c4')) + flame(88, 112, 0.5) +
    place(place(face('happy'), 0, 0, { size: 0.34 }) + helmet, 46, 62, { size: 0.62 }),
  files: lang => ({
    ...narrated({
      opText: lang('불이 났어요! 소방관이 되어 친구들을 구해요!', 'Fire! Be a firefighter and save your friends!'),
      edText: lang('불을 다 껐어요! 고마워요, 소방관님!', 'The fire is out! Thank you, firefighter!'),
      opVal: faceAt(72, 148 - lifted), edVal: faceAt(72 + parkedAt(true), 148 - lifted),
    }),
    'title.mp3': voice(lang('용감한 소방관!', 'The brave firefighter!')),
    'narr_01.mp3': voice(lang('친구가 보이는 창문을 꾹 눌러서 물을 뿌려요!', 'When you see a friend, hold your finger on that window!')),
    ...filesOf(neighbours, one => ({ [`card_${one.n}.mp3`]: thanksOf(lang, one) })),
    // The card speaks; these are the chimes that go with it.
    ...filesOf(['sparkle', 'twinkle', 'chime', 'done'], (name, i) => ({ [`snd_voice${i}.mp3`]: effect(name, { loud: -26 }) })),
    'back.mp3': tune({ mood: 'march', melody: '5 3 5 3 | 1 2 3 - | 6 4 6 4 | 2 3 4 - | 5 3 5 3 | 6 5 4 3 | 2 4 3 2 | 1 - 1 -',
      chords: '1 | 1 | 4 | 2 | 1 | 4 | 5 | 1' }),
    'snd_fire1.mp3': effect('hose', { loop: true, loud: -25 }),
    'snd_fire2.mp3': effect('fire', { high: 1, loud: -30 }),
    'snd_fire3.mp3': effect('whoosh', { loud: -25 }),
    'snd_fire4.mp3': effect('bell', { loud: -26 }),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(place(helmet, 0, -9), 1),

    'back.jpg': picture(1024, 614, corner(false)),
    'fire_d_1.json': skeleton(fire, { 1: flicker(0.55), 2: flicker(1) }),
    'data_item.plist': sheet({
      'c_1.png': cutOut(sills, spot(708, 370)),
      'a_2_car.png': cutOut(lift, spot(121, 425)),
      'a_5_car.png': cutOut(engine, spot(117, 512)),
      'a_6_car.png': pivoted(cannon),
      'water.png': pivoted(drop),
      'helmet.png': pivoted(place(helmet, 0, 6, { size: 2.5 })),
      ...filesOf([[-44, 104], [-48, 96], [-50, 86]], (hand, i) => ({ [`a_1_kid_1_${i + 1}.png`]: kidFrame(hand, [50, 96]) })),
      ...filesOf([[30, 104], [34, 100]], (hand, i) => ({ [`a_1_kid_2_${i + 1}.png`]: picture(138, 260,
        place(legs('#5a6cc0', red) + jacket(coat, '#fff6a8') + arm(1, [52, 92 + 2 * i], coat) + arm(-1, hand, coat), 69, 41)) })),
      ...filesOf([1, 2, 3], n => ({
        ...filesOf(Object.entries(crew), ([name, figure]) => ({
          [`${name}_1_${n}.png`]: pivoted(crewMember(figure, 'point', n / 4)),
          [`${name}_2_${n}.png`]: pivoted(crewMember(figure, 'wave', n / 4)),
        })),
        ...filesOf(neighbours, one =>
          ({ [`b_${one.n}_${n}.png`]: cropped(picture(200, 168, place(atWindow(one.figure, 'call', n / 4), 100, 84))) })),
      })),
    }),
    'data_card.plist': sheet(filesOf(neighbours, one => ({ [`${one.n}.png`]: gladCard(one) }))),
  }),
}
