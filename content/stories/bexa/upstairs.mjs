// All little cars are at home, and Bodo is so empty that he rattles. What could one fill him with?
import {
  alive, both, box, cloud, disc, down, glow, hill, icon, lighter, looking, mountain, oval, place, plump, puffs, rod, rows, scattered, several, shade,
  shadow, sky, slab, solid, songs, star, stars, stroke, sun, together, vehicle, white, withPart,
} from '../../kit.mjs'
import { changing, popsUp, staysAs, trembling, unseen } from '../manuscript.acting.mjs'
import { andThen, becomes, ends, hero, keeps, story, toggles } from '../manuscript.mjs'
import { comingRound, pumpkin } from '../manuscript.scenery.mjs'

// ---- Bodo -----------------------------------------------------------------------------------------------------------------
const blue = '#7683e8', wheel = x => disc(x, -22, 23, '#443c5e') + disc(x, -22, 13, '#c9d0e0') + disc(x, -22, 5, blue)
const trailer = shadow(-255, -2, 165) + box(-396, -182, 384, 112, 0, down('#aeb9f5', '#8f9ce6')) +
  rows([-392, -268, -142, -18], x => box(x - 5, -182, 10, 120, 0, '#dde3f0')) + box(-396, -50, 400, 18, 0, '#69648a') +
  rows([-350, -300], wheel) + solid(slab(-408, -76, 6, -48, 9), blue) + solid(slab(-408, -196, -4, -174, 9), '#ffcb3d')
const bodo = { ...withPart(vehicle('bodo'), 'trailer', { at: [-200, -50], on: 'chassis', shows: trailer, under: 'body' }), reach: 460,
  shadow: 100 }
const truck = { is: bodo, size: 1.1 }, [upper, lower] = [272, 406]   // where its floors are, when it stands at the height of 486
const aboard = (x, floor, more) => ({ at: [x, floor], size: 0.5, flies: true, ...more })
/** Whoever has passengers keeps its floors level, and on the road. */
const level = does => together(does, { all: { lift: [0], tall: [1], wide: [1] }, chassis: { turn: [0] } })
const laughs = trembling(level('cheer')), holdsItIn = trembling(level(together('stand', looking('wide', 'smile')))), giggles = { ...together('hop', staysAs('laughing')), length: 1 }
const rattles = together('sad', trembling({ length: 1.2, chassis: { turn: [0, 1.2, -1.2, 1.2, -1.2, 0] } }))

const ramp = solid('M-130 0L130 -52V-34L-130 18Z', '#ffcb3d', several(6, i => stroke(`M${i * 40 - 100} -70v90`, '#e09a2c', 4)))

// ---- what else could ride --------------------------------------------------------------------------------------------------
const autumn = ['#ff9a3c', '#ffc93c', '#f2703f', '#e8b04a'], leaf = (x, y, i) =>
  place(plump('M0 14C-16 4 -12 -12 0 -18C12 -12 16 4 0 14Z', autumn[i % 4], 1.5), x, y, { turn: i * 67, size: 1.3 })
const leaves = solid('M-120 0Q-110 -110 0 -116Q110 -110 120 0Z', autumn[3]) +
  several(36, i => leaf(Math.sin(i * 2.4) * (114 - i * 2.4), -8 - i * 2.9, i))
const gusty = { length: 1.8, body: { shift: [[0, 0], [0.7, 0], [1.8, -900]], lift: [[0, 0], [0.7, 0], [1.8, 260]],
  turn: [[0, 0], [0.7, 0], [1.8, -80]] } }
const orange = alive(pumpkin(0, 0)), jolly = changing({ calm: pumpkin(0, 0), laughing: pumpkin(0, 0) +
  both(s => stroke(`M${s * 24 - 10} -56q10 -16 20 0`, '#7a3a1c', 6)) +
  solid('M-22 -42H22Q18 -12 0 -12T-22 -42Z', '#7a3a1c', disc(0, -10, 11, '#ff8f8f')) })
const duck = alive(icon('duck', 0, -44, 100, { flip: true }))
const puppet = (colour, top) => alive(solid('M-44 0Q-56 -120 0 -126Q56 -120 44 0Z', colour, oval(0, -8, 30, 44, lighter(colour, 0.5))) + top,
  { face: { at: [0, -76], size: 0.95 } })
