// Short sounds. One by its name: effects/ has them all. A new one: ask what moves in it, and compose it of these strokes.
import animals from './effects/animals.mjs'
import answers from './effects/answers.mjs'
import house from './effects/house.mjs'
import nature from './effects/nature.mjs'
import people from './effects/people.mjs'
import tools from './effects/tools.mjs'
import vehicles from './effects/vehicles.mjs'
import { drums, hertz, instruments } from './instruments.mjs'
import * as air from './strokes/air.mjs'            // wind, steam, a rotor; what a hill or a pipe sends back
import * as grains from './strokes/grains.mjs'      // what is small and many: drops, sparks, crumbs
import * as rubbed from './strokes/rubbed.mjs'      // a brush, a towel, a squeaky gate
import * as struck from './strokes/struck.mjs'      // a board, metal, the floor, hands
import * as throat from './strokes/throat.mjs'      // whoever breathes
import * as time from './strokes/time.mjs'          // one after the other, again, in a loop
import * as tones from './strokes/tones.mjs'        // notes, and what slides in a cartoon
import * as turning from './strokes/turning.mjs'    // engines, horns, sirens
import * as water from './strokes/water.mjs'
import { file, filter, lay, level, rate, room, silence, soften } from './wave.mjs'

const strokes = { ...air, ...grains, ...rubbed, ...struck, ...throat, ...time, ...tones, ...turning, ...water }
const effects = { ...answers, ...animals, ...people, ...house, ...nature, ...vehicles, ...tools }
export const effectNames = Object.keys(effects)

/** For what sounds while somebody speaks: effect('fanfare', underWords). */
export const underWords = { loud: -28 }

/** A recipe's own sound is a function, which can't be sent to a worker: it is computed here, and its samples are sent. */
function samplesOf(compose) {
  const known = (name, how = {}) => effects[name](how)
  const wave = compose({ ...strokes, drums, instruments, hertz, filter, silence, soften, rate, known })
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
  if (loop) soften(wave, 0.001, 0.001)   // as in tune.mjs: an mp3's ends would click
  else {
    const air = room(lay(silence(wave.length / rate + 0.2), wave), { size: 0.7, seconds: 0.4 })
    wave = soften(lay(air.map(y => 0.1 * y), wave), 0.001, 0.1)
  }
  if (seconds && wave.length !== silence(seconds).length) wave = soften(lay(silence(seconds), wave), 0, 0.02)
  return file(name, level([wave], loud, { loudest: true }), 64)
}
