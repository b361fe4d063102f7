// Hozu's two games of his own: he calls a friend by radio, and he catches robbers.
import {
  alive, aside, bead, block, both, box, bush, cloud, cream, cropped, daisy, disc, down, effect, egg, friend, glow, gold, greens,
  hill, icon, lighthouse, looking, mountain, move, once, oval, picture, pivoted, place, posed, rod, rows, sailboat, several,
  shade, shape, skeleton, skyline, slab, solid, spares, star, stroke, tree, vehicle, voice, white, windmill, within, wood, words,
} from '../../../kit.mjs'
import { hurray, wemi } from './repair.fittings.mjs'
import { acting, ownStage, stage } from './repair.stages.mjs'

const { chrome, iron, red } = spares
const hozu = vehicle('hozu')

// ---- the radio: four friends are on its screens ---------------------------------------------------------------------------
// Each friend is somewhere else in town; the views are pale, and drawn around the screen's middle.
const views = [
  skyline(260, 60, { tall: 110 }), hill(260, 100, 20, greens.far, { swing: 12 }) + windmill(220, 40, 0.5) + tree(26, 50, 0.8),
  box(0, 10, 260, 50, 0, '#8fd8f5') + lighthouse(26, 44, 0.6) + sailboat(230, 36, 0.4), mountain(60, 60, 0.6) + mountain(210, 60, 0.5),
]
const screen = (x, y, colour, i) => place(solid(slab(-141, -114, 141, 128, 44), colour) +
  stroke(slab(-127, -99, 127, 94, 34), shade(colour, 0.6), 7) +
  within(slab(-127, -99, 127, 94, 34), box(-130, -100, 260, 200, 0, down('#a5e1ff', '#f2fbff')) + cloud(-80, -66, 0.3) + place(views[i], -130, 0) +
    box(-130, 58, 260, 40, 0, '#c4c6e4') + shape('M70 -100h30L-10 100h-30Z', white, { see: 0.2 })) +
  stroke(several(7, n => `M${n * 11 - 33} 106v9`), shade(colour, 0.6), 4) + bead(-92, 110, 9, white) + bead(92, 110, 7, red) + bead(70, 110, 7, gold),
  x, y)
const switchboard = solid(slab(384, 30, 1006, 596, 40), '#4a62b8', box(384, 292, 622, 50, 0, '#3d4f9c')) +
  several(14, i => bead(436 + i * 40, 317, 8, ['#8ff0c0', gold, '#ff8f9c', '#8fd0ff'][i * i % 7 % 4])) +
  solid(slab(364, 580, 1030, 630, 16), '#8fb0f5', spares.chequers(364, 590, 56, 2, 12))
const radio = rod(`M290 372${several(4, () => 'c26 -20 34 20 14 16c-10 -4 0 -14 10 -14')}`, gold, 5) + rod('M76 262L44 170', chrome, 7) +
  bead(42, 164, 10, red) +
  stroke('M22 146q-12 18 0 36M62 146q8 10 6 22', white, 4) + block(46, 404, 264, 16, 7, wood) +
  solid(slab(54, 250, 302, 408, 60, 20), '#ff8f6b', box(50, 384, 260, 26, 0, cream)) + solid(egg(178, 329, 74), gold) +
  disc(178, 329, 64, cream) +
  several(5, i => stroke(`M${178 - [26, 42, 48, 42, 26][i]} ${293 + i * 18}H${178 + [26, 42, 48, 42, 26][i]}`, '#e8c9a0', 7)) +
  rows([80, 276], x => bead(x, 350, 15, white) + stroke(`M${x} 350l6 -9`, red, 4) + bead(x, 310, 7, '#8ff0c0'))
const cross = rod('M-70 -70L70 70M70 -70L-70 70', '#ff6b6b', 36)

