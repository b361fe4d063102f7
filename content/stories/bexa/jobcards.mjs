// The wind has mixed up the job cards. So the sweeper cuts hair, the mixer does the washing, and the roller carries eggs.
import {
  alive, beasts, bead, both, box, bunting, cloud, disc, down, egg, fence, friend, hill, house, icon, lighter, mirror, oval, picture, place, plump,
  posed, puffs, rod, rounded, rows, scattered, several, shadow, shop, sky, slab, solid, songs, street, stroke, sun, together, townHouse, tree,
  tulip, vehicle, walls, white, withPart,
} from '../../kit.mjs'
import { changing, jiggle, popsUp, staysAs, unseen } from '../manuscript.acting.mjs'
import { andThen, becomes, hero, holds, justOnce, keeps, story } from '../manuscript.mjs'
import { dressed, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const raspberry = '#e5559a', wood = '#e8b57e', dough = '#ffe2ae', wool = '#fffaf2'
const anEgg = solid('M0 -62C28 -62 40 -28 40 -14C40 12 20 22 0 22S-40 12 -40 -14C-40 -28 -28 -62 0 -62Z', '#fff1dc', disc(-13, -30, 5, '#f2c9a0'),
  disc(14, -8, 6, '#f2c9a0'), disc(6, -44, 4, '#f2c9a0'))
const fried = plump('M-92 -6C-110 -30 -60 -40 -30 -30C0 -48 60 -42 90 -22C120 0 80 20 40 14C0 26 -80 24 -92 -6Z', white, 5) +
  solid(egg(4, -18, 34, 20), '#ffc233')
const pictures = { eggs: place(anEgg, 0, 16, { size: 0.9 }), washing: icon('socks', 0, 0, 74), haircut: icon('scissors', 0, 0, 70) }
const card = picture => solid(slab(-56, -66, 56, 66, 14), white, box(-46, -56, 92, 112, 9, '#ffe9f2')) + picture + bead(0, -60, 7, raspberry)
const bearing = (name, picture) => dressed(vehicle(name), 'card', place(card(pictures[picture]), -66, -176, { size: 0.62, turn: -6 }),
  { on: 'body' })
const portrait = (name, x) => place(solid(slab(-110, -84, 110, 84, 20), '#cfe6ff') + place(posed(vehicle(name)), 4, 76, { size: 0.72 }), x, 150)
const hooks = [212, 512, 812], boardOf = hooks.map((x, i) => portrait(['mava', 'vrinn', 'pumbo'][i], x) +
  rod(`M${x} 250v16`, '#7d769c', 8)).join('')
const board = both(s => rod(`M${512 + s * 400} 400V480`, wood, 26)) +
  solid(slab(70, 44, 954, 414, 30), wood, box(88, 62, 848, 334, 18, '#fff3df')) + boardOf
const stationCap = place(plump('M-46 0Q-52 -46 0 -48Q52 -46 46 0Z', raspberry) + solid(slab(-50, -14, 50, 6, 8), '#463a8c') +
  plump('M-40 4Q0 -8 40 4Q0 24 -40 4Z', '#33223f') + disc(0, -28, 9, '#ffcb3d'), 0, -228)
const me = dressed(hero('hippo'), 'cap', stationCap, { on: 'head' })

const curls = solid(puffs([[-70, -92, 52], [-40, -146, 54], [20, -160, 56], [76, -136, 52], [104, -88, 50], [70, -48, 46], [0, -44, 50],
  [-46, -56, 44], [16, -100, 70]]), wool, scattered(16, { x: -90, y: -180, w: 200, h: 140 }, (x, y) =>
    stroke(`M${x} ${y}q8 -8 14 0t-4 12`, '#ecdccb', 4)))
const shorn = withPart(beasts.sheep, 'curls', { at: [10, -60], on: 'body', shows: { none: '', puffed: curls }, under: 'head' })
const puffed = does => together(showing('curls', 'puffed', does), { curls: { size: [[0, 0.3], [0.25, 1.12], [0.4, 1]] } })
const ball3 = does => showing('curls', 'puffed', does)

const sock = (x, y, colour, turn = 0) => place(solid('M-20 -70H20V-14Q62 -12 62 12Q60 26 40 26H-6Q-24 22 -22 0Z', colour,
  box(-30, -76, 60, 18, 0, lighter(colour, 0.5)), box(-30, -44, 60, 10, 0, lighter(colour, 0.5))), x, y, { turn })
const paints = ['#ff7d8e', '#ffb347', '#ffd23e', '#7fd45e', '#5fc4b0', '#5cb8f0', '#8f8ff0', '#c98ff0', '#ff8fd0']
const rainbowSock = solid('M-72 -290H62V-120Q196 -112 204 -44Q206 0 150 0H-14Q-76 -4 -72 -70Z', paints[5],
  paints.map((colour, i) => box(-90, i * 34 - 296, 320, 35, 0, colour))) + solid(slab(-82, -316, 72, -264, 18), '#fff3df')
const bigSock = alive(rainbowSock, { face: { at: [-6, -176], size: 1.2 }, foot: [0, 0] })
const basket = solid(rounded(16, [-110, -84], [110, -84], [84, 0], [-84, 0]), '#e0a35c',
  several(4, i => stroke(`M-110 ${i * 20 - 70}q14 8 28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0`, '#b97f42', 4)))
const broom = alive(rod('M0 -90V-250', '#a8744f', 14) + solid(rounded(12, [-40, -110], [40, -110], [70, 0], [-70, 0]), '#ffc94a',
  several(6, i => stroke(`M${i * 12 - 30} -80L${i * 20 - 50} 0`, '#e09a2c', 4)), box(-60, -96, 120, 16, 0, raspberry)),
  { face: { at: [0, -56], size: 0.8 } })
const lump = alive({ body: { lump: solid('M-150 0C-190 -90 -120 -190 0 -190S190 -90 150 0Q0 16 -150 0Z', dough,
  scattered(14, { x: -110, y: -160, w: 220, h: 130 }, (x, y) => disc(x, y, 6, white))), flat: solid(egg(0, -26, 280, 44), '#ffcf7a') } },
  { face: { at: [0, -92], size: 1.5 } })

// ---- places -------------------------------------------------------------------------------------------------------------
const april = ['#6fcff5', '#c9f0fb', '#fff4dd'], fresh = ['#d3f09a', '#9fdc78']
const blown = (x, y, size) => place(tree(0, 0, size, '#8fd673'), x, y, { turn: 7 })
const washingLine = (x0, x1, y) => stroke(`M${x0} ${y}Q${(x0 + x1) / 2} ${y + 40} ${x1} ${y}`, white, 4) + several(5, i => {
  const x = x0 + (i + 0.5) * (x1 - x0) / 5
  return place((i % 2 ? solid('M-34 0H34L56 26L40 44L28 34V92H-28V34L-40 44L-56 26Z', paints[i * 2 % 9]) : solid(slab(-40, 0, 40, 84, 8),
    paints[(i * 2 + 1) % 9])) + both(s => rod(`M${s * 26} -9V10`, wood, 8)), x, y + [7, 17, 20, 17, 7][i], { turn: 4 - i * 2 })
})
const yard = sky(1024, 400, april) + cloud(120, 60, 0.8) + hill(1024, 614, 360, fresh, { swing: 14 }) + blown(30, 430, 2.4) +
  blown(1000, 430, 2.6) + box(0, 440, 1024, 180, 0, down('#e6dcef', '#cbbfe0')) + board
const crossing = sky(1024, 300, april) + cloud(220, 70, 0.9) + cloud(760, 60, 0.7) + townHouse(120, 270, 1, { colour: '#ffd0b8' }) +
  house(330, 270, 1, { tiles: '#5cb8f0' }) + townHouse(540, 270, 1.1, { colour: '#d6e8ff', tiles: '#8f8ff0' }) + house(760, 270, 1.1, { tiles: raspberry }) + blown(920, 270, 1.6) +
  box(0, 264, 1024, 360, 0, down('#f3e6d8', '#e3d0c4')) + rows([336, 470], y => box(0, y - 50, 1024, 88, 0, '#a9add0') +
    stroke(several(10, i => `M${i * 110} ${y - 8}h50`), white, 5))
const salon = walls(1024, 614, 430, '#ffd9e8', { ground: '#f6cfa6' }) + mirror(250, 200, { size: 1.7, colour: raspberry }) +
  mirror(760, 200, { size: 1.7, colour: '#5fc4b0' }) + solid(slab(936, 150, 964, 278, 8), white,
    several(6, i => stroke(`M930 ${i * 24 + 156}L970 ${i * 24 + 136}`, i % 2 ? '#f2503f' : '#5c8ff0', 9))) +
  rows([146, 282], y => solid(slab(930, y - 9, 970, y + 9, 9), '#ffcb3d')) +
  scattered(30, { x: 60, y: 460, w: 900, h: 60 }, (x, y) => solid(puffs([[x, y, 9], [x + 10, y + 3, 7]]), wool))
const laundry = sky(1024, 420, april) + cloud(500, 60, 0.9) + hill(1024, 614, 350, fresh, { swing: 16 }) +
  both(s => rod(`M${512 + s * 470} 90V420`, wood, 16)) + washingLine(42, 982, 110) + fence(-10, 400, 48, 1, white) +
  hill(1024, 614, 410, ['#bdea86', '#86cf66'], { swing: 5 }) +
  scattered(18, { y: 470, w: 1024, h: 120 }, (x, y, near) => disc(x, y, 8 + near * 7, white, { see: 0.6 })) + tulip(60, 600, 1.6) +
  tulip(960, 596, 1.6, '#ffd23e')
const lane = sky(1024, 380, april) + cloud(300, 80, 0.8) + townHouse(90, 356, 1.2, { colour: '#ffd9e8', tiles: '#8f8ff0' }) +
  house(290, 360, 1.2, { tiles: '#5fc4b0' }) + townHouse(760, 356, 1.3, { colour: '#fff0c4' }) + blown(470, 360, 2) + blown(620, 360, 1.6) +
  house(900, 360, 1.1, { tiles: raspberry }) + street(1024, 614, 360, { pavement: 50 })
const longLane = picture(3072, 614, ...[0, 1, 2].map(i => place(lane, i * 1024, 0)))
const bakery = sky(1024, 400, ['#ffc98f', '#ffe9c4', '#fff6e6']) + townHouse(90, 356, 1.3, { colour: '#ffd9a8' }) +
  place(shop(0, 0, 2, { colour: raspberry, sells: 'bread' }), 790, 400) + blown(380, 370, 2.2) + street(1024, 614, 390, { pavement: 60 })
const market = sky(1024, 400, ['#ff9f9f', '#ffd0a8', '#fff0d0']) + sun(512, 320, 60) +
  townHouse(80, 390, 1.4, { colour: '#e6b8e0', tiles: '#8f6fc8' }) + townHouse(940, 390, 1.5, { colour: '#ffc4b0', tiles: '#c8568f' }) +
  bunting([60, 120], [500, 100], 40, 1.2) + bunting([520, 100], [980, 110], 40, 1.2) + box(0, 380, 1024, 240, 0, down('#f7d9c4', '#e3b9b0')) +
  scattered(24, { y: 400, w: 1024, h: 190 }, (x, y) => oval(x, y, 26, 8, '#e0b3a4'))
const pancake = solid(egg(0, -10, 330, 40), '#ffcf7a', oval(0, -14, 290, 26, '#ffe2a0'))
const topped = rows([[-210, -24], [-120, -40], [-20, -22], [80, -42], [190, -26]], (x, y) => icon('strawberry', x, y - 8, 66))
/** The sock lies across Pumbo's roof, and its foot hangs down. */
const tablecloth = solid('M-204 -214H210V-172H-128V-100Q-130 -62 -168 -62T-204 -100Z', paints[5],
  paints.map((colour, i) => box(i * 46 - 208, -230, 47, 180, 0, colour))) + solid(slab(200, -220, 234, -166, 12), '#fff3df')
const laden = dressed(vehicle('pumbo'), 'pancake', { plain: tablecloth + place(pancake, 0, -216, { size: 0.8 }),
  topped: tablecloth + place(pancake + topped, 0, -216, { size: 0.8 }) }, { on: 'body' })

const sweeps = together('work', { all: { turn: [0, -3, 3, 0] } })
const customer = (x, is, says, more) => ({ at: [x, 484], is, tap: 'hop', says, ...more })

export default story({
  shelf: ['bexa', 0, 2],
  title: ['바꿔 바꿔!', 'The Mixed-Up\nMorning'],
  version: 4,
  colour: raspberry,
  cover: { page: 2, at: [405, 307], width: 660 },
  music: songs.town,
  cast: { me, mava: vehicle('mava'), vrinn: vehicle('vrinn'), pumbo: vehicle('pumbo'), cat: friend('cat'), lump, bigSock },
  roles: { me: ['나', 'Me'], pumbo: ['품보', 'Pumbo'], mava: ['마바', 'Mava'], vrinn: ['브린', 'Vrinn'] },
  pages: [
    {
      text: ['휘잉! 바람이 할 일 카드를 마구 섞었어요.\n{name}와 함께 마지막 카드를 걸어 주세요.',
        'Whoosh! The wind has mixed up the job cards.\nHelp {name} to hang up the last one!'],
      scene: yard + place(card(pictures.haircut), hooks[0], 326) + place(card(pictures.washing), hooks[1], 326), sound: 'whoosh',
      who: {
        hung: { at: [hooks[2], 326], is: card(pictures.eggs), flies: true, does: unseen },
        me: { at: [340, 490], size: 0.8, does: 'surprise', tap: 'shake', says: ['뭐가 뭐였더라?', 'Which was which?'] },
        card: { at: [600, 430], is: card(pictures.eggs), sways: 'quivers',
          drag: { to: [700, 150, 230, 330], sound: 'click', then: { hung: becomes(popsUp('still'), 'still') } } },
      },
      order: ['card', 'me'],
    },
    {
      text: ['청소차 마바는 이발소, 레미콘 브린은 빨래, 롤러 품보는 달걀!\n어? 모두 톡 눌러서 보내 주세요. 부릉!',
        'Mava the sweeper cuts hair, Vrinn the mixer washes,\nPumbo the roller has the eggs! Tap, and off they go.'],
      scene: crossing,
      who: {
        mava: { at: [170, 350], size: 0.8, is: bearing('mava', 'haircut'), does: 'surprise', says: ['이발소? 좋아!', 'Haircuts? All right!'],
          runs: { to: [1200, 350], seconds: 2, moving: 'drive' } },
        vrinn: { at: [645, 350], size: 0.8, is: bearing('vrinn', 'washing'), does: 'surprise', says: ['빨래? 그래!', 'Washing? Why not!'],
          runs: { to: [1200, 350], seconds: 2, moving: 'drive' } },
        pumbo: { at: [405, 486], size: 0.95, is: bearing('pumbo', 'eggs'), does: 'cheer', says: ['달걀? 조심조심!', 'Eggs? Oh, careful!'],
          runs: { to: [1250, 486], seconds: 3, moving: 'drive' } },
      },
      order: ['mava', 'vrinn', 'pumbo'],
    },
    {
      text: ['마바가 양털을 쓱싹쓱싹 빗겨요.\n양을 톡 눌러 보세요. 쓱싹쓱싹, 복슬복슬!', 'Mava brushes and brushes. Swish, swish!\nTap a sheep. Puff!'],
      scene: salon,
      who: {
        mava: { at: [500, 480], size: 1.1, does: sweeps, tap: 'cheer', says: ['쓱싹쓱싹, 멋지다!', 'Swish, swish! Lovely!'] },
        first: { at: [230, 486], is: shorn, size: 0.95, does: 'stand', tap: becomes(puffed('cheer'), ball3('dance')), voice: 'koala',
          says: ['메에! 동글동글해!', 'Baa! I\'m a ball!'] },
        second: { at: [820, 486], is: shorn, size: 1.05, does: 'stand', tap: becomes(puffed('cheer'), ball3('dance')), voice: 'sisel',
          says: ['메에! 구름이 됐어!', 'Baa! I\'m a cloud!'] },
      },
      order: ['first', 'second', 'mava'],
    },
    {
      text: ['브린은 통을 돌려 빨래를 해요. 빙글빙글!\n양말을 브린 통에 쏙 넣어 주세요.', 'Vrinn washes in her drum. Round and round!\nGive her all the socks.'],
      scene: laundry,
      who: {
        vrinn: { at: [330, 480], size: 1.3, does: 'work', says: ['어? 양말이 하나가 됐네!', 'Oh! Now they are all one sock!'] },
        bigSock: { at: [750, 478], size: 0.78, flies: true, does: unseen, voice: 'wobin' },
        socks: { at: [720, 430], is: sock(-60, 0, paints[0], -14) + sock(0, 14, paints[5]) + sock(60, 0, paints[3], 12), sways: 'quivers',
          drag: { to: 'vrinn', sound: 'bubbles', then: { vrinn: becomes('cheer', 'dance'), bigSock: becomes(popsUp('hop'), 'dance') } } },
      },
    },
    {
      text: ['품보가 달걀을 싣고 가요. 조심… 조심…\n앗, 데굴데굴! 달걀을 바구니에 담아 주세요.',
        'Pumbo carries the eggs. Careful... careful...\nOh no, off they roll! Put them in the basket.'],
      scene: lane,
      who: {
        pumbo: { at: [210, 440], size: 1.05, does: 'sad', tap: 'shake', says: ['살살, 살살!', 'Gently, gently!'] },
        cushion: { at: [760, 484], is: shadow(0, 0, 110) + basket },
        third: { at: [704, 402], is: anEgg, flies: true, does: unseen, sound: 'pop' }, fourth: { at: [776, 386], is: anEgg, flies: true, does: unseen, sound: 'pop' },
        basket: { at: [760, 484], is: place(anEgg, -40, -78) + place(anEgg, 34, -82) + basket, flies: true, does: 'still', sound: 'boing' },
        blue: { at: [430, 462], is: place(anEgg, 0, -20, { turn: 64 }), sways: 'quivers', drag: { to: 'basket', then: { basket: holds(jiggle), third: holds(popsUp('still')) } } },
        pink: { at: [560, 470], is: place(anEgg, 0, -20, { turn: -70 }), sways: 'quivers', drag: { to: 'basket', then: { basket: holds(jiggle), fourth: holds(popsUp('still')) } } },
      },
      order: ['blue', 'pink'],
    },
    {
      text: ['어, 길에 달걀이 하나 남았어요.\n품보를 톡! 꾸욱… 앗!', 'One egg is still on the road.\nTap Pumbo. Squish... oh!'],
      scene: lane,
      who: {
        egg: { at: [450, 462], is: changing({ whole: anEgg, fried }), size: 1.1, does: 'still', tap: jiggle, sound: 'bump' },
        me: { at: [924, 404], does: 'wave', tap: 'cheer', says: ['아침엔 달걀이 최고야!', 'I love eggs for breakfast!'] },
        pumbo: { at: [190, 466], size: 1.1, does: 'stand', says: ['조심조심.', 'Careful, careful.'],
          runs: { to: [670, 466], seconds: 2.4, moving: 'drive', then: keeps('sad'),
            meets: { egg: keeps(staysAs('fried')), me: keeps('cheer') } } },
      },
    },
    {
      text: ['빵집 고양이는 반죽이 안 펴져서 끙끙!\n누가 납작하게 해 줄까요? 품보를 톡!', 'The baker can\'t get her dough flat. Puff, puff!\nWho is good at that? Tap Pumbo!'],
      scene: bakery,
      who: {
        lump: { at: [540, 466], flies: true, does: 'stand', sound: 'boing' },
        cat: { at: [940, 438], size: 0.9, does: 'work', tap: 'call', says: ['납작하게, 더 납작하게!', 'Flatter! Flatter!'] },
        pumbo: { at: [170, 470], size: 1.1, does: 'point', says: ['그건 내가 잘해!', 'That\'s what I do best!'],
          runs: { to: [715, 470], seconds: 2, moving: 'drive', then: andThen('hop', 'cheer'),
            meets: { lump: keeps(together(staysAs('flat'), { face: { lift: [-60], tall: [0.4], wide: [1.5] } })),
              cat: andThen('hop', 'cheer') } } },
      },
      order: ['pumbo'],
    },
    {
      text: ['양은 방석, 왕양말은 식탁보! 이제 다 됐어요.\n세상에서 제일 큰 팬케이크에 딸기를 올려 주세요.',
        'A sheep to sit on, a sock for a tablecloth,\nand the largest pancake ever! Strawberries on top!'],
      scene: market, music: songs.stroll, sound: 'fanfare',
      who: {
        pumbo: { at: [480, 486], size: 1.25, is: laden, does: 'dance', says: ['이번엔 안 떨어뜨렸어!', 'And I didn\'t drop it!'] },
        cushion: { at: [140, 490], is: shorn, size: 0.9, does: ball3('stand'), tap: ball3('hop'), voice: 'koala', says: ['메에! 앉아, 앉아!', 'Baa! Have a seat!'] },
        cat: { at: [146, 372], is: friend('cat', { sits: true }), flies: true, does: 'cheer', tap: 'eat', says: ['냠냠!', 'Yum, yum!'] },
        me: { at: [880, 488], does: 'wave', tap: 'cheer', says: ['품보 최고!', 'Well done, Pumbo!'] },
        berries: { at: [730, 450], is: several(3, i => icon('strawberry', i * 40 - 40, i % 2 * -30, 66)), sways: 'quivers',
          drag: { to: [190, 100, 660, 240], then: { pumbo: becomes(showing('pancake', 'topped', 'cheer'),
            showing('pancake', 'topped', 'dance')) } } },
      },
      order: ['berries', 'cat'],
    },
    {
      text: ['다음 날은 모두 제자리로 갔어요.\n그런데 마바 뒤에 누가 서 있지? 마바를 톡!', 'Next day everybody has the right job again.\nBut who is waiting for Mava? Tap her!'],
      scene: longLane,
      who: {
        broom: customer(-556, broom, ['나도 복슬복슬 해 줘!', 'Puff me up, too!'], { voice: 'wobin' }),
        lion: customer(-400, friend('lion'), ['내 갈기도 복슬복슬!', 'My mane, please!']),
        second: customer(-235, beasts.sheep, ['메에메에!', 'Baa, baa!'], { voice: 'koala', flip: true }),
        first: customer(-40, beasts.sheep, ['오늘도 복슬복슬 해 줘!', 'Puff me up again!'], { voice: 'sisel', flip: true }),
        mava: { at: [830, 476], size: 1.1, inFront: true, does: sweeps, tap: justOnce('surprise'),
          says: ['우아, 줄이 길다!', 'Oh my, what a long queue!'], shifts: { by: [640, 0], seconds: 1.8 } },
      },
      order: ['mava'],
    },
  ],
})
