// Kukku's magic show at the fair. His mirror makes five of Mirel, and the potion that should mend it makes five of Fennic.
import {
  around, bead, bigWheel, block, books, both, box, bunting, bush, disc, down, egg, filesOf, friend, glow, icon, jar, lawn, lighter, moon,
  oval, pivoted, place, posed, puffs, rod, rounded, rows, several, shade, shadow, shape, sheet, shelf, sky, slab, solid, songs, standing,
  star, stars, stroke, swollen, tent, tinted, twinkle, walls,
} from '../../../kit.mjs'
import { episode, H, screen, stickers, W } from './episode.parts.mjs'

const [plum, rose, gold, teal, cream, wood, glass] = ['#5a48a8', '#f2587a', '#ffcb3d', '#3cc4b5', '#fff6e3', '#dba06a', '#d4f3ff']
const [kukku, mirel, fennic] = ['kukku', 'mirel', 'fennic'].map(name => friend(name))
const names = stage => ({ piece: `${stage}_sticker_{}_3.png`, picture: `${stage}_sticker_{}_2.png`, outline: `${stage}_sticker_{}_1.png` })

// ---- on the stage
const lantern = place(solid('M14 -62A62 62 0 1 0 60 26A50 50 0 0 1 14 -62Z', gold) + stroke('M-42 4q8 9 17 0M-24 30q9 7 17 0', '#a86a2a', 4) +
  oval(-42, 21, 8, 6, '#ff9f8a'), 777, 113)
const hat = place(both(s => place(solid(egg(0, -24, 12, 32), '#ffffff', oval(0, -22, 5, 21, '#ffb9d2')), s * 15, -28, { turn: s * 14 })) +
  solid(rounded(10, [-46, -16], [46, -16], [41, 66], [-41, 66]), plum, box(-50, 0, 100, 18, 0, rose), star(0, 42, 14, gold)) +
  solid(egg(0, -16, 70, 13), plum), 637, 270)
const chest = place(solid(slab(-80, -8, 80, 52, 4, 12), teal) + solid(slab(-84, -52, 84, -2, 40, 6), lighter(teal)) +
  both(s => block(s * 50 - 8, -50, 16, 102, 5, gold)) + bead(0, 0, 17, gold) + star(0, 0, 10, rose), 625, 422)
const wand = place(place(rod('M0 66V-10', plum, 16) + rod('M0 68V54', cream, 16) + star(0, -30, 46, gold, { line: shade(gold), width: 4 }) +
  star(0, -30, 22, '#fff3b0'), 0, 0, { turn: 32 }), 410, 155)
const mirror = place(both(s => rod(`M${s * 30} 80L${s * 54} 124`, shade(gold), 13)) + solid(egg(0, -8, 76, 106), gold) +
  solid(egg(0, -8, 60, 90), glass, stroke('M-34 -14L12 -64M-26 22L30 -38', '#ffffff', 10)) + star(0, -116, 20, rose), 280, 341)
const props = stickers(names('a'), {
  a: [mirror, [280, 341]], b: [wand, [410, 155]], c: [hat, [637, 270]], d: [chest, [625, 422]], e: [lantern, [777, 113]],
}, { empty: '#8f83cf' })

const curtain = solid('M-20 -10H170Q160 190 56 310Q110 400 104 480H-20Z', '#f2798f',
  stroke('M40 0Q50 180 20 300M104 0Q104 170 40 300M30 330V480M52 330Q76 400 70 480', '#d95a78', 6)) + rod('M-6 316Q30 330 62 310', gold, 14)
const valance = several(12, i => solid(egg(i * 93, 0, 52, 34), '#f2798f') + bead(i * 93, 38, 6, gold))
const boards = height => walls(W, height, 424, '#c4b8f2', { paper: 'dots' }) + oval(500, 280, 380, 260, glow('#fffbe0')) +
  rows([[220, 120], [560, 110], [860, 300], [470, 330], [800, 370]], (x, y) => twinkle(x, y, 13)) +
  stroke('M786 0V60M436 0V100', '#ffffff', 3) + shadow(280, 470, 80) + shadow(632, 474, 140) +
  both(s => rod(`M${632 + s * 104} 350L${632 + s * 116} 470`, wood, 13)) + block(506, 334, 252, 22, 10, wood) +
  curtain + place(curtain, W, 0, { flip: true })
