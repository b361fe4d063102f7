// Respells Korean as it is pronounced. espeak-ng reads syllable by syllable, without the sound changes between them: 먹는 is said 멍는, 잡아 자바.
export const isKorean = text => /\p{Script=Hangul}/u.test(text)

/** The particles after a word depend on this: 훌름이, 훌름과, but 다부가, 다부와. */
export const endsInConsonant = word => (word.charCodeAt(word.length - 1) - 0xac00) % 28 > 0

// Exceptions: in compounds, Chinese words and stems, the spelling doesn't show where the parts meet.
const sounded = {
  손가락: '손까락', 발가락: '발까락', 손바닥: '손빠닥', 발바닥: '발빠닥', 손가방: '손까방', 손등: '손뜽', 발자국: '발짜국', 손수건: '손쑤건',
  물고기: '물꼬기', 물개: '물깨', 물감: '물깜', 물기: '물끼', 물길: '물낄', 물방울: '물빵울', 이슬방울: '이슬빵울', 물병: '물뼝', 보물섬: '보물썸',
  눈사람: '눈싸람', 눈덩이: '눈떵이', 눈길: '눈낄', 등불: '등뿔', 불빛: '불삧', 별빛: '별삧', 보름달: '보름딸', 꿈속: '꿈쏙', 숨구멍: '숨꾸멍',
  장난감: '장난깜', 탈것: '탈껏', 열쇠: '열쐬', 밀가루: '밀까루', 비빔밥: '비빔빱', 코뿔소: '코뿔쏘', 닭고기: '닥꼬기', 닭과: '닥꽈',
  글자: '글짜', 갈색: '갈쌕', 출동: '출똥', 발사: '발싸', 열대: '열때', 결승: '결씅', 초대장: '초대짱', 치과: '치꽈',
  숨자: '숨짜', 숨고: '숨꼬', 감고: '감꼬', 안고: '안꼬', 담고: '담꼬', 뿜고: '뿜꼬', 밟고: '밥꼬',
  꽃잎: '꼰닢', 나뭇잎: '나문닢', 풀잎: '풀맆', 색연필: '생년필', 담요: '담뇨', 알약: '알략', 물약: '물략', 맛없: '마덦',
  '옷 이름': '온 니름', '꽃 이름': '꼰 니름', '옷 입': '온 닙', '한 입': '한 닙', '잘 익': '잘 릭', '무슨 일': '무슨 닐',
}

const counters = '개|명|마리|살|시|대|장|권|송이|칸|바퀴|조각|잔|그릇|가지|번째'

/** Before a counter the native Korean numbers are used (세 개), elsewhere the Sino-Korean ones (삼 층). */
function inWords(number, counter) {
  if (counter === '번째' && number === 1) return '첫'
  if (counter && number === 20) return '스무'
  if (counter && number > 0 && number < 100)
    return ' 열 스물 서른 마흔 쉰 예순 일흔 여든 아흔'.split(' ')[Math.floor(number / 10)] + ' 한 두 세 네 다섯 여섯 일곱 여덟 아홉'.split(' ')[number % 10]
  return [...String(number)].reverse().map((digit, place) =>
    digit === '0' ? '' : (digit === '1' && place ? '' : '영일이삼사오육칠팔구'[digit]) + ['', '십', '백', '천', '만'][place]).reverse().join('') || '영'
}

const firsts = [...'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ']
const lasts = ' ㄱ ㄲ ㄱㅅ ㄴ ㄴㅈ ㄴㅎ ㄷ ㄹ ㄹㄱ ㄹㅁ ㄹㅂ ㄹㅅ ㄹㅌ ㄹㅍ ㄹㅎ ㅁ ㅂ ㅂㅅ ㅅ ㅆ ㅇ ㅈ ㅊ ㅋ ㅌ ㅍ ㅎ'.split(' ')
const [yeo, i] = [6, 20] // ㅕ and ㅣ among the vowels

function apart(syllable) {
  const n = syllable.charCodeAt(0) - 0xac00
  return { first: firsts[Math.floor(n / 588)], vowel: Math.floor(n / 28) % 21, last: lasts[n % 28] }
}
const together = ({ first, vowel, last }) => String.fromCharCode(0xac00 + 588 * firsts.indexOf(first) + 28 * vowel + lasts.indexOf(last))

