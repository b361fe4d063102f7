// Kelpo is afraid of the tunnel. With the child beside him he goes in, and soon comforts somebody smaller.
import {
  again, alive, arch, around, bead, both, box, bunting, cloud, disc, down, egg, fir, friend, glow, hill, holding, icon, lighter, mountain,
  mushroom, oval, place, plump, posed, posy, rock, rod, rounded, rows, several, shade, shape, signpost, silhouette, skies, sky, slab,
  solid, songs, stars, stroke, together, twinkle, vehicle,
} from '../../kit.mjs'
import { jiggle, popsUp, softly, trembling, unseen } from '../manuscript.acting.mjs'
import { answer, becomes, hero, keeps, story } from '../manuscript.mjs'
import { dressed, smallEared } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const cliff = '#b9a8d8', deep = '#39336e'
const heart = alive(icon('red-heart', 0, 0, 130), { foot: [0, 0] })
const thumps = length => ({ length, body: { size: [1, 1.2, 1] } })
const sails = around(4, i => solid('M0 0V-104Q74 -84 56 -30Z', ['#ff7d8e', '#ffd23e', '#5fd9ac', '#7fb8f5'][i])) + bead(0, 0, 13, '#ffffff')
/** With a pinwheel in the ground, so far beside it, which turns as soon as somebody `blows`. */
const atItsPinwheel = (figure, x) => dressed(dressed(figure, 'stick', rod(`M${x} 0V-160`, '#e8b57e', 11), { on: 'root', at: [x, 0] }),
  'sails', place(sails, x, -160, { size: 0.75 }), { on: 'root', at: [x, -160] })
const blows = together('call', { sails: { turn: [[0, 0], [0.3, 0, 'quickening'], [1, 360, 'even'], [1.6, 1080, 'slowing'], [2.4, 1440]] } })
const lantern = disc(0, -60, 90, glow('#fff0a8')) + stroke('M-22 -104Q0 -150 22 -104', '#ff8433', 7) + solid(slab(-32, -98, 32, -14, 20), '#fff3a8') +
  solid(slab(-34, -110, 34, -90, 9), '#ff8433') + solid(slab(-38, -20, 38, 0, 9), '#ff8433')
const shard = (x, tall, turn, colour) => place(solid(rounded(6, [-20, 0], [-27, 30 - tall], [0, -tall], [27, 30 - tall], [20, 0]), colour,
  shape(`M0 ${-tall}V0H30V${-tall}Z`, shade(colour, 0.25), { see: 0.5 })), x, 0, { turn })
const cluster = colour => shard(-26, 100, -24, colour) + shard(28, 112, 22, colour) + shard(0, 160, 0, lighter(colour, 0.15))
const crystal = colour => alive({ halo: { off: disc(0, -70, 74, glow(colour), { see: 0.3 }),
  on: disc(0, -80, 110, glow(lighter(colour, 0.5))) + twinkle(-70, -150, 18) + twinkle(76, -120, 14) }, body: cluster(colour) },
  { foot: [0, 0] })
const rings = together(jiggle, { halo: { look: ['on'] } }), shines = { length: 1.6, halo: { look: ['on'], see: [1, 0.6, 1] } },
  lightsUp = answer(9, rings, { 3: rings, 2: shines })
const bat = alive({ wings: [both(s => plump(`M0 0Q${s * 40} -50 ${s * 78} -10Q${s * 56} -12 ${s * 50} 10Q${s * 30} 0 ${s * 20} 20Z`, '#9a7bf0')),
  0, 0],
  body: both(s => plump(`M${s * 6} -24L${s * 24} -46L${s * 26} -12Z`, '#b99cf0')) + solid(egg(0, 0, 32, 30), '#b99cf0') },
  { face: { at: [0, -4], size: 0.5 } })
const flaps = does => together(does, { wings: { tall: again(6, 1, 0.4) } })
const campfire = alive({ logs: rod('M-56 -6L56 -24M56 -6L-56 -24', '#a8744f', 20),
  body: disc(0, -60, 110, glow('#ffd98a')) + icon('fire', 0, -74, 120) })

// ---- places -------------------------------------------------------------------------------------------------------------
const portal = (x, y, size, inside = down('#241f52', deep)) => place(arch(400, 380, '#e3d8f0') + several(9, i =>
  place(stroke('M0 -164V-198', '#b9a8d8', 5), 0, -180, { turn: i * 22.5 - 90 })) + arch(324, 342, inside), x, y, { size })
