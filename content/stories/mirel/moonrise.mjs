// The child wants to be the first who sees the full moon, and finds it everywhere. Then it comes, and somebody up there finds the child.
import {
  alive, around, ball, bead, block, both, box, clipped, cloud, disc, down, egg, flame, friend, glow, gold, hill, holding, looking, mix, move,
  oval, place, plump, recoloured, rod, rounded, rows, scattered, several, shadow, shape, sky, slab, solid, songs, stars, stroke, sway, together,
  tuft, white, withPart,
} from '../../kit.mjs'
import { changing, staysAs, turnsInto } from '../manuscript.acting.mjs'
import { becomes, ends, hero, story, toggles } from '../manuscript.mjs'
import { dressed, fromBehind, showing, vapour } from '../manuscript.scenery.mjs'
import { festive, inHanbok, jarTerrace, tiledHouse, villageWall } from '../manuscript.village.mjs'

// ---- who ----------------------------------------------------------------------------------------------------------------
const clothes = {
  me: { jacket: '#fff3d6', collar: '#e8435f', trousers: '#6f8fe0' },
  sisel: { jacket: '#8fd6b4', collar: '#fff3d6', ribbon: '#e8435f', skirt: '#f0607c' },
  dabu: { jacket: '#7fb4f5', collar: '#3f6fc8', ribbon: '#ffcb3d', trousers: '#fff3d6', sleeves: '#7fb4f5' },
  hulm: { jacket: '#ffc247', collar: '#8f6fe8', trousers: '#fffaf0', sleeves: '#ffc247' },
}
const me = inHanbok(hero('rabbit'), clothes.me), [sisel, dabu, hulm] = ['sisel', 'dabu', 'hulm'].map(name => festive(name, clothes[name]))
const back = (name, fur) => fromBehind(name === 'me' ? inHanbok(hero('rabbit'), { ...clothes.me, behind: true }) :
  festive(name, { ...clothes[name], behind: true }), fur)

// ---- things -------------------------------------------------------------------------------------------------------------
const persimmon = (x, y, size = 1) => place(solid(egg(0, 0, 34, 29), '#ff8a2e') +
  rows([-60, 0, 60], turn => place(plump('M0 0Q-9 -12 0 -20Q9 -12 0 0Z', '#6fae4e', 1), 0, -22, { turn })), x, y, { size })
const boughs = 'M0 4Q-12 -110 6 -200M0 -130Q-70 -190 -130 -196M4 -160Q60 -230 138 -226M6 -190Q-10 -270 -60 -300M4 -200Q40 -280 70 -310'
const persimmonTree = (x, y, size = 1) => place(shadow(0, 0, 90) + rod(boughs, '#9a6a5c', 22) +
  rows([[-130, -196, 0], [-60, -300, 1], [138, -226, 2], [70, -310, 0], [-96, -210, 1], [20, -262, 2], [100, -250, 1]], (dx, dy, i) =>
    place(plump('M0 0C-30 -16 -26 -52 0 -68C26 -52 30 -16 0 0Z', ['#ffb247', '#f2703f', '#ffd05e'][i], 2), dx, dy, { turn: i * 70 - 60 })) +
  rows([[-128, -160, 1], [-70, -150, 0.9], [-62, -262, 1], [134, -192, 1], [78, -186, 0.85], [64, -272, 1], [10, -226, 0.8]], persimmon), x, y,
  { size })

