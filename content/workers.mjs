// Processes that turn things into files. Not threads: a drawing that brings the renderer down takes only its worker along.
import { fork } from 'node:child_process'
import { rmSync } from 'node:fs'
import { availableParallelism, tmpdir, totalmem } from 'node:os'
import { fileURLToPath } from 'node:url'
import { deserialize, serialize } from 'node:v8'
import { breathe } from './kit/formats/breathe.mjs'
import { makerOf } from './stamp.mjs'
import { Store } from './store.mjs'

const self = fileURLToPath(import.meta.url)
// A worker takes up to half a gigabyte, and so does a compiler beside it: together they leave half of the memory to others.
const mostByMemory = Math.max(1, Math.round(totalmem() / 2 ** 31))
export const jobs = Math.max(0, parseInt(process.env.JOBS)) || Math.min(availableParallelism(), mostByMemory)

// For the renderer's allocator: each drawing needs much memory for a moment. Kept for the next one, it is faster.
process.env.MIMALLOC_PURGE_DELAY = 100   // ms

async function work({ thing, name, key, store }) {
  try {
    const { make } = await import(`./${makerOf(thing.by)}`)
    new Store(store).keep(key, await make(thing, name), tmpdir())
    await breathe()
    return {}
  } catch (error) {
    return { error: error.stack ?? String(error) }
  }
}

// Not Node's own 'advanced' serialization: on Node 18 it hangs when only a part of a message's length has arrived.
const written = job => serialize(job).toString('base64'), read = order => deserialize(Buffer.from(order, 'base64'))

if (process.argv[1] === self) {
  let last = Promise.resolve()
  const answer = outcome => process.send(outcome, () => {})   // the maker may be gone
  process.on('disconnect', () => process.exit()).on('message', order => { last = last.then(() => work(read(order))).then(answer) })
}

/** What takes longest is begun first, or all would wait for it in the end. */
const slowestFirst = ['song', 'film', 'tune', 'sheet', 'lineart']
const haste = ({ job }) => slowestFirst.includes(job.thing.by) ? slowestFirst.indexOf(job.thing.by) : slowestFirst.length

export class Workers {
  ordered = 0
  finished = 0
  #store; #most; #all = []; #waiting = []; #running = new Map(); #workbench
  constructor(store, most = jobs) {
    this.#store = store
    this.#most = most
    process.on('exit', () => this.end())
  }

  /** Workers take a while to start: they can do that while the recipe is read. */
  getReady() { while (this.#all.length < this.#most) this.#hire() }

  /** The folder with a thing's files. What is in the store already costs nothing. `key`: the thing's stamp. */
  async make(thing, name, key) {
    if (!this.#running.has(key) && !this.#store.has(key)) this.#running.set(key, new Promise((done, failed) => {
      this.ordered++
      this.#waiting.push({ job: { thing, name, key, store: this.#store.folder }, done, failed })
      queueMicrotask(() => this.#next())   // when the whole target has been ordered
    }).finally(() => this.#running.delete(key)))
    await this.#running.get(key)
    return this.#store.place(key)
  }

  #next() {
    if (!this.#waiting.length) return
    // With plenty to do, each worker has a short queue: or it would idle while this process reads a recipe.
    const atHand = this.#waiting.length > 4 * this.#most ? 4 : 1
    if (this.#all.length < this.#most && this.#all.every(({ orders }) => orders.length)) this.#hire()
    const worker = this.#all.reduce((one, other) => other.orders.length < one.orders.length ? other : one)
    if (worker.orders.length >= atHand) return
    const order = this.#waiting.sort((a, b) => haste(a) - haste(b)).shift()
    worker.orders.push(order)
    worker.process.send(written(order.job))
  }

  #hire() {
    this.#workbench ??= this.#store.workbench()
    const worker = { orders: [], process: fork(self, {
      env: { ...process.env, TMPDIR: this.#workbench }, execArgv: ['--expose-gc', '--optimize-for-size'], stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
    }) }
    const finish = ({ error }) => {
      const { done, failed } = worker.orders.shift()
      if (error) return failed(new Error(error))
      this.finished++
      done()
    }
    worker.process.on('message', outcome => {
      finish(outcome)
      this.#next()
    }).on('exit', (code, signal) => {
      this.#all.splice(this.#all.indexOf(worker), 1)
      if (worker.orders.length) finish({ error: `its worker has ended with ${signal ?? code}` })
      this.#waiting.push(...worker.orders)   // others take them over
      worker.orders.forEach(() => this.#next())
    })
    this.#all.push(worker)
  }

  /** At once: what still waits after a failure, or is just being drawn, isn't made. */
  end() {
    this.#waiting = []
    this.#all.forEach(worker => worker.process.removeAllListeners('exit').kill('SIGKILL'))
    if (this.#workbench) rmSync(this.#workbench, { recursive: true, force: true, maxRetries: 3 })
  }
}
