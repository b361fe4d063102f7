// Wemi comes by train, in the very last wagon. But the train doesn't end.
import {
  alive, both, box, cloud, disc, down, effect, egg, fence, fir, friend, hill, icon, lawn, lighter, mountain, oval, picture, place, plump, posed,
  puffs, rod, rows, scattered, several, shade, shadow, sky, slab, solid, songs, stroke, sun, sway, tree, tulip, vehicle, white, withPart,
} from '../../kit.mjs'
import { jiggle, popsUp, unseen } from '../manuscript.acting.mjs'
import { becomes, hero, keeps, story } from '../manuscript.mjs'
import { comingRound, dressed, showing } from '../manuscript.scenery.mjs'

// ---- the train ------------------------------------------------------------------------------------------------------------
const tiru = vehicle('tiru'), paints = ['#ff7d8e', '#ffb347', '#5fc4b0', '#8f8ff0', '#5cb8f0', '#d98fe0'], iron = '#69648a'
const under = stroke('M-122 -34H122', iron, 9) + box(-106, -42, 212, 14, 6, iron) +
  both(s => disc(s * 66, -20, 20, '#443c5e') + disc(s * 66, -20, 10, '#dde3f0'))
const side = colour => solid(slab(-108, -112, 108, -40, 14), colour, box(-120, -72, 240, 10, 0, lighter(colour, 0.45)))
const wagon = colour => under + side(colour)
const carriage = colour => under + solid(slab(-108, -156, 108, -40, 18), colour, box(-120, -70, 240, 10, 0, lighter(colour, 0.45))) +
  rows([-70, -2, 66], x => box(x - 26, -138, 52, 46, 10, down('#e6f7ff', '#9fd6f7'))) + solid(slab(-116, -168, 116, -150, 9), shade(colour, 0.35))
/** Four wagons to a screen; they come round without end. */
const wagons = y => comingRound(several(4, i => place((i % 2 ? wagon : carriage)(paints[i]), i * 256 + 128, y)), 1024)
const passing = (y, seconds = 4) => ({ at: [0, 0], is: wagons(y), scrolls: ['right', seconds] })
/** Tiru goes by, and then his wagons, at the same pace and without end. At rest, those beyond the picture lie behind others like them. */
const follow = Array.from({ length: 9 }, (_, i) => [place((i % 2 ? carriage : wagon)(paints[3 - i % 4]), -256 * i - 240, 0), -256 * i - 240, 0])
const spaced = shift => Object.fromEntries([5, 6, 7, 8].map(i => [`wagon${i}`, { shift: [shift] }]))
const departing = { at: [1180, 352], is: alive({ ...Object.fromEntries(follow.map((one, i) => [`wagon${i}`, one])), tiru: posed(tiru, 'cheer') },
  { foot: [0, 0] }), flies: true, does: { length: 1, ...spaced(1024) },
  comes: { from: [156, 352], seconds: 5, delay: 0, moving: { length: 1, ...spaced(0) },
    then: keeps({ length: 5, ...spaced(0), all: { shift: [0, 1024], even: true } }) } }

const freight = (colour, load, how) => ({ is: alive({ load: [load, 0, -100], body: wagon(colour) }, { foot: [0, 0] }), size: 0.88, flies: true,
  does: { length: 0.5, load: { lift: [0, 5, 0] } }, tap: how })
const hats = rows([[-66, -124, 'top-hat', -12], [0, -132, 'womans-hat', 4], [66, -124, 'billed-cap', 10],
  [-34, -166, 'crown', -8], [36, -170, 'graduation-cap', 12]], (x, y, name, turn) => icon(name, x, y, 84, { turn }))
const soup = oval(0, -110, 100, 20, '#ff9a4a') + rows([[-52, 'carrot'], [10, 'leafy-green'], [58, 'potato']], (x, name) =>
  icon(name, x, -124, 50)) + rod('M30 -120L76 -214', '#dde3f0', 13)
const elephant = posed(friend('elephant'), 'wave'), grey = '#b4bbd0'
const long = alive({
  tail: [rod('M236 -170Q280 -160 272 -108', grey, 13) + disc(272, -104, 11, shade(grey, 0.5)), 236, -170],
  body: solid(slab(-150, -208, 244, -60, 74), grey, oval(40, -60, 190, 30, lighter(grey, 0.4))),
  head: [place(elephant, -118, -48, { size: 0.98 }), -118, -100],
  wagons: place(wagon(paints[3]), -128, 0) + place(wagon(paints[5]), 128, 0),
}, { foot: [0, 0] })

