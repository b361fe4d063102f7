// The washing song: after a party in the garden, the friends have gone to bed as they were. Under the mud there is face paint.
import {
  again, arms, around, bead, blink, block, both, box, bubble, bunting, cloud, cropped, disc, down, ears, effect, egg, filesOf, friend, glow, gold,
  heart, lighter, looking, mix, moon, move, oval, picture, pivoted, place, plump, posed, puffs, recoloured, rod, rows, scene,
  several, shade, shape, sheet, skeleton, slab, solid, standing, star, stars, stroke, sun, sway, tinted, tool, voice, white, within,
  without, withPart,
} from '../../../kit.mjs'
import {
  bottle, droplet, duck, flyingDrop, foldedTowel, glints, lather, latherFrames, showerHead, smudge, tiling, washSounds,
} from '../../../kit/things/washing.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'playful', lead: ['flute', 'marimba'], beats: 3, pace: 92,
  strum: ['marimba', '. . u . u .'], bass: '1 - - - - -', drums: { kick: 'x . . . . .', shaker: '. . x . x x' },
  melody: `3 2 1 2 1 7_ | 1 - - - - . | 3 2 1 2 3 5 | 3 - - - - .
         | 5 - - 5 3 1 | 4 5 6 - - . | 5 3 5 3 4 2 | 1 - - - - .`,
  chords: '6 | 6 | 6 | 3 | 1 | 4 | 1 1 5 | 1',
  words: lang([
    '알록달록 물감 볼 | 거울 보고 놀랐네 | 어푸어푸 씻으면 | 반짝반짝 예뻐요',
    '이마에도 보글 퐁 | 두 볼에도 보글 퐁 | 수건으로 톡톡톡 | 뽀송뽀송 좋아요',
  ], [
    'Painted cheeks and painted chin | Fill the sink and dip right in | Splish and splash and there it goes | Now I see my little nose',
    'Bubbles here and bubbles there | Bubbles floating in the air | Pat, pat, pat, and now I see | Clean and happy, that is me',
  ]),
})

// Face paint, on the figure as it stands: on both cheeks, and on the brow.
const hearts = both(s => heart(s * 45, -148, 12, '#f0436e') + disc(s * 57, -161, 3, '#8f6fe8'))
const starry = both(s => star(s * 45, -148, 12, '#3f8ff2') + disc(s * 57, -162, 3, white))
const butterfly = both(s => oval(s * 9, -4, 9, 7, '#8f6fe8') + oval(s * 7, 6, 6, 5, '#45aef5') + disc(s * 10, -4, 3, white)) +
  stroke('M0 -7V8', '#5a4470', 3)
const arc = rows(['#f0436e', '#ffe03d', '#3f8ff2'], (colour, i) =>
  stroke(`M${4 * i - 17} 8a${17 - 4 * i} ${15 - 4 * i} 0 0 1 ${34 - 8 * i} 0`, colour, 4))

// In the game's order: where it puts the washed picture, and how high the eyes are on the figure. Chance deals who is washed, so each
// has its own paint: in the picture after it, all are there.
const sleepers = [['sisel', 508, 272, '#b79cf5', starry, arc], ['fennic', 515, 306, '#5fcdb4', hearts, arc],
  ['mirel', 511, 270, '#6fb8f5', hearts, butterfly], ['gavi', 509, 289, '#ff9fb5', starry, butterfly]]
  .map(([name, x, y, quilt, cheeks, brow]) => ({ name, at: [x, y], quilt, isFrog: name === 'gavi', cheeks, brow }))
const eyeLevel = who => who.isFrog ? -204 : -168
const paint = who => who.cheeks + place(who.brow, 0, who.isFrog ? -178 : -194)

// ---- in bed -------------------------------------------------------------------------------------------------------------
const [bedX, bedY, large] = [514, 764, 2.7]
const onFigure = drawing => place(place(drawing, -bedX, -bedY), 0, 0, { size: 1 / large })
// Grey, as on the coast of Korea: a brown face with light eyes and lips, rubbed until it is light, would mock a brown child.
const clay = '#8d9cc4'
const print = (...at) => tinted(smudge(...at), clay)
const boot = (x, y, turn) => place(solid('M-16 -64H18V-24Q44 -22 44 -6Q44 0 36 0H-16Z', '#ff6b6b', print(14, -8, 1.1)) +
  block(-20, -70, 42, 13, 6, '#ffd166'), x, y, { turn })
