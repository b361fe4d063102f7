// The shop's shelves: clothes, playgrounds and photo frames. The service lists what lies here; each thing is a pack, and its
// pictures lie beside it.
import { face, faceHeight, faceWidth, framed, inFolder, picture, place, standing } from '../kit.mjs'
import { bodyFiles } from './default.child.mjs'
import { playgroundFiles, viewOf } from './default.playground.mjs'
import { movesOf, shelves } from './shop.clothes.mjs'
import countryside from './shop.countryside.mjs'
import { drawFrame, frames, holesOf, noFace } from './shop.frames.mjs'
import outings from './shop.outings.mjs'

const shrunk = (drawing, wide) => place(drawing, 0, 0, { size: wide / 1024 })

// The numbers beside a piece tell where the child's face goes on its thumbnail: x, y, scale, degrees, and two to spare.
const wardrobe = Object.entries(shelves).flatMap(([tab, shelf], t) => Object.values(shelf).flatMap((wearing, i) => {
  const id = `${tab}_${i + 1}`, path = `mibe/common_shop/body/${id}`, [x, y, size] = [85, 202, 0.68]
  return [
    { pack: `${path}.zip`, files: () => bodyFiles(id, wearing(face('smile', t + i + 1)), movesOf(wearing(noFace))) },
    { files: () => ({
      [`${path}s.png`]: picture(170, 214, standing(wearing(noFace), x, y, size, 'still')),
      [`${path}.json`]: [x, Math.round(y - faceHeight * size), +(faceWidth * size / 256).toFixed(3), 0, 0, 0],
    }) },
  ]
}))

// Each language's shelf has the pack with both, so that a playground stays when the language changes.
const playgrounds = Object.entries({ mirel: countryside, bexa: outings }).flatMap(([theme, all]) => all.flatMap((playground, i) => {
  const id = `theme${i + 1}`, path = lang => `mibe/${theme}/shop/${lang}/theme/${id}`
  const view = (w, h) => picture(w, h, framed(0, 0, w, h, place(shrunk(viewOf(playground), w), 0, (h - w * 0.6) / 2), 20))
  return [
    ...['kr', 'en'].map(shelf => ({ pack: `${path(shelf)}.zip`, files: lang =>
      inFolder(`${theme}/${lang}/${id}`, playgroundFiles(playground, lang)) })),
    { files: lang => ({ [`${path(lang)}s.png`]: view(452, 262), [`${path(lang)}.png`]: view(740, 444) }) },
  ]
}))

// A frame's first digit is its tab.
const photoFrames = ['mirel', 'bexa'].flatMap(theme => Object.entries(frames).flatMap(([tab, all]) => all.flatMap((frame, i) => {
  const id = `${tab}0${i + 1}`, path = `mibe/${theme}/shop/photo/${id}`
  const thumbnail = () => picture(245, 147, shrunk(drawFrame(frame, theme, i), 245))
  return [
    { pack: `${path}.zip`,
      files: () => ({ [`${id}.json`]: { data: holesOf(frame) }, [`${id}.jpg`]: picture(1024, 614, drawFrame(frame, theme)),
        [`${id}s.jpg`]: thumbnail() }) },
    { files: () => ({ [`${path}s.jpg`]: thumbnail() }) },
  ]
})))

export default [wardrobe, playgrounds, photoFrames]
