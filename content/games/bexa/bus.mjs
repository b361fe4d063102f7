// The bus: passengers wait beside the road, ride along, and call from their seats.
import { card, cloud, fir, greens, hill, icon, sky, sun, tree } from '../../kit/art.mjs'
import { cab, horn, inside, seats, stick, wheel } from '../../kit/cab.mjs'
import { face } from '../../kit/faces.mjs'
import { child, faceOf, friend } from '../../kit/friends.mjs'
import { picture } from '../../kit/render.mjs'
import { moves, together } from '../../kit/moves.mjs'
import { ball, box, disc, down, oval, place, shape, stroke } from '../../kit/shapes.mjs'
import { sheet } from '../../kit/sheet.mjs'
import { posed, skeleton, standing, thing } from '../../kit/skeleton.mjs'
import { vehicle } from '../../kit/vehicles.mjs'
import { narrated } from '../../kit/voice.mjs'
import { sounds } from './bus.sounds.mjs'

const passengers = ['panda', 'pig', 'rabbit', 'bear', 'frog', 'elephant']
const colours = ['#ffd166', '#a5d8ff', '#c3f0a8', '#ffc9de', '#d9c7ff', '#ffd8a8']
const byLetter = (first, list, make) => Object.fromEntries(list.map((one, i) => [`${String.fromCharCode(first.charCodeAt(0) + i)}`, make(one, i)]))
const named = (prefix, table) => Object.fromEntries(Object.entries(table).map(([letter, value]) => [`${prefix}${letter}.json`, value]))

// The road runs from the horizon, 240 points below the top, to the whole width of the windscreen.
const road = (land, verge) => land + shape('M576 238H684L1092 640H168Z', verge) + shape('M582 238H678L1072 640H188Z', down('#8d93a8', '#666d84')) +
  stroke('M588 240L216 640M672 240L1044 640', '#ffffff', 7, 0.85)
const country = sky(1260, 300) + sun(930, 128, 36) + cloud(300, 170, 0.8) + cloud(660, 140, 1) + cloud(1100, 176, 0.6) +
  hill(1260, 640, 226, ['#b9e59a', '#9fd860'], { swing: 16, waves: 2 }) + hill(1260, 640, 240, greens.near, { swing: 5, waves: 1 })
const snow = sky(1260, 300, ['#8fb8f5', '#c8dcff', '#f3f6ff']) + cloud(330, 100, 1) + cloud(900, 130, 0.9) +
  shape('M90 260L260 130L380 220L470 160L600 260ZM700 260L860 150L960 210L1060 120L1240 260Z', down('#ffffff', '#b9cdf2')) +
  hill(1260, 640, 240, ['#ffffff', '#d5e3fb'], { swing: 6, waves: 1.5 })

// Beside the road: the near edge of each thing is the one towards the road.
const beside = (w, h, ...drawing) => picture(w, h, place(drawing.join(''), w / 2, h))
const sign = (colour, inner) => beside(110, 190, stroke('M0 0V-110', '#9aa3b8', 9), disc(0, -134, 48, '#ffffff'), disc(0, -134, 42, colour), inner)
const busStop = side => beside(130, 230, stroke('M0 0V-150', '#8b94ab', 11), oval(0, -3, 30, 8, '#6b7390'), box(-52, -226, 104, 104, 24, '#ffffff'),
  box(-44, -218, 88, 88, 18, down('#62b3ff', '#3a8ef0')), icon('bus', 0, -174, 70, { flip: side === 'left' }))

const shows = ['cat-face', 'rocket', 'whale', 'guitar']
const television = colour => thing({
  body: stroke('M-20 -44L-42 -76M14 -44L36 -74', '#6b6480', 6) + disc(-42, -76, 6, '#ff6b6b') + disc(36, -74, 6, '#ff6b6b') + box(-58, -50, 116, 96, 22, ball(colour)) +
    box(-48, -40, 78, 74, 16, '#3a3454') + disc(43, -22, 7, '#fff3c4') + disc(43, 0, 7, '#fff3c4') + box(-40, 42, 16, 14, 5, '#6b6480') + box(22, 42, 16, 14, 5, '#6b6480'),
  screen: Object.fromEntries([['off', box(-42, -34, 66, 62, 12, down('#6f86b8', '#53658f')) + stroke('M-30 -14L-14 -26', '#ffffff', 5, 0.5)],
    ...shows.flatMap((show, i) => [-1, 1].map(turn => [`${show}${turn}`, box(-42, -34, 66, 62, 12, colours[i]) + icon(show, -9, -3 - turn * 3, 48, { turn: turn * 9 })]))]),
})
const showing = show => ({ length: 3.2, body: { turn: [0, -2, 2, -2, 2, -2, 0] }, screen: { look: [-1, 1, -1, 1, -1, 1, -1, 1].map(turn => `${show}${turn}`) } })

