// Twenty-five pictures with things hidden in them, each from the back to the front. A thing hides among what looks like it, plays
// the part of something else, or peeps out from behind. The bar covers all below the height 500, a button the upper right corner.
import {
  airBalloon, basin, bed, bigWheel, block, books, bush, cloud, counter, fir, frame, icon, jar, lilyPad, meadow, mirror, mushroom, place,
  placeCalled, posy, pot, rainbow, rock, rod, rows, sailboat, shelf, sky, stagecraft, star, stove, stroke, sun, trafficLight, trail, tree,
  white, wood,
} from '../../../kit.mjs'
import {
  balloons, bathing, beachBall, bigTop, blue, bookcase, bricks, campfire, castle, coral, flock, green, igloo, nightWindow, orange,
  parasol, pegs, pennant, pink, porthole, present, prop, rails, red, rocket, row, sandcastle, scarf, ship, snowman, string, swimming,
  tent, toadstool, violet, wagon, washingLine, waves, who, yellow,
} from './search.parts.mjs'
import { octopus, submarine, turtle, whale } from './stickers.figures.mjs'

const { carrot, crate, dresser, laidTable, nest, perch, ripple, soil, soupPot, stall, steam, stump, vine } = stagecraft
const hidden = (name, x, y, size, turn = 0) => ({ name, x, y, size, turn })
const at = placeCalled, w = 1024, h = 614

