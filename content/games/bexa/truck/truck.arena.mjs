// Where monster trucks play, and what is heard there. Props are drawn as prop(x, y, size), standing on the place.
import {
  bead, block, box, bunting, byMoonlight, cloud, dice, disc, down, each, glow, gold, lighter, moon, narrated, oval, place, rod,
  rounded, several, shade, shadow, skies, sky, slab, solid, spares, star, stars, stroke, tune, tyres, voice, white,
} from '../../../kit.mjs'

const { chequers, chrome } = spares
const gay = ['#ff8f9c', '#ffc15e', '#7fd6b0', '#7fc0ff', '#bfa0ff', '#ffe27a']

// ---- props ------------------------------------------------------------------------------------------------------------------
export const chequeredFlag = (x, y, size = 1) => place(rod('M0 0V-130', chrome, 7) + bead(0, -134, 8, gold) +
  solid('M3 -126Q24 -136 42 -126T80 -126V-76Q60 -66 42 -76T3 -76Z', white, chequers(3, -138, 5, 5, 16)), x, y, { size })
export const strawBale = (x, y, size = 1) => place(shadow(0, 0, 56) + solid(slab(-50, -52, 50, 0, 13), '#ffd970',
  stroke('M-42 -38h14M-8 -28h18M30 -16h12M-40 -14h12M-6 -42h12', '#e8b040', 3) + stroke('M-22 -54V2M22 -54V2', '#e0785a', 5)), x, y, { size })
export const barrel = (x, y, size = 1, colour = '#55b4fa') => place(shadow(0, 0, 38) + solid(slab(-30, -78, 30, 0, 12), colour,
  stroke('M-32 -60H32M-32 -18H32', shade(colour, 0.5), 5) + star(0, -39, 11, white)), x, y, { size })
/** It rises to the right: 260 points long and 100 high. */
export const ramp = (x, y, size = 1, colour = '#ff8a5c') => place(shadow(0, 0, 140) +
  solid('M-130 0Q20 -14 118 -100Q130 -104 130 -92V0Z', colour, several(3, i => stroke(`M${30 + i * 30} -40l14 14l-14 14`, white, 8))) +
  rod('M-128 -2Q20 -16 120 -100', gold, 9), x, y, { size })
export const trophy = (x, y, size = 1) => place(shadow(0, 0, 50) +
  rod('M-40 -122C-84 -130 -72 -74 -28 -76M40 -122C84 -130 72 -74 28 -76', '#f2b02c', 9) +
  rod('M0 -60V-24', '#f2b02c', 16) + solid('M-48 -140H48Q50 -56 0 -56T-48 -140Z', gold, star(0, -102, 19, white)) +
    block(-38, -26, 76, 26, 8, '#9a7bf0'),
  x, y, { size })
const floodlight = (x, y, size = 1, isLit = false) => place(rod('M0 0V-190', '#b9b4dc', 9) +
  (isLit ? disc(0, -208, 110, glow('#fff3b8')) : '') + solid(slab(-48, -234, 48, -182, 14), '#9a94c8') +
  several(6, i => disc(i % 3 * 28 - 28, -219 + Math.floor(i / 3) * 23, 9.5, isLit ? '#fffbe0' : '#e6f2ff')), x, y, { size })
export const cactus = (x, y, size = 1) => place(shadow(0, 0, 34) +
  rod('M0 -44H-20Q-32 -44 -32 -58V-76M0 -60H20Q32 -60 32 -74V-92', '#56bd78', 18) +
  solid(slab(-16, -122, 16, 0, 20, 4), '#62cf82', stroke('M-5 -104V-10M6 -100V-10', '#45ab6b', 2.5)) + bead(6, -122, 8, '#ff8fb5'),
  x, y, { size })
/** A table mountain, 300 points wide and 150 tall. */
export const mesa = (x, y, size = 1, colour = '#f2b08c') => place(solid(rounded(22, [-150, 0, 0], [-100, -50], [-84, -150], [76, -150],
  [94, -60], [150, 0, 0]),
  colour, stroke('M-110 -112H110M-120 -74H120', lighter(colour, 0.3), 11)), x, y, { size })

// ---- the arena --------------------------------------------------------------------------------------------------------------
/** Rows of small onlookers, pale with distance; their lowest bench ends at y. */
export function stands(w, y, tiers = 3) {
  const thrown = dice(4), seats = Math.round(w / 42.7)
  const onlooker = (x, top) => {
    const colour = lighter(gay[Math.floor(thrown(0, 6))], 0.3), ear = thrown(4, 10)
    return oval(x, top + 22, 14, 13, shade(colour, 0.15)) + oval(x - 8, top - 10, 4.5, ear, colour) + oval(x + 8, top - 10, 4.5, ear, colour) +
      disc(x, top, 13, colour) + stroke(`M${x - 5} ${top - 2}v1M${x + 5} ${top - 2}v1M${x - 3} ${top + 4}q3 3 6 0`, '#7d6a9c', 2.4)
  }
  return box(0, y - tiers * 44 - 4, w, tiers * 44 + 4, 0, down('#d5d0f5', '#c2bdec')) + several(tiers, row => {
    const bench = y - (tiers - 1 - row) * 44 - 12
    return several(seats, i => thrown() < 0.14 ? '' : onlooker((i + 0.4 + row % 2 * 0.25) * w / seats, bench - 22 + thrown(-3, 2))) +
      box(0, bench, w, 12, 0, down('#f4f0ff', '#dcd6f7'))
  })
}

