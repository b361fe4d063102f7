// The dance song: a show stage where Mirel leads, and a dance floor in six colours.
import {
  around, ball, bead, block, both, box, centred, cropped, disc, down, each, effect, egg, filesOf, friend, glow, gold, icon, lighter, oval,
  picture, place, plump, posed, rod, rounded, rows, several, shade, shape, sheet, slab, solid, standing, star, stroke, tune, twinkle,
  white, within, words,
} from '../../../kit.mjs'
import { colours, danced, groove, withSwirl } from './dance.moves.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'F', mood: 'driving', lead: ['marimba', 'whistle'], strum: ['marimba', '. u . u . u . u'], bass: '1 . . 1 . . 5 .',
  drums: { kick: 'x . . . x . . .', wood: 'x . . x . . x .', clap: 'x . . x . . x .' },
  melody: `3 3 2 - 1 - . . | 4 - - 4 - - 4 - | . | 4 4 2 - 7_ - . . | 3 - - 3 - - 3 - | .
         | 3 3 1 - 6_ - . . | 2 - 3 - 4 - . . | 3 3 2 - 1 - . . | 5_ - 7_ - 1 - - .`,
  chords: '1 | 4 | 4 | 5 | 1 | 1 | 6 | 5 | 1 | 5 1',
  words: lang('손뼉 치며 짝짝짝 | 발을 굴러 쿵쿵쿵 | 빙글빙글 돌아요 | 우리 함께 춤춰요',
    'Clap your hands now, clap, clap, clap | Stamp your feet now, tap, tap, tap | ' +
    'Spin around now, jump up high | Dance with me now, touch the sky'),
})

const kid = kidAs('rabbit'), mirel = friend('mirel'), all = Object.values(colours)
const steps = ['red', 'yellow', 'green', 'blue', 'purple'], keys = ['blue', 'green', 'yellow', 'purple', 'orange', 'red']
const violet = '#7468c8', brass = '#ffc94d'
const jewel = ({ outline, paint }, size = 1) => place(stroke(outline, white, 12) + solid(outline, paint), 0, 0, { size })
const riff = ({ riff, lead, drums }, times = 1) => tune({
  key: 'C', mood: 'driving', pace: 150, melody: riff, chords: '1 | 5', lead: [lead], drums, verses: times, loud: -22,
})

// ---- the show stage ---------------------------------------------------------------------------------------------------
const mirrorBall = r => disc(0, 0, r * 1.7, glow(white), { see: 0.6 }) + disc(0, 0, r, ball(white, '#b9aef0')) +
  within(egg(0, 0, r), several(5, i => stroke(`M${-r} ${(i - 2) * r * 0.36}q${r} ${r * 0.2} ${2 * r} 0`, '#8f82d8', 2.5, 0.7)) +
    rows([0.02, 0.4, 0.76], w => oval(0, 0, r * w, r, 'none', { line: '#8f82d8', width: 2.5, see: 0.7 }))) +
  twinkle(-r * 0.4, -r * 0.4, r * 0.4) + twinkle(r * 0.9, r * 0.6, r * 0.25)
const speaker = (x, y, colour) => oval(x, y, 66, 10, '#20203a', { see: 0.2 }) + solid(slab(x - 54, y - 190, x + 54, y, 22), colour) +
  rows([[-140, 26], [-60, 40]], (up, r) => disc(x, y + up, r, lighter(colour, 0.6)) + disc(x, y + up, r - 6, shade(colour, 0.9)) +
    bead(x, y + up, r * 0.4, brass))
const arches = floor => box(0, 0, 1024, 614, 0, down('#5a48b0', '#a070d8')) +
  rows([[500, '#8163cf'], [400, '#9a78dc'], [300, '#b490e8'], [200, '#d0aef2']],
    (r, colour) => oval(512, floor, r, r * 0.8, colour) + several(r / 25 + 1, i => {
      const angle = Math.PI * i * 25 / r, at = [512 + Math.cos(angle) * r, floor - Math.sin(angle) * r * 0.8]
      return disc(...at, 15, glow('#fff3b0')) + disc(...at, 5, '#fff6d0')
    }))
/** Chequered, and wider towards the child. */
const danceFloor = (top, colour) => box(0, top, 1024, 614 - top, 0, down(lighter(colour, 0.25), lighter(colour, 0.5))) +
  rows([[0, 22], [22, 52], [52, 94], [94, 152], [152, 250]], (far, near, row) => several(8, i => {
    const x = (side, deep) => 512 + (2 * i + row % 2 - 8 + side) * (76 + deep * 0.36)
    return shape(`M${x(0, far)} ${top + far}H${x(1, far)}L${x(1, near)} ${top + near}H${x(0, near)}Z`, white, { see: 0.45 })
  })) + box(0, top - 3, 1024, 7, 0, shade(colour, 0.3))
const show = arches(380) + danceFloor(380, '#f58fc0') + both(s => speaker(512 + s * 436, 412, '#4cc7c0'))
const truss = rod('M0 6H1024', '#b3a8dc', 12)

