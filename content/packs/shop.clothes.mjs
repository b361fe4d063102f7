// The shop's clothes. Each is the child's whole figure around a face; hats sit high, since the shop and the photo frames lay
// the face over them. The face is a disc of 55 points around the height -164.
import {
  around, bead, blob, block, both, bow, box, child, childIn, cream, daisy, disc, each, egg, gold, heart, lifeJacket, lighter, mirrored, place, plump,
  rod, rounded, several, shade, shape, slab, solid, star, stroke, together, twinkle, wandering, white, without, withPart,
} from '../kit.mjs'

const red = '#f4574f', navy = '#3d5aa8', pink = '#ff8fb5', steel = '#c3cce3', night = '#4a3f8f'
const top = ({ band }, colour) => plump(band(-118, -22), colour, 2)
const belt = ({ band }, colour) => shape(band(-54, -45), colour) + box(-7, -52, 14, 13, 3, gold)
const buttons = (colour, x, ...heights) => each(heights, y => disc(x, y, 3.6, colour))
const gown = (colour, half, hem = -12) =>
  plump(`M-26 -112H26Q32 -92 30 -78Q${half} -60 ${half} ${hem - 8}Q0 ${hem + 12} ${-half} ${hem - 8}Q${-half} -60 -30 -78Q-32 -92 -26 -112Z`, colour)
const frill = (colour, half, y, count) => several(count, i => {
  const t = i / (count - 1) * 2 - 1
  return plump(egg(t * half, y - t * t * 9, half / count + 4, 10), colour, 1.5)
})
const ring = (colour, width) => disc(0, -162.5, 54 + width / 2, 'none', { line: shade(colour, 0.55), width }) +
  disc(0, -164, 54 + width / 2, 'none', { line: colour, width })
const suit = colour => ({ sleeves: colour, trousers: colour })
const cloak = colour => plump(rounded(14, [-38, -116], [38, -116], [78, -20], [-78, -20]), colour)

