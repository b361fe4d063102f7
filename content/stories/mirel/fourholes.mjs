// Something red and round lies in the village, with four holes in it. It is a fine roundabout, a poor roof and a leaky boat.
import {
  alive, ball, both, box, cloud, disc, down, egg, fir, friend, hill, house, lighter, looking, matt, mountain, move, oval, picture, place, plump,
  posed, reeds, rod, rows, scattered, several, shade, shadow, shape, shop, sky, slab, solid, songs, squash, stroke, sun, together, townHouse,
  tree, tulip, white, withPart,
} from '../../kit.mjs'
import { pirouette, popsUp, softly, trembling, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, holds, justOnce, story } from '../manuscript.mjs'
import { showing } from '../manuscript.scenery.mjs'

// ---- the thing ------------------------------------------------------------------------------------------------------------
const red = '#f2503f', four = [[-1, -1], [1, -1], [-1, 1], [1, 1]]
const faceOf = r => disc(0, 0, r, ball(lighter(red, 0.25), red)) + disc(0, 0, r * 0.88, 'none', { line: shade(red, 0.25), width: r * 0.05 }) +
  disc(0, 0, r * 0.74, ball(lighter(red, 0.1), shade(red, 0.1))) + rows(four, (x, y) => disc(x * r * 0.25, y * r * 0.25, r * 0.14, '#8c2b3a'))
const lying = more => alive({ body: shape('M-210 0V34C-210 146 210 146 210 34V0Z', down(shade(red, 0.2), shade(red, 0.55))),
  flat: [disc(0, 0, 4, red), 0, 0], top: [faceOf(210), 0, 0, 'flat'], ...more }, { foot: [0, 118] })
const flat = { length: 1, flat: { tall: [0.4] }, top: { turn: [22] } }
const spinning = { length: 2, flat: flat.flat, top: { turn: [22, 742] }, rider: pirouette(2, 2) }
const button = lying(), ride = lying({ rider: [place(posed(friend('chick'), 'cheer'), 0, 22, { size: 0.72 }), 0, 0] })

// ---- he who lost it ---------------------------------------------------------------------------------------------------------
const wool = '#7cbf6b', dark = shade(wool, 0.3), mossy = '#9ad17c'
const knitted = several(66, i => stroke(`M${i % 11 * 46 - 252 + Math.floor(i / 11) % 2 * 23} ${-400 + Math.floor(i / 11) * 66}l11 12l11 -12`,
  dark, 5, 0.5))
const stitched = place(faceOf(48) + stroke('M-12 -12L12 12M12 -12L-12 12', '#fff3d6', 6), 0, 0)
const sleeping = alive({
  armL: [solid(egg(-226, -240, 52, 140), wool) + solid(egg(-232, -104, 42), '#e9c39b'), -200, -360],
  armR: [solid(egg(226, -240, 52, 140), wool) + solid(egg(232, -104, 42), '#e9c39b'), 200, -360],
  body: matt('M-230 10Q-262 -250 -160 -396Q0 -450 160 -396Q262 -250 230 10Z', wool, knitted, stroke('M0 -430V20', dark, 6)) +
    rows([-330, -110, -10], y => place(stitched, 0, y)),
  missing: [{ none: disc(0, -220, 12, dark) + stroke('M0 -220q14 20 4 38M0 -220q-16 14 -10 34', '#fff3d6', 5), sewn: place(stitched, 0, -220) },
    0, -220],
  head: [solid(egg(0, -474, 146, 116), '#e9c39b') + both(s => solid(egg(s * 146, -470, 24, 30), '#e9c39b')), 0, -400],
}, { face: { at: [0, -484], size: 2.3 }, foot: [0, 0] })
const hat = matt('M-182 -520Q-170 -680 0 -696Q170 -680 182 -520Q0 -584 -182 -520Z', mossy,
  scattered(18, { x: -160, y: -680, w: 320, h: 130 }, (x, y) => oval(x, y, 16, 7, lighter(mossy, 0.35)))) +
  rows([[-96, -632, 0.8], [-30, -676, 1], [58, -662, 0.7], [112, -620, 0.9]], (x, y, size) => fir(x, y, size))
