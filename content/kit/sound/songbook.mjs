// The app's own songs. A place that needs music takes a song and says how it is played there:
//   tune({ ...songs.friends, mood: 'victory' })
// How songs are written down is told in tune.mjs.
export const songs = {
  // Mirel and the animals
  friends: {
    key: 'C', mood: 'playful',
    melody: `5 - 3 5 1^ - 5 . | 6 - 5 3 1^ - 6 . | 4 - 6 1^ 6 - 4 . | 5 - 4 3 2 - . .
           | 5 - 3 5 1^ - 5 . | 6 - 5 3 1^ - 6 . | 4 6 1^ 6 5 4 3 2 | 1 - 3 - 1 - . .
           | 6 - 1^ - 6 5 4 - | 5 - 3 - 5 - . .  | 4 - 6 - 4 3 2 -   | 5 - 7 - 2^ - . .
           | 5 - 3 5 1^ - 5 . | 6 - 5 3 1^ - 2^ . | 1^ - 6 - 5 - 7 - | 1^ - 5 - 1^ - . .`,
    chords: '1 | 6 | 4 | 5 | 1 | 6 | 4 5 | 1 | 4 | 1 | 2 | 5 | 1 | 6 | 4 5 | 1',
  },
  meadow: {
    key: 'F', mood: 'calm',
    melody: `5 - 1^ 7 | 5 - 3 - | 4 - 6 5 | 3 - - .
           | 6 - 1^ 6 | 5 - 3 1 | 2 - 4 3 | 2 - - .
           | 5 - 1^ 7 | 6 - 1^ 2^ | 1^ 6 5 7 | 1^ - - .`,
    chords: '1 | 3 | 4 | 1 | 4 | 1 | 2 | 5 | 1 | 6 | 4 5 | 1',
  },
  stroll: {
    key: 'G', mood: 'playful',
    melody: `3 - . 5 3 - . . | 2 - . 5 2 - . . | 1 - . 3 1^ - 7 6 | 5 - . . 3 - . .
           | 4 - . 6 4 - . . | 3 - . 5 3 - . . | 2 3 4 - 6 - 4 -  | 5 - - . 2 - . .`,
    chords: '1 | 5 | 6 | 3 | 4 | 1 | 2 | 5',
  },
  morning: {
    key: 'C', mood: 'playful',
    melody: `1 3 5 - 5 - 3 . | 4 - 6 - 4 - . .  | 3 5 1^ - 5 - 3 . | 2 - 5 - 2 - . .
           | 1 3 5 - 5 - 3 . | 4 6 1^ - 6 - . . | 4 - 6 4 5 - 7 5  | 1^ - - - . . . .`,
    chords: '1 | 4 | 1 | 5 | 1 | 4 | 2 5 | 1',
  },
  letters: {
    key: 'G', mood: 'lullaby', pace: 108, lead: ['flute', 'marimba'],
    melody: `5 - 6 - 5 - | 3 - 5 - 3 - | 6 - 1^ - 6 - | 5 - - - - .
           | 6 - 5 - 3 - | 2 - 5 - 6 - | 5 - 3 - 2 -  | 1 - - - - .`,
    chords: '1 | 1 | 4 | 1 | 6 | 5 | 5 | 1',
  },
  dusk: {
    key: 'C', mood: 'lullaby', pace: 92,
    melody: `3 - - 2 3 5 | 6 - - - 5 - | 3 - - 2 1 3   | 2 - - - - .
           | 4 - - 3 4 6 | 5 - - - 1 - | 2 - - 3 4 7_ | 1 - - - - .`,
    chords: '1 | 4 | 6 | 5 | 4 | 1 | 5 | 1',
  },

  // Bexa and the vehicles
  town: {
    key: 'G', mood: 'playful', pace: 100,
    melody: `3 - 5 - 1^ - 5 3 | 6 - - 5 3 - . .  | 4 - 6 - 2^ - 6 4 | 5 - - - . . . .
           | 7 - 5 - 3 - 5 7  | 1^ - - 6 3 - . . | 6 5 4 6 7 - 5 7  | 1^ - - - . . . .`,
    chords: '1 | 6 | 2 | 5 | 3 | 6 | 4 5 | 1',
  },
  work: {
    key: 'F', mood: 'march',
    melody: `1 - 1 2 3 - 5 - | 3 - 1 - 5_ - . . | 4 - 4 5 6 - 1^ - | 7 - 5 - 2 - . .
           | 1 - 1 2 3 - 5 - | 6 - 5 6 1^ - . . | 6 - 4 2 5 - 4 2  | 1 - 3 - 1 - . .`,
    chords: '1 | 1 | 4 | 5 | 1 | 6 | 2 5 | 1',
  },
  everyday: {
    key: 'F', mood: 'playful',
    melody: `5 3 1 3 5 - 5 . | 4 2 7_ 2 4 - 2 . | 3 5 1^ 5 3 - 5 .  | 6 4 1 4 6 - . .
           | 5 3 1 3 5 - 5 . | 4 2 7_ 2 4 - 2 . | 6 - 1^ - 7 - 2^ - | 1^ - 5 - 1^ - . .`,
    chords: '1 | 5 | 1 | 4 | 1 | 5 | 4 5 | 1',
  },
  hello: {
    key: 'C', mood: 'playful', pace: 118,
    melody: `1 2 3 - 1 2 3 -    | 4 5 6 - 4 - . . | 5 4 2 - 5 - 2 -  | 3 - 1 - . . . .
           | 1^ 7 6 - 1^ 7 6 -  | 6 5 4 - 1 - . . | 5 6 7 - 2^ - 7 - | 1^ - . 5 1^ - . .`,
    chords: '1 | 4 | 5 | 1 | 6 | 4 | 5 | 1',
  },
  rainbow: {
    key: 'F', mood: 'calm', pace: 96,
    melody: `1 3 5 - 1^ - 5 - | 7 5 3 5 7 - . . | 6 4 1 4 6 - 1^ - | 5 - 3 - . . . .
           | 4 6 1^ - 6 - 4 - | 3 5 7 - 5 - 3 - | 2 4 6 - 4 - 2 -  | 5 - 7 - 2^ - . .`,
    chords: '1 | 3 | 4 | 1 | 4 | 3 | 2 | 5',
  },
  tools: {
    key: 'G', mood: 'driving',
    melody: `1 . 1 3 5 . 3 . | 1^ . 5 . 3 . . . | 4 . 4 6 1^ . 6 .  | 5 . 3 . 1 . . .
           | 2 . 2 5 7 . 5 . | 6 . 4 . 1 . . .  | 3 . 5 . 1^ . 3^ . | 2^ - 7 - 5 - . .`,
    chords: '1 | 1 | 4 | 1 | 5 | 4 | 1 | 5',
  },

  // A greeting, when the app starts. Two seconds later the playground is there, with its own music.
  hooray: {
    key: 'C', mood: 'victory', pace: 115, beats: 2, verses: 1, loop: false, strum: ['ukulele', 'u . . u . . . .'], bass: '1 - - - - - - -',
    melody: '1 3 5 1^ - - - -', chords: '1',
  },

  // For the films
  curtain: {
    key: 'C', mood: 'victory', verses: 1, loop: false,
    melody: '5_ 1 3 5 1^ - 5 1^ | 3^ - 2^ - 7 - 2^ - | 1^ - - .', chords: '1 | 1 5 | 1',
  },
}
