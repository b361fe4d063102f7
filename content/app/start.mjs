// The way in: consent, the choice between the two themes, and the picture that waits for the service.
import {
  airBalloon, around, ball, board, box, bunting, bush, cloud, darker, disc, down, framed, friend, glow, greens, hill, house, inkColour, knob, lawn,
  lighter, meadow, oval, paints, picture, place, plate, posy, shape, shop, signs, skies, sky, skyline, standing, stroke, town,
  tree, twinkle, vehicle, words,
} from '../kit.mjs'

const [w, h] = [1024, 614]

// ---- consent: two boards for a parent, with friends looking over them -----------------------------------------------

const terms = box(-40, -48, 84, 104, 12, '#f0d9b0') + box(-44, -54, 84, 104, 12, '#ffffff', { line: '#f0d9b0', width: 3 }) +
  stroke('M-26 -32H22M-26 -14H22M-26 4H6', '#c9bde0', 6) + disc(28, 34, 22, ball('#ffd977', '#ffb02e')) +
  place(signs.star('#ffffff'), 28, 34, { size: 0.6 })
const shieldShape = 'M0 -52Q22 -38 46 -38Q50 30 0 54Q-50 30 -46 -38Q-22 -38 0 -52Z'
const shield = place(shape(shieldShape, darker(paints.calm, 0.2)), 0, 5) + shape(shieldShape, ball('#a8dcff', paints.calm)) +
  place(signs.heart('#ffffff'), 0, -2, { size: 1.15 })

// The app writes the title at the height 186 and the link at 289, both 75 points from the left of their half.
const consentBoard = (left, colour, emblem) => place(board(440, 440, colour), left + 36, 136) +
  place(plate(396, 66, lighter(colour, 0.75), { deep: 5 }), left + 58, 257) +
  [0, 1].map(i => twinkle(left + 186 + i * 140, 398 - i * 24, 9, colour)).join('') + place(emblem, left + 256, 388, { size: 0.8 })
const consent = picture(w, h, sky(w, h, skies.morning), cloud(90, 70, 0.8), cloud(560, 60, 0.7), cloud(960, 90, 0.8),
  hill(w, h, 520, greens.near, { swing: 12 }),
  standing(friend('dabu'), 226, 208, 0.7, 'wave'), standing(friend('mirel'), 340, 214, 0.7, 'wave'), standing(vehicle('bexa'), 790, 140, 0.58),
  consentBoard(0, paints.mirel, terms), consentBoard(512, paints.bexa, shield))

const accept = (text, done) => picture(300, 84, plate(300, 84, done ? paints.yes : paints.plain, { round: 38 }),
  box(32, 17, 42, 42, 13, '#ffffff'),
  done ? place(signs.yes(paints.yes), 53, 38, { size: 0.75 }) : '', words(text, 176, 38, 34, '#ffffff'))

// ---- the two themes -------------------------------------------------------------------------------------------------

// Each with its colour, its land in a picture of any size, and its friends around the origin
const themes = {
  mi: {
    colour: paints.mirel, question: ['미렐과 친구들에게 갈까요?', 'Visit Mirel and friends?'],
    land: (w, h) => meadow(w, h, { horizon: h * 0.55, flowers: 0 }),
    cast: standing(friend('dabu'), -86, -16, 0.68, 'wave') + standing(friend('fennic'), 86, -16, 0.68, 'cheer', 0) +
      standing(friend('mirel'), 0, 0, 0.84, 'wave'),
  },
  be: {
    colour: paints.bexa, question: ['벡사와 자동차들에게 갈까요?', 'Visit Bexa and the cars?'],
    land: (w, h) => place(town(w * 2, h * 2, { kerb: h * 1.16 }), 0, 0, { size: 0.5 }),
    cast: standing(vehicle('kelpo'), -76, -78, 0.5, 'stand') + standing(vehicle('valo'), 80, -78, 0.5, 'cheer', 0) +
      standing(vehicle('bexa'), 0, -8, 0.7, 'wave'),
  },
}

const portrait = ({ colour, land, cast }) =>
  picture(320, 340, disc(160, 174, 156, darker(colour, 0.18)), disc(160, 166, 156, colour), disc(160, 166, 148, '#ffffff'),
    framed(19, 25, 282, 282, land(282, 282) + place(cast, 141, 262), 141))

