// The climb: a truck bounces up through its factory, finds what it needs to fly, and leaves for the moon.
import {
  again, aside, ball, bead, blink, block, both, bounds, box, cardOf, disc, effect, egg, glow, gold, heart, knob, looking, move, named, oval,
  picture, pivoted, place, rod, rounded, rows, several, shape, sheet, skeleton, slab, solid, spares, stagecraft, standing, star, stroke,
  together, underWords, voice, white, withPart,
} from '../../../kit.mjs'
import { evening, farStars, floor, fullMoon, hall, moonSky, nearStars, onTheMoon, roof } from './climb.tower.mjs'
import { confetti, truckFrame } from './truck.arena.mjs'
import { bouncing, coilSpring, flame, monster, rolling, truck, truckMoves, truckPortrait } from './truck.art.mjs'

const { chrome, iron } = spares
const crew = [
  { name: 'kelpo', trim: '#ff6f61', slots: [13, 14, 15, 25, 26] }, { name: 'lumio', trim: '#ff5d8f', slots: [13, 14, 15, 25, 26] },
  { name: 'skav', trim: '#ff8a3c', slots: [14, 15, 13, 26, 25] }, { name: 'wemi', trim: '#3fc85a', slots: [13, 14, 15, 26, 25] },
]

// ---- the six parts, each about the point where it is fixed ------------------------------------------------------------------
const parts = {
  wing: trim => solid('M14 4Q22 -34 -20 -46Q-64 -56 -104 -74Q-108 -44 -84 -34Q-94 -16 -66 -10Q-66 10 -38 8Q-8 24 14 4Z', white,
    stroke('M-84 -34Q-56 -24 -34 -26M-66 -10Q-46 -4 -28 -8', '#c3cbe3', 4)) + bead(0, -6, 14, trim),
  // Not called propeller: the kit would turn that round by itself, mast and all.
  blades: trim => rod('M0 0V-60', chrome, 11) + block(-18, -12, 36, 16, 7, iron) +
    both(s => place(solid(egg(s * 36, 0, 34, 13), trim), 0, -62, { turn: -8 })) + bead(0, -62, 12, gold),
  fin: trim => solid(rounded(10, [16, 14], [-30, -74], [-70, -80], [-52, 14]), trim, stroke('M-80 -50H10', white, 11) + star(-28, -14, 13, white)),
  rocket: trim => solid(rounded(5, [-44, -14], [-68, -22], [-68, 22], [-44, 14]), iron) +
    both(s => solid(rounded(6, [-12, s * 20], [-56, s * 46], [-46, s * 14]), trim)) +
    solid('M-50 -20Q20 -44 68 0Q20 44 -50 20Z', white, box(34, -40, 40, 80, 0, trim)) + bead(2, 0, 13, '#7fd0ff'),
  lamp: trim => rod('M0 0V-26', chrome, 10) + block(-16, -8, 32, 12, 5, iron) + solid('M18 -76Q-34 -74 -34 -48T18 -20Z', trim) +
    solid(egg(18, -48, 14, 29), '#fff3a8') + stroke('M42 -68l14 -8M46 -48h16M42 -28l14 8', gold, 6),
  flag: trim => rod('M0 28V-96', chrome, 8) + bead(0, -100, 8, gold) +
    solid('M-3 -92Q-22 -102 -40 -92T-76 -92V-44Q-58 -34 -40 -44T-3 -44Z', trim, heart(-39, -66, 13, white)),
}
const partNames = Object.keys(parts), fixed = partNames.filter(name => name !== 'rocket')

/** A part by itself, with its middle at the place. */
function loose(name, trim, x, y, span) {
  const drawing = parts[name](trim), { left, top, right, bottom } = bounds(drawing)
  return place(place(drawing, -(left + right) / 2, -(top + bottom) / 2), x, y, { size: span / Math.max(right - left, bottom - top) })
}
const inBubble = (name, trim, x, y) => disc(x, y, 50, ball('#c8eeff', '#7cc8f8'), { line: gold, width: 6 }) + loose(name, trim, x, y, 74)

