// It is baking day, and nobody likes the apron they have. In Mirel's sewing shop each friend swaps it for a favourite.
import {
  bead, block, both, box, bunting, cutOut, disc, door, effect, filesOf, friend, icon, lighter, oval, picture, pivoted, place, plant,
  posed, puffs, rod, rounded, rows, rug, several, shade, shadow, sheet, shelf, slab, solid, songs, standing, stroke, voice, walls,
} from '../../../kit.mjs'
import { episode, H, screen, W } from './episode.parts.mjs'

const [cream, wood, mint, pink] = ['#fff6e3', '#e0aa72', '#8fd9c4', '#ffb3c7']

// ---- twenty aprons, each around its middle: no two have the same picture, nor the same colour and cut
const colours = ['#f2504f', '#4f9bf2', '#ffcb3d', '#52c462', '#a07af0', '#ff8a3c', '#ff86b8', '#2fc4c4', '#4d5cb0', '#b5d94a']
const emblems = ['blossom', 'tropical-fish', 'strawberry', 'lady-beetle', 'star', 'four-leaf-clover', 'cherries', 'sun', 'crescent-moon',
  'grapes',
  'sailboat', 'red-apple', 'butterfly', 'carrot', 'banana', 'spouting-whale', 'rainbow', 'red-heart', 'rocket', 'mushroom']
const cuts = [
  colour => several(7, i => bead(39 * Math.cos(i * Math.PI / 6), 14 + 36 * Math.sin(i * Math.PI / 6) + 1, 6.5, '#ffffff')) +
    solid('M-24 -42H24Q26 -16 42 -10Q46 50 0 50T-42 -10Q-26 -16 -24 -42Z', colour,
      rows([[-32, 2], [32, 2], [-12, -32], [12, -32], [-24, 36], [24, 36]], (x, y) => disc(x, y, 3.5, '#ffffff'))),
  colour => solid(rounded(7, [-25, -42], [25, -42], [28, -16], [42, -10], [44, 56], [-44, 56], [-42, -10], [-28, -16]), colour,
    stroke('M-46 41H46M-46 49H46', '#ffffff', 4)),
]
const sewn = (colour, cut) => both(s => stroke(`M${s * 19} -40L${s * 25} -53`, shade(colour), 7)) + cut(colour)
const aprons = emblems.map((emblem, i) => sewn(colours[i % 10], cuts[i < 10 ? 0 : 1]) + disc(0, 7, 26, cream) + icon(emblem, 0, 7, 42))
/** What they wear in the film is none of the twenty: chance deals who has which of those, and who wishes for it. */
const plain = sewn('#b4c6ee', cuts[1]) + solid(slab(-18, 4, 18, 30, 3, 8), '#9fb4e4')

// ---- the bakers, whose aprons lie 66 above their feet
const size = 1.35, tall = 396
const toque = solid(puffs([[-26, -250, 20], [0, -260, 23], [26, -250, 20]]), '#ffffff') + block(-30, -240, 60, 24, 6, '#ffffff')
const bakers = Object.fromEntries(Object.entries({ d: 'sisel', e: 'fennic', f: 'dabu', g: 'gavi', h: 'kukku' })
  .map(([letter, name]) => [letter, friend(name, { isBare: true, wears: { head: place(toque, 0, name === 'gavi' ? 14 : 6) } })]))
const moods = [['stand', 0.1], ['wave', 0.3], ['sad', 0.3]]
const inApron = (letter, x, y, scale, move) =>
  standing(bakers[letter], x, y, scale, move) + place(plain, x, y - 66 * scale, { size: scale / size })
const mirel = friend('mirel', { wears: { body: stroke('M-26 -108Q-34 -84 -30 -62M26 -108Q34 -90 32 -74', '#ffd94a', 9) } })

// ---- the shop
const spool = (x, colour) => solid(slab(x - 15, -42, x + 15, -4, 4), colour,
  several(4, i => stroke(`M${x - 15} ${-34 + i * 8}h30`, lighter(colour, 0.4), 2))) +
  rows([-48, -8], y => block(x - 20, y, 40, 9, 4, wood, 2))
const bolt = (x, y, colour) => solid(slab(x - 50, y - 26, x + 50, y, 12), colour, several(5, i => disc(x - 36 + i * 18, y - 13, 3, '#ffffff')))
const machine = block(-58, -14, 116, 14, 6, '#8fb8f5') + stroke('M-34 -40V-16', '#8f84b8', 3) + bead(56, -54, 13, '#ffd166') +
  solid(rounded(10, [-48, -78], [52, -78], [52, -12], [20, -12], [20, -48], [-22, -48], [-22, -34], [-48, -34]), '#8fb8f5', disc(35, -44, 7, cream)) +
  place(spool(0, pink), 14, -77, { size: 0.42 })