// The game hangs it by its middle from the upper edge.
const lamp = isLit => centred(110, 130, isLit ? disc(0, 28, 36, glow('#fff6b0')) : '',
  solid(rounded(12, [-18, -14], [18, -14], [36, 30, 5], [-36, 30, 5]), violet), plump(egg(0, 30, 38, 12), brass, 2),
  oval(0, 31, 29, 8, isLit ? '#fffde8' : '#b3a8dc'))
const light = (colour, top, foot, bottom, wide) => `<linearGradient id="ray" x2="0" y2="1"><stop stop-color="#ffffff"/>` +
  `<stop offset=".3" stop-color="${colour}" stop-opacity=".9"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>` +
  shape(`M-28 ${top}H28L${foot + wide} ${bottom}H${foot - wide}Z`, 'url(#ray)')
const panel = (h, marks) => cropped(picture(1024, h, block(-30, 4, 1084, h + 40, 0, '#5f52b4'), rod('M0 5H1024', brass, 8), marks))
const key = colour => bead(0, -2, 50, '#fff6e3') + place(jewel(colour, 0.72), 0, -2)

const firstGame = {
  'source/1/dance_1_back.jpg': picture(1024, 614, show, truss),
  'source/1/songGame_6_1_source.plist': sheet({
    'dance_1_a_1.png': lamp(false), 'dance_1_a_2.png': lamp(true),
    'dance_1_j.png': centred(54, 54, star(0, 3, 20, shade(gold, 0.5)), star(0, 1, 20, gold)),
    'dance_1_h.png': panel(168, box(398, 12, 228, 40, 20, '#4a3f96') + rows([439, 512, 584], x => star(x, 33, 14, '#8478cf')) +
      both(s => several(5, i => bead(512 + s * (160 + i * 76), 32, 6, '#fff0a0')))),
    ...filesOf([1, 2, 3], n => ({ [`dance_1_g_${n + 5}.png`]: centred(70, 80, words(n, 0, 0, 58, white, { edge: '#4a3f96' })) })),
    ...filesOf(steps.map(name => colours[name]), (colour, i) => ({
      [`dance_1_i_${i + 1}-1.png`]: centred(124, 112, key(colour)), [`dance_1_i_${i + 1}-2.png`]: centred(124, 112, key(colour)),
      ...filesOf([1.35, 1.5, 1.1], (size, frame) => ({ [`dance_1_g_${i + 1}-${frame + 1}.png`]: centred(230, 230, jewel(colour, size),
        frame ? around(8, twinkle(0, -86 - frame * 7, 18 - frame * 3, '#fff6c4')) : '') })),
      [`dance_1_b_${i + 1}.png`]: centred(220, 320, light(colour.paint, -152, -4, 156, 100)),
      [`dance_1_c_${i + 1}.png`]: centred(240, 440, light(colour.paint, -214, -4, 214, 110)),
      [`dance_1_d_${i + 1}.png`]: centred(260, 440, place(light('#fff3b0', -196, 0, 200, 116), -6, 0),
        oval(-4, 184, 90, 18, glow(white)), place(jewel(colour, 1.3), -4, 62)),
    })),
  }),
  // They stand on either side of the middle lamp.
  'json/dance_1_e.json': { ...dancer(mirel, 2.2, 160), aside: 205 / 1.15 },
  'json/dance_1_f.json': { ...dancer(kid, 1.6, 105), aside: -205 / 1.15 },
  'sound/s6_g1_game_start.mp3': effect('sparkle'),
  ...filesOf(steps, name => ({ [`sound/s6_g1_btn_${name}.mp3`]: riff(colours[name]) })),
}

function dancer(figure, idle, feet) {
  return sized(withSwirl(figure), [groove(idle), ...steps.map(name => danced(name, 1)), 'shake', 'hop', 'cheer'], 1.15, feet)
}

// ---- the dance floor --------------------------------------------------------------------------------------------------
const props = { red: 'strawberry', orange: 'tangerine', yellow: 'sunflower', green: 'four-leaf-clover', blue: 'droplet', purple: 'grapes' }
const hall = name => {
  const colour = colours[name], { paint } = colour
  return box(0, 0, 1024, 614, 0, down(lighter(paint, 0.2), lighter(paint, 0.6))) +
    disc(512, 250, 320, glow(white), { see: 0.8 }) +
    danceFloor(360, paint) + oval(512, 412, 190, 30, glow(white)) +
    both(s => speaker(512 + s * 410, 400, paint) + icon(props[name], 512 + s * 410, 178, 96, { turn: s * 8 }) +
      rows([[210, 84, 0.6], [300, 160, 0.8], [380, 54, 0.45]], (x, y, size) =>
        stroke(`M${512 + s * x} 0V${y}`, white, 3, 0.8) + place(jewel(colour, size), 512 + s * x, y)))
}

