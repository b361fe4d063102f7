// The bear song's way home, deep in the autumn wood, and the toys that roll along it.
import {
  arch, awning, bead, block, both, box, bush, cream, disc, door, down, egg, fence, flower, foliage, gold, hill, icon, lilyPad, mix,
  mushroom, oval, pane, place, plump, puffs, recoloured, reeds, rock, rod, rounded, rows, scattered, several, shade, shadow, shape, slab,
  solid, stagecraft, star, stroke, tree, tuft, white, wood,
} from '../../../kit.mjs'

export const autumn = ['#ffb45c', '#ff9470', '#ffd666']
const honey = '#ffc23c', bark = '#b9805c', moss = '#9cc85c', earth = ['#f3d6a0', '#fbe6bc']

export const leaves = (count, area) => scattered(count, area, (x, y, near, i) =>
  place(shape('M-12 0Q0 -11 12 0Q0 11 -12 0Z', autumn[i % 3]) + stroke('M-15 0H7', '#c9854a', 1.5), x, y, { size: near, turn: i * 67 }))
export const honeyPot = (x, y, size = 1) => place(shadow(0, 0, 40) + solid('M-28 -62H28Q52 -30 28 0H-28Q-52 -30 -28 -62Z', '#e8895a',
  box(-20, -38, 40, 24, 8, cream), icon('honeybee', 0, -26, 22)) + solid(slab(-33, -72, 33, -58, 7), '#f0a070') +
  plump('M-28 -72H28Q32 -58 20 -56Q18 -40 10 -54Q-4 -52 -10 -58Q-18 -44 -22 -58Q-32 -60 -28 -72Z', honey, 1.5), x, y, { size })
export const hive = (x, y, cord = 30) => place(stroke(`M0 ${2 - cord}V2`, '#b9835a', 4) + several(4, i =>
  solid(slab(-[20, 31, 34, 25][i], i * 17, [20, 31, 34, 25][i], i * 17 + 22, 11), honey)) + disc(0, 46, 8, '#9a6238'), x, y) +
  icon('honeybee', x - 62, y + 40, 32, { turn: 10 })

// ---- the toys: all wooden, about 150 points long, and rolling to the left on the origin's line
const [red, blue, green, plum] = ['#f4574f', '#3f9cf0', '#3cbf7a', '#9a6fe8']
const wheels = (colour, r, ...xs) => rows(xs, x => bead(x, -r, r, colour) + disc(x, -r, r * 0.36, cream))
const eye = (x, y) => disc(x, y, 8, white) + disc(x - 2, y, 5, '#33223f') + disc(x - 3, y - 2, 1.6, white)
const key = (x, y, turn) => place(rod('M0 6V-14', gold, 6) + both(s => disc(s * 10, -21, 8, 'none', { line: '#f5b01e', width: 6 })), x, y, { turn })
const trolley = (colour, onIt) => onIt + block(-58, -30, 116, 14, 7, wood) + wheels(colour, 15, -36, 36)

const ball = solid(egg(0, -54, 53), white,
  shape('M0 -110Q-46 -54 0 2H-60V-110Z', red), shape('M0 -110Q46 -54 0 2H60V-110Z', blue), star(0, -54, 16, gold))
const car = key(50, -62, 40) +
  solid(rounded(18, [-68, -14], [-68, -56], [-38, -60, 4], [-24, -98], [32, -98], [46, -60, 4], [66, -54], [66, -14]), red,
    box(-20, -88, 50, 28, 10, '#d6f4ff'), disc(-60, -44, 8, '#fff3b0')) +
  wheels(blue, 18, -36, 36)
const engine =
  solid('M-46 -70L-54 -108H-22L-30 -70Z', gold) +                                                // its funnel, boiler and cab
  solid(slab(-66, -76, 20, -24, 22), green, box(-20, -80, 9, 60, 0, gold)) +
  solid(slab(10, -102, 64, -22, 6), red, box(23, -90, 28, 26, 7, '#d6f4ff')) + block(2, -112, 70, 15, 7, blue) +
  wheels(plum, 15, -44, -10) + wheels(plum, 24, 38)
