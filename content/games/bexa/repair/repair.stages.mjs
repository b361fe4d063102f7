// What the repair games' recipes are written with: a helper for each usual stage, and repairGame(), which makes a pack of them.
// teskel.mjs shows all at work.
//
// Places are [x, points below the top], as the game's table has them. A `stand` is the vehicle as it stands in a stage:
// [figure, x, y, size]. `back` is [its file, its drawing], and a skeleton is [its name, its place].
// A stage is { files, frames, says }: what it `says` are its narrations, from "narr_<its number>_0.mp3" on.
import {
  again, alive, blink, block, bounds, box, cardOf, cutOut, dice, disc, down, effect, egg, glow, gold, heart, lighter,
  looking, mix, move, narrated, only, oval, picture, pivoted, place, posed, recoloured, rimmed, rows, several, shade, sheet, skeleton, slab,
  solid, songs, spares, spin, squash, stroke, thing, tinted, together, tool, tune, twinkle, underWords, voice, white, within, without,
  withPart, workbench,
} from '../../../kit.mjs'
import { testDrive } from './repair.run.mjs'

export const { acting, onBench } = workbench
const { outlineOf } = workbench
const upwards = ([x, y]) => [x, 614 - y]
const middle = [512, 307]
const png = name => `${name}.png`

// ---- the vehicle in a stage -------------------------------------------------------------------------------------------
/** What is drawn on the screen, in the points of the figure that stands there. */
const inFigure = ([, x, y, size], drawing) => place(drawing, -x / size, -y / size, { size: 1 / size })
const shadowOf = ([figure, x, y, size]) => oval(x, y - 2 * size, figure.shadow * size * 1.1, 11 * size, '#20203a', { see: 0.16 })
export const drawn = ([figure, x, y, size]) => place(posed(figure), x, y, { size })
const changed = ([figure, ...where], change) => [change(figure), ...where]

/** With one more part, drawn on the screen; it turns about its `joint` there. */
export const fitted = (stand, name, drawing, { joint: [x, y], ...how }) => changed(stand, figure =>
  withPart(figure, name, { at: [(x - stand[1]) / stand[3], (y - stand[2]) / stand[3]], shows: inFigure(stand, drawing), ...how }))

// Only the face moves much, so that what is put on the vehicle stays in its place.
const waiting = isSad => move(3, isSad ? looking(blink(1.9, 'sad'), 'sad') : looking(blink(1.9), 'smile'), {
  head: { lift: [0, 1.5, 0], shift: [0, -3, -3, 0] }, mirror: { turn: isSad ? [50, 42, 50] : [0, -8, 0] }, hook: { turn: [0, 5, 0, -5, 0] },
})
const wincing = move(1.6, looking('closed', 'o'), { head: { shift: again(8, -1, 1) }, mirror: { turn: again(8, 0, 20) },
  body: squash(again(4, 1, 0.988)) })
export const beaming = move(1.2, looking('happy', 'open'),
  { head: { lift: again(2, 0, 3) }, mirror: { turn: again(3, 10, -24) }, siren: { look: again(3, 'left', 'right') } })
const patient = (stand, isSad) => acting(stand, middle, { wait: waiting(isSad), wince: wincing, glad: beaming, cheer: 'hop' })

/** What each stage has: its backdrop, and for most the vehicle that watches. */
export const stage = ({ back: [file, drawing], stand, says, isSad = true }, { files, frames, watches = true }) => ({
  says, frames, files: number => ({
    [file]: picture(1024, 614, drawing, shadowOf(stand)), ...(watches ? { [`patient_${number}.json`]: patient(stand, isSad) } : {}), ...files,
  }),
})

// ---- the workshop -----------------------------------------------------------------------------------------------------
/** The bench along the lower edge, on which parts lie. */
export const bench = picture(1024, 120, box(0, 6, 1024, 114, 0, down('#fff3dc', '#f7d9a8')), block(-10, 0, 1044, 14, 0, '#e8b57e'))

