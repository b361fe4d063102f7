// The sliding puzzle's nineteen pictures, 546 points square, each from the back to the front. Tiles are told apart at a glance:
// every ninth holds one thing, in its middle.
import {
  airBalloon, bunting, bush, cloud, fence, fir, friend, holding, house, icon, moon, mushroom, rainbow, rug, shelf, skies, stars,
  tree, tulip, white,
} from '../../../kit.mjs'
import { afloat, air, dusk, grass, hall, land, lit, nightGrass, starlit } from './jigsaw.pictures.mjs'
import {
  alien, archWindow, astronaut, banner, bat, cauldron, coronet, craters, crystals, flask, fountain, ghost, knight, mint, plum,
  pointedHat, pumpkin, saucer, spider, telescope, topHat, tower, treasure, wand, wearing,
} from './puzzles.parts.mjs'
import { actor, onGround, side } from './puzzles.tableau.mjs'
import { blue, castle, green, orange, pink, present, prop, red, rocket, toadstool, violet, yellow } from './search.parts.mjs'
import {
  bird, butterfly, cloudy, duckling, fish, hover, jiggle, lantern, moony, owl, planet, rock, shine, snail, starry, sunny, swim,
  turtle,
} from './stickers.figures.mjs'

const [left, middle, right] = [91, 273, 455], [top, low] = [91, 530]
const shelves = (...heights) => heights.map(y => shelf(middle, y, { w: 500 }))
/** Three things in a row, standing at that height. */
const trio = (y, size, ...names) => names.map((name, i) => prop(name, [left, middle, right][i], y, size))

