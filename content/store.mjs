// What has been made once is kept, a folder for each thing, for all checkouts of a user. Many makers may use it at once.
import { randomUUID } from 'node:crypto'
import { mkdirSync, mkdtempSync, readdirSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'

const minute = 60_000

function isRunning(pid) {
  try { return process.kill(pid, 0) } catch ({ code }) { return code === 'EPERM' }
}

/** The process whose workbench this is, if it is one. */
const workerAt = name => +(name.match(/^making-(\d+)-/)?.[1] ?? 0)

export class Store {
  constructor(folder = process.env.CONTENT_STORE ?? join(homedir(), '.cache', 'mirel-bexa')) { this.folder = folder }

  place(key) { return join(this.folder, key) }

  /**
   * Whoever asks for a thing is going to use it: so it is marked as used, and trim() keeps it longer. Programs that tidy up a home may
   * take away its files and leave the folder.
   */
  has(key) {
    try {
      utimesSync(this.place(key), new Date(), new Date())
      return readdirSync(this.place(key)).length > 0
    } catch { return false }
  }

  /** A folder for a maker's temporary files. What killed makers have left there goes now. */
  workbench() {
    mkdirSync(this.folder, { recursive: true })
    for (const name of readdirSync(this.folder)) {
      const pid = workerAt(name)
      if (pid && !isRunning(pid)) rmSync(this.place(name), { recursive: true, force: true })
    }
    return mkdtempSync(this.place(`making-${process.pid}-`))
  }

  /** A thing's folder appears whole, or not at all. */
  keep(key, files, workbench = this.folder) {
    const unfinished = join(workbench, randomUUID())
    try {
      mkdirSync(unfinished, { recursive: true })
      for (const [file, bytes] of Object.entries(files)) writeFileSync(join(unfinished, file), bytes)
      renameSync(unfinished, this.place(key))
    } catch (error) {
      rmSync(unfinished, { recursive: true, force: true })
      if (!this.has(key)) throw error   // else another maker was faster
    }
  }

  /** To measure the store takes seconds: once an hour is enough, for all its users together. */
  tidy(room) {
    const mark = this.place('tidied')
    if (statSync(mark, { throwIfNoEntry: false })?.mtimeMs > Date.now() - 60 * minute) return
    writeFileSync(mark, '')
    this.trim(room)
  }

  /** Drops what was used longest ago until the rest fits, but nothing that a maker may be reading just now, and nobody's workbench. */
  trim(room) {
    const things = readdirSync(this.folder).filter(name => !workerAt(name)).flatMap(key => this.#measured(key)).sort((a, b) => b.used - a.used)
    for (const { key, used, size } of things)
      if ((room -= size) < 0 && used < Date.now() - 10 * minute) this.#drop(key)
  }

  #measured(key) {
    const place = this.place(key)
    try {
      const size = readdirSync(place).reduce((sum, file) => sum + statSync(join(place, file)).size, 0)
      return { key, size, used: statSync(place).mtimeMs }
    } catch { return [] }   // another maker has dropped it
  }

  #drop(key) {
    const aside = this.place(randomUUID())
    try { renameSync(this.place(key), aside) } catch { return }
    rmSync(aside, { recursive: true, force: true })
  }
}
