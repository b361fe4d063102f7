// The part of tools/record that knows the recipes: asks it for each line and verse without a recording, and keeps what it answers as a finished file.
import { existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { createInterface } from 'node:readline'
import * as english from './kit/sound/english.mjs'
import * as korean from './kit/sound/korean.mjs'
import { folder, placeOf } from './kit/sound/recordings.mjs'
import { atOurRate } from './kit/sound/wave.mjs'
import { recipes } from './recipe.mjs'
import { filesIn, makerOf } from './stamp.mjs'

const lines = new Map
for (const recipe of recipes()) for (const line of await recipe.lines()) lines.set(placeOf(line), line)
for (const place of filesIn(folder).filter(place => !lines.has(place))) {
  console.error(`Nobody says or sings ${place}`)
  rmSync(join(folder, place), { force: true })
}

const answers = createInterface(process.stdin)[Symbol.asyncIterator]()
const performed = ({ who, notes }) => async (text, say, speaker, haste = 1) => {
  const [language, { respell }] = korean.isKorean(text) ? ['ko', korean] : ['en', english]
  const how = notes ? { notes } : { isNarrator: ['narrator', 'names'].includes(who), speaker, haste }
  console.log(JSON.stringify({ text: respell(text, say), language, ...how }))
  const { value, done } = await answers.next()
  if (done) process.exit(1)   // tools/record says why
  const { rate, samples } = JSON.parse(value)
  return atOurRate(new Int16Array(new Uint8Array(Buffer.from(samples, 'base64')).buffer), rate, 1)
}

// Each in an order of its own, so that several can record side by side.
for (const [place, line] of [...lines].sort(() => Math.random() - 0.5)) if (!existsSync(join(folder, place))) {
  console.error(`Recording ${place}`)
  const { make } = await import(`./${makerOf(line.by)}`), recording = await make(line, place, performed(line))
  mkdirSync(dirname(join(folder, place)), { recursive: true })
  writeFileSync(join(folder, place), recording[place])
}
process.stdin.destroy()
