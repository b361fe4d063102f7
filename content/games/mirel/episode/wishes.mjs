// A year of wishes: a star hears two friends in each season, and they always wish for opposites.
import {
  alive, arms, around, bead, block, blossom, box, cloud, disc, down, egg, endsInConsonant, fence, filesOf, friend, glow, greens, hill, holding,
  icon, inTurn, lawn, move, night, once, oval, picture, pivoted, place, placeCalled, posed, rimmed, rod, rounded, rows, scattered, scene, several,
  shadow, shape, sheet, skies, sky, slab, snowman, solid, songs, squash, standing, starOutline, stroke, together, tree, voice, white, withPart,
} from '../../../kit.mjs'
import { episode, H, screen, W } from './episode.parts.mjs'

const [ground, size] = [468, 1.35]

// ---- what is wished for. Each stands on the origin, as the shelf shows it.
const beachBall = r => place(solid(egg(0, 0, r), white, around(3, i =>
  shape(`M0 0Q${-r * 0.1} ${-r * 0.7} ${-r * 0.5} ${-r * 1.1}H${r * 0.8}Q${r * 0.6} ${-r * 0.3} 0 0Z`, ['#ff6b6b', '#ffd23e', '#55b4fa'][i])),
    disc(0, 0, r * 0.16, white)), 0, -r)
/** It waves, and has a fringe at both ends. */
function knitted(long, wave = 9, wide = 18) {
  const end = long / 2, edge = (from, y) => `C${from / 3} ${y - Math.sign(from) * wave * 2} ${-from / 3} ${y + Math.sign(from) * wave * 2} ${-from} ${y}`
  return rows([-1, 1], side => several(4, i => rod(`M${side * end} ${(i - 1.5) * wide / 2}l${side * 9} ${i * 2 - 3}`, '#ffb92e', wide / 4))) +
    solid(`M${-end} ${-wide}${edge(-end, -wide)}V${wide}${edge(end, wide)}Z`, '#f4576b',
      several(13, i => stroke(`M${i * 14 - 88} -12l6 12l-6 12`, '#ffb3bd', 3)),
      rows([-1, 1], side => box(side * (end - 7) - 3, -50, 6, 100, 0, white)))
}
const scarf = long => place(knitted(long, long / 9, 22), 0, -54)
const wornScarf = long => place(place(knitted(long, 4), long / 2, 0), 14, -108, { size: 0.72, turn: 62 }) +
  place(knitted(112, 0), 0, -104, { size: 0.66 })
const heaps = { 1: [1], 2: [2], 4: [3, 1], 6: [3, 2, 1] }
const apples = count => rows(heaps[count], (wide, row) => several(wide, i => icon('red-apple', (i - (wide - 1) / 2) * 43, -33 - row * 29, 54))) +
  solid(rounded(7, [-72, -14], [72, -14], [54, 0], [-54, 0]), '#7fc4f5')
const potted = tall => rod(`M0 -16V${20 - tall}`, '#4fa851', 9) +
  several(Math.floor((tall - 48) / 16), i => place(solid(egg(19, 0, 19, 8), '#6fd05c'), 0, -27 - (i >> 1) * 20,
    { turn: i % 2 ? 20 : -20, flip: i % 2 })) +
  place(blossom(28, '#ff5c8f'), 0, 27 - tall) + solid(rounded(5, [-42, -22], [42, -22], [32, 0], [-32, 0]), '#f0906a')

/** Empty-handed at first, and then on the palm, so far towards the body; the looks "first" and "last" show what has come true. */
const inHand = (draw, grown, inwards = 18) => (who, [first, last], hand) => {
  const looks = { none: '', first: place(draw(first), 0, 0, { size: grown }), last: place(draw(last), 0, 0, { size: grown }) }
  return [holding(friend(who), Object.fromEntries(Object.entries(looks).map(([look, drawing]) =>
    [look, drawing && place(drawing, hand === 'R' ? -inwards : inwards, -2)])), { hand }), `held${hand}`]
}
const roundNeck = (who, [first, last]) =>
  [withPart(friend(who), 'scarf', { at: [0, -106], shows: { none: '', first: wornScarf(first * 1.15), last: wornScarf(last) } }), 'scarf']

// ---- the four seasons
const sandcastle = (x, y) => place(shadow(0, 0, 74) + block(-60, -56, 120, 56, 6, '#f2c880') + rows([[-50, 84], [50, 84], [0, 116]], (dx, tall) =>
  block(dx - 19, -tall, 38, tall, 6, '#f7d694') + solid(rounded(4, [dx - 23, 4 - tall], [dx, -tall - 30], [dx + 23, 4 - tall]), '#eeb868')) +
  shape('M-11 -4v-20a11 11 0 0 1 22 0v20Z', '#c9925c'), x, y)
