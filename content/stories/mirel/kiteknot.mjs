// On New Year's morning all the kites are in one knot, with Wobin in it. The child flies up; but he won't come down.
import {
  alive, bead, both, box, cloud, disc, down, egg, fir, heart, hill, icon, lighter, mix, oval, place, posed,
  rod, rounded, rows, scattered, several, shade, shape, sky, slab, snowman, solid, songs, squash, stroke, sun, sway, together, white, withPart,
} from '../../kit.mjs'
import { softly, trembling, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, keeps, story, toggles } from '../manuscript.mjs'
import { afloat, blueCape, captainBlue, comingRound, dressed, puffCloud, showing } from '../manuscript.scenery.mjs'
import { festive, inHanbok, jarTerrace, tiledHouse, villageWall } from '../manuscript.village.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
export const hues = ['#f2504f', '#45c796', '#ffc629', '#4a90f0', '#ff8fc0']
const [red, green, yellow, blue] = hues, bamboo = '#d9a566'
/** A shield kite with the sky in its round window, or a ray with a long tail. */
const shield = colour => solid(slab(-62, -76, 62, 76, 8), '#fffaf0', box(-70, -80, 140, 36, 0, colour), box(-70, 56, 140, 30, 0, colour),
  disc(0, 8, 45, '#bfe3ff')) + stroke('M-62 -74H62M-62 74H62', bamboo, 5)
const ray = colour => stroke('M0 66q-22 40 0 76t0 70', lighter(colour, 0.3), 13) + both(s => stroke(`M${s * 70} 4q${s * 10} 40 ${s * -4} 66`, lighter(colour, 0.3),
  8)) +
  solid(rounded(8, [0, -88], [84, 0], [0, 84], [-84, 0]), colour, shape('M-90 0L0 -90L90 0Z', lighter(colour, 0.3))) +
    stroke('M0 -84V80M-80 0Q0 -54 80 0', bamboo, 3.5)
const kite = (drawing, y = 4) => alive({ body: drawing }, { face: { at: [0, y], size: 0.9 }, foot: [0, 0] })
const flutter = (does = 'stand') => together(does, { all: { turn: sway(-5), lift: sway(8) } })

const loops = (count, least, most, from = 0) => several(count, i => {
  const a = least + (i * 37 + 11) % 10 / 10 * (most - least), b = least + (i * 53 + 5) % 10 / 10 * (most - least)
  return place(rod(`M${-a} 0C${-a} ${-b * 1.3} ${a} ${-b * 1.3} ${a} 0S${-a} ${b * 1.3} ${-a} 0Z`, hues[(i + from) % 5], 8), i * 7 % 11 - 5, i * 5 % 9 - 4,
    { turn: i * 41 })
})
const wobin = festive('wobin', { jacket: '#ffe27a', collar: '#3fb87a', trousers: '#8f7be0' })
const stuck = place(posed(wobin, 'cheer', 0.2), 0, 78, { size: 0.76 })
const corners = rows([[-110, -66, red, -40], [112, -70, blue, 34], [96, 82, yellow, 120], [-104, 78, green, 210]],
  (x, y, colour, turn) => place(solid(rounded(6, [0, -56], [40, 20], [-40, 20]), colour,
    stroke('M0 -60V30', white, 5)), x, y, { turn }))
const ring = corners + loops(26, 78, 132)
const knot = alive({ guest: [stuck, 0, 0], body: ring, web: { shut: loops(12, 24, 84, 2), open: '' } }, { foot: [0, -140] })
const wriggling = { length: 1.6, web: { look: ['shut'] }, all: { turn: [0, 4, -4, 3, -2, 0] } }
const opened = { length: 1, web: { look: ['open'] }, all: { ...squash([1, 0.9, 1.08, 1]) }, guest: { lift: [0, 10, 0] } }
const waving = { length: 1.8, web: { look: ['open'] }, all: { turn: sway(4) }, guest: { turn: sway(5) } }

const reel = colour => rod('M0 -64V64', bamboo, 12) + both(s => rod(`M-34 ${s * 34}H34`, bamboo, 12)) +
  solid(slab(-26, -30, 26, 30, 8), colour, several(5, i => stroke(`M-30 ${i * 12 - 24}H30`, shade(colour, 0.3), 2.5)))
