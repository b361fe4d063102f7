// What the server reads out of a pack: its version, the number in its `version.dat`.
import { readFile } from 'node:fs/promises'
import { inflateRawSync } from 'node:zlib'

/** The text of the first entry whose name ends in `tail`, found through the zip's central directory. */
function unzip(zip, tail) {
  const end = zip.lastIndexOf('PK\x05\x06')
  if (end < 0) return
  let at = zip.readUInt32LE(end + 16)
  for (let left = zip.readUInt16LE(end + 10); left > 0; left--) {
    const [name, extra, comment] = [28, 30, 32].map(field => zip.readUInt16LE(at + field))
    if (zip.toString('utf8', at + 46, at + 46 + name).endsWith(tail)) {
      const entry = zip.readUInt32LE(at + 42)
      const start = entry + 30 + zip.readUInt16LE(entry + 26) + zip.readUInt16LE(entry + 28)
      const bytes = zip.subarray(start, start + zip.readUInt32LE(at + 20))
      return (zip.readUInt16LE(at + 10) === 0 ? bytes : inflateRawSync(bytes)).toString()
    }
    at += 46 + name + extra + comment
  }
}

/** 0 when there is no such pack; a pack that says no number is version 1. */
export async function packVersion(file) {
  const zip = await readFile(file).catch(() => null)
  return zip ? parseInt(unzip(zip, 'version.dat')) || 1 : 0
}
