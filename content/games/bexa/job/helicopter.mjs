// The helicopter: Oskel and the child fetch six friends out of a fire or a flood, and bring them to Ziva, the ambulance.
import {
  again, alive, awning, block, box, bush, child, cloud, cutOut, disc, door, doorway, down, effect, egg, face, faceOf, filesOf, friend,
  gold, greens, heart, hill, icon, mountain, move, narrated, once, oval, pane, picture, place, posed, rod, roof, rows, scattered, shade,
  shadow, shape, sheet, signpost, skeleton, skies, sky, skyline, slab, solid, squash, standing, street, stroke, sway, together, tree,
  vehicle, voice, white, withFace, withPart,
} from '../../../kit.mjs'
import {
  blaze, callingForHelp, hero, letter, relieved, rescueCard, rescueMusic, room, smoke, takeOff,
} from './rescue.parts.mjs'

const friends = ['cat', 'dog', 'pig', 'panda', 'chick', 'monkey']

// ---- the fire
const windows = [[262, 234], [154, 360], [409, 402], [585, 514], [790, 323], [927, 214], [894, 448]]
const brickwork = (left, top, right, colour) => scattered(Math.round((right - left) * (600 - top) / 5200),
  { x: left, y: top + 14, w: right - left, h: 560 - top, seed: left }, (x, y) => box(x - 14, y, 28, 11, 4, shade(colour, 0.22)))
const building = (left, top, right, colour, tiles) => {
  const x = (left + right) / 2, w = right - left
  return solid(slab(left, top, right, 604, 10), colour, brickwork(left, top, right, colour), box(left, 574, w, 30, 0, shade(colour, 0.4))) +
    block(x + w * 0.2, top - 76, 26, 50, 4, '#f0b08a') + block(x + w * 0.2 - 4, top - 82, 34, 12, 5, white) +
    place(roof(w + 14, 52, tiles), x, top) + pane(x, top - 28, 24, 24, { round: 99, lit: true })
}
const doorAt = (x, colour) => place(doorway(58, 84) + door(58, 84, colour), x, 598) + place(awning(92, colour, 5), x, 498)
const burningTown = sky(1024, 614, skies.evening) + skyline(1024, 560, { tall: 300, colours: ['#d9b8e0', '#e8c0d8', '#cdb4e8'] }) +
  rows([[110, 130, 1.3], [760, 130, 1.2], [420, 290, 0.9]], (x, y, size) => smoke(x, y, size, '#cdbfe0')) +
  building(66, 160, 346, '#ffd9a8', '#f2766b') + building(706, 140, 1012, '#c9d9ff', '#6f8fe8') +
  building(326, 322, 494, '#ffc2d0', '#b06fd0') + building(494, 436, 680, '#bfe8cf', '#3fae94') +
  rows([[130, 230], [270, 370], [130, 500], [780, 204], [940, 334]], (x, y) => pane(x, y, 44, 52, { round: 18, lit: true })) +
  doorAt(250, '#5cb8f0') + doorAt(410, '#8f7be0') + doorAt(770, '#ff8f7a') + box(0, 596, 1024, 18, 0, '#f6dfba') +
  rows([[40, 0.7], [150, 0.5], [695, 0.5], [900, 0.6], [990, 0.7]], (x, size) => bush(x, 606, size, { dots: '#ff8fa8' })) +
  rows(windows, (x, y) => room(x, y, 123, 116))
const sills = rows(windows, (x, y) => block(x - 65, y + 55, 130, 14, 7, '#fff3dc'))
const roofFire = blaze([[110, 148, 0.7], [170, 148, 0.5], [360, 310, 0.6], [460, 310, 0.45], [650, 424, 0.65], [750, 128, 0.6],
  [830, 128, 0.45],
  [130, 530, 0.6], [944, 364, 0.55], [272, 400, 0.55]].map(([x, y, size]) => [x - 539, y - 353, size]))

// ---- the flood
const ripple = (x, y, r) => oval(x, y, r, 9, '#e6fbff', { see: 0.75 })
const sunkenRoof = (x, y, colour) => ripple(x, y + 26, 80) + box(x - 54, y + 4, 108, 22, 2, '#ffe9bd') +
  block(x + 24, y - 62, 20, 30, 4, '#fff3dc') +
  place(roof(136, 54, colour), x, y + 8) + pane(x, y - 16, 24, 24, { round: 12 })
