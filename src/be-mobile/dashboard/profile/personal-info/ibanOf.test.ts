import { toDependent } from '@local-server/be/families'
import { samplePeople } from '@local-server/be/samplePeople'
import { day } from '@local-server/http'
import { accountOwner } from './ibanOf'

const [lotte, , noor] = samplePeople().map(toDependent)
const IBAN = { iban: 'BE62510007547061' }

test.each([
  ['a minor without an account', -17, null, 'Lotte'],
  ['a minor with one', -17, IBAN, 'Noor'],
  ['a grown-up child, who gets one of their own', -19, null, 'Noor'],
])('on the page of %s, the account that changes', (_, years, lastSettlementIban, owner) => {
  const user = { ...noor!.user, birthDate: day(years * 365), lastSettlementIban }
  const people = { dependent: { ...noor!, user }, viewer: lotte!, primary: lotte! }
  expect(accountOwner(people).user.firstName).toBe(owner)
})
