// Thirty pairs of pictures, 512 points wide, each written once from the back to the front. Only what is said to differ can differ.
// The bar covers all below the height 500, a button the upper right corner.
import {
  airBalloon, awning, bead, bed, block, both, clock, cloud, door, fir, flower, frame, greens, heart, hill, house, icon, jar, lilyPad,
  meadow, moon, mushroom, palm, place, placeCalled, pot, rod, rows, sailboat, sky, stagecraft, star, street, sun, tree, white, wood,
} from '../../../kit.mjs'
import {
  balloon, bathing, beachBall, bigTop, blue, brick, bricks, campfire, castle, coral, easel, flock, green, igloo, nightWindow, orange,
  parasol, partyHat, pegs, pennant, pink, porthole, present, prop, rails, red, rocket, sandcastle, scarf, ship, snowman, string, swimming,
  tent, toadstool, violet, wagon, washingLine, waves, who, yellow,
} from './search.parts.mjs'
import { fish, octopus, submarine } from './stickers.figures.mjs'

const { blanket, crate, laidTable, nest, perch } = stagecraft
const either = (left, right) => ({ left, right })
const onlyLeft = drawing => either(drawing, ''), onlyRight = drawing => either('', drawing)
/** Drawn at the same place with one last word changed: a colour, mostly. */
const repainted = (draw, x, y, left, right) => either(draw(x, y, left), draw(x, y, right))
const swapped = (left, right, x, y, size = 76) => either(prop(left, x, y, size), prop(right, x, y, size))
const swappedAloft = (left, right, x, y, size = 76) => either(icon(left, x, y, size), icon(right, x, y, size))
/** Half of a place, from `left` on. */
const at = (name, left = 0) => place(placeCalled(name), -left, 0)
const bloom = (x, y, colour) => flower(x, y, 2.3, colour), cap = (x, y, colour) => mushroom(x, y, 2, colour)
const paintJar = (x, y, colour) => jar(x, y, { colour, size: 1.4 })
const w = 512, h = 614

