import assert from 'node:assert/strict'
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { test } from 'node:test'

// A fake test program: its tests do what their names say. A leak shows only when the process ends. What has crashed leaves a program
// behind that holds its pipes.
const program = `#!/usr/bin/env node
const { spawn } = require('node:child_process')
const names = ['Crashes', 'Passes', 'Fails', 'FailsInCompany', 'Leaks', 'Skips', 'PassesToo']
if (process.argv[2] === '--gtest_list_tests') console.log('Suite.\\n' + names.map(name => '  ' + name).join('\\n')), process.exit()
let played = 0
require('node:readline').createInterface({ input: process.stdin }).on('line', name => {
  if (name.endsWith('Crashes')) spawn('sleep', ['60'], { stdio: 'inherit' }), process.abort()
  const isBad = name.endsWith('Fails') || (played++ && name.endsWith('FailsInCompany'))
  console.log('Done: ' + name + ' has ' + (isBad ? 'failed' : name.endsWith('Skips') ? 'skipped' : 'passed'))
  if (name.endsWith('Leaks')) process.exitCode = 23
})`

test('what fails is found, be it alone or only in company', () => {
  const folder = mkdtempSync(join(tmpdir(), 'run-'))
  const path = join(folder, 'tests'), report = join(folder, 'report.xml')
  writeFileSync(path, program, { mode: 0o755 })
  const play = word => spawnSync('node', ['tests/run.mjs', report, word, path], { encoding: 'utf8', timeout: 40_000, env: { ...process.env, JOBS: 1 } })
  const run = play('')
  assert.equal(run.status, 1)
  assert.deepEqual(run.stdout.match(/(?<=^FAILED: Suite\.).*/gm).sort(), ['Crashes', 'Fails', 'FailsInCompany (only in company)', 'Leaks'])
  const count = pattern => readFileSync(report, 'utf8').match(pattern).length
  assert.deepEqual([count(/<testcase /g), count(/<failure/g), count(/<skipped/g)], [8, 4, 1])
  assert.equal(play('passes').status, 0)
  assert.equal(count(/<testcase /g), 2)
})
