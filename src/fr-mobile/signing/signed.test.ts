import { renderHook } from '@testing-library/react-native'
import { storage } from '@/foundation/storage'
import { hasSignedSince, noteAccountChange, noteSignature, useUnsignedAccount } from './signed'

const account = (letter: string) => `FR76${letter.repeat(23)}`

beforeEach(() => storage.keys().forEach(storage.remove))

// The first account was on file before, and debited. A star signs the one before it.
test.each([
  ['AB', true],
  ['AB*', false],
  ['ABA', false],
  ['ABCB', true],
  ['AB*CB', false],
  ['AB*CBC', true],
])('after the accounts %s, whether a signature is missing: %s', (steps, isMissing) => {
  let current = ''
  for (const step of steps) {
    if (step === '*') noteSignature({ iban: current })
    else {
      if (current) noteAccountChange(account(step), current)
      current = account(step)
    }
  }
  const { result } = renderHook(() => useUnsignedAccount({ iban: current }))
  expect(result.current !== null).toBe(isMissing)
})

test('an account that is taken up again after a refusal hasn’t been signed for since', () => {
  const [first, second] = [account('A'), account('B')]
  noteAccountChange(second, first)
  noteAccountChange(first, second)
  expect(hasSignedSince({ iban: first }, '2020-01-01')).toBe(false)
  noteSignature({ iban: first })
  noteAccountChange(second, first)
  expect(hasSignedSince({ iban: first }, '2020-01-01')).toBe(true)
})
