// Grandma Owl asks what grows when it is shared. The child carries a lantern through the night wood, and finds out.
import {
  alive, arch, bead, bed, both, box, byMoonlight, disc, down, egg, fir, foliage, friend, glow, hill, holding, lighter, lilyPad, mix,
  mushroom, oval, place, plump, puffs, reeds, rock, rod, rounded, rows, rug, several, shade, skies, sky, slab, solid, songs, stars,
  stroke, together, twinkle,
} from '../../kit.mjs'
import { changing, speck, staysAs, swinging, trembling, turnsInto } from '../manuscript.acting.mjs'
import { answer, becomes, hero, holds, keeps, story } from '../manuscript.mjs'
import { afloat, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const plumage = '#b98f6e', bark = '#7a5a7e', leaves = '#3f7f8c'
const wing = s => [solid(egg(s * 74, -84, 26, 58), shade(plumage, 0.25)), s * 66, -130]
const owl = { ...alive({
  body: both(s => plump(rounded(8, [s * 24, -200], [s * 78, -238], [s * 74, -170]), plumage) + plump(egg(s * 28, -4, 20, 9), '#ffb347')) +
    solid(egg(0, -108, 84, 102), plumage, oval(0, -50, 54, 56, '#fbe8cc'),
      several(5, i => stroke(`M${i * 18 - 45} ${-62 + i % 2 * 22}q9 12 18 0`, plumage, 4))) +
    both(s => disc(s * 34, -150, 37, '#fff6ea', { line: '#ffd23e', width: 5 })) + solid('M-76 -108Q0 -76 76 -108L70 -88Q0 -50 -70 -88Z', '#b99cf0') +
    plump(rounded(4, [-12, -132], [12, -132], [0, -104]), '#ffb347'),
  armL: wing(-1), armR: wing(1),
}, { face: { at: [0, -150], size: 1.3, apart: 26, mouth: 0, style: 'lashes' }, foot: [0, 0] }), speaker: 'rulik' }

const flame = disc(0, 0, 62, glow('#ffe680')) + solid('M0 -36Q26 -4 22 10A22 20 0 0 1 -22 10Q-26 -4 0 -36Z', '#ffb347',
  oval(0, 12, 11, 15, '#fff6c4')), ofTheLantern = flame + speck(0, 145)   // which is right below it
/** It hangs from its origin. */
const lantern = (colour, isLit) => (isLit ? disc(0, 52, 100, glow('#ffe9a8'), { see: 0.85 }) : '') + stroke('M0 0V16', '#e8b57e', 4) +
  solid(egg(0, 52, 38, 36), isLit ? lighter(colour, 0.35) : mix(colour, '#4a4a9e', 0.68), isLit ? disc(0, 54, 30, glow('#ffffff')) : '',
    both(s => stroke(`M${s * 8} 16Q${s * 32} 52 ${s * 8} 88`, shade(colour, 0.2), 2.5))) +
    rows([12, 84], y => box(-16, y, 32, 9, 4, '#a8744f'))
const looks = (colour, isLit, draw = it => it) => Object.fromEntries((isLit ? ['lit', 'out'] : ['out', 'lit']).map(look =>
  [look, draw(lantern(colour, look === 'lit'))]))
const carrying = (figure, colour, isLit) =>
  holding(figure, looks(colour, isLit, it => rod('M-4 10Q10 -90 62 -104', '#e8b57e', 7) + place(it, 62, -104, { size: 0.85 })))
const alight = does => showing('heldR', 'lit', does), lightsUp = becomes(alight('cheer'), alight('stand'))
const hanging = colour => changing(looks(colour, false), { foot: [0, 0] })
const wind = alive(stroke('M-60 -30h-130q-34 0 -34 -24t28 -16M-70 10h-190M-60 46h-110q-30 0 -30 22t24 14', '#dfe6ff', 9, 0.8) +
  solid(puffs([[-40, 0, 56], [20, -30, 56], [74, 6, 46], [14, 26, 50]]), '#b4c4f0'), { face: { at: [-10, -10], size: 1.3 }, foot: [0, 0] })
const firefly = alive(disc(0, 0, 50, glow('#e8ff9a')) + both(s => oval(s * 10, -18, 9, 15, '#ffffff', { see: 0.8 })) + bead(8, 0, 14, '#f2ff9a') +
  bead(-12, -2, 10, '#ff9a6b'))
const glimmers = several(9, i => disc(50 + i * 112, 120 + i * 131 % 300, 13, glow('#f2ff9a')))

// ---- places -------------------------------------------------------------------------------------------------------------
const fullMoon = (x, y, r) => disc(x, y, r * 1.5, glow('#fff6c4'), { see: 0.5 }) + disc(x, y, r, '#fff3c4')
const heavens = sky(1024, 614, skies.night) + stars(1024, 320)
const floor = y => hill(1024, 614, y, ['#4f8f94', '#356a80'], { swing: 8 })
const trunks = (colour, width) => several(6, i => stroke(`M${i * 205 + 10} 480Q${i * 205 + 30} 200 ${i * 205 - 6} -20`, colour, width + i % 3 * 12))
const canopy = foliage([[0, 0, 130], [190, -30, 110], [380, -60, 100], [700, -60, 110], [880, -20, 110], [1030, 10, 120]], leaves)
const wood = heavens + trunks('#3a3878', 44) + canopy + floor(430) + byMoonlight(mushroom(50, 600, 3) + mushroom(980, 590, 2.4))
const bough = heavens + fullMoon(690, 220, 170) +
  rod('M1000 440Q700 400 440 430', bark, 40) +
  solid('M890 640Q940 400 920 -20H1060V640Z', bark) + foliage([[960, 20, 110], [820, -30, 90]], leaves) + floor(560)
const windows = (x, y, fill) => place(arch(52, 66, fill, { line: '#a8846e', width: 6 }), x, y)
const greatTree = (fill, lamps = '') => foliage([[512, 60, 150], [320, 110, 120], [700, 110, 120], [190, 170, 80], [834, 170, 80]], leaves) +
  rod('M512 300Q380 250 200 226M512 300Q640 250 824 226', bark, 26) + solid('M400 470Q460 420 452 190H572Q564 420 624 470Z', bark) +
  windows(512, 310, fill) + place(arch(70, 100, fill, { line: '#a8846e', width: 7 }), 512, 466) + lamps
const farWood = heavens + fullMoon(150, 100, 40) + hill(1024, 614, 300, ['#4a5a9e', '#3f5a8c'], { swing: 24 }) + floor(380) +
  stroke('M-20 490Q300 500 480 440T860 384', '#8f8fb8', 44) + place(greatTree('#332e66'), 560, 130, { size: 0.55 }) +
  byMoonlight(rows([[60, 400, 1.5], [200, 380, 1], [330, 390, 1.3], [600, 370, 0.9], [960, 560, 2.4], [760, 520, 1.2]], (x, y, size) =>
    fir(x, y, size)))
const den = heavens + trunks('#3a3878', 36) + solid('M440 460Q440 70 760 70Q1080 70 1080 460Z', '#7a74a8') +
  place(arch(380, 320, down('#241f52', '#39336e')), 760, 450) +
  floor(446) + byMoonlight(rock(470, 480, 2) + mushroom(980, 500, 2.4))
const pool = sky(1024, 260, skies.night) + stars(1024, 180) + fullMoon(560, 90, 40) + hill(1024, 614, 240, ['#3f6a8c', '#356a80'], { swing: 12 }) +
  oval(720, 440, 620, 170, down('#5a6ac0', '#3f4a9e')) + several(4, i => oval(560, 300 + i * 22, 54 - i * 10, 5, '#fff3c4', { see: 0.6 })) +
  oval(90, 540, 330, 130, down('#4f8f94', '#356a80')) + byMoonlight(lilyPad(740, 446, 6) + lilyPad(920, 340, 2.4) + reeds(990, 610, 4) +
    reeds(30, 430, 2.6), 0.6)
const warm = (x, y, r) => disc(x, y, r, glow('#ffd98a'), { see: 0.5 })
const bedroom = box(0, 0, 1024, 614, 0, down('#e8b98a', '#d9a56b')) + several(9, i => stroke(`M${i * 128} 0q30 220 0 440`, '#c9905a', 5, 0.5)) +
  box(0, 430, 1024, 184, 0, down('#c9905a', '#b9835a')) + disc(190, 190, 120, down(...skies.night), { line: '#fbe8cc', width: 18 }) +
  twinkle(140, 120, 9) +
  rug(520, 484, { w: 700 }) + bed(520, 480, { size: 1.3 })

const me = hero('rabbit'), gold = '#ffc93c', rose = '#ff7d8e', lime = '#8fe36e', violet = '#b99cf0'
const dozing = showing('mood', 'happy', together('sleep', { all: { turn: [-24], lift: [-30] } }))
const lit = { me: carrying(me, gold, true), dabu: carrying(friend('dabu'), rose, true), gavi: carrying(friend('gavi'), lime, true) }

export default story({
  shelf: ['mirel', 2, 0],
  version: 3,
  title: ['부엉이 할머니의\n수수께끼', 'Grandma Owl\'s\nRiddle'],
  colour: '#7683e8',
  cover: { page: 1, at: [600, 280], width: 600 },
  music: songs.dusk,
  cast: { me, owl, wind, firefly, dabu: friend('dabu'), gavi: friend('gavi') },
  roles: { me: ['나', 'Me'], dabu: ['다부', 'Dabu'], gavi: ['가비', 'Gavi'] },
  pages: [
    {
      text: ['부엉이 할머니가 수수께끼를 내요.\n"나눌수록 많아지는 건 뭘까?"', 'Grandma Owl has a riddle for {plain}.\n"What grows when you give it away?"'],
      scene: bough,
      who: {
        owl: { at: [690, 412], size: 1.3, flies: true, tap: 'talk', says: ['부엉! 잘 생각해 보렴.', 'Hoo, hoo! Have a think.'] },
        lamp: { at: [470, 190], is: stroke('M0 0V-200', '#e8b57e', 4) + lantern(gold, true), flies: true, tap: holds(swinging(4)), sound: 'twinkle' },
        me: { at: [210, 590], size: 1.3, tap: 'talk', says: ['음, 뭘까요?', 'What can it be?'] },
      },
    },
    {
      text: ['{name}는 등불을 들고 답을 찾으러 가요.\n숲속은 온통 깜깜해요.', '{name} takes a lantern and goes to find out.\nThe whole wood is dark tonight.'],
      scene: farWood,
      who: {
        glimmers: { at: [0, 0], is: glimmers, scrolls: ['left', 30] },
        firefly: { at: [560, 250], flies: true, wanders: [400, 180, 300, 110], tap: 'hop', sound: 'sparkle' },
        me: { at: [140, 492], is: lit.me, size: 0.55, sound: 'steps', runs: { to: [470, 450], seconds: 2.5, then: keeps('wave') } },
      },
    },
    {
      text: ['다부의 등불이 꺼져 있어요.\n나눠 주면 내 불빛이 작아질까요? 한번 줘 봐요!',
        'Dabu has no light. Will ours get smaller\nif we share? Give him some light, and see!'],
      scene: den + warm(300, 330, 300),
      who: {
        me: { at: [190, 486], is: lit.me, tap: 'hop', says: ['내 불빛을 나눠 줄게.', 'Have some of mine.'] },
        dabu: { at: [720, 480], is: carrying(friend('dabu'), rose, false), does: 'sad', tap: 'talk', says: ['불빛이 참 예쁘다!', 'What a lovely light!'] },
        flame: { at: [342, 238], is: ofTheLantern, sways: 'floats', drag: { to: 'dabu', sound: 'sparkle', then: { dabu: lightsUp } } },
      },
    },
    {
      text: ['어? 하나도 작아지지 않았어요!\n불빛이 하나, 둘. 둘이 되었어요.', 'Look! It is not one bit smaller.\nNow there are two lights. One, two!'],
      scene: wood + warm(512, 300, 460),
      who: {
        me: { at: [148, 600], is: lit.me, size: 1.6, says: ['하나!', 'One!'] },
        dabu: { at: [880, 600], is: lit.dabu, size: 1.6, flip: true, says: ['둘!', 'Two!'] },
        glints: { at: [512, 200], is: both(s => twinkle(s * 50, s * 24, 18, '#fff3a8')), sways: 'blinks' },
      },
      areas: [{ box: [0, 40, 512, 574], who: 'me', tap: 'hop' }, { box: [512, 40, 512, 574], who: 'dabu', tap: 'cheer' }],
    },
    {
      text: ['연못의 가비도 깜깜해서 집을 못 찾아요.\n가비에게도 불빛을 나눠 주세요.', 'On the pond, Gavi cannot find the way home.\nShare the light with Gavi, too.'],
      scene: pool + warm(280, 330, 260),
      who: {
        me: { at: [170, 470], is: lit.me, size: 0.8, tap: 'cheer', says: ['나눠도 안 작아져!', 'It won\'t get any smaller!'] },
        gavi: { at: [720, 446], is: carrying(friend('gavi'), lime, false), size: 0.8, flies: true, does: 'sad', tap: 'shake',
          says: ['개굴, 우리 집이 어디더라?', 'Ribbit! Now, where do I live?'], later: { says: ['개굴, 고마워!', 'Ribbit! Thank you!'] } },
        flame: { at: [292, 256], is: ofTheLantern, sways: 'floats', drag: { to: 'gavi', sound: 'sparkle', then: { gavi: lightsUp } } },
      },
    },
    {
      text: ['그때 바람이 쌩 불어왔어요.\n이런, {name}의 등불이 꺼져 버렸어요!', 'Whoosh! Along comes the wind.\nOh no! {name} has no light any more.'],
      scene: wood + box(0, 0, 1024, 614, 0, '#241f52', { see: 0.35 }), sound: 'whoosh',
      who: {
        me: { at: [300, 488], is: carrying(me, gold, false), does: trembling('sad'), tap: trembling('surprise'), says: ['누구 없어요?', 'Is anybody there?'] },
        wind: { at: [790, 230], flies: true, comes: { from: [1300, 160], seconds: 1.5, moving: afloat('call'), then: answer(5, 'surprise') },
          tap: 'shake',
          says: ['앗, 미안해!', 'Oops, sorry!'] },
      },
    },
    {
      text: ['저기 불빛 두 개가 다가와요.\n"이번에는 우리가 나눠 줄게!"', 'But here come two little lights.\n"Now it\'s our turn to share with you!"'],
      scene: wood + warm(260, 330, 260) + warm(800, 330, 260),
      who: {
        dabu: { at: [130, 470], is: lit.dabu, comes: { from: [-220, 470] }, sound: 'chime' },
        gavi: { at: [910, 470], is: lit.gavi, flip: true, comes: { from: [1240, 470] }, sound: 'twinkle' },
        me: { at: [480, 490], is: carrying(me, gold, false), does: 'sad', tap: 'hop', says: ['너희가 오니까 환해!', 'It\'s so bright with you here!'],
          later: { says: ['얘들아, 고마워!', 'Thank you, my friends!'] } },
        dabusFlame: { at: [282, 206], is: ofTheLantern, sways: 'floats', drag: { to: 'me', sound: 'sparkle', then: { me: lightsUp }, hides: ['flame'] } },
        flame: { at: [758, 206], is: ofTheLantern, sways: 'floats', drag: { to: 'me', sound: 'sparkle', then: { me: lightsUp }, hides: ['dabusFlame'] } },
      },
      order: ['me', 'flame'],
    },
    {
      text: ['"알았다! 나눌수록 많아지는 건 불빛이에요!"\n"그렇지! 온 숲이 환해졌구나."',
        '"I know! Light grows when you give it away!"\n"Yes," says Owl. "Just look at my tree!"'],
      scene: heavens + warm(512, 280, 520) + floor(440) + greatTree('#ffe680',
        rows([[250, 70, lime], [400, 30, rose], [630, 36, gold], [770, 80, violet], [130, 170, gold], [890, 170, rose]],
          (x, y, colour) => place(lantern(colour, true), x, y, { size: 0.55 }))), music: songs.rainbow,
      who: {
        owl: { at: [512, 200], size: 0.6, flies: true, says: ['부엉! 맞았다!', 'Hoo, hoo! That\'s right!'] },
        left: { at: [290, 250], is: hanging(violet), flies: true, sound: 'twinkle' },
        right: { at: [734, 250], is: hanging(lime), flies: true, sound: 'chime' },
        dabu: { at: [100, 484], is: lit.dabu, size: 0.6, does: 'dance' },
        me: { at: [390, 492], is: lit.me, size: 0.6, does: 'wave' },
        gavi: { at: [912, 484], is: lit.gavi, size: 0.6, flip: true, does: 'hop' },
      },
      areas: [
        { box: [236, 236, 102, 112], who: 'left', tap: keeps(showing('body', 'lit', swinging(8, 2))) },
        { box: [674, 236, 102, 112], who: 'right', tap: holds(turnsInto('lit')) },
        { box: [440, 50, 144, 160], who: 'owl', tap: 'cheer' },
        { box: [0, 240, 262, 260], who: 'dabu', tap: 'cheer' },
        { box: [280, 240, 250, 260], who: 'me', tap: 'cheer' },
        { box: [740, 240, 284, 260], who: 'gavi', tap: 'cheer' },
      ],
      order: [0, 1, 2],
    },
    {
      text: ['이제 {name}도 잘 시간이에요.\n등불을 톡 눌러서 꺼 주세요. 잘 자요!', 'Now it is bedtime for {name}.\nTap the lantern to put it out. Good night!'],
      scene: bedroom,
      who: {
        owl: { at: [184, 296], size: 0.5, flies: true, tap: 'wave', says: ['잘 자렴.', 'Sleep tight.'],
          dark: { does: 'stand', tap: 'talk', says: ['부엉, 부엉.', 'Hoo, hoo.'] } },
        me: { at: [440, 380], is: hero('rabbit', { sits: true }), flies: true, tap: 'wave', says: ['안녕히 주무세요!', 'Good night!'],
          dark: { does: dozing, tap: dozing, says: ['쿨쿨.', 'Snore, snore.'] } },
        quilt: { at: [540, 420], is: solid(slab(-190, -84, 190, 10, 34), '#7683e8',
          several(6, i => twinkle(i * 60 - 150, -50 + i % 2 * 26, 12, '#ffe680'))) },
        cord: { at: [840, 0], is: stroke('M0 0V170', '#a8744f', 5) },
        firefly: { at: [226, 116], flies: true, data: { z: 99 }, tap: 'hop', sound: 'sparkle',   // in front of the dark
          dark: { does: 'surprise', tap: 'hop', says: ['미안, 난 스위치가 없어!', 'Sorry, I can\'t find my switch!'] } },
        lamp: { at: [840, 160], is: changing(looks(gold, true)), size: 1.3, does: 'still', dark: { does: staysAs('out') },
          drag: { switches: ['me', 'owl', 'firefly', 'lamp'], sound: 'click' } },
      },
      order: ['me', 'lamp', 'owl', 'firefly'],
    },
  ],
})
