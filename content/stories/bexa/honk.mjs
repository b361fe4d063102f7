// Bexa sneezes her honk away. The child looks for it all over town, and fetches it down from the clock tower; but it has been to the market.
import {
  again, alive, arch, around, awning, bead, bench, block, both, box, bunting, bush, clockFace, cloud, disc, down, effect, egg,
  face, flag, friend, garage, hedge, house, icon, inTurn, lighter, looking, matt, oval, picture, place, plump, pond, rod, rounded, rows,
  school, several, shade, shadow, shop, signpost, skies, sky, skyline, slab, solid, songs, spire, stalk, street, streetLamp, stroke,
  together, townHouse, trafficLight, tree, tuft, twinkle, vehicle, withFace, without, withPart,
} from '../../kit.mjs'
import { hideout, opens, peeks, popsUp, rustles, softly, standsOpen, swinging, trembling, unseen } from '../manuscript.acting.mjs'
import { andThen, answer, becomes, hero, holds, keeps, story, toggles } from '../manuscript.mjs'
import { afloat } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const brass = '#ffc93c', stone = '#ffdcb0'
const honk = alive({
  armL: [plump('M-30 -70Q-70 -130 -96 -104Q-84 -92 -90 -82Q-72 -78 -72 -66Q-50 -56 -30 -70Z', '#ffffff'), -34, -70],
  body: solid('M20 -60Q66 -60 96 -94V-4Q66 -38 20 -38Z', brass) + oval(96, -49, 12, 46, shade(brass, 0.5), { line: lighter(brass, 0.4), width: 5 }) +
    solid(egg(-8, -48, 52, 48), '#ff6f7d'),
}, { face: { at: [-8, -56], size: 0.8 }, foot: [0, 0] })
const flies = does => afloat(together(does, { armL: { turn: again(6, -14, 22) } }))

const puzzled = together('stand', looking('wide', 'o'))
const honkMeow = effect(({ scene, known }) => scene([0, known('horn')], [0.8, known('meow')]))

const seed = stroke('M0 0V-46', '#ffffff', 2.5) + place(around(7, stroke('M0 0V-13', '#ffffff', 3)), 0, -50)
const dandelion = alive(place(stalk(26), 0, 0, { size: 6 }) + place(disc(0, 0, 62, '#ffffff', { see: 0.45 }) + around(14, seed) +
  bead(0, 0, 13, '#e8d29a'), 0, -200), { foot: [0, 0] })
const seeds = rows([[0, 0, -50], [-70, 50, -70], [-110, -30, -30], [-40, -80, -60]], (x, y, turn) => place(seed, x, y, { turn, size: 0.9 }))

const crate = (colour, sells, who) => hideout(solid(slab(-86, -142, 86, 0, 16), colour,
  stroke('M-86 -98H86M-86 -48H86', shade(colour, 0.4), 4)) + disc(0, -70, 40, '#fff6ea') + icon(sells, 0, -70, 56),
  solid(slab(-96, -162, 96, -136, 12), lighter(colour, 0.3)), 140, who)
const bell = alive(bead(0, 84, 11, '#c98a55') + solid('M-46 78Q-30 62 -30 36Q-30 2 0 2Q30 2 30 36Q30 62 46 78Z', brass), { foot: [0, 0] })
const ladder = rod('M-34 0V-330M34 0V-330', '#f4f1ff', 11) + several(8, i => rod(`M-34 ${-24 - i * 41}H34`, '#f4f1ff', 8))
const jet = both(s => stroke(`M0 0Q${s * 40} -130 ${s * 84} 20M0 0Q${s * 14} -150 ${s * 44} 24`, '#c9f0ff', 9, 0.9))

const bexa = vehicle('bexa')
const withRider = withFace(withPart(bexa, 'seat', { shows: disc(-52, -112, 33, '#ffcf66') }), 'face0_0',
  { at: [-52, -112], width: 62, face: face('smile') })

