// Threads that turn things into files, and the store of all that they have made.
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { Worker, isMainThread, parentPort, threadId } from 'node:worker_threads'

const kit = fileURLToPath(new URL('kit/', import.meta.url))

export const hash = (...texts) => texts.reduce((h, t) => h.update(t).update('\0'), createHash('sha1')).digest('hex')

if (!isMainThread) parentPort.on('message', async ({ thing, name, into }) => {
  try {
    const { make } = await import(`./kit/${thing.by}.mjs`)
    const files = Object.entries(await make(thing, name))
    const unfinished = `${into}.${process.pid}-${threadId}`
    mkdirSync(unfinished, { recursive: true })
    for (const [file, bytes] of files) writeFileSync(join(unfinished, file), bytes)
    try { renameSync(unfinished, into) } catch { rmSync(unfinished, { recursive: true }) }   // another run was faster
    parentPort.postMessage({})
  } catch (error) {
    parentPort.postMessage({ error: error.stack ?? String(error) })
  }
})

/** What is in the store already costs nothing. */
export class Workers {
  count = 0
  #store; #idle = []; #all = []; #waiting = []; #running = new Map(); #makers = new Map()
  constructor(store) { this.#store = store }

  make(thing, name) {
    const into = join(this.#store, hash(this.#maker(thing.by), name, JSON.stringify(thing)))
    if (existsSync(into)) return Promise.resolve(into)
    if (!this.#running.has(into)) this.#running.set(into, new Promise((done, failed) => {
      this.count++
      this.#waiting.push({ thing, name, into, done, failed })
      this.#next()
    }))
    return this.#running.get(into)
  }

  /** A module of the kit together with what it imports from there. */
  #maker(name, seen = new Set()) {
    if (seen.has(name)) return ''
    seen.add(name)
    if (this.#makers.has(name)) return this.#makers.get(name)
    const source = readFileSync(join(kit, `${name}.mjs`), 'utf8')
    const text = hash(source, ...[...source.matchAll(/from '\.\/([\w-]+)\.mjs'/g)].map(m => this.#maker(m[1], seen)))
    this.#makers.set(name, text)
    return text
  }

  #next() {
    if (!this.#waiting.length) return
    let worker = this.#idle.pop()
    if (!worker) {
      if (this.#all.length >= availableParallelism()) return
      worker = new Worker(fileURLToPath(import.meta.url))
      this.#all.push(worker)
    }
    const { done, failed, ...job } = this.#waiting.shift()
    worker.once('message', ({ error }) => {
      this.#idle.push(worker)
      error ? failed(new Error(error)) : done(job.into)
      this.#next()
    })
    worker.postMessage(job)
  }

  end() { this.#all.forEach(w => w.terminate()) }
}
