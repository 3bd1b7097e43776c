import { contentIn } from '@local-server/outside/content/content'
import { Logger } from '@/foundation/logger'
import { audioFile, validateStandaloneVideo } from './exercises'
import {
  countPreventionArticleVideos,
  getPreventionArticleVideoIds,
  validatePreventionArticle,
} from './prevention'
import {
  validateHealthProgram,
  validateHealthProgramExercises,
  validateHealthProgramTaskSegments,
  validateLightCustomHealthPrograms,
  validateLightHealthPrograms,
} from './programs'
import { validateSpace } from './spaces'
import { validateHealthSurvey } from './surveys'

const samples = contentIn('en', new URL('http://local/'))
const [program] = samples.healthProgram
const [space] = samples.space
const [article] = samples.preventionArticle
const [survey] = samples.healthSurvey
const exercises = samples.allHealthProgramExercises

/** A copy in which one field is another, or is gone. */
function change(record: unknown, place: string, value: unknown) {
  const copy = structuredClone(record)
  const names = place.split('.')
  const last = names.pop()!
  const parent = names.reduce((inner, name) => inner[name] as never, copy as Record<string, unknown>)
  if (value === undefined) delete parent[last]
  else parent[last] = value
  return copy
}

const exerciseOf = (kind: string) => `${exercises.findIndex((one) => one.__typename === kind)}`
const written = exerciseOf('HealthProgramWrittenExerciseRecord')
const filmed = exerciseOf('StandaloneVideoRecord')
const guided = exerciseOf('StandaloneMeditationExerciseRecord')
const talk = exerciseOf('StandaloneAiExerciseRecord')
const GONE = undefined

type Case = [validate: (value: unknown) => unknown, record: unknown, place: string, ...values: unknown[]]

const segments = program!.tasks.filter(({ __typename }) => __typename === 'HealthProgramTaskSegmentRecord')

const custom = [{ id: '1', title: 'Sleep', programSlug: 'sleep', tasks: [] }]

const fitting: Case[] = [
  [validateHealthProgram, program, 'theme', null],
  [validateHealthProgram, program, 'notifications.startsOnDay', 0, 4294967295],
  [validateHealthProgram, program, 'somethingNew', 'kept'],
  [validatePreventionArticle, article, 'duration', GONE, '3 min'],
  [validatePreventionArticle, article, 'filterTags.0.shortLabel', GONE, null],
  [validatePreventionArticle, article, 'content.blocks', GONE, [{ __typename: 'NewRecord', id: '1' }]],
  [validateHealthProgramTaskSegments, segments, '0.somethingNew', 'kept'],
  [validateLightCustomHealthPrograms, custom, '0.somethingNew', 'kept'],
  [validateHealthProgramExercises, exercises, `${written}.filterTags`, GONE],
  [validateHealthProgramExercises, exercises, `${filmed}.thumbnail`, GONE],
  [validateHealthProgramExercises, exercises, `${talk}.description`, null],
  [validateHealthSurvey, survey, 'items.2.buttonLabel', null],
]

const failing: Case[] = [
  [validateHealthProgram, program, 'theme', GONE],
  [validateHealthProgram, program, 'surveyItems', GONE],
  [validateHealthProgram, program, 'notifications.startsOnDay', -1, 1.5, 4294967296],
  [validateHealthProgram, program, 'coaches.0.gender', 'Male'],
  [validateHealthProgram, program, 'tasks.0.completion', [], [{ doneCta: 'a' }, { doneCta: 'b' }]],
  [validateHealthProgram, program, 'tasks.0.__typename', 'BookRecord'],
  [validateHealthProgram, program, 'tasks.1.tasks.0.__typename', 'HealthProgramTaskSegmentRecord'],
  [validatePreventionArticle, article, 'duration', null],
  [validatePreventionArticle, article, 'space', GONE],
  [validatePreventionArticle, article, 'coverPicture.focalPoint', null],
  [validateHealthProgramTaskSegments, segments, '0.tasks', GONE],
  [validateLightCustomHealthPrograms, custom, '0.programSlug', GONE],
  [validateHealthProgramExercises, exercises, `${written}.duration`, null],
  [validateHealthProgramExercises, exercises, `${filmed}.thumbnail`, null],
  [validateHealthProgramExercises, exercises, `${filmed}.duration`, GONE],
  [validateHealthProgramExercises, exercises, `${guided}.durationInProgram`, GONE],
  [validateHealthProgramExercises, exercises, `${talk}.description`, GONE],
  [validateSpace, space, 'contentLibrary.0.__typename', 'StandaloneInfographicRecord'],
  [validateHealthSurvey, survey, 'items.0.buttonLabel', null],
  [validateHealthSurvey, survey, 'calculation', GONE],
  [validateStandaloneVideo, null, ''],
]

