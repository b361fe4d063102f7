// The pictures in which a child searches, pixel by pixel against the places that their games are told.
import assert from 'node:assert/strict'
import test from 'node:test'
import { difference, eyes } from './eyes.mjs'
import differences from './games/mirel/art/differences.mjs'
import hidden from './games/mirel/art/hidden.mjs'
import { pictures } from './games/mirel/art/hidden.pictures.mjs'
import { picture, render } from './kit.mjs'

const english = (_, text) => text, pixels = 0.25, barTop = 500
const circles = ({ data }) => Array.from({ length: data.length / 3 }, (_, i) => data.slice(i * 3, i * 3 + 3))
const holds = ([x, y, r], [px, py]) => Math.hypot(px - x, py - y) < r
const area = points => points.length / pixels ** 2

/** The points above the bar at which two pictures differ by more than `least`, summed over red, green and blue; and their colours there. */
function differing(one, other, least) {
  const [a, b] = [one, other].map(it => render({ ...it, h: barTop, pixels })), points = []
  for (let i = 0; i < a.w * a.h; i++) {
    const colours = [a, b].map(({ data }) => data.subarray(i * 4, i * 4 + 3))
    if (colours[0].reduce((sum, value, c) => sum + Math.abs(value - colours[1][c]), 0) > least)
      points.push([(i % a.w + 0.5) / pixels, (Math.floor(i / a.w) + 0.5) / pixels, colours])
  }
  return points
}

const colourOf = ([r, g, b]) => ({ mode: 'rgb', r: r / 255, g: g / 255, b: b / 255 })
const differFor = seen => ([, , colours]) => difference(...colours.map(colour => seen(colourOf(colour)))) > 10

test('every difference is well seen, by all eyes, and there is none besides', () => {
  const files = differences.files(english), faults = []
  for (let id = 1; id <= 30; id++) {
    const points = differing(files[`${id}-1.jpg`], files[`${id}-2.jpg`], 90), all = circles(files[`data_${id}.json`])
    if (points.some(point => !all.some(circle => holds(circle, point)))) faults.push(`${id} differs where no tap counts`)
    for (const circle of all) {
      const here = points.filter(point => holds(circle, point))
      for (const [whose, seen] of Object.entries(eyes))
        if (area(here.filter(differFor(seen))) < 700) faults.push(`${id} at ${circle} is hard to see for ${whose} eyes`)
      if (all.some(other => other !== circle && holds(other, circle))) faults.push(`${id} at ${circle} lies in another's circle`)
    }
  }
  assert.deepEqual(faults, [])
})

test('enough of every hidden thing looks out where its tap counts', () => {
  const files = hidden.files(english), faults = []
  Object.entries(pictures).forEach(([name, paint], id) => {
    const points = differing(files[`hidden_${id}_bg.jpg`], picture(1024, 614, paint().filter(layer => !layer.name)), 40)
    for (const [x, y, r] of circles(files[`data_${id}.json`]))
      if (area(points.filter(point => holds([x, 614 - y, r], point))) < 600) faults.push(`${name} at ${x}, ${614 - y}`)
  })
  assert.deepEqual(faults, [])
})
