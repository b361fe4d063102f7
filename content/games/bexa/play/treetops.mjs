// The forest of giant trees: Jorb or Bexa bounces from bough to bough, up to the sky.
import {
  across, again, bead, blink, blossom, both, box, bush, clipped, cloud, disc, down, effect, foliage, gold, greens, hill, icon, knob, lawn, looking,
  move, mushroom, narrated, oval, paints, picture, pivoted, place, posed, rainbow, rod, rounded, rows, several, shape, sheet, skeleton,
  solid, squash, stroke, sway, vehicle, voice, white,
} from '../../../kit.mjs'
import { letterBall, letterVoices } from '../../../kit/things/letters.mjs'
import { alphabet, beaming, behind, flame, numberedLetters, plainLetterCards, riderFace, withRider } from './outing.riders.mjs'

// A trunk stands behind each of the game's five columns, and runs on from page to page.
const columns = [118, 315, 512, 709, 906], mist = '#dcf5e6'
const page = 1228, wave = (y, times, phase) => Math.sin(y / page * 2 * Math.PI * times + phase)
const bend = (i, y) => 12 * wave(y, 2 + i % 2, i * 2)
const downwards = x => Array.from({ length: 65 }, (_, n) => n * 20 - 20).map(y => `${x(y).toFixed(1)} ${y}`)
const trunk = (x, i, r, paint) => {
  const edge = side => downwards(y => x + bend(i, y) + side * (r + 4 * wave(y, 5, i + side)))
  return shape(`M${[...edge(-1), ...edge(1).reverse()].join('L')}Z`, paint)
}
const farLeaves = several(18, n => place(rows([[-52, 8, 40], [52, 10, 36], [0, -10, 52], [8, 22, 44]], (x, y, r) =>
  disc(x, y, r, n % 2 ? '#bfe8c8' : '#c9edc0')), n % 6 * 197 + 20, 130 + Math.floor(n / 6) * 400 + n * 71 % 190))
const ivy = (x, i) => {
  const at = y => x + bend(i, y) + 26 * wave(y, 6, i)
  return stroke(`M${downwards(at).join('L')}`, '#a5d494', 4) +
    several(24, n => place(oval(0, -11, 7, 12, '#a5d99a'), at(n * 51 + 26), n * 51 + 26, { turn: n % 2 ? 60 : -60 }))
}
const trunks = several(6, i => trunk(i * 197 + 20, i + 1, 13, '#c0e5d2')) + farLeaves + rows(columns, (x, i) =>
  trunk(x, i, [36, 27, 42, 28, 35][i], across('#ecd7b8', '#dcc09b', '#cbab88')) + (i % 2 ? ivy(x, i) : ''))
const sprig = side => stroke(`M0 0Q${side * 26} -4 ${side * 44} -24`, '#d2b490', 7) +
  rows([[48, -34, 40], [28, -24, 0], [56, -14, 90]], (x, y, turn) => place(oval(0, 0, 8, 15, '#b0e0ae'), side * x, y, { turn: side * turn }))
const bark = rows(columns, (middle, i) => several(6, n => {
  const y = 60 + n * 200 + (i * 67 + n * 29) % 90, x = middle + bend(i, y), side = (i + n) % 4 - 2
  return (i + n) % 2 ? place(sprig(side), x + side * 24, y) + oval(x, y + 40, 8, 13, 'none', { line: '#c4a380', width: 3 })
    : stroke(`M${x - 12} ${y}q-4 18 0 36M${x + 9} ${y + 22}q4 14 0 28`, '#c4a380', 3.5)
}))
const hollow = (i, y, who) => place(oval(0, 0, 26, 35, '#c4a380') + oval(0, 0, 21, 29, '#a9855f') + icon(who, 0, 4, 40), columns[i] + bend(i, y), y)
const forest = box(0, 0, 1024, page, 0, across('#cdeee6', mist, '#f2fadc', mist, '#cdeee6')) + trunks + bark
const floor = hill(1024, 178, 34, greens.far, { swing: 8 }) + bush(420, 56, 0.9) + bush(800, 58, 1, { dots: '#ff7d9c' }) +
  hill(1024, 178, 56, greens.near, { swing: 3 }) + lawn(14, { y: 90, w: 1024, h: 70 }) + mushroom(230, 140, 1.5) + mushroom(268, 150, 1) +
  mushroom(760, 146, 1.4, gold)

// Its flat top, where one lands, is at the origin.
const bough = (leaves, dot) => rod('M0 84Q-10 62 -50 46M0 84Q10 62 50 46M0 88V46', '#b9835a', 13) +
  foliage([[-80, 24, 28], [80, 24, 28], [-44, 28, 36], [44, 28, 36], [0, 30, 38]], leaves) +
  rows([[-70, 28], [-26, 44], [18, 24], [62, 38]], dot)
const boughs = [bough('#4fbf52', (x, y) => bead(x, y, 8, '#ff5d6e')), bough('#2fb384', (x, y) => place(blossom(11, white), x, y))]
const canopy = y => rows(columns, (x, i) => place(foliage([[-70, 10, 62], [70, 10, 62], [0, -24, 80], [0, 34, 60]], i % 2 ? '#5cc24f' : '#43b87a'),
  x, y))
const openSky = h => box(0, 0, 1024, h, 0, down('#58bdff', '#b5e6ff', mist)) + rainbow(512, h - 120, 400, 0.25) +
  cloud(150, h - 400, 1.1) + cloud(860, h - 290, 0.9)