// ---- places -------------------------------------------------------------------------------------------------------------
const pale = drawing => drawing + box(0, 0, 1024, 614, 0, '#fff6ea', { see: 0.22 })
const busStop = pale(sky(1024, 400, skies.morning) + cloud(620, 70, 0.8) + skyline(1024, 370, { tall: 220 }) +
  garage(150, 374, 1.3, { open: true,
    sign: 'bus', colour: '#ffc229' }) + townHouse(400, 374, 1.3) + shop(620, 374, 1.25, { sells: 'bread' }) + tree(960, 376, 2.4)) +
  street(1024, 614, 370, { pavement: 56 }) + signpost(880, 412, 2) + bench(690, 406, 1.3)

const kerbside = sky(1024, 500, skies.morning) + skyline(1024, 470, { tall: 330 }) + hedge(640, 470, 4, 1.7) +
  street(1024, 614, 450, { pavement: 70 }) + tuft(850, 500, 2.4) + tuft(900, 506, 1.8)

const highStreet = pale(sky(1024, 400) + cloud(280, 70, 0.7) + cloud(800, 100, 0.6) +
  shop(130, 384, 1.15, { sells: 'tulip', colour: '#5fd9ac' }) +
  townHouse(330, 384, 1.35, { colour: '#c9b8ff' }) + shop(540, 384, 1.15, { sells: 'teddy-bear', colour: '#ffa826' }) +
  tree(720, 386, 1.8) +
  townHouse(900, 384, 1.4, { colour: '#ffb9d2', tiles: '#5cb8f0' })) + street(1024, 614, 380) + streetLamp(420, 400, 1.3) +
  trafficLight(790, 402)

const ways = 'M-20 250Q300 200 700 270T1420 230M-20 570Q400 620 700 560T1420 600M420 -20Q470 300 400 860M1010 -20Q950 400 1030 860'
const fromAbove = picture(1400, 840, box(0, 0, 1400, 840, 0, down('#c6ec92', '#8fd66a')), stroke(ways, '#fdeed2', 84),
  stroke(ways, '#a9add0', 62),
  `<g stroke-dasharray="20 26">${stroke(ways, '#ffffff', 4)}</g>`, pond(700, 720, 1.2), school(700, 500, 0.75), shop(280, 500, 0.7),
  rows([[120, 170], [290, 160], [570, 190], [850, 210], [1160, 190], [1300, 170], [110, 480], [1150, 520], [230, 780], [1180, 790]],
    (x, y, i) =>
    i % 3 ? house(x, y, 0.55, { tiles: ['#ff7b6b', '#5cb8f0', '#b99cf0', '#ffa826'][i % 4] }) : townHouse(x, y, 0.65)),
  rows([[700, 170], [530, 420], [880, 440], [900, 500], [1290, 470], [80, 760], [1310, 760], [510, 740], [200, 360], [1100, 380]],
    (x, y, i) => tree(x, y, 0.8, i % 3 ? undefined : '#ffa9c6')), cloud(150, 60, 1.5), cloud(1280, 830, 1.7))

const stall = (x, colour, goods) => both(s => rod(`M${x + s * 140} 360V110`, '#e8b57e', 12)) + place(awning(330, colour, 7), x, 70, { size: 1 }) +
  several(5, i => icon(goods, x - 100 + i * 50, 250 - i % 2 * 10, 62)) + block(x - 150, 264, 300, 100, 12, '#f7d9ae')
const cobbles = (y, colour) => box(0, y, 1024, 614 - y, 0, down(lighter(colour, 0.3), colour)) +
  several(45, i => oval(i % 9 * 124 + Math.floor(i / 9) % 2 * 60, y + 24 + Math.floor(i / 9) * 52, 44, 12, shade(colour, 0.2), { see: 0.3 }))
const market = pale(sky(1024, 360) + skyline(1024, 350, { tall: 280 }) + cobbles(340, '#f6d3a8') + stall(170, '#ff7d8e', 'lemon') +
  stall(512, '#5fd9ac', 'pineapple') + stall(854, '#7fb8f5', 'tangerine')) + bunting([0, 10], [1024, 10], 40, 1.4)

