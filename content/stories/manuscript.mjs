// From a story's manuscript to its pack. README.md, beside this, tells how one is written.
import {
  alive, bounds, box, cast as speakers, child, disc, effect, face, framed, known, oval, picture, place, posed, sheet, skeleton, tune, voice,
  withFace, withPart,
} from '../kit.mjs'
import { isKorean, respell } from '../kit/sound/korean.mjs'
import { bookCover, shelfCover } from './manuscript.covers.mjs'

const [W, H] = [1024, 614]

// ---- the words of a manuscript ------------------------------------------------------------------------------------------
/** The child, with its own face, in the costume of an animal. */
export const hero = (costume, how) => ({ ...child(costume, face('smile'), { ...how, slot: 'face0_0' }), speaker: 'child' })

/** How somebody answers: the player's `kind` for it, its move, and those that the player asks for by a number. */
export const answer = (kind, move, numbered = {}) => ({ isAnswer: true, kind, move, numbered })
export const holds = move => answer(0, move)
export const ends = move => answer(1, move)
export const keeps = move => answer(3, move)
export const becomes = (move, then) => answer(4, move, { 3: then })
export const justOnce = move => answer(5, move)
export const andThen = (move, second) => answer(6, move, { 3: second })
export const toggles = (move, then, later) => answer(8, move, { 3: then, 4: later })
const answerOf = said => said.isAnswer ? said : answer(2, said)

const backgrounds = ['still', 'left', 'right', 'slidesAtTap', 'down', 'up', 'staysAtTap', 'pansAtTap', 'risesFromTop', 'cornered', 'pans']
const weathers = { rain: [1, 940], snow: [2, 120], snowFromRight: [3, 120], snowFromLeft: [4, 120] }
const family = ['son', 'daughter', 'father', 'mother', 'grandfather', 'grandmother', 'anybody']

function numberIn(list, word, from = 0) {
  if (!list.includes(word)) throw new Error(`"${word}" is none of ${list.join(', ')}`)
  return list.indexOf(word) + from
}
const numbered = list => list.length ? Object.fromEntries(list.entries()) : undefined
const same = (a, b) => a === b || JSON.stringify(a) === JSON.stringify(b)
const tenths = seconds => Math.round(seconds * 10) / 10

// ---- who is on a page ---------------------------------------------------------------------------------------------------
const shadowed = figure => withPart(figure, 'shadow', { on: 'root', under: figure.slots[0].name,
  shows: oval(0, -2, figure.shadow ?? 62, 12, '#20203a', { see: 0.16 }) })

/** A figure or a drawing of the cast with what the page says of it. A drawing that has something to do comes alive. */
function partOf(name, said, cast, answering) {
  const drawn = said.is ?? cast[name]
  if (!drawn) throw new Error(`${name} is not in the cast`)
  if (!said.at) throw new Error(`${name} has no place: at: [x, y]`)
  const isFigure = typeof drawn !== 'string'
  const acts = isFigure || answering.has(name) || ['does', 'tap', 'runs', 'comes', 'wanders', 'after'].some(key => key in said)
  const { size = 1, flip = false, does = isFigure ? 'stand' : 'still' } = said
  const figure = !acts ? undefined : !isFigure ? alive(drawn) : said.flies || said.drag ? drawn : shadowed(drawn)
  const rest = does.isAnswer ? does.move : does
  const drawing = place(figure ? posed(figure, rest, 0.3) : drawn, 0, 0, { size, flip }), { left, top, right, bottom } = bounds(drawing)
  return { ...said, name, size, flip, does, rest, figure, drawing, moves: {},
    middle: [said.at[0] + (left + right) / 2, said.at[1] + (top + bottom) / 2].map(Math.round) }
}

/** Every answer that a page asks of somebody by name: [name, answer]. */
const askedOf = ({ who = {}, areas = [] }) => [
  ...Object.values(who).flatMap(({ drag, runs }) => Object.entries({ ...drag?.then, ...runs?.meets })),
  ...areas.map(area => [area.who, area.tap]),
]

