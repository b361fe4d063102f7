// Black's world: the cats' town by night, where the road is a piano's keys. Moon and lamps keep it light behind all that is black.
import {
  block, books, both, box, clockFace, cream, disc, door, down, egg, glow, gold, oval, pane, place, plump, rod, rounded, rows,
  several, shade, shadow, shape, shelf, sky, skyline, slab, solid, star, stars, streetLamp, stroke, white, within,
} from '../../../kit.mjs'
import { along, boards, courses, mat, put } from './colours.places.mjs'

export const black = '#2b2a33'
const slate = '#4a4664', lamplight = '#ffe9a0', moonlit = ['#4f4aa0', '#a88fd8', '#ffd9b0']

export const note = () => rod('M-14 36V-44M44 24V-56', black, 9) + solid(rounded(4, [-18, -50], [48, -64], [48, -40], [-18, -26]), black) +
  solid(egg(-32, 38, 22, 17), black) + solid(egg(26, 26, 22, 17), black)
const prowler = () => stroke('M18 -6Q52 -6 44 -44', black, 9) + shape('M-24 0Q-28 -34 -12 -48H12Q28 -34 24 0Z', black) + oval(0, -60, 25, 20, black) +
  both(s => shape(rounded(3, [s * 6, -74], [s * 24, -92], [s * 24, -62]), black) + oval(s * 10, -61, 6, 7, lamplight) +
    oval(s * 10, -60, 2.5, 5, black))
const paw = colour => oval(0, 16, 27, 22, colour) + rows([[-34, -10], [-13, -28], [13, -28], [34, -10]], (x, y) => oval(x, y, 10, 13, colour))
export const fullMoon = r => disc(0, 0, r * 1.6, glow('#fff6c4'), { see: 0.6 }) + disc(0, 0, r, down('#fffbe0', '#ffeeb0')) +
  rows([[-0.5, -0.4, 0.16], [0.45, -0.55, 0.1], [0.62, 0.1, 0.14], [-0.7, 0.15, 0.08]], (x, y, size) =>
    disc(x * r, y * r, size * r, '#f8e3a0'))
const gabled = (tall, colour = slate) => block(18, -tall - 58, 20, 50, 3, black) + block(-50, -tall, 100, tall + 2, 5, colour) +
  solid(rounded(6, [-62, 4 - tall], [0, -tall - 66], [62, 4 - tall]), black) + disc(0, -tall - 20, 9, lamplight) +
  several(Math.floor(tall / 52) * 2, i => pane(i % 2 * 44 - 22, 30 - tall + (i >> 1) * 50, 20, 26, { lit: true }))
const terrace = () => put(gabled(160, '#6a6490'), [52, 0]) + put(gabled(110), [-50, 0]) + put(prowler(), [-50, -170, 0.55])
const belfry = () => block(-42, -230, 84, 232, 5, slate) + solid(rounded(6, [-54, -226], [0, -316], [54, -226]), black) +
  place(clockFace(27, 9), 0, -184) +
  pane(0, -110, 22, 40, { round: 11, lit: true }) + door(38, 56, lamplight)
const chimney = () => rows([-18, 18], x => block(x - 11, -126, 22, 34, 4, '#e8a080')) + solid(slab(-40, -92, 40, 0, 3), '#8a7aa8',
  stroke('M-40 -62H40M-40 -32H40M0 -92V-62M-18 -62V-32M18 -32V0', '#a89ac4', 3)) + block(-48, -104, 96, 18, 5, slate)
const gramophone = () => shadow(0, 0, 60) + block(-52, -46, 104, 48, 8, '#c98f5e') + oval(0, -48, 46, 9, black) + oval(0, -48, 12, 3, '#ff8f7a') +
  solid('M-40 -48Q-60 -110 -4 -160L44 -96Q-24 -100 -28 -48Z', gold) +
  place(oval(0, 0, 20, 44, shade(gold, 0.5), { line: gold, width: 6 }), 22, -130, { turn: -36 })
const keys = (w, y, tall, count) => along(w, count, y, block(2 - w / count / 2, 0, w / count - 4, tall, 7, '#fffaf0', 9)) +
  along(w, count, y, i => [2, 6].includes(i % 7) ? '' : block(w / count * 0.22, 0, w / count * 0.56, tall * 0.3, 5, black))
