// The rascal song's beach: boardwalks where RascalRoads.cpp has its roads, and a sandcastle at each crossing.
import {
  arch, around, block, both, box, cloud, dice, disc, down, each, egg, flag, icon, move, oval, palm, picture, pivoted, place, plump, posy, rod,
  rounded, rows, sailboat, several, shadow, shape, sheet, skeleton, skies, sky, solid, stroke, thing, tuft, white,
} from '../../../kit.mjs'
import { marker } from './hero.town.mjs'
import { crab, starfish, turtle } from './rowing.creatures.mjs'

const sand = '#f5b955'
const turret = (x, w, h) => solid(rounded(3, [x - w / 2 - 3, 0], [x - w / 2, -h], [x - w / 5, -h], [x - w / 5, 7 - h], [x + w / 5, 7 - h],
  [x + w / 5, -h], [x + w / 2, -h], [x + w / 2 + 3, 0]), sand)
export const castle = shadow(0, 2, 56) + place(flag('#f4474f', 24), 0, -68) + turret(0, 38, 74) + both(s => turret(s * 33, 26, 50)) +
  arch(20, 28, '#a8683c') + place(arch(9, 13, '#a8683c'), 0, -42) + both(s => disc(s * 33, -24, 4.5, '#ff8fb5'))
export const heap = shadow(0, 2, 56) + place(flag('#f4474f', 24), 10, -14, { turn: 50 }) +
  solid('M-54 0Q-40 -20 -22 -14Q-4 -34 16 -16Q38 -22 54 0Q0 8 -54 0Z', sand) + disc(-26, -5, 4.5, '#ff8fb5')
const parasol = (x, y, size) => place(shadow(0, 0, 60) + rod('M0 0L8 -110', white, 6) +
  place(solid('M-76 0Q-64 -52 0 -54Q64 -52 76 0Z', '#ff7b6b',
    both(s => shape(`M0 -56Q${s * 20} -36 ${s * 16} 2H${s * 46}Q${s * 46} -44 0 -56Z`, white))), 7, -86, { turn: 5 }), x, y, { size })

function shore(horizon, water) {
  const roll = dice(5), foam = `M0 ${water}${several(8, i => `q64 ${i % 2 ? -10 : 16} 128 0`)}`
  return sky(1024, horizon, skies.day) + box(0, horizon, 1024, 614, 0, down('#fff3d4', '#ffe9b8')) +
    shape(`${foam}V${horizon}H0Z`, down('#4fbcf0', '#a0ecf0')) + stroke(foam, white, 8) +
    several(70, () => oval(roll(0, 1024), roll(water + 24, 614), 4, 2, '#f0d094'))
}
export const bay = shore(240, 330) + cloud(200, 110, 0.8) + cloud(760, 80, 0.6) + palm(70, 400, 2.6) + parasol(930, 400, 1.3)

const roads = 'M347 521H888V152H347ZM347 521L888 152M347 152L888 521M347 152L121 306V367L347 521'
// Weathered planks between two rails.
const walks = place(stroke(roads, '#e0b878', 56, 0.7), 2, 7) + stroke(roads, '#8f6a55', 54) + stroke(roads, '#f6e3c8', 49) +
  stroke(roads, '#8f6a55', 41) +
  `<path d="${roads}" fill="none" stroke="#cfa98a" stroke-width="38" stroke-dasharray="14 3"/>`
// Where nobody is caught: grass and palms around the way home.
const lawn = 'M-20 92Q60 66 130 92Q250 126 306 210Q326 270 318 340Q320 430 290 500Q250 600 180 640H-20Z'
const grove = place(shape(lawn, '#e0b878', { see: 0.6 }), 4, 9) + shape(lawn, down('#bdea92', '#93d274'), { line: '#7cc46a', width: 6 }) +
  each([[40, 262], [190, 290], [200, 402], [60, 420], [290, 330], [130, 500]], ([x, y]) => tuft(x, y, 1.1, '#6fb85a')) +
  posy(292, 268, 0.8) + posy(30, 340, 0.8, 2) + posy(150, 560, 0.9, 1)

const puff = skeleton(thing({ dust: around(7, plump(egg(0, -36, 26), '#fff3d4')) + disc(0, 0, 36, '#fff3d4') }),
  [move(0.7, { all: { size: [0.3, 1.1, 1.25, 1.3], turn: [0, 40] }, dust: { see: [1, 1, 0.7, 0] } })])

export const beach = {
  '2_1/rascal_2_1_back.jpg': picture(1024, 614, shore(0, 62), sailboat(620, 46, 0.32), grove, walks,
    palm(54, 196, 1.5), palm(222, 594, 0.95), parasol(70, 520, 0.95), place(block(-36, -22, 72, 44, 8, '#ff9fb8') +
      stroke('M-20 -20V16M0 -20V16M20 -20V16', white, 6), 240, 340),
    rows([[turtle, 970, 330], [crab, 616, 452], [starfish, 976, 570]], (who, x, y) => place(who, x, y, { size: 0.48 })),
    icon('bucket', 440, 338, 48), icon('ring-buoy', 796, 338, 56)),
  '2_1/songGame_3_1_source.plist': sheet({ 'rascal_2_1_c_1.png': pivoted(place(castle, 0, 26, { size: 1.2 })),
    'rascal_2_1_c_2.png': pivoted(place(heap, 0, 24, { size: 1.1 })) }),
  '2_1/all_o.png': marker, 'json/2_1_d.json': puff,
}
