// Each book's own setting, which its four games share.
//
//   asks          the quiz's question
//   back, front   the quiz's scene, drawn from the screen's middle. The word stands between them at height 352, and is at most 300 wide.
//   stuff         what ledges and frames are made of: a strip as wide as the screen, and so high
//   token         trims the spelling board and drifts in the sky; some 90 points wide
//   hat           what the friends wear; its origin is the top of the head
//   canopy, car   what they fly in: the one from 0 down to 214, the other from 358 to 436
//   skies         of that flight: by day, at dusk, at night
import {
  across, around, bead, block, blossom, books, both, box, bunting, bush, cloud, disc, down, egg, foliage, frame, glow, jar, lighter,
  mirror, mirrored, oval, pierced, place, plant, puffs, rock, rod, rounded, rows, scattered, several, shade, shadow, shape, shelf, slab,
  solid, star, stroke, tuft, twinkle, walls, white, within, wood,
} from '../../../kit.mjs'

const gold = '#ffd166', ivory = '#fff6e4', red = '#f2706b', rose = '#ff9fc0', mint = '#7fd8c0', blue = '#7fbdf7', lilac = '#b9a2f2'
const green = '#6cc866', straw = '#ffd970', brass = '#f2b955', steel = '#dfe4fa', oak = '#c98f5e', paints = [red, gold, mint, blue, lilac]

const band = (top, h, ...colours) => box(-530, top, 1060, h, 0, colours[1] ? down(...colours) : colours[0])
const papered = (wall, options) => place(walls(1024, 614, 440, wall, options), -525, 0)
const along = (step, draw) => several(Math.ceil(1024 / step) + 1, i => draw(i * step, i))
const ground = (h, colour) => box(0, 0, 1024, h, 0, down(lighter(colour, 0.15), shade(colour, 0.12)))
const upright = (count, step, top, h, colour, width = 3) =>
  stroke(several(count, i => `M${(i - (count - 1) / 2) * step} ${top}v${h}`), colour, width)
const sparkles = (count, top, h) => scattered(count, { x: -520, y: top, w: 1020, h }, (x, y, near) => twinkle(x, y, 7 * near, '#fff6c4'))
const halo = (colour = white) => oval(0, 250, 270, 190, glow(colour))
const mat = colour => oval(0, 358, 190, 25, shade(colour, 0.25)) + oval(0, 353, 190, 23, colour)
const rivets = (count, wide, tall, y, colour) =>
  several(count, i => bead(wide * Math.cos(i * 2 * Math.PI / count), y + tall * Math.sin(i * 2 * Math.PI / count), 7, colour))
const hoop = (wide, tall, y, colour, width) => rod(`M${-wide} ${y}a${wide} ${tall} 0 1 1 ${2 * wide} 0a${wide} ${tall} 0 1 1 ${-2 * wide} 0`,
  colour, width)
const checks = (step, h, colour) => along(step * 2, x => box(x, 0, step, h, 0, colour, { see: 0.45 })) +
  several(Math.ceil(h / step / 2), i => box(0, i * step * 2, 1024, step, 0, colour, { see: 0.45 }))
const hull = (colour, ...marks) => solid(slab(-96, 364, 96, 436, 8, 34), colour, ...marks)
const rim = colour => block(-104, 358, 208, 20, 10, colour)
export const leaf = solid('M-41 35Q-50 -41 41 -37Q50 41 -41 35Z', '#8fd86a', stroke('M-36 32L26 -24M-14 12V-16M4 -4H28', '#d8f5b8', 4))
const bow = colour => mirrored(solid(rounded(12, [0, 0], [46, -34], [46, 34]), colour, stroke('M8 0H26', shade(colour, 0.4), 3))) +
  bead(0, 0, 13, colour)

