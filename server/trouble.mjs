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
//   "outdated"  ["game1_2", "story0_0"]        these packs are said to be outdated
//   "active"    2 or 3                         the app must be updated, or the service pauses; 1 is normal
//
// The piece "" is in every address. What is told replaces what was told before under the same name; {"fail": []} ends it.
// {"calm": true} ends all trouble, and forgets who has asked.
// The reply, which GET brings too, tells all the trouble there is, and the latest hundred requests.

export class Trouble {
  constructor(orders = {}) {
    this.orders = orders
    this.asked = []
  }

  order(json) {
    const orders = JSON.parse(json)
    if (orders.calm) Object.assign(this, new Trouble())
    else Object.assign(this.orders, orders)
  }

  note(path, body) {
    this.asked = [...this.asked, { path, body }].slice(-100)
  }

  /** Whether `kind` of trouble is ordered for what is called `name`. */
  hits(kind, name) {
    return [this.orders[kind] ?? []].flat().some(piece => name.includes(piece))
  }

  /** What is ordered of this `kind` for `path`: how slow, or which answer. */
  detail(kind, path) {
    return Object.entries(this.orders[kind] ?? {}).find(([piece]) => path.includes(piece))?.[1]
  }

  get active() {
    return this.orders.active ?? 1
  }
}
