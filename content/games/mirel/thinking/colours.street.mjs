// The street of shops, from without and within. Its walls and furniture keep clear of the five colours that are asked for.
import {
  arch, around, awning, bead, bigWheel, block, both, box, cloud, cream, disc, door, down, egg, flag, glow, hill, icon, lighter, oval,
  place, plump, recoloured, rod, roof, rounded, rows, scattered, several, shadow, shape, skies, sky, skyline, slab, solid, star,
  streetLamp, stroke, tinted, wall, white, within,
} from '../../../kit.mjs'

const [lilac, teal, apricot, cocoa, brass] = ['#b9a0f0', '#6fcfd0', '#ffbf8a', '#b9805c', '#e8b878']
const chequers = (pale, deep) => box(0, 500, 1024, 114, 0, pale) +
  rows([[500, 526], [526, 564], [564, 614]], (top, low, row) => several(16, i => {
    const at = (n, y) => `${512 + (n - 8) * 64 * (1 + (y - 500) / 200)} ${y}`
    return (i + row) % 2 ? shape(`M${at(i, top)}L${at(i + 1, top)}L${at(i + 1, low)}L${at(i, low)}Z`, deep) : ''
  })) + block(-8, 490, 1040, 14, 0, deep)
const scallops = (left, right, y, r, colour) => several(Math.round((right - left) / r / 2), i => disc(left + r + i * 2 * r, y, r, colour))
const dripping = (left, right, top, colour) =>
  plump(`M${left} ${top + 22}Q${left} ${top} ${left + 24} ${top}H${right - 24}Q${right} ${top} ${right} ${top + 22}` +
    `${several(10, i => `c0 ${22 + i * 2 % 3 * 9} ${(left - right) / 10} ${22 + i * 2 % 3 * 9} ${(left - right) / 10} 0`)}Z`, colour)
const twisted = (x, top, low, w, colour) => solid(slab(x - w / 2, top, x + w / 2, low, w / 2), white,
  stroke(several(Math.ceil((low - top) / 40) + 1, i => `M${x - w} ${top + i * 40}l${2 * w} -30`), colour, 14))

// ---- the fish shop
const jellyfish = stroke('M-18 8q-8 16 0 28t0 22M0 8q8 16 0 30t0 26M18 8q-8 14 0 26t0 20', '#e6dcff', 5) +
  solid('M-34 10Q-36 -36 0 -36T34 10Q0 20 -34 10Z', '#e6dcff') + both(s => disc(s * 11, -8, 3, '#6b5a9e')) +
  stroke('M-5 0q5 5 10 0', '#6b5a9e', 2.5)
const porthole = (x, y, r, seen) => place(bead(0, 0, r, brass) + disc(0, 0, r * 0.8, down('#7fdce0', '#4fb0c8')) + seen +
  around(8, disc(0, -r * 0.9, 3.5, cream)), x, y)
const shell = (x, y, size, turn = 0) => place(solid('M-8 14L-24 -4Q-22 -24 0 -24T24 -4L8 14Z', '#ffe3cc',
  stroke('M0 12V-22M-4 12L-15 -18M4 12L15 -18', apricot, 2.5)), x, y, { size, turn })
const net = within('M230 0H700Q640 150 500 96Q340 150 230 0Z',
  stroke(several(22, i => `M${110 + i * 30} 0l150 150M${260 + i * 30} 0l-150 150`), cream, 2.5, 0.6)) +
  stroke('M700 0Q640 150 500 96Q340 150 230 0', cream, 5) + shell(330, 84, 0.9, 20) + star(440, 100, 20, apricot) + bead(270, 54, 11, apricot)
const octopus = rows([[-100, 20], [-72, 34], [-44, 44], [-16, 48], [16, 48], [44, 44], [72, 34], [100, 20]], (x, y) =>
  rod(`M${x / 4} -14Q${x} -24 ${x} ${y - 24}q0 14 ${Math.sign(x) * 14} 10`, lilac, 16)) +
  solid(egg(0, -42, 46, 42), lilac) + both(s => disc(s * 16, -38, 9, white) + disc(s * 16 - 2, -36, 5, '#33223f')) +
  stroke('M-7 -22q7 7 14 0', '#6b4aa8', 3)
const kelp = (x, tall) => stroke(`M${x} 556q-14 ${-tall / 4} 0 ${-tall / 2}t0 ${-tall / 2}`, '#b4e6e0', 12)
const sandcastle = both(s => place(box(-20, -120, 40, 120, 5, '#e2dcf7') +
  shape(rounded(5, [-27, -116], [0, -166], [27, -116]), '#d0c4f5'), s * 62, 0)) +
  box(-50, -80, 100, 80, 4, '#ebe6fa') + arch(40, 56, '#d0c4f5')
