import assert from 'node:assert/strict'
import test from 'node:test'
import { bodies, places, plan } from './kit/things/mazes.mjs'

// Walks over the screen in small steps wherever a body of this size fits between the walls, as the game reads them.
const roomNeeded = 28, step = 8

test('in every maze the child reaches both friends and the door', () => {
  places.forEach(([start, ...goals], maze) => {
    const boxes = bodies(plan(maze).walls).rigidBodies[0].polygons.map(points => points.map(({ x, y }) => [x * 1024, 614 - y * 1024]))
    const away = ([px, py], box) => {
      const edges = box.map((a, i) => [a, box[(i + 1) % box.length]])
      const sides = edges.map(([[x1, y1], [x2, y2]]) => Math.sign((x2 - x1) * (py - y1) - (y2 - y1) * (px - x1)))
      if (new Set(sides).size === 1) return 0
      return Math.min(...edges.map(([[x1, y1], [x2, y2]]) => {
        const t = Math.max(0, Math.min(1, ((px - x1) * (x2 - x1) + (py - y1) * (y2 - y1)) / ((x2 - x1) ** 2 + (y2 - y1) ** 2)))
        return Math.hypot(px - x1 - t * (x2 - x1), py - y1 - t * (y2 - y1))
      }))
    }
    const fits = place => boxes.every(box => away(place, box) >= roomNeeded)
    const seen = new Set([String(start)]), road = [start]
    for (const [x, y] of road) for (const next of [[x + step, y], [x - step, y], [x, y + step], [x, y - step]])
      if (!seen.has(String(next)) && fits(next)) seen.add(String(next)), road.push(next)
    for (const [x, y] of goals)
      assert(road.some(([a, b]) => Math.hypot(a - x, b - y) < 20), `maze ${maze + 1}: no way to ${x}, ${y}`)
  })
})
