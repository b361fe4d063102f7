// A biscuit walks away, and the child finds out whose legs it has. The ants know more than that.
import {
  again, alive, bead, both, box, clipped, cloud, disc, down, egg, glow, hill, holding, icon, lighter, mushroom, oval, picture, pierced,
  place, plump, posed, posy, rod, rounded, rows, scattered, several, shade, shadow, shape, sky, slab, solid, songs, stroke, together,
} from '../../kit.mjs'
import { changing, jiggle, popsUp, softly, staysAs, turnsInto, unseen } from '../manuscript.acting.mjs'
import { becomes, ends, hero, story, toggles } from '../manuscript.mjs'
import { comingRound, dressed, showing } from '../manuscript.scenery.mjs'

// ---- the biscuit --------------------------------------------------------------------------------------------------------
const dough = '#eeb765', chips = [[-44, -8, 11], [-10, -20, 9], [26, -12, 12], [52, 0, 8], [0, 6, 11], [-30, 10, 8], [30, 12, 9]]
const biscuit = oval(0, -18, 82, 34, shade(dough, 0.7)) + solid(egg(0, -30, 82, 34), dough, rows(chips, (x, y, r) =>
  oval(x, y - 30, r, r * 0.6, '#8a5238') + oval(x - 2, y - 32, r * 0.4, r * 0.2, '#c98a62')))
const crumb = (x, y, r, turn = 0) => place(solid(rounded(r / 4, [-r, r * 0.3], [-r * 0.4, -r], [r * 0.7, -r * 0.7], [r, r * 0.4], [0, r * 0.9]), dough,
  disc(r * 0.2, -r * 0.1, r * 0.34, '#8a5238')), x, y, { turn })
const rocking = { length: 0.6, body: { turn: [0, 5, 0, -5, 0], lift: again(2, 3, 9) } }

// ---- the ants -----------------------------------------------------------------------------------------------------------
const rust = '#d0603f', dark = '#8f3a3a'
const legs = shift => rows([[-8, -46], [10, -4], [30, 40]], (x, foot) => rod(`M${x} -40Q${x + foot / 3 + shift} -46 ${foot + shift} 0`, dark, 7))
const feelers = both(s => rod(`M${s * 14 - 44} -104Q${s * 22 - 48} -136 ${s * 34 - 52} -140`, dark, 6) + bead(s * 34 - 52, -141, 7, rust))
/** Looks to the left; three legs stand while three step, as ants' do. What it wears or bears is on its head. */
const ant = (hat, { colour = rust, load } = {}) => alive({
  legR: [legs(10), 10, -40], tail: [solid(egg(74, -58, 46, 35), colour, stroke('M62 -98Q76 -58 62 -18M88 -98Q102 -58 88 -18', shade(colour, 0.4), 5)), 36, -50],
  body: solid(egg(14, -50, 28, 22), colour), legL: [legs(0), 10, -40],
  head: [feelers + solid(egg(-42, -76, 46, 41), lighter(colour, 0.08)), -10, -58],
  ...hat && { hat: [hat, -42, -106, 'head'] }, ...load && { load: [load, -20, -116, 'head'] },
}, { face: { at: [-50, -82], size: 0.85, on: 'head' }, foot: [10, 0] })
const nutshell = solid('M-86 -104Q-90 -150 -42 -152Q6 -150 2 -104Q-42 -94 -86 -104Z', '#d9a56b',
  stroke('M-42 -154V-96M-66 -148Q-76 -124 -70 -98M-18 -148Q-8 -124 -14 -98', '#b07c4a', 5)) +
  rod('M-88 -104Q-42 -92 4 -104', '#c08a55', 8)
const captain = ant(nutshell), worker = ant(), porter = ant('', { load: crumb(-20, -140, 30) })
/** There are ants whose head is the door of their house. */
const doorHead = solid(egg(-50, -84, 62), '#c98a55', rows([-82, -50, -18], x => stroke(`M${x} -150V-20`, '#a56c40', 5)),
  stroke('M-50 -146a62 62 0 1 0 1 0', '#8f5a38', 9)) +
  disc(-52, -40, 9, 'none', { line: '#ffd166', width: 6 })