// ---- the stages -------------------------------------------------------------------------------------------------------
/** `back` has a hole for each bolt: see boltHoles. Bolts lie, and are touched, so much `lower` than their places. */
export function drilling({ bolt, drill, hint, screw, lower = 0, ...rest }) {
  const loose = disc(0, 0, 51, white, { see: 0.7 }) + spares.looseScrew(screw)
  const atWork = withPart(thing({ screw: spares.screw(30) }), 'drill',
    { on: 'all', shows: place(tool('drill'), 0, 0, { size: 1.5, turn: 22 }) })
  const driving = move(2, {
    body: { turn: [[0, 0], [0.2, 0, 'even'], [1.5, 1440], [2, 1440]], size: [[0, 1.2], [1.5, 1]] },
    drill: { shift: [[0, 60], [0.2, 0], [1.5, 0], [2, 70]], lift: again(14, -1.5, 1.5), see: [[0, 1], [1.6, 1], [1.9, 0]] },
  })
  return stage(rest, {
    frames: {
      [png(bolt)]: picture(106, 110 + 2 * lower, place(loose, 53, 55 + 2 * lower)),
      [png(hint)]: pivoted(place(tool('drill'), -76, -70, { size: 0.95 })),
    },
    files: {
      [`${drill}.json`]: skeleton({ ...atWork, reach: 260 }, { animation: driving }, { middle: lower }),
      'snd_drill.mp3': effect('drill', underWords),
    },
  })
}
export const boltHoles = (places, colour) => rows(places, (x, y) => disc(x, y - 2, 38, shade(colour, 0.35)) +
  disc(x, y - 2, 20, shade(colour, 0.9)))

export function tightening({ nut, wrench, hint, arrow = 150, ...rest }) {
  return stage(rest, {
    frames: {
      [png(nut)]: pivoted(spares.nut(29)), [png(wrench)]: picture(240, 86, place(rimmed(spares.wrench('#7ed957'), white, 3), 28, 50)),
      [png(hint)]: pivoted(place(spares.turnArrow(arrow), -86, -91)),
    },
  })
}

/** A wet splash that runs down, some 150 points wide. */
export function splash(seed, colour = '#9a6238') {
  const thrown = dice(seed * 13), toward = (i, far) => [far * Math.cos(i * 0.785 + seed), far * 0.72 * Math.sin(i * 0.785 + seed)]
  const arms = Array.from({ length: 8 }, (_, i) => toward(i, i % 2 ? thrown(34, 44) : thrown(54, 66)))
  const drips = [[-24, thrown(50, 72)], [4, thrown(40, 50)], [28, thrown(52, 66)]]
  const wet = (paint, more) => oval(0, 0, 46 + more, 34 + more, paint) +
    rows(arms, (x, y) => stroke(`M0 0L${x} ${y}`, paint, 17 + 2 * more) + disc(x, y, 12 + more, paint)) +
    rows(drips, (x, y) => stroke(`M${x} 0V${y}`, paint, 9 + 2 * more) + disc(x, y, 7 + more, paint))
  return wet(shade(colour, 0.45), 2.5) + wet(colour, 0) + stroke('M-28 -4Q-22 -20 -2 -21M12 -19h5', lighter(colour, 0.45), 6)
}

/**
 * `dirt` are the frames of the spots: mud, unless it has another `colour`. Where a spot's place would leave it in the air or on an eye,
 * it is [frame, so much to the right, so much lower, size]; the spray reaches 150 points.
 */
export function spraying({ sprayer, dirt, colour, ...rest }) {
  const mist = turn => disc(-10, 0, 84, glow(white)) + several(12, i => {
    const far = 18 + (i * 29 + turn * 17) % 84, angle = ((i * 47 + turn * 23) % 90 - 45) * Math.PI / 180
    return disc(44 - far * Math.cos(angle), far * Math.sin(angle), 4 + far / 9, '#e2f7ff', { line: '#7fd0f7', width: 2.5 })
  })
  const can = alive({ mist: { 0: mist(0), 1: mist(1), 2: mist(2) }, body: place(tool('spray'), 52, 0, { size: 1.15 }) })
  return stage(rest, {
    frames: Object.fromEntries(dirt.map(spot => [spot].flat()).map(([name, x = 0, y = 0, size = 1], i) =>
      [png(name), pivoted(place(splash(i + 1, colour), x, y, { size }))])),
    files: {
      [`${sprayer}.json`]: skeleton(can, [move(0.3, { mist: { look: ['0', '1', '2', '0'] }, body: { turn: [0, 1, 0] } })]),
      'snd_spray.mp3': effect('spray', { loop: true, loud: -26 }),
    },
  })
}

/**
 * The child must reach every point of the game's `grid` [x, y of the first, columns, rows], so all of it is grey at first, white too: the
 * vehicle, and a `mural` on the wall behind it, which is drawn over the whole screen and cut to the grid. Its eyes come out with its window.
 */
