// What stands around the games in the menu: each theme's land, the bar, the board, the switches and the bin.
import {
  board, box, bush, cloud, cropped, darker, disc, down, fitting, greens, hill, inkColour, knob, lawn, lighter, oval, paints, picture,
  place, plate, posy, several, shape, sheet, signs, skies, sky, skyline, street, streetLamp, stroke, townHouse, tree, tuft, words,
} from '../kit.mjs'

const [w, h] = [1024, 614]

// The board covers the heights 204 to 504; treetops and roofs look over it. Nobody stands here: a friend would have to answer a tap.
// The top is the colour that the bar lets through.
const land = (colour, ...drawing) => picture(w, h, ...drawing, box(0, 0, w, 100, 0, colour))
const heaven = sky(w, h, skies.morning) + cloud(470, 176, 0.7) + cloud(940, 160, 0.6) + cloud(10, 270, 0.7)
const lands = {
  mirel: land(paints.mirel, heaven, hill(w, h, 430, greens.far, { swing: 20 }), tree(990, 500, 1.7, '#ffa9c6'), tree(24, 510, 1.8),
    tree(118, 250, 1.2), tree(196, 250, 0.9, '#ffa9c6'), hill(w, h, 496, greens.near, { swing: 8 }), lawn(16, { y: 530, w, h: 50 }),
    bush(874, 566, 1.1), bush(948, 576, 0.8), posy(1000, 592, 1.1)),
  bexa: land(paints.bexa, heaven, skyline(w, 480, { tall: 190 }), hill(w, h, 470, greens.far, { swing: 5, waves: 3 }),
    street(w, h, 494, { pavement: 24 }),
    streetLamp(30, 510, 1.1), tree(996, 506, 1.3), townHouse(130, 290, 0.8), townHouse(212, 290, 0.62, { colour: '#d6ccff' })),
}

const bar = picture(w, 118, several(32, i => shape(`M${i * 32 + 2} 104a14 13 0 0 0 28 0Z`, i % 2 ? '#fff0d6' : '#ffffff')),
  several(8, i => box(i * 128 + 32, 0, 64, 100, 0, '#ffffff', { see: 0.13 })), box(0, 98, w, 8, 0, '#ffffff'))
const verge = picture(w, 70, box(0, 58, w, 12, 0, '#5fb945'), several(26, i => tuft(i * 40 + 12, 62, 0.9 + i * 7 % 5 / 8, '#5fb945')),
  posy(44, 64, 1.1))

const tab = (top, colour) => cropped(picture(80, 86, box(2, top, 76, 120, 28, colour)))

const ink = '#3a5a70'
const bin = open => picture(84, 84, oval(42, 79, 26, 4, '#4b3a63', { see: 0.15 }),
  shape('M19 32H65L60 76H24Z', down('#8fe6d2', '#3fbfa8'), { line: '#5fd0b8', width: 6 }),
  disc(33, 49, 3.4, ink), disc(51, 49, 3.4, ink), oval(26, 57, 4, 3, '#ffa9b4'), oval(58, 57, 4, 3, '#ffa9b4'),
  open ? oval(42, 62, 7, 8, '#b8485c') : stroke('M36 58q6 7 12 0', ink, 2.6),
  place(stroke('M20 -10q10 -12 20 0', '#2f9a88', 4) + box(-2, -11, 64, 12, 6, down('#6fdcc4', '#2fa892')), 12, 31, { turn: open ? -18 : 0 }))

// The app shows it faint while it is off, over the plain "g_switch.png", and puts a knob into its slot, to the left or to the right.
const toggle = (width, text, colour) => picture(width, 68, plate(width, 68, colour, { round: 31, deep: 6 }),
  stroke('M30 31H60', darker(colour, 0.35), 34), stroke('M30 32.5H60', darker(colour, 0.2), 31),
  words(text, (width + 72) / 2, 31, fitting(text, width - 96, 26), darker(inkColour, 0.6)))
const slider = drawing => picture(44, 46, disc(22, 24, 21, '#8d7fae'), disc(22, 21.5, 21, '#ffffff'), place(drawing, 22, 21.5))
const film = box(-13, -10, 26, 20, 4, '#7a5bc0') +
  several(3, i => [-8, 4.5].map(y => box(i * 8 - 10, y, 4, 3.5, 1, '#ffffff')).join(''))

export const frameFiles = lang => ({
  'plist/common/game/common_game.plist': sheet({
    'game_header_bar.png': bar,
    'g_under.png': verge,
    'box_5.png': picture(132, 132, board(132, 132, paints.frame, { rim: 8 })),
    'g_switch.png': picture(120, 68, plate(120, 68, '#ffffff', { round: 31, deep: 6 })),
    'knob_connect.png': slider(place(signs.onward(darker('#7fdc5e', 0.25)), 0, 0, { size: 0.66 })),
    'knob_watch_video.png': slider(film),
    'g_trashcan.png': bin(false),
    'g_trashcan_ampty.png': bin(true),
    'g_delete.png': picture(48, 48, knob(48, paints.no, signs.no('#ffffff'))),
    'g_fetch.png': picture(46, 46, knob(46, paints.calm, signs.fetch('#ffffff'))),
    'g_coming.png': picture(60, 60, disc(30, 30, 29, '#ffffff'), disc(30, 30, 25, paints.calm),
      ...[0, 1, 2, 3, 4, 5].map(i => place(disc(0, -14, 2.5 + i * 0.7, '#ffffff'), 30, 30, { turn: i * 52 }))),
    'g_paused.png': picture(60, 60, knob(60, '#ff9f43', signs.pause('#ffffff'))),
    'g_down_back.png': picture(104, 26, box(0, 0, 104, 26, 13, '#ffffff'), box(4, 4, 96, 18, 9, '#b9aed6')),
    'g_down_gage.png': picture(104, 26, box(4, 4, 96, 18, 9, down(lighter(paints.yes, 0.4), paints.yes)),
      box(12, 7, 80, 4, 2, '#ffffff', { see: 0.5 })),
  }),
  ...Object.fromEntries(Object.entries(lands).map(([theme, land]) => [`image/${theme}/common/game/back.jpg`, land])),
  'image/commonAll/common/g_icon_basic_n.png': tab(8, '#ffe9d2'),
  'image/commonAll/common/g_icon_pick_n.png': tab(0, '#ffffff'),
  [`image/commonAll/${lang}/game/connect.png`]: toggle(176, lang('이어서', 'Go on'), '#7fdc5e'),
  [`image/commonAll/${lang}/game/watch_video.png`]: toggle(166, lang('영상', 'Video'), '#c9a8ff'),
  // From the top of the hero's box down to its feet: above, there is room for hats and ears.
  [`image/commonAll/${lang}/character/character_main.png`]: picture(171, 238, box(30, 207, 111, 25, 12.5, paints.plain, { line: '#ffffff', width: 4 }),
    words(lang('주인공', 'My hero'), 85, 219.5, 18, '#ffffff')),
})
