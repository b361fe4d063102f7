// What the thinking games' packs share.
import { once, picture, place, rod, stroke, white } from '../../../kit.mjs'

/** "Not this one." */
const strokes = 'M-62 -62L62 62M62 -62L-62 62'
export const cross = picture(200, 200, place(stroke(strokes, white, 58) + rod(strokes, '#ff5d6e', 36), 100, 100))

/** Waiting, right and wrong: as "1", "2" and "3". */
export const reactions = ['stand', 'cheer', 'shake']
export const briefReactions = ['stand', once('hop'), once('shake')]