const isLast = said => [1, 3, 4, 5, 7, 10, 11].includes(answerOf(said).kind)

/**
 * The player finds those who answer by their position in a list, and takes out who has given a last answer. So those who stay
 * come first, and of those who are looked for and leave, the first to be asked comes last.
 */
function inListOrder(actors, page) {
  const asked = askedOf(page), drags = Object.values(page.who ?? {}).flatMap(one => one.drag ?? [])
  const wanted = [...asked.map(([name]) => name), ...drags.flatMap(({ to, hides = [], switches = [] }) => [to, ...hides, ...switches]),
    ...actors.filter(one => one.drag).map(one => one.name)]
  const leaves = ({ name, tap, runs }) => runs || (tap && isLast(tap)) || asked.some(([who, said]) => who === name && isLast(said))
  const rank = one => !leaves(one) ? 0 : wanted.includes(one.name) ? 1000 - wanted.indexOf(one.name) : 1000 + 1
  return wanted.length ? [...actors].sort((a, b) => rank(a) - rank(b)) : actors
}

/** Each move says something of all that the others change, so that nothing of one is left over in the next. */
function completed(moves, figure) {
  const all = Object.entries(moves).map(([name, move]) => [name, known(move)])
  const groups = [[['turn'], 0], [['shift', 'lift'], 0], [['size', 'wide', 'tall'], 1], [['see'], 1], [['look']]]
  const slotOf = name => figure.slots.find(slot => slot.name === name)
  const parts = [...new Set([...Object.keys(figure.bones), ...figure.slots.map(slot => slot.name)])]
  return Object.fromEntries(all.map(([name, move]) => [name, { ...move, ...Object.fromEntries(parts.flatMap(part => {
    const tells = (one, fields) => fields.some(field => one[part]?.[field])
    const missing = groups.filter(([fields]) => !tells(move, fields) && all.some(([, other]) => tells(other, fields)))
      .map(([[field], rest]) => [field, [rest ?? slotOf(part)?.look ?? Object.keys(slotOf(part)?.looks ?? {})[0] ?? 'none']])
    return missing.length ? [[part, { ...move[part], ...Object.fromEntries(missing) }]] : []
  })) }]))
}

// ---- the files of one language ------------------------------------------------------------------------------------------
class Pack {
  files = {}
  #skeletons = []
  constructor(lang) { this.lang = lang }

  /** The same thing is kept once. Answers its name, without the ending. */
  keep(kind, ending, thing) {
    const all = Object.keys(this.files).filter(file => file.startsWith(`${kind}_`) && !file.endsWith(`_2${ending}`))
    const file = all.find(one => same(this.files[one], thing)) ?? `${kind}_${`${all.length + 1}`.padStart(3, '0')}${ending}`
    this.files[file] = thing
    return file.slice(0, -ending.length)
  }

  /** What is heard of somebody: words, or a sound by its name or as it is. Nothing: the common hop. */
  heard({ says, sound, voice: who }, name, figure) {
    if (says) return voice(this.lang(...says), who ?? figure?.speaker ?? (speakers[name] ? name : 'chick'))
    return typeof sound === 'string' ? effect(sound) : sound
  }
  sound(said, name, figure) {
    const thing = this.heard(said, name, figure)
    return thing ? this.keep('snd', '.mp3', thing) : ''
  }

  /** Pages share a skeleton, unless they mean different moves by one name. */
  skeleton({ name, figure, size, flip, moves }) {
    let found = this.#skeletons.find(one => one.size === size && one.flip === flip && same(one.figure, figure) &&
      Object.entries(moves).every(([title, move]) => same(one.moves[title] ?? move, move)))
    if (!found) this.#skeletons.push(found = { stem: `${name}_${this.#skeletons.length + 1}`, figure, size, flip, moves: {} })
    Object.assign(found.moves, moves)
    return found.stem
  }

  done() {
    return { ...this.files, ...Object.fromEntries(this.#skeletons.map(({ stem, figure, size, flip, moves }) =>
      [`${stem}.json`, skeleton(figure, completed(moves, figure), { size, flip })])) }
  }
}

