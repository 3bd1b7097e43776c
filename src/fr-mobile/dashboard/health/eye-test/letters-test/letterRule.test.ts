/*
 * Plays strings of right and wrong answers through the letter rule, and checks both the rows that
 * were read and the verdict.
 */
import { afterRow, firstRow, rowOf } from './letterRule'

/**
 * Six rows per size: A to C are the left eye's and D to F the right's, so a mix-up of eyes shows
 * in the letters.
 */
const test3x6 = {
  sizes: [1, 2, 3].map((size) => ({
    size,
    rows: ['A', 'B', 'C', 'D', 'E', 'F'].map((letter) => letter + size),
  })),
}

/** Reads rows until the eye is judged: "+" is a right one. */
function read(eye: 'left' | 'right', answers: string) {
  const rows = []
  let place: typeof firstRow | boolean = firstRow
  for (const answer of answers) {
    // Answers left over after a verdict fail the test.
    if (typeof place === 'boolean') throw new Error('A row after the end')
    rows.push(rowOf(test3x6, eye, place))
    place = afterRow(place, answer === '+')
  }
  return [rows.join(' '), place]
}

test.each([
  ['left', '+++', 'A1 A2 A3', true],
  ['right', '+++', 'D1 D2 D3', true],
  ['left', '--+-+--+', 'A1 B1 C1 A2 B2 A3 B3 C3', true],
  ['left', '---', 'A1 B1 C1', false],
  ['right', '++---', 'D1 D2 D3 E3 F3', false],
] as const)('the %s eye that answers %s reads %s: %s', (eye, answers, rows, hasPassed) => {
  expect(read(eye, answers)).toEqual([rows, hasPassed])
})

test('a size that the server left out has no row', () => {
  expect(rowOf({ sizes: [] }, 'left', firstRow)).toBeUndefined()
})
