// What Christmas is made of. Each thing stands on its origin, or hangs from it.
import {
  bead, block, both, bow, box, disc, down, egg, glow, heart, lighter, oval, rod, rounded, rows, several, shade, slab, solid, star, stroke,
} from '../../../kit.mjs'

export const [red, gold, pine, snow, ginger, ice] = ['#f4504f', '#ffcb3d', '#3fb27a', '#fbfcff', '#dba064', '#6fc3f5']
const bright = [red, gold, ice, '#ff9fd0']

/** On a friend's head. */
export const cap = (colour = red) => solid('M-40 -212Q-30 -272 20 -270Q58 -264 66 -226Q46 -240 36 -236L40 -212Z', colour) + bead(66, -224, 12, snow) +
  solid(slab(-46, -222, 46, -200, 11), snow)
export const coat = solid('M-26 -112H26Q44 -84 52 -36H-52Q-44 -84 -26 -112Z', red) + block(-55, -42, 110, 17, 8, snow, 3) +
  box(-46, -66, 92, 12, 3, '#5e4a6e') +
  box(-9, -69, 18, 18, 4, gold) + solid('M-34 -114H34Q30 -80 0 -72Q-30 -80 -34 -114Z', snow)

/** 240 high. */
export const spruce = (isSnowy = false) => block(-14, -40, 28, 42, 6, '#b9835a') + rows([[104, -26], [84, -86], [60, -144]], (w, y) =>
  solid(`M0 ${y - 100}Q${w * 0.5} ${y - 36} ${w} ${y - 10}Q${w} ${y + 6} 0 ${y + 6}T${-w} ${y - 10}Q${-w * 0.5} ${y - 36} 0 ${y - 100}Z`, pine,
    isSnowy ? stroke(`M${-w} ${y - 4}Q0 ${y + 14} ${w} ${y - 4}`, snow, 18) : ''))
export const onSpruce = [[-8, -196], [22, -162], [-28, -156], [-44, -100], [0, -112], [46, -102], [-68, -42], [-24, -52], [24, -44], [68, -46]]
export const baubles = (places, r = 9) => rows(places, (x, y, i) => bead(x, y, r, bright[i % 4]))
/** Dark, or lit in one of two turns. */
export const bulbs = (places, turn) => rows(places, (x, y, i) => turn === undefined ? bead(x, y, 8, '#c4c4e0') :
  disc(x, y, (i + turn) % 2 ? 20 : 30, glow('#fff3b0')) + bead(x, y, 9, lighter(bright[(i + turn) % 4], 0.15)))

export const topHat = solid(slab(-30, -58, 30, 0, 9, 2), '#6a58b8', stroke('M-32 -14h64', red, 13)) + solid(egg(0, 0, 48, 9), '#6a58b8')
export const twig = side => rod(`M${side * 36} -78L${side * 84} -104m${side * -16} 9l${side * 2} -18`, '#a8744f', 6)
/** Its face is 124 high. */
export const snowman = solid(egg(0, -46, 54, 48), snow, bead(0, -56, 5, '#6a58b8'), bead(0, -34, 5, '#6a58b8')) +
  solid(egg(0, -120, 42, 38), snow) +
  rod('M-32 -88Q0 -76 32 -88M22 -84l6 28', pine, 12) + solid(rounded(3, [-3, -122], [24, -114], [-3, -109]), '#ff8f38')

/** 100 wide. Its lid lies 72 high. */
export const parcel = colour => solid(slab(-46, -72, 46, 0, 4, 10), colour, box(-9, -74, 18, 76, 0, gold))
export const lid = colour => bow(0, -98, 26, gold) + solid(slab(-53, -90, 53, -66, 8), lighter(colour, 0.1), box(-9, -92, 18, 28, 0, gold))
export const present = colour => parcel(colour) + lid(colour)
export const sack = solid('M-22 -128Q-92 -80 -78 -24Q-70 0 0 0T78 -24Q92 -80 22 -128L38 -160Q0 -148 -38 -160Z', red, star(0, -24, 13, gold)) +
  rod('M-26 -126H26', gold, 9)

