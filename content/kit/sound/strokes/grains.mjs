// What is small and many: drops, sparks, crumbs, grit, leaves.
import { dice, rate, silence } from '../wave.mjs'
import { course, eased } from './time.mjs'

/**
 * Many small things: `many` a second, each of which rings between `low` and `high` for some `ring` waves. A drop closes over a bubble,
 * which sings a little and rises (`rise`); a spark, a crumb or a leaf cracks and is gone. The `rare`r, the fewer are loud.
 * `swell`: how many and how loud they are, from the start to the end; `slow`: how many waves one takes until it is loud.
 */
export function grains(seconds, { many = 200, low = 500, high = 3000, ring = 8, rise = 0, rare = 2, slow = 0.25, swell = [1, 1], seed = 1 } = {}) {
  const next = dice(seed), wave = silence(seconds), most = Math.max(...swell), crowd = course(swell, eased)
  for (let n = Math.round(many * seconds); n > 0; n--) {
    const t = next(), hz = low * (high / low) ** next(), loud = next() ** rare, now = crowd(t) / most
    if (next() < now) sing(wave, Math.round(t * wave.length), hz, now * loud, ring, rise, slow)
  }
  return wave
}

/** A pointer that turns and shrinks, and turns a little faster all the time. */
function sing(wave, from, hz, loud, ring, rise, slow) {
  const length = Math.round((4 * ring * rate) / hz), w = (2 * Math.PI * hz) / rate, up = (w * rise) / length, fade = Math.exp(-hz / ring / rate)
  const moreX = Math.cos(up), moreY = Math.sin(up)
  let x = loud, y = 0, turnX = fade * Math.cos(w), turnY = fade * Math.sin(w)
  for (let i = 0, end = Math.min(length, wave.length - from); i < end; i++) {
    wave[from + i] += y * Math.min(1, (i * hz) / rate / slow)
    const nextX = x * turnX - y * turnY, nextTurn = turnX * moreX - turnY * moreY
    y = x * turnY + y * turnX, x = nextX
    turnY = turnX * moreY + turnY * moreX, turnX = nextTurn
  }
}
