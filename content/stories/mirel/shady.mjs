// The child would like to share a croissant with its shadow, who does all that it does, but never eats. Or does it?
import {
  alive, bead, blink, both, box, bush, byMoonlight, cloud, disc, each, eachLook, egg, flame, foliage, friend, glow, hill, holding, house,
  inOwnTime, mix, oval, place, posed, posy, recoloured, rod, rounded, rows, scattered, several, shade, shape, silhouette, skies, sky, slab,
  solid, songs, stars, starOutline, stroke, sunBall, sunRays, together, toTheRight, tree, tuft,
} from '../../kit.mjs'
import { andStays, changing, popsUp, softly, staysAs, turnsInto, unseen } from '../manuscript.acting.mjs'
import { becomes, ends, hero, holds, story } from '../manuscript.mjs'
import { showing, smallEared } from '../manuscript.scenery.mjs'

// ---- the child and its shadow -------------------------------------------------------------------------------------------
const crust = '#e8a552'
const croissant = isBitten => solid(isBitten ? 'M-46 -64Q-44 -8 0 -4L9 -5Q3 -13 10 -19Q2 -25 8 -31L7 -37Q-18 -32 -26 -58Q-34 -70 -46 -64Z' :
  'M-46 -64Q-44 -8 0 -4Q44 -8 46 -64Q34 -70 26 -58Q18 -36 0 -36Q-18 -36 -26 -58Q-34 -70 -46 -64Z', crust,
  stroke('M-36 -28L-22 -46M-14 -6L-9 -36M14 -6L9 -36M36 -28L22 -46', shade(crust, 0.4), 5))
const inHand = prop => place(prop, 14, 12, { size: 0.85, turn: 16 })
const me = holding(hero('fox'), eachLook({ none: '', whole: croissant(), bitten: croissant(true) }, look => look && inHand(look)))
const parts = new Set([...Object.keys(me.bones), ...me.slots.filter(slot => !slot.square).map(slot => slot.name)]), too = name => `${name}Too`

/** All its parts again in one colour, on a "ground" of their own. */
const above = colour => ({
  ...me, reach: 480,
  bones: { ground: [0, 0], shade: [0, 0, 'ground'], ...me.bones,
    ...Object.fromEntries(Object.entries(me.bones).map(([name, [x, y, on]]) => [too(name), [x, y, on ? too(on) : 'shade']])) },
  slots: [...me.slots.filter(slot => !slot.square).map(slot =>
    ({ ...slot, name: too(slot.name), bone: too(slot.bone), looks: eachLook(slot.looks, look => look && silhouette(look, colour)) })),
    ...me.slots],
  holds: me.holds.flatMap(one => [one, { ...one, arm: too(one.arm), held: too(one.held) }]),
})
/** A move that the shadow makes, too, lying as it is told. */
const casting = (does, lies, look = 'none') => {
  const move = inOwnTime(showing('heldR', look, does), me)
  return { ...move, ...Object.fromEntries(Object.entries(move).filter(([name]) => parts.has(name)).map(([name, part]) => [too(name), part])),
    ...lies }
}
const lying = (turn, tall, wide = [1]) => ({ ground: { tall: [0.42] }, shade: { turn: [turn].flat(), tall, wide } })
const onSheet = (shift, size) => ({ ground: { shift: [shift] }, shade: { wide: [-size], tall: [Math.abs(size)] } })
const nowhere = { ground: { size: [0.01] } }

// ---- things -------------------------------------------------------------------------------------------------------------
const wood = '#d99a63', linen = '#fffaf0'
const peg = (x, y, colour = '#ff8f6b') => solid(slab(x - 5, y - 13, x + 5, y + 15, 4), colour)
const sheet = (w, h, colour = linen, ...marks) => solid(`M${-w / 2} 0H${w / 2}Q${w / 2 - 12} ${h / 2} ${w / 2 + 6} ${h}` +
  `Q${w / 4} ${h - 22} 0 ${h}T${-w / 2 - 6} ${h}Q${12 - w / 2} ${h / 2} ${-w / 2} 0Z`, colour,
  rows([-0.36, -0.1, 0.2, 0.4], (x, i) => stroke(`M${x * w} 0q${i % 2 ? 14 : -12} ${h / 2} 6 ${h}`, shade(colour, 0.25), 9, 0.35)), ...marks) +
  peg(16 - w / 2, 2) + peg(w / 2 - 16, 2) + (w > 260 ? peg(0, 2) : '')
