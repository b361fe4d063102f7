// The zoo: its grounds, its five houses, and what burns there. A house stands on the origin, 540 points wide.
import {
  again, alive, arch, bigWheel, blob, block, both, box, bush, cloud, disc, down, each, egg, flag, flame, greens, hill, icon, lawn, leaf,
  oval, palm, place, rock, rod, rounded, rows, several, shadow, shape, sky, slab, solid, stroke, tree, white, words,
} from '../../../kit.mjs'

const den = (colour, w = 270, h = 290) => arch(w + 24, h + 12, colour) + arch(w, h, down('#ffe9c4', '#fff8e6'))
const bamboo = (x, tall) => rod(`M${x} 0V${-tall}`, '#8fd45f', 16) + several(Math.floor(tall / 60), i =>
  box(x - 10, -56 - i * 60, 20, 5, 2, '#5fa844')) + leaf(x, -tall + 20, 56, 50) + leaf(x, -tall + 60, 52, -55)

export const houses = [
  // An igloo, a hut of the savanna, a hollow tree, a log cabin and a barn
  solid(blob(262, -370, 0, { belt: -20, low: 0.95 }), '#cfeaff', stroke('M-270 -80H270M-270 -160H270M-270 -240H270M-270 -315H270' +
    'M-205 0V-80M205 0V-80M-180 -80V-160M180 -80V-160M-150 -160V-240M150 -160V-240M-70 -240V-315M70 -240V-315M0 -315V-370', '#9ccbf2', 5)) +
    den('#8fc6f2') + icon('snowflake', 0, -334, 52),
  palm(232, 0, 2.4) + solid(slab(-210, -270, 210, 0, 20), '#f2b877') + den('#d98f55', 270, 268) +
    solid(rounded(22, [-275, -250], [0, -392], [275, -250], [0, -292, 60]), '#f5d264',
      stroke(several(9, i => `M0 -400L${(i - 4) * 60} -240`), '#dba943', 4)),
  solid('M-240 0Q-180 -50 -180 -310H180Q180 -50 240 0Z', '#b9835a',
    stroke('M-166 -60Q-156 -160 -162 -260M166 -80Q156 -180 162 -260', '#8f5f42', 5)) +
    den('#8f5f42', 260, 276) + rows([[-200, -296, 78, 52], [200, -296, 78, 52], [-104, -334, 96, 52], [104, -334, 96, 52], [0, -346, 84, 46]],
      (x, y, rx, ry) => solid(egg(x, y, rx, ry), '#4fbb6a')) + both(s => rod(`M${s * 232} -256q${s * 16} 40 0 90`, '#3f9f58', 6) +
        leaf(s * 232, -172, 44, 180)),
  bamboo(-256, 330) + bamboo(258, 300) + several(7, i => block(-224, -40 - i * 39, 448, 42, 21, i % 2 ? '#d9a066' : '#e3af78')) +
    shape('M-200 -270L0 -360L200 -270Z', '#d9a066') + den('#a87048', 264, 280) + rod('M-244 -256L0 -366L244 -256', '#4fb8a0', 38),
  solid(rounded(12, [-230, 0], [-230, -230], [-150, -326], [0, -370], [150, -326], [230, -230], [230, 0]), '#7fb6f2',
    stroke(several(11, i => `M${(i - 5) * 40} 0V-380`), '#679fe0', 3)) + den(white) +
    rod('M-248 -216L-156 -330L0 -376L156 -330L248 -216', '#8a78d8', 26) + disc(0, -332, 17, '#ffe08a', { line: white, width: 6 }),
].map(house => oval(0, 0, 285, 22, '#c9a46a', { see: 0.5 }) + house)

// What burns is the straw on the path, `strawAhead` of the railing and well clear of whoever lives behind it.
export const strawAhead = 62
const straw = (x, r) => shadow(x, strawAhead + 8, r + 8) + place(solid(blob(r, -r * 0.55, 8, { belt: -4, low: 0.95 }), '#f5d264',
  stroke(several(5, i => `M${(i - 2) * r * 0.2} ${-r * 0.4}L${(i - 2) * r * 0.38} 2`), '#dba943', 3)), x, strawAhead)