const country = (time, far, near) => sky(W, 340, skies[time]) + cloud(200, 150, 0.6) + cloud(860, 130, 0.7) +
  hill(W, H, 290, far, { swing: 18 }) +
  hill(W, H, 350, near, { swing: 8, waves: 1, from: 2 })
const falling = draw => scattered(22, { y: 90, w: W, h: 480, seed: 5 }, draw)
const autumn = country('evening', ['#f7d9a0', '#f0c47e'], ['#e9dc8a', '#d6c064']) + fence(0, 362, 48, 1, '#f7e0bc') + tree(530, 350, 1.3, '#ffc266') +
  rows([[60, '#ff9f5a'], [970, '#f5b942']], (x, leaves) => tree(x, 430, 3.3, leaves) +
    rows([[-66, -200], [-6, -270], [62, -214], [10, -170], [78, -150], [-74, -144]], (dx, dy) => bead(x + dx, 430 + dy, 11, '#f4574f'))) +
  falling((x, y, near, i) => y > 370 ? icon('maple-leaf', x, y, 30 * near, { turn: i * 70 }) : '')
const spring = country('morning', greens.far, greens.near) + lawn(26, { y: 370, w: W, h: 230 }) + fence(0, 362, 48, 1) +
  tree(530, 350, 1.3, '#ffd6e4') +
  rows([60, 970], x => tree(x, 430, 3.3, '#ffbdd6')) + falling((x, y, near, i) => place(oval(0, 0, 7, 4, '#ffe3ee'), x, y, { turn: i * 50 })) +
  icon('butterfly', 520, 170, 52, { turn: 20 })

/** With the sun on the right: on the left it would stand behind the bubble. */
const mirrored = name => place(placeCalled(name), W, 0, { flip: true })

/** `friends` are [name, Korean name, the game's place]; `sizes` run from the first thing to the last, and `wish` has the words for those two. */
const seasons = {
  a: {
    place: mirrored('beach') + sandcastle(120, 470) + icon('spiral-shell', 930, 460, 50),
    friends: [['hulm', '훌름', 370, 293], ['wobin', '워빈', 707, 333]], thing: beachBall, sizes: [55, 32], give: inHand(beachBall, 1, -20),
    wish: [['큰 공', 'the big ball'], ['작은 공', 'the small ball']],
  },
  b: {
    place: mirrored('snow') + standing(snowman({ scarf: '#7fc4f5', hat: '#7fc4f5' }), 150, 450, 0.75),
    friends: [['sisel', '시셀', 361, 299], ['gavi', '가비', 698, 299]], thing: scarf, sizes: [128, 98, 70, 44], give: roundNeck,
    wish: [['가장 긴 목도리', 'the longest scarf'], ['가장 짧은 목도리', 'the shortest scarf']],
  },
  c: {
    place: autumn,
    friends: [['dabu', '다부', 363, 306], ['mirel', '미렐', 694, 306]], thing: apples, sizes: [6, 4, 2, 1], give: inHand(apples, 0.78),
    wish: [['가장 많은 사과', 'the most apples'], ['가장 적은 사과', 'the fewest apples']],
  },
  d: {
    place: spring,
    friends: [['fennic', '페닉', 355, 286], ['nemt', '넴트', 699, 272]], thing: potted, sizes: [116, 94, 72], give: inHand(potted, 1.1),
    wish: [['키가 가장 큰 꽃', 'the tallest flower'], ['키가 가장 작은 꽃', 'the shortest flower']],
  },
}
/** What they wish for can be seen, too: their hands show how large. */
const [large, small] = [
  { ...arms([0, 96, 84, 98, 84, 96, 0]), body: squash([1, 1.06, 1.02, 1.06, 1.02, 1.06, 1]), mouth: { look: ['open'] } },
  { ...arms([0, -30, -44, -30, -44, -30, 0]), body: squash([1, 0.9, 0.86, 0.9, 0.86, 0.9, 1]), head: { lift: [0, -6, -9, -6, -9, -6, 0] } },
].map(gesture => inTurn('stand', move(2.4, gesture)))
const wisher = ({ friends, sizes, give }, i) => {
  const [figure, slot] = give(friends[i][0], [sizes[0], sizes.at(-1)], 'LR'[i])
  const glad = look => together('cheer', { [slot]: { look: [look] } })
  return { figure, last: glad('last'), first: glad('first') }
}
// A child may not know their names yet.
const kinds = {
  hulm: ['코끼리', 'elephant'], wobin: ['생쥐', 'mouse'], sisel: ['고양이', 'cat'], gavi: ['개구리', 'frog'],
  dabu: ['곰', 'bear'], mirel: ['토끼', 'bunny'], fennic: ['여우', 'fox'], nemt: ['로봇', 'robot'],
}
const capital = name => name[0].toUpperCase() + name.slice(1)

const about = korean => korean + (endsInConsonant(korean) ? '은' : '는'), object = korean => korean + (endsInConsonant(korean) ? '을' : '를')

