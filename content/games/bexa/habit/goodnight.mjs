// Good night: six tired vehicles, each in its own place, wait for the child to put out the light.
import {
  box, byMoonlight, cutOut, down, endsInConsonant, faceOf, looking, moon, move, narrated, picture, place, scene, shadow, sheet, skies, spot,
  squash, standing, together, tune, vehicle, voice, withDusk,
} from '../../../kit.mjs'
import { pointer } from '../../../kit/things/guides.mjs'
import { helper, portrait, slumber, tuckedIn, upAndAbout } from './daily.things.mjs'
import { campsite, depot, fireStation, nursery, rooftop, station } from './goodnight.places.mjs'

// The helicopter's quilt lies over its back and hangs from its tail.
const overTheTail = right =>
  `M${right} -140Q-40 -148 -58 -126Q-80 -116 -104 -124Q-116 -100 -112 -76Q-102 -60 -86 -64Q-78 -42 -56 -46Q-42 -24 ${right} -32Z`

// `stands`: where and how large it is drawn. `at`, `lamp` and `prop`: where the game puts the files of that letter, from the top.
// `tip`: where the finger points at the lamp, and how it is turned.
const beds = [
  { who: 'bexa', korean: '벡사', in: depot, quilt: '#6fb4f5', stands: [480, 524, 1.6], at: ['a', 494, 386], lamp: ['b', 475, 220],
    tip: [524, 126, 100] },
  { who: 'gusto', korean: '구스토', in: fireStation, quilt: '#ffc75e', stands: [490, 534, 1.6], at: ['a', 463, 398], lamp: ['b', 492, 220],
    tip: [546, 126, 100] },
  { who: 'oskel', korean: '오스켈', in: rooftop, quilt: '#b49cf5', stands: [540, 504, 1.5], at: ['a', 620, 323], lamp: ['c', 733, 244],
    prop: ['b', 229, 542], tip: [728, 112, -100], drape: overTheTail },
  { who: 'tiru', korean: '티루', in: station, quilt: '#ff9fb5', stands: [470, 450, 1.55], at: ['a', 448, 256], lamp: ['c', 876, 183],
    prop: ['b', 521, 425], tip: [862, 210, -100] },
  { who: 'wemi', korean: '웨미', in: nursery, quilt: '#7fd6c4', stands: [560, 514, 1.7], at: ['a', 561, 353], lamp: ['b', 232, 326],
    tip: [198, 316, 100] },
  { who: 'rulik', korean: '룰릭', in: campsite, quilt: '#8fa8f5', stands: [560, 524, 1.55], at: ['b', 407, 354], lamp: ['a', 319, 294],
    prop: ['c', 881, 510], tip: [238, 270, 70] },
]
const narrations = [1, 3, 2, 4, 5, 6]

const room = ({ behind = '', room: drawing, seen = '' }, isOn) => behind + (isOn ? drawing : byMoonlight(drawing)) + seen

const resting = { rotor: { wide: [1] }, propeller: { turn: [0] } }
const yawning = move(4, upAndAbout, resting, {
  eyes: { look: [[0, 'open'], [1, 'closed'], [1.4, 'open'], [2.2, 'closed'], [3.6, 'open']] },
  mouth: { look: [[0, 'smile'], [2.2, 'o'], [2.5, 'wail'], [3.3, 'o'], [3.6, 'smile']] },
  body: squash([1, 0.98, 1, 1.06, 0.97, 1]), mirror: { turn: [40, 50, 40, -20, 50, 40] },
})
const dozingOff = move(1.6, resting, looking(['open', 'closed', 'closed'], ['o', 'wail', 'smile', 'smile']), {
  quilt: { see: [0, 1, 1], lift: [60, 0, 0] }, nightcap: { see: [0, 1, 1], lift: [70, 0, 0] }, hat: { see: [1, 0, 0] },
  siren: { see: [1, 0, 0] },
  body: squash([1, 1.05, 0.95]), mirror: { turn: [0, 70] },
})
const sleeping = { ...slumber, length: 1.8 }
const abed = ({ who, quilt, drape }) => tuckedIn(vehicle(who), quilt, drape)

function scenery(bed, i) {
  const [figure, dusk] = withDusk(abed(bed)), [letter, ...at] = bed.at, [x, y, size] = bed.stands
  const floor = isOn => picture(1024, 614, room(bed.in, isOn), shadow(x, y, 130 * size))
  return {
    [`sleep_${i + 1}_back1.png`]: floor(true), [`sleep_${i + 1}_back2.png`]: floor(false),
    [`sleep_${i + 1}_${letter}.json`]: scene({ sleeper: [figure, x, y, size] }).skeleton('sleeper', spot(...at),
      [yawning, together('hop', upAndAbout), together(dozingOff, dusk), together(sleeping, dusk)]),
  }
}

