// The eight friends whose mornings can be played, by the game's index.
//
// A routine's files are made by one function beside its recipe, for any of them: washFace(lang, who) in washface.routine.mjs.
// The game of its own calls it with ownGame('fennic'); a morning with one of `morningFriends`, and lays the files `inFolder(2, ...)`.
// In a morning the friend is atHome() (morning.homes.mjs); without a `home`, a routine draws plain rooms of its own.
// Title, ending and the voices of numbered cards belong to the game, not to the routine.
import { friend, friends, grown } from '../../../kit.mjs'

/** `wall` and `colour` are those of the plain rooms: pale behind them, and strong for curtains, towels and cloths. */
export const morningFriends = [
  { name: 'mirel',  called: ['미렐', 'Mirel'],   wall: '#c9f0e4', colour: '#ff8fb5' },
  { name: 'sisel',  called: ['시셀', 'Sisel'],   wall: '#e0d6ff', colour: '#9a7bf0' },
  { name: 'dabu',   called: ['다부', 'Dabu'],    wall: '#ffedb8', colour: '#5a9cf0' },
  { name: 'gavi',   called: ['가비', 'Gavi'],    wall: '#ffdfd0', colour: '#ffb02e' },
  { name: 'fennic', called: ['페닉', 'Fennic'],  wall: '#bfe8f5', colour: '#2fbf8f' },
  { name: 'hulm',   called: ['훌름', 'Hulm'],    wall: '#ffe6c7', colour: '#f4675f' },
  { name: 'wobin',  called: ['워빈', 'Wobin'],   wall: '#d8f2bd', colour: '#ff8a3c' },
  { name: 'kukku',  called: ['꾸꾸', 'Kukku'],   wall: '#ffdcea', colour: '#35c4c9' },
].map((who, index) => ({ ...who, index, isOwnGame: false }))

export const ownGame = name => ({ ...morningFriends.find(who => who.name === name), isOwnGame: true })

/** Their figure, all of one size: a routine's places are the same for the mouse and the hippo. Takes what friend() takes. */
export const figureOf = ({ name }, options) => grown(friend(name, options), 1 / (friends[name].size ?? 1))