const bedroom = box(0, 0, 1024, 614, 0, down('#7a74c8', '#b0a2e6')) + stars(1024, 420, 30) + bunting([-10, 42], [196, 26], 44, 1.2) +
  box(0, 480, 1024, 134, 0, down('#c99a78', '#e0b78e')) + block(-8, 468, 1040, 16, 0, '#e6dcfa') +
  disc(932, 214, 78, '#fff6e3') + disc(932, 214, 67, down('#34348a', '#5a55b8')) + moon(930, 214, 34) +
  rows([[900, 600, 0], [940, 574, 1], [914, 540, 2]], (x, y) => print(x, y, 0.6)) + oval(946, 522, 62, 9, '#4b3a63', { see: 0.18 }) +
  boot(908, 518, 0) + boot(962, 524, 4) +
  disc(74, 300, 130, glow('#fff3b0')) + block(14, 394, 124, 132, 14, '#e8b57e') + block(28, 412, 96, 44, 9, '#f5d2a6') +
  bead(76, 432, 7, white) +
  rod('M74 388V320', '#fff6e3', 12) + solid('M46 262H102L124 332H24Z', '#ffe08a', star(74, 300, 14, white)) +
  both(s => rod(`M${bedX + s * 336} 70V640`, '#dda46c', 30) + bead(bedX + s * 336, 56, 25, '#e8b57e')) +
  solid(slab(190, 14, 838, 640, 150, 0), '#e8b57e') + solid(slab(176, 250, 852, 680, 50), '#e4ecff') +
  solid('M226 52Q514 22 802 52Q830 270 802 490Q514 520 226 490Q198 270 226 52Z', '#fbfcff',
    several(30, i => star(262 + i % 6 * 96 + Math.floor(i / 6) % 2 * 30, 90 + Math.floor(i / 6) * 88, 9, '#d5e2ff')))
const quilt = colour => solid('M168 520Q514 460 860 520L868 650H160Z', colour,
  several(7, i => disc(226 + i * 96, 592, 14, lighter(colour, 0.5)))) +
  solid('M166 506Q514 446 862 506Q874 530 862 552Q514 496 166 552Q154 530 166 506Z', lighter(colour, 0.7))

// Eyes and mouth stay free of mud, and are left out of the washed picture: there the sleeper goes on stirring.
const hole = (x, y, rx, ry) => `M${bedX + (x - rx) * large} ${bedY + y * large}` +
  `a${rx * large} ${ry * large} 0 1 0 ${2 * rx * large} 0a${rx * large} ${ry * large} 0 1 0 ${-2 * rx * large} 0Z`
const butFeatures = (who, drawing) => within('M190 4H838V572H190Z' +
  both(s => hole(s * (who.isFrog ? 34 : 26), eyeLevel(who) - 3, 20, 19)) +
  (who.isFrog ? hole(0, -146, 36, 21) : hole(0, -132, 18, 17)), drawing)
const splashes = puffs([[304, 110, 36], [262, 72, 13], [440, 62, 30], [596, 60, 34], [652, 34, 10], [736, 120, 34], [780, 84, 14],
  [770, 236, 28], [266, 206, 34], [226, 180, 9], [246, 330, 22], [776, 380, 30], [812, 340, 9], [284, 470, 32], [244, 430, 11], [420, 506, 34],
  [620, 508, 32], [744, 484, 26]])
const leaf = (x, y, turn, colour) =>
  place(solid('M0 30Q-30 0 0 -34Q30 0 0 30Z', colour) + stroke('M0 42V-16', shade(colour, 0.7), 3), x, y, { turn })
const puddle = puffs([[514, 290, 230], [396, 150, 92], [530, 130, 80], [640, 160, 96], [322, 290, 70], [706, 300, 76], [360, 410, 84],
  [672, 420, 80], [514, 470, 62]]) + splashes
const clod = (x, y, size, turn = 0) => place(plump(puffs([[-18, 0, 20], [8, -10, 22], [24, 6, 15], [0, 12, 18]]), shade(clay, 0.18), 2),
  x, y, { size, turn })
