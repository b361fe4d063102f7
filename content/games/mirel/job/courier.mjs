// A spring morning in the village. The child rides a cargo scooter past the neighbours' cottages, with a gift on the rack.
import {
  again, alive, around, bead, box, bush, cloud, cutOut, disc, down, effect, egg, face, fence, filesOf, glow, gold, hill, house, icon,
  lighter, move, narrated, oval, picture, pivoted, place, posy, rod, rows, shadow, sheet, skeleton, skies, sky, slab, solid, spin, spot,
  standing, street, stroke, tree, voice, white, windmill, withFace,
} from '../../../kit.mjs'
import { arm, boot, gladCard, faceAt, faceWidth, hats, jacket, neighbours, thanksOf } from './job.crew.mjs'

const blue = '#4f9ff2', paint = '#ff6f6f', wood = '#e3ab6f'
const gifts = [['teddy-bear', '#ffb3cd'], ['soccer-ball', '#8fdc7a'], ['birthday-cake', '#8fd0ff'], ['automobile', '#ffdf6e']]

/** A parcel with a bow, and a picture of what is in it: the same on the tray, the rack and the signs. */
const parcel = ([name, colour]) => rows([-1, 1], s => place(solid(egg(s * 13, 0, 14, 8), paint), 0, -37, { turn: s * -20 })) +
  solid(slab(-46, -34, 46, 46, 13), colour) + bead(0, -36, 6, paint) + disc(0, 7, 35, white, { see: 0.7 }) + icon(name, 0, 6, 68)
const letterbox = solid('M-30 -66V-92Q-30 -116 0 -116Q30 -116 30 -92V-66Z', paint) + box(-17, -98, 34, 7, 3, '#8a5f6e') + bead(0, -79, 4, gold)
/** So tall that the wish is still seen over the rider's helmet. */
const sign = gift => shadow(0, -5, 30) + rod('M0 -8V-176', wood, 12) + letterbox + solid(slab(-62, -294, 62, -166, 24), wood) +
  box(-53, -285, 106, 110, 17, '#fffaf0') + place(parcel(gift), 0, -229)
const button = (gift, isChosen) => picture(160, 150, disc(80, 75, 72, isChosen ? '#fff3a8' : '#fffaf0', { line: isChosen ? gold : white, width: 5 }),
  place(parcel(gift), 80, 74, { size: 1.16 }))

const roofs = ['#ff7b6b', '#5cb8f0', '#b99cf0', '#4cc7ae', '#ff8fb5']
/** 400 by 300 points; the sign is put up at its right end. */
const home = ({ figure, colour, n }, moment) =>
  house(146, 290, 1.42, { walls: lighter(colour, 0.3), tiles: roofs[n % 5], paint: roofs[(n + 2) % 5], open: true }) +
  bush(44, 292, 0.7, { dots: white }) + standing(figure, 196, 290, 0.62, 'wave', moment)

// Twice the screen's width, and its ends meet.
const village = sky(2048, 380, skies.morning) +
  rows([[240, 120, 0.8], [760, 150, 0.55], [1300, 110, 0.9], [1780, 150, 0.6]], (x, y, size) => cloud(x, y, size)) +
  hill(2048, 400, 250, ['#c4ecc4', '#aee2b0'], { swing: 30, waves: 3 }) + windmill(520, 280, 0.6) + windmill(1500, 262, 0.5) +
  hill(2048, 400, 306, ['#c6ec92', '#a3da70'], { swing: 12, waves: 4 }) +
  rows([[110, 1.2], [190, 0.85], [700, 1], [980, 1.3], [1240, 0.9], [1700, 1.2], [1900, 0.95]], (x, size, i) =>
    tree(x, 334, size, i % 2 ? '#8fd878' : '#ffc4d8')) +
  rows([260, 780, 1320, 1740], x => fence(x, 348, 9, 0.9) + posy(x - 30, 350, 0.7)) + street(2048, 500, 352, { pavement: 30, lined: false }) +
  box(0, 484, 2048, 180, 0, down('#a2df66', '#6cc24e'))

// The scooter and its rider, about the place where the game puts them. The road is 108 points below.
const wheel = x => solid(egg(x, 86, 23), '#5a5078') + place(solid(egg(0, 0, 13), '#fff6ea') + around(4, disc(0, -7, 2.4, paint)), x, 86)
const head = [38, -78]
const helmet = stroke('M-51 0Q-46 50 0 53Q46 50 51 0', gold, 6) +
  solid('M-58 4Q-66 -76 0 -76Q66 -76 58 4Q48 4 46 -16Q0 -52 -46 -16Q-48 4 -58 4Z', blue, stroke('M0 -80V-30', gold, 13))