const dragon = puppet('#5fc46a', rows([-28, 0, 28], (x, i) => solid(`M${x - 12} ${i === 1 ? -120 : -112}l12 -28l12 28Z`, '#ffcb3d')))
const princess = puppet('#ff8fb5', solid('M-26 -118L0 -186L26 -118Z', '#8f6fe8', star(0, -142, 9, '#ffe27a')))
const curtain = s => solid(`M${s * 190} -330H${s * 90}Q${s * 100} -190 ${s * 170} -130V-90H${s * 190}Z`, '#d93a58')
const booth = lit => (lit ? disc(0, -210, 330, glow('#fff0a8'), { see: 0.9 }) : '') + shadow(0, 6, 250) +
  box(-200, -340, 400, 250, 0, down('#4a3f8f', '#6f5fc0')) + star(-90, -270, 13, '#ffe27a') + star(60, -290, 9, '#ffe27a') +
  disc(96, -240, 22, '#fff3c4')
const boothFront = both(curtain) + solid(slab(-214, -112, 214, 0, 10), '#e8505f',
  several(6, i => box(i * 72 - 214, -120, 36, 130, 0, '#fff3dc'))) + solid('M-220 -330Q0 -420 220 -330V-296H-220Z', '#ffcb3d') +
  several(9, i => disc(i * 48 - 192, -312, 9, white))

// ---- places ----------------------------------------------------------------------------------------------------------------
const october = { colours: ['#7fc4ee', '#d9eef2', '#fff0cc'], grass: ['#ecdf9a', '#c9bf62'] }
const late = { colours: ['#f2a65e', '#ffd9a0', '#fff0d0'], grass: ['#e6c880', '#b99a50'] }
const dusk = { colours: ['#2f3f8f', '#6f6fc0', '#f0a08f'], grass: ['#6f7fa8', '#465488'] }
const birch = (x, y, size, i = 0) => place(rod('M0 0V-120', '#f6eee6', 12) + rows([-30, -62, -88], dy => stroke(`M-5 ${dy}h7`, '#7a6a78', 4)) +
  solid(puffs([[-34, -120, 30], [0, -150, 38], [34, -122, 30], [0, -108, 32]]), autumn[i % 4]), x, y, { size })
/** A country road. It passes without end: its waves come round. */
const country = ({ colours, grass }) => sky(1024, 420, colours) +
  comingRound(cloud(190, 90, 0.9) + cloud(720, 60, 0.7) + mountain(420, 340, 1.1, lighter(colours[0], 0.45)) +
    mountain(930, 340, 0.9, lighter(colours[0], 0.45)), 1024) + hill(1024, 614, 330, [lighter(grass[0], 0.3), grass[0]], { swing: 18, waves: 2 }) +
  comingRound(birch(80, 400, 1.4) + birch(300, 396, 1.1, 1) + birch(560, 400, 1.5, 2) + birch(850, 398, 1.2, 3), 1024) +
  hill(1024, 614, 392, grass, { swing: 6, waves: 1 }) + box(0, 430, 1024, 78, 0, down('#c4b6cf', '#a99fc0')) +
  stroke(several(8, i => `M${i * 128 + 30} 470h60`), white, 5) + scattered(14, { x: 0, y: 530, w: 1024, h: 70 }, (x, y, _, i) => leaf(x, y, i))
const homes = rows([[130, '#ff7d8e'], [330, '#ffd23e'], [830, '#93ad4e'], [640, '#a94fe0']], (x, colour) =>
  place(shadow(0, 0, 80) + solid('M-78 0V-92L0 -140L78 -92V0Z', '#fff3dc') + solid('M-92 -84L0 -150L92 -84L80 -70L0 -124L-80 -70Z', colour) +
    solid(slab(-44, -72, 44, 0, 10), shade(colour, 0.2)), x, 398))
const pond = place(country(october), 0, -96) + box(0, 500, 1024, 120, 0, october.grass[1]) + oval(700, 456, 330, 46, '#b9a860') +
  oval(700, 452, 312, 39, down('#9fdcf2', '#5cb0e0')) + rows([[520, 440], [760, 476], [880, 446]], (x, y) =>
    stroke(`M${x} ${y}q14 7 28 0t28 0`, white, 4, 0.7))
