// A little bakery. Gavi and the child roll dough at the counter, Mirel and Dabu wait in front, and a great tin turns in the brick oven.
import {
  around, aside, ball, block, both, box, bunting, cardOf, cheeks, counter, cutOut, disc, down, effect, egg, eyes, faceOf, filesOf, friend,
  glow, gold, heart, jar, looking, mouths, move, narrated, only, picture, place, posed, puffs, rod, rounded, rows, several, shade, shape,
  sheet, shelf, slab, solid, standing, stroke, symmetric, twinkle, voice, walls, white, without,
} from '../../../kit.mjs'
import { armsAt, kidAs } from './classic.kid.mjs'

const polar = (count, radius, round) => rounded(round, ...Array.from({ length: count }, (_, i) =>
  [radius(i) * Math.sin(2 * Math.PI * i / count), -radius(i) * Math.cos(2 * Math.PI * i / count)].map(n => +n.toFixed(1))))
const kinds = [
  ['별', 'star', polar(10, i => i % 2 ? 40 : 72, 12), '#ffe45e'],
  ['하트', 'heart', symmetric('M0 -34C14 -68 66 -54 61 -10C57 20 24 42 0 60'), '#ff9fc0'],
  ['꽃', 'flower', puffs([[0, 0, 40], ...[0, 1, 2, 3, 4, 5].map(i =>
    [Math.round(38 * Math.sin(i * Math.PI / 3)), Math.round(38 * Math.cos(i * Math.PI / 3)), 23])]), '#cdb4ff'],
  ['곰돌이', 'bear', puffs([[-38, -36, 21], [38, -36, 21], [0, 6, 53]]), '#a8ecc0'],
  ['물고기', 'fish', 'M-62 0C-50 -56 16 -56 36 -16L56 -36Q68 0 56 36L36 16C16 56 -50 56 -62 0Z', '#8fe0f0'],
]
const [raw, baked, done, burnt] = [0, 1, 2, 3], crusts = ['#fff3dc', '#f7d9a0', '#e89a44', '#5d5a6b']

// It sleeps while it bakes, and wakes with icing and sprinkles when it is done.
function cookie([, name, outline, icing], state) {
  const [look, mouth] = [['closed', 'o'], ['closed', 'smile'], ['open', 'open'], []][state], x = name === 'fish' ? -12 : 0
  const colour = state === done ? undefined : '#c49a6c'
  return (state === done ? stroke(outline, '#fff6b0', 9) : '') + solid(outline, crusts[state]) +
    (state === done ? place(solid(outline, icing), 0, -1, { size: 0.78 }) + place(cheeks(23, 10, 6), x, 0) +
      rows([[-13, -22, '#ff5d6e'], [12, -23, '#3fa4f5'], [0, 30, '#4fc96a']], (dx, y, paint, i) =>
        stroke(`M${x + dx - 3} ${y}l6 ${i * 3 - 3}`, paint, 4)) : '') +
    (state === burnt ? rows([-20, 0, 20], (dx, i) => stroke(`M${x + dx} ${26 - i % 2 * 12}q-9 -11 0 -22t0 -22`, '#c9c4d8', 5)) :
      place(eyes([15, -4], 0.66, { colour })[look] + mouths(9, 0.55, { plain: true, colour })[mouth], x, 0))
}
const crumbs = several(9, i => place(solid(rounded(4, [-12, 8], [-3, -13], [13, 5]), crusts[burnt]), (i % 3 - 1) * 38,
  (Math.floor(i / 3) - 1) * 38, { turn: i * 47 }))

// Red enamel with a cream rim, so that pale dough and golden crusts stand out. Its two handles lie towards the picture's corners, where
// there is room for them.
const enamel = '#ff6f61', cream = '#fff1d8', berry = '#c94a62'
const handle = rod('M-58 -232Q-60 -290 -34 -290H34Q60 -290 58 -232', '#f7c24a', 13) +
  solid(slab(-44, -306, 44, -274, 15), '#d9934f', stroke('M-30 -290H30', '#f0b878', 4))
const gloss = stroke('M-128 -164A208 208 0 0 1 24 -206', white, 13, 0.42) + stroke('M58 -199A208 208 0 0 1 78 -192', white, 13, 0.42)
const pan = rows([45, 225], turn => place(handle, 0, 0, { turn })) + disc(0, 0, 253, shade(enamel, 0.6)) +
  disc(0, -2, 249, ball('#ff9a86', enamel)) + disc(0, 0, 242, shade(cream, 0.6)) + disc(0, -1, 240, cream) +
  around(24, i => i % 2 ? disc(0, -232, 3.5, '#7ccfc0') : heart(0, -232, 5, enamel)) +
  disc(0, 0, 225, shade(berry, 0.7)) + disc(0, 3, 221, ball('#ef8088', berry)) + disc(0, 0, 150, glow('#ff9c94'), { see: 0.55 }) +
  rows([188, 146, 104], r => disc(0, 0, r, 'none', { line: shade(berry, 0.5), width: 4, see: 0.3 })) +
  rows([0, 180], turn => place(gloss, 0, 0, { turn }))

