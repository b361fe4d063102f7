// The kinds of vehicles, each from its colour. They are seen half from the front: the face is on the right, the side runs off to the left.
//   front: the measures of the face (see vehicles.mjs); side: drawn behind it; trim: drawn on it
//   wheels: [x, radius] from the back; parts: what works, by the name that moves know it by, as [x, y of its joint, drawing, joined to]
import { blob, bow, cream, daisy, egg, gleam, gold, heart, plump, rounded, shade, slab, white } from './features.mjs'
import { around, ball, both, box, disc, down, each, glow, lighter, oval, place, several, shape, star, stroke } from '../drawing/shapes.mjs'
import { within } from '../drawing/solid.mjs'

export const steel = '#dde3f0', iron = '#69648a', rubber = '#443c5e'
const red = '#f7554a', blue = '#4aa3f7'

// ---- what many have ---------------------------------------------------------------------------------------------------
/** A side lies a little in the shade. */
const flank = (outline, colour) => plump(outline, shade(colour, 0.14))
const pane = outline => shape(outline, down('#e6f7ff', '#9fd6f7'))
const windows = (top, tall, wide, ...lefts) =>
  each(lefts, x => pane(slab(x, top, x + wide, top + tall, 10)) + stroke(`M${x + 7} ${top + 16}l8 -9`, white, 3, 0.8))
const stripe = (left, y, tall, colour) => box(left, y, 30 - left, tall, 0, colour)
const frame = (left = -120) => plump(slab(left, -52, 30, -30, 8), iron)
/** The side of a lorry's cabin, with its door. */
const cabin = (colour, top) => flank(slab(-30, top, 50, -28, 24, 8), colour) + windows(top + 16, 38, 24, -21)
/** The side of a car: a boot, and a roof with two windows. */
const saloon = (colour, top, roof = colour) => flank(rounded(40, [-92, -70], [-70, top], [60, top], [60, -70]), roof) +
  pane(rounded(6, [-74, -94], [-60, top + 14, 18], [-34, top + 14], [-34, -94])) + pane(slab(-27, top + 14, 8, -94, 6)) +
  flank(slab(-120, -90, 40, -28, 28, 12), colour)
const badge = (x, y, r, drawing) => plump(egg(x, y, r), white, 1.5) + drawing
const checkers = (left, y, count) => several(count, i => box(left + i * 11, y + i % 2 * 9, 11, 9, 0, rubber))
const ladder = (length, colour) =>
  stroke(`M0 -8H${length}M0 8H${length}` + several(Math.floor(length / 17), i => `M${12 + i * 17} -8v16`), colour, 5)
const beam = (d, colour, width) => place(stroke(d, shade(colour, 0.6), width), 0, 2.5) + stroke(d, colour, width)
const hook = (x, y, drop) =>
  [x, y, stroke(`M${x} ${y}v${drop}`, iron, 3) + stroke(`M${x} ${y + drop}v8a9 9 0 1 1 -10 11`, '#aab4cc', 6) + disc(x, y + drop, 6, red), 'boom']
const siren = (x, y, ...colours) => {
  const lamps = lit => box(x - 13 * colours.length - 4, y - 6, 26 * colours.length + 8, 9, 4, steel) + each(colours, (colour, i) => {
    const middle = x + 26 * i - 13 * (colours.length - 1), on = lit === i % 2
    return (on ? disc(middle, y - 16, 32, glow(lighter(colour, 0.55))) : '') +
      plump(slab(middle - 12, y - 26, middle + 12, y - 6, 13, 2), on ? colour : shade(colour, 0.25), 1) + gleam(middle - 4, y - 19, 4)
  })
  return [x, y, { off: lamps(), left: lamps(0), right: lamps(1) }]
}
const hat = (x, y, turn, drawing) => [x, y, place(drawing, x, y, { turn })]
const helmet = colour => plump(blob(33, -28, 4, { belt: 0 }), colour, 0) + box(-6, -31, 12, 28, 5, lighter(colour, 0.35)) +
  plump(slab(-42, -5, 42, 4, 5), colour, 2)
const cap = (colour, peak = shade(colour, 0.5)) =>
  plump(blob(30, -27, 4, { belt: 0 }), colour, 0) + plump(slab(-8, -5, 48, 4, 5), peak, 2) + disc(0, -27, 4, peak)
