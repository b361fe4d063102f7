// Programs that know nothing of ours read all that is made:  node content/make.mjs && node --test content/formats.test.mjs
import assert from 'node:assert/strict'
import { execFile } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, statSync, truncateSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, extname, join } from 'node:path'
import { test } from 'node:test'
import { output } from './recipe.mjs'
import { filesIn, hash } from './stamp.mjs'
import { jobs } from './workers.mjs'

const folder = mkdtempSync(join(tmpdir(), 'formats-'))
process.on('exit', () => rmSync(folder, { recursive: true }))

/** { error, stdout, stderr }, whatever the program says. */
const run = (program, words, input) => new Promise(resolve =>
  execFile(program, words, { maxBuffer: 2 ** 30, encoding: 'buffer' }, (error, stdout, stderr) => resolve({ error, stdout, stderr })).stdin.end(input))

/** Answers what the program has printed. It must have nothing to complain of. */
async function read(program, words, input) {
  const { error, stdout, stderr } = await run(program, words, input)
  assert.ok(!error && !stderr.length, `${program} ${words.slice(0, 4).join(' ')}: ${error?.code} ${stderr}${stdout.subarray(0, 2000)}`)
  return stdout
}

/** Lets the shell read each `$file` by this line, side by side: to start a program costs Node more time than most of them take. */
const eachBy = (line, some) =>
  read('xargs', ['-0', `-n${Math.ceil(some.length / jobs / 4)}`, `-P${jobs}`, 'sh', '-c', `for file; do ${line} >/dev/null || echo "in $file" >&2; done`, 'sh'],
    some.join('\0'))

for (const part of ['package', 'host']) cpSync(join(output, part), join(folder, part), { recursive: true })
const zips = filesIn(folder).filter(file => file.endsWith('.zip')).map(file => join(folder, file))
await eachBy('unzip -q "$file" -d "$file.inside"', zips)

// Most files lie there in both languages.
const files = [...new Map(filesIn(folder).map(file => join(folder, file)).map(file => [hash(readFileSync(file)), file])).values()]
const all = ending => {
  const some = files.filter(file => file.endsWith(ending))
  assert.ok(some.length, `no ${ending} is made`)
  return some
}

/** Checks them side by side. */
async function each(some, check) {
  const left = some.values()
  await Promise.all(Array.from({ length: jobs }, async () => { for (const one of left) await check(one) }))
}

/** One command line can't hold the files of all games. */
const inBatches = (some, check) => each(Array.from({ length: Math.ceil(some.length / 500) }, (_, i) => some.slice(500 * i, 500 * (i + 1))), check)

const numbers = text => text.match(/-?[\d.]+/g).map(Number)

/** Each part, [name, x, y, w, h], lies on the page and on no other. */
function checkPage(picture, size, parts) {
  assert.deepEqual([16, 20].map(at => readFileSync(picture).readUInt32BE(at)), size, picture)
  assert.ok(parts.length && Math.max(...size) <= 4096, `${picture}: ${parts.length} parts on ${size}`)
  parts.forEach(([name, x, y, w, h], i) => {
    assert.ok(x >= 0 && y >= 0 && w > 0 && h > 0 && x + w <= size[0] && y + h <= size[1], `${name} sticks out of ${picture}`)
    for (const [other, ox, oy, ow, oh] of parts.slice(0, i))
      assert.ok(x >= ox + ow || ox >= x + w || y >= oy + oh || oy >= y + h, `${name} lies on ${other} in ${picture}`)
  })
}

function checkSheet(file) {
  const xml = String(readFileSync(`${file}.again`))
  assert.match(xml, /<plist/, file)
  if (!xml.includes('<key>frames</key>')) return   // shapes, particles
  const told = key => xml.match(new RegExp(`<key>${key}</key>\\s*<string>(.*)</string>`))[1]
  const frames = [...xml.matchAll(/<key>(.*)<\/key>\s*<dict>\s*<key>frame<\/key>\s*<string>(.*)</g)]
  checkPage(join(dirname(file), told('textureFileName')), numbers(told('size')), frames.map(([, name, place]) => [name, ...numbers(place)]))
}

async function checkSheets() {
  await eachBy('plistutil -i "$file" -f bin -o "$file.bin" && plistutil -i "$file.bin" -f xml -o "$file.again"', all('.plist'))   // there and back
  all('.plist').forEach(checkSheet)
}

