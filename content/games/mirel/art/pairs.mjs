// Pairs of cards on a wooden stand: in the sea, in the garden, in the sky and among toys.
import {
  bead, block, blossom, both, bounds, box, bunting, cardOf, cloud, disc, down, effect, glow, icon, lighter, mushroom, picture, place,
  placeCalled, posed, rod, rows, several, shade, shadow, sheet, star, stroke, underWords, voice, walls, white, wood,
} from '../../../kit.mjs'
import { balloon, beachBall, blue, cheering, coral, orange, pink, present, red, string, swimming, violet, yellow } from './search.parts.mjs'
import * as the from './stickers.figures.mjs'

// The stand leaves free only the sides and the top, so that is where each place has its things.
const sea = () => placeCalled('reef') + coral(24, 600, pink, 1.5) + coral(1000, 604, orange, 1.3) + star(300, 590, 17, orange) +
  icon('spiral-shell', 700, 586, 44) +
  rows([[470, 58], [550, 34], [620, 70], [820, 50]], (x, y, i) => swimming(the.fish([yellow, pink][i % 2]), x, y, 0.3))
const garden = () => placeCalled('flowerBed') + rows([[26, 200, yellow], [996, 170, white], [44, 380, violet], [986, 350, orange]],
  (x, y, colour) => rod(`M${x} ${y}Q${x - 14} ${y + 120} ${x} 560`, '#6cc26a', 8) + place(blossom(36, colour, 8), x, y)) +
  bunting([340, 0], [930, 0], 30) + mushroom(250, 604, 1.2) + mushroom(780, 606, 1)
const sky = () => placeCalled('dream') + disc(700, 50, 110, glow('#fff6c4'), { see: 0.4 }) + swimming(the.moony(), 700, 54, 0.5) +
  rows([[420, 56], [510, 34], [590, 66], [830, 48], [30, 230], [994, 270]], (x, y) => stroke(`M${x} 0V${y}`, '#c9c4fa', 2.5) +
    star(x, y, 19, '#ffe680')) + rows([[10, 390], [1014, 420]], (x, y) => cloud(x, y, 0.7, '#e6e0ff'))
const toyShop = () => walls(1024, 614, 500, '#ffe9a8', { paper: 'dots' }) +
  bunting([330, 0], [630, 0], 30) + bunting([630, 0], [930, 0], 30) +
  rows([[34, 190, red], [28, 290, blue], [992, 210, violet], [996, 310, orange]], (x, y, colour) =>
    string(x, y, [x, 520]) + balloon(x, y, colour)) +
  present(30, 590, pink, 1.1) + present(994, 592, blue, 1.1) + beachBall(250, 608, red, 20)

// Each face has a colour of its own, which helps to remember it.
const grounds = ['#bfe9ff', '#fff0a8', '#d9ccff', '#c6f2c0', '#ffd3e2', '#ffdcb4']
const stages = {
  a: { where: sea, back: '#3f9be8', sign: 'ring-buoy',
    faces: () => [the.fish(orange), the.whale(), the.submarine(), the.jellyfish(), the.seal(), the.octopus()] },
  b: { where: garden, back: '#ff7fae', sign: 'four-leaf-clover',
    faces: () => [the.butterfly(), the.bird(blue), the.bee(), the.ladybird(), the.caterpillar(), the.snail(violet)] },
  c: { where: sky, back: '#7d6be0', sign: 'crescent-moon',
    faces: () => [the.sunny(), the.planet(violet, '', pink), the.starry(), the.kite(), the.cloudy('#9fd4ff'), the.owl()] },
  d: { where: toyShop, back: '#36bfa6', sign: 'wrapped-gift',
    faces: () => [the.duckling(), the.spinningTop(), the.lollipop(), the.gingerbread(), the.iceCream(), the.jackInTheBox()] },
}

