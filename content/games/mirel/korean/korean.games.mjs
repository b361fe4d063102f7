// The four games of a lesson, each with the files of its own folder. Who can't read yet matches the shapes of the letters.
import {
  alive, around, ball, block, board, both, box, cloud, cropped, disc, effect, effectNames, egg, endsInConsonant, filesOf, friend, inkColour,
  inTurn, lighter, looking, move, oval, picture, place, placeCalled, posed, puffs, rainbow, rod, rounded, rows, scattered, shade, shape,
  sheet, skeleton, slab, solid, star, stroke, sway, thing, twinkle, underWords, voice, white, within, withPart, wood, words,
} from '../../../kit.mjs'
import { broadWords } from './korean.lessons.mjs'
import { leaf } from './korean.settings.mjs'
import { teaching } from './korean.words.mjs'

const parts = [1, 2], pastels = ['#ffb3c7', '#ffe08a', '#a8e6c0', '#a8d8fa', '#d6c4fa']
const isNarrow = korean => !broadWords.includes(korean)

/** Its data hold Korean in the English pack too. */
export const taught = data => ({ isLesson: true, ...data })

const paled = name => picture(1024, 614, placeCalled(name), box(0, 0, 1024, 614, 0, white, { see: 0.35 }))
const wordCard = (w, h, colour) => picture(w, h, place(board(w - 4, h - 4, colour, { round: 26, rim: 7 }), 2, 2))
const ledge = ({ setting, colour }, h) => picture(1024, h, setting.stuff(h), block(-10, 0, 1044, 14, 6, lighter(colour, 0.3)))
/** Paper in a frame of the book's own stuff, by its upper left corner. */
const framed = ({ setting, colour }, w, h, rim) => box(-3, -3, w + 6, h + 10, 37, shade(colour, 0.4)) +
  within(slab(0, 0, w, h, 34), setting.stuff(h)) + box(rim, rim, w - 2 * rim, h - 2 * rim, 22, '#fffaf0', { line: colour, width: 4 })
const inHat = ({ setting }, name) => withPart(friend(name), 'hat', { on: 'head', shows: place(setting.hat, 0, -232) })

/** A friend whose feet are so far `below` the place that the game gives. */
const helper = (lesson, name, size, below, cheer = 'cheer', ...more) =>
  skeleton(inHat(lesson, name), ['stand', inTurn('shake', move(0.1)), cheer, ...more], { size, middle: below / size })

// ---- A: a syllable is missing -----------------------------------------------------------------------------------------
const hopAfter = seconds => inTurn(move(seconds - 0.42, looking('happy', 'open')), 'hop')   // when the game plays the sound of a jump
const spellers = { '1_gavi': hopAfter(1), '2_dabu': 'cheer', '3_mirel': hopAfter(0.7), '4_fennic': 'cheer', '5_sisel': hopAfter(1) }

