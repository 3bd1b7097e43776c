import { act, waitFor } from '@testing-library/react-native'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { createQueryClient, defaultConfig } from '@/api-sdk/core'
import { useMedicalProfileCollectedTraitsQuery } from '@/api-sdk/fr/medicalProfile'
import { unconfirmed } from '@/foundation/unconfirmed'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { AnswersFromLastTime } from './AnswersFromLastTime'
import { useGetHealthSurveyAnswers, useResetHealthSurveyAnswers } from './storedAnswers'
import { UNSENT_ANSWERS } from './unsentAnswers'
import { useProgramSurvey } from './useProgramSurvey'

const server = withLocalServer()
const program = { surveyMedicalProfileSourceType: 'back_pain_program' }
const answers = { pain_area: 'neck', pain_level: 3, surgery: null, unasked: undefined }
const POST = 'POST /medical_profile/medical_traits'

/** The hooks of a member who has no profile yet, with a client that tries again at once. */
async function open({ hasConsented = true } = {}) {
  const malik = server.world.state(frMembers).byId(140)
  if (malik) malik.user.hasGivenConsentForPrevention = hasConsented
  const { defaultOptions } = defaultConfig
  const queryClient = createQueryClient({
    defaultOptions: { ...defaultOptions, mutations: { ...defaultOptions.mutations, retryDelay: 1 } },
  })
  const useHooks = () => ({
    ...useProgramSurvey(),
    traits: useMedicalProfile().traits,
    answersTo: useGetHealthSurveyAnswers(),
    reset: useResetHealthSurveyAnswers(),
  })
  const { result, sdk } = renderApiHook(server, useHooks, { as: 140, queryClient })
  await waitFor(() => expect(result.current.traits).toEqual([]))
  return { result, sdk, tries: () => server.requests.filter((one) => one === POST).length }
}

test('answers count at once, and are sent until the server has them', async () => {
  const { result, sdk, tries } = await open()
  expect(result.current.hasCompletedSurvey(program)).toBe(false)

  server.offline = true
  let isStored = false
  act(() => void result.current.submitSurveyAnswers(program, answers).then(() => (isStored = true)))
  await waitFor(() => expect(result.current.hasCompletedSurvey(program)).toBe(true))
  await waitFor(() => expect(tries()).toBeGreaterThan(5))
  expect(isStored).toBe(false)

  server.fault({ path: '/medical_profile/medical_traits', status: 500, times: 3 })
  server.offline = false
  await waitFor(() => expect(isStored).toBe(true))
  const stored = await useMedicalProfileCollectedTraitsQuery.fetch(sdk)
  expect(stored.map(({ trait, properties }) => [trait, properties.value])).toEqual([
    ['pain_area', 'neck'],
    ['pain_level', 3],
    ['surgery', null],
  ])

  const survey = { medicalProfileSourceType: 'back_pain_program', maxElapsedDays: null }
  await waitFor(() => expect(result.current.answersTo(survey)).toHaveLength(3))
  await act(() => result.current.reset({ survey }))
  await waitFor(() => expect(result.current.hasCompletedSurvey(program)).toBe(false))
  expect(result.current.answersTo(survey)).toEqual([])
})

test('whoever answers anew before the first answers have arrived means the later ones', async () => {
  const { result, sdk } = await open()
  server.fault({ path: '/medical_profile/medical_traits', status: 500, times: 1 })
  await act(() =>
    Promise.all([3, 8].map((level) => result.current.submitSurveyAnswers(program, { pain_level: level }))),
  )
  const stored = await useMedicalProfileCollectedTraitsQuery.fetch(sdk)
  expect(stored.map(({ properties }) => properties.value)).toEqual([3, 8])
})

test.each([
  ['are given up', 400, 4, undefined],
  // Only a refusal says that they aren't wanted.
  ['wait for the next start', 502, 8, '{"pain_level":3}'],
  ['wait for a server that is busy', 429, 4, '{"pain_level":3}'],
])(
  'after three more failures they %s, and the survey can be answered again',
  async (_, status, sent, noted) => {
    const { result, tries } = await open()
    server.fault({ path: '/medical_profile/medical_traits', status })
    await act(() =>
      expect(result.current.submitSurveyAnswers(program, { pain_level: 3 })).rejects.toMatchObject({
        status,
      }),
    )
    expect(tries()).toBe(sent)
    expect(unconfirmed.read(UNSENT_ANSWERS, 'back_pain_program')).toBe(noted)
    await waitFor(() => expect(result.current.hasCompletedSurvey(program)).toBe(false))
  },
)

test('the next start sends those that the app was closed with', async () => {
  const { result, tries } = await open()
  const noted = () =>
    ['back_pain_program', 'sleep_survey'].map((survey) => unconfirmed.read(UNSENT_ANSWERS, survey))
  server.offline = true
  act(() => void result.current.submitSurveyAnswers(program, { pain_level: 3 }))
  await waitFor(() => expect(tries()).toBeGreaterThan(0))
  expect(noted()).toEqual(['{"pain_level":3}', undefined])

  server.offline = false
  unconfirmed.note(UNSENT_ANSWERS, 'sleep_survey', '{"sleep_quality":"bad"}')
  renderApiHook(server, () => AnswersFromLastTime({ surveys: ['sleep_survey'] }))
  await waitFor(() => expect(noted()).toEqual([undefined, undefined]))
  const stored = server.world.state(frMedicalProfiles).get('140')
  expect(stored?.map(({ trait }) => trait).sort()).toEqual(['pain_level', 'sleep_quality'])
})

test('those that are deleted with the consent while they wait never leave', async () => {
  const { result, tries } = await open()
  server.offline = true
  const sending = act(() => result.current.submitSurveyAnswers(program, { pain_level: 3 }))
  await waitFor(() => expect(tries()).toBeGreaterThan(0))
  unconfirmed.settleAll(UNSENT_ANSWERS)
  server.offline = false
  await sending
  expect(server.world.state(frMedicalProfiles).get('140')).toBeUndefined()
})

test('they don’t take the place of what the member has answered on another phone since', async () => {
  const { result } = await open()
  unconfirmed.note(UNSENT_ANSWERS, 'back_pain_program', '{"pain_level":3}')
  server.world.state(frMedicalProfiles).set('140', [
    {
      trait: 'pain_level',
      properties: { value: 8 },
      sourceType: 'back_pain_program',
      createdAt: new Date(Date.now() + 1000).toISOString(),
    },
  ])
  renderApiHook(server, () => AnswersFromLastTime({ surveys: ['back_pain_program'] }))
  await waitFor(() => expect(unconfirmed.read(UNSENT_ANSWERS, 'back_pain_program')).toBeUndefined())
  expect(server.requests).not.toContain(POST)
  expect(result.current.traits).toEqual([])
})

test('they are never sent for the next member', async () => {
  const { result, tries } = await open()
  server.offline = true
  const sending = result.current.submitSurveyAnswers(program, answers).catch((error: Error) => error.name)
  await waitFor(() => expect(tries()).toBeGreaterThan(1))
  await act(async () => server.signIn(151))
  server.offline = false
  expect(await sending).toBe('SessionEndedError')
})

test('without the consent nothing is asked for, and the server keeps nothing', async () => {
  const { result, sdk } = await open({ hasConsented: false })
  expect(server.requests.join()).not.toContain('medical_profile')
  expect(await useMedicalProfileCollectedTraitsQuery.fetch(sdk)).toEqual([])
  await act(() =>
    expect(result.current.submitSurveyAnswers(program, answers)).rejects.toMatchObject({ status: 403 }),
  )
})
