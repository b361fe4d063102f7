// The other cast: vehicles with faces, seen from the side and looking at the child. About 230 points long and 170 tall.
import { ball, box, darker, disc, down, lighter, oval, place, shape, star, stroke } from './shapes.mjs'
import { eyes, mouths } from './friends.mjs'

const glass = ['#e9f8ff', '#a8dcfa']
const windows = (...xs) => xs.map(x => box(x, -142, 40, 44, 11, down(...glass))).join('')
const siren = (x, y, colour = '#ff5a5a') => box(x - 20, y - 6, 40, 12, 5, '#5a5470') + shape(`M${x - 14} ${y - 5}Q${x - 14} ${y - 26} ${x} ${y - 26}Q${x + 14} ${y - 26} ${x + 14} ${y - 5}Z`, ball(lighter(colour, 0.4), colour))
const cross = (x, y, s, colour) => box(x - s / 6, y - s / 2, s / 3, s, 2, colour) + box(x - s / 2, y - s / 6, s, s / 3, 2, colour)

// What stands behind the cabin, where the tail of the vehicle is.
const kinds = {
  bus: c => box(-120, -162, 160, 134, 26, down(lighter(c, 0.15), c)) + windows(-108, -60) + box(-120, -84, 140, 12, 0, '#ffffff', { see: 0.85 }),
  car: c => shape('M-116 -32V-74Q-114 -96 -88 -98Q-76 -146 -40 -148H20V-32Z', down(lighter(c, 0.15), c)) + shape('M-76 -100Q-68 -136 -40 -138H-14V-100Z', down(...glass)),
  police: c => kinds.car(c) + box(-116, -82, 136, 26, 4, '#ffffff') + star(-56, -69, 10, '#ffc533') + siren(-6, -152),
  taxi: c => kinds.car(c) + box(-30, -166, 52, 20, 7, '#ffffff') + Array.from({ length: 8 }, (_, i) => box(-112 + i * 16, -76 + i % 2 * 8, 16, 8, 0, '#4a4460')).join(''),
  fire: c => box(-120, -120, 150, 92, 14, down(lighter(c, 0.12), c)) + box(-112, -110, 116, 40, 8, '#ffffff', { see: 0.25 }) + disc(-64, -88, 17, '#ffd25e', { line: '#ffffff', width: 5 }) +
    place(stroke('M-86 0H70M-86 -16H70' + Array.from({ length: 8 }, (_, i) => `M${-76 + i * 20} 0v-16`).join(''), '#e9edf5', 5), -18, -126, { turn: -5 }) + siren(46, -168, '#5aa8ff'),
  ambulance: c => box(-120, -156, 160, 128, 20, down('#ffffff', '#eceff8')) + cross(-62, -112, 46, c) + box(-120, -72, 150, 14, 0, c) + siren(0, -160),
  truck: c => box(-122, -150, 140, 112, 10, down('#ffffff', '#dfe6f2')) + box(-122, -52, 150, 20, 6, darker(c, 0.3)) + star(-52, -94, 24, lighter(c, 0.2)),
  dump: c => shape('M-126 -138H20L8 -56H-104Z', down('#ffd977', '#f2a93b')) + stroke('M-86 -126L-76 -66M-50 -126L-46 -66M-14 -126L-14 -66', '#d98a22', 6) + box(-112, -54, 150, 22, 6, darker(c, 0.35)),
  mixer: c => box(-112, -54, 150, 22, 6, darker(c, 0.35)) + place(oval(0, 0, 66, 42, down('#ffffff', '#dfe6f2')) + stroke('M-34 -34Q-14 0 -34 34M0 -41Q20 0 0 41', c, 10), -56, -98, { turn: -14 }),
  digger: c => box(-100, -116, 130, 82, 18, down(lighter(c, 0.15), c)) + stroke('M-70 -104L-116 -176L-150 -112', darker(c, 0.12), 17) + shape('M-172 -116H-128L-134 -80Q-152 -70 -172 -84Z', '#6b6480'),
  tractor: c => shape('M-40 -32V-96H20V-32Z', c) + box(-20, -156, 14, 62, 6, '#6b6480') + shape('M-126 -62Q-120 -122 -66 -122Q-20 -122 -14 -62Z', darker(c, 0.1)),
  sweeper: c => box(-120, -134, 150, 100, 34, down(lighter(c, 0.15), c)) + stroke('M-92 -104H-16M-92 -86H-16', '#ffffff', 6, 0.7) + shape('M-146 -6L-120 -46H-92L-84 -6Z', '#ffd25e'),
  tow: c => box(-118, -72, 150, 40, 10, down(lighter(c, 0.1), c)) + stroke('M-40 -74L-104 -150M-104 -150V-112', '#6b6480', 11) + stroke('M-104 -112q0 14 -12 12', '#cfd5e4', 7),
}