export const fishShop = box(0, 0, 1024, 500, 0, down('#5a68b8', '#6f9fd0')) +
  rows([[340, '#7fb8dc'], [400, '#9fd6e4']], (y, colour, i) => hill(1024, 500, y, [colour, colour], { swing: 11, waves: 8, from: i * 3 })) +
  chequers('#f7e9d0', '#b4d9e0') + net + porthole(366, 226, 84, place(jellyfish, 0, -10, { size: 0.95 })) +
  rows([[250, 170, 10], [232, 136, 6], [470, 330, 9], [486, 296, 6], [36, 130, 9]], (x, y, r) =>
    disc(x, y, r, 'none', { line: white, width: 2.5, see: 0.6 })) +
  shadow(250, 584, 100) + shadow(750, 602, 260) + box(514, 104, 470, 470, 24, down('#f5feff', '#d0f3f7')) +
  rows([580, 720, 860], x => shape(`M${x} 110h46l60 440h-90Z`, white, { see: 0.45 })) + place(sandcastle, 748, 550, { size: 1.1 }) +
  rows([[548, 250], [574, 150], [660, 120], [850, 140], [930, 190], [958, 290]], kelp) +
  shape('M516 572V548Q620 526 750 546T982 540V572Z', '#fbe9c6') + shell(664, 548, 0.7) + star(836, 552, 13, apricot) +
  stroke(`M520 132${several(8, () => 'q29 -12 57 0')}`, '#b4e6f0', 5) +
  rows([514, 984], x => rod(`M${x} 110V570`, brass, 16)) + block(496, 566, 506, 36, 12, cocoa) + block(496, 90, 506, 26, 12, cocoa) +
  several(9, i => bead(524 + i * 56, 582, 5, brass)) + place(octopus, 790, 94)

// ---- the bakery
const loaf = (x, y, size = 1) => place(solid('M-40 0Q-46 -38 0 -38T40 0Z', '#e8a860',
  stroke('M-22 -26l8 12M-4 -30l8 12M14 -28l8 12', cream, 4)), x, y, { size })
const oven = solid('M-124 0V-210Q-124 -310 -40 -322V-520H40V-322Q124 -310 124 -210V0Z', '#e0a080',
  stroke(several(17, row => `M-130 ${-row * 30}H130${several(5, i => `M${i * 60 - 130 + row % 2 * 30} ${-row * 30}v-30`)}`), '#f3c8a8', 3)) +
  place(arch(176, 132, '#fff0dc') + arch(148, 118, down('#8a5560', '#f5a060')) + oval(0, -24, 70, 46, glow('#ffe9b0')) + loaf(-30, -2, 0.8) +
    loaf(34, -2, 0.7), 0, -160) + block(-108, -162, 216, 18, 8, cocoa)
const flourSack = solid('M-40 0Q-56 -50 -26 -86L-36 -106H36L26 -86Q56 -50 40 0Z', '#fff3e0', icon('sheaf-of-rice', 0, -42, 46)) +
  rod('M-26 -86H26', cocoa, 6)
export const bakery = box(0, 0, 1024, 500, 0, down('#ffd9ae', '#ffe9cc')) + box(0, 370, 1024, 130, 0, '#a8dcd4') +
  stroke(`M0 412H1024M0 454H1024${several(24, i => `M${i * 44} 370V500`)}`, white, 2.5, 0.6) + block(-8, 360, 1040, 14, 0, cream) +
  chequers('#fff3e0', '#e0b898') + place(oven, 356, 502) + rod('M10 104H230', cocoa, 8) +
  rows([['pretzel', 50], ['baguette-bread', 124], ['croissant', 196]], (name, x) => stroke(`M${x} 104v20`, cocoa, 3) + icon(name, x, 142, 56)) +
  shadow(294, 584, 70) + shadow(733, 598, 240) +
  // The cakes stand in a gingerbread cupboard.
  solid(slab(514, 24, 952, 596, 24, 10), '#cf9058') + box(542, 50, 382, 356, 12, down('#fffaf2', '#fff0dc')) +
  rows([157, 279, 397], y => scallops(542, 924, y + 13, 9.55, '#f0dcc4') + block(534, y, 398, 14, 6, cocoa)) +
  rows([528, 938], x => several(9, i => bead(x, 96 + i * 58, 7, i % 2 ? cream : lilac))) + dripping(502, 964, 4, '#fffaf0') +
  box(550, 436, 366, 136, 16, down('#8f5c48', '#a8704f')) + rows([[610, 540, 1.2], [732, 536, 1.4], [854, 540, 1.2]], loaf) +
  solid(slab(550, 526, 916, 576, 8, 16), '#f0c890', stroke(`M550 544H916M550 560H916${several(15, i => `M${566 + i * 24} 526v50`)}`, '#d9a868', 3)) +
  place(flourSack, 984, 604)

// ---- the sweet shop
const gumballs = solid('M-44 -200H44L62 0H-62Z', teal, box(-70, -30, 140, 10, 0, cream)) + bead(0, -158, 20, brass) + rod('M-11 -158H11', cream, 6) +
  solid(egg(0, -280, 92), '#f3f0ff', several(22, i => bead(i % 6 * 31 - 84 + Math.floor(i / 6) % 2 * 15, -204 - Math.floor(i / 6) * 27, 16,
    [lilac, apricot, white, '#b4e6e0'][(i + Math.floor(i / 6)) % 4]))) + stroke('M-68 -310Q-56 -346 -24 -354', white, 8) +
  block(-54, -206, 108, 20, 9, teal) + solid('M-42 -360Q0 -402 42 -360Z', teal) + bead(0, -388, 10, brass)
