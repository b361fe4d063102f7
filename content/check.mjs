// Lists what the app asks for and nobody makes:  node content/check.mjs   (after node content/make.mjs)
//
// The names are read from the app's sources, where a "{}" stands for any text. A game's names must lie in its pack,
// in both languages, as a file or as a frame of a sheet; what all screens share, in the app package.
// Names that the app works out while it runs are beyond this: tests/app/Missing.cpp hears of those.
import { readFileSync, realpathSync } from 'node:fs'
import { basename, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { unzip } from './kit/zip.mjs'
import { build } from './recipe.mjs'
import { filesIn } from './stamp.mjs'

const themes = ['mirel', 'bexa'], languages = ['kr', 'en']
const found = (text, pattern) => [...text.matchAll(pattern)].map(match => match[1])

// ---- what the app asks for ------------------------------------------------------------------------------------------
const classes = fileURLToPath(new URL('../Classes', import.meta.url))
const sources = filesIn(classes).map(file => ({
  file, type: basename(file).replace(/\.\w+$/, ''), code: readFileSync(join(classes, file), 'utf8').replace(/\/\/.*$/gm, ''),
}))
const codeOf = file => sources.find(source => source.file === file).code

function table(file, line) {
  const rows = [...codeOf(file).matchAll(line)]
  if (!rows.length) throw new Error(`the table in Classes/${file} can't be read`)
  return rows.map(([, theme, group, index, rest]) => ({ theme: theme.toLowerCase(), group, index, rest }))
}
const games = table('Games.cpp', /\{\{(\w+), (\d+), (\d+)\}, [^<]*<(\w+)>/g).map(({ rest, ...game }) => ({ ...game, type: rest }))
const music = table('MusicTable.cpp', /^ *\{(Mirel|Bexa), (\w+), (\w+), (.+)\},$/gm)

/** The first line of the table that fits a game holds. */
function ownMusic({ theme, group, index }) {
  const line = music.find(line => line.theme === theme && [group, 'any'].includes(line.group) && [index, 'any'].includes(line.index))
  return found(line?.rest ?? '', /own\("([^"]+)"\)/g)
}

/** Without endings of names, and names that the app gives to files of its own by date and time. */
const namesIn = code => found(code, /"([^"\s]+\.(?:png|jpg|mp3|wav|json|plist|xml|fsh|ttf))"/g)
  .filter(name => !/^(\{\}|_)/.test(name) && name.split('{}').length < 6)

const sheetsIn = code => code.match(/\bsheets = \{([^}]*)\}/)?.[1].split('"').filter((_, i) => i % 2).map(name => `${name}.plist`)