const patch = rows([[60, 590], [190, 604], [860, 600], [980, 586]], (x, y) => pumpkin(x, y, 0.8))
const green = (time, lit) => sky(1024, 420, time.colours) + (lit ? stars(1024, 220, 40) : sun(160, 120, 40)) +
  hill(1024, 614, 330, [lighter(time.grass[0], 0.2), time.grass[0]], { swing: 14 }) +
  rows([[60, 1.7], [420, 1.2], [980, 1.8]], (x, size, i) => birch(x, 400, size, i)) + hill(1024, 614, 392, time.grass, { swing: 5 }) +
  (lit ? stroke('M-20 120Q300 200 620 90T1044 130', '#fff0c4', 3) +
    several(12, i => disc(30 + i * 88, 140 + Math.sin(i * 1.1) * 22, 24, glow('#ffe9a0')) +
      disc(30 + i * 88, 140 + Math.sin(i * 1.1) * 22, 8, ['#ffd23e', '#ff8fb5', '#7fdcff'][i % 3])) : '')
const bush3 = solid(puffs([[-150, -60, 74], [-60, -100, 84], [50, -104, 88], [150, -64, 78], [0, -80, 90]]) + 'M-220 -50H220V10H-220Z', '#8fae4a',
  scattered(22, { x: -200, y: -170, w: 400, h: 150 }, (x, y, _, i) => leaf(x, y, i)))

const me = hero('bear'), mine = { wemi: vehicle('wemi'), lumio: vehicle('lumio'), skav: vehicle('skav'), pelmo: vehicle('pelmo') }
const home = (x, floor, says, seconds) => aboard(x, floor, { says, runs: { to: [-180, 480], seconds, moving: 'drive' } })

