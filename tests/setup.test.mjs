import assert from 'node:assert/strict'
import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { test } from 'node:test'

test('setting up waits for another program that reads the lists of packages, or fetches some', t => {
  const place = mkdtempSync(join(tmpdir(), 'setup-')), bin = join(place, 'bin')
  t.after(() => rmSync(place, { recursive: true }))
  symlinkSync(resolve('tools'), join(place, 'tools'))
  mkdirSync(bin)
  // Stand-ins: somebody is root, has no packages yet, and finds apt locked the first time that it reads, and that it installs.
  for (const [name, does] of Object.entries({
    'id': 'echo 0', 'dpkg-query': '', 'sleep': '',
    'apt-get': 'echo $1 >>asked; mkdir $1 2>&- || exit 0; echo "E: Could not get lock" >&2; exit 100',
  })) writeFileSync(join(bin, name), `#!/bin/sh\n${does}`, { mode: 0o755 })

  execFileSync('bash', [join(place, 'tools/setup'), '--build'], { env: { ...process.env, PATH: `${bin}:${process.env.PATH}` } })
  assert.equal(readFileSync(join(place, 'asked'), 'utf8'), 'update\nupdate\ninstall\ninstall\n')
})
