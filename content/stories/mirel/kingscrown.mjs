// The wind takes the king's crown. The child finds it full of eggs, and makes him a better one.
import {
  across, alive, arch, ball, bead, blob, block, both, box, bunting, bush, clipped, cloud, cream, daisy, disc, doorway, down, egg, flag,
  friend, glow, gold, greens, hill, lawn, lilyPad, looking, mix, mountain, oval, picture, place, plump, posy, puffs, recoloured, rod, rounded,
  rows, scattered, several, shade, shadow, shape, skies, sky, slab, solid, songs, spire, stroke, sun, sway, tree, walls, white,
} from '../../kit.mjs'
import { hedges, seasons } from '../../games/mirel/thinking/maze.garden.mjs'
import { jiggle, softly } from '../manuscript.acting.mjs'
import { becomes, hero, keeps, story, toggles } from '../manuscript.mjs'
import { afloat, atTheFoot, caped, cloak, comingRound, dressed, greatLeaf, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const goldCrown = solid(rounded(5, [-52, 0], [-64, -66], [-30, -38], [0, -76], [30, -38], [64, -66], [52, 0]), gold,
  box(-64, -17, 128, 17, 0, '#ffab2e')) + rows([[-62, -66], [0, -77], [62, -66]], (x, y) => bead(x, y, 8, '#fff0a0')) +
  bead(0, -32, 10, '#ff5d7e') + both(s => bead(s * 34, -9, 5, '#55b4f2'))
const garland = rod('M-70 -14Q0 12 70 -14', '#5cc24f', 14) + rows([[-64, -18, 20, '#ff9fc4'], [64, -18, 20, '#bfa8ff'], [-34, -10, 23, white],
  [34, -10, 23, white], [0, -10, 27, '#ff7d9c']], (x, y, r, colour) => daisy(x, y, r, colour))
const ermine = plump(puffs([[-34, -90, 13], [-18, -82, 14], [0, -79, 14], [18, -82, 14], [34, -90, 13]]), white, 2) +
  rows([-27, -9, 9, 27], x => oval(x, -78, 2, 4, '#7a5aa8'))
const lion = head => caped(friend('lion', { wears: { head, body: ermine } }), cloak('#e8435f'))
const onHead = drawing => place(drawing, 0, -218, { size: 0.85 })
const [king, bareKing, flowerKing] = [onHead(goldCrown), '', onHead(garland)].map(lion)

const tumbling = alive(place(goldCrown, 0, 40), { foot: [0, 0] })
const tumble = { length: 1.6, body: { turn: sway(-22), lift: sway(-12) } },
  somersault = { length: 1, body: { turn: [0, 360], lift: [0, 40, 0] } }
const gust = stroke('M-150 0Q-40 -34 50 -8T110 -50T66 -56M-110 40Q0 14 130 44', white, 8, 0.8)

const speckled = colour => solid(blob(112, -268, 8, { belt: -104 }), colour,
  rows([[-50, -170, 15], [44, -200, 11], [60, -110, 18], [-24, -90, 10]], (x, y, r) => disc(x, y, r, shade(colour, 0.25))))
// The kit's chick, with its yellows turned blue. Beak and feet are more orange, and stay.
const blueChick = recoloured(friend('chick'), colour => {
  const [red, green, blue] = Buffer.from(colour.slice(1), 'hex')
  return green > red * 0.8 && blue < green ? mix(`#${Buffer.from([blue, green, red]).toString('hex')}`, '#62b8fa', 0.5) : colour
})
const inEgg = colour => dressed(blueChick, 'shell', { whole: speckled(colour),
  broken: solid('M-96 -84L-64 -58L-34 -84L0 -58L34 -84L64 -58L96 -84Q96 8 0 8T-96 -84Z', colour) }, { on: 'all' })
const egging = (at, colour, says) => ({ at, is: inEgg(colour), size: 0.85, flies: true,
  does: { length: 1.2, all: { turn: [0, -5, 5, 0, 0] } },
  tap: toggles(...['cheer', 'wave', 'hop'].map(does => showing('shell', 'broken', does))), says })
const straw = w => several(16, i => rod(`M${(i / 15 - 0.5) * w - 30} ${i % 3 * 9}q30 ${i % 2 ? 20 : -22} 64 ${i % 4 * 5 - 8}`,
  i % 2 ? '#e9b96c' : '#d49a55', 10))
const bluebird = alive({
  tail: [solid(rounded(10, [30, -44], [96, -84], [92, -40]), '#3f95e0'), 36, -44],
  body: stroke('M-12 -10V0M14 -10V0', '#ff9a3c', 6) + solid(egg(0, -58, 54, 52), '#62b8fa', oval(-6, -20, 38, 26, cream)) +
    plump(rounded(3, [-19, -62], [3, -62], [-8, -46]), '#ffa826', 1.5),
  armR: [solid(egg(50, -42, 14, 24), '#3f95e0'), 46, -62], armL: [solid(egg(-52, -42, 12, 24), '#3f95e0'), -48, -62],
}, { face: { at: [-8, -74], size: 0.85, mouth: 0, style: 'lashes' } })

// ---- places -------------------------------------------------------------------------------------------------------------
const stone = '#ffe6d6', slate = '#7f8ff0'
const bricks = (count, area) => scattered(count, area, (x, y) => box(x - 15, y, 30, 13, 5, '#f5c9b8', { see: 0.7 }))
const battlements = (x, y, count, wide) => several(count, i => block(x + i * wide, y, wide * 0.62, wide * 0.8, 6, stone, 0))
const tower = (x, w, h, colour, lit) => place(box(-w / 2, -h, w, h, 8, across('#fff3ea', stone, '#f3c9bd')) +
  bricks(4, { x: 16 - w / 2, y: 90 - h, w: w - 32, h: h - 120, seed: h }) + place(flag('#ff6f7d'), 0, -h - w * 1.1) +
  place(spire(w * 1.25, w * 1.15, colour), 0, -h) + place(arch(26, 44, lit ? '#ffd95e' : '#8fb8f5', { line: white, width: 4 }), 0, 76 - h),
  x, 0)
const castle = lit => tower(-92, 72, 310, '#ff8fb5', lit) + tower(96, 72, 280, '#ff8fb5', lit) + tower(0, 104, 390, slate, lit) +
  battlements(-190, -186, 10, 40) + box(-200, -160, 400, 160, 0, down(stone, '#f8d3c4')) + bricks(9, { x: -170, y: -150, w: 340, h: 120 }) +
  both(s => tower(s * 214, 88, 220, slate, lit)) + doorway(96, 124)
const banner = (x, y, size, colour) => place(solid(rounded(5, [-34, 0], [34, 0], [34, 110], [0, 88], [-34, 110]), colour) +
  place(goldCrown, 0, 62, { size: 0.36 }) + rod('M-42 0H42', gold, 7), x, y, { size })

const gate = picture(1024, 1228, sky(1024, 1100, skies.day), sun(860, 200), cloud(170, 170, 1.3), cloud(880, 420, 1), cloud(120, 480, 0.8),
  hill(1024, 1228, 1010, greens.near, { swing: 4 }), place(castle(), 512, 1030, { size: 1.85 }),
  shape('M424 1030H600L760 1228H264Z', down('#e8435f', '#ff6f7d'), { line: gold, width: 6 }),
  both(s => bush(512 + s * 440, 1070, 1.9, { dots: '#ff9fc4' })), posy(70, 1210, 2.2))
const balcony = sky(1024, 614, skies.morning) + cloud(150, 330, 1.3) + cloud(900, 300, 1) + hill(1024, 614, 440, greens.haze, { swing: 20 }) +
  place(tower(0, 72, 200, '#ff8fb5'), 80, 640, { size: 1.2 }) + place(tower(0, 72, 150, slate), 950, 660, { size: 1.3 })
const parapet = battlements(-10, -46, 9, 122) + box(-20, 0, 1064, 70, 0, down(stone, '#f3c9bd'))
const rampart = sky(1024, 520) + comingRound(cloud(160, 90) + cloud(640, 170, 0.7) + mountain(400, 380, 1.1) + mountain(900, 380, 0.8), 1024) +
  hill(1024, 614, 370, greens.haze, { swing: 10, waves: 2 }) + place(tower(0, 100, 200, slate), 256, 420) +
  place(tower(0, 80, 150, '#ff8fb5'), 768, 420) + battlements(12, 366, 16, 64) + box(0, 400, 1024, 50, 0, stone) +
  box(0, 446, 1024, 56, 0, down('#e2b5a8', '#f3cdbd')) + box(0, 500, 1024, 114, 0, down(stone, '#f3c9bd')) +
  bricks(12, { x: 20, y: 516, w: 980, h: 76 }) + rows([128, 640], x => banner(x, 506, 0.9, slate))
const thick = 1.5, hedgerows = [
  [40, 620, 40, 60], [40, 60, 400, 60], [560, 60, 984, 60], [984, 60, 984, 620], [170, 330, 170, 180], [170, 180, 330, 180],
  [690, 180, 860, 180], [860, 180, 860, 330], [860, 330, 690, 330], [330, 330, 170, 330], [170, 520, 420, 520], [600, 520, 860, 520],
].map(ends => ends.map(at => at / thick)).map(([x1, y1, x2, y2]) => [[x1, y1], [x2, y2]])
const mazeFromAbove = box(0, 0, 1024, 614, 0, ball('#fdf0cc', '#f3d9a0')) + scattered(40, { y: 0, w: 1024, h: 614 }, (x, y) =>
  oval(x, y, 6, 3, '#e8c68a')) +
  place(hedges(hedgerows, seasons[0]), 0, 0, { size: thick }) +
  plump(egg(512, 230, 112, 84), stone, 12) + oval(512, 228, 92, 66, ball('#b9ecff', '#6cc4f5')) + lilyPad(466, 250) + lilyPad(560, 206, 0.8)
const jet = alive(both(s => rod(`M0 0Q${s * 8} -110 ${s * 52} -36`, '#e2f7ff', 11)) + rod('M0 0V-84', white, 13) + plump(egg(0, 0, 26, 12), stone))

const leaves = (count, area, size, colours) => scattered(count, area, (x, y, _, i) =>
  greatLeaf(x, y, size, i * 67, colours[i % colours.length]))
const treetop = box(0, 0, 1024, 614, 0, ball('#f4ffd9', '#9fdc8a')) + leaves(16, { y: -20, w: 1024, h: 70 }, 1.7, ['#8fd673', '#6cc45e']) +
  leaves(12, { y: 590, w: 1024, h: 60, seed: 4 }, 1.6, ['#6cc45e', '#54b256'])
const bough = rod('M-40 500Q300 478 560 496T1070 486', '#b9835a', 62) + stroke('M90 496h90M420 494h70M820 504h100', '#96643f', 4)
const nest = alive({
  eggs: [rows([[-38, -62, '#cdeeff'], [38, -62, '#cdeeff'], [0, -72, '#cdeeff']], (x, y, colour) =>
    place(speckled(colour), x * 0.8, y + 36, { size: 0.24 })), 0, -30],
  body: place(straw(300), 0, -44, { size: 0.3 }) + goldCrown,
}, { foot: [0, 0] })
const peeping = { ...jiggle, eggs: { lift: [0, 9, 0, 6, 0] } }
const crownOutline = rounded(14, [170, 480], [130, 150], [330, 270], [512, 90], [694, 270], [894, 150], [854, 480])
const crownFromWithin = solid(crownOutline, '#ffc845', stroke(crownOutline, '#ffe27a', 34), stroke(crownOutline, '#e89a24', 12),
  several(9, i => box(180 + i * 82, 60, 26, 430, 13, white, { see: 0.13 }))) +
  rows([[134, 150], [512, 92], [890, 150]], (x, y) => bead(x, y, 26, '#fff0a0')) +
  rows([[177, 236, 15, '#55b4f2'], [512, 164, 25, '#ff5d7e'], [847, 236, 15, '#55b4f2']], (x, y, r, colour) =>
    disc(x, y + 2, r + 9, '#e89a24') + disc(x, y, r + 7, '#fff0a0') + bead(x, y, r, colour))
const thicketGreens = ['#6cc45e', '#8fd673', '#54b256', '#7fce54'], hanging = (x, y, turn, i) => greatLeaf(x, y, 1.9, turn, thicketGreens[i % 4])
const thicket = clipped(0, 0, 1150, 638, 0, box(0, 0, 1030, 638, 0, '#4aa552') +
  several(7, row => several(10, i => hanging(i * 116 - row % 2 * 58, 520 - row * 104 + i * 37 % 30, 150 + (i * 5 + row * 3) % 7 * 10, i * 3 + row))) +
  several(10, row => hanging(row % 2 ? 1070 : 1010, 590 - row * 76, row % 2 ? 186 : 168, row * 3)))
const slidesAway = { length: 1.3, all: { shift: [0, -2200] } }, isAway = { length: 1, all: { shift: [-2200] } }

const throneRoom = walls(1024, 614, 420, '#e6dcff', { ground: '#f8dcc8' }) +
  rows([130, 894], x => place(arch(130, 270, down('#8fdcff', '#fff1d6'), { line: white, width: 12 }) + stroke('M0 0V-268M-64 -150H64', white, 6),
    x, 350)) +
  banner(300, 30, 1.4, '#ff8fb5') + banner(724, 30, 1.4, '#ff8fb5') +
  shape('M380 420H644L800 614H224Z', down('#d93a58', '#ff6f7d'), { line: gold, width: 6 }) +
  solid(blob(138, 70, 440, { x: 512, belt: 240, low: 0.95 }), gold) + solid(blob(114, 96, 420, { x: 512, belt: 250, low: 0.95 }), '#8f7be0')
const dusk = sky(1024, 480, skies.evening) + cloud(150, 110, 0.9, '#ffe3ec') + cloud(850, 190, 0.7, '#ffe3ec') +
  mountain(130, 400, 1, '#c9aef0') +
  mountain(900, 400, 1.2, '#c9aef0') + oval(512, 470, 420, 150, down(...greens.far)) + place(castle(true), 512, 340, { size: 0.58 }) +
  hill(1024, 614, 410, greens.near, { swing: 8 }) + tree(70, 450, 2.8) + tree(960, 456, 2.4, '#ffa9c6') + bunting([90, 240], [370, 230], 40) +
  bunting([654, 230], [950, 270], 40) + lawn(16, { y: 520, w: 1024, h: 84 })

const me = hero('rabbit'), royal = { voice: 'lion' }
// Quite still, and with a look up to her
const underABird = { length: 2, ...looking('wide', 'smile'), face: { lift: [6] }, head: { lift: [0, 2, 0] } }
const chick = (x, y, says) => ({ at: [x, y], is: blueChick, size: 0.4, does: 'hop', tap: 'cheer', says })

export default story({
  shelf: ['mirel', 3, 0],
  version: 4,
  title: ['임금님의\n새 왕관', 'A New Crown\nfor the King'],
  colour: '#55b4f2',
  cover: { page: 1, at: [512, 320], width: 560 },
  music: songs.stroll,
  cast: { me, king, wobin: friend('wobin'), bluebird, tumbling, gust, garland },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['높고 높은 성에 사자 임금님이 살아요.\n{name}는 임금님의 단짝 친구예요.', 'In a tall, tall castle lives a lion king.\n{name} is his best friend.'],
      scene: gate, background: ['pans', 5], sound: 'fanfare',
      who: {
        king: { ...atTheFoot([610, 484], 5), ...royal, tap: 'wave', says: ['내 왕관 멋지지?', 'Look at my shiny crown!'] },
        me: { ...atTheFoot([400, 486], 5), size: 0.85, tap: 'hop', says: ['임금님, 안녕하세요!', 'Good morning, Your Majesty!'] },
      },
    },
    {
      text: ['휘잉! 장난꾸러기 바람이 불어와요.\n왕관이 훌쩍 날아가 버렸어요!', 'Whoosh! Along comes a cheeky wind.\nAnd off flies the crown!'],
      scene: balcony, sound: softly('wind'),
      who: {
        gust: { at: [440, 130], flip: true, sways: 'floats' },
        king: { at: [670, 690], is: bareKing, size: 2.2, ...royal, does: 'sad', tap: 'surprise', says: ['아이고, 내 왕관!', 'Oh no, my crown!'] },
        parapet: { at: [0, 560], is: parapet },
        tumbling: { at: [220, 150], size: 1.6, flies: true, does: tumble, comes: { from: [670, 130], seconds: 1.6, moving: tumble },
          tap: somersault,
          sound: 'whee' },
      },
    },
    {
      text: ['왕관아, 거기 서!\n{name}가 성벽 위를 다다다 달려요.', 'Stop, crown, stop!\n{name} runs along the castle wall.'],
      scene: rampart, background: ['right', 5],
      who: {
        tumbling: { at: [190, 200], flies: true, does: tumble, tap: somersault, sound: 'whee' },
        me: { at: [480, 482], size: 0.85, does: 'walk', tap: 'hop', says: ['제가 잡을게요!', 'I\'ll catch it!'] },
        king: { at: [800, 482], is: bareKing, size: 0.95, ...royal, does: 'walk', tap: 'shake', says: ['헉헉, 같이 가자!', 'Wait for me!'] },
      },
    },
    {
      text: ['꼬불꼬불 정원에도 왕관은 없어요.\n{name}를 눌러 워빈에게 물어봐요.', 'No crown in the twisty garden.\nTap {name} to ask Wobin.'],
      scene: mazeFromAbove,
      who: {
        jet: { at: [512, 236], is: jet, flies: true, does: { length: 0.6, body: { tall: sway(1, 1.12) } }, tap: 'hop', sound: 'splash' },
        wobin: { at: [170, 476], size: 0.66, does: 'work', tap: 'point', says: ['저 큰 나무로 날아갔어!', 'It flew into the big tree!'] },
        me: { at: [850, 478], size: 0.55, does: 'wave', sound: 'steps', runs: { to: [300, 478], seconds: 2, meets: { wobin: 'point' } } },
      },
      order: ['jet', 'me'],
    },
    {
      text: ['영차, 영차, 나무에 올라왔어요.\n나뭇잎을 쓱 밀어 보세요!', 'Up, up, up the big tree!\nPush the leaves aside and see.'],
      scene: treetop + disc(600, 340, 260, glow('#fff6c4')),
      who: {
        nest: { at: [600, 474], is: nest, size: 2.5, flies: true, does: 'still', tap: peeping, says: ['삐악삐악!', 'Peep, peep!'] },
        leaves: { at: [0, -12], is: thicket, flies: true, does: 'still', sound: softly('twinkle', 0.9),
          drag: { to: [0, 0, 1024, 614], vanishes: false, sound: 'leaves', then: { leaves: becomes(slidesAway, isAway) } } },
        bough: { at: [0, 0], is: clipped(0, 0, 1024, 614, 0, bough) },
        bluebird: { at: [880, 474], size: 1.25, flies: true, does: 'wave', tap: 'hop', says: ['쉿, 우리 아기들이야!', 'Shh! These are my eggs.'] },
        me: { at: [220, 470], size: 1.15, tap: 'surprise', says: ['왕관이 둥지가 됐네!', 'The crown is a nest!'] },
      },
    },
    {
      text: ['왕관 속에 알이 하나, 둘, 셋!\n톡톡 두드리면 누가 나올까요?', 'One, two, three eggs in the crown!\nTap, tap! Who comes out?'],
      scene: treetop + crownFromWithin, music: songs.letters,
      who: {
        king: { at: [956, 676], is: bareKing, size: 1.55, ...royal, tap: 'wave', says: ['그 왕관은 너희 집 하렴!', 'Keep it, little ones!'] },
        blue: egging([300, 440], '#cdeeff', ['삐악!', 'Peep!']),
        pink: egging([724, 440], '#cdeeff', ['삐악삐악!', 'Peep, peep!']),
        yellow: egging([512, 432], '#cdeeff', ['안녕, 삐악!', 'Hello! Peep!']),
        rim: { at: [512, 440], is: solid(slab(-356, 14, 356, 190, 26), gold) + straw(640) + both(s => bead(s * 310, 100, 24, '#55b4f2')) },
      },
      order: ['blue', 'yellow', 'pink', 'king'],
    },
    {
      text: ['임금님은 왕관을 아기 새들에게 주었어요.\n{name}가 만든 꽃 왕관을 씌워 드리세요!',
        'The king lets the chicks keep his crown.\n{name} has made a new one. Put it on the king!'],
      scene: throneRoom, music: songs.letters,
      who: {
        king: { at: [512, 484], is: dressed(bareKing, 'flowers', { none: '', worn: onHead(garland) }), size: 1.3, ...royal,
          tap: 'wave', says: ['나 주는 거니? 고맙다!', 'Is it for me? Thank you!'] },
        me: { at: [880, 486], does: 'point', tap: 'cheer', says: ['제가 만들었어요!', 'I made it myself!'] },
        cushion: { at: [170, 480], is: shadow(0, 0, 110) + solid(blob(112, -56, 0, { up: 0.8 }), '#8f7be0') +
          both(s => bead(s * 110, -14, 10, gold)) },
        garland: { at: [170, 424], size: 1.2, sways: 'quivers',
          drag: { to: 'king', then: { king: becomes(showing('flowers', 'worn', 'cheer'), showing('flowers', 'worn', 'dance')) } } },
      },
      order: ['garland', 'me'],
    },
    {
      text: ['{name}가 만든 왕관이 제일 예뻐요. 덩실덩실!\n그런데 파랑새는 왜 왕관만 볼까요? 톡!',
        '{name} made the best crown of all. Let\'s dance!\nWhy does the bluebird keep looking at it? Tap her!'],
      scene: dusk, zoom: [1.08, 4, 6], sound: ['fanfare', 'cheer'],
      who: {
        king: { at: [290, 466], is: flowerKing, size: 0.8, ...royal, does: 'dance', tap: 'hop', says: ['또 내 왕관이니?', 'My crown again?'] },
        me: { at: [730, 468], size: 0.7, does: 'dance', tap: 'cheer', says: ['임금님, 멋져요!', 'You look great, Your Majesty!'] },
        first: chick(440, 456, ['삐악!', 'Peep!']), second: chick(600, 460, ['삐악삐악!', 'Peep, peep!']), third: chick(520, 476, ['삐악!', 'Peep!']),
        bluebird: { at: [800, 190], size: 0.6, flies: true, does: afloat('stand'), says: ['와, 폭신한 둥지다!', 'Ooh, what a soft nest!'],
          runs: { to: [290, 270], seconds: 2, moving: 'wave', then: keeps('sleep'), meets: { king: becomes('surprise', underABird) } } },
      },
      order: ['third', 'me', 'bluebird'],
    },
  ],
})