export function painting({ back: [file, drawing], picture: painted, cover, at, grid: [x, y, columns, lines], mural, before, after,
  animation = '1', ...rest }) {
  const { stand } = rest, [right, bottom] = [x + 56 * (columns - 1), y + 56 * (lines - 1)]
  const wall = slab(x - 26, y - 26, right + 26, bottom + 26, 30), lacking = (...parts) => drawn(changed(stand, figure => without(figure, ...parts)))
  const body = lacking('mouth')
  const { left: l, top: t, right: r, bottom: b } = bounds(body + stroke(wall, white, 4))
  const size = [2 * Math.max(at[0] - l, r - at[0]) + 8, 2 * Math.max(at[1] - t, b - at[1]) + 8]
  const primed = (drawing, light, deep) => recoloured(tinted(drawing, light), colour => mix(colour, deep, 0.5))
  return stage({ ...rest, back: [file, drawing + stroke(wall, white, 16) + within(wall, mural)] }, {
    watches: false,
    frames: {
      [png(painted)]: cutOut(body, upwards(at), { size }),
      [png(cover)]: cutOut(within(wall, primed(mural, '#d9d7e4', '#d2cfdf')) + primed(lacking('eyes', 'mouth'), '#c4c1d2', '#7d758f'), upwards(at), { size }),
    },
    files: {
      [`${before[0]}.json`]: acting(changed(stand, figure => only(figure, 'mouth')), before[1], { [animation]: waiting(false) }),
      [`${after[0]}.json`]: acting(stand, after[1], { [animation]: 'cheer' }),
    },
  })
}

/**
 * `parts` by the names of their bones, each [piece, moving, target, place, drawing around the origin, { on, joint, widest on the bench }].
 * The `finale` is [name, place, its moves], with all parts on; without one, they just stay.
 */
export function fitting({ bar, parts, finale, ...rest }) {
  const frames = Object.values(parts).flatMap(([piece, moving, target, , drawing, how]) =>
    [[png(piece), onBench(drawing, how?.widest)], [png(moving), pivoted(drawing)], [png(target), pivoted(outlineOf(drawing))]])
  const whole = Object.entries(parts).reduce((stand, [name, [, , , at, drawing, how]]) =>
    fitted(stand, name, place(drawing, ...at), { joint: at, ...how }), rest.stand)
  return { whole, ...stage({ isSad: false, ...rest }, {
    frames: { [png(bar)]: bench, ...Object.fromEntries(frames) },
    files: finale && { [`${finale[0]}.json`]: acting(whole, finale[1], finale[2]) },
  }) }
}

// The scanner ends with its middle at (512, 260), and its glass 8 higher. It is as wide as the screen, so that all cards lie on it.
const glass = [1024, 430]
const scanner = colour => box(-514, -264, 1028, 480, 0, down('#2f3f96', '#34309c')) +
  stroke(several(17, i => `M${i * 62 - 496} -264V212`) + several(8, i => `M-512 ${i * 62 - 224}h1024`), '#7fb4ff', 2, 0.25) +
  box(-514, 206, 1028, 10, 0, white) + block(-530, 212, 1060, 50, 18, colour) +
  several(17, i => disc(i * 60 - 480, 238, 9, ['#8ff0c0', gold, '#ff9fc2'][i % 3]))
const tick = solid(egg(0, 0, 36), '#55d07a') + stroke('M-17 0L-5 13L18 -13', white, 10)
const desk = {
  '2_1.png': picture(420, 190, solid(slab(10, 84, 410, 210, 56), '#b9a8f5'),
    rows([[62, '#8ff0c0'], [358, gold]], (x, lamp) => solid(egg(x, 140, 20), lamp)),
    oval(210, 136, 112, 30, '#5d5680')),
  '2_2.png': picture(200, 170, posed(alive(solid(slab(12, 8, 188, 130, 74, 10), '#ff5d5d'), { face: { at: [100, 50], size: 1.1 } }))),
  '2_3.png': picture(420, 190, solid(slab(92, 130, 328, 210, 20), '#e8edf8'), spares.rivets([116, 160], [304, 160])),
}

/**
 * A fitting whose `finale` is [name, place, the name of its hop], and then the scan. `insides` are seen in the vehicle, as
 * { heart: [x, y], gears: [[x, y, r], ...] } on the screen, and `ticks` is the x of the three that say that all is well.
 */
