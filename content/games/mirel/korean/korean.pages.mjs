// A story's page, put together from its place, its staging and its words.
import {
  board, filesOf, friend, holding, inkColour, move, once, picture, place, placeCalled, posed, shadow, skeleton, thing, withPart, words,
} from '../../../kit.mjs'
import { taught } from './korean.games.mjs'

/** A word's label looks like a button, so it says the word, too. */
export const labelOf = word => `${word.name}-label`

/** The hero with the words that are held or worn. */
const dressed = (hero, things) => things.reduce((figure, { word, on, y, extent, turn, lift = 10 }) => on === 'hand'
  ? holding(figure, place(word.drawn(0, 0, extent), extent * 0.28, -lift, { turn }))
  : withPart(figure, 'worn', { on, shows: word.drawn(0, y, extent) }), hero)

function actorOfFriend([name, x, feet, size, { does, flip, sits, isBare, over, carries, wears, hangs, z = 4 } = {}], page, onHero) {
  let figure = dressed(friend(name, { sits, isBare, over }), onHero)
  if (carries) figure = holding(figure, carries)
  if (wears) figure = withPart(figure, 'worn', { on: 'head', shows: wears })
  const reach = onHero.some(thing => thing.on === 'hand' && thing.extent >= 90) ? 175 : wears ? 150 : 130   // so that all of a large thing answers
  return {
    name: onHero[0]?.word.name ?? name,   // a tap says the word
    x, y: feet - 120 * size, z, range: reach * size, shadow: hangs ? '' : shadow(x, feet - 2, 62 * size),
    still: place(posed(figure), x, feet, { size, flip }),
    moving: skeleton(figure, [does ?? page.does, once('cheer')], { size, middle: 120, flip }),
  }
}

function actorOfWord({ word, x, foot, extent, hangs, z = 2, ...manner }) {
  const y = foot - word.heightIn(extent, extent) / 2, shown = word.turned(manner.turn)
  return {
    name: word.name, x, y, z, range: Math.max(60, extent / 2), shadow: hangs || word.flies ? '' : shadow(x, foot - 2, extent * 0.36),
    still: place(shown.drawn(0, 0, extent), x, y, { flip: manner.flip }),
    moving: shown.moving(extent, extent, undefined, manner),
  }
}

function staged(page) {
  const { set: [behind, before], friends, things: placed } = page.staging
  const things = placed.map((thing, n) => {
    const [x, foot, extent, more] = Array.isArray(thing) ? thing : [, , thing.extent, thing]
    return { word: page.words[n], x, foot, extent, tag: [x, foot + 24], ...more }
  })
  const actors = [...things.filter(({ on }) => !on).map(actorOfWord),
    ...friends.map((who, i) => actorOfFriend(who, page, i ? [] : things.filter(({ on }) => on)))]
  return { things, actors, before, back: placeCalled(page.place) + behind + actors.map(actor => actor.shadow).join('') }
}

export function stillOf(page) {
  const { back, actors, before = '' } = staged(page)
  return back + actors.sort((a, b) => a.z - b.z).map(actor => actor.still).join('') + before
}

export function pageFiles(page, text, colour) {
  const { back, before, things, actors } = staged(page)
  const labels = things.map(({ word, tag: [x, below] }) => {
    const wide = 30 + word.korean.length * 26, y = Math.min(below, 468)   // clear of the text
    const drawing = place(board(wide, 44, colour, { round: 18, rim: 4 }), -wide / 2, -22) + words(word.korean, 0, -3, 28, inkColour)
    return { name: labelOf(word), x, y, z: 6, range: Math.max(36, wide / 2),
      moving: skeleton(thing({ drawing }), [1, 1.3].map(size => move(0.5, { all: { size: [1, size, 1] } }))) }
  })
  const answering = [...labels, ...actors.sort((a, b) => a.range - b.range)]   // the small ones first
  const data = [
    ...answering.map(({ name, x, y, z, range }) => ({ name, x, y, z, range })),
    ...before ? [{ name: 'before.png', x: 512, y: 307, z: 5, isSpr: 1 }] : [],
  ]
  return {
    'data.json': taught({ data, bg: 'bg.jpg', speed: 0, music: 1, narr: { text } }),
    'bg.jpg': picture(1024, 614, back),
    ...before && { 'before.png': picture(1024, 614, before) },
    ...filesOf(answering, ({ name, moving }) => ({ [`${name}.json`]: moving })),
  }
}
