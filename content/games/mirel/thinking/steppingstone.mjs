// Stepping stones: the child lays numbers into a brook, and a friend hops over to the picnic.
import {
  blob, block, box, cloud, disc, down, effect, filesOf, fir, friend, hill, icon, lawn, lighter, lilyPad, looking, mountain, move,
  narrated, oval, picture, place, posy, reeds, rock, rows, several, shade, shape, sheet, skeleton, skies, sky, solid, squash, standing,
  stroke, thing, tree, voice, white, withPart, wood, words,
} from '../../../kit.mjs'
import { friendCard } from './riddles.mjs'

const walkers = { 3: ['chick', '병아리'], 4: ['pig', '돼지'], 5: ['panda', '판다'], 6: ['frog', '개구리'], 7: ['dog', '강아지'] }
const colours = ['#ffc93c', '#6fd06a', '#ff9a5c', '#b594f5', '#ff9fcb']
const slotX = i => 220 + 115 * i

// A flat top to stand on, and the number in front.
const pebble = blob(52, -42, 42, { belt: 6, up: 0.72, low: 0.75 })
const stone = number => solid(pebble, colours[number - 1], oval(0, -30, 38, 13, lighter(colours[number - 1], 0.5))) +
  words(number, 0, 10, 58, white, { edge: shade(colours[number - 1], 1), width: 10 })
const afloat = number => oval(0, 34, 55, 14, white, { see: 0.6 }) + stone(number)
const gap = number => shape(pebble, '#2f86cf', { see: 0.55 }) +
  `<path d="${pebble}" fill="none" stroke="${white}" stroke-width="4" stroke-linecap="round" stroke-dasharray="9 11"/>` +
  words(number, 0, 3, 68, lighter(colours[number - 1], 0.45), { edge: '#1f5799', width: 10 })
const framed = drawing => picture(114, 104, place(drawing, 57, 52))

// The brook comes from a waterfall, and widens towards the child.
const brook = 'M450 150C400 176 190 180 166 260S150 400 96 470S60 580 40 620H984C960 570 970 520 930 470S880 340 858 260S620 176 574 150Z'
const falls = shape('M470 84H554L566 164H458Z', down('#9fe0ff', '#e8f9ff')) + stroke('M488 92L484 140M514 100V150M538 92L542 134', white, 4) +
  rock(424, 164, 2.3, '#b4b8dc') + rock(600, 164, 2.3, '#b4b8dc') + rock(444, 120, 1.5, '#c4c6e6') + rock(582, 120, 1.5, '#c4c6e6') +
  several(6, i => disc(467 + i * 18, 164 + i % 2 * 4, 13, white))
const picnic = shape('M884 318H1030V384H900Z', '#fff6e3') +
  stroke('M896 338H1030M902 364H1030M924 320L934 382M964 320L972 382M1004 320L1010 382',
    '#ff9fa8', 11, 0.7) + icon('basket', 984, 326, 66) + icon('watermelon', 932, 352, 42)
const valley = sky(1024, 220, skies.morning) + cloud(760, 56, 0.7) + mountain(512, 150, 0.9, '#8fa6e0') +
  hill(1024, 614, 132, ['#c6ec92', '#7fce54'], { swing: 8 }) +
  rows([250, 320, 700, 780], (x, i) => fir(x, 158 + i % 2 * 8, 0.8, { leaves: '#7cc9a0' })) +
  tree(30, 200, 1.3) + tree(990, 210, 1.4, '#ffb3c7') + lawn(30, { y: 190, w: 1024, h: 400 }) +
  shape(brook, down('#a5e4ff', '#5cbcf5', '#49a8ec'), { line: '#f7e2b0', width: 14 }) + falls + picnic +
  rows([[250, 440], [296, 462], [770, 430]], (x, y) => lilyPad(x, y, 1.7)) + icon('lotus', 770, 414, 40) + reeds(136, 420, 1.3) +
  reeds(912, 468, 1.3) + rock(96, 450, 1.1) + posy(46, 380, 1.3)

// The stones have come in a red punt, which lies along the near bank.
const hull = 'M6 62Q40 4 130 4H894Q984 4 1018 62Q984 118 894 118H130Q40 118 6 62Z'
const punt = shape('M0 0H1024V120H0Z', '#8fd45e') +
  shape('M82 0H944Q970 60 980 120H46Q58 60 82 0Z', '#49a8ec', { line: '#f7e2b0', width: 14 }) +
  box(92, 0, 842, 12, 0, '#4dabee') + solid(hull, '#f25e6c') +
  solid('M34 62Q60 17 134 17H890Q964 17 990 62Q964 105 890 105H134Q60 105 34 62Z', '#f5d9ac', stroke('M0 46H1024M0 76H1024', '#e0b884', 3),
    rows([256, 426, 600, 773], x => block(x - 11, 10, 22, 104, 3, wood))) +
  rows([15, 10, 5], r => disc(84, 62, r + 4, 'none', { line: '#c9a06a', width: 4 })) + icon('ring-buoy', 950, 62, 46)

