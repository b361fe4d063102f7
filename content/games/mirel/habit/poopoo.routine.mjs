// The toilet, for any of the friends, in three views: from the front, down in the bowl, and from the side, at the lever.
import {
  again, alive, arms, around, basin, bead, blink, block, box, bubble, cutOut, daisy, disc, down, ears, effect, egg, frame, heart, inTurn,
  lighter, looking, mirror, move, oval, picture, pivoted, place, plant, posed, rod, rows, rug, scene, shade, shadow, shape, sheet, slab,
  solid, squash, steel, stroke, sway, together, towelRail, voice, walls, window, within, without,
} from '../../../kit.mjs'
import { bottle, droplet, duck, glints, tiling } from '../../../kit/things/washing.mjs'
import { figureOf } from './morning.friends.mjs'
import { cardSheet, gaugeBadge, gaugeFrames, hintArrow, narrations, stepStool, tappingHand, withParts } from './morning.things.mjs'

// Where the game puts each friend at the start, the hint, the friend on the toilet, and the flush, from the upper left.
const places = [
  [[135, 374], [338, 211], [492, 275], [422, 299]], [[127.5, 358.5], [338, 211], [493.5, 270], [415.5, 285.5]],
  [[147, 380], [339.5, 186.5], [495.5, 279.5], [397, 308.5]], [[135, 373.5], [338, 211], [488, 274], [418, 301]],
  [[154.5, 333], [338, 169], [490.5, 227], [403.5, 250]], [[157, 348.5], [351, 144], [488.5, 262], [418, 263.5]],
  [[166, 350], [386, 145], [485, 261], [386, 307]], [[149, 347], [338, 181], [491, 268], [390.5, 306]],
]
const porcelain = '#f1f5ff', water = '#7fd4ff', size = 1.25

// ---- things -----------------------------------------------------------------------------------------------------------
const swirlOfPoo = solid(slab(-62, 8, 62, 54, 26), '#f0b429') + solid(slab(-48, -24, 48, 18, 23), '#f7c93c') +
  solid('M-30 -22Q-34 -46 -6 -48Q8 -52 4 -68Q36 -54 30 -22Q0 -12 -30 -22Z', '#ffdb6b')
export const poo = alive(swirlOfPoo, { face: { at: [0, 0], size: 0.85, apart: 21, mouth: 28 } })

/** Its raised lid is where the friend is brought. */
export const toilet = (colour, { china = porcelain, motif } = {}) => shadow(492, 494, 96) +
  solid(slab(392, 196, 592, 362, 24), china) + solid(slab(382, 178, 602, 206, 13), lighter(colour, 0.3)) +
  solid('M452 410H532Q530 460 556 484Q558 496 540 496H444Q426 496 428 484Q454 460 452 410Z', shade(china, 0.12)) +
  solid('M388 364H596Q592 446 492 448Q392 446 388 364Z', china) +
  solid(egg(492, 268, 80, 90), colour, oval(492, 268, 62, 72, lighter(colour, motif ? 0.3 : 0.6)),
    motif?.(492, 266, 30) ?? heart(492, 266, 32, '#ffffff')) +
  solid(egg(492, 366, 112, 28), colour) + oval(492, 364, 76, 15, '#cfdcf0') + oval(492, 368, 62, 10, water)
const sheetOfPaper = solid('M-34 -40H34Q40 0 34 42L22 35L11 42L0 35L-11 42L-22 35L-34 42Q-28 0 -34 -40Z', '#ffffff',
  rows([[-14, -20], [16, -2], [-10, 18]], (x, y) => heart(x, y, 7, '#ffb3cf')))
const paperRoll = place(sheetOfPaper, -6, 30) +
  solid(slab(-44, -52, 44, 8, 14), '#ffffff', rows([-22, 8], x => heart(x, -22, 7, '#ffb3cf'))) +
  oval(38, -22, 16, 30, '#e6e9f7') + oval(39, -22, 7, 12, '#d9a56b')

