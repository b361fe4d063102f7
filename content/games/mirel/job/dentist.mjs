// Say "ah": Dabu or Kukku fills the screen with a wide open mouth. The tools wait on a tray at the right.
import {
  again, alive, around, bead, blink, block, both, box, cardOf, childIn, cream, cutOut, disc, down, effect, egg, empty, eyes, face, faceOf,
  filesOf, frame, friend, glow, gold, holding, icon, lighter, mouths, move, narrated, oval, picture, pivoted, place, plant, plump, posed,
  puffs, rod, rounded, rows, several, shade, shadow, shape, sheet, skeleton, slab, solid, spot, standing, steel, stroke, voice, walls,
  white, window, within, words,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'
import { glints, suds } from './job.shine.mjs'

const mint = '#7fdcc8', gum = '#ff9db0', dull = '#fbeeb8', pink = '#ff7fa8', blue = '#5cb8f0', violet = '#9a7bf0'

// ---- teeth ------------------------------------------------------------------------------------------------------------
/** With its root upwards. */
const crown = (w, h) => rounded(w * 0.3, [-w * 0.44, -h / 2, w * 0.5], [w * 0.44, -h / 2, w * 0.5], [w / 2, h / 2], [-w / 2, h / 2])
const inJaw = (drawing, [x, y, , , turn], at = [x, y]) => place(drawing, ...at, { turn: y > 338 ? turn + 180 : turn })
const teeth = (list, colour) => list.map(one => inJaw(solid(crown(one[2], one[3]), colour), one)).join('')
const smears = list => rows(list, (x, y, w, h, turn, i) => place(oval(i % 2 * 14 - 7, 14, 13, 8, '#e8c468', { see: 0.6 }), x, y, { turn }))
const molar = colour => solid('M0 -42Q48 -62 52 -14Q50 20 38 50Q26 66 16 44Q10 22 0 22Q-10 22 -16 44Q-26 66 -38 50Q-50 20 -52 -14Q-48 -62 0 -42Z', colour)
const smiley = (look, mouth, y = 0, size = 1) => eyes([16 * size, y - 8 * size], 0.7 * size)[look] +
  mouths(y + 8 * size, 0.6 * size, { plain: true })[mouth]
const gladTooth = molar(white) + smiley('happy', 'open', -6)
const badTeeth = [[704, 497, 68, 88, -30], [437, 538, 78, 88, 0], [591, 190, 72, 100, 6], [275, 187, 70, 98, -12]]

// ---- the patients -----------------------------------------------------------------------------------------------------
const opening = 'M470 78C640 78 790 120 790 300C790 520 720 606 470 606C220 606 156 520 156 300C156 120 300 78 470 78Z'
const mouth = within(opening, box(150, 70, 650, 540, 0, gum) +
  shape('M470 140C600 140 764 170 764 310C750 450 640 530 470 530C300 530 196 450 180 310C180 170 340 140 470 140Z', down('#a8446a', '#c2577c')) +
  oval(470, 300, 120, 62, '#8f3459') + solid(egg(470, 424, 176, 92), '#ff8299', stroke('M470 356V430', shade('#ff8299', 0.4), 6))) +
  stroke(opening, '#f27d98', 10)
const tray = solid(slab(834, 84, 1040, 600, 30), '#f4fbff') + box(842, 92, 200, 498, 24, '#a9dfe6')
const closeUp = (fur, muzzle, ears, nose) => box(0, 0, 1024, 614, 0, down('#d9f4ff', '#b5e6f0')) +
  solid(slab(-30, 180, 930, 700, 120), mint) + ears +
  plump(egg(470, 290, 440, 400), fur) + both(s => oval(470 + s * 384, 236, 44, 30, '#ff94ab')) + plump(egg(470, 345, 356, 330), muzzle) + nose +
  mouth + tray
const gaze = { bones: { all: [0, 0] }, slots: [{ name: 'eyes', bone: 'all', looks: eyes([332, 0], 3) }] }
const patients = {
  dabu: {
    back: closeUp('#c08055', '#fde6c0', both(s => solid(egg(470 + s * 380, 40, 84), '#c08055') + disc(470 + s * 380, 40, 50, '#f9d9a8')),
      solid(rounded(30, [404, 6], [536, 6], [470, 78]), '#54405f')),
    teeth: [[218, 214, 58, 74, -42], [282, 168, 68, 88, -24], [356, 144, 74, 98, -11], [434, 136, 78, 106, -2], [514, 136, 78, 106, 3],
      [592, 144, 74, 98, 11], [664, 168, 68, 88, 24], [726, 214, 58, 74, 42], [224, 410, 58, 68, 58], [270, 476, 68, 84, 36],
      [342, 510, 72, 90, 15], [420, 522, 76, 92, 4], [498, 523, 76, 92, -3], [576, 512, 72, 90, -13], [650, 484, 68, 84, -30],
      [700, 400, 62, 86, -48]],
  },
  kukku: {
    back: closeUp('#b99cf0', '#d4c2f6', both(s => solid(egg(470 + s * 366, 34, 56), '#b99cf0') + disc(470 + s * 366, 34, 32, '#ffb3c7')),
      both(s => oval(470 + s * 56, 48, 22, 14, '#8767c9'))),
    teeth: [[208, 218, 56, 78, -30], [352, 174, 78, 118, -5], [433, 168, 80, 128, -1], [514, 170, 78, 126, 2], [664, 192, 68, 96, 14],
      [730, 222, 56, 76, 32], [216, 416, 58, 70, 58], [246, 484, 76, 90, 40], [334, 486, 78, 148, -6], [522, 530, 78, 94, -3],
      [612, 488, 82, 132, 4], [734, 410, 62, 84, -48]],
  },
}

// ---- what doesn't belong in a mouth -----------------------------------------------------------------------------------
const germColours = ['#8fd84f', '#b07cf0', '#ff9a4c', '#4fc9e8', '#f57cc8', '#5fd9a0', '#7c96f5']
const germ = (colour, n) => place(around(7, rod('M0 -24V-34', colour, 7) + bead(0, -35, 5.5, colour)), 0, 0, { turn: n * 14 }) +
  place(solid(egg(0, 0, 29, 27), colour) + (n < 4 ? smiley(n === 3 ? 'wink' : 'open', n === 2 ? 'yum' : 'smile', 2, 0.85) :
    smiley('wide', 'o', 2, 0.85)),
    0, 0, { turn: [0, -8, 0, 8, 20][n] })
const germs = name => filesOf(germColours, (colour, i) =>
  filesOf([1, 2, 3, 4], n => ({ [`${name}_${i + 1}_${n}.png`]: pivoted(germ(colour, n), { size: [88, 88] }) })))
const crumbs = ['broccoli', 'candy', 'carrot', 'blueberries', 'strawberry']
// Not to be taken for a biscuit: the food is picked out before it.
const tartar = n => solid(puffs([[-22, 4, 9], [-8, 1, 14], [9, -3 + n, 16], [23, 5, 8]]), '#a1824f',
  stroke('M-20 8Q-8 16 2 9T22 8', '#846636', 4))
const plaque = solid(egg(-2, 1, 12, 10), '#a9d44f') + bead(12, -9, 3.5, '#a9d44f') + bead(10, 12, 2.5, '#a9d44f')

// ---- tools: upright, working at the origin ----------------------------------------------------------------------------
const handle = (from, colour, width = 24) => rod(`M0 ${from}V150`, colour, width) + stroke('M-6 112h12M-6 122h12M-6 132h12', white, 3)
const torch = handle(62, violet, 28) + solid(rounded(6, [-20, 34], [20, 34], [13, 66], [-13, 66]), steel) + oval(0, 34, 17, 6, '#fff6a8')
const beam = shape('M-14 34L-34 -8H34L14 34Z', '#fff6a8', { see: 0.7 }) + disc(0, 0, 60, glow('#fff6a8')) +
  glints([[-24, -16, 18], [26, -4, 14]])
const tweezers = both(s => rod(`M${s * 9} 0Q${s * 26} 40 ${s * 5} 100`, steel, 9)) + handle(96, '#ffb02e')
const scaler = rod('M0 76V44Q20 22 0 0', steel, 8) + handle(72, blue)
const jelly = rod('M0 4V40', steel, 9) + rod('M0 110V146', steel, 10) + rod('M-16 148H16', pink, 11) +
  solid(slab(-18, 34, 18, 118, 13), '#f4fbff', box(-20, 34, 40, 58, 0, '#ffa8c8')) + bead(0, 0, 10, '#ffa8c8')
const pliers = both(s => rod(`M${s * 20} 6Q${s * 34} 40 0 66`, steel, 13) +
  rod(`M${s * 5} 76Q${s * 26} 110 ${s * 18} 150`, '#ff8a5c', 17)) + bead(0, 66, 11, steel)
const brush = colour => several(5, i => rod(`M${i * 9 - 82} -14v24`, i % 2 ? '#bdeeff' : white, 8)) +
  rod('M-80 16H0', lighter(colour, 0.2), 14) +
  rod('M-6 16H74', colour, 23) + stroke('M10 10v11M20 10v11M30 10v11', white, 3.5)
/** Its bristles are at the left edge, right beside the finger. */
const heldBrush = colour => pivoted(place(brush(colour), -7, 64, { turn: -90, flip: true }), { size: [52, 304] })
const sprayer = colour => rod('M0 -2Q-16 -4 -26 14', steel, 13) + rod('M4 -2L84 -10', colour, 28) + bead(24, -20, 8, gold)
const jet = several(9, i => bead(30 - i * 5 + (i % 3 - 1) * i * 3, -10 + i * 2.4 + (i % 3 - 1) * i * 3.4, 5 + i * 0.8, '#8fdcff'))
const lying = drawing => place(drawing, -72, 0, { turn: -90, size: 0.92 })
/** Its tip at a place, and its handle through the origin. */
const reaching = (drawing, [x, y]) => place(drawing, x, y, { turn: Math.atan2(x, -y) * 180 / Math.PI })
const sides = (name, tips, make) => filesOf(['top', 'bottom'], (side, i) => ({ [name.replace('*', side)]: make(tips[i]) }))
const atWork = (drawing, also, does) => tip => skeleton(
  alive({ tool: [reaching(drawing, tip), ...tip], also: [reaching(also, tip), ...tip] }, { foot: tip }), [does])
const torchAtWork = atWork(torch, beam, move(0.8, { tool: { turn: again(2, -4, 4) }, also: { see: again(4, 1, 0.5) } }))
const rinsing = colour => skeleton(alive({ water: [jet, 30, -10], body: place(sprayer(colour), 68, -34, { size: 1.3 }) }, { foot: [0, 0] }),
  [move(0.4, { water: { size: [0.8, 1.15, 0.8] } })])
const toothTongs = place(tweezers, 0, 30)
const arrow = rounded(7, [0, 44], [-36, 2], [-15, 2], [-15, -40], [15, -40], [15, 2], [36, 2])
const pointer = stroke(arrow, white, 10) + solid(arrow, '#55c24e')

// A board tells which tool it is time for.
const panel = pivoted(solid(slab(-84, -52, 50, 122, 26), '#ffd98a') + box(-75, -40, 116, 152, 18, cream) +
  block(-45, -62, 56, 24, 9, steel), { size: [190, 260] })
const onPanel = (name, list) => filesOf(list, (drawing, i) => ({ [`${name}_${i + 1}.png`]:
  pivoted(place(drawing, -15, 50, { size: 0.74, turn: 44 }) + bead(-52, -18, 17, pink) + words(`${i + 1}`, -52, -17, 26, white)) }))
const newTooth = place(molar(white), 0, 0, { size: 0.4 })
const shimmer = name => ({
  [`${name}_twinkle_1.png`]: pivoted(glints([[-170, -140, 44], [60, -170, 52], [-100, 196, 48], [200, 170, 42]])),
  [`${name}_twinkle_2.png`]: pivoted(glints([[-60, -166, 50], [210, -136, 44], [-190, 150, 40], [70, 206, 50]])),
})

// ---- the surgery ------------------------------------------------------------------------------------------------------
const dentist = holding(childIn(({ band }) => ({
  body: plump(band(-116, -24), white) + shape('M-16 -110H16L0 -80Z', mint) + place(molar(mint), 20, -62, { size: 0.16 }),
  hat: solid('M-52 -190Q-50 -240 0 -240Q50 -240 52 -190Q0 -208 -52 -190Z', mint) + bead(0, -216, 14, '#f4fbff'),
  sleeves: white, trousers: mint, shoes: blue,
}), face('happy')), place(brush(pink), -10, -40, { turn: 90, size: 0.8 }))
const chair = shadow(560, 520, 150) + solid(slab(480, 498, 640, 522, 12), steel) + rod('M560 500V450', steel, 40) +
  solid(slab(470, 190, 650, 430, 60), mint) +
  solid(slab(446, 410, 674, 462, 26), mint) + rod('M720 510V130Q720 80 640 90', steel, 13) + solid(slab(686, 502, 754, 520, 9), steel) +
  disc(610, 130, 80, glow('#fff6a8')) + solid('M570 112Q600 50 664 104Q620 130 570 112Z', gold)
const lifted = 46                                                   // clear of the words and cards
const show = isOver => picture(1024, 614, place(walls(1024, 664, 430, '#c4ecf5', { paper: 'dots', ground: '#f5dcc0' }) +
  window(150, 200, { curtain: '#ffd166' }) +
  frame(400, 130, { size: 1.3, shows: place(gladTooth, 0, 0, { size: 0.44 }) }) + plant(60, 470, { size: 1.3 }) +
  rows([['dabu', 0], ['kukku', 264]], (name, x) =>               // chance deals who is first
    place(chair + place(posed(friend(name, { sits: true }), isOver ? 'cheer' : 'sad', 0), 560, 436, { size: 1.1 }), x, 0)) +
  standing(dentist, 270, 510, 1.3, 'still') +
  (isOver ? glints([[660, 290, 26], [460, 250, 20], [936, 290, 26]]) : ''), 0, -lifted))
const withTooth = drawing => place(gladTooth, -24, 18) + place(drawing, 46, -6, { turn: 62, size: 0.85 })
const cards = [lying(torch), lying(tweezers), lying(scaler), brush(pink), place(sprayer(blue), -30, 0), lying(pliers)].map(withTooth)

export default {
  game: [2, 7],
  tile: box(0, 0, 118, 118, 0, down('#c4ecf5', mint)) + place(gladTooth, 52, 58, { size: 0.72 }) +
    place(brush(pink), 100, 66, { turn: 100, size: 0.52 }),
  files: lang => ({
    ...narrated({
      opText: lang('이가 아파요! 치과 의사가 되어 도와줄까요?', 'A toothache! Shall we be the dentist and help?'),
      edText: lang('이가 반짝반짝! 고마워요, 의사 선생님!', 'Shiny, healthy teeth! Thank you, dentist!'),
      opVal: faceOf(270, 510 - lifted, 1.3), edVal: faceOf(270, 510 - lifted, 1.3),
    }),
    'title.mp3': voice(lang('튼튼 치과!', 'At the dentist!')),
    'narr_01.mp3': voice(lang('아, 해요!', 'Open wide!')),
    'narr_02.mp3': voice(lang('칫솔로 초록 얼룩을 모두 닦아요.', 'Brush all the green specks away.')),
    'narr_03.mp3': voice(lang('물을 뿌려서 거품을 헹궈요.', 'Now rinse the foam away.')),
    'narr_dabu_op.mp3': voice(lang('세균 때문에 간지러워! 콕 눌러서 없애 줘.', 'These germs tickle! Please tap them away.'), 'dabu'),
    'narr_kuk_op.mp3': voice(lang('입안에 세균이 있어! 콕 눌러 줘.', 'There are germs in my mouth! Please tap them.'), 'kukku'),
    'narr_dabu1.mp3': voice(lang('음식을 누르고, 화살표를 따라 당겨요.', 'Tap a bit of food. Then pull the way the arrow points.')),
    'narr_dabu2.mp3': voice(lang('이에 붙은 때를 눌러서 긁어내요.', 'Tap the lumps to scrape them off.')),
    'narr_kuk1.mp3': voice(lang('동그라미를 눌러서 약을 발라요.', 'Tap the rings, so that nothing will hurt.')),
    'narr_kuk2.mp3': voice(lang('썩은 이를 누르고, 화살표를 따라 당겨요.', 'Tap a bad tooth. Then pull the way the arrow points.')),
    'narr_kuk3.mp3': voice(lang('빈자리를 눌러서 새 이를 넣어요.', 'Tap each gap to put in a new tooth.')),
    'narr_dabu_ed.mp3': voice(lang('와, 개운해! 고마워!', 'So clean and fresh! Thank you!'), 'dabu'),
    'narr_kuk_ed.mp3': voice(lang('이제 하나도 안 아파! 고마워!', 'It doesn\'t hurt any more! Thank you!'), 'kukku'),
    'card_0.mp3': voice(lang('잘했어요!', 'Well done!')),
    ...filesOf([1, 2, 3], n => ({ [`snd_lazer${n}.mp3`]: effect(({ glide }) => glide(900 + n * 200, 400, 0.6, { wobble: 16, fade: 1 })) })),
    'snd_teeth1.mp3': effect('click'), 'snd_teeth2.mp3': effect('pop'), 'snd_teeth3.mp3': effect('sparkle'),
    'snd_scaling.mp3': effect('toothbrush', { seconds: 1.2 }), 'snd_piston.mp3': effect('slide'),
    'snd_bubble.mp3': effect('toothbrush', { loop: true, loud: -25 }), 'snd_water.mp3': effect('faucet', { loop: true, loud: -25 }),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(dentist, 1.3),

    'arrow_1.png': pivoted(pointer), 'arrow_2.png': pivoted(place(pointer, 0, 0, { turn: 180 })),
    ...filesOf(Object.keys(patients), name => ({
      [`${name}/eyes.json`]: skeleton(gaze, [{ length: 3, eyes: { look: blink(2) } }, { length: 0.7, eyes: { look: ['closed'] } },
        { length: 1, eyes: { look: ['happy'] } }]),
      ...sides(`${name}/move_tool_1_*.json`, [[-31, -119], [-30, 114]], torchAtWork),
    })),
    ...sides('dabu/move_tool_3_*.json', [[-6, -103], [-2, 96]],
      atWork(scaler, glints([[-26, 8, 12], [24, -6, 10]]), move(0.5, { tool: { shift: again(2, -10, 10) }, also: { size: [0.6, 1.4] } }))),
    ...sides('kukku/move_tool_2_*.json', [[-96, -129], [96, 131]],
      atWork(jelly, bead(0, 0, 24, '#a8e6ff'), move(1, { tool: { size: [1, 0.92, 1] }, also: { size: [0.2, 1] } }))),
    'dabu/move_tool_5.json': rinsing(blue), 'kukku/move_tool_6.json': rinsing(blue),
    'data_item_dabu.plist': sheet({
      'dabu_back.png': picture(1024, 614, patients.dabu.back),
      'dabu_teeth_yellow.png': cutOut(teeth(patients.dabu.teeth, dull) + smears(patients.dabu.teeth), spot(470, 337)),
      'dabu_teeth_white.png': cutOut(teeth(patients.dabu.teeth, white), spot(470, 337)),
      ...germs('dabu_a'), ...shimmer('dabu_teeth'),
      ...filesOf(crumbs, (name, i) => ({
        [`dabu_b_${i + 1}.png`]: pivoted(icon(name, 0, 0, 56), { size: [84, 84] }),
        [`dabu_c_${i + 1}.png`]: pivoted(tartar(i), { size: [76, 76] }),
      })),
      ...filesOf([lying(torch), lying(tweezers), lying(scaler), place(brush(pink), -8, 0, { size: 0.9 }), place(sprayer(blue), -34, 0)],
        (drawing, i) => ({ [`dabu_tool_${i + 1}.png`]: pivoted(drawing) })),
      'dabu_d.png': panel, ...onPanel('dabu_d', [lying(torch), lying(tweezers), lying(scaler), brush(pink), place(sprayer(blue), -30, 0)]),
      ...sides('dabu_move_tool_2_*.png', [[-48, -88], [-44, 80]], tip => pivoted(reaching(tweezers, tip))),
      'dabu_move_tool_4_1.png': pivoted(suds, { size: [110, 110] }), 'dabu_move_tool_4_2.png': heldBrush(pink),
      'plaque.png': pivoted(plaque),
      'dabu_move_tool_5_all.png': empty(8, 8),   // the water lands at its lower left corner, and so under the finger
    }),
    'data_item_kuk.plist': sheet({
      'kuk_back.png': picture(1024, 614, patients.kukku.back),
      'kuk_a_1.png': cutOut(teeth(patients.kukku.teeth, dull), spot(469, 349)),
      'kuk_a_4.png': cutOut(smears(patients.kukku.teeth), spot(486, 342)),
      'kuk_a_5.png': cutOut(teeth(patients.kukku.teeth, white), spot(469, 344)),
      ...germs('kuk_b'), ...shimmer('kuk_a_6'), 'kuk_a_3_twinkle.png': pivoted(glints([[0, 0, 48]])),
      ...filesOf(badTeeth, (one, i) => {
        const outline = crown(one[2], one[3]), here = drawing => inJaw(drawing, one, [0, 0])
        return {
          [`kuk_a_2_black_${i + 1}.png`]: pivoted(here(solid(outline, '#9c8aa6', disc(22, 34, 17, '#6b5878'),
            disc(-24, -26, 10, '#6b5878')))),
          [`a_2_white_${i + 5}_1.png`]: pivoted(here(shape(outline, white, { see: 0.25 }) +
            `<g stroke-dasharray="9 11">${stroke(outline, white, 5)}</g>`)),
          [`kuk_a_2_white_${i + 5}.png`]: pivoted(here(solid(outline, white))),
        }
      }),
      'move_tool_2_point .png': pivoted(disc(0, 0, 24, '#a8e6ff', { line: white, width: 7 }) + bead(0, 0, 11, blue), { size: [90, 90] }),
      ...filesOf([[1, lying(torch)], [2, lying(jelly)], [3, lying(pliers)], ['4_1', newTooth], [5, brush(violet)],
        [6, place(sprayer(blue), -34, 0)]],
        ([n, drawing]) => ({ [`kuk_tool_${n}.png`]: pivoted(drawing) })),
      'kuk_c.png': panel, ...onPanel('kuk_c', [lying(torch), lying(jelly), lying(pliers), place(gladTooth, 0, 0, { turn: -44 }), brush(violet),
        place(sprayer(blue), -30, 0)]),
      ...sides('kuk_move_tool_3_*.png', [[0, -92], [0, 90]], tip => pivoted(reaching(pliers, tip))),
      ...sides('kuk_move_tool_4_*.png', [[0, -1], [0, 1]], tip => pivoted(reaching(toothTongs, tip))),
      'kuk_move_tool_5_2.png': heldBrush(violet),
    }),
    'data_card.plist': sheet(filesOf([...cards, gladTooth + glints([[-58, -50, 22], [60, 20, 18]])], (drawing, i) =>
      ({ [`0${i + 1}.png`]: cardOf(place(drawing, 220, 216, { size: 1.8 }), lighter(germColours[i], 0.45)) }))),
  }),
}
