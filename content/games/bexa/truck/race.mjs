// The race in two heats: along the beach, and then through the snow.
import {
  aside, bead, blink, block, box, bunting, cast, cloud, cutOut, dice, disc, down, each, egg, fir, glow, gold, hill, icon, lighter, lighthouse,
  looking, mountain, named, only, oval, palm, picture, pivoted, place, posed, rod, rounded, rows, sailboat, several, shade, shadow, shape, sheet,
  skeleton, sky, slab, solid, spares, standing, star, stroke, sun, together, voice, white,
} from '../../../kit.mjs'
import { chequeredFlag, confetti, stands, trophy, truckFrame } from './truck.arena.mjs'
import { beckoning, grounded, inviting, monster, monsterNames, truck, truckMoves, truckPortrait } from './truck.art.mjs'
import { finishShow } from './truck.finish.mjs'

const { idle, race, cheer } = truckMoves
const { chequers, chrome } = spares

// ---- the two places ---------------------------------------------------------------------------------------------------------
const parasol = (x, y, size = 1, colour = '#ff8f9c') => place(shadow(0, 0, 44) + rod('M0 0L4 -84', white, 6) +
  solid('M-56 -68Q-44 -116 6 -114Q54 -110 62 -62Q42 -74 24 -64Q4 -78 -16 -66Q-36 -80 -56 -68Z', colour,
    shape('M6 -116Q-18 -100 -16 -62H24Q30 -98 6 -116Z', white)), x, y, { size })
const hut = (x, y, size = 1, colour = '#7fc0ff') => place(shadow(0, 0, 50) +
  solid(slab(-38, -70, 38, 0, 4), white, several(4, i => box(i * 22 - 38, -72, 11, 74, 0, colour))) +
  block(-13, -46, 26, 46, 11, shade(colour, 0.3)) +
  solid(rounded(8, [-52, -62], [0, -104], [52, -62]), '#ff8f7d'), x, y, { size })
const castle = (x, y, size = 1) => place(shadow(0, 0, 52) + rod('M0 -60V-92', white, 3) + shape('M2 -93l22 8l-22 8Z', '#ff6f8d') +
  rows([[-34, 46], [34, 46], [0, 66]], (dx, h) => solid(rounded(5, [dx - 20, 0], [dx - 15, -h], [dx + 15, -h], [dx + 20, 0]), '#f5c77e',
    stroke(`M${dx - 6} ${-h}v8M${dx + 6} ${-h}v8`, '#dba458', 4))) + box(-8, -24, 16, 24, 8, '#c98f4c'), x, y, { size })
const snowman = (x, y, size = 1) => place(shadow(0, 0, 40) + rod('M-24 -46l-26 -16M24 -46l26 -16', '#b9835a', 4) +
  solid(egg(0, -30, 33, 30), '#f6faff') +
  solid(egg(0, -74, 22), '#f6faff') + rod('M-18 -56Q0 -48 18 -56M10 -52l4 18', '#ff6f7d', 8) + block(-16, -108, 32, 20, 7, '#7683e8') +
  disc(-8, -78, 2.8, '#4d4568') + disc(8, -78, 2.8, '#4d4568') + shape('M-1 -74l16 4l-16 4Z', '#ff8a3c'), x, y, { size })
const igloo = (x, y, size = 1) => place(shadow(0, 0, 70) + solid('M-64 0Q-62 -74 0 -74T64 0Z', '#eef7ff',
  stroke('M-64 -24H64M-56 -48H56M-36 0v-24M36 0v-24M-20 -48v24M24 -48v24M0 -48v-26', '#b9d6f2', 3)) +
    shape('M-17 0V-18a17 17 0 0 1 34 0V0Z', '#7f9fe0'),
  x, y, { size })
const snowyFir = (x, y, size = 1) => fir(x, y, size * 1.15, { snow: true })
const starfish = (x, y, i) => place(star(0, 0, 15, ['#ff9f8a', '#bfa0ff', '#7fd6b0'][i % 3], { width: 7 }) + disc(0, 0, 3, white),
  x, y, { turn: i * 25 })
const waves = (w, y, h) => box(0, y, w, h, 0, down('#4fbdf0', '#9fe8f0')) +
  stroke(several(w / 64, i => `M${i * 64 + 8} ${y + 10 + i * 17 % (h - 22)}q7 6 14 0q7 6 14 0`), white, 2.5, 0.7)

