// The game menu: its categories, and a picture for every game.
import { icon, tile, words } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, box, darker, disc, lighter, place } from '../kit/shapes.mjs'
import { sheet } from '../kit/sheet.mjs'
import { posed } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'
import { frameFiles } from './menu.frame.mjs'
import { tileOf } from './menu.games.mjs'

const colours = ['#ff9f8a', '#ffc15e', '#ffe27a', '#b5e48c', '#8fdcc8', '#8fcbff', '#b9b4ff', '#f3b0f0', '#ffb3c7', '#d8c3a5']

// In the middle of a tile: an icon by name, a friend's head, a vehicle, or a letter. Two things stand for more.
const thing = (what, size = 74) => {
  const [kind, name, more] = what.split(':')
  if (kind === 'friend') return place(posed(friend(name), 'wave', 0.3), 59, 160, { size: 0.62 * size / 74 })
  if (kind === 'car') return place(posed(vehicle(name, more), 'stand'), 59, 94, { size: 0.41 * size / 74 })
  if (kind === 'letter') return words(name, 59, 56, 64, '#ffffff', { edge: '#e8694f' })
  if (kind === 'paint') return icon('paintbrush', 70, 46, 56) + disc(44, 70, 22, ball(lighter(name, 0.3), name), { line: '#ffffff', width: 4 })
  return icon(kind, 59, 56, size)
}
const drawn = what => what.includes('+') ? what.split('+').map((one, i) => place(thing(one, 60), i ? 20 : -16, i ? 12 : -10)).join('') : thing(what)

// For each theme its categories in order: the name of their icon, what is on it, and for every game a picture
// that stands in until the game's recipe brings its own.
const categories = {
  mirel: {
    0: ['english', 'balloon', 'racing-car drum fishing-pole rabbit cookie puzzle-piece red-apple airplane rocket magic-wand'],
    1: ['habit', 'toothbrush', 'alarm-clock bowl-with-spoon toothbrush toilet teddy-bear zzz soap friend:mirel+droplet shower friend:fennic friend:dabu friend:gavi friend:sisel friend:hulm friend:nemt friend:kukku friend:koala'],
    2: ['job', 'construction-worker', 'fire-engine police-car package hammer paintbrush tractor school tooth wrench locomotive'],
    3: ['popular', 'crayon', 'musical-notes crayon star magnifying-glass-tilted-left eyes puzzle-piece input-numbers joker'],
    4: ['science', 'light-bulb', 'world-map sparkles wrench teacup-without-handle umbrella-with-rain-drops rainbow bust-in-silhouette telescope rock crystal-ball'],
    6: ['video', 'clapper-board', Array.from({ length: 24 }, (_, i) => ['friend:fennic', 'friend:mirel'][+(i > 7)] + '+' +
      'balloon cloud candy kite key wrapped-gift bell honey-pot sailboat tent snowflake crown lollipop castle compass christmas-tree ring-buoy anchor books feather four-leaf-clover red-paper-lantern sports-medal trophy'.split(' ')[i]).join(' ')],
    7: ['song', 'microphone', 'person-superhero crown monkey canoe ghost dizzy whale musical-score handshake crescent-moon'],
    8: ['song2', 'musical-note', 'bear cook wind-face pile-of-poo bed fork-and-knife toothbrush droplet broom raised-hand'],
    9: ['kor', 'letter:가', 'letter:가 letter:나 letter:다 letter:라 letter:마 letter:바 letter:사 letter:아 letter:자 letter:차'],
  },
  bexa: {
    0: ['job', 'car:bexa', 'car:bexa car:quon car:kelpo car:wumba car:yarro car:bodo car:mava car:dravo helicopter wrench'],
    1: ['habit', 'toothbrush', 'alarm-clock fuel-pump soap bowl-with-spoon toothbrush droplet teddy-bear zzz'],
    2: ['english', 'ferris-wheel', 'locomotive elephant butterfly racing-car school balloon circus-tent rocket kangaroo tulip'],
    3: ['color', 'rainbow', 'paint:#f4574f paint:#ff9440 paint:#ffd23e paint:#5cbf72 paint:#4f9cf5 paint:#9a6be0 paint:#ff8fc0 paint:#a0704e paint:#ffffff paint:#4a4460'],
    4: ['repair', 'wrench', 'car:pelmo car:lumio car:yarro car:dravo car:mava car:lirra car:wumba car:hozu car:valo car:bodo'],
    5: ['monster', 'car:truck:#5cbf72', 'tractor:#f4574f tractor:#ff9440 tractor:#ffd23e tractor:#5cbf72 tractor:#38b6b0 tractor:#4f9cf5 tractor:#9a7bf0 tractor:#ff7fa8 tractor:#8a6a4e tractor:#6b6480'
      .split(' ').map(t => `car:${t}`).join(' ')],
  },
}

// Headings inside the two long lists.
const headings = { mirel: { 1: [['생활 습관', 'Every day'], ['친구들과 함께', 'With friends']], 6: [['이야기 하나', 'Story 1'], ['이야기 둘', 'Story 2'], ['이야기 셋', 'Story 3']] }, bexa: {} }
const heading = (text, colour) => picture(118, 118, place(box(4, 28, 110, 62, 26, darker(colour, 0.2)) + box(4, 24, 110, 60, 26, colour), 0, 0),
  text.split(' ').map((word, i, all) => words(word, 59, 54 + (i - (all.length - 1) / 2) * 24, 23, '#ffffff')).join(''))

const games = (theme, lang) => Object.fromEntries(Object.entries(categories[theme]).flatMap(([c, [, , list]]) => [
  ...list.split(' ').map((what, i) => [`game${c}_${i}.png`, picture(118, 118, tile(tileOf(theme, +c, i) ?? drawn(what), colours[(i + 2 * c) % 10]))]),
  ...(headings[theme][c] ?? []).map((text, i) => [`game_category${c}_${i + 1}.png`, heading(lang(...text), ['#ff8a5c', '#5cb8f0', '#a07be8'][i])]),
]))

// On the tabs: each on a disc of its own colour, and larger when chosen. The app shows the others faint, so the colours are strong.
const tabColours = ['#ff7d6b', '#3fb0f5', '#ffb52e', '#5cc94e', '#a07be8', '#ff7fb0', '#2fc4b0', '#ff9440', '#7f8cf5', '#f5cf3e']
const tabIcon = (what, colour, size) => {
  const grown = size * (what.startsWith('car') ? 0.6 : 0.66)
  return picture(70, 70, disc(35, 37, 32 * size, darker(colour, 0.15)), disc(35, 35, 32 * size, colour), disc(35, 35, 27 * size, lighter(colour, 0.7)),
    place(drawn(what), 35 - 59 * grown, 35 - 56 * grown, { size: grown }))
}
const icons = (theme, lang) => Object.fromEntries(Object.entries(categories[theme]).flatMap(([c, [name, what]]) =>
  [['sel', 1], ['nor', 0.9]].map(([state, size]) => [`image/${theme}/${lang}/game/icon/game_${name}_${state}.png`, tabIcon(what, tabColours[c], size)])))

export default {
  files: lang => ({
    ...frameFiles(lang),
    ...Object.fromEntries(['mirel', 'bexa'].flatMap(theme => [
      [`plist/${theme}/${lang}/game/game_category.plist`, sheet(games(theme, lang))], ...Object.entries(icons(theme, lang)),
    ])),
  }),
}
