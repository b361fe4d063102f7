// A classroom in the morning. The child stands at the blackboard with a pointer, and the pupils come in from the left.
import {
  again, alive, bead, books, both, bow, box, bunting, cardOf, childIn, clock, cream, cutOut, disc, down, egg, face, faceOf, filesOf, friend,
  gold, holding, icon, inTurn, lighter, move, narrated, oval, picture, pivoted, place, plump, posed, rod, rounded, rows, rug, several,
  shade, shadow, sheet, skeleton, slab, solid, spot, standing, star, stroke, together, toTheRight, voice, walls, white, window, wood, words,
} from '../../../kit.mjs'
import { hats } from './job.crew.mjs'

const slate = '#3f8f7f', chalk = '#fffaf0'

// ---- the room
const board = solid(slab(-278, -126, 278, 126, 22), wood) + box(-264, -112, 528, 222, 12, down(lighter(slate, 0.1), slate))
const ledge = solid(slab(-286, 112, 286, 132, 9), shade(wood, 0.15)) + rows([white, '#ffb3c7', '#ffe97f'], (colour, i) =>
  rod(`M${-40 + i * 38} 107h24`, colour, 8))
const doodles = rows([[-236, -86], [238, 80]], (x, y) => star(x, y, 11, 'none', { line: chalk, width: 2.5, see: 0.5 })) +
  stroke('M-230 84q14 -14 28 0t28 0t28 0', chalk, 3, 0.35)
const classroom = walls(1024, 614, 396, '#fff0bd', { paper: 'dots' }) + window(96, 200, { w: 130, h: 150, curtain: '#9fdcc8' }) +
  bunting([242, 82], [796, 82], 6, 0.7) + clock(850, 70, { size: 0.8 }) +
  place(board + ledge, 519, 237) + shadow(682, 420, 54) + shadow(906, 446, 70) +
  rows([[660, 402, '#ff8f9c', 1], [704, 402, '#8fcbff', 2], [682, 366, '#ffd166', 3]], (x, y, colour, n) =>
    solid(slab(x - 20, y - 18, x + 20, y + 18, 7), colour) + words(`${n}`, x, y, 28, white))
const desk = shadow(340, 452, 74) + both(s => rod(`M${340 + s * 52} 404V448`, '#8fb8f5', 10)) + solid(slab(280, 398, 400, 422, 6), '#8fb8f5') +
  solid(slab(268, 388, 412, 404, 8), wood) + books(312, 388, { size: 0.62 }) + icon('red-apple', 376, 372, 36)

// ---- the class
const teacher = holding(childIn(({ band }) => ({ sleeves: '#ff9f8a', trousers: '#5a6cc0', shoes: '#5a6cc0',
  hat: solid('M-40 -204V-226H40V-204Q0 -216 -40 -204Z', '#5a6cc0') + solid(rounded(5, [-74, -232], [0, -254], [74, -232], [0, -214]), '#6f82d8') +
    stroke('M0 -235L60 -228V-206', gold, 3.5) + bead(60, -202, 6, gold),
  body: plump(band(-120, -20), '#ff9f8a') + plump(rounded(4, [-22, -116], [22, -116], [0, -70]), white) + bow(0, -100, 13, '#5a6cc0') +
    bead(0, -58, 4, gold) + bead(0, -42, 4, gold) }), face('smile')),
  rod('M4 10L-24 -66', wood, 7) + star(-27, -74, 13, gold), { hand: 'L', swings: true })
const [teacherX, floor, teacherSize] = [906, 444, 1.2], pupilX = 160

