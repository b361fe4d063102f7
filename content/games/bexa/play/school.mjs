// The school's show: a vehicle hides behind the curtain of a little stage in the yard.
import {
  aside, bead, block, both, bounds, box, bunting, cardOf, child, cloud, cropped, disc, down, face, faceOf, fence, glow, gold, greens,
  hill, icon, narrated, oval, picture, pivoted, place, plump, posed, rows, school, several, sheet, silhouette, skeleton, skies, sky, slab,
  solid, standing, star, stroke, tree, vehicle, voice, white, words,
} from '../../../kit.mjs'
import { calmly, cardColours, cross, forEach } from './outing.parts.mjs'

const inShadow = ['teskel', 'yarro', 'gusto', 'lumio', 'brimo', 'valo', 'mava', 'wumba']
const inPart = ['gusto', 'tufo', 'hozu', 'mava', 'vrinn', 'bexa', 'oskel', 'wumba']
// By the numbers of their cards. The sixth is Bexa's and Valo's.
const kinds = [
  ['소방차', 'The fire engine'], ['굴착기', 'The digger'], ['경찰차', 'The police car'], ['청소차', 'The street sweeper'], ['레미콘', 'The cement mixer'],
  ['버스', 'The bus'], ['헬리콥터', 'The helicopter'], ['꼬마 견인차', 'The little tow truck'], ['견인차', 'The tow truck'], ['유조차', 'The tanker'],
  ['택시', 'The taxi'], ['택배 트럭', 'The delivery truck'],
]

// The curtain's middle is (645, 282) of the screen; vehicles stand `boards` below it.
const [wide, high] = [540, 380], boards = 164, size = 1.55
const onStage = drawing => place(drawing, 645, 282)
const cloth = (colour, fold) => box(-wide / 2, -high / 2, wide, high, 0, colour) +
  several(9, i => box(i * 60 - 254, -high / 2, 26, high, 0, fold, { see: 0.35 })) + box(-wide / 2, high / 2 - 14, wide, 14, 0, gold)
const lit = cloth(down('#ffe9b0', '#ffdf94'), '#fff6d6') + oval(0, 10, 260, 170, glow(white))
const peepholes = [[-104, 0], [0, -10], [104, 0], [-104, 86], [0, 86], [104, 86]], r = 78
const peeping = ([x, y]) => `<mask id="hole${x}${y}">${box(-300, -200, 600, 400, 0, white)}${disc(x, y, r, '#000000')}</mask>` +
  `<g mask="url(#hole${x}${y})">${cloth(down('#8f7ae8', '#7660d4'), '#a996f5') +
    rows([[-210, -100], [-70, -120], [90, -110], [215, -80], [-220, 50], [220, 90], [-200, 140]], (a, b) => star(a, b, 13, '#ffe680'))}</g>` +
  disc(x, y, r + 3, 'none', { line: gold, width: 10 })
const curtain = drawing => cropped(pivoted(drawing, { size: [wide, high] }))
const shadowOf = key => place(silhouette(posed(vehicle(key)), '#5d4a86'), 0, boards, { size })

const valance = several(10, i => plump(slab(i * 62 - 310, 14, i * 62 - 248, 62, 4, 31), i % 2 ? '#fff6e3' : '#ff7b7b')) +
  block(-318, 8, 636, 20, 10, gold)
const theatre = onStage(box(-wide / 2, -high / 2, wide, high, 0, down('#bfe6ff', '#eaf8ff')) + oval(0, 20, 260, 180, glow(white)) +
  bunting([-270, -140], [270, -140], 30) + box(-wide / 2, 128, wide, 64, 0, down('#f0c48e', '#e3af78')) +
    oval(0, boards - 2, 200, 14, '#c98f58', { see: 0.4 }) +
  both(s => solid(slab(s * 288 - 19, -196, s * 288 + 19, 196, 8), '#ff7b7b',
    several(8, i => stroke(`M${s * 288 - 24} ${i * 52 - 160}l48 -26`, '#fff6e3', 16)))) +
  block(-324, 188, 648, 40, 12, '#d9975c') + several(11, i => bead(i * 58 - 290, 206, 7, '#fff3b0')))
const yard = sky(1024, 400, skies.morning) + cloud(250, 120, 0.6) + hill(1024, 614, 310, greens.far, { swing: 10 }) + tree(1000, 372, 2, '#ffc46b') +
  school(235, 350, 1.02) + fence(0, 372, 47) + box(0, 370, 1024, 244, 0, down('#f7e3b8', '#efcf98')) +
  box(0, 504, 1024, 110, 0, down('#8fc4ff', '#a9b4ff')) + box(0, 500, 1024, 6, 0, white) +   // blue stays fresh under the dark tray
  stroke('M-20 540Q500 590 1044 540M-20 584Q500 636 1044 584', white, 5, 0.7) +
    icon('backpack', 990, 478, 62)
