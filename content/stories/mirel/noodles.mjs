// Everybody wants warm noodles, and it pours. Captain Spark is much too fast for noodles, and then much too slow.
import { snail } from '../../kit/cast/critters.mjs'
import {
  again, alive, awning, bead, block, both, box, bush, disc, down, eachLook, egg, friend, glow, gold, holding, icon, inTurn, known, lantern, oval,
  place, posed,
  puffs, rod, rounded, rows, several, shadow, shape, silhouette, sky, slab, solid, songs, stroke, sway, together, townHouse, white, withPart,
} from '../../kit.mjs'
import { changing, speck, staysAs, turnsInto } from '../manuscript.acting.mjs'
import { becomes, ends, hero, keeps, story, toggles } from '../manuscript.mjs'
import { burst, captainYellow, comingRound, dressed, glitter, lightningBadge, showing } from '../manuscript.scenery.mjs'

// ---- noodles ------------------------------------------------------------------------------------------------------------
const noodle = '#ffeeb4', tealDark = '#124a62'
/** So many strands that hang, wave or fly, from a drawing of one. */
const strands = (count, draw, width = 9) => several(count, i => rod(draw(i), i % 2 ? noodle : '#ffe39a', width))
const rim = y => oval(0, y, 74, 17, '#fff6e3') + oval(0, y, 65, 13, down('#e0a860', '#f5c980'))
const shell = y => solid(`M-74 ${y}H74Q70 -6 24 0H-24Q-70 -6 -74 ${y}Z`, '#f0584f',
  stroke(`M-80 ${y + 26}q14 -16 28 0t28 0t28 0t28 0t28 0t28 0`, '#fff6e3', 6))
const heap = (wide, high) => place(solid(`M${-wide} 0Q${-wide} ${-high} 0 ${-high}T${wide} 0Q0 18 ${-wide} 0Z`, noodle,
  several(6, i => stroke(`M${wide * (i / 2.6 - 1.1)} 10Q${wide * (i / 3 - 0.9)} ${-high * 1.1} ${wide * (i / 3 - 0.3)} 6`, '#eec66c', 5))), 0,
  -62)
const topping = y => place(solid(egg(0, 0, 22, 15), '#fffaf0') + disc(2, 0, 9, '#ffb52e'), 16, y) +
  rows([[-30, 6], [-14, -4], [-38, -4]], (x, dy) => disc(x, y + dy, 7, 'none', { line: '#5cb84a', width: 5 }))
const bowls = {
  empty: rim(-62) + shell(-62), full: rim(-62) + heap(60, 42) + topping(-92) + shell(-62),
  fat: rim(-62) + rows([[-46, -86, 30], [44, -88, 32], [0, -112, 34], [-20, -74, 30], [24, -74, 30]], (x, y, r) =>
    solid(egg(x, y, r, r * 0.7), noodle)) + rod('M-66 -70Q-104 -40 -88 -4M62 -72Q104 -50 92 -8M-20 -130Q20 -160 50 -124', noodle, 27) +
    topping(-126) + shell(-62),
  lidded: shell(-62) + solid('M-80 -58Q-70 -104 0 -106Q70 -104 80 -58Q0 -40 -80 -58Z', '#ffcb3d') + bead(0, -110, 12, '#f0584f'),
}

// ---- who ----------------------------------------------------------------------------------------------------------------
const me = hero('cat'), { captain, before, changes } = captainYellow(me)
const carrying = holding(captain, { ...eachLook(bowls, bowl => place(bowl, 40, 30, { size: 0.86 })), none: '' }), carries = (look, does) =>
  showing('heldR', look, does)
const chefsHat = solid(puffs([[-30, -262, 25], [0, -274, 30], [30, -262, 25]]) + 'M-38 -256H38L32 -206H-32Z', white) +
  block(-36, -222, 72, 18, 7, '#ffe0c8', 2)
