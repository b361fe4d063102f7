// Putting things away: toys in Kelpo's room, tools in Bexa's garage.
import {
  aside, block, bunting, clock, disc, faceOf, icon, inTurn, narrated, oval, picture, rows, rug, scene, several, shadow, sheet, sparkles,
  spot, standing, stroke, vehicle, voice, walls, window, wood,
} from '../../../kit.mjs'
import {
  chest, cubby, cupboard, door, emptyRoom, hangsFrom, messyRoom, placeFrame, standsOn, thingCard, thingFrame,
} from '../../../kit/things/tidying.mjs'
import { helper } from './daily.things.mjs'

const honey = '#ffd98f', mint = '#9fdcc8', coral = '#ffb9a8', sky = '#a8d4f7'

const toyCupboards =
  cupboard(280, 498, 184, 404, coral, door(292, 392, 204, 276, honey), cubby(400, 490, 202, 290), cubby(290, 392, 286, 382),
    door(402, 488, 304, 384, honey)) +
  cupboard(504, 772, 236, 404, mint, cubby(513, 763, 254, 356), rows([514, 642], x => door(x, x + 120, 367, 389, mint))) +
  cupboard(778, 944, 306, 404, honey, rows([790, 865], x => door(x, x + 68, 326, 384, coral)))
// Kelpo's rug has a road to drive round.
const roadRug = rug(540, 512, { w: 940, colour: '#dff5cf' }) + oval(540, 510, 350, 56, 'none', { line: '#dcdcf2', width: 44 }) +
  stroke(several(24, i => rows([0, 0.45], (part, k) => {
    const angle = (i + part) * Math.PI / 12
    return `${'ML'[k]}${540 + 350 * Math.cos(angle)} ${510 + 56 * Math.sin(angle)}`
  })), '#ffffff', 4)

// The owner `stands` in the room, and the game puts them `at` a place, from the top.
const nursery = {
  owner: 'kelpo', stands: [130, 440, 1.04], at: [212, 348], firstCard: 10, colour: '#b8e4ff',
  scenery: walls(1024, 614, 340, '#cfe6ff', { paper: 'dots' }) + window(140, 160, { w: 160, h: 100, curtain: '#ffd166' }) + roadRug +
    bunting([690, 110], [880, 104], 18) + block(900, 116, 96, 24, 12, wood) + toyCupboards,
  things: [
    ['locomotive', '기차', 'A train', 713, 304, standsOn(355, 104)], ['t-rex', '공룡', 'A dinosaur', 552, 308, standsOn(355, 100)],
    ['helicopter', '헬리콥터', 'A helicopter', 610, 189, standsOn(238, 128)], ['guitar', '기타', 'A guitar', 448, 228, standsOn(289, 90)],
    ['robot', '로봇', 'A robot', 348, 141, standsOn(186, 100)], ['rocket', '로켓', 'A rocket', 438, 140, standsOn(186, 100)],
    ['sailboat', '돛단배', 'A boat', 887, 262, standsOn(308, 104)], ['yo-yo', '요요', 'A yo-yo', 947, 190, hangsFrom(130, 104)],
    ['basketball', '공', 'A ball', 335, 338, standsOn(381, 96)], ['teddy-bear', '곰 인형', 'A teddy bear', 802, 255, standsOn(308, 106)],
  ],
}

const workbench = block(346, 82, 368, 280, 22, '#f5b97f') + block(358, 94, 344, 256, 14, '#fdeccd') +
  several(108, i => disc(376 + i % 12 * 28, 112 + Math.floor(i / 12) * 28, 2.2, '#e3c28f')) + chest(352, 708, 344, 414, '#ff9f8a', 4)
const lockers = cupboard(722, 816, 292, 408, honey, rows([312, 352], y => door(732, 806, y, y + 35, honey))) +
  cupboard(820, 940, 140, 408, sky, rows([830, 883], x => door(x, x + 47, 160, 262, sky)), cubby(828, 932, 274, 380))
