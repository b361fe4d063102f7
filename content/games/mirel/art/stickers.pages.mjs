// The nineteen pages. Each has the colour of its strip, its stickers, and a backdrop that is given the place of each one's feet.
// A sticker is [x, y, height, figure, move]: x and y are its middle, where the game puts it.
import {
  airBalloon, alive, bead, beasts, block, blossom, books, both, box, bunting, bush, cloud, disc, down, egg, fence, fir, flower, foliage,
  friend, glow, greens, hill, holding, house, icon, lawn, lighter, lighthouse, lilyPad, mountain, mushroom, oval, palm, pane, place,
  plant, pond, posy, rainbow, reeds, rock as stone, rod, roof, rounded, rows, rug, sailboat, scattered, several, shade, shadow, shape,
  shelf, skies, sky, skyline, slab, solid, spares, stagecraft, stars, stroke, townHouse, tree, tuft, twinkle, vehicle, walls, white,
  window, wood, words,
} from '../../../kit.mjs'
import { beachBall, blue, bricks, coral, green, orange, parasol, pennant, pink, present, red, violet, yellow } from './search.parts.mjs'
import {
  bee, bird, builder, butterfly, cableCar, caterpillar, cloudy, crab, creep, crescent, desertRose, duckling, fish, gingerbread, hover, iceCream,
  jackInTheBox, jellyfish, jiggle, kite, ladybird, lantern, lollipop, moony, octopus, owl, planet, polarBear, rock, seal, shine, snail,
  spinningTop, starry, steamer, submarine, sunny, swim, swimmer, thingCalled, turtle, whale, withLantern, withUmbrella,
} from './stickers.figures.mjs'

const w = 1024, h = 614, bark = '#b98a5e', sand = ['#fdeab8', '#f0d296'], bright = [red, yellow, blue, green, pink, violet]
const strips = { sunny: '#ffc470', rosy: '#ffa8c8', watery: '#8fcbff', leafy: '#a0dc9c', dusky: '#b9a8f5' }
const air = (colours = skies.day, ...clouds) => sky(w, 420, colours) + rows(clouds, (x, y, size) => cloud(x, y, size))
const land = (y, colours, swing = 8, from = 0) => hill(w, h, y, colours, { swing, waves: 1.2, from })
const shadows = (...feet) => rows(feet, (x, y) => shadow(x, y - 3, 56))
const rings = (...feet) => rows(feet, (x, y) => rows([74, 98], r => oval(x, y - 8, r, r * 0.16, 'none', { line: white, width: 3, see: 0.6 })))
const glints = (y, count = 18) => scattered(count, { y, w, h: h - y }, (x, y, near) =>
  stroke(`M${x} ${y}q10 7 20 0t20 0`, white, 3 * near, 0.45))
const corners = draw => draw(46, 600) + draw(984, 604)

// ---- pieces that several pages, or several places of one, are made of --------------------------------------------------------------
const ladder = (x, top, foot, colour) => several(Math.floor((foot - top) / 30), i =>
  rod(`M${x - 20} ${top + 24 + i * 30}h40`, lighter(colour, 0.4), 6)) +
  both(side => rod(`M${x + side * 20} ${top}V${foot}`, colour, 8))
const platform = (x, y, foot, colour, wide = 130) => shadow(x, foot, wide * 0.6) +
  both(side => rod(`M${x + side * (wide / 2 - 14)} ${y + 8}V${foot}`, colour, 11)) +
  both(side => stroke(`M${x + side * (wide / 2 - 14)} ${y + 14}L${x - side * (wide / 2 - 14)} ${foot - 14}`, lighter(colour, 0.3), 5)) +
  block(x - wide / 2, y - 4, wide, 16, 8, wood)
const chute = (x, y, toX, toY, colour) => rows([[0, colour, 30], [-7, lighter(colour, 0.5), 13]], (dy, paint, width) =>
  rod(`M${x} ${y + dy}C${(x + toX) / 2} ${y + dy} ${(x + toX) / 2} ${toY + dy} ${toX} ${toY + dy}`, paint, width))
const bridge = (x, y, colour) => place(rows([-150, -90, 90, 150], at => rod(`M${at} ${at * at / 380}v-44`, colour, 9)) +
  rod('M-160 22Q0 -108 160 22', colour, 8) + solid('M-180 82Q0 -88 180 82H120Q0 -16 -120 82Z', lighter(colour, 0.25)), x, y)
const floe = (x, y, r) => solid(slab(x - r, y - 12, x + r, y + 26, 18), '#b4dcf7') + oval(x, y - 6, r, 20, white)
const pyramid = (x, y, size) => place(solid(rounded(6, [-150, 0], [0, -150], [150, 0]), '#f7cf94', shape('M0 -152L50 0H152Z', '#eab574'),
  stroke('M-150 -36H150M-150 -72H150M-150 -108H150', '#e3ad6c', 2.5, 0.7)), x, y, { size })