const outfits = {
  firefighter: cut => ({
    ...suit('#ff8a3c'), shoes: night,
    body: top(cut, '#ff8a3c') + each([-84, -50], y => shape(cut.band(y, y + 11), '#fff08a') + shape(cut.band(y + 4, y + 7), white)) +
      stroke('M0 -108V-24', shade('#ff8a3c', 0.5), 3),
    behind: plump(egg(0, -190, 76, 22), shade(red, 0.2)) +
      solid(blob(62, -262, -180, { belt: -192 }), red, box(-8, -266, 16, 60, 4, lighter(red, 0.25))),
    hat: plump(rounded(6, [-15, -250], [15, -250], [15, -230], [0, -220], [-15, -230]), gold, 2) + star(0, -237, 7, red),
  }),
  officer: cut => ({
    ...suit('#6fb1f7'), trousers: navy, shoes: night,
    body: top(cut, '#6fb1f7') + plump(cut.band(-50, -20), navy) + belt(cut, night) +
      plump(rounded(3, [-5, -106], [5, -106], [8, -72], [0, -62], [-8, -72]), navy, 1) +
      star(21, -82, 9, gold),
    behind: solid(rounded(18, [-68, -236], [0, -264], [68, -236], [50, -192], [-50, -192]), navy),
    hat: plump('M-48 -208Q0 -236 48 -208Q0 -220 -48 -208Z', night, 3) + stroke('M-50 -212Q0 -238 50 -212', white, 6) + star(0, -243, 11, gold),
  }),
  pirate: cut => ({
    sleeves: white, trousers: night, shoes: red,
    body: top(cut, white) + each([-98, -80, -62], y => shape(cut.band(y, y + 8), red)) + plump(cut.band(-48, -20), night) + belt(cut, '#8f5f42'),
    behind: solid('M-88 -196Q-78 -236 -48 -236Q0 -298 48 -236Q78 -236 88 -196Q0 -180 -88 -196Z', night,
      stroke('M-84 -200Q-76 -232 -46 -231Q0 -290 46 -231Q76 -232 84 -200', gold, 5)),
    hat: stroke('M-14 -228L14 -246M14 -228L-14 -246', white, 4.5) + disc(0, -241, 10, white) + both(s => disc(s * 4, -242, 2.5, night)),
  }),
  astronaut: cut => ({
    ...suit('#f4f6ff'), shoes: '#ff8a3c',
    cape: block(-54, -118, 108, 76, 18, steel),
    body: top(cut, '#f4f6ff') + block(-22, -92, 44, 30, 8, '#6fb1f7') +
      each([red, gold, '#5fd9ac'], (colour, i) => disc(i * 12 - 12, -79, 4, colour)) +
      belt(cut, '#ff8a3c'),
    behind: rod('M44 -216L58 -252', steel, 5) + bead(59, -256, 8, red) + both(s => plump(egg(s * 72, -164, 11, 20), '#ff8a3c')) +
      solid(egg(0, -166, 72, 70), '#f4f6ff'),
    hat: ring('#6fb1f7', 7),
  }),
  knight: cut => ({
    ...suit(steel), shoes: '#8f9cc0', cape: cloak(red),
    body: top(cut, steel) + plump(rounded(8, [-24, -106], [24, -106], [24, -44], [0, -24], [-24, -44]), navy, 2) + star(0, -72, 15, gold),
    behind: plump('M-6 -228Q-14 -286 30 -282Q62 -276 66 -240Q36 -266 10 -228Z', red) + solid(blob(67, -238, -106, { low: 0.7 }), steel),
    hat: plump('M-62 -186Q-52 -244 0 -246Q52 -244 62 -186Q40 -222 0 -222Q-40 -222 -62 -186Z', '#8f9cc0', 2) +
      stroke('M-18 -237v8M0 -240v10M18 -237v8', night, 4) + both(s => bead(s * 62, -182, 7, gold)),
  }),
  cook: cut => ({
    ...suit(white), trousers: '#6f7fb8', shoes: red,
    body: top(cut, white) + both(s => buttons('#8f9cc0', s * 12, -84, -68)) + plump(cut.band(-54, -20), '#6fd0a8') + bow(0, -102, 15, red),
    behind: each([[-38, -254, 26], [38, -254, 26], [0, -264, 30]], ([x, y, r]) => solid(egg(x, y, r), white)) +
      solid(slab(-44, -246, 44, -190, 8), white),
  }),

  princess: () => ({
    sleeves: '#ffc4dc', shoes: gold,
    body: frill(white, 58, -12, 7) + gown(pink, 66) + shape('M0 -78Q30 -50 34 -11Q0 -6 -34 -11Q-30 -50 0 -78Z', '#ffd9e8') + bow(0, -78, 14, gold) +
      both(s => twinkle(s * 46, -38, 6)),
    behind: plump('M-50 -200Q-84 -150 -70 -100Q0 -84 70 -100Q84 -150 50 -200Z', '#fff0f8'),
    hat: solid(rounded(4, [-30, -214], [-40, -256], [-17, -238], [0, -266], [17, -238], [40, -256], [30, -214], [0, -220]), gold) +
      each([[-40, -257], [0, -268], [40, -257]], ([x, y]) => bead(x, y, 5.5, pink)) + heart(0, -233, 8, red),
  }),
  fairy: () => ({
    sleeves: '#b4f0c8', shoes: '#5fd9ac',
    cape: both(s => place(solid(egg(0, -52, 30, 54), '#c4ecff', disc(0, -72, 11, white)), s * 24, -92, { turn: s * 58 }) +
      place(solid(egg(0, -36, 21, 38), '#e3d6ff'), s * 24, -76, { turn: s * 116 })),
    body: each([-40, 40, -20, 20, 0],
      (turn, i) => place(plump(blob(16, 0, 56, { belt: 26, low: 0.2 }), i < 2 || i > 3 ? '#5fd9ac' : '#a6e86d', 2), 0, -76, { turn })) +
      plump(slab(-29, -112, 29, -66, 14), '#7fe0b0', 2) + daisy(0, -72, 12),
    hat: each([-56, -28, 0, 28, 56], (turn, i) => place(daisy(0, -62, 14, [white, '#ffc4dc'][i % 2]), 0, -164, { turn })),
  }),
  ballerina: cut => ({
    sleeves: '#c9a8ff', trousers: '#fff0f8', shoes: pink,
    body: top(cut, '#c9a8ff') + frill('#dcc8ff', 62, -40, 7) + frill('#f3ebff', 52, -50, 6) + heart(0, -84, 10, white),
    behind: solid(egg(0, -234, 25, 23), '#c9a8ff'),   // a cover for the bun, as the hair below may have any colour
    hat: bow(0, -221, 20, pink),
  }),
  witch: () => ({
    ...suit('#8f6fe8'), trousers: '#ff8a3c', shoes: night, cape: cloak(night),
    body: gown('#8f6fe8', 54, -24) + each([[-28, -44], [6, -60], [30, -42]], ([x, y]) => star(x, y, 7, gold)) + bow(0, -100, 16, '#ff8a3c'),
    behind: solid(egg(0, -204, 84, 21), night) + solid('M-44 -210Q-22 -290 22 -292Q44 -288 52 -270Q28 -276 28 -258L44 -210Z', '#6a55c0',
      stroke('M-44 -222Q0 -238 44 -222', '#ff8a3c', 13), star(2, -260, 9, gold)),
  }),
  doctor: cut => ({
    ...suit(white), trousers: '#5fd9ac', shoes: '#4fb0f5',
    body: top(cut, '#5fd9ac') + mirrored(plump('M9 -112H26Q46 -84 50 -30Q30 -22 9 -24Z', white, 2)) +
      stroke('M-18 -108Q-22 -72 0 -72T18 -108M0 -72Q0 -52 20 -54', night, 3.5) + bead(24, -55, 7, steel),
    behind: solid(rounded(12, [-52, -250], [52, -250], [44, -196], [-44, -196]), white),
    hat: heart(0, -235, 12, red),
  }),

  // For whoever drives
  driver: (colour, goggles) => cut => ({
    ...suit(colour), shoes: night, body: top(cut, colour),
    behind: solid(blob(65, -238, -124, { low: 0.7 }), colour, box(-9, -242, 18, 40, 0, white)),
    hat: goggles ? both(s => disc(s * 17, -228, 14, '#c4ecff', { line: '#8f5f42', width: 5 })) : '',
  }),
  captain: cut => ({
    ...suit(navy), shoes: red, body: top(cut, navy) + lifeJacket,
    behind: solid(rounded(18, [-64, -240], [0, -256], [64, -240], [50, -192], [-50, -192]), white),
    hat: stroke('M-48 -208Q0 -238 48 -208', navy, 9) + bead(0, -238, 8, gold),
  }),
}

