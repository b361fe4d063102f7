// The theatre in which all twenty songs are sung: curtains, lamps, bubbles, the fever's lights, the score and its fireworks.
import {
  around, ball, bead, block, blurred, both, box, centred, cream, cropped, dice, disc, down, each, egg, gleam, glow, gold, heart, lighter,
  oval, picture, place, plate, plump, puffs, rod, rounded, rows, several, shade, shape, sheet, skeleton, slab, solid, star, stroke, thing, twinkle,
  white, words,
} from '../../../kit.mjs'

const night = '#3b2f7a', brass = '#ffc94d'
const party = ['#ff6f9c', '#ffc93c', '#4fb6ff', '#5fd67a', '#b48cff']
const numbered = (count, files, from = 1) => Object.assign({}, ...Array.from({ length: count }, (_, i) => files(i + from)))

/** Two quavers, about 50 points large, around the origin. */
export const notes = colour => oval(-14, 15, 10, 8, colour) + oval(14, 10, 10, 8, colour) + stroke('M-6 14V-15M22 9V-20', colour, 4.5) +
  shape('M-6 -17L22 -23V-13L-6 -7Z', colour, { line: colour, width: 4 })

/** The stage's floor, from 440 below the top, with a pool of light for the singers. */
export const boards = (colour = '#f0b779') => box(0, 440, 1024, 174, 0, down(shade(colour, 0.35), colour, lighter(colour, 0.15))) +
  several(15, i => stroke(`M${512 + (i - 7) * 76} 442L${512 + (i - 7) * 112} 590`, shade(colour, 0.5), 2.5, 0.45)) +
  oval(512, 505, 380, 78, glow('#fff6d0'), { see: 0.75 }) + box(0, 436, 1024, 8, 0, shade(colour, 0.7)) +
  box(0, 578, 1024, 36, 0, down(shade(colour, 0.6), shade(colour, 0.9))) + box(0, 574, 1024, 9, 0, lighter(colour, 0.35)) +
  several(12, i => disc(50 + i * 84, 597, 22, glow('#fff3b0')) + bead(50 + i * 84, 597, 8, '#fff0a0'))

// ---- curtains ---------------------------------------------------------------------------------------------------------
const folds = (colour, id) => `<linearGradient id="${id}"><stop stop-color="${shade(colour, 0.7)}"/><stop offset=".4" stop-color="${lighter(colour, 0.14)}"/>` +
  `<stop offset=".7" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, 0.6)}"/></linearGradient>`

const frontCurtain = colour => picture(1024, 614, folds(colour, 'fold'), box(0, 0, 1024, 614, 0, shade(colour, 0.9)),
  several(16, i => shape(`M${i * 64} 0h64V596q-32 22 -64 0Z`, 'url(#fold)') + stroke(`M${i * 64} 572q32 22 64 0`, brass, 7)),
  oval(516, 290, 470, 330, glow('#fff3c4'), { see: 0.5 }), several(8, i => swag(i * 128, 128, 66, colour)))

const swag = (x, w, deep, colour) => shape(`M${x} 0h${w}v${deep * 0.45}q${-w / 2} ${deep} ${-w} 0Z`,
  down(shade(colour, 0.6), colour, lighter(colour, 0.1))) +
  stroke(`M${x + 8} ${deep * 0.15}q${w / 2 - 8} ${deep * 0.7} ${w - 16} 0`, shade(colour, 0.6), 3, 0.6) +
  stroke(`M${x} ${deep * 0.45}q${w / 2} ${deep} ${w} 0`, brass, 6) + bead(x, deep * 0.45, 7, brass)

const wings = colour => picture(1024, 614, folds(colour, 'fold'), both(s => place(
  each([[112, 46, 62], [76, 32, 42], [40, 17, 22]], ([top, waist, hem]) =>
    shape(`M-10 0H${top}Q${top - 6} 230 ${waist} 350Q${hem} 470 ${hem} 590H-10Z`, 'url(#fold)')) +
  rod('M-4 356Q24 368 48 346', brass, 9) + plump(slab(36, 356, 52, 392, 8, 3), brass, 2), s < 0 ? 0 : 1024, 0, { flip: s > 0 })))

