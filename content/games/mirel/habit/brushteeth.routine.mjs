// Brushing teeth, for any of the friends: first at the toothpaste on the wall, then close up, laughing.
import {
  again, alive, arms, basin, bead, blink, blob, block, both, box, bubble, disc, down, ears, effect, heart, lighter, looking, mirror, move,
  oval, picture, pivoted, place, plant, posed, rod, rows, rug, scene, several, shadow, shape, sheet, shelf, skeleton, slab, solid, squash,
  star, stroke, sway, together, towelRail, underWords, voice, walls, without,
} from '../../../kit.mjs'
import { bottle, droplet, duck, glints, grin, lather, tiling } from '../../../kit/things/washing.mjs'
import { figureOf } from './morning.friends.mjs'
import { cardSheet, gaugeBadge, gaugeFrames, inPyjamas, narrations, tappingHand, withParts } from './morning.things.mjs'

// Where the game puts each friend's close-up and the resting toothbrush, from the upper left.
const places = [
  [500, 285, 553, 312], [508.5, 283.5, 553.5, 312.5], [510, 307, 553, 312], [500, 283, 553.5, 312.5],
  [500, 320, 549, 348.5], [500, 285.5, 571.5, 312], [522, 290, 560, 297], [500, 283.5, 575, 285.5],
]
const mint = '#3fcfb4', handle = '#ff7a59'
const dressed = who => who.isOwnGame ? inPyjamas(who) : figureOf(who)   // after breakfast, nobody is in pyjamas

// ---- things -----------------------------------------------------------------------------------------------------------
/** Its bristles stand on the origin, and its handle goes `long` to the left. */
export const toothbrush = long => several(6, i => rod(`M${i * 11 - 28} 0V-24`, i % 2 ? '#9fdcff' : '#ffffff', 10)) +
  solid(`M34 -2Q44 6 34 14H-44Q-62 12 -76 18H${12 - long}Q${-long - 6} 6 ${12 - long} -6H-76Q-62 0 -44 -2Z`, handle,
    several(3, i => stroke(`M${-88 - i * 11} 0v12`, '#ffffff', 4)))
/** Three squeezes make one pea, which is all that a child needs; it lies on the middle of the bristles. */
const dab = count => place(solid('M-15 0Q-18 -16 -2 -17Q6 -18 5 -26Q20 -16 15 0Q0 5 -15 0Z', mint, stroke('M-15 -6Q0 -2 12 -14', '#ffffff', 4)),
  0, -26, { size: 0.4 + count * 0.2 })
const pea = dab(3)
export const tooth = alive(solid('M0 -34Q38 -52 40 -12Q38 44 20 44Q10 44 7 24Q0 14 -7 24Q-10 44 -20 44Q-38 44 -40 -12Q-38 -52 0 -34Z', '#ffffff'),
  { face: { at: [0, -12], size: 0.66, apart: 21 } })
/** It hangs by the origin, its nozzle 128 below. */
const tube = solid(slab(-10, 108, 10, 128, 4), '#ffffff') +
  solid('M-38 6H38L28 96Q26 112 0 112T-28 96Z', mint, box(-40, 86, 80, 9, 0, '#ffffff'),
    place(posed(tooth, 'wave', 0), 0, 50, { size: 0.56 })) + block(-41, -4, 82, 15, 6, '#ffffff')
/** Around the origin, 130 high. */
const beaker = rod('M40 -34Q84 -38 80 0T36 36', '#ffc531', 15) + solid('M-52 -54H52L44 50Q42 64 26 64H-26Q-42 64 -44 50Z', '#ffd24a',
  disc(0, 10, 25, '#ffffff'), droplet(0, 11, 1.2)) + oval(0, -54, 52, 13, '#fff0b0') + oval(0, -53, 44, 9, '#6cc8ff')
