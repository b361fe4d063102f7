// From a recipe to its files in build/content:
//
//   content/app/*.mjs                    -> package/   what the app is installed with
//   content/packs/*.mjs                  -> host/      what the content host has for all children
//   content/games/<theme>/<shelf>/*.mjs  -> host/      a pack for each game
//   content/stories/<theme>/*.mjs        -> host/      a pack for each story
//
// A recipe exports a target, or a list of them. Its `files: lang => ({ 'name.png': thing, ... })` are called for either language.
// A thing is plain data; `by` names the module of the kit whose make(thing, name) turns it into files: { name: bytes }.
// A module with a second dot in its name, as bus.sounds.mjs, or without a default export is no recipe.
import { randomUUID } from 'node:crypto'
import { closeSync, mkdirSync, openSync, readFileSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { basename, dirname, join, relative, resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { itsVersion } from './kit/formats/version.mjs'
import { zip } from './kit/formats/zip.mjs'
import { folder as recordings, linesOf, placeOf, withRecordings } from './kit/sound/recordings.mjs'
import { deepStampOf, filesIn, hash, stampOf, stampOfThing, stampOfUse } from './stamp.mjs'

const here = dirname(fileURLToPath(import.meta.url))
export const output = join(here, '..', 'build', 'content')

const languages = ['kr', 'en'].map((folder, i) => Object.assign((...texts) => texts[i], { toString: () => folder }))

export const recipes = () => ['app', 'packs', 'games', 'stories'].flatMap(folder =>
  filesIn(join(here, folder)).filter(file => /^[^.]+\.mjs$/.test(basename(file))).map(file => new Recipe(join(folder, file))))

/**
 * The recipes that these words name: by their file, as the shell completes it, or by a part of their path
 * (app, games/bexa, habit/eat, maze). Without words, all.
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

/** { recipe: stamp }. To read all sources for that would slow every start of the app: so they are cached until any source is touched. */
function stampsOfAll() {
  const sources = hash(filesIn(here).map(file => `${file} ${markOf(join(here, file))}`).join('\n')), noted = noteAt('stamps.json')
  if (noted?.sources === sources) return noted.stamps
  const toolchain = stampOf(['recipe.mjs', ...filesIn(join(here, 'kit')).map(file => join('kit', file))])
  const stamps = Object.fromEntries(recipes().map(({ path }) => [path, hash(toolchain, deepStampOf(path))]))
  put(join('notes', 'stamps.json'), JSON.stringify({ sources, stamps }))
  return stamps
}

function noteAt(path) {
  try { return JSON.parse(readFileSync(join(output, 'notes', path))) } catch { return undefined }
}

class Recipe {
  static #stamps
  #targets
  constructor(path) {
    this.path = path
    this.folder = path.startsWith('app/') ? 'package' : 'host'
    this.isGame = path.startsWith('games/')
    this.showsTiles = path === 'app/tiles.mjs'
  }

  get stamp() { return (Recipe.#stamps ??= stampsOfAll())[this.path] }

  /**
   * For each target, what it puts on the host, `offers: [path, ...]`, and a game's `place` and `tile`. Nothing is built for that,
   * and the recipe is read only if it has changed.
   */
  async manifest() {
    return (this.#noted('manifest') ?? this.#note('manifest', { targets: (await this.#read()).map(target => target.manifest()) })).targets
  }

  /** As it was when the recipe was last read, if ever. */
  lastManifest() { return this.#lastNote('manifest')?.targets ?? [] }

  /** What the version.dat of a target's pack says. Undefined if the recipe has changed since it was made: `workOutVersion` tells it then. */
  version(number) { return this.#noted(number)?.version }
  async workOutVersion(number) { return versionIn((await this.#read())[number].inputs()) }

  /** Builds a target, unless its files lie there as it left them and would be the same again. Answers their paths. */
  async build(number, workers, tiles) {
    const tileStamp = tiles && hash(...Object.entries(tiles).flat())
    let note = this.#noted(number)
    if (!note || note.tileStamp !== tileStamp || !lieThere(note.files)) {
      const target = (await this.#read())[number], inputs = target.inputs(tiles), last = this.#lastNote(number)
      const content = hash(packing(), stampOfAll(inputs)), isSame = last?.content === content && lieThere(last.files)
      const files = isSame ? last.files : await this.#make(target, workers, inputs)
      const heard = marksOf(recordings, inputs.flatMap(({ lines }) => lines.map(placeOf)))
      note = this.#note(number, { tileStamp, content, version: versionIn(inputs), recordings: heard, files })
    }
    return Object.keys(note.files)
  }

  /** All that is said, as voice() hands it on. */
  async lines() { return (await this.#read()).flatMap(target => target.inputs()).flatMap(({ lines }) => lines) }

  /** Of the lines that it was last built with, the recordings that weren't there: a machine speaks those. */
  unrecorded() {
    const wanted = this.lastManifest().flatMap((_, number) => Object.entries(this.#lastNote(number)?.recordings ?? {}))
    return wanted.filter(([, mark]) => !mark).map(([place]) => place)
  }

  /** Whether `build` has nothing to do. */
  isBuilt(number) { return lieThere(this.#noted(number)?.files) }

  /** Where the disk is nearly full, another maker may empty the store before all has been read: what has gone is made again. */
  async #make(target, workers, inputs, tries = 5) {
    try {
      return this.#put(await target.build(workers, inputs))
    } catch (error) {
      if (error.code !== 'ENOENT' || !tries) throw error
      return this.#make(target, workers, inputs, tries - 1)
    }
  }

  /** { path: mark }, as markOf() answers it. */
  #put(files) {
    return Object.fromEntries(files.map(([name, read]) => {
      const path = join(this.folder, name)
      return [path, put(path, read())]
    }))
  }

  #read() {
    return this.#targets ??= import(pathToFileURL(join(here, this.path)))
      .then(module => [module.default ?? []].flat(9).map(target => new Target(this.path, target)))
  }

  #lastNote(what) { return noteAt(join(this.path, `${what}.json`)) }

  #noted(what) {
    const note = this.#lastNote(what)
    return note?.stamp === this.stamp && stillHas(recordings, note.recordings ?? {}) ? note : undefined
  }

  #note(what, note) {
    put(join('notes', this.path, `${what}.json`), JSON.stringify({ stamp: this.stamp, ...note }))
    return note
  }
}

/** A game's title is said as the menu fades. Two seconds later the narrator begins, whatever the language, and isn't talked over. */
const titleSeconds = 1.95

const versionIn = inputs => parseInt(inputs.find(({ path }) => basename(path) === 'version.dat')?.thing) || 1
const versionOf = inputs => parseInt(stampOfAll(inputs).slice(0, 7), 16)
const packing = () => stampOfUse('kit/formats/zip.mjs', 'zip')
const stampOfAll = inputs => hash(...inputs.flatMap(({ path, stamp }) => [path, stamp]))

/** A sound or a picture is the same by any name, and made once. Not so a sheet or a skeleton, whose files name each other. */
const commonName = path => basename(path).replace(/.*(?=\.(mp3|wav|jpg|png)$)/, 'it')
const bytesOf = plain => Buffer.from(typeof plain === 'string' || Buffer.isBuffer(plain) ? plain : JSON.stringify(plain, null, 1))

class Target {
  constructor(recipe, { pack, game, tile, files }) {
    const [kind, theme] = recipe.split('/'), name = game && `game${game[0]}_${game[1]}`
    if (typeof files !== 'function') throw new Error('A target needs `files: lang => ({ ... })`')
    if (game && !['mirel', 'bexa'].includes(theme)) throw new Error('A game\'s recipe lies below games/mirel or games/bexa')
    Object.assign(this, { tile, files })
    this.isOffered = kind !== 'app'
    this.place = game && [theme, ...game].join('/')
    this.pack = name ? `mibe/${theme}/game/${name}.zip` : pack
    this.prefix = lang => name ? `${theme}/${lang}/${name}/` : ''
  }

  /** { path: thing } of both languages. */
  #things(tiles) {
    const all = new Map()
    for (const lang of languages) {
      const files = { ...(this.place && { 'version.dat': itsVersion }), ...this.files(lang, tiles) }
      for (const [name, written] of Object.entries(files)) {
        const path = this.prefix(lang) + name, isTitle = written?.by === 'speech' && /\/game\d_\d+\/title\.mp3$/.test(path)
        const thing = isTitle ? { ...written, seconds: written.seconds ?? titleSeconds } : written
        if (thing === undefined) throw new Error(`${path} is undefined`)
        if (all.has(path) && JSON.stringify(all.get(path)) !== JSON.stringify(thing))
          throw new Error(`${path} differs between the languages, but they share it`)
        if (`${lang}` === 'en' && !all.has(path)) refuseKorean(path, thing)
        all.set(path, thing)
      }
    }
    return all
  }

  /** Each file with the thing that it is made from, and a stamp that changes with it. */
  inputs(tiles) {
    const all = [...this.#things(tiles)], isVersion = ([, thing]) => thing === itsVersion
    const files = all.filter(one => !isVersion(one)).map(([path, written]) => {
      const thing = withRecordings(written, path)
      return { path, thing, lines: linesOf(written), stamp: thing.by ? stampOfThing(thing, commonName(path)) : hash(bytesOf(thing)) }
    })
    const folderOf = path => dirname(path).replace(/\/(kr|en)(?=\/|$)/, '')
    const versions = all.filter(isVersion).map(([path]) => {
      const number = versionOf(files.filter(file => folderOf(file.path).startsWith(folderOf(path))))
      return { path, thing: `${number}`, lines: [], stamp: `${number}` }
    })
    return [...versions, ...files]
  }

  /** A game's files aren't drawn for this. */
  manifest() {
    const offers = !this.isOffered ? [] : this.pack ? [this.pack] : [...this.#things().keys()]
    return { offers, place: this.place, tile: this.tile && [this.tile].flat(9).join('') }
  }

  /** [[path, () => its bytes, or a generator of pieces of them], ...]. They are read only when they are written, as a pack may be large. */
  async build(workers, inputs) {
    const made = await Promise.all(inputs.map(async ({ path, thing, stamp }) => {
      if (!thing?.by) return [[path, () => bytesOf(thing)]]
      const name = commonName(path), from = await workers.make(thing, name, stamp).catch(error => { throw new Error(`${path}: ${error.message}`) })
      return readdirSync(from).map(file => [file === name ? path : join(dirname(path), file), () => readFileSync(join(from, file))])
    }))
    const files = [...new Map(made.flat())].sort(([a], [b]) => a < b ? -1 : 1)
    return this.pack ? [[this.pack, () => zip(files)]] : files
  }
}

/** A child who plays in English is told nothing in Korean, unless Korean is what a voice teaches. */
function refuseKorean(path, thing) {
  if (thing?.isLesson || Buffer.isBuffer(thing)) return
  const [korean] = JSON.stringify(thing?.by ? [thing, ...linesOf(thing)].map(({ text }) => text) : thing)?.match(/\p{Script=Hangul}[^"]{0,30}/u) ?? []
  if (korean) throw new Error(`${path} is English, but says "${korean}"`)
}

/** Changes with each new version of a file, and is had without reading it. */
function markOf(path) {
  const stat = statSync(path, { throwIfNoEntry: false })
  return stat && `${stat.ino} ${stat.size} ${stat.mtimeMs}`
}

const marksOf = (folder, paths) => Object.fromEntries(paths.map(path => [path, markOf(join(folder, path)) ?? null]))
const stillHas = (folder, marks) => Object.entries(marks).every(([path, mark]) => (markOf(join(folder, path)) ?? null) === mark)
const lieThere = files => !!files && stillHas(output, files)

const unfinished = join(output, 'unfinished')

/** A file appears whole, or not at all: the server may be reading, another maker writing, and this one be killed. */
function put(file, content) {
  const aside = join(unfinished, randomUUID()), path = join(output, file)
  for (const folder of [unfinished, dirname(path)]) mkdirSync(folder, { recursive: true })
  const unfinishedFile = openSync(aside, 'w')
  try {
    for (const piece of content.next ? content : [content]) writeFileSync(unfinishedFile, piece)
    const mark = markOf(aside)
    renameSync(aside, path)
    return mark
  } finally {
    closeSync(unfinishedFile)
    rmSync(aside, { force: true })   // where the disk is full
  }
}

/** Clears away what killed makers have left. */
export function clearUnfinished() {
  const isOld = path => statSync(path, { throwIfNoEntry: false })?.mtimeMs < Date.now() - 60_000
  filesIn(unfinished).map(file => join(unfinished, file)).filter(isOld).forEach(path => rmSync(path, { force: true }))
}

/** Clears a folder of all but these files. */
export const sweep = (folder, wanted) => filesIn(join(output, folder)).map(file => join(folder, file)).filter(file => !wanted.has(file))
  .forEach(file => rmSync(join(output, file), { force: true }))
