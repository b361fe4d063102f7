// From a playground's description (default.garden.mjs is one) to its files.
import { cloud, framed, itsVersion, picture, place, posed, skeleton, sky, tune, voice } from '../kit.mjs'
import { skyToys } from './default.toys.mjs'

// A playground is three panels that scroll at their own pace: sky, hills and ground. Its heights count as on the screen
// when the hub opens, from 0 to 614; above that, below 0, is more sky for the child to pull down.
const bottom = 614, above = 346
const widths = { sky: 1100, hills: 1320, ground: 1640 }

const panel = (name, top, ...drawing) => picture(widths[name], bottom - top, place(drawing.join(''), 0, -top))
const numbered = list => Object.fromEntries(list.entries())

const item = ([name, x, y, more]) => ({ name, x, y: y + above, first: 'idle', firstVar: -1, second: 'tap', secondVar: 2, ...more })
// Drifting clouds are out of sight half of the time, so some pale ones stay where they are.
const haze = ({ pale = '#e3f4ff' }) =>
  !pale ? '' : [[60, 150], [470, 40], [1040, 170], [330, -290], [760, -190]].map(([x, y]) => cloud(x, y, 0.55, pale)).join('')
const clouds = [[140, 70, 150], [720, 50, 130], [560, -90, 140], [130, -250, 120], [930, -260, 160]]
  .map(([x, y, seconds], i) => ({ type: 1, name: `cloud${i % 2}.png`, x, y: y + above, move: 1 + i % 2, moveVar: seconds }))
const beyondClouds = ({ name }) => ['sun', 'sleepyMoon', 'planet'].includes(name)
const withClouds = things => [...things.filter(beyondClouds), ...clouds, ...things.filter(thing => !beyondClouds(thing))]

// Each resident has a stretch of the ground, and neighbours keep to different lanes, so that nobody hides behind another for long.
const resident = (lanes = [576, 506]) => (name, i) => {
  const x = 290 + i * 265, y = above + lanes[i % 2]
  return { name, move: [x - 210, y, x + 210, y + 24] }
}

const weathers = { rain: 1, snow: 2 }
const drawnOf = playground => name => playground[name].draw(widths[name], bottom)

/** As the hub opens on it, with its toys at rest. */
export function viewOf(playground) {
  const toys = { ...skyToys, ...playground.toys }
  return Object.keys(widths).map(name => place((name === 'sky' ? sky(widths.sky, 400, playground.sky.colours) + haze(playground.sky) : '') +
    drawnOf(playground)(name) +
    playground[name].items.map(([toy, x, y]) => place(posed(toys[toy].figure.figure), x, y, { size: toys[toy].figure.size })).join(''),
    (1024 - widths[name]) / 2, 0)).join('')
}

/** Its sky may have `clouds` and `pale` ones of other colours, or false for none. */
export function playgroundFiles(playground, lang) {
  const { song, figure, residents, inKorean, onCard, weather, sky: { clouds: cloudColour } } = playground
  const toys = { ...skyToys, ...playground.toys }
  const used = new Set(Object.keys(widths).flatMap(name => playground[name].items.map(([toy]) => toy)))
  const drawn = drawnOf(playground), view = viewOf(playground)
  const items = name => playground[name].items.map(item)
  return {
    'version.dat': itsVersion,
    'shop_theme.jpg': picture(1024, bottom, view),
    'theme_thumb.png': picture(452, 272, framed(0, 0, 452, 267, place(view, 0, 0, { size: 452 / 1024 }), 21)),
    'theme_char.json': { char: Object.keys(residents).flatMap(name => [name, lang(inKorean[name], name[0].toUpperCase() + name.slice(1)), onCard]) },
    'theme_data.json': {
      ...weather && { weather: weathers[weather] },
      0: { name: 'sky.png', item: numbered(cloudColour === false ? items('sky') : withClouds(items('sky'))) },
      1: { name: 'hills.png', item: numbered(items('hills')) },
      2: { name: 'ground.png', item: numbered(items('ground')), char: numbered(Object.keys(residents).map(resident(playground.lanes))) },
    },
    'back.mp3': tune({ ...song, loud: -25 }),
    'sky.png': panel('sky', -above, place(sky(widths.sky, above + 400, playground.sky.colours), 0, -above), haze(playground.sky), drawn('sky')),
    'hills.png': panel('hills', playground.hills.top, drawn('hills')),
    'ground.png': panel('ground', playground.ground.top, drawn('ground')),
    ...cloudColour !== false && {
      'cloud0.png': picture(190, 96, cloud(95, 64, 1, cloudColour)),
      'cloud1.png': picture(136, 70, cloud(68, 46, 0.7, cloudColour)),
    },
    ...Object.fromEntries([...used].flatMap(name => [[`${name}.json`, toys[name].figure], [`${name}.mp3`, toys[name].sound]])),
    ...Object.fromEntries(Object.entries(residents).flatMap(([name, lines]) => [
      [`${name}.json`, skeleton(...figure(name))],
      ...lines.map((line, i) => [`${name}_${i + 1}.mp3`, voice(lang(...line), name)]),
      [`${name}_s.mp3`, voice(lang('우아아!', 'Wheee!'), name)],
    ])),
  }
}
