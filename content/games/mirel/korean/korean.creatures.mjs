// Animals of the course that are nobody's friend elsewhere, each around its middle and some 180 points across.
import {
  alive, both, box, disc, down, egg, moon, oval, place, plump, recoloured, rod, rounded, rows, several, shape, slab, solid, stroke, white,
} from '../../../kit.mjs'

const faced = (drawing, x, y, size, more) => alive(drawing, { face: { at: [x, y], size, ...more } })
const fin = (x, y, rx, ry, turn, colour) => place(plump(egg(0, 0, rx, ry), colour, 2), x, y, { turn })

// Eight arms, and two long ones with a paddle each.
export const squid = faced(several(8, i => rod(`M${i * 10 - 35} 30q${i * 4 - 14} 22 ${i * 4 - 14} ${i % 2 ? 56 : 44}`, '#f272a8', 9)) +
  both(s => rod(`M${s * 38} 26Q${s * 84} 44 ${s * 76} -2`, '#f272a8', 8) + fin(s * 75, -16, 10, 18, s * -6, '#f272a8')) +
  both(s => fin(s * 40, -66, 16, 30, s * 36, '#f272a8')) +
  solid('M0 -104Q40 -70 48 -4Q54 44 0 46Q-54 44 -48 -4Q-40 -70 0 -104Z', '#ff92bd', rows([[14, -58, 8], [-6, -72, 5]], (x, y, r) => disc(x, y, r, '#ffc7de'))),
  0, 2, 0.75)

export const shark = faced(fin(76, -22, 12, 30, 28, '#6f8fc4') + fin(78, 18, 10, 22, -36, '#6f8fc4') +
  solid(rounded(8, [-6, -34], [30, -82], [40, -30]), '#6f8fc4') +
  solid('M-92 4Q-88 -46 -20 -46Q40 -46 84 -4Q48 46 -24 46Q-86 46 -92 4Z', '#86a6db', oval(-40, 52, 78, 30, white),
    stroke('M14 -18q8 14 0 28M28 -16q8 12 0 24', '#6f8fc4', 4)) + fin(4, 40, 14, 26, -40, '#6f8fc4'), -46, -6, 0.7)

export const shrimp = faced(rod('M-56 -44Q-20 -92 40 -84M-60 -40Q-50 -84 -4 -104', '#ff9a7a', 4) +
  rows([-20, 0, 20, 38], (x, i) => rod(`M${x} ${22 - i * 3}l-8 26`, '#f4745c', 6)) + fin(28, 78, 22, 10, -14, '#f4745c') + fin(32, 62, 22, 9, -40, '#f4745c') +
  solid('M-78 -18Q-66 -58 -14 -58Q72 -58 72 12Q72 66 26 72Q14 60 28 44Q40 30 10 26H-40Q-84 22 -78 -18Z', '#ff8a70',
    stroke('M6 -62Q18 -20 6 30M40 -54Q34 -14 22 30M74 -14Q50 2 34 40', '#ffc2ac', 8)), -38, -14, 0.62)

export const gorilla = faced(both(s => rod(`M${s * 50} -14Q${s * 84} 26 ${s * 70} 66`, '#5d5f88', 30) + oval(s * 68, 74, 18, 13, '#8b8db8') +
  fin(s * 26, 84, 24, 13, 0, '#8b8db8') + disc(s * 44, -58, 14, '#8b8db8')) +
  solid(egg(0, 30, 58, 56), '#6b6d9b', oval(0, 44, 34, 32, '#a7a9d0')) +
  solid(egg(0, -56, 44, 44), '#6b6d9b', both(s => oval(s * 15, -60, 20, 20, '#d9c7d6')) + oval(0, -38, 32, 22, '#d9c7d6')), 0, -52, 0.72)

export const snake = faced(rod('M-30 -44Q24 -60 24 -16T-30 24Q-70 44 -30 64H50Q84 62 78 36', '#58c474', 28) +
  rows([[12, -42], [16, 2], [-34, 26], [-30, 64], [10, 66], [48, 62]], (x, y) => disc(x, y, 6, '#ffe27a')) +
  stroke('M-76 -34l-22 4M-98 -30l-9 -7M-98 -30l-7 9', '#ff6f7d', 5) + solid(egg(-44, -44, 40, 32), '#6fd588'), -48, -48, 0.62)

