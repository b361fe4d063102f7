// The sketch book: fifteen pages to paint. The eraser brings out the picture as we would have painted it.
import { cloud, fir, hill, icon, plate, sky, sun, tree } from '../../kit/art.mjs'
import { friend } from '../../kit/friends.mjs'
import { lineArt } from '../../kit/lineart.mjs'
import { picture } from '../../kit/render.mjs'
import { box, darker, dice, disc, down, lighter, oval, place, shape, star, stroke } from '../../kit/shapes.mjs'
import { escaped, sheet } from '../../kit/sheet.mjs'
import { posed, skeleton, thing } from '../../kit/skeleton.mjs'
import { vehicle } from '../../kit/vehicles.mjs'
import { voice } from '../../kit/voice.mjs'
import { sounds } from './sketchbook.sounds.mjs'

// ---- the pages: few things, large, so that little hands meet them ------------------------------------------------------
const w = 1024, h = 522
const grass = hill(w, h, 400, ['#9fdc62', '#6cc04a'], { swing: 14, waves: 1 })
const outside = sky(w, h, ['#8fd3ff', '#c9ecff']) + grass
const night = box(0, 0, w, h, 0, down('#39437f', '#6a6fb8')) + [[120, 80], [330, 140], [560, 60], [820, 110], [940, 230], [230, 260]].map(([x, y]) => star(x, y, 14, '#ffe27a')).join('')
const sea = box(0, 0, w, h, 0, down('#7fd6f5', '#2f9fe0')) + shape('M0 470Q256 430 512 466T1024 460V522H0Z', '#f3dfa6')
const indoors = box(0, 0, w, h, 0, '#ffe9c9') + box(0, 410, w, 112, 0, '#e0b48a')

const drawn = (figure, x, y, size, move, moment = 0.3) => place(posed(figure, move, moment), x, y, { size })

const pages = {
  a: [outside, sun(140, 110, 48), drawn(friend('mirel'), 420, 486, 1.55, 'wave'), icon('balloon', 716, 190, 250), icon('balloon', 880, 250, 190)],
  b: [outside, cloud(220, 110, 1.1), cloud(760, 90, 0.9), box(0, 452, w, 70, 0, '#8d93a8'), drawn(vehicle('bexa'), 520, 480, 2.3, 'stand')],
  c: [outside, sun(880, 100, 46), icon('house-with-garden', 500, 250, 400), tree(130, 450, 2.6), fir(890, 460, 2.4)],
  d: [outside, drawn(friend('dabu'), 360, 490, 1.75, 'hungry'), icon('honey-pot', 700, 380, 230), icon('honeybee', 860, 150, 130), icon('honeybee', 620, 110, 100)],
  e: [sea, icon('spouting-whale', 380, 240, 400), icon('tropical-fish', 800, 170, 190), icon('octopus', 850, 390, 190)],
  f: [night, icon('rocket', 480, 250, 400), icon('ringed-planet', 830, 170, 220), icon('full-moon-face', 150, 390, 170)],
  g: [indoors, icon('birthday-cake', 512, 280, 420), icon('wrapped-gift', 180, 380, 190), icon('wrapped-gift', 860, 390, 170)],
  h: [outside, drawn(friend('fennic'), 330, 490, 1.7, 'wave'), icon('sunflower', 650, 330, 280), icon('tulip', 860, 370, 220)],
  i: [outside, icon('sauropod', 400, 250, 430), icon('t-rex', 830, 330, 260)],
  j: [outside, cloud(170, 100, 1), icon('castle', 512, 240, 440), tree(110, 470, 2), tree(920, 470, 2.2)],
  k: [outside, box(0, 452, w, 70, 0, '#8d93a8'), drawn(vehicle('gusto'), 470, 480, 2.2, 'stand'), icon('droplet', 860, 170, 130), icon('droplet', 780, 90, 90)],
  l: [box(0, 0, w, h, 0, down('#a9cdf7', '#e4f0ff')) + hill(w, h, 400, ['#ffffff', '#e6f0ff'], { swing: 12 }), drawn(friend('kukku'), 360, 490, 1.7, 'cheer', 0), icon('snowman-without-snow', 740, 300, 330)],
  m: [outside, drawn(friend('gavi'), 400, 490, 1.7, 'hop', 0), icon('umbrella', 760, 220, 300), oval(760, 470, 190, 32, '#62b9f0')],
  n: [outside, icon('butterfly', 400, 200, 340), icon('lady-beetle', 790, 200, 190), icon('tulip', 170, 410, 180), icon('sunflower', 640, 420, 180), icon('hibiscus', 860, 420, 170)],
  o: [indoors, drawn(friend('lion'), 340, 490, 1.65, 'cheer', 0), icon('drum', 720, 350, 270), icon('musical-notes', 850, 130, 150)],
}

