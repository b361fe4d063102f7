// A singing voice, made of speech by PSOLA: each syllable is spoken on one pitch and cut into its periods, which are added up again
// at the distance that the note's pitch asks for. Times are in samples here.
import * as english from './english.mjs'
import * as korean from './korean.mjs'
import { flite } from './flite.mjs'
import { espeak, inEnglish } from './speech.mjs'
import { filter, lay, rate } from './wave.mjs'

/** The correlation of `length` samples at `a` with those at `b`: 1 if they are alike. */
function likeness(wave, a, b, length) {
  if (Math.min(a, b) < 0 || Math.max(a, b) + length > wave.length) return 0
  let ab = 0, aa = 0, bb = 0
  for (let i = 0; i < length; i += 2) ab += wave[a + i] * wave[b + i], aa += wave[a + i] ** 2, bb += wave[b + i] ** 2
  return ab / Math.sqrt(aa * bb + 1e-12)
}

/** Among the whole numbers between `from` and `to`, the one that scores highest. */
function best(from, to, score) {
  let found = { at: Math.round(from), score: -Infinity }
  for (let at = found.at; at <= to; at++) {
    const now = score(at)
    if (now > found.score) found = { at, score: now }
  }
  return found
}

function strength(wave, from, to) {
  let sum = 0
  for (let i = Math.floor(from); i < to; i++) sum += (wave[i] ?? 0) ** 2
  return Math.sqrt(sum / (to - from))
}

/** A spoken syllable with a pitch mark for each period, found from its strongest peak outwards. Its vowel lies between `open` and `close`. */
function syllable(wave, [start, open, close, end], period) {
  const peak = best(open, close, at => Math.abs(wave[at])).at, half = Math.round(period / 2), marks = [{ at: peak, isVoiced: true }]
  for (const step of [-period, period])
    for (let last = peak; last > start && last < end;) {
      const { at, score } = best(last + step - period / 10, last + step + period / 10, at => likeness(wave, last - half, at - half, 2 * half))
      marks.push({ at, isVoiced: score > 0.7 || (at > open && at < close) })
      last = at
    }
  return { wave, start, open, close, end, period, marks: marks.sort((a, b) => a.at - b.at), strength: strength(wave, open, close) }
}

const beginning = /(^| )(s [ptk]( [lrw])?|[pbkgf] [lr]|(t|d|th|sh) r|[tks] w|s [lmn]|(?!ng)\w+)$/

async function englishSyllables(line, speaker, say) {
  const { voice, small } = inEnglish(speaker), hz = voice === 'rms' ? 110 : 220
  const { wave, phones } = await flite(english.respell(line, say), { voice, small, hz, lilt: 0, stretch: 1.25 })
  filter(wave, 'shelf', 1200, { db: 6 }) // or the band covers what tells the vowels apart
  const time = n => Math.round((phones[n - 1]?.end ?? 0) * rate), isSung = n => /^[aeiou]/.test(phones[n].phone)
  const vowels = [...phones.keys()].filter(isSung)
  // Of the consonants before its vowel, a syllable takes as many as a word could begin with, or all after a pause.
  const starts = vowels.map((vowel, n) => {
    const between = phones.slice((vowels[n - 1] ?? -1) + 1, vowel).map(({ phone }) => phone), pause = between.lastIndexOf('pau')
    return vowel - (pause < 0 ? between.join(' ').match(beginning)?.[2].split(' ').length ?? 0 : between.length - pause - 1)
  })
  return vowels.map((vowel, n) => {
    const end = phones.findIndex(({ phone }, k) => k > vowel && (phone === 'pau' || k === starts[n + 1]))
    return syllable(wave, [starts[n], vowel, vowel + 1, end].map(time), rate / hz)
  })
}

async function koreanSyllable(letter, speaker) {
  const wave = await espeak(letter, { ...speaker, pitch: Math.min(speaker.pitch, 50), pace: 125, lilt: 0 })
  const body = filter(filter(wave.slice(), 'high', 350), 'low', 2500), step = rate / 100
  const levels = Array.from({ length: wave.length / step }, (_, n) => strength(body, n * step, (n + 1) * step))
  const peak = Math.max(...levels), isVowel = level => level > peak / 2, isHeard = y => Math.abs(y) > 0.003
  const [open, close] = [levels.findIndex(isVowel) * step, (levels.findLastIndex(isVowel) + 1) * step]
  // Twice a period fits as well as one: the shorter is preferred.
  const middle = Math.round((open + close) / 2) - 600
  const period = best(rate / 420, rate / 100, lag => likeness(wave, middle, middle + lag, 900) - lag / 2000).at
  // An open syllable ends with its firm vowel: what dies away after that keeps the speaker's pitch, and not the song's.
  const isOpen = (letter.charCodeAt(0) - 0xac00) % 28 === 0, end = isOpen ? close : Math.max(close, wave.findLastIndex(isHeard))
  return syllable(wave, [Math.min(open, wave.findIndex(isHeard)), open, close, end], period)
}

