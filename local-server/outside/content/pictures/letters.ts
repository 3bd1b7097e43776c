/*
 * Writes text as SVG strokes, so a logo or label needs no font. The function looks up each
 * letter's path and width in the table, moves a running pen along the baseline and hands the
 * pieces to at, which places and scales them as one group.
 */
import { at, line } from './shapes'

/** The letters of the packages as lines on a baseline, each with its width: a picture brings no font along. */
const round = 'M24-12A12 12 0 1 1 0-12A12 12 0 1 1 24-12'
/**
 * The baseline is y 0 and up is negative. A width leaves out the gap to the next letter, so i and
 * l, single uprights, have 0.
 */
const letters: Record<string, [width: number, d: string]> = {
  ' ': [4, ''],
  '&': [26, 'M26 0L8-24A7 7 0 1 1 19-25L6-15A8.5 8.5 0 1 0 20-5L25-13'],
  '-': [12, 'M0-12H12'],
  '1': [9, 'M0-31L9-37V0'],
  a: [24, `${round}M24-24V0`],
  b: [24, `${round}M0-40V0`],
  c: [21, 'M21-20A12 12 0 1 0 21-4'],
  d: [24, `${round}M24-40V0`],
  e: [24, 'M0-12H24A12 12 0 1 0 20-3'],
  f: [12, 'M14-39Q4-42 4-31V0M-3-24H12'],
  g: [24, `${round}M24-24V2A12 12 0 0 1 3 8`],
  h: [21, 'M0-40V0M0-13.5A10.5 10.5 0 0 1 21-13.5V0'],
  i: [0, 'M0-24V0M0-37V-36.9'],
  l: [0, 'M0-40V0'],
  m: [36, 'M0-24V0M0-15A9 9 0 0 1 18-15V0M18-15A9 9 0 0 1 36-15V0'],
  n: [21, 'M0-24V0M0-13.5A10.5 10.5 0 0 1 21-13.5V0'],
  o: [24, round],
  p: [24, `${round}M0-24V10`],
  r: [10, 'M0-24V0M0-13Q1-24 10-24'],
  s: [16, 'M15-21Q12-24 8-24C-1-24-1-13 8-12.5S17 0 8 0Q3 0 0-3'],
  t: [12, 'M4-35V-7Q4 0 12 0M-3-24H12'],
  u: [21, 'M0-24V-10.5A10.5 10.5 0 0 0 21-10.5M21-24V0'],
  y: [21, 'M0-24L11-2M21-24L9 3Q6 9-1 8'],
  z: [18, 'M0-24H18L0 0H18'],
}

/**
 * The callback moves end, so letters must be taken in order: in "al" the a starts at 0 and the l
 * at 24 + 11 = 35. A character without an entry, such as a capital, draws nothing but still takes
 * 11.
 */
export function word(text: string, x: number, y: number, scale: number, color: string) {
  let end = 0
  const drawn = [...text].map((letter) => {
    const [width, d] = letters[letter] ?? [0, '']
    const start = end
    end += width + 11
    return `<g transform="translate(${start} 0)">${line(d, 6, color)}</g>`
  })
  return at(x, y, scale, ...drawn)
}
