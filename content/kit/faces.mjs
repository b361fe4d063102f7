// The child's face, as long as no photo has taken its place: a square of 300 points that the face fills.
import { ball, disc, oval, place, shape, stroke } from './shapes.mjs'
import { eyes, mouths } from './friends.mjs'
import { picture } from './render.mjs'

const hair = '#5b3a2e'
const brows = (inner, outer) => [-1, 1].map(s => stroke(`M${s * 88} ${outer}Q${s * 62} ${Math.min(inner, outer) - 10} ${s * 36} ${inner}`, hair, 10)).join('')

// [eyes, mouth, brows]
export const moods = {
  smile: ['open', 'smile', brows(-42, -42)], happy: ['happy', 'open', brows(-52, -46)], sad: ['cry', 'sad', brows(-52, -34)],
  angry: ['open', 'sad', brows(-26, -48)], surprised: ['wide', 'o', brows(-62, -58)], asleep: ['closed', 'o', brows(-38, -38)],
  proud: ['closed', 'open', brows(-48, -44)], laughing: ['happy', 'eat', brows(-56, -46)], content: ['happy', 'smile', brows(-46, -42)],
}

/** The face about the origin, 150 points to each side; without its fringe it fits under a hood. */
export const face = (mood, { fringe = true } = {}) => {
  const [look, mouth, brow] = moods[mood]
  return disc(0, 0, 148, ball('#ffe6cf', '#fbc9a3')) +
    (fringe ? shape('M-147.6 -10A148 148 0 0 1 147.6 -10Q132 -66 92 -82Q60 -66 20 -94Q-20 -62 -70 -86Q-124 -66 -147.6 -10Z', ball('#7d5443', hair)) : '') +
    [-1, 1].map(s => oval(s * 94, 46, 24, 16, '#ff8f8f', { see: 0.5 })).join('') + brow + oval(0, 30, 9, 6, '#f0a583') +
    place(eyes([26, 0])[look], 0, 2, { size: 2.3 }) + place(mouths(0)[mouth], 0, 62, { size: 2.1 })
}

/** As a photo's face comes: 256 pixels, and after the picture the distance by which it was moved: none. */
export const facePicture = (mood, more) => ({ ...picture(256, 256, place(face(mood, more), 128, 128, { size: 256 / 300 })), after: [0] })
