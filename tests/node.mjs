// Runs Node's own tests. None can wait for ever: a file that isn't through after ten minutes has failed. (Node 18 has no --test-timeout.)
//
//   node tests/node.mjs REPORT FILE...     writes a JUnit report
import { createWriteStream } from 'node:fs'
import { resolve } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { run } from 'node:test'
import { junit, spec } from 'node:test/reporters'

const [report, ...files] = process.argv.slice(2), minute = 60_000
const tests = run({ files: files.map(file => resolve(file)), concurrency: true, timeout: 10 * minute })
tests.on('test:fail', () => { process.exitCode = 1 })
await Promise.all([
  pipeline(tests.compose(new spec()), process.stdout, { end: false }),
  pipeline(tests.compose(junit), createWriteStream(report)),
])
process.exit()   // though a file that was stopped may have left programs behind, which hold its pipes
