import { fireEvent, renderHook, screen } from '@testing-library/react-native'
import { contentIn } from '@local-server/outside/content/content'
import { renderApp, screenOf, testApp } from '@test/testApp'
import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import { healthExerciseReducer, healthExercisesShape } from '@/features/programs/exercises/healthExercises'
import { programTexts } from '@/features/programs/program/feature'
import { startTexts } from '@/foundation/texts'
import { common } from '@/shared/common-mobile/feature'
import { preferencesReducer } from '@/shared/common-mobile/store/preferences'
import { TrackingProvider, type TrackingEvent } from '@/shared/common-mobile/tracking/TrackingProvider'
import { spaces } from '../feature'
import { useT } from '../typed'
import { formatArticleInfo, formatExerciseInfo, type VideoToDescribe } from './chat/contentInfo'
import { ContentCard } from './ContentCard'
import { progressToShow } from './ContentCardProgressBar'
import { iconOf } from './ContentThumbnail'
import { useContentProps } from './contentTypes'

const library = contentIn('en', new URL('http://local')).space.flatMap((space) => space.contentLibrary)
const item = (id: string) => library.find((one) => one.id === id)!

const video = { contentId: 'v-1', contentType: 'StandaloneVideoRecord', progressPct: 0.4 }
test.each([
  [undefined, undefined],
  [video, 0.4],
  [{ ...video, firstCompletedAt: 1 }, 1],
  [{ ...video, contentType: 'StandaloneBreathingExerciseRecord', firstCompletedAt: 1 }, undefined],
  [{ ...video, contentType: 'StandaloneMeditationExerciseRecord' }, undefined],
])('the bar of %j shows %s', (progress, value) => {
  expect(progressToShow(progress)).toBe(value)
})

test.each([
  [{ __typename: 'StandaloneBreathingExerciseRecord', iconName: 'Lotus' } as const, 'Lotus'],
  [{ __typename: 'StandaloneBreathingExerciseRecord', iconName: 'Lotuss' } as const, 'DoctorBag'],
  [{ __typename: 'StandaloneVideoRecord' } as const, 'DoctorBag'],
])('without a picture, %j shows the icon %s', (one, icon) => {
  expect(iconOf(one)).toBe(icon)
})

describe('in words', () => {
  beforeAll(() => startTexts('en', [spaces.texts!, programTexts.texts!]))
  const t = (() => '5 min') as never

  test.each([
    ['a-1', 'BooksAlt', '3\u00a0videos', 'TopicSleep'],
    ['m-1', 'Lotus', '12\u00a0min', 'TopicStress'],
  ])('the card of %s has the icon %s, the length %s and the topic %s', (id, icon, length, topic) => {
    const { result } = renderHook(() => useContentProps(item(id)))
    const { traitIcon, traitDescription, cardEmoji } = result.current
    expect([traitIcon, traitDescription, cardEmoji]).toEqual([icon, length, topic])
  })

  const source = {
    width: 1,
    height: 1,
    blurhash: '',
    video: { duration: 300, streamingUrl: '', thumbnailUrl: '' },
  }
  const label = { label: 'Yoga', icon: 'Lotus' }
  test.each([
    [{ contentType: label, duration: null, extraInfo: 'Easy' }, 'Yoga • 5 min • Easy'],
    [{ contentType: label, duration: '', extraInfo: 'Easy' }, 'Yoga • Easy'],
    [{ contentType: null, duration: null, extraInfo: null }, '5 min'],
  ])('the chat describes the video %j as "%s"', (fields, info) => {
    expect(formatExerciseInfo({ ...fields, source } satisfies VideoToDescribe, t)).toBe(info)
  })

  const lessons = (count: number) => ({
    __typename: 'PreventionArticleVideoLessonListRecord' as const,
    id: `${count}`,
    lessons: Array(count).fill({}),
  })
  test.each([
    ['contentArticle', [], undefined, 'Article'],
    ['contentArticle', [], '4 min', 'Article • 4 min'],
    ['contentVideoGroup', [lessons(3), lessons(2)], '4 min', '3\u00a0video lessons • 4 min'],
    ['contentVideoGroup', [], undefined, '0\u00a0video lessons'],
  ] as const)('the chat describes a %s with %j and the length %s as "%s"', (kind, blocks, duration, info) => {
    const article = { content: { blocks: [...blocks] }, duration } as Parameters<typeof formatArticleInfo>[0]
    const { result } = renderHook(() => formatArticleInfo(article, kind, useT()))
    expect(result.current).toBe(info)
  })
})

test('the heart keeps an item among the favourites, and does not open it', async () => {
  const events: TrackingEvent[] = []
  const onPress = jest.fn()
  const one: SpaceContentItem = item('a-1')
  const card = (
    <TrackingProvider dispatch={(event) => events.push(event)}>
      <ContentCard item={one} spaceSlug="sleep" onPress={onPress} />
    </TrackingProvider>
  )
  const routes = { Landing: { load: screenOf(() => card), when: 'signedOut' } }
  await renderApp(
    testApp([], {
      features: [common, { ...spaces, when: 'always' }, { ...programTexts, when: 'always' }, { routes }],
      store: {
        key: 'testRoot',
        reducers: { preferences: preferencesReducer, healthExercises: healthExerciseReducer },
        saved: { healthExercises: healthExercisesShape },
      },
    }),
  )
  const heart = (name: RegExp) => screen.findByRole('button', { name })
  fireEvent.press(await heart(/^Add to favourites/))
  fireEvent.press(await heart(/^Remove from favourites/))
  await heart(/^Add to favourites/)
  expect(onPress).not.toHaveBeenCalled()
  expect(events).toMatchObject(
    [true, false].map((isFavorite) => ({
      name: 'health_exercise_favorited',
      properties: { exerciseId: 'a-1', isFavorite, spaceSlug: 'sleep' },
    })),
  )
  fireEvent.press(screen.getByText(one.title))
  expect(onPress).toHaveBeenCalledTimes(1)
})
