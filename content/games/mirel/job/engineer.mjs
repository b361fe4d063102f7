// A steam train with four open wagons rolls through farmland in autumn. The child stands on the footplate.
import {
  alive, around, bead, bench, blob, box, bush, cardOf, childIn, cloud, cropped, disc, down, effect, egg, face, faceOf, fence, filesOf,
  friend, gold, house, icon, lighter, mountain, narrated, oval, picture, pivoted, place, plump, posed, posy, puffs, rod, rounded, rows,
  several, shade, shadow, shape, sheet, skeleton, sky, slab, solid, spin, standing, star, streetLamp, stroke, together, tree, tuft, voice,
  white, windmill, withPart,
} from '../../../kit.mjs'
import { hats, neighbours } from './job.crew.mjs'

const red = '#f4574f', green = '#3fb894', denim = '#5a86d8', iron = '#5d5680'

// ---- who wants to ride
const animals = [...neighbours.map(({ kind }) => kind), 'bear', 'dino', 'elephant', 'fox', 'hippo', 'mouse', 'rabbit', 'mirel', 'dabu', 'sisel']
  .map((kind, i) => ({ figure: friend(kind), colour: neighbours[i % 10].colour }))
/** It looks to the right; `wing` is in degrees. */
const bird = (colour, crest, wing) => posed(alive(solid(rounded(7, [-26, 2], [-64, -20], [-58, 18]), shade(colour, 0.2)) +
  plump(rounded(3, [32, -12], [56, -2], [32, 7]), '#ffa733', 1) + rod('M6 -32q-2 -10 -12 -12M12 -32q2 -9 8 -11', crest, 6) +
  solid(egg(0, 0, 42, 36), colour, oval(12, 30, 28, 16, lighter(colour, 0.6))) +
  place(solid(egg(-18, 0, 24, 13), crest), -14, 8, { turn: wing }), { face: { at: [14, -10], size: 0.58, mouth: 0 } }))
const birds = [['#55b4fa', '#3d7fd8'], ['#ff8fb5', '#f2608c'], ['#ffd84a', '#ff9a3c'], ['#7fd068', red], ['#b79cf5', gold], ['#f4f6ff', '#8fd0ff']]
const stub = 'M-38 -24H38V-8A8 8 0 0 0 38 8V24H-38V8A8 8 0 0 0 -38 -8Z'
const ticket = place(stroke(stub, white, 13) + solid(stub, gold, stroke('M20 -20v6m0 8v8m0 8v8', '#e8962a', 3)) + icon('locomotive', -8, -1, 40),
  0, 0, { turn: -8 })
const cross = stroke('M-70 -70L70 70M70 -70L-70 70', white, 66) + rod('M-70 -70L70 70M70 -70L-70 70', '#ff7d8e', 42)

// ---- the land, in three strips that pass at three speeds
const far = sky(1024, 614, ['#7ccbff', '#c9ecff', '#fff1d6', '#fff1d6', '#fff1d6']) + cloud(170, 120, 0.7) + cloud(560, 96, 0.5) +
  cloud(850, 140, 0.6) +
  rows([[0, 0.8], [250, 1], [520, 0.7], [760, 0.9], [1024, 0.8]], (x, size) => mountain(x, 280, size, '#c3cdf2'))
const field = (w, h, top, swing, colours) => shape(`M-2 ${top}H0Q${w / 4} ${top - swing} ${w / 2} ${top}T${w} ${top}h2V${h}H-2Z`, down(...colours))
const hay = (x, y) => shadow(x, y, 26) + solid(blob(24, y - 38, y, { x, belt: y - 8, low: 0.9 }), '#ffd977',
  stroke(`M${x - 26} ${y - 16}h52`, '#e8b04a', 3))
// Those who wait far off stand on a lane, the near ones on the platform.
const lane = shape('M-2 140H0Q192 132 384 140T768 140h2V184h-2Q576 192 384 184T0 184h-2Z', down('#f7e3b5', '#f0d49c')) +
  several(11, i => oval(34 + i * 70, 150 + i * 11 % 26, 6, 2.5, '#e2bf85'))