/** What can only lie in a game's own pack. */
const packNamesIn = code => [
  ...found(code, /\b(?:pack|packSprite|playPack)\("([^"]+\.\w+)"/g),
  ...found(code, /packSkeleton\("([^"]+)"/g).map(name => `${name}.json`),
  ...(sheetsIn(code) ?? sheetsIn(codeOf('GameScene.h'))),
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

const escaped = text => text.replace(/[.*+?^$()|[\]\\]/g, '\\$&')

const pathsIn = (code, theme, lang) => Object.entries(folders(theme, lang)).flatMap(([call, path]) =>
  found(code, new RegExp(`${escaped(call)}\\("([^"]*[^"/])"\\)`, 'g')).map(name => path.replace('*', name)))

// ---- what is made ---------------------------------------------------------------------------------------------------
/** { path: bytes }: the package as it is, and the packs as they would lie in a child's home. */
export function readMade() {
  const read = (room, file) => readFileSync(join(build, room, file))
  const zips = filesIn(join(build, 'host')).filter(file => file.endsWith('.zip'))
  return {
    package: Object.fromEntries(filesIn(join(build, 'package')).map(file => [file, read('package', file)])),
    ...Object.fromEntries(zips.map(zip => [zip, unzip(read('host', zip))])),
  }
}

/** Every name under which a file or a frame below a folder can be asked for. */
const offered = (files = {}, folder = '') => Object.entries(files).filter(([file]) => file.startsWith(folder))
  .flatMap(([file, bytes]) => [file.slice(folder.length), ...(file.endsWith('.plist') ? found(String(bytes), /<key>([^<]+\.png)<\/key>/g) : [])])

const anyFolder = '(?:.*/)?'
const pattern = (name, folder = '') => new RegExp(`^${folder}${name.split('{}').map(escaped).join('([^/]+)')}$`)
const has = (names, name, folder) => names.some(RegExp.prototype.test, pattern(name, folder))

/** Of a numbered name, those that are left out between the first and the last. */
function gaps(names, name) {
  const numbers = names.map(one => one.match(pattern(name))?.slice(1).join()).filter(text => /^(0|[1-9]\d*)$/.test(text)).map(Number)
  const first = Math.min(...numbers), between = Array.from({ length: Math.max(...numbers) - first }, (_, i) => first + i)
  return between.filter(number => !numbers.includes(number)).map(number => name.replace('{}', number))
}

// ---- the one against the other --------------------------------------------------------------------------------------
function missingOfGame(game, made, common) {
  const { theme, group, index, type } = game, name = `game${group}_${index}`, pack = made[`mibe/${theme}/game/${name}.zip`]
  if (!pack) return [`${type}: its pack`]
  // The first theme's art and episode games have no title picture.
  const titled = !(theme === 'mirel' && ['3', '6'].includes(group))
  const always = ['version.dat', 'title.mp3', 'strings.json', 'ed.jpg', 'narr_ed.mp3', ...ownMusic(game),
    ...(titled ? ['op.jpg', 'narr_op.mp3'] : []), ...(theme === 'bexa' && group === '3' ? ['card.mp3'] : [])]
  const code = sources.filter(source => source.type === type).map(source => source.code).join()
  return languages.flatMap(lang => {
    const own = offered(pack, `${theme}/${lang}/${name}/`), unshared = namesIn(code).filter(one => has(own, one) || !has(common, one, anyFolder))
    return [...always, ...packNamesIn(code), ...unshared].flatMap(one => has(own, one) ? gaps(own, one) : one)
      .map(one => `${type}, ${lang}: ${one}`)
  })
}

/** What the base of all games names, but asks only of some. */
const forSomeGames = ['narr_{}_{}.mp3', 'card.mp3', 'sound/bexa/common/end.mp3']

/** Screens and layers serve both themes. Layers read from the pack of whichever game shows them. */
function missingOfSource({ file, type, code }, made, anywhere) {
  const its = games.filter(game => game.type === type).map(game => game.theme)
  const paths = (its.length ? its : themes).flatMap(theme => languages.flatMap(lang => pathsIn(code, theme, lang)))
  const names = its.length ? [] : file === 'MusicTable.cpp' ? music.flatMap(line => found(line.rest, /\{"([^"]+)"\}/g)) : namesIn(code)
  return [...paths.filter(path => !made.package[path]), ...names.filter(name => !has(anywhere, name, anyFolder))]
    .filter(one => !forSomeGames.includes(one)).map(one => `${file}: ${one}`)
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

export function missingFrom(made) {
  const common = offered(made.package), anywhere = [...new Set(Object.values(made).flatMap(files => offered(files)))]
  return [...new Set([
    ...games.flatMap(game => missingOfGame(game, made, common)),
    ...sources.flatMap(source => missingOfSource(source, made, anywhere)),
    ...themes.flatMap(theme => missingOfResources(theme, made[`mibe/${theme}/default_resource_v2.zip`])),
  ])]
}

if (realpathSync(process.argv[1]) === fileURLToPath(import.meta.url)) {
  const missing = missingFrom(readMade())
  missing.forEach(line => console.log(`missing  ${line}`))
  console.log(`${games.length} games checked, ${missing.length} names missing`)
  process.exitCode = missing.length ? 1 : 0
}