const secondGame = {
  ...filesOf(Object.keys(colours), (name, i) => ({
    [`source/2/dance_2_back${i + 1}.jpg`]: picture(1024, 614, hall(name)), [`sound/s6_g2_btn_${name}.mp3`]: riff(colours[name], 2),
  })),
  'source/2/songGame_6_2_source.plist': sheet({
    'dance_2_p_1.png': panel(178, box(94, 12, 916, 58, 26, '#4a3f96')),
    'dance_2_r_1.png': centred(72, 56, box(-33, -23, 66, 48, 16, '#8478cf'), disc(0, 1, 5, '#b3a8dc')),
    'dance_2_s_9.png': centred(36, 84, rod('M0 -22V26', white, 6), star(0, -24, 13, gold, { line: white, width: 3 })),
    ...filesOf(keys.map(name => colours[name]), ({ paint, outline }, i) => ({
      [`dance_2_q_${i + 1}.png`]: centred(146, 86, solid(slab(-68, -40, 68, 36, 30), paint),
        place(shape(outline, white), 0, -3, { size: 0.52 })),
      [`dance_2_r_${i + 2}.png`]: centred(76, 60, solid(slab(-33, -24, 33, 24, 16), paint),
        place(shape(outline, white), 0, -1, { size: 0.3 })),
    })),
  }),
  'json/dance_2.json': sized(withSwirl(kid),
    Object.keys(colours).flatMap(name => [groove(1.6), { ...danced(name, 3), length: 5 }, 'cheer']), 1.4, 174),
  'json/dance_2_s.json': sized(friend('wobin'), ['stand', 'dance'], 0.5, 36),
  'sound/s6_g2_clear.mp3': effect('fanfare'),
}

// Nobody knows which colour was danced last.
const rainbowHall = box(0, 0, 1024, 614, 0, lighter(all[0].paint, 0.35)) +
  all.map(({ paint }, i) => oval(512, 360, 660 - i * 90, 530 - i * 72, lighter(paint, 0.35))).join('') + disc(512, 250, 300, glow(white)) +
  danceFloor(360, '#b99af5') + oval(512, 412, 190, 30, glow(white)) + both(s => speaker(512 + s * 436, 400, '#4cc7c0')) +
  rod('M512 0V60', '#b3a8dc', 4) + place(mirrorBall(40), 512, 90)

const confetti = rows([[80, 90], [200, 190], [300, 70], [720, 80], [830, 190], [930, 120]], (x, y, i) =>
  place(jewel(all[i], 0.5), x, y, { turn: i * 25 - 50 }))
const troupe = (...dancers) => each(dancers, ([name, x, step]) => standing(friend(name), x, 450, 0.95, colours[step].does(1), 0.25))

export default {
  game: [7, 5],
  tile: box(0, 0, 118, 118, 0, '#a070d8') + place(mirrorBall(18), 94, 24) +
    place(posed(mirel, colours.green.does(1)), 60, 116, { size: 0.4 }),
  files: lang => ({
    ...concert(lang, {
      number: 6, title: lang('신나게 춤춰요', 'Dance with Me'), colour: '#d9479b', score: score(lang),
      emblem: place(mirrorBall(72), 0, 0) + both(s =>
        place(jewel(s < 0 ? colours.red : colours.yellow, 0.9), s * 150, 30, { turn: s * 14 })),
      backdrop: ['source/intro/dance_in_back.jpg', arches(440) + rod('M512 0V110', '#b3a8dc', 4) + place(mirrorBall(44), 512, 140) +
        boards('#f5a8c8')],
      cast: {
        'json/dance_in_a': { figure: friend('dabu'), at: [868, 322], sings: colours.blue.does(1) },
        'json/dance_in_b': { figure: friend('gavi'), at: [170, 310], sings: colours.red.does(1) },
        'json/dance_in_e': { figure: friend('fennic'), at: [380, 303] }, 'json/dance_in_f': { figure: mirel, at: [637, 293] },
        'json/dance_in_g': { figure: kid, at: [517, 368] },
      },
    }),
    ...games(6, score(lang), {
      says: lang('미렐의 춤을 잘 보고, 같은 모양을 차례대로 눌러요.', 'Watch Mirel dance, then tap the same shapes.'),
      ending: lang('짝짝짝! 춤을 멋지게 따라 했어요.', 'Hooray! You learned every step.'), face: faceOn(512, 470, 1.35),
    }, {
      says: lang('좋아하는 색을 눌러서 나만의 춤을 만들어요.', 'Tap the colours you like, and make your own dance.'),
      ending: lang('나만의 멋진 춤이 완성됐어요!', 'What a wonderful dance!'), face: faceOn(512, 470, 1.35),
    }),
    ...firstGame, ...secondGame,
    'source/1ed.jpg': picture(1024, 614, show, confetti, troupe(['mirel', 280, 'green'], ['fennic', 744, 'purple']),
      standing(kid, 512, 470, 1.35, hooray)),
    'source/2ed.jpg': picture(1024, 614, rainbowHall, confetti, troupe(['gavi', 120, 'green'], ['mirel', 300, 'purple'],
      ['dabu', 724, 'blue'], ['wobin', 900, 'green']), standing(kid, 512, 470, 1.35, hooray)),
  }),
}
