// Stagecraft that several stories use: scenes that scroll without end, figures that fly, ride or change, and a few drawings.
import {
  across, alive, around, ball, both, bounds, disc, down, each, eachLook, egg, glow, gold, lighter, place, puffs, recoloured, rod, rounded, rows,
  shade, shadow, shape, silhouette, solid, star, stroke, sunBall, sunRays, sway, together, twinkle, white, withPart,
} from '../kit.mjs'
import { becomes } from './manuscript.mjs'

function piecesOf(drawing) {
  const pieces = []
  let depth = 0, start = 0
  for (const { 0: tag, index } of drawing.matchAll(/<[^!>]*>/g)) {
    depth += tag.startsWith('</') ? -1 : tag.endsWith('/>') ? 0 : 1
    if (!depth) pieces.push(drawing.slice(start, start = index + tag.length))
  }
  return pieces
}

/**
 * For a scene that scrolls without end and repeats after so many points, across or down: what one edge cuts off comes in at the
 * other. Nothing else is drawn twice, since the renderer gives up on what lies far outside a small picture.
 */
export const comingRound = (drawing, dx, dy = 0) => each(piecesOf(drawing), piece => {
  const { left, top, right, bottom } = bounds(piece), [from, to] = dx ? [left, right] : [top, bottom]
  return piece + (from < 0 ? place(piece, dx, dy) : '') + (to > dx + dy ? place(piece, -dx, -dy) : '')
})

/** Somebody who stands at the foot of a picture two screens tall, and comes into view as it `pans`. */
export const atTheFoot = ([x, y], seconds) => ({ at: [x, y], comes: { from: [x, y + 614], seconds, delay: 0, moving: 'stand' } })

/** With one more part, drawn where it belongs on the figure. Of several looks it shows the first, until a move is `showing` another. */
export const dressed = (figure, part, shows, where) => ({ ...withPart(figure, part, { on: 'head', shows, ...where }), reach: 400 })
export const showing = (part, look, does) => together(does, { [part]: { look: [look] } })
export const caped = (figure, shows) => dressed(figure, 'cloak', shows, { at: [0, -112], on: 'cape', under: 'tail' })
export const cloak = colour => solid('M-36 -118H36Q84 -84 104 -14Q70 -2 52 -16Q26 0 0 -14Q-26 0 -52 -16Q-70 -2 -104 -14Q-84 -84 -36 -118Z', colour)

/** A move in the air or in the water. */
export const afloat = (does = 'stand', turn = 0) => together(does, { all: { lift: sway(-7), turn: sway(turn - 2, turn + 2) } })

/** The child as a captain, in cape and badge; as it is `before`; and the answer by which it `changes`, face and all. */
function captaincy(me, cape, badge, isColoured = true) {
  const wearing = looks => dressed(caped(me, looks(cape)), 'badge', looks(badge), { on: 'body' })
  const inCape = does => showing('badge', 'worn', showing('cloak', 'worn', does))
  return { captain: wearing(worn => worn), before: wearing(worn => ({ none: '', worn })),
    changes: becomes({ ...inCape('cheer'), ...isColoured && { says: [[0.3, 'face_change', 1]] } }, inCape('wave')) }
}

const royalBlue = '#3f7ff5'
/** Captain Blue's cape, on a line or a pole, until the child is dressed in it. */
export const blueCape = cloak(royalBlue)
export const captainBlue = me => captaincy(me, blueCape, disc(0, -66, 23, royalBlue, { line: white, width: 3 }) + star(0, -66, 14, gold))

/** Captain Yellow's badge, and what is on it. Only the cape is yellow: a yellow face would mock a child from East Asia. */
export const bolt = solid(rounded(4, [-6, -62], [36, -62], [14, -14], [40, -14], [-22, 66], [-6, 10], [-36, 10]), '#ffd83e')
export const lightningBadge = disc(0, 0, 60, ball('#6fdcd0', '#22a8b0'), { line: gold, width: 7 }) + place(bolt, 0, 0, { size: 0.72 })
export const captainYellow = me => captaincy(me, cloak('#ffc829'), place(lightningBadge, 0, -64, { size: 0.4 }), false)

