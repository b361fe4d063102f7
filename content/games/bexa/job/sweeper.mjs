// The street sweeper: two dirty streets, and the yard where litter becomes a robot.
import {
  again, alive, around, bead, block, both, box, cardOf, cropped, disc, effect, faceOf, friend, glow, gold, heart, icon, looking,
  move, narrated, numbered, oval, picture, pivoted, place, rod, rounded, rows, scattered, several, shadow, sheet, skeleton, slab,
  solid, spares, sparkles, squash, standing, star, stroke, together, underWords, vehicle, voice, white, withPart,
} from '../../../kit.mjs'
import { actor, dragArrow, kid, noMood, ridden } from './labour.things.mjs'
import { dirts, leaf, leafHeap, market, marketFromAfar, promenade, puddle, works } from './sweeper.places.mjs'

// ---- the litter
const dirtPicture = (i, top) => picture(1024, 614 - top, place(dirts[i], 0, -top))

const can = solid(rounded(7, [-24, -38], [24, -38], [17, 0], [25, 38], [-23, 38], [-15, -4]), '#ff5d6e',
  stroke('M-26 8Q0 -14 26 0', white, 9)) +
  oval(0, -38, 24, 7, spares.chrome) + oval(3, -38, 8, 3, spares.iron)
const bottle = block(-10, -50, 20, 14, 4, '#ff8a4c') + solid('M-9 -38H9Q23 -26 22 -10V34Q22 44 12 44H-12Q-22 44 -22 34V-10Q-23 -26 -9 -38Z',
  '#62c8fa',
  box(-24, -4, 48, 26, 0, white), disc(0, 9, 8, '#4fd1a0'))
const carton = solid(rounded(5, [-26, 42], [-26, -16], [-14, -34], [-14, -44], [14, -44], [14, -34], [26, -16], [26, 42]), '#ffc2dc',
  box(-30, -50, 60, 34, 0, '#7fd65a')) + icon('strawberry', 0, 14, 36)
const tin = place(oval(0, 0, 30, 11, spares.chrome, { line: '#aab4cc', width: 3 }), 10, -30, { turn: -32 }) +
  solid(slab(-32, -14, 32, 40, 4, 14), '#ffcb3d') + oval(0, -14, 32, 9, spares.iron, { line: spares.chrome, width: 4 }) +
    icon('fish', 0, 18, 38)
const litter = [can, bottle, carton, tin].map((one, i) => place(one, 0, 0, { turn: [14, -18, 10, -6][i] }))
const edged = drawing => disc(0, 0, 53, white, { see: 0.6, line: white, width: 3 }) + drawing

// ---- Mava, with her brush where the finger is
const brush = solid(rounded(8, [-34, -22], [34, -22], [56, 8], [-56, 8]), gold,
  stroke(several(7, i => `M${i * 9 - 27} -22L${i * 15 - 45} 8`), '#e89a1c', 3)) +
  block(-38, -32, 76, 14, 7, spares.red)
const mava = withPart(ridden(vehicle('mava'), [-48, -122], 0.5, 'side'), 'broom', { at: [52, -20], shows: place(brush, 52, 0) })
const funnel = solid(rounded(9, [-84, -214], [30, -214], [6, -136], [-60, -136]), gold, spares.warning(-90, -204, 130, 16)) +
  block(-90, -222, 126, 16, 8, '#ff8a4c') +
  icon('recycling-symbol', -27, -166, 36)
const truck = ridden(withPart(vehicle('mava'), 'funnel', { at: [-27, -140], shows: funnel, under: 'side' }), [-90, -112], 0.46, 'side')
const gulp = move(0.9, looking('happy', ['gape', 'eat', 'yum'], 'happy'),
  { body: squash([1, 0.9, 1.05, 0.95, 1]), funnel: { wide: [1, 1.15, 0.95, 1] } })
const churn = move(1.8, looking(['wide', 'wide', 'happy', 'happy'], ['o', 'o', 'open', 'open'], 'happy'),
  { body: { turn: again(7, -2, 2), ...squash([1, 0.95, 1.08, 0.88, 1]) },
    siren: { look: again(5, 'left', 'right') } })

