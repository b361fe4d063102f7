import assert from 'node:assert/strict'
import { readdirSync } from 'node:fs'
import test from 'node:test'
import menu from './app/menu.mjs'

test('the menu shows the tile of every game\'s recipe at the game\'s place', async () => {
  const files = menu.files(Object.assign((korean, english) => english, { toString: () => 'en' }))
  for (const theme of ['mirel', 'bexa'])
    for (const file of readdirSync(new URL(`games/${theme}`, import.meta.url)).filter(name => /^[^.]+\.mjs$/.test(name)))
      for (const { game, tile } of [(await import(`./games/${theme}/${file}`)).default].flat()) {
        const shown = files[`plist/${theme}/en/game/game_category.plist`].frames[`game${game.join('_')}.png`]
        assert.ok(tile && shown.svg.includes(tile), `${file} needs a tile, and a line in app/menu.games.mjs`)
      }
})
