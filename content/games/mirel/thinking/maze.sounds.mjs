// What is heard in the maze. Two friends wait in each: they speak when they're found, and cheer at the door.
import { aside, effect, voice } from '../../../kit.mjs'

/** Who waits, in pairs. */
export const pairs = [['fennic', 'sisel'], ['dabu', 'nemt'], ['gavi', 'hulm'], ['kukku', 'mirel']]

export const sounds = lang => ({
  'title.mp3': voice(lang('꼬불꼬불, 미로 찾기!', 'The maze!')),
  'narr_main.mp3': voice(lang('친구들을 만나서 문으로 가요!', 'Find your friends, and go to the door!')),
  'snd_walk.mp3': effect('step', { loud: -27 }),
  ...Object.fromEntries(pairs.flatMap(([first, second], i) => [
    [`${i + 1}_1_1.mp3`, voice(lang('찾았다! 같이 가자!', "You found me! Let's go!"), first)],
    [`${i + 1}_2_1.mp3`, voice(lang('고마워! 나도 갈래!', "Thank you! I'll come, too!"), second)],
    [`${i + 1}_1_2.mp3`, voice(lang('만세!', 'Hooray!'), first)],
    [`${i + 1}_2_2.mp3`, aside(lang('야호!', 'Yippee!'), second)],
  ])),
  // The cards count the mazes.
  ...Object.fromEntries([lang('하나', 'One'), lang('둘', 'Two'), lang('셋', 'Three'),
    lang('넷', 'Four')].map((count, i) => [`card_${i}.mp3`, voice(`${count}!`)])),
})
