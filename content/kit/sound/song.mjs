// Songs: a tune as in tune.mjs with words to it, which are laid over the band as they were sung (recordings.mjs).
import { hertz } from './instruments.mjs'
import { heard } from './speech.mjs'
import { bandOf, played, read, tuning } from './tune.mjs'
import { verse } from './verse.mjs'
import { file, lay, level, room, silence, soften } from './wave.mjs'

const prelude = 2 // bars: the band leads in with the tune's last ones
const ringing = 1 // seconds after the last bar
const upbeat = 0.5 // seconds of a recording before its first bar
const middle = 63 // of the notes that the singer is at ease with

/** How many rounds of the tune, and at which pace, fill the time. */
function fitted({ beats, pace }, bars, verses, seconds) {
  const paceOf = rounds => (60 * beats * (prelude + rounds * bars)) / (seconds - ringing)
  let rounds = verses
  if (!seconds) return { rounds, pace }
  while (paceOf(rounds) * paceOf(rounds + 1) < pace ** 2) rounds++
  if (paceOf(rounds) > 170) throw new Error(`Nobody can sing ${rounds} verses of ${bars} bars in ${seconds} seconds`)
  return { rounds, pace: paceOf(rounds) }
}

/**
 * A score with its `words`, a verse or a list of verses, whose lines are parted by |. It lasts exactly `seconds`: the verses
 * are repeated as often as fits best, and the pace is adjusted to that. `say` is as for a voice.
 */
export function song({ words, say, seconds, ...score }) {
  const band = bandOf(score), melody = read(score.melody), bars = score.melody.split('|').length, texts = [words].flat()
  const { rounds, pace } = fitted(band, bars, texts.length, seconds), bar = (60 * band.beats) / pace
  // The tune moves by whole octaves to where the singer is at ease.
  const { note } = tuning(band.key, band.scale), mean = melody.reduce((sum, { sign }) => sum + note(sign), 0) / melody.length
  const octaves = 12 * Math.round((middle - mean) / 12)
  const notes = melody.map(({ sign, at, length }) => [hertz(note(sign) + octaves), upbeat + at * bar, length * bar].map(value => +value.toFixed(3)))
  return { by: 'song', ...score, rounds, pace, verses: texts.map(text => verse(text, notes, say)) }
}

/** Of the verses, those that were recorded are recordings. The others are left to the band's lead. */
export async function make({ verses, rounds, pace, loud = -16, ...score }, name) {
  const band = { ...bandOf(score), pace }, bars = score.melody.split('|').length, bar = (60 * band.beats) / pace
  const voice = silence((prelude + rounds * bars) * bar + ringing)
  for (let round = 0; round < rounds; round++) {
    const sung = verses[round % verses.length]
    if (!sung.by) lay(voice, await heard(sung), (prelude + round * bars) * bar - upbeat)
  }
  level([lay(voice, room(voice), 0, 0.06)], -20)

  const last = part => part.split('|').slice(-prelude).join('|')
  const opening = level(played({ ...band, verses: 1, melody: last(score.melody), chords: last(score.chords) }), -30)   // the narrator is still speaking
  // Under the voice the lead rests, and so does whatever covers its vowels or could be taken for a consonant.
  const { snare, clap, brush, ...drums } = band.drums, lead = verses.map(sung => sung.by ? band.lead[0] : null)
  const under = level(played({ ...band, verses: rounds, lead, pad: null, drums }), -27)
  const sound = [0, 1].map(side => soften(lay(lay(voice.slice(), opening[side]), under[side], prelude * bar), 0.004, ringing))
  return file(name, level(sound, loud), 96)
}