const grass = matt('M-180 -566Q0 -626 180 -566Q226 -470 300 -380Q262 -398 226 -360Q180 -396 130 -352Q66 -390 0 -350Q-66 -390 -130 -352Q-180 -396 -226 -360Q-262 -398 -300 -380Q-226 -470 -180 -566Z',
  mossy, scattered(16, { x: -220, y: -540, w: 440, h: 150, seed: 6 }, (x, y) => oval(x, y, 18, 7, lighter(mossy, 0.35)))) +
  rows([[-190, -440, 0.8], [196, -470, 0.7], [90, -420, 0.5]], (x, y, size) => tree(x, y, size, '#8cc46e'))
const giant = { ...withPart(withPart(sleeping, 'grass', { at: [0, -560], on: 'head', shows: grass }), 'cap',
  { at: [0, -560], on: 'head', shows: hat }), reach: 860 }
const lifted = does => together(does, { grass: { tall: [0.04], wide: [0.56] } }), sewn = does => showing('missing', 'sewn', lifted(does))
const hidden = { length: 2, grass: { tall: [1] } }, shivers = { ...trembling(hidden), length: 1 }
const wakes = move(1.4, looking('surprised', 'o'), { grass: { tall: [[0, 1], [0.5, 0.04]], wide: [[0, 1], [0.5, 0.56]] },
  head: { lift: [0, 16, 0] } })
const peers = sewn(move(2.4, looking([[0, 'open'], [2, 'closed'], [2.15, 'open']], 'smile'),
  { face: { lift: [0, -16, -16, 0] }, head: { turn: [0, 5, 5, 0] } }))
const winks = lifted(move(1.8, looking([[0, 'open'], [0.5, 'wink'], [1.4, 'open']], 'open'), { head: { turn: [0, 7, 7, 0] } }))
const him = { is: giant, voice: 'elephant', flies: true }

// ---- the village ------------------------------------------------------------------------------------------------------------
const winter = { colours: ['#b9d4f0', '#e3e9f5', '#fdf0e6'], grass: ['#dfeac4', '#b9d29a'], trees: '#e6c9b8', snow: true }
const spring = { colours: ['#7fd0ff', '#d2f2ff', '#fff6da'], grass: ['#c9ee8f', '#8fd265'], trees: '#ffb3cf' }
const rainy = { colours: ['#8f9cd6', '#c3cbe8', '#e6e9f2'], grass: ['#b9cbb0', '#93b08c'], trees: '#b9a9c4' }
const golden = { colours: ['#ffbf8a', '#ffe0b8', '#fff3e0'], grass: ['#e6dca0', '#bccb86'], trees: '#f0b9a0' }
const afar = ({ colours, grass: [pale] }) => sky(1024, 440, colours) + cloud(170, 80, 0.8) + mountain(120, 400, 1.3, '#b9c9ea') +
  mountain(930, 400, 1.5, '#b9c9ea') + hill(1024, 614, 360, [lighter(pale, 0.3), pale], { swing: 18 })
/** What stands before the hill that is no hill: the houses, and the market place. */
const houses = ({ grass: colours, trees, snow }) => hill(1024, 614, 404, colours, { swing: 5, waves: 1 }) + tree(392, 408, 1.1, trees) +
  tree(640, 408, 1.2, trees) + townHouse(330, 420, 0.86, { colour: '#ffe0c4', tiles: '#8fa8e8' }) +
  house(120, 440, 1.35, { walls: '#fff3dc', tiles: '#ff9a7a' }) + townHouse(710, 420, 0.8, { colour: '#d9e6ff', tiles: '#f2b04f' }) +
  shop(900, 440, 1.25, { colour: '#5fc4b0', sells: 'bread' }) + oval(512, 476, 500, 70, down('#f6e6d2', '#e3cbb2')) +
  scattered(26, { x: 90, y: 430, w: 840, h: 90, seed: 5 }, (x, y, _, i) => oval(x, y, 17 + i % 3 * 4, 6, '#d6bca4', { see: 0.7 })) +
  (snow ? scattered(9, { x: 0, y: 540, w: 1024, h: 60, seed: 3 }, (x, y, near, i) => oval(x, y, 60 + i % 3 * 26, 13, white)) :
    several(9, i => tulip(40 + i * 118, 600 - i % 2 * 12, 1.2, i % 2 ? '#ff7d9c' : '#ffd23e')))
const village = time => afar(time) + place(posed(giant, hidden), 512, 664, { size: 0.95 }) + houses(time)
const emptySpot = oval(512, 470, 190, 44, '#fdf3e4') + oval(512, 470, 190, 44, 'none', { line: '#cdb094', width: 5 })
const front = time => ({ at: [0, 0], is: houses(time) })

