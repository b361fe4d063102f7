// Six dances that a child can tell apart and copy: each uses another part of the body, and has a colour, a shape and a riff.
import {
  again, arms, ears, egg, looking, move, rounded, rows, shape, slab, springy, squash, starOutline, sway, together, twinkle, withPart,
} from '../../../kit.mjs'

const bar = 1.6
const legs = turn => ({ legL: { turn }, legR: { turn: turn.map(angle => -angle) } })

// Each fills `n` bars.
const dancing = words => n => move(n * bar, looking('happy', again(2 * n, 'open', 'smile'), 'happy'), ...words(n))
const clap = dancing(n => [arms(again(4 * n, 50, -78)), ears(again(4 * n, -4, 10)), { body: squash(again(4 * n, 1.02, 0.95)) }])
const starJump = dancing(n => [arms(again(2 * n, -20, 104)), legs(again(2 * n, 0, 42)), ears(again(2 * n, -6, 24)),
  springy(again(2 * n, 0.9, 1.06)), { all: { lift: again(2 * n, 0, 42) } }])
const lean = dancing(n => [arms([108]), { body: { turn: again(n, -26, 26) }, head: { turn: again(n, -8, 8) },
  hips: { shift: again(n, 10, -10) } }])
const march = dancing(n => [{
  legL: { lift: again(2 * n, 0, 24, 0, 0), turn: again(2 * n, 0, 50, 0, 0) },
  legR: { lift: again(2 * n, 0, 0, 0, 24), turn: again(2 * n, 0, 0, 0, -50) },
  armL: { turn: again(2 * n, 0, -40, 0, 70) }, armR: { turn: again(2 * n, 0, -70, 0, 40) }, hips: { turn: again(2 * n, 0, 6, 0, -6) },
}])
const twirl = dancing(n => [arms([60]), ears([20]),
  { all: { wide: again(2 * n, 1, -1), lift: again(4 * n, 4, 10) }, legR: { turn: [-44] } }])
const crouch = dancing(n => [arms(again(n, -24, -24, 110, 110)), legs(again(n, 70, 70, 0, 0)), ears(again(n, 34, 34, -6, -6)),
  springy(again(n, 0.9, 0.9, 1.06, 1.06)), { hips: { lift: again(n, -20, -20, 0, 0) }, head: { lift: again(n, -12, -12, 0, 0) } }])

/** An `outline` is some 100 points wide, and a `riff` lasts two bars. */
export const colours = {
  red: { paint: '#ff5d6e', does: clap, lead: 'marimba', riff: '1 3 5 3 | 5 5 7 .', drums: { clap: '. x . x . x . x' },
    outline: 'M0 46C-70 2 -52 -44 -24 -44Q-8 -44 0 -28Q8 -44 24 -44C52 -44 70 2 0 46Z' },
  orange: { paint: '#ff9a3c', does: crouch, lead: 'clarinet', riff: '1 1 5 1^ | 2 2 5 7', drums: { kick: 'x . x .', shaker: '. x . x' },
    outline: rounded(12, [0, -54], [48, 0], [0, 54], [-48, 0]) },
  yellow: { paint: '#ffd23e', does: starJump, lead: 'glockenspiel', riff: '1 1^ 1 1^ | 2 7 5 2^',
    drums: { kick: 'x . x .', triangle: '. x . x' },
    outline: starOutline(0, 4, 57, 0.51, 7) },
  green: { paint: '#55cc66', does: lean, lead: 'flute', riff: '3 - 5 - | 4 - 2 -', drums: { shaker: 'x x x x x x x x' },
    outline: rounded(14, [0, -54], [56, 42], [-56, 42]) },
  blue: { paint: '#4aa3f5', does: march, lead: 'horn', riff: '1 1 3 1 | 5 5 5_ .', drums: { kick: 'x x x x', snare: '. x . x . x x x' },
    outline: slab(-42, -42, 42, 42, 14) },
  purple: { paint: '#a678f0', does: twirl, lead: 'musicbox', riff: '1 3 5 1^ 5 3 1 3 | 2 5 7 2^ 7 5 2 5', drums: { brush: 'x . x .' },
    outline: egg(0, 0, 46) },
}

// A flat figure can't show its back, so streaks round its waist tell that it turns.
const swirl = rows([[112, -74], [-96, -46], [76, -18]], (r, y) =>
  shape(`M${r * 0.66} ${y - 14}C${r * 1.3} ${y} ${r} ${y + 24} ${r * 0.3} ${y + 26}` +
    `C${r * 0.86} ${y + 14} ${r * 1.06} ${y} ${r * 0.66} ${y - 14}Z`, '#8a5ce0', { see: 0.7 }) +
  twinkle(r * 1.16, y - 12, 12, '#fff3a0'))
export const withSwirl = figure => withPart(figure, 'swirl', { on: 'all', shows: { none: '', swirl } })
/** That colour's dance, for a figure withSwirl(). */
export const danced = (name, bars) => together(colours[name].does(bars), { swirl: { look: [name === 'purple' ? 'swirl' : 'none'] } })

/** On the spot, to the beat. */
export const groove = length => move(length, looking('open', 'smile'), arms(again(2, 4, 22)), ears(again(2, 0, 6)),
  { all: squash(again(2, 1, 0.96)), head: { turn: sway(-4) }, hips: { turn: sway(2) } })
