/*
 * Runs the whole app against a local server and taps through the stress survey, pressing a choice
 * of the second question as soon as it appears.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
/**
 * Real time has to pass for the lock on a new question to end, and act lets React handle the state
 * change that this causes.
 */
const wait = (ms: number) => act(async () => new Promise((resolve) => setTimeout(resolve, ms)))

test('the second tap of a double one answers no question that nobody has read', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  act(() => rootNavigation.navigate('HealthInterestsSurvey', { healthInterest: 'stress' }))
  // The survey is of no use without the consent.
  fireEvent.press(await screen.findByRole('button', { name: 'Turn on' }, { timeout: 10_000 }))
  await screen.findByText('From my work', undefined, { timeout: 10_000 })
  // Longer than the 400 ms for which a new question ignores taps.
  await wait(600)
  fireEvent.press(screen.getByText('From my work'))
  fireEvent.press(await screen.findByText('Every week'))
  await wait(600)
  // Had the early press counted, the survey would be at its third question by now, and this text
  // would be gone.
  fireEvent.press(screen.getByText('Every week'))
  await screen.findByText('Learning to set limits')
}, 60_000)
