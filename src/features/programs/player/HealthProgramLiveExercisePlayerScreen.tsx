import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { afterTask, toTask } from '../destinations'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { getMainExercise } from '../program/descriptions'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { useTaskStatus } from '../state/useTaskStatus'
import { TaskPage, type ProgramTask } from '../task/TaskPage'
import { useProgramTracking } from '../tracking/useProgramTracking'
import type { ProgramScreen } from '../typed'
import { DayExercise } from './DayExercise'

type Props = ProgramScreen<'HealthProgramLiveExercisePlayer'>

export default function HealthProgramLiveExercisePlayerScreen({ navigation, route }: Props) {
  return (
    <TaskPage {...route.params}>
      {(page) => <Player {...page} navigation={navigation} exerciseId={route.params.exerciseId} />}
    </TaskPage>
  )
}

interface PlayerProps extends ProgramTask, Pick<Props, 'navigation'> {
  exerciseId?: string
}

function Player({ navigation, program, task, exerciseId }: PlayerProps) {
  const main = getMainExercise(task)
  const exercise = task.exercises.find((one) => one.exercise.id === exerciseId)?.exercise ?? main
  const { getTaskStatus, updateTaskStatus } = useTaskStatus(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const { id: taskId, title, day } = task
  const close = useCloseScreen()

  // Going back leads to the day's own page.
  const [name, params] = toTask(program, task)
  useUpdatePreviousScreens({ insertMissingRoutes: [{ name, params }] })

  const trackView = useLatest(() =>
    trackProgramEvent({ name: 'health_program_task_viewed', properties: { taskId, title, day } }),
  )
  useFocusEffect(useCallback(() => trackView.current(), [trackView]))

  const start = useEffectEvent(() => {
    if (getTaskStatus(task) === 'not-started') updateTaskStatus(task, 'pending')
  })
  useEffect(() => start(), [])

  function complete() {
    // Some exercises end by themselves, maybe while the screen is leaving.
    if (!navigation.isFocused()) return
    // Only the main exercise ends the day.
    if (exercise !== main || DONE_TASK_STATUSES.includes(getTaskStatus(task))) return void close()
    updateTaskStatus(task, 'done')
    navigation.navigate(...afterTask(program, task))
  }

  return (
    <HealthProgramScreenContainer program={program} themeState="exercise">
      <DayExercise program={program} task={task} exercise={exercise} onComplete={complete} onClose={close} />
    </HealthProgramScreenContainer>
  )
}
