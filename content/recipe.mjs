// From a recipe to its files in build/content:
//
//   content/app/*.mjs            -> package/   what the app is installed with
//   content/packs/*.mjs          -> host/      what the content host has for all children
//   content/games/<theme>/*.mjs  -> host/      one pack for each game
//
// A recipe's default export is a dish, or a list of dishes: { files: lang => ({ 'name.png': thing, ... }) }, called once
// for Korean and once for English. In packs/, a dish with `pack: 'path.zip'` is zipped; the files of any other lie on the
// host as they are, as thumbnails do.
// A thing is plain data; `by` names the module of the kit whose make(thing, name) turns it into files: { name: bytes }.
// What grows long moves into a module beside the recipe, as in bus.sounds.mjs, which bus.mjs imports.
import { randomUUID } from 'node:crypto'
import { mkdirSync, readFileSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { zip } from './kit/zip.mjs'
import { deepStampOf, filesIn, hash, stampOf } from './stamp.mjs'

const here = dirname(fileURLToPath(import.meta.url))
export const build = join(here, '..', 'build', 'content')

const languages = ['kr', 'en'].map((folder, i) => Object.assign((...texts) => texts[i], { toString: () => folder }))
const kitchen = stampOf(['recipe.mjs', ...filesIn(join(here, 'kit')).map(file => join('kit', file))])

export const recipes = () => ['app', 'packs', 'games'].flatMap(folder =>
  filesIn(join(here, folder)).filter(file => /^[^.]+\.mjs$/.test(basename(file))).map(file => new Recipe(join(folder, file))))

class Recipe {
  #dishes
  constructor(path) {
    this.path = path
    this.room = path.startsWith('app/') ? 'package' : 'host'
    this.stamp = hash(kitchen, deepStampOf(path))
  }

  /** For each dish, what it puts on the host: { path: version }. Nothing is made for that. */
  async offers() {
    return (this.#noted('offers') ?? this.#note('offers', { offers: (await this.#read()).map(dish => dish.offers()) })).offers
  }

  /** Makes a dish, unless its files lie there as it left them. Answers their paths. */
  async make(number, workers) {
    let note = this.#noted(number)
    if (!note || Object.entries(note.files).some(([file, mark]) => markOf(join(build, file)) !== mark)) {
      const files = await (await this.#read())[number].cook(workers)
      note = this.#note(number, { files: Object.fromEntries(files.map(([path, bytes]) => [join(this.room, path), put(join(this.room, path), bytes)])) })
    }
    return Object.keys(note.files)
  }

  #read() {
    return this.#dishes ??= import(pathToFileURL(join(here, this.path)))
      .then(module => [module.default].flat().map(dish => new Dish(this.path, dish)))
  }

  #noted(what) {
    try {
      const note = JSON.parse(readFileSync(join(build, 'notes', this.path, `${what}.json`)))
      return note.stamp === this.stamp ? note : undefined
    } catch { return undefined }
  }

  #note(what, note) {
    put(join('notes', this.path, `${what}.json`), JSON.stringify({ stamp: this.stamp, ...note }))
    return note
  }
}

class Dish {
  #things
  constructor(recipe, { pack, game, files }) {
    const [kind, theme] = recipe.split('/'), name = game && `game${game[0]}_${game[1]}`
    this.files = files
    this.isOffered = kind !== 'app'
    this.pack = name ? `mibe/${theme}/game/${name}.zip` : pack
    this.folder = lang => name ? `${theme}/${lang}/${name}/` : ''
  }

  /** [[path, thing], ...] of both languages. */
  things() {
    if (this.#things) return this.#things
    const all = new Map()
    for (const lang of languages)
      for (const [name, thing] of Object.entries(this.files(lang))) {
        const path = this.folder(lang) + name
        if (all.has(path) && JSON.stringify(all.get(path)) !== JSON.stringify(thing))
          throw new Error(`${path} differs between the languages, but they share it`)
        all.set(path, thing)
      }
    return this.#things = [...all]
  }

  /** A pack's version is what its version.dat says; all else is version 1. */
  offers() {
    if (!this.isOffered) return {}
    if (!this.pack) return Object.fromEntries(this.things().map(([path]) => [path, 1]))
    const [, version] = this.things().find(([path]) => basename(path) === 'version.dat') ?? []
    return { [this.pack]: parseInt(version) || 1 }
  }

  /** [[path, bytes], ...] */
  async cook(workers) {
    const made = await Promise.all(this.things().map(async ([path, thing]) => {
      if (!thing?.by) return [[path, Buffer.from(typeof thing === 'string' || Buffer.isBuffer(thing) ? thing : JSON.stringify(thing, null, 1))]]
      const from = await workers.make(thing, basename(path)).catch(error => { throw new Error(`${path}: ${error.message}`) })
      return readdirSync(from).map(file => [join(dirname(path), file), readFileSync(join(from, file))])
    }))
    const files = [...new Map(made.flat())].sort(([a], [b]) => a < b ? -1 : 1)
    return this.pack ? [[this.pack, zip(files)]] : files
  }
}

/** What tells a file from the one that was there before, or comes after. */
function markOf(path) {
  const stat = statSync(path, { throwIfNoEntry: false })
  return stat && `${stat.ino} ${stat.size} ${stat.mtimeMs}`
}

const unfinished = join(build, 'unfinished')

/** A file appears whole, or not at all: the server may be reading, another maker writing, and this one be killed. */
function put(file, bytes) {
  const aside = join(unfinished, randomUUID()), path = join(build, file)
  for (const folder of [unfinished, dirname(path)]) mkdirSync(folder, { recursive: true })
  writeFileSync(aside, bytes)
  const mark = markOf(aside)
  renameSync(aside, path)
  return mark
}

/** Clears a room of all but these files, and of what killed makers have left. */
export function sweep(room, wanted) {
  const isOld = path => statSync(path, { throwIfNoEntry: false })?.mtimeMs < Date.now() - 60_000
  const strays = filesIn(join(build, room)).map(file => join(room, file)).filter(file => !wanted.has(file)).map(file => join(build, file))
  for (const path of [...strays, ...filesIn(unfinished).map(file => join(unfinished, file)).filter(isOld)]) rmSync(path, { force: true })
}
