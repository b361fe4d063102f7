// Back from play, the child's hands are full of paint and germs.
import {
  again, alive, around, ball, bead, blink, block, box, bubble, child, disc, down, egg, face, faceOf, friend, gleam, lighter, looking,
  move, narrated, oval, picture, pivoted, place, posed, puffs, rod, rows, shade, shape, sheet, skeleton, slab, solid, standing, star, steel,
  stroke, sway, tool, tulip, voice, white, within,
} from '../../../kit.mjs'
import {
  cardVoices, droplet, duck, flyingDrop, glints, hangingTowel, lather, latherFrames, showerHead, squeaks, stepFiles, tiling,
  washSounds,
} from '../../../kit/things/washing.mjs'

const skin = '#e0a678', sleeve = '#4cc7ae', coral = '#ff7f7a', lemon = '#ffc93e', dusk = '#4b3a63'

// ---- the hands: the left one from above, about its wrist. Soap counts within 100 points of (0, -60) -------------------------
const spread = [[-52, -62, -78, -128], [-22, -76, -34, -160], [12, -78, 13, -170], [42, -68, 56, -152], [46, -10, 88, -58]]
const closed = [[-50, -62, -50, -138], [-18, -76, -17, -164], [14, -78, 16, -172], [44, -68, 48, -158], [46, -10, 78, -66]]
function hand(fingers = spread, arm = 620) {
  const palm = egg(-2, -36, 72, 68), limb = (colour, more) => stroke('M-4 0L-10 70', colour, 92 + more) +
    rows(fingers, (x, y, toX, toY) => stroke(`M${x} ${y}L${toX} ${toY}`, colour, 35 + more)) +
      shape(palm, colour, { line: colour, width: more || 0.1 })
  const nails = rows(fingers, (x, y, toX, toY) => place(oval(0, 2, 9, 11, '#fbe3cd') + gleam(-2, -2, 4), toX, toY, {
    turn: Math.round(Math.atan2(toX - x, y - toY) * 180 / Math.PI) }))
  return limb(shade(skin, 0.75), 6) + limb(skin, 0) + oval(-12, -42, 48, 42, lighter(skin, 0.1)) + nails +
    rows(fingers.slice(0, 4), (x, y) => stroke(`M${x * 0.9 - 4} ${y + 6}q4 4 8 0`, shade(skin, 0.6), 3)) +
    place(solid(slab(-62, 92, 62, arm, 26), sleeve) + solid(slab(-66, 56, 66, 104, 22), '#fff0b8',
      rows([-40, -20, 0, 20, 40], x => stroke(`M${x} 66v28`, shade('#fff0b8', 0.4), 3))), 0, 0, { turn: 6 })
}
const flipped = drawing => place(drawing, 0, 0, { flip: true })
const wet = rows([[-72, -112, 0.9], [-28, -124, 1], [14, -138, 0.9], [50, -116, 1], [-56, -30, 1.1], [44, -60, 1], [34, -4, 1.1], [-14, 24, 1]],
  (x, y, size) => droplet(x, y, size))

// A germ is harmless to look at: it pulls faces, and is alarmed by soap.
const germ = (x, y, r, colour) => place(around(8, rod('M0 -20V-33', shade(colour, 0.2), 6) + disc(0, -35, 5.5, shade(colour, 0.2))) +
  solid(egg(0, 0, 28, 26), colour), x, y, { size: r / 28 })
const germs = (colour, side) => alive({
  paint: [rows([[-30, -116, 0.6, '#ffd83e'], [50, -112, 0.6, '#35c9c0'], [-26, 8, 0.9, '#35c9c0'], [32, -14, 0.85, '#ffd83e']], (x, y, size, paint) =>
    place(solid(puffs([[0, 0, 12], [14, -6, 8], [-13, 6, 9], [3, 12, 8]]), paint) + bead(23, 10, 4, paint), side * x, y, { size })), 0, 0, 'hips'],
  head: [germ(side * -8, -52, 33, colour), side * -8, -52],
}, { face: { at: [side * -8, -57], size: 0.62, apart: 20, mouth: 20, blush: false } })
const cheeky = move(1.4, looking(blink(0.8), 'yum'), { head: { turn: sway(-10), size: again(2, 1, 1.08) } })
const alarmed = move(0.3, looking('wide', 'o'), { head: { shift: sway(-3) } })
const [leftGerms, rightGerms] = [germs('#9bd651', 1), germs('#b79cf5', -1)]

