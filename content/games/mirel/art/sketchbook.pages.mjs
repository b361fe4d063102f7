// The fifteen pages, 1024 x 522: few things, large, so that little hands meet them. The pause button covers the upper right corner.
import {
  airBalloon, bed, box, cloud, down, fir, flower, friend, greens, helping, hill, house, lighthouse, moon, morsel, mountain, moves,
  mushroom, palm, picture, place, pond, rainbow, rows, sailboat, skies, sky, standing, star, sun, together, trafficLight, tree, tulip,
  vehicle, windmill, window,
} from '../../../kit.mjs'

const [w, h] = [1024, 522]
const land = (colours, above) => sky(w, h, above) + hill(w, h, 400, colours, { swing: 14, waves: 1 })
const outside = land(greens.near), street = sky(w, h) + box(0, 386, w, 40, 0, '#fbe2bd') + box(0, 420, w, 102, 0, down('#a9add0', '#9094bb'))
const indoors = wall => box(0, 0, w, h, 0, wall) + box(0, 410, w, 112, 0, '#edc79c')
const stars = (...all) => rows(all, (x, y, r) => star(x, y, r, '#ffe27a'))
// In lines alone, open eyes and a smile are the friendliest face.
const big = (name, x, move = 'wave', size = 1.7) =>
  standing(friend(name), x, 496, size, together(moves[move], { eyes: { look: ['open'] }, mouth: { look: ['smile'] } }), 0.3)
const eatable = (name, x, y, size) => place(morsel(name), x, y, { size })

export const pages = Object.fromEntries(Object.entries({
  a: [outside, sun(130, 120, 56), big('mirel', 400, 'wave', 1.55), airBalloon(780, 370, 1.5)],
  b: [street, cloud(120, 70, 1), cloud(820, 80, 1), standing(vehicle('bexa'), 470, 490, 2.2), trafficLight(920, 408, 1.9)],
  c: [outside, sun(790, 100, 50), house(490, 480, 2.3), tree(130, 470, 2.8), fir(880, 480, 2.6)],
  d: [outside, cloud(720, 100, 1.3), big('dabu', 290, 'stand'), eatable('watermelon', 640, 380, 3.6), eatable('strawberry', 880, 410, 2.8)],
  e: [land(['#62c4f7', '#3fa4ea']), sun(130, 110, 54), cloud(620, 90, 1.1), sailboat(380, 470, 3.4), lighthouse(840, 440, 2.1)],
  f: [land(['#b9b0e8', '#9a8fd6'], skies.night), moon(780, 190, 120),
    stars([110, 110, 50], [570, 80, 36], [110, 290, 34], [930, 330, 38]), big('nemt', 370)],
  g: [indoors('#ffe9c9'), window(750, 150, { size: 1.2 }), big('sisel', 290, 'stand'), place(helping('spaghetti'), 740, 500, { size: 2.2 })],
  h: [outside, cloud(700, 90, 1.2), big('fennic', 300), flower(660, 490, 7, '#ffd23e'), tulip(880, 490, 6.4)],
  i: [sky(w, h, skies.morning), mountain(690, 420, 1.9), hill(w, h, 400, greens.far, { swing: 10 }), big('dino', 300, 'stand'), palm(870, 490, 3.2)],
  j: [outside, cloud(490, 70, 0.9), windmill(730, 490, 2.2), big('hulm', 290, 'wave', 1.55)],
  k: [street, cloud(160, 90, 1.2), sun(820, 100, 50), standing(vehicle('gusto'), 490, 490, 2.1)],
  l: [land(['#ffffff', '#d5e3fb']), cloud(600, 90, 1.1), big('penguin', 300, 'stand'), fir(670, 470, 2.6, { snow: true }),
    fir(880, 490, 3.2, { snow: true })],
  m: [sky(w, h), rainbow(720, 420, 290), hill(w, h, 390, greens.near, { swing: 10 }), pond(730, 455, 1.3), big('gavi', 240, 'stand')],
  n: [outside, sun(560, 100, 48), mushroom(760, 490, 9), big('wobin', 290, 'wave', 1.9)],
  o: [indoors('#d9d2fa'), stars([580, 110, 48], [720, 180, 36], [840, 100, 42]), bed(740, 490, { size: 1.4, flip: true }),
    big('kukku', 250, 'wave', 1.5)],
}).map(([letter, page]) => [letter, picture(w, h, page)]))
