// What grows and what is in the sky. Whatever stands is drawn from the place where it meets the ground.
import { around, ball, box, darker, dice, disc, down, glow, lighter, mix, oval, place, several, shape, star, stroke } from '../drawing/shapes.mjs'

/** Discs [x, y, r] as one outline, so that one light falls on all of them. */
export const puffs = discs => discs.map(([x, y, r]) => `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`).join('')

export const shadow = (x, y, w = 60) => oval(x, y, w, Math.min(10, w * 0.16), '#1d3b1a', { see: 0.16 })

// ---- above ----------------------------------------------------------------------------------------------------------

export const skies = {
  day: ['#58bdff', '#a5e1ff', '#effaf3'], morning: ['#7ccbff', '#c9ecff', '#fff1d6'],
  evening: ['#9a8df0', '#ffb1b8', '#ffe2a8'], night: ['#2b2c6e', '#4a4a9e', '#8a74c4'],
}
export const sky = (w, h, colours = skies.day) => box(0, 0, w, h, 0, down(...colours))

/** 180 points wide at size 1. */
export const cloud = (x, y, size = 1, colour = '#ffffff') => {
  const outline = puffs([[-64, 2, 24], [-30, -14, 32], [16, -18, 38], [62, 0, 26]]) + 'M-64 0H62V26H-64Z'
  return place(shape(outline, mix(colour, '#9cc4f5', 0.3)) +
    place(shape(outline, down(colour, colour, mix(colour, '#9cc4f5', 0.1))), -1, -4, { size: 0.97 }), x, y, { size })
}

export const sunRays = r => around(12, i => box(-r * 0.11, -r * (i % 2 ? 1.42 : 1.54), r * 0.22, r * (i % 2 ? 0.26 : 0.38), r, '#ffd24a'))
export const sunBall = r => disc(0, 0, r, ball('#fff08a', '#ffc233')) +
  place(oval(0, -r * 0.76, r * 0.24, r * 0.1, '#ffffff', { see: 0.6 }), 0, 0, { turn: -38 })
export const sun = (x, y, r = 46) => place(disc(0, 0, r * 2.2, glow('#fff6c4')) + sunRays(r) + sunBall(r), x, y)

/** A sleeping crescent, lit on the right: the young moon, which is up at bedtime. */
export const moon = (x, y, r = 46) => place(disc(0, 0, 100, glow('#fff6c4'), { see: 0.3 }) +
  shape('M8 -46A47 47 0 1 0 45 14A36 36 0 0 1 8 -46Z', ball('#fff8c9', '#ffd95e'), { line: '#ffe584', width: 3 }) +
  stroke('M-32 0q7 7 14 0M-14 24q7 6 14 1', '#a8743c', 3) + oval(-29, 16, 6, 4, '#ff9f8a', { see: 0.6 }), x, y, { size: r / 46, flip: true })

