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
