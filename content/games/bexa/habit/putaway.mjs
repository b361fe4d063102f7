// Putting things away: toys in Kelpo's room, tools in Bexa's garage.
import {
  block, bunting, clock, disc, faceOf, icon, inTurn, narrated, picture, rug, scene, several, shadow, sheet, sparkles, spot, standing,
  tyres, vehicle, voice, walls, window,
} from '../../../kit.mjs'
import {
  board, chest, emptyRoom, hanging, messyRoom, placeFrame, thingCard, thingFrame, tidyRoom,
} from '../../mirel/habit/tidy.things.mjs'
import { helper } from './daily.things.mjs'

// The owner `stands` in the room, and the game puts them `at` a place, from the top.
const nursery = {
  owner: 'kelpo', stands: [142, 436, 1.1], at: [212, 348], firstCard: 10, colour: '#b8e4ff',
  scenery: walls(1024, 614, 340, '#cfe6ff', { paper: 'dots' }) + window(140, 160, { w: 160, h: 100, curtain: '#ffd166' }) +
    rug(540, 510, { w: 940, colour: '#dff5cf' }) + board(294, 494, 175) + board(552, 668, 225) + bunting([690, 110], [900, 104], 18) +
    chest(496, 764, 342, 404, '#ffb9a8', 3) + chest(762, 936, 295, 400, '#ffd98f', 1, 2) + rug(335, 376, { w: 120, colour: '#ffc4cf' }),
  things: [
    ['locomotive', '기차', 'A train', 713, 304], ['t-rex', '공룡', 'A dinosaur', 552, 308], ['helicopter', '헬리콥터', 'A helicopter', 610, 189],
    ['guitar', '기타', 'A guitar', 448, 228, hanging(-45)], ['robot', '로봇', 'A robot', 348, 141], ['rocket', '로켓', 'A rocket', 438, 140],
    ['sailboat', '돛단배', 'A boat', 887, 262], ['yo-yo', '요요', 'A yo-yo', 947, 190, hanging()], ['basketball', '공', 'A ball', 335, 338],
    ['teddy-bear', '곰 인형', 'A teddy bear', 802, 255],
  ],
}

const pegboard = block(346, 92, 372, 162, 20, '#fbe3bc') +
  several(65, i => disc(364 + i % 13 * 28, 114 + Math.floor(i / 13) * 28, 2.2, '#e3c28f'))
const garage = {
  owner: 'bexa', stands: [196, 426, 1.15], at: [214, 301], firstCard: 0, colour: '#ffe08a',
  scenery: walls(1024, 614, 344, '#c4ece2', { paper: 'bricks', ground: '#ddd6ee' }) + pegboard + clock(230, 140) + board(846, 952, 134) +
    chest(420, 680, 335, 410, '#ff9f8a', 3) + tyres(773, 390, { count: 3, size: 1.15 }) + shadow(872, 364, 44) +
    rug(530, 516, { w: 960, colour: '#f5eedc' }),
  things: [
    ['hammer', '망치', 'A hammer', 525, 200, hanging(45)], ['screwdriver', '드라이버', 'A screwdriver', 658, 144, hanging(-135)],
    ['fire-extinguisher', '소화기', 'A fire extinguisher', 989, 238, hanging()], ['rescue-workers-helmet', '안전모', 'A helmet', 773, 246],
    ['toolbox', '공구 상자', 'A toolbox', 615, 294], ['broom', '빗자루', 'A broom', 59, 152, hanging(-30)], ['radio', '라디오', 'A radio', 481, 303],
    ['carpentry-saw', '톱', 'A saw', 405, 183, hanging(-135)], ['sponge', '스펀지', 'A sponge', 900, 98], ['bucket', '양동이', 'A bucket', 872, 327],
  ],
}
const rooms = [nursery, garage]

const forLooks = ({ things }, make) =>
  Object.fromEntries(things.flatMap((thing, i) => [...'cd'].map((letter, isSecond) => make(`${letter}_${i + 1}.png`, thing, isSecond))))
const frames = (room, r) => ({
  ...forLooks(room, (name, thing, isSecond) => [`clean_${r + 1}_${name}`, thingFrame(thing, isSecond)]),
  ...Object.fromEntries(room.things.map((thing, i) => [`clean_${r + 1}_a_${i + 1}.png`, placeFrame(thing)])),
})

function roomFiles(lang, room, n) {
  const { owner, stands: [x, y, size] } = room
  return {
    [`clean_${n}_back.png`]: picture(1024, 614, emptyRoom(room), shadow(x, y, 120 * size)),
    [`clean_${n}_b.json`]: scene({ owner: [vehicle(owner), x, y, size] }).skeleton('owner', spot(...room.at), ['stand', inTurn('hop', 'wave')]),
    [`data_card${n}.plist`]: sheet(forLooks(room, (name, thing, isSecond) => [name, thingCard(thing, isSecond, room.colour)])),
    // They speak together with the card, so they only cry out.
    [`snd_${owner}_1.mp3`]: voice(lang('와!', 'Yay!'), owner), [`snd_${owner}_2.mp3`]: voice(lang('야호!', 'Wow!'), owner),
    ...Object.fromEntries(room.things.map(([, korean, english], i) =>
      [`card_${room.firstCard + i}.mp3`, voice(lang(`${korean}!`, `${english}!`))])),
  }
}

const pair = does => standing(vehicle('kelpo'), 150, 440, 1.2, does, 0) + standing(helper, 880, 486, 0.8, 'wave', 0)

export default {
  game: [1, 6],
  tile: icon('rocket', 40, 44, 50) + icon('robot', 78, 48, 46) + block(18, 64, 82, 42, 10, '#55b4fa') + block(13, 60, 92, 12, 6, '#ffd166') +
    disc(59, 88, 8, '#fffaf4'),
  files: lang => ({
    ...narrated({
      opText: lang('장난감이 여기저기 흩어졌어요.\n함께 정리해 볼까요?', 'Toys all over the floor!\nShall we put them away?'),
      edText: lang('정리 끝! 씽씽 달릴 수 있어요.', 'All tidy, with room to drive!'),
      opVal: faceOf(880, 486, 0.8), edVal: faceOf(880, 486, 0.8),
    }),
    'title.mp3': voice(lang('제자리에 쏙쏙!', 'Put it away!')),
    'narr_1.mp3': voice(lang('바닥에 있는 물건을 같은 모양 자리로 옮겨 주세요!', 'Move each thing from the floor to its own shape!')),
    ...roomFiles(lang, nursery, 1), ...roomFiles(lang, garage, 2),
    'op.jpg': picture(1024, 614, messyRoom(nursery), pair('sad')),
    'ed.jpg': picture(1024, 614, tidyRoom(nursery), pair('cheer'), sparkles(560, 240, 200)),
    'data_item.plist': sheet(Object.assign({}, ...rooms.map(frames))),
  }),
}
