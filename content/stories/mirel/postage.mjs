// Whatever a magic stamp sticks to flies to Grandma. It should have been a letter.
import {
  again, alive, bead, block, both, bow, box, clock, cloud, disc, door, down, each, egg, fir, friend, glow, hill, holding, house, icon,
  lighter, mountain, oval, palm, pierced, place, plant as potted, plump, posed, puffs, rod, rounded, rows, scattered, several, shade,
  shape, skies, sky, slab, solid, songs, stars, streetLamp, stroke, sun, together, within,
} from '../../kit.mjs'
import { jiggle, popsUp, softly, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, story } from '../manuscript.mjs'
import { comingRound, dressed, showing } from '../manuscript.scenery.mjs'
import { snowyHouse } from '../manuscript.village.mjs'

// ---- what flies ---------------------------------------------------------------------------------------------------------
const red = '#e8505a', cream = '#fff6e6', wood = '#d99a63', snow = '#f4f8ff'
const wing = plump('M0 4C4 -44 58 -74 116 -62C110 -48 104 -40 94 -36C102 -22 90 -8 76 -8C72 8 50 14 38 8C26 18 4 16 0 4Z', '#ffffff') +
  stroke('M34 -30Q60 -44 90 -38M30 -12Q52 -20 74 -10', '#c9dcf5', 4)
/** Its wings, on a joint each, which show when it has a stamp. */
const wingsAt = (x, y, size = 1, on = 'body') => ({
  wingL: [{ none: '', out: place(wing, -x, y, { size, flip: true }) }, -x, y, on], wingR: [{ none: '', out: place(wing, x, y, { size }) }, x, y, on],
})
const flapping = (does, times = 4) => together(does, { wingL: { turn: again(times, 24, -34), look: ['out'] }, wingR: { turn: again(times, -24, 34), look: ['out'] } })

const stampArt = solid(slab(-38, -46, 38, 46, 3), '#fffdf6') + both(side => several(6, i => disc(side * 38, i * 17 - 42, 5.5, '#fffdf6')) +
  several(5, i => disc(i * 17 - 34, side * 46, 5.5, '#fffdf6'))) + box(-29, -37, 58, 74, 4, down('#ffd95e', '#ff9fb8')) +
  place(wing, 2, 6, { size: 0.22 }) + place(wing, -2, 6, { size: 0.22, flip: true }) + bead(0, 8, 9, red)
const letter = alive({ ...wingsAt(96, -90, 0.9),
  body: { plain: solid(slab(-110, -150, 110, 0, 12), cream, stroke('M-88 -126H-30M-88 -106H-52', '#e3cfb4', 6)) +
    place(icon('red-heart', 0, 0, 34), -70, -30) },
  stamp: { none: '', out: place(stampArt, 78, -112, { size: 0.46, turn: 8 }) },
}, { face: { at: [0, -56], size: 1.1 }, foot: [0, 0] })
const drum = shows => solid(slab(-62, -108, 62, -8, 20), red, rows([-44, 0, 44], x => stroke(`M${x - 22} -110L${x} -10L${x + 22} -110`, cream, 5))) +
  oval(0, -58, 50, 46, cream) +
  disc(0, -58, 47, cream, { line: '#ffc94a', width: 7 }) + (shows ? place(stampArt, 0, -58, { size: 0.6, turn: -8 }) : '')

// ---- who is there -------------------------------------------------------------------------------------------------------
const cap = place(plump('M-56 -6Q-60 -58 0 -60Q60 -58 56 -6Z', red) + solid(slab(-60, -18, 60, 2, 9), '#463a8c') +
  plump('M-46 0Q0 16 46 0Q40 16 0 18T-46 0Z', '#463a8c', 2) + icon('postal-horn', 0, -36, 34), 0, -228, { size: 0.92 })
