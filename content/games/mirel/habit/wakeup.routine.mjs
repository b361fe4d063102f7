// Waking up, for any of the friends. The room is 780 points high: a wide window, and below it the bed, seen from its foot.
import {
  again, alive, arms, around, bead, blink, block, books, both, box, cloud, cutOut, disc, down, effect, egg, frame, heart, icon, inTurn,
  lighter, looking, move, only, oval, picture, pivoted, place, plant, plump, posed, rod, rounded, rows, rug, scene, several, shade,
  shadow, shape, sheet, slab, solid, squash, standing, star, steel, stroke, sun, sway, tree, tulip, twinkle, underWords, voice, walls, within,
  without, wood,
} from '../../../kit.mjs'
import { eitherSide } from './morning.joinery.mjs'
import { cardSheet, gaugeBadge, gaugeFrames, hintArrow, inPyjamas, narrations, snoring, tappingHand } from './morning.things.mjs'

// Where the game puts the window's halves, the curtains, the pelmet, the light, the bed, the blanket and the sleeper, from the upper left.
const usual = [[313, 214], [709, 215], [288, 230], [726, 230], [508, 121], [520, 448], [522, 555], [528, 662], [522, 555]]
const layouts = [
  usual, [[340, 212], [682.5, 212.5], [287, 217], [720, 217], [514, 135], [447, 424.5], [523.5, 574], [528.5, 662], [523.5, 574]],
  usual, [[338, 220], [684.5, 216], [293, 180.5], [737, 180.5], [516.5, 56.5], [481, 445.5], [522.5, 560], [528.5, 662.5], [522.5, 560]],
  [[313.5, 219], [714.5, 218], [287.5, 225.5], [728, 225.5], [509.5, 119.5], [525.5, 396], [515.5, 566], [528.5, 663], [525.5, 526]],
  [[315.5, 214], [709, 214], [288.5, 229.5], [726.5, 229.5], [508.5, 100], [486, 373.5], [522.5, 555.5], [528.5, 662.5], [522.5, 555.5]],
  [[313, 217], [709, 217], [287, 224.5], [728, 224.5], [508, 121], [479.5, 445], [520, 568.5], [528.5, 662.5], [520, 568.5]],
  [[339, 216], [682.5, 216], [296.5, 212], [732.5, 212], [508.5, 83], [477, 358], [522, 548.5], [528, 662], [522, 548.5]],
]
const skeletons = { 2: ['habit_wake_c', 'habit_wake_i'], 3: ['habit_wake_d', 'habit_wake_e'], 5: ['hobby_wake_c', 'hobby_wake_d'],
  7: ['habit_wake_d', 'habit_wake_e'] }
const toys = ['carrot', 'artist-palette', 'honey-pot', 'umbrella', 'soccer-ball', 'sailboat', 'cheese-wedge', 'top-hat']
const upwards = ([x, y]) => [x, 614 - y]
const paint = '#fffaf4'

// ---- the window -------------------------------------------------------------------------------------------------------
const garden = box(220, 80, 584, 310, 0, down('#8fd8ff', '#fff1c9')) + sun(512, 236, 58) + cloud(372, 168, 0.6) + cloud(668, 196, 0.48) +
  oval(350, 390, 250, 92, '#b5e384') + oval(690, 400, 260, 92, '#8fd466') + tree(352, 340, 1.15) + tree(690, 346, 0.9, '#ffb3cf') +
  rows([[430, 362], [590, 366], [622, 360]], (x, y) => tulip(x, y, 0.8))
const windowFrame = block(214, 78, 596, 306, 18, paint) + within(slab(232, 96, 792, 368, 8), garden) + block(196, 368, 632, 22, 11, paint)
const flipped = drawing => place(drawing, 1024, 0, { flip: true })
const sash = (outline, bars) => shape(outline, '#d9f1ff', { see: 0.5 }) + stroke(outline, '#dfc9b4', 19) + stroke(bars, '#dfc9b4', 11) +
  stroke(outline, paint, 15) + stroke(bars, paint, 7)
const shutSash = sash('M240 104H503V360H240Z', 'M372 104V360M240 232H503') + stroke('M268 190L330 128M400 320L466 254', '#ffffff', 10, 0.6) +
  rod('M494 216V252', '#ffc531', 13)
const openSash = sash('M240 104L312 134V334L240 360Z', 'M280 121V345M240 232H312')

