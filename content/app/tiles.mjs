// A picture in the menu for every game. The maker hands over what the games' recipes draw: { 'mirel/5/0': drawing }.
import { darker, lighter, picture, shape, sheet, showsChild, tile, withChild, words } from '../kit.mjs'

const colours = ['#ff9f8a', '#ffc15e', '#ffe27a', '#b5e48c', '#8fdcc8', '#8fcbff', '#b9b4ff', '#f3b0f0', '#ffb3c7', '#d8c3a5']

// Headings inside the two long lists: flat signposts, which don't ask to be pressed.
const headings = { mirel: {
  1: [['생활 습관', 'Every day'], ['친구들과 함께', 'With friends']],
  6: [['페닉의 수수께끼', "Fennic's riddles"], ['미렐의 이야기', "Mirel's tales"], ['새로운 이야기', 'New tales']],
}, bexa: {} }
const heading = (text, colour) => picture(118, 118, shape('M14 32H92L108 58L92 84H14Z', lighter(colour, 0.7), { line: lighter(colour, 0.7), width: 18 }),
  text.split(' ').map((word, i, all) => words(word, 55, 58 + (i - (all.length - 1) / 2) * 24, 22, darker(colour, 0.45))).join(''))

// Mirel's category 5 has no list of its own: it follows the nine habits.
function cellOf(place) {
  const [theme, list, i] = place.split('/')
  return theme === 'mirel' && list === '5' ? [1, 9 + +i] : [+list, +i]
}

/** Each tile with a child in it shows the next of the six. */
function castInTurn(tiles) {
  let turn = 0
  return Object.entries(tiles).sort().map(([place, drawing]) => [place, showsChild(drawing) ? withChild(drawing, turn++) : drawing])
}

// Who makes the app for one game's walk reads no other recipe: then a theme may have only a bare tile.
const games = (theme, lang, tiles) => Object.fromEntries([
  ...castInTurn({ [`${theme}/0/0`]: '', ...tiles }).filter(([place]) => place.startsWith(theme)).map(([place, drawing]) => {
    const [c, i] = cellOf(place)
    return [`game${c}_${i}.png`, picture(118, 118, tile(drawing, colours[(i + 2 * c) % 10]))]
  }),
  ...Object.entries(headings[theme]).flatMap(([c, texts]) => texts.map((text, i) =>
    [`game_category${c}_${i + 1}.png`, heading(lang(...text), ['#ff8a5c', '#5cb8f0', '#a07be8'][i])])),
])

export default ['mirel', 'bexa'].map(theme => ({
  files: (lang, tiles = {}) => ({ [`plist/${theme}/${lang}/game/game_category.plist`]: sheet(games(theme, lang, tiles)) }),
}))
