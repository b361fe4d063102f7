// A small grey cloud would like to come to the picnic, too. It follows from page 3 on, but nobody asks it, and it cries: that is the rain.
import {
  again, alive, arch, around, ball, blink, both, box, bush, cloud, cream, disc, door, down, each, effect, egg, fence, fir, flower, friend,
  greens, hill, holding, house, icon, kitchen, lawn, looking, meadow, mix, moon, mountain, move, mushroom, oval, place, plump, posy,
  rainbow, recoloured, reeds, rock, rod, rounded, rows, several, shade, shadow, shape, skies, sky, slab, solid, songs, stalk, stars, stroke,
  sway, together, tree, tulip, within, withPart,
} from '../../kit.mjs'
import { jiggle } from '../manuscript.acting.mjs'
import { andThen, becomes, hero, story, toggles } from '../manuscript.mjs'
import { dressed, puffCloud, showing, sunshine } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const wicker = '#e9a95c'
const apple = icon('red-apple', 0, -46, 104), sandwich = icon('sandwich', 0, -44, 112)
const handle = rod('M-70 -92C-70 -200 70 -200 70 -92', shade(wicker, 0.2), 13)
const weave = solid(rounded(22, [-104, -92, 6], [104, -92, 6], [84, 0], [-84, 0]), wicker,
  several(3, row => several(7, i => stroke(`M${i * 32 - 112 + row % 2 * 16} ${row * 22 - 60}q9 6 18 0`, shade(wicker, 0.5), 4)))) +
  solid(slab(-112, -106, 112, -82, 12), '#f7c98a') +
  solid(rounded(8, [-86, -108], [6, -108], [-42, -44]), '#ff7d8e',
    rows([[-62, -96], [-40, -98], [-18, -96], [-51, -78], [-30, -80], [-42, -62]], (x, y) => disc(x, y, 4.5, '#ffffff')))
const bite = place(sandwich, 0, 14, { size: 0.45 })
const [anApple, aSandwich] = [place(apple, 44, -78, { size: 0.8 }), place(sandwich, -22, -84, { size: 0.8 })]
const basket = alive({ handle, apple: anApple, sandwich: aSandwich, body: weave })
const fullBasket = handle + anApple + aSandwich + weave, halfBasket = handle + aSandwich + weave
const hiding = part => ({ length: 1, [part]: { see: [0] } })

const canopy = 'M-250 0C-240 -170 240 -170 250 0Q200 -34 150 0Q100 -34 50 0Q0 -34 -50 0Q-100 -34 -150 0Q-200 -34 -250 0Z'
const openUmbrella = rod('M0 -390V-30q0 26 -22 26t-22 -22', '#a8744f', 10) + place(disc(0, -134, 9, '#ffd23e') +
  solid(canopy, '#ff6f7d', both(s => shape(`M0 -130Q${s * 130} -110 ${s * 150} 4H${s * 50}Q${s * 44} -90 0 -130Z`, '#fff3d6'))), 0, -280)
const shutUmbrella = place(rod('M0 -96V70q0 22 -18 22t-18 -18', '#a8744f', 9) +
  solid('M0 -88Q34 10 34 44Q17 32 0 46Q-17 32 -34 44Q-34 10 0 -88Z', '#ff6f7d', shape('M0 -88L14 50H-14Z', '#fff3d6')) +
  box(-27, 0, 54, 11, 5, '#ffd23e'), 0, -90, { turn: 18 })

const raincloud = puffCloud('#a9b2dc')
const shine = move(4, { rays: { turn: [0, 60], even: true } }, looking(blink(2), 'smile'))
const beam = move(1.2, { rays: { turn: [0, 120], size: [1, 1.35, 1] } }, looking('happy', 'open'))

const wing = s => solid(egg(s * 24, -14, 23, 26), '#ffb347', disc(s * 28, -18, 8, cream)) + solid(egg(s * 18, 18, 16), '#ff8fb5')
const butterfly = alive({ wings: [both(wing), 0, 0], body: plump(egg(0, 0, 7, 26), '#7a5aa8') +
  stroke('M-2 -22q-4 -14 -12 -16M2 -22q4 -14 12 -16', '#7a5aa8', 3) })
const flutter = { length: 0.4, wings: { wide: sway(1, 0.35) } }
const loop = { length: 1.2, wings: { wide: again(4, 1, 0.3) }, body: { turn: [0, 360], lift: [0, 50, 0] } }

