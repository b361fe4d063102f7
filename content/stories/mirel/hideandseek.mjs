// Hide-and-seek in the pumpkin garden. Wobin hides too well, but the child won't stop until everybody is found.
// And the snail counts to a hundred.
import {
  alive, around, bead, both, box, cloud, disc, down, egg, fence, friend, glow, hill, icon, lighter, matt, mushroom, oval, picture, place, plump,
  posed, rod, rounded, rows, several, shade, shape, skies, sky, slab, solid, songs, spin, stagecraft, stroke, together, tree, tuft, withPart,
} from '../../kit.mjs'
import { hideout, jiggle, opens, peeks, popsUp, rustles, softly, swinging, unseen } from '../manuscript.acting.mjs'
import { answer, becomes, ends, hero, holds, justOnce, keeps, story, toggles } from '../manuscript.mjs'
import { dressed, pumpkin, showing } from '../manuscript.scenery.mjs'

// ---- things -------------------------------------------------------------------------------------------------------------
const autumn = ['#ff9a3c', '#ffc93c', '#f2703f', '#e8b04a'], soil = '#c9946a', clay = '#f0936e'
const leaf = (x, y, size, turn, colour) => place(plump('M0 30C-34 10 -24 -22 0 -36C24 -22 34 10 0 30Z', colour, 2) +
  stroke('M0 40V-18M0 10l-11 -10M0 0l11 -10', shade(colour, 0.5), 2.5), x, y, { size, turn })
const falling = several(9, i => leaf(60 + i * 113, 50 + i * 197 % 510, 0.5, i * 70, autumn[i % 4]))
const sunflower = (tall = 300) => rod(`M0 0V${-tall}`, '#6cbe4e', 13) + both(s => leaf(s * 34, -90 + s * 16, 1.1, s * 64, '#7fce54')) +
  place(around(13, plump(egg(0, -54, 14, 24), '#ffd23e', 2)) + bead(0, 0, 38, '#b9835a'), 0, -tall)
const cabbage = (x, y, size = 1) => place(around(6, plump(egg(0, -22, 22, 18), '#6cc26e', 2)) + solid(egg(0, 0, 22), '#c6ec92'), x, y, { size })
const flowerpot = (colour, who) => hideout(solid(rounded(14, [-88, -140], [88, -140], [66, 0], [-66, 0]), colour,
  stroke('M-90 -60q22 -22 44 0t44 0t44 0t44 0', '#fff6ea', 8)) + solid(slab(-100, -150, 100, -112, 14), lighter(colour, 0.15)),
  leaf(-20, -166, 0.8, -40, '#7fce54') + leaf(20, -166, 0.8, 40, '#6cc26e'), 140, who, who === 'mirel' ? 0.68 : 0.58)
const pile = solid('M-170 0Q-150 -190 0 -200Q150 -190 170 0Z', autumn[3]) +
  several(44, i => leaf(Math.sin(i * 2.4) * (165 - i * i / 15), -14 - i * 4.2, 1, i * 97, autumn[i * i % 7 % 4]))
const foxTail = place(solid('M0 0Q20 -90 110 -110Q130 -10 0 20Z', '#ff8f38', disc(116, -110, 52, '#fff6ea')), 130, -50)
const boot = solid('M-70 -230H70V-96Q190 -96 190 -20V0H-76Z', '#ffd23e', rows([[-30, -160], [30, -120], [-24, -80], [110, -50]], (x, y) =>
  disc(x, y, 13, '#fff6ea'))) + solid(slab(-82, -246, 82, -214, 14), '#ff7d8e') + solid(slab(-84, -18, 198, 6, 10), '#ff7d8e')
const bootWithWobin = alive({ guest: [place(posed(friend('wobin'), 'wave', 0.5), 0, -40, { size: 0.85 }), 0, 0],
  tail: [rod('M40 -240q30 -50 60 -16t44 -6', '#ffadb5', 8), 40, -240], body: boot }, { foot: [0, 0] })
