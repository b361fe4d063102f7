import assert from 'node:assert/strict'
import { test } from 'node:test'
import { skeleton } from './kit/cast/acting.mjs'
import { cast, extras, friends, vehicles } from './kit/cast/cast.mjs'
import { face } from './kit/cast/faces.mjs'
import { only, thing, withPart } from './kit/cast/figure.mjs'
import { child, friend } from './kit/cast/friends.mjs'
import { toTheRight, wandering } from './kit/cast/moves.mjs'
import { vehicle } from './kit/cast/vehicles.mjs'
import { disc } from './kit/drawing/shapes.mjs'
import { posed } from './kit/formats/posed.mjs'
import { bounds } from './kit/formats/render.mjs'
import { make } from './kit/formats/skeleton.mjs'

const figures = [...Object.keys({ ...friends, ...extras }).map(name => [name, friend(name)]),
  ...Object.keys(vehicles).map(name => [name, vehicle(name)])]
const file = async (...recipe) => JSON.parse((await make(skeleton(...recipe), 'a.json'))['a.json'])

function assertAllDiffer(list) {
  const owners = new Map()
  for (const [name, what] of list) {
    assert.ok(!owners.has(what), `${name} is like ${owners.get(what)}`)
    owners.set(what, name)
  }
}

test('nobody has the outline or the voice of another', () => {
  assertAllDiffer(figures.map(([name, figure]) => [name, posed(figure).replace(/ (fill|stroke)="[^"]*"/g, '')]))
  assertAllDiffer(Object.entries(cast).map(([name, { voice }]) => [name, `${voice.pitch} ${voice.pace}`]))
})

test('everybody can do every basic move, with body and face', () => {
  const basics = ['stand', 'walk', 'wave', 'hop', 'eat', 'cheer', 'sad', 'sleep']
  for (const [name, figure] of figures) {
    assertAllDiffer(basics.flatMap(move => [0.15, 0.4].map(moment => [`${name}'s ${move} at ${moment}`, posed(figure, move, moment)])))
    const { moves } = skeleton(figure, basics)
    for (const slot of figure.slots.filter(slot => ['eyes', 'mouth'].includes(slot.name)))
      for (const look of Object.values(moves).flatMap(move => move[slot.name].look))
        assert.ok(slot.looks[Array.isArray(look) ? look[1] : look], `${name} has no ${slot.name} for ${look}`)
    assert.doesNotMatch(posed(figure), /undefined|NaN/, name)
  }
})

test('nobody keeps step with another while they stand or cheer, and yet all begin and end alike', () => {
  const stands = figures.map(([name, figure]) => [name, skeleton(figure, ['stand']).moves[1]])
  assertAllDiffer(stands.map(([name, move]) => [name, JSON.stringify(move)]))
  for (const [name, { head, length }] of stands)
    assert.deepEqual([head.turn[0], head.turn.at(-1)].map(([time, angle]) => [time, Math.abs(angle)]), [[0, 0], [length, 0]], name)
  assertAllDiffer(Object.keys(friends).map(name => [name, `${skeleton(friend(name), ['cheer']).moves[1].all.lift}`]))
})

test('ears are seen beside the head, also of who is sad', () => {
  const shown = figures.filter(([, { slots }]) => slots.some(({ name, looks }) => name === 'earR' && looks.plain))
  for (const [name, figure] of shown)
    for (const move of ['sad', 'cry']) {
      const [ear, head] = ['earR', 'head'].map(slot => bounds(posed(only(figure, slot), move, 0.3)))
      assert.ok(Math.max(ear.right - head.right, head.top - ear.top) >= 5, `${name}: ${move}`)
    }
})

test('every animation takes time, even a still one', async () => {
  assert.throws(() => skeleton(friend('dabu'), [{ body: { lift: [0, 5] } }]), /takes no time/)
  const { animations } = await file(vehicle('kelpo'), { ...wandering, still: 'still' }, { size: 0.2 })
  for (const [name, { bones }] of Object.entries(animations)) assert.ok(bones.root.rotate.at(-1).time >= 0.5, name)
})

test('what swings rests at its ends, and not in its middle', () => {
  const swing = { length: 4, body: { turn: [0, 10, 0, -10, 0] } }
  const angle = moment => +posed(thing({ bell: '<path/>' }), swing, moment).match(/.*rotate\((.*?)\)/)[1]
  const speed = moment => Math.abs(angle(moment + 0.01) - angle(moment - 0.01))
  assert.ok(speed(0.5) > speed(0.4) && speed(0.4) > 4 * speed(0.25))
})

test('whoever walks stands on one foot, and that goes back with the ground', () => {
  const dabu = friend('dabu')
  for (const [walk, way, leg, from, to] of [
    ['walk', -1, 'legL', 0.05, 0.45], ['walk', -1, 'legR', 0.55, 0.95], [toTheRight('walk'), 1, 'legR', 0.05, 0.45],
  ]) {
    const sole = withPart(dabu, 'sole', { on: leg, shows: disc(Math.sign(dabu.bones[leg][0]) * 23, -3, 3, '#000000') })
    const [first, last] = [from, to].map(moment => bounds(posed(only(sole, 'sole'), walk, moment)))
    assert.ok((first.left - last.left) * way >= 14, `${leg} goes back by ${(first.left - last.left) * way}`)
    for (const { bottom } of [first, last]) assert.ok(Math.abs(bottom) <= 3, `${leg} is ${bottom} below the ground`)
  }
})

test('a wheel goes all the way round, though files turn the short way from key to key', async () => {
  const angles = (await file(vehicle('bexa'), ['drive'], { size: 0.2 })).animations[1].bones.wheelL.rotate.map(key => key.angle)
  assert.equal(angles.at(-1), -360)
  assert.ok(angles.every((angle, i) => !i || angles[i - 1] - angle < 180))
})

test('a game finds its own names for bones and slots, and hears which face goes with a move', async () => {
  const hero = withPart(child('dino', face('smile'), { slot: '1/face0_0' }), 'nozzle', { at: [70, -50], on: 'armR' })
  const { bones, skins, animations } = await file(hero, ['cheer', 'sad', 'surprise'], { size: 0.2, names: { armR: 'bone22' } })
  assert.equal(bones.find(bone => bone.name === 'nozzle').parent, 'bone22')
  assert.ok(animations[1].bones.bone22.rotate)
  assert.deepEqual(Object.values(skins[0].attachments['1/face0_0']).map(({ width, height }) => [width, height]), [[22, 22]])
  assert.deepEqual(Object.values(animations).map(({ events }) => events[0].int), [1, 2, 4])
})
