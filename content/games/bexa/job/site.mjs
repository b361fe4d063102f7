// The building site: a pit is dug, a lift loaded, a tank filled, bricks are fetched, and a bus garage or a castle goes up.
import {
  again, aside, bead, block, both, bounds, box, clockFace, cloud, cream, disc, down, effect, egg, faceOf, filesOf, gold, greens, hill,
  icon, lighter, looking, move, narrated, numbered, oval, picture, pierced, pivoted, place, rod, rounded, rows, scattered, several, shade,
  shadow, shape, sheet, skies, sky, skyline, slab, solid, spares, squash, standing, star, stroke, together, tree, vehicle, voice, white,
  without, withPart,
} from '../../../kit.mjs'
import { actor, cut, glugging, kid, level, oilGauge, rebuilt, sign } from './labour.things.mjs'

const sand = '#f0c987', oil = '#ffb92e'

// ---- the site
const lattice = (x, top, bottom, half, colour) => stroke(`M${x - half} ${top}V${bottom}M${x + half} ${top}V${bottom}`, colour, half / 2.2) +
  stroke(`M${x - half} ${top}` + several(Math.floor((bottom - top) / half / 2), i => `l${i % 2 ? -2 * half : 2 * half} ${2 * half}`),
    colour, half / 3.4)
const crane = (x, y, size) => place(lattice(0, -280, 0, 14, '#ffd98a') + place(lattice(0, -70, 200, 10, '#ffd98a'), 0, -262, { turn: 90 }) +
  block(40, -258, 36, 30, 5, '#c3cbe3') + block(-24, -250, 40, 34, 9, '#ffb39c') + stroke('M-170 -252V-190', '#b9b6cf', 3) +
  block(-214, -190, 88, 14, 4, '#ffb39c'), x, y, { size })
const hoarding = (w, y) => several(Math.ceil(w / 86), i => block(i * 86, y - 62, 84, 64, 6, i % 2 ? '#fffaf0' : '#bfe3f7'))
const site = (ground, time, craneX, w = 1024) => sky(w, ground, skies[time]) + cloud(craneX > 500 ? 180 : 800, 90, 0.8) + cloud(520, 60, 0.5) +
  skyline(w, ground - 30, { tall: 170 }) + crane(craneX, ground - 20, 1) + hoarding(w, ground) +
    box(0, ground, w, 614 - ground, 0, down('#f9e2b5', '#edc88f')) +
  scattered(16, { y: ground + 20, w, h: 580 - ground }, (x, y, near) => oval(x, y, 9 * near, 4 * near, '#dfb779'))
const barrier = (x, y) => place(shadow(0, 0, 70) + both(s => rod(`M${s * 46} 0V-66`, white, 9)) +
  solid(slab(-68, -72, 68, -42, 8), white, spares.warning(-74, -72, 160, 30, '#ff7b6b')), x, y)
const pebbles = (area, count, colour) => scattered(count, area, (x, y, near, i) => solid(egg(x, y, 8 + i % 3 * 4, 6 + i % 2 * 3), colour))

// ---- digging: the ground is cut open, and the earth in the pit sinks
const pit = slab(350, 404, 840, 586, 1, 40)
const pile = solid(`M352 420${'q24 -22 49 -4q24 -14 48 4'.repeat(5)}V584H352Z`, '#a86f45', pebbles({ x: 370, y: 444, w: 450, h: 120 }, 14, '#d9b38c'))
const bank = pierced(`M0 410H1024V614H0Z${slab(354, 410, 836, 582, 1, 40)}`, down('#edc88f', '#d9a66b')) +
  rod('M0 414H348M842 414H1024', '#f9e2b5', 12) + pebbles({ y: 460, w: 330, h: 130 }, 7, '#c99a66') +
    pebbles({ x: 860, y: 460, w: 160, h: 130 }, 3, '#c99a66') +
  icon('bone', 170, 530, 70)
const digging = site(380, 'morning', 760) + shape(pit, down('#e0b27a', '#c48f5e')) + stroke('M354 470H836M354 530H836', '#b9835a', 3, 0.5) +
  icon('gem-stone', 720, 556, 46) + spares.cone(1000, 408, 0.7) + sign(700, 388, 'pick')