const found = { length: 0.8, guest: { lift: [0, 175, 160] }, tail: { see: [0] } }
const pawprint = (x, y) => oval(x, y, 13, 8, shade(soil, 0.7)) +
  rows([[17, -9], [22, 0], [17, 9]], (dx, dy) => oval(x + dx, y + dy, 5, 3.5, shade(soil, 0.7)))
const glass = rod('M40 -56L84 -8', '#a8744f', 18) + disc(0, -100, 58, '#dff6ff', { line: '#ff7d8e', width: 13, see: 0.85 }) +
  stroke('M-34 -108q6 -24 28 -28', '#ffffff', 8)
const snail = alive(icon('snail', 0, -44, 100)), ladybird = alive(icon('lady-beetle', 0, -34, 76))
const barrow = alive({
  body: rod('M-270 -130L150 -40M-130 -90V0', '#a8744f', 14) +
    solid(rounded(20, [-200, -170], [220, -170], [150, -56], [-160, -56]), '#5cb8f0', icon('sunflower', 0, -112, 76)),
  wheel: [disc(150, -40, 38, '#ffe3a3', { line: '#7d769c', width: 12 }) + stroke('M150 -72V-8M118 -40H182', '#a8744f', 6), 150, -40],
}, { foot: [0, 0] })

// ---- places -------------------------------------------------------------------------------------------------------------
const golden = ['#8fd0ff', '#dff1f5', '#fff0c4'], grass = ['#d6e08a', '#a9cc62']
const garden = (colours = golden) => sky(1024, 380, colours) + hill(1024, 614, 300, ['#f7dca0', '#e8cc84'], { swing: 18, waves: 1 }) +
  tree(20, 330, 1.5, autumn[2]) + tree(450, 340, 0.9, autumn[1]) + tree(990, 330, 1.6, autumn[0]) + box(0, 376, 1024, 240, 0, down(...grass)) +
  fence(6, 386, 31, 1.5, '#fff3e2') + several(8, i => leaf(60 + i * 128, 520 + i * 37 % 80, 0.5, i * 80, autumn[i % 4]))
const gate = garden() + tree(90, 480, 5, autumn[0]) + pumpkin(960, 600, 1.4) + pumpkin(840, 612, 0.8, '#ffc93c')
const sunflowers = sky(1024, 520, golden) + several(7, i => place(sunflower(330 + i * 67 % 130), 20 + i * 166, 500,
  { size: 0.75, turn: i % 3 * 4 - 4 })) +
  box(0, 0, 1024, 614, 0, '#fff6ea', { see: 0.45 }) + hill(1024, 614, 470, grass, { swing: 8 })
const shed = box(0, 0, 1024, 614, 0, '#a9dcd0') + several(9, i => box(i * 118 - 10, -10, 110, 480, 8, down('#c4ebdf', '#a9dcd0'))) +
  rod('M250 60H800', '#e8b57e', 14) + rows([[300, 'carrot'], [410, 'garlic'], [520, 'ear-of-corn'], [630, 'onion'], [740, 'hot-pepper']],
    (x, name) =>
    stroke(`M${x} 60v30`, '#a8744f', 3) + icon(name, x, 116, 76)) + box(0, 440, 1024, 174, 0, down('#f0cd9c', '#dcae78'))
const bed = (x, y, grows) => matt(slab(x, y, x + 340, y + 190, 30), soil) +
  several(8, i => grows(x + 52 + i % 4 * 79, y + 54 + Math.floor(i / 4) * 84))
const crops = [cabbage, (x, y) => pumpkin(x, y + 26, 0.46), (x, y) => stagecraft.carrot(x, y + 30)]
const fromAbove = picture(1400, 840, box(0, 0, 1400, 840, 0, down(...grass)), stroke('M0 420H1400M465 0V840M935 0V840', '#f8e0ae', 100),
  several(6, i => bed(50 + i % 3 * 480, i < 3 ? 130 : 520, crops[[0, 1, 2, 2, 0, 1][i]])), several(14, i => leaf(i * 103, i % 2 ? 50 +
    i * 3 : 790 - i * 2, 0.7, i * 50, autumn[i % 4])))