// Half moons of rice dough
const pleats = stroke('M-62 -52l-6 14M-34 -72l-4 15M0 -80v16M34 -72l4 15M62 -52l6 14', '#d9cfe0', 5)
const riceCake = (colour = '#fffaf2') => solid('M-100 0Q-92 -86 0 -88Q92 -86 100 0Q50 16 0 14T-100 0Z', colour, pleats)
const dough = changing({
  open: place(riceCake(), 0, -26, { size: 1.34 }) + oval(0, -52, 92, 36, '#d9c9df', { see: 0.7 }) +
    solid('M-140 -34Q-158 -74 -116 -58Q-60 -26 0 -26T116 -58Q158 -74 140 -34Q126 12 0 12T-140 -34Z', '#fffaf2'),
  folded: place(riceCake(), 0, -8, { size: 1.55 }),
}, { foot: [0, 0] })
const beans = rows([[-34, -8], [2, -4], [36, -8], [-48, -34], [48, -34], [-14, -30], [20, -30], [-36, -54], [34, -54], [0, -62]], (x, y) =>
  bead(x, y, 20, '#6cbf5a'))
const bowl = solid('M-70 -34H70Q62 24 0 26Q-62 24 -70 -34Z', '#c98a5c') + block(-76, -36, 152, 15, 7, '#e3ad7c')
const tray = shadow(0, 6, 130) + solid(egg(0, -8, 132, 30), '#c9784f') +
  several(9, i => stroke(`M${i * 26 - 104} -14l${i % 2 ? 18 : -14} -12`, '#4fa060', 4)) +
  rows([[-70, -16, '#ffc9d8'], [0, -12, '#c6e8a4'], [70, -16, '#fffaf2'], [-36, -44, '#fffaf2'], [36, -44, '#ffc9d8'], [0, -70, '#c6e8a4']],
    (x, y, colour) => place(riceCake(colour), x, y, { size: 0.38 }))

const comma = turn => place(shape('M0 0A22 22 0 0 1 0 -44A44 44 0 0 1 38 22A22 22 0 0 0 0 0Z', ['#f0506a', '#4f8ff2', '#ffcb3d'][turn]), 0, 0,
  { turn: turn * 120 })
const skin = solid(egg(0, -316, 106), '#fff8ea')
const drum = { white: skin, painted: skin + place(disc(0, 0, 96, 'none', { line: '#f0506a', width: 17 }) + several(3, comma) +
  around(12, disc(0, -96, 5, gold)), 0, -316) }
const drummer = { ...dressed(sisel, 'drum', drum, { on: 'all', at: [0, -316] }), reach: 480 }
const lid = solid(egg(0, 0, 88), '#ffe39a') + disc(0, 0, 62, 'none', { line: '#f0c05c', width: 7 }) + bead(0, 0, 19, '#e0993c')
const hidingDabu = dressed(dabu, 'lid', place(lid, 0, -168), { on: 'all', at: [0, -168] })
const holdsLid = does => together(does, { armR: { turn: [-84] }, lid: { shift: [158], lift: [-4], turn: sway(-5), size: [0.85] } })
const stove = shadow(0, 0, 250) + solid(rounded(30, [-220, -150], [220, -150], [250, 0], [-250, 0]), '#e8bd94',
  several(10, i => oval(i * 52 - 220, -40 - i * 37 % 60, 16, 8, '#d9a67c'))) + shape('M-62 0V-52Q-62 -104 0 -104T62 -52V0Z', '#7a4a5c') +
  flame(-22, 0, 62) + flame(18, 0, 80) + rod('M-56 -4H56', '#a8745c', 14)
const pot = solid('M-150 -60H150Q140 40 0 44Q-140 40 -150 -60Z', '#6b628f') + block(-166, -74, 332, 22, 11, '#857bad') +
  oval(0, -74, 138, 20, '#efe6f2') + rows([[-76, -84], [-20, -90], [40, -86], [92, -82]], (x, y) => place(riceCake(), x, y + 8, { size: 0.34 }))

// He bends down: white trousers, as round as the moon, and a tail.
const rump = both(s => solid(slab(s * 54 - 40, -34, s * 54 + 40, 2, 18), '#93bdf0')) + solid(egg(0, -134, 128, 122), '#fffaf0') +
  stroke('M0 -12Q-12 -70 0 -124', '#e0d6e6', 5) + rod('M0 -166Q56 -176 50 -112Q48 -90 66 -84', '#7fa9e6', 12) + bead(68, -82, 12, '#5f7fd0')
