// Ten Korean lessons, a pack for each. The words and stories are in korean.lessons.mjs, their pictures in korean.staging.mjs,
// and the setting of each book's games in korean.settings.mjs.
import {
  board, child, face, faceOf, filesOf, fitting, inFolder, inkColour, narrated, picture, place, songs, standing, tune, voice, white, words,
} from '../../../kit.mjs'
import { bubbles, pictureWords, scenes, wordCards } from './korean.games.mjs'
import { lessons } from './korean.lessons.mjs'
import { labelOf, pageFiles, stillOf } from './korean.pages.mjs'
import { settings } from './korean.settings.mjs'
import { stagings } from './korean.staging.mjs'
import { teaching, wordOf } from './korean.words.mjs'

const friends = ['mirel', 'dabu', 'gavi', 'fennic', 'sisel']
const feelings = { smile: ['좋아!', 'Good!'], yaho: ['야호!', 'Hooray!'], cry: ['어, 아니네!', 'Oh, not that one!'] }

/** What answers a tap in the story is played at half its volume. */
const tapped = line => ({ ...line, loud: -11 })

/** A lesson's table, with its words ready to be drawn. */
function prepared(table, no) {
  const all = table.pages.slice(0, 6).flatMap(page => page.slice(4)).map(wordOf)
  const known = word => all.find(one => one.korean === [word].flat()[0])
  const pages = table.pages.map(([place, does, korean, english, ...shown], i) =>
    ({ place, does, korean, english, words: shown.map(known), staging: stagings[no - 1][i] }))
  return { childAt: [84, 460, 0.85], ...table, no, words: all, pages, setting: settings[no - 1]() }
}

function storyPage(lesson, lang, page, i) {
  const text = lang(page.korean, `${page.english} ${page.words.map(word => word.korean).join(', ')}!`)
  return {
    ...inFolder(`0${i + 1}`, pageFiles(page, text, lesson.colour)),
    [`sound/story/narr${lesson.no}_${i + 2}.mp3`]: teaching(text.replace('\n', ' ')),
  }
}

/** The title in letter blocks, over the story's first page. */
function titlePicture({ title: [korean], titleAt = 625, colour, pages, childAt }) {
  const letters = [...korean.replace(' ', '')]
  const block = letter => place(board(132, 138, colour, { round: 32, rim: 10 }), -66, -66) + words(letter, 0, 0, 92, inkColour)
  return picture(1024, 614, stillOf(pages[0]),
    letters.map((letter, i) => place(block(letter), titleAt + (i - (letters.length - 1) / 2) * 146, 104, { turn: i % 2 ? 5 : -5 })),
    standing(child('dino', face('happy')), ...childAt, 'wave', 0))
}

function pack(table, index) {
  const [korean, english] = table.title
  return {
    game: [9, index],
    tile: wordOf(table.sign ?? table.pages[0][4]).drawn(59, 72, 72, 60) + words(korean, 59, 27, fitting(korean, 88, 28), inkColour, { edge: white }),
    files: lang => {
      const lesson = prepared(table, index + 1), song = songs[table.song]
      return {
        'title.mp3': voice(lang(`한글 놀이, ${korean}!`, `Korean words. ${english}!`)),
        ...narrated({ opText: lang(...table.opening), edText: lang('또 만나요!', 'See you soon!'), opVal: faceOf(...lesson.childAt) }),
        'op.jpg': titlePicture(lesson),
        ...filesOf(lesson.pages, (page, i) => storyPage(lesson, lang, page, i)),
        ...inFolder('A', wordCards(lesson, lang)), ...inFolder('B', pictureWords(lesson, lang, lessons)),
        ...inFolder('C', scenes(lesson, lang)), ...inFolder('D', bubbles(lesson, lang)),

        'sound/story/music_1.mp3': tune({ ...song, mood: 'calm', verses: 1 }),
        'music_3.mp3': tune({ ...songs.letters, verses: 1 }),
        'music_4.mp3': tune({ ...song, mood: 'driving', verses: 1 }),
        ...filesOf(lesson.words.flatMap(word => [[word.name, word.said], [labelOf(word), word.said]]), ([name, said]) =>
          ({ [`sound/story/${name}.mp3`]: tapped(said) })),
        ...filesOf([table.hero, table.companion], name => ({ [`sound/story/${name}.mp3`]: tapped(voice(lang('안녕!', 'Hello!'), name)) })),
        ...filesOf(friends, name =>
          filesOf(Object.entries(feelings), ([kind, texts]) => ({ [`sound/${name}_${kind}.mp3`]: voice(lang(...texts), name) }))),
      }
    },
  }
}

export default lessons.map(pack)
