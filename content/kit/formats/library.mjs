import koffi from 'koffi'

const opened = []

/**
 * A shared library's functions, { name: function }, from their declarations in C. Its program would do the same, but takes
 * longer to start than most of what we ask.
 */
export function library(file, declarations) {
  try { opened.push(koffi.load(file)) } catch ({ message }) { throw new Error(`${file}: ${message}`) }   // or koffi unloads it
  return Object.fromEntries(declarations.trim().split(/\s*\n\s*/).map(line => [line.match(/(\w+)\(/)[1], opened.at(-1).func(line)]))
}
