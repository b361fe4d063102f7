// Fennic has a new skateboard, and rides it along the promenade at sunset, to the lighthouse where his friends wait.
import {
  alive, bead, bench, block, both, box, bunting, cloud, disc, door, down, effect, egg, filesOf, flag, friend, glow, icon, lighter,
  lighthouse, looking, move, oval, palm, picture, pivoted, place, posed, rod, roof, rounded, rows, sailboat, several, shade, shadow,
  shape, sheet, sky, slab, solid, songs, standing, star, starOutline, streetLamp, stroke, voice,
} from '../../../kit.mjs'
import { episode, H, W } from './episode.parts.mjs'

const [coral, gold, teal, blue, cream, sand] = ['#ff6b6b', '#ffcb3d', '#2fc4b2', '#4f9bf2', '#fff6e3', '#f7c976']

// ---- Fennic on his board, whose wheels stand on the origin
const helmet = solid('M-50 -196Q-46 -244 0 -244T50 -196Q0 -210 -50 -196Z', blue, stroke('M0 -250V-200', cream, 13))
const fennic = friend('fennic', { wears: { head: helmet } })
const board = both(s => bead(s * 46, -11, 11, gold) + disc(s * 46, -11, 4, cream)) + rod('M-82 -36Q-74 -25 -60 -25H60Q74 -25 82 -36', teal, 12)
const pose = (lean, push, spread, ...face) => move(1, looking(...face), {
  body: { turn: [lean] }, head: { turn: [-lean / 2] }, face: { shift: [7] }, legL: { turn: [push] }, tail: { turn: [-push / 3] },
  armL: { turn: [spread] }, armR: { turn: [-spread + lean * 2] },
})
const pushes = [[3, 0, 46], [7, 26, 34], [10, 56, 24], [6, 30, 38]].map(how => pose(...how, 'open', 'smile'))
const tumbles = [[-7, 84], [7, 60]].map(([lean, spread]) => pose(lean, 0, spread, 'wide', 'o', 'surprised'))
const cheers = [100, 76, 108, 84].map((spread, i) => pose(i % 2 ? 3 : -3, 0, spread, 'happy', 'open'))
const riding = how => board + place(posed(fennic, how), 0, -28, { size: 0.65 })
const skater = how => pivoted(place(riding(how), 0, 90), { size: [200, 230] })

// ---- what lies in his way, each standing on the origin
const peel = both(s => solid(`M${s * 2} -44Q${s * 20} -14 ${s * 54} -16Q${s * 44} 4 ${s * 18} -4Q0 -10 ${-s * 8} -34Z`, '#ffd93d')) +
  rod('M1 -46l4 -12', '#8f5f42', 8) +
  solid('M0 -50Q22 -22 2 2Q-20 -20 0 -50Z', '#ffe766', disc(3, -14, 2.5, '#c9923c'), disc(-3, -24, 2, '#c9923c'))
const tower = (x, top) => solid(`M${x - 19} 0V${top}h10v8h6v-8h6v8h6v-8h10V0Z`, sand)
const sandcastle = place(flag(coral, 26), 0, -66) + tower(0, -68) + solid(slab(-44, -36, 44, 0, 4), sand) + tower(-44, -54) + tower(44, -54) +
  shape('M-11 0v-14a11 11 0 0 1 22 0V0Z', shade(sand, 0.9)) + both(s => disc(s * 44, -28, 5, shade(sand, 0.9)))
const barrier = both(s => rod(`M${s * 48} -66L${s * 56} -5`, cream, 11)) + bead(0, -80, 11, gold) +
  solid(slab(-72, -74, 72, -34, 11), '#ffffff', several(4, i => stroke(`M${i * 42 - 74} -28l26 -52`, coral, 17)))
const cone = solid(rounded(9, [0, -96], [32, -6], [-32, -6]), '#ff8a3c', box(-30, -56, 60, 18, 0, '#ffffff')) +
  block(-41, -13, 82, 13, 6, '#ff8a3c')
const lucky = disc(0, -50, 56, glow('#fffbd0')) + posed(alive(solid(starOutline(0, -48, 54), gold),
  { face: { at: [0, -50], size: 0.5 } }), 'stand', 0.1)
const inTheWay = (drawing, w, h) => picture(w, h, place(drawing, w / 2, h - 7))

