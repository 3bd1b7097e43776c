/*
 * Renders useOtherPaidAccount as one reader for one patient and expects the first name of the
 * account's owner, or undefined when there is nobody to name. Each case edits the server's members
 * before the hook renders, so the first answer already holds the IBAN.
 */
import { waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useOtherPaidAccount } from './useOtherPaidAccount'

const server = withLocalServer()
const [CAMILLE, JULIEN, ZOE] = [101, 102, 103]

test.each([
  ['the holder, for a child without an account', CAMILLE, undefined, ZOE, undefined],
  ['the other parent, likewise', JULIEN, undefined, ZOE, 'Camille'],
  ['the holder, for a child who has an own account', CAMILLE, 'FR1420041010050500013M02606', ZOE, 'Zoé'],
  ['a child who has a parent’s account on file, for herself', ZOE, 'camille', ZOE, 'Camille'],
  ['the holder, for the other parent', CAMILLE, undefined, JULIEN, undefined],
])('%s (%i), reads whose account gets the money', async (_, reader, childsIban, patient, owner) => {
  const members = server.world.state(frMembers)
  // The word 'camille' is swapped for the holder's current IBAN, so that Zoé's account equals her
  // parent's.
  const iban = childsIban === 'camille' ? members.byId(CAMILLE)!.user.currentSettlementIban!.iban : childsIban
  if (iban) members.byId(ZOE)!.user.currentSettlementIban = { id: 1, iban }
  // As reader, Zoé needs a login: a copy of the first account under her id.
  if (reader === ZOE) server.world.accounts.push({ ...server.world.accounts[0]!, id: ZOE })
  const useBoth = () => ({ family: useBeneficiariesQuery(reader).data, owner: useOtherPaidAccount(patient) })
  const { result } = renderApiHook(server, useBoth, { as: reader })
  await waitFor(() => expect(result.current.family).toBeDefined())
  expect(result.current.owner).toBe(owner)
})
