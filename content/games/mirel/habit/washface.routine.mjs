// Washing a face, for any of the friends: it fills the screen, behind a washstand.
import {
  again, blink, block, box, bubble, cloud, cutOut, disc, down, ears, egg, friends, glow, lighter, looking, move, only, oval, pivoted,
  place, plant, posed, rod, rows, scene, shade, sheet, shelf, steel, stroke, sun, sway, tool, voice, within, without, withPart,
} from '../../../kit.mjs'
import { animals } from '../../../kit/cast/animals.mjs'
import {
  bottle, droplet, duck, flyingDrop, foldedTowel, glints, lather, latherFrames, showerHead, showering, smudge, stepFiles, tiling,
  washSounds,
} from '../../../kit/things/washing.mjs'
import { figureOf } from './morning.friends.mjs'
import { snoring } from './morning.things.mjs'

// Where the game puts each friend's skeleton and the wet look, from the upper left. Eyes and mouth are the same places for all.
const places = [
  [516, 300, 520.5, 249.5], [516, 307, 529, 272], [509, 311.5, 514, 218], [516, 299, 490, 245],
  [512, 205, 512, 205], [515, 307, 520, 203.5], [502, 307, 500.5, 216.5], [516, 299, 516, 170],
]
// So large that the head fills the place where soap lathers, and the eyes lie where it doesn't.
const sizeOf = ({ name }) => ({ gavi: 3.2, hulm: 3.5, wobin: 3.8 })[name] ?? 3.65
const isFrog = who => who.name === 'gavi'   // no forehead: his eyes are the top of his head
const eyeLevel = who => isFrog(who) ? 186 : 225
const eyesOf = ({ name }) => animals[friends[name].is](friends[name].colour).eyes?.[1] ?? -168

export const washroom = ({ wall, colour }) => box(0, 0, 1024, 614, 0, down(lighter(wall, 0.55), wall)) + tiling(280, 500, wall) +
  block(-8, 268, 1040, 18, 0, lighter(colour, 0.55)) +
  // The sun is just up, in a round window.
  disc(122, 200, 190, glow('#fff8d6')) + disc(122, 204, 96, shade(wall, 0.3)) + disc(122, 200, 96, '#fffaf4') +
  within(egg(122, 200, 80), box(30, 110, 190, 180, 0, down('#a8e2ff', '#ffe9c4')) + sun(140, 226, 30) + cloud(84, 166, 0.36) +
    oval(70, 296, 100, 52, '#a3da70') + oval(190, 300, 80, 48, '#86cc5e')) + stroke('M122 120V280M42 200H202', '#fffaf4', 7) +
  rod('M969 65Q1004 70 1004 130V480', steel, 16) + rows([200, 400], y => block(990, y, 28, 16, 6, lighter(steel, 0.3))) +
  shelf(892, 352, { w: 150, on: place(tool('toothbrush', colour), -42, -88, { size: 0.46, turn: 34 }) +
    place(tool('cup', '#ffd166'), -30, -50, { size: 0.55 }) + plant(40, 0, { size: 0.62 }) }) +
  rows([[250, 120, 15], [816, 206, 20], [852, 168, 10], [214, 372, 13]], bubble)

export const washstand = ({ colour }) => box(0, 468, 1024, 130, 0, down('#f3e6d8', '#fffaf2')) + block(-8, 462, 1040, 12, 0, '#fffdf8') +
  box(0, 592, 1024, 22, 0, down(lighter(colour, 0.3), colour)) + box(0, 588, 1024, 6, 0, '#e6d3c0') +
  oval(490, 537, 192, 52, '#dcd0cc') + oval(490, 532, 190, 51, '#ffffff') + oval(490, 533, 168, 39, down('#b5cde8', '#e2f0fc')) +
  within(egg(490, 533, 168, 39), oval(490, 552, 158, 36, down('#8fdcff', '#bdeeff')) +
    stroke('M400 542q20 -7 40 0M520 552q24 -8 48 0', '#ffffff', 4, 0.8)) +
  oval(779, 574, 84, 16, shade(colour, 0.2)) +
  oval(779, 568, 86, 17, lighter(colour, 0.45)) +
  oval(936, 532, 46, 8, '#4b3a63', { see: 0.12 }) + place(posed(duck), 932, 532, { size: 0.85 }) +
  oval(46, 504, 30, 6, '#4b3a63', { see: 0.12 }) + bottle(46, 504, '#c9b4ff')

