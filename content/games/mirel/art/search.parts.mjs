// What the hidden things and the differences share: their marks, their cheer, and what their pictures are furnished with.
import {
  arch, around, bead, beasts, block, books, both, box, disc, door, doorway, down, effect, egg, friend, glow, holding, icon, lighter, oval,
  picture, place, posed, puffs, rod, rounded, rows, several, shade, shadow, shape, skeleton, skies, slab, solid, spire, standing, star,
  stroke, sway, together, tub, vehicle, vehicleNames, voice, white, withPart, wood,
} from '../../../kit.mjs'

export const red = '#ff6b6b', orange = '#ffa24a', yellow = '#ffd23e', green = '#5cc96a'
export const blue = '#5cb0f5', violet = '#a184f0', pink = '#ff8fbd'
const bright = [red, yellow, blue, green, pink, violet, orange], bark = '#b98a5e'

// ---- the games' own ------------------------------------------------------------------------------------------------------------
/** Its glass lies around the origin. */
export const magnifier = (seen = '') => rod('M26 26L52 52', '#f2833e', 15) + disc(0, 0, 33, '#dff5ff') + seen +
  disc(0, 2, 35, 'none', { line: '#e39b2e', width: 9 }) + disc(0, 0, 35, 'none', { line: '#ffc93c', width: 8 }) +
  stroke('M-23 -8Q-20 -20 -8 -23', '#ffffff', 5)
export const foundMark = picture(114, 114, disc(57, 57, 47, 'none', { line: '#ffffff', width: 16 }),
  disc(57, 57, 47, 'none', { line: '#ff4f7b', width: 9 }), bead(92, 91, 18, '#4fc25a'), stroke('M83 91l7 7l11 -13', '#ffffff', 5.5))
const cross = 'M22 22L62 62M62 22L22 62'
export const missMark = picture(84, 84, stroke(cross, '#ffffff', 24), stroke(cross, '#6c9af5', 14))

/** Mirel cheers, magnifier or another thing in hand, before a great flower in a wreath of stars. */
export function cheering(colour, petals, held = place(magnifier(), 16, -52, { size: 0.8, turn: 58 })) {
  const seeker = holding(friend('mirel'), held)
  const wreath = place(around(12, solid(egg(0, -146, 42, 44), petals)) + disc(0, 0, 150, colour) + disc(0, 0, 150, glow('#fffbe0')) +
    place(around(12, i => star(0, -206, 15, bright[i % 6])), 0, 0, { turn: 15 }), 0, -136)
  const figure = withPart(seeker, 'wreath', { at: [0, -136], on: 'all', shows: wreath, under: seeker.slots[0].name })
  return skeleton(figure, [together('cheer', { wreath: { turn: sway(9) } })], { size: 1.1, middle: 130 })
}

export const searchSounds = praise => ({
  'snd_success.mp3': effect('fanfare'), 'snd_good.mp3': voice(praise, 'mirel'), 'snd_layer.mp3': effect('whoosh'),
})

// ---- who and what is in the pictures; all stands with its foot at the place -------------------------------------------------------
export const who = (name, x, y, size = 0.8, does = 'stand', { flip } = {}) =>
  place(standing(beasts[name] ?? (vehicleNames.includes(name) ? vehicle(name) : friend(name)), 0, 0, size, does), x, y, { flip })
/** A figure of the sticker book, by its middle. */
export const swimming = (figure, x, y, size, { flip } = {}) => place(posed(figure), x, y, { size, flip })
const suds = solid(puffs([[-84, -126, 17], [-58, -132, 22], [-26, -128, 18], [6, -130, 20], [38, -133, 22], [66, -126, 16]]), '#bfe6ff')
/** Hulm is up to his belly in the water, and waves. */
export const bathing = (x, y, size) =>
  place(place(posed(friend('hulm'), 'wave', 0.4), -8, -112, { size: 0.8 }) + tub(0, 0) + suds, x, y, { size })
