// Which of the app's sources go together: tools/game compiles those of a walk, and check.mjs looks for a game's names in its own.
import { readFileSync, readdirSync } from 'node:fs'
import { dirname, join } from 'node:path'

export const found = (text, pattern) => [...text.matchAll(pattern)].map(match => match[1])

/** { path: text } of all C++ files below a folder; the paths begin there, or with a prefix of their own. */
export const readSources = (folder, prefix = '') => Object.fromEntries(readdirSync(folder, { recursive: true })
  .filter(file => /\.(cpp|h)$/.test(file)).sort().map(file => [join(prefix, file), readFileSync(join(folder, file), 'utf8')]))

/** Each with the files that it `needs`: what it includes, and for a header those in which its classes are written out. */
export function sourcesOf(texts) {
  const sources = new Map(Object.entries(texts).map(([file, code]) => [file, { file, code, needs: [] }]))
  for (const source of sources.values())
    for (const name of found(source.code, /^#include "(.+)"/gm)) {
      const header = sources.get(name) ?? sources.get(join(dirname(source.file), name))
      if (!header) continue
      source.needs.push(header)
      const defined = new Set(found(source.code, /^(?:\w[^(=\n]*?[ *&])?(\w+)::~?\w+\(/gm))
      const isItsBody = source.file === header.file.replace(/\.h$/, '.cpp') ||
        found(header.code, /^(?:class|struct) (\w+)[^;\n]*$/gm).some(type => defined.has(type))
      if (isItsBody) header.needs.push(source)
    }
  return [...sources.values()]
}

/** A source with all that it needs, and what that needs, as far as it is asked for. */
export function withNeeds(source, isAskedFor) {
  const all = new Set([source])
  for (const { needs } of all) needs.filter(({ file }) => isAskedFor(file)).forEach(one => all.add(one))
  return all
}

export const isOnShelf = file => /^(Mirel|Bexa|MonsterTruck)\//.test(file)
