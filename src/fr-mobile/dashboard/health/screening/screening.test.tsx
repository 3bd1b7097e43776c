/*
 * Runs the screening inside the whole app against a local server, and checks what reaches that
 * server, the analytics and the navigation. Small components added as routes hand the app's hooks
 * to the tests through `held`, so a test can answer the survey without pressing through its
 * questions. Each test opens the app first, then waits for a text or a route before it acts,
 * because the member and her family load in the background.
 */
import { useQueryClient, type QueryClient } from '@tanstack/react-query'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { clinicStaff } from '@local-server/common/clinic/staff'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { passwordHashes } from '@/encryption/passwordHashes'
import { analytics } from '@/platform/analytics'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { useScreening, type Screening } from './context'
import { useUserHasBaby } from './survey/memberFacts'
import { useGetHealthProfessionalForCategory } from './survey/professionals'
import type { CategoryId } from './survey/types'
import { useOpenRecommended } from './useOpenRecommended'
import { useNavigateToLifestyleScreening } from './useStartScreening'

const { phone } = jest.requireMock('expo-notifications')
// Above the 60 seconds of a single slow wait, so that such a wait can fail with its own message
// first.
jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()
const sent = jest.spyOn(analytics, 'send')
// Without one, the health tab signs the member out.
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

/**
 * What the hooks returned at the last render of `Reader`. Read it anew at each use: a copy kept
 * across an answer would be out of date.
 */
const held: {
  screening?: Screening
  openRecommended?: ReturnType<typeof useOpenRecommended>
  cache?: QueryClient
  hasBaby?: boolean
} = {}
function Reader() {
  const screening = useScreening()
  const openRecommended = useOpenRecommended()
  const cache = useQueryClient()
  const hasBaby = useUserHasBaby()
  const midwife = useGetHealthProfessionalForCategory()('baby')
  // Without a list of dependencies it runs after every render, which keeps `held` current. `void`
  // drops the object that `assign` returns, since an effect may return nothing but a cleanup.
  useEffect(() => void Object.assign(held, { screening, openRecommended, cache, hasBaby }))
  // "Ready" waits for all seven categories, those on the baby and the woman included, and for a
  // midwife to be found. Answers given earlier could meet a shorter survey.
  return midwife && screening.survey.length === 7 ? <Text>Ready</Text> : null
}
function Starter({ onStarted }: { onStarted(): void }) {
  const start = useNavigateToLifestyleScreening()
  return (
    <Text
      onPress={() => {
        // The caller is unmounted right after this call, so whatever follows the consent can't
        // rely on its being there.
        start({ isPostOnboarding: true })
        onStarted()
      }}
    >
      Start
    </Text>
  )
}
/** Like a link, what starts the screening is gone at once. */
function Link() {
  const [isDone, setDone] = useState(false)
  return isDone ? null : <Starter onStarted={() => setDone(true)} />
}

async function open(route: 'Survey' | 'Link', consents = {}) {
  // Changes the member in the server's state before she signs in, so the app's first load has the
  // consents already. By default nothing is changed.
  Object.assign(server.world.state(frMembers).byId(152)?.user ?? {}, consents)
  server.signIn(152)
  const routes = { Survey: { load: screenOf(Reader), in: 'LifestyleScreening' }, Link: screenOf(Link) }
  // The features are copied into a new array, which leaves the real `FrApp` as it is for the next
  // test.
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes }] })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(route))
}

const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

/**
 * The chosen answers by index, in the order of the survey. The tests cut this list by position:
 * `slice(-1)` is the category that completes the survey, `slice(4)` starts at mental health and
 * `slice(5)` at the baby.
 */
const best: [CategoryId, number[]][] = [
  ['prevention', [0, 0, 3, 3, 2]],
  ['physicalActivity', [0, 2, 2, 2]],
  ['diet', [0, 0, 2]],
  ['sleep', [1, 1, 1]],
  ['mentalHealth', [0, 0, 0]],
  ['baby', [1, 1, 2]],
  ['woman', [0, 0]],
]
/**
 * The answers go in one after the other without a render between them, so all pass through the
 * same `keepAnswers`. It has to build on the previous answer, not on what was last rendered.
 */
const answer = (...answers: typeof best) =>
  act(async () => answers.forEach(([category, choices]) => held.screening?.keepAnswers(category, choices)))

const consents = { hasGivenConsentForPrevention: true, hasGivenConsentForClinicAt: '2026-01-01T10:00:00' }
/**
 * A function, since the server's conversations are read afresh at each call, also within
 * `waitFor`.
 */
const hers = () =>
  server.world
    .state(clinicConversations)
    .all()
    .filter(({ patient }) => patient.accountId === 152)

