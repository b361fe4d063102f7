// What a theme brings on its first day: the playground behind the hub with those who live there,
// the child's own figure with its faces, and the story and games that need no download.
import bus from '../games/bexa/job/bus.mjs'
import band from '../games/mirel/classic/band.mjs'
import car from '../games/mirel/classic/car.mjs'
import fish from '../games/mirel/classic/fish.mjs'
import { inFolder, itsVersion } from '../kit.mjs'
import honk from '../stories/bexa/honk.mjs'
import picnic from '../stories/mirel/picnic.mjs'
import { childFiles } from './default.child.mjs'
import garden from './default.garden.mjs'
import { playgroundFiles } from './default.playground.mjs'
import town from './default.town.mjs'

const firstStory = { mirel: picnic, bexa: honk }

export default [['mirel', garden, { game0_0: car, game0_1: band, game0_2: fish }], ['bexa', town, { game0_0: bus }]].map(([theme, playground, games]) => ({
  pack: `mibe/${theme}/default_resource_v2.zip`,
  files: lang => ({
    ...childFiles(theme),
    ...firstStory[theme]?.files(lang),
    ...inFolder(`${theme}/${lang}/theme0`, playgroundFiles(playground, lang)),
    ...Object.assign({}, ...Object.entries(games).map(([name, game]) =>
      inFolder(`${theme}/${lang}/${name}`, { 'version.dat': itsVersion, ...game.files(lang) }))),
  }),
}))