const doorAnt = alive({
  legR: [legs(10), 10, -40], tail: [solid(egg(74, -58, 46, 35), rust), 36, -50], body: solid(egg(14, -50, 28, 22), rust), legL: [legs(0), 10, -40],
  head: [doorHead, -10, -58],
}, { face: { at: [-52, -92], size: 1, on: 'head' }, foot: [10, 0] })
const trotting = does => together(does, { legL: { turn: again(3, -18, 18) }, legR: { turn: again(3, 18, -18) }, all: { lift: again(3, 0, 4) } })

const small = (who, x, y, size, move = 'stand') => place(posed(who, move, 0.3), x, y, { size })

// ---- other things -------------------------------------------------------------------------------------------------------
const clay = '#eebb88', lens = rod('M44 44L112 112', '#8f5f9e', 22) + disc(0, 0, 62, '#e4f8ff', { line: '#ffc94a', width: 12, see: 0.85 }) +
  stroke('M-36 -10q4 -26 28 -30', '#ffffff', 8)
// A leaf for the eyes, since the child's own can't shut.
const nap = plump('M-64 -166Q-30 -206 0 -196T64 -166Q30 -134 0 -142T-64 -166Z', '#8fce5a') + both(s => stroke(`M${s * 27 - 14} -170q14 12 28 0`, '#4f8a3c', 5))
const me = dressed(hero('panda'), 'nap', { none: '', on: nap }), watching = holding(me, place(lens, 30, -30, { size: 0.6 }))
const sneaker = solid('M-50 -10V-60Q-48 -76 -32 -74Q-14 -66 -4 -74Q2 -78 8 -66Q20 -44 44 -38Q60 -32 56 -10Z', '#4fa4f0', disc(-30, -34, 14, '#fffaf0')) +
  stroke('M4 -60l18 -10M14 -48l18 -10M26 -40l16 -10', '#fffaf0', 6) + solid(slab(-54, -14, 60, 4, 8), '#fffaf0')
/** On two ants, who take turns. */
const walkingShoe = alive({ legL: [small(worker, -28, 0, 0.36, 'walk'), -28, 0], legR: [small(worker, 34, 0, 0.36, 'walk'), 34, 0], body: place(sneaker, 0, -38, { flip: true }) },
  { foot: [0, 0] })
const stepping = { length: 0.6, legL: { lift: [0, 9, 0, 0, 0] }, legR: { lift: [0, 0, 0, 9, 0] }, body: { turn: [0, 7, 0, -5, 0], lift: again(2, 0, 6) } }

// ---- above the ground ---------------------------------------------------------------------------------------------------
const hazy = ['#ffc878', '#ffe3a0', '#f6f7cc'], lawnGreen = ['#d3e878', '#93c653']
const blade = colour => plump('M-16 0Q-10 -200 30 -330Q12 -160 22 0Z', colour, 2)
const blades = (count, y, size, colours, wide = 1024) => several(count, i => place(blade(colours[i % colours.length]), (i + 0.5) * wide / count + i * 37 % 19, y,
  { size: size * (0.7 + i * 7 % 5 / 9), flip: i % 3 === 0, turn: i * 5 % 9 - 4 }))
const near = blades(7, 640, 0.9, ['#8fbf4c', '#a3cf5c'], 230) + place(blades(7, 640, 0.9, ['#8fbf4c', '#a3cf5c'], 230), 1024, 0, { flip: true })
const dandelion = (x, y, tall) => place(rod(`M0 0Q14 ${-tall / 2} 0 ${-tall}`, '#8fbf5a', 12) + disc(0, -tall, 78, glow('#ffffff')) + several(18, i =>
  place(stroke('M0 0V-54M0 -54l-9 -10M0 -54l9 -10M0 -54v-12', '#ffffff', 2.6, 0.9), 0, -tall, { turn: i * 20 })) + disc(0, -tall, 9, '#d9a56b'), x, y)
const mat = shape('M170 392H860L1010 560H20Z', '#f2705f') + several(6, i => shape(`M${170 + i * 115} 392h58L${102 + i * 165} 560h-82Z`, '#fffaf0', { see: 0.4 }))
const picnic = sky(1024, 400, hazy) + disc(430, 130, 300, glow('#fff8d0')) + cloud(170, 120, 1.3, '#fff3dc') + cloud(700, 80, 0.9, '#fff3dc') +
  hill(1024, 614, 300, ['#e3ec9a', '#c4da78'], { swing: 20 }) +
  blades(26, 400, 0.42, ['#c4dc70', '#b0cf62', '#d3e584']) + hill(1024, 614, 372, lawnGreen, { swing: 4 }) + mat + place(near, 0, 130)

