// Fennic is still half asleep: a wash wakes him.
import { child, face, faceOf, narrated, picture, place, posed, standing, tool, voice } from '../../../kit.mjs'
import { cardVoices, droplet, foldedTowel, lather, showerHead } from '../../../kit/things/washing.mjs'
import { ownGame } from './morning.friends.mjs'
import { faceSteps, moods, sleepyhead, washFace, washroom, washstand } from './washface.routine.mjs'

const fennic = ownGame('fennic'), helper = [716, 510, 1.4]
const atTheBasin = mood => picture(1024, 614, washroom(fennic), place(showerHead(fennic.colour, 74), 969, 65, { turn: -120 }),
  standing(sleepyhead(fennic), 420, 570, 2, mood, 0), standing(child('dino', face('happy')), ...helper, 'stand', 0),
  washstand(fennic), place(foldedTowel(fennic.colour), 178, 536), place(tool('soap'), 779, 535))

export default {
  game: [1, 7],
  tile: place(posed(sleepyhead(fennic), moods[3]), 59, 164, { size: 0.58 }) + lather(28, 86, 0.42) + lather(90, 84, 0.38, 1) +
  lather(60, 40, 0.3, 2) +
    droplet(100, 44, 0.6) + droplet(18, 50, 0.5),
  files: lang => ({
    'title.mp3': voice(lang('어푸어푸, 세수하기!', 'Splish splash, wash your face!')),
    ...narrated({
      opText: lang('페닉이 아직 졸린가 봐요.\n깨끗이 세수시켜 줄까요?', 'Fennic is still so sleepy.\nLet\'s wash his face!'),
      edText: lang('세수를 하니 얼굴이 반짝반짝해요!', 'A clean face, and wide awake!'),
      opVal: faceOf(...helper), edVal: faceOf(...helper),
    }),
    'op.jpg': atTheBasin(moods[0]), 'ed.jpg': atTheBasin(moods[9]),
    ...cardVoices(faceSteps(lang, fennic)), ...washFace(lang, fennic),
  }),
}