const farMeadow = things => cropped(picture(768, 500, field(768, 500, 108, 26, ['#d9ec9a', '#b4dc78', '#b4dc78']), lane, things,
  several(12, i => tuft(30 + i * 62, 204 + i * 37 % 30, 0.7, '#a3cc62'))))
const farMeadows = [
  farMeadow(house(180, 112, 0.42) + tree(110, 114, 0.7, '#ffb85c') + fence(232, 116, 6, 0.6) + hay(520, 132) + tree(660, 130, 0.8, '#ff9a6b')),
  farMeadow(windmill(220, 110, 0.5) + hay(320, 120) + tree(520, 130, 0.7, '#ffd15c') + tree(580, 134, 0.85, '#ffb85c')),
]
const track = box(0, 214, 1024, 46, 0, down('#ead9bd', '#d9c2a0')) + several(16, i => box(12 + i * 64, 242, 40, 12, 5, '#b98458')) +
  box(0, 236, 1024, 8, 0, down('#c3cde2', '#8f9cc8'))
const pumpkin = (x, y) => shadow(x, y, 20) + stroke(`M${x} ${y - 26}l3 -7`, '#58b34a', 4) +
  solid(egg(x, y - 13, 19, 14), '#ffa23e', oval(x, y - 13, 8, 15, 'none', { line: '#ee8428', width: 2 }))
const platform = box(-2, 140, 1028, 76, 0, down('#e0ae94', '#efc9ac')) +
  several(51, i => box(i % 17 * 64 - 29 - Math.floor(i / 17) % 2 * 32, 152 + Math.floor(i / 17) * 21, 58, 16, 5, '#f5d6bd', { see: 0.7 })) +
  box(-2, 76, 1028, 62, 0, down('#efe3d6', '#fff6e8')) + stroke(several(17, i => `M${i * 64 + 8} 78l-16 46`), '#e2d2c2', 2.5) +
  several(16, i => box(i * 64 + 10, 126, 44, 6, 3, '#ffd977')) + box(-2, 136, 1028, 10, 0, down(white, '#dcc8b8'))
const nearMeadow = things => cropped(picture(1024, 260, field(1024, 260, 36, 16, ['#b0e070', '#7fce54']), platform, things, track))
const trunk = (x, y, colour) => shadow(x, y, 26) + stroke(`M${x - 7} ${y - 28}v-6h14v6`, shade(colour, 0.5), 3) +
  solid(slab(x - 22, y - 29, x + 22, y, 7), colour, stroke(`M${x - 12} ${y - 30}v30m24 0v-30`, '#fff6e8', 3))
const nearMeadows = [
  nearMeadow(bush(230, 70, 0.7, { leaves: '#ffb85c' }) + streetLamp(60, 90, 0.56) + pumpkin(450, 66) + pumpkin(490, 72) + bench(680, 92, 1.1) +
    trunk(760, 94, '#62c9c4') + posy(900, 70, 0.7)),
  nearMeadow(fence(140, 72, 7, 0.8) + streetLamp(60, 90, 0.56) + bench(450, 92, 1.1) + trunk(620, 92, '#ff9f8a') + trunk(654, 97, '#b79cf5') +
    bush(790, 70, 0.65, { dots: red }) + pumpkin(880, 72)),
]
const land = far + rows([0, 1], i => place(farMeadows[i].svg, i * 768, 144)) + place(nearMeadows[0].svg, 0, 354)

// ---- the train, in screen points
const wagons = [[106, '#ff8f7d'], [281, gold], [461, '#55b4fa'], [636, '#b79cf5']]
const wagon = (x, colour) => rod(`M${x + 70} 556h40`, iron, 7) + solid(slab(x - 78, 508, x + 78, 566, 6, 18), colour, star(x, 540, 11, white)) +
  rod(`M${x - 78} 508H${x + 78}`, lighter(colour, 0.45), 10)
