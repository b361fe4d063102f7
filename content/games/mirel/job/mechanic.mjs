// The child's garage, and its customer: a tired sky-blue van, seen whole, under the bonnet, and from beside its wheels.
import {
  again, alive, around, bead, block, both, box, cardOf, childIn, cream, cutOut, daisy, disc, down, drop, effect, egg, face, faceOf,
  filesOf, friend, glow, gold, holding, icon, lighter, looking, move, narrated, oval, picture, pivoted, place, plump, posed, rod, rounded,
  rows, several, shade, shadow, shape, sheet, skeleton, slab, solid, spares, spot, standing, stroke, tinted, together, tool, vehicle,
  voice, white, within, without, withPart,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'
import { bathroom, bay, besideTheVan, oilStore } from './mechanic.garage.mjs'
import { glints, suds } from './job.shine.mjs'

const { chrome, iron, red, rubber } = spares
const paint = '#45b8e8', oil = '#ffb92e', orange = '#ff8a4c'

// Dabu travels in the van, worried or glad, with all that he needs on the roof.
const wideWindow = slab(-104, -139, -16, -96, 15)
const traveller = (does, moment) => stroke(wideWindow, '#ffd98a', 9) +
  within(wideWindow, box(-110, -145, 100, 56, 0, down('#c8ecff', '#effaff')) +
    place(posed(friend('dabu'), does, moment), -60, -54, { size: 0.4 }))
const luggage = rod('M-96 -152H0', iron, 5) + block(-92, -180, 42, 28, 8, red) + stroke('M-82 -180V-153M-60 -180V-153', '#ffd98a', 4) +
  rod('M-78 -184h14', cream, 5) + block(-46, -172, 34, 20, 10, gold) + disc(-12, -162, 10, lighter(gold, 0.5)) +
  stroke('M-12 -162m-5 0a5 5 0 1 1 5 5', orange, 2.5) + daisy(-71, -165, 8)
const van = withPart(withPart(without(vehicle('minibus', paint), 'hat'), 'luggage', { at: [-50, -150], under: 'side', shows: luggage }),
  'rider', { at: [-60, -100], under: 'mirror', shows: { worried: traveller('sad', 0.3), calm: traveller('stand', 0.3),
    glad: traveller('cheer', 0) } })
const gladly = (does, look = 'glad') => together(does, { rider: { look: [look] } })
/** It heads to the left. */
const parked = (x, y, size, does, figure = van) => place(posed(figure, does, 0), x, y, { size, flip: true })
const stars = list => pivoted(glints(list))
const [shine, otherShine] = [stars([[-190, -70, 44], [40, -110, 52], [190, 80, 42]]),
  stars([[-90, 90, 48], [170, -80, 40], [-40, -30, 36]])]
const platform = (left, right, y) => solid(slab(left, y, right, y + 24, 10), gold, spares.warning(left, y, right - left, 24, orange))

// ---- the inspection ---------------------------------------------------------------------------------------------------
const lift = shadow(514, 492, 230) + both(s => rod(`M${514 + s * 170} 362L${514 - s * 170} 474`, chrome, 20)) + bead(514, 418, 14, orange) +
  solid(slab(310, 468, 718, 492, 10), iron) + platform(280, 748, 338)
const deck = solid(rounded(8, [306, 312], [722, 312], [748, 346], [280, 346]), '#d5daf0') + shadow(514, 330, 200)
const desk = shadow(511, 604, 140) + solid(rounded(26, [416, 476], [606, 476], [636, 600], [386, 600]), '#8f9cf0')
const button = solid(slab(-66, -42, 66, 44, 50, 10), red)
const scannerHead = solid(slab(-276, -210, 276, 160, 44), '#9a7bf0') + block(-110, 118, 220, 30, 14, cream) +
  rows([red, gold, '#55c24e', paint], (colour, i) => bead(i * 48 - 72, 131, 9, colour))
const screen = box(-248, -150, 496, 300, 26, down('#2f6f9c', '#2a5588')) +
  stroke(several(11, i => `M${i * 44 - 220} -148V148`) + several(6, i => `M-246 ${i * 48 - 120}H246`), '#8ff0e0', 2, 0.25)
const xray = tinted(parked(514, 334, 1.6, 'surprise'), '#7fe6dc')
const wrenchSign = place(tool('wrench'), -12, -14, { size: 0.26 })
const faults = [place(spares.nut(18), 0, 0), spares.tyre(21, red), drop(0, 0, 13, oil), place(spares.mud(2), 0, 0, { size: 0.26 }), wrenchSign]

// ---- under the bonnet -------------------------------------------------------------------------------------------------
const battery = solid(slab(-80, -70, 80, 70, 18), '#7fd6a0') + both(s => block(s * 44 - 16, -90, 32, 26, 8, s < 0 ? red : paint)) +
  shape('M8 -44L-24 8H-2L-8 46L24 -8H2Z', cream)
/** The van's heart has a face as well: it sleeps until somebody has cared for it. */
const engine = isAwake => rod('M-150 -20H-226Q-250 -20 -250 20V70M150 -30H232', '#ff8a5c', 28) + block(-150, 150, 300, 46, 18, iron) +
  rows([-104, 0, 104], x => solid(slab(x - 44, -208, x + 44, -96, 18), red,
    stroke(`M${x - 50} -172H${x + 50}M${x - 50} -146H${x + 50}`, cream, 7)) + block(x - 52, -216, 104, 20, 9, chrome) +
    rod(`M${x} -216v-22`, cream, 12) + bead(x, -244, 15, gold)) +
  solid(slab(-186, -122, 186, 162, 64), '#ffd166', box(-190, 104, 380, 16, 0, '#f2b548')) +
  both(s => bead(s * 158, -88, 8, cream) + bead(s * 158, 134, 8, cream) + oval(s * 104, 30, 24, 15, '#ff9f8a', { see: 0.8 })) +
  (isAwake ? both(s => solid(egg(s * 62, -18, 25, 30), white) + disc(s * 62, -12, 17, '#3f3260') + disc(s * 62 + 6, -20, 6, white)) +
    shape('M-36 34Q0 50 36 34Q30 82 0 82T-36 34Z', '#8a2f4f') : both(s => stroke(`M${s * 62 - 26} -14q26 22 52 0`, '#7a4a3a', 9)) +
    stroke('M-22 40q22 16 44 0', '#7a4a3a', 8)) + stroke('M-96 172L96 172', rubber, 96) +
  rows([-96, 96], x => disc(x, 172, 56, rubber) + solid(egg(x, 172, 46), cream) + place(around(5, disc(0, -27, 7, '#d9c3ae')), x, 172) +
    bead(x, 172, 13, chrome))
const well = slab(30, 22, 994, 586, 72)
const bonnet = box(0, 0, 1024, 614, 0, down(lighter(paint, 0.3), paint)) +
  shape(slab(30, 22, 994, 586, 72), '#b5b2e2', { line: shade(paint, 0.4), width: 10 }) +
  within(slab(30, 22, 994, 586, 72), several(14, i => stroke(`M${i * 74 + 40} 20V600`, '#a9a6da', 18)) +
    disc(512, 320, 430, glow('#eceaff'))) + stroke(well, shade(paint, 0.4), 10) +
  rod('M230 230Q260 130 420 200M690 300Q800 340 850 280M300 500Q200 560 200 380', '#ff9fb8', 22) + place(battery, 190, 330) +
  solid(slab(766, 140, 930, 300, 40), '#f4fbff', box(760, 196, 180, 120, 0, '#a8e6ff')) + icon('tropical-fish', 846, 248, 62) +
  disc(890, 216, 6, white) + disc(880, 202, 4, white) + block(822, 118, 52, 30, 9, gold) +
  solid(slab(744, 366, 950, 556, 30), '#6cc8a8', stroke(several(7, i => `M${772 + i * 25} 384v154`), '#56b294', 8)) +
  daisy(847, 461, 76) + place(engine(false), 492, 340)
// The nuts sit low in their pictures, clear of the cards and the pause button.
const nutAt = [-14, 54], boltPlaces = [[176, 63], [607, 63], [937, 48], [151, 202], [607, 202], [777, 313], [974, 227]]
const struts = 'M151 202L176 63H607L937 48L974 227L777 313L607 202V63M151 202H607'
const braces = place(place(stroke(struts, iron, 32, 0.25), 3, 9) + rod(struts, '#7f8fd8', 28) +
  rows(boltPlaces, (x, y) => solid(egg(x, y, 44), '#7f8fd8') + disc(x, y, 38, '#e8edf8')), ...nutAt)
const tightening = skeleton(alive({
  nut: [{ loose: spares.nut(36, red), tight: spares.nut(30, paint) }, 0, 0], wrench: [{ plain: spares.wrench(orange), none: '' }, 0, 0],
}, { foot: [0, 0] }), [move(0.9, {
  nut: { turn: [0, 60, 60, 120], look: [[0, 'loose'], [0.8, 'tight']] },
  wrench: { turn: [60, 120, 60, 120], look: [[0, 'plain'], [0.85, 'none']] },
})], { aside: -nutAt[0], middle: nutAt[1] })

// ---- oil: drawn heading right, and mirrored with the van --------------------------------------------------------------
const can = rod('M-70 40L-4 2', gold, 13) + rod('M-112 44Q-146 46 -142 84T-112 118', shade(red, 0.2), 10) +
  solid(slab(-122, 34, -34, 150, 20), red, box(-126, 66, 96, 56, 0, cream)) + block(-98, 22, 34, 16, 6, gold) +
    drop(-78, 96, 14, oil)
const funnel = solid(egg(-104, -72, 12), chrome) + rod('M-104 -72H-122Q-140 -72 -140 -96', orange, 12) +
  solid(rounded(5, [-166, -124], [-114, -124], [-134, -94], [-146, -94]), orange)
const thirsty = [
  ['stream', { at: [-140, -176], on: 'all', shows: { none: '', plain: rod('M-140 -174V-120', oil, 8) } }],
  ['funnel', { at: [-114, -66], shows: funnel }], ['can', { at: [-176, -150], on: 'all', shows: place(can, -176, -150) }],
].reduce((figure, part) => withPart(figure, ...part), { ...van, reach: 420 })
const [stands, lifted, tipped] = [[0, 0, 0], [20, 26, 8], [36, 26, 52]]
const canGoes = (from, to) => ({ can: { shift: [from[0], to[0]], lift: [from[1], to[1]], turn: [from[2], to[2]] } })
const oiling = [ together('sad', { can: { size: again(3, 1, 1.04) } }), move(0.35, canGoes(stands, lifted), looking('wide', 'o')),
  move(0.35, canGoes(lifted, tipped), looking('wide', 'open')),
  gladly(together('eat', canGoes(tipped, tipped), { stream: { look: ['plain'], wide: again(4, 1, 1.4) } })),
  move(0.35, canGoes(tipped, lifted), looking('happy', 'yum'), { rider: { look: ['glad'] } }),
  move(0.35, canGoes(lifted, stands), looking('happy', 'smile'), { rider: { look: ['glad'] } }), ]

// ---- wheels -----------------------------------------------------------------------------------------------------------
const flank = besideTheVan(470) + shadow(520, 498, 150) + rod('M520 340V484', chrome, 46) + solid(slab(420, 476, 620, 500, 10), iron) +
  platform(390, 650, 326) + solid(slab(24, -90, 1004, 328, 60), paint, box(0, -90, 1024, 200, 0, cream), box(0, 106, 1024, 12, 0, white),
    rows([237, 805], x => disc(x, 310, 146, shade(paint, 0.6)) + disc(x, 310, 132, '#6b6590')),
    stroke('M410 120V326M632 120V326', shade(paint, 0.5), 4)) +
  rows([[90, 290], [420, 200], [660, 280]], (x, w) => solid(slab(x, -40, x + w, 86, 24), '#c8ecff')) + rod('M436 150h40', chrome, 13) +
  daisy(520, 232, 52) + solid(egg(46, 200, 18, 30), '#ffe97f') + solid(egg(990, 200, 14, 28), red) +
  rod('M14 304H78M964 304H1012', chrome, 30) + rows([237, 805], x => solid(egg(x, 310, 44), chrome) + place(around(5, bead(0, -27, 6, iron)), x, 310))
const newTyre = spares.tyre(116, orange)
const wornTyre = seed => tinted(spares.tyre(116, iron), '#9c8f96') + place(spares.mud(seed), 50, 52, { size: 0.5 }) +
  place(both(s => place(solid(slab(-34, -11, 34, 11, 10), '#ff8fb5'), 0, 0, { turn: s * 40 })), -62, -56)
const hubMark = disc(0, 0, 108, white, { see: 0.3 }) + `<g stroke-dasharray="16 20">${disc(0, 0, 108, 'none', { line: white, width: 8 })}</g>`
const roundAbout = place(rows([0, 180], turn => place(spares.turnArrow(86, '#55c24e'), 0, 0, { turn })), 0, 0, { flip: true })
const toHub = s => place(spares.arrow('#55c24e'), s * 20, -40, { turn: 180 + s * 30 })

// ---- the wash ---------------------------------------------------------------------------------------------------------
const washBay = bathroom + shadow(490, 534, 250) + rod('M856 109Q990 130 984 260T1040 380', gold, 20) + solid(egg(856, 109, 40), chrome) +
  spares.cone(90, 520, 1.2) + shadow(849, 600, 66) + solid(rounded(12, [785, 528], [913, 528], [897, 600], [801, 600]), '#ff8fb5') +
  rod('M785 530H913', '#ffb3cd', 14)
// Dried mud lies under the wet: there must be room for all the foam before the dirt is hidden.
const dried = solid('M508 356Q512 318 552 326Q580 312 612 328Q650 312 676 322Q722 320 716 370Q728 420 708 462Q698 504 664 484Q650 512 624 488' +
  'Q600 518 580 488Q556 508 540 474Q500 470 510 424Q494 392 508 356Z' +
  'M298 226Q306 194 356 200Q396 184 440 196Q490 184 532 198Q590 188 640 200Q698 194 702 224Q694 248 640 238Q600 246 570 240Q560 280 566 322' +
  'Q530 340 496 322Q486 290 490 256Q440 268 420 248Q380 262 356 248Q304 258 298 226Z', '#d6bd97')
const mud = dried + rows([[610, 400, 0.85], [664, 336, 0.6], [536, 296, 0.62], [664, 452, 0.6], [546, 468, 0.6], [400, 222, 0.6], [630, 232, 0.62], [500, 244, 0.62]],
  (x, y, size, i) => place(spares.mud(i + 1), x, y, { size }))
const nozzle = solid(slab(-70, -22, 30, 22, 20), '#55c24e') + solid(rounded(8, [-100, -42], [-58, -20], [-58, 20], [-100, 42]), orange) +
  bead(0, 0, 11, chrome)

const overalls = '#55c24e'
const mechanic = holding(childIn(({ band }) => ({
  body: plump(band(-116, -20), overalls) + shape(band(-58, -50), iron) + stroke('M0 -104V-60', cream, 3) + place(spares.nut(8), 20, -80),
  hat: solid('M-52 -192Q-50 -240 0 -240Q50 -240 52 -192Q0 -210 -52 -192Z', paint) + place(spares.nut(11), 0, -228),
  sleeves: overalls, trousers: overalls, shoes: iron,
}), face('happy')), place(tool('wrench'), -10, -70, { turn: 46, size: 0.6 }))
const show = isOver => picture(1024, 614, bay, shadow(600, 464, 220), parked(600, 464, 1.8, isOver ? gladly('wave') : 'sad'), isOver
  ? glints([[470, 154, 30], [790, 214, 36], [690, 364, 24]]) : '', standing(mechanic, 230, 478, 1.3, 'still'))
const cards = [ ['검사 끝!', 'All checked!', place(tool('scanner'), -24, -26, { size: 1.5 }), '#e0d0ff'],
  ['튼튼한 엔진!', 'A strong engine!', place(engine(true), 0, 12, { size: 0.66 }), '#bfe3ff'],
  ['기름 가득!', 'Full of oil!', place(can, 120, -140, { size: 1.7 }), '#fff0a8'],
  ['새 바퀴!', 'New tyres!', place(newTyre, 0, 0, { size: 1.25 }), '#c8f0c0'],
  ['반짝반짝!', 'Sparkling clean!', parked(10, 112, 1.14, gladly('wave')) + place(suds, 116, 110), '#ffc9dc'], ]

export default {
  game: [2, 8],
  tile: box(0, 0, 118, 118, 0, down('#c9d0f7', '#a9b4f0')) + parked(62, 92, 0.4, 'stand') +
    place(tool('wrench', orange), 72, 72, { size: 0.32 }),
  files: lang => ({
    ...narrated({
      opText: lang('자동차가 힘이 없어요. 우리가 고쳐 줄까요?', 'This van is worn out. Shall we fix it?'),
      edText: lang('새 차 같아요! 고마워요, 정비사님!', 'As good as new! Thank you, mechanic!'),
      opVal: faceOf(230, 478, 1.3), edVal: faceOf(230, 478, 1.3),
    }),
    'title.mp3': voice(lang('뚝딱 정비사!', 'The handy mechanic!')),
    ...filesOf([
      ['빨간 버튼을 꾹 눌러서 검사해요.', 'Hold the red button to look inside.'], ['수건으로 얼룩을 쓱쓱 닦아요.', 'Rub the dirt off with the towel.'],
      ['빨간 나사를 눌러서 조여요.', 'Tap the red nuts to tighten them.'], ['기름통을 꾹 눌러서 가득 채워요.', 'Hold the oil can until the bar is full.'],
      ['낡은 바퀴를 눌러서 빼고, 새 바퀴를 끼워요.', 'Tap the old tyres off. Then put the new ones on.'],
      ['화살표 방향으로 바퀴를 빙글 돌려요.', 'Turn each wheel the way the arrows go.'], ['스펀지로 문질러서 거품을 내요.', 'Rub the van with the sponge.'],
      ['꾹 누른 채 움직여서, 물로 거품을 씻어 내요.', 'Hold your finger down, and aim the water at the foam.'],
    ], ([ko, en], i) => ({ [`narr_0${i + 1}.mp3`]: voice(lang(ko, en)) })),
    ...filesOf(cards, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(lang(ko, en)) })),
    ...filesOf(Object.entries({ button: 'click', exam1: 'slide', exam2: 'chime', bolt: 'ratchet', tire1: 'boing', tire2: 'pop', tire3: 'bump',
      surprise: 'whee', happy: 'horn' }), ([name, sound]) => ({ [`snd_${name}.mp3`]: effect(sound) })),
    ...filesOf(Object.entries({ towel: 'towel', bubble: 'lather', water: 'hose' }), ([name, sound]) =>
      ({ [`snd_${name}.mp3`]: effect(sound, { loop: true, loud: -25 }) })),
    'snd_tired.mp3': effect('sigh', { size: 1.4, loud: -28 }),
    'snd_oil.mp3': effect(({ scene, known }) =>   // the fuller, the higher
      scene(...[1.6, 1.3, 1.05, 0.85].map((deep, i) => [i, known('pouring', { deep })]))),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(mechanic, 1.3),

    '1_bg.jpg': picture(1024, 614, bay), '2_bg.jpg': picture(1024, 614, bonnet), '4_bg.jpg': picture(1024, 614, flank),
    '5_bg.jpg': picture(1024, 614, washBay),
    '3_bg.jpg': picture(1024, 614, oilStore(450), shadow(300, 556, 210),
      shadow(748, 556, 96)),
    'item_sam.png': pivoted(place(spares.arrow(), 0, 0, { size: 0.42 })),
    'job_mechanic_2.json': tightening,
    'jpb_mechanic_3.json': skeleton(thirsty, oiling, { size: 1.75, flip: true, aside: (463 - 300) / 1.75, middle: (556 - 359) / 1.75 }),
    'job_mechanic_5.json': skeleton(van, [gladly('stand', 'calm'),
      gladly(move(0.6, looking('happy', 'open'), { mirror: { turn: again(2, 20, -20) } })),
      move(0.6, looking('closed', 'o'), { mirror: { turn: again(3, 30, 50) } }), gladly('cheer')],
        { size: 2.1, flip: true, aside: (462 - 490) / 2.1, middle: (534 - 347) / 2.1 }),
    'data_item1.plist': sheet({
      '1_1_1.png': cutOut(deck + parked(514, 334, 1.6, 'sad'), spot(514, 241)), '1_1_2.png': cutOut(lift, spot(540, 485)),
      '1_2_1.png': cutOut(desk, spot(516, 489)),
      '1_2_2.png': pivoted(button), '1_2_3.png': cutOut(solid(slab(400, 552, 622, 606, 18), '#b3bcf7') +
        both(s => bead(511 + s * 80, 578, 9, gold)), spot(513, 574)),
      '1_3_1.png': pivoted(screen), '1_3_2.png': cutOut(xray, spot(514, 241)),
      '1_3_3.png': picture(560, 480, both(s => rod(`M${280 + s * 180} 14V40`, chrome, 22)), place(scannerHead, 280, 236)),
      ...filesOf(faults, (fault, i) => ({ [`1_3_${i + 4}.png`]: pivoted(disc(0, 0, 32, cream, { line: red, width: 6 }) + fault) })),
      ...filesOf([1, 2, 3, 4, 5, 6, 7], n => ({ [`2_1_${n}.png`]: pivoted(place(spares.mud(n, '#86603f'), 0, 0, { size: 0.7 })) })),
      '2_2_1.png': pivoted(tool('towel', '#ff9fc2')), '2_2_2.png': pivoted(place(tool('towel', '#ff9fc2'), 0, 0, { turn: -18 })),
      '2_3_1.png': shine, '2_3_2.png': otherShine, '2_4_1.png': cutOut(braces, spot(511, 346)),
      '2_4_2.png': pivoted(place(spares.nut(36, red), ...nutAt), { size: [106, 184] }),
      '2_4_6.png': pivoted(place(spares.wrench(orange), -110, -24, { size: 0.9 })),
      '3_2_1.png': pivoted(solid(slab(-170, -32, 170, 32, 32), white) + box(-152, -19, 304, 38, 19, '#e6dff2')),
      '3_2_2.png': pivoted(block(-150, -19, 300, 38, 19, oil)),
      '3_2_3.png': pivoted(stroke(several(4, i => `M${i * 60 - 83} -10v20`), white, 4)),
      '3_2_4.png': pivoted(solid(egg(0, 0, 36), cream) + drop(0, 2, 16, oil), { anchor: [0.5, 0.5] }),
    }),
    'data_item2.plist': sheet({
      '4_1_1.png': pivoted(wornTyre(1)), '4_2_1.png': pivoted(place(wornTyre(4), 0, 0, { turn: 100 })), '4_1_2.png': pivoted(newTyre),
      '4_3_1.png': pivoted(roundAbout), '4_4_1.png': pivoted(spares.nut(28, '#55c24e')),
      '4_4_2.png': stars([[-70, -60, 34], [76, 50, 28]]), '4_4_3.png': stars([[66, -66, 30], [-60, 66, 32]]),
      '4_5_1.png': pivoted(solid(slab(-176, 10, 176, 62, 22), '#ffd98a'), { size: [364, 140] }), '4_5_2.png': pivoted(hubMark),
      '4_5_3.png': pivoted(toHub(-1)), '4_5_4.png': pivoted(toHub(1)), '4_5_5.png': pivoted(place(newTyre, 0, -8, { size: 0.52 })),
      '5_2_1.png': cutOut(mud, spot(495, 341), { size: [480, 350] }),
      ...filesOf([0, 120, 240], (turn, i) => ({ [`5_2_${i + 2}.png`]: pivoted(place(suds, 0, 0, { turn }), { size: [110, 110] }) })),
      '5_2_5.png': pivoted(place(tool('sponge'), 0, 0, { turn: -14, size: 0.9 })),
      '5_2_6.png': pivoted(place(tool('sponge'), 0, -20, { size: 0.85 })),
      '5_3_1.png': cutOut(several(16, i => drop(290 + i * 157 % 420, 250 + i * 71 % 230, 6.5, '#bfeaff')), spot(466, 343)),
      '5_3_2.png': picture(140, 96, place(nozzle, 102, 48)), '5_3_3.png': pivoted(drop(0, 0, 13)), '5_4_1.png': shine,
      '5_4_2.png': otherShine,
    }),
    'data_card.plist': sheet(filesOf(cards, ([, , drawing, colour], i) =>
      ({ [`${i + 1}.png`]: cardOf(place(drawing, 220, 216), colour) }))),
  }),
}
