// What the signs look like, each drawn around its own stars as they stand in the game: a star is a hoof, a claw or the tip of a horn.
import {
  around, bead, both, disc, egg, friend, gold, heart, oval, place, posed, puffs, rod, rounded, rows, shade, solid, stroke, white,
} from '../../../kit.mjs'

const [ink, cream, horn, aqua] = ['#33223f', '#fff3dc', '#ffd08a', '#7fe0ff']
const eye = (x, y) => oval(x, y, 8, 10, ink) + disc(x - 2.5, y - 4, 3.5, white)
const smiling = (x, y, apart = 26) => both(s => eye(x + s * apart, y) + oval(x + s * (apart + 12), y + 19, 10, 6, '#ff8fa8', { see: 0.7 })) +
  stroke(`M${x - 11} ${y + 18}q11 13 22 0`, ink, 4)
const leg = (path, x, y, colour, hoof) => rod(path, colour, 32) + bead(x, y, 20, hoof)
const curl = rod('M26 -22C-10 -70 -70 -24 -44 18C-24 44 14 22 -4 2', horn, 24)

export const ram = leg('M-150 -20L-220 80', -224, 86, '#f5cfae', '#b9835a') + leg('M-90 10L-130 116', -132, 122, '#f5cfae', '#b9835a') +
  leg('M40 60L130 170', 136, 176, '#f5cfae', '#b9835a') + leg('M110 60L250 156', 258, 162, '#f5cfae', '#b9835a') +
  solid(puffs([[-246, -150, 34], [-216, -124, 30]]), white) +
  solid(puffs([[-150, -80, 70], [-70, -100, 66], [10, -66, 68], [70, 10, 70], [0, 40, 66], [-80, 16, 66], [-150, -20, 56], [-50, -30, 80]]),
    '#f7f2ff', rows([[-130, -50], [-40, -10], [20, 30]], (x, y) => stroke(`M${x} ${y}q4 20 24 14q16 -8 4 -20`, '#d5c8f0', 5))) +
  place(curl, 262, -16, { flip: true, size: 0.85 }) + solid(egg(206, 22, 66, 62), '#ffe0c4') + place(curl, 142, -14) +
  solid(puffs([[182, -38, 22], [208, -46, 24], [234, -36, 20]]), white) + smiling(212, 14, 24)

export const bull = leg('M120 160L98 222', 95, 228, '#c9865a', '#7d4f40') + leg('M230 170L228 228', 228, 234, '#c9865a', '#7d4f40') +
  leg('M170 170L150 236', 148, 240, '#d9986a', '#8a5a48') + leg('M270 150L286 220', 288, 226, '#d9986a', '#8a5a48') +
  solid(egg(196, 112, 122, 92), '#d9986a', oval(262, 80, 40, 30, cream)) +
  solid('M-70 -34Q-170 30 -264 -20Q-190 84 -62 26Z', cream) + solid('M-16 -86Q-70 -170 -204 -188Q-40 -226 44 -104Z', cream) +
  place(both(s => solid(egg(s * 116, 4, 36, 22), '#d9986a', oval(s * 118, 4, 20, 10, '#ffb9b0'))) + solid(egg(0, 0, 100, 96), '#e8a878') +
    solid(puffs([[-24, -86, 20], [0, -92, 24], [24, -86, 20]]), '#a86f4f') + solid(egg(4, 90, 90, 58), '#ffd9c4') +
    both(s => place(eye(0, 0), s * 40, -6, { size: 1.5 })) + stroke('M-20 62q24 20 48 0', ink, 5), 10, -10, { turn: -45 })

export const twins = rows([[20, 136], [196, 20]], (x, y, i) =>
  place(posed({ ...friend('pig'), shadow: 0 }, 'wave'), x, y, { size: 1.4, turn: -55, flip: !i })) + heart(-196, -140, 26, '#ff8fb5')

