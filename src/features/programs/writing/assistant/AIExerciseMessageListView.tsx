import { memo } from 'react'
import { Avatar, Box, HStack, Text } from '@/design-system'
import { keepMarksAttached } from '@/shared/common-mobile/chat/keepMarksAttached'
import { useT } from '../../typed'
import type { AIExerciseMessage } from './AIExerciseConversation'

const AVATAR_WIDTH = 32
/** What a bubble leaves free on the side that isn't its own. */
const FREE_WIDTH = 60

const shape = {
  flexShrink: 1,
  borderRadius: '$px16',
  paddingVertical: '$px8',
  paddingHorizontal: '$px12',
} as const

const OwnBubble = ({ text }: { text: string }) => {
  const t = useT()
  return (
    <HStack sx={{ justifyContent: 'flex-end', paddingLeft: FREE_WIDTH }}>
      <Box sx={{ ...shape, backgroundColor: 'action500' }}>
        {/* Only its side shows that a message is the member's own. */}
        <Text role="group" aria-label={t('aiExercise:conversation.ownMessage', { text })} color="white">
          {text}
        </Text>
      </Box>
    </HStack>
  )
}

const AssistantBubble = ({ text, hasFace }: { text: string; hasFace: boolean }) => (
  <HStack gap="$px8" sx={{ alignItems: 'flex-end', paddingRight: FREE_WIDTH }}>
    <Box sx={{ width: AVATAR_WIDTH }}>
      {hasFace && <Avatar tumbit="happy" backgroundColor="positive100" size="size32" />}
    </Box>
    <Box sx={{ ...shape, backgroundColor: 'warning50' }}>
      <Text color="grey900">{keepMarksAttached(text)}</Text>
    </Box>
  </HStack>
)

/** The bubbles of one side that follow each other stand close, and the last of the assistant's has its face. */
export const AIExerciseMessageListView = memo(function AIExerciseMessageListView({
  messages,
}: {
  messages: readonly AIExerciseMessage[]
}) {
  return messages.map(({ id, message, sentByUser }, index) => (
    <Box key={id} sx={{ marginTop: messages[index - 1]?.sentByUser === sentByUser ? '$px4' : '$px12' }}>
      {sentByUser ? (
        <OwnBubble text={message} />
      ) : (
        <AssistantBubble text={message} hasFace={messages[index + 1]?.sentByUser !== false} />
      )}
    </Box>
  ))
})
