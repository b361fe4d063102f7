// Among the planets: cheeky visitors have made off with the alphabet, and the bus's light beams win it back.
import {
  again, alive, around, aside, bead, blink, both, bounds, box, disc, down, effect, egg, glow, gold, lighter, looking, mix, move, narrated, oval,
  picture, pivoted, place, posed, puffs, rod, rounded, rows, several, shade, shape, sheet, skeleton, slab, solid, star, stars,
  stroke, sway, thing, tune, twinkle, underWords, vehicle, voice, white, without, withPart, words,
} from '../../../kit.mjs'
import { letterVoices } from '../../../kit/things/letters.mjs'
import { alphabet, beaming, behind, flame, numberedLetters, plainLetterCards, riderFace, withRider } from './outing.riders.mjs'

// A planet sleeps, or smiles as we pass. Seen from afar it has the night's colour in it, so that letters and beams stand out.
const dusky = '#4a3a9e'
function planet(x, y, r, colour, { ring, at = [0, ring ? -28 : 0], turn = -16, look = 'closed', far = 0.32 } = {}) {
  const skin = mix(colour, dusky, far), band = ring && mix(ring, dusky, far)
  const globe = solid(egg(0, 0, 100), skin, stroke('M-110 -52Q0 -26 110 -52M-110 46Q0 74 110 46', lighter(skin, 0.14), 20),
    stroke('M-110 -18Q0 6 110 -18', shade(skin, 0.16), 9), rows([[-62, -70, 11], [70, 12, 13], [-74, 22, 9]], (cx, cy, cr) =>
      disc(cx, cy, cr, shade(skin, 0.2))))
  const awake = posed(alive(globe, { face: { at, size: 1.5 } }), move(1, looking(look, 'smile')))
  const half = (sweep, see) => stroke(`M-176 0A176 40 0 0 ${sweep} 176 0`, band, 17, see) +
    stroke(`M-146 0A146 30 0 0 ${sweep} 146 0`, lighter(band, 0.3), 6, see)
  return place(disc(0, 0, 150, glow(skin), { see: 0.35 }) + (ring ? half(1, 0.8) : '') + awake + (ring ? half(0, 1) : ''),
    x, y, { size: r / 100, turn })
}
const comet = (x, y, size) => place(shape('M0 -15Q120 -34 250 -4Q120 10 0 15Z', '#8fe8f5', { see: 0.28 }) +
  shape('M0 -9Q80 -18 170 -2Q80 6 0 9Z', white, { see: 0.4 }) +
  disc(0, 0, 44, glow('#fff6c4'), { see: 0.8 }) + disc(0, 0, 15, '#fff3c0'), x, y, { size, turn: -24 })
// Two arms of stars around a bright heart.
const spiral = (x, y, size) => place(oval(0, 0, 250, 84, glow('#c78cff'), { see: 0.55 }) + several(2, arm => several(30, i => {
  const a = i * 0.13 + arm * Math.PI, r = 34 + i * 6.6
  return disc(+(r * Math.cos(a)).toFixed(1), +(r * 0.34 * Math.sin(a)).toFixed(1), 38 - i * 0.8, glow(i % 3 ? '#ff9fe0' : '#8fe0ff'), { see: 0.42 })
})) + oval(0, 0, 62, 32, glow('#fff3d0')), x, y, { size, turn: -18 })

// The sky comes round without a seam: what reaches over one edge is drawn at the other, too.
const wrapped = (w, drawing) => [-w, 0, w].map(x => place(drawing, x, 0)).join('')
const clouds = ['#d455c4', '#3f8ff2', '#8a4fe8', '#25b6c4', '#f2709c', '#5a5ff0']
const deep = w => box(0, 0, w, 614, 0, down('#242074', '#40339a', '#6645b4')) +
  wrapped(w, several(Math.round(w / 256), i =>
    oval(i * 256 + 60, [430, 150, 520, 250][i % 4], 290, 150 + i % 3 * 30, glow(clouds[i % 6]), { see: 0.6 }))) +
  place(stars(w - 40, 600, w / 12), 20, 0)
const galaxy = deep(3072) + spiral(700, 300, 1) + planet(1240, 200, 30, '#ff9f7a', { far: 0.45 }) +
  planet(1330, 250, 13, '#9fe0ff', { far: 0.45 }) + planet(1900, 330, 24, '#7fe0c4', { far: 0.45 }) +
  spiral(2300, 380, 0.8) + planet(2760, 250, 34, '#ffd27a', { far: 0.45 }) + planet(2820, 300, 12, '#ff9fc8', { far: 0.45 })
