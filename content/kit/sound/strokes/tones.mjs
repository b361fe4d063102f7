// Tones: what sings without a thing that one could see. They answer a finger, and celebrate.
import { remembered } from '../../formats/remembered.mjs'
import { hertz, instruments } from '../instruments.mjs'
import { rate, silence, soften } from '../wave.mjs'
import { scene } from './time.mjs'

/** Notes one after the other, `every` seconds; 72 is the C above middle C, null is a rest. */
export const notes = (instrument, every, ...midi) =>
  scene(...midi.flatMap((m, i) => (m === null ? [] : [[i * every, instruments[instrument](hertz(m), every * 1.5)]])))

/** A tone that slides from one pitch to another and fades. `wobble` is the speed of its vibrato in Hz, `depth` its width. */
export const glide = remembered((from, to, seconds, { fade = 2, wobble = 0, depth = 0.08, rich = 0.1 } = {}) => {
  let phase = 0
  return soften(silence(seconds).map((_, i, all) => {
    const t = i / all.length
    phase += (2 * Math.PI * from * (to / from) ** t * (1 + depth * Math.sin((2 * Math.PI * wobble * i) / rate))) / rate
    return (Math.sin(phase) + rich * Math.sin(2 * phase) + rich * Math.sin(3 * phase)) * (1 - t) ** fade
  }), 0.006, 0.02)
})
