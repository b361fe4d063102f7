// What stands around the stories: the bookcase, each shelf's sign and the land behind its title screen, and a page's buttons.
import {
  airBalloon, bigWheel, block, box, bunting, bush, cloud, darker, disc, fir, fitting, friend, greens, hill, house, icon, inkColour, knob,
  labelled, lighter, lighthouse, moon, mountain, mushroom, paints, palm, picture, place, plant, plate, posy, rainbow, rows, sailboat, school,
  several, shape, sheet, shop, signs, skies, sky, songs, standing, star, stars, stroke, townHouse, tree, tune, vehicle, walls,
  windmill, words,
} from '../kit.mjs'

const [W, H] = [1024, 614], white = '#ffffff', wood = '#e8b57e'

// ---- the shelves --------------------------------------------------------------------------------------------------------
// A land passes without end, so its hills come round and nothing stands on its edges.
const land = (heaven, [far, near], things, above = several(5, i => cloud(220 + i * 400, 70 + i % 2 * 70, 0.7 + i % 3 * 0.15))) =>
  picture(2 * W, H, sky(2 * W, 480, heaven), above, hill(2 * W, H, 420, far, { swing: 22, waves: 3 }),
    several(6, i => things[i % things.length](170 + i * 340, 496)), hill(2 * W, H, 490, near, { swing: 4, waves: 4 }),
    near === greens.near ? several(12, i => posy(80 + i * 170, 560 + i % 2 * 34, 1.1, i)) : '')
const grass = [greens.far, greens.near], dusk = [['#5a72b4', '#4a5ea3'], ['#4c86a0', '#35618a']], paved = [greens.far, ['#b3aed0', '#9590b8']]
const grove = colour => (x, y) => tree(x - 50, y, 2, colour) + fir(x + 60, y, 1.4) + bush(x + 10, y + 4, 0.9)
const home = (x, y) => house(x, y, 1), nightSky = stars(2 * W, 380, 70) + moon(700, 100)
const tower = colour => (x, y) => townHouse(x - 60, y, 1.2, { colour, lit: true }) +
  townHouse(x + 70, y, 0.9, { colour, floors: 2, lit: true })

// [its sign, its colour, its land]
const shelves = {
  mirel: {
    story: ['rabbit-face', '#ff8fb5', land(skies.day, grass, [home, grove('#ffa9c6'), (x, y) => windmill(x, y, 1.1)])],
    personality: ['red-heart', '#ffc233', land(skies.morning, grass, [(x, y) => school(x, y, 0.9), grove(), (x, y) => bigWheel(x, y, 1)])],
    tal: ['owl', '#8f7be0', land(skies.evening, grass, [grove('#ffb86b'), (x, y) => mushroom(x, y, 3.4) + mushroom(x + 90, y, 2)])],
    world1: ['crown', '#55b4f2', land(skies.morning, grass,
      [(x, y) => icon('castle', x, y - 104, 250), grove(), (x, y) => mountain(x, y, 1)])],
    world2: ['magic-wand', '#3fbfa8', land(skies.evening, grass,
      [(x, y) => airBalloon(x, y - 110, 0.8), (x, y) => rainbow(x, y, 160), grove()])],
    earth: ['globe-showing-asia-australia', '#7fce54', land(skies.day, [['#4fb9f2', '#a8f0ec'], ['#fdeab8', '#f8d48e']],
      [(x, y) => palm(x, y, 2.4), (x, y) => sailboat(x, y - 30, 1), (x, y) => lighthouse(x, y, 1.3)])],
    hero1: ['glowing-star', '#4f7fe8', land(skies.night, dusk, [tower('#b4aede'), grove('#4a94a0')], nightSky)],
    hero2: ['high-voltage', '#f4574f', land(skies.evening, paved, [tower('#ffd0a8'), tower('#d6ccff')])],
  },
  bexa: {
    popular: ['bus', '#55b4f2', land(skies.day, paved, [(x, y) => shop(x, y, 1.1), tower('#ffd0a8'), (x, y) => school(x, y, 0.9)])],
    personality: ['red-heart', '#7fce54', land(skies.morning, paved, [home, grove(), (x, y) => bigWheel(x, y, 1)])],
  },
}
const tab = (sign, colour, size) => picture(76, 76,
  place(disc(0, 2, 35, darker(colour, 0.2)) + disc(0, -1, 35, colour) + disc(0, -1, 29, lighter(colour, 0.8)) + icon(sign, 0, -2, 46),
    38, 39, { size }))
const tabs = theme => sheet(Object.fromEntries(Object.entries(shelves[theme]).flatMap(([key, [sign, colour]]) =>
  [[`${theme}_${key}_sel.png`, tab(sign, colour, 1)], [`${theme}_${key}_nor.png`, tab(sign, colour, 0.92)]])))

// ---- the bookcase -------------------------------------------------------------------------------------------------------
const bar = picture(W, 122, several(32, i => shape(`M${i * 32 + 3} 102h26v${18 - i % 2 * 6}l-13 -7l-13 7Z`,
  ['#ff8fb5', '#ffd23e', '#8fdcff', '#a6e86d'][i % 4])),
  several(8, i => box(i * 128 + 32, 0, 64, 100, 0, white, { see: 0.13 })), box(0, 98, W, 8, 0, white))
const nook = (colour, wall) => picture(W, H, walls(W, H, 540, wall), bunting([380, 108], [740, 108], 34, 0.9),
  plant(132, 208, { size: 0.8 }), plant(192, 208, { size: 0.55 }),
  plant(26, 596, { size: 1.1 }), plant(1000, 598, { size: 1.2 }), box(0, 0, W, 100, 0, colour))
