// While the cuckoo calls three, the others eat the cake. So it calls three again, and again, until a burp makes it thirteen.
import {
  across, alive, arch, ball, bead, both, box, clipped, cloud, disc, down, effect, egg, frame, friend, glow, heart, helping, holding, inTurn,
  matt, oval, place, plant, plump, posed, puffs, rod, rounded, rows, rug, scattered, several, shade, shadow, shape, slab, solid, songs,
  spin, star, stars, stroke, together, white, withPart, words,
} from '../../kit.mjs'
import { changing, popsUp, sized, softly, staysAs, turnsInto, unseen } from '../manuscript.acting.mjs'
import { answer, becomes, hero, story, toggles } from '../manuscript.mjs'
import { afloat, dressed, showing, sunshine } from '../manuscript.scenery.mjs'

// ---- the clock ------------------------------------------------------------------------------------------------------------
const timber = '#c4804c', brass = '#eeb244', leafy = '#8fb85a'
const carved = (x, y, turn, size = 1) => place(plump('M0 0Q-34 -20 -30 -62Q-8 -50 0 -84Q8 -50 30 -62Q34 -20 0 0Z', leafy, 3) +
  stroke('M0 -6V-60', shade(leafy, 0.4), 4), x, y, { turn, size })
/** A dial with twelve hours, or with room for more at its top. */
const dial = (r, hours = 12, ink = '#8a5a3c') => disc(0, 0, r + 9, brass) + disc(0, 0, r, '#fff6e0') + several(12, i => {
  const turn = 2 * Math.PI * (i + 1) / hours
  return words(`${i + 1}`, Math.sin(turn) * r * 0.81, -Math.cos(turn) * r * 0.81, r * 0.26, ink)
})
const hands = (hour, r) => place(rod(`M0 0V${-r * 0.5}`, '#8a5a3c', r * 0.13), 0, 0, { turn: hour * 30 }) +
  rod(`M0 0V${-r * 0.62}`, '#8a5a3c', r * 0.09) + disc(0, 0, r * 0.1, brass)
const movingHands = alive({ long: [rod('M0 0V-46', '#8a5a3c', 7), 0, 0], short: [rod('M0 0V-36', '#8a5a3c', 9) + disc(0, 0, 8, brass), 0, 0] },
  { foot: [0, 0] })
const clock = hour => matt(slab(-140, -330, 140, 0, 22), timber, several(5, i => stroke(`M${i * 60 - 130} -340V10`, shade(timber, 0.15), 3))) +
  solid(rounded(14, [-206, -296], [0, -448], [206, -296], [176, -266], [0, -388], [-176, -266]), shade(timber, 0.35)) +
  both(s => carved(s * 132, -60, s * 40) + carved(s * 134, -160, s * 70) + carved(s * 104, -8, s * 150, 0.9)) + carved(0, -414, 0, 0.8) +
  place(arch(138, 168, down('#5a3a4a', '#7a5058'), { line: brass, width: 8 }), 0, -186) +
  place(dial(74) + (hour === undefined ? '' : hands(hour, 74)), 0, -92)
const shutters = place(plump('M-67 0V-98a67 67 0 0 1 134 0V0Z', leafy) + stroke('M0 -162V-4', shade(leafy, 0.4), 5) +
  both(s => heart(s * 34, -70, 15, '#fff6e0') + disc(s * 12, -36, 6, brass)), 0, -186)
const opened = both(s => plump(`M${s * 72} -188V-292L${s * 112} -274V-176Z`, leafy) + heart(s * 92, -232, 9, '#fff6e0'))
const doorframe = stroke('M-69 0V-99a69 69 0 0 1 138 0V0', brass, 8)
const hanging = place(rod('M0 -8V0', brass, 6) + solid('M0 0C40 6 44 60 0 104C-44 60 -40 6 0 0Z', '#a8683c',
  several(4, i => stroke(`M-40 ${20 + i * 20}q20 16 40 0t40 0`, '#7f4a28', 4))), 0, 0, { size: 0.72 })
const cuckoo = ({ instruments, hertz }, at) => [[at, instruments.flute(hertz(79), 0.16)], [at + 0.2, instruments.flute(hertz(75), 0.26)]]
const cuckoos = (count, seconds) =>
  effect(strokes => strokes.scene(...Array.from({ length: count }, (_, i) => cuckoo(strokes, 0.5 + i * seconds)).flat()))
