// Black: a little concert, an old tree at sunset, and Kelpo's picnic. All grounds are light, and black animals have golden eyes.
import {
  alive, around, bead, bench, block, both, box, bunting, bush, cloud, cream, disc, egg, fence, foliage, gold, hill, icon, lawn, lighter,
  mushroom, named, oval, picture, plant, plump, pond, reeds, rock, rod, rounded, rows, rug, several, shadow, shelf, sky, skyline, slab,
  solid, stars, streetLamp, stroke, sun, tulip, vehicle, walls, white, within,
} from '../../../kit.mjs'
import { black, fullMoon, note, world } from './black.world.mjs'
import { colourGame, living, picker } from './colours.mjs'
import { bank, garland, lantern, put, splash } from './colours.places.mjs'
import { bird, boots, butterfly, leaf, paleMouthed, peering, umbrella } from './colours.things.mjs'

const sheen = '#6b6a7a'

const cat = below => peering({
  ...below && { shadow: below },
  tail: [rod('M26 52Q70 54 60 6', black, 13), 28, 52],
  body: solid(egg(0, 32, 34, 34), black) + both(s => solid(egg(s * 16, 62, 14, 8), black) +
    solid(rounded(6, [s * 8, -50], [s * 42, -74], [s * 44, -28]), black, oval(s * 33, -54, 5, 9, '#ffb9d2'))) +
    solid(egg(0, -22, 48, 38), black) +
    both(s => stroke(`M${s * 36} -12l${s * 22} -4M${s * 36} -6l${s * 22} 5`, sheen, 2)) + bead(0, 20, 6, gold),
}, [0, -27], 0.8)
const crow = () => peering({
  tail: [solid(rounded(6, [30, 4], [82, -12], [74, 26]), black), 36, 10],
  body: both(s => rod(`M${s * 13} 38v16h-8`, '#f0a040', 4)) + solid(egg(0, 0, 48, 44), black) +
  rod('M-4 -42q-2 -12 -10 -14M0 -42q2 -12 8 -13', black, 5) +
    plump(rounded(3, [-22, 0], [-62, 10], [-18, 18]), '#ffb53d', 1),
  armR: [solid(egg(26, 16, 20, 13), lighter(black, 0.1)), 12, 10],
}, [-12, -14], 0.68, 0)
const ant = () => peering({
  tail: [solid(egg(50, 14, 34, 27), black), 20, 14],
  body: rod('M-4 20L-26 34L-33 50M0 22L-12 38L-16 54M6 22L1 40L1 56M10 22L15 40L18 56M16 20L29 38L35 54M20 16L43 34L52 50' +
    'M-46 -36q-4 -18 -16 -22M-24 -36q4 -18 16 -22', black, 5) +
    rows([-62, -8], x => bead(x, -58, 5, black)) + solid(egg(6, 14, 20, 18), black) + solid(egg(-35, -8, 35, 32), black),
}, [-35, -13], 0.66)
const wing = s => solid(`M${s * 24} -10Q${s * 60} -48 ${s * 98} -6Q${s * 80} -8 ${s * 74} 14Q${s * 58} 2 ${s * 48} 24Q${s * 38} 12 ${s * 22} 22Z`, black)
const bat = () => peering({
  earL: [wing(-1), -24, 0], earR: [wing(1), 24, 0],
  body: both(s => solid(rounded(4, [s * 6, -28], [s * 28, -54], [s * 32, -14]), black)) + solid(egg(0, 2, 37, 37), black),
}, [0, -5], 0.68)
const spider = () =>
  peering({ body: both(s => several(4, i => rod(`M${s * 30} ${i * 10 - 10}q${s * 30} ${i * 6 - 26} ${s * (42 - i * 5)} ${8 + i * 4}`,
    black, 6))) + solid(egg(0, 0, 42, 39), black) }, [0, -7], 0.74)
const topHat = () => solid(egg(0, 34, 64, 15), black) + solid('M-42 -46Q0 -58 42 -46L37 30Q0 42 -37 30Z', black,
  stroke('M-44 16Q0 28 44 16', sheen, 12))
const piano = () => peering({ body: both(s => block(s * 78 - 8, 30, 16, 58, 6, black)) + solid(slab(-84, -70, 84, 76, 12, 4), black) +
  block(-92, -78, 184, 16, 7, black) + block(-94, 8, 188, 34, 7, black) + box(-84, 12, 168, 22, 3, white) +
  rows([1, 2, 4, 5, 6, 8, 9, 11, 12, 13], i => box(i * 12 - 87, 12, 6, 13, 2, black)) + both(s => plump(egg(s * 12, 78, 7, 5), gold, 1)) },
  [0, -36], 0.9)
