// Lists the app's texts with their places, Korean beside English, for whoever changes words:
//   node content/texts.mjs                 all
//   node content/texts.mjs stories hub     those in files with one of these in their path
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { isKorean } from './kit/sound/korean.mjs'
import { filesIn } from './stamp.mjs'

const comment = /\/\/.*|\/\*[^]*?\*\//
const string = /'(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`(?:\\.|\$\{(?:`[^`]*`|[^`}])*\}|[^`\\])*`/
const parts = new RegExp(`${comment.source}|(?:${string.source})(?:\\s*\\+\\s*(?:${string.source}))*`, 'g')

/** [line, Korean, English] of each. They stand side by side, 'Korean', 'English', or in two lists: ['하나', '둘'], ['One', 'Two']. */
function textsIn(source) {
  const strings = [...source.matchAll(parts)].filter(([text]) => text[0] !== '/')
  const follows = (at, gap) => at < strings.length && gap.test(source.slice(strings[at - 1].index + strings[at - 1][0].length, strings[at].index))
  const found = []
  for (let from = 0; from < strings.length; from++) {
    if (!isKorean(strings[from][0])) continue
    let to = from + 1
    while (follows(to, /^,\s*$/) && isKorean(strings[to][0])) to++
    const inLists = follows(to, /^,?\s*\],\s*\[\s*$/), besideLast = follows(to, /^,\s*$/)
    for (let at = from; at < to; at++) {
      const english = inLists ? strings[at + to - from] : besideLast && at === to - 1 && strings[to]
      found.push([source.slice(0, strings[at].index).split('\n').length, strings[at][0], english?.[0] ?? ''])
    }
    from = to - 1
  }
  return found
}

const wanted = process.argv.slice(2), here = fileURLToPath(new URL('.', import.meta.url))
for (const file of filesIn(here)) {
  if (!/^(app|packs|games|stories|kit\/(places|things))\/.*\.mjs$/.test(file) || (wanted.length && !wanted.some(part => file.includes(part)))) continue
  for (const [line, ...texts] of textsIn(readFileSync(join(here, file), 'utf8'))) console.log([`content/${file}:${line}`, ...texts].join('\t'))
}
