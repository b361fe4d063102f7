// Processes that turn things into files. Not threads: a drawing that brings the renderer down takes only its worker along.
import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { fileURLToPath } from 'node:url'
import { hash, makerOf, stampOfUse } from './stamp.mjs'
import { Store } from './store.mjs'

const self = fileURLToPath(import.meta.url)
export const jobs = Math.max(0, parseInt(process.env.JOBS)) || availableParallelism()

// Drawings need much memory, and each for a moment only: in large pages, and kept for the next, it takes less than half the time.
Object.assign(process.env, { MIMALLOC_ALLOW_LARGE_OS_PAGES: 1, MIMALLOC_PURGE_DELAY: 1000, GLIBC_TUNABLES: 'glibc.malloc.hugetlb=1' })

if (process.argv[1] === self) process.on('disconnect', () => process.exit()).on('message', async ({ thing, name, key, store }) => {
  const answer = outcome => process.send(outcome, () => {})   // the maker may be gone
  try {
    const { make } = await import(`./${makerOf(thing.by)}`)
    new Store(store).keep(key, await make(thing, name))
    answer({})
  } catch (error) {
    answer({ error: error.stack ?? String(error) })
  }
})

/** What takes longest is begun first, or all would wait for it in the end. */
const slowestFirst = ['song', 'film', 'tune', 'sheet', 'lineart']
const haste = ({ job }) => slowestFirst.includes(job.thing.by) ? slowestFirst.indexOf(job.thing.by) : slowestFirst.length

export class Workers {
  ordered = 0
  finished = 0
  #store; #idle = []; #all = []; #busy = 0; #waiting = []; #running = new Map(); #makers = {}
  constructor(store) { this.#store = store }

  /** Workers take a while to start: they can do that while the recipe is read. */
  getReady() { while (this.#all.length < jobs) this.#idle.push(this.#hire()) }

  /** The folder with a thing's files. What is in the store already costs nothing. */
  async make(thing, name) {
    const key = hash(this.#makers[thing.by] ??= stampOfUse(makerOf(thing.by), 'make'), name, JSON.stringify(thing))
    if (!this.#running.has(key) && !this.#store.has(key)) this.#running.set(key, new Promise((done, failed) => {
      this.ordered++
      this.#waiting.push({ job: { thing, name, key, store: this.#store.folder }, done, failed })
      queueMicrotask(() => this.#next())   // when the whole dish has been ordered
    }))
    await this.#running.get(key)
    return this.#store.place(key)
  }

  #next() {
    if (!this.#waiting.length || this.#busy >= jobs) return
    const worker = this.#idle.pop() ?? this.#hire()
    const { job, done, failed } = this.#waiting.sort((a, b) => haste(a) - haste(b)).shift()
    const finish = ({ error }, isAlive = true) => {
      worker.off('message', finish).off('exit', crashed)
      this.#busy--
      this.finished++
      if (isAlive) this.#idle.push(worker)
      error ? failed(new Error(error)) : done()
      this.#next()
    }
    const crashed = (code, signal) => finish({ error: `its worker has ended with ${signal ?? code}` }, false)
    this.#busy++
    worker.on('message', finish).on('exit', crashed).send(job)
  }

  #hire() {
    this.#all.push(fork(self, { serialization: 'advanced', stdio: ['ignore', 'inherit', 'inherit', 'ipc'] }))
    return this.#all.at(-1)
  }

  /** What a failed recipe has left waiting isn't made. */
  end() {
    this.#waiting = []
    this.#all.forEach(worker => worker.kill())
  }
}