const dabu = friend('dabu', { wears: { head: chefsHat, body: solid(slab(-34, -92, 34, -30, 10), white,
  stroke('M-18 -62q18 12 36 0', '#ffc8a0', 4)) } })
const bed = solid(rounded(30, [-130, -96], [130, -96], [142, -6], [-142, -6]), '#6f8fe8',
  rows([[-80, -60], [0, -40], [76, -66], [-36, -18], [46, -14]], (x, y) => disc(x, y, 9, '#fff3b0'))) +
  solid(slab(-136, -112, 136, -76, 18), white) + both(s => block(s * 142 - 12, -120, 24, 122, 10, '#b9744f'))
const headboard = solid('M-140 0V-190Q-140 -250 0 -250T140 -190V0Z', '#c98a5c') + solid(slab(-96, -190, 96, -80, 40), white)
const nightcap = solid('M-48 -200Q-30 -262 34 -262Q84 -256 92 -200Q60 -236 46 -200Q0 -188 -48 -200Z', '#ff8f7d') + bead(92, -196, 13, white)
const tucked = dressed(friend('hulm', { isBare: true, wears: { head: nightcap } }), 'bed', bed, { on: 'all' })
const inBed = { ...withPart(tucked, 'headboard', { on: 'all', shows: headboard, under: 'cape' }), reach: 480 }
const phoning = withPart(inBed, 'phone', { at: [70, -150], on: 'head', shows: icon('telephone-receiver', 76, -146, 74) })
const galloping = { length: 0.5, all: { lift: again(2, 0, 22), turn: sway(-5) } }
const suds = (spots, y) => rows(spots, (x, r) => bead(x, y - r / 3, r, '#effaff'))
const bath = suds([[-98, 26], [-60, 32], [-20, 26], [22, 30], [62, 34], [100, 26]], -92) +
  solid('M-138 -90H138Q134 -8 76 -8H-76Q-134 -8 -138 -90Z', '#ff9fb8') + block(-150, -100, 300, 26, 13, white) +
  both(s => bead(s * 84, -2, 13, gold))
const onHisHead = rows([[-9, -214, 11], [10, -215, 12], [0, -228, 13]], (x, y, r) => bead(x, y, r, '#effaff'))
const inBath = { ...dressed(friend('gavi', { isBare: true, wears: { head: onHisHead } }), 'bath', bath, { on: 'all' }), reach: 480 }

// ---- the lane -----------------------------------------------------------------------------------------------------------
const evening = ['#154a70', '#2a7f96', '#7cc4b4'], paper = ['#ff8a5c', '#ffc247', '#ff7d8e']
const lampAt = (x, y, i, size = 84) => lantern(x, y, size, paper[i % 3])
const rope = (x0, x1, y, sag, lamps) => stroke(`M${x0} ${y}Q${(x0 + x1) / 2} ${y + 2 * sag} ${x1} ${y}`, tealDark, 4) + several(lamps, i => {
  const t = (i + 0.5) / lamps
  return lampAt(x0 + (x1 - x0) * t, y + 4 * sag * t * (1 - t), i)
})
const homes = [['#4f9fae', '#24698a'], ['#3f8fa8', '#c9645c'], ['#5fae9f', '#2a6f88'], ['#4a8fb4', '#d98a4f']]
const home = (x, y, size, i) => townHouse(x, y, size, { colour: homes[i % 4][0], tiles: homes[i % 4][1], floors: 3 - i % 2, lit: true })
/** Cobbles in the rain, with the light of the lamps on them. */
const wet = (y, lamps) => box(0, y, 1024, 614 - y, 0, down('#4a8fa6', '#2a6484')) +
  several(6, row => several(15, i => box(i * 74 - row % 2 * 37 - 4, y + 8 + row * (22 + row * 3), 66, 16 + row * 3, 11,
    ['#5b9fb2', '#538fae', '#64a9b6'][(i + row * 2) % 3], { see: 0.55 }))) +
  rows(lamps, (x, colour) => oval(x, y + 66, 62, 92, glow(colour), { see: 0.85 }) + oval(x, y + 66, 30, 60, glow('#fff3c4'), { see: 0.5 })) +
  rows([[70, 40], [300, 90], [530, 36], [770, 110], [960, 60]], (x, dy) => oval(x, y + dy, 62, 11, '#9fe0dc', { see: 0.3 }) +
    stroke(`M${x - 34} ${y + dy}h40`, '#e4fbf6', 3, 0.6))