const planets = planet(300, 606, 160, '#48b8e0', { at: [0, -44] }) + planet(700, 196, 40, '#ffb06a') +
  planet(1010, 540, 62, '#ff86b4', { look: 'happy' }) + planet(1098, 478, 17, '#ffe08a') + comet(1270, 190, 0.8) +
  planet(1490, 606, 112, '#9a7cf0', { at: [0, -44] }) + planet(1800, 180, 60, '#5fd0a8', { ring: '#ffe08a', look: 'happy' })

// ---- ours. The beams leave at (5, 30) from the middle, so that is where the lamp on the roof ends ------------------------
const buses = { bexa: { roof: -168, size: 0.46, helmet: '#4f8ff2' }, quon: { roof: -214, size: 0.39, helmet: '#ff8433' } }
const lampEnd = 70
function spaceBus(name) {
  const { roof, helmet } = buses[name], own = vehicle(name), bare = name === 'bexa' ? without(own, 'hat') : own
  const lamp = place(rod('M-34 26V6', '#b9c2d9', 14) + solid(slab(-66, -15, -8, 15, 15), '#e9edfb', box(-48, -20, 9, 40, 0, helmet)) +
    solid(rounded(6, [-18, -11], [2, -22], [2, 22], [-18, 11]), gold), lampEnd, roof - 24)
  const wing = solid(rounded(10, [-84, -70], [-14, -70], [-70, -8], [-116, -8]), helmet)
  const jet = solid(rounded(8, [-146, -118], [-108, -106], [-108, -70], [-146, -58]), '#b9c2d9')
  const rigged = withPart(behind(behind(bare, 'jet', jet, [0, 0], 'body'), 'flame', place(flame, -142, -88, { size: 0.85 }), [-142, -88], 'body'),
    'lamp', { shows: lamp + wing })
  return withRider(rigged, [-62, roof - 90], 104, helmet)
}
const burning = times => ({ flame: { wide: again(times, 1, 0.65) } })
const mood = name => ({ mood: { look: [name] } })
const flying = [
  move(2, looking(blink(1.3), 'smile'), burning(10), { all: { lift: sway(-3) }, rider: { turn: sway(-4) } }),
  move(0.8, looking('cry', 'wail'), mood('surprised'),
    { flame: { wide: [0.1] }, all: { turn: again(2, -9, 9) }, rider: { turn: again(2, 12, -12) } }),
  move(0.8, looking('happy', 'open'), mood('happy'), burning(4), { all: { turn: sway(0, -6) }, rider: { lift: again(2, 0, 8) } }),
]
const busSkeleton = name => {
  const { roof, size } = buses[name]
  return skeleton(spaceBus(name), flying, { size, middle: 24 - roof - 30 / size, aside: lampEnd - 5 / size })
}
const beam = colour => picture(90, 44, oval(45, 22, 44, 21, glow(colour)), box(6, 14, 70, 16, 8, colour), box(22, 19, 50, 6, 3, white),
  star(70, 22, 13, white))

// Two little ones fly along, one above and one below, where their beams begin.
const little = paint => posed(behind(vehicle('pirra', paint), 'flame', place(flame, -110, -70), [0, 0], 'body'), beaming)
const wingmen = ['upper', 'lower'].reduce((figure, part, i) => withPart(figure, part,
  { shows: place(little(['#ff7b6b', '#5fd070'][i]), -92, [-135, 166][i], { size: 0.42 }) }), thing({}))
const bubble = r => disc(0, 0, r, '#9fe8ff', { see: 0.12 }) + disc(0, 0, r, 'none', { line: '#c9f4ff', width: 5 }) +
  stroke(`M${-r * 0.78} ${-r * 0.3}A${r * 0.84} ${r * 0.84} 0 0 1 ${-r * 0.3} ${-r * 0.78}`, white, r / 14, 0.8)
const present = drawing => pivoted(disc(0, 0, 68, glow('#fff6c4')) + disc(0, 0, 50, '#fffaf0', { line: gold, width: 6 }) + drawing)
const badge = solid('M0 -36Q16 -26 32 -28Q36 20 0 38Q-36 20 -32 -28Q-16 -26 0 -36Z', '#3fb4f5', star(0, 0, 16, white))