// ---- to ride in: they head to the left, as friends walk ----------------------------------------------------------------

const wheel = (r, hub) => disc(0, 0, r, '#4f476b') + disc(0, 0, r * 0.6, white) + around(5, disc(0, -r * 0.4, r * 0.09, '#8a86a0')) +
  disc(0, 0, r * 0.24, hub)
const headlamp = (x, y) => bead(x, y, 9, '#fff08a')
const rides = {
  racer: { wears: outfits.driver(red), wheels: [[-56, 21], [54, 24]], hub: red,
    hull: rod('M78 -64L86 -94', night, 7) + block(66, -104, 42, 14, 7, gold) +
      solid(rounded(22, [-106, -16], [-98, -58], [-40, -76], [92, -76], [96, -16]), red, box(-110, -52, 220, 9, 0, white)) +
      disc(0, -46, 18, white) + star(0, -46, 12, gold) + headlamp(-94, -38) },
  fireEngine: { wears: outfits.firefighter, wheels: [[-56, 22], [56, 22]], hub: gold,
    hull: place(stroke('M0 0V-74M18 0V-74M0 -14H18M0 -36H18M0 -58H18', steel, 5.5), 58, -70, { turn: 22 }) + bead(-74, -82, 11, '#55b4fa') +
      solid(slab(-98, -78, 98, -16, 22, 10), red, box(-100, -48, 200, 9, 0, '#fff08a')) + bead(0, -44, 19, cream) +
      stroke('M0 -44a4 4 0 1 1 7 2a9 9 0 1 1 -2 -12', '#ff8a3c', 3.5) + headlamp(-92, -56) },
  engine: { wears: outfits.driver('#55b4fa'), wheels: [[-66, 18], [-22, 18], [48, 29]], hub: red,
    hull: disc(-82, -150, 12, white) + disc(-70, -168, 8, white) + solid(rounded(5, [-96, -130], [-60, -130], [-69, -70], [-87, -70]), gold) +
      plump(rounded(5, [-110, -10], [-92, -42], [-80, -10]), red) +
      solid(slab(-100, -80, 0, -20, 26), '#3fb894', stroke('M-62 -84V-16', gold, 6)) +
      solid(slab(-42, -74, 88, -18, 12), '#4f8ff2', box(-44, -76, 134, 11, 0, gold)) },
  plane: { wears: outfits.driver('#3fb894', true), wheels: [[-36, 13], [46, 13]], hub: '#55b4fa', propeller: [-104, -52],
    hull: stroke('M-36 -14V-34M46 -14V-40', night, 5) + solid(rounded(10, [62, -66], [88, -122], [110, -122], [104, -56]), red) +
      solid('M-102 -52Q-100 -82 -50 -80H40Q90 -76 108 -66Q80 -24 -10 -22Q-100 -20 -102 -52Z', gold, box(-110, -90, 34, 80, 0, red)) +
      solid(rounded(12, [-38, -52], [22, -52], [48, -20], [2, -20]), '#55b4fa') },
  boat: { wears: outfits.captain, wheels: [],
    hull: rod('M76 -70V-150', '#c99a6b', 5) + plump(rounded(3, [78, -150], [110, -136], [78, -120]), red, 1) +
      solid(rounded(14, [-108, -80], [100, -74], [78, -10], [-70, -10]), '#55b4fa', stroke('M-110 -74L104 -68', white, 13)) +
      disc(0, -42, 14, 'none', { line: white, width: 10 }) + place(around(4, box(-3.5, -19, 7, 10, 1, red)), 0, -42) +
      several(7, i => plump(egg(i * 29 - 86, -11, 18, 10), i % 2 ? '#c4ecff' : '#8fdcff', 1)) },
}

