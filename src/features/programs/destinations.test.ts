/*
 * Checks where a link to a programme and a press on an exercise lead. Both tables compare only the
 * route's name, the first entry of the pair, and not its parameters.
 */
import { toActiveProgram, toExercise } from './destinations'
import type { HealthProgramTask } from './program/HealthProgram'

const program = { slug: 'back-pain', spaceSlug: 'back' }
/**
 * The id is all that the tested functions read from a task.
 */
const task = { id: 't-3' } as HealthProgramTask

test.each([
  ['not-started', task, 'HealthProgramPresentation'],
  ['enrolled', task, 'HealthProgramTask'],
  // Every day is over, though the last one was skipped on another phone.
  ['enrolled', undefined, 'SpaceScreen'],
  ['program-in-preparation', task, 'SpaceScreen'],
  ['program-ready', task, 'SpaceScreen'],
  ['paused', task, 'SpaceScreen'],
  ['completed', undefined, 'SpaceScreen'],
])('a link to a programme that is %s, with %j to do, opens %s', (status, activeTask, expected) => {
  expect(toActiveProgram(program, status, activeTask)[0]).toBe(expected)
})

// No isDone is passed, so it defaults to false and the written and AI exercises open their pages
// for a new start, not the completed ones.
test.each([
  ['HealthProgramExerciseRecord', 'HealthProgramLiveExercisePlayer'],
  ['StandaloneBreathingExerciseRecord', 'HealthProgramLiveExercisePlayer'],
  ['HealthProgramEducationExerciseRecord', 'HealthProgramEducationExercise'],
  ['PreventionArticleRecord', undefined],
  ['HealthProgramWrittenExerciseRecord', 'HealthProgramWrittenExercise'],
  ['StandaloneAiExerciseRecord', 'HealthProgramAIExercise'],
] as const)('%s opens %s', (__typename, expected) => {
  expect(toExercise(program, task, { __typename, id: 'e-1' })?.[0]).toBe(expected)
})
