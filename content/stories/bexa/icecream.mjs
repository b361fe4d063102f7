// A hole in the coast road stops the ice cream van. The digger has dug it, and would like to dig another: nobody needs one, until
// somebody has to scoop the biggest ice cream.
import {
  alive, both, box, cloud, disc, down, egg, friend, glow, hill, holding, icon, lighter, lighthouse, looking, move, oval, palm, place, plump,
  puffs, rock, rod, rounded, rows, sailboat, several, shade, shadow, shape, shelf, skies, sky, slab, solid, songs, spares, stroke,
  together, tuft, vehicle, walls, window, within,
} from '../../kit.mjs'
import { changing, jiggle, popsUp, softly, staysAs, swinging, turnsInto, unseen } from '../manuscript.acting.mjs'
import { andThen, answer, becomes, ends, hero, holds, justOnce, keeps, story } from '../manuscript.mjs'
import { dressed, showing, sunshine } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const [berry, mint, mango] = ['#ff9fc4', '#8fe3c0', '#ffd166'], earth = '#e0a370'
const scoop = (colour, y = 0) => place(solid(puffs([[0, -46, 52], [-40, -12, 20], [-13, -8, 19], [14, -8, 19], [40, -12, 20]]), colour,
  stroke('M-22 -70l9 -5M8 -78l9 5M24 -50l8 -6M-8 -48l8 5M-32 -38l7 6', '#ffffff', 5)), 0, y)
const wafer = solid(rounded(10, [-50, -120], [50, -120], [0, 6]), '#f0b870',
  several(5, i => stroke(`M${i * 28 - 110} -130l120 140M${110 - i * 28} -130l-120 140`, '#d9964a', 3)))
const cone = (...colours) => wafer + colours.map((colour, i) => scoop(colour, -108 - i * 68)).join('')
const little = (...colours) => place(cone(...colours), 0, 14, { size: 0.45 })
const drips = rows([[-48, 10], [50, 0], [56, 44]], (x, y) => plump(`M${x} ${y - 20}q22 32 0 34q-22 -2 0 -34Z`, berry))
const biggest = cone(mint, mango) + place(scoop(berry), 0, -250, { size: 1.55 }) + icon('cherries', 4, -410, 70)
// Tufo digs the pink scoop up, and throws it onto the ice cream.
const inShovel = [-121, -108], inTheAir = [-86, -168]
const scooping = dressed(dressed(vehicle('tufo'), 'carried', { none: '', pink: place(scoop(berry), ...inShovel, { turn: 60 }) },
  { at: inShovel, on: 'shovel', under: 'shovel' }), 'thrown', { none: '', pink: place(scoop(berry), ...inTheAir) }, { at: inTheAir, on: 'root' })
const serves = together('work', { length: 2,
  boom: { turn: [[0, 0], [0.35, -18], [0.8, 12], [1.2, -8, 'quickening'], [1.45, 30], [2, 0]] },
  shovel: { turn: [[0, 0], [0.35, 40], [0.8, -72], [1.2, -52, 'quickening'], [1.45, -90], [2, 0]] },
  carried: { look: [[0, 'none'], [0.4, 'pink'], [1.45, 'none']], size: [[0.4, 0.2], [0.8, 1.05], [2, 1.05]] },
  thrown: { look: [[0, 'none'], [1.45, 'pink']], size: [[1.45, 1.05], [2, 1.41]], shift: [[1.45, 0, 'even'], [2, -160]],
    lift: [[1.45, 0, 'slowing'], [1.8, 120, 'quickening'], [2, 61]] } })
const melting = alive(cone(berry) + plump('M-48 -124q-8 60 6 60t10 -50ZM26 -120q0 40 12 40t10 -44Z', berry),
  { face: { at: [0, -156], size: 0.8 } })

const blazes = move(2, { rays: { size: [1, 1.18, 1] } }, looking('open', 'smile'))
const stones = [[-70, 0, '#b9b6cf'], [0, 4, '#c9b8d8'], [70, 0, '#aeb8d6'], [-36, -44, '#c9cdf7'], [38, -42, '#b9b6cf'], [0, -84, '#d6c8e0']]
const boulder = (x, y, colour) => solid(egg(x, y - 28, 42, 32), colour)
const heap = rows(stones, boulder)
const filling = within('M-154 -12L-94 138H96L154 -12Z', rows([
  [-50, 132], [40, 134], [-95, 84], [-5, 88], [88, 86], [-120, 40], [-42, 42], [40, 40], [120, 42]],
  (x, y, i) => boulder(x, y, stones[i % 6][2])))
