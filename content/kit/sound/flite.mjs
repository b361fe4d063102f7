// The voice that speaks English.
import koffi from 'koffi'
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { library } from '../formats/library.mjs'
import { inFolder } from '../formats/programs.mjs'
import { atOurRate, filter } from './wave.mjs'

const Voice = koffi.struct({ name: 'void *', features: 'void *' })
const Wave = koffi.struct({ type: 'void *', rate: 'int', count: 'int', channels: 'int', samples: 'void *' })

const c = library('libflite.so.1', `
  int flite_init()
  void *feat_own_string(void *features, const char *)
  void feat_set_float(void *features, void *name, float)
  int flite_voice_add_lex_addenda(void *voice, const char *file)
  void *flite_synth_text(const char *, void *voice)
  void *utt_wave(void *utterance)
  void *utt_relation(void *utterance, const char *)
  void *relation_head(void *relation)
  void *item_next(void *item)
  const char *item_feat_string(void *item, const char *)
  void delete_utterance(void *utterance)
  void srand(uint seed)`)
c.flite_init()

const voices = {}
const voiceCalled = name => voices[name] ??= library(`libflite_cmu_us_${name}.so.1`, `void *register_cmu_us_${name}(void *)`)[`register_cmu_us_${name}`](null)

function phonesOf(utterance) {
  const phones = []
  for (let item = c.relation_head(c.utt_relation(utterance, 'Segment')); item; item = c.item_next(item)) phones.push(c.item_feat_string(item, 'name'))
  return phones
}

/**
 * Speaks respelt English. `hz` is the mean pitch; `stretch` 2 is half as fast as flite would speak. `small` above 1 is a shorter throat:
 * its resonances are higher, at the same pitch and pace. Answers the wave and its phones.
 */
export const flite = (text, { voice = 'slt', hz, stretch, small = 1 }) => inFolder(async folder => {
  // Phones get in as made-up words of a dictionary. They must look like words, or flite spells them out.
  const words = [], dictionary = join(folder, 'words')
  const plain = text.replace(/\/([a-z\d ]+)\//g, (_, phones) => {
    const word = `bolo${'lo'.repeat(words.length)}`
    words.push(`${word} : ${phones}\n`)
    return word
  })
  writeFileSync(dictionary, words.join(''))

  const speaker = voiceCalled(voice), { features } = koffi.decode(speaker, Voice)
  const settings = { duration_stretch: stretch * small, int_f0_target_mean: hz / small, int_f0_target_stddev: (0.25 * hz) / small }
  for (const [name, value] of Object.entries(settings)) c.feat_set_float(features, c.feat_own_string(features, name), value)
  c.flite_voice_add_lex_addenda(speaker, dictionary)
  c.srand(1)   // flite's noise is random: with a seed, the wave is the same on every run
  const utterance = c.flite_synth_text(plain, speaker), phones = phonesOf(utterance)
  const { rate, count, samples } = koffi.decode(c.utt_wave(utterance), Wave)
  const wave = atOurRate(koffi.decode(samples, 'int16_t', count), rate, small)
  c.delete_utterance(utterance)
  return { wave: filter(filter(wave, 'low', 8000), 'high', 70), phones }
})
