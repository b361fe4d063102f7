// The game menu and its tabs. The games' own pictures are in tiles.mjs.
import { frameFiles } from './menu.frame.mjs'
import { tabFiles } from './menu.tabs.mjs'

export default { files: lang => ({ ...frameFiles(lang), ...tabFiles('mirel', lang), ...tabFiles('bexa', lang) }) }