/** The padded wall around the track, from the height y down by 76. */
const barrier = (w, y, colours = ['#ffb0a0', '#fff1dc']) => box(0, y, w, 76, 0, shade(colours[0], 0.3)) + several(w / 128, i =>
  block(i * 128 + 2, y + 10, 124, 66, 12, colours[i % 2]) +
  (i % 2 ? star(i * 128 + 64, y + 42, 17, colours[0]) : stroke(`M${i * 128 + 42} ${y + 28}l14 14l-14 14m28 -28l14 14l-14 14`, colours[1], 8))) +
  box(0, y - 2, w, 13, 0, down(white, '#e2dcf5'))

/** Earth with ruts and pebbles, from the height y to the picture's lower edge h. */
export function dirt(w, h, y, colour = '#e9b57c') {
  const thrown = dice(9)
  return box(0, y, w, h - y, 0, down(lighter(colour, 0.35), colour, shade(colour, 0.15))) +
    box(0, y, w, 9, 0, shade(colour, 0.6), { see: 0.25 }) +
    each([0.42, 0.8], share => stroke(several(w / 32, i => `M${i * 32 + 9} ${y + (h - y) * share - 8}l11 8l-11 8`), shade(colour, 0.6), 5, 0.22)) +
    several(w / 40, () => oval(thrown(20, w - 20), thrown(y + 24, h), thrown(5, 13), thrown(3, 5), shade(colour, thrown(0.2, 0.5)), { see: 0.5 }))
}

/** A stadium 614 points high and any number of screens wide, which goes round. Its wall is between the heights 290 and 366. */
export function arena(w = 1024, { isNight = false, wall, earth } = {}) {
  const screens = draw => several(w / 1024, i => place(draw(i), i * 1024, 0)),
    dusk = (drawing, share) => isNight ? byMoonlight(drawing, share) : drawing
  const props = [
    strawBale(90, 392, 0.9) + strawBale(180, 396, 0.9) + strawBale(132, 350, 0.85) + ramp(800, 392, 0.8),
    tyres(70, 400, { size: 0.85 }) + spares.cone(490, 398, 0.7) + barrel(915, 398, 0.9) + barrel(968, 406, 0.9, '#ff8f9c'),
    chequeredFlag(190, 392, 0.9) + strawBale(200, 400, 0.8) + tyres(560, 398, { size: 0.8, count: 2 }) + spares.cone(860, 400, 0.7),
  ]
  return sky(w, 200, isNight ? skies.night : skies.day) +
    screens(i => isNight ? stars(1024, 140, 30, i + 2) + (i % 2 || w === 1024 ? moon(800, 52, 28) : '') : cloud(330, 96, 0.6) + cloud(760, 60, 0.5)) +
    screens(() => floodlight(130, 270, 0.85, isNight) + floodlight(894, 270, 0.85, isNight)) +
    dusk(stands(w, 290) + screens(() => several(4, i => bunting([i * 256, 150], [i * 256 + 256, 150], 14, 0.8))), 0.7) +
    dusk(barrier(w, 290, wall) + dirt(w, 614, 366, earth) + screens(i => props[(i + (w === 1024)) % 3]), 0.45) +
    (isNight ? screens(() => oval(512, 520, 500, 110, glow('#ffc266'), { see: 0.8 })) : '')
}

export const confetti = (w, h, count = 50) => {
  const thrown = dice(6)
  return several(count, i => place(i % 3 ? box(-8, -4, 16, 8, 3, gay[i % 6]) : star(0, 0, 9, gay[i % 5]), thrown(20, w - 20), thrown(20, h),
    { turn: thrown(0, 180) }))
}

// ---- what is heard ----------------------------------------------------------------------------------------------------------
/** What every pack of the shelf has: its title, the words before and after, and three tunes. `play` is the game's own { melody, chords }. */
export const truckFrame = ({ title, opText, edText, play }) => ({
  'title.mp3': voice(title), ...narrated({ opText, edText }),
  'game_op.mp3': tune({ mood: 'march', key: 'C', verses: 1, melody: '1 1 3 5 | 6 5 3 - | 4 4 6 4 | 5 - 5_ - | 1 1 3 5 | 6 5 1^ - | 4 3 2 5 | 1 - - .',
    chords: '1 | 1 | 4 | 5 | 1 | 6 | 4 5 | 1' }),
  'game_ed.mp3': tune({ mood: 'victory', key: 'C', verses: 1,
    melody: '5 5 1^ - | 6 6 1^ - | 5 3 4 5 | 2 - - . | 5 5 1^ - | 6 6 2^ - | 1^ 5 6 7 | 1^ - - .',
    chords: '1 | 4 | 1 5 | 5 | 1 | 2 | 1 5 | 1' }),
  'game_back.mp3': tune({ mood: 'driving', key: 'F', ...play }),
})
