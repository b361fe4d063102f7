// What figures can do. A move is an animation: it has keyframes for each bone, relative to its rest pose,
//   turn (degrees clockwise), shift and lift (points to the right and up), wide, tall or size (1 is as drawn),
// and for each slot: look, which of its drawings it shows, and see, its opacity (1 to 0).
// [a, b, c] is spread evenly over the length in seconds, [[time, value], ...] has its own times. Between keys a movement eases in and
// out, unless its part is `even` or the first key says otherwise: [time, value, 'slowing' | 'quickening' | 'even'].
// A figure ignores what it doesn't have: friends have hips and arms, vehicles a chassis and a mirror, the child a mood.

/** Several moves as one, each by its name or as it is; later ones win where both move the same. */
export const together = (...all) => {
  const out = {}
  for (const move of all.map(known))
    for (const [name, part] of Object.entries(move))
      out[name] = part?.constructor === Object ? { ...out[name], ...part } : part
  return out
}

/** What each field is at rest. */
export const atRest = { turn: 0, shift: 0, lift: 0, wide: 1, tall: 1, size: 1, see: 1 }

/** The keys of one field of a part, each as [time, value, way]. */
export const keysOf = (part, field, length) => part[field]?.map((key, i, { length: count }) => {
  const [time, value, way = part.even ? 'even' : 'soft'] = Array.isArray(key) ? key : [length * i / Math.max(1, count - 1), key]
  return [time, value, way]
})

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
const opposite = keys => keys.map(key => Array.isArray(key) ? [key[0], -key[1], ...key.slice(2)] : -key)
/** Left and right alike; more is further out. */
export const arms = turn => ({ armL: { turn }, armR: { turn: opposite(turn) } })
export const ears = turn => ({ earL: { turn: opposite(turn) }, earR: { turn } })
const wheels = turn => Object.fromEntries(['wheelL', 'wheelM', 'wheelR'].map(wheel => [wheel, { turn, even: true }]))
/** Squash and stretch: what gets lower gets wider. */
export const squash = tall => ({ tall, wide: tall.map(key => Array.isArray(key) ? [key[0], 1 + (1 - key[1]) * 0.7] : 1 + (1 - key) * 0.7) })
const face = (eyes, mouth, mood) =>
  ({ eyes: { look: [eyes].flat() }, mouth: { look: [mouth].flat() }, ...(mood ? { mood: { look: [mood] } } : {}) })
/** The eyes and the mouth of a move, each a look or several in turn. */
export { face as looking }
/** Round and round: { hand: spin(2) }. */
export const spin = (turns = 1) => ({ turn: [0, 360 * turns], even: true })
export const blink = (at, open = 'open') => [[0, open], [at, 'closed'], [at + 0.12, open]]

const breath = { body: squash([1, 1.03, 1]), head: { lift: [0, 1.5, 0] } }
const flashing = { siren: { look: again(3, 'left', 'right') } }

// Every kind's own work. Each only has one or two of these.
const working = {
  ...flashing, ladder: { turn: [0, -34, -30, -34, 0] }, tipper: { turn: [0, -30, -24, -30, 0] }, deck: { turn: [0, -12, -12, 0] },
  boom: { turn: [0, -16, 12, 14, 0] }, shovel: { turn: [0, 40, -30, -34, 0] }, hook: { turn: [0, 26, -24, -4, -18, 8, 0] },
  hose: { turn: [0, 70, 50, 70, 0] },
  drum: { look: again(4, '1', '2', '3') }, brush: { turn: again(4, 8, -8), wide: again(4, 1, 0.8) }, door: { wide: [1, 0.25, 0.25, 1] },
  spoiler: { turn: again(2, 0, 14) },
}

/** A move of a length, from its words. Rotors never rest, and nothing of an earlier move is left showing. */
export const move = (length, ...words) => together({
  length, ...face('open', 'smile'), dream: { look: ['none'] }, puff: { look: ['none'] }, siren: { look: ['off'] },
  rotor: { wide: again(Math.ceil(length * 4), 1, 0.2) }, propeller: { turn: [0, 360 * Math.ceil(length * 1.5)], even: true },
}, ...words)

/**
 * Leaps of a `height`, each a flight [off, land] between two times: it crouches first, stretches in the air, and ears, tail and hat
 * come after.
 */
