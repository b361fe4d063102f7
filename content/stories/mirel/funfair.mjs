// A thundercloud sneezes, and the fair goes dark. The child turns yellow as lightning and brings the lights back.
import {
  alive, around, bead, bigWheel, block, both, box, cream, disc, down, flag, friend, glow, gold, hill, icon, lighter, looking, mix,
  move, oval, place, recoloured, rod, rows, scattered, several, shadow, shape, skies, sky, slab, solid, songs, spire, squash,
  star, stars, streetLamp, stroke, sway, together, white,
} from '../../kit.mjs'
import { becomes, hero, story } from '../manuscript.mjs'
import { afloat, bolt, burst, captainYellow, comingRound, dressed, glitter, lightningBadge, puffCloud, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const thundercloud = puffCloud('#a9b2dc', { tail: [place(bolt, 30, 44, { size: 0.7 }), 30, 0] })
const sneeze = move(1.2, looking('closed', 'open'), { body: squash([1, 1.12, 1.2, 0.75, 1]), tail: { size: [1, 0.4, 0.2, 1.6, 1] } })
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
const firework = colour => alive(around(12, i => rod(`M0 -26V${i % 2 ? -62 : -80}`, colour, 7) +
  disc(0, i % 2 ? -76 : -96, 6, lighter(colour, 0.6))) + star(0, 0, 14, white),
  { foot: [0, 0] })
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
const wheel = (x, y, size, isOn) => bigWheel(x, y, size) + place(around(16, i => bulb(0, -104, i, isOn, 4)), x, y - 150 * size, { size })
const paving = y => box(0, y, 1024, 614 - y, 0, down('#e6c4d6', '#c9a4cc')) +
  scattered(16, { x: 30, y: y + 20, w: 964, h: 580 - y }, (x, top, near) =>
    oval(x, top, 26 * near, 7 * near, '#f3dce6', { see: 0.6 }))
const unlit = drawing => recoloured(drawing, colour => mix(colour, '#34387e', 0.58))
const fair = (colours, isOn) => sky(1024, 420, colours) + hill(1024, 614, 360, ['#a99ae0', '#9486d0'], { swing: 16 }) + paving(390) +
  wheel(512, 400, 1.3, isOn) +
  tent(170, 420, 1.05, '#ff6f7d') + roundabout(860, 424, 1.05) + lights(0, 400, 50, 50, isOn) + lights(624, 1024, 50, 50, isOn)
const underTheAwning = unlit(sky(1024, 614, skies.night) + paving(440) + tent(900, 450, 1.5, '#ff6f7d')) + burst(360, 290, '#ffe680', 0.16) +
  place(unlit(several(9, i => solid(slab(i * 120 - 20, -30, i * 120 + 100, 60, 0, 56), i % 2 ? cream : '#5fd0c0'))), 0, 0)
const stalls = unlit(sky(1024, 420, skies.night) + paving(390) + comingRound(tent(130, 410, 1.1, '#ff6f7d') + roundabout(470, 410, 0.9) +
  tent(800, 410, 0.85, '#55b4f2') + streetLamp(640, 416, 1.5) + streetLamp(980, 416, 1.5), 1024) + lights(0, 512, 40, 40) +
  lights(512, 1024, 40, 40)) +
  stroke('M0 486q128 -30 256 0t256 0t256 0t256 0', '#ff8a5c', 14)
const behindTheTent = unlit(several(8, i => box(i * 128, 0, 128, 420, 0, i % 2 ? cream : '#ff6f7d')) + paving(410) +
  lights(-40, 1064, 30, 50, false, 7, 20) +
  icon('popcorn', 90, 330, 230)) + rod('M-20 560Q100 500 260 540T560 500T760 440', '#ff8a5c', 16)
const booth = sky(1024, 614, skies.night) + stars(1024, 300, 20) + paving(450) + wheel(880, 470, 1.9, true) +
  lights(-30, 700, 20, 46, true, 7, 13) +
  solid(slab(40, 280, 230, 480, 24), '#5fd0c0', rows([[86, '#ff6f7d'], [136, gold], [186, '#8fe9ff']], (x, colour) => bead(x, 330, 16, colour))) +
  rod('M134 430L176 384', '#dde3f2', 12) + bead(180, 380, 17, '#ff6f7d')
const fromTheTop = sky(1024, 614, skies.night) + stars(1024, 380, 44) + hill(1024, 614, 470, ['#6a62b4', '#55529e'], { swing: 14 }) +
  tent(70, 560, 0.4, '#ff6f7d') + roundabout(950, 570, 0.4) + lights(0, 200, 470, 14, true, 6, 4) + lights(830, 1024, 476, 14, true, 6, 4) +
  place(around(16, stroke('M0 0V-800', '#b9b0e8', 9)) + disc(0, 0, 800, 'none', { line: '#e6e0ff', width: 20 }) +
    around(60, i => bulb(0, -800, i, true, 10)), 512, 880)

export default story({
  shelf: ['mirel', 7, 0],
  title: ['노랑 용사와\n깜깜 놀이공원', 'Captain Yellow\nLights the Fair'],
  colour: '#f4574f',
  cover: { page: 7, at: [460, 270], width: 620 },
  music: songs.town,
  cast: { me, sisel: friend('sisel'), nemt: friend('nemt'), thundercloud, lightMaker, redHeart, battery, badge: lightningBadge },
  roles: { me: ['나', 'Me'], sisel: ['시셀', 'Sisel'], nemt: ['넴트', 'Nemt'] },
  pages: [
    {
      text: ['반짝반짝 놀이공원에 왔어요.\n{name}는 관람차를 꼭 타고 싶어요.', 'The fair is full of twinkling lights.\n{name} wants to ride the big wheel.'],
      scene: fair(skies.evening, true), zoom: [1.08, 6],
      who: {
        nemt: { at: [700, 450], size: 0.55, does: 'wave', tap: 'dance', says: ['삐리삐리, 어서 와!', 'Beep, beep! Welcome!'] },
        sisel: { at: [310, 468], size: 0.62, tap: 'cheer', says: ['빨리 타러 가자!', 'Come on, let\'s ride!'] },
        me: { at: [430, 472], size: 0.62, does: 'hop', tap: 'cheer', says: ['우아, 크다!', 'It\'s so big!'] },
      },
    },
    {
      text: ['그때 천둥 구름이 에, 에, 에취!\n불이 몽땅 꺼져 버렸어요.', 'Then a thundercloud sneezes. Achoo!\nAnd all the lights go out.'],
      scene: unlit(fair(skies.night, false)), weather: ['rain', 930], sound: 'bang',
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
        me: { at: [360, 490], is: before, size: 1.55, says: ['찌릿찌릿, 노랑 용사!', 'Here comes Captain Yellow!'] },
        sparks: { at: [760, 290], is: glitter(120), flashes: 'slowly' },
        badge: { at: [760, 290], size: 1.2, sways: 'quivers',
          drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
    },
    {
      text: ['얼굴이 전구처럼 환한 노랑 용사예요!\n주황색 전깃줄을 따라 쌩쌩 달려요.', 'Captain Yellow shines like a lamp!\nQuick, follow the orange cable.'],
      scene: stalls, background: ['right', 3], tinted: true, sound: 'whoosh',
      who: {
        shine: { at: [400, 320], is: disc(0, 0, 250, glow('#fff0a8'), { see: 0.7 }) },
        streaks: { at: [610, 360], is: stroke('M-60 -60H70M-30 0H130M-60 60H50', '#ffe680', 10), flashes: 'quickly' },
        me: { at: [400, 480], is: captain, size: 1.1, does: together('walk', { all: { turn: [-10] } }), tap: 'hop',
          says: ['번개처럼 빠르게!', 'As fast as lightning!'] },
        sisel: { at: [860, 476], size: 0.8, does: 'walk', tap: 'cheer', says: ['이제 안 무서워!', 'I\'m not scared now!'] },
      },
    },
    {
      text: ['찾았다! 불빛 기계의 하트가 쏙 빠졌네요.\n하트를 제자리에 넣어 주세요!', 'There! The light machine has lost its heart.\nPut the heart back in!'],
      scene: behindTheTent, tinted: true,
      who: {
        me: { at: [290, 460], is: captain, size: 0.9, does: 'point', tap: 'cheer', says: ['내가 고쳐 줄게!', 'I\'ll fix you!'] },
        lightMaker: { at: [780, 484], voice: 'hippo', does: 'sleep', says: ['두근두근! 불빛 나갑니다!', 'Boom, boom! Here come the lights!'] },
        redHeart: { at: [490, 420], sways: 'quivers', drag: { to: 'lightMaker', then: { lightMaker: becomes(live('hop'), live('stand')) } } },
      },
    },
    {
      text: ['불이 켜졌어요! 그런데 넴트는 힘이 없대요.\n건전지를 주면 관람차를 돌려 줄 거예요.',
        'The lights are on! But Nemt is worn out.\nGive him a battery to start the wheel.'],
      scene: booth, tinted: true, sound: 'chime',
      who: {
        nemt: { at: [350, 520], size: 1.55, does: 'sleep', says: ['삐리삐리, 힘이 솟는다!', 'Beep, beep! Full of power!'] },
        me: { at: [830, 486], is: captain, tap: 'cheer', says: ['넴트야, 힘내!', 'Wake up, Nemt!'] },
        battery: { at: [620, 482], size: 1.15, sways: 'quivers', drag: { to: 'nemt', then: { nemt: becomes('cheer', 'dance') } } },
      },
    },
    {
      text: ['빙글빙글, 관람차가 돌아가요.\n{name}가 맨 꼭대기까지 올라왔어요!', 'Round and round goes the big wheel.\n{name} is right at the top!'],
      scene: fromTheTop, tinted: true, music: songs.friends,
      who: {
        sisel: { at: [800, 446], is: inCabin(friend('sisel'), '#5fd0c0'), flies: true, does: afloat('wave'), tap: afloat('talk'),
          says: ['별이 손에 닿겠어!', 'I can almost touch the stars!'] },
        me: { at: [420, 440], is: inCabin(captain, '#ff7d9c'), size: 1.15, flies: true, does: afloat('wave'), tap: afloat('dance'),
          says: ['야호!', 'Hooray!'] },
        thundercloud: { at: [120, 330], size: 0.7, flies: true, voice: 'hulm', does: afloat(), tap: 'dance',
          says: ['이제 입 가리고 할게!', 'Next time I\'ll cover my mouth!'] },
      },
    },
    {
      text: ['펑, 펑! 하늘에 불꽃이 활짝 피었어요.\n고마워요, 노랑 용사 {plain}!', 'Pop, pop! Fireworks fill the sky.\nThank you, Captain {plain}!'],
      scene: fair(skies.night, true), tinted: true, music: songs.friends, sound: ['fanfare', 'cheer'],
      who: {
        pink: bursting([180, 120], '#ff9fc4', 1), yellow: bursting([760, 110], '#ffe680', 0.95), blue: bursting([330, 210], '#8fe9ff', 0.6),
        sisel: { at: [320, 478], size: 0.7, does: 'dance', tap: 'cheer', says: ['노랑 용사 최고!', 'You\'re the best!'] },
        nemt: { at: [704, 478], size: 0.7, does: 'dance', tap: 'cheer', says: ['삐리삐리, 고마워!', 'Beep! Thank you!'] },
        me: { at: [512, 488], is: captain, size: 0.95, does: 'wave', tap: 'cheer', says: ['언제든 불러 줘!', 'Call me any time!'] },
      },
      order: ['pink', 'yellow', 'me'],
    },
  ],
})
