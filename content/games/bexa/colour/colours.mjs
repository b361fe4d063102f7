// The colour games: one pack from each colour's table. red.mjs shows a table, and says what its fields are;
// red.world.mjs does the same for the world in which a colour is painted, drives and dances.
// Places are those of the game's own table, with y from the top. A "thing" is a drawing or a figure, of any size and anywhere.
// Beyond red's fields, a table may have
//   edge, cardGround, bubbleFill                       colours around a colour that is too pale or too dark for the usual ones
//   blank, barGround                                   what is still unpainted, and what the stickers lie on
//   jumping, driving, stickerMove, stickerFile         where the game calls animations and files otherwise
//   shadows                                            { frame: width }, for vehicles without a `slot`
//   hoot, leaving                                      how the second vehicle cheers, and both drive off, where one of them is no car
//   of a vehicle: room, skeletonAt, sunk               its size; its skeleton's place, and how far from that it is drawn
//                 traced                               the figure whose lines are drawn, where its own paint would pass for ink
import {
  alive, around, bounds, box, cardOf, disc, effect, lighter, lineArt, named, narrated, oval, picture, place, posed, rimmed, rows, shadow,
  sheet, silhouette, skeleton, standing, stroke, together, underWords, white, without, withPart, words,
} from '../../../kit.mjs'
import { bubble, curtain, drive, page, paintPot, splash, spotlights, stickerBar, theatre } from './colours.places.mjs'
import { sounds } from './colours.sounds.mjs'

const drawn = thing => thing.slots ? posed(thing) : thing

/** How large a thing is drawn to fill a square, or [w, h], and where its middle lies. */
function measure(thing, room) {
  const { left, top, right, bottom } = bounds(drawn(thing)), [w, h = w] = [room].flat()
  const size = Math.min(w / (right - left), h / (bottom - top))
  return { size, x: (left + right) / 2, y: (top + bottom) / 2, w: (right - left) * size, h: (bottom - top) * size }
}

/** A thing with its middle at a place, as large as the room allows. */
export function fitted(thing, x, y, room) {
  const its = measure(thing, room)
  return place(place(drawn(thing), -its.x, -its.y), x, y, { size: its.size })
}

/** The same, standing on the origin with its shadow. */
function grounded(thing, room) {
  const { w, h } = measure(thing, room)
  return shadow(0, -4, w * 0.42) + fitted(thing, 0, -h / 2, room)
}

/** As a frame, and as a skeleton: both stand by their middle. */
export const framed = (thing, room, side = room + 12) => picture(side, side, fitted(thing, side / 2, side / 2, room))
export function living(thing, room, does, { by: [right, up] = [0, 0], ...more } = {}) {
  const { size, x, y } = measure(thing, room)
  return skeleton(thing.slots ? thing : alive(thing), does, { size, aside: x + right / size, middle: up / size - y, ...more })
}

// Large figures stay on the screen with this one.
export const lowHop = together('hop', { all: { lift: [[0, 0], [0.24, 0, 'slowing'], [0.47, 12, 'quickening'], [0.7, 0], [1, 0]] } })

/** Who watches the picking: waits, is glad, shakes its head. */
export const picker = (figure, room, more) => living(figure, room, ['stand', lowHop, 'shake'], more)

// ---- colouring ------------------------------------------------------------------------------------------------------------
/**
 * The colours wait below the line drawing on the same page, so rubbing beside the vehicle changes nothing. All of it is pale paper at
 * first: white parts would look painted from the start, and a window with eyes even more so. They come out with the colours.
 */
