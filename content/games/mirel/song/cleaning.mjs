// The cleaning song: dust monsters whirl through the living room, and in the playroom a friend has vanished under the dust.
import {
  again, around, aside, bead, blink, block, books, box, bubble, clock, disc, ears, effect, egg, filesOf, frame, friend, glow, gold,
  holding, icon, inTurn, lamp, lighter, looking, move, oval, picture, pivoted, place, plant, plump, posed, rod, rounded, rows, rug, shade,
  sheet, shelf, skeleton, slab, sofa, solid, squash, standing, star, steel, stroke, sway, thing, together, tool, underWords, voice, walls,
  white, window,
} from '../../../kit.mjs'
import { droplet, glints, lather, washSounds } from '../../../kit/things/washing.mjs'
import {
  cloudOfDust, cobweb, dirt, dustBunny, fluff, gleaming, heap, heapMoves, heapNames, monsterMoves, monsters, starsGoRound,
} from './cleaning.dust.mjs'
import { boards, concert, faceOn, games, hooray, kidAs, notes, singing, sized } from './songs.pack.mjs'

const score = lang => ({
  key: 'C', mood: 'march', drums: { kick: 'x . . . x . . .', brush: 'x . x x x . x x' },
  melody: `5 - 1 - 5 4 3 2 | 3 - - . 6 - 2 - | 6 5 4 3 2 - - .
         | 5 - 1 - 5 4 3 2 | 3 - - . 6 - 4 - | 5 4 3 2 1 - - .`,
  chords: '1 | 1 2 | 2 5 | 1 | 1 4 | 5 1',
  words: lang([
    '창문 활짝 열고서 | 먼지 털자 탈탈탈 | 빗자루로 쓱싹싹 | 먼지들아 잘 가라',
    '장난감은 제자리 | 청소기는 윙윙윙 | 걸레질도 뽀드득 | 우리 집이 빛나요',
  ], [
    'Open up the window wide | Dusty bunnies, you can\'t hide | Swish, swish, swish, here comes my broom | Sweeping all around the room',
    'Put the toys back, one by one | Mop the floor, and we are done | See it sparkle, see it shine | What a happy home is mine',
  ]),
})

// ---- tools: each about the point where it works --------------------------------------------------------------------------
const duster = colour => rod('M0 14V-50', '#e8b57e', 8) + rows([-44, 44, -22, 22, 0], turn =>
  place(plump(egg(0, -30, 11, 30), lighter(colour, Math.abs(turn) / 130), 2), 0, -44, { turn }))
const broom = rod('M0 -210V-60', '#e8b57e', 13) + solid('M-20 -72H20Q44 -30 50 0H-50Q-44 -30 -20 -72Z', '#ffd166',
  rows([-26, -9, 9, 26], x => stroke(`M${x / 2} -48L${x} 0`, '#e8a63a', 3))) + block(-25, -74, 50, 17, 7, '#ff6b6b')
const pail = solid('M-44 -70H44L36 -8Q35 0 26 0H-26Q-35 0 -36 -8Z', '#5cb8f0', star(0, -32, 15, white)) + lather(-14, -78, 0.7) +
  lather(20, -76, 0.55, 1) + rod('M-46 -68H46', '#8fd0ff', 9)
const cleaner = rod('M96 96Q150 60 128 24T40 30', '#8f84c8', 15) + rod('M10 8L48 36', steel, 20) +
  place(solid('M-46 -12Q0 -22 46 -12L16 26H-16Z', '#ff6b6b') + oval(0, -13, 44, 8, '#5d5680'), 0, 0, { turn: -52 }) +
  solid(egg(90, 112, 58, 40), '#ff6b6b', stroke('M52 100h22M50 112h22', white, 4)) + bead(104, 136, 21, '#fff6e3') +
    disc(104, 136, 8, '#5d5680')
const mop = rod('M6 -20L96 -150', '#5fcdb4', 15) + rows([-54, 54, -36, 36, -18, 18, 0], (x, i) =>
  rod(`M${x / 4} -22Q${x} -16 ${x * 1.1} ${34 - Math.abs(x) / 5}`, i % 3 ? '#ffffff' : '#a8dcff', 16)) +
    block(-26, -38, 56, 26, 12, '#ffc93e')
const atTip = (drawing, y, motion) => skeleton(thing({ it: drawing }), [move(0.4, { body: motion })], { aside: 50, middle: -y })
const whirl = around(6, i => fluff(0, -62 - i % 2 * 20, 13, 11, '#a79cc0', 7) + stroke('M14 -84Q26 -60 12 -40', white, 4, 0.8))
const suds = lather(-46, 26, 0.6) + lather(44, 28, 0.55, 1) + bubble(-60, -30, 15) + bubble(50, -40, 11) + droplet(0, 56, 0.8)