// The places at which the game puts a pupil that comes, asks and goes; then what it says: two questions, two thanks, two doubts.
const pupils = lang => ({
  gavi: [[[39, 314], [178, 308], [175, 314]], lang(['선생님, 답이 뭐예요?', '어떤 숫자가 맞아요?'], ['Teacher, what\'s the answer?', 'Which number is it?'])],
  dabu: [[[33, 320], [185, 316], [167, 320]], lang(['선생님, 과일이 몇 개예요?', '같이 세어 주세요!'],
    ['How many does that make?', 'Please count with me!'])],
  mirel: [[[46, 313], [179, 313], [175, 313]],
    lang(['선생님, 물음표 자리에 뭐가 들어가요?', '어떤 그림이 맞아요?'], ['Teacher, what\'s missing here?', 'Which picture belongs there?'])],
  sisel: [[[44, 298], [184, 300], [176, 298]], lang(['선생님, 간식이 몇 개예요?', '몇 개인지 알려 주세요!'],
    ['How many snacks is that?', 'Please tell me how many!'])],
})
const replies = lang => lang(['아하, 알겠어요!', '고마워요!', '어? 아닌 것 같아요.', '음, 다른 문제로 해 봐요!'],
  ['Oh, now I see!', 'Thank you!', 'That\'s not quite it.', 'Let\'s try another one!'])
const walking = (step, from, to) => together(inTurn(step, step), { all: { shift: [from, to], even: true } })
const pupilMoves = [{ animation: walking(toTheRight('walk'), -270, 0) }, { '2_1': 'talk', '2_2': 'cheer', '2_3': inTurn('shake', 'shake', move(0.1)) },
  { animation: walking('walk', 0, -290) }]

// ---- the lessons; each picture is drawn about its middle, and is some 120 points large
export const paints = { red: '#e03a40', yellow: '#ffe93a', blue: '#5aa5ff', orange: '#ff9420', green: '#62cf80', purple: '#8a4fdc' }
const inks = ['#ff6b7d', '#ff9430', '#f2b01e', '#55c24e', '#3fb0f0']
const heaps = [[[0, 0]], [[-27, 0], [27, 0]], [[0, -26], [-27, 24], [27, 24]], [[-26, -26], [26, -26], [-26, 26], [26, 26]],
  [[-36, -38], [36, -38], [0, 0], [-36, 38], [36, 38]]]
const foods = { apple: 'red-apple', orange: 'tangerine', bread: 'bread', cookie: 'cookie' }
/** With as many beads below it, in rows of five, for those who count but don't read. */
const number = n => words(`${n}`, 0, -12, 92, inks[(n - 1) % 5], { edge: white, width: 12 }) +
  box(-48, 28, 96, n > 5 ? 37 : 21, 10.5, lighter(inks[(n - 1) % 5], 0.8), { line: white, width: 2 }) +
  several(n, i => bead(i % 5 * 18 - 36, 38.5 + Math.floor(i / 5) * 16, 7, inks[(n - 1) % 5]))
const splat = 'M0 -50C20 -56 22 -34 38 -36C60 -34 54 -12 48 -2C62 18 46 36 30 34C24 58 -2 56 -10 42C-34 54 -52 34 -44 16C-62 0 -54 -26 -34 -26C-34 -46 -16 -48 0 -50Z'
const paint = name => stroke(splat, white, 8) + solid(splat, paints[name])
const sign = d => stroke(d, chalk, 9)
const signs = [sign('M-18 0H18M0 -18V18'), sign('M-18 0H18'), sign('M-17 -10H17M-17 10H17'), sign('M-38 0H34M14 -20L36 0L14 20'),
  box(-48, -54, 96, 108, 22, white, { see: 0.18 }) + words('?', 0, 2, 92, gold, { edge: white, width: 8 })]

const faced = (drawing, x, y, size) => posed(alive(drawing, { face: { at: [x, y], size } }))
const small = (figure, size) => place(posed(figure), 0, 118 * size, { size })
const deer = (fur, antlers) => faced(antlers + rows([-6, 6, 28, 40], x => rod(`M${x} 28V54`, shade(fur, 0.2), 8)) + bead(48, 8, 7, cream) +
  solid(egg(16, 20, 33, 19), fur, antlers ? '' : rows([[14, 14], [28, 12], [36, 22], [22, 24]], (x, y) => disc(x, y, 3.2, white))) +
  both(s => place(solid(egg(0, 0, 14, 7), fur), -14 + s * 29, -28, { turn: s * -25 })) +
    solid(egg(-14, -12, 27, 24), fur, oval(-14, 3, 14, 10, cream)) +
  oval(-14, -5, 4, 3, '#6b4340'), -14, -14, 0.44)
