// For tests: how colours look to others.
import { converter, differenceCiede2000, filterDeficiencyDeuter, filterDeficiencyProt } from 'culori'

export const difference = differenceCiede2000()

const linear = converter('lrgb')
/** The filters reckon in linear light. */
const through = filter => colour => ({ ...filter({ ...linear(colour), mode: 'rgb' }), mode: 'lrgb' })

/** What usual eyes see, and those without cones for green or for red. */
export const eyes = { usual: linear, deutan: through(filterDeficiencyDeuter(1)), protan: through(filterDeficiencyProt(1)) }