const bent = withPart(hulm, 'rump', { on: 'all', shows: rump, at: [0, -10] })
const bending = { length: 1.6, ...looking('open', 'smile'), hips: { size: [0.01] }, rump: { turn: sway(-4), size: [1] } }
const turnsRound = together('cheer', { hips: { size: [[0, 0.01], [0.2, 1.06], [0.32, 1]] },
  rump: { size: [[0, 1], [0.2, 0.01], [1.4, 0.01]], turn: [0] } })
const upright = together('dance', { hips: { size: [1] }, rump: { size: [0.01], turn: [0] } })

/** Blue silk with red hems, as it hung at Korean feasts. */
const lamp = (isLit, y = 0) => place((isLit ? disc(0, 0, 126, glow('#fff0a8'), { see: 0.9 }) : '') + rod('M0 -110V-54', '#b9744f', 5) +
  solid(slab(-48, -60, 48, 66, 8), isLit ? '#6fa8f7' : '#7d84c4', isLit ? disc(0, 4, 60, glow('#fff6c4')) : '',
    rows([-70, 36], top => box(-60, top, 120, 42, 0, isLit ? '#f0506a' : '#8a5a9a'))), 0, y)

const craters = [[-60, -50, 30], [50, -76, 18], [78, 20, 34], [-30, 60, 22], [-96, 30, 14], [14, 6, 12]]
const fullMoon = (r, shine = 1.9) => disc(0, 0, r * shine, glow('#fff3c4'), { see: 0.7 }) + disc(0, 0, r, ball('#fffdf0', '#ffeeb4', '#ffdf94')) +
  rows(craters, (x, y, size) => oval(x * r / 130, y * r / 130, size * r / 130, size * r / 142, '#f7d98c', { see: 0.5 }))
const moon = alive({ body: fullMoon(170, 1) }, { foot: [0, 0] })
const below = { length: 1, body: { lift: [-420] } }, floatsUp = { length: 4.4, body: { lift: [[0, -420], [4, 8], [4.4, 0]] } }

/** Straight, and thick at both ends, as in Korea. */
const pestle = solid(rounded(10, [-16, -104], [16, -104], [16, -50], [8, -30], [8, 12], [16, 30], [16, 62], [-16, 62], [-16, 30], [-8, 12], [-8, -30],
  [-16, -50]), '#d99c68')
const mortar = solid('M-70 -96H70Q66 -40 30 -30Q34 -10 58 0H-58Q-34 -10 -30 -30Q-66 -40 -70 -96Z', '#b9b0d9')
const rice = shadow(0, 0, 76) + oval(0, -96, 70, 24, '#8f86b8') + oval(0, -96, 56, 18, white)
const moonRabbit = holding(friend('rabbit'), place(pestle, 11, -6))
const pounding = move(1.1, looking('happy', 'smile'), { armR: { turn: [[0, -90], [0.45, -100], [0.62, 60], [0.75, 50], [1.1, -90]] },
  armL: { turn: [10] }, body: { turn: [[0, -3], [0.45, -4], [0.62, 3], [1.1, -3]] }, head: { turn: sway(-2, 3) } })

const spotting = move(1.8, looking('wide', 'open'), { armR: { turn: [40] }, armL: { turn: [10, 58, 52, 58, 10] },
  face: { shift: [0, -7, -7, -7, 0] }, head: { turn: [0, -8, -6, -8, 0] } })

const face = both(s => stroke(`M${s * 16 - 7} -4q7 -9 14 0`, '#a8743c', 4)) + stroke('M-9 12q9 9 18 0', '#a8743c', 4)
/** With a wish above its head, which is seen when it is asked. */
const wishing = (figure, wish) => ({ ...dressed(figure, 'wish',
  { none: '', seen: disc(-16, -262, 7, white) + disc(4, -282, 11, white) + plump(egg(20, -364, 92, 74), white, 4) + place(wish, 20, -364) },
  { on: 'all' }), reach: 500 })
