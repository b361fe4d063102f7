// Stamps: hashes of something and of all that it is made from. What still has its stamp needn't be made again.
import { parse } from 'acorn'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const here = dirname(fileURLToPath(import.meta.url))

export const hash = (...texts) => texts.reduce((h, t) => h.update(t).update('\0'), createHash('sha1')).digest('hex')

/** All files below a folder, by their paths from there, in order. */
export function filesIn(folder) {
  const entries = existsSync(folder) ? readdirSync(folder, { withFileTypes: true }) : []
  return entries.filter(({ name }) => !['node_modules', 'recordings'].includes(name))
    .flatMap(entry => entry.isDirectory() ? filesIn(join(folder, entry.name)).map(file => join(entry.name, file)) : [entry.name]).sort()
}

/** The module of the kit that a thing's `by` names, in whichever of its folders. */
export function makerOf(by) {
  const file = filesIn(join(here, 'kit')).find(file => basename(file) === `${by}.mjs`)
  if (!file) throw new Error(`The kit has no maker called ${by}`)
  return join('kit', file)
}

const makers = {}

/** A thing is known by its own data and by what its maker uses. */
export const stampOfThing = (thing, name) =>
  hash(makers[thing.by] ??= stampOfUse(makerOf(thing.by), 'make'), name, JSON.stringify(thing))

// All modules are searched at every change, so by regular expressions, which are faster than a parser.
const named = /\b(?:from|import|import\(|new URL\()\s*['"]((?:\.\.?\/)?[\w./-]+\.\w+)['"]/g
const computed = /\bimport\((?!['"][^'"]*['"]\))|\breaddirSync\(/

const sources = new Map(), packages = 'package-lock.json'

/** The list of packages without those for development: another linter makes no picture anew. */
function withoutTools() {
  const list = JSON.parse(readFileSync(join(here, packages)))
  delete list.packages[''].devDependencies
  for (const name in list.packages) if (list.packages[name].dev) delete list.packages[name]
  return JSON.stringify(list, null, 2) + '\n'
}

/** A file's own stamp, and the files that it names. A module that works out what to import may import anything. */
function source(file) {
  if (!sources.has(file)) {
    const bytes = file === packages ? withoutTools() : readFileSync(join(here, file)), code = file.endsWith('.mjs') ? String(bytes) : ''
    const needs = computed.test(code) ? filesIn(here) : [...code.matchAll(named)].map(([, name]) => join(dirname(file), name))
    sources.set(file, { stamp: hash(file, bytes), code, needs: needs.filter(need => existsSync(join(here, need))) })
  }
  return sources.get(file)
}

/** Of these files alone, by their paths in content/. */
export const stampOf = files => hash(files.map(file => source(file).stamp).join('\0'))

/** A module, all that it imports or reads by `new URL(name, import.meta.url)`, and the list of packages. */
function filesOf(module) {
  const all = new Set([module, packages])
  for (const file of all) source(file).needs.forEach(need => all.add(need))
  return [...all].sort()
}

export const deepStampOf = module => stampOf(filesOf(module))

const statements = new Map()

/**
 * A module's statements, as { file, names, words, text }: the `names` that it declares, the `words` that it uses, and its `text`,
 * to which neither comments nor the layout count. Each name of an import is a statement of its own.
 */
function statementsOf(file) {
  if (statements.has(file)) return statements.get(file)
  const { code } = source(file), tokens = []
  const { body } = parse(code, { ecmaVersion: 'latest', sourceType: 'module', onToken: tokens })
  const found = body.flatMap(node => {
    const from = node.source?.value
    if (node.type === 'ExportAllDeclaration') return { names: node.exported && [node.exported.name], words: [], text: '*', whole: from }
    if (node.specifiers?.length) return node.specifiers.map(one => linkOf(one, from))
    const own = tokens.filter(({ start, end }) => start >= node.start && end <= node.end)
    return {
      names: declaredBy(node.declaration ?? node),
      words: own.filter(({ type }) => type.label === 'name').map(({ value }) => value),
      text: own.map(({ start, end }) => code.slice(start, end)).join(' '),
    }
  })
  statements.set(file, found.map(one => ({ ...one, file, whole: one.whole && join(dirname(file), one.whole) })))
  return statements.get(file)
}

/** `import { there as here } from 'module'`, or the same with `export`. Of a module that comes as a `whole`, everything may be used. */
function linkOf({ type, local, imported, exported }, from = 'here') {
  const here = (exported ?? local).name, there = (exported ? local : imported)?.name ?? 'default'
  return { names: [here], words: [there], text: `${there} as ${here} from ${basename(from)}`,
    whole: type === 'ImportNamespaceSpecifier' ? from : undefined }
}

/** Undefined for a statement that declares nothing. */
function declaredBy({ type, id, declarations }) {
  return type === 'VariableDeclaration' ? declarations.flatMap(one => namesIn(one.id)) : id ? [id.name] : undefined
}

/** `a`, or all names of `{ a, b: [c, ...d] }` */
function namesIn(pattern) {
  const { type, name, properties, elements, value, argument, left } = pattern ?? {}
  return type === 'Identifier' ? [name] : [...properties ?? elements ?? [value ?? argument ?? left].filter(Boolean)].flatMap(namesIn)
}

/**
 * The stamp of one function: of the declarations that it names, those that they name, and so on. So one more shape in the kit
 * draws nothing anew. Scopes aren't looked at: a word stands for all that is called so in any of the modules.
 * In which folder a module lies doesn't count.
 */
export function stampOfUse(module, name) {
  const files = filesOf(module), modules = files.filter(file => file.endsWith('.mjs')).sort((a, b) => basename(a) < basename(b) ? -1 : 1)
  const all = modules.flatMap(statementsOf), wholes = all.flatMap(one => one.whole ?? [])
  const isOpen = all.some(one => one.whole && !one.names) || modules.some(file => /\bimport\(/.test(source(file).code))
  if (isOpen) return stampOf(files)

  const used = new Set(), words = new Set([name])
  const use = statement => {
    used.add(statement)
    statement.words.forEach(word => words.add(word))
  }
  const countsAlways = ({ names, file }) => !names || wholes.includes(file)
  all.filter(countsAlways).forEach(use)
  for (const word of words) all.filter(({ names }) => names?.includes(word)).forEach(use)
  return hash(stampOf(files.filter(file => !modules.includes(file))), ...all.filter(one => used.has(one)).map(({ text }) => text))
}
