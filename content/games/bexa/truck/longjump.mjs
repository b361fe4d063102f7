// The long jump at the fair: in the big tent a truck gets tyres, stickers, fuel and oil, and then it flies.
import {
  again, alive, around, ball, bead, blink, block, both, box, cardOf, contour, cutOut, daisy, disc, down, each, effect, egg, gold, heart,
  icon, lighter, looking, move, named, only, onWheels, oval, picture, pivoted, place, posed, rod, rounded, rows, several, shade, shadow,
  shape, shapeFile, sheet, skeleton, slab, solid, spares, standing, star, stroke, sway, thing, together, tune, twinkle, tyres, underWords,
  voice, white, without, withPart, words,
} from '../../../kit.mjs'
import {
  balloons, bigTop, booths, distance, fairground, gay, heightAt, level, milestone, pedestal, rampEnd, rampFoot, rampPicture, roadTile,
  scoreBoard, verge,
} from './longjump.fair.mjs'
import { chequeredFlag, confetti, ramp, trophy, truckFrame } from './truck.arena.mjs'
import {
  beckoning, bouncing, coilSpring, flame, giantTyre, grounded, hand, inviting, monster, truck, truckMeasures, truckMoves, truckPortrait,
} from './truck.art.mjs'
import { finishShow } from './truck.finish.mjs'

const { idle, drive, fly, cheer } = truckMoves
const { chrome, iron, rubber } = spares, { axles, tyre: radius } = truckMeasures
const up = (x, y) => [x, 614 - y], amber = '#ffb52e'

// ---- the two trucks, on four kinds of tyres ------------------------------------------------------------------------------------
const hubcap = (r, colour, sign) => giantTyre(r, colour) + disc(0, 0, r * 0.68, ball(lighter(colour, 0.3), shade(colour, 0.15))) + sign
const tyreKinds = [
  r => hubcap(r, '#4f9ff5', star(0, 0, r * 0.46, '#ffe97f')),
  r => hubcap(r, '#ff7fae', heart(0, 0, r * 0.42, white)),
  r => hubcap(r, '#4fcf8a', daisy(0, 0, r * 0.5)),
  r => hubcap(r, '#ffa826', shape(rounded(r / 20, ...[[2, -11], [-7, 2], [-1, 2], [-3, 11], [7, -3], [1, -3]].map(p =>
    p.map(n => n * r / 20))), white)),
]
const pair = (kind, size) => each(axles, x => place(tyreKinds[kind](radius), x * size, 0, { size }))
const shod = figure => ({ ...figure, slots: figure.slots.map(slot => !/^wheel/.test(slot.name) ? slot : { ...slot,
  looks: named(tyreKinds, (draw, i) => [`kind${i}`, place(draw(radius), axles[+(slot.name === 'wheelR')], -radius)]) }) })
const onTyres = (kind, does) => together(does, { wheelL: { look: [`kind${kind}`] }, wheelR: { look: [`kind${kind}`] } })
const onEachKind = (...moves) => tyreKinds.flatMap((_, kind) => moves.map(does => onTyres(kind, does)))

// Jorb has a tall cart on his back, so that there is room for stickers.
const cart = solid(slab(-120, -238, 26, -134, 16), '#ffe3b0', stroke('M-122 -204H28M-122 -169H28', '#f2c684', 2.5)) +
  block(-126, -246, 150, 15, 7, '#e8505f')
const unshod = [withPart(truck('jorb'), 'cart', { shows: cart, under: 'body' }), truck('valo')]
const trucks = ['jorb', 'valo'].map((name, i) => [name, shod(unshod[i])])
const [[, jorb], [, valo]] = trucks

const still = (length, eyes, mouth) => move(length, looking(eyes, mouth), { mirror: { turn: sway(12) } })
const hopping = together(cheer, { chassis: { turn: [0] }, shadow: { see: [1, 1, 0, 0, 0, 1, 1] } })
const tray = h => picture(1024, h, box(0, 0, 1024, h + 30, 26, '#9d97ec'), box(0, 0, 1024, 9, 4, gold))
const jack = (x, top, floor) => shadow(x, floor, 96) + stroke(`M${x - 44} ${floor - 14}L${x + 44} ${(top + floor) / 2}L${x - 44} ${top + 8}M${x + 44} ${floor - 14}` +
  `L${x - 44} ${(top + floor) / 2}L${x + 44} ${top + 8}`, '#ff8a5c', 13) + block(x - 72, floor - 20, 144, 22, 9, iron) +
    block(x - 56, top - 4, 112, 18, 8, iron)

