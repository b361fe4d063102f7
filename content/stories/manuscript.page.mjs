// One page of a story: who is on it, what the player reads of them (Classes/story/PageData.h), and what auto reading touches.
import { alive, bounds, oval, picture, place, posed, toTheRight, tune, withPart } from '../kit.mjs'
import { secondsOf } from '../kit/sound/recordings.mjs'
import { answer, answerOf, isLast, keeps, kinds } from './manuscript.answers.mjs'

export const [W, H] = [1024, 614]

const backgrounds = ['still', 'left', 'right', 'slidesAtTap', 'down', 'up', 'staysAtTap', 'pansAtTap', 'risesFromTop', 'cornered', 'pans']
const weathers = { rain: [1, 940], snow: [2, 120], snowFromRight: [3, 120], snowFromLeft: [4, 120] }

/** The player knows words by their number. */
export function numberIn(list, word, from = 0) {
  if (!list.includes(word)) throw new Error(`"${word}" is none of ${list.join(', ')}`)
  return list.indexOf(word) + from
}
export const numbered = list => list.length ? Object.fromEntries(list.entries()) : undefined
const tenths = seconds => Math.round(seconds * 10) / 10
const middleOf = ([x, y, w, h]) => [x + w / 2, y + h / 2]
const sizesIn = ({ all }) => [all?.size ?? 1].flat().map(key => [key].flat().at(-1))
const isNamedIn = (text, name) => new RegExp(`(?<!\\p{L})${name}(?![a-z])`, 'u').test(text)   // a Korean name has its particle behind it

// ---- who is on a page ---------------------------------------------------------------------------------------------------
const shadowed = figure => withPart(figure, 'shadow', { on: 'root', under: figure.slots[0].name,
  shows: oval(0, -2, figure.shadow ?? 62, 12, '#20203a', { see: 0.16 }) })

/** Every answer that a page asks of somebody by name: [name, answer]. */
const askedOf = ({ who = {}, areas = [] }) => [
  ...Object.values(who).flatMap(({ drag, runs }) => Object.entries({ ...drag?.then, ...runs?.meets })),
  ...areas.map(area => [area.who, area.tap]),
]

/** All on a page: figures and drawings of the cast, each with what the page says of it. */
export function partsOf(page, cast) {
  const answering = new Set([...askedOf(page).map(([name]) => name),
    ...Object.values(page.who ?? {}).flatMap(({ drag }) => [drag?.to, ...drag?.switches ?? []])])
  return Object.entries(page.who ?? {}).map(([name, said]) => partOf(name, said, cast, answering))
}

/** A drawing that has something to do comes alive. */
function partOf(name, said, cast, answering) {
  const drawn = said.is ?? cast[name]
  if (!drawn) throw new Error(`${name} is not in the cast`)
  if (!said.at) throw new Error(`${name} has no place: at: [x, y]`)
  const isFigure = typeof drawn !== 'string'
  const acts = isFigure || answering.has(name) || ['does', 'tap', 'runs', 'comes', 'wanders', 'after'].some(key => key in said)
  const { size = 1, flip = false, does = isFigure ? 'stand' : 'still' } = said
  const rest = does.isAnswer ? does.move : does, { hasShadow = !said.flies && !said.drag && sizesIn(rest)[0] > 0.1 } = said   // none before it pops up
  const figure = !acts ? undefined : !isFigure ? alive(drawn) : hasShadow ? shadowed(drawn) : drawn
  const drawing = place(figure ? posed(figure, rest, 0.3) : drawn, 0, 0, { size, flip }), { left, top, right, bottom } = bounds(drawing)
  const [x, y] = said.at, isSeen = x + right > 0 && x + left < W && y + bottom > 0 && y + top < H
  return { ...said, name, size, flip, does, rest, figure, drawing, isSeen, moves: {},
    middle: [x + (left + right) / 2, y + (top + bottom) / 2].map(Math.round) }
}

/**
 * The player finds those who answer by their position in a list. Whoever has given a last answer leaves it, and all behind move up.
 * So those who stay come first; then those who leave, the first to be asked last; and behind them those whom nobody looks for.
 */