function market() {
  const awning = (count, wide, top, low, taper) => several(count, i => {
    const x = (i - count / 2) * wide
    return solid(`M${x * taper} ${top}H${(x + wide) * taper}L${x + wide} ${low}a${wide / 2} ${wide * 0.42} 0 0 1 ${-wide} 0Z`, i % 2 ? ivory : red)
  })
  const sack = (x, y, size, colour) => place(shadow(0, 0, 52) + solid(egg(0, -88, 38, 22), colour) +
    solid('M-40 -84Q-66 0 -36 0H36Q66 0 40 -84Z', '#ecd0a0', box(-18, -52, 36, 28, 6, ivory)) +
    block(-46, -92, 92, 20, 10, '#f7e2bb'), x, y, { size })
  const scales = rod('M0 -70V0M-44 4L44 -4', brass, 7) + bead(0, 0, 9, brass) + both(side =>
    place(stroke('M-24 56L0 0L24 56', brass, 3) + solid('M-30 56H30Q26 80 0 80T-30 56Z', brass), side * 44, side * -4))
  const houses = rows([[-540, 150, '#ffd9c4'], [-410, 220, '#d9e6fb'], [300, 230, '#ffe9b8'], [410, 160, '#e6d9fb']], (x, top, colour) =>
    box(x, top, 130, 320, 8, colour) + shape(rounded(8, [x - 10, top + 6], [x + 65, top - 54], [x + 140, top + 6]), shade(colour, 0.3)) +
    several(4, i => box(x + 22 + i % 2 * 54, top + 30 + (i >> 1) * 70, 32, 44, 14, white)))
  return {
    asks: ['가게에 무엇이 나왔나요?', 'What is on the stall?'],
    back: band(0, 614, '#b5e4ff', '#fff4dc') + houses + band(440, 174, '#ecd9c6') + box(-340, 90, 680, 290, 0, down('#f7d9b0', '#fff3dc')) +
      upright(9, 70, 90, 290, '#f0d3a8') + halo() + shelf(-250, 280, { w: 140, on: jar(-32, 0) + jar(22, 0, { colour: gold, h: 66 }) }) +
      place(scales, 254, 200) + box(-350, 340, 700, 40, 0, '#f7d6a6') + mat(white),
    front: mirrored(block(334, 80, 24, 310, 9, oak)) + awning(11, 72, 26, 104, 0.86) + rod('M-346 26H346', oak, 14) +
      block(-362, 386, 724, 120, 10, '#7fcf9a') + upright(12, 58, 400, 100, '#62b882') + block(-380, 374, 760, 26, 12, wood) +
      sack(-462, 500, 1.15, '#c9785e') + sack(446, 502, 1, gold),
    stuff: h => box(0, 0, 1024, h, 0, ivory) + checks(32, h, red),
    token: solid(slab(-34, -22, 34, 42, 6), '#f2c58a', disc(0, 12, 15, red), star(0, 12, 9, ivory)) +
      rod('M-16 -18V-28a16 16 0 0 1 32 0v10', oak, 5),
    hat: solid('M-52 22Q-50 -30 0 -30T52 22Z', ivory, upright(3, 34, -30, 56, red, 16)) + block(-62, 12, 124, 16, 8, red),
    canopy: awning(6, 46, 8, 180, 0.16) + bead(0, 12, 14, gold) + rod('M0 200V360', oak, 6),
    car: hull(wood, stroke('M-96 396H96M-96 416H96', oak, 4)) + mirrored(block(76, 362, 20, 70, 5, oak)) + rim('#7fcf9a'),
    skies: ['#9fe0e8', '#ffd9b0', '#54489c'],
  }
}

function farm() {
  const bale = (x, y, size = 1) => place(solid(slab(-62, -66, 62, 0, 16), straw, upright(2, 60, -66, 66, oak, 5),
    stroke('M-52 -44h14M-14 -22h24M-10 -50h18M38 -30h14', '#e8b64c', 3)), x, y, { size })
  const barn = 'M-410 500V150L-300 30L0 -40L300 30L410 150V500Z'
  const door = block(246, 128, 138, 262, 8, '#dd5a58') + stroke('M256 138H374V378H256ZM256 138L374 378M374 138L256 378', ivory, 12) +
    rows([274, 356], x => bead(x, 122, 10, '#8f86b8'))
  const horseshoe = rod('M-22 -32C-50 10 -28 34 0 34S50 10 22 -32', '#aab4e0', 20) +
    mirrored(rows([[28, -18], [31, 6], [17, 28]], (x, y) => disc(x, y, 3.2, '#6f6aa8')))
  return {
    asks: ['헛간에 무엇이 있나요?', 'What is in the barn?'],
    back: band(0, 614, '#8fd8ff', '#f0fbff') + cloud(-450, 70, 0.8) + cloud(470, 170, 0.6) + band(340, 274, '#c6ec92', '#8fd460') +
      mirrored(rod('M400 350H530M400 384H530M450 326V410M505 326V410', white, 11)) +
      box(-260, 110, 520, 290, 0, down('#d9a771', '#f7dcae')) +
      upright(8, 62, 110, 230, '#d6a570') + mirrored(rod('M250 200L170 116', oak, 16)) + halo('#fffbe0') +
      box(-260, 334, 520, 66, 0, '#ffe7a0') +
      bale(-216, 350, 0.8) + bale(226, 350, 0.8) + bale(236, 298, 0.7) + mat('#fff3c4'),
    front: pierced(barn + 'M-246 126H246V386H-246Z', down('#f7827a', '#e8645f')) +
      mirrored(stroke('M290 40V126M340 84V126M396 150V500', '#d95552', 3)) + upright(15, 52, 390, 110, '#d95552') +
      rod('M-432 168L-304 26L0 -46L304 26L432 168', ivory, 24) + rod('M-384 120H384', '#8f86b8', 9) + mirrored(door) +
      block(-390, 382, 780, 20, 8, ivory) + bale(-462, 500) + bale(-476, 438, 0.85) + bale(452, 500),
    stuff: h => ground(h, straw) + along(26, (x, i) => several(Math.ceil(h / 30), k =>
      stroke(`M${x} ${k * 30 + (i * 7 + k * 5) % 22}l20 ${i % 3 * 5 - 5}`, i % 2 ? '#e8b64c' : '#fff0b0', 3))),
    token: horseshoe,
    hat: solid(egg(0, 16, 84, 16), straw) + solid('M-42 14Q-42 -36 0 -36T42 14Q0 24 -42 14Z', straw, box(-44, -2, 88, 13, 0, red)),
    canopy: solid('M-44 214C-90 176 -128 150 -128 104S-64 0 0 0S128 58 128 104S90 176 44 214Z', white,
      rows([[-84, 70, 38], [34, 36, 30], [92, 124, 36], [-18, 150, 30]], (x, y, r) =>
        shape(puffs([[x, y, r], [x + r * 0.6, y + r * 0.5, r * 0.7]]), '#8a7398'))) +
      block(-50, 204, 100, 18, 8, red),
    car: hull(red, stroke('M-80 384L80 428M80 384L-80 428', ivory, 8)) + rim(ivory) +
      mirrored(bead(62, 434, 20, oak) + bead(62, 434, 7, gold)),
    skies: ['#86cdfa', '#ffcfc0', '#4f4ea3'],
  }
}