// For a pit this deep Tufo has a longer arm, with an elbow.
const hinge = (x, y) => bead(x, y, 7, spares.iron)
const bucket = stroke('M-172 -30l8 8M-184 -25l5 10M-198 -23l1 10', spares.chrome, 7) +
  solid('M-200 -86C-246 -74 -240 -16 -198 -21L-167 -31Z', spares.iron) + bead(-200, -78, 6, spares.chrome)
const longArm = [
  ['arm', { at: [-44, -100], shows: rod('M-44 -100Q-84 -176 -150 -190', '#ffa826', 20) + hinge(-44, -100) }],
  ['stick', { at: [-150, -190], on: 'arm', shows: rod('M-144 -203L-200 -80', '#ffa826', 16) + hinge(-150, -190) }],
  ['clod', { at: [-200, -80], on: 'stick', shows: { none: '', full: solid(egg(-184, -56, 24, 26), '#a86f45') } }],
  ['bucket', { at: [-200, -80], on: 'stick', shows: bucket }],
]
const tufo = longArm.reduce((figure, [name, part]) => withPart(figure, name, part), { ...without(vehicle('tufo'), 'boom', 'shovel'), reach: 520 })
const curl = [0, 50, 10, -60, -70, 0]
const scoop = move(1.3, looking('open', ['o', 'eat', 'open']), {
  arm: { turn: [0, -26, -48, -44, -4, 0] }, stick: { turn: [0, 40, 38, 22, 8, 0] }, bucket: { turn: curl },
  clod: { turn: curl, look: [[0, 'none'], [0.65, 'full'], [1.25, 'none']] }, chassis: { turn: [0, 0, -2, 0, 0] } })

// ---- loading
const deck = (left, right, colour) => solid(rounded(8, [left + 14, 390], [right, 390], [right, 446], [left, 446]), lighter(colour, 0.4)) +
  solid(slab(left - 2, 440, right, 460, 6), colour, spares.warning(left, 440, right - left, 20))
const teskel = rebuilt(vehicle('teskel'), '#2fa3d6', place(spares.tyre(20, '#2fa3d6'), -176, -20) +
  place(place(deck(592, 830, gold), -850, -488), 0, 0, { size: 1 / 1.2 }), 'boom', 'hook', 'wheelL', 'wheelM')
const brick = (x, y, w, h, colour) => solid(slab(x, y, x + w, y + h, 6), colour)
const loads = [
  rows([[-48, 14], [2, 14], [-23, -14], [-23, -42]], (x, y) => brick(x, y, 47, 27, '#f2766b')),
  rows([[-24, 20], [24, 20], [0, -20]], (x, y) => solid(egg(x, y, 24), '#6cc4e8') + disc(x, y, 14, '#3f86b8')),
  rows([16, -10, -36], (y, i) => brick(-52 + i % 2 * 6, y, 98, 25, '#e8b57e')) + stroke('M-26 -36V40M28 -36V40', '#ff7b6b', 5),
  solid('M-34 -42Q0 -32 34 -42Q30 -26 40 -10Q50 40 30 42H-30Q-50 40 -40 -10Q-30 -26 -34 -42Z', cream, box(-50, -6, 100, 28, 0, '#7fd6a8')) +
    star(0, 8, 10, white),
  spares.paintPot(0, 42, 1.1, '#b98cf5'),
]
const softly = { loud: -25 }
// How they land: bricks, pipes, planks, a sack, a pot of paint.
const landing = [
  effect('tumble', { hz: 700, ring: 0.02, ...softly }),
  effect(({ repeat, hit }) => repeat(3, 0.11, i => hit(640 + 90 * i, 0.5, { hard: 0.3 })), softly),
  effect('tumble', { hz: 400, ring: 0.1, ...softly }),
  effect(({ scene, air }) => scene([0, air(0.3, { low: 60, high: 900, swell: [0.2, 1, 0.3, 0.1, 0] })],
    [0.06, air(0.5, { low: 1000, high: 6000, swell: [0.3, 1, 0.4, 0.2, 0] }), 0.15]), softly),
  effect(({ scene, hit }) => scene([0, hit(380, 0.12)], [0.14, hit(1500, 0.1, { hard: 0.3 }), 0.5]), softly),
]
/** The digger's motor, its bucket in the gravel, and what falls out of it. */
const dig = effect(({ scene, known, air, grains, uneven }) => {
  const gravel = { many: 800, low: 1000, high: 6000, ring: 2 }
  return scene([0, known('lorry', { seconds: 1.6, turns: [20, 40, 30, 40, 20] }), 0.8],
    [0.3, grains(0.6, { ...gravel, swell: [0, 1, 0.8, 0.5, 0.1] })], [0.3, air(0.6, { low: 300, high: 5000, swell: [0, ...uneven(12, 0.2), 0] })],
    [1.1, grains(0.5, { ...gravel, swell: [0.2, 1, 0.6, 0.2, 0] })], [1.1, air(0.3, { low: 80, high: 500, swell: [0.3, 1, 0.2, 0] })])
}, softly)
const tower = rows([96, 352], x => lattice(x, -10, 470, 15, '#ff8a5c') + block(x - 28, 466, 56, 20, 6, spares.iron)) +
  block(66, 20, 316, 26, 10, '#ff8a5c') +
  place(spares.pulley(30, gold), 224, 34)
