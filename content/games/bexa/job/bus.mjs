// The bus: passengers wait beside the road, ride along, and call from their seats.
import {
  box, cab, cardOf, centred, child, disc, face, faceOf, finger, friend, heart, horn, icon, indicator, inside, moves, narrated, picture,
  place, radio, road, rows, seatBelt, seats, shape, sheet, signpost, skeleton, standing, stick, television, together, town, vehicle,
  wheel, withPart,
} from '../../../kit.mjs'
import { bump, patch, roadside, stop, summer, winter } from './bus.road.mjs'
import { passengers, sounds } from './bus.sounds.mjs'

const hero = child('dino', face('happy'))
const colours = ['#ffd166', '#a5d8ff', '#c3f0a8', '#ffc9de', '#d9c7ff', '#ffd8a8']
const lettered = (prefix, letters, list, make) => Object.fromEntries(list.map((one, i) => [`${prefix}${letters[i]}.json`, make(one)]))

const shows = ['cat-face', 'rocket', 'spouting-whale', 'guitar'].map(name => icon(name, 0, 0, 60))
const showing = n => ({ length: 3.2, body: { turn: [0, -2, 2, -2, 2, -2, 0] }, screen: { look: [...'abababab'].map(look => n + look) } })
const programmes = { 1: 'still', 2: showing(0), 3: showing(1), 4: showing(2), 5: showing(3) }
const playing = { length: 0.8, body: { turn: [0, -5, 0, 5, 0], tall: [1, 0.94, 1, 0.94, 1] }, notes: { look: ['one', 'two', 'one'] } }
const blinking = { length: 2.9, lamps: { look: ['left', 'off', 'left', 'off', 'right', 'off', 'right', 'off', 'off'] } }

// Inside, a wish shows beside the head of the friend who calls: at the window's side, where it covers nobody.
const wishes = { wishR: 1, wishL: -1 }
const bubble = side => shape(`M${62 * side} -146L${100 * side} -184L${104 * side} -136Z`, '#ffffff') +
  disc(124 * side, -162, 43, '#ffffff') + heart(124 * side, -162, 26, '#ff5d7a')
const seated = name => Object.entries(wishes).reduce((figure, [wish, side]) =>
  withPart(figure, wish, { at: [62 * side, -146], on: 'all', shows: { none: '', bubble: bubble(side) } }),
  friend(name, { sits: true, wears: { body: seatBelt } }))
const calling = wish => together(moves.call, {
  all: { lift: [0, 18, 0, 18, 0, 18, 0] }, [wish]: { look: ['bubble'], size: [0.7, 1.1, 0.9, 1.1, 0.9, 1.1, 0.7] },
})

const steering = (letter, rim, button) => ({
  [`bus_1_${letter}_1.png`]: centred(250, 250, wheel(rim)),
  [`bus_1_${letter}_2.png`]: centred(116, 116, horn(button)), [`bus_1_${letter}_3.png`]: centred(116, 116, horn(button, true)),
})
// The pictures' middles are 371 and 494 points below the top; the back row is a part of the bus.
const middleRow = colour => picture(1024, 400, seats(colour, 257, 755, 146))
const frontRow = colour => picture(1024, 400, seats(colour, 171, 834, 168))

const boarded = name => signpost(346, 440, 1.9) + standing(friend(name), 180, 470, 1.55)
const heard = name => standing(friend(name), 206, 470, 1.55, 'cheer', 0) + heart(356, 112, 36, '#ff5d7a')

const texts = lang => ({
  opText: lang('친구들이 버스를 기다려요.\n부릉부릉, 태우러 가요!', 'Our friends are waiting for the bus.\nLet\'s pick them up!'),
  edText: lang('모두 함께 타니 정말 신나요!', 'Riding together is so much fun!'),
  opVal: faceOf(716, 420, 0.85), edVal: faceOf(506, 442, 0.78),
})