const sock = colour => solid('M-12 0H12V36Q34 38 34 52Q34 62 18 62H-12Z', colour, box(-14, 8, 28, 9, 0, linen)) + peg(0, 2)
const shirt = colour => solid(rounded(6, [-24, 0], [24, 0], [54, 20], [42, 44], [27, 36], [27, 88], [-27, 88], [-27, 36], [-42, 44], [-54, 20]),
  colour, rows([48, 66], y => box(-40, y, 80, 8, 0, linen))) + peg(-18, 2) + peg(18, 2)
/** With a hole for the tail. */
const trousers = colour => solid(rounded(6, [-30, 0], [30, 0], [35, 92], [6, 92], [0, 44], [-6, 92], [-35, 92]), colour,
  disc(0, 22, 9, '#6b4a6e')) + peg(-22, 2) + peg(22, 2)
const hung = (y, things) => {
  const at = x => y + 34 * 4 * (x / 1024) * (1 - x / 1024)
  return stroke(`M-20 ${y}Q512 ${y + 68} 1044 ${y}`, '#fffaf0', 4) + each(things, ([x, thing, size = 1]) => place(thing, x, at(x), { size }))
}
const basket = solid(rounded(16, [-92, -92], [92, -92], [72, 0], [-72, 0]), '#e8b06c',
  several(4, row => several(8, i => box(i * 27 - 108 + row % 2 * 13, -76 + row * 20, 19, 11, 5, shade('#e8b06c', 0.35))))) +
  solid(slab(-100, -104, 100, -80, 12), '#f3c58a')
/** Upside down, with two holes to look out of, and pegs for horns. */
const onHead = rows([[-62, -262, -34, '#ff7d9c'], [62, -262, 34, '#62b8fa'], [-24, -290, -10, '#5fd9ac'], [24, -290, 10, '#b99cf0']],
  (x, y, turn, colour) => place(solid(slab(-9, -46, 9, 14, 6), colour), x, y, { turn })) +
  solid(rounded(18, [-66, -286], [66, -286], [86, -186], [-86, -186]), '#e8b06c',
    several(4, row => several(8, i => box(i * 27 - 108 + row % 2 * 13, -278 + row * 21, 19, 11, 5, shade('#e8b06c', 0.35))))) +
  solid(slab(-94, -202, 94, -178, 12), '#f3c58a')
const nemt = friend('nemt'), pegged = { ...friend('nemt', { wears: { head: onHead } }), reach: 400 }
const sun = alive(disc(0, 0, 120, glow('#fff6c4'), { see: 0.7 }) + sunRays(52) + sunBall(52), { face: { at: [0, -6], size: 0.9 }, foot: [0, 0] })

// ---- the yard, from sunrise to night ------------------------------------------------------------------------------------
const inLight = (drawing, colour, share) => recoloured(drawing, old => mix(old, colour, share))
const land = (horizon, grass) => hill(1024, 614, horizon - 34, [mix(grass[0], '#bfe3ff', 0.5), mix(grass[0], '#bfe3ff', 0.3)],
  { swing: 22, waves: 1.3 }) + house(860, horizon + 4, 0.7, { walls: '#fff0d0', tiles: '#ff8f7a' }) + tree(964, horizon + 6, 1.5, '#8fd673') +
  tree(60, horizon + 8, 1.7, '#7fce6a') + bush(150, horizon + 8, 1, { dots: '#ffb3d0' }) +
  hill(1024, 614, horizon, grass, { swing: 8, waves: 1, from: 2 })
const spring = ['#c9ec8a', '#8fd06a']
const post = x => rod(`M${x} 470V92M${x - 34} 104H${x + 34}`, wood, 13)
const flowers = (count, area) => scattered(count, area, (x, y, near, i) =>
  i % 3 ? tuft(x, y, near, '#7cc45c') : disc(x, y, 6 * near, ['#ffffff', '#ffd6e4', '#fff08f'][i % 9 / 3]) + disc(x, y, 2.4 * near, '#ffb92e'))
