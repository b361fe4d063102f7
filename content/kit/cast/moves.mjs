// What figures can do. A move is an animation: it has keyframes for each bone, relative to its rest pose,
//   turn (degrees clockwise), shift and lift (points to the right and up), wide, tall or size (1 is as drawn),
// and for each slot: look, which of its drawings it shows, and see, its opacity (1 to 0).
// How keys are written, and what lies between two of them, tells keys.mjs.
// A figure ignores what it doesn't have: friends have hips and arms, vehicles a chassis and a mirror, the child a mood.

import { atRest, changed, eachTrack, keysOf } from './keys.mjs'

/** Several moves as one, each by its name or as it is; later ones win where both move the same. */
export const together = (...all) => {
  const out = {}
  for (const move of all.map(known))
    for (const [name, part] of Object.entries(move))
      out[name] = part?.constructor === Object ? { ...out[name], ...part } : part
  return out
}

/** Moves one after the other, with a moment between them to get from pose to pose. */
export function inTurn(...all) {
  const between = 0.18, steps = all.map(known), out = { says: [] }
  const moved = Object.entries(together(...steps)).filter(([, part]) => part?.constructor === Object)
    .flatMap(([name, part]) => Object.keys(part).filter(field => field !== 'even').map(field => [name, field]))
  let start = 0
  for (const { length, says = [], ...parts } of steps) {
    out.says.push(...says.map(([time, ...event]) => [start + time, ...event]))
    for (const [name, field] of moved) {
      const keys = (out[name] ??= {})[field] ??= []
      const own = keysOf(parts[name] ?? {}, field, length) ?? resting(field, length)
      const wound = field === 'turn' ? 360 * Math.round((keys.at(-1)?.[1] ?? 0) / 360) : 0   // or a wheel would turn back
      keys.push(...own.map(([time, value, way]) => [start + time, wound ? value + wound : value, way]))
    }
    start += length + between
  }
  return { ...out, length: start - between }
}
/** What a move leaves alone is at rest all the time, but keeps its look. */
const resting = (field, length) => field === 'look' ? [] : [[0, atRest[field]], [length, atRest[field]]]

/** armL for armR */
export const otherSide = name => name.replace(/[LR]$/, end => end === 'L' ? 'R' : 'L')

/** A friend's move as in a mirror: toTheRight('walk'), for all walk to the left. */
export const toTheRight = move => Object.fromEntries(Object.entries(eachTrack(known(move), (keys, name, field) =>
  ['turn', 'shift'].includes(field) ? opposite(keys) : keys)).map(([name, part]) => [otherSide(name), part]))

/** A move by its name, or as it is. */
export function known(move) {
  if (typeof move !== 'string') return move
  if (!moves[move]) throw new Error(`Nobody can ${move}: there are ${Object.keys(moves).join(', ')}`)
  return moves[move]
}

// ---- the words that moves are made of ---------------------------------------------------------------------------------
/** There and back. */
export const sway = (a, b = -a) => [a, b, a]
/** Values over and over, ending as they began. */
export const again = (count, ...values) => [...Array.from({ length: count }, () => values).flat(), values[0]]
export const opposite = keys => changed(keys, value => -value)
/** Left and right alike; more is further out. */
export const arms = turn => ({ armL: { turn }, armR: { turn: opposite(turn) } })
export const ears = turn => ({ earL: { turn: opposite(turn) }, earR: { turn } })
const wheels = turn => Object.fromEntries(['wheelL', 'wheelM', 'wheelR'].map(wheel => [wheel, { turn, even: true }]))
/** Squash and stretch: what gets lower gets wider. */
export const squash = tall => ({ tall, wide: changed(tall, tall => 1 + (1 - tall) * 0.7) })
/** The body squashes and stretches on its feet or wheels. The head keeps its form: a face isn't made of rubber. */
export const springy = tall => ({ body: squash(tall), head: squash(changed(tall, tall => 1 / tall)) })
const face = (eyes, mouth, mood) =>
  ({ eyes: { look: [eyes].flat() }, mouth: { look: [mouth].flat() }, ...(mood ? { mood: { look: [mood] } } : {}) })
