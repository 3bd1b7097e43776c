import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { addYears, formatDate } from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
const show = (name: string, params?: object) =>
  act(() => rootNavigation.resetRoot({ index: 1, routes: [{ name: 'Dashboard' }, { name, params }] }))

test('a teenager with an account uses the parents’ cover, and the parents’ money stays theirs', async () => {
  const zoe = server.world.state(frMembers).byId(103)!
  zoe.user.birthDate = formatDate(addYears(new Date(), -16), 'yyyy-mm-dd')
  zoe.hasAccount = true
  server.world.accounts.push({ ...server.world.accounts[0]!, id: 103, firstName: 'Zoé' })
  server.signIn(103)
  await renderApp(FrApp)

  // A parent's number is enough to send a statement.
  await screen.findByRole('button', { name: /^Send\san invoice$/ }, slowly)
  expect(screen.queryByText('Add your Social Security number')).toBeNull()

  show('Overpayment')
  await screen.findByText(/for Zoé/, {}, slowly)
  await settled()
  expect(screen.queryByText(/Camille|Julien/)).toBeNull()

  show('BeneficiaryProfile', { insuranceProfileId: 201 })
  await screen.findByText(/^FR76 [* ]+189$/, {}, slowly)

  show('UserProfileTab')
  await screen.findByText('Bank details', {}, slowly)
  await settled()
  expect(screen.queryByText('Payment card')).toBeNull()

  show('WhoCanSeeMyCaresScreen')
  await screen.findByText(/^Your reimbursements are paid into Camille’s account/, {}, slowly)

  show('UpdateBankingInfo')
  fireEvent.press(await screen.findByRole('button', { name: /Camille’s account/ }, slowly))
  await screen.findAllByText('IBAN for Zoé’s reimbursements', {}, slowly)

  // Where a parent has given their own account for them, its number isn't shown here either.
  zoe.user.currentSettlementIban = server.world.state(frMembers).byId(101)!.user.currentSettlementIban
  show('UserProfileTab')
  await act(() => queryClient.refetchQueries())
  show('UpdateChildIban', { insuranceProfileId: 203 })
  expect(await screen.findByLabelText('IBAN', {}, slowly)).toHaveProp('value', '')
})
