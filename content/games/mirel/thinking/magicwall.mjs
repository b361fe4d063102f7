// The magic wall: a friend is under a spell in the wizard's garden, behind six bricks that ask sums.
import {
  block, both, box, centred, child, cloud, cutOut, disc, down, effect, face, faceOf, filesOf, friend, glow, gold, hill, holding,
  inkColour, moon, mushroom, narrated, oval, pane, picture, place, plate, rod, rounded, rows, several, shade, shadow, shape, sheet,
  skeleton, sky, slab, solid, spot, standing, star, stars, stroke, twinkle, voice, white, words,
} from '../../../kit.mjs'
import { friendCard, itsMe } from './riddles.mjs'
import { cross } from './thinking.parts.mjs'

const captives = { a: 'sisel', b: 'dabu', c: 'gavi', d: 'hulm' }
const counts = [['일', 'One'], ['이', 'Two'], ['삼', 'Three'], ['사', 'Four'], ['오', 'Five'], ['육', 'Six'], ['칠', 'Seven'], ['팔', 'Eight'],
  ['구', 'Nine'], ['십', 'Ten']]
const brickPlaces = [[512, 238], [407, 328], [617, 328], [302, 419], [511, 419], [721, 419]]
const [violet, marble, floor] = ['#9a74e8', '#e6dcff', 326]

const brick = (colour, ...marks) => solid(slab(-102, -43, 102, 40, 16), colour, ...marks)
const plainBrick = brick(violet, star(0, 0, 19, '#cdb8ff'), both(s => twinkle(s * 56, s * 10, 11, '#cdb8ff')))
const litBrick = brick(gold, box(-95, -38, 190, 74, 12, '#fff8dc'))

// Under each numeral are as many dots, in fives: a child can count where it can't yet read.
const numeral = number => words(number, 0, -14, 56, inkColour, { edge: inkColour, width: 2 }) + several(number, i => {
  const inRow = Math.min(5, number - (i < 5 ? 0 : 5))
  return disc((i % 5 - (inRow - 1) / 2) * 12.5, i < 5 ? 17 : 29, 5, '#f0587a')
})
const [minus, plus] = [stroke('M-14 -6H14', '#2f96e8', 9), stroke('M-14 -6H14M0 -20V8', '#3fb85c', 9)]

const tower = (x, y, size, colour) => place(solid(slab(-40, -190, 40, 0, 6), '#cfc4f5',
  stroke('M-40 -60h26M10 -40h30M-8 -170h30', '#b4a6e8', 4)) +
  pane(0, -124, 26, 40, { round: 13, lit: true }) + solid(rounded(8, [0, -290], [56, -182], [-56, -182]), colour) + star(0, -294, 12, gold),
  x, y, { size })
const crystals = (x, y, size, colour) => place(shadow(0, 0, 44) + rows([[-20, -24, 0.7], [22, 22, 0.8], [0, 0, 1]], (dx, turn, tall) =>
  place(solid(rounded(4, [0, -84], [16, -62], [12, 0], [-12, 0], [-16, -62]), colour, stroke('M0 -80V0', white, 3, 0.5)),
    dx, 0, { turn, size: tall })),
  x, y, { size })
const steps = rows([[230, 420], [160, 372], [96, 324]], (half, y) =>
  solid(slab(512 - half, y - 4, 512 + half, y + 44, 12), marble, box(468, y - 4, 88, 48, 0, '#ff9fb8')))
const garden = sky(1024, 440, ['#5a55b8', '#a58ae0', '#ffc4cf']) + stars(1024, 260, 44) + moon(850, 96, 34) +
  cloud(150, 190, 0.8, '#d9c7f5') +
  hill(1024, 614, 350, ['#9fb4e8', '#8aa6dc'], { swing: 22 }) + tower(136, 410, 0.7, '#55c4cf') + tower(62, 420, 1, '#f0789a') +
  tower(946, 420, 0.9, '#f0789a') + hill(1024, 614, 412, ['#8fdcb8', '#55b89a'], { swing: 5 }) + oval(512, 466, 370, 24, '#c9f2dc') + steps +
  crystals(110, 478, 1, '#8fdcff') + crystals(920, 480, 1.1, '#ffb3dc') + mushroom(984, 486, 1.3, violet) + mushroom(42, 484, 1.1, violet)

// The spell: a dome of shimmering glass, in which the bricks are set.
const vault = 'M176 466C170 280 310 58 512 58S854 280 848 466Z'
const dome = shape(vault, down('#dff6ff', '#9fd0ff'), { see: 0.2 }) + stroke(vault, '#bfeaff', 12, 0.5) + stroke(vault, white, 4) +
  stroke('M236 310Q270 224 346 150M368 132L384 121', white, 11, 0.6) +
  rows([[650, 170, 16], [740, 290, 12], [390, 220, 11], [700, 230, 8]], (x, y, r) => twinkle(x, y, r))

