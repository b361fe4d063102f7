import assert from 'node:assert/strict'
import { test } from 'node:test'
import * as english from './kit/sound/english.mjs'
import * as korean from './kit/sound/korean.mjs'
import * as songs from './kit/sound/song.mjs'
import { flite, make } from './kit/sound/speech.mjs'
import { voice } from './kit/sound/voice.mjs'
import { rate } from './kit/sound/wave.mjs'

test('Korean is respelt as it is said', () => {
  const cases = {
    감사합니다: '감사함니다', 먹는: '멍는', 공룡: '공뇽', 설날: '설랄', 난로: '날로', 국립: '궁닙', 잡아: '자바', 강아지: '강아지', 읽어: '일거',
    없어: '업써', 같이: '가치', 닫혀: '다쳐', 좋아: '조아', 많이: '마니', 놓고: '노코', 놓는: '논는', 싫네: '실레', 축하: '추카', 깨끗해: '깨끄태',
    앉아: '안자', 앉다: '안따', 닭: '닥', 꽃잎: '꼰닙', '꽉 잡아! 옷, 입어': '꽉 짜바! 옫, 이버', '꽃 이름': '꼬 디름',
    '사과 3개, 12 마리, 1번째': '사과 세개, 열두 마리, 첟뻔째', '119, 0, 20층': '백씹꾸, 영, 이십층',
  }
  for (const [written, said] of Object.entries(cases)) assert.equal(korean.respell(written), said)
  assert.equal(korean.respell('물약', { 물약: '물략' }), '물략')
})

test('flite says names and cries, and what a recipe respells', async () => {
  const cases = [
    ['Bexa’s TV', 'b eh k s ax z t iy v iy'], ['Mmm, Brr!', 'm b er'], ['Shh! Zzz…', 'sh z'], ['Psst, hmm', 'p s t hh m'],
    ['Ahh, nooo! Yaaay!', 'aa n ow y ey'], ['Wind the bow', 'w ay n d dh ax b ow', { wind: '/w ay1 n d/', Bow: 'beau' }],
  ]
  for (const [text, expected, say] of cases) {
    const phones = (await flite(english.respell(text, say), { hz: 220, stretch: 1 })).phones.map(({ phone }) => phone)
    assert.equal(phones.filter((phone, i) => phone !== 'pau' && phone !== phones[i - 1]).join(' '), expected)
  }
})

test('a voice without sound is refused, but not a soft one', async () => {
  for (const text of ['', ' ?!', '你好', undefined]) await assert.rejects(make(voice(text), 'a.wav'), /Nothing is heard|no text/)
  for (const text of ['Shh!', 'Zzz', 'Mmm', 'Sss', 'Pfft', '쉿!']) for (const who of ['wobin', 'hulm']) await make(voice(text, who), 'a.wav')
  await assert.rejects(flite('Hello', { voice: 'nobody', hz: 220, stretch: 1 }), /could not say/)
})

test('a song is sung on its notes and in its time, a syllable to each', async () => {
  const alone = { melody: '1 3 | 5 1^', chords: '1 | 1', strum: ['ukulele', '.'], bass: '.', drums: {}, lead: [null], pace: 110, seconds: 13 }
  for (const [words, who, low] of [['Little | star light', 'mirel', 261.63], ['작은 | 별빛', 'mirel', 261.63], ['Little star light', 'hulm', 130.81]]) {
    const wav = (await songs.make(songs.song({ ...alone, words, who }), 'a.wav'))['a.wav']
    assert.equal(wav.length, 44 + 4 * 13 * rate)
    for (const [n, step] of [0, 4, 7, 12, 0, 4, 7, 12].entries()) { // two rounds, a second for each note
      const heard = Array.from({ length: rate / 5 }, (_, i) => wav.readInt16LE(44 + 4 * (Math.round((4.05 + n) * rate) + i)))
      const period = Math.round(rate / (low * 2 ** (step / 12))), dot = lag => heard.reduce((sum, y, i) => sum + y * (heard[i + lag] ?? 0), 0)
      assert.ok(dot(period) > 0.8 * dot(0) && dot(period) > Math.max(dot(period - 2), dot(period + 2)), `${words}, note ${n}: ${dot(period) / dot(0)}`)
    }
  }
  await assert.rejects(songs.make(songs.song({ ...alone, words: 'Little | star' }), 'a.wav'), /4 notes, but 3 syllables: Little \(2\)/)
})
