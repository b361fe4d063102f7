// The child's own figure, and the faces and voices that it wears until the child gives it its own.
import { child, face, numberedFaces, picture, skeleton, standing, voice, wandering } from '../kit.mjs'

// Every new character wears the first. The letter is the wardrobe's tab.
const costumes = { a_0: 'dino', b_0: 'rabbit', c_0: 'lion' }
const costumed = ([id, costume], i) => Object.entries(bodyFiles(`body/${id}`, child(costume, face('smile', i))))

/** Clothes are a whole figure that wanders, and its picture for the wardrobe. */
export const bodyFiles = (name, figure, moves = wandering) => ({
  [`${name}.json`]: skeleton(figure, moves, { size: 0.86 }),
  [`${name}s.png`]: picture(100, 114, standing(figure, 48, 109, 0.35, 'wave', 0)),
})

// They stand in for the child's name, in any language, and are as long as the app notes them down.
const calls = { sample_v0: ['야호!', 0.435], sample_v1: ['우아!', 0.468] }

export const childFiles = theme => Object.fromEntries([
  ...numberedFaces().map((sample, i) => [`sample${i}.png`, sample]),
  ...Object.entries(calls).map(([name, [text, seconds]]) => [`${theme}/${name}.wav`, voice(text, 'child', { seconds })]),
  ...Object.entries(costumes).flatMap(costumed),
])
