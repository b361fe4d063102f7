// The files of a story in one language: its pages' pictures, sounds and skeletons, each kept only once.
import { cast as speakers, effect, known, skeleton, voice } from '../kit.mjs'
import { particles, secondsOf } from '../kit/sound/recordings.mjs'

const same = (a, b) => a === b || JSON.stringify(a) === JSON.stringify(b)

export class Pack {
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

  /** What is heard of somebody: words, or a sound by its name or as it is. Without either the app plays its jump. */
  heard({ says, sound, voice: who, pace }, name, figure) {
    if (says) {
      const line = voice(this.lang(...says), who ?? figure?.speaker ?? (speakers[name] ? name : 'chick'))
      return pace ? { ...line, speaker: { ...line.speaker, pace } } : line
    }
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

  /**
   * Records a page's words, but for the hero's name: that is said by the host, with its particle. Answers what the player needs to
   * know of its `words`, and how many `seconds` they take.
   */
  narration(text, number, say) {
    const [, before = text, mark, particle, after = ''] = text.match(/^([^]*?)(\{name\}|\{plain\})(\S*)([^]*)$/) ?? []
    if (/[{}]/.test(before + particle + after)) throw new Error('the name stands once on a page, as {name} or {plain}')
    const ending = particle?.replace(/[^\p{L}]/gu, '')
    if (ending && !(mark === '{name}' && particles.includes(ending)))
      throw new Error(`no name is recorded with "${ending}" behind it: ${mark} may stand alone, and {name} before ${particles.join(', ')}`)
    const hasWords = part => /[\p{L}\d]/u.test(part), words = { narrIndex: [], originName: +(mark === '{plain}') }
    let seconds = 0
    const record = part => {
      if (!part) return
      if (!hasWords(part)) throw new Error(`"${part}" would be lost beside the name: it needs a word`)
      const count = words.narrIndex.filter(isSpoken => !isSpoken).length
      const line = voice(part.replace(/^[^\p{L}\d]+/u, '').replace(/\s+/g, ' ').trim(), 'narrator', { say })
      this.files[`narr${number}_${count}.mp3`] = line
      words[`text${count + 1}`] = part
      words.narrIndex.push(0)
      seconds += secondsOf(line)
    }
    record(before)
    if (mark) {
      words.narrIndex.push(1)
      words.ttsInfo = { ttsType: 'narrator', text: particle, hasName: 1, indexName: [0], delay: 0 }
      seconds += 1.2   // a name may be long
    }
    record(after)
    return { words, seconds }
  }

  done() {
    return { ...this.files, ...Object.fromEntries(this.#skeletons.map(({ stem, figure, size, flip, moves }) =>
      [`${stem}.json`, skeleton(figure, completed(moves, figure), { size, flip })])) }
  }
}

/** Each move resets what only the others change, so that nothing of one is left over in the next. */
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