const checks = (w, h, square) => several(w / square * (h / square), i => {
  const [column, row] = [i % (w / square), Math.floor(i / (w / square))]
  return box(column * square, row * square, square, square, 2, (column + row) % 2 ? '#6f5fb0' : '#ffffff')
})
const gate = both(s => shadow(s * 140, -6, 34) + solid(slab(s * 140 - 11, -330, s * 140 + 11, -4, 8), '#ffffff',
  several(8, i => stroke(`M${s * 140 - 14} ${-20 - i * 40}l28 -16`, coral, 14))) +
  rows([[-22, -346, teal], [22, -346, '#ff9fc4'], [0, -376, gold]], (dx, y, colour) => solid(egg(s * 140 + dx, y, 22, 26), colour))) +
  block(-140, -322, 280, 62, 10, gold) + place(checks(264, 44, 22), -132, -315)

// ---- the promenade: two screens wide, and its end fits its beginning
const hut = (x, colour) => place(shadow(0, 0, 60) +
  solid(slab(-48, -96, 48, 0, 5), '#fff8f0', several(4, i => box(i * 26 - 45, -100, 12, 100, 0, colour))) +
  door(36, 66, colour) + place(roof(116, 40, colour), 0, -92), x, 412)
const parasol = (x, colour) => shadow(x, 410, 50) + place(rod('M0 0V-100', cream, 5) + solid('M-62 -78Q0 -150 62 -78Z', colour,
  shape('M0 -120L-20 -76H20Z', cream)), x, 410, { turn: 8 })
const gull = (x, y) => stroke(`M${x - 16} ${y}q9 -10 16 2q7 -12 16 -2`, '#ffffff', 3.5)
const beach = sky(2 * W, 300, ['#a39af2', '#ffbcc4', '#ffe6b0']) + disc(700, 270, 170, glow('#fff6c4')) +
  disc(700, 276, 62, down('#fff6b8', '#ffc96b')) +
  rows([[520, 170, 0.7], [900, 130, 0.9], [1280, 190, 0.6], [1600, 110, 1], [1900, 180, 0.7]], (x, y, size) => cloud(x, y, size, '#ffe6e6')) +
  rows([[590, 90], [630, 112], [1400, 120], [1440, 96]], gull) + box(0, 290, 2 * W, 90, 0, down('#8fb5ee', '#9fe0ea')) +
  several(5, i => stroke(`M${650 + i * 8 + i % 2 * 12} ${299 + i * 12}h${90 - i * 16}`, '#fff0b8', 4, 0.8)) +
  several(20, i => stroke(`M${30 + i * 101} ${306 + i * 17 % 44}q8 -5 16 0t16 0`, '#ffffff', 2.5, 0.6)) + sailboat(880, 326, 0.5) +
  sailboat(1500, 320, 0.4, teal) +
  shape(`M0 366${'q32 -10 64 0t64 0'.repeat(16)}V440H0Z`, '#ffffff') +
  shape(`M0 373${'q32 -8 64 0t64 0'.repeat(16)}V440H0Z`, down('#ffe9c2', '#fadcab'))
const paving = box(0, 436, 2 * W, 178, 0, down('#b9a5d9', '#9a88c7')) + block(-20, 422, 2 * W + 40, 20, 0, '#f5e6f2') +
  several(17, i => stroke(`M${i * 128} 444l-36 110`, '#8a78b8', 3, 0.35)) + stroke(`M0 470H${2 * W}`, '#8a78b8', 3, 0.25) +
  box(0, 556, 2 * W, 58, 0, down('#8fd4a0', '#62b884')) + block(-20, 546, 2 * W + 40, 18, 0, '#f5e6f2') +
  several(16, i => icon(['hibiscus', 'blossom', 'cherry-blossom', 'blossom'][i % 4], 60 + i * 128, 586 + i % 3 * 5, 30, { turn: i * 50 }))
const haze = box(0, 0, 2 * W, 436, 0, '#ffe9e0', { see: 0.22 })
const promenade = beach + palm(84, 414, 2) + hut(400, '#ffa8b5') + hut(520, '#8fd9cf') + parasol(940, '#ffb08a') + palm(1090, 414, 2.3) +
  palm(1170, 416, 1.6) +
  hut(1330, '#a8c4f7') + parasol(1620, '#8fd9cf') + hut(1780, '#ffd98a') + hut(1900, '#c9b3f7') + paving + bench(790, 430, 1) +
  rows([260, 1470], x => streetLamp(x, 430, 1.35, { lit: true })) + haze