const bumps = filling + rows([[-90, 10], [0, 2], [86, 12], [-46, -34], [42, -36], [0, -78]], (x, y, i) => boulder(x, y, stones[i][2]))
const patch = filling + box(-160, -16, 320, 38, 0, '#7d81ad') + stroke('M-130 6h60M-30 6h60M70 6h60', '#ffffff', 5)
const phone = alive(rod('M0 0V-130', '#7d769c', 14) + solid(slab(-58, -250, 58, -120, 22), '#ff8433') + disc(0, -186, 42, '#fff6ea') +
  icon('telephone-receiver', 0, -186, 62))
const crab = alive(icon('crab', 0, -40, 100))
const parasol = (x, y, colour) => place(shadow(0, 0, 110) + rod('M0 0V-230', '#ffffff', 9) +
  solid('M-160 -200Q0 -360 160 -200Q0 -226 -160 -200Z', colour,
    shape('M0 -284L-60 -200H60Z', '#fff6ea')), x, y, { turn: -6 })

// ---- places -------------------------------------------------------------------------------------------------------------
const hot = ['#4fc3ff', '#b5ecff', '#fff6d0']
const water = (y, colours = ['#4fb8f0', '#9fe8ee']) => box(0, y, 1024, 614 - y, 0, down(...colours)) +
  several(16, i => stroke(`M${i * 263 % 1000} ${y + 20 + i * 37 % 150}q12 -8 24 0t24 0`, '#ffffff', 3, 0.6))
const tubs = rows([[430, mint], [850, berry]], (x, colour) => place(scoop(colour, -56) + solid(rounded(12, [-74, -66], [74, -66], [62, 0], [-62, 0]),
  '#fff6ea', box(-80, -44, 160, 18, 0, colour)), x, 440))
const parlour = walls(1024, 614, 470, '#ffdfe8') + window(200, 150, { curtain: mint }) +
  shelf(850, 170, { w: 240, on: rows([[-76, 'strawberry'], [0, 'glass-of-milk'], [76, 'cherries']], (x, name) => icon(name, x, -36, 72)) })
const worktop = solid(slab(330, 450, 1060, 640, 10), '#9fdcc8', several(8, i => box(360 + i * 90, 450, 44, 200, 0, '#ffffff', { see: 0.5 }))) +
  solid(slab(310, 430, 1060, 466, 16), '#fff6ea')

const bends = 'M-30 190Q200 150 400 200T330 330Q200 400 460 440H760'
const coast = sky(1024, 200, hot) + water(130) + sailboat(880, 250, 0.6) + shape('M300 614V380Q700 300 1024 400V614Z', down('#ffeec2', '#fbdc9c')) +
  solid('M-20 120Q300 60 520 150Q660 210 600 300Q560 380 620 470Q660 560 560 640H-20Z', '#a2df66') + stroke(bends, '#fdeed2', 62) +
  stroke(bends, '#a9add0', 46) + lighthouse(520, 190, 0.8) + rows([[80, 330], [150, 370], [500, 350], [90, 480]], (x, y) => palm(x, y, 0.9)) +
  place(parasol(0, 0, '#ff7d8e'), 900, 450, { size: 0.45 })

// The road is cut open, so that one sees how deep the hole is. Behind it is grass to stand on.
const verge = hill(1024, 350, 288, ['#c6ec92', '#a3da70'], { swing: 5 })
const ground = (from, to) => solid(rounded(18, ...from, ...to), earth, several(14, i => oval(i * 83, 410 + i * 53 % 180, 16, 9, shade(earth, 0.3))),
  box(-40, 330, 1100, 38, 0, '#8f93bb'), stroke(several(10, i => `M${i * 110} 352h50`), '#ffffff', 5))
const roadworks = sky(1024, 240, hot) + water(220) + cloud(150, 70, 0.7) + lighthouse(640, 226, 0.5) + verge + palm(40, 330, 2.2) +
  box(0, 336, 1024, 280, 0, down('#a8744f', '#8f5f42')) +
  ground([[-40, 334], [360, 334], [420, 484], [610, 484]], [[668, 334], [1064, 334], [1064, 660], [-40, 660]])
