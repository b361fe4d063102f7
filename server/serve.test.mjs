import assert from 'node:assert/strict'
import { execFileSync, spawn } from 'node:child_process'
import { once } from 'node:events'
import { appendFileSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { after, before, test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'
import { firstNeeds, serve } from './serve.mjs'
import { Service } from './service.mjs'

const COMMON = '/mobile/mirel_bexa/1.0.0/common/'
const home = mkdtempSync(join(tmpdir(), 'server-')), content = join(home, 'host'), players = join(home, 'players.json')
let server, root

function put(file, text = '') {
  mkdirSync(dirname(join(content, file)), { recursive: true })
  writeFileSync(join(content, file), text)
}

/** A pack with a version, as another packer than ours would make it. */
function putPack(file, version) {
  put('version.dat', version.padEnd(100))
  mkdirSync(dirname(join(content, file)), { recursive: true })
  execFileSync('zip', ['-q', join(content, file), 'version.dat'], { cwd: content })
}

async function start(options) {
  server?.close()
  server = await serve({ content, players, control: true, ...options })
  root = `http://127.0.0.1:${server.address().port}`
}

before(async () => {
  putPack('mibe/mirel/game/game1_2.zip', '3')
  putPack('mibe/mirel/playground/theme0.zip', '3')
  putPack('mibe/bexa/shop/kr/theme/theme4.zip', '3')
  putPack('mibe/story_thumb210914.zip', '7')
  put('scheme/spring.zip', 'a picture')
  for (let i = 1; i <= 12; i++) put(`mibe/common_shop/body/a_${i}.zip`)
  put('mibe/common_shop/body/a_2.json', '[60, 20, 0.5, 10, 0, 0]')
  put('mibe/bexa/shop/en/theme/theme1.zip')
  put('mibe/bexa/shop/photo/207.zip')
  writeFileSync(join(home, 'secret'), 'no child may read this')
  symlinkSync(join(home, 'secret'), join(content, 'link'))
  await start()
})
after(() => {
  server.close()
  rmSync(home, { recursive: true })
})

const get = path => fetch(root + path)
const post = (path, body) => fetch(root + path, { method: 'POST', body })
const order = trouble => fetch(`${root}/control`, {
  method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(trouble),
})
const normal = result => JSON.stringify({ common: { status_info: { active: 1 } }, result })

test('requests and their replies', async () => {
  const table = [
    ['GET', '/ssl_version.html', '', 200, '0'],
    ['GET', `${COMMON}get_story_version.php`, '', 200, normal(7)],
    ['GET', '/mobile/mirel_bexa/scheme/spring.zip', '', 200, 'a picture'],
    ['POST', `${COMMON}set_push.php`, 'push=&id=a', 200, normal(1)],
    ['POST', `${COMMON}consume_candy.php`, 'category=0&subject=1&sw=2&ver=2&id=a&ver=1.0.0&theme=mirel', 200, '1'],
    ['POST', `${COMMON}consume_candy.php`, 'category=0&subject=1&sw=2&ver=3&theme=mirel', 200, '0'],
    ['POST', `${COMMON}consume_candy.php`, 'category=1&subject=1&sw=2&ver=2&theme=mirel', 200, '0'],
    ['POST', `${COMMON}consume_candy.php`, 'category=2&subject=0&sw=0&ver=2&theme=mirel&lang=en', 200, '1'],
    ['POST', `${COMMON}consume_candy.php`, 'category=2&subject=4&sw=0&ver=2&theme=bexa&lang=kr', 200, '1'],
    ['POST', `${COMMON}consume_candy.php`, 'category=2&subject=4&sw=0&ver=3&theme=bexa&lang=kr', 200, '0'],
    ['POST', `${COMMON}get_shop_list.php`, 'page=2&subject=0&sw=0', 200,
      normal({ total: 3, list: [['a_11', 0, 0, 0, 0, 0, 0], ['a_12', 0, 0, 0, 0, 0, 0]] })],
    ['POST', `${COMMON}get_shop_list.php`, 'page=0&subject=0&sw=1&theme=bexa&lang=en', 200,
      normal({ total: 1, list: [['theme1', 0, 0]] })],
    ['POST', `${COMMON}get_shop_list.php`, 'page=0&subject=1&sw=2&theme=bexa', 200, normal({ total: 1, list: [['207', 0]] })],
    ['POST', `${COMMON}get_shop_list.php`, 'page=0&subject=3&sw=0', 200, normal({ total: 0, list: [] })],
    ['GET', `${COMMON}login_member.php`, '', 405, 'Ask with POST.'],
    ['GET', '/mibe/mirel/game/game9_9.zip', '', 404, 'There is no such file.'],
    ['GET', '/mibe', '', 404, 'There is no such file.'],
    ['GET', '/link', '', 404, 'There is no such file.'],
  ]
  for (const [method, path, body, status, reply] of table) {
    const response = await (method === 'GET' ? get(path) : post(path, body))
    assert.deepEqual([path, body, response.status, await response.text()], [path, body, status, reply])
  }
  const clothes = await (await post(`${COMMON}get_shop_list.php`, 'page=0&subject=0&sw=0')).json()
  assert.deepEqual(clothes.result.list[1], ['a_2', 60, 20, 0.5, 10, 0, 0])
})

test('the pages that the app opens are there', async () => {
  for (const page of ['0.html', '2.html', '3.html', 'contact.html', 'store.html', 'board.css']) assert.equal((await get(`/board/${page}`)).status, 200, page)
})

test('no name leads out of the content folder', async () => {
  for (const path of ['/../secret', '/mibe/../../secret', '/mobile/mirel_bexa/../secret', '//../secret', '/%2e%2e/secret', '/board/../../serve.mjs']) {
    // `fetch` would normalize the path
    const { statusCode } = await new Promise(done => request(root, { path }, done).end())
    assert.equal(statusCode, 404, path)
  }
})

test('a new player is told so once, and is still known after a restart', async () => {
  const login = async body => (await (await post(`${COMMON}login_member.php`, body)).json()).result
  assert.equal(await login('mail=&nid=new&phone=&id=old&theme=mirel'), 1)
  await start()
  const { id, mode, slot, order_game_list } = await login('mail=&nid=new&phone=&id=old&theme=bexa')
  assert.deepEqual({ id, mode, slot, order_game_list },
    { id: 'old', mode: 3, slot: 0, order_game_list: [...'0123456789'] })
})

/** A file with the usual news, and these. */
function newsWith(more) {
  const file = join(home, 'news.json'), usual = JSON.parse(readFileSync(new URL('news.json', import.meta.url)))
  writeFileSync(file, JSON.stringify({ ...usual, ...more }))
  return file
}
const notices = [{ seq: 3, kr: 'spring.kr.png', en: 'spring.en.png' }]

test('the news bring notices in both languages, a new version and a pause', async () => {
  const status = { active: 3, pause_msg_eng: 'Back at noon' }, update = { version: '1.1.0', mode: 2 }
  await start({ news: newsWith({ status, update, notices }) })
  const login = async version => (await post(`${COMMON}login_member.php`, `id=old&ver=${version}`)).json()
  const { common, result } = await login('1.0.0')
  assert.deepEqual([common.status_info, result.mode, result.popup],
    [status, 2, [{ seq: 3, kr_img_path: `${root}/spring.kr.png`, en_img_path: `${root}/spring.en.png` }]])
  assert.equal((await login('1.1.0')).result.mode, 3)
  await start()
})

test('of a file that grows meanwhile, only what was announced is sent', async () => {
  const size = 2 ** 24
  put('growing.zip', ' '.repeat(size))
  const { hostname, port } = new URL(root), socket = connect(port, hostname)
  socket.write(`GET /growing.zip HTTP/1.1\r\nHost: ${hostname}\r\nConnection: close\r\n\r\n`)
  await once(socket, 'readable')
  appendFileSync(join(content, 'growing.zip'), 'more')
  const reply = Buffer.concat(await socket.toArray()), head = reply.indexOf('\r\n\r\n') + 4
  assert.match(String(reply.subarray(0, head)), new RegExp(`Content-Length: ${size}`))
  assert.equal(reply.length - head, size)
})

test('the slots of a player only grow, and outlive a restart', async () => {
  const login = async slot => (await (await post(`${COMMON}login_member.php`, `id=family&slot=${slot}`)).json()).result.slot
  await login(0)
  for (const told of [2, 1, '', 'many', 2.5, 1e9]) assert.equal(await login(told), 2, told)
  await start()
  assert.equal(await login(0), 2)
})

test('after a damaged list of players everybody is new', async t => {
  t.mock.method(console, 'error', () => {})
  for (const text of ['', '[["a", {"slo', '{}', '[7]']) {
    writeFileSync(players, text)
    await start()
    assert.equal(await (await post(`${COMMON}login_member.php`, 'id=a')).text(), normal(1))
    assert.deepEqual(JSON.parse(readFileSync(players)).map(([id]) => id), ['a'])
  }
})

test('a disk that takes nothing shuts nobody out', async t => {
  const said = t.mock.method(console, 'error', () => {})
  await start({ players: join(content, 'version.dat/players.json') })   // below a file there can be no folder
  const login = async () => (await (await post(`${COMMON}login_member.php`, 'id=a&slot=2')).json()).result
  assert.deepEqual([await login(), (await login()).slot], [1, 2])
  assert.equal(said.mock.callCount(), 2)
  await start()
})

test('only the app on this machine is answered, and kept within bounds', async () => {
  const { host } = new URL(root), port = host.replace(/.*:/, '')
  const callers = [
    [{}, 200],
    [{ host: `localhost:${port}` }, 200],
    [{ origin: root }, 200],
    [{ origin: 'http://games.example' }, 403],
    [{ origin: 'null' }, 403],
    [{ host: `games.example:${port}`, origin: `http://games.example:${port}` }, 403],
    [{ host: `127.0.0.1.games.example:${port}` }, 403],
  ]
  for (const [headers, status] of callers) {
    // `fetch` would send its own Host
    const { statusCode } = await new Promise(done => request(`${root}${COMMON}login_member.php`, { method: 'POST', headers }, done).end('id=a'))
    assert.deepEqual([headers, statusCode], [headers, status])
  }
  const login = async id => (await post(`${COMMON}login_member.php`, `id=${id}`)).status
  assert.deepEqual([await login('a'.repeat(100)), await login('a'.repeat(101))], [200, 400])

  const service = new Service({})
  for (let i = 0; i <= 1000; i++) service.login({ id: `${i}` })
  assert.deepEqual(['0', '1', '1000'].map(id => service.players.has(id)), [false, true, true])
  for (const id of ['1', '500']) service.players.get(id).seen -= 366 * 24 * 3600_000
  assert.equal(service.login({ id: '500' }), 1, 'after a year it is new')
  assert(!service.players.has('1'), 'who stays away is forgotten, too')
})

test('there is no /control unless it is asked for', async () => {
  await start({ control: undefined })
  assert.deepEqual([(await get('/control')).status, (await order({ fail: [''] })).status], [404, 405])
  await start()
})

test('trouble comes as ordered, and goes', async () => {
  const story = `${COMMON}get_story_version.php`, pack = '/mibe/mirel/game/game1_2.zip'

  await order({ fail: ['story_version'] })
  assert.equal((await get(story)).status, 500)
  await order({ fail: [], closed: ['story_version'] })
  await assert.rejects(get(story))
  await order({ closed: [], active: 2 })
  assert.match((await (await get(story)).json()).common.status_info.update_msg_eng, /new version/)
  await order({ active: 1, slow: { story_version: 200 } })
  const start = performance.now()
  assert.equal(await (await get(story)).text(), normal(7))
  assert.ok(performance.now() - start >= 190)

  await order({ slow: {}, cut: ['game1_2'], outdated: ['game1_2'] })
  const half = await get(pack)
  assert.ok((await half.body.getReader().read()).value.length < half.headers.get('content-length'))
  await assert.rejects((await get(pack)).arrayBuffer())
  assert.equal(await (await post(`${COMMON}consume_candy.php`, 'category=0&subject=1&sw=2&ver=3')).text(), '1')
  await order({ cut: [], outdated: [] })
  assert.equal((await get(pack)).status, 200)

  const { asked } = await (await get('/control')).json()
  assert.deepEqual(asked.at(-2), { path: `${COMMON}consume_candy.php`, body: 'category=0&subject=1&sw=2&ver=3' })
  assert.equal((await post('/control', '{"active": 3}')).status, 415)
  await order({ closed: 1, cut: 1 })
  await get(story).catch(() => {})
  assert.equal((await order({ calm: true })).status, 200)
})

test('a pack is made when it is first asked for, once for all who wait, and what a start needs before; versions and lists make nothing', async () => {
  const maker = join(home, 'recipes/maker.cjs'), diary = join(home, 'diary'), runs = join(home, 'runs')
  mkdirSync(dirname(maker))
  writeFileSync(diary, '')
  writeFileSync(maker, `
    const fs = require('fs'), file = process.argv.at(-1);
    if (file === '--rest') return;
    fs.appendFileSync('${runs}', file + '\\n');
    if (/story_thumb|default_resource/.test(file)) return;
    const offers = { 'spring.en.png': 1, 'mibe/mirel/game/game1_5.zip': 4, 'mibe/mirel/shop/photo/101.zip': 1, 'broken.zip': 1, 'later.zip': 1,
      'mibe/mirel/game/game1_6.zip': null, 'mibe/mirel/game/game1_2.zip': null, 'mibe/mirel/playground/theme0.zip': null };
    if (file === '--offers') return console.log(JSON.stringify(offers));
    if (file === 'broken.zip' || file.endsWith('game1_2.zip')) process.exit(1);
    if (process.argv.includes('--version')) return setTimeout(() => console.log(7), 5000);
    fs.appendFileSync('${diary}', (process.argv.includes('--gently') ? 'gently ' : '') + file);
    setTimeout(() => fs.writeFileSync('${content}/' + file, 'fresh'), 2500);`)
  for (const file of ['broken.zip', 'spring.en.png']) put(file, 'stale')
  await post(`${COMMON}login_member.php`, 'id=old')   // who has been here before needs only the covers
  await start({ maker, news: newsWith({ notices }) })
  for (let i = 0; i < 100 && !readFileSync(diary).length; i++) await wait(50)
  assert.equal(readFileSync(diary, 'utf8'), 'gently spring.en.png')
  assert.equal(await (await get(`${COMMON}get_story_version.php`)).text(), normal(7))
  assert.deepEqual(readFileSync(runs, 'utf8').split('\n').slice(0, 2), [firstNeeds[0], '--offers'])   // the covers wait for no list
  writeFileSync(diary, '')

  assert.equal(await (await post(`${COMMON}consume_candy.php`, 'category=0&subject=1&sw=5&ver=3')).text(), '1')
  const slow = ['category=0&subject=1&sw=6&ver=7', 'category=2&subject=0&sw=0&ver=7'].map(ask => post(`${COMMON}consume_candy.php`, ask))
  assert.deepEqual(await Promise.all(slow.map(async reply => (await reply).text())), ['1', '0'])   // nobody waits so long for a game
  for (const version of [2, 3])   // nobody can tell the new one, so that of the pack that lies there counts
    assert.equal(await (await post(`${COMMON}consume_candy.php`, `category=0&subject=1&sw=2&ver=${version}`)).text(), version === 3 ? '0' : '1')
  assert.equal(await (await post(`${COMMON}get_shop_list.php`, 'page=0&subject=0&sw=2')).text(), normal({ total: 1, list: [['101', 0]] }))
  assert.equal(readFileSync(diary, 'utf8'), '')

  const pack = 'mibe/mirel/game/game1_5.zip', sign = once(request(`${root}/${pack}`, reply => reply.resume()).end(), 'information')
  assert.equal(await (await get(`/${pack}`)).text(), 'fresh')
  assert.equal((await sign)[0].statusCode, 102)
  assert.equal(readFileSync(diary, 'utf8'), pack)
  assert.equal((await get('/broken.zip')).status, 500)
  writeFileSync(diary, '')
  await get('/later.zip?ahead')
  assert.equal(readFileSync(diary, 'utf8'), 'gently later.zip')   // beside a game

  const runsFor = async (...paths) => {
    writeFileSync(runs, '')
    for (const path of paths) await (await get(path)).text()
    return readFileSync(runs, 'utf8').split('\n').length - 1
  }
  assert.equal(await runsFor(`/${pack}`, '/nothing.zip', '/ssl_version.html'), 0)
  const change = () => writeFileSync(join(home, 'recipes/new.mjs'), `${Math.random()}`)
  change()
  assert.equal(await runsFor('/nothing.zip', '/nothing.zip'), 1)

  writeFileSync(diary, '')
  const before = get(`/${pack}`)
  while (!readFileSync(diary).length) await wait(50)
  change()
  await Promise.all([before, get(`/${pack}`)])
  assert.equal(readFileSync(diary, 'utf8'), pack + pack)   // the first as its recipe was, the second as it is
})

test('whoever starts after an update hears of a new playground before all recipes are read', async () => {
  const maker = join(home, 'cellar/maker.cjs')
  mkdirSync(dirname(maker))
  writeFileSync(maker, `
    if (process.argv.at(-2) === '--version') console.log(7);
    if (process.argv.at(-1) === '--offers') setTimeout(() => console.log('{}'), 2000)`)
  await start({ maker })
  assert.equal(await (await post(`${COMMON}consume_candy.php`, 'category=2&subject=3&sw=0&ver=6&theme=mirel&lang=en')).text(), '1')
})

test('what nobody has asked for is made meanwhile, and makes way for what somebody asks for; who dies at it isn\'t sent back at once', async t => {
  const maker = join(home, 'workshop/maker.cjs'), diary = join(home, 'meanwhile'), end = join(home, 'end')
  const said = t.mock.method(console, 'error', () => {})
  mkdirSync(dirname(maker))
  writeFileSync(diary, '')
  writeFileSync(maker, `
    const fs = require('fs'), file = process.argv.at(-1), note = text => fs.appendFileSync('${diary}', text + ' ');
    if (file.startsWith('mibe/')) return;
    if (file === '--offers') return console.log('{ "asked.zip": 1, "rest.zip": 1 }');
    const isFirst = !fs.readFileSync('${diary}').length;
    note(file);
    if (isFirst) process.exit(4);   // and a new process shall go on
    if (file === 'asked.zip') return setTimeout(() => { fs.writeFileSync('${content}/asked.zip', 'fresh'); note('made') }, 300);
    setInterval(() => fs.existsSync('${end}') ? (note('gone'), process.kill(process.pid, 'SIGKILL')) : note('.'), 50);`)
  const until = async isSo => { for (let i = 0; i < 200 && !isSo(); i++) await wait(50) }
  const written = words => until(() => readFileSync(diary, 'utf8').includes(words))
  await start({ maker })
  await written('--rest . ')
  assert.equal(await (await get('/asked.zip')).text(), 'fresh')
  await written('made --rest . ')
  writeFileSync(end, '')
  await written('gone')
  await until(() => said.mock.callCount())
  await wait(500)
  assert.match(said.mock.calls[0].arguments[0], /SIGKILL/)
  assert.match(readFileSync(diary, 'utf8'), /^--rest --rest (\. )+asked.zip made --rest (\. )+gone $/)
})

test('it ends with whoever started it, and takes along a maker that hears nothing', async () => {
  const maker = join(home, 'attic/maker.cjs'), diary = join(home, 'busy'), length = () => readFileSync(diary).length
  mkdirSync(dirname(maker))
  writeFileSync(diary, '')
  writeFileSync(maker, `for (;;) require('fs').appendFileSync('${diary}', '.')`)
  const words = ['serve.mjs', '--port', '0', '--content', content, '--maker', maker, '--end-with-stdin']
  for (const end of [program => program.stdin.end(), program => program.kill()]) {
    const program = spawn(process.execPath, words, { cwd: new URL('.', import.meta.url), timeout: 20_000 })
    assert.match(String(await once(program.stdout, 'data')), /^listening on http:\/\/127\.0\.0\.1:\d+\n$/)
    for (const before = length(); length() === before;) await wait(10)
    end(program)
    await once(program, 'exit')
    await wait(100)
    const then = length()
    await wait(200)
    assert.equal(length(), then)
  }
})