/** The eyes and the mouth of a move, each a look or several in turn. */
export { face as looking }
/** Round and round: { hand: spin(2) }. A file turns the short way from key to key, so there is one for each third of a turn. */
export function spin(turns = 1) {
  const thirds = Math.ceil(Math.abs(turns) * 3)
  return { turn: Array.from({ length: thirds + 1 }, (_, i) => 360 * turns * i / thirds), even: true }
}
export const blink = (at, open = 'open') => [[0, open], [at, 'closed'], [at + 0.12, open]]

// In, and longer out; the head comes after.
const breath = { body: squash([1, 1.035, 1.015, 1]), head: { lift: [0, 2.5, 0] } }
const flashing = { siren: { look: again(3, 'left', 'right') } }

/** A mixer's drum goes round so often in a move. */
export const churning = rounds => ({ drum: { look: again(rounds, '1', '2', '3', '4', '5', '6') } })

// Every kind's own work. Each only has one or two of these.
const working = {
  ...flashing, ladder: { turn: [0, -34, -30, -34, 0] }, tipper: { turn: [0, -30, -24, -30, 0] }, deck: { turn: [0, -12, -12, 0] },
  boom: { turn: [0, -16, 12, 14, 0] }, shovel: { turn: [0, 40, -30, -34, 0] }, hook: { turn: [0, 26, -24, -4, -18, 8, 0] },
  hose: { turn: [0, 70, 50, 70, 0] },
  ...churning(2), brush: { turn: again(4, 8, -8), wide: again(4, 1, 0.8) }, door: { wide: [1, 0.25, 0.25, 1] },
  spoiler: { turn: again(2, 0, 14) },
}

/** A move of a length, from its words. Rotors never rest, and nothing of an earlier move is left showing. */
export const move = (length, ...words) => together({
  length, ...face('open', 'smile'), dream: { look: ['none'] }, puff: { look: ['none'] }, siren: { look: ['off'] },
  rotor: { wide: again(Math.ceil(length * 4), 1, 0.2) }, propeller: { turn: [0, 360 * Math.ceil(length * 1.5)], even: true },
}, ...words)

/**
 * Leaps of a `height`, each a flight [off, land] between two times, leaning to one side and then to the other. They begin in the knees and
 * end there. The body follows the feet, the head the body, and ears, tail and hat come last.
 */
function leaps(length, height, ...flights) {
  // From rest, and after the last flight all springs back to it. `inFlight` tells the keys of one, from when it takes off, is at its top,
  // and lands, and to which side it leans.
  const keys = (rest, inFlight) => {
    const all = flights.flatMap(([off, land], i) => inFlight(off, (off + land) / 2, land, i % 2 ? -1 : 1))
    return [[0, rest], ...all.slice(0, -1), [...all.at(-1), 'springing'], [length, rest]]
  }
  const leg = turn => ({ turn: keys(0, (off, top, land) => [[off, 0], [top, turn], [land, 0]]) })
  const springs = keys(1, (off, top, land) => [[off - 0.05, 0.88], [off + 0.07, 1.04], [top, 1], [land, 1.03], [land + 0.08, 0.88]])
  return together(springy(springs), {
    all: {
      lift: keys(0, (off, top, land) => [[off, 0, 'slowing'], [top, height, 'quickening'], [land, 0]]),
      ...squash(keys(1, (off, top, land) => [[off - 0.06, 0.96], [off + 0.04, 1.03], [top, 1], [land, 1.02], [land + 0.06, 0.96]])),
    },
    hips: {
      turn: keys(0, (off, top, land, side) => [[off, 0], [top, side * -5], [land, 0]]),
      shift: keys(0, (off, top, land, side) => [[off, 0], [top, side * 8], [land, 0]]),
    },
    body: { lift: keys(0, (off, top, land) => [[off - 0.05, -6], [off + 0.08, 2], [top, 0], [land - 0.03, 2], [land + 0.07, -7]]) },
    head: {
      turn: keys(0, (off, top, land, side) => [[off, 0], [top + 0.05, side * -6], [land + 0.1, 0]]),
      lift: keys(0, (off, top, land) => [[off + 0.03, -7], [top, 0], [land + 0.1, -9]]),
    },
    ...ears(keys(0, (off, top, land) => [[off - 0.04, -4], [off + 0.1, 22], [land - 0.03, -10], [land + 0.1, 20]])),
    tail: { turn: keys(0, (off, top, land) => [[off + 0.1, 26], [land - 0.03, -18], [land + 0.1, 14]]) },
    cape: { wide: keys(1, (off, top, land) => [[off + 0.1, 0.88], [land - 0.03, 1.2]]) },
    hat: { turn: keys(0, (off, top, land) => [[off + 0.1, 5], [land - 0.03, -5], [land + 0.1, 4]]) },
    legL: leg(26), legR: leg(-26),
    chassis: { turn: keys(0, (off, top, land) => [[off - 0.04, 0], [off + 0.1, -8], [land - 0.06, 2], [land, 0]]) },
    mirror: { turn: keys(0, (off, top, land) => [[off - 0.05, -10], [off + 0.07, 18], [top + 0.05, -16], [land + 0.1, 14]]) },
  })
}