const pan = colour => solid(slab(-46, -48, 46, 0, 10, 20), colour) + both(s => rod(`M${s * 48} -36h${s * 12}`, shade(colour, 0.3), 9)) +
  oval(0, -46, 44, 8, shade(colour, 0.5))
const leaks = [376, 455, 569, 648]
const underneath = sky(1024, 614, rainy.colours) + hill(1024, 614, 350, rainy.grass, { swing: 12 }) + house(170, 380, 0.8, { tiles: '#a98fb8' }) +
  townHouse(860, 380, 0.8) + oval(512, 486, 540, 90, down('#e6dcd6', '#cdbfb8')) + both(s => rod(`M${512 + s * 350} 120V450`, '#b9835a', 30))
const pans = rows(leaks.slice(2), (x, i) => shadow(x, 480, 40) + place(pan(i ? '#ffc24f' : '#7fb8f5'), x, 482, { size: 0.8 }))
const roof = place(posed(button, flat), 0, 0, { size: 2 })
const drips = alive(rows(leaks, (x, i) => rows([252, 294, 336, 378], y =>
  plump(`M${x} ${y + i % 2 * 20}q12 16 0 26q-12 -10 0 -26Z`, '#6cc4f5', 1))), { foot: [0, 0] })
const caught = { size: 0.8, flies: true, does: unseen, sound: softly('drop') }, underLeaks = [320, 250, 200, 270]
const dripping = { length: 0.6, body: { lift: [0, -42], even: true } }
const rain = both(s => scattered(16, { x: 434, y: 20, w: 66, h: 540, seed: s + 7 }, (x, y) => stroke(`M${512 + s * x} ${y}v34`, '#dfeaff', 4, 0.8)))
const lake = sky(1024, 330, winter.colours) + mountain(250, 320, 1.4, '#b9c9ea') + mountain(820, 320, 1.2, '#b9c9ea') +
  hill(1024, 330, 280, winter.grass, { swing: 14 }) + tree(90, 300, 1.2, winter.trees) + tree(930, 296, 1.4, winter.trees) +
  box(0, 300, 1024, 320, 0, down('#a9dcf2', '#5cb0e0')) + scattered(26, { y: 320, w: 1024, h: 280 }, (x, y, near) =>
    stroke(`M${x} ${y}q${12 * near} 8 ${24 * near} 0t${24 * near} 0`, white, 3, 0.6)) + reeds(40, 520, 2) +
  shape('M760 614Q800 480 1024 470V614Z', down(...winter.grass))
const spout = both(s => rod(`M0 0Q${s * 6} -120 ${s * 46} -60`, '#8fdcff', 15)) + rod('M0 0V-110', '#c4f0ff', 18)
const above = picture(1024, 1500, sky(1024, 1500, ['#9fd0f5', '#cfe6fa', '#fdf0e6']), cloud(130, 520, 1.2), cloud(900, 640, 1),
  cloud(160, 900, 0.9), cloud(900, 1080, 1.2))
const plank = both(s => rod(`M${s * 150} -600V0`, '#d9a56b', 9)) + solid(slab(-200, -8, 200, 16, 8), '#e8b57e')

const me = hero('bear'), bottom = hero('bear', { sits: true })
const sniffs = move(1.6, { head: { lift: [0, 7, -3, 7, -3, 7, 0], turn: [0, 6, 6, 6, 0] }, body: squash([1, 1.05, 0.98, 1.05, 0.98, 1.05, 1]) })

