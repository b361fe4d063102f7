// Purple's world: the octopus's reef, with its shell palace.
import {
  around, bead, block, both, box, disc, doorway, down, glow, gold, hill, ink, mix, oval, pane, pierced, place, rock, rod, rounded, rows,
  several, shade, shadow, shape, sky, slab, solid, stroke, white,
} from '../../../kit.mjs'
import { along, bank, dais, garland, put } from './colours.places.mjs'

export const purple = '#9540dc'
const lilac = '#c49af0', pearl = '#fff3fb', seaSand = ['#fdeab8', '#f3cf94'], shallows = ['#bff3ee', '#7fd8e6', '#5fc0e0']

export const shell = (colour = purple) => block(-22, 30, 44, 18, 7, shade(colour)) +
  rows([-56, 56, -28, 28, 0], turn => place(solid('M0 0L-17 -64C-17 -90 17 -90 17 -64Z', colour), 0, 42, { turn }))
export const weed = (x, y, tall, colour = '#5fd0a8') => rows([[-16, 0.7], [16, 0.8], [0, 1]], (dx, share) =>
  rod(`M${x + dx} ${y}q-18 ${-tall * share / 4} 0 ${-tall * share / 2}t0 ${-tall * share / 2}`, colour, 13))
const coral = (colour = purple) =>
  rod('M0 0V-150M0 -40Q-56 -44 -56 -110M-54 -80Q-84 -84 -84 -116M0 -66Q50 -70 50 -136M44 -92Q80 -92 80 -118M0 -106Q-26 -110 -26 -142', colour, 19)
const sponges = () => rows([[-34, 76, -12], [34, 92, 12], [0, 126, 0]], (x, tall, turn) =>
  place(solid(rounded(10, [-12, 0], [-22, -tall], [22, -tall], [12, 0]),
    '#b06ae8', disc(4, -tall / 2, 5, lilac)) + oval(0, 8 - tall, 15, 5, shade(purple, 0.6)), x / 2, 0, { turn }))
const urchin = () => place(around(16, rod('M0 0V-36', purple, 5)) + bead(0, 0, 23, purple) +
  both(s => disc(s * 8, -2, 6, white) + disc(s * 8, -1, 3, ink)), 0, -30)
const jelly = (colour = lilac) => several(4, i => stroke(`M${i * 16 - 24} 8q-9 14 0 26t0 26`, colour, 5)) +
  solid('M-38 12C-42 -46 42 -46 38 12Q0 22 -38 12Z', colour) +
  both(s => disc(s * 11, -6, 3.5, ink)) + stroke('M-5 2q5 5 10 0', ink, 2.5)
const turret = tall => block(-32, -tall, 64, tall, 8, '#e6d3fa') + pane(0, 40 - tall, 22, 28, { round: 99, lit: true }) +
  several(4, i => block(i * 10 - 42, -tall - 18 - i * 20, 84 - i * 20, 26, 13, i % 2 ? '#b06ae8' : purple)) + bead(0, -tall - 84, 8, pearl)
const palace = () => shadow(0, 0, 120) + put(turret(130), [-80, 0], [80, 0]) + turret(180) + block(-70, -90, 140, 92, 10, '#d9bff7') +
  put(shell(), [0, -92, 0.5]) + doorway(46, 62)
const chest = () => shadow(0, 0, 74) + solid(slab(-60, -116, 60, -54, 28, 2), shade(purple)) +
  several(6, i => bead(i * 19 - 47, -62 - i % 2 * 9, 12, i % 3 ? pearl : gold)) +
  solid(slab(-64, -58, 64, 0, 3, 9), purple, stroke('M-40 -60V2M40 -60V2', gold, 9)) + block(-10, -56, 20, 24, 6, gold)
const fizz = (w, count) => several(count, i => disc(30 + i * 211 % (w - 60), 40 + i * 83 % 270, 4 +
  i % 3 * 3, 'none', { line: white, width: 2.5, see: 0.7 }))
const shoal = () => put(shape('M-16 0Q0 -14 14 -2L24 -9V9L14 2Q0 14 -16 0Z', '#a884e0'), [0, 0], [40, -18], [46, 16], [86, 0])