export const ant = faced(both(s => rod(`M${s * 10 - 56} -44q${s * 4} -22 ${s * 16} -30`, '#8a6cc4', 5) + disc(s * 26 - 56, -76, 6, '#ff9fc0')) +
  rows([-10, 14, 38], x => rod(`M${x} 14q-4 20 -14 34`, '#8a6cc4', 7)) + solid(egg(62, -4, 42, 34), '#a98be0', stroke('M62 -40q12 36 0 72', '#c9b4f2', 7)) +
  solid(egg(12, 2, 24, 20), '#a98be0') + solid(egg(-50, -12, 38, 36), '#a98be0'), -54, -14, 0.66)

export const hen = faced(rows([[84, -62, 52], [96, -34, 72], [92, -4, 92]], (x, y, turn) => fin(x, y, 17, 42, turn, '#5cc48a')) +
  both(s => rod(`M${s * 16 + 16} 52v34h-14`, '#ffa24a', 8)) +
  rows([[-56, -96, 13], [-38, -104, 15], [-18, -98, 13]], (x, y, r) => disc(x, y, r, '#f4574f')) + fin(-54, 2, 10, 16, 0, '#f4574f') +
  solid('M-72 -50Q-72 -92 -36 -92Q-2 -92 4 -46Q40 -18 92 -34Q92 64 14 64Q-72 60 -72 -50Z', '#c98a5a') + fin(36, 14, 36, 24, -8, '#a86c46') +
  solid(rounded(3, [-76, -46], [-46, -54], [-46, -34]), '#ffb83e'), -42, -60, 0.62, { mouth: 0 })

export const chipmunk = faced(solid('M34 70Q112 70 102 -14Q96 -76 46 -66Q16 -56 34 -30Q62 -30 58 6Q54 40 20 50Z', '#b9774a',
  stroke('M44 60Q92 44 82 -14Q76 -48 48 -46', '#f5d3a4', 9)) +
  both(s => fin(s * 26 - 22, -86, 12, 17, s * 20, '#b9774a')) + solid(egg(4, 36, 44, 48), '#d69458', oval(-12, 42, 26, 34, '#fff0d6')) +
  solid(egg(-22, -40, 50, 44), '#d69458', stroke('M-22 -90V-62M-4 -88q2 12 0 24M-40 -88q-2 12 0 24', '#8f5a3c', 6) + oval(-24, -12, 34, 22, '#fff0d6')) +
  solid(egg(-30, 42, 15, 19), '#a8683f') + fin(-30, 26, 20, 10, 0, '#7d5238') + both(s => fin(s * 20 - 30, 42, 10, 12, s * -30, '#d69458')) +
  both(s => fin(s * 26, 82, 20, 9, 0, '#c07f4a')), -24, -38, 0.72)

export const hedgehog = faced(both(s => fin(s * 40, 56, 17, 10, 0, '#e8b98a')) +
  solid(rounded(5, [-40, 54], [-62, 6], [-40, -4], [-52, -34], [-22, -36], [-24, -66], [6, -54], [16, -82], [36, -56], [62, -66], [66, -36], [92, -32], [82, -6],
    [106, 10], [86, 26], [98, 50], [72, 54]), '#9a6a4e', stroke('M0 -20l8 14M36 -30l6 16M66 -8l4 14M12 14l8 14M46 10l6 14M76 28l2 10', '#c99a74', 6)) +
  solid('M-104 22Q-88 -26 -40 -26Q4 -22 4 20Q0 56 -46 56Q-88 52 -104 22Z', '#ffe0b8') + disc(-100, 18, 9, '#5a4468') + fin(-4, -18, 13, 14, 0, '#e8b98a'),
  -44, 8, 0.62)

export const spider = faced(both(s => rows([[-34, -62, 30], [-8, -36, 44], [20, -8, 44], [44, 20, 30]], (y, knee, x) =>
  rod(`M${s * 34} ${y * 0.5}L${s * (x + 36)} ${knee - 14}L${s * (x + 48)} ${knee + 34}`, '#7f68c4', 8))) + solid(egg(0, 0, 56, 52), '#a184f0',
    rows([[-34, -32, 7], [0, -42, 8], [34, -32, 7]], (x, y, r) => disc(x, y, r, '#d6c6ff'))), 0, -2, 0.95)

