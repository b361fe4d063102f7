// Everything that is heard: each function gives a promise of a finished file.
//   voice({ kr: '안녕!', en: 'Hello!' }, 'kr', { who: 'mirel' })
//   tune({ mood: 'playful', key: 'F', melody: '1 3 5 3 | 4 2 1 -', chords: '1 | 5' })
//   effect('sparkle')
export { effect, effectNames } from './sound/effects.mjs';
export { tune } from './sound/tune.mjs';
export { voice } from './sound/voice.mjs';
