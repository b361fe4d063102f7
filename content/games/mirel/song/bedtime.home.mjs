// The bedtime song's evening at home: the wardrobe, the clock, and four bedrooms.
import {
  around, bead, block, books, both, box, byMoonlight, cream, cropped, disc, down, each, effect, egg, filesOf, frame, friend, glow, gold,
  icon, lighter, looking, moon, oval, picture, pivoted, place, plant, plump, posed, rod, rounded, rug, several, shade, shadow, shape,
  sheet, shelf, skeleton, slab, solid, star, stars, stroke, together, voice, walls, white, wood, words,
} from '../../../kit.mjs'
import { daywear } from './bedtime.clothes.mjs'
import { grounded } from './songs.pack.mjs'

// `bed` is how far below the top the sleeper and the blanket lie, and `stool` where the folded blanket waits: see BedtimeRoom.cpp.
const homes = {
  fennic: { room: 'd', colour: '#4fc4a0', wall: '#ffdfb8', toy: 'rocket', bed: [275, 463], stool: 797 },
  sisel: { room: 'a', colour: '#9a7bf0', wall: '#ffd6e0', toy: 'yarn', bed: [308, 489], stool: 212, lamp: 208 },
  gavi: { room: 'b', colour: '#ff8a6b', wall: '#c9ecd8', toy: 'duck', bed: [308, 463], stool: 206 },
  mirel: { room: 'c', colour: '#5aa8f5', wall: '#e0d6fa', toy: 'teddy-bear', bed: [300, 471], stool: 737 },
}
const colourOf = name => homes[name]?.colour ?? '#ff8fb5'

export const nightcap = colour => solid('M-34 0Q-26 -52 14 -52Q52 -48 60 -8Q44 -26 30 -24L34 0Z', colour, star(-4, -28, 8, cream)) +
  solid(slab(-38, -10, 38, 8, 9), cream) + bead(60, -4, 11, cream)
const pyjamaTop = colour => solid('M-26 -112H26Q50 -84 50 -34Q48 -18 0 -16Q-48 -18 -50 -34Q-50 -84 -26 -112Z', colour,
  each([[-28, -44], [28, -44], [-22, -76], [22, -76]], ([x, y]) => star(x, y, 8, cream)), each([-84, -62, -40], y => disc(0, y, 4, white)))
export const inPyjamas = (name, sits = false) =>
  friend(name, { isBare: true, sits, wears: { head: place(nightcap(colourOf(name)), 0, name === 'gavi' ? -214 : -208, { size: 0.9 }),
    body: pyjamaTop(colourOf(name)) } })
const pyjamas = colour => both(s => solid(slab(s * 22 - 19, 10, s * 22 + 19, 84, 9), colour, box(-50, 70, 100, 14, 0, cream)) +
  place(solid(slab(-14, 0, 14, 62, 11), colour, box(-16, 48, 32, 14, 0, cream)), s * 28, -62, { turn: s * -40 })) +
  place(pyjamaTop(colour), 0, 44)

// Fresh from the bath; from its third move on it wears its pyjamas.
const towel = solid('M-44 -78Q0 -68 44 -78Q54 -50 50 -22Q0 -12 -50 -22Q-54 -50 -44 -78Z', white, stroke('M-54 -36Q0 -26 54 -36', '#8fcbff', 7))
function bather(name) {
  const dressed = inPyjamas(name), worn = slot => dressed.slots.find(s => s.name === slot).looks.plain
  const looks = { clothes: { towel, worn: worn('clothes') }, hat: { none: '', worn: worn('hat') } }
  const figure = { ...dressed, slots: dressed.slots.map(s => ({ ...s, looks: looks[s.name] ?? s.looks })) }
  const ready = does => together(does, { clothes: { look: ['worn'] }, hat: { look: ['worn'] } })
  return skeleton({ ...grounded(figure), reach: 360 }, [yawning, 'shake', ready('cheer'), ready('wave'), ready('walk')], { size: 1.35, middle: 165 })
}
const yawning = together('stand', looking([[0, 'open'], [1.5, 'closed'], [2.6, 'open']],
  [[0, 'smile'], [1.4, 'o'], [1.7, 'gape'], [2.5, 'smile']]),
  { armR: { turn: [[0, 0], [1.3, 0], [1.8, -110], [2.5, -110], [3, 0]] } })

