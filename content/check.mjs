// Lists what the app asks for and nobody makes, after node content/make.mjs:
//
//   node content/check.mjs            all games and screens
//   node content/check.mjs maze       only this recipe's games; for a recipe of app/ or packs/, the folder of Classes with its name
//
// The names are read from the app's sources, where a "{}" stands for any text and a "{:02}" for a number. A game's names must
// lie in its pack, in both languages, as a file or as a frame of a sheet; what all screens share, in the app package. Code that
// serves several games (a family's base, a class with a table) may name what only one of them has.
// A line that ends in "// unchecked" is passed over: for a file that the app writes itself, or that needn't be there.
// Names that the app works out while it runs are beyond this: the tests that play it hear of those.
import { existsSync, readFileSync, realpathSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { unzip } from './kit/formats/zip.mjs'
import { choose, output } from './recipe.mjs'
import { found, isOnShelf, readSources, sourcesOf, withNeeds } from './sources.mjs'
import { filesIn } from './stamp.mjs'

const themes = ['mirel', 'bexa'], languages = ['kr', 'en']
const escaped = text => text.replace(/[.*+?^$(){}|[\]\\]/g, '\\$&')

// ---- the app's sources ----------------------------------------------------------------------------------------------
/** { path below Classes: text } */
export const readClasses = () => readSources(fileURLToPath(new URL('../Classes', import.meta.url)))

const withoutComments = classes => Object.fromEntries(Object.entries(classes).map(([file, text]) =>
  [file, text.replace(/^.*\/\/ unchecked\b.*$/gm, '').replace(/("(?:[^"\\\n]|\\.)*")|\/\/.*/g, '$1')]))
const isLent = file => /^(layer|run|task)\//.test(file)

/** By their lines `InMenu<Class> name{Theme::Mirel, 1, 1}`, each with the sources that are its own or lent to it. */
const gamesOf = sources => sources.flatMap(source =>
  [...source.code.matchAll(/\bInMenu<(.+?)> \w+\{(?:Theme::)?(Mirel|Bexa),\s*(\d+),\s*(\d+|\{[\d,\s]+\})\}/g)].flatMap(([, type, word, group, indexes]) => {
    const uses = withNeeds(source, file => isOnShelf(file) || isLent(file)), theme = word.toLowerCase()
    return indexes.match(/\d+/g).map(index => ({
      type, theme, group, index, source, uses, place: `${theme}/${group}/${index}`, pack: `mibe/${theme}/game/game${group}_${index}.zip`,
    }))
  }))

/** The names of files in a source, but for mere endings, and for what the app itself names by date and time. */
const namesIn = code => found(code.replace(/(?<![pP]ath|\)) \+ "/g, ' + "{}'), /"([^"\s]+\.(?:png|jpg|mp3|wav|json|plist|xml|fsh|ttf))"/g)
  .filter(name => !/^[{_/]/.test(name) && name.split('{').length < 6)

/** What can only lie in a game's own pack. */
const packNamesIn = code => [
  ...found(code, /\b(?:(?:pack|packSprite|backdrop|playPack|say)\(|playPackAfter\([^,"]+, )"([^"]+\.\w+)"/g),
  ...found(code, /packSkeleton\("([^"]+)"[),]/g).map(name => `${name}.json`),
  ...found(code, /\bsheets = \{([^}]*)\}/g).flatMap(list => found(list, /"([^"]+)"/g)).map(name => `${name}.plist`),
]

/** The calls that tell in which folder of the package a name lies. */
const folders = (theme, lang) => ({
  'playThemeEffect': `sound/${theme}/common/*`,
  'commonImage': 'image/commonAll/common/*',
  'commonSheet': 'plist/common/*.plist',
  'Dictionary::read': `xml/${theme}/${lang}/*`,
  'RSC(RSC::Plist).getCommonAllLangPath': `plist/common/${lang}/*`,
  'RSC(RSC::Image).getCommonAllLangPath': `image/commonAll/${lang}/*`,
  ...Object.fromEntries(['Image', 'Sound', 'Plist'].flatMap(kind => [
    [`RSC(RSC::${kind}).getThemeLangPath`, `${kind.toLowerCase()}/${theme}/${lang}/*`],
    [`RSC(RSC::${kind}).getThemeCommonPath`, `${kind.toLowerCase()}/${theme}/common/*`],
  ])),
})

const pathsIn = (code, theme) => languages.flatMap(lang => Object.entries(folders(theme, lang)).flatMap(([call, path]) =>
  found(code, new RegExp(`${escaped(call)}\\("([^"]*[^"/])"\\)`, 'g')).map(name => path.replace('*', name))))

// ---- what is made ---------------------------------------------------------------------------------------------------
/** { path: text } of the package, of what lies loose on the host, and of each wanted pack. Only sheets and playgrounds have a text. */
export function readMade(isWanted = () => true) {
  const told = (files, read) => Object.fromEntries(files.map(file => [file, /\.plist$|theme_data\.json$/.test(file) ? String(read(file)) : true]))
  const inFolder = (folder, files) => told(files, file => readFileSync(join(output, folder, file)))
  const inZip = files => told(Object.keys(files), file => files[file])
  const host = filesIn(join(output, 'host')), isZip = file => file.endsWith('.zip')
  return {
    package: inFolder('package', filesIn(join(output, 'package'))),
    host: inFolder('host', host.filter(file => !isZip(file))),
    ...Object.fromEntries(host.filter(isZip).filter(isWanted).map(zip => [zip, inZip(unzip(readFileSync(join(output, 'host', zip))))])),
  }
}

/** Every name under which a file or a frame below a folder can be asked for. */
const offered = (files = {}, folder = '') => Object.entries(files).filter(([file]) => file.startsWith(folder))
  .flatMap(([file, text]) => [file.slice(folder.length), ...found(String(text), /<key>([^<]+\.(?:png|jpg))<\/key>/g)])

const field = /\{[^{}]*\}/g
const digitsOf = text => +(text.match(/:0>?(\d+)/)?.[1] ?? 0)
const anyFolder = '(?:.*/)?'
const pattern = (name, folder = '') => new RegExp(`^${folder}${name.split(/(\{[^{}]*\})/)
  .map((part, i) => i % 2 === 0 ? escaped(part) : digitsOf(part) ? `(\\d{${digitsOf(part)},})` : '([^/]*)').join('')}$`)
const has = (names, name, folder) => names.some(RegExp.prototype.test, pattern(name, folder))

/** Of a numbered name, the one that is left out of a row. Several rows, as 1 to 5 and 11 to 15, have no gap. */
function gaps(names, name) {
  const fields = name.match(field) ?? [], rule = pattern(name)
  if (fields.length !== 1) return []
  const numbered = number => name.replace(field, `${number}`.padStart(digitsOf(fields[0]), '0'))
  const numbers = new Set(names.map(one => +one.match(rule)?.[1]).filter((number, i) => number >= 0 && numbered(number) === names[i]))
  const holes = [...numbers].filter(number => !numbers.has(number + 1) && numbers.has(number + 2)).map(number => number + 1)
  return holes.filter(number => number % 10).map(numbered)
}

// ---- the one against the other --------------------------------------------------------------------------------------
/** What GameScene takes from the pack of this game. The game's own `customs` come before its family's. */
function namesOfBase({ uses }) {
  const code = [...uses].map(source => source.code).join('\n')
  if (!/\bpublic (GameScene|StagedGame)\b/.test(code)) return []
  const custom = name => code.match(new RegExp(`\\bcustoms\\.${name} = (?:\\w+::)?(\\w+)`))?.[1]
  const hasTitle = !custom('opening'), hasEnding = custom('hasEnding') !== 'false'
  return [
    'title.mp3',
    ...(/\bsheets = /.test(code) ? [] : ['data_item.plist', 'data_card.plist']),
    ...(hasTitle || hasEnding ? ['strings.json'] : []),
    ...(hasTitle ? ['op.jpg', 'narr_op.mp3'] : []),
    ...(hasEnding ? ['ed.jpg', 'narr_ed.mp3'] : []),
    ...(custom('opening') === 'Film' ? ['movie'] : []),
  ]
}

const inPack = ({ theme, group, index, pack }, lang, made) => offered(made[pack], `${theme}/${lang}/game${group}_${index}/`)

function missingOfGame(game, { made }) {
  if (!made[game.pack]) return [`${game.type}: the pack of ${game.place}`]
  return languages.flatMap(lang => {
    const own = inPack(game, lang, made)
    return ['version.dat', ...namesOfBase(game)].filter(name => !has(own, name)).map(name => `${game.type} (${game.place}), ${lang}: ${name}`)
  })
}

/** A name must be in the pack of one of the games that the source serves, whatever its folder there, and in both languages. */
function missingOfShelf({ file, code }, users, { made, common, isChosen }) {
  const onlyInPack = packNamesIn(code), names = [...new Set([...onlyInPack, ...namesIn(code)])]
  const atHand = users.filter(game => isChosen(game) && made[game.pack])
  const packs = atHand.flatMap(game => languages.map(lang => ({ game, lang, files: inPack(game, lang, made) })))

  const missing = names.flatMap(name => {
    const isIn = ({ files }) => has(files, name, anyFolder)
    const isCommon = !onlyInPack.includes(name) && has(common, name, anyFolder)
    const holders = packs.filter(isIn).map(({ game }) => game)
    if (!holders.length) return atHand.length < users.length || isCommon ? [] : `${file}: ${name}`   // another game may have it

    return packs.filter(({ game }) => holders.includes(game)).flatMap(pack => {
      const lacking = isIn(pack) ? (users.length === 1 ? gaps(pack.files, name) : []) : (isCommon ? [] : [name])
      return lacking.map(one => `${file} (${pack.game.place}), ${pack.lang}: ${one}`)
    })
  })
  const paths = [...new Set(users.map(game => game.theme))].flatMap(theme => pathsIn(code, theme)).filter(path => !made.package[path])
  return [...missing, ...paths.map(path => `${file}: ${path}`)]
}

/** Screens serve both themes, a run those of its games. What the base, a layer or a task reads from a pack is the concern of the game that asks for it. */
function missingOfHouse({ file, code }, users, { made, anywhere }) {
  const served = themes.filter(theme => !file.startsWith('run/') || users.some(game => game.theme === theme))
  const paths = served.flatMap(theme => pathsIn(code, theme)).filter(path => !made.package[path])
  const ofGames = isLent(file) || file.startsWith('play/') ? packNamesIn(code) : []
  return [...paths, ...namesIn(code).filter(name => !ofGames.includes(name) && !has(anywhere, name, anyFolder))].map(one => `${file}: ${one}`)
}

/** A playground names its own pictures, figures and sounds. The child's first faces and sounds come with it. */
function missingOfResources(theme, files = {}) {
  const samples = [...Array.from({ length: 18 }, (_, i) => `sample${i}.png`), `${theme}/sample_v0.wav`, `${theme}/sample_v1.wav`, 'body/a_0.json']
  const ofItem = item => item.type === 1 ? [item.name] : [`${item.name}.json`, `${item.music ?? item.name}.mp3`]
  const ofFriend = ({ name }) => ['.json', '_1.mp3', '_2.mp3', '_3.mp3', '_s.mp3'].map(end => name + end)
  const ofPanel = ({ name, item = {}, char = {} }) => [name ?? [], ...Object.values(item).map(ofItem), ...Object.values(char).map(ofFriend)].flat()
  const playgrounds = languages.map(lang => `${theme}/${lang}/theme0/`).flatMap(folder => {
    const panels = Object.values(JSON.parse(files[`${folder}theme_data.json`] ?? '{}')).filter(panel => typeof panel === 'object')
    return ['theme_data.json', 'back.mp3', ...panels.flatMap(ofPanel)].map(name => folder + name)
  })
  return [...samples, ...playgrounds].filter(path => !files[path]).map(path => `${theme}'s resources: ${path}`)
}

/** `only`: { places, rooms, packs } to look at; else all. */
export function missingFrom(made, classes = readClasses(), only) {
  const sources = sourcesOf(withoutComments(classes)), games = gamesOf(sources), common = offered(made.package)
  const isChosen = game => !only || only.places.includes(game.place)
  const known = { made, common, isChosen, anywhere: [...new Set(Object.values(made).flatMap(files => offered(files)))] }

  const ofSource = source => {
    const { file, code } = source, users = games.filter(game => game.uses.has(source))
    if (isOnShelf(file) && /\bInMenu</.test(code) && !games.some(game => game.source === source))
      return only ? [] : `${file}: a line InMenu<Class> inMenu{Theme::Mirel, 1, 1} with its numbers written out`
    if (isOnShelf(file)) return users.some(isChosen) ? missingOfShelf(source, users, known) : []
    const isAsked = only ? only.rooms.includes(dirname(file)) : !isLent(file) || users.length
    return isAsked ? missingOfHouse(source, users, known) : []
  }
  const rivals = game => games.filter(other => other !== game && other.place === game.place)
    .map(other => `${game.type}: a place of its own; ${other.type} takes ${game.place} too`)
  const resources = theme => `mibe/${theme}/default_resource_v2.zip`
  return [...new Set([
    ...(only?.places ?? []).filter(place => !games.some(game => game.place === place)).map(place => `${place}: a class with its line InMenu<>`),
    ...games.filter(isChosen).flatMap(game => [...rivals(game), ...missingOfGame(game, known)]),
    ...sources.flatMap(ofSource),
    ...themes.filter(theme => !only || only.packs.includes(resources(theme))).flatMap(theme => missingOfResources(theme, made[resources(theme)])),
  ])]
}

async function main(words) {
  if (!existsSync(join(output, 'package'))) throw new Error('There is no app package yet: node content/make.mjs app')
  const recipes = choose(words), targets = (await Promise.all(recipes.map(async recipe => {
    const manifest = await recipe.manifest().catch(error => { throw new Error(`${recipe.path}: ${error.message}`) })
    return manifest.map(target => ({ ...target, path: recipe.path }))
  }))).flat()
  const games = targets.filter(target => target.place), packs = targets.flatMap(target => target.offers)
  const rooms = recipes.filter(recipe => !recipe.isGame).map(recipe => basename(recipe.path, '.mjs'))
  const only = words.length ? { places: games.map(game => game.place), rooms, packs } : undefined
  const made = readMade(zip => !only || packs.includes(zip) || (rooms.length && !zip.includes('/game/')))
  const missing = [...games.filter(game => !game.tile).map(({ path, place }) => `${path} (${place}): tile`), ...missingFrom(made, readClasses(), only)]
  missing.forEach(line => console.log(`missing  ${line}`))
  console.log(`${games.length} games checked, ${missing.length} names missing`)
  return missing.length ? 1 : 0
}

if (realpathSync(process.argv[1]) === fileURLToPath(import.meta.url))
  process.exitCode = await main(process.argv.slice(2)).catch(error => console.error(error.message) ?? 1)
