// Detective Fennic finds what doesn't belong: on the shelves of a shop, among the butterflies of a garden, on a farm and in the savanna.
import {
  again, alive, bead, beasts, blink, blob, block, blossom, both, bounds, box, bunting, bush, cloud, cutOut, disc, down, effect, egg,
  empty, fence, filesOf, friend, hill, holding, icon, lawn, lighter, looking, move, once, oval, picture, pierced, pivoted, place, plant,
  posed, rock, rod, rows, rug, several, shade, shadow, shape, sheet, skeleton, sky, slab, solid, songs, standing, star, stroke, sun, sway,
  tree, tuft, walls, windmill, withPart,
} from '../../../kit.mjs'
import { episode, H, screen, W } from './episode.parts.mjs'

const [wood, tweed] = ['#e8b57e', '#c9976a']

const lens = rod('M0 8L10 -30', '#9a6844', 11) + disc(17, -58, 30, '#dff6ff', { see: 0.8 }) +
  disc(17, -58, 30, 'none', { line: '#ffc229', width: 8 }) +
  stroke('M0 -64q4 -11 15 -13', '#ffffff', 5)
const cap = solid('M-40 -206Q-40 -250 0 -250T40 -206Z', tweed, stroke('M-16 -250v46M16 -250v46M-40 -228h80', lighter(tweed, 0.4), 3)) +
  solid(egg(0, -205, 50, 9), shade(tweed, 0.4)) + bead(0, -251, 6, shade(tweed, 0.4))
const detective = holding(friend('fennic', { wears: { head: cap } }), lens)

// ---- the shop: a cabinet for toys (variant 1), or one for fruit
const goods = { b: ['red-apple', 'banana', 'grapes'], c: ['teddy-bear', 'drum', 'locomotive'] }
const answers = [[499, 189], [815, 189], [499, 396], [815, 396]]
const store = walls(W, H, 470, '#ffe6c7', { paper: 'dots' }) + bunting([-10, 96], [330, 110], 30) + rug(190, 548, { w: 360, colour: '#bfe6d4' }) +
  plant(24, 496, { size: 1.2 })
const cabinet = (colour, trim) => shadow(657, 540, 340) + both(side => block(657 + side * 280 - 18, 500, 36, 42, 10, shade(colour, 0.4))) +
  solid(slab(336, 62, 978, 516, 46, 18), colour, several(11, i => trim(377 + i * 56, 500))) +
  rows(answers, (x, y) => box(x - 143, y - 99, 286, 190, 26, down(lighter(colour, 0.6), '#fffdf7')) + block(x - 149, y + 72, 298, 20, 8, wood) +
    oval(x, y + 73, 62, 5, shade(wood, 0.5)))
const cabinets = [cabinet('#8fc8fa', (x, y) => star(x, y, 7, '#ffffff')), cabinet('#9fdc8a', (x, y) => disc(x, y, 6, '#ffffff'))]
const ware = name => place(icon(name, 0, 0, 160), 0, 75 - bounds(icon(name, 0, 0, 160)).bottom)
const stocked = (which, ...names) => store + cabinets[which] + rows(answers, (x, y, i) => place(ware(names[i]), x, y))

// ---- the garden: warm butterflies (variant 1) and cool ones, so that the odd one is never a near shade
export const wings = [['#ff5d5d', '#ff8a2e', '#ffc918', '#fd629f'], ['#3f9bf5', '#9a6ff0', '#22c1c9', '#5f78ee']]
const wing = colour => solid('M4 6Q70 -4 84 40Q84 80 44 76Q10 66 4 6Z', lighter(colour, 0.15), disc(52, 46, 13, '#ffffff')) +
  solid('M4 10Q14 -80 84 -80Q122 -72 110 -28Q92 16 4 10Z', colour, disc(72, -38, 20, '#ffffff'), disc(72, -38, 10, lighter(colour, 0.4)),
    disc(36, -10, 7, '#ffffff'))
