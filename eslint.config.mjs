// What ./test asks of all JavaScript here: no name that nobody uses, nothing that the oldest Node we promise doesn't know, and no indent
// that lies. `content/node_modules/.bin/eslint --fix .` mends the indents.
import { createRequire } from 'node:module'

const inContent = createRequire(new URL('content/package.json', import.meta.url)), { engines } = inContent('./package.json')

// A drawing breaks its lines where it likes. But what stands in a bracket is deeper than the line that opens it, and its items that
// begin a line stand one below the other.
const indent = {
  meta: { fixable: 'whitespace' },
  create: ({ report, sourceCode }) => ({
    Program() {
      const indentOf = line => sourceCode.lines[line - 1].search(/\S/), open = []
      let before, closed
      for (const token of sourceCode.tokensAndComments) {
        const { line, column } = token.loc.start, bracket = open.at(-1)
        const is = brackets => token.type === 'Punctuator' && brackets.includes(token.value), closes = is(')]}')
        if (bracket && line > before.loc.end.line && line > bracket.line) {
          const isItem = !closes && (before === bracket.token || before.value === ',' && !bracket.isBlock)
          const depth = indentOf(bracket.line), least = Math.max(column, depth + 2)
          const wanted = closes ? depth : isItem ? bracket.items ??= least : least
          if (column !== wanted)
            report({ loc: token.loc, message: `This indent lies: ${wanted} would be true.`,
              fix: fixer => fixer.replaceTextRange([token.range[0] - column, token.range[0]], ' '.repeat(wanted)) })
        }
        if (closes) closed = open.pop()
        const isBlock = is('{') && /^(\)|=>|else|try|do)$/.test(before?.value)
        if (is('([{')) open.push({ token, isBlock, line: isBlock && before.value === ')' ? closed.line : line })
        if (!/Line|Block/.test(token.type)) before = token
      }
    },
  }),
}

export default [{ ignores: ['build'] }, {
  files: ['**/*.mjs'],
  settings: { 'es-x': { aggressive: true } },   // a method's name is enough
  plugins: { our: { rules: { indent } }, n: inContent('eslint-plugin-n') },
  rules: {
    'no-unused-vars': ['error', { ignoreRestSiblings: true }], 'our/indent': 'error',
    'n/no-unsupported-features/es-syntax': ['error', { version: engines.node }],
    'n/no-unsupported-features/node-builtins': ['error', { version: engines.node, allowExperimental: true,
      ignores: ['os.availableParallelism', 'fs.statfsSync', 'zlib.crc32'] }],   // the first two are there since 18.15, the last has a stand-in
  },
}]
