// A rainy day at Wobin's: the kettle has misted the big round window, and five friends come to tea, each behind a riddle.
import {
  bead, blob, block, blurred, books, box, bush, cardOf, cloud, cutOut, down, egg, fence, filesOf, friend, friends, greens, hill, holding,
  house, icon, lamp, lighter, looking, move, oval, place, plant, posed, rainbow, reeds, rod, rows, scattered, several, shade, shadow,
  shape, sheet, shelf, silhouette, slab, solid, songs, standing, streetLamp, stroke, townHouse, tree, tulip, voice, walls, within,
} from '../../../kit.mjs'
import { droplet } from '../../../kit/things/washing.mjs'
import { episode, H, screen, W } from './episode.parts.mjs'

const [white, timber, wobin] = ['#ffffff', '#e8b57e', friend('wobin')]
const guests = [   // by their letters: who, the colour of the umbrella, the way they come by, and the riddle
  ['a', 'mirel', '#5cb8f0', fence(150, 440, 30, 1.3, timber) +
    rows([230, 280, 330, 720, 770], (x, i) => tulip(x, 470, 2.2, i % 2 ? '#ffd23e' : '#ff7d9c')),
    ['귀가 길쭉한 친구예요. 누구일까요?', 'This friend has long ears. Who can it be?']],
  ['b', 'dabu', '#ffc233',
    tree(250, 450, 2.6) + shadow(322, 464, 26) + icon('honey-pot', 322, 440, 60) + bush(770, 460, 1.7, { dots: '#ff6b6b' }),
    ['꿀을 좋아하는 친구예요. 누구일까요?', 'This friend loves honey. Who can it be?']],
  ['c', 'sisel', '#52cdb4', townHouse(250, 430, 1.1) + townHouse(790, 430, 1, { colour: '#d6ccff' }) + streetLamp(335, 460, 1.5, { lit: true }),
    ['야옹, 하고 인사하는 친구예요. 누구일까요?', 'This friend says meow. Who can it be?']],
  ['d', 'gavi', '#a583f0', reeds(240, 470, 2.8) + reeds(310, 460, 2) + reeds(780, 470, 2.5) + icon('snail', 710, 470, 56),
    ['개굴개굴, 비를 좋아하는 친구예요. 누구일까요?', 'This friend is green, and loves the rain. Who can it be?']],
  ['e', 'hulm', '#ff8a4c', house(260, 430, 0.9, { lit: true }) + tree(800, 440, 2) + icon('sailboat', 368, 502, 60),
    ['코가 아주 긴 친구예요. 누구일까요?', 'This friend has a very long nose. Who can it be?']],
]

// ---- outside
const canopy = colour => bead(0, -228, 6, timber) +
  solid(`M-124 -134Q-116 -226 0 -226T124 -134${'q-31 -20 -62 0'.repeat(4)}Z`, colour,
    shape('M0 -228Q-60 -214 -62 -130H0ZM0 -228Q60 -214 62 -130H130V-228Z', lighter(colour, 0.25)))
const umbrella = colour => rod('M0 -150V18q0 14 -12 12', timber, 5) + canopy(colour)
const sheltered = (name, colour) => {
  const guest = holding(friend(name), ''), hand = guest.bones.heldR.slice(0, 2)
  const held = drawing => place(drawing, ...hand, { turn: -24, size: 1.06 })
  return (colour ? held(umbrella(colour)) : '') + posed(guest, move(1, looking('open', 'open'))) +
    (colour ? held(rod('M0 -17V18q0 14 -12 12', timber, 5) + rows([-7, 1, 9], y => rod(`M-7 ${y}H7`, friends[name].colour, 8))) : '')
}
const rain = scattered(46, { x: 170, y: 50, w: 690, h: 470, seed: 4 }, (x, y) => stroke(`M${x} ${y}l-6 20`, white, 4, 0.75))
// Nothing out there is as pale as the mist, or it would look wiped from the start.
const garden = (way, heaven = ['#93b4e6', '#abc8ee']) => box(150, 30, 730, 420, 0, down(...heaven)) + cloud(300, 130, 1, '#bccdec') +
  cloud(760, 150, 0.8, '#bccdec') + hill(W, H, 390, greens.haze, { swing: 14 }) + hill(W, H, 430, greens.near, { swing: 5 }) + way +
  oval(500, 528, 170, 26, '#a9dcf7') + oval(500, 528, 120, 16, 'none', { line: white, width: 3, see: 0.7 })
const visitor = (name, colour) => place(sheltered(name, colour), 496, 534, { size: 1.5 })

// ---- the window: its glass holds all the places that the game wants wiped
const glass = blob(350, 46, 566, { x: 516, up: 0.8 })
const view = (name, colour, way) => within(glass, garden(way) + rain + visitor(name, colour))
const mist = (...behind) => within(glass, shape(glass, down('#e9f0fb', '#d3e0f4')) + behind.join('') +
  scattered(16, { x: 200, y: 100, w: 620, h: 420, seed: 7 },
    (x, y, near) => stroke(`M${x} ${y - 44}v34`, white, 5, 0.6) + droplet(x, y, near * 0.7)) +
  stroke('M232 250L330 130M250 290L384 126', white, 12, 0.6))