function outfitted({ name, trim }) {
  const plain = truck(name), top = bounds(plain.slots.find(slot => slot.name === 'body').looks.plain).top + 6
  const at = (part, x, y, under) => [part, { at: [x, y], under, shows: place(parts[part](trim), x, y) }]
  return [
    at('flag', -34, -222, 'side'), at('fin', -98, -160, 'side'), at('blades', 40, top, 'side'), at('lamp', 132, -124, 'side'),
    ['blast', { at: [-196, -136], shows: { none: '', fire: place(flame(1.1), -196, -136) } }],
    ['rocket', { at: [-130, -136], shows: { none: '', on: place(parts.rocket(trim), -130, -136) } }], at('wing', -6, -148),
  ].reduce((figure, part) => withPart(figure, ...part), plain)
}

// ---- what it does -----------------------------------------------------------------------------------------------------------
const whirring = { blades: { wide: again(4, 1, 0.55) }, wing: { turn: again(2, 12, -16) }, flag: { turn: again(2, -4, -12) } }
const jump = move(0.75, bouncing([-16, 16, 10, 2, 0]), rolling(0.5), looking(['happy', 'open'], ['open', 'smile']), whirring,
  { chassis: { turn: [0, -7, -4, 0] } })
const fly = together(truckMoves.fly, whirring, { length: 1, chassis: { turn: [-24, -29, -24] } })
const hang = move(0.6, bouncing([10, 0]), looking(blink(0.3, 'wide'), 'o'), whirring, { chassis: { turn: [-24, 4, 0] } })
const withRocket = (does, isLit) =>
  together(does, { rocket: { look: ['on'] }, flame: { look: ['none'] },
    blast: { look: [isLit ? 'fire' : 'none'], size: again(4, 0.7, 1.2) } })

const size = 0.74
const climber = (one, i) => skeleton(outfitted(one),
  { 1: jump, 2: withRocket(jump), 3: fly, 4: withRocket(fly, true), 6: hang, 7: withRocket(hang) },
  { size, middle: 98 / size, names: named(fixed, (part, n) => [part, `${'ijkl'[i]}_${one.slots[n]}`]) })

// ---- the field --------------------------------------------------------------------------------------------------------------
// A belt hovers on two small jets. The truck's wheels meet it 20 points above its middle.
const belt = both(s => oval(s * 66, 44, 17, 22, glow('#7fe0ff')) + block(s * 66 - 17, 14, 34, 22, 9, chrome)) +
  solid(slab(-123, -25, 123, 23, 24), '#8c82d6', stroke(several(11, i => `M${i * 20 - 100} -26v6`), '#c4bdf5', 5)) +
  box(-113, -15, 226, 28, 14, '#ffc94a') + several(5, i => bead(i * 49 - 98, -2, 11, white) + disc(i * 49 - 98, -2, 4, iron))
const spring = disc(0, -50, 46, glow('#fff6c4')) + place(coilSpring(52, '#ff6f9c', 19), 0, -18) + block(-34, -16, 68, 13, 6, iron) +
  solid(slab(-42, -88, 42, -62, 12), '#55c24e', shape('M0 -85L14 -68H-14Z', white))
const arrow = side => picture(108, 108, place(knob(104, '#ff8a4c', place(
  shape('M-17 -7H0V-17L20 0L0 17V7H-17Z', white, { line: white, width: 6 }), 0, 0, { flip: side < 0 })), 2, 2))

const cheers = lang => [lang('야호!', 'Yahoo!'), lang('이히히!', 'Hee hee!'), lang('우아!', 'Ooh!'), lang('신난다!', 'Whee!')]   // while the card tells what was won
const screen = (...drawing) => picture(1024, 614, drawing)
const [first] = crew

