// The camp above the lake. Nothing in its sky is large or yellow enough to be taken for a star that counts.
import {
  across, arch, bead, block, both, box, byMoonlight, cloud, disc, down, egg, fir, glow, gold, oval, place, rod, rounded, rows, sailboat,
  scattered, several, shadow, shape, sky, slab, solid, star, stroke, tuft, white, wood,
} from '../../../kit.mjs'

export const night = ['#1d1f5c', '#33368c', '#7a62bd']

// Northern lights: a curtain of soft rays along a wave.
const aurora = (from, count, y, colour) => several(count, i => {
  const tall = 76 + 26 * Math.sin(i * 1.7)
  return oval(from + i * 17, y + 38 * Math.sin(i / 5.5) - tall / 2, 30, tall, glow(colour),
    { see: (0.3 * Math.sin(Math.PI * (i + 1) / (count + 1))).toFixed(2) })
})
const milkyWay = place(rows([[-380, 10, '#7f6fe8'], [-120, -14, '#c47fe8'], [140, 12, '#7f9cf5'], [390, -8, '#e88fd0']], (x, y, colour) =>
  oval(x, y, 280, 104, glow(colour), { see: 0.36 })) +
  scattered(170, { x: -560, y: -56, w: 1120, h: 112, seed: 4 }, (x, y, _, i) => disc(x, y, 0.8 + i % 3 * 0.4, white, { see: 0.5 })),
  600, 220, { turn: -24 })
const planet = solid(egg(0, 0, 28), '#9a84dc', stroke('M-30 -10H30M-30 8H30', '#b9a4ec', 6)) +
  stroke('M-27 -8C-80 10 -10 26 30 10S58 -14 26 -10', '#d0c0f7', 5)
const comet = shape('M0 -5L130 -1V1L0 5Z', across('#bfe0ff', '#3a3a90'), { see: 0.6 }) + disc(0, 0, 5, '#e4f3ff')
export const heavens = sky(1024, 560, ['#1a1c5e', '#2c348f', '#5a4cb0', '#d88cc0']) + milkyWay +
  aurora(-60, 36, 170, '#4ff0c8') + aurora(520, 34, 420, '#5fd8f0') +
  scattered(90, { y: 0, w: 1024, h: 480 }, (x, y, _, i) => disc(x, y, 1 + i % 3 * 0.5, white, { see: 0.3 + i % 4 * 0.12 })) +
  place(planet, 716, 48, { turn: -14 }) + place(comet, 470, 66, { turn: -14 }) + cloud(1000, 250, 0.8, '#5c54b4')

const lantern = (x, y) => disc(x, y, 46, glow('#ffd98a'), { see: 0.7 }) + stroke(`M${x - 9} ${y - 14}q9 -20 18 0`, '#ff9f7a', 3) +
  box(x - 10, y - 13, 20, 26, 7, '#fff3c4') + rows([-17, 10], dy => block(x - 12, y + dy, 24, 8, 3, '#ff9f7a', 2))
const observatory = solid(slab(-52, -62, 52, 0, 6), '#cfc4f5') + rod('M-14 -88L-58 -128', '#ffe0b0', 16) +
  solid('M-58 -60A58 58 0 0 1 58 -60Z', '#7fb8f5', box(-28, -120, 22, 60, 4, '#33368c'), stroke('M14 -118Q34 -94 32 -60', '#b4d9ff', 3)) +
  rod('M-17 -90L-40 -111', '#ffe0b0', 13) + block(-62, -66, 124, 10, 5, '#ff9fb8') + arch(26, 40, '#ffe08a') +
  both(s => disc(s * 33, -32, 8, '#ffe08a'))
const telescope = shadow(0, 0, 54) + rod('M0 -92L-38 -3M0 -92L38 -3M0 -92V-6', wood, 9) + place(
  block(-66, -10, 34, 20, 6, gold) + solid(slab(-42, -20, 58, 20, 10), '#ff7d9c', star(6, 0, 11, white)) + block(50, -26, 22, 54, 8, gold),
  0, -112, { turn: -32 }) + bead(0, -92, 11, gold)
const cabin = (x, y, i) => place(box(-13, -18, 26, 18, 2, '#7f74c8') +
  shape(rounded(3, [-18, -16], [0, -33], [18, -16]), i % 2 ? '#c480b8' : '#5f8fd0') +
  box(-4, -13, 8, 9, 2, '#ffe08a') + stroke('M-8 14h16M-5 22h10M-7 30h14', '#ffe08a', 2.5, 0.55), x, y)
const peak = (x, size) => place(shape('M-160 0L-22 -130Q0 -150 22 -130L160 0Z', down('#6a60c0', '#5750ac')) +
  shape('M-58 -96L-22 -130Q0 -150 22 -130L58 -96L30 -102L12 -80L-8 -102L-30 -86Z', '#b9b0ec'), x, 546, { size })
const pine = (x, y, size) => fir(x, y, size, { leaves: '#2f7890' })
export const land = rows([[130, 1.1], [330, 0.7], [520, 0.5], [690, 0.62], [880, 0.86]], peak) +
  box(0, 544, 1024, 70, 0, down('#a884d0', '#4f6cc0', '#35489c')) + shape('M300 548Q560 522 900 548Z', '#3a4c98') +
  rows([470, 580, 710, 790], x => pine(x, 544, 0.3)) + rows([[508, 545], [546, 543], [622, 542], [664, 544], [748, 546]], cabin) +
  stroke('M440 590h50M560 602h70M700 586h40M770 600h44', '#b4e6f5', 3, 0.45) + byMoonlight(sailboat(700, 600, 0.4), 0.4) +
  shape('M800 614Q850 548 1024 536V614Z', down('#4a8fa0', '#2f6484')) + place(observatory, 970, 602, { size: 0.64 }) +
  pine(874, 606, 0.6) + pine(1016, 622, 0.7) +
  pine(14, 520, 2.5) + pine(196, 520, 1.1) + shape('M0 500Q190 484 310 556T480 614H0Z', down('#52b0a0', '#2f7880')) +
  oval(160, 578, 190, 40, glow('#ffe0a0'), { see: 0.5 }) +
  solid(rounded(8, [20, 552], [200, 552], [226, 598], [-10, 598]),
    '#8f7be0', stroke('M0 568H230M0 585H230M60 550L44 600M110 550V600M160 550L176 600', '#c4b8fa', 4)) +
  place(telescope, 246, 590, { size: 0.96 }) + lantern(326, 586) +
  rows([[300, 606], [372, 606], [404, 612]], (x, y) => tuft(x, y, 1.1, '#6fd0b8'))