const tyre = () => around(14, block(-8, -58, 16, 14, 4, black)) + solid(egg(0, 0, 52), black) +
  disc(0, 0, 35, 'none', { line: sheen, width: 2 }) +
  bead(0, 0, 20, '#dde3f2') + around(5, disc(0, -11, 3, sheen))
const frog = () => alive(both(s => solid(egg(s * 44, 30, 22, 17), '#5cc24f') + solid(egg(s * 22, -28, 20), '#5cc24f')) +
  solid(egg(0, 8, 52, 40), '#5cc24f', oval(0, 44, 32, 20, '#d9f5b0')) +
  both(s => disc(s * 22, -28, 15, white)), { face: { at: [0, -28], mouth: 34 } })

const musicRoom = () => walls(1024, 614, 330, '#ffeec9', { ground: '#f3d5ae' }) +
  stroke(several(5, i => `M330 ${112 + i * 17}q60 -18 120 0t120 0`), '#e8b58a', 3) + shelf(198, 208, { w: 190 }) +
  bunting([590, 30], [960, 60], 30) +
  block(590, 318, 310, 52, 14, '#ff9fa8') + oval(745, 330, 130, 8, '#e8808f', { see: 0.5 }) + plant(60, 360, { size: 1.3 }) +
  rug(260, 462, { w: 420, colour: '#bfe8dc' }) + icon('drum', 520, 384, 110) + shadow(520, 434, 50) +
  plump(egg(919, 466, 74, 20), '#b9d9fa')

/** Between a branch and the trunk. */
const web = () => around(8, stroke('M0 0V-92' + [36, 62, 88].map(r => `M0 ${-r}Q${r * 0.3} ${r * -0.73} ${r * 0.71} ${r * -0.71}`).join(''), white, 3)) +
  stroke('M-88 0H-146M-62 -62L-80 -82M62 -62L50 -100', white, 3)

const oldTree = () => sky(1024, 400, ['#ffb8a0', '#ffd9a8', '#fff3c9']) + sun(900, 310, 50) + cloud(900, 180, 0.5, '#fff0e0') +
  hill(1024, 614, 350, ['#f3cfa0', '#e8c48f'], { swing: 14 }) + fence(760, 400, 10, 1, cream) +
  hill(1024, 614, 396, ['#d6e88a', '#b5d66f'], { swing: 5 }) +
  rod('M400 280Q320 250 180 256', '#d9a56b', 16) + rod('M410 170Q480 96 620 106', '#d9a56b', 18) + put(web(), [572, 208]) +
  solid('M362 440Q388 400 384 60H432Q426 400 456 440Z', '#d9a56b', oval(408, 330, 12, 20, '#a8764a')) +
  rows([[400, 40, 90], [500, 30, 66], [316, 60, 56]], (x, y, r) => plump(egg(x, y, r * 1.2, r), '#b5d97f')) +
  leaf(184, 254, -70, 0.8, '#b5d97f') +
  shadow(668, 482, 124) + shadow(121, 430, 60) + shadow(258, 408, 44)

const rugOutline = rounded(18, [134, 364], [456, 364], [478, 574], [76, 574])
const hamper = () => shadow(0, 0, 50) + rod('M-34 -44C-34 -100 34 -100 34 -44', '#c98a4e', 7) + icon('baguette-bread', -8, -60, 60) +
  icon('red-apple', 20, -52, 34) +
  solid(slab(-46, -48, 46, 0, 4, 16), '#dfa263', stroke('M-46 -32H46M-46 -16H46M-22 -48V0M0 -48V0M22 -48V0', '#f0c898', 3))
