// My room: its walls, its cards, and a character's sheet with the wardrobe and the voices.
import {
  anyFace, board, books, both, box, children, clipped, clock, cloud, cropped, darker, disc, down, fitting, frame, glow, icon, inkColour, knob,
  lighter, numberedFaces, oval, paints, picture, place, plant, plate, plump, renamed, rod, rows, rug, several, shape, sheet, shelf,
  signs, star, stroke, twinkle, walls, words,
} from '../kit.mjs'
import { family } from './family.mjs'
import { pictures } from './hub.pictures.mjs'

const [w, h] = [1024, 614], white = '#ffffff'
const pastels = ['#ff9fa8', '#ffd166', '#9bdc8c', '#8fcbff', '#c9b4ff']
export const round = (size, colour, drawing) => picture(size, size, knob(size, colour, drawing))

// ---- walls: the cards hang before them, between the heights 190 and 480 ----------------------------------------------

const bunting = (x, wide, sag, flags) => stroke(`M${x} 112q${wide / 2} ${2 * sag} ${wide} 0`, white, 3) + several(flags, i => {
  const t = (i + 0.5) / flags
  return place(plump('M-15 0H15L0 32Z', pastels[i % 5], 2), x + t * wide, 112 + 4 * sag * t * (1 - t), { turn: (0.5 - t) * 30 })
})
const rooms = {
  mirel: { wall: '#ffd9e0', paper: 'dots', mat: '#c9b4ff', toys: ['teddy-bear', 'drum'], shows: icon('tulip', 0, 0, 46) },
  bexa: { wall: '#bfe3fa', paper: 'stripes', mat: '#ffd166', toys: ['locomotive', 'tractor'], shows: icon('bus', 0, 0, 46) },
}
// What is only to be looked at must not ask for a finger.
export const faint = drawing => place(drawing, 0, 0, { see: 0.4 })
const playroom = ({ wall, paper, mat, toys, shows }) => picture(w, h, walls(w, h, 456, wall, { paper }), rug(512, 530, { w: 640, colour: mat }),
  bunting(0, 512, 30, 10), bunting(512, 512, 30, 10), faint(frame(100, 250, { shows }) + clock(930, 236) +
    shelf(920, 370, { w: 170, on: icon(toys[0], -48, -26, 52) + books(6, 0, { size: 0.7 }) + icon(toys[1], 56, -22, 46) })),
  plant(70, 486, { size: 1.4 }), plant(966, 488, { size: 0.9 }))
const dressingRoom = ({ wall, paper }) => picture(w, h, walls(w, h, 540, lighter(wall, 0.2), { paper }), oval(150, 250, 150, 150, glow(white)))

const awningOver = veil => picture(w, 118, veil, several(32, i => shape(`M${i * 32 + 2} 104a14 13 0 0 0 28 0Z`, i % 2 ? '#fff0d6' : white)),
  several(8, i => box(i * 128 + 32, 0, 64, 100, 0, white, { see: 0.13 })), box(0, 98, w, 8, 0, white))
export const awning = awningOver('')
// The sheet's red and brown shine through a gauze: pink and dusk with Mirel, orange and sand with Bexa.
const gauzeAwnings = { mi: ['#e9b8ff', 0.6], be: ['#ffc04a', 0.75] }
// The room's near edge: the end of a carpet, with its fringe
const threshold = picture(w, 30, box(0, 12, w, 18, 0, down('#d6c3ff', '#c2a9f5')), stroke(several(64, i => `M${i * 16 + 8} 12V3`), '#ffffff', 4))

// ---- cards -----------------------------------------------------------------------------------------------------------

// As "box_1.png", in the colour of what is chosen
const chosenCard = picture(96, 204, box(0, 5, 96, 199, 28, darker('#1c9463', 0.18)), box(0, 0, 96, 199, 28, down('#3dbb7f', '#1c9463')),
  box(7, 7, 82, 152, 21, paints.paper))
// Curtains and boards. Its middle third stretches.
const stage = picture(151, 217, box(0, 0, 151, 217, 20, white), place(clipped(0, 0, 145, 211, 17,
  box(0, 0, 145, 211, 0, down('#b4e4ff', '#f0faff')) + twinkle(32, 70, 6) + twinkle(116, 104, 5) +
  box(0, 172, 145, 39, 0, down('#f0c690', '#fadfb6')) +
  both(s => place(plump('M0 0H40Q36 70 12 108Q22 140 20 180Q8 186 0 182Z', '#ff8fa0') +
    stroke('M14 6Q14 60 6 100M27 6Q24 60 10 100', '#f26f86', 2.5) +
    rod('M0 110L13 107', '#ffd166', 6), 72.5 + s * 72.5, 0, { flip: s > 0 })) + box(0, 0, 145, 12, 0, '#f26f86')), 3, 3))
