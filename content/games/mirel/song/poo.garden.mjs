// The poo song's second game: a big bird, a garden cart, and a flower bed that waits for its manure.
import {
  again, alive, around, bead, blob, box, bush, cloud, cream, disc, down, each, effect, egg, eyes, fence, filesOf, friend, gold, hill,
  house, icon, inTurn, lighter, looking, mouths, move, oval, picture, pivoted, place, plump, rod, rounded, several, shade, sheet,
  skeleton, skies, sky, slab, solid, squash, stroke, sway, tree, tuft, voice, white,
} from '../../../kit.mjs'
import { swirl } from './poo.tummy.mjs'
import { grounded } from './songs.pack.mjs'

const green = '#5cc24f', soil = '#c9976a'
const faceOf = (y, size) => place(eyes([22, 0]).happy + mouths(18, 0.9, { plain: true, half: 12 }).open, 0, y, { size })
const sprout = rod('M0 0V-24', green, 5) + each([-1, 1], s => place(plump(egg(s * 12, 0, 12, 7), green, 1), 0, -26, { turn: s * -24 }))
const bloom = around(12, plump(egg(0, -36, 10, 18), gold, 1.5)) + bead(0, 0, 27, '#e8a860') + faceOf(-5, 0.5)
export const sunflower = (x, y, size) => place(oval(0, 0, 34, 9, soil) + rod('M0 0Q-8 -60 0 -130', green, 8) +
  place(sprout, -3, -10, { size: 1.8 }) + place(bloom, 0, -140), x, y, { size })

export const garden = sky(1024, 360, skies.morning) + cloud(210, 220, 0.7) + cloud(800, 130, 0.9) +
  hill(1024, 614, 280, ['#c6ecb0', '#aee09a'], { swing: 26 }) + house(740, 330, 0.6) + tree(200, 340, 1.3, '#86d472') +
  tree(990, 340, 1.7, '#86d472') +
  box(0, 350, 1024, 264, 0, down('#b5e58a', '#8fd466')) + several(4, i => fence(i * 270 + 10, 368, 11, 1)) +
  several(9, i => place(plump(blob(46, -22, 12, { belt: 4 }), soil) + place(sprout, 0, -14), 200 + i * 74, 412 + i % 2 * 14)) +
  box(0, 476, 1024, 110, 0, down('#f3dcb0', '#f8e8c6')) + several(14, i => oval(i * 157 % 1024, 492 + i * 37 % 80, 9, 4, '#e3c896')) +
  bush(30, 626, 1.1, { dots: white }) + bush(990, 628, 1.2, { dots: '#ffb3c7' }) + several(5, i => tuft(200 + i * 160, 608))

const golds = ['#f7c93c', '#ffdb6b', '#f0b429', '#fbd04f', '#e8c340']
const smiling = colour => place(swirl(colour) + faceOf(-50, 0.72), 0, 56)
const paint = '#4fb0f0'
// Round the cart's middle.
const cartBack = rod('M112 -8L128 -44', '#e8b57e', 9) + oval(0, -22, 128, 20, shade(paint, 0.4)) + oval(0, -20, 116, 14, '#8a6248')
const cartFront = solid('M-128 -20Q0 6 128 -20L112 30Q108 42 92 42H-92Q-108 42 -112 30Z', paint,
  stroke('M-130 16Q0 32 130 16', lighter(paint, 0.4), 4)) +
  rod('M-126 -20Q0 6 126 -20', cream, 10) + place(bloom, 0, 19, { size: 0.38 })
const wheel = turn => place(disc(0, 0, 26, '#6b6488') + bead(0, 0, 18, '#ffd166') + around(4, stroke('M0 0V-15', '#f08a3c', 4)), 0, 0, { turn })
export const cartful = oval(0, 78, 130, 12, '#20203a', { see: 0.16 }) + cartBack +
  each([[0, -80, 1], [-56, -40, 2], [56, -40, 0]], ([x, y, i]) => place(smiling(golds[i]), x, y, { size: 0.9 })) +
  each([-95, 98], x => place(wheel(0), x, 50)) + cartFront

