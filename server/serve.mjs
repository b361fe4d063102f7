// The web service and the content host, to run beside the app on this machine:
//
//   node server/serve.mjs [--port 8080] [--content build/content/host] [--players FILE] [--trouble JSON]
//
// PORT and CONTENT in the environment do the same. Port 0 takes a free one; the first line printed tells which.
// The players' file remembers who has been here; without it every start of the server knows nobody.
// `trouble.mjs` tells how to make trouble.
import { createServer } from 'node:http';
import { readFile, realpath } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { parseArgs } from 'node:util';
import { Service, endpoints } from './service.mjs';
import { Trouble } from './trouble.mjs';

/** The service's root is its own, and the app's version stands in its addresses; behind that all is one tree. */
const shorten = path => path.replace(/^\/mobile\/mirel_bexa\/([^/]*\/(?=common\/))?/, '/');

/** What parents read: the news, the help. */
const pages = fileURLToPath(new URL('pages', import.meta.url));

const types = { '.zip': 'application/zip', '.png': 'image/png', '.jpg': 'image/jpeg', '.css': 'text/css' };

const refuse = (status, why) => Object.assign(new Error(why), { status });

async function bodyOf(request) {
  let text = '';
  for await (const piece of request.setEncoding('utf8')) {
    text += piece;
    if (text.length > 100_000) throw refuse(413, 'That is too much.');
  }
  return text;
}

/** A file of the content host. No name leads out of its folder, be it by "..", or by a link that lies there. */
async function fileOf(folder, name) {
  const file = await realpath(join(folder, name)).catch(() => '');
  const bytes = file.startsWith((await realpath(folder)) + sep) && await readFile(file).catch(() => null);
  if (!bytes) throw refuse(404, 'There is no such file.');
  return { type: types[extname(file)], body: bytes };
}

/** The switches of trouble. No page in a browser can turn them: JSON from elsewhere needs a leave that is never given. */
async function control(request, trouble) {
  if (request.method === 'POST') {
    if (!request.headers['content-type']?.startsWith('application/json')) throw refuse(415, 'Say it in JSON.');
    const orders = await bodyOf(request);
    try {
      trouble.order(orders);
    } catch {
      throw refuse(400, 'That is no JSON.');
    }
  }
  return { type: 'application/json', body: JSON.stringify(trouble) };
}

async function answer(request, path, { content, service, trouble }) {
  if (path === '/control') return control(request, trouble);
  const body = await bodyOf(request);
  trouble.note(path, body);
  if (trouble.hits('fail', path)) throw refuse(500, 'Trouble, as ordered.');

  const name = shorten(path), endpoint = endpoints[name];
  const method = endpoint?.method ?? 'GET';
  if (request.method !== method) throw refuse(405, `Ask with ${method}.`);
  if (!endpoint) return fileOf(name.startsWith('/board/') ? pages : content, name);
  const ask = Object.fromEntries(new URLSearchParams(body));
  return { body: await service.reply(endpoint, ask, `http://${request.headers.host}/`) };
}

/** Sends the reply at once, or drop by drop; a cut one only to its half. */
async function send(response, { status = 200, type = 'text/html; charset=utf-8', body }, ms, isCut) {
  const bytes = Buffer.from(body), end = isCut ? bytes.length / 2 : bytes.length, pieces = ms ? 20 : 1;
  response.writeHead(status, { 'Content-Type': type, 'Content-Length': bytes.length });
  for (let i = 0; i < pieces && !response.destroyed; i++) {
    if (ms) await wait(ms / pieces);
    await new Promise(done => response.write(bytes.subarray((end * i) / pieces, (end * (i + 1)) / pieces), done));
  }
  isCut ? response.destroy() : response.end();
}

/** Resolves to the running server. Only this machine reaches it. */
export function serve({ port = 0, content = 'build/content/host', players, trouble: orders } = {}) {
  const trouble = new Trouble(orders), service = new Service(content, players, trouble);
  const server = createServer(async (request, response) => {
    const path = request.url.replace(/\?.*/, '');
    if (trouble.hits('closed', path)) return request.socket.destroy();
    const reply = await answer(request, path, { content, service, trouble })
      .catch(({ status = 500, message }) => ({ status, body: message }));
    await send(response, reply, trouble.slowness(path), trouble.hits('cut', path));
  });
  return new Promise((done, fail) => server.on('error', fail).listen(port, '127.0.0.1', () => done(server)));
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const text = { type: 'string' };
  const { values } = parseArgs({ options: { port: text, content: text, players: text, trouble: text } });
  const server = await serve({
    port: +(values.port ?? process.env.PORT ?? 8080),
    content: values.content ?? process.env.CONTENT,
    players: values.players,
    trouble: JSON.parse(values.trouble ?? '{}'),
  });
  console.log(`listening on http://127.0.0.1:${server.address().port}`);
}
