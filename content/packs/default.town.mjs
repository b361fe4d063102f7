// Bexa's playground: a high street with a school, a fire station and a car wash.
import {
  again, ball, bench, box, bubble, bush, clockHand, cruising, disc, down, drop, effect, flag, garage, glow, greens, hedge, hill, lighter,
  oval, place, posed, school, several, shadow, shape, shop, shutter, signals, skeleton, skyline, songs, spin, street, streetLamp, stroke,
  townHouse, trafficLight, tree, vehicle, wheelCabin, wheelSeats, wheelSpokes, wheelStand,
} from '../kit.mjs'
import { counted, during, flies, gladUntil, hidden, note, rocks, smiley, springs, toy } from './default.toys.mjs'

// The hands of its clock race, and it rings.
const chimes = [[-70, 40, '#ff7d9c'], [70, 46, '#ffc93c'], [-90, -6, '#9a7bf0'], [92, 0, '#5cc9a8']]
const clockSchool = toy({
  flag: [flag('#ff7d9c', 30), 0, -250, 'walls'], walls: [school(0, 0, 1, { hour: null })],
  hours: [place(clockHand(12), 0, 0, { turn: 120 }), -2, -160, 'walls'], minutes: [clockHand(19), -2, -160, 'walls'],
  ...counted('note', chimes, ([, , colour]) => [hidden(note(colour)), 0, -170]),
}, {
  idle: { length: 144, minutes: spin(12), hours: spin(1), flag: { wide: again(48, 1, 0.8) } },
  tap: { length: 1.8, walls: springs(0, 0.06), minutes: spin(12), hours: spin(1),
    ...counted('note', chimes, ([x, y], i) => flies(0.1 + i * 0.2, 0.9, [x, y])) },
  sound: 'bell',
})

// The door rolls up, and the fire engine is at home.
const beacon = on => (on ? disc(0, -10, 34, glow('#bfe6ff')) : '') +
  shape('M-12 0Q-12 -24 0 -24T12 0Z', ball(on ? '#ffffff' : '#a8dcff', '#4f9cf5'))
const fireStation = toy({
  ...counted('beacon', [-92, 92], x => [{ off: beacon(false), on: beacon(true) }, x, -150]),
  walls: [garage(0, 0, 1, { sign: 'fire', open: true })],
  engine: [hidden(place(posed(vehicle('gusto'), 'cheer', 0), 0, 0, { size: 0.5 })), 0, -2], shutter: [place(shutter, 0, 114), 0, -114],
}, {
  idle: { length: 1 },
  tap: { length: 3, shutter: { tall: [[0, 1], [0.5, 0.08], [2.5, 0.08], [2.95, 1]] },
    engine: { ...during(0.02, 2.95), size: [[0, 1], [0.5, 1], [0.9, 1.3], [2.1, 1.3], [2.5, 1]], lift: [0, 0, -6, 8, -6, 8, -6, 0, 0] },
    ...counted('beacon', [0, 1], i => ({ look: Array.from({ length: 11 }, (_, n) => n < 10 && n % 2 === i ? 'on' : 'off') })) },
  sound: 'fire-engine', size: 1.14,
})

// Its brushes whirl, and it blows bubbles.
const brush = colour => several(7, i =>
  oval(0, i * 15 - 45, 22, 11, ball(lighter(colour, i % 2 ? 0.65 : 0.3), i % 2 ? lighter(colour, 0.4) : colour)))
const bubbles = [[-110, 110, 20], [90, 150, 16], [-50, 180, 24], [130, 80, 22], [20, 200, 15], [-130, 40, 14], [60, 110, 26]]
const carWash = toy({
  walls: [garage(0, 0, 1, { colour: '#6cc4f5', sign: 'droplet', open: true }) + box(-68, -114, 136, 114, 12, down('#4f9fe0', '#bfeaff'))],
  ...counted('brush', [[-42, '#ff8fb5'], [42, '#ffd23e']], ([x, colour]) => [brush(colour), x, -57]),
  ...counted('bubble', bubbles, ([, , r]) => [hidden(bubble(0, 0, r)), 0, -50]),
}, {
  idle: { length: 2, ...counted('brush', [0, 1], () => ({ wide: [1, 0.88, 1] })) },
  tap: { length: 2.4, ...counted('brush', [1, -1], way =>
    ({ shift: [0, 22 * way, 0, 22 * way, 0], wide: [1, 0.7, 1.1, 0.7, 1.1, 0.7, 1.1, 0.7, 1] })),
    ...counted('bubble', bubbles, ([x, y], i) => flies(0.1 + i * 0.13, 1.4, [x, y])) },
  sound: 'bubbles', size: 1.1,
})

