// Two places where everything lies about: Mirel's playroom and Fennic's beach. Friends come to a window, and the child helps them look.
import {
  bead, block, both, box, bunting, card, cropped, cutOut, disc, down, effect, egg, faceOf, filesOf, flag, friend, gold, icon, lighter,
  narrated, outlook, palm, picture, place, plant, posed, puffs, rod, rows, rug, several, shade, shadow, shape, sheet, shelf, skies, sky,
  slab, solid, standing, star, stroke, tuft, twinkle, voice, walls, white, within, wood,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'
import { rimmed } from './classic.rim.mjs'

const asked = [
  ['곰 인형', 'Teddy bear', 'teddy-bear'], ['축구공', 'Soccer ball', 'soccer-ball'], ['자동차', 'Car', 'automobile'], ['우산', 'Umbrella', 'umbrella'],
  ['모자', 'Cap', 'billed-cap'], ['북', 'Drum', 'drum'], ['오리', 'Duck', 'duck'], ['사과', 'Apple', 'red-apple'], ['로켓', 'Rocket', 'rocket'],
  ['가방', 'Backpack', 'backpack'], ['시계', 'Clock', 'alarm-clock'], ['기차', 'Train', 'locomotive'], ['선물', 'Present', 'wrapped-gift'],
  ['바나나', 'Banana', 'banana'], ['왕관', 'Crown', 'crown'], ['신발', 'Boot', 'hiking-boot'], ['기타', 'Guitar', 'guitar'],
  ['헬리콥터', 'Helicopter', 'helicopter'], ['수박', 'Watermelon', 'watermelon'], ['책', 'Book', 'green-book'],
]
const others = ['puzzle-piece', 'crayon', 'socks', 'yo-yo', 'tennis', 'kite', 'bucket', 'ice-cream', 'cupcake', 'cookie']
const visitors = ['mirel', 'dabu', 'fennic', 'sisel', 'gavi', 'hulm', 'nemt', 'wobin']

/** All the screen but an opening, through which the friends are seen. */
const allBut = ([x, y, w, h], drawing) => within(`M0 0H1024V614H0ZM${x} ${y}v${h}h${w}V${y}Z`, drawing)
const casing = ([x, y, w, h], colour) => box(x, y, w, h, 10, 'none', { line: shade(colour, 0.4), width: 15 }) +
  box(x, y, w, h, 10, 'none', { line: colour, width: 11 }) +
  block(x - 16, y + h - 4, w + 32, 16, 8, colour)
const chest = (x, y, colour) => place(shadow(0, 68, 78) +
  solid(slab(-66, 0, 66, 68, 8, 14), colour, box(-48, 0, 12, 70, 0, gold), box(36, 0, 12, 70, 0, gold)) +
  solid(slab(-72, -6, 72, 12, 8), lighter(colour, 0.25)) + star(0, 38, 15, white), x, y, { size: 0.66 })

// Shelves and cupboards stand where the game lays things against the wall.
const window = [700, 104, 182, 140]
const cupboard = (x, top, w, h, colour) => shadow(x + w / 2, top + h, w * 0.56) + block(x, top, w, h, 10, colour) +
  block(x - 6, top - 4, w + 12, 12, 6, wood) +
  both(s => bead(x + w / 2 + s * w / 5, top + h / 2 + 2, 4.5, white))
const playroom = walls(1024, 614, 300, '#e4dcff', { paper: 'dots', ground: '#f7e2c4' }) + shelf(348, 144, { w: 200 }) +
  shelf(146, 194, { w: 130 }) +
  shelf(362, 248, { w: 216 }) + shelf(561, 250, { w: 62 }) + shelf(995, 202, { w: 70 }) + plant(104, 194, { size: 0.5 }) +
    bunting([-10, 66], [240, 66], 26, 0.8) +
  cupboard(388, 306, 200, 34, '#b9e6d8') + cupboard(898, 290, 124, 30, '#ffcfdc') + rug(206, 474, { w: 440, colour: '#d2ecf7' }) +
  rug(790, 486, { w: 420, colour: '#ffe0e6' }) + casing(window, white) +
  both(s => place(solid('M0 0H44Q42 60 10 92Q20 120 16 150H0Z', '#ffb3c7'), 791 - s * 116, 90, { flip: s < 0 })) +
    rod('M668 90H914', wood, 8)
const blocks = rows([[0, 0, '#ffc4cf'], [34, 0, '#bfe3ff'], [17, -31, '#fff0a8']], (x, y, colour) => block(x, y - 32, 32, 32, 7, colour))

const hatch = [600, 178, 170, 128], hut = '#a8e0ea'
const towel = (x, y, w, h, colour, turn) => place(box(-w / 2, -h / 2, w, h, 14, lighter(colour, 0.5)) +
  several(Math.floor(w / 56), i => box(22 - w / 2 + i * 56, -h / 2, 24, h, 0, colour)), x, y, { turn })
const beach = sky(1024, 50, skies.day) + box(0, 34, 1024, 100, 0, down('#6cc8f0', '#b4f0ee')) +
  stroke(several(9, i => `M${i * 120 + 20} ${76 + i % 2 * 12}q12 -6 24 0t24 0`), white, 3, 0.6) +
  shape(`M-20 104${several(9, i => `q64 ${i % 2 ? -16 : 16} 128 0`)}V640H-20Z`, down('#fff3d2', '#fbe0a8'), { line: white, width: 10 }) +
  solid('M836 72H938Q930 98 908 98H866Q844 98 836 72Z', '#ff9a8a') +
    several(70, i => disc(i * 149 % 1024, 130 + i * 83 % 480, 2.2, '#e8c484')) +
  towel(250, 490, 290, 140, '#cdeaf7', -5) + towel(362, 178, 200, 96, '#ffdce2', 4) + towel(690, 512, 240, 110, '#d8f2cc', 5) +
    palm(24, 262, 1.9) + palm(990, 214, 1.25) +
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

const search = isOver => picture(1024, 614, walls(1024, 614, 340, '#e4dcff', { paper: 'dots', ground: '#f7e2c4' }),
  bunting([-10, 20], [1034, 20], 36, 1.1),
  rug(512, 460, { w: 820, colour: '#d2ecf7' }), rows([130, 894], (x, side) => rows([190, 290], (y, row) =>
    shelf(x, y, { w: 200, on: isOver ? several(3, i => icon(asked[side * 6 + row * 3 + i][2], i * 64 - 64, -28, 60)) : '' }))),
  standing(friend('mirel'), 370, 470, 1.1, isOver ? 'cheer' : 'stand'), shadow(650, 470, 70),
    kid.standing(650, 470, 1.1, armsAt(isOver ? 100 : 10, 100)),
  isOver ? icon('teddy-bear', 510, 410, 130) + rows([[510, 290], [470, 200], [560, 150]], (x, y) => twinkle(x, y, 18, gold))
    : place(thought + icon('teddy-bear', 70, 62, 76), 436, 70, { size: 1.25 }) + place(glass, 790, 262, { turn: 80 }) +
      rows([[0, 880, 440], [1, 110, 450], [2, 220, 480], [5, 510, 440], [8, 190, 390], [11, 790, 484], [6, 950, 380], [12, 60, 370]],
        (i, x, y) =>
        icon(asked[i][2], x, y, 84, { turn: i * 17 % 30 - 15 })))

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
    'game_find_2.mp3': effect('twinkle'),
    'op.jpg': search(false), 'ed.jpg': search(true),

    'stars.png': picture(64, 64, star(32, 34, 27, white)),
    'data_mirel.plist': sheet({
      'mirel_bg1.png': cropped(picture(200, 170, place(outlook(200, 170), 100, 85))),
      'mirel_bg2.png': picture(1024, 614, allBut(window, playroom), casing(window, white)),
      'mirel_bg3.png': cutOut(chest(540, 350, '#ff8fb5'), [720, 163]),
      'mirel_bg4.png': cutOut(place(blocks, 440, 596), [289, 220]),
    }),
    'data_fennic.plist': sheet({
      'fennic_bg1.png': cutOut(hutInside, [682, 370]),
      'fennic_bg2.png': picture(1024, 614, allBut(hatch, beach), casing(hatch, '#ffe3a8')),
      'fennic_bg3.png': cutOut(chest(420, 552, '#c98a55'), [280, 158]),
      'fennic_bg4.png': cutOut(dune(104, 612), [152, 48]),
      'fennic_bg5.png': cutOut(shadow(860, 540, 50) + place(castle, 860, 540), [875, 107]),
    }),
    'data_other.plist': sheet({
      ...filesOf([...asked.map(thing => thing[2]), ...others], (name, i) =>
        ({ [`item_${i}.png`]: picture(96, 96, place(rimmed(name, i < asked.length ? 80 : 56, 3.5), 48, 48)) })),
      ...filesOf(visitors, (name, i) => ({ [`ch${i + 1}.png`]: picture(150, 210,
        place(posed(friend(name), 'wave', 0.3), 75, 196, { size: 0.62 })) })),
      'think.png': picture(150, 170, place(thought, 0, 0)),
      'hood.png': kid.hood,
      'kid.png': picture(210, 150, shadow(105, 143, 42), place(kid.body(armsAt(8, 8), 0.84), 105, 58)),
    }),
    'data_card.plist': sheet(filesOf(asked, ([, , name], i) =>
      ({ [`card_${i}.png`]: picture(440, 440, card(icon(name, 220, 222, 280), ['#bfe3ff', '#d4f2c0', '#fff0a8', '#ffd9e6'][i % 4])) }))),
  }),
}
