import koffi from 'koffi'

const opened = []

/**
 * What a program is made of, called without it: to start one takes longer than most of what we ask.
 * { name: function }, from their declarations in C.
 */
export function library(file, declarations) {
  try { opened.push(koffi.load(file)) } catch ({ message }) { throw new Error(`${file}: ${message}`) }   // it must stay, as its data does
  return Object.fromEntries(declarations.trim().split(/\s*\n\s*/).map(line => [line.match(/(\w+)\(/)[1], opened.at(-1).func(line)]))
}
