// The run at the end of a workshop game.
import {
  bead, block, bounds, box, cloud, courseHills, courseSegment, down, effect, gold, named, onWheels, picture, pivoted, place, posed,
  recoloured, rod, shade, shapeFile, skeleton, sky, solid, spares, star, together, tune, voice, wayside, white,
} from '../../../kit.mjs'
import { chequeredFlag } from './truck.arena.mjs'
import { beckoning, inviting, truckMoves } from './truck.art.mjs'
import { wheelsOf } from './workshop.art.mjs'

const level = 84, size = 0.8

/** The middle wheel, where there is one, does as the hindmost. */
export const allWheels = does => does.wheelL ? { ...does, wheelM: does.wheelL } : does

const goldStar = r => star(0, 3, r, shade(gold, 0.5)) + star(0, 0, r, down('#ffe97f', '#ffb92e')) +
  star(-r * 0.2, -r * 0.2, r * 0.25, '#fff8d0')
// Its origin is 265 points up. The post stands beyond the road, and to the right of what is counted.
const goal = colour => rod('M196 138V-330', colour, 22) + bead(196, -348, 19, gold) + block(168, 126, 56, 22, 8, white) +
  solid('M188 -326Q140 -350 94 -326T0 -326V-214Q46 -190 94 -214T188 -214Z', white, spares.chequers(-8, -354, 7, 6, 28))

function ground({ props, paints, verge = {} }) {
  const lay = more => courseSegment({ ...paints, level, ...more })
    .map(tile => ({ ...tile, picture: recoloured(tile.picture, colour => verge[colour] ?? colour) }))
  const tiles = courseHills.flatMap((hills, n) =>
    lay({ hills, beside: [330, 700, 1180, 1500, 1900, 2380, 2780].map((x, i) => [x + n * 30, props[(i + n * 2) % props.length]]) })
      .map((tile, i) => [`6_land_${'bcde'[n]}_${i + 1}`, tile]))
  tiles.push(['6_land_a', lay({ count: 1, beside: [[170, props[0]], [400, props[1]]] })[0]])
  return {
    ...named(tiles, ([name, tile]) => [`source/6/png/${name}.png`, tile.picture]),
    'source/6/car1.plist': shapeFile(named(tiles, ([name, tile]) => [name, tile.shape])),
  }
}

/**
 * The `land` has three colours of `sky`, a `far` strip of 2048 x 400 that goes round, `props` beside the road, its `paints`, and other
 * colours for what grows on the `verge`. At the goal the game sets the truck's origin half its height above `finishY`.
 */
export function testRun(lang, { figure, who, hub, land, finishY, music }) {
  const { idle, drive, dizzy, cheer } = truckMoves, { axles, tyre } = wheelsOf(figure), [top, between, low] = land.sky
  const middle = -bounds(posed(figure)).top / 2 + (finishY - level) / size
  return {
    frames: {
      'item_c.png': pivoted(goldStar(32)), '6_a_1.png': pivoted(goldStar(28)),
      'item_d.png': pivoted(place(wayside.oilCan, 0, 0, { size: 0.7 })),
      ...named([1, 2, 3], n => [`6_cloud_${n}.png`, pivoted(cloud(0, 0, 1.1 + n * 0.3))]),
      '6_goal.png': pivoted(goal(hub)),
      '6_gage_1.png': pivoted(box(-214, -6, 404, 24, 12, white) + box(-209, -1, 394, 14, 7, down(hub, shade(hub, 0.2)))),
      '6_gage_2.png': pivoted(place(posed(figure), 0, 22, { size: 0.21 })), '6_gage_3.png': pivoted(chequeredFlag(-10, 24, 0.42)),
    },
    files: {
      ...ground(land),
      'source/6/png/6_back.jpg': picture(1024, 614, sky(1024, 614, [between, low, low]), cloud(240, 170, 0.7), cloud(600, 120, 0.45)),
      'source/6/png/6_back_2.jpg': picture(1024, 614, sky(1024, 614, [top, between])),
      'source/6/png/6_back_3.png': picture(2048, 400, land.far),
      'source/6/car.plist': shapeFile({ '6_b_full': onWheels(...[axles[0], axles.at(-1)].map(x =>
        [x * size, (tyre - middle) * size, tyre * size])) }),
      'json/6_b.json': skeleton(inviting(figure), [together(idle, beckoning), drive, dizzy].map(allWheels), { size, middle }),
      'json/6_c.json': skeleton(figure, { 2: cheer }, { size, middle }),
      'json/item_a.json': wayside.bomb(), 'json/item_b.json': wayside.spring(), 'json/sun_a.json': wayside.sun(),
      'json/bird_a.json': wayside.bird(land.birds[0]), 'json/bird_b.json': wayside.bird(land.birds[1]),
      'game_back_2.mp3': tune({ mood: 'driving', key: 'G', ...music }),
      'narr_5_1.mp3': voice(lang('화면을 톡 누르면 점프! 별을 모아요!', 'Off we go! Tap to jump, and catch the stars!')),
      'jump.mp3': effect('jump'), 'oil.mp3': voice(lang('힘이 난다!', 'So fast!'), who), 'hing.mp3': voice(lang('아이쿠!', 'Oh no!'), who),
      'high_jump.mp3': voice(lang('높이 난다!', 'Up I go!'), who),
    },
  }
}