const pierHead = beach + palm(80, 414, 2.2) + lighthouse(840, 416, 1.9) + paving + bunting([90, 220], [810, 150], 40, 1.1)
const rider = (x, y, size, how, turn = 0) => place(riding(how), x, y, { size, turn })

export default {
  game: [6, 20],
  tile: rider(59, 106, 0.47, cheers[0], -8),
  files: lang => ({
    ...episode({
      title: lang('페닉의 스케이트보드', 'Fennic\'s skateboard'),
      music: songs.stroll,
      shots: () => [
        [promenade + shadow(512, 530, 150) + rider(512, 530, 2, 'wave'), lang('이것 봐! 새 스케이트보드야!', 'Look at my new skateboard!'), 'fennic'],
        [pierHead + standing(friend('mirel'), 400, 530, 1.25, 'wave') + standing(friend('gavi'), 630, 530, 1.25, 'call'),
          lang('페닉아, 등대까지 타고 와!', 'Fennic, ride to the lighthouse!'), 'mirel'],
        [place(promenade, -W, 0) + rows([[480, peel], [760, barrier]], (x, thing) => shadow(x, 520, 80) + place(thing, x, 520, { size: 1.3 })) +
          rider(400, 400, 1.5, 'cheer', -14), lang('길에 뭐가 많네요. 폴짝 뛰어넘어 볼까요?', 'There are so many things in the way. Shall we jump over them?')],
      ],
      stages: [lang('톡 누르면 폴짝 뛰어요!', 'Tap to jump, and catch the stars!')],
      ending: [
        pierHead + place(gate, 512, 450) + rider(512, 452, 1.2, cheers[0]) + standing(friend('mirel'), 140, 540, 1.05, 'wave') +
          standing(friend('gavi'), 900, 540, 1.05, 'wave') + shadow(730, 450, 34) + icon('trophy', 730, 412, 84),
        lang('페닉이 등대에 도착했어요!', 'Fennic made it to the lighthouse!'),
      ],
    }),
    'skate_bg.jpg': picture(2 * W, H, promenade),
    'stars.png': picture(32, 32, star(16, 17, 15, '#ffd940')),
    ...filesOf(Object.entries({ jump: 'jump', fever: 'sparkle', kick: 'tumble', stuck2: 'bump', stuck_jump: 'boing', end: 'cheer' }),
      ([name, sound]) => ({ [`snd_fennic_${name}.mp3`]: effect(sound) })),
    'snd_banana.mp3': effect('whee'),
    'snd_fennic_slidding.mp3': voice(lang('어어, 미끄러워!', 'Whoa, slippery!'), 'fennic'),
    'snd_fennic_stuck.mp3': voice(lang('아이쿠!', 'Oops!'), 'fennic'),
    'data_item.plist': sheet({
      ...filesOf(pushes, (push, i) => ({ [`skate_a_${i + 1}.png`]: skater(push), [`skate_b_${i + 1}.png`]: skater(cheers[i]) })),
      ...filesOf(tumbles, (how, i) => ({ [`skate_a_${i + 5}.png`]: skater(how) })),
      'skate_c.png': picture(124, 26, oval(62, 15, 60, 9, '#4a3a80', { see: 0.28 })),
      'skate_d_1.png': inTheWay(peel, 116, 74),
      'skate_d_2.png': inTheWay(sandcastle, 134, 104),
      'skate_d_3.png': inTheWay(barrier, 152, 102),
      'skate_d_4.png': inTheWay(cone, 90, 102),
      'skate_d_5.png': picture(116, 116, place(lucky, 58, 108)),
      'skate_e.png': pivoted(gate, { anchor: [0.5, 0], size: [380, 410] }),
      'skate_f_1.png': pivoted(block(-182, -13, 364, 28, 14, cream) + several(14, i => disc(i * 23.6 - 160, -1, 4, lighter(coral, 0.3))) +
        lighthouse(190, 14, 0.42)),
      ...filesOf([2, 3], (number, i) => ({ [`skate_f_${number}.png`]: pivoted(rider(0, 22, 0.36, pushes[i * 2])) })),
    }),
  }),
}