function inListOrder(actors, page) {
  const asked = askedOf(page), drags = Object.values(page.who ?? {}).flatMap(one => one.drag ?? [])
  const wanted = [...asked.map(([name]) => name), ...drags.flatMap(({ to, hides = [], switches = [] }) => [to, ...hides, ...switches]),
    ...actors.filter(one => one.drag).map(one => one.name)]
  const leaves = ({ name, tap, runs }) => runs || (tap && isLast(tap)) || asked.some(([who, said]) => who === name && isLast(said))
  const rank = one => !leaves(one) ? 0 : wanted.includes(one.name) ? 1000 - wanted.indexOf(one.name) : 1000 + 1
  return wanted.length ? [...actors].sort((a, b) => rank(a) - rank(b)) : actors
}

// ---- how it looks -------------------------------------------------------------------------------------------------------
const sceneOf = ({ scene }) => scene?.by ? scene : picture(W, H, scene)

/** A page as one drawing, 1024 x 614. */
export function stillOf(page, parts) {
  const { w, h, svg } = sceneOf(page), [mode = 'still'] = page.background ?? []
  const [x, y] = ['still', 'left', 'right'].includes(mode) ? [(W - w) / 2, (H - h) / 2] : [0, H - h]
  return place(svg, x, y) + parts.filter(one => one.isSeen).map(({ drawing, at }) => place(drawing, ...at)).join('')
}

/** A drawing, cut out; at least so large, for a finger. */
function pictureOf(drawing, least = 0) {
  const { left, top, right, bottom } = bounds(drawing), [w, h] = [right - left, bottom - top].map(side => Math.max(least, side + 8))
  return picture(w, h, place(drawing, (w - left - right) / 2, (h - top - bottom) / 2))
}

// ---- what the player reads ----------------------------------------------------------------------------------------------
/** Puts a page into its story's pack: its data, its script, and all files that they name. */
export function writePage(page, parts, number, pack, book) {
  new PageWriter(page, parts, number, pack).write(book)
}

// The player counts heights from below; what a page says counts them from above.
class PageWriter {
  constructor(page, parts, number, pack) {
    Object.assign(this, { page, parts, number, pack })
    this.actors = inListOrder(parts.filter(one => one.figure), page)
    this.pictures = parts.filter(one => !one.figure)
    this.zooms = page.zoom || parts.some(one => one.zooms || one.shifts || one.showsAll)
  }

  write(book) {
    const { page, number, pack } = this
    for (const [kr, en] of Object.values(book.roles).slice(1)) if (isNamedIn(page.text[0], kr) !== isNamedIn(page.text[1], en))
      throw new Error(`only one of the two languages names ${en} (${kr}): name the same friends in both`)

    // First all learn their moves: one's drag or run can teach another a move, and skeletons are made of all of them.
    const characters = this.actors.map(one => this.characterOf(one)), sprites = this.pictures.map(one => this.spriteOf(one))
    const areas = (page.areas ?? []).map((one, i) => this.areaOf(one, i))

    const beforeWords = page.pause ?? (number === 1 ? 3 : 1.2)   // until the page can be seen
    const { words, seconds } = pack.narration(pack.lang(...page.text), number, book.say)
    const music = this.keepMusic(book), [effect, effectOnce] = [page.sound ?? []].flat().map(sound => pack.sound({ sound }))
    pack.files[`story${number}_data.json`] = {
      total: book.pages.length, music, effect, effectOnce, faceColor: +!!page.tinted,
      narrTime: [beforeWords], ...words,
      ...this.backgroundData(),
      char: numbered(characters.map((one, i) => ({ name: pack.skeleton(this.actors[i]), ...one }))),
      sprite: numbered(sprites),
      touch: numbered(areas),
      ...page.data,
    }
    pack.files[`story${number}_auto.json`] = this.script(beforeWords + seconds)
  }

  called(name) {
    const found = this.parts.find(one => one.name === name)
    if (!found) throw new Error(`${name} is not on this page`)
    return found
  }
  position(name) { return this.actors.indexOf(this.called(name)) }

  /** Answers the song's number in the story. */
  keepMusic({ music: usual, pages }) {
    const music = this.page.music ?? usual, all = [...new Set([usual, ...pages.flatMap(one => one.music ?? [])])]
    this.pack.files[`music_${all.indexOf(music)}.mp3`] = music.by ? music : tune(music)
    return all.indexOf(music)
  }