/** As large as fits into a box around the place. */
function fitted(figure, x, y, w, h) {
  const drawing = posed(figure), { left, top, right, bottom } = bounds(drawing)
  return place(place(drawing, -(left + right) / 2, -(top + bottom) / 2), x, y, { size: Math.min(w / (right - left), h / (bottom - top)) })
}

// A card is 154 x 196, around the origin.
const blank = (edge, colour) => box(-76, -93, 152, 190, 20, shade(edge, 0.4)) + box(-76, -97, 152, 189, 20, white) +
  box(-68, -89, 136, 173, 14, down(lighter(colour, 0.25), colour))
const backOf = ({ back, sign }) => blank(back, back) + box(-60, -81, 120, 157, 10, 'none', { line: white, width: 2.5, see: 0.55 }) +
  both(side => rows([-62, 58], y => star(side * 41, y, 9, '#fff3b0'))) + disc(0, -2, 44, lighter(back, 0.45)) + disc(0, -2, 37, '#fffaf0') +
  icon(sign, 0, -2, 50)
const faceOf = (figure, { back }, ground) => blank(back, ground) + disc(0, 0, 66, glow(white)) + fitted(figure, 0, 0, 128, 148)
const inFrame = drawing => picture(154, 196, place(drawing, 77, 98))
// A pair is shown from behind: any of the six faces may be the one that wasn't dealt.
const twins = stage => both(side => place(backOf(stage), side * 72, 0, { turn: side * 10 }))

// The game shows it at 87 in a hundred; its ledges lie under the cards' feet then.
const stand = picture(1024, 538, box(16, 20, 992, 470, 26, down('#f7dcb0', '#efc794')),
  several(12, i => box(52 + i * 80, 20, 40, 470, 0, white, { see: 0.22 })), rows([14, 1010], x =>
    block(x - 10, 24, 20, 510, 9, wood) + bead(x, 18, 13, red)), rows([206, 478], y => block(2, y, 1020, 28, 13, wood, 7)))

export default {
  game: [3, 7],
  tile: place(backOf(stages.b), 40, 56, { size: 0.36, turn: -12 }) +
    place(blank(pink, grounds[1]) + icon('lady-beetle', 0, 0, 116), 76, 60, { size: 0.38, turn: 10 }),
  files: lang => {
    const dealt = Object.entries(stages).map(([name, stage]) => [name, stage, stage.faces()])
    return {
      'title.mp3': voice(lang('같은 그림 찾기!', 'Find the pairs!')),
      'narr_01.mp3': voice(lang('카드를 두 장씩 뒤집어서 같은 그림을 찾아보세요!', 'Turn over two cards. Find the ones that look the same!')),
      'card_0.mp3': voice(lang('똑같은 짝꿍!', 'Two of a kind!')),
      'snd_good.mp3': voice(lang('우아, 짝을 다 찾았다!', 'Hooray, you found every pair!'), 'mirel'),
      'snd_card_turn.mp3': effect('slide'), 'snd_success.mp3': effect('fanfare', underWords),
      'ed_1.json': cheering('#ffc4dc', '#b9a4ff', place(twins(stages.c), 30, -34, { size: 0.36 })),
      ...Object.fromEntries(dealt.map(([name, { where }]) =>
        [`back_${name}.jpg`, picture(1024, 614, where(), shadow(79, 576, 30), shadow(945, 576, 30))])),
      'data_item.plist': sheet({
        'back_box.png': stand,
        ...Object.fromEntries(dealt.flatMap(([name, stage, faces]) => [
          [`${name}.png`, inFrame(backOf(stage))],
          ...faces.map((figure, i) => [`${name}_${i + 1}.png`, inFrame(faceOf(figure, stage, grounds[i]))]),
        ])),
      }),
      'data_card.plist': sheet(Object.fromEntries(dealt.map(([name, stage]) =>
        [`${name}_card.png`, cardOf(place(twins(stage), 220, 220, { size: 1.08 }), lighter(stage.back, 0.3))]))),
    }
  },
}