const rocket = both(s => solid(rounded(6, [s * 14, -52], [s * 44, -6], [s * 12, -16]), '#3fa4f5')) +
  solid('M0 -124Q42 -80 20 -12H-20Q-42 -80 0 -124Z', '#fffaf0', box(-40, -130, 80, 38, 0, '#ff5d6e'), box(-40, -26, 80, 16, 0, '#ff5d6e')) +
  disc(0, -62, 14, gold) + disc(0, -62, 10, '#8fdcff')

const riders = { bexa: [[-56, -244], '#4f8ff2'], jorb: [[-52, -206], '#43b85c'] }
const boosters = both(s => place(flame, s * 60, -20, { turn: -90, size: 1.35 }))
const boosted = name => behind(vehicle(name), 'flame', { none: '', on: boosters }, [0, -20], 'body')
const jumper = name => withRider(boosted(name), riders[name][0], 104, riders[name][1])
const fire = (look, tall = [1]) => ({ flame: { look: [look], tall } }), mood = name => ({ mood: { look: [name] } })
const jumps = [
  move(0.8, looking(blink(0.6), 'smile'), fire('none'), { all: squash([1, 1.1, 1, 1, 1]), rider: { lift: [0, -8, 8, 4, 0] } }),
  move(0.7, looking('happy', 'open'), mood('happy'), fire('none'), { all: { turn: [0, -12, 10, 0] } }),
  move(0.7, looking('wide', 'o'), mood('surprised'), fire('on', [0.1, 0.5, 0.3, 1]), { all: { shift: again(6, -4, 4) } }),
  move(1, looking('happy', 'open'), mood('happy'), fire('on', again(6, 1, 1.4)), { all: { turn: sway(-4) } }),
  move(0.5, looking('wide', 'smile'), fire('on', [1, 0.3, 0.5, 0.05])),
]
const arrow = side => picture(104, 104, knob(104, paints.plain,
  shape(rounded(6, [side * 30, 0], [-side * 2, -28], [-side * 2, -11], [-side * 26, -11], [-side * 26, 11], [-side * 2, 11], [-side * 2, 28]),
    white)))

// With the face at the same place, whoever it is.
const leaping = { bexa: [341, 395, { size: 1.05, turn: -10 }], jorb: [330, 356, { size: 1.05, turn: -10 }] }
const soaring = { bexa: [350, 352, { size: 1.05, turn: -5 }], jorb: [342, 313, { size: 1.05, turn: -5 }] }
const setOut = climber => picture(1024, 614, forest, place(floor, 0, 450), hollow(4, 380, 'owl'),
  rows([[315, 410], [610, 330], [860, 210]], (x, y, i) => place(boughs[i % 2], x, y, { size: 1.15 })),
  place(letterBall('A'), 610, 266, { size: 1.25 }), place(letterBall('B'), 860, 146, { size: 1.25 }),
  place(posed(jumper(climber), beaming), ...leaping[climber]))
const arrived = (climber, friend) => picture(1024, 614, openSky(614), canopy(580), alphabet(512, 494, 395, 395, Math.PI),
  place(posed(boosted(friend), { ...beaming, ...fire('on', [0.8]) }), 690, 340, { size: 0.95, turn: 6 }),
  place(posed(jumper(climber), { ...beaming, ...fire('on', [0.8]) }), ...soaring[climber]))

export default {
  game: [2, 8],
  tile: place(boughs[0], 59, 82, { size: 0.36 }) + place(posed(vehicle('jorb'), beaming), 58, 72, { size: 0.32, turn: -10 }),
  files: lang => ({
    'title.mp3': voice(lang('나무 위로 폴짝!', 'Treetop hop!')),
    ...narrated({
      opText: lang('폴짝폴짝! 나무 꼭대기까지 올라가 볼까요?', 'Boing, boing! Shall we bounce to the very top?'),
      edText: lang('우아, 하늘까지 올라왔어요!', 'Wow, we bounced all the way to the sky!'),
      opVal: riderFace(jumper('jorb'), ...leaping.jorb), edVal: riderFace(jumper('bexa'), ...soaring.bexa),
    }),
    'narr_1.mp3': voice(lang('화살표를 꾹 눌러서 나무 위로 올라가요! 같은 글자를 네 개 모아요!',
      'Hold an arrow to hop from tree to tree! Catch four of the same letter!')),
    'game_jump_2.mp3': effect('thrust', { loud: -26 }),
    ...letterVoices(),

    'op.jpg': setOut('bexa'), 'op_2.jpg': setOut('jorb'),
    'ed.jpg': arrived('bexa', 'jorb'), 'ed_2.jpg': arrived('jorb', 'bexa'),
    'jump_back1.jpg': picture(1024, page, forest, hollow(0, 330, 'owl'), hollow(4, 720, 'chipmunk'), hollow(2, 130, 'bird')),
    'jump_back2.jpg': picture(1024, 700, openSky(700), clipped(0, 600, 1024, 100, 0, place(forest, 0, 700 - page)), canopy(590)),
    'jump_back3.png': picture(1024, 178, floor),
    ...Object.fromEntries(Object.keys(riders).map(name =>
      [`jump_${name}.json`, skeleton(jumper(name), jumps, { size: 0.7, middle: name === 'bexa' ? 152 : 137 })])),
    'data_item.plist': sheet({
      'jump_tree_1.png': pivoted(boughs[0]), 'jump_tree_2.png': pivoted(boughs[1]),
      'jump_rocket.png': picture(100, 130, place(rocket, 50, 130)), 'jump_arrow_1.png': arrow(-1), 'jump_arrow_2.png': arrow(1),
      ...numberedLetters('jump_alphabet_', letter => picture(92, 92, place(letterBall(letter), 46, 46, { size: 0.92 }))),
    }),
    'data_card.plist': sheet(plainLetterCards()),
  }),
}