/** What a low sun makes of all that stands in the yard. */
const casts = (x, y, wide, dx, dy) => shape(`M${x - wide} ${y}H${x + wide}L${x + dx + wide * 1.2} ${y + dy}H${x + dx - wide * 1.2}Z`, '#8fa06e',
  { see: 0.4 })
const daybreak = inLight(sky(1024, 400, ['#ff9fb0', '#ffc9a0', '#fff0b8']) + cloud(210, 110, 0.9, '#ffe3dc') +
  disc(254, 262, 280, glow('#fff3b0')) + place(sunRays(56) + sunBall(56), 254, 250) + land(290, spring) + casts(860, 298, 54, 130, 70) +
  casts(964, 298, 16, 150, 80) + casts(60, 300, 18, 110, 60) + casts(150, 300, 34, 60, 26) +
  hung(96, [[80, shirt('#ff8fa8'), 0.8], [190, sock('#62b8fa'), 0.8], [250, sock('#62b8fa'), 0.8], [380, trousers('#b99cf0'), 0.8]]), '#ff9a6a',
  0.14) + flowers(18, { y: 520, w: 1024, h: 80 })
const linesAt = (colours, ...things) => sky(1024, 420, colours) + cloud(150, 70, 0.8) + cloud(930, 150, 0.7) + land(340, spring) + post(30) +
  post(994) + hung(104, things)
const pail = (x, y, size) => place(basket, x, y, { size }) +
  rows([[-40, '#ff8fa8'], [10, linen], [52, '#62b8fa']], (dx, colour) => place(solid(egg(dx, -100, 40, 26), colour), x, y, { size })) +
  place(solid(slab(-100, -104, 100, -80, 12), '#f3c58a'), x, y, { size })

const monster = place(silhouette(posed(pegged, 'cheer', 0.25), '#a99bd0') +
  both(side => place(solid(egg(0, 0, 17, 9), '#fff3a8'), side * 32, -238, { turn: side * 16 })) +
  solid('M-40 -160L-26 -146L-13 -160L0 -146L13 -160L26 -146L40 -160Q30 -122 0 -122T-40 -160Z', '#fff3a8'), 0, 372, { size: 0.95 })
const breezy = linesAt(['#6fc0ff', '#bfe6ff', '#f3fbff'], [120, sock('#ffd23e')], [170, sock('#ffd23e')], [890, shirt('#5fd9ac')]) +
  flowers(18, { y: 500, w: 1024, h: 100 })
const noonSky = sky(1024, 420, ['#2fa4f5', '#8fdcff', '#f4ffe0']) + cloud(800, 120, 0.7)
const atNoon = land(300, ['#e3f58a', '#a5dc62']) + flowers(20, { y: 500, w: 1024, h: 100 }) + posy(60, 610, 3) + posy(970, 612, 2.6, 2)
const hot = sky(1024, 420, ['#5cc4fa', '#c4f0f5', '#fdffd9']) + place(disc(0, 0, 130, glow('#fff6c4')) + sunRays(50) + sunBall(50), 330, 90) +
  land(300, ['#eef58f', '#b5e06a']) + flowers(14, { y: 520, w: 1024, h: 80 }) + posy(60, 610, 3, 1)
const appleTree = place(solid('M-60 8Q-26 -30 -30 -330H30Q26 -30 60 8Q0 20 -60 8Z', '#b07a55',
  stroke('M-12 -60v-70M10 -110v-60M-2 -200v-50', '#8f5f42', 6)) +
  foliage([[-50, -310, 110], [80, -310, 110], [-190, -230, 74], [-150, -330, 86], [-40, -400, 96], [90, -400, 100], [200, -330, 96],
    [230, -230, 80], [130, -210, 84], [-80, -210, 88], [20, -260, 110]], '#5cb86e') +
  rows([[-170, -240], [-60, -330], [70, -230], [170, -300], [-20, -220], [40, -380]], (x, y) => bead(x, y, 16, '#ff6f6f')), 710, 430)