const way = 'M-30 500Q300 480 480 430T720 372'
const valley = sky(1024, 400, skies.morning) + cloud(160, 110, 0.9) + mountain(330, 340, 1.2) + mountain(740, 390, 2.5, cliff) +
  hill(1024, 614, 380, ['#a9dfb9', '#7fce8a'], { swing: 8 }) + stroke(way, '#f8e0ae', 56) + portal(740, 392, 0.24) +
  rows([[60, 410, 1.1], [140, 396, 0.8], [560, 384, 0.6], [880, 440, 1.1], [970, 500, 1.7], [640, 500, 1]], (x, y, size) => fir(x, y, size))
const rockFace = solid('M380 -20H1060V500H330Q300 300 380 200Q340 80 380 -20Z', cliff,
  several(12, i => oval(400 + i * 173 % 620, i * 41, 46, 16, shade(cliff, 0.2), { see: 0.5 })))
const verge = box(0, 460, 1024, 154, 0, down('#f8e0ae', '#e8c488'))
const mouth = sky(1024, 480, skies.morning) + fir(70, 470, 3.4) + fir(230, 470, 2.2) + rockFace + verge + portal(730, 462, 1.15) + rock(980, 500, 2)
const layBy = sky(1024, 480, skies.morning) + mountain(530, 420, 2.4, '#d0c4e8') + hill(1024, 614, 400, ['#a9dfb9', '#7fce8a'], { swing: 14 }) +
  fir(980, 440, 3) + fir(30, 430, 2.4) + verge + mushroom(960, 580, 2.2)
const cave = (light = '#4f4896') => box(0, 0, 1024, 614, 0, down('#2b2660', light)) +
  several(4, i => place(arch(210, 300 + i % 2 * 50, '#241f52', { see: 0.35 }), 128 + i * 256, 440)) +
  several(8, i => plump(rounded(14, [i * 128 + 6, -20], [i * 128 + 122, -20], [i * 128 + 64, 70 + i * 47 % 80]), '#655ca8')) +
  box(0, 430, 1024, 184, 0, down('#7a70b8', '#574e9a')) + several(8, i => oval(60 + i * 128, 470 + i * 37 % 120, 26, 7, '#8f86c9'))
const wayOut = cave() + disc(800, 300, 380, glow('#fff6c4'), { see: 0.7 }) + shape('M640 440H960L1024 614H330Z', '#fff6c4', { see: 0.35 }) +
  portal(800, 442, 1.05, down('#8fdcff', '#fff6d0', '#a2df66')) + fir(924, 436, 1.05) + cloud(770, 170, 0.5)
const camp = sky(1024, 380, skies.evening) + stars(1024, 140, 14) + mountain(320, 370, 2.35, cliff) + portal(90, 366, 0.2) +
  hill(1024, 614, 350, ['#a9d89a', '#6cb878'], { swing: 6 }) + oval(520, 410, 190, 20, '#ffd0c4') + fir(990, 420, 3) +
  bunting([680, 110], [990, 170], 40, 1.2) + rod('M680 110V380', '#a8744f', 8) + posy(60, 590, 1.8)

const me = hero('panda'), guide = holding(me, place(lantern, 16, 64, { size: 0.55 })), afraid = trembling('sad')
const mouse = smallEared(friend('mouse'))

