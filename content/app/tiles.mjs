// A picture in the menu for every game. The maker hands over what the games' recipes draw: { 'mirel/5/0': drawing }.
import { icon, tile, words } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, darker, disc, lighter, place, shape } from '../kit/shapes.mjs'
import { sheet } from '../kit/sheet.mjs'
import { posed } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'

const colours = ['#ff9f8a', '#ffc15e', '#ffe27a', '#b5e48c', '#8fdcc8', '#8fcbff', '#b9b4ff', '#f3b0f0', '#ffb3c7', '#d8c3a5']

// In the middle of a tile: an icon by name, a friend's head, a vehicle, or a letter. Two things stand for more.
const thing = (what, size = 74) => {
  const [kind, name] = what.split(':')
  if (kind === 'friend') return place(posed(friend(name), 'wave', 0.3), 59, 160, { size: 0.62 * size / 74 })
  if (kind === 'car') return place(posed(vehicle(name), 'stand'), 59, 92, { size: 0.37 * size / 74 })
  if (kind === 'monster') return place(posed(vehicle(name, null, { monster: true }), 'stand'), 58, 100, { size: 0.34 * size / 74 })
  if (kind === 'letter') return words(name, 59, 56, 64, '#ffffff', { edge: '#e8694f' })
  if (kind === 'paint') return icon('paintbrush', 70, 46, 56) + disc(44, 70, 22, ball(lighter(name, 0.3), name), { line: '#ffffff', width: 4 })
  return icon(kind, 59, 56, size)
}
const drawn = what => what.includes('+') ? what.split('+').map((one, i) => place(thing(one, 60), i ? 20 : -16, i ? 12 : -10)).join('') : thing(what)

// By theme and category, for every game a picture that stands in until the game's recipe brings its own.
const categories = {
  mirel: {
    0: 'racing-car drum fishing-pole rabbit cookie puzzle-piece red-apple airplane rocket magic-wand',
    1: 'alarm-clock bowl-with-spoon toothbrush toilet teddy-bear zzz soap friend:mirel+droplet shower friend:fennic friend:dabu friend:gavi friend:sisel friend:hulm friend:nemt friend:kukku friend:koala',
    2: 'fire-engine police-car package hammer paintbrush tractor school tooth wrench locomotive',
    3: 'musical-notes crayon star magnifying-glass-tilted-left eyes puzzle-piece input-numbers joker',
    4: 'world-map sparkles wrench teacup-without-handle umbrella-with-rain-drops rainbow bust-in-silhouette telescope rock crystal-ball',
    6: Array.from({ length: 24 }, (_, i) => ['friend:fennic', 'friend:mirel'][+(i > 7)] + '+' +
      'balloon cloud candy kite key wrapped-gift bell honey-pot sailboat tent snowflake crown lollipop castle compass christmas-tree ring-buoy anchor books feather four-leaf-clover red-paper-lantern sports-medal trophy'.split(' ')[i]).join(' '),
    7: 'person-superhero crown monkey canoe ghost dizzy whale musical-score handshake crescent-moon',
    8: 'bear cook wind-face pile-of-poo bed fork-and-knife toothbrush droplet broom raised-hand',
    9: 'letter:가 letter:나 letter:다 letter:라 letter:마 letter:바 letter:사 letter:아 letter:자 letter:차',
  },
  bexa: {
    0: 'car:bexa car:gusto car:hozu car:tufo car:jorb car:teskel car:mava car:brimo car:oskel wrench',
    1: 'alarm-clock fuel-pump soap bowl-with-spoon toothbrush droplet teddy-bear zzz',
    2: 'locomotive elephant butterfly racing-car school balloon circus-tent rocket kangaroo tulip',
    3: 'paint:#f4574f paint:#ff9440 paint:#ffd23e paint:#5cbf72 paint:#4f9cf5 paint:#9a6be0 paint:#ff8fc0 paint:#a0704e paint:#ffffff paint:#4a4460',
    4: 'car:gusto car:lumio car:yarro car:dravo car:mava car:ziva car:wumba car:hozu car:teskel car:bodo',
    5: 'quesh hozu valo dravo gusto lumio teskel yarro skav bexa'.replace(/\w+/g, 'monster:$&'),
  },
}

// Headings inside the two long lists: flat signposts, which don't ask to be pressed.
const headings = { mirel: {
  1: [['생활 습관', 'Every day'], ['친구들과 함께', 'With friends']],
  6: [['페닉의 수수께끼', "Fennic's riddles"], ['미렐의 이야기', "Mirel's tales"], ['새로운 이야기', 'New tales']],
}, bexa: {} }
const heading = (text, colour) => picture(118, 118, shape('M14 32H92L108 58L92 84H14Z', lighter(colour, 0.7), { line: lighter(colour, 0.7), width: 18 }),
  text.split(' ').map((word, i, all) => words(word, 55, 58 + (i - (all.length - 1) / 2) * 24, 22, darker(colour, 0.45))).join(''))

// Mirel's category 5 has no list of its own: it follows the nine habits.
const placeOf = (theme, list, i) => theme === 'mirel' && list === '1' && i >= 9 ? `mirel/5/${i - 9}` : `${theme}/${list}/${i}`

const games = (theme, lang, tiles) => Object.fromEntries(Object.entries(categories[theme]).flatMap(([c, list]) => [
  ...list.split(' ').map((what, i) =>
    [`game${c}_${i}.png`, picture(118, 118, tile(tiles[placeOf(theme, c, i)] ?? drawn(what), colours[(i + 2 * c) % 10]))]),
  ...(headings[theme][c] ?? []).map((text, i) => [`game_category${c}_${i + 1}.png`, heading(lang(...text), ['#ff8a5c', '#5cb8f0', '#a07be8'][i])]),
]))

export default ['mirel', 'bexa'].map(theme => ({
  files: (lang, tiles = {}) => ({ [`plist/${theme}/${lang}/game/game_category.plist`]: sheet(games(theme, lang, tiles)) }),
}))
