// The small pictures on the hub's buttons, each around the origin and some 60 points large.
import { ball, box, clipped, disc, down, flower, house, oval, place, shape, shop, signs, star, stroke, sun, tree, words } from '../kit.mjs'

const paper = '#fffaf0'
const page = flip => place(shape('M0 -14Q14 -24 30 -19V16Q14 12 0 20Z', paper), 0, 0, { flip })

export const pictures = {
  room: house(0, 26, 0.29),
  shop: shop(0, 26, 0.28, { colour: '#a07be8', sells: 'wrapped-gift' }),
  game: [['#b83c5a', 4], [down('#ff8fa0', '#f4576f'), 0]].map(([paint, y]) =>
    place(shape('M-18 -20H18Q32 -20 35 8Q36 22 26 22Q19 22 13 11H-13Q-19 22 -26 22Q-36 22 -35 8Q-32 -20 -18 -20Z', paint), 0, y - 1)).join('') +
    stroke('M-25 -5H-11M-18 -12V2', '#ffffff', 5.5) + disc(13, -1, 5, '#ffe066') + disc(23, -9, 5, '#8fe6ff'),
  story: shape('M-34 -14H34V21Q14 18 0 25Q-14 18 -34 21Z', '#3f96e0', { line: '#3f96e0', width: 3 }) + page(false) + page(true) +
    stroke('M0 -13V19', '#e6d8c4', 2) +
    star(-15, -2, 9, '#ffc233') + stroke('M7 -8q8 -4 17 -3M7 0q8 -4 17 -3M7 8q5 -2 11 -3', '#b9a8d6', 2.5),
  photo: box(-12, -24, 24, 14, 5, '#35a88a') + box(-31, -13, 62, 40, 11, '#2f9a80') + box(-31, -17, 62, 41, 11, down('#6fdcb8', '#3fbf9a')) +
    disc(0, 4, 16, paper) +
    disc(0, 4, 11, ball('#8f9cf5', '#54489e')) + disc(-4, 0, 3.4, '#ffffff') + disc(22, -8, 3.6, '#ffe066'),
  scenery: place(clipped(0, 0, 60, 60, 30, box(0, 0, 60, 60, 0, '#a5e1ff') + sun(19, 19, 7) + oval(30, 62, 46, 22, '#8fd860') +
    tree(40, 48, 0.36) + flower(16, 52, 0.36)), -30, -30),
  notice: disc(0, 21, 7, '#e8892a') + disc(0, -25, 5, '#f2a93b') +
    shape('M-25 17Q-17 10 -17 -4Q-17 -23 0 -23T17 -4Q17 10 25 17Z', ball('#ffe680', '#ffb02e'), { line: '#ffbb38', width: 4 }) +
    stroke('M-10 -5q0 -9 6 -12', '#ffffff', 3, 0.7),
  lang: box(-34, -27, 42, 36, 14, '#3f96e0') + words('가', -13, -10, 25, '#ffffff') +
    box(-6, -6, 42, 36, 14, '#ff7d9c', { line: '#ffffff', width: 3 }) + words('A', 15, 12, 26, '#ffffff'),
  contact: box(-31, -19, 62, 44, 8, '#e6cfa8') + box(-31, -22, 62, 44, 8, paper) + stroke('M-27 -17L0 5L27 -17', '#e6cfa8', 3) +
    place(signs.heart('#ff6b8a'), 0, 4, { size: 0.45 }),
  screen: box(-34, -24, 68, 48, 10, '#6f5ab8') + box(-29, -19, 58, 38, 6, down('#8fdcff', '#5cb8f0')) +
    stroke('M-22 -4V-12H-13M22 -4V-12H13M-22 4V12H-13M22 4V12H13', '#ffffff', 4),
  privacy: disc(0, 2, 27, '#e05a8a') + disc(0, -1, 27, ball('#ffa9c6', '#ff7da8')) + words('?', 0, 0, 44, '#ffffff'),
}
