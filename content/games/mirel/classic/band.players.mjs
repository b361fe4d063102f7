// The six of the band: each an instrument, a way to hold and play it, and a solo in the five notes that suit the music behind it.
import { bandstand, both, friend, looking, move, oval, place, rows, stroke, white } from '../../../kit.mjs'

const {
  arms, beating, behindHands, drum, fiddleBow, guitar, inHand, overHands, piano, rainbow, stick, trumpet, violin, withSticks, xylophone,
} = bandstand

// `shown` is the card's picture; a `solo` fills two bars.
export const players = [{
  names: ['북', 'Drum'], colour: '#bfe3ff', sound: 'drums',
  figure: withSticks(behindHands(friend('dabu'), place(drum, 0, -38)), stick(46, 8, '#3fa4f5')), does: beating,
  shown: place(drum, 0, 14) + both(s => place(stick(52, 7, '#3fa4f5'), s * 58, -58, { turn: s * -122 })),
  solo: ['tom', 'snare', 'tom', 'snare', 'tom', 'tom', 'snare', null, 'tom', 'snare', 'tom', 'snare', 'snare', 'snare', 'tom', null],
}, {
  names: ['나팔', 'Trumpet'], colour: '#ffc9dd', sound: 'trumpet', mouth: 'eat', aside: -12,
  figure: overHands(friend('gavi'), place(trumpet, 62, -126, { turn: 10 }), 'head'), does: arms([4, 34], [-74, -84]),
  shown: place(trumpet, -2, 0, { turn: -20, size: 1.1 }),
  solo: [72, 72, 77, null, 77, 79, 81, null, 84, 81, 77, 79, 81, 79, 77, null],
}, {
  names: ['피아노', 'Piano'], colour: '#c9f0c0', sound: 'piano',
  figure: behindHands(friend('nemt'), place(piano, 0, -48)), does: arms([26, -14], [14, -26]),
  shown: place(piano, 0, -8, { size: 0.86, turn: -10 }),
  solo: [65, 69, 72, 77, 74, 72, 69, 72, 67, 69, 72, 74, 72, 67, 65, null],
}, {
  names: ['바이올린', 'Violin'], colour: '#fff0a8', sound: 'violin', aside: -8,
  figure: inHand(overHands(friend('sisel'), place(violin, 52, -92, { turn: -8 }), 'body'), 'L', fiddleBow, 0),
  does: { ...arms([-40, -66], [-56, -60]), toolL: { turn: [96, 92] } },
  shown: place(violin, -6, 6, { turn: -50, size: 1.15 }) + place(fiddleBow, 36, 54, { turn: -48, size: 1.2 }),
  solo: [77, 81, 84, 81, 79, 74, 77, null],
}, {
  names: ['기타', 'Guitar'], colour: '#ffd9b0', sound: 'guitar',
  figure: behindHands(friend('fennic'), place(guitar, 4, -56, { turn: -20 }), 'body'), does: arms([-34, -68], [-24, -34]),
  shown: place(guitar, -10, 10, { turn: -42 }),
  solo: [41, 60, 65, 69, 65, 60, 50, 65, 43, 62, 67, 69, 67, 48, 65, null],
}, {
  names: ['실로폰', 'Xylophone'], colour: '#e0d4ff', sound: 'marimba', size: 0.72,
  figure: withSticks(behindHands(friend('mirel'), place(xylophone, 0, -46)), stick(42, 9, white)), does: beating,
  shown: place(xylophone, 0, 0, { size: 0.84 }) + place(stick(60, 8, white), 62, -60, { turn: -122 }),
  solo: [77, 79, 81, 84, 86, 84, 81, null, 84, 81, 79, 74, 77, 81, 77, null],
}]

/** From one end of a beat to the other. In a solo they give it all. */
export function playing({ does, mouth }, isSolo) {
  const lean = isSolo ? 6 : 2.5
  return move(1, does, looking(isSolo ? 'happy' : 'open', mouth ?? (isSolo ? 'open' : 'smile')), {
    head: { turn: [-lean, lean] }, body: { turn: [-lean / 2, lean / 2], tall: [1, 0.97, 1] },
    tail: { turn: [-8, 12] }, earL: { turn: [-6, 4] }, earR: { turn: [-4, 6] },
  })
}

export const note = (x, y, colour, size = 1, turn = 0) => place(rows([[white, 7], [colour, 0]], (paint, rim) =>
  stroke('M7 0V-34Q12 -24 21 -22', paint, 5 + rim) + oval(-1, 1, 10 + rim / 2, 8 + rim / 2, paint)), x, y, { size, turn })
export { rainbow as noteColours }