const breathed = { ㄱ: 'ㅋ', ㄷ: 'ㅌ', ㅂ: 'ㅍ', ㅈ: 'ㅊ' }, tense = { ㄱ: 'ㄲ', ㄷ: 'ㄸ', ㅂ: 'ㅃ', ㅅ: 'ㅆ', ㅈ: 'ㅉ' }
const nasal = { ㄱ: 'ㅇ', ㄷ: 'ㄴ', ㅂ: 'ㅁ' }, palatal = { ㄷ: 'ㅈ', ㅌ: 'ㅊ' }

/** After a verb's future ending -ㄹ the next consonant is tense: 찾을게, 건널 수, 잘 시간. After an adjective's stem it isn't: 길게, 달게. */
const syllablesInL = Array.from({ length: 399 }, (_, n) => String.fromCharCode(0xac00 + 28 * n + 8)).join('')
const afterFuture = new RegExp(`(?<=[${syllablesInL}])(?:(?<!길|달|멀|잘|둥글|가늘|힘들)[게걸](?=요?(?![가-힣]))|수록|` +
  ' (?:수(?=[가는도]?(?![가-힣]))|거(?=[야예라다지니든란고]|(?![가-힣]))|것|곳|시간))', 'g')
const hardened = text => text.replace(/[가-힣]/, syllable => {
  const parts = apart(syllable)
  return together({ ...parts, first: tense[parts.first] })
})

/** A syllable can end in only seven sounds. */
const closed = last => ({ ㄹㄱ: 'ㄱ', ㄹㅁ: 'ㅁ', ㄹㅍ: 'ㅂ', ㄲ: 'ㄱ', ㅋ: 'ㄱ', ㅍ: 'ㅂ' })[last] ?? last.slice(0, 1).replace(/[ㅅㅆㅈㅊㅌㅎ]/, 'ㄷ')

/** What becomes of a syllable's last sounds and the next one's first. */
function meet(last, { first, vowel }) {
  const rest = last.slice(0, -1), end = last.slice(-1)
  if (end === 'ㅎ') {
    if (breathed[first] || first === 'ㅅ') return [rest, breathed[first] ?? 'ㅆ']
    return meet(rest || (first === 'ㅇ' ? '' : 'ㄷ'), { first, vowel })
  }
  if (first === 'ㅇ' && last && last !== 'ㅇ') return [rest, ([i, yeo].includes(vowel) && palatal[end]) || (rest && end === 'ㅅ' ? 'ㅆ' : end)]
  if (first === 'ㅎ') {
    if (end === 'ㄷ' && [i, yeo].includes(vowel)) return [rest, 'ㅊ']
    if (breathed[end]) return [rest, breathed[end]]
    if (breathed[closed(last)]) return ['', breathed[closed(last)]]
  }
  if (last === 'ㄹㄱ' && first === 'ㄱ') return ['ㄹ', 'ㄲ']
  const sound = closed(last)
  if (['ㄴㄹ', 'ㄹㄴ'].includes(sound + first)) return ['ㄹ', 'ㄹ']
  if (first === 'ㄹ' && sound && sound !== 'ㄹ') first = 'ㄴ'
  if ('ㄴㅁ'.includes(first)) return [nasal[sound] ?? sound, first]
  const isCaused = last === 'ㄹㅁ' && [i, yeo].includes(vowel)   // 옮기다, 굶기다
  return [sound, ((nasal[sound] || (rest && !isCaused)) && tense[first]) || first]
}

/** Words said without a pause. Before a space, a final consonant is simplified first: 못 와 is said 모 돠. */
function flowing(phrase) {
  const syllables = phrase.match(/\S ?/g).map(([syllable, space = '']) => ({ ...apart(syllable), space }))
  syllables.forEach((one, n) => {
    const next = syllables[n + 1]
    if (!next || one.space) one.last = closed(one.last)
    if (next) [one.last, next.first] = meet(one.last, one.space ? { first: next.first } : next)
  })
  return syllables.map(one => together(one) + one.space).join('')
}

/** A text as espeak-ng should get it; `say` overrides our own spellings. */
export const respell = (text, say = {}) => [...Object.entries(say), ...Object.entries(sounded)]
  .reduce((all, [word, sound]) => all.replaceAll(word, sound), text.normalize().replace(/\s+/g, ' '))
  .replace(afterFuture, hardened).replace(/(?<=[가-힣]) 속(?=[에은이의]|(?![가-힣]))/g, hardened)   // 장화 속에
  .replace(new RegExp(`(?<!\\d)(\\d{1,5})(?!\\d)(?= ?(${counters})?)`, 'g'), (_, number, counter) => inWords(+number, counter))
  .replace(/[가-힣]+( [가-힣]+)*/g, flowing)