// ---- worn tyres: the truck from the front, up on a jack ---------------------------------------------------------------------------
// They hang askew, so that their sides are seen: half the tread is gone, a plaster holds a crack, and a nail lets the air out.
const axleY = 380, hubs = [255, 780], worn = '#7d76a0'
const lugs = (x, colour) => each([0, 1, 2, 4, 5, 8, 9, 10, 12, 13, 15], i =>
  place(block(-19, -140, 38, 36, 10, colour), x, 0, { turn: i * 22.5 }))
const plaster = both(s => place(block(-38, -13, 76, 26, 12, '#ffc2d8'), 0, 0, { turn: s * 38 })) + box(-9, -9, 18, 18, 4, '#ff8fb5')
const wornTyre = (side, drop) => place(`<g transform="scale(0.8 1)">${
  lugs(-36, shade(worn, 0.45)) + solid(slab(-162, -126, 150, 126, 126), shade(worn, 0.3)) +
  lugs(24, shade(worn, 0.12)) + solid(egg(24, 0, 126), worn) + disc(24, 0, 78, '#4d4568') + bead(24, 0, 69, '#d9905f') +
  bead(24, 0, 50, '#dcd6e8') + place(around(5, disc(0, -33, 7, iron)), 24, 0) + star(24, 0, 19, '#c47a4c') +
  stroke('M-30 84l14 8l-4 14l16 6M104 -50l14 -2l4 -14M-74 -20l12 8l-6 14', '#4d4568', 5)}</g>` +
  place(plaster, 4, -96, { turn: -12 }) + rod('M96 52l34 18', chrome, 7) + rod('M136 59l-11 22', chrome, 8) +
  stroke('M128 36q14 -4 18 -18M146 50q14 0 22 -10M112 88q4 14 16 20', white, 5), 0, drop, { flip: side < 0 })
const underside = rod(`M${hubs[0]} ${axleY}H${hubs[1]}`, iron, 26) +
  both(s => place(coilSpring(104, '#ff7a45', 19), 512 + s * 92, axleY - 6, { turn: s * -12 })) +
  bead(512, axleY, 36, chrome) + place(around(6, disc(0, -22, 4, iron)), 512, axleY) +
  each(hubs, x => bead(x, axleY, 44, chrome) + place(around(5, bead(0, -27, 7, gold)), x, axleY) + bead(x, axleY, 12, iron))

// What is seen around the cab: the load behind it, a mudguard over each tyre, and the bumper.
const loads = [
  solid(slab(-78, -232, 78, -136, 14), '#ffe3b0', stroke('M-80 -200H80M-80 -168H80', '#f2c684', 2.5)) +
    block(-84, -240, 168, 14, 7, '#e8505f'),
  solid(slab(-72, -240, 72, -136, 30, 10), '#fff3e0', box(-80, -184, 160, 60, 0, '#8f6fe0')) +
    block(-40, -274, 50, 28, 8, '#ff8f7a') + bead(28, -261, 15, '#5fd9ac') + rod('M-52 -256v10H52v-10', iron, 4),
]
const mudguards = colour => both(s => place(solid('M40 -182H86Q106 -200 152 -200Q212 -200 226 -146Q224 -136 212 -140' +
  'Q196 -172 152 -172Q104 -172 92 -132H40Z', colour) + bead(72, -158, 10, amber), 0, 0, { flip: s < 0 }))
const bumper = rod('M-88 -126H88', chrome, 17) + block(-24, -137, 48, 23, 7, gold) + star(0, -125, 8, white)
function fromTheFront(figure, i) {
  const aside = [66, 64][i], cab = only(figure, 'body', 'eyes', 'mouth', 'mirror', ...figure === jorb ? ['hat'] : [])
  const whole = withPart(withPart(cab, 'load', { under: 'mirror', shows: place(loads[i] + mudguards(['#e8505f', '#8f6fe0'][i]), aside, 0) }),
    'bumper', { shows: place(bumper, aside, 0) })
  return skeleton(whole, [together(idle, looking(blink(1.6, 'sad'), 'o'), bouncing(again(2, 0, -2))),
    together(still(0.7, 'wide', 'o'), bouncing([0, 8, -4, 0])), together(still(0.6, 'happy', 'open'), bouncing([0, 7, 0]))],
    { size: 1.7, aside, middle: 124 })
}

