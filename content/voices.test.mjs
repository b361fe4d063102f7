import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { test } from 'node:test'
import * as english from './kit/sound/english.mjs'
import { flite } from './kit/sound/flite.mjs'
import * as korean from './kit/sound/korean.mjs'
import { folder, placeOf } from './kit/sound/recordings.mjs'
import * as songs from './kit/sound/song.mjs'
import { heard, make } from './kit/sound/speech.mjs'
import { voice } from './kit/sound/voice.mjs'
import { file, lay, rate, silence } from './kit/sound/wave.mjs'
import { choose, recipes } from './recipe.mjs'
import { filesIn } from './stamp.mjs'

test('nothing is left to a machine that narrators can say', () =>
  assert.deepEqual(recipes().flatMap(recipe => recipe.unrecorded()), [], 'These lines have no recording: tools/record speaks them'))

test('each recording has a name that any system takes', () => {
  const ends = ['"Splash?"', 'Plop: Ha\nha!'].map(end => placeOf({ who: 'narrator', text: 'Hop over it! '.repeat(12) + end }))
  assert.notEqual(...ends)
  for (const place of [...filesIn(folder), ...ends]) {
    assert.match(place, /^\w+\/[^"*:<>?|/\\\x00-\x1f]+\.mp3$/)
    assert.equal(place, place.toLowerCase())
    assert.ok(Buffer.byteLength(place.split('/')[1]) <= 143, `${place} is too long for an encrypted home`)
  }
})

test('Korean is respelt as it is said', () => {
  const cases = {
    감사합니다: '감사함니다', 먹는: '멍는', 공룡: '공뇽', 설날: '설랄', 난로: '날로', 국립: '궁닙', 잡아: '자바', 강아지: '강아지', 읽어: '일거',
    없어: '업써', 같이: '가치', 닫혀: '다쳐', 좋아: '조아', 많이: '마니', 놓고: '노코', 놓는: '논는', 싫네: '실레', 축하: '추카', 깨끗해: '깨끄태',
    앉아: '안자', 앉다: '안따', 닭: '닥', 꽃잎: '꼰닙', '꽉 잡아! 옷, 입어': '꽉 짜바! 옫, 이버', '꽃 이름': '꼰 니름',
    '사과 3개, 12 마리, 1번째': '사과 세개, 열두 마리, 첟뻔째', '119, 0, 20층': '백씹꾸, 영, 이십층',
    숨자: '숨짜', 감고: '감꼬', 안고: '안꼬', 뿜고: '뿜꼬', 밟고: '밥꼬', 닭고기: '닥꼬기', 닭과: '닥꽈', 갈색: '갈쌕', 출동: '출똥', 발사: '발싸', 열대어: '열때어',
    결승선: '결씅선', 옮겨: '옴겨', 찾을게: '차즐께', 던질게: '던질께', 나를게: '나를께', 찾을걸: '차즐껄', '할 거야': '할 꺼야', '건널 수': '건널 쑤',
    '잘 시간이에요': '잘 씨가니에요', 물방울: '물빵울', 불빛: '불삗', 등불을: '등뿌를', 열쇠: '열쐬', 치과: '치꽈', 물병자리: '물뼝자리', 물개: '물깨', 탈것: '탈껃',
    밀가루: '밀까루', 꿈속에: '꿈쏘게', 손등에도: '손뜽에도', 손가방: '손까방', 보물섬을: '보물써믈', 초대장을: '초대짱을', 이슬방울: '이슬빵울', 눈덩이를: '눈떵이를',
    숨구멍에: '숨꾸멍에', 물길을: '물끼를', 눈길을: '눈끼를', 붙여: '부쳐', 물약이: '물랴기', '옷 이름을': '온 니르믈', '잘 익었어요': '잘 리거써요', '한 입': '한 닙',
    '무슨 일이야': '무슨 니리야', 길게: '길게', 옮기자: '옴기자', 꽃잎이: '꼰니피', '마술 거울': '마술 거울', '장화 속에': '장화 쏘게', '많이 속상해': '마니 속쌍해',
  }
  for (const [written, said] of Object.entries(cases)) assert.equal(korean.respell(written), said)
  assert.equal(korean.respell('잠자리', { 잠자리: '잠짜리' }), '잠짜리')
})

test('flite says names and cries, and what a recipe respells', async () => {
  const cases = [
    ['Bexa’s TV', 'b eh k s ax z t iy v iy'], ['Mmm, Brr!', 'm b er'], ['Shh! Zzz…', 'sh z'], ['Psst, hmm', 'p s t hh m'],
    ['Ahh, nooo! Yaaay!', 'aa n ow y ey'], ['Wind the bow', 'w ay n d dh ax b ow', { wind: '/w ay1 n d/', Bow: 'beau' }],
  ]
  for (const [text, expected, say] of cases) {
    const phones = (await flite(english.respell(text, say), { hz: 220, stretch: 1 })).phones
    assert.equal(phones.filter((phone, i) => phone !== 'pau' && phone !== phones[i - 1]).join(' '), expected)
  }
})

test('a voice without sound is refused, but not a soft one', async () => {
  for (const text of ['', ' ?!', '你好', undefined]) await assert.rejects(make(voice(text), 'a.wav'), /Nothing is heard|no text/)
  for (const text of ['Shh!', 'Zzz', 'Mmm', 'Sss', 'Pfft', '쉿!']) for (const who of ['wobin', 'hulm']) await make(voice(text, who), 'a.wav')
  await assert.rejects(flite('Hello', { voice: 'nobody', hz: 220, stretch: 1 }), /nobody/)
})

test('what has only some seconds is said to its end, or not at all', async () => {
  let length
  const speak = async (text, say, speaker, haste = 1) => silence(length = 0.5 + 2 / haste).fill(0.1)   // half a second of it never hurries
  await make(voice('One, two, three!', 'narrator', { seconds: 1.2 }), 'a.wav', speak)
  assert.ok(length <= 1.2)
  await assert.rejects(make(voice('One, two, three!', 'narrator', { seconds: 0.6 }), 'a.wav', speak), /Nobody can say/)
})

/** Whether a tone has this pitch: of the lengths around its period, that one fits best. */
function isTuned(tone, hz) {
  const period = Math.round(rate / hz), dot = lag => tone.reduce((sum, y, i) => sum + y * (tone[i + lag] ?? 0), 0)
  return dot(period) > 0.7 * dot(0) && dot(period) > Math.max(dot(period - 3), dot(period + 3))
}

test('a song lasts its seconds: a verse is heard as it was recorded for these notes, and the band plays what was not', async () => {
  const score = {
    melody: '1 3 | 5 1^', chords: '1 | 1', strum: ['ukulele', '.'], bass: '.', drums: {}, lead: ['marimba'], seconds: 13,
    words: ['Little | star light', 'Little | sunshine'],
  }
  const { verses: [first, second], ...band } = songs.song(score), recording = silence(5)
  for (const [hz, at, seconds] of first.notes) lay(recording, silence(seconds).map((_, i) => Math.sin((2 * Math.PI * hz * i) / rate)), at)
  const verses = [file('a.mp3', [recording], 64)['a.mp3'], second], wav = (await songs.make({ ...band, verses }, 'a.wav'))['a.wav']
  assert.equal(wav.length, 44 + 4 * 13 * rate)
  for (const [n, step] of [0, 4, 7, 12, 0, 4, 7, 12].entries()) { // a second for each note
    const tone = Array.from({ length: rate / 5 }, (_, i) => wav.readInt16LE(44 + 4 * (Math.round((4.05 + n) * rate) + i)))
    assert.ok(isTuned(tone, 261.63 * 2 ** (step / 12)), `note ${n}`)
  }
  for (const change of [{ melody: '1 3 | 5 1' }, { seconds: 12 }]) assert.notEqual(placeOf(songs.song({ ...score, ...change }).verses[0]), placeOf(first))
})

test('Mirel sings what is written, when it is written', async () => {
  for (const { text, notes, ...verse } of (await choose(['song/paws'])[0].lines()).filter(({ notes }) => notes)) {
    const wave = await heard(readFileSync(folder + placeOf({ text, notes, ...verse })))
    const tuned = notes.filter(([hz, at, seconds]) => isTuned(wave.subarray((at + 0.3 * seconds) * rate, (at + 0.7 * seconds) * rate), hz))
    assert.ok(tuned.length > 0.8 * notes.length, `${text}: ${tuned.length} of ${notes.length} notes`)
  }
})
