import { StyleSheet, View } from 'react-native'
import { Loader, TextNext } from '@/design-system'
import { Say } from '@/shared/common-mobile/chat/Say'
import { useT } from '../../typed'
import type { AIExerciseMessage } from './AIExerciseConversation'
import { useAIExercise } from './aiExerciseService'

/** Stands where the next reply will: it is on its way, or it didn't come. Screen readers hear each line of it. */
export function ReplyStatus({ lastMessage }: { lastMessage: AIExerciseMessage | undefined }) {
  const t = useT()
  const isTyping = useAIExercise((state) => state.isTyping)
  const isUnanswered = useAIExercise((state) => state.isUnanswered)
  return (
    <>
      {isTyping && (
        <Loader
          aria-hidden
          size="xs"
          sx={{
            width: 50,
            height: 36,
            marginTop: '$px12',
            marginLeft: 40,
            borderRadius: '$px16',
            backgroundColor: 'warning50',
          }}
        />
      )}
      <View role="status">
        {isUnanswered && (
          <TextNext size="size14" color="$caption" align="center" sx={{ marginTop: '$px12' }}>
            {t('aiExercise:conversation.noReply')}
          </TextNext>
        )}
        <View style={styles.unseen}>
          {lastMessage && !lastMessage.sentByUser && <Say key={lastMessage.id} words={lastMessage.message} />}
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
