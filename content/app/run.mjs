// What all runs share: the star to collect.
import { gold, picture, rounded, solid, stroke, white } from '../kit.mjs'

const corner = i => [40 + (i % 2 ? 20 : 39) * Math.sin(i * Math.PI / 5), 42 - (i % 2 ? 20 : 39) * Math.cos(i * Math.PI / 5), i % 2 ? 2 : 8]
const outline = rounded(8, ...Array.from({ length: 10 }, (_, i) => corner(i)))

export default {
  files: () => ({
    'image/bexa/common/run_star.png': picture(80, 80, stroke(outline, white, 7), solid(outline, gold)),
  }),
}
