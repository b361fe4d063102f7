// Mirel and Dabu take turns at the toothbrush.
import { child, face, faceOf, looking, move, narrated, picture, place, posed, standing, voice, without } from '../../../kit.mjs'
import { lather } from '../../../kit/things/washing.mjs'
import { brushTeeth, gleaming, grinning, tooth, toothbrush, washCorner } from './brushteeth.routine.mjs'
import { ownGame } from './morning.friends.mjs'

const mirel = { ...ownGame('mirel'), wall: '#d3dcff' }, dabu = ownGame('dabu'), helper = [530, 500, 1.25]
const brush = (x, y, turn) => place(toothbrush(130), x, y, { turn })
const sayingAah = move(1, looking('open', 'o'))
const smile = (who, x, isClean) =>
  standing(isClean ? without(grinning(who), 'stains') : grinning(who), x, 510, 1.45, isClean ? gleaming : sayingAah, 0)
const inARow = isClean => picture(1024, 614, washCorner(mirel), smile(mirel, 300, isClean), smile(dabu, 770, isClean),
  standing(child('dino', face('happy')), ...helper, 'stand', 0), isClean ? '' : brush(622, 346, -70))

export default {
  game: [1, 2],
  tile: place(posed(tooth, 'wave', 0), 56, 66, { size: 0.88 }) + place(toothbrush(110), 46, 20, { size: 0.5, turn: 190 }) + lather(34, 32, 0.34),
  files: lang => ({
    'title.mp3': voice(lang('치카치카, 이 닦기!', 'Brush, brush, brush your teeth!')),
    ...narrated({
      opText: lang('이에 세균이 숨어 있어요.\n치카치카 닦아 줄까요?', 'Little germs hide on our teeth.\nLet\'s brush them away!'),
      edText: lang('이가 하얗고 튼튼해졌어요!', 'Clean, strong and shiny teeth!'),
      opVal: faceOf(...helper), edVal: faceOf(...helper),
    }),
    'op.jpg': inARow(false), 'ed.jpg': inARow(true),
    ...Object.fromEntries([0, 3].flatMap(first => [
      [`card_${first}.mp3`, voice(lang('치약 짜기!', 'Toothpaste!'))], [`card_${first + 1}.mp3`, voice(lang('치카치카!', 'Brush, brush!'))],
    ])),
    'card_2.mp3': voice(lang('헹구기!', 'Rinse!')),
    ...brushTeeth(lang, mirel, dabu),
  }),
}
