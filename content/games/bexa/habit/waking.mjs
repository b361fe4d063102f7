// Waking up: an alarm clock on the roof, and four sleepers below it. The big vehicles' morning and the little ones' take turns.
import {
  again, airBalloon, aside, box, centred, cloud, down, each, effect, egg, faceOf, greens, hill, icon, lighter, looking, move, narrated,
  picture, place, posed, rounded, shape, sheet, skeleton, sky, skyline, solid, squash, standing, sun, together, tree, vehicle,
  voice, within, withPart,
} from '../../../kit.mjs'
import { badge, filling, pointer, tube } from '../../../kit/things/guides.mjs'
import { helper, inBed, portrait, slumber, tuckedIn, upAndAbout } from './daily.things.mjs'
import { alarmClock, building, floor, garageYard, ringing, tall, ticking } from './waking.garage.mjs'

const bird = (x, y, flip) => icon('bird', x, y, 58, { flip })
// A sleeper is its name, the colour of its bedding, and where the game puts it, from the top.
const mornings = [{
  prefix: '', suffix: '', clock: ['#ff6b6b', '#ffcb3d'], joy: name => `snd_${name}_yaho.mp3`,
  sleepers: [['quon', '#ff9fb5', 828, 666], ['bexa', '#6fb4f5', 616, 666], ['valo', '#ffc75e', 395, 664], ['jorb', '#7fd6a4', 193, 665]],
  heaven: ['#8fc8ff', '#ffdfe0', '#ffeeb8'], wall: '#ffe6b8', tiles: '#5fb2ec',
  far: skyline(1024, 662, { tall: 400, colours: ['#d9cdf5', '#f5cfe0', '#c9d8f7'] }), perched: icon('rooster', 800, 332, 110),
}, {
  prefix: '2_', suffix: '_1', clock: ['#3fc4b4', '#ff9f5e'], joy: (_, i) => `snd_mini_yaho_${i + 1}.mp3`,
  sleepers: [['kelpo', '#ffc75e', 195, 675], ['wemi', '#7fd6c4', 408, 680], ['lumio', '#b49cf5', 622, 663], ['moffa', '#6fb4f5', 827, 672]],
  heaven: ['#b4b0fa', '#ffd6e6', '#fff3c9'], wall: '#fff0f2', tiles: '#ff93b0',
  far: hill(1024, 700, 400, greens.haze, { swing: 30 }) + airBalloon(930, 330, 0.6), perched: bird(770, 352) + bird(250, 352, true),
}]

const abed = ([name, colour]) => tuckedIn(vehicle(name), colour)
// From the drive, a hand strokes each who is still asleep, along an arrow with two heads.
const toAndFro = solid(rounded(4, [-56, 0], [-30, -21], [-30, -8], [30, -8], [30, -21], [56, 0], [30, 21], [30, 8], [-30, 8], [-30, 21]), '#ff5d9e')
const hinted = figure => withPart(
  withPart(figure, 'way', { on: 'all', shows: { none: '', shown: place(toAndFro, 0, 46, { size: 1.5 }) } }),
  'hand', { on: 'all', shows: { none: '', shown: place(pointer, 0, -22, { size: 0.85, turn: 180 }) } })
const stroked = together(slumber, { way: { look: ['shown'] }, hand: { look: ['shown'], shift: again(3, -28, 28) } })
const stirring = move(0.8, inBed, looking(['closed', 'wink', 'wink', 'closed'], ['open', 'yum', 'open']), {
  body: { turn: again(2, -3, 3), ...squash(again(2, 0.95, 1.04)) }, nightcap: { turn: again(2, 8, -8), lift: again(2, 0, 6) },
  quilt: { turn: again(2, 0, -5) }, mirror: { turn: again(2, 50, 0) },
})
const awake = together('cheer', upAndAbout)
const size = 0.78
const head = name => within(egg(0, 0, 37), place(posed(vehicle(name), 'stand'), -64 * 0.6, 54, { size: 0.6 }))

const pictures = ({ prefix, sleepers, clock, ...morning }) => ({
  [`wakeup_${prefix}back.png`]: picture(1024, tall, garageYard({ sleepers, ...morning })),
  [`wakeup_${prefix}a.json`]: skeleton(alarmClock(...clock), [ticking, ringing]),
  ...Object.fromEntries(sleepers.map((one, i) => [`wakeup_${prefix}${'bcde'[i]}.json`,
    skeleton(hinted(abed(one)), [stroked, stirring, awake], { size, middle: (floor + 4 - one[3]) / size, aside: 6 })])),
})
const gauges = ({ prefix, sleepers }) => sleepers.flatMap(([name, colour], i) => Object.entries({
  1: tube(420, colour), 2: filling(420, '#9a8df0', '#ff9fb5', '#ffd23e'), 4: centred(80, 84, head(name)),
}).map(([piece, one]) => [`wakeup_${prefix}${'fghi'[i]}_${piece}.png`, one]))