const duck = trolley(red,
  solid('M-40 -52Q-30 -76 10 -68Q40 -64 60 -86Q66 -30 4 -30Q-40 -28 -40 -52Z', '#ffd21f', stroke('M-4 -54q16 18 36 -4', '#f0a01e', 5)) +
  solid(egg(-58, -86, 15, 8), '#ff7a2e') + solid(egg(-28, -92, 26), '#ffd21f') + eye(-34, -97))   // beak and head
const elephant = trolley(gold,
  rod('M-44 -72Q-68 -62 -66 -92', blue, 14) +                                                    // trunk
  solid(rounded(26, [-30, -100], [58, -100], [58, -30, 4], [32, -30, 4], [28, -48, 8], [0, -48, 8], [-4, -30, 4], [-30, -30, 4]), blue) +
  solid(egg(-28, -84, 28), blue) + solid(egg(-4, -82, 16, 23), '#ffb3d1') + eye(-36, -90))       // head and ear
const ladybird = key(26, -80, 24) +
  solid(egg(-50, -38, 23), '#6b5a9e') + eye(-56, -42) +
  solid('M-42 -18Q-46 -88 12 -88T66 -18Z', red, rows([[-14, -56], [18, -68], [14, -38], [44, -46]], (x, y) => disc(x, y, 9, '#6b5a9e'))) +
  wheels(gold, 14, -18, 42)
const tortoise = trolley(blue,
  solid(egg(-52, -66, 19, 17), '#a8dc5c') + eye(-56, -70) +
  solid('M-40 -30Q-42 -102 10 -102T60 -30Z', green,
    stroke('M-10 -74L10 -84L30 -74V-54L10 -44L-10 -54ZM10 -84V-102M-10 -54L-36 -42M30 -54L56 -42', '#c9f0a0', 4)))
const mouse = stroke('M48 -34Q76 -40 66 -76', '#ff8fb5', 5) + key(22, -78, 16) +                 // tail
  solid('M-68 -30Q-30 -84 14 -82Q58 -78 56 -18H-56Z', plum) + bead(-66, -30, 7, '#ff6f9c') +     // body and nose
  bead(-16, -78, 21, plum) + disc(-16, -78, 12, '#ffc4dc') + eye(-40, -46) +
  wheels(gold, 14, -26, 32)
const horse = trolley(green,
  rod('M42 -76Q64 -76 60 -48', gold, 9) + rod('M-20 -64L-28 -34M32 -64L38 -34', '#ff7d9c', 13) + // tail and legs
  solid(egg(6, -70, 42, 21), '#ff7d9c', box(-6, -94, 28, 28, 10, blue)) +
  rod('M-30 -122Q-8 -114 -10 -90', gold, 12) +                                                   // mane
  solid(rounded(12, [-42, -74], [-42, -90, 3], [-70, -88], [-66, -106], [-28, -128], [-12, -76]), '#ff7d9c') + eye(-40, -108))
const drum = trolley(plum,
  solid('M-56 -100H56V-32H-56Z', blue, stroke('M-50 -92L-26 -40L0 -92L26 -40L50 -92', white, 4)) +
  rows([-106, -44], y => block(-61, y, 122, 15, 7, red)) +
  both(s => rod(`M${s * 44} -110L${s * 12} -122`, wood, 6) + bead(s * 10, -122, 7, gold)))       // sticks
export const toys = [ball, car, engine, duck, elephant, ladybird, tortoise, mouse, horse, drum]

// ---- the way. Each stretch is 1024 points long and joins any other; the runner's three lanes lie on its bare earth.
const edge = (y, colours, from) => hill(1024, 614, y, colours, { swing: 9, waves: 2, from })
const oak = (x, w, ...marks) => shadow(x, 218, w * 1.1) +
  place(solid(`M${-w} 220Q${-w / 2} 200 ${-w / 2} 130Q${-w / 2} 60 ${-w} -10H${w}Q${w / 2} 60 ${w / 2} 130` +
    `Q${w / 2} 200 ${w} 220Q${w / 2} 228 ${w / 4} 216Q0 232 ${-w / 4} 216Q${-w / 2} 228 ${-w} 220Z`, bark,
    stroke(`M${-w / 4} 60q6 30 0 60M${w / 4} 130q-4 30 4 60`, shade(bark, 0.6), 4)) + marks.join(''), x, 0)