const johns = rod('M-96 -300Q0 -330 96 -300', white, 16) +
  solid('M-104 -300H104Q120 -210 116 -150L132 0H34L0 -150L-34 0H-132L-116 -150Q-120 -210 -104 -300Z', red,
    rows([[-70, -220], [52, -250], [-84, -70], [86, -90], [70, -180]], (x, y) => heart(x, y, 17, '#ffb3bd')), box(-140, -16, 110, 24, 0, white),
    box(30, -16, 110, 24, 0, white)) +
  rows([-280, -246, -212], y => bead(0, y, 8, yellow)) + place(solid(slab(-26, -24, 26, 24, 6), '#ffd23e', stroke('M-18 -14l6 0M12 -14l6 0M-18 14l6 0M12 14l6 0',
    red, 3)), -62, -130, { turn: -8 })
const longJohns = alive(johns, { foot: [0, -310] })

const goose = solid(egg(10, -30, 46, 32), white) + solid('M34 -40Q74 -62 78 -40Q70 -14 34 -18Z', '#dfe6f7') + rod('M-24 -40Q-40 -66 -34 -96', white, 22) +
  solid(egg(-36, -104, 20, 18), white) +
  solid(rounded(4, [-52, -112], [-52, -96], [-84, -110]), '#ff9a3c') + solid(rounded(4, [-52, -98], [-50, -90], [-74, -88]), '#ff8a2c') +
    disc(-40, -106, 4, '#3a3352') + stroke('M-52 -118L-34 -112', '#3a3352', 4) +
  both(s => rod(`M${10 + s * 12} 0v14h-10`, '#ff9a3c', 5))
const gaggle = [[-330, 0], [-220, 26], [-110, -4], [0, 24], [110, -2], [220, 26], [330, 4]]
const geese = alive({ twine: stroke('M-400 -40Q-330 -90 -300 -34T-200 -20T-90 -50T20 -20T130 -50T240 -20T350 -40T420 -60', green, 6),
  ...Object.fromEntries(gaggle.map(([x, y], i) => [`goose${i}`, [place(goose, x, y, { size: 0.92 }), x, y]])) }, { foot: [0, 30] })
const honking = { length: 1.2, ...Object.fromEntries(gaggle.map((_, i) => [`goose${i}`, { lift: i % 2 ? [0, 22, 0, 22, 0] : [18, 0, 18, 0, 18],
  turn: i % 2 ? sway(6) : sway(-6) }])) }
const tumbling = { length: 1.8, ...Object.fromEntries(gaggle.map((_, i) => [`goose${i}`,
  { lift: [[0, 560], [0.1 + i * 0.14, 560, 'quickening'], [0.5 + i * 0.14, 0], [0.62 + i * 0.14, 24], [0.74 + i * 0.14, 0], [1.8, 0]] }])) }
const magpie = alive({ tail: [solid(rounded(8, [30, -30], [128, -6], [122, 16], [30, -8]), '#3f4a8c'), 36, -24],
  body: both(s => rod(`M${s * 10} -6v14h-8`, '#5a5478', 5)) + solid(egg(0, -38, 50, 38), '#3f4470', oval(-12, -16, 34, 26, white)) +
  solid(egg(-30, -74, 32, 30), '#3f4470') + solid(rounded(3, [-56, -80], [-54, -66], [-86, -70]), '#5a5478') + disc(-38, -78, 13, white, { see: 0.95 }),
  armL: [solid('M-8 -52Q40 -70 64 -30Q30 -6 -8 -52Z', '#5f8fe0', disc(10, -44, 14, white)), 0, -48] },
  { face: { at: [-36, -78], size: 0.6, mouth: 0, apart: 15 }, foot: [0, 0] })

const me = inHanbok(hero('koala'), { jacket: '#e9f4ff', collar: '#4a6fd8', trousers: '#ff9fb0' }), { captain, before, changes } = captainBlue(me)
const hulm = festive('hulm', { jacket: '#fff0c4', collar: '#3fa88a', trousers: '#e0708f' }),
  sisel = festive('sisel', { jacket: '#ffd6e4', collar: '#8f6fe8', skirt: '#e8505f' })
