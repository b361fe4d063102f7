// Mirel has played in the mud, and takes her evening shower.
import {
  again, arms, bead, blink, block, both, box, bubble, child, cutOut, disc, down, ears, effect, egg, face, faceOf, friend, glow, heart,
  looking, moon, move, narrated, oval, picture, pivoted, place, plump, posed, rod, rounded, rows, scene, shade, sheet, shelf, slab, solid,
  standing, steel, stroke, sway, together, tool, twinkle, voice, white, within, withPart,
} from '../../../kit.mjs'
import {
  bottle, cardVoices, droplet, duck, flyingDrop, glints, hangingTowel, lather, latherFrames, showerHead, showering, smudge, stepFiles,
  tiling, washSounds,
} from '../../../kit/things/washing.mjs'

const teal = '#35c4c9', sunny = '#ffc93e', lilac = '#cfc8fa', dusk = '#4b3a63'

// ---- Mirel: her eyes and mouth lie where the game keeps lather away ---------------------------------------------------------
const [x, feet, size] = [600, 592, 1.65], placedAt = [571, 614 - 326]
const onHer = drawing => place(drawing, x, feet, { size })
const faceMud = smudge(-44, -136, 0.55, 20) + smudge(26, -198, 0.5, -10)
const mud = faceMud + smudge(-14, -80, 0.6, 30) + smudge(16, -48, 0.66, 190) + smudge(-24, -12, 0.4)
const drops = rows([[-30, -196], [14, -202], [44, -186], [-52, -150], [52, -136], [-30, -122], [-20, -84], [20, -70], [-8, -44], [28, -34]],
  (x, y, i) => droplet(x, y, 0.5 + i % 3 * 0.08))
const wrap = solid('M-40 -98Q0 -88 40 -98L48 -30Q0 -18 -48 -30Z', sunny, stroke('M-50 -46Q0 -34 50 -46', white, 5),
  stroke('M22 -94L12 -24', shade(sunny, 0.5), 2.5))

const outfit = ['body', 'armL', 'armR', 'legL', 'legR', 'hat']
const [dressed, bare] = [friend('mirel'), friend('mirel', { isBare: true })]
const changing = { ...dressed, slots: dressed.slots.map((slot, i) =>
  outfit.includes(slot.name) ? { ...slot, looks: { dressed: slot.looks.plain, bare: bare.slots[i].looks.plain ?? '' } } : slot) }
const mirel = [
  ['mud', { at: [0, -150], on: 'head', shows: { mud: faceMud, none: '' } }],
  ['wrap', { at: [0, -60], shows: { none: '', wrap }, under: 'earL' }],
  ['shine', { at: [0, -130], shows: { none: '', shine: glints([-92, -200, 14], [96, -170, 17], [-84, -60, 11], [90, -50, 10]) } }],
].reduce((figure, part) => withPart(figure, ...part), changing)

const wearing = (look, ...also) => Object.fromEntries([...outfit.map(slot => [slot, { look: [look] }]),
  ...['mud', 'wrap', 'shine'].map(slot => [slot, { look: [also.includes(slot) ? slot : 'none'] }])])
// Head and tummy keep nearly still: mud, drops and lather lie on them.
const bathing = (length, ...words) => move(length, wearing('bare'), { head: { lift: [0, 1, 0] }, tail: { turn: again(2, 0, 12) } }, ...words)
const moods = [
  together('stand', wearing('dressed', 'mud')),
  bathing(2.2, looking(blink(1.3), 'smile'), arms([0, 14, 0]), ears([0, 5, 0])),
  bathing(0.7, looking('happy', 'open'), arms([64, 84, 64]), ears([0, 10, 0]), { head: { turn: sway(-1.5) } }),
  bathing(2.4, looking(blink(1.2), 'smile'), arms([24, 32, 24]), ears([0, 5, 0])),
  bathing(0.6, looking('happy', 'gape'), arms([30, 70, 30]), ears([8, 24, 8]),
    { legL: { lift: [0, 5, 0, 0, 0] }, legR: { lift: [0, 0, 0, 5, 0] } }),
  bathing(2.4, looking(blink(1.4), 'o'), arms([10, 18, 10]), ears([26, 18, 26])),
  together('cheer', wearing('bare', 'wrap', 'shine')),
]

