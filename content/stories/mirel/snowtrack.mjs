// The first snow! Captain Spark is so glad that he gets warm, and runs round every house to tell it. That leaves a track.
import {
  again, alive, around, bead, bed, block, both, box, clipped, disc, down, eachLook, fence, fir, friend, glow, heart, hill, holding, inTurn, oval,
  picture,
  place, plump, posed, puffs, rod, rows, scattered, several, shape, sky, snowman, solid, songs, stroke, sun, together, white, within,
} from '../../kit.mjs'
import { changing, jiggle, softly, staysAs, swinging } from '../manuscript.acting.mjs'
import { becomes, ends, hero, holds, story } from '../manuscript.mjs'
import { captainYellow, cloak, comingRound, dressed, fromBehind, glitter, lightningBadge, showing, vapour } from '../manuscript.scenery.mjs'
import { snowyHouse } from '../manuscript.village.mjs'

// ---- who ----------------------------------------------------------------------------------------------------------------
const aerial = rod('M0 -232V-258', '#8fa3c4', 7) + bead(0, -268, 13, '#ff5f7e')
const robot = how => dressed(dressed(hero('nemt', how), 'aerial', aerial, { under: 'head' }), 'heart', heart(0, -62, 19, '#ff5f7e'),
  { on: 'body', under: 'armL' })
const me = robot(), { captain, before, changes } = captainYellow(me), sitting = captainYellow(robot({ sits: true })).captain
const plumage = solid(puffs([[-44, -84, 26], [0, -96, 30], [44, -84, 26], [-58, -52, 27], [0, -52, 44], [58, -52, 27], [-34, -26, 25],
  [34, -26, 25]]), white, several(9, i => stroke(`M${i * 27 % 110 - 55} ${i * 17 % 60 - 84}q9 12 18 0`, '#cfd6f2', 4)))
const comb = solid(puffs([[-20, -226, 15], [2, -238, 18], [24, -228, 14]]), '#f0504f')
/** In a scarf; and a chicken, once the feathers are on it. */
const wrapped = (name, colour, size = 1, how) => {
  const scarf = rod('M-36 -106Q0 -88 36 -106M24 -98L34 -62', colour, 17)
  const sized = drawing => place(drawing, 0, 0, { size })
  const inScarf = dressed(friend(name, how), 'scarfed', sized(scarf), { on: 'body', under: 'armL' })
  return dressed(dressed(inScarf, 'feathers', { none: '', on: sized(plumage) }, { on: 'body', under: 'armL' }), 'comb',
    { none: '', on: sized(comb) })
}
const sisel = wrapped('sisel', '#5fb8f0'), fennic = wrapped('fennic', '#2fbf8f'), wobin = wrapped('wobin', '#ff7d9c', 0.84)
const clucking = does => showing('feathers', 'on', showing('comb', 'on', does))

// ---- things -------------------------------------------------------------------------------------------------------------
const flake = r => around(6, stroke(`M0 0V${-r}M0 ${-r * 0.6}l${r * 0.3} ${-r * 0.26}M0 ${-r * 0.6}l${-r * 0.3} ${-r * 0.26}`, white, r * 0.17))
const sledge = colour => rod('M-110 0H86Q120 0 116 -34', '#c9784f', 11) + both(s => rod(`M${s * 66} 0V-34`, '#c9784f', 9)) +
  block(-108, -50, 206, 20, 9, colour)
const drops = count => several(count, i => solid(`M${i * 18 - 36} ${14 + i % 2 * 14}q9 13 0 18q-9 -5 0 -18Z`, '#7fcdf5'))
const armful = { snow: solid(puffs([[-34, 0, 30], [0, -24, 38], [36, 0, 30], [0, 8, 40]]), '#e8eeff'),
  less: solid(puffs([[-16, 4, 20], [14, 0, 23]]), '#e8eeff') + drops(3), drip: drops(5), none: '' }
const puddle = changing({ none: '', there: oval(0, 0, 104, 19, down('#bfeaff', '#6fc0f0')) + oval(-30, -4, 34, 5, white, { see: 0.7 }) },
  { foot: [0, 0] })