const butterfly = colour => alive({
  wingL: [place(wing(colour), 0, 0, { flip: true }), 0, 0], wingR: [wing(colour), 0, 0],
  body: both(side => rod(`M${side * 10} -50Q${side * 12} -76 ${side * 28} -84`, '#9a6844', 4) + bead(side * 29, -84, 6, colour)) +
    solid(egg(0, 28, 15, 42), '#ffe9bd', stroke('M-16 26h32M-16 44h32', '#f0c78a', 5)) + solid(egg(0, -24, 35, 31), '#ffe9bd'),
}, { face: { at: [0, -28], size: 0.6 }, foot: [0, 0] })
const flap = times => ({ wingL: { wide: again(times, 1, 0.72) }, wingR: { wide: again(times, 1, 0.72) } })
const flutter = [
  move(2.4, flap(4), looking(blink(1.5), 'smile'), { all: { lift: sway(6) } }),
  move(1.2, flap(4), looking('happy', 'open'), { all: { turn: sway(12), lift: again(2, 0, 14) } }),
]
const bloom = (x, y, r, colour) => rod(`M${x} ${y}Q${x - 20} ${(y + H) / 2} ${x} ${H + 10}`, '#9fd88a', r / 6) +
  both(side => place(solid(egg(side * r * 0.55, 0, r * 0.55, r * 0.2), '#b0e298'), x - 9, (y + H) / 2 + 40 + side * 14, { turn: side * -30 })) +
  place(blossom(r, colour, 8), x, y)
const garden = sky(W, H, ['#b5e4ff', '#e4f6ff', '#f6fbe0']) + cloud(530, 130, 0.7) + cloud(900, 150, 0.5) +
  hill(W, H, 520, ['#ddf3bd', '#c2e8a0'], { swing: 14 }) +
  rows([[60, 250, 84, '#ffd0de'], [140, 480, 52, '#ffffff'], [540, 350, 66, '#fff0b0'], [488, 530, 42, '#e3d6ff'], [960, 300, 80, '#e3d6ff'],
    [920, 520, 50, '#ffd0de']], bloom) +
  several(18, i => tuft(20 + i * 59, H + 4, 2 + i % 3 * 0.6, '#9fd88a'))

// ---- the farm and the savanna. What the animals come out from is drawn once more, to lie over them.
const animals = { a: 'cow', b: 'sheep', c: 'goat', d: 'giraffe', e: 'zebra', f: 'rhino' }
const sizeOf = name => name === 'giraffe' ? 0.66 : 0.8
const shadowed = figure => withPart(figure, 'shadow', { on: 'all', shows: shadow(8, -1, 92), under: figure.slots[0].name })
const barn = pierced('M352 356V196L410 112L512 76L614 112L672 196V356ZM440 356H584V250Q584 216 550 216H474Q440 216 440 250Z',
  down('#ff9a8a', '#f57f72')) +
  stroke('M384 200V352M412 160V352M612 160V352M640 200V352', '#e8705f', 3) +
    rod('M440 352V250Q440 216 474 216H550Q584 216 584 250V352', '#fffaf0', 10) +
  rod('M340 208L406 108L512 70L618 108L684 208', '#fffaf0', 18) + disc(512, 150, 30, '#fffaf0') + disc(512, 150, 22, '#ffe08a') +
    stroke('M490 150h44M512 128v44', '#fffaf0', 4)