const asked = showing('wish', 'seen', 'talk'), wished = showing('wish', 'seen', 'stand')

// ---- the yard, from sunset to night -------------------------------------------------------------------------------------
const dusk = [
  ['#8a86f0', '#ff9fa0', '#ffdc9a'], ['#7f76e4', '#f78fae', '#ffc894'], ['#6f62d0', '#dc86c4', '#ffb8a0'], ['#5c53bf', '#ad7ccf', '#f59fb4'],
  ['#353a9c', '#6a5fbe', '#b583cc'], ['#232a72', '#3d4ca6', '#8296e0'],
]
const nights = [0, 0.05, 0.12, 0.2, 0.34, 0.5]
/** Later it is darker, and nearer to the blue of the night. */
const lit = (hour, drawing) => hour ? recoloured(drawing, colour => mix(colour, '#3d49ae', nights[hour])) : drawing
const village = rows([[120, 262, 0.2], [236, 276, 0.26], [905, 256, 0.24], [790, 268, 0.18]], (x, y, size) =>
  tiledHouse(x, y, size, { lit: true }))
const far = hour => rows([[170, 90, 0.8], [560, 150, 0.55], [800, 60, 0.6]], (x, y, size) =>
  cloud(x, y, size, mix(dusk[hour][1], '#ffffff', 0.3))) +
  lit(hour, hill(1024, 614, 226, ['#c9a4e0', '#a98ad0'], { swing: 46, waves: 1.2, from: 1 }) +
    hill(1024, 614, 262, ['#b391d2', '#9a82c4'], { swing: 18, waves: 2, from: 3 })) + village
const earth = hour => down(...['#f3d8aa', '#dcb288'].map(colour => mix(colour, hour < 4 ? '#f0b8e0' : '#c9d0ff', nights[hour] * 1.9)))
const ground = (hour, y = 430) => lit(hour, box(0, y, 1024, 614 - y, 0, earth(hour)) +
  scattered(26, { y: y + 14, w: 1024, h: 590 - y, seed: hour + 2 }, (x, top, near, i) =>
    i % 4 ? oval(x, top, 12 * near, 4 * near, '#fff1d0', { see: 0.4 }) : tuft(x, top, near, '#a9b866')))
/** They flower along Korean roads at harvest time. */
const cosmos = (x, y, size, flip) => place(rows([[-46, 104, -20], [-20, 150, -8], [8, 96, 4], [30, 168, 8], [58, 120, 22]], (dx, high, turn, i) =>
  place(stroke(`M0 0V${-high}M0 ${-high * 0.3}l-16 -22M0 ${-high * 0.42}l15 -20M0 ${-high * 0.58}l-12 -18`, '#8fb06a', 4) +
    place(around(8, plump(egg(0, -17, 8, 14), ['#ffb3d4', '#fff6fa', '#f58fc0'][i % 3], 1)) + bead(0, 0, 8, '#ffd24a'), 0, -high), dx * 0.4, 0, { turn })), x, y,
  { size, flip })
const yard = (hour, things = '', wall = 430) => sky(1024, 520, dusk[hour]) + (hour > 2 ? stars(1024, 240, hour * 10 - 20) : '') + far(hour) +
  lit(hour, villageWall(-20, 1044, wall, 96)) + ground(hour, wall) + lit(hour, things)

