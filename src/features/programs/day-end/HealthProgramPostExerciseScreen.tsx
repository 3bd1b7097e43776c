/*
 * Leads through the end of a finished day, one bottom sheet at a time, over a still picture of the
 * path. `useDayEnd` holds the current step and the functions that move it; `DayEnd` picks the
 * sheet for that step and wires its callbacks either to those functions or to navigation. The
 * coach's words are chosen anew for each step and stand above the sheet.
 */
import { Screen, VStack } from '@/design-system'
import { useAskClinicConsent } from '@/shared/clinic/consent/useAskClinicConsent'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { toSpace, toTask, type ProgramStep } from '../destinations'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { TaskPage, type ProgramTask } from '../task/TaskPage'
import type { ProgramScreen } from '../typed'
import { HealthProgramCoachMessage } from './HealthProgramCoachMessage'
import { HealthProgramPostExerciseProgressPath } from './HealthProgramPostExerciseProgressPath'
import { HealthProgramPostExerciseEffectivenessBottomSheet } from './sheets/HealthProgramPostExerciseEffectivenessBottomSheet'
import { HealthProgramPostExerciseEventBottomSheet } from './sheets/HealthProgramPostExerciseEventBottomSheet'
import { HealthProgramPostExerciseFavoriteBottomSheet } from './sheets/HealthProgramPostExerciseFavoriteBottomSheet'
import { HealthProgramPostExerciseNextDayBottomSheet } from './sheets/HealthProgramPostExerciseNextDayBottomSheet'
import { HealthProgramPostExerciseReminderTimeBottomSheet } from './sheets/HealthProgramPostExerciseReminderTimeBottomSheet'
import { HealthProgramPostExerciseTalkToHpBottomSheet } from './sheets/HealthProgramPostExerciseTalkToHpBottomSheet'
import { useCoachWords } from './useCoachWords'
import { useDayEnd } from './useDayEnd'

type Props = ProgramScreen<'HealthProgramPostExercise'>

export default function HealthProgramPostExerciseScreen({ navigation, route }: Props) {
  // Going back leaves the programme, and never returns to the exercise that is done.
  useUpdatePreviousScreens({ removeRoutesMatching: () => true })
  return <TaskPage {...route.params}>{(page) => <DayEnd {...page} navigation={navigation} />}</TaskPage>
}

function DayEnd({ program, task, navigation }: ProgramTask & Pick<Props, 'navigation'>) {
  // The sheets get no navigation of their own, so the way to the consent modal is made here and
  // handed down.
  const askConsent = useAskClinicConsent((params) =>
    navigation.navigate('HealthServicesConsentModal', params),
  )
  const dayEnd = useDayEnd({ program, task })
  const { step, coach, event, exercises, feelsWorse, goOn } = dayEnd
  // The words are also the key of the message below: other words mount it afresh and play its
  // entrance again, while equal words on the next step leave it standing. Without a coach they
  // show only to a member who feels worse.
  const words = useCoachWords(program, step, feelsWorse)
  const open = (target: ProgramStep) => navigation.navigate(...target)
  // These props go to the sheet of whichever step is current.
  const sheet = { program, isLeaving: dayEnd.isLeaving, isNext: dayEnd.isNext }

  function renderStep() {
    switch (step) {
      // This answer goes to `rate`, whereas the three question sheets that follow submit to
      // `goOn`.
      case 'effectiveness':
        return (
          <HealthProgramPostExerciseEffectivenessBottomSheet {...sheet} task={task} onSubmit={dayEnd.rate} />
        )
      // Submitting and skipping both go on, so the order of steps doesn't depend on whether a
      // favourite was chosen.
      case 'favorite':
        return (
          <HealthProgramPostExerciseFavoriteBottomSheet
            {...sheet}
            exercises={exercises}
            onSubmit={goOn}
            onSkip={goOn}
          />
        )
      // Opening the emergency resources doesn't go on: the step is the same when the member comes
      // back.
      case 'talk-to-hp':
        return (
          <HealthProgramPostExerciseTalkToHpBottomSheet
            {...sheet}
            coach={coach}
            askConsent={askConsent}
            onSubmit={goOn}
            onSkip={goOn}
            onEmergency={() => openAbove(navigation, 'EmergencyResources')}
          />
        )
      // The modal about notifications that are off leaves the step unchanged as well, so the time
      // can still be set afterwards.
      case 'reminder-time':
        return (
          <HealthProgramPostExerciseReminderTimeBottomSheet
            {...sheet}
            onSubmit={goOn}
            onNotificationsOff={() => navigation.navigate('HealthProgramNotificationDeactivatedModal')}
          />
        )
      // The sheet needs both the event and the coach. Opening the event navigates without going
      // on; skipping it goes on.
      case 'event':
        return (
          event &&
          coach && (
            <HealthProgramPostExerciseEventBottomSheet
              {...sheet}
              event={event}
              coach={coach}
              onOpen={open}
              onSkip={goOn}
            />
          )
        )
      // Takes "reveal-done" and each step without a case of its own. Both stages share one sheet,
      // which stays mounted while `isRevealed` turns true.
      default:
        // Starting the next day replaces this screen, so going back from the new task doesn't lead
        // to the end of the old day.
        return (
          <HealthProgramPostExerciseNextDayBottomSheet
            {...sheet}
            isRevealed={step === 'reveal-done'}
            feelsWorse={feelsWorse}
            onReveal={dayEnd.reveal}
            onLeave={() => open(toSpace(program))}
            onStart={(nextTask) => navigation.replace(...toTask(program, nextTask))}
          />
        )
    }
  }
  return (
    <HealthProgramScreenContainer program={program} themeState="summary">
      <HealthProgramPostExerciseProgressPath program={program} task={task} />
      <Screen.Nav leftItem={<Screen.BackButton visual="Close" />} />
      <Screen.KeyboardAwareScrollView
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', paddingBottom: 16 }}
      >
        <VStack gap="$px16">
          {(coach || feelsWorse) && words && (
            <HealthProgramCoachMessage key={words} coach={coach}>
              {words}
            </HealthProgramCoachMessage>
          )}
          {renderStep()}
        </VStack>
      </Screen.KeyboardAwareScrollView>
    </HealthProgramScreenContainer>
  )
}