const pouring = alive({
  body: place(beaker, 40, 22, { turn: -52 }),
  water: [solid('M-4 -22Q-52 -30 -84 2Q-70 26 -36 28Q-14 6 -4 -22Z', '#7fd4ff', stroke('M-66 2Q-46 -14 -22 -14', '#ffffff', 4, 0.8)), -20, 0],
  drops: [droplet(-74, 44, 0.9) + droplet(-46, 56, 0.7) + droplet(-98, 30, 0.6), -60, 30],
})
const pour = move(0.6, { body: { turn: sway(-3) }, water: { size: [1, 1.12, 1] }, drops: { lift: [10, -40], see: [1, 1, 0], even: true } })

// ---- toothpaste -------------------------------------------------------------------------------------------------------
export const washCorner = ({ wall, colour }) => walls(1024, 614, 470, wall, { paper: 'dots', tiled: 270, ground: '#f3dcc0' }) +
  mirror(140, 200, { size: 1.15, colour }) + basin(140, 520, { size: 1.3 }) + rug(470, 556, { w: 460, colour: lighter(colour, 0.55) }) +
  towelRail(890, 318, { colour, size: 1.15 }) +
  shelf(890, 226, { w: 170, on: place(beaker, -36, -36, { size: 0.55 }) + bottle(44, 0, '#c9b4ff', 0.8) }) +
  plant(960, 590, { size: 1.4 }) + rows([[270, 130, 14], [770, 130, 18], [800, 420, 11]], bubble)
// The tube is clamped to a board on the wall, and the brush lies ready below it, on a low washstand.
const washstand = ({ colour }) => solid(blob(88, 104, 318, { x: 659, up: 0.8, low: 0.7 }), lighter(colour, 0.6)) + shadow(742, 594, 170) +
  rows([612, 846], x => block(x, 566, 26, 30, 9, '#d9a069')) + solid(slab(590, 496, 894, 580, 20), lighter(colour, 0.35)) +
  rows([604, 746], x => block(x, 514, 134, 54, 14, lighter(colour, 0.68)) + heart(x + 67, 538, 13, colour)) +
  solid(slab(574, 482, 910, 506, 12), '#fff3dc')
const clamp = colour => solid(slab(-52, -12, 52, 18, 14), colour) + both(s => bead(s * 38, 2, 5, '#fff3dc')) + heart(0, 3, 9, '#ffffff')

// All in the friend's own points: it is 1.6 times as large on the screen.
function withPaste(who) {
  const hang = [162, -258], head = [162, -64]
  const parts = {
    brush: { at: head, on: 'all', shows: place(toothbrush(140), ...head, { flip: true }) },
    paste: { at: head, on: 'brush', shows: { 0: '', ...Object.fromEntries([1, 2, 3].map(count =>
      [count, place(dab(count), ...head)])) } },
    squirt: { at: [162, -130], on: 'all', shows: { none: '', dab: place(dab(1), 162, -84) } },
    tube: { at: hang, on: 'all', shows: place(tube, ...hang) },
    clamp: { at: hang, on: 'all', shows: place(clamp(who.colour), ...hang) },
    hand: { at: hang, on: 'all', shows: { hint: place(tappingHand, 190, -176, { size: 0.66 }), none: '' } },
  }
  return withParts(dressed(who), parts)
}
/** What lies on the brush stays there. */
const waiting = count => together('stand', { paste: { look: [`${count}`] },
  ...count < 3 ? { hand: { size: again(3, 1, 0.82) }, tube: { turn: again(3, 0, 4) } } : { hand: { look: ['none'] } } })
const squeeze = count => move(1, looking(['wide', 'wide', 'happy', 'open'], ['o', 'o', 'open', 'smile']), {
  tube: { wide: [1, 0.7, 0.8, 1.06, 1], tall: [1, 1.05, 1.03, 0.98, 1] },
  squirt: { look: [[0, 'dab'], [0.5, 'none']], size: [[0, 0], [0.3, 1]], lift: [[0.25, 0], [0.5, -20]] },
  paste: { look: [[0, `${count - 1}`], [0.5, `${count}`]] }, brush: { tall: [[0.5, 1], [0.6, 0.9], [0.8, 1]] },
  hand: { look: [[0, 'none'], ...count < 3 ? [[0.95, 'hint']] : []] },
  head: { turn: [0, 6, 6, 0] }, face: { shift: [0, 6, 6, 0] }, armL: { turn: [0, 10, 90, 0] }, body: squash([1, 0.97, 1.03, 1]),
})