const bloom = colour => alive({ body: place(stalk(26), 0, 0, { size: 3.4 }),
  head: [place(around(8, plump(egg(0, -36, 15, 20), colour, 2)) + disc(0, 0, 29, ball('#fff08a', '#ffc233')), 0, -112), 0, -90] },
  { face: { at: [0, -117], size: 0.55 } })

const blanket = (x, y, w) => {
  const cloth = rounded(16, [x - w * 0.42, y - 52], [x + w * 0.42, y - 52], [x + w / 2, y + 44], [x - w / 2, y + 44])
  return plump(cloth, '#fff6ea') + within(cloth,
    several(9, i => stroke(`M${x + (i - 4) * w * 0.1} ${y - 60}L${x + (i - 4) * w * 0.122} ${y + 50}`, '#ff7d8e', w / 24, 0.45)) +
    several(3, i => box(x - w, y - 42 + i * 31, 2 * w, 14, 0, '#ff7d8e', { see: 0.45 })))
}
const puddle = (x, y, r) => oval(x, y + 3, r + 7, r * 0.22 + 5, '#8fb06a') + oval(x, y, r, r * 0.22, down('#8fd4ff', '#c9eeff')) +
  stroke(`M${x - r * 0.6} ${y}h${r * 0.3}M${x + r * 0.3} ${y + 6}h${r * 0.3}`, '#ffffff', 3, 0.8)
/** Whoever jumps in a puddle answers there, too. */
const wading = (figure, puddles) => withPart(figure, 'puddles', { on: 'root', under: figure.slots[0].name, shows: puddles })
const lunch = place(fullBasket, 728, 486, { size: 0.45 }), leaning = place(shutUmbrella, 150, 478)
const splashes = both(s => each([[70, -40, 9], [104, -22, 7], [92, -66, 6]], ([x, y, r]) => plump(egg(s * x, y, r, r * 1.3), '#8fd4ff', 1.5)))

// ---- places -------------------------------------------------------------------------------------------------------------
const table = shadow(540, 476, 170) + both(s => solid(slab(540 + s * 130 - 11, 390, 540 + s * 130 + 11, 476, 8), '#d9a56b')) +
  solid(slab(360, 366, 720, 400, 14), '#f7c98a')

const doorstep = colours => sky(1024, 420, colours) + mountain(800, 330, 0.8) + hill(1024, 614, 330, greens.far, { swing: 16 }) +
  hill(1024, 614, 396, greens.near, { swing: 6 }) + shape('M190 470Q420 560 1024 500V450Q620 490 410 464Z', '#f8e0ae') + fence(660, 410, 6, 1.2) +
  tree(960, 420, 2.3) + house(300, 474, 4, { open: true }) + lawn(14, { y: 540, w: 1024, h: 60 }) + posy(60, 590, 1.8)
const atNight = drawing => recoloured(drawing, colour => mix(colour, '#2f3a86', 0.45))

// It passes without end: its waves come round, and nothing stands on its edges.
const lane = sky(1024, 420) + cloud(200, 110, 0.9) + cloud(720, 80, 0.7) + mountain(480, 320, 0.9) +
  hill(1024, 614, 320, greens.far, { swing: 18, waves: 2 }) + hill(1024, 614, 384, greens.near, { swing: 8, waves: 1 }) +
  tree(130, 410, 2.2, '#ffa9c6') + fir(260, 400, 1.4) + bush(560, 414, 1.1, { dots: '#ffe680' }) + tree(800, 412, 2.4) +
    mushroom(890, 420, 1.2) +
  box(0, 436, 1024, 66, 0, down('#f8e0ae', '#f0cd90')) + several(8, i => oval(50 + i * 128, 452 + i % 3 * 16, 9, 4, '#e3b97c')) +
  several(7, i => (i % 2 ? tulip : flower)(80 + i * 144, 596 - i % 2 * 8, 1.3))

const hilltop = (colours, behind = '') => sky(1024, 440, colours) + mountain(330, 350, 0.7) + mountain(760, 350, 0.9) + behind +
  hill(1024, 614, 350, greens.haze, { swing: 14, waves: 2.2 }) + oval(512, 640, 760, 270, down(...greens.near)) +
  tree(70, 470, 3.6, '#ffa9c6') + bush(960, 470, 1.5, { dots: '#ffffff' }) + lawn(16, { y: 520, w: 1024, h: 84 }) + mushroom(150, 478, 1.1)
