// Zip files whose entries are stored as they are: pictures and sounds are small already.
import * as zlib from 'node:zlib'

const remainders = Int32Array.from({ length: 256 }, (_, n) => {
  for (let bit = 0; bit < 8; bit++) n = n & 1 ? 0xedb88320 ^ n >>> 1 : n >>> 1
  return n
})

/** The checksum of zip and PNG. Newer Nodes have it, and are faster. */
export const crc32 = zlib.crc32 ?? (bytes => {
  let sum = -1
  for (let i = 0; i < bytes.length; i++) sum = remainders[(sum ^ bytes[i]) & 255] ^ sum >>> 8
  return ~sum >>> 0
})

const fields = (...values) => Buffer.concat(values.map(([size, value]) => {
  const b = Buffer.alloc(size)
  b.writeUIntLE(value, 0, size)
  return b
}))

/** From [[name, () => bytes], ...]. Yields the file in pieces, so that only one of its entries is in memory at a time. */
export function* zip(entries) {
  const list = []
  let at = 0
  for (const [name, read] of entries) {
    const path = Buffer.from(name), body = read()
    // version 2.0, names in UTF-8, stored, the first day that a zip can tell
    const common = fields([2, 20], [2, 0x800], [2, 0], [2, 0], [2, 0x21], [4, crc32(body)], [4, body.length], [4, body.length], [2, path.length], [2, 0])
    list.push(fields([4, 0x02014b50], [2, 20]), common, fields([2, 0], [2, 0], [2, 0], [4, 0], [4, at]), path)
    for (const piece of [fields([4, 0x04034b50]), common, path, body]) {
      yield piece
      at += piece.length
    }
  }
  const size = list.reduce((sum, part) => sum + part.length, 0)
  yield* list
  yield fields([4, 0x06054b50], [2, 0], [2, 0], [2, entries.length], [2, entries.length], [4, size], [4, at], [2, 0])
}

/** What such a file holds: { name: bytes }. */
export function unzip(data) {
  const files = {}
  for (let at = 0; data.readUInt32LE(at) === 0x04034b50;) {
    const size = data.readUInt32LE(at + 18), name = at + 30, body = name + data.readUInt16LE(at + 26) + data.readUInt16LE(at + 28)
    files[data.toString('utf8', name, name + data.readUInt16LE(at + 26))] = data.subarray(body, body + size)
    at = body + size
  }
  return files
}
