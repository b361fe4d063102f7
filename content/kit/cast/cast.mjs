// Who is who: what everybody is, their colour, what they wear, and how they speak.
// The kinds are drawn in animals.mjs and fleet.mjs, the clothes in outfits.mjs.

/**
 * `pitch` (50 is the middle) and `pace` (words a minute) as espeak-ng counts them; `small`: how many times shorter than a grown-up's
 * the throat is; `timbre`: a voice of espeak-ng. speech.mjs converts them for flite, whose voice is a man's below a pitch of 30.
 */
const speaks = (pitch, pace, small, timbre = 'f3') => ({ pitch, pace, small, timbre })

/** Mirel and her friends. Nemt and Kukku are the heavy ones; little Wobin shares his room with Hulm. */
export const friends = {
  mirel:  { is: 'rabbit',   colour: '#ffb9d2', wears: 'sundress',  eyes: 'lashes', voice: speaks(60, 142, 1.22) },
  dabu:   { is: 'bear',     colour: '#c08055', wears: 'dungarees',                 voice: speaks(34, 128, 1.04, 'f4') },
  fennic: { is: 'fox',      colour: '#ff8f38', wears: 'scarf',     eyes: 'brows',  voice: speaks(50, 146, 1.14, 'f1') },
  sisel:  { is: 'cat',      colour: '#ffd36e', wears: 'beret',     eyes: 'lashes', voice: speaks(68, 140, 1.16) },
  gavi:   { is: 'frog',     colour: '#62cf62', wears: 'raincoat',                  voice: speaks(40, 138, 1.2, 'f1') },
  hulm:   { is: 'elephant', colour: '#93bdf0', wears: 'sailor',                    voice: speaks(20, 120, 0.88, 'f4') },
  nemt:   { is: 'robot',    colour: '#a8e0ea', wears: 'dials',                     voice: speaks(44, 124, 1.3, 'f2') },
  kukku:  { is: 'hippo',    colour: '#b99cf0', wears: 'magician',  size: 1.04,     voice: speaks(26, 132, 0.96, 'f1') },
  wobin:  { is: 'mouse',    colour: '#c4bccf', wears: 'jumper',    eyes: 'glasses', size: 0.84, voice: speaks(70, 150, 1.34) },
}

/** Animals without a name or clothes: passengers, neighbours, the audience. */
export const extras = {
  bear:     { colour: '#96654f', voice: speaks(26, 122, 0.9, 'f4') },
  cat:      { colour: '#b4bccf', voice: speaks(64, 134, 1.2) },
  chick:    { colour: '#ffdf5e', voice: speaks(68, 138, 1.34) },
  dino:     { colour: '#4cc7ae', voice: speaks(32, 130, 1.06, 'f1') },
  dog:      { colour: '#f5d6a6', voice: speaks(46, 148, 1.1, 'f1') },
  elephant: { colour: '#b4bbd0', voice: speaks(18, 118, 0.82, 'f4') },
  fox:      { colour: '#ea7a4a', voice: speaks(56, 150, 1.18, 'f1') },
  frog:     { colour: '#9bd651', voice: speaks(48, 146, 1.3, 'f1') },
  hippo:    { colour: '#a5aed6', voice: speaks(22, 116, 0.92, 'f1') },
  koala:    { colour: '#a7b0c4', voice: speaks(42, 116, 1.14, 'f1') },
  lion:     { colour: '#ffcf66', voice: speaks(24, 134, 1, 'f4') },
  monkey:   { colour: '#b07a55', voice: speaks(58, 150, 1.26, 'f1') },
  mouse:    { colour: '#bcb4d0', voice: speaks(72, 144, 1.3) },
  panda:    { colour: '#fbfaff', voice: speaks(48, 130, 1.12, 'f4') },
  penguin:  { colour: '#4d66a0', voice: speaks(58, 142, 1.28, 'f4') },
  pig:      { colour: '#ffadb5', voice: speaks(42, 136, 1.12, 'f1') },
  rabbit:   { colour: '#f3e4d6', voice: speaks(66, 146, 1.26) },
}