// The answers lie on the wizard's table, between his books and his potions.
const potion = (x, size, colour) => place(block(-9, -82, 18, 14, 4, '#e0b884') +
  solid('M-11 -70H11V-52A28 28 0 1 1 -11 -52Z', '#e6f4ff', box(-30, -34, 60, 40, 0, colour), disc(8, -20, 4, white, { see: 0.7 })),
  x, 104, { size })
const table = box(0, 0, 1024, 120, 0, down('#4f6fd0', '#6f9ceb'), { see: 0.88 }) +
  several(12, i => star(66 + i * 89.5, i % 2 ? 40 : 84, 8, '#b9d2ff')) + several(33, i => disc(i * 32, 2, 15, '#cfe0ff')) +
  block(-20, -8, 1064, 16, 6, gold) +
  rows([[30, 82, 112, '#f0789a'], [42, 61, 94, '#55c4cf'], [34, 40, 92, violet]], (x, y, w, colour) =>
    block(x, y, w, 22, 7, colour) + box(x + 14, y + 6, w - 16, 10, 3, '#fff8dc')) + potion(918, 0.75, '#8fdcb8') + potion(968, 1, '#ff9fcb')

const wand = rod('M-4 10L26 -60', violet, 7) + disc(32, -74, 46, glow('#fff6c4')) + star(32, -74, 24, gold, { line: shade(gold) })
const wizard = holding(child('dino', face('happy')), wand)
const sum = (a, b) => place(numeral(a), -60, 0) + plus + place(numeral(b), 60, 0)

export default {
  game: [4, 9],
  tile: box(0, 0, 118, 118, 0, down('#5a55b8', '#ffc4cf')) + both(s => place(plainBrick, 59 + s * 51, 94, { size: 0.49 })) +
    place(litBrick + sum(1, 2), 59, 52, { size: 0.49 }) + twinkle(24, 17, 9) + star(92, 16, 8, gold),
  files: lang => ({
    ...narrated({
      opText: lang('친구가 마법의 벽에 갇혔어요.\n숫자로 마법을 풀어요!', 'A friend is stuck behind the magic wall.\nNumbers will break the spell!'),
      edText: lang('마법이 풀렸어요! 고마워요!', 'The spell is broken! Thank you!'),
      opVal: faceOf(122, 486, 1.05), edVal: faceOf(512, floor, 0.95),
    }),
    'title.mp3': voice(lang('숫자 마법의 벽!', 'The magic wall!')),
    'narr_main.mp3': voice(lang('노란 벽돌을 봐요. 더하거나 빼면 몇일까요? 맞는 숫자를 눌러요!',
      'Look at the yellow brick. Add, or take away. Then tap the right number!')),
    'snd_success.mp3': effect('done'),
    'card_0.mp3': effect('twinkle'),           // the friend says the name
    ...filesOf(counts, (count, i) => ({ [`44_${i + 1}.mp3`]: voice(`${lang(...count)}!`) })),
    'op.jpg': picture(1024, 614, garden, standing(friend('sisel'), 514, floor, 0.98, 'call'), dome,
      rows(brickPlaces, (x, y, i) => place(i ? plainBrick : litBrick + sum(2, 3), x, y)), standing(wizard, 122, 486, 1.05, 'stand', 0)),
    'ed.jpg': picture(1024, 614, garden, standing(wizard, 512, floor, 0.95, 'stand', 0),
      rows([['sisel', 386, 372], ['gavi', 640, 372], ['dabu', 230, 450], ['hulm', 796, 450]], (name, x, y, i) =>
        standing(friend(name), x, y, 0.8, i % 2 ? 'cheer' : 'wave', 0))),
    'wall_back.jpg': picture(1024, 614, garden),
    ...filesOf(Object.entries(captives), ([letter, name]) => ({
      [`wall_${letter}.json`]: skeleton(friend(name), ['stand', 'cheer'], { size: 0.98, middle: (floor - 282) / 0.98 }),
      [`${letter}_cry.mp3`]: voice(lang('앗, 다시 해 보자!', 'Oops! Try this one!'), name),
      [`${letter}_yaho.mp3`]: voice(`${lang('고마워!', 'Thank you!')} ${itsMe(lang, name)}`, name),
    })),
    'data_item.plist': sheet({
      'wall_e_1.png': cutOut(dome, spot(512, 290)),
      'wall_e_2.png': centred(210, 92, litBrick),
      'wall_e_3.png': centred(210, 92, plainBrick),
      'wall_g.png': picture(140, 108, plate(140, 108, '#fff3cf', { deep: 7 })),
      'wall_plus.png': centred(44, 56, plus),
      'wall_minus.png': centred(44, 56, minus),
      'x.png': cross,
      'tray.png': picture(1024, 120, table),
      'stars.png': picture(64, 64, star(32, 33, 10, white)),   // small, and trimmed by the sheet: thousands are quickly drawn
      ...filesOf(counts, (_, i) => ({ [`no_${i + 1}.png`]: centred(76, 84, numeral(i + 1)) })),
    }),
    'data_card.plist': sheet(filesOf(Object.entries(captives), ([letter, name], i) => ({ [`${letter}_card.png`]: friendCard(name, i) }))),
  }),
}
