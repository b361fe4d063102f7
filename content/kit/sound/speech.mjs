// The sound of a voice: flite speaks English, espeak-ng Korean.
import * as english from './english.mjs'
import * as korean from './korean.mjs'
import { flite } from './flite.mjs'
import { run } from '../formats/programs.mjs'
import { atOurRate, file, filter, lay, level, rate, silence, soften } from './wave.mjs'

let steadily
/** Newer versions of espeak-ng add random noise, and the same words would never make the same file: -D turns that off. */
const howSteadily = () => steadily ??= run('espeak-ng', ['--help']).then(help => help.includes('\n-D') ? ['-D'] : [])

/** Speaks respelt Korean with a `voice` of the cast (cast.mjs); `lilt` is how far the pitch varies, in per cent of the program's own. */
export async function espeak(text, { pitch, pace, small, timbre, lilt = 140 }) {
  const marked = `<prosody range="${lilt}%">${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</prosody>`
  const wav = await run('espeak-ng', [
    ...await howSteadily(), '-v', `ko+${timbre}`, '-s', String(Math.round((1.1 * pace) / small)), '-p', String(pitch), '-a', '70', '-m', '--stdout', marked,
  ])
  const wave = atOurRate(new Int16Array(new Uint8Array(wav.subarray(44)).buffer), wav.readUInt32LE(24), small)
  // The program speaks with a buzz around 1 to 4 kHz; people are softer there.
  return filter(filter(filter(wave, 'shelf', 1000, { db: -6 }), 'low', 9000), 'high', 90)
}

/**
 * A speaker of the cast in flite's terms. They differ mostly by pitch and pace: with a much smaller throat than flite's, nobody
 * understands them. The woman's voice is clearest with a slightly larger one, the man's as it is.
 */
export function inEnglish({ pitch, pace, small }) {
  const isDeep = pitch < 30
  return {
    voice: isDeep ? 'rms' : 'slt', hz: isDeep ? 60 + 2.5 * pitch : Math.min(340, 158.5 * small * 2 ** ((pitch - 30) / 55)),
    stretch: (1.15 * 138) / pace, small: (isDeep ? 1 : 0.9) * Math.max(0.88, Math.min(1.05, small < 1 ? small ** 0.5 : small ** 0.12)),
  }
}

async function speech(text, say, speaker) {
  const wave = korean.isKorean(text) ? await espeak(korean.respell(text, say), speaker)
    : (await flite(english.respell(text, say), inEnglish(speaker))).wave
  const heard = y => Math.abs(y) > 0.004
  if (!/[a-z\d\p{Script=Hangul}]/iu.test(text) || !wave.some(heard)) throw new Error(`Nothing is heard of the voice that says "${text}"`)
  return wave.slice(Math.max(0, wave.findIndex(heard) - 1200), wave.findLastIndex(heard) + 2000)
}

export async function make({ text, say, speaker, loud, seconds }, name) {
  if (typeof text !== 'string') throw new Error(`A voice has no text to say, but ${text}`)
  let said = await speech(text, say, speaker)
  if (seconds) {
    const haste = said.length / rate / seconds
    if (haste > 1) said = await speech(text, say, { ...speaker, pace: haste * speaker.pace })
    said = lay(silence(seconds), said)
  }
  const isAside = loud < -20   // by the 56 kbit/s the app's tests know speech, and let no two lines sound at once
  return file(name, level([soften(said, 0.005, 0.03)], loud), isAside ? 48 : 56)
}

export { speech }
