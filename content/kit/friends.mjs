// The cast: friends with a large head on a rounded body. They stand at the origin, about 230 points tall.
import { ball, box, darker, disc, lighter, oval, place, shape, stroke } from './shapes.mjs'

const ink = '#33223f'

// What makes each one itself. ears: round, long, pointed, flap, small; marks: drawn on the head, under the face.
const animals = {
  bear: { fur: '#b0745a', light: '#f6c58b', ears: 'round' },
  panda: { fur: '#fbfaff', limbs: '#4a4270', ears: 'round', light: '#ffffff', marks: () => [-1, 1].map(s => place(oval(0, 0, 15, 19, '#5d5389'), s * 25, -166, { turn: s * 28 })) },
  rabbit: { fur: '#ffb1cd', light: '#fff0f6', ears: 'long', tail: 'puff' },
  fox: { fur: '#ff9440', light: '#fff1de', ears: 'pointed', tail: 'brush', tips: '#5a3a35' },
  cat: { fur: '#ffc85c', light: '#fff4d9', ears: 'pointed', tail: 'thin', whiskers: true },
  pig: { fur: '#ffa9b4', light: '#ffd3d8', ears: 'flap', nose: 'snout', tail: 'curl' },
  frog: { fur: '#6fd06b', cheeks: '#ffb02e', light: '#e3f9c8', ears: 'none', nose: 'none', eyesAt: [27, -206], marks: fur => [-1, 1].map(s => disc(s * 27, -204, 21, ball(lighter(fur, 0.15), fur))) },
  dog: { fur: '#f2d3a4', light: '#fffaf0', ears: 'hang', limbs: '#e6bd84', tail: 'thin', tips: '#a8714a', marks: () => oval(25, -168, 18, 21, '#c48d5e') },
  elephant: { fur: '#a9bfe0', light: '#dde8f7', ears: 'wide', nose: 'trunk', tail: 'thin' },
  lion: { fur: '#ffcf66', light: '#fff3d2', ears: 'round', mane: '#e8893a', tail: 'thin', tips: '#e8893a' },
  monkey: { fur: '#a9775a', light: '#ffdcb8', ears: 'side', face: true, tail: 'thin' },
  penguin: { fur: '#4d6394', light: '#ffffff', ears: 'none', nose: 'beak', face: true },
  chick: { fur: '#ffdf5e', light: '#fff6c9', ears: 'none', nose: 'beak', tuft: true },
  dino: { fur: '#45bfae', light: '#fff0b8', ears: 'spikes', cheeks: '#b6fff0', tail: 'pointed', tips: '#ffc94a' },
  koala: { fur: '#a7b0c4', light: '#eef1f7', ears: 'wide', nose: 'big' },
}
// The friends of the first theme.
const names = { mirel: 'rabbit', fennic: 'fox', gavi: 'frog', dabu: 'bear', sisel: 'cat', hulm: 'elephant', nemt: 'chick', kukku: 'penguin' }
export const friendNames = Object.keys(animals)

const ears = {
  none: () => '',
  round: ({ fur, limbs = fur, light }, s) => disc(s * 46, -210, 21, ball(limbs)) + disc(s * 46, -208, 11, limbs === fur ? light : lighter(limbs, 0.2)),
  long: ({ fur, light }, s) => place(oval(0, -40, 15, 46, ball(fur)) + oval(0, -36, 7.5, 34, '#ff8fb5'), s * 26, -205, { turn: s * 9 }),
  pointed: ({ fur, light, tips = fur }, s) => place(shape('M-25 8Q-20 -42 2 -50Q24 -38 27 10Z', ball(fur)) +
    shape('M-10.500 -33Q-4 -47 2 -50Q10 -47 16 -35Q4 -26 -10.500 -33Z', tips) + shape('M-13 6Q-9 -22 2 -27Q13 -20 15 8Z', light), s * 40, -203, { turn: s * 14 }),
  flap: ({ fur }, s) => place(shape('M-20 6Q-22 -26 2 -34Q22 -22 22 8Z', ball(fur)) + shape('M-12 4Q-4 -20 14 -14Q18 -2 14 8Z', darker(fur, 0.14)), s * 38, -208, { turn: s * 22 }),
  hang: ({ tips }, s) => place(oval(0, 26, 17, 36, ball(tips)), s * 56, -200, { turn: s * -14 }),
  wide: ({ fur, light }, s) => oval(s * 68, -178, 31, 34, ball(fur)) + oval(s * 68, -176, 20, 23, light === '#eef1f7' ? light : '#ffc4d2'),
  spikes: ({ tips }, s) => [8, 30, 54].map(turn => place(shape('M-15 0L0 -30L15 0Z', ball(tips), { line: tips, width: 7 }), s * 68 * Math.sin(turn * Math.PI / 180), -164 - 57 * Math.cos(turn * Math.PI / 180), { turn: s * turn })).join(''),
  side: ({ fur, light }, s) => disc(s * 64, -164, 19, ball(fur)) + disc(s * 65, -163, 11, light),
}

