// Asks the real server for each game's pack in turn, before it is made, and prints how long a child would wait for it.
//
//   node bench/packs.mjs                   all games, each with an empty store: as if it were the first that anybody asks for
//   node bench/packs.mjs bexa/job maze     only the recipes with this in their path
//   --one-store                            one store for all, empty at first: what games have in common is made once
//
// The packs in build/content are made anew for this; the user's own store is left alone. JOBS bounds the maker, as ever.
import { spawn } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { fileURLToPath } from 'node:url'
import { parseArgs } from 'node:util'
import { choose, output } from '../content/recipe.mjs'
import { firstNeeds } from '../server/serve.mjs'

const { values: options, positionals: words } = parseArgs({ allowPositionals: true, options: { 'one-store': { type: 'boolean' } } })

/** { name, pack } each. The games of a family's recipe are told apart by their places. */
async function gamesOf(recipe) {
  const targets = await recipe.manifest(), name = recipe.path.replace(/^games\/|\.mjs$/g, '')
  return targets.filter(({ place }) => place).map(({ place, offers }) =>
    ({ name: targets.length > 1 ? `${name} (${place})` : name, pack: offers[0] }))
}

/** Answers its address. It ends when we do. */
async function startServer(store) {
  const server = spawn(process.execPath, [fileURLToPath(new URL('../server/serve.mjs', import.meta.url)), '--port', '0', '--end-with-stdin'],
    { env: { ...process.env, CONTENT_STORE: store }, stdio: ['pipe', 'pipe', 'inherit'] })
  for await (const line of createInterface(server.stdout)) return line.split(' ').at(-1)
  throw new Error('The server doesn\'t start')
}

async function fetched(address) {
  const start = performance.now(), reply = await fetch(address), { byteLength } = await reply.arrayBuffer()
  if (!reply.ok) throw new Error(`${address} answers ${reply.status}`)
  return { seconds: (performance.now() - start) / 1000, megabytes: byteLength / 1e6 }
}

const games = (await Promise.all(choose(words).filter(recipe => recipe.isGame).map(gamesOf))).flat()
if (!games.length) throw new Error('That names no game')

const store = mkdtempSync(join(tmpdir(), 'store-')), emptyStore = () => rmSync(store, { recursive: true, force: true, maxRetries: 3 })
process.on('exit', emptyStore).on('SIGINT', () => process.exit(130))
const server = await startServer(store)
for (const pack of firstNeeds) await fetched(`${server}/${pack}`)   // the app has these before its menu opens

const line = ({ seconds, megabytes, name }) => `${seconds.toFixed(1).padStart(6)} s ${megabytes.toFixed(1).padStart(5)} MB  ${name}`
for (const [i, game] of games.entries()) {
  if (!i || !options['one-store']) emptyStore()
  rmSync(join(output, 'host', game.pack), { force: true })
  console.log(line(Object.assign(game, await fetched(`${server}/${game.pack}`))))
}

games.sort((a, b) => b.seconds - a.seconds)
const median = (games[games.length >> 1].seconds + games[(games.length - 1) >> 1].seconds) / 2
const under = limit => `${games.filter(({ seconds }) => seconds < limit).length} under ${limit} s`
console.log(['', 'The slowest:', ...games.slice(0, 5).map(line), ''].join('\n'))
console.log(`${games.length} games: median ${median.toFixed(1)} s, ${under(5)}, ${under(10)}`)
process.exit()