const cast = {
  bexa: ['bus', '#ffc229'], valo: ['car', '#9a7bf0'], kelpo: ['police', '#4f9cf5'], wemi: ['ambulance', '#ff7fa8'], quon: ['fire', '#f4574f'], jorb: ['dump', '#5cbf72'],
  dravo: ['truck', '#f58a3c'], hozu: ['mixer', '#38b6b0'], lumio: ['taxi', '#ffd23e'], mava: ['sweeper', '#59c46a'], wumba: ['digger', '#f7a930'], yarro: ['tractor', '#e85d5d'],
  bodo: ['tow', '#4a8fe0'], pelmo: ['car', '#ff7d5c'], lirra: ['car', '#ff93c2'],
}
export const vehicleNames = Object.keys(cast)

/** One of the cast by name, or any kind in any colour: vehicle('bexa'), vehicle('taxi', '#ffd23e'). */
export function vehicle(name, paint) {
  const [kind, colour] = paint ? [name, paint] : cast[name] ?? []
  if (!kinds[kind]) throw new Error(`No vehicle is called ${name}: there are ${vehicleNames.join(', ')}, and the kinds ${Object.keys(kinds).join(', ')}`)
  const tyre = r => disc(0, 0, r, '#3d3752') + disc(0, 0, r * 0.62, ball('#ffffff', '#c9d0e0')) + disc(0, 0, r * 0.2, colour) +
    [0, 72, 144, 216, 288].map(a => place(disc(0, -r * 0.42, r * 0.09, '#8a86a0'), 0, 0, { turn: a })).join('')
  const back = kind === 'tractor' ? 40 : 26
  const cabin = shape('M-8 -30V-128Q-6 -168 38 -168H74Q116 -168 118 -122L122 -52Q122 -28 98 -28H-8Z', down(lighter(colour, 0.25), colour)) +
    shape('M6 -122Q8 -154 40 -154H72Q102 -154 105 -122L107 -90Q107 -84 100 -84H12Q6 -84 6 -90Z', down('#ffffff', '#d9f0ff')) +
    disc(10, -58, 9, ball('#fff6c9', '#ffd25e')) + disc(104, -58, 9, ball('#fff6c9', '#ffd25e')) + oval(24, -70, 9, 6, '#ff7d92', { see: 0.4 }) + oval(90, -70, 9, 6, '#ff7d92', { see: 0.4 }) +
    box(-2, -38, 130, 15, 7, '#e9edf5')
  const face = drawings => Object.fromEntries(Object.entries(drawings).map(([look, drawing]) => [look, place(drawing, 57, 0)]))
  const wheels = { wheelL: [-74, -back], wheelR: [62, -24] }
  return {
    bones: { all: [0, 0], body: [0, -30, 'all'], head: [57, -90, 'body'], wheelL: [...wheels.wheelL, 'all'], wheelR: [...wheels.wheelR, 'all'] },
    slots: [
      { name: 'body', bone: 'body', looks: { plain: kinds[kind](colour) + cabin } },
      { name: 'eyes', bone: 'head', looks: face(eyes([22, -112], 1.25)) },
      { name: 'mouth', bone: 'head', looks: face(mouths(-66, 1.05)) },
      { name: 'wheelL', bone: 'wheelL', looks: { plain: place(tyre(back), ...wheels.wheelL) } },
      { name: 'wheelR', bone: 'wheelR', looks: { plain: place(tyre(24), ...wheels.wheelR) } },
    ],
    reach: 260,
  }
}