export const stocking = colour => stroke('M0 0V16', gold, 4) + solid('M-20 20H20V84Q18 108 -20 112Q-50 110 -44 88Q-38 76 -20 70Z', colour,
  stroke('M-22 52h44', snow, 7), disc(-42, 102, 16, snow)) + solid(slab(-25, 12, 25, 36, 8), snow)
export const bell = bead(0, 88, 11, shade(gold, 0.6)) + solid('M0 4Q34 4 36 46Q38 68 50 78Q50 88 0 88T-50 78Q-38 68 -36 46Q-34 4 0 4Z', gold,
  stroke('M-44 68Q0 78 44 68', lighter(gold, 0.5), 5))
export const ring = (count, r) => Array.from({ length: count }, (_, i) =>
  [Math.sin, Math.cos].map(along => Math.round(r * along(i * 2 * Math.PI / count))))
/** About its middle. */
export const wreath = rows(ring(14, 58), (x, y, i) => bead(x, y, 23, i % 2 ? pine : lighter(pine, 0.12))) + bow(0, 74, 30, red)
export const goldStar = r => star(0, 3, r, shade(gold, 0.5), {}, { inner: 0.58 }) +
  star(0, 0, r, down('#fff09a', gold), { line: '#ffdc5e' }, { inner: 0.58 })
export const lantern = stroke('M0 0V24', '#6a58b8', 5) + solid(slab(-32, 44, 32, 118, 8), '#fff0a8', oval(0, 80, 9, 17, '#ffa93d')) +
  both(side => rod(`M${side * 32} 46V116`, red, 7)) + solid(rounded(7, [0, 14], [48, 50], [-48, 50]), red) + block(-40, 112, 80, 15, 7, red)
export const cane = rod('M20 0V-220Q20 -270 -22 -270T-62 -222', snow, 30) +
  stroke('M20 -12V-220Q20 -270 -22 -270T-62 -222', red, 30).replace('stroke-linecap="round"', 'stroke-dasharray="20 22"') +
    bow(20, -140, 34, pine)
export const candle = oval(0, -74, 34, 38, glow('#fff3b0')) + solid('M0 -100Q22 -66 0 -58Q-22 -66 0 -100Z', '#ffa93d') +
  solid(slab(-15, -56, 15, 0, 6), red, stroke('M-16 -10l32 -14M-16 -32l32 -14', snow, 6))

const icing = (half, y, deep) => several(Math.round(half / 16), i =>
  solid(slab(i * 32 - half, y, i * 32 + 32 - half, y + deep + i % 2 * 12, 4, 16), snow)) +
  block(-half - 2, y - 6, half * 2 + 4, 20, 10, snow, 0)
/** 270 high. */
export const cake = oval(0, -4, 132, 16, ice) + rows([[112, -104, 98, '#ff9fb8'], [80, -190, 88, '#c98f66'], [48, -266, 78, '#ff9fb8']],
  (half, y, tall, colour) =>
  solid(slab(-half, y, half, y + tall, 10), colour) + icing(half, y, 28) +
    several(half / 16, i => bead(i * 32 + 16 - half, y + tall - 18, 7, i % 2 ? red : pine)))
/** 280 high. */
export const gingerHouse = solid(rounded(8, [-100, 0], [-100, -160], [0, -270], [100, -160], [100, 0]), ginger) +
  rod('M-120 -146L0 -272L120 -146', snow, 26) +
  both(side => baubles(Array.from({ length: 4 }, (_, i) => [side * (24 + i * 28), -247 + i * 29]), 7) +
    box(side * 62 - 19, -116, 38, 42, 9, '#fff0a8', { line: snow, width: 6 })) + solid(slab(-28, -84, 28, 0, 28, 0), red) +
      bead(14, -40, 4, gold) + heart(0, -172, 24, '#ff9fd0')