// Tiles deep enough for china and paper to stand out.
const tiledRoom = (wall, floor) => walls(1024, 614, floor, wall, { ground: '#dcebf7' }) + tiling(floor - 272, floor - 16, shade(wall, 0.3)) +
  block(-8, floor - 282, 1040, 14, 0, '#fffaf4')
export const lavatory = ({ wall, colour }) => tiledRoom(wall, 430) +
  rug(492, 506, { w: 380, colour: lighter(colour, 0.6) }) + solid(slab(204, 216, 316, 262, 16), colour) + rod('M208 253H314', steel, 9) +
  mirror(790, 170, { size: 0.9, colour }) + basin(790, 462, { size: 1.15 }) + bottle(738, 310, '#c9b4ff', 0.55) +
  towelRail(950, 250, { colour, size: 0.9 }) +
  stepStool(668, 480, '#ffd166') + plant(962, 480, { size: 1.1 }) + frame(668, 84, { shows: place(posed(duck), 0, 22, { size: 0.42 }) })

// At home, the china has a painted border.
const border = ({ colour, motif }) => stroke('M74 130Q512 250 950 130', lighter(colour, 0.45), 56) +
  rows([-4, -3, -2, -1, 0, 1, 2, 3, 4], i => motif(512 + i * 100, 190 - i * i * 3.1, 16))
const downTheBowl = ({ colour, home }) => (home?.shell(400) ?? box(0, 0, 1024, 614, 0, down('#cfdff5', '#b4c8ea'))) +
  shape('M40 0H984Q990 590 512 600Q34 590 40 0Z', down('#ffffff', '#dce8fa')) +
  stroke('M120 130Q130 300 220 410M150 110V112', '#ffffff', 22) + (home ? border(home) : '') +
  oval(512, 452, 316, 118, '#bcd2f0') + oval(512, 458, 300, 106, down('#5fc2fa', '#a5e4ff')) +
  stroke('M300 450q30 -12 60 0M660 490q34 -12 68 0M420 526q26 -10 52 0M640 404q22 -9 44 0', '#ffffff', 6, 0.7) +
  solid('M-20 -30H1044V30Q512 130 -20 30Z', colour) + rows([[250, 330, 18], [790, 290, 24], [830, 350, 12]], bubble)

// A round-bellied tank with waves painted on it, and a porthole that shows the water waiting.
const waves = (y, colour) => shape(`M590 ${y}${'q20 -22 40 0t40 0'.repeat(5)}V560H590Z`, colour)
const plainTank = solid('M640 250H900Q934 330 924 430Q916 520 840 520H700Q624 520 616 430Q606 330 640 250Z', porcelain,
  waves(452, lighter(water, 0.45)), place(waves(478, water), -30, 0), rows([[760, 484, 8], [842, 496, 6], [880, 474, 9]], bubble))
const cistern = (colour, tank) => (tank ? place(tank, 770, 520) : plainTank) +
  bead(824, 346, 62, lighter(colour, 0.3)) + disc(824, 346, 47, '#eefaff') +
  within(egg(824, 346, 47), waves(330, down('#8fdcff', '#4fb4f7')) + rows([[808, 366, 9], [838, 352, 6], [834, 378, 4]], bubble)) +
  place(around(8, disc(0, -54, 3.5, '#ffffff')), 824, 346) + solid(slab(614, 224, 926, 266, 21), lighter(colour, 0.3))
const bowlFromTheSide = (colour, china) => solid('M600 500H856Q880 502 872 530Q850 580 856 680H600Z', shade(china, 0.22)) +
  solid('M254 490H650Q660 590 570 630V680H340V630Q248 590 254 490Z', china) + solid(egg(452, 490, 204, 62), colour) +
  oval(452, 488, 164, 42, '#cfdcf0') + oval(452, 496, 140, 31, down('#5fc2fa', '#a5e4ff'))
