// What the four workshop games' recipes are written with: a helper for each job, and workshopGame(), which makes a pack of them.
// Places are [x, points below the top], as the game's table has them. A job is { frames, files, says }.
import {
  again, aside, bead, blink, block, box, cardOf, cropped, cutOut, disc, down, each, effect, glow, gold, icon, lighter, looking, move,
  named, oval, picture, pivoted, place, posed, rod, rows, several, shade, shadow, shape, sheet, skeleton, slab, solid, spares, spin,
  standing, stroke, thing, tinted, together, tool, twinkle, underWords, voice, white, without, withPart, workbench,
} from '../../../kit.mjs'
import { confetti, truckFrame } from './truck.arena.mjs'
import { bouncing, coilSpring, flame, giantTyre, rolling, truckMoves, truckPortrait } from './truck.art.mjs'
import { hand, longWrench, looseScrew, parts, pointer, roundArrow, sockets, tray, turning, wheelsOf, worn } from './workshop.art.mjs'
import { allWheels, testRun } from './workshop.run.mjs'

const { acting, onBench, outlineOf } = workbench, { chrome, iron, red } = spares
const { idle, cheer, sorry } = truckMoves
const middle = [512, 307]
export const screen = (...drawing) => picture(1024, 614, ...drawing)
/** What is drawn on the screen, as the frame that the game puts at a place. */
export const lyingAt = (drawing, [x, y], options) => cutOut(drawing, [x, 614 - y], options)
const sized = (drawing, size) => place(drawing, 0, 0, { size })
const numbered = (format, n) => format.replace('{}', n)

// ---- who watches --------------------------------------------------------------------------------------------------------------
const gentle = { head: { lift: [0, 1.5, 0] }, mirror: { turn: [0, -10, 0] } }
const glad = move(1.2, looking('happy', 'open'), { head: { lift: again(2, 0, 3) }, mirror: { turn: again(3, 10, -24) } })
export const truckWatches = {
  wait: move(3, looking(blink(1.9), 'smile'), gentle), wince: move(1.4, looking('closed', 'o'), { head: { shift: again(8, -1, 1) } }), glad,
}
/** The monster mechanic waits, works, and hops for joy. */
export const helping = [together('stand'), together('cheer', { length: 1.2 }), together('hop', { length: 1.2 })]

// ---- the scanner --------------------------------------------------------------------------------------------------------------
const xray = drawing => tinted(drawing, '#5fd0f5')
const scanButton = sunk => picture(230, 130, solid(slab(10, 70, 220, 150, 26), '#e6e2fa'),
  solid(slab(48, 18 + sunk, 182, 92, 50, 10), sunk ? '#62cf62' : red), icon('magnifying-glass-tilted-left', 115, 56 + sunk / 2, 52 - sunk),
  block(34, 84, 162, 22, 10, chrome))