export function scanning({ scanner: frame, result, finale: [name, at, hop = '1'], insides, ticks, colour = '#b9a8f5', ...rest }) {
  const fit = fitting({ ...rest, finale: [name, at, { [hop]: 'hop', wait: waiting(false) }] })
  const gears = insides.gears.map((_, i) => `gear${i}`), marks = ['tick0', 'tick1', 'tick2']
  const seen = [
    ['heart', insides.heart, disc(0, 0, 60, glow('#ffd0e0')) + heart(0, 0, 34, '#ff6f9c')],
    ...insides.gears.map(([x, y, r], i) => [gears[i], [x, y], spares.gear(r, i % 2 ? '#8ff0c0' : gold)]),
  ].reduce((stand, [part, joint, drawing]) => fitted(stand, part, place(drawing, ...joint), { joint }),
    changed(fit.whole, figure => tinted(figure, '#58c8ff')))
  const screen = [
    ['screen', middle, place(scanner(colour), 512, 260), 'underside'],
    ...marks.map((part, i) => [part, [ticks, 150 + i * 100], place(tick, ticks, 150 + i * 100)]),
  ].reduce((stand, [part, joint, drawing, under]) => fitted(stand, part, drawing, { joint, on: 'wall', under }),
    changed(seen, figure => ({ ...figure, bones: { wall: [0, 0], ...figure.bones } })))
  const working = { heart: { size: again(2, 1, 1.25) }, ...Object.fromEntries(gears.map((gear, i) => [gear, spin(i % 2 ? -0.5 : 0.5)])) }
  const checking = move(1.5, working, looking('wide', 'o'),
    Object.fromEntries(marks.map((part, i) => [part, { size: [[0, 0], [0.1 + i * 0.4, 0], [0.3 + i * 0.4, 1.25], [0.45 + i * 0.4, 1]] }])))
  const cutOff = one => ({ ...one, isCropped: true })
  return {
    says: fit.says,
    frames: {
      ...fit.frames, ...Object.fromEntries(Object.entries(desk).map(([name, one]) => [name, cutOff(one)])),
      [png(frame)]: pivoted(scanner(colour)), '5_e_3.png': cutOut(drawn(seen), upwards(at)),
    },
    files: number => ({
      ...fit.files(number),
      [`${result}.json`]: acting(screen, [512, 285], [checking, together(beaming, working)]),
      'scanner_stencil.png': picture(...glass, box(0, 0, ...glass, 0, white)),
      'snd_scanner_down.mp3': effect('scanner', { loop: true, loud: -25 }),
      'snd_scanner_good.mp3': effect(({ notes }) => notes('bell', 0.4, 76, 79, 84)), 'snd_scanner_good2.mp3': effect('done'),
    }),
  }
}

/** A game's own stage. */
export const ownStage = ({ says, files, frames }) => ({ says, frames, files: () => files })

/** The last stage. `roadside` are props of the game's own, (x, y) => drawing each. */
export const driving = ({ figure, roadside, paints, says }) => ownStage({ says, files: testDrive(figure, roadside, paints) })

// ---- the pack ---------------------------------------------------------------------------------------------------------
/** What the narrator says where all vehicles are alike. */
export const usually = lang => ({
  scan: lang('빨간 버튼을 꾹 눌러서 속을 살펴봐요!', 'Hold the red button down. Let\'s look inside!'),
  drive: lang('화면을 톡 누르면 점프! 별을 모아요!', 'Time for a drive! Tap to jump, and catch the stars!'),
})

/** A vehicle in the middle of a card. */
export const onCard = (figure, doing = 'wave', moment = 0.3) => place(posed(figure, doing, moment), 220, 350, { size: 1.2 })
export const glints = (...places) => rows(places, (x, y, r) => twinkle(x, y, r))

const cardColours = ['#ffd166', '#c3f0a8', '#ffc9de', '#d9c7ff', '#a5d8ff']

/** All files of a game. `cards` are five of [drawing, what `who` says of it]; their voices are counted from `firstCardVoice`. */
export function repairGame({ who, title, texts, opening, ending, stages, cards, firstCardVoice = 1 }) {
  return Object.assign({
    'title.mp3': voice(title), ...narrated(texts), 'op.jpg': picture(1024, 614, opening), 'ed.jpg': picture(1024, 614, ending),
    'play_test.mp3': tune(songs.work), 'play_scan.mp3': tune(songs.rainbow),
    'play_run.mp3': tune({ ...songs.town, mood: 'driving', pace: 132 }),
    'data_item.plist': sheet(Object.assign({}, ...stages.map(one => one.frames))),
    'data_card.plist': sheet(Object.fromEntries(cards.map(([drawing], i) =>
      [`card_${i + 1}.png`, cardOf(drawing, cardColours[i])]))),
  },
    ...cards.map(([, words], i) => ({ [`card_${i + firstCardVoice}.mp3`]: voice(words, who) })),
    ...stages.map((one, i) => one.files(i + 1)),
    ...stages.flatMap((one, i) => [one.says].flat().map((words, part) => ({ [`narr_${i + 1}_${part}.mp3`]: voice(words) }))))
}
