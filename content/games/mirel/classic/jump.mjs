// From the garden at dusk, up a stair of clouds, to the moon.
import {
  alive, ball, bead, both, box, bush, disc, down, effect, egg, face, fence, filesOf, fir, friend, glow, gold, hill, house, heart, icon, knob,
  looking, move, narrated, oval, picture, place, posed, posy, puffs, rod, rounded, rows, several, shade, shape, sheet, sky, slab,
  solid, standing, star, stars, stroke, twinkle, voice, white, without,
} from '../../../kit.mjs'
import { letterBall, letterItems, letterNames } from '../../../kit/things/letters.mjs'
import { armsAt } from './classic.kid.mjs'

const night = '#074dc6'                                             // the game paints it between the garden and the moon
const metal = '#a8e0ea', orange = '#ff9440', screen = '#33407e'

// ---- Nemt, on the origin. The game lays the child's face, 90 points wide, on his screen. ---------------------------------
const faceY = -145, faceWidth = 90
const visor = (y, r) => disc(0, y, r + 4, white) + disc(0, y, r, screen)
const body = without(friend('nemt'), 'head', 'earL', 'earR', 'hat')
const robot = (arms = armsAt(95, 35)) => place(posed(body, arms, 0), 0, 0, { size: 0.86 }) +
  rod('M0 -200V-220', '#8fa3c4', 5) + bead(0, -224, 9, '#ff5d8f') + both(s => solid(slab(s * 66 - 9, -163, s * 66 + 9, -127, 8), orange)) +
  solid(slab(-64, -204, 64, -88, 44), metal) + visor(faceY, 48)
const fire = beat => rows([['#ff7b5c', 1], ['#ffd23e', 0.7], ['#fff6c4', 0.4]], (colour, size) =>
  place(shape(`M-30 0Q${-38 + beat * 6} 30 0 ${58 - beat * 14}Q${38 - beat * 6} 30 30 0Z`, colour), 0, -60, { size }))
const rocket = (beat = 0) => fire(beat) + both(s => solid(rounded(8, [s * 44, -124], [s * 73, -86], [s * 72, -34], [s * 36, -66]), orange)) +
  solid(slab(-32, -76, 32, -54, 8), '#8fa3c4') + bead(0, -268, 9, '#ff5d8f') +
  solid('M0 -264C70 -222 78 -130 46 -66H-46C-78 -130 -70 -222 0 -264Z', metal, shape('M-70 -270H70V-204Q0 -220 -70 -204Z', orange)) +
  visor(-136, 52)

// It is stood on at its middle.
const step = solid(puffs([[-64, 12, 23], [-36, 4, 30], [0, 3, 34], [36, 4, 30], [64, 12, 23]]), '#fff8fc',
  oval(0, 42, 96, 16, '#ffd9ec')) + both(s => stroke(`M${s * 15 - 5} 13q5 5 10 0`, '#8a7ab8', 3) + oval(s * 30, 20, 6, 4, '#ffb9d2')) +
  stroke('M-4 22q4 4 8 0', '#8a7ab8', 2.5)
// What one passes on the way to the moon is no planet: those are further off.
const spaceRock = (r, colour) => place(posed(alive(
  solid('M-58 -14Q-52 -58 -8 -56Q34 -62 54 -26Q70 12 42 42Q6 66 -34 50Q-66 30 -58 -14Z', colour,
    rows([[-32, -36, 9], [26, -42, 7], [44, 14, 9], [-36, 34, 8], [14, 46, 6]], (x, y, size) => disc(x, y, size, shade(colour, 0.35)))),
  { face: { at: [-2, -6], size: 0.9 } }), move(1, looking('closed', 'smile'))), 0, 0, { size: r / 60, turn: -8 })
const comet = place(shape('M0 -13Q90 -30 190 -4Q90 6 0 13Z', '#9ff0ea', { see: 0.35 }) +
  shape('M0 -8Q60 -16 120 -2Q60 4 0 8Z', white, { see: 0.5 }) +
  disc(0, 0, 40, glow('#fff6c4')) + star(0, 0, 20, gold), 0, 0, { turn: -32 })
const farCloud = (x, y, size) => place(shape(puffs([[-110, 10, 26], [-70, -6, 36], [-16, -22, 46], [44, -8, 38], [96, 8, 28]]) +
  'M-110 10H96V36H-110Z', '#9a8fff', { see: 0.16 }), x, y, { size })
