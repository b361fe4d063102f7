// The sticker book's game knows where the stickers go, and its backdrops are drawn to hold them there.
import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import test from 'node:test'
import { pages } from './games/mirel/art/stickers.pages.mjs'

test('every sticker is drawn where the game puts it', () => {
  const code = readFileSync(new URL('../Classes/Mirel/art/GameSticker.cpp', import.meta.url), 'utf8')
  const inGame = [...code.matchAll(/\{'(\w)', \{(\{.*?\})\}\}/gs)].flatMap(([, page, places]) =>
    [...places.matchAll(/'(\w)', \d+, (\d+), (\d+)/g)].map(([, letter, x, y]) => `${page}_${letter} at ${x}, ${y}`))
  const drawn = Object.entries(pages).flatMap(([page, tell]) =>
    Object.entries(tell().stickers).map(([letter, [x, y]]) => `${page}_${letter} at ${x}, ${y}`))
  assert.deepEqual(drawn.sort(), inGame.sort())
})
