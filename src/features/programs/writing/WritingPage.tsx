import type { ReactNode } from 'react'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { TaskPage, type ProgramTask } from '../task/TaskPage'
import type { ExerciseOfTask } from './feature'

type WritingKind = 'HealthProgramWrittenExerciseRecord' | 'StandaloneAiExerciseRecord'
export type WritingExercise<Kind extends WritingKind = WritingKind> = Extract<
  ExerciseRecord,
  { __typename: Kind }
>

export interface TaskWriting<Kind extends WritingKind = WritingKind> extends ProgramTask {
  exercise: WritingExercise<Kind>
}

interface Props<Kind extends WritingKind> extends ExerciseOfTask {
  kind: Kind
  children(page: TaskWriting<Kind>): ReactNode
}

/** Stands for a page about one exercise until its day is there, or says that the day has no such exercise. */
export function WritingPage<Kind extends WritingKind>({ kind, exerciseId, children, ...day }: Props<Kind>) {
  const { ErrorScreen } = useCountryApp()
  const isAsked = (exercise: ExerciseRecord): exercise is WritingExercise<Kind> =>
    exercise.id === exerciseId && exercise.__typename === kind
  return (
    <TaskPage {...day}>
      {(page) => {
        const exercise = page.task.exercises.map((one) => one.exercise).find(isAsked)
        return exercise ? children({ ...page, exercise }) : <ErrorScreen isGone />
      }}
    </TaskPage>
  )
}