const radio = colour => thing({
  body: stroke('M-40 -36L34 -66', '#8b94ab', 6) + disc(36, -67, 6, '#ff6b6b') + box(-66, -40, 132, 84, 24, ball(colour)) + disc(-28, 2, 29, '#3a3454') + disc(-28, 2, 19, '#5d5680') + disc(-28, 2, 7, '#cfd5e4') +
    box(12, -26, 42, 26, 8, '#d9f6ff') + stroke('M28 -22V-4', '#ff6b6b', 4) + disc(22, 22, 9, '#fff3c4') + disc(46, 22, 9, '#fff3c4'),
  notes: { off: '', one: icon('musical-note', -20, -72, 34) + icon('musical-notes', 44, -86, 34), two: icon('musical-notes', -34, -88, 34) + icon('musical-note', 34, -72, 34) },
})
const playing = { length: 0.8, body: { turn: [0, -5, 0, 5, 0], tall: [1, 0.94, 1, 0.94, 1] }, notes: { look: ['one', 'two', 'one'] } }

const arrow = (x, y, flip, colour) => place(shape('M-20 -9H2V-22L26 0L2 22V9H-20Z', colour, { line: colour, width: 6 }), x, y, { flip })
const signal = (spread, y) => {
  const lamps = (left, right) => [[-spread, true, left], [spread, false, right]].map(([x, flip, on]) =>
    box(x - 34, y - 32, 68, 64, 20, '#3a3454') + arrow(x, y, flip, on ? '#8dff7a' : '#5d7a5f')).join('')
  return thing({ lamps: { off: lamps(0, 0), left: lamps(1, 0), right: lamps(0, 1) } })
}
const blinking = { length: 2.9, lamps: { look: ['left', 'off', 'left', 'off', 'right', 'off', 'right', 'off', 'off'] } }

// Inside, a wish shows over the head of the friend who calls.
const seated = name => {
  const who = friend(name, { sits: true })
  const wish = shape('M66 -186L92 -232L122 -204Z', '#ffffff') + disc(122, -232, 43, '#ffffff') + icon('red-heart', 122, -229, 54)
  return { ...who, bones: { ...who.bones, wish: [66, -186, 'all'] }, slots: [...who.slots, { name: 'wish', bone: 'wish', looks: { none: '', heart: wish } }], reach: 340 }
}
const calling = together(moves.call, { all: { lift: [0, 18, 0, 18, 0, 18, 0] }, wish: { look: ['heart'], size: [0.7, 1.1, 0.9, 1.1, 0.9, 1.1, 0.7] } })

const driving = (bus, scenery) => picture(1024, 614, scenery, bus)

const texts = lang => ({
  opText: lang('친구들이 버스를 기다려요.\n부릉부릉, 태우러 가요!', 'Our friends are waiting for the bus.\nLet\'s pick them up!'),
  edText: lang('모두 함께 타니 정말 신나요!', 'Riding together is so much fun!'),
  opVal: faceOf(920, 452, 0.9), edVal: faceOf(512, 436, 0.84),
})

