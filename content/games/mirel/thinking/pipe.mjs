// Pipes: a wall of them stands between the child's water tank and a shower, and below the shower somebody waits for water.
import {
  across, again, alive, around, bead, block, both, box, bush, cardOf, child, cloud, cropped, disc, down, drop, effect, egg, face, faceOf,
  fence, filesOf, friend, gold, hill, lighter, lilyPad, looking, move, narrated, oval, palm, picture, pivoted, place, posy, reeds, rock,
  rod, rows, several, shade, shadow, shape, sheet, skeleton, skies, sky, slab, solid, spin, standing, stroke, sun, sway, together, tree,
  voice, white, windmill, withPart, wood,
} from '../../../kit.mjs'

const [plain, lit, water] = ['#ff9f6b', '#3a9ff5', '#6fd3ff']

// ---- the pipes: a cell is 125 points wide, and they meet at the middle of its edges -----------------------------------
const tube = (d, colour) => rows([[shade(colour, 0.6), 60], [colour, 54], [lighter(colour, 0.22), 36], [lighter(colour, 0.5), 10]],
  (tone, width) => `<path d="${d}" fill="none" stroke="${tone}" stroke-width="${width}"/>`)
const collar = colour => box(-37, 47, 74, 15, 6, across(lighter(colour, 0.5), lighter(colour, 0.7), colour),
  { line: shade(colour, 0.5), width: 1 }) +
  both(side => disc(side * 27, 54.5, 3, shade(colour, 0.6)))
const ends = (colour, ...turns) => rows(turns, turn => place(collar(colour), 0, 0, { turn }))
const corner = colour => tube('M-62 0H-44A44 44 0 0 1 0 44V62', colour) + ends(colour, 0, 90)
const straight = colour => tube('M0 -62V62', colour) + ends(colour, 0, 180)
const piece = drawing => cropped(pivoted(drawing, { size: [125, 125] }))

// Running water is light that adds to what lies below it, so the wall is dark.
const wall = rows([300, 722], x => block(x - 16, 580, 32, 34, 4, wood)) + block(250, 80, 523, 526, 24, wood) +
  several(16, i => box(263 + i % 4 * 125, 93 + (i >> 2) * 125, 122, 122, 14, (i + (i >> 2)) % 2 ? '#2f4f7c' : '#37598a'))
const tank = shadow(120, 600, 120) + tube('M200 529H261', lit) + place(collar(lit), 199, 529, { turn: -90 }) +
  solid(slab(14, 470, 226, 600, 26), '#7f9cf0', box(40, 500, 160, 78, 22, '#e2f7ff', { line: white, width: 6 }),
    shape('M43 526q19 -12 38 0t39 0t38 0t39 0V556q0 19 -19 19H62q-19 0 -19 -19Z', down(water, '#3aa5f0'))) +
  drop(120, 550, 13, white) + block(6, 462, 228, 20, 9, '#a9bcf7') + rod('M76 462V396', '#c3cde2', 14)
const valve = around(3, rod('M0 -28V28', '#ff6b6b', 6)) + disc(0, 0, 30, 'none', { line: '#e8505f', width: 11 }) + bead(0, 0, 9, gold)
const showerHead = tube('M762 154H850A42 42 0 0 1 892 196', lit) + place(collar(lit), 824, 154, { turn: 90 }) +
  solid('M862 188H922Q958 200 962 230H822Q826 200 862 188Z', gold) + block(816, 224, 152, 16, 8, '#ffe08a')
const streams = count => several(count, i => several(5, j => drop((j - 2) * (26 + i * 5), i * 50 + j % 2 * 24, 6)))

// It drips until the pipes are whole. Drawn around the place where the game puts it.
const shower = alive({ drip: [drop(43, 92, 7), 43, 80], jets: [place(streams(5), 43, 84), 43, 80],
  body: place(showerHead, -849, -160) })
const dripping = { length: 2, drip: { lift: [[0, 14], [1.4, 0, 'quickening'], [2, -60]], see: [1, 1, 1, 1, 0] }, jets: { see: [0] } }
const pouring = { length: 0.25, drip: { see: [0] }, jets: { see: [0.9], lift: [25, -25], even: true } }

const hero = child('frog', face('smile'), { slot: 'face0_0' })
const plumber = withPart(hero, 'valve', { at: [-112, -92], on: 'all', shows: place(valve, -112, -92, { size: 1.2 }), under: 'armL' })
const calm = { all: { lift: [0], wide: [1], tall: [1] } }   // the valve stays on its stem
const opening = move(1, { valve: spin(1), armL: { turn: again(2, 50, 90) }, hips: { turn: again(2, -12, -4), shift: [-14] } })