// ---- new tyres: from the side, with two empty rings ------------------------------------------------------------------------------
const rings = each(axles, x => disc(x, -radius, radius - 2, '#6f6a94', { see: 0.4 }) +
  place(around(12, stroke(`M-7 ${3 - radius}h14`, white, 6)), x, -radius) + bead(x, -radius, 15, chrome))
const waitingForTyres = figure => skeleton(withPart(without(figure, 'wheelL', 'wheelR'), 'rings', { on: 'all', shows: { rings, none: '' } }),
  [together(idle, { rings: { see: again(2, 1, 0.7) } }), together(still(0.5, 'wide', 'open'), bouncing([0, 5, 0])),
    together(still(0.6, 'happy', 'open'), bouncing([0, 12, 0]), { rings: { look: ['none'] } })],
  { size: 1.3, aside: 53 / 1.3, middle: radius + 143 / 1.3 })

// ---- stickers -------------------------------------------------------------------------------------------------------------------
// The game shrinks the close-up about a point; the smaller trucks stand where that brings it.
const closeUp = { x: 630, ground: 715, size: 2.5 }
const stickers = ['star', 'red-heart', 'rainbow', 'fire', 'rocket', 'lady-beetle', 'strawberry', 'sun-with-face']
const sticker = (name, r) => disc(0, 2, r, '#5a4470', { see: 0.2 }) + disc(0, 0, r, white) + icon(name, 0, 0, r * 1.5)
const posing = figure => skeleton(without(figure, 'wheelL', 'wheelR', ...figure === jorb ? ['hat'] : []),   // it would be cut off
  [still(2.4, blink(1.6), 'smile'), still(0.5, 'wide', 'o'), still(0.8, 'happy', 'open'), still(0.8, ['happy', 'wink', 'happy'], 'open')],
  { size: closeUp.size, aside: (514 - closeUp.x) / closeUp.size, middle: (closeUp.ground - 302) / closeUp.size })

// ---- fuel -----------------------------------------------------------------------------------------------------------------------
const atPump = { size: 1.33, aside: -(closeUp.x - 512) * 0.558 / 1.33, middle: 186 / 1.33 }
const drop = (r, colour) => solid(`M0 ${-r * 1.5}Q${r * 1.1} ${-r * 0.2} ${r} ${r * 0.3}A${r} ${r} 0 0 1 ${-r} ${r * 0.3}Q${-r * 1.1} ${-r * 0.2} 0 ${-r * 1.5}Z`, colour)
const fuelPump = shadow(868, 558, 130) + rod('M776 470Q716 540 722 440V404', rubber, 14) + rod('M724 396l-14 -30h-26', chrome, 12) +
  block(706, 380, 36, 52, 13, gold) +
  solid(slab(764, 250, 972, 540, 56, 10), '#4fcfa8', box(760, 450, 220, 26, 0, white)) + block(748, 530, 240, 30, 12, iron) +
  bead(868, 240, 62, white) + place(drop(28, '#ff7a6b'), 868, 246) + several(3, i => bead(828 + i * 40, 502, 11, gay[i]))
const glass = (w, h) => solid(slab(-w / 2 - 9, -h / 2 - 9, w / 2 + 9, h / 2 + 9, h / 2.4), white) +
  box(-w / 2, -h / 2, w, h, h / 3, down('#bcc8ec', '#e6eeff'))
const liquid = (w, h, colour) => picture(w, h, box(0, 0, w, h, h / 3, down(lighter(colour, 0.35), colour)),
  box(12, 7, w - 24, 7, 4, white, { see: 0.5 }),
  several(Math.floor(w / 34), i => disc(22 + i * 33, h * (0.55 + i % 2 * 0.18), 3 + i % 3, white, { see: 0.5 })))
// Where the truck is to stand.
const ghost = figure => pivoted(place(contour(posed(figure, onTyres(0, idle)), white, 7), -atPump.aside * atPump.size, 186, { size: atPump.size }))

