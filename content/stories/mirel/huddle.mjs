// Penguins keep each other warm by taking turns. The child wants the middle, and gets it, and is the first to see the sun.
import {
  alive, ball, bead, blob, both, box, disc, down, effect, egg, friend, gleam, glow, gold, hill, mix, oval, place, plump, posed, recoloured,
  rod, rounded, scattered, several, shade, shape, sky, solid, songs, squash, stars, stroke, sway, together, white,
} from '../../kit.mjs'
import { popsUp, softly, speck, trembling, unseen } from '../manuscript.acting.mjs'
import { answer, becomes, ends, hero, story } from '../manuscript.mjs'
import { dressed, puffCloud, showing } from '../manuscript.scenery.mjs'

// ---- penguins -----------------------------------------------------------------------------------------------------------
const honey = '#ffa733', coat = '#4d66a0', coats = [coat, '#42598f', '#5a73ae']
const bobble = bead(0, -74, 21, white), woolly = solid('M-64 0Q-66 -66 0 -70T64 0Z', '#ff5a5f', stroke('M-24 -60V0M24 -60V0M0 -70V0', '#ff9a94', 6)) +
  rod('M-62 -2H62', white, 24) + bobble

/** From behind: only feathers, and the yellow patches of the great ones. */
const behind = colour => both(s => plump(egg(s * 22, -8, 20, 9), honey, 2)) + plump(blob(60, -126, -14, { belt: -56 }), colour) +
  both(s => place(plump(blob(14, -10, 60, { belt: 14, low: 0.35 }), shade(colour, 0.2), 2), s * 46, -94, { turn: s * -20 })) +
  plump(blob(64, -220, -104, { belt: -150, low: 0.75 }), colour) + both(s => oval(s * 52, -140, 9, 18, gold, { see: 0.9 })) + gleam(-34, -198, 10)
const facing = (does = 'stand') => posed(friend('penguin'), together(does, { dream: { look: ['none'] } }), 0.4)
const scarves = ['#ff7d8e', '#ffc93c', '#5fd9ac', '#b99cf0'], scarf = colour => rod('M-40 -104Q0 -88 40 -104M28 -98L38 -58', colour, 17)
const wrapped = (colour, i) => behind(colour) + (i % 3 ? '' : rod('M-50 -106Q0 -84 50 -106', scarves[i % 4], 16))
/** Most show their backs, some with a scarf, and now and then somebody looks round. */
const mixed = (colour, i) => i % 7 === 3 || i % 5 === 1 ? facing(['sleep', 'stand', 'wave'][i % 3]) : wrapped(colour, i)
/** Rows of them, the hindmost first and darkest; `look` gets a colour and a number. */
const flock = (look, tiers, count) => several(tiers, tier => several(count - tier % 2, i => {
  const far = tiers - 1 - tier
  return place(look(mix(coats[(i + tier * 2) % 3], '#2f3278', far * 0.16), i + tier * count), (i - (count - 1) / 2 + tier % 2 / 2) * 96, -far * 44,
    { size: 0.84 + i * 5 % 3 * 0.03 })
}))

const grandpa = friend('penguin', { eyes: 'glasses', wears: { body: scarf('#5fd9ac'), head: both(s => rod(`M${s * 14} -190q${s * 16} -12 ${s * 28} -2`, white,
  8)) } })
const me = dressed(hero('penguin'), 'cap', { worn: place(woolly, 0, -204), none: '' }), bareheaded = does => showing('cap', 'none', does)

// Seen from the floor: bellies, and feet to tickle. One of them has somebody sleeping on his feet.
const foot = (s, x) => [solid(`M${x - 58} 0Q${x - 64} -44 ${x} -46Q${x + 64} -44 ${x + 58} 0Q${x + 40} 12 ${x + 22} 0Q${x} 14 ${x - 22} 0Q${x - 40} 12 ${x - 58} 0Z`, honey), x, -20]
const belly = (colour, more = {}) => alive({ body: solid('M-150 -620H150Q180 -60 0 -40T-150 -620Z', colour, oval(0, -220, 96, 190, down('#dfe3fb', '#fff3e4'))),
  legL: foot(-1, -62), legR: foot(1, 62), ...more }, { foot: [0, 0] })