// ---- the rooms -----------------------------------------------------------------------------------------------------------
const livingRoom = walls(1024, 614, 400, '#ffe6b8') + window(512, 170, { w: 220, h: 170, curtain: '#7fd0c0' }) + clock(742, 120) +
  frame(250, 150, { shows: icon('sunflower', 0, 0, 50) }) + shelf(880, 230, { on: books(-36, 0) + plant(52, 0, { size: 0.6 }) }) +
  sofa(160, 440, { size: 0.95 }) + rug(512, 500, { w: 560, colour: '#a8dcff' }) + place(broom, 964, 450, { turn: 8 }) +
    place(pail, 860, 456)

const door = block(392, 96, 236, 346, 22, '#fffaf4') + solid(slab(410, 114, 610, 440, 14, 0), '#7fc4f0') +
  block(436, 296, 148, 112, 14, '#a8dcff') + bead(584, 276, 15, gold) + solid(egg(510, 190, 48), '#fffaf4') +
    icon('teddy-bear', 510, 190, 66)
const hall = walls(1024, 614, 430, '#ffd9e2', { paper: 'stripes' }) + door + lamp(200, 0, { cord: 110 }) +
  frame(820, 180, { size: 1.3, shows: icon('house-with-garden', 0, 0, 52) }) + rug(510, 520, { w: 620, colour: '#ffe08a' }) +
  place(broom, 120, 450, { turn: -6 }) + place(pail, 880, 470)
const guard = dustBunny('#b9aedc')
const guarding = by => move(1.6, looking(blink(1), 'yum'),
  { hips: { turn: sway(by) }, body: squash(again(2, 1, 0.95)), ...ears(sway(9)) })
const fleeing = side => move(1.8, looking('wide', 'gape'), { ...ears(again(4, 0, 24)),
  all: { lift: [0, 60, 0, 30, 0, 30, 0, 30, 0], shift: [[0, 0], [0.5, 0, 'quickening'], [1.8, side * 420]] } })

const chest = (x, colour) => oval(x, 502, 96, 10, '#4b3a63', { see: 0.14 }) +
  solid(slab(x - 84, 312, x + 84, 384, 36, 4), '#e8b57e') + box(x - 70, 326, 140, 48, 22, '#f5d2a6') + bead(x, 314, 9, gold) +
  solid(rounded(8, [x - 78, 376], [x + 78, 376], [x + 92, 408], [x - 92, 408]), colour) + box(x - 72, 383, 144, 20, 8, shade(colour, 1.2)) +
  solid(slab(x - 86, 404, x + 86, 500, 12, 18), colour, star(x, 456, 24, white)) + block(x - 92, 396, 184, 22, 10, lighter(colour, 0.4))
// Toys that are pulled off the heap hop away, so nothing waits for them there until the room is clean.
const playroom = (inChests = '') => walls(1024, 614, 400, '#cdeedd') + window(130, 160, { w: 130, h: 130, size: 0.9 }) +
  shelf(890, 200, { on: books(-40, 0) + icon('sailboat', 46, -34, 68) }) +
  (inChests && chest(112, '#ff9f8a') + chest(912, '#7fb8f5') + inChests)
const toys = ['teddy-bear', 'soccer-ball', 'socks', 'automobile', 'drum', 'rocket', 'basketball', 'locomotive']
const tidied = rows([[74, 366], [146, 370], [874, 370], [948, 366]], (x, y, i) => icon(toys[[0, 1, 4, 5][i]], x, y, 76))
const mat = rug(0, 0, { w: 600, colour: '#ffe08a' })
const bunting = stroke('M230 0Q512 70 794 0', '#fffaf4', 3) + rows([[290, 13], [360, 25], [664, 25], [734, 13]], (x, y, i) =>
  place(plump('M-18 0H18L0 38Z', ['#ff9fb5', '#ffd166', '#8fcbff', '#c9b4ff'][i], 2), x, y, { turn: (512 - x) / 20 }))

// Four pictures in a row tell the chores, and which one is due.
const chores = [icon('teddy-bear', 0, 0, 54), place(cleaner, -22, -24, { size: 0.36 }), place(mop, -8, 16, { size: 0.32 }),
  place(tool('towel', '#ffd166'), 0, 0, { size: 0.4 })]
const choreRow = due => pivoted(box(-178, -36, 356, 76, 38, '#e6c9a0') + box(-178, -39, 356, 76, 38, '#fffaf0') +
  rows(chores, (drawing, i) =>
    place((i === due ? disc(0, 0, 38, '#fff3b0', { line: gold, width: 5 }) : '') + drawing, i * 88 - 132, 0,
      { size: i === due ? 1.15 : 0.85, see: i > due ? 0.45 : 1 }) + (i < due ? star(i * 88 - 108, 18, 12, gold) : '')))