function wild() {
  const canvas = '#f0d596', khaki = '#a9b86a'
  const acacia = (x, y, size) => place(rod('M0 0V-70L-34 -120M0 -70L30 -124', '#b9835a', 11) + oval(0, -130, 86, 22, '#9cbf62') +
    oval(8, -148, 54, 18, '#b0cf72'), x, y, { size })
  const flap = solid('M0 60L330 96L430 500H300Q330 400 312 330Q230 200 0 60Z', canvas,
    stroke('M120 90Q280 190 336 326M240 100Q330 220 356 326M346 350L356 500', shade(canvas, 0.3), 4)) + rod('M308 334L384 322', red, 13)
  const roof = solid('M-370 112L-250 16H250L370 112Z', khaki, upright(5, 130, 16, 100, shade(khaki, 0.3), 4)) +
    several(14, i => shape(rounded(5, [i * 52 - 364, 108], [i * 52 - 312, 108], [i * 52 - 338, 138]), i % 2 ? '#f59a5a' : ivory))
  const paw = solid('M-30 30Q-30 -4 0 -4T30 30Q26 44 0 36Q-26 44 -30 30Z', '#d9925a') +
    mirrored(solid(egg(14, -26, 12, 16), '#d9925a') + solid(egg(35, -4, 10, 13), '#d9925a'))
  return {
    asks: ['텐트 앞에 누가 왔나요?', 'Who has come to the tent?'],
    back: band(0, 320, '#ffb77f', '#fff3c4') + disc(190, 270, 56, '#fffbe0') + band(300, 314, '#f7e29a', '#e6c06a') +
      acacia(-214, 312, 0.7) + acacia(-470, 330, 1.3) + acacia(470, 320, 1) + halo() + mat('#fff0c0') +
      rows([[-250, 400], [236, 390], [-30, 450], [230, 470], [-240, 480]], (x, y) => tuft(x, y, 1.6, '#c2b556')),
    front: mirrored(stroke('M366 110L486 470', ivory, 4) + rod('M490 456L482 496', oak, 10) + flap + rod('M262 20V0', oak, 10)) + roof +
      rock(-456, 502, 1.9, '#d9b08a') + tuft(-500, 500, 3, '#8fb85a') + tuft(450, 502, 3, '#8fb85a'),
    stuff: h => ground(h, khaki) + several(Math.ceil(h / 48), k =>
      stroke(`M0 ${k * 48 + 30}` + 'q12 -16 24 0t24 0'.repeat(22), k % 2 ? '#f7b877' : canvas, 7)),
    token: paw,
    hat: solid('M-48 2H48L72 26Q0 42 -72 26Z', '#86c96a') + solid(slab(-50, -36, 50, 14, 22, 10), '#86c96a', box(-52, -2, 104, 10, 0, ivory)) +
      place(paw, 0, -18, { size: 0.3 }),
    canopy: both(side => solid(rounded(10, [-70, 116], [-128, 116 + side * 92], [-160, 116 + side * 84], [-138, 116]), khaki)) +
      solid(egg(6, 116, 146, 84), white, several(6, i => shape(`M${i * 42 - 120} 20q30 90 4 190q44 -90 20 -190Z`, '#6f6294')),
        box(120, 20, 40, 190, 0, '#f59a5a')) + block(-56, 188, 112, 20, 9, khaki),
    car: solid('M-132 350Q-90 372 0 372T132 350Q116 436 0 436T-132 350Z', oak,
      stroke('M-100 396' + 'l17 16l17 -16'.repeat(6), ivory, 5)),
    skies: ['#ffdf9a', '#ffb08f', '#5a4490'],
  }
}

