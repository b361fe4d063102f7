// The monsters' valley, seen from the cab: giant mushrooms, burrows and curly trees, and six who want to be tickled.
import {
  again, around, aside, bead, block, both, box, card, cloud, cream, disc, down, effect, egg, finger, glow, gold, hill, indicator, lighter,
  looking, move, named, oval, picture, pierced, pivoted, place, posed, puffs, rod, rounded, rows, several, shade, shadow, shape, sheet,
  skeleton, sky, slab, solid, spares, standing, star, stick, stroke, television, thing, together, tuft, twinkle, vehicle, voice, wheel,
  white, withPart,
} from '../../../kit.mjs'
import { confetti, truckFrame } from './truck.arena.mjs'
import { dust, monster, monsterMoves, monsterNames, truck, truckMoves } from './truck.art.mjs'

const { chrome, iron } = spares

// ---- the valley -------------------------------------------------------------------------------------------------------------
const toadstool = (x, y, size, colour) => place(shadow(0, 0, 50) + solid('M-22 0Q-12 -50 -16 -100H16Q12 -50 24 0Q0 8 -22 0Z', cream) +
  solid('M-78 -96Q-72 -172 0 -172T78 -96Q0 -74 -78 -96Z', colour,
    rows([[-44, -116, 13], [-4, -146, 16], [42, -118, 15], [0, -104, 8]], (a, b, r) => oval(a, b, r, r * 0.8, cream))), x, y, { size })
const curlyTree = (x, y, size, colour) => place(shadow(0, 0, 40) + rod('M0 -6Q-18 -50 0 -80T0 -140', '#a983c9', 18) +
  solid(egg(0, -170, 62), colour,
    stroke('M0 -170a9 9 0 0 1 18 0a20 20 0 0 1 -40 0a32 32 0 0 1 64 0a44 44 0 0 1 -88 0', lighter(colour, 0.5), 8)),
  x, y, { size })
const crystals = (x, y, size, colour) => place(shadow(0, 0, 52) + rows([[-26, -24, 0.7], [28, 22, 0.8], [0, 0, 1.1]], (dx, turn, tall) =>
  place(solid(rounded(5, [-14, 0], [-19, -62], [0, -88], [19, -62], [14, 0]), colour, box(2, -90, 20, 90, 0, white, { see: 0.3 })),
    dx, 0, { turn, size: tall })), x, y, { size })
const burrow = (x, y, size, colour) =>
  place(shadow(0, 0, 110) + both(s => solid(rounded(8, [s * 30, -126], [s * 76, -176], [s * 74, -96]), gold)) +
    solid('M-100 0Q-104 -144 0 -144T100 0Z', colour) + both(s => bead(s * 40, -94, 19, white) + disc(s * 40, -94, 12, '#ffe27a')) +
    solid(slab(-30, -64, 30, 0, 30, 2), shade(colour, 0.7)) + bead(16, -28, 4, gold), x, y, { size })
const volcano = (x, y, size, colour) => place(rows([[-6, -176, 15], [22, -206, 11], [-20, -226, 8]], (a, b, r) =>
  disc(a, b, r, white, { see: 0.55 })) + solid('M-170 0Q-70 -50 -40 -140Q0 -152 40 -140Q70 -50 170 0Z', colour,
    shape(puffs([[-38, -130, 20], [-12, -118, 18], [16, -128, 18], [40, -120, 17], [0, -146, 26]]), '#ffe0f0')), x, y, { size })

/** Sky and far hills, down to the horizon y. */
const distance = (w, y) => sky(w, y + 10, ['#a9a0f5', '#f5c0e8', '#fff0cf']) + cloud(w * 0.38, y - 62, 0.5, '#fff0fa') +
  cloud(w * 0.66, y - 96, 0.55, '#fff0fa') + volcano(w * 0.22, y, 0.6, '#c9b0f0') + volcano(w * 0.78, y, 0.7, '#d5b0ec') +
  hill(w, y + 20, y - 14, ['#b4e6dc', '#a4e0d0'], { swing: 10, waves: 3, from: 1 })