const flood = sky(1024, 200, ['#8fb0dc', '#cfe2f2']) +
  rows([[140, 100, 1], [480, 70, 1.2], [820, 96, 0.9]], (x, y, size) => cloud(x, y, size, '#e6edf9')) +
  mountain(420, 190, 0.7) + hill(1024, 614, 176, greens.haze, { swing: 12, waves: 2 }) +
  box(0, 190, 1024, 424, 0, down('#8fdcf0', '#4fb0ea')) +
  scattered(26, { y: 214, w: 1024, h: 390 }, (x, y, near) =>
    stroke(`M${x} ${y}q${9 * near} 7 ${18 * near} 0q${9 * near} 7 ${18 * near} 0`, white, 3, 0.5)) +
  rows([[60, 226, 0.9], [820, 220, 0.8], [50, 600, 1.3]], (x, y, size) => ripple(x, y, 56 * size) + bush(x, y, size)) +
  signpost(540, 470, 0.7) + ripple(540, 468, 22) + sunkenRoof(400, 420, '#5c9ff0')
// Each is drawn by the middle of its window, and its rim hides that window's lower edge.
const hull = (x, y, colour, marks) => ripple(x, y + 102, 80) + solid(slab(x - 70, y + 50, x + 70, y + 104, 4, 38), colour, marks) +
  block(x - 78, y + 46, 156, 17, 8, white)
const boat = colour => (x, y) => hull(x, y, colour, stroke(`M${x - 70} ${y + 84}h140`, white, 6))
const tub = colour => (x, y) => hull(x, y, colour, rows([-40, 0, 40], dx => disc(x + dx, y + 80, 8, white)))
const barrel = (x, y) => hull(x, y, '#d9a56b', stroke(rows([-42, -14, 14, 42], dx => `M${x + dx} ${y + 50}v56`), '#b9835a', 3))
const afloat = [
  [[277, 209], sunkenRoof(310, 209, '#ff7b6b')], [[638, 241], sunkenRoof(600, 241, '#8f7be0')],
  [[958, 286], boat('#ff7b6b')(942, 219)], [[713, 333], tub('#ff9fc4')(715, 263)], [[103, 306], barrel(190, 240)],
  [[837, 400], ripple(850, 366, 34) + icon('duck', 850, 342, 56)], [[114, 445], boat('#ffc229')(82, 363)], [[857, 511], barrel(857, 439)],
  [[308, 495], tub('#9a7bf0')(228, 460)], [[709, 558], boat('#4fc48d')(673, 483)],
  [[825, 573], ripple(825, 594, 34) + icon('ring-buoy', 825, 574, 54)],
]

// ---- the hospital's lawn
const hospital = solid(slab(700, 250, 1010, 470, 16), '#fdfbff') + block(690, 236, 330, 26, 10, '#ff9fbd') +
  solid(egg(855, 226, 44), white) +
  heart(855, 228, 30, '#ff6f9c') + stroke('M855 218v18M846 227h18', white, 6) +
  rows([750, 820, 890, 960], x => pane(x, 316, 42, 46) + pane(x, 396, 42, 46))
const lawn = sky(1024, 480) + cloud(110, 190, 0.9) + cloud(720, 130, 0.7) + skyline(1024, 450, { tall: 130 }) +
  hill(1024, 614, 440, greens.near, { swing: 5 }) +
  hospital + tree(60, 470, 1.5) + street(1024, 614, 520, { pavement: 100 })
const cushion = alive(solid(slab(-128, -46, 128, 52, 40), '#ff8a5c',
  rows([-80, -28, 28, 80], x => box(x - 11, -46, 22, 100, 0, '#fff3e2'))) +
  solid(egg(0, -40, 118, 22), gold) + oval(0, -41, 70, 12, white) + oval(0, -41, 34, 6, '#ff6b6b'))
const arrow = stroke('M22 26Q116 20 140 110', white, 34) + shape('M100 104L180 92L150 156Z', white, { line: white, width: 18 }) +
  rod('M22 26Q116 20 140 110', '#ff7a45', 22) + shape('M100 104L180 92L150 156Z', '#ff7a45', { line: '#ff7a45', width: 6 })

const oskel = vehicle('oskel')
// The child looks out of a round window in his side.
const porthole = withPart(oskel, 'porthole', { shows: solid(egg(-36, -104, 43), '#4cc7ae') + disc(-36, -104, 36, '#fff0b8') })
const piloted = withFace(porthole, 'face0_0', { at: [-36, -104], width: 66, face: face('happy') })
const opened = withPart(oskel, 'hatch', { under: 'body', shows: box(-50, -140, 50, 96, 22, down('#6f58a8', '#a987c9')) })
const hover = (...more) => together('stand', { all: { lift: sway(-3) } }, ...more)

