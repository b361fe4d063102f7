// A cuckoo calls three, and there is cake. So it calls three again, until nobody knows what time it is.
import {
  alive, arch, around, ball, bead, both, box, cloud, disc, down, effect, egg, friend, glow, heart, holding, lighter, matt, oval, place, plump, posed, rod,
  rounded, rows, rug, scattered, several, shade, shadow, shape, slab, solid, songs, spin, star, stars, stroke, together, white, withPart,
} from '../../kit.mjs'
import { oilCan } from '../../kit/things/wayside.mjs'
import { changing, popsUp, staysAs, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, story } from '../manuscript.mjs'
import { afloat, dressed, showing, sunshine } from '../manuscript.scenery.mjs'

// ---- the clock ------------------------------------------------------------------------------------------------------------
const timber = '#c4804c', brass = '#eeb244', leafy = '#8fb85a'
const carved = (x, y, turn, size = 1) => place(plump('M0 0Q-34 -20 -30 -62Q-8 -50 0 -84Q8 -50 30 -62Q34 -20 0 0Z', leafy, 3) +
  stroke('M0 -6V-60', shade(leafy, 0.4), 4), x, y, { turn, size })
const dial = r => disc(0, 0, r + 9, brass) + disc(0, 0, r, '#fff6e0') + around(12, i => disc(0, -r * 0.8, r * (i % 3 ? 0.05 : 0.09), '#8a5a3c'))
const hands = (hour, r) => place(rod(`M0 0V${-r * 0.5}`, '#8a5a3c', r * 0.13), 0, 0, { turn: hour * 30 }) +
  rod(`M0 0V${-r * 0.72}`, '#8a5a3c', r * 0.09) + disc(0, 0, r * 0.1, brass)
const clock = hour => matt(slab(-140, -330, 140, 0, 22), timber, several(5, i => stroke(`M${i * 60 - 130} -340V10`, shade(timber, 0.15), 3))) +
  solid(rounded(14, [-206, -296], [0, -448], [206, -296], [176, -266], [0, -388], [-176, -266]), shade(timber, 0.35)) +
  both(s => carved(s * 132, -60, s * 40) + carved(s * 134, -160, s * 70) + carved(s * 104, -8, s * 150, 0.9)) + carved(0, -414, 0, 0.8) +
  place(arch(138, 168, down('#5a3a4a', '#7a5058'), { line: brass, width: 8 }), 0, -186) +
  place(dial(74) + (hour === undefined ? '' : hands(hour, 74)), 0, -92)
const cone = rod('M0 -8V0', brass, 6) + solid('M0 0C40 6 44 60 0 104C-44 60 -40 6 0 0Z', '#a8683c',
  several(4, i => stroke(`M-40 ${20 + i * 20}q20 16 40 0t40 0`, '#7f4a28', 4)))
const cuckoo = ({ instruments, hertz }, at) => [[at, instruments.flute(hertz(79), 0.16)], [at + 0.2, instruments.flute(hertz(75), 0.26)]]
const tenCuckoos = seconds => effect(strokes => strokes.scene(...Array.from({ length: 10 }, (_, i) => cuckoo(strokes, 0.5 + i * seconds)).flat()))
const wallAt = [250, 424], inside = [250, 244]   // where the clock hangs, and where its door is
const me = hero('chick'), calling = { at: inside, size: 0.66, flies: true }

const gearOf = (r, teeth, colour) => around(teeth, box(-r * 0.14, -r * 1.16, r * 0.28, r * 0.34, 5, shade(colour, 0.2))) +
  disc(0, 0, r, ball(lighter(colour, 0.25), colour), { line: shade(colour, 0.3), width: 5 }) +
  around(5, disc(0, -r * 0.62, r * 0.16, shade(colour, 0.55)))
const gear = (r, teeth, colour) => alive({ rim: [gearOf(r, teeth, colour), 0, 0], body: disc(0, 0, r * 0.44, ball('#fff0c0', '#ffd97a')) },
  { face: { at: [0, -r * 0.06], size: r / 76 }, foot: [0, r] })
const turns = (does, rounds = 0.25) => together(does, { rim: spin(rounds) })

// ---- sun, moon and cake ---------------------------------------------------------------------------------------------------
const moony = alive(disc(0, 0, 110, glow('#dfe6ff')) + solid(egg(0, 0, 58), '#f3efff', disc(-30, 30, 11, '#ddd6f5'), disc(34, 24, 8, '#ddd6f5'),
  disc(20, -40, 7, '#ddd6f5')), { face: { at: [0, -8] }, foot: [0, 58] })
