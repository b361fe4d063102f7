// The tractor: from a field full of stumps to a truck full of pumpkins.
import {
  again, alive, around, bead, block, both, box, bush, cardOf, cloud, cream, disc, down, effect, egg, faceOf, fence, friend, glow, gold,
  greens, hill, icon, lawn, looking, millSails, millTower, move, narrated, numbered, oval, picture, pivoted, place, posed, posy, rod,
  rounded, rows, scattered, several, shade, shadow, shape, sheet, skeleton, skies, sky, slab, solid, spares, spin, standing, stroke, sun,
  sunBall, together, tree, tuft, vehicle, voice, white, within, without, withPart,
} from '../../../kit.mjs'
import { actor, cut, dragArrow, kid, noMood, rebuilt, ridden } from './labour.things.mjs'

const wood = '#d9a066', leaf = '#5cb84f'

// ---- the farm
const barn = (x, y, size) => place(shadow(0, 0, 110) + solid(rounded(8, [-90, 0], [-90, -96], [-56, -150], [0, -176], [56, -150], [90, -96], [90, 0]),
  '#f2766b', stroke(several(8, i => `M${-77 + i * 22} 0V-180`), '#e0635c', 3)) + rod('M-100 -88L-60 -154L0 -182L60 -154L100 -88', cream, 13) +
  box(-42, -80, 84, 78, 5, '#d9564f', { line: cream, width: 7 }) + stroke('M-40 -78L40 -4M40 -78L-40 -4', cream, 6) +
  disc(0, -122, 17, '#ffe08a', { line: cream, width: 6 }), x, y, { size })
const bale = (x, y, size) => place(shadow(0, 0, 48) + solid(slab(-44, -54, 44, 0, 14), '#f7d56e',
  stroke('M-20 -56V0M20 -56V0', '#d99a4a', 4), stroke('M-36 -36h10M-8 -20h14M-6 -42h12M28 -28h8', '#e8b84f', 3)), x, y, { size })
const farm = sky(1024, 300, skies.morning) + cloud(370, 116, 0.6) + cloud(786, 76, 0.7) +
  hill(1024, 614, 200, greens.haze, { swing: 22, from: 2 }) +
  hill(1024, 614, 222, greens.far, { swing: 8 }) + barn(250, 240, 0.82) + tree(70, 240, 1.4) + tree(650, 226, 0.9) + bale(140, 250, 0.6) +
  fence(400, 244, 9, 0.8) + place(millTower, 930, 238, { size: 0.85 }) + hill(1024, 614, 262, greens.near, { swing: 4 }) +
  lawn(7, { y: 430, w: 220, h: 120 })
const verge = bush(20, 630, 1.7) + posy(150, 606, 1.2) + bush(1010, 634, 1.5, { dots: '#ffe08a' }) +
  rows([300, 470, 640, 820], x => tuft(x, 612, 1.6))

// Wider on the left, since the seeder is ahead of the finger.
const plot = rounded(34, [388, 276], [832, 276], [952, 536, 44], [150, 536, 44])
const acre = (colour, marks) => within(plot, shape(plot, down(shade(colour, 0.08), colour)) + marks + stroke(plot, shade(colour, 0.35), 10))
const fallow = acre('#e6c48a', scattered(26, { x: 290, y: 300, w: 610, h: 220 }, (x, y, near, i) =>
  i % 3 ? tuft(x, y, near, '#a9b85a') : oval(x, y, 10 * near, 6 * near, '#cfa970')))
const ploughed = acre('#a8714a', rows([[319, 16], [383, 22], [467, 28]], (y, wide) =>
  rod(`M140 ${y + 4}H950`, '#bd8657', wide * 1.7) + stroke(`M140 ${y + wide * 1.4}H950`, '#8f5c3c', wide / 3)))
const holes = rows([[319, 450, 497, 543, 591, 643, 692, 746, 793], [383, 388, 451, 518, 585, 647, 709, 771, 837],
  [467, 305, 380, 459, 547, 631, 720, 813, 894]].flatMap(([y, ...xs]) => xs.map(x => [x, y])), (x, y) => oval(x - 2, y + 3, 13, 6, '#7d4f35'))
