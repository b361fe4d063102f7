// What the pack of every song holds: its concert, and what is said and shown around its two games. hero.mjs shows their use.
import {
  again, arms, bead, blink, both, box, child, clipped, disc, ears, face, fitting, icon, inTurn, lighter, looking, move, oval, picture,
  place, plate, posed, several, shade, skeleton, song, squash, stroke, sway, tune, twinkle, voice, white, words,
} from '../../../kit.mjs'
import { notes, theatre } from './songs.theatre.mjs'

export { boards, notes } from './songs.theatre.mjs'

// How long each is sung, as GameSongIntro.cpp has it.
const seconds = [39, 27, 29, 29, 30, 28, 28, 28, 28, 28, 35, 32, 38, 43, 35, 36, 32, 36, 33, 37]

/** With a shadow that stays on the ground when it jumps. */
export const grounded = figure => ({
  ...figure, bones: { ground: [0, 0], ...figure.bones },
  slots: [{ name: 'ground', bone: 'ground', looks: { plain: oval(0, -2, figure.shadow ?? 62, 12, '#20203a', { see: 0.18 }) } }, ...figure.slots],
})

/** A skeleton with a shadow, which the game places `feet` points above the ground. */
export const sized = (figure, moves, size, feet, flip) => skeleton(grounded(figure), moves, { size, middle: feet / size, flip })

/** A head in a round frame. */
export const portrait = (figure, r, colour) => picture(2 * r + 10, 2 * r + 10, place(disc(r, r, r + 4, colour) + disc(r, r, r, white) +
  clipped(0, 0, 2 * r, 2 * r, r, place(posed(figure), r, r + r * 2.2, { size: r / 78 })), 5, 5))

/** The child, in the costume of the friend whose voice its song lends it. */
export const kidAs = (costume, how) => child(costume, face('happy'), { slot: 'face0_0', ...how })

/** Arms up, and the head still: for the endings, which lay the child's own face over it. */
export const hooray = { length: 1, ...arms([100]) }

const cross = 'M22 22L78 78M78 22L22 78'
export const missMark = picture(100, 100, stroke(cross, white, 26), stroke(cross, '#ff6b6b', 17))

export const singing = move(2.2, looking(blink(1.5), ['open', 'o', 'open', 'smile', 'o', 'open', 'o', 'smile', 'open'], 'happy'), {
  all: squash(again(4, 0.97, 1.02)), hips: { turn: sway(-5) }, head: { turn: [4, 6, -4, -6, 4] }, tail: { turn: again(2, -8, 14) },
  armL: { turn: sway(10, 70) }, armR: { turn: sway(-70, -10) }, ...ears(again(2, 0, 10)),
  cape: { turn: [0, 5, 0, -5, 0] },
})

// Where the two dancers and the child stand, unless they are told: [x, feet below the top, size].
const usualPlaces = [, , [336, 492, 1.05], [694, 492, 1.05], [514, 522, 1.2]]

function singer({ figure, at: [x, y], stands, flies, sings = singing }, slot, number) {
  const [standX, feet, size] = stands ?? usualPlaces[slot] ?? [x, 474, 0.85]
  const [startle, jump] = [inTurn('surprise', 'shake'), 'hop']
  const moves = { 1: sings, 3: slot === 4 ? 'cheer' : 'dance', ...number === 4 ? { 4: jump, 5: startle } : { 4: startle, 5: jump } }
  return skeleton(flies ? figure : grounded(figure), moves, { size, middle: (feet - y) / size, aside: (x - standX) / size })
}

/** The sign on the curtain: `emblem` is drawn around the origin, some 300 points wide and 200 tall, and peeps over its upper edge. */
const sign = (title, emblem, colour) => picture(680, 500, place(emblem, 340, 150),
  place(plate(620, 190, '#ffc94d', { round: 70, deep: 10 }), 30, 226),
  box(56, 252, 568, 128, 48, lighter(colour, 0.88)),
  several(11, i => both(s => bead(110 + i * 46, 316 + s * 77, 7, '#fff6c4'))),
  words(title, 340, 316, fitting(title, 440, 84), colour, { edge: white }),
  both(s => place(notes(shade(colour, 0.1)), 338 + s * 252, 318, { size: 0.8, turn: s * 12 }) + twinkle(340 + s * 270, 170, 20, '#fff6c4')),
  icon('backhand-index-pointing-up', 500, 436, 104, { turn: -24 }))

/**
 * `title` is spoken in the menu, and stands under the `emblem` on a curtain of the `colour`. `backdrop` is [its file, its drawing],
 * usually on boards(). `score` is what song() takes, but for its length.
 * `cast` has a singer for each skeleton, in the order of the song's row: { figure, at: [x, below the top] as the row has it }, and
 * perhaps where it `stands`: [x, feet, size], that it `flies`, or how it `sings`. The fifth is child(costume, face, { slot: 'face0_0' }).
 */
export const concert = (lang, { number, title, emblem, colour, backdrop: [file, scenery], cast, score }) => ({
  'title.mp3': voice(title),
  ...theatre(lang, colour), 'source/intro/title.png': sign(title, emblem, colour), [file]: picture(1024, 614, scenery),
  ...Object.fromEntries(Object.entries(cast).map(([name, one], slot) => [`${name}.json`, singer(one, slot, number)])),
  [`sound/game_${number}_back.mp3`]: song({ ...score, seconds: seconds[number - 1] }),
})

/** Where the child's own face goes in an ending: on a child() who stands still there, as standing(figure, x, y, size, 'still') draws it. */
export const faceOn = (x, y, size) => [x, Math.round(y - 164 * size), Math.round(110 * size), 0]

/**
 * Both games: each { says: what to do, ending: its text, which is read aloud, face: faceOn(...) }, and the `file` of what it says
 * if the song's row has another name. The first ten songs end to their own `score`.
 */
export function games(number, score, ...two) {
  const isOfFirstShelf = number <= 10, { words: _, say, ...melody } = score
  return Object.assign({
    'strings.json': { edText1: two[0].ending, edText2: two[1].ending, OneVal: two[0].face ?? [0, 0, 0, 0],
      TwoVal: two[1].face ?? [0, 0, 0, 0] },
  }, ...two.map(({ says, ending, file }, i) => ({
    [file ?? `sound/s${number}_g${i + 1}_narr1.mp3`]: voice(says),
    [`sound/s${number}_${isOfFirstShelf ? `g1_narr_ed${i + 1}` : `g${i + 1}_narr_ed`}.mp3`]: voice(ending),
    ...isOfFirstShelf && { [`sound/ending_${i + 1}.mp3`]: tune({ ...melody, mood: i ? 'victory' : 'playful', verses: 1 }) },
  })))
}