const shell = several(3, floor => block(60, 110 + floor * 110, 330, 16, 5, '#d5cde8') +
  rows([130, 310], x => box(x, 124 + floor * 110, 16, 96, 0, '#e3dcf2')))

// ---- pumping: a tank with a glass front
const tank = slab(24, 400, 598, 562, 16)
const oilLevel = wave => pivoted(shape(`M-280 -64${`q35 ${wave} 70 0t70 0`.repeat(4)}V74H-280Z`, down('#ffdc66', oil)) +
  several(9, i => disc(-240 + i * 60, -20 + (i * 37 + wave * 2 + 40) % 70, 5 + i % 3 * 2, '#fff0b0')), { size: [564, 150] })
const pumping = site(370, 'day', 900) + shadow(790, 548, 200) + spares.drum(90, 398, 0.8) + spares.drum(170, 398, 0.8, '#8fcbff') +
  stroke(tank, '#7f9fd9', 20) + shape(tank, down('#f0faff', '#cfe6f7')) +
  stroke('M540 430h36M552 460h24M540 490h36M552 520h24', '#7f9fd9', 4)
const yarro = withPart(withPart(vehicle('yarro'), 'jet', { at: [-166, -108], under: 'side',
  shows: { off: '', on: rod('M-166 -108V0', oil, 13) } }),
  'pipe', { under: 'side', shows: rod('M-100 -132Q-166 -176 -166 -118', spares.iron, 13) + block(-177, -122, 22, 20, 5, '#ff8433') })
const pump = (length, ...more) => move(length, { body: squash(again(2, 1, 0.96)) }, ...more)

// ---- the bricks under their sand
const bricks = several(4, row => several(9 - 2 * row, i => brick(483 + (i - 4.5 + row) * 70, 353 - row * 68, 68, 66,
  ['#f2766b', '#ffb45e', '#6cc4e8', '#8fd36a', '#b98cf5'][(i + row * 2) % 5])))
const dune = solid('M148 422Q136 340 196 304Q230 230 300 196Q370 120 483 122Q596 120 666 196Q736 230 770 304Q830 340 818 422Z', sand,
  scattered(30, { x: 170, y: 170, w: 630, h: 240 }, (x, y) => stroke(`M${x} ${y}q10 -7 20 0`, '#d9a95e', 4)))
const trailer = rod('M820 500H900', spares.iron, 14) + solid(slab(130, 418, 836, 520, 12, 36), gold,
  stroke(several(7, i => `M${200 + i * 94} 440v56`), '#eea21c', 9)) +
  rows([260, 390, 700], x => place(spares.tyre(54, '#43b85c'), x, 528))
const laden = withPart(vehicle('dravo'), 'bricks', { on: 'tipper', under: 'body',
  shows: place(place(bricks, -483, -420), -88, -141, { size: 0.17 }) })

// ---- the houses. A part is drawn about its own middle, and has its `look` only when it is painted.
const pane = (x, y, r = 24) => shape(slab(x - r, y - r, x + r, y + r, r, 5), down('#e6f7ff', '#9fd6f7'), { line: white, width: 6 }) +
  stroke(`M${x} ${y - r}v${2 * r}`, white, 4)
const pennant = (x, y) => stroke(`M${x} ${y}v-28`, white, 4) + shape(`M${x} ${y - 30}l28 9l-28 9Z`, '#ff5d8e')
const bay = (colour, who) => [slab(-108, -76, 108, 76, 8), colour, shape(slab(-82, -54, 82, 72, 40, 2), '#fff3d6', { line: white, width: 8 }) +
  standing(vehicle(who), 0, 68, 0.56, 'stand', 0)]
