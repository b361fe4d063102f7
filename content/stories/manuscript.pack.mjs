// The files of a story in one language: its pages' pictures, sounds and skeletons, each kept only once.
import { cast as speakers, effect, known, skeleton, voice } from '../kit.mjs'
import { isKorean, respell } from '../kit/sound/korean.mjs'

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

  /**
   * Records a page's words. The host speaks the hero's name with its sentence, and all before and after it is recorded: answers
   * what the player needs to know of that.
   */
  narration(text, number, say) {
    const [, before = text, mark, rest = '', after = ''] = text.match(/^([^]*?)(\{name\}|\{plain\})([^.!?]*[.!?]*["”]?)([^]*)$/) ?? []
    if (/[{}]/.test(before + rest + after)) throw new Error('the name stands once on a page, as {name} or {plain}')
    const hasWords = part => /[\p{L}\d]/u.test(part), own = before.match(/[^.!?\n]*$/)[0]
    if (mark && before && !hasWords(before)) throw new Error('a sign right before the name would be lost: begin with a word')
    const nameIsLast = mark && !hasWords(rest) && hasWords(own) && (hasWords(after) || !rest)
    const [first, spoken, last] = nameIsLast ? [before.slice(0, -own.length), own, rest + after] : [before, rest, after]
    const data = { narrIndex: [], originName: +(mark === '{plain}') }
    let count = 0
    const record = part => {
      if (!hasWords(part)) return
      this.files[`narr${number}_${count}.mp3`] = voice(part.replace(/^[^\p{L}\d]+/u, '').replace(/\s+/g, ' ').trim(), 'narrator', { say })
      data[`text${++count}`] = part
      data.narrIndex.push(0)
    }
    record(first)
    if (mark) {
      data.narrIndex.push(1)
      // Some hosts' voices read Korean syllable by syllable: they get the sentence as it is pronounced, too.
      const ttsType = isKorean(spoken) ? ['narrator', spoken, respell(spoken, say)].join('|') : 'narrator'
      data.ttsInfo = { ttsType, text: spoken, hasName: 1, indexName: [+nameIsLast], delay: 0 }
    }
    record(last)
    return data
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
