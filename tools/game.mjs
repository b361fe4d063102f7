// For tools/game: finds the walk NAME, and writes the sources that it needs into LIST. Prints three lines: the filter for its
// tests, the recipes to make, and the games' recipes among them.
//
//   node tools/game.mjs NAME LIST
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { found, isOnShelf, readSources, sourcesOf, withNeeds } from '../content/sources.mjs'

const [wanted, list] = process.argv.slice(2)

function fail(text) {
  console.error(text)
  process.exit(1)
}

function keep(files) {
  const sources = files.sort().join('\n') + '\n'
  if (!existsSync(list) || readFileSync(list, 'utf8') !== sources) writeFileSync(list, sources)
}

const isWanted = path => `/${path}`.endsWith(`/${wanted.replace(/\.cpp$/, '')}`)

// One walk plays all stories, and finds them by their manuscripts.
const story = ['mirel', 'bexa'].map(theme => `stories/${theme}/${basename(wanted)}`).find(path => isWanted(path) && existsSync(`content/${path}.mjs`))
if (story) {
  keep(['tests/walks/stories/reading.cpp'])
  console.log(`Walk/stories.${basename(story)}\napp packs/default ${story}\n`)
  process.exit()
}

// A row begins with its name, and goes on with a place, or for a screen with its play.
const rowsOf = ({ code }) => found(code, /(?:Walk \w+\s*|^\s*(?:Walk)?)[{(]"([\w-]+)",/gm)
const isWalk = file => file.startsWith('walks/')
const sources = sourcesOf({ ...readSources('Classes'), ...readSources('tests/walks', 'walks') })
const walks = sources.filter(({ file }) => isWalk(file) && file.endsWith('.cpp'))
const whole = walks.filter(({ file }) => isWanted(file.replace(/\.cpp$/, '')))
const chosen = whole.length ? whole : walks.filter(walk => rowsOf(walk).some(row => isWanted(join(dirname(walk.file), row))))
if (!chosen.length) {
  const word = basename(wanted).replace(/\.\w+$/, '').toLowerCase()
  const hasWord = ({ file, code }) => [file, ...found(code, /^(?:class|struct) (\w+)/gm)].some(name => name.toLowerCase().includes(word))
  const near = walks.filter(walk => [...withNeeds(walk, isOnShelf)].flatMap(({ needs }) => needs).some(hasWord)).map(({ file }) => file.slice(6, -4))
  fail(`No walk below tests/walks/ is called ${wanted}.${near.length ? ` The word is in what these play: ${near.join(', ')}.` : ''}`)
}
if (chosen.length > 1) fail(`${wanted} could be in ${chosen.map(({ file }) => `tests/${file}`).join(' or ')}: say its folder, too.`)
const [walk] = chosen, row = whole.length ? undefined : basename(wanted)

const needed = [...withNeeds(walk, file => isOnShelf(file) || isWalk(file))].map(({ file }) => file)
keep(needed.filter(file => file.endsWith('.cpp')).map(file => join(isWalk(file) ? 'tests' : 'Classes', file)))

// The recipes of the rows' names; else the one of the file's name; else the whole shelf.
const shelf = dirname(walk.file).replace('walks', 'games').replace('games/stories', 'stories'), isScreen = shelf.startsWith('games/screens')
const recipeOf = name => [name, basename(walk.file, '.cpp')].map(one => `${shelf}/${one}`).find(path => existsSync(`content/${path}.mjs`)) ?? shelf
const names = row ? [row] : rowsOf(walk)
const books = needed.includes('walks/stories/story.h') ? ['stories'] : []
const recipes = isScreen ? books : [...new Set((names.length ? names : ['']).map(recipeOf))]
console.log(row ? `Walk/*.${row.replaceAll('-', '_')}` : '*')
console.log(['app', isScreen ? 'packs' : 'packs/default', ...recipes].join(' '))
console.log(recipes.filter(recipe => recipe.startsWith('games/')).join(' '))
