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
//   node content/make.mjs --offers         prints what the host can have, as JSON: { path: version }; makes nothing
//   node content/make.mjs --file PATH      makes this one of them
//   node content/make.mjs --rest           makes all of them, one thing at a time and with the lowest priority
//   --end-with-stdin                       ends when its input does, so with whoever started it
import { constants, setPriority } from 'node:os'
import { parseArgs } from 'node:util'
import { choose, recipes, sweep } from './recipe.mjs'
import { Store } from './store.mjs'
import { Workers, jobs } from './workers.mjs'

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { offers: { type: 'boolean' }, rest: { type: 'boolean' }, file: { type: 'string' }, 'end-with-stdin': { type: 'boolean' } },
})

function complain(text) {
  console.error(text)
  process.exitCode = 1
}

/** One recipe's fault doesn't stop the others. */
const tried = (recipe, work) => work.catch(error => complain(`${recipe.path}: ${error.stack ?? error}`) ?? [])

/** One after the other, so that the first are made while the last are read. */
async function* dishesOf(chosen) {
  for (const recipe of chosen)
    for (const [number, { offers }] of (await tried(recipe, recipe.card())).entries()) yield { recipe, number, offers }
}

async function listed(dishes) {
  const list = []
  for await (const dish of dishes) list.push(dish)
  return list
}

/** { place: drawing }. Only the `fresh` games are read, if they have changed; one that is broken keeps its last tile. */
async function tilesOf(games, fresh) {
  const cards = await Promise.all(games.map(game => !fresh.includes(game) ? game.lastCard() : game.card().catch(error => {
    console.warn(`${game.path} gives no tile: ${error.message}`)
    return game.lastCard()
  })))
  return Object.fromEntries(cards.flat().filter(({ tile }) => tile).map(({ place, tile }) => [place, tile]))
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

/** Answers the paths of their files. */
async function make(dishes, tiles) {
  const most = options.rest ? 1 : jobs, store = new Store(), workers = new Workers(store, most), endProgress = showProgress(workers), makers = new Map()
  if (options.file) workers.getReady()
  // A few dishes at a time keep the workers busy; all at once would fill the memory.
  await Promise.all(Array.from({ length: most + 2 }, async () => {
    for await (const { recipe, number } of dishes)
      for (const file of await tried(recipe, recipe.make(number, workers, recipe.showsTiles ? await tiles() : undefined))) {
        if (makers.has(file)) complain(`${file} is made by ${makers.get(file)} and by ${recipe.path}`)
        makers.set(file, recipe.path)
      }
  }))
  workers.end()
  endProgress()
  if (workers.finished && !options.file) store.tidy()   // not while a child waits for its game
  const outcome = process.exitCode ? 'FAILED' : workers.finished ? `made ${workers.finished} new things` : 'is ready'
  console.log(`Content ${outcome}: ${makers.size} files, ${process.uptime().toFixed(1)} s`)
  return new Set(makers.keys())
}

async function main() {
  const all = recipes(), hosted = all.filter(recipe => recipe.room === 'host')
  if (options.offers) {
    console.log = console.error   // a recipe may talk while it is read, but whoever asks reads only the answer
    return process.stdout.write(JSON.stringify(Object.assign({}, ...(await listed(dishesOf(hosted))).map(dish => dish.offers))))
  }
  if (options.file) {
    // Whoever has offered it before most likely still does: then no other recipe is looked at.
    const offersIt = ({ offers }) => Object.hasOwn(offers, options.file), likely = hosted.filter(recipe => recipe.lastCard().some(offersIt))
    const dish = (await listed(dishesOf(likely))).find(offersIt) ?? (await listed(dishesOf(hosted.filter(one => !likely.includes(one))))).find(offersIt)
    if (!dish) return complain(`No recipe makes ${options.file}`)
    process.exitCode = 0   // whatever is wrong with the other recipes
    return make([dish].values())
  }

  if (options.rest) {
    setPriority(constants.priority.PRIORITY_LOW)
    return make(dishesOf(hosted))
  }

  const chosen = choose(words, all), games = all.filter(recipe => recipe.isGame)
  const fresh = chosen.some(recipe => recipe.isGame) ? chosen : games
  const files = await make(dishesOf(chosen), () => tilesOf(games, fresh))
  for (const room of ['package', 'host'])
    if (!process.exitCode && all.every(recipe => recipe.room !== room || chosen.includes(recipe))) sweep(room, files)
}

if (options['end-with-stdin']) process.stdin.on('end', () => process.exit(1)).resume().unref()
await main().catch(error => complain(error.code ? error.stack : error.message))