const lane = sky(1024, 470, evening) + comingRound(rows([20, 130, 250, 380, 500, 620, 740, 860, 970], (x, i) =>
  place(home(0, 0, 1.05, i + 1), x, 350, { see: 1 })), 1024) + box(0, 330, 1024, 30, 0, '#1d6480') +
  comingRound(rows([90, 330, 590, 850], (x, i) => home(x, 426, 1.75, i)), 1024) +
  wet(420, [[128, paper[0]], [384, paper[1]], [640, paper[2]], [896, paper[0]]])
const draped = (x, y) => place(strands(5, i => `M${i * 12 - 26} -6Q${i * 12 - 30} ${40 + i * 17 % 30} ${i * 13 - 34} ${84 + i * 31 % 44}`, 8), x,
  y)

const noren = (x, y, colour) => rod(`M${x - 170} ${y}H${x + 170}`, '#b9744f', 12) +
  several(4, i => solid(slab(x - 160 + i * 81, y, x - 84 + i * 81, y + 84, 2, 8), colour)) + place(bowls.full, x, y + 92, { size: 0.62 })
const wood = box(0, 0, 1024, 614, 0, down('#f7cf96', '#e3a56c')) + several(12, i => stroke(`M${i * 92 + 20} 0V420`, '#d9965c', 3))
const window = (x, y, w, h) => block(x - w / 2 - 14, y - 14, w + 28, h + 28, 12, '#a8664c') + box(x - w / 2, y, w, h, 4, down(...evening))
const kitchen = wood + window(690, 60, 420, 210) + rows([[560, 90], [690, 104], [820, 88]], (x, y, i) => lampAt(x, y, i, 70)) +
  several(22, i => stroke(`M${490 + i * 71 % 400} ${70 + i * 53 % 150}l-8 34`, '#bfeaf0', 3, 0.7)) +
  stroke('M690 60V270M480 165H900', '#a8664c', 8) + block(20, 110, 330, 16, 7, '#a8664c') +
  rows([80, 180, 280], (x, i) => place(bowls[i === 1 ? 'lidded' : 'empty'], x, 112, { size: 0.62 })) +
  box(0, 420, 1024, 194, 0, down('#c9784f', '#a85c44')) + stroke('M0 470H1024M0 540H1024', '#8f4a3c', 4)
const belt = changing({ lump: '', long: strands(6, i => `M-190 ${i * 9 - 30}Q-95 ${i * 12 + 20} 0 ${i * 8 - 6}T190 ${i * 9 - 30}`, 10) },
  { foot: [0, 0] })
const doughBall = solid(egg(0, -46, 70, 48), noodle, stroke('M-36 -60q20 -14 44 -10', white, 7))

const table = (x, y, half = 150) => shadow(x, y, half) + both(s => block(x + s * (half - 40) - 13, y - 110, 26, 110, 6, '#b9683f')) +
  block(x - half + 20, y - 108, 2 * half - 40, 30, 6, '#d98a54') + block(x - half, y - 128, 2 * half, 28, 12, '#f5bd84')

const shopFront = (x, y) => shadow(x, y, 240) + block(x - 226, y - 336, 452, 336, 16, '#f0b878') +
  box(x - 186, y - 236, 372, 236, 10, down('#fff3b8', '#ffc15c')) +
  rows([-120, -40, 40, 120], dx => place(bowls.full, x + dx, y - 138, { size: 0.34 })) + block(x - 170, y - 138, 340, 10, 4, '#c9784f') +
  noren(x, y - 242, '#2f8fa8') + block(x - 200, y - 74, 400, 74, 12, '#c9784f') + block(x - 214, y - 90, 428, 24, 10, '#f0b07c') +
  place(awning(480, '#f0584f', 9), x, y - 336)