/** The town's park, as the lamps are lit. */
const park = () => sky(1024, 300, ['#b5a8ec', '#f0cde0', '#ffe9c4']) + stars(1024, 110, 14) + put(fullMoon(34), [680, 80]) +
  skyline(1024, 270, { tall: 130, colours: ['#c9b4e0', '#d6bfe0'], lights: '#fff6c4' }) + bank(1024, 18, 284, 30, '#a8d8b0') +
  hill(1024, 614, 292, ['#cdeca4', '#9fd680'], { swing: 6, from: 2 }) + bench(110, 340, 1.5) + streetLamp(30, 350, 1.6, { lit: true }) +
  rod('M400 170Q470 136 600 146', '#c9956a', 15) +
  solid('M362 330Q388 290 384 40H424Q420 290 446 330Z', '#c9956a', oval(404, 200, 8, 14, '#96694a')) +
  foliage([[300, 50, 66], [380, 20, 76], [440, -6, 56], [350, 90, 50], [240, 80, 42]], '#8fd090') + leaf(596, 146, 70, 0.7) +
  leaf(580, 148, 140, 0.6) +
  garland([30, 136], [384, 140], 22, 5, i => lantern(['#ffb9d2', '#ffe08a', '#a8e0f5'][i % 3], 13)) +
  fence(478, 380, 7, 1.1, cream) + tulip(470, 392, 1.1) + tulip(640, 390, 1.2, '#ffd23e') + pond(800, 346, 0.95) + rock(777, 372, 1.5) +
  reeds(936, 350, 1.3) + streetLamp(990, 330, 1.3, { lit: true }) + oval(556, 540, 76, 14, '#f0d9a8') +
  plump('M618 546Q654 470 690 546Z', '#e8c898') + oval(654, 512, 7, 4, '#b98a62') + lawn(7, { x: 640, y: 520, w: 380, h: 80 }) +
  bush(980, 622, 1.5, { dots: '#ffb9d2' }) + mushroom(780, 596, 1.2) + mushroom(812, 602, 0.8) +
  plump(rugOutline, '#fffaf0') + within(rugOutline, several(7, i => box(60, 378 + i * 32, 440, 14, 0, '#ff9f9f', { see: 0.4 })) +
    several(10, i => box(84 + i * 42, 360, 18, 220, 0, '#ff9f9f', { see: 0.4 }))) + shadow(327, 400, 110) + icon('sandwich', 130, 540, 56) +
  icon('cherries', 420, 540, 56) + put(hamper(), [70, 470]) +
  disc(272, 488, 52, white) + put(splash(black), [272, 488, 0.35])

export default colourGame({ index: 9, colour: black, isDark: true, tile: cat(), tileGround: '#ffe9a8' }, () => {
  const [pelmo, teskel] = ['pelmo', 'teskel'].map(name => ({ figure: paleMouthed(vehicle(name, black)), traced: vehicle(name, '#c4c4d0') }))
  return {
    name: ['검은색', 'black'],
    voices: ['car1_smile', 'car1_cry', 'car2_smile', 'car2_cry', 'kelpo_yaho', 'kelpo_smile', 'kelpo_cry'],
    speakers: { car1: 'pelmo', car2: 'teskel' },
    jumping: 2, driving: 1,
    vehicles: [
      { ...pelmo, files: ['1_a_total.png', '1_a_sketch.png', '1_a_'], at: [536, 388], points: [205, 328, 877, 440], slot: '1_a_1', room: [600, 300] },
      { ...teskel, files: ['1_b_total.png', '1_b_sketch.png', '1_b_'], at: [492, 358], points: [210, 233, 826, 457], slot: '1_b_1' },
    ],
    world,

    stickerFile: (number, letter) => `${number}_${letter}_`,
    sheets: [
      { back: musicRoom, bar: '1_f_1', stickers: [
        ['1_f_2', '1_b_total', '1_g_5', 'b', note(), 110],
        ['1_f_3', '1_a_total', '1_g_1', 'a', piano(), 230],
        ['1_f_4', '1_d_total', '1_g_2', 'd', cat(), 140],
        ['1_f_5', '1_e_1', '1_g_3', 'e', topHat(), 124],
        ['1_f_6', '1_c_total', '1_g_4', 'c', pelmo.figure, 290],
      ] },
      { back: oldTree, bar: '2_g_1', stickers: [
        ['2_g_7', '2_d_1', '2_h_5', 'd', bat(), 180],
        ['2_g_6', '2_e_total', '2_h_6', 'e', spider(), 130],
        ['2_g_5', '2_a_total', '2_h_4', 'a', teskel.figure, 250],
        ['2_g_4', '2_b_total', '2_h_2', 'b', ant(), 124],
        ['2_g_3', '2_c_1', '2_h_3', 'c', topHat(), 104],
        ['2_g_2', '2_f_total', '2_h_1', 'f', crow(), 124],
      ] },
    ],

    picking: {
      says: [['검은색 동물 친구들을 돗자리로 데려와 주세요!', 'Bring the black animals to the picnic blanket!']],
      files: {
        '3_back.jpg': picture(1024, 614, park()), 'pick/1_a_.json': picker(vehicle('kelpo'), 240, { by: [0, -30] }),
        ...named(Object.entries({ b: crow(), c: butterfly('#ffcf2b'), d: bird('#f5504a'), e: frog(), f: cat(shadow(0, 68, 54)), g: ant() }),
          ([letter, animal]) => [`pick/1_${letter}_.json`, living(animal, letter === 'f' ? 140 : 126, ['stand'])]),
      },
    },

    items: { 1: crow(), 2: ant(), 3: bat(), 4: note(), 5: topHat(), 6: piano(), 7: umbrella(black), 8: boots(black), 9: tyre() },
    finalItem: cat(),
    cards: [[topHat(), '모자', 'A black hat'], [ant(), '개미', 'A black ant'], [cat(), '고양이', 'A black cat']],
  }
})
