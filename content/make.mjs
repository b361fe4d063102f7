// Makes the app's pictures, sounds, texts and data from the recipes:  node content/make.mjs [part of a recipe's path ...]
//
//   content/app/*.mjs            -> build/content/package/   what the app is installed with
//   content/packs/*.mjs          -> build/content/host/      packs that all children of a theme download
//   content/games/<theme>/*.mjs  -> build/content/host/      one pack for each game
//
// A recipe's default export is { files: lang => ({ 'name.png': thing, ... }) }, called once for Korean and once for English.
// A recipe for several packs is a list of these.
// A thing is plain data; `by` names the module of the kit whose make(thing, name) turns it into files: { name: bytes }.
// What grows long moves into a module beside the recipe, as in bus.sounds.mjs, which bus.mjs imports.
// What has been made once is kept by its description, for all checkouts of a user, so only what differs is made again.
import { copyFileSync, existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { homedir } from 'node:os'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { hash, Workers } from './workers.mjs'
import { zip } from './kit/zip.mjs'

const here = dirname(fileURLToPath(import.meta.url))
const build = join(here, '..', 'build', 'content')

const languages = ['kr', 'en'].map((folder, i) => Object.assign((...texts) => texts[i], { toString: () => folder }))

async function main(only) {
  const start = Date.now()
  const kit = readdirSync(join(here, 'kit')).filter(f => f.endsWith('.mjs')).sort()
  const kitHash = hash(readFileSync(join(here, '..', 'package-lock.json')), ...kit.map(f => readFileSync(join(here, 'kit', f))))
  const memory = join(build, 'made.json')
  const made = existsSync(memory) ? JSON.parse(readFileSync(memory)) : {}
  const recipes = ['app', 'packs', 'games'].flatMap(folder => existsSync(join(here, folder))
    ? readdirSync(join(here, folder), { recursive: true }).filter(f => /^[^.]+\.mjs$/.test(basename(f))).map(f => join(folder, f)) : []).sort()

  for (const gone of Object.keys(made).filter(r => !recipes.includes(r))) {
    remove(made[gone].files)
    delete made[gone]
  }
  const workers = new Workers(process.env.CONTENT_STORE ?? join(homedir(), '.cache', 'mirel-bexa'))
  let failed = 0
  await Promise.all(recipes.filter(r => only.every(part => r.includes(part))).map(async recipe => {
    const stamp = hash(kitHash, ...written(recipe))
    if (made[recipe]?.stamp === stamp) return
    try {
      const files = await cook(recipe, workers)
      remove((made[recipe]?.files ?? []).filter(f => !files.includes(f)))
      made[recipe] = { stamp, files }
      console.log(`${recipe}: ${files.length} files`)
    } catch (error) {
      failed++
      console.error(`${recipe}: ${error.stack ?? error}`)
    }
  }))
  workers.end()
  mkdirSync(build, { recursive: true })
  writeFileSync(memory, JSON.stringify(made))
  console.log(`Content made in ${((Date.now() - start) / 1000).toFixed(1)} s: ${workers.count} things new, ${recipes.length} recipes${failed ? `, ${failed} FAILED` : ''}`)
  process.exitCode = failed ? 1 : 0
}

const remove = files => files.forEach(f => rmSync(join(build, f), { force: true }))

/** A recipe's text, with that of the modules beside it. */
function written(recipe) {
  const folder = dirname(join(here, recipe)), own = `${basename(recipe, '.mjs')}.`
  return readdirSync(folder).filter(f => f.startsWith(own)).sort().map(f => readFileSync(join(folder, f)))
}

/** Where a recipe's files go: into the package, or into a zip under a folder. */
function target(recipe, { pack, game }) {
  const [kind, theme] = recipe.split('/')
  if (kind === 'app') return { folder: () => '' }
  if (kind === 'packs') return { zip: pack, folder: () => '' }
  const name = `game${game[0]}_${game[1]}`
  return { zip: `mibe/${theme}/game/${name}.zip`, folder: lang => `${theme}/${lang}/${name}/` }
}

async function cook(recipe, workers) {
  const { default: dishes } = await import(pathToFileURL(join(here, recipe)))
  return (await Promise.all([dishes].flat().map(dish => cookOne(recipe, dish, workers)))).flat()
}

async function cookOne(recipe, dish, workers) {
  const { zip: archive, folder } = target(recipe, dish)
  const wanted = new Map()
  for (const lang of languages)
    for (const [name, thing] of Object.entries(dish.files(lang))) {
      const path = folder(lang) + name
      if (wanted.has(path) && JSON.stringify(wanted.get(path)) !== JSON.stringify(thing)) throw new Error(`${path} differs between the languages, but they share it`)
      wanted.set(path, thing)
    }

  const out = new Map()
  await Promise.all([...wanted].map(async ([path, thing]) => {
    if (!thing?.by) return out.set(path, Buffer.from(typeof thing === 'string' || Buffer.isBuffer(thing) ? thing : JSON.stringify(thing, null, 1)))
    const from = await workers.make(thing, basename(path))
      .catch(error => { throw new Error(`${path}: ${error.message}`) })
    for (const file of readdirSync(from)) out.set(join(dirname(path), file), join(from, file))
  }))

  const sorted = [...out].sort(([a], [b]) => a < b ? -1 : 1)
  const put = (file, body) => {
    const path = join(build, file)
    mkdirSync(dirname(path), { recursive: true })
    rmSync(path, { force: true })
    typeof body === 'string' ? copyFileSync(body, path) : writeFileSync(path, body)
    return file
  }
  if (!archive) return sorted.map(([path, body]) => put(join('package', path), body))
  return [put(join('host', archive), zip(sorted.map(([path, body]) => [path, typeof body === 'string' ? readFileSync(body) : body])))]
}

await main(process.argv.slice(2))
