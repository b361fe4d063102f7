// Tidying up: toys in Mirel's playroom, clothes in Dabu's hall.
import {
  bead, block, box, disc, down, frame, friend, icon, mirror, narrated, picture, plant, rod, rug, shadow, sheet, sofa, sparkles, standing,
  steel, stroke, voice, walls, window, wood,
} from '../../../kit.mjs'
import { board, chest, emptyRoom, hanging, messyRoom, placeFrame, thingCard, thingFrame, tidyRoom } from './tidy.things.mjs'

const playroom = {
  suffix: '', colour: '#ffe08a',
  scenery: walls(1024, 614, 362, '#ffdfe6', { paper: 'dots' }) + window(170, 160, { w: 190, h: 110, curtain: '#9fdcc8' }) +
    rug(512, 500, { w: 900, colour: '#fff0c2' }) + sofa(286, 386, { size: 0.92, colour: '#a8d4f7' }) + block(232, 296, 108, 26, 13, '#fffaf4') +
    board(400, 508, 147) + board(566, 680, 155) + board(590, 700, 250) + chest(436, 640, 358, 408, '#ffd98f') +
    chest(760, 930, 286, 396, '#9fdcc8', 1, 2) + frame(766, 140, { shows: icon('rainbow', 0, 0, 52) }) + plant(984, 396, { size: 1.2 }) +
    rug(67, 374, { w: 130, colour: '#c9b4ff' }),
  things: [
    ['basketball', '공', 'A ball', 67, 336], ['sailboat', '돛단배', 'A boat', 622, 119], ['books', '그림책', 'Books', 635, 214],
    ['drum', '북', 'A drum', 830, 250], ['teddy-bear', '곰 인형', 'A teddy bear', 286, 262], ['alarm-clock', '시계', 'A clock', 455, 111],
    ['locomotive', '기차', 'A train', 585, 324], ['guitar', '기타', 'A guitar', 545, 193, hanging(-45)],
    ['kite', '연', 'A kite', 865, 192, hanging(20)],
    ['sauropod', '공룡', 'A dinosaur', 479, 320],
  ],
}

const wardrobe = shadow(444, 392, 120) + block(344, 116, 204, 274, 26, '#f5c48f') + box(358, 134, 176, 170, 16, down('#fdebd0', '#fff6e6')) +
  rod('M362 148H530', steel, 7) + stroke('M410 148v14M478 148v36', '#b08a6a', 4) + block(358, 314, 176, 62, 12, '#fbd9ae') +
  bead(446, 342, 7, '#fffaf4')
const hall = {
  suffix: 's', colour: '#b8e4ff',
  scenery: walls(1024, 614, 356, '#d3f0c4') + rug(512, 500, { w: 900, colour: '#dcebff' }) + wardrobe + mirror(80, 160, { size: 0.7 }) +
    board(166, 280, 142) + board(192, 312, 235) + chest(76, 190, 324, 392, '#ffb3c7', 1) + plant(270, 388) + board(606, 720, 180) +
    chest(610, 756, 319, 388, '#a8d4f7') + block(772, 100, 106, 180, 20, '#ffd98f') + box(781, 110, 88, 156, 12, '#fff6e6') +
    block(776, 188, 98, 9, 4, wood) + chest(772, 878, 265, 390, '#ffd98f', 1, 2) +
    frame(960, 140, { size: 0.8, shows: icon('sunflower', 0, 0, 48) }),
  things: [
    ['closed-umbrella', '우산', 'An umbrella', 932, 245, hanging(-135)], ['dress', '원피스', 'A dress', 478, 219],
    ['womans-hat', '모자', 'A hat', 662, 144],
    ['billed-cap', '야구 모자', 'A cap', 220, 106], ['t-shirt', '티셔츠', 'A shirt', 410, 196], ['handbag', '손가방', 'A handbag', 249, 199],
    ['shorts', '반바지', 'Shorts', 825, 229], ['socks', '양말', 'Socks', 825, 154], ['backpack', '가방', 'A backpack', 132, 288],
    ['running-shoe', '운동화', 'A shoe', 695, 283],
  ],
}

const forThings = ({ things }, make) => Object.fromEntries(things.flatMap((thing, t) => make(thing, t + 1)))
const frames = room => forThings(room, (thing, n) => [[`c_${n}${room.suffix}.png`, placeFrame(thing)],
  ...[...'ab'].map((letter, isSecond) => [`${letter}_${n}${room.suffix}.png`, thingFrame(thing, isSecond)])])
const cards = room => sheet(forThings(room, (thing, n) =>
  [...'ab'].map((letter, isSecond) => [`${letter}_${n}${room.suffix}c.png`, thingCard(thing, isSecond, room.colour)])))
const friends = does => standing(friend('mirel'), 160, 490, 1, does, 0) + standing(friend('dabu'), 740, 500, 1, does, 0)

export default {
  game: [1, 4],
  tile: icon('teddy-bear', 44, 46, 58) + icon('basketball', 82, 56, 40) + block(18, 64, 82, 42, 10, '#ff8fb5') +
  block(13, 60, 92, 12, 6, wood) +
    disc(59, 88, 8, '#fffaf4'),
  files: lang => ({
    ...narrated({
      opText: lang('방이 엉망이에요!\n물건을 같은 모양 자리로 옮겨 주세요.', 'What a mess!\nMove each thing to its own shape.'),
      edText: lang('모두 제자리! 방이 깨끗해졌어요.', 'Everything is in its place!'),
    }),
    'title.mp3': voice(lang('차곡차곡 정리해요!', "Let's tidy up!")),
    ...Object.fromEntries([...playroom.things, ...hall.things].map(([, korean, english], i) =>
      [`card_${i}.mp3`, voice(lang(`${korean}!`, `${english}!`))])),
    'op.jpg': picture(1024, 614, messyRoom(playroom), friends('sad')),
    'ed.jpg': picture(1024, 614, tidyRoom(playroom), friends('cheer'), sparkles(520, 240, 200)),
    '01_bg.jpg': picture(1024, 614, emptyRoom(playroom)), '02_bg.jpg': picture(1024, 614, emptyRoom(hall)),
    'data_item.plist': sheet({ ...frames(playroom), ...frames(hall) }), 'data_card.plist': cards(playroom), 'data_card2.plist': cards(hall),
  }),
}