const tickled = { length: 1.3, body: { turn: [0, 3, -3, 2, 0] }, legL: { lift: [0, 44, 10, 38, 0], turn: [0, -16, 10, -12, 0] },
  legR: { lift: [0, 0, 26, 0, 0] } }
const nursing = belly('#42598f', { chick: [place(recoloured(facing(), colour => mix(colour, white, 0.35)), 0, -42, { size: 0.56 }), 0, -30],
  pouch: [solid('M-92 -112Q0 -150 92 -112Q112 -30 0 -26T-92 -112Z', white), 0, -60] })
const wakes = { length: 1.8, chick: { lift: [0, 84, 76, 84, 0] }, pouch: { lift: [0, 6, 0] } }

// Seen from above: they waddle in rings, and look up.
const above = (x, y, turn, colour, cap = '') => place(both(s => plump(egg(s * 36, 12, 12, 22), shade(colour, 0.2), 2)) + solid(egg(0, 14, 36, 32), colour) +
  solid(egg(0, -6, 34, 32), colour) + plump(egg(0, 0, 25, 22), white, 1) + both(s => disc(s * 10, -6, 4.5, '#33223f') + disc(s * 10 - 1.5, -8, 1.6, white)) +
  plump(rounded(4, [-8, 0], [8, 0], [0, 13]), honey, 1) + cap, x, y, { turn })
const capOf = colour => solid('M-33 -14Q-32 -46 0 -46T33 -14Q0 -24 -33 -14Z', colour) + bead(0, -46, 10, white)
const ring = (count, r, from, caps, free = 0) => several(count - free, i => place(above(0, -r, 0, coats[i % 3], caps[i] ? capOf(caps[i]) : ''), 0, 0,
  { turn: from + (i + 1) * 360 / count }))

// ---- the ice, in the long night --------------------------------------------------------------------------------------------
const deep = ['#1f2160', '#3b3a92', '#7a68c8'], floes = ['#dfe6ff', '#96a4e6']
const curtain = (x, y, colour, lean = 12) => several(9, i => place(oval(0, 0, 34 + i % 3 * 8, 150 + i * 37 % 60, glow(colour), { see: 0.5 }), x + i * 44, y +
  Math.sin(i * 0.9) * 34, { turn: lean }))
const polar = (shift = 0) => curtain(40 + shift, 130, '#6fffc4') + curtain(420 - shift, 90, '#c98aff', 8) + curtain(700 + shift / 2, 150, '#6fffc4', 16)
const berg = (x, y, size, colour = '#aebbf2') => place(solid(rounded(12, [-110, 0], [-84, -92], [-30, -74], [8, -150], [62, -96], [112, 0]), colour,
  shape('M8 -150L-10 -60L-50 0H-120V-160Z', white, { see: 0.25 })), x, y, { size })
const ice = (colours = deep, lights = polar(), land = floes) => sky(1024, 480, colours) + stars(1024, 300, 36) + lights + berg(120, 420, 1, '#8f9ce0') +
  berg(900, 420, 1.3, '#8f9ce0') + hill(1024, 614, 408, land, { swing: 10, waves: 1.5 }) + scattered(14, { y: 500, w: 1024, h: 90 },
    (x, y, near) => stroke(`M${x} ${y}q${16 * near} -7 ${34 * near} 0`, white, 4, 0.7))
const glowing = (x, y, r) => disc(x, y, r, glow('#ffb46b'), { see: 0.9 })
const cosy = box(0, 0, 1024, 614, 0, ball('#fff0c0', '#ffab7d', '#b0629a')) + oval(512, 660, 1000, 290, down('#ffd2a6', '#e58a8c')) +
  place(flock((_, i) => facing(['stand', 'sleep', 'wave'][i * 5 % 7 % 3]), 3, 11), 512, 400, { size: 1.02 }) + disc(512, 330, 430, glow('#fff1b8'),
    { see: 0.75 }) + oval(512, 500, 460, 80, '#ffe2c0', { see: 0.7 })
const below = box(0, 0, 1024, 614, 0, down('#2f3278', '#6a62b4', '#b9a6e6')) +
  several(11, i => place(solid('M-60 -420H60Q76 -40 0 -30T-76 -420Z', i % 2 ? '#4a559c' : '#555fa8') + both(s => plump(egg(s * 26, -12, 28, 14), '#c98f6a', 2)),
    i * 100 + 10, 420 - i % 3 * 12)) + box(0, 410, 1024, 204, 0, down('#c9d2fb', '#9aa8e8')) + glowing(512, 300, 300)
