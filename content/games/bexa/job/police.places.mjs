// Where Skav hides: a street, a wood of tree houses, the docks and a fair.
// Each thing is a pair: its body, and the lights that night leaves bright.
import {
  arch, around, awning, ball, bigWheel, block, both, box, cream, disc, down, fir, foliage, glow, gold, hill, icon, lighter, lighthouse,
  mix, moon, mushroom, oval, place, plant, recoloured, rod, rounded, rows, scattered, several, shade, shape, shop, sky, skyline, slab,
  solid, star, stars, street, streetLamp, stroke, white, wood,
} from '../../../kit.mjs'

// The middles of his hiding places.
const spots = [
  [[177, 174], [814, 228], [268, 361], [955, 436]], [[357, 139], [937, 186], [213, 260], [724, 441]],
  [[79, 184], [733, 206], [97, 261], [344, 433]], [[216, 228], [568, 118], [924, 169], [819, 349]],
]
export const wheels = 42
const ground = 520, warm = '#ffe58a', bulbs = [warm, '#ff9fc4', '#8ff0d8', '#ffb86b']

const bulb = (x, y, colour = warm, r = 5) => disc(x, y, r * 3.2, glow(colour), { see: 0.55 }) + disc(x, y, r, lighter(colour, 0.3))
const lantern = (x, y, colour) => disc(x, y + 14, 34, glow(colour), { see: 0.5 }) +
  oval(x, y + 14, 12, 14, ball(lighter(colour, 0.6), colour)) +
  box(x - 6, y - 2, 12, 5, 2, '#c9784f')
const garland = ([x0, y0], [x1, y1], count, hangs = bulb) => ['',
  stroke(`M${x0} ${y0}Q${(x0 + x1) / 2} ${(y0 + y1) / 2 + 70} ${x1} ${y1}`, '#a99ce0', 2.5) + several(count, i => {
    const t = (i + 0.5) / count
    return hangs(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 140 * t * (1 - t), bulbs[i % 4])
  })]
const litWindow = (x, y, w = 34, h = 44) => disc(x, y - h / 2, h, glow(warm), { see: 0.35 }) +
  place(arch(w, h, down('#fff3b8', '#ffc85c')) + stroke(`M0 0V${-h}M${-w / 2} ${-h / 2}h${w}`, '#d98f4f', 3), x, y)
const storeys = (top, tall, draw) => several(Math.floor((ground - top) / tall), n => draw(top + (n + 1) * tall, n))

// ---- what he stands on, from his wheels down to the pavement
function roofTerrace(x, top, i) {
  const colour = ['#ff9f7a', '#7fc0ff', '#ff9fc8', '#7fdcb0'][i], windows = draw => storeys(top, 76, (y, n) => rows([-50, 0, 50], (dx, k) =>
    draw(x + dx, y - 4, (n + k + i) % 3 > 0)))
  return [solid(slab(x - 84, top + 8, x + 84, ground + 4, 6), colour, storeys(top, 76, y => box(x - 84, y + 8, 168, 6, 0, cream))) +
    windows((a, y) => place(arch(42, 50, cream) + arch(32, 44, '#7f9fe8'), a, y + 1)) + block(x - 96, top, 192, 18, 8, cream) +
    plant(x + 84, top + 2, { size: 0.5 }),
    windows((a, y, isOn) => (isOn ? litWindow(a, y, 32, 42) : '') + block(a - 21, y - 2, 42, 9, 4, '#8a5f9c'))]
}
const treeHouse = (x, top, i) => [
  foliage([[x - 84, top - 14, 52], [x - 30, top - 56, 58], [x + 44, top - 50, 56], [x + 90, top - 4, 46], [x, top + 4, 62]],
    ['#ffb3d4', '#ff9fc8', '#8fe8e0', '#ffc9a8'][i]) +
  solid(`M${x - 62} ${ground + 4}Q${x - 30} ${ground - 20} ${x - 34} ${top}H${x + 34}Q${x + 30} ${ground - 20} ${x + 62} ${ground + 4}Z`, '#d9985f') +
  rod(`M${x - 76} ${top + 12}l44 34M${x + 76} ${top + 12}l-44 34`, wood, 9) + block(x - 96, top, 192, 18, 8, '#ffd08a') +
  stroke(`M${x + 54} ${top + 16}V${ground}M${x + 80} ${top + 16}V${ground}${storeys(top, 26, y => `M${x + 54} ${y}h26`)}`, cream, 4),
  storeys(top + 10, 104, y => litWindow(x, y - 14, 28, 38)) + lantern(x - 84, top + 20, bulbs[i])]
function containers(x, top, i) {
  const count = Math.max(1, Math.round((ground - top) / 72)), tall = (ground + 4 - top) / count
  return [several(count, n => {
    const left = x - 86 + n % 2 * 12, y = top + n * tall, colour = ['#ff7f6a', '#5cb8f0', '#ffc94d', '#5cd9a8'][(n + i) % 4]
    return block(left, y, 166, tall, 8, colour) + stroke(several(7, k => `M${left + 20 + k * 21} ${y + 12}v${tall - 28}`), shade(colour, 0.3), 5) +
      disc(left + 83, y + tall / 2 - 2, 23, cream) +
      icon(['banana', 'anchor', 'tropical-fish', 'teddy-bear'][(n + i) % 4], left + 83, y + tall / 2 - 2, 32)
  }), both(s => bulb(x + s * 76, top + 4, s < 0 ? '#ff9f9f' : '#8ff0b8'))]
}
function fairTower(x, top, i) {
  const colour = ['#ff6f9c', '#9a7bf0', '#4fb8f5', '#ffa337'][i]
  return [solid(rounded(8, [x - 58, top], [x + 58, top], [x + 78, ground + 4], [x - 78, ground + 4]), '#fff3e2',
    several(7, n => stroke(`M${x - 90} ${top + 70 + n * 70}l180 -44`, colour, 30))) + place(awning(190, colour), x, top + 16) +
    block(x - 92, top, 184, 20, 10, gold),
    several(7, n => bulb(x - 78 + n * 26, top + 9)) + litWindow(x, ground + 2, 44, 62) +
    storeys(top + 20, 130, y => disc(x, y - 54, 34, glow(warm), { see: 0.5 }) + star(x, y - 54, 15, warm))]
}