const porch = sky(1024, 480, dusk[0]) + far(0) + villageWall(300, 1060, 400, 70) + persimmonTree(840, 420, 0.95) +
  box(0, 0, 420, 420, 0, down('#f0dcc4', '#fff1dc')) + rows([30, 226], x => block(x - 8, 60, 176, 350, 8, '#b9744f') +
    box(x, 70, 160, 330, 3, down('#fff8d8', '#ffdf98')) + stroke(several(3, i => `M${x + 40 * (i + 1)} 70v330`) +
      several(7, i => `M${x} ${70 + 41 * (i + 1)}h160`), '#d9a07c', 4)) + block(404, -20, 40, 450, 10, '#a8664c') +
  block(-20, -30, 1064, 64, 10, '#a8664c') + rows([540, 660, 980], (x, i) => rod(`M${x} 30V${70 + i * 14}`, '#b9744f', 4) +
    persimmon(x, 96 + i * 14, 0.8)) + box(0, 400, 1024, 214, 0, down('#e3aa78', '#c98a5c')) +
  stroke('M0 446H1024M0 506H1024M0 574H1024M180 400V446M620 400V446M880 446V506M330 446V506M520 506V574M140 506V574M760 574V614', '#b9784f', 4) +
  box(0, 396, 1024, 10, 4, '#f3c69a')
const hillside = hill(1024, 614, 300, ['#6d76cc', '#4c56ac'], { swing: 40, waves: 1, from: 3.9 })
const moonlitYard = sky(1024, 520, dusk[5]) + stars(1024, 300, 60)
/** From the ridge of the house across the yard, for a lantern. */
const cord = stroke('M330 236Q450 84 560 82T1044 40', '#b9744f', 5)
const closeUp = box(0, 0, 1024, 614, 0, down('#1f2768', '#3548a4', '#6f84dc')) + stars(1024, 420, 64) + place(fullMoon(290), 680, 240) +
  hill(1024, 614, 500, ['#5a66c0', '#3d49a4'], { swing: 26, waves: 0.8, from: 0.6 }) + cosmos(330, 600, 1, false) +
  cosmos(60, 620, 1.3, true)