const spots = (colour, home, places) =>
  rows(places, (x, y) => home?.motif(x, y, 16) ?? star(x, y, 13, lighter(colour, 0.72)))
// A weave must keep to its width: what is clipped away still counts for a frame's size, and so for where a curtain is touched.
const woven = (home, x, y, w, h) => home ? place(home.weave(w, h), x, y) : ''
const drawnCurtain = ({ colour, home }) => solid(`M150 70H514V396${several(7, () => 'q-26 22 -52 0')}Z`, colour,
  several(7, i => box(186 + i * 52, 60, 16, 360, 8, shade(colour, 0.4), { see: 0.35 })),
  woven(home, 150, 70, 360, 350),
  spots(colour, home, [0, 1, 2].flatMap(row => [0, 1, 2].map(i => [176 + i * 104 + row % 2 * 52 + 44, 150 + row * 96]))))
const gatheredCurtain = ({ colour, home }) =>
  solid('M140 70H270Q268 210 196 290Q232 340 232 398q-24 18 -46 2q-24 16 -46 -2Q150 330 146 290Z', colour,
    stroke('M180 80Q182 200 164 286L164 400M226 80Q222 200 180 286L200 400', shade(colour, 0.4), 9, 0.4),
    woven(home, 136, 70, 140, 350), spots(colour, home, [[204, 150], [168, 226], [182, 362]])) + rod('M144 288Q172 300 200 286', '#ffc531', 14)
const pelmet = ({ colour, home }) => home?.pelmet ?? solid(`M122 48H902V92${several(13, () => 'q-30 34 -60 0')}Z`, lighter(colour, 0.4),
  several(13, i => disc(152 + i * 60, 88, 6, '#ffffff'))) + rod('M112 48H912', wood, 14) + both(s => bead(512 + s * 406, 48, 15, '#ffc531'))

const songbird = (x, y, colour, flip) =>
  place(rod('M-4 -8V0M6 -8V0', '#ff9a3c', 3) + plump(rounded(5, [14, -26], [46, -40], [38, -16]), shade(colour, 0.2), 1) +
    plump(rounded(2, [-20, -38], [-36, -34], [-20, -27]), '#ff9a3c', 1) + solid(egg(0, -28, 25, 22), colour, oval(-8, -12, 16, 11, '#fff6e3')) +
    plump(egg(9, -26, 12, 8), shade(colour, 0.2), 1) + disc(-11, -35, 3.4, '#33223f'), x, y, { flip })
const daylight = rows([[300, 110, 150], [470, 90, 400], [640, 100, 740]], (x, w, to) => shape(`M${x} 392h${w}L${to + w * 1.7} 740H${to}Z`,
  '#fff6b8', { see: 0.2 })) + songbird(350, 370, '#6cc4ff', true) + songbird(664, 370, '#ffd84a') +
  rows([[276, 450, 11], [820, 430, 13], [704, 414, 8], [196, 520, 8]], (x, y, r) => twinkle(x, y, r, '#ffe066'))

// ---- the room ---------------------------------------------------------------------------------------------------------
const floorLamp = (x, colour) => shadow(x, 626, 44) + rod(`M${x} 620V470`, wood, 9) + solid(slab(x - 32, 612, x + 32, 626, 7), wood) +
  solid(rounded(10, [x - 28, 414], [x + 28, 414], [x + 48, 482], [x - 48, 482]), '#ffe08a', stroke(`M${x - 50} 468h100`, colour, 7))
const mobile = rows([[200, 150], [824, 170], [872, 140]], (x, y) => stroke(`M${x} 100V${y}`, '#ffffff', 3) + star(x, y + 12, 17, '#ffd84a'))
const belongings = ({ index, colour }) => ({
  1: { 'i_1.png': cutOut(floorLamp(273, colour), upwards([273.5, 381])) },
  3: { 'i_1.png': cutOut(plant(273, 630, { size: 1.5 }), upwards([273.5, 391.5])) },
  4: { 'i_1.png': cutOut(floorLamp(250, colour), upwards([116, 367.5])),
    'i_2.png': cutOut(plant(900, 760, { size: 1.2 }), upwards([921.5, 449])) },
  7: { 'c_1.png': cutOut(mobile, upwards([512, 285])) },
})[index]