const leafAt = (x, y, long, colour = '#6fcf6a') =>
  solid(`M${x - long} ${y}Q${x} ${y - 30} ${x + long} ${y - 6}Q${x} ${y + 60} ${x - long} ${y}Z`, colour,
    stroke(`M${x - long} ${y}Q${x} ${y + 20} ${x + long} ${y - 6}`, lighter(colour, 0.4), 4))
const tallFlower = (x, y, r, colour) => rod(`M${x} ${y}Q${x - 16} ${y + 150} ${x + 6} 480`, '#6cc26a', 11) +
  place(blossom(r, colour, 8), x, y)
const crag = (x, y, wide, foot) => solid(rounded(20, [x - wide * 0.8, foot], [x - wide / 2, y - 6], [x + wide / 2, y - 6], [x + wide * 0.9, foot]),
  '#c3bcd6',
  oval(x, y - 4, wide * 0.7, 20, '#a2df66'), stroke(`M${x - 30} ${y + 44}l-12 30M${x + 36} ${y + 56}l10 26`, '#a79fc2', 5))
const bamboo = (x, colour) => several(6, i => block(x - 12, i * 74 - 24 - x % 30, 24, 76, 9, colour)) +
  rows([[70, 1], [190, -1]], (y, side) => place(solid(egg(side * 34, 0, 32, 8), colour), x, y + x % 50, { turn: side * -24 }))
const candyCane = (x, y, size) => place(rod('M0 0V-130a30 30 0 0 1 60 0', white, 22) +
  stroke('M0 0V-130a30 30 0 0 1 60 0', '#ff9fb4', 22).replace('stroke-linecap="round"', 'stroke-dasharray="16 18"'), x, y, { size })
const chequers = (x, y, across, rowCount, side) => several(across * rowCount, i =>
  box(x + i % across * side, y + Math.floor(i / across) * side, side, side, 0, (i % across + Math.floor(i / across)) % 2 ? '#6b6488' : white))
const brickWall = (x, y, courses) => rows(courses, (count, row) =>
  several(count, i => block(x + (i - count / 2) * 52, y - row * 27 - 27, 50, 27, 5, '#f5a084')))
const weed = (x, y, colour) => rows([-16, 4, 22], (dx, i) => rod(`M${x + dx} ${y}q-18 -28 0 -56t0 -56${i === 1 ? 't0 -56' : ''}`, colour, 12))

