// The stage in which two tyres are changed.
import {
  around, bead, block, disc, effect, egg, glow, gold, pivoted, place, rod, shade, shadow, shape, slab, solid, spares, stroke, tinted, white,
  without,
} from '../../../kit.mjs'
import { fleet } from '../../../kit/cast/fleet.mjs'
import { bench, glints, onBench, stage } from './repair.stages.mjs'

const { chrome, iron, red, tyre } = spares

/** A thick arrow along a `way`, whose head is at [x, y] and turned so far from the right. */
export const swoosh = (way, [x, y], turn, colour = '#ff7a45') => {
  const head = (fill, width) => place(shape('M0 -19L30 0L0 19Z', fill, { line: fill, width }), x, y, { turn })
  return stroke(way, white, 26) + head(white, 17) + stroke(way, colour, 16) + head(colour, 7)
}

/** A vehicle of a `kind` without wheels and mudguards, and with `more` behind its cabin. */
export const wheelless = (figure, kind, colour, more) => {
  const bare = without(figure, 'wheelL', 'wheelR', 'underside')
  return { ...bare, slots: bare.slots.map(slot => slot.name === 'side' ? { ...slot, looks: { plain: more + fleet[kind](colour).side } } : slot) }
}

/** A mudguard over a hub at [x, y], for a tyre of radius `r`. */
export const mudguard = (x, y, r, colour) => solid(`M${x - r * 1.3} ${y}a${r * 1.3} ${r * 1.3} 0 0 1 ${r * 2.6} 0Z`, colour) +
  shape(`M${x - r * 1.08} ${y}a${r * 1.08} ${r * 1.08} 0 0 1 ${r * 2.16} 0Z`, shade(colour, 0.8))

/** A car jack that reaches from the ground up to `top`. */
export const jack = (x, top, ground) => {
  const middle = (top + ground) / 2
  return shadow(x, ground, 70) + rod(`M${x} ${top}l44 ${middle - top}L${x} ${ground - 12}l-44 ${middle - ground + 12}Z`, red, 13) +
    rod(`M${x - 52} ${middle}h104`, chrome, 8) + block(x - 46, ground - 16, 92, 18, 7, iron)
}

/** A tyre with a nail in it, patched in vain. */
export const flat = (r, turn) => place(tinted(tyre(r, gold), '#b39a8a'), 0, 0, { turn }) +
  place(stroke(`M${r * 0.6} -8l10 12l8 -12l9 10`, '#3a2f4a', 4) + rod(`M${-r * 0.8} 0h-30`, chrome, 7) +
    rod(`M${-r * 0.8 - 30} -10v20`, chrome, 7) +
    place(solid(slab(-28, -11, 28, 11, 10), '#ffd9b0') + disc(0, 0, 6, '#f0a878'), 0, r * 0.74), 0, 0, { turn })

/**
 * `names` are the frames of the game's table. `r` is a tyre's radius, and `hub` its colour. `arrow` leads from the tray to the left hub,
 * and the hint to turn has its place `below` a hub.
 */
export function changingTyres({ names: { tray, spare, tyre: mounted, hubMark, turnHint }, r, hub, arrow, below, ...rest }) {
  const ring = r + 24, on = angle => [ring * Math.cos(angle * Math.PI / 180), ring * Math.sin(angle * Math.PI / 180)]
  return stage(rest, {
    frames: {
      '3_a_1.png': pivoted(flat(r + 4, 30)), '3_a_2.png': pivoted(flat(r + 4, 160)),
      [`${tray}.png`]: bench, [`${spare}.png`]: onBench(tyre(r, hub)), [`${mounted}.png`]: pivoted(tyre(r, hub)),
      [`${hubMark}.png`]: pivoted(disc(0, 0, r, white, { see: 0.55 }) + around(14, stroke(`M-8 ${-r}h16`, white, 7)) +
        solid(egg(0, 0, r * 0.5), chrome) +
        around(5, bead(0, -r * 0.32, 6, gold)) + disc(0, 0, 10, shade(chrome, 0.7))),
      [`${turnHint}.png`]: pivoted(place(swoosh(`M${on(160)}A${ring} ${ring} 0 0 0 ${on(36)}`, on(36), -56), 0, -below)),
      'arrow.png': pivoted(arrow),
      '3_c_5.png': pivoted(disc(0, 0, 80, glow(white)) + glints([-44, -40, 26], [50, 30, 18])),
      '3_c_6.png': pivoted(disc(0, 0, 80, glow(white)) + glints([44, -44, 20], [-40, 40, 28])),
    },
    files: {
      'snd_tire1.mp3': effect(({ scene, gust, known }) => scene([0, gust(2600, 900, 0.5), 0.6], [0.4, known('bump')])),
      'snd_tire2.mp3': effect('boing'), 'snd_tire3.mp3': effect('drill', { seconds: 1 }),
    },
  })
}

/** What the narrator says there; `what` is wrong with the tyres comes first. */
export const tyreTalk = (lang, what) => [what,
  lang('새 바퀴를 끌어다 끼워 주세요!', 'Drag the new tyres into place!'),
  lang('화살표를 따라 바퀴를 빙글빙글 돌려요!', 'Follow the arrow, and turn each tyre round and round!')]
