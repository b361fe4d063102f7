// The toy piano: seven friends stand on it in a shell of lanterns, and each hops and sings when its key is played.
import {
  bandstand, bead, block, both, box, disc, down, effect, egg, friend, glow, knob, lighter, moves, oval, picture, place, rod, rows, several,
  shade, shape, sheet, signs, skeleton, sky, slab, solid, star, stars, stroke, together, twinkle, voice, white, withPart, words,
} from '../../../kit.mjs'

const { drum, piano, rainbow, trumpet, xylophone } = bandstand

// From the lowest note to the highest: who sings it, how large, and how far below the top the game puts them.
const singers = [['hulm', 0.68, 363], ['kukku', 0.68, 362], ['dabu', 0.74, 373], ['gavi', 0.74, 364], ['fennic', 0.68, 358],
  ['mirel', 0.72, 332], ['wobin', 0.78, 406]]
const scale = [0, 2, 4, 5, 7, 9, 11], letters = [...'abcdefg'], keyX = note => 117 + 133 * note
const lid = 334                                    // where they stand

const quaver = colour => rod('M9 0V-38Q16 -24 27 -22', colour, 7) + solid(egg(-1, 1, 13, 10), colour)

// ---- the shell, with the lantern of one note lit or of none ----------------------------------------------------------------------
const lantern = (note, isLit) => place((isLit ? disc(0, 0, 74, glow('#fffbe0')) : '') + stroke('M0 -40V-14', '#fff6e3', 3) +
  bead(0, 0, isLit ? 19 : 14, lighter(rainbow[note], isLit ? 0.15 : 0.4)), keyX(note), 122)
const beam = note => place(disc(0, 240, 190, glow(lighter(rainbow[note], 0.3))) +
  shape('M-14 122H14L92 350H-92Z', down('#fffbe0', lighter(rainbow[note], 0.45)), { see: 0.85 }) +
  rows([[-66, 170, 12], [70, 150, 15], [-84, 226, 8], [86, 214, 9]], (x, y, r) => twinkle(x, y, r)), keyX(note), 0)
const ribs = several(7, i => both(side =>
  place(solid(slab(-56, -560, 56, 0, 56), i % 2 ? '#d9c6fc' : '#e9dcff'), 516, 620, { turn: side * (54 - i * 9) })))
const shell = lit => picture(1024, 440, sky(1024, 440, ['#7f78dc', '#b79cf0', '#ffc4cf']), stars(1024, 240), ribs,
  lit === undefined ? '' : beam(lit), several(7, note => lantern(note, note === lit)),
  box(0, lid - 16, 1024, 60, 0, down('#ffc9dc', '#ffa9c9')),
  several(7, note => oval(keyX(note), lid - 3, 54, 10, lighter(rainbow[note], 0.35))))

function singer([name, size, depth], note) {
  const sung = place(disc(6, -12, 36, white) + quaver(rainbow[note]), 0, 0, { size: 1.15 })
  const figure = withPart(friend(name), 'note', { at: [70, -210], on: 'all', shows: { none: '', sung: place(sung, 70, -210) } })
  const singing = together('hop', {
    eyes: { look: ['happy'] }, mouth: { look: ['o', 'open', 'open'] },
    note: { look: ['sung'], lift: [0, 30], size: [0.4, 1, 1, 1], see: [1, 1, 1, 0], turn: [-14, 14] },
  })
  return skeleton(figure, { 1: singing, rest: { ...moves.stand, length: moves.stand.length + note * 0.2 } }, { size, middle: (lid - depth) / size })
}

// ---- the piano -------------------------------------------------------------------------------------------------------------------
const body = picture(1024, 276, box(0, 0, 1024, 276, 0, down('#ff8fbb', '#f56fa5')), box(0, 0, 1024, 5, 0, '#ffdbe8'),
  box(42, 11, 948, 252, 26, down('#a8407e', '#cf5a94')), rows([21, 1007], x => several(5, i => bead(x, 44 + i * 46, 7, '#ffe08a'))))
// The clear margin above a key reaches over the friend who sings it: whoever taps the friend hears it, too.
const overFriend = 200
const key = (colour, name) => picture(128, 240 + 2 * overFriend, place(block(2, 2, 124, 236, 22, '#fff6ee', 10) +
  solid(slab(9, 9, 119, 158, 17, 30), colour) + place(quaver(white), 56, 102, { size: 1.5 }) +
  words(name, 64, 193, 44, shade(colour, 0.6)), 0, overFriend))
