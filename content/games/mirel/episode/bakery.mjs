// Fennic's bakery: Mirel and Dabu share a batch of cookies on its terrace, and inside the baker adds up what is on his trays.
import {
  bead, block, both, box, bush, cropped, disc, down, effect, egg, filesOf, friend, glow, heart, icon, lighter, once, oval, picture,
  pivoted, place, puffs, rod, rounded, rows, several, shade, shadow, shape, sheet, skeleton, slab, solid, songs, standing, star, stroke,
  voice, walls, words,
} from '../../../kit.mjs'
import { episode, H, screen, tray, W } from './episode.parts.mjs'

const [dough, wood, mint, pink, cocoa] = ['#f2bd6e', '#e8b57e', '#8fdcc4', '#ff9fbd', '#8a563c']

// ---- what is baked, some 90 points wide about the origin
const cookie = solid(egg(0, 0, 44), dough, rows([[-20, -16], [8, -26], [24, -2], [-2, 2], [-24, 14], [8, 26]], (x, y, i) =>
  bead(x, y, 5 + i % 3, cocoa)))
const cupcake = solid(rounded(8, [-36, 2], [36, 2], [26, 44], [-26, 44]), '#6fc3f5', stroke('M-17 6l4 36M0 6v36M17 6l-4 36', '#ffffff', 3)) +
  solid('M-30 10Q-52 0 -34 -14Q-30 -34 0 -34T34 -14Q52 0 30 10Z', pink, stroke('M-30 -12q30 10 60 0', lighter(pink, 0.5), 4)) +
    bead(0, -36, 10, '#f43b4f')
const biscuit = star(0, 5, 43, shade(dough, 0.5), {}, { inner: 0.56 }) + star(0, 2, 43, dough, {}, { inner: 0.56 }) +
  star(0, 2, 32, '#ffe95e', {}, { inner: 0.56 }) +
  bead(0, 2, 8, '#ff6f61')
const bakes = [cookie, cupcake, biscuit]
/** In rows that are quick to count. */
const batch = (bake, count) => {
  const lines = [[1], [2], [1, 2], [2, 2], [2, 3], [3, 3]][count - 1], size = count > 4 ? 0.62 : 0.74
  return rows(lines, (many, line) => several(many, i => place(bake, (i - (many - 1) / 2) * 96 * size,
    (line - (lines.length - 1) / 2) * 100 * size, { size })))
}

const toque = solid(puffs([[-26, -256, 22], [0, -268, 26], [26, -256, 22]]), '#ffffff') + solid(slab(-30, -246, 30, -206, 6), '#ffffff')
const apron = solid(rounded(10, [-22, -94], [22, -94], [38, -28], [-38, -28]), '#ffffff') + place(cookie, 0, -56, { size: 0.3 })
const baker = friend('fennic', { wears: { head: toque, body: apron } })

// ---- the terrace
const shopWindow = (x, wares) => block(x - 96, 128, 192, 210, 22, '#fffaf4') + box(x - 84, 140, 168, 182, 14, down('#e6f6ff', '#fff6e0')) +
  rows([222, 306], (y, row) => both(side => icon(wares[row], x + side * 40, y - 28, 64)) + block(x - 84, y, 168, 10, 3, wood))
const terrace = walls(W, H, 470, '#ffe3cf', { paper: 'bricks', ground: '#e6d6e8' }) +
  shopWindow(92, ['croissant', 'bread']) + shopWindow(936, ['pretzel', 'shortcake']) +
  solid(slab(446, 150, 578, 470, 66, 0), lighter(mint, 0.3)) + disc(512, 226, 44, '#fffaf4') + place(cookie, 512, 226, { size: 0.72 }) +
  several(13, i => solid(`M${i * 80 - 8} -20h80V70a40 32 0 0 1 -80 0Z`, i % 2 ? '#fffaf4' : mint)) +
  rows([319, 710], x => solid(slab(x - 104, 270, x + 104, 420, 50, 0), '#f7cfa0')) +
  rows([30, 996], x => bush(x, 470, 1.5, { leaves: '#9fdc8a', dots: pink }) + block(x - 60, 462, 120, 56, 12, '#f5b08f'))
