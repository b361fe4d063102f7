import assert from 'node:assert/strict'
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { test } from 'node:test'
import { setTimeout as wait } from 'node:timers/promises'

test('the app starts though the disk is full, and a service that has died comes back to the same address', async t => {
  const place = mkdtempSync(join(tmpdir(), 'start-')), put = (name, text) => writeFileSync(join(place, name), text, { mode: 0o755 })
  const read = name => { try { return readFileSync(join(place, name), 'utf8') } catch { return '' } }
  const until = async holds => { for (let left = 1000; !await holds(); await wait(20)) assert.ok(left--, `${holds}`) }
  for (const part of ['tools', 'server', 'content']) symlinkSync(resolve(part), join(place, part))
  for (const folder of ['bin', 'build']) mkdirSync(join(place, folder))
  put('build/app.log', 'what was said last time')
  symlinkSync('/dev/full', join(place, 'build/app.last.log'))
  // Stand-ins: one notes which process the service is, the other is the app, which hears where it is.
  put('bin/node', `#!/bin/sh\necho $$ >'${place}/service'\nexec '${process.execPath}' "$@"`)
  put('bin/java', `#!/bin/sh\nhead -n 1 "$MIREL_BEXA_SERVICE" >'${place}/greeting'\nexec sleep 60`)

  const env = { ...process.env, PATH: `${place}/bin:${process.env.PATH}`, XDG_STATE_HOME: place, MIREL_BEXA_SERVICE: '' }
  const app = spawn('bash', [join(place, 'tools/start'), 'Anybody'], { env }), hasGone = once(app, 'close')
  t.after(async () => {
    app.kill()
    await hasGone
    rmSync(place, { recursive: true })
  })
  await until(() => read('greeting').endsWith('\n'))
  const [address] = read('greeting').match(/http:\S+/), first = read('service')
  const answers = () => fetch(`${address}/board/0.html`).then(({ ok }) => ok, () => false)
  assert.ok(await answers())
  process.kill(first, 'SIGKILL')
  await until(async () => read('service') !== first && await answers())
})