const stage = boards(H) + valance

// ---- in Kukku's wagon
const flask = (outline, colour, top) => block(-14, top - 16, 28, 22, 6, wood) +
  solid(outline, glass, box(-70, -4, 140, 80, 0, colour),
    rows([[-18, 28, 7], [14, 40, 5], [20, 14, 6]], (x, y, r) => disc(x, y, r, lighter(colour, 0.6)))) +
  block(-22, top - 2, 44, 13, 6, '#ffffff')
const spellbook = solid(slab(-50, -60, 60, 68, 10), cream) + solid(slab(-58, -68, 52, 68, 12), rose, box(-60, -70, 18, 140, 0, shade(rose))) +
  disc(6, -4, 32, 'none', { line: gold, width: 5 }) + star(6, -4, 23, gold) + block(40, -14, 24, 22, 6, gold)
const crystal = solid(rounded(9, [-32, 32], [32, 32], [50, 68], [-50, 68]), gold) +
  solid(egg(0, -12, 58), '#8fc4ff', twinkle(8, -8, 26), twinkle(-24, 10, 11), twinkle(28, -38, 9))
const cauldron = both(s => bead(s * 38, 58, 11, plum)) + solid(puffs([[-28, -32, 21], [4, -40, 25], [32, -30, 19]]), '#9be06a') +
  bead(-22, -68, 8, '#9be06a') +
  solid(egg(0, 14, 68, 48), plum, star(0, 20, 19, gold)) + block(-64, -32, 128, 19, 9, lighter(plum))
const potions = stickers(names('b'), Object.fromEntries(Object.entries({
  a: [spellbook, [153, 273]], b: [crystal, [321, 273]], c: [flask('M-15 -56H15V-32A49 49 0 1 1 -15 -32Z', '#ff7fb8', -56), [583, 229]],
  d: [flask(rounded(10, [-15, -52], [15, -52], [15, -20], [58, 70], [-58, 70], [-15, -20]), teal, -52), [723, 220]], e: [cauldron, [932, 271]],
}).map(([key, [drawing, at]]) => [key, [place(drawing, ...at), at]])), { empty: '#c9a08f' })

const wagon = walls(W, H, 500, '#ffdcb8') + disc(440, 130, 76, wood) + disc(440, 130, 64, down('#4a4a9e', '#8a74c4')) + moon(446, 130, 30) +
  twinkle(404, 108, 7) + twinkle(474, 168, 6) + bunting([-10, 14], [380, 10], 34, 1.1) + bunting([510, 10], [1034, 14], 34, 1.1) +
  shelf(170, 150, { w: 220, on: books(-50, 0) + jar(30, 0, { colour: teal }) + jar(74, 0, { colour: '#c9b3ff', h: 38 }) }) +
  both(s => block(644 + s * 110, 296, 18, 48, 5, shade(wood))) + block(510, 290, 286, 18, 8, wood) +
  solid(slab(826, 286, 848, 342, 5), '#8fc4ff') + solid('M837 254Q856 282 837 284Q818 282 837 254Z', gold) +
  box(0, 352, W, 150, 0, down('#b5a3e8', '#a08fdb')) +
  several(17, i => stroke(`M${i * 64} 362V502`, '#9683d4', 4, 0.6)) + box(0, 474, W, 28, 0, '#9683d4') +
  block(-20, 340, W + 40, 24, 0, wood)

