// Writes the sources of a unity build. Headers take a compiler longer than the file that includes them, so nearly all is compiled some
// ten files at a time. Whoever adds a file needn't think of it: two share a source only when neither of them uses a name that the other
// declares at its top, and each walk or test gets a namespace. A clash with a name from a header is still possible; the compiler reports
// it. tools/game compiles games and their walks one by one.
//
//   node tools/together.mjs FOLDER       writes FOLDER/engine/*.cpp, FOLDER/games/*.cpp and so on, and touches only what changes
//
// Editors ask build/compile_commands.json how a file is compiled. CMake lists only these sources there, so this adds each file:
//
//   node tools/together.mjs FOLDER compile_commands.json
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, resolve } from 'node:path'

const [target, commands] = process.argv.slice(2), few = 4
const read = file => readFileSync(file, 'utf8')
const below = folder => readdirSync(folder, { withFileTypes: true })
  .flatMap(entry => entry.isDirectory() ? below(join(folder, entry.name)) : join(folder, entry.name)).filter(file => file.endsWith('.cpp')).sort()

function again(text, pattern, by) {
  for (let before; before !== text;) text = (before = text).replace(pattern, by)
  return text
}

/** All names that a file uses, and those that it declares itself, outside of functions and classes. */
function namesOf(code) {
  code = code.replace(/\/\/.*|"(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\\n])+'|^#.*|^const InMenu.*|\busing namespace .*/gm, ' ')
  // All brackets become «», and keep only what an enum or a namespace has in them.
  let top = again(code, /(\b(?:enum|namespace)\b[\w\s:]*)?\{([^{}]*)\}/g, (_, head, inside) => head ? `${head}«${inside}»` : '«»')
  top = again(top, /\([^()]*\)|<[^<>;]*>/g, match => match[0] === '(' ? '«»' : ' ')
  top = top.replace(/\b(?:class|struct) \w+;|=[^,;»]*|[^:]:[^:«;][^«;]*(?=«)/g, ' ')   // without declarations, values and bases
  const own = [...top.matchAll(/(?<!::~?)\b([a-z_]\w*)\s*(?=[[«»,;])/gi)].map(match => match[1])
  const ours = new Set(own.filter(name => !/^(const|constexpr|enum|namespace|noexcept|override|struct)$/.test(name)))
  return { used: new Set(code.match(/[a-z_]\w*/gi)), ours }
}

const goTogether = (one, other) => ![...one.ours].some(name => other.used.has(name)) && ![...other.ours].some(name => one.used.has(name))

const nameOf = ({ path }) => path.replace(/^(Classes|engine|tests\/\w+)\//, '')

/** Groups the files of a folder. Groups that stay small are merged with those of other folders. */
function grouped(sources, most) {
  const put = (source, groups) => {
    const group = groups.find(group => group.length < most && group.every(other => goTogether(source, other)))
    group ? group.push(source) : groups.push([source])
    return groups
  }
  const shelves = new Map
  for (const source of sources) {
    const shelf = dirname(nameOf(source)).split('/').slice(0, 2).join('/')
    shelves.set(shelf, put(source, shelves.get(shelf) ?? []))
  }
  const groups = [...shelves.values()].flat(), isLarge = group => group.length >= few
  return [...groups.filter(isLarge), ...groups.filter(group => !isLarge(group)).flat().reduce((rest, source) => put(source, rest), [])]
}

/** A test's includes, which must stand before its namespace. Headers beside the test get their path from here. */
const includesOf = ({ path, code }) => [...code.matchAll(/^#include .*/gm)].map(([line]) => line.replace(/"(.+)"/, (quoted, name) => {
  const neighbour = join(dirname(path), name)
  return existsSync(neighbour) ? `"${neighbour}"` : quoted
}))

function write(name, texts) {
  const folder = join(target, name)
  mkdirSync(folder, { recursive: true })
  for (const file of readdirSync(folder)) if (!texts.has(file)) rmSync(join(folder, file))
  for (const [file, text] of texts) if (!existsSync(join(folder, file)) || read(join(folder, file)) !== text) writeFileSync(join(folder, file), text)
}

const textsOf = (groups, textOf) => new Map(groups.map(group => [nameOf(group[0]).replaceAll('/', '-'), textOf(group).join('\n') + '\n']))

const isGame = path => /^Classes\/(Mirel|Bexa|MonsterTruck)\//.test(path)
for (const [name, files] of Object.entries({
  engine: below('engine'),
  core: [...below('Classes').filter(path => !isGame(path)), ...below('host/bridge'), ...below('host/desktop')],
  games: below('Classes').filter(isGame),
})) write(name, textsOf(grouped(files.map(path => ({ path, ...namesOf(read(path)) })), 10), group =>
  group.map(({ path }, i) => `#define inMenu inMenu${i}\n#include "${path}"\n#undef inMenu`)))

for (const [name, files, most] of [['walks', below('tests/walks'), 10], ['app-tests', below('tests/app'), 4], ['engine-tests', below('tests/engine'), 6]])
  write(name, textsOf(grouped(files.map(path => ({ path, code: read(path), ours: new Set })), most), group =>
    [...new Set(group.flatMap(includesOf)), ...group.map(({ path }, i) => `namespace test${i} {\n#include "${path}"\n}`)]))

if (commands) {
  const all = JSON.parse(read(commands)), sources = all.filter(({ file }) => file.startsWith(resolve(target)))
  const own = new Map(sources.flatMap(({ directory, command, file: source }) => [...read(source).matchAll(/^#include "(.+\.cpp)"/gm)]
    .map(([, path]) => resolve(path)).map(file => [file, { directory, command: command.replaceAll(source, file), file }])))
  writeFileSync(commands, JSON.stringify([...all.filter(({ file }) => !own.has(file)), ...own.values()], null, 1))
}