const scarf = rod('M-42 -106Q0 -88 42 -106M24 -100L34 -50M20 -98L14 -56', '#5cb8f0', 17)
const postman = dressed(dressed(hero('dog'), 'scarf', scarf, { on: 'body' }), 'cap', cap)
const me = dressed(postman, 'stamp', { none: '', out: both(side => place(wing, side * 8, -152, { size: 0.3, flip: side < 0, turn: side * 40 })) + place(stampArt, 0, -152, { size: 0.28 }) })
const grandma = { ...friend('dog', { eyes: 'glasses', wears: { head: solid(egg(0, -232, 26, 22), '#fffaf4') + bow(0, -216, 22, '#ff8fb5'),
  body: plump('M-34 -112H34Q50 -84 58 -38Q0 -14 -58 -38Q-50 -84 -34 -112Z', '#8f7be0') + rows([[-30, -50], [0, -44], [30, -50], [-16, -72], [16, -72]], (x, y) =>
    icon('hibiscus', x, y, 22)) } }), speaker: 'koala' }
const tongue = rod('M0 0H132', '#ff7d9c', 15) + place(stampArt, 142, 0, { size: 0.5 })
const gavi = dressed(friend('gavi'), 'tongue', { none: '', out: place(tongue, 6, -142) }, { at: [6, -142] })
const licks = { ...showing('tongue', 'out', 'surprise'), length: 1.1 }
licks.tongue = { look: [[0, 'out'], [0.95, 'none']], wide: [[0, 0.1], [0.3, 1], [0.7, 1], [0.95, 0.1]] }
const hulm = { ...dressed(friend('hulm'), 'drum', { plain: drum(), stamped: drum(true) }, { at: [0, -58], on: 'body' }), reach: 400 }
hulm.bones = { ...hulm.bones, wingL: [-60, -84, 'body'], wingR: [60, -84, 'body'] }
hulm.slots = [...['wingL', 'wingR'].map((name, i) => ({ name, bone: name, looks: { none: '', out: place(wing, i ? 60 : -60, -84, { size: 1.1, flip: !i }) } })),
  ...hulm.slots]

// ---- houses -------------------------------------------------------------------------------------------------------------
/** Its windows [x, y, w, h] are holes, x in their middle and y their sill: whoever stands behind it is seen through them. */
const front = (wide, windows, { door, walls = red, tiles = '#7a72cf', sign = 'postal-horn' } = {}) => {
  const half = wide / 2, holes = [...windows, ...door === undefined ? [] : [[door, 0, 84, 140]]], waves = Math.round(wide / 70)
  const hole = ([x, y, w, h]) => `M${x - w / 2} ${y}V${y - h + 14}q0 -14 14 -14H${x + w / 2 - 14}q14 0 14 14V${y}Z`
  return pierced(`M${-half} 0V-226H${half}V0Z${holes.map(hole).join('')}`, down(lighter(walls, 0.28), walls)) +
    rows([[-0.44, -212], [-0.2, -24], [0.14, -212], [0.42, -30], [-0.46, -40], [0.45, -120]], (x, y) => box(x * wide - 12, y, 26, 11, 4, lighter(walls, 0.5))) +
    each(holes, one => stroke(hole(one), '#fffaf0', 9)) +
    each(windows, ([x, y, w]) => solid(slab(x - w / 2 - 12, y - 3, x + w / 2 + 12, y + 12, 5), '#fffaf0') +
      plump(puffs([[x - w / 4, y - 4, 9], [x, y - 5, 12], [x + w / 4, y - 4, 9]]), snow, 1)) +
    block(-half - 8, -16, wide + 16, 20, 6, '#ffe0c8') + solid(rounded(14, [-half - 26, -218], [44 - half, -296], [half - 44, -296], [half + 26, -218]), tiles) +
    plump(`M${-half - 20} -232Q${-half} -300 ${50 - half} -308H${half - 50}Q${half} -300 ${half + 20} -232` + several(waves, i =>
      `q${-(wide + 40) / waves / 2} ${i % 2 ? 34 : 22} ${-(wide + 40) / waves} 0`) + 'Z', snow, 3) +
    disc(0, -262, 40, '#fffaf0', { line: '#ffc94a', width: 6 }) + icon(sign, 0, -262, 52)
}
const lights = (wide, ...guests) => box(8 - wide / 2, -220, wide - 16, 214, 0, down('#fff0b8', '#ffcf7d')) + rows(guests, (who, x, size) => place(who, x, 0, { size }))
const grannys = house(0, 0, 1.7, { walls: '#fff3b8', tiles: '#4fc4a8', paint: '#ff8fb5' })