const flying = (at, says, more) => ({ at, is: captain, flies: true, does: afloat('wave'), tap: afloat('cheer'), says, ...more })
/** A kite to let go, and then its string to the hand of whoever flies it. */
const rising = (at, to, drawing, [x, y]) => {
  const string = stroke(`M0 40Q${x / 3} ${y * 0.7} ${x} ${y}`, '#8f86b8', 4)
  return { at, is: { ...dressed(kite(drawing), 'string', { none: '', out: string }, { on: 'all', under: 'body' }), reach: 480 }, size: 0.72, flies: true,
    does: flutter(), sound: 'whee',
    runs: { to, seconds: 1.6, moving: flutter('cheer'), then: keeps(showing('string', 'out', flutter())) } }
}
const snowPal = snowman({ scarf: '#ff7d8e', hat: '#7683e8' })
const falling = { length: 1.7, all: { size: [[0, 1], [1.7, 1]], lift: [[0, 620], [0.9, -20], [1.2, 14], [1.5, 0], [1.7, 0]], turn: [0, 8, -6, 3, 0] } }
const swaying = { length: 2.4, body: { turn: sway(5), ...squash([1, 1.03, 1]) } }
const aloft = { length: 1, ...Object.fromEntries(gaggle.map((_, i) => [`goose${i}`, { lift: [900] }])), twine: { see: [0] } }
const sleepyCloud = puffCloud('#e3e9ff')
// Each flake falls to where the next one was. The cloud takes its snow along when it is carried; until then that is somebody else's,
// or a touch on whoever stands in it would lift the cloud.
const flakes = several(30, i => disc(i % 6 * 36 - 90, Math.floor(i / 6) * 44 - 70 + i % 6 * 19 % 44, 6, white))
const drifting = { lift: [[0, 0], [1.58, -44], [1.6, 0], [3.2, -44]], even: true }
const snowfall = alive({ body: flakes }, { foot: [0, 0] }), snowing = { length: 3.2, body: drifting }
const snowy = dressed(sleepyCloud, 'flakes', { none: '', out: flakes }, { on: 'root', under: 'body' })
const snows = together('sleep', { flakes: { ...drifting, look: ['out'] } })
const onItsString = withPart(snowy, 'string', { under: 'body', at: [0, 0],
  shows: stroke('M96 -90Q140 -128 164 -78', yellow, 5) + place(reel(yellow), 166, -40, { size: 0.62, turn: 8 }) })
const underTheCloud = { ...dressed(snowPal, 'above', { none: '', cloud: place(posed(sleepyCloud, 'sleep'), 0, -286, { size: 0.95 }) +
  rows([[-84, -240], [-100, -170], [88, -226], [104, -160], [-70, -120], [78, -96]], (x, y) => disc(x, y, 6, white)) }, { on: 'all' }), reach: 480 }
// Wobin's swing hangs from three kites, far above.
const swing = alive({ ropes: rows([[-70, red], [0, yellow], [70, blue]], (x, colour) => stroke(`M${x * 0.5} 0L${x} 190`, colour, 6)),
  guest: [place(stuck, 0, 260), 0, 260], body: place(ring, 0, 260) }, { foot: [0, 0] })
const rocking = { length: 2.4, all: { turn: sway(5) }, guest: { turn: sway(4) } }
const soaring = { length: 3.2, all: { turn: [0, -30, 26, -22, 14, -6, 0] }, guest: { turn: [0, 8, -8, 8, -6, 0] } }
// His own long johns, full of wind, are his kite.
const canopy = both(s => stroke(`M${s * 34} -100L${s * 76} -272`, '#fff3d6', 5)) + place(johns, 0, -516, { size: 0.84, turn: 180 })
const flier = withPart(hulm, 'canopy', { on: 'all', shows: canopy, under: 'cape' })
const harnessed = { ...withPart(flier, 'cushion', { on: 'root', shows: place(posed(sleepyCloud, 'sleep'), 0, 26, { size: 0.9 }) }), reach: 520 }
// Up he goes, and the sleepy cloud is what he comes down on.
const barely = together('cheer', { length: 1.4, all: { lift: [[0, 0], [0.3, -4], [0.8, 96], [1.4, 58]], wide: [1], tall: [1] } })
const onTheCloud = together('dance', { all: { lift: [58, 62, 58], wide: [1], tall: [1] } })
const higher = together('cheer', { all: { lift: [58, 96, 58], wide: [1], tall: [1] } })

