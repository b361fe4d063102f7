// The small pictures that the app fetches when it starts: the cover of the first story on each shelf, and the picture of the video.
import { aloft, fitting, framed, inkColour, knob, meadow, night, paints, road, sea, signs, town, words } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { box, darker, place } from '../kit/shapes.mjs'
import { standing } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'

// By shelf: where the story plays, with whom, and its title
const stories = {
  mirel: [
    [meadow, 'mirel', '미렐의 소풍', 'The picnic'], [meadow, 'dabu', '같이 놀자', 'Play with me'], [night, 'sisel', '별 세는 밤', 'Counting stars'],
    [road, 'fennic', '먼 길', 'A long way'], [town, 'hulm', '장 보는 날', 'Market day'], [sea, 'kukku', '깨끗한 바다', 'A clean sea'],
    [aloft, 'gavi', '구름 위로', 'Up we go'], [night, 'nemt', '용감한 밤', 'Be brave'],
  ],
  bexa: [[town, 'bexa', '벡사의 하루', 'Bexa\'s day'], [road, 'kelpo', '내가 도울게', 'Let me help']],
}
const figures = { mirel: name => standing(friend(name), 71, 100, 0.34, 'wave'), bexa: name => standing(vehicle(name), 71, 98, 0.42, 'wave') }

const cover = (theme, scene, name, title) =>
  picture(150, 146, box(0, 6, 150, 140, 22, darker(paints[theme], 0.15)), box(0, 0, 150, 140, 22, '#ffffff'),
  framed(4, 4, 142, 106, place(scene(820, 614), 0, 0, { size: 142 / 820 }) + figures[theme](name), 18),
  words(title, 75, 124, fitting(title, 130, 19), inkColour))

const video = picture(480, 270, place(road(1024, 576), 0, 0, { size: 480 / 1024 }), standing(friend('mirel'), 100, 250, 0.66, 'wave'),
  standing(vehicle('bexa'), 380, 250, 0.62, 'wave'), place(knob(96, paints.plain, signs.play('#ffffff')), 192, 87))

export default [
  {
    pack: 'mibe/story_thumb210914.zip',
    files: lang => Object.fromEntries(Object.entries(stories).flatMap(([theme, shelves]) => [
      // The app fetches the pack again when this number grows.
      [`${theme}/${lang}/story_thumb/version.dat`, '1'],
      ...shelves.map(([scene, name, ...title], shelf) =>
        [`${theme}/${lang}/story_thumb/story${shelf}_0.png`, cover(theme, scene, name, lang(...title))]),
    ])),
  },
  { files: () => ({ 'mibe/video_thumb.png': video }) },
]