const toque = (y, size = 1) => place(solid(puffs([[-28, -38, 20], [28, -38, 20], [0, -48, 25], [0, -26, 24]]), white) +
  solid(slab(-30, -22, 30, 2, 7), white), 0, y, { size })
const kid = kidAs('panda', toque(-226, 0.62))
const headParts = ['head', 'earL', 'earR', 'mouth', 'eyes', 'hat']
const headOf = (name, pose) => posed(only(friend(name), ...headParts), pose)
const bodyOf = (name, pose, ...also) => posed(without(friend(name), ...headParts, 'tail', ...also), pose)

const bakery = walls(1024, 614, 450, '#ffdcb8', { tiled: 250 }) + bunting([-10, 70], [420, 66], 26, 0.9) +
  shelf(384, 190, { w: 84, on: jar(-18, 0, { colour: '#ff8f8f', size: 0.8 }) + jar(18, 0, { colour: '#ffd166', size: 0.8 }) })
// Its mouth is a little wider than the tin, so that its glow is seen all around.
const brick = i => solid(slab(-31, -311, 31, -270, 9), ['#f29c78', '#ffb48c', '#f7a680'][i % 3])
const oven = box(412, -40, 660, 700, 44, '#e8b98c') + box(420, -40, 660, 700, 40, '#ffe6c9') +
  place(disc(0, 0, 316, '#d98a68') + disc(0, 0, 274, '#ffd45e') + disc(0, 0, 264, '#ff9d42') + around(28, brick), 704, 342)

const bowl = solid(egg(0, -30, 40, 13), crusts[raw]) +
  solid('M-50 -30H50Q46 10 0 10T-50 -30Z', '#5cb8f0', several(4, i => disc(i * 22 - 33, -14, 4.5, white)))
const worktop = box(-10, 326, 406, 130, 12, down('#9fdcc8', '#86cdb8')) + several(4, i => block(6 + i * 96, 350, 86, 94, 12, '#b9ead9')) +
  block(-14, 312, 420, 24, 10, '#efc28c')
const hand = (x, y, colour) => solid(egg(x, y, 13, 12), colour)
const stirring = side => rod(`M${side * 14} -2L${side * 26} -38`, '#e8b57e', 8) + bowl + hand(side * 24, -38, '#62cf62') +
  hand(-side * 50, -16, '#62cf62')
const rolling = by => solid(egg(0, 4, 56, 9), crusts[raw]) +
  place(rod('M-62 0H62', '#c98a55', 9) + solid(slab(-42, -11, 42, 11, 9), '#f0bf86') + both(s => hand(s * 54, -3, '#4f4775')), by, -12 + by / 3)

// What the game's frames 1 to 7 show: waiting, a wide mouth, chewing, bliss.
const bites = [['open', 'smile', 0], ['wide', 'gape', 0], ['closed', 'eat', -2], ['open', 'eat', 2], ['closed', 'eat', -2],
  ['happy', 'yum', 5], ['happy', 'open', -5]]
const guests = [['mirel', 112, [118, 162]], ['dabu', 260, [259, 160]]], guestFeet = 614 + 30
const drool = long => shape(`M17 9q7 ${long * 0.7} 4 ${long}q-4 5 -8 0q-2 -5 4 ${-long}Z`, '#8fd4ff', { line: white, width: 1.5 })
const smoke = turn => picture(150, 150, place(solid(puffs([[-26, 10, 28], [24, 14, 26], [0, -18, 32]]), '#b4a9c9'), 75, 75, { turn }))

const party = isOver => picture(1024, 614, walls(1024, 614, 450, '#ffdcb8', { tiled: 250 }), bunting([-10, 30], [1034, 30], 40, 1.2),
  rows([150, 874], x => shelf(x, 170, { w: 190,
    on: rows(['#ff8f8f', '#ffd166', '#9fdcc8'], (colour, i) => jar(i * 54 - 54, 0, { colour })) })),
  standing(friend('gavi'), 400, 392, 1.1, 'wave'), kid.standing(620, 392, 1.1, armsAt(20, 90)), counter(512, 476, { doors: 6 }),
  box(272, 296, 480, 68, 30, enamel) + box(280, 302, 464, 56, 26, berry, { line: cream, width: 5 }), several(5, i =>
    place(cookie(kinds[i], isOver ? done : raw), 332 + i * 90, 316, { size: 0.66, turn: i % 2 ? 8 : -8 })),
  standing(friend('mirel'), 140, 490, 1.05, isOver ? 'cheer' : 'hungry'),
  standing(friend('dabu'), 884, 490, 1.05, isOver ? 'cheer' : 'hungry'),
  isOver ? rows([[270, 230], [760, 220], [512, 150]], (x, y) => twinkle(x, y, 18, gold)) : '')