export const plus = colour => stroke('M-17 0H17M0 -17V17', colour, 11)
export const arrow = (size, flip) => round(size, paints.calm, place(stroke('M-6 -15L9 0L-6 15', white, 10), 0, 0, { flip }))
const tab = (top, colour) => cropped(picture(150, 96, box(2, top, 146, 140, 30, colour)))
export const tabIcon = (drawing, text) => picture(130, 100, place(drawing, 65, 48), words(text, 65, 84, fitting(text, 120, 19), inkColour))

// ---- a character's sheet ---------------------------------------------------------------------------------------------

const microphone = colour => box(-8, -22, 16, 28, 8, colour) + stroke('M-15 -3a15 15 0 0 0 30 0M0 12V20M-8 21H8', colour, 4.5)
const speaker = colour => shape('M-18 -7H-10L1 -16V16L-10 7H-18Z', colour, { line: colour, width: 4 }) +
  stroke('M9 -7q5 7 0 14M16 -14q10 14 0 28', colour, 4)
export const bin = (colour, isOpen) => shape('M-12 -5H12L9 18H-9Z', colour, { line: colour, width: 5 }) +
  place(stroke('M0 0H32M11 -5H21', colour, 5), -16, -13, { turn: isOpen ? -24 : 0 })
const wand = rod('M-17 18L2 -1', white, 7) + star(7, -7, 15, '#ffe066') + twinkle(-15, -13, 6) + twinkle(18, 16, 5)
const buttons = {
  magic: ['#b48cf5', wand], voice: ['#3fc4a8', microphone(white)], help: [paints.calm, words('?', 0, 0, 50, white)], trash: ['#ff9f43', bin(white)],
}
export const button = name => round(88, ...buttons[name])

const namePlate = (rim, fill) => picture(180, 58, plate(180, 58, rim, { round: 26, deep: 6 }), box(4, 4, 172, 44, 22, fill))
const faceBox = picture(128, 128, disc(64, 65, 62, darker(paints.frame, 0.18)), disc(64, 63, 62, paints.frame), disc(64, 64, 57, paints.paper),
  place(oval(0, -8, 22, 24, '#ffe6c4') + shape('M-36 42Q-32 18 0 18T36 42Q0 68 -36 42Z', '#ffe6c4'), 64, 64))
const voiceBox = (colour, drawing) => picture(128, 128, plate(128, 128, colour, { round: 34 }), drawing)

// The wardrobe's tabs, and the shop's
export const clothesKinds = ['t-shirt', 'dress', 'lion', 'automobile']
// The shop's window fills the wardrobe's left end.
const wardrobe = lang => picture(690, 220, box(0, 5, 690, 215, 26, '#d9a064'), box(0, 0, 690, 215, 26, down('#f7d19c', '#ecb87c')),
  box(146, 66, 536, 142, 18, down('#fff0d9', paints.paper)), rod('M156 101H672', '#e6d5f5', 6),
  place(plate(130, 202, '#c9a8ff', { round: 20 }) + cloud(40, 44, 0.26) + place(pictures.shop, 65, 100, { size: 1.8 }) +
    words(lang('옷 가게', 'Shop'), 65, 170, 26, white, { edge: '#8d68d6' }), 8, 7))
const wardrobeTab = isChosen => picture(135, 64,
  isChosen ? box(3, 4, 129, 60, 18, white) + box(7, 8, 121, 52, 14, down('#ffb3c7', '#ff8fa8'))
    : place(plate(129, 56, '#fbe0b8', { round: 18, deep: 5 }), 3, 5))
const hanger = picture(110, 126,
  stroke('M55 32V24q9 -3 7 -11t-14 -2M55 32L22 54q-5 6 3 7H85q8 -1 3 -7Z', '#ecd3b2', 5))

const help = lang => picture(w, h, walls(w, h, 540, '#ffe0c2'),
  place(board(820, 510), 102, 52), place(rows([
    [disc(0, 0, 36, paints.frame) + place(anyFace('smile'), 0, 0, { size: 0.22 }),
      '얼굴을 눌러 사진을 넣어요. 첫 얼굴을 바꾸면 다 바뀌어요.', 'Tap a face for a photo. The first changes all.'],
    [place(knob(76, ...buttons.magic), -38, -38), '색깔과 스티커로 얼굴을 꾸며요.', 'Decorate the face with colours and stickers.'],
    [place(knob(76, ...buttons.voice), -38, -38), '목소리를 녹음하면 놀이터에서 말해요.', 'Record a voice, and it speaks on the playground.'],
    [place(knob(76, paints.yes, signs.yes(white)), -38, -38), '놀이터에 나올지 숨을지 골라요.', 'Choose whether it plays outside or hides.'],
    [icon('t-shirt', 0, 0, 68), '옷장에서 옷을 골라 입어요.', 'Pick its clothes from the wardrobe.'],
  ], (sign, kr, en, i) => box(28, 28 + i * 90, 764, 84, 42, lighter(pastels[i], 0.72)) + place(sign, 72, 70 + i * 90) +
    words(lang(kr, en), 128, 70 + i * 90, 28, inkColour, { anchor: 'start' })), 102, 52), place(knob(76, paints.no, signs.no(white)), 876, 24))

