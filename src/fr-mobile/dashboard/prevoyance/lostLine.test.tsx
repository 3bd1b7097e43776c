import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../store/frStore'
import { prevoyance } from './feature'

jest.mock('../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const local = withLocalServer()

test('a work stoppage that is shown stays while a refresh fails', async () => {
  local.signIn(101)
  await renderApp(testApp([prevoyance], { store: frStore }))
  await screen.findByText('Dashboard')
  const params = { prevoyanceEventId: 9501, prevoyanceEventType: 'work_stoppage' }
  act(() => rootNavigation.navigate('PrevoyanceEventDetails', params))
  await screen.findByText('Payslip')

  local.offline = true
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 10_000 })
  expect(screen.getByText('Payslip')).toBeVisible()
}, 20_000)
