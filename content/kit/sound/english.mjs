// Respells what flite would mispronounce. Between slashes stand flite's own phones, a vowel with its stress:
// `flite -voice slt -ps -t "some words" -o none` prints how it reads them.
const sounded = {
  mirel: '/m ih0 r eh1 l/', bexa: '/b eh1 k s ax0/', sisel: '/s ih1 s ax0 l/', kukku: '/k uw1 k uw0/', wumba: '/w uh1 m b ax0/',
  yarro: '/y aa1 r ow0/', dravo: '/d r aa1 v ow0/', lirra: '/l ih1 r ax0/', quesh: '/k w eh1 sh/', tiru: '/t iy1 r uw0/',
  oskel: '/aa1 s k ax0 l/', pirra: '/p ih1 r ax0/', dino: '/d ay1 n ow0/', dinos: '/d ay1 n ow0 z/',
  pyjamas: 'pajamas', candyfloss: 'candy floss', aubergine: '/ow1 b er0 zh iy1 n/',
  baa: '/b aa1 aa1/', haha: 'ha ha', yippee: '/y ih1 p iy1/', achoo: '/aa0 ch uw1/',
}

const cries = [
  [/^a+h+$|^aa+$/, '/aa1 aa1/'], [/^oo+h*$/, '/uw1 uw1/'], [/^oh+$/, 'oh'], [/^a+w+$/, '/ao1 ao1/'], [/^e+w+$/, '/iy1 uw1/'],
  [/^(n|s|g|wh|hell)oo+$/, '$1o'],
]

const hums = { sh: 'sh', ch: 'ch', th: 'th', h: 'hh', c: 'k', j: 'jh', q: 'k', x: 'k s', r: 'er1' }

/** "Mmm", "Brr", "Shh", "Psst": no vowel, and a sound that is held. */
function hummed(word) {
  const phones = [...word.matchAll(/(s+h|ch|th)h*|(.)\2*/g)].flatMap(([run, pair, letter]) => {
    const sound = pair?.slice(-2) ?? letter, isHeld = run.length > sound.length || word === 'sh'
    return Array(isHeld ? 4 : 1).fill(hums[sound] ?? sound)
  })
  return `/${phones.join(' ')}/`
}

function said(written) {
  const word = written.toLowerCase()
  if (Object.hasOwn(sounded, word)) return sounded[word]
  if (/^[^aeiouy]+$/.test(word) && /(.)\1|^(sh|hm)$/.test(word)) return hummed(word)
  const cry = cries.find(([shape]) => shape.test(word))
  if (cry) return word.replace(...cry)
  // "Wheee" and "Yaaay" are words that flite knows, drawn out.
  return written.replace(/([a-z])\1{2,}/gi, (_, letter) => letter.repeat(/[eoszlf]/i.test(letter) ? 2 : 1))
}

/** A text as flite should get it; `say` overrides our own spellings. */
export function respell(text, say = {}) {
  const own = new Map(Object.entries(say).map(([word, sound]) => [word.toLowerCase(), sound]))
  return text.normalize('NFD').replace(/[‘’]/g, "'").replace(/[…–—]/g, ', ').replace(/\s+/g, ' ').replace(/[^ -}]/g, '')
    .replace(/\/[a-z\d ]+\/|[a-z]+/gi, word => word[0] === '/' ? word : own.get(word.toLowerCase()) ?? said(word))
}