const closeBy = place(roadworks, -206, -184, { size: 1.4 })
const closeLook = disc(800, 196, 136, '#ffffff', { line: berry, width: 8 }) + oval(800, 300, 70, 10, lighter(berry, 0.2))
const newRoad = water(0) + sailboat(200, 90, 0.5) + shape('M-20 150Q300 90 600 140T1044 110V640H-20Z', '#ffeec2',
  { line: '#ffffff', width: 12 }) +
  hill(1024, 614, 220, ['#c6ec92', '#8fd66a'], { swing: 10 }) + box(0, 270, 1024, 150, 0, '#fdeed2') + box(0, 282, 1024, 126, 0, '#a9add0') +
  box(380, 282, 240, 126, 0, '#7d81ad') + stroke(several(10, i => `M${i * 110} 346h50`), '#ffffff', 6) +
  rows([370, 630], x => spares.cone(x, 280)) + palm(60, 590, 1.7) + palm(980, 600, 1.5)
const layBy = sky(1024, 300, hot) + water(240) + hill(1024, 614, 350, ['#c6ec92', '#a3da70'], { swing: 14 }) + palm(470, 370, 2) +
  palm(560, 360, 1.4) +
  shape('M1024 330Q740 376 440 396C300 408 300 566 450 560Q760 540 1024 480Z', down('#a9add0', '#9094bb')) + rock(980, 590, 2.4) + tuft(900, 590, 2)
const beach = (colours, sea) => sky(1024, 260, colours) + water(230, sea) + sailboat(620, 262, 0.6) +
  shape('M-20 340Q300 310 560 350T1044 350V640H-20Z', down('#ffeec2', '#fbd48c'), { line: '#ffffff', width: 12 }) +
  icon('spiral-shell', 70, 560, 64) + icon('spiral-shell', 960, 570, 50, { flip: true })

const me = hero('frog'), penguin = friend('penguin'), hole = [514, 346]