const stump = shadow(0, 42, 50) + rod('M24 -2Q40 -10 42 -28', '#a9713f', 11) + solid(egg(42, -36, 9, 12), leaf) +
  solid('M-32 -24Q-30 20 -50 38Q-30 48 -18 40Q0 52 16 40Q34 48 50 38Q30 20 32 -24Z', '#a9713f',
    stroke('M-16 -8v32M4 -2v34M20 -8v22', '#8a5a33', 3.5)) +
  oval(0, -25, 33, 16, '#f7dba6', { line: '#a9713f', width: 4 }) + oval(0, -25, 19, 9, 'none', { line: wood, width: 3 }) +
    oval(0, -25, 6, 3, wood)
const pumpkin = rod('M0 -28q0 -10 9 -14', '#4f9a45', 9) + both(s => solid(egg(s * 25, 6, 28, 35), '#ff8f2e')) +
  solid(egg(0, 6, 25, 38), '#ffa23d') +
  place(solid(egg(0, 0, 15, 8), leaf), -17, -32, { turn: 14 })
const shoot = stroke('M0 8V-10', leaf, 5) + both(s => place(solid(egg(0, 0, 13, 8), '#7fd65a'), s * 12, -14, { turn: s * -28 }))
const plant = alive({ shoot: [shoot, 0, 8], fruit: [place(pumpkin, 0, -10, { size: 0.52 }), 0, 10] })
const sprouting = { length: 0.5, shoot: { size: [0.1, 1.3, 1] }, fruit: { size: [0.01] } }
const ripening = { length: 2.4, shoot: { size: [1, 1.6, 1.5], lift: [0, 4, 14] }, fruit: { size: [0.01, 0.3, 1.15, 1] } }

const crow = alive({
  tail: [solid(rounded(7, [24, 0], [66, -26], [68, 4], [28, 22]), '#5d63b8'), 26, 8],
  legs: stroke('M-10 34v16h-9M10 34v16h-9', '#ff9a3d', 5),
  body: solid(egg(0, -4, 42, 44), '#7f8ae8', oval(-8, 26, 26, 18, '#dfe3ff')) + rod('M-4 -46q2 -10 12 -10', '#7f8ae8', 7) +
    solid(rounded(4, [-24, -8], [-58, 2], [-24, 12]), gold),
  wing: [solid(egg(28, 10, 22, 14), '#5d63b8'), 12, 6],
}, { face: { at: [-12, -18], size: 0.75, apart: 16, mouth: 0 } })
const flap = count => ({ wing: { turn: again(count, -70, 20) } })

// ---- Jorb, with the tool of each stage before him
const arm = rod('M116 -34L150 -26', spares.iron, 9)
const tools = {
  saw: [place(around(14, shape('M-8 -30L6 -43L9 -29Z', '#aab4cc')) + solid(egg(0, 0, 32), '#e3e9f7') + around(4, disc(0, -19, 4, '#aab4cc')) +
    bead(0, 0, 9, gold), 160, -28), 160, -28],
  plough: [rows([134, 156, 178], x => solid(`M${x - 9} -28h14q0 16 16 26q-28 4 -30 -26Z`, '#dde3f0')) +
    block(120, -38, 70, 15, 7, '#43b85c'), 120, -30],
  seeder: [rod('M158 -26V-10', spares.iron, 9) + rows([[146, -72], [160, -77], [173, -72]], (x, y) => solid(egg(x, y, 8, 10), cream)) +
    solid(rounded(7, [128, -70], [190, -70], [170, -20], [146, -20]), gold) + place(shoot, 159, -42, { size: 0.6 }), 150, -26],
  seeds: [rows([[152, -4], [163, 2], [156, 9]], (x, y) => oval(x, y, 4, 5, cream)), 158, 0],
}
const jorb = Object.entries(tools).reduce((figure, [name, [drawing, ...at]]) =>
  withPart(figure, name, { at, shows: { off: '', on: (name === 'plough' || name === 'seeder' ? arm : '') + drawing } }),
  withPart(ridden(vehicle('jorb'), [-44, -92], 0.56, 'body'), 'sawArm', { shows: { off: '', on: arm } }))