const unpainted = '#e4d9c4'
function colouring({ vehicles, jumping = 1, driving = 2, blank }) {
  return Object.assign({}, ...vehicles.map(one => {
    const { figure, files: [coloured, outline, bones], at, points: [left, top, right, bottom], slot, skeletonAt = at, sunk = [0, 0] } = one
    const { traced = figure, room = [Math.max(right - left, 440), Math.max(bottom - top + 40, 320)] } = one
    const { size, x: aside, y: middle, w, h } = measure(figure, room), [x, y] = [skeletonAt[0] + sunk[0], skeletonAt[1] + sunk[1]]
    const edges = [Math.min(left - 26, x - w / 2 - 20), Math.min(top - 26, y - h / 2 - 20), Math.max(right + 26, x + w / 2 + 20),
      Math.max(bottom + 26, y + h / 2 + 20)]
    const half = [0, 1].map(i => Math.ceil(Math.max(at[i] - edges[i], edges[i + 2] - at[i])) + 16)
    const cut = drawing => place(drawing, half[0] - at[0], half[1] - at[1])
    const paper = cut(page(...edges, blank)), eyeless = without(traced, 'eyes')
    const whole = (what, under = '') => picture(2 * half[0], 2 * half[1], under, cut(fitted(what, x, y, room)))
    const shadowed = slot ? withPart(figure, slot, { on: 'all', shows: oval(0, -2, 122, 11, '#20203a', { see: 0.18 }), under: 'underside' }) : figure
    return {
      [coloured]: whole(figure, paper), [outline]: lineArt(whole(eyeless), { on: paper + cut(fitted(silhouette(eyeless, blank ?? unpainted), x, y, room)) }),
      [`sketch/${bones}.json`]: skeleton(shadowed, { [jumping]: lowHop, [driving]: 'drive' },
        { size, aside: aside - sunk[0] / size, middle: sunk[1] / size - middle }),
    }
  }))
}

// ---- stickers -------------------------------------------------------------------------------------------------------------
function stickerFrames({ sheets, colour, edge = colour, blank = white, barGround }) {
  return Object.assign({}, ...sheets.flatMap(({ bar, stickers }) => [
    { [`${bar}.png`]: picture(1024, 120, stickerBar(colour, barGround)) },
    ...stickers.map(([piece, moving, target, , thing, room]) => {
      const side = room + 20, one = fitted(thing, side / 2, side / 2, room)
      return {
        [`${piece}.png`]: picture(112, 108, fitted(thing, 56, 54, [102, 90])),
        [`${moving}.png`]: picture(side, side, one),
        [`${target}.png`]: picture(side, side, rimmed(silhouette(one, blank), edge, 4), place(silhouette(one, edge), 0, 0, { see: 0.1 })),
      }
    }),
  ]))
}

function stickerFiles({ sheets, stickerFile = (number, letter) => `${number}_${letter}`, stickerMove = 1 }) {
  return Object.assign({}, ...sheets.map(({ back, stickers }, variant) => ({
    [`2_back_${variant + 1}.jpg`]: picture(1024, 614, back()),
    ...named(stickers, ([, , , letter, thing, room, more], i) => [`sticker/${stickerFile(variant + 1, letter)}.json`,
      living(thing, room, { [stickerMove]: i === [1, 4][variant] ? lowHop : 'dance' }, more)]),
  })))
}

// ---- the bubble show ------------------------------------------------------------------------------------------------------
function showFrames({ items, finalItem, colour, edge = colour, bubbleFill }) {
  const last = Math.max(...Object.keys(items)) + 1, drop = r => place(oval(0, 0, 4, 8, '#dff4ff', { line: white, width: 2 }), 0, -r)
  return {
    'bubble_1.png': picture(140, 140, place(bubble(67, bubbleFill), 70, 70)),
    'bubble_2.png': picture(180, 180, place(around(10, stroke('M-13 -70Q0 -74 13 -70', white, 6)) + around(5, drop(44)), 90, 90)),
    'bubble_3.png': picture(210, 210, place(around(10, drop(88)) + around(7, disc(10, -60, 5, lighter(colour, 0.3))), 105, 105)),
    ...named(Object.entries(items), ([number, thing]) => [`item_${number}.png`, framed(thing, 90)]),
    [`item_${last}.png`]: framed(finalItem, 176, 250),
    ...named([1, 2, 3, 4, 5, 6, 7, 8, 9], n => [`${n}.png`, picture(110, 130, words(`${n}`, 55, 62, 112, white, { edge, width: 16 }))]),
  }
}

// ---- title, ending, cards -------------------------------------------------------------------------------------------------
const smiling = ({ colour, isDark }) =>
  alive(splash(colour), isDark ? {} : { face: { at: [0, -14], size: 1.5 } })

