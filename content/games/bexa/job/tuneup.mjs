// The tune-up: Bexa or Quon is towed into the workshop, and leaves it mended and shining.
import {
  again, alive, aside, bead, blob, block, both, box, bubble, cardOf, cloud, cream, disc, down, drop, effect, egg, faceOf, friend, gold,
  heart, icon, lighter, looking, move, narrated, numbered, only, pane, picture, pivoted, place, posed, rod, rounded, rows, scattered, sea,
  several, shade, shadow, shape, sheet, silhouette, sky, slab, solid, spares, sparkles, squash, standing, star, stroke, sun, tinted,
  together, tool, town, twinkle, underWords, vehicle, voice, white, within, withPart,
} from '../../../kit.mjs'
import { foam, water } from '../../../kit/things/washing.mjs'
import { actor, cut, glugging, kid, level, oilGauge, pinkArrow } from './labour.things.mjs'
import { engineBay, hall, oilBay, onTheLift, turntable, washYard } from './tuneup.places.mjs'

const { chrome, iron, red } = spares
const buses = [{ name: 'bexa', colour: '#ffc229', size: 1.7 }, { name: 'quon', colour: '#22b8b0', size: 1.55 }]

// ---- the scanner
const glass = slab(490, 130, 968, 522, 36)
const scannerFrame = rod('M600 126V-10M858 126V-10', iron, 10) + rod(glass, '#9a7bf0', 20) +
  rows([640, 729, 818], (x, i) => bead(x, 130, 11, [red, gold, '#6cd06a'][i]))
const leftwards = (drawing, size) => place(drawing, 730, 508, { size, flip: true })
const xray = ({ name, size }) => shape(glass, '#2f4a9e') + stroke(several(11, i => `M${510 + i * 44} 130V522M490 ${150 + i * 44}H968`),
  '#4563b8', 2) +
  leftwards(tinted(posed(vehicle(name), 'surprise', 1), '#7fd8fa') + place(spares.gear(22, gold), -82, -80) +
    place(spares.gear(16, '#ff9fc4'), -48, -70), size)
const trouble = drawing => pivoted(star(0, 0, 52, red, { line: white, width: 8 }, { points: 10, inner: 0.8 }) + disc(0, 0, 34, cream) + drawing)
const troubles = [place(spares.nut(24), 0, 0), place(spares.mud(2), 0, 0, { size: 0.3 }), drop(0, 2, 17, '#ffb92e')]
// The game lets it stand still once it is unhooked, and it shall not cheer up for that.
const glum = figure => ({ ...figure, slots: figure.slots.map(slot => slot.looks.sad ? { ...slot, look: 'sad' } : slot) })
const desk = alive({
  button: [solid(slab(-50, -166, 50, -100, 48, 4), red), 0, -100],
  body: shadow(0, 0, 80) + both(s => rod(`M${s * 60} -76q${s * 30} 4 ${s * 26} ${s * -26}`, chrome, 10) +
    bead(s * 86, -76 - s * 28, 12, gold)) +
    solid(blob(72, -118, -12, { up: 0.8 }), '#9a7bf0') + box(-52, -96, 104, 68, 28, gold) + box(-47, -91, 94, 58, 24, '#f4fbff') +
    solid(slab(-58, -122, 58, -102, 9), gold, spares.warning(-64, -122, 130, 20)) +
    solid(slab(-66, -26, 66, 0, 13), spares.rubber) + rows([-48, -16, 16, 48], x => bead(x, -13, 8, chrome)),
}, { face: { at: [0, -66], size: 0.8 } })
const pressed = (length, tall, ...more) => move(length, { button: { tall } }, ...more)

// ---- the windscreen, from the driver's seat
const screens = [{ letter: 'a', at: [513, 278], half: 196, view: town(1024, 500), dirt: '#ffd58f' },
  { letter: 'c', at: [516, 272], half: 186, view: sea(1024, 480), dirt: '#cfa878' }]
