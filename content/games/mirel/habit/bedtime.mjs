// Bedtime: the friends sit up in their beds until the child puts out the lamp.
import {
  again, bead, block, box, byMoonlight, cardOf, cream, cutOut, daisy, disc, down, effect, endsInConsonant, friend, glow, grown, heart,
  lighter, looking, moon, move, narrated, picture, pivoted, place, posed, rows, scene, several, shadow, sheet, skies, slab, solid, spot,
  squash, star, stroke, together, tune, voice, withDusk, withPart, wood,
} from '../../../kit.mjs'
import { pointer } from '../../../kit/things/guides.mjs'
import { halo } from '../../../kit/things/lamps.mjs'
import { attic, burrow, cabin, nook, pondHouse, studio } from './bedtime.rooms.mjs'
import { morningFriends } from './morning.friends.mjs'

const dot = (x, y, r, colour) => disc(x, y, r * 0.7, colour)

// `at`, `lamp` and `stars`: where the game puts them, from the top. `bed`: where and how large it is drawn.
// `tip`: where the finger points at the lamp, from its middle, and how it is turned.
const sleepers = [
  { name: 'sisel', in: studio, at: [519, 324], bed: [519, 450, 1.3], lamp: [938, 199], tip: [-52, 36, -100], stars: [269, 128], motif: dot },
  { name: 'mirel', in: burrow, at: [428, 300], bed: [440, 456, 1.25], lamp: [864, 113], tip: [-46, 46, -115], stars: [137, 210], motif: heart },
  { name: 'hulm', in: cabin, at: [802, 278], bed: [802, 440, 1.2], lamp: [477, 234], tip: [46, 22, 110], motif: star, file: 'hulm_hulm' },
  { name: 'gavi', in: pondHouse, at: [617, 326], bed: [610, 450, 1.3], lamp: [90, 271], tip: [56, 0, 95], stars: [798, 128], motif: daisy },
  { name: 'fennic', in: attic, at: [566, 381], bed: [566, 460, 1.3], lamp: [177, 288], tip: [56, 14, 105], stars: [288, 59], motif: star },
  { name: 'wobin', in: nook, at: [261, 380], bed: [256, 458, 0.74], lamp: [58, 353], tip: [6, -70, 8], motif: dot, file: 'hulm_wobin' },
].map(who => ({ ...morningFriends.find(({ name }) => name === who.name), ...who }))
const [, mirel, hulm, , fennic, wobin] = sleepers

// ---- in bed -------------------------------------------------------------------------------------------------------------
/** Seen from the foot of the bed. The friend slides down under the quilt by the hips. */
function abed({ name, colour, motif }) {
  const posts = (top, x) => rows([-x, x], at => block(at - 10, top, 20, 76 - top, 9, wood) + bead(at, top, 15, wood))
  const head = solid('M-124 20V-150Q0 -250 124 -150V20Z', lighter(wood, 0.2)) + posts(-160, 126) + block(-122, -84, 244, 110, 20, '#f4eefc') +
    solid(slab(-104, -164, 104, -58, 44), '#fffaf4')
  const quilt = solid('M-122 -62Q0 -74 122 -62L144 44Q0 60 -144 44Z', colour,
    several(12, i => motif(i % 6 * 46 - 126 + (i > 5) * 22, i > 5 ? 4 : -22, 9, cream)), box(-150, -80, 300, 40, 0, '#fffaf4')) +
    solid('M-144 62V28Q0 4 144 28V62Z', lighter(wood, 0.2), motif(0, 40, 12, colour)) + posts(10, 146)
  const figure = grown(friend(name), name === 'wobin' ? 1.15 : 1)
  return withPart(withPart(figure, 'bedhead', { on: 'all', shows: head, under: 'cape' }), 'quilt', { on: 'all', shows: quilt, under: 'dream' })
}