export default {
  game: [0, 0],
  tile: box(0, 0, 118, 78, 0, '#b5e4ff') + box(0, 78, 118, 40, 0, '#a9add0') + standing(vehicle('bexa'), 58, 94, 0.34),
  files: lang => ({
    ...narrated(texts(lang)), ...sounds(lang),
    'op.jpg': picture(1024, 614, town(1024, 614, { kerb: 420 }), box(0, 0, 1024, 390, 0, '#eaf7ff', { see: 0.3 }),
      signpost(960, 414, 1.7), standing(friend('panda'), 856, 418, 0.85, 'wave'),
      standing(hero, 716, 420, 0.85, 'wave', 0), standing(vehicle('bexa'), 170, 474, 1.15, 'drive'),
      standing(vehicle('valo'), 466, 474, 1.15, 'drive')),   // chance deals the driver, so both come
    'ed.jpg': picture(1024, 614, road(1024, 614, { horizon: 220, kerb: 370, pavement: 110, time: 'evening' }),
      standing(vehicle('bexa'), 350, 420, 1.05, 'cheer', 0), standing(vehicle('valo'), 664, 420, 1.05, 'cheer', 0),
      rows([[46, 432], [116, 400], [186, 436], [850, 436], [918, 400], [984, 432]], (x, y, i) =>
        standing(friend(passengers[i]), x, y, 0.66, i % 2 ? 'cheer' : 'wave', 0)),
      standing(hero, 506, 442, 0.78, 'wave', 0)),

    // On the road. Of each pair the first is Bexa's and the second Valo's; the sceneries take turns by themselves.
    'bus_1_back.png': picture(1260, 640, summer), 'bus_1_back2.png': picture(1260, 640, winter),
    ...lettered('bus_1_', 'bcdefg', passengers, name => skeleton(friend(name), { 1: 'wave', 2: 'stand' }, { size: 1.45, middle: 96 })),
    ...lettered('animal_', 'abcd', ['penguin', 'fox', 'koala', 'monkey'], name =>
      skeleton(friend(name), { 1: 'stand', 2: 'hop' }, { size: 1.3, middle: 105 })),
    ...lettered('bus_1_', 'ot', ['#ff8f70', '#4fc4bd'], colour => skeleton(radio(colour), { 1: playing, 2: 'still' })),
    ...lettered('bus_1_', 'nv', ['#4fc4bd', '#ffb02e'], colour => skeleton(television(colour, shows), programmes)),
    ...lettered('bus_1_', 'lr', [indicator(42, 6), indicator(176, -36)], lamps =>
      skeleton(lamps, { 1: 'still', 2: blinking })),   // Valo's lies behind the wheel

    'data_item.plist': sheet({
      // The cab's middle is 500 points below the top, the wheel's at (511, 490); the hint's is 130 above the horn.
      'bus_1_j.png': picture(1024, 1000, cab('#ffc229', { dials: [[78, 492]], vents: [[130, 580], [724, 572]] })),
      'bus_1_p.png': picture(1024, 1000, cab('#9a7bf0', { dials: [[66, 492], [964, 496]], vents: [[270, 574], [880, 588]] })),
      ...steering('k', '#4f9cf5', '#ff6b6b'), ...steering('q', '#ff7fa8', '#4f9cf5'),
      'bus_1_k_4.png': picture(150, 210, place(finger, 75, 200)),
      'bus_1_s_1.png': centred(84, 116, stick(true)), 'bus_1_s_2.png': centred(84, 116, stick(false)),
      ...Object.fromEntries(Object.entries(roadside).map(([number, one]) => [`bus_1_a_${number}.png`, one])),
      'bus_1_a_7.png': stop(false), 'bus_1_a_7-2.png': stop(true), 'bus_1_a_12.png': bump, 'bus_1_a_13.png': patch,

      'bus_2_h_1.png': middleRow('#5cb8f0'), 'bus_2_g_1.png': frontRow('#5cb8f0'),
      'bus_2_g_2.png': middleRow('#4fc4bd'), 'bus_2_h_2.png': frontRow('#4fc4bd'),
    }),

    // Inside
    'bus_2_back1.png': picture(1024, 614, inside('#ffc229', '#ff8f7a'), seats('#5cb8f0', 351, 661, 181)),
    'bus_2_back2.png': picture(1024, 614, inside('#9a7bf0', '#ff8fb5'), seats('#4fc4bd', 351, 661, 181)),
    ...lettered('bus_2_', 'abcdef', passengers, name => skeleton(seated(name), { 1: 'stand', 2: calling('wishR'), 3: calling('wishL') }, { size: 0.8, middle: 116 })),

    'data_card.plist': sheet(Object.fromEntries(passengers.flatMap((name, i) => [
      [`1-${i + 1}.png`, cardOf(boarded(name), colours[i])],
      [`2-${i + 1}.png`, cardOf(heard(name), colours[(i + 3) % 6])],
    ]))),
  }),
}