const tails = {
  puff: ({ light }) => disc(44, -48, 16, ball(light, '#ffd9e6')),
  brush: ({ fur, light }) => shape('M28 -44Q66 -40 82 -84Q104 -58 84 -32Q62 -8 28 -26Z', ball(fur)) + shape('M82 -84Q104 -58 88 -38Q74 -46 73 -68Q79 -75 82 -84Z', light),
  thin: ({ fur, tips = fur }) => stroke('M30 -36Q66 -30 62 -70', darker(fur, 0.08), 11) + disc(62, -72, 8, tips),
  pointed: ({ fur, tips }) => shape('M20 -20Q60 -8 88 -44Q92 -20 70 -8Q46 2 16 -14Z', ball(fur, darker(fur, 0.1))) + shape('M50 -24l8 -16l10 10ZM72 -34l12 -12l4 12Z', tips, { line: tips, width: 4 }),
  curl: ({ fur }) => stroke('M34 -42q14 -14 18 -2t-8 8t14 -12', darker(fur, 0.12), 6),
}

const noses = {
  none: () => '',
  small: () => shape('M-9 -159Q0 -164 9 -159Q8 -150 0 -148Q-8 -150 -9 -159Z', ink),
  big: () => oval(0, -157, 12, 16, ball('#5b5570', ink)),
  snout: ({ fur }) => oval(0, -152, 23, 16, ball(lighter(fur, 0.05), darker(fur, 0.18))) + oval(-8, -152, 3.6, 5.5, darker(fur, 0.5)) + oval(8, -152, 3.6, 5.5, darker(fur, 0.5)),
  beak: () => shape('M-17 -154Q0 -170 17 -154Q8 -140 0 -139Q-8 -140 -17 -154Z', ball('#ffb545', '#f08a24')),
  trunk: () => '',   // hangs in front of the mouth
}

/** Eyes in all their moods, about a middle and a distance. Vehicles wear them too. */
export function eyes([dx, y], size = 1) {
  const both = draw => [-1, 1].map(s => place(draw(s), s * dx, y, { size })).join('')
  const open = (w, h) => oval(0, 0, w, h, ink) + disc(-2.4, -h * 0.4, w * 0.36, '#ffffff') + disc(2, h * 0.35, w * 0.18, '#ffffff', { see: 0.7 })
  const tears = drop => s => stroke('M-9 -2Q0 6 9 -2', ink, 4.5) + oval(s * 6, 12 + drop, 5, 8, ball('#d8f2ff', '#66bdf5'))
  return {
    open: both(() => open(8, 10)),
    closed: both(() => stroke('M-9 0Q0 7 9 0', ink, 4.5)),
    happy: both(() => stroke('M-9 3Q0 -10 9 3', ink, 4.5)),
    wide: both(() => disc(0, 0, 14, '#ffffff', { line: ink, width: 2 }) + open(8, 9)),
    cry: both(tears(0)),
    cry2: both(tears(12)),
  }
}

export const mouths = (y, size = 1) => {
  const at = drawing => place(drawing, 0, y, { size })
  return {
    smile: at(stroke('M-13 0Q-6.500 9 0 1Q6.500 9 13 0', ink, 4)),
    open: at(shape('M-15 -1Q0 4 15 -1Q14 20 0 21Q-14 20 -15 -1Z', '#8d2f4b', { line: ink, width: 3 }) + shape('M-9 14Q0 6 9 14Q5 19 0 19.500Q-5 19 -9 14Z', '#ff7f95')),
    eat: at(oval(0, 6, 10, 8, '#8d2f4b', { line: ink, width: 3 })),
    o: at(oval(0, 7, 7, 9, '#8d2f4b', { line: ink, width: 3 })),
    sad: at(stroke('M-11 9Q0 -3 11 9', ink, 4)),
  }
}

// The trunk moves with the mouth, which peeps out beside it.
const behindTrunk = (looks, fur) => Object.fromEntries(Object.entries(looks).map(([mood, drawing]) => [mood, place(drawing, 25, 0) +
  [[darker(fur, 0.2), 27], [lighter(fur, 0.06), 22]].map(([colour, width]) => stroke('M0 -162Q4 -132 -8 -119Q-20 -106 -38 -118', colour, width)).join('') + stroke('M-7 -146h15M-9 -133h14', darker(fur, 0.18), 3)]))

