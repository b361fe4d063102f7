// A short film as an MP4: scenes in which everybody moves, one after the other, each with its spoken line, over a tune.
import { appendFile, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { inMotion } from './posed.mjs'
import { inFolder, run } from './programs.mjs'
import { render } from './render.mjs'
import { songs } from '../sound/songbook.mjs'
import { heard, said } from '../sound/speech.mjs'
import { bandOf, played } from '../sound/tune.mjs'
import { voice } from '../sound/voice.mjs'
import { file, lay, level, rate, silence, soften } from '../sound/wave.mjs'

const [posesASecond, poses] = [8, 24]   // three seconds, as long as the longest moves

/**
 * `shots` answers [[drawing, line, who], ...]: a whole screen, and what the narrator or somebody else says to it. It is asked for each
 * pose, so whoever is posed in it moves, over and over. The camera leaves out some 40 points at the top and the bottom, and up to 120 at
 * the sides. A shot lasts as long as its line needs, and all of them ten to twenty seconds: three short lines are about right.
 */
export function film(shots, { music = songs.curtain, say } = {}) {
  const moments = inMotion(poses, poses / posesASecond, () => shots().map(([drawing]) => drawing.svg ?? [drawing].flat(9).join('')))
  return { by: 'film', music, shots: shots().map(([, line, who], i) => ({ svgs: oneRound(moments.map(all => all[i])), line: voice(line, who, { say }) })) }
}

/** Short moves go round more than once, and are drawn only once. */
const oneRound = svgs => svgs.slice(0, [1, 2, 3, 4, 6, 8, 12, poses].find(length => svgs.every((svg, i) => svg === svgs[i % length])))

const [width, height, framesASecond, closer] = [1024, 614, 24, 1.14]
const [shortest, longest, beforeLine, afterLine, blend] = [10, 20, 0.6, 0.8, 0.35]   // seconds

/** The camera moves a whole pixel with each frame: that is smooth, and nothing has to be scaled. Between two shots it fades to white. */
function glide(i, round, frames, isLast) {
  const x = `(iw-ow)/2${i % 2 ? '-' : '+'}(n-${frames >> 1})`, end = frames / framesASecond - blend
  // To fade to any colour but black, ffmpeg would convert every frame twice: so the negative fades to black.
  const fade = (way, from, isWhite) => {
    const plain = `fade=${way}:st=${from}:d=${blend}`, negate = `negate=enable='between(t,${from},${from + blend})'`
    return isWhite ? `${negate},${plain},${negate}` : plain
  }
  return `[${i}]scale=out_color_matrix=bt601,format=yuv420p,loop=-1:${round},fps=${framesASecond},trim=end_frame=${frames},` +
    `crop=${width}:${height}:${x}:(ih-oh)/2:exact=1,${fade('in', 0, i > 0)},${fade('out', end, !isLast)}[shot${i}]`
}

function soundtrack(lines, lengths, music) {
  const sound = silence(lengths.reduce((a, b) => a + b))
  const [tune] = level([played(bandOf({ ...music, verses: 1 }))[0]], -29)
  for (let at = 0; at < sound.length; at += tune.length - 2 * rate) lay(sound, tune, at / rate)
  soften(sound, 0.01, 1.2)
  lengths.reduce((at, length, i) => (lay(sound, lines[i], at + beforeLine), at + length), 0)
  return level([sound], -17)
}

export async function make({ shots, music }, name) {
  const lines = await Promise.all(shots.map(({ line }) => line.by ? said(line) : heard(line)))
  const frames = lines.map(line => Math.ceil(framesASecond * Math.max(shortest / shots.length, beforeLine + line.length / rate + afterLine)))
  const lengths = frames.map(count => count / framesASecond), seconds = lengths.reduce((a, b) => a + b)
  if (seconds > longest) throw new Error(`The film lasts ${seconds.toFixed(1)} s, and a child waits ${longest}: shorten its lines`)

  return inFolder(async folder => {
    const inputs = await Promise.all(shots.map(async ({ svgs }, i) => {
      const path = join(folder, `${i}`), size = [width, height].map(side => Math.round(side * closer))
      for (const svg of svgs) await appendFile(path, render({ w: width, h: height, svg, pixels: closer }).data)
      return ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', size.join('x'), '-r', `${posesASecond}`, '-i', path]
    }))
    const [sound, movie] = ['sound.wav', 'film.mp4'].map(one => join(folder, one))
    await writeFile(sound, (await file('sound.wav', soundtrack(lines, lengths, music)))['sound.wav'])
    const cut = [...frames.map((count, i) => glide(i, shots[i].svgs.length, count, i === shots.length - 1)),
      `${shots.map((_, i) => `[shot${i}]`).join('')}concat=${shots.length}[film]`].join(';')
    await run('ffmpeg', ['-v', 'error', ...inputs.flat(), '-i', sound, '-filter_complex_threads', '1', '-filter_complex', cut,
      '-map', '[film]', '-map', `${shots.length}`, '-r', `${framesASecond}`, '-pix_fmt', 'yuv420p', '-colorspace', 'smpte170m',
      '-c:v', 'libx264', '-preset', 'veryfast', '-crf', '24', '-threads', '1', '-c:a', 'aac', '-aac_coder', 'fast', '-b:a', '64k',
      '-movflags', '+faststart', '-bitexact', movie])
    return { [name]: await readFile(movie) }
  })
}