const feather = (x, y, turn) => place(plump('M0 0Q-15 -22 0 -50Q15 -22 0 0Z', white, 2) + stroke('M0 4V-36', '#cfd6f2', 3), x, y, { turn })
const pillow = rows([[-96, -46, -50], [110, -50, 30], [118, 10, 80], [-112, 30, -100], [20, 76, 160]], (x, y, turn) => feather(x, y, turn)) +
  place(solid('M-104 -66Q0 -44 104 -66Q84 0 104 66Q0 46 -104 66Q-84 0 -104 -66Z', '#a9c8ff',
    rows([[-56, -26], [0, -8], [56, -26], [-50, 26], [52, 26]], (x, y) => heart(x, y, 12, '#fff3fa'))), 0, 0, { turn: -8 })

// ---- the village under snow ---------------------------------------------------------------------------------------------
const dawn = ['#8f9cf0', '#f0b4dc', '#ffe3c8'], drift = ['#ffffff', '#ccd6ff'], lilac = ['#e9e6ff', '#c3c6fa']
const houses = [['#ffd9a8', '#f0846c', '#5cb8f0'], ['#cfe8f5', '#7f8ff0', '#ff8fa8'], ['#ffd0dc', '#e0708c', '#5fc0a0'],
  ['#e3dcff', '#8f7be0', '#ffb347']]
const home = (x, y, size, i) => snowyHouse(x, y, size, { walls: houses[i % 4][0], tiles: houses[i % 4][1], paint: houses[i % 4][2], lit: true })
const behind = sky(1024, 470, dawn) + sun(800, 210, 34) + hill(1024, 614, 270, lilac, { swing: 44, waves: 1.3, from: 0.4 }) +
  rows([[60, 300, 0.9], [150, 286, 0.7], [420, 316, 0.8], [640, 300, 0.7], [940, 270, 1]], (x, y, size) =>
    fir(x, y, size, { leaves: '#7fa8c8', snow: true }))
const snowfield = (y, line) => hill(1024, 614, y, drift, line) +
  scattered(18, { y: y + 40, w: 1024, h: 560 - y }, (x, top, near) => oval(x, top, 34 * near, 6 * near, '#b9c6ff', { see: 0.45 }))
const village = behind + home(130, 400, 1.1, 0) + home(400, 376, 0.8, 1) + home(880, 404, 1.15, 2) + fir(620, 390, 1.6, { snow: true }) +
  fir(690, 402, 1.2, { snow: true }) + snowfield(400, { swing: 8, waves: 1 })
const grass = (d, wide) => stroke(d, '#d3dcff', wide + 18) + stroke(d, '#7fcf68', wide) + stroke(d, '#9fe083', wide * 0.55)
const blades = (count, left, top, w, h) => several(count, i =>
  stroke(`M${left + i * 67 % w} ${top + i * 23 % h}l-5 -13m5 13l3 -16m-3 16l10 -11`, '#4fae50', 4))
const meltedWay = grass('M-60 464Q260 440 520 466T1090 452', 78) + blades(22, 0, 448, 1010, 34)
const nextDoor = behind + fir(512, 420, 2.3, { snow: true }) + home(230, 424, 1.75, 3) + home(812, 424, 1.75, 1) +
  snowfield(416, { swing: 5, waves: 2 }) + meltedWay
const footOfTheHill = behind + home(250, 380, 0.9, 2) + fir(110, 396, 1.5, { snow: true }) + fir(430, 392, 1.1, { snow: true }) +
  snowfield(396, { swing: 8, waves: 1 }) + meltedWay + plump('M560 640Q640 400 760 330Q900 230 1060 250V640Z', '#f1f4ff', 6) +
  stroke('M700 420Q790 330 900 310M800 470Q860 400 980 380', '#c3cefa', 9, 0.7)
const garden = behind + home(150, 440, 2.1, 0) + fir(970, 452, 3.2, { snow: true }) + stroke('M300 96Q600 150 960 100', '#8f86c6', 5) +
  fence(330, 424, 19, 1.2, '#fff6ff') + snowfield(416, { swing: 4, waves: 1 }) + meltedWay
const openField = behind + home(70, 330, 0.42, 1) + home(160, 322, 0.36, 0) + home(244, 332, 0.4, 3) +
  snowfield(330, { swing: 22, waves: 0.9, from: 2 }) + fir(950, 380, 2, { snow: true }) + fir(1010, 420, 2.6, { snow: true }) +
  fir(20, 420, 1.8, { snow: true })

