// The hub's header, its options, and the first-run guide.
import { icon, labelled, meadow, words } from '../kit/art.mjs'
import { friend } from '../kit/friends.mjs'
import { picture } from '../kit/render.mjs'
import { ball, box, clipped, darker, disc, down, lighter, place, shape, star, stroke } from '../kit/shapes.mjs'
import { sheet } from '../kit/sheet.mjs'
import { posed, standing } from '../kit/skeleton.mjs'
import { vehicle } from '../kit/vehicles.mjs'

const themes = { mi: '#ff8fb5', be: '#ffb52e' }
const heads = { mi: place(posed(friend('mirel'), 'wave', 0.3), 44, 122, { size: 0.48 }), be: place(posed(vehicle('bexa'), 'wave', 0.3), 41, 72, { size: 0.34 }) }
const hosts = { mi: posed(friend('mirel'), 'wave', 0.3), be: place(posed(vehicle('bexa'), 'wave', 0.3), 4, -40, { size: 0.6 }) }
const round = (colour, drawing, size = 76) => picture(size, size, place(disc(38, 41, 35, darker(colour, 0.22)) + disc(38, 36, 35, down(lighter(colour, 0.3), colour)) + drawing, 0, 0, { size: size / 76 }))

const doors = [ // frame, width, icon, words, colour
  ['room', 84, 'house', ['내 방', 'My room'], '#ff6b6b'], ['shop', 84, 'shopping-bags', ['상점', 'Shop'], '#a07be8'],
  ['game', 98, 'video-game', ['놀이', 'Games'], '#ff8a5c'], ['story', 98, 'open-book', ['동화', 'Stories'], '#5cb8f0'], ['photo', 98, 'camera-with-flash', ['사진', 'Photos'], '#5cc24a'],
]
const options = [
  ['notice', 'megaphone', ['소식', 'News'], '#ffb02e'], ['lang', 'globe-showing-asia-australia', ['한국어\u00a0/\u00a0ABC', 'ABC\u00a0/\u00a0한국어'], '#5cb8f0'],
  ['contact', 'envelope', ['문의', 'Contact'], '#5cc24a'], ['screen', 'television', ['화면 채우기', 'Full screen'], '#a07be8'], ['privacy', 'open-book', ['도움말', 'Help'], '#ff8fb5'],
]

// The guide's pages: a friend says what comes next. Pages of their own have room for buttons below; steps point at the screen.
const pages = {
  0: ['안녕! 우리랑 같이 놀자!', 'Hello! Come and play with us!'], 1: ['내 얼굴을 한 친구를 만들어 볼까?', 'Shall we make a friend with your face?'],
  8: ['다 됐다! 이제 놀러 가 볼까?', 'All done! Shall we go and play?'],
}
const steps = {
  2: ['여기를 눌러 봐!', 'Tap here!', 969, 120, 0], 3: ['내 방으로 가자!', 'Let\'s go to your room!', 194, 160, 0], 4: ['친구를 골라 봐!', 'Choose a friend!', 300, 330, 0],
  5: ['얼굴 사진을 찍어 봐!', 'Take a picture of your face!', 300, 330, 0], 6: ['이름을 들려줘!', 'Say your name!', 300, 330, 0], 7: ['몇 살이야?', 'How old are you?', 300, 330, 0],
}
const bubble = (text, x, y, w) => box(x - w / 2, y - 34, w, 76, 34, '#4b3a63', { see: 0.2 }) + box(x - w / 2, y - 38, w, 74, 34, '#ffffff') + words(text, x, y - 2, 29, '#5a4a6e')

export default {
  files: lang => ({
    'plist/common/main/theme_common.plist': sheet({
      ...Object.fromEntries(Object.entries(themes).flatMap(([theme, colour]) => [
        [`bar_${theme}.png`, picture(1024, 112, shape('M0 -20H1024V84Q1024 108 1000 108H24Q0 108 0 84Z', darker(colour, 0.18)), shape('M0 -20H1024V78Q1024 102 1000 102H24Q0 102 0 78Z', down(lighter(colour, 0.35), colour)))],
        [`header_menu_${theme}.png`, round(colour, stroke('M22 25H54M22 37H54M22 49H54', '#ffffff', 8), 88)],
        [`option_friend_${theme}.png`, picture(190, 300, place(hosts[theme], 95, 290, { size: 0.92 }))],
        [`character_${theme}.png`, picture(88, 88, disc(44, 46, 41, darker(colour, 0.25)), disc(44, 43, 41, '#ffffff'), clipped(8, 7, 72, 72, 36, box(8, 7, 72, 72, 0, '#c4ecff') + heads[theme]))],
      ])),
      'cancel.png': round('#ff6b6b', stroke('M26 24L50 48M50 24L26 48', '#ffffff', 9), 70),
      'option.png': round('#8fa0c4', star(38, 36, 22, '#ffffff', { width: 7 }, { points: 8, inner: 0.74 }) + disc(38, 36, 9, '#8fa0c4'), 70),
      'ch_theme.png': round('#5cc24a', icon('national-park', 38, 36, 46), 80),
      ...Object.fromEntries([['red', '#ff5d5d'], ['yellow', '#ffc93c'], ['green', '#5cc24a']].map(([name, colour]) => [`kids_${name}.png`, picture(100, 104, disc(50, 56, 46, darker(colour, 0.25)), disc(50, 49, 46, ball(lighter(colour, 0.3), colour)))])),
    }),
    [`plist/common/${lang}/icon_theme_main.plist`]: sheet({
      ...Object.fromEntries(doors.map(([name, w, what, text, colour]) => [`header_${name}.png`, picture(w, 92, labelled(w, 92, icon(what, w / 2, 32, 46), lang(...text), colour))])),
      ...Object.fromEntries(options.map(([name, what, text, colour]) => [`option_${name}.png`, picture(106, 120, labelled(106, 120, icon(what, 53, 44, 60), lang(...text), colour))])),
    }),
    ...Object.fromEntries(Object.entries(pages).map(([n, text]) => [`image/commonAll/${lang}/tutorial/tuto${n}.png`,
      picture(560, 340, box(4, 10, 552, 328, 50, '#4b3a63', { see: 0.25 }), box(4, 2, 552, 328, 50, '#ffc46b'), clipped(16, 14, 528, 304, 40, place(meadow(560, 340, { horizon: 190, flowers: 0 }), 0, 0)),
        standing(friend('mirel'), 180, 306, 0.72, 'wave'), standing(vehicle('bexa'), 380, 306, 0.72, 'wave'), bubble(lang(...text), 280, 58, 500))])),
    ...Object.fromEntries(Object.entries(steps).map(([n, [kr, en, x, y, turn]]) => [`image/commonAll/${lang}/tutorial/tuto${n}.png`,
      picture(1024, 614, icon('backhand-index-pointing-up', x, y, 92, { turn }), bubble(lang(kr, en), Math.max(200, Math.min(824, x)), y + 92, 380))])),
  }),
}