// ---- inside the post office ---------------------------------------------------------------------------------------------
const frosty = ['#5cb4fa', '#bfe4ff', '#f6fbff'], drifts = [['#dfeaff', '#c3d4f8'], ['#ffffff', '#d9e6fd']]
const pigeonholes = (x, y, columns, lines) => place(block(-8, -8, columns * 58 + 16, lines * 50 + 16, 10, wood) + several(columns * lines, i =>
  box(i % columns * 58 + 4, Math.floor(i / columns) * 50 + 4, 50, 42, 5, shade(wood, 0.45)) +
    (i * 7 % 5 < 3 ? place(block(0, 0, 38, 27, 3, [cream, '#ffd6e0', '#cfe8ff', '#fff0a8'][i % 4], 2),
      i % columns * 58 + 9, Math.floor(i / columns) * 50 + 17, { turn: i % 3 * 4 - 4 }) : '')), x, y)
const snowyView = (w, h) => box(-w / 2, -h / 2, w, h, 0, down(...frosty)) + oval(-w * 0.2, h * 0.55, w * 0.6, h * 0.3, snow) +
  fir(w * 0.24, h * 0.42, h / 150, { snow: true }) +
  oval(w * 0.3, h * 0.56, w * 0.5, h * 0.2, '#dfeaff')
const bigPane = (x, y, w, h) => place(block(-w / 2 - 12, -h / 2 - 12, w + 24, h + 26, 16, '#fffaf4') + within(`M${-w / 2} ${-h / 2}h${w}v${h}h${-w}Z`, snowyView(w, h)) +
  stroke(`M0 ${-h / 2}V${h / 2}M${-w / 2} 0H${w / 2}`, '#fffaf4', 8) + plump(puffs([[-w * 0.3, h / 2, 12], [-w * 0.1, h / 2, 15], [w * 0.2, h / 2, 13],
    [w * 0.36, h / 2, 10]]), snow, 1), x, y)
const hall = box(0, 0, 1024, 400, 0, down('#ffe9cf', '#ffd3a8')) + several(14, i => box(i * 78 + 10, 0, 34, 400, 0, '#fff6e6', { see: 0.4 })) +
  box(0, 250, 1024, 150, 0, down('#f0908a', '#e2776f')) + block(-10, 240, 1044, 16, 0, '#fffaf4') + box(0, 396, 1024, 218, 0, down('#e8c9a0', '#f5dfbd')) +
  several(5, row => several(11, i => (i + row) % 2 ? shape(`M${512 + (i - 5.5) * (92 + row * 16)} ${400 + row * 42}h${92 + row * 16}l${(i - 4.5) * 16} 42h${-108 - row * 16}Z`, '#d9b07c', { see: 0.4 }) : ''))
const lampAt = (x, y) => disc(x, y + 30, 110, glow('#fff3c4'), { see: 0.8 }) + stroke(`M${x} -10V${y}`, '#a8744f', 4) +
  plump(`M${x - 42} ${y + 30}q2 -38 42 -38t42 38Z`, '#5fbfa8') + disc(x, y + 32, 12, '#fffbe0')
/** Where Grandma lives. */
const islandPicture = (x, y, size) => place(block(-92, -70, 184, 144, 12, wood) + within('M-80 -58H80V60H-80Z', box(-80, -58, 160, 120, 0, down('#8fdcff', '#e6f9ff')) +
  box(-80, 14, 160, 50, 0, '#4fc4e8') + oval(0, 34, 62, 20, '#fbe3a4') + palm(34, 30, 0.9)) + place(grannys, -14, 30, { size: 0.17 }), x, y, { size })