function leaps(length, height, ...flights) {
  // At rest before the first flight and after the last. `inFlight` tells the keys of one, from when it takes off, is at its top, and lands.
  const keys = (rest, inFlight) => [[0, rest], ...flights.flatMap(([off, land]) => inFlight(off, (off + land) / 2, land)), [length, rest]]
  return {
    all: {
      lift: keys(0, (off, top, land) => [[off, 0, 'slowing'], [top, height, 'quickening'], [land, 0]]),
      ...squash(keys(1, (off, top, land) => [[off - 0.05, 0.84], [off + 0.05, 1.1], [top, 1], [land - 0.02, 1.05], [land + 0.07, 0.87]])),
    },
    ...ears(keys(0, (off, top, land) => [[off - 0.04, -4], [off + 0.1, 20], [land - 0.03, -9], [land + 0.12, 22]])),
    tail: { turn: keys(0, (off, top, land) => [[off + 0.1, 24], [land - 0.03, -16], [land + 0.12, 14]]) },
    cape: { wide: keys(1, (off, top, land) => [[off + 0.1, 0.88], [land - 0.03, 1.2]]) },
    hat: { lift: keys(0, (off, top, land) => [[top - 0.05, 0], [land - 0.05, height / 4], [land + 0.06, 0]]) },
    legL: { turn: keys(0, (off, top, land) => [[off, 0], [top, 22], [land, 0]]) },
    legR: { turn: keys(0, (off, top, land) => [[off, 0], [top, -22], [land, 0]]) },
    chassis: { turn: keys(0, (off, top, land) => [[off - 0.04, 0], [off + 0.1, -8], [land - 0.06, 2], [land, 0]]) },
  }
}

// Friends waddle and look where they go, which is to the left; vehicles roll on their springs.
const going = length => move(length, wheels([0, 360]), {
  hips: { turn: sway(-3.5), lift: again(2, 0, 5) }, body: { ...squash(again(2, 0.975, 1.02)) }, face: { shift: [-5] },
  head: { turn: [1, 2.5, -1, -2.5, 1] },
  legL: { turn: sway(16, -12), lift: [0, 0, 0, 9, 0] }, legR: { turn: sway(-16, 12), lift: [0, 9, 0, 0, 0] },
  armL: { turn: sway(-16, 20) }, armR: { turn: sway(-20, 16) },
  ...ears(again(2, 7, -3)), tail: { turn: [0, 12, 0, -12, 0] }, cape: { turn: [0, -4, 0, 4, 0] }, hat: { turn: [0, -3, 0, 3, 0] },
  chassis: { turn: again(2, 0, -0.9) }, mirror: { turn: again(2, 6, -6) }, hook: { turn: sway(6, 20) }, drum: working.drum,
  brush: working.brush,
  puff: { look: ['cloud'], size: [[0, 0.2, 'slowing'], [length, 1.3]], shift: [0, -22], lift: [0, 14], see: [1, 0.9, 0] },
})

