// The fire truck: Gusto and the child put out the windows of a brick house.
import {
  again, alive, aside, awning, bead, block, box, bush, cloud, cutOut, disc, effect, faceOf, filesOf, flame, friend, gold, greens, hill,
  looking, move, narrated, picture, pivoted, place, posed, rod, rounded, rows, shadow, sheet, skeleton, skies, sky, skyline, slab, solid,
  spares, squash, standing, street, streetLamp, sway, together, townHouse, tree, vehicle, voice, white, without, withPart,
} from '../../../kit.mjs'
import { waterDrop } from '../../../kit/things/washing.mjs'
import {
  blaze, callingForHelp, hero, letter, relieved, rescueCard, rescueMusic, room, smoke, takeOff, withRider,
} from './rescue.parts.mjs'

const residents = ['cat', 'dog', 'pig', 'panda', 'bear', 'chick', 'koala', 'monkey', 'penguin', 'frog']
const windows = [[542, 172], [871, 172], [542, 413], [871, 413]], brick = '#f6b79a', red = '#f7554a'

const neighbourhood = time => sky(1024, 520, skies[time]) + cloud(90, 130, 0.8) + cloud(330, 220, 0.6) + skyline(1024, 470, { tall: 230 }) +
  hill(1024, 614, 468, greens.far, { swing: 6, waves: 3 }) + street(1024, 614, 520) + townHouse(70, 524, 1.1, { colour: '#d6ccff' }) +
  tree(370, 524, 1.9) + streetLamp(170, 530, 1)
const brickHouse = box(416, 50, 584, 496, 14, brick) + box(980, 50, 20, 496, 8, '#e9a085') +
  rows([[436, 290], [640, 130], [730, 220], [620, 300], [930, 312], [440, 520], [760, 330], [650, 250], [790, 296]], (x, y) =>
    box(x, y, 34, 13, 5, '#eb9f84') + box(x + 16, y + 17, 34, 13, 5, '#fbcab2')) +
  block(402, 22, 612, 44, 18, '#8f7be0') + rows(windows, (x, y) => room(x, y, 168, 179))
const front = rows(windows, (x, y) => block(x - 100, y + 84, 200, 22, 9, '#fff3dc')) +
  solid(slab(656, 400, 758, 546, 50, 2), '#5cb8f0', disc(707, 446, 20, '#e6f7ff')) + bead(740, 488, 6, gold) +
  block(644, 538, 126, 14, 6, '#e6d5c0') +
  place(awning(130, red, 5), 707, 372) + bead(707, 170, 26, gold) + bead(707, 170, 8, red) +
  rows([630, 784], x => bush(x, 552, 0.55, { dots: '#ff8fa8' }))

const hydrant = shadow(46, 570, 34) + block(14, 496, 64, 20, 8, gold) + solid(slab(24, 466, 68, 568, 22, 4), red) + block(16, 556, 60, 14, 5, red) +
  block(19, 486, 54, 9, 4, white) + bead(46, 464, 7, gold)
const pipe = rod('M46 520Q40 590 80 586T112 530', '#fff0c4', 15) + bead(46, 520, 12, gold)
const nozzle = rod('M-24 0H34', spares.chrome, 24) + solid(rounded(5, [24, -17], [62, -10], [62, 10], [24, 17]), gold) +
  block(56, -14, 11, 30, 5, red) +
  bead(0, 0, 19, red)

// Gusto stands at (250, 590), and the turret on his back ends under the nozzle.
const turret = rod('M-12 -150V-218', spares.iron, 15) + block(-32, -168, 40, 16, 6, gold)
const gusto = withRider(withPart(without(vehicle('gusto'), 'ladder'), 'turret', { on: 'all', shows: turret, under: 'side' }), 'face1',
  { at: [-70, -120], size: 0.58, pose: 'point' })
const pumping = move(0.6, looking('open', 'open'), { siren: { look: ['left', 'right', 'left'] }, body: squash(again(2, 1, 0.985)),
  rider: { turn: sway(-2) } })
const hovering = together('stand', { all: { lift: sway(-6) } })
const flames = blaze([[-92, 92, 0.85], [94, 92, 0.95], [-90, -14, 0.62], [92, -20, 0.68]])

const brickStreet = (time, ...inWindows) => neighbourhood(time) + brickHouse + inWindows.join('') + front
const atWindow = (i, move) => place(posed(friend(residents[i]), move, 0), windows[i][0], windows[i][1] + 96, { size: 0.74 })