function sea() {
  const wall = '#ffd96b'
  const weed = (x, tall, colour) => rod(`M${x} 400q-22 ${-tall / 4} 0 ${-tall / 2}t0 ${-tall / 2}`, colour, 15)
  const gauge = (x, y, r, turn) => bead(x, y, r, brass) + disc(x, y, r * 0.74, white) +
    place(around(8, disc(0, -r * 0.58, 2.4, blue)) + stroke(`M0 0V${-r * 0.5}`, red, 4), x, y, { turn })
  const wheel = colour => around(6, rod('M0 0V-40', colour, 8) + bead(0, -40, 7, colour)) + hoop(27, 27, 0, colour, 10) + bead(0, 0, 11, gold)
  return {
    asks: ['창밖에 무엇이 보이나요?', 'What is outside the window?'],
    back: band(0, 420, '#4fb8ec', '#c4f4f7') + rows([-190, -30, 130], x => shape(`M${x} 60h60l-70 300h-110Z`, white, { see: 0.16 })) + halo() +
      oval(0, 410, 400, 76, '#ffeec0') + rows([[-246, 170, mint], [-214, 120, '#9fe6b0'], [222, 130, '#9fe6b0'], [252, 190, mint]], weed) +
      rows([[196, 200, 11], [214, 168, 7], [-200, 186, 9]], (x, y, r) => disc(x, y, r, 'none', { line: white, width: 3 })),
    front: pierced('M-530 0H510V541H-530Z' + egg(0, 246, 296, 166), down('#ffe699', '#f7c557')) +
      mirrored(stroke('M350 0V500', shade(wall, 0.25), 4) + several(9, i => bead(366, 24 + i * 56, 5, wall))) +
      rod('M-530 90H-470Q-440 90 -440 120V500', mint, 28) + rod('M510 330H460Q432 330 432 360V500', mint, 28) +
      rows([[-462, 170], [-462, 420], [410, 420]], (x, y) => block(x, y, 44, 18, 6, shade(mint, 0.3))) +
      place(wheel(red), -440, 290, { size: 1.25 }) +
      gauge(436, 150, 44, 40) + gauge(440, 250, 32, -60) + hoop(306, 176, 246, '#e0953f', 46) + hoop(284, 154, 246, '#ffe9b0', 7) +
      rivets(20, 308, 178, 246, '#ffe9b0'),
    stuff: h => ground(h, '#58b9ea') + several(Math.ceil(h / 34), k =>
      stroke(`M${k % 2 * -32} ${k * 34 + 14}` + 'q32 26 64 0'.repeat(17), '#a8e4fa', 5)),
    token: wheel(brass),
    hat: solid('M-40 10Q-40 -32 0 -32T40 10Z', white) + solid(rounded(8, [-60, -4], [60, -4], [50, 26], [-50, 26]), white,
      stroke('M-56 12H56', '#4f8fe0', 7)),
    canopy: solid('M-132 170Q-132 10 0 10T132 170q-22 44 -53 10q-26 48 -53 6q-26 46 -52 0q-27 42 -53 -6q-31 34 -53 -10Z', '#ffb3dc',
      rows([[-70, 70, 15], [60, 56, 19], [96, 120, 11]], (x, y, r) => disc(x, y, r, '#ffdcef'))) +
      mirrored(disc(34, 126, 9, '#5a4078') + oval(62, 146, 14, 8, '#ff8fc0')) + stroke('M-14 142q14 14 28 0', '#5a4078', 5),
    car: rod('M-116 400h-18m0 -22v44', red, 11) + solid(slab(-120, 364, 120, 440, 38), wall) +
      rows([-58, 0, 58], x => bead(x, 404, 18, '#e0953f') + bead(x, 404, 12, '#a8e4fa')),
    skies: ['#55c4dc', '#4a9fe0', '#2f549c'],
  }
}

function toTheMoon() {
  const pane = slab(-290, 104, 290, 392, 96)
  const planet = colour => bead(0, 0, 32, colour) + place(rod('M-31 -10C-66 4 -30 16 0 16S66 4 31 -10', gold, 7), 0, 0, { turn: -18 })
  const dials = block(-56, 0, 112, 210, 20, '#6f6ac4') + box(-42, 14, 84, 62, 12, '#3d3a86') +
    stroke('M-34 48h14l8 -20l12 36l10 -22h24', mint, 4) +
    several(6, i => bead(i % 3 * 32 - 32, 102 + Math.floor(i / 3) * 32, 11, paints[i % 5])) + rod('M-34 178H34', '#3d3a86', 8) +
    bead(12, 178, 11, red)
  return {
    asks: ['창밖에 무엇이 보이나요?', 'What is outside the window?'],
    back: band(0, 420, '#37348a', '#8478d8') + sparkles(46, 100, 220) + halo('#c9c4ff') + place(planet(rose), -214, 180) + bead(226, 170, 18, mint) +
      oval(0, 420, 420, 92, '#fbeeb8') + rows([[-200, 366, 30], [190, 362, 24], [30, 382, 20]], (x, y, r) =>
        oval(x, y, r, r * 0.3, '#e6d08f')),
    front: pierced('M-530 0H510V541H-530Z' + pane, across('#aab0e8', white, white, '#aab0e8')) + band(0, 50, red) + band(50, 10, '#ffc4c0') +
      band(446, 60, '#8f9cf5') + mirrored(stroke('M340 60Q384 250 340 446', '#b9bfee', 5) + rows([[338, 110], [348, 250], [338, 380]],
        (x, y) => bead(x - 6, y, 5, steel))) + rod(pane, '#7f88e8', 34) + stroke(pane, steel, 4).replace('/>', ' stroke-dasharray="1 44"/>') +
      place(dials, -448, 130) + place(dials, 436, 130, { flip: true }) +
      rows([-250, -212, 212, 250], (x, i) => bead(x, 28, 11, paints[i + 1])),
    stuff: h => ground(h, '#6f6ac4') + along(64, (x, i) => several(Math.ceil(h / 44), k =>
      twinkle(x + k % 2 * 32, k * 44 + 16 + i % 2 * 12, 5 + (i + k) % 3 * 2, '#fff3c4'))),
    token: planet(lilac),
    hat: rod('M0 -34V-58', steel, 6) + bead(0, -62, 9, red) + disc(0, 56, 92, '#e6f8ff', { see: 0.25 }) +
      disc(0, 56, 92, 'none', { line: '#a8b4f5', width: 6 }) + stroke('M-70 20Q-58 -10 -30 -20', white, 7),
    canopy: bead(0, 108, 104, '#ffa98f') + stroke('M-70 56Q0 76 66 44M-60 178Q10 190 72 160', '#ffd0bd', 12) +
      place(rod('M-102 -22C-210 14 -90 38 0 38S210 14 102 -22', gold, 16), 0, 104, { turn: -12 }),
    car: solid(egg(0, 414, 64, 26), '#7f88e8') + solid(egg(0, 390, 128, 32), steel) + several(5, i => bead(i * 44 - 88, 394, 9, paints[i])),
    skies: ['#8fa0f0', '#7a66cc', '#302c78'],
  }
}