export const prop = (name, x, y, size = 70, how) => shadow(x, y - 2, size * 0.42) + icon(name, x, y - size * 0.44, size, how)
/** So many of a thing side by side, `apart` from each other. */
export const row = (name, x, y, count, apart, size = 52) => several(count, i => prop(name, x + i * apart, y, size))
/** Fruit in a tree, fish in the water: each at its [x, y]. */
export const flock = (name, size, ...places) => rows(places, (x, y, i) => icon(name, x, y, size, { turn: i % 3 * 12 - 12 }))

/** This one is placed by its middle. */
export const balloon = (x, y, colour) => shape(`M${x} ${y + 30}l-7 12h14Z`, colour) + solid(egg(x, y, 29, 35), colour)
export const string = (x, y, [toX, toY]) => stroke(`M${x} ${y + 36}Q${x} ${(y + toY) / 2 + 20} ${toX} ${toY}`, white, 2.5)
export const balloons = (knot, ...places) => rows(places, (x, y) => string(x, y, knot)) + rows(places, (x, y, i) => balloon(x, y, bright[i]))
export const partyHat = (x, y, colour) => place(solid(rounded(6, [-27, 0], [0, -66], [27, 0]), colour,
  stroke('M-30 -8L30 -22M-30 -30L30 -44', white, 6)) + bead(0, -64, 8, yellow), x, y)
export const beachBall = (x, y, colour, r = 34) => shadow(x, y - 2, r) +
  place(solid(egg(0, 0, r), colour, stroke(`M${-r} 8Q0 ${-r * 0.6} ${r} 8`, white, r * 0.36)), x, y - r)
export const present = (x, y, colour, size = 1) => place(shadow(0, 0, 40) + block(-31, -48, 62, 48, 8, colour) +
  block(-36, -60, 72, 19, 7, lighter(colour, 0.2)) + box(-6, -60, 12, 58, 3, '#fff3c4') +
  both(side => solid(egg(side * 14, -68, 14, 9), '#fff3c4')), x, y, { size })
export const brick = (x, y, colour) => block(x - 27, y - 54, 54, 54, 10, colour) + star(x, y - 28, 14, white)
export const bricks = (x, y) => shadow(x, y, 96) +
  rows([[-56, 0], [0, 0], [56, 0], [-28, -53], [28, -53]], (dx, dy, i) => brick(x + dx, y + dy, bright[i]))
export const pennant = (x, y, colour) =>
  rod(`M${x} ${y}v-62`, bark, 5) + solid(rounded(4, [x + 2, y - 66], [x + 60, y - 46], [x + 2, y - 24]), colour)
export const bookcase = (x, y) => place(shadow(0, 0, 130) + block(-120, -300, 240, 300, 16, wood) + several(3, floor =>
  box(-106, floor * 94 - 286, 212, 82, 8, '#c8925e') + books(floor % 2 ? 58 : -62, floor * 94 - 204, { size: 1.1 })), x, y)
export const easel = (x, y, shows = '') => place(shadow(0, 0, 80) + rod('M-62 0L-14 -262M62 0L14 -262', wood, 12) +
  block(-88, -236, 176, 150, 10, '#ffffff') + block(-98, -92, 196, 15, 7, wood) + place(shows, 0, -164), x, y)
export const parasol = (x, y, colour, size = 1) => place(shadow(0, 0, 90) + rod('M0 0V-200', white, 8) + bead(0, -236, 7, colour) +
  solid('M-120 -160Q-104 -232 0 -232T120 -160Q96 -174 72 -158Q48 -174 24 -156Q0 -172 -24 -156Q-48 -174 -72 -158Q-96 -174 -120 -160Z', colour,
    both(side => shape(`M0 -234L${side * 24} -150H${side * 78}Q${side * 60} -210 0 -234Z`, white))), x, y, { size })
