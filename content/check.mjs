// Lists what the app asks for and nobody makes:  node content/check.mjs   (after node content/make.mjs)
//
// The names are read from the app's sources, where a "{}" stands for any text. A game's names must lie in its pack,
// in both languages, as a file or as a frame of a sheet; what all screens share, in the app package.
import { existsSync, readFileSync, readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { unzip } from './kit/zip.mjs'

const root = join(dirname(fileURLToPath(import.meta.url)), '..')
const classes = join(root, 'Classes'), made = join(root, 'build', 'content')
const missing = []

const framesOf = plist => [...plist.toString().matchAll(/<key>([^<]+\.png)<\/key>/g)].map(m => m[1])

/** Every name under which a file or a frame can be asked for. */
const names = files => new Set(Object.entries(files).flatMap(([file, bytes]) => [file, ...(file.endsWith('.plist') ? framesOf(bytes()) : [])]))

const common = names(Object.fromEntries(readdirSync(join(made, 'package'), { recursive: true, withFileTypes: true }).filter(f => f.isFile())
  .map(f => join(f.parentPath ?? f.path, f.name)).map(f => [f.slice(join(made, 'package').length + 1), () => readFileSync(f)])))

const pattern = (name, whole) => new RegExp(`${whole ? '^' : '(^|/)'}${name.split('{}').map(part => part.replace(/[.*+?^$()|[\]\\]/g, '\\$&')).join('[^/]+')}$`)
const has = (all, name, whole) => name.includes('{}') ? [...all].some(one => pattern(name, whole).test(one)) : all.has(name) || (!whole && [...all].some(one => one.endsWith(`/${name}`)))

/** The names in a source, without those that only its comments tell. */
function asked(source) {
  const code = source.replace(/\/\/.*$/gm, '')
  const literals = [...code.matchAll(/"([^"\s]+\.(?:png|jpg|mp3|wav|json|plist|xml|fsh|ttf))"/g)].map(m => m[1])
  const skeletons = [...code.matchAll(/packSkeleton\("([^"]+)"/g)].map(m => `${m[1]}.json`)
  // Without endings of names, and names that the app gives to files of its own by date and time.
  return new Set([...literals, ...skeletons].filter(name => !/^(\{\}|_)/.test(name) && name.split('{}').length < 6))
}

// Who has music of its own: the first line of GameMusic's table that fits a game holds.
const music = [...readFileSync(join(classes, 'GameMusic.cpp'), 'utf8').matchAll(/^ *\{(Mirel|Bexa), (\w+), (\w+), (.+)\},$/gm)].map(([, theme, group, index, files]) => ({
  fits: game => theme.toLowerCase() === game.theme && [String(game.group), 'any'].includes(group) && [String(game.index), 'any'].includes(index),
  own: [...files.matchAll(/own\("([^"]+)"\)/g)].map(m => m[1]),
  common: [...files.matchAll(/\{"([^"]+)"\}/g)].map(m => m[1]),
}))
const ownMusic = game => music.find(line => line.fits(game))?.own ?? []

const sources = readdirSync(classes, { recursive: true }).filter(f => /\.(cpp|h)$/.test(f))
const table = readFileSync(join(classes, 'Games.cpp'), 'utf8')
const games = [...table.matchAll(/\{\{(\w+), (\d+), (\d+)\}, [^<]*<(\w+)>/g)].map(([, theme, group, index, type]) => ({ theme: theme.toLowerCase(), group: +group, index: +index, type }))
if (!games.length) missing.push('the table of games in Classes/Games.cpp can\'t be read')
if (!music.length) missing.push('the table of music in Classes/GameMusic.cpp can\'t be read')

const playgrounds = ['mirel', 'bexa'].map(theme => ({ theme, files: unzip(readFileSync(join(made, 'host', 'mibe', theme, 'default_resource_v2.zip'))) }))
const anywhere = new Set([...common, ...playgrounds.flatMap(({ files }) => Object.keys(files))])
for (const game of games) {
  const { theme, group, index, type } = game
  const name = `game${group}_${index}`, zip = join(made, 'host', 'mibe', theme, 'game', `${name}.zip`)
  if (!existsSync(zip)) { missing.push(`${type}: no pack ${zip}`); continue }
  const files = unzip(readFileSync(zip))
  // The first theme's art and episode games have no title picture.
  const titled = !(theme === 'mirel' && [3, 6].includes(group))
  const wanted = new Set(['version.dat', 'title.mp3', 'strings.json', 'ed.jpg', 'narr_ed.mp3', ...(titled ? ['op.jpg', 'narr_op.mp3'] : []), ...ownMusic(game),
    ...sources.filter(f => basename(f).replace(/\.\w+$/, '') === type).flatMap(f => [...asked(readFileSync(join(classes, f), 'utf8'))])])
  for (const lang of ['kr', 'en']) {
    const own = `${theme}/${lang}/${name}/`
    const pack = names(Object.fromEntries(Object.entries(files).filter(([f]) => f.startsWith(own)).map(([f, bytes]) => [f.slice(own.length), () => bytes])))
    pack.forEach(one => anywhere.add(one))
    for (const one of wanted) if (!has(pack, one, true) && !has(common, one)) missing.push(`${type}, ${lang}: ${one}`)
  }
}

// Layers that games share read their pictures from the game's pack.
const ofGames = new Set(games.map(g => g.type))
for (const file of sources.filter(f => !f.includes('Mirel/') && !f.includes('Bexa/') && !f.startsWith('GameScene') && !ofGames.has(basename(f).replace(/\.\w+$/, ''))))
  for (const one of file === 'GameMusic.cpp' ? music.flatMap(line => line.common) : asked(readFileSync(join(classes, file), 'utf8')))
    if (!has(anywhere, one)) missing.push(`${file}: ${one}`)

// A playground names its own pictures, figures and sounds.
for (const { theme, files } of playgrounds) {
  for (const lang of ['kr', 'en']) {
    const own = `${theme}/${lang}/theme0/`, data = JSON.parse(files[`${own}theme_data.json`])
    for (const panel of Object.values(data).filter(p => typeof p === 'object')) {
      const items = Object.values(panel.item ?? {}).flatMap(i => i.type === 1 ? [i.name] : [`${i.name}.json`, `${i.name}.atlas`, `${i.music ?? i.name}.mp3`])
      const cast = Object.values(panel.char ?? {}).flatMap(c => ['.json', '.atlas', '.png', '_1.mp3', '_2.mp3', '_3.mp3', '_s.mp3'].map(end => c.name + end))
      for (const one of [panel.name, ...items, ...cast]) if (one && !files[own + one]) missing.push(`${own}: ${one}`)
    }
  }
}

missing.forEach(line => console.log(`missing  ${line}`))
console.log(`${games.length} games checked, ${missing.length} names missing`)
process.exitCode = missing.length ? 1 : 0
