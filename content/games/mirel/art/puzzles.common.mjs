// What the jigsaw and the sliding puzzle share: how their pictures are made, and the ten places in which the framed board stands.
import { block, box, effect, picture, placeCalled, white } from '../../../kit.mjs'
import { side, tableau } from './puzzles.tableau.mjs'

const places = { pasture: '#ffb35c', beach: '#5cb8f0', dream: '#ff9fc4', reef: '#ffd166', wood: '#f59a7a', snow: '#7fa8f5',
  gardenAtDusk: '#ffc98a', flowerBed: '#b49af5', pond: '#ff9f8a', moon: '#6fd4b4' }

/** Around what lies at the place, by its upper left corner. */
export const frameAround = (x, y, w, colour) => block(x - 14, y - 14, w + 28, w + 33, 16, colour, 5) +
  box(x - 4, y - 4, w + 8, w + 8, 5, white)

/** `pictures` by their names. `seams` lie over each whole picture; `furnished(colour)` stands left of the board. */
export const puzzleFiles = (pictures, { seams = '', furnished = () => '' } = {}) => ({
  'snd_success.mp3': effect('fanfare'),
  ...Object.fromEntries(Object.entries(places).map(([where, colour], i) => [`${i + 1}.jpg`,
    picture(1024, 614, placeCalled(where), box(0, 0, 1024, 614, 0, white, { see: 0.25 }), frameAround(379, 34, side, colour), furnished(colour))])),
  ...Object.fromEntries(Object.entries(pictures).flatMap(([name, paint]) => {
    const { whole, living } = tableau(paint())
    return [[`${name}_full.jpg`, whole(seams)], [`${name}.json`, living]]
  })),
})
