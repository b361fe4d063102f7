// The composer: plays a written melody with the band that suits its mood, as a loop without a seam.
//
// Melodies and chords are written by the steps of the key, bar by bar:
//   melody '5 3 5 - | 6 4 . 1^'   1 to 7 a step, ^ an octave up, _ an octave down, # and b half a tone,
//                                 - holds the note, . rests; the signs of a bar share its time evenly
//   chords '1 | 4 5'              the step each chord stands on
import { drums, hertz, instruments } from './instruments.mjs'
import { file, filter, lay, level, rate, room, silence, soften } from './wave.mjs'

const scales = { major: [0, 2, 4, 5, 7, 9, 11], minor: [0, 2, 3, 5, 7, 8, 10] }
const keys = { C: 60, D: 62, Eb: 63, E: 64, F: 65, G: 55, A: 57, Bb: 58 }

// A band: who leads each verse, how the chords are broken (u: the whole chord, 1 to 4 its notes from the
// bottom), where the bass steps (1 the root, 5 the fifth) and what the drums do. Patterns last one bar.
const moods = {
  playful: {
    pace: 112, lead: ['marimba', 'flute'], echo: 'glockenspiel',
    chords: ['ukulele', '. . u . . u u . '], bass: '1 . . . 5 . . .',
    drums: { shaker: 'x x x x x x x x', wood: '. . . . . . x .', kick: 'x . . . x . . .' },
  },
  calm: {
    pace: 84, lead: ['flute', 'musicbox'], echo: 'musicbox', pad: 'strings',
    chords: ['ukulele', '1 2 3 4 3 2 3 2'], bass: '1 - - - - - 5 -',
    drums: { shaker: '. . x . . . x .' },
  },
  driving: {
    pace: 128, lead: ['whistle', 'marimba'], echo: 'glockenspiel',
    chords: ['ukulele', 'u . u u . u u .'], bass: '1 . 1 . 5 . 1 5',
    drums: { kick: 'x . . . x . . .', brush: '. . x . . . x .', shaker: 'x x x x x x x x' },
  },
  lullaby: {
    pace: 72, beats: 3, lead: ['musicbox', 'flute'], echo: 'musicbox', pad: 'strings',
    chords: ['ukulele', '1 2 3 4 3 2'], bass: '1 - - - - -', drums: {},
  },
  march: {
    pace: 108, lead: ['clarinet', 'horn'], echo: 'glockenspiel',
    chords: ['marimba', '. u . u . u . u'], bass: '1 . 5_ . 1 . 5_ .',
    drums: { kick: 'x . . . x . . .', snare: '. . x . . . x x', triangle: 'x . . . . . . .' },
  },
  victory: {
    pace: 120, lead: ['horn', 'marimba'], echo: 'glockenspiel', pad: 'strings',
    chords: ['ukulele', 'u . u u . u u u'], bass: '1 . 1 . 5 . 5 .',
    drums: { kick: 'x . . x x . . .', clap: '. . x . . . x .', shaker: 'x x x x x x x x' },
  },
}

// How loud each part is, and where it sits between left (-1) and right (1).
const places = {
  lead: [0.5, 0.05], echo: [0.25, 0.5], chords: [0.42, -0.4], bass: [0.42, 0], pad: [0.08, -0.1],
  kick: [0.35, 0], brush: [0.4, 0.2], snare: [0.3, 0.2], shaker: [0.6, 0.45], wood: [0.4, -0.5],
  clap: [0.45, -0.2], triangle: [0.25, 0.5],
}

const bars = text => text.split('|').map(bar => bar.trim().split(/\s+/))

/** Reads bars into events: what sounds, when and for how long, both counted in bars. */
function read(text) {
  const events = []
  bars(text).forEach((signs, bar) => signs.forEach((sign, i) => {
    const length = 1 / signs.length
    if (sign === '-') events.length && (events.at(-1).length += length)
    else events.push({ sign, at: bar + i * length, length })
  }))
  return events.filter(event => event.sign !== '.')
}

/** A piece of music: its mood, key, melody and chords; also anything of a band to have otherwise. */
export const tune = score => ({ by: 'tune', ...score })

