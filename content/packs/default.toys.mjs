// The things on a playground that answer a tap: how one is put together, and those that both playgrounds have in their sky.
import {
  airBalloon, alive, ball, cloud, disc, down, drop, eachLook, effect, glow, looksOf, named, oval, place, shape, skeleton, spin, stroke,
  sunBall, sunRays, twinkle,
} from '../kit.mjs'

/**
 * A toy of parts, from back to front: name: [drawing, x, y, the part it hangs on]. A drawing's origin is the point that it
 * turns around, and x and y are where that lies; several drawings by name are looks. `idle` and `tap` are moves.
 */
export function toy(parts, { idle, tap, sound, size }) {
  const placed = ([drawing, x = 0, y = 0, on = 'all']) => [eachLook(looksOf(drawing), look => look && place(look, x, y)), x, y, on]
  return { figure: skeleton(alive(eachLook(parts, placed), { foot: [0, 0] }), { idle, tap }, { size }), sound: effect(sound) }
}

/** For each of a list a part, or what that part does: apple0, apple1... */
export const counted = (name, list, make) => named(list, (one, i) => [name + i, make(one, i)])

/** The looks of what is only seen `during` a tap. */
export const hidden = drawing => ({ none: '', seen: drawing })
export const during = (from, to, look = 'seen', otherwise = 'none') => ({ look: [[0, otherwise], [from, look], [to, otherwise]] })

/** To one side, to the other, and back to rest. */
export const rocks = degrees => ({ turn: [0, degrees, 0, -degrees, 0] })
/** Pressed down and springing back, from a moment on. */
export const springs = (from = 0, by = 0.1) => {
  const keys = sign => [[0, 1], ...[0, 1, -0.8, 0.3, 0].map((share, i) => [from + 0.01 + i * 0.14, 1 + sign * by * share])]
  return { tall: keys(-1), wide: keys(0.7) }
}
/** What leaves its place at a moment, flies by [x, y] and is gone `seconds` later. */
export const flies = (from, seconds, [x, y]) => {
  const keys = (start, ...values) =>
    [[0, start], ...values.map(([share, value]) => [from + share * seconds, value]), [from + seconds + 0.04, start]]
  return { ...during(from, from + seconds), shift: keys(0, [0, 0], [1, x]), lift: keys(0, [0, 0], [1, y]),
    size: keys(1, [0, 0.3], [0.3, 1], [0.8, 1], [1, 0.1]) }
}

const ink = '#6b4450'
/** A small face for things that have none by nature, 60 points wide at size 1. */
export const smiley = (size = 1) => {
  const cheeks = oval(-24, 9, 7, 5, '#ff8a80', { see: 0.55 }) + oval(24, 9, 7, 5, '#ff8a80', { see: 0.55 })
  const eyes = [-14, 14].map(x => oval(x, -4, 4.4, 5.6, ink) + disc(x - 1.3, -6, 1.7, '#ffffff')).join('')
  const sized = drawing => place(cheeks + drawing, 0, 0, { size })
  return {
    calm: sized(eyes + stroke('M-8 9q8 9 16 0', ink, 3.2)),
    asleep: sized(stroke('M-20 -3q6 6 12 0M8 -3q6 6 12 0M-4 11q4 3 8 0', ink, 3.2)),
    glad: sized(stroke('M-20 -2q6 -9 12 0M8 -2q6 -9 12 0', ink, 3.4) + shape('M-10 7H10Q9 22 0 22T-10 7Z', '#b8485c') +
      oval(0, 18, 5, 3.4, '#ff9aa8')),
  }
}
export const gladUntil = (time, otherwise = 'calm') => ({ look: [[0, 'glad'], [time, otherwise]] })

export const note = colour => stroke('M6 6V-16q8 2 10 9', colour, 4) + oval(0, 7, 8, 6, colour)

// ---- in the sky -----------------------------------------------------------------------------------------------------

const sparks = [[-90, 50], [-50, 90], [60, 86], [96, 20], [-80, -50], [76, -56]]

const sun = toy({
  shine: [disc(0, 0, 82, glow('#fff6c4'))], rays: [sunRays(44)], ball: [sunBall(44)], face: [smiley(1.1), 0, 2, 'ball'],
  ...counted('spark', sparks, () => [hidden(twinkle(0, 0, 11, '#fff7b8'))]),
}, {
  idle: { length: 16, rays: spin(1), ball: { turn: [0, 6, -6, 6, -6, 0] } },
  tap: { length: 1.4, rays: { ...spin(1), size: [1, 1.25, 1.25, 1] }, ball: { turn: [0, 18, -18, 10, 0], size: [1, 1.15, 1.1, 1] },
    face: gladUntil(1.35),
    ...counted('spark', sparks, (to, i) => flies(0.05 + i * 0.05, 0.9, to)) },
  sound: 'chime',
})

// It sleeps until it is tickled, and then it rains a little.
const drops = [-54, -18, 20, 54, -36, 0, 38]
const rainCloud = toy({
  ...counted('drop', drops, x => [hidden(drop(0, 0, 8)), x, 14]), body: [cloud(0, 0, 1.1)],
  face: [{ asleep: smiley().asleep, glad: smiley().glad }, 0, -12, 'body'],
}, {
  idle: { length: 4, body: { lift: [0, 6, 0], wide: [1, 1.03, 1] } },
  tap: { length: 1.8, body: springs(0, 0.16), face: gladUntil(1.7, 'asleep'),
    ...counted('drop', drops, (_, i) => flies(0.1 + i * 0.12, 0.8, [0, -130])) },
  sound: 'rain',
})

const balloon = toy({ body: [airBalloon(0, 150, 1), 0, -150] }, {
  idle: { length: 5, body: { lift: [0, 14, 0], ...rocks(3) } },
  tap: { length: 2.4, body: { lift: [0, -8, 110, 90, 0], ...springs(), turn: [0, 10, -10, 6, 0] } },
  sound: 'whee', size: 0.62,
})

const bird = toy({
  body: [shape('M14 -2L36 -12L32 6Z', '#4f9cf5') + oval(0, 0, 22, 17, ball('#9fd8ff', '#5cb0f5')) + oval(-5, 7, 13, 9, '#fff8ec') +
    shape('M-20 -5L-31 -1L-20 3Z', '#ffb02e', { line: '#ffb02e', width: 2 }) + disc(-11, -5, 2.8, ink) + oval(-9, 2, 3.6, 2.4, '#ff9aa8')],
  wing: [shape('M-7 0Q-6 -24 18 -26Q18 -6 7 2Z', down('#d6efff', '#7fc4fb')), 4, -2, 'body'],
  ...counted('note', ['#ff7d9c', '#ffc93c'], colour => [hidden(note(colour)), -30, -10]),
}, {
  idle: { length: 0.7, wing: { tall: [1, -0.6, 1] }, body: { lift: [0, 5, 0] } },
  tap: { length: 1.2, body: { ...spin(1), lift: [0, 34, 46, 34, 0] }, note0: flies(0.05, 0.8, [-30, 40]), note1: flies(0.3, 0.8, [-46, 6]) },
  sound: 'bird',
})

export const skyToys = { sun, rainCloud, balloon, bird }