// The game strews one picture behind the steps, anywhere and at any size: a veil of violet and turquoise with stars in it. Above the
// painted sky it is all that colours the flat night. It is no larger, since what is scaled and seen through takes long to draw.
const mists = ['#4a2cb0', '#8148e0', '#1aa8c4', '#5c36c4']
const veil = several(6, i => oval(i * 152 - 380, i % 2 * 44 - 22, 215, 144, glow(mists[i % 4]), { see: 0.64 })) +
  rows([[-170, 20, 1.1], [190, -20, 0.8]], farCloud) + place(stars(1000, 250, 18, 5), -500, -130)
const fuel = disc(0, 0, 50, glow('#fff6c4')) + star(0, 0, 47, white, {}, { points: 10, inner: 0.8 }) +
  star(0, 0, 42, ball('#ffe97f', '#ffb02e'), {}, { points: 10, inner: 0.8 }) + icon('rocket', 0, 0, 64, { turn: -45 })

// ---- below and above -----------------------------------------------------------------------------------------------------
const telescope = both(s => rod(`M0 -52L${s * 22} 0`, '#d9934f', 6)) +
  place(solid(slab(-34, -9, 20, 9, 5), '#b99cf0') + solid(slab(14, -14, 44, 14, 6), gold), 0, -60, { turn: -38 })
const garden = hill(1024, 614, 490, ['#b9a8e8', '#a9a8e0'], { swing: 26, waves: 1.4 }) +
  rows([[90, 0.6], [150, 0.8], [560, 0.6], [980, 0.8]], (x, size) => fir(x, 545, size, { leaves: '#6fa8b8' })) +
  hill(1024, 614, 540, ['#8fd694', '#58b673'], { swing: 5, waves: 1 }) + fence(620, 550, 6, 0.8) +
  house(840, 554, 0.8, { lit: true, tiles: '#b07fe0' }) + bush(730, 558, 0.7) + place(telescope, 470, 560) +
  rows([210, 380, 640, 880], (x, i) => posy(x, 598 + i % 2 * 8, 0.7))
const dusk = ['#6f5fd8', '#a78cf0', '#ffb9d6', '#ffe0b0']
const aurora = (y, see) => several(30, i => oval(i * 36 - 10, Math.round(y + 70 * Math.sin(i / 4.4)), 44, 120 + i % 3 * 34,
  glow(['#35d6c8', '#4fb4f0', '#9a6cf5'][Math.floor(i / 4) % 3]), { see: 0.36 * see }))
const moonFace = r => disc(0, 0, r * 1.6, glow('#fff6c4'), { see: 0.5 }) + place(posed(alive(solid(egg(0, 0, 100), '#ffe98a',
  rows([[-52, -52, 15], [58, -40, 11], [40, 64, 16], [-64, 44, 9]], (x, y, size) => disc(x, y, size, '#f7cf5e'))),
  { face: { at: [0, -4], size: 1.4 } }), move(1, looking('happy', 'open'))), 0, 0, { size: r / 100 })
const space = sky(1024, 614, ['#1d1460', '#2a1f86', '#34289c', '#3028a0', '#2c2ea8', '#2438b0', night]) + aurora(330, 0.6) +
  stars(1024, 540, 70) + place(spaceRock(64, '#ff9f8a'), 176, 236) + place(comet, 430, 150, { size: 0.9 })

// From the evening at its foot up to the flat night, seven screens high.
const height = 4096
const climb = box(0, 0, 1024, 2870, 0, down(night, '#2438b0', '#2c2a9c', '#25187e', '#2b2594')) +
  box(0, 2868, 1024, 1228, 0, down('#2b2594', '#3c35ae', '#4f47c6', ...dusk)) + rows([[2600, 0.8], [1780, 1], [900, 0.8]], aurora) +
  place(stars(1024, 3200, 150), 0, 0) + rows([[180, 3080, 1.1], [800, 2960, 1.4], [420, 2360, 1.5], [860, 2080, 1.2],
    [120, 1480, 1.3], [700, 1200, 1.6], [300, 620, 1.3]], farCloud) +
  place(spaceRock(62, '#ff9f8a'), 770, 2700) + place(comet, 240, 2440) + place(spaceRock(92, '#a98cff'), 230, 2000) +
  place(comet, 700, 1690, { size: 1.2 }) + place(spaceRock(70, '#6fd6b4'), 800, 1330) + place(comet, 330, 1010) +
  place(spaceRock(80, '#ff9fc8'), 210, 520) + place(garden, 0, height - 614)

