import assert from 'node:assert/strict'
import { test } from 'node:test'
import { missingFrom, readMade } from './check.mjs'

const made = readMade()

test('all that the app asks for is made', () => assert.deepEqual(missingFrom(made), []))

test('what is taken away is named', () => {
  const bus = 'mibe/bexa/game/game0_0.zip', resources = 'mibe/mirel/default_resource_v2.zip'
  const taken = [
    [bus, 'bexa/kr/game0_0/', 'title.mp3'],
    [bus, 'bexa/en/game0_0/', 'data_item.plist'],
    ['mibe/mirel/game/game4_0.zip', 'mirel/en/game4_0/', '2.json'],   // one of a row
    ['package', '', 'sound/bexa/common/ui_base_2.mp3'],               // the other theme still has it
    ['package', '', 'xml/mirel/kr/strings_logo.xml'],
    [resources, '', 'sample7.png'],
    [resources, '', 'mirel/kr/theme0/back.mp3'],
  ]
  const fewer = Object.fromEntries(Object.entries(made).map(([pack, files]) => [pack, { ...files }]))
  for (const [pack, folder, name] of taken) delete fewer[pack][folder + name]
  const missing = missingFrom(fewer)
  for (const [, , name] of taken) assert.ok(missing.some(line => line.endsWith(`: ${name}`)), name)
})

// A family: a base, a class for two places, and one whose second stage has a file of its own.
const family = {
  'Mirel/song/Song.h': 'class Song : public PlayLayer {\n};',
  'Mirel/song/Song.cpp': '#include "Mirel/song/Song.h"\nvoid Song::begin() { pack("song.mp3"); pack("step_{:02}.png", i); }',
  'Mirel/song/Twins.cpp': `#include "Song.h"
const InMenu<Twins> inMenu{Theme::Mirel, 7, {0, 1}};
const char* hats[] = {"cap.png", "crown.png"};
auto mine = pack("mine.wav");   // unchecked`,
  'Mirel/song/Solo.h': '#include "Mirel/song/Song.h"\nclass Solo : public Song {\n};',
  'Mirel/song/Solo.cpp': '#include "Mirel/song/Solo.h"\nconst InMenu<Solo> inMenu{Theme::Mirel, 7, 2};',
  'Mirel/song/Encore.cpp': '#include "Mirel/song/Solo.h"\nvoid Solo::encore() { pack("bow_{:02}.png", i); frame(name + "c.png"); }',
}

test('in a family each pack needs only what is its own, and what none has is named', () => {
  const owns = [['cap.png', 'step_01.png'], ['crown.png'], ['bow_01.png', 'bow_02.png', 'bow_03.png', 'bow_11.png']]
  const missing = (gone, chosen = [0, 1, 2], classes = family) => missingFrom({
    package: {},
    ...Object.fromEntries(owns.map((own, i) => [`mibe/mirel/game/game7_${i}.zip`, Object.fromEntries(['kr', 'en']
      .flatMap(lang => ['version.dat', 'song.mp3', ...own].map(name => [`mirel/${lang}/game7_${i}/${name}`, true]))
      .filter(([path]) => !gone?.test(path)))])),
  }, classes, { places: chosen.map(i => `mirel/7/${i}`), rooms: [], packs: [] }).join('\n')

  for (const chosen of [[0, 1, 2], [1], [2]]) assert.equal(missing(null, chosen), '')
  for (const [gone, named] of [
    [/song.mp3/, /Song.cpp: song.mp3/], [/en.game7_1.song/, /7\/1\), en: song.mp3/], [/step/, /step_\{:02\}/], [/crown/, /crown.png/],
    [/bow_02/, /Encore.cpp.*bow_02.png/],
  ]) assert.match(missing(gone), named)
  assert.match(missing(null, [2], { ...family, 'Mirel/Rival.cpp': 'const InMenu<Rival> inMenu{Theme::Mirel, 7, 2};' }), /Rival takes/)
})
