// The ten mazes in the palace's yard, 870 x 469 each, laid around the places that PrincessMaze.cpp has.
import {
  arch, around, block, blossom, both, bow, box, cropped, disc, down, each, filesOf, gold, heart, lighter, lilyPad, oval, picture, pierced,
  place, rod, rounded, rows, several, shade, shape, sheet, slab, solid, spire, stroke, tree, twinkle, white,
} from '../../../kit.mjs'
import { bodies, plan } from '../../../kit/things/mazes.mjs'
import { crown, fountain, lilac, palace, park, rose, roses, swan } from './princess.palace.mjs'

// The start, four presents, and the goal.
const places = [
  [[37, 299], [833, 419], [367, 46], [501, 412], [369, 416], [834, 39]],
  [[37, 299], [175, 437], [838, 439], [703, 51], [699, 432], [834, 30]],
  [[36, 45], [240, 300], [366, 41], [701, 169], [501, 434], [829, 408]], [[36, 45], [37, 434], [496, 125], [501, 434], [836, 35], [829, 230]],
  [[36, 39], [371, 39], [36, 164], [501, 375], [835, 35], [828, 408]], [[64, 49], [296, 319], [560, 53], [698, 313], [686, 412], [814, 346]],
  [[73, 373], [380, 412], [58, 41], [716, 172], [520, 296], [813, 50]], [[45, 412], [328, 275], [328, 171], [476, 54], [647, 315], [814, 50]],
  [[58, 48], [146, 284], [452, 46], [162, 416], [447, 177], [815, 377]],
  [[46, 420], [47, 46], [722, 171], [702, 400], [502, 300], [819, 387]],
]
const size = [870, 469], yard = { edges: [-12, -12, 882, 481], clear: 40, narrowest: 92 }
const planned = (spots, i) => plan(i, [...spots, [spots[5][0], spots[5][1] + 32]], yard)   // the gate is entered from below

/** Castle walls from above: a brick face, battlements, and a turret wherever they meet or end. */
function stonework(walls, colour, roofs, hasTurret = () => true) {
  const lines = rows(walls, ([x1, y1], [x2, y2]) => `M${x1} ${y1}L${x2} ${y2}`)
  const corners = [...new Map(walls.flat().map(at => [String(at), at])).values()].filter(hasTurret).sort((a, b) => a[1] - b[1])
  const dashed = (dashes, drawing) => `<g stroke-dasharray="${dashes}">${drawing.replace('linecap="round"', 'linecap="butt"')}</g>`
  const turret = solid(slab(-15, -14, 15, 17, 3, 9), '#fff0f5') + place(arch(9, 13, shade(colour, 0.5)), 0, 9) +
  place(spire(38, 28, roofs), 0, -9)
  return place(stroke(lines, '#54458f', 26, 0.14), 4, 10) + place(stroke(lines, shade(colour, 0.5), 24), 0, 5) +
    place(dashed('2 16', stroke(lines, lighter(colour, 0.3), 22)), 0, 5) + place(stroke(lines, colour, 22), 0, -5) +
    place(dashed('13 10', stroke(lines, lighter(colour, 0.55), 24)), 0, -7) + place(stroke(lines, lighter(colour, 0.2), 10), 0, -6) +
    rows(corners, (x, y) => place(turret, x, y))
}
// The yards take turns: the colours of their walls, roofs and inlaid floor.
const styles = [[lilac, rose, '#8fd8d0'], ['#f58ab8', lilac, '#ffc890'], ['#7fb0f0', '#ff9a8a', '#d0b0f5']]
const floor = colour => box(0, 0, ...size, 0, lighter(colour, 0.78)) + several(9, j => several(16, i =>
  place((i + j) % 2 ? shape(rounded(5, [0, -29], [29, 0], [0, 29], [-29, 0]), lighter(colour, 0.52)) : around(4, oval(0, -7, 4, 6, white)),
    i * 58, j * 58))) +
  place(disc(0, 0, 170, lighter(colour, 0.85), { line: '#fdf3d8', width: 8 }) + around(12, oval(0, -108, 24, 52, lighter(colour, 0.62))) +
    disc(0, 0, 52, lighter(colour, 0.5)) + heart(0, 0, 30, white), 435, 234)
