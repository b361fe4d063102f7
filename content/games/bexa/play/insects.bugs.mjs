// Thirteen insects, seen from above with their faces turned up to the child. Each is about 210 points large, around the origin.
import {
  again, alive, bead, blink, both, disc, egg, glow, looking, move, place, rod, rows, several, shade, solid, stroke, sway, white,
} from '../../../kit.mjs'

const sided = (drawing, s) => place(drawing, 0, 0, { flip: s < 0 })
const sixLegs = (colour, out = 70) => rod(`M20 0L${out - 14} -14L${out} -30M20 24L${out - 6} 26L${out + 8} 40M20 46L${out - 16} 64L${out - 8} 86`, colour, 8)
const feelers = colour => both(s => rod(`M${s * 14} -78Q${s * 16} -104 ${s * 36} -108`, colour, 5) + bead(s * 38, -108, 7, colour))
const stripes = (colour, width) => stroke(several(3, i => `M-60 ${18 + i * 26}Q0 ${32 + i * 26} 60 ${18 + i * 26}`), colour, width)
const seam = colour => stroke('M0 -20V100', shade(colour, 0.7), 4)
const glassy = (x, y, rx, ry, turn) => place(solid(egg(rx, 0, rx, ry), '#d9f3ff', stroke(`M0 0H${rx * 1.7}`, '#9fd0ee', 3)), x, y, { turn })

/** `legs` and `wings` are the right ones; wings lie under the body unless they are `folded`. */
function bug({ head, body, legs, wings, folded, crown = feelers(shade(head, 0.7)) }) {
  const pair = (name, drawing) => drawing ? { [`${name}A`]: [sided(drawing, -1), 0, 10], [`${name}B`]: [sided(drawing, 1), 0, 10] } : {}
  return {
    figure: alive({ ...pair('legs', legs), ...!folded && pair('wing', wings), body, ...folded && pair('wing', wings),
      head: [place(crown, 0, -26) + solid(egg(0, -54, 60, 51), head), 0, -14] },
      { foot: [0, 20], face: { at: [0, -58], size: 1.12, apart: 23, mouth: 20 } }),
    fidget: move(2.4, looking(blink(1.6), 'smile'),
      { all: { turn: sway(-7), lift: again(2, 0, 7) }, head: { turn: [0, 10, 10, -8, -8, 0] }, body: { wide: again(2, 1, 1.04) } },
      legs ? { legsA: { turn: again(5, -9, 9) }, legsB: { turn: again(5, 9, -9) } } : {},
      wings ? { wingA: { wide: again(8, 1, 0.6) }, wingB: { wide: again(8, 1, 0.6) } } : {}),
  }
}
const beetle = (colour, ...marks) => solid(egg(0, 32, 56, 62), colour, seam(colour), ...marks)