// ---- the grin ---------------------------------------------------------------------------------------------------------
// The cast's own laugh, a little wider, with four round milk teeth.
const germ = (x, y, colour) => place(star(0, 0, 5.2, colour, {}, { points: 8, inner: 0.75 }) +
  both(s => disc(s * 1.9, -0.8, 1.6, '#ffffff') + disc(s * 1.7, -0.6, 0.8, '#33223f')), x, y)
const stains = rows([[-4, 0], [6, -1], [15, -2.5]], (x, y) => oval(x, y, 3.2, 2.4, '#f0cb6a')) +
  germ(-14, 0, '#8fd14f') + germ(-5, 13, '#b583f0')

export function grinning(who) {
  const plain = dressed(who), at = [who.name === 'hulm' ? 9 : 0, who.name === 'hulm' ? -130 : plain.mouth[1] + 3]
  const always = drawing => ({ at, on: 'face', shows: place(drawing, ...at) })
  const sometimes = drawing => ({ at, on: 'face', shows: { none: '', shown: place(drawing, ...at) } })
  return withParts({ ...plain, mouth: at }, {
    grin: always(grin), stains: always(stains), shine: sometimes(glints([-44, -8, 9], [46, 4, 11], [22, -4, 5])),
    hand: sometimes(place(tappingHand, 14, 21, { size: 0.36 })),
  })
}
const calm = move(2.6, looking(blink(1.6), 'o'), arms([0, 5, 0]), ears([0, 5, 0]), { head: { lift: [0, 1, 0] } })
export const gleaming = move(1.4, looking('happy', 'o'), arms(again(2, 96, 72)), ears(again(2, -4, 12)),
  { head: { turn: [0, -4, 0, 4, 0] }, shine: { look: ['shown'], size: again(2, 0.9, 1.12) } })
const moods = [
  together(calm, { hand: { look: ['shown'], shift: again(3, 0, -8) } }),
  move(0.5, looking('happy', 'o'), arms([16, 26, 16]), ears([0, 10, 0]), { head: { turn: sway(-1.2) } }), calm, gleaming,
]

const atTheMirror = ({ wall, colour }) => box(0, 0, 1024, 614, 0, down(lighter(wall, 0.5), wall)) + tiling(400, 614, wall) +
  block(-8, 392, 1040, 16, 0, lighter(colour, 0.55)) + solid(blob(300, 14, 760, { x: 512, up: 0.66 }), lighter(colour, 0.35)) +
  shape(blob(280, 34, 740, { x: 512, up: 0.66 }), down('#f6fdff', '#cfeeff')) +
  stroke('M280 230L380 110M290 280L330 232', '#ffffff', 14, 0.8) +
  shelf(908, 389, { w: 190 }) + shelf(112, 389,
    { w: 170, on: place(posed(duck), -24, 0, { size: 0.75, flip: true }) + bottle(50, 0, '#c9b4ff', 0.85) }) +
  disc(112, 190, 66, '#ffffff') + disc(112, 190, 58, lighter(mint, 0.5)) + place(posed(tooth, 'wave', 0), 112, 190) +
  rows([[860, 150, 20], [900, 196, 11], [190, 480, 15]], bubble)