const atTheCistern = ({ wall, colour, home }) =>
  (home?.byTheCistern ?? tiledRoom(wall, 500) + window(440, 118, { curtain: colour, size: 0.75 })) +
  bowlFromTheSide(colour, home?.china ?? porcelain) + cistern(colour, home?.tank) +
  (home?.onTheCistern ?? plant(850, 228) + place(posed(duck), 730, 228, { size: 0.8 }))
/** It turns about the origin. */
const lever = solid('M0 -15L-140 -25Q-172 -24 -172 0T-140 25L0 15Z', '#3f9ff0',
  rows([-140, -120, -100], x => stroke(`M${x} -11V11`, '#ffffff', 5, 0.8))) +
  bead(0, 0, 32, steel) + disc(0, 0, 20, '#ffffff') + droplet(0, 1, 1)

// ---- the friend -------------------------------------------------------------------------------------------------------
export const hurrying = move(0.7, looking('sad', 'o'), arms([-52, -60, -52]), ears([8, 20, 8]), {
  hips: { turn: sway(-4), lift: again(2, 0, 5) }, legL: { turn: [-5], lift: [0, 8, 0, 0, 0] }, legR: { turn: [5], lift: [0, 0, 0, 8, 0] },
})
function seated(who) {
  const parts = {
    effort: { at: [0, -170], on: 'head',
      shows: { none: '', drops: droplet(-78, -200, 0.7, -40) + droplet(80, -196, 0.8, 40) + droplet(92, -168, 0.55, 70) } },
    paper: { at: [60, -50], on: 'armR', under: 'armR', shows: { none: '', sheet: place(sheetOfPaper, 72, -42, { size: 0.6 }) } },
    shine: { at: [0, -110], shows: { none: '', shine: glints([-84, -70, 12], [88, -96, 14], [-92, -130, 8]) } },
    hand: { at: [24, -64], shows: { none: '', hint: place(tappingHand, 24, -64, { size: 0.7 }) } },
  }
  return withParts(without(figureOf(who, { sits: true }), 'cape'), parts)
}
const swinging = { legL: { turn: sway(-8) }, legR: { turn: sway(8) } }
// The view goes down after two rounds of either: the five seconds of the gauge lie within two pushes.
const waiting = move(1.2, looking('sad', 'smile'), arms([-30, -36, -30]), swinging, { hand: { look: ['hint'], size: [0.82] } })   // pressed, and not tapping
const pushing = move(3, looking('closed', 'eat'), arms(again(3, -56, -30)), ears(again(3, 28, 10)), {
  body: squash(again(3, 0.9, 0.98)), head: { turn: again(14, -1.2, 1.2) }, effort: { look: ['drops'], size: again(3, 1.15, 0.9) },
  legL: { turn: again(3, 20, 6) }, legR: { turn: again(3, -20, -6) },
})
const relieved = together('stand', swinging, looking(blink(1.9), 'open'))
const wiping = inTurn(
  move(1.6, looking('happy', 'o'), { paper: { look: ['sheet'] }, armR: { turn: again(3, -6, 26) }, body: { turn: [0, -8, -8, -8, 0] } }),
  move(0.8, looking('happy', 'open'), arms([20, 96, 80]), { paper: { look: ['none'] }, shine: { look: ['shine'], size: [0.7, 1.1, 1] } }))

// ---- what becomes of it -----------------------------------------------------------------------------------------------
// They fly outwards, large and small, their tails behind them.
const splash = rows([[-156, -34, 1, 104], [-112, -86, 1.8, 128], [-70, -142, 1.1, 152], [6, -168, 0.9, 182], [66, -128, 1.9, 208],
  [122, -92, 1.2, 232], [158, -30, 1.5, 256]], droplet)