// Things that an icon would show otherwise than the stories do
export const milk = solid(slab(-46, -76, 46, 76, 12, 20), '#a9cbfa') + solid(slab(-37, -40, 37, 68, 6, 16), '#fffdf8') +
  oval(0, -40, 37, 8, '#ffffff', { line: '#e6e2f0', width: 3 }) + stroke('M-28 -22V44', white, 7, 0.9)
const fringed = (x, turn) => place(rows([-15, 0, 15], at => stroke(`M${at} 84v16`, '#ff6f7d', 7)) +
  solid(slab(-23, -8, 23, 88, 7), '#ff7f8b', stroke('M-28 50H28M-28 70H28', '#ffe0a8', 9)), x, -26, { turn })
export const scarf = rod('M-62 -52Q0 -64 62 -52', '#e85f70', 26) + fringed(-8, 14) + fringed(22, -10) + rod('M-64 -50Q0 6 64 -50', '#ff7f8b', 34) +
  stroke('M-40 -46l-10 22M44 -46l8 22', '#ffe0a8', 9)
export const snowman = alive({
  armL: [rod('M-50 -74L-104 -108M-86 -98L-108 -90', '#a8744f', 8), -50, -74], armR: [rod('M50 -74L104 -108M86 -98L108 -90', '#a8744f', 8), 50, -74],
  body: solid(egg(0, -58, 74, 62), '#f4f8ff') + rows([-76, -46, -20], y => disc(0, y, 7, '#8f7be0')),
  head: [solid(egg(0, -156, 56, 50), '#f4f8ff') + solid(rounded(3, [-3, -156], [26, -149], [-3, -143]), '#ff9a3c') +
    solid(slab(-34, -252, 34, -196, 6), '#6b7fd0') + rod('M-52 -196H52', '#6b7fd0', 13) + stroke('M-32 -210H32', '#ffd166', 9), 0, -110],
}, { face: { at: [0, -164], size: 0.85, mouth: 30 }, foot: [0, 0] })
export const pane = solid(slab(-84, -92, 84, 92, 18), '#fff6ea') + box(-68, -76, 136, 152, 8, down('#4b5aa8', '#9aa0ea')) +
  moon(34, -42, 15) + rows([[-40, -50, 4], [-18, 26, 3], [-48, 40, 4], [48, 44, 3]], (x, y, r) => disc(x, y, r, white)) +
  stroke('M0 -76V76M-68 0H68', '#fff6ea', 9) + solid(slab(-96, 84, 96, 102, 8), '#f0cfa0')
export const largeLeaf = rod('M-86 74Q-60 50 -40 30', '#5cb84a', 11) +
  solid('M-56 46Q-84 -50 -6 -78Q48 -96 92 -86Q98 -20 66 26Q22 78 -56 46Z', '#7fd85a', stroke('M-50 42Q10 0 74 -68M-14 18l-8 -48M20 -12l-4 -44M-4 12l44 10M34 -24l36 8', '#b8f08a', 6))
export const kangaroo = faced(solid('M26 30Q70 34 84 66Q92 88 118 84Q100 104 74 96Q44 84 16 70Z', '#e0914e') +
  both(s => fin(s * 17 - 24, -92, 12, 27, s * 16, '#e0914e') + oval(s * 18 - 24, -90, 5, 17, '#ffc9b0')) +
  solid('M-44 -34Q-20 -54 2 -34Q44 0 42 50Q36 86 -4 86Q-44 84 -46 44Z', '#eba465', oval(-18, 34, 26, 44, '#fff0d6')) +
  fin(22, 58, 26, 30, 12, '#e0914e') + fin(4, 88, 36, 11, 0, '#d6843f') +
  solid(egg(-26, -52, 42, 36), '#eba465', oval(-32, -36, 26, 18, '#fff0d6')) + oval(-28, -50, 6, 4.5, '#5a4468') +
  solid(egg(-19, 34, 15, 15), '#f2b67c', disc(-24, 32, 2.5, '#5a4468') + disc(-14, 32, 2.5, '#5a4468') + disc(-19, 38, 2.5, '#5a4468')) +
  both(s => fin(s * 7 - 19, 17, 4, 9, s * 16, '#f2b67c')) +
  solid('M-50 40Q-20 56 12 40Q12 74 -18 76Q-48 74 -50 40Z', '#f5c08a') + fin(-44, 4, 9, 24, 34, '#d6843f') + fin(4, 6, 9, 24, -20, '#d6843f'), -28, -54, 0.62)

