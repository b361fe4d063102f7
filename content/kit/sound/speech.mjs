// The sound of a voice: flite speaks English, espeak-ng Korean.
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import * as english from './english.mjs'
import * as korean from './korean.mjs'
import { inFolder, run } from '../formats/programs.mjs'
import { file, filter, lay, level, rate, silence, soften } from './wave.mjs'

/** The samples of a program's WAV file at our own rate, played `speed` times as fast; it reads smoothly between them. */
function samplesOf(wav, speed) {
  const from = new Int16Array(new Uint8Array(wav.subarray(44)).buffer), step = (speed * wav.readUInt32LE(24)) / rate
  const out = new Float32Array(Math.max(0, Math.floor((from.length - 3) / step)))
  for (let i = 0; i < out.length; i++) {
    const at = 1 + i * step, k = Math.floor(at), t = at - k
    const a = from[k - 1], b = from[k], c = from[k + 1], d = from[k + 2]
    out[i] = (b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))) / 32768
  }
  return out
}

/**
 * Respelt English, around `hz`, give or take `lilt` of that; `stretch` times as slow as flite would, from a throat `small`
 * times smaller. Answers the wave, and its phones with the seconds at which they end.
 */
export const flite = (text, { voice = 'slt', hz, lilt = 0.25, stretch, small = 1 }) => inFolder(async folder => {
  // Phones get in as made-up words of a dictionary. They must look like words, or flite spells them out.
  const words = [], [dictionary, out] = ['words', 'a.wav'].map(name => join(folder, name))
  const plain = text.replace(/\/([a-z\d ]+)\//g, (_, phones) => {
    const word = `bolo${'lo'.repeat(words.length)}`
    words.push(`${word} : ${phones}\n`)
    return word
  })
  await writeFile(dictionary, words.join(''))
  const settings = { duration_stretch: stretch * small, int_f0_target_mean: hz / small, int_f0_target_stddev: (lilt * hz) / small }
  const printed = await run('flite', ['-voice', voice, '-add_lex', dictionary, '-psdur', '-t', plain, '-o', out,
    ...Object.entries(settings).flatMap(([name, value]) => ['--setf', `${name}=${value}`])])
  // flite never admits a failure: it writes nothing, or falls back to a telephone voice.
  const wav = await readFile(out).catch(() => null)
  if (!(wav?.length >= 44 && wav.readUInt32LE(24) === 16000)) throw new Error(`flite's voice ${voice} could not say "${text}"`)
  const phones = [...String(printed).matchAll(/(\w+):([\d.]+)/g)].map(([, phone, end]) => ({ phone, end: end / small }))
  return { wave: filter(filter(samplesOf(wav, small), 'low', 8000), 'high', 70), phones }
})

/** Respelt Korean, by a speaker as the cast tells them; `lilt` in per cent of the program's own. */
export async function espeak(text, { pitch, pace, small, timbre, lilt = 140 }) {
  const marked = `<prosody range="${lilt}%">${text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</prosody>`
  const wave = samplesOf(await run('espeak-ng', [
    '-v', `ko+${timbre}`, '-s', String(Math.round((1.1 * pace) / small)), '-p', String(pitch), '-a', '70', '-m', '--stdout', marked,
  ]), small)
  // The program speaks with a buzz around 1 to 4 kHz; people are softer there.
  return filter(filter(filter(wave, 'shelf', 1000, { db: -6 }), 'low', 9000), 'high', 90)
}

/**
 * A speaker of the cast in flite's terms. They differ by pitch and pace: a throat much smaller than its own isn't understood.
 * The woman's is even understood best a little larger than flite has it; the deep one must stay.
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
  const isAside = loud < -20   // the tests tell by the bits whom a child shall understand: no two of those at once
  return file(name, level([soften(said, 0.005, 0.03)], loud), isAside ? 48 : 56)
}

export { speech }
