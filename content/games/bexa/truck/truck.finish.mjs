// The show at a finish: flags, blinking lights and fireworks, as files of a pack.
import { around, box, disc, glow, gold, move, picture, place, several, skeleton, star, thing, twinkle, white,
  withPart } from '../../../kit.mjs'
import { chequeredFlag } from './truck.arena.mjs'

const colours = ['#ff6f8d', '#ffc933', '#4fd6a0', '#55b4fa', '#b48cf8']
const flag = place(chequeredFlag(0, 0, 1.35), 14, 210, { turn: 16 })
const lights = lit => picture(1024, 60, several(17, i => i % 2 === lit
  ? disc(i * 60 + 32, 34, 24, glow('#fff6c4')) + star(i * 60 + 32, 34, 14, gold) : star(i * 60 + 32, 34, 9, colours[i % 5])))

const burst = (colour, n) => around(9, star(0, -58, 7, colour) +
  place(n % 2 ? disc(0, -40, 4, white) : box(-3, -46, 6, 14, 3, colour), 0, 0, { turn: 20 })) + twinkle(0, 0, 12)
const firework = withPart(thing({}), 'burst', { shows: { none: '', ...colours.map(burst).reduce((all, one, n) =>
  ({ ...all, [`c${n}`]: one }), {}) } })
const goesOff = n => move(0.9, { burst: { look: [[0, `c${n}`], [0.88, 'none']], size: [[0, 0.1, 'slowing'], [0.5, 1.1], [0.9, 1.2]],
  lift: [0, 0, -18], see: [1, 1, 1, 0] } })

export const finishShow = () => ({
  'source/intro_m.png': picture(1024, 190, place(flag, 0, -10), place(flag, 1024, -10, { flip: true })),
  'source/intro_n_1.png': lights(0), 'source/intro_n_2.png': lights(1),
  'json/intro_o.json': skeleton({ ...firework, slots: firework.slots.map(slot => ({ ...slot, look: 'none' })), reach: 90 },
    colours.map((_, n) => goesOff(n))),
})
