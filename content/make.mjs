// Makes the app's pictures, sounds, texts and data from the recipes, into build/content. Again, it makes only what changed.
//
//   node content/make.mjs                  everything
//   node content/make.mjs maze             only the recipes with this in their path: app, games/bexa, habit/eat; no other is read
//   node content/make.mjs app maze         both; of the games' tiles only the maze's is looked at anew
//
// JOBS bounds the processes that draw and speak.
//
// The server makes packs when they are first asked for. It says:
//
//   node content/make.mjs --offers         prints what the host can have, as JSON: { path: version }; makes nothing. The version
//                                          is null where it takes a moment to work out
//   node content/make.mjs --version PATH   prints it for this one of them
//   node content/make.mjs --file PATH      makes this one of them
//   --gently                               does so beside a game: one thing at a time, and with the lowest priority
//   node content/make.mjs --rest           makes all of them, gently. It ends with status 3 where room on the disk gets short, and with 4
//                                          when a new process shall go on: each thing leaves some memory occupied
//   --end-with-stdin                       ends when its input does, so with whoever started it
import { mkdirSync, statfsSync } from 'node:fs'
import { constants, setPriority } from 'node:os'
import { basename } from 'node:path'
import { parseArgs } from 'node:util'
import { choose, clearUnfinished, output, recipes, sweep } from './recipe.mjs'
import { Store } from './store.mjs'
import { Workers, jobs } from './workers.mjs'

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    offers: { type: 'boolean' }, rest: { type: 'boolean' }, gently: { type: 'boolean' }, 'end-with-stdin': { type: 'boolean' },
    version: { type: 'string' }, file: { type: 'string' },
  },
})

const isGentle = options.gently || options.rest
if (isGentle) setPriority(constants.priority.PRIORITY_LOW)

function complain(text) {
  console.error(text)
  process.exitCode = 1
}

/** One recipe's fault doesn't stop the others. */
const tried = (recipe, work) => work.catch(error => complain(`${recipe.path}: ${error.stack ?? error}`) ?? [])

/** One after the other, so that the first are made while the last are read. */
async function* targetsOf(chosen) {
  for (const recipe of chosen)
    for (const [number, { offers }] of (await tried(recipe, recipe.manifest())).entries()) yield { recipe, number, offers }
}

async function listed(targets) {
  const list = []
  for await (const target of targets) list.push(target)
  return list
}

/** { place: drawing }. Only the `fresh` games are read, if they have changed; one that is broken keeps its last tile. */
async function tilesOf(games, fresh) {
  const manifests = await Promise.all(games.map(game => !fresh.includes(game) ? game.lastManifest() : game.manifest().catch(error => {
    console.warn(`${game.path} gives no tile: ${error.message}`)
    return game.lastManifest()
  })))
  return Object.fromEntries(manifests.flat().filter(({ tile }) => tile).map(({ place, tile }) => [place, tile]))
}

/** On a terminal one line that moves, elsewhere a line now and then. Answers how to end it. */
function showProgress(workers) {
  const { stdout } = process, wipe = '\r\x1b[K'
  const timer = setInterval(() => {
    const line = `Drawing, speaking and composing: ${workers.finished} of ${workers.ordered} things`
    if (workers.ordered) stdout.write(stdout.isTTY ? wipe + line : `${line}\n`)
  }, stdout.isTTY ? 100 : 10_000)
  return () => {
    clearInterval(timer)
    if (stdout.isTTY) stdout.write(wipe)
  }
}

const gigabyte = 2 ** 30, noRoom = 3, notAll = 4, thingsPerProcess = 200, store = new Store()

const isShortOfRoom = place => {
  const { bavail, bsize } = statfsSync(place)
  return bavail * bsize < 4 * gigabyte
}

/**
 * The small pictures that the shop shows come first: a child sees a page of them at once. Then it taps the first tiles first. A pack's name
 * tells its place: game3_1 is the second on shelf 3, and 302 the second photo frame there.
 */
function placeOf({ offers: [file = ''] }) {
  if (!file.endsWith('.zip')) return 0
  const [, shelf = 0, place = 0] = basename(file).match(/(?:(\d)[_0])?(\d+)\D*$/) ?? []
  return +`${place}.${shelf}`
}
const firstTilesFirst = targets => targets.sort((a, b) => placeOf(a) - placeOf(b))