export const railing = rod('M-280 -34H280M-280 -12H280', '#e3af78', 10) +
  several(9, i => shadow(i * 70 - 280, 10, 16) + solid(slab(i * 70 - 290, -54, i * 70 - 270, 10, 10, 4), '#f0c48e')) +
  rows([[-208, 82], [218, 82], [-96, 56], [106, 56], [5, 52]], (x, r) => straw(x, r))

const gate = (x, y, name) => place(both(s => block(s * 78 - 13, -130, 26, 130, 8, '#ffd9a0') + place(flag('#ff8fb5'), s * 78, -150)) +
  solid('M-104 -112Q0 -214 104 -112L104 -96Q0 -136 -104 -96Z', '#8fd8c4') + words(name, 0, -139, 34, white), x, y)
/** Two screens that go on without a seam; `name` stands over the gate. */
export const grounds = name => sky(2048, 380, ['#7ccbff', '#cdeeff', '#fff1d6']) +
  rows([[300, 140, 0.7], [930, 150, 0.6], [1250, 120, 0.8], [1900, 130, 0.6]], (x, y, size) => cloud(x, y, size)) +
  hill(2048, 614, 300, greens.haze, { swing: 22, waves: 3 }) + place(bigWheel(0, 0, 0.75), 1370, 330, { see: 0.7 }) +
  icon('giraffe', 965, 290, 150, { see: 0.75 }) + hill(2048, 614, 345, greens.far, { swing: 10, waves: 4 }) + gate(345, 372, name) +
  each([60, 1050, 1190, 1990], x => tree(x, 372, 1.1, '#93d276') + bush(x + 10, 386, 0.9, { leaves: '#86cf6c', dots: white })) +
  box(0, 432, 2048, 130, 0, down('#f7e3b8', '#f0d29a')) + box(0, 428, 2048, 8, 0, '#fff3d6') +
  several(26, i => oval(40 + i * 79, 520 + i % 3 * 13, 15, 4, '#e3c184')) +
  hill(2048, 614, 560, greens.near, { swing: 5, waves: 6 }) + lawn(26, { x: 20, y: 582, w: 2000, h: 24 }) +
  each([380, 1420], x => bush(x, 626, 1.3, { dots: '#ffd6e6' }) + rock(x + 90, 606, 0.9))

// Low in the middle. The smoke at both ends rises no higher than they do, for water counts as far up as it is seen.
const blazes = [
  [[-214, 1.2], [214, 1.1], [-104, 0.62], [104, 0.66], [0, 0.52]],
  [[-218, 1], [212, 1.25], [-110, 0.7], [96, 0.56], [-6, 0.54]],
  [[-210, 1.25], [220, 0.95], [112, 0.7], [-98, 0.56], [6, 0.54]],
]
const smoke = side => [rows([[256, -78, 0.22], [272, -114, 0.28], [258, -152, 0.34]], (x, y, size) =>
  place(cloud(0, 0, size), side * x, y, { see: 0.8 })), side * 214, -140]
const drifting = { turn: again(1, -4, 4), tall: again(1, 0.95, 1.05) }
/** Three fires, each a figure on the origin with its move. */
export const fires = blazes.map(flames => ({
  figure: alive({ smokeL: smoke(-1), smokeR: smoke(1),
    ...Object.fromEntries(flames.map(([x, size], i) => [`flame${i}`, [flame(x, 0, size * 134), x, 0]])) }),
  burning: { length: 1.2, smokeL: drifting, smokeR: drifting, ...Object.fromEntries(flames.map((_, i) => [`flame${i}`, {
    tall: again(2 + i % 2, ...i % 3 ? [1.08, 0.9] : [0.92, 1.08]), wide: again(2 + i % 2, 0.96, 1.04), turn: again(1 + i % 2, -3, 3),
  }])) },
}))
