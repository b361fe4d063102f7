// Fennic's tower falls, and his anger grows into a cloud. The child shows him how to blow it small again.
import {
  alive, both, books, box, bunting, cloud, disc, down, egg, flag, friend, glow, icon, lighter, moon, oval, place, posed, puffs, rod, rounded,
  rows, rug, several, shape, skies, slab, sofa, solid, songs, star, stroke, together, twinkle, withPart,
} from '../../kit.mjs'
import { changing, jiggle, sized, softly, speck, swinging, trembling, turnsInto, unseen } from '../manuscript.acting.mjs'
import { andThen, answer, becomes, ends, hero, holds, justOnce, keeps, story, toggles } from '../manuscript.mjs'
import { afloat, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const paints = ['#ff7d8e', '#ffd23e', '#5fd9ac', '#7fb8f5', '#b99cf0'], beam = '#d9a56b'
const brick = (x, y, i, turn = 0) => place(solid(slab(-38, -36, 38, 36, 12), paints[i % 5]) +
  (i % 2 ? star(0, 0, 19, '#fff6ea') : disc(0, 0, 15, '#fff6ea')), x, y - 36, { turn })
const peak = (x, y, colour = '#ff7b6b') => place(place(flag('#ffd23e', 34), 0, -62) + solid(rounded(10, [-56, 0], [0, -78], [56, 0]), colour), x, y)
const stack = (count, x = 0) => several(count, i => brick(x + i % 2 * 6, -i * 72, i + Math.abs(x)))
const tower = both(s => brick(s * 78, 0, s + 3)) + stack(4), crowned = tower + peak(4, -288)
/** The tower's own bricks, of which two are green. */
const rubble = rows([[-150, 0, 0], [-60, 0, 0], [40, -4, 14], [150, 0, 0], [-100, -72, -10], [250, -8, 30]], (x, y, turn, i) =>
  brick(x, y, i < 5 ? i : 2, turn)) +
  place(peak(0, 0), 70, -80, { turn: 64 })
const gateway = solid('M-92 0V-190H92V0H62V-80a62 62 0 0 0 -124 0V0Z', '#ffb86b')
const castle = gateway + both(s => stack(3, s * 132) + peak(s * 132, -216, s < 0 ? '#7fb8f5' : '#5fd9ac')), keep = brick(0, -190, 4) + peak(0, -262)
const inTheArms = brick(0, -34, 2) + speck(0, 100)   // a load's middle is at the feet: this lifts it
const beachBall = solid(egg(0, -46, 46), '#fff6ea', shape('M0 -96Q-56 -46 0 4H-50V-96Z', '#ff7d8e') + shape('M0 -96Q56 -46 0 4H50V-96Z', '#7fb8f5') +
  oval(0, -46, 9, 48, '#ffd23e'))
const ball = alive(beachBall, { foot: [0, -46] }), rolls = turns => ({ length: 1, body: { turn: [0, 360 * turns], even: true } })

const billows = puffs([[-84, -4, 46], [-44, -42, 52], [26, -48, 56], [84, -6, 48], [44, 26, 44], [-30, 26, 46], [0, 0, 50]])
const bolt = solid(rounded(3, [0, 0], [30, 0], [16, 26], [32, 26], [-4, 72], [4, 38], [-12, 38]), '#ffd23e')
const puff = body => alive({ body }, { face: { at: [0, -14], size: 1.3, style: 'brows' }, foot: [0, 0] }), soft = solid(billows, '#ffc4dc')
const grumble = puff({ cross: both(s => place(bolt, s * 70 - 10, 46)) + solid(billows, '#f2605a'), soft }), softie = puff(soft)
const breeze = rows([0, 34, 68], (y, i) => stroke(`M${i % 2 * 20} ${y}h90q26 0 26 -16t-20 -12`, '#ffffff', 7, 0.9))
/** Fennic with his anger over him, which swells as he shouts. */
const stormy = { ...withPart(friend('fennic'), 'storm', { at: [0, -280], on: 'all',
  shows: place(posed(grumble, 'angry'), 20, -420, { size: 2.3 }) }), reach: 1100 }
const storms = (does, ...size) => together(does, { storm: { size } })
/** A side of the cloud, for each who blows. */
const billow = side => solid(puffs([[-34, 4, 46], [0, -34, 50], [36, 6, 44], [0, 28, 40]]), '#f2605a') + place(bolt, -side * 26 - 10, 54)
/** For each who blows, a touch on its half of the cloud is its own. */
const upTo = (x, figure) => ({ ...withPart(figure, 'half', { on: 'all', shows: speck(x, -360) }), reach: 500 })
const blownAway = side => ({ length: 1.3, body: { shift: [[0, 0], [0.4, 0], [1.3, side * 340]], lift: [[0, 0], [0.4, 0], [1.3, 360]],
  see: [[0, 1], [0.8, 1], [1.3, 0]] } })
// Its rest, to which it goes back once it is blown away; before, it is seen.
const isGone = { length: 0.05, body: { see: [0] } }
const steam = both(s => disc(s * 150, 0, 17, '#ffffff', { see: 0.8 }) + disc(s * 168, 26, 11, '#ffffff', { see: 0.7 }))

// ---- places -------------------------------------------------------------------------------------------------------------
const paper = (wall, floor) => box(0, 0, 1024, 614, 0, down(lighter(wall, 0.3), wall)) +
  several(40, i => twinkle(i % 8 * 136 + Math.floor(i / 8) % 2 * 68, 40 + Math.floor(i / 8) * 100, 10, lighter(wall, 0.6))) +
  box(0, floor, 1024, 614, 0, down('#f0cd9c', '#e0b07c')) + box(0, floor - 16, 1024, 20, 0, '#fff6ea') +
  stroke(several(9, i => `M${i * 128} ${floor + 4}L${i * 180 - 208} 700`), '#d09c68', 3, 0.6)
const porthole = (x, y, r, view = skies.day) => disc(x, y, r, down(...view), { line: '#fff6ea', width: r / 6 })
const panes = (x, y, r) => porthole(x, y, r) + cloud(x - r * 0.2, y + r * 0.4, r / 170) +
  stroke(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, '#fff6ea', 7)
const eaves = both(s => shape(`M${512 + s * 200} -10H${512 + s * 530}V300Z`, '#f0c48e') +
  rod(`M${512 + s * 190} -20L${512 + s * 530} 300`, beam, 30))
const chest = (x, y) => icon('teddy-bear', x - 20, y - 120, 96) + icon('drum', x + 46, y - 108, 70) +
  solid(slab(x - 90, y - 96, x + 90, y, 16), '#7fb8f5',
    star(x, y - 48, 26, '#ffe680'))
const attic = (wall = '#cfe8dc', outside = panes(300, 170, 62)) => paper(wall, 400) + outside + eaves + bunting([290, 50], [740, 50], 36, 1.1) +
  chest(930, 420) + books(60, 410) + rug(512, 476, { w: 760, colour: '#ffe3b0' })
const rafters = box(0, 0, 1024, 614, 0, down('#f7d9ae', '#cfe8dc')) +
  several(7, i => rod(`M512 -160L${i * 300 - 388} 640`, lighter(beam, 0.35), 26)) +
  rod('M60 200Q512 90 964 200', lighter(beam, 0.2), 26) + panes(694, 250, 56)
/** The same tower, from its foot. */
const soaring = place(both(s => brick(s * 78, 0, s + 3)), 0, 0, { size: 2.5 }) +
  several(4, i => place(brick(0, 0, i), i % 2 * 8, -900 * (1 - 0.8 ** i), { size: 2.5 * 0.8 ** i })) + place(peak(0, 0), 4, -531, { size: 1.1 })
const corner = wall => paper(wall, 470) + disc(512, 280, 420, glow(lighter(wall, 0.6)), { see: 0.7 })

const me = hero('cat'), fuming = trembling('angry')
const softened = (does, ...size) => showing('body', 'soft', sized(does, ...size))
/** Far behind all others, two ears over the sofa. */
const forgotten = (x, y, size) => ({ sisel: { at: [x, y - 14 * size], size: size * 0.74, flies: true, does: 'sad', tap: 'shake', sound: softly('meow') },
  sofa: { at: [x, y], is: sofa(0, 0), size } })
const blows = { length: 1.6, body: { look: [[0, 'blown'], [1.5, 'held']], see: [[0, 0], [0.2, 1], [1.1, 1], [1.5, 0]], shift: [0, 60] } }
/** Over the sofa: one goes up behind it, the other comes down in front. */
const leaps = together(sized('cheer', [0, 1], [0.45, 1], [0.46, 0.01]), { length: 1.2, all: { lift: [[0, 0], [0.45, 150]] } })
const lands = together(sized('cheer', [0, 0.01], [0.45, 0.01], [0.46, 1]), { length: 1.2,
  all: { lift: [[0, 170], [0.45, 170], [0.75, 0], [0.87, 16], [1, 0]] } })
const rollsOn = { length: 1.2, all: { size: [1, 0.62], lift: [0, 22] }, body: { turn: [0, -360] } }
const farOff = { length: 1, all: { size: [0.62], lift: [22] } }

export default story({
  shelf: ['mirel', 1, 0],
  title: ['부글부글\n화 구름', 'The Grumble\nCloud'],
  child: 5,
  colour: '#f2605a',
  version: 6,
  cover: { page: 6, at: [512, 292], width: 740 },
  music: songs.everyday,
  cast: { me, grumble, softie, ball, fennic: friend('fennic'), hulm: friend('hulm'), sisel: friend('sisel') },
  roles: { me: ['나', 'Me'], fennic: ['페닉', 'Fennic'], hulm: ['훌름', 'Hulm'] },
  pages: [
    {
      text: ['{name}와 페닉이 다락방에서 탑을 쌓아요.\n맨 위에 지붕을 올려 주세요!', '{name} and Fennic build a tower in the attic.\nPut the roof on top!'],
      scene: attic(),
      who: {
        tower: { at: [520, 476], flies: true, is: changing({ tower, crowned }), does: 'still', sound: softly('chime') },
        fennic: { at: [300, 484], does: 'point', tap: 'hop', says: ['우리 탑 좀 봐!', 'Look at our tower!'] },
        me: { at: [740, 484], tap: 'cheer', says: ['조심조심!', 'Careful, careful!'] },
        roof: { at: [890, 492], is: peak(0, 0), sways: 'quivers', drag: { to: [400, 50, 240, 340],
          then: { tower: ends(turnsInto('crowned')), fennic: ends('cheer') } } },
      },
      order: ['roof', 'me'],
    },
    {
      text: ['우아, 천장에 닿을 것 같아요!\n페닉은 탑이 정말 자랑스러워요.', 'Wow, it nearly touches the ceiling!\nFennic is so proud of his tower.'],
      scene: rafters,
      who: {
        tower: { at: [560, 680], flies: true, is: soaring, does: swinging(0.6, 4), tap: swinging(3), sound: 'boing' },
        fennic: { at: [220, 630], size: 1.7, flies: true, does: answer(2, 'cheer'), tap: holds('dance'),
          says: ['내 탑이 최고야!', 'The best tower ever!'] },
        me: { at: [860, 630], size: 1.4, flies: true, tap: 'cheer', says: ['진짜 높다!', 'It\'s so tall!'] },
        glints: { at: [564, 90], is: both(s => twinkle(s * 80, s * 14, 18, '#ffd23e')), flashes: 'slowly' },
      },
    },
    {
      text: ['그때 훌름의 공이 데굴데굴 굴러와요.\n공을 톡 눌러 보세요. 어어, 탑 쪽으로 가요!', 'Just then, Hulm\'s ball comes rolling in.\nTap it. Oh no! It\'s heading for the tower!'],
      scene: attic(), zoom: [1.05, 0.1],
      who: {
        tower: { at: [600, 470], flies: true, is: changing({ crowned, rubble }), does: 'still', sound: 'tumble' },
        hulm: { at: [130, 476], does: 'sad', tap: 'shake', says: ['앗, 안 돼!', 'Oops! Oh no!'] },
        fennic: { at: [850, 476], sound: 'bump' },
        me: { at: [408, 432], size: 0.72, does: 'hungry', tap: 'call', says: ['조심해!', 'Look out!'] },
        ball: { at: [310, 486], flies: true, does: jiggle, sound: 'whoosh', shifts: { by: [0, 12], seconds: 0.1, delay: 1, back: 0.05 },
          runs: { to: [470, 486], seconds: 1, moving: rolls(1), then: ends(jiggle),
            meets: { tower: ends(turnsInto('rubble')), fennic: ends('surprise'), hulm: justOnce('surprise') } } },
      },
    },
    {
      text: ['와르르! 페닉은 몹시 화가 났어요.\n머리 위에 빨간 구름이 부글부글 생겨요.', 'Crash! Fennic is very, very angry.\nA red cloud grumbles over his head.'],
      scene: corner('#ffc4b0') + brick(150, 500, 3, -12) + brick(860, 490, 1) + brick(950, 520, 2, 20), sound: 'tumble',
      who: {
        steam: { at: [512, 330], is: steam, rises: [70, 1] },
        fennic: { at: [512, 560], size: 1.3, does: fuming, tap: 'angry', says: ['내 탑! 너무해!', 'My tower! Not fair!'] },
        grumble: { at: [512, 134], flies: true, after: 1.5, does: fuming, sound: 'thunder',
          tap: toggles(sized('angry', 1, 1.2), sized(fuming, 1.2), sized('angry', 1.2, 1.3, 1.2)) },
      },
    },
    {
      text: ['소리를 지를수록 구름이 점점 커져요.\n친구들은 깜짝 놀라 소파 뒤에 숨어요.', 'The more he shouts, the bigger it grows.\nHis friends hide behind the sofa.'],
      scene: attic('#d6b8c8', ''),
      who: {
        fennic: { at: [400, 488], is: stormy, size: 0.6, does: fuming, says: ['으아앙!', 'Waah!'],
          tap: toggles(storms('cry', 1, 1.4), storms(fuming, 1.4), storms('cry', 1.4, 1.65, 1.4)) },
        hulm: { at: [730, 420], size: 0.7, flies: true, does: trembling('sad'), tap: 'shake', says: ['일부러 그런 게 아닌데.', 'I didn\'t mean to.'] },
        sisel: { at: [860, 410], size: 0.7, flies: true, does: trembling('sad'), tap: 'shake', sound: 'meow' },
        sofa: { at: [790, 490], is: sofa(0, 0) },
        me: { at: [150, 488], size: 0.6, does: 'hungry', comes: { from: [-80, 488] } },
      },
    },
    {
      text: ['{name}가 말해요. "많이 속상했지?\n우리 같이 후, 후, 불어 보자."', '{name} says, "You worked so hard on it.\nLet\'s blow that cloud away. Whoo!"'],
      scene: corner('#f7dcc0'), music: songs.letters,
      who: {
        left: { at: [310, 250], is: place(breeze, 0, 0, { turn: -30 }), flashes: 'first' },
        right: { at: [714, 250], is: place(breeze, 0, 0, { turn: 30, flip: true }), flashes: 'second' },
        mySide: { at: [414, 176], is: billow(1), size: 1.3, flies: true, does: answer(-10, isGone, { 2: 'still' }), sound: softly('whoosh') },
        me: { at: [230, 540], is: upTo(208, me), size: 1.3, does: 'talk', tap: 'call', says: ['후우!', 'Whoo!'],
          drag: { then: { me: 'call', mySide: blownAway(1) } } },
        hisSide: { at: [606, 176], is: billow(-1), size: 1.3, flies: true, does: 'still', sound: softly('whoosh') },
        fennic: { at: [790, 540], is: upTo(-314, friend('fennic')), size: 1.3, does: 'sad', says: ['후우, 좀 나아졌어.', 'Whoo! That feels better.'],
          drag: { then: { fennic: becomes('call', 'stand'), hisSide: becomes(blownAway(-1), unseen),
            grumble: becomes(softened('surprise', 1, 0.6), softened(afloat('stand'), 0.6)) } } },
        grumble: { at: [512, 170], flies: true, does: afloat('angry'), sound: softly('whoosh') },
      },
      order: ['me', 'fennic'],
    },
    {
      text: ['"미안해, 페닉아." 훌름이 블록을 주워 와요.\n"나도 소리 질러서 미안해."',
        '"Sorry, Fennic." Hulm picks up a block.\n"And I\'m sorry I shouted," says Fennic.'],
      scene: attic() + brick(70, 560, 1, 12), music: songs.letters,
      who: {
        ...forgotten(620, 440, 0.9),
        softie: { at: [760, 150], size: 0.6, flies: true, does: afloat(), tap: afloat('dance'), sound: 'twinkle' },
        me: { at: [945, 492], size: 0.8, tap: 'cheer', sound: 'cheer' },
        block: { at: [440, 486], is: brick(0, 0, 2), flies: true, does: answer(-5, 'still'), tap: jiggle, sound: 'pop' },
        fennic: { at: [800, 486], does: 'sad', tap: becomes('hop', 'wave'), says: ['괜찮아, 같이 만들자!', 'Let\'s build it together!'] },
        hulm: { at: [170, 486], does: 'sad', says: ['미안해.', 'I\'m sorry.'],
          runs: { to: [330, 486], seconds: 1.2, then: becomes('hop', 'stand'),
            meets: { block: ends(unseen) }, takes: { it: inTheArms, from: [440, 520], to: [560, 486], jump: 60 } } },
      },
      order: ['hulm', 'fennic', 'softie'],
    },
    {
      text: ['셋이 함께 더 멋진 성을 지어요.\n이번엔 문도 있어요. 공을 데굴데굴 굴려요!',
        'Together they build an even better castle.\nThis one has a gate. Roll the ball through!'],
      scene: attic(),
      who: {
        ...forgotten(520, 438, 0.62),
        through: { at: [520, 458], is: ball, flies: true, does: unseen, sound: softly('whoosh') },
        castle: { at: [520, 460], flies: true, is: castle + keep, sound: softly('fanfare', 0.9) },
        hulm: { at: [110, 450], size: 0.8, sound: softly('cheer') },
        fennic: { at: [780, 484], tap: 'hop', says: ['내가 골키퍼야!', 'I\'m the goalkeeper!'], later: { says: ['골인!', 'Goal!'] } },
        me: { at: [930, 492], size: 0.8, tap: 'dance', says: ['안 무너졌다!', 'It\'s still standing!'] },
        ball: { at: [240, 492], is: beachBall, sways: 'quivers',
          drag: { to: [340, 150, 684, 464], then: { through: becomes(rollsOn, farOff), castle: becomes(jiggle, 'still'),
            hulm: becomes('cheer', 'stand'), fennic: becomes('cheer', 'stand') } } },
      },
    },
    {
      text: ['화 구름은 몽실몽실 분홍 구름이 되었어요.\n{name}와 페닉이 손을 흔들어요. "다음엔 조그맣게 와!"',
        'The grumble cloud is soft and pink now.\n{name} and Fennic wave. "Stay small next time!"'],
      scene: paper('#e3d0f0', 470) + porthole(600, 220, 190, skies.evening) + moon(680, 150, 36) + eaves +
        place(castle + keep, 900, 484, { size: 0.5 }),
      music: songs.letters,
      who: {
        softie: { at: [520, 200], size: 0.6, flies: true, does: afloat(), says: ['안녕!', 'Bye bye!'],
          runs: { to: [620, 250], moving: sized('wave', 1, 0.6), then: keeps(sized(afloat('sleep'), 0.6)), meets: { me: holds('wave') } } },
        hulm: { at: [130, 470], tap: 'dance', sound: 'boing' },
        me: { at: [330, 492], does: 'wave', sound: 'twinkle' },
        fennic: { at: [730, 494], size: 0.8, does: 'wave', tap: andThen('hop', 'cheer'), says: ['이제 보니 귀엽네!', 'It\'s quite cute now!'] },
      },
      order: ['fennic', 'hulm', 'softie'],
    },
    {
      text: ['어? 조그만 화 구름이 벌써 왔네! 누구 구름이지?\n아무도 시셀을 안 불렀어요! 페닉을 톡 눌러 보세요.',
        'Oh, a small one already! But whose is it?\nNobody called Sisel back to play! Tap Fennic.'],
      scene: attic('#e3d0f0', porthole(300, 170, 62, skies.evening) + moon(320, 150, 16)) + place(castle + keep, 610, 440, { size: 0.5 }),
      music: songs.letters,
      who: {
        sisel: { at: [800, 410], size: 0.7, flies: true, does: fuming, tap: 'shake', sound: softly('meow') },
        sofa: { at: [800, 490], is: sofa(0, 0) },
        back: { at: [800, 424], is: friend('sisel'), size: 0.7, flies: true, does: unseen, sound: 'boing' },
        small: { at: [800, 170], is: grumble, size: 0.5, flies: true, does: fuming, tap: sized('angry', 1, 1.15, 1), sound: softly('whoosh') },
        breath: { at: [590, 220], is: changing({ held: '', blown: place(breeze, 0, 0, { turn: -24 }) }), flies: true, does: 'still',
          sound: softly('whoosh') },
        hulm: { at: [110, 476], size: 0.9, tap: 'cheer', says: ['시셀아, 같이 놀자!', 'Come and play, Sisel!'] },
        me: { at: [280, 484], size: 0.9, does: 'point', tap: 'call', says: ['후우!', 'Whoo!'] },
        fennic: { at: [460, 490], does: 'hungry', says: ['나도 그랬어. 같이 후우!', 'I know how that feels. Whoo!'],
          drag: { then: { fennic: becomes('call', 'stand'), sisel: becomes(leaps, unseen), back: becomes(lands, 'wave'), breath: becomes(blows, 'still'),
            small: becomes(softened('surprise', 1), softened(afloat('stand'), 1)) } } },
      },
      order: ['fennic', 'hulm'],
    },
  ],
})
