// Tidying up: toys in Mirel's playroom, clothes in Dabu's hall.
import {
  bead, block, both, disc, egg, frame, friend, icon, mirror, narrated, oval, picture, place, plant, rod, rows, rug, shadow, sheet, slab,
  sofa, solid, sparkles, standing, star, steel, stroke, voice, walls, window, within, wood,
} from '../../../kit.mjs'
import {
  cubby, cupboard, door, emptyRoom, hangsFrom, messyRoom, placeFrame, standsOn, thingCard, thingFrame, tidyRoom,
} from '../../../kit/things/tidying.mjs'

const honey = '#ffd98f', mint = '#9fdcc8', sky = '#a8d4f7', rose = '#ffb3c7'

const toyCupboard = cupboard(398, 706, 154, 412, honey, door(410, 494, 176, 258, rose), cubby(504, 694, 172, 258), cubby(410, 694, 270, 364),
  rows([410, 556], x => door(x, x + 138, 374, 397, sky)))
const toyChest = shadow(836, 404, 104) + solid(slab(748, 308, 924, 404, 22), mint,
  rows([778, 894], x => stroke(`M${x} 300V410`, '#d9f5ea', 14)), star(836, 362, 22, '#fff6c9')) +
  solid(slab(740, 296, 932, 322, 13), wood)
const pouffe = shadow(67, 412, 62) + solid(slab(8, 374, 126, 414, 20), '#c9b4ff') + oval(67, 380, 50, 10, '#e2d7ff')
const playroom = {
  suffix: '', colour: '#ffe08a',
  scenery: walls(1024, 614, 362, '#ffdfe6', { paper: 'dots' }) + window(150, 160, { w: 170, h: 110, curtain: mint }) +
    rug(512, 506, { w: 900, colour: '#fff0c2' }) + sofa(268, 388, { size: 0.84, colour: sky }) + toyCupboard + toyChest + pouffe +
    frame(770, 130, { size: 0.8, shows: icon('rainbow', 0, 0, 52) }) + plant(984, 404, { size: 1.2 }),
  things: [
    ['basketball', '공', 'A ball', 67, 336, standsOn(384, 108)], ['sailboat', '돛단배', 'A boat', 622, 119, standsOn(156, 94)],
    ['books', '그림책', 'Books', 635, 214, standsOn(257, 90)], ['drum', '북', 'A drum', 830, 250, standsOn(300, 104)],
    ['teddy-bear', '곰 인형', 'A teddy bear', 286, 262, standsOn(328, 128)], ['alarm-clock', '시계', 'A clock', 455, 111, standsOn(156, 92)],
    ['locomotive', '기차', 'A train', 585, 324, standsOn(363, 106)], ['guitar', '기타', 'A guitar', 545, 193, standsOn(257, 90)],
    ['kite', '연', 'A kite', 865, 192, hangsFrom(100, 104, 35)], ['sauropod', '공룡', 'A dinosaur', 479, 320, standsOn(363, 102)],
  ],
}

const hanger = (x, y) => stroke(`M${x} 136V${y}`, '#b08a6a', 4)
const wardrobe = solid(egg(444, 112, 84, 34), '#f5c48f') + bead(444, 96, 8, '#fffaf4') +
  cupboard(344, 548, 106, 396, '#f5c48f', cubby(356, 536, 124, 306), rod('M360 136H532', steel, 7), hanger(410, 150), hanger(478, 180),
    rows([356, 450], x => door(x, x + 86, 320, 378, '#f5c48f'))) +
  both(s => place(solid('M0 0L30 -12Q36 -12 36 -4V196Q36 204 30 202L0 186Z', '#fbd9ae') + bead(25, 100, 5, '#fffaf4'),
    446 + s * 100, 124, { flip: s < 0 }))
const hallStand = cupboard(72, 196, 336, 396, rose, door(84, 180, 354, 381, rose)) +
  cupboard(176, 306, 144, 396, rose, cubby(188, 296, 162, 252), rows([188, 244], x => door(x, x + 52, 266, 378, rose)))
