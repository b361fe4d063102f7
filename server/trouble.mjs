// Trouble to order, to see how the app takes it: given at the start, or at any time to /control, in JSON. For example:
//
//   curl -H 'Content-Type: application/json' -d '{"slow": {"game1_0.zip": 5000}}' localhost:8080/control
//
//   "slow"      {"piece of an address": ms}    the answer takes so long, and trickles in
//   "fail"      ["piece of an address"]        the answer is an error
//   "closed"    ["piece of an address"]        the line goes dead
//   "cut"       ["piece of an address"]        the line goes dead when half is sent
//   "outdated"  ["game1_2", "story0_0"]        these packs are said to be outdated
//   "active"    2 or 3                         the app must be updated, or the service pauses; 1 is normal
//
// The piece "" is in every address. What is told replaces what was told before under the same name; {"fail": []} ends it.
// The reply, which GET brings too, tells all the trouble there is, and the latest hundred requests.

export class Trouble {
  constructor(orders = {}) {
    this.orders = orders;
    this.asked = [];
  }

  order(json) {
    Object.assign(this.orders, JSON.parse(json));
  }

  note(path, body) {
    this.asked = [...this.asked, { path, body }].slice(-100);
  }

  /** Whether `kind` of trouble is ordered for what is called `name`. */
  hits(kind, name) {
    return (this.orders[kind] ?? []).some(piece => name.includes(piece));
  }

  /** How many ms the answer to `path` takes. */
  slowness(path) {
    const [, ms] = Object.entries(this.orders.slow ?? {}).find(([piece]) => path.includes(piece)) ?? [];
    return ms ?? 0;
  }

  get active() {
    return this.orders.active ?? 1;
  }
}