const land = (w, tones = shallows) => sky(w, 400, tones) +
  along(w, Math.round(w / 260), 0, shape('M20 0h70l-70 380h-130Z', white, { see: 0.14 })) +
  along(w, Math.round(w / 230), 330, i => put(coral(mix(tones[2], lilac, 0.5)), [0, 0, 0.7 + i % 3 * 0.2])) +
  bank(w, Math.round(w / 100), 350, 56, mix(tones[2], lilac, 0.6)) + hill(w, 614, 360, seaSand, { swing: 6, waves: 4 }) +
  fizz(w, Math.round(w / 70))

export const world = {
  studio: () => land(1024) + put(shoal(), [480, 130]) +
    pierced('M0 0H1024V440Q900 450 890 380C920 120 800 40 530 40S130 120 170 380Q150 450 0 440Z', down('#a878dc', '#cdb0f0')) +
    rows([[40, 110, 22], [120, 130, 12], [60, 330, 16], [980, 120, 18], [930, 300, 12], [700, 16, 14]], (x, y, r) =>
      oval(x, y, r * 1.3, r, '#9a6ad0', { see: 0.5 })) +
    garland([240, 96], [820, 90], 16, 26, () => bead(0, 0, 8, pearl)) + put(jelly('#ffe0f3'), [80, 200], [960, 210, 0.9]) +
    rock(130, 456, 2.2, lilac) + rock(20, 460, 2, lilac) + rock(930, 454, 2.4, lilac) +
    put(coral('#ff9fc0'), [80, 450, 0.85]) + put(sponges(), [964, 440]) + weed(170, 470, 130) + put(chest(), [86, 596, 1.1]) +
    put(urchin(), [230, 606]) +
    put(shell(lilac), [760, 584, 0.45, 14]),
  vessel: () => shadow(0, 0, 60) + several(4, i => block(i * 10 - 60, -104 + i * 24, 120 - i * 20, 34, 17, i % 2 ? lilac : '#e6d3fa')) +
    both(s => bead(s * 38, -10, 11, pearl)),

  land,
  way: w => along(w, 7, 90, i => i % 2 ? put(jelly(), [120, 0, 0.7]) : shoal()) + box(0, 410, w, 130, 0, '#fff6dc') +
    rows([410, 540], y => along(w, 60, y, i => bead(0, 0, 9, i % 3 ? pearl : lilac))) +
    along(w, 9, 622, i => put([sponges, urchin, () => weed(0, 0, 110)][i % 3](), [0, 0, 0.75])),
  sights: [palace, () => coral() + weed(90, 0, 150), chest, () => weed(-50, 0, 210) + sponges() + put(urchin(), [70, 0])],

  stage: () => land(1024, ['#1f5f9a', '#2f8fb8', '#4fb4cc']) + put(shadow(0, 0, 44) + turret(170), [120, 400], [904, 400]) +
    rows([-75, 75, -50, 50, -25, 25, 0], turn => place(solid('M0 0L-76 -300C-76 -400 76 -400 76 -300Z', '#b57cec') +
      shape('M0 0L-62 -280C-62 -362 62 -362 62 -280Z', down('#ecd9ff', pearl)) +
      bead(0, -356, 11, pearl), 512, 450, { turn, size: 0.95 })) +
    dais(pearl, purple, 320, 30) + several(13, i => bead(224 + i * 48, 562 - (i - 6) ** 2 * 0.95, 13, pearl)) +
    put(coral('#ff9fc0'), [110, 610]) + put(sponges(), [910, 610, 1.1]) + put(urchin(), [826, 612, 0.8]),
  emblem: () => shell('#e6d3fa'),
  fringe: () => several(8, i => garland([i * 128, 4], [i * 128 + 128, 4], 30, 7, () => bead(0, 0, 8, pearl))) +
    several(9, i => put(shell(lilac), [i * 128, 18, 0.44, 180])),
  light: () => disc(0, 6, 60, glow('#f6e3ff')) + place(jelly(), 0, 6, { size: 0.75 }),

  title: { hero: [590, 456], pot: [366, 460],
    scenery: () => land(1024) + put(palace(), [150, 390, 1.1]) + weed(990, 400, 260) + put(coral(), [880, 400, 1.1]) + put(chest(), [790, 440, 0.7]) +
      put(shoal(), [560, 80]) + put(jelly(), [790, 150, 0.8]) },
}