export const castle = (x, y, size = 1, stone = '#fff0f4', tiles = violet) => {
  const tower = (at, tall, wide) => solid(slab(at - wide / 2, -tall, at + wide / 2, 0, 6), stone) +
    place(spire(wide + 22, wide * 0.95, tiles), at, 4 - tall) + place(arch(20, 32, shade(tiles, 0.3)), at, 56 - tall)
  return place(shadow(0, 0, 190) + tower(0, 210, 84) + several(6, i => block(i * 40 - 113, -138, 26, 30, 5, stone)) +
    solid(slab(-124, -120, 124, 0, 6), stone) + tower(-144, 164, 66) + tower(144, 164, 66) + place(door(66, 88, tiles), 0, 0),
    x, y, { size })
}
export const sandcastle = (x, y, size) => castle(x, y, size, '#f7d48c', '#eeb65e')
export const tent = (x, y, colour, size = 1) => place(shadow(0, 0, 150) + solid(rounded(14, [-150, 0], [0, -200], [150, 0]), colour) +
  shape('M-58 0Q-18 -60 0 -150Q18 -60 58 0Z', down(shade(colour, 1), '#ffe9a8')) +
  both(side => solid(`M0 -156Q${side * 20} -60 ${side * 56} -2L${side * 84} -50Z`, lighter(colour, 0.5))), x, y, { size })
export const bigTop = (x, y, size = 1) => place(shadow(0, 0, 170) +
  solid(slab(-146, -130, 146, 0, 8), white, several(5, i => box(i * 64 - 144, -130, 32, 130, 0, red))) + doorway(80, 104) +
  solid('M-170 -118Q-60 -160 0 -250Q60 -160 170 -118Q0 -96 -170 -118Z', white,
    rows([-170, -34, 102], at => shape(`M0 -252L${at} -100h68Z`, red))) + several(9, i => bead(i * 40 - 160, -112, 8, yellow)),
    x, y, { size })
export const campfire = (x, y) => disc(x, y - 40, 120, glow('#ffe9a8'), { see: 0.6 }) + icon('fire', x, y - 54, 96) +
  rod(`M${x - 48} ${y}l96 -16M${x + 48} ${y}l-96 -16`, bark, 16)
export const snowman = (x, y, size = 1) => place(shadow(0, 0, 76) + rod('M-44 -116l-54 -34M44 -116l54 -34', bark, 7) +
  solid(egg(0, -66, 76, 68), '#f6faff') + solid(egg(0, -168, 54, 50), '#f6faff') +
  rows([-84, -52], at => bead(0, at, 8, '#6b6488')) +
  both(side => bead(side * 19, -180, 6, '#4a3d66') + oval(side * 34, -160, 9, 6, '#ffc4cf')) +
  stroke('M-14 -148q14 12 28 0', '#4a3d66', 3.5) + solid(rounded(4, [-6, -172], [34, -163], [-6, -157]), orange), x, y, { size })
export const scarf = (x, y, colour) => rod(`M${x + 22} ${y + 6}l8 40`, colour, 20) + rod(`M${x - 38} ${y}q38 16 76 0`, colour, 18)
export const igloo = (x, y, size = 1) => place(shadow(0, 0, 140) + solid('M-130 0Q-130 -150 0 -150T130 0Z', '#e6f3ff',
  stroke('M-130 -44H130M-130 -92H130M-80 0v-44M80 0v-44M-56 -44v-48M56 -44v-48M0 -92v-58', '#b4d2f2', 4)) +
  arch(96, 92, '#ffffff', { line: '#b4d2f2', width: 3 }) + arch(62, 74, down('#6c8ed6', '#a9c8f5')), x, y, { size })