// The host offers them beside a photo, so that every child finds one like itself.
const drawnFaces = children.flatMap((child, i) => numberedFaces(child).slice(0, 14).map((file, n) => [`faces/${i}/${n}.png`, file]))

export default {
  files: lang => ({
    ...Object.fromEntries(Object.entries(rooms).flatMap(([theme, room]) => [
      [`image/${theme}/common/room/back.jpg`, playroom(room)], [`image/${theme}/common/room/status.jpg`, dressingRoom(room)],
    ])),
    [`image/commonAll/${lang}/room/char.png`]: tabIcon(place(anyFace('happy'), 0, 0, { size: 0.17 }), lang('캐릭터', 'Characters')),
    [`image/commonAll/${lang}/room/theme.png`]: tabIcon(place(pictures.scenery, 0, 0, { size: 0.86 }), lang('놀이터', 'Playgrounds')),
    [`image/commonAll/${lang}/room/help.jpg`]: help(lang),
    [`image/commonAll/${lang}/room/cloth_back.png`]: wardrobe(lang),
    ...Object.fromEntries(drawnFaces),
    'image/commonAll/common/icon_magicstick.png': button('magic'),

    'plist/common/room/common_room.plist': sheet({
      'header_bar.png': awning,
      ...renamed(gauzeAwnings, theme => `status_bar_${theme}.png`, ([colour, see]) => awningOver(box(0, 0, w, 100, 0, colour, { see }))),
      'under.png': threshold,
      'iconback_basic.png': tab(6, '#ffe9d2'),
      'iconback_pick.png': tab(0, white),
      'box_3.png': chosenCard,
      'character_back.png': stage,
      'add.png': round(116, paints.yes, plus(white)),
      'option.png': round(72, '#a79ddb', signs.gear(white)),
      'arrow_l.png': arrow(64, true),
      'arrow_r.png': arrow(64, false),
    }),
    'plist/common/room/common_character.plist': sheet({
      'icon_voice.png': button('voice'),
      'icon_help.png': button('help'),
      'icon_trash.png': button('trash'),
      'name_back.png': namePlate(paints.frame, paints.paper),
      'name_edit.png': namePlate(paints.calm, white),
      'name_pick.png': round(80, paints.yes, signs.yes(white)),
      'name_basic.png': round(80, '#d5cde8', ''),
      ...Object.fromEntries(family.map((portrait, i) => [`grade_${i}.png`, picture(54, 54, portrait)])),
      'face_box.png': faceBox,
      'face_camera.png': picture(46, 46, disc(23, 24, 22, '#e6cfa8'), disc(23, 22, 22, white), place(pictures.photo, 23, 21, { size: 0.5 })),
      ...Object.fromEntries(clothesKinds.map((name, i) =>
        [`cloth_icon${i + 1}.png`, picture(50, 50, icon(name, 25, 24, 44))])),
      ...Object.fromEntries(['s', 'r', 's2', 'r2'].map(name => [`cloth_icon_select_${name}.png`, wardrobeTab(name.endsWith('2'))])),
      'cloth_select.png': picture(122, 140, box(4, 5, 114, 125, 22, '#e2f7cf', { line: paints.yes, width: 5 })),
      'cloth_hanger.png': hanger,
      'cloth_arrow_l.png': arrow(40, true),
      'cloth_arrow_r.png': arrow(40, false),
      'voice_box.png': voiceBox('#3fc4a8', place(microphone(white), 38, 61, { size: 1.25 })),
      'voice_listens.png': voiceBox(paints.no, place(microphone(white), 64, 60, { size: 1.7 }) +
        both(s => stroke(`M${64 + s * 38} 40q${s * 10} 16 0 32`, white, 5))),
      'icon_sound.png': round(76, paints.calm, speaker(white)),
      's_trashcan.png': round(60, '#ff9f43', bin(white)),
      's_trashcan_empty.png': round(60, paints.no, bin(white, true)),
      'delete.png': round(48, paints.no, signs.no(white)),
    }),
  }),
}