// ---- oil ------------------------------------------------------------------------------------------------------------------------
const steel = '#8fd0f0'
const robot = alive({
  armR: [rod('M46 -100Q76 -92 74 -60', iron, 12) + bead(74, -54, 13, gold), 46, -100],
  armL: [rod('M-46 -100Q-92 -110 -72 -186', iron, 12), -46, -100],
  body: solid(slab(-62, -36, 62, 0, 18), rubber, several(4, i => disc(i * 28 - 42, -18, 9, chrome))) + solid(slab(-52, -122, 52, -30, 26), steel) +
    bead(0, -76, 30, white) + bead(0, -76, 23, '#ff6f6b') + rod('M0 -196v-12', iron, 6) + bead(0, -212, 9, gold) +
    solid(slab(-54, -198, 54, -120, 30), steel, box(-44, -188, 88, 58, 22, '#f2fbff')),
  oil: [{ none: '', stream: rod('M-155 -154V-106', amber, 11) }, -155, -154],
  can: [rod('M-122 -186L-155 -225', '#f2922c', 13) + solid(slab(-132, -226, -76, -166, 16), amber) + place(drop(10, white), -104, -194) +
    bead(-70, -190, 13, gold), -70, -190],
}, { face: { at: [0, -166], size: 0.85 }, foot: [0, 0] })
const pouring = (length, turn, oil, ...face) => move(length, looking(...face),
  { can: { turn }, oil: { look: [oil], wide: again(2, 1, 0.7) } })
const robotMoves = [together(pouring(2, sway(3), 'none', blink(1.2), 'smile'), { armR: { turn: again(2, 0, -50) } }),
  pouring(0.5, [0, -45], 'none', 'wide', 'o'),
  pouring(0.5, [-45, -47, -45], 'stream', 'happy', 'open'), pouring(0.5, [-45, 0], 'none', 'happy', 'smile')]
const oilPump = shadow(664, 556, 46) + rod('M640 500Q622 470 618 440T580 412', amber, 13) + rod('M656 450V496', '#55b4fa', 14) +
  solid(slab(630, 484, 700, 556, 18, 8), '#ff8f7a') + place(spares.gear(22, gold), 665, 520) +
  solid(rounded(6, [620, 420], [692, 420], [664, 460], [648, 460]), '#55b4fa') + rod('M320 372h30', amber, 13)
const tank = each([-44, 44], x => rod(`M${x} 40L${x * 1.25} 196`, '#9a94d8', 13)) + rod('M-48 130H48', '#9a94d8', 9) +
  block(-20, -68, 40, 24, 8, gold) + glass(124, 84)

// The stickers are kept clean under a cloth, wherever they are.
const covered = figure => withPart(grounded(figure), 'cloth', { under: 'body', shows: solid(
  'M-132 -246Q-50 -256 34 -246Q42 -180 34 -126Q12 -108 -9 -124Q-30 -108 -51 -124Q-72 -108 -93 -124Q-114 -108 -136 -126Q-140 -190 -132 -246Z', '#8fd0f7',
  several(4, i => stroke(`M${i * 42 - 114} -262q-8 80 0 160`, '#b9e4ff', 18))) + place(drop(20, white), -50, -178) })

// ---- the jump -------------------------------------------------------------------------------------------------------------------
const small = closeUp.size * 0.247, ahead = (closeUp.x - 512) * 0.247, below = (closeUp.ground - 313) * 0.247
const jumpMoves = [idle, ...[0.7, 0.55, 0.42, 0.3].map((length, i) => together(drive, { length }, [beckoning, {}][i] ?? looking('happy', 'open'))),
  fly, idle,
  together(cheer, { chassis: { turn: [0] } })]
const exhaust = (size, streaks) => skeleton(withPart(thing({ streaks: several(streaks, i =>
  stroke(`M${-52 - i % 2 * 18} ${i * 17 - 34}h-50`, white, 5, 0.85)) }),
  'fire', { at: [-27, 52], shows: place(flame(size), -27, 52) }),
    [move(0.3, { fire: { size: again(2, 0.85, 1.15) }, streaks: { see: sway(1, 0.3) } })])
const starter = withPart({ ...monster('spiky'), reach: 380 }, 'flag', { at: [94, -55], on: 'armR', under: 'armR',
  shows: place(chequeredFlag(0, 0, 1.2), 94, -40, { turn: 50 }) })
const corner = ([x, y]) => `{ ${x},${y.toFixed(1)} }`
const ground = (xs, height) => ({ fixtures: [{ density: 1, friction: 0, restitution: 0,
  polygons: xs.slice(1).map((x, i) => [[xs[i], 0], [x, 0], [x, height(x)], [xs[i], height(xs[i])]].map(corner)) }] })