export function wordCards(lesson, lang) {
  const { no, colour, pages } = lesson, asked = part => pages[part * 3 - 3].words
  const syllables = [...new Set(lesson.words.flatMap(word => [...word.korean]))]
  const spelt = ({ korean }) => [...korean].map(correct => {
    const others = syllables.filter(one => !korean.includes(one)), from = syllables.indexOf(correct)
    return { correct, list: [correct, ...[3, 10, 17].map(step => others[(from + step) % others.length])] }
  })
  const eachWord = make => filesOf(parts, part => filesOf(asked(part), (word, i) => make(word, part, i + 1)))
  const easel = rows([[470, -20], [868, 20]], (x, out) => rod(`M${x} 400l${out} 110`, wood, 20)) +
    place(framed(lesson, 640, 480, 26), 349, -8) +
    rows([[424, 76, 0.9, -14], [416, 160, 0.55, 16], [920, 150, 0.75, 14], [926, 222, 0.5, -12]],
      (x, y, size, turn) => place(lesson.setting.token, x, y, { size, turn }))
  return {
    'data.json': taught(filesOf(parts, part => ({ [`${no}-A-${part}`]: asked(part).map(spelt) }))),
    '1_back.jpg': picture(1024, 614, paled(pages[0].place).svg, easel),
    'data_item.plist': sheet({
      '1_a.png': ledge(lesson, 128),
      '1_b.png': wordCard(156, 98, colour),
      '1_d.png': picture(134, 134, box(4, 4, 126, 126, 26, lighter(colour, 0.8)),
        box(4, 4, 126, 126, 26, 'none', { line: colour, width: 5 }).replace('/>', ' stroke-dasharray="12 11"/>')),
      ...eachWord((word, part, n) =>
        ({ [`a_${no}-${part}_${n}.png`]: picture(340, 270, word.drawn(170, 128, 280, 152), word.written(170, 238, 300, 48)) })),
    }),
    ...eachWord((word, part, n) => ({ [`${no}_a_${part}_${n}.mp3`]: word.explained(lang) })),
    ...filesOf(Object.entries(spellers), ([file, cheer]) => ({ [`${file}.json`]: helper(lesson, file.slice(2), 1.25, 156, cheer) })),
    'narr_game_a.mp3': voice(lang('빠진 글자를 끌어서 빈칸에 넣어 주세요.', 'One piece of the word is missing. Drag the right card into the gap.')),
  }
}

// ---- B: a balloon for each word ---------------------------------------------------------------------------------------
const balloon = (r, colour, string) => stroke(string, white, 3) +
  solid(rounded(4, [0, r - 6], [r * 0.13, r * 1.14], [-r * 0.13, r * 1.14]), colour) +
  solid(egg(0, 0, r * 0.96, r), colour) + disc(0, 0, r * 0.8, white, { see: 0.55 })
const balloonColours = ['#ff9fb8', '#ffd45c', '#7fd0fa']
const held = [78, 64]   // a friend's balloon floats beside the head, in a picture of 180 by 260

export function pictureWords(lesson, lang, course) {
  const { no, pages } = lesson, asked = part => pages[part * 3 - 2].words
  const eachWord = make => filesOf(parts, part => filesOf(asked(part), (word, i) => make(word, part, i + 1)))
  const row = (other, part) => other.pages[part * 3 - 2].slice(4).map(([korean]) => korean)
  const data = course.flatMap((other, i) =>
    parts.map(part => ({ list: row(other, part).filter(korean => i + 1 === no || isNarrow(korean)) })))
  return {
    'data.json': taught({ data }),
    '2_back.jpg': paled(pages[1].place),
    'data_item.plist': sheet({
      '2_c_1.png': ledge(lesson, 112),
      ...filesOf(pastels, (colour, i) => ({ [`2_d_${i + 1}.png`]: wordCard(176, 92, colour) })),
      ...filesOf(balloonColours, (colour, i) => ({
        [`2_a_${i + 1}.png`]: picture(210, 300, place(balloon(98, colour, 'M0 108q-10 14 0 24t0 14'), 105, 150)),
        [`2_b_${i + 1}.png`]: picture(180, 260, place(balloon(54, colour, 'M0 60Q0 130 34 164'), ...held)),
      })),
    }),
    'data_item_big.plist': sheet(eachWord((word, part, n) =>
      ({ [`b_${no}-${part}_${n}.png`]: picture(180, 180, word.drawn(90, 70, 124, 108), word.written(90, 146, 124, 30)) }))),
    'data_item_small.plist': sheet(eachWord((word, part, n) =>
      ({ [`s_b_${no}-${part}_${n}.png`]: picture(180, 260, word.drawn(...held, 72)) }))),
    ...eachWord((word, part, n) => ({ [`${no}_b_${part}_${n}.mp3`]: word.explained(lang) })),
    ...filesOf(['fennic', 'mirel', 'dabu', 'sisel', 'gavi'], name => ({ [`2_${name}.json`]: helper(lesson, name, 0.7, 72) })),
    'narr_game_b.mp3': voice(lang('풍선을 끌어서, 같은 낱말이 있는 친구에게 주세요.', 'Drag each balloon to the friend who has the same word.')),
  }
}