const nightWindow = (x, y, curtain) => place(block(-84, -84, 168, 172, 26, white) + box(-72, -72, 144, 144, 18, down('#3a3a94', '#7a68c4')) +
  place(stars(124, 124, 8), -62, -62) + moon(16, -10, 24) +
  both(s => plump(`M${s * 100} -96H${s * 46}Q${s * 56} -10 ${s * 84} 20L${s * 76} 96H${s * 104}Z`, curtain)) + rod('M-112 -96H112', wood, 10),
  x, y)
const parlour = ({ wall }) => walls(1024, 614, 440, wall, { paper: 'dots' })
const dressingRoom = home => parlour(home) + rug(512, 520, { w: 400, colour: lighter(home.colour, 0.6) }) +
  nightWindow(280, 170, lighter(home.colour, 0.4)) +
  shelf(760, 190, { on: books(-46, 0) + icon(home.toy, 46, -34, 70) }) + plant(790, 452) + shadow(240, 478, 50) + icon('basket', 240, 434, 100)
const hallway = home => parlour(home) + rug(230, 566, { w: 300, colour: lighter(home.colour, 0.6) }) + plant(60, 452) + icon(home.toy, 420, 448, 70) +
  shadow(708, 572, 190) + both(s => rod(`M${708 + s * 110} 500L${708 + s * 146} 560`, '#e8a020', 24) +
    place(solid('M-70 20Q-66 -46 0 -48Q66 -46 70 20Z', gold) + bead(0, -54, 11, gold), 708 + s * 138, 146, { turn: s * 36 }))

// The wardrobe: a door is 370 wide, and its shelves are 200 x 307.
const doorColour = '#f0b779'
const door = flip => cropped(picture(370, 614,
  place(block(-190, -20, 372, 660, 22, doorColour) + box(66, 14, 100, 586, 22, lighter(doorColour, 0.3)) +
    each([110, 504], y => star(116, y, 22, cream)), 185, 0, { flip })))
const handle = picture(130, 170, place(rod('M0 -56V56', '#ff6f9c', 34) + both(s => bead(0, s * 56, 24, gold)), 65, 85))
const niche = picture(200, 307, box(10, 16, 184, 276, 24, shade(doorColour, 0.5)), box(14, 24, 176, 264, 20, down('#f8e2bc', '#fff6e3')),
  rod('M18 58H186', wood, 8))
const hung = drawing => pivoted(stroke('M0 -62V-88Q0 -100 10 -96M-44 -48L0 -68L44 -48', '#b9835a', 5) + drawing, { size: [200, 307] })
const arrow = (long, colour) => solid(rounded(9, [-long, -22], [long - 62, -22], [long - 62, -52], [long, 0], [long - 62, 52],
  [long - 62, 22], [-long, 22]), colour)

// The clock. Its hands have the same colours in the thought.
const [hourColour, minuteColour] = ['#f4574f', '#3f8ff2']
const hand = (long, wide, colour) => solid(rounded(5, [-wide / 2, -4], [-wide / 2, 40 - long], [-wide, 40 - long], [0, -long],
  [wide, 40 - long],
  [wide / 2, 40 - long], [wide / 2, -4]), colour)
const [hourHand, minuteHand] = [hand(120, 24, hourColour), hand(184, 20, minuteColour)]
const dial = solid(egg(0, 0, 222), '#ff9f8a') + disc(0, 0, 198, down(white, cream)) +
  around(60, i => disc(0, -188, i % 5 ? 2 : 4.5, '#d9b99b')) +
  several(12, i => words(String(i + 1), 152 * Math.sin((i + 1) * Math.PI / 6), -152 * Math.cos((i + 1) * Math.PI / 6), 46, '#6b5a94'))
const bedtimes = [[8, 45], [10, 30], [9, 15], [8, 10], [7, 0]]
const thinkingOf = (hour, minute) => pivoted(bead(64, 150, 9, white) + bead(84, 124, 14, white) +
  oval(0, -14, 146, 130, white, { line: gold, width: 5 }) +
  place(dial + place(minuteHand, 0, 0, { turn: minute * 6 }) + place(hourHand, 0, 0, { turn: hour * 30 + minute / 2 }) +
    bead(0, 0, 22, gold), 0, -38, { size: 0.43 }) +
  words(`${hour}:${String(minute).padStart(2, '0')}`, 0, 84, 42, '#6b5a94'))

// A bed is seen from above its foot, and grows wider towards it. All is drawn around the sleeper's place.
const footboard = colour => solid('M-190 286V244Q0 214 190 244V286Z', lighter(colour, 0.45),
  each([-110, 0, 110], x => star(x, 260, 12, cream))) + both(s => rod(`M${s * 192} 226V290`, wood, 24) + bead(s * 192, 212, 18, gold))