// ---- the fairground, for the film
const popcorn = (x, y) => place(shadow(0, 0, 62) + both(s => rod(`M${s * 44} -60V-112`, cream, 6)) + icon('popcorn', 0, -84, 48) +
  solid(slab(-54, -66, 54, -14, 9), cream, several(4, i => box(i * 28 - 49, -70, 14, 60, 0, '#ff9fb0'))) +
  both(s => bead(s * 32, -14, 14, gold)) + solid('M-62 -108Q0 -166 62 -108Z', '#ff9fb0'), x, y)
const fair = sky(W, 150, ['#8f86e0', '#ffc4c9']) + stars(W, 70, 18) + bigWheel(650, 138, 0.48) +
  box(0, 130, W, H - 130, 0, down('#bfe3a8', '#8fcf94')) +
  several(12, i => bush(30 + i * 90, 140, 0.7, { leaves: '#8fc99a' })) + tent(60, 150, 126, '#8fc4f7') + tent(400, 146, 132, '#ff9fb0') +
  tent(770, 144, 98, '#ffc98a') + lawn(26, { y: 170, w: W, h: 430 }) +
  oval(500, 432, 330, 122, '#e88a9a') + oval(500, 424, 330, 120, '#ffb3bf') + oval(500, 424, 304, 104, down('#fbe3b8', '#fff0d1')) +
  several(20, i => disc(500 + 317 * Math.cos(i * Math.PI / 10), 424 + 112 * Math.sin(i * Math.PI / 10), 4.5, '#ffffff')) +
  shape('M500 364L546 404L680 410L580 440L612 486L500 460L388 486L420 440L320 410L454 404Z', '#ffdf9e') +
  shadow(92, 476, 56) + place(place(mirror, -280, -468), 92, 476, { size: 0.68 }) + popcorn(940, 396) +
  bush(20, 620, 1.8, { dots: '#ffe08a' }) + bush(1010, 620, 1.5, { dots: '#ffb3c7' })

// ---- in the big tent, seen from the top seats: the five stand all over its ring
const drum = (x, y, size, colour) => place(shadow(0, 4, 62) +
  solid('M-44 -56H44L54 0Q0 20 -54 0Z', colour, stroke('M-50 2L-28 -48L-2 10L26 -48L50 2', cream, 5)) + solid(egg(0, -56, 46, 14), cream), x, y, { size })
const ball = (x, y) => shadow(x, y, 34) + solid(egg(x, y - 32, 34), '#c4dcf7', stroke(`M${x - 40} ${y - 32}q40 22 80 0`, cream, 14))
const bigTop = box(0, 0, W, 130, 0, '#fff0e0') + several(11, i => box(i * 96 + 8, 0, 48, 130, 0, '#ffb3bf')) +
  box(0, 112, W, H - 112, 0, down('#9a86d6', '#b5a3e8')) + bunting([-10, 4], [512, 8], 34, 1.2) + bunting([512, 8], [1034, 4], 34, 1.2) +
  solid(slab(-190, 104, W + 190, 720, 190), '#f2798f') + box(-158, 132, W + 316, 560, 164, down('#f7d5b0', '#fdebd0')) +
  several(21, i => disc(32 + i * 48, 118, 5, '#fff3b0')) +
  rows([[360, 170, '#f2c49b'], [210, 96, '#ffffff']], (rx, ry, colour) => oval(500, 420, rx, ry, 'none', { line: colour, width: 10, see: 0.6 })) +
  shape('M500 364L546 404L680 410L580 440L612 486L500 460L388 486L420 440L320 410L454 404Z', '#ffd98f') +
  drum(660, 250, 1, '#8fd9cf') + ball(724, 284) + shadow(100, 500, 70) + place(place(mirror, -280, -468), 100, 500, { size: 0.82 }) +
  popcorn(950, 420) + drum(40, 620, 1.3, '#c9b3f7') + ball(140, 600)

// A copy is all of one colour, and glitters.
const hues = ['#5cb0f7', '#a583f0', '#12907a', '#ffd92e'], poses = ['wave', 'surprise', 'point', 'call']
const glitter = rows([[-92, -112, 19], [92, -226, 17], [-84, -28, 14]], (x, y, r) => twinkle(x, y, r * 1.4, '#ffa62b') + twinkle(x, y, r))
const inCrowd = (figure, size, near = 1, more = '') => pivoted(
  place(shadow(0, 0, 70) + swollen(figure, 4.5, '#ffffff') + figure + more, 0, 86 * near, { size: size * near }),
  { size: [168, 190].map(side => Math.round(side * near)) })