/** The distribution has no player of skeletons: all that their file names must be there, and every animation takes time. */
function checkSkeleton(file, { bones, slots, skins, events = {}, animations }) {
  const atlas = readFileSync(file.replace(/json$/, 'atlas'), 'utf8'), [, page, size] = atlas.split('\n')
  const regions = [...atlas.matchAll(/(.+)\n +rotate: false\n +xy: (.+)\n +size: (.+)/g)].map(([, name, at, size]) => [name, ...numbers(`${at} ${size}`)])
  checkPage(join(dirname(file), page), numbers(size), regions)

  const known = (name, among) => assert.ok(among.includes(name), `${file} has no ${name}`)
  const boneNames = bones.map(bone => bone.name), slotNames = slots.map(slot => slot.name), { attachments } = skins[0]
  const knownLook = (slot, look) => look && known(look, Object.keys(attachments[slot] ?? {}))
  bones.slice(1).forEach((bone, i) => known(bone.parent, boneNames.slice(0, i + 1)))
  for (const slot of slots) {
    known(slot.bone, boneNames)
    knownLook(slot.name, slot.attachment)
  }
  for (const [name, look] of Object.values(attachments).flatMap(Object.entries))
    if (['region', 'mesh'].includes(look.type ?? 'region')) known(look.path ?? name, regions.map(([region]) => region))
  for (const [name, animation] of Object.entries(animations)) {
    Object.keys(animation.bones ?? {}).forEach(bone => known(bone, boneNames))
    for (const [slot, { attachment = [] }] of Object.entries(animation.slots ?? {})) {
      known(slot, slotNames)
      attachment.forEach(key => knownLook(slot, key.name))
    }
    animation.events?.forEach(event => known(event.name, Object.keys(events)))
    const text = JSON.stringify(animation)
    assert.ok([...text.matchAll(/"time":([\d.]+)/g)].some(([, time]) => time > 0), `${name} of ${file} takes no time`)
    assert.doesNotMatch(text, /"(time|x|y|angle)":null/, `${name} of ${file} has a number that is none`)
  }
}

function checkPictures() {
  // A face has a byte after its picture, as the host writes it.
  for (const face of files.filter(file => /\/(face|sample\d+|faces\/\d+\/\d+)\.png$/.test(file))) truncateSync(face, statSync(face).size - 1)
  return inBatches(all('.png'), async pictures => {
    const { error, stdout } = await run('pngcheck', ['-q', ...pictures])   // its other words may be of its own zlib
    assert.ok(!error && !stdout.length, `${error?.code} ${stdout}`)
  })
}

/** mpg123 reports success even after a broken file: so its output is read. */
async function checkSounds(sounds) {
  const { error, stderr } = await run('mpg123', ['--test', '--no-resync', ...sounds])
  assert.ifError(error)
  const reports = String(stderr).split('Playing MPEG stream').slice(1)
  assert.equal(reports.length, sounds.length)
  assert.deepEqual(reports.filter(report => !report.includes(' L III ') || /Note:|Warning:|error:/.test(report)), [])
}

const readers = {
  '.zip': () => eachBy('unzip -tq "$file"', all('.zip')),
  '.png': checkPictures,
  '.jpg': () => eachBy('djpeg -scale 1/8 "$file"', all('.jpg')),
  '.mp3': () => inBatches(all('.mp3'), checkSounds),
  '.wav': () => each(all('.wav'), async file => {
    assert.equal(readFileSync(file, 'latin1').slice(0, 4), 'RIFF', file)   // lame would read an mp3, too
    assert.ok((await read('lame', ['--quiet', file, '-'])).length, file)
  }),
  '.xml': () => read('xmllint', ['--noout', '--nonet', ...all('.xml')]),
  '.ttf': () => each(all('.ttf'), async file => assert.match(String(await read('fc-scan', ['-f', '%{fontformat}', file])), /TrueType/)),
  '.plist': checkSheets,
  '.json': () => each(all('.json'), file => {
    const data = JSON.parse(readFileSync(file))
    if (data.skeleton) checkSkeleton(file, data)
  }),
}

for (const [ending, reader] of Object.entries(readers)) test(`every ${ending} can be read`, reader)

test('every film plays to its end, with pictures and sound', () =>
  eachBy('ffmpeg -v error -f mp4 -i "$file" -map 0:v -map 0:a -f null -', all('/movie')))

test('a game has said its title before the narrator begins, two seconds after it was chosen', () => {
  const titles = all('/title.mp3').filter(file => /\/game\d+_\d+\//.test(file)), bytesInASecond = 56000 / 8
  assert.deepEqual(titles.filter(file => statSync(file).size > 2.05 * bytesInASecond), [])
})

test('nothing is made that nobody reads here', () => {
  // An atlas is read with its skeleton, a version is a number, the shader is built by the app's tests, and a licence is for people.
  const others = files.filter(file => !readers[extname(file)] && !['.atlas', '.dat', '.fsh', '.txt'].includes(extname(file)) && !file.endsWith('/movie'))
  assert.deepEqual(others, [])
})