export default story({
  shelf: ['mirel', 0, 2],
  title: ['저기\n달이다!', 'There\'s the\nMoon!'],
  colour: '#3f63c8',
  version: 4,
  cover: { page: 8, at: [470, 300], width: 780 },
  music: songs.stroll,
  cast: { me, sisel, dabu, hulm, moon, dough, beans },
  roles: { me: ['나', 'Me'], sisel: ['시셀', 'Sisel'], dabu: ['다부', 'Dabu'], hulm: ['훌름', 'Hulm'] },
  pages: [
    {
      text: ['오늘은 추석! {name}는 보름달을 제일 먼저 보고 싶대요.\n조물조물, 송편 속에 콩을 쏙 넣어 주세요!',
        'A full moon tonight! {name} wants to see it first.\nPop the beans into the rice cake.'],
      scene: porch,
      who: {
        tray: { at: [900, 474], is: tray },
        me: { at: [200, 484], size: 1.2, is: inHanbok(hero('rabbit', { sits: true }), clothes.me), tap: 'talk',
          says: ['달은 무슨 맛일까?', 'What does the moon taste like?'],
          later: { says: ['반달 송편이다!', 'It\'s a half moon!'] } },
        dough: { at: [500, 486], size: 1.05, does: staysAs('open'), sound: 'boing' },
        beans: { at: [744, 438], size: 1.15, sways: 'quivers',
          drag: { to: 'dough', then: { dough: becomes(turnsInto('folded'), staysAs('folded')), me: becomes('cheer', 'wave') } } },
        bowl: { at: [744, 438], size: 1.15, is: bowl },
      },
    },
    {
      text: ['"저기 달이다!" 담장 위로 하얗고 둥근 것이 쏘옥!\n톡 눌러 보세요.', '"There\'s the moon!" Something round and white\npeeps over the wall. Tap it!'],
      scene: yard(1, jarTerrace(890, 482, 0.85), 450) + cosmos(20, 630, 1.2),
      who: {
        sisel: { at: [640, 408], size: 0.9, flies: true, is: drummer, does: together('stand', { all: { lift: [-196] } }),
          says: ['둥둥! 이건 내 북이야!', 'Boom, boom! It\'s my drum!'],
          tap: toggles(showing('drum', 'painted', together('cheer',
            { all: { lift: [[0, -196], [0.3, 16], [0.45, 0], [1.4, 0]] }, drum: { turn: sway(-9) } })),
            showing('drum', 'painted', together('dance', { drum: { turn: sway(-6) } })),
            showing('drum', 'painted', together('hop', { drum: { turn: sway(-9) } }))) },
        wall: { at: [0, -1], is: clipped(530, 280, 216, 334, 0, lit(1, villageWall(-20, 1044, 450, 96)) + ground(1, 450)) },
        me: { at: [250, 486], does: 'point', tap: 'hop', says: ['저기 달이다!', 'There\'s the moon!'] },
      },
      order: ['me', 'sisel'],
    },
    {
      text: ['"저기 달이다!" 보글보글, 김 속에 둥근 것이 있어요.\n후우! 뜨거운 김을 옆으로 날려 보세요!', '"There\'s the moon!" Something glows in the steam.\nWhoo! Blow the hot steam to one side!'],
      scene: yard(2, tiledHouse(160, 450, 1.1, { lit: true })),
      who: {
        dabu: { at: [640, 376], size: 1.15, flies: true, is: hidingDabu, says: ['이건 솥뚜껑이야!', 'It\'s only my pot lid!'] },
        stove: { at: [630, 490], is: stove + place(pot, 0, -130) },
        me: { at: [250, 484], does: 'point', sound: 'whee' },
        steam: { at: [660, 230], is: vapour(disc(-20, -40, 120, glow('#ffd85e'))), sways: 'floats',
          drag: { to: [0, 0, 1024, 614], sound: 'whoosh', then: { dabu: becomes(holdsLid('talk'), holdsLid('stand')),
            me: becomes('surprise', 'dance') } } },
      },
    },
    {
      text: ['"저기 달이다!" 감나무 밑에 아주 큰 달이 있어요.\n그런데 꼬리가 있네? {name}를 눌러 살금살금 가 봐요.',
        '"There\'s the moon!" So big! But does it have a tail?\nTap {name} to tiptoe closer.'],
      scene: yard(3, persimmonTree(800, 450, 1.35) + jarTerrace(90, 452, 0.8)) + cosmos(1016, 668, 1.2, true),
      who: {
        hulm: { at: [720, 484], size: 1.1, is: bent, does: bending, tap: { ...bending, rump: { turn: [0, 7, -7, 7, -7, 0], size: [1] } },
          says: ['하하하! 나도 보름달이야!', 'Ha ha! I\'m a full moon, too!'] },
        me: { at: [170, 486], does: 'point', sound: 'steps',
          runs: { to: [480, 486], seconds: 2.4, then: becomes('surprise', 'dance'), meets: { hulm: becomes(turnsRound, upright) } } },
        fallen: { at: [884, 482], is: persimmon(0, -20, 0.9) + persimmon(54, -14, 0.75) },
      },
    },
    {
      text: ['달은 아직 안 나왔어요. 마당이 너무 환한가 봐요.\n후우! 등불을 톡 눌러서 꺼 주세요.',
        'No moon yet. Maybe the yard is too bright.\nWhoo! Tap the lantern to blow it out.'],
      scene: yard(5, tiledHouse(200, 450, 1.1) + cord + place(lamp(false), 560, 190)),
      who: {
        glare: { at: [0, 0], is: yard(2, tiledHouse(200, 450, 1.1, { lit: true }) + cord) },
        lantern: { at: [560, 190], is: lamp(true), sways: 'floats',
          drag: { hides: ['glare', 'lantern'], sound: 'whoosh', then: { me: becomes('surprise', 'dance') } } },
        hulm: { at: [900, 476], size: 0.85 }, dabu: { at: [740, 480], size: 0.85 }, sisel: { at: [250, 480], size: 0.85 },
        me: { at: [420, 486], does: 'stand', tap: 'wave', says: ['달아, 어디 있니?', 'Moon, where are you?'], later: { says: ['우아, 별이다!', 'Ooh, look at the stars!'] } },
      },
    },
    {
      text: ['산 너머가 환해요. 산을 살짝 눌러 보세요.\n두둥실! 너무 예뻐서 아무도 말을 못 해요.',
        'The hill is glowing. Touch it gently.\nUp floats the moon, and nobody says a word.'],
      scene: moonlitYard + disc(620, 270, 320, glow('#fff0b8')), music: songs.dusk,
      who: {
        moon: { at: [620, 186], flies: true, does: below, sound: 'twinkle' },
        hill: { at: [0, 0], is: hillside + lit(5, villageWall(-20, 1044, 436, 46)) + ground(5, 436) + lit(5, tiledHouse(110, 450, 0.9)),
          drag: { sound: 'chime', then: { moon: ends(floatsUp) } } },
        sisel: { at: [470, 480], size: 0.64, is: back('sisel', '#ffd36e') },
        me: { at: [590, 486], size: 0.64, is: back('me', '#f3e4d6'), tap: 'hop', sound: 'twinkle' },
        dabu: { at: [710, 484], size: 0.68, is: back('dabu', '#c08055') }, hulm: { at: [846, 480], size: 0.72, is: back('hulm', '#93bdf0') },
      },
      order: ['hill', 'me'],
    },
    {
      text: ['둥근 달님에게 소원을 빌어요.\n모두 무슨 소원일까요? 톡톡 눌러 보세요.', 'Make a wish on the big round moon.\nWhat does everybody wish for? Tap and see!'],
      scene: sky(1024, 520, dusk[5]) + stars(1024, 300, 50) + place(fullMoon(120), 512, 130) + lit(5, villageWall(-20, 1044, 430, 80)) +
        ground(5), music: songs.dusk,
      who: {
        hulm: { at: [108, 480], size: 0.85, is: wishing(hulm, persimmon(0, 0, 1.3)), tap: toggles(asked, wished, asked),
          says: ['감 하나 주세요!', 'One persimmon, please!'] },
        dabu: { at: [302, 482], size: 0.85, is: wishing(dabu, persimmon(-36, 4) + persimmon(36, 4)), tap: toggles(asked, wished, asked),
          says: ['감 두 개 주세요!', 'Two persimmons, please!'] },
        sisel: { at: [700, 482], size: 0.85, is: wishing(sisel, persimmon(-44, 16, 0.85) + persimmon(44, 16, 0.85) + persimmon(0, -28, 0.85)),
          tap: toggles(asked, wished, asked), says: ['감 세 개 주세요!', 'Three persimmons, please!'] },
        me: { at: [890, 484], size: 0.85, is: wishing(me, place(fullMoon(44) + face, 0, 0)), tap: toggles(asked, wished, asked),
          says: ['달님도 저를 봐 주세요!', 'Moon, can you see me, too?'] },
      },
    },
    {
      text: ['달에서 토끼가 쿵덕쿵덕 떡방아를 찧어요.\n{name}를 눌러 손을 흔들어 보세요!', 'On the moon, a rabbit pounds rice. Thump, thump!\nTap {name} to wave hello.'],
      scene: closeUp, music: songs.dusk,
      who: {
        rice: { at: [744, 436], is: rice, size: 0.78 },
        rabbit: { at: [640, 424], size: 1.1, is: moonRabbit, voice: 'rabbit', does: pounding, tap: spotting,
          says: ['저기 토끼다! 내가 먼저 봤어!', 'There\'s a rabbit! I saw you first!'] },
        mortar: { at: [744, 436], is: mortar, size: 0.78 },
        me: { at: [180, 486], size: 0.9, does: 'point', tap: 'wave', sound: 'chime', drag: { then: { me: 'wave', rabbit: spotting } } },
      },
      order: ['me'],
    },
  ],
})