const bricks = (x, y, count) => several(count, i => box(x + i * 97 % 230, y + i * 43, 44, 16, 6, shade(stone, 0.25), { see: 0.5 }))
const fromBelow = sky(1024, 614) + cloud(130, 130, 1.1) + cloud(900, 250, 0.9) + place(townHouse(0, 0, 2), 30, 700, { turn: 12 }) +
  place(townHouse(0, 0, 2, { colour: '#c9b8ff' }), 1010, 720, { turn: -12 }) +
  matt(rounded(8, [452, 60], [668, 60], [780, 640], [340, 640]), stone, bricks(420, 380, 6)) + place(spire(260, 70, '#5cb8f0'), 560, 66) +
  place(arch(150, 140, down('#6b4a6e', '#a8746e')), 560, 216) + block(410, 212, 400, 24, 10, '#f5b98a') + place(clockFace(74, 4), 560, 340)
const belfry = sky(1024, 614) + cloud(130, 90, 0.9) + skyline(1024, 470, { tall: 130 }) + cobbles(460, '#f6d3a8') +
  matt(slab(690, -20, 1060, 640, 8), stone, bricks(720, 300, 7)) +
  place(arch(230, 250, down('#6b4a6e', '#a8746e')), 880, 250) + block(630, 246, 420, 32, 12, '#f5b98a') + place(clockFace(92, 4), 880, 410) +
  place(ladder, 120, 420, { turn: 58, size: 0.76 }) + place(flag('#ff7d8e', 50), 660, 246) + 
  rod('M316 286V200H504V286M316 242H504M410 200V286', '#f4f1ff', 9) + block(300, 284, 220, 26, 12, '#f74a3e')

const square = sky(1024, 360, skies.evening) + skyline(1024, 320, { tall: 200, colours: ['#c9a8e8', '#e3b0dc'], lights: '#fff0a8' }) +
  cobbles(310, '#f0c0a8') + school(512, 316, 1.1, { hour: 7 }) +
  rows([[90, '#ffb9d2'], [230, '#ffc98a'], [800, '#c9b8ff'], [940, '#aee0ee']],
    (x, colour) => townHouse(x, 318, 1.1, { colour, lit: true })) + bunting([0, 40], [480, 90], 40, 1.3) + bunting([544, 90], [1024, 40], 40, 1.3) +
  bush(30, 614, 1.8, { dots: '#ffffff' }) + bush(1000, 614, 1.8, { dots: '#ffe680' })