// The scoops on its roof jump out of their cone.
const scoops = ['#8fe0c0', '#ff9fbf']
const scoop = colour => shape('M-31 6A32 32 0 1 1 31 6Q38 20 22 19Q14 27 4 20Q-8 28 -16 19Q-38 22 -31 6Z', ball(lighter(colour, 0.45), colour))
const parlour = toy({
  cone: [shape('M-29 -48H29L12 0H-12Z', down('#ffd58f', '#eeb062')) +
    stroke('M-22 -44L10 -8M-2 -46L18 -24M22 -44L-10 -8M2 -46L-18 -24', '#d9974a', 2), 0, -146],
  walls: [shop(0, 0, 1, { sells: null }) +
    scoops.concat('#ffe08a').map((colour, i) => place(scoop(colour), i * 27 - 55, -37, { size: 0.36 })).join('')],
  ...counted('scoop', scoops, (colour, i) => [scoop(colour) + (i ? disc(2, -38, 8, ball('#ff8a8a', '#f0484f')) : ''), 0, -206 - i * 36]),
  face: [smiley(0.7), 0, -246, 'scoop1'],
}, {
  idle: { length: 3, scoop1: rocks(4) },
  tap: { length: 1.4, walls: springs(0, 0.04), face: gladUntil(1.35), scoop0: { lift: [0, 26, 0, 6, 0] },
    scoop1: { lift: [0, 70, 60, 0, 0], turn: [0, 120, 240, 360, 360] } },
  sound: 'jump', size: 0.98,
})

const sprays = [[-86, 30], [86, 30], [-56, 70], [56, 70], [-20, 96], [22, 100]]
const bowl = (w, h) => oval(0, -h, w, w * 0.17, '#fffaf2') + oval(0, -h, w - 7, w * 0.17 - 4, '#7fd4fb') +
  shape(`M${-w} ${-h}A${w} ${w * 0.17} 0 0 0 ${w} ${-h}Q${w * 0.9} 4 0 4T${-w} ${-h}Z`, down('#f3ecff', '#bfb2e8'))
const fountain = toy({
  basin: [shadow(3, 0, 90) + bowl(92, 32) + box(-11, -76, 22, 46, 9, down('#bfb2e8', '#f3ecff')) + place(bowl(48, 18), 0, -70)],
  jet: [[false, true].map(flip => place(stroke('M0 0C0 -70 58 -62 66 50', '#a8e6ff', 9) +
    stroke('M0 0C0 -70 58 -62 65 30', '#ffffff', 3), 0, 0, { flip })).join('') +
    stroke('M0 0V-52', '#c9f1ff', 11) + disc(0, -56, 9, '#ffffff'), 0, -88],
  ...counted('drop', sprays, () => [hidden(drop(0, 0, 8)), 0, -130]),
}, {
  idle: { length: 1.2, jet: { tall: [1, 1.07, 1], wide: [1, 0.96, 1] } },
  tap: { length: 1.4, jet: springs(0, 0.25), ...counted('drop', sprays, (to, i) => flies(0.15 + (i >> 1) * 0.12, 0.8, to)) },
  sound: 'splash',
})

// It blinks, since nobody here would stop at its red.
const lights = toy({ post: [trafficLight(0, 0, 1, -1)], lamps: [{ green: signals(2), yellow: signals(1), none: signals(-1) }, 0, 0, 'post'] }, {
  idle: { length: 1 }, tap: { length: 2.6, post: springs(), lamps: { look: ['yellow', 'none', 'yellow', 'none', 'yellow', 'green'] } },
  sound: 'blinker',
})

// The cabins turn against the wheel, so that they hang straight.
const turning = length => ({ length, wheel: spin(1), ...counted('cabin', wheelSeats, () => spin(-1)) })
const bigWheel = toy({
  wheel: [place(wheelSpokes, 0, 150), 0, -150], stand: [wheelStand],
  ...counted('cabin', wheelSeats, ([x, y], i) => [place(wheelCabin(i), -x, -y), x, y, 'wheel']),
}, {
  idle: turning(36), tap: turning(2.4), size: 0.86,
  // The organ at its foot plays a waltz, a bar for each quarter of the turn, in the notes that suit whatever music is on.
  sound: ({ scene, notes }) => scene(
    [0, notes('clarinet', 0.2, 79, 76, 79, 84, 79, 76, 81, 79, 74, 72)],
    [0, notes('clarinet', 0.2, null, 67, 67, null, 67, 67, null, 67, 67, 67), 0.4],
    [0, notes('clarinet', 0.2, null, 64, 64, null, 64, 64, null, 62, 62, 64), 0.4],
    [0, notes('horn', 0.2, 48, null, null, 52, null, null, 55, null, null, 48), 0.9]),
})

