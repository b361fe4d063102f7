// The chase through the canyon: a monster has made off with a sack of coins, and the sack has a hole.
import {
  again, bead, block, bounds, box, cloud, courseHills, courseSegment, disc, down, each, effect, egg, fence, glow, gold, looking, move,
  named, onWheels, oval, picture, pivoted, place, posed, rock, rod, rounded, rows, several, shade, shapeFile, sheet, skeleton, sky, slab,
  solid, spares, spin, standing, star, stroke, sun, sunRays, sway, thing, together, voice, wayside, white, withPart,
} from '../../../kit.mjs'
import { canyon, goldCart, goldSign, heavens, lookouts } from './chase.canyon.mjs'
import { barrel, cactus, confetti, dirt, strawBale, truckFrame } from './truck.arena.mjs'
import { beckoning, dust, inviting, monster, truck, truckMeasures, truckMoves, truckPortrait } from './truck.art.mjs'

const { idle, drive, race, dizzy, cheer, sorry } = truckMoves
const level = 160, size = 1.3, blue = '#4f8ff2'

// ---- who drives -------------------------------------------------------------------------------------------------------------
const coin = (x, y, r) => solid(egg(x, y, r), '#ffb92e') + disc(x, y, r * 0.74, down('#fff08a', gold)) + star(x, y, r * 0.44, '#f29a1c')
const sack = solid('M-26 -84Q-66 -50 -56 -12Q-50 4 0 4T56 -12Q66 -50 26 -84L36 -102Q0 -110 -36 -102Z', '#e8c48e') +
  rod('M-27 -82H27', '#f7554a', 8) +
  coin(0, -40, 22) + oval(-46, -22, 7, 11, '#8a5636') + coin(-58, -16, 11)
const rider = (does, moment) => place(posed(monster('blinky'), does, moment), 62, -240, { size: 0.54 })
const laden = withPart(truck('quesh', { hub: '#5fd9ac' }), 'sack',
  { at: [-76, -180], under: 'side', shows: place(sack, -76, -176, { size: 1.1 }) })
const thief = withPart(laden, 'rider', { at: [62, -240], under: 'hat',
  shows: { glad: rider('wave', 0.3), laughing: rider('cheer', 0), sorry: rider('sad', 0) } })
const riding = look => ({ rider: { look: [look], turn: sway(-4) }, sack: { turn: sway(4) } })
const repenting = together(sorry, riding('sorry'))
const chasers = [['a', truck('hozu')], ['b', truck('wemi', { hub: gold })]]

// The run sets both trucks half the thief's height above 43; the wheels have to be on the road then.
const middle = (-bounds(posed(thief, drive)).top * size / 2 + 43 - level) / size
// The child's truck starts at the very edge of the screen: with its origin far back, all of it is seen.
const aside = -86
const wheels = onWheels(...truckMeasures.axles.map(x => [(x - aside) * size, (truckMeasures.tyre - middle) * size, truckMeasures.tyre * size]))
const flashing = { siren: { look: ['left', 'right', 'left'] } }

// ---- the canyon -------------------------------------------------------------------------------------------------------------
const paints = { level, road: '#e0a068', kerb: '#fff0d0', grass: '#f5cd88' }
const props = [(x, y) => cactus(x, y, 2), lookouts, (x, y) => barrel(x - 40, y, 1.6, '#ff8f9c') +
  barrel(x + 40, y + 6, 1.4, '#7fc0ff'), goldSign, (x, y) => rock(x, y, 3, '#e8a888') +
  cactus(x + 90, y + 4, 1.3), goldCart, (x, y) => fence(x - 90, y + 6, 5, 1.8, '#e3b98a'), (x, y) => strawBale(x, y, 1.7)]
const tiles = courseHills.flatMap((hills, n) => courseSegment({
  ...paints, hills: hills.map(([at, half, height]) => [at, half, height * 0.6]),
  beside: [300, 700, 1250, 1620, 2250, 2760].map((x, i) => [x + n * 25, props[(i + n * 2) % props.length]]),
}).map((tile, i) => [`land_${'bcde'[n]}_${i + 1}`, tile]))
const lands = [...tiles, ['land_a', courseSegment({ ...paints, count: 1, beside: [[760, props[0]]] })[0]]]

