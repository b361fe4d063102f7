// Other people's programs: they speak Korean, and write JPEG and MP4.
import { spawn } from 'node:child_process'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** A folder that is gone when the work is done. */
export async function inFolder(work) {
  const folder = mkdtempSync(join(tmpdir(), 'making-'))
  try {
    return await work(folder)
  } finally {
    rmSync(folder, { recursive: true })
  }
}

const idleShells = []

/**
 * Answers a command's status. To start a program Node forks, which takes longer than most of ours run: so a shell is kept to start
 * them. It ends when we do, and `unref` lets us end while it is idle.
 */
const statusOf = command => new Promise((done, fail) => {
  const shell = idleShells.pop() ?? spawn('sh', { stdio: ['pipe', 'pipe', 'ignore'] }).on('error', fail)
  const ended = () => fail(new Error(`The shell has ended in ${command}`))
  shell.unref()
  shell.stdin.unref().write(`${command}; echo $?\n`)
  shell.stdout.ref().once('end', ended).once('data', status => {
    shell.stdout.unref().off('end', ended)
    idleShells.push(shell)
    done(parseInt(status))
  })
})

const quoted = word => `'${word.replaceAll("'", "'\\''")}'`

/** Runs a program on `input` and gives back what it prints. */
export const run = (program, args, input = '') => inFolder(async folder => {
  const [given, printed, errors] = ['given', 'printed', 'errors'].map(name => join(folder, name))
  writeFileSync(given, input)
  const status = await statusOf(`${[program, ...args].map(quoted).join(' ')} <${quoted(given)} >${quoted(printed)} 2>${quoted(errors)}`)
  if (status) throw new Error(`${program}: ${readFileSync(errors)}`)
  return readFileSync(printed)
})
