import assert from 'node:assert/strict'
import { test } from 'node:test'
import { ball, children, disc, face, friend } from './kit.mjs'
import tiles from './app/tiles.mjs'
import thumbnails from './packs/thumbnails.mjs'
import { popsUp, unseen } from './stories/manuscript.acting.mjs'
import { becomes, hero, story } from './stories/manuscript.mjs'
import { partsOf } from './stories/manuscript.page.mjs'

const english = (kr, en) => en
/** A story of one page: an apple goes to Dabu, and Gavi pops up beside him. */
const made = ({ lang = english, text = ['다부야, 먹어!', 'Eat it, Dabu!'], apple, dabu, gavi, ...page } = {}) => story({
  shelf: ['mirel', 9, 9], title: ['사과', 'Apple'], colour: '#ff7fa8', cover: { page: 1, at: [512, 307], width: 600 }, music: {},
  cast: { me: hero('dino'), dabu: friend('dabu'), gavi: friend('gavi'), apple: disc(0, -40, 40, '#f2503f') },
  roles: { me: ['나', 'Me'], dabu: ['다부', 'Dabu'] },
  pages: [{
    text, scene: '', ...page,
    who: {
      dabu: { at: [700, 480], tap: 'wave', says: ['냠냠!', 'Yum!'], ...dabu },
      gavi: { at: [850, 480], does: unseen, ...gavi },
      apple: { at: [300, 480], drag: { to: 'dabu', then: { dabu: becomes('eat', 'stand'), gavi: becomes(popsUp('cheer'), 'stand') }, ...apple } },
    },
  }],
}).files(lang)

test('a page that a child would stumble over is refused', () => {
  assert.ok(made())
  for (const [slip, complaint] of [
    [{ apple: { then: { gavi: popsUp('cheer') } } }, /page 1: apple is carried to dabu, who doesn't answer it/],
    [{ dabu: { says: undefined } }, /nobody hears how dabu answers a tap/],
    [{ dabu: { is: hero('dino'), tap: undefined } }, /dabu is the child, and silent/],
    [{ dabu: { says: undefined }, areas: [{ box: [600, 300, 200, 200], who: 'dabu', tap: 'wave' }] }, /nobody hears how dabu/],
    [{ gavi: { does: 'stand' } }, /gavi pops up, but has been there all along/],
    [{ text: ['다부야, 먹어!', 'Eat it!'] }, /only one of the two languages names Dabu/],
    [{ text: ['{name}의 사과야, 다부야!', "{name}'s apple, Dabu!"] }, /no name is recorded with "s" behind it/],
    [{ text: ['다부가 {name}네 집에 왔어요.', 'Dabu visits {name}.'], lang: korean => korean }, /no name is recorded with "네"/],
  ]) assert.throws(() => made(slip), complaint)
})

test('who waits to pop up casts no shadow yet', () => {
  const parts = partsOf({ who: { dabu: { at: [300, 480] }, gavi: { at: [700, 480], does: unseen } } }, { dabu: friend('dabu'), gavi: friend('gavi') })
  assert.deepEqual(parts.map(one => one.figure.slots.some(slot => slot.name === 'shadow')), [true, false])
})

test('who says something else later is heard before the drop, and is seen once', () => {
  const files = made({ gavi: { does: 'stand', later: { says: ['고마워!', 'Thank you!'] }, tap: 'hop', says: ['배고파!', "I'm hungry!"] },
    apple: { to: 'gavi', then: { gavi: becomes('eat', 'stand') } } })
  const page = Object.entries(files), read = name => page.find(([file]) => file.endsWith(name))[1]
  const { char, sprite } = read('story1_data.json'), [{ drag }] = Object.values(sprite), spoken = ({ effect }) => read(`${effect}.mp3`).text
  assert.equal(spoken(char[drag.removeData[0] - 1]), "I'm hungry!")
  assert.equal(spoken(char[drag.charData[0] - 1]), 'Thank you!')
  const { touch, drag: dragged } = read('story1_auto.json')
  assert.ok(touch[0] < dragged[0])
})

test('covers and tiles show all six children, each about as often', t => {
  const drawn = Object.fromEntries(Array.from({ length: 11 }, (_, i) => [`mirel/0/${i}`, i === 4 ? '' : face('happy')]))
  const [{ frames }] = Object.values(tiles[0].files(english, drawn))
  for (const [what, pictures] of Object.entries({ covers: Object.values(thumbnails[0].files(english)), tiles: Object.values(frames) })) {
    const shown = children.map(({ skin: [light, dark] }) => pictures.filter(({ svg }) => svg?.includes(ball(light, dark))).length)
    t.diagnostic(`${what}: ${shown.join(', ')}`)
    assert.ok(Math.min(...shown) > 0 && Math.max(...shown) - Math.min(...shown) <= 1, `${what}: ${shown}`)
  }
})
