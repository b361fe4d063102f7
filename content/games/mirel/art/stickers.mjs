// The sticker book. One figure makes all three forms of a sticker: small in the strip, its shadow on the page, and itself alive.
import {
  bounds, box, disc, down, effect, lighter, picture, place, posed, several, sheet, skeleton, star, voice, white,
} from '../../../kit.mjs'
import { starry } from './stickers.figures.mjs'
import { pages } from './stickers.pages.mjs'

// A white rim around whatever is drawn, as if it were cut out; `inside` is what becomes of its colours.
const rimmed = (id, inside) => drawing => `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
  '<feGaussianBlur in="SourceAlpha" stdDeviation="2.4"/><feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  0 0 0 12 -0.6" result="rim"/>' +
  `<feColorMatrix in="SourceGraphic" values="${inside}  0 0 0 1 0"/><feComposite in2="rim"/></filter><g filter="url(#${id})">${drawing}</g>`
const cutOut = rimmed('cut', '1 0 0 0 0  0 1 0 0 0  0 0 1 0 0')
const shadowOf = rimmed('shadow', '.04 .08 .02 0 .5  .04 .08 .02 0 .47  .04 .08 .02 0 .66')   // a hint of the face stays, for the youngest

const strip = colour => picture(1024, 114, box(0, 0, 1024, 114, 0, down(lighter(colour, 0.25), colour)), box(0, 0, 1024, 4, 0, white),
  several(43, i => disc(i * 24 + 8, 2, 7, white)), several(26, i => star(i * 41, i % 2 ? 38 : 88, 6, lighter(colour, 0.5))))

const leastTarget = 110                            // a shadow's frame is where a drop counts

/** `room`: how wide a sticker may be in the strip. */
function sticker([x, y, tall, figure, does], room) {
  const still = posed(figure), { left, top, right, bottom } = bounds(still), size = tall / (bottom - top), wide = (right - left) * size
  const middle = [(left + right) / 2, (top + bottom) / 2]
  const framed = (w, h, size, form) => picture(w, h, form(place(place(still, -middle[0], -middle[1]), w / 2, h / 2, { size })))
  const target = length => Math.max(leastTarget, Math.ceil(length) + 16)
  return {
    feet: [x, y + tall / 2],
    inStrip: framed(room + 8, 112, size * Math.min((room - 4) / wide, 94 / tall), cutOut),
    shadow: framed(target(wide), target(tall), size, shadowOf),
    alive: skeleton({ ...figure, reach: Math.max(-left, -top, right, bottom) + 24 }, { animation: does },
      { size, aside: middle[0], middle: -middle[1] }),
  }
}

function page([scene, tell]) {
  const { strip: colour, room = 96, stickers, back } = tell()
  const all = Object.entries(stickers).map(([letter, one]) => [letter, sticker(one, room)])
  return [
    [`bg/${scene}_back.jpg`, picture(1024, 614, back(Object.fromEntries(all.map(([letter, { feet }]) => [letter, feet]))))],
    [`bottom/${scene}_a.jpg`, strip(colour)],
    [`item/data_item_${scene}.plist`, sheet(Object.fromEntries(all.flatMap(([letter, { inStrip, shadow }]) =>
      [[`${scene}_sticker_${letter}.png`, inStrip], [`${scene}_shadow_${letter}.png`, shadow]])))],
    ...all.map(([letter, { alive }]) => [`spine/${scene}_${letter}.json`, alive]),
  ]
}

export default {
  game: [3, 2],
  tile: shadowOf(place(posed(starry()), 44, 48, { size: 0.36, turn: -10 })) + cutOut(place(posed(starry()), 70, 70, { size: 0.4, turn: 12 })),
  files: lang => ({
    'title.mp3': voice(lang('스티커 놀이!', 'Stickers!')),
    'narr_01.mp3': voice(lang('스티커를 끌어서 똑같은 그림자에 붙여 보세요!', 'Drag each sticker onto its shadow!')),
    'sound/snd_click.mp3': effect('pop'), 'sound/snd_success.mp3': effect('fanfare'),
    ...Object.fromEntries(Object.entries(pages).flatMap(page)),
  }),
}
