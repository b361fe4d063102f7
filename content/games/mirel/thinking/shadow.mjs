// Whose shadow is it? An evening in the attic theatre: a friend stands behind the lit blind.
import {
  bead, block, both, bounds, bow, box, child, clipped, cropped, cutOut, disc, down, effect, egg, face, faceOf, filesOf, friend, glow,
  gold, holding, icon, lantern, moon, narrated, oval, picture, place, plate, posed, rod, rounded, rows, rug, several, shade, shadow,
  shape, sheet, silhouette, skeleton, skies, slab, solid, spot, standing, star, stars, stroke, twinkle, voice, walls, white, wood,
} from '../../../kit.mjs'
import { friendCard, itsMe } from './riddles.mjs'
import { cross } from './thinking.parts.mjs'

const names = ['sisel', 'mirel', 'fennic', 'dabu', 'hulm', 'kukku']
const [velvet, dusk] = ['#f0587a', '#4d3d78']
const [stageX, boards, tall] = [746, 436, 1.06]

// Each comes in three ways, told apart by what is in the hand.
const props = {
  a: stroke('M0 6Q16 -30 36 -84', white, 3) + place(solid(egg(0, -38, 32, 38), '#ff6b6b') + bead(0, 2, 5, '#ff6b6b'), 36, -86, { turn: 14 }),
  b: rod('M-4 10L30 -70', '#b98cf0', 7) + place(star(0, 0, 30, gold, { line: shade(gold) }), 36, -84, { turn: 20 }),
  c: rod('M-4 10L26 -56', wood, 6) + place(several(4, i =>
    place(solid(rounded(4, [0, 0], [0, -40], [22, -18]), ['#55b4f2', '#ff8fb5', '#62cf62', gold][i]), 0, 0, { turn: i * 90 })) + bead(0, 0, 6, white),
    30, -66, { turn: 20 }),
}
const actor = (name, variant) => holding(friend(name), props[variant])
const shadowOf = (name, variant) => silhouette(place(posed(actor(name, variant)), stageX, boards, { size: tall }), dusk)

const roundWindow = disc(0, 0, 76, shade(wood)) + disc(0, -2, 74, wood) +
  place(clipped(0, 0, 124, 124, 62, box(0, 0, 124, 124, 0, down(...skies.night)) + stars(124, 124, 9) + moon(92, 84, 17)), -62, -64) +
  rod('M-62 -2H62M0 -64V60', wood, 6)
const trunk = shadow(0, 0, 70) + solid(slab(-56, -124, 56, -60, 26, 4), '#3fa7b5') + icon('top-hat', 24, -84, 60, { turn: 12 }) +
  icon('crown', -24, -80, 58, { turn: -14 }) +
  solid(slab(-62, -62, 62, 0, 6, 12), '#55c4cf', both(s => box(s * 38 - 6, -62, 12, 62, 0, gold))) + bead(0, -44, 8, gold)
const fairyLights = stroke('M-10 96Q240 190 500 84', '#8a74c4', 3) + several(9, i => {
  const t = (i + 0.7) / 9.6, [x, y] = [-10 + 510 * t, 104 - 12 * t + 200 * t * (1 - t)]
  return disc(x, y, 24, glow('#fff0a8')) + bead(x, y, 8, ['#ffe680', '#ff9fb8', '#9fe6dc'][i % 3])
})
const attic = walls(1024, 614, 400, '#c9bdf5') + place(roundWindow, 374, 240) + fairyLights + rug(200, 452, { w: 320, colour: '#ffd9a8' }) +
  place(trunk, 392, 444) +
  box(520, 40, 510, 380, 0, down('#5a4aa0', '#8a74c4')) + place(stars(470, 280, 22), 530, 110) +
  shape('M520 404H1030V452H496Z', down('#e0a870', '#f5cf9c')) + disc(stageX, 290, 200, glow('#fff0b8')) +
  oval(stageX, boards - 4, 150, 17, '#fff6d0', { see: 0.7 }) + block(460, 450, 580, 48, 10, '#c9855a') +
  several(7, i => star(545 + i * 72, 472, 11, gold))

// The blind hangs from the middle of the pelmet, and fills the stage's opening.
const cloth = slab(526, 60, 966, 448, 2, 10)
const blind = shape(cloth, down('#ffe2a0', '#ffd488')) + disc(stageX, 262, 184, glow('#fffdf0')) + disc(stageX, 262, 184, glow('#fffdf0')) +
  rows([552, 584, 908, 940], x => stroke(`M${x} 66Q${x + 5} 260 ${x} 436`, '#f5bd6a', 4, 0.5)) + box(526, 438, 440, 10, 5, '#f5a94f')
const drape = solid('M0 0H62Q66 190 30 280Q58 340 56 404Q28 412 0 404Z', velvet,
  stroke('M20 0Q26 190 14 280Q22 350 18 404M42 0Q46 190 22 280Q40 350 38 404', shade(velvet), 4)) + bow(20, 280, 22, gold)
const drapes = rows([472, 960], x => box(x, 48, 62, 402, 0, shade(velvet, 0.7))) +
  place(drape, 466, 48) + place(drape, 1028, 48, { flip: true })