function clothes() {
  const paint = '#c4a4f0'
  const door = inner => solid('M262 96L402 62V452L262 410Z', paint) +
    shape(rounded(14, [282, 122], [382, 98], [382, 410], [282, 386]), lighter(paint, 0.4)) +
    inner + bead(392, 270, 8, gold)
  const hook = (x, colour) => place(stroke('M0 0v18l-36 20h72l-36 -20', colour, 5), x, 136)
  const pile = (x, y, ...colours) => rows(colours, (colour, i) => block(x - 36 + i % 2 * 5, y - 20 - i * 18, 72, 20, 9, colour))
  const hatbox = (x, y, w, h, colour) => place(solid(slab(-w, -h, w, 0, 8), colour, upright(4, w / 2, -h, h, lighter(colour, 0.55), 9)) +
    block(-w - 5, -h - 8, w * 2 + 10, 20, 7, colour), x, y)
  const button = colour => bead(0, 0, 39, colour) + disc(0, 0, 28, 'none', { line: shade(colour, 0.3), width: 3 }) +
    around(4, disc(9, -9, 5, shade(colour, 0.7))) + stroke('M-9 -9L9 9M9 -9L-9 9', white, 3)
  return {
    asks: ['옷장에서 무엇이 튀어나왔나요?', 'What has popped out of the wardrobe?'],
    back: papered('#ffe3ec') + box(-270, 90, 540, 310, 0, down('#e6d6fb', '#fbf5ff')) + halo() + rod('M-262 136H262', gold, 9) +
      hook(-214, rose) + hook(214, mint) + box(-270, 340, 540, 60, 0, '#e0cdf7') + pile(-216, 352, blue, gold, rose) +
      pile(214, 352, mint, red) +
      mat(white),
    front: mirrored(block(250, 80, 26, 420, 8, paint)) + solid('M-292 112V66Q-200 66 -170 20H170Q200 66 292 66V112Z', paint) +
      mirrored(bead(280, 54, 16, gold) + stroke('M190 86q30 -16 60 4', gold, 5)) + block(-276, 386, 552, 116, 10, paint) +
      mirrored(block(10, 406, 244, 78, 12, lighter(paint, 0.4)) + bead(50, 440, 9, gold) + bead(214, 440, 9, gold)) +
      door(mirror(332, 230, { size: 0.85 })) + place(door(place(bow(rose), 332, 180, { size: 0.8 }) +
        place(bow(mint), 332, 260, { size: 0.7 })), 0, 0,
        { flip: true }) + hatbox(-462, 500, 52, 70, mint) + hatbox(-466, 422, 38, 50, gold) + hatbox(448, 500, 44, 84, rose),
    stuff: h => ground(h, '#d2b4f7') + along(30, x => stroke(several(Math.ceil(h / 22), k => `M${x} ${k * 22}l11 14l11 -14`), '#ecdfff', 5)),
    token: button(rose),
    hat: solid('M-52 16Q-52 -42 0 -42T52 16Z', mint, stroke('M-52 -8' + 'l13 -12l13 12'.repeat(4), white, 5)) +
      block(-58, 6, 116, 24, 11, ivory) +
      bead(0, -46, 15, rose),
    canopy: solid(egg(0, 108, 118, 106), rose, stroke(several(5, i => `M${i * 26 - 130} 190Q${i * 30 - 110} 40 ${i * 24 - 10} -6`) +
      several(4, i => `M${i * 10 - 6} ${190 - i * 40}Q70 ${200 - i * 46} 130 ${140 - i * 40}`), '#ffd0e0', 6)) +
      mirrored(rod('M92 56L132 16', gold, 9) + bead(134, 14, 12, mint)),
    car: hull(paint, upright(8, 24, 364, 80, lighter(paint, 0.4), 8)) + rim(ivory) + place(button(gold), 0, 406, { size: 0.55 }),
    skies: ['#cdbdf7', '#ffc9dc', '#5a4aa0'],
  }
}