export async function make({
  melody, chords, mood = 'playful', key = 'C', scale = 'major', verses = 2, loop = true, loud = -20, ...changes
}, name) {
  const band = { beats: 4, ...moods[mood], ...changes }
  const barSeconds = (band.beats * 60) / band.pace
  const length = bars(melody).length, total = length * verses
  const tail = 2.5
  const left = silence(total * barSeconds + tail), right = silence(total * barSeconds + tail)

  const played = new Map() // the same note is worked out once
  const play = (instrument, midi, at, seconds, place, gain = 1) => {
    const name = `${instrument} ${midi} ${seconds.toFixed(2)}`
    if (!played.has(name)) played.set(name, instrument in drums ? drums[instrument]() : instruments[instrument](hertz(midi), seconds))
    const [loudness, side] = places[place]
    lay(left, played.get(name), at, gain * loudness * (1 - Math.max(0, side)))
    lay(right, played.get(name), at, gain * loudness * (1 + Math.min(0, side)))
  }

  const pitch = (step, octave = 0) => keys[key] + scales[scale][((step % 7) + 7) % 7] + 12 * (octave + Math.floor(step / 7))
  const note = sign => pitch(sign[0] - 1, sign.split('^').length - sign.split('_').length) + sign.includes('#') - sign.includes('b')
  // Chords stay in one comfortable place whatever their root, so that they flow into each other.
  const voicing = root => [0, 2, 4].map(third => 55 + ((pitch(root - 1 + third) - 55) % 12 + 12) % 12).sort((a, b) => a - b)

  const harmony = read(chords)
  const chordAt = at => harmony.findLast(chord => chord.at <= at + 1e-6)
  const song = read(melody)

  for (let verse = 0; verse < verses; verse++) {
    const start = verse * length
    const lead = band.lead[verse % band.lead.length] // nobody leads now and then: the ear rests
    for (const { sign, at, length: held } of lead ? song : []) {
      const seconds = held * barSeconds, when = (start + at) * barSeconds
      const accent = at % 1 === 0 ? 1 : 0.85
      play(lead, note(sign), when, seconds * 0.92, 'lead', accent)
      if (verse % 2 && at % 0.5 === 0) play(band.echo, note(sign) + 12, when, seconds, 'echo')
    }
    if (band.pad) {
      for (const { sign, at, length: held } of harmony) {
        for (const midi of voicing(+sign)) play(band.pad, midi, (start + at) * barSeconds, held * barSeconds, 'pad')
      }
    }
    for (let bar = 0; bar < length; bar++) {
      const pattern = text => read(text).map(event => ({ ...event, when: (start + bar + event.at) * barSeconds, chord: +chordAt(bar + event.at).sign }))
      for (const { sign, when, chord, length: held } of pattern(band.chords[1])) {
        const notes = voicing(chord)
        notes.push(notes[0] + 12)
        const struck = sign === 'u' ? notes : [notes[sign - 1]]
        struck.forEach((midi, i) => play(band.chords[0], midi, when + i * 0.012, held * barSeconds, 'chords', sign === 'u' ? 0.8 : 1.5))
      }
      for (const { sign, when, chord, length: held } of pattern(band.bass)) {
        const low = 36 + ((pitch(chord - 1 + (sign[0] === '5' ? 4 : 0)) - 36) % 12 + 12) % 12
        play('bass', low, when, held * barSeconds, 'bass')
      }
      const quiet = verse === 0 && bar < length / 4 // the drums come in when the melody is known
      for (const [drum, beat] of Object.entries(band.drums)) {
        if (quiet && drum !== 'shaker') continue
        for (const { when, at } of pattern(beat)) play(drum, 0, when, 0, drum, at % 0.25 ? 0.7 : 1)
      }
    }
  }

  // The room answers one side a moment later than the other: that makes it wide.
  const air = room(lay(left.slice(), right), { seconds: 1.1 })
  const sound = [left, right].map((wave, i) => filter(lay(wave, air, i * 0.011, 0.08), 'high', 45))
  // What still rings at the end rings on at the beginning, so a loop has no seam.
  const end = Math.round(total * barSeconds * rate)
  const finished = sound.map(wave => loop ? lay(wave.slice(0, end), wave.subarray(end)) : soften(wave.slice(0, end + rate), 0, 1.5))
  return file(name, level(finished, loud), 80)
}
