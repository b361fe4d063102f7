// The belt of the fart song and the eating song, what lies on it, and what it does to a tummy.
import { bead, box, cropped, down, effect, lighter, oval, picture, place, several, shade, stroke, together, white } from '../../../kit.mjs'

export const belt = (colour, rail) => cropped(picture(1024, 114, box(0, 0, 1024, 96, 0, down(shade(colour, 0.25), lighter(colour, 0.3))),
  several(16, i => stroke(`M${i * 64 + 40} 16Q${i * 64 + 22} 52 ${i * 64 + 40} 88`, shade(colour, 0.5), 4, 0.45)),
  box(0, 0, 1024, 10, 0, down(lighter(rail, 0.45), rail)), box(0, 92, 1024, 22, 0, down(lighter(rail, 0.3), shade(rail, 0.3))),
  several(16, i => bead(i * 64 + 32, 102, 6, white))))

// A plate and its dish are pictures of one size, and lie on each other.
export const platter = rim => picture(200, 150, oval(100, 121, 88, 20, '#20203a', { see: 0.16 }), oval(100, 116, 90, 22, shade(rim, 0.4)),
  oval(100, 112, 90, 22, lighter(rim, 0.2)), oval(100, 112, 76, 17, white), oval(100, 114, 58, 11, lighter(rim, 0.82)))
export const onPlatter = standingThing => picture(200, 150, place(standingThing, 100, 122, { size: 0.94 }))

export const machineHum = effect(({ scene, known }) => scene([0, known('belt', { seconds: 1.4 })], [1.2, known('bell'), 0.6]),
  { loud: -26 })

/** A move, with a tummy so many times as wide. */
export const plumply = (does, wide) =>
  together(does, { body: { wide: [wide], tall: [1] },
    ...Object.fromEntries(['head', 'armL', 'armR'].map(part => [part, { wide: [1 / wide] }])) })