// Its origin is 239 points up. The bars come down from under the roof, and end a tenth larger than they are drawn.
const jail = solid(slab(-270, -450, 270, 96, 20), '#fff0d0', several(18,
  i => box(i % 3 * 180 - 250 + Math.floor(i / 3) % 2 * 60, Math.floor(i / 3) * 84 - 410,
    96, 36, 12, '#fbe0b0'))) + block(-300, 64, 600, 44, 16, '#9db4e0') + each([-276, 276], x => rod(`M${x} -440V60`, blue, 40)) +
  solid(rounded(34, [-330, -424], [-270, -520], [270, -520], [330, -424]), blue) + bead(0, -512, 62, white) + star(0, -510, 42, gold)
const bars = each([-210, -114, -18, 132, 214], x => rod(`M${x} 8V452`, '#7fa8f0', 12)) + rod('M-226 448H226M-226 360H226', '#7fa8f0', 15) +
  rod('M-16 388v-12a16 16 0 0 1 32 0v12', spares.iron, 8) + solid(slab(-30, 384, 30, 432, 12), gold, disc(0, 406, 7, shade(gold, 0.9)))

const badge = bead(0, 0, 46, white) + coin(0, 0, 38)
const alarm = solid('M0 -150L14 -186A52 46 0 1 1 40 -190Z', white) + stroke('M22 -258v30M22 -208v1', '#f7554a', 14)

const outdoors = sky(1024, 400, heavens) + sun(900, 90) + cloud(640, 60, 0.7) + place(canyon, -440, 44) +
  dirt(1024, 614, 400, '#ecb47c') + block(-10, 392, 1044, 14, 0, '#fff0d0') + cactus(28, 606, 1.3) + rock(96, 612, 1.8, '#e8a888') +
  place(lookouts(0, 0), 992, 612, { size: 0.5 })