const fromAbove = box(0, 0, 1024, 614, 0, ball('#f6f8ff', '#c3cdf8', '#8f9ce0')) + scattered(34, { y: 10, w: 1024, h: 590 },
  (x, y, near, i) => both(s => oval(x + s * 7, y + s * 3, 5, 8, '#a4b1ea', { see: 0.7 })) + (i % 4 ? '' : stroke(`M${x + 30} ${y}q20 -8 44 0`, white, 5, 0.8)))
const daybreak = sky(1024, 480, ['#3b3a92', '#a779c9', '#ffb3b0']) + stars(1024, 180, 26) + curtain(30, 90, '#8fffd0') + berg(90, 420, 1, '#a99be0') +
  disc(700, 420, 300, glow('#ffb08a'), { see: 0.8 })
const shore = hill(1024, 614, 408, ['#f3e2fb', '#a8a0e4'], { swing: 10, waves: 1.5 }) + scattered(12, { y: 510, w: 1024, h: 80 },
  (x, y, near) => stroke(`M${x} ${y}q${16 * near} -7 ${34 * near} 0`, white, 4, 0.7))

// ---- what they do ----------------------------------------------------------------------------------------------------------
const shivers = trembling('sad'), crowd = (tiers, count, look = mixed) => alive(flock(look, tiers, count), { foot: [0, 0] })
const squeezed = { length: 1.3, body: { wide: [1, 1.05, 0.96, 1.03, 1], tall: [1, 0.95, 1.04, 0.98, 1] } }
const thrownOut = (x, up) => ({ ...together('dangle'), length: 1.5, all: { size: [[0, 0.01], [0.5, 0.01], [0.6, 1]], shift: [[0, 0], [0.55, 0], [1.25, x],
  [1.5, x]], lift: [[0, 0], [0.55, 60, 'slowing'], [0.85, up, 'quickening'], [1.25, 0], [1.5, 0]], turn: [[0, 0], [0.55, 0], [1.25, x > 0 ? 360 : -360],
    [1.5, x > 0 ? 360 : -360]] } })
const lies = (does, x) => together(does, { all: { shift: [x] } })
const onHeads = { ...together('surprise'), length: 1.3, all: { size: [[0, 0.01], [0.1, 1]], lift: [[0, 0, 'slowing'], [0.5, 560, 'quickening'], [0.95, 452],
  [1.1, 472], [1.3, 452]] } }
const perched = together('wave', { all: { lift: [452] } })
const popcorn = (x, size, sound) => ({ at: [x, 470], is: friend('penguin'), size, flies: true, does: unseen, sound })
const onTheBelly = { length: 0.5, all: { turn: [80, 84, 80], lift: [34, 40, 34] } }
// From above: all turn about the middle, and the red hat goes in and out as well.
const about = drawing => alive({ body: [disc(0, 0, 4, white, { see: 0.05 }) + drawing, 0, 0] }, { foot: [0, 0] })
const circle = (...all) => ({ at: [512, 252], is: about(ring(...all)), size: 0.96, flies: true, does: waddling, sound: 'steps' })
const spot = [203 * Math.sin(140 * Math.PI / 180), -203 * Math.cos(140 * Math.PI / 180)]
const wanderer = alive({ body: ['', 0, 0], walker: [above(...spot, 140, coat, capOf('#ff4f57')), ...spot] }, { foot: [0, 0] })
const turning = more => ({ length: 12, body: { turn: [0, 360], even: true }, ...more }), waddling = { length: 1.2, body: { turn: sway(-2, 2) } }
const inwards = [0, 0, 0.34, 0.68, 0.68, 0.34, 0, 0]
const inAndOut = { walker: { shift: inwards.map(share => -share * spot[0]), lift: inwards.map(share => share * spot[1]) } }
// Whoever finds the hat again sends it back to the outside.
const popsOut = { length: 0.8, walker: { size: [1, 1.5, 0.9, 1] } }, whee = { voice: 'child', says: ['우아, 뱅글뱅글!', 'Whee, round and round!'] }
const crawls = together('walk', { all: { turn: [-26, -16, -26], tall: [0.86, 0.8, 0.86] } })
const leapsOut = { ...together('dangle'), length: 1.4, all: { lift: [[0, 0, 'slowing'], [0.55, 330, 'quickening'], [1.15, 18], [1.4, 18]],
  shift: [[0, 0], [0.2, 0], [1.15, 600], [1.4, 600]], turn: [[0, 0], [0.2, 0], [1.15, 360], [1.4, 360]] } }