// ---- lamps ------------------------------------------------------------------------------------------------------------
// The beam leaves it 40 points above its lower edge.
const lamp = isLit => picture(130, 170, place(rod('M0 4V72', '#8a7fc0', 8) + (isLit ? disc(0, 122, 46, glow('#fff6b0')) : '') +
  solid(rounded(16, [-22, 62], [22, 62], [44, 122, 6], [-44, 122, 6]), '#7468c8', star(0, 92, 11, brass)) +
  plump(egg(0, 122, 46, 15), brass, 2) + oval(0, 123, 36, 10, isLit ? '#fffde8' : '#b3a8dc'), 65, 2))

// It lightens who stands in it, hardly tints them, and has no edges.
const beam = colour => picture(190, 440,
  `<linearGradient id="beam" x2="0" y2="1"><stop stop-color="#ffffff" stop-opacity=".75"/><stop offset=".4" stop-color="${lighter(colour, 0.75)}" ` +
  `stop-opacity=".5"/><stop offset="1" stop-color="${lighter(colour, 0.75)}" stop-opacity="0"/></linearGradient>`,
  blurred(9, shape('M74 2h42L158 438H32Z', 'url(#beam)')))

// ---- bubbles ----------------------------------------------------------------------------------------------------------
const bubble = (colour, r, inside) => disc(0, 0, r, ball(lighter(colour, 0.7), lighter(colour, 0.2), colour), { see: 0.88 }) +
  disc(0, 0, r, 'none', { line: white, width: r / 16, see: 0.9 }) + inside + gleam(-r * 0.46, -r * 0.58, r * 0.26) +
    gleam(r * 0.56, r * 0.56, r * 0.12)
const splash = (colour, r) => disc(0, 0, r * 0.6, 'none', { line: white, width: r / 12, see: 0.8 }) +
  around(10, i => oval(0, -r * (i % 2 ? 0.78 : 0.86), r * 0.08, r * 0.15, i % 2 ? white : colour))
const stamped = (draw, colour) => place(draw(shade(colour, 0.6)), 0, 3) + draw(white)

const bubbleKinds = { f: party[0], h: party[1], i: party[2], g: party[3], j: party[4] }
const bubbles = Object.fromEntries(Object.entries(bubbleKinds).flatMap(([kind, colour]) => {
  const inside = stamped(kind === 'j' ? paint => star(0, 1, 26, paint) : paint => place(notes(paint), -2, 1), colour)
  return [bubble(colour, 53, inside), bubble(lighter(colour, 0.4), 55, inside), splash(colour, 56)]
    .map((drawing, i) => [`intro_${kind}_${i + 1}.png`, centred(120, 120, drawing)])
}))

const scowlingEye = s => oval(s * 12, 2, 7, 8, white) + disc(s * 11, 4, 4, night) + stroke(`M${s * 21} -11L${s * 6} -6`, night, 4)
const bomb = isBright => centred(120, 120,
  stroke('M14 -26Q22 -44 34 -36', '#c9935e', 5) +                          // fuse
  place(block(-10, -38, 20, 14, 4, '#8a7fc0', 2), 0, 4, { turn: 24 }) +    // cap
  bead(0, 5, 36, isBright ? '#e8505f' : '#4f4690') + both(scowlingEye) +
  stroke('M-9 21Q0 28 10 19', white, 3.5) +                                // mouth
  star(38, -38, isBright ? 15 : 10, '#ff9f3c', {}, { points: 7 }) + disc(38, -38, 5, '#fff6b0'))   // spark

