// The three scenes in which a picture is to be found again. Their six things stand on the spots of RowingMemory.cpp.
import {
  around, bead, block, both, box, bush, card, cloud, disc, down, filesOf, fir, foliage, glow, greens, hill, lighter, lighthouse, lilyPad,
  oval, palm, picture, place, posy, reeds, rock, rod, rounded, rows, several, shape, skies, sky, slab, solid, stroke, white,
} from '../../../kit.mjs'
import * as creatures from './rowing.creatures.mjs'

export const ripples = (w, top, bottom, count) => stroke(several(count, i =>
  `M${i * 397 % w} ${top + i * 131 % (bottom - top)}q9 6 18 0q9 6 18 0`), white, 3, 0.55)

// ---- the river of this song: an old water mill, a bridge of stone, and willows that hang into the stream
export const stream = ['#b5f0e2', '#6ad6d8', '#3cb3d0']
export const willow = (x, y, size, leaves = '#8fd06a') => place(oval(4, 2, 40, 7, '#1d3b3a', { see: 0.16 }) +
  solid('M-14 4Q-6 -40 -18 -92H14Q4 -40 14 4Q0 9 -14 4Z', '#b08458') +
    foliage([[-44, -112, 32], [-8, -136, 38], [34, -120, 34], [56, -98, 26], [-62, -92, 24], [0, -104, 34]], leaves) +
  several(9, i => { const at = i * 17 - 68, long = 44 + i * 29 % 38
    return stroke(`M${at} ${-92 + i % 2 * 6}q${i % 2 * 10 - 5} ${long / 2} 0 ${long}`, i % 2 ? leaves : lighter(leaves, 0.3), 9) }),
    x, y, { size })
export const waterMill = (x, y, size) => place(solid(slab(-20, -86, 96, 10, 6), '#ffe9c4', box(-24, -22, 130, 36, 0, '#cdbfa8'),
    several(6, i => disc(-6 + i * 19, -6 + i % 2 * 9, 7, '#e3d8c4'))) +
  solid(rounded(10, [-38, -78], [38, -140], [114, -78]), '#f2785f',
    several(3, i => stroke(`M-40 ${-88 - i * 16}q8 8 16 0t16 0t16 0t16 0t16 0t16 0t16 0t16 0t16 0t16 0`, '#ff9f85', 3))) +
  bead(38, -102, 12, '#c9f0ff') + rows([[34, -56], [70, -56]], (at, top) => block(at - 11, top - 12, 22, 26, 6, white, 2) +
    box(at - 7, top - 8, 14, 18, 3, '#8fd8f5')) + disc(-36, -28, 50, 'none', { line: '#a86f45', width: 9 }) +
  disc(-36, -28, 28, 'none', { line: '#a86f45', width: 6 }) +
  place(around(10, stroke('M0 0V-50', '#a86f45', 5) + block(-11, -60, 22, 12, 3, '#e0a871', 2)), -36, -28) +
  bead(-36, -28, 9, '#ffcf6b') + stroke('M-92 16q8 -7 16 0t16 0t16 0t16 0t16 0t16 0', white, 5, 0.9), x, y, { size })
export const footbridge = (x, y, size) => place(solid('M-142 10V-22Q0 -96 142 -22V10H88Q76 -44 0 -44T-88 10Z', '#d9cdbd',
    several(9, i => stroke(`M${i * 34 - 136} ${-60 + Math.abs(i - 4) * 8}v30`, '#c2b4a2', 4))) +
  rod('M-142 -34Q0 -108 142 -34', '#efe5d6', 11), x, y, { size })
export const riverside = (y, time = 'morning') => sky(1024, y, skies[time]) + cloud(330, y * 0.3, 0.7) + cloud(760, y * 0.2, 0.5) +
  hill(1024, 614, y - 76, greens.haze, { swing: 22, waves: 2 }) + hill(1024, 614, y - 44, greens.far, { swing: 12, from: 2 }) +
  rows([[250, 0.7], [296, 0.85], [530, 0.7], [565, 0.9], [880, 0.8]], (x, size) => fir(x, y - 16, size, { leaves: '#7cc98f' })) +
  waterMill(690, y - 2, 1) + willow(930, y + 2, 1.15, '#9ad66e') + willow(120, y + 2, 1.25) +
  box(0, y, 1024, 614 - y, 0, down(...stream)) + box(0, y, 1024, 9, 0, '#fff3cf', { see: 0.7 }) + footbridge(400, y + 10, 1) +
  stroke(`M300 ${y + 26}h210M330 ${y + 42}h150M640 ${y + 24}h130M670 ${y + 40}h80`, white, 5, 0.35) + ripples(1024, y + 30, 600, 22) +
  rows([[590, y + 60, 1.2], [640, y + 74, 0.8], [860, y + 50, 1]], (x, top, size) => lilyPad(x, top, size))
export const nearBank = y => hill(1024, 614, y, greens.near, { swing: 16, waves: 1 })

export const creature = (name, x, y, size) => place(creatures[name], x, y, { size: size / 140 })

const coral = (x, y, size, colour) => place(rod('M0 0V-70M0 -20Q-34 -22 -34 -54M0 -34Q30 -36 30 -66', colour, 15), x, y, { size })
const weed = (x, y, tall, colour) => rows([-14, 0, 14], (dx, i) =>
  rod(`M${x + dx} ${y}q-18 ${-tall / 4} 0 ${-tall / 2}t${dx} ${-tall / 2 + i * 14}`, colour, 10))