// The game dims the instruments that aren't chosen. Painted beneath their buttons too, they can still be told apart.
const valance = () => picture(1024, 106, several(16, i => disc(32 + i * 64, 72, 33, i % 2 ? '#8f6fdc' : '#a184f0')),
  box(0, 0, 1024, 80, 0, down('#7d5fd0', '#9878e6')), box(376, 5, 272, 94, 47, '#fff6e3', { line: '#ffd166', width: 4 }),
  rows([[268, 40, 13], [318, 62, 8], [706, 62, 8], [756, 40, 13]], (x, y, r) => star(x, y, r, '#ffe08a')),
  voices.map(([shown], i) => place(shown, 427 + 85 * i, 49.85, { size: 0.966 })))
const button = (size, colour, sign) => picture(size, size, knob(size, colour, sign))
const microphone = rod('M-15 -2Q-15 15 0 15T15 -2M0 15V23M-9 24H9', white, 4.5) + box(-9, -26, 18, 34, 9, white)

// ---- what is heard -----------------------------------------------------------------------------------------------------------------
const voices = [
  [place(piano, 0, -3, { size: 0.33 }), '#ffc233', ({ notes }, step) => notes('piano', 0.2, 60 + step)],
  [place(xylophone, 0, -2, { size: 0.35 }), '#8a6ce6', ({ scene, notes }, step) =>
    scene([0, notes('marimba', 0.2, 72 + step)], [0, notes('glockenspiel', 0.2, 84 + step), 0.3])],
  [place(trumpet, -1, 0, { size: 0.48, turn: -20 }), '#5cb8f0', ({ notes }, step) => notes('trumpet', 0.28, 60 + step)],
]
const beats = { kick: 'x...x...x...x.x.', snare: '..x...x...x...x.', shaker: 'xxxxxxxxxxxxxxxx', wood: '.......x.....x..' }
const drumBeat = effect(({ scene, drums, silence }) => scene([0, silence(4.8)], ...Object.entries(beats).flatMap(([name, signs]) =>
  [...signs].flatMap((sign, i) => sign === 'x' ? [[i * 0.3, drums[name](), i % 2 ? 0.6 : 1]] : []))), { loop: true, seconds: 4.8, loud: -22 })

export default {
  game: [3, 0],
  tile: block(10, 52, 98, 50, 12, '#ff7db4') + several(5, i => block(16 + i * 17.5, 59, 16, 35, 5, white) +
    box(17.5 + i * 17.5, 60, 13, 17, 4, rainbow[i])) + place(quaver(rainbow[5]), 36, 40, { size: 0.7, turn: -10 }) +
    place(quaver(rainbow[1]), 74, 38, { size: 0.7, turn: 10 }),
  files: lang => {
    const names = lang('도 레 미 파 솔 라 시', 'do re mi fa so la ti').split(' ')
    const eachNote = files => Object.assign({}, ...letters.map((letter, note) => files(note, letter)))
    return {
      'title.mp3': voice(lang('피아노 놀이!', 'Play the piano!')),
      'narr_01.mp3': voice(lang('알록달록 건반을 눌러서 연주해 보세요!', 'Tap the keys, and make your own music!')),
      'snd_drum_beat.mp3': drumBeat, '1_back.jpg': shell(), '3.jpg': body, '4.png': valance(),
      ...eachNote((note, letter) => ({
        [`1_back_${note}.jpg`]: shell(note), [`2_${letter}.json`]: singer(singers[note], note),
        ...Object.fromEntries(voices.map(([, , sound], i) =>
          [`snd${i}_${note}.mp3`, effect(strokes => sound(strokes, scale[note]))])),
      })),
      'game_song_img.plist': sheet({
        ...eachNote((note, letter) => ({ [`3_${letter}.png`]: key(rainbow[note], names[note]) })),
        '4_a_1.png': button(92, '#ff6b6b', microphone), '4_a_2.png': button(92, '#55c24e', signs.play(white)),
        '4_a_3.png': button(92, '#ff8a4c', box(-16, -16, 32, 32, 7, white)),
        '4_a_4.png': button(92, '#55b4f2', place(drum, 0, 0, { size: 0.46 })),
        ...Object.fromEntries(voices.map(([shown, colour], i) => [`4_b_${i + 1}.png`, button(84, colour, shown)])),
      }),
    }
  },
}
