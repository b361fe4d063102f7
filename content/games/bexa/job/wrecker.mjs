// The tow truck: Teskel fetches broken cars from the roads of a city or a riverside, and brings them to his garage.
import {
  around, bead, both, box, cutOut, disc, effect, faceOf, filesOf, flag, gold, icon, millSails, narrated, only, picture, pivoted, place,
  posed, road, rod, rows, sailboat, shadow, shape, sheet, skies, slab, solid, spares, sparkles, standing, star, stroke, tree, tulip,
  tyres, vehicle, voice, white,
} from '../../../kit.mjs'
import { hero, letter, rescueCard, smoke } from './rescue.parts.mjs'
import { city, depot, quay, river } from './wrecker.maps.mjs'

const customers = ['kelpo', 'wemi', 'lumio', 'lirra', 'pelmo', 'valo', 'moffa', 'skav']

// Small things that move, each at one of four moments.
const tilt = [0, 5, 0, -5]
const swaying = drawing => n => place(drawing, 0, 26, { turn: tilt[n] })
const ornaments = {
  tree: swaying(tree(0, 14, 0.8)), flag: swaying(place(flag('#ff6b6b', 40), -4, 0)), balloon: swaying(icon('balloon', 0, -20, 52)),
  tulips: swaying(rows([-12, 4, 18], x => tulip(x, 10, 0.7))), boat: swaying(sailboat(0, 14, 0.58)),
  duck: swaying(icon('duck', 0, -24, 40)),
  butterfly: swaying(icon('butterfly', 0, -26, 26)), bee: swaying(icon('honeybee', 0, -26, 24)),
  fish: swaying(icon('fish', 0, -32, 30)),
  gull: n => place(stroke('M-4 20v7M4 20v7', '#ff9a3d', 3) + solid('M-24 4Q-4 -2 2 -10Q8 -22 18 -14Q24 20 0 22Q-16 20 -24 4Z', white,
    shape('M-30 2Q-2 0 8 10Q-8 18 -24 8Z', '#b9c6e4')) +
    rod('M21 -8l7 2', '#ff9a3d', 4) + disc(14, -9, 2.2, '#4b3a63'), 0, n % 2 * 3),
  tyre: n => place(spares.tyre(17, gold), 0, 30, { turn: n * 18 }),
  sails: n => place(millSails, 0, 5, { size: 0.72, turn: n * 22.5 }),
  fountain: n => rod('M0 30V10', '#dde3f0', 8) + both(s => stroke(`M0 8Q${s * 8} ${-22 - n * 3} ${s * (16 + n)} 22`, '#e6fbff', 4)),
  pinwheel: n => stroke('M0 40V6', white, 3) +
    place(around(4, i => shape('M0 0V-18L11 -9Z', i % 2 ? gold : '#ff7d9c')), 0, 6, { turn: n * 45 }),
}
const frames = (name, { buildings, ornaments: kinds }) => ({
  ...filesOf(buildings, ([x, y, drawing], i) => ({ [`${name}_a_${i + 1}.png`]: cutOut(drawing, [x, 614 - y]) })),
  ...filesOf(kinds, (kind, i) => filesOf(tilt, (_, n) => ({ [`${name}_${letter(i, 'b')}_${n + 1}.png`]: pivoted(ornaments[kind](n)) }))),
})

// ---- Teskel from four sides. The child's head sits on the upper edge of his picture.
const teskel = vehicle('teskel'), blue = '#2fa3d6'
const overalls = x => both(s => rod(`M${x + s * 16} 14l${s * 6} 22`, '#ff9a3d', 11) + bead(x + s * 22, 40, 5, '#4f7fd9')) +
  solid(slab(x - 18, 3, x + 18, 66, 14), '#ff9a3d', box(x - 12, 22, 24, 50, 5, '#4f7fd9'))
const cap = pivoted(solid('M-112 -62Q-104 -150 0 -150Q104 -150 112 -62Z', '#ff9a3d') + solid(slab(-128, -80, 128, -48, 16), '#4f7fd9') +
  disc(0, -110, 24, white) + star(0, -110, 18, gold))
const wheelPair = both(s => box(52 + s * 22 - 8, 60, 16, 22, 6, spares.rubber))
const sideways = (n, flip) => overalls(flip ? 71 : 27) + place(posed(teskel, 'drive', n / 4), 84, 108, { size: 0.53, flip })
const fromBehind = wheelPair + solid(slab(24, 14, 80, 60, 12), blue) + box(33, 20, 38, 14, 6, '#cdeeff') +
  solid(slab(20, 46, 84, 72, 7), blue, spares.warning(20, 60, 64, 12, gold)) + rod('M52 58V26', gold, 9) +
  place(spares.hook(14), 52, 26, { size: 0.4 })
