// Hidden things. What draws a thing into its picture also notes its place and makes its icon, so the three can't disagree.
import { block, both, box, bush, disc, down, icon, picture, place, sheet, star, voice, wood } from '../../../kit.mjs'
import { pictures } from './hidden.pictures.mjs'
import { cheering, foundMark, magnifier, missMark, searchSounds } from './search.parts.mjs'

const reach = 50                                   // of a tap, from a thing's middle
const drawn = ({ name, x, y, size, turn }) => icon(name, x, y, size, { turn })
/** One of so many compartments. Side by side they fill the game's brown bar, which becomes the rim of a tray. */
function wanted({ name }, count) {
  const w = Math.floor(1024 / count) - 6
  return picture(w, 104, block(0, 0, w, 104, 20, wood, 4), box(6, 6, w - 12, 89, 15, down('#ffdfae', '#fff0d4')),
    both(side => star(w / 2 + side * (w / 4 + 17), 52, 7, '#f5c88a')), disc(w / 2, 51, 42, '#fffaf0'), icon(name, w / 2, 51, 68))
}
const byName = (a, b) => a.name < b.name ? -1 : 1  // so that the bar doesn't tell where to look

const all = () => Object.values(pictures).map((paint, id) => {
  const layers = paint()
  return { id, svg: layers.map(layer => layer.name ? drawn(layer) : layer), things: layers.filter(layer => layer.name).sort(byName) }
})

export default {
  game: [3, 3],
  tile: bush(52, 96, 0.95, { dots: '#ffffff' }) + place(magnifier(icon('lady-beetle', 0, 0, 46)), 54, 48, { size: 0.86 }),
  files: lang => {
    const painted = all()
    return {
      'title.mp3': voice(lang('숨은 그림 찾기!', 'Hidden pictures!')),
      'narr_01.mp3': voice(lang('아래에 있는 것들이 그림 속에 숨었어요. 찾아서 눌러 보세요!',
        'These things are hiding in the picture. Find them and tap them!')),
      ...searchSounds(lang('우아, 다 찾았다!', 'Hooray, you found them all!')),
      'ed_2.json': cheering('#8fd8ff', '#ffe27a'),
      ...Object.fromEntries(painted.flatMap(({ id, svg, things }) => [
        [`hidden_${id}_bg.jpg`, picture(1024, 614, svg)],
        [`data_${id}.json`, { data: things.flatMap(({ x, y }) => [x, 614 - y, reach]) }],
      ])),
      'data_item.plist': sheet({
        'hidden_c_1.png': foundMark, 'hidden_c_2.png': missMark,
        ...Object.fromEntries(painted.flatMap(({ id, things }) => things.map((one, i) =>
          [`hidden_${id}_${i + 1}.png`, wanted(one, things.length)]))),
      }),
    }
  },
}
