// What a theme brings on its first day: the playground behind the hub with those who live there,
// the child's own figure with its faces, and the story and games that need no download.
import { inFolder, itsVersion } from '../kit.mjs'
import { childFiles } from './default.child.mjs'
import { recipeIn, unlessItFails } from './other.recipes.mjs'
import { playgroundOf } from './playgrounds.mjs'

const firstStory = {
  mirel: await recipeIn(import('../stories/mirel/picnic.mjs')),
  bexa: await recipeIn(import('../stories/bexa/honk.mjs')),
}
const firstGames = {
  mirel: {
    game0_0: await recipeIn(import('../games/mirel/classic/car.mjs')),
    game0_1: await recipeIn(import('../games/mirel/classic/band.mjs')),
    game0_2: await recipeIn(import('../games/mirel/classic/fish.mjs')),
  },
  bexa: { game0_0: await recipeIn(import('../games/bexa/job/bus.mjs')) },
}

export default ['mirel', 'bexa'].map(theme => ({
  pack: `mibe/${theme}/default_resource_v2.zip`,
  files: lang => ({
    ...childFiles(theme),
    ...unlessItFails(() => firstStory[theme].files(lang)),
    ...playgroundOf(theme)(lang),
    ...Object.assign({}, ...Object.entries(firstGames[theme]).map(([name, game]) =>
      unlessItFails(() => inFolder(`${theme}/${lang}/${name}`, { 'version.dat': itsVersion, ...game.files(lang) })))),
  }),
}))
