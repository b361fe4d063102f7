// The twelve signs as they stand in the sky: their brightest stars by right ascension (hours) and declination (degrees), in the
// order of tapping. A line comes from the star before, or from those that a star names after its place.
import { archer, bull, crab, fishes, goat, jug, lion, maiden, ram, scales, scorpion, twins } from './constellation.figures.mjs'

export const zodiac = [
  { names: ['양자리', 'Aries, the ram'], figure: ram,
    stars: [[2.833, 27.26], [2.12, 23.46], [1.911, 20.81], [1.892, 19.29]] },
  { names: ['황소자리', 'Taurus, the bull'], figure: bull,
    stars: [[5.627, 21.14], [4.599, 16.51], [4.33, 15.63], [4.011, 12.49], [4.477, 19.18, 3], [5.438, 28.61]] },
  { names: ['쌍둥이자리', 'Gemini, the twins'], figure: twins,
    stars: [[6.629, 16.4], [7.335, 21.98], [7.755, 28.03], [7.577, 31.89], [6.732, 25.13], [6.383, 22.51]] },
  { names: ['게자리', 'The crab'], figure: crab,
    stars: [[8.778, 28.76], [8.721, 21.47], [8.745, 18.15], [8.975, 11.86], [8.275, 9.19, 3]] },
  { names: ['사자자리', 'Leo, the lion'], figure: lion,
    stars: [[9.764, 23.77], [9.879, 26.01], [10.278, 23.42], [10.333, 19.84], [10.14, 11.97], [11.237, 15.43], [11.818, 14.57],
      [11.235, 20.52, 7, 4]] },
  { names: ['처녀자리', 'Virgo, the maiden'], figure: maiden,
    stars: [[11.845, 1.76], [12.332, -0.67], [12.694, -1.45], [13.42, -11.16], [13.578, -0.6], [12.927, 3.4, 5, 3], [13.036, 10.96]] },
  { names: ['천칭자리', 'Libra, the scales'], figure: scales,
    stars: [[15.068, -25.28], [14.848, -16.04], [15.283, -9.38], [15.592, -14.79, 3, 2], [15.617, -28.14]] },
  { names: ['전갈자리', 'Scorpio, the scorpion'], figure: scorpion,
    stars: [[16.091, -19.81], [16.006, -22.62], [16.49, -26.43], [16.836, -34.29], [16.91, -42.36], [17.622, -43], [17.56, -37.1]] },
  { names: ['궁수자리', 'Sagittarius, the archer'], figure: archer,
    stars: [[18.097, -30.42], [18.403, -34.38], [19.044, -29.88], [19.116, -27.67], [18.921, -26.3], [18.761, -26.99, 5, 3],
      [18.466, -25.42], [18.35, -29.83, 7, 1, 2]] },
  { names: ['염소자리', 'Capricorn, the goat'], figure: goat,
    stars: [[20.301, -12.54], [20.35, -14.78], [20.864, -26.92], [21.444, -22.41], [21.784, -16.13], [21.099, -17.23, 5, 2]] },
  { names: ['물병자리', 'Aquarius, with his water jug'], figure: jug,
    stars: [[20.795, -9.5], [21.526, -5.57], [22.096, -0.32], [22.589, -0.12], [22.877, -7.58], [22.911, -15.82], [23.157, -21.17]] },
  { names: ['물고기자리', 'Pisces, the fishes'], figure: fishes,
    stars: [[1.194, 30.09], [1.525, 15.35], [2.034, 2.76], [1.049, 7.89], [-0.012, 6.86], [-0.334, 5.63], [-0.714, 3.28], [-0.299, 1.78, 7, 6]] },
]

/** For each star, the numbers of those that are joined to it. */
export const joins = ({ stars }) => stars.map(([, , ...from], i) => from.length || !i ? from : [i])

/** Its stars around the origin, north up and east to the left, within w x h. Close neighbours step `apart`, for a finger's sake. */
export function chart({ stars }, w, h, apart = 0) {
  const middle = values => (Math.min(...values) + Math.max(...values)) / 2, span = values => Math.max(...values) - Math.min(...values)
  const narrowing = Math.cos(middle(stars.map(star => star[1])) * Math.PI / 180)
  let places = stars.map(([hours, degrees]) => [-hours * 15 * narrowing, -degrees])
  for (let round = 0; round < 30; round++) {
    const [xs, ys] = [0, 1].map(axis => places.map(place => place[axis])), size = Math.min(w / span(xs), h / span(ys))
    places = places.map(([x, y]) => [(x - middle(xs)) * size, (y - middle(ys)) * size])
    for (const a of places)
      for (const b of places) {
        const way = Math.hypot(a[0] - b[0], a[1] - b[1])
        if (a !== b && way < apart) for (const axis of [0, 1]) a[axis] += (a[axis] - b[axis]) * (apart - way) / way / 2
      }
  }
  return places
}
