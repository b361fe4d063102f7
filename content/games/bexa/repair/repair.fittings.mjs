// What several repair games have beside the usual stages: fittings of vehicles and workshops, and Wemi, who watches the tests.
import {
  bead, block, box, disc, down, eachLook, egg, gold, icon, lighter, only, place, rod, several, shade, shadow, shape, slab, solid,
  spares, star, stroke, together, tool, vehicle, voice, walls, white, within,
} from '../../../kit.mjs'
import { acting, beaming, drawn } from './repair.stages.mjs'

// ---- the vehicle ------------------------------------------------------------------------------------------------------
const redrawn = (figure, change) =>
  ({ ...figure, slots: figure.slots.map(slot => ({ ...slot, looks: eachLook(slot.looks, look => look && change(look, slot.name)) })) })

/** It heads to the left. */
export const turnedRound = figure => ({
  ...redrawn(figure, look => place(look, 0, 0, { flip: true })), bones: eachLook(figure.bones, ([x, ...rest]) => [-x, ...rest]),
})

/** A lorry's side ends at `left`, down to its `frame`: its load is taken off, or is shown in a close-up. */
export const cutAt = (left, figure, frame = 10) =>
  redrawn(figure, (look, slot) => slot === 'side' ? within(`M${left} -300H200V10H-200V${frame}H${left}Z`, look) : look)

/** A part's place and drawing for a fitting, where it is a slot of the whole vehicle as it stands there. */
export const ownPart = ([figure, ...where], slot, [x, y]) => [[x, y], place(drawn([only(figure, slot), ...where]), -x, -y)]

export const headlamp = r => solid(egg(0, 0, r), '#8f9bc8') + solid(egg(0, 0, r * 0.76), '#ffd93d') + star(0, 1, r * 0.4, white)
/** Not yet lit, so that its outline is sharp. */
export const flasher = colour => solid(slab(-21, -28, 21, 16, 21, 3), colour) + block(-27, 12, 54, 14, 6, spares.chrome)
export const hubcap = colour => star(0, 0, 34, shade(colour, 0.5)) + star(0, -2, 31, colour) + bead(0, -1, 9, white)
export const shield = (colour, sign) => solid('M-28 -26Q0 -24 0 -34Q0 -24 28 -26Q32 20 0 36Q-32 20 -28 -26Z', colour) + sign
export const ladder = (length, half, colour, rungs = Math.round(length / half / 1.7)) =>
  several(rungs, i => rod(`M${(i + 0.5) * length / rungs} ${-half}V${half}`, lighter(colour, 0.3), half * 0.4)) +
  rod(`M0 ${-half}H${length}M0 ${half}H${length}`, colour, half * 0.56)
export const dial = (r, colour) => solid(egg(0, 0, r), colour) +
  place(disc(0, 0, 31, white) + stroke('M-21 9A23 23 0 0 1 0 -23', '#ff8f7a', 7) +
    stroke('M0 -23A23 23 0 0 1 21 9', '#6fd07a', 7) + stroke('M0 3L12 -14', spares.iron, 5) + disc(0, 3, 6, spares.iron),
    0, 0, { size: r / 40 })
export const valve = (r, colour = spares.red) => rod(`M${-r} 0H${r}M0 ${-r}V${r}`, colour, r / 4) +
  disc(0, 0, r, 'none', { line: colour, width: r / 2.8 }) + bead(0, 0, r / 3, gold)
/** "Press here": it points down at the origin. */
export const pressingHand = icon('backhand-index-pointing-down', 0, -48, 104)

// ---- the workshop -----------------------------------------------------------------------------------------------------
/** A room with a beam overhead, and the foot of its wall in a stronger colour. */
export const hall = (floor, wall, foot, ground, paper = 'bricks') => walls(1024, 614, floor, wall, { paper, ground }) +
  box(0, floor - 104, 1024, 88, 0, foot) + stroke(several(16, i => `M${32 + i * 64} ${floor - 96}v72`), lighter(foot, 0.25), 5) +
  block(-8, floor - 114, 1040, 14, 0, '#fffaf4') + block(-8, -8, 1040, 30, 0, foot)

