// A story as a book. Its picture is a drawing around the origin, 100 points wide; its title may have two lines, and stands above
// the picture, since the download sign covers its lower right corner.
import { box, darker, down, fitting, framed, lighter, picture, place, rows, stroke, words } from '../kit.mjs'

function book(w, h, art, title, colour = '#ff8fb5') {
  const unit = w / 150, spine = 13 * unit, rim = 6 * unit, lines = title.split('\n'), room = w - spine - 2 * rim
  const size = Math.min(...lines.map(line => fitting(line, room, 19 * unit))), head = Math.max(34 * unit, lines.length * size * 1.08 + 9 * unit)
  const face = h - 9 * unit, shown = face - rim - head, middle = spine + rim * 0.6 + room / 2
  return picture(w, h,
    box(0, 12 * unit, w, h - 12 * unit, 12 * unit, darker(colour, 0.3)), box(7 * unit, face - 20, w - 10 * unit, 20 + 6 * unit, 5 * unit, '#fffaf0'),
    box(0, 0, w, face, 12 * unit, down(lighter(colour, 0.15), darker(colour, 0.06))),
    stroke(`M${spine - 3 * unit} ${5 * unit}V${face - 5 * unit}`, darker(colour, 0.2), 2.4 * unit),
    box(middle - room / 2 - 2 * unit, head - 2 * unit, room + 4 * unit, shown + 4 * unit, 10 * unit, '#ffffff'),
    framed(Math.round(middle - room / 2), Math.round(head), Math.round(room), Math.round(shown),
      place(art, room / 2, shown / 2, { size: room / 100 }), Math.round(8 * unit)),
    rows(lines, (line, i) => words(line, middle, head / 2 + unit + (i - (lines.length - 1) / 2) * size * 1.08, size, '#ffffff',
      { edge: darker(colour, 0.45), width: size / 5 })))
}

export const shelfCover = (art, title, colour) => book(150, 156, art, title, colour)
export const bookCover = (art, title, colour, standsAlone) => standsAlone ? book(300, 306, art, title, colour) : book(270, 290, art, title, colour)
