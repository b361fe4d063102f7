// For tools/game: finds the walk NAME, and writes the sources that it needs into LIST. Prints three lines: the filter for its
// tests, the recipes to make, and the games' recipes among them.
//
//   node tools/game.mjs NAME LIST
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'

const [wanted, list] = process.argv.slice(2)
const read = file => readFileSync(file, 'utf8')
const below = folder => !existsSync(folder) ? [] : readdirSync(folder, { withFileTypes: true })
  .flatMap(entry => entry.isDirectory() ? below(join(folder, entry.name)) : join(folder, entry.name)).filter(file => file.endsWith('.cpp'))

function fail(text) {
  console.error(text)
  process.exit(1)
}

function keep(files) {
  const sources = files.sort().join('\n') + '\n'
  if (!existsSync(list) || read(list) !== sources) writeFileSync(list, sources)
}

// A row begins with its name, and goes on with a place, or for a screen with its play.
const rowsOf = file => [...read(file).matchAll(/(?:Walk \w+\s*|^\s*(?:Walk)?)[{(]"([\w-]+)",/gm)].map(match => match[1])
const isWanted = path => `/${path}`.endsWith(`/${wanted.replace(/\.cpp$/, '')}`)
const walks = below('tests/walks')

// One walk plays all stories, and finds them by their manuscripts.
const story = ['mirel', 'bexa'].map(theme => `stories/${theme}/${basename(wanted)}`).find(path => isWanted(path) && existsSync(`content/${path}.mjs`))
if (story) {
  keep(['tests/walks/stories/reading.cpp'])
  console.log(`Walk/stories.${basename(story)}\napp packs/default ${story}\n`)
  process.exit()
}

const whole = walks.filter(file => isWanted(file.replace(/\.cpp$/, '')))
const found = whole.length ? whole : walks.filter(file => rowsOf(file).some(row => isWanted(join(dirname(file), row))))
if (!found.length) fail(`No walk below tests/walks/ is called ${wanted}.`)
if (found.length > 1) fail(`${wanted} could be in ${found.join(' or ')}: say its folder, too.`)
const [walk] = found, row = whole.length ? undefined : basename(wanted)

// A header of a shelf brings the sources that include it first; they bring their own headers, and so on.
const includesOf = file => [...read(file).matchAll(/^#include "(.+)"/gm)]
  .map(([, name]) => [dirname(file), 'Classes', 'tests'].map(folder => join(folder, name)).find(existsSync))
const shelves = ['Mirel', 'Bexa', 'MonsterTruck'].map(name => `Classes/${name}/`)
const games = shelves.flatMap(below).map(file => ({ file, header: includesOf(file)[0] }))
const needed = new Set([walk])
for (const file of needed) {
  for (const header of includesOf(file)) if ([...shelves, 'tests/walks/'].some(folder => header?.startsWith(folder))) needed.add(header)
  for (const game of games) if (game.header === file || game.file === file.replace(/\.h$/, '.cpp')) needed.add(game.file)
}
keep([...needed].filter(file => file.endsWith('.cpp')))

// The recipes of the rows' names; else the one of the file's name; else the whole shelf.
const shelf = dirname(walk).replace('tests/walks', 'games').replace('games/stories', 'stories'), isScreen = shelf.startsWith('games/screens')
const recipeOf = name => [name, basename(walk, '.cpp')].map(one => `${shelf}/${one}`).find(path => existsSync(`content/${path}.mjs`)) ?? shelf
const names = row ? [row] : rowsOf(walk)
const books = needed.has('tests/walks/stories/story.h') ? ['stories'] : []
const recipes = isScreen ? books : [...new Set((names.length ? names : ['']).map(recipeOf))]
console.log(row ? `Walk/*.${row.replaceAll('-', '_')}` : '*')
console.log(['app', isScreen ? 'packs' : 'packs/default', ...recipes].join(' '))
console.log(recipes.filter(recipe => recipe.startsWith('games/')).join(' '))