// The game stretches it to her size while it is pulled.
const dress = place(both(s => place(solid(slab(-14, -10, 14, 22, 12, 4), teal), s * 34, -98, { turn: s * -36 })) +
  rows([-45, -27, -9, 9, 27, 45], at => disc(at, -23 - at * at / 340, 9, white, { line: '#d5e6f0', width: 1 })) +
  solid('M-24 -112H24Q40 -84 55 -40Q55 -27 0 -26Q-55 -27 -55 -40Q-40 -84 -24 -112Z', teal, heart(0, -62, 13, white)) +
  both(s => place(plump(egg(0, 0, 16, 10), white, 1.5), s * 14, -104, { turn: s * -16 })), 0, 78, { size: 1.2 })

// ---- the bathroom, with the moon in its window ------------------------------------------------------------------------------
const hanger = stroke('M0 -66V-78Q14 -84 10 -96T-10 -96', shade(steel, 0.4), 5) + rod('M-58 -40L0 -66L58 -40Z', '#e8a868', 9)
const curtain = solid('M924 20H1040V560Q1010 574 984 560Q950 572 930 552Q986 400 968 330Q912 200 924 20Z', '#ffb3c7',
  rows([[956, 120], [1004, 170], [968, 236], [1012, 290], [1006, 420], [976, 500]], (x, y) => disc(x, y, 11, white, { see: 0.8 })),
  stroke('M984 20Q970 200 1000 336Q1010 460 984 560', shade('#ffb3c7', 0.3), 3)) + rod('M966 336H1030', sunny, 14)
const room = box(0, 0, 1024, 520, 0, down('#f3eeff', lilac)) +
  within(slab(380, -40, 1060, 520, 30), tiling(-12, 520, '#b3e4f5', 76)) + block(368, -10, 18, 530, 6, '#fffaf4') +
  box(0, 510, 1024, 104, 0, down('#b9b4e8', '#d6d2f7')) + block(-8, 498, 1040, 18, 0, '#fffaf4') +
  // Where the dress belongs
  solid(slab(106, 124, 306, 344, 44), '#fff6e3') + disc(206, 245, 110, glow('#ffe9a8')) + bead(206, 146, 9, '#ff8fb5') +
  place(hanger, 206, 245) +
  rod('M30 396H178', steel, 10) + bead(28, 396, 10, steel) + bead(180, 396, 10, steel) +
  oval(248, 590, 78, 14, shade('#ff8fb5', 0.2)) + oval(248, 584, 80, 15, '#ffc4d8') +
  block(770, 150, 132, 132, 34, '#fffaf4') + within(slab(782, 162, 890, 266, 24), box(780, 160, 112, 110, 0, down('#4d4a9e', '#8a7fd6')) +
    moon(826, 208, 24) + twinkle(870, 184, 7) + twinkle(864, 242, 5) + twinkle(798, 250, 4)) +
  shelf(846, 420, { w: 150, on: bottle(-36, 0, '#9bdc8c', 0.85) + bottle(22, 0, '#ff9fa8', 0.65) }) +
  oval(616, 572, 250, 42, '#a9b4dc') + oval(616, 564, 250, 42, white) + oval(616, 566, 226, 31, down('#cfe0f5', '#eaf3fd')) +
  oval(806, 570, 34, 6, dusk, { see: 0.12 }) + place(posed(duck), 802, 570, { size: 0.7 }) + curtain +
    rows([[430, 170, 16], [458, 214, 9]], bubble)
const puddle = oval(590, 574, 160, 20, '#8fdcff') + oval(590, 572, 120, 12, '#b9ecff') +
  stroke('M456 574q16 -6 32 0M690 578q16 -6 32 0', white, 3)
const head = place(showerHead(sunny, 100, 66), 0, 0, { turn: -155 })
const bath = scene({ room, mirel: [mirel, x, feet, size] })

