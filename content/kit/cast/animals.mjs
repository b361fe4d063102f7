// The kinds of animals, each from its colour. The head lies between the heights -224 and -108, the mouth at about -140.
//   head: its outline; behind, marks: drawn under and on it; snout: moves with the mouth
//   ear: [x, y, turn, drawing of the right one, standing on its root, or hanging from it if `earsHang`]; girth: half the width of the tummy;
//   hood: `behind` and `marks` on the hood of the child's costume
import { blob, cream, egg, gleam, ink, plump, rounded, shade, slab, symmetric, white } from './features.mjs'
import { around, ball, both, box, disc, down, each, lighter, oval, place, shape, stroke } from '../drawing/shapes.mjs'

const pink = '#ff9db8', honey = '#ffa733'

const nose = (colour = ink, y = -152, size = 1) =>
  place(stroke('M0 4V11', ink, 3) + shape(blob(9, -6, 6, { belt: -2, up: 0.7, low: 0.35 }), colour) + gleam(-2.5, -3, 3.4, 0), 0, y, { size })
const muzzle = (colour, half = 27) => shape(blob(half, -164, -118, { belt: -138 }), colour)
const whiskers = colour => both(s => stroke(`M${s * 58} -146L${s * 82} -151M${s * 58} -138L${s * 80} -134`, colour, 2.6))
const roundEar = (fur, inner, r) => plump(egg(0, -r * 0.55, r), fur) + disc(0, -r * 0.5, r * 0.58, inner)
const pointedEar = (fur, inner, half, tall) => plump(rounded(12, [-half, 14], [2, -tall], [half, 14]), fur) +
  shape(rounded(7, [-half * 0.55, 8], [2, 16 - tall], [half * 0.55, 8]), inner)
const longEar = fur => plump(blob(17, -82, 8, { belt: -46, up: 0.6, low: 0.45 }), fur) +
  shape(blob(8.5, -70, -4, { belt: -44, low: 0.4 }), pink)
const foldedEar = fur => plump(blob(17, -62, 8, { belt: -40, up: 0.7, low: 0.45 }), fur) +
  shape(blob(8.5, -50, -4, { belt: -36, low: 0.4 }), pink) +
  plump('M-13 -54C-2 -74 34 -66 42 -34C24 -28 -2 -38 -13 -54Z', fur, 2)
const heartFace = colour => shape(symmetric('M0 -186C16 -206 50 -198 50 -166C60 -134 34 -114 0 -114'), colour)
const thinTail = (fur, tip = fur) => stroke('M28 -36Q80 -18 86 -54', shade(fur), 10) + plump(egg(87, -59, 8.5, 11), tip, 1)
const stubTail = (fur, r = 12) => plump(egg(46, -42, r), fur)
const spike = size => place(plump(rounded(11, [-19, 8], [0, -32], [19, 8]), '#ffb83d', 1), 0, 0, { size })
const crest = (y, r, turns) => each(turns, turn => place(place(spike(1 - Math.abs(turn) / 260), 0, -r), 0, y, { turn }))
const hoodEye = (x, y, fur) => disc(x, y, 14, lighter(fur, 0.12)) + disc(x, y - 1, 9.5, white) + disc(x * 0.96, y - 1, 6, ink) +
  disc(x * 0.96 - 2, y - 3, 2.2, white)
const mane = r => place(around(12, disc(0, -r, 23, '#ec8434')) + disc(0, 0, r + 6, '#dd702a'), 0, -168)

// Beaks take the place of the mouth, and trunks hang before it: both are called with the plain mouth and its look.
const isOpen = look => ['open', 'gape', 'o', 'wail'].includes(look)
const beak = (_, look) => (isOpen(look) ? plump(blob(13, -152, -124), honey, 1.5) + shape(blob(9, -150, -129), '#7d2748') : '') +
  plump(blob(18, -160, -139, { belt: -150, up: 0.4, low: 0.3 }), honey, 2) + gleam(-5, -154, 4.5, -14)
