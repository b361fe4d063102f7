// Korean as it is said. espeak-ng reads syllable by syllable, and misses what they do to each other: 먹는 is 멍는, 잡아 is 자바.
export const isKorean = text => /\p{Script=Hangul}/u.test(text)

/** What follows a word takes its form from this: 훌름이, 훌름과, but 다부가, 다부와. */
export const endsInConsonant = word => (word.charCodeAt(word.length - 1) - 0xac00) % 28 > 0

// Compounds, whose seam no rule can see.
const sounded = {
  손가락: '손까락', 발가락: '발까락', 손바닥: '손빠닥', 발바닥: '발빠닥', 발자국: '발짜국', 손수건: '손쑤건', 물고기: '물꼬기', 물감: '물깜',
  눈사람: '눈싸람', 장난감: '장난깜', 비빔밥: '비빔빱', 보름달: '보름딸', 글자: '글짜', 꽃잎: '꼰닙', 나뭇잎: '나문닙', 풀잎: '풀립',
  색연필: '생년필', 담요: '담뇨', 알약: '알략', 맛없: '마덦', 할게: '할께', 줄게: '줄께', 갈게: '갈께', 볼게: '볼께', '할 수': '할 쑤',
}

const counters = '개|명|마리|살|시|대|장|권|송이|칸|바퀴|조각|잔|그릇|가지|번째'

/** Things are counted in Korean's own numbers (세 개), all else in the Chinese ones (삼 층). */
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

/** A syllable can end in only seven sounds. */
const closed = last => ({ ㄹㄱ: 'ㄱ', ㄹㅁ: 'ㅁ', ㄹㅍ: 'ㅂ', ㄲ: 'ㄱ', ㅋ: 'ㄱ', ㅍ: 'ㅂ' })[last] ?? last.slice(0, 1).replace(/[ㅅㅆㅈㅊㅌㅎ]/, 'ㄷ')

/** What becomes of a syllable's last sounds and the next one's first. */
function meet(last, { first, vowel }) {
  const rest = last.slice(0, -1), end = last.slice(-1)
  if (end === 'ㅎ') {
    if (breathed[first] || first === 'ㅅ') return [rest, breathed[first] ?? 'ㅆ']
    return meet(rest || (first === 'ㅇ' ? '' : 'ㄷ'), { first, vowel })
  }
  if (first === 'ㅇ' && last && last !== 'ㅇ') return [rest, (vowel === i && palatal[end]) || (rest && end === 'ㅅ' ? 'ㅆ' : end)]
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
  return [sound, ((nasal[sound] || rest) && tense[first]) || first]
}

/** Words in one breath. Across a space a syllable is closed first: 옷 입어 is 오 디버. */
function flowing(phrase) {
  const syllables = phrase.match(/\S ?/g).map(([syllable, space = '']) => ({ ...apart(syllable), space }))
  syllables.forEach((one, n) => {
    const next = syllables[n + 1]
    if (!next || one.space) one.last = closed(one.last)
    if (next) [one.last, next.first] = meet(one.last, one.space ? { first: next.first } : next)
  })
  return syllables.map(one => together(one) + one.space).join('')
}

/** A text as espeak-ng should get it; `say` goes before our own spellings. */
export const respell = (text, say = {}) => [...Object.entries(say), ...Object.entries(sounded)]
  .reduce((all, [word, sound]) => all.replaceAll(word, sound), text.normalize().replace(/\s+/g, ' '))
  .replace(new RegExp(`(?<!\\d)(\\d{1,5})(?!\\d)(?= ?(${counters})?)`, 'g'), (_, number, counter) => inWords(+number, counter))
  .replace(/[가-힣]+( [가-힣]+)*/g, flowing)
