// One boy of twelve sees red and green alike. What a child has to tell apart by its colour differs for him, too.
import assert from 'node:assert/strict'
import test from 'node:test'
import { difference, eyes } from './eyes.mjs'

const least = 11                                   // below 8, two colours are the same to a child in a hurry

const told = {
  'app/faceEditor': ({ splashes }) => [Object.values(splashes)],
  'games/bexa/colour/green': ({ peppers }) => [peppers],
  'games/bexa/play/balloon': ({ guests }) => [guests.map(guest => guest.colour)],
  'games/bexa/repair/ziva': ({ calls, rubsOut }) => [[calls, rubsOut]],
  'games/mirel/episode/detective': ({ wings: [warm, cool] }) => warm.flatMap(one => cool.map(other => [one, other])),
  'games/mirel/episode/market': ({ paints }) => [Object.values(paints)],
  'games/mirel/job/carpenter.beds': ({ unlike }) => unlike,
  'games/mirel/job/teacher': ({ paints }) => [Object.values(paints)],
  'games/mirel/song/notes': ({ paints }) => [paints],
  'games/mirel/song/whale': ({ littles }) => [littles.map(whale => whale.paint)],
  'games/mirel/thinking/colours': ({ paints }) => [Object.values(paints)],
  'stories/mirel/kiteknot': ({ hues }) => [hues],
}

test('what is told apart by its colour differs for all eyes', async () => {
  const faults = []
  for (const [recipe, setsOf] of Object.entries(told))
    for (const colours of setsOf(await import(`./${recipe}.mjs`)))
      colours.forEach((one, i) => colours.slice(i + 1).forEach(other => Object.entries(eyes).forEach(([whose, seen]) => {
        const apart = difference(seen(one), seen(other))
        if (!(apart >= least)) faults.push(`${recipe}: ${one} and ${other} are ${apart.toFixed(1)} apart for ${whose} eyes`)
      })))
  assert.deepEqual(faults, [])
})