/** The faults are the wheels and the engine, or else those of the game's own `figure`. */
function scanning(game, { figure = game.figure, faults, truckAt, stopX, hintAt, resultAt, scanner = '1_d.png', stencil = 'scanner_stencil.png' }) {
  const { helper, hub, hall } = game, [foot, size] = [452, 1.28], { axles, tyre } = wheelsOf(figure)
  const marks = (faults ?? [...axles.map(x => [-x, -tyre]).reverse(), [66, -172]]).map(([x, y]) => [stopX + x * size, foot + y * size])
  const grounded = withPart(figure, 'shadow', { on: 'all', shows: oval(0, -2, 150, 9, '#20203a', { see: 0.16 }), under: 'flame' })
  const inside = place(xray(posed(figure, sorry)) + place(spares.gear(28, white), -66, -168) + place(spares.gear(19, gold), -24, -156),
    stopX, foot, { size, flip: true })
  const alarms = marks.reduce((all, [x, y], i) => withPart(all, `alarm${i}`, { at: [x - 512, y - 307], shows: place(
    disc(0, 0, 56, glow('#ff6f7d')) + disc(0, 0, 38, 'none', { line: '#ff6f7d', width: 8 }) + bead(30, -30, 19, red) +
    stroke('M30 -39v10M30 -20v0', white, 6), x - 512, y - 307) }), thing({}))
  const eachAlarm = does => named(marks, (_, i) => [`alarm${i}`, does(i)])
  const arch = each([170, 854], x => shadow(x, 440, 50) + block(x - 20, -20, 40, 450, 12, lighter(hub, 0.45)) +
    block(x - 36, 418, 72, 24, 9, hub) +
    several(4, i => bead(x, 130 + i * 76, 8, white))) + block(-20, -20, 1064, 106, 0, lighter(hub, 0.45))   // the cards lie on its beam
  return {
    frames: {
      '1_c.png': lyingAt(place(disc(8, 62, 52, glow(white)) + disc(8, 62, 30, 'none', { line: white, width: 7 }) + sized(hand, 1.2),
        truckAt[0] - axles.at(-1) * size - 8, foot - tyre * size - 50), hintAt),   // on its front wheel
      '1_f_1.png': cropped(scanButton(0)), '1_f_2.png': cropped(scanButton(18)),
      [scanner]: pivoted(solid(slab(-350, -178, 350, 236, 44), hub) + box(-326, -166, 652, 368, 28, down('#27357e', '#35509e')) +
        stroke(several(12, i => `M${-297 + i * 54} -162V198`) + several(6, i => `M-322 ${-116 + i * 54}H322`), '#7fd0ff', 2, 0.22) +
        several(9, i => bead(i * 60 - 240, 219, 8, i % 2 ? white : '#9ff5c0'))),
      [stencil]: picture(652, 420, box(0, 52, 652, 368, 28, white)), '1_e_1.png': lyingAt(inside, [stopX, truckAt[1]]),
    },
    files: {
      'source/1/1_back.jpg': screen(hall(400), arch, box(200, 434, 624, 40, 20, white, { see: 0.5 }),
        several(3, i => stroke(`M${730 + i * 60} 500l-26 20l26 20`, white, 14, 0.85))),
      'json/1_a.json': acting([grounded, truckAt[0], foot, size], truckAt,
        [sorry, allWheels(move(1.6, rolling(1), bouncing(again(4, -2, -12)), looking('open', 'o')))], { flip: true }),
      'json/1_b.json': acting([helper, 104, 510, 0.78], [78, 387], ['wave', 'call', 'hop', 'walk']),
      'json/1_e.json': acting([alarms, ...middle, 1], resultAt, [
        move(1.5, eachAlarm((i, at = i * 1.2 / marks.length) => ({ size: [[0, 0.01], [0.05 + at, 0.01], [0.3 + at, 1.25], [0.5 + at, 1]] }))),
        move(0.7, eachAlarm(() => ({ size: [1, 1.15, 1] })))]),
      'snd_scanner_down.mp3': effect('scanner', { loop: true, loud: -26 }),
      'snd_scanner_good.mp3': effect(({ notes }) => notes('bell', 0.4, 72, 72, 72)), 'snd_scanner_good2.mp3': effect('done'),
    },
  }
}

// ---- parts that are put in ----------------------------------------------------------------------------------------------------
/** The four frames of a sticker layer are named [bar, piece, moving, target]. */
const fitting = ([bar, piece, moving, target], drawings, { wide = 1024, colour, order = drawings.map((_, i) => i + 1) }) => ({
  [bar]: cropped(picture(wide, 118, place(tray(wide - 8, colour), wide / 2, 58))),
  ...Object.assign({}, ...drawings.map((drawing, i) => ({
    [numbered(piece, order[i])]: onBench(drawing), [numbered(moving, i + 1)]: pivoted(drawing),
    [numbered(target, i + 1)]: pivoted(outlineOf(drawing)),
  }))),
})

/** A drill comes, turns a screw for a second and a half, and goes. The `screw` may do more. */
export function drilling(screw = {}, lower = 0) {
  const figure = withPart(thing({ screw: spares.screw(28) }), 'drill',
    { on: 'all', shows: place(tool('drill'), 0, 0, { size: 1.4, turn: 40 }) })
  return skeleton({ ...figure, reach: 260 }, [move(2, {
    body: { turn: [[0, 0], [0.2, 0, 'even'], [1.5, 1080], [2, 1080]], ...screw.body }, ...(screw.see ? { screw: { see: screw.see } } : {}),
    drill: { shift: [[0, 50], [0.2, 0], [1.5, 0], [2, 60]], lift: again(12, -2, 2), see: [[0, 1], [1.6, 1], [1.9, 0]] },
  })], { middle: lower })
}

