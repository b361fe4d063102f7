// A thundercloud sneezes, and the fair goes dark. The child turns yellow as lightning and brings the lights back. At first it only
// makes popcorn: which is what helps when the cloud has to sneeze again.
import {
  alive, around, bead, block, both, box, cream, disc, down, flag, friend, glow, gold, hill, icon, looking, mix, move, oval, place, posed,
  puffs, recoloured, rod, rounded, rows, scattered, several, shadow, shape, skies, sky, slab, solid, songs, spin, spire, squash, star,
  stars, streetLamp, stroke, sway, together, wheelCabin, wheelSeats, wheelSpokes, wheelStand, white,
} from '../../kit.mjs'
import { popsUp, softly, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, story } from '../manuscript.mjs'
import { afloat, bolt, burst, captainYellow, comingRound, dressed, glitter, lightningBadge, puffCloud, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const thundercloud = puffCloud('#a9b2dc', { tail: [place(bolt, 30, 44, { size: 0.7 }), 30, 0] })
const sneeze = move(1.2, looking('closed', 'open'), { body: squash([1, 1.12, 1.2, 0.75, 1]), tail: { size: [1, 0.4, 0.2, 1.6, 1] } })
const tickled = move(1.6, looking('closed', ['o', 'gape', 'gape']), { body: squash([1, 1.06, 1.04, 1.16, 1.2, 1]) })
const battery = place(block(-13, -132, 26, 20, 6, '#dde3f2') + solid(slab(-40, -118, 40, 0, 14), '#5fd97a', box(-44, -122, 88, 32, 0, '#ffd83e')) +
  place(bolt, 0, -46, { size: 0.48 }), 0, 0)
const heartOutline = 'M0 -30C16 -66 66 -50 60 -10C55 16 22 38 0 55C-22 38 -55 16 -60 -10C-66 -50 -16 -66 0 -30Z'
const redHeart = solid(heartOutline, '#ff5d7e')
const lightMaker = alive({
  lamp: { off: bead(0, -340, 44, '#c3c9e6'), on: disc(0, -340, 220, glow('#fff0a8')) + bead(0, -340, 44, '#ffe680') },
  body: block(-26, -310, 52, 30, 8, gold) + both(s => block(s * 80 - 26, -30, 52, 30, 10, '#7a72c6') + bead(s * 132, -150, 22, gold)) +
    solid(slab(-128, -290, 128, -20, 56), '#8fdcd0') + place(shape(heartOutline, '#3f6f96', { line: cream, width: 8 }), 0, -104),
  heart: { off: '', on: place(redHeart, 0, -104) },
}, { face: { at: [0, -226], size: 1.4 }, foot: [0, 0] })
const live = does => showing('lamp', 'on', showing('heart', 'on', does))
const stirring = together('sleep', { body: { turn: [0, -3, 3, -2, 0] } })

const popped = (x, y) => place(solid(puffs([[-10, 2, 11], [9, -5, 12], [3, 11, 10]]), '#fff3d0', disc(2, 2, 4, '#ffc94a')), x, y)
const popcorn = alive({
  jumping: [rows([[-54, -176], [-18, -212], [20, -190], [52, -224], [2, -256]], popped), 0, -110],
  body: rows([[-42, -122], [-20, -134], [4, -128], [24, -136], [42, -122], [-8, -116]], popped) +
    solid(rounded(8, [-64, -116], [64, -116], [46, 0], [-46, 0]), cream,
      both(s => shape(`M${s * 16} -120h${s * 26}L${s * 29} 4h${s * -17}Z`, '#ff5d7e'))),
}, { foot: [0, 0] })
const pops = { length: 1.4, jumping: { size: [[0, 0.1, 'slowing'], [0.5, 1, 'quickening'], [1, 0.1], [1.4, 0.1]] } }
const full = { length: 1, jumping: { size: [0.1] } }
const firework = colour => alive(around(10, i => rod(`M0 -26V${i % 2 ? -56 : -76}`, colour, 7) + popped(0, i % 2 ? -74 : -96)) +
  star(0, 0, 14, white), { foot: [0, 0] })
const bursting = (at, colour, size) => ({ at, is: firework(colour), size, flies: true,
  does: { length: 1.4, body: { size: sway(0.85, 1), turn: sway(-6) } },
  tap: { length: 0.9, body: { size: [0.1, 1.5, 1.6, 0.85] } }, sound: 'sparkle' })

const me = hero('fox'), { captain, before, changes } = captainYellow(me)
const cabin = colour => rod('M-116 -70V-250M116 -70V-250', cream, 10) + solid('M-140 -244Q0 -370 140 -244Z', colour) + bead(0, -312, 13, gold) +
  solid(slab(-134, -78, 134, 30, 12, 60), colour, star(0, -24, 24, cream))
const inCabin = (figure, colour) => dressed(figure, 'cabin', cabin(colour), { on: 'all' })

// ---- places -------------------------------------------------------------------------------------------------------------
const lamps = ['#ffe680', '#ff9fc4', '#8fe9ff', '#b4f58a']
const bulb = (x, y, i, isOn, r = 8) => isOn ? disc(x, y, r * 3, glow(lamps[i % 4]), { see: 0.7 }) + bead(x, y, r, lamps[i % 4]) :
  bead(x, y, r, '#c3c9e6')
const lights = (x0, x1, y, sag, isOn, count = 8, r = 8) => stroke(`M${x0} ${y}Q${(x0 + x1) / 2} ${y + 2 * sag} ${x1} ${y}`, '#8f86c6', 3) +
  several(count, i => bulb(x0 + (x1 - x0) * (i + 0.5) / count, y + r + 4 * sag * (i + 0.5) * (count - i - 0.5) / count ** 2, i, isOn, r))
const dome = 'M-130 -110Q-40 -140 0 -210Q40 -140 130 -110Z'
const tent = (x, y, size, colour) => place(shadow(0, 0, 130) + solid(slab(-112, -114, 112, 0, 4), cream,
  several(4, i => box(i * 60 - 106, -120, 30, 124, 0, colour))) +
  shape('M0 -92Q-14 -30 -46 0H46Q14 -30 0 -92Z', '#6b4a8e') + place(flag('#ffd23e'), 0, -204) +
  solid(dome, colour, both(s => shape(`M0 -210L${s * 26} -108H${s * 76}Z`, cream))) +
  several(8, i => disc(i * 32 - 112, -110, 16, i % 2 ? cream : colour)), x, y, { size })
const roundabout = (x, y, size) => place(block(-130, -24, 260, 26, 12, '#b99cf0') + block(-20, -160, 40, 140, 4, '#ffe3ec') +
  rows([[-80, -66], [80, -84]], (dx, dy) => rod(`M${dx} -150V-22`, gold, 6) + icon('horse', dx, dy, 84)) + place(spire(270, 76, '#5fd0c0'), 0, -156) +
  several(9, i => disc(i * 32 - 128, -154, 16, i % 2 ? cream : '#ff9fc4')) + star(0, -246, 14, gold), x, y, { size })
// The big wheel's cabins turn against it, so that they hang straight.
const cabins = Object.entries(wheelSeats)
const ride = alive({
  rim: [wheelSpokes + place(around(16, i => bulb(0, -104, i, true, 4)), 0, -150), 0, -150], stand: wheelStand,
  ...Object.fromEntries(cabins.map(([i, seat]) => [`cabin${i}`, [wheelCabin(+i), ...seat, 'rim']])),
}, { foot: [0, 0] })
const round = (length, turns = 1) => ({ length, rim: spin(turns), ...Object.fromEntries(cabins.map(([i]) => [`cabin${i}`, spin(-turns)])) }), turning = round(30)
const paving = y => box(0, y, 1024, 614 - y, 0, down('#e6c4d6', '#c9a4cc')) +
  scattered(16, { x: 30, y: y + 20, w: 964, h: 580 - y }, (x, top, near) =>
    oval(x, top, 26 * near, 7 * near, '#f3dce6', { see: 0.6 }))
const unlit = drawing => recoloured(drawing, colour => mix(colour, '#34387e', 0.58))
const fair = (colours, isOn) => sky(1024, 420, colours) + hill(1024, 614, 360, ['#a99ae0', '#9486d0'], { swing: 16 }) + paving(390) +
  tent(170, 420, 1.05, '#ff6f7d') + roundabout(860, 424, 1.05) + lights(0, 400, 50, 50, isOn) + lights(624, 1024, 50, 50, isOn)
const underTheAwning = unlit(sky(1024, 614, skies.night) + paving(440) + tent(900, 450, 1.5, '#ff6f7d')) + burst(360, 290, '#ffe680', 0.16) +
  place(unlit(several(9, i => solid(slab(i * 120 - 20, -30, i * 120 + 100, 60, 0, 56), i % 2 ? cream : '#5fd0c0'))), 0, 0)
const stalls = unlit(sky(1024, 420, skies.night) + paving(390) + comingRound(tent(130, 410, 1.1, '#ff6f7d') + roundabout(470, 410, 0.9) +
  tent(800, 410, 0.85, '#55b4f2') + streetLamp(640, 416, 1.5) + streetLamp(980, 416, 1.5), 1024) + lights(0, 512, 40, 40) +
  lights(512, 1024, 40, 40)) +
  stroke('M0 486q128 -30 256 0t256 0t256 0t256 0', '#ff8a5c', 14)
const behindTheTent = unlit(several(8, i => box(i * 128, 0, 128, 420, 0, i % 2 ? cream : '#ff6f7d')) + paving(410) +
  lights(-40, 1064, 30, 50, false, 7, 20)) + rod('M-20 560Q100 500 260 540T560 500T760 440', '#ff8a5c', 16)
const booth = sky(1024, 614, skies.night) + stars(1024, 300, 20) + paving(450) +
  lights(-30, 700, 20, 46, true, 7, 13) +
  solid(slab(40, 280, 230, 480, 24), '#5fd0c0', rows([[86, '#ff6f7d'], [136, gold], [186, '#8fe9ff']], (x, colour) => bead(x, 330, 16, colour)))
// At the top of the wheel, the fair far below passes by without end.
const fromTheTop = sky(1024, 614, skies.night) + stars(1024, 380, 44) + hill(1024, 614, 470, ['#6a62b4', '#55529e'], { swing: 14, waves: 1 }) +
  tent(330, 492, 0.35, '#ff6f7d') + roundabout(700, 492, 0.35) + lights(400, 620, 440, 14, true, 6, 4)
const rimBelow = several(7, i => place(stroke('M0 -240V-800', '#b9b0e8', 9), 0, 0, { turn: i * 15 - 45 })) +
  stroke('M-600 -529A800 800 0 0 1 600 -529', '#e6e0ff', 20) + several(15, i => place(bulb(0, -800, i, true, 10), 0, 0, { turn: i * 6 - 42 }))

export default story({
  shelf: ['mirel', 7, 0],
  version: 4,
  title: ['노랑 용사와\n깜깜 놀이공원', 'Captain Spark\nLights the Fair'],
  child: 3,
  colour: '#f4574f',
  cover: { page: 7, at: [460, 270], width: 620 },
  music: songs.town,
  cast: { me, sisel: friend('sisel'), nemt: friend('nemt'), thundercloud, lightMaker, redHeart, battery, popcorn, ride, badge: lightningBadge },
  roles: { me: ['나', 'Me'], sisel: ['시셀', 'Sisel'], nemt: ['넴트', 'Nemt'] },
  pages: [
    {
      text: ['반짝반짝 놀이공원에 왔어요.\n{name}는 관람차를 꼭 타고 싶어요.', 'The fair is full of twinkling lights.\n{name} wants to ride the big wheel.'],
      scene: fair(skies.evening, true), zoom: [1.08, 6],
      who: {
        ride: { at: [512, 400], size: 1.3, flies: true, does: turning, tap: round(1.6, 0.5), sound: 'twinkle' },
        nemt: { at: [700, 450], size: 0.55, does: 'wave', tap: 'dance', says: ['삐리삐리, 어서 와!', 'Beep, beep! Welcome!'] },
        sisel: { at: [310, 468], size: 0.62, tap: 'cheer', says: ['빨리 타러 가자!', 'Come on, let\'s ride!'] },
        me: { at: [430, 472], size: 0.62, does: 'hop', tap: 'cheer', says: ['우아, 크다!', 'It\'s so big!'] },
      },
    },
    {
      text: ['그때 천둥 구름이 에, 에, 에취!\n불이 몽땅 꺼졌어요.', 'A thundercloud goes "Ah... ah... achoo!"\nAnd out go the lights.'],
      scene: unlit(fair(skies.night, false) + place(posed(ride), 512, 400, { size: 1.3 })), weather: ['rain', 930], sound: softly('thunder'),
      who: {
        thundercloud: { at: [640, 230], size: 1.4, flies: true, voice: 'hulm', does: 'sad', comes: { from: [1240, 180], moving: 'sad' },
          tap: sneeze,
          says: ['에취! 미안해.', 'Achoo! I\'m sorry.'] },
        sisel: { at: [270, 484], size: 0.8, does: 'cry', tap: 'shake', says: ['깜깜해서 무서워!', 'It\'s too dark!'] },
        me: { at: [420, 486], size: 0.8, tap: 'talk', says: ['나만 믿어!', 'Leave it to me!'] },
      },
    },
    {
      text: ['이럴 땐 번개 배지가 필요해요.\n{name}에게 배지를 달아 주세요. 변신!', 'This is a job for the lightning badge.\nPin it on {name}!'],
      scene: underTheAwning,
      who: {
        me: { at: [360, 490], is: before, size: 1.55, tap: 'hop', says: ['불은 누가 켤까? 바로 나!', 'Who\'ll light up the fair? Me!'],
          later: { says: ['찌릿찌릿, 노랑 용사!', 'Here comes Captain Spark!'] } },
        sparks: { at: [760, 290], is: glitter(120), flashes: 'slowly' },
        badge: { at: [760, 290], size: 1.2, sways: 'quivers',
          drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
    },
    {
      text: ['전구처럼 환한 노랑 용사예요!\n주황색 전깃줄을 따라 쌩쌩 달려요.', 'Captain Spark shines like a lamp!\nOff they run along the orange cable.'],
      scene: stalls, background: ['right', 3], sound: 'whoosh',
      who: {
        shine: { at: [400, 320], is: disc(0, 0, 250, glow('#fff0a8'), { see: 0.7 }) },
        streaks: { at: [610, 360], is: stroke('M-60 -60H70M-30 0H130M-60 60H50', '#ffe680', 10), flashes: 'quickly' },
        me: { at: [400, 480], is: captain, size: 1.1, does: together('walk', { all: { turn: [-10] } }), tap: 'hop',
          says: ['번개처럼 빠르게!', 'As fast as lightning!'] },
        sisel: { at: [860, 476], size: 0.8, does: 'walk', tap: 'cheer', says: ['이제 안 무서워!', 'I\'m not scared now!'] },
      },
    },
    {
      text: ['불빛 기계다! 번개로 찌릿! 어? 팝콘만 튀네.\n빠진 하트를 쏙 넣어 주세요!',
        'The light machine! Zap! Oh, only the popcorn pops.\nThe machine\'s heart has fallen out. Put it back!'],
      scene: behindTheTent,
      who: {
        garland: { at: [512, 30], is: lights(-552, 552, 0, 50, true, 7, 20), flies: true, does: { length: 1, body: { see: [0] } },
          sound: softly('sparkle', 0.9) },
        popcorn: { at: [110, 470], size: 1.1, does: pops, tap: 'hop', sound: 'munch' },
        zap: { at: [110, 190], is: bolt, flies: true, does: { length: 1.6, body: { see: [1, 0.2, 1] } }, tap: 'hop', sound: softly('twinkle') },
        me: { at: [300, 460], is: captain, size: 0.9, does: 'point', tap: 'surprise', says: ['앗, 또 팝콘이야!', 'Oops, popcorn again!'] },
        lightMaker: { at: [780, 484], voice: 'hippo', does: 'sleep', tap: stirring, says: ['쿨쿨, 푸우우.', 'Snore, snore.'],
          later: { says: ['두근두근! 불빛 나갑니다!', 'Boom, boom! Here come the lights!'] } },
        redHeart: { at: [500, 420], sways: 'quivers', drag: { to: 'lightMaker', then: {
          garland: becomes({ length: 0.8, body: { see: [0, 1] } }, 'still'), lightMaker: becomes(live('hop'), live('stand')),
        } } },
      },
      order: ['me', 'lightMaker', 'redHeart'],
    },
    {
      text: ['불이 켜졌어요! 그런데 넴트는 힘이 없대요.\n건전지를 주면 관람차를 돌려 줄 거예요.',
        'The lights are on! But Nemt is worn out.\nGive him a battery to start the wheel.'],
      scene: booth, sound: 'chime',
      who: {
        ride: { at: [880, 470], size: 1.9, flies: true, does: 'still', sound: softly('twinkle', 0.9) },
        nemt: { at: [350, 488], size: 1.5, does: 'sleep', tap: stirring, says: ['삐리리, 쿨쿨.', 'Beep, snore.'],
          later: { says: ['삐리삐리, 힘이 솟는다!', 'Beep, beep! Full of power!'] } },
        me: { at: [830, 486], is: captain, tap: 'cheer', says: ['넴트야, 힘내!', 'Come on, Nemt!'] },
        battery: { at: [620, 482], size: 1.15, sways: 'quivers',
          drag: { to: 'nemt', then: { ride: becomes(turning, turning), nemt: becomes('cheer', 'dance') } } },
      },
      order: ['nemt', 'battery'],
    },
    {
      text: ['{name}가 맨 꼭대기에 왔어요! 앗, 구름이 또 에, 에…\n불이 꺼지면 안 돼! 얼른 구름에게 팝콘을 주세요!',
        '{name} is at the top! But the cloud goes "Ah... ah..."\nSave the lights! Give it the popcorn!'],
      scene: fromTheTop, background: ['right', 30], music: songs.friends,
      who: {
        rim: { at: [512, 880], is: rimBelow },
        sisel: { at: [840, 446], is: inCabin(friend('sisel'), '#5fd0c0'), flies: true, does: afloat('surprise'), tap: afloat('shake'),
          says: ['안 돼, 참아!', 'Oh no! Hold it in!'] },
        me: { at: [480, 440], is: inCabin(captain, '#ff7d9c'), size: 1.15, flies: true, does: afloat('wave'), tap: afloat('dance'),
          says: ['야호, 높다!', 'Hooray! So high!'] },
        thundercloud: { at: [150, 290], flies: true, voice: 'hulm', does: tickled, tap: tickled, says: ['에, 에, 에…', 'Ah... ah... ah...'] },
        caught: { at: [184, 448], is: popcorn, size: 0.7, flies: true, does: unseen, sound: softly('pop', 0.9) },   // under its lightning
        popcorn: { at: [362, 350], size: 0.7, does: afloat(full), sways: 'quivers',
          drag: { to: 'thundercloud', then: { caught: becomes(popsUp(full), full), thundercloud: becomes(tickled, tickled) } } },
      },
      order: ['popcorn'],
    },
    {
      text: ['에취! 펑, 펑! 하늘에서 팝콘이 내려요.\n고마워요, 노랑 용사 {plain}!', 'Achoo! Pop, pop! It is raining popcorn!\nThank you, Captain {plain}!'],
      scene: fair(skies.night, true), music: songs.friends, sound: ['fanfare', 'bang'],
      who: {
        ride: { at: [512, 400], size: 1.3, flies: true, does: turning },
        falling: { at: [0, 0], is: scattered(26, { x: 30, y: 30, w: 964, h: 554 }, popped), scrolls: ['down', 9] },
        pink: bursting([110, 120], '#ff9fc4', 0.8), yellow: bursting([770, 110], '#ffe680', 0.85), blue: bursting([690, 240], '#8fe9ff', 0.5),
        popcorn: { at: [336, 304], size: 0.6, flies: true, does: pops, tap: 'hop', sound: 'munch' },
        thundercloud: { at: [310, 176], size: 0.85, flies: true, voice: 'hulm', does: afloat(), tap: sneeze,
          says: ['에취! 또 나왔다!', 'Achoo! Another one!'] },
        sisel: { at: [320, 478], size: 0.7, does: 'dance', tap: 'eat', says: ['또! 또!', 'Again! Again!'] },
        nemt: { at: [704, 478], size: 0.7, does: 'dance', tap: 'cheer', says: ['삐리삐리, 고마워!', 'Beep! Thank you!'] },
        me: { at: [512, 488], is: captain, size: 0.95, does: 'wave', tap: 'eat', says: ['냠냠, 맛있는 번개다!', 'Yum! Lightning tastes good!'] },
      },
      order: ['thundercloud', 'sisel', 'me'],
    },
  ],
})