/** In variant 1 the friend on the left wishes for the first thing. */
function wishesOf(lang, { friends: [left, right], wish }, variant) {
  const [his, hers] = variant ? wish : [wish[1], wish[0]], [a, b] = [left, right].map(([name]) => capital(name))
  const [one, other] = [left, right].map(([name]) => kinds[name])
  return {
    hint: lang(`${about(left[1])} ${his[0]}, ${about(right[1])} ${hers[0]}!`, `${a} wants ${his[1]}, ${b} ${hers[1]}!`),
    line: lang(`${one[0]} ${left[1]}에게 ${object(his[0])}, ${other[0]} ${right[1]}에게 ${object(hers[0])} 주세요!`,
      `Give ${his[1]} to ${a} the ${one[1]}, and ${hers[1]} to ${b} the ${other[1]}!`),
  }
}

const smilingStar = posed(alive(solid(starOutline(0, 0, 104), '#ffd84a'), { face: { at: [0, -4] } }), 'wave')
const wishingStar = (x, y, grown) => place(disc(0, 0, 170, glow('#fff6c4'), { see: 0.6 }) + smilingStar, x, y, { size: grown })
/** Who will get which thing is dealt by chance: nobody holds one yet. */
const wishing = (...friends) => rows(friends, (who, x) => standing(friend(who), x, 540, 1.2, 'wave'))
/** The star's own box, lined with the night: 136 high. */
const shelf = solid(slab(96, 6, 928, 132, 56), '#ffd84a') + box(105, 13, 814, 112, 50, down('#4f49a8', '#8474dc')) +
  scattered(26, { x: 200, y: 24, w: 630, h: 90, seed: 3 }, (x, y) => disc(x, y, 1.8, '#d9d2ff')) +
  rows([[146, -10], [878, 10]], (x, turn) => place(smilingStar, x, 70, { size: 0.3, turn }))
const offered = drawing => pivoted(place(rimmed(drawing, white, 2.5), 0, 44))

export default {
  game: [6, 4],
  tile: place(smilingStar, 59, 60, { size: 0.44 }),
  files: lang => {
    const all = Object.entries(seasons)
    const wishes = all.flatMap(([, season], s) => [0, 1].map(variant => ({ key: `${s}_${variant}`, ...wishesOf(lang, season, variant) })))
    return {
      ...episode({
        title: lang('소원을 들어주는 별', 'The wishing star'),
        music: songs.stroll,
        shots: () => [
          [night(W, H) + wishingStar(512, 200, 1.1) + rows([['hulm', 250], ['mirel', 400], ['fennic', 630], ['sisel', 780]], (who, x) =>
            standing(friend(who), x, 566, 0.9, 'wave')),
            lang('소원을 들어주는 별이 찾아왔어요.', 'One night, the wishing star came to visit.')],
          [seasons.a.place + wishing(['hulm', 230], ['wobin', 760]) + place(beachBall(72), 460, 560) + place(beachBall(36), 590, 560),
            lang('누구는 큰 것을, 누구는 작은 것을 바라요.', 'Some wish for big things, and some for small.')],
          [seasons.d.place + wishingStar(512, 190, 1.2) + wishing(['fennic', 250], ['nemt', 780]) + place(potted(116), 460, 560) +
            place(potted(72), 575, 560),
            lang('봄, 여름, 가을, 겨울. 별을 도와 소원을 들어줄까요?', 'Shall we help the star, all year round?')],
        ],
        ending: [
          night(W, H, { horizon: 290 }) + wishingStar(512, 130, 0.85) + rows([['hulm', 190], ['sisel', 390], ['mirel', 600], ['nemt', 800]],
            (who, x) => standing(friend(who), x, 448, 0.9, 'cheer', 0.02)),
          lang('모두의 소원이 이루어졌어요!', 'Every wish has come true!'),
        ],
        hints: filesOf(wishes, ({ key, hint }) => ({ [`tooltip${key}`]: hint })),
      }),
      ...filesOf(wishes, ({ key, line }) => ({ [`narr_${key}.mp3`]: voice(line) })),
      ...filesOf(all, ([letter, season]) => ({
        [`back_${letter}.jpg`]: screen(season.place, rows(season.friends, (who, called, x) => shadow(x, ground, 84))),
        ...filesOf(season.friends, ([, , x, y], i) => {
          const { figure, first, last } = wisher(season, i)
          return { [`${letter}_${i + 1}.json`]: scene({ friend: [figure, x, ground, size] }).skeleton('friend', [x, H - y],
            ['stand', last, first, once('shake'), large, small]) }
        }),
      })),
      'data_item.plist': sheet({
        'back_box.png': picture(W, 136, shelf),
        ...filesOf(all, ([letter, { thing, sizes }]) =>
          filesOf(sizes, (measure, i) => ({ [`${letter}_3_${i + 1}.png`]: offered(thing(measure)) }))),
      }),
    }
  },
}