const hollow = oval(0, 138, 24, 30, '#7a4f48', { line: '#d9a478', width: 6 }) + icon('owl', 0, 144, 46)
const mouseDoor = place(door(38, 56, '#7fc4c0'), 0, 222) + pane(0, 126, 26, 26, { round: 13, lit: true })
const fern = (x, y, size) => place(rows([-56, -26, 4, 32, 60], turn => place(several(5, i =>
  oval(0, -14 - i * 10, 12 - i * 2, 6, i % 2 ? '#6fae54' : '#82c060')), 0, 0, { turn })), x, y, { size })
const pumpkin = (x, y, size) => place(shadow(0, 0, 44) + rod('M0 -50q0 -12 8 -16', '#6fae54', 7) +
  both(s => solid(egg(s * 19, -27, 24, 27), '#ff9a3c')) + solid(egg(0, -27, 19, 29), '#ffab4a'), x, y, { size })
const log = (x, y) => place(shadow(0, 0, 100) + solid(slab(-96, -52, 90, 0, 20), bark, stroke('M-70 -22h60M10 -14h50', shade(bark, 0.6), 3.5),
  shape(puffs([[-60, -54, 20], [-30, -56, 24], [0, -58, 16]]), moss)) + solid(egg(84, -26, 19, 26), '#ffe0ad',
    oval(84, -26, 10, 15, 'none', { line: '#d9a478', width: 3 })) + mushroom(34, -48, 0.8), x, y)
const skep = (x, y) => place(stagecraft.stump(0, 0), x, y, { size: 0.55 }) + hive(x, y - 112, 0)
const canopy = seed => several(9, i => place(foliage([[-44, 0, 44], [40, -4, 42], [0, 18, 44]], autumn[i % 8 % 3]), i * 128,
  i % 8 ? (i * 5 + seed) % 3 * 12 - 22 : 0))
const depths = seed => box(0, 0, 1024, 230, 0, down('#ffd08a', '#fff3cf')) +
  recoloured(several(8, i => tree(84 + i * 122, 192, 1.5 + (i + seed) % 3 * 0.2, autumn[(i + seed) % 3])), far => mix(far, '#ffeec4', 0.62)) +
  edge(180, ['#cfdc84', moss], 0) + rows([200, 620], x => shape(`M${x} 0h60l130 230h-120Z`, white, { see: 0.22 }))
const paw = (x, y) => place(oval(0, 0, 9, 8, '#e3c08c') + rows([[13, -7], [16, 0], [13, 7]], (a, b) => disc(a, b, 3.4, '#e3c08c')), x, y)
const island = (x, y, w, n) => plump(egg(x, y + 2, w, 17) + egg(x - w / 4, y - 8, w / 2, 17) + egg(x + w / 3, y + 10, w / 2, 15), '#b4d470') +
  leaves(7, { x: x - w, y: y - 6, w: 2 * w, h: 24, seed: n + 1 }) +
  [fern(x - 30, y + 6, 0.75) + rock(x + 30, y + 6, 0.7, '#d9c8c0'), mushroom(x - 30, y + 2, 0.9, '#e8a060') + tuft(x + 20, y + 2, 1.2, '#82b04e'),
    flower(x - 24, y + 4, 0.8) + flower(x + 4, y + 6, 0.65) + tuft(x + 40, y + 4, 1.1, '#82b04e')][n % 3]
const brook = x => shape(`M${x - 30} 190Q${x - 80} 300 ${x - 56} 400T${x - 120} 620` +
  `H${x + 100}Q${x + 110} 480 ${x + 84} 400Q${x + 64} 260 ${x + 10} 214Q${x - 6} 200 ${x + 20} 186Z`,
  down('#a8e8f0', '#5cc0e8'), { line: '#b4d470', width: 12 }) + lilyPad(x + 10, 346) + lilyPad(x - 10, 478, 1.2) + reeds(x + 104, 480, 0.8) +
  rows([[250, 92], [376, 118], [506, 144]], (y, half) => box(x - half, y + 50, 2 * half, 16, 8, '#2a6a9a', { see: 0.2 }) +
    several(8, i => block(x - half + i * half / 4, y - 4 * Math.sin(i * Math.PI / 7), half / 4 - 2, 62, 6, i % 2 ? wood : '#f0c48e', 7)))