export default story({
  shelf: ['bexa', 1, 0],
  version: 6,
  title: ['깜깜해도\n괜찮아', 'Kelpo and\nthe Tunnel'],
  colour: '#9a7bf0',
  cover: { page: 2, at: [506, 318], width: 612 },
  music: songs.stroll,
  say: { '룰릭 할': '룰릭  할' },   // two spaces keep words apart
  cast: { me, heart, mouse, bat, campfire, kelpo: vehicle('kelpo'), wemi: vehicle('wemi'), rulik: vehicle('rulik') },
  roles: { me: ['나', 'Me'], kelpo: ['켈포', 'Kelpo'], wemi: ['웨미', 'Wemi'] },
  pages: [
    {
      text: ['{name}와 켈포가 캠핑을 가요.\n룰릭 할아버지가 산 너머에서 기다려요.', '{name} and Kelpo are going camping.\nGrandpa Rulik is waiting beyond the mountain.'],
      scene: valley + signpost(590, 420, 0.8, 'camping'),
      who: {
        me: { at: [130, 494], size: 0.6, does: 'walk', tap: 'hop', says: ['출발!', 'Off we go!'] },
        kelpo: { at: [300, 484], size: 0.6, does: 'drive', tap: 'cheer', zooms: { to: 1.25, back: 0.6 },
          says: ['산이 정말 크다!', 'What a big mountain!'] },
      },
    },
    {
      text: ['그런데 깜깜한 터널이 나타났어요.\n켈포가 우뚝 멈춰 섰어요.', 'But the road goes into a dark, dark tunnel.\nKelpo stops. He will not go in.'],
      scene: mouth,
      who: {
        bat: { at: [740, 220], flies: true, after: 3, does: flaps('stand'), wanders: [660, 170, 150, 110], tap: flaps('hop'), sound: 'whee' },
        me: { at: [500, 484], size: 0.8, tap: 'point', says: ['왜 그래, 켈포야?', 'What is it, Kelpo?'] },
        kelpo: { at: [300, 488], size: 0.8, does: afraid, says: ['난 못 가!', 'I can\'t do it!'],
          runs: { to: [130, 488], seconds: 1.2, moving: 'dangle', then: becomes('shake', afraid), meets: { me: 'surprise' } } },
      },
      order: ['kelpo'],
    },
    {
      text: ['"무서워서 가슴이 콩닥콩닥해."\n{name}가 말해요. "내가 옆에 있을게."',
        '"I\'m scared. My heart goes thump, thump."\n{name} says, "I\'m right here with you."'],
      scene: layBy,
      who: {
        kelpo: { at: [290, 530], size: 2, does: afraid, tap: becomes('talk', 'stand'), says: ['같이 가 줄래?', 'Will you come with me?'] },
        me: { at: [780, 560], size: 1.6, tap: 'wave', says: ['무서워도 괜찮아.', 'It\'s all right to be scared.'] },
        heart: { at: [560, 130], flies: true, does: thumps(0.35), tap: keeps(thumps(1.4)), sound: 'chime' },
      },
      order: ['kelpo', 'me', 'heart'],
    },
    {
      text: ['숨을 크게 들이쉬고, 후 하고 불어요.\n바람개비가 돌면 마음이 편안해져요.',
        'Take a big breath in, and blow it out.\nRound go the windmills. That feels better!'],
      scene: layBy,
      who: {
        kelpo: { at: [200, 490], size: 1.2, is: atItsPinwheel(vehicle('kelpo'), 190), tap: blows, says: ['후우!', 'Whoo!'] },
        me: { at: [830, 490], size: 1.2, is: atItsPinwheel(me, -160), tap: blows, says: ['한 번 더, 후우!', 'Once more. Whoo!'] },
      },
    },
    {
      text: ['살금살금 들어가요. 앗, 커다란 그림자!\n누구일까요? 등불을 눌러 보세요.',
        'In they creep. Oh! A great big shadow!\nWho can it be? Tap the lantern and see.'],
      scene: cave() + disc(780, 270, 280, glow('#8f86c9')) + rock(540, 480, 2), music: songs.dusk,
      who: {
        shadow: { at: [790, 436], is: place(silhouette(posed(mouse, 'surprise', 0.6), '#241f52'), 0, 0, { size: 1.5 }), sways: 'floats' },
        mouse: { at: [790, 470], size: 0.6, flies: true, does: unseen, says: ['찍찍, 나야 나!', 'Squeak! It\'s only me!'] },
        kelpo: { at: [130, 490], size: 0.8, does: afraid, sound: 'whee' },
        me: { at: [360, 484], does: 'point' },
        lantern: { at: [540, 424], is: lantern, sways: 'quivers', drag: { hides: ['shadow'], sound: 'sparkle',
          then: { mouse: becomes(popsUp('hop'), 'wave'), kelpo: becomes('surprise', 'dance') } } },
      },
    },
    {
      text: ['와, 터널 속에 보석이 가득해요!\n톡톡 건드리면 반짝반짝 빛나요.', 'Wow, the tunnel is full of crystals!\nGive them a tap, and they light up.'],
      scene: cave('#6a54b0'), music: songs.dusk,
      who: {
        glints: { at: [512, 170], is: several(7, i => twinkle(i * 130 - 390, i * 53 % 90 - 40, 10 + i % 3 * 4)), sways: 'blinks' },
        pink: { at: [130, 440], size: 1.3, is: crystal('#ff9fd0'), tap: lightsUp, sound: 'twinkle' },
        blue: { at: [910, 470], size: 1.3, is: crystal('#62d5ea'), tap: answer(11, rings, { 3: rings, 4: shines }), sound: 'sparkle' },
        gold: { at: [720, 430], is: crystal('#ffd23e'), tap: answer(10, rings, { 2: rings, 3: shines }), sound: 'chime' },
        me: { at: [330, 470], is: guide, size: 0.8, does: 'wave' },
        kelpo: { at: [540, 490], size: 0.8, tap: 'cheer', says: ['정말 예쁘다!', 'How pretty!'] },
        violet: { at: [60, 610], is: crystal('#9a7bf0'), tap: lightsUp, sound: 'chime' },
        pale: { at: [980, 620], is: crystal('#7fb8f5'), tap: lightsUp, sound: 'twinkle' },
      },
    },
    {
      text: ['훌쩍훌쩍, 꼬마 웨미가 울고 있어요.\n이번에는 켈포가 달래 줄 차례예요. 톡 눌러 주세요!',
        'Sniff, sniff. Little Wemi is scared, too.\nNow it is Kelpo\'s turn to help. Tap him!'],
      scene: cave('#6a54b0') + disc(600, 360, 300, glow('#ffe9a8'), { see: 0.5 }) + place(cluster('#ff9fd0'), 950, 440) +
        place(cluster('#62d5ea'), 590, 432, { size: 0.7 }), music: songs.dusk,
      who: {
        me: { at: [110, 450], is: guide, size: 0.8, tap: 'wave', says: ['내가 불을 비춰 줄게.', 'I\'ll hold the light.'] },
        love: { at: [650, 210], is: heart, flies: true, does: unseen, sound: 'twinkle' },
        wemi: { at: [780, 488], size: 0.8, flip: true, does: 'cry', sound: 'chime' },
        kelpo: { at: [370, 492], size: 1.1, says: ['괜찮아, 내가 옆에 있을게.', 'It\'s all right. I\'m right here with you.'],
          runs: { to: [520, 492], seconds: 2.7, moving: 'drive', then: keeps('talk'),
            meets: { wemi: becomes('hop', 'stand'), love: keeps(thumps(1.4)) } } },
      },
      order: ['kelpo', 'me'],
    },
    {
      text: ['저기 환한 빛이 보여요!\n용감한 켈포를 밖으로 데려다주세요.', 'Look, there is the light!\nDrive brave Kelpo out into the sun.'],
      scene: wayOut,
      who: {
        outside: { at: [790, 440], is: vehicle('kelpo'), size: 0.8, flies: true, does: unseen, says: ['내가 해냈어!', 'I did it!'] },
        me: { at: [90, 470], is: guide, size: 0.8, does: 'walk', sound: softly('cheer') },
        mouse: { at: [376, 486], size: 0.3, does: 'walk', tap: 'hop', says: ['찍찍, 나도 갈래!', 'Squeak! Me, too!'] },
        wemi: { at: [250, 490], size: 0.6, does: 'drive', tap: 'hop', says: ['이제 안 무서워!', 'I\'m not scared now!'] },
        kelpo: { at: [520, 490], drag: { to: [640, 80, 350, 400], moving: 'drive', sound: 'engine',
          then: { outside: becomes(popsUp('cheer'), 'dance'), me: becomes('cheer', 'walk') } } },
      },
    },
    {
      text: ['앗, 산에 커다란 그림자! 할아버지가 덜덜 떨어요.\n{name}가 속삭여요. "웨미야, 네 차례야!"',
        'Oh! A great big shadow! Grandpa Rulik is shaking.\n{name} whispers, "Your turn, Wemi!"'],
      scene: camp,
      who: {
        shadow: { at: [320, 356], is: silhouette(mouse, '#75639f'), size: 1.05, flies: true, does: 'wave', sound: softly('whee', 0.9) },
        kelpo: { at: [110, 484], size: 0.85, tap: 'dance', says: ['네가 옆에 있어서 용기가 났어.', 'You stayed with me. That made me brave.'] },
        me: { at: [276, 492], is: hero('panda', { sits: true }), size: 0.8, tap: 'wave', says: ['우리도 옆에 있어요!', 'We\'re all here with you!'] },
        mouse: { at: [506, 420], size: 0.38, does: 'wave', tap: 'hop', says: ['찍찍, 또 나야!', 'Squeak! Me again!'],
          drag: { then: { mouse: 'hop', shadow: 'hop' } } },
        rulik: { at: [850, 430], size: 1.1, flip: true, does: afraid, says: ['고맙다, 꼬마야. 이제 안 무섭구나!', 'Thank you, little one. That\'s better!'] },
        campfire: { at: [594, 480], flies: true, does: { length: 0.8, body: { tall: [1, 1.1, 1], turn: [-2, 2, -2] } } },
        sparks: { at: [594, 320], is: twinkle(-16, 0, 8, '#ffe680') + twinkle(18, 26, 6, '#ffe680'), flashes: 'quickly' },
        wemi: { at: [400, 502], size: 0.6, says: ['할아버지, 제가 옆에 있을게요!', 'I\'m right here with you, Grandpa!'],
          runs: { to: [752, 502], seconds: 2.7, moving: 'drive', then: keeps('dance'), meets: { rulik: becomes('cheer', 'wave') } } },
      },
      order: ['wemi', 'mouse', 'kelpo'],
    },
  ],
})
