// Friends with a large head on a rounded body, put together from a kind of animal and an outfit.
// They stand at the origin, about 230 points tall, and look at the child.
import { animals } from './animals.mjs'
import { extras, friends } from './cast.mjs'
import { blob, cheeks, cream, dream, eachLook, egg, eyes, gleam, mouths, plump, shade, slab } from './features.mjs'
import { grown, withFace } from './figure.mjs'
import { outfits, rim } from './outfits.mjs'
import { bounds } from '../formats/render.mjs'
import { disc, lighter, oval, place, shape, stroke } from '../drawing/shapes.mjs'

export { eyes, mouths }
const friendNames = Object.keys({ ...friends, ...extras })

/** The outline of a body between two heights, with hems that sag as they do round a tummy. */
const bandOf = ({ girth, boxy }) => (from, to) => {
  const [top, belt, bottom] = [-120, -54, -20], fullness = boxy ? 0.42 : 0.8
  const angle = y => Math.asin((y - belt) / (y < belt ? belt - top : bottom - belt))
  const side = Array.from({ length: 25 }, (_, i) => {
    const a = angle(from) + (angle(to) - angle(from)) * i / 24
    return [girth * Math.abs(Math.cos(a)) ** fullness, belt + Math.sin(a) * (a < 0 ? belt - top : bottom - belt)].map(n => +n.toFixed(1))
  })
  const left = side.map(([x, y]) => [-x, y]).reverse()
  return `M${side.join('L')}Q0 ${to + (to < bottom ? 9 : 0)} ${left.join('L')}Q0 ${from + 9} ${side[0]}Z`
}

function arm({ fur, limbs = fur, paws, wings, sleeves, longSleeves }) {
  const edged = (outline, colour) => stroke(outline, shade(colour, 0.6), 2.6) + plump(outline, colour, 2)
  // It grows from the shoulder: no line parts them.
  const shoulder = (r, colour) => disc(0, 1, r, lighter(colour, 0.1))
  if (wings) return plump(blob(14, -10, 60, { belt: 14, low: 0.35 }), limbs, 2) + shoulder(12, limbs)
  return edged(blob(13, -10, 58, { belt: 42, up: 0.62, low: 0.58 }), limbs) +
    (paws ? edged(egg(0, 46, 13), paws) : oval(0, 47, 6.5, 6, lighter(limbs, 0.55))) +
    (sleeves ? edged(slab(-13.5, -12, 13.5, longSleeves ? 36 : 19, 14, 4), sleeves) + shoulder(15, sleeves) : shoulder(12, limbs))
}

function leg({ fur, limbs = fur, paws = limbs, feet = paws, shoes = feet, trousers = limbs }, s, sits) {
  if (sits) return plump(egg(s * 27, -23, 19, 21), shoes) + oval(s * 27, -21, 10, 11, lighter(shoes, 0.45))
  return shape(slab(s * 20 - 13, -44, s * 20 + 13, -8, 8), shade(trousers, 0.3)) +
    plump(blob(19, -21, -2, { x: s * 23, belt: -8, low: 0.85 }), shoes, 2) + gleam(s * 23 - 6, -15, 4.5, -14)
}

function head({ fur, head: outline, behind = '', marks = '', gleam: [x, y, r] = [-36, -198, 10] }) {
  return behind + plump(outline, fur) + marks + gleam(x, y, r)
}

// Snout and cheeks go with the mouth, so that cheeks can fill when it chews.
function muzzles({ snout = '', teeth, ink, lips = mouth => mouth, cheeks: [dx, y, r = 10, colour] = [48, -145], mouth = {} }) {
  const looks = mouths(mouth.y ?? -141, mouth.size ?? 1, { ...mouth, teeth, colour: ink })
  return eachLook(looks, (drawing, look) => snout + cheeks(dx, y, look === 'eat' ? r * 1.4 : r, colour) + lips(drawing, look))
}

/** A hat tips about the middle of its lower edge. */
function seat(hat = '') {
  const { left, right, bottom } = bounds(hat)
  return [(left + right) / 2, bottom]
}

