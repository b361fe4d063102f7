// The bedtime song's dream: a night sky, all that drifts through it, and the moon.
import {
  alive, arms, box, cloud, cream, disc, each, effect, egg, filesOf, friend, glow, gold, icon, lighter, looking, moon, move, oval, picture,
  pivoted, place, several, sheet, skeleton, sky, solid, starOutline, stroke, sway, thing, together, twinkle, white, withPart,
} from '../../../kit.mjs'
import { inPyjamas } from './bedtime.home.mjs'
import { portrait } from './songs.pack.mjs'

const dreamers = ['sisel', 'gavi', 'mirel', 'fennic']

// Its own stars are only specks, so that those to catch stand out.
export const nightSky = w => sky(w, 614, ['#26276a', '#45439c', '#8a74c4']) +
  several(w / 16, i => twinkle(20 + i * 397 % (w - 40), 16 + i * 151 % 500, 2.5 + i % 4, '#cfd0ff')) +
  several(w / 512, i => cloud(256 + i * 512, 150 + i * 130 % 220, 1.1, '#524eaa')) +
  several(w / 256 + 1, i => cloud(i * 256, 620, 1.9, '#9a8ad6'))

const plumpStar = (r, colour, ...marks) => solid(starOutline(0, 0, r), colour, ...marks)
const smile = size => place(each([-9, 9], x => oval(x, -2, 2.8, 3.8, '#7a4a2a')) + stroke('M-5 6Q0 11 5 6', '#7a4a2a', 2.6), 0, 0, { size })
const spectrum = ['#ff7d8e', '#ffb03c', '#ffe45e', '#6fdc8c', '#6cc4fa', '#b99cf0']

// The dreamer's cloud has two more stars at each level, and a rainbow while it is a magnet.
const spots = [[-56, 6], [56, 6], [-22, 24], [22, 24], [-88, -14], [88, -14], [-92, 24], [92, 24]]
const ride = thing({ shine: {
  ...Object.fromEntries([1, 2, 3, 5, 6].map((level, i) => [level, oval(0, 0, 110 + i * 8, 50 + i * 8, glow('#fff0a0')) + cloud(0, 2, 0.95) +
    each(spots.slice(0, i * 2), at => place(plumpStar(14, gold), ...at))])),
  7: disc(0, -60, 170, glow('#fff0a0')) +
  each(spectrum, (colour, i) => stroke(`M${i * 8 - 130} 0a1 1.15 0 0 1 ${260 - i * 16} 0`, colour, 9)) + cloud(0, 2, 1.4),
} })
const shining = level => ({ length: 1, shine: { look: [String(level)] }, body: { size: [1, 1.05, 1] } })
const dreaming = (does, eyes) => together(does, { eyes: { look: [eyes] } })
const drifting = { length: 2.4, body: { turn: sway(6), lift: sway(8) } }

const planet = (colour, i) => thing({ ball: solid(egg(0, 0, 130), colour, i % 2
  ? each([-84, -36], y => stroke(`M-140 ${y}Q0 ${y + 34} 140 ${y}`, lighter(colour, 0.3), 20))
  : each([[-50, -70, 22], [40, -88, 14], [70, -30, 26], [-84, -10, 14]], ([x, y, r]) => disc(x, y, r, lighter(colour, 0.3)))) })
// Constellations: their stars as they stand in the sky, and the thing that they show.
const signs = {
  fish: [[[-17, -32], [-29, 2], [-50, 32], [-13, 20], [23, 23], [50, 31]]],
  ewe: [[[-49, -30], [24, 0], [46, 19], [49, 30]]],
  crab: [[[-6, -51], [-2, -14], [-4, 2], [-21, 34]], [[-4, 2], [31, 47]]],
  swan: [[[-26, -32], [-12, -12], [30, 37]], [[16, -31], [-12, -12], [-31, 13]]],
  dolphin: [[[27, 45], [10, -8], [2, -29], [-25, -32], [-13, -16], [10, -8]]],
}
const sign = name => thing({ lines: icon(name, 0, 0, 120, { see: 0.3 }) + each(signs[name], line =>
  stroke(`M${line.join('L')}`, '#cfd0ff', 2.5, 0.6) + each(line, ([x, y]) => twinkle(x, y, 8, white))) })
const visitor = name => withPart(inPyjamas(name, true), 'cloud', { on: 'all', shows: cloud(0, 8, 1.2, '#c9bef5') })

export const moonbed = alive({ body: disc(0, 0, 220, glow('#fff3b0')) + solid(egg(0, 0, 140), '#ffe27a',
  each([[-70, -70, 20], [84, -40, 14], [56, 88, 22], [-96, 50, 11]], ([x, y, r]) => disc(x, y, r, '#f8cf5a'))) +
  cloud(60, 130, 1.3) + cloud(-110, 126, 1.2) + cloud(-260, 90, 1.5) }, { face: { at: [-10, -14], size: 1.9 }, foot: [0, 140] })

export const dreamFlight = () => ({
  'source/2/2_back.jpg': picture(3072, 614, nightSky(3072)),
  'source/2/songGame_15_2_source.plist': sheet({
    'bar.png': pivoted(box(-204, -13, 408, 26, 13, '#b9aef0') + box(-199, -8, 398, 16, 8, '#3a3888') +
      several(12, i => disc(i * 32 - 176, 0, 3.5, cream))),
    'finish.png': pivoted(moon(0, 8, 30)),
    ...filesOf(dreamers, (name, i) => ({ [`character_${i + 1}.png`]: portrait(friend(name), 26, gold) })),
    'star_1.png': pivoted(disc(0, 0, 48, glow('#fff0a0'), { see: 0.6 }) + plumpStar(38, gold) + smile(1)),
    'bigstar.png': pivoted(disc(0, 0, 90, glow(white), { see: 0.7 }) +
      plumpStar(72, white, each(spectrum, (colour, i) => box(-72, i * 22 - 70, 144, 23, 0, colour))) + smile(2)),
  }),
  'json/2_star_a.json': skeleton(ride, Object.fromEntries([1, 2, 3, 5, 6, 7].map(level => [level, shining(level)]))),
  ...filesOf(dreamers, (name, i) => ({ [`json/2_character_${'abcd'[i]}.json`]: skeleton(inPyjamas(name, true),
    ['sleep', move(0.6, looking('happy', 'open'), arms([0, 100, 0])),
      dreaming('dance', 'happy'), 'hop'],
    { size: 0.75, middle: 112 }) })),
  ...filesOf([...'abcde'], (letter, i) => ({
    [`json/2_sign_${letter}.json`]: skeleton(sign(Object.keys(signs)[i]), [drifting]),
    [`json/2_planet_${letter}.json`]: skeleton(planet(['#d88ab8', '#6aa0dc', '#62b8b0', '#d89a88', '#9a80dc'][i], i), [drifting]),
    [`json/2_friend_${letter}.json`]: skeleton(visitor(['dabu', 'hulm', 'wobin', 'kukku', 'panda'][i]), ['wave'], { size: 0.5, middle: 90 }),
  })),
  'json/2_moon.json': skeleton(moonbed, [move(3, looking([[0, 'happy'], [1.8, 'open']], 'smile'), { face: { lift: sway(3) } })]),
  'sound/s15_g2_appear.mp3': effect('whee'), 'sound/s15_g2_rainbowstar.mp3': effect('sparkle'),
})