const moss = ['#bdf0d4', '#62cdb0'], sand = ['#ffeccb', '#f2c48c']

// All lines of the land run with the road: only those can stand still while the bus drives.
const horizon = 224
const strip = (far, near, fill) => shape(`M${630 - far} ${horizon}H${630 + far}L${630 + near} 670H${630 - near}Z`, fill)
const valley = distance(1260, horizon) + box(0, horizon, 1260, 670 - horizon, 0, down(...moss)) +
  rows([[440, 4200], [320, 2900], [210, 1900], [120, 1100]], (far, near, i) =>
    strip(far, near, i % 2 ? down(...moss) : down(moss[0], '#8fe0c4'))) +
  strip(46, 560, '#e8c8f5') + strip(38, 500, down(...sand)) + strip(22, 270, down('#fbe0b8', '#e6b078')) + strip(13, 160, down(...sand)) +
  rows([160, 350, 420, 510, 760, 850, 930, 1120], (x, i) =>
    (i % 3 ? toadstool : curlyTree)(x, horizon + 6, 0.2 + i % 2 * 0.06, ['#ffb8d0', '#c4b4f8', '#ffd9a0'][i % 3]))

// What stands on the right of the road, from its edge outwards. The game mirrors it for the left.
const beside = (...drawing) => picture(480, 300, place(drawing.join('') + tuft(24, 2, 1.3, '#3fb894'), 0, 284))
const roadside = [
  beside(toadstool(280, -6, 1.05, '#ffb866'), toadstool(130, 0, 1.45, '#ff8fa8'), crystals(390, 0, 0.8, '#9fd8ff')),
  beside(curlyTree(330, -6, 1.1, '#ffa8d0'), burrow(150, 0, 1, '#b9a6f5'), toadstool(410, 2, 0.5, '#ff8fa8')),
  beside(curlyTree(260, -6, 0.95, '#8fd0ff'), curlyTree(110, 0, 1.15, '#ffc66e'), crystals(190, 4, 0.7, '#e0b0ff'),
    toadstool(380, 0, 0.9, '#b99cf0')),
  beside(burrow(330, -4, 1.05, '#ffab9a'), toadstool(160, -2, 1.1, '#7fc0ff'), crystals(76, 2, 0.9, '#ffb8e0')),
]
const sideView = ground => distance(1024, ground - 110) + box(0, ground - 110, 1024, 724 - ground, 0, down(...moss)) +
  burrow(490, ground - 84, 0.7, '#ffc4b8') + curlyTree(70, ground - 70, 1.1, '#ffc66e') + toadstool(930, ground - 66, 1.5, '#ff8fa8') +
  crystals(770, ground - 70, 0.8, '#9fd8ff') + box(0, ground - 56, 1024, 12, 0, '#e8c8f5') +
    box(0, ground - 46, 1024, 660 - ground, 0, down(...sand))

// ---- the cab ----------------------------------------------------------------------------------------------------------------
const drivers = { bexa: { paint: '#ffc229', rim: '#ff6f61' }, quon: { paint: '#22b8b0', rim: '#9a7bf0' } }

// A padded roll cage, and a dashboard with a chequered edge. Its picture's middle is 119.5 points above the screen's lower edge.
function cab({ paint, rim }) {
  const ledge = 'M0 424Q512 396 1024 424', cage = 'M8 440L26 70Q30 4 100 4H924Q994 4 998 70L1016 440'
  return picture(1024, 989, pierced(`M0 0H1024V440H0Z${cage}Z`, paint), rod(cage, lighter(paint, 0.15), 26),
    both(s => rod(`M${512 + s * 491} 170L${512 + s * 498} 320`, rim, 38) +
      stroke(several(3, i => `M${512 + s * (493 + i * 1.8) - 17} ${205 + i * 40}h34`), cream, 7)),
    shape(`${ledge}V614H0Z`, down(lighter(paint, 0.55), lighter(paint, 0.25))),
    shape('M0 536Q512 500 1024 536V614H0Z', down(paint, shade(paint, 0.15))),
    rod(ledge, cream, 20),
    `<path d="${ledge}" fill="none" stroke="${iron}" stroke-width="9" stroke-dasharray="18" transform="translate(0 -4)"/>`,
    `<path d="${ledge}" fill="none" stroke="${iron}" stroke-width="9" stroke-dasharray="18" stroke-dashoffset="18" transform="translate(0 5)"/>`,
    solid(slab(462, 470, 562, 640, 40), shade(paint, 0.3)), spares.rivets([372, 590], [652, 590], [20, 456], [1004, 456]))
}
const handle = ({ rim, paint }) =>
  pivoted(place(wheel(rim) + bead(0, 0, 46, paint) + star(0, 0, 26, white), 0, 0, { size: 0.8 }), { size: [204, 204] })

