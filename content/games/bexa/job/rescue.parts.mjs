// What the fire truck, the police car, the tow truck, the van and the helicopter have in common.
import {
  again, alive, box, cardOf, child, down, each, effect, face, filesOf, flame, looking, move, place, plump, posed, puffs, shape, songs,
  standing, sway, together, tune, white, withFace, withPart,
} from '../../../kit.mjs'

export const hero = child('dino', face('happy'))
const grounds = ['#ffd166', '#a5d8ff', '#c3f0a8', '#ffc9de', '#d9c7ff', '#ffd8a8']
export const rescueCard = (drawing, i) => cardOf(drawing, grounds[i % grounds.length])
export const letter = (i, from = 'a') => String.fromCharCode(from.charCodeAt(0) + i)

/** A vehicle with the child on board, whose feet are `at` a place; its face is in the `slot`. */
export function withRider(figure, slot, { at: [x, y], size, under = 'side', pose = 'stand' }) {
  const rider = withPart(figure, 'rider', { at: [x, y], under, shows: place(posed(child('dino', ''), pose, 0), x, y, { size }) })
  return withFace(rider, slot, { at: [x, y - 164 * size], width: 106 * size, on: 'rider', under, face: face('happy') })
}

export const callingForHelp = together('call', looking('wide', ['o', 'wail', 'o', 'wail', 'o']))
export const relieved = figure => standing(figure, 220, 470, 1.55, 'cheer', 0)

// ---- fire
export const smoke = (x, y, size = 1, colour = '#b7aed0') =>
  place(plump(puffs([[0, -30, 26], [-24, -18, 18], [24, -18, 19], [10, -52, 16]]), colour, 2), x, y, { size })

/** Flames at [x, y, size] each, with their two moves. */
export function blaze(places) {
  const names = places.map((_, i) => `flame${i}`)
  const figure = alive(filesOf(places, ([x, y, size], i) => ({ [names[i]]: [{ fire: flame(x, y, size * 102), smoke: smoke(x, y, size) }, x, y] })))
  const all = (length, how) => move(length, filesOf(names, (name, i) => ({ [name]: how(i % 2 ? -1 : 1) })))
  return {
    figure,
    smoking: all(1.6, s => ({ look: ['smoke'], lift: sway(10 + s * 10, 10 - s * 10), size: sway(1 + s * 0.12, 1 - s * 0.12) })),
    burning: all(0.8, s => ({ look: ['fire'], turn: sway(s * 6), tall: again(2, 1 + s * 0.14, 1 - s * 0.14) })),
  }
}

/** A room behind a window, by its middle. */
export const room = (x, y, w, h) => box(x - w / 2 - 6, y - h / 2 - 6, w + 12, h + 12, 15, white) +
  box(x - w / 2, y - h / 2, w, h, 10, down('#6f58a8', '#a987c9')) +
  each([-1, 1], s => shape(`M${x + s * w / 2} ${y - h / 2}h${-s * w * 0.26}q0 ${h * 0.4} ${s * w * 0.26} ${h * 0.56}Z`, '#ffb9d2'))

// ---- sounds
export const rescueMusic = (melody, chords) => {
  const toTheRescue = { ...songs.work, mood: 'driving', melody, chords }
  return {
    'intro.mp3': tune({ ...toTheRescue, verses: 1 }), 'play.mp3': tune(toTheRescue),
    'end.mp3': tune({ ...toTheRescue, mood: 'victory', verses: 1 }),
  }
}
export const takeOff = effect('helicopter', { seconds: 1.1, beats: [8, 10, 11] })
