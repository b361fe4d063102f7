// Songs that are sung: a tune as in tune.mjs, with a syllable to each of its notes.
import { hertz } from './instruments.mjs'
import { sing, syllablesBy } from './singer.mjs'
import { inEnglish } from './speech.mjs'
import { bandOf, played, read, tuning } from './tune.mjs'
import { speakerCalled } from './voice.mjs'
import { file, lay, level, room, silence, soften } from './wave.mjs'

/**
 * A score with its `words`, a verse or a list of verses, whose lines are parted by |. It lasts exactly `seconds`: the verses
 * are repeated as often as fits best, and the pace is adjusted to that. `say` is as for a voice.
 */
export const song = ({ words, who = 'narrator', ...score }) => ({ by: 'song', text: [words].flat(), speaker: speakerCalled(who), ...score })

const prelude = 2 // bars: the band leads in with the tune's last ones
const ringing = 1 // seconds after the last bar

/** The syllables of each verse. */
async function versesOf(text, count, syllablesOf) {
  const verses = []
  for (const verse of text) {
    const lines = verse.split('|').map(line => line.trim()), all = []
    for (const line of lines) all.push(await syllablesOf(line))
    if (all.flat().length !== count)
      throw new Error(`${count} notes, but ${all.flat().length} syllables: ${lines.map((line, n) => `${line} (${all[n].length})`).join(' | ')}`)
    verses.push(all.flat())
  }
  return verses
}

/** How many rounds of the tune, and at which pace, fill the time. */
function fitted({ beats, pace }, bars, verses, seconds) {
  const paceOf = rounds => (60 * beats * (prelude + rounds * bars)) / (seconds - ringing)
  let rounds = verses
  if (!seconds) return { rounds, pace }
  while (paceOf(rounds) * paceOf(rounds + 1) < pace ** 2) rounds++
  if (paceOf(rounds) > 170) throw new Error(`Nobody can sing ${rounds} verses of ${bars} bars in ${seconds} seconds`)
  return { rounds, pace: paceOf(rounds) }
}

export async function make({ text, speaker, say, seconds, loud = -21, ...score }, name) {
  const band = bandOf(score), melody = read(score.melody), bars = score.melody.split('|').length
  const verses = await versesOf(text, melody.length, syllablesBy(speaker, say))
  const { rounds, pace } = fitted(band, bars, verses.length, seconds)
  const bar = (60 * band.beats) / pace, length = (prelude + rounds * bars) * bar + ringing

  // The tune moves by whole octaves to where the singer is at ease.
  const { note } = tuning(band.key, band.scale), middle = melody.reduce((sum, { sign }) => sum + note(sign), 0) / melody.length
  const octaves = 12 * Math.round(((inEnglish(speaker).voice === 'rms' ? 51 : 63) - middle) / 12)
  const voice = sing(silence(length), Array.from({ length: rounds }, (_, round) => melody.map(({ sign, at, length }, n) => ({
    syllable: verses[round % verses.length][n], hz: hertz(note(sign) + octaves), at: (prelude + round * bars + at) * bar, seconds: length * bar,
  }))).flat())
  level([lay(voice, room(voice), 0, 0.06)], -20)

  const last = part => part.split('|').slice(-prelude).join('|')
  const opening = level(played({ ...band, pace, verses: 1, melody: last(score.melody), chords: last(score.chords) }), -20)
  // Under the voice the lead rests, and so does whatever covers its vowels or could be taken for a consonant.
  const { snare, clap, brush, ...drums } = band.drums
  const under = level(played({ ...band, pace, verses: rounds, lead: [null], pad: null, drums }), -24)
  const sound = [0, 1].map(side => soften(lay(lay(voice.slice(), opening[side]), under[side], prelude * bar), 0.004, ringing))
  return file(name, level(sound, loud), 96)
}