const inTheBoot = box(0, 0, 1024, 614, 0, down('#c9962e', '#8f6230')) + shape('M300 0H724L860 614H164Z', '#ffe9a8', { see: 0.25 }) +
  oval(512, 30, 280, 120, down('#8fd0ff', '#dff1f5'), { line: '#ff7d8e', width: 30 }) + cloud(440, 70, 0.7) + oval(512, 540, 520, 110, '#b9835a') +
  both(s => stroke(`M${512 + s * 330} 130Q${512 + s * 460} 300 ${512 + s * 430} 480`, '#e8b84e', 8, 0.6))
const inTheGrass = sky(1024, 460, golden) + several(16, i => place(plump('M-16 0Q-10 -200 30 -330Q12 -160 22 0Z', i % 2 ? '#c2e0a0' : '#a9d694'),
  i * 68, 430,
  { size: 0.7 + i * 7 % 5 / 9, flip: i % 3 === 0 })) + box(0, 410, 1024, 204, 0, down('#e3b88c', soil)) + mushroom(990, 440, 5) +
  tuft(30, 620, 7) +
  several(5, i => pawprint(452 + i * 50, 474 - i % 2 * 26))
const lane = garden(skies.evening) + box(0, 440, 1024, 66, 0, '#f0cd9c') + rows([140, 420, 760], (x, i) => pumpkin(x, 420, 0.6 + i % 2 * 0.2)) +
  rows([300, 640, 920], x => disc(x, 300, 50, glow('#fff0a8')) + icon('red-paper-lantern', x, 300, 48))

const me = hero('dino'), counting = together('talk', { armL: { turn: [163], size: [1.4] }, armR: { turn: [-163], size: [1.4] } })
const hulmHiding = { ...withPart(friend('hulm'), 'flower', { on: 'all', shows: sunflower(260) }), reach: 440 }
const medal = icon('sports-medal', 0, -64, 54), champion = shows => dressed(friend('wobin'), 'medal', shows, { on: 'body' })
const away = (to, then, says) => ({ says, runs: { to, seconds: 1.6, then } })
const aboard = { flies: true, size: 0.8 }

