// The shadow theatre in the attic: a friend poses behind the lit sheet, with something in the hand.
import {
  bead, block, box, card, cropped, cutOut, disc, down, egg, friend, glow, holding, icon, moon, oval, picture, place, posed, rod, rows,
  scene, several, shade, shape, sheet, silhouette, slab, solid, songs, standing, star, stroke, twinkle, voice, wood,
} from '../../../kit.mjs'
import { H, W, episode, keyed, screen } from './episode.parts.mjs'
import { answers } from './faces.parts.mjs'

// Gripped at the origin. All have outlines that tell what they are.
const onStick = (top, long = 70) => rod(`M0 12V${-long}`, wood, 6) + place(top, 0, -long)
const props = {
  balloon: stroke('M0 8Q14 -40 18 -92', '#ff8fa8', 3) + place(solid(egg(0, 0, 27, 33), '#ff6f94'), 22, -124, { turn: 8 }),
  wand: place(onStick(star(0, -10, 27, '#ffd23e')), 0, 0, { turn: 16 }),
  flower: place(onStick(icon('blossom', 0, -10, 56), 56), 0, 0, { turn: 18 }),
  flag: rod('M-4 14L30 -96', wood, 6) + solid('M31 -96L62 -62L18 -52Z', '#55b4fa'),
  lantern: stroke('M-14 26Q0 -26 14 26', '#c9925c', 4) + solid(egg(0, 50, 24, 27), '#ff9f5a',
    stroke('M-9 24q-10 26 0 54M9 24q10 26 0 54', '#ffd9a0', 3)),
  pail: stroke('M-22 32Q0 -32 22 32', '#8f7bd0', 4) + solid('M-26 30H26L19 74H-19Z', '#ffd23e', star(0, 52, 10, '#ff7d9c')),
  iceCream: icon('soft-ice-cream', 14, -32, 84, { turn: 14 }),
  lollipop: place(onStick(bead(0, -8, 26, '#ff8fb5') + stroke('M0 -8a5 5 0 0 1 10 0a11 11 0 0 1 -22 0a17 17 0 0 1 30 -10', '#ffffff', 4), 52),
    0, 0, { turn: 28 }),
}
/** For each pose the prop, and where the game puts the friend. The first is held to the right, the second to the left. */
const players = {
  dabu: [['iceCream', 247, 349], ['balloon', 247, 355]], fennic: [['flag', 246, 317], ['lantern', 241, 326]],
  hulm: [['lantern', 234, 331], ['pail', 258, 335]], nemt: [['flower', 257, 326], ['wand', 257, 325]],
  sisel: [['balloon', 254, 330], ['flower', 241, 321]], kukku: [['wand', 260, 327], ['lollipop', 258, 325]],
}
const posing = (who, pose) => holding(friend(who), place(props[players[who][pose][0]], 0, 0, { flip: pose === 1 }), { hand: 'RL'[pose] })
const [middle, boards, size] = [252, 532, 1.45], [velvet, gold, dusk] = ['#e8607a', '#ffcf4a', '#54458f']
const shadowOf = (who, pose) => place(silhouette(posed(posing(who, pose)), dusk), middle, boards, { size })

// ---- the attic at night
const lights = (from, to, y, sag) => stroke(`M${from} ${y}Q${(from + to) / 2} ${y + 2 * sag} ${to} ${y}`, '#b9b0e8', 3) + several(8, i => {
  const t = (i + 0.5) / 8, at = [from + (to - from) * t, y + 4 * sag * t * (1 - t) + 9]
  return disc(...at, 24, glow('#ffe9a0'), { see: 0.6 }) + bead(...at, 7, ['#ffe680', '#ffb3cb', '#a8f0dc'][i % 3])
})
const attic = box(0, 0, W, 540, 0, down('#4f4a9e', '#8474c4')) + several(12, i => stroke(`M${i * 92 + 10} 0V540`, '#463f8f', 3, 0.4)) +
  box(0, 536, W, H - 536, 0, down('#b98f9e', '#a0788f')) + stroke('M0 562H1024M0 592H1024', '#8f6884', 2.5) +
    block(-10, 526, W + 20, 14, 4, '#9a86cf') +
  rod('M-40 330L330 -30M1064 330L694 -30M150 30H874', '#6b5fb8', 30) + lights(500, W, 8, 22)
const skylight = (x, y, r) => bead(x, y, r, '#b9a8e8') + disc(x, y, r * 0.84, down('#2b2c6e', '#4a4a9e')) + moon(x + r * 0.1, y, r * 0.45) +
  twinkle(x - r * 0.5, y - r * 0.3, 6) + twinkle(x - r * 0.36, y + r * 0.5, 4)
const cushion = (x, y, colour) => solid(egg(x, y, 62, 22), colour) + bead(x, y - 4, 5, shade(colour, 0.3))
const seats = rows([[610, 586, '#7fd0c0'], [940, 588, '#ff9fb8']], cushion) + icon('popcorn', 780, 566, 76)
// The faces hang in pairs from the beam.
const portraits = skylight(793, 290, 56) + rows([689, 897], x => rod(`M${x} 0V420`, '#ffd98a', 6) + star(x, 290, 15, gold))

// ---- the theatre. Its sheet covers 25 to 479 across, and 37 to 567 down.
const drape = solid('M0 0H104Q96 150 26 226Q46 380 40 530H0Z', velvet,
  stroke('M24 0Q28 130 10 222M62 0Q60 130 20 222M16 240V530', shade(velvet, 0.4), 5)) +
  block(-2, 216, 38, 14, 7, gold)