const pincer = colour => solid('M0 44C-62 34 -56 -44 -12 -54L0 -6L18 -52C60 -36 58 36 0 44Z', colour)
export const crab = rod('M-10 70Q-80 70 -94 135M4 84Q-48 106 -54 164M24 94Q-10 128 -10 182M48 100Q32 142 40 192' +
  'M80 100Q104 140 94 185M100 94Q140 128 138 180M124 80Q184 104 182 156M150 50Q220 60 226 116' +
  'M-10 0Q-44 -60 -41 -130M130 0Q190 -30 196 -84', '#ff7b6b', 20) + place(pincer('#ff8f7a'), -41, -166, { size: 1.15 }) +
  place(pincer('#ff8f7a'), 204, -118, { size: 1.15, turn: 14 }) + solid(egg(58, 32, 128, 82), '#ff8f7a') +
  both(s => rod(`M${68 + s * 34} -40v-24`, '#ff7b6b', 13) + bead(68 + s * 34, -74, 24, white) + eye(68 + s * 34, -73) +
    oval(72 + s * 54, 24, 13, 8, '#ffc4c4')) + stroke('M44 22q28 32 56 0', ink, 6)

export const lion = rod('M-130 30Q-220 10 -262 78', '#ffc266', 16) + bead(-268, 86, 32, '#f5893d') +
  rows([['M-60 76L-70 134', -68, 140], ['M-100 70L-130 130', -126, 136], ['M30 80L60 134', 66, 138]], (path, x, y) =>
    leg(path, x, y, '#ffc266', cream)) +
  solid(egg(-4, 34, 152, 78), '#ffc266', oval(10, 104, 96, 30, cream)) + leg('M110 60L154 126', 160, 132, '#ffc266', cream) +
  place(around(12, solid(egg(0, -84, 32, 34), '#f5893d')) + both(s => bead(s * 48, -50, 19, '#ffc266')) + solid(egg(0, 0, 70, 66), '#ffd488') +
    smiling(0, -6, 23) + oval(0, 5, 8, 5, '#c9704a'), 188, -40)

export const maiden = solid('M70 -10C-70 -20 -130 -120 -84 -196C10 -180 84 -110 70 -10Z', '#d5efff',
  stroke('M50 -30Q-30 -70 -66 -150', white, 6)) +
  solid('M120 -40Q-40 -20 -224 -4Q-170 90 -184 196Q10 150 132 20Z', '#ff9fcb', stroke('M-216 -10Q-160 90 -176 200', white, 26),
    stroke('M40 -40Q40 40 84 80', gold, 16)) + rod('M112 16Q180 20 217 -31', '#ffe0c4', 22) +
  solid(puffs([[140, -112, 74], [76, -84, 32], [206, -110, 24]]), '#c9855a') + solid(egg(146, -96, 58, 54), '#ffe0c4') +
  solid(puffs([[112, -142, 28], [150, -150, 28], [184, -138, 24]]), '#c9855a') + smiling(148, -98, 22)

const pan = (x, y, fromX, fromY) => stroke(`M${x - 70} ${y - 14}L${fromX} ${fromY}L${x + 70} ${y - 14}`, cream, 5) +
  solid(`M${x - 78} ${y - 16}H${x + 78}Q${x + 66} ${y + 48} ${x} ${y + 48}T${x - 78} ${y - 16}Z`, '#8fdcb8')
export const scales = pan(-108, 185, -101, -78) + pan(84, 129, 108, -54) + rod('M-14 -185L0 -70M-130 -81L136 -51', '#f5b95c', 20) +
  bead(2, -72, 52, '#ffd488') + smiling(2, -80, 19)