export const moves = {
  still: { length: 1 },
  stand: move(3, breath, arms([0, 5, 0]), face(blink(1.9), 'smile'), {
    head: { turn: [0, 1.5, 0, -1.5, 0] }, tail: { turn: again(2, 0, 9) }, earL: { turn: [0, -3, 0] }, hook: { turn: [0, 5, 0, -5, 0] },
    earR: { turn: [[0, 0], [2.2, 2], [2.3, 13], [2.42, -2], [2.55, 7], [3, 0]] },
  }),
  walk: going(0.8),
  drive: going(1),
  wave: move(1.6, face('happy', 'open', 'happy'), flashing, ears([0, 6, -2, 6, 0]), {
    armR: { turn: again(3, -100, -72) }, armL: { turn: [0, 10, 0] }, body: { turn: [0, -3, -3, 0] }, head: { turn: [0, -5, -2, -5, 0] },
    tail: { turn: again(3, -6, 12) },
    chassis: { turn: [0, -6, -5, -6, 0] }, mirror: { turn: again(3, 16, -26), size: [1.2, 1.5, 1.5, 1.2] }, hat: { turn: [0, -7, 3, -7, 0] },
  }),
  hop: move(1, leaps(1, 48, [0.24, 0.7]), face('happy', 'open', 'happy'),
    arms([[0, 0], [0.18, -14], [0.42, 92], [0.66, 74], [0.82, -8], [1, 0]])),
  cheer: move(1.4, working, leaps(1.4, 32, [0.18, 0.54], [0.84, 1.2]), face('happy', 'open', 'happy'),
    arms([90, 60, 98, 84, 60, 98, 86, 90]), {
      head: { turn: [0, -6, 0, 6, 0] }, mirror: { turn: again(4, 20, -20) },
    }),
  dance: move(1.6, face('happy', ['open', 'smile', 'open', 'smile', 'open'], 'happy'), flashing, ears(again(2, 12, -4)), wheels(sway(-50)), {
    all: { lift: again(2, 0, 12), ...squash(again(2, 0.93, 1.04)) }, hips: { turn: sway(-8) }, chassis: { turn: [0, -3, -11, -3, 0] },
    head: { turn: [5, 7, -5, -7, 5] },
    armL: { turn: sway(6, 94) }, armR: { turn: sway(-94, -6) }, legL: { turn: sway(0, 26) }, legR: { turn: sway(-26, 0) },
    tail: { turn: [0, 22, 0, -22, 0] }, cape: { turn: [0, 8, 0, -8, 0] }, hat: { turn: [0, 7, 0, -7, 0] },
    mirror: { turn: again(2, 24, -24) },
  }),
  work: move(2, working, face(blink(1.2), 'smile'), arms(again(3, -40, -10)), { body: squash(again(6, 1, 0.985)) }),

  hungry: move(1.6, breath, face(blink(1.1), 'gape', 'surprised'), arms([22, 40, 22]), ears([0, -5, 0]), {
    head: { lift: [0, 4, 0], turn: sway(-2) }, tail: { turn: again(3, -8, 12) }, chassis: { turn: [0, -2.5, 0] },
  }),
  // A bite, three chews with full cheeks, and a lick of the lips.
  eat: move(1.2, ears([0, -8, 12, 0, 8, 0, 8, 0, 0]), arms([10, 30, -50, -64, -50, -64, -50, -64, 10]), {
    eyes: { look: [[0, 'open'], [0.18, 'happy']] }, mood: { look: [[0, 'surprised'], [0.18, 'happy']] },
    mouth: { look: [[0, 'gape'], [0.18, 'eat'], [0.38, 'smile'], [0.48, 'eat'], [0.68, 'smile'], [0.78, 'eat'], [0.98, 'yum']] },
    head: { lift: [0, 4, -4, 1, -3, 1, -3, 1, 0] }, body: squash([1, 1.05, 0.93, 1.01, 0.95, 1.01, 0.95, 1.02, 1]),
    tail: { turn: again(4, 0, 14) }, chassis: { turn: [[0, 0], [0.12, -4], [0.24, 0], [1.2, 0]] }, mirror: { turn: again(4, 0, -18) },
  }),
  sad: move(2.4, face(blink(1.5, 'sad'), 'sad', 'sad'), arms([-14, -10, -14]), ears([32, 26, 38, 32]), {
    body: squash([0.96, 0.99, 0.93, 0.96]), head: { turn: [4, 2, 5, 4], lift: [-4, -2, -6, -4] }, face: { lift: [-3] },
    tail: { turn: [30, 26, 30] },
    hat: { turn: [8] }, mirror: { turn: [60, 52, 60] },
  }),
  cry: move(1.2, face(again(2, 'cry', 'cry2'), 'wail', 'sad'), arms(again(3, 128, 138)), ears(again(3, 28, 36)), {
    head: { turn: sway(-4), lift: again(3, -4, -1) }, body: squash(again(3, 0.95, 1)), tail: { turn: [30] },
    mirror: { turn: again(3, 50, 64) },
  }),
  angry: move(1, face('angry', 'sad', 'angry'), arms(again(2, 14, 30)), ears([18]), {
    body: squash(again(2, 0.95, 1.03)), legR: { lift: again(2, 0, 12) }, tail: { turn: again(4, -10, 6) },
    chassis: { turn: again(2, 0, -3) }, puff: { look: ['cloud'], size: again(2, 0.4, 1.2) },
  }),
  shake: move(0.9, face('closed', 'sad', 'sad'), ears([0, 14, -4, 14, -4, 0]), {
    head: { turn: [0, -8, 8, -7, 4, 0] }, face: { shift: [0, -7, 7, -6, 3, 0] }, body: { turn: [0, 1.5, -1.5, 1.5, -1, 0] },
    hat: { turn: [0, 5, -7, 7, -4, 0] },
  }),
  surprise: move(0.9, leaps(0.9, 24, [0.12, 0.46]), face('wide', 'o', 'surprised'), arms([0, 86, 64, 56, 50]),
    { mirror: { turn: [0, -30, -20] } }),
  sleep: move(3.2, face('closed', ['smile', 'o', 'smile'], 'asleep'), arms([-16, -11, -16]), ears([24, 17, 24]), {
    body: squash([0.95, 1, 0.95]), head: { turn: [9, 6, 9], lift: [-5, -1, -5] }, tail: { turn: [26] }, hat: { turn: [7] },
    mirror: { turn: [70] },
    dream: { look: ['moon'], size: [0.8, 1.05, 0.8], lift: [0, 6, 0] }, rotor: { wide: [1] }, propeller: { turn: [0] },
  }),

  talk: move(1.4, breath, face(blink(0.9), ['open', 'smile', 'o', 'open', 'smile', 'open', 'o', 'smile', 'smile']), {
    head: { turn: [0, 3, -2, 2, 0] }, armR: { turn: [0, -44, -26, -44, 0] }, mirror: { turn: again(2, 0, -16) },
  }),
  call: move(2.4, face('open', ['open', 'o', 'open', 'o', 'open', 'smile', 'smile'], 'happy'), arms([56, 98, 66, 98, 66, 98, 56]),
    ears(again(3, 8, -4)), flashing, {
      all: squash([1, 1.05, 0.97, 1.05, 0.97, 1.05, 1]), head: { turn: again(3, -4, 4) }, chassis: { turn: again(3, 0, -5) },
      mirror: { turn: again(6, 20, -20) },
    }),
  point: move(1.4, breath, face(blink(0.9), 'open'),
    { armR: { turn: [-62, -72, -62] }, face: { shift: [4] }, mirror: { turn: [40, 28, 40], size: [1.4] } }),
  dangle: move(0.7, face('wide', 'open', 'surprised'), arms([74, 98, 74]), ears([4, 16, 4]), wheels([0, 360]), {
    all: { turn: sway(-5), ...squash([1.04]) }, legL: { turn: sway(24, -8) }, legR: { turn: sway(8, -24) },
    tail: { turn: [0, 18, 0, -18, 0] },
    hook: { turn: [0, 22, 0, -22, 0] }, mirror: { turn: sway(24) },
  }),
}