const cake = solid(rounded(8, [-46, -8], [0, -58], [50, -8], [50, 26], [-46, 26]), '#ffe2a8', box(-50, 2, 110, 9, 0, '#ff8fb0')) +
  shape('M-46 -8L0 -58L50 -8Z', '#fff6ea') + bead(6, -48, 13, '#f2503f')
const plate = oval(0, 30, 66, 13, '#9fc8f5') + cake
const withCake = figure => holding(figure, { none: '', cake: place(cake, 0, -10, { size: 0.75 }) }), eats = does =>
  showing('heldR', 'cake', does)
const served = { at: [720, 356], is: place(plate, -72, 0, { size: 0.8 }) + place(plate, 66, 4, { size: 0.8 }), flies: true, does: unseen,
  sound: 'munch' }
const fullNemt = withPart(friend('nemt'), 'tummy', { at: [0, -70], under: 'head',
  shows: solid(egg(0, -68, 78, 56), '#a8e0ea') + heart(0, -66, 22, '#ff5f7e') })
const nightcap = place(solid('M-62 6Q-50 -70 10 -84Q90 -80 116 -20Q70 -46 40 -30L62 6Z', '#8f9cf0', star(-10, -30, 10, '#ffe27a'),
  star(40, -50, 8, '#ffe27a')) + bead(116, -12, 15, white) + solid(slab(-66, -4, 66, 16, 10), white), 0, -206)

// ---- the room ---------------------------------------------------------------------------------------------------------------
const hours = { day: ['#7fd0ff', '#dff6ff'], dusk: ['#ff9f8f', '#ffe0a8'], night: ['#2f3a80', '#6f78c8'] }
const pane = (x, y, w, h, time) => box(x - w / 2 - 16, y - h / 2 - 16, w + 32, h + 32, 20, '#fff6ea') +
  box(x - w / 2, y - h / 2, w, h, 10, down(...hours[time])) +
  (time === 'night' ? place(stars(w, h, 14), x - w / 2, y - h / 2) : cloud(x - w * 0.2, y + h * 0.3, 0.6)) +
  solid(slab(x - w / 2 - 30, y + h / 2 + 10, x + w / 2 + 30, y + h / 2 + 32, 8), '#e8b57e')
const parlour = (time, hour) => box(0, 0, 1024, 430, 0, time === 'night' ? down('#6a5a9c', '#8f78b0') : down('#ffe9c4', '#ffd3a0')) +
  scattered(34, { x: 10, y: 10, w: 1010, h: 390, seed: 4 }, (x, y) => star(x, y, 9, time === 'night' ? '#8a78b8' : '#ffdfae')) +
  pane(720, 160, 330, 220, time) + box(0, 416, 1024, 200, 0, time === 'night' ? down('#8a6a8f', '#6f5280') : down('#e0a772', '#c98a58')) +
  box(0, 404, 1024, 18, 0, time === 'night' ? '#c9b4d6' : '#fff6ea') +
  rug(690, 500, { w: 640, colour: time === 'night' ? '#8f9cf0' : '#f28f7a' }) + place(clock(hour), ...wallAt)
const table = shadow(720, 484, 120) + rod('M720 400V476', '#a8683c', 20) + solid(slab(590, 376, 850, 400, 12), '#c4804c') +
  solid('M610 374H830L846 418Q820 406 800 418T756 418T712 418T668 418T624 418L594 418Z', white, box(580, 384, 290, 9, 0, '#ff9fb0'))
const works = box(0, 0, 1024, 614, 0, ball('#8a5640', '#4f3038')) + shape('M700 -20H900L560 620H200Z', '#ffe2a8', { see: 0.16 }) +
  rows([[90, 110, 120, 14, '#c98a3c'], [300, 60, 76, 10, '#b9743c'], [930, 120, 140, 16, '#c98a3c'], [700, 40, 70, 10, '#a8683c'],
    [1000, 380, 90, 12, '#b9743c'], [20, 360, 80, 12, '#a8683c']], (x, y, r, teeth, colour) =>
    place(gearOf(r, teeth, colour), x, y, { see: 0.75 })) + box(0, 440, 1024, 180, 0, down('#a8683c', '#7f4a30')) +
  several(7, i => stroke(`M${i * 170} 444L${i * 200 - 90} 620`, '#8f5634', 4)) + stroke('M0 440H1024', brass, 9)
