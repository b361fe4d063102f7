// The child's face, as long as no photo has taken its place: a square of 300 points that the face fills.
// Its forehead and cheeks are kept free for the stickers of the face editor.
import { cheeks, eyes, mouths } from './features.mjs'
import { picture } from './render.mjs'
import { ball, both, disc, oval, place, shape, stroke } from './shapes.mjs'

const hair = '#63402f'

// [eyes, mouth]
export const moods = {
  smile: ['open', 'smile'], happy: ['happy', 'open'], sad: ['sad', 'sad'], angry: ['angry', 'sad'], surprised: ['wide', 'o'],
  winking: ['wink', 'open'], yummy: ['happy', 'yum'], crying: ['cry', 'wail'], asleep: ['closed', 'smile'],
  laughing: ['happy', 'gape'], content: ['happy', 'smile'], singing: ['closed', 'o'], chewing: ['open', 'eat'],
}

const locks = 'M-146 24A148 148 0 1 1 146 24Q124 -4 116 -52Q84 -50 60 -84Q52 -62 30 -56Q32 -72 26 -84' +
  'Q-4 -52 -58 -54Q-46 -66 -44 -80Q-76 -50 -116 -48Q-124 -4 -146 24Z'
const fullHair = place(shape(locks, '#f3b68f'), 0, 6, { size: 0.985 }) + shape(locks, ball('#8f6247', hair)) +
  stroke('M-92 -92Q-70 -118 -36 -124', '#b98a66', 9, 0.7)

/** The face about the origin, 150 points to each side. */
export const face = mood => {
  const [look, mouth] = moods[mood]
  const hasOwnBrows = ['sad', 'cry', 'angry', 'wide'].includes(look)
  return disc(0, 0, 148, ball('#ffead6', '#fccba6')) + fullHair + cheeks(88, 62, 25, mood === 'angry' ? '#ff8f85' : '#ffab9f') +
    (hasOwnBrows ? '' : both(s => stroke(`M${s * 42} -27Q${s * 58} -36 ${s * 76} -26`, hair, 6))) + oval(0, 44, 9, 6, '#f5ab88') +
    eyes([56, 16], 2.5, { iris: '#94603f' })[look] + mouths(72, 2.1, { plain: true })[mouth]
}

/** As a photo's face comes: 256 pixels, and after the picture the distance by which it was moved: none. */
export const facePicture = mood => ({ ...picture(256, 256, place(face(mood), 128, 128, { size: 256 / 300 })), after: [0] })
