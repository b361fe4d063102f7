// The recipes of all games, a line for each: the menu shows their tiles.
import bus from '../games/bexa/bus.mjs'
import eating from '../games/bexa/eating.mjs'
import eat from '../games/mirel/eat.mjs'
import maze from '../games/mirel/maze.mjs'
import sketchbook from '../games/mirel/sketchbook.mjs'

const recipes = { mirel: [eat, sketchbook, maze], bexa: [bus, eating] }

/** What a game's recipe draws on its tile; nothing for a game without one. */
export const tileOf = (theme, category, index) => recipes[theme].flat().find(({ game: [c, i] }) => c === category && i === index)?.tile