// Of the night, from the eyes. Foam on all of them is enough for the game.
const smudgesOn = who => isFrog(who)
  ? [[0, 8, 0.5, -20], [-56, 27, 0.5, 100], [58, 29, 0.48, 160], [-61, 57, 0.48, 60], [61, 59, 0.46, 100], [-30, 72, 0.48, 0], [30, 73, 0.48, 170]]
  : [[-42, 24, 0.5, 10], [40, 34, 0.38, 160], [22, -23, 0.42, -20], [-25, -22, 0.4, 30], [0, -4, 0.32, 80], [54, 6, 0.36, 60]]

/** With the night's smudges, and the glints of a clean face. */
export function sleepyhead(who) {
  const dirt = rows(smudgesOn(who), (x, y, size, turn) => smudge(x, eyesOf(who) + y, size, turn))
  const dirty = withPart(figureOf(who), 'dirt', { at: [0, -150], on: 'head', shows: { dirt, none: '' } })
  return withPart(dirty, 'shine', { at: [0, -160], on: 'head',
    shows: { none: '', shine: glints([-66, -196, 9], [72, -182, 11], [-78, -132, 7], [56, -122, 6]) } })
}

// Before its first move, too: in a morning it is seen while the bedroom fades.
const dozing = figure => ({ ...figure, slots: figure.slots.map(slot => slot.name === 'eyes' ? { ...slot, look: 'closed' } : slot) })

// The head keeps nearly still: drops and lather lie on it.
const mood = (length, isDirty, ...words) => move(length, { dirt: { look: [isDirty ? 'dirt' : 'none'] }, shine: { look: ['none'] } }, ...words)
const wriggle = by => ({ head: { turn: sway(-by) }, face: { shift: sway(-by) } })
const breathing = { head: { lift: [0, 1, 0] }, armL: { turn: [0, 5, 0] }, armR: { turn: [0, -5, 0] } }
export const moods = [
  mood(3.2, true, looking('closed', ['smile', 'o', 'smile']), ears([26, 18, 26]), { head: { turn: [3, 1, 3], lift: [-3, 0, -3] } }),
  mood(0.5, true, looking('closed', 'gape'), ears([0, 14, 0]), wriggle(1.2)),
  mood(2.6, true, looking(blink(1.6, 'wide'), 'o'), ears([6, 0, 6]), breathing),
  mood(0.8, true, looking('happy', 'smile'), ears([0, 10, 0]), wriggle(1)),
  mood(2.6, true, looking(blink(1.2), 'smile'), ears([0, 5, 0]), breathing),
  mood(0.5, false, looking('closed', 'eat'), ears([10, 22, 10]), wriggle(1.2)),
  mood(2.6, false, looking(blink(1.4), 'o'), ears([14, 6, 14]), breathing),
  mood(0.6, false, looking('happy', 'open'), ears([0, 14, 0]), wriggle(2)),
  mood(2.6, false, looking(blink(1.4), 'smile'), ears([0, 5, 0]), breathing),
  mood(1.4, false, looking('happy', 'open'), ears(again(2, -4, 12)), { head: { turn: [0, -5, 0, 5, 0] }, body: { lift: again(2, 0, 5) },
    armL: { turn: again(2, 100, 76) }, armR: { turn: again(2, -100, -76) }, shine: { look: ['shine'], size: again(2, 0.94, 1.08) } }),
]

