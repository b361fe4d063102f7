// The maze: the child looks for two friends among the hedges and takes them to the door.
import { card, icon, meadow, strewn } from '../../kit/art.mjs'
import { face } from '../../kit/faces.mjs'
import { child, faceOf, friend } from '../../kit/friends.mjs'
import { picture } from '../../kit/render.mjs'
import { box, darker, disc, down, lighter, place, stroke } from '../../kit/shapes.mjs'
import { sheet } from '../../kit/sheet.mjs'
import { posed, standing } from '../../kit/skeleton.mjs'
import { narrated } from '../../kit/voice.mjs'
import { pairs, sounds } from './maze.sounds.mjs'
import { bodies, places, wallWidth, walls } from './maze.walls.mjs'

const gardens = [ // ground, hedge, what grows there
  ['#f8e6b8', '#55b04a', ['tulip', 'cherry-blossom']], ['#dff0c2', '#3f9a6a', ['mushroom', 'sunflower']], ['#ffe3ea', '#e86f9a', ['hibiscus', 'rose']],
  ['#dcefff', '#5c9ae8', ['snowflake', 'star']], ['#efe2ff', '#9a78d8', ['blossom', 'hyacinth']],
]
const hedge = (lines, colour) => {
  const all = lines.map(([[x1, y1], [x2, y2]]) => `M${x1.toFixed(1)} ${y1.toFixed(1)}L${x2.toFixed(1)} ${y2.toFixed(1)}`).join('')
  return place(stroke(all, darker(colour, 0.35), wallWidth + 4), 0, 6) + stroke(all, colour, wallWidth + 4) + place(stroke(all, lighter(colour, 0.3), wallWidth - 9), 0, -3)
}
const garden = maze => {
  const [ground, colour, plants] = gardens[maze % gardens.length]
  return picture(1024, 614, box(0, 0, 1024, 614, 0, down(lighter(ground, 0.3), ground)), strewn(plants, 26, { x: 60, y: 120, w: 900, h: 460, size: 22, seed: maze + 1 }).replace(/^/, '<g opacity=".55">') + '</g>',
    hedge(walls(maze), colour))
}

// ---- little ones: a large head right on a small body, 96 points tall -----------------------------------------------------
const headParts = ['earL', 'earR', 'head', 'eyes', 'mouth', 'face0']
const only = (figure, wanted) => ({ ...figure, slots: figure.slots.filter(({ name }) => headParts.includes(name) === wanted) })
const little = (figure, move, moment, look, head) => picture(140, 150, place(
  place(posed(only(figure, false), move, moment), 0, 0, { size: 0.4 }) + place(posed(only(figure, true), move === 'walk' ? 'stand' : move, moment), look * 3, 85 * head, { size: head, turn: look * 5 }), 70, 146))

const frames = (number, figure, rows, head = 0.6) => Object.fromEntries(Object.entries(rows).flatMap(([letter, [move, look = 0]]) =>
  (letter === 'a' ? [0.3] : [0, 0.5]).map((moment, i) => [`${number}_${letter}_${i + 1}.png`, little(figure, move, moment, look, head)])))

// The child's own face goes over the empty hood.
const hooded = (() => {
  const figure = child('dino', '')
  return { ...figure, slots: figure.slots.filter(s => s.name !== 'face0') }
})()

const texts = lang => ({
  opText: lang('친구들이 미로에서 길을 잃었어요.\n함께 찾으러 가요!', 'Our friends are lost in the maze.\nLet\'s go and find them!'),
  edText: lang('모두 찾았어요! 만세!', 'We found them all! Hooray!'),
  opVal: faceOf(330, 420, 1.1), edVal: faceOf(512, 424, 0.7),
})

export default {
  game: [4, 0],
  tile: place(garden(0).svg, -20, -20, { size: 0.25 }) + standing(friend('sisel'), 59, 100, 0.3, 'wave'),
  files: lang => ({
    'version.dat': '1', ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': picture(1024, 614, garden(0).svg, standing(child('dino', face('happy')), 330, 420, 1.1, 'point', 0), standing(friend('fennic'), 640, 400, 0.95, 'call'), standing(friend('sisel'), 800, 420, 0.95, 'call', 0.5)),
    'ed.jpg': picture(1024, 614, meadow(1024, 614, { horizon: 300 }), pairs.flat().map((name, i) => standing(friend(name), 80 + (i + (i > 3)) * 108, 390 + i % 2 * 34, 0.66, i % 2 ? 'cheer' : 'wave', 0)).join(''), standing(child('dino', face('happy')), 512, 424, 0.7, 'wave', 0)),

    ...Object.fromEntries(places.flatMap((_, maze) => [[`${maze + 1}_back.jpg`, garden(maze)], [`${maze + 1}.json`, bodies(walls(maze))]])),
    'data_item.plist': sheet({
      '10.png': picture(96, 110, box(4, 12, 88, 98, 40, '#a8643a'), box(12, 20, 72, 92, 32, down('#e09a5e', '#c47a42')), stroke('M36 26V108M60 26V108', '#a8643a', 4), disc(72, 70, 6, '#ffd94a'), icon('star', 48, 16, 34)),
      ...frames(9, hooded, { a: ['stand'], b: ['walk'], c: ['cheer'], e: ['walk'] }, 0.76),
      ...Object.assign({}, ...pairs.flat().map((name, i) => frames(i + 1, friend(name), { a: ['stand'], b: ['call'], c: ['walk', 1], d: ['cheer'], e: ['walk', -1] }))),
    }),
    'data_card.plist': sheet(Object.fromEntries(pairs.map(([first, second], i) => [`${i + 1}.png`,
      picture(440, 440, card(place(posed(friend(first), 'wave', 0.3), 138, 470, { size: 1.5 }) + place(posed(friend(second), 'cheer', 0), 304, 480, { size: 1.5 }), ['#ffd166', '#a5d8ff', '#c3f0a8', '#ffc9de'][i]))]))),
  }),
}