const windscreen = ({ at: [x, y], half }) => slab(x - 500, y - half, x + 500, y + half, 60, 30)
const cab = (screen, { colour }) => box(0, 0, 1024, 614, 0, down(lighter(colour, 0.3), colour)) +
  stroke(windscreen(screen), shade(colour, 0.6), 18) +
  solid(slab(-20, 496, 1044, 640, 50), '#fff0d8') + solid(slab(366, 510, 574, 610, 50), shade(colour, 0.3)) +
  solid(slab(636, 524, 864, 596, 36), '#9a7bf0') + stroke('M904 540h80M904 560h80M904 580h80', '#e3c294', 9) +
  rows([420, 520], x => solid(egg(x, 560, 38), white) +
    stroke(`M${x - 22} 568a24 24 0 1 1 44 0`, '#8fd36a', 6) +
    stroke(`M${x} 564l12 -16`, red, 5)) + rows([680, 750, 820], (x, i) => bead(x, 560, 22, [red, '#55b4fa', '#6cd06a'][i])) +
  disc(200, 640, 116, 'none', { line: iron, width: 28 }) + rod('M96 620H304', iron, 22) + bead(200, 612, 40, red)
const smear = screen => within(windscreen(screen), shape(windscreen(screen), screen.dirt, { see: 0.78 }) +
  scattered(11, { y: 130, w: 1024, h: 300 }, (x, y, near, i) => place(spares.mud(i + 1, '#cf9a62'), x, y, { size: near * 0.75 })))
const blade = x => [rod(`M${x} 0L${x - 130} -50`, chrome, 9) + rod(`M${x - 60} -30L${x - 290} -106`, spares.rubber, 13) + bead(x, 0, 15, iron), x, 0]
const wipers = at => actor(alive({ left: blade(-130), right: blade(290) }),
  [[0, 2, 0], [0, 125, 0]].map(turn => ({ length: 1.2, left: { turn }, right: { turn } })),
  { at, stands: [512, 492] })

// ---- under the bonnet
// A bolt's head lies 53 right of and 55 above the corner of its picture, which is 200 x 230.
const heads = [[129, 123], [560, 123], [890, 108], [104, 262], [560, 262], [730, 373], [927, 287]], head = [-47, 60]
const struts = rod('M129 123H560L890 108L927 287L730 373L560 262H104Z', '#b98cf5', 26) + rows(heads, (x, y) => solid(egg(x, y, 42), '#b98cf5'))
const looseBolt = place(rod('M0 0V22', chrome, 22) + disc(0, -6, 46, 'none', { line: white, width: 5 }) +
  place(spares.nut(36, red), 0, -8, { turn: 12 }), ...head)
const tightening = alive({ nut: [place(spares.nut(32), ...head), ...head], wrench: [place(spares.wrench('#55b4fa'), ...head), ...head] })
const tighten = { length: 1.9, nut: { turn: [0, 60, 60, 120, 120] }, wrench: { turn: [0, 60, 0, 60, 60], see: [[0, 1], [1.6, 1], [1.9, 0]] } }
const rag = tool('towel', '#ff9fc4')

const oilCan = alive({
  jet: [{ off: '', on: rod('M-170 -170l-22 32', '#ffb92e', 15) }, -170, -170],
  body: rod('M70 -140Q150 -150 140 -84Q134 -44 76 -44', '#e8453c', 20) +
    solid(rounded(5, [-70, -40], [-178, -166], [-164, -178], [-66, -100]), gold) +
    block(-28, -194, 56, 28, 9, gold) + solid(slab(-86, -174, 86, 0, 56, 18), red) + box(-62, -136, 124, 104, 30, cream),
}, { face: { at: [0, -96] }, foot: [0, 0] })
const canAt = (length, lift, turn, ...more) => move(length, { all: { lift, turn, shift: lift.map(up => up * -0.2) } }, ...more)
const canMoves = [together('stand', { all: { turn: [0, 0, 0, 0, -9, 9, -9, 0] } }), canAt(0.25, [0, 130], [0]), canAt(0.25, [130], [0, -34]),
  canAt(0.6, [130], [-34, -36, -34], looking('happy', 'open'), { jet: { look: ['on'] } }), canAt(0.25, [130], [-34, 0]),
  canAt(0.25, [130, 0], [0])]