/** As high as trees, for whoever goes on hands and knees. */
const jungle = colours => sky(1024, 614, colours) + disc(512, 200, 420, glow('#fff6c4'), { see: 0.8 }) +
  comingRound(blades(12, 500, 1.25, ['#d9ec98', '#c9e284', '#e3f2a8']) +
    dandelion(180, 500, 330) + blades(9, 520, 1.5, ['#a9d35e', '#94c552', '#b9dd6c']) + posy(760, 500, 5) + mushroom(470, 500, 5), 1024) +
  box(0, 470, 1024, 144, 0, down('#e0b07c', '#c98d5c')) + comingRound(scattered(14, { y: 500, w: 1000, h: 90 }, (x, y) => oval(x, y, 13, 6, '#b57a4c')), 1024)
const ahead = comingRound(blades(11, 690, 0.8, ['#7fb848', '#92c954', '#6fa83f']), 1024)

const path = sky(1024, 380, hazy) + blades(16, 380, 1, ['#d3e88c', '#c4dd78', '#e0f09c']) + blades(11, 400, 0.7, ['#a9d35e', '#b9dd6c']) +
  box(0, 360, 1024, 254, 0, down('#f0c48e', '#d99a63')) +
  scattered(16, { y: 390, w: 1024, h: 200 }, (x, y, size) => oval(x, y, 16 * size, 7 * size, '#c98a58')) + place(near, 0, 30)
const bigGlass = alive(rod('M150 150L330 330', '#8f5f9e', 46) + disc(0, 0, 222, '#e8f3b4', { line: '#ffc94a', width: 26 }) +
  place(clipped(0, 0, 416, 416, 208, blades(7, 330, 1.1, ['#c9e284', '#b9dd6c'], 420) + box(0, 310, 420, 130, 0, '#e0b07c') + place(biscuit, 208, 244, { size: 2.1 })),
    -208, -208), { foot: [0, 0] })

const mound = (wide, high, hole) => solid(`M${-wide} 0Q${-wide * 0.62} ${-high * 0.3} ${-wide * 0.36} ${-high * 0.86}Q0 ${-high * 1.16} ${wide * 0.36} ${-high * 0.86}` +
  `Q${wide * 0.62} ${-high * 0.3} ${wide} 0Z`, clay) + rows([[0.62, 0.5, 3], [0.3, 0.9, 8]],
    (x, y, seed) => scattered(20, { x: -wide * x, y: -high * y, w: wide * x * 2, h: high * 0.45, seed },
      (x, y, size, i) => bead(x, y, 9 * size, ['#e8a878', '#c4754a', '#f0bf8f'][i % 3]))) + hole
const doorway = r => disc(0, 0, r + 8, '#f0bf8f') + disc(0, 0, r, '#5a2f3a')
const atTheHill = sky(1024, 400, hazy) + cloud(820, 110, 1, '#fff3dc') + blades(14, 420, 1, ['#d3e88c', '#c4dd78']) + hill(1024, 614, 380, lawnGreen, { swing: 6 }) +
  mushroom(960, 420, 3.4) +
  place(mound(250, 300, place(doorway(28), 0, -190)), 560, 470) +
  rows([[430, 400, 0], [470, 330, -40], [650, 350, 40], [700, 420, 20], [600, 260, 30]],
    (x, y, turn, i) => place(small(i % 2 ? porter : worker, 0, 0, 0.24, 'walk'), x, y, { turn, flip: x < 560 }))
const slate = shadow(0, 0, 120) + solid('M-116 0Q-130 -50 -80 -66Q0 -84 76 -66Q132 -50 116 0Q0 12 -116 0Z', '#b9b0cf', oval(0, -56, 84, 16, '#d3cbe3')),
  stone = changing({ whole: slate, crumbs: slate + rows([[-60, -74, 20], [-16, -84, 26], [34, -78, 22], [66, -64, 15], [-86, -56, 13], [8, -112, 18]], (x, y, r, i) =>
    crumb(x, y, r, i * 50)) })