// ---- C: what is this called? ------------------------------------------------------------------------------------------
const view = { w: 700, h: 310, top: 90.5, floor: 262 }, letter = 64

/** A leaf over each syllable; the wind takes them. */
function leaves(count) {
  const places = Array.from({ length: count }, (_, i) => [`leaf${i}`, (i - (count - 1) / 2) * letter, i])
  const figure = alive(filesOf(places, ([name, x]) => ({ [name]: [place(leaf, x, 0), x, 0] })))
  return skeleton(figure, [{ length: 1.2, ...filesOf(places, ([name, x, i]) =>
    ({ [name]: { shift: [0, x + 120], lift: [0, -60 - i * 24], turn: [0, 150], see: [1, 1, 0] } })) }])
}

export function scenes(lesson, lang) {
  const { no, setting, pages } = lesson, pageOf = part => pages[part * 3 - 1]
  const wrongFor = word => {
    const others = lesson.words.filter(other => other !== word && isNarrow(other.korean)), from = lesson.words.indexOf(word)
    return [1, 5, 9].map(step => others[(from + step) % others.length])
  }
  const scene = (word, part, n) => {
    const floor = view.top + view.floor, tall = word.flies ? 190 : 205
    return {
      bg: { name: 'stage.jpg', x: 525, y: 245.5 }, text: { name: `text_${word.name}.png` },
      leaf: { cnt: word.korean.length, x: 520.5, y: 57 },
      spine: { name: word.name, x: 525, y: word.flies ? 235 : floor - word.heightIn(300, tall) / 2, ani: 2 },
      str: [word, ...wrongFor(word)].map(one => one.korean), snd_idx: n,
    }
  }
  const isA = korean => korean + (endsInConsonant(korean) ? '이에요' : '예요')
  const filesOfScene = (word, part, n) => ({
    [`${word.name}.json`]: word.moving(300, word.flies ? 190 : 205, 'dance'),
    [`${word.name}.mp3`]: effect(effectNames.includes(word.name) ? word.name : 'boing', { loud: -26 }),   // as it sounds, if it does
    [`text_${word.name}.png`]: picture(330, 90,
      [...word.korean].map((one, i, { length }) => words(one, 165 + (i - (length - 1) / 2) * letter, 45, 58, inkColour))),
    [`leaf/leaf${word.korean.length}.json`]: leaves(word.korean.length),
    [`${no}_c_${part}_${n}.mp3`]: teaching(lang(`맞아요, ${isA(word.korean)}!`, `Yes, ${word.english}! ${word.korean}!`)),
    ...filesOf([word, ...wrongFor(word)], (one, i) => ({ [`${no}_c_${part}_${n}_0${i + 1}.mp3`]: one.said })),
  })
  return {
    ...filesOf(parts, part => ({
      [`${part}/data.json`]: taught({ data: pageOf(part).words.map((word, i) => scene(word, part, i + 1)) }),
      ...filesOf(pageOf(part).words, (word, i) => filesOfScene(word, part, i + 1)),
    })),
    '3_bg.jpg': picture(1024, 614, place(setting.back, 525, 0)),
    'stage.jpg': cropped(picture(view.w, view.h, place(setting.back, view.w / 2, -view.top))),
    'stencil.png': picture(view.w, view.h, box(0, 0, view.w, view.h, 0, white)),
    'data_item_big.plist': sheet({ '3_a_1.png': picture(1024, 541, place(setting.front, 525, 0),
      place(framed(lesson, 330, 104, 11), 356, 5)) }),
    'data_item_small.plist': sheet({ '3_b_1.png': ledge(lesson, 118) }),
    'data_item.plist': sheet(filesOf(pastels.slice(0, 4), (paint, i) => ({ [`3_c_${i + 1}.png`]: wordCard(214, 96, paint) }))),
    ...filesOf(Object.entries({ mirel: 436, dabu: 447.5, sisel: 435.5, gavi: 439.5 }), ([name, y]) =>
      ({ [`character/${name}.json`]: helper(lesson, name, 0.6, 506 - y, 'hop', 'wave') })),
    'narr_game_c.mp3': voice(lang(`${setting.asks[0]} 알맞은 낱말을 눌러 보세요.`, `${setting.asks[1]} Tap its Korean word.`)),
  }
}