const yawning = move(4, {
  eyes: { look: [[0, 'open'], [1, 'closed'], [1.3, 'open'], [2.2, 'closed'], [3.6, 'open']] },
  mouth: { look: [[0, 'smile'], [2.2, 'o'], [2.5, 'gape'], [3.3, 'o'], [3.6, 'smile']] },
  body: squash([1, 0.98, 1, 1.05, 1.03, 1]), head: { turn: [0, 4, 0, -4, -2, 0] },
  armL: { turn: [30, 30, 30, 104, 96, 30] }, armR: { turn: [-30, -30, -30, -104, -96, -30] },
})
const giggling = move(1.4, looking('happy', 'open'), { hips: { lift: again(3, 0, 14) }, head: { turn: again(2, -6, 6) },
  armL: { turn: again(3, 50, 96) }, armR: { turn: again(3, -50, -96) } })
const snug = -38
const lyingDown = move(1.6, looking(['open', 'closed', 'closed'], ['o', 'gape', 'smile', 'smile']),
  { hips: { lift: [0, 6, snug] }, head: { turn: [0, -3, 9] }, armL: { turn: [30, 90, -16] }, armR: { turn: [-30, -90, 16] } })
const asleep = together('sleep', { hips: { lift: [snug] }, quilt: { tall: [1, 1.04, 1] } })

function skeletonOf(who) {
  const [figure, dusk] = withDusk(abed(who))
  return [`habit_${who.file ?? who.name}.json`, scene({ sleeper: [figure, ...who.bed] })
    .skeleton('sleeper', spot(...who.at), [yawning, giggling, together(lyingDown, dusk), together(asleep, dusk)])]
}

// ---- light and dark -----------------------------------------------------------------------------------------------------
const lit = (drawing, isOn) => isOn ? drawing : byMoonlight(drawing)
const room = ({ in: where, bed: [x, y, size] }, isOn) => lit(where.room, isOn) + (where.seen ?? '') + shadow(x, y + 76 * size, 170 * size)
const glowing = ({ in: where }, isOn) => halo(0, 16, 110, isOn) + where.lamp(isOn)

/** The lamp that is off is as large as a touch counts: with the glow, and the glove that points. */
const lampFrames = (who, name) => ({
  [`${name}_1.png`]: pivoted(glowing(who, true) + place(pointer, who.tip[0], who.tip[1], { turn: who.tip[2], size: 0.62 })),
  [`${name}_2.png`]: pivoted(who.in.lamp(false), { size: [260, who === wobin ? 370 : 270] }),   // his glove points from above
})
const shiningStar = (x, y, r, isOn) => (isOn ? '' : disc(x, y, r * 2.2, glow('#fff3a8'))) + star(x, y, r, isOn ? '#ffd84a' : '#fff6b8')
// Fennic's hang on threads, below the cards. The others' are in the window.
const starsOf = (who, isOn) => who === fennic
  ? rows([[-50, 70, 17], [10, 104, 22], [66, 60, 15]], (x, y, r) => stroke(`M${x} -60V${y}`, '#c9a58a', 2) + shiningStar(x, y, r, isOn))
  : rows([[-26, -26, 11], [16, -16, 16], [22, 28, 11]], (x, y, r) => shiningStar(x, y, r, isOn))

const onAndOff = (name, draw) => ({ [`${name}_1.png`]: draw(true), [`${name}_2.png`]: draw(false) })
const frames = () => Object.assign({}, lampFrames(wobin, 'e2'), ...sleepers.slice(0, 5).map((who, k) => lampFrames(who, `b${k}`)),
  ...sleepers.map((who, k) => who.stars && onAndOff(`c${k}`, isOn => pivoted(starsOf(who, isOn)))),
  onAndOff('c2', isOn => picture(1024, 614, room(wobin, isOn))), onAndOff('f2', isOn => cutOut(lit(nook.front, isOn), spot(256, 307))))