const pelmet = several(7, i => solid(egg(518 + i * 78, 62, 44, 36), velvet)) + block(472, -12, 580, 68, 14, shade(velvet, 0.2)) +
  rod('M480 54H1040', gold, 7) + rows([[746, 19], [690, 11], [802, 11]], (x, r) => star(x, 27, r, gold))
const hanging = drawing => cutOut(drawing, spot(stageX, 60), { anchor: [0.5, 1], size: [556, 390] })   // wide enough to leave the view

// The answers lie on the rail of the front row: quilted plush, with a lantern at each end.
const frontRow = box(0, 0, 1024, 120, 0, down('#7a62c4', '#a590e8'), { see: 0.9 }) +
  several(19, i => stroke(`M${i * 64 - 96} 0l128 128M${i * 64 - 96} 128l128 -128`, '#6a54b0', 3, 0.4)) +
  several(17, i => bead(i * 64 - 32, 64, 4, '#e6d2a0')) + block(-20, -8, 1064, 18, 6, gold) + both(s => lantern(512 + s * 448, 8, 104, '#ffc94a'))

// The head with ears and hat, as its shadow shows them.
function button(name) {
  const figure = posed(friend(name)), size = Math.min(0.58, 104 / (-bounds(figure).top - 92))
  return picture(170, 116, plate(170, 116, '#fff6e3', { deep: 6 }), clipped(0, 0, 170, 110, 26, place(figure, 85, 110 + 90 * size, { size })))
}

const hero = slot => child('dino', face('happy'), { slot })

export default {
  game: [4, 6],
  tile: box(0, 0, 118, 118, 0, '#ffd488') + disc(59, 60, 60, glow('#fffdf0')) +
    silhouette(place(posed(friend('mirel'), 'wave', 0.3), 59, 116, { size: 0.35 }), dusk) +
    place(drape, -2, 0, { size: 0.3 }) + place(drape, 120, 0, { size: 0.3, flip: true }),
  files: lang => ({
    ...narrated({
      opText: lang('커튼 뒤에 누가 숨어 있을까요?', 'Who is hiding behind the curtain?'),
      edText: lang('그림자의 주인을 모두 찾았어요!', 'You knew every shadow!'),
      opVal: faceOf(210, 456, 1.2), edVal: faceOf(330, 440, 0.9),
    }),
    'title.mp3': voice(lang('누구의 그림자일까?', 'Whose shadow is it?')),
    'narr_main.mp3': voice(lang('누구의 그림자일까요? 아래에서 친구를 찾아 눌러요!', 'Whose shadow is that? Find the friend below, and tap!')),
    'snd_success.mp3': effect('done'),
    'card_0.mp3': effect('twinkle'),           // the friend says the name
    'op.jpg': picture(1024, 614, attic, blind, shadowOf('mirel', 'a'), drapes, pelmet, standing(hero(), 210, 456, 1.2, 'point', 0)),
    'ed.jpg': picture(1024, 614, attic, drapes, pelmet,
      rows([['hulm', 640, 416], ['kukku', 850, 416], ['sisel', 570, 446], ['mirel', 746, 446], ['fennic', 920, 446], ['dabu', 150, 440]],
        (name, x, y, i) => standing(friend(name), x, y, 0.85, i % 2 ? 'cheer' : 'wave', 0)),
      standing(hero(), 330, 440, 0.9, 'wave', 0), rows([[640, 150], [860, 140]], (x, y) => twinkle(x, y, 16))),
    'all_back.jpg': picture(1024, 614, attic, shadow(192, 458, 74), shadow(stageX, boards, 66), drapes),
    'kid_a.json': skeleton(hero('face1'), ['stand', 'cheer'], { size: 1.2, middle: 188 / 1.2 }),
    ...filesOf(names, name => ({
      [`${name}_yaho.mp3`]: voice(`${lang('맞아!', 'Yes!')} ${itsMe(lang, name)}`, name),
      [`${name}_cry.mp3`]: voice(lang('아니야, 다시 잘 봐!', "That's not me! Look again!"), name),
      ...filesOf(['a', 'b', 'c'], (variant, i) => ({ [`${name}_${variant}.json`]:
        skeleton(actor(name, variant), [['cheer', 'dance', 'hop'][i]], { size: tall, middle: (boards - 244) / tall }) })),
    })),
    'data_item.plist': sheet({
      'blind_1.png': cropped(hanging(blind)),
      'remove_curtain.png': cropped(hanging(shape(cloth, white))),
      'blind_2.png': cropped(cutOut(pelmet, spot(stageX, 60), { size: [556, 120] })),
      'x.png': cross,
      'tray.png': picture(1024, 120, frontRow),
      ...filesOf(names, name => ({
        [`icon_${name}.png`]: button(name),
        ...filesOf(['a', 'b', 'c'], variant => ({ [`blind_${name}_${variant}.png`]: cutOut(shadowOf(name, variant), spot(stageX, 244)) })),
      })),
    }),
    'data_card.plist': sheet(filesOf(names, (name, i) => ({ [`${name}.png`]: friendCard(name, i) }))),
  }),
}