// ---- D: up through the bubbles ----------------------------------------------------------------------------------------
const bubble = r => disc(0, 0, r, ball('#ffffff', '#d8f2ff'), { see: 0.82 }) + disc(0, 0, r, 'none', { line: white, width: 4 }) +
  stroke(`M${-r * 0.82} ${-r * 0.25}A${r * 0.86} ${r * 0.86} 0 0 1 ${-r * 0.3} ${-r * 0.8}`, white, 7) +
  stroke(`M${r * 0.9} ${r * 0.1}A${r * 0.9} ${r * 0.9} 0 0 1 ${r * 0.6} ${r * 0.68}`, '#ffc4e6', 5)
const spray = (far, r) => place(around(10, disc(0, -far, r, white)), 100, 100)
const prickly = around(12, solid(rounded(4, [-10, -28], [0, -56], [10, -28]), '#9a7fd6')) + solid(egg(0, 0, 38), '#7f68c4') +
  both(side => oval(side * 13, -5, 8, 9, white) + disc(side * 12, -3, 4.5, inkColour)) +
  stroke('M-12 13Q0 25 12 13', white, 3.5)
const blast = shape(puffs([[-34, 6, 30], [0, -24, 36], [34, 4, 30], [0, 24, 32]]), ball(white, '#dccff7')) +
  around(7, star(0, -72, 10, '#ffd23e'))

/** It hangs from its origin. */
function flight(lesson) {
  const rider = (name, x) => [filesOf(Object.entries({ calm: 'stand', glad: 'cheer', sad: 'shake' }), ([look, does]) =>
    ({ [look]: place(posed(inHat(lesson, name), does, 0), x, 396, { size: 0.56 }) })), x, 396]
  const figure = alive({
    body: both(side => rod(`M${side * 30} 190L${side * 92} 376`, '#fff0d6', 4)) + lesson.setting.canopy,
    mirel: rider('mirel', -42), dabu: rider('dabu', 44),
    basket: lesson.setting.car,
  }, { foot: [0, 0] })
  const feeling = (length, look, lift, turn) => ({ length, all: { turn }, mirel: { look: [look], lift }, dabu: { look: [look], lift } })
  return skeleton(figure, [feeling(3, 'calm', [0, 3, 0], [0, 1.5, 0, -1.5, 0]), feeling(1, 'glad', [0, 18, 0, 18, 0], [0]),
    feeling(1.2, 'sad', [0, -6, 0], [0, 6, -5, 3, 0])])
}

// Nothing touches the upper or the lower edge, so that one sky joins the next.
const endlessSky = (colour, ...drawing) => picture(1024, 614, box(0, 0, 1024, 614, 0, colour), drawing)
const drifting = (token, colour) =>
  rows([[110, 90, 0.9], [840, 170, 1.1], [330, 330, 0.6], [700, 450, 0.7], [120, 520, 1], [980, 540, 0.6]],
    (x, y, size) => cloud(x, y, size, lighter(colour, 0.3))) +
  rows([[300, 70, -20], [690, 60, 14], [70, 300, 18], [930, 350, -16], [400, 540, 24], [820, 560, -8]],
    (x, y, turn) => place(token, x, y, { size: 0.55, turn, see: 0.75 }))