// ---- places -------------------------------------------------------------------------------------------------------------
const icy = ['#6fb8f5', '#bfe3ff', '#fff3e0']
const winter = (horizon, colours, sunAt, ...clouds) => sky(1024, horizon + 60, colours) + sun(...sunAt) + rows(clouds, (x, y, size) => cloud(x, y, size)) +
  hill(1024, horizon + 60, horizon - 66, [mix(colours[0], white, 0.6), mix(colours[0], white, 0.45)], { swing: 26, waves: 1.3 }) +
  hill(1024, 614, horizon - 10, [mix(colours[2], white, 0.5), mix(colours[1], white, 0.2)], { swing: 16, waves: 1.6 })
const snowfield = (y, shadows = '#cfdcfa') => hill(1024, 614, y, [white, shadows], { swing: 12, waves: 0.8 }) +
  scattered(14, { y: y + 40, w: 1024, h: 590 - y }, (x, top) =>
    stroke(`M${x} ${top}q20 7 44 0`, shade(shadows, 0.2), 4, 0.6))
const gusts = (...places) => rows(places, (x, y, size) => place(stroke('M-130 0H70a27 27 0 1 0 -27 -27M-90 24H116a22 22 0 1 1 -22 22', white, 7, 0.85), x, y,
  { size }))
/** Near and bare, with snow and red berries, from the upper left corner. */
const twigs = rod('M-30 60Q120 70 250 20M60 62Q120 120 190 120M150 52Q200 70 240 72', '#96705f', 13) +
  stroke('M-20 52Q120 62 244 14M90 82Q130 112 184 112', white, 8) +
  rows([[110, 92], [190, 134], [206, 112], [246, 86], [258, 36], [164, 76], [60, 82]], (x, y) => bead(x, y, 10, '#f2504f'))
const hilltop = winter(320, icy, [640, 90, 34], [330, 70, 0.7], [830, 140, 0.9]) + rows([[60, 378, 0.5], [330, 386, 0.44], [700, 384, 0.5], [960, 382, 0.42]],
  (x, y, size) => tiledHouse(x, y, size, { snowy: true })) +
  snowfield(402) + fir(1000, 470, 2.3, { snow: true }) + twigs
const yard = winter(300, ['#5fa8ee', '#a9d4fb', '#e9f4ff'], [80, 90, 30], [230, 130, 1], [840, 110, 1.2]) + tiledHouse(760, 440, 0.9, { snowy: true }) +
  villageWall(-40, 540, 440, 90, { snowy: true }) + snowfield(430) + gusts([250, 190, 0.9], [800, 210, 0.8])
const besideTheWall = winter(280, ['#f7a8b8', '#ffd3b8', '#fff3d0'], [530, 150, 56]) +
  villageWall(-40, 1064, 400, 110, { snowy: true }) + snowfield(400, '#dccbf0')
const underTheKnot = winter(320, ['#8f9ff0', '#c9c4fb', '#ffe0ee'], [330, 110, 30], [120, 100, 0.9]) +
  rows([[140, 400, 0.42], [420, 392, 0.36], [680, 396, 0.4]], (x, y, size) => tiledHouse(x, y, size, { snowy: true })) + snowfield(408, '#cdc9f5') +
  fir(1010, 452, 1.8, { snow: true }) + gusts([330, 250, 0.8], [650, 90, 0.7])
const besideTheHouse = winter(290, ['#8a95cf', '#bfc4ea', '#e6e3f4'], [-200, 0, 10], [90, 100, 0.9]) + tiledHouse(560, 430, 0.8, { snowy: true, lit: true }) +
  snowfield(420, '#c4cbee') + fir(960, 440, 2, { snow: true })
const jars = winter(250, ['#5fb8d9', '#a8e3e6', '#f4fbe6'], [760, 84, 30], [300, 90, 0.9]) + villageWall(-40, 700, 360, 90, { snowy: true }) +
  snowfield(370, '#c4e0f0') + jarTerrace(880, 420, 1.1, { snowy: true }) + fir(40, 410, 1.7, { snow: true })