const choice = lang => picture(w, h, sky(w, h, skies.morning), cloud(80, 170, 0.8), cloud(950, 150, 0.9), bunting([-10, 4], [512, -6], 22),
  bunting([512, -6], [1034, 4], 22),
  place(skyline(400, 450, { tall: 150 }), 680, 0), hill(w, h, 420, greens.far, { swing: 12, waves: 2 }), house(100, 440, 0.8),
  shop(926, 446, 0.8, { colour: paints.bexa }),
  hill(w, h, 476, greens.near, { swing: 8, waves: 1.5, from: 3 }), lawn(18, { y: 510, w, h: 90 }), posy(70, 590, 1.3), posy(954, 590, 1.3, 2),
  words(lang('누구랑 놀까요?', 'Who do you want to play with?'), 512, 440, 42, inkColour, { edge: '#ffffff', width: 12 }))

const invitation = ({ colour, land, cast }, question) => picture(620, 440, board(620, 440, colour, { round: 50 }),
  framed(22, 22, 576, 268, land(576, 268) + place(cast, 288, 258), 30), words(question, 310, 322, 30, inkColour))

// ---- while the app gets ready: the child is the sun, its face at (512, 217) -----------------------------------------

const title = ([first, left], [and, middle], [second, right]) => [[first, 'end', left, paints.mirel], [second, 'start', right, paints.bexa]].map(([text, anchor, x, colour]) =>
  words(text, x, 62, 72, darker(colour, 0.2), { anchor, edge: darker(colour, 0.2), width: 14 }) +
    words(text, x, 57, 72, colour, { anchor, edge: '#ffffff', width: 14 })).join('') +
  words(and, middle, 62, 46, inkColour, { edge: '#ffffff', width: 10 })

const sunrise = lang => picture(w, h, sky(w, 480, skies.day), cloud(130, 150, 0.9), cloud(900, 190, 1),
  airBalloon(290, 270, 0.7), airBalloon(750, 290, 0.5), bunting([-10, 10], [300, 30], 26), bunting([724, 30], [1034, 10], 26),
  place(disc(0, 0, 170, glow('#fff6c4')) + around(12, oval(0, -84, 21, 28, down('#ffe066', '#ffb92e'))) +
    disc(0, 0, 78, ball('#fff6c9', '#ffdc6b')), 512, 217),
  hill(w, h, 396, greens.far, { swing: 18, waves: 1.5, from: 1 }), house(90, 400, 0.6), tree(950, 440, 1.5), bush(1000, 446, 0.8),
  hill(w, h, 452, greens.near, { swing: 8, waves: 1 }), hill(w, h, 500, ['#66bd4c', '#48a53f'], { swing: 0 }),
  standing(friend('dabu'), 200, 478, 0.66, 'wave'), standing(friend('fennic'), 312, 474, 0.66, 'cheer', 0),
  standing(friend('mirel'), 424, 484, 0.7, 'wave'),
  standing(vehicle('kelpo'), 806, 476, 0.62, 'cheer', 0), standing(vehicle('bexa'), 626, 486, 0.7, 'wave'), posy(50, 596, 1.3),
  posy(974, 596, 1.3, 2),
  title(...lang([['미렐', 484], ['과', 508], ['벡사', 548]], [['Mirel', 474], ['&', 512], ['Bexa', 550]])))

export default {
  files: lang => ({
    'image/commonAll/common/privacy/img_intro_line.png': consent,
    [`image/commonAll/${lang}/privacy/btn_intro_accept_dim.png`]: accept(lang('동의합니다', 'I agree'), false),
    [`image/commonAll/${lang}/privacy/btn_intro_accept_sel.png`]: accept(lang('동의합니다', 'I agree'), true),

    [`image/commonAll/${lang}/selectCharacter/select_bg.jpg`]: choice(lang),
    'image/commonAll/common/selectCharacter/ch_mirel.png': portrait(themes.mi),
    'image/commonAll/common/selectCharacter/ch_bexa.png': portrait(themes.be),
    'image/commonAll/common/selectCharacter/ch_line.png': picture(350, 370, disc(175, 182, 162, 'none', { line: '#ffffff', width: 22 }),
      disc(175, 182, 162, 'none', { line: paints.yes, width: 13 }), place(knob(90, paints.yes, signs.yes('#ffffff')), 246, 20)),
    // When the hub asks whether to go to the other theme: "mi" is what Mirel's theme shows.
    ...Object.fromEntries([['mi', themes.be], ['be', themes.mi]].map(([here, there]) =>
      [`image/commonAll/${lang}/selectCharacter/popup_character_${here}.png`, invitation(there, lang(...there.question))])),

    [`image/commonAll/${lang}/main.jpg`]: sunrise(lang),
  }),
}
