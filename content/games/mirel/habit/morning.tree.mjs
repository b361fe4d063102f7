// Fennic lives in a hollow oak, where it is always autumn: toadstools to sit on, and acorns for the winter.
import {
  around, both, disc, door, down, egg, flame, foliage, glow, hill, icon, leaf, lighter, mushroom, oval, place, plump, rod, rows, several,
  shade, shadow, slab, solid, stroke, tree,
} from '../../../kit.mjs'
import { dashed, eitherSide, ground, ivory, litPane, morningSky, paved, plaster, rope, tabletop } from './morning.joinery.mjs'

const green = '#2fbf8f', bark = '#a07a5e', moss = '#a9cf74', cap = '#f4675f', autumn = ['#ffc247', '#f58a4a', '#e8604f', '#c9cf5a']
const acorn = (x, y, size, turn = 0) => place(rod('M0 -26V-36', bark, 5) + solid('M-19 -10H19Q20 20 0 28Q-20 20 -19 -10Z', '#efb466') +
  solid('M-24 -6Q-24 -28 0 -28T24 -6Q0 0 -24 -6Z', bark, dashed('M-16 -14H20', '#c9a284', 4, 0, 8)), x, y, { size, turn })
const toadstool = (w, h, colour = cap) => shadow(0, 0, w * 0.4) +
  solid(`M${-w * 0.2} ${20 - h}H${w * 0.2}L${w * 0.28} -6Q0 8 ${-w * 0.28} -6Z`, '#fff3dc') +
  solid(slab(-w / 2 - 6, -h, w / 2 + 6, 44 - h, 44, 10), colour,
    several(Math.round(w / 38), i => oval(i * 38 - w / 2 + 20, 16 - h + i % 2 * 13, 9, 6, ivory)))
const bracket = (y, w) => plump(`M0 ${y}H${w}Q${w} ${y + 22} 0 ${y + 30}Z`, '#ffd9a0') + rod(`M0 ${y}H${w}`, '#f5a85a', 10)

