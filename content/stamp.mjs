// A module's stamp changes whenever something changes that the module is made of.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const here = dirname(fileURLToPath(import.meta.url))

export const hash = (...texts) => texts.reduce((h, t) => h.update(t).update('\0'), createHash('sha1')).digest('hex')

/** All files below a folder, by their paths from there, in order. */
export function filesIn(folder) {
  const entries = existsSync(folder) ? readdirSync(folder, { withFileTypes: true }) : []
  return entries.filter(({ name }) => name !== 'node_modules')
    .flatMap(entry => entry.isDirectory() ? filesIn(join(folder, entry.name)).map(file => join(entry.name, file)) : [entry.name]).sort()
}

const named = /\b(?:from|import|import\(|new URL\()\s*['"]((?:\.\.?\/)?[\w./-]+\.\w+)['"]/g
const computed = /\bimport\((?!['"][^'"]*['"]\))|\breaddirSync\(/

const sources = new Map()

/** A file's own stamp, and the files that it names. A module that works out what to import may import anything. */
function source(file) {
  if (!sources.has(file)) {
    const bytes = readFileSync(join(here, file)), code = file.endsWith('.mjs') ? String(bytes) : ''
    const needs = computed.test(code) ? filesIn(here) : [...code.matchAll(named)].map(([, name]) => join(dirname(file), name))
    sources.set(file, { stamp: hash(file, bytes), needs: needs.filter(need => existsSync(join(here, need))) })
  }
  return sources.get(file)
}

/** Of these files alone, by their paths in content/. */
export const stampOf = files => hash(...files.map(file => source(file).stamp))

/** Of a module with all that it imports or reads by `new URL(name, import.meta.url)`, and with the packages. */
export function deepStampOf(module) {
  const all = new Set([module, 'package-lock.json'])
  for (const file of all) source(file).needs.forEach(need => all.add(need))
  return stampOf([...all].sort())
}
