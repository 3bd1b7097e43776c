import { useEffect, useEffectEvent } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, ButtonNext } from '@/design-system'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { ChatScroll } from '@/shared/common-mobile/chat/ChatScroll'
import { useT } from '../../typed'
import type { AIExerciseConversation, AIExerciseMemberContext } from './AIExerciseConversation'
import { AIExerciseMessageListView } from './AIExerciseMessageListView'
import { startExercise, stopExercise, useAIExercise } from './aiExerciseService'
import { Disclaimer } from './Disclaimer'
import { MessageInput } from './MessageInput'
import { ReplyStatus } from './ReplyStatus'

interface Props {
  exercise: Parameters<typeof startExercise>[0]
  memberContext: AIExerciseMemberContext
  onComplete(conversation: AIExerciseConversation): void
  onPrivacyPress(): void
  /** For whoever tells the assistant of something that only a person can help with. */
  onEmergency(): void
}

/** The conversation begins with this view and ends with it, so nobody returns to half of one. */
export function AIExerciseConversationView(props: Props) {
  const { exercise, memberContext, onComplete, onPrivacyPress, onEmergency } = props
  const t = useT()
  const { bottom } = useSafeAreaInsets()
  const conversation = useAIExercise((state) => state.activeConversation)
  const messages = conversation?.messages ?? []

  const start = useEffectEvent(() => startExercise(exercise, memberContext))
  useEffect(() => {
    start()
    return stopExercise
  }, [])

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={{ flex: 1 }}>
      <ChatScroll sendingId={messages.findLast(({ sentByUser }) => sentByUser)?.id}>
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
          <Disclaimer onPrivacyPress={onPrivacyPress} />
          <EmergencySection psychologicalSupport onPress={onEmergency} />
          <AIExerciseMessageListView messages={messages} />
          <ReplyStatus lastMessage={messages.at(-1)} />
        </Box>
      </ChatScroll>
      <Box sx={{ padding: '$px16', paddingTop: '$px8', marginBottom: Math.max(bottom - 12, 0) }}>
        {conversation?.completed ? (
          <ButtonNext size="lg" onPress={() => onComplete(conversation)}>
            {t('aiExercise:conversation.seeSummary')}
          </ButtonNext>
        ) : (
          <MessageInput />
        )}
      </Box>
    </KeyboardAvoidingView>
  )
}
