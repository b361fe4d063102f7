// What lies on the road of a run, and what flies above it. A skeleton's first animation waits, its second is the hit.
import { skeleton } from '../cast/acting.mjs'
import { alive } from '../cast/alive.mjs'
import { egg, gold, rounded, shade, slab, white } from '../cast/features.mjs'
import { again, blink, looking, move, spin, squash, sway } from '../cast/moves.mjs'
import { sunBall, sunRays } from '../places/nature.mjs'
import { disc, glow, place, shape, star } from '../drawing/shapes.mjs'
import { block, rod, solid } from '../drawing/solid.mjs'
import { chrome, iron, red } from './spares.mjs'

export const oilCan = disc(0, 0, 76, glow('#fff6c4')) + rod('M34 -22Q66 -26 62 4T34 26', '#e89a1c', 10) + rod('M-26 4L-62 -36', gold, 13) +
  solid(slab(-38, -32, 42, 42, 28, 12), gold) + block(-12, -46, 28, 18, 6, red) +
  shape('M8 -20L-14 10H0L-4 32L20 0H5Z', red, { line: red, width: 3 })
const bombFigure = alive({
  body: rod('M12 -44q8 -14 22 -10', '#e3b98a', 6) + place(block(-13, -8, 26, 18, 5, chrome), 11, -34, { turn: 16 }) +
    solid(egg(0, 12, 46), '#8a76d8'),
  spark: [star(38, -52, 10, '#ffa826') + disc(38, -52, 4, white), 38, -52],
  boom: [{ none: '', bang: star(0, 0, 100, '#ffb02e', {}, { points: 9, inner: 0.6 }) +
    star(0, 0, 64, '#fff3b0', {}, { points: 9, inner: 0.6 }) }, 0, 0],
}, { face: { at: [0, 6], size: 0.75 } })
const springFigure = alive(rod('M-30 8L30 -2L-30 -12L30 -22L-30 -32L30 -42', chrome, 10) + block(-48, 8, 96, 15, 7, iron) +
  solid(slab(-58, -66, 58, -42, 12), '#ff6f9c', shape('M0 -63L13 -47H-13Z', white)))
const sunFigure = alive({ rays: [sunRays(70), 0, 0], body: sunBall(70) }, { face: { at: [0, -8], size: 1.2 }, foot: [0, 0] })
const birdFigure = colour => alive({
  body: solid(rounded(5, [-24, 0], [-54, -16], [-48, 12]), colour) + solid(rounded(3, [26, -10], [46, -2], [26, 6]), '#ffa826') +
    solid(egg(0, 0, 32, 25), colour, disc(8, 22, 20, white)),
  wing: [solid('M8 0Q10 -34 -26 -52Q-22 -40 -32 -36Q-22 -28 -30 -20Q-20 -4 8 0Z', shade(colour, 0.2)), -6, 0],
}, { face: { at: [16, -7], size: 0.5, apart: 0, mouth: 0 } })
const flying = move(0.6, { wing: { turn: [10, -50, 10] }, all: { lift: sway(-4) } })

/** Cheeky, for it isn't to be caught. It lies so much `higher` than the game puts it. */
export const bomb = (higher = 0) => skeleton(bombFigure, [
  move(0.6, looking('open', 'yum'), { spark: { size: again(2, 0.8, 1.2) }, body: squash([1, 0.95, 1]) }),
  move(0.6, { boom: { look: ['bang'], size: [0.5, 1.3, 1.5] } })], { middle: -higher })
export const spring = () => skeleton(springFigure, [move(0.7, { body: { tall: [1, 0.8, 1] } }), move(0.6, { body: { tall: [0.5, 2, 1.2, 1.5] } })])
export const sun = () => skeleton(sunFigure, [move(6, looking(blink(2), 'smile'), { rays: spin(1 / 6) })])
export const bird = colour => skeleton(birdFigure(colour), [flying])
