// What the recipes of all episodes are written with: the frame of the tale, and the pictures of each kind of format layer.
// Drawings are in screen points, and places count y from the top, as the games' tables do with H - y.
// Each layer's helper answers its `frames` for the sheet, its `files` for the pack, or both.
import {
  bounds, box, cropped, cutOut, disc, down, mix, picture, place, plistFile, recoloured, rows, shade, silhouette, stroke, swollen, voice,
} from '../../../kit.mjs'
import { film } from '../../../kit/formats/film.mjs'

export const [W, H] = [1024, 614]
export const screen = (...drawing) => picture(W, H, ...drawing)

/**
 * What every episode has. `shots` answers its film's (the kit's film.mjs), `ending` is [drawing, text], and its text stands some 470 from the top.
 * `stages` are the narrator's lines "narr_1.mp3" and so on, null where there is none: each must say what to do.
 * `hints` are the texts of its bubbles, by key.
 */
export const episode = ({ title, shots, music, ending: [last, edText], stages = [], hints }) => ({
  'title.mp3': voice(title),
  'movie': film(shots, { music }),
  'ed.jpg': screen(last),
  'strings.json': { edText },
  'narr_ed.mp3': voice(edText),
  ...Object.fromEntries(stages.flatMap((line, i) => line ? [[`narr_${i + 1}.mp3`, voice(line)]] : [])),
  ...hints && { 'strings_game.xml': plistFile(hints) },
})

/** "Not that one", in a blue that doesn't scold. */
export const cross = picture(110, 110, rows([['#ffffff', 27], ['#5c8df0', 17]], (colour, width) => stroke('M26 26L84 84M84 26L26 84', colour, width)))

/**
 * What lies under a game's dark, see-through strip of that `height`. Its strong `colour` stays a colour when it is dimmed, and its
 * `rim` stays bright above it.
 */
export const tray = (height, colour, rim, ...marks) => box(0, H - height, W, height, 0, shade(colour, 0.25)) +
  box(14, H - height + 7, W - 28, height - 14, 30, colour) + marks.flat().join('') +
  box(0, H - height - 12, W, 14, 0, shade(rim, 0.4)) + box(0, H - height - 14, W, 11, 0, rim)

const named = (pattern, key) => pattern.replace('{}', key)
const inGame = ([x, y]) => [x, H - y]

/** Any drawing, shrunk to `size` [w, h] around a place. */
function shrunk(drawing, x, y, [w, h]) {
  const { left, top, right, bottom } = bounds(drawing), size = Math.min(w / (right - left), h / (bottom - top), 1.5)
  return place(drawing, x - size * (left + right) / 2, y - size * (top + bottom) / 2, { size })
}

/** On a cream plate, so that the bar below reads as a tray. The plate is as large as a small finger likes it. */
const inBar = (drawing, [w, h] = [104, 104]) =>
  picture(w, h, box(3, 7, w - 6, h - 9, 26, shade('#5a3a52', 0.3), { see: 0.35 }), box(3, 2, w - 6, h - 9, 26, '#ecd3ae'),
    box(3, 2, w - 6, h - 13, 26, down('#fffdf7', '#fff1d8')), shrunk(drawing, w / 2, h / 2 - 3, [w - 22, h - 24]))

/** What is only to be looked at lies flat, in a round that the ring of a found thing fits. */
const inList = drawing => picture(104, 104, disc(52, 52, 47, '#fff6e3'), shrunk(drawing, 52, 52, [72, 72]))

/**
 * Stickers by their keys, each [drawing, target, room in the bar]: drawn where it belongs, without a shadow.
 *   stickers({ piece: 'sticker_{}_3.png', picture: 'sticker_{}_2.png', outline: 'sticker_{}_1.png' }, { a: [kite, [694, 330]] })
 * Its place waits for it as its shape in the colour `empty`, with a white edge. `drawing` is all of them, placed.
 */
export const stickers = (names, all, { empty = '#b9aedc' } = {}) => ({
  drawing: Object.values(all).map(([drawing]) => drawing).join(''),
  frames: Object.fromEntries(Object.entries(all).flatMap(([key, [drawing, target, room]]) => [
    [named(names.piece, key), inBar(drawing, room)],
    [named(names.picture, key), cutOut(drawing, inGame(target))],
    [named(names.outline, key), cutOut(swollen(drawing, 3.5, '#ffffff') + silhouette(drawing, empty), inGame(target))],
  ])),
})

/** Not yet painted: chalk white, with its light and its eyes kept. */
const unpainted = drawing => recoloured(drawing, colour => {
  const bright = Buffer.from(colour.slice(1), 'hex').reduce((sum, value, i) => sum + value * [0.3, 0.59, 0.11][i], 0) / 255
  return mix('#6f6690', '#ffffff', Math.min(1, bright * 1.12) ** 0.75)
})

/**
 * A drawing to rub free, and its cover: unpainted, unless told. `size` must hold all the game's check points, and the drawing should
 * lie on them: a child rubs only what it sees. The two may be frames or files.
 */
export const sketch = (names, drawing, at, size, { cover = swollen(drawing, 3, '#8a80ad') + unpainted(drawing) } = {}) => ({
  frames: { [names.picture]: cutOut(drawing, inGame(at), { size }), [names.cover]: cutOut(cover, inGame(at), { size }) },
})

/** The square of a screen's drawing that begins at `left`, as the jigsaw, in a frame on a `backdrop`. All nine pieces want something to show. */
export function jigsaw(names, drawing, backdrop, { left = (W - H) / 2, frame = '#ffcf96' } = {}) {
  const side = 546, [x, y] = [652 - side / 2, 307 - side / 2]
  return { files: {
    [names.picture]: picture(side, side, place(drawing, -left * side / H, 0, { size: side / H })),
    [names.background]: screen(backdrop, box(x - 14, y - 8, side + 28, side + 28, 24, shade(frame, 0.5)), box(x - 14, y - 14, side + 28, side + 28, 24, frame)),
  } }
}

/**
 * Things to find, each [drawing around its origin, place, { size, turn, flip }], between a `backdrop` and what is in `front` and half
 * hides them. The bar covers all below 494.
 */
export const hidden = (names, backdrop, things, front = '') => ({
  files: { [names.picture]: screen(backdrop, things.map(([drawing, at, how]) => place(drawing, ...at, how)), front) },
  frames: Object.fromEntries(things.map(([drawing], i) => [named(names.icon, i + 1), inList(drawing)])),
})

/** Two pictures, 512 wide and seen down to 518, that differ in these things: each [place, on the left, on the right], around its origin. */
export const differences = (names, backdrop, things, front = '') => ({
  files: Object.fromEntries([names.left, names.right].map((name, side) =>
    [name, cropped(picture(W / 2, H, backdrop, things.map(([at, ...both]) => place(both[side] ?? '', ...at)), front))])),
})
