// Who plays in the hero song: three heroes in capes, and three friends who have dressed up as rascals.
import {
  again, arms, around, blink, both, child, each, egg, face, friend, gold, looking, mirrored, move, place, plump, rounded, shade, shape,
  slab, solid, spin, star, stroke, sway, symmetric, together, white, withPart,
} from '../../../kit.mjs'

const withCape = (figure, drawing) =>
  ({ ...figure, slots: figure.slots.map(slot => slot.name === 'cape' ? { ...slot, looks: { plain: drawing } } : slot) })
const cape = colour => plump('M-38 -118H38Q76 -80 92 -20Q60 -6 32 -18Q0 -4 -32 -18Q-60 -6 -92 -20Q-76 -80 -38 -118Z', colour) +
  both(s => stroke(`M${s * 50} -84Q${s * 66} -54 ${s * 68} -26`, shade(colour, 0.6), 3, 0.6))
export const badge = (x, y, r, colour) => plump(egg(x, y, r), white, r / 10) + plump(egg(x, y, r * 0.82), colour, 0) +
  star(x, y + r * 0.04, r * 0.55, gold)
const mask = colour => plump(symmetric('M0 -182Q26 -200 52 -190L64 -198Q66 -160 42 -150Q18 -146 0 -162'), colour, 2) +
  both(s => plump(egg(s * 27, -171, 16, 17), white, 0))

const hero = (figure, colour) => withPart(withCape(figure, cape(colour)), 'badge',
  { at: [0, -66], shows: badge(0, -66, 21, colour), under: 'head' })
const masked = (name, colour) => withPart(hero(friend(name), colour), 'mask',
  { at: [0, -168], on: 'face', shows: mask(colour), under: 'eyes' })

export const mirel = masked('mirel', '#8f6fe8'), dabu = masked('dabu', '#2fb8a0')
export const kid = hero(child('fox', face('happy'), { slot: 'face0_0' }), '#f4474f')

const wing = each([3, 2, 1, 0], i => place(plump(egg(76 - i * 6, 0, 72 - i * 8, 19), i % 2 ? '#8fd0ff' : '#d6eeff', 3), 0, 0, { turn: -42 + i * 20 }))
const feathers = mirrored(place(wing, 26, -92))
export const superKid = withPart(withCape(kid, feathers + cape('#3f8ff2')), 'halo', {
  at: [0, -120], on: 'all', under: 'cape', shows: place(around(10, i =>
    star(0, i % 2 ? -150 : -172, i % 2 ? 9 : 14, i % 2 ? '#ff6f9c' : '#ffb02e')), 0, -120),
})

const batCape = plump('M-36 -118H36L104 -128Q88 -96 102 -66Q76 -66 76 -34Q50 -44 36 -20H-36Q-50 -44 -76 -34Q-76 -66 -102 -66Q-88 -96 -104 -128Z', '#a04fd8') +
  both(s => stroke(`M${s * 40} -108L${s * 94} -70M${s * 40} -104L${s * 72} -42`, '#7d38b8', 3))
const pointedHat = y => place(solid(rounded(8, [-26, 0], [-4, -50], [26, -58], [14, -38], [26, 0]), '#a04fd8',
  shape(slab(-30, -13, 30, -3, 0), '#ff9f3c')) +
  plump(egg(0, 0, 40, 8), '#a04fd8', 2), 0, y, { turn: -8 })
const dizzy = y => place(each([[-56, 10], [-22, -12], [24, -12], [58, 10]], ([x, dy]) => star(x, dy, 13, gold)), 0, y)
const rascal = (name, hatAt) => withPart(withCape(friend(name, { wears: { head: pointedHat(hatAt) } }), batCape), 'stars',
  { at: [0, -250], on: 'head', shows: { none: '', dizzy: dizzy(-250) } })
export const rascals = [rascal('gavi', -212), rascal('fennic', -210), rascal('hulm', -218)]

// ---- what they do. All look to the left, as walkers do; the heroes are turned round. ---------------------------------------
const ready = together('stand', { cape: { wide: again(3, 1, 1.08), turn: again(2, -2, 3) } })
// Brief, and so is a rascal's giving up: all the while the others come nearer, and a child wants time to think.
const throwing = move(0.4, looking('angry', 'open', 'happy'), {
  hips: { turn: [0, 10, -12, 0] }, armL: { turn: [0, 150, 60, 50] }, armR: { turn: [0, -20, -50, 0] }, cape: { turn: [0, 8, -14, 0] },
  face: { shift: [-5] },
})
const calling = move(0.5, looking('happy', 'open', 'happy'), {
  all: { lift: [0, 44, 36, 0] }, ...arms([0, 130, 130, 0]), cape: { wide: again(2, 1, 1.15) },
})
export const heroMoves = {
  1: ready, 2: throwing, 3: calling, 4: together('shake', { hips: { turn: [0, 12, 8, 0] } }), 5: 'cheer',
  6: together('walk', { length: 0.4, cape: { turn: again(2, -10, -18) } }),
}
export const soaring = move(1, looking(blink(0.7), 'open', 'happy'), {
  all: { lift: sway(0, 14) }, hips: { turn: [-12] }, armL: { turn: sway(116, 124) }, armR: { turn: [-20] }, legL: { turn: sway(-14, -22) },
  legR: { turn: sway(-26, -16) }, cape: { wide: again(2, 1.1, 0.85) }, halo: spin(0.2),
})

const calm = { stars: { look: ['none'] } }, seeingStars = { stars: { look: ['dizzy'], wide: again(2, 1, -1) } }
export const rascalMoves = {
  1: together('dance', calm),
  2: move(0.8, looking('angry', 'smile'), calm, {   // they flutter along on their capes, over roofs too
    all: { lift: sway(12, 26) }, hips: { turn: [-6] }, face: { shift: [-5] }, cape: { wide: again(2, 1.2, 0.85) },
    ...arms(again(2, 80, 40)), legL: { turn: sway(-6, -20) }, legR: { turn: sway(-24, -10) },
  }),
  3: together('hop', looking('angry', 'yum'), calm, { all: { shift: [0, 6, -46, -30, 0] } }),
  5: move(0.9, looking('wide', 'o'), seeingStars, { all: { lift: [0, 70, 0], shift: [0, 50, 80] }, hips: { turn: [0, 40, 70] }, ...arms([90]) }),
  6: move(0.6, looking([[0, 'wide'], [0.2, 'closed']], 'o'), {
    stars: { look: [[0, 'none'], [0.16, 'dizzy']], wide: again(2, 1, -1) }, all: { lift: [0, 30, 0, 0] }, hips: { turn: [0, -12, 14, 8] },
    body: { tall: [1, 1.06, 0.88, 0.92] }, ...arms([0, 86, 60, 50]),
  }),
}