export const pictures = {
  // Tea in the castle's garden
  castle_1: () => [
    air(skies.day), cloud(middle, 70, 0.8), land(200), castle(middle, 214, 0.6, '#ffe9f4', violet), land(350, grass, 2),
    actor(sunny(), left, top, 0.8, shine), actor(bird(red), right, top, 0.85, hover), tree(left, 366, 1.9, '#ffb3d1'),
    prop('birthday-cake', middle, 362, 124), onGround(wearing('panda', coronet), right, 366, 0.62, 'wave'),
    prop('teapot', left, low, 124), onGround(friend('rabbit'), middle, low, 0.6, 'hop'), bush(right, low, 1.5, { dots: red }),
  ],
  // The royal kitchen
  castle_2: () => [
    hall('#ffd9b0', 'dots'), shelves(170, 350), trio(164, 124, 'teapot', 'honey-pot', 'cheese-wedge'),
    trio(344, 124, 'shortcake', 'pot-of-food', 'pie'),
    prop('red-apple', left, low, 124), onGround(wearing('dabu', coronet), middle, low, 0.6, 'cheer'), prop('bread', right, low, 130),
  ],
  // Three towers, and who lives there
  castle_3: () => [
    air(skies.evening), land(480), tower(left, 520, 130, 350, red), tower(middle, 520, 130, 350, blue), tower(right, 520, 130, 350, yellow),
    actor(friend('cat'), left, 356, 0.5, 'wave'), actor(owl(), middle, 284, 0.8, jiggle), actor(wearing('sisel', coronet), right, 356, 0.5, 'wave'),
    tulip(left, low, 3.2), onGround(friend('chick'), middle, low, 0.62, 'hop'), mushroom(right, low, 4),
  ],
  // The night watch
  castle_4: () => [
    starlit(skies.night, 12), land(360, nightGrass), actor(moony(), left, top, 0.85, shine), actor(bat(), middle, top, 0.85, hover),
    actor(starry(), right, top, 0.75, rock), fir(left, 366, 1.9), castle(middle, 366, 0.66, '#ffe9f4', pink), tower(right, 366, 90, 120, orange),
    actor(lantern(orange), left, 424, 1.3, rock), onGround(knight('hulm', blue), middle, low, 0.6, 'walk'),
    onGround(friend('dog'), right, low, 0.6, 'wave'),
  ],
  // A feast of knights
  castle_5: () => [
    air(skies.morning), bunting([0, 14], [side, 14], 30, 1.2), land(330), banner(left, 40, red, icon('crown', 0, 0, 54)),
    banner(middle, 40, yellow, icon('rose', 0, 0, 54)), banner(right, 40, blue, icon('star', 0, 0, 54)),
    onGround(knight('gavi', red), left, 360, 0.58, 'cheer'), fountain(middle, 362), onGround(knight('fennic', blue), right, 360, 0.58, 'cheer'),
    prop('drum', left, low, 124), prop('trophy', middle, low, 130), treasure(right, low),
  ],
  // The king's treasure
  castle_6: () => [
    hall('#c9b8fa', 'bricks'), shelves(170), trio(164, 120, 'crown', 'gem-stone', 'ring'), archWindow(left, 350, skies.day, icon('sun', 0, -72, 70)),
    onGround(wearing('lion', coronet), middle, 366, 0.6, 'wave'), archWindow(right, 350, skies.night, moon(0, -74, 32)),
    treasure(left, low), prop('old-key', middle, low, 120), prop('trophy', right, low, 130),
  ],

  // Sweets for everybody
  halloween_1: () => [
    hall('#ffc98a', 'stripes'), shelves(170, 350), trio(164, 124, 'lollipop', 'candy', 'doughnut'), trio(344, 124, 'cupcake', 'chocolate-bar', 'cookie'),
    onGround(pumpkin(), left, low, 1.05, jiggle), onGround(wearing('kukku', pointedHat(violet)), middle, low, 0.52, 'cheer'),
    actor(ghost(), right, 455, 0.9, hover),
  ],
  // The owls' wood
  halloween_2: () => [
    starlit(dusk, 13), land(350, nightGrass), land(480, nightGrass, 2), actor(owl(), left, top, 0.85, jiggle), actor(moony(), middle, top, 0.85, shine),
    actor(bat(pink), right, top, 0.85, hover), tree(left, 366, 1.9, orange), house(middle, 366, 0.86, { lit: true }), tree(right, 366, 1.9, red),
    mushroom(left, low, 4.4), actor(snail(violet), middle, 478, 0.95, jiggle), onGround(pumpkin(yellow), right, low, 1.1, 'hop'),
  ],
  // Who rings the bell?
  halloween_3: () => [
    starlit(skies.night, 14), land(170, nightGrass), actor(bat(blue), left, 84, 0.8, hover), house(middle, 182, 0.9, { walls: '#ffd9a8', tiles: violet, lit: true }),
    actor(starry(), right, 84, 0.75, rock), fence(0, 250, 12, 1.1), land(340, nightGrass, 2),
    onGround(wearing('nemt', pointedHat(blue)), left, 366, 0.52, 'wave'), actor(ghost('#ffd9ec'), middle, 274, 0.95, hover),
    onGround(wearing('mirel', pointedHat(plum)), right, 366, 0.52, 'wave'),
    prop('candy', left, low, 120), onGround(pumpkin(), middle, low, 1.15, jiggle), prop('lollipop', right, low, 130),
  ],
  // The witch's pantry
  halloween_4: () => [
    hall('#a8e0d4', 'bricks', '#d9a87e'), shelves(170, 350), flask(left, 164, pink, 1.45), flask(middle, 164, blue, 1.45), flask(right, 164, yellow, 1.45),
    prop('crystal-ball', left, 344, 120), prop('open-book', middle, 344, 124), prop('candle', right, 344, 124),
    cauldron(left, low, mint), onGround(wearing('cat', pointedHat(violet)), middle, low, 0.52, 'wave'), actor(spider(), right, 470, 1.1, rock),
  ],
  // Three ghosts go for a walk
  halloween_5: () => [
    starlit(dusk, 15), land(190, nightGrass), cloud(left, 90, 0.9, '#ffe2ee'), actor(moony(), middle, 88, 0.82, shine), fir(right, 186, 1.7),
    land(350, nightGrass, 2), actor(ghost(), left, 280, 0.95, hover), actor(ghost('#e2fff2'), middle, 280, 0.95, hover),
    actor(ghost('#fff0b8'), right, 280, 0.95, hover),
    onGround(friend('rabbit'), left, low, 0.58, 'hop'), prop('jack-o-lantern', middle, low, 130), toadstool(right, low, 0.62),
  ],

  // The toys wake up
  magic_1: () => [
    hall('#a5d4fa', 'dots'), shelves(170, 350), trio(164, 124, 'teddy-bear', 'locomotive', 'kite'), trio(344, 124, 'soccer-ball', 'yo-yo', 'guitar'),
    present(left, low, green, 1.5), onGround(holding(friend('panda'), wand), middle, low, 0.6, 'wave'), prop('drum', right, low, 124),
  ],
  // Over the clouds
  magic_2: () => [
    air(skies.day), rainbow(middle, 330, 250), actor(butterfly(), left, top, 0.85, hover), airBalloon(middle, 150, 0.62),
    actor(bird(blue), right, top, 0.85, hover), actor(cloudy(white), left, 273, 0.9, hover), actor(wearing('monkey', coronet), middle, 350, 0.58, 'cheer'),
    actor(cloudy('#ffe2ee'), right, 273, 0.9, hover), land(440),
    tulip(left, low, 3.2), castle(middle, low, 0.54, '#ffe9f4', violet), tree(right, low, 1.7),
  ],
  // The hat's secrets
  magic_3: () => [
    hall('#ffb8d0', 'stripes'), lit(middle, 273, 250, white), afloat('dove', left, top, 124), afloat('joker', middle, top, 120), afloat('rose', right, top, 124),
    afloat('game-die', left, 273, 110), actor(friend('rabbit'), middle, 372, 0.6, 'hop'), actor(butterfly(), right, 273, 0.85, hover),
    rug(middle, 510, { colour: '#c9b8fa' }), onGround(holding(friend('fennic'), wand), left, low, 0.56, 'wave'), topHat(middle, low),
    onGround(friend('chick'), right, low, 0.6, 'hop'),
  ],
  // Under the magic sea
  magic_4: () => [
    air(['#7fd8f0', '#3f9fd8']), land(450, ['#ffe9b8', '#f7cf8a']), actor(fish(orange), left, top, 0.85, swim), actor(fish(yellow), middle, top, 0.85, swim),
    actor(fish(pink), right, top, 0.85, swim), afloat('octopus', left, 273, 130), afloat('dolphin', middle, 273, 140), actor(turtle(), right, 273, 0.62, swim),
    treasure(left, low), prop('spiral-shell', middle, low, 120), crystals(right, low, violet, 1.3),
  ],

  // Three rockets
  space_1: () => [
    starlit(['#2b2c6e', '#6a6ad0', '#a5e1ff'], 16), actor(planet(orange, '', '#ffe9b8'), left, top, 0.75, rock), actor(moony(), middle, top, 0.82, shine),
    actor(starry(pink), right, top, 0.75, rock), land(350, ['#fff0b8', '#f0cf84']), rocket(left, 360, 0.6), actor(saucer(mint, pink), middle, 270, 0.8, hover),
    rocket(right, 360, 0.6, { colour: green }), land(490, ['#f0cf84', '#e8b86a'], 2),
    onGround(alien(), left, low, 0.85, 'wave'), onGround(astronaut('wobin'), middle, low, 0.56, 'hop'), telescope(right, low),
  ],
  // A picnic on the moon
  space_2: () => [
    starlit(['#3a2a78', '#a85fb8'], 17), afloat('comet', left, top, 124), actor(planet(blue, ''), middle, top, 0.9, rock), afloat('satellite', right, top, 124),
    land(330, ['#d9d4fa', '#b3a8ec']), craters('#c4bcf2', [182, 410, 40], [364, 560, 44]),
    onGround(astronaut('mirel'), left, 360, 0.55, 'wave'), onGround(alien(orange), middle, 360, 0.9, 'cheer'), onGround(astronaut('dabu'), right, 360, 0.55, 'wave'),
    prop('watermelon', left, low, 124), prop('shortcake', middle, low, 124), prop('banana', right, low, 124),
  ],
  // The planets' family
  space_3: () => [
    air(['#2b2c6e', '#5646a8']), stars(side, side, 40, 18), actor(planet(red, ''), left, top, 0.9, rock), actor(planet(mint, '', white), middle, top, 0.75, shine),
    actor(planet(yellow, ''), right, top, 0.9, rock), actor(planet(pink, '', '#ffe9b8'), left, middle, 0.75, shine), actor(sunny(), middle, middle, 0.95, shine),
    actor(planet(blue, ''), right, middle, 0.9, rock), actor(planet(orange, ''), left, right, 0.9, rock),
    actor(planet(violet, '', mint), middle, right, 0.75, shine), actor(moony(), right, right, 0.9, shine),
  ],
  // In the spaceship
  space_4: () => [
    hall('#c9dcf5', 'dots', '#9fb4dc'), archWindow(left, 166, skies.night, moon(0, -74, 32)), archWindow(middle, 166, skies.night, icon('ringed-planet', 0, -72, 84)),
    archWindow(right, 166, skies.night, icon('comet', 0, -72, 74)), shelves(350), trio(344, 124, 'alarm-clock', 'globe-showing-asia-australia', 'potted-plant'),
    onGround(alien(pink), left, low, 0.85, 'wave'), onGround(friend('nemt'), middle, low, 0.6, 'wave'), actor(duckling(), right, 470, 1, rock),
  ],
}