// ---- new parts, for the long side of the bus
// Each has its own place, so its hubcap tells which.
const wheel = (hub, sign) => spares.tyre(60, hub) + solid(egg(0, 0, 34), hub) + sign
const starry = star(0, 1, 23, white), hearty = heart(0, 2, 21, white)
const windowWith = who => { const pane = slab(-62, -48, 62, 48, 22)
  return shape(pane, down('#e6f7ff', '#9fd6f7')) + within(pane, place(posed(friend(who), 'wave'), 0, 100, { size: 0.58 })) + stroke(pane, white, 7) }
const lamp = solid(egg(0, 0, 42), chrome) + bead(0, 0, 32, '#fff08a')
const fitted = [
  { letters: 'dcb', at: [518, 262], parts: [[wheel(red, starry), 311, 408], [lamp, 714, 277], [windowWith('rabbit'), 588, 208],
    [star(0, 0, 46, '#ff6b6b', { line: white, width: 7 }), 448, 277],
    [wheel('#55b4fa', hearty), 605, 408], [windowWith('bear'), 282, 208]] },
  { letters: 'hgf', at: [520, 273], parts: [[lamp, 712, 279], [wheel(gold, starry), 320, 409], [windowWith('panda'), 592, 213],
    [wheel('#ff9fc4', hearty), 605, 409],
    [heart(0, 0, 54, white) + heart(0, 0, 44, '#ff4d6d'), 457, 279], [windowWith('cat'), 297, 213]] },
]
const longBus = i => {
  const { name, colour } = buses[i], size = [1.85, 1.7][i], local = drawing => place(place(drawing, -760, -468), 0, 0, { size: 1 / size })
  const side = solid(slab(180, 142, 860, 418, 76, 26), shade(colour, 0.1), box(180, 326, 680, 20, 0, cream),
    box(180, 354, 680, 8, 0, '#ff8433'), box(180, 142, 680, 14, 0, cream), box(180, 392, 680, 26, 0, shade(colour, 0.5)),
    rows(fitted[i].parts.filter(([, , y]) => y > 400), (tyre, x, y) => disc(x, y, 72, shade(colour, 0.7))),
    stroke('M200 276h44M200 290h44M200 304h44', shade(colour, 0.5), 6), spares.rivets(...[220, 400, 460, 520, 700].map(x => [x, 376]))) +
    rows([372, 448], x => pane(x + 26, 194, 58, 46, { round: 12, bars: false })) + block(166, 372, 46, 30, 12, chrome) +
    bead(184, 310, 11, red) +
    rows([[270, 90, '#ff8f7a'], [370, 60, '#8fcbff'], [440, 110, '#8fd36a']], (x, w, paint) => block(x, 108, w, 36, 10, paint)) +
    rod('M250 142V128H580V142', chrome, 7)
  const front = only(vehicle(name), 'body', 'eyes', 'mouth', ...name === 'bexa' ? ['hat'] : [])
  const bus = withPart(front, 'flank', { shows: local(side), under: 'body' })
  const shows = { none: '', all: local(rows(fitted[i].parts, (drawing, x, y) => place(drawing, x, y))) }
  return { figure: { ...withPart(bus, 'parts', { shows }), reach: 420 }, size }
}
const showingOff = together(level('wave'), { parts: { look: ['all'] }, all: { lift: again(2, 0, 10) } })
const fittings = fitted.flatMap(({ letters: [inBar, placed, target], parts }) => parts.flatMap(([drawing], i) => [
  [`repair_4_${inBar}_${i + 1}.png`, pivoted(place(drawing, 0, 0, { size: 0.85 }), { size: [124, 116] })],
  [`repair_4_${placed}_${i + 1}.png`, pivoted(drawing)],
  [`repair_4_${target}_${i + 1}.png`, pivoted(place(silhouette(drawing, white), 0, 0, { size: 1.08 }) + place(drawing, 0, 0, { see: 0.4 }))]]))