const casement = box(0, 0, 1024, 614, 0, '#fff6ea') + box(50, 40, 924, 440, 20, `url(#across-7fd0ff-ffc9b8-2f3a80)`) + cloud(200, 400, 1.2) +
  place(stars(360, 420, 26), 614, 50) + box(0, 480, 1024, 140, 0, down('#f0c48e', '#dca56c')) + box(0, 474, 1024, 14, 0, white)
const nowhen = box(0, 0, 1024, 614, 0, ball('#ffe9b8', '#f2b06a')) +
  place(disc(0, 0, 330, brass) + disc(0, 0, 306, '#fff6e0') + around(13, i => i ? disc(0, -262, 13, '#8a5a3c') : star(0, -262, 26, '#ff8f5a')),
    512, 300) + scattered(16, { y: 20, w: 1024, h: 560, seed: 7 }, (x, y) => star(x, y, 9, '#fff6e0')) + solid(slab(190, 474, 850, 504, 14), timber)
const seesaw = alive({ bar: [rod('M-250 0H250', '#8a5a3c', 26) + disc(0, 0, 26, brass) + place(posed(sunshine, 'cheer'), -196, -74, { size: 0.95 }) +
  place(posed(moony, 'cheer'), 196, -74, { size: 0.95 }), 0, 0] }, { foot: [0, 60] })
const rocks = (degrees, length) => ({ length, bar: { turn: [0, degrees, 0, -degrees, 0] } })