// ---- under the ground ---------------------------------------------------------------------------------------------------
const soil = ['#d98a5a', '#a8523f', '#6b3145'], burrow = '#f5c48c'
const roomAt = (x, y, w, h, ...things) => oval(x, y, w + 10, h + 10, '#8a4038', { see: 0.6 }) + oval(x, y, w, h, down('#ffdf9f', burrow)) +
  oval(x, y + h * 0.68, w * 0.7, h * 0.2, '#d99a63') + things.join('')
const glowcap = (x, y, size) => disc(x, y - 34 * size, 60 * size, glow('#fff6b0')) + mushroom(x, y, size, '#ffb83d')
const pebbles = (count, area) => scattered(count, area, (x, y, size, i) => oval(x, y, 15 * size, 10 * size, ['#e0a070', '#8a4038', '#c4754a'][i % 3], { see: 0.7 }))
/** An ant needs six. */
const boots = (x, y) => box(x - 18, y, 172, 9, 4, '#b9835a') + several(6, i => place(sneaker, x + i * 27, y, { size: 0.23 }))
const shaft = picture(1024, 1228, box(0, 0, 1024, 1228, 0, down(...soil)), pebbles(60, { y: 140, w: 1024, h: 1060 }), sky(1024, 96, hazy),
  blades(30, 100, 0.26, ['#a9d35e', '#b9dd6c']),
  box(0, 90, 1024, 22, 0, '#93c653'), box(336, 86, 352, 1142, 60, '#8a4038', { see: 0.6 }), box(346, 80, 332, 1148, 50, down('#ffe3a8', '#e8a468')),
  roomAt(160, 290, 140, 106, boots(66, 262) + boots(66, 306) + small(worker, 216, 366, 0.5)),
  roomAt(866, 300, 140, 110, small(worker, 850, 366, 0.5, 'dance'), icon('guitar', 930, 330, 76), icon('musical-notes', 800, 250, 46)),
  roomAt(160, 640, 140, 110, rows([600, 650, 700], y => place(solid(slab(-80, -16, 80, 12, 10), '#8fb8f5') + small(worker, -34, 6, 0.24, 'sleep'), 160, y))),
  roomAt(866, 660, 140, 110, icon('bathtub', 866, 690, 130), small(worker, 846, 680, 0.34, 'cheer'), icon('soap', 940, 730, 40)),
  roomAt(160, 1000, 145, 116, icon('strawberry', 110, 1010, 110), icon('blueberries', 200, 1040, 90), crumb(170, 980, 24), glowcap(252, 1080, 1)),
  roomAt(866, 1010, 145, 116, icon('crown', 824, 972, 48), small(ant('', { colour: '#e88a5a' }), 860, 1080, 0.8)))
const lift = solid('M-200 0Q-110 -26 0 -18Q110 -26 200 0Q110 34 0 30Q-110 34 -200 0Z', '#7fce54', stroke('M-190 2Q0 14 190 2', '#b4e884', 5)) +
  stroke('M-150 -8L-20 -470M150 -8L20 -470', '#fffaf0', 5)

/** With a hole to look in by. */
const hollow = pierced('M-6 -8H1030V622H-6ZM402 108a110 98 0 1 0 220 0a110 98 0 1 0 -220 0Z', down(...soil)) +
  oval(512, 108, 112, 100, 'none', { line: '#f0bf8f', width: 14 }) +
  pebbles(30, { y: 30, w: 380, h: 560 }) + place(pebbles(30, { y: 30, w: 380, h: 560, seed: 4 }), 650, 0) + stroke('M190 440H834', '#8a4038', 92, 0.6) +
  stroke('M190 440H834', burrow, 76) +
  roomAt(186, 380, 172, 124, glowcap(60, 450, 1.2), icon('baby-bottle', 262, 400, 44, { turn: -30 })) +
  roomAt(838, 380, 172, 124, glowcap(970, 446, 1.2), icon('strawberry', 900, 400, 120), icon('blueberries', 850, 440, 80), crumb(930, 460, 24)) + roomAt(512, 416, 132, 92)
