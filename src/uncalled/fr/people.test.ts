/*
 * Checks the rules about people at their edges: the ages where the drawn face changes, the make-up
 * of a family, and who counts as a partner or has an age limit.
 */
import { addYears, formatDate } from '@/foundation/dates'
import { getBeneficiaryEmoji, getFamilyWordingString, isActivePartner, maxAgeForSegment } from './people'

test.each([
  [17, '1', '👨'],
  [16, '1', '👦'],
  [5, '2', '👧'],
  [4, '2', '👶'],
  [30, null, '😺'],
])('a person of %i whose number starts with %s is drawn %s', (age, ssn, emoji) => {
  // The birthday was two days ago, so the person has just reached the age in the row, and a shift
  // of time zone can't make them a year younger.
  const birthDate = formatDate(addYears(Date.now() - 2 * 86_400_000, -age), 'yyyy-mm-dd')
  expect(getBeneficiaryEmoji({ ssn, ntt: null, birthDate, guessGender: null })).toBe(emoji)
})

test.each([
  [['primary'], 'single'],
  [['primary', 'partner'], 'partner'],
  [['primary', 'child'], 'children'],
  [['child', 'partner'], 'family'],
] as const)('the family of %j is worded as "%s"', (types, wording) => {
  // The translator passed below returns its key, so the test doesn't depend on any language.
  const people = types.map((type) => ({ type }))
  expect(getFamilyWordingString(people, (key) => key)).toBe(`frShared:beneficiaries.${wording}`)
})

test('a partner is one while they are covered', () => {
  const isPartner = (['partner', 'primary', null] as const).map((currentEnrollmentType) =>
    isActivePartner({ currentEnrollmentType }),
  )
  expect(isPartner).toEqual([true, false, false])
})

test('only whoever joins by themselves can be too old', () => {
  expect(['freelancer', 'collective_retiree'].map(maxAgeForSegment)).toEqual([75, undefined])
})