/** Answers a function that turns a line into syllables, spoken by `speaker`. What is repeated is spoken only once. */
export function syllablesBy(speaker, say) {
  const known = new Map(), once = async (text, speak) => known.get(text) ?? known.set(text, await speak(text, speaker, say)).get(text)
  return async line => {
    if (!korean.isKorean(line)) return once(line, englishSyllables)
    const all = []
    for (const letter of korean.respell(line, say).match(/[가-힣]/g) ?? []) all.push(await once(letter, koreanSyllable))
    return all
  }
}

/** Adds the samples around `from`, under a Hann window, to those around `to`, which may lie between two samples. */
function grain(out, to, wave, from, half, gain) {
  for (let i = Math.max(0, Math.ceil(to - half)); i < to + half && i < out.length; i++) {
    const at = from + i - to, k = Math.floor(at), y = (wave[k] ?? 0) * (k + 1 - at) + (wave[k + 1] ?? 0) * (at - k)
    out[i] += gain * y * (0.5 + 0.5 * Math.cos((Math.PI * (i - to)) / half))
  }
}

/** One syllable on one note: consonants for `before` samples, then `length` for the vowel and whatever closes it. */
function sung({ wave, start, open, close, end, period, marks, strength: spoken }, hz, before, length) {
  const closing = Math.min(end - close, 0.35 * length, 0.16 * rate), held = length - closing, vowel = close - open, edge = Math.min(vowel, held)
  // [moment of the song, moment of the speech] each. Only the vowel's middle is stretched.
  const path = [[0, start], [before, open], [before + 0.3 * edge, open + 0.3 * vowel], [before + held - 0.45 * edge, close - 0.45 * vowel],
    [before + held, close], [before + length, end]]
  const voice = new Float32Array(Math.ceil(before + length + 2 * period)), breath = voice.slice()
  for (let t = 0, leg = 1; t < before + length;) {
    while (path[leg][0] <= t) leg++
    const [[t0, from], [t1, to]] = [path[leg - 1], path[leg]], at = from + ((to - from) * (t - t0)) / (t1 - t0)
    const earlier = marks.findLast(mark => mark.at <= at) ?? marks[0], later = marks.find(mark => mark.at > at) ?? earlier
    const share = later === earlier ? 0 : (at - earlier.at) / (later.at - earlier.at)
    const seconds = Math.max(0, t - before) / rate, fade = Math.min(1, (t + 100) / 300, (before + length - t) / 500)
    if ((share < 0.5 ? earlier : later).isVoiced) {
      // A long note gets a vibrato, and grows softer.
      const tremble = 0.012 * Math.max(0, Math.min(1, 3 * (seconds - 0.25))) * Math.sin(2 * Math.PI * 5.5 * seconds)
      for (const [mark, part] of [[earlier, 1 - share], [later, share]])
        grain(voice, t + period, wave, mark.at, Math.min(period, (1.3 * rate) / hz), (part * fade) / (1 + 0.4 * seconds))
      t += rate / hz / (1 + tremble)
    } else {
      grain(breath, t + period, wave, at, period, fade)
      t += period
    }
  }
  // All notes are equally loud, whatever the word's stress and vowel. A limiter keeps hummed consonants from being louder than that.
  const gain = 0.1 / (strength(voice, before + period, before + period + held) + 1e-4)
  const power = filter(voice.map(y => y * y), 'low', 40, { q: 0.5 })
  return voice.map((y, i) => y * Math.min(gain, 0.11 / Math.sqrt(Math.abs(power[i + 300] ?? 0))) + (0.1 / Math.max(spoken, 0.03)) * breath[i])
}

/** Sings notes, { syllable, hz, at, seconds }, into a wave. The vowel falls on the beat; the note before is cut short for its consonants. */
export function sing(into, notes) {
  const lead = n => Math.min(notes[n].syllable.open - notes[n].syllable.start, 0.4 * rate * Math.min(0.35, notes[n].at - (notes[n - 1]?.at ?? 0)))
  notes.forEach(({ syllable, hz, at, seconds }, n) => {
    const length = Math.min(seconds * rate, notes[n + 1] ? (notes[n + 1].at - at) * rate - lead(n + 1) : Infinity)
    lay(into, sung(syllable, hz, lead(n), length), at - (lead(n) + syllable.period) / rate)
  })
  return filter(into, 'high', 90)
}