export const twinkle = (x, y, r, colour = '#ffffff') =>
  shape(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`,
    colour, { line: colour, width: r * 0.18 })

export const stars = (w, h, count = 40, seed = 2) => {
  const roll = dice(seed)
  return several(count, i => {
    const [x, y] = [(i + roll()) * w / count, roll(12, h)]
    return i % 7 === 0 ? star(x, y, roll(6, 10), '#ffe98a') : i % 3 ? disc(x, y, roll(1.2, 2.4), '#ffffff', { see: 0.7 }) : twinkle(x, y, roll(4, 8))
  })
}

/** Its feet stand left and right of the place. */
export const rainbow = (x, y, r, pale = 0) => ['#ff8f9c', '#ffb86b', '#ffe680', '#9fe38f', '#8fd0ff', '#93a6ff', '#cda8ff'].map((colour, i) => {
  const band = r * 0.056, far = r - i * band
  return stroke(`M${x - far} ${y}a${far} ${far} 0 0 1 ${2 * far} 0`, lighter(colour, pale), band + 0.6)
}).join('')

// ---- the land -------------------------------------------------------------------------------------------------------

export const greens = { haze: ['#b9e6cf', '#a9dfb9'], far: ['#c6ec92', '#a3da70'], near: ['#a2df66', '#6cc24e'], low: ['#7fce54', '#52ad47'] }

/** How high a hill's line is at x: where to put what stands on it. */
export const ridge = (w, y, { swing = 50, waves = 1.5, from = 0 } = {}) => x => y - swing * Math.sin((x / w) * waves * Math.PI * 2 + from)

/** A soft hill line across the picture: it starts at height y and swings by `swing`, down to the bottom. The sun lies on its edge. */
export const hill = (w, h, y, colours, line) => {
  const at = ridge(w, y, line)
  const points = several(81, i => `L${(w * i / 80).toFixed(1)} ${at(w * i / 80).toFixed(1)}`)
  const inner = several(81, i => `L${(w * i / 80).toFixed(1)} ${(at(w * i / 80) + 5).toFixed(1)}`)
  return shape(`M0 ${h}${points}L${w} ${h}Z`, lighter(colours[0], 0.28)) + shape(`M0 ${h}${inner}L${w} ${h}Z`, down(...colours))
}

/** Far and blue, with a cap of snow: 300 points wide and 150 tall at size 1. */
export const mountain = (x, y, size = 1, colour = '#a9cdf2') => place(
  shape('M-160 0L-26 -136Q0 -160 26 -136L160 0Z', down(colour, lighter(colour, 0.45))) +
  shape('M-58 -104L-26 -136Q0 -160 26 -136L58 -104Q44 -88 30 -102Q14 -80 -2 -100Q-18 -84 -30 -102Q-44 -90 -58 -104Z', '#ffffff', { see: 0.85 }),
  x, y, { size })

/** A sandy path, from its narrow far end to its near end, where it is `wide`. */
export const trail = ([x0, y0], [x1, y1], wide = 200, bend = 90) => {
  const side = (s, back) => {
    const points = [[x0 + s * wide * 0.11, y0], [x0 + bend + s * wide * 0.2, y0 + (y1 - y0) * 0.3],
      [x1 - bend * 1.6 + s * wide * 0.36, y0 + (y1 - y0) * 0.5], [x1 + s * wide / 2, y1]]
    const [first, ...rest] = (back ? points.reverse() : points).map(p => p.join(' '))
    return `${first}C${rest.join(' ')}`
  }
  return shape(`M${side(-1)}L${side(1, true)}Z`, down('#fdf0c8', '#f6dca0'), { line: '#f0f0b0', width: 5 })
}

export const rock = (x, y, size = 1, colour = '#b9b6cf') => place(shadow(2, 0, 30) +
  shape('M-26 0Q-30 -20 -12 -27Q6 -34 20 -20Q30 -10 26 0Q0 5 -26 0Z', ball(lighter(colour, 0.4), colour)) +
  oval(-10, -19, 6, 3, '#ffffff', { see: 0.5 }), x, y, { size })

export const lilyPad = (x, y, size = 1) => place(shape('M0 0L15 -7A22 9 0 1 0 22 0Z', down('#8fdc6a', '#4fb05a')), x, y, { size })
export const reeds = (x, y, size = 1) => place([[-10, 46, -9], [0, 62, 0], [11, 40, 11]].map(([dx, tall, turn]) =>
  place(stroke(`M0 0V${-tall}`, '#4fa851', 3) + box(-4.5, -tall + 4, 9, 20, 5, down('#c48a5a', '#9a6440')), dx / 2, 0, { turn })).join('') +
    tuft(0, 2, 1.5), x, y, { size })

/** Water around the place: 300 points wide at size 1. */
export const pond = (x, y, size = 1) => {
  const outline = 'M-146 4C-150 -26 -90 -40 -30 -36C30 -46 140 -36 146 -4C152 28 80 42 10 38C-60 46 -142 34 -146 4Z'
  return place(shape(outline, '#f6e3ae', { line: '#f6e3ae', width: 16 }) + shape(outline, '#45a9e6') +
    place(shape(outline, down('#62c4f7', '#9fe6ff')), 0, 3, { size: 0.96 }) +
    stroke('M-104 4h26M-66 20h16M62 -14h28M30 24h22', '#ffffff', 3.5, 0.7) + lilyPad(96, 10) + lilyPad(-84, -14, 0.75), x, y, { size })
}

// ---- what grows -----------------------------------------------------------------------------------------------------

const shaded = leaves => mix(leaves, '#1d6a66', 0.3)

/** Round leafage from discs [x, y, r]: dark below, and the sun on the upper ones. */
export const foliage = (discs, leaves) => shape(puffs(discs), shaded(leaves)) +
  shape(puffs(discs.map(([x, y, r]) => [x - r * 0.04, y - r * 0.11, r * 0.9])), ball(mix(leaves, '#fdffb0', 0.36), leaves)) +
  discs.filter((_, i) => i % 2 === 0).map(([x, y, r]) =>
    stroke(`M${x - r * 0.6} ${y - r * 0.25}q${r * 0.1} ${-r * 0.42} ${r * 0.5} ${-r * 0.48}`, lighter(leaves, 0.55), r * 0.12, 0.7)).join('')

export const trunk = shape('M-11 0Q-5 -8 -5.5 -44H5.5Q5 -8 11 0Q0 3 -11 0Z', down('#8f5f42', '#b9835a')) +
  stroke('M-2 -8v-9M2 -20v-7', '#8f5f42', 1.2, 0.6)
export const crown = leaves => foliage([[-2, -76, 22], [19, -64, 19], [-21, -60, 19], [21, -46, 17], [0, -50, 22], [-20, -45, 16]], leaves)

/** Trees are 100 points tall at size 1. */
export const tree = (x, y, size = 1, leaves = '#5cc24f') => place(shadow(2, 0, 28) + trunk + crown(leaves), x, y, { size })

export const fir = (x, y, size = 1, { leaves = '#45ab6b', snow } = {}) => {
  const tier = ([w, low]) => `M${-w} ${low}Q0 ${low + 11} ${w} ${low}Q${w * 0.45} ${low - 14} 0 ${low - 34}Q${-w * 0.45} ${low - 14} ${-w} ${low}Z`
  const cap = ([w, low]) => shape(tier([w * 0.55, low - 13]).replace(`${low - 47}`, `${low - 34}`), '#ffffff', { line: '#ffffff', width: 4 })
  return place(shadow(2, 0, 28) + box(-5, -16, 10, 17, 3, '#a06d4a') + [[35, -17], [29, -40], [21, -62]].map(one =>
    place(shape(tier(one), shaded(leaves), { line: shaded(leaves), width: 5 }), 0, 2.5) +
    shape(tier(one), down(lighter(leaves, 0.22), leaves), { line: down(lighter(leaves, 0.22), leaves), width: 5 }) +
    (snow ? cap(one) : '')).join(''), x, y, { size })
}

export const palm = (x, y, size = 1) => place(shadow(2, 0, 26) + shape('M-7 0Q-8 -44 5 -76L12 -74Q2 -42 7 0Z', down('#d9a56b', '#b9835a')) +
  place([[-8, 1], [-8, 0], [32, 1], [32, 0], [-48, 1], [-48, 0]].map(([turn, flip]) =>
    place(place(shape('M0 0Q20 -20 44 4Q22 -2 0 3Z', down('#7fd65e', '#3fa85c'), { line: '#58ba5c', width: 2 }), 0, 0, { turn }),
      0, 0, { flip })).join('') +
    disc(-4, 5, 5, ball('#b9835a')) + disc(5, 6, 5, ball('#b9835a')), 8, -76), x, y, { size })

/** 90 points wide at size 1; `dots` is the colour of its berries or blossoms. */
export const bush = (x, y, size = 1, { leaves = '#5cc24f', dots } = {}) => place(shadow(2, 0, 48) +
  foliage([[-4, -26, 21], [28, -14, 15], [-29, -14, 15], [14, -17, 18], [-12, -15, 16]], leaves) +
  (dots ? [[-28, -16], [-8, -32], [4, -14], [16, -28], [30, -13]].map(([dx, dy]) => disc(dx, dy, 3.6, dots) +
    disc(dx - 1, dy - 1, 1.2, '#ffffff')).join('') : ''), x, y, { size })

export const tuft = (x, y, size = 1, colour = '#58b34a') =>
  place(shape('M-8 0Q-9 -7 -13 -11Q-6 -10 -3 -4Q-3 -12 0 -17Q4 -11 3 -4Q7 -10 13 -10Q9 -6 8 0Z', colour), x, y, { size })

export const blossom = (r, colour, petals = 6) =>
  around(petals, oval(0, -r * 0.62, r * 2.1 / petals, r * 0.42, down(lighter(colour, 0.3), colour))) +
  disc(0, 0, r * 0.36, ball('#ffe97f', '#ffb92e'))
export const stalk = tall => stroke(`M0 0V${-tall}`, '#4fa851', tall * 0.1) +
  [false, true].map(flip => place(shape('M0 -1Q1 -13 13 -13Q12 -2 0 -1Z', '#5cba50'), 0, 0, { size: tall / 28, flip })).join('')

/** Flowers are 40 points tall at size 1. */
export const flower = (x, y, size = 1, colour = '#ffffff') => place(stalk(26) + place(blossom(13, colour), 0, -28), x, y, { size })
export const tulip = (x, y, size = 1, colour = '#ff7d9c') => place(stalk(26) +
  shape('M-9 -38L-4 -33L0 -40L4 -33L9 -38Q12 -21 0 -21T-9 -38Z', down(lighter(colour, 0.25), colour), { line: colour, width: 1.5 }),
  x, y, { size })

export const mushroom = (x, y, size = 1, colour = '#ff6b6b') =>
  place(shadow(1, 0, 14) + shape('M-8 0Q-8 -10 -5 -18H5Q8 -10 8 0Q0 3 -8 0Z', down('#f3dcb8', '#fff8e8')) +
    shape('M-19 -18Q-18 -37 0 -37T19 -18Q19 -13 0 -13T-19 -18Z', ball(lighter(colour, 0.25), darker(colour, 0.05))) +
    [[-10, -23, 3.4], [1, -30, 3.8], [10, -21, 3]].map(spot => disc(...spot, '#fffaf0')).join(''), x, y, { size })

/** `draw(x, y, size, i)` over an area, spread evenly from left to right and larger towards the front. */
export const scattered = (count, { x = 0, y, w, h, seed = 1 }, draw) => {
  const roll = dice(seed)
  return Array.from({ length: count }, (_, i) => [x + (i + roll(0.15, 0.85)) * w / count, y + roll(0, h), i]).sort((a, b) => a[1] - b[1])
    .map(([px, py, i]) => draw(Math.round(px), Math.round(py), 0.7 + 0.6 * (py - y) / h, i)).join('')
}

/** Grass and daisies, flat and quiet enough to be walked over. */
export const lawn = (count, area) => scattered(count, area, (x, y, near, i) =>
  i % 3 ? tuft(x, y, near * 0.8, '#66bd4c') : place(blossom(8, ['#ffffff', '#fff3b0', '#ffd6e4'][i / 3 % 3], 5), x, y, { size: near }))

/** Three flowers that grow together. */
export const posy = (x, y, size = 1, turn = 0) => {
  const colours = ['#ff7d9c', '#ffffff', '#ffc93c', '#b99cff', '#ff9a6b'], colour = i => colours[(turn + i) % colours.length]
  return place(tulip(-19, -2, 0.85, colour(0)) + tulip(20, -1, 0.75, colour(2)) + flower(0, 2, 1.05, colour(1)), x, y, { size })
}