// The pillow is a puddle, and the head is as grey as that.
const mud = who => stroke(puddle, shade(clay, 0.35), 8) + shape(puddle, down('#c3cce6', '#a7b4d6')) +
  place(recoloured(tinted(posed(without(tuckedIn(who), 'quilt'), move(1, looking('closed', 'smile'))), clay), colour => mix(colour, '#8593bd', 0.45)),
    bedX, bedY, { size: large }) +
  rows([[306, 120, 0.8], [742, 118, 0.9], [262, 250, 0.7], [778, 270, 0.8], [300, 452, 1], [738, 462, 0.9], [400, 250, 1.1, 60],
    [640, 236, 1.2], [372, 372, 1, 200], [668, 384, 1.1, 120], [470, 170, 0.9], [566, 150, 0.7, 90]], clod) +
  rows([[352, 112, -40, '#8fd14f'], [694, 140, 50, '#ffb347'], [316, 420, -110, '#ffb347'], [716, 420, 120, '#8fd14f']], leaf)

const zs = rows([[0, 0, 0.6], [20, -26, 0.85], [2, -58, 1.1]], (x, y, size) => place(stroke('M-7 -7H7L-7 7H7', white, 4), x, y, { size }))
const asleep = move(3.2, looking('closed', ['smile', 'o', 'smile']), { zs: { see: [0, 1, 1, 0], lift: [[0, 0], [3.2, 22, 'even']] } })
const tickled = move(0.7, looking('happy', ['open', 'smile', 'open']), { zs: { see: [0] } })
const tuckedIn = who => withPart(without(friend(who.name), 'tail', 'legL', 'legR', 'armL', 'armR'), 'quilt',
  { on: 'all', shows: onFigure(quilt(who.quilt)) })
const muddy = who => withPart(withPart(tuckedIn(who), 'mud', { on: 'all', under: 'quilt', shows: onFigure(butFeatures(who, mud(who))) }), 'zs',
  { on: 'all', shows: place(zs, 138, -124, { size: 0.6 }) })
const wiped = who =>
  butFeatures(who, bedroom + place(posed(tuckedIn(who), move(1, looking('closed', 'smile'))), bedX, bedY, { size: large })) +
  place(paint(who), bedX, bedY, { size: large })

// The game lays it beside the finger, turned and smaller.
const washcloth = pivoted(place(place(tool('towel', '#ffd166') + lather(-34, -40, 0.5), -100, 70, { turn: -14 }), 0, 0, { turn: 125, size: 1 / 0.7 }))

const inBed = (who, i) => ({
  [`json/wash_1_${'aceg'[i]}.json`]: scene({ it: [muddy(who), bedX, bedY, large] }).skeleton('it', [520, 307], [asleep, tickled]),
  ...filesOf([0, 1], variant => ({
    [`source/1/wash_1_${'bdfh'[i]}_${variant + 1}.png`]:
      cropped(picture(660, 600, place(wiped(who), 330 - who.at[0], 300 - who.at[1]))),
  })),
})

// ---- at the basin -------------------------------------------------------------------------------------------------------
const [near, feet] = [2.25, 358]              // below the place of the skeleton
const washroom = box(0, 0, 1024, 614, 0, down('#fff3d6', '#ffe0b8')) + tiling(250, 470, '#ffd9a0') +
  block(-8, 240, 1040, 16, 0, '#ff9f8a') +
  disc(510, 124, 150, glow('#fffbe6')) + disc(510, 124, 80, white) +
  within(egg(510, 124, 68), box(430, 40, 160, 160, 0, down('#a8e2ff', '#ffe9c4')) + sun(520, 150, 26) + cloud(474, 98, 0.34)) +
  rows([[70, 110, 22], [112, 168, 12], [930, 150, 18], [964, 206, 10], [520, 310, 14]], bubble)
const washstand = box(0, 462, 1024, 152, 0, down('#8fdcd0', '#b9efe4')) + block(-8, 452, 1040, 18, 0, '#fffaf4') +
  oval(510, 580, 276, 92, '#4b3a63', { see: 0.13 }) + oval(510, 572, 274, 90, white) + oval(510, 574, 246, 72, down('#6fbfe8', '#c4edfc')) +
  oval(889, 540, 84, 17, '#f0b23a') + oval(889, 534, 86, 17, '#ffe08a') +
  bottle(984, 500, '#c9b4ff', 0.9) + place(posed(duck), 366, 590, { size: 0.8 })
