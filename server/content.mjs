// What the content host has: the files in its folder, and those that its maker would put there.
// The maker is a program of its own; the head of content/make.mjs tells what is said to it.
import { spawn } from 'node:child_process'
import { readdirSync, statSync } from 'node:fs'
import { readFile, readdir } from 'node:fs/promises'
import { basename, dirname, join } from 'node:path'
import { packVersion } from './pack.mjs'

/** What tells a file from the one that was there before. */
function markOf(path) {
  const stat = statSync(path, { throwIfNoEntry: false })
  return stat && `${path} ${stat.ino} ${stat.size} ${stat.mtimeMs}`
}

const marksIn = folder => readdirSync(folder, { withFileTypes: true })
  .filter(({ name }) => name !== 'node_modules')
  .map(entry => (entry.isDirectory() ? marksIn : markOf)(join(folder, entry.name)))
  .join('\n')

export class Content {
  #running = new Map()
  #known = {}

  /** Without a maker, the folder is all there is. */
  constructor(folder, maker) {
    this.folder = folder
    this.maker = maker
  }

  /** Afterwards the file lies in the folder as its recipe has it now, if it has one. */
  async make(path) {
    if (!(await this.#offers()).has(path)) return
    const { made } = this.#known, mark = () => markOf(join(this.folder, path))
    if (made.has(mark())) return
    const { failed } = await this.#run('--file', path)
    if (failed) throw new Error(`${path} can't be made.`)
    if (mark()) made.add(mark())
  }

  /** One after the other. What fails is tried again when it is asked for. */
  async makeAhead(paths) {
    for (const path of paths) await this.make(path).catch(() => {})
  }

  async read(path) {
    await this.make(path)
    return readFile(join(this.folder, path))
  }

  /** 0 when there is no such pack. Nothing is made for this, nor for a list. */
  async version(path) {
    return (await this.#offers()).get(path) ?? packVersion(join(this.folder, path))
  }

  async list(folder) {
    const offered = [...(await this.#offers()).keys()].filter(path => dirname(path) === folder).map(path => basename(path))
    return [...new Set([...offered, ...await readdir(join(this.folder, folder)).catch(() => [])])]
  }

  /** What the maker has said and made holds until something changes in its folder, where the recipes lie. */
  async #offers() {
    if (!this.maker) return new Map()
    const recipes = marksIn(dirname(this.maker))
    if (recipes !== this.#known.recipes) this.#known = { recipes, made: new Set() }
    const known = this.#known
    return known.offers ??= new Map(Object.entries(JSON.parse((await this.#run('--offers')).said)))
  }

  /** Who asks the same at the same time shares one run. A maker never outlives the server. */
  #run(...words) {
    const key = words.join(' ')
    if (!this.#running.has(key)) this.#running.set(key, new Promise((done, fail) => {
      const maker = spawn(process.execPath, [this.maker, '--end-with-stdin', ...words], { stdio: ['pipe', 'pipe', 'inherit'] })
      let said = ''
      maker.stdout.setEncoding('utf8').on('data', piece => (said += piece))
      maker.on('error', fail).on('close', code => done({ said, failed: code !== 0 }))
    }).finally(() => this.#running.delete(key)))
    return this.#running.get(key)
  }
}
