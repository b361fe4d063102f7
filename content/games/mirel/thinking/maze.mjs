// The maze: the child looks for two friends among the hedges and takes them to the door.
import {
  box, bunting, cardOf, child, face, faceOf, friend, meadow, moves, narrated, picture, place, posed, posy, rows, shadow, sheet, standing,
  together, trail,
} from '../../../kit.mjs'
import { bodies, places, plan } from '../../../kit/things/mazes.mjs'
import { bower, garden, gate, hedges, seasons } from './maze.garden.mjs'
import { pairs, sounds } from './maze.sounds.mjs'

const mazes = places.map((_, number) => plan(number))
const hero = child('dino', face('happy'))

// Between the hedges all are small, with a large head. Their feet are at the picture's lower edge. Each letter is a move and a direction.
const frame = (drawing, side) => picture(170, 170, shadow(85, 164, 26), place(drawing, 85, 166, { flip: side < 0 }))
const frames = (number, draw, letters) => Object.fromEntries(Object.entries(letters).flatMap(([letter, [move, side = 0]]) =>
  (letter === 'a' ? [0] : [0, move === 'walk' ? 0.5 : 0.25])
    .map((moment, i) => [`${number}_${letter}_${i + 1}.png`, frame(draw(moves[move], moment, side), side)])))
const little = name => (move, moment, side) =>
  place(posed(friend(name), together(move, { head: { size: [1.4], turn: [side ? 6 : 0] } }), moment), 0, 0, { size: 0.36 })
const lost = pairs.flat().map((name, i) =>
  frames(i + 1, little(name), { a: ['stand'], b: ['call'], c: ['walk', 1], d: ['cheer'], e: ['walk', -1] }))

// The game lays the child's own face over the hood, 77 points wide and from 25 above the feet; so the hood stays where it is.
const costume = child('dino', '')
const half = isHood => ({ ...costume, slots: costume.slots.filter(({ bone }) => /^(head|ear|face|hat)/.test(bone) === isHood) })
const hooded = frames(9, (move, moment) => place(posed(half(false), together(move, { all: { wide: [1.45] } }), moment), 0, 0, { size: 0.33 }) +
  place(posed(half(true)), 0, 44, { size: 0.64 }), { a: ['stand'], b: ['walk', 1], c: ['cheer'], e: ['walk', -1] })

// The garden from outside: rows of hedges, one behind the other.
const row = (y, size, ...spans) =>
  place(hedges(spans.map(([from, to]) => [[from / size, 0], [to / size, 0]]), seasons[0], { tall: 36, seed: y }), 0, y, { size })
const corner = [[[30, 40], [30, 210]], [[30, 40], [80, 40]], [[30, 130], [70, 130]], [[110, 210], [240, 210]], [[226, 30], [226, 110]]]
const park = meadow(1024, 614, { horizon: 210, flowers: 0 }) + trail([560, 290], [470, 614], 420, 40)

const texts = lang => ({
  opText: lang('친구들이 미로에서 길을 잃었어요.\n함께 찾으러 가요!', 'Our friends are lost in the maze.\nLet\'s go and find them!'),
  edText: lang('모두 찾았어요! 만세!', 'We found them all! Hooray!'),
  opVal: faceOf(330, 478, 1.05), edVal: faceOf(512, 432, 0.8),
})

export default {
  game: [4, 0],
  tile: box(0, 0, 118, 118, 0, seasons[0].way) + standing(friend('sisel'), 74, 88, 0.3, 'wave') +
    place(hedges(corner, seasons[0]), 0, 0, { size: 0.46 }),
  files: lang => ({
    ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': picture(1024, 614, park, row(270, 0.8, [0, 380], [470, 1024]),
      standing(friend('sisel'), 890, 318, 0.75, 'call', 0.5), standing(friend('dabu'), 130, 318, 0.75, 'wave'),
      row(322, 1.1, [0, 250], [380, 700], [820, 1024]),
      standing(friend('fennic'), 750, 380, 0.9, 'call'), row(392, 1.5, [0, 430], [660, 1024]), place(bower, 545, 420, { size: 2.1 }),
      posy(90, 470, 1.5), posy(900, 480, 1.6, 2), standing(hero, 330, 478, 1.05, 'point', 0)),
    'ed.jpg': picture(1024, 614, park, row(300, 1.3, [0, 1024]), bunting([0, 90], [512, 110], 34, 1.3),
      bunting([512, 110], [1024, 90], 34, 1.3), place(gate, 512, 340, { size: 2.2 }),
      rows(pairs.flat(), (name, i) =>
        standing(friend(name), 72 + i * 106 + (i > 3) * 138, 400 + i % 2 * 28, 0.68, i % 2 ? 'cheer' : 'wave', 0)),
      standing(hero, 512, 432, 0.8, 'wave', 0)),

    ...Object.fromEntries(mazes.flatMap((maze, i) =>
      [[`${i + 1}_back.jpg`, picture(1024, 614, garden(maze, i))], [`${i + 1}.json`, bodies(maze.walls)]])),
    'data_item.plist': sheet(Object.assign({ '10.png': picture(130, 150, place(gate, 65, 122, { size: 0.94 })) }, hooded, ...lost)),
    'data_card.plist': sheet(Object.fromEntries(pairs.map(([first, second], i) => [`${i + 1}.png`, cardOf(
      standing(friend(first), 130, 396, 1.15, 'wave') + standing(friend(second), 310, 396, 1.15, 'cheer', 0) + row(430, 1.4, [0, 440]),
      ['#ffd166', '#a5d8ff', '#d9c7ff', '#ffc9de'][i])]))),
  }),
}