const wriggle = by => ({ head: { turn: sway(-by) }, face: { shift: sway(-by) } })
const moods = [
  move(3.2, looking('closed', ['smile', 'o', 'smile']), ears([20, 12, 20]), { body: { lift: [0, 1, 0] } }),
  move(0.8, looking('closed', 'gape'), ears(again(2, 0, 14)), wriggle(1)),
  move(2.6, looking('closed', 'o'), ears([14, 6, 14])),
  move(0.8, looking('happy', 'smile'), ears([0, 10, 0]), wriggle(1)),
  move(2.6, looking(blink(1.4), 'smile'), ears([0, 5, 0])),
  move(0.6, looking('happy', 'open'), ears([0, 14, 0]), wriggle(2)),
  move(1.4, looking('happy', 'open'), ears(again(2, -4, 12)),
    { head: { turn: [0, -5, 0, 5, 0] }, body: { lift: again(2, 0, 5) }, ...arms(again(2, 100, 76)) }),
]
// Before its first move, too.
const dozing = figure => ({ ...figure, slots: figure.slots.map(slot => slot.name === 'eyes' ? { ...slot, look: 'closed' } : slot) })
const wetLook = rows([[-70, -84, 1.2], [10, -70, 1], [84, -76, 1.3], [-122, 10, 1.1], [124, 16, 1.2], [-84, 70, 1.4], [90, 74, 1.3], [0, 112, 1]],
  (x, y, size) => droplet(x, y, size))

// ---- around the games ---------------------------------------------------------------------------------------------------
const painted = i => withPart(friend(sleepers[i].name), 'paint', { on: 'head', shows: paint(sleepers[i]) })
const kid = kidAs('rabbit')
const cast = {
  'json/wash_in_a': { figure: painted(1), at: [869, 326] },
  'json/wash_in_b': { figure: painted(2), at: [179, 321], stands: [160, 474, 0.85] },
  'json/wash_in_e': { figure: painted(0), at: [378, 308] }, 'json/wash_in_f': { figure: painted(3), at: [647, 310] },
  'json/wash_in_g': { figure: kid, at: [515, 367] },
}
const mirror = (x, y, r) => place(around(18, bead(0, -r - 8, 13, gold)), x, y) + disc(x, y, r, down('#e8f9ff', '#b5e4fa')) +
  stroke(`M${x - r * 0.6} ${y - r * 0.1}l${r * 0.5} ${-r * 0.5}M${x - r * 0.5} ${y + r * 0.2}l${r * 0.7} ${-r * 0.7}`, white, 9, 0.7)
const foamy = (y, count) => several(count, i => lather(i * 1024 / (count - 1), y - i % 3 * 10, 1.5 + i % 2 * 0.4, i))
const theatre = tiling(0, 440, '#a8dcff') + mirror(512, 226, 118) +
  rows([[230, 170, 30], [290, 230, 16], [760, 150, 22], [810, 220, 34]], bubble) + foamy(424, 12) + boards()

const morning = box(0, 0, 1024, 614, 0, down('#ffe9c4', '#ffd9e2')) + sun(110, 134, 36) + cloud(880, 130, 0.9) +
  bunting([-10, 6], [512, -6], 40, 1.2) + bunting([512, -6], [1034, 6], 40, 1.2) +
  solid(slab(40, 200, 984, 640, 90, 0), '#e8b57e')
const stillPainted = picture(1024, 614, morning, rows([0, 1, 2, 3], i => solid(slab(72 + i * 222, 236, 286 + i * 222, 420, 44), '#fbfcff') +
  place(posed(without(painted(i), 'tail'), moods[0]), 179 + i * 222, 560, { size: 1.35 })),
  solid(slab(24, 430, 1000, 660, 40), '#8fb8f5', several(10, i => star(80 + i * 96, 578, 14, '#ffe9a0'))),
  solid(slab(18, 414, 1006, 466, 24), '#e4ecff'))
const allFresh = picture(1024, 614, tiling(0, 400, '#c4edcf'), box(0, 400, 1024, 214, 0, down('#ffe0b8', '#fff3d6')),
  block(-8, 390, 1040, 16, 0, white),
  mirror(512, 190, 130), rows([[130, 440], [310, 462], [714, 462], [894, 440]], (x, y, i) =>
    standing(friend(sleepers[i].name), x, y, 1.1, i % 2 ? 'cheer' : 'wave', i % 2 ? 0 : 0.3)),
  standing(kid, 512, 480, 1.3, hooray), glints([220, 170, 22], [60, 210, 16], [800, 160, 24], [970, 220, 16]))