export default story({
  shelf: ['mirel', 3, 2],
  title: ['누구 단추일까?', 'The Very\nBig Button'],
  colour: '#5aa84f',
  version: 3,
  cover: { page: 2, at: [512, 322], width: 540 },
  music: songs.morning,
  cast: { me, mirel: friend('mirel'), fennic: friend('fennic'), button, ride },
  roles: { me: ['나', 'Me'], mirel: ['미렐', 'Mirel'], fennic: ['페닉', 'Fennic'] },
  pages: [
    {
      text: ['아침에 보니 마을에 빨갛고 둥근 것이 있어요.\n{name}를 눌러 냄새를 맡아 봐요. 킁킁!',
        'Something big and red lies in the village.\nTap {name} for a good long sniff!'],
      scene: village(winter),
      who: {
        button: { at: [540, 400], size: 0.86, flies: true, does: flat, tap: { ...flat, body: squash([1, 0.9, 1.05, 1]) }, sound: 'bump' },
        mirel: { at: [850, 486], tap: 'surprise', says: ['이게 뭐지?', 'What can it be?'] },
        me: { at: [250, 488], size: 1.1, tap: sniffs, says: ['킁킁, 양털 냄새가 나!', 'Sniff, sniff! It smells of wool!'] },
      },
      order: ['me', 'mirel'],
    },
    {
      text: ['알았다! 놀이터 뺑뺑이예요.\n톡 눌러서 뱅글뱅글 돌려 보세요!', 'I know! It\'s a roundabout!\nTap it, and round it goes!'],
      scene: village(winter), sound: 'sparkle',
      who: {
        ride: { at: [512, 372], size: 1.15, flies: true, does: flat, tap: spinning, voice: 'chick',
          says: ['빙글빙글, 신난다!', 'Wheee! Round and round!'] },
        fennic: { at: [870, 490], does: 'dance', tap: 'cheer', says: ['다음은 나!', 'Me next!'] },
        me: { at: [150, 490], tap: 'cheer', says: ['꽉 잡아!', 'Hold on tight!'] },
      },
      order: ['ride', 'fennic'],
    },
    {
      text: ['비가 와요. 그럼 지붕이에요! 어, 똑똑똑?\n물이 새는 곳에 냄비를 놓아 주세요.', 'It\'s raining. Then it must be a roof! Drip, drip!\nPut a pot under each leak.'],
      scene: underneath,
      who: {
        rain: { at: [0, 0], is: rain, scrolls: ['down', 1] },
        drips: { at: [0, 0], is: drips, flies: true, does: dripping },
        roof: { at: [512, 46], is: roof },
        pans: { at: [0, 0], is: pans },
        me: { at: [760, 486], size: 0.9, flip: true, does: 'point', tap: 'shake', says: ['내 코에도 똑!', 'One fell on my nose!'] },
        mirel: { at: [872, 484], size: 0.9, does: 'sad', tap: holds('hop'), says: ['똑똑똑, 노래 같아!', 'Plip, plop! It\'s a song!'] },
        first: { ...caught, at: [leaks[0], 482], is: pan('#6fcf8a') },
        second: { ...caught, at: [leaks[1], 482], is: pan('#ff8fb5') },
        green: { at: [160, 484], is: pan('#6fcf8a'), sways: 'quivers',
          drag: { to: underLeaks, then: { first: holds(popsUp('still')), mirel: holds('hop') } } },
        pink: { at: [272, 484], is: pan('#ff8fb5'), sways: 'quivers',
          drag: { to: underLeaks, then: { second: holds(popsUp('still')), mirel: holds('cheer') } } },
      },
      order: ['green', 'pink'],
    },
    {
      text: ['그럼 배예요! 앗, 구멍에서 물이 퐁퐁!\n{name} 엉덩이로 구멍을 막아 주세요.', 'Then it must be a boat! Oh no, a leak!\nQuick, sit {name} on the hole!'],
      scene: lake,
      who: {
        boat: { at: [420, 400], is: button, size: 1.4, flies: true, does: { ...flat, top: { turn: [45] } } },
        fennic: { at: [420, 366], is: friend('fennic', { sits: true }), size: 0.85, flies: true, tap: 'shake',
          says: ['나도 막았어!', 'I\'m plugging one, too!'] },
        mirel: { at: [300, 408], is: friend('mirel', { sits: true }), size: 0.85, flies: true, tap: 'wave',
          says: ['엉덩이가 차가워!', 'My bottom is cold!'] },
        spout: { at: [524, 400], is: spout, sways: 'quivers' },
        aboard: { at: [536, 408], is: bottom, size: 0.9, flies: true, does: unseen, says: ['쏙!', 'Plop!'] },
        chick: { at: [420, 452], is: friend('chick', { sits: true }), size: 0.6, flies: true, tap: 'wave', says: ['삐악!', 'Cheep!'] },
        me: { at: [906, 494], does: 'hop', drag: { to: [400, 240, 270, 260], hides: ['spout'], says: ['나도 탈래!', 'Wait for me!'],
          then: { aboard: becomes(popsUp('cheer'), 'wave') } } },
      },
      order: ['me', 'fennic'],
    },
    {
      text: ['그때 뒤에 있던 언덕이 덜덜덜 떨어요.\n언덕을 톡톡 두드려 보세요.', 'Just then the hill behind the village shivers.\nKnock, knock! Tap the hill.'],
      scene: afar(winter),
      who: {
        giant: { at: [512, 664], ...him, size: 0.95, does: shivers, tap: becomes(wakes, lifted('sad')),
          says: ['으으, 배가 시려!', 'Brrr! My tummy is cold!'] },
        houses: front(winter),
        me: { at: [200, 488], does: 'surprise', tap: 'surprise', says: ['땅이 흔들흔들해!', 'The ground is wobbling!'] },
        mirel: { at: [830, 488], does: 'surprise', tap: 'shake', says: ['덜덜, 나도 떨려!', 'It makes me shiver, too!'] },
      },
      order: ['giant', 'me'],
    },
    {
      text: ['언덕이 아니라 커다란 거인이었어요!\n왜 배가 시릴까요? 거인을 눌러 보세요.', 'It is no hill at all. It is a giant!\nWhy is his tummy cold? Tap him and see.'],
      scene: above,
      who: {
        giant: { at: [512, 990], ...him, size: 1.5, does: lifted('sad'), tap: justOnce(lifted('surprise')),
          says: ['어? 단추가 없네!', 'Oh! I\'ve lost a button!'], shifts: { by: [0, -400], seconds: 1.8 } },
        me: { at: [178, 470], is: bottom, size: 0.8, flies: true, tap: 'wave', says: ['우아, 높다!', 'It\'s high up here!'] },
        chick: { at: [846, 470], is: friend('chick', { sits: true }), size: 0.7, flies: true, tap: 'wave', says: ['삐악!', 'Cheep!'] },
      },
      order: ['giant'],
    },
    {
      text: ['단추였구나! 영차, 영차!\n거인 옷에 단추를 달아 주세요.', 'So it\'s a button! Heave-ho, heave-ho!\nPut it back on the giant\'s coat.'],
      scene: above, music: songs.letters,
      who: {
        giant: { at: [600, 590], ...him, size: 1.5, does: lifted('stand'), tap: lifted(together('talk', { all: { shift: [0, 9, -9, 0] } })),
          says: ['내 단추가 거기 있었구나!', 'So that\'s where my button was!'] },
        plank: { at: [170, 480], is: plank },
        me: { at: [62, 476], size: 0.8, flies: true, does: 'work', tap: 'cheer', says: ['영차!', 'Heave-ho!'] },
        fennic: { at: [170, 476], size: 0.8, flies: true, does: 'work', tap: 'cheer', says: ['꼭꼭 달자!', 'Nice and tight!'] },
        button: { at: [300, 394], is: faceOf(76), sways: 'quivers',
          drag: { to: [400, 20, 600, 500], sound: 'chime', then: { giant: becomes(sewn('cheer'), sewn('wave')) } } },
      },
      order: ['button', 'me'],
    },
    {
      text: ['거인은 따뜻해졌어요. 그런데 뺑뺑이가 없어졌네요.\n거인을 누르면 거인도 내려다봐요.',
        'Now the giant is warm. But the roundabout is gone.\nTap him, and he looks down, too.'],
      scene: afar(golden),
      who: {
        giant: { at: [512, 664], ...him, size: 0.95, does: sewn('stand'), tap: peers, says: ['흐음.', 'Hmm.'] },
        houses: front(golden),
        spot: { at: [0, 0], is: emptySpot },
        mirel: { at: [800, 488], does: 'sad', tap: 'shake', says: ['심심하다.', 'Nothing to do.'] },
        me: { at: [230, 488], does: 'sad', tap: 'shake', says: ['빙글빙글 하고 싶다.', 'I miss going round.'] },
      },
      order: ['me', 'mirel', 'giant'],
    },
    {
      text: ['따뜻한 봄날, 단추가 또 마을에 있어요!\n"어이쿠, 또 떨어졌네." 톡! 빙글빙글!',
        'One warm day the button is back in the village!\n"Oops, it fell off again." Tap it. Round we go!'],
      scene: afar(spring) + sun(880, 110), sound: 'sparkle',
      who: {
        giant: { at: [512, 664], ...him, size: 0.95, does: lifted('stand'), tap: winks, says: ['어이쿠, 또 떨어졌네!', 'Oops! It fell off again!'] },
        houses: front(spring),
        ride: { at: [512, 430], size: 0.78, flies: true, does: flat, tap: spinning, voice: 'chick',
          says: ['빙글빙글, 신난다!', 'Wheee! Round and round!'] },
        mirel: { at: [850, 488], does: 'dance', tap: 'cheer', sound: 'cheer' },
        me: { at: [170, 488], does: 'dance', tap: 'cheer', says: ['고마워요, 거인님!', 'Thank you, giant!'] },
      },
      order: ['giant', 'ride', 'me'],
    },
  ],
})
