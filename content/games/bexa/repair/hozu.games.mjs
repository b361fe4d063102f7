// Hozu's two games of his own: he calls a friend by radio, and he catches robbers.
import {
  alive, bead, block, both, box, cloud, cropped, disc, down, effect, egg, friend, gold, looking, move, once, oval, picture, pivoted, place,
  posed, rod, rounded, rows, several, shade, shape, skeleton, slab, solid, spares, star, stroke, vehicle, voice, white, within, words,
} from '../../../kit.mjs'
import { hurray } from './repair.fittings.mjs'
import { wemi } from './repair.helpers.mjs'
import { acting, ownStage, stage } from './repair.stages.mjs'

const { chrome, red } = spares
const hozu = vehicle('hozu')

// ---- the radio: four friends are on its screens ---------------------------------------------------------------------------
const screen = (x, y, colour) => place(solid(slab(-140, -112, 140, 126, 30), colour) + within(slab(-127, -99, 127, 96, 20),
  box(-130, -100, 260, 200, 0, down('#bfe8ff', '#f2fbff')) + cloud(-80, -66, 0.3) + box(-130, 58, 260, 40, 0, '#c4c6e4')) +
  rows([-20, 0, 20], at => disc(at, 109, 5, white)), x, y)
const radio = rod('M110 262L78 226', chrome, 7) + bead(76, 222, 9, red) + solid(slab(62, 250, 294, 410, 34), '#6f8ce0') +
  disc(178, 329, 68, white) +
  stroke('M156 308a30 30 0 0 0 0 42M200 308a30 30 0 0 1 0 42', '#dbe6fb', 7) + disc(178, 329, 10, '#dbe6fb') +
    rows([[84, gold], [272, '#8ff0c0']], (x, colour) => bead(x, 330, 11, colour))
const bubble = name => solid(rounded(4, [-16, 60], [0, 90], [22, 60]), white) + solid(slab(-112, -80, 112, 70, 40), white) +
  place(posed(vehicle(name)), -2, 56, { size: 0.6 })
const cross = rod('M-70 -70L70 70M70 -70L-70 70', '#ff6b6b', 36)

export function answering(lang, caller, garage) {
  const friends = {
    quon: lang(['쿠온', '이층 버스'], ['Quon', 'the tall bus']), jorb: null,
    valo: lang(['발로', '보라색 버스'], ['Valo', 'the purple bus']), bexa: lang(['벡사', '노란 버스'], ['Bexa', 'the yellow bus']),
  }
  const ofFriend = ([name, called], i) => ({
    [`1_${'bcde'[i]}.json`]: skeleton(vehicle(name), ['stand', 'cheer', once('shake')], { size: name === 'quon' ? 0.8 : 0.88, middle: 96 }),
    [`snd_${name}_cry.mp3`]: voice(lang('어? 나 아닌데!', 'Oops! That is not me!'), name),
    ...called && {
      [`snd_${name}_1.mp3`]: voice(lang(`${called[1]} ${called[0]}, 어디 있니?`, `Where is ${called[0]}, ${called[1]}?`), 'hozu'),
      [`snd_${name}_2.mp3`]: voice(lang(`${called[1]} ${called[0]}, 대답해 줘!`, `Calling ${called[0]}, ${called[1]}!`), 'hozu'),
      [`snd_${name}_yaho.mp3`]: voice(lang('야호! 나 여기 있어!', 'Hooray! Here I am!'), name),
    },
  })
  return ownStage({
    says: lang('호즈가 부르는 친구를 톡 눌러요!', 'Tap the friend that Hozu calls!'),
    frames: Object.fromEntries(['quon', 'valo', 'bexa'].map(name => [`called_${name}.png`, pivoted(bubble(name))])),
    files: Object.assign({
      '1_back.jpg': picture(1024, 614, garage, radio, oval(180, 598, 140, 11, '#20203a', { see: 0.16 }),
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
const house = solid(slab(358, -30, 956, 540, 10), '#ffb59a',
  several(40, i => box(366 + i * 131 % 560, i * 53 % 520, 40, 16, 5, '#ffd0b8'))) +
  rows(windows, (x, y) => box(x - 76, y - 68, 152, 136, 12, white) + box(x - 68.5, y - 60.5, 137, 121, 6, down('#8fc8f0', '#d0eeff')) +
    both(s => shape(`M${x + s * 68} ${y - 60}h${-s * 34}q0 40 ${s * 34} 62Z`, '#fff3dc')) + block(x - 86, y + 60, 172, 18, 7, '#fff3dc')) +
      block(348, 524, 618, 22, 6, '#e8907a')
const hammer = rod('M60 52L146 114', gold, 18) + solid(slab(26, 14, 94, 100, 14), '#ff6f9c',
  stroke('M26 38H94M26 57H94M26 76H94', shade('#ff6f9c', 0.35), 4)) +
  block(20, 4, 80, 18, 8, '#8fd0ff') + block(20, 94, 80, 18, 8, '#8fd0ff')

export const catching = (lang, town) => stage({
  says: lang('창문에 도둑이 나타나면 뿅 눌러요! 병아리는 안 돼요!', 'Tap the robbers in the windows! But not the chick!'),
  back: ['5_back.jpg', town + house + oval(95, 466, 80, 8, '#20203a', { see: 0.14 })], stand: [hozu, 215, 604, 1], isSad: false,
}, {
  files: {
    '5_a.json': wemi([95, 468, 0.66], [95, 426]), ...hurray(lang, 'wemi'),
    'snd_appear.mp3': effect('pop', { loud: -26 }), 'snd_hammer.mp3': effect(({ glide }) => glide(900, 1500, 0.16, { wobble: 30 })),
    ...Object.fromEntries(lang(['아이코!', '들켰다!', '항복!', '미안해요!', '잡혔다!'], ['Oh no!', 'You found me!', 'I give up!', 'Sorry!', 'You got me!'])
      .map((cry, i) => [`snd_cry_${i + 1}.mp3`, voice(cry, ['fox', 'frog', 'monkey', 'mouse', 'pig'][i])])),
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
