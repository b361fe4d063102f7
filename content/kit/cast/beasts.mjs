// The four-legged animals that the cast lacks, with its eyes and moves. They stand facing left, and look at the child.
import { alive } from './alive.mjs'
import { inkColour } from '../things/buttons.mjs'
import { egg, rounded, shade, slab } from './features.mjs'
import { puffs } from '../places/nature.mjs'
import { both, disc, lighter, mirrored, oval, place, rows, stroke } from '../drawing/shapes.mjs'
import { bead, rod, solid } from '../drawing/solid.mjs'

const cream = '#fff1dc', dark = '#5e5478', brown = '#9a6844'
const ear = (colour, x, y, turn, long = 22, wide = 12) =>
  mirrored(place(solid(egg(0, -long * 0.7, wide, long), colour) + oval(0, -long * 0.7, wide * 0.5, long * 0.6, '#ffc4cf'), x, y, { turn }))
const muzzle = (colour, y = 32) => solid(egg(0, y, 35, 25), colour) + both(side => oval(side * 12, y - 9, 3.5, 4.5, shade(colour, 1)))
const nose = (colour = inkColour) => oval(0, 28, 27, 20, cream) + oval(0, 17, 8, 6, colour)
const stripes = (colour, xs) => rows(xs, x => stroke(`M${x} -150q12 34 0 66`, colour, 10))
const forelock = colour => solid(puffs([[-16, -46, 15], [0, -54, 18], [16, -46, 15]]), colour)

/** `high` is the height of the head's middle, around which `behind`, `marks` and `before` are drawn. */
function beast(fur, { coat = '', on = '', hump = '', legs = 62, high = 150, hoof = dark, tail, mane = '', neck = '', skull = [52, 48], behind,
  marks = '', before, mouth = 38 }) {
  const x = -66, y = -high, raised = drawing => place(drawing, 0, 62 - legs)
  const leg = (at, colour) => solid(slab(at - 14, -legs - 20, at + 14, 0, 10), colour, stroke(`M${at - 20} -4h40`, hoof, 18))
  return alive({
    tail: [raised(tail ?? rod('M84 -104Q112 -100 110 -66', fur, 8) + bead(110, -60, 10, hoof)), 84, -legs - 42],
    body: rows([-22, 44], at => leg(at, shade(fur, 0.3))) + rows([-48, 68], at => leg(at, fur)) + mane +
      solid(rounded(14, [x - 18, y], [x + 26, y], [-6, -legs - 30], [-66, -legs - 20]), fur, neck) +
        raised(solid(egg(10, -92, 84, 50) + hump, fur, coat) + on),
    head: [place(behind + solid(egg(0, 0, ...skull), fur, marks) + before, x, y), x, y + 36],
  }, { face: { at: [x, y - 6], size: 0.85, apart: 25, mouth: mouth / 0.85, blush: false } })
}

const horselike = (fur, hair, more) => beast(fur, {
  legs: 80, high: 200, skull: [42, 48], tail: solid('M82 -116Q138 -120 126 -30Q96 -50 92 -96Z', hair),
  mane: solid(puffs([[-34, -222, 20], [-22, -194, 20], [-12, -166, 18]]), hair), behind: ear(fur, 24, -38, 16),
  before: muzzle('#f5d9c0', 36) + forelock(hair), mouth: 46, ...more,
})
const fleece = '#fffaf2', scaly = '#6fcf6a'

