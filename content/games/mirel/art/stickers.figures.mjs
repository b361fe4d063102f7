// Who comes to live in the sticker book, besides the cast, and what they do once their page is full.
import {
  again, alive, bead, blink, block, both, box, disc, egg, friend, holding, icon, lighter, looking, mirrored, mix, move, oval,
  place, puffs, recoloured, rod, rounded, rows, shade, shape, slab, solid, spin, squash, star, starOutline, stroke, sunBall, sunRays,
  sway, white, without, withPart,
} from '../../../kit.mjs'
import { blue, green, orange, pink, red, violet, yellow } from './search.parts.mjs'

export * from '../../../kit/cast/critters.mjs'

const plum = '#6b5488', cream = '#fff3dc', glass = '#d6f3ff'
const face = (x, y, size = 1, more) => ({ face: { at: [x, y], size, ...more } })

// ---- moves; all begin as the sticker lies ----------------------------------------------------------------------------------------
const glad = looking(blink(0.9), 'open'), swing = by => [0, by, 0, -by, 0]
const flapping = { armL: { turn: again(6, 0, -28) }, armR: { turn: again(6, 0, 28) } }, wagging = { tail: { turn: again(4, 0, 22) } }
export const hover = move(2, glad, flapping, wagging, { all: { lift: swing(11), turn: swing(3) } })
export const swim = move(2, glad, wagging, { all: { shift: swing(-16), lift: again(2, 0, 6) } })
export const rock = move(1.8, glad, wagging, flapping, { all: { turn: swing(7) } })
export const creep = move(1.6, glad, { all: { shift: sway(0, -12), ...squash(again(2, 1, 0.9)) } })
export const shine = move(2, looking(blink(0.9, 'happy'), 'open'), { rays: spin(1 / 6), all: { size: again(2, 1, 1.07) } })
export const jiggle = move(1.2, looking('happy', 'open'), { all: { turn: swing(6), ...squash(again(2, 1, 0.88)) } })

// ---- the cast, dressed for the page ------------------------------------------------------------------------------------------------
export const thingCalled = (name, ...eyes) => alive(icon(name, 0, 0, 160), eyes.length ? face(...eyes) : {})
const wearing = (name, shows) => withPart(friend(name), 'cap', { on: 'head', shows })
export const builder = name => wearing(name, solid('M-56 -212Q-54 -268 0 -268T56 -212Z', yellow, box(-9, -270, 18, 60, 6, '#ffe88f')) +
  block(-70, -220, 140, 16, 8, yellow))
export const swimmer = (name, colour) => withPart(without(friend(name), 'legL', 'legR'), 'ring', { under: 'armL',
  shows: solid(slab(-86, -74, 86, -16, 29), colour, rows([-52, 0, 52], x => stroke(`M${x} -76q${x / 5} 30 0 62`, white, 20))) })
export const withUmbrella = (name, colour) => holding(friend(name), place(rod('M0 14V-190', plum, 6) +
  solid('M-100 -170Q-90 -244 0 -244T100 -170Q75 -186 50 -168Q25 -186 0 -168Q-25 -186 -50 -168Q-75 -186 -100 -170Z', colour,
    rows([[-52, -204], [0, -218], [52, -204]], (x, y) => disc(x, y, 10, white))), 0, 0, { turn: -6 }))
export const lantern = colour => solid(egg(0, 32, 30, 28), colour, stroke('M-11 4q-12 28 0 56M11 4q12 28 0 56', lighter(colour, 0.5), 3)) +
  block(-12, 0, 24, 9, 4, yellow, 2) + block(-12, 56, 24, 9, 4, yellow, 2)
export const withLantern = (name, colour) => holding(friend(name), rod('M0 12L22 -104L52 -112', '#c08a5e', 6) + place(lantern(colour), 52, -108))

// ---- in the sky --------------------------------------------------------------------------------------------------------------------
export const sunny = () => alive({ rays: [sunRays(60), 0, 0], body: sunBall(64) }, { ...face(0, -6), foot: [0, 0] })
export const moony = () => alive(solid(egg(0, 0, 72), '#fff0a8', rows([[42, -38, 12], [-48, 34, 8], [20, 54, 9]], (x, y, r) =>
  disc(x, y, r, '#f5d878'))),
  { ...face(-2, -4), foot: [0, 0] })