/** Behind a paper blind, with the light on. */
const blind = (figure, shadowed = figure) => ({ ...dressed(figure, 'blind',
  { open: '', shut: box(-186, -360, 372, 366, 8, down('#fff0bd', '#ffcf7d')) + silhouette(posed(shadowed, 'stand', 0.3), '#e39a55') +
    several(11, i => stroke(`M-184 ${i * 33 - 344}H184`, '#fff6dc', 4, 0.7)) }, { on: 'all' }), reach: 520 })
const opening = does => showing('blind', 'open', does), shut = showing('blind', 'shut', 'stand')
const facade = box(0, 0, 1024, 614, 0, down('#2f8aa0', '#1d6480')) +
  several(30, i => box(i * 149 % 1000, 20 + i * 67 % 560, 60, 22, 8, '#3f9cae', { see: 0.6 })) +
  rows([270, 754], x => block(x - 206, 74, 412, 400, 22, '#fff1dc') + box(x - 186, 92, 372, 364, 8, down('#ffe9a0', '#ffc26a')))
const sills = rows([270, 754], x => block(x - 216, 452, 432, 30, 12, '#fff1dc') +
  several(7, i => place(bush(0, 0, 0.7, { leaves: '#3fa878', dots: paper[i % 3] }), x - 165 + i * 55, 458)))

// Gavi's house, and he at the door
const dripping = friend('gavi', { isBare: true, wears: { head: onHisHead,
  body: solid(slab(-50, -104, 50, -22, 14, 20), '#ffd6e4', stroke('M-46 -40H46', white, 7)) } })
const frontDoor = solid('M-110 6V-190Q-110 -300 0 -300T110 -190V6Z', '#f0846c', several(3, i => stroke(`M${i * 55 - 55} -300V6`, '#d96a58', 5))) +
  disc(0, -206, 30, '#ffe38a', { line: white, width: 9 }) + bead(78, -120, 13, gold)
const atTheDoor = { ...dressed(dripping, 'door', { shut: frontDoor, open: '' }, { on: 'all' }), reach: 480 }
const doorstep = box(0, 0, 1024, 614, 0, down(...evening)) + rows([60, 190, 330], (x, i) => home(x, 400, 1, i)) +
  solid('M430 470V250Q440 20 700 10T970 250V470Z', '#6cc27c',
    rows([[500, 150], [900, 190], [520, 330], [900, 360]], (x, y) => disc(x, y, 26, '#8fd88f'))) +
  place(solid('M-124 8V-192Q-124 -316 0 -316T124 -192V8Z', '#fff1dc') +
    shape('M-108 0V-190Q-108 -298 0 -298T108 -190V0Z', down('#fff0b0', '#ffbe6a')), 700, 462) + lampAt(500, 120, 1, 100) +
  wet(462, [[500, paper[1]], [700, '#ffd98a']]) + solid(slab(560, 458, 840, 482, 12), '#c9c4e6') +
  bush(930, 480, 1.5, { leaves: '#3fa878', dots: '#ffd6e4' })

const bedroom = box(0, 0, 1024, 614, 0, down('#ffdfae', '#f5bd8c')) + several(11, i => box(i * 96, 0, 46, 430, 0, '#ffe8c4', { see: 0.6 })) +
  window(700, 50, 400, 260) + stroke('M560 50Q700 130 900 60', tealDark, 4) + lampAt(640, 88, 0, 110) + lampAt(820, 74, 1, 90) +
  several(18, i => stroke(`M${512 + i * 71 % 380} ${60 + i * 53 % 200}l-8 34`, '#bfeaf0', 3, 0.7)) +
  box(0, 430, 1024, 184, 0, down('#a9d8d0', '#7fbcb8')) + oval(500, 520, 430, 62, '#c4e8e0', { see: 0.6 })