// ---- what stands behind
const clockTower = [solid(slab(590, 210, 690, ground, 6), '#ffd9a0') + solid(rounded(8, [576, 216], [640, 120], [704, 216]), '#ff7b8a'),
  disc(640, 264, 70, glow(warm), { see: 0.5 }) + disc(640, 264, 34, '#fff6d0') + stroke('M640 240V264h-16', '#8a5f9c', 5) + litWindow(640, 380)]
const camp = [solid(rounded(8, [470, ground], [550, 396], [630, ground]), '#ff9f6b') +
  rows([[60, 1.6], [820, 1.3]], (x, size) => mushroom(x, ground, size)),
  disc(550, 490, 90, glow(warm), { see: 0.5 }) + shape(rounded(5, [516, ground], [550, 434], [584, ground]), down('#fff3b8', '#ffc85c')) +
  scattered(26, { y: 230, w: 1024, h: 270, seed: 5 }, (x, y) => bulb(x, y, '#e6ff9a', 3))]
const ferry = [solid(slab(470, 290, 510, 350, 6), '#ff7b6b') + solid(slab(380, 334, 600, 410, 18), white) +
  solid(rounded(14, [320, 396], [660, 386], [620, 462], [350, 462]), '#ff7b6b', stroke('M310 412L670 402', white, 7)),
  several(5, i => bulb(414 + i * 38, 366, warm, 10)) + stroke('M400 478h170M430 492h110M460 506h50', warm, 4, 0.5)]
const wheelLights = place(around(16, i => bulb(0, -130, bulbs[i % 4])) + around(8, bulb(0, -66, warm, 3.5)) + bulb(0, 0, warm, 11), 390, ground - 187)
const scenes = [
  { perch: roofTerrace, sleepers: [['cat', 470, 486], ['owl', 640, 104]], over: [garland([270, 230], [590, 230], 9)],
    behind: [[skyline(1024, ground, { tall: 280 }),
      scattered(30, { y: 360, w: 1024, h: 130 }, (x, y) => box(x, y, 9, 12, 3, warm, { see: 0.6 }))],
      clockTower, [shop(490, ground + 4, 1.15, { lit: true }), disc(490, 470, 90, glow(warm), { see: 0.45 })],
      [streetLamp(384, ground + 8, 1.2), bulb(384, ground - 146, warm, 13)]] },
  { perch: treeHouse, sleepers: [['owl', 640, 330], ['hedgehog', 450, 498]], over: [garland([450, 190], [842, 236], 7, lantern)],
    behind: [[hill(1024, 614, 400, ['#9fe0c0', '#7fd0a0'], { swing: 30 }) +
      rows([[50, 2.2], [480, 1.7], [640, 2], [820, 1.8]], (x, size) => fir(x, 450, size)), ''], camp] },
  { perch: containers, sleepers: [['seal', 580, 490], ['spouting-whale', 860, 460]], over: [garland([170, 236], [650, 254], 12)],
    behind: [[box(0, 390, 1024, 134, 0, down('#4fb4f5', '#7fe0f0')) + oval(940, 398, 110, 26, '#8fdf94') + lighthouse(940, 386, 1.4),
      oval(940, 190, 190, 30, glow(warm), { see: 0.5 }) + bulb(940, 190, warm, 16)], ferry] },
  { perch: fairTower, sleepers: [['teddy-bear', 690, 350], ['balloon', 60, 300]],
    over: [garland([300, 280], [480, 170], 6), garland([656, 170], [836, 220], 6)],
    behind: [[hill(1024, 614, 470, ['#bfe8b0', '#a9df94'], { swing: 8 }) + bigWheel(390, ground, 1.25) + icon('circus-tent', 690, 450, 160),
      wheelLights + rows([[70, 220, 1], [740, 290, 2]], (x, y, i) =>
        place(around(12, stroke('M0 -18V-36', bulbs[i], 3.5) + disc(0, -46, 3, warm)), x, y))]] },
]

// A festive night leaves more red than moonlight does, so that cream turns lilac and orange turns plum.
const violet = colour => '#' + Buffer.from(colour.slice(1), 'hex').map((value, i) => value * [0.5, 0.36, 0.56][i] + [8, 16, 62][i]).toString('hex')
const heaven = stars(1024, 300) + moon(460, 108, 30)
const things = (n, light) => {
  const { behind, perch, over } = scenes[n]
  return rows([...behind, ...spots[n].map(([x, y], i) => perch(x, y + wheels, i)), ...over, [street(1024, 614, ground), '']],
    (body, lights) => light(body) + lights)
}
export const hideouts = scenes.map(({ sleepers }, n) => ({
  // Only the searchlight shows the sleepers, so that a look in the wrong place finds something too.
  lit: sky(1024, ground, ['#ffe9a8', '#fff3c4', '#fff0c9']) + heaven + things(n, body => body) +
  rows(sleepers, (name, x, y) => icon(name, x, y, 56)),
  dark: (share = 0.74) => sky(1024, ground, ['#1c1d66', '#3b34a0', '#8a56c0', '#e08ab8']) + heaven +
    things(n, body => recoloured(body, colour => mix(colour, violet(colour), share))),
}))