const tooEarly = effect(strokes => strokes.scene(...cuckoo(strokes, 0.2), ...cuckoo(strokes, 0.8), [1.4, strokes.known('bump')]))
const wallAt = [250, 424], inside = [250, 244]   // where the clock hangs, and where its door is
/** What somebody does while the cuckoos are heard, and afterwards. */
const meanwhile = (does, then) => answer(-10, does, { 2: then }), again = (times, move) => inTurn(...Array(times).fill(move))
const me = hero('chick'), calling = { at: inside, size: 0.66, flies: true }

// ---- sun, moon and cake ---------------------------------------------------------------------------------------------------
const moony = alive(disc(0, 0, 110, glow('#dfe6ff')) + solid(egg(0, 0, 58), '#f3efff', disc(-30, 30, 11, '#ddd6f5'), disc(34, 24, 8, '#ddd6f5'),
  disc(20, -40, 7, '#ddd6f5')), { face: { at: [0, -8] }, foot: [0, 58] })
const cake = solid(rounded(8, [-46, -8], [0, -58], [50, -8], [50, 26], [-46, 26]), '#ffe2a8', box(-50, 2, 110, 9, 0, '#ff8fb0')) +
  shape('M-46 -8L0 -58L50 -8Z', '#fff6ea') + bead(6, -48, 13, '#f2503f')
const plate = oval(0, 30, 66, 13, '#9fc8f5')
const crumbs = rows([[-30, 28, 4], [-12, 33, 3], [14, 27, 5], [34, 31, 3]], (x, y, r) => disc(x, y, r, '#ffe2a8'))
const withCake = (figure, size = 0.75) => holding(figure, { none: '', cake: place(cake, 0, -10, { size }) }), eatsCake = showing('heldR', 'cake', 'eat')
/** What somebody thinks of behind the clock's doors. */
const dream = alive(rows([[-150, 62, 8], [-116, 46, 12], [-74, 34, 17]], (x, y, r) => disc(x, y, r, white)) +
  shape(puffs([[-30, 4, 34], [0, -24, 38], [32, 2, 34], [0, 22, 36]]), white) + place(cake, 0, 14, { size: 0.66 }), { foot: [0, 0] })
const forTwo = dish => both(s => place(dish, s * 56, 0, { size: 0.8 }))
const served = { at: [720, 356], is: changing({ full: forTwo(plate + cake), empty: forTwo(plate + crumbs) }), flies: true, does: unseen,
  sound: softly('munch', 1.6) }
/** Two slices come, and both are eaten before the cuckoo has called three times. */
const bites = together(inTurn('cheer', 'eat', 'eat'), { heldR: { look: [[0, 'none'], [1.4, 'cake'], [3.8, 'none']] } })
const eaten = { length: 4.2, body: { look: [[0, 'full'], [1.4, 'empty']], tall: [[0, 0.2], [0.2, 1.15], [0.35, 1], [4.2, 1]] } }
const snackTime = (answers = does => does) =>
  ({ sisel: answers(bites, 'stand'), nemt: answers(bites, 'stand'), served: answers(eaten, staysAs('empty')) })
const lunch = changing(Object.fromEntries([0, 1, 2, 3].map(spoons => [spoons, forTwo(helping('spaghetti', spoons))])))
const empties = { length: 5.5, body: { look: [0, 1, 2, 3].map(spoons => [spoons * 1.7, `${spoons}`]) } }
/** First they eat on the spot, as others come along. */
const lunchTime = at => ({ at, comes: { from: at, seconds: 5.5, delay: 0, moving: 'eat' } })
const fullNemt = dressed(withPart(friend('nemt'), 'tummy', { at: [0, -70], under: 'head',
  shows: solid(egg(0, -68, 78, 56), '#a8e0ea') + heart(0, -66, 22, '#ff5f7e') }), 'air', { none: '',
    out: shape(puffs([[74, -136, 20], [98, -150, 25], [122, -132, 19]]), white, { see: 0.9 }) + star(98, -142, 12, '#ffd23e') }, { at: [60, -140] })