// `far` ends at the height 170. A heat's racers are [name, race letter, where it waits to be chosen].
const heats = [{
  ground: '#ffe9b8', lane: '#7f8fb8', own: '#ff9a6b', kerb: '#ff7f7a', truss: '#ff9f8a',
  far: w => sky(w, 112) + waves(w, 108, 62) + several(w / 1024,
    i => place(cloud(140, 60, 0.5) + cloud(800, 50, 0.4) + sailboat(330 + i * 130, 140, 0.36) +
      (i % 2 ? oval(880, 116, 70, 12, '#a3da70') + lighthouse(880, 114, 0.42) : ''), i * 1024, 0)),
  props: [(x, y, k) => palm(x, y, 1.25 * k), parasol, hut, castle, (x, y, k) => parasol(x, y, k, '#7fd6b0'), (x, y, k) => hut(x, y, k, '#ffc15e')],
  bit: (x, y, i) => i % 4 ? starfish(x, y, i) : icon('crab', x, y, 40),
  racers: [['quon', 'a', 845, 220], ['jorb', 'c', 178, 246], ['bexa', 'd', 676, 375], ['valo', 'b', 354, 419]],
}, {
  ground: '#f6fbff', lane: '#8fb4e4', own: '#b79cf5', kerb: '#6fa8f5', truss: '#9fb4f5',
  far: w => sky(w, 172, ['#a9a4f2', '#ffd0d8', '#fff0d6']) +
    several(w / 256, i => mountain(i * 256 + 110, 172, 0.6 + i * 7 % 4 * 0.1, i % 2 ? '#b4bef5' : '#a9cdf2')) +
    hill(w, 174, 158, ['#ffffff', '#eaf4ff'], { swing: 8, waves: w / 512 }),
  props: [snowyFir, snowman, snowyFir, igloo, (x, y, k) => snowyFir(x, y, k * 0.8), snowman],
  bit: (x, y, i) => i % 2 ? icon('snowflake', x, y, 32, { see: 0.6 }) : solid(egg(x, y, 22, 13), white) + solid(egg(x + 24, y + 5, 12, 8), white),
  racers: [['yarro', 'b', 845, 240], ['dravo', 'a', 181, 246], ['teskel', 'd', 677, 376], ['lumio', 'c', 370, 380]],
}]
const colourOf = name => cast[name].colour
const land = ({ far, ground }, w) => far(w) + box(0, 168, w, 446, 0, down(lighter(ground, 0.4), ground, shade(ground, 0.08)))

// ---- choosing: each truck on a drum of its colour, under a lamp ------------------------------------------------------------------
const lamps = [[844, 13, 845, 185], [181, 13, 182, 205], [682, 22, 680, 273], [355, 22, 353, 295]], feet = 98, shown = name =>
  name === 'quon' ? 0.68 : 0.76
const drum = (x, y, colour, tall) => shadow(x, y + tall + 14, 150) +
  solid(`M${x - 128} ${y}v${tall}a128 24 0 0 0 256 0v${-tall}Z`, lighter(colour, 0.25),
    several(5, i => star(x + i * 52 - 104, y + tall / 2 + 22 - (i - 2) ** 2 * 2.5, 10, white))) +
  oval(x, y, 128, 24, white) + oval(x, y, 116, 19, lighter(colour, 0.7))
const lamp = isLit => (isLit ? disc(0, 44, 56, glow('#fff3a8')) : '') + rod('M0 -14V12', chrome, 8) +
  disc(0, 42, 15, isLit ? '#fffbe0' : '#dcd8f0') +
  solid('M-32 42Q-30 6 0 6T32 42Z', isLit ? gold : '#9a94d8', star(0, 26, 8, white))
const beam = (x, top, low) => shape(`M${x - 24} ${top + 42}h48L${x + 136} ${low}a136 26 0 0 1 -272 0Z`, '#fff7b0', { see: 0.6 })
const paddock = heat => land(heat, 1024) + place(stands(384, 0, 2), 320, 262) + block(310, 258, 404, 22, 8, heat.kerb) +
  bunting([312, 132], [712, 132], 8, 0.7) + each([314, 710], x => rod(`M${x} 128V270`, white, 8)) +
  heat.props[0](20, 290, 1.5) + heat.props[0](1004, 270, 1.4) +
  box(0, 0, 1024, 14, 0, heat.truss) + stroke(several(32, i => `M${i * 32} 12l16 -10l16 10`), white, 3) +
  rows(heat.racers, (name, _, x, y) => drum(x, y + feet - 4, colourOf(name), 40)) +
  heat.props[1](86, 590, 1.5) + heat.props[3](924, 584, 1.35)

