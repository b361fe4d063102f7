// The playgrounds that come with a theme's first resources, for those who have an old one.
import { inFolder } from '../kit.mjs'
import garden from './default.garden.mjs'
import { playgroundFiles } from './default.playground.mjs'
import town from './default.town.mjs'

const playgrounds = { mirel: garden, bexa: town }
export const playgroundOf = theme => lang => inFolder(`${theme}/${lang}/theme0`, playgroundFiles(playgrounds[theme], lang))

export default Object.keys(playgrounds).map(theme => ({ pack: `mibe/${theme}/playground/theme0.zip`, files: playgroundOf(theme) }))