/** 800 by 246. Its cloth hangs down so far that the ending's text is on it. */
const table = both(side => block(400 + side * 300 - 16, 100, 32, 146, 8, wood)) +
  several(20, i => disc(21 + i * 39.9, 140, 20, i % 2 ? '#ffffff' : pink)) + block(1, 92, 798, 50, 4, pink, 0) +
  shape(rounded(14, [50, 1], [750, 1], [800, 104], [0, 104]), down('#ffe3ec', '#ffd0de'))
const teapot = shadow(0, 0, 44) + rod('M28 -48Q62 -50 56 -28T30 -14', '#ffd166', 8) + rod('M-30 -22Q-52 -26 -56 -52', '#ffd166', 12) +
  solid(egg(0, -33, 40, 33), '#ffd166', heart(0, -30, 13, '#ffffff')) + bead(0, -70, 7, '#ffffff')
const plate = colour => oval(0, 4, 116, 52, shade(colour, 0.5)) + oval(0, -2, 116, 53, colour) + oval(0, -2, 100, 43, down('#f0ecfa', '#ffffff'))
const plates = [plate('#5fd0d4'), plate('#6fa8f5')]
const teaTime = (move, served) => terrace + standing(friend('mirel'), 319, 428, 1.25, move, 0.02) +
  standing(friend('dabu'), 710, 428, 1.3, move, 0.02) +
  place(table, 112, 368) + rows([321, 717], (x, i) => place(plates[i] + several(served, k => place(cookie, k * 59 - 59, -2, { size: 0.6 })), x, 416))
const crumbs = rows([321, 717], x => rows([[-52, 2, 5], [-20, -12, 4], [6, 14, 6], [34, -4, 4], [60, 8, 5]], (dx, dy, r) => bead(x + dx, 414 + dy, r, dough)))

// ---- the bakehouse: two trays, and a third for both together
const trays = [380, 618, 849]
const sign = (d, x) => place(stroke(d, '#ffffff', 17) + stroke(d, '#ff7a59', 9), x, 221)
const oven = solid(slab(-60, 104, 256, 452, 150, 0), '#f7c4ad',
  rows([[60, 140], [150, 190], [10, 200], [180, 300]], (x, y) => box(x, y, 48, 20, 7, '#fbd9c7'))) +
  solid(slab(-20, 236, 226, 366, 110, 8), '#d99478') + oval(100, 330, 140, 70, glow('#ffe08a')) + block(-40, 362, 280, 16, 7, '#fffaf4')
const bakehouse = walls(W, H, 440, '#d6f2e6', { paper: 'dots', tiled: 320 }) + oven + rod('M520 44H920', wood, 8) +
  rows(['bagel', 'pretzel', 'doughnut', 'pretzel', 'bagel'],
    (name, i) => stroke(`M${560 + i * 80} 44v16`, shade(wood, 0.4), 3) + icon(name, 560 + i * 80, 78, 56)) +
  shadow(620, 484, 380) + block(274, 306, 700, 176, 14, '#ffe9c9') + block(262, 296, 724, 24, 10, wood) +
    block(274, 404, 700, 10, 0, '#f5d3a3', 0) +
  several(7, i => heart(324 + i * 100, 446, 12, pink)) +
  rows(trays, (x, i) => solid(slab(x - 97, 138, x + 97, 302, 22), i < 2 ? '#b9b0e8' : '#ffc95c') + box(x - 90, 146, 180, 146, 16, '#fffaf0') +
    disc(x, 360, 39, '#f5d3a3') + disc(x, 360, 35, '#ffffff')) + sign('M-13 0H13M0 -13V13', 499) + sign('M-10 -10H10M-10 10H10', 733.5) +
      shadow(135, 476, 80)
const numeral = (n, colour) => words(`${n}`, 0, 5, 42, colour)
const addition = (a, b) => bakehouse + rows([a, b, a + b], (count, i) => place(batch(cookie, count), trays[i], 221) +
  place(numeral(count, cocoa), trays[i], 354, { size: 1.5 }))

const bakingTray = colour => tray(114, colour, '#fffaf4', rows([60, 964], x => heart(x, 556, 18, shade(colour, 0.7))))