/** Bolts lie, and are touched, so much `lower` than their places. */
function bodywork(game, { back = '2-1_back', prefix = '2', flank, places, kinds, bolts, lower = 0, platesAt, helperX }) {
  const drawings = kinds.map(([kind, colour]) => sized(parts[kind](colour), 1.2))
  const plates = rows(bolts, (x, y) => place(solid(slab(-40, -40, 40, 40, 18), gold) + disc(0, 0, 20, shade(gold, 0.9)), x, y + lower, { turn: 45 }))
  return {
    frames: {
      ...fitting([`${prefix}_e.png`, ...['f', 'c', 'a'].map(letter => `${prefix}_${letter}_{}.png`)], drawings, { colour: game.hub }),
      ...named(kinds, ([kind, colour], i) => [`${prefix}_b_${i + 1}.png`, pivoted(sized(worn(parts[kind](colour)), 1.2))]),
      [`${prefix}_g.png`]: lyingAt(plates, platesAt), '2_h_1.png': picture(106, 110 + 2 * lower, place(looseScrew, 53, 55 + 2 * lower)),
      [`${prefix}_i.png`]: pivoted(disc(0, -40, 62, white, { see: 0.9 }) + place(tool('drill'), -56, -62, { size: 0.72 })),
    },
    files: {
      [`source/2-1/png/${back}.jpg`]: screen(game.hall(450), flank(), sockets(places, 78),
        spares.chest(helperX, 606, 0.95, game.hub)),
      'json/body_watcher.json': acting([game.helper, helperX, 475, 0.72], middle, { wait: 'stand', wince: 'surprise', glad: 'cheer' }),
      'json/2-1_h.json': drilling({ body: { size: [[0, 1.2], [1.5, 1]] } }, lower),
      'snd_drill.mp3': effect('drill', underWords),
    },
  }
}

/** A truck without its running gear, which a close-up draws larger. */
export const bodyOf = figure => without(figure, ...figure.slots.map(({ name }) => name).filter(name => /^(wheel|spring|underside)/.test(name)))

/** The truck is up on a lift, with its wheels at the `hubs`. */
export function wheelwork(game, { hubs, tyre = '2-2_b_{}.png', wrench: [tall, share] = [145, 0.3655172] }) {
  const [left, right] = [hubs[0], hubs.at(-1)]
  const lift = x => shadow(x, 590, 130) + block(x - 20, 396, 40, 120, 8, chrome) + block(x - 34, 500, 68, 80, 12, red) +
    solid(slab(x - 100, 566, x + 100, 594, 12), gold, spares.warning(x - 100, 566, 210, 28)) + block(x - 50, 396, 100, 20, 8, red)
  const mudguard = x => solid(`M${x - 142} 392a142 142 0 0 1 284 0Z`, game.paint) + shape(`M${x - 124} 394a124 124 0 0 1 248 0Z`, iron)
  const axles = solid(slab(left, 292, right, 372, 12), game.paint, box(left, 344, right - left, 12, 0, white, { see: 0.7 })) +
    each(hubs, mudguard) + rod(`M${left} 386H${right}`, iron, 26) +
    each(hubs, x => place(coilSpring(84, game.hub, 22), x, 360) + solid(slab(x - 46, 340, x + 46, 432, 46), chrome) + place(spares.gear(30, gold), x, 386))
  return {
    frames: {
      '2-2_a.png': lyingAt(axles, [512, 229]),
      ...named(hubs, (_, i) => [numbered(tyre, i + 1), pivoted(sized(worn(giantTyre(58, game.hub)), 2))]),
      '2-2_g.png': pivoted(sized(giantTyre(58, game.hub), 2)),
      '2-2_c.png': pivoted(spares.nut(34)), '2-2_d.png': pivoted(longWrench('#55c24e'), { anchor: [0.175, share], size: [290, tall] }),
      '2-2_e.png': pivoted(place(roundArrow(40), 150, -190)),
      '2-2_f.png': pivoted(place(place(roundArrow(), 0, -120), 0, 180, { size: 0.72 })),   // on the tyre, where a finger is to go round
    },
    files: {
      'source/2-2/2-2_back.jpg': screen(game.hall(470), each(hubs.slice(1), (x, i) => lift((hubs[i] + x) / 2))),
      'json/wheel_watcher.json': acting([bodyOf(game.figure), 496, 526, 1.8], middle, truckWatches),
    },
  }
}

