/*
 * Puts the day's feedback question in a bottom sheet, with one button for each answer the editors
 * have given. TaskPage finds the day from the route's params, and FeedbackSheet sends button
 * presses and the closing of the sheet through the same function, which records an answer if there
 * is one and moves on. A day without feedback gets a sheet with neither title nor answers, which
 * can still be closed.
 */
import type { TaskFeedback } from '@/api-sdk/content/programs'
import { BottomSheet, ButtonNext } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { toEndOfDay } from '../destinations'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramTracking } from '../tracking/useProgramTracking'
import type { ProgramScreen } from '../typed'
import { Shield } from '../frame/Shield'
import { TaskPage, type ProgramTask } from './TaskPage'

type Props = ProgramScreen<'HealthProgramTaskFeedbackModal'>

export default function HealthProgramTaskFeedbackModalScreen({ navigation, route }: Props) {
  return (
    <TaskPage {...route.params}>{(page) => <FeedbackSheet {...page} navigation={navigation} />}</TaskPage>
  )
}

/** Asks how the day was. Every way out leads on to the end of the day, with or without an answer. */
function FeedbackSheet({ program, task, navigation }: ProgramTask & Pick<Props, 'navigation'>) {
  const format = useFormatProgramString(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const close = useCloseScreen()
  const { id: taskId, day, feedback } = task

  // Called with an answer from a button, which is then tracked by its title along with the day and
  // the task's id.
  const goOn = (answer?: TaskFeedback['answers'][number]) => {
    const properties = { taskId, day, answer: answer?.title }
    if (answer) trackProgramEvent({ name: 'health_program_task_feedback', properties })
    // Closes before navigating, so that the closing is asked for while the sheet is still the
    // current screen.
    close()
    navigation.navigate(...toEndOfDay(program, task))
  }

  return (
    <BottomSheet.View
      closeButton="close"
      title={feedback ? format(feedback.question) : undefined}
      onClose={goOn}
    >
      <Shield>
        <BottomSheet.Actions>
          {feedback?.answers.map((answer) => (
            <ButtonNext key={answer.id} variant="secondary" onPress={() => goOn(answer)}>
              {answer.title}
            </ButtonNext>
          ))}
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