export default {
  game: [0, 1],
  tile: box(0, 0, 118, 118, 0, '#ffe2c4') + flame(88, 60, 50) + standing(vehicle('gusto'), 58, 102, 0.36),
  files: lang => ({
    ...narrated({
      opText: lang('불이 났어요!\n소방차와 함께 출동해요!', 'There is a fire!\nLet\'s go with the fire engine!'),
      edText: lang('불을 다 껐어요. 모두 무사해요!', 'The fire is out, and everybody is safe!'),
      opVal: faceOf(116, 342, 0.85), edVal: faceOf(700, 450, 0.7),
    }),
    'title.mp3': voice(lang('삐뽀삐뽀, 소방차!', 'The fire engine!')),
    'narr_1.mp3': voice(lang('친구가 보이는 창문을 꾹 눌러서 물을 뿌려요!',
      'When a friend calls, press and hold the window to spray water!')),
    'card_0.mp3': voice(lang('구해 줘서 고마워!', 'Thank you for saving me!'), 'panda'),
    'snd_appear.mp3': aside(lang('도와줘!', 'Help!'), 'chick'),
    ...rescueMusic('5 3 5 3 5 - 1^ - | 6 4 6 4 6 - . . | 5 3 5 3 1 2 3 4 | 5 - 2 - 5 - . . | ' +
      '1^ - 5 - 3 4 5 - | 6 - 4 - 6 7 1^ - | 5 3 5 3 4 2 7_ 2 | 1 - 3 - 1 - . .', '1 | 4 | 1 | 5 | 1 | 4 | 1 5 | 1'),
    'snd_first.mp3': effect('fire-engine', { loud: -25 }),
    'snd_fire2.mp3': effect('fire', { high: 1, loop: true, loud: -32 }),
    'snd_fire1.mp3': effect('hose', { loop: true, loud: -25 }), 'snd_yarro_oil.mp3': effect('shower', { loop: true, loud: -25 }),
    'snd_heli_start.mp3': takeOff, 'snd_heli_move.mp3': effect('helicopter', { seconds: 1.7, loud: -25 }), 'snd_heli_bling.mp3': effect('sparkle'),

    'op.jpg': picture(1024, 614, place(brickStreet('evening', atWindow(0, callingForHelp), atWindow(1, callingForHelp)) +
      rows(windows, (x, y) => smoke(x + 100, y - 30, 0.9) + flame(x - 94, y + 92, 86) + flame(x + 96, y + 92, 102)), 0, -66),
      street(1024, 614, 476, { pavement: 8 }),
      standing(hero, 116, 342, 0.85, 'wave', 0), standing(without(vehicle('gusto'), 'ladder'), 200, 504, 1.35, 'work')),
    'ed.jpg': picture(1024, 614, place(brickStreet('day', ...[0, 1, 2, 3].map(i => atWindow(i, 'cheer'))), 0, -100),
      street(1024, 614, 446, { pavement: 8 }),
      standing(vehicle('gusto'), 220, 456, 1.4, 'cheer', 0), standing(hero, 700, 450, 0.7, 'wave', 0)),

    'fire_back.png': picture(1024, 614, neighbourhood('evening'), brickHouse, shadow(250, 588, 170)),
    'fire_k_1.png': cutOut(front, [705, 614 - 381]),
    'fire_l_2.png': pivoted(nozzle), 'water.png': waterDrop(42, 16),
    'fire_l.json': skeleton(alive({ body: place(hydrant, -46, -460), pipe: [place(pipe, -46, -460), 0, 60] }),
      ['still', move(0.3, { pipe: { size: sway(1, 1.06) } })]),
    'fire_o.json': skeleton(gusto, ['stand', pumping], { size: 1.2, aside: 35, middle: 105 }),
    'fire_m.json': skeleton(vehicle('oskel'), [hovering, 'cheer'], { size: 0.85, aside: 44, middle: 92 }),
    'fire_n.json': skeleton(flames.figure, [flames.smoking, flames.burning]),
    ...filesOf(residents, (name, i) => ({ [`fire_${letter(i)}.json`]: skeleton(friend(name), [callingForHelp],
      { size: 0.78, middle: 134 }) })),
    'data_card.plist': sheet(filesOf(residents, (name, i) => ({ [`fire_${letter(i)}.png`]: rescueCard(relieved(friend(name)), i) }))),
  }),
}
