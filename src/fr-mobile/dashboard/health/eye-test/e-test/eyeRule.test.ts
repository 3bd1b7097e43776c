import { afterAttempt, firstAttempt, mayDecide } from './eyeRule'

/** Goes through one eye's test. An answer is given to each E in turn: "+" is right, "-" is wrong. */
function take(answers: string) {
  const seen: string[] = []
  let attempt = firstAttempt()
  let ofSize: boolean[] = []
  for (const answer of answers) {
    seen.push(`${attempt.size}.${attempt.attemptCount}`)
    ofSize.push(answer === '+')
    const next = afterAttempt(attempt, mayDecide(attempt) ? ofSize : [])
    if (typeof next === 'boolean') return { seen: seen.join(' '), hasPassed: next }
    expect(next.direction).not.toBe(attempt.direction)
    if (next.size !== attempt.size) ofSize = []
    attempt = next
  }
  return { seen: seen.join(' ') }
}

test.each([
  ['three right answers a size', '+++++++++', '1.1 1.2 1.3 2.1 2.2 2.3 3.1 3.2 3.3', true],
  ['the largest E missed three times', '---+', '1.1 1.2 1.3', false],
  ['an undecided size, lost by its fifth answer', '+-+--', '1.1 1.2 1.3 1.4 1.5', false],
  ['an undecided size, won by its fifth answer', '+-+-+', '1.1 1.2 1.3 1.4 1.5', undefined],
  [
    'earlier mistakes count only for their size',
    '--+++-+++++++',
    '1.1 1.2 1.3 1.4 1.5 2.1 2.2 2.3 2.4 3.1 3.2 3.3',
    true,
  ],
  ['the smallest E missed', '++++++---', '1.1 1.2 1.3 2.1 2.2 2.3 3.1 3.2 3.3', false],
])('%s', (_case, answers, seen, hasPassed) => {
  expect(take(answers)).toEqual({ seen, hasPassed })
})