// Friends waddle and look where they go, which is to the left. Each foot stands for half a round, from heel to toe, and goes back with the
// ground; the hips sway and rise above it while the other foot swings forward. Vehicles roll on their springs.
const going = length => move(length, wheels([0, 360]), {
  hips: { turn: sway(-5), lift: again(2, 0, 6) }, body: { turn: [0, -1.2, 0, 0.8, 0], ...squash(again(2, 0.96, 1.03)) },
  legL: {
    turn:  [14,  7,  0, -9, -18, -22, -4, 15, 14], shift: [-7],
    lift:  [ 4, -1, -6, -3,   1,   3,  3,  4,  4],
  },
  legR: {
    turn:  [-8, -14, -4,  7,  4, -1,  0, -1, -8],
    shift: [10,   8,  2, -3, -3, -1,  5,  9, 10],
    lift:  [-1,   1,  3,  5,  4, -1, -6, -4, -1],
  },
  armL: { turn: sway(-16, 20) }, armR: { turn: sway(-20, 16) },
  head: { turn: [2, 4, -2, -4, 2], lift: again(2, 1, -2, -1, 2) }, face: { shift: [-6] },
  ...ears(again(2, 3, 10, 2, -5)), tail: { turn: [0, 14, 0, -14, 0] }, cape: { turn: [0, -4, 0, 4, 0] }, hat: { turn: [0, -3, 0, 3, 0] },
  mirror: { turn: again(2, 6, -6) }, hook: { turn: sway(6, 20) }, ...churning(1), brush: working.brush,
  puff: { look: ['cloud'], size: [[0, 0.2, 'slowing'], [length, 1.3]], shift: [0, -22], lift: [0, 14], see: [1, 0.9, 0] },
})

