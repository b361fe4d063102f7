// The alphabet of the driving and flying games: a sweet to collect for each letter, and its card with a word that it begins.
import { bandstand, cardOf, disc, egg, icon, lighter, picture, place, shade, solid, voice, white, words } from '../../kit.mjs'

const { stick, xylophone } = bandstand

const begun = ['Apple:red-apple', 'Banana', 'Cat:cat-face', 'Dog:dog-face', 'Elephant', 'Fish:tropical-fish', 'Grapes', 'House', 'Ice cream',
  'Juice:beverage-box', 'Kite', 'Lion', 'Moon:crescent-moon', 'Nest:nest-with-eggs', 'Octopus', 'Pig:pig-face', 'Queen:princess', 'Rainbow',
  'Sun:sun-with-face', 'Turtle', 'Umbrella', 'Violin', 'Whale:spouting-whale', 'Xylophone', 'Yo-yo', 'Zebra']
const drawn = { xylophone: place(xylophone, 0, 0) + place(stick(60, 8, white), 62, -60, { turn: -122 }) }
const colours = ['#ff5d6e', '#ff9326', '#35b85a', '#2f9df2', '#9a66f0', '#f55cae', '#14b5b0']

const alphabet = begun.map((entry, n) => {
  const [word, shown = word.toLowerCase().replace(' ', '-')] = entry.split(':')
  return { n, small: String.fromCharCode(97 + n), capital: String.fromCharCode(65 + n), word, shown, colour: colours[n % colours.length] }
})
const eachLetter = entry => Object.fromEntries(alphabet.map(entry))

/** A letter on a shiny ball, 100 points wide, about the origin. */
export function letterBall(capital) {
  const { colour } = alphabet.find(letter => letter.capital === capital)
  return disc(0, 0, 48, white) + solid(egg(0, -1.5, 42), colour) + words(capital, 0, 1, 64, white, { edge: shade(colour, 0.7), width: 7 })
}

/** "a.png" to "z.png" */
export const letterItems = () => eachLetter(({ small, capital }) => [`${small}.png`, picture(100, 100, place(letterBall(capital), 50, 50))])

/** "card_a.png" to "card_z.png". The letter is large enough to be read in its slot. */
export const letterCards = () => eachLetter(({ small, capital, shown, colour }) => [`card_${small}.png`,
  cardOf(words(capital, 165, 180, 290, colour, { edge: white, width: 30 }) + (drawn[shown] ? place(drawn[shown], 308, 316) : icon(shown, 308, 302, 180)),
    lighter(colour, 0.6))])

/** They are English in both languages. */
export const letterVoices = () => eachLetter(({ n, capital, word }) =>
  [`card_${n}.mp3`, voice(`${capital}! ${word}!`, 'narrator', { say: { a: '/ey1/' } })])

/** For a game whose card is the sweet itself. */
export const letterNames = () => eachLetter(({ n, capital }) => [`card_${n}.mp3`, voice(`${capital}!`, 'narrator', { say: { a: '/ey1/' } })])