// ---- the basin --------------------------------------------------------------------------------------------------------
const tap = place(showerHead(coral, 46, 68), 0, 0, { turn: 180 })
const knob = (x, colour) => bead(x, 66, 23, white) + disc(x, 66, 12, colour)
const spade = place(rod('M0 0V-84', '#5cb8f0', 12) + rod('M-14 -92H14', '#5cb8f0', 12), 0, 0, { turn: 16 })
const bucket = (x, y) => oval(x, y, 52, 9, dusk, { see: 0.13 }) + place(place(spade, 6, -40) + solid(egg(0, -76, 42, 24), '#f0cf8e') +
  solid('M-48 -76H48L38 -8Q37 0 28 0H-28Q-37 0 -38 -8Z', '#ff9440', star(0, -36, 17, '#fff0b8')) + rod('M-50 -76H50', '#ffb066', 10), x, y)
const wall = tiling(0, 330, '#c4edcf', 82) + rod('M421 66H597', steel, 16) + rod('M509 -10V66', steel, 24) + knob(421, coral) + knob(597, '#5cb8f0') +
  rod('M30 146H174', steel, 10) + bead(28, 146, 10, steel) + bead(176, 146, 10, steel) +
  solid('M884 246H1024Q1018 280 984 280H924Q890 280 884 246Z', '#8fdcd0') +
    rows([[268, 170, 18], [300, 218, 10], [716, 150, 14], [756, 196, 22]], bubble)
const basin = box(0, 322, 1024, 292, 0, down('#9fb4ea', '#c3d0f7')) + block(-8, 310, 1040, 20, 0, '#fffaf4') +
  rows([[190, 372], [36, 560], [128, 586], [884, 480], [1000, 372], [900, 590]], (x, y) => oval(x, y, 9, 5, white, { see: 0.4 })) +
  oval(510, 490, 336, 172, dusk, { see: 0.13 }) + oval(510, 478, 334, 170, down('#ffffff', '#eef2fb')) +
  oval(510, 480, 300, 142, down('#6fbfe8', '#b9e9fb')) + within(egg(510, 480, 300, 142), oval(510, 530, 270, 120, ball('#d4f3ff', '#9bdcf8')) +
    stroke('M250 470Q262 410 330 384', white, 9, 0.6) + disc(510, 560, 22, steel) + disc(510, 560, 13, shade(steel, 0.5)))
const props = bucket(92, 470) + rows([[140, 490, 9], [40, 496, 6], [164, 478, 4]], (x, y, r) => oval(x, y, r * 1.8, r * 0.7, '#f0cf8e')) +
  oval(976, 540, 36, 8, dusk, { see: 0.13 }) + tulip(962, 486, 2, coral) + tulip(990, 490, 1.6, lemon) + solid(egg(976, 506, 36, 34), '#ffb3c7')
const room = wall + basin + props + oval(876, 392, 46, 8, dusk, { see: 0.13 })
const tools = place(tap, 509, 66) + place(hangingTowel(lemon), 102, 217) + place(tool('soap'), 954, 206, { size: 0.95 })

// ---- cards, title and ending --------------------------------------------------------------------------------------------
const short = hand(spread, 260), shortClosed = hand(closed, 260)
const pair = (on = '', other = on) => place(short + on, -104, 0) + place(flipped(short) + other, 104, 0)
const small = (drawing, y = 84) => place(drawing, 0, y, { size: 0.8 })
const soapy = lather(-30, -60) + lather(34, -96, 0.8, 1) + lather(24, -14, 0.8, 2)
const water = place(tap, 0, -196) + rows([[-48, -104], [0, -96], [48, -104], [-22, -58], [26, -52]], (x, y) => droplet(x, y, 1.2))
const steps = lang => [
  [small(pair(wet), 110) + water, '#a8dcff', lang('물 묻히기!', 'Wet hands!'), lang('손을 하나씩 꾹 눌러서 물을 묻혀요!', 'Touch and hold each hand to wet it!')],
  [small(pair(soapy)) + place(tool('soap'), 0, -108, { size: 1.15, turn: -10 }), '#ffc4dc',
    lang('비누칠하기!', 'Soapy hands!'), lang('비누로 두 손을 쓱쓱 문질러요!', 'Rub the soap all over both hands!')],
  [place(shortClosed, -54, 70, { turn: 20 }) + place(flipped(shortClosed), 54, 70, { turn: -20 }) + lather(0, -20, 1.5) + lather(-70, -70, 0.9, 1) +
    lather(76, -80, 1, 2) + bubble(-130, -120, 22) + bubble(134, -10, 18), '#d6c8ff',
    lang('싹싹 비비기!', 'Rub, rub, rub!'), lang('두 손을 모아서 싹싹 비벼요!', 'Now rub the hands together, up and down!')],
  [small(pair(lather(-40, 20, 0.7), lather(30, -30, 0.6, 1)), 110) + water, '#b5ecd8',
    lang('깨끗이 헹구기!', 'All rinsed!'), lang('거품을 꾹 눌러서 헹궈요!', 'Touch and hold the bubbles to rinse them off!')],
  [small(pair()) + place(tool('towel', lemon), 0, 70, { size: 1.2, turn: -8 }) + glints([-130, -100, 26], [0, -120, 20], [136, -90, 24]),
    '#ffcdb0',
    lang('뽀송뽀송 닦기!', 'Nice and dry!'), lang('수건으로 두 손을 닦아요!', 'Dry both hands with the towel!')],
]