// In title and ending the theatre is a little smaller and higher, above the words.
const show = behind => box(0, 560, 1024, 54, 0, '#a9b4ff') + place(yard, 0, -40) +
  place(theatre + onStage(behind) + place(valance, 646, 62), 45, -30, { size: 0.93 })

const host = child('fox', face('happy'), { slot: 'face0_0' })
const fitted = (drawing, w, h) => {
  const { left, top, right, bottom } = bounds(drawing), size = Math.min(w / (right - left), h / (bottom - top))
  return place(drawing, -size * (left + right) / 2, -size * (top + bottom) / 2, { size })
}
const choice = key => picture(180, 106, block(2, 2, 176, 102, 22, white, 6), place(fitted(posed(vehicle(key)), 152, 88), 90, 50))
const inBothModes = make => ({ ...forEach(inShadow, (key, n) => make('shadow', key, n)),
  ...forEach(inPart, (key, n) => make('part', key, n)) })

export default {
  game: [2, 4],
  tile: box(0, 0, 118, 118, 0, '#ffe9b0') + place(silhouette(posed(vehicle('gusto')), '#5d4a86'), 60, 96, { size: 0.3 }) +
    place(valance, 59, 2, { size: 0.42 }) + words('?', 59, 72, 36, white),
  files: lang => ({
    ...narrated({
      opText: lang('학교에 친구들이 놀러 왔어요.\n커튼 뒤에 누가 숨었을까요?', 'Our friends have come to school.\nWho is hiding behind the curtain?'),
      edText: lang('숨은 친구를 모두 맞혔어요!', 'You guessed every one of them!'), opVal: faceOf(130, 452, 1.1), edVal: faceOf(130, 452, 1.1),
    }),
    'title.mp3': voice(lang('누구일까요?', 'Guess who!')),
    'narr_1.mp3': voice(lang('누가 숨었을까요? 아래에서 골라 눌러요!', 'Who is hiding there? Tap the right picture!')),
    'snd_cry.mp3': aside(lang('어어!', 'Uh-oh!'), 'child'),
    ...forEach([['맞았어!', "That's right!"], ['찾았다!', 'Found you!'], ['우아, 잘한다!', 'Well done!']], (praise, n) =>
      ({ [`snd_good_${n}.mp3`]: voice(lang(...praise), 'child') })),
    ...forEach(kinds, ([korean, english], n) => ({ [`card_${n}.mp3`]: voice(lang(`${korean}!`, `${english}!`)) })),

    'op.jpg': picture(1024, 614, show(lit + shadowOf('gusto') + words('?', -10, 60, 130, white)), standing(host, 130, 452, 1.1, 'point', 0)),
    'ed.jpg': picture(1024, 614, show(place(posed(vehicle('gusto'), 'cheer'), 0, boards, { size }) + icon('party-popper', -210, -70, 84)),
      standing(host, 130, 452, 1.1, 'wave', 0)),
    'all_back.jpg': picture(1024, 614, yard, theatre, oval(119, 488, 70, 11, '#20203a', { see: 0.14 })),
    'all_b.json': skeleton(host, ['point', 'cheer', 'shake'].map(one => calmly(one)), { size: 1.15, middle: 104, aside: 12 }),
    ...inBothModes((mode, key) => ({ [`${mode}_${key}.json`]: skeleton(vehicle(key), ['wave'], { size, middle: boards / size }) })),
    'data_item.plist': sheet({
      'all_a.png': pivoted(valance), 'shadow_tent.png': curtain(lit),
      ...forEach(peepholes, (hole, n) => ({ [`part_tent_${n}.png`]: curtain(peeping(hole)) })),
      ...forEach(inShadow, key => ({ [`shadow_blind_${key}.png`]: pivoted(shadowOf(key)) })),
      ...inBothModes((mode, key) => ({ [`${mode}_card_${key}.png`]: choice(key) })),
      'o.png': pivoted(disc(0, 0, 36, 'none', { line: white, width: 24 }) + disc(0, 0, 36, 'none', { line: '#55c24e', width: 14 })),
      'x.png': pivoted(cross(44)),
    }),
    'data_card.plist': sheet(inBothModes((mode, key, n) => ({
      [`${mode}_${key}.png`]: cardOf(place(fitted(posed(vehicle(key), 'wave'), 340, 290), 220, 224), cardColours[n % 6]),
    }))),
  }),
}