export const pictures = {
  orchard: () => [
    at('pasture'), hidden('dove', 560, 66, 64), tree(170, 420, 3.5), tree(800, 400, 3),
    flock('red-apple', 50, [90, 220], [150, 140], [250, 250], [740, 200], [860, 250], [800, 150]), hidden('balloon', 232, 176, 64),
    hidden('pear', 748, 272, 64), rod('M300 440L268 270M352 440L312 270M294 404h48M286 364h46M279 324h44', wood, 9),
    who('dabu', 420, 470, 0.85, 'cheer'), who('mirel', 590, 476, 0.85, 'wave'), crate(850, 484, 'green-apple'),
    hidden('frog', 856, 400, 58), hidden('snail', 112, 432, 64), bush(54, 480, 1.3, { dots: white }), prop('basket', 700, 486, 84),
    hidden('lady-beetle', 172, 352, 50), posy(250, 488, 1.3),
  ],
  market: () => [
    at('market'), who('hulm', 400, 380, 0.9, 'wave'), who('sisel', 610, 380, 0.9), stall(512, green), crate(330, 374, 'tangerine'),
    hidden('basketball', 330, 284, 58), crate(512, 374, 'green-apple'), hidden('turtle', 512, 284, 58), crate(694, 374, 'tomato'),
    hidden('lady-beetle', 716, 288, 54), who('wobin', 120, 476, 0.9, 'point'), balloons([890, 400], [850, 150], [936, 170], [890, 220]),
    hidden('eggplant', 896, 118, 68, -30), string(896, 108, [890, 400]), who('fennic', 930, 484, 0.8), hidden('hedgehog', 330, 466, 66),
    row('basket', 520, 494, 2, 84, 70), prop('watermelon', 690, 494, 62),
  ],
  beach: () => [
    at('beach'), place(sailboat(0, 0, 0.6), 590, 262), hidden('watermelon', 592, 258, 64, -45), parasol(830, 440, red, 1.1),
    hidden('cookie', 104, 232, 54), sandcastle(420, 470, 0.66), hidden('carrot', 420, 280, 64, 140), who('gavi', 230, 476, 0.8, 'cheer'),
    who('sisel', 650, 478, 0.8, 'wave'), hidden('croissant', 770, 466, 62), prop('crab', 850, 492, 66), beachBall(940, 486, blue),
    prop('bucket', 110, 492, 66), hidden('ewe', 690, 70, 64),
  ],
  kitchen: () => [
    at('kitchen'), stove(220, 376), pot(220, 240), steam(220, 160), hidden('bell', 430, 62, 68), rod('M430 0V34', wood, 4),
    counter(900, 376), jar(820, 252, { colour: blue }), hidden('teapot', 900, 226, 66), jar(976, 252), who('dabu', 460, 400, 0.95, 'eat'),
    who('mirel', 640, 400, 0.9, 'cheer'), laidTable(550, 440, blue, 384), place(soupPot(0, 0), 550, 394, { size: 0.7 }),
    row('doughnut', 380, 398, 1, 0), hidden('ring-buoy', 438, 378, 56), row('cupcake', 660, 398, 2, 54), hidden('key', 62, 176, 58, 20),
    hidden('fish', 220, 326, 56), who('cat', 880, 492, 0.55, 'hungry'), hidden('socks', 130, 452, 64, 70),
  ],
  farm: () => [
    at('barnyard'), hidden('pencil', 590, 322, 68, 135), hidden('pizza', 150, 214, 58), who('jorb', 760, 440, 0.9),
    hidden('cheese-wedge', 972, 366, 64), who('cow', 400, 440, 0.85), who('pig', 120, 486, 0.62, 'dance'),
    row('baby-chick', 500, 490, 2, 56), hidden('lemon', 614, 466, 56), prop('rooster', 250, 492, 86), hidden('baseball', 900, 452, 56),
    nest(900, 482), hidden('feather', 850, 108, 62, 30),
  ],
  reef: () => [
    at('reef'), coral(170, 450, pink, 1.7), coral(850, 456, orange, 1.6), hidden('cactus', 80, 400, 72),
    swimming(submarine(), 510, 190, 1.1), flock('tropical-fish', 68, [170, 110], [250, 170], [130, 200]), hidden('candy', 290, 84, 64),
    flock('jellyfish', 76, [760, 110], [880, 190]), hidden('umbrella', 770, 220, 72), swimming(octopus(), 430, 384, 0.8),
    hidden('crown', 600, 400, 64, 14), rock(640, 460, 2.2), swimming(turtle(), 650, 322, 0.55), prop('crab', 740, 492, 70),
    hidden('maple-leaf', 320, 462, 58), star(250, 470, 24, orange),
  ],
  birthday: () => [
    at('party'), hidden('pizza', 560, 64, 60, -40), balloons([90, 420], [60, 170], [136, 130], [140, 220]), string(56, 246, [90, 420]),
    hidden('strawberry', 56, 258, 64, 180), who('fennic', 330, 414, 0.9, 'cheer'), who('mirel', 512, 372, 0.9),
    who('panda', 694, 414, 0.9, 'wave'), hidden('carrot', 700, 192, 68, 140), laidTable(512, 560, violet, 376),
    prop('birthday-cake', 512, 388, 130), row('cupcake', 300, 390, 2, 58), hidden('mushroom', 414, 366, 58),
    row('cup-with-straw', 640, 390, 2, 70), present(110, 480, blue, 1.1), hidden('teddy-bear', 950, 372, 72), present(880, 484, red, 1.3),
    present(970, 490, green), hidden('game-die', 190, 460, 58),
  ],
  snow: () => [
    at('snow'), hidden('garlic', 560, 60, 58), snowman(330, 460, 1.1), scarf(330, 322, red), icon('top-hat', 330, 206, 90),
    who('fennic', 170, 480, 0.8, 'cheer'), igloo(820, 466, 0.95), hidden('rabbit', 960, 440, 68), who('dog', 560, 476, 0.75, 'dance'),
    rows([[650, 486], [700, 490]], (x, y) => beachBall(x, y, '#eef5ff', 25)), hidden('volleyball', 674, 428, 56),
    hidden('broccoli', 466, 276, 62), hidden('gloves', 56, 290, 60), prop('sled', 450, 498, 80),
  ],
  pond: () => [
    at('pond'), hidden('hot-dog', 974, 316, 60, -45), lilyPad(720, 420, 2), who('gavi', 620, 400, 0.66, 'wave'), ripple(620, 396, 66),
    flock('duck', 76, [450, 372]), flock('baby-chick', 44, [510, 410], [760, 350]), hidden('banana', 812, 380, 56),
    hidden('kiwi-fruit', 420, 428, 54), perch(70, 470, 230, 200), prop('bird', 210, 242, 60), who('wobin', 200, 486, 0.85, 'point'),
    flock('butterfly', 54, [470, 180], [640, 200]), hidden('ribbon', 552, 156, 60), hidden('broccoli', 906, 214, 64),
    hidden('violin', 70, 340, 64, -45),
  ],
  moon: () => [
    at('moon'), hidden('banana', 420, 80, 76, -20), icon('ringed-planet', 110, 90, 110), hidden('basketball', 620, 110, 60),
    icon('comet', 560, 210, 70), rocket(250, 450, 1.05), hidden('mantelpiece-clock', 250, 262, 56), who('nemt', 480, 470, 0.85, 'wave'),
    who('dabu', 680, 476, 0.8, 'cheer'), place(stagecraft.bubbleHelmet, 680, 466, { size: 0.86 }), pennant(830, 400, pink),
    icon('flying-saucer', 920, 240, 120), hidden('cheese-wedge', 80, 440, 66), hidden('cookie', 900, 456, 62),
    rock(950, 490, 1.4, '#dcc68a'),
  ],
  playroom: () => [
    at('playroom'), bookcase(140, 380), hidden('chocolate-bar', 150, 146, 62, -40), prop('teddy-bear', 206, 176, 66),
    prop('drum', 90, 270, 66), hidden('owl', 190, 334, 64), who('wobin', 400, 460, 0.95, 'cheer'), bricks(580, 470),
    hidden('ice', 580, 340, 62), who('sisel', 760, 460, 0.85, 'point'), beachBall(900, 470, green), hidden('watermelon', 966, 452, 62),
    prop('locomotive', 250, 494, 90), frame(470, 110, { shows: '' }), hidden('strawberry', 470, 110, 48), hidden('umbrella', 602, 114, 56),
  ],
  town: () => [
    at('town'), hidden('lollipop', 468, 200, 58, 45), hidden('cookie', 582, 196, 52), who('bexa', 300, 470, 0.95),
    hidden('doughnut', 210, 440, 62), who('kelpo', 690, 484, 0.8), hidden('broccoli', 370, 232, 60), who('wobin', 930, 352, 0.55, 'wave'),
    airBalloon(520, 130, 0.5), stroke('M812 104l2 22M828 104l-2 22', white, 2), block(808, 122, 24, 16, 5, wood),
    hidden('light-bulb', 820, 80, 64), hidden('cat', 78, 116, 62), trafficLight(866, 350, 0.72),
  ],
  jungle: () => [
    at('jungle'), perch(900, 480, 250, -230), who('monkey', 740, 232, 0.6, 'wave'), hidden('crescent-moon', 566, 92, 58, 20),
    flock('banana', 54, [496, 62], [636, 56]), who('tiger', 470, 470, 0.95), perch(90, 470, 260, 170), prop('parrot', 210, 214, 90),
    hidden('lizard', 90, 330, 68, -20), who('crocodile', 750, 494, 0.66), hidden('cucumber', 310, 316, 64),
    hidden('pineapple', 184, 326, 70), bush(200, 490, 1.4, { dots: pink }), hidden('cherries', 960, 130, 60),
    hidden('butterfly', 372, 64, 54),
  ],
  bathtime: () => [
    at('bathroom'), mirror(108, 130), basin(108, 380), bathing(790, 430, 1.15),
    hidden('ewe', 646, 268, 64), prop('duck', 884, 296, 60), who('mirel', 470, 476, 0.9, 'wave'),
    flock('bubbles', 66, [420, 90], [560, 150], [640, 70]), hidden('soccer-ball', 500, 64, 56), hidden('fish', 108, 140, 60),
    hidden('toothbrush', 56, 226, 64), dresser(250, 496, pink, 170), prop('soap', 216, 398, 52), hidden('baby-bottle', 290, 372, 62),
    prop('basket', 620, 492, 80), hidden('running-shoe', 940, 466, 64),
  ],
  funfair: () => [
    meadow(w, h, { time: 'evening', horizon: 280 }), bigWheel(790, 400, 1.35), hidden('doughnut', 790, 198, 62), bigTop(290, 400, 1.1),
    hidden('carrot', 300, 106, 62, 140), who('kukku', 520, 480, 0.85, 'wave'), balloons([570, 420], [560, 100], [630, 140], [660, 220]),
    string(584, 190, [570, 420]), hidden('lemon', 584, 200, 62, -40), who('lion', 130, 490, 0.62, 'dance'), prop('drum', 400, 492, 74),
    hidden('popcorn', 196, 354, 66), who('moffa', 860, 496, 0.66), hidden('ticket', 730, 394, 62, -14),
  ],
  camp: () => [
    at('night'), hidden('croissant', 720, 80, 78, 70), fir(220, 380, 2.2, { leaves: '#3f8f8a' }), fir(840, 390, 2.4, { leaves: '#3f8f8a' }),
    hidden('owl', 846, 270, 64), tent(330, 440, orange, 1.05), hidden('flashlight', 330, 410, 60), campfire(600, 470),
    who('dabu', 480, 484, 0.75, 'talk'), who('fennic', 730, 482, 0.75, 'cheer'), stump(900, 494), prop('teapot', 900, 424, 60),
    hidden('hedgehog', 130, 436, 68), bush(70, 484, 1.4, { leaves: '#3f8f8a' }), hidden('bell', 430, 110, 52, 20),
  ],
  savanna: () => [
    at('savanna'), hidden('soft-ice-cream', 740, 152, 64), who('giraffe', 300, 450, 0.95), hidden('cookie', 322, 318, 50),
    who('zebra', 820, 450, 0.8), hidden('musical-keyboard', 846, 356, 50), who('lion', 560, 480, 0.8, 'wave'),
    hidden('sunflower', 440, 440, 68), hidden('leafy-green', 90, 168, 62, 40), hidden('turtle', 130, 460, 66),
    rock(66, 484, 1.8, '#cfae7c'), prop('flamingo', 680, 494, 100),
  ],
  ship: () => [
    sky(w, h), sun(150, 90, 38), cloud(700, 90), cloud(900, 190, 0.7), cloud(120, 250, 0.7), waves(370, ['#9fe2fa', '#6fc4f0']),
    ship(480, 450, 1.08, who('hulm', -150, -70, 0.7, 'wave') + who('fennic', 130, -70, 0.7, 'point')),
    rows([340, 430, 610], x => porthole(x, 400)), hidden('doughnut', 520, 400, 56), hidden('socks', 508, 36, 56, -70),
    hidden('lollipop', 500, 164, 64, 45), swimming(whale(), 890, 420, 0.75), hidden('billed-cap', 120, 432, 64), waves(456),
    hidden('rabbit', 700, 78, 62), prop('parrot', 742, 300, 62), hidden('anchor', 250, 350, 58),
  ],
  concert: () => [
    at('stage'), who('sisel', 250, 450, 0.85, 'dance'), icon('violin', 300, 380, 90), who('mirel', 512, 440, 0.95, 'call'),
    who('dabu', 760, 430, 0.85, 'cheer'), row('drum', 700, 484, 2, 90, 96), hidden('birthday-cake', 884, 452, 72),
    rod('M590 470V320M566 472h48', '#7d769c', 7), hidden('soft-ice-cream', 590, 300, 64),
    flock('musical-note', 54, [330, 130], [640, 110], [720, 160]), hidden('cherries', 410, 110, 60), hidden('hot-pepper', 70, 170, 64),
    prop('trumpet', 130, 490, 80), hidden('banana', 390, 462, 62), hidden('rose', 950, 250, 64),
  ],
  vegetables: () => [
    at('vegetablePatch'), vine(880, 450, 'tomato'), hidden('strawberry', 912, 300, 54), soil(380, 400, 380),
    row('leafy-green', 250, 404, 2, 70, 66), hidden('turtle', 392, 380, 66), row('leafy-green', 462, 404, 1, 0, 66), soil(330, 474, 440),
    rows([170, 314, 385, 456], x => carrot(x, 476)), hidden('crayon', 242, 450, 64, -45),
    who('rabbit', 650, 476, 0.85, 'cheer'), prop('bucket', 750, 492, 62), prop('sunflower', 60, 420, 130),
    hidden('spoon', 540, 322, 66, 45), hidden('honeybee', 374, 110, 56), hidden('envelope', 130, 196, 56),
  ],
  castle: () => [
    meadow(w, h, { time: 'morning', horizon: 280, sunAt: -1 }), rainbow(800, 290, 170, 0.3), trail([512, 380], [560, 614], 260),
    castle(512, 390, 1.2), hidden('pencil', 339, 104, 60, 135), hidden('chocolate-bar', 420, 322, 60, -40),
    hidden('alarm-clock', 512, 250, 60), who('horse', 830, 480, 0.8), who('mirel', 250, 484, 0.8, 'dance'),
    who('frog', 620, 492, 0.5, 'wave'), icon('crown', 620, 376, 50), hidden('gem-stone', 685, 104, 56), hidden('cupcake', 960, 268, 60),
    hidden('high-heeled-shoe', 136, 456, 64), posy(60, 490, 1.5),
  ],
  bedtime: () => [
    at('nursery'), nightWindow(560, 130), hidden('banana', 520, 94, 52), bed(660, 450, { size: 1.25 }), prop('teddy-bear', 810, 336, 90),
    who('sisel', 320, 474, 0.85, 'sleep'), hidden('pancakes', 520, 318, 58), hidden('mouse', 640, 444, 64),
    shelf(860, 170, { on: books(-50, 0) }), hidden('sandwich', 900, 146, 60), prop('alarm-clock', 60, 278, 56),
    hidden('flashlight', 128, 252, 62, 45), prop('open-book', 150, 486, 80), hidden('yarn', 950, 452, 64), beachBall(890, 494, blue, 26),
  ],
  toadstools: () => [
    at('wood'), toadstool(300, 440, 1.2), hidden('baseball', 330, 226, 56), who('deer', 800, 450, 0.85), hidden('pretzel', 752, 214, 56),
    who('wobin', 520, 480, 0.85, 'wave'), stump(640, 494), prop('chipmunk', 640, 424, 70), mushroom(120, 470, 2),
    hidden('umbrella', 186, 452, 64), hidden('avocado', 520, 130, 62), hidden('bug', 950, 310, 62), hidden('chestnut', 920, 462, 58),
  ],
  train: () => [
    meadow(w, h, { horizon: 250 }), rails(462), who('tiru', 830, 462, 1),
    wagon(560, 460, yellow, who('pig', -36, -50, 0.6, 'wave') + who('koala', 44, -50, 0.55)),
    wagon(350, 460, blue, flock('wrapped-gift', 70, [-52, -126], [50, -126])), hidden('drum', 348, 334, 64),
    wagon(140, 460, pink, flock('watermelon', 66, [-50, -116], [46, -116])), hidden('soccer-ball', 138, 334, 60),
    hidden('cookie', 612, 438, 58), hidden('ewe', 676, 72, 60), hidden('soft-ice-cream', 778, 150, 58), hidden('green-apple', 70, 196, 56),
  ],
  washday: () => [
    at('flowerBed'), washingLine(130, 900, 430),
    rows([['t-shirt', 210], ['dress', 400], ['jeans', 600], ['shorts', 810]], (name, x) => icon(name, x, 214, 100)),
    hidden('fish', 304, 202, 66, 90), hidden('bacon', 502, 202, 68, 45), hidden('kite', 704, 204, 68),
    pegs(432, 210, 304, 400, 502, 600, 704, 810), who('mirel', 330, 484, 0.75, 'cheer'), who('dog', 720, 488, 0.62, 'dance'),
    hidden('rabbit-face', 520, 420, 62), prop('basket', 520, 500, 100), flock('bubbles', 60, [620, 400]), hidden('lollipop', 940, 326, 60, 45),
    hidden('snail', 134, 330, 54, 80),
  ],
}