export const glitter = (r, colour = '#fff3a8', count = 8) => around(count, i => twinkle(0, -r * (i % 2 ? 0.8 : 1), i % 2 ? 10 : 17, colour))
/** Light from a place, behind a great moment. Its beams are as uneven as through clouds: even ones would be the flag of Korea's occupation. */
export const burst = (x, y, colour, see = 0.2) => place(rows([[8, 90], [47, 190], [92, 70], [128, 150], [181, 100], [222, 200], [266, 80], [309, 150]],
  (turn, half) => place(shape(`M0 0L${-half} -1000H${half}Z`, colour, { see }), 0, 0, { turn })) + disc(0, 0, 300, glow(colour), { see: 0.6 }), x, y)
/** From its stalk upwards, 100 points long. */
export const greatLeaf = (x, y, size, turn, colour) => place(shape('M0 0C-42 -22 -36 -72 0 -100C36 -72 42 -22 0 0Z',
  across(lighter(colour, 0.12), shade(colour, 0.2))) + stroke('M0 -4V-82M0 -24l-16 -16M0 -24l16 -16M0 -48l-13 -14M0 -48l13 -14',
    lighter(colour, 0.3), 1.8), x, y, { size, turn })
export const puffCloud = (colour, more) => alive({ body: solid(puffs([[-84, -44, 44], [-36, -76, 54], [32, -82, 58], [88, -46, 46]]) +
  'M-84 -50H88V0H-84Z', colour), ...more }, { face: { at: [0, -58], size: 1.2 }, foot: [0, 0] })

const billows = [[-120, 20, 70], [-70, -60, 78], [10, -90, 86], [92, -50, 76], [124, 30, 66], [40, 40, 96], [-50, 50, 90]]
/** Steam or mist to pull aside, some 480 points wide; what is `within` shines through. */
export const vapour = (within = '') => rows(billows, (x, y, r) => disc(x * 1.1, y * 1.1, r * 1.5, glow('#ffffff'))) +
  shape(puffs(billows), down('#ffffff', '#e6ecff'), { see: 0.85 }) + within + rows([[-90, 10], [-20, -84], [76, -40], [20, 80]], (x, y) =>
    stroke(`M${x - 34} ${y + 6}a30 30 0 1 1 42 22a18 18 0 0 1 -12 -30`, '#ffffff', 9))

const brightness = colour => Buffer.from(colour.slice(1), 'hex').reduce((sum, value) => sum + value, 0)
/** For the shadow of a mouse: one with two great round ears is somebody else's. */
export const smallEared = figure => ({ ...figure, slots: figure.slots.map(slot => /^ear/.test(slot.name)
  ? { ...slot, looks: eachLook(slot.looks, ear => place(ear, ...figure.bones[slot.name].slice(0, 2).map(at => at * 0.48), { size: 0.52 })) } : slot) })
/** A friend or the child seen from behind, by the colour of its fur: without a face, and with the tail before its clothes. */
export function fromBehind(figure, fur) {
  const tail = figure.slots.find(slot => slot.name === 'tail'), isChild = figure.slots.some(slot => slot.square)
  const plain = colour => brightness(colour) > brightness(fur) + 180 ? fur : colour
  const slots = figure.slots.filter(slot => slot !== tail && !slot.square && !['mouth', 'eyes', isChild && 'hat'].includes(slot.name))
    .map(slot => /^(ear|head$)/.test(slot.name) ? { ...slot, looks: eachLook(slot.looks, look =>
      slot.name === 'head' ? recoloured(look, plain) : silhouette(look, shade(fur, 0.12))) } : slot)
  const at = slots.findIndex(slot => slot.name === 'clothes') + 1
  return { ...figure, slots: [...slots.slice(0, at), tail, ...slots.slice(at)] }
}

/** The sun, with a face. Its rays may turn. */
export const sunshine = alive({ rays: [disc(0, 0, 120, glow('#fff6c4')) + sunRays(60), 0, 0], body: sunBall(60) },
  { face: { at: [0, -8] }, foot: [0, 0] })
export const pumpkin = (x, y, size = 1, colour = '#ff9a3c') => place(shadow(0, 0, 70) + rod('M0 -92q0 -20 14 -26', '#6cae4e', 12) +
  both(s => solid(egg(s * 36, -48, 40, 46), colour)) + solid(egg(0, -48, 36, 50), lighter(colour, 0.1)), x, y, { size })