/** When the `motor` runs, flames leave its `stacks`. */
function engineWork(game, { back = 'source/3-1/png/3-1_back.jpg', prefix = '3-1', motor, stacks, places, kinds, r, order, runningAt }) {
  const drawings = kinds.map(([kind, colour]) => sized(parts[kind](colour), r / 60))
  const local = ([x, y]) => [x - 512, y - 307]
  const pieces = [
    ...places.map((at, i) => [at, drawings[i], turning.includes(kinds[i][0]) ? spin(i % 2 ? 1 : -1) : { size: again(2, 0.95, 1.1) }]),
    ...stacks.map((at, i) => [at, place(flame(0.5), 0, 0, { turn: 90 }), { size: again(2, i % 2 ? 0.6 : 1.1, i % 2 ? 1.1 : 0.6) }])]
  const running = pieces.reduce((all, [at, drawing], i) =>
    withPart(all, `part${i}`, { at: local(at), shows: place(drawing, ...local(at)) }), thing({}))
  return {
    frames: {
      ...fitting([`${prefix}_e.png`, ...['f', 'c', 'b'].map(letter => `${prefix}_${letter}_{}.png`)], drawings,
        { wide: 964, colour: game.hub, order }),
      ...named(kinds, ([kind, colour], i) => [`${prefix}_a_${i + 1}.png`, pivoted(sized(worn(parts[kind](colour)), r / 60))]),
      [`${prefix}_g_1.png`]: pivoted(pointer()), [`${prefix}_g_2.png`]: pivoted(pointer()),   // the game turns them towards their parts
    },
    files: {
      [back]: screen(game.hall(420), shadow(118, 486, 100), motor(places, stacks), sockets(places, r)),
      'json/engine_watcher.json': acting([game.figure, 120, 488, 0.66], middle,
        { wait: idle, wince: truckWatches.wince, glad: together(cheer, { length: 0.7 }) }),
      [`json/${prefix}_d.json`]: acting([running, ...middle, 1], runningAt,
        [move(1, named(pieces, ([, , does], i) => [`part${i}`, does]))]),
      'snd_sticker_success.mp3': effect('monster', { pitch: game.pitch }),
    },
  }
}

// ---- finery ---------------------------------------------------------------------------------------------------------------------
/** Each sticker is [x, y, drawing, the bone that wears it, how far below its place it is drawn]. */
function decorating(game, { back = 'source/5/png/5_back.jpg', truck = '5_d', truckAt, stand: [x, y, size], flip = false, stickers,
  names = ['5_c_1.png', '5_b_{}.png', '5_a2_{}.png', '5_a_{}.png'] }) {
  const side = flip ? -1 : 1, wearing = hidden => stickers.reduce((figure, [sx, sy, drawing, on, below = 0], i) => {
    const at = [side * (sx - x) / size, (sy + below - y) / size], plain = place(drawing, ...at, { size: 1 / size, flip })
    return withPart(figure, `sticker${i}`, { at, on, shows: hidden ? { none: '', plain } : plain })
  }, game.figure)
  const showing = named(stickers, (_, i) => [`sticker${i}`, { look: ['plain'] }])
  return {
    decorated: wearing(false),
    frames: fitting(names, stickers.map(([, , drawing, , below = 0]) => place(drawing, 0, below)), { wide: 1022, colour: game.hub }),
    files: {
      [back]: screen(game.outside, oval(x, y + 12, 330, 34, shade(game.hub, 0.3)), oval(x, y, 330, 32, lighter(game.hub, 0.6)), shadow(x, y, 230)),
      [`json/${truck}.json`]: acting([wearing(true), x, y, size], truckAt,
        { wait: truckWatches.wait, 1: glad, 2: together(cheer, showing) }, { flip }),
    },
  }
}