const upAlongTheStrings = box(0, 0, 1024, 614, 0, down('#7fc0f7', '#c4e6ff', '#7fc0f7')) + comingRound(cloud(140, 150, 1.6) + cloud(900, 330, 1.8) +
  cloud(330, 480, 1.1) + cloud(700, 60, 0.8), 0, 614) +
  rows([[262, red], [312, yellow], [362, green]], (x, colour, i) => stroke(`M${x} 0C${x + 40 - i * 30} 150 ${x - 40} 460 ${x} 614`, colour, 6))
const roofs = rows([[90, 420, 0.34], [300, 390, 0.3], [520, 430, 0.36], [740, 396, 0.32], [940, 430, 0.36], [190, 500, 0.44], [430, 520, 0.46], [690, 510, 0.44],
  [900, 530, 0.48]], (x, y, size) => tiledHouse(x, y, size, { snowy: true, lit: true }))
const fromAbove = sky(1024, 360, ['#4fb4e6', '#b4ecf0', '#fff3c4']) +
  hill(1024, 340, 264, ['#dfe8fb', '#c3d4f5'], { swing: 26, waves: 1.3 }) + box(0, 326, 1024, 288, 0, down('#f4f8ff', '#d4e0fa')) +
  stroke('M-20 470Q260 420 480 468T1050 470', '#b9d4f7', 26) + roofs +
    rows([[30, 520], [590, 460], [810, 470], [330, 450]], (x, y) => fir(x, y, 0.7, { snow: true }))
const evening = winter(320, ['#8a7fe0', '#ffb3c4', '#ffe2a8'], [700, 250, 44], [330, 70, 0.8]) +
  rows([[70, 392, 0.5], [950, 392, 0.5]], (x, y, size) => tiledHouse(x, y, size, { snowy: true, lit: true })) + snowfield(420, '#d3c0ee') +
  stroke('M300 150Q420 200 480 300M770 140Q640 210 544 300', '#fff3d6', 4) + oval(512, 478, 110, 14, '#8f80c4', { see: 0.5 }) + icon('cookie', 670, 462, 40)

