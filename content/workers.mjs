// Threads that turn things into files.
import { availableParallelism } from 'node:os'
import { fileURLToPath } from 'node:url'
import { Worker, isMainThread, parentPort, workerData } from 'node:worker_threads'
import { deepStampOf, hash } from './stamp.mjs'
import { Store } from './store.mjs'

if (!isMainThread) parentPort.on('message', async ({ thing, name, key }) => {
  try {
    const { make } = await import(`./kit/${thing.by}.mjs`)
    new Store(workerData).keep(key, await make(thing, name))
    parentPort.postMessage({})
  } catch (error) {
    parentPort.postMessage({ error: error.stack ?? String(error) })
  }
})

export class Workers {
  ordered = 0
  finished = 0
  #store; #idle = []; #all = []; #waiting = []; #running = new Map(); #makers = {}
  constructor(store) { this.#store = store }

  /** The folder with a thing's files. What is in the store already costs nothing. */
  async make(thing, name) {
    const key = hash(this.#makers[thing.by] ??= deepStampOf(`kit/${thing.by}.mjs`), name, JSON.stringify(thing))
    if (!this.#running.has(key) && !this.#store.has(key)) this.#running.set(key, new Promise((done, failed) => {
      this.ordered++
      this.#waiting.push({ thing, name, key, done, failed })
      this.#next()
    }))
    await this.#running.get(key)
    return this.#store.place(key)
  }

  #next() {
    if (!this.#waiting.length) return
    let worker = this.#idle.pop()
    if (!worker) {
      if (this.#all.length >= availableParallelism()) return
      worker = new Worker(fileURLToPath(import.meta.url), { workerData: this.#store.folder })
      this.#all.push(worker)
    }
    const { done, failed, ...job } = this.#waiting.shift()
    worker.once('message', ({ error }) => {
      this.finished++
      this.#idle.push(worker)
      error ? failed(new Error(error)) : done()
      this.#next()
    })
    worker.postMessage(job)
  }

  end() { this.#all.forEach(w => w.terminate()) }
}