/** A move that begins and ends at rest, for playing once. */
export const once = name => inTurn(move(0.02), name, move(0.1))

/** What the hub asks of everyone who wanders there. */
export const wandering = { stand: 'stand', walk: 'walk', reverse: 'dangle', act_1: once('wave'), act_2: once('cheer'), act_3: once('dance') }

// The moves above are for anybody, so they may name what a figure lacks. Any other unknown name is a typing error.
const common = new Set(Object.values(moves).flatMap(Object.keys))
const boneFields = ['turn', 'shift', 'lift', 'wide', 'tall', 'size'], slotFields = ['look', 'see']

/** Throws if a move speaks of what its figure doesn't have. */
export function checkMove(title, { length, says, ...parts }, figure) {
  const bones = Object.keys(figure.bones), slots = figure.slots.map(slot => slot.name), names = Object.keys(parts)
  const refuse = what => { throw new Error(`the move ${title} ${what}. Bones: ${bones.join(', ')}. Slots: ${slots.join(', ')}`) }
  for (const name of names)
    for (const field of Object.keys(parts[name]).filter(field => field !== 'even')) {
      const [kind, own] = boneFields.includes(field) ? ['bone', bones] : slotFields.includes(field) ? ['slot', slots] : []
      if (!kind) refuse(`gives ${name} a "${field}", but there are only ${[...boneFields, ...slotFields].join(', ')}`)
      if (!own.includes(name) && !common.has(name)) refuse(`names ${name}, which is no ${kind} of its figure`)
    }
  if (names.length && !names.some(name => [...bones, ...slots, 'mood'].includes(name))) refuse('names nothing that its figure has')
}

/**
 * A move as this figure does it: an arm that holds something turns less far, and keeps it upright. Hanging ears swing out where others
 * droop, or they would vanish behind the head.
 */
export function suited(move, { holds = [], earsHang }) {
  const turned = (part, share) => ({ turn: keysOf(move[part], 'turn', move.length).map(([time, angle, way]) => [time, angle * share, way]) })
  return together(move,
    ...['earL', 'earR'].filter(ear => earsHang && move[ear]?.turn).map(ear => ({ [ear]: turned(ear, -0.3) })),
    ...holds.filter(({ arm }) => move[arm]?.turn).map(({ arm, held, swings }) =>
      swings ? { [arm]: turned(arm, 0.7) } : { [arm]: turned(arm, 0.35), [held]: { ...turned(arm, -0.35), ...move[held] } }))
}
