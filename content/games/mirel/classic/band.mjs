// An evening concert: six friends on a stage, and the child dancing on a podium beside it.
import {
  across, around, ball, both, box, cardOf, child, disc, down, effect, face, faceOf, glow, gold, lighter, move, narrated, oval, picture,
  place, posed, rod, rows, several, shade, shape, sheet, slab, solid, spot, standing, star, stars, stroke, twinkle, voice, words,
} from '../../../kit.mjs'
import { note, noteColours, players, playing } from './band.players.mjs'

const places = [[658, 340], [350, 328], [893, 350], [855, 151], [415, 130], [635, 133]]   // the game's, of their middles
const toFeet = 98, plum = '#5d4aa8', velvet = '#f0587e'

const podium = (x, y, half, tall, colour) => oval(x, y + tall + 4, half + 10, 19, '#4b2a63', { see: 0.2 }) +
  shape(`M${x - half} ${y}v${tall}a${half} 17 0 0 0 ${2 * half} 0V${y}Z`, across(shade(colour, 0.3), colour, shade(colour, 0.6))) +
  oval(x, y, half, 17, lighter(colour, 0.5)) +
  several(5, i => disc(x + (i - 2) * half * 0.4, y + tall / 2 + 17 - (i - 2) ** 2 * 1.8, 3.6, '#fff6c4'))
const curtain = solid('M-20 -10H120Q116 150 30 250Q56 330 44 420H-20Z', velvet,
  stroke('M84 0Q80 140 14 244M46 0Q44 130 4 230M20 270Q34 340 22 420', shade(velvet, 0.5), 5, 0.7)) + rod('M-6 256Q14 262 32 250', gold, 12)
const beam = (x, turn, colour) => place(shape('M-12 0H12L110 420H-110Z', colour, { see: 0.1 }), x, 40, { turn })
const speaker = (x, y) => place(solid(slab(-42, -116, 42, 0, 16), '#8471d1') + rows([[-86, 16], [-38, 27]], (at, r) =>
  disc(0, at, r + 3, '#c9bcff') + disc(0, at, r, ball('#4b3a7e', '#6a58b0')) + disc(0, at, r * 0.36, gold)), x, y)

/** The band's name in lights, off or on. */
const sign = (name, isLit) => (isLit ? oval(0, 0, 230, 44, glow('#ffd9f0'), { see: 0.5 }) : '') +
  words(name, 0, 0, 54, isLit ? '#fffbe0' : '#b9a4ee', { edge: isLit ? '#ff6fae' : '#54429c', width: 10 }) +
  both(s => star(s * 186, 0, 15, isLit ? gold : '#9683d8'))
const signAt = [566, 112]

const hall = floor => box(0, 0, 1024, floor, 0, down('#40347f', plum, '#9a72cf')) + stars(1024, floor - 90, 34) +
  rows([[470, '#6d57b8'], [390, '#7b62c4'], [310, '#896dce']], (r, colour) =>
    oval(600, floor + 30, r * 1.06, r * 0.62, colour, { see: 0.8 }) +
    several(17, i => {
      const at = [600 - r * 1.01 * Math.cos(i * Math.PI / 16), floor + 30 - r * 0.575 * Math.sin(i * Math.PI / 16)]
      return disc(...at, 11, glow('#ffe9a8'), { see: 0.5 }) + disc(...at, 3.5, '#ffefc0', { see: 0.8 })
    })) +
  beam(230, -14, '#ffe9a8') + beam(960, 16, '#a8ecff') +
  box(0, floor, 1024, 614 - floor, 0, down('#e0a878', '#f6cf9c')) + box(0, floor, 1024, 8, 0, '#4b2a63', { see: 0.18 }) +
  stroke(several(15, i => `M${i * 80 - 48} ${floor}L${i * 118 - 314} 614`), '#d39a66', 2.5, 0.6) +
  curtain + place(curtain, 1024, 0, { flip: true }) + several(9, i => solid(`M${i * 128 - 72} -10h144v34q-72 62 -144 0Z`, velvet))
const footlights = rows([250, 525, 750, 990], (x, i) => disc(x, 596, 46, glow(['#fff0a8', '#ffd0ea'][i % 2])) + disc(x, 600, 15, '#fffbe0') +
  solid(`M${x - 26} 620a26 20 0 0 1 52 0Z`, '#8471d1'))

const stage = name => hall(340) + place(sign(name, false), ...signAt) + speaker(505, 366) +
  rows(places.slice(0, 3), (x, y, i) => podium(x, 614 - y + toFeet - 4, 104, [22, 14, 28][i], ['#5cc9e8', '#ffb84d', '#6fd0a8'][i])) +
  podium(121, 468, 100, 44, '#ff8fb5') + footlights

const player = (one, isSolo, moment, size = 1) =>
  standing(one.figure, one.aside ?? 0, 0, (one.size ?? 0.76) * size, playing(one, isSolo), moment)

// A soloist steps into a burst of light, with notes around.
const solo = (one, beat) => disc(0, 0, 150, glow('#fff6b0')) +
  place(around(12, shape('M-13 -70L0 -142L13 -70Z', '#ffe45e', { line: '#ffe45e', width: 8 })), 0, 0, { turn: beat * 15 }) +
  disc(0, 0, 100, ball('#fffef0', '#ffe98a')) + place(player(one, true, beat, 1.14), 0, toFeet) +
  rows([[-112, -52], [108, -78], [-84, -108]], (x, y, i) =>
    note(x, y + (i + beat) % 2 * 14, noteColours[[0, 5, 3][i]], 0.95, beat ? 12 : -12))