function birthday() {
  const candle = (x, y, tall, colour) => place(disc(0, -tall - 20, 40, glow('#fff6c4')) +
    solid(slab(-12, -tall, 12, 0, 6), white, stroke(several(Math.ceil(tall / 26), i => `M-14 ${-i * 26}l28 -16`), colour, 9)) +
    place(solid('M0 -44Q24 -8 0 -3Q-24 -8 0 -44Z', '#ffb84a'), 0, -tall), x, y)
  const icing = (count, wide, top, colour) => shape(`M${-count * wide / 2} ${top}v16` +
    several(count, i => `q${wide / 2} ${i % 2 ? 26 : 46} ${wide} 0`) + 'v-16Z', colour)
  const dome = 'M-262 362V250Q-262 96 0 96T262 250V362Z'
  const cupcake = colour => solid(slab(-28, 4, 28, 42, 3, 14), blue, upright(4, 13, 4, 40, '#c4e2fc')) +
    solid(puffs([[-21, -2, 17], [21, -2, 17], [0, -10, 24]]), colour) + bead(0, -34, 9, red)
  const streamer = (x, tall, colour) => rod(`M${x} -10` + 'q26 20 0 36t0 36'.repeat(tall), colour, 8)
  return {
    asks: ['접시 위에 무엇이 있나요?', 'What is on the plate?'],
    back: band(0, 614, '#bff0e4', '#f0fff8') + upright(12, 92, 0, 614, '#e2faf2', 42) +
      scattered(40, { x: -520, y: 60, w: 1020, h: 360 }, (x, y, near, i) => disc(x, y, 5 * near, lighter(paints[i % 5], 0.3))) +
      mirrored(bunting([150, 30], [540, 70], 50, 1.4)) + rows([[-490, 3, rose], [-446, 2, gold], [420, 2, lilac]], streamer) +
      band(456, 158, '#ffe3ee') + shape(dome, '#fffaf4', { see: 0.88 }) + oval(0, 364, 306, 32, '#f57fae') +
      oval(0, 356, 306, 28, '#ffc4da') + mat(white),
    front: stroke(dome.slice(0, -1), '#9fd8ee', 8) + stroke('M-232 270Q-236 180 -170 146', '#d6f1fb', 11) +
      solid('M-44 388H44Q14 440 120 486Q0 506 -120 486Q-14 440 -44 388Z', rose) + bead(0, 432, 22, gold) +
      several(19, i => bead((i - 9) * 32, 368 + 24 * Math.sqrt(1 - ((i - 9) / 9.4) ** 2), 14, i % 2 ? white : rose)) +
      rows([[-440, 250, red], [-484, 170, blue], [-330, 300, lilac], [386, 290, mint], [440, 220, red], [478, 140, gold]],
        (x, tall, colour) => candle(x, 490, tall, colour) + block(x - 24, 478, 48, 22, 9, gold)),
    stuff: h => ground(h, '#f7d29a') + several(Math.ceil(h / 70), k => box(0, k * 70 + 66, 1024, 16, 0, '#ff9fb0')) +
      place(icing(22, 48, 0, '#ffb3d2'), 512, 14) + box(0, 0, 1024, 16, 0, '#ffb3d2'),
    token: cupcake('#ffc4da'),
    hat: solid(rounded(6, [-36, 22], [0, -66], [36, 22]), blue, stroke('M-40 14L40 -8M-30 -16L30 -34', gold, 10)) + bead(0, -62, 10, red),
    canopy: rows([[-44, 56, lilac], [44, 54, mint], [-88, 122, gold], [88, 122, blue], [0, 116, red]], (x, y, colour) =>
      stroke(`M${x} ${y + 50}L0 214`, white, 3) + solid(egg(x, y, 46, 53), colour)) + place(bow(rose), 0, 208),
    car: hull('#f7d29a', box(-96, 412, 192, 10, 0, '#ff9fb0'), icing(6, 32, 366, ivory)) +
      several(7, i => bead(i * 30 - 90, 366, 14, i % 2 ? white : rose)),
    skies: ['#a8e8dc', '#ffc4dc', '#6a469c'],
  }
}

