// Two places where everything lies about: Mirel's playroom and Fennic's beach. Friends come to a window, and the child helps them look.
import {
  bead, block, both, bounds, box, bunting, cardOf, chest, cropped, cutOut, disc, down, effect, egg, faceOf, filesOf, flag, friend, gold,
  heart, icon, lighter, narrated, outlook, oval, palm, picture, place, plant, posed, puffs, rimmed, rod, rounded, rows, rug, several,
  shade, shadow, shape, sheet, shelf, skies, sky, slab, solid, standing, star, stroke, tuft, twinkle, underWords, voice, walls, white, within, wood,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'

const asked = [
  ['곰 인형', 'Teddy bear', 'teddy-bear'], ['축구공', 'Football', 'soccer-ball'], ['자동차', 'Car', 'automobile'], ['우산', 'Umbrella', 'umbrella'],
  ['모자', 'Cap', 'billed-cap'], ['북', 'Drum', 'drum'], ['오리', 'Duck', 'duck'], ['사과', 'Apple', 'red-apple'], ['로켓', 'Rocket', 'rocket'],
  ['가방', 'Backpack', 'backpack'], ['시계', 'Clock', 'alarm-clock'], ['기차', 'Train', 'locomotive'], ['선물', 'Present', 'wrapped-gift'],
  ['바나나', 'Banana', 'banana'], ['왕관', 'Crown', 'crown'], ['신발', 'Boot', 'hiking-boot'], ['기타', 'Guitar', 'guitar'],
  ['헬리콥터', 'Helicopter', 'helicopter'], ['수박', 'Watermelon', 'watermelon'], ['책', 'Book', 'green-book'],
]
// What is never asked for is small and pale, so that the rest stands out from it.
const trifles = [bead(0, 0, 19, '#a8d8f2'), block(-18, -18, 36, 36, 8, '#ffc9d2'), solid(egg(0, 4, 22, 15), '#d8d2ec'),
  star(0, 0, 18, '#ffe9a0'), disc(0, 0, 15, 'none', { line: '#b9e6c8', width: 11 }),
  solid(rounded(9, [0, -22], [21, 17], [-21, 17]), '#cdbcf5'), heart(0, 0, 21, '#ffc4d9'),
  solid(slab(-26, -10, 26, 10, 9), '#f5d9a8'), bead(0, 0, 16, '#ffd9b8'), block(-24, -11, 48, 22, 7, '#b5e4e0')]
const standingThing = thing => {
  const { bottom } = bounds(thing)
  return oval(48, 88, 28, 6, '#8a5a3f', { see: 0.22 }) + place(thing, 48, 88 - bottom)
}
const visitors = ['mirel', 'dabu', 'fennic', 'sisel', 'gavi', 'hulm', 'nemt', 'wobin']

/** All the screen but an opening, through which the friends are seen. */
const allBut = ([x, y, w, h], drawing) => within(`M0 0H1024V614H0ZM${x} ${y}v${h}h${w}V${y}Z`, drawing)
const casing = ([x, y, w, h], colour) => box(x, y, w, h, 10, 'none', { line: shade(colour, 0.4), width: 15 }) +
  box(x, y, w, h, 10, 'none', { line: colour, width: 11 }) +
  block(x - 16, y + h - 4, w + 32, 16, 8, colour)

// The game lays its things at places of its own. Below each group of them is what it lies on: a mat, a bench, a crate or a shelf.
const fringe = (x, y, w, tall, colour) => stroke(several(Math.round(w / 15), i => `M${Math.round(x + 8 + i * 15)} ${y}v${tall}`), colour, 5)
function mat(x, y, w, h, colour) {
  const lean = h * 0.14, outline = rounded(12, [x + lean, y], [x + w - lean, y], [x + w, y + h], [x, y + h])
  const stripes = rows([[9, 13], [29, 5]], (from, tall) => rows([y + from, y + h - from - tall], top => box(x, top, w, tall, 0, colour)))
  return fringe(x + lean, y + 2, w - 2 * lean, -9, colour) + fringe(x, y + h - 2, w, 11, colour) +
    place(shape(outline, shade(colour, 0.5)), 0, 4) + shape(outline, lighter(colour, 0.5)) + within(outline, stripes)
}
const bench = (x, top, w, tall = 22, colour = wood) => shadow(x + w / 2, top + tall + 8, w * 0.54) +
  both(s => block(x + w / 2 + s * (w / 2 - 16) - 7, top + 6, 14, tall, 5, shade(colour, 0.3))) + block(x, top - 4, w, 16, 8, colour)
const crate = (x, top, w, tall, colour = '#efc793') => shadow(x + w / 2, top + tall, w * 0.56) +
  solid(slab(x, top - 6, x + w, top + tall, 7), colour, stroke(`M${x} ${top + tall / 2 - 3}H${x + w}`, shade(colour, 0.5), 3)) +
  box(x - 3, top - 8, w + 6, 11, 5, lighter(colour, 0.35))

const window = [700, 104, 182, 140]
const playroom = walls(1024, 614, 300, '#e9e3ff', { ground: '#f9ead4' }) + shelf(348, 152, { w: 200 }) + shelf(146, 206, { w: 130 }) +
  shelf(362, 258, { w: 220 }) + shelf(561, 258, { w: 66 }) + shelf(995, 208, { w: 70 }) + plant(104, 206, { size: 0.5 }) +
  bunting([-10, 66], [240, 66], 26, 0.8) + crate(384, 316, 208, 34, '#b9e6d8') + bench(782, 362, 104) +
  crate(894, 304, 140, 68, '#ffcfdc') + box(906, 316, 130, 40, 6, '#f0a9bd') + bench(290, 378, 150) +
  mat(-30, 404, 446, 240, '#bfe0f2') + mat(492, 420, 366, 240, '#ffd0dc') +
  bench(872, 466, 170) + mat(884, 524, 170, 120, '#d3edc4') + casing(window, white) +
  both(s => place(solid('M0 0H44Q42 60 10 92Q20 120 16 150H0Z', '#ffb3c7'), 791 - s * 116, 90, { flip: s < 0 })) +
    rod('M668 90H914', wood, 8)
const blocks = rows([[0, 0, '#ffc4cf'], [34, 0, '#bfe3ff'], [17, -31, '#fff0a8']], (x, y, colour) => block(x, y - 32, 32, 32, 7, colour))

const hatch = [600, 178, 170, 128], hut = '#a8e0ea'
const surfboard = place(shadow(0, 16, 90) + solid(egg(0, 0, 102, 21), '#ff9f8a', stroke('M-102 0H102', white, 7)), 304, 368, { turn: -11 })
const shore = sky(1024, 50, skies.day) + box(0, 34, 1024, 100, 0, down('#6cc8f0', '#b4f0ee')) +
  stroke(several(5, i => `M${i * 210 + 60} ${70 + i % 2 * 12}q12 -6 24 0t24 0`), white, 3, 0.6) +
  shape(`M-20 104${several(9, i => `q64 ${i % 2 ? -16 : 16} 128 0`)}V640H-20Z`, down('#fff6de', '#fdebc2'), { line: white, width: 10 })
const beach = shore + solid('M836 72H938Q930 98 908 98H866Q844 98 836 72Z', '#ff9a8a') + palm(24, 262, 1.9) + palm(990, 214, 1.25) +
  crate(58, 152, 84, 34) + crate(54, 262, 84, 80) + crate(48, 306, 140, 44, '#f7d6a4') + crate(198, 290, 116, 42, '#b9e6d8') +
  mat(256, 140, 252, 100, '#ffd0d6') + surfboard + crate(410, 354, 108, 34) + mat(92, 392, 304, 250, '#bfe4f2') +
  solid(egg(386, 428, 66, 32), '#f7d478', stroke('M336 428a50 22 0 1 0 100 0a50 22 0 1 0 -100 0', white, 4)) +
  crate(868, 262, 170, 104, '#ffdca8') + box(882, 280, 150, 66, 8, '#e3b070') + bench(690, 358, 180) + mat(732, 396, 172, 74, '#ffe3a0') +
  mat(424, 440, 326, 130, '#d3edc0') + mat(594, 584, 236, 60, '#e0d4ff') + mat(898, 508, 160, 96, '#ffd0d6') +
  shadow(685, 356, 130) + solid(slab(576, 156, 794, 356, 10), hut,
    several(6, i => box(590 + i * 36, 156, 16, 200, 0, white, { see: 0.55 }))) + casing(hatch, '#ffe3a8') +
  solid('M552 168Q600 112 685 92Q770 112 818 168Q685 150 552 168Z', '#f2c46e',
    stroke(several(9, i => `M685 92L${565 + i * 30} 168`), '#dba54e', 3))
const hutInside = box(590, 168, 190, 150, 0, down('#e8b57e', '#ffe9c4')) + stroke(several(5, i => `M${616 + i * 34} 168v150`), '#dba56e', 2)
const dune = (x, y) => solid(egg(x, y, 60, 20), '#f5d596') + tuft(x - 16, y - 10, 1.3, '#8fc96a') + tuft(x + 14, y - 12, 1, '#8fc96a')
const castle = rows([[-26, 40], [26, 40], [0, 58]], (x, tall) => solid(slab(x - 15, -tall, x + 15, 0, 5), '#f2c880') +
  box(x - 4, 14 - tall, 8, 12, 4, '#c9964e')) +
  place(flag('#ff7d9c', 20), 0, -58)

const thought = solid(puffs([[46, 44, 32], [78, 34, 30], [102, 54, 30], [96, 86, 28], [66, 94, 28], [38, 78, 28], [70, 62, 40]]), white) +
  solid(egg(30, 132, 10), white) + solid(egg(14, 150, 6.5), white)
const kid = kidAs('hippo')
const glass = rod('M26 26L62 62', '#a8693f', 14) + disc(0, 0, 38, '#dff4ff', { see: 0.6 }) +
  disc(0, 0, 38, 'none', { line: gold, width: 9 })

const glad = place(glass, 790, 262, { turn: 80 }) + rows([[510, 290], [470, 200], [560, 150]], (x, y) => twinkle(x, y, 18, gold))
const search = isOver => picture(1024, 614, walls(1024, 614, 340, '#e4dcff', { paper: 'dots', ground: '#f7e2c4' }),
  bunting([-10, 20], [1034, 20], 36, 1.1),
  rug(512, 460, { w: 820, colour: '#d2ecf7' }), rows([130, 894], (x, side) => rows([190, 290], (y, row) =>
    shelf(x, y, { w: 200, on: isOver ? several(3, i => icon(asked[side * 6 + row * 3 + i][2], i * 64 - 64, -28, 60)) : '' }))),
  standing(friend('mirel'), 370, 470, 1.1, isOver ? 'cheer' : 'stand'), shadow(650, 470, 70),
  kid.standing(650, 470, 1.1, armsAt(isOver ? 100 : 10, 100)),
  isOver ? glad
    : place(thought + icon('teddy-bear', 70, 62, 76), 436, 70, { size: 1.25 }) + place(glass, 790, 262, { turn: 80 }) +
      rows([[0, 880, 440], [1, 110, 450], [2, 220, 480], [5, 510, 440], [8, 190, 390], [11, 790, 484], [6, 950, 380], [12, 60, 370]],
        (i, x, y) => place(standingThing(icon(asked[i][2], 0, 0, 84)), x - 48, y - 48)))

const foundOnTheBeach = picture(1024, 614, shore, palm(70, 330, 2.2), palm(960, 310, 1.9), crate(176, 240, 140, 44, '#f7d6a4'),
  crate(740, 240, 140, 44, '#b9e6d8'), rows([[1, 216], [11, 276], [3, 780], [17, 840]], (i, x) => icon(asked[i][2], x, 206, 58)),
  place(dune(0, 0), 200, 500), shadow(850, 470, 50), place(castle, 850, 470, { size: 1.2 }),
  standing(friend('fennic'), 370, 470, 1.1, 'cheer'), shadow(650, 470, 70), kid.standing(650, 470, 1.1, armsAt(100, 100)), glad)

export default {
  game: [0, 5],
  tile: box(0, 0, 118, 118, 0, down('#c9bcff', '#ffe0e6')) + place(glass, 52, 52, { size: 0.92 }) + icon('teddy-bear', 52, 52, 52),
  files: lang => ({
    ...narrated({
      opText: lang('친구들은 무엇을 찾고 있을까요?', 'What are our friends looking for?'),
      edText: lang('모두 찾았어요! 정말 고마워요!', 'You found them all! Thank you!'),
      opVal: faceOf(650, 470, 1.1), edVal: faceOf(650, 470, 1.1),
    }),
    'title.mp3': voice(lang('생각 속 물건 찾기!', 'Think and find!')),
    'voice.mp3': voice(lang('친구가 생각하는 물건을 찾아서 눌러요!', 'Find what your friend is thinking of, and tap it!')),
    ...filesOf(asked, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(`${lang(ko, en)}!`) })),
    'game_find_1.mp3': effect('ask'),
    'game_find_2.mp3': effect('twinkle', underWords),
    'op.jpg': search(false), 'ed.jpg': search(true), 'ed_2.jpg': foundOnTheBeach,

    'stars.png': picture(64, 64, star(32, 34, 27, white)),
    'data_mirel.plist': sheet({
      'mirel_bg1.png': cropped(picture(200, 170, place(outlook(200, 170), 100, 85))),
      'mirel_bg2.png': picture(1024, 614, allBut(window, playroom), casing(window, white)),
      'mirel_bg3.png': cutOut(chest(540, 396, 60, '#ff8fb5'), [720, 163]),
      'mirel_bg4.png': cutOut(place(blocks, 440, 596), [289, 220]),
    }),
    'data_fennic.plist': sheet({
      'fennic_bg1.png': cutOut(hutInside, [682, 370]),
      'fennic_bg2.png': picture(1024, 614, allBut(hatch, beach), casing(hatch, '#ffe3a8')),
      'fennic_bg3.png': cutOut(chest(420, 598, 60), [280, 158]),
      'fennic_bg4.png': cutOut(dune(104, 612), [152, 48]),
      'fennic_bg5.png': cutOut(shadow(860, 540, 50) + place(castle, 860, 540), [875, 107]),
    }),
    'data_other.plist': sheet({
      ...filesOf([...asked.map(([, , name]) => rimmed(icon(name, 0, 0, 80), white, 3.5)), ...trifles.map(one => place(one, 0, 0, { size: 0.72 }))], (thing, i) =>
        ({ [`item_${i}.png`]: picture(96, 96, standingThing(thing)) })),
      ...filesOf(visitors, (name, i) => ({ [`ch${i + 1}.png`]: picture(150, 210,
        place(posed(friend(name), 'wave', 0.3), 75, 196, { size: 0.62 })) })),
      'think.png': picture(150, 170, place(thought, 0, 0)),
      'hood.png': kid.hood,
      'kid.png': picture(210, 150, shadow(105, 143, 42), place(kid.body(armsAt(8, 8), 0.84), 105, 58)),
    }),
    'data_card.plist': sheet(filesOf(asked, ([, , name], i) =>
      ({ [`card_${i}.png`]: cardOf(icon(name, 220, 222, 280), ['#bfe3ff', '#d4f2c0', '#fff0a8', '#ffd9e6'][i % 4]) }))),
  }),
}
