// What figures can do. A move says for each bone how it goes on from where it rests:
//   turn (degrees clockwise), shift and lift (points to the right and up), wide, tall or size (1 is as drawn),
// and for each slot which look it shows. [a, b, c] is spread evenly over the length in seconds,
// [[time, value], ...] has its own times. What a figure doesn't have, it leaves out: a bus cheers without arms.

/** Several moves as one; later ones win where both move the same. */
export const together = (...all) => {
  const out = {}
  for (const move of all)
    for (const [name, part] of Object.entries(move))
      out[name] = part?.constructor === Object ? { ...out[name], ...part } : part
  return out
}

const blink = at => [[0, 'open'], [at, 'closed'], [at + 0.13, 'open']]
const breath = { body: { tall: [1, 1.03, 1], wide: [1, 0.99, 1] }, head: { lift: [0, 2.5, 0] } }
const sway = (a, b = -a) => [a, b, a]

export const moves = {
  still: { length: 1 },
  stand: { length: 2.4, ...breath, armL: { turn: [0, 5, 0] }, armR: { turn: [0, -5, 0] }, tail: { turn: [0, 8, 0] },
    earL: { turn: [0, -3, 0] }, earR: { turn: [0, 3, 0] }, eyes: { look: blink(1.6) } },
  wave: { length: 1.6, ...breath, head: { turn: [0, 5, 0, 5, 0] }, armR: { turn: [-82, -112, -82, -112, -82] }, armL: { turn: [0, 8, 0] },
    eyes: { look: ['happy'] }, mouth: { look: ['open'] } },
  walk: { length: 0.8, all: { lift: [0, 5, 0, 5, 0], turn: [-2, 0, 2, 0, -2] }, legL: { turn: sway(24) }, legR: { turn: sway(-24) },
    armL: { turn: sway(-26) }, armR: { turn: sway(26) }, head: { turn: sway(2) }, tail: { turn: sway(10) }, eyes: { look: ['open'] } },
  hop: { length: 0.9, all: { lift: [0, 0, 46, 0, 0], tall: [1, 0.86, 1.06, 0.88, 1], wide: [1, 1.08, 0.96, 1.07, 1] },
    armL: { turn: [0, 20, 110, 20, 0] }, armR: { turn: [0, -20, -110, -20, 0] }, earL: { turn: [0, 0, -14, 8, 0] }, earR: { turn: [0, 0, 14, -8, 0] },
    eyes: { look: ['happy'] }, mouth: { look: ['open'] } },
  cheer: { length: 1.2, all: { lift: [0, 30, 0, 30, 0], tall: [0.93, 1.04, 0.93, 1.04, 0.93] }, armL: { turn: [78, 108, 78, 108, 78] },
    armR: { turn: [-78, -108, -78, -108, -78] }, head: { turn: [0, -6, 0, 6, 0] },
    eyes: { look: ['happy'] }, mouth: { look: ['open'] } },
  eat: { length: 1.2, head: { lift: [0, -4, 1, -4, 1, -4, 0], wide: [1, 1.03, 1, 1.03, 1, 1.03, 1] }, armR: { turn: [88, 98, 88, 98, 88] }, eyes: { look: ['happy'] },
    mouth: { look: ['eat', 'smile', 'eat', 'smile', 'eat', 'smile', 'eat', 'smile', 'smile'] } },
  hungry: { length: 1.6, ...breath, head: { lift: [0, 5, 0], turn: sway(-2, 2) }, armL: { turn: [18, 34, 18] }, armR: { turn: [-18, -34, -18] }, eyes: { look: blink(1.1) }, mouth: { look: ['open'] } },
  cry: { length: 1.2, head: { turn: sway(-5), lift: [0, -3, 0] }, body: { tall: [1, 0.97, 1] }, armL: { turn: [150, 140, 150] }, armR: { turn: [-150, -140, -150] },
    eyes: { look: ['cry', 'cry2', 'cry', 'cry2', 'cry'] }, mouth: { look: ['sad'] } },
  surprise: { length: 0.9, all: { lift: [0, 22, 0, 4, 0], tall: [0.9, 1.1, 0.97, 1, 1] }, armL: { turn: [0, 70, 60, 60, 50] }, armR: { turn: [0, -70, -60, -60, -50] },
    eyes: { look: ['wide'] }, mouth: { look: ['o'] } },
  call: { length: 2.4, all: { tall: [1, 1.04, 0.98, 1.04, 0.98, 1.04, 1] }, armL: { turn: [50, 106, 76, 106, 76, 106, 50] },
    armR: { turn: [-50, -106, -76, -106, -76, -106, -50] }, head: { turn: [-5, 5, -5, 5, -5, 5, -5] },
    eyes: { look: ['open'] }, mouth: { look: ['open', 'o', 'open', 'o', 'open', 'smile', 'smile'] } },
  dance: { length: 1.6, all: { turn: sway(-7, 7), lift: [0, 10, 0, 10, 0] }, armL: { turn: [16, 104, 16, 104, 16] }, armR: { turn: [-104, -16, -104, -16, -104] },
    head: { turn: sway(8) }, tail: { turn: sway(20) }, eyes: { look: ['happy'] }, mouth: { look: ['open', 'smile', 'open', 'smile', 'open'] } },
  dangle: { length: 0.7, all: { turn: sway(-6, 6) }, legL: { turn: sway(22, -8) }, legR: { turn: sway(8, -22) }, armL: { turn: [96, 112, 96] }, armR: { turn: [-112, -96, -112] },
    wheelL: { turn: [[0, 0], [0.23, 120], [0.47, 240], [0.7, 360]] }, wheelR: { turn: [[0, 0], [0.23, 120], [0.47, 240], [0.7, 360]] }, tail: { turn: sway(16) },
    eyes: { look: ['wide'] }, mouth: { look: ['open'] } },
  sleep: { length: 3, ...breath, head: { turn: [6, 9, 6], lift: [-3, 0, -3] }, eyes: { look: ['closed'] }, mouth: { look: ['o', 'smile', 'o'] } },
  point: { length: 1.4, ...breath, armR: { turn: [-70, -78, -70] }, eyes: { look: blink(0.9) }, mouth: { look: ['open'] } },
  shake: { length: 0.8, head: { turn: [0, -10, 10, -10, 0] }, eyes: { look: ['closed'] }, mouth: { look: ['sad'] } },
  drive: { length: 1, all: { lift: [0, 3, 0, 3, 0] }, body: { turn: sway(-1, 1) }, wheelL: { turn: [[0, 0], [0.33, 120], [0.67, 240], [1, 360]] },
    wheelR: { turn: [[0, 0], [0.33, 120], [0.67, 240], [1, 360]] }, eyes: { look: ['open'] } },
}