const washer = [268, 392, 1.25]
const atTheBasin = (mood, on, other) => picture(1024, 614, wall, tools, standing(child('dino', face('happy')), ...washer, mood, 0),
  standing(friend('dabu'), 756, 392, 1.25, mood, 0), basin, props, place(posed(duck), 900, 420),
  place(hand() + on, 404, 440), place(flipped(hand()) + other, 612, 440))

export default {
  game: [1, 6],
  tile: place(pair(lather(0, -50, 1.3), lather(0, -70, 1.1, 1)), 59, 88, { size: 0.27 }) + droplet(48, 26, 0.6) + droplet(70, 22, 0.6) +
    droplet(59, 42, 0.5),
  files: lang => ({
    'title.mp3': voice(lang('뽀득뽀득, 손 씻기!', 'Rub-a-dub, wash your hands!')),
    ...narrated({
      opText: lang('놀고 왔더니 손에 세균이 가득해요.\n깨끗이 씻어 볼까요?', 'Uh-oh, germs on our hands!\nLet\'s wash them away!'),
      edText: lang('세균아, 안녕! 손이 깨끗해졌어요!', 'Bye-bye, germs! Our hands are clean!'),
      opVal: faceOf(...washer, 4), edVal: faceOf(...washer),
    }),
    'op.jpg': atTheBasin('stand', posed(leftGerms, cheeky), posed(rightGerms, cheeky)),
    'ed.jpg': atTheBasin('wave', glints([-70, -170, 24], [10, -50, 20]), glints([70, -176, 26], [-20, -70, 18])),
    ...stepFiles(steps(lang)), ...cardVoices(steps(lang)), ...washSounds(), 'snd_hand.mp3': squeaks(),

    'bg.jpg': picture(1024, 614, room),
    'duck.json': skeleton(duck, { stand: 'stand', cheer: 'cheer' }),
    'germs_left.json': skeleton(leftGerms, { cheeky, alarmed }), 'germs_right.json': skeleton(rightGerms, { cheeky, alarmed }),
    'data_item.plist': sheet({
      '01-1.png': pivoted(tap), '01-2.png': flyingDrop,
      '02-1.png': pivoted(place(tool('soap'), 0, -8, { size: 0.95 })), '07.png': pivoted(place(tool('soap'), 0, 0, { turn: -18 })),
      '03.png': pivoted(hangingTowel(lemon)), '08.png': pivoted(place(tool('towel', lemon), 0, 0, { size: 1.35, turn: -10 })),
      // The arms are long: the hands go wherever the finger rubs.
      '04-1.png': pivoted(hand(), { anchor: [0.5, 0.7] }), '04-3.png': pivoted(place(wet, 14, 39)),
      '05-1.png': pivoted(flipped(hand()), { anchor: [0.5, 0.7] }), '05-2.png': pivoted(flipped(hand(closed)), { anchor: [0.5, 0.7] }),
      '05-3.png': pivoted(place(flipped(wet), -33, 30)),
      ...latherFrames(['06-1.png', '06-2.png', '06-3.png'], 1.125),
      'j_1.png': picture(320, 56, box(2, 6, 316, 50, 25, shade(coral, 0.3)), box(2, 2, 316, 50, 25, coral), box(9, 9, 302, 36, 18, white)),
      'j_2.png': picture(308, 56, box(13, 13, 294, 28, 14, down('#9be6ff', '#45aef5')), stroke('M30 20H290', white, 4, 0.6)),
      'j_3.png': pivoted(star(0, 0, 58, '#ffd84a', {}, { points: 8, inner: 0.62 }), { anchor: [0.2, 0.5] }),
      'j_4.png': pivoted(bead(0, 0, 36, '#8fdcff') + lather(0, 0, 0.7), { anchor: [0.2, 0.5] }),
    }),
  }),
}