export const pairs = {
  birthday: () => [
    at('party'), who('dabu', 256, 380, 0.95), repainted(partyHat, 256, 182, blue, red), laidTable(256, 400, violet, 380),
    prop('birthday-cake', 256, 396, 110), swapped('cupcake', 'watermelon', 130, 396, 70), onlyLeft(prop('cup-with-straw', 384, 396, 76)),
    string(70, 170, [90, 370]), repainted(balloon, 70, 170, yellow, green), string(440, 190, [430, 370]),
    either(balloon(440, 190, pink), star(440, 196, 40, yellow)), present(256, 496, green, 0.8),
  ],
  beach: () => [
    at('beach', 512), parasol(110, 440, blue, 0.9), who('sisel', 130, 476, 0.75, 'wave'), sandcastle(350, 440, 0.55),
    repainted(pennant, 350, 284, red, yellow), onlyLeft(sailboat(230, 256, 0.66)), swapped('crab', 'turtle', 270, 496),
    repainted(beachBall, 440, 494, pink, blue), onlyRight(sun(54, 164, 28)),
  ],
  farm: () => [
    at('barnyard'), who('cow', 370, 440, 0.85), who('pig', 90, 490, 0.6, 'wave'), onlyLeft(icon('rooster', 150, 122, 80)),
    swapped('baby-chick', 'duck', 220, 492), onlyRight(prop('bucket', 450, 496, 70)), onlyLeft(airBalloon(430, 220, 0.45)),
    onlyRight(icon('womans-hat', 314, 252, 84)),
  ],
  snowman: () => [
    at('snow'), snowman(330, 470, 1.15), repainted(scarf, 330, 328, red, blue), swappedAloft('top-hat', 'womans-hat', 330, 202, 92),
    who('penguin', 110, 470, 0.7, 'cheer'), onlyLeft(prop('sled', 206, 500, 80)), onlyRight(icon('bird', 438, 270, 64)),
    onlyLeft(icon('dove', 190, 190, 76)),
  ],
  reef: () => [
    at('reef'), swimming(submarine(), 240, 220, 0.9), swimming(octopus(), 250, 426, 0.75),
    either(coral(420, 470, pink, 0.9), coral(420, 470, yellow, 0.9)), swappedAloft('tropical-fish', 'blowfish', 110, 100, 84),
    onlyLeft(icon('jellyfish', 440, 200, 84)), onlyRight(prop('crab', 110, 486, 80)), onlyRight(icon('crown', 250, 346, 62)),
    rows([[370, 80], [290, 54], [100, 300]], (x, y) => swimming(fish(orange), x, y, 0.36)),
  ],
  moon: () => [
    at('moon', 400), rocket(130, 450, 0.95),
    either(bead(130, 279, 30, '#a8e0ff'), bead(130, 279, 30, '#a8e0ff') + icon('cat-face', 130, 280, 56)),
    who('nemt', 320, 474, 0.85, 'wave'), repainted(pennant, 430, 430, pink, green),
    swappedAloft('ringed-planet', 'satellite', 250, 80, 90), onlyLeft(icon('flying-saucer', 430, 230, 90)),
    onlyRight(icon('comet', 64, 74, 76)),
  ],
  kitchen: () => [
    at('kitchen', 480), who('mirel', 290, 400, 0.9, 'wave'), laidTable(256, 440, red, 384),
    either(pot(220, 398, { colour: blue }), pot(220, 398, { colour: yellow })), swapped('carrot', 'broccoli', 100, 396),
    onlyLeft(prop('teapot', 400, 396, 80)), onlyRight(clock(410, 240, { colour: violet })), onlyRight(icon('butterfly', 110, 110, 60)),
  ],
  orchard: () => [
    at('pasture', 100), tree(330, 430, 3.4), flock('red-apple', 54, [330, 140], [330, 280]),
    swappedAloft('red-apple', 'lemon', 250, 220, 64), onlyLeft(icon('bird', 410, 220, 60)), who('dabu', 120, 476, 0.85, 'wave'),
    onlyRight(icon('butterfly', 80, 190, 72)), swapped('basket', 'bucket', 250, 492, 84), onlyLeft(prop('hedgehog', 430, 490, 80)),
  ],
  playroom: () => [
    at('playroom', 500), who('wobin', 130, 460, 0.95, 'cheer'), bricks(340, 460), repainted(brick, 340, 354, violet, orange),
    onlyLeft(prop('teddy-bear', 456, 494, 84)), swapped('locomotive', 'drum', 236, 500), onlyRight(icon('rainbow', 140, 150, 96)),
    onlyLeft(clock(450, 268, { colour: blue, size: 0.9 })),
  ],
  bus: () => [
    at('town', 140), who('bexa', 240, 480, 1), onlyLeft(icon('luggage', 170, 292, 70)), onlyRight(airBalloon(190, 130, 0.45)),
    swappedAloft('airplane', 'helicopter', 360, 70, 80), onlyRight(prop('dog', 462, 352, 76)), repainted(beachBall, 50, 350, red, blue),
  ],
  pond: () => [
    at('pond', 380), lilyPad(240, 410, 3.4), who('gavi', 240, 410, 0.75, 'wave'), onlyRight(icon('crown', 240, 218, 66)),
    swappedAloft('duck', 'swan', 90, 370, 86), onlyLeft(icon('fish', 410, 400, 72)), swappedAloft('butterfly', 'honeybee', 100, 190),
    repainted(bloom, 150, 510, pink, yellow),
  ],
  circus: () => [
    meadow(w, h, { time: 'evening', horizon: 290 }), bigTop(256, 390, 1.05), repainted(pennant, 256, 132, blue, yellow),
    who('lion', 110, 486, 0.66, 'cheer'), who('kukku', 400, 486, 0.7, 'wave'), onlyLeft(partyHat(110, 338, violet)),
    swapped('drum', 'seal', 256, 496, 86), string(440, 190, [446, 420]), repainted(balloon, 440, 190, green, pink),
    onlyRight(icon('kite', 90, 200, 80)),
  ],
  camp: () => [
    at('night', 130), fir(440, 390, 2.4, { leaves: '#3f8f8a' }), tent(170, 430, orange), repainted(pennant, 170, 240, green, pink),
    campfire(290, 486), who('fennic', 410, 490, 0.7, 'cheer'), either(moon(90, 84, 36), star(90, 84, 36, yellow)),
    onlyLeft(icon('owl', 440, 210, 72)), swapped('backpack', 'guitar', 66, 492, 84), onlyRight(icon('comet', 310, 90, 76)),
  ],
  bath: () => [
    at('bathroom', 480), bathing(256, 490, 1.25), swappedAloft('duck', 'sailboat', 100, 304),
    onlyLeft(icon('bubbles', 80, 140, 90)), onlyRight(heart(256, 418, 30, white)), onlyRight(icon('soap', 372, 310, 66)),
    onlyLeft(frame(156, 62, { shows: icon('fish', 0, 0, 46) })),
  ],
  savanna: () => [
    at('savanna', 400), who('giraffe', 370, 460, 0.95), who('lion', 130, 480, 0.75, 'wave'), onlyLeft(icon('crown', 130, 284, 70)),
    onlyRight(icon('ribbon', 318, 236, 64)), swapped('turtle', 'snail', 256, 496), onlyLeft(icon('parrot', 430, 286, 76)),
    onlyRight(sun(80, 140, 28)),
  ],
  concert: () => [
    at('stage', 364), who('sisel', 150, 450, 0.9, 'call'), who('panda', 370, 450, 0.85, 'dance'), onlyLeft(icon('top-hat', 370, 226, 80)),
    swapped('drum', 'guitar', 262, 494, 90), swappedAloft('musical-notes', 'red-heart', 260, 130), onlyRight(prop('trumpet', 56, 496, 76)),
    onlyLeft(star(90, 110, 36, yellow)),
  ],
  picnic: () => [
    meadow(w, h, { horizon: 260 }), place(blanket(0, 0), 256, 440, { size: 0.7 }), who('mirel', 170, 420, 0.8, 'eat'),
    who('fennic', 340, 420, 0.8, 'wave'), swapped('watermelon', 'pizza', 110, 480), prop('basket', 256, 480, 80),
    swapped('sandwich', 'doughnut', 400, 480), onlyLeft(icon('kite', 256, 130, 84)), onlyRight(icon('honeybee', 430, 190, 66)),
    onlyRight(icon('owl', 44, 240, 56)),
  ],
  castle: () => [
    meadow(w, h, { time: 'morning', horizon: 290, sunAt: -1 }), castle(256, 400, 1), repainted(pennant, 256, 116, red, yellow),
    onlyLeft(pennant(112, 180, yellow)), either(place(door(66, 88, violet), 256, 400), place(door(66, 88, orange), 256, 400)),
    who('mirel', 110, 494, 0.62, 'dance'), who('dino', 400, 494, 0.66, 'wave'), onlyRight(icon('dove', 420, 130, 72)),
    onlyRight(prop('snail', 256, 494, 66)),
  ],
  ship: () => [
    sky(w, h), cloud(420, 170, 0.6), waves(380, ['#9fe2fa', '#6fc4f0']), ship(250, 440, 0.88, who('hulm', -120, -70, 0.75, 'wave')),
    repainted(pennant, 250, 104, red, violet), rows([160, 340], x => porthole(x, 402)),
    either(porthole(250, 402), icon('ring-buoy', 250, 402, 66)), swappedAloft('parrot', 'cat', 350, 318), waves(450),
    onlyLeft(sun(70, 80, 28)), onlyRight(icon('dolphin', 450, 450, 84)),
  ],
  toadstool: () => [
    at('wood', 200), toadstool(190, 440, 1.1), onlyLeft(icon('snail', 190, 132, 72)),
    either(place(door(52, 80, green), 190, 440), place(door(52, 80, violet), 190, 440)), who('wobin', 390, 470, 0.9, 'wave'),
    repainted(cap, 60, 494, yellow, blue), onlyRight(icon('owl', 400, 170, 76)), swapped('hedgehog', 'chipmunk', 290, 498),
  ],
  painter: () => [
    at('craftTable', 400), easel(340, 470), swappedAloft('sunflower', 'tulip', 340, 306, 104), who('sisel', 140, 470, 0.9, 'point'),
    onlyLeft(prop('bucket', 250, 496, 72)), repainted(paintJar, 460, 494, red, blue),
    either(frame(100, 120), frame(100, 120, { shows: icon('fish', 0, 0, 52) })), onlyRight(prop('mouse', 50, 498, 66)),
  ],
  jungle: () => [
    at('jungle', 250), perch(440, 480, 250, -250), who('monkey', 290, 232, 0.58, 'wave'), who('tiger', 200, 476, 0.85),
    onlyLeft(icon('banana', 56, 108, 72)), swappedAloft('parrot', 'owl', 190, 204, 74), onlyRight(icon('lady-beetle', 440, 330, 60)),
    swapped('pineapple', 'watermelon', 360, 496), onlyRight(icon('butterfly', 56, 250, 70)),
  ],
  train: () => [
    meadow(w, h, { horizon: 250 }), rails(456), who('tiru', 350, 456, 0.9), wagon(110, 454, yellow, who('koala', 0, -56, 0.62, 'wave')),
    repainted(partyHat, 110, 274, red, blue), either(star(110, 388, 26, red), heart(110, 388, 26, blue)),
    onlyLeft(icon('kite', 400, 140, 80)), onlyRight(airBalloon(220, 170, 0.45)), onlyLeft(icon('bird', 280, 270, 62)),
  ],
  bedtime: () => [
    at('nursery', 200), nightWindow(370, 150), bed(290, 440, { size: 1.05 }), who('panda', 90, 480, 0.75, 'sleep'),
    repainted(partyHat, 90, 322, blue, pink), swapped('teddy-bear', 'rabbit', 380, 348, 84), onlyLeft(prop('open-book', 250, 498, 76)),
    onlyRight(beachBall(430, 496, green)), onlyRight(clock(200, 210, { size: 0.9, hour: 8 })),
  ],
  market: () => [
    at('market', 420), both(side => block(248 + side * 204, 80, 16, 390, 7, wood)), who('fox', 256, 380, 0.9, 'wave'),
    laidTable(256, 440, green, 376), place(awning(220, green, 9), 256, 50, { size: 2.1 }),
    either(place(crate(0, 0, 'tomato'), 120, 386, { size: 0.7 }), place(crate(0, 0, 'lemon'), 120, 386, { size: 0.7 })),
    swapped('pineapple', 'grapes', 390, 388, 84), onlyLeft(prop('watermelon', 256, 394, 70)), rod('M110 112v40M396 112v40', wood, 4),
    onlyRight(icon('red-paper-lantern', 110, 180, 70)), swappedAloft('carrot', 'bell', 396, 176, 66), prop('basket', 180, 500, 60),
  ],
  washday: () => [
    at('flowerBed', 200), washingLine(30, 482, 430), swappedAloft('t-shirt', 'dress', 110, 214, 96), onlyLeft(icon('socks', 256, 206, 76)),
    swappedAloft('jeans', 'scarf', 400, 214, 96), pegs(430, 110, 256, 400), who('rabbit', 170, 490, 0.7, 'cheer'),
    prop('basket', 300, 492, 90), onlyRight(prop('poodle', 410, 494, 90)), onlyRight(icon('bird', 40, 124, 64)),
  ],
  dinosaurs: () => [
    at('savannaAtDusk', 500), palm(70, 400, 2.2), who('dino', 230, 470, 0.95, 'cheer'), nest(400, 476),
    either(icon('egg', 400, 438, 76), icon('hatching-chick', 400, 438, 80)), onlyLeft(prop('sauropod', 400, 340, 100)),
    swapped('cactus', 'sunflower', 80, 496, 86), onlyRight(icon('comet', 210, 70, 76)), onlyLeft(icon('parrot', 84, 180, 70)),
  ],
  igloo: () => [
    at('snowAtDusk', 0), igloo(330, 420, 1.05), repainted(pennant, 330, 266, red, yellow), who('dog', 110, 476, 0.8, 'wave'),
    repainted(scarf, 110, 396, green, pink), onlyLeft(prop('seal', 430, 496, 90)), swapped('sled', 'bucket', 260, 494),
    onlyRight(star(220, 180, 34, yellow)),
  ],
  airfield: () => [
    at('airfield'), who('pirra', 290, 470, 1), onlyLeft(pennant(126, 128, red)),
    swappedAloft('helicopter', 'flying-saucer', 290, 190, 90),
    onlyRight(airBalloon(440, 250, 0.45)), who('dog', 70, 486, 0.6, 'wave'), onlyRight(icon('billed-cap', 70, 348, 66)),
    swapped('luggage', 'package', 460, 498),
  ],
  fireEngine: () => [
    sky(w, h), cloud(90, 80, 0.6), hill(w, h, 330, greens.near, { swing: 8 }), house(130, 350, 1), tree(410, 360, 2.6), street(w, h, 356),
    who('gusto', 250, 490, 0.85), onlyLeft(icon('black-cat', 410, 190, 80)), onlyRight(icon('bird', 104, 156, 62)),
    either(sun(290, 80, 28), cloud(290, 100, 0.55)), swapped('fire-extinguisher', 'bucket', 56, 494, 80),
    repainted(beachBall, 470, 386, blue, yellow),
  ],
}