const riding = ({ wears, hull, wheels, hub, propeller }) => face => {
  const parts = [
    ['hull', { on: 'hips', shows: hull, under: 'armL' }],
    ...wheels.map(([x, r], i) => [`roller${i}`, { at: [x, -r], on: 'hips', shows: place(wheel(r, hub), x, -r) }]),
    ...propeller ? [['blades', { at: propeller, on: 'hips', shows: place(plump(egg(0, 0, 6, 36), steel, 1) + bead(0, 0, 8, red),
      ...propeller) }]] : [],
  ]
  const driver = { ...without(childIn(wears, face), 'legL', 'legR'), shadow: 96 }
  return parts.reduce((figure, [name, part]) => withPart(figure, name, part), driver)
}
/** Its wheels roll when it walks, by two of their five holes, as fast as it gets on. */
export const movesOf = ({ bones }) => ({ ...wandering, walk: together('walk', {
  ...bones.roller0 && { hips: { turn: [0], lift: [0] } },   // what rolls doesn't waddle
  ...Object.fromEntries(Object.keys(bones).filter(name => name.startsWith('roller')).map(name => [name, { turn: [0, -144], even: true }])),
  ...bones.blades && { blades: { tall: [1, 0.2, 1, 0.2, 1, 0.2, 1] } },
}) })

const all = (names, make) => Object.fromEntries(names.map(name => [name, make(name)]))
const dressed = name => face => childIn(outfits[name], face)

/** By the wardrobe's tabs; each is face => figure. A piece's number is its place here, so new ones go to the end. */
export const shelves = {
  a: all(['firefighter', 'pirate', 'astronaut', 'knight', 'officer', 'cook'], dressed),
  b: all(['princess', 'fairy', 'ballerina', 'witch', 'doctor'], dressed),
  c: all(['panda', 'fox', 'elephant', 'bear', 'cat', 'dog', 'mouse'], name => face => child(name, face)),
  d: all(Object.keys(rides), name => riding(rides[name])),
}
export const clothes = Object.assign({}, ...Object.values(shelves))
