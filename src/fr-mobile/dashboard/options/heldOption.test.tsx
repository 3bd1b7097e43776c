import { act, fireEvent, screen } from '@testing-library/react-native'
import { frBank } from '@local-server/fr/billing/bank'
import { frMembers } from '@local-server/fr/members'
import { answer, dayOfMonth } from '@local-server/http'
import { openFrApp, readPage } from '@test/frPages'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'
import { noteAccountChange } from '../../signing/signed'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

async function open(name: string, params?: object, member = 101) {
  server.signIn(member)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name, params))
}

test('who moves to a higher option reads its price with the cover, and that ending the first gives up both', async () => {
  const option = server.world.state(frMembers).byId(101)!.profile!.currentPolicy!.optionContract!
  option.upgrade = { optionNumber: 2, startDate: dayOfMonth(1) }
  await open('EmployeeCoverage')
  await screen.findByText(/^€22.50 a month, then option 2 for €42.50 from/, {}, slowly)
  act(() => rootNavigation.navigate('SubscribeOptionIntroduction'))
  fireEvent.press(await screen.findByRole('button', { name: /^End/ }, slowly))
  await screen.findByText(/You won’t move to option 2 either\.$/)
})

test('an option whose price can’t be read isn’t said to be free', async () => {
  const settings = { hasOption: true, policyOptionContract: { optionNumber: 1, startDate: '2024-01-01' } }
  const contract = { numberOfOptions: 1, bundleVersion: 'x', billedEntity: 'employee', options: [{}] }
  server.fault({
    path: '/policies/401/option-settings',
    body: await answer({ ...settings, contract }).json(),
  })
  server.signIn(101)
  await openFrApp()
  const page = await readPage('EmployeeCoverage')
  expect(page).toContain('Option 1')
  expect(page).not.toContain('€0')
})

test('an option whose account has no signed mandate says so', async () => {
  noteAccountChange(server.world.state(frMembers).byId(101)!.user.currentSettlementIban!.iban)
  await open('SubscribeOptionSummary', { selectedOptionNumber: 1 })
  await screen.findByText(/^The mandate for the account we debit still needs your signature/, {}, slowly)
})

test('whoever has given up an option before signing for it isn’t asked for the mandate', async () => {
  const account = 'FR7630004000031234567890143'
  server.world.state(frBank).addAccount(140, account, true)
  noteAccountChange(account)
  await open('UpdateBankingInfo', undefined, 140)
  await screen.findByText(/0143$/, {}, slowly)
  expect(screen.queryByText(/still needs your signature/)).toBeNull()
})