const scenes = {
  a: { things: [['duck', 190], ['butterfly', 150], ['owl', 146], ['kite', 180], ['turtle', 180], ['snail', 104]],
    back: riverside(290) + nearBank(520) + oval(10, 340, 130, 44, '#a2df66') + rod('M24 330V60', '#b9835a', 46) +
      rod('M30 270Q120 244 240 254', '#b9835a', 16) +
      rows([[0, 140], [110, 96], [20, 70]], (x, y) => bush(x, y, 2)) + lilyPad(700, 420, 1.6) + lilyPad(300, 400, 1.2),
    front: reeds(400, 560, 1.7) + reeds(760, 590, 2) + posy(280, 600, 1.3) + stroke('M440 436q22 10 44 0t44 0t44 0', white, 5) },
  b: { things: [['crab', 170], ['whale', 200], ['parrot', 150], ['seal', 180], ['airplane', 140], ['buoy', 160]],
    back: sky(1024, 260, skies.day) + cloud(700, 90, 0.7) + cloud(300, 110, 0.5) + box(0, 250, 1024, 364, 0, down('#7fd8f5', '#4fb4ee')) +
      ripples(1024, 270, 600, 30) + oval(580, 256, 90, 16, '#a5dc78') + lighthouse(580, 254, 0.55) + oval(60, 570, 310, 110, white) +
      oval(50, 574, 304, 106, '#ffe9b8') + oval(960, 340, 150, 34, '#ffe9b8') + palm(975, 340, 2.3) +
        rod('M870 330V232M830 232H920', '#b9835a', 11) + oval(746, 506, 130, 20, white, { see: 0.6 }) + rock(746, 520, 3.6, '#e0b98c'),
    front: stroke('M140 296q20 12 40 0t40 0t40 0t40 0', white, 7) + rock(40, 600, 1.8) + rock(300, 604, 1.2) +
      stroke('M646 516q20 12 40 0t40 0t40 0t40 0t40 0M424 462q20 12 40 0t40 0t40 0', white, 7) },
  c: { things: [['starfish', 160], ['octopus', 210], ['fish', 180], ['seahorse', 170], ['puffer', 170], ['jellyfish', 180]],
    back: box(0, 0, 1024, 614, 0, down('#b4f0fa', '#5ab4ec')) +
      several(4, i => shape(`M${160 + i * 230} 0h70l-90 520h-130Z`, white, { see: 0.12 })) +
      hill(1024, 614, 440, ['#7cc8ee', '#6ab8ea'], { swing: 40, waves: 2 }) +
      rows([[40, 440, 1.3], [560, 490, 1.1], [720, 430, 1.5], [960, 470, 1.2]], (x, y, size) => coral(x, y, size, '#8fc4f2')) +
      hill(1024, 614, 520, ['#ffeec4', '#f5d9a0'], { swing: 14 }) + weed(690, 560, 150, '#7fd8b0') + rock(560, 570, 1.8) +
      coral(490, 570, 0.9, '#ffb9c8') + coral(630, 590, 0.7, '#ffd9a0') + rock(120, 570, 2.2) +
      several(14, i => disc(i * 277 % 1000, 40 + i * 113 % 420, 5 + i % 3 * 3, 'none', { line: white, width: 2, see: 0.6 })),
    front: weed(30, 620, 200, '#3cc98a') + weed(990, 620, 240, '#3cc98a') + weed(250, 630, 110, '#ff9fc0') },
}

const [w, h] = [520, 440]
/** What Mirel shows is seen on it, around [260, 192]. */
export const board = both(s => rod(`M${w / 2 + s * 170} 300V428`, '#b9835a', 18)) + block(6, 6, w - 12, 380, 36, '#e8a860', 8) +
  box(28, 28, w - 56, 328, 22, '#fffaf0') + disc(w / 2, 192, 160, glow('#fff0b0')) + both(s => bead(w / 2 + s * 210, 50, 9, '#ff7b6b'))

export const memory = () => ({
  'source/1_1/1_1_bg.jpg': picture(1024, 614, riverside(300), nearBank(440), reeds(400, 450, 1.4), posy(60, 540, 1.5), posy(420, 580, 1.2, 2)),
  'source/1_1/1_1_b.png': picture(w, h, board),
  ...filesOf(Object.entries(scenes), ([r, { things, back, front }]) => ({
    [`source/1_2/${r}/1_2_${r}_bg.jpg`]: picture(1024, 614, back),
    [`source/1_2/${r}/1_2_${r}_${r === 'c' ? 8 : 7}.png`]: picture(1024, 614, front),
    ...filesOf(things, ([name, size], i) => ({
      [`source/1_2/${r}/1_1_${r}_${i + 1}.png`]: picture(w, h, creature(name, w / 2, 192, 300)),
      [`source/1_2/${r}/1_2_${r}_${i + 1}.png`]: picture(size + 20, size + 20, creature(name, size / 2 + 10, size / 2 + 10, size)),
      [`source/1_2/${r}/1_${i + 1}.png`]: largeCard(creature(name, 220, 220, 310), '#a5d8ff'),
    })),
  })),
})
export const largeCard = (drawing, colour) => picture(506, 506, place(card(drawing, colour), 0, 0, { size: 1.15 }))