const speedometer = skeleton(withPart(thing({ face: bead(0, 0, 33, chrome) + disc(0, 0, 27, white) +
  rows([['M-18 9A20 20 0 0 1 -12 -16', '#7fd48a'], ['M-6 -19A20 20 0 0 1 6 -19', gold], ['M12 -16A20 20 0 0 1 18 9', '#ff8f8f']],
    (d, colour) => stroke(d, colour, 6)) }), 'needle', { shows: stroke('M0 0L-16 -5', iron, 4) + disc(0, 0, 5, iron) }),
  [move(0.7, { needle: { turn: [0, 160, 135, 145] } }), move(0.7, { needle: { turn: [145, -12, 0] } })])

const flashing = (slot, ...looks) => move(1.6, { [slot]: { look: [...again(4, ...looks).slice(0, -1), 'off'] } })
const beacon = isOn => block(-36, 16, 72, 20, 9, chrome) + solid(slab(-27, -32, 27, 20, 27, 4), isOn ? '#ff7a6b' : '#f0504a',
  isOn ? disc(0, -4, 28, glow('#fff6c4')) : '') + (isOn ? stroke('M-38 -20l-10 -6M38 -20l10 -6M-20 -40l-6 -9M20 -40l6 -9', '#ff6b6b', 5) : '')
const redLight = skeleton(thing({ lamp: { off: beacon(), on: beacon(true) } }), ['still', flashing('lamp', 'on', 'off')])
const lampRow = lit => block(-66, -21, 132, 44, 21, iron) + rows(['#ff7d9c', gold, '#7fe08a', '#7fd0ff'], (colour, i) =>
  bead(i * 29 - 43.5, -2, 11, i % 2 === lit ? lighter(colour, 0.7) : colour) + (i % 2 === lit ? twinkle(i * 29 - 43.5, -2, 17) : ''))
const lamps = skeleton(thing({ row: { off: lampRow(), even: lampRow(0), odd: lampRow(1) } }), ['still', flashing('row', 'even', 'odd')])
const signals = aside => skeleton(indicator(42), ['still', { ...flashing('lamps', 'left', 'right'), length: 2.9 }], { size: 0.85, aside })

const onAir = n => move(2.4, { body: { turn: again(3, -2, 2) }, screen: { look: [...'abababab'].map(look => n + look) } })
const tv = skeleton(television('#ff8f70', ['jorb', 'valo'].map(name => place(posed(vehicle(name), 'cheer'), 0, 24, { size: 0.27 }))),
  ['still', onAir(0), onAir(1)], { size: 0.92 })

// After a bump: rosy edges, and cracks that look more like stars.
const warning = picture(1024, 614, both(s => oval(512 + s * 520, 230, 240, 420, glow('#ff5d7a'), { see: 0.6 })))
const crack = (x, y, size) =>
  place(around(7, i => stroke(`M0 -12l${i % 2 ? 7 : -7} -22l${i % 2 ? -11 : 11} -14l3 ${-14 - i % 3 * 12}`, white, 4, 0.85)) +
    star(0, 0, 13, white), x, y, { size, turn: x })
const cracks = picture(1024, 614, crack(290, 290, 1.2), crack(750, 230, 0.9), star(372, 190, 17, gold), star(690, 220, 15, gold),
  star(640, 160, 11, gold))