const runUp = [0, ...Array.from({ length: (rampEnd - rampFoot) / 40 + 1 }, (_, i) => rampFoot + i * 40)]

const finished = (figure, kind) => withPart({ ...figure, slots: figure.slots.map(slot => /^wheel/.test(slot.name) ?
  { ...slot, look: `kind${kind}` } : slot) },
  'stickers', { shows: rows([[-88, -166], [-50, -206], [-18, -164]], (x, y, i) => place(sticker(stickers[i], 19), x, y)) })
const cards = [
  rows([[144, 144], [296, 144], [144, 292], [296, 292]], (x, y, i) => place(tyreKinds[i](72), x, y)),   // whichever the child has chosen
  rows([[150, 160], [290, 170], [160, 290], [286, 296]], (x, y, i) => place(sticker(stickers[i], 78), x, y)),
  place(drop(76, amber), 270, 250) + place(drop(58, '#ff7a6b'), 146, 270) + twinkle(150, 120, 26),
  trophy(220, 366, 2.1),
]

function truckFiles([name, figure], i, lang) {
  const n = i + 1, a = 'ab'[i], cheers = [lang('하하, 신난다!', 'Ha ha, hooray!'), lang('고마워!', 'Thank you!'),
    lang('와, 좋아!', 'Oh, that feels good!')]
  return {
    [`source/1/4_1_back${n}.jpg`]: picture(1024, 614, bigTop(['#7fd6b0', '#ffc15e'][i], 430), spares.chest(62, 560, 0.8),
      tyres(966, 570, { size: 0.9 }), each(hubs, x => shadow(x, 560, 100)), jack(512, axleY + 34, 566), underside),
    [`json/1_${a}.json`]: fromTheFront(figure, i), [`json/2_${a}.json`]: waitingForTyres(figure), [`json/3_${a}.json`]: posing(figure),
    [`json/4_1_${a}.json`]: skeleton(grounded(figure), onEachKind(idle, drive), { ...atPump, names: { body: ['4_a_7', '4_b_1'][i] } }),
    [`json/4_2_${'cd'[i]}.json`]: skeleton(covered(figure), onEachKind(idle, together(still(0.6, 'happy', 'yum'), bouncing([0, -6, 0])), hopping),
      { size: 1.15, aside: 38 / 1.15, middle: 204 / 1.15 }),
    [`json/5_${'gh'[i]}.json`]: skeleton(inviting(figure), onEachKind(...jumpMoves),
      { size: small, aside: -ahead / small, middle: below / small, names: { body: ['5_g_6', '5_h_6_1'][i] } }),
    ...named(cheers, (text, k) => [`laugh_${n}_${k}.mp3`, voice(text, name)]),
    [`snd_${name}_smile.mp3`]: voice(lang('부릉부릉!', 'Off we go!'), name), [`snd_laugh_${n}.mp3`]: voice(lang('아, 간지러워!', 'That tickles!'), name),
    [`jump_${n}.mp3`]: voice(lang('날아라!', 'Up I go!'), name),
  }
}
const marker = figure => pivoted(place(posed(figure, idle), 0, 50, { size: 0.24 }))