const hay = (x, y) => solid(slab(x - 46, y - 56, x + 46, y, 14), '#ffe08a', stroke(`M${x - 20} ${y - 58}v60m40 0v-60`, '#e8b64c', 4))
const farm = sky(W, 320) + cloud(820, 110, 0.7) + hill(W, 360, 260, ['#d3efa8', '#bfe592'], { swing: 22 }) + windmill(860, 280, 0.8) +
  tree(110, 330, 2, '#8fd67a') +
  box(0, 320, W, H - 320, 0, down('#c2e890', '#9fd96e')) + fence(-6, 344, 15, 1.1) + fence(668, 344, 15, 1.1) +
  shape('M440 354H584Q640 440 980 520Q1060 600 512 606Q-40 600 44 520Q384 440 440 354Z', down('#f2dcb0', '#fbeacb')) +
  box(436, 210, 152, 146, 0, down('#8a5a66', '#c9926e')) + barn + hay(730, 372) + hay(290, 368) + lawn(8, { y: 370, w: 240, h: 70 })
const crag = solid('M640 372Q650 290 690 270Q686 204 750 200H860Q930 204 930 272Q990 290 1000 372Z', '#e8b48f',
  stroke('M720 280h90M830 320h100M780 232h80', '#d99c76', 5)) +
  solid(blob(58, 296, 376, { x: 690, belt: 356, low: 0.9 }), '#f2c6a0') + solid(blob(44, 318, 378, { x: 960, belt: 362, low: 0.9 }), '#dea67f') +
  bush(790, 378, 1.1, { leaves: '#b4cf6a' }) + tuft(890, 378, 2, '#b4cf6a') + tuft(912, 236, 1.4, '#b4cf6a')
const acacia = (x, y, size) => place(shadow(0, 0, 50) + rod('M0 0V-80L-44 -136M0 -80L40 -140', '#b98a5e', 13) +
  rows([[-46, -144, 64], [48, -150, 60], [0, -170, 66]], (dx, dy, r) => solid(egg(dx, dy, r, 20), '#a9cf6e')), x, y, { size })
const savanna = sky(W, 340, ['#ffc98f', '#ffe3ad', '#fff6d6']) + sun(430, 160, 44) +
  shape('M560 340Q760 200 850 124Q900 84 950 124L1040 200V340Z', down('#e6c9e0', '#f2d3bd')) +
    stroke('M900 112L880 132Q890 170 860 196', '#fff1dc', 9) +
  hill(W, 380, 306, ['#dfe3a0', '#cfdb8f'], { swing: 12 }) + box(0, 340, W, H - 340, 0, down('#cfdb8f', '#e6ebb0')) + acacia(150, 362, 1.35) +
    acacia(560, 326, 0.55) +
  oval(390, 372, 110, 17, '#a8def5') + shadow(820, 372, 190) + crag + rock(620, 384, 1.1, '#e8c4a4') +
  rows([[40, 440], [90, 590], [310, 410], [520, 600], [700, 420], [960, 460], [990, 596]], (x, y) => tuft(x, y, 1.9, '#a9bd5e'))
const herd = (land, ...names) => land + rows(names, (name, i) => standing(beasts[name], 420 + i * 190, 446 - i % 2 * 10, 0.7))

const marked = (d, colour) => picture(220, 220, stroke(d, '#ffffff', 27), stroke(d, colour, 17))

