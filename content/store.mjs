// What has been made once is kept, a folder for each thing, for all checkouts of a user. Many makers may use it at once.
import { randomUUID } from 'node:crypto'
import { mkdirSync, readdirSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { homedir } from 'node:os'
import { join } from 'node:path'

const minute = 60_000

export class Store {
  constructor(folder = process.env.CONTENT_STORE ?? join(homedir(), '.cache', 'mirel-bexa')) { this.folder = folder }

  place(key) { return join(this.folder, key) }

  /** To ask for a thing is to use it. */
  has(key) {
    try {
      utimesSync(this.place(key), new Date(), new Date())
      return true
    } catch { return false }
  }

  /** A thing's folder appears whole, or not at all. */
  keep(key, files) {
    const unfinished = this.place(randomUUID())
    mkdirSync(unfinished, { recursive: true })
    for (const [file, bytes] of Object.entries(files)) writeFileSync(join(unfinished, file), bytes)
    try { renameSync(unfinished, this.place(key)) } catch { rmSync(unfinished, { recursive: true }) }   // another maker was faster
  }

  /** To measure the store takes seconds: once an hour is enough, for all its users together. */
  tidy() {
    const mark = this.place('tidied')
    if (statSync(mark, { throwIfNoEntry: false })?.mtimeMs > Date.now() - 60 * minute) return
    mkdirSync(this.folder, { recursive: true })
    writeFileSync(mark, '')
    this.trim()
  }

  /** Drops what was used longest ago until the rest fits, but nothing that a maker may be reading just now. */
  trim(room = 8 * 2 ** 30) {
    const things = readdirSync(this.folder).flatMap(key => this.#measured(key)).sort((a, b) => b.used - a.used)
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