const sweetJars = rows([[44, apricot], [120, teal], [196, lilac]], (x, colour) => solid(slab(x - 28, 108, x + 28, 166, 14), '#f3f0ff',
  several(6, i => bead(x - 16 + i % 3 * 16, 156 - Math.floor(i / 3) * 16, 9, colour))) + block(x - 22, 98, 44, 14, 6, colour)) +
  block(-10, 166, 256, 14, 6, cream)
export const sweetShop = box(0, 0, 1024, 500, 0, '#b89ce8') + several(11, i => box(i * 96, 0, 48, 500, 0, '#c6aef0')) +
  box(0, 400, 1024, 100, 0, '#a06c58') + several(13, i => block(i * 80 + 5, 424, 70, 62, 8, cocoa)) + scallops(0, 1024, 400, 16, cream) +
  chequers('#fff6ec', '#d6c4f5') + scallops(0, 1024, 0, 32, cream) + sweetJars +
  place(gumballs, 380, 502) + shadow(250, 588, 76) + shadow(735, 600, 240) +
  block(512, 90, 446, 508, 16, '#8f74d0') + box(526, 104, 418, 440, 12, down('#fffaf2', '#f7f0ff')) +
  rows([226, 382, 537], y => scallops(526, 944, y + 13, 9.5, '#bfeae6') + block(520, y, 430, 14, 6, teal)) +
  several(7, i => place(both(s => shape(`M0 0L${s * 20} -9V9Z`, cream)) + oval(0, 0, 11, 9, cream), 561 + i * 58, 578)) +
  rows([514, 956], x => twisted(x, 90, 600, 28, teal)) +
  place(awning(400, teal, 9), 735, 58, { size: 1.2 })

// ---- the street, and the square at its end
const shopFront = (colour, sign, shows) => wall(250, 250, lighter(colour, 0.55)) + place(roof(290, 74, colour), 0, -244) +
  box(-108, -132, 134, 100, 12, down('#fffaf0', '#ffeccc'), { line: white, width: 6 }) + rows([-72, -10], x => icon(shows, x, -62, 52)) +
  place(door(58, 112, colour), 74, -4) + place(awning(200, colour, 7), 0, -164, { size: 1.28 }) + bead(0, -216, 44, white) +
  icon(sign, 0, -216, 62)
const cobbles = y => box(0, y, 1024, 614 - y, 0, down('#f7e6d0', '#ecd0b4')) + block(-8, y - 4, 1040, 14, 0, '#e0d0ec') +
  scattered(46, { y: y + 26, w: 1024, h: 590 - y }, (x, low, near) => box(x, low, 40 * near, 13 * near, 7, '#fff6e8', { see: 0.7 }))
export const highStreet = (time, y) => sky(1024, y, skies[time]) + cloud(340, 60, 0.7) + cloud(900, 50, 0.6) +
  skyline(1024, y, { tall: 220 }) +
  cobbles(y) + rows([[170, '#7f9ce0', 'tropical-fish', 'spiral-shell'], [512, '#e0a070', 'shortcake', 'bread'],
    [854, lilac, 'lollipop', 'candy']],
    (x, ...shop) => place(recoloured(shopFront(...shop), colour => lighter(colour, 0.15)), x, y, { size: 1.04 })) +
  rows([341, 683], x => streetLamp(x, y + 4, 1.3, { lit: time === 'evening' }))
const roundabout = block(-150, -26, 300, 26, 10, lilac) + box(-30, -190, 60, 166, 0, '#e6dcfa') +
  rows([-126, -64, 64, 126], x => twisted(x, -190, -24, 9, brass)) +
  rows([[-92, -84], [0, -70], [92, -96]], (x, y) => tinted(icon('carousel-horse', x, y, 92), '#f0cfa8')) + place(flag(teal), 0, -292) +
  several(7, i => disc(i * 46 - 138, -190, 23, i % 2 ? white : lilac)) +
  solid('M-162 -190Q-50 -226 0 -296Q50 -226 162 -190Z', lilac, rows([-92, 0, 92], x => shape(`M0 -296L${x - 23} -186h46Z`, white)))
export const square = sky(1024, 480, ['#b4dcfa', '#e4f0fa', '#fff0dc']) + cloud(560, 200, 1.1) + cloud(900, 110, 0.8) +
  skyline(1024, 470, { tall: 170, colours: ['#dcd8f7', '#d0e2f7', '#e6dcf5'] }) + cobbles(466) +
  recoloured(place(roundabout, 340, 480, { size: 1.24 }) + bigWheel(950, 474, 0.9) + streetLamp(40, 476, 1.4), colour => lighter(colour, 0.25))