const trunk = fur => (mouth, look) => {
  const [curve, tip] = isOpen(look) ? ['M0 -160C-2 -128 -50 -124 -60 -150', [-61, -152]] : ['M0 -160C2 -124 -24 -110 -48 -124', [-50, -125]]
  return place(mouth, 19, 0) + place(stroke(curve, shade(fur, 0.75), 25), 0, 2) + stroke(curve, lighter(fur, 0.2), 21) +
    oval(0, -166, 14, 13, lighter(fur, 0.16)) + disc(...tip, 6, '#f79ab6') +
    stroke('M-7 -158Q0 -155 7 -158M-9 -149Q-2 -145 4 -147', shade(fur, 0.45), 2.2)
}

export const animals = {
  rabbit: fur => ({
    head: blob(66, -220, -108, { belt: -150, up: 0.6, low: 0.68 }), girth: 41,
    ear: [25, -206, 9, foldedEar(fur)], leftEar: longEar(fur), tail: plump(egg(52, -48, 16), white),
    snout: shape(blob(25, -158, -120, { low: 0.6 }), lighter(fur, 0.75)) + nose('#f2608c', -152, 0.8),
    teeth: box(-5.5, 1, 11, 10, 3, white, { line: shade(fur), width: 1 }),
  }),
  bear: (fur, light = '#f9d9a8') => ({
    head: blob(70, -222, -108, { belt: -158, up: 0.58, low: 0.64 }), girth: 50, light,
    ear: [47, -203, 30, roundEar(fur, light, 22)], tail: stubTail(fur), snout: muzzle('#fde6c0', 29) + nose(ink, -153, 1.1),
    eyes: [28, -171],
  }),
  fox: fur => ({
    head: symmetric('M0 -218C36 -218 58 -198 64 -172Q72 -158 86 -152Q80 -145 72 -144L79 -133C56 -116 28 -108 0 -108'), girth: 39,
    paws: '#6b4340',
    marks: shape(symmetric('M0 -150C14 -150 22 -160 42 -158Q62 -156 86 -152Q80 -145 72 -144L79 -133C56 -116 28 -108 0 -108'), down(white, cream)),
    ear: [38, -200, 20, pointedEar(fur, cream, 29, 66) + shape('M-9 -38L-2 -55Q2 -63 6 -55L12 -38Q2 -44 -9 -38Z', '#6b4340')],
    tail: plump('M26 -46C56 -46 58 -92 98 -108C116 -66 96 -14 28 -26Z', fur) +
      shape('M98 -108Q107 -86 102 -66L92 -75L85 -67L81 -80L68 -82Q80 -101 98 -108Z', cream),
    snout: nose(ink, -150, 0.95), eyes: [26, -172],
  }),
  cat: fur => ({
    head: blob(73, -212, -110, { belt: -154, up: 0.62, low: 0.64 }), girth: 39,
    marks: stroke('M0 -208V-192M-15 -206L-13 -195M15 -206L13 -195', shade(fur, 0.6), 6) + whiskers(shade(fur, 0.9)),
    ear: [44, -196, 24, pointedEar(fur, pink, 27, 48)], eyes: [29, -165],
    tail: stroke('M28 -38C84 -26 54 -84 84 -94', shade(fur), 13) + stroke('M76 -89Q79 -93 84 -94', cream, 13),
    snout: both(s => oval(s * 10, -139, 15, 12, lighter(fur, 0.75))) + nose('#f2608c', -150, 0.7),
  }),
  frog: fur => ({
    head: blob(78, -198, -110, { belt: -148, up: 0.6, low: 0.62 }), girth: 44, light: '#eefacb',
    marks: both(s => disc(s * 36, -196, 27, ball(lighter(fur, 0.25), fur)) + disc(s * 36, -196, 19, white) +
      disc(s * 6, -164, 2.2, shade(fur, 1))) +
      shape('M-70 -128Q0 -150 70 -128Q50 -110 0 -110Q-50 -110 -70 -128Z', '#eefacb'),
    eyes: [35, -195], mouth: { y: -151, plain: true, half: 25, size: 1.1 }, cheeks: [54, -152, 11, '#ffb48f'], gleam: [-62, -168, 7],
  }),
  elephant: fur => ({
    head: blob(63, -226, -110, { belt: -164, up: 0.6, low: 0.62 }), girth: 54,
    ear: [50, -176, 0, plump('M-8 -22C16 -58 62 -44 60 -2C58 34 36 58 18 50C4 44 -8 26 -8 -22Z', fur) +
      shape('M2 -14C18 -40 49 -32 48 -2C46 24 32 42 21 37C10 32 2 16 2 -14Z', '#ffc7d8')],
    tail: thinTail(fur, shade(fur, 0.7)), eyes: [28, -176], mouth: { y: -136, plain: true, half: 12 }, lips: trunk(fur),
    cheeks: [47, -157, 9],
  }),
  hippo: fur => ({
    head: blob(56, -224, -120, { belt: -170, up: 0.62 }), girth: 60,
    ear: [42, -210, 38, roundEar(fur, pink, 14)], tail: stubTail(fur, 9), eyes: [24, -186], cheeks: [54, -136],
    snout: plump(blob(72, -172, -106, { up: 0.66 }), lighter(fur, 0.38)) + both(s => oval(s * 22, -157, 5, 4, shade(fur, 0.9))) + gleam(-46, -157, 9),
    mouth: { y: -141, plain: true, half: 24, size: 1.1 }, teeth: both(s => box(s * 7 - 6, 4, 12, 13, 4.5, white)),
  }),
  mouse: fur => ({
    head: blob(60, -210, -110, { belt: -150, up: 0.56, low: 0.5 }), girth: 37, marks: whiskers(shade(fur, 0.9)),
    ear: [42, -192, 40, roundEar(fur, '#ffc0d2', 37)], tail: stroke('M28 -36C80 -14 56 -70 90 -66', pink, 6), eyes: [24, -164],
    snout: shape(blob(21, -154, -120), lighter(fur, 0.65)) + nose('#f2608c', -147, 0.8), mouth: { y: -136, size: 0.85 },
    teeth: box(-5, 1, 10, 9, 3, white), cheeks: [42, -140],
  }),
  robot: metal => ({
    head: slab(-68, -216, 68, -114, 38), girth: 50, boxy: true, light: metal, limbs: '#8fa3c4', paws: '#ff9440',
    marks: shape(slab(-55, -200, 55, -125, 28), down('#3a4a8c', '#2b3163')), gleam: [-38, -190, 8],
    ear: [66, -165, 90, plump(slab(-17, -16, 17, 6, 9), '#ff9440', 0)], eyes: [25, -171], mouth: { y: -149, size: 0.8, plain: true },
    ink: '#8ff5ff', cheeks: [40, -148, 7, '#ff9ad0'],
  }),
  panda: fur => ({
    ...animals.bear(fur), limbs: '#4f4775', light: white, ear: [47, -203, 30, roundEar('#4f4775', '#6d6496', 22)], snout: nose(ink, -151),
    marks: both(s => place(oval(0, 2, 18, 22, '#8279ad'), s * 29, -171, { turn: s * -26 })),
  }),
  koala: fur => ({
    head: blob(68, -216, -108, { belt: -152, up: 0.55, low: 0.68 }), girth: 46, eyes: [33, -168],
    mouth: { y: -133, plain: true, half: 10, size: 0.85 },
    ear: [56, -188, 55, place(around(9, disc(0, -22, 11, shade(fur, 0.15))), 0, -16) + roundEar(fur, '#f6f0fa', 29)],
    snout: plump(blob(14, -178, -142, { belt: -155 }), '#57507a', 1) + gleam(-5, -167, 5, -60),
  }),
  pig: fur => ({
    head: blob(70, -218, -108, { belt: -152, low: 0.66 }), girth: 53, paws: shade(fur, 0.6), eyes: [30, -173],
    mouth: { y: -133, plain: true, half: 11, size: 0.85 },
    ear: [42, -200, 34, pointedEar(fur, shade(fur, 0.5), 24, 38)], tail: stroke('M28 -34Q56 -24 68 -38C77 -50 58 -58 58 -45C58 -31 80 -32 86 -48', shade(fur, 0.5), 6),
    snout: plump(blob(22, -168, -140, { up: 0.62 }), shade(fur, 0.3), 2) + both(s => oval(s * 8, -154, 3.6, 5.5, '#b8476b')),
  }),
  dog: fur => ({
    head: blob(62, -220, -108, { belt: -152, up: 0.66, low: 0.66 }), girth: 43, marks: oval(27, -172, 20, 23, '#d9a069'),
    tail: thinTail(fur, '#a8714a'),
    ear: [48, -208, -20, plump(blob(20, -6, 76, { belt: 46, up: 0.45 }), '#a8714a')], earsHang: true, snout: muzzle('#fffaf0', 30) + nose(ink, -153, 1.25),
  }),
  lion: fur => ({
    ...animals.bear(fur), head: blob(62, -216, -110, { belt: -156, low: 0.62 }), girth: 45, light: cream, tail: thinTail(fur, '#ec8434'),
    ear: undefined,
    behind: mane(64) + both(s => place(roundEar(fur, '#f9a85c', 16), s * 44, -202, { turn: s * 34 })),
    hood: { behind: mane(70) + both(s => place(roundEar(fur, '#f9a85c', 16), s * 48, -216, { turn: s * 34 })) },
    snout: muzzle(cream) + nose('#a8553a'), cheeks: [44, -146],
  }),
  monkey: fur => ({
    head: blob(64, -220, -108, { belt: -160 }), girth: 39, light: '#ffdcb8', paws: '#ffdcb8',
    ear: [60, -162, 90, roundEar(fur, '#ffdcb8', 20)],
    behind: shape('M-14 -214Q-12 -238 4 -240Q0 -232 4 -226Q12 -234 20 -232Q12 -224 14 -214Z', fur), marks: heartFace('#ffdcb8'),
    tail: stroke('M28 -38C90 -24 100 -92 72 -92C56 -92 56 -70 72 -72', shade(fur), 9), eyes: [22, -169], cheeks: [38, -145, 8],
    snout: both(s => disc(s * 4, -152, 2.2, '#a8653f')), mouth: { plain: true, half: 18, y: -142 },
  }),
  penguin: () => ({
    head: blob(64, -220, -104, { belt: -150, low: 0.75 }), girth: 55, light: white, feet: honey, wings: true,
    marks: heartFace(white), lips: beak, eyes: [24, -168], cheeks: [39, -146, 8],
  }),
  chick: fur => ({
    head: blob(64, -216, -106, { belt: -154, low: 0.66 }), girth: 50, feet: honey, wings: true, lips: beak, eyes: [28, -168],
    behind: each([-32, 0, 32], turn => place(oval(0, -14, 6, 16, shade(fur, 0.2)), 0, -210, { turn })),
  }),
  dino: fur => ({
    head: blob(68, -220, -108, { belt: -146, up: 0.6, low: 0.72 }), girth: 48, light: '#fff0b8', eyes: [27, -174],
    behind: crest(-158, 60, [-32, 0, 32]),
    hood: { behind: crest(-164, 70, [-84, -56, 0, 56, 84]), marks: both(s => hoodEye(s * 29, -231, fur)) },
    tail: place(spike(0.7), 62, -47, { turn: 6 }) + place(spike(0.6), 82, -52, { turn: -20 }) +
      plump('M24 -62Q62 -30 98 -62Q96 -14 24 -20Z', fur),
    snout: both(s => disc(s * 8, -156, 2.4, shade(fur, 1))), mouth: { plain: true, half: 21, y: -143 },
  }),
}
