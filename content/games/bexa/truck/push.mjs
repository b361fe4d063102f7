// The pushing contest: eight trucks in fancy dress come into the arena, by day and by floodlight.
import {
  aside, bead, box, cardOf, down, effect, gold, lighter, looking, named, picture, pivoted, place, posed, rod, sheet, skeleton, slab,
  solid, spares, standing, star, stroke, together, underWords, voice, white, withPart,
} from '../../../kit.mjs'
import { arena, confetti, trophy, truckFrame } from './truck.arena.mjs'
import { beckoning, costumeNames, grounded, inviting, monster, monsterNames, truck, truckMoves, truckPortrait } from './truck.art.mjs'

const { idle, push, pushed, cheer, dizzy } = truckMoves
const size = 1.3, ground = 56, blue = '#3fa9f5', red = '#ff6f7d'

// A cushion in front, so that nobody is hurt. It ends where the other truck's begins.
const padded = (figure, colour) => withPart(figure, 'ram', { at: [120, -130], under: 'body',
  shows: rod('M100 -132H140', spares.chrome, 12) + solid(slab(132, -166, 158, -102, 14), colour,
    stroke('M130 -146h30M130 -122h30', white, 7)) })
const players = ['bexa', 'hozu', 'gusto', 'valo'].map(name => padded(truck(name), blue))
const rivals = costumeNames.map(name => padded(truck(name), red))

// While it is pushed back, a hand shows what helps.
const player = figure => skeleton(inviting(grounded(figure)), [idle, together(pushed, beckoning), push,
  together(cheer, { shadow: { see: [1, 1, 0, 0, 0, 1, 1] } })],
  { size, middle: (205 - ground) / size })
// The game tells both trucks the same: 2 while the rival pushes, 3 while the child does.
const rival = figure => skeleton(grounded(figure), [idle, together(push, looking('open', 'yum')), pushed,
  together(dizzy, { shadow: { see: [0] } })],
  { size, middle: (171 - ground) / size, flip: true })

// Monsters on the wall, two by two, who hop in turn. The picture's middle is 63 points above their feet.
const fans = (n, frame) => pivoted([0, 1].map(i => place(
  posed(monster(monsterNames[(n + i * (2 + (n > 5))) % 6]), i === frame ? 'hop' : 'wave', 0.45), i * 104 - 52, 64, { size: 0.5 })).join(''))

const bar = colour => picture(520, 36, box(0, 0, 520, 36, 18, down(lighter(colour, 0.3), colour)), box(14, 6, 492, 7, 4, white, { see: 0.45 }))
const gauge = solid(slab(-284, -27, 284, 27, 27), white) + bead(-300, 0, 38, blue) + star(-300, 0, 21, white) +
  bead(300, 0, 38, red) + place(posed(monster('fuzzy', '#ffe9f0')), 300, 29, { size: 0.27 })

const facing = (figure, x, does) => place(standing(figure, 0, 0, 1.25, does, 0.3), x, 520, { flip: true })
const taunts = lang => [lang('내가 더 힘세지!', 'I\'m so strong!'), lang('나도 밀어 봐!', 'Try and push me!'), lang('이번엔 내 차례야!', 'Now it\'s my turn!'),
  lang('부릉부릉, 간다!', 'Here I come!'), lang('힘겨루기 하자!', 'Let\'s see who is stronger!')]
const farewells = lang => [lang('우아!', 'Whee!'), lang('어어!', 'Ooh!'), lang('아이코!', 'Ohh!'), lang('이히히!', 'Hee hee!'), lang('야호!', 'Yahoo!')]   // while the card tells what was won
const speakers = ['quesh', 'pelmo', 'dravo', 'skav', 'wumba']

export default {
  game: [5, 0],
  tile: truckPortrait(rivals[0], 59, 54, 100),
  files: lang => ({
    ...truckFrame({
      title: lang('몬스터 트럭 힘겨루기!', 'The big truck push!'),
      opText: lang('힘센 트럭들이 모였어요. 누가 제일 힘이 셀까요?', 'The big trucks are here. Who is the strongest of all?'),
      edText: lang('여덟 대를 모두 이겼어요! 우리가 챔피언이에요!', 'You pushed all eight! You are the champion!'),
      play: { melody: '1 1 . 1 3 - 1 - | 4 4 . 4 6 - 4 - | 5 5 6 5 3 - 1 - | 2 - 5_ - | 1 1 . 1 3 - 5 - | 6 6 . 6 1^ - 6 - | 5 3 4 2 | 1 - - .',
        chords: '1 | 4 | 1 | 5 | 1 | 4 | 5 | 1' },
    }),
    'op.jpg': picture(1024, 614, arena(), standing(rivals[4], 314, 520, 1.25, push),
      facing(rivals[0], 710, together(push, looking('open', 'yum'))),
      star(512, 300, 30, gold), star(484, 252, 13, white), star(544, 246, 17, gold)),
    'ed.jpg': picture(1024, 614, arena(1024, { isNight: true }), [[0, 300, 392], [2, 730, 392], [1, 150, 452], [3, 880, 452]].map(([i, x, y], n) =>
      standing(players[i], x, y, 0.78, n % 2 ? cheer : idle, 0)).join(''), trophy(512, 450, 1.7), confetti(1024, 400)),
    'source/1_back.jpg': picture(3072, 614, arena(3072)),
    'source/2_back.jpg': picture(3072, 614, arena(3072, { isNight: true })),
    'source/monsterTruck_1_source.plist': sheet({
      ...Object.assign({}, ...[0, 1].map(frame => named(costumeNames, (_, n) => [`a_${n + 1}-${frame + 1}.png`, fans(n, frame)]))),
      'o_1.png': pivoted(gauge), 'o_2.png': bar(blue), 'o_3.png': bar(red),
    }),
    'source/monsterTruck_1_card.plist': sheet(named(costumeNames, (name, i) => [`${i + 1}.png`,
      cardOf(truckPortrait(truck(name), 224, 226, 330), ['#ffe08a', '#ffd0de', '#bfe8ff', '#c5f0c0'][i % 4])])),
    ...named(players, (figure, i) => [`json/${'klmn'[i]}.json`, player(figure)]),
    ...named(rivals, (figure, i) => [`json/${'bcdefghi'[i]}.json`, rival(figure)]),

    'narr_1.mp3': voice(lang('우리 트럭을 톡톡톡 눌러서 밀어요!', 'Tap your truck fast, and push the other truck away!')),
    'narr0_fighting.mp3': voice(lang('힘내요! 트럭을 톡톡 눌러요!', 'Come on! Tap your truck!')),
    'card_0.mp3': voice(lang('트럭 카드!', 'A truck card!')),
    ...named(taunts(lang), (text, i) => [`snd_enemy_${i}.mp3`, voice(text, speakers[i])]),
    ...named(farewells(lang), (text, i) => [`snd_enemy_finish_${i}.mp3`, aside(text, speakers[i])]),
    'snd_goaway.mp3': effect('whee', underWords),
    'car_stop.mp3': effect('monster', { loop: true, loud: -30 }),
  }),
}