const bedroom = box(0, 0, 1024, 614, 0, down('#b9a6e8', '#e3c4ea')) +
  several(9, i => disc(70 + i * 117, 40 + i * 71 % 330, 7, white, { see: 0.5 })) + block(330, 36, 620, 400, 16, '#fff6ea') +
  clipped(350, 56, 580, 356, 8, place(village, 330, 20, { size: 0.62 })) + stroke('M640 56V412M350 230H930', '#fff6ea', 12) +
  block(310, 420, 660, 24, 10, '#ffe3c8') + box(0, 452, 1024, 162, 0, down('#e0a8a0', '#c98a94')) +
  oval(480, 530, 460, 50, '#ffd6e0', { see: 0.7 }) + bed(140, 474, { size: 0.95, colour: '#8f9cf0' })
const curtains = both(s => solid(`M${s * 330} 10H${s * 200}Q${s * 214} 200 ${s * 300} 300Q${s * 280} 400 ${s * 300} 440H${s * 344}Z`, '#ff9fb8'))
// Somebody has drawn a face on the misty pane, which takes two strokes.
const pane = see => box(-290, -178, 580, 356, 8, down('#ffffff', '#dfe6ff'), { see })
const mist = pane(0.95) +
  both(s => disc(s * 62, -46, 25, 'none', { line: '#a9bbf5', width: 13 })) + stroke('M-92 30H92Q76 104 0 104T-92 30Z', '#a9bbf5', 13)
const lane = sky(1024, 470, dawn) + hill(1024, 614, 250, lilac, { swing: 24, waves: 2 }) +
  comingRound(rows([40, 300, 560, 820], (x, i) => home(x + 60, 400, 1.2 + i % 2 * 0.15, i) + fir(x + 190, 398, 1.3, { snow: true })), 1024) +
  hill(1024, 614, 396, drift, { swing: 6, waves: 3 }) + scattered(14, { y: 500, w: 1024, h: 100 }, (x, y, near) =>
    oval(x, y, 30 * near, 6 * near, '#b9c6ff', { see: 0.45 }))
const bell = rod('M0 -8V-34', '#c9784f', 12) + bead(0, 50, 12, '#ffcb3d') +
  solid('M-44 46Q-32 30 -30 4Q-26 -24 0 -24T30 4Q32 30 44 46Z', '#f0585f', stroke('M-50 36H50', '#ffcb3d', 9))
const ringing = holding(captain, place(bell, 30, -20, { size: 1.1 }))
const running = together('walk', { all: { turn: [-9] } })

// He fetches snow, and it melts in his arms.
const fetching = holding(captain, eachLook(armful, one => one && place(one, 24, 0)))
const carries = (look, does) => showing('heldR', look, does)

// Three flakes out of the steam
const from = [330, 180], noses = [[580, 326], [752, 324], [914, 352]]
const eachFlake = tell => Object.fromEntries(noses.map(([x, y], i) => [`flake${i}`, tell(x, y, i)]))
const flakes = alive({ steam: [place(vapour(), ...from, { size: 0.62 }), ...from], ...eachFlake((x, y) => [place(flake(19), x, y), x, y]) },
  { foot: [512, 600] })
const none = { length: 1, steam: { size: [0.01] }, ...eachFlake(() => ({ size: [0.01] })) }
const landed = { length: 1, steam: { size: [0.01] }, ...eachFlake(() => ({ turn: [180] })) }
const falling = { length: 4.2, steam: { size: [[0, 0.1], [0.6, 1], [1.5, 1.1], [2, 0.01], [4.2, 0.01]], lift: [[0, -120], [0.8, 0], [2, 20]] },
  ...eachFlake((x, y, i) => ({ size: [[0, 0.01], [1.3, 0.01], [1.8, 1]], turn: [[0, 0], [4, 180]],
    shift: [[0, from[0] - x], [1.6, from[0] - x + i * 50 - 50], [4, 0]], lift: [[0, y - from[1]], [1.8, y - from[1] + 40], [4, 0]] })) }
const catching = inTurn('hungry', 'hungry', 'cheer')

const riders = [['sisel', '#5fb8f0', -78, 0.62], ['fennic', '#2fbf8f', 56, 0.62], ['wobin', '#ff7d9c', -8, 0.66]]
const sledgeRide = flip => place(riders.map(([name, colour, x, size]) =>
  place(posed(wrapped(name, colour, name === 'wobin' ? 0.84 : 1, { sits: true }), 'wave', 0.4), x, -40, { size })).join('') +
  place(sledge('#f0585f'), 0, 0, { size: 1.2, flip }), 0, 0, { turn: -14 })