/** Flat, too, and always hungry. */
const shadeOfTheTree = alive(oval(0, 0, 300, 52, '#7fb45e'), { face: { at: [-170, -10], size: 1.5, blush: false }, foot: [0, 0] })
const flatFace = does => together({ length: 3, eyes: { look: blink(1.4) }, mouth: { look: ['smile'] } }, does, { face: { tall: [0.62] } })
const gulps = flatFace({ length: 1.6, eyes: { look: ['happy'] }, mouth: { look: ['gape', 'eat', 'smile', 'eat', 'yum', 'yum'] },
  all: { size: [1, 1.08, 0.97, 1.02, 1] } })
const duskSky = inLight(sky(1024, 420, ['#8f86e8', '#ff9fb0', '#ffd08a']) + cloud(520, 100, 1, '#ffd6dc') + cloud(250, 160, 0.7, '#ffd6dc'),
  '#ff8a5c', 0.12)
const atDusk = inLight(land(300, spring) + post(30) + hung(104,
  [[634, sock('#ffd23e')], [584, sock('#ffd23e')], [464, shirt('#ff8fa8')], [364, trousers('#62b8fa')]]) +
  flowers(16, { y: 520, w: 1024, h: 80 }), '#ff8a5c', 0.2)

const dark = ['#23245e', '#3b3c8c', '#6d62b8']
const nightYard = sky(1024, 470, dark) + stars(1024, 330, 46, 5) + byMoonlight(land(390, spring) + post(30) + post(994) + tree(150, 420, 2), 0.86)
const ofStars = shape('M318 96Q330 300 560 286Q700 270 736 150Q620 230 520 216Q400 200 318 96Z', '#a9a4f0', { see: 0.16 })
const spark = { off: solid(starOutline(0, 0, 40), '#5a58a8'), lit: disc(0, 0, 74, glow('#fff3a8')) + solid(starOutline(0, 0, 38), '#ffe066') }
const starry = [[318, 96], [352, 196], [440, 268], [560, 286], [674, 238]]
const twinkling = at => ({ at, is: changing(spark), flies: true, does: 'still', tap: ends(turnsInto('lit')), sound: 'twinkle' })

const bright = place(sheet(560, 376, '#fff0c0', disc(-60, 200, 330, glow('#ffffff'))), 610, 120)
const nibbler = alive(silhouette(posed(smallEared(friend('wobin')), 'eat', 0.3), '#a08a9c'), { foot: [0, 0] })
const lamp = changing(Object.fromEntries([['off', '#8a86c4'], ['lit', '#ffd76a']].map(([look, colour]) =>
  [look, disc(0, -70, look === 'lit' ? 150 : 90, glow(look === 'lit' ? '#ffe9a0' : '#b9b4f5'), { see: 0.6 }) +
    rod('M-34 -112Q0 -176 34 -112', '#7683e8', 7) + solid(slab(-38, -116, 38, -14, 18), colour) + solid(slab(-46, -126, 46, -106, 8), '#7683e8') +
    solid(slab(-50, -20, 50, 0, 8), '#7683e8') + (look === 'lit' ? flame(0, -26, 66, '#ff9a3c') : '')])))
const morsel = solid('M-14 6V-18Q-12 -36 2 -36Q14 -34 14 -18V6L8 -2L0 6L-7 -2Z', crust)
const night = alive({ dusk: box(0, 0, 1024, 614, 0, '#23245e', { see: 0.55 }), cloth: [place(sheet(560, 376, '#5d5a9e'), 610, 120), 610, 120] },
  { foot: [0, 0] })
const fading = (...see) => ({ length: 0.8, dusk: { see }, cloth: { see } }), flutters = { length: 0.9, cloth: { turn: [0, 1.5, -1.5, 0] } }