const slowly = { ...known('walk'), length: 4 }
const courier = { ...withPart(snail('#ff8fb5'), 'load', { at: [30, -66], shows: { none: '', bowl: place(bowls.fat, 30, -62, { size: 0.72 }) } }),
  reach: 320 }
const carried = does => showing('load', 'bowl', does)

/** The speck widens its box over the noodles on the lamps, so that they answer, too. */
const trail = alive({ speck: speck(-430, -250),
  body: strands(7, i => `M0 ${i * 7}Q90 ${i * 11 - 110} 190 ${i * 9 - 20}T400 ${i * 8 - 30}T640 ${i * 16 - 70}`, 9) }, { foot: [0, 20] })
const flutter = { length: 0.7, body: { turn: sway(-3, 4), tall: sway(0.9, 1.15) } }
const laneWithNoodles = lane + comingRound(rope(-40, 300, 24, 34, 1) + rope(300, 660, 24, 34, 1) + rope(660, 984, 24, 34, 1) + draped(130, 150) +
  draped(480, 150) + draped(822, 150), 1024)
const street = lane + rope(-40, 500, 20, 40, 2) + rope(500, 1064, 20, 40, 2)

export default story({
  shelf: ['mirel', 7, 1],
  version: 3,
  title: ['노랑 용사와\n후루룩 국수', 'Captain Spark\nand the Noodles'],
  colour: '#17818a',
  cover: { page: 4, at: [512, 300], width: 640 },
  music: songs.everyday,
  cast: { me, dabu, hulm: inBed, gavi: inBath, snail: courier, badge: lightningBadge },
  roles: { me: ['나', 'Me'], dabu: ['다부', 'Dabu'] },
  pages: [
    {
      text: ['다부가 국수를 만들어요. 밖에는 비가 쏴아!\n반죽을 {name} 쪽으로 쭈욱 당겨 주세요.',
        'Dabu is making noodles, and it\'s pouring outside.\nPull the dough to {name}. Streeetch!'],
      scene: kitchen,
      who: {
        dabu: { at: [250, 484], size: 1.2, does: 'work', tap: 'talk', says: ['비 오는 날엔 국수지!', 'Rainy days are noodle days!'] },
        table: { at: [0, 0], is: table(520, 492, 180) + place(bowls.empty, 600, 368, { size: 0.7 }) },
        me: { at: [800, 486], size: 1.15, sound: 'whee' },
        belt: { at: [530, 388], is: belt, size: 1.05, flies: true, does: staysAs('lump'), sound: 'slide' },
        dough: { at: [456, 374], is: doughBall, sways: 'quivers',
          drag: { to: 'me', then: { belt: becomes(turnsInto('long'), staysAs('long')), me: becomes('cheer', 'dance'),
            dabu: becomes('cheer', 'wave') } } },
      },
    },
    {
      text: ['따르릉! 국수 주문이에요. 누가 배고플까요?\n창문을 톡톡 눌러 보세요.', 'Ring, ring! Somebody wants noodles.\nWho is it? Tap the windows and see.'],
      scene: facade, weather: ['rain', 930], sound: 'bell',
      who: {
        hulm: { at: [270, 450], flies: true, is: blind(phoning, tucked), does: shut, tap: toggles(opening('talk'), opening('hungry'), opening('talk')),
          says: ['꼬르륵! 국수 한 그릇 주세요!', 'Rumble, rumble! One bowl of noodles, please!'] },
        gavi: { at: [754, 450], flies: true, is: blind(inBath), does: shut, tap: toggles(opening('surprise'), opening('dance'), opening('cheer')),
          says: ['룰루랄라, 난 목욕 중이야!', 'La la la! I\'m in the bath!'] },
        sills: { at: [0, 0], is: sills },
      },
      order: ['gavi', 'hulm'],
    },
    {
      text: ['국수는 따끈할 때 가져가야 해요. 번개 배지가 필요해!\n{name}에게 배지를 달아 주세요. 변신!',
        'Noodles must get there nice and warm.\nPin the lightning badge on {name}!'],
      scene: street + shopFront(830, 470) + burst(340, 300, '#ffe680', 0.08),
      who: {
        me: { at: [340, 490], is: before, size: 1.5, tap: 'cheer', says: ['한 가닥도 안 흘릴게!', 'I won\'t lose a single noodle!'],
          later: { says: ['번개 배달, 노랑 용사!', 'Captain Spark delivers!'] } },
        dabu: { at: [830, 402], size: 0.85, flies: true, does: 'wave', tap: 'cheer', says: ['식기 전에 부탁해!', 'While they\'re warm, please!'] },
        shelf: { at: [830, 470], is: block(-200, -74, 400, 74, 12, '#c9784f') + block(-214, -90, 428, 24, 10, '#f0b07c') +
          rows([-120, 0, 120], x => place(bowls.lidded, x, -88, { size: 0.6 })) },
        sparks: { at: [600, 250], is: glitter(110), flashes: 'slowly' },
        badge: { at: [600, 250], size: 1.15, sways: 'quivers', drag: { to: 'me', sound: 'sparkle', then: { me: changes } } },
      },
    },
    {
      text: ['쌔앵! {name}는 번개처럼 빨라요.\n어? 국수가 등불에 걸렸네! 긴 국수를 톡톡!',
        'Zoom! {name} is as quick as lightning.\nThe noodles get caught on the lamps! Tap them. Boing!'],
      scene: laneWithNoodles, background: ['right', 3], sound: 'whoosh',
      who: {
        trail: { at: [470, 330], is: trail, flies: true, does: flutter, tap: 'hop', sound: 'boing' },
        me: { at: [360, 484], is: carrying, size: 1.2, does: carries('empty', together('walk', { all: { turn: [-9] } })),
          tap: carries('empty', 'hop'), says: ['비켜요, 국수 가요!', 'Noodles coming through!'] },
      },
    },
    {
      text: ['훌름이 그릇을 들여다봐요. "어? 국수는?"\n등불에 걸린 국수를 그릇에 담아 주세요.',
        'Hulm looks into his bowl. "Where are my noodles?"\nThey\'re on the lamp! Put them in the bowl.'],
      scene: bedroom,
      who: {
        hulm: { at: [270, 488], size: 1.25, does: 'hungry', tap: 'talk', says: ['난 따끈한 국수가 좋아!', 'I like my noodles warm!'],
          later: { says: ['후루룩! 앗, 차가워!', 'Slurp! Brr, it\'s cold!'] } },
        bowl: { at: [292, 424], is: changing(bowls, { foot: [0, 0] }), flies: true, does: staysAs('empty'), sound: 'pop' },
        me: { at: [850, 488], is: captain, size: 0.95, does: 'point', sound: 'whee' },
        hanging: { at: [640, 172], is: draped(0, 0) + speck(0, -110), sways: 'floats',
          drag: { to: 'hulm', sound: 'slide', then: { bowl: becomes(turnsInto('full'), staysAs('full')),
            hulm: becomes(inTurn('eat', 'shake'), 'stand') } } },
      },
    },
    {
      text: ['{name}는 뚜껑을 덮고 더 빨리 달려요.\n똑똑! 가비네 문을 톡 눌러 보세요.', 'On with the lid! {name} runs even faster.\nKnock, knock! Tap on Gavi\'s door.'],
      scene: doorstep, weather: ['rain', 930],
      who: {
        gavi: { at: [700, 462], is: atTheDoor, flies: true, does: showing('door', 'shut', 'stand'),
          tap: toggles(showing('door', 'open', 'surprise'), showing('door', 'open', 'talk'), showing('door', 'open', 'surprise')),
          says: ['어? 나 아직 전화 안 했는데!', 'Oh! But I haven\'t called yet!'] },
        me: { at: [300, 488], is: carrying, size: 1.2, does: carries('lidded', 'stand'), tap: carries('lidded', 'hop'),
          says: ['국수 왔어요!', 'Your noodles!'] },
      },
      order: ['me', 'gavi'],
    },
    {
      text: ['그럼 아주아주 천천히 가요. {name}를 눌러 보세요.\n어? 국수가 퉁퉁 불어요!',
        'Slowly, then. Very, very slowly. Tap {name}.\nOh dear, the noodles are getting fat!'],
      scene: street, weather: ['rain', 900],
      who: {
        me: { at: [700, 480], is: carrying, size: 1.2, does: carries('full', 'stand'), says: ['느릿느릿…', 'Sloooowly…'],
          runs: { to: [560, 480], seconds: 4, moving: together(slowly, { heldR: { look: [[0, 'full'], [1.6, 'fat']] } }),
            then: becomes(together('stand', { heldR: { look: [[0, 'fat'], [1.2, 'none']] } }), carries('none', 'surprise')),
            meets: { snail: ends({ length: 2.8, all: { shift: [[0, 0], [2.8, -830]] }, load: { look: [[0, 'none'], [1.2, 'bowl']] } }) } } },
        snail: { at: [1000, 440], flies: true, does: showing('load', 'none', 'stand'), tap: showing('load', 'none', 'cheer'), voice: 'koala',
          says: ['먼저 갈게!', 'Coming through!'] },
      },
    },
    {
      text: ['국수가 못 가면 친구들이 오면 되지!\n훌름과 가비를 톡톡 불러 주세요. 후다닥!', 'Then the friends must come to the noodles!\nTap Hulm and Gavi. Quick, quick!'],
      scene: street + shopFront(800, 450), weather: ['rain', 900],
      who: {
        me: { at: [920, 486], is: captain, size: 0.95, does: 'call', tap: 'cheer', says: ['국수 먹으러 와!', 'Come and eat!'] },
        hulm: { at: [124, 424], size: 0.85, flies: true, says: ['침대야, 달려!', 'Run, bed, run!'],
          runs: { to: [400, 424], seconds: 2, moving: galloping, then: keeps('dance') } },
        gavi: { at: [310, 492], size: 0.85, flies: true, says: ['욕조야, 달려!', 'Run, bath, run!'],
          runs: { to: [620, 492], seconds: 2.2, moving: galloping, then: keeps('dance') } },
      },
    },
    {
      text: ['침대도 욕조도 국수 가게에 쏙! 모두 후루룩!\n그때 달팽이가 느릿느릿 들어와요. 톡톡!',
        'A bed and a bath in the noodle shop. Slurp!\nAnd who comes in last of all? Tap the snail!'],
      scene: kitchen,
      who: {
        dabu: { at: [440, 420], size: 0.85, does: 'wave', tap: 'cheer', says: ['많이 먹어!', 'Eat up, everybody!'] },
        hulm: { at: [138, 462], size: 0.85, flies: true, does: 'eat', tap: 'cheer', says: ['후루룩! 따끈따끈해!', 'Slurp! Nice and warm!'] },
        gavi: { at: [860, 474], size: 0.85, flies: true, does: 'eat', tap: 'cheer', says: ['후루룩! 또 주세요!', 'Slurp! More, please!'] },
        bowls: { at: [0, 0], is: place(bowls.full, 156, 408, { size: 0.66 }) + place(bowls.full, 850, 420, { size: 0.7 }) },
        me: { at: [590, 486], is: carrying, size: 0.95, does: carries('full', 'eat'), tap: carries('full', 'cheer'), says: ['후루룩!', 'Slurp!'] },
        snail: { at: [340, 450], size: 0.8, flies: true, flip: true, voice: 'koala', does: carried('stand'),
          comes: { from: [-120, 450], seconds: 5, moving: carried('walk') }, tap: carried('cheer'), says: ['국수 왔어요!', 'Your noodles!'] },
      },
      order: ['hulm', 'gavi', 'snail'],
    },
  ],
})