const partsTray = picture(1024, 120, block(4, 0, 1016, 150, 34, '#ff5b93'), box(36, 9, 952, 106, 26, down('#ffd3e2', '#fff3f0')),
  both(s => rows([38, 88], y => place(spares.screw(9), 512 + s * 492, y))))

// ---- the wash
// So large that there is no foam beside them.
const washed = [{ stands: [578, 530], size: 2.08 }, { stands: [590, 534], size: 1.8 }]
// Only where foam can lie, and on the wheels, too.
const grime = cut(rows([[440, 250], [520, 210], [475, 335], [430, 410], [535, 300], [480, 465], [545, 385], [560, 470], [625, 430], [690, 465],
  [735, 410], [620, 210], [735, 222], [650, 362]], (x, y, i) => place(spares.mud(i + 1), x, y, { size: 0.38 })), 559, 328)
const nozzle = rod('M20 0H84', '#6cd06a', 34) + solid(rounded(10, [-74, -44], [-56, -44], [24, -20], [24, 20], [-56, 44], [-74, 44]),
  '#ff8a4c') + block(-84, -48, 18, 96, 8, chrome) + bead(0, 0, 12, white)
const gleams = seed => cut(scattered(7, { x: 350, y: 190, w: 480, h: 300, seed }, (x, y, near) => twinkle(x, y, 26 * near, '#fffbd0')), 430, 342)
const wriggle = (eyes, mouth) => move(1, looking(eyes, mouth), { body: squash(again(3, 1, 0.98)), mirror: { turn: again(3, 20, -20) } })

const each = files => Object.assign({}, ...buses.map((bus, i) => files(bus, i, i + 1)))
const ailing = rows([[800, 170], [880, 330]], (x, y, i) => place(disc(0, 0, 40, cream, { line: red, width: 7 }) + troubles[i * 2], x, y))
const visit = ({ name, size }, does, over) => picture(1024, 614, hall,
  place(standing(vehicle(name), 0, 0, size, does, 0), 680, 470, { flip: true }), over,
  standing(kid(), 300, 470, 1, 'wave', 0))