  backgroundData() {
    const { background: [how = 'still', seconds = 0] = [], zoom, weather } = this.page, [sky, amount] = [weather].flat()
    if (sky) numberIn(Object.keys(weathers), sky)
    return {
      back: `${this.pack.keep('back', '.jpg', sceneOf(this.page))}.jpg`,
      backVar: numberIn(backgrounds, how), backSpeed: Math.round(seconds), backTime: seconds,
      ...zoom && { backZoom: zoom[0], backZoomTime: zoom[1], backZoomJump: zoom[2] ?? 0 },
      ...sky && { weather: weathers[sky][0], weatherVar: amount ?? weathers[sky][1] },
    }
  }

  // -- moves and answers

  /** A move of the kit keeps its name; one of the manuscript's own is called by what it is for. */
  nameOf(move, purpose) { return typeof move === 'string' ? move : `${purpose}${this.number}` }

  learn(part, move, purpose) { return this.learnAs(this.nameOf(move, purpose), part, move) }
  learnAs(name, part, move) {
    if (name in part.moves && JSON.stringify(part.moves[name]) !== JSON.stringify(move))
      throw new Error(`${part.name} has two answers that both need a move "${name}"`)
    part.moves[name] = move
    return name
  }

  /** Both answer the move's name and the answer's kind. */
  learnAnswer(part, said, purpose) { return this.learnAnswerAs(this.nameOf(answerOf(said).move, purpose), part, said) }
  learnAnswerAs(name, part, said) {
    const { kind, move, numbered } = answerOf(said), [first, next] = sizesIn(move)
    if (next > 2 * first && sizesIn(part.rest)[0] > first)
      throw new Error(`${part.name} pops up, but has been there all along: until then it "does: unseen"`)
    for (const [digit, one] of Object.entries(numbered)) this.learnAs(digit, part, one)
    return [this.learnAs(name, part, move), kind]
  }

  /** A tap's `keeps` has a number of its own. */
  learnTap(part) {
    this.mustBeHeard(part, part.tap)
    const { kind, move } = answerOf(part.tap)
    return this.learnAnswer(part, kind === kinds.keeps ? answer(kinds.keepsFromTap, move, { 3: move }) : part.tap, 'tap')
  }

  /** Without words or a sound, the app plays its jump, which suits only those who jump. */
  mustBeHeard({ name, says, sound, drag }, tap) {
    if (!says && !sound && !drag && !['hop', 'cheer'].includes(answerOf(tap).move))
      throw new Error(`nobody hears how ${name} answers a tap: give it words or a sound`)
  }

  /**
   * A friend without a tap of its own hops, unless it hides, or its words wait for something else. The hero's may not wait: a child
   * touches itself first.
   */
  greet(part) {
    if (part.figure.speaker === 'child' && part.says && !part.drag && !this.page.areas && sizesIn(part.rest)[0] > 0.1)
      throw new Error(`${part.name} is the child, and silent until the page's task is done: give it a tap, and words that are true before, too`)
    const isFree = part.figure.bones.face && typeof part.does === 'string' && !part.says && !part.drag
    return isFree ? this.learnAnswer(part, 'hop', 'tap') : ['', 0]
  }

  // -- who and what is there

  characterOf(part) {
    const { pack } = this, { at: [x, y], does, tap, runs, comes, later, wanders, showsAll, zooms, shifts } = part
    const [first, firstVar] = does.isAnswer ? this.learnAnswer(part, does, 'rest') : [this.learn(part, does, 'rest'), -1]
    const [second, secondVar] = runs ? [this.learn(part, runs.moving ?? onFoot(part, [x, y], runs.to), 'run'), 3] :
      tap ? this.learnTap(part) : this.greet(part)
    let sound = pack.sound(part, part.name, part.figure)
    if (this.parts.some(one => one.drag?.switches?.includes(part.name))) this.prepareForTheDark(part, first, second, sound)
    if (later) sound += `,${pack.sound({ voice: part.voice, ...later }, part.name, part.figure)}`
    return {
      x, y, ...this.placeData(part), first, firstVar, second, secondVar, effect: sound, delay: part.after,
      ...comes && this.entranceOf(part),
      ...runs && this.runOf(part),
      move: wanders && [wanders[0], wanders[1], wanders[0] + wanders[2], wanders[1] + wanders[3]],
      ...showsAll && { zoom: showsAll.back === undefined ? 1 : showsAll.back + 2, zoomVar: showsAll.seconds ?? 1 },
      backZoom: zooms && this.changeOf(zooms), backMove: shifts && this.changeOf(shifts),
      ...part.data,
    }
  }