export const pineapple = rows([[-52, 46], [52, 46], [-30, 68], [30, 68], [0, 84]], (turn, tall) =>
  place(solid(rounded(4, [-15, 6], [0, -tall], [15, 6]), '#5cc46a'), 0, -34, { turn: turn * 0.75 })) +
  solid(egg(0, 32, 52, 66), '#ffc93d', stroke('M-70 -10L30 90M-50 -40L60 70M-20 -50L70 40M70 -10L-30 90M50 -40L-60 70M20 -50L-70 40', '#e89a2a', 5))

const blush = {
  '#ffb786': '#ffe2d6', '#ff9248': '#ffb5b0', '#f37e3a': '#fb949c', '#de5b24': '#e26f82',
  '#ffa982': '#ffa3a6', '#ff7c41': '#fa8792', '#f36935': '#f07586', '#de481f': '#dc5f76',
}
/** The icon's peach is as orange as a tangerine; this makes it pink, also in a crate. */
export const ripe = drawing => recoloured(drawing, colour => blush[colour] ?? colour)

export const dolphin = faced(fin(86, -50, 13, 32, 62, '#3f9fdd') + fin(98, -18, 12, 28, 118, '#3f9fdd') +
  solid(rounded(8, [-4, -40], [26, -84], [40, -34]), '#3f9fdd') +
  solid('M-112 12Q-112 0 -86 -4Q-76 -50 -18 -52Q46 -52 92 -34Q60 34 -18 36Q-66 38 -84 20Q-112 22 -112 12Z', '#64bdf2', oval(-40, 40, 66, 26, white)) +
  fin(2, 34, 13, 30, -34, '#3f9fdd'), -50, -12, 0.62)
export const shell = solid('M-96 -52Q-88 -76 -66 -74Q-52 -92 -28 -78Q-2 -86 14 -58Q86 -44 92 24Q94 72 62 88Q6 78 -26 34Q-46 24 -50 -4Q-72 -6 -72 -28Q-92 -30 -96 -52Z', '#ffc27d',
  stroke('M-66 -76Q-60 -46 -74 -22M-28 -80Q-24 -38 -52 4M14 -60Q12 -6 -28 38', '#e8935a', 7) + place(oval(0, 0, 21, 38, '#ff9fae'), 58, 38, { turn: -22 }) +
  place(oval(0, 0, 10, 26, '#e8738c'), 62, 40, { turn: -22 }))
export const boot = solid(rounded(16, [-44, -66], [26, -66], [28, 14], [84, 26], [88, 66], [-48, 66]), '#7f9cf5', stroke('M-60 16H60', '#b3c6ff', 8)) +
  solid(slab(-54, 56, 94, 78, 9), '#4d5aa8') + solid(slab(-56, -90, 38, -54, 17), '#fff4f0')
export const television = solid(rounded(8, [-34, 58], [34, 58], [50, 84], [-50, 84]), '#7a78a8') + solid(slab(-108, -70, 108, 64, 14), '#54527e') +
  box(-97, -59, 194, 112, 8, down('#9be0ff', '#e4f8ff')) + disc(54, -26, 17, '#ffd84a') +
  shape('M-97 24Q-40 2 22 53H-89Q-97 53 -97 45Z', '#7fd06a') + shape('M0 53Q50 14 97 32V45Q97 53 89 53Z', '#a2e07e')
export const soap = place(solid(slab(-80, -42, 80, 46, 34), '#ff9cc4', box(-52, -22, 104, 44, 20, 'none', { line: '#ffcbe0', width: 6 })), 0, 20, { turn: -8 }) +
  rows([[-62, -34, 24], [-28, -52, 17], [70, 50, 22], [40, 66, 14], [-86, -8, 13]], (x, y, r) => disc(x, y, r, '#ffffff', { see: 0.9 }) + disc(x, y, r, 'none', { line: '#b9e2f7', width: 3 }))