function objects({ in: where, lamp, prop, tip: [x, y, turn] }, i) {
  const onAndOff = ([letter, ...at], ...looks) =>
    looks.map((look, k) => [`sleep_${i + 1}_${letter}_${k + 1}.png`, cutOut(look, spot(...at))])
  return [...onAndOff(lamp, where.lamp(true) + place(pointer, x, y, { turn, size: 0.7 }), where.lamp(false)),
    ...prop ? onAndOff(prop, where.prop, byMoonlight(where.prop)) : []]
}

const capital = name => name[0].toUpperCase() + name.slice(1)
const lullaby = {
  key: 'F', mood: 'lullaby', chords: '1 | 4 | 1 | 5 | 1 | 4 | 5 | 1',
  melody: '3 - 5 - 3 - | 4 - 6 - 4 - | 3 - 2 - 1 - | 2 - - - - . | 3 - 5 - 1^ - | 6 - - - 4 - | 5 - 3 - 2 - | 1 - - - - .',
}

function sounds(lang) {
  const subject = korean => korean + (endsInConsonant(korean) ? '이' : '가')
  const lamps = [lang('전등을', 'lamp'), lang('빨간 전등을', 'red lamp'), lang('동그란 전등을', 'round light'), lang('가로등을', 'street lamp'),
    lang('버섯 전등을', 'mushroom lamp'), lang('등불을', 'lantern')]
  const pokes = [lang('하하, 간지러워!', 'Ha ha, that tickles!'), lang('너무 밝아서 잠이 안 와!', "It's too bright to sleep!"),
    lang('불 좀 꺼 줄래?', 'Please turn off the light!')]
  const wishes = [lang('잘 자, 내일 만나!', 'Good night, see you tomorrow!'), lang('고마워. 좋은 꿈 꿔!', 'Thank you. Sweet dreams!')]
  return {
    'title.mp3': voice(lang('잘 자요, 친구들!', 'Good night, friends!')),
    'intro.mp3': tune({ ...lullaby, pace: 96 }), 'play.mp3': tune({ ...lullaby, verses: 3 }),
    'end.mp3': tune({ ...lullaby, lead: ['musicbox'], verses: 1 }),
    ...Object.fromEntries(beds.flatMap(({ who, korean }, i) => [
      [`narr_${narrations[i]}.mp3`, voice(lang(`${subject(korean)} 졸려요. ${lamps[i]} 눌러서 꺼 주세요.`,
        `${capital(who)} is sleepy. Tap the ${lamps[i]} to turn it off.`))],
      [`snd_${i + 1}_0.mp3`, voice(pokes[i % 3], who)], [`snd_${i + 1}_1.mp3`, voice(wishes[i % 2], who)],
      [`card_${i + 1}.mp3`, voice(lang(`${korean}${endsInConsonant(korean) ? '아' : '야'}, 잘 자!`, `Sleep well, ${capital(who)}!`))],
    ])),
  }
}

const bedtime = (isOn, does, moment) => picture(1024, 614, room(depot, isOn), standing(abed(beds[0]), 450, 460, 1.4, does, moment),
  depot.lamp(isOn), standing(helper, 790, 490, 1.05, 'wave', 0))

export default {
  game: [1, 7],
  tile: box(0, 0, 118, 118, 0, down(...skies.night)) + moon(30, 32, 14) +
    standing(abed(beds[0]), 58, 102, 0.33, together(sleeping, { dream: { see: [0] } })),
  files: lang => ({
    ...narrated({
      opText: lang('하암, 잠잘 시간이에요.\n불을 꺼 줄까요?', 'It is time for bed.\nShall we turn off the lights?'),
      edText: lang('모두 잠들었어요. 좋은 꿈 꿔요!', 'Everyone is asleep. Sweet dreams!'),
      opVal: faceOf(790, 490, 1.05), edVal: faceOf(790, 490, 1.05),
    }),
    ...sounds(lang), ...Object.assign({}, ...beds.map(scenery)),
    'op.jpg': bedtime(true, yawning, 0.7), 'ed.jpg': bedtime(false, sleeping, 0.3),
    'data_item.plist': sheet(Object.fromEntries(beds.flatMap(objects))),
    'data_card.plist': sheet(Object.fromEntries(beds.map((bed, i) =>
      [`${i + 1}.png`, portrait(abed(bed), sleeping, '#7f78d6', moon(327, 60, 24))]))),
  }),
}
