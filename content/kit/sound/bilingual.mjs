// A lesson's text that changes between English and Korean: each stretch is spoken by the voice for its language.
import { said } from './speech.mjs'
import { file, lay, rate, silence } from './wave.mjs'

const pause = 0.2

export async function make(line, name, speak) {
  const stretches = line.text.split(/(\p{Script=Hangul}[^a-z]*)/iu).filter(stretch => /[\p{L}\d]/u.test(stretch))
  const waves = await Promise.all(stretches.map(text => said({ ...line, text }, speak)))
  const all = silence(waves.reduce((seconds, wave) => seconds + wave.length / rate + pause, 0))
  waves.reduce((at, wave) => (lay(all, wave, at), at + wave.length / rate + pause), 0)
  return file(name, [all], 56)
}
