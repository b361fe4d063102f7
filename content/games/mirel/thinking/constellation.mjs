// Constellations: from the hill by the observatory, Mirel watches a little saucer join the stars.
import {
  around, bead, bounds, cardOf, disc, each, effect, egg, filesOf, friend, glow, gold, moon, narrated, picture, pivoted, place, rod, rows,
  scene, sheet, sky, solid, standing, star, stroke, voice, white,
} from '../../../kit.mjs'
import { heavens, land, night } from './constellation.lake.mjs'
import { chart, joins, zodiac } from './constellation.zodiac.mjs'
import { briefReactions } from './thinking.parts.mjs'

const span = [540, 370], apart = 86            // of a sign's stars in the game; its figure is drawn to fit

const lookout = scene({ back: heavens + moon(130, 190, 52) + land, mirel: [friend('mirel'), 104, 574, 0.9] })

const bright = (r, colour) => disc(0, 0, r * 1.25, glow('#fff0a8'), { see: 0.6 }) + star(0, 2, r, '#f0a92e', {}, { inner: 0.6 }) +
  star(0, 0, r, colour, {}, { inner: 0.6 }) + disc(0, 0, r * 0.5, '#fffbe6')

const pilot = isDizzy => rod('M0 -30V-38', '#7fdc7a', 3) + bead(0, -38, 3, gold) + solid(egg(0, -17, 14, 14), '#7fdc7a') +
  (isDizzy ? stroke('M-9 -23L-4 -20L-9 -17M9 -23L4 -20L9 -17', '#33223f', 2) : rows([-6, 6], x => disc(x, -21, 2.6, '#33223f'))) +
  stroke(isDizzy ? 'M-3 -12Q0 -15 3 -12' : 'M-4 -15Q0 -11 4 -15', '#33223f', 1.8)
const saucer = (turn = 0) => place(disc(0, -18, 26, '#c9f1ff', { see: 0.45, line: white, width: 2 }) + pilot(turn) +
  solid(egg(0, 2, 40, 13), turn ? '#ff7d8e' : '#6fd0f5') + rows([[-24, 2], [0, 6], [24, 2]], (x, y) => disc(x, y, 4, '#fff08a')),
  0, 0, { turn })

/** Stars and lines as they look when all are joined. */
function joined(sign, w, h, r, gap = r * 2) {
  const places = chart(sign, w, h, gap)
  return each(joins(sign), (from, i) => each(from, other => stroke(`M${places[other - 1]}L${places[i]}`, '#ffd922', 3))) +
    rows(places, (x, y) => place(bright(r, '#ffd93d'), x, y))
}
const vision = (sign, see) => disc(0, 0, 240, glow('#b9c4ff'), { see: 0.5 }) + place(sign.figure, 0, 0, { see })
const solved = (sign, x, y, size) => place(vision(sign, 1) + joined(sign, ...span, 20, apart), x, y, { size })

/** As large as a card lets it be. */
function fitted(sign) {
  const { left, top, right, bottom } = bounds(sign.figure + joined(sign, ...span, 20, apart))
  const size = 350 / Math.max(right - left, bottom - top)
  return solved(sign, 220 - size * (left + right) / 2, 217 - size * (top + bottom) / 2, size)
}

// The saucer waits in the middle of the screen: a sign moves aside until it covers no star.
function starFile(sign) {
  const places = chart(sign, ...span, apart), y = 312
  const x = [620, 640, 600, 660, 580, 680, 560, 700, 540].find(x => places.every(([dx, dy]) => Math.hypot(x + dx - 512, y + dy - 295) > 58))
  if (!x) throw new Error(`The saucer hides a star of ${sign.names[1]}`)
  const entry = (from, i) => [i + 1, { xPos: Math.round(x + places[i][0]), yPos: Math.round(y + places[i][1]), lineCnt: from.length,
    line: { ...from.map(start => ({ start, end: i + 1 })) } }]
  return { total: places.length, bgXPos: x, bgYPos: y, star: Object.fromEntries(joins(sign).map(entry)) }
}

const cheers = lang => ({
  mirel: [lang('좋아!', 'Yes!'), lang('어? 아니네!', 'Oops!')], fennic: [lang('야호!', 'Yippee!'), lang('다른 별이야!', 'Not that star!')],
  nemt: [lang('맞았어!', 'Right!'), lang('다시 찾아봐!', 'Look again!')], dabu: [lang('잘한다!', 'Great!'), lang('아이쿠!', 'Oh dear!')],
})
const leo = zodiac[4]

export default {
  game: [4, 1],
  tile: sky(118, 118, night) + place(joined(zodiac[6], 60, 70, 9), 44, 58) + place(saucer(), 86, 80, { size: 0.55 }),
  files: lang => ({
    'title.mp3': voice(lang('반짝반짝, 별자리!', 'Pictures in the stars!')),
    ...narrated({
      opText: lang('밤하늘에 그림이 숨어 있어요.\n별을 이어 볼까요?', 'Pictures are hiding in the night sky.\nShall we join the stars?'),
      edText: lang('밤하늘이 그림으로 가득해요!', 'The sky is full of pictures!'),
    }),
    'op.jpg': picture(1024, 614, lookout.drawing('back'), place(joined(leo, 560, 300, 28), 620, 250),
      place(saucer(), 880, 370, { size: 1.7, turn: -12 }), standing(friend('mirel'), 104, 574, 1.1, 'point')),
    'ed.jpg': picture(1024, 614, heavens, land,   // the pictures that the child has found join them
      place(saucer(), 720, 400, { size: 1.4, turn: 12 }), standing(friend('mirel'), 104, 560, 0.9, 'cheer', 0)),

    'a_back.jpg': lookout.picture('back'),
    'a.json': lookout.skeleton('mirel', [514, 288], briefReactions),
    ...filesOf(zodiac, (sign, i) => ({ [`star_${i + 1}.json`]: starFile(sign), [`card_${i + 1}.mp3`]: voice(`${lang(...sign.names)}!`) })),
    'data_item.plist': sheet({
      'star_1.png': pivoted(bright(33, '#ffd93d'), { size: [86, 86] }),
      'star_2.png': pivoted(around(10, stroke('M0 -34V-40', white, 3)) + bright(33, '#fff08a'), { size: [86, 86] }),
      ...filesOf([0, -16, 16], (turn, i) => ({ [`ufo_${i + 1}.png`]: pivoted(saucer(turn)) })),
      ...filesOf(zodiac, (sign, i) => ({ [`starzary_${i + 1}.png`]: pivoted(vision(sign, 0.88)) })),
    }),
    'data_card.plist': sheet(filesOf(zodiac, (sign, i) => ({
      [`${i + 1}.png`]: cardOf(sky(440, 440, night) + fitted(sign), night[1]),
    }))),

    'narr_main.mp3': voice(lang('하나, 둘, 셋! 숫자 순서대로 별을 눌러요.', 'One, two, three! Tap the stars in order.')),
    'ship_move.mp3': effect(({ scene, glide, known }) => scene([0, glide(500, 1200, 0.3, { wobble: 18 }), 0.6], [0.28, known('twinkle')])),
    'ship_fail.mp3': effect(({ glide }) => glide(700, 260, 0.8, { wobble: 9, fade: 1 })),
    ...filesOf(Object.entries(cheers(lang)), ([who, [glad, sorry]]) =>
      ({ [`${who}_yaho.mp3`]: voice(glad, who), [`${who}_cry.mp3`]: voice(sorry, who) })),
  }),
}