const using = (does, names, ...more) => noMood(together(does, ...names.map(name => ({ [name]: { look: ['on'] } })), ...more))
const tractorMoves = {
  '1-1': using('stand', ['saw', 'sawArm']), '1-2': using('work', ['saw', 'sawArm'], { saw: spin(6),
    all: { shift: [-56, -44, -56, -36, -20] } }, looking('happy', 'open')),
  '2-1': using('stand', ['plough']), '2-2': using('drive', ['plough'], { plough: { turn: again(4, 0, 7) } }),
  '3-1': using('stand', ['seeder']), '3-2': using('drive', ['seeder', 'seeds'], { seeds: { lift: again(4, 6, -8) } }),
  '4-1': using('stand', []), '4-2': using('call', [], { rider: { see: [0] }, hood: { see: [0] }, face: { see: [0] } }),
}
const pickup = rebuilt(vehicle('brimo'), '#c98a55', place(spares.tyre(24, wood), -164, -24) +
  solid(slab(-204, -84, -20, -40, 8), '#6cc4e8', stroke('M-204 -62H-20', '#4fa8d0', 3)) +
    rows([-196, -116, -40], x => block(x - 6, -92, 12, 52, 4, cream)))
const truck = withPart(ridden(pickup, [-4, -118], 0.5, 'back'), 'shadow', { on: 'all', under: 'underside', shows: shadow(-43, 0, 164) })

const yard = sky(1024, 420, skies.evening) + sun(470, 150, 44) + cloud(860, 130, 0.8, '#ffe9ee') +
  hill(1024, 614, 320, greens.haze, { swing: 24 }) +
  hill(1024, 614, 366, greens.far, { swing: 8, from: 1 }) + barn(130, 372, 1) + tree(960, 390, 1.7, '#f5b04f') + fence(300, 384, 16, 0.9) +
  bale(850, 400, 0.8) + hill(1024, 614, 420, ['#f7e2b5', '#ebc98f'], { swing: 6 }) +
    rows([[40, 600], [470, 590], [990, 596]], (x, y) => tuft(x, y, 1.7))
const straw = shadow(265, 572, 180) + rows([150, 265, 380], x => bale(x, 574, 1.25))
const heap = (x, y, size) => place(rows([[-90, -36], [0, -36], [90, -36], [-46, -92], [46, -92], [0, -146]], (dx, dy) =>
  place(pumpkin, dx, dy)), x, y, { size })
// On a card, without the child: whoever plays may look different.
const atWork = name => standing(without(jorb, 'rider', 'face', 'hood'), 180, 340, 1.05, tractorMoves[name], 0)

