// The jigsaw's nineteen pictures, 546 points square, each from the back to the front. Every ninth has something of its own.
import {
  airBalloon, arch, block, books, bunting, bush, cloud, disc, doorway, down, fence, fir, friend, glow, hill, holding, house, icon, lamp,
  lilyPad, moon, mountain, move, mushroom, oval, place, rainbow, reeds, rod, rows, rug, shape, shelf, skies, sky, solid, spin, stagecraft,
  stars, streetLamp, stroke, tinted, tree, tulip, walls, white,
} from '../../../kit.mjs'
import {
  alien, archWindow, astride, astronaut, banner, bat, broom, bubbles, carpet, cartwheel, cauldron, coach, coachDoor, coronet, craters,
  crystals, dome, dragon, fairy, flask, flutter, fountain, ghost, knight, mint, plum, pointedHat, pumpkin, rampart, saucer, spider,
  telescope, throne, topHat, tower, treasure, wand, wearing,
} from './puzzles.parts.mjs'
import { actor, onGround, side } from './puzzles.tableau.mjs'
import {
  balloons, blue, castle, green, orange, pennant, pink, present, prop, red, rocket, toadstool, violet, waves, yellow,
} from './search.parts.mjs'
import {
  bird, butterfly, cloudy, duckling, fish, hover, jiggle, lantern, moony, owl, planet, rock, shine, snail, starry, sunny, swim,
} from './stickers.figures.mjs'

const { glitter, laidTable, notes } = stagecraft
export const grass = ['#a2df66', '#6cc24e'], nightGrass = ['#6fb894', '#3f8a7c']
export const dusk = ['#6a55b8', '#d985b8', '#ffc48f'], deep = ['#2b2c6e', '#5646a8']
export const air = colours => sky(side, side, colours)
export const starlit = (colours, seed) => air(colours) + stars(side, 400, 26, seed)
export const land = (y, colours = grass, from = 0) => hill(side, side, y, colours, { swing: 14, waves: 0.8, from })
export const hall = (colour, paper, ground) => walls(side, side, 390, colour, { paper, ground })
export const afloat = (name, x, y, size, turn) => actor(icon(name, 0, 0, size, { turn }), x, y, 1, hover)
const cobbles = rows([[40, 526], [150, 532], [236, 516], [330, 530], [356, 492], [520, 528]], (x, y) => oval(x, y, 20, 7, '#cfa890'))
const rolling = move(3, { all: spin(1) })
export const lit = (x, y, r, colour = '#fff0a8') => disc(x, y, r, glow(colour), { see: 0.6 })
const ringed = () => planet(orange, stroke('M-80 -50H80', '#ffd08a', 14), '#ffe9b8')
const earth = () => planet(blue, rows([[-48, -48, 30], [56, 26, 30], [-30, 62, 26]], (x, y, r) => disc(x, y, r, '#7fd86a')))