const scooter = solid(slab(-122, 74, 10, 86, 6), wood) + rod('M-120 76V46', wood, 7) +
  solid('M-8 88Q-14 44 20 44H52Q62 76 84 76Q104 70 104 6H122Q140 50 150 74Q120 64 108 92H-8Z', paint, stroke('M4 66H44', white, 5)) +
  solid(slab(-2, 36, 62, 50, 7), '#8a5f6e') + rod('M114 10L106 -6H92', '#dfe6f7', 8) + disc(146, 16, 26, glow('#fff6c4')) +
  solid(egg(128, 16, 10, 13), '#ffe97f')
const rider = place(place(jacket(blue, gold), 0, 6, { size: 0.88 }), ...head) + rod('M44 36L74 42L78 62', '#5a6cc0', 21) + boot(84, 78, gold) +
  place(arm(1, [60, 70], blue) + arm(-1, [44, 82], blue), ...head)
const parts = { back: [wheel(-70), -70, 86, 'all'], front: [wheel(124), 124, 86, 'all'], body: scooter + rider,
  helmet: place(helmet, head[0], head[1] + 4) }
const driver = { ...withFace(alive(parts), 'face0', { at: head, width: faceWidth, under: 'helmet', face: face('smile') }), shadow: 0 }
const riding = move(0.66, { back: spin(), front: spin(), body: { lift: again(2, 0, 2) } })

const lifted = 46                                                   // clear of the words and cards
const show = isOver => picture(1024, 614, place(village + place(home(neighbours[1], 0.3), 590, 72) +
  (isOver ? standing(neighbours[2].figure, 910, 366, 0.62, 'cheer', 0) + icon('wrapped-gift', 720, 332, 80)
    : place(sign(gifts[0]), 926, 372)) +
  shadow(336, 470, 190) + place(parts.back[0] + parts.front[0] + parts.body + place(place(face('happy'), 0, 0, { size: 0.34 }) +
    place(helmet, 0, 4), ...head) + (isOver ? '' : place(parcel(gifts[0]), -67, 30)), 320, 330, { size: 1.3 }), 0, -lifted),
  rows([[40, 590], [120, 610], [900, 608], [984, 586]], (x, y) => posy(x, y, 1.2)))
const titleFace = faceAt(369, 229 - lifted, 1.3)

export default {
  game: [2, 2],
  tile: box(0, 0, 118, 118, 0, down('#a5e1ff', '#b8ea86')) + place(parts.back[0] + parts.front[0] + parts.body +
    place(place(face('happy'), 0, 0, { size: 0.34 }) + helmet, ...head) + place(parcel(gifts[0]), -67, 30), 54, 68, { size: 0.39 }),
  files: lang => ({
    ...narrated({
      opText: lang('친구들이 선물을 기다려요. 배달하러 가요!', 'Your friends are waiting for their gifts. Off we go!'),
      edText: lang('선물을 모두 배달했어요!', 'You delivered every gift!'),
      opVal: titleFace, edVal: titleFace,
    }),
    'title.mp3': voice(lang('선물 배달 왔어요!', 'Special delivery!')),
    'narr_01.mp3': voice(lang('팻말을 보고, 똑같은 선물을 눌러요!', 'Look at the sign, and tap the same gift!')),
    'card_0.mp3': effect('chime', { loud: -26 }),
    ...filesOf(neighbours, one => ({ [`snd_char${one.n}.mp3`]: thanksOf(lang, one) })),
    'op.jpg': show(false), 'ed.jpg': show(true), ...hats(place(helmet, 0, 4), 1.3),

    'bg.jpg': picture(2048, 614, village),
    '3_1.png': pivoted(oval(24, 0, 136, 10, '#4b3a63', { see: 0.2 })),
    'x.png': picture(140, 140, stroke('M30 30L110 110M110 30L30 110', white, 36), rod('M30 30L110 110M110 30L30 110', '#ff5d5d', 22)),
    'job_delivery.json': skeleton(driver, { 1: riding }, { names: { face0: 'source/3_5_head' } }),
    'data_item.plist': sheet({
      '5_1.png': cutOut(solid(slab(84, 490, 930, 610, 34), wood, stroke('M84 530H930M84 570H930', '#cf9558', 3)), spot(507, 549)),
      ...filesOf(neighbours, one => ({
        [`1_${one.n}.png`]: picture(400, 304, home(one, 0.2)),
        [`1_${one.n}_2.png`]: picture(400, 304, home(one, 0.45)),
      })),
      ...filesOf(gifts, (gift, i) => ({
        [`2_${i + 1}.png`]: picture(132, 304, place(sign(gift), 66, 300)),
        [`4_${i + 1}.png`]: picture(100, 108, place(parcel(gift), 50, 54)),
        [`${i + 6}_1.png`]: button(gift, false),
        [`${i + 6}_2.png`]: button(gift, true),
      })),
    }),
    'data_card.plist': sheet(filesOf(neighbours, one => ({ [`${one.n}.png`]: gladCard(one, icon('wrapped-gift', 316, 326, 110)) }))),
  }),
}