export default story({
  shelf: ['mirel', 2, 1],
  version: 4,
  title: ['그림자야,\n한 입 먹어!', 'A Bite for\nMy Shadow'],
  colour: '#ffc21f',
  cover: { page: 2, at: [540, 325], width: 560 },
  music: songs.stroll,
  cast: { me, nemt, sun, wobin: friend('wobin') },
  roles: { me: ['나', 'Me'], nemt: ['넴트', 'Nemt'] },
  pages: [
    {
      text: ['{name}의 발밑에 납작한 친구가 살아요.\n콕 눌러 보세요. 둘이 같이 폴짝!', 'Look! {name} has a very flat friend.\nTap, and both of them hop!'],
      scene: daybreak + pail(80, 640, 1.5),
      who: {
        me: { at: [590, 400], size: 1.1, is: above('#8fa06e'), flies: true, does: casting('stand', lying(-58, [-1.4])),
          tap: casting('hop', lying(-58, [-1.4])), says: ['너도 폴짝!', 'You hop, too!'] },
      },
    },
    {
      text: ['"배고프지? 한 입 먹어!"\n납작한 친구에게 크루아상을 주세요.', '"Are you hungry? Have a bite!"\nGive the flat friend a croissant.'],
      scene: linesAt(skies.morning, [640, sheet(500, 350)], [220, shirt('#ff8fa8')], [322, sock('#62b8fa')], [952, trousers('#b99cf0'), 0.8]) +
        flowers(18, { y: 500, w: 1024, h: 100 }),
      who: {
        basket: { at: [130, 486], is: basket },
        me: { at: [370, 480], is: above('#cfc4e6'), flies: true, does: casting('stand', onSheet(310, -1.16)),
          tap: casting('hop', onSheet(310, -1.16)), says: ['너 먼저 먹어!', 'You first!'] },
        croissant: { at: [130, 400], is: place(croissant(), 0, 0, { size: 1.3 }), sways: 'quivers',
          drag: { to: [520, 130, 330, 370], then: { me: becomes(casting('surprise', onSheet(310, -1.16), 'whole'),
            casting('point', onSheet(310, -1.16), 'whole')) } } },
      },
      order: ['croissant'],
    },
    {
      text: ['으악! 이불에 뿔 난 괴물이 있어요!\n이불을 휙 걷어 보세요.', 'Eek! There is a monster on the sheet!\nPull the sheet away. Whoosh!'],
      scene: breezy,
      who: {
        me: { at: [178, 484], is: holding(hero('fox'), inHand(croissant())), does: 'point', tap: 'surprise',
          says: ['배고픈 괴물인가?', 'Is it a hungry monster?'] },
        nemt: { at: [600, 474], is: pegged, does: 'stand', says: ['삐리삐리, 나야!', 'Beep beep! It\'s only me!'] },
        sheet: { at: [600, 122], is: sheet(520, 360, linen, monster), sways: 'floats',
          drag: { to: [0, 0, 1024, 614], sound: 'whoosh', then: { nemt: becomes('cheer', 'wave') } } },
      },
      order: ['me', 'sheet'],
    },
    {
      text: ['해를 하늘 꼭대기로 쭉 올려 보세요.\n어? 납작한 친구가 아기가 됐어요!', 'Push the sun right up to the top.\nOh! The flat friend is a baby now!'],
      scene: noonSky,
      who: {
        sun: { at: [262, 226], flies: true, does: 'stand',
          drag: { to: [100, 0, 824, 110], vanishes: false, sound: 'whee',
            then: { me: becomes(casting('surprise', lying(98, [[0, 1.9], [0.7, 0.5]], [[0, 1], [0.7, 0.5]]), 'whole'),
              casting('stand', lying(98, [0.5], [0.5]), 'whole')) } } },
        yard: { at: [0, 0], is: atNoon },
        me: { at: [512, 450], is: above('#8db55a'), flies: true, does: casting('stand', lying(98, [1.9]), 'whole'),
          tap: casting('hop', lying(98, [1.9]), 'whole'), says: ['쪼끔만 먹을래?', 'Just a teeny bite?'] },
      },
      order: ['sun'],
    },
    {
      text: ['아이, 더워! {name}를 눌러 나무 밑으로 보내요.\n꿀꺽! 나무 그림자가 친구를 삼켰어요!',
        'So hot! Tap {name} to run to the tree.\nGulp! Its shadow has eaten the flat friend!'],
      scene: hot,
      who: {
        gulp: { at: [690, 452], is: shadeOfTheTree, flies: true, does: flatFace({}), tap: gulps, voice: 'hulm', says: ['꿀꺽!', 'Gulp!'] },
        tree: { at: [0, 0], is: appleTree },
        me: { at: [210, 460], is: above('#9cc05c'), flies: true, does: casting('stand', lying(98, [0.7]), 'whole'), sound: 'steps',
          runs: { to: [850, 466], seconds: 2, moving: casting(toTheRight('walk'), lying(98, [0.7]), 'whole'),
            then: becomes(casting('surprise', nowhere, 'whole'), casting('sad', nowhere, 'whole')), meets: { gulp: holds(gulps) } } },
      },
      order: ['me'],
    },
    {
      text: ['이제 해를 아래로 살살 내려 보세요.\n친구가 길쭉길쭉! 넴트 발을 간질간질!',
        'Now pull the sun down, nice and slow.\nThe flat friend grows long, and tickles Nemt!'],
      scene: duskSky,
      who: {
        sun: { at: [794, 100], flies: true, does: 'stand',
          drag: { to: [0, 200, 1024, 414], sound: 'slide',
            then: { me: becomes(casting('cheer', lying(-97, [[0, 0.6], [1.4, 2.45]]), 'whole'), casting('dance', lying(-97, [2.45]), 'whole')),
              sunset: becomes(popsUp('stand'), 'stand'), nemt: becomes('surprise', 'dance') } } },
        sunset: { at: [736, 246], is: sun, flies: true, does: unseen, sound: softly('twinkle') },   // from there the shadow reaches Nemt
        yard: { at: [0, 0], is: atDusk },
        me: { at: [624, 456], size: 0.9, is: above('#a08a5e'), flies: true, does: casting('stand', lying(-97, [0.6]), 'whole'),
          tap: casting('hop', lying(-97, [0.6]), 'whole'), sound: softly('twinkle') },
        nemt: { at: [114, 476], size: 0.9, does: 'stand', tap: 'dance', says: ['삐리히히, 간지러워!', 'Beep hee hee! That tickles!'] },
      },
      order: ['sun'],
    },
    {
      text: ['밤은 아주아주 큰 그림자래요.\n우리 모두 그 속에 있어요. 별을 켜 보세요!', 'Night is one great big shadow,\nand we are all inside it. Light the stars!'],
      scene: nightYard + ofStars, music: songs.letters,
      who: {
        ...Object.fromEntries(starry.map((at, i) => [`star${i}`, twinkling(at)])),
        star5: { ...twinkling([736, 150]), after: 9, voice: 'child', says: ['어? 크루아상 별자리다!', 'Look! A croissant made of stars!'] },
        me: { at: [200, 484], does: 'stand', tap: 'cheer', says: ['반짝반짝!', 'Twinkle, twinkle!'] },
        nemt: { at: [840, 484], does: 'stand', tap: 'wave', says: ['삐리, 안 무서워.', 'Beep. It\'s not scary.'] },
      },
      order: ['star0', 'star1', 'star2', 'star3', 'star4', 'star5', 'me', 'nemt'],
    },
    {
      text: ['등불을 켜 보세요. 친구가 돌아왔어요!\n어? 크루아상을 누가 한 입 먹었지?', 'Light the lamp. The flat friend is back!\nBut who has had a bite of the croissant?'],
      scene: nightYard + hung(104, []) + bright, music: songs.letters,
      who: {
        lamp: { at: [90, 490], is: lamp, flies: true, does: 'still', voice: 'child', says: ['드디어 먹었다!', 'It had a bite at last!'], data: { z: 20 },
          drag: { sound: 'click', then: { lamp: becomes(turnsInto('lit'), staysAs('lit')), night: becomes(fading(1, 0), fading(0)),
            me: becomes(casting('surprise', onSheet(230, -1.25), 'bitten'), casting('point', onSheet(230, -1.25), 'bitten')) } } },
        nibbler: { at: [790, 484], is: nibbler, flies: true, does: 'eat', sound: 'munch',
          runs: { to: [850, 484], seconds: 0.5, moving: 'eat', then: ends(unseen), meets: { wobin: holds(popsUp(andStays('eat'))) } } },
        wobin: { at: [920, 486], is: holding(friend('wobin'), morsel), does: unseen, says: ['그림자가 나 줬어!', 'Your shadow gave it to me!'] },
        night: { at: [0, 0], is: night, flies: true, does: fading(1), tap: flutters, sound: softly('whoosh') },
        me: { at: [240, 484], is: above('#a08a9c'), flies: true, does: casting('stand', nowhere, 'whole'),
          tap: casting('hop', nowhere, 'whole'), sound: softly('twinkle') },
      },
      order: ['lamp', 'nibbler'],
    },
  ],
})