// ---- the yard
const rail = step => picture(380, 56, box(-40, 2, 416, 52, 26, spares.rubber), several(9, i => box(i * 40 + step * 20, 3, 20, 6, 3, gold)),
  several(7, i => place(bead(0, 0, 16, spares.chrome) + around(2, disc(0, -9, 3.5, spares.iron)), 26 + i * 54, 30, { turn: step * 90 })))

const robots = { red: '#ff6b6b', blue: '#55b4fa', yellow: '#ffd84a', orange: '#ff9a3d', green: '#6cd06a', pink: '#ff9fd0' }
const painted = draw => Object.fromEntries(Object.entries(robots).map(([name, colour]) => [name, draw(colour)]))
const limb = (s, d, x, y) => [painted(colour => rod(d, '#8f96c4', 14) + bead(x, y, 14, colour)), s * (y < -30 ? 40 : 20), y < -30 ? -108 : -46]
const robot = alive({
  legL: limb(-1, 'M-20 -46V-16', -22, -14), legR: limb(1, 'M20 -46V-16', 22, -14),
  armL: limb(-1, 'M-40 -108L-58 -74', -60, -68), armR: limb(1, 'M40 -108L58 -74', 60, -68),
  body: painted(colour => solid(slab(-42, -128, 42, -40, 14), colour, stroke('M-44 -116H44M-44 -52H44', spares.chrome, 7)) + disc(0, -84, 21, white) +
    heart(0, -85, 14, '#ff5d8e')),
  head: [painted(colour => rod('M0 -206v-20', spares.chrome, 6) + bead(0, -230, 10, gold) +
    both(s => block(s * 56 - 8, -184, 16, 30, 6, spares.chrome)) +
    solid(slab(-54, -210, 54, -128, 26), colour) + box(-44, -200, 88, 60, 20, '#f4fbff')), 0, -128],
}, { face: { at: [0, -178], size: 0.85 } })
const inColour = (name, does) => together(does, ...['legL', 'legR', 'armL', 'armR', 'body', 'head'].map(part => ({ [part]: { look: [name] } })))
const hello = move(1, looking('open', 'o'), { armR: { turn: again(2, -100, -70) } })
const robotMoves = Object.fromEntries(Object.keys(robots).flatMap(name =>
  [[`${name}1`, inColour(name, hello)], [`${name}2`, inColour(name, 'dance')]]))

const streetCard = street => cardOf(place(street, -260, 40, { size: 1 }) +
  standing(vehicle('mava'), 224, 372, 1.15, 'cheer', 0) + sparkles(220, 230, 170))

