// The mechanic's garage is an old barn between meadows; behind it is a bathroom for vans.
import {
  bead, block, both, box, bubble, bunting, chequeredFloor, cloud, cream, disc, down, egg, flower, glow, hill, jar, lighter, oval, place,
  plant, posed, rod, rounded, rows, several, shade, shadow, sky, solid, spares, stroke, sun, toolBoard, towelRail, tree, tyres, white,
  windmill, within,
} from '../../../kit.mjs'
import { duck } from '../../../kit/things/washing.mjs'

const beam = '#cf9460', plank = '#f8dcb0'

const planks = floor => box(0, 0, 1024, floor, 0, down(lighter(plank, 0.4), plank)) +
  several(16, i => stroke(`M${i * 64 + 32} 0V${floor}`, shade(plank, 0.14), 4) +
    disc(i * 64 + 64, 40 + i * 137 % 300, 4, shade(plank, 0.16)))
const tiles = floor => chequeredFloor(floor, ['#f3efe2', '#bfe6d4']) + block(-8, floor - 12, 1040, 16, 0, beam)
const meadowView = sky(440, 420, ['#8fd4fb', '#d3f0ff', '#fff6dc']) + sun(330, 84, 30) + cloud(110, 80, 0.6) +
  hill(440, 420, 250, ['#d6f0a8', '#bfe590'], { swing: 14 }) + windmill(120, 260, 0.6) + tree(340, 290, 0.9, '#a8dc80') +
  hill(440, 420, 300, ['#c0e88c', '#a8dc78'], { swing: 8, from: 2 }) +
  rows([40, 90, 230, 290, 400], (x, i) => flower(x, 350 + i % 2 * 14, 0.9, ['#ffffff', '#ffb3cd', '#ffe08a'][i % 3]))
/** Its two wings stand open on the meadow, down to the floor. */
const gate = (x, floor) => {
  const outline = `M${x - 200} ${floor}V250A200 180 0 0 1 ${x + 200} 250V${floor}Z`
  return within(outline, place(meadowView, x - 220, floor - 372)) + stroke(outline, beam, 20) +
    both(s => place(solid(rounded(6, [0, 0], [0, -236], [s * 62, -256], [s * 62, 22]), '#f7857a',
      stroke(`M0 -210L${s * 62} -226M0 -30L${s * 62} -12M0 -210L${s * 62} -12`, '#ffd9cc', 9)), x + s * 204, floor))
}
const lampAt = (x, y) => stroke(`M${x} 44V${y - 30}`, beam, 5) + disc(x, y + 6, 90, glow('#fff3b8')) +
  solid(`M${x - 44} ${y}Q${x - 38} ${y - 42} ${x} ${y - 42}T${x + 44} ${y}Z`, '#5cc4a8') + oval(x, y, 24, 8, '#fff6c0')
const roofBeam = rod('M-20 40H1044', beam, 24) + both(s => rod(`M${512 + s * 500} 150L${512 + s * 400} 46`, beam, 18)) +
  rows([0, 256, 512, 768], x => bunting([x, 52], [x + 256, 52], 30, 0.9))
/** The garage's cat sleeps through all the hammering, on whatever is soft. */
const sleeper = (x, y, size) => place(rod('M54 -10Q84 -14 70 -36', '#ffb98a', 13) +
  solid(egg(10, -22, 56, 24), '#ffc99c', stroke('M6 -50v14M26 -50v14M44 -44v12', '#f79f6a', 7)) +
  both(s => solid(rounded(5, [-44 + s * 24, -44], [-44 + s * 28, -74], [-44 + s * 6, -56]), '#ffc99c')) +
  solid(egg(-44, -32, 33, 26), '#ffd9b8') + both(s => stroke(`M${-44 + s * 14 - 7} -32q7 7 14 0`, '#7a4a5a', 3.5) +
    oval(-44 + s * 22, -24, 6, 4, '#ff9fa8')) + oval(-44, -27, 4, 3, '#e0708a') +
  stroke('M-49 -21q5 5 10 0', '#7a4a5a', 3), x, y, { size })
const bench = (x, floor) => place(shadow(0, 0, 110) + both(s => block(s * 84 - 9, -86, 18, 86, 5, beam)) +
  block(-108, -104, 216, 22, 8, '#e8b57e') + block(-70, -80, 140, 44, 8, '#7fd0b8') + rod('M-20 -58h40', cream, 7) +
  plant(-76, -104, { size: 0.7 }) + place(spares.nut(17), -10, -118) + jar(30, -104, { size: 0.9, colour: '#8fcbff' }) + jar(72, -104, { size: 1.1 }),
  x, floor)

export const bay = planks(440) + gate(514, 440) + roofBeam + lampAt(230, 150) + lampAt(800, 150) + toolBoard(116, 250, { size: 0.95 }) +
  tiles(440) + bench(120, 500) + tyres(912, 500, { size: 1.25 }) + sleeper(908, 378, 1.1) + spares.cone(986, 600, 1)
export const oilStore = floor => planks(floor) + gate(880, floor) + roofBeam + lampAt(620, 140) + toolBoard(116, 300, { size: 0.9 }) +
  tiles(floor) + shadow(914, 594, 90) + solid(egg(914, 580, 88, 22), '#ff9fb8') + sleeper(912, 578, 1.05)
export const besideTheVan = floor => planks(floor) + tiles(floor)

// ---- the bathroom for vans
const roundWindow = (x, y, r) => place(bead(0, 0, r + 14, '#ffd98a') + within(egg(0, 0, r), place(meadowView, -220, -230)) +
  stroke(`M0 ${-r}V${r}M${-r} 0H${r}`, '#ffd98a', 9), x, y)
export const bathroom = box(0, 0, 1024, 450, 0, down('#d9f5ee', '#b9ebe0')) + box(0, 236, 1024, 214, 0, '#8fdccb') +
  several(60, i => box(i % 15 * 70 + 5, 242 + (i / 15 | 0) * 52, 62, 45, 10, (i * 7 + (i / 15 | 0)) % 9 === 0 ? '#ffd9e4' : '#b8efe2')) +
  block(-8, 222, 1040, 20, 6, white) + roundWindow(210, 128, 74) + towelRail(690, 84, { colour: '#ff9fc2' }) +
  place(block(-120, 0, 240, 16, 7, '#f2bd85') + jar(-80, 0, { size: 1.2, colour: '#ff9fb5' }) +
    jar(-34, 0, { size: 0.95, colour: '#8fcbff' }) + place(posed(duck), 22, 2, { size: 0.5 }) + plant(86, 0, { size: 0.75 }), 440, 150) +
  box(0, 450, 1024, 164, 0, down('#e6ecfb', '#c9d6f2')) + block(-8, 440, 1040, 16, 0, white) + oval(490, 548, 370, 48, '#ffb3cd') +
  oval(490, 544, 370, 46, '#ffd0df') + several(26, i => disc(490 + 352 * Math.cos(i * 0.2417), 544 +
    38 * Math.sin(i * 0.2417), 6, white)) + rows([[60, 330, 26], [110, 392, 15], [940, 300, 22], [900, 360, 13], [40, 420, 12]], bubble)