export const pages = {
  a: () => ({                                      // the playground
    strip: strips.sunny,
    stickers: { b: [130, 361, 190, friend('dabu'), 'wave'], c: [768, 94, 150, kite(), hover], e: [871, 318, 160, friend('sisel'), 'cheer'],
      f: [556, 360, 180, friend('mirel'), 'hop'], g: [306, 220, 150, friend('fennic'), 'cheer'],
      d: [294, 399, 125, friend('wobin'), 'dance'] },
    back: ({ b, e, f, g }) => air(skies.day, [110, 90, 0.8], [540, 80, 0.6]) + land(290, greens.far, 18) +
      rows([[30, 1.9], [610, 1.5], [700, 1.2]],
        (x, size) => tree(x, 330, size, '#93d276')) + land(340, greens.near) + fence(0, 350, 48, 0.9) + lawn(20, { y: 390, w, h: 220 }) +
      stroke('M768 130Q740 260 690 322', white, 2.5) + chute(360, g[1] + 12, 476, 384, pink) + platform(g[0], g[1], 400, blue, 150) +
      ladder(214, g[1], 400, yellow) +
      solid(egg(294, 462, 112, 28), orange) + oval(294, 458, 98, 20, sand[0]) + icon('bucket', 368, 440, 44) +
      both(side => rod(`M${f[0] + side * 76} 456v30`, violet, 9)) + solid(egg(f[0], 450, 98, 22), violet) +
      oval(f[0], 447, 80, 13, '#dcd2ff') +
      both(side => shadow(e[0] + side * 110, 452, 26) + rod(`M${e[0] + side * 112} 450L${e[0] + side * 88} 200`, red, 13) +
        stroke(`M${e[0] + side * 52} 204V${e[1]}`, white, 5)) + rod(`M${e[0] - 100} 200h200`, yellow, 15) +
        block(e[0] - 62, e[1] - 5, 124, 15, 7, wood) +
      shadows(b) + beachBall(710, 480, red, 26) + corners((x, y) => posy(x, y, 1.8)),
  }),
  b: () => ({                                      // the building site
    strip: strips.sunny,
    stickers: { f: [277, 108, 130, vehicle('oskel'), hover], e: [223, 379, 170, vehicle('tufo'), 'work'], b: [764, 97, 150, sunny(), shine],
      c: [646, 373, 165, vehicle('dravo'), 'work'], d: [416, 239, 150, builder('dog'), 'wave'], g: [814, 254, 150, builder('pig'), 'cheer'] },
    back: ({ e, c, d, g }) => air(skies.morning, [80, 70, 0.6]) + skyline(w, 350) + land(346, ['#f5d9ac', '#e3b98a'], 3) +
      ladder(560, 50, 380, '#ffd970') + rod('M440 52H660M560 18L450 50M560 18L650 50', '#ffd970', 9) + stroke('M636 56V200', '#9a94bd', 3) +
      stroke('M636 196l-34 26h68Z', '#9a94bd', 3) + block(586, 220, 100, 18, 5, '#ff9f8a') + platform(d[0], d[1], 410, '#8fb8f5', 140) +
      shadow(860, 412, 150) + brickWall(860, g[1] + 79, [5, 5, 5]) + brickWall(938, g[1] - 2, [2, 2, 1]) +
      solid('M-20 440Q20 320 70 330T170 430Z', '#c99468') +
      scattered(16, { y: 470, w, h: 130 }, (x, y, near) => stone(x, y, 0.35 * near, '#d6b48c')) +
      rows([e, c], (x, y) => shadow(x, y - 4, 110)) +
      rows([[450, 484], [850, 480], [930, 492]], (x, y) => place(spares.cone(0, 0), x, y, { size: 0.7 })),
  }),
  c: () => ({                                      // the oasis
    strip: strips.rosy,
    stickers: { e: [529, 325, 230, beasts.camel, 'dance'], c: [190, 350, 200, desertRose(), jiggle], b: [730, 132, 180, sunny(), shine],
      d: [809, 308, 180, friend('lion'), 'wave'], f: [359, 275, 135, friend('fennic'), 'hop'] },
    back: ({ e, c, d, f }) => air(['#8fd0f7', '#ffe3c4', '#ffd9a0']) + pyramid(170, 280, 1.2) + pyramid(350, 270, 0.7) +
      land(272, ['#ffe3a3', '#f7cf84'], 14) +
      land(334, ['#ffdf9c', '#f0bd6e'], 12, 2) +
      scattered(14, { y: 370, w, h: 230 }, (x, y) => stroke(`M${x} ${y}q20 -9 40 0t40 0`, '#e8b062', 3, 0.7)) +
      pond(830, 462, 1.1) + palm(970, 420, 2.9) + palm(910, 380, 1.8) + reeds(690, 466, 1) + shadows(e, c, d, f) +
      stone(60, 470, 1.3, '#e0a884') +
      shadow(350, 478, 24) + icon('amphora', 350, 450, 64) + corners((x, y) => tuft(x, y, 3, '#b4b85c')),
  }),
  d: () => ({                                      // a rainy day
    strip: strips.watery,
    stickers: { b: [470, 237, 160, friend('gavi'), 'hop'], e: [344, 407, 105, duckling(), swim], c: [876, 362, 115, snail(pink), creep],
      d: [162, 351, 250, withUmbrella('mirel', red), 'dance'], f: [694, 276, 230, withUmbrella('dabu', violet), 'wave'] },
    back: ({ b, e, c, d, f }) => air(['#9ab4e6', '#c4d8f5', '#e6f3f5']) + rainbow(470, 310, 250, 0.45) +
      rows([[110, 70, 1.3], [330, 44, 0.9], [700, 60, 1.2], [900, 84, 1]], (x, y, size) => cloud(x, y, size, '#dfe6fa')) +
      land(290, greens.haze, 14) +
      house(920, 300, 0.7, { lit: true }) + land(340, greens.near) + lawn(14, { y: 380, w, h: 220 }) +
      shape('M440 336Q380 400 250 440Q200 520 330 620H640Q500 500 540 440Q550 380 500 336Z', down('#a8e0fa', '#62bdf0'),
        { line: '#d6f3ff', width: 5 }) +
      bridge(b[0], b[1], '#e8a070') + rings(e) + shadows([d[0] - 16, d[1]], [f[0] - 16, f[1]]) + stone(c[0], 478, 2.3) +
      oval(700, 462, 76, 15, '#a8e0fa') + reeds(580, 490, 1.4) +
      scattered(70, { y: 80, w, h: 400 }, (x, y) => stroke(`M${x} ${y}l-5 16`, white, 3, 0.7)),
  }),
  e: () => ({                                      // ice floes under the northern lights
    strip: strips.watery,
    stickers: { e: [886, 345, 175, friend('rabbit'), 'dance'], g: [457, 374, 135, whale(), rock], c: [677, 247, 165, polarBear(), 'wave'],
      f: [289, 311, 115, seal(), rock], b: [169, 135, 130, starry(), jiggle], d: [507, 195, 115, steamer(), rock] },
    back: ({ e, g, c, f, d }) => sky(w, 240, ['#3d3f8f', '#5c74c4', '#a8d8f0']) + stars(w, 170) +
      rows([[70, '#7ff0c4'], [112, '#c9a8ff']], (y, colour) =>
        rows([64, 40, 16], width => stroke(`M-30 ${y}Q200 ${y - 90} 480 ${y - 10}T1060 ${y - 50}`, colour, width, 0.16))) +
      rows([[70, 0.7], [290, 0.45], [800, 0.6], [960, 0.9]], (x, size) => mountain(x, 226, size, '#c4dcfa')) +
      box(0, 222, w, 392, 0, down('#8fd0f5', '#4a9ee0')) +
      glints(240) + floe(...c, 110) + floe(f[0] - 24, f[1], 96) + floe(...e, 120) + floe(80, 450, 66) + floe(680, 490, 50) + rings(g, d),
  }),
  f: () => ({                                      // above the rainbow
    strip: strips.rosy,
    stickers: { d: [884, 109, 150, kite(), hover], b: [659, 250, 250, alive(airBalloon(0, 0), { face: { at: [0, -156] } }), hover],
      g: [915, 334, 170, friend('mirel'), 'wave'], e: [337, 365, 165, vehicle('pirra'), hover], c: [452, 83, 105, bird(red), hover],
      f: [112, 199, 110, cloudy('#e6dcff'), hover] },
    back: ({ g }) => sky(w, h, ['#62c0ff', '#b4e6ff', '#ffe9f0']) + rainbow(470, 520, 370, 0.3) + cloud(250, 80, 0.6) + cloud(740, 70, 0.5) +
      stagecraft.dashes('M210 380Q100 400 90 340T10 320') + cloud(g[0], g[1] + 26, 1.25) +
      several(7, i => cloud(i * 180 - 30, 520 + i % 2 * 16, 1.6, '#f3f0ff')) +
      several(6, i => cloud(i * 210, 640, 2.5)),
  }),
  g: () => ({                                      // deep in the grass
    strip: strips.leafy,
    stickers: { d: [525, 98, 130, butterfly(), hover], g: [709, 303, 115, snail(orange), creep], b: [890, 288, 105, ladybird(), 'hop'],
      e: [193, 153, 125, bee(), hover], f: [809, 105, 150, sunny(), shine], h: [299, 363, 120, caterpillar(), creep],
      c: [383, 201, 110, bird(blue), rock] },
    back: ({ g, b, h: crawler, c }) => sky(w, 480, skies.morning) +
      several(24, i =>
        shape(`M${i * 46 - 20} 480q${i % 3 * 14 - 6} -150 ${i % 4 * 16 - 10} ${-190 - i * 37 % 90}q14 120 40 ${190 + i * 37 % 90}Z`,
          i % 2 ? '#c4ecae' : '#d6f2c0')) + tallFlower(80, 270, 72, '#ffc4dc') + tallFlower(560, 290, 60, white) +
      tallFlower(1000, 210, 46, '#d6c4ff') +
      rod(`M470 480Q490 280 ${c[0] + 60} ${c[1]}`, '#6cc26a', 10) + leafAt(c[0], c[1] + 6, 76) +
      rod('M990 480Q996 380 960 342', '#6cc26a', 10) + leafAt(b[0], b[1] + 4, 92) +
      land(462, greens.near) + rod('M140 480Q150 430 190 426', '#6cc26a', 10) + leafAt(crawler[0], crawler[1] + 2, 130) +
      mushroom(g[0], 490, 3.6, '#ff8f8f') +
      mushroom(620, 496, 1.4) + lawn(14, { y: 500, w, h: 100 }),
  }),
  h: () => ({                                      // the classroom
    strip: strips.leafy,
    stickers: { g: [268, 372, 165, friend('wobin'), 'wave'], c: [548, 286, 200, holding(friend('hulm'), icon('closed-book', 8, -22, 70)), 'talk'],
      f: [850, 313, 185, friend('koala'), 'cheer'], b: [694, 347, 125, thingCalled('backpack', 0, 4, 0.9), 'hop'],
      d: [406, 146, 115, owl(), rock],
      e: [113, 344, 185, friend('sisel'), 'dance'] },
    back: ({ g, c, f, b, d, e }) => walls(w, h, 340, '#fff0c4') + block(490, 56, 330, 190, 16, wood) +
      box(502, 68, 306, 162, 10, down('#6fbf9c', '#5aab8c')) +
      words('1  2  3', 700, 108, 50, white) + rows([1, 2, 3], count =>
        several(count, i => disc(590 + count * 55, 148 + i * 26, 10, [yellow, pink, '#bfe8ff'][count - 1]))) +
      window(150, 140, { w: 150, h: 120 }) + shelf(d[0], d[1] - 2, { w: 130 }) +
      shelf(925, 180, { w: 140, on: books(-24, 0) + icon('globe-showing-americas', 42, -24, 50) }) +
      bunting([270, 6], [940, 6], 22) + rug(500, 446, { w: 900, colour: '#bfe3ff' }) + shadows(g, c, f, b, e) +
      place(bricks(0, 0), 420, 470, { size: 0.55 }) +
      plant(990, 400, { size: 1.2 }),
  }),
  i: () => ({                                      // the football match
    strip: strips.sunny,
    stickers: { g: [824, 334, 190, friend('panda'), 'cheer'], d: [583, 395, 95, thingCalled('soccer-ball'), 'hop'],
      c: [705, 122, 120, thingCalled('trophy', 0, -38, 0.7), jiggle],
      e: [185, 338, 190, friend('dog'), 'dance'], b: [339, 127, 130, holding(friend('chick'), pennant(0, 10, red)), 'cheer'],
      f: [458, 315, 200, friend('fennic'), 'hop'] },
    back: ({ g, d, c, e, b, f }) => air(skies.day, [110, 70, 0.7], [530, 60, 0.5], [880, 100, 0.6]) +
      rows([60, 964], x => rod(`M${x} 200V90`, '#dfe3f5', 8) +
        block(x - 34, 66, 68, 34, 10, '#dfe3f5') + several(3, i => disc(x - 20 + i * 20, 81, 8, '#fff6c4'))) +
      several(3, row => block(-10, 186 + row * 32, w + 20, 38, 0, lighter(violet, 0.62 - row * 0.08)) +
        several(22, i => block(i * 48 + row % 2 * 20 - 10, 194 + row * 32, 32, 20, 8, lighter(bright[(i >> 2) % 6], 0.45)))) +
      rows([b, c], (x, y) => block(x - 66, y - 4, 132, 200 - y + 14, 8, white)) + box(0, 284, w, 330, 0, down('#9fe070', '#62bd52')) +
      several(4, i => box(0, 310 + i * 80, w, 40, 0, white, { see: 0.1 })) + bunting([0, 280], [512, 280], 10) +
      bunting([512, 280], [w, 280], 10) +
      stroke('M0 420H1024M600 420L560 480H1100M330 420L210 590H1100', white, 5, 0.8) +
      box(690, 218, 270, 186, 8, white, { see: 0.35 }) +
      stroke(several(11, i => `M${702 + i * 25} 220V402`) + several(8, i => `M692 ${228 + i * 25}H958`), white, 2) +
      rod('M686 420V216H964V420', white, 12) + shadows(g, d, e, f),
  }),
  j: () => ({                                      // the tree house in autumn
    strip: strips.sunny,
    stickers: { f: [359, 360, 200, beasts.deer, 'hop'], c: [888, 361, 180, friend('fox'), 'dance'],
      g: [116, 188, 105, thingCalled('chipmunk'), 'hop'],
      h: [200, 81, 90, bird(blue), hover], e: [719, 185, 145, friend('wobin'), 'wave'], d: [440, 145, 115, owl(), rock],
      b: [597, 349, 110, thingCalled('hedgehog'), creep] },
    back: ({ f, c, g, e, d, b }) => air(['#a8dcf7', '#ffeccc', '#ffe0b0']) +
      several(8, i => tree(i * 140 + 40, 340, 1.2 + i % 2 * 0.3, i % 2 ? '#ffd9a0' : '#ffc4a8')) +
      land(334, ['#e3dc7a', '#c4c45a']) + rod(`M0 ${g[1] + 26}Q90 ${g[1] + 2} 196 ${g[1] + 4}`, bark, 17) +
      solid('M-20 -10H34Q24 300 56 440H-20Z', bark) +
      foliage([[0, 10, 80], [90, -14, 52]], '#ff9f5c') + rod(`M760 150Q600 ${d[1] + 22} 370 ${d[1] + 4}`, bark, 19) +
      solid('M700 410Q740 360 736 60H816Q812 360 850 410Z', bark) +
      foliage([[600, 30, 70], [700, 20, 90], [830, 30, 96], [940, 70, 76]], '#ffb04a') + solid(slab(650, 110, 900, e[1], 8), '#ffe3b3') +
      place(roof(270, 66, '#f07f72'), 775, 116) +
      pane(840, 176, 48, 48, { lit: true }) + ladder(760, e[1], 420, wood) + block(626, e[1] - 4, 300, 18, 8, wood) + shadows(f, c, b) +
      scattered(26, { y: 410, w, h: 190 }, (x, y, near, i) =>
        icon(i % 2 ? 'maple-leaf' : 'fallen-leaf', x, y, 26 * near, { turn: i * 70, flat: true, see: 0.8 })) +
      mushroom(130, 460, 1.8) + mushroom(180, 472, 1.1),
  }),
  k: () => ({                                      // the land of sweets
    strip: strips.rosy, room: 84,
    stickers: { f: [580, 362, 170, gingerbread(), 'dance'], c: [602, 115, 110, cloudy('#ffb9dc'), hover],
      g: [154, 358, 165, thingCalled('cupcake', 0, -6, 0.9), jiggle],
      d: [433, 336, 200, iceCream(), rock], b: [752, 289, 200, lollipop(), rock],
      h: [875, 372, 100, thingCalled('custard', 0, 10, 0.8), jiggle],
      e: [285, 215, 115, alive(solid('M0 70Q-70 20 -62 -30Q-50 -60 0 -54Q50 -60 62 -30Q70 20 0 70Z', red,
        rows([[-40, 16], [40, 16], [-16, 42], [16, 42]], (x, y) => oval(x, y, 3, 5, '#fff3b0'))) + place(blossom(34, green, 5), 0, -58),
        { face: { at: [0, -8], size: 0.8 } }), 'hop'] },
    back: ({ f, g, d, b, h: pudding, e }) => air(['#c4e8ff', '#ffe6f3', '#fff3dc'], [110, 90, 0.7], [850, 120, 0.7]) +
      land(290, ['#e6dcff', '#d6c8fa'], 26) +
      house(930, 300, 0.85, { walls: '#e3ad74', tiles: '#fff0f6', paint: pink }) + candyCane(30, 350, 1.1) + candyCane(620, 310, 0.6) +
      land(352, ['#c9f5dc', '#9fe3c4']) +
      rows([[110, 326, 64], [76, e[1] - 4, 60]], (half, y, tall) =>
        solid(slab(e[0] - half, y, e[0] + half, y + tall, 14), '#f7cf94', box(e[0] - half, y, half * 2, 16, 0, white),
          several(7, i => disc(e[0] - 96 + i * 32, y + 14, 16, white)), box(e[0] - half, y + 42, half * 2, 7, 0, '#ffb3c7'))) +
      scattered(50, { y: 400, w, h: 200 }, (x, y, _, i) =>
        place(box(-7, -2.5, 14, 5, 3, lighter(bright[i % 6], 0.3)), x, y, { turn: i * 50 })) + shadows(f, g, d, b, pudding) +
      corners((x, y) => icon('doughnut', x, y - 30, 110)),
  }),
  l: () => ({                                      // the race
    strip: strips.rosy,
    stickers: { c: [190, 132, 125, vehicle('oskel'), hover], d: [850, 204, 115, vehicle('lumio'), 'drive'],
      b: [507, 385, 125, vehicle('lirra'), 'drive'],
      h: [745, 368, 110, vehicle('pelmo', red), 'drive'], f: [610, 177, 115, vehicle('kelpo'), 'drive'],
      e: [236, 365, 145, vehicle('quesh'), 'drive'],
      g: [396, 107, 170, alive(airBalloon(0, 0, 1, [blue, white]), { face: { at: [0, -156] } }), hover] },
    back: ({ b, h: leader, e }) => air(skies.day, [740, 70, 0.6], [50, 60, 0.5]) + mountain(120, 310, 0.9) + land(292, greens.far, 10) +
      rows([[500, 250], [730, 256], [960, 284]], (x, y) => block(x - 14, y, 28, 350 - y, 6, '#e6dcf5')) +
      rows([[10, '#e6dcf5', 40], [0, '#b9bde0', 30]], (dy, colour, width) =>
        stroke(`M250 ${346 + dy}C400 ${340 + dy} 420 ${228 + dy} 600 ${232 + dy}S900 ${262 + dy} 1040 ${290 + dy}`, colour, width)) +
      land(340, greens.near, 2) + box(0, 366, w, 122, 0, down('#bcc0dc', '#a5a9cf')) +
      rows([358, 484], y => several(26, i => box(i * 40, y, 40, 11, 0, i % 2 ? white : '#ff8f8f'))) +
      several(8, i => box(i * 120, 458, 60, 6, 3, white, { see: 0.7 })) + chequers(900, 369, 2, 5, 23) + rod('M960 362V290', white, 6) +
      chequers(962, 288, 4, 3, 12) +
      rows([b, leader, e], (x, y) => shadow(x, y - 4, 86)) + lawn(12, { y: 520, w, h: 80 }),
  }),
  m: () => ({                                      // the sunken treasure
    strip: strips.watery,
    stickers: { c: [129, 314, 140, octopus(), rock], g: [911, 170, 125, jellyfish(), hover], d: [684, 134, 160, submarine(), swim],
      h: [724, 352, 120, starry(orange), jiggle], e: [444, 244, 105, fish('#ff9a5c'), swim], b: [260, 132, 110, turtle(), hover],
      f: [377, 398, 105, crab(), creep] },
    back: ({ c, f }) => sky(w, 460, ['#8fe6f5', '#5cc4e8', '#4aa8dc']) +
      rows([80, 420, 760], x => shape(`M${x} 0h80l130 420h-160Z`, white, { see: 0.1 })) +
      place(rod('M0 -60V-250M-60 -200H60', '#6ab4dc', 11) + shape('M-170 -110Q0 -60 180 -120Q160 20 0 20T-170 -110Z', '#6ab4dc') +
        rows([-90, -20, 50], x => disc(x, -50, 13, '#8fd6f0')), 560, 410, { turn: 12 }) +
      land(410, sand, 8) + weed(30, 440, '#5cd0a0') + weed(990, 440, '#7fd88a') + stone(c[0], 438, 2.1, '#b4a8dc') +
      coral(240, 440, '#ffa8c4', 0.8) + stone(724, 444, 1.8, '#b4a8dc') + shadows(f) +
      place(shadow(0, 0, 80) + solid(slab(-64, -124, 64, -56, 30, 4), '#b0733f') + disc(0, -64, 90, glow('#fff6c4')) +
        several(9, i => bead(i * 13 - 52, -62 - i * 7 % 16, 13, yellow)) +
        solid(slab(-68, -60, 68, 0, 8), '#d18f56', both(side => box(side * 44 - 7, -62, 14, 64, 0, yellow))) + bead(0, -38, 10, yellow),
        880, 476) + icon('anchor', 560, 446, 76, { turn: 20 }) +
      scattered(20, { y: 20, w, h: 320 }, (x, y, near) => disc(x, y, 8 * near, 'none', { line: white, width: 2.5, see: 0.5 })),
  }),
  n: () => ({                                      // the toy shop
    strip: strips.dusky,
    stickers: { d: [452, 214, 135, jackInTheBox(), 'dance'], f: [672, 120, 115, spinningTop(), rock],
      h: [237, 112, 125, thingCalled('teddy-bear'), jiggle],
      c: [823, 87, 95, duckling(), rock], g: [580, 382, 160, vehicle('tiru'), 'drive'], e: [846, 298, 200, friend('nemt'), 'dance'],
      b: [260, 327, 190, friend('dino'), 'cheer'] },
    back: ({ d, f, h: teddy, c, g, e, b }) => walls(w, h, 350, '#d6f0ec', { paper: 'dots' }) + bunting([0, 4], [620, 4], 20) +
      shelf(teddy[0] - 50, teddy[1] - 4, { w: 300, on: present(-96, 0, blue, 0.9) }) +
      shelf(f[0] - 30, f[1] - 2, { w: 210, on: books(-66, 0, { size: 0.9 }) }) + shelf(c[0] + 10, c[1] - 2, { w: 150 }) +
      rug(560, 460, { w: 820, colour: '#fff0b8' }) + stagecraft.dresser(d[0], d[1] + 97, '#ffb3c7', 170) +
      place(bricks(0, 0), 90, 420, { size: 0.8 }) +
      present(970, 400, pink, 1.2) + present(974, 330, yellow, 0.8) + beachBall(410, 478, green, 28) + shadows(e, b) +
      shadow(g[0], g[1] - 4, 100),
  }),
  o: () => ({                                      // the harbour
    strip: strips.watery,
    stickers: { e: [651, 282, 190, steamer(), rock], h: [133, 309, 185, friend('hulm'), 'wave'], g: [477, 429, 90, duckling(), swim],
      d: [524, 82, 100, cloudy(white), hover],
      b: [906, 391, 140, thingCalled('dolphin'), 'hop'], c: [353, 121, 100, bird('#8fd0ff'), hover], f: [840, 131, 150, sunny(), shine] },
    back: ({ e, h: sailor, g, b }) => sky(w, 280, skies.morning) +
      several(4, i => townHouse(30 + i * 78, 262, 0.6, { colour: lighter(bright[i], 0.55), floors: 2 + i % 2 })) +
      box(0, 256, w, 358, 0, down('#8fdcf7', '#45a8e8')) + block(-10, 252, 340, 22, 8, '#dcd6ec') + stone(970, 284, 1.7) +
      lighthouse(970, 250, 0.8) + sailboat(430, 284, 0.55) + glints(290) +
      rows([30, 130, 230, 310], x => rod(`M${x} ${sailor[1]}v66`, bark, 18) + oval(x, sailor[1] + 74, 24, 5, white, { see: 0.5 })) +
      block(-10, sailor[1] - 14, 346, 34, 10, wood) +
      stroke(several(8, i => `M${i * 42 + 16} ${sailor[1] - 11}v24`), shade(wood, 0.3), 2.5) +
      block(290, sailor[1] - 48, 26, 42, 10, bark) + icon('ring-buoy', 232, sailor[1] + 14, 62) +
      stroke(`M306 ${sailor[1] - 32}Q430 400 530 322`, '#fff3dc', 4) + rings(g, b) + oval(e[0], e[1] - 4, 150, 13, white, { see: 0.45 }),
  }),
  p: () => ({                                      // up in the mountains
    strip: strips.leafy, room: 84,
    stickers: { c: [924, 363, 140, friend('rabbit'), 'hop'], g: [193, 282, 185, beasts.horse, 'dance'], b: [519, 120, 135, cableCar(), rock],
      d: [789, 231, 150, beasts.goat, 'hop'], e: [387, 283, 140, beasts.sheep, 'cheer'], f: [606, 370, 185, beasts.cow, 'dance'] },
    back: ({ c, g, d, e, f }) => air(skies.day, [300, 130, 0.5]) + mountain(130, 290, 1.4) + mountain(640, 290, 1) +
      mountain(930, 290, 1.6) + stroke('M0 92L1024 22', '#7d769c', 4) +
      land(284, greens.far, 12) + rows([20, 70, 520, 570], x => fir(x, 310, 0.9)) + house(970, 316, 0.55, { walls: '#f0c896' }) +
      land(330, greens.near) + crag(...d, 150, 390) +
      lawn(26, { y: 380, w, h: 220 }) + shadows(c, g, e, f) + fence(0, 490, 12, 1.2, '#f0cfa0') + icon('bucket', 460, 450, 50) +
      rows([350, 760, 820], (x, i) => flower(x, 484 - i * 6, 1.1, '#bfd0ff')),
  }),
  q: () => ({                                      // the swimming pool
    strip: strips.sunny,
    stickers: { f: [594, 407, 150, swimmer('pig', blue), rock], g: [807, 185, 150, friend('monkey'), 'cheer'],
      b: [86, 248, 160, friend('hulm'), 'wave'],
      d: [603, 70, 120, sunny(), shine], c: [394, 222, 155, friend('frog'), 'hop'], e: [881, 368, 165, swimmer('mirel', orange), rock] },
    back: ({ f, g, b, c, e }) => air(skies.day, [230, 70, 0.7], [910, 100, 0.5]) + palm(980, 320, 2.1) +
      several(9, i => bush(i * 128, 312, 1.5, { leaves: '#93d9a0' })) +
      box(0, 304, w, 310, 0, down('#fff3e0', '#ffe0c2')) + parasol(560, 336, pink, 0.66) +
      box(180, 352, 880, 230, 60, down('#8fe6fa', '#4fbcf0'), { line: white, width: 16 }) +
      scattered(14, { x: 220, y: 380, w: 760, h: 180 }, (x, y) => stroke(`M${x} ${y}q10 7 20 0t20 0`, white, 3, 0.5)) +
      platform(...b, 430, red, 110) +
      ladder(240, c[1], 346, '#a9b4dc') + block(206, c[1] - 4, 250, 16, 8, yellow) + platform(...g, 342, violet) +
      chute(g[0] - 56, g[1] + 12, 640, 376, green) +
      rings(f, e) + icon('volleyball', 380, 440, 60) + icon('thong-sandal', 90, 474, 48),
  }),
  r: () => ({                                      // the night of the lanterns
    strip: strips.dusky,
    stickers: { d: [947, 332, 150, friend('panda'), 'cheer'], g: [269, 87, 125, moony(), hover], e: [460, 452, 80, fish(orange), swim],
      c: [842, 415, 110, friend('frog'), 'hop'], h: [304, 335, 185, withLantern('mirel', red), 'dance'],
      b: [115, 386, 150, beasts.tiger, 'hop'],
      f: [574, 204, 165, withLantern('sisel', orange), 'wave'] },
    back: ({ d, c, h: carrier, b, f }) => sky(w, 380, ['#3d3f8f', '#6c62b8', '#d69cc4']) + stars(w, 220) +
      disc(269, 87, 130, glow('#fff6c4'), { see: 0.4 }) +
      rows([20, 84, 140, 800, 868, 930, 1000], (x, i) => bamboo(x, i % 2 ? '#5c9ca8' : '#62b0a0')) + land(340, ['#6fb4a8', '#4a8c9c']) +
      shape('M540 338Q500 400 400 430Q320 520 420 620H900Q990 500 900 446Q680 420 610 338Z', down('#8fb0f0', '#5c84dc'),
        { line: '#b4d0fa', width: 4 }) + bridge(f[0] - 10, f[1], '#f0707f') +
      stroke('M400 -4Q660 110 930 40', '#ffe9a8', 3) + rows([[470, 22], [590, 52], [710, 62], [830, 56]], (x, y, i) =>
        disc(x, y + 22, 52, glow('#ffe9a8'), { see: 0.6 }) +
        place(lantern([pink, yellow, red, orange][i]), x, y, { size: 0.7 })) + lilyPad(c[0], c[1] - 4, 3) + lilyPad(660, 460, 1.6) +
        icon('lotus', 660, 442, 46) + shadows(d, b, [carrier[0] - 26, carrier[1]]) +
      scattered(12, { y: 250, w, h: 320 }, (x, y) => disc(x, y, 12, glow('#fff6a0'))),
  }),
  s: () => ({                                      // among the planets
    strip: strips.dusky,
    stickers: { d: [787, 373, 190, sunny(), shine], g: [607, 427, 100, starry(pink), jiggle],
      c: [740, 150, 135, planet('#7fd0ff', rows([[-62, -40], [56, 36], [-30, 66], [40, -68]], (x, y) => oval(x, y, 32, 24, green))), rock],
      h: [359, 399, 145, planet('#ffb877', stroke('M-80 -56H80', '#ffdcb0', 14), violet), hover],
      b: [471, 124, 150, thingCalled('rocket'), hover], f: [571, 229, 95, crescent(), hover],
      e: [305, 219, 130, thingCalled('flying-saucer'), hover] },
    back: () => sky(w, h, ['#2f3080', '#5548a8', '#8a62bc']) + disc(140, 330, 280, glow('#e68fd8'), { see: 0.35 }) +
      disc(787, 373, 240, glow('#ffe9a8'), { see: 0.4 }) + stars(w, h, 90) +
      rows([188, 430, 660], r => oval(787, 373, r, r * 0.62, 'none', { line: white, width: 3, see: 0.2 })) +
      icon('comet', 110, 90, 90, { flip: true }) + icon('satellite', 950, 170, 70) +
      solid(egg(40, 520, 180, 170), '#c4a8f0', rows([[60, 400, 24], [140, 470, 18], [30, 480, 30]], (x, y, r) =>
        oval(x, y, r, r * 0.7, '#a98ce0'))) + pennant(90, 362, yellow) +
      rows([[190, 110], [920, 280], [500, 330]], (x, y) => twinkle(x, y, 15, '#fff3b0')),
  }),
}