export default {
  game: [0, 9],
  tile: standing(vehicle('bexa'), 52, 94, 0.36, 'stand', 0) + place(spares.gear(17, '#9a7bf0'), 26, 30) + icon('wrench', 92, 84, 40),
  files: lang => ({
    'title.mp3': voice(lang('뚝딱뚝딱 정비소!', 'Tune-up time!')),
    ...narrated({
      opText: lang('버스가 힘이 없어요.\n어디가 아픈지 살펴볼까요?', "The bus doesn't feel well.\nLet's find out why!"),
      edText: lang('다시 쌩쌩 달릴 수 있어요!', 'Fit and ready for the road!'), opVal: faceOf(300, 470, 1), edVal: faceOf(300, 470, 1),
    }),
    'narr_1.mp3': voice(lang('빨간 버튼을 꾹 눌러서 버스를 검사해요!', 'Press and hold the red button to scan the bus!')),
    'narr_2.mp3': voice(lang('앞이 안 보여요! 유리창을 문질러 닦아 주세요!', "We can't see a thing! Rub the window clean!")),
    'narr_3_a_1.mp3': voice(lang('까만 얼룩을 빠르게 쓱쓱 닦아 주세요!', 'Rub the smudges away, nice and fast!')),
    'narr_3_a_2.mp3': voice(lang('빨간 나사를 눌러서 조여 주세요!', 'Tap the red nuts to make them tight!')),
    'narr_3_b_1.mp3': voice(lang('기름통을 꾹 눌러서 기름을 넣어 주세요!', 'Press and hold the can to pour the oil!')),
    'narr_4.mp3': voice(lang('새 부품을 같은 모양에 붙여 주세요!', 'Drag each new part to its shape!')),
    'narr_5_1.mp3': voice(lang('스펀지로 문질러서 거품을 내요!', 'Rub the bus all over with the sponge!')),
    'narr_5_2.mp3': voice(lang('거품을 꾹 눌러서 물을 뿌려요!', 'Press and hold the bubbles to spray them away!')),
    'snd_1_move.mp3': voice(lang('아픈 버스를 데려왔어요!', 'This bus needs your help!'), 'teskel'),
    'snd_exam2.mp3': voice(lang('고쳐 볼까요?', "Let's fix it!")), 'card_0.mp3': voice(lang('잘했어요!', 'Well done!')),
    'snd_1_start.mp3': effect('lever'), 'snd_1_down.mp3': effect('lift', { loop: true, loud: -25 }),
    'snd_1_success.mp3': effect('chime', { loud: -24 }),
    'snd_3_up.mp3': effect('pop', underWords), 'snd_3_move.mp3': effect('brush', { loop: true, ...underWords }),
    'snd_3_oil.mp3': glugging, 'snd_4_bubble.mp3': effect('bubbles', { loop: true, loud: -26 }),
    'snd_bolt.mp3': effect('ratchet'),
    'snd_4_water.mp3': effect('hose', { loop: true, loud: -25 }),

    'op.jpg': visit(buses[0], 'sad', ailing), 'op_2.jpg': visit(buses[1], 'sad', ailing),
    'ed.jpg': visit(buses[0], 'cheer', sparkles(690, 310, 230)), 'ed_2.jpg': visit(buses[1], 'cheer', sparkles(690, 310, 230)),
    'repair_1_back.png': picture(1024, 614, hall, turntable), 'repair_3_back.png': picture(1024, 614, engineBay),
    'repair_5_back.png': picture(1024, 614, oilBay),
    'repair_4_back.png': picture(1024, 614, onTheLift),
    'repair_6_back.png': picture(1024, 614, washYard + rows([[250, 350, 22], [290, 300, 13]], bubble)),
    '1_f.json': actor(friend('monkey'), ['stand', 'cheer'], { at: [65, 455], stands: [140, 566], size: 0.95 }),
    '1_f2.json': actor(vehicle('teskel'), ['drive', 'wave'], { at: [455, 420], stands: [370, 506], size: 1.15, flip: true }),
    '1_g.json': actor(desk, ['stand', pressed(0.2, [1, 0.5]), pressed(0.5, [0.5], looking('wide', 'o')), pressed(0.2, [0.5, 1]), 'dance'],
      { at: [309, 462], stands: [345, 560], size: 0.92 }),
    '2_b.json': wipers([515, 511]), '2_d.json': wipers([517, 518]),
    '3_d.json': actor(tightening, [tighten], { at: [0, 0], stands: [0, 0] }),
    '5_a.json': actor(oilCan, canMoves, { at: [463, 359], stands: [630, 430] }),
    ...each(({ name, colour, size }, i, n) => {
      const say = (...texts) => voice(lang(...texts), name), long = longBus(i)
      return {
        [`1_${'ab'[i]}.json`]: actor(glum(vehicle(name)), ['sad'], { at: [722, 346], stands: [730, 508], size, flip: true }),
        [`4_${'ae'[i]}.json`]: actor(long.figure, [showingOff], { at: fitted[i].at, stands: [760, 468], size: long.size }),
        [`6_${'ab'[i]}.json`]: actor(vehicle(name), ['stand', wriggle('happy', 'open'), wriggle('closed', 'o'), 'cheer'],
          { at: [420, 344], ...washed[i] }),
        [`repair_2_back${n}.png`]: picture(1024, 614, cab(screens[i], { colour })),
        [`snd_2_${n}_start.mp3`]: effect('ask'), [`snd_2_${n}_end.mp3`]: say('이제 잘 보여!', 'Now I can see!'),
        [`snd_4_${n}_success.mp3`]: say('새 부품!', 'New parts!'), [`snd_4_${n}_start.mp3`]: effect('bubbles'),
        [`snd_4_${n}_first.mp3`]: aside(lang('히히히!', 'Hee hee hee!'), name), [`snd_5_${n}_success.mp3`]: say('아, 개운해! 고마워!', 'I feel great! Thank you!'),
      }
    }),

    'data_item.plist': sheet({
      'arrow_pink.png': pinkArrow, 'repair_1_d_1.png': cut(shape(glass, '#bfefff', { see: 0.5 }), 729, 254),
      'repair_1_d_6.png': cut(scannerFrame, 729, 326),
      ...each((bus, i) => ({
        [`repair_1_${'de'[i]}_2.png`]: cut(xray(bus), 721, [336, 339][i]),
        ...numbered(n => `repair_1_${'de'[i]}_${n + 2}.png`, troubles.map(trouble)),
        [`repair_2_${screens[i].letter}_1.png`]: cut(within(windscreen(screens[i]), screens[i].view), ...screens[i].at,
          { size: [1008, screens[i].half * 2 + 6] }),
        [`repair_2_${screens[i].letter}_2.png`]: cut(smear(screens[i]), ...screens[i].at, { size: [1008, screens[i].half * 2 + 6] }),
      })),
    }),
    'data_item2.plist': sheet({
      ...numbered(n => `repair_3_a_${n}.png`, [1, 2, 3, 4, 5, 6, 7].map(seed =>
        pivoted(place(spares.mud(seed, '#5d5070'), 0, 0, { size: 0.6 }), { size: [124, 116] }))),
      'repair_3_b_1.png': pivoted(place(rag, 0, 0, { size: 0.8 })), 'repair_3_b_2.png': pivoted(place(rag, 0, 0, { size: 0.9, turn: -20 })),
      'repair_3_d_1.png': cut(struts, 511, 346), '2_4_2.png': pivoted(looseBolt, { size: [200, 230] }),
      'repair_3_d_6.png': pivoted(place(spares.wrench('#55b4fa'), -70, -70, { turn: 30 })), ...oilGauge(n => `repair_5_b_${n}.png`),
      ...Object.fromEntries(fittings), 'parts_tray.png': partsTray,
      ...numbered(n => `repair_6_c_${n}.png`, [grime, grime,
        ...['#cfe9ff', '#ffdcec', '#e3dcff'].map((tint, i) => pivoted(place(foam(i + 1, tint), 0, 0, { size: 0.62 }))),
        pivoted(place(tool('sponge'), 0, 0, { turn: -14 })), pivoted(place(tool('sponge'), 8, -16, { size: 0.85 }))]),
      'repair_6_d_2.png': pivoted(nozzle, { size: [210, 104] }), 'repair_6_d_3.png': pivoted(drop(0, 0, 11, water)),
      'repair_6_e_1.png': gleams(1), 'repair_6_e_2.png': gleams(5),
    }),
    'data_card.plist': sheet({
      ...each((bus, i, n) => ({
        [`1_${n}.png`]: cardOf(place(place(xray(bus) + rod(glass, '#9a7bf0', 20), -729, -326), 220, 217, { size: 0.68 }), '#bfd3ff'),
        [`4_${n}.png`]: cardOf(rows([[2, 150, 140], [i ? 1 : 0, 160, 300], [i ? 4 : 3, 310, 240]], (part, x, y) =>
          place(fitted[i].parts[part][0], x, y, { size: 1.4 })), '#ffd9e6'),
      })),
      '2.png': cardOf(within(slab(50, 100, 390, 330, 40), sky(440, 340) + sun(320, 170, 34) + cloud(270, 270, 0.6)) +
        rod(slab(50, 100, 390, 330, 40), gold, 14) + rod('M220 330L130 170', iron, 14), '#bfe8ff'),
      '3_1.png': cardOf(place(spares.engine('#7fdcc0'), 216, 226, { size: 0.72 }), '#e3dcff'),
      '3_2.png': cardOf(place(posed(oilCan, 'wave'), 240, 340, { size: 1.05 }), '#ffe9a0'),
      '5.png': cardOf(place(foam(1), 220, 290, { size: 1.9 }) + place(tool('sponge'), 220, 170, { size: 1.5 }), '#c9f0ee'),
    }),
  }),
}