function toys() {
  const paint = '#4fc4b0'
  const brick = colour => rows([-18, 18], x => block(x - 11, -36, 22, 20, 6, colour)) + block(-36, -22, 72, 60, 9, colour) + star(0, 6, 16, ivory)
  const stacker = rod('M0 0V-150', wood, 12) + several(5, i => block(i * 8 - 56, -28 - i * 26, 112 - i * 16, 28, 14, paints[i])) +
    bead(0, -150, 17, red)
  const pinwheel = around(4, i => solid('M0 0V-104Q66 -76 52 -30Z', [red, gold, mint, blue][i])) + bead(0, 0, 15, ivory)
  return {
    asks: ['장난감 상자에서 무엇이 나왔나요?', 'What has come out of the toy chest?'],
    back: papered('#fff0c0', { paper: 'dots' }) + shelf(-446, 190, { w: 130, on: books(0, 0) }) +
      solid('M-310 344L-340 130Q-340 56 -250 56H250Q340 56 340 130L310 344Z', paint) +
      shape('M-282 340L-308 136Q-308 88 -246 88H246Q308 88 308 136L282 340Z', down('#cdf2e8', '#f4fffb')) +
      mirrored(rows([[250, 140, 17], [214, 210, 11], [256, 270, 14]], (x, y, r) => star(x, y, r, '#ffe08a'))) + halo() +
      shape('M-310 334H310L346 386H-346Z', shade(paint, 0.6)) + mirrored(rod('M322 236L336 372', gold, 7)) +
      rows([[-270, gold, -16], [-214, lilac, 12], [226, red, -10], [284, blue, 18]], (x, colour, turn) =>
        place(brick(colour), x, 356, { turn, size: 0.85 })) +
      box(-190, 354, 380, 40, 0, '#f2b955') + mat('#ffe9a8'),
    front: rod('M430 500L420 190', wood, 9) + place(pinwheel, 420, 190, { size: 0.62, turn: 20 }) + block(-346, 386, 692, 120, 14, paint) +
      stroke('M-340 434H340M-340 468H340', shade(paint, 0.3), 3) + block(-360, 376, 720, 28, 12, red) +
      mirrored(block(250, 376, 34, 128, 6, gold)) +
      block(-30, 388, 60, 62, 16, gold) + disc(0, 412, 8, oak) + stroke('M0 412V432', oak, 7) + place(stacker, -462, 500) +
      place(brick(blue), 446, 464) + place(brick(gold), 460, 406, { turn: 4 }),
    stuff: h => several(Math.ceil(h / 44), k => along(96, (x, i) =>
      block(x - k % 2 * 48, k * 44, 96, 44, 0, lighter(paints[(i + k * 2) % 5], 0.2)))),
    token: brick(red),
    hat: solid('M-50 22Q-50 -28 0 -28T50 22Z', gold, shape('M0 -30L-20 24H-60V-30Z', red), shape('M0 -30L20 24H60V-30Z', blue)) +
      rod('M0 -28V-46', oak, 5) + mirrored(solid(egg(22, -48, 22, 7), mint)) + bead(0, -48, 6, red),
    canopy: solid(rounded(10, [0, 0], [128, 84], [0, 222], [-128, 84]), gold, shape('M0 0V84H-130Z', red), shape('M0 84H130L0 224Z', blue),
      shape('M0 84H-130L0 224Z', mint), stroke('M0 0V222M-128 84H128', ivory, 6)) + place(bow(rose), 0, 214, { size: 0.8 }),
    car: hull(paint, star(0, 406, 20, gold)) + rim(red) + mirrored(bead(62, 434, 20, gold) + bead(62, 434, 7, red)),
    skies: ['#8fdcf0', '#ffe6a0', '#3f54a0'],
  }
}

function garden() {
  const glass = 'M-390 400V170Q-330 20 0 20T390 170V400Z'
  const creeper = rod('M392 400Q350 330 392 270T376 150Q340 80 250 52', green, 6) +
    rows([[372, 350, -70], [410, 290, 10], [384, 220, -80], [400, 160, 0], [340, 108, -110], [304, 54, -20], [246, 62, -120]],
      (x, y, turn) => place(leaf, x, y, { size: 0.42, turn }))
  const hanging = stroke('M0 -100L-34 0M0 -100L34 0', oak, 3) + foliage([[-22, -6, 20], [20, -8, 22], [0, -20, 20]], green) +
    solid('M-40 0H40Q36 40 0 40T-40 0Z', '#f59a7a') + rod('M-34 0q-16 30 -4 62M30 0q18 22 8 44', green, 6)
  return {
    asks: ['온실에 무엇이 있나요?', 'What is in the greenhouse?'],
    back: band(0, 614, '#9fdcff', '#f0fbff') + cloud(-440, 60, 0.7) + band(400, 214, '#a2df66') +
      both(side => foliage([[side * 480, 330, 90], [side * 500, 220, 70]], '#a9dfa0')) + shape(glass, down('#c9f2e4', '#f4fff4')) +
      within(glass, upright(6, 130, 20, 380, white, 7) + stroke('M-390 170H390M-390 280H390', white, 7) +
        mirrored(stroke('M250 260l50 -70M284 256l24 -34', white, 7, 0.8))) + halo() + halo() +
      mirrored(place(hanging, 262, 176, { size: 0.9 })) + box(-384, 340, 768, 60, 0, '#f0d3a8') + plant(-232, 356, { size: 0.8 }) +
      plant(-310, 360, { size: 1.05, pot: blue }) + plant(250, 358, { pot: gold }) + mat('#cdeea0'),
    front: rod(glass, white, 20) + mirrored(creeper) + block(-404, 392, 808, 110, 6, '#f2a585') +
      stroke('M-400 434H400M-400 468H400' + several(10, i => `M${i * 80 - 360} 404v30m36 0v34m-36 0v30`), '#ffd9c4', 4) +
      block(-414, 382, 828, 22, 10, white) +
      bush(-480, 506, 1.6, { dots: rose }) + bush(470, 506, 1.5, { dots: white }),
    stuff: h => ground(h, '#7fce64') + stroke(several(30, i => `M${i * 56 - 600} 0l${h} ${h}M${i * 56} 0l${-h} ${h}`), '#d8f5b8', 5),
    token: leaf,
    hat: stroke('M-52 24Q0 0 52 24', green, 9) + rows([[-46, 18, white], [46, 18, white], [-20, 6, rose], [16, 4, lilac]],
      (x, y, colour) => place(blossom(20, colour), x, y)),
    canopy: rod('M0 110V360', green, 8) + place(leaf, 34, 226, { size: 0.7 }) +
      place(around(12, solid(egg(0, -72, 21, 38), white)) + bead(0, 0, 44, gold), 0, 112),
    car: solid(slab(-86, 372, 86, 440, 4, 24), '#f59a7a') + block(-100, 358, 200, 28, 9, '#f59a7a') + place(leaf, 0, 412, { size: 0.42 }),
    skies: ['#a4e2b8', '#ffe0b0', '#35608c'],
  }
}