const lion = friend('lion')
// The young one and the grown one, in the order of their cards.
const families = {
  butterfly: [faced(rows([[42, 22], [24, 12], [4, 22], [-14, 14]], (x, y, i) => bead(x, y, 15, i % 2 ? '#8fdc6a' : '#62c95a')) +
    both(s => stroke(`M${-30 + s * 7} -24l${s * 6} -14`, '#4fa04a', 3) + disc(-30 + s * 13, -39, 4, '#ff8fb5')) +
      solid(egg(-30, -6, 24), '#a5e070'), -30, -9, 0.42),
    faced(both(s => solid(egg(s * 26, 24, 21, 20), '#ffb347') + solid(egg(s * 31, -16, 27, 27), '#ff8fb5', disc(s * 37, -18, 10, cream)) +
      stroke(`M${s * 5} -34q${s * 2} -12 ${s * 12} -16`, '#8f6fe8', 3)) + solid(egg(0, 12, 9, 30), '#a58fe8') +
      solid(egg(0, -20, 18), '#ffe9b0'), 0, -22, 0.33)],
  cock: [small(friend('chick'), 0.38), icon('rooster', 0, 0, 116)],
  frog: [faced(solid('M6 -12Q30 -18 38 -2Q46 4 56 -8Q56 26 30 18Q18 10 6 16Z', '#9a8db5') + solid(egg(-16, 0, 32, 27), '#6f6390'), -18, -4, 0.5),
    small(friend('frog'), 0.5)],
  lion: [faced(rod('M16 40Q44 44 42 20', '#ffcf66', 6) + bead(42, 16, 7, '#ec8434') +
    solid(egg(0, 28, 22), '#ffcf66', oval(0, 32, 12, 14, cream)) +
    both(s => bead(s * 15, 46, 8, '#ffcf66') + bead(s * 23, -34, 11, '#ffcf66') + disc(s * 23, -34, 5, '#ec8434')) +
    solid(egg(0, -12, 32, 28), '#ffcf66', oval(0, 1, 14, 11, cream)) + oval(0, -6, 4.5, 3, '#b5603a'), 0, -15, 0.5), small(lion, 0.46)],
  deer: [place(deer('#e8a868', ''), 0, 4, { size: 0.85 }),
    deer('#c4844e', both(s => rod(`M${-14 + s * 10} -32l${s * 12} -24m${-s * 6} 12l${s * 16} -4m${-s * 16} 4l${-s * 5} -12`, '#f5dcae', 5)))],
}
const cardWith = (drawing, colour) => cardOf(place(drawing, 220, 218, { size: 2.6 }), colour)

const show = isOver => picture(1024, 614, classroom, rug(512, 530, { w: 760, colour: '#bfe3ff' }), place(doodles, 519, 237), isOver
  ? rows([400, 519, 638], (x, i) => star(x, 200 - i % 2 * 20, 40 + i % 2 * 14, gold)) +
    rows(['gavi', 'dabu', 'mirel', 'sisel'], (name, i) => standing(friend(name), 150 + i * 180, 448, 0.86, 'cheer', 0))
  : rows([number(1), signs[0], number(2), signs[2], signs[4]], (drawing, i) => place(drawing, 341 + i * 89, 228, { size: 0.9 })) + desk +
    standing(friend('mirel'), pupilX, 470, 1.05, 'wave'),
  standing(teacher, teacherX, 470, teacherSize, 'still'))