// ---- theirs ---------------------------------------------------------------------------------------------------------------
const feeler = (x, lean, colour) => rod(`M${x} -96Q${x} -112 ${x + lean} -118`, colour, 5) + bead(x + lean, -119, 7, gold)
const visitors = {
  enemy_a: ['#7ddc5a', '#ff7d9c', colour => both(s => feeler(s * 16, s * 14, colour))],
  enemy_b: ['#ff9f4a', '#55c4f2', colour => both(s => solid(rounded(5, [s * 14, -98], [s * 44, -120], [s * 38, -80]), colour))],
  enemy_c: ['#ff8fd0', '#5fd9ac', colour => feeler(0, 0, colour)],
  ememy_d: ['#b78cff', '#ffb92e', () => solid(rounded(3, [-26, -94], [-32, -126], [-14, -112], [0, -130], [14, -112], [32, -126], [26, -94]), gold)],
}
// The letter shows in the saucer's round window. The game counts its place from the right edge of the saucer, which therefore holds still.
function visitor(name) {
  const [skin, hull, headgear] = visitors[name]
  const saucer = both(s => rod(`M${s * 40} 34L${s * 56} 60`, '#b9c2d9', 7) + bead(s * 57, 61, 8, hull)) + solid(egg(0, 8, 104, 38), hull) +
    both(s => bead(s * 84, 8, 7, '#fff6b8') + bead(s * 64, 16, 7, '#fff6b8')) + disc(0, 8, 53, shade(hull, 0.6)) + disc(0, 8, 47, white)
  const figure = alive({ head: [headgear(skin) + solid(egg(0, -66, 46, 40), skin), 0, -40], body: saucer },
    { face: { at: [0, -76], size: 0.72 } })
  const { left, right } = bounds(saucer), window = [(left - right) / 2 - 1, 8, 'root']
  return { ...figure, bones: { ...figure.bones, 3: window, 4: window } }
}
function visitorSkeleton(name) {
  const size = name === 'ememy_d' ? 1.45 : 1, letter = { 3: { size: [size] }, 4: { size: [size] } }
  return skeleton(visitor(name), [
    move(1.6, looking(blink(1), 'smile'), letter, { head: { turn: sway(-7), lift: again(2, 0, 4) } }),
    move(0.7, looking('wide', 'o'), letter, { head: { lift: [0, 14, 10, 0] } }),
  ], { size })
}
const jelly = alive({ tail: [place(flame, 28, 0, { size: 0.5, flip: true }), 28, 0],
  body: both(s => solid(rounded(5, [8, s * 12], [44, s * 36], [34, s * 6]), gold)) + solid(egg(-4, 0, 40, 25), '#ff5d6e') },
  { face: { at: [-12, -5], size: 0.45, style: 'brows' } })
const meteorite = solid(rounded(22, [-52, -20], [-18, -54], [36, -46], [56, 4], [28, 52], [-36, 44]), '#c48f74',
  rows([[-18, -16, 13], [22, 14, 15], [-14, 26, 8], [24, -26, 7]], (x, y, r) => disc(x, y + 2, r, '#e3b79b') + disc(x, y, r, '#9c6a58')))
const poof = thing({ cloud: solid(puffs([[0, 0, 90], [-84, -26, 54], [-40, -84, 54], [44, -82, 56], [88, -6, 54], [50, 74, 54], [-46, 72, 58]]),
  '#fff0c4') +
  star(0, 0, 62, gold, {}, { points: 8 }) + around(8, i => star(0, -160, 15, ['#ff7d9c', gold, '#7fd6ff'][i % 3])) })

const inks = ['#c8002c', '#0038c8', '#006420', '#5a00c0']
const lettered = (name, letter, x, y, size, turn) =>
  place(posed(visitor(name), 'wave', 0) + words(letter, 0, 10, 84, inks[letter.charCodeAt(0) % 4]), x, y, { size, turn })
// Both buses have the face at the same place.
const takeOff = { bexa: [300, 440, { size: 1.15, turn: -8 }], quon: [307, 492, { size: 1.15, turn: -8 }] }
const homeward = { bexa: [520, 400, { size: 1.15, turn: -4 }], quon: [524, 453, { size: 1.15, turn: -4 }] }
const inPicture = (name, where) => place(posed(spaceBus(name), beaming), ...where)
const chasing = name => picture(1024, 614, deep(1024), spiral(640, 130, 0.8), planet(130, 740, 230, '#4fb0e8'),
  planet(520, 100, 40, '#ff9f7a', { ring: '#ffe08a' }), inPicture(name, takeOff[name]),
  lettered('enemy_a', 'A', 690, 330, 1.15, -8), lettered('enemy_b', 'B', 880, 160, 0.85, 10), lettered('enemy_c', 'C', 910, 430, 0.7, 6))
const atHome = name => picture(1024, 614, deep(1024), spiral(700, 120, 0.8), planet(930, 392, 128, '#5fd08c', { look: 'happy', far: 0.1 }),
  place(posed(visitor('enemy_a'), 'wave', 0), 950, 90, { size: 0.55, turn: 8 }),
  alphabet(490, 250, 430, 170, 2 * Math.PI), inPicture(name, homeward[name]))