export function bubbles(lesson, lang) {
  const { no, setting: { token, skies: [day, dusk, night] } } = lesson
  const labels = filesOf(lesson.words, (word, i) => ({ [`t_icon${no}_${i + 1}.png`]: picture(200, 200, word.written(100, 156, 124, 34)) }))
  const { 't_icon6_10.png': loose, ...packed } = labels   // the game reads this one from a file
  // The story's two friends cheer on a cloud, amid all the words that were popped.
  const cheering = (name, x) => [place(posed(inHat(lesson, name), 'cheer', 0.3), x, 130, { size: 0.9 }), x, 130]
  const celebrating = (body, paint) => skeleton(alive({
    body: body + cloud(-80, 170, 1.5, paint) + cloud(90, 174, 1.5, paint),
    hero: cheering(lesson.hero, -84), companion: cheering(lesson.companion, 84),
  }, { foot: [0, 0] }), [move(1.4, { all: { lift: sway(5) }, hero: { lift: [0, 20, 0, 20, 0] }, companion: { lift: [20, 0, 20, 0, 20] } })])
  const fullMoon = disc(0, -32, 246, '#fff6c4', { see: 0.25 }) + solid(egg(0, -24, 232), '#ffeeb0',
    rows([[-150, -70, 34], [130, -136, 24], [164, 30, 38], [-20, -190, 18]], (x, y, r) => disc(x, y, r, '#f6dc8e')))
  const garland = (from, step, wide, tall) => lesson.words.map((word, i) => {
    const x = -wide * Math.cos(from + i * step), y = -tall * Math.sin(from + i * step)
    return disc(x, y, 39, white, { see: 0.85 }) + word.drawn(x, y, 56)
  }).join('')
  return {
    'data_common.plist': sheet({
      'bubble_1.png': picture(200, 200, place(bubble(94), 100, 100)),
      'bubble_2.png': picture(200, 200, spray(74, 13)), 'bubble_3.png': picture(200, 200, spray(90, 7)),
      'bomb.png': picture(124, 124, place(prickly, 62, 60)),
    }),
    'data_item.plist': sheet({ ...packed,
      ...filesOf(lesson.words, (word, i) => ({ [`icon${no}_${i + 1}.png`]: picture(200, 200, word.drawn(100, 80, 124, 106)) })) }),
    ...(loose && { 't_icon6_10.png': loose }),
    ...filesOf(lesson.words, (word, i) => ({ [`icon${no}_${i + 1}.mp3`]: word.said })),
    'bg_1.jpg': endlessSky(day, drifting(token, day)),
    'bg_2.jpg': endlessSky(dusk, drifting(token, dusk)),
    'bg_3.jpg': endlessSky(night, scattered(40, { y: 16, w: 1024, h: 580 }, (x, y, near) => twinkle(x, y, 6 * near, '#fff6c4'))),
    '3_a.json': flight(lesson),
    'bomb.json': skeleton(thing({ blast }), [{ length: 0.6, body: { size: [0.4, 1.2, 1.4] }, blast: { see: [1, 1, 0] } }]),
    // What shines behind them hides the flight, which goes on its way meanwhile.
    '3_b.json': celebrating(shape('M-482 170A482 482 0 0 1 482 170Z', ball('#fffdf0', '#fff0bc')) + rainbow(0, 170, 400) +
      both(side => cloud(side * 330, 186, 1.1, white)) + place(garland(0, Math.PI / 17, 440, 420), 0, 170), white),
    '3_c.json': celebrating(fullMoon, '#b8b4f0'),
    '3_c2.json': skeleton(alive(garland(0, Math.PI / 9, 380, 228), { foot: [0, 0] }), [{ length: 4, all: { turn: sway(2) } }]),
    'narr_game_d.mp3': voice(lang('비눗방울을 두 번 톡톡! 너무 빠르면 뾰족이를 톡!',
      'Tap each bubble twice to pop it. Too fast? Tap a prickly ball!')),
    'ed.mp3': voice(lang('참 잘했어요!', 'Well done!')),
    'sound/snd_bomb.mp3': effect('bump'), 'sound/snd_finish.mp3': effect('whee', underWords),
  }
}
