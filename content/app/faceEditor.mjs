// The face editor: five faces in a dressing table's mirror, and below it a drawer of paints and stickers.
import {
  anyFace, around, ball, bead, block, both, box, disc, down, egg, gleam, glow, knob, oval, paints, picture, place, plate, plump, renamed, rounded, rows,
  several, shape, signs, solid, starOutline, stroke, symmetric, twinkle,
} from '../kit.mjs'

const white = '#ffffff', plum = '#5a4480'

// Stickers, about 50 points large. A white edge keeps them clear on every skin and colour.
const sticker = (outline, colour, ...marks) => shape(outline, white, { line: white, width: 8 }) + solid(outline, colour, ...marks)
const heart = symmetric('M0 -11C6 -25 25 -19 23 -4C21 7 8 15 0 21')
const bubbles = [[-7, 6, 14], [13, 8, 8], [5, -15, 8]]
const stickers = {
  upper: {
    heart: sticker(heart, '#ff5d7d'),
    thunder: sticker(rounded(3, [-2, -25], [14, -25], [6, -7], [19, -7], [-9, 26], [-3, 4], [-16, 4]), '#ffd02e'),
    moon: sticker('M4 -23A23 23 0 1 0 21 11A19 19 0 0 1 4 -23Z', '#b79bff'),
    star: sticker(starOutline(0, 2, 28), '#ffb52e'),
    leaf: sticker('M-18 19C-26 -10 -3 -22 21 -21C23 2 10 26 -18 19Z', '#5cc84f', stroke('M-16 17L11 -11M-6 7V-5M0 1H11', '#d4f7b0', 2.5)),
    fire: sticker('M1 -25C5 -13 20 -7 19 7C18 28 -18 28 -19 7C-19 0 -15 -6 -11 -11L-7 -4C-3 -10 -4 -17 1 -25Z', '#ff6a3d',
      shape('M1 -1C4 6 10 8 9 14C8 24 -9 24 -9 14C-9 8 -1 6 1 -1Z', '#ffdf5e')),
  },
  under: {
    heart: sticker(heart, '#ff8fc0'),
    bing: disc(0, 0, 24, white) + disc(0, 0, 20, '#ffe0e6') +
      stroke('M0 1a3 3 0 0 1 6 0a7 7 0 0 1 -13 0a10 10 0 0 1 20 -1a14 14 0 0 1 -17 14', '#ff5d7d', 4),
    flower: around(5, disc(0, -13, 13, white)) + around(5, plump(egg(0, -13, 9, 10), '#c08cff', 1)) + disc(0, 0, 7, ball('#fff08a', '#ffc233')),
    shy: oval(0, 0, 29, 21, glow('#ff5d7d')) + oval(0, 0, 22, 14, '#ff8fa3', { see: 0.8 }) + stroke('M-9 -6L-14 6M2 -6L-3 6M13 -6L8 6', white, 3.5),
    drop: rows(bubbles, (x, y, r) => disc(x, y, r + 5, white)) +   // on a cheek, a single drop would be a tear
      rows(bubbles, (x, y, r) => bead(x, y, r, '#4a9cf5')),
    light: sticker('M0 -24Q4 -4 22 0Q4 4 0 24Q-4 4 -22 0Q-4 -4 0 -24Z', '#ffe04d'),
  },
}
const onFace = (drawing, size) => picture(64, 64, place(drawing, 32, 32, { size }))

// What lies in the drawer, each on a saucer
const item = drawing => picture(108, 108, disc(54, 57, 50, '#f0d3ae'), disc(54, 53, 50, down('#fff0dc', '#ffe6c8')), place(drawing, 54, 53))
const large = drawing => item(place(drawing, 0, 0, { size: 1.4 }))
const splash = colour => item(solid(rounded(16, ...Array.from({ length: 14 }, (_, i) => {
  const r = i % 2 ? 25 : 42 + i * 5 % 7
  return [r * Math.sin(i * Math.PI / 7), r * Math.cos(i * Math.PI / 7)]
})), colour))
const eraser = item(place(block(-33, -18, 66, 38, 9, '#ff9fb4') + block(-8, -20, 42, 42, 5, '#6fb8f5') + box(2, -20, 8, 38, 0, white, { see: 0.8 }) +
  gleam(-21, -9, 6), 0, -2, { turn: -32 }))
export const splashes = { yellow: '#ffd23e', red: '#f0505a', blue: '#55b4f2', green: '#70d68c' }
const items = {
  eraser,
  ...Object.fromEntries(Object.entries(splashes).map(([name, colour]) => [name, splash(colour)])),
  ...Object.fromEntries([['up', stickers.upper], ['down', stickers.under]].flatMap(([where, all]) =>
    Object.entries(all).map(([name, drawing]) => [name === 'heart' ? `${where}_heart` : name, large(drawing)]))),
  ...Object.fromEntries(['winking', 'yummy', 'crying', 'asleep'].map((mood, i) => ['abcd'[i], item(place(anyFace(mood), 0, 0, { size: 0.29 }))])),
}

