import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { invite } from '@local-server/fr/onboarding/sampleEmployees'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

test('between two jobs, whoever covers a family reads when to bring it along', async () => {
  const { byId } = server.world.state(frMembers)
  const camille = byId(101)!
  const former = camille.states[0]!
  invite(camille, byId(170)!.employer!).states.at(-1)!.employmentId = 990
  Object.assign(former, { isAni: true, employeeTerminationDate: '2026-01-31' })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Get started', {}, slowly)
  act(() => rootNavigation.navigate('EmployeeOnboardingReimbursement'))
  fireEvent.changeText(await screen.findByLabelText(/^IBAN/, {}, slowly), 'FR1420041010050500013M02606')
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(() => expect(camille.capabilities.employeeOnboarding).toBe(false), slowly)
  act(() => rootNavigation.navigate('EmployeeOnboardingFinished'))
  expect(await screen.findByText(/^From that day on, you can add your family/, {}, slowly)).toBeVisible()
})

test('whoever pays for a contract of their own beside the new cover is told that it goes on, and is written to in their language', async () => {
  const { byId } = server.world.state(frMembers)
  const paul = byId(160)!
  paul.user.lang = 'fr'
  invite(paul, byId(101)!.employer!)
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Get started', {}, slowly)
  act(() => rootNavigation.navigate('EmployeeOnboardingFinished'))
  expect(await screen.findByText(/^Your individual contract has no end date/, {}, slowly)).toBeVisible()
  await waitFor(() => expect(paul.user.lang).toBe('en'))
})