const views = [
  n => sideways(n, true), n => overalls(47) + place(fromBehind, 10, -n, { size: 1.32 }),
  n => overalls(52) + place(wheelPair, 10, -n, { size: 1.32 }) +
    place(posed(only(teskel, 'body', 'eyes', 'mouth')), 42, 112 - n, { size: 0.58 }),
  n => sideways(n, false),
]

// It lies right of the middle, so that it shows behind the truck that tows it.
const broken = (name, n) => picture(260, 176, place(posed(vehicle(name), 'cry', n / 2), 164, 138, { size: 0.58, flip: true }),
  smoke(122 + n * 6, 50 - n * 4, 0.5 + n * 0.05, '#e9e4f5'))
const call = pivoted(star(0, 0, 36, '#ff4d5e', { line: white, width: 5 }, { points: 10, inner: 0.78 }) + stroke('M0 -17V3', white, 9) +
  disc(0, 17, 5.5, white))
const mended = name => standing(vehicle(name), 222, 340, 1.25, 'wave', 0) + sparkles(220, 210, 160) + icon('wrench', 96, 104, 84)
const allMended = where => picture(1024, 614, where, tyres(250, 380, { size: 0.9 }), spares.drum(780, 382, 0.8), depot(512, 384, 2.2),
  standing(teskel, 310, 450, 1.05, 'cheer', 0),
  rows([[84, 430], [700, 446], [900, 436]], (x, y, i) => standing(vehicle(customers[i]), x, y, 0.72, 'cheer', 0)),
  standing(hero, 512, 450, 0.75, 'wave', 0))

export default {
  game: [0, 5],
  tile: box(0, 0, 118, 118, 0, '#c9f0a8') + box(0, 84, 118, 34, 0, '#a9add0') + standing(teskel, 62, 100, 0.38),
  files: lang => ({
    ...narrated({
      opText: lang('자동차가 고장 났어요.\n정비소로 데려가요!', 'A car has broken down.\nLet\'s tow it to the garage!'),
      edText: lang('모두 고쳤어요. 다시 씽씽 달려요!', 'All mended, and ready to roll!'),
      opVal: faceOf(900, 470, 0.85), edVal: faceOf(512, 450, 0.75),
    }),
    'title.mp3': voice(lang('영차영차, 견인차!', 'The tow truck!')),
    'narr_1.mp3': voice(lang('고장 난 차를 톡 누르고, 화살표를 눌러 정비소로 가요!', 'Tap a broken car. Then tap the arrow, and tow it to the garage!')),
    'card_0.mp3': voice(lang('다 고쳤다!', 'As good as new!'), 'teskel'),
    'snd_bomb.mp3': effect('bump'), 'snd_success.mp3': effect('done'),
    'snd_police3.mp3': effect('lorry', { loop: true, turns: 30, loud: -27 }),

    'op.jpg': picture(1024, 614, quay(['#5cbcf7', '#b5e4ff', '#fff3dc']), depot(880, 384, 1.5), smoke(250, 270, 1.2),
      spares.cone(50, 560, 1.1),
      shadow(930, 590, 50), place(spares.tyre(42, gold), 930, 548), standing(vehicle('kelpo'), 190, 486, 1.1, 'sad'),
      standing(teskel, 590, 484, 1.6), standing(hero, 900, 470, 0.85, 'wave', 0)),
    'ed.jpg': allMended(quay(skies.evening)), 'ed_2.jpg': allMended(road(1024, 614, { horizon: 250, kerb: 384, pavement: 110, time: 'evening' })),

    'city_back.png': picture(1024, 614, city.map), 'river_back.png': picture(1024, 614, river.map),
    'data_item.plist': sheet({
      ...frames('city', city), ...frames('river', river),
      ...filesOf(views, (view, i) => filesOf([0, 1], n => ({ [`all_${letter(i)}_${n + 1}.png`]: picture(168, 112, view(n)) }))),
      ...filesOf(customers, (name, i) => filesOf([0, 1], n => ({ [`all_${letter(i, 'f')}_${n + 1}.png`]: broken(name, n) }))),
      'cap.png': cap, 'call.png': call,
      'all_e.png': pivoted(place(spares.arrow(), 0, 96, { size: 0.85 })), 'all_n_1.png': pivoted(smoke(0, 50, 1.6, white)),
    }),
    'data_card.plist': sheet(filesOf(customers, (name, i) => ({ [`${i + 1}.png`]: rescueCard(mended(name), i) }))),
  }),
}
