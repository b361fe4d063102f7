// The bus: passengers wait beside the road, ride along, and call from their seats.
import { friend } from '../../kit/friends.mjs'
import { skeleton } from '../../kit/skeleton.mjs'

export default {
  game: [0, 0],
  files: lang => ({
    'version.dat': '1',
    'bus_1_b.json': skeleton(friend('panda'), { 1: 'wave', 2: 'cheer' }),
  }),
}