const shop = walls(W, H, 456, '#ffcfb8') + bunting([420, 8], [1034, 20], 36, 1.2) + rug(790, 556, { w: 380, colour: '#c9ecdf' }) +
  place(door(170, 290, mint) + disc(0, -196, 50, '#ffffff') + disc(0, -196, 42, '#cfefff') + stroke('M0 -238v84M-42 -196h84', '#ffffff', 5),
    970, 456) +
  shelf(110, 190, { w: 180, on: rows([[-56, '#ff9fa8'], [-6, '#ffd98a'], [44, '#a8d8fa']], spool) }) +
  shelf(110, 310, { w: 180, on: bolt(-24, 0, '#c9b8f7') + bolt(-16, -26, mint) + bolt(-26, -52, pink) + icon('yarn', 58, -22, 48) }) +
  shadow(612, 472, 76) + both(s => block(605 + s * 54, 400, 14, 72, 5, wood)) + block(536, 390, 152, 18, 7, wood) + place(machine, 610, 391) +
  shelf(780, 136, { w: 150, on: icon('scissors', -34, -24, 50) + spool(30, '#c9b8f7') }) + plant(52, 520)
// Each apron is worn by a little dress form that stands on the table.
const forms = [173.5, 266.5, 359.5, 452.5]
const table = shadow(313, 592, 190) + both(s => block(303 + s * 160, 520, 20, 72, 7, wood)) +
  several(10, i => bead(142 + i * 38, 548, 19, '#ffffff')) +
  solid(slab(121, 480, 505, 548, 4), pink, several(10, i => disc(142 + i * 38, 510 + i % 2 * 18, 5, '#ffffff'))) +
  solid(rounded(10, [131, 432], [495, 432], [507, 492], [119, 492]), wood, box(119, 482, 388, 12, 0, shade(wood, 0.5))) +
  rows(forms, x => oval(x, 467, 45, 11, shade(wood, 0.9)) + bead(x, 348, 8, wood) + solid(slab(x - 35, 351, x + 35, 470, 18, 8), '#f7e6cf'))
// Mirel stands on a stool, or nothing but her head would show over the aprons.
const stool = both(s => rod(`M${313 + s * 40} 400L${313 + s * 48} 480`, shade(wood), 12)) + block(253, 384, 120, 20, 9, wood)
const keeper = (move, moment) => stool + place(posed(mirel, move, moment), 313, 386, { size: 1.05 })
const counter = move => keeper(move, 0.3) + table + rows(forms, (x, i) => place(aprons[[0, 11, 2, 14][i]], x, 409))
const bubble = rows([[226, 222, 10], [200, 190, 16]], (x, y, r) => disc(x, y, r, '#ffffff', { line: '#ff9fb8', width: 5 })) +
  disc(133, 98, 94, '#ff9fb8') + disc(133, 98, 88, '#ffffff') +
  disc(133, 98, 80, 'none', { line: pink, width: 3 }).replace('/>', ' stroke-dasharray="9 8"/>')

export default {
  game: [6, 23],
  tile: place(aprons[0], 59, 57, { size: 0.76 }),
  files: lang => ({
    ...episode({
      title: lang('미렐의 앞치마 가게', 'Mirel\'s apron shop'),
      music: songs.morning,
      shots: () => [
        [shop + inApron('f', 330, 550, 1.4, 'wave') + inApron('d', 690, 550, 1.4, 'wave'),
          lang('오늘은 다 같이 빵을 굽는 날이에요.', 'Today the friends are going to bake.')],
        [shop + inApron('f', 512, 560, 1.65, 'sad'), lang('나는 다른 앞치마를 입고 싶어.', 'I wish I had another apron.'), 'dabu'],
        [shop + place(counter('wave'), 190, -14), lang('어서 와! 마음에 드는 걸로 바꿔 줄게!', 'Come in! Swap it for one that you like!'), 'mirel'],
      ],
      stages: [lang('친구가 생각하는 앞치마를 찾아서 눌러 주세요!', 'Which apron does your friend wish for? Tap it on the table!')],
      ending: [
        shop + rows([['e', 290], ['d', 590], ['g', 740]], (who, x) => standing(bakers[who], x, 446, 0.92, 'wave')) +   // the game adds their aprons
          standing(mirel, 440, 450, 0.95, 'wave') +
          standing(bakers.f, 106, 580, 1.05, 'wave') + standing(bakers.h, 912, 580, 1, 'wave'),
        lang('모두 마음에 쏙 드는 앞치마를 입었어요!', 'Now everyone has a favourite apron!'),
      ],
    }),
    'change_bg.jpg': screen(shop),
    'card_0.mp3': voice(lang('우아, 정말 멋진 앞치마!', 'Oh, what a lovely apron!')),
    'snd_move.mp3': effect('step'),
    'snd_good.mp3': effect('cheer'),
    'data_item.plist': sheet({
      ...filesOf(aprons, (apron, i) => ({
        [`change_a_${i + 1}.png`]: pivoted(apron, { size: [93, 116] }),
        [`change_b_${i + 1}.png`]: pivoted(place(apron, 0, 0, { size: 1.12 })),
      })),
      ...filesOf(moods, (mood, i) => ({
        [`change_c_${i + 1}.png`]: cutOut(keeper(...mood), [323, H - 321]),
        ...filesOf(Object.entries(bakers), ([letter, baker]) =>
          ({ [`change_${letter}_${i + 1}.png`]: picture(360, tall, place(posed(baker, ...mood), 178, tall - 5, { size })) })),
      })),
      'change_table.png': cutOut(table, [313, H - 489], { size: [392, 310] }),
      'change_i_1.png': picture(260, 280, bubble),
      'a_shadow.png': picture(96, 26, oval(48, 13, 46, 11, '#20203a', { see: 0.16 })),
    }),
  }),
}