const toyCar = (x, y, colour) =>
  place(plump(rounded(12, [-34, -6], [-34, -24], [-20, -24, 2], [-14, -40], [14, -40], [21, -24, 2], [36, -22], [36, -6]), colour, 2) +
    pane(rounded(4, [-14, -24], [-10, -35], [10, -35], [15, -24])) + both(s => disc(s * 19, -6, 7, rubber) + disc(s * 19, -6, 3, steel)), x, y)
/** A mixer's drum, a sixth of a round further at each `turn`: its stripes wind along it, and its star goes over the top. */
const drumOutline = rounded(26, [-62, -20, 8], [-14, -48], [56, -40], [56, 40], [-14, 48], [-62, 20, 8])
const drum = (colour, turn) => {
  const angle = turn * Math.PI / 3, near = Math.cos(angle)
  return place(plump(drumOutline, cream) +
    within(drumOutline, each([-42, -12, 18, 48], start => {
      const x = start - turn * 5
      return stroke(`M${x + 15} -50Q${x + 26} 0 ${x} 50`, colour, 10)
    }) +
      (near > 0 ? place(star(0, 0, 13, gold), 7 + 10 * near, -35 * Math.sin(angle), { size: 0.4 + 0.6 * near }) : '')) +
    box(-68, -21, 11, 42, 5, iron), -66, -104, { turn: 16 })
}