// ---- the track ---------------------------------------------------------------------------------------------------------------
const length = 4096, top = 212, laneWidth = 86, low = top + 4 * laneWidth
const kerb = (w, y, colour) => box(0, y, w, 10, 0, white) + several(w / 64, i => box(i * 64, y, 32, 10, 3, colour))
// The wind has blown some sand, or snow, over the far kerb.
const drifts = (w, colour) => several(w / 512, i => place(shape('M-90 0Q-60 14 -34 16Q-6 34 26 22Q62 22 90 0Z', lighter(colour, 0.3)) +
  rows([[-50, 26, 3], [44, 32, 4], [64, 24, 2.5]], (x, y, r) => disc(x, y, r, colour)), i * 512 + 330 + i % 3 * 40, top - 10))
const lanes = ({ lane, own, ground, kerb: colour }, w) => box(0, top, w, low - top, 0, down(lighter(lane, 0.3), lane)) +
  box(0, low - laneWidth, w, laneWidth, 0, down(lighter(own, 0.35), lighter(own, 0.15))) +
  each([1, 2, 3], n => stroke(several(w / 64, i => `M${i * 64 + 12} ${top + n * laneWidth}h38`), white, 5, 0.85)) +
  stroke(several(w / 256, i => `M${i * 256 + 60} ${low - 60}l20 18l-20 18m30 -36l20 18l-20 18`), white, 9, 0.7) +
  kerb(w, top - 8, colour) + kerb(w, low, colour) + drifts(w, ground)
const line = x => box(x, top + 2, 57, 342, 0, white) + chequers(x, top + 2, 3, 18, 19)

// One screen of it. What lies outside is left out.
function stretch(heat, n) {
  const thrown = dice(3), left = n * 1024, here = (x, drawing) => x > left - 160 && x < left + 1184 ? drawing() : ''
  const beside = several(21, i => {
    const x = 300 + i * 150 + thrown(-30, 30)
    return here(x, () => i % 5 === 3 ? standing(monster(monsterNames[i % 6]), x, 200, 0.36, 'cheer') : heat.props[i % 6](x, 200, 0.74))
  })
  const bits = several(6, i => heat.bit(i * 170 + 90 + thrown(-40, 40), thrown(586, 594), i))
  const finish = line(3490) + place(stands(512, 0, 2), 3584, 200) + block(3578, 98, 530, 12, 6, heat.kerb) + chequeredFlag(3500, 206, 0.8) +
    oval(3886, 398, 132, 40, white) + oval(3886, 398, 120, 33, gold) + oval(3886, 398, 96, 24, '#ffe98f')
  return picture(1024, 614, place(land(heat, length) + lanes(heat, length) + beside + (n === 3 ? finish : '') +
    (n === 0 ? box(200, top + 2, 12, 342, 0, white) : ''), -left, 0), bits)
}

const face = (name, r) => place(posed(only(truck(name), 'body', 'eyes', 'mouth')), -r * 0.64, r * (name === 'quon' ? 2.16 : 1.96),
  { size: r / (name === 'quon' ? 104 : 98) })
const badge = (name, r, rim) => bead(0, 0, r, rim) + disc(0, 0, r * 0.86, lighter(colourOf(name), 0.8)) + face(name, r)
const pin = name => picture(72, 104, solid(rounded(5, [20, 56], [52, 56], [36, 90]), gold), place(badge(name, 33, gold), 36, 35))
const bar = ({ own }) => picture(456, 56, solid(slab(2, 16, 454, 42, 13), white), box(9, 22, 438, 14, 7, lighter(own, 0.2)))

const racer = (name, lane) => {
  const size = name === 'quon' ? 0.34 : 0.38   // low enough to hide nothing of the one beside it
  const figure = inviting(grounded(truck(name, { sinks: 40 })), 170, -130, 2.1)
  const waiting = together(idle, looking(blink(0.5 + lane * 0.45), 'smile'))   // they don't all blink at once
  const moves = [waiting, together(race, { length: 0.45 }), together(cheer, { shadow: { see: [1, 1, 0, 0, 0, 1, 1] } }),
    together(idle, looking('happy', 'smile'))]
  return skeleton(figure, [...moves, together(waiting, beckoning)], { size, middle: 64 / size })   // the child's, when it stands
}

