// The composer: plays a written melody with the band that suits its mood, as a loop without a gap.
//
// Melodies and chords are written by the steps of the key, bar by bar:
//   melody '5 3 5 - | 6 4 . 1^'   1 to 7 a step, ^ an octave up, _ an octave down, # and b half a tone,
//                                 - holds the note, . rests; the signs of a bar share its time evenly
//   chords '1 | 4 5'              the step each chord stands on
import { drums, hertz, instruments } from './instruments.mjs'
import { file, filter, lay, level, rate, room, silence, soften } from './wave.mjs'

const scales = { major: [0, 2, 4, 5, 7, 9, 11], minor: [0, 2, 3, 5, 7, 8, 10] }
const keys = { C: 60, F: 65, G: 55 } // the jingles of effect.mjs ring out over all music, and keep to the notes that these share

// A band: who leads each verse, what strums the chords, and how (u: the whole chord, 1 to 4 its notes from the
// bottom), where the bass steps (1 the root, 5 the fifth) and what the drums do. Patterns last one bar.
const moods = {
  playful: {
    pace: 112, lead: ['marimba', 'flute'], echo: 'glockenspiel',
    strum: ['ukulele', '. . u . . u u . '], bass: '1 . . . 5 . . .',
    drums: { shaker: 'x x x x x x x x', wood: '. . . . . . x .', kick: 'x . . . x . . .' },
  },
  calm: {
    pace: 84, lead: ['flute', 'musicbox'], echo: 'musicbox', pad: 'strings',
    strum: ['ukulele', '1 2 3 4 3 2 3 2'], bass: '1 - - - - - 5 -',
    drums: { shaker: '. . x . . . x .' },
  },
  driving: {
    pace: 128, lead: ['whistle', 'marimba'], echo: 'glockenspiel',
    strum: ['ukulele', 'u . u u . u u .'], bass: '1 . 1 . 5 . 1 5',
    drums: { kick: 'x . . . x . . .', brush: '. . x . . . x .', shaker: 'x x x x x x x x' },
  },
  lullaby: {
    pace: 72, beats: 3, lead: ['musicbox', 'flute'], echo: 'musicbox', pad: 'strings',
    strum: ['ukulele', '1 2 3 4 3 2'], bass: '1 - - - - -', drums: {},
  },
  march: {
    pace: 108, lead: ['clarinet', 'horn'], echo: 'glockenspiel',
    strum: ['marimba', '. u . u . u . u'], bass: '1 . 5 . 1 . 5 .',
    drums: { kick: 'x . . . x . . .', snare: '. . x . . . x x', triangle: 'x . . . . . . .' },
  },
  victory: {
    pace: 120, lead: ['horn', 'marimba'], echo: 'glockenspiel', pad: 'strings',
    strum: ['ukulele', 'u . u u . u u u'], bass: '1 . 1 . 5 . 5 .',
    drums: { kick: 'x . . x x . . .', clap: '. . x . . . x .', shaker: 'x x x x x x x x' },
  },
}

// Where each instrument sounds best; a melody moves there by whole octaves.
const middles = {
  marimba: 74, musicbox: 84, glockenspiel: 90, piano: 72, guitar: 64,
  flute: 78, whistle: 84, horn: 67, trumpet: 70, clarinet: 70, violin: 76,
}
// A held note sounds louder than a struck one: these factors keep all verses of a song equally loud.
const restraint = { flute: 0.55, whistle: 0.5, clarinet: 0.55, horn: 0.65, trumpet: 0.6, violin: 0.5, musicbox: 0.75 }

// How loud each part is, and where it sits between left (-1) and right (1).
const places = {
  lead: [0.5, 0.05], echo: [0.2, 0.5], strum: [0.42, -0.4], bass: [0.26, 0], pad: [0.08, -0.1],
  kick: [0.2, 0], brush: [0.4, 0.2], snare: [0.3, 0.2], shaker: [0.42, 0.45], wood: [0.4, -0.5],
  clap: [0.45, -0.2], triangle: [0.25, 0.5],
}

/** Reads bars into events: a sign, when it begins and how long it lasts, both counted in bars. */
export function read(text) {
  const events = []
  text.split('|').map(bar => bar.trim().split(/\s+/)).forEach((signs, bar) => signs.forEach((sign, i) => {
    const length = 1 / signs.length
    if (sign === '-') events.length && (events.at(-1).length += length)
    else events.push({ sign, at: bar + i * length, length })
  }))
  return events.filter(event => event.sign !== '.')
}

const within = (octaveFrom, midi) => octaveFrom + (((midi - octaveFrom) % 12) + 12) % 12

/** The written steps as notes of the key. */
export function tuning(key, scale) {
  if (!keys[key]) throw new Error(`No music is in ${key}. There are: ${Object.keys(keys).join(', ')}`)
  const pitch = step => keys[key] + scales[scale][step % 7] + 12 * Math.floor(step / 7)
  return {
    note: sign => pitch(sign[0] - 1) + 12 * (sign.split('^').length - sign.split('_').length) + sign.includes('#') - sign.includes('b'),
    // Chords and basses stay in one comfortable place whatever their root, so that they flow into each other.
    chord: root => [0, 2, 4].map(third => within(55, pitch(root - 1 + third))).sort((a, b) => a - b),
    bass: (root, fifth) => within(36, pitch(root - 1 + (fifth ? 4 : 0))),
  }
}