test('each finished survey is sent once, the last answers count, and one professional writes once', async () => {
  // A second conversation could otherwise follow before the first one shows.
  server.world.state(clinicStaff).settings.delayed = 'after_a_minute'
  await open('Survey', consents)
  await screen.findByText('Ready', {}, slowly)
  await answer(...best.slice(0, 1))
  // Had her family loaded only now, no question on the baby would join those that are under way.
  const family = useBeneficiariesQuery.getKey(152)
  // The loaded family is kept aside, replaced by an empty one and put back. In between, `hasBaby`
  // is false, yet the survey must still have its seven categories: it doesn't change once answers
  // have been given.
  const loaded = held.cache?.getQueryData(family)
  act(() => void held.cache?.setQueryData(family, []))
  await waitFor(() => expect(held.hasBaby).toBe(false))
  expect(held.screening?.survey).toHaveLength(7)
  act(() => void held.cache?.setQueryData(family, loaded))
  await waitFor(() => expect(held.hasBaby).toBe(true))

  await answer(...best.slice(1, -1))
  // Six of seven categories give no results yet; only the last one brings them.
  expect(held.screening?.results).toBeUndefined()
  await answer(...best.slice(-1))
  expect(held.screening?.results?.recommendation).toMatchObject({ slug: 'baby', concern: 'diet' })

  const posts = () => server.requests.filter((one) => one === 'POST /medical_profile/medical_traits').length
  const stored = () => server.world.state(frMedicalProfiles).get('152') ?? []
  await waitFor(() => expect(stored()).not.toHaveLength(0))
  expect(posts()).toBe(1)

  // She goes back to her nights, and answers all that follows once more.
  await answer(['sleep', [0, 0, 0]], ...best.slice(4))
  await waitFor(() => expect(posts()).toBe(2))
  const scores = () => stored().filter(({ trait }) => trait === 'sleep_score')
  // Both surveys stay in the profile: the nights scored 67 at first and 100 after the correction.
  await waitFor(() => expect(scores().map(({ properties }) => properties.value)).toEqual([67, 100]))

  // She may still correct what the professional would write about.
  expect(hers()).toEqual([])
  // Neither the worries nor the answers nor the score of her sleep may turn up in anything sent to
  // analytics.
  expect(JSON.stringify(sent.mock.calls)).not.toMatch(/concern|less_than|sleep_score/)

  act(() => held.openRecommended?.({ spaceSlug: 'baby', isProgram: true }))
  await showing('HealthProgramPresentation')
  await waitFor(() =>
    expect(hers().map(({ topic, parts }) => [topic, parts[0]?.body])).toEqual([
      ['child_care', expect.stringContaining('Maëlle Roy (Midwife)')],
    ]),
  )
  expect(
    hers()[0]
      ?.parts.map(({ body }) => body)
      .join(),
  ).toContain('Naël')
  // A programme puts its space below itself once it is there.
  const below = () => rootNavigation.getRootState()?.routes.map(({ name }) => name)
  await waitFor(() => expect(below()).toContain('SpaceScreen'), slowly)
  act(() => rootNavigation.goBack())
  await showing('SpaceScreen')
  act(() => rootNavigation.goBack())
  await showing('HealthTab')
})

test('a professional also writes to whoever puts the phone away on the results, and another if she corrects herself', async () => {
  // Spied on before the app opens, so that the listeners it registers are recorded. The test then
  // calls them itself to play the phone being put away and taken up again.
  const listen = jest.spyOn(appState, 'onChange')
  await open('Survey', consents)
  await screen.findByText('Ready', {}, slowly)
  await answer(...best)
  // Finishing the survey isn't enough for a message; leaving the results is what brings it.
  expect(hers()).toEqual([])
  await act(async () => listen.mock.calls.forEach(([listener]) => listener('background')))
  await waitFor(() => expect(hers()).toHaveLength(1), slowly)
  await act(async () => listen.mock.calls.forEach(([listener]) => listener('active')))

  // She comes back after all, and says how she really feels.
  await answer(['mentalHealth', [2, 2, 2]], ...best.slice(5))
  // Leaves the screening by replacing all routes. The first conversation remains, and the new
  // answers on her mood add a second one on stress.
  act(() => rootNavigation.resetRoot({ index: 0, routes: [{ name: 'Dashboard' }] }))
  await waitFor(() => expect(hers().map(({ topic }) => topic)).toEqual(['child_care', 'stress']), slowly)
})

test('the consent leads on although its caller has gone, and a refusal to where she was', async () => {
  await open('Link')
  // A reminder that is waiting already. Starting after the consent must clear it, which the check
  // for an empty `scheduled` waits for.
  phone.scheduled.set('prevention_assessment_reminder', {})
  fireEvent.press(await screen.findByText('Start', {}, slowly))
  await showing('HealthServicesConsent')
  fireEvent.press(await screen.findByRole('button', { name: 'Agree and start' }, slowly))
  await showing('LifestyleScreeningPreventionIntro')
  await waitFor(() => expect(phone.scheduled.size).toBe(0))

  act(() => rootNavigation.goBack())
  await showing('HealthServicesConsent')
  fireEvent.press(await screen.findByRole('button', { name: 'Later' }, slowly))
  fireEvent.press(await screen.findByRole('button', { name: 'No thanks' }, slowly))
  // It is where the link has found her.
  await showing('Link')
})