export default {
  game: [6, 6],
  tile: place(posed(detective, 'stand'), 50, 112, { size: 0.39 }),
  files: lang => ({
    ...episode({
      title: lang('꼬마 탐정 페닉', 'Detective Fennic'),
      music: songs.hello,
      shots: () => [
        [stocked(0, 'drum', 'banana', 'teddy-bear', 'locomotive') + standing(friend('sisel'), 230, 550, 1.25, 'surprise', 0.8),
          lang('어머나! 모두 뒤죽박죽이 됐어!', 'Oh my! Everything is mixed up!'), 'sisel'],
        [herd(farm, 'zebra', 'giraffe', 'rhino') + standing(friend('dabu'), 210, 540, 1.1, 'surprise', 0.8),
          lang('농장에 누가 왔는지 좀 봐!', 'And look who is on the farm!'), 'dabu'],
        [garden + rows([[270, 220], [770, 200]], (x, y, i) => place(posed(butterfly(wings[i][0])), x, y)) +
          standing(detective, 500, 570, 1.75, 'wave'),
          lang('걱정 마! 탐정이 다른 하나를 찾아 줄게!', 'Never fear! I\'ll find the odd one out!'), 'fennic'],
      ],
      ending: [
        herd(farm, 'cow', 'giraffe', 'sheep') + standing(detective, 130, 480, 1.15, 'cheer', 0.02) +
          rows([[290, 120], [750, 130]], (x, y, i) => place(posed(butterfly(wings[i][i])), x, y, { size: 0.5, turn: 12 - i * 24 })),
        lang('사건 해결! 이제 다 같이 놀아요!', 'Case closed! Now we can all play together!'),
      ],
      stages: [
        lang('과일과 장난감이 섞였어요. 혼자만 다른 것을 눌러 보세요!', 'Toys and fruit are mixed up. Tap the odd one out!'),
        lang('색깔이 다른 나비를 눌러 보세요!', 'Tap the butterfly with a different colour!'),
        lang('여기 살지 않는 동물을 찾아서 눌러 보세요!', 'Tap the animal that doesn\'t live here!'),
      ],
      hints: {
        tooltip1: lang('혼자만 다른 것은 무엇일까요?', 'Which is the odd one out?'),
        tooltip2: lang('색깔이 다른 나비는 누구일까요?', 'Which has a different colour?'),
        tooltip3: lang('여기 살지 않는 동물은 누구일까요?', 'Who doesn\'t live here?'),
      },
    }),
    'snd_click.mp3': effect('click'),
    'snd_succes.mp3': effect('chime'),
    'snd_suffle.mp3': effect(({ scene, glide }) => scene(...Array.from({ length: 16 }, (_, i) =>
      [i / 10, glide(520 + i % 4 * 130, 600 + i % 4 * 130, 0.07)]))),
    'snd_layer_1.mp3': effect(({ scene, known }) => scene([0, known('step')], [1, known('boing')], [1.4, known('boing')])),
    'snd_layer_2.mp3': effect(({ scene, known }) => scene([0, known('step')], [1.5, known('whee')])),
    'catch_bg.jpg': screen(store, shadow(149, 548, 84)),
    'color_bg.jpg': screen(garden),
    'animal_bg_1.jpg': screen(farm),
    'animal_bg_2.jpg': screen(savanna),
    'catch_d.json': skeleton(detective, ['stand', once('cheer')], { size: 1.3, middle: (548 - 381) / 1.3 }),
    ...filesOf(wings, (colours, v) => filesOf(colours, (colour, i) =>
      ({ [`color_${v + 1}_${'abcd'[i]}.json`]: skeleton(butterfly(colour), flutter) }))),
    ...filesOf(Object.entries(animals), ([key, name]) =>
      ({ [`animal_${key}.json`]: skeleton(shadowed(beasts[name]), ['stand', 'cheer'], { size: sizeOf(name) }) })),
    'data_item.plist': sheet({
      ...filesOf(cabinets, (drawing, i) => ({ [`catch_a_${i + 1}.png`]: cutOut(drawing, [651, H - 291]) })),
      ...filesOf(['b', 'c'], key => filesOf(goods[key], (name, i) => ({ [`catch_${key}_${i + 1}.png`]: pivoted(ware(name), { size: [240, 180] }) }))),
      ...filesOf(Object.entries(animals), ([key, name]) =>   // only its height is read
        ({ [`animal_${key}_full.png`]: empty(2, Math.round(-bounds(posed(beasts[name])).top * sizeOf(name))) })),
      'animal_bg_1_1.png': cutOut(barn, [511, H - 359.5]),
      'animal_bg_2_1.png': cutOut(crag, [772.5, H - 311.5]),
      'x.png': marked('M70 70L150 150M150 70L70 150', '#5c8df0'),
      'o.png': marked('M20 110a90 90 0 0 0 180 0a90 90 0 0 0 -180 0', '#3fcf7f'),
    }),
  }),
}