export default {
  game: [0, 8],
  tile: box(0, 0, 118, 118, 0, '#8fd0ff') + cloud(40, 104, 0.5) + place(posed(oskel), 60, 92, { size: 0.38 }),
  files: lang => ({
    ...narrated({
      opText: lang('친구들이 위험해요!\n헬리콥터로 구하러 가요!', 'Our friends need help!\nLet\'s fly to the rescue!'),
      edText: lang('친구들을 모두 구했어요!', 'You rescued all our friends!'),
      opVal: [382, 164, 106, 0, 1], edVal: faceOf(512, 450, 0.75),
    }),
    'title.mp3': voice(lang('두두두, 헬리콥터!', 'The rescue helicopter!')),
    'narr_1.mp3': voice(lang('친구를 꾹 누르고 있으면 헬리콥터가 날아가요!', 'Keep your finger on a friend, and the helicopter will come!')),
    'card_0.mp3': voice(lang('구했다!', 'Saved!')),
    ...filesOf(friends, (name, i) => ({ [`card_${i + 1}.mp3`]: voice(lang('폭신폭신! 고마워!', 'So soft! Thank you!'), name) })),
    'snd_gusto_yaho.mp3': voice(lang('야호!', 'Hooray!'), 'oskel'),
    'snd_first_fire.mp3': effect('fire-engine', { seconds: 1.7, loud: -25 }), 'snd_first_water.mp3': effect('splash'),
    'snd_ambulance.mp3': effect('ambulance', { seconds: 3, loud: -25 }), 'snd_heli_start.mp3': takeOff,
    ...filesOf(['snd_heli_move.mp3', 'snd_heli_back_2.mp3'], name => ({ [name]: effect('helicopter', { loop: true, loud: -25 }) })),
    ...rescueMusic('1 . 3 . 5 - 1^ - | 7 - 5 - 3 - . . | 4 . 6 . 1^ - 6 - | 5 - 2 - 5 - . . | ' +
      '1 . 3 . 5 - 1^ - | 2^ - 1^ - 6 - . . | 4 - 6 - 5 - 7 - | 1^ - 5 - 1^ - . .', '1 | 3 | 4 | 5 | 1 | 2 | 4 5 | 1'),
    'snd_heli_rescue_1.mp3': effect('whee'), 'snd_up.mp3': effect('pop'), 'snd_drop.mp3': effect('boing'),

    'op.jpg': picture(1024, 614, flood, sunkenRoof(130, 380, '#ff7b6b'),
      rows([[740, 300], [910, 390]], (x, y, i) => place(posed(friend(friends[i]), callingForHelp), x, y + 84, { size: 0.62 }) +
        [boat('#ff7b6b'), barrel][i](x, y)),
      place(posed(piloted, 'stand'), 440, 330, { size: 1.6 })),
    'ed.jpg': picture(1024, 614, sky(1024, 200), place(lawn, 0, -100), street(1024, 614, 420, { pavement: 30 }),
      place(posed(oskel, 'wave'), 400, 230, { size: 0.95 }),
      rows([130, 256, 382, 642, 768, 894], (x, i) => standing(friend(friends[i]), x, 446, 0.66, i % 2 ? 'cheer' : 'wave', 0)),
      standing(hero, 512, 450, 0.75, 'wave', 0)),

    'air_1_back.png': picture(1024, 614, burningTown), 'air_2_back.png': picture(1024, 614, flood),
    'air_3_back.png': picture(1024, 614, lawn, shadow(647, 562, 140), shadow(928, 574, 50)),
    'air_1_h.json': skeleton(roofFire.figure, [roofFire.burning]),
    'air_1-2_i.json': skeleton(piloted, [hover(), hover({ all: { turn: [7] } }), 'cheer'], { size: 0.62, middle: 96, flip: true }),
    'air_3_b.json': skeleton(opened, [hover(), hover({ eyes: { look: ['happy'] }, mouth: { look: ['open'] } }), once('shake')],
      { size: 1.3, middle: 130, aside: -10, flip: true }),
    'air_3_i.json': skeleton(vehicle('ziva'), ['stand', together('drive', { siren: { look: again(2, 'left', 'right') } })],
      { size: 1.2, middle: 86, flip: true }),
    'air_3_a.json': skeleton(cushion, [move(0.6, { body: squash([1, 0.72, 1.12, 0.94, 1]) })]),
    'air_3_j.json': skeleton(child('dino', face('happy'), { slot: 'face0_0' }), ['stand', 'cheer', once('shake')], { size: 0.8, middle: 110 }),
    ...filesOf(friends, (name, i) => ({
      [`air_1-2_${letter(i)}.json`]: skeleton(friend(name), [callingForHelp], { size: 0.52, middle: 134 }),
      [`air_3_${letter((i + 4) % 6, 'c')}.json`]: skeleton(friend(name), ['wave', 'surprise', 'hop'], { size: 0.62, middle: 122 }),
    })),
    'data_item.plist': sheet({
      'air_1_g.png': picture(1024, 614, sills), 'air_3_k.png': picture(200, 176, arrow),
      ...filesOf(afloat, ([[x, y], drawing], i) => ({ [`air_2_g_${i + 1}.png`]: cutOut(drawing, [x, 614 - y]) })),
    }),
    'data_card.plist': sheet(filesOf(friends, (name, i) => ({ [`${i + 1}.png`]: rescueCard(relieved(friend(name)), i) }))),
  }),
}
