// Plays all tests of some programs, JOBS at once. One process plays many of them (tests/main.cpp), since most take less time than
// its start; after a minute another takes over, so that few tests have run before in the same process.
//
//   node tests/run.mjs REPORT WORD PROGRAM...     only those with WORD in their names; '' is in all. Writes a JUnit report, and
//                                                 beside each program how long its tests take
import { execFileSync, spawn } from 'node:child_process'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { availableParallelism, totalmem } from 'node:os'

const [report, wanted, ...programs] = process.argv.slice(2)
const minute = 60e3, mostLog = 100_000
const mostByMemory = Math.max(1, Math.round(totalmem() / 2 ** 31))   // a walk's process can take up to 1.7 GB
const env = { UBSAN_OPTIONS: 'print_stacktrace=1', LP_NUM_THREADS: '0', ...process.env }   // each draws on one core

const timesFile = program => `${program}.times.json`
const timesOf = program => existsSync(timesFile(program)) ? JSON.parse(readFileSync(timesFile(program), 'utf8')) : {}

/** The longest first. What is new comes before them, from the last to the first: the app's longest are among its last. */
function testsOf(program) {
  const times = timesOf(program), pattern = new RegExp(wanted, 'i')
  let suite
  return execFileSync(program, ['--gtest_list_tests'], { encoding: 'utf8', env }).split('\n').flatMap(line => {
    const [, indent, word] = line.match(/^( *)(\S+)/) ?? []
    if (indent) return { program, name: suite + word, expected: times[suite + word] ?? Infinity }
    suite = word
    return []
  }).filter(({ name }) => pattern.test(name)).reverse().sort((one, other) => other.expected - one.expected || 0)
}

const waiting = new Map(programs.map(program => [program, testsOf(program)])), done = new Map, suspects = [], troubles = []
const all = [...waiting.values()].flat().length
if (!all) throw new Error(`No test is called ${wanted}`)

function finish(test, result) {
  done.set(test.name, { ...test, result })
  const share = count => Math.floor(5 * count / all)
  if (process.stdout.isTTY) process.stdout.write(`\r    ${done.size} of ${all} played\x1b[K`)
  else if (share(done.size) > share(done.size - 1)) console.log(`    ${20 * share(done.size)} % played`)
}

/**
 * Runs one process until there are no more tests for it. What fails, or may have made it end badly, runs again alone, with all its
 * pictures. If it passes then, an earlier test has broken it, and that is a failure, too: the app is one process as well.
 */
const play = (program, nextTest, isAlone = false) => new Promise(ended => {
  const player = spawn(program, ['--on-call'], { env: isAlone ? { ...env, ALBUM: 'shown' } : env }), played = []
  let test, log = '', lastWords = '', clock
  const note = result => {
    clearTimeout(clock)
    test.seconds = (Date.now() - test.begun) / 1000
    played.push({ test, result, log })
  }
  const next = () => {
    test = nextTest()
    if (!test) return player.stdin.end()
    test.begun = Date.now()
    if (played.length) log = ''
    clock = setTimeout(() => player.kill('SIGABRT'), 10 * minute)
    player.stdin.write(test.name + '\n')
  }
  const hear = text => { log = (log + text).slice(-2 * mostLog) }
  player.stderr.setEncoding('utf8').on('data', hear)
  player.stdout.setEncoding('utf8').on('data', text => {
    hear(text)
    const words = lastWords + text, [, result] = test && words.match(`Done: ${test.name} has (\\w+)\n`) || []   // the app's own log may come later
    lastWords = result ? '' : words.slice(-300)
    if (!result) return
    note(result)
    next()
  })
  player.stdin.on('error', () => {})   // it may have ended
  player.on('exit', () => setTimeout(() => [player.stdout, player.stderr].forEach(pipe => pipe.destroy()), 1000))   // whoever it leaves behind holds them, too
  player.on('close', (status, signal) => {
    if (test) note('failed')
    const hasEndedWell = status === 0                                                      // else it has leaked, say
    const culprits = played.filter(({ result }) => result === 'failed').map(({ test, log }) => ({ names: [test.name], log }))
    if (!isAlone) troubles.push(...hasEndedWell || culprits.length ? culprits : [{ names: played.map(({ test }) => test.name), log }])
    for (const one of played) {
      if (hasEndedWell && one.result !== 'failed') finish(one.test, one.result)
      else if (!isAlone) suspects.push(one.test)
      else {
        finish(one.test, 'failed')
        console.log(`${log.slice(-mostLog)}\n==> ${one.test.name} has FAILED: its process ended with ${signal ?? status}.`)
      }
    }
    ended()
  })
  next()
})

const left = program => waiting.get(program).reduce((sum, test) => sum + Math.min(test.expected, 10), 0)

async function playAll() {
  for (let program; program = programs.sort((one, other) => left(other) - left(one))[0], left(program) > 0;) {
    const until = Date.now() + minute
    await play(program, () => Date.now() < until && waiting.get(program).shift())
  }
  for (let one; one = suspects.shift();) {
    let isNext = true
    await play(one.program, () => isNext && !(isNext = false) && one, true)
  }
}
await Promise.all(Array.from({ length: Number(process.env.JOBS) || Math.min(availableParallelism(), mostByMemory) }, playAll))

const results = [...done.values()]
for (const { log, names } of troubles)
  if (!names.some(name => done.get(name).result === 'failed')) {
    console.log(log.slice(-mostLog))
    results.push({ name: `${names.join(' ')} (only in company)`, seconds: 0, result: 'failed' })
  }
const failed = results.filter(({ result }) => result === 'failed')
for (const program of programs) {
  const latest = results.filter(test => test.program === program).map(({ name, seconds }) => [name, seconds])
  writeFileSync(timesFile(program), JSON.stringify({ ...timesOf(program), ...Object.fromEntries(latest) }, null, 1))
}
const asXml = text => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;')
writeFileSync(report, `<testsuite>\n${results.map(({ name, seconds, result }) =>
  `<testcase name="${asXml(name)}" time="${seconds}">${{ failed: '<failure />', skipped: '<skipped />' }[result] ?? ''}</testcase>`).join('\n')}\n</testsuite>\n`)
if (process.stdout.isTTY) console.log()
for (const { name } of failed) console.log(`FAILED: ${name}`)
process.exitCode = failed.length ? 1 : 0