const court = (x, y, w, h, i) => {
  const [middle, low, grown] = [x + w / 2, y + h * 0.72, Math.min(w, h, 150) / 125]
  return i % 3 === 2 ? box(x, y, w, h, 0, '#a5dc78') + roses(middle, low, grown) : box(x, y, w, h, 0, down('#62c4f0', '#a8e8fa')) +
    (i % 3 ? place(fountain(0, 0), middle, low + 4, { size: grown * 0.62 }) : swan(middle, low, grown))
}
const isInYard = ([x, y]) => x > 0 && x < size[0] && y > 0 && y < size[1]
const inside = ([[x1, y1], [x2]]) => x1 === x2 ? x1 > 0 && x1 < size[0] : y1 > 0 && y1 < size[1]

const present = (colour, ribbon) => picture(75, 70, solid(slab(13, 30, 62, 64, 6), colour, box(32, 20, 11, 50, 0, ribbon)),
  solid(slab(9, 21, 66, 35, 5), lighter(colour, 0.2), box(32, 20, 11, 20, 0, ribbon)), bow(37.5, 16, 17, ribbon))
const doorway = 'M28 100V58a27 27 0 0 1 54 0V100Z'
const gate = picture(110, 120, pierced(doorway, '#fff08a').replace('/>', ' fill-opacity=".25"/>'),
  rod('M23 100V58a32 32 0 0 1 64 0V100', gold, 11),
  both(s => place(blossom(10, rose, 5), 55 + s * 32, 96)), place(crown, 55, 28, { size: 0.5 }))
const doors = picture(110, 120, place(arch(58, 72, down('#e0409a', '#a82c8a')), 55, 101), stroke('M55 32V100', '#7a2070', 3),
  heart(55, 68, 14, white), disc(55, 67, 3.5, '#7a2070'))
const bling = turn => picture(130, 130, each([[-40, -30], [38, -36], [0, 4], [-34, 36], [42, 26]], ([x, y], i) =>
  twinkle(65 + x, 65 + y, (i + turn) % 2 ? 18 : 9, i % 2 ? gold : white)))

const outer = [[[65, 110], [959, 110]], [[959, 110], [959, 603]], [[65, 603], [959, 603]], [[65, 110], [65, 603]]]
export const mazes = () => ({
  'source/2/princess_2_back.jpg': picture(1024, 614, park(60, 'evening'), box(0, 72, 1024, 542, 0, down('#a8d8fa', '#5cb0ec')),    // the moat
    palace(512, 104, 0.33), rows([110, 300, 720, 880], (x, i) => tree(x, 72, 0.6, i % 2 ? '#ffb0c8' : '#d0b8fa')),
    rows([[210, 94, true], [800, 94], [28, 300, true], [996, 440]], (x, y, flip) => swan(x, y, 0.55, flip === true)),
    rows([[26, 180], [30, 430], [22, 560], [998, 200], [1000, 320], [996, 570]], (x, y) => lilyPad(x, y) + place(blossom(8, rose), x - 4, y - 5)),
    block(65, 110, 894, 500, 8, '#f3dfe6'), stonework(outer, lilac, rose)),
  ...filesOf(places.map(planned), ({ walls, beds }, i) => ({
    [`source/2/${i + 1}_back.png`]: cropped(picture(...size, floor(styles[i % 3][2]), rows(beds.filter(Boolean), court),
      stonework(walls.filter(inside), ...styles[i % 3].slice(0, 2), isInYard))),
    [`source/2/${i + 1}.json`]: bodies(walls.filter(inside), String(i + 1), size),
  })),
  'source/2/rascal_3_1_e_2.png': picture(260, 260, disc(130, 130, 126, white)),
  'source/2/songGame_2_3_source.plist': sheet({
    'princess_2_b_1.png': doors, 'princess_2_b_2.png': gate, 'princess_2_j_1.png': bling(0), 'princess_2_j_2.png': bling(1),
    ...filesOf([['#f4574f', gold], ['#4f9ff2', white], ['#3cc98a', '#ff6f9c'], [gold, '#f4574f'], ['#8f6fe8', gold], ['#ff8a3c', white]],
      (colours, i) => ({ [`princess_2_c_${i + 1}.png`]: present(...colours) })),
  }),
})