// ---- the monsters -----------------------------------------------------------------------------------------------------------
// Taps count around the point by which the game holds a monster, so that is on its tummy. A hand shows it to a child that has bumped.
const hinted = figure => withPart(withPart(figure, 'shadow', { on: 'all', under: 'hat', shows: oval(0, -4, 84, 12, '#8a5636', { see: 0.22 }) }),
  'hint', { at: [26, -70], on: 'all', shows: { none: '', hand: place(finger, 26, -70, { size: 0.55, turn: 78 }) } })
const comer = name => skeleton(hinted(monster(name)), [
  monsterMoves.stomp, together(monsterMoves.tickled, { hips: { lift: [14, 26, 0] } }),
  together(monsterMoves.tickled, looking('happy', 'open'), { shadow: { see: [0] } }),
  together(monsterMoves.tease, looking('open', 'yum'), { hint: { look: ['hand'], shift: again(3, 16, 0) } }),
], { size: 1.6, middle: 66 })
const feather = place(solid('M0 30Q-26 0 0 -36Q26 0 0 30Z', '#ff8fbd') + stroke('M0 38V-18M0 6l-8 -9M0 -4l8 -9', white, 3), -112, 0, { turn: 30 })

const names = lang => [lang('복슬복슬 몬스터!', 'The fuzzy monster!'), lang('눈이 하나인 몬스터!', 'The monster with one eye!'),
  lang('말랑말랑 몬스터!', 'The jelly monster!'), lang('뾰족뾰족 몬스터!', 'The spiky monster!'), lang('동글 귀 몬스터!', 'The big-eared monster!'),
  lang('네모 몬스터!', 'The square monster!')]
const visitors = ['dino', 'frog', 'monkey']
const giggles = lang => [lang('하하하!', 'Ha ha ha!'), lang('이히히!', 'Hee hee!'), lang('우아!', 'Whee!')]   // while the card says the monster's name
const cries = lang => ({
  comein: [lang('까꿍! 나 여기 있지!', 'Boo! Here I am!'), lang('쿵쿵, 내가 간다!', 'Stomp, stomp, here I come!'), lang('나랑 놀자!', 'Play with me!')],
  touch: [lang('쿵! 나를 간질여 봐!', 'Bump! Try and tickle me!'), lang('못 지나가지롱!', 'You can\'t get past!'),
    lang('잡았다! 톡톡 눌러 봐!', 'Got you! Now tap me!')],
})

