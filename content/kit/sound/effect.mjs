// Short sounds, each composed of a few strokes.
import animals from './effects/animals.mjs'
import answers from './effects/answers.mjs'
import body from './effects/body.mjs'
import house from './effects/house.mjs'
import nature from './effects/nature.mjs'
import tools from './effects/tools.mjs'
import vehicles from './effects/vehicles.mjs'
import { drums, hertz, instruments, struck } from './instruments.mjs'
import * as strokes from './strokes.mjs'
import { file, filter, lay, level, rate, room, silence, soften } from './wave.mjs'

const effects = { ...answers, ...vehicles, ...tools, ...nature, ...animals, ...house, ...body }
export const effectNames = Object.keys(effects)

/** A recipe's own sound is a function, which can't be sent to a worker: it is computed here, and its samples are sent. */
function samplesOf(compose) {
  const known = (name, how = {}) => effects[name](how)
  const wave = compose({ ...strokes, drums, instruments, hertz, struck, filter, silence, soften, rate, known })
  if (!(wave instanceof Float32Array) || !wave.some(Boolean) || !wave.every(Number.isFinite)) throw new Error(`No sound comes of ${compose}`)
  return Buffer.from(wave.slice().buffer).toString('base64')
}

/**
 * One of the sounds above by its name, or a recipe's own, written in the same strokes:
 *   effect(({ scene, glide, known }) => scene([0, glide(300, 900, 0.2)], [0.2, known('pop')]))
 * `loop`: it repeats without a gap; `seconds`: cut or padded to this length. Some take more that makes them another (`how`).
 */
export function effect(sound, { loud = -20, loop = false, seconds, ...how } = {}) {
  if (typeof sound === 'function') {
    let samples   // composed when they are wanted: a recipe is often read only for its cover
    return { by: 'effect', get samples() { return samples ??= samplesOf(sound) }, loud, loop, seconds }
  }
  if (!effects[sound]) throw new Error(`No effect is called ${sound}. There are: ${Object.keys(effects).join(', ')}`)
  return { by: 'effect', sound, how, loud, loop, seconds }
}

export async function make({ sound, samples, how, loud, loop, seconds }, name) {
  let wave = samples ? new Float32Array(new Uint8Array(Buffer.from(samples, 'base64')).buffer) : effects[sound]({ loop, seconds, ...how })
  if (!loop) {
    const air = room(lay(silence(wave.length / rate + 0.2), wave), { size: 0.7, seconds: 0.4 })
    wave = soften(lay(air.map(y => 0.1 * y), wave), 0.001, 0.1)
  }
  if (seconds && wave.length !== silence(seconds).length) wave = soften(lay(silence(seconds), wave), 0, 0.02)
  return file(name, level([wave], loud, { loudest: true }), 64)
}