const counter = solid(slab(-270, -112, 270, 0, 14), '#5fbfa8', rows([-180, 0, 180], x => box(x - 76, -78, 152, 62, 12, '#7fd6bf'))) +
  solid(slab(-286, -128, 286, -100, 10), '#f0c48e')
const stampSheet = rows([[-26, -30], [26, -30], [-26, 34], [26, 34]], (x, y) => place(stampArt, x, y, { size: 0.6 }))
const lobby = hall + bigPane(170, 132, 210, 170) + pigeonholes(470, 60, 8, 3)
const queue = hall + pigeonholes(40, 50, 4, 3) + clock(330, 110, { size: 1.1 }) + bigPane(820, 140, 170, 150) + islandPicture(520, 140, 0.9) +
  place(icon('package', 0, -46, 104) + icon('package', 84, -40, 90) + icon('package', 40, -116, 84), 30, 590, { size: 1.2 }) + potted(975, 420, { size: 1.6 })
const openWindow = (x, y, w, h) => place(block(-w / 2 - 12, -h / 2 - 12, w + 24, h + 26, 16, '#fffaf4') + within(`M${-w / 2} ${-h / 2}h${w}v${h}h${-w}Z`, snowyView(w, h)) +
  both(s => shape(`M${s * w / 2} ${-h / 2}L${s * (w / 2 + 52)} ${-h / 2 - 26}V${h / 2 + 26}L${s * w / 2} ${h / 2}Z`, '#d9f0ff', { line: '#fffaf4', width: 9 })), x, y)
const tabletop = hall + openWindow(512, 160, 330, 230) + pigeonholes(790, 60, 4, 4) + islandPicture(150, 130, 0.9) + box(0, 360, 1024, 254, 0, down('#f5d0a0', '#e0aa70')) +
  box(0, 350, 1024, 18, 0, '#fbe3c0') + several(5, i => stroke(`M${i * 260 - 30} ${400 + i * 53 % 150}h130`, '#d9a066', 4, 0.5))
const upUnderTheCeiling = hall + bigPane(170, 220, 190, 150) + pigeonholes(690, 200, 5, 3) + box(0, 0, 1024, 30, 0, '#fffaf4') + rows([330, 640], x => lampAt(x, 30))

const street = sky(1024, 420, frosty) + sun(130, 90, 34) + cloud(330, 90, 0.8) + cloud(880, 130, 0.6) + mountain(230, 350, 1.2, '#b9cdf5') +
  mountain(820, 350, 1, '#b9cdf5') +
  hill(1024, 614, 340, drifts[0], { swing: 12 }) + snowyHouse(110, 400, 0.9, { walls: '#ffe0b8' }) + snowyHouse(930, 404, 0.95, { walls: '#cfe8ff', tiles: '#7fb8f5' }) +
  hill(1024, 614, 410, drifts[1], { swing: 6 }) + streetLamp(270, 440, 1.2) + fir(790, 436, 1.5, { snow: true })
const sea = sky(1024, 614, frosty) + comingRound(cloud(150, 120, 1.2) + cloud(620, 70, 0.8) + cloud(900, 230, 1), 1024) +
  box(0, 500, 1024, 114, 0, down('#7fdcf0', '#3fb0e8')) +
  comingRound(rows([[90, 540], [300, 580], [520, 530], [760, 570], [960, 545]], (x, y) => stroke(`M${x} ${y}q14 9 28 0t28 0`, '#ffffff', 4, 0.7)) + cloud(420, 470, 1.4) +
    cloud(1000, 480, 1.2), 1024)
