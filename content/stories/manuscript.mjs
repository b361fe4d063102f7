// From a story's manuscript to its pack. README.md, beside this, tells how one is written; manuscript.page.mjs reads a page.
import { bounds, box, child, disc, face, framed, itsVersion, picture, place, posed, sheet, skeleton, voice, withChild, withFace } from '../kit.mjs'
import { bookCover, shelfCover } from './manuscript.covers.mjs'
import { withDoubles } from './manuscript.doubles.mjs'
import { Pack } from './manuscript.pack.mjs'
import { numberIn, numbered, partsOf, stillOf, writePage } from './manuscript.page.mjs'

export { andThen, answer, becomes, ends, holds, justOnce, keeps, toggles } from './manuscript.answers.mjs'

/** The child, with its own face, in the costume of an animal. */
export const hero = (costume, how) => ({ ...child(costume, face('smile'), { ...how, slot: 'face0_0' }), speaker: 'child' })

const family = ['son', 'daughter', 'father', 'mother', 'grandfather', 'grandmother', 'anybody']

// ---- the title screen's roles -------------------------------------------------------------------------------------------
/** A role's figure, small enough for its box. The face of whoever plays it goes into its face slot; until then a friend shows its own. */
function roleFigure(figure) {
  const own = figure.slots.find(slot => slot.square), [x, y] = figure.mouth ?? [0, -135]
  const masked = own ? figure : withFace(figure, 'face0', { at: [x, y - 26], width: 104, on: figure.bones.face ? 'face' : 'body',
    face: disc(0, 60, 6, '#ffffff', { see: 0.06 }) })
  const { left, top, right } = bounds(posed(figure))
  return skeleton(masked, { stand: 'stand' }, { size: Math.min(176 / -top, 142 / (right - left), 0.8), aside: own ? 0 : (left + right) / 2,
    names: own && { [own.name]: 'face0' } })
}

export function story(book) {
  const { shelf: [theme, category, index], title, cast, roles, version = 2 } = book, name = `story${category}_${index}`
  const pages = book.pages.map(page => withDoubles(page, cast))
  const onPage = (number, work) => {
    try { return work() } catch (error) { throw new Error(`${title[1]}, page ${number}: ${error.message}`) }
  }
  const partsOn = number => onPage(number, () => partsOf(pages[number - 1], cast))
  // A shelf has three stories, and there are six children.
  const still = (page, parts) => withChild(stillOf(page, parts), book.child ?? 3 * category + index + 1)
  const coverArt = () => {
    const { page, at: [x, y], width } = book.cover
    return place(place(still(pages[page - 1], partsOn(page)), -x, -y), 0, 0, { size: 100 / width })
  }
  const ownFiles = lang => {
    const pack = new Pack(lang), parts = pages.map((_, i) => partsOn(i + 1)), playing = Object.entries(roles)
    pages.forEach((page, i) => onPage(i + 1, () => writePage(page, parts[i], i + 1, pack, book)))
    const small = (page, i) => picture(124, 80, box(0, 0, 124, 80, 10, '#ffffff'),
      framed(3, 3, 118, 74, place(still(page, parts[i]), -3, 0, { size: 0.121 }), 8))
    return {
      ...pack.done(),
      'version.dat': itsVersion,
      'title.mp3': voice(lang(...title).replace('\n', ' '), 'narrator', { say: book.say }),
      'main_icon.png': bookCover(coverArt(), lang(...title), book.colour, category === 3 || category === 4),
      'main_data.json': numbered(playing.map(([, [kr, en, type = 'anybody']]) => ({ name: lang(kr, en), type: numberIn(family, type) }))),
      ...Object.fromEntries(playing.map(([who], i) => [`char_${i}.json`, roleFigure(cast[who])])),
      'story_thumb.plist': sheet(Object.fromEntries(pages.map((page, i) => [`sum_p${i + 1}.png`, small(page, i)]))),
    }
  }
  return {
    pack: `mibe/${theme}/storyTTS/${name}.zip`, version,
    files: lang => Object.fromEntries(Object.entries(ownFiles(lang)).map(([file, thing]) => [`${theme}/${lang}/${name}/${file}`, thing])),
    thumbnail: lang => [`${theme}/${lang}/story_thumb/${name}.png`, shelfCover(coverArt(), lang(...title), book.colour)],
  }
}