// `nearness` of the real one and of each copy: those in front are larger.
const crowd = (stage, who, size, [real, ...nearness]) => ({
  ...filesOf(['stand', 'talk'], (pose, i) => ({ [`${stage}_find_a_${i + 1}.png`]: inCrowd(posed(who, pose, 0.3), size, real) })),
  ...filesOf([...'bcde'], (letter, i) =>
    ({ [`${stage}_find_${letter}_1.png`]: inCrowd(tinted(posed(who, poses[i], 0.7), hues[i]), size, nearness[i], glitter) })),
})
const poof = solid(puffs([[0, 0, 62], [-52, -24, 40], [48, -32, 44], [-40, 44, 40], [44, 40, 42], [-4, -58, 38]]), '#f7f0ff') +
  around(7, i => star(0, -108 + i % 2 * 12, 13, [gold, rose, teal][i % 3])) + star(0, 0, 30, gold)

export default {
  game: [6, 22],
  tile: place(place(hat, -637, -270), 59, 60, { size: 0.6 }) + twinkle(22, 30, 10, gold) + twinkle(96, 28, 8, gold),
  files: lang => ({
    ...episode({
      title: lang('꾸꾸의 마술 쇼', 'Kukku\'s magic show'),
      music: songs.curtain,
      shots: () => [
        [fair + standing(kukku, 512, 520, 1.55, 'wave'), lang('오늘 밤에 마술 쇼를 할 거야!', 'Tonight is my great magic show!'), 'kukku'],
        [fair + standing(mirel, 370, 520, 1.4, 'cheer') + standing(fennic, 660, 520, 1.4, 'cheer'),
          lang('와, 우리가 도와줄게!', 'Hooray! We\'ll help you!'), 'mirel'],
        [stage + standing(kukku, 350, 545, 1.45, 'surprise'),
          lang('그런데 무대가 텅 비었네요. 같이 준비해 볼까요?', 'But the stage is empty. Shall we get it ready?')],
      ],
      stages: [
        lang('마술 도구 스티커를 끌어다 무대에 붙여 주세요!', 'Drag the magic things to their places on the stage!'),
        lang('마술 거울 때문에 미렐이 다섯이 됐어요! 반짝이는 가짜를 눌러 주세요.', 'The mirror has made copies of Mirel! Tap the ones that sparkle.'),
        lang('거울을 고칠 마법 물약이 필요해요. 스티커를 제자리에 붙여 주세요!', 'A potion will mend the mirror. Drag each sticker to its place!'),
        lang('앗, 마법 물약이 페닉에게 튀었어요! 반짝이는 가짜를 눌러 주세요.', 'Oops, the potion splashed on Fennic! Tap the ones that sparkle.'),
      ],
      ending: [
        place(boards(H + 24) + props.drawing + standing(kukku, 450, 466, 0.85, 'wave'), 0, -24) + valance +   // above the words
          standing(mirel, 130, 580, 1.1, 'wave') + standing(fennic, 880, 580, 1.1, 'wave'),
        lang('미렐도 하나, 페닉도 하나! 마술 성공!', 'One Mirel, one Fennic. What a show!'),
      ],
    }),
    'sticker_bg_1.jpg': screen(stage),
    'sticker_bg_2.jpg': screen(wagon),
    'find_bg.jpg': screen(bigTop),
    'data_item.plist': sheet({ ...props.frames, ...potions.frames,
      ...crowd('a', mirel, 0.58, [1.1, 1.05, 1, 1, 1.3]), ...crowd('b', fennic, 0.64, [1.2, 1.1, 1.25, 1.15, 1.25]), 'effect.png': pivoted(poof) }),
  }),
}