const island = (colours, ...more) => sky(1024, 330, colours) + more.join('') + box(0, 300, 1024, 160, 0, down('#6fdcf0', '#2fa9e0')) +
  scattered(14, { y: 316, w: 1000, h: 60 }, (x, y) =>
    stroke(`M${x} ${y}q10 7 20 0t20 0`, '#ffffff', 3, 0.7)) + hill(1024, 614, 392, ['#fff0c4', '#f5d390'], { swing: 12, waves: 1 }) + palm(60, 440, 2.8) + palm(980, 430, 2.4)

// ---- who flies, and how -------------------------------------------------------------------------------------------------
const flyingOff = { ...flapping('cheer', 6), length: 3, stamp: { look: ['out'] }, all: { lift: [[0, 0], [0.6, 20], [1, 10], [3, 250]], size: [[0, 1], [1, 1], [3, 0.16]],
  shift: [[0, 0], [1, 0], [2, -50], [3, 10]] } }
const farAway = showing('stamp', 'out', { ...flapping('cheer', 6), length: 3, all: { lift: [250, 262, 250], size: [0.16], shift: [10, 24, 10] } })
const hovering = (high, does = 'dangle') => ({ ...flapping(showing('drum', 'stamped', does), 2), all: { lift: [high, high + 12, high] } })
const upWithTheDrum = { ...flapping(showing('drum', 'stamped', 'surprise'), 5), length: 2, all: { lift: [[0, 0], [0.2, 30], [0.4, 0], [0.7, 50], [0.9, 20], [2, 140]] } }
const aloft = does => together(showing('stamp', 'out', does), { all: { lift: [180, 192, 180] } })
const downAgain = { ...showing('stamp', 'none', 'surprise'), all: { lift: [[0, 90], [0.4, 0], [0.6, 14], [0.9, 0]] } }

const winged = (drawing, x, y, stamp = '') => alive({ ...wingsAt(x, y, 1.6), body: drawing, stamp: { none: '', out: stamp } }, { foot: [0, 0] })
const office = (entrance = '') => winged(lights(440, [posed(friend('gavi')), -140, 0.6], [posed(friend('hulm')), 140, 0.6]) +
  front(440, [[-140, -62, 96, 96], [140, -62, 96, 96]], { door: 0 }) + entrance +
  place(stampArt, 92, -12, { size: 0.5, turn: 80 }), 210, -150)
const flyingOffice = office(), landedOffice = office(door(84, 138, '#62b8fa'))
const deck = solid(slab(-60, -20, 430, 6, 8), wood) + rows([180, 300, 415], x => rod(`M${x} -20V-92`, wood, 9)) + rod('M172 -92H424', wood, 10)
const cottage = winged(palm(-120, -10, 3) + grannys + deck, 150, -170, place(stampArt, 78, -210, { size: 0.7, turn: 8 }))
const inTheQueue = { size: 0.82, flies: true, tap: 'talk' }
/** A house, and whoever stands on it. */
const takingOff = does => ({ ...does ? together(does) : showing('stamp', 'out', flapping('still', 6)), length: 2.4,
  all: { lift: [[0, 0], [0.2, 10], [0.4, 0], [0.6, 14], [0.8, 0], [2.4, 60]] } })
const inTheAir = does => ({ ...does ? together(does) : showing('stamp', 'out', flapping('still', 2)), length: 1.6, all: { lift: [60, 70, 60] } })

const garden = rows([[60, 560, 90], [140, 590, 70], [900, 590, 96], [980, 560, 76]], (x, y, size) => icon('hibiscus', x, y, size))
const atHome = sky(1024, 420, ['#3d3a8c', '#8f7bd0', '#ffb3b8']) + stars(1024, 200, 24) + hill(1024, 614, 370, drifts[0], { swing: 10 }) +
  fir(320, 420, 2, { snow: true }) + place(lights(300, [posed(friend('gavi')), 60, 0.6]) + front(300, [[60, -62, 110, 110]]), 80, 476) +
  place(palm(0, 0, 4.2) + rows([[-70, -300], [-30, -322], [34, -322], [84, -296]], (x, y, i) => disc(x, y, 26, glow('#fff3a8')) +
    bead(x, y, 9, ['#ff7d9c', '#ffd23e', '#5fd9ac', '#7fb8f5'][i])),
    920, 470) + hill(1024, 614, 470, drifts[1], { swing: 4 })
