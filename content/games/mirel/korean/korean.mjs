// Ten Korean lessons, a pack for each. The words and stories are in korean.lessons.mjs.
import {
  board, child, face, faceOf, fitting, friend, inkColour, narrated, once, picture, place, shadow, skeleton, songs, standing, tune, voice,
  white, words,
} from '../../../kit.mjs'
import { bubbles, filesOf, pictureWords, scenes, taught, wordCards } from './korean.games.mjs'
import { lessons } from './korean.lessons.mjs'
import { ground, placeCalled } from './korean.places.mjs'
import { teaching, wordOf } from './korean.words.mjs'

const friends = ['mirel', 'dabu', 'gavi', 'fennic', 'sisel']
const feelings = { smile: ['좋아!', 'Good!'], yaho: ['야호!', 'Hooray!'], cry: ['어, 아니네!', 'Oh, not that one!'] }
const inFolder = (folder, files) => Object.fromEntries(Object.entries(files).map(([name, file]) => [`${folder}/${name}`, file]))

/** A lesson's table, with its words ready to be drawn. */
function prepared(table, no) {
  const all = table.pages.slice(0, 6).flatMap(page => page.slice(4)).map(wordOf)
  const known = word => all.find(one => one.korean === [word].flat()[0])
  const pages = table.pages.map(([place, does, korean, english, ...shown]) => ({ place, does, korean, english, words: shown.map(known) }))
  return { ...table, no, words: all, pages }
}

// Where a page's three things stand, and how large they may be.
const spots = [400, 625, 850]
const roomFor = ({ size }) => [Math.min(215, 165 * size), 160 * size]
const middleOf = (word, top) => word.flies ? 250 : top - word.heightIn(...roomFor(word)) / 2
const shadows = (shown, top) => shown.map((word, i) => word.flies ? '' : shadow(spots[i], top - 2, roomFor(word)[0] * 0.42))

/** Every other page is mirrored, so that the hero walks through the book. Who has come too stands by on the last one. */
function storyPage(lesson, lang, page, i) {
  const { back, has, top } = placeCalled(page.place), isLast = i === 6, isMirrored = i % 2 === 1
  const at = x => isMirrored ? 1024 - x : x, xOf = n => at(spots[isMirrored ? 2 - n : n])   // the words are still read from the left
  const cast = isLast ? [[lesson.companion, 78, 0.8, ground + 10],
    [lesson.hero, 216, 0.9, ground + 40]] : [[lesson.hero, 160, 1.1, ground + 36]]
  const text = lang(page.korean, `${page.english} ${page.words.map(word => word.korean).join(', ')}!`)
  const tag = word => {
    const wide = 34 + word.korean.length * 28
    return picture(wide, 48, board(wide, 48, lesson.colour, { round: 20, rim: 4 }), words(word.korean, wide / 2, 21, 30, inkColour))
  }
  const items = [
    ...page.words.flatMap((word, n) => [
      { name: word.name, x: xOf(n), y: middleOf(word, top), z: 2, range: 110 },
      { name: `tag_${n}.png`, x: xOf(n), y: word.flies ? 275 + word.heightIn(...roomFor(word)) / 2 + 14 : top + 28, z: 3, isSpr: 1 }]),
    ...cast.map(([name, x, size, feet]) => ({ name, x: at(x), y: feet - 120 * size, z: 4, range: 130 })),
  ]
  return {
    ...inFolder(`0${i + 1}`, {
      'data.json': taught({ data: items, bg: 'bg.jpg', speed: 0, music: 1, narr: { text } }),
      'bg.jpg': picture(1024, 614, place([back, has, shadows(isMirrored ? [...page.words].reverse() : page.words, top),
        cast.map(([, x, size, feet]) => shadow(x, feet - 2, 62 * size))].flat().join(''), at(0), 0, { flip: isMirrored })),
      ...filesOf(page.words, (word, n) => ({ [`${word.name}.json`]: word.moving(...roomFor(word)), [`tag_${n}.png`]: tag(word) })),
      ...filesOf(cast, ([name, , size]) =>
        ({ [`${name}.json`]: skeleton(friend(name), [page.does, once('cheer')],
          { size, middle: 120, flip: isMirrored !== (page.does === 'walk') }) })),
    }),
    [`sound/story/narr${lesson.no}_${i + 2}.mp3`]: teaching(text.replace('\n', ' ')),
  }
}

/** The title in letter blocks, over the story's first place. */
function titlePicture({ title: [korean], colour, hero, pages }) {
  const { back, has, top } = placeCalled(pages[0].place), letters = [...korean.replace(' ', '')]
  const block = letter => place(board(132, 138, colour, { round: 32, rim: 10 }), -66, -66) + words(letter, 0, 0, 92, inkColour)
  return picture(1024, 614, back, has, shadows(pages[0].words, top),
    pages[0].words.map((word, i) => word.drawn(spots[i], middleOf(word, top), ...roomFor(word))),
    letters.map((letter, i) => place(block(letter), 625 + (i - (letters.length - 1) / 2) * 146, 104, { turn: i % 2 ? 5 : -5 })),
    standing(child('dino', face('happy')), 84, 460, 0.85, 'wave', 0), standing(friend(hero), 226, 480, 1, 'wave', 0))
}

function pack(table, index) {
  const [korean, english] = table.title
  return {
    game: [9, index],
    tile: wordOf(table.pages[0][4]).drawn(59, 44, 72, 60) + words(korean, 59, 88, fitting(korean, 88, 28), inkColour, { edge: white }),
    files: lang => {
      const lesson = prepared(table, index + 1), song = songs[table.song]
      return {
        'title.mp3': voice(lang(`한글 놀이, ${korean}!`, `Korean words. ${english}!`)),
        ...narrated({ opText: lang(...table.opening), edText: lang('또 만나요!', 'See you soon!'), opVal: faceOf(84, 460, 0.85) }),
        'op.jpg': titlePicture(lesson),
        ...filesOf(lesson.pages, (page, i) => storyPage(lesson, lang, page, i)),
        ...inFolder('A', wordCards(lesson, lang)), ...inFolder('B', pictureWords(lesson, lang, lessons)),
        ...inFolder('C', scenes(lesson, lang)), ...inFolder('D', bubbles(lesson, lang)),

        'sound/story/music_1.mp3': tune({ ...song, mood: 'calm', verses: 1, loud: -26 }),
        'music_3.mp3': tune({ ...songs.letters, verses: 1, loud: -24 }),
        'music_4.mp3': tune({ ...song, mood: 'driving', verses: 1, loud: -24 }),
        ...filesOf(lesson.words, word => ({ [`sound/story/${word.name}.mp3`]: word.said })),
        ...filesOf([table.hero, table.companion], name => ({ [`sound/story/${name}.mp3`]: voice(lang('안녕!', 'Hello!'), name) })),
        ...filesOf(friends, name =>
          filesOf(Object.entries(feelings), ([kind, texts]) => ({ [`sound/${name}_${kind}.mp3`]: voice(lang(...texts), name) }))),
      }
    },
  }
}

export default lessons.map(pack)