// The lists of a move are read downwards: what stands in one column happens at once, and what follows stands further right.
export const moves = {
  still: { length: 1 },
  // It breathes, looks about once with its head to one side, and an ear twitches.
  stand: move(3, breath, face(blink(1.9), 'smile'), {
    body:   { turn:  [0, -0.5, -0.5,   2,  1.8,  0, 0] },
    head:   { turn:  [0,  1.5,  1.5,  -7, -6.5,  1, 0] },
    face:   { shift: [0,    1,    1,  -7,   -5,  0, 0] },
    ...arms(         [0,    1,    5,  11,    7,  2, 0]),
    earL:   { turn:  [0,   -1,   -3,  -4,   -3,  0, 0] }, earR: { turn: [[0, 0], [2.2, 0], [2.3, 15, 'springing'], [3, 0]] },
    tail:   { turn:  [0,   12,   -3,  11,    0,  0, 0] },
    mirror: { turn:  [0,    0,    0, -12,  -10,  0, 0] },
    hook:   { turn:  [0,    4,    3,   0,   -4, -3, 0] },
  }),
  walk: going(0.8),
  drive: going(1),
  wave: move(1.6, face('happy', 'open', 'happy'), flashing, {
    armR:    { turn: [-96, -66, -98,  -68, -98, -70, -96], shift: again(3, 6, 0) },
    armL:    { turn: [  0,  14,   8,   16,   8,  10,   0] },
    body:    { turn: [  0,  -1,  -3, -1.5,  -3,  -1,   0], ...squash([1, 0.97, 1, 0.97, 1, 0.98, 1]) },
    head:    { turn: [  0,  -2,  -6,   -3,  -6,  -2,   0] },
    ...ears(         [  0,   3,   9,   -3,   8,  -2,   0]),
    hat:     { turn: [  0,  -6,  -3,    3,  -3,  -6,   0] },
    tail:    { turn: [ -8,  16,  -8,   16,  -8,  16,  -8] },
    chassis: { turn: [  0,  -5,  -6,   -5,  -6,  -5,   0] },
    mirror:  { turn: [ 16, -18,  36,  -18,  36, -18,  16], size: [1.2, 1.6, 1.8, 1.8, 1.8, 1.6, 1.2] },
  }),
  hop: move(1, leaps(1, 48, [0.24, 0.7]), face('happy', 'open', 'happy'),
    arms([[0, 0], [0.16, -16], [0.38, 98], [0.54, 84], [0.7, 102], [0.92, -8], [1, 0]])),
  cheer: move(1.4, working, leaps(1.4, 32, [0.18, 0.54], [0.8, 1.14]), face('happy', 'open', 'happy'),
    arms([[0, 90], [0.14, 26], [0.32, 104], [0.58, 98], [0.75, 26], [0.94, 104], [1.18, 98], [1.4, 90]]),
    { mirror: { turn: again(4, 20, -20) } }),
  // One foot is kicked out after the other, and the tail makes room for it.
  dance: move(1.6, face('happy', ['open', 'smile', 'open', 'smile', 'open'], 'happy'), flashing, springy(again(2, 0.93, 1.03)), {
    all: squash(again(2, 0.95, 1.03)), ...wheels(sway(-50)),
    hips:    { turn: [ -9,   0,   9,   0,  -9], lift: [ 0,  8,  0,  8,  0] },
    head:    { turn: [  6,  10,  -6, -10,   6], lift: [-8,  0, -8,  0, -8] },
    legL:    { turn: [  9,   0,  26,   0,   9], lift: [ 3, -8,  6, -8,  3] },
    legR:    { turn: [-26,   0,  -9,   0, -26], lift: [ 6, -8,  3, -8,  6] },
    armL:    { turn: [  6,  50,  94,  50,   6] },
    armR:    { turn: [-94, -50,  -6, -50, -94] },
    ...ears(         [ 14,  -6,  14,  -6,  14]),
    tail:    { turn: [-34,  -8,  20,  -8, -34] },
    cape:    { turn: [  0,   8,   0,  -8,   0] },
    hat:     { turn: [  0,   7,   0,  -7,   0] },
    chassis: { turn: [  0,  -3, -11,  -3,   0], lift: [ 0,  9,  0,  9,  0] },
    mirror:  { turn: [ 24, -24,  24, -24,  24] },
  }),
  // One hand after the other, and the eyes follow them.
  work: move(2, working, face(blink(1.2), 'smile'), {
    armL: { turn:  [-40, -62, -40, -62, -40, -62, -40] },
    armR: { turn:  [ 40,  28,  62,  32,  62,  28,  40] },
    head: { turn:  [  0,   4,  -4,   4,  -4,   4,   0], lift: again(3, 0, -4) },
    face: { shift: [  0,   4,  -4,   4,  -4,   4,   0], lift: [-5] },
    body: squash([1, 0.96, 1, 0.96, 1, 0.96, 1]),
  }),

  // It pats its tummy twice, and opens its arms.
  hungry: move(1.6, face(blink(1.1), 'gape', 'surprised'), {
    ...arms(         [22,  -30,  -66,  -40,  -66,  -44,    0,   34, 22]),
    ...ears(         [ 0,   -4,   -7,   -3,    2,   -3,   -7,   -4,  0]),
    body: squash(    [ 1, 1.03, 0.98, 1.03, 0.97, 1.03, 1.04, 1.01,  1]),
    head:    { turn: [-4,   -3,    0,    3,    4,    3,    0,   -3, -4], lift: [0, 3, 1, 4, 1, 4, 5, 2, 0] },
    tail:    { turn: [-8,   14,   -8,   14,   -8,   14,   -8,   14, -8] },
    chassis: { turn: [ 0,   -2, -2.5,   -2,   -1,   -2, -2.5,   -2,  0] },
    mirror:  { turn: [ 0,  -10,  -20,   -6,  -20,   -6,  -12,   -4,  0] },
  }),
  // A bite, three chews with full cheeks, and a lick of the lips.
  eat: move(1.2, {
    eyes: { look: [[0, 'open'], [0.18, 'happy']] }, mood: { look: [[0, 'surprised'], [0.18, 'happy']] },
    mouth: { look: [[0, 'gape'], [0.18, 'eat'], [0.38, 'smile'], [0.48, 'eat'], [0.68, 'smile'], [0.78, 'eat'], [0.98, 'yum']] },
    ...arms(      [10,   30,  -50,  -64,  -50,  -64,  -50,  -64, 10]),
    head: { turn: [ 0,   -2,    0,    5,    0,   -5,    0,    5,  0], lift: [0, 5, -6, 1, -4, 1, -4, 2, 0] },
    body: squash( [ 1, 1.06, 0.92, 1.01, 0.95, 1.01, 0.95, 1.02,  1]),
    ...ears(      [ 0,   -8,   12,    0,    8,    0,    8,    0,  0]),
    tail: { turn: [ 0,   14,    0,   14,    0,   14,    0,   14,  0] },
    mirror: { turn: again(4, 0, -18) }, chassis: { turn: [[0, 0], [0.12, -4], [0.24, 0], [1.2, 0]] },
  }),
  // A sigh: in, and slowly all the way down.
  sad: move(2.4, face(blink(1.5, 'sad'), 'sad', 'sad'), {
    body:   { turn: [   0,  -1,    1,    1,    0], ...squash([0.96, 1, 0.93, 0.92, 0.96]) },
    head:   { turn: [   4,   1,    6,    7,    4], lift: [-4, 0, -8, -9, -4] },
    face:   { lift: [  -3,  -1,   -6,   -7,   -3] },
    ...arms(        [ -14,  -9,  -18,  -18,  -14]),
    ...ears(        [  32,  29,   37,   42,   32]),
    tail:   { turn: [  30,  24,   34,   34,   30] },
    mirror: { turn: [  60,  50,   70,   68,   60] }, hat: { turn: [8] },
  }),
  // Two short sobs and a long one.
  cry: move(1.2, face(again(2, 'cry', 'cry2'), 'wail', 'sad'), {
    body: squash(   [0.95, 0.99, 0.92, 0.99, 0.91, 1.01, 0.91, 0.95]),
    head:   { turn: [   0,    5,    3,   -2,   -5,   -5,   -2,    0], lift: [-4, 0, -6, 0, -7, 1, -9, -4] },
    ...arms(        [ 128,  140,  128,  140,  126,  140,  134,  128]),
    ...ears(        [  28,   34,   30,   38,   26,   36,   40,   28]),
    mirror: { turn: [  50,   64,   50,   64,   50,   64,   58,   50] }, tail: { turn: [30] },
  }),
  // A foot that rises slowly and comes down at once, and the fists with it.
  angry: move(1, face('angry', 'sad', 'angry'), {
    legL:    { turn: again(2, 0, 16, 24, 0), lift: again(2, 0, 5, 7, 0) },
    ...arms(         again(2, 14, 24, 34, 4)),
    body:     squash(again(2, 0.95, 0.99, 1.04, 0.91)),
    head:    { lift: again(2, -3, 0, 2, -9) },
    chassis: { turn: again(2, 0, -2, -4, 0) },
    ...ears(again(2, 18, 26)), tail: { turn: again(3, -10, 10) }, puff: { look: ['cloud'], size: again(2, 0.4, 1.2) },
  }),
  shake: move(0.9, face('closed', 'sad', 'sad'), {
    head:   { turn:  [0, -8,  8, -7,   4, 0], shift: [0, -4, 4, -3, 2, 0] },
    face:   { shift: [0, -6,  6, -6,   3, 0] },
    body:   { turn:  [0,  2, -2,  2,  -1, 0], ...squash([1, 0.98, 0.97, 0.97, 0.98, 1]) },
    ...arms(         [0, 12,  5, 12,   4, 0]),
    ...ears(         [0, 14, -6, 16,  -6, 0]),
    hat:    { turn:  [0,  5, -7,  7,  -4, 0] },
    mirror: { turn:  [0, 24, -9, 24, -12, 0] },
  }),
  // Its arms fly out at once, and stay there.
  surprise: move(0.9, leaps(0.9, 24, [0.12, 0.46]), face('wide', 'o', 'surprised'), arms([50, 92, 74, 56, 50]),
    { mirror: { turn: [-20, -36, -20] } }),
  sleep: move(3.2, face('closed', ['smile', 'o', 'smile'], 'asleep'), {
    body: squash( [0.95, 1.01, 0.99, 0.95, 0.95]),
    head: { turn: [   9,    5,    4,    9,    9], lift: [-5, -1, 1, -6, -5] },
    ...arms(      [ -16,   -8,  -10,  -15,  -16]),
    ...ears(      [  24,   20,   13,   22,   24]),
    dream: { look: ['moon'], size: [0.8, 1.05, 0.8], lift: [0, 6, 0] },
    tail: { turn: [26] }, hat: { turn: [7] }, mirror: { turn: [70] }, rotor: { wide: [1] }, propeller: { turn: [0] },
  }),

  // One hand explains, then the other.
  talk: move(2, breath, face(blink(0.9), ['open', 'smile', 'o', 'open', 'smile', 'open', 'o', 'smile', 'open', 'o', 'smile', 'smile']), {
    head:   { turn: [0,   6,   5,   3,  -4, -6, -3, 1, 0], lift: [0, 3, -4, 2, -3, 3, -2, 0, 0] },
    body:   { turn: [0,  -2,  -2,  -1,   1,  2,  1, 0, 0] },
    armR:   { turn: [0, -44, -30, -50, -14,  0,  0, 2, 0] },
    armL:   { turn: [0,   4,   8,   4,  14, 46, 30, 6, 0] },
    mirror: { turn: [0, -30, -14, -28,  -4,  6, -8, 2, 0] },
  }),
  // It calls twice with all its body, and listens for the answer.
  call: move(2.4, face('open', ['open', 'o', 'open', 'o', 'open', 'smile', 'smile'], 'happy'), flashing, {
    armL:    { turn: [ 56,  100,  60,  100,  60,   16,  56] },
    armR:    { turn: [-56, -100, -60, -100, -70, -108, -56] },
    body:    { turn: [  0,    0,   0,    0,   0,  1.5,   0] },
    head:    { turn: [ -4,    3,  -4,    3,  -2,    5,  -4], lift: [0, 3, -3, 3, -2, 0, 0] },
    face:    { lift: [  0,    5,  -2,    5,  -2,    0,   0] },
    ...ears(         [  8,   -4,   8,   -4,   8,   -8,   8]),
    chassis: { turn: [  0,   -6,   0,   -6,   0,    0,   0] },
    mirror:  { turn: [ 20,  -20,  28,  -20,  28,  -10,  20], size: [1, 1.5, 1.4, 1.5, 1.4, 1.6, 1] },
  }, springy(         [  1, 1.05, 0.95, 1.05, 0.95, 0.98,  1])),
  point: move(1.4, breath, face(blink(0.9), 'open'), {
    armR:   { turn: [-62, -58, -76, -70, -76, -62] },
    armL:   { turn: [  0,   9,  14,  13,  10,   0] },
    body:   { turn: [  0,  -1,   2,   1,   2,   0] },
    head:   { turn: [  0,  -2,   4,   3,   4,   0] }, face: { shift: [4] },
    mirror: { turn: [ 40,  44,  24,  32,  24,  40], size: [1.4] },
  }),
  dangle: move(0.7, face('wide', 'open', 'surprised'), wheels([0, 360]), {
    all: { turn: sway(-6), ...squash([1.04]) },
    head: { turn: [  0,   -7,   0,   7,   0] },
    armL: { turn: [ 74,   78, 102,  92,  74] },
    armR: { turn: [-74, -102, -92, -68, -74] },
    tail: { turn: [  0,   22,   0, -22,   0] },
    hook: { turn: [  0,   22,   0, -22,   0] },
    legL: { turn: sway(24, -14) }, legR: { turn: sway(8, -30) }, ...ears([4, 18, 4]),
    chassis: { turn: sway(1, -6), lift: sway(9, -8) }, mirror: { turn: sway(24) },
  }),
}

/** A move that begins and ends at rest, for playing once. */
export const once = name => inTurn(move(0.02), name, move(0.1))

/** What the hub asks of everyone who wanders there. */
export const wandering = { stand: 'stand', walk: 'walk', reverse: 'dangle', act_1: once('wave'), act_2: once('cheer'), act_3: once('dance') }
/** The same for vehicles, whose wheels turn no faster there than they get on. */
export const cruising = { ...wandering, walk: going(2) }