// ---- before and after ----------------------------------------------------------------------------------------------------
const withFace = (x, y, size, arms) => place(robot(arms) + place(face('smile'), 0, faceY, { size: faceWidth / 300 }), x, y, { size })
const faceIn = (x, y, size) => [x, y + faceY * size, faceWidth * size, 0, 1].map(Math.round)

const title = [250, 400, 1.45], arrived = [512, 440, 1.45]
const opening = () => picture(1024, 614, sky(1024, 560, [night, ...dusk]), stars(1024, 260, 26), garden, place(moonFace(66), 915, 100),
  place(step, 250, 456, { size: 1.3 }), stroke('M215 412v18M250 416v18M285 412v18', white, 5, 0.8), withFace(...title, armsAt(40, 100)),
  rows([['A', 480, 370], ['B', 640, 290], ['C', 790, 220]], (letter, x, y) => place(step, x, y, { size: 0.9 }) +
    place(letterBall(letter), x, y - 52)))
const ending = () => picture(1024, 614, space, icon('globe-showing-asia-australia', 880, 130, 140),
  solid(egg(512, 690, 720, 290), '#ffe98a', rows([[170, 490, 50], [350, 450, 26], [680, 462, 36], [900, 510, 44]], (x, y, r) =>
    oval(x, y, r, r * 0.3, '#f7cf5e'))), oval(512, 440, 80, 10, shade('#ffe98a', 1), { see: 0.4 }), withFace(...arrived, armsAt(100, 100)),
  standing(friend('mirel'), 770, 446, 0.8, 'cheer', 0.26), rod('M260 440V280', white, 6),
  solid('M263 282Q310 268 356 286V346Q310 328 263 342Z', '#ff5d8f'), heart(308, 313, 18, white))

export default {
  game: [0, 8],
  tile: sky(118, 118, [night, '#a99cf0']) + twinkle(20, 28, 7) + star(98, 30, 8, gold) + place(step, 59, 100, { size: 0.5 }) +
    withFace(59, 98, 0.38, armsAt(100, 100)),
  files: lang => ({
    'title.mp3': voice(lang('폴짝폴짝 구름 점프!', 'Hop to the moon!')),
    'voice.mp3': voice(lang('가고 싶은 쪽을 꾹 눌러요! 같은 글자를 다섯 개 모아요!', 'Hold an arrow to move! Catch five of the same letter!')),
    'game_jump_1.mp3': effect(({ glide }) => glide(260, 520, 0.2), { loud: -27 }),   // heard every second
    'game_jump_2.mp3': effect(({ scene, known }) => scene([0, known('sparkle')], [0.6, known('thrust', { seconds: 3.2 })]), { loud: -26 }),
    ...letterNames(),
    ...narrated({
      opText: lang('구름을 밟고 폴짝! 달님을 만나러 갈까요?', 'Shall we hop up the clouds, all the way to the moon?'),
      edText: lang('달나라 도착! 알파벳도 열 개나 모았어요!', 'We are on the moon, with ten letters!'),
      opVal: faceIn(...title), edVal: faceIn(...arrived),
    }),
    'op.jpg': opening(), 'ed.jpg': ending(),

    'bg1.jpg': picture(1024, height, climb),
    'bg2.jpg': picture(1024, 614, space, place(moonFace(110), 836, 190)),
    'cloud.png': picture(180, 80, place(step, 90, 39)),
    'bg_cloud.png': picture(1200, 340, place(veil, 600, 170)),
    'data_item.plist': sheet({
      ...letterItems(),
      'item.png': picture(100, 100, place(fuel, 50, 50)),
      'button_left.png': picture(76, 76, knob(76, orange, stroke('M8 -15L-9 0L8 15', white, 10))),
    }),
    'data_nemt.plist': sheet({
      'nemt.png': picture(280, 240, place(robot(), 140, 238)),
      ...filesOf([0, 1], beat => ({ [`nemt_rocket${beat + 1}.png`]: picture(151, 280, place(rocket(beat), 75.5, 280)) })),
    }),
  }),
}