/** About how long a text is read; a name may be long. */
const secondsOf = text => (text.match(/\p{Script=Hangul}/gu)?.length ?? 0) * 0.235 + (text.match(/[a-z]/gi)?.length ?? 0) * 0.085 +
  (text.match(/[.,!?]+/g)?.length ?? 0) * 0.35 + (/\{/.test(text) ? 1.2 : 0)

/** The host speaks the hero's name with its sentence; all before and after it is recorded. */
function narration(text, number, pack, say) {
  const [, before = text, mark, rest = '', after = ''] = text.match(/^([^]*?)(\{name\}|\{plain\})([^.!?]*[.!?]*["”]?)([^]*)$/) ?? []
  if (/[{}]/.test(before + rest + after)) throw new Error('the name stands once on a page, as {name} or {plain}')
  const hasWords = part => /[\p{L}\d]/u.test(part), own = before.match(/[^.!?\n]*$/)[0]
  const nameIsLast = mark && !hasWords(rest) && hasWords(own) && (hasWords(after) || !rest)
  const [first, spoken, last] = nameIsLast ? [before.slice(0, -own.length), own, rest + after] : [before, rest, after]
  const data = { narrIndex: [], originName: +(mark === '{plain}') }
  let count = 0
  const record = part => {
    if (!hasWords(part)) return
    pack.files[`narr${number}_${count}.mp3`] = voice(part.replace(/^[^\p{L}\d]+/u, '').replace(/\s+/g, ' ').trim(), 'narrator', { say })
    data[`text${++count}`] = part
    data.narrIndex.push(0)
  }
  record(first)
  if (mark) {
    data.narrIndex.push(1)
    // A host that speaks Korean syllable by syllable hears with the voice how the sentence is said.
    const ttsType = isKorean(spoken) ? ['narrator', spoken, respell(spoken, say)].join('|') : 'narrator'
    data.ttsInfo = { ttsType, text: spoken, hasName: 1, indexName: [+nameIsLast], delay: 0 }
  }
  record(last)
  return data
}

const sceneOf = ({ scene }) => scene?.by ? scene : picture(W, H, scene)
const partsOf = (page, cast) => {
  const answering = new Set([...askedOf(page).map(([name]) => name),
    ...Object.values(page.who ?? {}).flatMap(({ drag }) => [drag?.to, ...drag?.switches ?? []])])
  return Object.entries(page.who ?? {}).map(([name, said]) => partOf(name, said, cast, answering))
}

/** A page as one drawing, 1024 x 614. */
function stillOf(page, parts) {
  const { w, h, svg } = sceneOf(page), [mode = 'still'] = page.background ?? []
  const x = ['still', 'left', 'right'].includes(mode) ? (W - w) / 2 : 0, y = ['still', 'left', 'right'].includes(mode) ? (H - h) / 2 : H - h
  return place(svg, x, y) + parts.map(({ drawing, at }) => place(drawing, ...at)).join('')
}

function writePage(page, parts, number, pack, book) {
  const actors = inListOrder(parts.filter(one => one.figure), page), pictures = parts.filter(one => !one.figure)
  const called = name => parts.find(one => one.name === name) ?? refuse(`${name} is not on this page`)
  const position = name => actors.indexOf(called(name))
  const refuse = text => { throw new Error(text) }
  const zooms = page.zoom || parts.some(one => one.zooms || one.shifts || one.showsAll)

  // A move of the kit keeps its name; one of the manuscript's own is called by what it is for.
  const learn = (part, move, purpose, name = typeof move === 'string' ? move : `${purpose}${number}`) => {
    if (name in part.moves && !same(part.moves[name], move)) refuse(`${part.name} has two answers that both need a move "${name}"`)
    part.moves[name] = move
    return name
  }
  const learnAnswer = (part, said, purpose, name) => {
    const { kind, move, numbered } = answerOf(said)
    for (const [digit, one] of Object.entries(numbered)) learn(part, one, '', digit)
    return [learn(part, move, purpose, name), kind]
  }

  const dragOf = part => {
    const { to, then = {}, hides = [], vanishes = !!to, switches, sound = 'pop',
      moving = part.figure?.bones.face ? 'dangle' : part.rest } = part.drag
    const answers = Object.entries(then).map(([name, said]) => learnAnswer(called(name), said, '', `${part.name}Dropped${number}`))
    if (answers.some(([, kind]) => kind !== answers[0][1])) refuse(`all who answer the drop of ${part.name} do so in the same way`)
    const hidden = [...hides, ...vanishes && !switches ? [part.name] : []].map(called)
    return {
      effect: pack.sound({ sound, ...part.drag }, part.name, part.figure),
      ...Array.isArray(to) ? { targetRect: to } : { target: to ? position(to) : -1 },
      charData: (switches ?? Object.keys(then)).map(name => position(name) + 1).sort((a, b) => b - a),
      removeData: hidden.map(one => one.figure ? actors.indexOf(one) + 1 : -pictures.indexOf(one) - 1),
      ...switches ? { special: 1 } : { action: answers[0]?.[0] ?? '', actionVar: answers[0]?.[1] ?? 0 },
      ...part.figure && !switches && { dragAction: learn(part, moving, 'held') },
    }
  }

  const runOf = part => {
    const { to, seconds = 1.5, then = keeps('stand'), meets = {}, takes } = part.runs
    const [a_runAfter, a_runVar] = learnAnswer(part, then, 'there')
    const load = () => [pack.keep('pic', '.png', pictureOf(takes.it)), takes.from[0] - to[0], to[1] - takes.from[1], takes.jump ?? 0,
      takes.seconds ?? 0.6, takes.to[0] - to[0], takes.to[1] - to[1], takes.away ?? 1.5]
    const met = Object.entries(meets).map(([name, said]) => [position(name) + 1, ...learnAnswer(called(name), said, `met${part.name}`)])
    if (takes && met.length !== 1) refuse(`${part.name} takes something, so it meets exactly one`)
    return { a_runX: to[0] - part.at[0], a_runY: part.at[1] - to[1], a_runTime: seconds, a_runAfter, a_runVar,
      [takes ? 'a_targetMove' : 'a_target']: met.sort(([a], [b]) => b - a).flatMap(one => [...one, ...takes ? load() : [], 0]) }
  }

  const entranceOf = part => {
    const { from, seconds = 2, delay = 1, moving = 'walk', then = answer(7, part.rest), sound } = part.comes
    const [runAfter, runVar] = learnAnswer(part, then, 'arrived')
    return { first: learn(part, moving, 'coming'), firstVar: -1, runX: from[0] - part.at[0], runY: from[1] - part.at[1], runDelay: delay,
      runTime: seconds, runAfter, runVar, runEffect: sound && `${pack.sound({ sound })}.mp3` }
  }

  const changeOf = ({ to, by, seconds = 1, delay = 0, back }) =>
    ({ x: to ?? by[0], y: to ?? -by[1], duration: seconds, delay, a_delay: back, a_duration: seconds })
  const placed = part => ({ z: zooms && !part.inFront ? 0 : 2 + parts.indexOf(part), drag: part.drag && dragOf(part) })

  const characterOf = part => {
    const { does, tap, runs, dark, later, wanders } = part
    const [first, firstVar] = does.isAnswer ? learnAnswer(part, does, 'rest') : [learn(part, does, 'rest'), -1]
    let [second, secondVar] = runs ? [learn(part, runs.moving ?? 'walk', 'run'), 3] : tap ? learnAnswer(part, tap, 'tap') : ['', 0]
    if (!runs && secondVar === 3) [second, secondVar] = learnAnswer(part, answer(7, tap.move, { 3: tap.move }), 'tap')   // a tap's 3 is a run
    let sound = pack.sound(part, part.name, part.figure)
    if (parts.some(one => one.drag?.switches?.includes(part.name))) {
      if (part.comes) learn(part, dark?.does ?? part.rest, '', `${entranceOf(part).first}_2`)
      learn(part, dark?.does ?? part.rest, '', `${first}_2`)
      if (second) learn(part, dark?.tap ?? part.moves[second], '', `${second}_2`)
      if (sound) pack.files[`${sound}_2.mp3`] = pack.heard({ voice: part.voice, ...dark }, part.name,
        part.figure) ?? pack.files[`${sound}.mp3`]
    }
    if (later) sound += `,${pack.sound({ voice: part.voice, ...later }, part.name, part.figure)}`
    return { x: part.at[0], y: part.at[1], ...placed(part), first, firstVar, second, secondVar, effect: sound, delay: part.after,
      ...part.comes && entranceOf(part), ...runs && runOf(part),
      move: wanders && [wanders[0], wanders[1], wanders[0] + wanders[2], wanders[1] + wanders[3]],
      ...part.showsAll && { zoom: part.showsAll.back === undefined ? 1 : part.showsAll.back + 2, zoomVar: part.showsAll.seconds ?? 1 },
      backZoom: part.zooms && changeOf(part.zooms), backMove: part.shifts && changeOf(part.shifts), ...part.data }
  }

  const spriteOf = part => {
    const { scrolls, rises, flashes, sways } = part
    const shown = scrolls ? picture(W, H, place(part.drawing, ...part.at)) : pictureOf(part.drawing, part.drag ? 110 : 0)
    const [x, y] = scrolls ? [W / 2, H / 2] : part.middle
    return { name: `${pack.keep('pic', '.png', shown)}.png`, x, y, ...placed(part),
      ...scrolls && { backVar: numberIn(['left', 'right', 'down', 'up'], scrolls[0], 1), backSpeed: scrolls[1] },
      ...rises && { action: 1, distanceY: rises[0], actionDuration: rises[1] },
      ...flashes && { action: numberIn(['first', 'second', 'slowly', 'quickly'], flashes, 3) },
      motion: sways && numberIn(['blinks', 'floats', 'quivers'], sways, 1), ...part.data }
  }

  const areaOf = ({ box: [left, top, w, h], who, tap }, i) => {
    const [action, actionVar] = learnAnswer(called(who), tap, `area${i}_`)
    return { left, top, right: left + w, bottom: top + h, index: position(who), action, actionVar }
  }

  // All have learnt their moves before any gets its skeleton.
  const characters = actors.map(characterOf), sprites = pictures.map(spriteOf), areas = (page.areas ?? []).map(areaOf)
  const text = pack.lang(...page.text), [mode = 'still', seconds = 0] = page.background ?? [], [sky, amount] = [page.weather].flat()
  if (sky) numberIn(Object.keys(weathers), sky)
  const narrTime = page.pause ?? (number === 1 ? 3 : 1.2)   // until the page can be seen
  const music = page.music ?? book.music, tunes = [...new Set([book.music, ...book.pages.flatMap(one => one.music ?? [])])]
  pack.files[`music_${tunes.indexOf(music)}.mp3`] = music.by ? music : tune({ loud: -26, ...music })
  const [effect, effectOnce] = [page.sound ?? []].flat().map(sound => pack.sound({ sound }))
  pack.files[`story${number}_data.json`] = {
    total: book.pages.length, music: tunes.indexOf(music), effect, effectOnce, faceColor: +!!page.tinted,
    narrTime: [narrTime], ...narration(text, number, pack, book.say),
    back: `${pack.keep('back', '.jpg', sceneOf(page))}.jpg`, backVar: numberIn(backgrounds, mode), backSpeed: Math.round(seconds),
      backTime: seconds,
    ...page.zoom && { backZoom: page.zoom[0], backZoomTime: page.zoom[1], backZoomJump: page.zoom[2] ?? 0 },
    ...sky && { weather: weathers[sky][0], weatherVar: amount ?? weathers[sky][1] },
    char: numbered(characters.map((one, i) => ({ name: pack.skeleton(actors[i]), ...one }))), sprite: numbered(sprites),
      touch: numbered(areas),
    ...page.data,
  }
  pack.files[`story${number}_auto.json`] = scriptOf(page, parts, called, narrTime + secondsOf(text))
}

/** A drawing, cut out; at least so large, for a finger. */
function pictureOf(drawing, least = 0) {
  const { left, top, right, bottom } = bounds(drawing), [w, h] = [right - left, bottom - top].map(side => Math.max(least, side + 8))
  return picture(w, h, place(drawing, (w - left - right) / 2, (h - top - bottom) / 2))
}

/** Once the page is read, auto reading drags and taps what there is, one after the other, and turns the page. */
function scriptOf(page, parts, called, time) {
  const script = { touch: [], drag: [] }, centre = ([x, y, w, h]) => [x + w / 2, y + h / 2]
  const touchable = [...parts.filter(one => one.drag), ...page.areas ?? parts.filter(one => (one.tap || one.runs) && !one.wanders &&
    !one.drag)]
  if (!touchable.length && !parts.some(one => one.tap)) throw new Error('it has nothing to touch')
  time = Math.max(time, ...parts.map(({ comes, after = 0 }) => comes ? (comes.delay ?? 1) + (comes.seconds ?? 2) + 0.3 : after))
  for (const one of page.order?.map(name => typeof name === 'number' ? page.areas[name] : called(name)) ?? touchable) {
    const { to } = one.drag ?? {}, from = one.box ? centre(one.box) : one.middle, { runs } = one
    if (to) script.drag.push(tenths(time), 1, ...from, ...Array.isArray(to) ? centre(to) : called(to).middle)
    else script.touch.push(tenths(time), ...from)
    const changes = [one.zooms, one.shifts, one.showsAll].map(change => change ? 2 * (change.seconds ?? 1) + (change.delay ?? 0) +
      (change.back ?? 0) : 0)
    time += Math.max(...changes, to ? 3.4 : runs ? (runs.seconds ?? 1.5) + (runs.takes ? 2.5 : 2) : 2) + 0.2
  }
  return { ...script, next: tenths(time + 0.8) }
}

// ---- the title screen's roles -------------------------------------------------------------------------------------------
/** Small enough for its box. Whoever plays the role looks out of it; until then a friend shows its own face. */
function roleFigure(figure) {
  const own = figure.slots.find(slot => slot.square), [x, y] = figure.mouth ?? [0, -135]
  const masked = own ? figure : withFace(figure, 'face0', { at: [x, y - 26], width: 104, on: figure.bones.face ? 'face' : 'body',
    face: disc(0, 60, 6, '#ffffff', { see: 0.06 }) })
  const { left, top, right } = bounds(posed(figure))
  return skeleton(masked, { stand: 'stand' }, { size: Math.min(176 / -top, 142 / (right - left), 0.8), aside: own ? 0 : (left + right) / 2,
    names: own && { [own.name]: 'face0' } })
}

export function story(book) {
  const { shelf: [theme, category, index], title, cast, pages, roles, version = 1 } = book, name = `story${category}_${index}`
  const onPage = (number, work) => {
    try { return work() } catch (error) { throw new Error(`${title[1]}, page ${number}: ${error.message}`) }
  }
  const partsOn = number => onPage(number, () => partsOf(pages[number - 1], cast))
  const coverArt = () => {
    const { page, at: [x, y], width } = book.cover
    return place(place(stillOf(pages[page - 1], partsOn(page)), -x, -y), 0, 0, { size: 100 / width })
  }
  const ownFiles = lang => {
    const pack = new Pack(lang), parts = pages.map((_, i) => partsOn(i + 1)), playing = Object.entries(roles)
    pages.forEach((page, i) => onPage(i + 1, () => writePage(page, parts[i], i + 1, pack, book)))
    const small = (page, i) => picture(124, 80, box(0, 0, 124, 80, 10, '#ffffff'),
      framed(3, 3, 118, 74, place(stillOf(page, parts[i]), -3, 0, { size: 0.121 }), 8))
    return {
      ...pack.done(),
      'version.dat': `${version}`,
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