/** Lirra honks, and the train answers. */
const honkAndToot = effect(({ scene, known }) => scene([0, known('horn')], [0.8, known('steamWhistle')]))

// ---- things ---------------------------------------------------------------------------------------------------------------
const bunch = rod('M-14 0L-4 -60M14 0L4 -60M0 0V-60', '#4fa851', 7) +
  rows([[-30, -92, '#ffc01f'], [30, -92, '#ff8fb5'], [0, -116, '#ffffff'], [0, -74, '#c98ff0']], (x, y, colour) =>
    place(several(7, i => place(plump(egg(0, -17, 8, 12), colour, 1), 0, 0, { turn: i * 51 })) + disc(0, 0, 9, '#e8903a'), x, y)) +
  solid('M-26 -34H26L12 8H-12Z', '#fff3dc')
const vase = solid('M-46 -80Q-60 0 -30 0H30Q60 0 46 -80Z', '#5cb8f0', box(-70, -56, 140, 12, 0, white))
const flowers = alive({ bunch: [place(bunch, 0, -66, { size: 1.25 }), 0, -80], vase }, { foot: [0, 0] })
const droop = { length: 2, bunch: { turn: sway(104, 108), size: [0.9] } },
  upright = { length: 1.2, bunch: { turn: [[0, 104], [0.7, -8], [1.2, 0]], size: [1.05] } }
const fresh = { length: 2, bunch: { turn: sway(-3), size: [1.05] } }
const can = place(solid('M-50 -80H50L40 0H-40Z', '#5fc4b0') + rod('M-44 -30L-104 -92', '#5fc4b0', 13) + solid(egg(-110, -98, 20, 13), '#ffc94a') +
  rod('M46 -66Q92 -60 42 -18', '#5fc4b0', 10), 0, 0)
const pot = rod('M-62 -34H-40M40 -34H62', '#7d769c', 9) + solid(slab(-42, -58, 42, 0, 8, 18), '#f2705e')
const chair = (x, colour) => place(shadow(0, 0, 54) + rod('M-40 0V-60M40 0V-60', '#b9835a', 11) + solid(slab(-48, -74, 48, -54, 9), colour) +
  solid(slab(-52, -168, -34, -56, 9), colour), x, 0)
const smoke = alive(solid(puffs([[-50, 0, 34], [-16, -30, 44], [30, -50, 52], [80, -84, 60], [34, -4, 34]]), white), { foot: [-60, 30] })

// ---- places ---------------------------------------------------------------------------------------------------------------
const june = ['#59c0f2', '#bfeafa', '#fff6cf'], green = ['#c8ec7c', '#86cc5a']
const rails = (w, y) => several(w / 42, i => box(i * 42 + 4, y - 3, 24, 13, 4, '#b98a6a')) + box(0, y - 4, w, 6, 3, '#dde3f0')
const mound = (x, y, size) => place(solid('M-330 0Q-300 -250 -60 -290Q60 -310 150 -260Q320 -190 330 0Q0 70 -330 0Z', '#7fc862',
  scattered(20, { x: -290, y: -260, w: 580, h: 240 }, (px, py) => oval(px, py, 24, 8, '#9ad97a'))) + fir(-120, -220, 0.9) + fir(-40, -270, 1.1) +
  fir(90, -262, 0.8) + tree(190, -180, 0.9), x, y, { size })
const theHill = mound(600, 330, 0.75)
const track = box(0, 318, 1024, 60, 0, down('#b5df7c', '#9acb6a')) + rails(1024, 352)
const station = (behind = '') => sky(1024, 360, june) + sun(110, 90, 44) + cloud(330, 80, 0.8) + mountain(900, 320, 1.2, '#b6dff2') +
  hill(1024, 614, 300, ['#dff2a8', '#b5df7c'], { swing: 10 }) + behind + track
const terrace = fence(-10, 424, 48, 1, white) + box(0, 420, 1024, 200, 0, down('#ffe9c9', '#f2cfa4')) +
  several(9, i => stroke(`M${i * 150 - 90} 424L${i * 200 - 290} 620`, '#e6bd92', 4)) + stroke('M0 500H1024', '#e6bd92', 4) +
  rows([[40, '#ff7d9c'], [984, '#ffc01f']], (x, colour) =>
    place(solid('M-36 -50H36L26 0H-26Z', '#e8825a') + rows([-18, 0, 18], (dx, i) => tulip(dx, -46 + i % 2 * 4, 1.1, colour)), x, 482))