const wetLook = who => rows([
  [430, 140, 1.3], [512, 160, 1], [590, 134, 1.5], [362, 232, 1.2], [664, 226, 1.2], [512, 226, 0.9], [392, 318, 1.6], [640, 310, 1.5],
  [446, 376, 1.1], [586, 380, 1.3], [338, 290, 0.9], [690, 286, 1], [470, 112, 0.8],
], (x, y, big) => isFrog(who) && y < 170 ? '' : droplet(x, y, big))

export function faceSteps(lang, who) {
  const face = pose => place(posed(only(sleepyhead(who), 'earL', 'earR', 'head', 'mouth', 'eyes', 'hat', 'dirt', 'shine'), pose),
    0, 290, { size: 1.55 })
  return [
    [place(face(moods[1]), -24, 16) + showering(160, -150, 0.9, who.colour) + droplet(-90, 70, 1.4) + droplet(40, 90, 1.2), '#a8dcff',
      lang('물 묻히기!', 'Splash, splash!'), lang('얼굴을 꾹 눌러서 물을 뿌려 줘요!', 'Touch and hold the sleepy face to splash it!')],
    [face(moods[3]) + lather(-84, 76, 1.1) + lather(80, 70, 1, 1) + lather(0, -44, 1, 2) + place(tool('soap'), 106, 138, { turn: -14 }),
      '#ffc4dc',
      lang('비누칠하기!', 'Soapy bubbles!'), lang('비누로 얼굴을 문질러서 거품을 내요!', 'Rub the soap all over the face!')],
    [place(face(moods[5]), -24, 16) + showering(160, -150, 0.9, who.colour) + lather(-110, 130, 0.8) + lather(60, 146, 0.6, 1), '#b5ecd8',
      lang('깨끗이 헹구기!', 'All rinsed!'), lang('거품을 꾹 눌러서 씻어 내요!', 'Touch and hold the bubbles to rinse them off!')],
    [face(moods[9]) + place(tool('towel', who.colour), 104, 108, { turn: 14, size: 0.9 }), '#ffe08a',
      lang('보송보송!', 'Nice and dry!'), lang('수건으로 얼굴을 닦아 줘요!', 'Dry the face with the towel!')],
  ]
}

export function washFace(lang, who) {
  const [x, y, wetX, wetY] = places[who.index], cry = name => `snd_${who.isOwnGame ? `${who.name}_` : ''}${name}.mp3`
  const size = sizeOf(who)
  const wash = scene({ room: who.home?.washroom ?? washroom(who),
    friend: [dozing(without(sleepyhead(who), 'tail')), 512, eyeLevel(who) - eyesOf(who) * size, size],
    stand: who.home?.washstand ?? washstand(who) })
  return {
    ...stepFiles(faceSteps(lang, who)), ...washSounds(),
    '1_bg.jpg': wash.picture('room'),
    [who.index === 4 ? 'habit_wash.json' : '2.json']: wash.skeleton('friend', [x, 614 - y], moods),
    'data_item.plist': sheet({
      ...latherFrames(['2_15.png', '2_16.png', '2_17.png'], 0.875),
      '2_18.png': cutOut(wetLook(who), [wetX, 614 - wetY]),
      '3_1.png': flyingDrop,
      '3_2.png': pivoted(place(showerHead(who.colour, 74), 0, 0, { turn: -120 }), { anchor: [0.79, 0.72] }),
      '4_1.png': wash.picture('stand'),
      '4_2.png': pivoted(foldedTowel(who.colour)), '6.png': pivoted(place(tool('towel', who.colour), 0, 0, { size: 1.35, turn: -10 })),
      '4_3.png': pivoted(place(tool('soap'), 0, -10)), '5.png': pivoted(place(tool('soap'), 0, 0, { turn: -18 })),
    }),
    ...who.isOwnGame && { [cry('sleep')]: snoring() },
    [cry('surp')]: voice(lang('앗, 차가워!', 'Ooh, that\'s wet!'), who.name),
    [cry('happy')]: voice(lang('아, 개운해! 고마워!', 'So fresh! Thank you!'), who.name),
  }
}
