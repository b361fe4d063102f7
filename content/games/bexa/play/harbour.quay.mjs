// The harbour at sunset, and the road along its quay. Both pictures go round without a seam; the finale needs them this wide.
import {
  around, block, both, box, bunting, cloud, cream, disc, door, down, egg, glow, gold, lighthouse, pane, place, rock, rod, rounded, rows,
  sailboat, several, shade, shape, shop, sky, slab, solid, stroke, sunBall, white, wood,
} from '../../../kit.mjs'

export const wide = 1280, kerb = 410, roadHigh = 614 - kerb
const horizon = 226, quay = 340, coral = '#ff7b6b', navy = '#4a62b8', lamplight = '#ffe9a0'

const lifebelt = (x, y) => place(disc(0, 0, 13, 'none', { line: white, width: 9 }) + around(4, box(-4, -18, 8, 10, 2, coral)), x, y)
const gull = (x, y, size) => place(stroke('M-20 0Q-10 -14 0 0Q10 -14 20 0', white, 4.5), x, y, { size, turn: x % 20 - 10 })
const wake = (x, y, half) => stroke(`M${x - half} ${y}${several(Math.round(half / 12), () => 'q12 8 24 0')}`, '#e6fbff', 5)
const steamer = (x, y) => place(cloud(-92, -214, 0.34, '#fff0f0') +
  rows([-50, 22], at => solid(rounded(6, [at - 26, -190], [at + 16, -190], [at + 24, -120], [at - 20, -120]), gold,
    box(at - 30, -180, 60, 16, 0, coral))) +
  solid(slab(-90, -136, 96, -90, 16), cream) + solid(slab(-136, -100, 130, -52, 14), white) +
  several(5, i => box(i * 32 - 72, -125, 22, 16, 6, '#7fc8f0')) + several(8, i => box(i * 30 - 118, -88, 20, 18, 6, lamplight)) +
  solid(rounded(14, [-176, -60], [196, -74], [146, 0], [-156, 0]), navy, box(-190, -18, 400, 20, 0, coral),
    stroke('M-180 -54L200 -68', white, 6)) +
  several(6, i => disc(i * 42 - 116, -36, 8, lamplight, { line: white, width: 3 })) + wake(0, 0, 168), x, y)
const trawler = (x, y, size, colour) => place(rod('M30 -30V-120', wood, 6) + bunting([30, -118], [84, -44], 4, 0.5) +
  solid(slab(-46, -78, 8, -30, 8), cream) + box(-36, -68, 32, 18, 5, '#7fc8f0') + block(-54, -86, 70, 12, 5, coral) +
  solid(rounded(12, [-76, -36], [90, -46], [62, 0], [-64, 0]), colour, stroke('M-80 -28L90 -38', white, 5)) + wake(0, 0, 72), x, y, { size })
const cargo = (x, y, colour) => block(x - 44, y - 40, 88, 40, 6, colour) +
  stroke(several(6, i => `M${x - 30 + i * 12} ${y - 32}v22`), shade(colour, 0.3), 3)
const crane = x => place(rod('M-30 0L-14 -210M30 0L14 -210', '#ffa94d', 9) + stroke('M-28 -10L24 -60L-22 -104L18 -148L-16 -190', '#ffa94d', 5) +
  stroke('M-150 -214L0 -262L56 -214M0 -262V-214M-120 -214v44l-34 24m34 -24l34 24', cream, 3) + rod('M-156 -214H60', '#ffa94d', 14) +
  solid(slab(-24, -206, 30, -166, 10), coral) + box(-16, -198, 24, 18, 5, '#c9ecff') + cargo(-120, -108, '#5cc9a8'), x, quay + 8)
const gabled = (x, tall, colour) => place(
  solid(`M-42 0V${-tall}h12v-18h12v-16Q0 ${-tall - 58} 18 ${-tall - 34}v16h12v18h12V0Z`, colour) +
  disc(0, -tall - 14, 9, lamplight, { line: white, width: 3 }) +
  several(Math.floor(tall / 48) - 1, n => both(s => pane(s * 19, 26 - tall + n * 46, 18, 26, { round: 5, lit: (n + s) % 3 !== 0 }))) +
  door(28, 44, shade(colour, 0.7)), x, quay + 8)
const bollard = (x, y) => solid(slab(x - 11, y - 26, x + 11, y, 4), navy) + solid(egg(x, y - 27, 17, 8), navy)

export const harbour = sky(wide, horizon + 4, ['#6f7fe8', '#d894dc', '#ffa9a0', '#ffdc8a']) + disc(640, 206, 190, glow('#fff0b0')) +
  place(sunBall(62), 640, 206) + cloud(200, 96, 0.7, '#ffd6dc') + cloud(760, 110, 0.55, '#ffe0d0') +
  rows([[560, 110, 1], [604, 88, 0.7], [250, 150, 0.8]], gull) + shape(`M0 ${horizon}Q70 150 150 190T330 ${horizon}Z`, '#b58ad8') +
  box(0, horizon, wide, quay - horizon, 0, down('#5cc4e8', '#2f9ad8')) +
  stroke('M574 238h132M596 254h88M584 270h60m16 0h30M620 288h44', '#ffe9a0', 6) +
  several(14, i => stroke(`M${30 + i * 88} ${244 + i * 37 % 70}q8 6 16 0q8 6 16 0`, '#a8e8fa', 3)) + sailboat(740, 252, 0.45, '#9a7bf0') +
  rock(60, 300, 1.7) + rock(136, 304, 1.4) + lighthouse(96, 284, 1.15) + steamer(370, 300) + trawler(690, 322, 0.8, '#43c8a0') +
  box(0, quay, wide, 614 - quay, 0, '#e8b884') + several(40, i => box(i * 32 + 1.5, quay, 29, 72, 3, i % 3 ? '#f7d2a0' : '#f2c690')) +
  box(0, quay - 4, wide, 9, 0, '#c98f5c') + stroke(`M40 ${quay - 18}${several(5, () => 'q70 26 140 0')}`, cream, 4) +
  several(6, i => bollard(40 + i * 140, quay + 6)) + lifebelt(250, quay - 2) + lifebelt(530, quay - 2) +
  crane(900) + cargo(850, quay + 14, '#b58cf0') + gabled(990, 150, '#ff9f8a') + gabled(1076, 196, '#ffd36e') + gabled(1226, 160, '#7fd0c8') +
  shop(1146, quay + 14, 0.72, { colour: '#5cb8f0', sells: 'tropical-fish' })

const shore = roadHigh - 44
export const quayRoad = box(0, 0, wide, roadHigh, 0, down('#9a96d8', '#8682c8')) +
  several(5, row => several(21, i => box(i * 64 - row % 2 * 32 + 3, 18 + row * 27, 58, 22, 10, white,
    { see: (i % 20 + row * 2) % 5 ? 0.1 : 0.18 }))) +
  several(20, i => box(i * 64, 0, 64, 13, 0, i % 2 ? white : coral)) + box(0, shore, wide, 44, 0, down('#2f9ad8', '#5cc4e8')) +
  several(20, i => block(i * 64 + 1, shore - 8, 62, 20, 5, '#ffe6c0')) + several(10, i => wake(64 + i * 128, roadHigh - 20 + i % 2 * 8, 24)) +
  several(4, i => lifebelt(320 * i + 60, shore + 16))