export default {
  game: [0, 4],
  tile: standing(vehicle('jorb'), 48, 92, 0.4, 'stand', 0) + place(pumpkin, 90, 86, { size: 0.32 }),
  files: lang => ({
    'title.mp3': voice(lang('탈탈탈 트랙터!', 'The busy tractor!')),
    ...narrated({
      opText: lang('밭에 호박을 심을 거예요.\n트랙터와 함께 가 볼까요?', "Let's grow some pumpkins!\nThe tractor will help us."),
      edText: lang('커다란 호박이 가득해요!', 'So many big pumpkins!'), opVal: faceOf(720, 480, 1), edVal: faceOf(860, 450, 0.95),
    }),
    ...numbered(n => `narr_${n}.mp3`, [
      lang('잘린 나무를 눌러서 치워 주세요!', 'Tap the tree stumps to saw them away!'),
      lang('밭을 쓱쓱 문질러서 갈아 주세요!', 'Rub all over the field to plough it!'),
      lang('트랙터를 움직여서 구멍마다 씨앗을 뿌려요!', 'Move the tractor, and drop a seed in every hole!'),
      lang('새들이 왔어요! 새를 눌러서 날려 보내요!', 'Here come the birds! Tap them to shoo them away!'),
      lang('맨 위 호박부터 트럭에 실어 주세요!', 'Drag the pumpkins onto the truck. Start at the top!')].map(text => voice(text))),
    'card_0.mp3': voice(lang('멋진 농부!', 'What a good farmer!')),
    'snd_saw.mp3': effect('chainsaw', { loud: -23 }),
    'snd_bird_come.mp3': effect('crow', { loud: -23 }),
    'snd_sun.mp3': effect('twinkle'), 'snd_bird_out.mp3': effect('whee'), 'snd_up.mp3': effect('pop'), 'snd_drop.mp3': effect('bump'),
    'snd_truck_start.mp3': effect(({ scene, known }) => scene([0, known('horn')], [0.8, known('lorry')])),

    'op.jpg': picture(1024, 614, farm, place(millSails, 930, 139, { size: 0.85, turn: 20 }), fallow, place(stump, 850, 430), verge,
      standing(vehicle('jorb'), 370, 480, 1.7, 'wave', 0), standing(kid(), 720, 480, 1, 'wave', 0)),
    'ed.jpg': picture(1024, 614, yard, standing(vehicle('jorb'), 230, 450, 1.35, 'cheer', 0), heap(590, 450, 1.1),
      standing(kid(), 860, 450, 0.95, 'wave', 0)),
    '1_a.json': actor(alive(icon('cow', 0, -48, 110)), [together('stand', { body: { turn: [0, -3, 0] } })],
      { at: [783, 176], stands: [770, 236] }),
    '1_b.json': actor(alive(millSails, { foot: [0, 0] }), [{ length: 9, all: spin(1) }], { at: [947, 136], stands: [930, 139], size: 0.85 }),
    '1_c.json': actor(friend('chick'), ['stand'], { at: [367, 255], stands: [367, 284], size: 0.3 }),
    '1_d.json': actor(friend('pig'), ['stand'], { at: [872, 283], stands: [900, 336], size: 0.44 }),
    '1_e.json': skeleton(jorb, tractorMoves, { size: 0.9, aside: 46, middle: 122, names: { face: 'face_0_0' } }),
    '1_f.json': skeleton(plant, [sprouting, ripening]),
    '1_g.json': skeleton(kid('face_0_0'), { 2: 'cheer' }, { size: 0.62, middle: 30 }),
    '1_h.json': skeleton(crow, [move(1.2, flap(2), { body: { turn: [0, -12, 0, -12, 0] } }), together('surprise', flap(4)),
      move(0.3, flap(1), looking('happy', 'smile'))], { size: 1.1 }),
    '2_c.json': actor(truck, ['stand', 'drive'].map(does => noMood(together(does))),
      { at: [721, 424], stands: [760, 572], size: 1.4, names: { face: 'face_0_0' } }),

    'data_item.plist': sheet({
      'tractor_1_back.png': picture(1024, 614, farm), 'tractor_1_i.png': picture(1024, 90, place(verge, 0, -524)),
      'tractor_2_back.png': picture(1024, 614, yard),
      'tractor_1_f_1.png': cut(fallow, 590, 408), 'tractor_1_f_2.png': pivoted(stump, { size: [116, 110] }),
      'tractor_1_f_3.png': cut(ploughed + holes, 590, 408), 'sweeper_1_e.png': picture(76, 76, disc(38, 38, 36, white)),
      'tractor_2_a.png': cut(straw, 265, 545), 'tractor_2_b.png': pivoted(pumpkin), 'sweeper_2_c_1.png': dragArrow,
      '5_1.png': pivoted(disc(0, 0, 130, glow('#fff6c4'), { see: 0.5 }) + around(9, rod('M0 -72V-108', '#ffd24a', 13))),
      '5_2.png': pivoted(posed(alive(sunBall(56), { face: { at: [0, -4] } }), 'wave')),
    }),
    'data_card.plist': sheet(numbered(n => `card_${n}.png`, [
      cardOf(atWork('1-1'), '#c3f0a8'), cardOf(atWork('2-1'), '#ffd9ad'),
      cardOf(oval(220, 390, 220, 80, '#a8714a') + place(shoot, 220, 290, { size: 5.5 }), '#bfe8ff'),
      cardOf(sun(110, 110, 44) + place(posed(crow), 230, 250, { size: 2.2 }), '#ffe9a0'), cardOf(heap(220, 360, 1.15), '#ffc9b8')])),
  }),
}