const turret = colour => [rounded(5, [-50, 120], [-50, -50], [-62, -50], [0, -140], [62, -50], [50, -50], [50, 120]),
  lighter(colour, 0.4),
  shape('M-60 -50L0 -138L60 -50Z', colour, { line: colour, width: 6 }) + pane(0, -4, 20) + pane(0, 68, 20) + pennant(0, -138)]
const wing = s => [slab(-107, -65, 107, 65, 6), s < 0 ? '#ff9fc4' : '#ffb45e', pane(s * 36, -6) +
  shape(`M${-s * 107} 63V-44Q${-s * 50} -44 ${-s * 50} 14V63Z`,
    '#c98a55', { line: white, width: 5 }) + bead(-s * 94, 18, 6, gold)]
const houses = {
  6: { bare: 'c', painted: 'b', order: [2, 6, 5, 4, 1, 3], at: [[693, 202], [293, 386], [511, 386], [342, 160], [730, 386], [512, 270]],
    parts: [
      [slab(-62, -40, 62, 30, 62, 4), '#8fd36a', icon('oncoming-bus', 0, -2, 48)], bay('#ffb45e', 'bexa'), bay('#2a78d8', 'valo'),
      [rounded(6, [-48, 72], [-48, -30], [-60, -30], [0, -88], [60, -30], [48, -30], [48, 72]), '#ffe08a',
        shape('M-58 -30L0 -86L58 -30Z', '#6cc4e8', { line: '#6cc4e8', width: 6 }) +
        place(clockFace(28, 5), 0, 18)],
      bay('#ff9fc4', 'kelpo'), [rounded(12, [-300, -40], [300, -40], [336, 42], [-336, 42]), '#f2766b',
        several(7, i => star(i * 84 - 252, 0, 17, cream))]] },
  7: { bare: 'b', painted: 'c', order: [2, 1, 6, 5, 3, 4], at: [[405, 400], [272, 345], [513, 165], [619, 400], [758, 345], [512, 269]],
    parts: [
      wing(-1), turret('#6cc4e8'), [rounded(10, [-200, 42], [0, -66], [200, 42]), '#b98cf5', star(0, 2, 22, gold) + pennant(0, -62)], wing(1),
      turret('#8fd36a'),
      [slab(-180, -64, 180, 66, 6), '#ffe9bd', rows([-110, 0, 110], x => pane(x, 0, 30))]] },
}
const painted = ([outline, colour, look]) => solid(outline, colour) + look
const bare = ([outline, colour]) => solid(outline, lighter(colour, 0.3), stroke(several(12, row => `M-340 ${row * 26 - 150}H340` +
  several(14, i => `M${i * 52 - 340 + row % 2 * 26} ${row * 26 - 150}v26`)), shade(colour, 0.2), 2.5))
const planned = ([outline, colour]) => shape(outline, lighter(colour, 0.55), { see: 0.85 }) + stroke(outline, white, 6)
const inBar = (look, part, widest) => {
  const drawing = look(part), { left, top, right, bottom } = bounds(painted(part))
  const size = Math.min(widest / (right - left), 100 / (bottom - top))
  return pivoted(place(place(drawing, -(left + right) / 2, -(top + bottom) / 2), 0, 0, { size }), { size: [widest + 8, 112] })
}
const barWidths = { 6: [[94, 100, 130, 90, 110, 260], [92, 260, 120, 90, 120, 130]],
  7: [[104, 90, 170, 110, 90, 220], [90, 116, 220, 90, 170, 130]] }
const stickers = Object.entries(houses).flatMap(([set, house]) => house.parts.flatMap((part, i) => {
  const name = letter => `heavy_${set}_${letter}_${i + 1}.png`, second = house.parts[house.order[i] - 1]
  return [[name('a'), pivoted(planned(part))], [name(house.bare), pivoted(bare(part))], [name('f'), inBar(bare, part, barWidths[set][0][i])],
    [name(house.painted), pivoted(painted(second))], [name('g'), inBar(painted, second, barWidths[set][1][i])]]
}))
const built = ({ at, parts }) => rows(at, (x, y, i) => place(painted(parts[i]), x, y))
const park = sky(1024, 460, skies.evening) + cloud(150, 130, 0.8, '#ffe9ee') + cloud(860, 170, 0.6, '#ffe9ee') +
  hill(1024, 614, 360, greens.haze, { swing: 30 }) +
  tree(60, 420, 1.6) + tree(960, 420, 1.4, '#ffb3c7') + hill(1024, 614, 430, greens.near, { swing: 6 }) + shadow(515, 466, 330)