// Deep under an umbrella, for chance sends the first guest.
const stranger = solid(egg(485, 300, 112, 84), white) + solid(egg(485, 430, 74, 84), white) + rod('M530 420L620 366', white, 42) +
  rod('M445 496V520M525 496V520', white, 46)
const misted = name => mist(blurred(5, silhouette(visitor(name, white), '#cad7ef') + silhouette(visitor(name), '#a3b3da')))
const teapot = (x, y) => icon('teapot', x, y - 36, 96) +
  rows([-6, 16], dx => stroke(`M${x + dx - 34} ${y - 72}q-12 -14 0 -28t0 -28`, white, 7, 0.8))
const parlour = walls(W, H, 570, '#ffd9b0', { paper: 'dots' }) + stroke(glass, shade(timber, 0.5), 42) + stroke(glass, timber, 34) +
  stroke(glass, '#fff6e3', 14) + block(250, 566, 524, 26, 13, timber) + lamp(76, 130, { cord: 60 }) + rod('M-10 130H76', timber, 8) +
  shelf(76, 470, { w: 130, on: plant(-4, 0, { size: 1.1 }) }) + shelf(950, 250, { w: 124, on: books(0, 0) }) + shelf(950, 470, { w: 124 }) +
  teapot(956, 470)

const cup = (x, y, colour) => oval(x, y, 27, 7, white, { line: shade(colour, 0.2), width: 2 }) +
  rod(`M${x + 17} ${y - 22}q18 2 0 14`, colour, 4) + solid(slab(x - 19, y - 28, x + 19, y, 4, 14), colour) + oval(x, y - 26, 15, 4, '#c08055')
const teaTable = solid(slab(70, 420, 954, 660, 40), '#ffc9d6', several(15, i => oval(92 + i * 60, 500, 31, 22, '#fff6e3')),
  box(60, 410, 904, 90, 0, '#fff6e3')) + rows([[250, 2], [392, 1], [530, 0], [672, 3], [814, 4]], (x, guest) => cup(x, 440, guests[guest][2])) +
  icon('shortcake', 130, 412, 70)

export default {
  game: [6, 17],
  tile: place(sheltered('gavi', '#a583f0'), 50, 110, { size: 0.33 }),
  files: lang => ({
    ...episode({
      title: lang('똑똑, 누구세요?', 'Who is at the window?'),
      music: songs.rainbow,
      shots: () => [
        [parlour + within(glass, garden(guests[0][3]) + rain) + standing(wobin, 800, 574, 1.7, 'sad'),
          lang('비가 주룩주룩, 혼자 있으니 심심해요.', 'It is raining, and Wobin is all alone.')],
        [parlour + mist() + standing(wobin, 700, 574, 1.7, 'talk'), lang('따뜻한 차를 끓였더니 창문이 뿌예졌네!', 'My hot tea has misted up the window!'), 'wobin'],
        [parlour + mist(blurred(5, silhouette(stranger, '#a3b3da') +
          silhouette(place(canopy(white), 485, 490, { size: 1.6 }), '#b7c5e6'))) + standing(wobin, 770, 574, 1.5, 'surprise', 0.9),
          lang('똑똑똑! 누가 찾아왔을까요?', 'Knock, knock! Who is out there?')],
      ],
      stages: [lang('창문을 쓱쓱 닦아 보세요!', 'Rub the window clean!')],
      ending: [
        parlour + within(glass, garden('', ['#8fdcff', '#e2f7ff']) + rainbow(512, 370, 290)) +
          rows([['sisel', 226], ['dabu', 364], ['mirel', 498], ['gavi', 632], ['hulm', 796]], (name, x, i) =>
            place(posed(friend(name), i % 2 ? 'talk' : 'wave'), x, 446, { size: 0.95 })) + teaTable + standing(wobin, 904, 606, 0.84, 'wave'),
        lang('친구들이 모두 모이니 무지개가 떴어요!', 'Everybody is here, and so is a rainbow!'),
      ],
    }),
    'sketch_bg.jpg': screen(parlour),
    ...filesOf(guests, ([letter, name, colour, way, riddle]) => ({
      [`sketch_${letter}_1.png`]: cutOut(misted(name), [520, H - 304], { size: [710, 524] }),
      [`sketch_${letter}_2.png`]: cutOut(view(name, colour, way), [520, H - 304], { size: [710, 524] }),
      [`narr_${letter}.mp3`]: voice(lang(...riddle)),
    })),
    // A card's voice goes by its turn, whoever is on it: so it counts the guests.
    ...filesOf([['한', 'One friend'], ['두', 'Two friends'], ['세', 'Three friends'], ['네', 'Four friends'], ['다섯', 'Five friends']],
      ([korean, english], i) => ({ [`card_${i}.mp3`]: voice(lang(`친구 ${korean} 명!`, `${english}!`)) })),
    'data_card.plist': sheet(filesOf(guests, ([letter, name, colour]) => ({
      [`${letter}.png`]: cardOf(standing(friend(name), 220, 392, 1.25, 'wave'), lighter(colour, 0.55)),
    }))),
  }),
}