// ---- the pack -------------------------------------------------------------------------------------------------------------------
const narrations = (lang, { name }) => ({
  '1_0': lang('화면을 꾹 눌러서, 트럭을 검사대로 데려와요!', `Press and hold, and drive ${name} to the scanner!`),
  '1_1': lang('빨간 버튼을 꾹 눌러요. 어디가 아픈지 볼까요?', 'Hold the red button. Let\'s see what is broken!'),
  '2_0': lang('녹슨 부품을 톡톡 눌러서 떼요!', 'Tap the rusty parts off!'),
  '2_1': lang('새 부품을 끌어다 제자리에 끼워요!', 'Drag the new parts to their places!'),
  '2_2': lang('나사를 하나씩 눌러서 꽉 조여요!', 'Tap each screw, and drill it tight!'),
  '2_3': lang('렌치 손잡이를 잡고, 화살표를 따라 빙글 돌려요!', 'Take the wrench, and turn it all the way round!'),
  '2_4': lang('낡은 바퀴를 화살표 쪽으로 빙글빙글 돌려서 빼요!', 'Spin the old wheels off. Follow the arrows!'),
  '3_0': lang('엔진에서 고장 난 부품을 끌어내요!', 'Pull the broken parts out of the engine!'),
  '3_1': lang('엔진에 새 부품을 끼워 줘요!', 'Now put the new parts into the engine!'),
  '4_0': lang('스티커를 붙여서 멋지게 꾸며 줘요!', `Put the stickers on, and make ${name} look great!`),
})

/**
 * A `game` is its truck (`who`, `figure`, `paint`, `hub`), its monster `helper`, its `hall`(floor) and the view `outside`,
 * the places of its usual jobs, its `own` jobs, and its words. Its frames are shared out over its `sheets`; the cards have one to themselves.
 */
export const workshopGame = game => ({
  game: [5, game.index],
  tile: truckPortrait(game.figure, 59, 58, 100) + icon('wrench', 24, 26, 38),
  files: lang => {
    const { who, figure, helper, outside, hub, sheets, cardSheet } = game, words = game.words(lang)
    const finery = decorating(game, game.finery), { decorated } = finery
    const jobs = [scanning(game, game.scan), bodywork(game, game.body), engineWork(game, game.engine), finery,
      testRun(lang, { ...game, figure: decorated }), ...game.own()]
    const frames = jobs.flatMap(job => Object.entries(job.frames)), share = Math.ceil(frames.length / sheets.length)
    const cards = [
      [xray(truckPortrait(figure, 220, 220, 280)) + icon('magnifying-glass-tilted-left', 310, 300, 170), lang('검사 끝!', 'All checked!')],
      words.repairCard ?? [place(giantTyre(130, hub), 210, 210) + place(longWrench('#55c24e'), 210, 210, { turn: 40, size: 0.9 }),
        lang('트럭 바퀴!', 'A truck wheel!')],
      words.workCard,
      [truckPortrait(decorated, 224, 226, 310) + twinkle(90, 100, 30), lang('반짝반짝 스티커!', 'Shiny stickers!')],
      [icon('trophy', 220, 220, 280), lang('우승 트로피!', 'The winner\'s cup!')]]
    const laughs = [lang('우아!', 'Wow!'), lang('하하하!', 'Ha ha ha!'), lang('야호!', 'Yay!')]
    const rusty = rows([['gear', 786, 452], ['spring', 858, 436]], (kind, x, y) => shadow(x, y + 38, 40) +
      place(worn(parts[kind](gold)), x, y, { size: 0.66 }))
    return {
      ...truckFrame({ ...words, play: game.workMusic }), ...Object.assign({}, ...jobs.map(job => job.files)),
      'op.jpg': screen(outside, standing(game.scan.figure ?? figure, 504, 480, 1.35, sorry), rusty, standing(helper, 200, 484, 0.95, 'wave')),
      'ed.jpg': screen(outside, standing(decorated, 540, 440, 1.25, cheer, 0.2), standing(helper, 220, 444, 0.9, 'cheer'), confetti(1024, 380)),
      ...named(sheets, (name, i) => [`${name}.plist`, sheet(Object.fromEntries(frames.slice(i * share, (i + 1) * share)))]),
      [`${cardSheet}.plist`]: sheet(named(cards, ([drawing], i) => [`${i + 1}.png`, cardOf(drawing, lighter(hub, 0.5))])),
      ...named(cards, ([, text], i) => [`card_${i}.mp3`, voice(text)]),
      ...named(laughs, (text, i) => [`card_laugh_${i}.mp3`, aside(text, who)]),
      ...named(Object.entries({ ...narrations(lang, game), ...words.says }), ([part, text]) => [`narr_${part}.mp3`, voice(text)]),
      'narr_5_0.mp3': effect('monster', { pitch: game.pitch }),   // the run's own voice begins at the same moment
      'snd_wemi.mp3': aside(lang('야호!', 'Hooray!'), 'wemi'), 'snd_tire4.mp3': effect('bump'),
    }
  },
})