const moves = ['stand', once('cheer'), once('shake')], seated = ['stand', once('dance'), once('shake')]

export default {
  game: [6, 7],
  tile: place(plates[0], 59, 84, { size: 0.42 }) + place(cupcake, 76, 52, { size: 0.66 }) + place(cookie, 42, 66, { size: 0.58 }),
  files: lang => ({
    ...episode({
      title: lang('사이좋게 쿠키 나누기', 'Cookies for two'),
      music: songs.morning,
      shots: () => [
        [addition(2, 4) + standing(baker, 200, 520, 1.3, 'wave'), lang('따끈따끈한 쿠키가 다 구워졌어!', 'The cookies are fresh from the oven!'), 'fennic'],
        [teaTime('hungry', 0) + place(batch(cookie, 6), 519, 415, { size: 0.85 }),
          lang('우아, 맛있겠다! 내가 다 먹을래!', 'They smell so good! I want them all!'), 'dabu'],
        [teaTime('wave', 0) + place(teapot, 519, 440), lang('우리 똑같이 나눠 먹자!', 'Let\'s share them, half and half!'), 'mirel'],
      ],
      ending: [teaTime('cheer', 0) + crumbs + place(teapot, 519, 440) +
        standing(baker, 926, 600, 0.95, 'wave'), lang('나눠 먹으니 더 맛있어요!', 'Cookies taste best when we share!')],
      stages: [lang('쿠키를 두 접시에 똑같이 나눠 주세요!', 'Put the cookies on the plates, the same for both!'), lang('이번엔 더하기!', 'Now let\'s add!')],
      hints: { tooltip1: lang('쿠키를 똑같이 나눠 주세요!', 'Share the cookies evenly!'), tooltip2: lang('모두 몇 개일까요?', 'How many in all?') },
    }),
    'snd_fennic_hello.mp3': voice(lang('모두 몇 개일까? 카드를 눌러 봐!', 'How many are there in all? Tap a card!'), 'fennic'),
    'snd_pickup.mp3': effect('pop'),
    ...filesOf(lang('두 세 네 다섯 여섯', 'Two Three Four Five Six').split(' '), (number, i) =>
      ({ [`85_${i + 2}.mp3`]: voice(lang(`모두 ${number} 개!`, `${number} in all!`)) })),
    '1_back.jpg': screen(terrace),
    '2_back.jpg': screen(bakehouse, bakingTray('#ff9cc6')),
    '1_a.json': skeleton(friend('mirel'), seated, { size: 1.25, middle: (428 - 269) / 1.25 }),
    '1_b.json': skeleton(friend('dabu'), seated, { size: 1.3, middle: (428 - 271) / 1.3 }),
    '2_a.json': skeleton(baker, moves, { size: 1.2, middle: (476 - 280) / 1.2 }),
    'game_cookie_img.plist': sheet({
      '1_c.png': cropped(picture(W, 286, place(place(table, 112, 368) + place(teapot, 519, 440) + bakingTray('#6fe0f0'), 0, -348))),
      ...filesOf(plates, (drawing, i) => ({ [`1_d_${i + 1}.png`]: pivoted(drawing, { size: [236, 116] }) })),
      '1_f_1.png': pivoted(disc(0, 1, 48, '#ffffff') + cookie, { size: [102, 102] }),
      '2_b_2.png': picture(126, 108, block(2, 2, 122, 105, 18, '#fffaf0', 6)),
      '2_c_4.png': pivoted(words('?', 0, 4, 130, '#ff7a59', { edge: '#ffffff' })),
      ...filesOf([1, 2, 3, 4, 5, 6], count => ({
        [`2_d_${count}.png`]: pivoted(numeral(count, cocoa)),
        ...filesOf(bakes, (bake, kind) => ({ [`2_c_${kind + 1}_${count}.png`]: pivoted(batch(bake, count)) })),
      })),
      'x.png': picture(160, 160, rows([['#ffffff', 40], ['#5c8df0', 26]], (colour, width) =>
        stroke('M30 30L130 130M130 30L30 130', colour, width))),
    }),
  }),
}
