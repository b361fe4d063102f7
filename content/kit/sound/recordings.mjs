// The recordings of all that is said and sung, as finished files: recordings/<speaker>/<text>.mp3. An unusual loudness, the seconds that a
// line is given, and a verse's notes as a short hash stand behind the text. tools/record makes new ones.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { isKorean } from './korean.mjs'

export const folder = fileURLToPath(new URL('../../recordings/', import.meta.url))

/** What stories say behind a child's name. Each name is recorded with each of them. */
export const particles = ['가', '는', '도', '를', '에게', '와', '의']

const isLine = thing => ['speech', 'bilingual'].includes(thing?.by)

/** The lines of a thing: of a film and a song several, of a picture none. */
export const linesOf = thing => thing?.by === 'film' ? thing.shots.map(({ line }) => line) : thing?.by === 'song' ? thing.verses : isLine(thing) ? [thing] : []

const longest = 139   // bytes before ".mp3": an encrypted home takes names of 143
const hash = text => createHash('sha1').update(text).digest('hex').slice(0, 6)
const cut = text => Buffer.from(text).subarray(0, longest - 7).toString().replace(/\ufffd+$/, '').trimEnd()

/**
 * Where a line's recording lies, or would lie: by a name that any system takes, and tells from all others. Windows minds quotes, colons and
 * line breaks, and a question mark unless it is a wide one; there and on a Mac, "Five!" is also "five!".
 */
export function placeOf({ who, text, loud, seconds, notes }) {
  const words = `${text}`.toLowerCase().replaceAll('?', '？').replace(/["*:<>|/\\]/g, '').replace(/\s+/g, ' ')
  const tune = notes && hash(JSON.stringify(notes))
  const name = [words, loud === -16 ? undefined : loud, seconds, tune].filter(word => word !== undefined).join(' ')
  return `${who}/${Buffer.byteLength(name) <= longest ? name : `${cut(name)} ${hash(name)}`}.mp3`
}

/** Its recording, which is an mp3: into a .wav goes what is heard of it. */
function recorded(line, path = '') {
  const recording = existsSync(folder + placeOf(line)) && readFileSync(folder + placeOf(line))
  return !recording ? line : path.endsWith('.wav') ? { by: 'speech', recording } : recording
}

/** How long a line takes, which is a guess where it isn't recorded. Of a recording, 7,000 bytes last a second. */
export const secondsOf = line => statSync(folder + placeOf(line), { throwIfNoEntry: false })?.size / 7000 || line.text.length * (isKorean(line.text) ? 0.25 : 0.09)

/** A thing with its lines as they were recorded. Those that aren't yet are left to a machine, and verses to the band. */
export function withRecordings(thing, path) {
  if (thing?.by === 'film') return { ...thing, shots: thing.shots.map(shot => ({ ...shot, line: recorded(shot.line) })) }
  if (thing?.by === 'song') return { ...thing, verses: thing.verses.map(verse => recorded(verse)) }
  return isLine(thing) ? recorded(thing, path) : thing
}