const drawers = (x, top, w, count, colour) => shadow(x + w / 2, top + count * 44 + 30, w * 0.6) +
  rows([x + 14, x + w - 26], at => block(at, top + count * 44 + 8, 12, 24, 5, shade(wood, 0.2))) +
  block(x, top, w, count * 44 + 18, 12, wood) +
  several(count, i => block(x + 10, top + 12 + i * 44, w - 20, 38, 9, lighter(colour, 0.55)) + bead(x + w / 2, top + 29 + i * 44, 6, paint)) +
  block(x - 6, top - 6, w + 12, 14, 7, lighter(wood, 0.2))
const bareRoom = wall => walls(1024, 830, 590, wall, { paper: 'dots' })
const bedroom = ({ wall, colour, index, home }) => home?.bedroom ?? bareRoom(wall) + windowFrame +
  rug(522, 728, { w: 720, colour: lighter(colour, 0.6) }) + frame(66, 330, { shows: heart(0, 0, 20, colour) }) +
  frame(958, 340, { shows: icon(toys[index], 0, 0, 44) }) + drawers(30, 490, 170, 3, colour) + books(80, 484) +
  icon(toys[index], 160, 450, 72) +
  drawers(696, 566, 112, 2, colour) + plant(930, 640, { size: 1.6 }) +
  rows([[812, 742, -12], [852, 748, 10]], (x, y, turn) =>
    place(solid(egg(0, 0, 17, 27), colour, oval(0, -12, 12, 11, paint)) + bead(0, 12, 8, paint),
      x, y, { turn }))

const headboard = both(s => rod(`M${522 + s * 158} 456V640`, wood, 22) + bead(522 + s * 158, 446, 17, wood)) +
  solid('M372 600V478Q522 396 672 478V600Z', lighter(wood, 0.15), stroke('M390 600V490Q522 420 654 490V600', shade(wood, 0.3), 4))
const bedstead = ({ colour, home }, timber = home?.timber ?? wood) => (home ? place(home.headboard, 522, 600) : headboard) +
  both(s => block(510 + s * 180, 740, 24, 36, 8, shade(timber, 0.2))) + block(322, 722, 400, 42, 16, timber) +
  solid(rounded(26, [366, 552], [678, 552], [720, 746], [324, 746]), '#f6f1ff') +
  solid('M392 496Q522 478 652 496Q668 548 656 600Q522 614 388 600Q376 548 392 496Z', paint,
    stroke('M406 490Q392 548 402 610M638 490Q652 548 642 610',
      lighter(colour, 0.5), 7))

/** With its turned-down edge between these two heights, left and right. Five rows of patches go over somebody's head. */
function quilt(who, left, right, patches = 3) {
  const colour = quiltColour(who), motif = who.home?.motif ?? ((x, y, r) => star(x, y, r, '#fff8dc'))
  const side = y => 168 + (y - 600) * 0.27, top = 776 - 56 * patches, middle = (left + right) / 2 - 12 - 112 * (patches - 3)
  const edge = `M${522 - side(left)} ${left}Q522 ${middle} ${522 + side(right)} ${right}`
  return solid(`${edge}L736 752Q736 770 716 770H328Q308 770 308 752Z`, colour,
    several(6 * patches, i => (i + Math.floor(i / 6)) % 2 ? box(306 + i % 6 * 72, top + Math.floor(i / 6) * 56, 72, 56, 8, lighter(colour, 0.35))
      : motif(342 + i % 6 * 72, top + 28 + Math.floor(i / 6) * 56, 12))) + rod(edge, lighter(colour, 0.78), 26)
}
// Thrown on the floor in three folds, its hem turned over at one corner.
const heap = (colour, home) => shadow(214, 762, 152) +
  solid('M64 750Q56 716 108 714Q132 678 178 702Q216 664 262 696Q316 688 326 722Q362 728 350 754Q322 774 280 764Q238 778 196 766Q150 780 108 766Q74 772 64 750Z',
    colour, place(several(15, i => i % 2 ? box(i % 5 * 62, Math.floor(i / 5) * 36, 62, 36, 6, lighter(colour, 0.35)) : ''), 52, 690, { turn: -8 }),
    stroke('M178 702Q196 722 184 744M262 696Q244 716 254 740M108 714Q126 728 118 744', shade(colour, 0.35), 6),
    spots(colour, home, [[150, 712], [228, 704], [302, 712]])) +
  rod('M72 748Q98 726 128 746T190 746T250 748Q276 752 292 738', lighter(colour, 0.78), 19) +
  solid('M270 700Q318 700 344 744Q320 758 286 748Q292 720 270 700Z', lighter(colour, 0.6), stroke('M344 744Q320 758 286 748', lighter(colour, 0.85), 14))