// ---- who waits ---------------------------------------------------------------------------------------------------------
const sunflower = alive({
  stem: rod('M0 -50V-170', '#5cb84f', 12),
  armL: [solid('M0 -84Q-34 -130 -70 -104Q-44 -70 0 -84Z', '#6fcf5a'), -4, -84],
  armR: [solid('M0 -84Q34 -130 70 -104Q44 -70 0 -84Z', '#6fcf5a'), 4, -84],
  body: solid('M-46 -56H46L36 0H-36Z', '#f58a62') + block(-54, -68, 108, 22, 9, '#ffa078'),
  head: [place(around(12, solid(egg(0, -62, 17, 24), gold)) + solid(egg(0, 0, 52, 52), '#e8b06a'), 0, -190), 0, -140],
}, { face: { at: [0, -196], size: 0.9 } })
const wilting = together('sad', { head: { turn: [22, 17, 22], lift: [-16] }, armL: { turn: [-46] }, armR: { turn: [46] } })
const blooming = move(1, looking('happy', 'open'),
  { head: { turn: sway(-9), size: [1.08] }, armL: { turn: sway(20, -8) }, armR: { turn: sway(-20, 8) } })

/** A friend with something on it that the water takes away. */
const troubled = (name, drawing) => withPart(friend(name), 'trouble', { at: [0, -160], on: 'head', shows: drawing })
const sweat = rows([[-84, -222], [86, -214], [62, -250]], (x, y) => drop(x, y, 8))
const mud = rows([[-36, -200, 20], [44, -140, 15], [22, -216, 10], [-50, -140, 11]], (x, y, r) =>
  oval(x, y, r, r * 0.7, '#9a6a48') + disc(x + r * 0.6, y + r * 0.6, r * 0.45, '#9a6a48'))
const relieved = together('cheer', { trouble: { see: [0] } })

const land = (colours, far, near) => sky(1024, 420, colours) + hill(1024, 614, 340, far, { swing: 24 }) +
  hill(1024, 614, 440, near, { swing: 10, from: 2 })
const green = [['#c6ec92', '#a3da70'], ['#a2df66', '#6cc24e']], sand = [['#ffe2a8', '#f7cf8a'], ['#fbd692', '#f0b96b']]
const hollow = colour => oval(892, 562, 112, 34, shade(colour, 0.3)) + oval(892, 566, 102, 27, colour)
const scenes = lang => [
  { who: sunflower, y: 436, moves: [wilting, blooming], colour: '#bfe8ff', name: lang('해바라기!', 'A sunflower!'), voice: 'sisel',
    back: land(skies.day, ...green) + cloud(110, 160, 0.8) + fence(790, 470, 9, 1.1) + tree(50, 420, 1.8) + posy(996, 560, 1.3) +
      posy(800, 590, 1.1, 2),
    cries: lang('목말라요. 물 좀 주세요!', 'I\'m so thirsty. Water, please!'), thanks: lang('와, 힘이 나요!', 'Now I can bloom!') },
  { who: troubled('elephant', sweat), y: 440, moves: ['sad', relieved], colour: '#ffe2a8', name: lang('코끼리!', 'An elephant!'),
    voice: 'elephant',
    back: land(['#ffc98a', '#ffe9b8', '#fff6e3'], ...sand) + sun(110, 170, 44) + palm(990, 470, 1.7) + palm(36, 450, 1.5) +
      rock(800, 592, 0.9, '#e0a878'),
    cries: lang('아, 너무 더워요!', 'Oh, I\'m so hot!'), thanks: lang('아, 시원해요!', 'Nice and cool!') },
  { who: troubled('pig', mud), y: 428, moves: ['sad', relieved], colour: '#c9f0c0', name: lang('돼지!', 'A pig!'), voice: 'pig',
    back: land(skies.morning, ['#ecec9a', '#d5dc78'], green[1]) + windmill(80, 350, 1.1) + fence(790, 480, 9, 1.1, wood) + hollow('#b9835a'),
    cries: lang('진흙이 묻었어요. 씻고 싶어요!', 'I\'m all muddy. I need a shower!'), thanks: lang('깨끗해졌어요!', 'All clean!') },
  { who: troubled('frog', sweat), y: 431, moves: ['sad', relieved], colour: '#ffd6e6', name: lang('개구리!', 'A frog!'), voice: 'frog',
    back: land(skies.evening, ['#b9e6cf', '#a9dfb9'], green[1]) + cloud(120, 170, 0.7, '#ffe9ee') + bush(60, 440, 1.6) + reeds(1000, 545, 2) +
      reeds(796, 530, 1.5) + hollow('#ecd2a0') + stroke('M812 562l20 6l14 -8M944 574l16 -10l18 4', '#c9a670', 3) + lilyPad(976, 590, 1.3),
    cries: lang('연못이 말랐어요!', 'My pond has dried up!'), thanks: lang('개굴개굴, 고마워요!', 'Ribbit! Thank you!') },
]
const ground = 566
const part = (drawing, x, y, w, h) => picture(w, h, place(drawing, -x, -y))