const slide = { length: 3.4, body: { shift: [[0, 0], [1, -500, 'quickening'], [1.5, -500], [3.4, 0]],
  lift: [[0, 0], [1, -96, 'quickening'], [1.5, -96], [3.4, 0]] } }
const slope = sky(1024, 614, dawn) + sun(200, 150, 40) + hill(1024, 614, 330, lilac, { swing: 30, waves: 1.4 }) + home(90, 372, 0.5, 0) +
  home(190, 384, 0.42, 1) + home(300, 376, 0.46, 3) + shape('M0 470Q300 460 560 360T1024 190V614H0Z', down(...drift)) +
  stroke('M0 470Q300 460 560 360T1024 190', white, 8) + fir(960, 214, 1.6, { snow: true }) + fir(880, 240, 1, { snow: true }) +
  stroke('M200 474Q420 440 600 370T960 240M240 492Q450 456 630 386T980 262', '#b9c6ff', 5, 0.6) + fir(60, 640, 2.2, { snow: true })

// The village from above: where he ran, there is grass. Nobody has planned it.
const ring = (x, y) => `M${x - 190} ${y}A190 150 0 1 1 ${x + 190} ${y}A190 150 0 1 1 ${x - 190} ${y}Z`
const mouth = 'M370 500H1430Q1380 790 900 790T370 500Z'
const laughing = picture(1800, 1080, box(0, 0, 1800, 1080, 0, down('#f3e3ff', '#ffffff', '#ccd6ff')),
  scattered(60, { y: 20, w: 1800, h: 1040 }, (x, y, near) => oval(x, y, 44 * near, 8 * near, '#b9c6ff', { see: 0.35 })),
  both(s => disc(900 + s * 670, 440, 170, glow('#ff8fb5'), { see: 0.8 })), shape(mouth, '#ffd3e0'),
  grass(ring(540, 260) + ring(1260, 260) + mouth, 60), rows([[540, 350, 1.2, 0], [1260, 350, 1.2, 2], [900, 740, 1.2, 1], [660, 668, 0.8, 3],
    [1140, 668, 0.8, 0], [900, 420, 0.62, 3]], home), both(s =>
      rows([[-150, 96], [-60, 62], [40, 62], [130, 96]], (x, y) => fir(900 + s * 360 + x, y + 20, 0.8, { snow: true }))),
  rows([[120, 800, 2], [1700, 820, 2.2]], (x, y, size) => fir(x, y, size, { snow: true })))
const caped = dressed(fromBehind(dressed(hero('nemt'), 'aerial', aerial), '#a8e0ea'), 'mantle', cloak('#ffc829'), { on: 'body', under: 'earL' })