export const rocket = (x, y, size = 1, { flies, colour = red } = {}) => place((flies ? '' : shadow(0, 0, 90)) +
  both(side => solid(`M${side * 40} -130Q${side * 104} -90 ${side * 88} 0L${side * 36} -44Z`, colour)) +
    block(-30, -50, 60, 30, 10, '#9a94bd') +
  solid('M0 -320Q92 -210 44 -42H-44Q-92 -210 0 -320Z', '#f6f6ff', box(-80, -324, 160, 76, 0, colour), box(-80, -84, 160, 16, 0, blue)) +
  bead(0, -180, 38, yellow) + bead(0, -180, 29, '#a8e0ff'), x, y, { size })
/** The `crew` stands on its deck, 86 above the origin. */
export const ship = (x, y, size, crew = '') => place(rod('M0 -80V-390', bark, 12) +
  solid('M-104 -356Q0 -376 104 -356Q134 -280 110 -200Q0 -226 -110 -200Q-84 -280 -104 -356Z', white,
    rows([-70, -14, 42], at => stroke(`M${at + 12} -380q26 90 4 190`, '#ffb3b3', 26))) + crew +
  solid('M-250 -136Q-190 -128 -170 -100H170Q190 -128 260 -146Q230 -10 150 10H-160Q-230 -20 -250 -136Z', '#d18f56',
    stroke('M-260 -80H260', yellow, 10), stroke('M-260 -14H260', '#b0733f', 4)), x, y, { size })
export const porthole = (x, y) => bead(x, y, 23, '#ffd97a') + bead(x, y, 15, '#8fd8ff')
/** Water from the height y to the picture's foot. */
export const waves = (y, colours = ['#6fd0f7', '#3fa4e8']) =>
  shape(`M-20 ${y}${'q20 16 40 0t40 0'.repeat(14)}V620H-20Z`, down(...colours), { line: '#e6f8ff', width: 4 })
export const coral = (x, y, colour, size = 1) =>
  place(rod('M0 0V-96M0 -24Q-44 -28 -42 -80M0 -40Q42 -44 40 -100M-38 -50l-26 -12M36 -62l26 -10', colour, 17), x, y, { size })
export const toadstool = (x, y, size = 1) => place(shadow(0, 0, 90) + solid('M-56 -130H56Q84 -40 68 0H-68Q-84 -40 -56 -130Z', '#fff1dc') +
  door(46, 72, '#5cc9a8') + solid('M-136 -130Q-120 -256 0 -256T136 -130Q0 -96 -136 -130Z', red,
    rows([[-84, -160, 18], [-34, -216, 20], [88, -164, 18]], (dx, dy, r) => disc(dx, dy, r, white))), x, y, { size })
export const rails = y => several(26, i => block(i * 42 - 8, y - 2, 26, 18, 4, bark)) + rod(`M-10 ${y}H1034`, '#a9add0', 8)
export const wagon = (x, y, colour, load = '') => place(rod('M70 -36h50', '#7d769c', 8) + load + solid(slab(-92, -104, 92, -24, 12), colour) +
  both(side => bead(side * 52, -22, 23, '#6b6488') + bead(side * 52, -22, 10, '#fff3c4')), x, y)
/** Between two poles; what is pegged to it hangs with its middle 226 above the ground. */
export const washingLine = (from, to, y) => rows([from, to], x => shadow(x, y, 26) + rod(`M${x} ${y}v-280`, wood, 12)) +
  stroke(`M${from} ${y - 264}Q${(from + to) / 2} ${y - 250} ${to} ${y - 264}`, white, 4)
export const pegs = (y, ...places) => rows(places, (x, i) => block(x - 5, y - 272, 10, 30, 4, bright[i]))
export const nightWindow = (x, y) => place(block(-96, -86, 192, 172, 18, white) + box(-84, -74, 168, 144, 10, down(...skies.night)) +
  rows([[30, -44], [62, -22], [-56, 30], [-22, 48], [44, 36]], (dx, dy) => star(dx, dy, 8, '#fff3b0')) +
  stroke('M0 -74V70M-84 -2H84', white, 7), x, y)