const cradle = (x, y, turn = 0) => place(small(ant('', { colour: '#f0a07c' }), 20, -4, 0.5, 'sleep') +
  solid('M-60 -22H60Q56 26 0 26T-60 -22Z', '#d9a56b', stroke('M-30 -20q4 26 16 40M30 -20q-4 26 -16 40', '#b07c4a', 4)) +
  solid(slab(-52, -34, 52, -16, 9), '#bfe3ff'), x, y, { turn })
const babies = alive(cradle(-70, 0) + cradle(62, 14) + small(worker, 140, 30, 0.5), { foot: [0, 40] })

const stormy = ['#8f7bc4', '#d99ab0', '#ffd9a0']
const beforeRain = sky(1024, 420, stormy) + cloud(170, 90, 1.7, '#a898cf') + cloud(560, 60, 1.5, '#b9a4d0') + cloud(860, 130, 1.7, '#a898cf') +
  blades(14, 420, 1, ['#b9c878', '#a9bc6c']) +
  hill(1024, 614, 380, ['#b4cc68', '#7fab50'], { swing: 6 }) + place(mound(270, 330, place(doorway(66), 0, -170)), 320, 480)
const plug = alive(place(doorHead, 51, 84), { face: { at: [0, -8], size: 1 }, foot: [0, 0] })
const hurrying = (is, delay) => ({ at: [320, 336], is, size: 0.45, flies: true, does: trotting('stand'),
  comes: { from: [800, 500], seconds: 2.4, delay, moving: trotting('walk'), then: ends(unseen) } })
const lying = does => ({ ...together(does), all: { turn: [-86], lift: [66] } }), asleep = showing('nap', 'on', lying('sleep'))

const dripping = sky(1024, 614, ['#5f8fa8', '#8fbfc4', '#c4dfc4']) + blades(14, 450, 1.2, ['#8fb98a', '#a3c99a']) +
  hill(1024, 614, 430, ['#8fc47c', '#5f9f68'], { swing: 5 }) +
  rows([[640, 560, 90], [900, 540, 70], [420, 590, 60]], (x, y, w) => oval(x, y, w, w * 0.2, '#a9dbe8') + oval(x, y, w * 0.5, w * 0.09, '#d3f0f5')) +
  disc(260, 330, 260, glow('#ffe9a8'), { see: 0.6 }) + rod('M70 520Q30 300 210 150', '#5f9f4c', 26)
const dry = { data: { z: 99 } }   // in front of the rain
const umbrella = place(solid('M-300 40Q-260 -70 -60 -96Q60 -140 200 -70Q330 -40 350 60Q250 30 190 66Q110 20 40 60Q-40 16 -110 60Q-190 20 -300 40Z', '#6cc25a',
  stroke('M-20 -90Q-30 0 -110 56M-20 -90Q20 0 40 56M-20 -90Q120 -40 190 60M-20 -90Q-160 -50 -290 36M-20 -90Q220 -80 340 50', '#a3e08c', 6)), 290, 150)