const shoeCupboard = cupboard(606, 756, 186, 396, sky, door(618, 744, 206, 238, sky), cubby(618, 744, 246, 328), door(618, 744, 342, 378, sky))
const dresser = cupboard(768, 882, 180, 396, honey, cubby(777, 873, 197, 282), rows([296, 340], y => door(779, 871, y, y + 38, honey)))
const coatStand = shadow(976, 396, 40) +
  rod('M976 380V150M976 196Q940 204 932 180M976 196Q1004 202 1010 180M948 392Q976 366 1004 392', wood, 11) + bead(976, 144, 12, wood)
const hall = {
  suffix: 's', colour: '#b8e4ff',
  scenery: walls(1024, 614, 356, '#d3f0c4') + rug(512, 504, { w: 900, colour: '#dcebff' }) + mirror(80, 150, { size: 0.7 }) + hallStand +
    wardrobe + shoeCupboard + dresser + coatStand + plant(34, 400),
  things: [
    ['closed-umbrella', '우산', 'An umbrella', 932, 245, hangsFrom(182, 130, -135)],
    ['dress', '원피스', 'A dress', 478, 219, hangsFrom(178, 112)],
    ['womans-hat', '모자', 'A hat', 662, 144, standsOn(189, 118)], ['billed-cap', '야구 모자', 'A cap', 220, 106, standsOn(148, 100)],
    ['t-shirt', '티셔츠', 'A T-shirt', 410, 196, hangsFrom(148, 98)], ['handbag', '손가방', 'A handbag', 249, 199, standsOn(251, 94)],
    ['shorts', '반바지', 'Shorts', 825, 229, standsOn(281, 92)], ['socks', '양말', 'Socks', 825, 154, standsOn(183, 96)],
    ['backpack', '가방', 'A backpack', 132, 288, standsOn(339, 110)], ['running-shoe', '운동화', 'A shoe', 695, 283, standsOn(327, 92)],
  ],
}

const forThings = ({ things }, make) => Object.fromEntries(things.flatMap((thing, t) => make(thing, t + 1)))
// The game has two looks for each, "a" and "b". They are alike: the ending shows the toys that were tidied.
const frames = room => forThings(room, (thing, n) => [[`c_${n}${room.suffix}.png`, placeFrame(thing)],
  ...[...'ab'].map(letter => [`${letter}_${n}${room.suffix}.png`, thingFrame(thing)])])
const cards = room => sheet(forThings(room, (thing, n) =>
  [...'ab'].map(letter => [`${letter}_${n}${room.suffix}c.png`, thingCard(thing, false, room.colour)])))
// Whichever of the rooms is played, it is seen: a wall parts them as in a doll's house.
const bothRooms = drawn => within(slab(-20, -20, 506, 640, 1), place(drawn(playroom), -200, 0)) + within(slab(540, -20, 1044, 640, 1), drawn(hall)) +
  block(498, -20, 50, 660, 0, '#fffaf4')
const friends = does => standing(friend('mirel'), 160, 490, 1, does, 0) + standing(friend('dabu'), 622, 476, 1, does, 0)

export default {
  game: [1, 4],
  tile: icon('teddy-bear', 44, 46, 58) + icon('basketball', 82, 56, 40) + block(18, 64, 82, 42, 10, '#ff8fb5') + block(13, 60, 92, 12, 6, wood) +
    disc(59, 88, 8, '#fffaf4'),
  files: lang => ({
    ...narrated({
      opText: lang('방이 엉망이에요!\n물건을 같은 모양 자리로 옮겨 주세요.', 'What a mess!\nMove each thing to its own shape.'),
      edText: lang('모두 제자리! 방이 깨끗해졌어요.', 'Everything is in its place!'),
    }),
    'title.mp3': voice(lang('차곡차곡 정리해요!', "Let's tidy up!")),
    ...Object.fromEntries([...playroom.things, ...hall.things].map(([, korean, english], i) =>
      [`card_${i}.mp3`, voice(lang(`${korean}!`, `${english}!`))])),
    'op.jpg': picture(1024, 614, bothRooms(messyRoom), friends('sad')),
    'ed.jpg': picture(1024, 614, bothRooms(tidyRoom), friends('cheer'), sparkles(520, 240, 200)),
    '01_bg.jpg': picture(1024, 614, emptyRoom(playroom)), '02_bg.jpg': picture(1024, 614, emptyRoom(hall)),
    'data_item.plist': sheet({ ...frames(playroom), ...frames(hall) }), 'data_card.plist': cards(playroom), 'data_card2.plist': cards(hall),
  }),
}
