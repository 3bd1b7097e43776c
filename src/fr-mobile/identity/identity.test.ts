import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isValidSsn } from '@/api-sdk/fr/ssn'
import { addYears, formatDate } from '@/foundation/dates'
import {
  getEffectiveNumber,
  getSettlementIbanOwnerForChildBeneficiary,
  getSortedBeneficiariesByCreationDate,
} from './family'
import * as masks from './masks'
import { frSsnValidators } from './validators'

test.each(['123456789012311', '123452A89012346', '123452B89012373', '286116912304561'])(
  '%s is valid, and no longer with any one digit wrong',
  (ssn) => {
    expect(isValidSsn(masks.formatString(ssn, masks.SSN_FORMAT).toLowerCase())).toBe(true)
    expect(frSsnValidators.ssn(ssn.toLowerCase())).toEqual({})
    const typos = [...ssn].flatMap((right, at) =>
      [...'0123456789']
        .filter((digit) => digit !== right && /\d/.test(right))
        .map((digit) => ssn.slice(0, at) + digit + ssn.slice(at + 1)),
    )
    expect(typos.filter((typo) => isValidSsn(typo) || !frSsnValidators.ssn(typo).code)).toEqual([])
  },
)

test('an empty number is valid, an absent one is not', () => {
  expect([' ', null].map(isValidSsn)).toEqual([true, false])
})

test.each([
  ['ssn', undefined, {}],
  ['ssn', '1234567 9012311', { code: 2, message: 'frShared:formError.ssnInvalidCharacters' }],
  ['ssn', '1234567890123', { code: 3, message: 'frShared:formError.ssnMissingChecksum' }],
  ['ssn', '', { code: 4, message: 'frShared:formError.ssnInvalid' }],
  ['ssn', '1234567890123AB', { code: 5, message: 'frShared:formError.ssnInvalidChecksum' }],
  ['ntt', '1123456789X', {}],
  ['ntt', '3123456789X', { code: 4, message: 'frShared:formError.nttInvalid' }],
  ['ntt', '1'.repeat(41), { code: 4, message: 'frShared:formError.nttInvalid' }],
] as const)('the %s field answers %j with %j', (field, value, result) => {
  expect(frSsnValidators[field](value, (key) => key)).toEqual(result)
})

test.each([
  [masks.formatString('X'.repeat(16), masks.SSN_FORMAT), 'X XX XX XX XXX XXX XX'],
  [masks.formatString('FR761234', masks.IBAN_FORMAT), 'FR76 1234'],
  [masks.formatObfuscatedIban('FR76 1234 5678 9012 3456 7890 189'), 'FR76 **** **** **** **** **** 189'],
  [masks.formatObfuscatedIban('MT84MALT011000012345MTLCAST001S'), 'MT84 **** **** **** **** **** **** 01S'],
  [masks.formatOwnPhoneNumber('+33612345678'), '06 12 34 56 78'],
  [masks.formatOwnPhoneNumber('+32470123456'), '+32470123456'],
  [masks.formatPhoneNumberWithCountryCode('0612345678', '75011'), '+33 6 12 34 56 78'],
  [masks.formatPhoneNumberWithCountryCode('0262345678', '97400'), '+262 2 62 34 56 78'],
  [masks.formatPhoneNumberWithCountryCode('0696123456', '97200'), '+596 6 96 12 34 56'],
  [masks.formatPhoneNumberWithCountryCode('0140506070', '97200'), '+33 1 40 50 60 70'],
  [masks.formatPhoneNumberWithCountryCode('0612345678', '98000'), '06 12 34 56 78'],
  [masks.formatPhoneNumberWithCountryCode('0033612345678', '75011'), '0033612345678'],
])('%s is written %s', (written, expected) => expect(written).toBe(expected))

const person = (fields: Partial<Beneficiary>) => fields as Beneficiary

test('parents come first, and a child is paid into the account of the parent who shares it', () => {
  const primary = person({ type: 'primary', currentSettlementIban: { iban: 'A' } })
  const partner = person({ type: 'partner', currentSettlementIban: { iban: 'B' } })
  const first = person({
    type: 'child',
    createdAt: '2020-01-01T10:00:00',
    currentSettlementIban: { iban: 'B' },
  })
  const second = person({
    type: 'child',
    createdAt: '2020-01-01T11:00:00',
    currentSettlementIban: { iban: 'C' },
  })
  const undated = person({ type: 'child' })
  const former = person({ type: 'partner', isEnded: true, currentSettlementIban: { iban: 'B' } })
  const family = [undated, second, partner, first, primary]

  expect(getSortedBeneficiariesByCreationDate(family)).toEqual([primary, partner, first, second, undated])
  const owners = [first, second, undated].map((child) =>
    getSettlementIbanOwnerForChildBeneficiary(child, [former, ...family]),
  )
  expect(owners).toEqual([partner, second, primary])
})

const [HERS, HIS] = ['286116912304561', '185067800608410']
const [young, grownUp] = [-8, -19].map((years) => formatDate(addYears(new Date(), years), 'yyyy-mm-dd'))

test.each([
  [
    { type: 'partner', ssn: HIS },
    { kind: 'ssn', number: '1 85 06 78 006 084 10' },
  ],
  [
    { type: 'partner', ssn: '785067800608432' },
    { kind: 'ntt', number: '7 85 06 78 006 084 32' },
  ],
  [
    { type: 'partner', ntt: '1356000000ab12' },
    { kind: 'ntt', number: '1356000000ab12' },
  ],
  [{ type: 'partner', referentSsns: [HERS] }, undefined],
  [{ type: 'child', birthDate: young }, undefined],
  [
    { type: 'child', birthDate: young, referentSsns: [HIS] },
    { kind: 'referentSsn', number: '1 85 06 78 006 084 10' },
  ],
  [{ type: 'child', birthDate: grownUp, referentSsns: [HERS] }, undefined],
])('%j is covered under %j', (person, number) => {
  const known = { ssn: null, ntt: null, referentSsns: [], birthDate: '1985-06-02', ...person } as unknown
  expect(getEffectiveNumber(known as Beneficiary)).toEqual(number)
})
