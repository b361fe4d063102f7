// Fault injection, to see how the app copes. Trouble is ordered in JSON, given at the start or, with --control, at any time:
//
//   curl -H 'Content-Type: application/json' -d '{"slow": {"game1_0.zip": 5000}}' localhost:8080/control
//
//   "slow"      {"piece of an address": ms}    the answer takes so long, and trickles in
//   "fail"      ["piece of an address"]        the answer is an error
//   "closed"    ["piece of an address"]        the connection is closed without an answer
//   "cut"       ["piece of an address"]        the connection is closed when half is sent
//   "answer"    {"piece of an address": text}  the answer is this text
//   "garbled"   ["piece of an address"]        the answer is whole, but bytes of it are wrong
//   "outdated"  ["game1_2", "theme0"]          these packs are said to be outdated
//   "active"    2 or 3                         the app must be updated, or the service pauses; 1 is normal
//
// The piece "" is in every address. What is told replaces what was told before under the same name; {"fail": []} ends it.
// {"calm": true} ends all trouble, and forgets who has asked.
// The reply, which GET brings too, tells all the trouble there is, and the latest hundred requests.
import { buffer } from 'node:stream/consumers'
import { setTimeout as wait } from 'node:timers/promises'
import { endpoints, packAskedFor, parametersOf, refuse } from './service.mjs'

const messages = {
  update_msg_kor: '새 버전이 나왔어요. 업데이트해 주세요.',
  update_msg_eng: 'There is a new version. Please update.',
  pause_msg_kor: '지금은 점검 중이에요. 잠시 후에 다시 만나요!',
  pause_msg_eng: 'We are tidying up. See you again soon!',
}

const hasEnvelope = path => Object.entries(endpoints).some(([end, { plain }]) => path.endsWith(end) && !plain)

/** In twenty pieces over so many milliseconds. Of a reply that is cut, half goes out. */
async function* trickle(bytes, ms, isCut) {
  const pieces = ms ? 20 : 1, end = isCut ? bytes.length / 2 : bytes.length
  for (let i = 0; i < pieces; i++) {
    await wait(ms / pieces)
    yield bytes.subarray((end * i) / pieces, (end * (i + 1)) / pieces)
  }
  if (!isCut) return
  await wait()
  throw new Error('Cut, as ordered.')
}

/** The same handler, with trouble. If it `isControlled`, /control takes more orders. */
export function troubled(answer, orders = {}, isControlled = false) {
  let asked = []
  const hits = (kind, name) => [orders[kind] ?? []].flat().some(piece => name.includes(piece))
  const detail = (kind, path) => Object.entries(orders[kind] ?? {}).find(([piece]) => path.includes(piece))?.[1]

  /** No website can order trouble: a browser sends JSON to another origin only after a CORS preflight, which is refused. */
  function control({ method, headers }, body) {
    if (method === 'POST') {
      if (!headers['content-type']?.startsWith('application/json')) throw refuse(415, 'Say it in JSON.')
      let more
      try { more = JSON.parse(body) } catch { throw refuse(400, 'That is no JSON.') }
      orders = more.calm ? {} : { ...orders, ...more }
      if (more.calm) asked = []
    }
    return { type: 'application/json', body: JSON.stringify({ orders, asked }) }
  }

  function replyInstead({ socket }, path, body) {
    if (hits('closed', path)) {
      socket.destroy()
      return { body: '' }
    }
    if (hits('fail', path)) return { status: 500, body: 'Trouble, as ordered.' }
    const nonsense = detail('answer', path)
    if (nonsense !== undefined) return { body: String(nonsense) }
    if (orders.active > 1 && hasEnvelope(path)) return { body: JSON.stringify({ common: { status_info: { active: orders.active, ...messages } } }) }
    if (path.endsWith('/consume_candy.php') && hits('outdated', packAskedFor(parametersOf(body)))) return { body: '1' }
  }

  return async (request, path, body) => {
    if (isControlled && path === '/control') return control(request, body)
    asked = [...asked, { path, body }].slice(-100)
    const reply = replyInstead(request, path, body) ?? await answer(request, path, body)
    const ms = detail('slow', path) ?? 0, isCut = hits('cut', path), isGarbled = hits('garbled', path)
    if (!ms && !isCut && !isGarbled) return reply
    const bytes = typeof reply.body === 'string' ? Buffer.from(reply.body) : await buffer(reply.body)
    if (isGarbled) bytes.subarray(bytes.length / 4, bytes.length / 2).reverse()
    return { ...reply, size: bytes.length, body: trickle(bytes, ms, isCut) }
  }
}