// ---- cards, title and ending --------------------------------------------------------------------------------------------
const her = (mood, on = '', at = 0) => place(posed(mirel, moods[mood]) + on, at, 170, { size: 1.16 })
const soapy = lather(-34, -206, 0.6) + lather(22, -212, 0.7, 1) + lather(-18, -78, 0.7, 2) + lather(22, -48, 0.7)
const steps = lang => [
  [place(hanger + dress, 0, 30, { size: 2 }), '#ffd9e6',
    lang('옷 벗어 걸기!', 'Dress on the hanger!'), lang('옷을 끌어서 옷걸이에 걸어 줘요!', 'Pull the dress over to the hanger!')],
  [her(4, drops, -36) + showering(160, -150, 0.9, sunny), '#a8dcff',
    lang('물 묻히기!', 'Splash, splash!'), lang('미렐을 꾹 눌러서 물을 뿌려 줘요!', 'Touch and hold Mirel to splash her!')],
  [her(2, soapy, -24) + place(tool('sponge'), 108, 110, { turn: -14 }), '#d6c8ff',
    lang('거품 내기!', 'Lots of bubbles!'), lang('스펀지로 얼굴과 배를 문질러요!', 'Rub her head and tummy with the sponge!')],
  [her(4, lather(-40, -14, 0.6) + lather(44, -10, 0.5, 1), -36) + showering(160, -150, 0.9, sunny), '#b5ecd8',
    lang('깨끗이 헹구기!', 'All rinsed!'), lang('거품을 꾹 눌러서 씻어 내요!', 'Touch and hold the bubbles to rinse them off!')],
  [her(6), '#c4e6ff', lang('보송보송!', 'Nice and dry!'), lang('수건으로 물기를 닦아 줘요!', 'Dry her with the towel!')],
]

const helper = [396, 536, 1.15]
const bathTime = (mood, ...more) => room + place(head, 862, -18) + place(hangingTowel(sunny), 104, 467) + more.join('') +
  place(tool('sponge'), 248, 545) + standing(child('dino', face('happy')), ...helper, 'stand', 0) +
  standing(mirel, 630, 562, size, moods[mood], 0)

export default {
  game: [1, 8],
  tile: place(posed(mirel, moods[2]) + soapy, 48, 134, { size: 0.42 }) + showering(108, 18, 0.3, sunny),
  files: lang => ({
    'title.mp3': voice(lang('쏴아, 샤워하기!', 'Shower time!')),
    ...narrated({
      opText: lang('미렐이 흙장난을 하고 왔어요.\n깨끗이 샤워시켜 줄까요?', 'Mirel has been playing in the mud.\nLet\'s give her a shower!'),
      edText: lang('머리부터 발끝까지 깨끗해졌어요!', 'Clean from her ears to her toes!'),
      opVal: faceOf(...helper), edVal: faceOf(helper[0], helper[1] - 64, helper[2]),
    }),
    'op.jpg': picture(1024, 614, bathTime(0)), 'ed.jpg': picture(1024, 614, box(0, 500, 1024, 114, 0, '#d6d2f7'), place(bathTime(6, place(dress, 206, 245), puddle), 0, -64)),
    ...stepFiles(steps(lang)), ...cardVoices(steps(lang)), ...washSounds('shower'),
    'snd_clothes.mp3': effect('slide'),
    'snd_mirel_surp.mp3': voice(lang('와, 따뜻해!', 'Ooh, nice and warm!'), 'mirel'),
    'snd_mirel_happy.mp3': voice(lang('아, 상쾌해! 고마워!', 'I feel so clean! Thank you!'), 'mirel'),

    'bg.jpg': bath.picture('room'),
    'habit_shower.json': bath.skeleton('mirel', placedAt, moods),
    'data_item.plist': sheet({
      '1_1.png': pivoted(head, { anchor: [0.7, 0.88] }), '1_2.png': flyingDrop,
      // The game turns it by 200 degrees; then it points from the dress to the hanger.
      '1_a_9.png': pivoted(place(solid(rounded(12, [-84, -20], [4, -20, 3], [4, -52], [72, 0], [4, 52], [4, 20, 3], [-84, 20]), '#ff7f7a'),
        -20, -14, { turn: 20 })),
      '2_1.png': pivoted(hangingTowel(sunny)), '2_2.png': pivoted(place(tool('towel', sunny), 0, 0, { size: 1.2, turn: -10 })),
      '3_1.png': pivoted(tool('sponge')), '3_2.png': pivoted(place(tool('sponge'), 0, 0, { size: 0.9, turn: -18 })),
      '5_13.png': cutOut(onHer(mud), placedAt), '6_2.png': cutOut(onHer(drops), placedAt), '6_1.png': cutOut(puddle, [575, 614 - 550]),
      ...latherFrames(['7_1.png', '7_2.png', '7_3.png'], 1.5),
      '9.png': pivoted(dress),
    }),
  }),
}