/** Packs that nobody has asked for are made only while the disk has plenty of room. Where it hasn't, the store is emptied first. */
async function* missingWhileThereIsRoom(targets) {
  mkdirSync(store.folder, { recursive: true })
  const isFull = () => [output, store.folder].some(isShortOfRoom)
  for await (const target of targets) {
    if (target.recipe.isBuilt(target.number)) continue
    if (isFull()) store.trim(0)
    if (isFull()) return process.exitCode = noRoom
    yield target
  }
}

/** Answers the paths of their files. */
async function build(targets, tiles) {
  const most = isGentle ? 1 : jobs, workers = new Workers(store, most), endProgress = showProgress(workers), makers = new Map()
  clearUnfinished()
  if (options.file) workers.getReady()
  // A few targets at a time keep the workers busy; all at once would fill the memory.
  await Promise.all(Array.from({ length: isGentle ? 1 : most + 2 }, async () => {
    for await (const { recipe, number } of targets) {
      for (const file of await tried(recipe, recipe.build(number, workers, recipe.showsTiles ? await tiles() : undefined))) {
        if (makers.has(file)) complain(`${file} is made by ${makers.get(file)} and by ${recipe.path}`)
        makers.set(file, recipe.path)
      }
      if (!options.rest) continue
      globalThis.gc?.()   // else the heap grows far beyond its need, beside a game that needs memory, too
      if (workers.finished >= thingsPerProcess) return process.exitCode = notAll
    }
  }))
  workers.end()
  endProgress()
  if (workers.finished && !options.file) store.tidy(options.rest ? gigabyte : 8 * gigabyte)   // not while a child waits for its game
  const outcome = process.exitCode === 1 ? 'FAILED' : workers.finished ? `made ${workers.finished} new things` : 'is ready'
  console.log(`Content ${outcome}: ${makers.size} files, ${process.uptime().toFixed(1)} s`)
  return new Set(makers.keys())
}

/** The target with this file. Whoever has offered it before most likely still does, and is looked at first. */
async function targetWith(file, hosted) {
  const offersIt = ({ offers }) => offers.includes(file), likely = hosted.filter(recipe => recipe.lastManifest().some(offersIt))
  for await (const target of targetsOf(new Set([...likely, ...hosted]))) {
    if (!offersIt(target)) continue
    process.exitCode = 0   // whatever is wrong with the other recipes
    return target
  }
  throw new Error(`No recipe makes ${file}`)
}

/** Whoever asks reads only the answer: a recipe may talk while it is read. */
async function answer(work) {
  console.log = console.error
  process.stdout.write(JSON.stringify(await work()))
}

async function main() {
  const all = recipes(), hosted = all.filter(recipe => recipe.folder === 'host')
  if (options.offers) return answer(async () => {
    const targets = await listed(targetsOf(hosted))
    process.exitCode = 0   // a broken recipe is missing, and its fault has been told
    return Object.fromEntries(targets.flatMap(({ recipe, number, offers }) => offers.map(path => [path, recipe.version(number) ?? null])))
  })
  if (options.version) return answer(async () => {
    const { recipe, number } = await targetWith(options.version, hosted)
    return recipe.version(number) ?? recipe.workOutVersion(number)
  })
  if (options.file) return build([await targetWith(options.file, hosted)].values())
  if (options.rest) return build(missingWhileThereIsRoom(firstTilesFirst(await listed(targetsOf(hosted)))))

  const chosen = choose(words, all), games = all.filter(recipe => recipe.isGame)
  const fresh = chosen.some(recipe => recipe.isGame) ? chosen : games
  const files = await build(targetsOf(chosen), () => tilesOf(games, fresh))
  for (const folder of ['package', 'host'])
    if (!process.exitCode && all.every(recipe => recipe.folder !== folder || chosen.includes(recipe))) sweep(folder, files)
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(128 + constants.signals[signal]))
if (options['end-with-stdin']) {
  process.stdin.on('end', () => process.exit(1)).resume().unref()
  process.stdout.on('error', () => process.exit(1))   // nobody listens any more
}
await main().catch(error => complain(error.code ? error.stack : error.message))
