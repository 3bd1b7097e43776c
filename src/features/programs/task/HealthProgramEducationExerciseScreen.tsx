/*
 * Shows one lesson of a day, with its author above the text and a button at the foot to finish it.
 * ExercisePage turns the route's params into programme, day and exercise, and hands them to Lesson
 * together with the navigation. Opening the lesson sets an untouched day to pending. Pressing the
 * button marks the exercise as done, ends the day too when the lesson is all there is to it, and
 * then leaves for the page that fits.
 */
import { useEffect, useEffectEvent } from 'react'
import { Box, ButtonNext, HStack, Screen, TextNext } from '@/design-system'
import { haptics } from '@/platform/haptics'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { StructuredText } from '@/shared/health-content/StructuredText'
import { afterTask, toTask } from '../destinations'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { getExerciseTitle } from '../program/descriptions'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { useTaskStatus } from '../state/useTaskStatus'
import { useT, type ProgramScreen } from '../typed'
import { Shield } from '../frame/Shield'
import { ExercisePage, type TaskExercise } from './ExercisePage'

type Props = ProgramScreen<'HealthProgramEducationExercise'>

export default function HealthProgramEducationExerciseScreen({ navigation, route }: Props) {
  return (
    <ExercisePage {...route.params} kind="HealthProgramEducationExerciseRecord">
      {(page) => <Lesson {...page} navigation={navigation} />}
    </ExercisePage>
  )
}

type LessonProps = TaskExercise<'HealthProgramEducationExerciseRecord'> & Pick<Props, 'navigation'>

function Lesson({ program, task, exercise: lesson, navigation }: LessonProps) {
  const t = useT()
  const { getTaskStatus, updateTaskStatus } = useTaskStatus(program)
  const { markExerciseAsDone } = useExerciseStatus()
  const { author, educationalContent, completeCta } = lesson

  // A day that is pending, done or skipped keeps its status, so reading a lesson again doesn't
  // reopen its day.
  const begin = useEffectEvent(() => {
    if (getTaskStatus(task) === 'not-started') updateTaskStatus(task, 'pending')
  })
  // Runs once on mount; as an effect event, begin reads the current task and status without being
  // a dependency.
  useEffect(() => begin(), [])

  function complete() {
    markExerciseAsDone(lesson.id)
    haptics.play('light')
    // Settled before the status changes, because the destination below depends on it as well. A
    // pending day with this lesson alone gives true; a lesson beside an article gives false, and
    // so does a lesson reread on a day that is already over.
    const endsTheDay = task.exercises.length === 1 && !DONE_TASK_STATUSES.includes(getTaskStatus(task))
    if (endsTheDay) updateTaskStatus(task, 'done')
    // Both functions take the same arguments and return the argument list for navigate, hence the
    // spread.
    navigation.navigate(...(endsTheDay ? afterTask : toTask)(program, task))
  }

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav leftItem={<Screen.BackButton />} title={getExerciseTitle(lesson)} />
      <Screen.ScrollView>
        <Screen.Title title={getExerciseTitle(lesson)} />
        <Screen.Wrapper>
          <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px24' }}>
            <DatoImage
              image={author.avatar}
              width={40}
              height={40}
              style={{ borderRadius: 20, overflow: 'hidden' }}
            />
            <Box sx={{ flex: 1 }}>
              <TextNext weight="medium">{author.name}</TextNext>
              <TextNext size="$text200" color="$caption">
                {author.specialty}
              </TextNext>
            </Box>
          </HStack>
          <StructuredText data={educationalContent} />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Shield>
          <ButtonNext size="lg" onPress={complete}>
            {completeCta || t('healthProgram:task.completeExercise')}
          </ButtonNext>
        </Shield>
      </Screen.FixedActionArea>
    </HealthProgramScreenContainer>
  )
}
