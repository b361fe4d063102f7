// Kukku the magician travels from fair to fair in a painted wagon, all velvet, stars and little lamps.
import {
  around, bead, bigWheel, block, both, box, bunting, disc, door, egg, flame, greens, heart, hill, icon, oval, place, rod, rows, several,
  shade, shadow, shape, slab, solid, star, stroke, tent, twinkle,
} from '../../../kit.mjs'
import { brass, dashed, eitherSide, ground, ivory, kettle, litPane, morningSky, paved, tableEdge, tabletop } from './morning.joinery.mjs'

const teal = '#35c4c9', velvet = '#e0557a', midnight = '#5a52a8'
const lamps = d => dashed(d, '#fff3b8', 17, 0, 36) + dashed(d, '#ffffff', 10, 0, 36)
const topHat = (w, h) => solid(slab(-w * 0.36, 10 - h, w * 0.36, 0, 2, 10), midnight, box(-w / 2, 18 - h, w, h * 0.2, 0, velvet),
  star(0, -h * 0.3, h * 0.14, brass)) +
  solid(slab(-w / 2, -h, w / 2, 16 - h, 8), midnight)
const playingCard = (turn, mark) => place(solid(slab(-28, -96, 28, -14, 8), ivory, mark), 0, 50, { turn })
const wheel = (x, y, r) => place(around(10, rod(`M0 0V${-r}`, ivory, 6)) + rod(egg(0, 0, r), brass, 13) + bead(0, 0, 13, velvet), x, y)