const burps = together('surprise', { length: 1.6, tummy: { size: [[0, 1], [0.2, 0.86], [0.4, 1.4], [0.7, 0.92], [1, 1]] },
  air: { look: [[0, 'none'], [0.3, 'out'], [1.5, 'none']], size: [[0.3, 0.3], [1.5, 1.4]], lift: [[0.3, 0], [1.5, 40]] } })
const nightcap = place(solid('M-62 6Q-50 -70 10 -84Q90 -80 116 -20Q70 -46 40 -30L62 6Z', '#8f9cf0', star(-10, -30, 10, '#ffe27a'),
  star(40, -50, 8, '#ffe27a')) + bead(116, -12, 15, white) + solid(slab(-66, -4, 66, 16, 10), white), 0, -206)

// ---- the room ---------------------------------------------------------------------------------------------------------------
const skyAt = { day: ['#7fd0ff', '#dff6ff'], dusk: ['#ff9f8f', '#ffe0a8'] }
const curtains = (w, h) => both(s => place(plump(`M-14 -18H52Q46 60 -2 96Q20 150 14 ${h + 8}H-14Z`, '#f7a58f') + rod('M-12 96H8', '#fff6ea', 9),
  -s * (w / 2 + 12), 0, { flip: s < 0 })) + rod(`M${-w / 2 - 36} -18H${w / 2 + 36}`, '#e8b57e', 9)
const pane = (x, y, w, h, time) => box(x - w / 2 - 16, y - h / 2 - 16, w + 32, h + 32, 20, '#fff6ea') +
  box(x - w / 2, y - h / 2, w, h, 10, down(...skyAt[time])) + (time === 'day' ? cloud(x - w * 0.2, y + h * 0.3, 0.6) : '') +
  solid(slab(x - w / 2 - 30, y + h / 2 + 10, x + w / 2 + 30, y + h / 2 + 32, 8), '#e8b57e') +
  place(curtains(w, h), x, y - h / 2)
const parlour = (time, hour, more = opened + place(hanging, -50, 0)) => box(0, 0, 1024, 430, 0, down('#ffe9c4', '#ffd3a0')) +
  scattered(34, { x: 10, y: 10, w: 1010, h: 390, seed: 4 }, (x, y) => star(x, y, 9, '#ffdfae')) + pane(720, 160, 330, 220, time) +
  box(0, 416, 1024, 200, 0, down('#e0a772', '#c98a58')) + box(0, 404, 1024, 18, 0, '#fff6ea') + rug(690, 500, { w: 640, colour: '#f28f7a' }) +
  frame(984, 196, { shows: place(cake, 0, 8, { size: 0.44 }), size: 0.8 }) + plant(1012, 640, { size: 1.5, pot: '#8fcbff' }) +
  place(clock(hour) + more, ...wallAt)
const table = shadow(720, 484, 120) + rod('M720 400V476', '#a8683c', 20) + solid(slab(590, 376, 850, 400, 12), '#c4804c') +
  solid('M610 374H830L846 418Q820 406 800 418T756 418T712 418T668 418T624 418L594 418Z', white, box(580, 384, 290, 9, 0, '#ff9fb0'))
const dayAndNight = box(340, 0, 684, 614, 0, across('#7fd0ff', '#ffc9b8', '#2f3a80')) + cloud(436, 118, 0.7) + place(stars(270, 420, 22), 704, 50)
/** The wall around the window, and the clock on it: whoever moves aside goes behind it. */
const wallAround = shape('M-9 -9H1033V480H-9ZM370 40a20 20 0 0 0 -20 20V490H974V60a20 20 0 0 0 -20 -20Z', '#ffe2b4') +
  place(curtains(312, 212), 662, 36, { size: 2 }) + box(-9, 480, 1042, 143, 0, down('#f0c48e', '#dca56c')) + box(-9, 474, 1042, 14, 0, white) +
  place(clock(7) + opened + place(hanging, -50, 0), 160, 400, { size: 0.8 })
const nowhen = box(0, 0, 1024, 614, 0, ball('#ffe9b8', '#f2b06a')) +
  scattered(16, { y: 20, w: 1024, h: 560, seed: 7 }, (x, y) => star(x, y, 9, '#fff6e0')) +
  place(disc(0, 0, 334, brass) + dial(306, 13, '#e2c29a') + star(0, -242, 54, '#ff8f5a') + words('13', 0, -240, 46, white), 512, 300) +
  solid(slab(130, 474, 894, 504, 14), timber)
