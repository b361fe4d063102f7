// The child's face, as long as no photo has taken its place: a square of 300 points that the face fills.
// Its forehead and cheeks are kept free for the stickers of the face editor.
import { cheeks, eyes, mouths } from './features.mjs'
import { picture } from '../formats/render.mjs'
import { ball, both, disc, oval, place, shape, stroke } from '../drawing/shapes.mjs'

// [eyes, mouth]
const moods = {
  smile: ['open', 'smile'], happy: ['happy', 'open'], sad: ['sad', 'sad'], angry: ['angry', 'sad'], surprised: ['wide', 'o'],
  winking: ['wink', 'open'], yummy: ['happy', 'yum'], crying: ['cry', 'wail'], asleep: ['closed', 'smile'],
  laughing: ['happy', 'gape'], content: ['happy', 'smile'], singing: ['closed', 'o'], chewing: ['open', 'eat'],
}

const locks = 'M-146 24A148 148 0 1 1 146 24Q124 -4 116 -52Q84 -50 60 -84Q52 -62 30 -56Q32 -72 26 -84' +
  'Q-4 -52 -58 -54Q-46 -66 -44 -80Q-76 -50 -116 -48Q-124 -4 -146 24Z'
const bob = 'M-140 52A149 149 0 1 1 140 52Q120 10 116 -46Q60 -60 8 -56L0 -76L-8 -56Q-60 -60 -116 -46Q-120 10 -140 52Z'
const parted = 'M-143 42A149 149 0 1 1 143 42Q126 6 118 -34Q44 -44 0 -104Q-44 -44 -118 -34Q-126 6 -143 42Z'
const curls = 'M-147 16A148 148 0 1 1 147 16a22 22 0 0 1 -19 -38a24 24 0 0 1 -25 -36a25 25 0 0 1 -40 -18a24 24 0 0 1 -42 -8' +
  'a24 24 0 0 1 -42 0a24 24 0 0 1 -42 8a25 25 0 0 1 -40 18a24 24 0 0 1 -25 36a22 22 0 0 1 -19 38Z'
const sheen = 'M-92 -92Q-70 -118 -36 -124'
const ringlets = [[-118, -62], [-92, -96], [-56, -112], [-18, -124], [22, -124], [58, -112], [94, -96], [118, -62]]
  .map(([x, y]) => `M${x - 8} ${y + 3}a8 8 0 1 1 12 5`).join('')

// Skin is [light, dark, in the hair's shadow, nose], hair [light, dark, gleam], cheeks [calm, angry].
const peach = { skin: ['#ffead6', '#fccba6', '#f3b68f', '#f5ab88'], hair: ['#8f6247', '#63402f', '#b98a66'], cut: locks, gleam: sheen,
  blush: ['#ffab9f', '#ff8f85'], iris: '#94603f' }
const black = ['#4a3a44', '#261c26', '#7d6875']
export const children = [
  peach,
  { ...peach, skin: ['#c48a5e', '#9c6440', '#85502f', '#82492c'], hair: black, cut: curls, gleam: ringlets, blush: ['#e0705f', '#e85a4d'] },
  { ...peach, skin: ['#ffe8c4', '#f5cc98', '#e8b67e', '#e8aa78'], hair: black, cut: bob },
  { ...peach, skin: ['#e8b484', '#cc905c', '#b87a48', '#b57244'], hair: black, cut: parted, blush: ['#f08a72', '#f2705f'] },
  { ...peach, skin: ['#fff2e8', '#ffd6c2', '#f7bfa6', '#f7b49c'], hair: ['#ffd87a', '#d99a38', '#fff0b8'], cut: parted, iris: '#4f94cc' },
  { ...peach, skin: ['#a06c4a', '#7d4e33', '#683d26', '#603520'], hair: black, cut: curls, gleam: ringlets, blush: ['#c95c52', '#d9493f'] },
]

export const childsFace = ({ skin: [light, dark, shade, nose], hair, cut, gleam, blush, iris }, mood) => {
  const [look, mouth] = moods[mood]
  const hasOwnBrows = ['sad', 'cry', 'angry', 'wide'].includes(look)
  return disc(0, 0, 148, ball(light, dark)) + place(shape(cut, shade), 0, 6, { size: 0.985 }) + shape(cut, ball(hair[0], hair[1])) +
    stroke(gleam, hair[2], gleam === sheen ? 9 : 4, 0.7) + cheeks(88, 62, 25, blush[+(mood === 'angry')]) +
    (hasOwnBrows ? '' : both(s => stroke(`M${s * 42} -27Q${s * 58} -36 ${s * 76} -26`, hair[1], 6))) + oval(0, 44, 9, 6, nose) +
    eyes([56, 16], 2.5, { iris })[look] + mouths(72, 2.1, { plain: true })[mouth]
}

/** The face about the origin, 150 points to each side. What can't know who is playing, as a cover, lets all children be seen in `turn`. */
export const face = (mood, turn = 0) => childsFace(children[turn % children.length], mood)
/** The sample, which stands for every child until its own face is there: its skin is between the others'. */
const sample = 3
export const anyFace = mood => face(mood, sample)

export const showsChild = drawing => Object.keys(moods).some(mood => drawing.includes(face(mood)))
/** With another of the children in it. */
export const withChild = (drawing, turn) => Object.keys(moods).reduce((text, mood) => text.replaceAll(face(mood), face(mood, turn)), drawing)

/** A face's file as the host writes one from a photo: 256 points, and a last byte that says how far the face is moved, here 0. */
export const facePicture = (mood, child = children[sample]) =>
  ({ ...picture(256, 256, place(childsFace(child, mood), 128, 128, { size: 256 / 300 })), after: [0] })

/** A character's faces by their numbers: the five moods, their five companions, the editor's four expressions, and four to spare. */
export const numberedFaces = child => {
  const [basic, further] = [Object.keys(moods).slice(0, 5), Object.keys(moods).slice(5)]
  return [...basic, ...basic, ...further].map(mood => facePicture(mood, child))
}