const quiltColour = ({ home }) => home?.quilt ?? '#9a8cf5'

// ---- who is in it -----------------------------------------------------------------------------------------------------
export const alarmClock = alive({
  feet: both(s => rod(`M${s * 24} 44L${s * 36} 60`, '#ffc531', 11)),
  hammer: [rod('M0 -44V-62', steel, 5) + bead(0, -64, 7, steel), 0, -40],
  bells: both(s => place(solid('M-22 -50Q-20 -76 0 -76T22 -50Z', '#ffc531'), 0, 4, { turn: s * 36 })),
  body: solid(egg(0, 4, 52), '#ff6b6b') + disc(0, 4, 41, '#fffdf6') + place(around(12, disc(0, -36, 2, '#f3b1a6')), 0, 4),
  din: { none: '', rings: both(s => stroke(`M${s * 62} -56Q${s * 76} -44 ${s * 78} -26M${s * 74} -70Q${s * 92} -54 ${s * 95} -30`, '#ff9a3c', 5)) },
}, { face: { at: [0, -3], size: 0.82, apart: 18, mouth: 20 } })
// It is played round and round, and twice more when it is tapped: so it ends at rest.
export const ringing = move(0.92, looking(['wide', 'wide', 'wide', 'happy'], ['gape', 'gape', 'gape', 'smile']), {
  din: { look: ['rings', 'rings', 'rings', 'none'] }, hammer: { turn: again(7, 0, -26, 26) },
  all: { turn: again(5, 0, -8, 8), lift: again(3, 0, 10), size: [1, 1.15, 1.15, 1] },
})

const sleeperOf = who => without(inPyjamas(who), 'tail')
const flapping = (count, from, to) => arms(again(count, from, to))
const kicking = count => ({ legL: { turn: again(count, 0, 24) }, legR: { turn: again(count, -24, 0) } })
const moods = [
  'sleep',
  inTurn(move(0.7, looking('wide', 'o'), flapping(2, 60, 90), { head: { lift: [0, 12, 8] } }),
    move(1, looking('closed', ['gape', 'gape', 'smile']), { head: { turn: [0, 9], lift: [8, -5] } })),
  move(0.8, looking('closed', 'sad'), flapping(4, -22, -10), kicking(2), { head: { turn: [9, -8, 6, 9] }, body: squash(again(4, 0.95, 1)) }),
  move(1.5, looking('happy', ['open', 'gape', 'open', 'gape']), flapping(4, 20, 70), kicking(4),
    { head: { turn: again(3, -6, 6) }, body: { turn: again(3, 3, -3) } }),
  move(1.4, looking(blink(0.9), 'open'), flapping(2, 104, 76), { all: { lift: again(2, 8, 22) }, head: { turn: sway(-5) }, ...kicking(1) }),
]
const inBed = (who, mood) => [sleeperOf(who), 522, 748, 1.35, mood]

/** The whole room for a title or an ending, with somebody in the bed: perhaps nobody sees who. */
export const roomWith = (who, isMorning, inBed = who) => bedroom(who) +
  eitherSide(isMorning ? openSash + gatheredCurtain(who) : drawnCurtain(who)) + pelmet(who) + bedstead(who) + (isMorning ? daylight : '') +
  place(posed(alarmClock, isMorning ? 'stand' : ringing), 744, 498) +
  place(posed(inBed ? sleeperOf(inBed) : only(sleeperOf(who), 'dream'), moods[isMorning ? 4 : 0]), 522, 748, { size: 1.35 }) +
  (isMorning ? quilt(who, 690, 690) : quilt(who, 614, 614, inBed ? 3 : 5))