const found = ['sisel', 'nemt', 'gavi']
const [mirel, kid] = [holding(friend('mirel'), duster('#b79cf5')), holding(kidAs('fox'), duster('#ff8fb5'), { hand: 'L' })]
const swat = move(0.7, looking('open', 'open'), { armR: { turn: again(2, 0, -50) }, armL: { turn: again(2, 0, 50) },
  legL: { turn: [0, 30, 0] },
  legR: { turn: [0, -30, 0] } })

const cast = {
  'json/intro_in_a': { figure: monsters[0], at: [594, 75], stands: [660, 220, 0.6], flies: true,
    sings: together(singing, { all: { lift: [0, 16, 0] } }) },
  'json/intro_in_b': { figure: holding(friend('sisel'), duster('#8fcbff')), at: [849, 278], stands: [862, 474, 0.85] },
  'json/intro_in_e': { figure: friend('mirel'), at: [363, 316] }, 'json/intro_in_f': { figure: friend('dabu'), at: [673, 310] },
  'json/intro_in_g': { figure: kidAs('fox'), at: [515, 367] },
  'json/intro_in_c': { figure: holding(friend('gavi'), duster('#ff8fb5')), at: [178, 276], stands: [160, 474, 0.85] },
}
const shine = glints([90, 90, 24], [330, 80, 16], [660, 230, 18], [950, 100, 22], [780, 330, 16])