export const crescent = () => alive(solid('M-13 -74A75 75 0 1 1 -72 22A58 58 0 0 0 -13 -74Z', '#fff0a8'), { ...face(32, 22, 0.62), foot: [0, 0] })
export const starry = (colour = yellow) => alive(solid(starOutline(0, 0, 96), colour), face(0, -4, 0.85))
export const cloudy = colour => {
  const outline = puffs([[-62, 14, 36], [-24, -20, 46], [30, -12, 42], [66, 18, 32], [-14, 20, 34], [26, 20, 32]])
  return alive(place(shape(outline, shade(colour, 0.6)), 0, 5) + shape(outline, colour), face(0, 0))
}
export const planet = (colour, marks, ring) => alive((ring ? place(rod('M-112 0A112 30 0 0 1 112 0', ring, 13), 0, 14, { turn: -12 }) : '') +
  solid(egg(0, 0, 74), colour, marks) + (ring ? place(rod('M-112 0A112 30 0 0 0 112 0', ring, 13), 0, 14, { turn: -12 }) : ''),
  face(0, -16, 0.95))
export const kite = () => alive({
  tail: [stroke('M0 70q-4 30 26 32t34 14', white, 4) + rows([[10, 96, blue], [38, 103, green], [60, 116, red]], (x, y, colour) =>
    bead(x, y, 9, colour)), 0, 70],
  body: solid(rounded(9, [0, -80], [66, -16], [0, 80], [-66, -16]), yellow, shape('M0 -84L70 -16H0V84L-70 -16H0Z', orange)),
}, face(0, -20, 0.85))
export const owl = () => alive({
  armL: [solid(egg(-58, 18, 18, 42), '#9a6844'), -52, -14], armR: [solid(egg(58, 18, 18, 42), '#9a6844'), 52, -14],
  body: mirrored(solid(rounded(7, [14, -60], [56, -86], [52, -36]), '#9a6844')) +
    solid(egg(0, 0, 60, 72), '#c08a5e', oval(0, 48, 40, 40, cream),
      stroke('M-22 34q7 9 14 0M8 34q7 9 14 0M-7 50q7 9 14 0', '#e0b888', 4), both(side => disc(side * 24, -24, 27, cream))) +
    solid(rounded(3, [-10, -10], [10, -10], [0, 10]), orange) + both(side => solid(egg(side * 20, 72, 14, 8), orange)),
}, face(0, -25, 1.1, { mouth: 0 }))

// ---- in the water ------------------------------------------------------------------------------------------------------------------
export const duckling = () => alive(solid('M-60 14Q-10 -14 44 4L78 -14Q84 60 4 60Q-64 60 -60 14Z', '#ffdf5e') +
  solid(egg(22, 26, 28, 17), '#ffc93c') +
  solid(egg(-24, -32, 46, 42), '#ffdf5e') + solid(egg(-30, -14, 19, 9), orange), face(-28, -38, 0.78, { mouth: 0 }))
export const fish = colour => alive({
  tail: [solid(rounded(14, [40, 0], [112, -46], [98, 0], [112, 46]), shade(colour, 0.3)), 56, 0],
  body: solid(egg(14, -50, 32, 20), shade(colour, 0.3)) +
    solid(egg(0, 0, 74, 56), colour, stroke('M22 -60Q42 0 22 60M54 -60Q68 0 54 60', cream, 12)),
}, face(-26, -8, 0.8))
export const jellyfish = () => alive(rows([-42, -14, 14, 42], x => rod(`M${x} 10q-14 18 0 36t0 36`, '#ffc4e4', 12)) +
  solid('M-70 14Q-72 -72 0 -72T70 14Q52 32 35 16Q18 32 0 16Q-18 32 -35 16Q-52 32 -70 14Z', pink), face(0, -26, 0.9))