const outAgain = together('sad', { all: { lift: [18], shift: [600] } })
const hatFlies = { length: 0.9, body: { lift: [0, 150, 100], turn: [0, 360, 360] } },
  hatBobs = { length: 1.2, body: { lift: [100, 114, 100], turn: sway(-8, 8) } }
const outside = -330, swaps = { ...showing('cap', 'none', 'dangle'), length: 1.2, all: { shift: [[0, 0], [0.2, 0], [1, outside], [1.2, outside]],
  lift: [[0, 0, 'slowing'], [0.55, 260, 'quickening'], [1, -14], [1.2, -14]] } }
const swapped = showing('cap', 'worn', together('wave', { all: { shift: [outside], lift: [-14] } }))
const sunrise = alive({ redSky: speck(-250, -500) + speck(100, -500), rays: [disc(0, -80, 200, glow('#ffd98a')), 0, -80],
  body: disc(0, -80, 84, ball('#fff3a8', '#ffb02e')) },
  { face: { at: [0, -92], size: 1.5 }, foot: [0, 0] })
// Its light doesn't reach the child yet, or a touch there would be the sun's.
const low = { length: 1, rays: { size: [0.6] } }
const up = 250, rises = { length: 2.4, all: { lift: [[0, 0, 'slowing'], [2.2, up]] }, rays: { size: [0.6, 1] },
  eyes: { look: [[0, 'closed'], [1.6, 'happy']] }, mouth: { look: ['open'] } }
const shines = together('stand', { all: { lift: [up] }, rays: { size: sway(1, 1.08) } })
const turns = { length: 1.2, body: { look: [[0, 'backs'], [0.5, 'faces']], ...squash([[0, 1], [0.5, 0.94], [0.7, 1.05], [1.2, 1]]) } },
  awake = { length: 1.6, body: { look: ['faces'], ...squash([1, 1.02, 1]) } }