const linen = '#fff8f0', crease = '#e3d6ea'
const bedstead = colour => shape(rounded(24, [-168, 20], [168, 20], [212, 298], [-212, 298]), '#7a4a3a', { see: 0.1 }) +
  both(s => rod(`M${s * 152} -120V30`, wood, 20) + bead(s * 152, -132, 15, gold)) +
  solid('M-144 -40V-108Q0 -200 144 -108V-40Z', lighter(colour, 0.45), star(-104, -102, 12, cream), star(104, -102, 12, cream)) +
  solid('M-146 -60H146L188 270H-188Z', wood) +
  solid('M-112 -76H112Q138 -76 140 -50L174 260H-174L-140 -50Q-138 -76 -112 -76Z', linen,
    each([-90, -30, 30, 90], x => stroke(`M${x} -76L${x * 1.3} 260`, lighter(colour, 0.82), 14))) +
  solid('M-122 -70Q0 -50 122 -70Q108 -8 128 54Q0 40 -128 54Q-108 -8 -122 -70Z', white, oval(0, -4, 84, 48, crease),
    both(s => stroke(`M${s * 108} -56L${s * 82} -38M${s * 112} 42L${s * 86} 26`, crease, 4))) +
  oval(0, 104, 80, 66, shade(linen, 0.5), { see: 0.25 }) + footboard(colour)
const quilt = (colour, top) => solid(`M-160 ${top}Q0 ${top - 22} 160 ${top}L186 262H-186Z`, colour,
  several(12, i => star(i % 4 * 84 - 138 + (i >> 2) % 2 * 30, 214 - (i >> 2) * 50, 15, cream))) +
  solid(`M-164 ${top - 6}Q0 ${top - 30} 164 ${top - 6}L170 ${top + 26}Q0 ${top + 4} -170 ${top + 26}Z`, lighter(colour, 0.7)) +
  footboard(colour)
const foldedQuilt = colour => each([36, 4, -28], y =>
  solid(slab(-82, y - 22, 82, y + 22, 22), colour, each([-44, 0, 44], x => star(x, y, 10, cream))))
const sconce = isOn => (isOn ? disc(0, 0, 110, glow('#fff0a0')) : '') + rod('M26 10V62', '#c9b4a0', 4) +
  bead(26, 68, 12, isOn ? '#ff6f9c' : '#8a78b8') +
  bead(0, 22, 20, isOn ? '#fffbd6' : '#9a94c4') +
  solid('M-30 -56H30L60 18Q0 30 -60 18Z', isOn ? gold : '#8a80c4', star(0, -14, 17, isOn ? white : '#b4aee0'))
const stool = shadow(0, 66, 70) + both(s => rod(`M${s * 44} 22L${s * 54} 60`, wood, 14)) + solid(slab(-70, 0, 70, 28, 14), wood)
const nightstand = colour => shadow(0, 0, 62) + both(s => rod(`M${s * 38} -16V-4`, wood, 12)) + block(-52, -84, 104, 72, 12, wood) +
  block(-42, -68, 84, 44, 10, lighter(colour, 0.55)) + bead(0, -46, 7, gold) + block(-60, -94, 120, 16, 8, lighter(wood, 0.3)) +
  place(books(0, 0), -14, -94, { size: 0.7 }) + icon('alarm-clock', 36, -114, 44)
const slippers = colour => both(s => place(plump(egg(0, 0, 15, 27), cream) + plump(egg(0, 11, 17, 19), colour) + bead(0, 14, 7, white),
  s * 20, s * 4, { turn: s * -10 }))
const casement = [860, 150]
const bedroom = home => {
  const opposite = x => home.stool > 512 ? x : 1024 - x   // of the stool
  return walls(1024, 614, 290, home.wall, { paper: 'dots' }) + oval(512, 500, 400, 104, lighter(home.colour, 0.5)) +
    oval(512, 500, 370, 88, lighter(home.colour, 0.72)) + nightWindow(...casement, lighter(home.colour, 0.4)) +
    frame(74, 150, { shows: star(0, 0, 20, gold) }) + rod(`M${home.lamp ?? 199} 0V120`, wood, 6) + plant(70, 326) +
    place(nightstand(home.colour), 752, 364) + place(bedstead(home.colour), 513, home.bed[0]) +
    place(stool, home.stool, 528) + place(slippers(home.colour), opposite(256), 530) +
    place(shadow(0, 46, 50) + icon(home.toy, 0, 0, 110), opposite(120), 470)
}
const darkened = home => byMoonlight(bedroom(home), 0.8) + nightWindow(...casement, '#6a62b0') +
  oval(512, 380, 300, 300, glow('#cfd6ff'), { see: 0.55 })