  /** When the light is off, the player asks for the same moves and the same sound with "_2" behind their names. */
  prepareForTheDark(part, first, second, sound) {
    const { pack } = this, { dark, comes, rest } = part, atRest = dark?.does ?? rest
    if (comes) this.learnAs(`${this.entranceOf(part).first}_2`, part, atRest)
    this.learnAs(`${first}_2`, part, atRest)
    if (second) this.learnAs(`${second}_2`, part, dark?.tap ?? part.moves[second])
    if (sound) pack.files[`${sound}_2.mp3`] = pack.heard({ voice: part.voice, ...dark }, part.name, part.figure) ?? pack.files[`${sound}.mp3`]
  }

  spriteOf(part) {
    const { scrolls, rises, flashes, sways } = part
    const shown = scrolls ? picture(W, H, place(part.drawing, ...part.at)) : pictureOf(part.drawing, part.drag ? 110 : 0)
    const [x, y] = scrolls ? [W / 2, H / 2] : part.middle
    return {
      name: `${this.pack.keep('pic', '.png', shown)}.png`, x, y, ...this.placeData(part),
      ...scrolls && { backVar: numberIn(['left', 'right', 'down', 'up'], scrolls[0], 1), backSpeed: scrolls[1] },
      ...rises && { action: 1, distanceY: rises[0], actionDuration: rises[1] },
      ...flashes && { action: numberIn(['first', 'second', 'slowly', 'quickly'], flashes, 3) },
      motion: sways && numberIn(['blinks', 'floats', 'quivers'], sways, 1),
      ...part.data,
    }
  }

  areaOf({ box: [left, top, w, h], who, tap }, i) {
    this.mustBeHeard(this.called(who), tap)
    const [action, actionVar] = this.learnAnswer(this.called(who), tap, `area${i}_`)
    return { left, top, right: left + w, bottom: top + h, index: this.position(who), action, actionVar }
  }

  /** On a page that zooms, all lie in the background, but for what is `inFront`. */
  placeData(part) {
    const z = this.zooms && !part.inFront ? 0 : 2 + this.parts.indexOf(part)
    return { z, drag: part.drag && this.dragOf(part) }
  }

  // -- what they do

  dragOf(part) {
    const { to, then = {}, hides = [], vanishes = !!to, switches, sound = 'pop',
      moving = part.figure?.bones.face ? 'dangle' : part.rest } = part.drag
    if (typeof to === 'string' && !then[to] && !hides.includes(to))
      throw new Error(`${part.name} is carried to ${to}, who doesn't answer it: say under "then" what ${to} does`)
    const answers = Object.entries(then).map(([name, said]) => this.learnAnswerAs(`${part.name}Dropped${this.number}`, this.called(name), said))
    if (answers.some(([, kind]) => kind !== answers[0][1])) throw new Error(`all who answer the drop of ${part.name} do so in the same way`)
    const hidden = [...hides, ...vanishes && !switches ? [part.name] : []].map(name => this.called(name))
    return {
      effect: this.pack.sound({ sound, ...part.drag }, part.name, part.figure),
      ...Array.isArray(to) ? { targetRect: to } : { target: to ? this.position(to) : -1 },
      charData: (switches ?? Object.keys(then)).map(name => this.position(name) + 1).sort((a, b) => b - a),
      removeData: hidden.map(one => one.figure ? this.actors.indexOf(one) + 1 : -this.pictures.indexOf(one) - 1),
      ...switches ? { special: 1 } : { action: answers[0]?.[0] ?? '', actionVar: answers[0]?.[1] ?? 0 },
      ...part.figure && !switches && { dragAction: this.learn(part, moving, 'held') },
    }
  }

  runOf(part) {
    const { at } = part, { to, seconds = 1.5, then = keeps('stand'), meets = {}, takes } = part.runs
    const [a_runAfter, a_runVar] = this.learnAnswer(part, then, 'there')
    const met = Object.entries(meets)
      .map(([name, said]) => [this.position(name) + 1, ...this.learnAnswer(this.called(name), said, `met${part.name}`)])
      .sort(([a], [b]) => b - a)
    if (takes && met.length !== 1) throw new Error(`${part.name} takes something, so it meets exactly one`)
    const whereTo = { a_runX: to[0] - at[0], a_runY: at[1] - to[1], a_runTime: seconds, a_runAfter, a_runVar }
    return takes ? { ...whereTo, a_targetMove: [...met[0], ...this.loadOf(takes, to), 0] }
      : { ...whereTo, a_target: met.flatMap(one => [...one, 0]) }
  }