// The poo hangs at the origin, under its tail. The top of the screen is only 80 points above that.
const feathers = '#a98af0'
const bird = alive({
  tail: [each([-36, -22, -8], turn => place(solid(egg(40, 0, 42, 11), shade(feathers, 0.15)), -52, -14, { turn })), -52, -14],
  body: stroke('M-136 56L-124 82M-108 56L-94 82', '#ff9a3c', 7) +
    place(solid(egg(0, 0, 84, 52), feathers, oval(-14, 38, 66, 28, cream)), -122, 14, { turn: -14 }),
  head: [each([-40, 0], turn => place(plump(egg(0, -8, 6, 12), '#ff8fb5', 1), -226, -26, { turn })) +
    solid(egg(-208, 14, 50, 46), feathers) + solid(rounded(5, [-222, 22], [-194, 22], [-208, 44]), '#ffb03c'), -172, 20],
  wing: [each([-50, -26, 0], turn => place(solid(egg(0, 34, 15, 38), '#ffb3d6'), -128, 8, { turn })), -112, 12],
}, { face: { at: [-208, 6], mouth: 0 }, foot: [-116, 14] })
const flying = (length, look, ...more) => move(length, looking(look, 'smile'),
  { wing: { tall: again(Math.round(length * 2.5), 1, -0.8) }, tail: { turn: sway(4) } }, ...more)

export const gardenGame = lang => ({
  'source/2_1/poo_2_back.jpg': picture(1024, 614, garden),
  'source/2_1/songGame_14_2_source.plist': sheet({
    ...filesOf(golds, (colour, i) => ({
      [`poo_2_c_${i + 1}.png`]: pivoted(smiling(colour), { size: [200, 114] }),
      [`poo_2_d_${i + 1}.png`]: pivoted(solid(blob(34, 12, 40, { belt: 34 }), colour) +
        icon(['tulip', 'blossom', 'seedling'][i % 3], 0, -4, 44)),
    })),
    ...filesOf([2, 3, 4, 5], n => ({ [`poo_2_e_${n}.png`]: pivoted(wheel(n * 22.5), { size: [56, 56] }) })),
    'poo_2_e_6.png': pivoted(cartBack, { size: [270, 110] }), 'poo_2_e_7.png': pivoted(place(cartFront, 0, -25)),
    'poo_2_f_1.png': pivoted(solid(slab(-25, -166, 25, 166, 25), '#ffc15e') + box(-16, -152, 32, 304, 16, cream) +
      place(bloom, 0, -192, { size: 0.85 })),
    'poo_2_f_2.png': picture(34, 306, box(1, 1, 32, 304, 16, down('#9be070', '#45b85c'))),
    'poo_2_f_3.png': pivoted(solid(egg(0, 0, 48), '#ffc15e') + disc(0, -1, 39, cream)),
    'poo_2_f_4.png': pivoted(place(smiling(golds[0]), 0, 0, { size: 0.62 })),
  }),
  'json/2_1_b.json': skeleton(bird, [flying(1.2, 'open'),
    flying(0.4, 'wide', { body: squash([1, 0.85, 1.08, 1]), tail: { turn: [0, -12, 0] } }),
    flying(1.2, 'closed', { body: squash(again(4, 1, 0.92)) }), flying(0.8, 'happy')]),
  'json/2_1_a.json': skeleton(grounded(friend('mirel')), { 2: 'stand', 3: 'hop', 4: inTurn('surprise', 'shake'), 5: 'cheer' },
    { size: 0.85, middle: 112, names: { ground: '2_1/poo_2_a_1' } }),
  'sound/mirel.mp3': voice(lang('우아아!', 'Wheee!'), 'mirel'), 'sound/snd_jump_1.mp3': effect('pop'), 'sound/s14_g2_fail.mp3': effect('boing'),
  'sound/s14_g2_power.mp3': effect('strain', { loud: -24 }),
  'sound/s14_g2_wheel.mp3': effect('trolley', { loop: true, loud: -34 }),
})