export const octopus = () => alive({
  armL: [rod('M-40 14Q-88 30 -86 -12', '#ff8f7a', 19), -40, 14], armR: [rod('M40 14Q88 30 86 -12', '#ff8f7a', 19), 40, 14],
  body: mirrored(rod('M40 22Q80 62 96 28M30 30Q46 82 70 66M11 34Q8 84 28 78', '#ff8f7a', 19)) +
    solid(egg(0, -18, 64, 62), '#ff8f7a', rows([[26, -60, 8], [44, -42, 5]], (x, y, r) => disc(x, y, r, '#ffc4b4'))),
}, face(0, -12))
export const polarBear = () => recoloured(friend('bear'), colour => {
  const [r, g, b] = Buffer.from(colour.slice(1), 'hex')
  return r > g && g > b && r - g < 70 ? mix('#aab8e6', white, Math.min(1, r / 170)) : colour   // only the browns
})
export const whale = () => alive({
  tail: [solid('M70 30Q120 10 112 -34Q84 -44 84 -72Q118 -70 128 -48Q146 -68 172 -58Q166 -30 140 -28Q146 46 80 58Z', '#6c8ef0'), 80, 44],
  body: rod('M-20 -62V-88q-4 -20 -26 -12M-20 -88q4 -20 26 -12', glass, 9) +
    solid('M-104 58Q-116 -64 -14 -64T100 58Z', '#6c8ef0', oval(-30, 66, 76, 28, '#e2edff')),
}, face(-34, -6, 1.05))
export const seal = () => alive({
  tail: [solid(rounded(10, [66, 44], [96, -6], [106, 22], [132, 22], [96, 56]), '#a9b4dc'), 80, 46],
  body: solid('M-70 -20Q-70 -68 -22 -68T26 -16Q90 0 94 44Q60 62 -30 60Q-76 50 -70 -20Z', '#c4cdee', oval(-28, 44, 32, 32, '#f3f5ff')) +
    rows([-62, 12], x => solid(egg(x, 54, 24, 11), '#a9b4dc')) + oval(-22, -19, 6, 4, plum),
}, face(-22, -32, 0.8))
export const submarine = () => alive({
  tail: [solid(egg(124, 0, 9, 36), red) + rod('M100 0h24', red, 12), 124, 0],
  body: rod('M0 -80V-112H-26', red, 13) + solid(slab(-38, -90, 44, -40, 16), orange) +
    solid(egg(0, 0, 114, 62), yellow, box(-120, 42, 240, 30, 0, orange)) +
    rows([22, 72], x => bead(x, -4, 20, white) + bead(x, -4, 14, blue)),
}, face(-54, -10, 0.9))
export const steamer = () => alive(solid(slab(14, -128, 54, -60, 8), yellow, box(10, -114, 50, 13, 0, red)) +
  solid(slab(-76, -78, 72, 20, 26), white) +
  block(-86, -88, 168, 18, 9, blue) + solid('M-134 -6Q0 22 128 2Q120 60 84 66H-80Q-122 50 -134 -6Z', red, stroke('M-140 58H140', white, 9)) +
  rows([-60, 0, 60], x => bead(x, 32, 10, glass)), face(-4, -42, 0.95))

// ---- things with a life of their own -------------------------------------------------------------------------------------------------
export const cableCar = () => alive(rod('M0 -50V-100M-26 -100H26', plum, 9) +
  solid(slab(-80, -56, 80, 70, 34), red, box(-84, 44, 168, 10, 0, white)) +
  box(-62, -38, 124, 70, 20, glass), { ...face(0, -12, 0.9), foot: [0, -100] })
export const spinningTop = () => alive(rod('M0 -40V-84', '#e8b57e', 14) + bead(0, -86, 13, red) +
  solid('M-84 -6Q-76 -56 0 -56T84 -6Q70 40 0 78Q-70 40 -84 -6Z', '#8fdcff',
    stroke('M-84 22Q0 56 84 22', red, 13), stroke('M-84 44Q0 76 84 44', yellow, 10)), face(0, -18, 0.85))
export const jackInTheBox = () => alive({
  head: [stroke('M0 20l-20 -10l40 -10l-40 -10l20 -10', plum, 6) + solid(rounded(6, [-32, -80], [8, -134], [32, -80]), violet) +
    bead(8, -132, 9, yellow) +
    solid(egg(0, -52, 46, 40), '#ffe3c4'), 0, 20],
  body: solid(slab(-52, 12, 52, 96, 12), green, star(0, 56, 26, yellow)),
}, face(0, -56, 0.75))
export const iceCream = () => alive(solid(rounded(9, [-44, 10], [44, 10], [0, 120]), '#f0b46e',
  stroke('M-40 20l50 60M-8 10l36 42M40 20l-50 60M8 10l-36 42', '#d9954e', 3)) +
  solid(egg(0, -82, 42, 36), pink) + bead(4, -122, 12, red) +
  solid('M-56 14Q-66 -66 0 -66T56 14Q38 30 20 16Q0 32 -20 16Q-38 30 -56 14Z', '#9fe8cc'), face(0, -26, 0.8))
export const lollipop = () => alive(rod('M0 50V150', white, 12) +
  solid(egg(0, 0, 66), orange, disc(0, 0, 54, 'none', { line: white, width: 7 }),
    disc(0, 0, 44, '#ffe08a')) + mirrored(solid(rounded(5, [0, 80], [34, 64], [34, 96]), violet)), face(0, -8, 0.75))
export const gingerbread = () => {
  const limb = (d, x, y) => [rod(d, '#d9954e', 34), x, y]
  return alive({ armL: limb('M-16 -4L-62 12', -16, -4), armR: limb('M16 -4L62 12', 16, -4),
    body: rod('M-14 40L-30 88M14 40L30 88', '#d9954e', 36) + solid(egg(0, 20, 38, 48), '#d9954e') + bead(0, 10, 7, red) + bead(0, 34, 7, green) +
      mirrored(stroke('M12 80l9 -9l8 5l9 -9l6 3', white, 4)) +
      solid(egg(0, -58, 52, 47), '#e3a560', stroke('M-40 -84q10 -14 20 -4t20 -2t20 2t20 4', white, 5)),
  }, face(0, -60, 0.8))
}