export default story({
  shelf: ['bexa', 0, 0],
  title: ['빵빵 소리를\n찾아라!', 'The Runaway\nHonk'],
  colour: '#ffa826',
  cover: { page: 2, at: [470, 290], width: 660 },
  version: 3,
  music: songs.town,
  cast: { me: hero('lion'), bexa, honk, bell, gusto: vehicle('gusto'), oskel: vehicle('oskel'), kelpo: vehicle('kelpo'), lumio: vehicle('lumio') },
  roles: { me: ['나', 'Me'], bexa: ['벡사', 'Bexa'], gusto: ['구스토', 'Gusto'] },
  pages: [
    {
      text: ['빵빵! 노란 버스 벡사가 왔어요.\n{name}는 오늘 마을 구경을 가요.', 'Honk, honk! Here comes Bexa the bus.\n{name} is going for a ride round town.'],
      scene: busStop,
      who: {
        me: { at: [770, 420], does: answer(-10, 'wave', { 2: 'stand' }), tap: 'cheer', says: ['벡사야, 안녕!', 'Hello, Bexa!'] },
        bexa: { at: [400, 492], size: 1.3, comes: { from: [-220, 492], seconds: 3, moving: 'drive', sound: 'engine' }, tap: 'hop', sound: 'horn' },
      },
    },
    {
      text: ['민들레 씨앗이 벡사 코를 간질간질. 에취!\n어머나, 빵빵 소리가 날아가요!', 'A dandelion tickles Bexa. Achoo!\nOut pops the honk, and off it flies!'],
      scene: kerbside,
      who: {
        bexa: { at: [270, 540], size: 2.2, does: answer(-10, inTurn('hungry', 'hungry', 'surprise'), { 2: 'hungry' }), tap: 'surprise',
          says: ['에, 에, 에취!', 'Ah, ah, achoo!'] },
        dandelion: { at: [860, 496], is: dandelion, does: swinging(3, 4), tap: swinging(16), sound: 'whoosh' },
        seeds: { at: [720, 390], is: seeds, sways: 'floats' },
        honk: { at: [660, 210], flies: true, does: flies('stand'), sound: 'horn', after: 3.5,
          comes: { from: [415, 430], delay: 3.5, seconds: 0.7, moving: { length: 0.7, all: { size: [0.2, 1] } }, sound: 'horn' },
          runs: { to: [1180, 90], moving: flies('cheer'), then: answer(0, 'still') } },
      },
      order: ['dandelion', 'bexa', 'honk'],
    },
    {
      text: ['피식, 피식. 이제 벡사는 바람 소리만 내요.\n{name}가 말해요. "같이 찾아보자!"', 'Now Bexa can only go puff, puff.\n{name} says, "We\'ll find your honk!"'],
      scene: highStreet, background: ['left', 12],
      who: {
        kelpo: { at: [170, 470], size: 0.8, does: 'drive', comes: { from: [-150, 470], moving: 'drive' }, tap: 'hop',
          says: ['나도 찾을게!', 'I\'ll look too!'] },
        bexa: { at: [560, 494], size: 1.3, is: withRider, does: together('drive', { eyes: { look: ['sad'] }, mouth: { look: ['sad'] } }),
          tap: andThen('surprise', 'shake'), says: ['피식, 피식.', 'Puff, puff.'] },
      },
    },
    {
      text: ['헬리콥터 오스켈이 높이 올라가요.\n빵빵 소리야, 어디 있니?', 'Up flies Oskel the helicopter.\nWhere are you, little honk?'],
      scene: fromAbove,
      who: {
        lumio: { at: [700, 200], size: 0.4, does: 'drive', comes: { from: [330, 168], seconds: 4, moving: 'drive' } },
        bexa: { at: [400, 482], size: 0.4, is: withRider, tap: 'hop', says: ['뭐가 보여?', 'What can you see?'] },
        oskel: { at: [200, 270], flies: true, inFront: true, does: afloat('drive'), tap: afloat('call'), showsAll: { seconds: 1, back: 1.5 },
          says: ['여긴 없네. 시장에 가 보자!', 'Not here! Let\'s try the market!'] },
        honk: { at: [88, 126], size: 0.6, flies: true, inFront: true, does: afloat('drive'), tap: flies('hop'), sound: 'horn' },
      },
    },
    {
      text: ['시장에서 상자가 들썩들썩해요.\n여기 숨었을까? 열어 보세요!', 'At the market, the boxes wiggle.\nIs the honk in there? Have a peek!'],
      scene: market,
      who: {
        honk: { at: [462, 264], size: 0.6, sound: 'horn' },
        me: { at: [120, 484], does: 'point' },
        cat: { at: [370, 484], is: crate('#7fb8f5', 'fish', 'cat'), does: rustles, sound: 'meow' },
        chick: { at: [610, 470], is: crate('#ffb86b', 'egg', 'chick'), does: rustles, says: ['삐악삐악!', 'Cheep, cheep!'] },
        pig: { at: [850, 484], is: crate('#8fd66a', 'red-apple', 'pig'), does: rustles, says: ['꿀꿀! 난 아니야!', 'Oink! Not me!'] },
      },
      areas: [
        { box: [415, 195, 110, 75], who: 'honk', tap: 'hop' },
        { box: [260, 220, 225, 280], who: 'cat', tap: peeks },
        { box: [495, 210, 230, 280], who: 'chick', tap: answer(6, peeks) },
        { box: [735, 220, 230, 280], who: 'pig', tap: becomes(opens, standsOpen) },
        { box: [20, 210, 225, 285], who: 'me', tap: 'hop' },
      ],
      order: [1, 2, 3],
    },
    {
      text: ['찾았다! 시계탑 위에 있어요.\n너무 높아서 오들오들 떨고 있네요.', 'There it is, up on the clock tower!\nIt is too scared to come down.'],
      scene: fromBelow, sound: ['bell', 'horn'],
      who: {
        bell: { at: [560, 96], flies: true, does: swinging(4, 3), tap: holds(swinging(28)), sound: 'bell' },
        honk: { at: [730, 214], size: 0.8, flies: true, does: trembling('sad'), tap: 'cry', says: ['무서워, 도와줘!', 'Help me, please!'] },
        me: { at: [220, 600], size: 1.5, flies: true, does: 'point', tap: 'call', says: ['기다려, 내가 갈게!', 'Hold on, I\'m coming!'] },
      },
    },
    {
      text: ['소방차 구스토의 사다리로 쭉쭉 올라가요.\n{name} 품에 빵빵 소리를 안겨 주세요!',
        'Gusto the fire engine lifts {name} up.\nBring the honk into those open arms!'],
      scene: belfry,
      who: {
        gusto: { at: [130, 490], is: without(vehicle('gusto'), 'ladder'), size: 0.7, tap: 'cheer', says: ['꽉 잡아!', 'Hold on tight!'] },
        me: { at: [410, 290], size: 0.9, does: 'call', tap: 'wave', says: ['빵빵아, 집에 가자!', 'Let\'s go home, little honk!'] },
        safe: { at: [500, 272], is: honk, size: 0.7, flies: true, does: unseen, sound: 'twinkle' },
        honk: { at: [780, 248], does: trembling('sad'),
          drag: { to: 'me', then: { me: becomes('cheer', 'stand'), safe: becomes(popsUp('cheer'), flies('stand')) } } },
      },
      order: ['gusto', 'honk'],
    },
    {
      text: ['빵빵 소리도 벡사가 보고 싶었대요.\n벡사에게 얼른 데려다주세요!', 'The little honk has missed Bexa, too.\nTake it home to her!'],
      scene: sky(1024, 440, skies.morning) + skyline(1024, 400, { tall: 240 }) + cobbles(390, '#f6d3a8') + shadow(850, 440, 150) +
        rod('M850 380V280', '#e3e6fa', 26) + solid('M780 270H920Q910 312 850 312T780 270Z', '#e3e6fa') +
        solid(slab(720, 366, 980, 440, 26), '#c9cdf7'),
      who: {
        jet: { at: [850, 262], is: jet, sways: 'quivers' },
        bexa: { at: [260, 496], size: 1.7, does: 'hungry', sound: 'meow' },
        me: { at: [640, 488], sound: softly('boing', 0.4) },
        honk: { at: [770, 160], does: flies('stand'),
          drag: { to: 'bexa', moving: flies('cheer'), then: { bexa: becomes('call', puzzled), me: becomes('surprise', 'stand') } } },
      },
    },
    {
      text: ['빵빵! 돌아왔다! 야옹은 고양이가 가르쳐 줬대요.\n그럼 고양이는 뭘 배웠을까요?',
        'Honk, honk! It\'s back! The cat taught it to meow.\nAnd what did it teach the cat?'],
      scene: square, music: songs.hello, sound: 'horn',
      who: {
        sparks: { at: [512, 120], is: both(s => twinkle(s * 150, 20, 16) + twinkle(s * 320, -50, 20)), flashes: 'first' },
        gusto: { at: [110, 416], size: 0.75, tap: keeps('dance'), says: ['애앵애앵!', 'Nee naw, nee naw!'] },
        kelpo: { at: [770, 412], size: 0.72, flip: true, tap: toggles('hop', 'dance', 'cheer'), says: ['뛰뛰!', 'Beep, beep!'],
          later: { says: ['뛰뛰빵빵!', 'Beep, beep, honk!'] } },
        bexa: { at: [360, 492], size: 1.3, does: 'dance', tap: toggles('cheer', 'dance', 'cheer'), sound: 'horn', later: { sound: honkMeow } },
        me: { at: [620, 490], does: 'wave', tap: 'dance', says: ['빵빵!', 'Honk, honk!'] },
        cat: { at: [910, 490], is: friend('cat'), tap: 'call', sound: 'horn' },
      },
      order: ['bexa', 'cat'],
    },
  ],
})