const wet = drawing => recoloured(drawing, colour => mix(colour, '#6f7cb8', 0.3))
const showery = wet(hilltop(['#8f9cd6', '#c3cbe8', '#e6e9f2'], cloud(240, 90, 1.3, '#c3c9e6') + cloud(860, 130, 1.2, '#c3c9e6')))

const dry = { data: { z: 99 } }   // in front of the rain
const me = hero('dino'), sitting = hero('dino', { sits: true })
const frontDoor = place(door(42, 68, '#5cb8f0'), 0, -24, { size: 4 })
// A knock opens the child's door.
const atHome = dressed(me, 'door', { shut: frontDoor, dark: atNight(frontDoor), open: '' }, { on: 'all' })
const indoors = door => together(showing('door', door, 'stand'), { hips: { size: [0.01] } }), opens = does => showing('door', 'open', does)
const knocks = effect('knock')

export default story({
  shelf: ['mirel', 0, 0],
  version: 5,
  title: ['비 오는 날의\n소풍', 'The Rainy\nPicnic'],
  colour: '#ff7fa8',
  cover: { page: 7, at: [550, 307], width: 796 },
  music: songs.meadow,
  cast: { me, mirel: friend('mirel'), dabu: friend('dabu'), gavi: friend('gavi'), basket, apple, sandwich, raincloud, sunshine, butterfly },
  roles: { me: ['나', 'Me'], mirel: ['미렐', 'Mirel'], dabu: ['다부', 'Dabu'] },
  pages: [
    {
      text: ['똑똑! 미렐이 소풍 가재요.\n문을 두드려 {name}를 불러 주세요!', 'Knock, knock! Mirel wants a picnic.\nTap the door to call {name}!'],
      scene: doorstep(skies.morning), sound: knocks,
      who: {
        sunshine: { at: [810, 120], flies: true, does: shine, tap: beam, sound: 'twinkle' },
        me: { at: [300, 482], is: atHome, flies: true, does: indoors('shut'), tap: toggles(opens('cheer'), opens('stand'), opens('hop')),
          says: ['나도 갈래!', 'Me, too!'] },
        mirel: { at: [540, 486], does: 'wave', tap: 'cheer', says: ['소풍 가자!', 'Let\'s have a picnic!'] },
      },
      order: ['me'],
    },
    {
      text: ['{name}가 도시락을 싸요.\n빨간 사과를 바구니에 쏙 넣어 주세요!', '{name} packs the lunch.\nPut the red apple into the basket!'],
      scene: kitchen(1024, 614) + table,
      who: {
        me: { at: [240, 484], tap: 'hop', says: ['사과 좋아!', 'I love apples!'] },
        mirel: { at: [830, 486], flip: true, does: 'point', tap: 'cheer', says: ['맛있겠다!', 'That looks yummy!'] },
        basket: { at: [610, 376], size: 0.9, flies: true, does: hiding('apple'), sound: 'chime' },
        apple: { at: [425, 374], sways: 'quivers', drag: { to: 'basket', then: { basket: becomes(jiggle, 'still') } } },
      },
    },
    {
      text: ['하나 둘, 하나 둘! 언덕으로 걸어가요.\n"나도 갈래!" 다부도 달려와요.', 'Step, step, step, off to the hill!\n"Me, too!" calls Dabu.'],
      scene: lane, background: ['right', 14],
      who: {
        raincloud: { at: [150, 170], size: 0.45, flies: true, tap: 'talk', says: ['나도…', 'Me, too...'] },
        me: { at: [300, 476], is: holding(me, place(shutUmbrella, 0, 60, { size: 0.8 })), does: 'walk', tap: 'hop', says: ['하나, 둘!', 'One, two!'] },
        mirel: { at: [500, 478], is: holding(friend('mirel'), place(fullBasket, 0, 66, { size: 0.4 })), does: 'walk', tap: 'dance',
          says: ['해가 났는데 우산을?', 'An umbrella? But it\'s sunny!'] },
        dabu: { at: [730, 480], does: 'walk', comes: { from: [1130, 480], seconds: 3 }, tap: 'wave', says: ['나도 갈래!', 'Me, too!'] },
        butterfly: { at: [400, 170], flies: true, does: flutter, wanders: [290, 110, 420, 90], tap: loop, sound: 'sparkle' },
      },
    },
    {
      text: ['다 왔어요! 돗자리를 활짝 펴요.\n어? 산 위에서 누가 내려다봐요.', 'Here we are! Out comes the blanket.\nWho is that, over the mountain?'],
      scene: hilltop(skies.day, cloud(300, 110, 0.8)) + leaning + blanket(450, 452, 560) + lunch,
      who: {
        sunshine: { at: [560, 100], size: 0.9, flies: true, does: shine, tap: beam, sound: 'twinkle' },
        raincloud: { at: [770, 200], size: 0.55, flies: true, tap: 'talk', says: ['나도…', 'Me, too...'] },
        mirel: { at: [280, 456], is: friend('mirel', { sits: true }), tap: 'wave', says: ['꽃들아, 안녕!', 'Hello, flowers!'] },
        dabu: { at: [620, 456], is: friend('dabu', { sits: true }), does: 'hungry', tap: 'talk', says: ['아, 배고파!', 'I\'m so hungry!'] },
        me: { at: [450, 474], is: sitting, tap: 'wave', says: ['안녕!', 'Hello!'] },
        pink: { at: [850, 482], is: bloom('#ff9fc4'), tap: 'dance', says: ['어서 와!', 'Welcome!'] },
        white: { at: [945, 496], is: bloom('#ffffff'), size: 0.85, tap: 'hop', sound: 'boing' },
      },
      order: ['raincloud', 'pink', 'dabu'],
    },
    {
      text: ['어? 먹구름이 몰려와요.\n톡, 톡, 후드득! 비가 내려요.', 'Oh! A big grey cloud rolls in.\nDrip, drop! It starts to rain.'],
      scene: showery + wet(leaning + blanket(450, 452, 560) + lunch), weather: ['rain', 900], sound: effect('rain', { loud: -25 }),
      who: {
        raincloud: { at: [640, 170], flies: true, does: 'sad', comes: { from: [1200, 150], moving: 'sad', seconds: 2.5 }, tap: 'cry',
          sound: 'rain' },
        mirel: { at: [280, 462], does: 'sad', tap: 'surprise', says: ['앗, 차가워!', 'Oh, that\'s cold!'] },
        dabu: { at: [620, 462], does: 'sad', tap: 'cry', says: ['도시락이 젖겠어!', 'Our lunch will get wet!'] },
        me: { at: [450, 478], does: 'hungry', tap: 'shake', says: ['어떡하지?', 'What shall we do?'] },
      },
    },
    {
      text: ['{name}가 우산을 가져왔어요!\n친구들 위로 활짝 펴 주세요.', '{name} has an umbrella!\nQuick, hold it over everybody!'],
      scene: showery, weather: 'rain',
      who: {
        raincloud: { at: [870, 190], size: 0.8, flies: true, does: 'sad', tap: 'cry', sound: 'rain' },
        shelter: { at: [510, 470], is: openUmbrella, does: hiding('body'), sound: 'whoosh' },
        mirel: { at: [370, 480], size: 0.9, does: 'sad', tap: 'shake', sound: 'boing' },
        dabu: { at: [650, 480], size: 0.9, does: 'sad', tap: 'shake', sound: 'boing' },
        me: { at: [510, 484], size: 0.9, tap: 'call', says: ['다 같이 꼭 붙어!', 'Squeeze up, everybody!'] },
        umbrella: { at: [150, 478], is: shutUmbrella, sways: 'quivers', drag: { to: [260, 0, 500, 490], then: {
          shelter: becomes({ length: 0.6, body: { wide: [0.1, 1.1, 1] } }, 'still'), mirel: becomes('cheer', 'stand'),
          dabu: becomes('cheer', 'stand'), me: becomes('cheer', 'stand'),
        } } },
      },
      order: ['umbrella'],
    },
    {
      text: ['어? 비가 아니라 눈물이네! "나도 갈래!"\n우는 구름에게 사과를 주세요.',
        'It isn\'t rain, it\'s tears! "Me, too!" sobs the cloud.\nGive the poor thing the apple!'],
      scene: showery + oval(380, 468, 300, 40, '#a2df66', { see: 0.7 }) + wet(place(halfBasket, 640, 470, { size: 0.5 })), weather: ['rain', 910],
      music: songs.letters,
      who: {
        shelter: { at: [380, 462], ...dry, is: openUmbrella, tap: jiggle, sound: 'twinkle' },
        mirel: { at: [235, 462], ...dry, size: 0.9, tap: 'dance', says: ['통통통!', 'Pitter, patter!'] },
        dabu: { at: [525, 462], ...dry, size: 0.9, tap: 'dance', says: ['하나도 안 젖어!', 'Nice and dry!'] },
        me: { at: [380, 470], ...dry, size: 0.9, does: 'wave', tap: 'dance', says: ['이리 와!', 'Come here!'] },
        raincloud: { at: [826, 276], ...dry, flies: true, does: 'cry', tap: 'talk', says: ['나도 사과 좋아해!', 'I love apples, too!'],
          later: { says: ['아삭아삭! 나도 소풍 왔다!', 'Crunch! A picnic for me, too!'] } },
        apple: { at: [750, 478], ...dry, sways: 'quivers', drag: { to: 'raincloud', then: { raincloud: becomes('eat', 'wave') } } },
      },
      order: ['raincloud', 'apple', 'me'],
    },
    {
      text: ['구름이 웃자 비가 뚝 그쳤어요.\n{name}도 가비처럼 첨벙첨벙!', 'The cloud smiles, and the rain stops.\n{name} jumps in the puddles with Gavi!'],
      scene: meadow(1024, 614, { time: 'morning', sunAt: -1, flowers: 5 }) +
        reeds(850, 480, 1.5) + rock(170, 480, 1.2),
      who: {
        raincloud: { at: [250, 150], size: 0.7, flies: true, does: 'wave', tap: 'cheer', says: ['내가 만든 웅덩이야!', 'I made those puddles!'] },
        drops: { at: [680, 470], is: splashes, flashes: 'slowly' },
        gavi: { at: [680, 472], is: wading(friend('gavi'), puddle(0, -2, 140) + puddle(200, -52, 50)), flies: true, does: 'hop',
          tap: andThen('cheer', 'dance'), says: ['개굴개굴, 신난다!', 'Ribbit! What fun!'] },
        me: { at: [350, 472], is: wading(me, puddle(0, -4, 140)), flies: true, tap: 'cheer', sound: 'splash' },
      },
      order: ['me', 'gavi', 'raincloud'],
    },
    {
      text: ['구름이 무지개를 띄웠어요. "내일 또 오자!"\n배고픈 다부에게 샌드위치를 주세요.',
        'The cloud makes a rainbow. "Again tomorrow?"\nGive hungry Dabu a sandwich.'],
      scene: hilltop(skies.day, rainbow(560, 400, 340)) + blanket(512, 452, 680), sound: 'sparkle',
      who: {
        raincloud: { at: [932, 416], size: 0.6, does: 'wave', tap: 'cheer', says: ['내일 또 오자!', 'Again tomorrow!'] },
        mirel: { at: [250, 458], is: holding(friend('mirel', { sits: true }), bite, { hand: 'L' }), tap: 'eat', says: ['냠냠!', 'Yum yum!'] },
        me: { at: [410, 470], is: holding(sitting, bite), tap: 'eat', sound: 'munch' },
        dabu: { at: [770, 466], is: friend('dabu', { sits: true }), does: 'hungry', tap: 'talk',
          says: ['내 배는 소풍이 제일 좋대!', 'My tummy loves picnics!'], later: { says: ['냠냠, 고마워!', 'Yum! Thank you!'] } },
        sandwich: { at: [590, 474], sways: 'quivers', drag: { to: 'dabu', then: { dabu: becomes('eat', 'wave') } } },
      },
      order: ['dabu', 'sandwich', 'raincloud'],
    },
    {
      text: ['똑똑! 한밤중에 누가 {name}를 불러요.\n"이제 내일이야?"', 'Knock, knock, in the middle of the night!\n"{name}, is it tomorrow yet?"'],
      scene: atNight(doorstep(skies.night) + place(fullBasket, 850, 486, { size: 0.6 })) + place(stars(150, 240, 8), 690, 0) + moon(880, 110) +
        place(arch(42, 68, down('#fff3b8', '#ffc46e')), 300, 458, { size: 4 }),
      music: songs.letters, sound: knocks,
      who: {
        me: { at: [300, 482], is: atHome, flies: true, does: indoors('dark'), tap: toggles(opens('surprise'), showing('mood', 'happy', opens('sleep')), opens('shake')),
          says: ['아함, 아직 밤이야.', 'Not yet! It\'s still night.'] },
        raincloud: { at: [600, 486], tap: 'hop', says: ['그럼 지금은?', 'And now?'] },
      },
      order: ['me', 'raincloud', 'me'],
    },
  ],
})