/** An arched window on a `view`, which is drawn around the origin. */
export function archWindow(x, y, view, size = 1) {
  const outline = slab(-64, -80, 64, 70, 64, 4)
  return place(stroke(outline, '#fffaf4', 18) + within(outline, view) + stroke('M0 -80V70M-64 -10H64', '#fffaf4', 5) +
    block(-82, 68, 164, 16, 7, '#fffaf4'), x, y, { size })
}

/** Pots and a brush on the floor of a painting. */
export const paintThings = (...colours) => spares.paintPot(96, 580, 1.3, colours[0]) + spares.paintPot(190, 600, 0.9, colours[1]) +
  spares.paintPot(930, 586, 1.2, colours[2]) + place(tool('paintbrush', colours[0]), 800, 576, { size: 0.8, turn: -42 })
export const paintCard = colour => spares.paintPot(200, 360, 3, colour) + place(tool('paintbrush', colour), 270, 130, { size: 1.2, turn: 10 })

/** A window whose `view` is drawn on the screen. */
export const lookout = (left, top, right, bottom, view, colour, { round = 22, panes = 2 } = {}) => {
  const glass = slab(left, top, right, bottom, round, 8)
  return stroke(glass, shade(colour, 0.3), 22) + within(glass, view) + stroke(glass, colour, 15) +
    stroke(several(panes - 1, i => `M${left + (right - left) * (i + 1) / panes} ${top}V${bottom}`), colour, 8) +
    block(left - 18, bottom, right - left + 36, 18, 8, colour)
}

/** A wall of upright boards, down to the floor. */
export const planks = (floor, colour) => box(0, 0, 1024, floor, 0, down(lighter(colour, 0.25), colour)) +
  several(16, i => box(i * 64, 0, 64, floor, 0, white, { see: i * 7 % 3 * 0.06 }) +
    stroke(`M${i * 64} 0V${floor}`, shade(colour, 0.25), 3, 0.6))

/** The ground from a height downwards, with a skirting above it. */
export const flooring = (floor, colour, skirting) => box(0, floor, 1024, 614 - floor, 0,
  down(shade(colour, 0.12), colour, lighter(colour, 0.2))) +
  block(-10, floor - 16, 1044, 20, 0, skirting)

/** A striped trestle whose top is so high above its feet. */
export const trestle = (x, y, tall = 70, colour = '#ff8a4c') => place(shadow(0, 0, 62) +
  rod(`M-46 -4L-32 ${12 - tall}M46 -4L32 ${12 - tall}`, '#fff3dc', 11) +
  solid(slab(-62, -tall, 62, 28 - tall, 8), colour, spares.warning(-70, -tall, 150, 28, white)), x, y)

/** Where a load of this `outline` is wanted. */
export const waitingFor = outline => shape(outline, white, { see: 0.35 }) + stroke(outline, white, 5, 0.9)

// ---- the tests ------------------------------------------------------------------------------------------------------------
/** Wemi standing at [x, y, size], for a game that puts her `at` a place: she eggs on, waits, and cheers. */
export const wemi = (where, at) => acting([vehicle('wemi'), ...where], at, ['call', 'stand', 'hop'])

/** Glad of new parts, which do what is `more`. */
export const showingOff = more => together(beaming, more)

// ---- words and sounds ---------------------------------------------------------------------------------------------------
export const commonWords = lang => ({
  paint: lang('회색 부분을 쓱쓱 문질러서 색칠해요!', 'Rub all the grey parts to paint them!'),
  lastParts: lang('거의 다 됐어요! 남은 부품도 제자리에 붙여 주세요!', 'Almost done! Put the last parts in their places!'),
})
export const lastCards = (lang, inCard) => [
  [place(tool('scanner'), 190, 170, { size: 1.55 }), lang('스캐너로 검사 끝!', 'The scanner says I\'m well!')],
  [inCard + icon('trophy', 330, 90, 110), lang('달리기 성공! 트로피다!', 'What a drive! I won a cup!')],
]
export const hurray = (lang, who) => ({ 'snd_wemi.mp3': voice(lang('해냈다!', 'We did it!'), who) })