const engine = rod('M930 490V446', iron, 28) + solid(slab(904, 428, 956, 450, 9), gold) + solid(egg(880, 484, 15, 19), gold) +
  solid(slab(836, 480, 984, 556, 36), green, stroke('M868 476v84M904 476v84', gold, 6)) + bead(984, 502, 10, '#ffe97f') +
  solid(slab(736, 496, 850, 562, 10), red, disc(793, 524, 14, gold)) + rod('M736 496H850', lighter(red, 0.45), 10) +
  solid(rounded(6, [966, 548], [986, 548], [1014, 586], [966, 586]), red) + rod('M740 558H972', iron, 12)
const wheels = [...wagons.flatMap(([x]) => [[x - 44, 20], [x + 44, 20]]), [792, 30], [880, 22], [934, 22]]
const wheel = r => solid(egg(0, 0, r), iron) + disc(0, 0, r - 5, red) + around(6, stroke(`M0 0V${7 - r}`, '#ffe3d0', 3)) + disc(0, 0, 5, gold)
const steam = shape(puffs([[0, 0, 16], [-16, 5, 11], [15, 5, 12]]), white)
const hat = solid('M-52 -196Q-62 -250 0 -250T52 -196Q0 -210 -52 -196Z', denim,
  several(7, i => stroke(`M${i * 16 - 48} -254v60`, white, 4, 0.6))) +
  solid('M-58 -192Q-50 -214 0 -214T58 -192Q0 -202 -58 -192Z', shade(denim, 0.3))
const driver = childIn(({ band }) => ({ hat, sleeves: white, trousers: denim, shoes: iron,
  body: plump(band(-120, -20), white) + plump(band(-62, -20), denim) + shape(slab(-26, -90, 26, -52, 9), denim) +
    solid(rounded(6, [-30, -114], [30, -114], [0, -82]), red) }), face('happy'))
const [driverX, driverY, driverSize] = [793, 540, 0.72]

// The train is hung on its driver, so it is drawn in the driver's measure.
const onDriver = drawing => place(place(drawing, -driverX, -driverY), 0, 0, { size: 1 / driverSize })
const parts = [
  ['steam', steam, 930, 420], ['train', place(rows(wagons, wagon) + engine, -driverX, -driverY), driverX, driverY],
  ...wheels.map(([x, r], i) => [`wheel${i}`, wheel(r), x, 590 - r]),
]
const train = parts.reduce((figure, [name, drawing, x, y]) => withPart(figure, name,
  { at: [(x - driverX) / driverSize, (y - driverY) / driverSize], on: 'all', shows: onDriver(place(drawing, x, y)) }), { ...driver, reach: 1100 })
const rolling = together('wave', { length: 1.6, mood: { look: ['smile', 'happy', 'happy'] },
  steam: { shift: [0, -90], lift: [0, 50], size: [0.7, 1.6], see: [1, 0.9, 0], even: true },
  ...filesOf(wheels, (_, i) => ({ [`wheel${i}`]: spin(3) })) })
const seated = figure => place(posed(figure, 'wave', 0.2), 0, 20, { size: 0.42 })

const lifted = 132                                                  // clear of the words and cards
const country = place(land, 0, -lifted) + box(0, 612 - lifted, 1024, 2 + lifted, 0, down('#a5dc6c', '#7fce54')) +
  several(14, i => tuft(36 + i * 74, 520 + i * 47 % 80, 0.9, '#8fd05c')) + posy(50, 600, 1.1) + posy(972, 604, 1.2)
const underSteam = place(posed(train), driverX, driverY - lifted, { size: driverSize }) + place(steam, 890, 366 - lifted, { size: 1.6 })
const waiting = place(bird(...birds[0], 30), 760, 110) + rows([[160, 17], [360, 3], [560, 4]], (x, n) => standing(animals[n].figure, x, 466 - lifted, 0.8, 'wave') +
  place(ticket, x + 88, 362 - lifted, { size: 0.8 }))
