// What the two episodes have in common in which a child picks one of four faces.
import { bead, clipped, disc, down, effect, filesOf, friend, lighter, picture, place, posed, signs, white } from '../../../kit.mjs'
import { cross } from './episode.parts.mjs'

const grounds = {
  dabu: '#ffe08a', fennic: '#9fdcf5', gavi: '#ffc4d6', hulm: '#ffe9a8', kukku: '#b8ecc0', mirel: '#b5e8dc', nemt: '#ffd0a8', sisel: '#cfc4fa',
}

/** Head and shoulders in a round frame, 190 points wide around the origin. */
const medallion = (who, rim) => bead(0, 0, 94, rim) + disc(0, 0, 85, white) +
  disc(0, 0, 80, down(lighter(grounds[who], 0.5), grounds[who])) +
  place(clipped(0, 0, 160, 160, 80, place(posed(friend(who)), 80, 214, { size: who === 'mirel' ? 0.71 : 0.75 })), -80, -80)

/** The `frames` of the buttons and their marks, by the names that the game gives them, and the `files`. */
export const answers = (names, cast, rim) => ({
  frames: {
    ...filesOf(cast, who => ({ [`${names.face}${who}.png`]: picture(196, 212, place(medallion(who, rim), 98, 104)) })),
    [names.right]: picture(210, 210, disc(105, 105, 90, 'none', { line: '#55c24e', width: 16 }), disc(166, 166, 38, white),
      bead(166, 165, 32, '#55c24e'), place(signs.yes(white), 166, 165)),
    [names.wrong]: cross,
  },
  files: { 'snd_succes.mp3': effect('done') },
})
