// The six of the band: each an instrument, a way to hold and play it, and a solo in the five notes that suit the music behind it.
import {
  bead, both, box, disc, friend, gold, looking, move, oval, place, rod, rows, several, shade, slab, solid, star, stroke, white, withPart,
} from '../../../kit.mjs'

const wood = '#e09a55', dark = '#6b4a6e', steel = '#dfe3f5', brass = '#ffc233'
const rainbow = ['#ff5d6e', '#ff9a3c', '#ffd23e', '#5fd068', '#3fc5e8', '#5b8cf5', '#a678f0']

// Each lies about the origin.
const drum = solid('M-58 -24V24Q0 52 58 24V-24Z', '#ff5a5f', stroke('M-56 -14L-38 30L-19 -6L0 36L19 -6L38 30L56 -14', white, 4)) +
  rod('M-58 24Q0 50 58 24', gold, 8) + oval(0, -24, 62, 18, shade(gold, 0.3)) + oval(0, -26, 61, 17, gold) +
  oval(0, -27, 53, 12.5, '#fffaf0')
const trumpet = rod('M-26 4V14Q-26 22 -16 22H12Q22 22 22 14V4', brass, 7) + rod('M-56 0H30', brass, 9) + rod('M-60 -5V5', steel, 6) +
  rows([-14, -2, 10], x => rod(`M${x} 12V-13`, brass, 6) + box(x - 5, -19, 10, 5, 2.5, white)) +
  solid('M22 -5Q46 -7 56 -28V28Q46 7 22 5Z', brass) + oval(57, 0, 9, 29, '#ffdd70') + oval(58, 0, 5, 22, shade(brass, 0.9))
const piano = both(s => rod(`M${s * 66} 14L${s * 72} 46`, shade('#ff7db4', 0.3), 11)) + solid(slab(-92, -24, 92, 22, 14), '#ff7db4') +
  several(10, i => box(-80 + i * 16, -15, 15, 29, 4, white)) + rows([1, 2, 4, 5, 6, 8, 9], i => box(-85 + i * 16, -16, 9, 17, 3, dark))
const stringed = (body, colour, neck, strings, marks) => rod(`M0 0H${neck}`, dark, 11) + solid(body, colour, marks) +
  solid(slab(neck - 4, -8, neck + 17, 8, 7), colour) + both(s => bead(neck + 3, s * 11, 3.4, white) + bead(neck + 12, s * 11, 3.4, white)) +
  box(-36, -9, 6, 18, 3, dark) + stroke(rows(strings, y => `M-33 ${y}H${neck}`), '#fff6e3', 1.3)
const violin = stringed('M-54 0C-54 -32 -24 -30 -19 -19Q-10 -10 -3 -19C6 -28 26 -22 26 0C26 22 6 28 -3 19Q-10 10 -19 19C-24 30 -54 32 -54 0Z',
  '#d9743a', 52, [-2.5, 2.5], both(s => stroke(`M-31 ${s * 15}q6 ${s * 3} 10 ${s * -3}t9 ${s * -2}`, dark, 2.6)) +
  box(-6, -5, 34, 10, 4, dark))
const guitar = stringed('M-60 0C-60 -44 -22 -40 -10 -25C2 -34 32 -28 32 0C32 28 2 34 -10 25C-22 40 -60 44 -60 0Z',
  '#33b9e8', 74, [-3.5, 0, 3.5], disc(-2, 0, 15, white) + disc(-2, 0, 12, dark) + box(12, -5.5, 24, 11, 0, dark) + star(-42, 19, 7, gold))
const xylophone = both(s => rod(`M${s * 64} 10L${s * 70} 46`, wood, 9)) + rod('M-86 -14L86 -6M-86 14L86 6', wood, 8) +
  rows(rainbow, (colour, i) => solid(slab(-82 + i * 24, -29 + i * 2, -62 + i * 24, 27 - i * 2, 8), colour) +
    both(s => disc(-72 + i * 24, s * (15 - i * 1.3) - 1, 2.4, white)))