export const bugs = [
  ['무당벌레', 'A ladybird', { head: '#ffd9bd', legs: sixLegs('#6b4a6e', 78), crown: feelers('#6b4a6e'),
    body: solid(egg(0, 30, 68, 64), '#ff4f4f', seam('#ff4f4f'),
      both(s => rows([[28, 14, 12], [46, 44, 10], [20, 64, 11]], (x, y, r) => disc(s * x, y, r, '#5a3558')))) }],
  ['나비', 'A butterfly', { head: '#ffe08a', body: solid(egg(0, 34, 17, 54), '#ffc93c'),
    wings: solid(egg(48, 58, 42, 38), '#b68cff', disc(56, 64, 14, white)) +
      solid(egg(64, -14, 54, 50), '#ff7db5', disc(80, -16, 22, '#fff0a8')) }],
  ['꿀벌', 'A bee', { head: '#ffd23e', crown: feelers('#7a5238'), wings: glassy(14, 8, 38, 20, -4) + glassy(14, 2, 50, 26, -34),
    legs: rod('M20 12L68 30L82 48M20 16L60 46L70 70M16 20L46 66L52 92', '#7a5238', 7),
    body: rod('M0 80V102', '#7a5238', 8) + solid(egg(0, 34, 46, 56), '#ffc928', stripes('#7a5238', 12)) }],
  ['잠자리', 'A dragonfly', { head: '#5fd0f0', crown: '', wings: glassy(8, 22, 54, 16, 14) + glassy(8, 2, 60, 18, -10),
    legs: rod('M8 16L42 50L58 56M8 18L31 58L42 70M8 20L20 62L25 80', '#2f7fd0', 5),
    body: solid(egg(0, 56, 13, 62), '#3f9ff0', stripes(white, 4)) + solid(egg(0, 8, 22, 26), '#3f9ff0') }],
  ['개미', 'An ant', { head: '#e08a5c', legs: rod('M14 4L52 -10L66 -28M18 13L56 16L72 32M14 22L46 42L60 72', '#a8583a', 8),
    body: solid(egg(0, 66, 36, 40), '#c96f45') + solid(egg(0, 12, 24, 24), '#c96f45') }],
  ['메뚜기', 'A grasshopper', { head: '#d3e85c', body: solid(egg(0, 38, 30, 62), '#c2d93c', seam('#c2d93c')),
    legs: rod('M76 -6L84 88H102M20 4L46 -6L58 -22M20 20L44 10L54 -4', '#8a9f2a', 8) + rod('M22 56L76 -6', '#b0c936', 19) }],
  ['사슴벌레', 'A stag beetle', { head: '#a79be8', legs: sixLegs('#55489e'), body: beetle('#6f5fd0'),
    crown: both(s => rod(`M${s * 24} -76Q${s * 56} -106 ${s * 16} -128M${s * 37} -102h${s * -17}`, '#55489e', 11)) }],
  ['장수풍뎅이', 'A rhino beetle', { head: '#d9a06b', legs: sixLegs('#7a4a34'), body: beetle('#a8623f'),
    crown: rod('M0 -76V-110M-20 -128Q0 -96 20 -128', '#7a4a34', 14) }],
  ['반딧불이', 'A firefly', { head: '#ff9d6b', folded: true, legs: sixLegs('#c96a4a', 64),
    wings: place(solid(egg(0, 36, 19, 42), '#5f6fc4'), 12, -12, { turn: -32 }),
    body: disc(0, 60, 70, glow('#fff36b')) + solid(egg(0, 46, 36, 50), '#fff05c') }],
  ['애벌레', 'A caterpillar', { head: '#ffb347', body: rows([[76, 52, 22], [48, 72, 26], [10, 72, 29], [-16, 44, 31], [-6, 8, 33]],
    (x, y, r, i) =>
    bead(x - 4, y + r, 7, '#ff8a4c') + solid(egg(x, y, r), i % 2 ? '#4fd6c0' : '#8fe8d0', disc(x, y, 6, '#fff6e3'))) }],
  ['매미', 'A cicada', { head: '#7fc9b4', crown: '', folded: true, wings: glassy(16, -12, 60, 22, 68),
    legs: rod('M20 0L62 -14L76 -30M20 24L70 26L84 40M18 60L68 72L80 96', '#4f8a7c', 8),
    body: solid(egg(0, 30, 38, 56), '#4f9f8c', stripes('#ffe08a', 5)) }],
  ['사마귀', 'A mantis', { head: '#1f8a4f', body: solid(egg(0, 62, 26, 46), '#0f6f3c', seam('#0f6f3c')) + solid(egg(0, 8, 14, 32), '#0f6f3c'),
    legs: rod('M14 46L54 50L68 80M14 66L42 84L46 106', '#1f7048', 7) + rod('M8 8L52 16L76 -32L94 -6', '#177a44', 15) }],
  ['나방', 'A moth', { head: '#fff0d9', body: solid(egg(0, 34, 23, 50), '#f5d6a6', stripes('#d9a56b', 4)),
    crown: both(s => place(solid(egg(0, -20, 9, 22), '#d9a56b'), s * 16, -76, { turn: s * 32 })),
    wings: solid('M6 30Q66 40 70 92Q34 116 8 76Z', '#f5c98f') +
      solid('M6 -16Q90 -30 114 44Q70 72 8 44Z', '#f0a860', disc(68, 20, 18, '#fff0d9'), disc(68, 20, 9, '#a8623f')) }],
].map(([korean, english, parts]) => ({ korean, english, ...bug(parts) }))