const thanks = (lang, name) => ({
  [`snd_${name}_cry.mp3`]: aside(lang('아이코!', 'Oops!'), name), [`snd_${name}_yaho.mp3`]: aside(lang('야호!', 'Hooray!'), name),
  [`snd_${name}_thanks.mp3`]: aside(lang('고마워!', 'Thank you!'), name),
})
const pews = (from, every) => effect(({ repeat, glide }) => repeat(4, every, () => glide(from, from / 2.4, 0.14)),
  { loud: -30, loop: true, seconds: 4 * every })

export default {
  game: [2, 7],
  tile: disc(59, 59, 50, '#3d2f8c') + twinkle(26, 38, 7) + twinkle(94, 40, 6, gold) + lettered('enemy_a', 'A', 59, 72, 0.42, 8),
  files: lang => ({
    'title.mp3': voice(lang('우주 대모험!', 'Off to space!')),
    ...narrated({
      opText: lang('외계인들이 알파벳을 가져갔어요! 찾으러 갈까요?', 'The aliens took our letters! Shall we get them back?'),
      edText: lang('알파벳을 모두 되찾았어요! 이제 집으로 출발!', 'We have our letters back! Time to fly home!'),
      opVal: riderFace(spaceBus('bexa'), ...takeOff.bexa), edVal: riderFace(spaceBus('bexa'), ...homeward.bexa),
    }),
    'narr_1.mp3': voice(lang('버스를 위아래로 움직여서 글자에 빛을 쏘아요!', 'Move the bus up and down, and shine on the letters!')),
    'play.mp3': tune({ pace: 120, lead: ['glockenspiel', 'flute'], pad: 'strings',
      melody: '1 - 5 - | 6 5 3 - | 4 - 6 - | 5 - - - | 3 - 5 3 | 4 3 2 - | 2 3 4 2 | 1 - - -', chords: '1 | 6 | 4 | 5 | 1 | 2 | 5 | 1' }),
    ...thanks(lang, 'bexa'), ...thanks(lang, 'quon'), ...letterVoices(),
    'snd_bim_main.mp3': pews(1100, 0.3), 'snd_bim_sub.mp3': pews(1500, 0.4),
    'snd_stone.mp3': effect(({ gust }) => gust(900, 200, 1.2)), 'snd_sheild.mp3': effect('twinkle', underWords), 'snd_bomb.mp3': effect('bang'),
    'snd_end.mp3': effect('fanfare'), 'snd_missile.mp3': effect('whoosh'),
    'snd_apeear.mp3': effect(({ glide }) => glide(400, 800, 0.9, { wobble: 9, depth: 0.15, fade: 0.8 })),
    'snd_king.mp3': effect(({ notes }) => notes('horn', 0.25, 55, 55, 60, 55, 64)),

    'op.jpg': chasing('bexa'), 'op_2.jpg': chasing('quon'), 'ed.jpg': atHome('bexa'), 'ed_2.jpg': atHome('quon'),
    'space_back1.jpg': picture(3072, 614, galaxy), 'space_back2.png': picture(2048, 614, planets),
    'main_bexa.json': busSkeleton('bexa'), 'main_quon.json': busSkeleton('quon'),
    ...Object.fromEntries(Object.keys(visitors).map(name => [`${name}.json`, visitorSkeleton(name)])),
    'enemy_missile.json': skeleton(jelly, [move(0.3, looking('angry', 'smile'), { tail: { wide: sway(1, 0.6) } })]),
    'effect_blast.json': skeleton(poof, { animation: { length: 0.5, body: { size: [0.2, 1, 1.1], turn: [0, 25] } } }),
    'effect_shield.json': skeleton(thing({ bubble: place(bubble(128), -44, 0) }),
      { animation: { length: 1, body: { size: sway(1, 1.04) } } }),
    'effect_friend.json': skeleton(wingmen, [{ length: 1, upper: { lift: sway(4) }, lower: { lift: sway(-4) } }]),
    'data_item.plist': sheet({
      'main_bexa_24.png': beam('#5cb0ff'), 'main_quon_g_24.png': beam('#ffc84a'),
      'effect_friend_27.png': beam('#ff6a5c'), 'effect_friend_28.png': beam('#4fd060'),
      'meteorite.png': pivoted(meteorite), 'item_shield.png': present(badge),
      'item_friend.png': present(place(posed(vehicle('pirra', '#ff7b6b'), beaming), 0, 28, { size: 0.33 })),
      ...numberedLetters('alphabet_', (letter, i) => picture(100, 100, words(letter, 50, 52, 88, inks[i % 4], { edge: white, width: 10 }))),
    }),
    'data_card.plist': sheet(plainLetterCards()),
  }),
}
