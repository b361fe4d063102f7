// What the content host has: the files in its folder, and those that its maker would put there.
// The maker is a program of its own; the head of content/make.mjs tells what is said to it.
import { spawn } from 'node:child_process'
import { readdirSync, statSync, writeFileSync } from 'node:fs'
import { readFile, readdir } from 'node:fs/promises'
import { basename, dirname, join } from 'node:path'
import { packVersion } from './pack.mjs'

/** Changes whenever the file does. */
function markOf(path) {
  const stat = statSync(path, { throwIfNoEntry: false })
  return stat && `${path} ${stat.ino} ${stat.size} ${stat.mtimeMs}`
}

/** Recordings are thousands, and are only added and removed: there, a speaker's folder changes with its files. */
const marksIn = folder => readdirSync(folder, { withFileTypes: true })
  .filter(({ name }) => name !== 'node_modules')
  .map(entry => (entry.isDirectory() && basename(folder) !== 'recordings' ? marksIn : markOf)(join(folder, entry.name)))
  .join('\n')

/** The maker's exit status when the disk is nearly full, and when a new process shall go on. */
const noRoom = 3, notAll = 4

const makers = new Set()
process.on('exit', () => makers.forEach(end))

/** Ends a maker and its workers at once, whatever they are doing. What they leave unfinished, the next one clears away. */
function end(maker) {
  try { process.kill(-maker.pid, 'SIGKILL') } catch { /* There is none, or it has just ended. */ }
}

/**
 * The kernel may share the processors out among sessions first, and only then by priority. So a maker's low priority isn't enough: its
 * whole session must give way to the game's, too.
 */
function giveWay(maker) {
  try { writeFileSync(`/proc/${maker.pid}/autogroup`, '19') } catch { /* It shares them out otherwise. */ }
}

export class Content {
  #known = { running: new Map() }
  #rest
  #hasTime = false
  #isPausing = false
  #lastPause

  /**
   * Without a maker, the folder is all there is. With one, all recipes have to be read before it is known what can be made; but whoever
   * asks for a path that `isBasic` doesn't wait for that, since those surely can.
   */
  constructor(folder, maker, isBasic = () => false) {
    Object.assign(this, { folder, maker, isBasic })
  }

  /** Brings a file up to date with its recipe, if it has one; ahead of its time, it does so gently. */
  async make(path, isAhead) {
    if (await this.#offered(path) === undefined) return
    const { made } = this.#known, mark = () => markOf(join(this.folder, path))
    if (made.has(mark())) return
    await this.#run(...(isAhead ? ['--gently'] : []), '--file', path).catch(error => { throw new Error(`${path} can't be made: ${error.message}`) })
    if (mark()) made.add(mark())
  }

  /** What is needed `soon`, one after the other, gently what may come `later`, and then all the rest. What fails is tried again when it is asked for. */
  async makeAhead(soon, later) {
    for (const path of soon) await this.make(path).catch(error => console.error(error.message))
    await this.#offers().catch(error => console.error(error.message))   // the menu will ask for versions
    for (const path of later) await this.make(path, true).catch(error => console.error(error.message))
    this.#hasTime = true
    this.#makeRest()
  }

  /** Makes the rest while no request needs a maker. Such a request stops it, and it goes on afterwards. What it has made stays. */
  #makeRest() {
    const known = this.#known
    if (!this.#hasTime || this.#isPausing || known.running.size || this.#rest || known.isRestMade || !known.offers) return
    const maker = this.#rest = this.#start('--rest').on('close', (code, signal) => {
      if (maker !== this.#rest) return   // sent away
      this.#rest = undefined
      if (code === notAll) return this.#makeRest()
      if (signal || code === noRoom) return this.#pause(signal ? `ended by ${signal}` : 'out of room on the disk')
      known.isRestMade = true
      if (code === 0) for (const path of known.offers.keys()) known.made.add(markOf(join(this.folder, path)))
    })
    maker.stdout.resume()
  }

  /** Tries again after ten minutes: by then the disk or the memory may have room. */
  #pause(why) {
    if (why !== this.#lastPause) console.error(`Packs are no longer made ahead, but when they are asked for: their maker is ${why}`)
    this.#lastPause = why
    this.#isPausing = true
    setTimeout(() => {
      this.#isPausing = false
      this.#makeRest()
    }, 10 * 60_000).unref()
  }

  async read(path) {
    await this.make(path)
    return readFile(join(this.folder, path))
  }

  /** 0 when there is no such pack. Nothing is made for this, nor for a list. Where its recipe tells none, the pack that lies there does. */
  async version(path) {
    return await this.#versionToMake(path).catch(error => console.error(`${path} has no new version: ${error.message}`))
      ?? packVersion(join(this.folder, path))
  }

  async #versionToMake(path) {
    const told = await this.#offered(path), { made, offers, running } = this.#known, making = running.get(`--file ${path}`)
    if (told !== null) return told
    if (making || made.has(markOf(join(this.folder, path)))) return void await making   // the pack tells it sooner than another maker
    const version = JSON.parse(await this.#run('--version', path))
    offers?.set(path, version)
    return version
  }

  async list(folder) {
    const offered = [...(await this.#offers()).keys()].filter(path => dirname(path) === folder).map(path => basename(path))
    return [...new Set([...offered, ...await readdir(join(this.folder, folder)).catch(() => [])])]
  }

  /** A pack's version, null if that takes a moment to work out, and undefined if nobody makes it. */
  async #offered(path) {
    return this.maker && this.isBasic(path) && !this.#upToDate().offers ? null : (await this.#offers()).get(path)
  }

  async #offers() {
    if (!this.maker) return new Map()
    const known = this.#upToDate()
    return known.offers ??= new Map(Object.entries(JSON.parse(await this.#run('--offers'))))
  }

  /** What the maker has said and made is cached until something changes in its folder, where the recipes lie. */
  #upToDate() {
    const recipes = marksIn(dirname(this.maker))
    if (recipes !== this.#known.recipes) this.#known = { recipes, made: new Set(), running: new Map() }
    return this.#known
  }

  /** Runs the maker, and returns its output. Equal requests at the same time share one run. */
  #run(...words) {
    const key = words.join(' '), { running } = this.#known
    end(this.#rest)   // somebody waits
    this.#rest = undefined
    if (!running.has(key)) running.set(key, new Promise((done, fail) => {
      let said = ''
      const maker = this.#start(...words).on('error', fail)
        .on('close', (code, signal) => code === 0 ? done(said) : fail(new Error(`its maker has ended with ${signal ?? code}`)))
      maker.stdout.setEncoding('utf8').on('data', piece => (said += piece))
    }).finally(() => {
      running.delete(key)
      this.#makeRest()
    }))
    return running.get(key)
  }

  /** A maker never outlives the server: it has a group of its own, which ends with it. */
  #start(...words) {
    const frugal = ['--expose-gc', '--optimize-for-size']   // the game beside it needs memory, too
    const maker = spawn(process.execPath, [...frugal, this.maker, '--end-with-stdin', ...words],
      { stdio: ['pipe', 'pipe', 'inherit'], detached: true })
    makers.add(maker)
    if (['--gently', '--rest'].includes(words[0])) giveWay(maker)
    return maker.on('error', error => console.error(error.message)).on('close', () => makers.delete(maker))
  }
}