/** In the first one's bathroom; the others may take their turn in it. */
export function brushTeeth(lang, who, ...guests) {
  const everybody = draw => Object.assign({}, ...[who, ...guests].map(draw)), isInSheet = ({ index }) => [0, 2].includes(index)
  const own = one => Object.fromEntries(Object.entries({
    '02_b_1': pivoted(lather(-50, 2, 0.44) + lather(50, 4, 0.44, 1) + lather(-26, 32, 0.44, 2) + bubble(-84, -14, 8)),
    '02_b_4': pivoted(lather(8, 42, 0.44, 1) + bubble(70, -16, 10) + bubble(74, 26, 6)),
    '02_e_4': gaugeBadge(place(posed(tooth), 0, 0, { size: 0.62 }), mint),
  }).map(([name, picture]) => [`${name}${isInSheet(one) ? `_${one.index / 2}` : ''}.png`, picture]))
  const face = (one, mood) => place(posed(without(grinning(one), 'stains'), mood, 0), 0, 290, { size: 1.65 })
  const lying = place(toothbrush(170), -26, 16, { flip: true })
  return {
    '01_back.jpg': picture(1024, 614, who.home?.washCorner ?? washCorner(who) + washstand(who)),
    '02_back.jpg': picture(1024, 614, who.home?.atTheMirror ?? atTheMirror(who)),
    'habit_tooth_2_d.json': skeleton(pouring, { 2: pour }),
    'data_item.plist': sheet({
      // Its handle lies before the mouth, too: only there can it be taken.
      '02_b_2.png': pivoted(place(toothbrush(140) + pea, 0, 22, { size: 1.1, turn: -5 })),
      '02_c_1.png': pivoted(place(beaker, 0, -68), { anchor: [0.5, 0] }), '02_d_5.png': pivoted(place(beaker, 0, 0, { turn: -12 })),
      ...gaugeFrames(['02_e_1.png', '02_e_2.png', '02_e_3.png'], mint), ...isInSheet(who) && everybody(own),
    }),
    ...!isInSheet(who) && own(who),
    'data_card.plist': cardSheet({
      3: [place(beaker, 0, 20, { size: 1.8, turn: -10 }) + droplet(-120, -100, 1.8) + droplet(-60, -140, 1.3), '#a8dcff'],
      ...everybody(one => ({
        [one.index === 2 ? 4 : 1]: [place(tube, 50, -176, { size: 1.35 }) + place(toothbrush(130) + pea, 56, 110, { size: 1.7 }), '#ffe08a'],
        [one.index === 2 ? 5 : 2]: [face(one, moods[1]) + lather(-66, 100, 0.7) + place(lying, 60, 100, { turn: 14 }) + lather(10, 122, 0.55, 1),
          '#b5ecd8'],
      })),
    }),
    ...narrations({
      '01': lang('치약을 세 번 눌러서 칫솔에 짜 줘요!', 'Tap the toothpaste three times!'),
      '02': lang('칫솔로 이를 동글동글 문질러요!', 'Now brush those teeth, round and round!'),
      '03': lang('컵을 입에 대고 가글가글 헹궈요!', 'Hold the cup to the mouth, and rinse!'),
    }),
    'snd_paste.mp3': effect(({ scene, glide, known }) =>
      scene([0, glide(240, 520, 0.4, { wobble: 24, fade: 0.6 })], [0.48, known('drop')]), underWords),
    'snd_chika.mp3': effect('toothbrush', { loop: true, loud: -24 }),
    'snd_gaggle.mp3': effect('gargle', { loop: true, loud: -23 }),
    ...everybody(one => {
      const [x, y, brushX, brushY] = places[one.index], twin = one.index === 2 ? 'b' : 'a', close = without(grinning(one), 'tail'), size = 2.85
      const views = scene({ far: [withPaste(one), 400, 560, 1.6], near: [close, brushX - 41, brushY - 14 - close.mouth[1] * size, size] })
      return {
        [`habit_tooth_1_${twin}.json`]: views.skeleton('far', [530, 614 - 303], {
          0: waiting(0), ...Object.fromEntries([1, 2, 3].flatMap(count => [[count, squeeze(count)], [`after ${count}`, waiting(count)]])),
        }),
        [`habit_tooth_2_${twin}.json`]: views.skeleton('near', [x, 614 - y], moods),
        [`snd_${isInSheet(one) ? `${one.name}_` : ''}happy.mp3`]: voice(lang('이가 반짝반짝해!', 'My teeth are so shiny!'), one.name),
      }
    }),
  }
}