const ripple = oval(0, 0, 130, 34, 'none', { line: '#ffffff', width: 7 })
// Its origin is where it meets the water.
const diver = withParts({ ...poo, reach: 200 }, {
  ripple: { on: 'all', under: 'body', shows: { none: '', ring: ripple } },
  splash: { on: 'all', shows: { none: '', drops: splash } },
  hand: { at: [50, -130], on: 'all', shows: { none: '', hint: place(tappingHand, 50, -130, { size: 0.75 }) } },
})
const dangling = move(1.2, looking(blink(0.8), 'smile'),
  { hips: { lift: [150, 158, 150], turn: sway(-5) }, hand: { look: ['hint'], size: [1, 0.85, 1] } })
const plop = move(1.6, looking([[0, 'wide'], [0.45, 'happy']], [[0, 'o'], [0.45, 'open']]), {
  hips: { lift: [[0, 150, 'quickening'], [0.45, 10, 'slowing'], [0.7, 40], [1, 24], [1.25, 30], [1.6, 150]],
    size: [[1.05, 1], [1.25, 0], [1.4, 0], [1.6, 1]] },
  body: squash([[0, 1], [0.4, 1.15], [0.52, 0.8], [0.75, 1]]),
  splash: { look: [[0, 'none'], [0.45, 'drops']], size: [[0.45, 0.4, 'slowing'], [1.1, 1.15]], see: [[0.85, 1], [1.15, 0]] },
  ripple: { look: [[0, 'none'], [0.45, 'ring']], size: [[0.45, 0.4, 'slowing'], [1.5, 1.2]], see: [[0.9, 1], [1.5, 0]] },
})

// The friend stands beside the bowl, whose water is at this place of the friend's own.
const pool = [228, -62], whirl = stroke('M-84 0A84 19 0 0 1 70 -10M84 2A84 19 0 0 1 -50 14M-44 0A44 9 0 0 1 40 -3M30 5A40 9 0 0 1 -20 6',
  '#ffffff', 4.5)
const atTheFlush = who => withParts({ ...figureOf(who), reach: 360 }, {
  whirl: { at: pool, on: 'root', shows: { none: '', whirl: place(whirl, ...pool) } },
  poo: { at: pool, on: 'root', shows: place(posed(poo, 'wave', 0), pool[0], pool[1] - 26, { size: 0.62 }) },
  shine: { at: pool, on: 'root', shows: { none: '', shine: place(glints([-60, -30, 13], [10, -56, 17], [66, -20, 11]), ...pool) } },
})
const bobbing = together('point', { poo: { turn: sway(-5), lift: [0, 3, 0] } })
// Longer than it is ever seen: what is flushed must not come back.
const flushing = move(9, looking('happy', 'open'), ears(again(9, 0, 8)), {
  armR: { turn: again(16, -100, -70) }, head: { turn: again(5, -4, 4) },
  poo: { shift: [[0, 0], ...[60, -56, 46, -38, 28, -16, 0].map((x, i) => [0.4 + i * 0.45, x])], size: [[1.6, 1], [3.2, 0]],
    turn: again(10, -14, 14) },
  whirl: { look: [[0, 'whirl'], [3.6, 'none']], wide: again(18, 1, 0.72) },
  shine: { look: [[0, 'none'], [3.3, 'shine']], size: again(9, 0.85, 1.1) },
})

const onTheToilet = (who, mood) => toilet(who.colour, who.home) + place(posed(seated(who), mood, 0), 492, 384, { size })
export const paperOnTheWall = place(paperRoll, 257, 275)

