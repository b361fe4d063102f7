// White's world: the far north, with an igloo, a frozen lake and a palace of ice. All but the snow is blue enough for white to stand out.
import {
  arch, around, bead, block, box, disc, down, egg, fir, glow, hill, ink, mountain, oval, place, plump, rod, rounded, rows, several,
  shadow, shape, sky, slab, solid, stroke, white, wood,
} from '../../../kit.mjs'
import { along, courses, dais, put } from './colours.places.mjs'

export const snow = '#fdfdff'
const ice = '#a8dcfa', polarSky = ['#23307a', '#3560c0', '#6fb0f0'], frozen = ['#6fb4f0', '#4a8ee0']

const flake = () => around(6, stroke('M0 0V-52M-14 -46L0 -33L14 -46', snow, 7))
const igloo = () => shadow(0, 0, 120) + solid('M-110 0C-110 -160 110 -160 110 0Z', snow,
  stroke('M-110 -32H110M-110 -64H110M-110 -94H110M-76 0V-32M-50 -32V-64' +
    'M-70 -64V-94M-10 -64V-94M50 -64V-94M20 -94V-124M-36 -94V-124M84 -32V-64', '#bcd6f5', 3)) +
  place(arch(88, 76, '#dcecff') + arch(56, 58, down('#ffc46a', '#fff0b8')), 22, 2)
const polarBear = () => shadow(0, 0, 80) + rows([-58, 18], x => block(x, -46, 32, 48, 13, '#e3ecfa')) + bead(-76, -70, 10, snow) +
  solid(egg(-6, -62, 72, 44), snow) +
  rows([42, 82], x => bead(x, -122, 11, snow)) + solid(egg(62, -94, 37, 32), snow) + rod('M34 -70Q58 -54 86 -68', '#ff8f7a', 9) +
  rows([52, 78], x => disc(x, -99, 3.5, ink)) + oval(66, -89, 6, 4.5, ink) + stroke('M60 -80q6 5 12 0', ink, 2.5)
const sledge = () => shadow(0, 0, 70) + rod('M-64 -4H50q26 0 20 -28M-36 -4V-26M28 -4V-26', '#ff8f7a', 7) +
  block(-62, -36, 116, 14, 6, wood) +
  rows([[-28, -52], [8, -52], [-10, -80]], (x, y) => bead(x, y, 18, snow))
const spike = (half, tall) => plump(rounded(5, [-half, 0], [-half, half * 1.6 - tall], [0, -tall], [half, half * 1.6 - tall], [half, 0]), ice) +
  shape(`M${-half} 0V${half * 1.6 - tall}L0 ${-tall}V0Z`, white, { see: 0.55 })
const crystals = () => put(spike(17, 100), [-22, 0, 1, -20], [24, 0, 0.8, 22]) + spike(21, 140)
const snowyFirs = () => fir(-40, 0, 2.2, { snow: true, leaves: '#3f96a8' }) + fir(56, 0, 1.4, { snow: true, leaves: '#3f96a8' })
const icicles = () => along(1024, 30, 10, i => plump(rounded(3, [-15, 0], [15, 0], [0, 34 + i * 17 % 40]), '#dff3ff', 2)) +
  along(1024, 14, 2, plump(egg(0, 0, 46, 20), snow))
const snowfall = (w, count) => several(count, i =>
  disc(16 + i * 173 % (w - 30), 20 + i * 67 % 330, 2.5 + i % 3, snow, { see: 0.75 }))
const aurora = w => rows([[0, '#7ff5c4'], [36, '#b99cf5']], (y, colour) =>
  stroke(`M0 ${100 + y}q${w / 8} -80 ${w / 4} 0${`t${w / 4} 0`.repeat(3)}`, colour, 46, 0.25))

const land = w => sky(w, 340, polarSky) + aurora(w) +
  along(w, Math.round(w / 300), 330, i => mountain(0, 0, 0.8 + i % 2 * 0.14, '#7fa8ec')) +
  hill(w, 614, 322, [white, '#cfe3fc'], { swing: 10, waves: 3 }) + snowfall(w, Math.round(w / 26))
const skated = (x, y) => stroke(`M${x} ${y}l60 -16M${x + 30} ${y + 14}l90 -24`, '#a8dcff', 4)

export const world = {
  studio: () => courses(1024, 0, 400, [8, 6], '#d9f0ff', ['#8fc8f5', '#7fbcf2', '#9fd2f8'], 14) +
    place(arch(560, 340, snow) + arch(510, 316, down(...polarSky)), 530, 400) +
    put(flake(), [420, 200, 0.4], [560, 140, 0.3], [660, 240, 0.45]) + box(0, 396, 1024, 218, 0, down(...frozen)) +
    along(1024, 12, 400, plump(egg(0, 0, 56, 18), snow)) +
    skated(330, 570) + skated(660, 580) + icicles() + stroke('M84 60V150M950 50V170', snow, 3) +
    put(flake(), [84, 196, 0.9], [950, 206, 0.7]) +
    put(crystals(), [960, 410]) + put(polarBear(), [84, 430, 0.95]) + put(sledge(), [110, 594, 1.25]),
  vessel: () => shadow(0, 0, 58) + solid(slab(-54, -102, 54, 0, 6, 16), '#3f78d8') + put(flake(), [10, -42, 0.5]),

  land,
  way: w => box(0, 388, w, 226, 0, down(...frozen)) + along(w, 8, 450, i => skated(-60, i % 3 * 40)) +
    along(w, 20, 386, plump(egg(0, 0, 46, 13), snow)) +
    hill(w, 614, 580, [white, '#dcecff'], { swing: 12, waves: 6 }),
  sights: [igloo, snowyFirs, polarBear, () => crystals() + put(sledge(), [84, 0, 0.7])],

  stage: () => land(1024) + rows([[290, 36, 230], [226, 40, 300], [150, 44, 340]], (x, half, tall) =>
    put(spike(half, tall), [512 - x, 440], [512 + x, 440])) +
    put(spike(110, 400), [512, 440]) + put(flake(), [512, 122, 0.6]) +
    place(arch(400, 270, snow) + arch(368, 254, down('#2f4fb0', '#5f9ae8')), 512, 440) +
    dais('#5fa4ec', ice, 350, 26) + skated(330, 500) + skated(600, 516) + put(snowyFirs(), [110, 450, 0.8]) +
    put(igloo(), [920, 450, 0.6]) +
    put(polarBear(), [140, 600, 0.9]) + put(crystals(), [900, 610]),
  drape: '#5f9ae8',
  emblem: flake,
  fringe: icicles,
  light: () => disc(0, 14, 56, glow('#dff3ff')) + place(flake(), 0, 14, { size: 0.5 }),

  title: { hero: [520, 470], pot: [730, 470],
    scenery: () => land(1024) + oval(512, 540, 640, 160, down(...frozen), { line: ice, width: 8 }) + put(igloo(), [150, 376, 1.15]) +
      put(polarBear(), [316, 400, 0.7]) +
      put(snowyFirs(), [930, 390, 1.1]) },
}
