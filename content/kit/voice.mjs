// Spoken voices, in Korean and English.
import { cast } from './cast.mjs'
import { file, filter, lay, level, rate, room, run, silence, soften } from './wave.mjs'

const speakers = { narrator: { pitch: 56, pace: 138 }, ...Object.fromEntries(Object.entries(cast).map(([name, { voice }]) => [name, voice])) }

/** Plays samples `speed` times as fast, reading smoothly between them. */
function resample(from, speed) {
  const out = new Float32Array(Math.floor((from.length - 3) / speed))
  for (let i = 0; i < out.length; i++) {
    const at = 1 + i * speed, k = Math.floor(at), t = at - k
    const a = from[k - 1], b = from[k], c = from[k + 1], d = from[k + 2]
    out[i] = b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))
  }
  return out
}

function trim(wave) {
  const heard = y => Math.abs(y) > 0.004
  const first = wave.findIndex(heard), last = wave.findLastIndex(heard)
  return wave.slice(Math.max(0, first - 400), last + 2000)
}

/** Someone says something: voice(lang('안녕!', 'Hello!'), 'mirel'). In `seconds` if need be, however fast that is. */
export function voice(text, who = 'narrator', { loud = -16, seconds } = {}) {
  if (!speakers[who]) throw new Error(`Nobody is called ${who}. There are: ${Object.keys(speakers).join(', ')}`)
  return { by: 'voice', text, who, loud, seconds }
}

/** What a pack shows before and after the game, which the narrator reads aloud. */
export const narrated = texts => ({ 'strings.json': texts, 'narr_op.mp3': voice(texts.opText), 'narr_ed.mp3': voice(texts.edText) })

// Written one way, said another; the speaking program doesn't know these.
const sounded = { 손가락: '손까락', '꽉 잡': '꽉 짭' }

const echo = 0.25 // seconds that the room answers for

async function speech(text, who, haste = 1) {
  const korean = /[가-힣]/.test(text)
  const { pitch, pace, small = 1, timbre = 'f3' } = speakers[who]
  const said = Object.entries(sounded).reduce((all, [word, sound]) => all.replaceAll(word, sound), text.replaceAll('\n', ' '))
  const marked = `<prosody range="140%">${said.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</prosody>`
  const spoken = await run('espeak-ng', [
    '-v', `${korean ? 'ko' : 'en-us'}+${timbre}`, '-s', String(Math.round((korean ? 1.1 : 1) * haste * pace / small)), '-p', String(pitch),
    '-a', '70', '-m', '--stdout', marked,
  ])
  const data = spoken.subarray(44)
  const samples = Float32Array.from({ length: data.length >> 1 }, (_, i) => data.readInt16LE(2 * i) / 32768)
  const wave = trim(resample(samples, (spoken.readUInt32LE(24) / rate) * small))
  // The program speaks with a buzz around 1 to 4 kHz; people are softer there.
  filter(wave, 'shelf', 1000, { db: -6 })
  filter(wave, 'low', 9000)
  filter(wave, 'high', 90)
  const air = room(lay(silence(wave.length / rate + echo), wave), { size: 0.6, seconds: 0.35 })
  return soften(lay(air.map(y => 0.12 * y), wave), 0.005, 0.1)
}

export async function make({ text, who, loud, seconds }, name) {
  let said = await speech(text, who)
  if (seconds) {
    const haste = (said.length / rate - echo) / (seconds - 0.03)
    if (haste > 1) said = await speech(text, who, haste)
    said = soften(lay(silence(seconds), said), 0.005, 0.03)
  }
  return file(name, level([said], loud), 56)
}