const [home, next] = [[[70, -38, 150, 172]], [[-70, -38, 150, 172]]]
const tin = solid(slab(-19, -24, 19, 24, 6), '#b9c6e6', box(-22, -9, 44, 18, 0, '#ff8fb5'))

export default story({
  shelf: ['mirel', 4, 1],
  version: 4,
  title: ['우표가\n착!', 'The Stamp\nThat Stuck'],
  colour: '#e8505a',
  cover: { page: 2, at: [515, 306], width: 830 },
  music: songs.hello,
  cast: { me, gavi, hulm, grandma, letter, sisel: friend('sisel'), wobin: friend('wobin') },
  roles: { me: ['나', 'Me'], gavi: ['가비', 'Gavi'], hulm: ['훌름', 'Hulm'] },
  pages: [
    {
      text: ['{name}가 먼 섬에 사는 할머니께 편지를 썼어요.\n가비를 누르면 우표를 날름 핥아요!', '{name} has a letter for Grandma, far away.\nTap Gavi, who licks the stamps. Slurp!'],
      scene: lobby + islandPicture(366, 150, 0.8),
      who: {
        gavi: { at: [680, 450], size: 1.15, flies: true, tap: licks, says: ['날름! 딸기 맛이다!', 'Slurp! Strawberry!'] },
        counter: { at: [740, 490], is: counter + place(stampSheet, 130, -150, { size: 0.8 }) },
        bell: { at: [536, 368], is: icon('bellhop-bell', 0, -42, 92), flies: true, tap: jiggle, sound: 'bell' },
        me: { at: [250, 486], size: 1.1, is: holding(postman, place(icon('love-letter', 0, 0, 84), 16, 0)), tap: 'wave', says: ['할머니, 보고 싶어요!', 'I miss you, Grandma!'] },
      },
      order: ['me', 'gavi'],
    },
    {
      text: ['우표를 편지에 착! 붙여 보세요.\n어? 편지에 날개가 돋았어요!', 'Stick the stamp on the letter. Smack!\nOh! The letter is growing wings!'],
      scene: tabletop,
      who: {
        gavi: { at: [900, 660], size: 1.7, flies: true, does: 'point', tap: 'surprise', sound: 'boing' },
        letter: { at: [500, 470], size: 1.35, flies: true, tap: 'hop', says: ['할머니 댁이 어느 쪽이죠?', 'Which way to Grandma\'s?'] },
        me: { at: [150, 690], size: 1.75, is: postman, flies: true, does: 'stand', sound: softly('whee', 0.9) },
        stamp: { at: [760, 420], is: place(stampArt, 0, 0, { size: 1.25 }), sways: 'quivers',
          drag: { to: 'letter', then: { letter: becomes(flyingOff, farAway), me: becomes('surprise', 'wave') } } },
      },
    },
    {
      text: ['다음 우표는 훌름의 큰북에 착!\n북을 둥둥 두드려 보세요.', 'The next stamp sticks to Hulm\'s big drum.\nTap the drum. Boom, boom!'],
      scene: queue,
      who: {
        me: { at: [210, 484], is: postman, does: 'stand', tap: 'surprise', says: ['훌름아, 꽉 잡아!', 'Hold on, Hulm!'] },
        hulm: { at: [450, 484], is: hulm, does: showing('drum', 'stamped', 'stand'), tap: becomes(upWithTheDrum, hovering(140)),
          says: ['둥, 둥, 어어어!', 'Boom, boom, whoa!'] },
        sisel: { at: [690, 484], does: 'stand', tap: 'talk', says: ['천천히 하세요!', 'Take your time!'] },
        wobin: { at: [880, 484], does: 'stand', sound: 'boing' },
      },
      order: ['hulm', 'me', 'sisel'],
    },
    {
      text: ['이번에는 {name}의 코에 착! 두둥실.\n두 발을 잡고 쭉 당겨 주세요!', 'Up floats {name}, with a stamp on the nose!\nTake hold of those feet, and pull!'],
      scene: upUnderTheCeiling,
      who: {
        hulm: { at: [830, 480], is: hulm, does: hovering(150), tap: hovering(150, 'wave'), says: ['여기 따뜻하다!', 'It\'s warm up here!'] },
        gavi: { at: [210, 484], does: 'call', tap: 'hop', says: ['내려와!', 'Come down!'] },
        landed: { at: [500, 484], is: me, flies: true, does: unseen, says: ['휴, 내려왔다!', 'Phew, down again!'] },
        me: { at: [500, 484], flies: true, does: aloft('dangle'),
          drag: { to: [0, 0, 1024, 614], moving: aloft('dangle'), sound: 'slide', then: { landed: becomes(downAgain, 'stand') } } },
      },
      order: ['gavi', 'hulm', 'me'],
    },
    {
      text: ['이런! 우표가 우체국 바닥에도 착!\n우체국을 눌러 보세요. 들썩들썩!', 'Uh-oh! A stamp sticks to the post office floor.\nTap the post office. Rumble, rumble!'],
      scene: street,
      who: {
        office: { at: [520, 476], is: flyingOffice, flies: true, does: 'still', sound: softly('bump', 0.2),
          drag: { sound: 'bump', then: { office: becomes(takingOff(), inTheAir()), me: becomes(takingOff('surprise'), inTheAir('cheer')) } } },
        me: { at: [520, 470], size: 0.6, is: postman, flies: true, does: 'stand', tap: 'surprise',
          says: ['우체국도 부칠 수 있나?', 'Can you post a post office?'] },
      },
    },
    {
      text: ['우체국이 통째로 바다 위를 날아가요.\n손님들은 아직도 줄을 서 있네? 창문을 똑똑!', 'The whole post office flies over the sea.\nEverybody is still queueing. Knock on a window!'],
      scene: sea, background: ['left', 8], sound: softly('wind'),
      who: {
        wings: { at: [512, 300], is: alive({ wingL: [place(wing, -350, 0, { size: 1.25, flip: true }), -350, 0], wingR: [place(wing, 350, 0, { size: 1.25 }), 350, 0] },
          { foot: [0, 0] }), flies: true, does: { length: 1.2, wingL: { turn: again(2, 24, -30) }, wingR: { turn: again(2, -24, 30) } } },
        inside: { at: [512, 466], is: lights(700) },
        hulm: { at: [282, 462], is: friend('hulm'), ...inTheQueue, says: ['제 차례 멀었어요?', 'Is it my turn yet?'] },
        sisel: { at: [435, 462], ...inTheQueue, says: ['천천히 하세요!', 'Take your time!'] },
        wobin: { at: [589, 450], ...inTheQueue, says: ['줄이 안 움직여!', 'This queue isn\'t moving!'] },
        gavi: { at: [742, 462], ...inTheQueue, tap: licks, says: ['날름! 다음 분!', 'Slurp! Next, please!'] },
        front: { at: [512, 466], is: front(700, [-230, -77, 77, 230].map(x => [x, -66, 124, 128])) },
        me: { at: [690, 172], size: 0.6, is: postman, flies: true, does: 'wave', tap: 'cheer', says: ['할머니, 지금 가요!', 'We\'re coming, Grandma!'] },
      },
      order: ['hulm', 'sisel', 'wobin', 'me'],
    },
    {
      text: ['쿵! 할머니네 마당에 내렸어요.\n"어머, 편지가 참 크구나!" 편지 문을 똑똑!', 'Bump! They land in Grandma\'s garden.\n"My, what a big letter!" Knock on its door!'],
      scene: island(skies.morning, sun(610, 80, 40), cloud(90, 80, 0.8)) + place(grannys, 200, 440) + garden, sound: 'bump',
      who: {
        office: { at: [740, 474], is: landedOffice, flies: true, does: { length: 1, body: { turn: [3] } },
          drag: { sound: 'click', then: { me: becomes(popsUp('cheer'), 'wave'), grandma: becomes('surprise', 'dance') } } },
        letter: { at: [396, 160], size: 0.5, flies: true, does: showing('stamp', 'out', { ...flapping('stand', 6), length: 3 }),
          tap: showing('stamp', 'out', flapping('cheer')),
          says: ['나도 왔어요!', 'I\'m here, too!'] },
        grandma: { at: [430, 484], does: 'stand', sound: softly('cheer', 0.9) },
        me: { at: [740, 486], size: 0.84, is: postman, does: unseen, says: ['할머니, 저예요!', 'Grandma, it\'s me!'] },
      },
    },
    {
      text: ['집에 갈 시간이에요. 할머니도 같이 가요!\n마지막 우표를 할머니 집에 착!', 'Time to go home. But not without Grandma!\nStick the last stamp on her house.'],
      scene: island(skies.evening, cloud(700, 90, 0.9, '#ffe3ec')) + garden, music: songs.dusk,
      who: {
        cottage: { at: [370, 470], is: cottage, flies: true, does: 'still', sound: softly('sparkle', 0.9) },
        grandma: { at: [556, 452], size: 0.84, flies: true, does: 'stand', tap: 'talk', says: ['얘야, 뭘 챙겨 갈까?', 'What shall I pack, dear?'] },
        me: { at: [690, 452], size: 0.84, is: postman, flies: true, does: 'wave', sound: softly('whee', 1.4) },
        stamp: { at: [920, 400], is: place(stampArt, 0, 0, { size: 1.25 }), sways: 'quivers', drag: { to: [190, 130, 370, 340],
          then: { cottage: becomes(takingOff(), inTheAir()), grandma: becomes(takingOff('surprise'), inTheAir('cheer')),
            me: becomes(takingOff('cheer'), inTheAir('wave')) } } },
      },
    },
    {
      text: ['이제 할머니는 바로 옆집에 살아요.\n깡통 전화를 걸어 봐요. {name}를 콕!', 'Now Grandma lives right next door.\nTap {name} to call her on the tin-can phone.'],
      scene: atHome, weather: ['snow', 200], music: songs.dusk,
      who: {
        string: { at: [0, 0], is: stroke('M150 176Q180 210 196 250', '#fffaf0', 4) },
        hulm: { at: [210, 240], size: 0.56, is: hulm, flies: true, does: hovering(0), tap: hovering(0, 'wave'), says: ['제 차례 멀었어요?', 'Is it my turn yet?'] },
        inside: { at: [440, 478], is: lights(300) }, inside2: { at: [758, 478], is: place(lights(300), 0, 0, { turn: 2 }) },
        me: { at: [510, 476], size: 0.82, is: postman, flies: true, tap: 'call', says: ['할머니, 들려요?', 'Grandma, can you hear me?'] },
        grandma: { at: [688, 476], size: 0.82, flies: true, tap: 'talk', says: ['얘야, 그냥 말해도 들린단다!', 'I can hear you without it, dear!'] },
        home: { at: [440, 478], is: front(300, home, { walls: '#ff9fc0', tiles: '#ff7b6b', sign: 'dog-face' }) + place(door(72, 124, '#62b8fa'), -74, -2) },
        next: { at: [758, 478], is: place(front(300, next, { walls: '#ffe08a', tiles: '#4fc4a8', sign: 'hibiscus' }) + place(door(72, 124, '#ff8fb5'), 74, -2), 0, 0,
          { turn: 2 }) },
        phone: { at: [599, 398], is: stroke('M-24 0H24', '#a8744f', 4) + place(tin, -44, 0, { turn: 90, size: 1.1 }) +
          place(tin, 44, 0, { turn: -90, size: 1.1 }), sways: 'quivers' },
      },
      order: ['me', 'grandma', 'hulm'],
    },
  ],
})