const ownFace = faceOf(driverX, driverY - lifted, driverSize)
const passenger = (drawing, colour) => cardOf(drawing + place(ticket, 340, 350, { size: 1.2 }), colour)

export default {
  game: [2, 9],
  tile: box(0, 0, 118, 118, 0, down('#7ccbff', '#fff1d6')) + box(0, 102, 118, 16, 0, '#9fdb72') +
    place(place(posed(driver), driverX, driverY, { size: driverSize }) + engine + rows(wheels.slice(-3), (x, r) => place(wheel(r), x, 590 - r)),
      -256, -108, { size: 0.36 }),
  files: lang => ({
    ...narrated({
      opText: lang('칙칙폭폭! 기관사가 되어 친구들을 태워요!', 'Choo choo! Drive the train and pick up your friends!'),
      edText: lang('모두 탔어요! 신나게 달려요!', 'All aboard! Off we go!'),
      opVal: ownFace, edVal: ownFace,
    }),
    'title.mp3': voice(lang('칙칙폭폭 기관사!', 'The train driver!')),
    'narr_01.mp3': voice(lang('노란 기차표가 있는 친구를 눌러서 태워 줘요!', 'Tap the friends who have a yellow ticket!')),
    'card_0.mp3': voice(lang('어서 타세요!', 'Welcome aboard!')),
    ...filesOf([[2200, 2900, 3], [1500, 2100, 2], [1100, 800, 2]], ([from, to, times], i) => ({ [`snd_train${i + 1}.mp3`]:
      effect(({ repeat, glide }) => repeat(times, 0.16, () => glide(from, to, 0.12)), { loud: -27 }) })),
    'snd_train4.mp3': effect('steamWhistle', { loud: -25 }),
    'snd_train5.mp3': effect('train', { seconds: 3.2, loud: -31 }),
    'op.jpg': picture(1024, 614, country, waiting, underSteam), ...hats(driver, driverSize),
    // Between these two the game seats whoever has come along
    'ed.jpg': picture(1024, 614, country), 'ed_train.png': picture(1024, 614, underSteam),

    'a_baak.jpg': picture(1024, 614, far),
    ...filesOf([0, 1], i => ({ [`b_babk_1_${i + 1}.png`]: farMeadows[i], [`b_babk_2_${i + 1}.png`]: nearMeadows[i] })),
    'engineer_b.json': skeleton(train, [rolling],
      { size: driverSize, aside: (517 - driverX) / driverSize, middle: (driverY - 487) / driverSize, names: { face0: 'face0_0' } }),
    'data_item.plist': sheet({
      'e_1.png': pivoted(place(ticket, 0, 32)), 'x.png': pivoted(cross),
      ...filesOf(animals, ({ figure }, i) => ({
        ...filesOf(['stand', 'wave'], (does, n) => ({ [`b_${i + 1}_${n + 1}.png`]:
          picture(150, 200, standing(figure, 75, 184, 0.55, does, 0.2)) })),
        [`c_${i + 1}.png`]: cropped(picture(110, 110, place(seated(figure), 55, 110))),
      })),
      ...filesOf(birds, (colours, i) => ({
        ...filesOf([40, -25], (wing, n) => ({ [`a_${i + 1}_${n + 1}.png`]: picture(140, 150, place(bird(...colours, wing), 72, 92)) })),
        [`c_${i + 21}.png`]: picture(110, 110, place(bird(...colours, 0), 57, 78, { size: 0.72 })),
      })),
    }),
    'data_card.plist': sheet({
      ...filesOf(animals, ({ figure, colour }, i) => ({ [`${i + 1}.png`]: passenger(standing(figure, 205, 376, 1.15, 'wave'), colour) })),
      ...filesOf(birds, (colours, i) => ({ [`${i + 21}.png`]: passenger(place(bird(...colours, 30), 224, 210, { size: 2.6 }), '#d4f0ff') })),
    }),
  }),
}
