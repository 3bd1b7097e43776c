import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { authHelpers } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import CaApp from '../CaApp'

const server = withLocalServer()
const open = () => act(() => rootNavigation.navigate('EmployeeOnboardingAddress'))

async function start() {
  server.signIn(603)
  await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmployeeOnboardingIntroduction'))
  open()
}

test.each([
  { Street: '48 Harbour Street', City: 'Toronto', Province: 'Ontario', 'Postal code': 'M5J-2R5' },
  { Street: '1 Merrion Street', City: 'Dublin', Province: 'Leinster', 'Postal code': 'D02 R583' },
])('a postal code of any form is taken: $City', async (home) => {
  await start()
  for (const [label, text] of Object.entries(home))
    fireEvent.changeText(await screen.findByLabelText(label), text)
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmployeeOnboardingTerms'))
})

test('a step that is opened again shows what was saved on another phone', async () => {
  await start()
  await screen.findByLabelText('Street')
  act(() => rootNavigation.goBack())
  await fetch('http://local/api/onboarding/member_onboarding/7103', {
    method: 'PATCH',
    headers: { 'X-APP-LOCALE': 'en-CA', Authorization: `Bearer ${authHelpers.get('token')}` },
    body: JSON.stringify({ street: '12 Pine Street' }),
  })
  // Nobody presses in the tick in which the page has closed.
  await act(() => new Promise<void>((done) => void setTimeout(done)))
  open()
  await screen.findByDisplayValue('12 Pine Street')
})