// Its head keeps still, for the game lays the face on it, 128 points wide.
const dancer = child('dino', face('smile')), dancerSize = 128 / 110
const steps = move(1, {
  armL: { turn: [96, 40, 4] }, armR: { turn: [-4, -40, -96] }, legL: { turn: [0, 0, 28] }, legR: { turn: [-28, 0, 0] },
  tail: { turn: [-14, 0, 18] },
})

const finale = (name, isOver) => picture(1024, 614, hall(360), place(sign(name, true), 512, 100),
  rows([[0, 250, 346], [2, 774, 346]], (i, x, y) =>
    podium(x, y - 4, 96, 26, i ? '#6fd0a8' : '#5cc9e8') + place(player(players[i], isOver, 0), x, y)),
  rows([[1, 104], [4, 352], [5, 672], [3, 912]], (i, x) => place(player(players[i], isOver, i % 2), x, isOver ? 446 : 480)),
  podium(512, 424, 96, 22, '#ff8fb5'), standing(child('dino', face('happy')), 512, 428, 1.1, isOver ? 'wave' : steps, 0),
  rows([[170, 150], [380, 200], [650, 196], [856, 140], [920, 240], [110, 246]], (x, y, i) =>
    note(x, y, noteColours[i], 1.1, i % 2 ? 12 : -12)),
  isOver ? several(44, i => place(box(-6, -3, 12, 6, 2, noteColours[i % 7]), 30 + i * 23, 70 + i * 67 % 150, { turn: i * 53 })) +
    rows([[420, 150], [606, 140]], (x, y) => twinkle(x, y, 14, gold)) : footlights)

// The music behind them has 84 beats a minute.
const eighth = 30 / 84
const phrase = ({ sound }, melody, every) => ({ scene, drums, instruments, hertz }) => scene(...melody.flatMap((step, i) => step === null ? []
  : [[i * every, sound === 'drums' ? drums[step]() : instruments[sound](hertz(step), every * 0.85)]]))

// Whoever is found begins, and when the card has said its name, all join in.
const allTogether = {
  drums: ['tom', null, 'snare', 'snare', 'tom', null, 'snare', null, 'tom'], trumpet: [72, null, 72, 72, 77, null, 81, null, 84],
  piano: [65, null, 65, 65, 69, null, 72, null, 77], violin: [77, null, 77, 77, 81, null, 84, null, 89],
  guitar: [53, null, 60, 60, 65, null, 60, null, 53], marimba: [81, null, 81, 81, 84, null, 89, null, 93],
}
const found = (one, flourish, every) => strokes => strokes.scene([0, phrase(one, flourish, every)(strokes), 0.8],
  ...Object.entries(allTogether).map(([sound, part]) => [1.3, phrase({ sound }, part, eighth / 2)(strokes), 0.7]))

function soundsOf(one, i, lang) {
  const { solo: melody, sound } = one, seconds = 16 * eighth
  const flourish = sound === 'drums' ? ['snare', 'snare', 'tom', 'tom', 'snare'] : [65, 69, 72, 77]
  return [
    [`game_classic_${2 * i}.mp3`, effect(phrase(one, melody, seconds / melody.length), { loop: true, seconds, loud: -17 })],
    [`game_classic_${2 * i + 1}.mp3`, effect(found(one, flourish, sound === 'violin' ? 0.2 : 0.11), { loud: -23 })],
    [`card_${i}.mp3`, voice(`${lang(...one.names)}!`)],
  ]
}

export default {
  game: [0, 1],
  tile: box(0, 0, 118, 118, 0, down(plum, '#9a72cf')) + disc(59, 62, 56, glow('#fff6b0')) +
    place(player(players[0], true, 0, 0.52), 59, 103) + note(24, 42, noteColours[0], 0.5, -10) + note(92, 38, noteColours[4], 0.5, 10),
  files: lang => {
    const name = lang('랄랄라 음악대', 'LA LA BAND')
    return {
      ...narrated({
        opText: lang('랄랄라! 신나는 음악회가 시작돼요!', 'La la la! The concert is about to begin!'),
        edText: lang('짝짝짝! 정말 멋진 연주였어요!', 'Bravo! What a wonderful concert!'),
        opVal: faceOf(512, 428, 1.1), edVal: faceOf(512, 428, 1.1),
      }),
      'title.mp3': voice(lang('랄랄라 음악대!', 'The la la band!')),
      'voice.mp3': voice(lang('잘 들어 봐요. 반짝반짝 빛나는 친구를 눌러요!', 'Listen! Tap the friend who shines!')),
      ...Object.fromEntries(players.flatMap((one, i) => soundsOf(one, i, lang))),
      'op.jpg': finale(name, false), 'ed.jpg': finale(name, true),

      'bg.jpg': picture(1024, 614, stage(name)),
      'data_other.plist': sheet({
        'light_word.png': picture(480, 140, place(sign(name, true), 240, 70 + signAt[1] - spot(566, 526)[1])),
        ...Object.fromEntries([0, 1, 2].map(step =>
          [`kid${step + 1}.png`, picture(300, 400,
            place(posed(dancer, steps, step / 2), step === 2 ? 163 : 168, 319, { size: dancerSize }))])),
        ...Object.fromEntries(players.flatMap((one, i) => [
          ...[0, 1, 2].map(step => [`ch0${i + 1}-${step + 1}.png`,
            picture(216, 228, place(player(one, false, step / 2), 108, 114 + toFeet))]),
          ...[0, 1].map(beat => [`ch0${i + 1}-${beat + 4}.png`, picture(304, 304, place(solo(one, beat), 152, 152))]),
        ])),
      }),
      'card.plist': sheet(Object.fromEntries(players.map(({ shown, colour }, i) =>
        [`card_${i}.png`, cardOf(place(shown, 220, 222, { size: 2.2 }), colour)]))),
    }
  },
}