export const beasts = {
  cow: beast('#fffaf5', {
    coat: oval(40, -122, 32, 24, dark) + oval(0, -66, 24, 17, dark) + oval(84, -78, 18, 20, dark), marks: oval(40, -34, 24, 20, dark),
    mouth: 44,
    behind: mirrored(rod('M24 -38Q42 -48 38 -68', '#ffd98a', 12)) + ear('#fffaf5', 44, -16, 80),
    before: bead(0, 66, 12, '#ffd166') + muzzle('#ffb9c4'),
  }),
  horse: horselike('#cf9160', '#7d5238'),
  zebra: horselike('#fbfaff', dark, {
    coat: stripes(dark, [-44, -18, 8, 34, 60]), neck: stroke('M-90 -140l70 -10', dark, 9),
    marks: mirrored(stroke('M46 -22l-12 4M46 10l-14 2', dark, 6)),
    before: muzzle('#b4aecb', 36) + forelock(dark),
  }),
  sheep: beast('#f5d6b8', {
    legs: 46, high: 122, skull: [44, 42], tail: bead(104, -100, 15, fleece), mouth: 32,
    on: solid(puffs([[-46, -92, 34], [-22, -122, 32], [20, -128, 32], [60, -116, 30], [76, -84, 28], [48, -62, 28], [4, -62, 30],
      [-34, -66, 26], [14, -94, 44]]), fleece),
    behind: ear('#f5d6b8', 38, -10, 105), before: oval(0, 15, 7, 5, '#e88fa0') +
      solid(puffs([[-28, -36, 17], [-10, -48, 19], [12, -48, 19], [29, -36, 17]]), fleece),
  }),
  goat: beast('#f3e9dc', {
    legs: 68, high: 164, skull: [42, 46], tail: rod('M86 -110l16 -22', '#f3e9dc', 13), mouth: 34,
    behind: mirrored(rod('M14 -40Q18 -84 46 -82', '#b98a5e', 12)) + ear('#f3e9dc', 36, -16, 95) +
      solid(rounded(6, [-16, 36], [16, 36], [0, 84]), '#d9c4a8'),
    before: oval(0, 17, 8, 6, '#e88fa0'),
  }),
  tiger: beast('#ffa23e', {
    legs: 46, high: 126, skull: [60, 50], hoof: cream, coat: stripes(dark, [0, 28, 56]) + oval(10, -42, 60, 14, cream), mouth: 34,
    tail: rod('M84 -100Q128 -104 118 -156', '#ffa23e', 15) + stroke('M110 -118l13 6M113 -142h14', dark, 6),
    behind: both(side => bead(side * 42, -40, 18, '#ffa23e') + disc(side * 42, -41, 9, cream)),
    marks: stroke('M0 -50v22M-16 -38h32', dark, 6) + mirrored(stroke('M62 0l-18 4M60 18l-16 -1', dark, 6)), before: nose('#e8707f'),
  }),
  giraffe: beast('#ffd166', {
    legs: 104, high: 316, skull: [42, 42], hoof: brown,
    coat: rows([[-36, -100], [2, -118], [8, -76], [44, -102], [72, -76]], (x, y) => disc(x, y, 14, '#d98f4a')),
    neck: rows([[-50, -250], [-58, -216], [-36, -184]], (x, y) => disc(x, y, 12, '#d98f4a')), before: muzzle(cream, 30), mouth: 42,
    behind: mirrored(rod('M14 -36L18 -64', '#ffd166', 9) + bead(18, -68, 8, brown)) + ear('#ffd166', 34, -22, 65, 18, 10),
  }),
  camel: beast('#e8b878', {
    legs: 88, high: 214, skull: [42, 40], hoof: brown, behind: ear('#e8b878', 34, -22, 55, 13, 9),
    before: muzzle(lighter('#e8b878', 0.5), 28), mouth: 40,
    hump: 'M-56 -108Q-18 -132 -6 -158Q8 -184 28 -184Q48 -184 58 -160Q66 -138 84 -113Z',
  }),
  rhino: beast('#b4b4cf', {
    legs: 44, high: 112, skull: [58, 52], hoof: '#e6e3f2', behind: ear('#b4b4cf', 38, -38, 30, 17, 12), mouth: 50,
    before: solid(egg(0, 34, 44, 27), '#cfcfe3') + solid('M-11 -20Q-9 -42 0 -60Q9 -42 11 -20Q0 -15 -11 -20Z', cream) +
      solid('M-16 28Q-14 2 0 -24Q12 2 16 28Q0 36 -16 28Z', cream),
  }),
  crocodile: alive({
    tail: [solid('M60 -78Q130 -70 176 -104Q160 -24 60 -20Z', scaly), 70, -50],
    body: rows([[-6, -84], [24, -88], [54, -82], [88, -72]], (x, y) =>
      solid(rounded(5, [x - 16, y + 10], [x, y - 18], [x + 16, y + 10]), shade(scaly, 0.4))) +
      solid(egg(20, -50, 80, 38), scaly, oval(20, -14, 70, 14, '#f3f7c4')) +
        rows([-24, 62], x => solid(slab(x - 18, -34, x + 16, 0, 12), scaly)),
    head: [both(side => bead(side * 19 - 62, -104, 22, scaly)) + bead(-166, -84, 11, scaly) + solid(slab(-184, -86, -22, -30, 26), scaly) +
      rows([-160, -136, -112, -88], x => solid(rounded(2, [x - 7, -54], [x + 7, -54], [x, -40]), '#ffffff')) +
      stroke('M-180 -55H-78q16 0 22 -12', shade(scaly, 1), 4) + disc(-166, -84, 4, shade(scaly, 1)), -40, -56],
  }, { face: { at: [-62, -104], size: 0.85, mouth: 0 } }),
  deer: beast('#d9995f', {
    legs: 80, high: 184, skull: [44, 42], tail: rod('M86 -108l14 -16', cream, 15), before: nose(), mouth: 34,
    coat: rows([[0, -120], [28, -108], [54, -118], [10, -94], [62, -94]], (x, y) => disc(x, y, 6, cream)),
    behind: mirrored(rod('M16 -36Q22 -76 46 -100M22 -62l26 -4M32 -82l-10 -22', brown, 8)) + ear('#d9995f', 36, -18, 70),
  }),
}