export default story({
  shelf: ['mirel', 7, 2],
  version: 3,
  title: ['노랑 용사와\n첫눈', 'Captain Spark\nand the First Snow'],
  colour: '#a9b8ff',
  cover: { page: 3, at: [512, 304], width: 700 },
  music: songs.morning,
  cast: { me, sisel, fennic, wobin, badge: lightningBadge },
  roles: { me: ['나', 'Me'], sisel: ['시셀', 'Sisel'], fennic: ['페닉', 'Fennic'], wobin: ['워빈', 'Wobin'] },
  pages: [
    {
      text: ['{name}가 눈을 떴어요. 그런데 창문이 뿌예요.\n뽀드득뽀드득, 하얀 김을 닦아 주세요!',
        '{name} wakes up. The window is all misty!\nSqueak, squeak! Wipe the mist away.'],
      scene: bedroom,
      who: {
        wiped: { at: [640, 234], is: pane(0.7), drag: { to: [0, 0, 1024, 614], sound: 'slide', then: { me: becomes('cheer', 'dance') } } },
        mist: { at: [640, 234], is: mist, drag: { to: [0, 0, 1024, 614], sound: 'slide', then: { curtains: holds(swinging(1)) } } },
        wall: { at: [0, 0], is: within('M0 0H1024V614H0ZM350 56V412H930V56Z', bedroom) },
        curtains: { at: [640, 0], is: curtains, flies: true, does: 'still', sound: softly('whoosh') },
        me: { at: [230, 488], size: 1.2, does: 'stand', tap: 'point', says: ['와, 온통 하얘!', 'It\'s all white out there!'],
          later: { says: ['눈이다! 첫눈이야!', 'Snow! The first snow!'] } },
      },
    },
    {
      text: ['두근두근! {name}는 기쁘면 몸이 따끈따끈해져요.\n모두에게 알리자! 번개 배지를 달아 주세요.',
        'Thump, thump! {name} gets all warm with joy.\nEverybody must know! Pin on the badge.'],
      scene: village + disc(400, 330, 270, glow('#ffb38a'), { see: 0.8 }),
      who: {
        me: { at: [400, 490], is: before, size: 1.55, tap: 'dance', says: ['좋아서 몸이 따끈따끈해!', 'I\'m so happy, I\'m glowing!'],
          later: { says: ['따끈따끈, 노랑 용사!', 'Here comes Captain Spark!'] } },
        sparks: { at: [730, 290], is: glitter(120), flashes: 'slowly' },
        badge: { at: [730, 290], size: 1.2, sways: 'quivers', drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
    },
    {
      text: ['"눈 왔다, 눈 왔어!" {name}가 집집마다 달려가요.\n톡톡 눌러서 종을 울려 주세요. 땡땡!',
        '"Snow! Snow!" {name} runs round every house.\nTap to ring the bell. Ding, ding!'],
      scene: lane, background: ['right', 4],
      who: {
        track: { at: [0, 0], is: grass('M430 478Q700 470 1090 476', 66) + blades(14, 470, 462, 540, 34) },
        puffs: { at: [700, 430], is: rows([[0, 0, 0.16], [120, -30, 0.22], [260, -10, 0.3]], (x, y, size) =>
          place(vapour(), x, y, { size, see: 0.8 })), sways: 'floats' },
        me: { at: [430, 484], is: ringing, size: 1.25, does: running, tap: together('hop', { heldR: { turn: again(3, -26, 26) } }),
          sound: 'bell' },
      },
    },
    {
      text: ['친구들이 썰매를 끌고 나왔어요. 썰매를 톡!\n어? {name}가 달린 길은 눈이 사르르 녹았네!',
        'Out come the friends. Tap their sledge! Does it go?\nOh! The snow has melted wherever {name} ran!'],
      scene: nextDoor,
      who: {
        me: { at: [130, 484], is: captain, does: 'sad', tap: 'surprise', says: ['앗, 내가 너무 따끈했나 봐!', 'Oops! I was too warm!'] },
        sisel: { at: [420, 480], does: 'sad', comes: { from: [1200, 480], seconds: 2.4 }, tap: 'shake', says: ['눈… 어디?', 'Snow… where?'] },
        wobin: { at: [744, 480], does: 'sad', comes: { from: [1300, 484], seconds: 2.2 }, tap: 'surprise', says: ['여긴 풀밭이네!', 'This is grass!'] },
        fennic: { at: [880, 480], does: 'sad', comes: { from: [1400, 480], seconds: 2 }, tap: 'shake',
          says: ['썰매가 안 가!', 'My sledge won\'t go!'] },
        red: { at: [568, 482], size: 1.25, is: alive(sledge('#f0585f')), flies: true, does: 'still',
          comes: { from: [1348, 482], seconds: 2.4, moving: 'still' }, tap: jiggle, voice: 'fennic', says: ['썰매가 안 가!', 'My sledge won\'t go!'] },
      },
      order: ['red', 'wobin', 'me'],
    },
    {
      text: ['"내가 눈을 가져올게!" {name}를 톡 눌러 보세요.\n어? 따끈한 품에서 눈이 주르륵!',
        '"I\'ll fetch some!" Tap {name}.\nOh dear, the snow melts in those warm arms.'],
      scene: footOfTheHill,
      who: {
        sisel: { at: [110, 480], does: 'hungry' }, wobin: { at: [260, 484], does: 'hungry' },
        puddle: { at: [400, 482], is: puddle, flies: true, does: staysAs('none'), sound: 'splash' },
        me: { at: [810, 484], is: fetching, does: carries('snow', 'wave'), says: ['눈 배달이요!', 'Snow coming!'],
          runs: { to: [560, 484], seconds: 2.4, moving: together(running,
            { length: 2.4, heldR: { look: [[0, 'snow'], [0.8, 'less'], [1.6, 'drip']] } }),
            then: becomes(carries('drip', 'surprise'), carries('none', 'stand')), meets: { puddle: ends(staysAs('there')) } } },
      },
    },
    {
      text: ['"깃털도 하얗고 폭신한데!"\n베개를 친구들 위에서 탈탈 털어 주세요.', '"Feathers are white and soft, too!"\nShake the pillow over the friends.'],
      scene: garden,
      who: {
        sisel: { at: [500, 484], tap: 'dance', says: ['고양이는 깃털이 없는데?', 'But cats don\'t have feathers!'],
          later: { says: ['꼬꼬꼬! 우리가 닭이 됐어!', 'Cluck, cluck! We\'re chickens!'] } },
        wobin: { at: [736, 486], sound: 'boing' },
        fennic: { at: [884, 484], sound: 'boing' },
        me: { at: [150, 486], is: captain, does: 'point', tap: 'hop', says: ['탈탈탈!', 'Shake, shake!'] },
        pillow: { at: [316, 128], is: pillow, size: 0.95, sways: 'floats',
          drag: { to: [450, 60, 570, 460], sound: 'whoosh',
            then: { sisel: becomes(clucking('surprise'), clucking('dance')), wobin: becomes(clucking('surprise'), clucking('dance')),
              fennic: becomes(clucking('surprise'), clucking('dance')) } } },
      },
    },
    {
      text: ['{name}는 눈밭에 털썩 앉아 몸을 식혀요.\n톡 눌러 보세요. 치이익!', '{name} sits down in the snow to cool off.\nTap and see. Hiss!'],
      scene: openField,
      who: {
        me: { at: [330, 490], is: sitting, size: 1.25, does: 'stand', sound: softly('splash'),
          drag: { then: { flakes: becomes(falling, landed), me: becomes('surprise', 'stand'), sisel: becomes(catching, 'stand'),
            fennic: becomes(catching, 'stand'), wobin: becomes(catching, 'stand') } } },
        sisel: { at: [580, 482], does: 'sad', tap: 'call', says: ['눈송이야, 이리 와!', 'Come here, snowflakes!'] },
        fennic: { at: [752, 480], does: 'sad', sound: softly('twinkle') },
        wobin: { at: [914, 484], does: 'sad', sound: softly('twinkle') },
        flakes: { at: [0, 0], is: flakes, flies: true, does: none, sound: softly('bubbles') },
        snowman: { at: [100, 470], size: 0.8, is: snowman(), tap: 'dance', sound: 'boing' },
      },
      order: ['me', 'snowman'],
    },
    {
      text: ['저 언덕에는 눈이 아주 많아요!\n영차영차, 썰매를 언덕 위로 끌어 주세요.', 'There\'s plenty of snow up on that hill!\nHeave-ho! Pull the sledge to the top.'],
      scene: slope, weather: ['snow', 60],
      who: {
        me: { at: [610, 350], is: captain, size: 0.72, does: 'call', tap: 'cheer', says: ['영차, 영차!', 'Heave-ho!'] },
        ride: { at: [830, 366], is: alive(sledgeRide(true), { foot: [0, 0] }), flies: true, does: { length: 1, body: { size: [0.01] } },
          tap: holds(slide), voice: 'sisel', says: ['야호, 미끄러진다!', 'Wheee! Down we go!'] },
        sledge: { at: [270, 466], is: sledgeRide(false), sways: 'quivers',
          drag: { to: [560, 0, 464, 420], sound: 'slide', then: { ride: holds({ length: 0.5, body: { size: [0.3, 1.08, 1] } }) } } },
      },
      order: ['sledge', 'ride', 'me'],
    },
    {
      text: ['언덕 위에서 마을을 내려다봐요. {name}를 톡 눌러 보세요.\n우아, 마을이 웃고 있어요!',
        'They look down from the top. Tap {name}.\nWow! The whole village is laughing!'],
      scene: laughing,
      who: {
        sisel: { at: [170, 486], size: 0.62, inFront: true, is: fromBehind(sisel, '#ffd36e') },
        wobin: { at: [960, 486], size: 0.62, inFront: true, is: fromBehind(wobin, '#c4bccf') },
        fennic: { at: [856, 484], size: 0.62, inFront: true, is: fromBehind(fennic, '#ff8f38') },
        me: { at: [64, 488], size: 0.66, inFront: true, is: caped, does: 'stand', tap: 'hop', showsAll: { seconds: 2.5 },
          says: ['마을이 웃어요!', 'The village is laughing!'] },
      },
      order: ['me'],
    },
  ],
})