function heatFiles(heat, h, lang) {
  return Object.assign({ [`source/1-${h}_back.jpg`]: picture(1024, 614, paddock(heat)) },
    named([0, 1, 2, 3], n => [`source/2-${h}_1_back${n + 1}.jpg`, stretch(heat, n)]),
    ...heat.racers.map(([name, letter, x], i) => ({
      [`json/1-${h}_${'cdef'[i]}.json`]: skeleton(truck(name), [together(idle, { length: 2.4 + i * 0.2 }), cheer],
        { size: shown(name), middle: feet / shown(name), flip: x > 512 }),
      [`json/2-${h}_${letter}.json`]: racer(name, i),
      [`snd_${name}_smile.mp3`]: aside(lang('부릉부릉!', 'Vroom vroom!'), name), [`snd_${name}_yaho.mp3`]: voice(lang('야호, 도착!', 'Hooray, I made it!'), name),
    })))
}
const heatFrames = (heat, h) => Object.assign({
  [`1-${h}_a_1.png`]: pivoted(lamp(false)), [`1-${h}_a_2.png`]: pivoted(lamp(true)),
  [`2-${h}_f_1.png`]: bar(heat), [`2-${h}_f_6.png`]: picture(72, 92, chequeredFlag(16, 86, 0.56)),
}, ...heat.racers.map(([name, letter, , y], i) => ({
  [`1-${h}_b_${i + 1}.png`]: cutOut(beam(lamps[i][0], lamps[i][1], y + feet), [lamps[i][2], 614 - lamps[i][3]]),
  [`2-${h}_f_${'abcd'.indexOf(letter) + 2}-1.png`]: pivoted(badge(name, 23, white), { size: [54, 54] }),
  [`2-${h}_f_${'abcd'.indexOf(letter) + 2}-2.png`]: pin(name),
})))

const [beach, snow] = heats
const roadside = heat => land(heat, 1024) + lanes(heat, 1024) + several(6, i => heat.props[i](70 + i * 176, 200, 0.9))

export default {
  game: [5, 2],
  tile: chequeredFlag(14, 70, 0.42) + truckPortrait(truck('jorb'), 56, 60, 94, truckMoves.drive),
  files: lang => ({
    ...truckFrame({
      title: lang('몬스터 트럭 달리기!', 'The big truck race!'),
      opText: lang('바닷가에서 한 번, 눈밭에서 한 번! 누구와 달려 볼까요?', 'Let\'s race on the beach, and in the snow!'),
      edText: lang('두 번 다 끝까지 달렸어요! 정말 멋져요!', 'You finished both races. What a great driver!'),
      play: { melody: '1 3 5 3 1^ - 5 - | 6 4 6 1^ 5 - 3 - | 4 4 2 4 3 3 1 3 | 2 - 5 - | 1 3 5 3 1^ - 5 - | 6 4 6 1^ 2^ - 1^ - | 7 5 6 7 | 1^ - - .',
        chords: '1 | 4 1 | 2 1 | 5 | 1 | 4 | 5 | 1' },
    }),
    'op.jpg': picture(1024, 614, roadside(beach), sun(900, 52, 32), standing(truck('valo'), 200, 350, 0.8, race),
      standing(truck('jorb'), 820, 380, 0.85, race),
      standing(truck('bexa'), 500, 500, 1.2, race)),
    'ed.jpg': picture(1024, 614, roadside(snow), several(4, i => // alike: the child has chosen one
      standing(truck(snow.racers[i][0]), [290, 750, 140, 890][i], i < 2 ? 376 : 452, 0.8, cheer, i * 0.1)),
      trophy(512, 450, 1.5), confetti(1024, 420)),
    ...heatFiles(beach, 1, lang), ...heatFiles(snow, 2, lang), ...finishShow(),
    'source/monsterTruck_3_source.plist': sheet({ ...heatFrames(beach, 1), ...heatFrames(snow, 2) }),

    'narr_1.mp3': voice(lang('함께 달릴 트럭을 눌러요!', 'Tap the truck you want to drive!')),
    'narr_2.mp3': voice(lang('출발하면 화면을 톡톡 눌러서 달려요!', 'When the race starts, tap, tap, tap!')),
    'narr0_fighting.mp3': voice(lang('벌써 반이나 왔어요!', 'You\'re halfway there!')),
    'narr0_fighting2.mp3': voice(lang('톡톡 눌러요!', 'Tap, tap, tap!')),
  }),
}