export default {
  game: [5, 9],
  tile: box(0, 0, 118, 118, 0, down('#d9c0f5', '#fff0cf')) + standing(monster('fuzzy'), 59, 96, 0.42, 'wave') +
    place(wheel('#ff6f61') + bead(0, 0, 46, gold), 59, 118, { size: 0.33 }),
  files: lang => ({
    ...truckFrame({
      title: lang('간질간질 몬스터 골짜기!', 'Tickle Monster Valley!'),
      opText: lang('장난꾸러기 몬스터들이 길을 막아요. 간질간질 간지럼을 태워요!', 'Silly monsters are in the way. Let\'s tickle them!'),
      edText: lang('몬스터들이 깔깔 웃어요. 이제 모두 친구예요!', 'The monsters are all giggling. Now we are friends!'),
      play: { melody: '1 . 5_ . 1 2 3 - | 2 . 5_ . 2 3 4 - | 3 5 3 1 | 2 2 5_ - | 1 . 5_ . 1 2 3 - | 4 . 1 . 4 5 6 - | 5 4 3 2 | 1 - 1 .',
        chords: '1 | 5 | 1 | 5 | 1 | 4 | 5 | 1' },
    }),
    'op.jpg': picture(1024, 614, sideView(470), dust(90, 500, 1), standing(truck('quon'), 160, 440, 0.8, truckMoves.pushed, 0), standing(truck('bexa'), 330, 500, 0.95, truckMoves.pushed, 0),
      standing(monster('spiky'), 860, 480, 0.95, monsterMoves.stomp), standing(monster('fuzzy'), 660, 506, 1.25, monsterMoves.tease)),
    'ed.jpg': picture(1024, 614, sideView(410), standing(truck('bexa'), 400, 410, 0.72, truckMoves.cheer, 0),
      standing(truck('quon'), 610, 440, 0.8, truckMoves.cheer, 0),
      rows([[80, 440], [190, 410], [292, 450], [740, 450], [845, 410], [946, 444]], (x, y, i) =>
        standing(monster(monsterNames[i]), x, y, 0.66, i % 2 ? 'cheer' : monsterMoves.tickled, 0)), confetti(1024, 260, 30)),

    'source/10_back_2.jpg': picture(1260, 670, valley), 'source/10_back_3.png': cracks, 'source/10_back_4.png': warning,
    'source/bus_1_a_13.png': pivoted(oval(0, 0, 110, 26, '#d9a068', { see: 0.5 }) +
      both(s => solid(egg(s * 44, s * 4 - 8, 22 + s * 6, 13), '#e8c8f5'))),
    'source/monsterTruck_10_source.plist': sheet({
      ...Object.assign({},
        ...Object.entries(drivers).map(([name, look]) => ({ [`10_${name}.png`]: cab(look), [`10_${name}_handle.png`]: handle(look) }))),
      '10_a_1.png': pivoted(stick(true), { size: [80, 116] }), '10_a_2.png': pivoted(stick(false, '#55c24e'), { size: [80, 116] }),
      '10_gage_1.png': pivoted(solid(slab(-104, -19, 104, 19, 19), white) + feather),
      '10_gage_2.png': pivoted(box(-92, -11, 184, 22, 11, '#eadff7')),
      '10_gage_3.png': picture(184, 22, box(0, 0, 184, 22, 11, down('#ff9fc0', '#ff5d8f')), box(10, 4, 164, 5, 3, white, { see: 0.5 })),
      ...named(roadside, (one, i) => [`bus_1_a_${i + 8}.png`, one]),
    }),
    'card/monsterTruck_10_card.plist': sheet(named(monsterNames, (name, i) => [`${i + 1}.png`, picture(440, 440,
      card(standing(monster(name), 220, 380, 1.45, 'wave'), ['#ffe08a', '#ffd0de', '#bfe8ff', '#c5f0c0', '#ffe3b8', '#d9c7ff'][i]))])),
    ...named(monsterNames, (name, i) => [`json/monster_${'abcdef'[i]}.json`, comer(name)]),
    'json/c_1.json': tv, 'json/b_1.json': redLight,
    'json/bexa_a.json': speedometer, 'json/bexa_b.json': lamps, 'json/bexa_c.json': signals(0),
    'json/quon_a.json': speedometer, 'json/quon_b.json': lamps, 'json/quon_c.json': signals(50),   // clear of the TV

    'narr_1.mp3': voice(lang('몬스터가 나타나면 톡톡 눌러서 간질여요!', 'When a monster comes, tap, tap, tap to tickle it!')),
    ...named(names(lang), (text, i) => [`card_${i + 1}.mp3`, voice(text)]),
    ...Object.assign({}, ...Object.entries(cries(lang)).map(([when, texts]) =>
      named(texts, (text, i) => [`snd_${when}_${i}.mp3`, voice(text, visitors[i])]))),
    ...named(giggles(lang), (cry, i) => [`snd_fly_${i}.mp3`, aside(cry, visitors[i])]),
    'snd_tv_valo.mp3': aside(lang('우아!', 'Woohoo!'), 'valo'),
    'snd_tv_jorb.mp3': aside(lang('하하하!', 'Ha ha ha!'), 'jorb'),
    'snd_bus_start.mp3': effect('monster'), 'snd_break.mp3': effect('skid'), 'snd_stick.mp3': effect('lever'), 'snd_arrow.mp3': effect('blinker'),
    'snd_red.mp3': effect('ambulance', { seconds: 1.8, loud: -25 }),
    'snd_goaway.mp3': effect('whee'), 'snd_bling.mp3': effect('sparkle'),
  }),
}
