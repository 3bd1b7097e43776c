import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Screen } from '@/design-system'
import { getAge } from '@/foundation/dates'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { ExercisePage, type TaskExercise } from '../../task/ExercisePage'
import type { ProgramScreen } from '../../typed'
import { useWriting } from '../useWriting'
import type { AIExerciseConversation } from './AIExerciseConversation'
import { AIExerciseConversationView } from './AIExerciseConversationView'
import { useAIExercise } from './aiExerciseService'

type Props = ProgramScreen<'HealthProgramAIExercise'>

export default function HealthProgramAIExerciseScreen({ navigation, route }: Props) {
  return (
    <ExercisePage {...route.params} kind="StandaloneAiExerciseRecord">
      {(page) => (
        <Chat
          {...page}
          onEmergency={() => openAbove(navigation, 'EmergencyResources')}
          // Going back from the report skips the chat.
          onFinished={() =>
            navigation.replace('HealthProgramAIExerciseCompleted', { ...route.params, justCompleted: true })
          }
        />
      )}
    </ExercisePage>
  )
}

interface ChatProps extends TaskExercise<'StandaloneAiExerciseRecord'> {
  onEmergency(): void
  onFinished(): void
}

function Chat({ onEmergency, onFinished, ...page }: ChatProps) {
  const { program, exercise } = page
  const { firstName, guessGender, birthDate } = useCurrentUser()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  const format = useFormatProgramString(program)
  const { finish } = useWriting(page)
  const { guard, ...finishing } = useSendGuard()
  const hasWritten = useAIExercise(
    ({ activeConversation }) => activeConversation?.messages.some(({ sentByUser }) => sentByUser) ?? false,
  )
  useIsUnfinished(hasWritten, finishing)

  const complete = (conversation: AIExerciseConversation) =>
    guard(() => {
      finish({ ...conversation })
      onFinished()
      return DONE
    })

  return (
    <HealthProgramScreenContainer program={program} themeState="ai_exercise">
      <Screen.Nav alwaysShowTitle leftItem={<Screen.BackButton />} title={exercise.title} />
      <AIExerciseConversationView
        exercise={{
          type: exercise.exerciseType,
          debugPrompt: exercise.debugPrompt,
          initialMessage: format(exercise.initialMessage),
        }}
        memberContext={{
          firstName: firstName ?? '',
          sex: guessGender,
          age: birthDate ? getAge(birthDate) : null,
          dependents: [],
        }}
        onComplete={complete}
        onPrivacyPress={navigateToPrivacyPolicy}
        onEmergency={onEmergency}
      />
    </HealthProgramScreenContainer>
  )
}
