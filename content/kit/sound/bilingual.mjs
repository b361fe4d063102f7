// A lesson's text that changes between English and Korean: each stretch is spoken by the voice for its language.
import { speech } from './speech.mjs'
import { file, lay, level, rate, silence, soften } from './wave.mjs'

const pause = 0.2

export async function make({ text, say, speaker, loud }, name) {
  const stretches = text.split(/(\p{Script=Hangul}[^a-z]*)/iu).filter(stretch => /[\p{L}\d]/u.test(stretch))
  const waves = await Promise.all(stretches.map(async stretch => level([soften(await speech(stretch, say, speaker), 0.005, 0.03)], loud)[0]))
  const said = silence(waves.reduce((seconds, wave) => seconds + wave.length / rate + pause, 0))
  waves.reduce((at, wave) => (lay(said, wave, at), at + wave.length / rate + pause), 0)
  return file(name, [said], 56)
}
