// The recordings of all that is said, as finished files: recordings/<speaker>/<text>.mp3. An unusual loudness and the seconds that a
// line is given stand behind its text. tools/record speaks new ones.
import { existsSync, readFileSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { isKorean } from './korean.mjs'

export const folder = fileURLToPath(new URL('../../recordings/', import.meta.url))

/** What stories say behind a child's name. Each name is recorded with each of them. */
export const particles = ['가', '는', '도', '를', '에게', '와', '의']

const isLine = thing => ['speech', 'bilingual'].includes(thing?.by)

/** The lines of a thing: of a film several, of a picture none. */
export const linesOf = thing => thing?.by === 'film' ? thing.shots.map(({ line }) => line) : isLine(thing) ? [thing] : []

/**
 * Where a line's recording lies, or would lie: by a name that any system takes, and tells from all others. Windows minds quotes, colons and
 * line breaks, and a question mark unless it is a wide one; there and on a Mac, "Five!" is also "five!".
 */
export function placeOf({ who, text, loud, seconds }) {
  const words = `${text}`.toLowerCase().replaceAll('?', '？').replace(/["*:<>|/\\]/g, '').replace(/\s+/g, ' ')
  const name = `${[words, loud === -16 ? undefined : loud, seconds].filter(word => word !== undefined).join(' ')}.mp3`
  if (Buffer.byteLength(name) > 255) throw new Error(`"${text}" is too long for the name of its recording: say it in two lines`)
  return `${who}/${name}`
}

/** Its recording, which is an mp3: into a .wav goes what is heard of it. */
function recorded(line, path = '') {
  const recording = existsSync(folder + placeOf(line)) && readFileSync(folder + placeOf(line))
  return !recording ? line : path.endsWith('.wav') ? { by: 'speech', recording } : recording
}

/** How long a line takes, which is a guess where it isn't recorded. Of a recording, 7,000 bytes last a second. */
export const secondsOf = line => statSync(folder + placeOf(line), { throwIfNoEntry: false })?.size / 7000 || line.text.length * (isKorean(line.text) ? 0.25 : 0.09)

/** A thing with its lines as they were recorded. Those that aren't yet are left to a machine. */
export const withRecordings = (thing, path) =>
  isLine(thing) ? recorded(thing, path) : thing?.by === 'film' ? { ...thing, shots: thing.shots.map(shot => ({ ...shot, line: recorded(shot.line) })) } : thing