/** Bexa and the town. Kelpo and Wemi are its little ones, who still learn to eat and wash. */
export const vehicles = {
  bexa:   { is: 'bus',         colour: '#ffc229',                 voice: speaks(34, 146, 1.12, 'f1') },
  quon:   { is: 'decker',      colour: '#22b8b0', eyes: 'lashes', voice: speaks(54, 132, 1.1) },
  valo:   { is: 'minibus',     colour: '#9a7bf0', eyes: 'brows',  voice: speaks(62, 142, 1.16) },
  jorb:   { is: 'tractor',     colour: '#e8505f',                 voice: speaks(30, 124, 1.04, 'f1') },
  kelpo:  { is: 'car',         colour: '#55b4fa',                 voice: speaks(52, 144, 1.28, 'f4') },
  wemi:   { is: 'ladybird',    colour: '#ff7d8e', eyes: 'lashes', voice: speaks(70, 132, 1.26) },

  gusto:  { is: 'fire',        colour: '#f74a3e', eyes: 'brows',  voice: speaks(28, 144, 0.98, 'f4') },
  hozu:   { is: 'police',      colour: '#4f8ff2', eyes: 'brows',  voice: speaks(28, 138, 1.1, 'f4') },
  ziva:   { is: 'ambulance',   colour: '#ff6f9c', eyes: 'lashes', voice: speaks(58, 134, 1.14) },
  teskel: { is: 'tow',         colour: '#2fa3d6', eyes: 'brows',  voice: speaks(22, 128, 0.96, 'f1') },
  wumba:  { is: 'hoist',       colour: '#a5d93c', size: 0.86,     voice: speaks(56, 152, 1.24, 'f1') },
  bodo:   { is: 'carrier',     colour: '#7683e8',                 voice: speaks(16, 118, 0.88, 'f4') },
  lumio:  { is: 'taxi',        colour: '#ffe03d', eyes: 'lashes', voice: speaks(64, 152, 1.18) },
  mava:   { is: 'sweeper',     colour: '#5fd9ac', eyes: 'lashes', voice: speaks(48, 126, 1.16) },
  brimo:  { is: 'truck',       colour: '#c98a55',                 voice: speaks(40, 150, 1.08, 'f1') },
  yarro:  { is: 'tanker',      colour: '#ff8433',                 voice: speaks(36, 122, 1, 'f4') },

  dravo:  { is: 'dump',        colour: '#43b85c', eyes: 'brows',  voice: speaks(18, 126, 0.92, 'f1') },
  tufo:   { is: 'digger',      colour: '#ffa826',                 voice: speaks(44, 140, 1.18, 'f4') },
  vrinn:  { is: 'mixer',       colour: '#d957a8',                 voice: speaks(38, 134, 1.02) },
  pumbo:  { is: 'roller',      colour: '#8aa0c4', eyes: 'brows',  voice: speaks(14, 110, 0.9, 'f1') },

  lirra:  { is: 'convertible', colour: '#ff9fd0', eyes: 'lashes', voice: speaks(72, 136, 1.2) },
  pelmo:  { is: 'racer',       colour: '#a94fe0', eyes: 'brows',  voice: speaks(46, 158, 1.16, 'f1') },
  skav:   { is: 'jeep',        colour: '#93ad4e',                 voice: speaks(36, 142, 1.2, 'f4') },
  quesh:  { is: 'monster',     colour: '#8471d1', eyes: 'brows',  voice: speaks(24, 148, 1.02, 'f1') },
  rulik:  { is: 'camper',      colour: '#f79a78', eyes: 'glasses', voice: speaks(40, 120, 1.08, 'f4') },
  moffa:  { is: 'icecream',    colour: '#fff3e2', eyes: 'lashes', voice: speaks(62, 128, 1.22, 'f4') },

  tiru:   { is: 'train',       colour: '#3fb894',                 voice: speaks(32, 136, 1.06, 'f4') },
  oskel:  { is: 'helicopter',  colour: '#f2f6ff', eyes: 'brows',  voice: speaks(50, 154, 1.12, 'f4') },
  pirra:  { is: 'plane',       colour: '#62d5ea', eyes: 'lashes', voice: speaks(66, 148, 1.3, 'f1') },
}

/** The child's figure, until the child lends it its own voice. */
const child = { voice: speaks(64, 138, 1.27) }

export const cast = { ...friends, ...extras, ...vehicles, child }