export default story({
  shelf: ['mirel', 4, 2],
  title: ['뻐꾹!\n또 간식 시간', 'Cuckoo!\nSnack Time Again'],
  version: 3,
  colour: '#e3a035',
  cover: { page: 3, at: [380, 290], width: 760 },
  music: songs.stroll,
  cast: { me, kukku: friend('kukku'), sisel: withCake(friend('sisel')), nemt: withCake(friend('nemt')), sunshine, moony },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['{name}는 뻐꾸기시계 속에 살아요. 끼익!\n마술사 꾸꾸의 기름을 톱니바퀴에 톡 넣어 주세요.',
        '{name} lives inside a cuckoo clock. Squeak!\nDrip Kukku the magician\'s oil on the wheel.'],
      scene: works,
      who: {
        gear: { at: [540, 300], is: gear(120, 14, brass), flies: true, does: turns('sad', 0.02), says: ['아, 부드럽다!', 'Ah, that\'s better!'] },
        kukku: { at: [860, 488], flip: true, does: 'point', tap: 'cheer', says: ['마법이 좀 셀 거야!', 'It is rather strong magic!'] },
        me: { at: [210, 490], does: 'hungry', tap: 'hop', says: ['귀가 간지러워!', 'That tickles my ears!'] },
        oil: { at: [690, 440], is: oilCan, sways: 'quivers',
          drag: { to: 'gear', sound: 'sparkle', then: { gear: becomes(turns('cheer', 1), turns('dance', 0.25)) } } },
      },
      order: ['oil', 'kukku'],
    },
    {
      text: ['솔방울을 당기면, 뻐꾹! 뻐꾹! 뻐꾹!\n세 시예요. 와, 간식 시간이다!', 'Pull the cone down. Cuckoo! Cuckoo! Cuckoo!\nThree o\'clock! Cake for everybody!'],
      scene: parlour('day', 3) + table + rod('M200 422V512', brass, 5),
      who: {
        served,
        me: { ...calling, does: unseen, says: ['뻐꾹! 뻐꾹! 뻐꾹! 내 건?', 'Cuckoo! Cuckoo! Cuckoo! Where\'s mine?'] },
        sunshine: { at: [830, 140], size: 0.6, flies: true, does: 'stand' },
        sisel: { at: [540, 490], tap: 'hop', sound: 'pop' },
        nemt: { at: [872, 490], tap: 'hop', sound: 'pop' },
        pulled: { at: [200, 466], is: place(cone, 0, 0, { size: 0.8 }), flies: true, does: unseen, sound: 'tick' },
        cone: { at: [200, 436], is: place(cone, 0, 0, { size: 0.8 }), sways: 'quivers',
          drag: { to: [100, 430, 220, 184], sound: 'clock',
            then: { pulled: becomes(popsUp('still'), 'still'), me: becomes(popsUp('call'), 'stand'), served: becomes(popsUp('still'), 'still'),
              sisel: becomes(eats('cheer'), eats('eat')), nemt: becomes(eats('cheer'), eats('eat')) } } },
      },
      order: ['cone'],
    },
    {
      text: ['{name}는 못 먹었어요. 뻐꾸기를 한 번 더 톡!\n뻐꾹! 해님이 뒤로 데굴데굴. 또 간식 시간!',
        'No cake for {name}? Tap the cuckoo once more!\nBack rolls the sun, and it is snack time again!'],
      scene: parlour('day', 3) + table,
      who: {
        sunshine: { at: [840, 150], size: 0.6, flies: true, does: 'stand', sound: 'slide' },
        sisel: { at: [540, 490], does: 'surprise', tap: 'hop', sound: 'pop' },
        nemt: { at: [872, 490], does: 'surprise', tap: 'hop', sound: 'pop' },
        served,
        me: { ...calling, says: ['뻐꾹! 뻐꾹! 뻐꾹!', 'Cuckoo! Cuckoo! Cuckoo!'],
          drag: { sound: 'click', then: { me: becomes('call', 'hungry'), served: becomes(popsUp('still'), 'still'),
            sisel: becomes(eats('cheer'), eats('eat')), nemt: becomes(eats('cheer'), eats('eat')),
            sunshine: becomes(together('surprise', { all: { shift: [0, -380], turn: [0, -720] } }),
              together('stand', { all: { shift: [-380] } })) } } },
      },
      order: ['me'],
    },
    {
      text: ['또! 또! 또! 간식을 다섯 번 먹었어요.\n넴트의 동그란 배를 콕 눌러 보세요. 꺼억!', 'Again! Again! Snack time, five times over.\nPoke Nemt\'s round tummy. Burp!'],
      scene: parlour('day', 3) + table + several(5, i => oval(720, 372 - i * 11, 60, 11, i % 2 ? '#9fc8f5' : white)),
      who: {
        sunshine: { at: [720, 150], size: 0.6, flies: true, does: 'hungry', tap: 'shake', says: ['어지러워!', 'I\'m so dizzy!'] },
        sisel: { at: [510, 490], does: together('sleep', { body: { wide: [1.2] } }), tap: 'shake',
          says: ['단추가 안 잠겨!', 'My buttons won\'t close!'] },
        nemt: { at: [868, 490], is: fullNemt, tap: together('surprise', { tummy: { size: [1, 1.3, 0.9, 1] } }),
          says: ['삐리리, 꺼억!', 'Beep, beep, burp!'] },
        me: { ...calling, does: 'sad', tap: 'hungry', says: ['나는 한 입도 못 먹었어.', 'I haven\'t had a single bite.'] },
      },
      order: ['nemt', 'sisel', 'me'],
    },
    {
      text: ['{name}는 배가 고파서 헷갈렸어요. 뻐꾹 열 번!\n전등을 톡! 갑자기 밤이에요.',
        '{name} is so hungry! That was ten cuckoos.\nTap the lamp. Good night, all of a sudden!'],
      scene: parlour('dusk', 10), music: songs.letters, sound: tenCuckoos(0.62), pause: 7,
      who: {
        sisel: { at: [560, 490], is: dressed(friend('sisel'), 'cap', { none: '', worn: nightcap }), does: 'surprise', tap: 'shake',
          says: ['벌써?', 'Already?'], dark: { does: showing('cap', 'worn', 'sleep'), tap: showing('cap', 'worn', 'sleep'),
            says: ['음냐, 케이크.', 'Mmm, cake.'] } },
        nemt: { at: [862, 490], is: dressed(friend('nemt'), 'cap', { none: '', worn: nightcap }), does: 'surprise', tap: 'shake',
          says: ['삐리? 밤?', 'Beep? Night?'], dark: { does: showing('cap', 'worn', 'sleep'), tap: showing('cap', 'worn', 'sleep'),
            says: ['삐리리, 쿨쿨.', 'Beep, snore.'] } },
        me: { ...calling, does: 'call', tap: 'surprise', says: ['앗, 열 번이나 불렀네!', 'Oops, that was ten!'] },
        cord: { at: [420, 0], is: stroke('M0 0V70', '#a8683c', 5) },
        lamp: { at: [420, 60], is: changing({ on: disc(0, 44, 110, glow('#fff3b0')) + plump('M-54 44Q-50 0 0 0T54 44Z', '#f28f7a', 4) +
          disc(0, 50, 18, '#fffbe0'), off: plump('M-54 44Q-50 0 0 0T54 44Z', '#a8607a', 4) + disc(0, 50, 18, '#8f7a9c') }), does: 'still',
          dark: { does: staysAs('off') }, drag: { switches: ['sisel', 'nemt', 'lamp'], sound: 'click' } },
      },
      order: ['lamp', 'sisel'],
    },
    {
      text: ['뻐꾹 일곱 번! 그럼 아침이지? 쿵!\n해님과 달님이 부딪쳤어요. 달님을 옆으로 보내 주세요.',
        'Cuckoo, seven times! So is it morning? Bump!\nSun and Moon are both here. Push Moon aside!'],
      scene: casement, sound: 'bump',
      who: {
        sunshine: { at: [390, 300], size: 1.5, flies: true, does: afloat('surprise'), tap: afloat('shake'), voice: 'lion',
          says: ['앗, 실례!', 'Oh, excuse me!'] },
        moony: { at: [610, 310], size: 1.5, flies: true, does: afloat('surprise'), voice: 'koala', says: ['그럼 더 잘래!', 'Then I\'ll sleep some more!'],
          drag: { to: [690, 40, 300, 440], vanishes: false, sound: 'whoosh', then: { moony: becomes(afloat('cheer'), afloat('sleep')) } } },
      },
      order: ['moony', 'sunshine'],
    },
    {
      text: ['시계 속이 엉망이에요! 톱니바퀴가 두 개 빠졌네.\n제자리에 끼워 주세요. 째깍째깍!', 'What a muddle in the clock! Two wheels are out.\nPut them back. Tick, tock!'],
      scene: works + rows([[420, 250], [640, 210]], (x, y) => disc(x, y, 30, '#5a3438') + disc(x, y, 17, brass)),
      who: {
        left: { at: [420, 250], is: gear(100, 12, '#6fc4a8'), flies: true, does: unseen, sound: 'tick' },
        right: { at: [640, 210], is: gear(86, 11, '#f28f7a'), flies: true, does: unseen, sound: 'clock' },
        me: { at: [190, 490], does: 'work', tap: 'hop', says: ['영차!', 'Heave-ho!'] },
        kukku: { at: [900, 488], does: 'surprise', tap: 'shake', says: ['마법이 너무 셌나?', 'Was my magic too strong?'] },
        green: { at: [440, 400], is: gearOf(78, 12, '#6fc4a8') + disc(0, 0, 34, '#ffd97a'), sways: 'quivers',
          drag: { to: [310, 140, 220, 220], sound: 'click', then: { left: becomes(popsUp(turns('cheer', 1)), turns('stand')) } } },
        red: { at: [670, 408], is: gearOf(70, 11, '#f28f7a') + disc(0, 0, 30, '#ffd97a'), sways: 'quivers',
          drag: { to: [540, 110, 200, 200], sound: 'click', then: { right: becomes(popsUp(turns('cheer', 1)), turns('stand')) } } },
      },
      order: ['green', 'red'],
    },
    {
      text: ['지금 몇 시지? 뻐꾹, 뻐꾹, 벌써 열 번이에요!\n모두 톡톡 눌러 이어서 세어 봐요!',
        'What time is it now? That\'s ten cuckoos already!\nTap them all, and count on from there.'],
      scene: parlour('dusk') + table, sound: tenCuckoos(0.4), pause: 4.5,
      who: {
        hand: { at: [250, 341], is: alive({ long: [rod('M0 0V-54', '#8a5a3c', 7), 0, 0], short: [rod('M0 0V-36', '#8a5a3c', 9), 0, 0] },
          { foot: [0, 0] }), flies: true, does: { length: 2, long: spin(2), short: spin(-1) } },
        sisel: { at: [540, 490], tap: 'call', says: ['열둘!', 'Twelve!'] },
        nemt: { at: [862, 490], tap: 'call', says: ['삐리, 열셋!', 'Beep, thirteen!'] },
        me: { ...calling, tap: 'call', says: ['열하나!', 'Eleven!'] },
      },
      order: ['me', 'sisel', 'nemt'],
    },
    {
      text: ['열세 시는 어느 시계에도 없는 시간이에요.\n그러니 {name}도 쉬어요. 케이크를 주세요!',
        'Thirteen o\'clock is on no clock at all.\nSo {name} has time off. Cake, please!'],
      scene: nowhen, music: songs.meadow, sound: 'chime',
      who: {
        seesaw: { at: [512, 215], is: seesaw, flies: true, does: rocks(9, 3), tap: rocks(24, 1.6), sound: 'boing' },
        me: { at: [512, 482], is: withCake(hero('chick', { sits: true })), size: 0.9, does: 'hungry', says: ['냠냠! 내 시간이다!', 'Yum, yum! This is my time!'] },
        cake: { at: [740, 426], is: place(plate, 0, 0, { size: 1.5 }), sways: 'quivers',
          drag: { to: 'me', then: { me: becomes(eats('eat'), eats('eat')) } } },
      },
      order: ['cake', 'seesaw'],
    },
  ],
})