export default story({
  shelf: ['bexa', 0, 1],
  version: 4,
  title: ['아이스크림이\n녹기 전에', 'Before the\nIce Cream Melts'],
  colour: '#5fd9ac',
  cover: { page: 9, at: [530, 305], width: 740 },
  music: songs.work,
  cast: { me, sunshine, penguin, crab, moffa: vehicle('moffa'), dravo: vehicle('dravo'), pumbo: vehicle('pumbo'), tufo: vehicle('tufo') },
  roles: { me: ['나', 'Me'], moffa: ['모파', 'Moffa'], dravo: ['드라보', 'Dravo'], pumbo: ['품보', 'Pumbo'], tufo: ['투포', 'Tufo'] },
  pages: [
    {
      text: ['더운 날, {name}가 아이스크림을 만들어요.\n분홍 아이스크림을 맨 위에 올려 주세요!', 'On a hot, hot day, {name} makes ice cream.\nPut the pink scoop on top!'],
      scene: parlour + worktop + tubs + solid(slab(590, 410, 690, 440, 12), '#c9cdf7'),
      who: {
        me: { at: [170, 560], size: 1.5, tap: 'cheer', says: ['맛있겠다!', 'That looks yummy!'] },
        cone: { at: [640, 424], flies: true, is: changing({ two: cone(mint, mango), three: cone(mint, mango, berry) }), does: 'still',
          sound: 'sparkle' },
        berry: { at: [520, 410], is: icon('strawberry', 0, 0, 70), drag: { to: [0, 0, 1024, 614], then: { me: 'eat' } } },
        pink: { at: [850, 330], is: scoop(berry), sways: 'quivers', drag: { to: [520, 70, 240, 360], then: { cone: ends(turnsInto('three')) } } },
      },
      order: ['pink', 'me'],
    },
    {
      text: ['바닷가에서 펭귄들이 기다려요.\n아이스크림 차 모파를 톡 눌러 출발!', 'The penguins are waiting on the beach.\nTap Moffa, the ice cream van!'],
      scene: coast + oval(386, 442, 24, 9, '#8f5f42'),
      who: {
        sunshine: { at: [740, 66], size: 0.6, flies: true, does: blazes, tap: 'cheer', voice: 'lion', says: ['오늘은 힘껏 쨍쨍!', 'I\'m shining my very best!'] },
        penguin: { at: [800, 470], size: 0.45, does: 'wave', tap: 'hop', says: ['아이, 더워!', 'We\'re so hot!'] },
        chick: { at: [940, 484], size: 0.45, is: penguin, does: 'hungry', tap: justOnce('cheer'), sound: 'penguin' },
        tufo: { at: [440, 436], size: 0.42, does: 'work', tap: 'cheer', says: ['파자, 파자!', 'Dig, dig, dig!'] },
        moffa: { at: [90, 192], size: 0.55, sound: 'bell', runs: { to: [350, 204], moving: 'drive', then: answer(2, 'hop') } },
      },
    },
    {
      text: ['끼익! 길에 커다란 구멍이 났어요.\n똑, 똑, 아이스크림이 녹아요!',
        'Stop! There is a big hole in the road.\nDrip, drip! The ice cream is melting.'],
      scene: roadworks + closeLook, zoom: [1.04, 1, 3], sound: 'bump',
      who: {
        sunshine: { at: [520, 90], size: 0.7, flies: true, does: blazes, tap: 'shake', voice: 'lion', says: ['앗, 나 때문이야?', 'Oops! Was that me?'] },
        moffa: { at: [200, 346], comes: { from: [-160, 346], seconds: 1.2, moving: 'drive', then: becomes('surprise', 'sad'), sound: 'slide' },
          tap: becomes('cry', 'sad'), says: ['어떡하지?', 'What shall we do?'] },
        cone: { at: [800, 298], is: melting, size: 1.15, flies: true, does: 'sad', tap: 'cry', says: ['나 녹고 있어!', 'I\'m melting!'] },
        drips: { at: [800, 250], is: drips, flashes: 'second' },
      },
      order: ['moffa', 'cone', 'sunshine'],
    },
    {
      text: ['따르릉! {name}가 친구들을 불러요.\n"그 구멍, 내가 팠어! 또 파 줄까?" 투포가 물어요.',
        'Ring, ring! {name} calls the builders.\n"I dug that hole! Shall I dig one more?" asks Tufo.'],
      scene: layBy,
      who: {
        tufo: { at: [900, 380], size: 0.75, flip: true, does: 'work', comes: { from: [1200, 340], delay: 3, moving: 'drive' }, tap: 'cheer',
          says: ['또 파 줄까?', 'Shall I dig one more?'] },
        pumbo: { at: [720, 430], size: 0.9, flip: true, comes: { from: [1200, 360], delay: 2, moving: 'drive' }, tap: 'shake',
          says: ['아니, 아니!', 'No, no, no!'] },
        dravo: { at: [500, 494], size: 1.1, flip: true, comes: { from: [1200, 400], moving: 'drive', sound: 'horn' }, tap: 'cheer',
          says: ['우리한테 맡겨!', 'Leave it to us!'] },
        phone: { at: [70, 480], is: phone, tap: holds(swinging(8, 0.6)), sound: softly('bell') },
        me: { at: [220, 488], does: answer(-10, 'call', { 2: 'wave' }), tap: 'talk', says: ['도와주세요!', 'Please come and help!'] },
      },
      order: ['phone', 'tufo', 'pumbo'],
    },
    {
      text: ['드라보가 돌을 잔뜩 싣고 왔어요.\n구멍에 와르르 쏟아 주세요!', 'Dravo has brought a load of stones.\nTip them into the hole. Rumble, tumble!'],
      scene: closeBy,
      who: {
        fill: { at: [514, 300], size: 1.4, is: bumps, does: unseen, sound: 'bump' },
        dravo: { at: [150, 300], flip: true, tap: 'talk', says: ['영차!', 'Heave ho!'] },
        me: { at: [860, 270], does: 'point', tap: 'surprise', says: ['구멍이 배고픈가 봐!', 'What a hungry hole!'] },
        heap: { at: [290, 290], is: place(heap, 0, 0, { size: 0.9 }), sways: 'quivers',
          drag: { to: [400, 180, 330, 320], then: { fill: becomes(popsUp('still'), 'still'), me: becomes('cheer', 'wave') } } },
      },
    },
    {
      text: ['앗, 너무 많다! 길에 산이 생겼네.\n롤러 품보를 톡 눌러 주세요.', 'Oops, too many! Now there is a hill.\nTap Pumbo the roller.'],
      scene: roadworks,
      who: {
        fill: { at: hole, flies: true, is: changing({ bumps, patch }), does: 'still', sound: 'chime' },
        me: { at: [930, 320], size: 0.8, does: 'wave', tap: 'call', says: ['모파야, 거의 다 됐어!', 'Nearly done, Moffa!'] },
        pumbo: { at: [190, 346], says: ['꾹꾹, 납작!', 'Squish, squash!'], runs: { to: [514, 346], moving: 'drive',
          then: andThen('hop', 'cheer'), meets: { fill: keeps(staysAs('patch')), me: andThen('hop', 'cheer') } } },
      },
      order: ['pumbo'],
    },
    {
      text: ['새 길이다! "여기도 파 줄까?" "투포야, 안 돼!"\n서두르자! 모파를 {name}에게 데려다주세요.',
        'A brand new road! "Shall I dig here, too?" "No, Tufo!"\nHurry! Drive Moffa to {name}.'],
      scene: newRoad,
      who: {
        me: { at: [920, 276], size: 0.6, does: 'call', sound: softly('cheer') },
        tufo: { at: [500, 272], size: 0.5, does: 'work', tap: 'cheer', says: ['여기도 파 줄까?', 'Shall I dig here, too?'] },
        across: { at: [760, 384], size: 0.8, is: vehicle('moffa'), flies: true, does: unseen, says: ['고마워!', 'Thank you!'] },
        moffa: { at: [190, 384], size: 0.8, drag: { to: [600, 150, 420, 300], moving: 'drive', sound: 'engine',
          then: { across: becomes(popsUp('cheer'), 'dance'), me: becomes('cheer', 'wave') } } },
        crab: { at: [200, 180], size: 0.6, wanders: [70, 155, 240, 40], flies: true, tap: jiggle, sound: 'click' },
      },
    },
    {
      text: ['다행이에요, 아직 차가워요!\n아기 펭귄에게 아이스크림을 주세요.', 'Just in time! It is still icy cold.\nGive the baby penguin an ice cream.'],
      scene: beach(hot) + parasol(850, 420, '#ff7d8e'), music: songs.stroll,
      who: {
        moffa: { at: [170, 450], size: 1.35, tap: 'hop', sound: 'bell' },
        penguin: { at: [890, 460], is: holding(penguin, little(mint)), tap: 'eat', sound: 'munch' },
        baby: { at: [690, 490], is: holding(penguin, { none: '', cone: little(berry) }), size: 0.85, does: 'hungry', tap: 'hop',
          says: ['난 딸기 맛이 좋아!', 'I love strawberry!'] },
        cone: { at: [440, 470], is: place(cone(berry), 0, 0, { size: 0.75 }), sways: 'quivers',
          drag: { to: 'baby', then: { baby: becomes(showing('heldR', 'cone', 'eat'), showing('heldR', 'cone', 'dance')) } } },
      },
    },
    {
      text: ['{name}의 아이스크림은 제일 크게!\n"퍼 줄까?" 투포가 물어요. "응! 듬뿍 퍼 줘!"',
        'The biggest ice cream is for {name}.\n"Shall I dig?" asks Tufo. "Yes! Dig in!"'],
      scene: beach(skies.evening, ['#b99cf0', '#ffc4b8']) + disc(150, 200, 120, glow('#fff0a8')) + palm(60, 420, 3) + shadow(490, 486, 60) +
        both(s => oval(490 + s * 14, 482, 34, 12, '#f7c98a')), music: songs.stroll,
      who: {
        moffa: { at: [120, 404], size: 0.7, does: 'wave', tap: 'dance', says: ['맛있게 먹어!', 'Enjoy your ice cream!'] },
        cone: { at: [490, 484], is: changing({ two: cone(mint, mango), biggest }), flies: true, does: 'still', tap: jiggle, sound: softly('boing') },
        me: { at: [300, 490], size: 1.15, does: 'hungry', tap: 'eat', says: ['다 같이 먹자!', 'Let\'s all share it!'] },
        tufo: { at: [760, 486], is: scooping, size: 1.1, says: ['드디어 내 차례다!', 'At last I can dig!'],
          runs: { to: [760, 486], seconds: 2, moving: serves, then: becomes('cheer', 'dance'), meets: { cone: ends(turnsInto('biggest')) } } },
      },
      order: ['tufo', 'me'],
    },
  ],
})
