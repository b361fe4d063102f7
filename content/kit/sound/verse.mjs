// A song's verse, which Mirel sings. Only tools/record can make one.
import { file, level } from './wave.mjs'

/**
 * Words, their lines parted by |, and a note for each of their syllables: [hertz, when, how long], in seconds of the recording.
 * `say` is as for a voice.
 */
export const verse = (text, notes, say) => ({ by: 'verse', who: 'mirel', text, notes, say })

export const make = async ({ text, say }, name, sing) => file(name, level([await sing(text, say)], -20), 64)
