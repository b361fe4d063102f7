// The zoo: Gusto brings the child and a water cannon from one burning house to the next.
import {
  aside, bead, block, box, cardOf, child, effect, face, faceOf, friend, gold, grown, heart, icon, looking, narrated, picture, pivoted,
  place, posed, rainbow, rod, rounded, several, sheet, skeleton, solid, standing, star, together, vehicle, voice, without, withPart,
} from '../../../kit.mjs'
import { calmly, cardColours, carrying, drivingOn, forEach, hissing } from './outing.parts.mjs'
import { waterDrop } from '../../../kit/things/washing.mjs'
import { fires, grounds, houses, railing, strawAhead } from './zoo.houses.mjs'

// Key, card, how far below the top the game puts it, who it is, its name, and its call if it has one
const animals = [
  ['1_a', 13, 322, 'penguin', '펭귄'], ['2_a', 15, 325, 'lion', '사자', ['어흥!', 'Roar!']],
  ['2_b', 10, 304, 'elephant', '코끼리', ['뿌우!', 'Toot toot!']],
  ['3_a', 1, 330, 'monkey', '원숭이', ['우끼끼!', 'Ooh ooh!']], ['3_b', 5, 290, 'frog', '개구리', ['개굴개굴!', 'Ribbit ribbit!']],
  ['4_a', 4, 326, 'bear', '곰', ['으르렁!', 'Growl!']], ['4_b', 7, 273, 'panda', '판다'], ['4_c', 11, 328, 'fox', '여우', ['캥캥!', 'Yip yip!']],
  ['4_d', 9, 332, 'koala', '코알라'], ['5_a', 2, 294, 'pig', '돼지', ['꿀꿀!', 'Oink oink!']], ['5_b', 16, 310, 'dog', '강아지', ['멍멍!', 'Woof woof!']],
  ['5_c', 3, 313, 'cat', '고양이', ['야옹!', 'Meow!']], ['5_d', 8, 337, 'chick', '병아리', ['삐악삐악!', 'Cheep cheep!']],
  ['5_e', 6, 340, 'rabbit', '토끼'], ['5_f', 12, 311, 'mouse', '생쥐'], ['5_g', 14, 352, 'hippo', '하마'],
]
const floor = 466, hearth = 26 + strawAhead, animalSize = 1.12

// Gusto stands at (146, 500) of the screen, so that the cannon turns where the water starts. Unturned, it points 55 degrees up.
const [gustoX, gustoY] = [146, 500], pivot = [183 - gustoX, 259 - gustoY]
const barrel = rod('M-26 0H-8', '#6b6488', 12) + solid(rounded(7, [-12, -15], [56, -10], [56, 10], [-12, 15]), '#dfe6f5') +
  solid(rounded(5, [50, -11], [74, -17], [74, 17], [50, 11]), gold) + box(18, -14, 9, 28, 3, '#f74a3e') + bead(0, 0, 17, '#f74a3e') +
    bead(0, 0, 7, gold)
const engine = withPart(grown(without(vehicle('gusto'), 'ladder'), 1.1), 'mast', { under: 'side',
  shows: rod(`M${pivot}V-170`, '#aab4cc', 17) + block(pivot[0] - 20, -194, 40, 22, 8, gold) + block(-134, -156, 140, 26, 8, '#dfe6f5') })
const helmet = solid('M-62 -212Q-56 -268 0 -268Q56 -268 62 -212Q0 -232 -62 -212Z', '#f74a3e') + rod('M-72 -208Q0 -236 72 -208', gold, 11) +
  star(0, -246, 13, gold)
const firefighter = withPart(child('bear', face('happy'), { slot: 'face0_0' }), 'helmet', { on: 'head', shows: helmet })
const { figure: crew, both } = carrying(engine, firefighter, { at: [-52, -154], size: 0.86 })
const hero = withPart(crew, 'cannon', { at: pivot, shows: place(barrel, ...pivot, { turn: -55 }) })
const gripping = { armR: { turn: [-62] } }
const poses = [both('drive', 'stand', gripping), both('work', 'stand', gripping),
  both(together('work', looking('wide', 'o')), 'hungry', gripping), both('cheer', 'wave')]