// Two of the cast fly by, and cheer when they are tapped.
const flyer = (name, flip, sound) => ({
  figure: skeleton(vehicle(name), { idle: 'drive', tap: 'cheer' }, { size: 0.5, flip }),
  sound: effect(sound, { seconds: 1.6 }),
})
const plane = flyer('pirra', false, 'propeller'), helicopter = flyer('oskel', true, 'helicopter')

/** The road of Bexa's playgrounds, and before it a pavement, as deep as the ground that the child walks on. */
export const highStreet = (w, h, look) => street(w, h, 368, { pavement: 34, near: 500, ...look })
/** Who lives there drives on two lanes, behind the child. */
export const driving = {
  figure: name => [vehicle(name), cruising, { size: 0.64, flip: true }], lanes: [472, 444],
  onCard: 1.1,   // their size in my room
}

const paints = [['#ffe0c2', '#ffab9a'], ['#e3dcff', '#b3a6f0'], ['#d2f2e4', '#8fd6bd'], ['#ffe0ea', '#ffadc6']]

export default {
  song: songs.town,
  toys: { clockSchool, fireStation, carWash, parlour, fountain, lights, bigWheel, plane, helicopter },
  ...driving,
  inKorean: { wemi: '웨미', valo: '발루', bexa: '벡사', kelpo: '켈포', jorb: '조브' },
  residents: {
    wemi: [['안녕, 나는 웨미야!', 'Hello, I\'m Wemi!'], ['신난다!', 'What fun!'], ['고마워!', 'Thank you!']],
    valo: [['나는 발루야!', 'I\'m Valo!'], ['달리기 시합 하자!', 'Let\'s race!'], ['씽씽!', 'Whoosh!']],
    bexa: [['빵빵! 나는 벡사야!', 'Beep beep! I\'m Bexa!'], ['출발!', 'Off we go!'], ['부릉부릉!', 'Vroom vroom!']],
    kelpo: [['나는 켈포야!', 'I\'m Kelpo!'], ['도와줄까?', 'Can I help?'], ['소방서 문을 두드려 봐!', 'Knock on the fire station door!']],
    jorb: [['나는 조브야!', 'I\'m Jorb!'], ['세차하러 갈까?', 'Time for a wash?'], ['영차, 영차!', 'Heave-ho!']],
  },
  sky: {
    colours: ['#3fa5f7', '#62c3ff', '#c4ecff', '#fff1d6'],
    draw: w => skyline(w, 370, { tall: 130 }),
    items: [['sun', 690, 184], ['rainCloud', 800, -130], ['balloon', 240, -60], ['plane', 160, 110, { move: 1, moveVar: 44 }],
      ['helicopter', 700, -190, { move: 2, moveVar: 50 }],
      ['bird', 1000, 140, { move: 2, moveVar: 60 }]],
  },
  hills: {
    top: 200,
    draw: (w, h) => hill(w, h, 326, greens.far, { swing: 10, waves: 3 }) +
      [50, 124, 800, 874, 1010, 1190, 1264].map((x, i) =>
        townHouse(x, 346, 0.56, { colour: paints[i % 4][0], tiles: paints[i % 4][1], floors: 2 + i % 2 })).join('') +
      [200, 250, 570, 720, 944, 1110].map((x, i) => tree(x, 346, 0.66 + i % 2 * 0.14, '#8fd274')).join(''),
    items: [['bigWheel', 410, 346]],
  },
  ground: {
    top: 210,
    draw: (w, h) => hill(w, h, 354, greens.near, { swing: 3, waves: 5 }) + hedge(330, 370, 5, 0.8, { dots: '#ffffff' }) + hedge(940, 370, 2, 0.8) +
      highStreet(w, h, { crossing: 975 }) + streetLamp(1312, 392, 1.1) + streetLamp(284, 392, 1.1) +
      tree(34, 382, 1.1) + bench(610, 390, 0.95) + bush(1620, 384, 0.9, { dots: '#ff8fa8' }),
    items: [['parlour', 160, 384], ['fountain', 430, 390], ['clockSchool', 810, 384], ['lights', 980, 400], ['fireStation', 1150, 384],
      ['carWash', 1470, 384]],
  },
}