function home() {
  const quilt = (h, step = 64) => several(Math.ceil(h / step), k => along(step, (x, i) =>
    box(x, k * step, step, step, 0, ['#8fb8f5', '#ffe9b0', '#b9a8f2'][(i + k) % 3]) + disc(x + step / 2, k * step + step / 2, 5, white)))
  const pillow = colour => solid('M-42 -32Q0 -22 42 -32Q32 0 42 32Q0 22 -42 32Q-32 0 -42 -32Z', colour,
    upright(3, 22, -32, 64, lighter(colour, 0.55), 7))
  const nightlight = disc(0, -90, 130, glow('#ffe9a8')) + rod('M0 0V-70', gold, 9) + block(-26, -10, 52, 12, 6, gold) +
    solid(rounded(8, [-28, -126], [28, -126], [48, -62], [-48, -62]), '#fff0b0')
  const bedside = block(-54, 0, 108, 130, 10, wood) + block(-42, 26, 84, 40, 8, lighter(wood, 0.3)) + bead(0, 44, 6, gold) +
    block(-62, -6, 124, 18, 8, oak)
  const blanket = 'M-330 400Q-330 372 -290 372H290Q330 372 330 400L346 506H-346Z'
  return {
    asks: ['꿈속에 무엇이 나왔나요?', 'What is in the dream?'],
    back: band(0, 614, '#4f4ea3', '#8a7fd0') + upright(12, 92, 0, 614, '#8f88dc', 3) + band(456, 158, '#a98fb8') +
      frame(-446, 130, { shows: cloud(0, 6, 0.3) }) + solid('M-320 400V220Q0 90 320 220V400Z', oak) +
      mirrored(block(306, 170, 32, 330, 12, wood) + bead(322, 160, 24, wood) + place(pillow(white), 232, 346, { size: 1.5, turn: 8 })) +
      shape(puffs([[-170, 200, 76], [-80, 166, 70], [70, 166, 76], [168, 204, 76], [-160, 296, 72], [160, 296, 72], [0, 270, 130],
        [-80, 320, 70],
        [80, 320, 70]]), down('#fffdf4', '#e9e4ff')) + rows([[-262, 110, 19], [-300, 76, 11]], (x, y, r) => disc(x, y, r, '#fffdf4')),
    front: solid(blanket, '#f7b8cf', several(11, i => disc(i * 60 - 300, 436 + i % 2 * 34, 9, '#ffe3ee'))) +
      block(-338, 368, 676, 36, 18, white) + both(side => place(bedside, side * 440 - 6, 374)) +
      place(nightlight, -446, 368) + books(440, 368),
    stuff: quilt,
    token: pillow(blue),
    hat: solid('M-50 16Q-44 -52 16 -46Q66 -38 76 14Q54 -10 44 -10L50 16Z', blue, stroke('M-50 -8L40 -20M-20 -44L70 -20', white, 7)) +
      block(-56, 8, 112, 20, 10, white) + bead(76, 18, 12, gold),
    canopy: solid(puffs([[-92, 150, 54], [-40, 86, 66], [44, 96, 62], [96, 154, 50], [0, 156, 60]]), '#f4f0ff') +
      mirrored(stroke('M20 132q14 14 28 0', '#6f62b0', 5) + oval(62, 154, 14, 8, '#ffc4da')) + oval(0, 158, 7, 9, '#6f62b0'),
    car: within(slab(-96, 364, 96, 428, 12), place(quilt(70, 32), -96, 364)) + rim(white) +
      mirrored(block(94, 336, 18, 104, 8, wood) + bead(103, 334, 13, wood)),
    skies: ['#a9a8ec', '#8672cc', '#37367f'],
  }
}

export const settings = [market, farm, wild, sea, toTheMoon, clothes, birthday, toys, garden, home]