export default {
  game: [0, 6],
  tile: standing(vehicle('mava'), 60, 92, 0.37, 'stand', 0) + place(litter[0], 96, 90, { size: 0.3 }),
  files: lang => ({
    'title.mp3': voice(lang('쓱싹쓱싹 청소차!', 'The street sweeper!')),
    ...narrated({
      opText: lang('거리가 너무 지저분해요.\n청소차와 함께 치워 볼까요?', "What a messy street!\nLet's sweep it clean."),
      edText: lang('거리는 반짝, 쓰레기는 로봇으로 변신!', 'A clean street, and the litter turned into robots!'),
      opVal: faceOf(770, 470, 1), edVal: faceOf(700, 440, 0.95),
    }),
    'narr_1.mp3': voice(lang('쓰레기는 콕 눌러 줍고, 청소차를 끌어 길을 쓸어요!', 'Tap the litter, and move the sweeper all over the street!')),
    'narr_2.mp3': voice(lang('맨 앞의 쓰레기를 청소차에 넣어 주세요!', 'Drag the first piece of litter into the truck!')),
    'card_0.mp3': voice(lang('반짝반짝, 멋져요!', 'Shiny and new!')),
    'snd_car_move.mp3': effect('engine', { loud: -24 }), 'snd_pop_trash.mp3': effect('boing'),
    'snd_trash_move.mp3': effect('belt', { seconds: 2.5, loud: -25 }), 'snd_down.mp3': effect('drop'), 'snd_push_trash.mp3': effect('munch'), 'snd_trash_success.mp3': effect('done'),
    'snd_bomb.mp3': effect('bang'),
    'snd_robot.mp3': effect('robot', underWords),

    'op.jpg': picture(1024, 614, marketFromAfar, puddle(640, 470, 1), leafHeap(960, 600, 1.5), leafHeap(40, 610, 1.2),
      scattered(26, { x: 540, y: 380, w: 480, h: 220 }, leaf), scattered(8, { y: 30, w: 1024, h: 160 }, leaf), sparkles(110, 440, 80),
      standing(vehicle('mava'), 330, 470, 1.6, 'drive', 0), standing(kid(), 770, 470, 1, 'wave', 0),
      rows([[590, 430], [665, 448], [920, 420], [900, 530]], (x, y, i) => shadow(x, y + 42, 34) + place(litter[i], x, y))),
    'ed.jpg': picture(1024, 614, marketFromAfar, sparkles(512, 300, 260), standing(vehicle('mava'), 430, 440, 1.4, 'cheer', 0),
      standing(kid(), 700, 440, 0.95, 'wave', 0),
      rows([[70, 400], [215, 400], [140, 440], [815, 400], [955, 400], [885, 440]], (x, y, i) =>
        standing(robot, x, y, 0.85, robotMoves[`${Object.keys(robots)[i]}2`], i % 2 / 2))),
    'sweeper_1_a.json': skeleton(mava, [noMood(together('stand')),
      noMood(together('drive', { broom: { wide: again(5, 1, 0.75) } }, looking('happy', 'open')))],
      { size: 0.85, middle: 55, aside: -30, flip: true, names: { face: '1/face0_0' } }),
    'sweeper_1_c.json': skeleton(vehicle('pelmo'), ['drive'], { size: 0.85, middle: 50, flip: true }),
    'sweeper_1_d.json': skeleton(vehicle('skav'), ['drive'], { size: 0.85, middle: 50, flip: true }),
    'sweeper_2_e2.json': actor(friend('koala'), ['stand', 'cheer'], { at: [134, 448], stands: [160, 570], size: 0.85 }),
    'sweeper_2_d2.json': actor(truck, ['stand', gulp, churn], { at: [564, 409], stands: [660, 560], size: 1.45, names: { face: 'face0_0' } }),
    'sweeper_2_a.json': actor(robot, robotMoves, { at: [912, 437], stands: [912, 560] }),

    'data_item.plist': sheet({
      'sweeper_1_back_1_1.png': picture(1024, 614, market), 'sweeper_1_back_1_2.png': dirtPicture(0, 152),
      'sweeper_1_back_2_1.png': picture(1024, 614, promenade), 'sweeper_1_back_2_2.png': dirtPicture(1, 140),
      'sweeper_1_e.png': picture(130, 130, disc(65, 65, 63, white)),
      ...numbered(n => `sweeper_1_b_${n}.png`, litter.map(one => pivoted(edged(one), { size: [112, 112] }))),
      'sweeper_2_back.png': picture(1024, 614, works), 'sweeper_2_g_1.png': cropped(rail(0)), 'sweeper_2_g_2.png': cropped(rail(1)),
      'sweeper_2_c_1.png': dragArrow, 'sweeper_2_fl.png': pivoted(disc(0, 0, 70, glow('#fff3a8')) +
        star(0, 0, 46, white, {}, { points: 9, inner: 0.6 })),
    }),
    'data_card.plist': sheet({
      'sweeper_1.png': streetCard(market), 'sweeper_2.png': streetCard(promenade),
      ...numbered(n => `robot_${n}.png`, Object.keys(robots).map(name =>
        cardOf(standing(robot, 220, 388, 1.4, robotMoves[`${name}2`], 0), '#d9ecff'))),
    }),
  }),
}