const front = { at: [0, 0], is: terrace }
const alongside = sky(1024, 420, june) + comingRound(cloud(160, 90) + cloud(700, 60, 0.7) + mountain(420, 350, 1.2, '#b6dff2') +
  mountain(930, 350, 0.9, '#b6dff2'), 1024) + hill(1024, 614, 340, ['#dff2a8', '#b5df7c'], { swing: 18, waves: 2 }) +
  comingRound(tree(90, 410, 1.5) + fir(330, 404, 1.2) + tree(600, 410, 1.2) + fir(880, 406, 1.4), 1024) +
  hill(1024, 614, 400, green, { swing: 5, waves: 1 }) + rails(1008, 470) + box(1000, 466, 24, 6, 0, '#dde3f0')

// The whole ring, twice as large as the screen, whose middle is the part where Tiru meets his own tail.
const [cx, cy, rx, ry] = [1024, 560, 850, 225]
const onRing = (angle, draw) => { const a = angle * Math.PI / 180,
  depth = (Math.sin(a) + 1) / 2; return place(draw, cx + rx * Math.cos(a), cy + ry * Math.sin(a), { size: 0.42 + 0.5 * depth }) }
const ring = picture(2048, 1228, sky(2048, 420, june), sun(300, 120, 70), cloud(700, 90, 1.6), cloud(1640, 130, 1.8),
  mountain(240, 300, 2, '#b6dff2'), mountain(1800, 300, 2.2, '#b6dff2'), box(0, 250, 2048, 980, 0, down('#dff2a8', '#a9dc74')),
  oval(cx, cy, rx, ry, 'none', { line: '#c9a27f', width: 40 }), oval(cx, cy, rx, ry, 'none', { line: '#dde3f0', width: 9 }),
  several(9, i => onRing(188 + i * 21, (i % 2 ? wagon : carriage)(paints[i % 6]))), mound(cx, 640, 1.5),
  several(4, i => onRing(168 - i * 17, (i % 2 ? carriage : wagon)(paints[i % 6]))),
  several(4, i => onRing(12 + i * 17, (i % 2 ? wagon : carriage)(paints[(i + 2) % 6]))), lawn(60, { y: 900, w: 2048, h: 300 }),
  rows([[120, 1000, 3], [1900, 980, 3.4], [560, 1160, 2.4], [1500, 1150, 2.6]], (x, y, size) => tree(x, y, size)))

const withAWagon = { ...withPart(tiru, 'tender', { on: 'root', under: tiru.slots[0].name, shows: place(wagon(paints[3]), -240, 0) }), reach: 400 }
const me = hero('fox'), lirra = vehicle('lirra'), wemi = vehicle('wemi')
const chimney = dressed(lirra, 'pot', { none: '', worn: place(pot, 62, -150) }, { on: 'body' })
const lastWagon = withPart(alive({ wemi: [place(posed(wemi, 'wave'), -24, -52, { size: 0.8 }), 0, -60], body: wagon('#ffc01f') },
  { foot: [0, 0] }), 'gift', { at: [90, -150], on: 'wemi', shows: { none: '', given: place(bunch, 92, -96, { size: 0.8 }) } })
const riding = { length: 1, wemi: { lift: [0, 8, 0] } }, delighted = { length: 1.2, wemi: { lift: [0, 40, 0, 30, 0] } }