export function answering(lang, caller, garage) {
  const friends = {
    quon: lang(['쿠온아', '이층 버스'], ['Quon', 'the tall bus']), jorb: null,
    valo: lang(['발루야', '보라색 버스'], ['Valo', 'the purple bus']), bexa: lang(['벡사야', '노란 버스'], ['Bexa', 'the yellow bus']),
  }
  const ofFriend = ([name, called], i) => ({
    [`1_${'bcde'[i]}.json`]: skeleton(vehicle(name), ['stand', 'cheer', once('shake')], { size: name === 'quon' ? 0.8 : 0.88, middle: 96 }),
    [`snd_${name}_cry.mp3`]: voice(lang('어? 나 아닌데!', 'Oops! That\'s not me!'), name),
    ...called && {
      [`snd_${name}_1.mp3`]: voice(lang(`${called[1]} ${called[0]}, 어디 있니?`, `Where is ${called[0]}, ${called[1]}?`), 'hozu'),
      [`snd_${name}_2.mp3`]: voice(lang(`${called[1]} ${called[0]}, 대답해 줘!`, `Calling ${called[0]}, ${called[1]}!`), 'hozu'),
      [`snd_${name}_yaho.mp3`]: voice(lang('야호! 나 여기 있어!', 'Hooray! Here I am!'), name),
    },
  })
  return ownStage({
    says: lang('호즈가 부르는 친구를 톡 눌러요!', 'Tap the friend that Hozu calls!'),
    files: Object.assign({
      '1_back.jpg': picture(1024, 614, garage, switchboard, radio, oval(180, 598, 140, 11, '#20203a', { see: 0.16 }),
        rows([[547, 170, '#ff9f8a'], [841, 170, '#8fd8a8'], [547, 451, '#b9a8f5'], [841, 451, '#ff9fc8']], screen)),
      '1_f.json': acting([caller, 178, 600, 1.08], [173, 320], ['stand', 'talk']),
      ...Object.fromEntries([1, 2, 3].map(n => [`cnt_${n}.png`,
        picture(150, 150, disc(75, 75, 66, ['#ff6b6b', '#ffa826', '#55c24e'][n - 1]), words(`${n}`, 75, 76, 108, white))])),
      'x.png': pivoted(cross), 'snd_fail.mp3': effect('wrong'),
      'snd_321.mp3': effect(({ notes }) => notes('bell', 0.95, 79, 76, 72)),
    }, ...Object.entries(friends).map(ofFriend)),
  })
}

// ---- the house with nine windows ------------------------------------------------------------------------------------------
const robber = colour => alive(solid(egg(0, 4, 58, 50), colour) + solid(slab(-56, -17, 56, 17, 17), '#5a5080') +
  both(s => oval(s * 21, 0, 17, 14, white)) +
  solid('M-52 -20Q-50 -54 0 -54Q50 -54 52 -20Z', white, stroke('M-60 -44H60M-60 -27H60', '#5a5080', 8)),
    { face: { at: [0, 0], size: 0.92, mouth: 29, blush: false } })
const robbers = ['#ff9f6b', '#8fd36a', '#c0a0f5', '#6fd0e8', '#ff9fc2'].map(robber)
const inWindow = drawing => cropped(picture(136, 118, place(drawing, 68, 60)))
const shoulders = solid(slab(-46, 36, 46, 90, 24), white, stroke('M-50 52H50', '#5a5080', 8))
const windows = [461, 658, 852].flatMap(x => [94, 264, 434].map(y => [x, y]))
const drapes = ['#ff8fa8', '#ffd166', '#8fdcc4']
const room = (x, y, i) => both(s => block(x + s * 84 - 11, y - 62, 22, 122, 6, '#4fb8a8') +
    stroke(several(6, n => `M${x + s * 84 - 5} ${y - 48 + n * 18}h10`), '#9fe6d8', 3)) +
  solid(slab(x - 76, y - 72, x + 76, y + 66, 36, 4), cream) +
  shape(slab(x - 68.5, y - 62, x + 68.5, y + 61, 28, 2), down('#8a76c8', '#d6b8e8')) +
  disc(x, y - 10, 58, glow('#fff0b8')) + stroke(`M${x} ${y - 62}v10`, cream, 3) + shape(slab(x - 14, y - 54, x + 14, y - 40, 12, 2), gold) +
  both(s => shape(`M${x + s * 68} ${y - 40}q0 -22 ${-s * 30} -22q0 50 ${s * 30} 72Z`, drapes[i * 2 % 3])) +
  block(x - 7, y - 78, 14, 16, 4, '#ffd9b0') +
  block(x - 84, y + 60, 168, 20, 7, i % 2 ? cream : wood) + (i % 2 ? '' : several(6, n => daisy(x - 60 + n * 24, y + 73, 10, drapes[n % 3])))