// The game shows it at four fifths of this.
const bang = skeleton(thing({
  smoke: plump(puffs([[0, 0, 70], [-66, -30, 46], [62, -38, 50], [-56, 44, 44], [58, 46, 46], [0, -72, 46], [0, 74, 40]]), '#d9d0f5', 5) +
    star(0, 0, 74, '#ff9f3c', {}, { points: 9, inner: 0.62 }) + star(0, 0, 46, '#fff08a', {}, { points: 9, inner: 0.62 }) +
    around(7, i => star(0, -142, 13, party[i % 5])),
}), [{ length: 1.2, body: { size: [[0, 0.4, 'slowing'], [0.3, 1], [1.2, 1.15]], turn: [-20, 10] } }])

// ---- the fever --------------------------------------------------------------------------------------------------------
// Lights run along its arches, by an eighth of their distance from picture to picture: so nothing flashes.
const disco = step => picture(1024, 614, box(0, 0, 1024, 614, 0, down('#7a55d8', '#c86bd8')),
  rows([[640, '#8fd8ff'], [530, '#ff9fd0'], [420, '#8fd8ff'], [310, '#ff9fd0'], [200, '#fff3c4']], (r, colour, i) => {
    const count = Math.round(r / 20), way = i % 2 ? 1 : -1
    return oval(512, 440, r, r * 0.8, colour, { see: 0.4 }) + several(count * 2, n => {
      const angle = (n + way * step / 8) * Math.PI / count, at = [512 + Math.cos(angle) * r, 440 - Math.sin(angle) * r * 0.8]
      return disc(...at, 18, glow('#fff3b0')) + disc(...at, 6, '#fff6d0')
    })
  }),
  disc(512, 300, 300, glow('#fff3c4'), { see: 0.8 }),
  place(around(12, i => star(0, i % 2 ? -330 : -440, i % 2 ? 14 : 20, i % 2 ? white : gold)), 512, 300, { turn: -step * 60 / 8 }),
  boards('#a98ae8'))

const gauge = colours => picture(300, 26, box(1, 1, 298, 24, 12, colours), box(10, 4, 280, 6, 3, white, { see: 0.45 }))

// ---- the score --------------------------------------------------------------------------------------------------------
const scoreBoard = picture(370, 200, both(s => rod(`M${185 + s * 120} 8V44`, brass, 7)),
  place(plate(360, 150, '#7468c8', { round: 36 }), 5, 42),
  each([-95, 2, 95], x => box(185 + x - 37, 80, 74, 94, 16, brass) + box(185 + x - 33, 84, 66, 86, 13, down('#ffe9c4', white, '#ffe9c4'))),
  several(9, i => disc(57 + i * 32, 62, 11, glow('#fff6b0')) + (i % 2 ? disc(57 + i * 32, 62, 5, cream) : star(57 + i * 32, 62, 9, gold))))

const fans = [['#ffb9d2', 'long'], ['#c08055', 'round'], ['#ffd36e', 'pointed'], ['#93bdf0', 'round'], ['#f3e4d6', 'long'], ['#ff8f38', 'pointed']]
const ears = { long: s => egg(s * 17, -58, 11, 30), round: s => egg(s * 31, -32, 16), pointed: s =>
  rounded(6, [s * 8, -36], [s * 38, -60], [s * 40, -16]) }
/** From behind, with an arm up and a heart in the hand. */
function fan(i) {
  const [fur, ear] = fans[i % fans.length], side = i % 2 ? 1 : -1, colour = shade(fur, 0.3)
  const arm = rod(`M${side * 40} 30L${side * 58} -30`, colour, 15) + heart(side * 62, -56, 15, party[i % 5])
  const head = both(s => plump(ears[ear](s), colour)) + plump(egg(0, 0, 44, 40), colour)
  return place(arm + head, 52 + i * 102, 162 + i % 2 * 10, { turn: side * 5 })
}
/** The two in the middle hold a sign, which hides them. */
const audience = lang => picture(1024, 190, several(10, i => i === 4 || i === 5 ? '' : fan(i)),
  place(plate(250, 76, party[0], { round: 34 }), 387, 112),
  words(lang('참 잘했어요!', 'Bravo!'), 512, 146, lang(40, 50), white, { edge: shade(party[0], 0.8) }))