const stave = w => stroke(several(5, i => `M0 ${90 + i * 13}q${w / 8} -50 ${w / 4} 0${`t${w / 4} 0`.repeat(3)}`), '#e6d9ff', 2, 0.5) +
  along(w, 8, 112, i => put(note(), [0, i % 4 < 2 ? -18 : 18, 0.42]))

const land = w => sky(w, 380, moonlit) + stars(w, 170, Math.round(w / 40)) +
  skyline(w - 40, 350, { tall: 150, colours: ['#9a88c8', '#a894d0'], lights: lamplight }) +
  box(0, 346, w, 268, 0, down('#d9c8e0', '#b9a8d4'))

export const world = {
  studio: () => along(1024, 16, 0, i => box(-32, 0, 65, 400, 0, i % 2 ? '#ffeec4' : '#ffe6b0')) + boards(396, '#ecd0b0') +
    within(egg(530, 220, 170), land(1024) + put(fullMoon(48), [590, 150])) + disc(530, 220, 172, 'none', { line: white, width: 14 }) +
    stroke('M530 50V390M360 220H700', white, 7) +
    both(s => place(shape('M-514 0H-150L-514 250Z', down(...moonlit.slice(0, 2))) + rod('M-130 -10L-524 260', slate, 26), 512, 0, { flip: s > 0 })) +
    rows([[40, 120], [130, 100], [900, 70], [980, 140]], (x, y) => star(x, y, 9, lamplight)) + mat('#fff6e3', '#c9b8e4') +
    shelf(84, 350, { w: 150 }) + put(prowler(), [76, 350]) + shelf(946, 330, { w: 130, on: books(0, 0) }) +
    put(gramophone(), [80, 596, 1.2]) + put(note(), [150, 410, 0.36, 12]) +
    several(8, i => put(paw(slate), [230 + i * 76, 598 - i % 2 * 14, 0.26, 90])),
  vessel: () => shadow(0, 0, 62) + solid('M-42 -102V-84Q-64 -80 -64 -56V-14Q-64 0 -50 0H50Q64 0 64 -14V-56Q64 -80 42 -84V-102Z', black) +
    box(-30, -60, 72, 48, 9, cream) +
    put(paw(black), [6, -35, 0.45]),

  land,
  way: w => stave(w) + put(fullMoon(50), [520, 170]) + box(0, 384, w, 230, 0, slate) + keys(w, 388, 200, 28),
  sights: [terrace, () => streetLamp(-30, 0, 1.5, { lit: true }) + put(prowler(), [34, 0, 0.8]), belfry,
    () => gabled(160) + streetLamp(90, 0, 1.1, { lit: true })],

  stage: () => sky(1024, 460, ['#2b2c6e', '#5f55b0', '#b598d8']) + stars(1024, 300, 40) + put(fullMoon(240), [512, 330]) +
    put(belfry(), [130, 460]) + put(terrace(), [880, 470]) +
    courses(1024, 450, 614, [16, 5], '#6a6490', ['#a89cd0', '#9a8ec4'], 14) + put(chimney(), [224, 470, 0.8]) +
    put(prowler(), [224, 372, 0.7]) +
    plump('M280 430H744L806 512H218Z', '#fff0cf') + box(212, 508, 600, 88, 10, black) + place(keys(588, 0, 74, 14), 218, 514) +
    put(gramophone(), [900, 600, -0.95]) +
    put(prowler(), [120, 596]),
  drape: slate,
  emblem: () => paw(lamplight),
  fringe: () => box(0, 0, 1024, 14, 0, black) + along(1024, 16, 10,
    i => stroke(`M0 0v${14 + i % 2 * 18}`, lamplight, 2) + star(0, 24 + i % 2 * 18, 11, lamplight)),
  light: () => disc(0, 16, 56, glow('#fff6c4')) + plump('M-19 0H19L13 34H-13Z', lamplight) + solid('M-27 2L0 -18L27 2Z', black),

  title: { hero: [500, 450], pot: [730, 456],
    scenery: () => land(1024) + put(fullMoon(180), [500, 240]) + box(0, 380, 1024, 234, 0, '#b9a8d4') +
      courses(1024, 384, 614, [13, 6], '#b9a8d4', ['#dccfec', '#d0c2e6'], 16) +
      put(terrace(), [130, 390, 1.1]) + streetLamp(290, 410, 1.4, { lit: true }) + put(belfry(), [900, 390]) +
      put(gabled(110), [996, 390]) },
}
