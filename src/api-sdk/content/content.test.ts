import { act, waitFor } from '@testing-library/react-native'
import { contentIn } from '@local-server/outside/content/content'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { startTexts } from '@/foundation/texts'
import { askContent } from './client'
import {
  useAllStandaloneExerciseCategories,
  useStandaloneBreathingExercise,
  useStandaloneMeditationExercise,
  useStandaloneVideo,
} from './exercises'
import {
  useAllPreventionAssessmentRecommendations,
  usePreventionArticle,
  usePreventionArticleVideoLesson,
  usePreventionAssessmentRecommendationBySpaceSlug,
} from './prevention'
import {
  useAllHealthProgramExercises,
  useAllLightHealthPrograms,
  useCustomHealthProgram,
  useHealthProgram,
  useHealthProgramVideoExercise,
  useLightCustomHealthPrograms,
} from './programs'
import { useSpace, useSpaces, useSpaceWithSlug } from './spaces'
import { useHealthSurvey } from './surveys'

const server = withLocalServer()
beforeEach(() => startTexts('fr-FR', []))

const useExercises = () => ({
  categories: useAllStandaloneExerciseCategories({}),
  breathing: useStandaloneBreathingExercise({ breathingExerciseId: 'b-1' }),
  meditation: useStandaloneMeditationExercise({ meditationExerciseId: 'm-1' }),
})

const useEverything = () => ({
  ...useExercises(),
  video: useStandaloneVideo({ id: 'v-1' }),
  article: usePreventionArticle({ id: 'a-1' }),
  lesson: usePreventionArticleVideoLesson({ id: 'l-2' }),
  recommendation: usePreventionAssessmentRecommendationBySpaceSlug({ slug: 'back-pain' }),
  recommendations: useAllPreventionAssessmentRecommendations({}),
  spaces: useSpaces({}),
  space: useSpace({ spaceId: 'sp-2' }),
  spaceWithSlug: useSpaceWithSlug({ slug: 'sleep' }),
  programs: useAllLightHealthPrograms({}),
  backPain: useHealthProgram({ programSlug: 'back-pain' }),
  betterSleep: useHealthProgram({ programSlug: 'better-sleep' }),
  moveBetter: useHealthProgram({ programSlug: 'move-better' }),
  customPrograms: useLightCustomHealthPrograms({ ids: ['none-yet'] }),
  exercise: useHealthProgramVideoExercise({ id: 'px-1' }),
  exercises: useAllHealthProgramExercises({ ids: ['px-3', 'w-1', 'm-1'] }),
  survey: useHealthSurvey({ surveySlug: 'health-survey' }),
})

test.each([
  ['fr-FR', 'Mieux dormir', useEverything],
  ['en-FR', 'Sleep better', useEverything],
  ['nl-BE', 'Loslaten', useExercises],
  ['es-ES', 'Soltar', useExercises],
  // What isn't translated yet is there in French.
  ['es-ES', 'Se rendormir la nuit', useEverything],
])('every question is answered by records that fit (%s)', async (locale, words, useContents) => {
  await startTexts(locale, [])
  const { result } = renderApiHook(server, useContents)
  await waitFor(() => expect(Object.values(result.current).every((one) => !one.isPending)).toBe(true))
  const answers = Object.entries(result.current)
  expect(answers.filter(([, one]) => one.error || !one.data)).toEqual([])
  expect(JSON.stringify(answers.map(([, one]) => one.data))).toContain(words)
})

test('a field that may be missing is left out, though the service answers null', async () => {
  const { result } = renderApiHook(server, () => usePreventionArticle({ id: 'a-3' }))
  await waitFor(() => expect(result.current.data).toMatchObject({ id: 'a-3', author: null }))
  expect(result.current.data).not.toHaveProperty('clinicMedicalTopic')
})

test('a question waits for its id, is asked once for all readers, and again in another language', async () => {
  let spaceId: string | undefined
  const { result, rerender } = renderApiHook(server, () => [useSpace({ spaceId }), useSpace({ spaceId })])
  expect(result.current[0]).toMatchObject({ data: undefined, error: null })
  expect(server.requests).toEqual([])

  spaceId = 'sp-2'
  rerender({})
  await waitFor(() => expect(result.current[1]?.data?.title).toBe('Sommeil'))
  expect(server.requests).toEqual(['POST /outside/content'])

  await act(() => startTexts('en-FR', []))
  await waitFor(() => expect(result.current[1]?.data?.title).toBe('Sleep'))
  expect(server.requests).toHaveLength(2)
})

test('a record that is not there, and a refused key, fail the query', async () => {
  server.fault({ path: '/outside/content', status: 401, times: 1 })
  const { result } = renderApiHook(server, () => useSpace({ spaceId: 'sp-2' }))
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 401 }))

  const missing = renderApiHook(server, () => useCustomHealthProgram({ id: 'none-yet' }))
  await waitFor(() => expect(missing.result.current.isError).toBe(true))
  expect(missing.result.current.data).toBeUndefined()
})

test.each([
  ['query getSpaces { allSpaces { id } }', 'Unknown operation named'],
  ['query getSpace { everySpace { id } }', 'Cannot query field'],
  ['query getSpace { space { programs { slug name } } }', 'Cannot query field'],
  ['query getSpace { space { contentLibrary { id } } }', 'Cannot query field'],
  ['query getSpace { healthSurvey { items } }', 'must have a selection'],
  ['query getSpace { gamificationCharity { trustParagraph { links { id } } } }', 'must not have a selection'],
])('a refusal with the status of a success is one all the same: %s', async (query, message) => {
  const answer = askContent({ operationName: 'getSpace', query, variables: { locale: 'fr' } })
  await expect(answer).rejects.toThrow(message)
})

test('the local server has every picture, sound, film and subtitle that its contents name', async () => {
  const contents = JSON.stringify([
    contentIn('fr', new URL('http://local/')),
    contentIn('nl', new URL('http://local/')),
  ])
  const files = new Set(contents.match(/http:[^"]+\.(svg|wav|mp4|vtt)\b/g))
  const answers = await Promise.all(
    [...files].map(async (file) => ({ file, status: (await fetch(file)).status })),
  )
  expect(answers.length).toBeGreaterThan(40)
  expect(answers.filter(({ status }) => status !== 200)).toEqual([])
})
