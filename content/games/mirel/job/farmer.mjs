// A kitchen garden on a summer morning: two ridges of earth before a barn and a windmill, and the child in a sun hat.
import {
  again, alive, around, bead, both, box, bush, cardOf, cheeks, childIn, clipped, cloud, cream, cropped, disc, down, effect, egg, empty,
  eyes, face, faceOf, fence, friend, glow, gold, greens, hill, holding, icon, lawn, looking, mouths, move, narrated, oval, picture, pivoted,
  place, plump, posed, posy, rod, rounded, rows, several, shade, shadow, shape, sheet, skeleton, sky, slab, solid, standing, stroke,
  sunBall, together, tree, voice, white, windmill, without, withPart,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'

const earth = '#b98256', leafy = '#4fb859', straw = '#ffd97a', wicker = '#e8ab62', red = '#f7554a', teal = '#4cc3d9'
const plots = [[360, 360], [512, 360], [657, 360], [807, 360], [290, 445], [441, 445], [587, 445], [737, 445], [875, 445]]

// ---- the farm ---------------------------------------------------------------------------------------------------------
const barn = place(shadow(0, 0, 96) + solid(rounded(8, [-76, 0], [-76, -80], [-48, -122], [0, -142], [48, -122], [76, -80], [76, 0]), '#ff9486') +
  rod('M-84 -76L-52 -126L0 -148L52 -126L84 -76', cream, 11) + box(-34, -68, 68, 66, 4, '#f07f72', { line: cream, width: 6 }) +
  stroke('M-32 -66L32 -4M32 -66L-32 -4', cream, 5) + disc(0, -100, 13, '#ffe9b0', { line: cream, width: 5 }), 112, 262)
const haystack = (x, y, size) => place(shadow(0, 0, 44) +
  solid('M-40 0Q-42 -62 0 -64Q42 -62 40 0Z', straw, stroke('M-22 -20l4 -14M2 -34v-14M20 -14l-3 -14', shade(straw, 0.5), 3)), x, y, { size })
const ridge = (left, right, y) => plump(slab(left, y - 30, right, y + 42, 36), earth, 7) +
  several(22, i => oval(left + 30 + i * 113 % (right - left - 60), y + 14 + i * 7 % 20, 4, 2.5, shade(earth, 0.4)))
const soil = plump(rounded(70, [250, 306], [916, 306], [1004, 516], [164, 516]), '#dcae7c', 6) + ridge(282, 888, 358) + ridge(212, 952, 444) +
  rows(plots, (x, y) => oval(x, y + 2, 33, 15, '#d29c6c') + oval(x, y, 29, 12, down('#6e4531', '#8a5a3c')))
const farm = sky(1024, 320, ['#8fd6ff', '#fff6dc']) + cloud(520, 96, 0.7) + cloud(820, 70, 0.5) +
  hill(1024, 614, 214, greens.haze, { swing: 22 }) +
  windmill(950, 250, 0.85) + hill(1024, 614, 256, greens.far, { swing: 8, from: 2 }) + barn + haystack(226, 270, 0.8) + tree(12, 290, 1.5) +
  fence(270, 290, 35, 0.9) + lawn(14, { y: 540, w: 1024, h: 64 }) + soil + bush(1000, 620, 1.7, { dots: gold }) + posy(60, 590, 1.5)
/** The earth from a height downwards once more: seeds come up from behind it. */
const band = top => cropped(picture(1024, 614 - top, place(clipped(0, top, 1024, 64, 0, soil), 0, -top)))

// ---- what grows -------------------------------------------------------------------------------------------------------
const leaf = (x, y, turn, size, colour = leafy) =>
  place(plump('M0 0C-24 -14 -18 -42 0 -56C18 -42 24 -14 0 0Z', colour, 2) + stroke('M0 -4V-40', shade(colour, 0.35), 2), x, y, { turn, size })
const seedling = rod('M0 0V-40', '#7fd65f', 8) + both(s => leaf(0, -36, s * 52, 0.9, '#7fd65f'))
const vine = rod('M6 0V-196', '#f0cf9a', 7) + rod('M0 0Q-12 -50 2 -92T-2 -180', leafy, 8) +
  rows([[-58, 42, 0.6], [-92, 58, 0.85], [-128, 66, 1], [-158, 54, 0.95], [-176, 22, 0.6]], (y, turn, size, i) =>
    both(s => leaf(0, y + s * 5, s * turn, size, i % 2 ? leafy : '#68c963')))
const blade = (y, s, size) => place(plump('M0 0Q10 -62 66 -44Q26 -40 0 14Z', s > 0 ? '#68c963' : leafy, 2), 0, y, { size, flip: s < 0 })
const stalk = stroke('M0 -226l-14 -22M0 -226v-28M0 -226l14 -22', '#f2c14e', 5) +
  rows([[-44, 0.6], [-92, 0.9], [-140, 1], [-186, 0.75]], (y, size) => both(s => blade(y + s * 9, s, size))) + rod('M0 0V-228', '#68c963', 11)
const tomato = colour => solid(egg(0, 2, 37, 33), colour) + place(around(5, plump(egg(0, -11, 5, 12), '#3a9e4e', 1)), 0, -24, { size: 0.85 })
const cob = colour => solid(egg(0, -6, 21, 42), colour,
  stroke(several(7, i => `M-22 ${i * 10 - 38}q22 6 44 0`) + 'M-8 -48v84M8 -48v84', shade(colour, 0.35), 2)) +
  both(s => place(solid('M0 44Q-36 34 -31 -12Q-6 6 4 40Z', '#9be072'), 0, 0, { flip: s > 0 }))
/** Maize comes up as a grass: blades, and no pair of round leaves. */
const shoot = rod('M0 0V-34', '#7fd65f', 9) + rows([[-20, -1, 0.62], [-30, 1, 0.72]], (y, s, size) => blade(y, s, size)) +
  solid('M-6 -30Q-8 -58 4 -78Q10 -54 6 -30Z', '#7fd65f')
const plant = (young, grown, options) => skeleton(
  alive({ small: [{ plain: young, none: '' }, 0, 0], tall: [{ none: '', plain: grown }, 0, 0] }, { foot: [0, 0] }), {
    1: move(0.6, { small: { size: [0.1, 1.15, 1] } }),
    2: move(1.3, { small: { look: ['none'] }, tall: { look: ['plain'], size: [[0, 0.45], [1.1, 1.04], [1.3, 1]], turn: [0, -4, 4, 0] } }),
  }, options)
const mound = solid('M-33 7Q-26 -14 0 -14Q26 -14 33 7Q30 16 0 16T-33 7Z', '#a06c46') +
  rows([[-12, 2], [4, -3], [14, 6]], (x, y) => oval(x, y, 4, 3, straw))
const pellets = plump(egg(0, 0, 46, 15), '#7d5238', 2) +
  several(11, i => bead(i * 7.4 - 37, [-1, -8, 4][i % 3], 5, [white, '#ffb3d1', '#a8e6ff', gold][i % 4]))

// ---- the farmer -------------------------------------------------------------------------------------------------------
const hat = solid(egg(0, -42, 70, 15), teal) + solid('M-42 -44Q-44 -88 0 -88Q44 -88 42 -44Q0 -36 -42 -44Z', teal, box(-46, -58, 92, 13, 0, white))
const kid = childIn(({ band }) => ({
  body: plump(band(-116, -40), red) + plump(band(-62, -20), '#4a90e8') + shape(slab(-22, -90, 22, -52, 9), '#5a9cf0') +
    both(s => stroke(`M${s * 16} -86L${s * 21} -108`, '#3f7fd6', 8) + disc(s * 15, -83, 4, gold)),
  hat: place(hat, 0, -164), sleeves: red, trousers: '#4a90e8', shoes: '#3fb894',
}), face('happy'))
const sack = (colour, label) => solid('M-16 -14H16L12 -4Q34 14 28 42Q0 50 -28 42Q-34 14 -12 -4Z', colour) + rod('M-13 -4H13', red, 4) +
  disc(0, 24, 16, white) + label
const [seedSack, foodSack] = [sack('#f5dcae', rows([[-6, 27], [6, 27], [0, 17]], (x, y) => oval(x, y, 4, 5.5, earth))),
  sack('#b79cf5', leaf(0, 36, 0, 0.44))]
const pennant = rod('M0 20V-84', wicker, 6) + solid(rounded(5, [2, -86], [58, -64], [2, -42]), red)
const grains = colour => rows([[0, 0], [12, 8], [-9, 12], [4, 20], [-3, -10]], (x, y) => bead(x, y, 4.5, colour))
const grounded = withPart(kid, 'shadow', { on: 'all', shows: shadow(0, -2, 56), under: 'legL' })
const farmer = withPart(holding(grounded, { seeds: seedSack, food: foodSack, flag: pennant }), 'grains',
  { at: [84, -70], on: 'all', shows: { none: '', ...Object.fromEntries(Object.entries({ tomato: cream, corn: gold, food: '#ffb3d1' })
    .map(([name, colour]) => [name, place(grains(colour), 84, -70)])) } })
const waits = held => together('stand', { heldR: { look: [held] } })
const strews = (held, what) => move(0.7, {
  heldR: { look: [held], turn: [0, 70, 50, 70, 0] }, body: { turn: [0, 10, 10, 0] },
  grains: { look: [[0, 'none'], [0.15, what], [0.68, 'none']], lift: [[0.15, 0, 'quickening'], [0.7, -48]], shift: [0, -18] },
})
const shoos = move(0.9, { heldR: { look: ['flag'], turn: again(3, -20, 40) }, armL: { turn: again(3, 60, 100) },
  all: { lift: again(2, 0, 16) } })

const can = rod('M-34 -22Q-66 -24 -62 4T-34 26', shade(teal, 0.2), 9) + solid(slab(-42, -36, 34, 42, 16), teal, box(-44, 22, 80, 8, 0, white)) +
  oval(-4, -33, 31, 6, shade(teal, 0.7))
const spout = rod('M10 0H66', teal, 16) + solid(rounded(5, [60, -8], [88, -21], [88, 21], [60, 8]), gold)
const waterer = shadow(0, 0, 70) + place(posed(without(kid, 'face0', 'hat', 'head', 'armL', 'armR')), 0, 0, { size: 1.4 }) +
  both(s => rod(`M${s * 42} -134L${s * 54} -112`, red, 30)) + place(can, 4, -82) + bead(-56, -94, 15, '#3fb894') + bead(44, -112, 15, '#3fb894')
const drop = solid('M0 -12Q9 2 8 5A8 8 0 0 1 -8 5Q-9 2 0 -12Z', '#5cc4ff')

// ---- visitors ---------------------------------------------------------------------------------------------------------
const plumage = '#6a63a8'
const wing = s => [place(solid('M0 -8Q34 -12 40 30Q28 24 24 32Q14 24 8 28Q-6 12 0 -8Z', shade(plumage, 0.2)), s * 28, -4, { flip: s < 0 }),
  s * 30, -4]
const crow = alive({
  armL: wing(-1), armR: wing(1),
  body: both(s => stroke(`M${s * 13} 34v16m-8 2l8 -3l8 3`, '#4a4470', 5)) + stroke('M0 -46l-8 -14M2 -46l6 -16', plumage, 7) +
    solid(egg(0, -4, 41, 45), plumage, oval(0, 30, 24, 20, '#a9a2dc')) + both(s => disc(s * 15, -16, 14, white)) +
    solid(rounded(5, [-14, -1], [14, -1], [0, 20]), '#4a4470'),
}, { face: { at: [0, -16], size: 0.8, apart: 18, mouth: 0 } })
const flaps = eyes => move(0.4, looking(eyes, 'smile'),
  { armL: { turn: [10, 100, 10] }, armR: { turn: [-10, -100, -10] }, all: { lift: [6, -4, 6] } })
const pecks = together('stand', { body: { turn: [0, 0, -26, -6, -26, 0, 0, 0, 0] } })
const sunny = sunBall(104) + eyes([34, 42], 1.4).happy + cheeks(60, 58, 12) + mouths(62, 1.2, { plain: true }).open
const rays = disc(0, 0, 250, glow('#fff08a')) + around(10, shape(rounded(16, [-34, -134], [0, -240], [34, -134]), '#ffd24a'))

const basketBack = solid(egg(0, -86, 128, 30), wicker) + oval(0, -85, 114, 21, shade(wicker, 0.8))
const basketFront = solid('M-128 -82Q0 -52 128 -82L108 -18Q104 -4 86 -4H-86Q-104 -4 -108 -18Z', wicker,
  stroke(several(9, i => `M${i * 28 - 112} -84L${i * 23 - 92} 0`) + 'M-130 -56Q0 -28 130 -56M-130 -34Q0 -8 130 -34', shade(wicker, 0.4), 3)) +
  rod('M-128 -82Q0 -52 128 -82', straw, 13)
const crops = {
  tomatoes: { plant: vine, fruit: tomato(red) },
  corn: { plant: stalk, fruit: cob(gold) },
}
const basketOf = (back, front) => basketBack + rows([[-70, -110, -20], [66, -112, 20]], (x, y, turn) => place(back, x, y, { turn })) +
  rows([[0, -128], [-36, -92], [38, -90]], (x, y) => place(front, x, y)) + basketFront

const field = plant => rows(plots, (x, y) => place(plant + mound, x, y))
const show = crop => picture(1024, 614, farm, field(crop ? crop.plant : seedling), standing(crop ? kid : farmer, 150, 470, 1.25, 'still'),
  standing(friend('mirel'), 950, 500, 0.95, crop ? 'cheer' : 'wave', 0), crop ? place(basketOf(crop.fruit, crop.fruit), 270, 476, { size: 0.7 })
    : icon('butterfly', 640, 170, 84, { turn: 14 }))
const cards = [
  [place(seedSack, -34, -20, { size: 2.1 }) + place(seedling + mound, 56, 56, { size: 0.9 }), '#ffe9b0'],
  [place(place(spout, 22, 0, { turn: -20 }) + can, -28, 0, { size: 1.05 }) +
    rows([[84, 4], [76, 34], [92, 50]], (x, y) => place(drop, x, y)), '#c8ecff'],
  [place(foodSack, 0, -40, { size: 2.2 }) + place(pellets, 0, 72, { size: 1.2 }), '#ffd9e8'],
  [place(posed(crow, flaps('happy'), 0.4), 0, 4, { size: 1.25 }), '#d9f5c8'],
  [place(basketOf(crops.corn.fruit, crops.tomatoes.fruit), 0, 62, { size: 0.72 }), '#ffe0c2'],
]

/** So many seeds a second fall on the soil; plant food rustles out of its sack, too. */
const strewn = (many, rustle) => effect(({ scene, air, grains }) => {
  const swell = [0.2, 1, 0.9, 0.6, 0.3, 0.1]
  return scene([0, grains(0.7, { many, low: 2000, high: 7500, ring: 2, swell })], [0, air(0.7, { low: 300, high: 6000, swell }), rustle])
})

export default {
  game: [2, 5],
  tile: box(0, 0, 118, 118, 0, down('#aee2ff', '#c6ec92')) + place(place(face('happy'), 0, 0, { size: 0.36 }) + hat, 52, 64, { size: 0.6 }) +
    place(tomato(red), 90, 92, { size: 0.56 }),
  files: lang => ({
    ...narrated({
      opText: lang('농부가 되어 맛있는 채소를 길러요!', 'Be a farmer and grow something tasty!'),
      edText: lang('바구니가 가득 찼어요! 고마워요, 농부님!', 'The basket is full! Thank you, farmer!'),
      opVal: faceOf(150, 470, 1.25), edVal: faceOf(150, 470, 1.25),
    }),
    'title.mp3': voice(lang('쑥쑥 농부!', 'The little farmer!')),
    'narr_01.mp3': voice(lang('구멍을 콕 눌러서 씨앗을 심어요.', 'Tap each hole to sow a seed.')),
    'narr_02.mp3': voice(lang('새싹을 꾹 눌러서 물을 줘요.', 'Hold your finger on the sprouts to water them.')),
    'narr_03.mp3': voice(lang('동그라미를 눌러서 거름을 줘요.', 'Tap the rings to feed the plants.')),
    'narr_04.mp3': voice(lang('까마귀가 왔어요! 콕 눌러서 쫓아요.', 'Here come the crows! Tap them to shoo them away.')),
    'narr_05.mp3': voice(lang('잘 익었어요! 하나씩 눌러서 따요.', 'All ripe! Tap them to fill the basket.')),
    'card_0.mp3': effect('twinkle', { loud: -26 }),   // no words: the next step is being told just then
    'snd_feed.mp3': strewn(120, 0.05),
    'snd_biryo.mp3': strewn(1000, 0.6),
    'snd_water.mp3': effect('shower', { loop: true, loud: -25 }),
    'snd_sun.mp3': effect('chime'),
    'snd_crow.mp3': effect('crow'),
    'snd_crow_hit.mp3': effect('boing'), 'snd_crow_hide.mp3': effect('whoosh'), 'snd_fruit.mp3': effect('pop'),
    'snd_basket.mp3': effect('drop'),
    'op.jpg': show(), 'ed.jpg': show(crops.tomatoes), 'ed_2.jpg': show(crops.corn), ...hats(kid, 1.25),

    'bg1.jpg': picture(1024, 614, farm),
    'water.png': pivoted(place(drop, 0, 0, { size: 0.62 })),
    'job_famer_kid.json': skeleton(farmer, {
      '1-1': waits('seeds'), '2-1': strews('seeds', 'tomato'), '2-2': strews('seeds', 'corn'),
      '3-1': waits('food'), '3-2': strews('food', 'food'), '4-1': waits('flag'), '4-2': shoos,
    }, { middle: 112, names: { face0: 'face0_0' } }),
    'job_famer_tomato.json': plant(seedling, vine, { middle: 112, aside: -9 }),
    'job_famer_corn.json': plant(shoot, stalk, { middle: 140 }),
    'job_famer_bird.json': skeleton(crow, { 1: flaps('open'), 3: pecks, 4: 'surprise', 5: flaps('wide') }),
    'data_item.plist': sheet({
      'bg2.png': band(378), 'bg3.png': band(463),
      'mark.png': pivoted(oval(0, 0, 38, 20, 'none', { line: white, width: 10 }) + oval(0, 0, 38, 20, 'none', { line: gold, width: 5 })),
      '1_1.png': pivoted(mound, { size: [110, 62] }), '4_1.png': pivoted(pellets),
      '8_20.png': cropped(picture(240, 160, place(waterer, 122, 152))), '8_21.png': pivoted(spout, { anchor: [0, 0.5] }),
      'hat.png': pivoted(place(hat, 0, 0, { size: 256 / 110 })),
      '3_12.png': pivoted(tomato('#c4ea7c')), '3_13.png': pivoted(tomato('#e32d25')), '3_full2.png': empty(130, 200),
      '2_11.png': pivoted(cob('#dff5a8')), '2_12.png': pivoted(cob(gold)), '2_full2.png': empty(130, 260),
      '5_1.png': pivoted(rays), '5_2.png': pivoted(sunny),
      '7_full.png': empty(280, 140), '7_1.png': picture(280, 100, place(basketBack, 140, 140)),
      '7_2.png': picture(280, 100, place(basketFront, 140, 98)),
    }),
    'data_card.plist': sheet(Object.fromEntries(cards.map(([drawing, colour], i) =>
      [`${i + 1}.png`, cardOf(place(drawing, 220, 216, { size: 1.7 }), colour)]))),
  }),
}
