import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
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
  const former = { id: 1, iban: 'FR1420041010050500013M02606' }
  queryClient.setQueryData(useCurrentBillingIbanQuery.getKey(140), former)
  const params = { selectedOptionNumber: 1, action: IbanAction.Add, startDate: '2030-01-01' }
  act(() => rootNavigation.navigate('SubscribeOptionIban', params))
  await screen.findByLabelText(/^IBAN/, {}, slowly)
  expect(screen.queryByText(/^FR14\*+606$/)).toBeNull()
})