export default {
  game: [5, 1],
  tile: truckPortrait(chasers[0][1], 54, 54, 98, drive) + coin(24, 24, 13),
  files: lang => ({
    ...truckFrame({
      title: lang('동전 도둑을 잡아라!', 'Catch the coin thief!'),
      opText: lang('장난꾸러기 몬스터가 동전을 가져갔어요. 어서 쫓아가요!', 'A cheeky monster took all the coins. After him!'),
      edText: lang('동전을 모두 찾았어요! 몬스터도 미안하대요.', 'All the coins are back, and the monster says sorry!'),
      play: { melody: '5 3 5 3 5 6 5 - | 4 2 4 2 4 5 4 - | 3 1 3 5 1^ - 6 - | 5 - 2 - | 5 3 5 3 5 6 1^ - | 6 4 6 4 6 7 1^ - | 5 6 5 4 3 - 2 - | 1 - - .',
        chords: '1 | 2 | 1 | 5 | 1 | 4 | 5 | 1' },
    }),
    'op.jpg': picture(1024, 614, outdoors, standing(chasers[0][1], 240, 490, 1.05, together(race, looking('open', 'open'))),
      standing(thief, 790, 490, 1.1, together(drive, looking('wink', 'yum'))), dust(610, 492, 1.1),
      rows([[590, 250], [520, 216], [460, 270]], (x, y) => coin(x, y, 25))),
    'ed.jpg': picture(1024, 614, outdoors, standing(chasers[0][1], 190, 456, 1, cheer, 0.1), place(sack, 430, 448, { size: 1.4 }),
      standing(monster('blinky'), 610, 450, 0.9, 'wave'), place(standing(chasers[1][1], 0, 0, 1, cheer, 0.1), 860, 456, { flip: true }),
      confetti(1024, 300, 36)),
    'source/png/run_back_up_1.jpg': picture(1024, 614, sky(1024, 614, ['#3f9df0', heavens[0]])),
    'source/png/run_back_dw_1.jpg': picture(1024, 614, sky(1024, 614, [...heavens, heavens[2]])),
    'source/png/run_back3_1.png': picture(2048, 520, canyon),
    ...named(lands, ([name, tile]) => [`source/png/${name}.png`, tile.picture]),
    'source/ground.plist': shapeFile(named(lands, ([name, tile]) => [name, tile.shape])),
    'source/car1.plist': shapeFile({ car_a_full: wheels }),
    'source/monsterTruck_2_source.plist': sheet({
      ...named([1, 2, 3], n => [`run_cloud_${n}.png`, pivoted(cloud(0, 0, 1.1 + n * 0.3))]),
      'item_c.png': pivoted(coin(0, 0, 40)), 'item_d.png': pivoted(wayside.oilCan), 'gage_1.png': pivoted(badge, { size: [124, 110] }),
      'friend_2_aggro.png': pivoted(place(alarm, 220, 40)), 'jail_1.png': pivoted(jail), 'jail_2.png': pivoted(bars, { anchor: [0.5, 1] }),
    }),
    ...named(chasers, ([letter, figure]) => [`json/car_${letter}.json`,
      skeleton(inviting(figure), [together(idle, beckoning), together(drive, flashing), dizzy, together(race, flashing)], { size, middle, aside })]),
    // At the end the run lifts each a little, by 15, 20 and 10 points.
    ...named(chasers, ([letter, figure], i) => [`json/car_${letter}1.json`,
      skeleton(figure, { 2: cheer }, { size, middle: middle + (15 + 5 * i) / size, aside })]),
    'json/car_c.json': skeleton(thief, [together(drive, looking('open', 'yum'), riding('glad')),
      together(drive, looking('wide', 'o'), riding('sorry')),
      together(drive, looking('happy', 'gape'), riding('laughing'))], { size, middle }),
    'json/car_c1.json': skeleton(thief, { 2: repenting }, { size, middle: middle + 10 / size }),
    'json/gage_a.json': skeleton(withPart(thing({ badge }), 'rays',
      { on: 'all', under: 'badge', shows: disc(0, 0, 76, glow('#fff6c4')) + sunRays(44) }),
      [move(1.2, { rays: spin(1 / 6), body: { size: again(2, 1, 1.1) } })]),
    'json/item_a.json': wayside.bomb(26), 'json/sun_a.json': wayside.sun(),
    'json/bird_a.json': wayside.bird('#ff9fc2'), 'json/bird_b.json': wayside.bird('#8fdcc8'),

    'narr_1.mp3': voice(lang('화면을 누르면 점프해요! 동전을 모으면서 쫓아가요!', 'Tap to jump! Catch the coins, and chase the monster!')),
    'snd_car_start_0.mp3': voice(lang('거기 서!', 'Stop!'), 'hozu'), 'snd_car_start_1.mp3': voice(lang('기다려!', 'Wait!'), 'wemi'),
    'snd_get_0.mp3': voice(lang('전속력으로!', 'Full speed!'), 'hozu'), 'snd_get_1.mp3': voice(lang('힘이 난다!', 'Here I go!'), 'wemi'),
    'snd_hozu.mp3': voice(lang('잡았다!', 'Got you!'), 'hozu'), 'snd_wemi.mp3': voice(lang('잡았다!', 'Got you!'), 'wemi'),
    'snd_enemy_0.mp3': voice(lang('나 잡아 봐라!', 'Catch me if you can!'), 'quesh'),
    'snd_enemy_laugh.mp3': voice(lang('하하하!', 'Ha ha ha!'), 'quesh'),
    'snd_enemy_sad.mp3': effect('wrong'), 's2_aggro.mp3': effect('monster'),
    'snd_red.mp3': effect('police-car', { loop: true, loud: -30 }),
    'rungame/snd_good.mp3': effect('sparkle'), 'source/snd_good.mp3': effect('fanfare'),
  }),
}