// ---- crayons and buttons -------------------------------------------------------------------------------------------------
const colours = ['#ff9fb8', '#ed3c4b', '#ff8f34', '#ffe549', '#bbf832', '#30b563', '#dbfaff', '#8aebf9', '#0c98ff', '#c77ae2', '#ffb0d2', '#343434', '#ffffff']
const crayon = colour => picture(46, 96, shape('M11 30L19 6Q23 0 27 6L35 30Z', colour, { line: '#5a4a6e', width: 2 }) + box(5, 28, 36, 74, 6, darker(colour, 0.1)) + box(5, 28, 36, 70, 6, down(lighter(colour, 0.25), colour), { line: '#5a4a6e', width: 2 }) + box(5, 44, 36, 12, 0, '#ffffff', { see: 0.55 }))
const eraser = picture(46, 96, box(5, 8, 36, 90, 9, '#5cb8f0', { line: '#5a4a6e', width: 2 }) + shape('M5 44V18Q5 8 15 8H31Q41 8 41 18V44Z', '#ff9fb8', { line: '#5a4a6e', width: 2 }) + box(5, 40, 36, 12, 0, '#ffffff'))
const button = (colour, sign) => picture(76, 76, place(plate(72, 72, colour, { round: 30, deep: 7 }), 2, 2), place(sign, 38, 35))
const arrow = stroke('M14 14Q16 -10 -10 -9M0 -20L-13 -9L0 2', '#ffffff', 7)

const texts = lang => ({ edText: lang('정말 멋진 그림이에요!', 'What a beautiful picture!') })
const saving = {
  question: ['그림을 앨범에 저장할까요?', 'Save the picture to the album?'], cancel: ['아니요', 'No'], confirm: ['네', 'Yes'],
  success: ['앨범에 저장했어요!', 'It is in the album now!'], fail: ['저장하지 못했어요.', 'It could not be saved.'],
}

// ---- the ending: the child's picture hangs in a golden frame, between two friends, in a rain of confetti -------------------
const roll = dice(4)
// Each paper is a picture of its own: one large one would be drawn over the whole screen.
const papers = Array.from({ length: 46 }, () => [colours[Math.floor(roll(1, 11))], roll(-500, 500), roll(-307, 307), roll(0, 180)])
const falling = { ...thing(Object.fromEntries(papers.flatMap(([colour, x, y, turn], i) => [0, 614].map(above => [`${i}-${above}`, place(box(-8, -5, 16, 10, 3, colour), x, y - above, { turn })])))), reach: 940 }
const audience = (() => {
  const [left, right] = [friend('mirel'), friend('fennic')].map((who, i) => posed(who, 'cheer', 0.25 * i))
  return { ...thing({ left: { up: place(left, -440, 300, { size: 0.9 }), down: place(posed(friend('mirel'), 'wave', 0.5), -440, 300, { size: 0.9 }) }, right: { up: place(right, 440, 300, { size: 0.9 }), down: place(posed(friend('fennic'), 'wave', 0.5), 440, 300, { size: 0.9 }) } }), reach: 620 }
})()

export default {
  game: [3, 1],
  tile: [1, 3, 8].map((colour, i) => place(crayon(colours[colour]).svg, 12 + i * 32, 34 - i % 2 * 12, { size: 0.7 })).join(''),
  files: lang => ({
    'version.dat': '1', 'strings.json': texts(lang), 'narr_ed.mp3': voice(texts(lang).edText), ...sounds(lang),
    'strings_save.xml': `<dict>\n${Object.entries(saving).map(([key, both]) => `  <key>${key}</key><string>${escaped(lang(...both))}</string>\n`).join('')}</dict>\n`,

    ...Object.fromEntries(Object.entries(pages).flatMap(([letter, page]) => {
      const painted = picture(w, h, page)
      return [[`sketch_${letter}_1.png`, lineArt(painted)], [`sketch_${letter}_2.png`, painted]]
    })),
    'data_item.plist': sheet({
      'sketch_r.png': picture(1024, 92, box(0, 0, 1024, 92, 0, down('#ffd9a0', '#f5b465')), box(0, 0, 1024, 5, 0, '#fff0d6')),
      'sketch_p_1.png': eraser, ...Object.fromEntries(colours.slice(1).map((colour, i) => [`sketch_p_${i + 2}.png`, crayon(colour)])),
      'sketch_q_1.png': button('#ffb02e', arrow), 'sketch_q_2.png': button('#ffb02e', place(arrow, 0, 0, { flip: true })),
      'sketch_q_3.png': button('#ff8fb5', box(-15, -18, 30, 38, 4, '#ffffff')), 'sketch_q_4.png': button('#5cc24a', stroke('M-15 0L-4 12L16 -13', '#ffffff', 9)),
      'sketch_s_3.png': picture(46, 46, disc(23, 23, 21, '#ffffff')),
    }),

    'ed.jpg': picture(1024, 614, box(0, 0, 1024, 614, 0, down('#ffd98a', '#ff9fb0'))),
    'ed_a.png': picture(1200, 1200, Array.from({ length: 14 }, (_, i) => place(shape('M0 0L-62 -590H62Z', '#fff6d0', { see: 0.5 }), 600, 600, { turn: i * 360 / 14 })).join('')),
    'ed_b.png': picture(800, 480, shape('M24 0H776Q800 0 800 24V456Q800 480 776 480H24Q0 480 0 456V24Q0 0 24 0ZM56 38V384H744V38Z', down('#ffd76b', '#e39b2e')).replace('<path', '<path fill-rule="evenodd"'),
      box(50, 32, 700, 358, 8, 'none', { line: '#fff3c4', width: 8 }), [[26, 26], [774, 26], [26, 454], [774, 454]].map(([x, y]) => star(x, y, 13, '#fff3c4')).join('')),
    'ed_c-f.json': skeleton(audience, { 1: { length: 1.2, left: { look: ['up', 'down', 'up'] }, right: { look: ['down', 'up', 'down'] }, body: { lift: [0, 16, 0, 16, 0] } } }),
    'ed_falling.json': skeleton(falling, { 1: { length: 5, body: { lift: [0, -614], even: true } } }),
  }),
}