const hardHat = solid('M-64 -206Q-64 -282 0 -282Q64 -282 64 -206Q0 -232 -64 -206Z', gold, stroke('M0 -286V-214', cream, 13)) +
  rod('M-76 -202Q0 -236 76 -202', gold, 11)
const worker = slot => withPart(kid(slot), 'hardHat', { on: 'head', shows: hardHat })
const builder = (at, stands, size, does) => actor(worker('face0_0'), does, { at, stands, size })
const watching = (name, at, x, flip) => actor(vehicle(name), ['stand', 'cheer'], { at, stands: [x, 484], size: 0.68, flip })
const calm = together('stand', { mood: { look: ['smile'] } })

export default {
  game: [0, 3],
  tile: standing(vehicle('tufo'), 68, 94, 0.35, 'stand', 0) + spares.cone(22, 98, 0.34),
  files: lang => ({
    'title.mp3': voice(lang('영차영차 중장비!', 'The big builders!')),
    ...narrated({
      opText: lang('힘센 중장비가 모였어요.\n함께 집을 지어 볼까요?', "The big machines are here.\nLet's build together!"),
      edText: lang('우리가 함께 지었어요!', 'Look what we built together!'), opVal: faceOf(580, 480, 0.95), edVal: faceOf(900, 500, 0.85),
    }),
    'narr_1.mp3': voice(lang('굴착기를 눌러서 땅을 파 주세요!', 'Tap the digger to dig a big hole!')),
    'narr_2.mp3': voice(lang('짐을 끌어서 트럭에 실어 주세요!', 'Drag everything onto the truck!')),
    'narr_3.mp3': voice(lang('유조차를 꾹 눌러서 기름을 채워요!', 'Press and hold the tanker to fill the tank!')),
    'narr_4.mp3': voice(lang('모래를 문질러서 벽돌을 찾아 주세요!', 'Rub the sand away to find the bricks!')),
    'narr_6.mp3': voice(lang('조각을 끌어다 붙여서 집을 지어요!', 'Drag each piece to its place, and build the house!')),
    'snd_lumio_1.mp3': aside(lang('영차!', 'Heave ho!'), 'tufo'), 'snd_lumio_2.mp3': aside(lang('푹푹!', 'Dig, dig!'), 'tufo'),
    'snd_dig.mp3': dig, ...numbered(n => `snd_load_${n}.mp3`, landing),
    'snd_lumio_success.mp3': voice(lang('다 팠다!', 'What a deep hole!'), 'tufo'),
    'snd_teskel_move.mp3': effect('lorry', { seconds: 3, loud: -25 }), 'snd_teskel_success.mp3': voice(lang('올라간다!', 'Up it goes!'), 'teskel'),
    'snd_yarro_oil.mp3': glugging, 'snd_yarro_success.mp3': voice(lang('가득 찼어!', 'Full to the top!'), 'yarro'),
    'snd_dravo_power.mp3': voice(lang('힘센 내가 벽돌을 나를게!', 'I\'m strong! I\'ll bring the bricks!'), 'dravo'),
    'snd_dravo_move.mp3': effect('lorry', { seconds: 2.6, loud: -25 }), 'snd_dravo_good.mp3': voice(lang('벽돌 도착!', 'Here are the bricks!'), 'dravo'),
    'snd_sticker_1.mp3': voice(lang('우아, 정말 멋지다!', 'Wow, that looks great!'), 'vrinn'),

    'op.jpg': picture(1024, 614, site(380, 'morning', 620), standing(vehicle('tufo'), 280, 480, 1.5, 'wave', 0),
      place(standing(vehicle('dravo'), 0, 0, 1.2), 840, 470, { flip: true }), standing(worker(), 580, 480, 0.95, 'wave', 0),
      spares.cone(70, 570), barrier(950, 590)),
    ...filesOf(['ed.jpg', 'ed_2.jpg'], (name, i) => ({ [name]: picture(1024, 614, park, built(houses[6 + i]),
      standing(vehicle('tufo'), 130, 510, 0.8, 'cheer', 0), standing(worker(), 900, 500, 0.85, 'wave', 0)) })),
    'heavy_1_back.png': picture(1024, 614, digging),
    'heavy_2_back.png': picture(1024, 614, site(380, 'day', 700), shell, spares.cone(560, 400, 0.6)),
    'heavy_3_back.png': picture(1024, 614, pumping),
    'heavy_4_back.png': picture(1300, 614, site(440, 'day', 1150, 1300), shadow(483, 580, 370), shadow(1014, 580, 170), sign(60, 470, 'brick')),
    'heavy_5_back.png': picture(1024, 614, site(400, 'evening', 760), barrier(640, 450), sign(980, 450, 'house')),
    'heavy_6_back.png': picture(1024, 614, site(420, 'day', 960), shadow(512, 464, 350)), 'heavy_7_back.png': picture(1024, 614, park),

    'heavy_1_b.json': actor(tufo, [together('stand', { bucket: { turn: [0, 0, 0, 0, 28, 0, 28, 0] } }), scoop,
      together('cheer', { bucket: { turn: again(2, 0, 40) } })], { at: [231, 258], stands: [216, 412], size: 1.6, flip: true }),
    'heavy_1_c.json': builder([905, 325], [905, 412], 0.9, [calm, 'hop']),
    'heavy_2_a.json': actor(teskel, [move(1, { body: { lift: [0, 6, 0] } }), 'drive', level('wave')],
      { at: [839, 311], stands: [850, 488], size: 1.2 }),
    'heavy_2_e.json': builder([941, 371], [470, 424], 0.6, [calm, 'cheer']),
    'heavy_3_c.json': actor(yarro, [together('stand', { all: { lift: [0, 0, 0, 0, 12, 0, 12, 0] } }), pump(0.4, looking('open', 'o')),
      pump(0.6, looking('happy', 'open'), { jet: { look: ['on'], wide: again(3, 1, 0.7) } }),
      pump(0.4), 'cheer'], { at: [692, 381], stands: [800, 548], size: 1.5 }),
    'heavy_3_d.json': builder([392, 304], [330, 394], 0.64, { 1: calm, 3: 'cheer' }),
    'heavy_4_a.json': actor(vehicle('dravo'), ['call'], { at: [1216, 345], stands: [1004, 582], size: 1.35, flip: true }),
    'heavy_5_a.json': actor(laden, ['drive', level('wave')], { at: [0, 325], stands: [50, 530], size: 1.9 }),
    'heavy_5_c.json': builder([836, 464], [856, 556], 1.05, [calm, 'cheer']),
    'heavy_6_d.json': watching('vrinn', [917, 420], 930, true), 'heavy_6_e.json': watching('pumbo', [114, 390], 86, false),
    'heavy_7_d.json': watching('vrinn', [123, 414], 110, false), 'heavy_7_e.json': watching('tufo', [915, 412], 904, true),

    'data_item.plist': sheet({
      'heavy_1_a_1.png': cut(pile, 595, 495), 'heavy_1_d_1.png': picture(1024, 206, place(bank, 0, -408)),
      'heavy_2_c_1.png': cut(deck(104, 346, '#ff8a5c') + stroke('M120 392V-20M330 392V-20', spares.iron, 4), 224, 455),
      'heavy_2_c_2.png': cut(tower, 224, 241),
      ...numbered(n => `heavy_2_d_${n}.png`, loads.map(one => pivoted(one, { size: [116, 110] }))),
      'arrow_pink.png': pivoted(place(spares.arrow('#ff5d9e'), -80, 40)),   // over the empty bed
      ...numbered(n => `heavy_3_a_${n}.png`, [14, -14, 0].map(oilLevel)), ...oilGauge(n => `heavy_3_e_${n}.png`),
      'heavy_3_b.png': picture(1024, 66, box(0, 8, 1024, 58, 0, down('#edc88f', '#e0b477')),
        solid(slab(8, 4, 614, 34, 10), gold, spares.warning(8, 4, 610, 30))),
      'heavy_4_c_1.png': cut(bricks, 483, 279, { size: [690, 320] }), 'heavy_4_c_2.png': cut(dune, 483, 279),
      'heavy_4_b_1.png': cut(trailer, 482, 515),
      'heavy_5_b.png': cut(spares.cone(70, 600, 0.8) + spares.cone(600, 596, 0.8), 339, 511),
      ...Object.fromEntries(stickers),
    }),
  }),
}
