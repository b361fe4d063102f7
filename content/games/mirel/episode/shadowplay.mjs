// The shadow theatre in the attic: a friend poses behind the lit sheet, with something in the hand.
import {
  bead, both, box, cardOf, cropped, cutOut, egg, filesOf, friend, gold, holding, icon, picture, place, posed, rod, rows, scene, sheet,
  silhouette, solid, songs, standing, star, stroke, voice, wood,
} from '../../../kit.mjs'
import { episode, H, screen } from './episode.parts.mjs'
import { answers } from './faces.parts.mjs'
import { attic, closed, costumeChest, curtainCall, lights, opened, peg, portraits, seats, skylight } from './shadowplay.attic.mjs'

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
const [middle, boards, size] = [252, 532, 1.45], dusk = '#3f4a80'
const shadowOf = (who, pose) => place(silhouette(posed(posing(who, pose)), dusk), middle, boards, { size })

const show = (inside, x, y, grown) => place(place(inside, -middle, -590), x, y, { size: grown })
const playing = (who, pose) => closed + shadowOf(who, pose)

export default {
  game: [6, 3],
  tile: place(box(-59, -57, 118, 118, 0, '#2f7484') + box(-40, -38, 80, 82, 6, '#fff3c4') + rod('M-59 -38H59', '#ffe9c4', 3) +
    both(s => place(peg(0, 0, '#ff9f80'), s * 32, -38, { size: 0.45 })) +
    place(silhouette(posed(friend('fennic')), dusk), 0, 37, { size: 0.28 }), 59, 57),
  files: lang => {
    const { frames, files } = answers({ face: 'a_', right: 'b_1.png', wrong: 'b_2.png' }, Object.keys(players), gold)
    const poses = Object.entries(players).flatMap(([who, both]) => both.map(([, x, y], pose) => ({ who, pose, at: [x, H - y] })))
    return {
      ...episode({
        title: lang('다락방 그림자 극장', 'The shadow theatre'),
        music: songs.curtain,
        shots: () => [
          [attic + skylight(512, 190, 100) + lights(330, 694, 40, 14) + costumeChest(120, 570, 1.2) +
            standing(friend('mirel'), 330, 566, 1.3, 'talk') +
            standing(friend('gavi'), 700, 566, 1.3, 'cheer', 0.02) + icon('popcorn', 516, 520, 100),
            lang('밤이 되었어. 그림자 극장을 열자!', 'Night has come. Time for our shadow theatre!'), 'mirel'],
          [attic + show(opened + standing(posing('kukku', 0), middle, boards, size, 'wave'), 512, 570, 0.9),
            lang('막 뒤에 서면 그림자가 생겨!', 'I stand behind the sheet, and then, look!'), 'kukku'],
          [attic + show(playing('kukku', 0), 420, 570, 0.9) + standing(friend('mirel'), 780, 566, 1.2, 'surprise', 0.8),
            lang('누구의 그림자인지 맞혀 볼까요?', 'Shall we guess whose shadow it is?')],
        ],
        ending: [
          attic + curtainCall +
            rows(Object.keys(players), (who, i) => standing(friend(who), 124 + i * 155, 428, 0.98, i % 2 ? 'wave' : 'cheer', 0.05)),
          lang('짝짝짝! 멋진 그림자 공연이었어요!', 'Bravo! What a wonderful shadow show!'),
        ],
      }),
      ...files,
      'narr.mp3': voice(lang('누구의 그림자일까요? 얼굴을 눌러 보세요!', 'Whose shadow is this? Tap the face!')),
      'card_0.mp3': voice(lang('그림자의 주인을 찾았어요!', 'You found the shadow\'s owner!')),
      ...filesOf(poses, ({ who, pose, at }) =>
        ({ [`${who}${pose + 1}.json`]: scene({ player: [posing(who, pose), middle, boards, size] }).skeleton('player', at,
          [pose ? 'dance' : 'cheer']) })),
      'bg.jpg': screen(attic, portraits, seats, opened),
      'data_item.plist': sheet({
        ...frames,
        ...filesOf(poses, ({ who, pose, at }) => ({ [`${who}${pose + 1}_shadow.png`]: cutOut(shadowOf(who, pose), at) })),
        // The closed sheet is also the mask by which it is wiped away, so it has no holes: the attic shows around it.
        'c_1.png': cropped(picture(454, 530, place(attic + closed, -25, -37))),
      }),
      'data_card.plist': sheet(filesOf(Object.keys(players), who => ({
        [`${who}.png`]: cardOf(place(silhouette(posed(friend(who), 'wave', 0.3), '#d9b078'), 262, 372, { size: 1.12 }) +
          standing(friend(who), 196, 384, 1.12, 'wave'), '#ffe0a8'),
      }))),
    }
  },
}
