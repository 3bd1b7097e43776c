import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { dayOfMonth } from '@local-server/http'
import { openFrApp } from '@test/frPages'
import { leaveOut } from '@test/leanAnswers'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { formatDay } from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { IbanAction } from '../steps'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('an option isn’t debited from the account that this phone remembers from before a change of bank', async () => {
  server.signIn(140)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  const params = { selectedOptionNumber: 1, action: IbanAction.Add, startDate: '2030-01-01' }
  const findForm = async () => {
    act(() => rootNavigation.navigate('SubscribeOptionIban', params))
    await screen.findByLabelText(/^IBAN/, {}, slowly)
  }
  await findForm()
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByLabelText(/^IBAN/)).toBeNull())

  const former = { id: 1, iban: 'FR1420041010050500013M02606' }
  queryClient.setQueryData(useCurrentBillingIbanQuery.getKey(140), former)
  await findForm()
  expect(screen.queryByText(/^FR14\*+606$/)).toBeNull()
})

test('an option whose first day has come on this page is offered from the next one', async () => {
  server.signIn(140)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  const params = { selectedOptionNumber: 1, action: IbanAction.Add, startDate: dayOfMonth(0) }
  act(() => rootNavigation.navigate('SubscribeOptionIban', params))
  fireEvent.changeText(await screen.findByLabelText(/^IBAN/, {}, slowly), 'FR1420041010050500013M02606')
  fireEvent.press(screen.getByText('Sign the mandate'))
  await screen.findByText(formatDay(dayOfMonth(1), 'date'), {}, slowly)
  expect(server.requests).not.toContain('POST /policy_option_contracts')
})

test('whoever has no account on file can sign for a first one, also where a 404 tells so', async () => {
  server.fault({ path: '*/user_current_billing_iban', status: 404 })
  server.signIn(140)
  await openFrApp()
  const params = { selectedOptionNumber: 1, action: IbanAction.Add, startDate: '2030-01-01' }
  act(() => rootNavigation.navigate('SubscribeOptionIban', params))
  fireEvent.changeText(await screen.findByLabelText(/^IBAN/, {}, slowly), 'FR1420041010050500013M02606')
  fireEvent.press(screen.getByText('Sign the mandate'))
  await waitFor(() => expect(server.requests).toContain('POST /sepa_signed_documents'), slowly)
})

test.each([
  ['the account on file', ['POST /ibans/101/set_user_iban', 'POST /sepa_signed_documents']],
  ['the option', []],
] as const)(
  'an option gets no second contract with its new mandate if %s comes without an id',
  async (lean, sent) => {
    server.signIn(101)
    leaveOut([lean])
    await openFrApp()
    const params = { selectedOptionNumber: 1, action: IbanAction.Modify, startDate: '2024-01-01' }
    act(() => rootNavigation.navigate('SubscribeOptionIban', params))
    fireEvent.press(await screen.findByText('Sign the mandate', {}, slowly))
    if (!sent.length) await screen.findByText(/^Oops, something went wrong/, {}, slowly)
    const writes = () => server.requests.filter((line) => /^POST .*(iban|contract|sepa)/.test(line))
    await waitFor(() => expect(writes()).toEqual(sent), slowly)
  },
)