export default {
  game: [5, 8],
  tile: box(0, 0, 118, 118, 0, '#5a56b8') + fullMoon(94, 24, 0.12) + truckPortrait(outfitted(first), 62, 70, 80, withRocket(fly, true)),
  files: lang => ({
    ...truckFrame({
      title: lang('달까지 점프!', 'Jump to the moon!'),
      opText: lang('폴짝폴짝 뛰어서 부품을 모아 달에 가요!', 'Jump up, find the parts, and fly to the moon!'),
      edText: lang('부품을 모두 모아서 달에 도착했어요!', 'You found all the parts. We are on the moon!'),
      play: { melody: '1 . 3 . 5 - 3 - | 2 . 4 . 6 - 4 - | 3 . 5 . 1^ - 5 - | 6 5 2 - | 1 . 3 . 5 - 3 - | 4 . 6 . 1^ - 6 - | 5 6 7 5 | 1^ - - .',
        chords: '1 | 2 | 1 | 5 | 1 | 4 | 5 | 1' },
    }),
    'op.jpg': screen(floor, stagecraft.thought(478, 92, fullMoon(0, 0, 0.28)),
      [[560, 424, 'rocket'], [820, 340, 'wing'], [636, 204, 'blades']].map(([x, y, part]) =>
        place(belt, x, y, { size: 0.8 }) + inBubble(part, first.trim, x, y - 72)),
      rows([[160, 446], [370, 446], [120, 512], [330, 512]], (x, y, i) => standing(truck(crew[i].name), x, y, 0.72, truckMoves.cheer, 0))),
    // Whoever was driving, it is there.
    'ed.jpg': screen(onTheMoon(330), [[0, 330, 356], [3, 756, 352], [2, 160, 446], [1, 556, 448]].map(([i, x, y], n) =>
      standing(outfitted(crew[i]), x + 24, y, n < 2 ? 0.66 : 0.84, withRocket(n % 2 ? truckMoves.cheer : truckMoves.idle), 0)).join(''),
      standing(monster('jelly'), 900, 444, 0.75, 'cheer', 0), confetti(1024, 240, 20)),

    'source/back1.jpg': screen(floor), 'source/back2-2.jpg': picture(1024, 1228, hall),
    'source/back3.jpg': screen(roof), 'source/back4.jpg': screen(evening),
    'source/back4-2.jpg': picture(1024, 1228, farStars, place(nearStars, 0, 614)),
    // The last three are laid over the newest stars, 10 points higher.
    'source/back5.jpg': screen(nearStars, place(nearStars, 0, 10)), 'source/back6.jpg': screen(farStars, place(farStars, 0, 10)),
    'source/back7.jpg': screen(moonSky),
    'source/monsterTruck_9_source.plist': sheet({
      'a_1.png': pivoted(belt, { size: [250, 136] }), 'b_1.png': pivoted(spring, { anchor: [0.5, 0], size: [100, 100] }),
      'm_1.png': arrow(-1), 'm_2.png': arrow(1),
      ...Object.assign({}, ...crew.map(({ trim }, i) =>
        named(partNames, (part, n) => [`${'cdef'[i]}_${n + 1}.png`, picture(108, 108, inBubble(part, trim, 54, 54))]))),
    }),
    'card/monsterTruck_9_card.plist': sheet(Object.assign({}, ...crew.map(({ trim }, i) => named(partNames, (part, n) => [
      `${'ijkl'[i]}_${n + 1}.png`,
      cardOf(loose(part, trim, 220, 217, 280), ['#9fd8ff', '#ffe08a', '#c5f0c0', '#d9c7ff', '#bfe8ff', '#ffe3b8'][n])])))),
    ...named(crew, (one, i) => [`json/${'ijkl'[i]}.json`, climber(one, i)]),

    'narr_1.mp3': voice(lang('화살표를 꾹 눌러서 위로 올라가요. 같은 부품을 네 개씩 모아요!', 'Hold an arrow to jump that way. Find four of each part!')),
    'card_0.mp3': voice(lang('새 부품을 달았어요!', 'A new part for your truck!')),
    ...Object.assign({}, ...crew.map(({ name }, i) => named(cheers(lang), (text, n) => [`smile_${i}_${n}.mp3`, aside(text, name)]))),
    'game_jump_2.mp3': effect(({ scene, known }) =>
      scene([0, known('boing')], [0.4, known('thrust', { seconds: 2 })], [0.9, known('whee'), 0.3]), underWords),
  }),
}