// Ripples drift down, and a fish swims to and fro.
const ripples = (...places) => rows(places, (x, y) => stroke(`M${x - 514} ${y - 307}q12 8 24 0t24 0`, white, 3.5, 0.75))
const water = [
  ['near', ripples([330, 214], [600, 200], [200, 384], [480, 376], [660, 452])],
  ['far', ripples([470, 196], [700, 222], [340, 396], [800, 376], [540, 460])],
  ['fish', icon('tropical-fish', 0, 118, 52, { see: 0.8 })],
].reduce((figure, [name, shows]) => withPart(figure, name, { shows }), { ...thing({}), reach: 520 })
const flowing = { length: 6, near: { lift: [0, -10, 0, -10, 0], see: [1, 0.1, 1, 0.1, 1] },
  far: { lift: [-10, 0, -10, 0, -10], see: [0.1, 1, 0.1, 1, 0.1] },
  fish: { shift: [110, -110, 110], wide: [[0, 1], [2.8, 1], [3.1, -1], [5.7, -1], [6, 1]] } }

// In the air for just the 0.7 seconds in which the game moves it on.
const leap = off => {
  const land = off + 0.7, top = off + 0.35, arm = s => ({ turn: [[0, 0], [off, -s * 14], [top, s * 92], [land + 0.1, 0]] })
  return move(land + 0.3, looking('happy', 'open'), { armL: arm(1), armR: arm(-1), face: { shift: [5] }, all: {
    lift: [[0, 0], [off, 0, 'slowing'], [top, 40, 'quickening'], [land, 0]],
    ...squash([[0, 1], [off - 0.05, 0.82], [off + 0.08, 1.1], [land - 0.02, 1.04], [land + 0.08, 0.86], [land + 0.3, 1]]),
  } })
}
const onStones = (name, does) => skeleton(friend(name), [does], { size: 0.7, middle: 47 / 0.7 })
const row = (...laid) => rows([3, 1, 4, 2, 5, 1], (number, i) => place((laid.includes(i) ? afloat : gap)(number), slotX(i), 300))

export default {
  game: [4, 8],
  tile: box(0, 0, 118, 118, 0, down('#a5e4ff', '#49a8ec')) + place(afloat(1), 32, 90, { size: 0.48 }) +
  place(afloat(2), 86, 90, { size: 0.48 }) +
    standing(friend('frog'), 40, 76, 0.27, 'wave'),
  files: lang => ({
    ...narrated({
      opText: lang('친구들이 냇물을 건너고 싶대요.\n징검다리를 놓아 줄까요?', 'Our friends want to cross the brook.\nShall we lay some stepping stones?'),
      edText: lang('폴짝폴짝, 이제 모두 건널 수 있어요!', 'Hop, hop! Now everybody can cross!'),
    }),
    'title.mp3': voice(lang('숫자 징검다리!', 'Stepping stones!')),
    'narr_main.mp3': voice(lang('돌을 끌어서 똑같은 숫자 위에 놓아요!', 'Drag each stone to the same number in the water!')),
    'snd_bg.mp3': effect('stream', { loop: true, loud: -33 }),
    'snd_click.mp3': effect('click'),
    'snd_jump.mp3': effect('jump'),
    'card_0.mp3': voice(lang('참 잘했어요!', 'Well done!')),
    'op.jpg': picture(1024, 614, valley, row(0, 1, 2), standing(friend('pig'), 90, 280, 0.75, 'wave'),
      standing(friend('chick'), 220, 276, 0.7),
      standing(friend('frog'), 450, 276, 0.8, 'point')),
    'ed.jpg': picture(1024, 614, valley),             // the child's stones join it, and who has crossed
    '1_back.jpg': picture(1024, 614, valley),
    '1_a.json': skeleton(water, { animation: flowing }),
    ...filesOf(Object.entries(walkers), ([number, [name, called]]) => ({
      [`${number}_a.json`]: onStones(name, 'stand'),
      [`${number}_b.json`]: onStones(name, leap(name === 'frog' ? 0.2 : 0.28)),
      [`${number}_c.json`]: onStones(name, 'cheer'),
      [`${number}_yaho.mp3`]: voice(lang(`야호! ${called} 도착!`, `Hooray! The ${name} is across!`), name),
    })),
    'data_item.plist': sheet({ 'tray.png': picture(1024, 120, punt), ...filesOf([1, 2, 3, 4, 5], number => ({
      [`2_a_${number}.png`]: picture(128, 110, place(stroke(pebble, white, 12) + stone(number), 64, 53, { size: 1.04 })),
      [`2_b_${number}.png`]: framed(gap(number)),
      [`2_c_${number}.png`]: framed(afloat(number)),
    })) }),
    'data_card.plist': sheet(filesOf(Object.entries(walkers), ([number, [name]], i) => ({ [`${number}.png`]: friendCard(name, i) }))),
  }),
}
