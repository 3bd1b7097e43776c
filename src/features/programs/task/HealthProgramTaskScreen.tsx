/*
 * Shows one day of a programme: its title, previews of its exercises, the texts that are read in
 * place, and the buttons to begin, end or skip it. TaskPage supplies the programme and the day;
 * Task combines the day's status with the exercises done so far to find the current exercise. That
 * exercise and the callbacks go as one object to the card in the scrolling page and to the
 * floating banner, so both offer the same actions. The card also reports where it ends, by which
 * the banner knows when to show. If the day has ended elsewhere, the screen leaves for the
 * programme's space.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { Screen, screenHorizontalPadding, showToast, Spacer, VStack } from '@/design-system'
import { haptics } from '@/platform/haptics'
import { HealthProgramTaskCoverPicture } from '../cards/HealthProgramTaskCoverPicture'
import { afterTask, toExercise, toSpace } from '../destinations'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { getTaskTitle, isSessionTask } from '../program/descriptions'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { useHasEndedElsewhere } from '../state/useHasEndedElsewhere'
import { useTaskStatus } from '../state/useTaskStatus'
import { useT, type ProgramScreen } from '../typed'
import { HealthProgramTaskActionCard } from './buttons/HealthProgramTaskActionCard'
import { HealthProgramTaskActionFloatingBanner } from './buttons/HealthProgramTaskActionFloatingBanner'
import { findCurrentExercise } from './buttons/taskButtons'
import { ExercisePreview } from './ExercisePreview'
import { TaskPage, type ProgramTask } from './TaskPage'
import { TaskReading } from './TaskReading'

type Props = ProgramScreen<'HealthProgramTask'>

export default function HealthProgramTaskScreen({ navigation, route }: Props) {
  return <TaskPage {...route.params}>{(page) => <Task {...page} navigation={navigation} />}</TaskPage>
}

/**
 * Caps the cover on wide screens: a window of 390 gives 390 less the padding on both sides, while
 * one of 1000 gives 420.
 */
const WIDEST_COVER = 420

function Task({ program, task, navigation }: ProgramTask & Pick<Props, 'navigation'>) {
  const t = useT()
  const { width } = useWindowDimensions()
  const format = useFormatProgramString(program)
  const { getTaskStatus, updateTaskStatus } = useTaskStatus(program)
  const { doneExercises } = useExerciseStatus()
  // Stays 0 until the card has been laid out, and the banner finds nothing below the visible part
  // until then.
  const [cardBottom, setCardBottom] = useState(0)

  const title = format(getTaskTitle(task))
  const isDarkTheme = program.theme?.isDarkTheme ?? false
  // Skipped days count as over too, just as those that are done.
  const isOver = DONE_TASK_STATUSES.includes(getTaskStatus(task))
  // Looks for the id as a key, whatever is stored under it. An exercise found here can be redone
  // while the day still runs, unless it is a session day.
  const isDone = ({ id }: ExerciseRecord) => id in doneExercises

  // The space shows how far the member is.
  const hasEndedElsewhere = useHasEndedElsewhere(program, task)
  // Navigating waits until this screen is in front, so a day that ends while another screen covers
  // it doesn't pull the member away from there. The effect runs again once the focus returns.
  const isInFront = useIsFocused()
  // An effect event, so the effect uses the latest programme and navigation but fires only when
  // one of its two conditions changes.
  const goToPresent = useEffectEvent(() => navigation.navigate(...toSpace(program)))
  useEffect(() => {
    if (isInFront && hasEndedElsewhere) goToPresent()
  }, [isInFront, hasEndedElsewhere])

  // Gives the function that opens an exercise, or undefined if the exercise has no page. The page
  // relies on that undefined: it leaves out the cover, offers no redo, and tells
  // findCurrentExercise that the exercise is read right here.
  function pageOf(exercise: ExerciseRecord, options?: { isDone: boolean }) {
    const step = toExercise(program, task, exercise, options)
    return step && (() => navigation.navigate(...step))
  }

  // Stays on the page, since the text is already here; the pending status alone changes which
  // buttons the card and the banner offer.
  function startReading() {
    updateTaskStatus(task, 'pending')
    haptics.play('light')
    const { encouragementMessage } = task.completion[0]
    if (encouragementMessage) showToast({ message: format(encouragementMessage) })
  }

  function complete() {
    // Stored before leaving, so that the day has ended when the next page is asked for.
    updateTaskStatus(task, 'done')
    haptics.play('light')
    navigation.navigate(...afterTask(program, task))
  }

  // Exercises left to do that have a page go first. On a day with an article and then a lesson,
  // neither of them done, the lesson is chosen although it stands second; once it is done, the
  // article is what remains.
  const currentExercise = findCurrentExercise(task, isDone, (exercise) => pageOf(exercise) !== undefined)
  const actions = {
    program,
    task,
    currentExercise,
    navigateToExercise: pageOf(currentExercise),
    onStartReading: startReading,
    onComplete: complete,
    // Changes no status by itself: the day is skipped in the sheet, once the member has confirmed
    // it there.
    onSkip: () =>
      navigation.navigate('HealthProgramTaskSkipModal', { programSlug: program.slug, taskId: task.id }),
  }

  return (
    <HealthProgramScreenContainer program={program} themeState="task">
      <Screen.Nav leftItem={<Screen.BackButton />} title={title} />
      <Screen.ScrollView>
        {/* A day to read begins with its text in view. */}
        {actions.navigateToExercise && (
          <>
            <HealthProgramTaskCoverPicture
              task={task}
              isDarkTheme={isDarkTheme}
              containerWidth={Math.min(width - 2 * screenHorizontalPadding, WIDEST_COVER)}
            />
            <Spacer size="$px16" />
          </>
        )}
        <Screen.Title
          centered
          title={title}
          subtitle={t('healthProgram:spaceHome.section.program.day', {
            day: task.day,
            dayCount: program.tasks.length,
          })}
        />
        <Screen.Wrapper>
          <VStack gap="$px24">
            {task.exercises.map(({ exercise }) => (
              <ExercisePreview
                key={exercise.id}
                exercise={exercise}
                shouldCollapseExcerpt={task.exercises.length > 1}
                isDarkTheme={isDarkTheme}
                onRedo={
                  (isOver || isDone(exercise)) && !isSessionTask(task)
                    ? pageOf(exercise, { isDone: true })
                    : undefined
                }
              />
            ))}
          </VStack>
        </Screen.Wrapper>
        <TaskReading program={program} task={task} />
        <HealthProgramTaskActionCard
          {...actions}
          onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
            setCardBottom(layout.y + layout.height)
          }
        />
      </Screen.ScrollView>
      <HealthProgramTaskActionFloatingBanner {...actions} cardBottom={cardBottom} />
    </HealthProgramScreenContainer>
  )
}
