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
  { Street: '4 quai Perrache', City: 'Lyon', Province: 'Rhône', 'Postal code': '69002' },
  { Street: '9 Horse Guards Road', City: 'London', Province: 'England', 'Postal code': 'SW1A 2HQ' },
  { Street: '1 Carnaby Street', City: 'Soho', Province: 'England', 'Postal code': 'W1F 9PS' },
])('who is posted abroad gives the address there: $City', async (home) => {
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
