import type { EsT } from '../../typed'
import {
  ALL_FILTER_ID,
  getContentFilterTags,
  getContentIcon,
  getContentItems,
  getContentSubtitle,
  type Category,
  type ContentItem,
} from './contentItems'

const STRESS = '168326768'
const SLEEP = '168326751'
const tag = (id: string, label = id) => ({ id, label, category: 'mind', slug: id, position: 1 })
const t = ((key: string, values: object = {}) =>
  [key.split('.').pop(), ...Object.values(values)].join(' ')) as EsT

const item = (id: string, ...filterTags: object[]) => ({ id, filterTags }) as ContentItem
const categories: Category[] = [
  {
    id: 'other',
    exercises: [item('walk', tag(SLEEP, 'Sleep'), tag('french')), item('both', tag(SLEEP, 'Later'))],
  },
  { id: '148536068', exercises: [item('own', tag(STRESS, 'Stress')), item('both', tag(SLEEP, 'Later'))] },
]

test('each of Spain’s tags is offered once, after "All", with the label that was met first', () => {
  expect(getContentFilterTags(categories, t).map(({ label }) => label)).toEqual([
    'allFilterTag',
    'Sleep',
    'Stress',
  ])
  expect(getContentFilterTags([{ id: 'any', exercises: [item('a', tag('french'))] }], t)).toHaveLength(1)
})

test.each([
  [ALL_FILTER_ID, ['own', 'both', 'walk', 'both']],
  [SLEEP, ['both', 'walk', 'both']],
  [STRESS, ['own']],
])('filter %s lists %j: psychology first, and an exercise once in each of its categories', (filter, ids) => {
  expect(getContentItems(categories, filter).map(({ id }) => id)).toEqual(ids)
})

const meditation = { __typename: 'StandaloneMeditationExerciseRecord', iconName: 'HeartCheck' }
const breathing = (inhale: number, iconName = 'NoSuchIcon') => ({
  __typename: 'StandaloneBreathingExerciseRecord',
  iconName,
  breathingSequence: [{ repetitions: 1, inhale, inhaleHold: 0, exhale: 0, exhaleHold: 0 }],
})
const lessons = { __typename: 'PreventionArticleVideoLessonListRecord', lessons: [{}, {}] }

test.each([
  [{ ...meditation, duration: '12:30' }, 'HeartCheck', 'meditation · durationInMinutes 12'],
  [{ ...meditation, duration: '12:31', iconName: '' }, 'Lotus', 'meditation · durationInMinutes 13'],
  [{ ...meditation, duration: '0:20' }, 'HeartCheck', 'meditation · durationInMinutes 1'],
  [breathing(61), 'Wind', 'breathing · durationInMinutes 2'],
  [breathing(60, 'Lotus'), 'Lotus', 'breathing · durationInMinutes 1'],
  [
    { __typename: 'PreventionArticleRecord', content: { blocks: [lessons] } },
    'VideoHorizontalOutlined',
    'videoCount 2',
  ],
])('%j shows %s and "%s"', (record, icon, subtitle) => {
  expect(getContentIcon(record as ContentItem)).toBe(icon)
  expect(getContentSubtitle(record as ContentItem, t)).toBe(subtitle)
})
