// The web service and the content host, to run beside the app on this machine:
//
//   node server/serve.mjs [--port 8080] [--players FILE] [--end-with-stdin] ...
//
//   --port            0 takes a free one; the first line printed tells which: "listening on URL"
//   --players         remembers who has been here; without it every start of the server knows nobody. Whoever asks to be forgotten:
//                     end the server, and delete the device's number there, with what follows it
//   --end-with-stdin  ends when its input closes: hold a pipe to it, and it ends with you, however you end
//   --content         serves this folder as it is. Otherwise content/make.mjs makes each pack when it is first asked for,
//                     and anew when its recipe has changed. What a first start needs is begun at once, and then all the rest,
//                     while nobody asks for anything
//   --maker           another such program, for that folder
//   --news            what a login tells: a file like news.json, in its place. There, "new_game" and "new_story" name the shelf that is
//                     marked as new and opens first, or -1 for none; "update": {"version": "1.1.0", "mode": 2} offers that version
//                     to those who have another, and with 1 requires it; "status": {"active": 3, "pause_msg_kor": "…",
//                     "pause_msg_eng": "…"} closes the service with this message; "notices": [{"seq": 1, "duration": 604800000,
//                     "move_point": 2, "kr": "mibe/….png", "en": "mibe/….png"}] shows a picture on the playground, again after so many
//                     milliseconds, and its button leads to a place that ThemeSceneNotices.cpp lists
//   --certificate     a PEM file with a key and its certificate: speaks https
//   --trouble         `trouble.mjs` tells how to make it
//   --control         for tests: opens /control, which orders trouble and tells all that was asked
import { open, readFile, realpath } from 'node:fs/promises'
import http from 'node:http'
import https from 'node:https'
import { constants } from 'node:os'
import { extname, join, sep } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { Content } from './content.mjs'
import { Service, endpoints, parametersOf, refuse } from './service.mjs'
import { troubled } from './trouble.mjs'

const beside = path => fileURLToPath(new URL(path, import.meta.url))

/** Strips the service's root and the app's version from an address. What is left is one tree for the service and the content. */
const shorten = path => path.replace(/^\/mobile\/mirel_bexa\/([^/]*\/(?=common\/))?/, '/')

/** What parents read: the news, the help. */
const pages = beside('pages')

/** What a first start downloads. It is made while the parent reads the terms. Whoever has been here before waits only for new covers. */
const covers = 'mibe/story_thumb210914.zip'
export const firstNeeds = [covers, 'mibe/mirel/default_resource_v2.zip', 'mibe/bexa/default_resource_v2.zip']

/** What is surely made. The first start after an update asks at once for the version of the playground that the child has chosen. */
const isBasic = path => firstNeeds.includes(path) || /\/(game|story|theme)[\d_]+\.zip$/.test(path)

const types = { '.zip': 'application/zip', '.png': 'image/png', '.jpg': 'image/jpeg', '.css': 'text/css' }

/** Keeps out websites that a browser on this machine shows: they have a foreign Origin or, with DNS rebinding, a foreign Host. */
function isFromHere({ headers: { host = '', origin }, socket }) {
  return /^(127\.0\.0\.1|localhost)(:\d+)?$/.test(host) && (!origin || origin === `${socket.encrypted ? 'https' : 'http'}://${host}`)
}

async function bodyOf(request) {
  let text = ''
  for await (const piece of request.setEncoding('utf8')) {
    text += piece
    if (text.length > 100_000) throw refuse(413, 'That is too much.')
  }
  return text
}

/** A file of the content host. No name leads out of its folder, be it by "..", or by a link that lies there. */
async function fileOf(folder, name) {
  const file = await realpath(join(folder, name)).catch(() => '')
  const handle = file && file.startsWith((await realpath(folder)) + sep) && await open(file).catch(() => null)
  const stat = handle && await handle.stat()
  const end = Math.max(0, stat?.size - 1)   // a file may grow meanwhile
  if (stat && stat.isFile()) return { type: types[extname(file)], body: handle.createReadStream({ end }), size: stat.size }
  if (handle) await handle.close()
  throw refuse(404, 'There is no such file.')
}

/** What the app asks for with "?ahead" is for later, and made without disturbing the game that is played meanwhile. */
async function madeFileOf(content, name, isAhead) {
  await content.make(name.slice(1), isAhead)
  return fileOf(content.folder, name)
}

/** An error with a status is the client's. All others are ours, and are logged. */
function apology(path, { status, message }) {
  if (!status) console.error(`${path}: ${message}`)
  return { status: status ?? 500, body: message }
}

async function send(response, { status = 200, type = 'text/html; charset=utf-8', body, size = Buffer.byteLength(body) }) {
  await pipeline(typeof body === 'string' ? [body] : body, response.writeHead(status, { 'Content-Type': type, 'Content-Length': size }))
}

/** Resolves to the running server. Only this machine reaches it. */
export async function serve({
  port = 0, content: folder, maker, players, news = beside('news.json'), certificate, trouble: orders, control: isControlled,
}) {
  const content = new Content(folder, maker, isBasic), told = JSON.parse(await readFile(news))
  const service = new Service({ content, news: told, file: players })
  const pem = certificate && await readFile(certificate)

  async function plainly(request, path, body) {
    const name = shorten(path), endpoint = endpoints[name], method = endpoint?.method ?? 'GET'
    if (request.method !== method) throw refuse(405, `Ask with ${method}.`)
    if (!endpoint) return name.startsWith('/board/') ? fileOf(pages, name) : madeFileOf(content, name, request.url.endsWith('?ahead'))
    return { body: await service.reply(endpoint, parametersOf(body), `${pem ? 'https' : 'http'}://${request.headers.host}/`) }
  }
  const answer = orders || isControlled ? troubled(plainly, orders, isControlled) : plainly

  const server = pem ? https.createServer({ key: pem, cert: pem }) : http.createServer()
  server.on('request', async (request, response) => {
    const path = request.url.replace(/\?.*/, '')
    // The app gives up on a silent server, but not while this one makes a pack or works out its version.
    const sign = setInterval(() => response.writeProcessing(), 2000)
    const reply = !isFromHere(request) ? { status: 403, body: 'This is for the app on this machine.' }
      : await bodyOf(request).then(body => answer(request, path, body)).catch(error => apology(path, error))
    clearInterval(sign)
    await send(response, reply).catch(() => response.destroy())
  })
  await new Promise((done, fail) => server.on('error', fail).listen(port, '127.0.0.1', done))
  content.makeAhead(service.players.size ? [covers] : firstNeeds, [...firstNeeds, ...told.notices.flatMap(({ kr, en }) => [kr, en])])
  return server
}

if (import.meta.url === pathToFileURL(await realpath(process.argv[1])).href) {
  const texts = ['port', 'players', 'content', 'maker', 'news', 'certificate', 'trouble'].map(name => [name, { type: 'string' }])
  const flags = ['control', 'end-with-stdin'].map(name => [name, { type: 'boolean' }])
  const { values } = parseArgs({ options: Object.fromEntries([...texts, ...flags]) })
  const server = await serve({
    ...(!values.content && { content: beside('../build/content/host'), maker: beside('../content/make.mjs') }),
    ...values,
    port: +(values.port ?? 8080),
    trouble: values.trouble && JSON.parse(values.trouble),
  })
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(128 + constants.signals[signal]))   // so its makers end, too
  if (values['end-with-stdin']) process.stdin.on('end', () => process.exit()).resume()
  console.log(`listening on ${values.certificate ? 'https' : 'http'}://127.0.0.1:${server.address().port}`)
}