export default story({
  shelf: ['mirel', 5, 1],
  title: ['가운데가\n좋아!', 'Room in\nthe Middle'],
  child: 4,
  colour: '#5b4fc4',
  cover: { page: 4, at: [440, 300], width: 520 },
  music: songs.rainbow,
  cast: { me, grandpa },
  roles: { me: ['나', 'Me'] },
  pages: [
    {
      text: ['남극의 밤은 너무너무 추워요.\n{name}에게 빨간 모자를 씌워 주세요!', 'It is a long, cold night in Antarctica.\nPut the red hat on {name}!'],
      scene: ice(), weather: ['snowFromLeft', 160], sound: softly('wind'),
      who: {
        crowd: { at: [760, 480], is: crowd(4, 5), voice: 'penguin', tap: squeezed, says: ['가운데는 따뜻해!', 'It\'s warm in the middle!'] },
        me: { at: [300, 486], does: bareheaded(shivers), tap: bareheaded('shake'), says: ['덜덜덜! 가운데로 갈래!', 'Brr! I want to be in the middle!'] },
        hat: { at: [110, 470], is: woolly, size: 1.2, sways: 'quivers',
          drag: { to: 'me', then: { me: becomes(showing('cap', 'worn', 'cheer'), showing('cap', 'worn', shivers)) } } },
      },
      order: ['hat', 'crowd'],
    },
    {
      text: ['꾹, 꾹! {name}를 펭귄들 사이로\n밀어 넣어 주세요.', 'Squash, squash! Push {name} in\nbetween the penguins.'],
      scene: ice(deep, polar(90) + curtain(250, 200, '#8fffd0')), weather: ['snowFromLeft', 90],
      who: {
        grandpa: { at: [640, 470], is: grandpa, flies: true, does: unseen, voice: 'bear', says: ['어이쿠! 밀려 나왔네!', 'Whoops! Out I pop!'] },
        crowd: { at: [540, 484], is: crowd(4, 5), sound: 'boing' },
        me: { at: [130, 486],  does: shivers, drag: { to: 'crowd', then: { crowd: becomes(squeezed, 'still'), grandpa: becomes(thrownOut(270, 190),
          lies('surprise', 270)) } } },
      },
      order: ['me'],
    },
    {
      text: ['아직 가운데가 아니에요. 발밑으로 엉금엉금!\n간질간질, 커다란 발을 톡톡 눌러 보세요.',
        'Not the middle yet! {name} crawls on down below.\nTickle, tickle! Tap the big feet.'],
      scene: below,
      who: {
        left: { at: [96, 470], is: belly(coat), size: 0.92, flies: true, voice: 'pig', tap: tickled, says: ['히히히, 간지러워!', 'Hee hee, that tickles!'] },
        nursing: { at: [560, 470], is: nursing, size: 0.86, flies: true, voice: 'chick', tap: wakes, says: ['삐악, 누구야?', 'Peep! Who\'s there?'] },
        right: { at: [930, 474], is: belly('#5a73ae'), size: 0.95, flies: true, voice: 'hippo', tap: tickled,
          says: ['누가 내 발을 간질여?', 'Who is tickling my toes?'] },
        me: { at: [280, 492], size: 0.8, flies: true, does: crawls, tap: 'surprise', says: ['발이 정말 많아!', 'So many feet!'] },
      },
      order: ['left', 'nursing', 'right'],
    },
    {
      text: ['여기가 가운데일까요?\n빨간 모자를 톡 눌러 보세요. 뿅!', 'Is this the middle?\nTap the red hat and see. Pop!'],
      scene: ice(['#14406e', '#2f7aa8', '#9fd4dc'], curtain(100, 110, '#8fffd0') + curtain(640, 130, '#7fd4ff')), weather: ['snowFromRight', 160],
      who: {
        back: { at: [330, 440], is: crowd(2, 7), size: 0.95, sound: 'boing' },
        me: { at: [376, 500],  size: 0.8, flies: true, does: 'stand', says: ['아이참, 또 바깥이야!', 'Oh no, outside again!'], drag: { moving: 'stand', sound: 'pop',
          then: { me: becomes(leapsOut, outAgain), crowd: becomes(squeezed, 'still') } } },
        crowd: { at: [330, 500], is: crowd(1, 7), size: 0.95, sound: 'boing' },
      },
      order: ['me'],
    },
    {
      text: ['이번에는 배를 깔고 슈웅, 미끄러져요!\n{name}를 톡 눌러 보세요.', 'This time with a run-up, on the tummy!\nTap {name}. Wheeee!'],
      scene: ice(['#2c2272', '#6442a6', '#c58ad6'], disc(560, 110, 190, glow('#fff3c4'), { see: 0.5 }) + disc(560, 110, 54, ball('#fffbe0', '#ffe08a'))) +
        shape('M-10 380Q170 390 330 486H-10Z', '#f2f5ff') + shape('M-10 400Q150 410 290 486H-10Z', '#d3dcff'), weather: ['snowFromLeft', 60],
      who: {
        one: popcorn(540, 0.62, 'boing'), two: popcorn(690, 0.66, 'pop'), three: popcorn(840, 0.6, 'jump'),
        me: { at: [110, 404], flies: true, sound: 'whee', does: 'wave', runs: { to: [560, 480], seconds: 1.3, moving: onTheBelly,
          then: ends({ length: 0.3, all: { size: [0.01] } }), meets: { one: becomes(onHeads, perched), two: becomes(onHeads, perched),
            three: becomes(onHeads, perched), crowd: becomes(squeezed, 'still') } } },
        crowd: { at: [690, 486], is: crowd(4, 5), sound: 'bump' },
      },
    },
    {
      text: ['와, 가운데다! 따뜻해, 더워, 앗 뜨거워!\n빨간 모자를 톡 벗겨 주세요.', 'The middle at last! Warm... warmer... phew, hot!\nTap the red hat to take it off.'],
      scene: cosy, music: songs.letters,
      who: {
        steam: { at: [512, 264], is: puffCloud('#fff6ea'), size: 0.62, flies: true, does: unseen, sound: 'slide' },
        me: { at: [512, 488], does: bareheaded('sad'), tap: bareheaded('talk'), says: ['발가락까지 뜨끈뜨끈해!', 'Even my toes are hot!'],
          later: { says: ['아, 시원하다!', 'Ah, that\'s better!'] } },
        onSteam: { at: [512, 284], is: woolly, flies: true, does: unseen },
        hat: { at: [512, 284], is: woolly, drag: { to: [0, 0, 1024, 614], sound: 'pop', then: { onSteam: becomes(hatFlies, hatBobs),
          me: becomes(bareheaded('cheer'), bareheaded('wave')), steam: becomes(popsUp('stand'), 'stand') } } },
      },
      order: ['me', 'hat'],
    },
    {
      text: ['그런데 할아버지가 바깥에서 덜덜 떨어요.\n할아버지를 따뜻한 가운데로 모셔 오세요.', 'But look! Grandpa is shivering out there.\nBring him into the warm middle.'],
      scene: ice(['#2a1f5e', '#7a3f8f', '#e08a9a'], polar(40)) + glowing(690, 330, 330), weather: ['snowFromLeft', 140],
      who: {
        back: { at: [690, 400], is: crowd(2, 5, () => facing()), size: 0.95, tap: squeezed, sound: 'boing' },
        warm: { at: [690, 470], is: grandpa, flies: true, does: unseen, voice: 'bear', says: ['아이고, 따뜻해라!', 'Oh my, how lovely and warm!'] },
        me: { at: [690, 474], flies: true, does: bareheaded('wave'), tap: bareheaded('cheer'), sound: 'boing' },
        sides: { at: [690, 494], is: both(s => place(behind(coats[1]), s * 120, 0, { size: 0.9 }) + place(behind(coat), s * 210, -20, { size: 0.88 })) },
        grandpa: { at: [170, 486], is: grandpa, does: shivers,
          drag: { to: [430, 150, 530, 400], then: { me: becomes(swaps, swapped), warm: becomes(popsUp('cheer'), 'dance') } } },
      },
      order: ['grandpa'],
    },
    {
      text: ['안으로, 밖으로! 모두 뱅글뱅글 돌아요.\n빨간 모자를 찾아서 톡 눌러 보세요!', 'In and out, and round and round they go.\nCan you find the red hat? Tap it!'],
      scene: fromAbove,
      who: {
        outer: { ...circle(15, 203, 140, [, , '#ffc93c', , , '#b99cf0', , , , , '#5fd9ac'], 1), ...whee },
        inner: circle(10, 132, 40, [, , '#5fd9ac', , , '#7fb8f5']),
        centre: circle(5, 62, 20, [, '#ffc93c']),
        me: { ...circle(1, 0, 0, []), is: wanderer, ...whee, tap: answer(9, popsOut, { 3: popsOut, 2: turning(inAndOut) }),
          drag: { moving: turning(inAndOut), sound: 'pop', then: { outer: becomes(turning(), turning()), inner: becomes(turning(), turning()),
            centre: becomes(turning(), turning()) } } },
      },
      order: ['me'],
    },
    {
      text: ['뿅! {name}가 또 바깥으로 나왔어요.\n어? 하늘이 빨개요! 톡 눌러 보세요.', 'Pop! {name} is on the outside again.\nBut look, the sky is turning red! Tap it.'],
      scene: daybreak,
      who: {
        sun: { at: [680, 520], is: sunrise, flies: true, does: low, sound: softly('sparkle'), drag: { moving: low, sound: softly('twinkle'),
          then: { sun: becomes(rises, shines), crowd: becomes(turns, awake), me: becomes('surprise', 'cheer') } } },
        shore: { at: [0, 0], is: shore },
        crowd: { at: [290, 486], is: alive({ body: { backs: flock(wrapped, 3, 6),
          faces: flock((_, i) => facing(['cheer', 'stand', 'surprise', 'wave', 'hop'][i % 5]), 3, 6) } }, { foot: [0, 0] }), size: 0.92,
          sound: effect(({ scene, known }) => scene([1.8, known('cheer')]), { loud: -26 }) },
        me: { at: [890, 488], tap: 'shake', says: ['아이참, 또 바깥이야!', 'Oh no, outside again!'],
          later: { says: ['해다! 바깥이 좋아!', 'The sun! I like it outside!'] } },
      },
      order: ['me', 'sun'],
    },
  ],
})
