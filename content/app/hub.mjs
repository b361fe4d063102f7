// The hub's header, its options, and the first-run guide.
import {
  anyFace, board, box, child, clipped, darker, disc, down, framed, friend, icon, knob, labelled, lighter, meadow, paints, picture, pierced, place,
  posed, renamed, several, sheet, signs, slab, speech, standing, stroke, vehicle,
} from '../kit.mjs'
import { pictures } from './hub.pictures.mjs'

const mirel = friend('mirel'), bexa = vehicle('bexa')
// `other` is who looks out of the button that leads to the other theme.
const themes = {
  mi: { colour: paints.mirel, other: place(posed(bexa, 'wave', 0.3), 33, 56, { size: 0.25 }) },
  be: { colour: paints.bexa, other: place(posed(mirel, 'wave', 0.3), 33, 108, { size: 0.4 }) },
}

const round = (size, colour, drawing) => picture(size, size, knob(size, colour, drawing))

// An awning, with a hem of half discs
const bar = colour => picture(1024, 110, several(32, i => disc(i * 32 + 16, 96, 14, i % 2 ? lighter(colour, 0.6) : '#ffffff')),
  box(0, 0, 1024, 100, 0, darker(colour, 0.1)), box(0, 0, 1024, 97, 0, down(lighter(colour, 0.3), colour)))

const toOtherTheme = ({ other }) => picture(92, 92, knob(90, '#a5e1ff', ''), place(clipped(0, 0, 66, 66, 33, other), 12, 9),
  place(knob(36, paints.yes, signs.swap('#ffffff')), 56, 56))

// Right of the options, and in the gap between the lower two. Pale, as there is nothing to touch.
const gears = picture(600, 430, place(signs.gear('#f6e6cc'), 479, 157, { size: 2.9 }), place(signs.gear('#fbf0de'), 533, 259, { size: 2.1 }),
  place(signs.gear('#fbf0de'), 244, 251, { size: 2.5, turn: 12 }))

const doors = [ // frame, width, words, colour
  ['room', 82, ['내 방', 'My room'], '#7fd66b'], ['shop', 82, ['상점', 'Shop'], '#c9a8ff'],
  ['game', 98, ['놀이', 'Games'], '#ffd23e'], ['story', 98, ['동화', 'Stories'], '#7fcbff'], ['photo', 98, ['사진', 'Photos'], '#ff9f8a'],
]
const options = [
  ['notice', ['소식', 'News'], '#ff9f8a'], ['lang', ['언어', 'Language'], '#ffd23e'], ['contact', ['문의', 'Contact'], '#7fd66b'],
  ['screen', ['화면 채우기', 'Full screen'], '#c9a8ff'], ['privacy', ['도움말, 개인정보', 'Help, privacy'], '#7fcbff'],
]
// Each has a shape as well, for parents who don't tell red from green.
const lock = { red: ['#ff5d5d', signs.heart], yellow: ['#ffc93c', signs.star], green: ['#55c24e', signs.leaf] }

// The guide: a friend says what comes next. Pages have room for buttons below; steps point at a place on the screen.
const pages = {
  0: ['안녕! 우리랑 같이 놀자!', 'Hello! Come and play with us!'],
  1: ['네 얼굴로 친구를 만들어 볼까?', 'Shall we make a friend with your face?', child('dino', anyFace('happy'))],
  8: ['다 됐다! 이제 놀러 가 볼까?', 'All done! Shall we go and play?'],
}
const steps = {   // words, the middle and size of what is to be tapped, and from where the hand points at it
  2: ['여기를 눌러 봐!', 'Tap here!', [969, 55, 104, 104], 'below'],
  3: ['네 방으로 가자!', 'Let\'s go to your room!', [194, 49, 94, 96], 'below'],
  4: ['이 친구를 눌러 봐!', 'Tap this friend!', [607, 337, 190, 294], 'below'],
  5: ['어른이랑 얼굴을 골라 봐!', 'Choose a face, with a grown-up!', [330, 238, 146, 178], 'below'],
  6: ['이름이나 별명을 쓰고 엔터!', 'Type any name, then Enter!', [150, 469, 196, 70], 'right'],
  7: ['너는 가족 중에 누구야?', 'Who are you in the family?', [150, 534, 196, 70], 'right'],
}
const guidePage = (text, beside = bexa) => picture(600, 380, board(600, 380, paints.frame, { round: 48 }),
  framed(16, 16, 568, 342, meadow(568, 342, { horizon: 230, flowers: 4, seed: 8, sunAt: -1 }), 34),
  standing(mirel, 200, 340, 0.76, 'wave'), standing(beside, 390, 338, 0.76, 'wave'), speech(text, 300, 68, 530, 194))
const guideStep = (text, [x, y, w, h], side) => {
  const spot = slab(x - w / 2, y - h / 2, x + w / 2, y + h / 2, Math.min(w, h, 90) / 2)
  const hand = side === 'below' ? [x, y + h / 2 + 24] : [x + w / 2 + 26, y]
  const bubble = side === 'right' ? [hand[0] + 260, y] : hand[1] > 480 ? [x - 260, hand[1] + 20] : [Math.max(220, Math.min(804, x)), hand[1] + 88]
  return picture(1024, 614, place(pierced(`M0 0H1024V614H0Z${spot}`, '#3a2a5a'), 0, 0, { see: 0.35 }), stroke(spot, '#ffe066', 6),
    icon(`backhand-index-pointing-${side === 'below' ? 'up' : 'left'}`, ...hand, 92), speech(text, ...bubble, 410))
}

export default {
  files: lang => ({
    'plist/common/main/theme_common.plist': sheet({
      ...renamed(themes, theme => `bar_${theme}.png`, ({ colour }) => bar(colour)),
      ...renamed(themes, theme => `header_menu_${theme}.png`, ({ colour }) =>
        round(98, colour, disc(0, 0, 31, paints.paper) + place(pictures.game, 0, 0, { size: 0.74 }))),
      'option_gears.png': gears,
      ...renamed(themes, theme => `character_${theme}.png`, toOtherTheme),
      ...renamed(lock, name => `kids_${name}.png`, ([colour, sign]) => round(110, colour, sign('#ffffff'))),
      'cancel.png': round(72, paints.no, signs.no('#ffffff')),
      'option.png': round(72, '#a79ddb', signs.gear('#ffffff')),
      'ch_theme.png': round(76, paints.yes, pictures.scenery),
    }),
    [`plist/common/${lang}/icon_theme_main.plist`]: sheet({
      ...Object.fromEntries(doors.map(([name, w, text, colour]) =>
        [`header_${name}.png`, picture(w, 90, labelled(w, 90, place(pictures[name], w / 2, 32, { size: 0.94 }), lang(...text), colour))])),
      ...Object.fromEntries(options.map(([name, text, colour]) =>
        [`option_${name}.png`, picture(108, 122, labelled(108, 122, place(pictures[name], 54, 48, { size: 1.15 }), lang(...text), colour))])),
    }),
    ...renamed(pages, n => `image/commonAll/${lang}/tutorial/tuto${n}.png`, ([kr, en, beside]) => guidePage(lang(kr, en), beside)),
    ...renamed(steps, n => `image/commonAll/${lang}/tutorial/tuto${n}.png`, ([kr, en, ...where]) => guideStep(lang(kr, en), ...where)),
  }),
}
