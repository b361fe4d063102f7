// The child's own figure, and the faces and voices that it wears until the child gives it its own.
import { face, facePicture } from '../kit/faces.mjs'
import { child } from '../kit/friends.mjs'
import { moves, together } from '../kit/moves.mjs'
import { skeleton } from '../kit/skeleton.mjs'
import { voice } from '../kit/voice.mjs'

// The figure says which of its faces goes with what it does: 1 happy, 4 surprised.
const withFace = (name, number) => together(moves[name], { says: [[0.01, 'face', number]] })
const player = {
  stand: 'stand', walk: 'walk', reverse: withFace('dangle', 4), act_1: withFace('wave', 1), act_2: withFace('hop', 4), act_3: withFace('dance', 1),
}

const faces = ['smile', 'happy', 'sad', 'angry', 'surprised']
const samples = [...faces.map(mood => facePicture(mood)), ...faces.map(mood => facePicture(mood, { fringe: false })),
  ...['content', 'laughing', 'proud', 'asleep', 'smile', 'happy', 'sad', 'surprised'].map(mood => facePicture(mood))]

export const childFiles = theme => ({
  ...Object.fromEntries(samples.map((sample, i) => [`sample${i}.png`, sample])),
  [`${theme}/sample_v0.wav`]: voice('야호!', 'mirel', { seconds: 0.435 }), [`${theme}/sample_v1.wav`]: voice('우와!', 'mirel', { seconds: 0.468 }),
  'body/a_0.json': skeleton(child('dino', face('smile')), player, { size: 0.86 }),
})