const nooks = { mirel: nook(paints.mirel, '#ffe0c2'), bexa: nook(paints.bexa, '#c4e0f7') }

// Where there is only one row of stories, friends read on the shelf below.
const pastels = ['#ff9fa8', '#ffd166', '#8fd0ff', '#a6e07a', '#c9a8ff']
const pile = (x, count) => several(count, i => block(x - 44 + i % 2 * 8, 130 - i * 20, 84, 20, 6, pastels[i]) +
  box(x - 30 + i % 2 * 8, 134 - i * 20, 66, 8, 3, white))
const openBook = (x, y) => icon('open-book', x, y, 62)
const reading = (...readers) => picture(840, 152, pile(90, 4), icon('teddy-bear', 94, 42, 62), ...readers, pile(660, 2),
  plant(770, 150, { size: 0.9 }))
const readers = {
  mirel: reading(rows([['dabu', 290], ['sisel', 410], ['wobin', 520]],
    (name, x) => standing(friend(name, { sits: true }), x, 146, 0.54) + openBook(x, 122))),
  bexa: reading(standing(vehicle('kelpo'), 280, 146, 0.62), openBook(400, 120),
    place(standing(vehicle('wemi'), 0, 0, 0.62), 520, 146, { flip: true })),
}

// ---- a page -------------------------------------------------------------------------------------------------------------
const pages = colour => rows([[-18, -15], [2, -15], [-18, 2], [2, 2]], (x, y) => box(x, y, 16, 13, 4, colour))
const hand = (x, y) => icon('backhand-index-pointing-up', x, y, 110, { turn: -18 })
const lesson = (x, text, drawing) => box(x - 135, 150, 270, 280, 36, paints.frame) + box(x - 127, 158, 254, 264, 29, paints.paper) +
  place(drawing, x, 264) + words(text, x, 386, fitting(text, 230, 30), inkColour)
const arrow = d => stroke(d, paints.calm, 11)
const tutorial = lang => picture(W, H, box(0, 0, W, H, 0, '#33223f', { see: 0.6 }),
  lesson(222, lang('톡! 눌러 봐요', 'Tap a friend'), standing(friend('dabu'), -24, 84, 0.7, 'wave') + star(62, -50, 16, '#ffd23e') + hand(50, 40)),
  lesson(512, lang('쭉! 끌어 봐요', 'Drag things'), icon('basket', 64, 20, 104) + icon('red-apple', -70, -10, 76) +
    arrow('M-56 -62Q0 -104 54 -52M54 -76V-52H30') + hand(-52, 48)),
  lesson(802, lang('휙! 넘겨 봐요', 'Swipe to turn'), icon('open-book', 0, -6, 170) + arrow('M70 -78H-70M-52 -94L-70 -78L-52 -62') + hand(56, 44)))

// In a full colour, because pale means "off".
const loudspeaker = colour => shape('M-22 -7H-14L-2 -17V17L-14 7H-22Z', colour, { line: colour, width: 4 }) +
  stroke('M8 -8Q14 0 8 8M16 -15Q27 0 16 15', colour, 5)
const toggle = (sign, text, colour) => picture(96, 90, labelled(96, 90, sign, text, colour))

const themed = (theme, lang) => ({
  [`plist/${theme}/${lang}/story/story_category.plist`]: tabs(theme),
  ...Object.fromEntries(Object.values(shelves[theme]).map(([, , land], i) => [`image/${theme}/common/story/fairy_intro${i}.jpg`, land])),
  [`image/${theme}/common/story/back.jpg`]: nooks[theme],
  [`image/${theme}/common/story/reading.png`]: readers[theme],
  [`image/${theme}/${lang}/story/auto_play.png`]: toggle(place(signs.onward(darker(paints.yes, 0.1)), 48, 33), lang('자동', 'Auto'), paints.yes),
  [`image/${theme}/${lang}/story/narration.png`]: toggle(place(loudspeaker(darker(paints.calm, 0.25)), 48, 33), lang('읽어 주기', 'Voice'), paints.calm),
  [`image/${theme}/${lang}/story/fairy_tutorial.png`]: tutorial(lang),
  [`sound/${theme}/common/fairy_intro.mp3`]: tune({ ...songs.letters, loud: -25 }),
})

export default {
  files: lang => ({
    ...themed('mirel', lang), ...themed('bexa', lang),
    'plist/common/story/common_story.plist': sheet({
      'story_header_bar.png': bar,
      'story_shelf.png': picture(888, 16, block(0, 0, 888, 16, 5, wood)),
      'category_empty.png': picture(150, 156, box(8, 10, 134, 144, 14, '#fdeed6'), box(22, 10, 4, 144, 0, paints.paper),
        place(signs.star(paints.paper), 82, 78, { size: 1.5 })),
    }),
    'img_story_main.plist': sheet({
      'story_start.png': picture(300, 84, plate(300, 84, paints.yes, { round: 38 }), disc(44, 38, 27, white),
        place(signs.play(paints.yes), 45, 38, { size: 0.85 })),
      'story_cancel.png': picture(72, 72, knob(72, paints.no, signs.no(white))),
    }),
    'image/commonAll/common/btn/story_in_bar_icon.png': picture(84, 84, knob(84, paints.plain, pages(white))),
    'image/commonAll/common/dark_back.png': picture(W, H, box(0, 0, W, H, 0, '#0c1266', { see: 0.62 })),
  }),
}