// From the top of the screen down to the table. The faces stand at the height 217, their names at 317.
const bulb = (x, y) => disc(x, y, 20, glow('#fff3b0')) + disc(x, y, 8, ball(white, '#ffe680'))
const mirror = picture(1024, 470, box(0, 0, 1024, 470, 0, down('#ffd3e2', '#fefbde')),
  several(8, i => box(i * 128 + 32, 0, 64, 470, 0, white, { see: 0.25 })),
  box(52, 104, 920, 268, 56, '#e89a3c'), box(52, 98, 920, 268, 56, down('#ffd98a', paints.frame)), box(78, 124, 868, 220, 34, down('#7a5fb0', plum)),
  several(5, i => disc(187 + i * 162.4, 217, 100, glow('#c9b4ff'), { see: 0.55 })),
  several(6, i => twinkle(106 + i * 162.4, i % 2 ? 150 : 290, 7 + i % 3, '#ffeeb0')),
  several(13, i => bulb(116 + i * 66, 111)), both(s => several(3, i => bulb(512 + s * 447, 168 + i * 66))))
const drawer = picture(940, 216, box(0, 12, 940, 204, 34, '#e89a3c'), box(0, 0, 940, 210, 34, down('#ffd98a', paints.frame)),
  box(8, 8, 924, 194, 27, paints.paper))
const tab = (isOn, left, right) => picture(231, 52,
  shape(rounded(0.01, [0, 0, left], [231, 0, right], [231, 52], [0, 52]), isOn ? paints.paper : down('#7a5fb0', plum)),
  isOn ? box(66, 44, 99, 5, 3, '#f55179') : right > 1 ? '' : stroke('M229.5 12V40', '#9a82cc', 3))

// A tab's own picture tells where its paints go, and its stickers.
const small = (...drawings) => picture(44, 44, disc(22, 20, 19, white), place(drawings.join(''), 22, 20, { size: 0.9 }))
const head = mood => place(anyFace(mood), 0, 0, { size: 0.13 })
const signsOfTabs = {
  color: small(disc(0, -9, 7.5, '#ff6b6b'), disc(9, 0, 7.5, '#55b4f2'), disc(-9, 0, 7.5, '#ffd23e'), disc(0, 9, 7.5, '#6ccf55')),
  top: small(head('happy'), place(stickers.upper.star, 0, -9, { size: 0.36 })),
  bottom: small(head('happy'), both(s => place(stickers.under.flower, s * 11, 9, { size: 0.26 }))),
  expression: small(head('winking')),
}

const round = (colour, drawing) => picture(84, 84, knob(84, colour, drawing))
const applyAll = (colour, lamp) => picture(330, 64, plate(330, 64, colour, { round: 29, deep: 6 }),
  both(s => several(3, i => disc(165 + s * 138 + [-7, 7, 0][i], 29 + [5, 5, -7][i], 6, lamp))))

const all = {
  face_bg: mirror,
  custom_bg: drawer,
  home: round(paints.calm, signs.home(white)),
  reset: round('#ff9f43', stroke('M-14 -8A16 16 0 1 1 -15 8M-18 -19L-15 -7L-3 -9', white, 7)),
  save: round(paints.yes, signs.yes(white)),
  off: applyAll(plum, '#9a82cc'),
  on: applyAll('#ffd23e', white),
  text_select: picture(88, 40, box(0, 2, 88, 36, 18, down('#ff7d9c', '#f55179'))),
  select_on: picture(124, 124, disc(62, 61, 54, 'none', { line: '#f55179', width: 7 }), disc(102, 22, 17, white), disc(102, 22, 14, '#f55179'),
    place(signs.yes(white), 102, 22, { size: 0.48 })),
  ...Object.fromEntries([[27, 0.01], [0.01, 0.01], [0.01, 27]].flatMap((corners, i) =>
    [[`custom_select_${i + 1}_on`, tab(true, ...corners)], [`custom_select_${i + 1}_off`, tab(false, ...corners)]])),
  ...renamed(items, name => `select_${name}`),
  ...renamed(signsOfTabs, name => `tab_${name}`),
  ...renamed(stickers.upper, name => `face_${name}`, drawing => onFace(drawing, 1)),
  ...renamed(stickers.under, name => name, drawing => onFace(drawing, 0.85)),
}

export default { files: () => renamed(all, name => `image/commonAll/common/customFace/${name}.png`) }