const cases = (all: Case[]) =>
  all.flatMap(([validate, record, place, ...values]) =>
    (place ? values.map((value) => change(record, place, value)) : [record]).map((value) => ({
      validate,
      place,
      value,
    })),
  )

test.each(cases(fitting))(
  'a record fits ($place, case %#), and is handed on as it is',
  ({ validate, value }) => {
    expect(validate(value)).toBe(value)
  },
)

test.each(cases(failing))('a record fails at the field ($place, case %#)', ({ validate, value, place }) => {
  expect(() => validate(value)).toThrow(place || 'standaloneVideo')
})

test('the nodes of a text are checked, too', () => {
  const heading = (level: number) =>
    change(article, 'content.value.document.children.0', { type: 'heading', level, children: [] })
  expect(validatePreventionArticle(heading(6))).toBeTruthy()
  expect(() => validatePreventionArticle(heading(7))).toThrow('content.value.document.children.0')
})

test('a slip is logged once, by its place', () => {
  const log = jest.spyOn(Logger, 'error').mockImplementation(() => {})
  const place = 'allLightHealthPrograms.1.tasks.0.exercises.0.exercise.title'
  const slip = [program, change(program, 'tasks.0.exercises.0.exercise.title', 7)]
  for (let turn = 0; turn < 2; turn++) expect(() => validateLightHealthPrograms(slip)).toThrow(place)
  expect(log.mock.calls).toEqual([['A content record does not fit', { place }]])
})

const mayLieAt = (url: string) => audioFile.faultIn({ url }) === undefined

test.each([
  'https://media.example.test/a/track.mp3?x=1#t=2',
  'HTTP://me:secret@sound-files.example.test:8081/a',
  'http://8.8.8.8/a',
  'http://media.localhost/a',
])('a sound track may lie at %s', (url) => expect(mayLieAt(url)).toBe(true))

test.each([
  'http://localhost/a',
  'http://10.0.0.1/a',
  'http://127.0.0.1/a',
  'http://169.254.1.1/a',
  'http://172.31.0.1/a',
  'http://192.168.1.1/a',
  'http://example.test:1/a',
  'http://example.test:123456/a',
  'http://two--hyphens.test/a',
  'http://example.test?query',
  'file:///a',
])('a sound track may not lie at %s', (url) => expect(mayLieAt(url)).toBe(false))

test('a space names its specialties by plain words', () => {
  const values = (...all: string[]) => all.map((value) => ({ value }))
  expect(
    validateSpace({
      ...space,
      medicalConversationSpecialties: [],
      defaultMedicalConversationSpecialty: values('physiotherapy', 'psychology'),
      defaultMedicalConversationTopic: [],
    }),
  ).toMatchObject({
    medicalAdminSpecialties: ['physiotherapist'],
    medicalConversationSpecialties: [],
    defaultMedicalConversationSpecialty: 'physiotherapy',
    defaultMedicalConversationTopic: undefined,
  })
})

test('an article counts its lessons', () => {
  expect(countPreventionArticleVideos(article!)).toBe(3)
  expect(getPreventionArticleVideoIds(article!)).toEqual(['l-1', 'l-2', 'l-3'])
  expect(countPreventionArticleVideos({ content: {} })).toBe(0)
})