export default {
  game: [8, 8],
  tile: box(0, 0, 118, 118, 0, '#ffe6b8') + place(broom, 34, 108, { size: 0.48, turn: 10 }) +
  place(posed(monsters[0]), 78, 108, { size: 0.5 }) +
    place(notes('#35b07a'), 96, 22, { size: 0.42 }),
  files: lang => ({
    ...concert(lang, {
      number: 19, title: lang('쓱싹쓱싹 청소', 'Swish, Swish, Sweep'), colour: '#f08a2e', score: score(lang), cast,
      emblem: place(broom, -20, 90, { turn: 8, size: 1 }) + place(posed(monsters[0]), -140, 84, { size: 1.1 }) +
        place(posed(monsters[2]), 124, 84),
      backdrop: ['source/intro/intro_bg.jpg', walls(1024, 614, 440, '#cdeedd') + window(512, 220, { w: 230, h: 170 }) +
        place(broom, 250, 440, { turn: -8 }) + place(pail, 780, 440) + shine + boards()],
    }),
    ...games(19, score(lang), {
      says: lang('먼지 괴물이 날아다녀요! 콕콕, 두 번씩 눌러서 쫓아내요!', 'Here come the dust monsters! Tap each one twice to shoo it away!'),
      ending: lang('먼지 괴물아, 안녕! 거실이 깨끗해졌어요.', 'Bye-bye, dust! The room is clean again.'), face: faceOn(430, 480, 1.3),
    }, {
      says: lang('무슨 소리일까요? 문을 똑똑 두드려 봐요!', 'What is that noise? Knock on the door!'),
      ending: lang('청소 끝! 깨끗한 방에서 다 같이 놀아요.', 'All clean! Now there is room for everyone to play.'), face: faceOn(512, 480, 1.3),
    }),
    'source/1ed.jpg': picture(1024, 614, livingRoom, shine, standing(kidAs('fox'), 430, 480, 1.3, hooray),
      standing(mirel, 640, 480, 1.2, 'wave')),
    'source/2ed.jpg': picture(1024, 614, playroom(tidied), bunting, place(mat, 510, 471), shine,
      rows([[250, 450], [664, 456], [790, 440]], (x, y, i) => standing(friend(found[i]), x, y, 1, 'cheer', 0)),
      standing(friend('mirel'), 366, 464, 1, 'wave'), standing(kidAs('fox'), 512, 480, 1.3, hooray)),

    'source/1/cleaning_1_back.jpg': picture(1024, 614, livingRoom),
    ...filesOf(dirt, (layer, i) => ({ [`source/1/cleaning_1_a_${i + 1}.png`]: picture(1024, 614, layer) })),
    'json/cleaning_1_b.json': sized(kid, ['stand', swat, 'cheer'], 1.1, 176),
    'json/cleaning_1_c.json': sized(mirel, ['stand', swat, 'cheer'], 1.05, 171),
    ...filesOf(monsters, (monster, i) => ({ [`json/cleaning_1_${'deg'[i]}.json`]: skeleton(monster, monsterMoves, { middle: 62 }) })),

    'source/2_1/cleaning_2-1_back.jpg': picture(1024, 614, hall),
    'source/2_1/cleaning_2-1_c.png': picture(1024, 614, plant(40, 640, { size: 2 }), cobweb(0, 0, 0, 0.8)),
    'json/cleaning_2-1_a.json': skeleton(thing({ puff: rows([[-84, 14, 60], [84, 14, 60], [0, 6, 76]], (x, y, r) =>
      fluff(x, y, r, r / 2, '#cfc4ea', 13)) }),
      [move(2, { body: { size: [0.85, 1.1, 0.85] } })]),
    'json/cleaning_2-1_b.json': skeleton(guard, [guarding(5), fleeing(-1), guarding(-5), fleeing(1)], { size: 1.4, middle: 100 }),
    'json/cleaning_2-1_d.json': skeleton(thing({ ring: disc(0, -20, 64, glow('#fff6c4')),
      hand: icon('backhand-index-pointing-up', 16, 26, 100, { turn: -16 }) }),
      [move(1.2, { body: { size: [1, 0.88, 1, 0.88, 1, 1, 1] } })]),

    'source/2_2/cleaning_2-2_back1.jpg': picture(1024, 614, playroom(), cobweb(0, 0, 0), cobweb(1024, 0, 90)),
    'source/2_2/cleaning_2-2_back2.jpg': picture(1024, 614, playroom(tidied), shine),
    'source/2_2/cleaning_2-2_p.png': picture(1024, 614, bunting), 'source/2_2/cleaning_2-2_o.png': picture(1024, 614, cloudOfDust),
    'source/2_2/cleaning_2-2_j.png': pivoted(place(tool('towel', '#ffd166'), 0, 0, { turn: -12 })),
    'source/2_2/songGame_19_2_source.plist': sheet({
      'cleaning_2-2_a_1.png': pivoted(mat),
      ...filesOf(chores, (_, i) => ({ [`cleaning_2-2_q_${i + 1}.png`]: choreRow(i) })),
      ...filesOf(toys, (name, i) => ({ [`cleaning_2-2_f_${i + 1}.png`]: picture(220, 220, icon(name, 110, 110, 196)) })),
    }),
    'json/cleaning_2-2_c.json': skeleton(heap, heapMoves, { names: heapNames }),
    'json/cleaning_2-2_g.json': skeleton(thing({ hand: { open: icon('raised-back-of-hand', 0, 10, 96, { turn: 36 }),
      shut: icon('raised-fist', 0, 10, 84, { turn: 36 }) } }),
      [move(0.2, { hand: { look: ['open'] } }), move(0.2, { hand: { look: [[0, 'open'], [0.08, 'shut']] } })]),
    'json/cleaning_2-2_h1.json': atTip(cleaner, 50, { turn: sway(-1.5) }),
    'json/cleaning_2-2_h2.json': atTip(whirl, 50, { size: [1.2, 0.5], turn: [0, 60], even: true }),
    'json/cleaning_2-2_i1.json': atTip(mop, 20, { turn: sway(-4) }),
    'json/cleaning_2-2_i2.json': atTip(suds, 20, { size: [0.9, 1.15, 0.9] }),
    ...filesOf(found, (name, i) => ({
      [`json/cleaning_2-2_${'lmn'[i]}.json`]: sized(gleaming(friend(name)), [together(inTurn('wave', 'cheer'), starsGoRound)], 1.55, 204),
    })),

    'sound/s19_g2_narr2.mp3': voice(lang('커다란 먼지 뭉치예요! 붙어 있는 장난감을 하나씩 떼어 줘요!', 'What a big heap of dust! Pull the toys off, one by one!')),
    'sound/s19_g2_narr3.mp3': voice(lang('먼지를 꾹 눌러서 청소기로 빨아들여요!', 'Now hold the vacuum cleaner on each ball of fluff!')),
    'sound/s19_g2_narr4.mp3': voice(lang('쓱싹쓱싹 문질러서 깨끗이 닦아요!', 'Rub, rub, rub! Wipe it all clean!')),
    'sound/s19_g2_2_monster.mp3': aside(lang('으악!', 'Eek!'), 'mouse'),
    'sound/s19_g2_2_sigh.mp3': effect('sigh', { loud: -27 }),
    'sound/door.mp3': effect('knock'), 'sound/snd_jump_down.mp3': effect('whee', underWords),
    'sound/cleaner.mp3': effect('vacuum', { loop: true, loud: -27 }),
    'sound/s19_g2_mop.mp3': washSounds()['snd_bubble.mp3'], 'sound/snd_towel.mp3': washSounds()['snd_towel.mp3'],
    'sound/snd_dust.mp3': effect(({ scene, glide, gust }) =>
      scene([0, glide(300, 460, 0.25)], [0.35, glide(380, 620, 0.3)], [0.75, gust(2200, 300, 1.1, { peak: 0.04 }), 1.5])),
  }),
}