export default story({
  shelf: ['mirel', 0, 1],
  version: 6,
  title: ['꼭꼭 숨어라,\n워빈', 'Where Is\nWobin?'],
  colour: '#ff9a3c',
  cover: { page: 8, at: [540, 310], width: 680 },
  music: songs.friends,
  cast: { me, snail, ladybird, barrow, mirel: friend('mirel'), hulm: friend('hulm'), fennic: friend('fennic'), wobin: friend('wobin') },
  roles: { me: ['나', 'Me'], wobin: ['워빈', 'Wobin'], mirel: ['미렐', 'Mirel'], hulm: ['훌름', 'Hulm'] },
  pages: [
    {
      text: ['호박밭에서 숨바꼭질을 해요.\n{name}가 술래예요. 하나, 둘, 셋!', 'Hide-and-seek in the pumpkin patch!\n{name} counts. One, two, three!'],
      scene: gate,
      who: {
        hulm: { at: [560, 410], size: 0.8, ...away([1150, 410], answer(1, 'hop'), ['쿵쿵쿵!', 'Stomp, stomp!']) },
        fennic: { at: [740, 440], size: 0.8, ...away([1150, 440], answer(5, 'hop'), ['못 찾을걸!', 'You\'ll never find me!']) },
        mirel: { at: [880, 470], size: 0.8, ...away([1150, 470], keeps('stand'), ['숨자, 숨자!', 'Quick, hide!']) },
        wobin: { at: [440, 490], size: 0.8, ...away([1150, 490], keeps('stand'), ['쪼르르!', 'Scurry, scurry!']) },
        snail: { at: [620, 492], size: 0.8, does: 'still', tap: jiggle, says: ['하나… 둘…', 'One... two...'] },
        me: { at: [220, 486], does: counting, tap: counting, says: ['하나, 둘, 셋!', 'One, two, three!'] },
        leaves: { at: [0, 0], is: falling, scrolls: ['down', 14] },
      },
      order: ['mirel', 'fennic', 'hulm', 'wobin'],
    },
    {
      text: ['해바라기 뒤에 커다란 귀가 보여요.\n하하, 누구일까요?', 'This sunflower has very big ears.\nWho can that be?'],
      scene: sunflowers,
      who: {
        me: { at: [220, 580], size: 1.5, does: 'point', tap: 'cheer', says: ['귀가 정말 커!', 'What big ears!'] },
        hulm: { at: [660, 500], size: 1.4, is: hulmHiding, does: together('stand', { eyes: { look: ['closed'] } }),
          says: ['어떻게 알았지?', 'How did you know?'],
          tap: toggles(together('surprise', { flower: { turn: [0, 44, 40] } }), together('wave', { flower: { turn: [40] } }),
            together('cheer', { flower: { turn: [40] } })) },
      },
      order: ['me', 'hulm'],
    },
    {
      text: ['화분이 하나, 둘, 셋.\n미렐은 어느 화분에 숨었을까요?', 'One, two, three flowerpots.\nWhich one is Mirel hiding in?'],
      scene: shed,
      who: {
        frog: { at: [220, 480], is: flowerpot(clay, 'frog'), does: rustles, says: ['개굴개굴!', 'Ribbit!'] },
        chick: { at: [512, 470], is: flowerpot('#7fb8f5', 'chick'), does: rustles, says: ['삐악삐악!', 'Cheep, cheep!'] },
        mirel: { at: [800, 480], is: flowerpot('#b99cf0', 'mirel'), does: rustles, says: ['들켰다!', 'You found me!'] },
      },
      areas: [
        { box: [90, 220, 260, 280], who: 'frog', tap: holds(peeks) },
        { box: [380, 220, 260, 280], who: 'chick', tap: peeks },
        { box: [670, 220, 260, 280], who: 'mirel', tap: ends(opens) },
      ],
    },
    {
      text: ['낙엽 더미에서 꼬리가 쏙 나와 있어요.\n바스락바스락, 낙엽을 치워 보세요!', 'A fluffy tail pokes out of the leaves.\nRustle, rustle! Pull the leaves away.'],
      scene: garden() + tree(930, 470, 4.6, autumn[2]) + place(rod('M0 0V-240', '#e8b57e', 9) +
        rod('M-40 -270v30h80v-30M-13 -270v30M13 -270v30', '#8aa0c4', 7),
        830, 474, { turn: 16 }),
      who: {
        me: { at: [190, 488], does: 'point', tap: 'hop', says: ['꼬리가 다 보인다!', 'I can see your tail!'], later: { says: ['페닉 찾았다!', 'Found you, Fennic!'] } },
        fennic: { at: [590, 480], flies: true, does: unseen, sound: 'whee' },
        pile: { at: [590, 486], is: foxTail + pile, sways: 'quivers',
          drag: { to: [0, 0, 1024, 614], sound: 'whoosh', then: { fennic: becomes(popsUp('cheer'), 'dance'),
            me: becomes('hop', 'wave') } } },
        leaves: { at: [0, 0], is: falling, scrolls: ['down', 9] },
      },
    },
    {
      text: ['그런데 꼬마 워빈은 아무 데도 없어요.\n"워빈아, 어디 있니?"', 'But little Wobin is nowhere to be seen.\n"Wobin! Where are you?"'],
      scene: fromAbove,
      who: {
        mirel: { at: [278, 190], size: 0.5, does: 'call', tap: 'shake', says: ['여기도 없어!', 'Not here!'] },
        hulm: { at: [748, 470], size: 0.5, does: 'sad', tap: 'talk', says: ['그만 찾을까?', 'Shall we give up?'] },
        boot: { at: [1132, 327], is: boot, size: 0.3, does: 'still', tap: jiggle, sound: 'bump' },
        fennic: { at: [110, 330], size: 0.5, does: 'call', comes: { from: [-100, 330], then: answer(6, 'call') } },
        me: { at: [512, 336], size: 0.5, does: 'call', tap: 'call', showsAll: { seconds: 1 },
          says: ['끝까지 찾을 거야!', 'I\'ll keep looking!'] },
      },
      order: ['mirel', 'hulm', 'me'],
    },
    {
      text: ['워빈은 장화 속에 혼자 있어요.\n"다들 나를 잊어버렸나 봐."', 'Wobin is all alone in an old boot.\n"Maybe they\'ve forgotten me."'],
      scene: inTheBoot, music: songs.dusk,
      who: {
        wobin: { at: [512, 494], size: 1.6, is: friend('wobin', { sits: true }), does: 'sad', tap: 'cry',
          says: ['나 여기 있는데.', 'Here I am, in here.'] },
        ladybird: { at: [780, 470], comes: { from: [700, 130], seconds: 3, moving: swinging(8, 0.5), then: holds(jiggle) },
          tap: holds('hop'), sound: 'boing' },
      },
    },
    {
      text: ['{name}가 작은 발자국을 찾았어요!\n돋보기를 들고 발자국을 따라가 보세요.', '{name} spots some tiny footprints!\nFollow them with the magnifying glass.'],
      scene: inTheGrass,
      who: {
        snail: { at: [590, 420], tap: jiggle, says: ['스물하나… 스물둘…', 'Twenty-one... twenty-two...'] },
        boot: { at: [760, 470], is: bootWithWobin, flies: true, does: { length: 1, tail: { turn: [0, -12, 0] } }, voice: 'wobin',
          says: ['와 줬구나!', 'You came!'] },
        me: { at: [130, 560], size: 1.5, does: 'point' },
        glass: { at: [340, 440], is: glass, sways: 'quivers', drag: { to: [445, 100, 579, 514], then: { boot: ends(found) } } },
      },
      order: ['glass'],
    },
    {
      text: ['"찾았다! 네가 없으면 재미없어."\n워빈에게 숨바꼭질 왕 메달을 주세요.', '"Found you! It\'s no fun without you."\nGive Wobin the medal for best hider.'],
      scene: garden() + place(boot, 860, 470, { size: 0.55 }) + pumpkin(580, 490, 1.6) + pumpkin(60, 600, 1.3),
      who: {
        hulm: { at: [120, 420], size: 0.8, sound: softly('cheer') },
        me: { at: [330, 488], does: 'wave', sound: 'chime' },
        wobin: { at: [580, 340], is: champion({ none: '', worn: medal }), flies: true, tap: 'wave', says: ['찾아 줘서 고마워!', 'Thank you for finding me!'] },
        medal: { at: [800, 250], is: icon('sports-medal', 0, 0, 120), sways: 'floats',
          drag: { to: 'wobin', then: { wobin: becomes(showing('medal', 'worn', 'cheer'), showing('medal', 'worn', 'dance')),
            me: becomes('hop', 'cheer'), hulm: becomes('hop', 'dance') } } },
      },
    },
    {
      text: ['하나, 둘, 셋, 넷, 다섯, 그리고 {name}!\n한 명도 빠짐없이 다 함께 집에 가요.',
        'One, two, three, four, five, and {name}!\nNobody is left behind on the way home.'],
      scene: lane, background: ['left', 14], music: songs.dusk,
      who: {
        hulm: { at: [200, 480], does: 'walk', tap: justOnce('cheer'), says: ['꽉 잡아!', 'Hold on tight!'] },
        mirel: { at: [382, 380], ...aboard, tap: 'wave', says: ['내일 또 하자!', 'Again tomorrow!'] },
        me: { at: [498, 380], ...aboard, does: 'wave', tap: 'cheer', says: ['다 모였다!', 'We\'re all here!'] },
        wobin: { at: [610, 364], is: champion(medal), ...aboard, does: 'dance', tap: 'cheer', says: ['다음엔 내가 술래!', 'Next time, I\'ll count!'] },
        barrow: { at: [520, 484], flies: true, does: { length: 1.2, wheel: spin(1) } },
        snail: { at: [708, 322], size: 0.8, flies: true, does: 'still', tap: jiggle, says: ['아흔아홉, 백! 찾는다!', 'Ninety-nine, a hundred! Here I come!'] },
        fennic: { at: [880, 480], does: 'walk', tap: 'dance', sound: 'whee' },
      },
      order: ['me', 'wobin', 'snail'],
    },
  ],
})