// The title and the ending show one long pipe, before and after. Before, two of its pieces lie in the grass.
const gap = box(-27, -58, 54, 116, 10, white, { see: 0.3 }) +
  `<path d="${slab(-27, -58, 27, 58, 10)}" fill="none" stroke="${white}" stroke-width="4" stroke-linecap="round" stroke-dasharray="8 11"/>`
const fallen = shadow(432, 492, 66) + place(straight(plain), 432, 458, { turn: 90, size: 0.9 }) +
  shadow(744, 494, 46) + place(straight(plain), 744, 438, { size: 0.9 })
const mender = [171, 468, 0.85]                  // on the tank, as in the game
function story([{ back, who, moves }], isMended) {
  const link = isMended ? straight(lit) : gap, at = (drawing, x, y, turn) => place(drawing, x, y, { turn })
  return picture(1024, 614, back, cloud(600, 70, 0.6),
    rows([449, 699], x => shadow(x, 474, 44) + rod(`M${x} 170V466M${x - 34} 184L${x} 240L${x + 34} 184`, wood, 14) + posy(x + 14, 478, 1)),
    tank,
    at(corner(lit), 324, 529, 90), at(straight(lit), 324, 404, 0), at(link, 324, 279, 0), at(corner(lit), 324, 154, 270),
    at(straight(lit), 449, 154, 90), at(link, 574, 154, 90), at(straight(lit), 699, 154, 90),
    isMended ? place(streams(5), 892, 256) : fallen, showerHead, standing(who, 892, ground, 1, moves[+isMended], 0),
    standing(plumber, ...mender, isMended ? together('wave', calm) : 'stand', 0))
}

export default {
  game: [4, 2],
  tile: box(0, 0, 118, 118, 0, '#37598a') + place(corner(plain), 60, 36, { size: 0.66 }) + drop(60, 97, 10) +
    place(straight(lit), -22, 36, { size: 0.66, turn: 90 }),
  files: lang => ({
    'title.mp3': voice(lang('콸콸, 파이프 잇기!', 'Water pipes!')),
    ...narrated({
      opText: lang('물이 나오지 않아요.\n파이프를 이어 줄까요?', 'The water has stopped.\nShall we mend the pipes?'),
      edText: lang('물이 콸콸! 모두 시원해요!', 'Splish, splash! Water for everyone!'),
      opVal: faceOf(...mender, 0), edVal: faceOf(...mender),
    }),
    'op.jpg': story(scenes(lang), false), 'ed.jpg': story(scenes(lang), true),

    '1_c.json': skeleton(plumber, ['stand', opening, together('wave', calm)], { size: 0.85, middle: 36 }),
    '1_b.json': skeleton({ ...shower, shadow: 0 }, [dripping, pouring]),
    ...filesOf(scenes(lang), (scene, i) => ({
      [`${i + 1}_back.jpg`]: picture(1024, 614, scene.back, wall, tank, showerHead),
      [`${i + 1}_back_1.jpg`]: part(scene.back + wall + tank, 0, 464, 256, 150),
      [`${i + 1}_back_2.jpg`]: part(scene.back + wall + showerHead, 768, 0, 256, 224),
      [`${i + 1}_a.json`]: skeleton(scene.who, scene.moves, { middle: ground - scene.y }),
      [`snd_${i + 1}_cry.mp3`]: voice(scene.cries, scene.voice), [`snd_${i + 1}.mp3`]: voice(scene.thanks, scene.voice),
      [`card_${i + 1}.mp3`]: voice(scene.name),
    })),
    'data_item.plist': sheet({
      ...filesOf([corner(plain), straight(plain), corner(lit), straight(lit)], (drawing, i) => ({ [`1_d_${i + 1}.png`]: piece(drawing) })),
      // One of a thousand bubbles. The sheet trims its margin, so that they stay within the pipe and are quickly drawn.
      'froth.png': picture(90, 90, disc(45, 45, 10, white, { see: 0.5 }), disc(45, 45, 9, 'none', { line: white, width: 3 })),
    }),
    'data_card.plist': sheet(filesOf(scenes(lang), ({ who, moves, colour }, i) => ({
      [`${i + 1}.png`]: cardOf(place(streams(4), 220, 50, { size: 1.7 }) + standing(who, 220, 392, 1.15, moves[1], 0), colour),
    }))),

    'narr_main.mp3': voice(lang('파이프를 눌러서 물길을 이어요!', 'Tap the pipes, and make a way for the water!')),
    'snd_pipe.mp3': effect('click'), 'snd_character.mp3': effect('lever'), 'snd_water1.mp3': effect('faucet', { loop: true, loud: -24 }),
    'snd_water2.mp3': effect('splash'),
  }),
}
