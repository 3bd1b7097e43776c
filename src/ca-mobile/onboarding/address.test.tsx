import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import CaApp from '../CaApp'

const server = withLocalServer()

test.each([
  { Street: '4 quai Perrache', City: 'Lyon', Province: 'Rhône', 'Postal code': '69002' },
  { Street: '9 Horse Guards Road', City: 'London', Province: 'England', 'Postal code': 'SW1A 2HQ' },
])('who is posted abroad gives the address there: $City', async (home) => {
  server.signIn(603)
  await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmployeeOnboardingIntroduction'))
  act(() => rootNavigation.navigate('EmployeeOnboardingAddress'))
  for (const [label, text] of Object.entries(home))
    fireEvent.changeText(await screen.findByLabelText(label), text)
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmployeeOnboardingTerms'))
})