export default {
  game: [0, 0],
  tile: standing(vehicle('bexa'), 59, 92, 0.38),
  files: lang => ({
    'version.dat': '1',
    ...narrated(texts(lang)),
    ...sounds(lang),
    'op.jpg': driving(standing(vehicle('bexa'), 400, 452, 1.7, 'drive') + standing(friend('panda'), 800, 440, 0.9, 'wave') + standing(child('dino', face('happy')), 920, 452, 0.9, 'wave', 0),
      place(country, -118, 0) + hill(1024, 614, 400, ['#8d93a8', '#666d84'], { swing: 0 }) + stroke('M0 404H1024', '#ffffff', 6)),
    'ed.jpg': driving(passengers.map((name, i) => standing(friend(name), 74 + (i + (i > 2)) * 146, 404 + i % 2 * 22, 0.84, i % 2 ? 'cheer' : 'wave', 0)).join('') + standing(child('dino', face('happy')), 512, 436, 0.84, 'wave', 0),
      place(country, -118, -20) + standing(vehicle('bexa'), 512, 330, 1.25, 'cheer', 0)),

    // On the road
    'bus_1_back.png': picture(1260, 640, road(country, '#c9b98a')),
    'bus_1_back2.png': picture(1260, 640, road(snow, '#eef4ff')),
    ...named('bus_1_', byLetter('b', passengers, name => skeleton(friend(name), { 1: 'wave' }, { size: 1.45, middle: 105 }))),
    ...named('animal_', byLetter('a', ['penguin', 'koala', 'fox', 'monkey'], name => skeleton(friend(name), { 1: 'stand', 2: 'hop' }, { size: 1.3, middle: 105 }))),
    'bus_1_o.json': skeleton(radio('#ff8f70'), { 1: playing, 2: 'still' }),
    'bus_1_t.json': skeleton(radio('#62c9c4'), { 1: playing, 2: 'still' }),
    'bus_1_n.json': skeleton(television('#ff9ec2'), { 1: 'still', ...Object.fromEntries(shows.map((show, i) => [i + 2, showing(show)])) }),
    'bus_1_v.json': skeleton(television('#8fd36a'), { 1: 'still', ...Object.fromEntries(shows.map((show, i) => [i + 2, showing(show)])) }),
    'bus_1_l.json': skeleton(signal(36, 0), { 1: 'still', 2: blinking }),
    'bus_1_r.json': skeleton(signal(172, -46), { 1: 'still', 2: blinking }),

    'data_item.plist': sheet({
      'bus_1_j.png': picture(1024, 1000, cab('#ffc229')), 'bus_1_p.png': picture(1024, 1000, cab('#9a7bf0')),
      'bus_1_k_1.png': picture(250, 250, place(wheel('#5b4f7d'), 125, 125)), 'bus_1_q_1.png': picture(250, 250, place(wheel('#ff7fa8'), 125, 125)),
      ...Object.fromEntries([['k', '#ff6b6b'], ['q', '#4f9cf5']].flatMap(([letter, colour]) => [2, 3].map(state =>
        [`bus_1_${letter}_${state}.png`, picture(112, 112, place(horn(colour, { pressed: state === 3, sign: icon('postal-horn', 0, 2, 58) }), 56, 54))]))),
      'bus_1_k_4.png': picture(150, 210, icon('backhand-index-pointing-down', 66, 142, 130)),
      'bus_1_s_1.png': picture(60, 120, place(stick(true), 30, 64)), 'bus_1_s_2.png': picture(60, 120, place(stick(false), 30, 64)),

      'bus_1_a_1.png': beside(186, 230, tree(0, 0, 2.1)),
      'bus_1_a_2.png': beside(170, 230, fir(0, 0, 2.1)),
      'bus_1_a_3.png': beside(200, 200, icon('house-with-garden', 0, -96, 200)),
      'bus_1_a_4.png': sign('#ffd166', icon('duck', 0, -134, 58)),
      'bus_1_a_5.png': beside(170, 90, [-46, 0, 46].map((x, i) => icon(['tulip', 'sunflower', 'hibiscus'][i], x, -36, 66)).join('')),
      'bus_1_a_6.png': beside(194, 240, tree(0, 0, 2.2, '#ff9fb8')),
      'bus_1_a_7.png': busStop('right'), 'bus_1_a_7-2.png': busStop('left'),
      'bus_1_a_8.png': beside(170, 230, fir(0, 0, 2.1, { snow: true })),
      'bus_1_a_9.png': beside(150, 170, icon('snowman', 0, -82, 170)),
      'bus_1_a_10.png': beside(190, 190, icon('house', 0, -92, 190), oval(0, -4, 92, 12, '#ffffff')),
      'bus_1_a_11.png': beside(150, 190, fir(-26, 0, 1.7, { snow: true }), fir(36, 0, 1.1, { snow: true })),
      'bus_1_a_12.png': picture(460, 44, box(0, 4, 460, 40, 20, '#4b4460'), ...Array.from({ length: 6 }, (_, i) => box(22 + i * 72, 8, 40, 32, 6, '#ffd23e'))),
      'bus_1_a_13.png': picture(260, 90, oval(130, 45, 126, 40, '#3c4058', { see: 0.22 })),

      'bus_2_h_1.png': picture(1024, 260, seats('#ff9a56', 257, 755, 120)), 'bus_2_g_1.png': picture(1024, 260, seats('#ff9a56', 171, 834, 130, 1.15)),
      'bus_2_g_2.png': picture(1024, 260, seats('#62c9c4', 257, 755, 120)), 'bus_2_h_2.png': picture(1024, 260, seats('#62c9c4', 171, 834, 130, 1.15)),
    }),

    // Inside
    'bus_2_back1.png': picture(1024, 614, inside('#ffc229', '#ff9a56')),
    'bus_2_back2.png': picture(1024, 614, inside('#9a7bf0', '#62c9c4')),
    ...named('bus_2_', byLetter('a', passengers, name => skeleton(seated(name), { 1: 'stand', 2: calling }, { size: 0.86, middle: 120 }))),

    'data_card.plist': sheet(Object.fromEntries(passengers.flatMap((name, i) => [
      [`1-${i + 1}.png`, picture(440, 440, card(place(posed(friend(name), 'wave'), 200, 540, { size: 2 }) + icon('bus-stop', 362, 352, 96), colours[i]))],
      [`2-${i + 1}.png`, picture(440, 440, card(place(posed(friend(name), 'call'), 220, 540, { size: 2 }) + icon('red-heart', 362, 352, 84), colours[(i + 3) % 6]))],
    ]))),
  }),
}
