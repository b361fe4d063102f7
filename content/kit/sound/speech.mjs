// The sound of a voice that nobody has recorded: flite speaks English, espeak-ng Korean.
import * as english from './english.mjs'
import * as korean from './korean.mjs'
import { flite } from './flite.mjs'
import { run } from '../formats/programs.mjs'
import { atOurRate, file, filter, lay, level, rate, silence, soften } from './wave.mjs'

let steadily
/** Newer versions of espeak-ng add random noise, and the same words would never make the same file: -D turns that off. */
const howSteadily = () => steadily ??= run('espeak-ng', ['--help']).then(help => help.includes('\n-D') ? ['-D'] : [])

/** Speaks respelt Korean with a `voice` of the cast (cast.mjs). */
async function espeak(text, { pitch, pace, small, timbre }) {
  const marked = `<prosody range="140%">${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</prosody>`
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
function inEnglish({ pitch, pace, small }) {
  const isDeep = pitch < 30
  return {
    voice: isDeep ? 'rms' : 'slt', hz: isDeep ? 60 + 2.5 * pitch : Math.min(340, 158.5 * small * 2 ** ((pitch - 30) / 55)),
    stretch: (1.15 * 138) / pace, small: (isDeep ? 1 : 0.9) * Math.max(0.88, Math.min(1.05, small < 1 ? small ** 0.5 : small ** 0.12)),
  }
}

/** The machine's own voice, `haste` times as fast as the speaker would be. */
async function spoken(text, say, { pace, ...speaker }, haste = 1) {
  const hasty = { ...speaker, pace: haste * pace }
  return korean.isKorean(text) ? espeak(korean.respell(text, say), hasty) : (await flite(english.respell(text, say), inEnglish(hasty))).wave
}

function trimmed(wave, text) {
  const heard = y => Math.abs(y) > 0.004
  if (!/[a-z\d\p{Script=Hangul}]/iu.test(text) || !wave.some(heard)) throw new Error(`Nothing is heard of the voice that says "${text}"`)
  return wave.slice(Math.max(0, wave.findIndex(heard) - 1200), wave.findLastIndex(heard) + 2000)
}

/** A line's wave, at its loudness. `speak` is somebody else's voice. */
export async function said({ text, say, speaker, loud, seconds }, speak = spoken) {
  if (typeof text !== 'string') throw new Error(`A voice has no text to say, but ${text}`)
  let wave = trimmed(await speak(text, say, speaker), text)
  if (seconds) {
    // Who hurries doesn't get as much shorter, so it takes a few tries.
    for (let haste = 1; wave.length > seconds * rate;) {
      haste *= (1.02 * wave.length) / rate / seconds
      if (haste > 4) throw new Error(`Nobody can say "${text}" in ${seconds} seconds`)
      wave = trimmed(await speak(text, say, speaker, haste), text)
    }
    wave = lay(silence(seconds), wave)
  }
  return level([soften(wave, 0.005, 0.03)], loud)[0]
}

/** The same of a recording. */
export async function heard(recording) {
  const wav = await run('lame', ['--quiet', '--mp3input', '--decode', '-', '-'], recording)
  return atOurRate(new Int16Array(new Uint8Array(wav.subarray(44)).buffer), rate, 1)
}

export async function make(line, name, speak) {
  const isAside = line.loud < -20   // by the 56 kbit/s the app's tests know speech, and let no two lines sound at once
  return file(name, [await (line.recording ? heard(line.recording) : said(line, speak))], isAside ? 48 : 56)
}