const drapes = drape + place(drape, 454, 0, { flip: true }) + several(7, i => solid(egg(i * 76 - 1, 6, 42, 44), '#f5788f'))
const ramp = block(-6, 494, 466, 44, 6, wood) + several(7, i => disc(38 + i * 63, 514, 18, glow('#fff6c4')) +
  bead(38 + i * 63, 513, 7, '#fff3b0'))
const inFrame = drawing => `<svg x="25" y="37" width="454" height="530">${drawing}</svg>`
const litSheet = box(0, 0, 454, 530, 0, down('#ffdf9e', '#ffd48a')) + oval(227, 290, 300, 340, glow('#fffdf0')) + drapes + ramp
const backstage = box(0, 0, 454, 530, 0, down('#9fdcf5', '#e2f7ff')) + shape('M180 0h94l150 500H30Z', '#fffbe0', { see: 0.55 }) +
  rows([[120, 110], [340, 130], [84, 330], [384, 350]], (x, y) => stroke(`M${x} 0V${y}`, '#ffffff', 2) + star(x, y, 15, '#ffe680')) +
  box(0, 462, 454, 68, 0, down('#f7dcb4', '#edc79c')) + oval(227, 490, 100, 9, '#4b3a63', { see: 0.14 }) + drapes + ramp
const theatre = inside => oval(middle, 590, 260, 14, '#2a1a4a', { see: 0.25 }) + block(9, 21, 486, 570, 22, gold, 6) + inFrame(inside)
const show = (inside, x, y, grown) => place(place(inside, -middle, -590), x, y, { size: grown })
const playing = (who, pose) => theatre(litSheet) + shadowOf(who, pose)

export default {
  game: [6, 3],
  tile: place(box(-46, -44, 92, 90, 14, velvet) + disc(0, 2, 39, '#fff3c4') +
    place(silhouette(posed(friend('fennic')), dusk), 0, 37, { size: 0.28 }), 59, 57),
  files: lang => {
    const { frames, files } = answers({ face: 'a_', right: 'b_1.png', wrong: 'b_2.png' }, Object.keys(players), gold)
    const poses = Object.entries(players).flatMap(([who, both]) => both.map(([, x, y], pose) => ({ who, pose, at: [x, H - y] })))
    return {
      ...episode({
        title: lang('다락방 그림자 극장', 'The shadow theatre'),
        music: songs.curtain,
        shots: [
          [attic + skylight(512, 190, 100) + standing(friend('mirel'), 330, 566, 1.3, 'talk') +
            standing(friend('gavi'), 700, 566, 1.3, 'cheer', 0.02) + icon('popcorn', 516, 520, 100),
            lang('밤이 되었어. 그림자 극장을 열자!', 'Night has come. Time for our shadow theatre!'), 'mirel'],
          [attic + show(theatre(backstage) + standing(posing('kukku', 0), middle, boards, size, 'wave'), 512, 570, 0.9),
            lang('막 뒤에 서면 그림자가 생겨!', 'I stand behind the sheet, and then, look!'), 'kukku'],
          [attic + show(playing('kukku', 0), 420, 570, 0.9) + standing(friend('mirel'), 780, 566, 1.2, 'surprise', 0.8),
            lang('누구의 그림자인지 맞혀 볼까요?', 'Shall we guess whose shadow it is?')],
        ],
        ending: [
          attic + lights(0, 500, 8, 22) + oval(512, 330, 520, 300, glow('#fff0b8'), { see: 0.7 }) +
            solid(slab(40, 436, 984, 572, 8, 24), velvet, several(16, i => stroke(`M${70 + i * 59} 440V570`, shade(velvet, 0.25), 6))) +
             block(24, 420, 976, 26, 12, wood) +
            rows(Object.keys(players), (who, i) => standing(friend(who), 124 + i * 155, 428, 0.98, i % 2 ? 'wave' : 'cheer', 0.05)),
          lang('짝짝짝! 멋진 그림자 공연이었어요!', 'Bravo! What a wonderful shadow show!'),
        ],
      }),
      ...files,
      'narr.mp3': voice(lang('누구의 그림자일까요? 얼굴을 눌러 보세요!', 'Whose shadow is this? Tap the face!')),
      'card_0.mp3': voice(lang('그림자의 주인을 찾았어요!', 'You found the shadow\'s owner!')),
      ...keyed(poses, ({ who, pose, at }) =>
        ({ [`${who}${pose + 1}.json`]: scene({ player: [posing(who, pose), middle, boards, size] }).skeleton('player', at,
          [pose ? 'dance' : 'cheer']) })),
      'bg.jpg': screen(attic, portraits, seats, theatre(backstage)),
      'data_item.plist': sheet({
        ...frames,
        ...keyed(poses, ({ who, pose, at }) => ({ [`${who}${pose + 1}_shadow.png`]: cutOut(shadowOf(who, pose), at) })),
        'c_1.png': cropped(picture(454, 530, litSheet)),
      }),
      'data_card.plist': sheet(keyed(Object.keys(players), who => ({
        [`${who}.png`]: picture(440, 440, card(place(silhouette(posed(friend(who), 'wave', 0.3), '#a596dc'), 262, 372, { size: 1.12 }) +
          standing(friend(who), 196, 384, 1.12, 'wave'), '#d6ccff')),
      }))),
    }
  },
}
