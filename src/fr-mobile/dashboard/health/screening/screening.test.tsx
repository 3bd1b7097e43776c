import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { analytics } from '@/platform/analytics'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { ScreeningProvider, useScreening, type Screening } from './context'
import { useGetHealthProfessionalForCategory } from './survey/professionals'
import type { CategoryId } from './survey/types'
import { useOpenRecommended } from './useOpenRecommended'
import { useNavigateToLifestyleScreening } from './useStartScreening'

jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()
const sent = jest.spyOn(analytics, 'send')
// Without one, the health tab signs the member out.
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

const held: { screening?: Screening; openRecommended?: ReturnType<typeof useOpenRecommended> } = {}
function Reader() {
  const screening = useScreening()
  const openRecommended = useOpenRecommended()
  const midwife = useGetHealthProfessionalForCategory()('baby')
  useEffect(() => void Object.assign(held, { screening, openRecommended }))
  return midwife && screening.survey.length === 7 ? <Text>Ready</Text> : null
}
const Survey = () => (
  <ScreeningProvider>
    <Reader />
  </ScreeningProvider>
)

function Starter({ onStarted }: { onStarted(): void }) {
  const start = useNavigateToLifestyleScreening()
  return (
    <Text
      onPress={() => {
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
  Object.assign(server.world.state(frMembers).byId(152)?.user ?? {}, consents)
  server.signIn(152)
  const routes = { Survey: screenOf(Survey), Link: screenOf(Link) }
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes }] })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(route))
}

const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

const best: [CategoryId, number[]][] = [
  ['prevention', [0, 0, 3, 3, 2]],
  ['physicalActivity', [0, 2, 2, 2]],
  ['diet', [0, 0, 2]],
  ['sleep', [1, 1, 1]],
  ['mentalHealth', [0, 0, 0]],
  ['baby', [1, 1, 2]],
  ['woman', [0, 0]],
]
const answer = (...answers: typeof best) =>
  act(async () => answers.forEach(([category, choices]) => held.screening?.keepAnswers(category, choices)))

test('each finished survey is sent once, the last answers count, and one professional writes once', async () => {
  await open('Survey', {
    hasGivenConsentForPrevention: true,
    hasGivenConsentForClinicAt: '2026-01-01T10:00:00',
  })
  await screen.findByText('Ready', {}, slowly)
  await answer(...best.slice(0, -1))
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
  await waitFor(() => expect(scores().map(({ properties }) => properties.value)).toEqual([67, 100]))

  const conversations = server.world.state(clinicConversations).all()
  const hers = conversations.filter(({ patient }) => patient.accountId === 152)
  expect(hers.map(({ topic, parts }) => [topic, parts[0]?.body])).toEqual([
    ['child_care', expect.stringContaining('Maëlle Roy (Sage-femme)')],
  ])
  expect(hers[0]?.parts.map(({ body }) => body).join()).toContain('Naël')
  expect(JSON.stringify(sent.mock.calls)).not.toMatch(/concern|less_than|sleep_score/)

  act(() => held.openRecommended?.({ spaceSlug: 'baby', isProgram: true }))
  await showing('HealthProgramPresentation')
  act(() => rootNavigation.goBack())
  await showing('HealthTab')
})

test('the consent leads on although its caller has gone, and a refusal to the health tab', async () => {
  await open('Link')
  fireEvent.press(await screen.findByText('Start', {}, slowly))
  await showing('HealthServicesConsent')
  fireEvent.press(await screen.findByRole('button', { name: 'Agree and start' }, slowly))
  await showing('LifestyleScreeningPreventionIntro')

  act(() => rootNavigation.goBack())
  await showing('HealthServicesConsent')
  fireEvent.press(await screen.findByRole('button', { name: 'Later' }, slowly))
  fireEvent.press(await screen.findByRole('button', { name: 'No thanks' }, slowly))
  await showing('HealthTab')
})