export default {
  game: [5, 3],
  tile: ramp(40, 106, 0.24) + place(truckPortrait(finished(valo, 3), 0, 0, 84, fly), 66, 46, { turn: -16 }),
  files: lang => ({
    ...truckFrame({
      title: lang('몬스터 트럭 멀리뛰기!', 'The big truck jump!'),
      opText: lang('오늘은 점프 쇼를 하는 날! 트럭을 멋지게 준비해 볼까요?', 'Today is the big jump! Let\'s get our truck ready.'),
      edText: lang('우아, 정말 멀리 날았어요! 멋진 쇼였어요!', 'What a long jump! That was a wonderful show!'),
      play: { mood: 'playful', melody: '5 - 3 4 5 - 1^ - | 7 6 5 4 3 - - . | 4 - 2 3 4 - 6 - | 5 4 3 2 3 - - . | 5 - 3 4 5 - 1^ - | 2^ 1^ 7 1^ 6 - - . | 5 6 7 5 | 1^ - - .',
        chords: '1 | 5 1 | 2 | 5 1 | 1 | 4 | 5 | 1' },
    }),
    'game_back_2.mp3': tune({ mood: 'driving', key: 'G', chords: '1 | 2 | 1 | 4 | 1 | 4 | 5 | 1',
      melody: '1 1 1 3 5 - 3 - | 2 2 2 4 6 - 4 - | 3 3 3 5 1^ - 5 - | 6 - 1^ - | 5 5 3 5 1^ - 5 - | 6 6 4 6 1^ - 6 - | 5 6 7 2^ | 1^ - - .' }),
    'op.jpg': picture(1024, 614, fairground(380), ramp(820, 490, 1.4), standing(unshod[0], 210, 440, 0.9, idle), standing(unshod[1], 480, 500, 1.1, idle),
      standing(starter, 720, 496, 0.6)),
    // No truck: how it is decorated is the child's.
    'ed.jpg': picture(1024, 614, fairground(400), ramp(130, 470, 1.1), trophy(570, 456, 1.7),
      standing(monster('fuzzy'), 370, 446, 0.95, 'cheer', 0.3), standing(starter, 755, 446, 0.9, 'cheer', 0.3),
      standing(monster('jelly'), 905, 462, 0.8, 'cheer', 0.6), confetti(1024, 380)),
    ...truckFiles(trucks[0], 0, lang), ...truckFiles(trucks[1], 1, lang), ...finishShow(),

    'source/2/4_2_back.jpg': picture(1024, 614, bigTop('#7fc0ff', 360), tyres(110, 440, { size: 1.1, count: 4 }), spares.cone(210, 456, 0.8),
      spares.chest(800, 450, 1.15), balloons(940, 456, 1.2), shadow(463, 442, 210), jack(463, 378, 446)),
    'source/3/4_3_back.jpg': picture(1024, 614, bigTop('#ff9fc2', 420), balloons(60, 470, 1.4), pedestal(190, 486, 1.1),
      spares.paintPot(166, 400, 0.7, '#7fd6b0'), spares.paintPot(220, 400, 0.55, '#ffc15e')),
    'source/4/fuel_1_back.jpg': picture(1024, 614, fairground(380), oval(520, 556, 230, 26, '#fff3d0'),
      stroke(several(3, i => `M${170 + i * 44} 534l22 20l-22 20`), white, 11)),
    'source/4_2/4_4_back.jpg': picture(1024, 614, bigTop('#bfa0ff', 430), spares.drum(76, 520, 1), spares.drum(964, 500, 0.85, '#7fd6b0'),
      shadow(261, 552, 76), shadow(811, 536, 76)),
    'source/1_c.png': cutOut(place(icon('backhand-index-pointing-down', 0, 0, 96), 842, 280), up(816, 316)),
    'json/4_2_b.json': skeleton(robot, robotMoves, { middle: 109 }),
    'source/monsterTruck_4_source1.plist': sheet({
      '1_a_1.png': pivoted(wornTyre(-1, axleY - 294)), '1_a_2.png': pivoted(wornTyre(1, axleY - 287)),
      '2_e_1.png': tray(120), '3_d_1.png': tray(114),
      ...Object.assign({}, ...tyreKinds.map((draw, i) => ({
        [`2_f_${i + 1}.png`]: pivoted(disc(0, 0, 54, white) + draw(49), { size: [170, 116] }), [`2_d_${i + 1}.png`]: pivoted(pair(i, 1.3)),
        [`3_tire_${i + 1}.png`]: cutOut(place(pair(i, closeUp.size), closeUp.x, closeUp.ground - radius * closeUp.size), up(428, 544)),
      })), ...stickers.map((name, i) => ({ [`3_f_${i + 1}.png`]: pivoted(sticker(name, 46)),
        [`3_e_${i + 1}.png`]: pivoted(sticker(name, 54)) }))),
    }),
    'source/monsterTruck_4_source2.plist': sheet({
      '4_d.png': cutOut(fuelPump, up(512, 293)), '4_c_1.png': cutOut(spares.cone(730, 604, 0.8) + spares.cone(310, 610, 0.7), up(530, 461)),
      '4_c_3.png': pivoted(glass(156, 70)), '4_c_2.png': liquid(156, 70, '#ff7a6b'),
      '4_c_4.png': pivoted(bead(0, 0, 34, white) + star(0, 0, 23, gold)),
      '4_a_line.png': ghost(jorb), '4_b_line.png': ghost(valo), '4_e.png': cutOut(hand(70, 410, -24), up(89, 93)),
      '4_a_1.png': cutOut(oilPump, up(512, 291)), '4_f_3.png': pivoted(tank), '4_f_1.png': liquid(124, 84, amber),
      '4_e_1.png': pivoted(glass(360, 36)), '4_e_2.png': liquid(360, 36, amber), '4_e_3.png': pivoted(bead(0, 0, 40, white)),
      '4_e_4.png': pivoted(place(drop(19, amber), 0, 3)),
      ...named([1, 2, 3, 4, 5, 6, 7, 8, 9], n => [`5_b_${n}.png`, pivoted(milestone(n))]),
      '5_k_1.png': pivoted(place(solid(slab(-220, -12, 220, 12, 12), white) +
        several(14, i => box(i * 30 - 207, -5, 24, 10, 5, gay[Math.floor(i / 3)])), 0, 60)), '5_k_2.png': pivoted(ramp(0, 76, 0.34)),
      '5_k_3.png': marker(jorb), '5_k_4.png': marker(valo),
    }),
    'source/monsterTruck_4_score.plist': sheet({
      ...named([0, 1, 2, 3, 4, 5, 6, 7, 8, 9], n => [`7_j_${n}.png`, picture(59, 88, words(String(n), 29.5, 45, 88, '#f7554a'))]),
      '7_j_10.png': pivoted(scoreBoard),
    }),
    'source/monsterTruck_4_card.plist': sheet(named(cards, (drawing, i) =>
      [`card_${i + 1}.png`, cardOf(drawing, lighter(gay[(i + 1) % 5], 0.45))])),

    'source/5/4_5_back.jpg': distance, 'source/5/5_a_1.png': picture(1024, 340, booths(304)), 'source/5/5_f.png': verge,
    'source/5/5_c_1.png': roadTile, 'source/5/5_e_1.png': rampPicture,
    'source/5/1_a_0.plist': shapeFile({ '5_e_2': ground(runUp, heightAt), '5_c_1': ground([-30, 1024], () => level) }),
    'source/5/car_a.plist': shapeFile({ '5_g_full': onWheels(...axles.map(x => [x * small + ahead, radius * small - below, radius * small])) }),
    'json/5_d.json': skeleton(starter, ['wave', 'cheer'], { size: 1.1, aside: -290 / 1.1, middle: 2 * (412 - heightAt(rampEnd)) / 1.1 }),
    ...named([[0.35, 0], [0.6, 2], [1.15, 5], [0.85, 4]], (look, i) => [`json/5_i_${i + 1}.json`, exhaust(...look)]),

    ...named([
      lang('낡은 바퀴를 톡톡 눌러서 빼요!', 'Tap the old tyres off!'),
      lang('마음에 드는 바퀴를 트럭에 끼워 주세요!', 'Choose new tyres, and drag them to the truck!'),
      lang('스티커를 모두 붙여서 트럭을 꾸며요!', 'Now put all the stickers on your truck!'),
      lang('트럭을 꾹 눌러서 주유소로 가요!', 'Hold the truck, and drive to the pump!'),
      lang('로봇을 꾹 눌러서 기름을 채워요!', 'Press and hold the robot to fill the tank!'),
      lang('화면을 빠르게 톡톡! 빨리 달릴수록 멀리 날아요!', 'Tap fast! The faster you go, the further you fly!'),
    ], (text, i) => [`narr_${i + 1}_0.mp3`, voice(text)]),
    'card_0.mp3': voice(lang('와, 새 카드예요!', 'Well done! Here is your card!')),
    's4_tire.mp3': effect(({ gust }) => gust(1500, 900, 0.3), { loud: -34 }), 'snd_tire1.mp3': effect('boing'),
    'snd_sticker_success.mp3': effect('sparkle'),
    'snd_in.mp3': effect('monster', { seconds: 3, loud: -26 }),
    'snd_robot_start.mp3': effect('robot', underWords), 'snd_oil.mp3': effect('pouring', { loop: true, loud: -25 }),
    'snd_oil_end.mp3': effect('lever'), 'snd_success.mp3': effect('done'),
    'sword.mp3': effect('whoosh'), 'snd_dravo_jump.mp3': effect('monster', { pitch: 1.2 }), 'snd_jump.mp3': effect('bump'),
  }),
}