const house = solid(slab(350, 0, 964, 540, 10), '#f79a7c',
  several(22, row => several(7, i => box(344 + i * 92 + row % 2 * 46, row * 25, 42, 18, 5, (i + row) % 3 ? '#fbab8e' : '#ec8a6e')))) +
  rows(windows, room) + several(17, i => solid(slab(332 + i * 38, -30, 372 + i * 38, 20, 2, 20), '#6f8ce0')) +
  rod('M972 14V516q0 14 18 14', '#8fb0f5', 12) + several(10, i => block(346 + i * 62, 520, 61, 26, 6, '#e6d8ee')) +
  bush(1004, 548, 0.9, { dots: white }) + rod('M350 150H270', iron, 6) + stroke('M284 150v16M326 150v16', iron, 3) +
  solid(egg(305, 198, 36), cream) + icon('gem-stone', 305, 200, 46) + icon('money-bag', 920, 560, 70) +
  rows([[872, 590], [846, 578], [966, 594]], (x, y) => icon('coin', x, y, 24))
// It strikes at its head's lower face, 100 points left of its handle's end, and bounces up from there.
const hammer = rod('M44 74L146 116', gold, 18) + place(solid(slab(-34, -43, 34, 43, 14), '#ff6f9c',
  stroke('M-34 -19H34M-34 0H34M-34 19H34', shade('#ff6f9c', 0.35), 4)) +
  block(-40, -53, 80, 18, 8, '#8fd0ff') + block(-40, 37, 80, 18, 8, '#8fd0ff'), 46, 72)

export const catching = (lang, town) => stage({
  says: lang('창문에 도둑이 나타나면 뿅 눌러요! 병아리는 안 돼요!', 'Tap the robbers in the windows! But not the chick!'),
  back: ['5_back.jpg', town + house + oval(95, 466, 80, 8, '#20203a', { see: 0.14 })], stand: [hozu, 215, 604, 1], isSad: false,
}, {
  files: {
    '5_a.json': wemi([95, 468, 0.66], [95, 426]), ...hurray(lang, 'wemi'),
    'snd_appear.mp3': effect('pop', { loud: -26 }), 'snd_hammer.mp3': effect('squeakyHammer'),
    ...Object.fromEntries(lang(['아이코!', '들켰다!', '항복!', '미안해요!', '잡혔다!'], ['Oh no!', 'You found me!', 'I give up!', 'Sorry!', 'You got me!'])
      .map((cry, i) => [`snd_cry_${i + 1}.mp3`, aside(cry, ['fox', 'frog', 'monkey', 'mouse', 'pig'][i])])),
  },
  frames: {
    ...Object.fromEntries(robbers.flatMap((one, i) => [
      [`5_${'abcde'[i]}_1.png`, inWindow(shoulders + posed(one))],
      [`5_${'abcde'[i]}_2.png`, inWindow(shoulders + posed(one, move(1, looking('closed', 'o'))) + star(-46, -42, 14, gold) +
        star(50, -30, 10, gold))]])),
    '5_f_1.png': inWindow(place(posed(friend('chick'), 'wave'), 0, 116, { size: 0.72 })),
    ...Object.fromEntries(Array.from({ length: 10 }, (_, i) =>
      [`5_g_${i + 1}.png`, pivoted(place(solid(egg(0, 0, 25), '#4f8ff2') + words(`${i + 1}`, 0, 0, 32, white), 66, 14))])),
    '5_h_1.png': pivoted(star(0, 0, 54, '#fff3b0', { line: gold, width: 5 }, { points: 8, inner: 0.6 })),
    '5_h_2.png': picture(160, 130, hammer),
    '5_i_1.png': pivoted(place(cross, 0, 40, { size: 0.5 })),
  },
})
