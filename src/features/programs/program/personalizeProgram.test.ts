import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { CustomHealthProgramRecord, LightHealthProgramRecord } from '@/api-sdk/content/programs'
import { defaultProgramState } from '../state/healthPrograms'
import type { HealthProgramState } from '../state/HealthProgramState'
import { personalizeProgram, type Personalization } from './personalizeProgram'
import { isProgramInProgress, programStatusOf } from './programStatus'
import { isLevelAtLeast, recommendationLevelOf } from './recommendation'

const yes = 'yes'
const no = 'no'
const exercise = (title: string, condition: string | null = null) => ({ condition, exercise: { title } })
const task = (id: string, condition: string | null = null, exercises = [exercise(`${id}!`)]) => ({
  __typename: 'HealthProgramTaskRecord' as const,
  id,
  title: id,
  condition,
  exercises,
})
const segment = (slug: string, condition: string | null, ...tasks: ReturnType<typeof task>[]) => ({
  __typename: 'HealthProgramTaskSegmentRecord' as const,
  slug,
  title: slug,
  condition,
  tasks,
})

const program = {
  id: 'back',
  slug: 'back',
  tasks: [
    task('a'),
    segment('low', yes, task('b'), task('c', no)),
    segment('neck', no, task('d', no)),
    segment('all', null, task('e', null, [exercise('e1', no), exercise('e2', yes)])),
    task('f', no),
  ],
} as unknown as LightHealthProgramRecord

const customProgram = { id: 'own', tasks: [task('x', no), task('y')] } as unknown as CustomHealthProgramRecord
const exercises = [{ id: 'px', title: 'px' }] as ExerciseRecord[]
const stateOf = (fields: Partial<HealthProgramState>) => ({ ...defaultProgramState, ...fields })
const isMet = (condition: string) => condition === yes

test.each<[string, Personalization, string, string]>([
  ['before the survey, everything is there', {}, 'a:a! b:b! c:c! d:d! e:e1+e2 f:f!', 'low neck all'],
  ['after it, only what is meant for the member', { isMet }, 'a:a! b:b! e:e2', 'low all'],
  [
    'a chosen segment keeps its tasks, but not each exercise',
    { isMet, state: stateOf({ overriddenSegmentSlug: 'neck' }) },
    'a:a! d:d! f:f!',
    'neck',
  ],
  [
    'the testers’ choice goes first',
    { isMet, state: stateOf({ overriddenSegmentSlug: 'neck', forcedSegmentSlug: 'all' }) },
    'a:a! e:e2 f:f!',
    'all',
  ],
  [
    'an unknown segment leaves the other tasks',
    { isMet, state: stateOf({ forcedSegmentSlug: '?' }) },
    'a:a! f:f!',
    '',
  ],
  [
    'unlocked tasks still need their segment',
    { isMet, state: stateOf({ areAllTasksUnlocked: true }) },
    'a:a! b:b! c:c! e:e2 f:f!',
    'low all',
  ],
  ['a custom programme keeps all its tasks', { isMet, customProgram }, 'x:x! y:y!', ''],
  [
    'with a chosen segment, a custom programme only gives its name',
    { isMet, customProgram, state: stateOf({ overriddenSegmentSlug: 'neck' }) },
    'a:a! d:d! f:f!',
    'neck',
  ],
  [
    'custom exercises are placed before an empty day is left out',
    {
      isMet,
      exercises,
      state: stateOf({
        customTasks: [
          { day: 1, exercisesIds: ['gone'] },
          { day: 2, exercisesIds: ['px', 'gone'] },
          { day: 9, exercisesIds: ['px'] },
        ],
      }),
    },
    'b:px e:e2',
    'low all',
  ],
])('%s', (_, member, tasks, segments) => {
  const result = personalizeProgram(program, member)
  const written = result.tasks.map(
    (one) => `${one.id}:${one.exercises.map((x) => x.exercise.title).join('+')}`,
  )
  expect(written.join(' ')).toBe(tasks)
  expect(result.tasks.map(({ day }) => day)).toEqual(result.tasks.map((_one, index) => index + 1))
  expect(result.matchingSegmentSlugs.join(' ')).toBe(segments)
  expect(result).toMatchObject(
    member.customProgram ? { id: 'own', slug: 'back', isCustom: true } : { id: 'back', isCustom: false },
  )
})

test.each([
  [undefined, true, 'not-started', false],
  [{ status: 'enrolled' }, false, 'not-started', false],
  [{ status: 'enrolled' }, undefined, 'enrolled', true],
  [{ status: 'enrolled' }, true, 'enrolled', true],
  [{ status: 'enrolled', over: 'f' }, true, 'completed', false],
  [{ status: 'program-ready', over: 'f' }, true, 'program-ready', true],
  [{ status: 'program-in-preparation' }, true, 'program-in-preparation', true],
  [{ status: 'program-in-preparation', over: 'a' }, true, 'program-in-preparation', false],
])('stored %j, survey done %s: %s', (stored, hasDoneSurvey, status, isInProgress) => {
  const { over, ...fields } = { over: '', ...stored }
  const state = stored && stateOf({ ...fields, taskStates: { [over]: { taskStatus: 'skipped' } } })
  const all = personalizeProgram(program, {})
  expect(programStatusOf(all, state, hasDoneSurvey)).toBe(status)
  expect(isProgramInProgress(all, state, programStatusOf(all, state, hasDoneSurvey))).toBe(isInProgress)
})

test.each([
  ['a', true],
  ['f', false],
])('paused after the task %s, it is still followed: %s', (over, isInProgress) => {
  const state = stateOf({ status: 'enrolled', taskStates: { [over]: { taskStatus: 'done' } } })
  expect(isProgramInProgress(personalizeProgram(program, {}), state, 'paused')).toBe(isInProgress)
})

test('the first condition that holds sets the level', () => {
  const conditions = (...recommendationConditions: { level: 'low' | 'high'; condition: string }[]) => ({
    recommendationConditions,
  })
  const [low, high] = [{ level: 'low', condition: yes } as const, { level: 'high', condition: yes } as const]
  expect(recommendationLevelOf(conditions({ ...high, condition: no }, low, high), isMet)).toBe('low')
  expect(recommendationLevelOf(conditions({ ...high, condition: no }), isMet)).toBe('unknown')
  expect(
    (['unknown', 'low', 'medium', 'high'] as const).filter((one) => isLevelAtLeast(one, 'medium')),
  ).toEqual(['medium', 'high'])
})
