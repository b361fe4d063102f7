import assert from 'node:assert/strict'
import { test } from 'node:test'
import { alive, box, cropped, disc, empty, friend, grey, holding, icon, iconNames, lineArt, only, picture, place, posed, scene, sheet, silhouette,
  skeleton, spot, sway, together, without } from './kit.mjs'
import { render, seenPart } from './kit/formats/render.mjs'
import { makerOf } from './stamp.mjs'

const made = async thing => (await import(`./${makerOf(thing.by)}`)).make(thing, thing.by === 'sheet' ? 'a.plist' : 'a.json')
const red = '#ff0000', dot = disc(20, 20, 10, red)
const fish = alive({ body: disc(0, 0, 50, red), fin: [dot, 10, 10] }, { face: { at: [-10, -10] } })
const colours = drawing => {
  const { data } = render(picture(64, 64, drawing))
  return Array.from({ length: 64 * 64 }, (_, i) => [...data.subarray(i * 4, i * 4 + 4)]).filter(pixel => pixel[3] === 255)
}

test('what is wrong is refused by its name', async () => {
  for (const [thing, complaint] of [
    [sheet({ 'ok.png': picture(40, 40, dot), 'saw.png': picture(440, 440, '') }), /saw.png: nothing can be seen/],
    [picture(40, 40, place(dot, 100, 0)), /nothing can be seen/],
    [sheet({ 'wide.png': picture(400, 400, disc(380, 200, 40, red)) }), /wide.png: .* cut off \(right\)/],
    [picture(40, 24, dot), /cut off \(bottom\)/],
    [picture(40, 40, dot, '<path d="MNaN 5"/>'), /missing from a drawing: .*MNaN/],
    [sheet({ 'page.png': lineArt(picture(40, 40, dot)) }), /page.png: lineArt/],
  ]) await assert.rejects(made(thing), complaint)
  for (const [swim, complaint] of [
    [together('stand', { fim: { turn: sway(9) } }), /swim names fim, which is no bone/],
    [{ length: 1, fin: { rotate: sway(9) } }, /gives fin a "rotate"/],
    [{ length: 1, fin: { turn: [[0, 0, 'springign'], [1, 9]] } }, /moves fin "springign"/],
    [{ length: 1, armL: { turn: sway(9) } }, /names nothing that its figure has/],
  ]) assert.throws(() => skeleton(fish, { swim }), complaint)
})

test('what is meant is made', async () => {
  for (const thing of [
    sheet({ 'a.png': empty(9, 9), 'b.png': cropped(picture(40, 24, dot)), 'c.png': picture(40, 40, box(0, 0, 40, 40, 9, red)) }),
    picture(10, 10, disc(5, 5, 30, red)),
    picture(40, 40, dot, '<image width="9" height="9" href="data:image/png;base64,/NaN/"/>'),
    skeleton(fish, ['stand', 'cry', together('eat', { fin: { turn: sway(9) } })]),
    skeleton(holding(without(friend('mirel'), 'tail'), dot), ['wave', 'cheer']),
  ]) await made(thing)
})

test('the pieces of a scene lie where they were drawn, wherever the game puts them', async () => {
  const ball = disc(...spot(700, 200), 30, red), cut = scene({ ball, toy: [alive(disc(0, -15, 15, red)), 700, 444, 2] })
  const assertThere = (x, y) => assert.ok(Math.hypot(x - 700, y - 200) < 1.5, `${x}, ${y}`)
  for (const [at, anchor] of [[[700, 200], [0.5, 0.5]], [[650, 120], [0.2, 0]], [[800, 300], [1, 0.9]]]) {
    const frame = cut.frame('ball', at, { anchor }), { x, y, w, h } = seenPart(render(frame))
    assertThere(at[0] - frame.w * anchor[0] + x + w / 2, at[1] + frame.h * (1 - anchor[1]) - y - h / 2)
    for (const name of ['ball', 'toy']) {
      const { bones, skins } = JSON.parse((await made(cut.skeleton(name, at, ['stand'])))['a.json'])
      const chain = [...bones, skins[0].attachments.body['body/plain']]
      assertThere(...['x', 'y'].map((axis, i) => chain.reduce((sum, link) => sum + (link[axis] ?? 0), at[i])))
    }
  }
})

test('grey and silhouette leave no colour behind, in icons or in the cast', () => {
  for (const drawing of [icon('rainbow', 32, 32, 60), icon('soccer-ball', 32, 32, 60), place(posed(friend('mirel')), 32, 62, { size: 0.2 })]) {
    assert.ok(colours(grey(drawing)).every(([r, g, b]) => Math.max(r, g, b) - Math.min(r, g, b) < 32))
    assert.ok(colours(silhouette(drawing, '#000000')).every(([r, g, b]) => r + g + b === 0))
  }
})

test('a figure comes apart by its slots', () => {
  assert.ok(!posed(without(fish, 'fin')).includes(dot) && posed(only(fish, 'fin')).includes(dot) && !posed(only(fish, 'fin')).includes('rx="50"'))
  assert.throws(() => without(fish, 'leg'), /No slot is called leg/)
})

test('every icon can be lit', () => {
  for (const name of iconNames().filter(name => !/-(light|medium|dark)$/.test(name)))
    assert.ok(seenPart(render(picture(16, 16, icon(name, 8, 8, 14)))).w > 1, name)
})