const stick = (long, knob, colour) => rod(`M0 6V${-long}`, '#f0b46e', 7) + bead(0, -long, knob, colour)
const fiddleBow = rod('M0 8V-92', dark, 4) + stroke('M0 -92L7 -84V0H0', '#fff6e3', 2.4)

const behindHands = (name, drawing, on = 'all') => withPart(friend(name), 'instrument', { shows: drawing, on, under: 'armL' })
const overHands = (name, drawing, on) => withPart(friend(name), 'instrument', { shows: drawing, on })
function inHand(figure, hand, tool, turn) {
  const [x, y] = figure.bones[`arm${hand}`], at = [x + Math.sign(x) * 23, y + 40]
  return withPart(figure, `tool${hand}`, { at, on: `arm${hand}`, shows: place(tool, ...at, { turn }) })
}
const withSticks = (figure, tool) => inHand(inHand(figure, 'L', tool, 104), 'R', tool, -104)

// How arms and tools turn, from one end of a beat to the other.
const arms = (left, right) => ({ armL: { turn: left }, armR: { turn: right } })
const beating = { ...arms([64, 14], [-14, -64]), toolL: { turn: [-186, -20] }, toolR: { turn: [20, 186] } }

// `shown` is the card's picture; a `solo` fills two bars.
export const players = [{
  names: ['북', 'Drum'], colour: '#bfe3ff', sound: 'drums',
  figure: withSticks(behindHands('dabu', place(drum, 0, -38)), stick(46, 8, '#3fa4f5')), does: beating,
  shown: place(drum, 0, 14) + both(s => place(stick(52, 7, '#3fa4f5'), s * 58, -58, { turn: s * -122 })),
  solo: ['tom', 'snare', 'tom', 'snare', 'tom', 'tom', 'snare', null, 'tom', 'snare', 'tom', 'snare', 'snare', 'snare', 'tom', null],
}, {
  names: ['트럼펫', 'Trumpet'], colour: '#ffc9dd', sound: 'horn', mouth: 'eat', aside: -12,
  figure: overHands('gavi', place(trumpet, 62, -126, { turn: 10 }), 'head'), does: arms([4, 34], [-74, -84]),
  shown: place(trumpet, -2, 0, { turn: -20, size: 1.1 }),
  solo: [72, 72, 77, null, 77, 79, 81, null, 84, 81, 77, 79, 81, 79, 77, null],
}, {
  names: ['피아노', 'Piano'], colour: '#c9f0c0', sound: 'piano',
  figure: behindHands('nemt', place(piano, 0, -48)), does: arms([26, -14], [14, -26]),
  shown: place(piano, 0, -8, { size: 0.86, turn: -10 }),
  solo: [65, 69, 72, 77, 74, 72, 69, 72, 67, 69, 72, 74, 72, 67, 65, null],
}, {
  names: ['바이올린', 'Violin'], colour: '#fff0a8', sound: 'strings', aside: -8,
  figure: inHand(overHands('sisel', place(violin, 52, -92, { turn: -8 }), 'body'), 'L', fiddleBow, 0),
  does: { ...arms([-40, -66], [-56, -60]), toolL: { turn: [96, 92] } },
  shown: place(violin, -6, 6, { turn: -50, size: 1.15 }) + place(fiddleBow, 36, 54, { turn: -48, size: 1.2 }),
  solo: [77, 81, 84, 81, 79, 74, 77, null],
}, {
  names: ['기타', 'Guitar'], colour: '#ffd9b0', sound: 'ukulele',
  figure: behindHands('fennic', place(guitar, 4, -56, { turn: -20 }), 'body'), does: arms([-34, -68], [-24, -34]),
  shown: place(guitar, -10, 10, { turn: -42 }),
  solo: [53, 60, 65, 69, 65, 60, 62, 65, 55, 62, 67, 69, 67, 60, 65, null],
}, {
  names: ['실로폰', 'Xylophone'], colour: '#e0d4ff', sound: 'marimba', size: 0.72,
  figure: withSticks(behindHands('mirel', place(xylophone, 0, -46)), stick(42, 9, white)), does: beating,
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