/** One of the cast, also by its own name; `wears` are drawings on the "head" or the "body", `sits` shows it on a chair. */
export function friend(name, { wears = {}, sits = false } = {}) {
  name = names[name] ?? name
  const look = animals[name]
  if (!look) throw new Error(`No friend is called ${name}: there are ${friendNames.join(', ')}`)
  const { fur, light, limbs = fur } = look
  const arm = s => place(box(-13, -10, 26, 62, 13, ball(lighter(limbs, 0.05), darker(limbs, 0.07))), s * 36, -98, { turn: s * -24 })
  const leg = s => sits ? oval(s * 27, -22, 21, 22, ball(limbs, darker(limbs, 0.12))) + oval(s * 27, -21, 11, 12, lighter(limbs, 0.35), { see: 0.7 }) : box(s * 21 - 16, -40, 32, 38, 15, darker(limbs, 0.08)) + oval(s * 23, -9, 20, 10, ball(limbs))
  const body = shape('M0 -116C34 -116 50 -80 50 -52C50 -26 30 -16 0 -16C-30 -16 -50 -26 -50 -52C-50 -80 -34 -116 0 -116Z', ball(lighter(fur, 0.06), darker(fur, 0.08))) +
    oval(0, -57, 31, 34, light)
  const muzzle = look.face ? shape('M0 -190C18 -204 48 -196 46 -164C44 -128 20 -122 0 -122C-20 -122 -44 -128 -46 -164C-48 -196 -18 -204 0 -190Z', light)
    : look.nose === 'trunk' ? '' : oval(0, -143, look.nose === 'none' ? 44 : 30, 21, light)
  const mane = look.mane ? Array.from({ length: 12 }, (_, i) => disc(66 * Math.cos(i * Math.PI / 6), -164 + 60 * Math.sin(i * Math.PI / 6), 23, look.mane)).join('') : ''
  const head = mane + shape('M0 -224C42 -224 70 -196 70 -162C70 -126 40 -108 0 -108C-40 -108 -70 -126 -70 -162C-70 -196 -42 -224 0 -224Z', ball(lighter(fur, 0.12), darker(fur, 0.05))) +
    (look.tuft ? stroke('M-6 -222Q-12 -240 -20 -240M2 -222Q2 -244 10 -246', fur, 7) : '') +
    [look.marks?.(fur) ?? ''].flat().join('') + muzzle +
    [-1, 1].map(s => oval(s * 48, -146, 10, 7, look.cheeks ?? '#ff7d92', { see: 0.45 })).join('') + noses[look.nose ?? 'small'](look) +
    (look.whiskers ? stroke('M-78 -152L-56 -149M-76 -137L-56 -140M78 -152L56 -149M76 -137L56 -140', darker(fur, 0.3), 3) : '')
  const one = drawing => ({ plain: drawing })
  const part = (name, drawing, bone = name) => ({ name, bone, looks: drawing ? one(drawing) : {} })
  const legs = [part('legL', leg(-1)), part('legR', leg(1))]
  return {
    bones: {
      all: [0, 0], body: [0, -30, 'all'], tail: [34, -40, 'body'], legL: [-21, -38, 'all'], legR: [21, -38, 'all'],
      armL: [-36, -98, 'body'], armR: [36, -98, 'body'], head: [0, -112, 'body'],
      earL: [-40, -200, 'head'], earR: [40, -200, 'head'],
    },
    slots: [
      part('tail', tails[look.tail]?.(look)), ...(sits ? [] : legs), part('body', body), part('clothes', wears.body, 'body'), ...(sits ? legs : []),
      part('armL', arm(-1)), part('armR', arm(1)), part('earL', ears[look.ears](look, -1)), part('earR', ears[look.ears](look, 1)), part('head', head),
      { name: 'eyes', bone: 'head', looks: eyes(look.eyesAt ?? [25, -168]) },
      { name: 'mouth', bone: 'head', looks: look.nose === 'trunk' ? behindTrunk(mouths(-136, 0.85), fur) : mouths(-140) },
      part('hat', wears.head, 'head'),
    ],
    reach: 300,
  }
}

// Where a costume leaves room for the child's face, and how wide it is.
const [faceHeight, faceWidth] = [164, 110]

/** The child in a costume: a friend's body and hood around the child's own face, which a photo can replace in the slot "face0". */
export function child(costume, face, { slot = 'face0' } = {}) {
  const wearer = friend(costume)
  const shown = { bone: 'head', name: slot, square: { x: -faceWidth / 2, y: -faceHeight - faceWidth / 2, size: faceWidth }, looks: { face: place(face, 0, -faceHeight, { size: faceWidth / 300 }) } }
  return { ...wearer, slots: wearer.slots.flatMap(s => s.name === 'eyes' ? [shown] : s.name === 'mouth' ? [] : [s]) }
}

/** For "opVal" and "edVal": the child's own face, in one of its moods (1 is happy), on a child who stands still in the title picture. */
export const faceOf = (x, y, size, mood = 1) => [x, Math.round(y - faceHeight * size), Math.round(faceWidth * size), 0, mood]
