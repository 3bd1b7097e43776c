import { contentIn } from '@local-server/outside/content/content'
import { programExercises } from '@local-server/outside/content/programs/exercises'
import { writeIn } from '@local-server/outside/content/write'
import { Logger } from '@/foundation/logger'
import { audioFile, validateStandaloneVideo } from './exercises'
import { Fault } from './fields'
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
const exercises = programExercises(writeIn(['en'], new URL('http://local/')))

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
const guided = exerciseOf('StandaloneMeditationExerciseRecord')
const talk = exerciseOf('StandaloneAiExerciseRecord')
const choice = program!.surveyItems.findIndex((item) => 'answers' in item)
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
  [validatePreventionArticle, article, 'content.blocks', GONE],
  [validateHealthProgramTaskSegments, segments, '0.somethingNew', 'kept'],
  [validateLightCustomHealthPrograms, custom, '0.somethingNew', 'kept'],
  [validateHealthProgramExercises, exercises, `${written}.filterTags`, GONE],
  [validateHealthProgramExercises, exercises, `${talk}.description`, null],
  [validateHealthSurvey, survey, 'items.2.buttonLabel', null],
]

/** What the editors haven't finished, or what this version doesn't know. */
const unfinished: Case[] = [
  [validateHealthProgram, program, 'theme', GONE],
  [validateHealthProgram, program, 'presentation.video', { id: 'v' }],
  [validateHealthProgram, program, 'notifications.startsOnDay', -1, 1.5, 4294967296],
  [validateHealthProgram, program, 'coaches.0.gender', 'Male'],
  [validateHealthProgram, program, 'tasks.0.exercises.0.exercise.title', null],
  [validateHealthProgram, program, 'tasks.0.completion', [], [{ doneCta: 'a' }, { doneCta: 'b' }]],
  [validateHealthProgram, program, 'tasks.0.__typename', 'BookRecord'],
  [validateHealthProgram, program, 'tasks.1.tasks.0.__typename', 'HealthProgramTaskSegmentRecord'],
  [validateLightHealthPrograms, [program, { ...program }], '1.slug', GONE],
  [validatePreventionArticle, article, 'space', GONE],
  [validatePreventionArticle, article, 'content.blocks', [{ __typename: 'NewRecord', id: '1' }]],
  [validatePreventionArticle, article, 'content.value.document.children.0', { type: 'heading', level: 7 }],
  [validateHealthProgramExercises, exercises, `${written}.duration`, null],
  [validateHealthProgramExercises, exercises, `${guided}.audio.url`, 'http://localhost/a'],
  [validateSpace, space, 'contentLibrary.0.__typename', 'StandaloneInfographicRecord'],
  [validateHealthSurvey, survey, 'items.0.buttonLabel', null],
]

const failing: Case[] = [
  [validateHealthProgram, program, 'title', null],
  [validateHealthProgram, program, 'surveyItems', GONE],
  [validateHealthProgram, program, 'surveyItems.0.__typename', 'NewQuestionRecord'],
  [validateHealthProgram, program, `surveyItems.${choice}.answers.0.title`, null],
  [validatePreventionArticle, article, 'coverPicture.focalPoint', null],
  [validateLightCustomHealthPrograms, custom, '0.programSlug', GONE],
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

test.each(cases(unfinished))(
  'a slip costs only the part that holds it ($place, case %#)',
  ({ validate, value }) => {
    const known = validate(value)
    expect(known).toBeTruthy()
    expect(known).not.toBe(value)
  },
)

test('a question that lacks an answer goes as a whole, and a slip is logged once, by its place', () => {
  const log = jest.spyOn(Logger, 'error').mockImplementation(() => {})
  const isChoice = (item: object) => 'answers' in item && (item.answers as unknown[]).length > 0
  const index = survey!.items.findIndex(isChoice)
  const slip = change(survey, `items.${index}.answers`, [{ id: 'unfinished' }])
  for (let turn = 0; turn < 2; turn++)
    expect(validateHealthSurvey(slip).items).toEqual(survey!.items.filter((_, place) => place !== index))
  const place = `healthSurvey.items.${index}.answers.0.title`
  expect(log.mock.calls).toEqual([['A content record does not fit', { place }]])
})

const mayLieAt = (url: string) => !(audioFile.read({ url }, () => {}) instanceof Fault)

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