/** Where the band plays: two waves, left and right. */
class Stage {
  #played = new Map()
  constructor(seconds) { this.sides = [silence(seconds), silence(seconds)] }

  play(instrument, midi, at, seconds, place, gain = 1) {
    const sound = `${instrument} ${midi} ${seconds.toFixed(2)}` // the same note is worked out once
    if (!this.#played.has(sound)) this.#played.set(sound, instrument in drums ? drums[instrument](midi) : instruments[instrument](hertz(midi), seconds))
    const [loud, side] = places[place]
    this.sides.forEach((wave, right) => lay(wave, this.#played.get(sound), at, gain * loud * (1 - Math.max(0, right ? -side : side))))
  }

  /** Adds reverb, on one side a moment later than on the other: that makes the sound wide. */
  inRoom() {
    const [left, right] = this.sides, air = room(lay(left.slice(), right), { seconds: 1.1 })
    return this.sides.map((wave, i) => filter(lay(wave, air, i * 0.011, 0.08), 'high', 45))
  }
}

/** A piece of music: its mood, key, melody and chords, and whatever of the mood's band it overrides. */
export const tune = score => ({ by: 'tune', ...score })

/** A score, completed by its mood's band and the defaults. */
export const bandOf = ({ mood = 'playful', ...score }) => ({ key: 'C', scale: 'major', verses: 2, beats: 4, ...moods[mood], ...score })

const dying = 2.5 // seconds that the last notes may ring

/** What the band plays, left and right, until it has died away. */
export function played(band) {
  const { melody, chords, key, scale, verses } = band
  const bar = (band.beats * 60) / band.pace, bars = melody.split('|').length
  const { note, chord, bass } = tuning(key, scale)
  const song = read(melody), harmony = read(chords)
  const middle = song.reduce((sum, { sign }) => sum + note(sign), 0) / song.length
  const stage = new Stage(verses * bars * bar + dying)

  for (let verse = 0; verse < verses; verse++) {
    const time = at => (verse * bars + at) * bar

    const sing = (instrument, place, signs) => {
      const octaves = 12 * Math.round((middles[instrument] - middle) / 12)
      for (const { sign, at, length } of signs)
        stage.play(instrument, note(sign) + octaves, time(at), length * bar * 0.92, place, (at % 1 ? 0.85 : 1) * (restraint[instrument] ?? 1))
    }
    const lead = band.lead[verse % band.lead.length] // nobody leads now and then: the ear rests
    if (lead) sing(lead, 'lead', song)
    if (lead && verse % 2) sing(band.echo, 'echo', song.filter(({ at }) => at % 0.5 === 0))

    for (const { sign, at, length } of band.pad ? harmony : [])
      for (const midi of chord(+sign)) stage.play(band.pad, midi, time(at), length * bar, 'pad')

    for (let n = 0; n < bars; n++) {
      const root = at => +harmony.findLast(chord => chord.at <= n + at + 1e-6).sign
      const [strings, pattern] = band.strum
      for (const { sign, at, length } of read(pattern)) {
        const notes = chord(root(at)), all = [...notes, notes[0] + 12]
        if (sign === 'u') all.forEach((midi, i) => stage.play(strings, midi, time(n + at) + i * 0.012, length * bar, 'strum', 0.8))
        else stage.play(strings, all[sign - 1], time(n + at), length * bar, 'strum', 1.5)
      }
      for (const { sign, at, length } of read(band.bass)) { // a new chord begins with its root
        const fifth = sign === '5' && root(at) === root(0)
        stage.play('bass', bass(root(at), fifth), time(n + at), length * bar, 'bass')
      }
      for (const [drum, beat] of Object.entries(band.drums)) {
        if (verse === 0 && n < bars / 4 && drum !== 'shaker') continue // the drums come in when the melody is known
        read(beat).forEach(({ at }, i) => stage.play(drum, i % 2, time(n + at), 0, drum, at % 0.25 ? 0.7 : 1))
      }
    }
  }
  return stage.inRoom()
}

export async function make({ loop = true, loud = -28, ...score }, name) {
  // What still rings at a loop's end is mixed into its beginning. Both ends fade to silence, too briefly to hear: an mp3's first and
  // last samples are never quite those that went in, and would click.
  // A small loudspeaker is dull, so a tune is a little brighter than the same band behind a singer.
  const sides = played(bandOf(score)).map(side => filter(side, 'shelf', 1800, { db: 3 })), end = sides[0].length - dying * rate
  const sound = sides.map(wave =>
    loop ? soften(lay(wave.slice(0, end), wave.subarray(end)), 0.004, 0.004) : soften(wave.slice(0, end + rate), 0.004, 1.5))
  return file(name, level(sound, loud), 80)
}