// Stretched out, with its head sunk to one side.
const sprawled = { legL: { turn: [20] }, legR: { turn: [-20] }, armL: { turn: [44, 50, 44] }, head: { turn: [-12, -9, -12] } }
const sleeper = name => skeleton(inPyjamas(name), [together(yawning, sprawled), together('sleep', { dream: { look: ['none'] } }), 'sleep'],
  { size: 1.5, middle: 160 })

export const asleep = () => picture(1024, 614, byMoonlight(walls(1024, 614, 300, '#e0d6fa', { paper: 'dots' })),
  nightWindow(512, 120, '#6a62b0'),
  each(Object.entries(homes), ([name, { colour }], i) =>
    place(bedstead(colour) + place(posed(inPyjamas(name), 'sleep', 0.4), 0, 168, { size: 1.05 }) +
      quilt(colour, 76), 134 + i * 252, 306, { size: 0.57 })))

const yawn = size => effect('yawn', { size, loop: true, seconds: 4.8, loud: -28 })
const snore = size => effect('snore', { size, loop: true, seconds: 3, loud: -30 })

export const evening = lang => ({
  'source/1_1/png/1_1_2.png': handle, 'source/1_1/png/1_1_4.png': handle,
  'source/1_1/songGame_15_1_1_source.plist': sheet({
    '1_1_a_1.png': door(false), '1_1_a_2.png': door(true), '1_1_b.png': niche,
    '1_1_a_3.png': pivoted(arrow(88, '#ff6f9c')), '1_1_a_4.png': pivoted(place(arrow(88, '#ff6f9c'), 0, 0, { flip: true })),
    ...filesOf(Object.keys(homes), name => filesOf([pyjamas(colourOf(name)), ...daywear],
      (thing, i) => ({ [`${name}_a_${i + 1}.png`]: hung(place(thing, 0, 12)) }))),
  }),
  'source/1_2/songGame_15_1_2_source.plist': sheet({
    ...filesOf(bedtimes, (time, i) => ({ [`1_2_a_${i + 1}.png`]: thinkingOf(...time) })),
    '1_2_b_1.png': pivoted(dial), '1_2_b_4.png': pivoted(bead(0, 0, 22, gold)),
    '1_2_b_2.png': pivoted(hourHand, { anchor: [0.5, 0], size: [64, 124] }),
    '1_2_b_3.png': pivoted(minuteHand, { anchor: [0.5, 0], size: [64, 200] }),
  }),
  'source/7_j_1.png': pivoted(place(arrow(80, gold), 0, 0, { flip: true, size: 0.85 })),
  'source/songGame_15_1_3_source.plist': sheet(filesOf(Object.values(homes), ({ room, colour, bed: [head, middle] }) => ({
    [`1_3_${room}_b_1.png`]: pivoted(place(foldedQuilt(colour), 0, 0, { turn: room === 'd' ? -90 : 90 })),
    ...filesOf([172, 122, 76], (top, i) => ({ [`1_3_${room}_b_${i + 2}.png`]: pivoted(place(quilt(colour, top), 0, head - middle)) })),
    [`1_3_${room}_c_1.png`]: pivoted(sconce(true)), [`1_3_${room}_c_2.png`]: pivoted(sconce(false)),
  }))),
  ...filesOf(Object.entries(homes), ([name, home], i) => {
    const room = `1_3_${home.room}`
    return {
      [`source/1_1/${name}_back.jpg`]: picture(1024, 614, dressingRoom(home)),
      [`source/1_2/${name}_back.jpg`]: picture(1024, 614, hallway(home)),
      [`source/${room}/${room}_back.jpg`]: picture(1024, 614, bedroom(home)),
      [`source/${room}/${room}_back2.jpg`]: picture(1024, 614, darkened(home)),
      [`json/${name}.json`]: bather(name), [`json/${room}.json`]: sleeper(name),
      [`sound/${name}_sleep.mp3`]: yawn(1.1 - i * 0.1), [`sound/${name}_deep_sleep.mp3`]: snore(1.1 - i * 0.1),
      [`sound/${name}_no_sleep.mp3`]: voice(lang('맞아, 고마워!', 'That\'s the one! Thank you!'), name),
    }
  }),
  'sound/s15_g1_door.mp3': effect('slide'), 'sound/clock.mp3': effect('clock'), 'sound/bell.mp3': effect('bell'),
})
