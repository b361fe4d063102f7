// The pictures on the menu's tabs: a white sign on a disc. The app shows all but the chosen one faint, so they are bold.
import { box, darker, disc, down, lighter, oval, picture, place, shape, stroke, words } from '../kit.mjs'

const white = '#ffffff'
const solid = d => shape(d, white, { line: white, width: 2.5 })

// Each around the origin, some 44 points large; `c` is the colour of its disc.
const balloon = c => oval(0, -6, 14, 16, white) + solid('M0 9l-3 4h6Z') + stroke('M0 13q-5 5 1 10', white, 2.5) +
  stroke('M-8 -9q1 -6 6 -8', c, 2.5)
const tooth = c => solid('M0 -14C-22 -26 -19 0 -13 8Q-12 20 -7 19Q-4 7 0 7T7 19Q12 20 13 8C19 0 22 -26 0 -14Z') + disc(-6, -7, 2, c) +
  disc(6, -7, 2, c) +
  stroke('M-3 -2q3 3 6 0', c, 2)
const helmet = c => solid('M-16 8C-17 -20 17 -20 16 8Z') + box(-22, 7, 44, 8, 4, white) + box(-6, -18, 12, 19, 4, white, { line: c, width: 2 })
const palette = c => solid('M0 -18C26 -18 24 8 12 6Q4 6 6 13Q6 20 -4 19C-26 14 -25 -18 0 -18Z') +
  [[-10, 5, '#ff6b6b'], [-9, -7, '#ffc233'], [2, -10, '#55b4f2'], [12, -4, c]].map(([x, y, paint]) => disc(x, y, 4, paint)).join('')
const bulb = c => solid('M-6 10C-6 4 -14 2 -14 -7A14 14 0 0 1 14 -7C14 2 6 4 6 10Z') + stroke('M-5 15H5M-3 20H3', white, 3.5) +
  stroke('M-4 -4l4 4l4 -4M0 0V8', c, 2.2)
const television = c => box(-20, -12, 40, 30, 8, white) + stroke('M-8 -20L0 -13L8 -20', white, 3) +
  shape('M-4 -3L7 3L-4 9Z', c, { line: c, width: 3 })
const microphone = () => box(-8, -21, 16, 27, 8, white) + stroke('M-14 -2a14 14 0 0 0 28 0M0 12V19M-7 20H7', white, 3.5)
const notes = () => stroke('M-6 12V-13L14 -17V8M-6 -9L14 -13', white, 4.5) + oval(-11, 13, 7, 6, white) + oval(9, 9, 7, 6, white)
const letter = () => words('가', 0, 0, 40, white)
const bus = c => box(-22, -15, 44, 27, 8, white) + [-17, -5, 7].map(x => box(x, -10, 10, 10, 3, c)).join('') +
  [-11, 11].map(x => disc(x, 13, 6.5, white, { line: c, width: 2.5 })).join('')
const wrench = c => place(disc(0, -12, 12, white) + box(-5, -8, 10, 32, 5, white) + box(-4.5, -26, 9, 15, 3, c) + disc(0, 18, 2, c),
  0, 0, { turn: 45 })
const bigTruck = c => solid('M-20 0V-9H-6L-3 -19H10L14 -9H20V0Z') + box(0, -16, 9, 7, 2, c) +
  [-12, 12].map(x => disc(x, 9, 11, white, { line: c, width: 2 }) + disc(x, 9, 4, c)).join('')

const [red, blue, orange, green, purple, pink, teal] = ['#f4574f', '#1f9cf0', '#ff8a1f', '#35b34a', '#8f5fe8', '#f04f9a', '#14b3a4']
const tabs = {
  mirel: {
    english: [balloon, red], habit: [tooth, blue], job: [helmet, orange], popular: [palette, green], science: [bulb, purple],
    video: [television, teal], song: [microphone, pink], song2: [notes, blue], kor: [letter, orange],
  },
  bexa: { job: [bus, red], habit: [tooth, blue], english: [balloon, pink], color: [palette, green], repair: [wrench, purple],
    monster: [bigTruck, teal] },
}

const tabPicture = (sign, colour, size) => picture(70, 70,
  place(disc(0, 2, 32, darker(colour, 0.2)) + disc(0, -1, 32, down(lighter(colour, 0.15), colour)) + place(sign(colour), 0, -1), 35, 36, { size }))

export const tabFiles = (theme, lang) => Object.fromEntries(Object.entries(tabs[theme]).flatMap(([name, [sign, colour]]) =>
  [['sel', 1], ['nor', 0.9]].map(([state, size]) =>
    [`image/${theme}/${lang}/game/icon/game_${name}_${state}.png`, tabPicture(sign, colour, size)])))
