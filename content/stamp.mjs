// A module's stamp changes whenever something changes that the module is made of.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const here = dirname(fileURLToPath(import.meta.url))

export const hash = (...texts) => texts.reduce((h, t) => h.update(t).update('\0'), createHash('sha1')).digest('hex')

/** All files below a folder, by their paths from there, in order. */
export function filesIn(folder) {
  const entries = existsSync(folder) ? readdirSync(folder, { withFileTypes: true }) : []
  return entries.filter(({ name }) => name !== 'node_modules')
    .flatMap(entry => entry.isDirectory() ? filesIn(join(folder, entry.name)).map(file => join(entry.name, file)) : [entry.name]).sort()
}

/** The module of the kit that a thing's `by` names, in whichever of its folders. */
export function makerOf(by) {
  const file = filesIn(join(here, 'kit')).find(file => basename(file) === `${by}.mjs`)
  if (!file) throw new Error(`The kit has no maker called ${by}`)
  return join('kit', file)
}

const named = /\b(?:from|import|import\(|new URL\()\s*['"]((?:\.\.?\/)?[\w./-]+\.\w+)['"]/g
const computed = /\bimport\((?!['"][^'"]*['"]\))|\breaddirSync\(/

const sources = new Map()

/** A file's own stamp, and the files that it names. A module that works out what to import may import anything. */
function source(file) {
  if (!sources.has(file)) {
    const bytes = readFileSync(join(here, file)), code = file.endsWith('.mjs') ? String(bytes) : ''
    const needs = computed.test(code) ? filesIn(here) : [...code.matchAll(named)].map(([, name]) => join(dirname(file), name))
    sources.set(file, { stamp: hash(file, bytes), code, needs: needs.filter(need => existsSync(join(here, need))) })
  }
  return sources.get(file)
}

/** Of these files alone, by their paths in content/. */
export const stampOf = files => hash(files.map(file => source(file).stamp).join('\0'))

/** A module, all that it imports or reads by `new URL(name, import.meta.url)`, and the list of packages. */
function filesOf(module) {
  const all = new Set([module, 'package-lock.json'])
  for (const file of all) source(file).needs.forEach(need => all.add(need))
  return [...all].sort()
}

export const deepStampOf = module => stampOf(filesOf(module))

const found = (text, pattern) => [...text.matchAll(pattern)].map(match => match[1])
const wordsIn = text => text.match(/[\w$]+/g) ?? []

/** A module's statements, each of which begins at the left edge, without comments. A plain declaration comes with its `names`. */
function statementsOf(code) {
  const bare = code.replace(/^ *\/\*[^]*?\*\/|^ *\/\/.*| +\/\/ [^'"`\n]*$/gm, '').replace(/\s*\n/g, '\n')
  return bare.split(/\n(?=[\w$;[(])/).map(text => text.trim()).filter(Boolean).flatMap(text => {
    const [, list, from] = text.match(/^(?:import|export) \{([^}]*)\} from (\S+)$/) ?? []
    if (list) return list.split(',').map(one => ({ names: wordsIn(one).slice(-1), text: `${one.trim()}/${hash(from.replace(/\..*\//, './'))}` }))
    const [, name] = text.match(/^(?:export )?(?:const|let|class|(?:async )?function) ([\w$]+)/) ?? []
    return { names: name && !/, *[[{][^=\n]*[\]}] = /.test(text) ? [name, ...found(text, /,\s*([\w$]+) = /g)] : undefined, text }
  })
}

/**
 * Of what one function of a module is made of: the declarations that it names, those that they name, and so on. So one more
 * shape in the kit draws nothing anew. In doubt a statement counts: a word stands for all that is called so in any of the modules.
 * In which folder a module lies doesn't count.
 */
export function stampOfUse(module, name) {
  const files = filesOf(module), modules = files.filter(file => file.endsWith('.mjs')).sort((a, b) => basename(a) < basename(b) ? -1 : 1)
  const codes = modules.map(file => source(file).code)
  if (codes.some(code => /\bimport\(|^export \* from/m.test(code))) return stampOf(files)
  const asAWhole = modules.flatMap((file, i) => found(codes[i], /^(?:import|export) \* as \w+ from ['"](.+)['"]/gm).map(to => join(dirname(file), to)))
  const statements = modules.flatMap((file, i) => statementsOf(codes[i]).map(one => asAWhole.includes(file) ? { text: one.text } : one))
  const used = new Set(statements.filter(({ names }) => !names)), words = new Set([name, ...[...used].flatMap(({ text }) => wordsIn(text))])
  for (const word of words)
    for (const statement of statements.filter(({ names }) => names?.includes(word))) {
      used.add(statement)
      wordsIn(statement.text).forEach(word => words.add(word))
    }
  return hash(stampOf(files.filter(file => !modules.includes(file))), ...statements.filter(one => used.has(one)).map(({ text }) => text))
}
