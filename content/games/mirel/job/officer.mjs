// A village in summer and in snow. A masked cat has been at the cookies, and tunnels from house to house; the child patrols the roads.
import {
  bead, both, box, cardOf, childIn, disc, down, effect, egg, face, faceOf, filesOf, fir, friend, glow, gold, holding, icon, lighter,
  millSails, narrated, oval, picture, pierced, pivoted, place, plump, posed, posy, recoloured, rimmed, rod, rows, several, shade, shadow,
  shape, sheet, slab, snowman, solid, standing, star, streetLamp, tree, vehicle, voice, white, within,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'
import { factory, gingerbread, snow, streetInTheSnow, streetInTheWood, streetInTown, toadstoolHouse, toadstoolMill, wood } from './officer.village.mjs'

const blue = '#4f8ff2', navy = '#3d5aa8', red = '#ff5d6e', night = '#4b4470', earth = '#7a4d52', tyre = '#5a5078'

// ---- who is chased
const sack = rod('M0 0L14 14', '#e8c48e', 12) + solid('M8 8Q70 0 66 52Q60 84 24 80Q-12 72 8 8Z', '#f0cf9a') + icon('cookie', 35, 48, 46)
const cat = friend('cat', { wears: {
  head: pierced(slab(-70, -192, 70, -148, 22) + egg(-26, -168, 17) + egg(26, -168, 17), night) +
    solid('M-46 -204Q-42 -246 0 -246T46 -204Z', night) + solid(slab(-52, -214, 52, -196, 9), red),
  body: within(egg(0, -70, 43, 48), box(-50, -120, 100, 82, 0, white) + several(4, i => box(-50, -108 + i * 19, 100, 10, 0, night))),
} })
const thief = holding(cat, place(sack, -10, -14, { size: 0.8 })), bunny = holding(friend('rabbit'), icon('carrot', 8, -14, 70))
// A rim sets them off from the houses behind, the thief and the rabbit alike.
const popped = (figure, size, does, moment) => picture(110, 120, rimmed(place(posed(figure, does, moment), 45, 111, { size }), white, 3.5))
const mound = up => oval(0, 5, 56, 15, '#fff3d6') + oval(0, -1, 42, 11, shade(earth, 0.8), { see: 0.55 }) +
  solid(`M-48 6Q-44 -8 -30 -5Q-18 ${-8 - up} 0 -4Q18 ${up - 12} 30 -5Q44 -8 48 6Q0 20 -48 6Z`, earth) +
  both(s => bead(s * (38 + up), -12 - up * 2 + s * 3, 4, earth))

// ---- the patrol car, on frames 70 points high; the child's face stands on their upper edge
const uniform = x => solid(slab(x - 15, 1, x + 15, 36, 12), navy) + star(x + 6, 14, 4, gold)
const light = (x, y, colour, isOn) => (isOn ? disc(x, y, 11, glow(colour)) : '') +
  solid(slab(x - 5, y - 6, x + 5, y + 7, 5, 1), isOn ? colour : '#e6e9f7')
const wheel = x => solid(egg(x, 57, 11), tyre) + bead(x, 57, 4.5, white)
const atTheWheel = uniform(28) + rod('M34 14L47 22', navy, 7) + disc(49, 22, 4.5, night)
const fromTheSide = beat => shadow(40, 64, 34) + atTheWheel +
  shape('M53 28L55 12Q63 14 66 28Z', '#c8ecff', { line: white, width: 2 }) + light(11, 20, beat ? red : '#35c4ff', true) +
  solid('M10 26H62Q77 28 77 44V50Q77 57 70 57H9Q3 57 3 50V33Q3 26 10 26Z', blue, box(22, 24, 34, 36, 0, white)) + star(39, 40, 8, gold) +
  bead(72, 39, 4, '#ffe97f') + wheel(17) + wheel(62)
const endOn = (beat, lamps) => both(s => solid(slab(25 + s * 15 - 6, 48, 25 + s * 15 + 6, 67, 5), tyre)) + uniform(25) +
  light(12, 23, red, beat) + light(38, 23, '#35c4ff', !beat) + solid(slab(3, 28, 47, 59, 13, 7), blue, box(16, 26, 18, 36, 0, white)) +
  star(25, 41, 6.5, gold) + both(s => bead(25 + s * 15, 45, 4.2, lamps)) + rod('M7 57H43', '#dfe6f7', 5)
const cars = [
  beat => picture(80, 70, place(fromTheSide(beat), 80, 0, { flip: true })), beat => picture(50, 70, endOn(beat, red)),
  beat => picture(50, 70, endOn(beat, '#ffe97f')), beat => picture(80, 70, fromTheSide(beat)),
]
const cap = solid('M-50 -30Q-74 -62 -40 -72Q0 -86 40 -72Q74 -62 50 -30Q0 -44 -50 -30Z', navy) +
  solid('M-54 -24Q-54 -44 0 -46T54 -24Q0 -32 -54 -24Z', night) + star(0, -61, 11, gold)

// ---- what stands in the two villages, and what moves there
/** They are smaller and paler than whoever comes up before them. */
const behind = drawing => recoloured(place(drawing, 0, 12, { size: 0.78 }), colour => lighter(colour, 0.3))
const swaying = drawing => n => place(drawing, 0, 34, { turn: [0, 3, 0, -3][n] })
const waving = n => standing(snowman(), 0, 20, 0.28, 'wave', n / 4)
const lantern = n => disc(0, -26, 20 + n % 2 * 5, glow('#fff0a8')) + streetLamp(0, 44, 0.55)
const fountain = n => place(solid(egg(-14, 20, 26, 12), '#e6e9f7') + oval(-14, 18, 20, 7, '#8fdcff') + rod('M-14 16V-4', '#e6e9f7', 7) +
  both(s => several(3, i => bead(-14 + s * (3 + i * 6 + n * 1.5), -14 + (i + n / 4 - 0.8) ** 2 * 5, 2.6, '#5cc4ff'))), -14, 0)
const scenery = {
  f: { still: [toadstoolHouse('#5cb0f0'), toadstoolHouse(red, 'cookie'), toadstoolHouse('#ffa03c', 'bread'), toadstoolHouse('#b08cf2'),
    toadstoolMill],
    moving: [swaying(posy(0, 0, 0.7)), swaying(tree(0, 0, 0.8)), fountain, n => place(millSails, 0, 33, { size: 0.56, turn: n * 22.5 }),
      n => several(2, i => disc(n + i * 4 - 10, -42 - n * 3 - i * 12, 4 + i * 2 + n / 2, white, { see: 0.85 })),
      swaying(tree(20, 0, 0.7, '#ffb3c7')), swaying(posy(0, 0, 0.6, 1))] },
  s: { still: [gingerbread('#ff9fb5'), gingerbread('#8fb8f5', 'cupcake'), gingerbread('#7fd6b0'), factory, gingerbread('#c5a3f2')],
    moving: [n => place(waving(n), 14, -14), n => place(lantern(n), 70, -30, { size: 0.8 }), waving, lantern,
      n => place(waving(n), 14, 14, { size: 0.8 }), swaying(fir(4, 16, 0.4, { snow: true }))] },
}

// ---- title, card and ending
const officer = childIn(({ band }) => ({ sleeves: navy, trousers: navy, shoes: night,
  hat: place(cap, 0, -174, { size: 1.06 }),
  body: plump(band(-120, -20), navy) + shape(band(-52, -43), night) + box(-7, -50, 14, 11, 3, gold) + star(18, -80, 10, gold) }),
    face('happy'))
const crumbs = rows([[590, 486], [660, 500], [930, 496]], (x, y, i) => shadow(x, y, 22) + icon('cookie', x, y - 20, 46, { turn: i * 50 }))
const lifted = 46                                                   // clear of the words and cards
const show = (street, isOver) => picture(1024, 614, place(street + standing(vehicle('police', blue), 186, 466, 1.25, isOver ? 'wave' : 'surprise', 1) +
  standing(officer, 460, 480, 1.3, 'still') + (isOver ? standing(friend('cat'), 660, 474, 1.1, 'wave') +
    place(sack, 716, 376, { size: 1.2 }) + standing(bunny, 890, 474, 1, 'cheer', 0) : crumbs + standing(thief, 780, 484, 1.25, 'walk', 0.2)), 0, -lifted))

export default {
  game: [2, 1],
  tile: box(0, 0, 118, 118, 0, down('#bfe3ff', '#e4f6ff')) + place(fromTheSide(1), 22, 50, { size: 0.92 }) +
    place(place(face('happy'), 0, 0, { size: 0.34 }) + cap, 48, 38, { size: 0.38 }),
  files: lang => ({
    ...narrated({
      opText: lang('쿠키 도둑이 나타났어요! 경찰관, 출동!', 'A cookie thief is about! Off you go, officer!'),
      edText: lang('쿠키를 모두 찾았어요! 고마워요, 경찰관님!', 'All the cookies are back! Thank you, officer!'),
      opVal: faceOf(460, 480 - lifted, 1.3), edVal: faceOf(460, 480 - lifted, 1.3),
    }),
    'title.mp3': voice(lang('출동! 경찰관!', 'The police officer!')),
    'narr_01.mp3': voice(lang('가면 쓴 도둑이 나오면 콕 눌러요! 토끼는 도둑이 아니에요.',
      'Tap the thief with the mask! The bunny is no thief.')),
    ...filesOf(lang(['하나', '둘', '셋', '넷', '다섯', '여섯', '일곱', '여덟'], ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight']),
      (count, i) => ({ [`card_${i}.mp3`]: voice(lang(`잡았다! ${count}!`, `Got you! ${count}!`)) })),
    'snd_police1.mp3': voice(lang('앗, 나는 토끼예요!', 'Oh! I\'m just a bunny!'), 'rabbit'),
    'snd_police2.mp3': effect('pop'),
    'snd_police3.mp3': effect('police-car', { loop: true, loud: -28 }),
    'snd_police4.mp3': voice(lang('헤헤, 못 잡았지!', 'Hee hee! Missed me!'), 'cat'),
    'snd_police5.mp3': effect('whistle', { loud: -26 }),
    'op.jpg': show(streetInTown, false), 'ed.jpg': show(streetInTheSnow, true), 'ed_2.jpg': show(streetInTheWood, true),
    ...hats(officer, 1.3),

    'fbg.jpg': picture(1024, 614, wood), 'sbg.jpg': picture(1024, 614, snow),
    'card.png': cardOf(standing(thief, 205, 376, 1.25, 'surprise', 1) + star(90, 96, 40, gold) + star(90, 96, 22, blue), '#bfe3ff'),
    'data_item.plist': sheet({
      ...filesOf(Object.entries(scenery), ([map, { still, moving }]) => ({
        ...filesOf(still, (drawing, i) => ({ [`${map}1_${i + 1}.png`]: pivoted(behind(drawing)) })),
        ...filesOf(moving, (draw, i) => filesOf([0, 1, 2, 3], n => ({ [`${map}${i + 2}_${n + 1}.png`]: pivoted(draw(n)) }))),
      })),
      ...filesOf(cars, (car, i) => ({ [`police${i + 1}_1.png`]: car(0), [`police${i + 1}_2.png`]: car(1) })),
      'cap.png': pivoted(place(cap, 0, 0, { size: 2.5 })),
      ...filesOf([0, 0.25, 0.5], (moment, i) => ({ [`thief${i + 1}.png`]: popped(thief, 0.41, 'walk', moment) })),
      'thief4.png': popped(thief, 0.41, 'surprise', 1),
      'rabbit1.png': popped(bunny, 0.36, 'stand', 0), 'rabbit2.png': popped(bunny, 0.36, 'surprise', 1),
      'thief ground1.png': pivoted(mound(0)), 'thief ground2.png': pivoted(mound(4)),
    }),
  }),
}
