/*
 * Runs the whole app against a local server as member 152 and checks two interruptions of the
 * screening: following its deep link halfway through the questions, and opening its action plan a
 * second time. Each test starts with `open`, which prepares the member, signs in and waits for the
 * profile. The tests then move through the app with `rootNavigation` and presses, and read the
 * outcome from the screen, the navigation state or the server's own state.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
/**
 * For waits that may include loading a page. It stays below the 120 seconds that jest allows for a
 * whole test.
 */
const slowly = { timeout: 60_000 }
const server = withLocalServer()
// Without one, the health tab signs the member out.
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

/**
 * The consents are written before signing in, so that the app finds them when it first loads the
 * member.
 */
async function open() {
  Object.assign(server.world.state(frMembers).byId(152)?.user ?? {}, {
    hasGivenConsentForPrevention: true,
    hasGivenConsentForClinicAt: '2026-01-01T10:00:00',
  })
  server.signIn(152)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
}
const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)
/** A press right after a page has opened is ignored. */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 1500)))

test('the screening’s own link leads back to the question that the member was at', async () => {
  await open()
  act(() => rootNavigation.navigate('LifestyleScreeningQuestion', { category: 'prevention' } as never))
  const first = await screen.findByText('1 / 5', {}, slowly)
  expect(first).toBeTruthy()
  await pause()
  // Any choice would do. Pressing one moves the survey from question 1 to question 2, the place to
  // which the link must return.
  fireEvent.press(screen.getAllByRole('button', { name: /year/ })[0]!)
  await screen.findByText('2 / 5')

  act(() => void openLink('kivomobile://prevention_assessment'))
  await pause()
  await showing('LifestyleScreeningQuestion')
  expect(screen.getByText('2 / 5')).toBeTruthy()
  // Had the link put another page on top, there would be more than two routes here.
  expect(rootNavigation.getRootState()?.routes.map(({ name }) => name)).toHaveLength(2)
})

test('a plan that is opened again promises no message while the first conversation is open', async () => {
  await open()
  const traits = { stress_level: 'high', stress_frequency: 'often', inadequacy_feeling: 'often' }
  server.world.state(frMedicalProfiles).set(
    '152',
    Object.entries(traits).map(([trait, value]) => ({
      trait,
      properties: { value },
      sourceType: 'lifestyle_screening_survey',
      createdAt: '2026-12-01T10:00:00Z',
    })) as never,
  )
  const hers = () =>
    server.world
      .state(clinicConversations)
      .all()
      .filter(({ patient }) => patient.accountId === 152).length
  // Counted beforehand, so that conversations the member already has do not disturb the checks.
  const before = hers()
  const openPlan = () =>
    act(() =>
      rootNavigation.navigate('HealthTab', {
        redirectTo: 'lifestyleScreeningActionPlan',
        redirectToParams: {},
      } as never),
    )
  const goOn = async () => {
    await pause()
    fireEvent.press(await screen.findByRole('button', { name: 'Continue' }))
    await showing('HealthTab')
  }
  openPlan()
  await screen.findByText(/will write to you/, {}, slowly)
  await goOn()
  expect(hers()).toBe(before + 1)

  openPlan()
  await screen.findByText('You already have a conversation about this.', {}, slowly)
  expect(screen.queryByText(/will write to you/)).toBeNull()
  await goOn()
  // Still one more than at the start: going on from the plan a second time adds no conversation.
  expect(hers()).toBe(before + 1)
})
