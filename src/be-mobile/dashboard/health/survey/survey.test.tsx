/*
 * Drives the stress survey through the whole app against a local server. One test covers the short
 * lock on each new question, the other the consent, which is asked for on opening and, failing
 * that, when the last answer is sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const wait = (ms: number) => act(async () => new Promise((resolve) => setTimeout(resolve, ms)))

/**
 * The Profile tab shows that the member is signed in and the dashboard is mounted. Navigating
 * before that would find no route to go to.
 */
async function start() {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' })
  act(() => rootNavigation.navigate('HealthInterestsSurvey', { healthInterest: 'stress' }))
}

test('the second tap of a double one answers no question that nobody has read', async () => {
  await start()
  // The survey is of no use without the consent.
  fireEvent.press(await screen.findByRole('button', { name: 'Turn on' }, { timeout: 10_000 }))
  await screen.findByText('From my work', undefined, { timeout: 10_000 })
  await wait(600)
  fireEvent.press(screen.getByText('From my work'))
  // This press comes within the 400 ms lock and has to be ignored. If it counted, the same text
  // could not be found again below.
  fireEvent.press(await screen.findByText('Every week'))
  await wait(600)
  fireEvent.press(screen.getByText('Every week'))
  await screen.findByText('Learning to set limits')
}, 60_000)

test('a consent that couldn’t be asked for before is asked for once, and a no keeps the answers', async () => {
  // With the consent request failing, the survey opens without the notice, and the first two
  // questions can be answered.
  server.fault({ path: '/consent', status: 500 })
  await start()
  for (const answer of ['From my work', 'Every week']) {
    await screen.findByText(answer, undefined, { timeout: 10_000 })
    await wait(600)
    fireEvent.press(screen.getByText(answer))
  }
  // No failing status this time, so that sending the last answer can ask for the consent.
  server.fault({ path: '/consent', delay: 0 })
  await wait(600)
  fireEvent.press(screen.getByText('Learning to set limits'))
  await screen.findByText('We value your privacy', undefined, { timeout: 10_000 })
  // Closing the notice without turning anything on is the no. Several elements may carry such a
  // label, and the last one is taken.
  fireEvent.press(screen.getAllByLabelText(/^Close/).at(-1)!)
  // Leaves time for a wrong navigation to happen, which the next lines would then catch.
  await wait(1500)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('HealthInterestsSurvey')
  expect(screen.getByText('Learning to set limits')).toBeOnTheScreen()
}, 60_000)