export const pictures = {
  // A princess at her gate
  castle_1: () => [
    air(skies.day), land(370), tower(273, 400, 110, 290, pink), rampart(90, 456, 250, 400), tower(84, 404, 88, 170, violet),
    tower(462, 404, 88, 170, mint), place(doorway(96, 116), 273, 400), bunting([130, 256], [416, 256], 8),
    shape('M228 398H318L380 546H166Z', down('#ffe9bd', '#f5cf94')),
    bush(40, 420, 1.1, { dots: white }), tulip(508, 530, 2), actor(sunny(), 84, 84, 0.72, shine), actor(bird(red), 462, 72, 0.7, hover),
    onGround(wearing('mirel', coronet), 273, 524, 0.82, 'wave'), onGround(knight('dabu', blue), 84, 526, 0.66, 'stand'),
    onGround(friend('chick'), 430, 520, 0.5, 'hop'),
  ],
  // The lion holds court
  castle_2: () => [
    hall('#d9c9fa', 'bricks'), archWindow(88, 186, skies.day, icon('sun', 0, -72, 70)), banner(462, 30, blue, icon('fleur-de-lis', 0, 0, 54)),
    bunting([170, 6], [390, 6], 34), shape('M180 400H366L420 546H126Z', down(red, '#ff8f9c'), { line: yellow, width: 7 }), throne(273, 420),
    prop('trophy', 273, 540, 84), treasure(462, 528), rod('M470 400V290M436 262q0 34 34 34t34 -34', yellow, 9), oval(470, 402, 28, 8, yellow),
    lit(470, 230, 70), rows([436, 504], x => icon('candle', x, 236, 64)), onGround(wearing('lion', coronet), 273, 424, 0.92, 'wave'),
    onGround(friend('fennic'), 78, 486, 0.72, 'dance'), prop('drum', 96, 540, 90),
    actor(tinted(notes(0, 0), '#ff8fd0'), 64, 262, 0.9, hover),
  ],
  // A dragon comes to visit
  castle_3: () => [
    air(skies.evening), mountain(300, 420, 1.5, '#c4a8ec'), land(420), tower(100, 480, 130, 330, red), cloud(290, 60, 0.7),
    place(arch(84, 110, down(plum, '#c99be0'), { line: white, width: 7 }), 100, 350),
    actor(wearing('sisel', coronet), 100, 366, 0.46, 'wave'),
    block(44, 342, 112, 40, 10, pink), place(doorway(56, 74), 100, 478), bush(40, 520, 1.1, { dots: pink }), airBalloon(466, 176, 0.68),
    onGround(holding(dragon(), tulip(0, 20, 2.4), { hand: 'L' }), 350, 500, 1.14, 'wave'), mushroom(500, 526, 1.8),
    actor(snail(violet), 210, 506, 0.42, jiggle),
  ],
  // Off to the ball
  castle_4: () => [
    starlit(skies.night, 3), moon(84, 88, 54), land(300, ['#8f9fe0', '#6f86c9']), castle(430, 322, 0.58, '#ffe9f4', pink),
    land(400, nightGrass, 2),
    land(458, ['#f5dcc0', '#dcb8a0']), cobbles, streetLamp(48, 450, 1.5, { lit: true }), afloat('sparkles', 456, 64, 84),
    place(coach, 190, 500), actor(wearing('mirel', coronet), 190, 446, 0.6, 'wave'), place(coachDoor, 190, 500),
    rod('M296 456L380 440', yellow, 8),
    actor(cartwheel, 112, 464, 1, rolling), actor(cartwheel, 268, 464, 1, rolling),
    onGround(wearing('hulm', coronet), 440, 512, 0.78, 'walk'), actor(starry(), 270, 100, 0.68, rock),
  ],
  // The frog prince's fountain
  castle_5: () => [
    air(skies.morning), rainbow(273, 300, 250), tower(70, 360, 86, 220, blue), rampart(110, 560, 270, 370), land(360),
    tree(486, 390, 2.1, '#ffb3d1'),
    fountain(273, 500), actor(wearing('gavi', coronet), 273, 368, 0.72, 'hop'), actor(butterfly(), 462, 84, 0.68, hover),
    actor(cloudy(white), 270, 70, 0.7, hover), actor(duckling(), 76, 480, 0.75, rock), bush(476, 530, 1.3), icon('rose', 476, 448, 96),
  ],
  // Knights on the moat
  castle_6: () => [
    air(skies.day), actor(knight('fennic', red), 262, 240, 0.72, 'cheer'), rampart(60, 490, 226, 400), tower(66, 400, 104, 260, green),
    tower(480, 400, 104, 230, orange), place(doorway(110, 116), 273, 396), banner(160, 250, red, icon('crown', 0, 0, 50)), waves(392),
    reeds(26, 540, 1.8), lilyPad(130, 520, 1.6), actor(bird(yellow), 410, 52, 0.5, hover),
    actor(knight('wobin', blue), 290, 506, 0.68, 'wave'),
    solid('M190 466Q290 490 400 462Q380 530 340 530H240Q204 520 190 466Z', '#d18f56', stroke('M190 496H400', yellow, 8)),
    actor(fish(orange), 466, 478, 0.55, swim), actor(duckling(), 100, 444, 0.6, rock),
  ],

  // The pumpkin patch
  halloween_1: () => [
    starlit(dusk, 4), land(340, ['#9a86d0', '#7a6ab8']), house(460, 350, 0.72, { tiles: plum, lit: true }), tree(76, 380, 2, orange),
    fence(150, 380, 6, 1.1), land(390, nightGrass, 2), actor(moony(), 452, 88, 0.85, shine), actor(bat(), 100, 84, 0.8, hover),
    actor(ghost(), 276, 96, 0.8, hover), onGround(pumpkin(), 273, 524, 1.3, jiggle),
    actor(wearing('wobin', pointedHat(violet)), 273, 392, 0.72, 'wave'),
    onGround(pumpkin(yellow), 84, 512, 0.8, 'hop'), onGround(friend('cat'), 464, 528, 0.62, 'stand'),
  ],
  // A ride on the broom
  halloween_2: () => [
    starlit(skies.night, 5), lit(280, 220, 230), disc(280, 220, 150, '#fff0b0'), land(480, nightGrass), house(90, 526, 0.8, { lit: true }),
    fir(230, 530, 1.1), fir(300, 540, 1.4), tower(460, 546, 84, 130, orange), cloud(470, 290, 0.75, '#c9bff5'),
    actor(astride('sisel', pointedHat(plum), broom), 262, 356, 0.95, hover), rod('M-10 158Q70 146 136 164', '#b9835a', 16),
    actor(owl(), 72, 92, 0.78, jiggle), actor(bat(pink), 456, 76, 0.75, hover),
    actor(starry(), 62, 256, 0.5, rock),
  ],
  // Trick or treat
  halloween_3: () => [
    starlit(dusk, 6), land(400, nightGrass), house(273, 424, 1.9, { walls: '#ffd9a8', tiles: violet, paint: red, lit: true }),
    actor(moony(), 72, 76, 0.66, shine), actor(bat(blue), 466, 64, 0.66, hover), actor(ghost('#e2fff2'), 478, 250, 0.72, hover),
    rod('M40 440V200H86', plum, 8), lit(84, 240, 70), actor(lantern(orange), 84, 202, 1.1, rock),
    onGround(holding(wearing('dabu', pointedHat(blue)), icon('lollipop', 4, -34, 90, { turn: 40 })), 110, 534, 0.7, 'wave'),
    onGround(dragon(), 436, 534, 0.66, 'hop'), rows([[250, 444], [298, 446]], (x, y, i) => icon('candy', x, y, 60, { turn: i * 70 })),
    onGround(pumpkin(), 273, 536, 0.7, jiggle),
  ],
  // What's in the pot?
  halloween_4: () => [
    hall('#b9a8ec', 'bricks', '#d9a87e'), archWindow(273, 176, skies.night, moon(0, -74, 32)), shelf(88, 140, { w: 150 }),
    flask(52, 132, pink),
    flask(120, 132, blue, 1.2), shelf(88, 290, { w: 150 }), books(88, 282, { size: 1.4 }), rug(273, 496, { colour: '#ffc98a' }),
    actor(spider(), 466, 130, 0.98, rock), onGround(holding(wearing('gavi', pointedHat(plum)), wand, { hand: 'L' }), 448, 500, 0.86, 'wave'),
    cauldron(256, 510, mint), actor(bubbles(mint), 256, 350, 1.3, hover), onGround(pumpkin(), 78, 526, 0.76, jiggle),
  ],
  // The ghosts' party
  halloween_5: () => [
    hall('#7f74cc', 'stripes', '#c9a0c4'), bunting([0, 10], [side, 10], 30, 1.3), lit(273, 140, 110),
    lamp(273, 0, { cord: 100, colour: orange }),
    balloons([470, 400], [440, 110], [504, 126]), laidTable(273, 250, orange, 400), prop('birthday-cake', 273, 404, 130),
    actor(bat(), 92, 116, 0.75, hover), actor(ghost(), 92, 282, 1, hover), actor(ghost('#ffd9ec'), 456, 290, 0.95, rock),
    present(84, 526, green, 1.35),
    onGround(pumpkin(), 460, 530, 0.85, 'hop'), prop('candy', 240, 536, 60), prop('doughnut', 310, 538, 60),
  ],

  // Out of the hat
  magic_1: () => [
    hall('#8fc4f5', 'dots'), lit(273, 300, 260, white), rows([-1, 1], way => place(solid('M0 0H110Q100 170 30 260Q50 330 44 400H0Z', red,
      stroke('M40 0Q44 150 14 250M76 0Q70 150 22 254', '#e8505f', 5)) + rod('M0 260H34', yellow, 12),
      way < 0 ? 0 : side, 0, { flip: way > 0 })),
    onGround(holding(friend('kukku'), wand), 150, 480, 1.05, 'wave'), laidTable(410, 170, violet, 410),
    actor(friend('rabbit'), 410, 384, 0.66, 'hop'),
    topHat(410, 412), actor(bird(mint), 270, 84, 0.85, hover), actor(starry(), 430, 96, 0.6, rock), afloat('joker', 100, 90, 84, -16),
    prop('game-die', 274, 532, 70), prop('bouquet', 52, 538, 84),
  ],
  // The flying carpet
  magic_2: () => [
    starlit(['#5a55c0', '#e890c0', '#ffd9a0'], 7), moon(456, 84, 52), land(490, ['#ffdc9a', '#f5bd6e']), dome(60, 450, 46, mint),
    dome(150, 490, 34, pink),
    dome(280, 486, 46, yellow), prop('palm-tree', 400, 540, 130), prop('camel', 484, 538, 104),
    actor(cloudy('#ffe6f2'), 100, 80, 0.8, hover),
    actor(astride('lion', coronet, carpet), 262, 344, 1.02, hover), actor(bird(blue), 474, 216, 0.62, hover),
    actor(starry(), 66, 222, 0.5, rock),
  ],
  // The fairy's glade
  magic_3: () => [
    air(['#8fe0e8', '#e6fbd9']), rainbow(330, 300, 230, 0.2), land(370), tree(70, 400, 2.3, '#ffb3d1'), toadstool(440, 440, 0.76),
    crystals(80, 520, blue, 1.15), oval(273, 492, 90, 30, '#8fdcff', { line: '#e6f8ff' }), actor(duckling(), 273, 466, 0.6, rock),
    actor(fairy('mirel'), 256, 372, 0.9, hover), actor(butterfly(), 462, 84, 0.7, hover), actor(glitter(0, 0), 280, 70, 1.1, flutter),
    actor(owl(), 70, 134, 0.7, jiggle), actor(snail(pink), 462, 496, 0.62, jiggle),
  ],
  // The wizard's lesson
  magic_4: () => [
    hall('#a8e0d4', 'stripes'), archWindow(456, 180, skies.evening, moon(0, -74, 32)), rug(273, 490, { colour: '#c9b8fa' }),
    laidTable(456, 150, blue, 350), lit(456, 290, 90, '#f0d4ff'), prop('crystal-ball', 456, 352, 112), flask(470, 534, red, 1.1),
    crystals(80, 526, pink),
    afloat('open-book', 88, 90, 120, -12), afloat('teapot', 84, 270, 112, 14), afloat('old-key', 250, 60, 80),
    onGround(holding(wearing('panda', pointedHat(violet)), wand), 250, 500, 1.14, 'wave'),
  ],

  // Lift-off
  space_1: () => [
    starlit(['#2b2c6e', '#6a6ad0', '#a5e1ff'], 8), land(470), rows([200, 350, 273], (x, i) => cloud(x, 480 + i * 12, 0.9)),
    actor(icon('fire', 0, 26, 120, { turn: 180 }) + rocket(0, 20, 1.14, { flies: true }) + icon('rabbit-face', 0, -186, 56), 273, 384, 1, hover),
    actor(ringed(), 96, 90, 0.7, rock), actor(moony(), 460, 84, 0.72, shine), actor(saucer(mint, pink), 84, 260, 0.62, hover),
    actor(starry(pink), 464, 250, 0.6, rock),
    onGround(friend('nemt'), 76, 532, 0.62, 'wave'), onGround(friend('dabu'), 468, 532, 0.64, 'cheer'),
  ],
  // A walk on the moon
  space_2: () => [
    starlit(deep, 9), land(370, ['#fff0b8', '#f0cf84']), craters('#f7dc98', [80, 500, 54], [330, 520, 34], [390, 400, 30]),
    rocket(84, 400, 0.64),
    place(pennant(0, 0, red), 440, 390, { size: 1.6 }), actor(earth(), 452, 92, 0.92, rock), afloat('comet', 88, 80, 110),
    actor(starry(), 272, 76, 0.58, rock),
    onGround(astronaut('dabu'), 266, 480, 1, 'hop'), onGround(alien(), 456, 530, 0.8, 'wave'), actor(alien(pink), 80, 504, 0.55, 'hop'),
  ],
  // Visitors
  space_3: () => [
    starlit(['#3a2a78', '#a85fb8'], 10), land(410, ['#8fe8d4', '#4fbfb4']), craters('#6fd4c4', [180, 520, 36], [370, 440, 26]),
    shape('M226 200H320L380 490Q273 520 166 490Z', '#fff6b8', { see: 0.45 }), crystals(474, 430, pink, 1.7), mushroom(80, 420, 4.4, violet),
    actor(saucer(red, '#9be86a'), 273, 150, 1.25, hover), actor(astronaut('wobin'), 273, 456, 0.82, 'dangle'),
    actor(ringed(), 84, 76, 0.6, rock),
    actor(planet(mint, ''), 472, 72, 0.62, shine), onGround(alien(orange), 82, 532, 0.72, 'cheer'),
    onGround(alien(blue), 456, 534, 0.66, 'wave'),
  ],
  // All the planets
  space_4: () => [
    air(deep), stars(side, side, 44, 11), rows([150, 250], r => disc(273, 273, r, 'none', { line: white, width: 3, see: 0.3 })),
    disc(273, 700, 230, down('#c9b0fa', violet)), telescope(300, 530), actor(sunny(), 273, 250, 1, shine), actor(earth(), 462, 280, 0.72, rock),
    actor(ringed(), 440, 100, 0.8, rock), actor(saucer(blue, pink), 92, 280, 0.72, hover), actor(planet(red, ''), 88, 92, 0.85, shine),
    afloat('rocket', 268, 66, 104), actor(astronaut('fennic'), 96, 532, 0.62, 'wave'), actor(starry(), 462, 462, 0.68, rock),
  ],
}
