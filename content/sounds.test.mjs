import assert from 'node:assert/strict'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { basename, join } from 'node:path'
import { test } from 'node:test'
import { run } from './kit/formats/programs.mjs'
import { effect, effectNames, make as makeEffect } from './kit/sound/effect.mjs'
import { songs } from './kit/sound/songbook.mjs'
import { make as makeVoice } from './kit/sound/speech.mjs'
import { make as makeTune, read, tune, tuning } from './kit/sound/tune.mjs'
import { voice } from './kit/sound/voice.mjs'
import { filter, loudness, rate } from './kit/sound/wave.mjs'
import { choose } from './recipe.mjs'

/** Plays a finished file back, as the app will: its waves, left and right. */
async function heard(files) {
  const folder = mkdtempSync(join(tmpdir(), 'heard-'))
  writeFileSync(join(folder, 'a.mp3'), Object.values(files)[0])
  await run('lame', ['--quiet', '--decode', join(folder, 'a.mp3'), join(folder, 'a.wav')])
  const wav = readFileSync(join(folder, 'a.wav'))
  rmSync(folder, { recursive: true })
  const sides = wav.readUInt16LE(22), count = (wav.length - 44) / 2 / sides
  return Array.from({ length: sides }, (_, side) => Float32Array.from({ length: count }, (_, i) => wav.readInt16LE(44 + 2 * (i * sides + side)) / 32768))
}

test('music runs round without a seam: its last note rings on at the beginning', async () => {
  const alone = { lead: ['musicbox'], strum: ['ukulele', '.'], bass: '.', drums: {}, verses: 1, pace: 120 }
  const [left] = await heard(await makeTune(tune({ ...alone, melody: '. . . 1', chords: '1' }), 'a.mp3'))
  assert.equal(left.length, 2 * rate)
  const before = Math.hypot(...left.slice(-2000)), after = Math.hypot(...left.slice(0, 2000))
  assert.ok(after > 0.8 * before && after <= before * 1.05, `${before} goes on as ${after}`)
})

test('no loop clicks where it begins again', async () => {
  const sudden = wave => wave.reduce((most, y, i) => i < 3 ? 0 : Math.max(most, Math.abs(y - 3 * wave[i - 1] + 3 * wave[i - 2] - wave[i - 3])), 0)
  for (const name of ['helicopter', 'police-car', 'scanner', 'trolley']) {
    const [wave] = await heard(await makeEffect(effect(name, { loop: true }), 'a.mp3')), near = rate / 100
    const seam = sudden([...wave.slice(-near), ...wave.slice(0, near)]), elsewhere = sudden(wave.slice(near, -near))
    assert.ok(seam < 2 * elsewhere, `${name}: ${seam} beside ${elsewhere}`)
  }
})

test('voices stand above the music, and nothing is cut off at the top', async () => {
  const loud = {
    music: await heard(await makeTune(tune(songs.town), 'a.mp3')),
    korean: await heard(await makeVoice(voice('친구를 만나면 경적을 빵빵!'), 'a.mp3')),
    english: await heard(await makeVoice(voice('Over here!', 'elephant'), 'a.mp3')),
    effect: await heard(await makeEffect(effect('splash'), 'a.mp3')),
  }
  for (const [name, sound] of Object.entries(loud)) assert.ok(Math.max(...sound.map(wave => wave.reduce((most, y) => Math.max(most, Math.abs(y)), 0))) < 0.95, name)
  for (const name of ['korean', 'english']) assert.ok(loudness(loud[name]) > loudness(loud.music) + 3, name)
})

/** What is sung in the concerts, as { 'hero.mjs': score }. */
const concerts = Object.fromEntries((await Promise.all(choose(['games/mirel/song']).map(async ({ path }) => {
  const files = (await import(`./${path}`)).default.files((korean, english) => english)
  return [basename(path), Object.values(files).find(({ by }) => by === 'song')]
}))))

test('no song leans on a note that lies half a tone from its chord', () => {
  for (const [name, { key, melody, chords }] of Object.entries({ ...songs, ...concerts })) {
    const { note, chord } = tuning(key, 'major'), harmony = read(chords)
    assert.equal(melody.split('|').length, chords.split('|').length, name)
    for (const { sign, at } of read(melody).filter(({ at, length }) => at % 0.5 === 0 && length >= 0.25)) {
      const below = chord(+harmony.findLast(one => one.at <= at).sign).map(midi => (note(sign) - midi + 120) % 12)
      assert.ok(!below.includes(1) && !below.includes(11), `${name}, bar ${Math.floor(at) + 1}: ${sign}`)
    }
  }
})

test('each concert has a tune of its own, which a child can sing', () => {
  const bars = Object.entries(concerts).map(([name, { key, melody, beats = 4 }]) => {
    const notes = read(melody).map(({ sign }) => tuning(key, 'major').note(sign))
    assert.ok(Math.min(...notes) >= 57 && Math.max(...notes) <= 72, `${name} goes from ${Math.min(...notes)} to ${Math.max(...notes)}`)
    return [name, [...new Set(melody.split('|').slice(0, 4).map(bar => `${beats}: ${read(bar).map(({ at }) => at)}`))]]
  })
  assert.equal(bars.length, 20)
  for (const [i, [name, rhythm]] of bars.entries())
    for (const [other, its] of bars.slice(i + 1)) assert.ok(rhythm.filter(bar => its.includes(bar)).length < 2, `${name} goes like ${other}`)
})

test('no effect pierces, or is too deep for a tablet to play', async () => {
  const energy = wave => wave.reduce((sum, y) => sum + y * y, 0)
  for (const name of effectNames) {
    const [wave] = await heard(await makeEffect(effect(name), 'a.mp3'))
    const above = hz => energy(filter(filter(wave.slice(), 'high', hz), 'high', hz)) / energy(wave)
    const tone = hz => energy(filter(filter(wave.slice(), 'band', hz, { q: 6 }), 'band', hz, { q: 6 })) / energy(wave)
    const tones = [3500, 4000, 4600, 5300, 6100, 7000].map(tone)
    assert.ok(Math.max(...tones) < 0.2 && above(6000) < 0.4 && above(200) > 0.25, `${name}: ${[...tones, above(6000), above(200)].map(share => share.toFixed(2))}`)
  }
})