function assemble(look, sits) {
  const { fur, girth, light = lighter(fur, 0.7), ear: [earX, earY, earTurn, ear] = [40, -200], leftEar = ear } = look
  const shoulder = Math.round(girth * 0.62 + 10)
  const part = (name, drawing, bone = name) => ({ name, bone, looks: drawing ? { plain: drawing } : {} })
  const pair = (name, draw) => [part(`${name}L`, draw(-1)), part(`${name}R`, draw(1))]
  const legs = pair('leg', s => leg({ ...look, paws: look.boots }, s, sits))
  const body = plump(bandOf(look)(-120, -20), fur) + oval(0, -58, girth * 0.62, 31, light) + (look.body ?? '')
  return {
    bones: {
      all: [0, 0], hips: [0, 0, 'all'], body: [0, -30, 'hips'], legL: [-20, -38, 'hips'], legR: [20, -38, 'hips'],
      tail: [34, -40, 'body'], cape: [0, -112, 'body'], armL: [-shoulder, -94, 'body'], armR: [shoulder, -94, 'body'],
      head: [0, -112, 'body'], face: [0, -150, 'head'], hat: [...seat(look.hat), 'head'], earL: [-earX, earY, 'head'], earR: [earX, earY, 'head'],
      dream: [74, -196, 'all'],
    },
    slots: [
      part('cape', look.cape), part('tail', look.tail), ...(sits ? [] : legs), part('body', body), part('clothes', look.clothes, 'body'),
      ...(sits ? legs : []),
      ...pair('ear', s => ear && place(s < 0 ? leftEar : ear, s * earX, earY, { turn: s * earTurn, flip: s < 0 })),
      part('head', head(look)),
      { name: 'mouth', bone: 'face', looks: muzzles(look) },
      { name: 'eyes', bone: 'face', looks: eyes(look.eyes ?? [26, -168], 1.08, { style: look.style, colour: look.ink }) },
      part('hat', look.hat),
      ...pair('arm', s => place(arm(look), s * shoulder, -94, { turn: s * -30 })),
      { name: 'dream', bone: 'dream', looks: { none: '', moon: dream(74, -196) } },
    ],
    mouth: [0, (look.mouth?.y ?? -141) + 6], shadow: girth + 16, reach: 320, earsHang: look.earsHang,
  }
}

function lookOf(name, isBare = false, [fur, light] = [(friends[name] ?? extras[name])?.colour]) {
  const one = friends[name] ?? extras[name]
  if (!one) throw new Error(`No friend is called ${name}: there are ${friendNames.join(', ')}`)
  const animal = animals[one.is ?? name](fur, light)
  return { fur, style: one.eyes, size: one.size, boots: animal.paws, ...animal,
    ...!isBare && outfits[one.wears]?.({ band: bandOf(animal) }) }
}

/**
 * A friend by name, or a plain animal by its kind; `wears` are drawings on the "head" or the "body", `over` is an outfit, or some of one,
 * over its own, `sits` shows it on a chair, `isBare` without its outfit, `eyes` with "lashes", "brows" or "glasses".
 */
export function friend(name, { wears = {}, over, sits = false, isBare = false, eyes } = {}) {
  const look = { ...lookOf(name, isBare), ...over }
  return grown(assemble({ ...look, style: eyes ?? look.style, hat: wears.head ?? look.hat, clothes: wears.body }, sits), look.size)
}

/** In a brown one, with its round ears, a brown child would look like a monkey. */
export const bearCostume = '#86bdf0'

// Where a costume leaves room for the child's face, and how wide it is.
export const [faceHeight, faceWidth] = [164, 110]

/**
 * The child in the costume of an animal: a hood around the child's own face, which a photo can replace in the slot "face0".
 * It covers the hands, too: so a face of any colour goes with it.
 */
export function child(costume, face, { slot = 'face0', sits = false } = {}) {
  if (costume === 'monkey') throw new Error('No child is dressed up as a monkey: many have been called one to hurt them')
  const look = lookOf(costume, false, costume === 'bear' ? [bearCostume, cream] : undefined), { fur, light = lighter(fur, 0.7) } = look
  const hood = { head: blob(72, -235, -100, { belt: -162, low: 0.62 }), behind: '', marks: '', gleam: [-52, -207, 6], ...look.hood }
  const ear = look.ear && [look.ear[0] + 4, look.ear[1] - 10, ...look.ear.slice(2)]
  const wearer = assemble({ ...look, ...hood, ear, girth: 44, paws: undefined, hat: rim(-faceHeight, faceWidth / 2, light),
    body: stroke('M-18 -72Q0 -66 18 -72M-22 -57Q0 -50 22 -57M-18 -42Q0 -36 18 -42', shade(light, 0.4), 2.6) }, sits)
  const slots = wearer.slots.filter(s => s.bone !== 'face').map(s => s.name === 'hat' ? { ...s, bone: 'head' } : s)
  return withFace({ ...wearer, slots }, slot, { at: [0, -faceHeight], width: faceWidth, on: 'head', under: 'hat', face })
}

/**
 * The child in an outfit, written as those of outfits.mjs are; what it has `behind` is on the head, behind the face.
 * With long sleeves, and gloves like the shoes, a face of any colour goes with it, too.
 */
export function childIn(outfit, face) {
  const look = { girth: 42, head: egg(0, -faceHeight - 2, 52), gleam: [0, -faceHeight, 1] }, worn = outfit({ band: bandOf(look) })
  const wearer = assemble({ ...look, fur: worn.sleeves, longSleeves: true, paws: worn.shoes, ...worn })
  const slots = wearer.slots.filter(s => s.bone !== 'face')
  return withFace({ ...wearer, slots }, 'face0', { at: [0, -faceHeight], width: faceWidth, on: 'head', under: 'hat', face })
}

/** For "opVal" and "edVal": the child's own face, in one of its moods (1 is happy), on a child who stands still in the title picture. */
export const faceOf = (x, y, size, mood = 1) => [x, Math.round(y - faceHeight * size), Math.round(faceWidth * size), 0, mood]