export default story({
  shelf: ['bexa', 1, 2],
  title: ['기차가\n안 끝나요', 'The Longest\nTrain'],
  version: 3,
  colour: '#ffb81f',
  cover: { page: 4, at: [640, 330], width: 640 },
  music: songs.town,
  cast: { me, lirra, tiru, wemi, flowers },
  roles: { me: ['나', 'Me'], lirra: ['리라', 'Lirra'], tiru: ['티루', 'Tiru'], wemi: ['웨미', 'Wemi'] },
  pages: [
    {
      text: ['{name}와 리라가 역에서 웨미를 기다려요.\n산을 톡톡 눌러 보세요. 칙칙폭폭!',
        '{name} and Lirra are waiting for Wemi\'s train.\nTap the hill. Puff, puff, puff! Is that it?'],
      scene: station(),
      who: {
        smoke: { at: [752, 150], is: smoke, size: 0.85, flies: true, does: unseen, sound: 'steps' },
        hill: { at: [600, 330], is: mound(0, 0, 0.75), tap: jiggle, sound: 'steps', drag: { sound: 'whoosh',
          then: { smoke: becomes(popsUp('still'), { length: 3, body: { size: [1, 1.1, 1], lift: [0, 10, 0] } }) } } },
        track: { at: [0, 0], is: track },
        front,
        lirra: { at: [790, 486], tap: 'hop', says: ['빨리 와라, 빨리!', 'Come on, come on!'] },
        me: { at: [250, 490], is: dressed(me, 'gift', place(bunch, 60, -50, { size: 0.8 }), { on: 'body' }), tap: 'hop',
          says: ['꽃을 줄 거야!', 'I\'ve picked flowers for her!'] },
      },
      order: ['hill', 'lirra', 'me'],
    },
    {
      text: ['기관차 티루다! 웨미는 맨 끝 칸에 있대요.\n한 칸, 두 칸, 세 칸… {name}를 눌러 손을 흔들어요.',
        'Here comes Tiru! Wemi is in the very last wagon.\nOne, two, three... Tap {name} to wave.'],
      scene: station(theHill), sound: 'whee',
      who: {
        train: departing,
        front,
        lirra: { at: [790, 486], does: 'wave', tap: 'hop', says: ['웨미는 아직 안 보여!', 'I can\'t see Wemi yet!'] },
        me: { at: [250, 490], does: 'stand', tap: 'wave', says: ['안녕, 안녕, 안녕!', 'Hello! Hello! Hello!'] },
      },
      order: ['me', 'lirra'],
    },
    {
      text: ['기다리기는 참 힘들어요. 들썩들썩!\n리라를 누르면 빵! 기차도 뿌우!', 'Waiting is hard. Lirra can\'t keep still!\nTap her. Honk! And the train goes toot!'],
      scene: station(theHill),
      who: {
        train: passing(350, 5),
        front,
        lirra: { at: [620, 486], size: 1.2, does: 'dance', tap: 'hop', sound: honkAndToot },
        me: { at: [250, 490], does: 'sad', tap: 'shake', says: ['아직 끝이 아니야.', 'It\'s not the end yet.'] },
      },
      order: ['lirra', 'me'],
    },
    {
      text: ['기차에는 무엇이 탔을까요?\n모자, 수프, 그리고… 우아! 톡톡 눌러 봐요.', 'What is in all these wagons? Tap and see!\nHats, and soup, and... goodness me!'],
      scene: alongside, background: ['left', 6],
      who: {
        hats: { at: [126, 470], ...freight(paints[0], hats, { length: 1, load: { lift: [0, 70, 0], turn: [0, 10, 0] } }), sound: 'boing' },
        soup: { at: [351, 470], ...freight(paints[2], soup, { length: 1.2, load: { turn: [0, 7, -7, 5, -3, 0], lift: [0, 12, 0] } }),
          sound: 'splash' },
        elephant: { at: [689, 470], is: long, size: 0.88, flies: true, voice: 'elephant',
          does: { length: 1, head: { turn: sway(-2) }, tail: { turn: sway(14) } },
          tap: { length: 1.2, head: { lift: [0, 22, 0, 16, 0], turn: [0, -5, 5, 0] }, tail: { turn: [0, 50, -40, 50, 0] } },
          says: ['나는 두 칸이 필요해!', 'I need two wagons!'] },
      },
      order: ['hats', 'soup', 'elephant'],
    },
    {
      text: ['기다리다가 꽃이 축 처졌어요.\n물뿌리개로 물을 주세요. 쪼르르!', 'It takes so long that the flowers hang their heads.\nGive them some water!'],
      scene: station(theHill), music: songs.letters,
      who: {
        train: passing(350, 5),
        front,
        flowers: { at: [610, 484], is: flowers, does: droop, sound: 'sparkle' },
        lirra: { at: [200, 486], does: 'sad', tap: 'sleep', says: ['아직도 와?', 'Is it still coming?'] },
        me: { at: [430, 490], does: 'surprise', tap: 'hop', says: ['꽃아, 힘내!', 'Cheer up, flowers!'] },
        can: { at: [910, 470], is: can, sways: 'quivers', drag: { to: 'flowers', sound: 'splash', then: { flowers: becomes(upright, fresh) } } },
      },
      order: ['can', 'lirra'],
    },
    {
      text: ['우리도 기차놀이할까? 의자는 기차 칸!\n리라에게 냄비 굴뚝을 씌워 주세요. 칙칙!',
        'Shall we play trains? The chairs are wagons.\nGive Lirra the saucepan for a chimney!'],
      scene: station(theHill),
      who: {
        train: passing(350, 5),
        front,
        chairs: { at: [0, 486], is: chair(130, '#ff7d8e') + chair(330, '#5cb8f0') },
        dog: { at: [130, 424], is: friend('dog', { sits: true }), size: 0.85, flies: true, does: 'stand', tap: 'cheer',
          says: ['칙칙폭폭!', 'Choo, choo!'] },
        me: { at: [330, 424], is: hero('fox', { sits: true }), size: 0.85, flies: true, does: 'wave', tap: 'cheer', says: ['출발!', 'Off we go!'] },
        lirra: { at: [570, 486], is: chimney, size: 1.1, says: ['칙칙! 나는 기차다!', 'Puff, puff! I\'m a train!'] },
        pot: { at: [870, 484], is: pot, sways: 'quivers', drag: { to: 'lirra', sound: 'click',
          then: { lirra: becomes(showing('pot', 'worn', 'cheer'), showing('pot', 'worn', 'dance')) } } },
      },
      order: ['pot', 'dog', 'me'],
    },
    {
      text: ['드디어 끝인가? 아니, 기관차가 또 와요!\n누구일까요? 톡 눌러 물어보세요.', 'Is that the end at last? No, another engine!\nWho can it be? Tap and ask.'],
      scene: station(theHill), sound: 'whee',
      who: {
        tiru: { at: [480, 352], is: withAWagon, size: 1.05, flies: true, comes: { from: [-200, 352], seconds: 3, moving: 'drive' }, tap: 'wave',
          says: ['뿌우! 나는 티루야!', 'Toot! I\'m Tiru!'] },
        front,
        lirra: { at: [800, 486], does: 'surprise', tap: 'surprise', says: ['티루는 아까 지나갔는데?', 'But Tiru has gone by already!'] },
        me: { at: [200, 490], does: 'surprise', tap: 'shake', says: ['이상하다!', 'How strange!'] },
      },
      order: ['tiru', 'lirra'],
    },
    {
      text: ['기차가 너무너무 길어서 산을 한 바퀴 돌았어요!\n티루를 누르면 다 보여요.', 'The train is so long that it goes all round the hill!\nTap Tiru, and see it all.'],
      scene: ring,
      who: {
        tiru: { at: [400, 478], is: tiru, size: 1.05, flies: true, does: 'surprise', tap: 'surprise',
          says: ['어? 저건 내 꼬리네!', 'Oh! That\'s my own tail!'], showsAll: { seconds: 1.6 } },
        last: { at: [680, 474], is: lastWagon, size: 0.95, flies: true, does: riding, tap: delighted, voice: 'wemi',
          says: ['안녕! 나 방금 지나갔는데!', 'Hello! I went past you just now!'] },
      },
      order: ['tiru'],
    },
    {
      text: ['맨 끝 칸에 웨미가 있었어요! 꽃을 주세요.\n끝이 없는 기차니까, 한 바퀴 더!',
        'And here is Wemi! Give her the flowers.\nThis train has no end, so round we go again!'],
      scene: alongside, background: ['left', 4], sound: 'cheer',
      who: {
        last: { at: [780, 470], is: lastWagon, size: 1.15, flies: true, does: riding, voice: 'wemi',
          says: ['우아, 꽃이다! 고마워!', 'Flowers! Oh, thank you!'] },
        ahead: { at: [1060, 470], is: wagon(paints[5]), size: 1.15 },
        party: { at: [500, 470], is: wagon('#5fc4b0'), size: 1.15 },
        lirra: { at: [480, 400], size: 0.85, flies: true, does: 'dance', tap: 'cheer', says: ['한 바퀴 더!', 'Once more round!'] },
        rim: { at: [500, 470], is: side('#5fc4b0'), size: 1.15 },
        mine: { at: [210, 470], is: under, size: 1.15 },
        me: { at: [210, 420], size: 0.95, flies: true, does: 'wave', tap: 'cheer', says: ['벌써 한 바퀴야?', 'Round already?'] },
        edge: { at: [210, 470], is: side('#5cb8f0'), size: 1.15 },
        bunch: { at: [318, 300], is: place(bunch, 0, 50), sways: 'floats',
          drag: { to: 'last', sound: 'sparkle', then: { last: becomes(showing('gift', 'given', delighted),
            showing('gift', 'given', riding)) } } },
      },
      order: ['bunch', 'lirra', 'me'],
    },
  ],
})
