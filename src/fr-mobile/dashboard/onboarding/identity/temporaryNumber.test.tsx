import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('a temporary number of Social Security’s own is stored as such, and not as an employer’s', async () => {
  server.signIn(150)
  await renderApp(FrApp)
  const isAt = (name: RegExp) =>
    waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toMatch(name), slowly)
  await isAt(/^EmployeeOnboarding/)
  act(() => rootNavigation.navigate('EmployeeOnboardingSSN'))
  fireEvent.press(await screen.findByRole('button', { name: 'I only have a temporary number' }, slowly))
  // The second is written like a lasting one.
  for (const number of ['786116912304505', '291029921704519']) {
    act(() => rootNavigation.navigate('EmployeeOnboardingSSN'))
    fireEvent.changeText(screen.getByLabelText(/^Temporary technical number/), number)
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Next' })))
    await isAt(/Birthday$/)
    const { profile } = server.world.state(frMembers).byId(150)!
    expect([profile!.ssn, profile!.ntt]).toEqual([number, null])
  }
})
