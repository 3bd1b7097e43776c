import type { ReactNode } from 'react'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import type { ExerciseOfTask } from './feature'
import { TaskPage, type ProgramTask } from './TaskPage'

type ExerciseKind = ExerciseRecord['__typename']

export interface TaskExercise<Kind extends ExerciseKind> extends ProgramTask {
  exercise: Extract<ExerciseRecord, { __typename: Kind }>
}

interface Props<Kind extends ExerciseKind> extends ExerciseOfTask {
  kind: Kind
  children(page: TaskExercise<Kind>): ReactNode
}

/** Stands for a page about one exercise until its day is there, or says that the day has no such exercise. */
export function ExercisePage<Kind extends ExerciseKind>({ kind, exerciseId, children, ...day }: Props<Kind>) {
  const { ErrorScreen } = useCountryApp()
  const isAsked = (exercise: ExerciseRecord): exercise is TaskExercise<Kind>['exercise'] =>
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