export function goToToilet(lang, who) {
  const [start, hint, seat, flush] = places[who.index].map(([x, y]) => [x, 614 - y]), isMirel = who.index === 0
  const views = scene({
    walking: [figureOf(who), start[0], 490, size], seated: [seated(who), 492, 384, size], flush: [atTheFlush(who), 156, 576, 1.3],
    diver: [diver, 512, 450, 1.5],
  })
  const named = name => `${isMirel ? 'habit_poo_' : ''}${name}.json`, small = drawing => place(drawing, -423, -250, { size: 0.86 })
  const fittings = { '1_e_1.png': pivoted(paperRoll, { size: [150, 170] }),
    '2_c_1.png': pivoted(lever, { anchor: [0.73, 0.52], size: [260, 240] }) }
  return {
    '1_bg.jpg': picture(1024, 614, who.home?.lavatory ?? lavatory(who), toilet(who.colour, who.home)),
    '2_bg.jpg': picture(1024, 614, atTheCistern(who), shadow(156, 574, 76)), '3_bg.jpg': picture(1024, 614, downTheBowl(who)),
    [named('1_a')]: views.skeleton('walking', start, [hurrying]),
    [named('1_b')]: views.skeleton('seated', seat, [waiting, pushing]), [named('1_c')]: views.skeleton('seated', seat, [relieved, wiping]),
    [named('2_a')]: views.skeleton('flush', flush, [bobbing, flushing]),
    'habit_poo_3_a.json': views.skeleton('diver', who.isOwnGame ? [518, 614 - 334] : [487.5, 614 - 311.5], [dangling, plop]),
    'data_item.plist': sheet({
      '1_a_9.png': cutOut(place(hintArrow(-70, 1.1), 338, 190), hint), '1_c_5.png': pivoted(place(sheetOfPaper, 0, 0, { turn: -12 })),
      '2_b.png': cutOut(rows([[400, 584, 16], [452, 590, 20], [504, 584, 16]], (x, y, r) => daisy(x, y, r, lighter(who.colour, 0.3))),
        [455, 614 - 491]),
      '2_c_2.png': pivoted(hintArrow()), ...gaugeFrames(['1_d_1.png', '1_d_2.png', '1_d_3.png'], '#ffb02e'),
      '1_d_4.png': gaugeBadge(place(posed(poo), 0, 2, { size: 0.44 }), '#ffb02e'), ...isMirel && fittings,
    }),
    ...!isMirel && fittings,
    'data_card.plist': cardSheet({
      1: [small(onTheToilet(who, relieved)), '#a8dcff'], 2: [place(posed(poo, 'wave', 0), 0, 14, { size: 2.2 }), '#ffe08a'],
      3: [place(paperRoll, 0, -16, { size: 2.3 }), '#c9b4ff'],
      4: [place(toilet(who.colour, who.home), -492, -336) +
        glints([-130, -20, 20], [134, 50, 24]) + droplet(-116, 80, 1.6) + droplet(130, -50, 1.4), '#b5ecd8'],
    }),
    ...narrations({
      '01': lang('응가가 마렵대요! 친구를 변기에 앉혀 줘요!', 'Quick! Carry your friend to the toilet!'),
      '02': lang('배를 꾹 눌러 줘요. 끙, 힘을 줘요!', 'Press the tummy and hold. Push, push!'),
      '03': lang('응가가 나와요! 톡 눌러 봐요!', 'Here comes the poo! Give it a tap!'),
      '04': lang('손잡이를 아래로 내려서 물을 내려요!', 'Pull the handle down to flush!'),
    }),
    // In a morning the narrator speaks at the same moment, so only the tummy is heard.
    'snd_voice.mp3': who.isOwnGame ? voice(lang('응가 마려워!', 'I need to poo!'), who.name)
      : effect('rumble', { loud: -25 }),
    'snd_catch.mp3': effect('pop'), 'snd_good.mp3': effect('twinkle', { loud: -26 }), 'snd_paper.mp3': effect('paper'),
    'snd_power.mp3': effect('strain', { loop: true, seconds: 1, loud: -26 }),
    'snd_touch.mp3': voice(lang('퐁당! 퐁당! 이제 휴지를 뜯어서 친구에게 줘요!', 'Plop! Plop! Now take some paper, and give it to your friend!')),
    'snd_smile.mp3': effect('sparkle'),
    'snd_water.mp3': effect('flush'),
  }
}