export default story({
  shelf: ['mirel', 6, 2],
  version: 3,
  title: ['파랑 용사와\n엉킨 연', 'Captain Blue and\nthe Kite Tangle'],
  colour: '#e5475a',
  cover: { page: 8, at: [410, 279], width: 660 },
  music: songs.morning,
  cast: { me, hulm, sisel, wobin, knot, longJohns, geese, magpie },
  roles: { me: ['나', 'Me'], wobin: ['워빈', 'Wobin'], hulm: ['훌름', 'Hulm'], sisel: ['시셀', 'Sisel'] },
  pages: [
    {
      text: ['설날 아침이에요. 바람이 씽씽!\n연을 하나씩 톡톡! 휘리릭, 높이 날려요.', 'It is New Year\'s morning, and what a wind!\nTap the kites, one by one. Up, up, up!'],
      scene: hilltop,
      who: {
        hulm: { at: [180, 480], tap: 'cheer', says: ['높이, 더 높이!', 'Higher, higher!'] },
        sisel: { at: [850, 482], size: 0.95, tap: 'dance', sound: 'cheer' },
        me: { at: [420, 486], does: 'point', tap: 'cheer', says: ['날아라, 연아!', 'Fly, kites, fly!'] },
        wobin: { at: [620, 486], tap: 'hop', says: ['나도 위에서 마을을 보고 싶어!', 'I want to see our village from up there!'] },
        redKite: rising([300, 350], [240, 110], shield(red), [20, 436]), blueKite: rising([520, 300], [500, 120], ray(blue), [4, 366]),
        yellowKite: rising([730, 350], [740, 130], shield(yellow), [72, 410]),
      },
      order: ['redKite', 'blueKite', 'yellowKite', 'wobin'],
    },
    {
      text: ['어? 연줄이 엉켜서 소만큼 커졌어요!\n엉킨 줄을 톡! 누가 들어 있을까요?', 'Oh dear! A knot as big as a cow!\nTap it. Who can be in there?'],
      scene: yard,
      who: {
        strings: { at: [0, 0], is: stroke('M470 210Q330 300 236 400', red, 5) + stroke('M512 240Q520 320 508 380', blue, 5) +
          stroke('M556 210Q700 300 800 400', yellow, 5) },
        hulm: { at: [190, 484], does: 'hungry', tap: 'shake', says: ['안 풀려!', 'It won\'t come undone!'] },
        sisel: { at: [850, 486], does: 'hungry', tap: 'surprise', says: ['저게 뭐야?', 'What is that?'] },
        me: { at: [512, 490], size: 0.8, does: 'surprise', tap: 'hop', says: ['워빈은 어디 있지?', 'Where\'s Wobin?'] },
        knot: { at: [512, 150], flies: true, voice: 'wobin', does: wriggling, tap: toggles(opened, waving, opened), says: ['나 여기 있어! 재밌다!', 'It\'s me! This is fun!'] },
      },
      order: ['knot', 'hulm'],
    },
    {
      text: ['눈사람이 파란 망토를 두르고 있네요.\n잠깐 빌려서 {name}에게 둘러 주세요. 변신!', 'The snowman is wearing a blue cape.\nBorrow it, and put it on {name}!'],
      scene: besideTheWall,
      who: {
        me: { at: [310, 488], is: before, size: 1.4, tap: 'wave', says: ['빨아서 돌려줄게!', 'I\'ll bring it back clean!'],
          later: { says: ['파랑 용사, 출동!', 'Here comes Captain Blue!'] } },
        cape: { at: [750, 484], is: blueCape, size: 1.5, sways: 'quivers', drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
        snowman: { at: [750, 484], is: snowPal, size: 1.25, flies: true, voice: 'bear', tap: 'dance', says: ['잘 다녀와!', 'Off you go!'] },
      },
      order: ['me', 'cape', 'snowman'],
    },
    {
      text: ['워빈 줄은 어느 걸까요?\n빨간 줄을 아래로 쭉 당겨 보세요!', 'Which string is Wobin\'s?\nPull the red one, all the way down!'],
      scene: underTheKnot, tinted: true,
      who: {
        others: { at: [0, 0], is: stroke('M620 -10Q610 70 632 130', green, 6) + stroke('M740 -10Q760 50 736 90', yellow, 6) +
          place(reel(green), 634, 172, { size: 0.7 }) + place(reel(yellow), 736, 132, { size: 0.7 }) },
        me: { at: [170, 486], is: captain, tap: 'cheer', says: ['하나, 둘, 당겨!', 'One, two, pull!'] },
        hulm: { at: [850, 484], tap: 'shake', says: ['내 내복 본 사람?', 'Has anyone seen my long johns?'], later: { says: ['앗, 내 내복이다!', 'Hey! My long johns!'] } },
        longJohns: { at: [450, 436], size: 0.92, flies: true, does: unseen, sound: softly('whoosh') },
        redReel: { at: [450, 170], is: stroke('M0 -60Q10 -120 -6 -190', red, 6) + reel(red), sways: 'quivers', drag: { to: [0, 272, 1024, 342], sound: 'slide',
          then: {
            longJohns: becomes(falling, swaying), hulm: becomes('surprise', 'dance') } } },
      },
    },
    {
      text: ['이번에는 초록 줄이에요. 톡 건드려 보세요.\n어? 줄에서 꽥꽥 소리가 나요.', 'Now for the green one. Give it a tap.\nWhat\'s that? The string goes honk!'],
      scene: jars, tinted: true,
      who: {
        me: { at: [120, 470], is: captain, size: 0.9, does: 'point', tap: 'surprise', says: ['꽥꽥?', 'Honk, honk?'] },
        geese: { at: [620, 456], flies: true, voice: 'hippo', does: { ...tumbling, ...aloft }, says: ['꽥! 꽥! 꽥! 꽥!', 'Honk! Honk! Honk! Honk!'] },
        greenReel: { at: [560, 200], is: stroke('M0 -60Q-12 -140 8 -230', green, 6) + reel(green), size: 1.1, sways: 'quivers',
          drag: { vanishes: true, sound: 'boing', then: { geese: becomes(tumbling, honking) } } },
      },
    },
    {
      text: ['노란 줄에 달린 구름이 자면서 눈을 뿌려요.\n시셀이 춥대요! 구름을 눈사람에게 주세요.',
        'The cloud on the yellow string snows in its sleep.\nSisel is cold! Take it to the snowman.'],
      scene: besideTheHouse, tinted: true,
      who: {
        sisel: { at: [330, 486], does: trembling('sad'), tap: 'shake', sound: softly('sparkle') },
        me: { at: [130, 488], is: captain, size: 0.9, does: 'point', tap: 'hop', says: ['쉿, 살살!', 'Shh! Gently!'] },
        snowman: { at: [780, 486], is: underTheCloud, voice: 'bear', tap: 'dance', says: ['아, 시원하다!', 'Ah, lovely and cold!'] },
        snow: { at: [340, 290], is: snowfall, size: 1.15, flies: true, does: snowing },
        cloud: { at: [340, 290], is: onItsString, size: 1.15, flies: true, does: 'sleep', drag: { to: [580, 40, 444, 520], moving: snows, hides: ['snow'],
          then: { snowman: becomes(showing('above', 'cloud', 'cheer'), showing('above', 'cloud', 'wave')), sisel: becomes('cheer', 'dance') } } },
      },
      order: ['cloud', 'me'],
    },
    {
      text: ['워빈은 아직도 위에 있어요. 줄을 따라, 슈웅!\n까치에게 새해 인사를 해 볼까요? 톡!', 'Still no Wobin! Up along the strings. Whoosh!\nTap the magpie, and say Happy New Year!'],
      scene: upAlongTheStrings, background: ['down', 4], tinted: true, sound: 'whoosh',
      who: {
        redKite: { at: [170, 190], is: kite(shield(red)), size: 0.8, flies: true, does: flutter(), tap: 'dance', sound: 'whee' },
        magpie: { at: [790, 260], size: 1.25, flies: true, voice: 'sisel', does: afloat(), tap: 'cheer', says: ['새해 복 많이 받아!', 'Happy New Year to you!'] },
        me: flying([540, 460], ['워빈아, 내가 간다!', 'I\'m coming, Wobin!'], { size: 1.25 }),
      },
      order: ['magpie', 'redKite', 'me'],
    },
    {
      text: ['워빈은 안 내려온대요. 그네가 최고래요!\n{name}와 함께 톡톡 눌러 주세요. 슝!', 'Wobin won\'t come down. Best swing ever!\nTap him to help {name} push. Wheee!'],
      scene: fromAbove, tinted: true,
      who: {
        knot: { at: [512, -40], is: swing, size: 1.15, flies: true, voice: 'wobin', does: rocking, tap: soaring,
          says: ['한 번 더! 마을이 다 보여!', 'Again! I can see everything!'] },
        me: flying([190, 400], ['간다, 슝!', 'Here you go, wheee!'], { size: 0.95, does: afloat('point') }),
      },
      order: ['knot', 'me'],
    },
    {
      text: ['이번에는 훌름도 날고 싶대요. 다 같이 영차!\n훌름을 톡! 어? 어? 떴다!', 'Now Hulm wants to fly, too. Pull, everybody!\nTap him. Is he up? He is! He\'s up!'],
      scene: evening, tinted: true, sound: 'fanfare',
      who: {
        geese: { at: [190, 150], size: 0.4, flies: true, voice: 'hippo', does: honking, tap: honking, says: ['꽥! 꽥! 꽥! 꽥!', 'Honk! Honk! Honk! Honk!'] },
        blueKite: { at: [790, 110], is: kite(ray(blue)), size: 0.62, flies: true, does: flutter(), tap: 'dance', sound: 'whee' },
        hulm: { at: [512, 476], is: harnessed, size: 0.86, flies: true, does: 'hungry', tap: toggles(barely, onTheCloud, higher), says: ['떴다! 과자만큼 떴어!', 'I\'m flying! As high as a biscuit!'] },
        wobin: { at: [296, 486], does: 'cheer', tap: 'hop', says: ['훌름아, 힘내!', 'You can do it, Hulm!'] },
        sisel: { at: [140, 484], size: 0.85, does: 'wave', tap: 'dance', says: ['새해 복 많이 받으세요!', 'Happy New Year!'] },
        me: flying([840, 440], ['영차, 영차!', 'Heave-ho!'], { size: 0.86, does: afloat('cheer') }),
      },
      order: ['hulm', 'wobin', 'sisel'],
    },
  ],
})
