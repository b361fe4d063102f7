// What the episodes that stay in the garden stand on.
import { greens, hill, lawn, skies, sky } from '../../../kit.mjs'
import { H, W } from './episode.parts.mjs'

/** A lawn from the `horizon` down, under one of the `skies`. What is `far` stands on the hills behind it. */
export const land = (time, horizon, ...far) => sky(W, horizon + 40, skies[time]) + hill(W, H, horizon - 50, greens.far, { swing: 18 }) +
  far.join('') + hill(W, H, horizon, greens.near, { swing: 6, waves: 1 }) + lawn(20, { y: horizon + 30, w: W, h: H - horizon - 40 })