const sights = [
  oak(150, 76, mouseDoor) + log(470, 222) + oak(800, 60) + hive(900, 80, 50) + fern(690, 224, 1) + mushroom(280, 224, 1.6),
  oak(190, 62) + fern(310, 222, 1) + oak(850, 80, hollow) + reeds(590, 226, 1.2) + rock(430, 224, 1.2, '#d9c8c0'),
  oak(120, 56) + rows([330, 470, 610], x => skep(x, 222)) + oak(860, 72, mouseDoor) + honeyPot(720, 224, 0.6),
  oak(240, 84, hollow) + fence(420, 210, 9, 0.9, cream) + pumpkin(480, 226, 1) + pumpkin(570, 228, 0.7) + pumpkin(670, 226, 1.1) + oak(880, 58),
]
const undergrowth = i => edge(588, [moss, '#74ac4c'], 2) + fern(110 + i % 2 * 60, 626, 1.3) + mushroom(250, 614, 1.5) + mushroom(290, 618, 1) +
  (i % 2 ? pumpkin(760, 626, 0.9) : log(720, 630)) + bush(900, 630, 1.1, { leaves: autumn[i % 3] })
const dapples = seed => scattered(9, { x: 90, y: 270, w: 840, h: 280, seed: seed + 3 }, (x, y, near, i) =>
  rows([[0, 0, 62], [44, 14, 40], [-40, 12, 34]], (dx, dy, r) =>
    oval(x + dx, y + dy, r * near, r * near * 0.3, i % 2 ? '#fff0d0' : '#efcf98')))
const ground = i => edge(232, earth, 1) + dapples(i) + several(6, n => paw(90 + i % 3 * 40 + n * 42, 274 + i % 3 * 129 + n % 2 * 20)) +
  scattered(16, { x: 20, y: 260, w: 980, h: 300, seed: i + 7 }, (x, y, near) => oval(x, y, 9 * near, 4 * near, '#e8c894')) +
  leaves(22, { x: 20, y: 250, w: 980, h: 320, seed: i + 2 })
export const stretch = i => depths(i) + ground(i) + (i % 3 === 1 ? brook(512) : island(520, i % 2 ? 338 : 468, 110, i + 2)) +
  island(170 + i % 2 * 40, i % 2 ? 468 : 338, 130, i) + island(850, i % 2 ? 342 : 464, 120, i + 1) + sights[i % 4] + canopy(i) +
  undergrowth(i)

/** The bears live in the oldest oak. */
export const den = (x, y, size) => place(shadow(0, 0, 170) +
  solid('M-170 0Q-112 -30 -112 -130Q-112 -230 -170 -330H170Q112 -230 112 -130Q112 -30 170 0Q0 14 -170 0Z',
    bark, stroke('M-84 -60q8 -40 0 -70M88 -50q-8 -30 0 -60M-10 -230q8 -30 0 -60', shade(bark, 0.6), 5)) + arch(108, 128, '#ffe0ad') +
  door(88, 116, '#6fbf9a') +
  place(awning(130, '#ff8a6b', 5), 0, -150) + both(s => pane(s * 62, -196, 42, 42, { round: 21, lit: true })) +
  rows([[-150, -310, 1], [150, -310, 2], [0, -330, 0]], (dx, dy, n) =>
    place(foliage([[-54, 0, 54], [54, 0, 52], [0, -30, 60], [0, 20, 48]], autumn[n]), dx, dy)), x, y, { size })
// The child ends on the round mat, beside the door.
export const homestead = depths(5) + ground(5) + island(200, 340, 130, 0) + oak(150, 60) + fence(300, 216, 7, 0.9, cream) + canopy(5) +
  den(670, 300, 1) +
  oval(895, 306, 104, 30, '#ffb3b3') + oval(895, 306, 90, 23, 'none', { line: white, width: 4 }) + pumpkin(490, 300, 0.8) +
  honeyPot(984, 356, 0.8) + honeyPot(940, 384, 0.6) + undergrowth(5)