/** In the colour's own world, its dearest thing meets the paint that leaps from the pot. Chance deals which of the vehicles is coloured: both are there. */
function poster(table, isDone) {
  const { colour, world, finalItem, bubbleFill, vehicles: [one, other] } = table
  const { scenery, hero: [x, y], isAloft, pot: [potX, potY] } = world.title
  const move = isDone ? 'cheer' : 'wave', room = [270, 290], flying = Object.values(table.items)
  const parked = figure => grounded(posed(figure, move, 0), [240, 196])
  return picture(1024, 614, scenery(), isAloft ? fitted(finalItem, x, y, room) : place(grounded(finalItem, room), x, y),
    place(paintPot(world.vessel(), colour), potX, potY, { size: 0.75, flip: true }),
    place(rimmed(posed(smiling(table), move, 0), bubbleFill ?? white, 6), potX + 10, potY - 230, { size: 0.74, turn: 8 }),
    isDone ? rows([[156, 88], [246, 54], [746, 60], [842, 84]], (left, top, i) =>
      place(bubble(67, bubbleFill) + fitted(flying[i], 0, 0, 88), left, top, { size: i % 2 ? 0.54 : 0.64 })) : '',
    place(parked(one.figure), 134, 570),
    place(parked(other.figure), 890, 570, { flip: true }))
}

// Chance deals which of these are picked, so the card shows all: two in a row, and an odd one in the middle.
const oneOfThese = things => things.map((thing, i) =>
  fitted(thing, i % 2 ? 296 : things[i + 1] ? 144 : 220, i < 2 ? 144 : 292, 144)).join('')

function cards(table) {
  const { vehicles: [one, other], cards: [sticker, picked, last], cardGround = '#fff0c8' } = table
  return named([
    standing(one.figure, 170, 226, 0.85, 'wave', 0) + standing(other.figure, 256, 380, 0.95, 'wave', 0),
    ...[sticker, picked, last].map(([thing]) => Array.isArray(thing) ? oneOfThese(thing) : fitted(thing, 220, 217, 280)),
  ], (drawing, i) => [`card_${i + 1}.png`, cardOf(drawing, cardGround)])
}

const texts = ([ko, en], lang) => ({
  opText: lang(`오늘은 ${ko} 나라로 떠나요!\n${ko}을 찾아볼까요?`, `Today is all about ${en}!\nLet's find ${en} things.`),
  edText: lang(`와, ${ko}을 모두 찾았어요!`, `Hooray! Now you know ${en}!`),
})

/** The dish of a colour. Its table is a function, so that nothing is drawn before it is needed. */
export function colourGame({ index, colour, isDark, tile, tileGround = '#fff6e3' }, makeTable) {
  return {
    game: [3, index],
    tile: box(0, 0, 118, 118, 0, tileGround) + place(posed(smiling({ colour, isDark }), 'wave'), 53, 51, { size: 0.31 }) +
      rimmed(fitted(tile, 82, 80, 36), white, 2.5),
    files(lang) {
      const table = { colour, isDark, ...makeTable() }, { world, vehicles, picking, shadows = {} } = table
      return {
        ...narrated(texts(table.name, lang)), ...sounds(table, lang),
        'op.jpg': poster(table, false), 'ed.jpg': poster(table, true),
        'card.mp3': effect('twinkle', underWords),
        'data_card.plist': sheet(cards(table)),

        '1_back_1.jpg': picture(1024, 614, world.studio()),
        'sub.png': picture(170, 220, place(paintPot(world.vessel(), colour), 85, 204)),
        '1_back_2.jpg': picture(1820, 614, drive(1820, world)),
        ...colouring(table), ...stickerFiles(table), ...picking.files,

        '4_back.jpg': picture(1024, 614, theatre(world)),
        'mini/light.json': spotlights(world), 'mini/opening_ending.json': curtain(colour, world),
        ...named(vehicles, ({ figure }, i) => [`mini/1_${'ab'[i]}.json`, living(figure, [320, 250], ['wave', 'hop', 'shake'])]),

        'data_item.plist': sheet({
          ...stickerFrames(table), ...picking.frames, ...showFrames(table),
          ...named(Object.entries(shadows), ([name, w]) => [name, picture(w, 50, oval(w / 2, 22, w * 0.46, 20, '#20203a', { see: 0.18 }))]),
          'x.png': picture(320, 320, rows([[white, 76], ['#7a6aa8', 52]], (paint, width) =>
            stroke('M60 60L260 260M260 60L60 260', paint, width))),
        }),
      }
    },
  }
}
