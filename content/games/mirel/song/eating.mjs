// The eating song: everybody gets what they wish for, and a bit of everything makes strong.
import {
  around, block, box, disc, down, effect, filesOf, friend, gold, helping, holding, icon, looking, morsel, picture, place, posed, puffs,
  rows, several, shape, sheet, skeleton, spin, standing, star, stroke, thing, together, tool, twinkle, white, withPart,
} from '../../../kit.mjs'
import { badge, diningRoom, dinnerTable, foodLand, goal, groups, land, restaurant } from './eating.places.mjs'
import { belt, machineHum, onPlatter, platter, plumply } from './songs.belt.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'playful', lead: ['marimba', 'flute'], strum: ['marimba', '. . u . . . u .'],
  melody: `1 6_ 1 6_ 1 2 3 - | 7_ 5_ 7_ 5_ 2 3 4 -
         | 2 3 4 - - 4 . . | 3 . 1 . 3 . . . | 1 2 3 - - 3 . . | 2 . 7_ . 1 . . .`,
  chords: '1 | 5 | 5 | 1 | 1 | 5 1',
  words: lang([
    '꼬르르륵 배고파 | 숟가락을 들어요 | 밥도 한 입 냠냠냠 | 당근 한 입 냠냠냠',
    '생선 달걀 콩 두부 | 꼭꼭 씹어 먹어요 | 골고루 다 먹으면 | 키가 쑥쑥 자라요',
  ], [
    'Hungry tummy, time to eat | Get my spoon and take my seat | Rice and carrots, fish and peas | May I have a bit more, please',
    'Red and yellow, white and green | Look, my plate is nice and clean | Munch and crunch and sing this song | I am growing big and strong',
  ]),
})

const dishes = ['carrot', 'rice', 'strawberry', 'broccoli', 'fish', 'chicken', 'noodles', 'egg', 'watermelon', 'spaghetti']
const guests = ['mirel', 'fennic', 'dabu', 'gavi'], kid = kidAs('bear')
const spoon = place(tool('spoon'), -6, -62, { size: 0.6, turn: 62 })
const bite = food => place(morsel(food), 4, -24, { size: 0.8 })
const withSpoon = name => holding(friend(name), spoon)
const cast = {
  'json/intro_a': { figure: withSpoon('gavi'), at: [153, 293] },
  'json/intro_b': { figure: holding(friend('fennic'), bite('fish')), at: [861, 294] },
  'json/intro_d': { figure: holding(friend('mirel'), bite('carrot')), at: [376, 304] },
  'json/intro_e': { figure: withSpoon('dabu'), at: [644, 309] },
  'json/intro_f': { figure: kid, at: [507, 357] },
}

// At the counter the game places a friend 50 points above its mouth. A full one keeps a last bite of what it had.
const atCounter = (figure, moves) => sized(figure, moves, 1.45, 245)
const content = plumply(together('dance', looking('happy', 'yum')), 1.35)
const full = { e2: ['mirel', 'carrot'], e3: ['mirel', 'strawberry'], f2: ['fennic', 'fish'], f3: ['fennic', 'carrot'], g3: ['dabu'], h3: ['gavi'] }

const whirl = puffs([[0, 0, 150], ...Array.from({ length: 9 }, (_, i) =>
  [Math.round(128 * Math.sin(i * 0.7)), Math.round(140 * Math.cos(i * 0.7)), 68])])
const munching = skeleton(withPart(thing({ cloud: stroke(whirl, '#f7d9b0', 9) + shape(whirl, down(white, '#fff3dc')) }), 'crumbs', {
  on: 'all', shows: around(8, i => [place(spoon, 0, -110), star(0, -130, 24, gold),
    place(morsel(dishes[i % 4 ? 2 : 0]), 0, -140, { size: 0.8 }), star(0, -90, 16, '#ff9fb8')][i % 4]),
}), [{ length: 0.9, all: { size: [[0, 0.8], [0.1, 1], [0.3, 0.94], [0.5, 1.04], [0.9, 1.15]] }, cloud: { see: [[0, 1], [0.6, 1], [0.9, 0]] },
  crumbs: { ...spin(), see: [[0, 1], [0.6, 1], [0.9, 0]] } }], { middle: 50 })

const wish = picture(260, 200, rows([[130, 100, 82], [34, 128, 14], [11, 142, 7]], (x, y, r) =>
  disc(x, y, r, '#fff0b8', { line: '#ffa84d', width: 5 })))

// The runners, and how much lower than its body the game draws each: as it walks, and once more at the goal.
const runners = [['mirel', 13.5, 0], ['fennic', 0, 8.5], ['sisel', 0, 8.5], ['gavi', 9.5, 0]]
const crowned = name => friend(name, { wears: { head: icon('crown', 0, -246, 84) } })
const runner = ([name, lower, lowerAtGoal], i) => {
  const file = `json/eat_${'abcd'[i]}`, atGoal = figure => sized(figure, ['cheer'], 0.95, 110 - lower - lowerAtGoal)
  const { legL, legR, hips } = together('walk')
  return {
    [`${file}.json`]: skeleton(friend(name), { 2: 'walk', 3: together('eat', { legL, legR, hips }) },
      { size: 0.95, middle: (110 - lower) / 0.95, flip: true }),
    ...filesOf(groups, (_, group) => ({ [`${file}${group + 2}.json`]: atGoal(holding(friend(name), place(badge(group, 40), 4, -34))) })),
    [`${file}6.json`]: atGoal(crowned(name)),
  }
}

