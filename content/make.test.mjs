// The maker and the server at work in a copy of the house, with a few tiny recipes.
import assert from 'node:assert/strict'
import { execFile, spawn } from 'node:child_process'
import { once } from 'node:events'
import { cpSync, mkdirSync, mkdtempSync, readFileSync, readdirSync, rmSync, symlinkSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { unzip } from './kit/formats/zip.mjs'
import { recipes } from './recipe.mjs'
import { filesIn, hash } from './stamp.mjs'
import { Store } from './store.mjs'

const here = dirname(fileURLToPath(import.meta.url)), pack = 'mibe/mirel/game/game1_2.zip'

const game = files => `import { word } from './ball.words.mjs'
  export default { game: [1, 2], tile: word, files: lang => ({ 'word.txt': word, ${files} }) }`

function house(t, recipes) {
  const root = mkdtempSync(join(tmpdir(), 'house-')), env = { ...process.env, CONTENT_STORE: join(root, 'store') }, servers = []
  t.after(async () => {
    servers.forEach(({ stdin }) => stdin.end())
    await Promise.all(servers.map(({ hasGone }) => hasGone))   // or their makers would go on writing here
    rmSync(root, { recursive: true })
  })
  for (const part of readdirSync(here).filter(name => /\.(mjs|json)$|^kit$/.test(name)))
    cpSync(join(here, part), join(root, 'content', part), { recursive: true })
  cpSync(join(here, '../server'), join(root, 'server'), { recursive: true })
  symlinkSync(join(here, 'node_modules'), join(root, 'content/node_modules'))
  // The disk has as much room as a test says, whatever this machine has.
  const disk = join(root, 'disk.cjs')
  writeFileSync(disk, 'require("fs").statfsSync = () => ({ bavail: process.env.ROOM ?? 1e12, bsize: 1 })')
  env.NODE_OPTIONS = `--require "${disk}"`

  const write = (file, text) => {
    mkdirSync(dirname(join(root, 'content', file)), { recursive: true })
    writeFileSync(join(root, 'content', file), text)
  }
  for (const [file, text] of Object.entries({ 'games/mirel/ball.words.mjs': 'export const word = "red"', ...recipes })) write(file, text)
  const made = file => readFileSync(join(root, 'build/content', file))
  return {
    root, env, write, made,
    make: async (...words) => (await promisify(execFile)(process.execPath, ['content/make.mjs', ...words], { cwd: root, env })).stdout,
    files: () => filesIn(join(root, 'build/content')).filter(file => /^(host|package)/.test(file)),
    async serve() {
      const server = spawn(process.execPath, ['server/serve.mjs', '--port', '0', '--end-with-stdin'], { cwd: root, env })
      servers.push({ stdin: server.stdin, hasGone: once(server, 'close') })
      const address = String(await once(server.stdout, 'data')).trim().split(' ').at(-1)
      return { server, get: async path => unzip(Buffer.from(await (await fetch(`${address}/${path}`)).arrayBuffer())) }
    },
  }
}

test('two makers with empty stores make the same bytes', async t => {
  const recipes = {
    'games/mirel/ball.mjs': `import * as kit from '../../kit.mjs'\n` + game(`
        'back.jpg': kit.picture(40, 40, '<circle r="30" fill="red"/>'),
        'item.plist': kit.sheet({ 'a.png': kit.picture(40, 40, '<circle cx="20" cy="20" r="15"/>') }),
        'friend.json': kit.skeleton(kit.friend('mirel'), { stand: 'stand' }, { size: 0.1 }),
        'title.mp3': kit.voice(lang('공!', 'Ball!')), 'splash.mp3': kit.effect('splash'),
        'back.mp3': kit.tune({ ...Object.values(kit.songs)[0], verses: 1 })`),
  }
  const [one, other] = await Promise.all([1, 2].map(async () => {
    const { make, made } = house(t, recipes)
    await make()
    return Object.entries(unzip(made(`host/${pack}`))).map(([name, bytes]) => `${name} ${hash(bytes)}`)
  }))
  assert.ok(one.length > 20)
  assert.deepEqual(one, other)
})

test('a recipe is made anew when anything changes that it imports, and only then', async t => {
  const { root, make, made, write, files } = house(t, {
    'games/mirel/ball.mjs': game(''),
    'packs/all.mjs': `import ball from '../games/mirel/ball.mjs'
      console.log('reading all')
      export default [{ pack: 'all.zip', files: ball.files }, { files: () => ({ 'thumbs/ball.txt': 'loose' }) }]`,
    'app/menu.mjs': `const { word } = await import('../games/' + 'mirel/ball.words.mjs')
      export default { files: () => ({ [word + '.txt']: word }) }`,
    'app/note.mjs': `import { readFileSync } from 'node:fs'
      export default { files: () => ({ 'note.txt': readFileSync(new URL('note.text.txt', import.meta.url)) }) }
      console.log('reading the note')`,
    'app/note.text.txt': 'old',
  })
  assert.deepEqual(JSON.parse(await make('--offers')), { 'all.zip': null, 'thumbs/ball.txt': null, [pack]: null })
  await make('app')
  assert.deepEqual(files(), ['package/note.txt', 'package/red.txt'])
  await make('--file', 'all.zip')
  assert.deepEqual(files(), ['host/all.zip', 'package/note.txt', 'package/red.txt'])

  write('games/mirel/ball.words.mjs', 'export const word = "blue"')
  assert.doesNotMatch(await make(), /reading the note/)
  assert.equal(String(unzip(made('host/all.zip'))['word.txt']), 'blue')

  write('app/note.text.txt', 'new')
  rmSync(join(root, 'content/packs/all.mjs'))
  rmSync(join(root, 'build/content/host', pack))
  await make()
  assert.equal(String(made('package/note.txt')), 'new')
  assert.deepEqual(files(), [`host/${pack}`, 'package/blue.txt', 'package/note.txt'])

  write('app/twin.mjs', 'export default { files: () => ({ "note.txt": "mine" }) }')
  await assert.rejects(make(), /note.txt is made by/)
  write('kit/fatal.mjs', 'export const make = () => process.kill(process.pid, "SIGKILL")')
  write('app/twin.mjs', 'export default { files: () => ({ "fatal.png": { by: "fatal" } }) }')
  await assert.rejects(make(), /twin.mjs.*fatal.png: its worker has ended/)
  for (const thing of ['{ opText: "공" }', 'voice("공")']) {
    write('app/twin.mjs', `import { voice } from '../kit/sound/voice.mjs'\nexport default { files: lang => ({ [lang + '/ball']: ${thing} }) }`)
    await assert.rejects(make(), /en.ball is English, but says "공"/)
  }
})

test('a pack has a version of its own for all that was ever in it, wherever it comes along', async t => {
  const { make, made, write } = house(t, {
    'games/mirel/ball.mjs': game(''),
    'packs/first.mjs': `import { inFolder, itsVersion } from '../kit.mjs'
      import ball from '../games/mirel/ball.mjs'
      export default { pack: 'first.zip', files: lang => inFolder('mirel/' + lang + '/game1_2', { 'version.dat': itsVersion, ...ball.files(lang) }) }`,
  })
  const versions = []
  for (const word of ['red', 'blue', 'red']) {
    write('games/mirel/ball.words.mjs', `export const word = "${word}"`)
    const version = JSON.parse(await make('--version', pack))
    await make()
    for (const zip of [pack, 'first.zip']) for (const lang of ['kr', 'en'])
      assert.equal(String(unzip(made(`host/${zip}`))[`mirel/${lang}/game1_2/version.dat`]), String(version))
    assert.equal(JSON.parse(await make('--offers'))[pack], version)
    versions.push(version)
  }
  assert.deepEqual(versions.map(version => versions.indexOf(version)), [0, 1, 0])
})

test('what is recorded is heard as it was recorded, and a new recording makes its pack anew', async t => {
  const { make, made, write } = house(t, {
    'games/mirel/ball.mjs': `import { aside, voice } from '../../kit.mjs'
      const lesson = { ...voice('공 is a ball', 'narrator', { isLesson: true }), by: 'bilingual' }
      ${game("'ball.mp3': voice(lang('공!', 'A\\nball?')), 'ha.mp3': aside('Ha!', 'mirel'), 'lesson.mp3': lesson")}`,
  })
  write('recordings/mirel/ha! -22.mp3', 'a laugh')
  write('recordings/narrator/공 is a ball.mp3', 'a lesson')
  const takes = ['first take', 'second take'], versions = []
  for (const take of takes) {
    write('recordings/narrator/a ball？.mp3', take)
    versions.push(await make('--version', pack))
    await make()
    const files = unzip(made(`host/${pack}`))
    const heard = ['en/game1_2/ball.mp3', 'kr/game1_2/ha.mp3', 'kr/game1_2/lesson.mp3'].map(file => String(files[`mirel/${file}`]))
    assert.deepEqual(heard, [take, 'a laugh', 'a lesson'])
    assert.ok(files['mirel/kr/game1_2/ball.mp3'].length > 1000)   // by machine
  }
  assert.notEqual(...versions)
})

test('a game is found where it lies, and is made without a look at any other', async t => {
  const { make, made, write, files } = house(t, {
    'games/mirel/ball.mjs': game(''),
    'games/mirel/habit/family.mjs': 'export const member = i => ({ game: [5, i], tile: `friend ${i}`, files: () => ({}) })',
    'games/mirel/habit/friends.mjs': `import { member } from './family.mjs'
      export default [0, 1].map(member)`,
    'games/bexa/job/broken.mjs': 'console.log("reading the broken one"); throw new Error("broken")',
    'app/tiles.mjs': 'export default { files: (lang, tiles) => ({ "tiles.json": tiles }) }',
  })
  const tiles = () => JSON.parse(made('package/tiles.json'))
  assert.doesNotMatch(await make('app', 'content/games/mirel/habit/friends.mjs'), /reading/)
  assert.deepEqual(files(), ['host/mibe/mirel/game/game5_0.zip', 'host/mibe/mirel/game/game5_1.zip', 'package/tiles.json'])
  assert.deepEqual(tiles(), { 'mirel/5/0': 'friend 0', 'mirel/5/1': 'friend 1' })
  await make('app')
  assert.equal(tiles()['mirel/1/2'], 'red')
  write('games/mirel/ball.words.mjs', 'export const word = "blue"')
  await make('app')
  assert.equal(tiles()['mirel/1/2'], 'blue')
  await assert.rejects(make(), /broken.mjs/)
  assert.equal(Object.keys(JSON.parse(await make('--offers'))).length, 3)   // it keeps nobody else from the menu
  await assert.rejects(make('nothing'), /No recipe has nothing/)
})

test('a story with a slip takes no other\'s cover along', async t => {
  const copied = Object.fromEntries(['packs/thumbnails.mjs', 'packs/other.recipes.mjs'].map(file => [file, readFileSync(join(here, file))]))
  const cover = 'lang => [`mirel/${lang}/story_thumb/picnic.txt`, "a basket"]'
  const story = thumbnail => `export default { pack: 'any.zip', version: 2, files: () => ({}), thumbnail: ${thumbnail} }`
  const { make, made } = house(t, {
    ...copied,
    'stories/mirel/picnic.mjs': story(cover),
    'stories/mirel/noise.mjs': `import { effect } from '../../kit/sound/effect.mjs'
      ${story('() => ["slip.mp3", effect(({ glide }) => glide(300, undefined, 1))]')}`,
    'stories/mirel/nocover.mjs': story('() => { throw new Error("There is no page 11") }'),
    'stories/mirel/unreadable.mjs': 'export default {',
  })
  const pack = 'mibe/story_thumb210914.zip'
  assert.equal(await make('--version', pack), '4')
  await make('--file', pack)
  assert.deepEqual(Object.keys(unzip(made(`host/${pack}`))).filter(name => name.endsWith('.txt')),
    ['en', 'kr'].map(lang => `mirel/${lang}/story_thumb/picnic.txt`))
})

test('every place of the menu shows the tile of its own game, and no two are alike', async () => {
  const games = (await Promise.all(recipes().filter(recipe => recipe.isGame).map(recipe => recipe.manifest()))).flat()
  const { default: themes } = await import('./app/tiles.mjs')
  const marks = Object.fromEntries(games.map(({ place }) => [place, `<g id="${place}"/>`]))
  const shown = themes.flatMap(theme => Object.entries(Object.values(theme.files(text => text, marks))[0].frames))
    .filter(([name]) => /^game\d/.test(name)).map(([name, { svg }]) => [name, svg.match(/<g id="(\w+\/\d+\/\d+)"/)?.[1]])
  assert.deepEqual(shown.map(([, place]) => place).sort(), games.map(game => game.place).sort())
  for (const [name, place] of shown) {
    const [, category, index] = place.split('/')
    assert.equal(name, place.startsWith('mirel/5/') ? `game1_${9 + +index}.png` : `game${category}_${index}.png`)
  }
  const isOwn = (game, i) => game.tile && games.findIndex(other => other.tile === game.tile) === i
  assert.deepEqual(games.filter((game, i) => !isOwn(game, i)).map(game => game.place), [])
})

test('a recipe\'s own effect sounds as it would in the kit', async () => {
  const { effect, make } = await import('./kit/sound/effect.mjs')
  assert.deepEqual(await make(effect(({ known }) => known('pop')), 'a.mp3'), await make(effect('pop'), 'a.mp3'))
  assert.throws(() => effect(({ glide }) => glide(300, undefined, 1)).samples, /No sound/)
})

test('a thing is made anew when what its maker uses changes, and only then', async t => {
  const words = ['// Words', 'const other = 1, end = "!"', 'export const greet = who =>', '  `Hi ${who}` + end', 'export const idle = 1'].join('\n')
  const { make, write } = house(t, {
    'app/note.mjs': 'export default { files: () => ({ "note.txt": { by: "note" } }) }',
    'kit/note.mjs': 'import { greet as say, idle } from "./words.mjs"\nexport const make = (thing, name) => ({ [name]: say("you") })',
    'kit/words.mjs': words,
  })
  await make()
  const changes = [['Words', 'More words', false], ['=>\n  `', '=> `', false], ['idle = 1', 'idle = 2', false], ['Hi', 'Ho', true], ['!', '?', true]]
  for (const [from, to, isNew] of changes) {
    write('kit/words.mjs', words.replace(from, to))
    assert.match(await make(), isNew ? /made 1 new/ : /is ready/, to)
  }
})

test('a sound is made once, by however many names it goes; a program hears its words as they are, and tells its failure', async t => {
  const { make, made, write } = house(t, {
    'app/echo.mjs': `const echo = { by: 'echo', words: ["it's $HOME; \\n*", ''] }
      export default { files: () => ({ 'a.mp3': echo, 'deep/b.mp3': echo }) }`,
    'kit/echo.mjs': `import { run } from './formats/programs.mjs'
      export const make = async ({ program = 'printf', words }, name) => ({ [name]: await run(program, ['[%s]', ...words]) })`,
  })
  assert.match(await make(), /made 1 new/)
  for (const file of ['a.mp3', 'deep/b.mp3']) assert.equal(String(made(`package/${file}`)), "[it's $HOME; \n*][]")
  write('app/echo.mjs', 'export default { files: () => ({ "a.mp3": { by: "echo", program: "nobody-there", words: [] } }) }')
  await assert.rejects(make(), /a.mp3.*nobody-there.*not found/)
})

test('beside a game, what the shop shows and the first tiles are made first, and a new process goes on after some hundred things, so that none grows large', async t => {
  const pack = (name, count) => `export default { pack: '${name}.zip', files: () =>
    Object.fromEntries(Array.from({ length: ${count} }, (_, i) => [i, { by: 'echo', text: '${name} ' + i }])) }`
  const { make, files, env } = house(t, {
    'packs/broken.mjs': 'export default { pack: "broken.zip", files: () => ({ "a.txt": { by: "nobody" } }) }',
    'packs/last.mjs': pack('small_10', 2),
    'packs/second.mjs': pack('large_9', 200),
    'packs/frames.mjs': pack('302', 1),
    'packs/shown.mjs': 'export default { files: () => ({ "309s.txt": "a small frame" }) }',
    'kit/echo.mjs': 'export const make = ({ text }, name) => ({ [name]: text })',
  })
  env.ROOM = 4e9
  await assert.rejects(make('--rest'), { code: 3 })
  delete env.ROOM
  assert.deepEqual(files(), [])
  await assert.rejects(make('--rest'), { code: 4 })
  assert.deepEqual(files(), ['host/302.zip', 'host/309s.txt', 'host/large_9.zip'])
  await assert.rejects(make('--rest'), { code: 1 })   // for the broken one
  assert.deepEqual(files(), ['host/302.zip', 'host/309s.txt', 'host/large_9.zip', 'host/small_10.zip'])
})

test('a server that is killed takes its maker with it; the next one serves the pack, as its recipe has it now', async t => {
  const { root, serve, write, files, make } = house(t, {
    'games/mirel/ball.mjs': game('"slow.txt": { by: "slow" }'),
    'kit/slow.mjs': `import { existsSync, writeFileSync } from 'node:fs'
      export async function make(thing, name) {
        if (existsSync('maker')) return { [name]: 'at last' }
        writeFileSync('maker', String(process.pid))
        await new Promise(done => setTimeout(done, 60_000))
      }`,
  })
  const until = async holds => { for (let left = 2000; !holds(); await wait(10)) assert.ok(left--, `${holds}`) }
  const textOf = file => { try { return readFileSync(file, 'utf8') } catch { return '' } }

  const first = await serve(), cutOff = assert.rejects(first.get(pack))
  await until(() => textOf(join(root, 'maker')))
  first.server.kill('SIGKILL')
  await cutOff
  await until(() => !textOf(`/proc/${textOf(join(root, 'maker'))}/cmdline`))
  assert.deepEqual(files(), [])

  const second = await serve(), [served] = await Promise.all([second.get(pack), make(), make()])
  assert.equal(String(served['mirel/en/game1_2/slow.txt']), 'at last')
  write('games/mirel/ball.words.mjs', 'export const word = "blue"')
  assert.equal(String((await second.get(pack))['mirel/en/game1_2/word.txt']), 'blue')
})

test('what couldn\'t be written whole is cleared away', async t => {
  const { root, env, write } = house(t, {
    'games/mirel/ball.mjs': game('"long.txt": { by: "long" }'),
    'kit/long.mjs': 'export const make = (thing, name) => ({ [name]: "x".repeat(9e5) })',
  })
  // A file that may not grow stands for a full disk.
  const make = () => promisify(execFile)('bash', ['-c', 'ulimit -f 1000; exec node content/make.mjs'], { cwd: root, env })
  await assert.rejects(make(), /EFBIG/)   // the pack has two of them
  write('kit/long.mjs', 'export const make = (thing, name) => ({ [name]: "x".repeat(2e6) })')
  await assert.rejects(make(), /EFBIG/)
  assert.deepEqual([filesIn(join(root, 'build/content/unfinished')), readdirSync(join(root, 'store')).filter(name => name.includes('-'))], [[], []])
})

test('what another maker has dropped from the store meanwhile is made again', async t => {
  const { make, made, env } = house(t, {
    'app/notes.mjs': 'export default { files: () => ({ "early.txt": { by: "early" }, "late.txt": { by: "late" } }) }',
    'kit/early.mjs': 'export const make = (thing, name) => ({ [name]: "still here" })',
    'kit/late.mjs': `import { readdirSync, utimesSync } from 'node:fs'
      import { run } from './formats/programs.mjs'
      import { Store } from '../store.mjs'
      export async function make(thing, name) {
        const store = new Store()
        for (const key of readdirSync(store.folder)) utimesSync(store.place(key), 0, 0)   // as if this had taken an hour
        store.trim(0)
        return { [name]: await run('printf', ['at last']) }
      }`,
  })
  env.JOBS = 1   // so that the early one is there first
  await make()
  assert.deepEqual(['early', 'late'].map(name => String(made(`package/${name}.txt`))), ['still here', 'at last'])
})

test('the store drops what was used longest ago, but nothing that is in use', t => {
  const store = new Store(mkdtempSync(join(tmpdir(), 'store-')))
  t.after(() => rmSync(store.folder, { recursive: true }))
  for (const [key, days] of Object.entries({ fresh: 0, recent: 1, old: 2, wanted: 3 })) {
    store.keep(key, { file: 'ten bytes.' })
    utimesSync(store.place(key), 0, new Date(Date.now() - days * 86_400_000))
  }
  store.has('wanted')
  store.trim(30)
  assert.deepEqual(readdirSync(store.folder), ['fresh', 'recent', 'wanted'])
  store.trim(0)
  assert.deepEqual(readdirSync(store.folder), ['fresh', 'wanted'])
  rmSync(join(store.place('fresh'), 'file'))   // by a program that tidies up, which leaves the folder
  assert.ok(!store.has('fresh'))
})
