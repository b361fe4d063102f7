// Spoken voices, in Korean and English. Here is who says what. It is heard as it was recorded (recordings.mjs); what wasn't yet,
// speech.mjs lets a machine say.
import { cast } from '../cast/cast.mjs'

const narrator = { pitch: 56, pace: 138, small: 1, timbre: 'f3' }

function speakerCalled(who) {
  if (who !== 'narrator' && !cast[who]) throw new Error(`Nobody is called ${who}. There are: narrator, ${Object.keys(cast).join(', ')}`)
  return cast[who]?.voice ?? narrator
}

/**
 * Someone says something: voice(lang('안녕!', 'Hello!'), 'mirel'). In `seconds` if need be, up to four times as fast.
 * `say` respells what comes out wrong, in letters or in flite's phones: { 물약: '물략', bow: 'beau', wind: '/w ay1 n d/' }.
 * `isLesson` lets it say Korean in an English pack.
 */
export const voice = (text, who = 'narrator', { loud = -16, seconds, say, isLesson } = {}) =>
  ({ by: 'speech', who, text, speaker: speakerCalled(who), loud, seconds, say, isLesson })

/** A soft cry without words, such as a giggle while a card says its name: it may sound while another speaks. */
export const aside = (cry, who) => voice(cry, who, { loud: -22 })

/** What a pack shows before and after the game, which the narrator reads aloud. */
export const narrated = (texts, how) => ({
  'strings.json': texts, 'narr_op.mp3': voice(texts.opText, 'narrator', how), 'narr_ed.mp3': voice(texts.edText, 'narrator', how),
})
