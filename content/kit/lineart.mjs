// A colouring page from any picture: dark lines where its colours meet, and nothing between them.
import { encodePng, render } from './render.mjs'

export const lineArt = picture => ({ ...picture, by: 'lineart' })

const ink = [74, 59, 92]

export function make(picture, name) {
  const { w, h, data } = render({ ...picture, pixels: 2 })
  // An edge is where a colour differs clearly from the one two pixels to the right or below.
  const edge = new Uint8Array(w * h)
  for (let y = 0; y < h - 2; y++)
    for (let x = 0; x < w - 2; x++) {
      const i = (y * w + x) * 4
      let most = 0
      for (const j of [i + 8, i + 8 * w]) {
        const differs = Math.abs(data[i] - data[j]) + Math.abs(data[i + 1] - data[j + 1]) + Math.abs(data[i + 2] - data[j + 2])
        if (differs > most) most = differs
      }
      if (most > 34) edge[y * w + x] = 1
    }
  // The lines are as thick as a crayon's tip, and smooth: each pixel is the mean of what lies around it.
  const half = { w: w / 2, h: h / 2, data: Buffer.alloc(w * h) }
  const reach = 2
  for (let y = 0; y < half.h; y++)
    for (let x = 0; x < half.w; x++) {
      let seen = 0
      for (let v = Math.max(0, 2 * y - reach); v <= Math.min(h - 1, 2 * y + 1 + reach); v++)
        for (let u = Math.max(0, 2 * x - reach); u <= Math.min(w - 1, 2 * x + 1 + reach); u++) seen += edge[v * w + u]
      const alpha = Math.min(1, seen / 10), i = (y * half.w + x) * 4
      for (let c = 0; c < 3; c++) half.data[i + c] = Math.round(ink[c] * alpha)
      half.data[i + 3] = Math.round(255 * alpha)
    }
  return { [name]: encodePng(half) }
}