const garage = {
  owner: 'bexa', stands: [186, 430, 1.12], at: [214, 301], firstCard: 0, colour: '#ffe08a',
  scenery: walls(1024, 614, 344, '#c4ece2', { paper: 'bricks', ground: '#ddd6ee' }) + clock(230, 140) +
    rug(530, 516, { w: 960, colour: '#f5eedc' }) + block(14, 82, 104, 24, 12, wood) + block(956, 168, 64, 140, 16, '#fff3dc') +
    workbench + lockers,
  things: [
    ['hammer', '망치', 'A hammer', 525, 200, hangsFrom(122, 126, 45)],
    ['screwdriver', '드라이버', 'A screwdriver', 658, 144, hangsFrom(106, 124, -135)],
    ['backpack', '가방', 'A backpack', 989, 238, hangsFrom(186, 104)],
    ['rescue-workers-helmet', '안전모', 'A helmet', 773, 246, standsOn(296, 104)],
    ['toolbox', '공구 상자', 'A toolbox', 615, 294, standsOn(346, 122)], ['broom', '빗자루', 'A broom', 59, 152, hangsFrom(96, 140, -30)],
    ['radio', '라디오', 'A radio', 481, 303, standsOn(346, 110)], ['billed-cap', '모자', 'A cap', 405, 183, hangsFrom(150, 112)],
    ['sponge', '스펀지', 'A sponge', 900, 98, { ...standsOn(143, 100), turn: 50 }],
    ['bucket', '양동이', 'A bucket', 872, 327, standsOn(379, 102)],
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
    // The card says its name at the same time.
    [`snd_${owner}_1.mp3`]: { ...aside(lang('이히히!', 'Hee hee!'), owner), loud: -27 },
    [`snd_${owner}_2.mp3`]: { ...aside(lang('우아!', 'Ooh!'), owner), loud: -27 },
    ...Object.fromEntries(room.things.map(([, korean, english], i) =>
      [`card_${room.firstCard + i}.mp3`, voice(lang(`${korean}!`, `${english}!`))])),
  }
}

const [childX, childY, childSize] = [770, 505, 0.7]   // where no tidy thing is in the way
const pair = (owner, does) => standing(vehicle(owner), 136, 444, 1.1, does, 0) + standing(helper, childX, childY, childSize, 'wave', 0)
const messy = room => picture(1024, 614, messyRoom(room), pair(room.owner, 'sad'))
const ending = room => picture(1024, 614, emptyRoom(room), pair(room.owner, 'cheer'), sparkles(560, 240, 200))

export default {
  game: [1, 6],
  tile: icon('rocket', 40, 44, 50) + icon('robot', 78, 48, 46) + block(18, 64, 82, 42, 10, '#55b4fa') + block(13, 60, 92, 12, 6, '#ffd166') +
    disc(59, 88, 8, '#fffaf4'),
  files: lang => ({
    ...narrated({
      opText: lang('물건이 여기저기 흩어졌어요.\n함께 정리해 볼까요?', 'Things all over the floor!\nShall we put them away?'),
      edText: lang('정리 끝! 씽씽 달릴 수 있어요.', 'All tidy, with room to drive!'),
      opVal: faceOf(childX, childY, childSize), edVal: faceOf(childX, childY, childSize),
    }),
    'title.mp3': voice(lang('제자리에 쏙쏙!', 'Put it away!')),
    'narr_1.mp3': voice(lang('바닥에 있는 물건을 같은 모양 자리로 옮겨 주세요!', 'Move each thing from the floor to its own shape!')),
    ...roomFiles(lang, nursery, 1), ...roomFiles(lang, garage, 2),
    'op.jpg': messy(nursery), 'op_2.jpg': messy(garage),
    'ed.jpg': ending(nursery), 'ed_2.jpg': ending(garage),
    'data_item.plist': sheet(Object.assign({}, ...rooms.map(frames))),
  }),
}