const snore = size => effect('snore', { size, loop: true, seconds: 3.2, loud: -27 })
const murmur = size => effect('mumble', { size, loop: true, seconds: 1.4, loud: -27 })

export default {
  game: [8, 7],
  tile: box(0, 0, 118, 118, 0, '#a8dcff') + place(posed(painted(0), moods[3]), 56, 170, { size: 0.64 }) + lather(22, 104, 0.6) +
    lather(92, 106, 0.6, 1) + place(notes('#f0436e'), 98, 24, { size: 0.45 }),
  files: lang => ({
    ...concert(lang, {
      number: 18, title: lang('어푸어푸 세수', 'Splish, Splash'), colour: '#3f9fe8', score: score(lang), cast,
      emblem: both(s => place(posed(painted(s < 0 ? 0 : 1), moods[3]), s * 96, 196, { size: 1.15 })) +
        rows([-180, 0, 180], (x, i) => lather(x, 66, 1.1, i)),
      backdrop: ['source/intro/intro_bg.jpg', theatre],
    }),
    ...games(18, score(lang), {
      says: lang('진흙투성이로 잠들었네요. 살살 문질러서 닦아 줘요!', 'Who went to bed all muddy? Rub gently, and wipe it all away!'),
      ending: lang('진흙은 다 닦았는데, 얼굴에 물감이 남았네요!', 'The mud is gone. But look at all that paint!'),
    }, {
      says: lang('세수할 시간! 두 친구의 얼굴을 꾹 눌러서 물을 뿌려요!', 'Time to wash! Touch and hold each face to splash it!'),
      ending: lang('세수 끝! 모두 얼굴이 반짝반짝해요.', 'All washed! Every face is shining.'), face: faceOn(512, 480, 1.3),
    }),
    'source/1ed.jpg': stillPainted, 'source/2ed.jpg': allFresh,

    'source/1/wash_1_back1.jpg': picture(1024, 614, bedroom), 'source/1/wash_1_i_2.png': washcloth, ...filesOf(sleepers, inBed),

    'source/2/wash_2_back.jpg': picture(1024, 614, washroom),
    ...filesOf(sleepers, (who, i) => ({
      [`json/wash_2_${'aceg'[i]}.json`]: skeleton(dozing(without(friend(who.name), 'tail', 'legL', 'legR')), moods,
        { size: near, middle: feet / near }),
      [`sound/${who.name}_deep_sleep.mp3`]: snore(0.8 + i * 0.1), [`sound/${who.name}_sleep.mp3`]: murmur(0.8 + i * 0.1),
    })),
    'source/2/songGame_18_2_source.plist': sheet({
      ...filesOf(sleepers, (who, i) => filesOf([0, 1], variant => ({
        [`wash_2_${'bdfh'[i]}_${variant + 1}.png`]: pivoted(place(paint(who), 0, feet + 17, { size: near }), { size: [300, 240] }),
      }))),
      'wash_2_i.png': pivoted(wetLook), '3_1.png': flyingDrop, ...latherFrames([1, 2, 3].map(n => `wash_2_j_${n}.png`), 0.875),
      'wash_2_l.png': picture(1024, 614, washstand),
      'wash_2_o.png': cropped(pivoted(showerHead('#ff7f7a', 138), { anchor: [0.5, 0], size: [140, 170] })),
      'wash_2_n_1.png': pivoted(foldedTowel('#ffb3c7')),
      'wash_2_n_2.png': pivoted(place(tool('towel', '#ffb3c7'), 0, 0, { size: 1.3, turn: -10 })),
      'wash_2_m_1.png': pivoted(place(tool('soap', '#b79cf5'), 0, -6)),
      'wash_2_m_2.png': pivoted(place(tool('soap', '#b79cf5'), 0, 0, { turn: -18 })),
    }),
    ...filesOf(Object.entries(washSounds('shower')), ([name, sound]) => ({ [`sound/${name}`]: sound })),
    // The narrator has just said what to do: these only chime in.
    'sound/narr_01.mp3': effect('drop', { loud: -28 }),
    'narr_02.mp3': voice(lang('보글보글!', 'Bubble, bubble!'), 'child'), 'narr_03.mp3': voice(lang('어푸어푸!', 'Splish, splash!'), 'child'),
    'narr_04.mp3': voice(lang('톡톡톡!', 'Pat, pat, pat!'), 'child'), 'snd_happy.mp3': voice(lang('아, 개운해!', 'So nice and fresh!'), 'child'),
  }),
}