/** A snore under the hand that rubs. */
const snore = i => effect(({ scene, repeat, gust, known }) => scene([0, known('snore', { size: 1.3 - i * 0.05 })],
  [0, repeat(9, 0.22, k => gust(k % 2 ? 900 : 600, k % 2 ? 600 : 900, 0.22, { peak: 0.5, seed: k + 2 })), 0.2]), { loop: true, seconds: 1.98, loud: -23 })

function sounds(lang) {
  const joys = [lang('아함!', 'Ahh!'), lang('야호!', 'Yahoo!'), lang('이히히!', 'Hee hee!'), lang('우아!', 'Whee!')]   // while the card is read
  const greetings = [lang('좋은 아침이에요!', 'Good morning!'), lang('눈을 반짝 떴어요!', 'Wide awake!'),
    lang('기지개를 쭉 켜요!', 'A big stretch!'), lang('벌떡 일어났어요!', 'Up and ready!')]
  return {
    'title.mp3': voice(lang('일어나요, 아침이에요!', 'Wake up, it\'s morning!')),
    'narr_1.mp3': voice(lang('일어날 시간이에요. 알람 시계를 눌러 보세요!', 'Time to get up. Tap the alarm clock!')),
    'narr_2.mp3': voice(lang('살살 문질러서 모두 깨워 주세요!', 'They are still asleep. Rub them to wake them up!')),
    'snd_alarm_1.mp3': effect('alarm', { times: 4, high: 1.1, loud: -23 }), 'snd_alarm_2.mp3': effect('alarm', { times: 4, loud: -23 }),
    ...Object.fromEntries(greetings.map((text, i) => [`card_${i}.mp3`, voice(text)])),
    ...Object.fromEntries(mornings.flatMap(({ suffix, sleepers, joy }, m) => sleepers.flatMap(([name], i) =>
      [[`snd_${i + 1}${suffix}.mp3`, snore(i * 2 + m * 3)], [joy(name, i), aside(joys[i], name)]]))),
  }
}

// Title and ending show the garage from further away, so that clock and sleepers are seen together.
const wholeGarage = (morning, does, clockDoes) => picture(1024, 614, sky(1024, 386, morning.heaven), box(0, 386, 1024, 228, 0, down(...greens.near)),
  shape('M222 422H802L880 614H144Z', down('#ddd7ee', '#bdb8dc')), sun(170, 170, 56), cloud(860, 120, 0.9), cloud(330, 70, 0.5),
  tree(80, 470, 2.2), tree(990, 410, 1.8),
  place(building(morning) + place(posed(alarmClock(...morning.clock), clockDoes, 0.02), 512, 249) +
    each(morning.sleepers, one => standing(abed(one), one[2] - 5, floor + 4, size, does, 0)), 184, -48, { size: 0.64 }),
  standing(helper, 910, 500, 0.95, 'wave', 0))

export default {
  game: [1, 0],
  tile: place(posed(alarmClock(...mornings[0].clock)), 59, 62, { size: 0.3 }),
  files: lang => ({
    ...narrated({
      opText: lang('해가 떴는데 모두 쿨쿨 자요.\n친구들을 깨워 줄까요?', 'The sun is up, but everyone is asleep.\nShall we wake them?'),
      edText: lang('모두 일어났어요. 좋은 아침!', 'Everyone is awake. Good morning!'),
      opVal: faceOf(910, 500, 0.95), edVal: faceOf(910, 500, 0.95),
    }),
    ...sounds(lang), ...pictures(mornings[0]), ...pictures(mornings[1]),
    'op.jpg': wholeGarage(mornings[1], slumber, ticking), 'op_2.jpg': wholeGarage(mornings[0], slumber, ticking),
    'ed.jpg': wholeGarage(mornings[1], awake, ringing), 'ed_2.jpg': wholeGarage(mornings[0], awake, ringing),
    'data_item.plist': sheet({
      ...Object.fromEntries(mornings.flatMap(gauges)), 'wakeup_f_3.png': badge('#ffcb3d'),
      'arrow_pink.png': centred(84, 90, solid(rounded(7, [-16, -24], [16, -24], [16, 2], [38, 2], [0, 40], [-38, 2], [-16, 2]), '#ff5d9e')),
    }),
    'data_card.plist': sheet(Object.fromEntries(mornings.flatMap(({ sleepers }) => sleepers).map(([name, colour], i) =>
      [`${i + 1}.png`, portrait(vehicle(name), 'cheer', lighter(colour, 0.3), sun(104, 104, 40))]))),
  }),
}
