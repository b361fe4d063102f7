// A small dragon and a large knight meet on a narrow bridge, and both are far too polite to cross it.
import {
  alive, arch, around, bead, beasts, both, box, cloud, cream, disc, down, egg, flag, friend, glow, gold, heart, hill, lawn, lighter, matt, moon,
  mountain, move, oval, picture, pierced, place, plump, posed, puffs, rod, rounded, rows, scattered, several, shade, shadow, shape, sky, slab,
  solid, songs, spire, squash, stars, stroke, sway, together, white,
} from '../../kit.mjs'
import { snail } from '../../kit/cast/critters.mjs'
import { pirouette, popsUp, unseen } from '../manuscript.acting.mjs'
import { andThen, becomes, hero, justOnce, keeps, story } from '../manuscript.mjs'
import { caped, dressed, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const berry = '#f4577f', pink = '#ff9dbb', rosy = '#ffc4d6', stone = '#d5d8ee', moss = '#8fcf8a'
const jellyBody = solid('M-92 0Q-104 -10 -92 -30Q-92 -132 -40 -138Q0 -150 40 -138Q92 -132 92 -30Q104 -10 92 0Q0 14 -92 0Z', berry,
  rows([-62, -31, 0, 31, 62], x => stroke(`M${x * 0.62} -140Q${x * 1.1} -70 ${x * 1.3} 6`, lighter(berry, 0.3), 6, 0.6)),
  disc(0, -30, 120, glow('#ffd0dc'), { see: 0.7 })) + rod('M2 -160q4 -22 20 -28', '#5cae4e', 6) + bead(0, -152, 20, '#e0304f')
const dish = solid(egg(0, 8, 136, 28), '#7fb8f5', oval(0, 2, 112, 17, '#e3f1ff'))
const jelly = alive({ dish, jelly: [jellyBody, 0, 0] }, { foot: [0, 26] }),
  bareJelly = alive({ dish: { none: '', caught: dish }, jelly: [jellyBody, 0, 0] })
const wobbles = share => ({ length: 1.4, jelly: { ...squash([1, 1 - 0.24 * share, 1 + 0.2 * share, 1 - 0.14 * share, 1 + 0.08 * share, 1]),
  turn: [0, 9 * share, -9 * share, 6 * share, -3 * share, 0] } })

const caught = (lift, share) => showing('dish', 'caught', together(wobbles(share), { all: { lift } }))

const wing = s => place(solid('M0 0Q50 -78 112 -66Q96 -40 104 -16Q78 -22 66 2Q46 -10 30 12Q10 12 0 0Z', '#ffd166',
  stroke('M4 0Q60 -50 108 -62M10 4Q50 -20 70 -2', '#f0a93e', 4)), s * 26, -84, { flip: s < 0 })
const dragon = caped(hero('dino'), both(wing)), seated = hero('dino', { sits: true })
/** With the jelly on the head: it goes along there, or keeps its height while who is below it bows. */
const bearing = (figure, on = 'head') => dressed(figure, 'jelly', place(dish + jellyBody, 0, -254, { size: 0.5 }), { at: [0, -254], on })
const steel = '#5f86dc', helmet = place(solid('M-66 6Q-74 -54 0 -62Q74 -54 66 6Q0 -18 -66 6Z', steel, stroke('M0 -64V-4', gold, 9)) +
  solid('M0 -58Q-10 -112 44 -112Q90 -108 88 -66Q66 -84 48 -70Q30 -56 0 -58Z', berry), 0, -194)
const plate = solid(slab(-46, -112, 46, -34, 30, 24), steel, stroke('M-50 -48H50', gold, 6)) + heart(0, -76, 17, berry)
const knight = friend('hippo', { wears: { head: helmet, body: plate } }), sir = { is: knight, voice: 'hippo' }

const bows = side => move(1.6, { body: { turn: [[0, 0], [0.5, 42 * side], [0.62, 34 * side], [1.1, 30 * side], [1.6, 0]] },
  head: { turn: [[0, 0], [0.5, 8 * side], [0.6, -16 * side], [0.8, 4 * side], [1.6, 0]] },
  eyes: { look: [[0, 'open'], [0.2, 'closed'], [0.5, 'wide'], [1.1, 'open']] }, mouth: { look: [[0, 'smile'], [0.5, 'o'], [1.2, 'smile']] } })
/** Half a round dance, hand in hand: to where the other stood. */
const changesPlaces = by => move(1.8, { all: { shift: [[0, 0], [0.9, by / 2], [1.8, by]], lift: [0, by > 0 ? -24 : 26, 0],
  size: [1, by > 0 ? 1.08 : 0.9, 1] }, armL: { turn: [90] }, armR: { turn: [-90] }, eyes: { look: ['happy'] }, mouth: { look: ['open'] },
  legL: { lift: [0, 14, 0, 14, 0] }, legR: { lift: [14, 0, 14, 0, 14] } })
const across = (by, does) => together(does, { all: { shift: [by] } })
const whirls = together('cheer', { all: pirouette(1.4, 2) })

const goose = alive({
  tail: [solid(rounded(8, [30, -84], [92, -100], [64, -56]), white), 44, -70],
  body: both(s => rod(`M${s * 16 + 6} -30V-4h-12`, '#ff9a3c', 7)) +
    solid('M-52 -70Q-62 -150 -46 -176L-14 -170Q-26 -120 -2 -100Q60 -110 66 -62Q40 -20 0 -22Q-44 -24 -52 -70Z', white) +
    solid(egg(-34, -180, 27, 25), white) + solid(rounded(4, [-58, -186], [-96, -172], [-56, -166]), '#ff9a3c') +
    solid(slab(-60, -146, -14, -128, 9), pink),
  armR: [solid(egg(18, -68, 36, 22), '#eef0fb'), -6, -74],
}, { face: { at: [-38, -186], size: 0.5, mouth: 0, blush: false } })
const quilt = 'M-118 -92Q-40 -130 120 -88V-44H-118Z'
const bed = alive({
  body: both(s => disc(s * 120, -18, 18, '#7d769c') + disc(s * 120, -18, 8, cream)) + solid(slab(-160, -176, -136, -26, 12), '#e8b57e') +
    solid(slab(134, -110, 158, -26, 12), '#e8b57e') + solid(slab(-150, -60, 150, -32, 10), '#e8b57e') + solid(egg(-92, -96, 46, 26), white),
  guest: [place(posed(friend('koala'), 'sleep'), -74, -52, { size: 0.62, turn: -14 }), -74, -60],
  quilt: [solid(quilt, '#8f9cf0', several(12, i => disc(i % 6 * 44 - 110, -94 + Math.floor(i / 6) * 32 + i % 2 * 10, 7, '#ffe680'))), 0, -44],
}, { foot: [0, 0] })
const snores = { length: 3, quilt: squash([1, 1.12, 1]), guest: { turn: [0, 3, 0] } }

// ---- places -------------------------------------------------------------------------------------------------------------
const spring = ['#8fd8e8', '#d6f2ee', '#ffeef2'], dusk = ['#5a5cb0', '#b98fd0', '#ffb9b0']
const blossomTree = (x, y, size, colour = pink) => place(shadow(0, 0, 50) + rod('M0 4Q-8 -50 4 -96M0 -56L34 -92M0 -60L-34 -88', '#9a6a72', 13) +
  solid(puffs([[-62, -104, 36], [-34, -140, 42], [10, -156, 44], [54, -130, 40], [66, -96, 32], [20, -104, 44], [-24, -96, 40]]), colour) +
  scattered(14, { x: -76, y: -170, w: 150, h: 90, seed: size * 9 }, (px, py) => disc(px, py, 6, lighter(colour, 0.5))), x, y, { size })
const twig = (x, y, size, flip) => place(rod('M-20 -20Q90 20 210 8M90 8Q130 40 170 48', '#9a6a72', 13) +
  rows([[40, 14, 30], [86, 18, 36], [136, 16, 32], [176, 46, 30], [206, 10, 26], [120, 44, 24]], (px, py, r, i) =>
    place(around(5, plump(egg(0, -r * 0.52, r * 0.42, r * 0.5), i % 2 ? pink : rosy, 1.5)) + disc(0, 0, r * 0.2, '#ffe27a'), px, py)), x, y,
  { size, flip })
const petal = (x, y, i) => place(plump('M0 0Q-12 -12 0 -24Q12 -12 0 0Z', i % 2 ? pink : rosy, 1), x, y, { turn: i * 67, size: 0.7 + i % 3 * 0.2 })
const petals = { at: [0, 0], is: several(12, i => petal(50 + i * 83, 40 + i * 211 % 540, i)), scrolls: ['down', 16] }

const keep = (x, y, size, colour = '#7fb8f5', lit) => place([-74, 74, 0].map((at, i) => {
  const [w, h] = i < 2 ? [54, 130] : [78, 196]
  return place(box(-w / 2, -h, w, h, 6, down(white, stone)) + place(spire(w * 1.3, w * 1.2, colour), 0, -h) +
    place(flag(berry, 30), 0, -h - w * 1.15) + place(arch(w * 0.32, w * 0.5, lit ? '#ffe27a' : '#8f9cd6'), 0, w * 0.9 - h), at, 0)
}).join('') + arch(46, 64, '#8a6a86'), x, y, { size })
const crag = (x, y, size, colour) => place(shape('M-150 260Q-130 40 -96 6Q0 -14 96 6Q130 40 150 260Z', down(lighter(colour, 0.35), colour)) +
  shape('M-104 14Q-60 -14 0 -12T104 14Q70 30 40 16T-20 26T-104 14Z', moss), x, y, { size })
/** The valley far below, between two castles or more. */
const gorge = (w, colours = spring, haze = '#a9cfe0', lit) => sky(w, 420, colours) + (lit ? stars(w, 170, 70) : '') +
  several(w / 500, i => mountain(230 + i * 560, 400, 1.5 + i % 2 * 0.2, lighter(haze, 0.3))) +
  several(w / 500, i => crag(20 + i * 984, 260 - i % 2 * 30, 1, haze) +
    keep(20 + i * 984, 266 - i % 2 * 30, 0.75, i % 2 ? '#7fb8f5' : '#ff9dbb', lit)) +
  hill(w, 614, 380, [lighter(haze, 0.55), lighter(haze, 0.2)], { swing: 14, waves: w / 700 })
const [wallTop, wallFoot] = [lighter(stone, 0.3), shade(stone, 0.35)]
const deck = w => box(0, 396, w, 60, 0, down(shade(stone, 0.15), stone)) +
  several(w / 60 + 1, i => box(i * 60 - 27, 380, 54, 24, 9, down(white, stone))) + box(0, 442, w, 60, 0, down('#efe6ee', '#dcd3e4')) +
  scattered(w / 60, { x: 0, y: 448, w, h: 46, seed: 4 }, (x, y) => oval(x, y, 20, 5, '#cfc4da')) +
  box(0, 498, w, 120, 0, down(wallTop, wallFoot)) + scattered(w / 50, { x: 10, y: 524, w, h: 80, seed: 3 }, (x, y, _, i) =>
    box(x, y, 54 + i % 3 * 12, 20, 8, shade(stone, 0.45), { see: 0.6 })) +
  scattered(w / 90, { x: 0, y: 500, w, h: 12, seed: 8 }, (x, y, _, i) => oval(x, y, 26 + i % 3 * 9, 7, moss))
const near = (...light) => gorge(1024, ...light) + deck(1024) + twig(-10, 30, 1.3) + twig(1034, 10, 1.1, true)
const long = picture(2400, 614, gorge(2400), deck(2400), place(keep(0, 0, 2, '#ff9dbb'), 90, 400))

const gate = sky(1024, 420, spring) + cloud(620, 90, 0.9) + mountain(760, 360, 1.3, '#c3e2ea') + crag(880, 260, 0.9, '#a9cfe0') +
  keep(880, 264, 0.66) + hill(1024, 614, 350, ['#d3efcf', '#a9dfb0'], { swing: 12, waves: 1 }) +
  shape('M470 400Q640 330 850 356L856 372Q660 352 560 420Z', down(white, stone)) + hill(1024, 614, 420, ['#b9e88a', '#7fce6a'], { swing: 8 }) +
  place(keep(0, 0, 2.1, '#ff9dbb'), 110, 440) + blossomTree(960, 450, 1.9) + blossomTree(380, 424, 1, rosy) +
  lawn(18, { y: 520, w: 1024, h: 84 }) + several(10, i => petal(90 + i * 96, 560 - i * 37 % 60, i))
const pedestal = solid(slab(-96, -116, 96, -92, 10), white) +
  matt(rounded(12, [-70, -96], [70, -96], [84, 0], [-84, 0]), stone, oval(-50, -8, 40, 10, moss))
const headOn = sky(1024, 400, spring) + mountain(512, 350, 1.8, '#c3e2ea') + crag(512, 250, 1.2, '#a9cfe0') + keep(512, 256, 0.9) +
  box(0, 330, 1024, 290, 0, down('#d6f2ee', '#a9cfe0')) + shape('M440 330H584L760 614H264Z', down('#fff0dc', '#f3d9c4')) +
  several(5, i => stroke(`M${430 - i * 32} ${350 + i * 52}H${594 + i * 32}`, '#e3bfa8', 4 + i)) +
  both(s => place(shape('M72 262V330L248 614H560V300Q300 240 72 262Z', down(stone, wallFoot)) +
    shape('M72 262Q300 240 560 300V390Q300 300 72 272Z', down(white, wallTop)) +
    several(8, i => box(210 + i % 3 * 96 + i * 6, 410 + Math.floor(i / 3) * 66, 74, 26, 9, shade(stone, 0.45), { see: 0.5 })) +
    oval(330, 318, 60, 12, moss), 512, 0, { flip: s < 0 })) + twig(-20, 20, 1.6) + twig(1044, 40, 1.4, true)
const gateposts = both(s => place(solid(slab(-62, -220, 62, 0, 14), stone, oval(-30, -30, 46, 12, moss)) +
  solid(slab(-76, -244, 76, -212, 12), white) + bead(0, -272, 30, pink), s * 236, 0))
const wholeBridge = sky(1024, 400, spring) + cloud(240, 70, 0.8) + mountain(512, 330, 1.5, '#c3e2ea') + crag(90, 220, 1.4, '#a9cfe0') +
  keep(90, 226, 1, '#ff9dbb') + crag(934, 220, 1.4, '#a9cfe0') + keep(934, 226, 1) +
  box(0, 380, 1024, 240, 0, down('#c3e2ea', '#8fd8e8', '#5cb4d6')) +
  several(9, i => stroke(`M${i * 120} ${500 + i % 3 * 30}q20 8 40 0t40 0`, white, 4, 0.6)) +
  pierced(`M0 356H1024V560H0Z${rows([150, 391, 632, 873], x => `M${x - 92} 562V500a92 84 0 0 1 184 0V562Z`)}`, down(stone, shade(stone, 0.2))) +
  box(0, 340, 1024, 26, 10, down(white, stone)) + rows([[20, 366], [300, 368], [520, 364], [780, 368], [1000, 366]], (x, y) =>
    oval(x, y, 44, 8, moss))
const terrace = sky(1024, 420, spring) + mountain(260, 360, 1.2, '#c3e2ea') + hill(1024, 614, 350, ['#d3efcf', '#a9dfb0'], { swing: 16 }) +
  place(keep(0, 0, 2.3), 880, 420) + blossomTree(90, 430, 2) + box(0, 400, 1024, 220, 0, down('#fbeaf0', '#efcfdc')) +
  stroke('M0 400H1024', white, 10) + several(7, i => stroke(`M${i * 210 - 120} 404L${i * 300 - 390} 620`, '#e6bccd', 4)) +
  solid(slab(560, 150, 800, 430, 60, 10), gold) + solid(slab(584, 174, 776, 420, 44, 10), berry)
const crowned = place(solid(rounded(5, [-44, 0], [-54, -54], [-25, -32], [0, -62], [25, -32], [54, -54], [44, 0]), gold) +
  rows([[-54, -54], [0, -62], [54, -54]], (x, y) => bead(x, y, 7, '#7fb8f5')), 0, -212)
const king = friend('panda', { wears: { head: crowned, body: oval(0, -58, 40, 30, white) } })
const tickled = together('cheer', { body: { ...squash([1, 0.8, 1.16, 0.86, 1.12, 0.9, 1.06, 0.96, 1]), turn: [0, 5, -5, 5, -4, 3, 0] } })
/** With both feet on the ground, since somebody sits on his helmet. */
const shaking = together(tickled, { all: { lift: undefined, wide: undefined, tall: undefined } })
const evening = picture(2000, 1200, box(0, 0, 2000, 296, 0, down('#2f3078', dusk[0])), place(gorge(2000, dusk, '#8a86c8', true), 0, 293),
  stars(2000, 280, 50), moon(1202, 418, 52), place(deck(2000), 0, 293), box(0, 880, 2000, 320, 0, down(stone, wallFoot)),
  several(6, i => place(arch(250, 300, down('#8fd8e8', '#5c9ed6'), { line: white, width: 14 }), 160 + i * 336, 1200)),
  several(16, i => stroke(`M${i * 130} ${1110 + i % 3 * 30}q20 8 40 0t40 0`, '#ffe27a', 5, 0.5)),
  box(0, 0, 2000, 1200, 0, '#4a3f8f', { see: 0.2 }))

const yields = (x, is, voice, says, more) => ({ at: [x, 484], is, voice, tap: 'hop', says, ...more })

export default story({
  shelf: ['mirel', 3, 1],
  title: ['먼저 가세요', 'After You!'],
  child: 0,
  colour: pink,
  version: 6,
  cover: { page: 6, at: [560, 300], width: 700 },
  music: songs.stroll,
  cast: { me: bearing(dragon), knight, goose, bed, king, snail: snail('#ff9a6c') },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['꼬마 용 {name}가 임금님께 젤리를 가져가요.\n젤리를 콕 찔러 보세요. 탱글탱글!',
        'Little dragon {name} has a jelly for the king.\nGive it a poke. Wibble, wobble!'],
      scene: gate, sound: 'twinkle',
      who: {
        petals,
        me: { at: [330, 482], is: dragon, tap: 'hop', says: ['조심조심 가져가야지!', 'I\'ll be very careful!'] },
        stand: { at: [640, 484], is: shadow(0, 0, 96) + pedestal },
        jelly: { at: [640, 350], is: jelly, size: 1.2, flies: true, does: wobbles(0.12), tap: wobbles(1), sound: 'boing' },
      },
    },
    {
      text: ['좁은 다리에서 커다란 기사님을 만났어요.\n{name}를 눌러 인사해요. 꾸벅, 콩!',
        'A great big knight comes over the narrow bridge.\nTap {name} to bow politely. Oops, bonk!'],
      scene: near(),
      who: {
        petals,
        knight: { at: [705, 482], ...sir, size: 1.2, tap: bows(-1),
          says: ['아이고, 죄송합니다!', 'Oh, I do beg your pardon!'] },
        me: { at: [355, 484], is: bearing(dragon, 'all'), size: 1.1, tap: bows(1),
          drag: { sound: 'bump', then: { me: andThen(bows(1), bows(1)), knight: andThen(bows(-1), bows(-1)) } } },
      },
      order: ['me', 'knight'],
    },
    {
      text: ['"먼저 가세요." "아니에요, 먼저 가세요!"\n둘 다 톡톡 눌러 보세요. 뒤로, 뒤로!',
        '"After you!" "No, no, after you!"\nTap them both, and back, back, back they go.'],
      scene: wholeBridge,
      who: {
        petals,
        knight: { at: [590, 354], ...sir, does: 'point', says: ['아니에요, 먼저 가세요!', 'No, no, after you!'],
          runs: { to: [860, 354], seconds: 2, then: keeps('wave') } },
        me: { at: [430, 356], size: 0.9, does: 'point', says: ['먼저 가세요!', 'After you!'],
          runs: { to: [130, 356], seconds: 2, then: keeps('wave') } },
      },
      order: ['me', 'knight'],
    },
    {
      text: ['꽥꽥, 음매! 뒤에서 무슨 소리지?\n{name}를 누르면 뒤를 돌아봐요.', 'Honk, honk! Moo! What is that?\nTap {name} to look behind.'],
      scene: long,
      who: {
        cow: yields(-560, beasts.cow, 'elephant', ['음매, 먼저 가세요!', 'Moo! After you!'], { flip: true }),
        bed: yields(-300, bed, 'koala', ['음냐, 먼저 가세요.', 'Zzz... after you...'], { does: snores, tap: snores }),
        second: yields(-130, goose, 'chick', ['꽥! 먼저 가세요!', 'Honk! After you!'], { flip: true, size: 0.8 }),
        first: yields(-30, goose, 'sisel', ['꽥꽥! 먼저 가세요!', 'Honk, honk! After you!'], { flip: true }),
        me: { at: [840, 484], size: 1.1, inFront: true, does: 'call', tap: justOnce('surprise'), says: ['우아, 길다!', 'What a long queue!'],
          shifts: { by: [660, 0], seconds: 1.6 } },
      },
      order: ['me'],
    },
    {
      text: ['그럼 같이 가요! 배랑 배가 꽉 끼었어요.\n{name}를 무처럼 쑥 뽑아 주세요. 뽕!',
        'Both at once, then! Squeeze... and stuck.\nPull {name} up like a carrot. Pop!'],
      scene: headOn,
      who: {
        me: { at: [418, 500], size: 1.2, does: together('surprise', { all: { wide: [0.85], tall: [1.06] } }),
          drag: { to: [0, -260, 1024, 500], sound: 'pop', then: { out: becomes(popsUp('cheer'), 'wave'), knight: becomes('hop', 'wave') } } },
        knight: { at: [600, 500], ...sir, size: 1.25, does: together('shake', { all: { wide: [0.9], tall: [1.05] } }),
          tap: together('talk', { all: { wide: [0.9], tall: [1.05] } }), says: ['배 먼저 가세요!', 'After your tummy!'] },
        out: { at: [600, 246], is: bearing(seated), size: 0.7, flies: true, does: unseen },
        posts: { at: [512, 520], is: gateposts },
      },
    },
    {
      text: ['"히히히, 간지러워!" 기사님이 막 웃어요.\n젤리가 날아가요! 접시로 받아 주세요.',
        '"Hee hee! That tickles!" laughs the knight.\nThere goes the jelly! Catch it on the plate.'],
      scene: near(['#6fc4f5', '#cdeefb', '#fff6e0'], '#9fc6e8'), sound: 'whee',
      who: {
        petals,
        knight: { at: [380, 484], ...sir, size: 1.25, does: shaking, tap: shaking, says: ['히히히, 간지러워!', 'Hee hee, that tickles!'] },
        me: { at: [380, 226], is: seated, size: 0.8, flies: true,
          does: together('dangle', { all: { turn: sway(-12, 12) } }), tap: 'surprise', says: ['내 젤리!', 'My jelly!'] },
        jelly: { at: [760, 210], is: bareJelly, size: 0.9, flies: true, does: { length: 1.6, jelly: { turn: sway(-24), lift: sway(-16) } },
          tap: wobbles(1), sound: 'boing' },
        plate: { at: [800, 456], is: dish, sways: 'quivers',
          drag: { to: [560, 20, 420, 384],
            then: { jelly: becomes(caught([0, 0, -250], 1), caught([-250], 0.2)) } } },
      },
      order: ['plate', 'knight'],
    },
    {
      text: ['이번엔 손을 꼭 잡고 빙그르르 돌아요.\n{name}를 톡! 어떻게 될까요?', 'This time they hold hands and turn.\nTap {name}. Round they go, and... oh!'],
      scene: near(['#ffc98f', '#ffe9c4', '#fff3ea'], '#dfb4c8'), music: songs.dusk,
      who: {
        petals,
        knight: { at: [620, 482], ...sir, size: 1.2, tap: 'hop', says: ['춤을 참 잘 추시네요!', 'How beautifully you dance!'],
          later: { says: ['어? 자리가 바뀌었네!', 'Well! We have changed places!'] } },
        me: { at: [400, 484], size: 1.1, drag: { sound: 'whee',
          then: { me: becomes(changesPlaces(200), across(200, 'cheer')), knight: becomes(changesPlaces(-183), across(-183, 'cheer')) } } },
      },
    },
    {
      text: ['아하, 다리는 이렇게 건너는 거였어요!\n거위도 톡, 침대도 톡! 빙그르르!', 'So that\'s how you cross a bridge!\nTap the geese, tap the bed, and round they go.'],
      scene: wholeBridge, sound: 'cheer',
      who: {
        petals,
        bed: yields(180, bed, 'koala', ['음냐, 어지러워.', 'Zzz... round and round...'], { at: [180, 352], size: 0.66, does: snores, tap: whirls }),
        first: yields(0, goose, 'sisel', ['꽥꽥!', 'Honk, honk!'], { at: [350, 352], size: 0.6, tap: whirls }),
        second: yields(0, goose, 'chick', ['꽥!', 'Honk!'], { at: [450, 352], size: 0.5, tap: whirls }),
        me: { at: [580, 352], size: 0.62, does: 'dance', tap: whirls, says: ['한 바퀴 더!', 'Once more!'] },
        knight: { at: [700, 352], ...sir, size: 0.7, does: 'dance', tap: whirls, says: ['신난다!', 'What fun!'] },
        cow: yields(0, beasts.cow, 'elephant', ['음매!', 'Moo!'], { at: [860, 352], size: 0.62, tap: whirls }),
      },
      order: ['first', 'bed', 'cow'],
    },
    {
      text: ['다 왔어요! 젤리를 임금님께 드려요.\n임금님 배가 꼬르륵꼬르륵!', 'Here at last! Give the king his jelly.\nHis royal tummy is rumbling!'],
      scene: terrace, sound: 'fanfare',
      who: {
        king: { at: [680, 484], size: 1.4, voice: 'panda', does: 'hungry', tap: 'surprise', says: ['배가 춤을 추네!', 'My tummy is dancing!'] },
        stand: { at: [420, 486], is: shadow(0, 0, 96) + pedestal },
        me: { at: [180, 486], is: dragon, size: 1.1, does: 'point', tap: 'cheer', says: ['맛있게 드세요!', 'Enjoy your jelly, Your Majesty!'] },
        jelly: { at: [420, 352], is: dish + jellyBody, sways: 'quivers', drag: { to: 'king', then: { king: becomes('eat', tickled) } } },
      },
      order: ['jelly', 'me'],
    },
    {
      text: ['집에 가는 길에 달팽이를 만났어요. 톡 눌러 보세요.\n"먼저 가세요." {name}는 기다리고, 또 기다렸어요.',
        'On the way home they meet a snail. Tap it!\n"After you!" says {name}. And waits. And waits.'],
      scene: evening, music: songs.dusk,
      who: {
        cow: yields(1360, beasts.cow, 'elephant', ['음매!', 'Moo!']),
        bed: yields(1180, bed, 'koala', ['음냐!', 'Zzz!'], { does: snores, tap: snores }),
        goose: yields(1010, goose, 'sisel', ['꽥!', 'Honk!']),
        knight: { at: [840, 484], ...sir, size: 1.2, tap: 'sleep', says: ['천천히 가세요!', 'Take your time!'] },
        me: { at: [600, 486], is: seated, size: 1.1, tap: 'sleep', says: ['먼저 가세요!', 'After you!'] },
        snail: { at: [330, 436], size: 1.1, flies: true, does: 'still', says: ['고, 마, 워, 요.', 'Thank... you...'], showsAll: { seconds: 1.4 },
          runs: { to: [270, 436], seconds: 4, moving: 'still', then: keeps('still') } },
      },
      order: ['me', 'snail'],
    },
  ],
})