export default story({
  shelf: ['mirel', 2, 2],
  title: ['과자가\n걸어가요!', 'The Biscuit That\nWalked Away'],
  colour: '#d8673a',
  version: 4,
  cover: { page: 1, at: [568, 350], width: 525 },
  music: songs.everyday,
  cast: { me, captain, worker, porter, doorAnt },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}가 과자를 먹으려고 해요.\n과자를 콕 눌러 보세요. 어? 걸어가네!', '{name} would like a biscuit.\nTap it! Oh! It is walking away!'],
      scene: picnic + icon('basket', 250, 372, 120) + icon('beverage-box', 345, 386, 70) + icon('cherries', 180, 446, 110) + place(sneaker, 880, 474, { size: 0.9 }) +
        place(sneaker, 956, 494, { size: 0.9 }),
      who: {
        biscuit: { at: [410, 476], is: biscuit, size: 1.3, does: 'still', sound: 'steps',
          runs: { to: [-190, 476], seconds: 3, moving: rocking, meets: { me: becomes('surprise', 'point') } } },
        me: { at: [630, 480], size: 1.1, is: watching, does: 'hungry', tap: 'talk', says: ['내 과자!', 'My biscuit!'] },
      },
    },
    {
      text: ['과자야, 같이 가! 살금살금 따라가요.\n과자를 콕 누르면 무슨 소리가 날까요?', 'Wait for me, biscuit! Tiptoe, tiptoe.\nTap it. What is that little noise?'],
      scene: jungle(hazy), background: ['right', 9],
      who: {
        biscuit: { at: [300, 500], is: biscuit, size: 1.1, does: rocking, tap: 'hop', voice: 'mouse', says: ['영차, 영차!', 'Heave-ho, heave-ho!'] },
        me: { at: [720, 490], size: 1.1, is: watching, does: 'walk', tap: 'talk', says: ['쉿, 과자가 듣겠다!', 'Shh! The biscuit will hear us!'] },
        ahead: { at: [0, 0], is: ahead, scrolls: ['right', 6] },
      },
    },
    {
      text: ['돋보기를 과자에 대 보세요.\n영차, 영차! 과자에 다리가 백 개나 있어요!', 'Hold the magnifying glass over the biscuit.\nLook! It has a hundred legs!'],
      scene: path,
      who: {
        biscuit: { at: [512, 430], is: biscuit, size: 0.9, does: rocking },
        me: { at: [880, 660], size: 1.7, is: me, flies: true, does: 'point', tap: 'talk', says: ['과자야, 가만있어 봐!', 'Hold still, biscuit!'] },
        lens: { at: [512, 250], is: bigGlass, flies: true, does: unseen, sound: softly('chime', 0.9) },
        one: { at: [400, 392], is: worker, size: 0.62, flies: true, does: unseen, sound: softly('steps', 0.9) },
        two: { at: [640, 392], is: worker, size: 0.62, flies: true, does: unseen, sound: softly('steps', 1.1) },
        captain: { at: [512, 412], size: 0.85, flies: true, does: unseen, voice: 'mouse', says: ['영차, 영차!', 'Heave-ho, heave-ho!'] },
        glass: { at: [190, 300], is: place(lens, 0, 0, { size: 1.3 }), sways: 'quivers', drag: { to: [352, 220, 438, 394], then: { lens: becomes(popsUp('still'), 'still'),
          one: becomes(popsUp('walk'), trotting('walk')), two: becomes(popsUp('walk'), trotting('walk')), captain: becomes(popsUp('walk'), trotting('call')) } } },
      },
      order: ['glass'],
    },
    {
      text: ['어쩌지? 개미집 문이 너무 작아요!\n과자를 돌에 톡! 바삭 깨 주세요.', 'Oh dear! The ants\' door is too small.\nBreak the biscuit on the stone. Crunch!'],
      scene: atTheHill,
      who: {
        me: { at: [170, 470], size: 1.05, does: 'sad' },
        stone: { at: [880, 500], is: stone, flies: true, does: 'still', sound: softly('munch') },
        captain: { at: [650, 492], size: 0.72, does: 'shake', tap: 'talk', voice: 'mouse', says: ['개미 입은 요만해!', 'Ants take tiny bites!'] },
        biscuit: { at: [380, 490], is: biscuit, sways: 'quivers', drag: { to: 'stone', then: { stone: becomes(turnsInto('crumbs'), staysAs('crumbs')),
          captain: becomes('cheer', 'dance'), me: becomes('hop', 'wave') } } },
      },
    },
    {
      text: ['부스러기를 싣고 나뭇잎 엘리베이터 출발!\n개미 대장을 콕 누르면, 아래로, 아래로!', 'The crumbs ride down in a leafy lift.\nTap the captain. Down, down, down!'],
      scene: shaft, background: ['pansAtTap', 4],
      who: {
        lift: { at: [512, 462], is: lift },
        porter: { at: [610, 464], size: 0.72, is: porter, flies: true, does: 'stand', tap: 'hop', sound: 'boing' },
        captain: { at: [430, 464], size: 0.9, flies: true, does: 'stand', tap: 'wave', voice: 'mouse', says: ['내려갑니다!', 'Going down!'] },
      },
      order: ['captain', 'porter'],
    },
    {
      text: ['개미집에는 누가 살까요? 콕콕 눌러 보세요.\n머리가 문인 개미도 있어요!', 'Who lives down here? Tap and see.\nOne of the ants has a door for a head!'],
      scene: sky(1024, 614, hazy),
      who: {
        me: { at: [512, 424], size: 1.9, flies: true, does: 'stand', tap: 'talk', says: ['안녕, 개미들아!', 'Hello, ants!'] },
        hollow: { at: [0, 0], is: hollow },
        babies: { at: [160, 440], is: babies, flies: true, does: 'still', tap: jiggle, voice: 'chick', says: ['응애, 응애!', 'Waah, waah!'] },
        worker: { at: [770, 484], size: 0.7, tap: 'eat', voice: 'mouse', says: ['겨울까지 먹을 거야!', 'That will last all winter!'] },
        doorAnt: { at: [520, 484], size: 1, tap: 'hop', voice: 'hulm', says: ['나는 문이야. 똑똑!', 'I\'m the door. Knock, knock!'] },
      },
    },
    {
      text: ['개미들이 갑자기 서둘러요. 왜 그럴까요?\n문지기 개미를 구멍에 쏙 끼워 주세요.', 'All at once, the ants hurry home. But why?\nPop the door ant into the hole.'],
      scene: beforeRain,
      who: {
        first: hurrying(porter, 0.6), second: hurrying(worker, 1.5),
        plug: { at: [320, 310], is: plug, flies: true, does: unseen, voice: 'hulm', says: ['오늘은 끝!', 'Closed for today!'] },
        me: { at: [880, 484], does: 'stand' },
        doorAnt: { at: [640, 488], size: 0.85, does: trotting('stand'), drag: { to: [220, 210, 200, 200],
          then: { plug: becomes(popsUp('stand'), 'stand'), me: becomes('shake', asleep) } } },
      },
    },
    {
      text: ['어? 이번에는 쿨쿨 자는 {name}가 걸어가요!\n영차, 영차! 콕 눌러 깨워 보세요.',
        'Oh! Now {name} is walking away, fast asleep!\nHeave-ho, heave-ho! Tap, tap! Wake up!'],
      scene: jungle(stormy), background: ['right', 9],
      who: {
        ...Object.fromEntries([520, 600, 680, 760].map((x, i) => [`bearer${i}`, { at: [x, 486], is: worker, size: 0.42,
          does: trotting('walk'), tap: trotting('cheer'), voice: 'mouse', says: ['영차, 영차!', 'Heave-ho, heave-ho!'] }])),
        captain: { at: [250, 486], size: 0.7, does: trotting('call'), tap: 'hop', voice: 'mouse', says: ['빨리, 빨리!', 'Quick, quick!'] },
        me: { at: [775, 440], size: 1.2, flies: true, does: asleep, tap: toggles(lying('surprise'), lying('wave'), lying('hop')), says: ['어? 내가 걸어가네!', 'Oh! I\'m walking!'] },
      },
      order: ['me', 'captain'],
    },
    {
      text: ['후드득! 비예요. 개미들은 알고 있었어요.\n어? 신발도 와요! 왼발 콕, 오른발 콕!',
        'Pitter-patter! The ants knew it would rain.\nHere come the shoes! Tap the left, tap the right!'],
      scene: dripping, weather: ['rain', 900],
      who: {
        shelter: { at: [0, 0], data: { z: 98 }, is: clipped(0, 170, 640, 444, 0, dripping) },
        me: { at: [176, 480], ...dry, size: 1.1, is: holding(hero('panda', { sits: true }), crumb(0, 0, 30)), does: 'stand', tap: 'wave', says: ['신발아, 어서 와!', 'Come in, shoes!'] },
        captain: { at: [356, 490], ...dry, size: 0.6, tap: 'cheer', voice: 'mouse', says: ['이건 네 거!', 'This bit is for you!'] },
        left: { at: [770, 494], ...dry, is: walkingShoe, size: 1.1, does: 'still', voice: 'mouse', says: ['왼발!', 'Left!'],
          runs: { to: [476, 494], seconds: 1.6, moving: stepping, then: ends('hop'), meets: { me: 'cheer' } } },
        right: { at: [920, 494], ...dry, is: walkingShoe, size: 1.1, does: 'still', voice: 'mouse', says: ['오른발!', 'Right!'],
          runs: { to: [606, 494], seconds: 1.8, moving: stepping, then: ends('hop'), meets: { me: 'cheer' } } },
        umbrella: { at: [0, 0], ...dry, is: umbrella },
      },
    },
  ],
})