const dreaming = (who, x, y, size) => place(posed(abed(who), asleep, 0.3), x, y, { size })
const sweetDreams = who => cardOf(moon(126, 82, 26) + (who === hulm ? dreaming(hulm, 264, 300, 0.85) + dreaming(wobin, 130, 360, 0.58)
  : dreaming(who, 220, 330, 1.1)), '#7f78d6')
const evening = (isOn, does, moment) => picture(1024, 614, room(mirel, isOn), place(starsOf(mirel, isOn), ...mirel.stars),
  place(posed(abed(mirel), does, moment), ...mirel.bed.slice(0, 2), { size: mirel.bed[2] }), place(glowing(mirel, isOn), ...mirel.lamp))

// ---- sounds -------------------------------------------------------------------------------------------------------------
const lullaby = {
  key: 'G', mood: 'lullaby', chords: '1 | 6 | 4 | 5 | 1 | 4 | 5 | 1', verses: 3, loud: -23,
  melody: '5 - - - 3 - | 1 - 3 - 6 - | 6 - 5 - 4 - | 5 - - - - . | 5 - - - 3 - | 4 - 6 - 4 - | 2 - 3 - 2 - | 1 - - - - .',
}

function voices(lang) {
  const pokes = [lang('히히, 간지러워!', 'Hee hee, that tickles!'), lang('눈이 부셔서 잠이 안 와.', "It's too bright to sleep."),
    lang('불 좀 꺼 줄래?', 'Please turn off my lamp!')]
  const wishes = [lang('잘 자, 좋은 꿈 꿔!', 'Good night, sweet dreams!'), lang('고마워. 내일 또 놀자!', "Thank you. Let's play tomorrow!")]
  const subject = korean => korean + (endsInConsonant(korean) ? '이' : '가')
  const narration = ({ name, called: [korean, english] }) => name === 'hulm'
    ? lang('훌름과 워빈이 졸려요. 전등 두 개를 모두 꺼 주세요.', 'Hulm and Wobin are sleepy. Turn off both lamps.')
    : lang(`${subject(korean)} 졸려요. 전등을 눌러서 꺼 주세요.`, `${english} is sleepy. Tap the lamp to turn it off.`)
  return Object.fromEntries(sleepers.flatMap((who, k) => [
    [`snd_char${k}.mp3`, voice(pokes[k % 3], who.name)], [`snd_${who.name}2.mp3`, voice(wishes[k % 2], who.name)],
    ...who === wobin ? [] : [[`narr_char${k}.mp3`, voice(narration(who))]],
  ]))
}

export default {
  game: [1, 5],
  tile: box(0, 0, 118, 118, 0, down(...skies.night)) + moon(22, 24, 11) + dreaming(mirel, 61, 100, 0.3),
  files: lang => ({
    ...narrated({
      opText: lang('밤이 깊었어요.\n친구들을 재워 줄까요?', 'The moon is up.\nShall we put our friends to bed?'),
      edText: lang('쉿, 모두 잠들었어요. 잘 자요!', 'Shh, they are all asleep. Good night!'),
    }),
    'title.mp3': voice(lang('코 자요!', 'Time for bed!')), ...voices(lang),
    'intro.mp3': tune({ ...lullaby, lead: ['musicbox'], verses: 1 }), 'play.mp3': tune(lullaby),
    'snd_btn.mp3': effect('click'), 'snd_star.mp3': effect('twinkle'),
    'op.jpg': evening(true, yawning, 0.65), 'ed.jpg': evening(false, asleep, 0.3),
    ...Object.fromEntries(sleepers.map(skeletonOf)),
    ...Object.fromEntries(sleepers.slice(0, 5).flatMap((who, k) =>
      [true, false].map((isOn, i) => [`bg${k}_${i}.jpg`, picture(1024, 614, room(who, isOn))]))),
    'data_item.plist': sheet(frames()),
    'data_card.plist': sheet(Object.fromEntries(sleepers.slice(0, 5).map((who, k) => [`${k + 1}.png`, sweetDreams(who)]))),
  }),
}