const jet = several(8, i => icon('droplet', 262 + i * 30, 146 - i * 36 + i * i * 9.2, 28 + i * 2, { turn: -110 + i * 13 }))
const ownFace = faceOf(gustoX - 52, gustoY - 204, 0.86)
// On title and ending all stands higher, above the words.
const raised = (zoo, x) => place(zoo, x, -50) + box(0, 560, 1024, 54, 0, '#6cc24e')
const further = house => place(house, 48, -38, { size: 0.93 })

export default {
  game: [2, 1],
  tile: box(0, 0, 118, 118, 0, '#ffe9c4') + standing(friend('lion'), 59, 122, 0.42, 'wave') + place(helmet, 59, 112, { size: 0.36 }),
  files: lang => {
    const zoo = grounds(lang('동물원', 'ZOO'))
    return {
      ...narrated({
        opText: lang('동물원에 불이 났어요!\n동물 친구들을 구하러 가요!', 'There is a fire at the zoo!\nLet\'s help the animals!'),
        edText: lang('불을 다 껐어요. 고마워요!', 'The fire is out. Thank you!'), opVal: ownFace, edVal: [ownFace[0] + 70, ...ownFace.slice(1)],
      }),
      'title.mp3': voice(lang('동물원을 구해요!', 'Save the zoo!')),
      'narr_1.mp3': voice(lang('불난 곳을 꾹 눌러 물을 뿌려요!', 'Press and hold where it burns, to spray!')),
      'snd_common.mp3': aside(lang('어어! 어어!', 'Ooh! Ooh!'), 'rabbit'),
      'snd_fire1.mp3': hissing(), 'snd_move.mp3': drivingOn(),
      'snd_fire2.mp3': effect('fire', { loop: true, loud: -28 }),

      'op.jpg': picture(1024, 614, raised(zoo, 0), further(place(houses[1] +
        standing(friend('lion'), 0, -6, animalSize, 'surprise', 0) + place(railing, 0, 30) + place(posed(fires[0].figure), 5, hearth), 690, floor)),
        standing(hero, gustoX, gustoY - 50, 1, poses[0], 0), jet),
      'ed.jpg': picture(1024, 614, raised(zoo, -1024), rainbow(680, 300, 330, 0.2),
        further(place(houses[2] + place(railing, 0, 30), 690, floor)),   // who was saved joins them
        standing(hero, gustoX + 70, gustoY - 50, 1, both('stand', 'stand'), 0)),
      'bg.jpg': picture(2048, 614, zoo),
      'water.png': waterDrop(34, 11),
      '8_a.json': skeleton(hero, poses.map(pose => calmly(pose)), { aside: 158 - gustoX, middle: gustoY - 419, names: { cannon: 'bone22' } }),
      ...forEach(fires, ({ figure, burning }, n) => ({ [`7_${' abc'[n]}.json`]: skeleton(figure, [burning], { middle: floor + hearth - 383 }) })),
      ...forEach(animals, ([key, number, y, who, korean, call]) => ({
        [`${key}.json`]: skeleton(friend(who), [together('call',
          { eyes: { look: ['wide'] }, mouth: { look: ['o', 'wail', 'o', 'wail', 'sad', 'sad'] } }), 'hop'],
          { size: animalSize, middle: (floor - 6 - y) / animalSize }),
        [`card_${number}.mp3`]: voice(lang(`${korean}!`, `The ${who}!`)),
        ...call && { [`snd_${key}.mp3`]: aside(lang(...call), who) },
      })),
      'data_item.plist': sheet({
        ...forEach(houses, (house, n) => ({ [`${n}.png`]: pivoted(place(house, 0, floor - 288)) })),
        '6_a.png': pivoted(place(railing, 0, floor + 30 - 471)),
      }),
      'data_card.plist': sheet(forEach(animals, ([, number, , who]) => ({
        [`card_${number}.png`]: cardOf(standing(friend(who), 220, 400, 1.27, 'cheer', 0) + heart(366, 84, 26, '#ff5d7a'), cardColours[number % 6]),
      }))),
    }
  },
}