export const scorpion = rod('M40 -30L-44 -54M28 -4L-58 -18M18 22L-66 18M8 46L-70 54M56 -20L122 -8M50 10L116 30M42 32L106 66M30 54L90 96' +
  'M70 -130L112 -176M80 -90L150 -96', '#b98cf0', 14) +
  solid(rounded(5, [-172, 100], [-122, 116], [-104, 40]), '#ff9fcb') +
  rows([[-150, 112, 26], [-164, 152, 25], [-146, 190, 27], [-104, 202, 28], [-58, 196, 30], [-20, 166, 33], [-8, 114, 37], [0, 60, 44],
    [28, 0, 50]], (x, y, r) => bead(x, y, r, '#c9a2f5')) + place(pincer('#d9b8ff'), 134, -196, { turn: 40, size: 0.9 }) +
  place(pincer('#d9b8ff'), 186, -100, { turn: 84, size: 0.9 }) + solid(egg(42, -106, 68, 62), '#d9b8ff') + smiling(36, -128, 24)

// A fox who looks along his arrow, with stars round his head.
export const archer = place(posed({ ...friend('fennic'), shadow: 0 }, 'wave', 0), -176, 112, { size: 1.35 }) +
  stroke('M74 -183L-232 -1L108 183', cream, 5) + rod('M74 -183Q212 -10 108 183', '#f5a86a', 28) +
  rod('M-232 -1L240 20', cream, 13) + rows([-206, -174], x =>
    solid(rounded(4, [x - 26, -40], [x + 4, -40], [x + 34, 2], [x + 2, 42], [x - 28, 42], [x + 4, 1]), aqua)) +
  solid(rounded(8, [220, -30], [322, 24], [216, 68]), '#ff8fb5')

export const goat = solid('M-200 -20Q-310 -30 -310 -110Q-260 -110 -246 -84Q-240 -140 -196 -150Q-170 -90 -200 -20Z', '#8fdcb8') +
  solid('M-20 -62Q-110 10 -210 -70Q-230 90 -30 130Z', '#7fd5d0', rows([[-160, 30], [-110, 30], [-100, 80]], (x, y) =>
    stroke(`M${x} ${y}q-18 14 0 28`, white, 4))) + leg('M40 90L58 176', 59, 185, cream, '#b9835a') +
  leg('M110 60L160 130', 164, 136, cream, '#b9835a') + solid(egg(36, 32, 122, 96), cream) +
  rod('M190 -90Q196 -180 259 -185M134 -96Q120 -170 170 -200', horn, 22) + solid(egg(88, -60, 34, 16), cream) +
  solid(rounded(6, [146, 10], [186, 10], [168, 68]), white) + solid(egg(164, -40, 64, 62), '#fffaf0') + smiling(160, -48, 24)

export const jug = rod('M-120 -160Q-200 -170 -206 -48T-220 90T-270 163', aqua, 54) +
  rows([[-316, 130, 12], [-200, 176, 15], [-240, 214, 10]], (x, y, r) => bead(x, y, r, aqua)) + rod('M-50 -100Q-70 30 50 10', '#f5a86a', 20) +
  place(solid('M-44 -200H44Q22 -130 70 -100C140 -50 110 70 44 112H-44C-110 70 -140 -50 -70 -100Q-22 -130 -44 -200Z', '#ffb98a',
    stroke('M-120 -80H120M-120 76H120', cream, 14)) + rod('M-48 -200H48', '#f5a86a', 22), 90, -76, { turn: -70 }) + smiling(104, -28, 30)

const fish = colour => solid(rounded(10, [-50, 0], [-124, -48], [-108, 0], [-124, 48]), shade(colour, 0.15)) +
  solid(egg(0, 0, 88, 62), colour, stroke('M-34 -70Q-14 0 -34 70', cream, 16)) + eye(54, -16) + stroke('M58 16q12 10 24 -2', ink, 4)
export const fishes = rod('M-156 -30Q-170 60 -253 161Q-150 80 -73 96T90 110', '#ff9fcb', 12) +
  place(fish('#ffb066'), -118, -148, { turn: -72 }) + place(fish(aqua), 204, 128, { size: 1.15, turn: -8 })
