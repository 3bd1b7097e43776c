/*
 * Writes words as SVG strokes from a small table of letters. The place function walks through the
 * text and gives each letter its left edge, and Word draws the lines there in the current colour,
 * moved and scaled as a whole.
 */
import { G, Path } from '@/platform/Svg'

// Drawn as strokes of one width with round ends, like the mark's smile.
const STROKE = 26
const SPACING = 22
/**
 * Spans 13 to 93 across and 50 to 126 down. With half a stroke, 13, on either side that makes the
 * width of 106 used below.
 */
const ring = 'M13 88a40 38 0 1 0 80 0a40 38 0 1 0 -80 0z'

/**
 * Widths include the stroke: K runs from 13 to 92, and 92 + 13 = 105.
 */
const letters: Record<string, { width: number; line: string }> = {
  K: { width: 105, line: 'M13 13V126M86 13L15 80M42 56L92 126' },
  i: { width: 26, line: 'M13 50V126M13 13h0.1' },
  v: { width: 96, line: 'M13 50L48 126L83 50' },
  o: { width: 106, line: ring },
  b: { width: 106, line: `${ring}M13 13V126` },
  l: { width: 26, line: 'M13 13V126' },
  g: { width: 106, line: `${ring}M93 50V134q0 31 -40 31q-24 0 -34 -12` },
  m: { width: 146, line: 'M13 126V50M13 84q0 -34 30 -34t30 34V126M73 84q0 -34 30 -34t30 34V126' },
  n: { width: 98, line: 'M13 126V50M13 86q0 -36 36 -36t36 36V126' },
  d: { width: 106, line: `${ring}M93 13V126` },
  '«': { width: 100, line: 'M39 61L13 88L39 115M87 61L61 88L87 115' },
  '»': { width: 100, line: 'M61 61L87 88L61 115M13 61L39 88L13 115' },
}

/**
 * For "Kivo" the left edges are 0, 127, 175 and 293; the last letter's 106 brings the total to
 * 399.
 */
function place(text: string) {
  let left = 0
  return Array.from(text, (name) => {
    // A character that isn't in the table draws nothing but still takes up SPACING, so left keeps
    // growing and stays unique as a React key.
    const { width = 0, line = '' } = letters[name] ?? {}
    const placed = { line, left }
    left += width + SPACING
    return placed
  })
}

interface WordProps {
  text: string
  x?: number
  y?: number
  scale?: number
}

/** "Kivo" is 399 wide and 139 high. */
export const Word = ({ text, x = 0, y = 0, scale = 1 }: WordProps) => (
  <G
    transform={`translate(${x} ${y}) scale(${scale})`}
    fill="none"
    stroke="currentColor"
    strokeWidth={STROKE}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {place(text).map(({ line, left }) => (
      <Path key={left} d={line} transform={`translate(${left} 0)`} />
    ))}
  </G>
)