export default story({
  shelf: ['bexa', 1, 1],
  title: ['텅텅텅, 보돌이', 'Rattle, Rattle,\nBodo!'],
  version: 4,
  colour: '#2f6fb3',
  cover: { page: 9, at: [560, 307], width: 680 },
  music: songs.town,
  cast: { me, bodo, duck, pumpkin: jolly, dragon, princess, ...mine },
  roles: { me: ['나', 'Me'], bodo: ['보돌', 'Bodo'], wemi: ['웨미', 'Wemi'], skav: ['스카브', 'Skav'] },
  pages: [
    {
      text: ['보돌이가 작은 차들을 집에 데려다줘요.\n톡톡 누르면 모두 노래해요. 빵빵빵!', 'Bodo takes all the little cars home.\nTap them, and they sing. Toot, toot, toot!'],
      scene: country(october), background: ['left', 10],
      who: {
        bodo: { at: [640, 486], ...truck, does: level('drive'), tap: level('cheer'), says: ['꽉 찼다!', 'Full to the top!'] },
        wemi: aboard(270, upper, { does: 'dance', tap: 'cheer', says: ['빵빵!', 'Toot, toot!'] }),
        lumio: aboard(430, upper, { does: 'dance', tap: 'cheer', says: ['랄라!', 'La la!'] }),
        skav: aboard(270, lower, { does: 'dance', tap: 'cheer', says: ['부릉부릉!', 'Brum, brum!'] }),
        pelmo: aboard(430, lower, { does: 'dance', tap: 'cheer', sound: 'horn' }),
      },
    },
    {
      text: ['다 왔어요! 안녕, 안녕!\n작은 차들을 하나씩 톡 눌러 내려 주세요.', 'Here we are! Bye, bye!\nTap the little cars, and down they roll.'],
      scene: country(october) + homes + place(ramp, 110, 392, { size: 1.25, turn: -8 }),
      who: {
        bodo: { at: [700, 486], ...truck, does: level('wave'), tap: level('cheer'), says: ['잘 가!', 'Bye!'] },
        wemi: home(330, upper, ['고마워, 보돌아!', 'Thank you, Bodo!'], 2.2), lumio: home(490, upper, ['안녕!', 'Bye!'], 2.4),
        skav: home(330, lower, ['잘 있어!', 'See you!'], 1.8), pelmo: home(490, lower, ['슝!', 'Zoom!'], 1.4),
      },
      order: ['skav', 'pelmo', 'wemi', 'lumio'],
    },
    {
      text: ['이제 보돌이는 텅 비었어요.\n보돌이를 눌러 보세요. 텅, 텅, 텅!', 'Now there is nobody on Bodo at all.\nTap him. Rattle, rattle, rattle!'],
      scene: country(late), music: songs.dusk,
      who: {
        bodo: { at: [640, 486], ...truck, does: 'sad', tap: rattles, says: ['텅텅텅! 속이 텅 빈 것 같아.', 'Rattle, rattle! I feel so empty.'] },
        me: { at: [912, 424], size: 0.9, does: 'stand', tap: 'talk', says: ['나도 그럴 때 있어.', 'I feel like that, too, sometimes.'] },
      },
      order: ['bodo', 'me'],
    },
    {
      text: ['무엇을 실으면 좋을까? {name}가 낙엽을 모았어요.\n보돌이에게 가득 실어 주세요. 휘이잉!',
        'Let\'s fill Bodo up! {name} has raked lots of leaves.\nLoad them all on. Oh! Whoosh!'],
      scene: country(october),
      who: {
        bodo: { at: [640, 486], ...truck, does: 'hungry', says: ['어어, 다 날아갔어!', 'Oh! They all blew away!'] },
        load: { at: [350, upper], is: leaves, flies: true, does: unseen, sound: 'leaves' },
        me: { at: [930, 424], size: 0.9, flip: true, does: 'point', tap: 'cheer', says: ['바람이 씽씽!', 'What a wind!'] },
        leaves: { at: [80, 486], is: leaves, sways: 'quivers',
          drag: { to: [220, 130, 600, 370], sound: 'leaves',
            then: { load: ends(together({ body: { size: [1] }, all: { size: [1] } }, gusty)), bodo: ends('surprise') } } },
      },
      order: ['leaves', 'me'],
    },
    {
      text: ['그럼 오리! 얌전히 앉아 있네요. 앗, 연못이다!\n오리를 톡톡! 꽥꽥, 풍덩!', 'Ducks, then! They sit so nicely. But look, a pond!\nTap the ducks. Quack, quack, splash!'],
      scene: pond,
      who: {
        bodo: { at: [520, 392], ...truck, size: 0.85, does: 'stand', tap: level('cheer'), says: ['난 오리가 좋아!', 'I do like ducks!'] },
        first: { at: [230, 224], is: duck, size: 0.9, flies: true, voice: 'chick', says: ['꽥! 풍덩!', 'Quack! Splash!'],
          runs: { to: [560, 464], seconds: 1.2, moving: 'hop', then: keeps('dance') } },
        second: { at: [325, 224], is: duck, size: 0.9, flies: true, voice: 'frog', says: ['꽥꽥! 물이다!', 'Quack, quack! Water!'],
          runs: { to: [700, 476], seconds: 1.2, moving: 'hop', then: keeps('dance') } },
        third: { at: [420, 224], is: duck, size: 0.9, flies: true, voice: 'mouse', says: ['나도, 나도!', 'Me, too! Me, too!'],
          runs: { to: [850, 462], seconds: 1.2, moving: 'hop', then: keeps('dance') } },
      },
      order: ['bodo', 'third', 'second', 'first'],
    },
    {
      text: ['그럼 호박! 가만히 있어요. 아주아주 가만히.\n보돌이를 누르면 웃긴 얘기를 해요. …조용.',
        'Pumpkins, then! They sit still. Very, very still.\nTap Bodo, and he tells them a joke. ...Nothing.'],
      scene: country(late) + patch,
      who: {
        bodo: { at: [640, 486], ...truck, does: level('stand'), tap: level('cheer'),
          says: ['방귀 뀐 버스 얘기 해 줄까? 뿡!', 'A bus went toot. It was not the horn!'] },
        first: { at: [250, upper], is: orange, size: 0.85, flies: true, does: 'still', tap: 'still', sound: 'tick' },
        second: { at: [370, upper], is: orange, size: 0.95, flies: true, does: 'still', tap: 'still', sound: 'tick' },
        third: { at: [490, upper], is: orange, size: 0.8, flies: true, does: 'still', tap: 'still', sound: 'tick' },
        me: { at: [930, 424], size: 0.9, does: 'stand', tap: 'cheer', says: ['웃긴 얘기 해 줘!', 'Tell us a joke!'] },
      },
      order: ['me', 'bodo', 'second'],
    },
    {
      text: ['덤불 뒤에서 누가 하하하 웃어요.\n덤불을 옆으로 밀어 보세요!', 'Ha ha ha! Who is laughing behind the bush?\nPush it aside and see!'],
      scene: green(late) + place(booth(), 640, 400, { size: 0.8 }),
      who: {
        dragon: { at: [570, 330], size: 0.75, flies: true, does: 'dance', tap: 'cheer', voice: 'dino',
          says: ['어흥, 난 용이다!', 'Grrr! I\'m a dragon!'] },
        princess: { at: [710, 330], size: 0.75, flies: true, does: 'dance', tap: 'cheer', voice: 'mirel',
          says: ['간지럼 태울 거야!', 'I\'ll tickle you!'] },
        front: { at: [640, 400], is: place(boothFront, 0, 0, { size: 0.8 }) },
        skav: { at: [256, 484], size: 0.62, does: 'hop', tap: 'hop', says: ['나는 작아서 안 보여!', 'I can\'t see! I\'m too small!'] },
        wemi: { at: [930, 486], size: 0.62, does: 'hop', tap: 'hop', says: ['나도 안 보여!', 'I can\'t see, either!'] },
        bush: { at: [610, 470], is: place(bush3, 0, 0, { size: 1.25 }), sways: 'quivers',
          drag: { to: [0, 0, 1024, 614], sound: 'whoosh', then: { dragon: andThen('cheer', 'dance') } } },
      },
      order: ['bush', 'skav', 'wemi'],
    },
    {
      text: ['보돌이는 이 층짜리예요! 위에서는 잘 보여요.\n발판을 보돌이 뒤에 놓아 주세요. 철컥!',
        'Bodo has an upstairs! You can see it all from there.\nPut the ramp behind him. Clunk!'],
      scene: green(late),
      who: {
        bodo: { at: [640, 486], ...truck, does: level('point'), says: ['어서 올라와!', 'Come on up!'] },
        up1: aboard(270, upper, { is: mine.wemi, does: unseen }), up2: aboard(430, upper, { is: mine.skav, does: unseen }),
        down1: aboard(290, lower, { is: mine.lumio, does: unseen }), down2: aboard(440, lower, { is: mine.pelmo, does: unseen }),
        me: { at: [934, 490], does: 'wave', tap: 'cheer', says: ['모두 타세요!', 'All aboard!'] },
        laid: { at: [100, 480], is: ramp, flies: true, does: unseen, sound: 'bump' },
        ramp: { at: [894, 474], is: ramp, sways: 'quivers',
          drag: { to: [20, 250, 280, 300], sound: 'click',
            then: { laid: becomes(popsUp('still'), 'still'),
              up1: becomes(popsUp('cheer'), 'dance'), up2: becomes(popsUp('cheer'), 'dance'), down1: becomes(popsUp('cheer'), 'dance'),
              down2: becomes(popsUp('cheer'), 'dance'), bodo: becomes(level('cheer'), level('wave')) } } },
      },
      order: ['ramp', 'me'],
    },
    {
      text: ['보돌이는 웃음을 꾹 참아요. 웃으면 덜컹덜컹!\n그런데 너무 웃겨요. 보돌이를 톡!',
        'Bodo mustn\'t laugh, or they will all bounce about.\nBut it is too funny. Tap him!'],
      scene: green(dusk, true) + place(booth(true), 860, 400, { size: 0.72 }), music: songs.dusk,
      who: {
        dragon: { at: [800, 336], size: 0.66, flies: true, does: 'dance', tap: 'cheer', voice: 'dino', says: ['간지러워!', 'That tickles!'] },
        princess: { at: [920, 336], size: 0.66, flies: true, does: 'dance', tap: 'cheer', voice: 'mirel', says: ['간질간질!', 'Tickle, tickle!'] },
        front: { at: [860, 400], is: place(boothFront, 0, 0, { size: 0.72 }) },
        bodo: { at: [480, 486], ...truck, does: holdsItIn, says: ['하하하하!', 'Ha ha ha ha!'],
          drag: { sound: 'boing', then: { bodo: becomes(laughs, laughs), pumpkin: becomes(giggles, giggles),
            ...Object.fromEntries(['wemi', 'duck', 'skav', 'lumio', 'pelmo'].map(who => [who, becomes('cheer', 'hop')])) } } },
        wemi: aboard(100, upper, { sound: 'drop' }), duck: aboard(200, upper, { size: 0.7, sound: 'duck' }),
        pumpkin: aboard(290, upper, { size: 0.7, does: 'still', sound: 'click' }),
        skav: aboard(400, upper, { sound: 'tap' }),
        lumio: aboard(120, lower, { sound: 'jump' }), pelmo: aboard(270, lower, { sound: 'bump' }),
        me: { at: [700, 492], size: 0.9, does: 'cheer', tap: toggles('cheer', 'cheer', 'cheer'), says: ['보돌아, 웃으면 안 돼!', 'Don\'t laugh, Bodo!'],
          later: { says: ['호박도 웃는다!', 'Even the pumpkin is laughing!'] } },
      },
      order: ['me', 'bodo', 'me'],
    },
  ],
})
