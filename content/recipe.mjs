// From a recipe to its files in build/content:
//
//   content/app/*.mjs                    -> package/   what the app is installed with
//   content/packs/*.mjs                  -> host/      what the content host has for all children
//   content/games/<theme>/<shelf>/*.mjs  -> host/      a pack for each game
//   content/stories/<theme>/*.mjs        -> host/      a pack for each story
//
// A recipe's default export is a dish, or a list of dishes: { files: lang => ({ 'name.png': thing, ... }) }, called once
// for Korean and once for English. A game's dish also has `game: [category, index]`, its `tile`, and perhaps a `version`.
// In packs/, a dish with `pack: 'path.zip'` is zipped; the files of any other lie on the host as they are, as thumbnails do.
// A thing is plain data; `by` names the module of the kit whose make(thing, name) turns it into files: { name: bytes }.
// What grows long moves into a module beside the recipe, as in bus.sounds.mjs, which bus.mjs imports.
// Such a module, with a second dot in its name or without a default export, is no recipe.
import { randomUUID } from 'node:crypto'
import { closeSync, mkdirSync, openSync, readFileSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { basename, dirname, join, relative, resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { zip } from './kit/formats/zip.mjs'
import { deepStampOf, filesIn, hash, stampOf } from './stamp.mjs'

const here = dirname(fileURLToPath(import.meta.url))
export const build = join(here, '..', 'build', 'content')

const languages = ['kr', 'en'].map((folder, i) => Object.assign((...texts) => texts[i], { toString: () => folder }))

export const recipes = () => ['app', 'packs', 'games', 'stories'].flatMap(folder =>
  filesIn(join(here, folder)).filter(file => /^[^.]+\.mjs$/.test(basename(file))).map(file => new Recipe(join(folder, file))))

/**
 * The recipes that these words name: by their file, as the shell completes it, or by a part of their path
 * (app, games/bexa, habit/eat, maze). No words name all.
 */
export function choose(words, all = recipes()) {
  const plain = path => path.replace(/(\.[^/]*|\/)$/, '')
  return !words.length ? all : [...new Set(words.flatMap(word => {
    const starts = [plain(word), plain(relative(here, resolve(word)))]
    const below = all.filter(({ path }) => starts.some(start => `${plain(path)}/`.startsWith(`${start}/`)))
    const found = below.length ? below : all.filter(({ path }) => `/${plain(path)}/`.includes(`/${plain(word)}/`))
    if (!found.length) throw new Error(`No recipe has ${word} in its path`)
    return found
  }))]
}

/** { recipe: stamp }. To read all sources for that would slow every start of the app: so they are noted, until any source is touched. */
function stampsOfAll() {
  const sources = hash(filesIn(here).map(file => `${file} ${markOf(join(here, file))}`).join('\n')), noted = noteAt('stamps.json')
  if (noted?.sources === sources) return noted.stamps
  const kitchen = stampOf(['recipe.mjs', ...filesIn(join(here, 'kit')).map(file => join('kit', file))])
  const stamps = Object.fromEntries(recipes().map(({ path }) => [path, hash(kitchen, deepStampOf(path))]))
  put(join('notes', 'stamps.json'), JSON.stringify({ sources, stamps }))
  return stamps
}

function noteAt(path) {
  try { return JSON.parse(readFileSync(join(build, 'notes', path))) } catch { return undefined }
}

class Recipe {
  static #stamps
  #dishes
  constructor(path) {
    this.path = path
    this.room = path.startsWith('app/') ? 'package' : 'host'
    this.isGame = path.startsWith('games/')
    this.showsTiles = path === 'app/tiles.mjs'
  }

  get stamp() { return (Recipe.#stamps ??= stampsOfAll())[this.path] }

  /**
   * For each dish, what it puts on the host, `offers: { path: version }`, and a game's `place` and `tile`. Nothing is made
   * for that, and the recipe is read only if it has changed.
   */
  async card() {
    return (this.#noted('card') ?? this.#note('card', { dishes: (await this.#read()).map(dish => dish.card()) })).dishes
  }

  /** As it was when the recipe was last read, if ever. */
  lastCard() { return this.#lastNote('card')?.dishes ?? [] }

  /** Makes a dish, unless its files lie there as it left them. Answers their paths. */
  async make(number, workers, tiles) {
    const given = tiles && hash(...Object.entries(tiles).flat())
    let note = this.#noted(number)
    if (!note || note.given !== given || Object.entries(note.files).some(([file, mark]) => markOf(join(build, file)) !== mark)) {
      const files = (await (await this.#read())[number].cook(workers, tiles)).map(([path, bytes]) => [join(this.room, path), bytes])
      note = this.#note(number, { given, files: Object.fromEntries(files.map(([path, bytes]) => [path, put(path, bytes)])) })
    }
    return Object.keys(note.files)
  }

  #read() {
    return this.#dishes ??= import(pathToFileURL(join(here, this.path)))
      .then(module => [module.default ?? []].flat(9).map(dish => new Dish(this.path, dish)))
  }

  #lastNote(what) { return noteAt(join(this.path, `${what}.json`)) }

  #noted(what) {
    const note = this.#lastNote(what)
    return note?.stamp === this.stamp ? note : undefined
  }

  #note(what, note) {
    put(join('notes', this.path, `${what}.json`), JSON.stringify({ stamp: this.stamp, ...note }))
    return note
  }
}

/** A game's title is said as the menu fades. Two seconds later the narrator begins, whatever the language, and isn't talked over. */
const titleSeconds = 1.95

/** The version of all games, raised when what they share has changed, in the kit or in the app. One may be ahead. */
export const newest = 11

class Dish {
  constructor(recipe, { pack, game, tile, version = newest, files }) {
    const [kind, theme] = recipe.split('/'), name = game && `game${game[0]}_${game[1]}`
    if (typeof files !== 'function') throw new Error('A dish needs `files: lang => ({ ... })`')
    if (game && !['mirel', 'bexa'].includes(theme)) throw new Error('A game\'s recipe lies below games/mirel or games/bexa')
    Object.assign(this, { tile, version, files })
    this.isOffered = kind !== 'app'
    this.place = game && [theme, ...game].join('/')
    this.pack = name ? `mibe/${theme}/game/${name}.zip` : pack
    this.folder = lang => name ? `${theme}/${lang}/${name}/` : ''
  }

  /** [[path, thing], ...] of both languages. */
  things(tiles) {
    const all = new Map()
    for (const lang of languages) {
      const files = { ...(this.place && { 'version.dat': `${this.version}` }), ...this.files(lang, tiles) }
      const title = this.place && files['title.mp3']
      if (title?.by === 'speech') files['title.mp3'] = { ...title, seconds: title.seconds ?? titleSeconds }
      if (this.place && +files['version.dat'] !== this.version) throw new Error('A game tells its `version` beside its `tile`, not in its files')
      for (const [name, thing] of Object.entries(files)) {
        const path = this.folder(lang) + name
        if (thing === undefined) throw new Error(`${path} is undefined`)
        if (all.has(path) && JSON.stringify(all.get(path)) !== JSON.stringify(thing))
          throw new Error(`${path} differs between the languages, but they share it`)
        if (`${lang}` === 'en' && !all.has(path)) refuseKorean(path, thing)
        all.set(path, thing)
      }
    }
    return [...all]
  }

  /** A game's files aren't drawn for this. Another pack's version is what its version.dat says; all else is version 1. */
  card() {
    if (this.place) return { offers: { [this.pack]: this.version }, place: this.place, tile: this.tile && [this.tile].flat(9).join('') }
    if (!this.isOffered) return { offers: {} }
    if (!this.pack) return { offers: Object.fromEntries(this.things().map(([path]) => [path, 1])) }
    const [, version] = this.things().find(([path]) => basename(path) === 'version.dat') ?? []
    return { offers: { [this.pack]: parseInt(version) || 1 } }
  }

  /** [[path, bytes, or pieces of them], ...] */
  async cook(workers, tiles) {
    const made = await Promise.all(this.things(tiles).map(async ([path, thing]) => {
      if (!thing?.by) return [[path, Buffer.from(typeof thing === 'string' || Buffer.isBuffer(thing) ? thing : JSON.stringify(thing, null, 1))]]
      // A sound or a picture is the same by any name, and made once. The files of a sheet or a skeleton name each other.
      const name = basename(path).replace(/.*(?=\.(mp3|wav|jpg|png)$)/, 'it')
      const from = await workers.make(thing, name).catch(error => { throw new Error(`${path}: ${error.message}`) })
      return readdirSync(from).map(file => [file === name ? path : join(dirname(path), file), readFileSync(join(from, file))])
    }))
    const files = [...new Map(made.flat())].sort(([a], [b]) => a < b ? -1 : 1)
    return this.pack ? [[this.pack, zip(files)]] : files
  }
}

/** A child who plays in English is told nothing in Korean, unless Korean is what a voice teaches. */
function refuseKorean(path, thing) {
  if (thing?.isLesson || Buffer.isBuffer(thing)) return
  const [korean] = JSON.stringify(thing?.by ? thing.text : thing)?.match(/\p{Script=Hangul}[^"]{0,30}/u) ?? []
  if (korean) throw new Error(`${path} is English, but says "${korean}"`)
}

/** What tells a file from the one that was there before, or comes after. */
function markOf(path) {
  const stat = statSync(path, { throwIfNoEntry: false })
  return stat && `${stat.ino} ${stat.size} ${stat.mtimeMs}`
}

const unfinished = join(build, 'unfinished')

/** A file appears whole, or not at all: the server may be reading, another maker writing, and this one be killed. */
function put(file, content) {
  const aside = join(unfinished, randomUUID()), path = join(build, file)
  for (const folder of [unfinished, dirname(path)]) mkdirSync(folder, { recursive: true })
  const unfinishedFile = openSync(aside, 'w')
  for (const piece of [content].flat()) writeFileSync(unfinishedFile, piece)
  closeSync(unfinishedFile)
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