export default {
  game: [0, 4],
  tile: box(0, 0, 118, 118, 0, '#ffdcb8') + disc(59, 59, 54, enamel) + disc(59, 59, 49, cream) + disc(59, 59, 44, ball('#ef8088', berry)) +
    place(cookie(kinds[0], done), 59, 62, { size: 0.64 }),
  files: lang => ({
    ...narrated({
      opText: lang('친구들에게 맛있는 쿠키를 구워 줘요!', "Let's bake cookies for our friends!"),
      edText: lang('바삭바삭, 정말 맛있는 쿠키예요!', 'Crunch, crunch! What yummy cookies!'),
      opVal: faceOf(620, 392, 1.1), edVal: faceOf(620, 392, 1.1),
    }),
    'title.mp3': voice(lang('바삭바삭 쿠키 굽기!', 'Baking cookies!')),
    'voice.mp3': voice(lang('쿠키가 다 익어서 눈을 뜨면, 얼른 눌러요!', 'When a cookie wakes up, it is done. Tap it quickly!')),
    ...filesOf(kinds, ([ko, en], i) => ({ [`card_${i}.mp3`]: voice(lang(`${ko} 쿠키!`, `A ${en} cookie!`)) })),
    'game_cookie_1.mp3': effect('fire', { loop: true, loud: -33 }),
    'game_cookie_3.mp3': effect('munch'),
    'game_cookie_4.mp3': effect(({ scene, air, glide }) =>   // burnt: it steams away
      scene([0, air(0.7, { low: 1500, high: 8000, swell: [0.2, 1, 0.5, 0.2, 0.05, 0] })], [0.05, glide(420, 200, 0.4), 0.3])),
    'game_cookie_6.mp3': aside(lang('냠냠!', 'Yum yum!'), 'mirel'),
    'game_cookie_7.mp3': aside(lang('으음!', 'Mmm!'), 'dabu'),
    'op.jpg': party(false), 'ed.jpg': party(true),

    'bg.jpg': picture(1024, 614, bakery, oven),
    'data_other.plist': sheet({
      'pan.png': picture(565, 562, place(pan, 282.5, 281)),
      ...filesOf(kinds, (kind, k) => ({
        ...filesOf([raw, baked, done, burnt], state =>
          ({ [`cookie${k}-${state}.png`]: picture(140, 140, place(cookie(kind, state), 70, 71)) })),
        [`cookie${k}-3s.png`]: picture(140, 140, place(crumbs, 70, 70)),
      })),
      'smog1.png': smoke(-10), 'smog2.png': smoke(14),

      'gavi kid.png': cutOut(place(bodyOf('gavi', 'still', 'armL', 'armR'), 115, 374) + place(kid.body(armsAt(4, 4), 1.05), 261, 266) + worktop,
        [186, 306]),
      'gavi head.png': picture(180, 190, place(headOf('gavi', move(1, looking('open', 'open'))), 90, 294)),
      'hood.png': kid.hood,
      ...filesOf([-1, 1], (side, i) => ({
        [`gavi hand${i + 1}.png`]: picture(140, 100, place(stirring(side), 74, 70, { size: 0.86 })),
        [`kid hand${i + 1}.png`]: picture(170, 80, place(rolling(side * 6), 85, 56)),
      })),

      'dabu mirel.png': cutOut(rows(guests, (name, x) => place(bodyOf(name, armsAt(14, 14)), x, guestFeet)), [186, 85]),
      ...filesOf(guests, ([name, x, at]) => filesOf(bites, ([look, mouth, turn], i) => ({
        [`${name}${i + 1}.png`]: cutOut(place(headOf(name, move(1, looking(look, mouth), { head: { turn: [turn] } })), x, guestFeet), at),
      }))),
      'effect1.png': picture(70, 70, place(drool(12), 30, 34)), 'effect2.png': picture(70, 70, place(drool(19), 30, 34)),
    }),
    'data_card.plist': sheet(filesOf(kinds, (kind, k) =>
      ({ [`${k}.png`]: cardOf(place(cookie(kind, done), 220, 226, { size: 2.3 }),
        ['#bfe3ff', '#d4f2c0', '#fff0a8', '#ffc9dd', '#ffe0c2'][k]) }))),
  }),
}