const slotX = n => 120 + n * 49.7
const runSheet = sheet({
  ...filesOf(groups.flatMap(([foods]) => foods), (food, i) => ({
    [`${i + 1}.png`]: picture(170, 170, disc(85, 85, 76, '#fffdf2', { line: groups[Math.floor(i / 3)][1], width: 8 }),
      place(morsel(food), 85, 85, { size: 1.4 }), twinkle(146, 26, 17)),
  })),
  'gauge_1.png': picture(700, 80, block(30, 6, 668, 70, 35, '#ffb86b'), box(38, 13, 653, 53, 27, '#fffaf0'),
    several(12, n => disc(slotX(n), 41, 21, '#f7e8d2'))),
  'gauge_2.png': picture(700, 96, disc(48, 48, 44, '#ffb86b'), disc(48, 48, 38, white), place(helping('rice'), 48, 72, { size: 0.5 })),
  ...filesOf(groups, (_, group) => ({ [`gauge_${group + 3}.png`]: picture(50, 50, place(badge(group, 23), 25, 25)),
    [`goal_${group + 2}.png`]: goal([group]) })),
  'goal_1.png': goal([0, 1, 2, 3]),
})

const allFed = picture(1024, 614, diningRoom(), rows(guests, (name, i) =>
  standing(withSpoon(name), 160 + i * 226, 464, 1.15, plumply(together('stand', looking('happy', 'yum')), 1.25))),
  dinnerTable)
const grownStrong = picture(1024, 614, foodLand, rows([[130, 452], [310, 470], [700, 470], [880, 452]], (x, y, i) =>
  standing(holding(friend(runners[i][0]), bite(groups[i][0][0])), x, y, 0.95, 'cheer', 0)), standing(kid, 512, 478, 1.35, hooray),
  rows([[76, 'carrot'], [190, 'corn'], [834, 'broccoli'], [948, 'strawberry']], (x, food) => place(helping(food), x, 602, { size: 0.8 })))

export default {
  game: [8, 5],
  tile: box(0, 0, 118, 118, 0, '#c9efdf') + place(posed(friend('fennic'), 'hungry'), 52, 124, { size: 0.42 }) +
    place(helping('rice'), 54, 120, { size: 0.46 }) +
    place(notes('#ff6b6b'), 98, 30, { size: 0.5 }),
  files: lang => ({
    ...concert(lang, {
      number: 16, title: lang('골고루 냠냠', 'A Bit of Everything'), colour: '#f58a3c', score: score(lang), cast,
      emblem: rows([[-160, 'broccoli'], [160, 'spaghetti']], (x, food) => place(helping(food), x, 84, { size: 1.05 })) +
        standing(withSpoon('fennic'), 0, 156, 0.95, 'hungry'),
      backdrop: ['source/intro/intro_bg.jpg', diningRoom(450) + boards()],
    }),
    ...games(16, score(lang), {
      says: lang('배고픈 친구가 와요. 먹고 싶어 하는 음식을 끌어다 줘요!', 'Here comes a hungry friend. Find the food it wants, and drag it over!'),
      ending: lang('모두 배불러요. 잘 먹었습니다!', 'Everyone is full. Thank you for the meal!'),
    }, {
      says: lang('화면을 누르면 폴짝! 골고루 먹어 봐요.', 'Tap to jump, and eat a bit of everything!'),
      ending: lang('골고루 먹으니 힘이 쑥쑥!', 'Good food makes us big and strong!'), face: faceOn(512, 478, 1.35),
    }),
    'source/ed1.jpg': allFed, 'source/ed2.jpg': grownStrong,
    'sound/s16_g1_walk_machine.mp3': machineHum, 'sound/se_starving.mp3': effect('rumble', { loop: true, seconds: 3.2, loud: -28 }),

    'source/1/1_bg.jpg': picture(1024, 614, restaurant), 'json/eat_1_k.json': munching,
    'source/1/songGame_16_1_source.plist': sheet({
      'eat_1_a.png': belt('#f0c89a', '#5cc9a8'), 'eat_1_b.png': platter('#6fb8f5'), 'eat_1_d.png': wish,
      ...filesOf(dishes, (dish, i) => ({ [`eat_1_c_${i + 1}.png`]: onPlatter(helping(dish)) })),
    }),
    ...filesOf(guests, (name, i) => ({ [`json/eat_1_${'efgh'[i]}.json`]: atCounter(friend(name), ['walk', 'hungry', 'eat', 'shake']) })),
    ...filesOf(Object.entries(full), ([file, [name, food]]) =>
      ({ [`json/eat_1_${file}.json`]: atCounter(holding(friend(name), food ? bite(food) : spoon), [content]) })),

    ...land(), ...filesOf(runners, runner), 'source/2/songGame_16_2_source.plist': runSheet,
  }),
}
