// Weather: the child calls on five friends, and each has another weather in front of the house.
import {
  box, bush, cardOf, child, clipped, disc, effect, face, faceOf, fence, filesOf, fir, friend, greens, hill, house, lawn, lighter, mix,
  mountain, narrated, picture, pivoted, place, recoloured, rows, scattered, several, sheet, skeleton, sky, standing, stroke, tree, voice,
  white,
} from '../../../kit.mjs'
import { cross, reactions } from './thinking.parts.mjs'
import { weathers } from './weather.skies.mjs'

const hosts = [['mirel', '#ff8fb5'], ['dabu', '#5cb8f0'], ['fennic', '#ff7b6b'], ['gavi', '#62cf8a'], ['sisel', '#b99cf0']]
const hero = child('chick', face('smile'))
const ground = 482

function land({ sky: colours, far, dull = 0, isWinter }) {
  const [back, front] = isWinter ? [['#eef4ff', '#d5e2f7'], [white, '#e2ecfb']] : [greens.far, greens.near]
  const plants = isWinter ? rows([[60, 440, 1.9], [140, 410, 1.2], [580, 400, 1.1]], (x, y, size) => fir(x, y, size, { snow: true }))
    : tree(64, 450, 1.9) + bush(140, 456, 0.9) + lawn(14, { y: 450, w: 1024, h: 150 })
  return sky(1024, 420, colours) + far + recoloured(mountain(isWinter ? 480 : 200, 380, 0.8) + hill(1024, 614, 372, back, { swing: 14 }) +
    hill(1024, 614, 416, front, { swing: 8, from: 2 }) + fence(388, 440, 5, 1) + plants, colour => mix(colour, colours[0], dull))
}

// It lies on the game's pink bar: a picnic cloth with a lace edge.
const cloth = several(17, i => box(i * 64 - 16, 0, 32, 120, 0, white, { see: 0.3 })) + box(0, 0, 1024, 120, 0, white, { see: 0.3 }) +
  rows([30, 90], y => box(0, y, 1024, 30, 0, white, { see: 0.3 })) + several(33, i => disc(i * 32, -4, 18, white))
const button = ({ sign, tint }) =>
  box(-92, -50, 184, 106, 30, '#d9456b') + box(-92, -54, 184, 106, 30, white) + box(-86, -48, 172, 94, 25, tint) +
    place(sign, 0, -1, { size: 0.37 })

// Soft and even, to be heard over and over.
const heard = {
  cloud: ({ known }) => known('wind', { seconds: 4, loop: true }),
  rain: ({ known }) => known('rain', { seconds: 3.5, loop: true }),
  rainbow: ({ scene, known, gust }) => scene([0, known('twinkle')], [0, gust(500, 700, 4), 0.1]),
  snow: ({ scene, known }) => scene([0.5, known('chime'), 0.5], [0, known('wind', { seconds: 4, loop: true }), 0.3]),
  storm: ({ known }) => known('thunder', { seconds: 4, loop: true }),
  sunny: ({ scene, known, gust }) => scene([0, gust(500, 600, 3.5), 0.05], [0, known('bird')], [1.7, known('chick')]),
  tornado: ({ known }) => known('wind', { wild: 1, seconds: 3.5, loop: true }),
}

// Three weathers side by side, as in three windows.
const strips = (all, keys) => rows(keys, (key, i) => clipped(i * 342, 0, 342, 614, 0, land(all[key])) +
  (all[key].isWinter ? place(all[key].sign, 171 + i * 342, 340, { size: 1.1 }) : place(all[key].sign, 171 + i * 342, 140, { size: 0.9 }))) +
  stroke('M342 0V614M684 0V614', white, 8) + scattered(26, { x: 700, y: 10, w: 310, h: 210 }, (x, y) => disc(x, y, 6, white))

export default {
  game: [4, 4],
  tile: sky(118, 118) + rows([['sunny', 76, 42, 0.27], ['rain', 50, 74, 0.3]], (key, x, y, size) =>
    place(weathers(text => text)[key].sign, x, y, { size })),
  files: lang => {
    const all = weathers(lang), list = Object.entries(all)
    return {
      'title.mp3': voice(lang('오늘의 날씨!', 'The weather!')),
      ...narrated({
        opText: lang('친구 집에 놀러 가요.\n오늘 날씨는 어떨까요?', 'Let\'s visit our friends.\nWhat is the weather like today?'),
        edText: lang('어떤 날씨라도 함께라면 즐거워요!', 'Rain or shine, it is fun with friends!'),
        opVal: faceOf(512, 490, 0.95, 0), edVal: faceOf(587, 450, 0.85),
      }),
      'op.jpg': picture(1024, 614, strips(all, ['rain', 'sunny', 'snow']), standing(friend('gavi'), 200, 490, 0.9, 'wave'),
        standing(hero, 512, 490, 0.95, 'point', 0)),
      'ed.jpg': picture(1024, 614, land(all.rainbow), place(all.rainbow.sign, 512, 200, { size: 2 }),
        rows(hosts, (name, _, i) => standing(friend(name), [137, 287, 437, 737, 887][i], 450, 0.8, i % 2 ? 'cheer' : 'wave', 0)),
        standing(hero, 587, 450, 0.85, 'wave', 0)),

      ...filesOf(list, ([key, weather]) => ({
        [`${key}_back.jpg`]: picture(1024, 614, land(weather)),
        [`narr_${key}.mp3`]: voice(weather.says), [`snd_${key}.mp3`]: effect(heard[key], { loop: true, loud: -30 }),
        ...filesOf(weather.figures, ([name, figure, move, how]) => ({ [`${name}.json`]: skeleton({ ...figure, shadow: 0 }, [move], how) })),
      })),
      'a.json': skeleton(hero, reactions, { size: 0.74, middle: (ground - 381) / 0.74 }),
      ...filesOf(hosts, ([name], i) => ({
        [`${'bcdef'[i]}.json`]: skeleton(friend(name), ['stand', 'cheer', 'shake'], { size: 0.74, middle: (ground - 371) / 0.74 }),
        [`${'bcdef'[i]}_yaho.mp3`]: voice(lang('맞아! 바로 그 날씨야!', 'Yes! That\'s our weather!'), name),
        [`${'bcdef'[i]}_cry.mp3`]: voice(lang('아니야. 하늘을 다시 봐!', 'Oh no. Look at the sky again!'), name),
      })),
      'data_item.plist': sheet({
        'x.png': cross, 'tray.png': picture(1024, 120, cloth),
        ...filesOf(list, ([key, weather]) => ({ [`${key}_b.png`]: pivoted(button(weather)) })),
        ...filesOf(hosts, ([, tiles], i) =>
          ({ [`${'bcdef'[i]}_1.png`]: pivoted(house(50, 100, 1.3, { tiles: lighter(tiles, 0.15), paint: tiles })) })),
      }),
      'data_card.plist': sheet(filesOf(list, ([key, { sign, tint }]) => ({ [`${key}_c.png`]: cardOf(place(sign, 220, 217), tint) }))),
      'narr_main.mp3': voice(lang('하늘과 같은 날씨를 눌러요!', 'Look at the sky, and tap its weather!')),
      'card_0.mp3': voice(lang('날씨 카드!', 'A weather card!')),
    }
  },
}