/** In the first one's room; the others may be found in its bed, too. */
export function wakeUp(lang, who, ...guests) {
  const [windowL, windowR, curtainL, curtainR, top, light, bed, blanket, sleeper] = layouts[who.index].map(upwards)
  const everybody = draw => Object.assign({}, ...[who, ...guests].map(draw))
  const filesOf = ({ index }) => skeletons[index] ?? ['habit_wake_c', 'habit_wake_d']
  const tucked = (left, right, hint = '') => cutOut(quilt(who, left, right) + hint, blanket, { size: [460, 300] })
  const tapAgain = y => place(tappingHand, 440, y, { size: 0.6 })   // once it has slipped, a hand asks for the next tap
  return {
    'back.jpg': picture(1024, 780, bedroom(who)),
    ...who.index === 0 && { 'back2.jpg': picture(1024, 64, who.home?.shell(590) ?? bareRoom(who.wall)) },
    [`${filesOf(who)[0]}.json`]: scene({ clock: [alarmClock, 744, 498] }).skeleton('clock', upwards([744, 498]), { 2: ringing }),
    'data_item.plist': sheet({
      'a_1.png': cutOut(shutSash, windowL), 'a_2.png': cutOut(openSash, windowL),
      'a_3.png': cutOut(flipped(shutSash), windowR), 'a_4.png': cutOut(flipped(openSash), windowR),
      'b_1.png': cutOut(drawnCurtain(who), curtainL), 'b_2.png': cutOut(gatheredCurtain(who), curtainL),
      'b_3.png': cutOut(flipped(drawnCurtain(who)), curtainR), 'b_4.png': cutOut(flipped(gatheredCurtain(who)), curtainR),
      'd_1.png': cutOut(bedstead(who), bed), 'f_1.png': cutOut(daylight, light), 'g_1.png': cutOut(pelmet(who), top),
      'e_1.png': tucked(614, 614), 'e_2.png': tucked(634, 664, tapAgain(690)), 'e_3.png': tucked(668, 700, tapAgain(712)),
      'e_4.png': tucked(706, 738, tapAgain(724)),
      'e_5.png': cutOut(heap(quiltColour(who), who.home), [277, blanket[1]]),
      'k_1.png': pivoted(place(hintArrow(90, 1.25), 0, -34)), 'k_2.png': pivoted(place(tappingHand, -6, 50)),
      ...gaugeFrames(['j_1.png', 'j_2.png', 'j_3.png'], '#ffb02e'), ...belongings(who),
      ...everybody(one => ({ [one.index === 2 ? 'j_5.png' : 'j_4.png']:
        gaugeBadge(place(posed(only(sleeperOf(one), 'earL', 'earR', 'head', 'mouth', 'eyes')), 0, 64, { size: 0.37 }), '#ffb02e') })),
    }),
    'data_card.plist': cardSheet({
      1: [place((who.home?.windowFrame ?? windowFrame) + eitherSide(openSash + gatheredCurtain(who)) + pelmet(who), -282, -128, { size: 0.55 }),
        '#a8dcff'],
      2: [place(posed(alarmClock, ringing), 0, 10, { size: 1.9 }), '#ffe08a'],
      3: [place(bedstead(who) + quilt(who, 640, 690), -418, -480, { size: 0.8 }), '#ffc4dc'],
      ...everybody(one => ({ [one.index === 2 ? 5 : 4]: [sun(-110, -100, 40) + standing(sleeperOf(one), 10, 180, 1.2, moods[4], 0), '#b5ecd8'] })),
    }),
    ...narrations({
      '01': lang('아침이에요! 커튼을 양옆으로 밀어 줘요!', 'It is morning! Slide the curtains apart!'),
      '01_1': lang('창문을 톡톡 눌러서 열어요!', 'Now tap the windows open!'),
      '02': lang('시계가 울려요! 눌러서 꺼 줘요!', 'The clock is ringing! Tap it!'),
      '03': lang('아직도 자네요! 이불을 톡톡 눌러 봐요!', 'Still asleep! Tap the blanket to pull it off!'),
      '04': lang('배를 문질러서 간질간질 깨워 줘요!', 'Rub that tummy! Tickle, tickle!'),
    }),
    'snd_curtain.mp3': effect('slide'), 'snd_bed.mp3': effect('whoosh', underWords),
    'snd_window.mp3': effect(({ scene, known }) =>
      scene([0, known('click'), 0.6], [0.3, known('bird'), 0.8], [1.1, known('chick'), 0.5]), underWords),
    'snd_alarm.mp3': effect('alarm', { loop: true, loud: -26 }),
    ...everybody(one => {
      const cry = name => `snd_${[0, 2].includes(one.index) ? `${one.name}_` : ''}${name}.mp3`
      return {
        [`${filesOf(one)[1]}.json`]: scene({ one: inBed(one) }).skeleton('one', sleeper, moods),
        [cry('sleep')]: snoring(),
        [cry('smile')]: voice(lang('간지러워!', 'That tickles!'), one.name),
        [cry('happy')]: voice(lang('잘 잤다! 좋은 아침!', 'Good morning! I\'m up!'), one.name),
      }
    }),
  }
}