export default {
  colour: teal, quilt: velvet, timber: brass, china: '#fff4f8',
  shell: floor => box(0, 0, 1024, floor, 0, '#ffeef0') + several(11, i => box(i * 96 + 8, 0, 48, floor, 0, '#ffd3de')) +
    box(0, floor - 120, 1024, 120, 0, '#a8dfe0') + several(9, i =>
      box(i * 120 - 18, floor - 98, 100, 76, 14, '#bfeae8', { line: '#fff3c9', width: 3 }) + star(i * 120 + 32, floor - 60, 14, '#fff3c9')) +
    block(-8, floor - 130, 1040, 14, 0, brass) + ground(floor, '#f3e6f6') +
      paved(floor, () => shape('M-52 0L0 -20L52 0L0 20Z', '#d5c4ee')) + block(-8, floor - 8, 1040, 12, 0, brass) +
    shape('M0 0H1024V130Q512 -70 0 130Z', midnight) + rod('M0 130Q512 -70 1024 130', brass, 12) + lamps('M0 130Q512 -70 1024 130') +
    eitherSide(solid(`M-10 -10H120Q100 200 26 ${floor - 170}Q60 ${floor - 80} 56 ${floor + 14}H-10Z`, velvet,
      stroke(`M80 0Q70 180 12 ${floor - 170}L30 ${floor + 10}M36 0Q36 160 0 ${floor - 190}`, shade(velvet, 0.4), 8, 0.5)) +
        rod(`M-4 ${floor - 164}L32 ${floor - 172}`, brass, 13)),
  trim: d => rod(d, velvet, 24) + lamps(d),
  pane: 'M-70 78V-14Q-70 -56 -30 -66Q-6 -74 0 -94Q6 -74 30 -66Q70 -56 70 -14V78Z',
  motif: (x, y, r) => star(x, y, r, '#ffe07a') + twinkle(x + r * 1.5, y - r, r * 0.5),
  weave: () => '',
  pelmet: several(5, i => dashed(`M${122 + i * 156} 70q78 76 156 0`, brass, 12, 0, 13) +
    solid(`M${122 + i * 156} 48h156v20q-78 72 -156 0Z`, velvet,
      stroke(`M${132 + i * 156} 54q68 52 136 0`, shade(velvet, 0.4), 5))) + rod('M112 48H912', brass, 14) +
      several(6, i => star(122 + i * 156, 56, 18, '#ffe07a')),
  headboard: solid('M-172 0V-110Q-172 -150 -120 -150Q-80 -200 0 -200T120 -150Q172 -150 172 -110V0Z', midnight) +
    rod('M-172 30V-110Q-172 -150 -120 -150Q-80 -200 0 -200T120 -150Q172 -150 172 -110V30', brass, 13) +
      both(s => star(s * 142, -122, 13, '#ffe07a') + star(s * 92, -152, 9, '#ffe07a')),
  stand: (w, h) => shadow(0, 0, w * 0.55) + solid(slab(-w * 0.47, 6 - h, w * 0.47, 0, 8), ivory,
    several(Math.ceil(w / 50), i => shape(`M${i * 50 - w / 2} 0l25 ${-h}l25 ${h}Z`, i % 2 ? teal : velvet))) +
      rows([-h, -16], y => block(-w / 2, y, w, 18, 8, brass)),
  rug: disc(0, 0, 200, '#f8d88a') + disc(0, 0, 186, '#f3a0b8') + star(0, 0, 160, '#fbd0dc', {}, { points: 8, inner: 0.6 }),
  pride: shadow(0, 0, 70) + rod('M0 -90V-14M-44 -4L0 -24L44 -4', brass, 12) + block(-66, -102, 132, 18, 8, velvet) +
    icon('rabbit-face', 0, -218, 92) + place(topHat(124, 90), 0, -100) +
    twinkle(-62, -236, 13, brass) + twinkle(60, -258, 10, brass),
  hearth: shadow(0, 0, 120) + rod('M-40 -150V-210L-70 -240L-30 -280L-60 -320V-400', brass, 24) +
    both(s => rod(`M${s * 60} -30Q${s * 92} -24 ${s * 84} -4`, brass, 12)) +
    solid(slab(-96, -150, 96, -22, 20, 50), midnight, both(s => twinkle(s * 68, -106, 11, brass))) + block(-108, -160, 216, 20, 10, brass) +
    star(0, -80, 50, brass) + disc(0, -80, 26, '#5f4060') + flame(0, -58, 45) + kettle(36, -158, teal),
  tank: solid(slab(-148, -270, 148, 0, 6, 30), midnight, box(-160, -236, 320, 36, 0, velvet),
    rows([[-90, -50, 22], [-10, -34, 13], [104, -56, 18]], (x, y, r) => star(x, y, r, brass))),
  hung: [
    playingCard(-28, star(0, -66, 13, teal)) + playingCard(0, star(0, -66, 13, brass)) + playingCard(28, heart(0, -56, 16, velvet)),
    stroke('M0 -70V-44', brass, 4) + rod(egg(0, 4, 48), brass, 7) + icon('dove', 0, 8, 76),
  ],
  trinkets: [icon('crystal-ball', 0, -32, 68), topHat(66, 50) + rod('M4 -50L26 -86', midnight, 7) + star(28, -90, 11, brass),
    rows([[-16, -15, teal], [16, -15, velvet], [0, -42, brass]], (x, y, colour) => bead(x, y, 16, colour))],
  table: tabletop(velvet, '#b0a6e8', stroke(tableEdge(60), '#f3dca0', 3),
    rows([[60, 240], [270, 100], [520, 170], [770, 100], [970, 250], [270, 250], [780, 250]], (x, y) =>
      `<g transform="translate(${x} ${y}) scale(1 .55)">${star(0, 0, 22, '#f3dca0')}</g>`)) +
    dashed(tableEdge(12), brass, 10, 0, 22),
  land: sun => morningSky(sun, ['#8fc4ff', '#e6d9ff', '#ffe6d6']) + hill(1024, 614, 360, greens.far, { swing: 12 }) + bigWheel(130, 384, 1) +
    tent(380, 392, 171, '#f8949f') + tent(680, 390, 133, '#7fd4d8') +
    tent(920, 392, 190, '#b9a6f0') + hill(1024, 614, 410, greens.near, { swing: 6 }) + oval(560, 540, 520, 66, '#f6e2b0') +
      bunting([-10, 20], [1034, 10], 60, 1.3),
  house: shadow(0, 0, 190) + rod('M100 -320V-376', brass, 22) + star(116, -414, 15, '#ffe07a') + twinkle(146, -436, 11) +
    solid('M-150 -60L-170 -270Q0 -370 170 -270L150 -60Z', velvet,
      several(8, i => stroke(`M${i * 44 - 154} -340V-60`, shade(velvet, 0.3), 3))) +
    rod('M-186 -262Q0 -382 186 -262', midnight, 36) + lamps('M-176 -268Q0 -382 186 -262') + block(-166, -76, 332, 24, 10, brass) +
      both(s => litPane(s * 100, -196, 28, brass)) +
    place(door(84, 156, teal), 0, -74) + star(0, -268, 22, '#ffe07a') + both(s => wheel(s * 116, -48, 52)) +
      several(3, i => block(-44 - i * 4, -52 + i * 22, 88 + i * 8, 16, 6, brass)),
}