  /** What a runner takes along: its picture, from where it comes, how high and how long it flies, and to where it is carried off. */
  loadOf({ it, from, to, jump = 0, seconds = 0.6, away = 1.5 }, runner) {
    return [this.pack.keep('pic', '.png', pictureOf(it)), from[0] - runner[0], runner[1] - from[1], jump, seconds,
      to[0] - runner[0], to[1] - runner[1], away]
  }

  entranceOf(part) {
    const { at } = part
    const { from, seconds = 2, delay = 1, moving = onFoot(part, from, at), then = answer(kinds.settles, part.rest), sound } = part.comes
    const [runAfter, runVar] = this.learnAnswer(part, then, 'arrived')
    return {
      first: this.learn(part, moving, 'coming'), firstVar: -1,
      runX: from[0] - at[0], runY: from[1] - at[1], runDelay: delay, runTime: seconds, runAfter, runVar,
      runEffect: sound && `${this.pack.sound({ sound })}.mp3`,
    }
  }

  /** Of the scene, at a tap */
  changeOf({ to, by, seconds = 1, delay = 0, back }) {
    return { x: to ?? by[0], y: to ?? -by[1], duration: seconds, delay, a_delay: back, a_duration: seconds }
  }

  // -- auto reading

  /** Once the page is read, it drags and taps what there is, one after the other, and turns the page. */
  script(time) {
    const { page, parts } = this, script = { touch: [], drag: [] }
    const leaving = askedOf(page).flatMap(([name, said]) => isLast(said) ? name : [])   // whom a drop or a run has sent off by then
    const tappable = page.areas ?? parts.filter(one => (one.tap || one.runs) && !one.wanders && !one.drag && !leaving.includes(one.name))
    const hidden = parts.flatMap(one => one.drag?.hides ?? []), isFirst = one => hidden.includes(one.name)
    const touchable = [...tappable.filter(isFirst), ...parts.filter(one => one.drag), ...tappable.filter(one => !isFirst(one))]
    if (!touchable.length && !parts.some(one => one.tap)) throw new Error('it has nothing to touch')
    const thereAfter = ({ comes, after = 0 }) => comes ? (comes.delay ?? 1) + (comes.seconds ?? 2) + 0.3 : after
    time = Math.max(time, ...parts.map(thereAfter))
    for (const one of page.order?.map(name => typeof name === 'number' ? page.areas[name] : this.called(name)) ?? touchable) {
      const from = one.box ? middleOf(one.box) : one.middle, to = one.drag?.to
      if (to) script.drag.push(tenths(time), 1, ...from, ...Array.isArray(to) ? middleOf(to) : this.called(to).middle)
      else script.touch.push(tenths(time), ...from)
      time += this.secondsToAnswer(one) + 0.2
    }
    return { ...script, next: tenths(time + 0.8) }
  }

  /** The next touch would cut the words short. */
  secondsToAnswer({ name, who = name, drag, runs, zooms, shifts, showsAll }) {
    const ofScene = [zooms, shifts, showsAll].map(change => change ? 2 * (change.seconds ?? 1) + (change.delay ?? 0) + (change.back ?? 0) : 0)
    const answers = (least, names) => Math.max(least, ...names.map(one => this.secondsToSay(this.called(one))))
    const ofAnswer = drag?.to ? 1 + answers(2.4, Object.keys(drag.then ?? {})) : drag ? answers(2, Object.keys(drag.then ?? {})) :
      runs ? (runs.seconds ?? 1.5) + answers(runs.takes ? 2.5 : 2, Object.keys(runs.meets ?? {})) : answers(2, [who])
    return Math.max(...ofScene, ofAnswer)
  }
  secondsToSay(part) { return part.says ? secondsOf(this.pack.heard(part, part.name, part.figure)) : 0 }
}

/** Whoever has legs walks the way that it looks. */
const onFoot = ({ figure, flip }, [from], [to]) => figure.bones.legL && to > from !== flip ? toTheRight('walk') : 'walk'