export const fleet = {
  // ---- buses ----
  bus: colour => ({
    front: { top: -170, round: 44 },
    side: flank(slab(-122, -164, 50, -28, 42, 14), colour) + windows(-144, 44, 34, -108, -68) + stripe(-122, -86, 11, white) +
      stripe(-122, -71, 4, '#ff8433'),
    parts: { door: [-27, -100, shape(slab(-28, -146, 2, -58, 8), shade(colour, 0.55)) + windows(-142, 42, 22, -24)],
      hat: hat(62, -168, 0, plump(slab(-27, -22, 27, 2, 12, 3), '#ff8433', 2) + star(0, -10, 8, white)) },
  }),
  decker: colour => ({
    front: { top: -216, round: 34, screen: -146, half: 53, lamps: 'square' },
    side: flank(slab(-112, -211, 50, -28, 34, 14), colour) + windows(-196, 32, 30, -100, -64, -28) +
      windows(-134, 38, 30, -100, -64, -28) + stripe(-112, -154, 10, cream) + stripe(-112, -82, 5, cream),
    trim: windows(-200, 34, 38, 23, 66) + box(11, -157, 106, 6, 0, cream), wheels: [[-78, 23], [-12, 23]],
  }),
  minibus: colour => ({
    front: { top: -156, round: 62, half: 58, roof: cream },
    side: flank(slab(-116, -150, 60, -60, 56, 0), cream) + flank(slab(-118, -92, 40, -28, 6, 20), colour) +
      windows(-134, 34, 30, -94, -58) + windows(-134, 34, 24, -22) + daisy(-50, -72, 13),
    parts: { hat: hat(-30, -152, 0, plump(slab(-48, -27, 2, -2, 7), '#ff8a5c', 1) + stroke('M-36 -26V-3M-10 -26V-3', cream, 4) +
      plump(egg(20, -16, 14), '#4fd1a0', 1) + gleam(15, -22, 5) + stroke('M-56 -10V-1H42V-10', iron, 4)) },
  }),

  // ---- cars ----
  car: colour => ({
    front: { x: 54, top: -158, round: 74, half: 56, nose: 8, eyes: 1.5 }, wheels: [[-78, 21], [-26, 21]],
    side: flank(rounded(70, [-84, -40], [-72, -152], [70, -154], [70, -40]), colour) + flank(slab(-108, -88, 40, -28, 44, 12), colour) +
      pane(rounded(6, [-62, -94], [-52, -134, 36], [-4, -138], [-12, -94])) + star(-52, -68, 10, white),
    parts: { hat: hat(44, -155, -8, cap(gold, red)) },
  }),
  ladybird: colour => ({
    front: { x: 54, top: -152, round: 80, half: 63, eyes: 1.5 }, wheels: [[-74, 20], [-26, 20]],
    side: flank('M-102 -40C-104 -170 60 -160 60 -120V-28H-90Q-102 -28 -102 -40Z', colour) +
      each([[-74, -84, 10], [-44, -116, 11], [-36, -74, 13], [-10, -126, 7]], spot => disc(...spot, cream)),
    parts: { hat: hat(34, -152, -16, bow(0, -10, 29, gold)) },
  }),
  taxi: colour => ({
    front: { top: -148, round: 34, nose: 9, half: 49 }, side: saloon(colour, -144) + checkers(-112, -80, 11),
    parts: { hat: hat(36, -146, 0, plump(rounded(7, [-30, 1], [-24, -24], [24, -24], [30, 1]), white, 2) + checkers(-22, -20, 4)) },
  }),
  police: colour => ({
    front: { top: -148, round: 22, nose: 9, half: 50, roof: white, lamps: 'square' }, parts: { siren: siren(44, -148, red, blue) },
    side: saloon(colour, -144, white) + box(-72, -88, 48, 56, 6, white) + star(-48, -67, 13, gold),
  }),
  convertible: colour => ({
    front: { top: -140, round: 30, nose: 11, half: 47, sill: -84, roof: '#ffd0e8' }, wheels: [[-82, 22], [-14, 22]],
    side: each([-78, -34], x => plump(slab(x - 14, -116, x + 14, -70, 14), cream)) +
      flank(rounded(16, [-128, -104, 8], [-92, -84, 30], [40, -84], [40, -28], [-118, -28]), colour) +
      stroke('M-112 -70H4', white, 4) + heart(-48, -54, 9, white),
    parts: { hat: hat(62, -142, 6, stroke('M-8 -9H8', '#e8438f', 4) +
      both(s => heart(s * 20, -8, 18, '#e8438f') + heart(s * 20, -8, 12, '#7a4f8f'))) },
  }),
  racer: colour => ({
    front: { top: -128, round: 50, nose: 17, half: 46, sill: -76, low: -20, lamps: 'slanted', eyes: 1.15 }, wheels: [[-88, 29], [-18, 21]],
    mirrors: false,
    side: flank(rounded(20, [-124, -76], [-50, -84], [-6, -126, 40], [70, -126], [70, -22], [-120, -22]), colour) +
      badge(-38, -70, 15, shape('M-35 -82L-46 -67H-39L-42 -57L-30 -73H-37Z', '#ff8433')),
    parts: { spoiler: [-108, -76, stroke('M-104 -76L-112 -108', iron, 7) +
      plump(rounded(6, [-140, -124], [-82, -114], [-82, -103], [-138, -106]), gold, 2)] },
  }),
  jeep: colour => ({
    front: { top: -160, round: 12, nose: 7, half: 48, sill: -98, low: -36 }, wheels: [[-80, 30], [-14, 30]], rough: true,
    side: plump(slab(-132, -118, -104, -58, 13), rubber) + flank(slab(-108, -156, 40, -90, 16, 0), '#efdcae') +
      windows(-144, 36, 38, -94, -44) + flank(slab(-114, -100, 40, -38, 8), colour),
    parts: { hat: hat(62, -160, 0, stroke('M-36 0H36', iron, 5) +
      each([-25, 0, 25], x => disc(x, -11, 11, iron) + disc(x, -11, 8, ball(white, gold)))) },
  }),
  monster: colour => ({
    front: { top: -140, round: 24, nose: 9, half: 48, sill: -86, lamps: 'slanted' }, giant: true,
    side: beam('M-84 -84L-56 -126H-30', steel, 7) + cabin(colour, -136) + flank(slab(-116, -88, 40, -30, 10), colour) +
      shape('M6 -44V-78Q-20 -88 -44 -78Q-30 -76 -26 -70Q-60 -78 -92 -62Q-60 -64 -48 -56Q-60 -54 -68 -46Z', down(gold, '#ff7a33')),
    parts: { hat: hat(62, -138, 0, both(s => plump(`M${s * 20} 2Q${s * 34} -8 ${s * 34} -28Q${s * 54} -10 ${s * 40} 6Z`, cream, 1))) },
  }),
  camper: colour => ({
    front: { top: -146, round: 20, nose: 6, half: 49 },
    side: flank(slab(-124, -186, 20, -30, 36, 12), cream) + stripe(-124, -82, 16, colour) + windows(-146, 40, 50, -104) +
      both(s => shape(`M${-79 + s * 26} -147h${s * -18}q0 24 ${s * 18} 32Z`, red)) +
      shape(slab(-40, -146, -8, -52, 14, 3), colour) + disc(-24, -126, 8, '#cdeeff'),
    trim: plump(slab(-20, -188, 112, -148, 30, 12), cream) + windows(-177, 18, 44, 40) + box(-70, -202, 14, 17, 3, iron),
  }),
  icecream: colour => ({
    front: { top: -158, round: 48, bumper: '#ff9fc4' }, hubs: '#ff6f9c',
    side: flank(slab(-120, -154, 50, -28, 30, 14), colour) + stripe(-120, -78, 24, '#ff9fc4') + box(-102, -130, 94, 44, 6, '#8fdcd0') +
      several(6, i => shape(slab(-106 + i * 17, -140, -89 + i * 17, -114, 1, 10), i % 2 ? white : '#ff6f9c')),
    parts: { hat: hat(-10, -154, 14, plump(rounded(4, [-17, -30], [17, -30], [0, 10]), '#f0b060', 1) +
      plump(egg(0, -36, 21, 15), '#8fdcd0', 2) + plump(egg(0, -53, 16, 13), '#ff9fc4', 2) + disc(0, -69, 5.5, red)) },
  }),

  // ---- those who help ----
  fire: colour => ({
    front: { top: -162, round: 24, lamps: 'square' }, wheels: [[-92, 25], [-16, 25]],
    side: flank(slab(-130, -122, 20, -28, 14), colour) + cabin(colour, -157) + stripe(-130, -68, 8, white) +
      box(-116, -138, 34, 18, 6, iron) +
      badge(-58, -96, 19, disc(-58, -96, 13, 'none', { line: gold, width: 5 }) + disc(-58, -96, 5, iron)) +
      box(-120, -110, 34, 32, 5, steel) + stroke('M-115 -101h24M-115 -93h24M-115 -85h24', '#aab4cc', 2),
    parts: { ladder: [-100, -140, place(place(ladder(150, '#aab4cc'), -26, 2) +
      place(ladder(150, white), -26, 0), -100, -144, { turn: -17 })], siren: siren(74, -162, blue) },
  }),
  ambulance: colour => ({
    front: { top: -152, round: 36, nose: 5, half: 51, paint: '#fdfbff', bumper: colour }, parts: { siren: siren(62, -152, colour) },
    side: flank(slab(-122, -166, 26, -28, 28, 14), white) + stripe(-122, -76, 15, colour) + heart(-58, -120, 32, colour) +
      stroke('M-58 -126v18M-67 -117h18', white, 7),
  }),
  tow: colour => ({
    front: { top: -168, round: 20, nose: 9, half: 50, sill: -96, lamps: 'square' }, wheels: [[-102, 23], [-56, 23], [-8, 23]],
    side: flank(slab(-128, -80, 20, -30, 10), colour) + several(5, i => shape(`M${-120 + i * 18} -60l8 -15h9l-8 15Z`, gold)) + cabin(colour, -163),
    parts: { boom: [-48, -84, beam('M-48 -86L-124 -176', gold, 18) + disc(-124, -176, 11, iron) + disc(-48, -86, 13, iron)],
      hook: hook(-128, -172, 42), siren: siren(62, -168, '#ffa826') },
  }),
  hoist: colour => ({
    front: { x: 56, top: -152, round: 54, nose: 9, half: 51, eyes: 1.45 }, wheels: [[-76, 22], [-22, 22]],
    side: flank(slab(-104, -84, 20, -28, 20, 12), colour) + flank(slab(-34, -147, 60, -28, 56, 8), colour) + windows(-126, 32, 20, -22),
    parts: { boom: [-62, -84, beam('M-62 -84V-128Q-62 -160 -108 -152', '#ff8433', 11) + disc(-62, -86, 10, iron)], hook: hook(-110, -150, 20) },
  }),
  carrier: colour => ({
    front: { x: 76, top: -166, round: 18, half: 52, lamps: 'square' }, wheels: [[-112, 20], [-70, 20], [2, 22]],
    side: frame(-138) + toyCar(-78, -56, '#4fd1a0') + beam('M-132 -54V-118M-26 -54V-118', steel, 6) + place(cabin(colour, -161), 14, 0),
    parts: { deck: [-26, -120, toyCar(-80, -125, red) + beam('M-140 -120H-20', gold, 9)] },
  }),
  sweeper: colour => ({
    front: { top: -160, round: 56, half: 54 }, wheels: [[-62, 22], [-8, 22]],
    side: flank(slab(-112, -144, 30, -30, 60, 14), colour) +
      badge(-54, -98, 25, shape('M-68 -86Q-72 -114 -38 -112Q-36 -82 -68 -86Z', '#43b85c') + stroke('M-70 -83L-50 -102', '#2b8f45', 2.5)),
    parts: { brush: [-112, -40, stroke('M-100 -56L-114 -34', iron, 7) +
      plump(rounded(5, [-130, -30], [-98, -30], [-86, -2], [-142, -2]), gold, 1) +
      stroke('M-124 -24l-7 19M-114 -24v19M-104 -24l7 19', '#e89a1c', 2.5) + box(-133, -37, 38, 10, 5, red)],
      siren: siren(60, -159, '#ffa826') },
  }),
  truck: colour => ({
    front: { top: -146, round: 30, half: 54 }, parts: { hat: hat(66, -145, 4, cap(red)) },
    side: frame() + cabin(colour, -141) + flank(slab(-126, -176, -18, -54, 12), cream) + plump(slab(-98, -130, -46, -84, 5), colour, 2) +
      stroke('M-72 -129V-85M-97 -108H-47', red, 6) + bow(-72, -135, 17, red),
  }),
  tanker: colour => ({
    front: { top: -156, round: 36, nose: 7, half: 49 }, wheels: [[-102, 22], [-56, 22], [-8, 22]],
    side: frame(-128) + box(-90, -152, 34, 16, 5, colour) + plump(slab(-134, -140, 0, -54, 44), steel) + gleam(-100, -126, 16, -8) +
      cabin(colour, -151) +
      shape('M-76 -122Q-58 -98 -60 -88A16 16 0 0 1 -92 -88Q-94 -98 -76 -122Z', ball(lighter(colour), colour)),
    parts: { hose: [-128, -84, stroke('M-128 -84Q-152 -80 -146 -52', iron, 7) + box(-152, -54, 13, 16, 4, colour)] },
  }),

  // ---- those who build and farm ----
  dump: colour => ({
    front: { top: -160, round: 16, half: 55, sill: -94, low: -32, lamps: 'square' }, wheels: [[-86, 30], [-14, 30]], rough: true,
    side: frame() + cabin(colour, -155),
    parts: { tipper: [-116, -62, plump('M-122 -138Q-100 -178 -78 -166Q-56 -182 -34 -138Z', '#d9a069') +
      plump(rounded(8, [-138, -142], [-44, -142], [-36, -172], [6, -172], [6, -162], [-26, -160], [-30, -62], [-118, -62]), gold) +
      stroke('M-108 -128L-100 -76M-80 -128L-76 -76M-52 -128V-76', '#eea21c', 6)] },
  }),
  digger: colour => ({
    front: { x: 60, top: -166, round: 28, half: 50, sill: -102, low: -42 }, wheels: [[-56, 15], [14, 15], [84, 15]], tracks: true,
    side: flank(slab(-74, -104, 30, -44, 24, 6), colour) + stroke('M-58 -84h22M-58 -72h22', shade(colour, 0.8), 4) +
      flank(slab(-22, -161, 50, -44, 24, 6), colour) + windows(-146, 38, 18, -14),
    parts: { boom: [-44, -100, beam('M-44 -100L-84 -184L-134 -128', colour, 18) +
      each([[-44, -100], [-84, -184]], at => disc(...at, 6, iron))],
      shovel: [-134, -128, stroke('M-112 -82l7 7M-122 -78l4 9M-134 -76l1 9', steel, 6) +
        plump('M-134 -132C-172 -122 -166 -72 -134 -76L-108 -84Z', iron) + disc(-134, -126, 5, steel), 'boom'],
      hat: hat(58, -166, -4, helmet(white)) },
  }),
  mixer: colour => ({
    front: { top: -154, round: 28, half: 52, lamps: 'square' }, wheels: [[-98, 23], [-52, 23], [-4, 23]],
    side: frame(-124) + stroke('M-106 -52V-90M-40 -52V-70', iron, 9),
    parts: { drum: [-66, -104, Object.fromEntries([0, 1, 2, 3, 4, 5].map(turn => [turn + 1, drum(colour, turn)]))],
      hat: hat(66, -154, 5, helmet(gold)) },
  }),
  roller: colour => ({
    front: { x: 58, top: -176, round: 26, half: 48, sill: -116, low: -58, bumper: gold }, wheels: [[-62, 38]], drum: true,
    side: flank(slab(-96, -116, 30, -46, 26, 8), colour) + stroke('M-72 -116V-176M-20 -116V-176', iron, 6) + box(-58, -142, 16, 28, 6, red),
    trim: plump(slab(-90, -190, 112, -172, 14, 4), gold, 2) + several(6, i => shape(`M${-74 + i * 30} -173l9 -16h12l-9 16Z`, rubber)),
  }),
  tractor: colour => ({
    front: { x: 66, top: -158, round: 24, nose: 7, half: 44, sill: -96, low: -34 }, wheels: [[-64, 46], [6, 22]], rough: true,
    side: stroke('M-8 -90V-160q0 -10 -10 -12', iron, 9) + plump(slab(-76, -140, -54, -90, 10), rubber) +
      flank(slab(-84, -102, 40, -38, 14), colour),
    parts: { hat: hat(66, -158, 7, plump(egg(0, -2, 58, 9), '#f5d27a', 2) + plump(slab(-27, -30, 27, -2, 20, 3), '#f5d27a', 0) +
      box(-27, -13, 54, 9, 2, '#43b85c')) },
  }),

  // ---- on rails and in the air ----
  train: colour => ({
    front: { x: 62, top: -156, round: 84, chin: 60, half: 60, sill: -90, low: -34, bumper: false, lamps: false },
    wheels: [[-82, 33], [-18, 22]], mirrors: false, hubs: red,
    side: flank(slab(-60, -138, 60, -34, 20), colour) + stroke('M-34 -136V-40M-10 -136V-40', gold, 5) +
      flank(slab(-120, -172, -46, -34, 8), colour) + windows(-154, 42, 46, -106) +
      plump(slab(-130, -186, -36, -168, 14, 4), red, 2),
    trim: plump(rounded(6, [18, -40], [106, -40], [126, -10], [4, -10]), red) +
      stroke('M34 -33L28 -16M53 -33L51 -16M72 -33L76 -16M91 -33L99 -16', shade(red, 0.8), 4),
    parts: { hat: hat(52, -152, 0, plump(rounded(5, [-12, 2], [-22, -44], [22, -44], [12, 2]), rubber, 0) +
      plump(slab(-26, -52, 26, -40, 6), gold, 2)) }, exhaust: [44, -216],
  }),
  helicopter: colour => ({
    front: { x: 54, top: -156, round: 80, chin: 60, half: 63, bumper: false, lamps: false }, wheels: [[-28, 13], [22, 13]], mirrors: false,
    hubs: '#ff8433',
    side: plump(rounded(8, [-20, -126], [-112, -114], [-124, -148], [-140, -148], [-134, -94], [-20, -62]), '#ff8433') +
      box(22, -178, 16, 30, 5, iron) + stroke('M-28 -14L-18 -40M22 -14V-40', iron, 5) +
      flank(slab(-56, -152, 70, -28, 70, 56), colour) + windows(-126, 34, 26, -40) + box(-53, -82, 60, 13, 4, '#ff8433'),
    parts: { rotor: [30, -180, both(s => plump(egg(30 + s * 57, -181, 55, 6), iron, 1.5)) + plump(egg(30, -182, 11, 9), '#ff8433', 1.5)],
      propeller: [-130, -122, place(around(3, oval(0, -13, 4.5, 13, iron)) + disc(0, 0, 5, gold), -130, -122)] },
  }),
  plane: colour => ({
    front: { x: 56, top: -150, round: 76, chin: 60, half: 58, bumper: false, lamps: false }, wheels: [[-96, 10], [6, 15]], mirrors: false,
    side: plump(rounded(14, [90, -100], [142, -112], [142, -90], [90, -70]), gold) +
      plump(rounded(12, [-84, -104], [-112, -168], [-138, -168], [-126, -84]), red) + stroke('M-96 -12V-74', iron, 5) +
      flank(rounded(30, [-132, -104, 12], [10, -146, 50], [70, -146], [70, -30], [-10, -30, 50], [-128, -76, 12]), colour) +
      each([-72, -46, -20], x => pane(egg(x, -104, 9))) +
      plump(rounded(14, [-46, -80], [4, -76], [-36, -36], [-92, -40]), gold) + plump(egg(-33, -55, 19, 12), white, 2),
    parts: { propeller: [-20, -54, place(around(3, oval(0, -14, 5.5, 14, red)) + disc(0, 0, 6, gold), -20, -54)] },   // the other is behind her
  }),
}