export default {
  colour: green, quilt: '#5f9ce8', timber: bark, china: '#fbf7ea',
  shell: floor => plaster(floor, '#e6e0bc') +
    stroke(several(13, i => `M${i * 80 + 30} 0q${i % 2 ? 26 : -22} ${floor / 4} 0 ${floor / 2}t0 ${floor / 2}`), '#c9bd8c', 4, 0.55) +
    rows([[310, 130], [690, 330], [660, 90]], (x, y) =>
      rows([26, 13], r => oval(x, y, r * 0.7, r, '#e0d6ac', { line: '#cdc090', width: 4 }))) +
    ground(floor, moss) + several(26, i => disc(i * 41, floor + 4, 16 + i % 3 * 4, shade(moss, 0.14))) +
    paved(floor, i => i % 3 === 1 ? leaf(0, 0, 26, 60 + i * 47 % 70, lighter(autumn[i % 4], 0.2)) : '') +
    eitherSide(plump(`M-20 -20H520V14Q110 14 56 170Q26 300 40 ${floor - 80}Q50 ${floor} 120 ${floor + 26}Q40 ${floor + 40} -20 ${floor + 30}Z`, bark) +
      stroke(`M300 4Q70 30 30 160M14 210Q4 300 16 ${floor - 60}Q24 ${floor} 60 ${floor + 20}M110 10Q40 30 10 90`, shade(bark, 0.4), 5) +
      bracket(floor - 150, 56) + rows([[96, 84, 130], [140, 52, 160], [220, 30, 140], [330, 16, 170], [60, 140, 110]], (x, y, turn, i) =>
        leaf(x, y, 44, turn, autumn[i % 4]))),
  trim: d => rod(d, bark, 22) + dashed(d, moss, 15, 20, 70) + dashed(d, autumn[0], 9, 0, 45),
  pane: 'M0 -92C50 -84 80 -30 78 20S40 82 0 82S-80 64 -78 14S-44 -80 0 -92Z',
  motif: (x, y, r) => leaf(x - r * 0.6, y + r, r * 2.3, 32, autumn[Math.round(x / 9 + y / 7 + 400) % 2]),
  weave: () => '',
  pelmet: several(19, i => leaf(140 + i * 42, 56, 56, 150 + i * 23 % 60, autumn[i % 4])) + rod('M108 62Q300 40 512 58T916 50', bark, 22) +
    rows([250, 512, 780], x => acorn(x, 92, 0.8)),
  headboard: rows([-70, 70, -48, 48, -24, 24, 0], (turn, i) => leaf(0, 0, 206, turn, autumn[(i + 1 >> 1) % 4])) +
    both(s => rod(`M${s * 166} 40Q${s * 156} -40 ${s * 170} -100`, bark, 18) + acorn(s * 170, -116, 0.9, 180)),
  stand: toadstool,
  rug: around(12, i => leaf(0, -60, 146, 0, lighter(autumn[i % 4], 0.4))) + disc(0, 0, 120, '#fbeec4'),
  pride: shadow(0, 0, 76) + rod('M0 -6Q-14 -110 6 -210M-4 -120Q-40 -130 -56 -166M2 -170Q40 -180 56 -214M-36 -4L0 -26L38 -4', bark, 16) +
    icon('owl', 2, -244, 88) +
    stroke('M54 -208V-170', ivory, 3) + disc(54, -140, 56, glow('#fff0a8')) + acorn(54, -142, 1) + leaf(-54, -162, 44, -30, autumn[1]) +
      mushroom(-48, 6, 1.2),
  hearth: shadow(0, 0, 120) + rod('M-96 -4L8 -262M96 -4L-8 -262', bark, 14) + rope('M0 -240V-180', 7) + flame(0, -12, 75) +
    several(6, i => plump(egg(i * 30 - 75, -8, 18, 13), '#c4bfd9')) + rod('M-52 -140Q0 -220 52 -140', shade(bark, 0.3), 6) +
    solid('M-62 -140H62Q64 -70 0 -64Q-64 -70 -62 -140Z', '#efb466') +
      solid(slab(-70, -152, 70, -124, 14), bark, dashed('M-60 -138H64', '#c9a284', 6, 0, 13)),
  tank: solid('M-150 -240H150Q176 -20 0 6Q-176 -20 -150 -240Z', '#efb466', stroke('M-90 -200Q-96 -70 -40 -20', '#f8d49a', 8)) +
    solid(slab(-166, -274, 166, -208, 20), bark, rows([-246, -226], (y, i) => dashed(`M${i * 12 - 150} ${y}h320`, '#c9a284', 11, 0, 24))),
  hung: [
    around(11, i => leaf(-18, -36, 46, 70, autumn[i % 4])) + acorn(0, 40, 0.7),
    oval(0, 0, 46, 56, bark) + oval(0, 2, 35, 45, '#6b4a56') + icon('chipmunk', 0, 10, 68) + rod('M-44 48H44', moss, 14),
  ],
  trinkets: [acorn(-16, -22, 0.85, -14) + acorn(20, -18, 0.7, 20), mushroom(-10, 0, 1.5) +
    mushroom(24, 0, 0.9, autumn[0]), icon('hedgehog', 0, -28, 70)],
  table: tabletop(cap, down('#ffd2bc', '#ffc0a8'), rows([[60, 200], [250, 90], [520, 170], [770, 84], [980, 210], [270, 250], [780, 250], [500, 30]],
    (x, y) => oval(x, y, 30 + y / 8, 10 + y / 16, '#fff3e6'))),
  land: sun => morningSky(sun, ['#9fd8f5', '#ffeccc', '#ffe0b0']) + hill(1024, 614, 340, ['#f3dca0', '#ead08a'], { swing: 18 }) +
    several(10, i => tree(i * 112 + 10, 386 + i % 2 * 14, 1.4 + i * 5 % 3 * 0.3, lighter(autumn[i % 4], 0.3))) +
      hill(1024, 614, 410, ['#cfdc7e', '#a3c45e'], { swing: 8 }) +
    paved(430, i => i % 2 ? leaf(0, 0, 22, i * 67 % 360, autumn[i % 3]) : '') + mushroom(60, 590, 2.4) + mushroom(120, 600, 1.4),
  house: shadow(0, 0, 190) + solid('M-186 4Q-112 -20 -108 -130Q-104 -230 -160 -310H160Q104 -230 108 -130Q112 -20 186 4Q0 20 -186 4Z', bark,
    stroke('M-80 -260Q-64 -170 -84 -60M84 -150Q78 -70 112 -16M-10 -290V-250', shade(bark, 0.4), 6)) +
    foliage([[-130, -330, 64], [130, -330, 64], [-66, -384, 68], [60, -388, 70], [0, -336, 66]], autumn[1]) +
    rows([[-120, -320], [-40, -390], [50, -330], [110, -370]], (x, y, i) => leaf(x, y, 34, i * 70, autumn[0])) +
    litPane(-34, -210, 28, '#fbe2b4') + litPane(54, -180, 20, '#fbe2b4') + place(door(90, 130, green), 0, 8) + mushroom(-110, 16, 1.6) +
      acorn(116, -4, 0.9, 20),
}
