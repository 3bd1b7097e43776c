import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { User } from '@/api-sdk/fr/records/user'
import { isValidSsn } from '@/api-sdk/fr/ssn'
import { changesByCard, changesByNumber, type TypedNumber } from './changes'
import { generateRandomSSN } from './generateRandomSSN'

const [OLD, NEW] = ['291027505678997', '193036912345605']
const known = (ssn: string | null, birthDate: string | null = '1991-02-11') => ({
  user: { firstName: 'Inès', lastName: 'Faure', birthDate } as User,
  insuranceProfile: ssn ? ({ ssn } as InsuranceProfile) : null,
})
const ines = { firstName: 'Inès', lastName: 'Faure' }

test.each([
  ['the same card', known(OLD), { ...ines, ssn: OLD }, {}],
  ['a first number', known(null, null), { ...ines, ssn: NEW }, { profile: { ssn: NEW, ntt: null } }],
  [
    'another number',
    known(OLD),
    { ...ines, ssn: NEW },
    { user: { ...ines, lang: 'fr', birthDate: null }, profile: { ssn: NEW, ntt: null } },
  ],
  [
    'another name',
    known(OLD),
    { ...ines, firstName: 'Agnès', ssn: OLD },
    { user: { firstName: 'Agnès', lastName: 'Faure', lang: 'fr' } },
  ],
])('a scan with %s sends only what is new', (_, before, card, changes) =>
  expect(changesByCard(before, card, 'fr')).toEqual(changes),
)

const temporary = { ntt: '2356000000AB12', nttIncludesSiren: true }

test.each<[string, ReturnType<typeof known>, TypedNumber, object]>([
  ['the same number', known(OLD), { ssn: OLD, nttIncludesSiren: false }, {}],
  [
    'another number',
    known(OLD),
    { ssn: NEW, nttIncludesSiren: false },
    { user: { birthDate: null }, profile: { ssn: NEW, ntt: null, nttIncludesSiren: false } },
  ],
  ['a temporary number', known(null), temporary, { profile: { ...temporary, ssn: null } }],
  ['a temporary number after a wrong one', known(OLD), temporary, { profile: { ...temporary, ssn: null } }],
  [
    'the same temporary number',
    { ...known(null), insuranceProfile: { ntt: temporary.ntt } as InsuranceProfile },
    { ...temporary, nttIncludesSiren: false },
    {},
  ],
])('typing %s sends only what is new', (_, before, typed, changes) =>
  expect(changesByNumber(before, typed)).toEqual(changes),
)

test('the number that staff can fill in is valid', () => {
  expect(Array.from({ length: 200 }, generateRandomSSN).filter((ssn) => !isValidSsn(ssn))).toEqual([])
})
