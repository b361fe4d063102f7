// The ground of a run. Its pictures and its shapes come from one line, so that wheels roll on what is drawn.
// Heights are counted upwards from the lower edge, as the run counts them.
import { bounds, picture } from '../formats/render.mjs'
import { dice, disc, each, lighter, place, several, shape, stroke } from '../drawing/shapes.mjs'
import { plistFile } from '../formats/sheet.mjs'

const tile = 1024, tall = 520, pace = 32

/** The hills of four segments, as [middle, half its width, height]. Each begins and ends level, so any may follow any. */
export const courseHills = [
  [[1100, 500, 90], [2300, 600, 130]], [[900, 420, 60], [1750, 420, 80], [2600, 420, 60]],
  [[1700, 1200, 190]], [[800, 350, 45], [1500, 350, 70], [2400, 620, 120]],
]

const lineOf = (level, hills) => x => hills.reduce((y, [at, half, height]) =>
  y + (Math.abs(x - at) < half ? height * (1 + Math.cos(Math.PI * (x - at) / half)) / 2 : 0), level)

const fixture = more => ({ density: 1, friction: 0, restitution: 0, ...more })
const corner = (x, y) => `{ ${x.toFixed(1)},${y.toFixed(1)} }`

/** A file of shapes by their names. */
export const shapeFile = bodies => plistFile({ metadata: { format: 1, ptm_ratio: 32 }, bodies })

/** The shape of what rolls: wheels [x, y, radius] around its origin. */
export const onWheels = (...wheels) => ({ fixtures: wheels.map(([x, y, radius]) => fixture({ circle: { radius, position: corner(x, y) } })) })

/**
 * A segment of `count` tiles, each { picture, shape }. Wheels run at the height `level`, and over its `hills`.
 * `beside` stands along the far side of the road: [x, (x, y) => drawing] each.
 */
export function courseSegment({ level, hills = [], count = 3, beside = [], road = '#aeb0d6', grass = '#86d35c', kerb = '#fff3dc', lined = true }) {
  const line = lineOf(level, hills)
  return Array.from({ length: count }, (_, n) => {
    const left = n * tile, at = (x, up) => `${x} ${(tall - line(x) - up).toFixed(1)}`
    const along = up => several(tile / 16 + 3, i => `${i ? 'L' : 'M'}${at(left + 16 * i - 16, up)}`)
    const below = (up, fill) => shape(`${along(up)}V${tall}H${left - 16}Z`, fill)
    const thrown = dice(n + hills.length * 7)
    const daisies = several(14, i => {
      const x = left + 30 + i * 72 + thrown(0, 26), y = tall - thrown(8, line(x) - 52)
      return i % 3 ? stroke(`M${x - 6} ${y - 8}l4 8M${x + 6} ${y - 9}l-3 9`, '#5fb548', 3.5) : disc(x, y, 7, '#ffffff') + disc(x, y, 3, '#ffc93c')
    })
    const props = beside.filter(([x]) => x > left - 200 && x < left + tile + 200)
    const drawing = below(52, lighter(grass, 0.25)) + each(props, ([x, draw]) => draw(x, tall - line(x) - 42)) +
      below(34, kerb) + below(26, road) + below(-28, kerb) + below(-37, grass) + daisies +
      (lined ? stroke(several(8, i => `M${at(left + 128 * i + 36, -8)}L${at(left + 128 * i + 92, -8)}`), '#ffffff', 5, 0.75) : '')
    const polygons = Array.from({ length: tile / pace }, (_, i) => {
      const [a, b] = [i * pace, (i + 1) * pace]
      return [corner(a, 0), corner(b, 0), corner(b, line(left + b)), corner(a, line(left + a))]
    })
    const top = Math.floor(bounds(drawing).top / 10) * 10 - 10   // clear air above it would cost time to draw
    return { picture: picture(tile, tall - top, place(drawing, -left, -top)), shape: { fixtures: [fixture({ polygons })] } }
  })
}