function confetti(step) {
  const roll = dice(7)
  return picture(1024, 614, several(60, i => place(i % 3 ? box(-7, -4, 14, 8, 3, party[i % 5]) : twinkle(0, 0, step ? 7 : 11, i % 2 ? white : gold),
    roll(20, 1004), roll(20, 440) + step * 10, { turn: roll(0, 180) + step * 50 })))
}

const burst = (colour, kind) => around(12, i => stroke('M0 -26V-58', lighter(colour, 0.5), 4, 0.8) +
  (kind % 2 ? star(0, -76, i % 2 ? 6 : 10, colour) : disc(0, i % 2 ? -68 : -78, 7, colour) + disc(0, i % 2 ? -68 : -78, 3, white))) +
    twinkle(0, 0, 15)
const firework = skeleton(thing({ burst: { none: '', ...Object.fromEntries(party.map((colour, i) => [`kind${i}`, burst(colour, i)])) } }),
  party.map((_, i) => ({
    length: 0.9, body: { size: [[0, 0.1, 'slowing'], [0.6, 1], [0.9, 1.08]], lift: [[0, 0], [0.4, 0, 'quickening'], [0.9, -14]] },
    burst: { look: [[0, `kind${i}`], [0.89, 'none']], see: [[0, 1], [0.5, 1], [0.88, 0]] },
  })))

/** All of it, with curtains of a colour. */
export const theatre = (lang, colour) => ({
  'intro/intro_c.png': wings(colour), 'intro/intro_d.jpg': frontCurtain(colour),
  ...numbered(8, i => ({ [`intro/intro_back${Math.floor(i / 2) + 1}-${i % 2 + 1}.jpg`]: disco(i) }), 0),
  'intro/intro_m.png': audience(lang), 'intro/intro_n_1.png': confetti(0), 'intro/intro_n_2.png': confetti(1),
  'intro/intro_s.json': bang, 'intro/intro_o.json': firework,
  'intro/intro.plist': sheet({
    'intro_a_1.png': lamp(false), 'intro_a_2.png': lamp(true), ...numbered(4, i => ({ [`intro_b_${i}.png`]: beam(party[i - 1]) })),
    'intro_e.png': cropped(picture(1024, 82, several(8, i => swag(i * 128, 128, 76, colour)))),
    ...bubbles, 'intro_k_1.png': bomb(false), 'intro_k_2.png': bomb(true),
    // It closes round the child's head, which looks through it.
    'intro_l_1.png': centred(520, 520, disc(0, 0, 250, '#fff3b0', { see: 0.2 }) + disc(0, 0, 236, 'none', { line: gold, width: 26 }) +
      disc(0, 0, 250, 'none', { line: white, width: 10 }) + around(12, i => star(0, -228, 28, party[i % 4], { line: white, width: 5 })) +
      gleam(-120, -140, 40)),
    'intro_l_3.png': centred(520, 520, splash(gold, 250)),
    'intro_n_1.png': confetti(0), 'intro_p.png': scoreBoard,
    ...numbered(10, n => ({ [`intro_q_${n}.png`]: picture(58, 86, words(n, 29, 43, 76, '#e8436f')) }), 0),
    'intro_r_1.png': picture(390, 64, place(plate(340, 56, '#7468c8', { deep: 6 }), 25, 7), box(42, 16, 306, 32, 16, night),
      bead(24, 30, 21, party[0]), place(notes(white), 22, 31, { size: 0.5 }), star(364, 33, 21, shade(gold, 0.6)), star(364, 30, 21, gold)),
    'intro_r_2.png': gauge(down('#9ff0c0', '#3cc98a')), 'intro_r_3.png': gauge(down('#ffe680', '#ff8a5c')),
    'intro_r_4.png': picture(240, 50, words(lang('신난다!', 'Party time!'), 120, 24, 34, white, { edge: '#e8436f' })),
  }),
})