export default {
  game: [2, 6],
  tile: box(0, 0, 118, 118, 0, '#fff0bd') + solid(slab(6, 10, 112, 76, 8), wood) + box(11, 15, 96, 55, 5, slate) +
    words('1+2', 40, 36, 27, chalk) + place(posed(teacher), 80, 146, { size: 0.42 }),
  files: lang => ({
    ...narrated({
      opText: lang('오늘은 내가 선생님! 친구들을 가르쳐 줘요!', 'Today you are the teacher! Help your class!'),
      edText: lang('수업 끝! 선생님, 고맙습니다!', 'School is over! Thank you, teacher!'),
      opVal: faceOf(teacherX, 470, teacherSize), edVal: faceOf(teacherX, 470, teacherSize),
    }),
    'title.mp3': voice(lang('나는 선생님!', 'The teacher!')),
    'narr_01.mp3': voice(lang('맞는 답을 눌러요!', 'Tap the right answer!')),
    'card_0.mp3': voice(lang('정답이에요!', 'That\'s right!')),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(teacher, teacherSize),

    ...filesOf(Object.entries(pupils(lang)), ([name, [places, questions]]) => ({
      ...filesOf(places, ([x, y], i) => ({ [`${name}_${i + 1}.json`]:
        skeleton(friend(name), pupilMoves[i], { aside: x - pupilX, middle: floor - y }) })),
      ...filesOf([...questions, ...replies(lang)], (text, i) => ({ [`snd_${name}${i + 1}.mp3`]: voice(text, name) })),
    })),
    'teacher.json': skeleton(teacher, [together('stand', { armL: { turn: again(2, 0, 16) } }), together('cheer', { heldL: { turn: [-80] } }),
      together('shake', { mood: { look: ['surprised'] } })],
      { size: teacherSize, aside: (880 - teacherX) / teacherSize, middle: (floor - 219.5) / teacherSize, names: { face0: 'face0_0' } }),
    'a_desk.png': cutOut(desk, spot(217, 405)),
    'a_1.png': picture(1024, 172, solid(slab(104, 40, 924, 168, 44), '#8fb8f5', box(116, 50, 796, 106, 34, '#cfe3ff'))),
    'a_2.png': picture(164, 156, solid(slab(4, 4, 160, 148, 34), gold), box(13, 12, 138, 128, 26, down(white, cream))),
    'data_item.plist': sheet({
      'back.jpg': picture(1024, 614, classroom),
      'b.png': picture(534, 250, place(doodles, 267, 125)),
      ...filesOf(signs, (drawing, i) => ({ [`c_symbol_${i + 1}.png`]: pivoted(drawing) })),
      ...filesOf([...Array(10).keys()], i => ({ [`d_number_${i + 1}.png`]: picture(130, 140, place(number(i + 1), 65, 66)) })),
      ...filesOf(Object.entries(foods), ([word, name]) => filesOf(heaps, (heap, i) =>
        ({ [`d_${word}_${i + 1}.png`]: pivoted(rows(heap, (x, y) => icon(name, x * 1.15, y * 1.15, i ? 60 : 80))) }))),
      ...filesOf(Object.keys(paints), name => ({ [`d_color_${name}.png`]: pivoted(paint(name)) })),
      ...filesOf(Object.entries(families), ([name, ages]) =>
        filesOf(ages, (drawing, i) => ({ [`e_animal_${name}_${i + 1}.png`]: pivoted(drawing) }))),
    }),
    'data_card.plist': sheet({
      ...filesOf([...Array(10).keys()], i => ({ [`${i + 1}.png`]: cardWith(number(i + 1), lighter(inks[(i + 2) % 5], 0.6)) })),
      ...filesOf(['orange', 'green', 'purple'], (name, i) => ({ [`${12 + 2 * i}.png`]: cardWith(paint(name), lighter(paints[name], 0.7)) })),
      ...filesOf(Object.values(families).flat(), (drawing, i) => ({ [`${17 + i}.png`]: cardWith(drawing, '#c8ecff') })),
    }),
  }),
}
