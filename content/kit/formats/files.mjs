// A recipe's files and a sheet's frames are tables of { name: thing }. These fill them from lists.
import { picture } from './render.mjs'
import { place } from '../drawing/shapes.mjs'

/** Several files for each of a list: `make(one, i)` answers a table. */
export const filesOf = (list, make) => Object.assign({}, ...list.map(make))
/** One file for each: `entry(one, i)` answers [name, thing]. */
export const named = (list, entry) => Object.fromEntries(list.map(entry))
/** The things as they are, called name(1), name(2) and so on. */
export const numbered = (name, things) => named(things, (thing, i) => [name(i + 1), thing])
export const renamed = (table, name, make = same => same) => named(Object.entries(table), ([key, one]) => [name(key), make(one)])
export const inFolder = (folder, files) => renamed(files, name => `${folder}/${name}`)

/** A picture of what is drawn around the origin. */
export const centred = (w, h, ...drawing) => picture(w, h, place(drawing.join(''), w / 2, h / 2))
