// What all runs share: the star to collect.
import { gold, picture, solid, starOutline, stroke, white } from '../kit.mjs'

const outline = starOutline(40, 42, 39)

export default {
  files: () => ({
    'image/bexa/common/run_star.png': picture(80, 80, stroke(outline, white, 7), solid(outline, gold)),
  }),
}