/** Over the sky, by its heights at some times. */
const passes = (...heights) => together('stand', { length: 6.5, all: { lift: heights } })
/** Several things answer at once only to one that is used up by it. So it lies there so many times, each on the same spot. */
const layers = (times, name, thing) => Object.fromEntries(Array.from({ length: times }, (_, i) => [`${name}${i}`, thing]))
/** At each call the sun rolls back, and time goes by again. */
const threeAgain = { me: 'call', ...snackTime(),
  sunshine: together('surprise', { length: 2.8, all: { shift: [[0, 0], [0.9, -330], [2.8, 0]], turn: [[0, 0], [0.9, -720]] } }) }
const seesaw = alive({ bar: [rod('M-250 0H250', '#8a5a3c', 26) + disc(0, 0, 26, brass) + place(posed(sunshine, 'cheer'), -196, -74, { size: 0.95 }) +
  place(posed(moony, 'cheer'), 196, -74, { size: 0.95 }), 0, 0] }, { foot: [0, 60] })
const rocks = (degrees, length) => ({ length, bar: { turn: [0, degrees, 0, -degrees, 0] } })

export default story({
  shelf: ['mirel', 4, 2],
  title: ['뻐꾹!\n또 간식 시간', 'Cuckoo!\nSnack Time Again'],
  child: 4,
  version: 6,
  colour: '#e3a035',
  cover: { page: 2, at: [424, 307], width: 764 },
  music: songs.stroll,
  cast: { me, sisel: withCake(friend('sisel')), nemt: withCake(friend('nemt')), sunshine, moony },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}는 뻐꾸기시계 속에 살아요. 케이크가 먹고 싶대요.\n세 시는 간식 시간! 솔방울을 쭉 당겨 주세요.',
        '{name} lives in a cuckoo clock, and dreams of cake.\nSnack time is at three. Pull the fir cone down!'],
      scene: parlour('day', 3, '') + table + rod('M200 422V460', brass, 5),
      who: {
        served,
        me: { ...calling, does: unseen, says: ['뻐꾹! 뻐꾹! 뻐꾹! 내 건?', 'Cuckoo! Cuckoo! Cuckoo! Where\'s mine?'] },
        sunshine: { at: [815, 140], size: 0.6, flies: true, does: 'stand' },
        sisel: { at: [510, 490], tap: 'hop', sound: 'pop' },
        nemt: { at: [910, 490], flip: true, tap: 'hop', sound: 'pop' },
        dream: { at: [496, 92], is: dream, flies: true, does: afloat('still'), sound: 'pop' },
        doors: { at: wallAt, is: changing({ shutters, opened }), flies: true, does: 'still', sound: 'click' },
        pulled: { at: [200, 456], is: hanging, flies: true, does: unseen, sound: 'tick' },
        cone: { at: [200, 424], is: hanging, sways: 'quivers',
          drag: { to: [100, 520, 220, 94], sound: 'clock',
            then: { pulled: becomes(popsUp('still'), 'still'), doors: becomes(turnsInto('opened'), staysAs('opened')),
              me: becomes(popsUp('call'), 'hungry'), dream: becomes(sized('still', 1, 1.2, 0.01), unseen), ...snackTime(becomes) } } },
      },
      order: ['cone'],
    },
    {
      text: ['{name}가 뻐꾹뻐꾹 하는 사이에 친구들이 다 먹었네!\n또 뻐꾹 하면 또 세 시! 뻐꾸기를 톡 눌러 보세요.',
        'Gone! They ate it all while {name} was calling.\nCall again, and it\'s three again. Tap the cuckoo!'],
      scene: parlour('day', 3) + table,
      who: {
        sunshine: { at: [815, 140], size: 0.6, flies: true, does: 'stand', sound: 'slide' },
        served: { ...served, does: staysAs('empty') },
        sisel: { at: [510, 490], tap: 'hop', sound: 'pop' },
        nemt: { at: [910, 490], flip: true, tap: 'hop', sound: 'pop' },
        me: { ...calling, does: 'hungry', tap: 'call', says: ['뻐꾹! 뻐꾹! 뻐꾹!', 'Cuckoo! Cuckoo! Cuckoo!'] },
        ...layers(30, 'door', { at: [250, 238], is: doorframe, drag: { sound: 'click', then: threeAgain } }),
        ...layers(10, 'cone', { at: [200, 424], is: hanging, drag: { sound: 'clock', then: threeAgain } }),
      },
      order: ['me', 'cone0'],
    },
    {
      text: ['또! 또! 또! 빈 접시가 자꾸자꾸 쌓여요.\n넴트의 동그란 배를 콕 눌러 보세요.', 'Again! Again! Again! See how the plates pile up.\nNemt\'s tummy is as round as a ball. Poke it!'],
      scene: place(parlour('day', 3), -160, -117, { size: 1.3 }) +
        place(table + several(9, i => oval(720 + i % 3 * 3, 372 - i * 11, 60, 11, i % 2 ? '#9fc8f5' : white)), -246, -117, { size: 1.3 }),
      who: {
        sunshine: { at: [800, 100], size: 0.78, flies: true, does: 'hungry', tap: 'shake', says: ['어지러워!', 'I\'m so dizzy!'] },
        sisel: { at: [455, 550], size: 1.3, does: together('sleep', { body: { wide: [1.2] } }), tap: 'shake',
          says: ['단추가 안 잠겨!', 'My buttons won\'t close!'] },
        nemt: { at: [890, 550], size: 1.3, flip: true, is: fullNemt, tap: burps, says: ['삐리리, 꺼억!', 'Beep, beep, burp!'] },
        me: { ...calling, at: [165, 200], size: 0.86, does: 'sad', tap: 'hungry', says: ['나는 한 입도 못 먹었어.', 'I haven\'t had a single bite.'] },
      },
      order: ['nemt', 'sisel', 'me'],
    },
    {
      text: ['배고픈 {name}는 멈추는 걸 깜빡했어요. 뻐꾹, 뻐꾹!\n어, 벌써 잘 시간이네! 전등을 톡 꺼 주세요.',
        'Poor hungry {name} forgets to stop. Cuckoo, cuckoo!\nOh dear, now it\'s bedtime! Tap the lamp.'],
      scene: parlour('dusk', 8) + table, music: songs.letters, sound: cuckoos(8, 0.78), pause: 7,
      who: {
        sunshine: { at: [660, 150], size: 0.6, flies: true, does: meanwhile(passes([0, 0], [4, -320]), passes([0, -320])) },
        moony: { at: [790, 150], size: 0.6, flies: true, does: meanwhile(passes([0, -320], [3, -320], [6.5, 0]), 'stand'),
          tap: toggles('hop', 'stand', 'hop'), sound: 'twinkle' },
        below: { at: [0, 0], is: clipped(540, 270, 360, 144, 0, parlour('dusk') + table) },
        sisel: { at: [510, 490], is: dressed(friend('sisel'), 'cap', { none: '', worn: nightcap }), does: 'stand', tap: 'shake',
          says: ['벌써?', 'Already?'], dark: { does: showing('cap', 'worn', 'sleep'), tap: showing('cap', 'worn', 'sleep'),
            says: ['음냐, 케이크.', 'Mmm, cake.'] } },
        nemt: { at: [910, 490], flip: true, is: dressed(friend('nemt'), 'cap', { none: '', worn: nightcap }), does: 'stand', tap: 'shake',
          says: ['삐리? 밤?', 'Beep? Night?'], dark: { does: showing('cap', 'worn', 'sleep'), tap: showing('cap', 'worn', 'sleep'),
            says: ['삐리리, 쿨쿨.', 'Beep, snore.'] } },
        me: { ...calling, does: meanwhile(again(3, 'call'), 'hungry'), tap: toggles('surprise', 'hungry', 'surprise'),
          says: ['앗, 너무 많이 불렀네!', 'Oops, too many!'] },
        cord: { at: [420, 0], is: stroke('M0 0V70', '#a8683c', 5) },
        lamp: { at: [420, 60], is: changing({ on: disc(0, 44, 110, glow('#fff3b0')) + plump('M-54 44Q-50 0 0 0T54 44Z', '#f28f7a', 4) +
          disc(0, 50, 18, '#fffbe0'), off: plump('M-54 44Q-50 0 0 0T54 44Z', '#a8607a', 4) + disc(0, 50, 18, '#8f7a9c') }), does: 'still',
          dark: { does: staysAs('off') }, drag: { switches: ['sisel', 'nemt', 'lamp'], sound: 'click' } },
      },
      order: ['lamp', 'sisel'],
    },
    {
      text: ['"그럼 아침밥!" {name}가 한밤중에 아침을 불렀어요.\n쿵! 해님이 달님과 부딪쳤네! 달님을 옆으로 밀어 주세요.',
        '"Breakfast, then!" calls {name}, in the middle of the night.\nBump! Sun runs into Moon. Push Moon aside!'],
      scene: dayAndNight, sound: tooEarly, pause: 1.6,
      who: {
        sunshine: { at: [520, 300], size: 1.2, flies: true, does: afloat('surprise'), tap: afloat('shake'), voice: 'lion',
          says: ['앗, 실례!', 'Oh, excuse me!'] },
        moony: { at: [692, 308], size: 1.2, flies: true, does: afloat('surprise'), voice: 'koala', says: ['그럼 더 잘래!', 'Then I\'ll sleep some more!'],
          drag: { to: [780, 0, 244, 500], vanishes: false, sound: 'whoosh', then: { moony: becomes(afloat('cheer'), afloat('sleep')) } } },
        wall: { at: [0, 0], is: wallAround },
        me: { at: [160, 256], size: 0.53, flies: true, does: 'hungry', tap: 'surprise', says: ['앗, 너무 일찍 불렀나?', 'Oops, was that too early?'] },
      },
      order: ['moony', 'sunshine', 'me'],
    },
    {
      text: ['비키다 보니 벌써 점심! 뻐꾹 열두 번은 너무 오래 걸려요.\n또 다 먹었네! 넴트 배가 또 동글동글. 콕 눌러 보세요.',
        'Too late, it\'s lunchtime! And twelve cuckoos take ages.\nAll gone! And Nemt\'s tummy is round again. Poke it!'],
      scene: parlour('day') + table, sound: cuckoos(12, 0.42), pause: 5.8,
      who: {
        hands: { at: [250, 332], is: movingHands, flies: true, does: { length: 1, long: { turn: [0] } }, sound: softly('clock', 0.9) },
        sunshine: { at: [720, 130], size: 0.6, flies: true, does: 'stand' },
        sisel: { ...lunchTime([510, 490]), tap: 'cheer', sound: softly('whee', 0.2) },
        lunch: { at: [720, 382], is: lunch, flies: true, does: meanwhile(empties, staysAs('3')) },
        nemt: { ...lunchTime([910, 490]), flip: true, is: fullNemt, tap: burps, says: ['삐리리, 꺼억!', 'Beep, beep, burp!'],
          drag: { then: { nemt: burps, sisel: 'surprise', hands: { length: 20, long: spin(12), short: spin(1) } } } },
        me: { ...calling, does: meanwhile(again(2, 'call'), 'sad'), tap: toggles('shake', 'sad', 'shake'),
          says: ['아침도 점심도 못 먹었어!', 'No breakfast, and no lunch!'] },
      },
      order: ['nemt'],
    },
    {
      text: ['뻐꾹 열두 번에 꺼억 한 번. 그럼 열세 시네!\n열세 시엔 뻐꾸기도 쉬어요. {name}에게 케이크를 주세요!',
        'Twelve cuckoos and one burp: thirteen o\'clock!\nEven cuckoos rest at thirteen. Give {name} the cake!'],
      scene: nowhen, music: songs.meadow, sound: 'chime',
      who: {
        seesaw: { at: [512, 215], is: seesaw, flies: true, does: rocks(9, 3), tap: rocks(24, 1.6), sound: 'boing' },
        nemt: { at: [230, 482], is: fullNemt, size: 0.8, tap: burps, says: ['꺼억! 어, 열네 시?', 'Burp! Oh, fourteen?'] },
        sisel: { at: [800, 482], size: 0.8, tap: 'cheer', says: ['이번엔 네 거야!', 'This one is all yours!'] },
        me: { at: [440, 482], is: withCake(hero('chick', { sits: true }), 1.4), size: 0.9, does: 'hungry', tap: 'cheer',
          says: ['열세 시는 내 거야!', 'Thirteen o\'clock is mine!'] },
        cake: { at: [640, 426], is: plate + cake, size: 1.5, sways: 'quivers',
          drag: { to: 'me', then: { me: becomes(eatsCake, eatsCake) } } },
      },
      order: ['cake', 'nemt'],
    },
  ],
})
