/*
 * Shows the conversation in a scroll area, or an introduction while there are no messages. The
 * visible bubbles and the hidden announcer stand side by side and draw on the same contact state.
 */
import { Box, Plimsy, Text, VStack } from '@/design-system'
import { ChatScroll } from '@/shared/common-mobile/chat/ChatScroll'
import { useT } from '../../../typed'
import { Announcer } from './Announcer'
import { ChatBubbles } from './bubbles/ChatBubbles'
import { useContact } from './conversation/contact'

function Intro() {
  const t = useT()
  return (
    <VStack gap="$px8" sx={{ alignItems: 'center', padding: '$px24' }}>
      <Plimsy size={72} />
      <Text size="size18" weight="medium" textAlign="center">
        {t('app:automatedAnswer.intro.title')}
      </Text>
      <Text color="grey700" textAlign="center">
        {t('app:automatedAnswer.intro.subtitle')}
      </Text>
    </VStack>
  )
}

/** Stays at its end while an answer grows, unless the member has scrolled up. */
export function Messages() {
  const messages = useContact((state) => state.messages)
  // Counts the member's own messages, so the sendingId changes when they send one and stays as it
  // is while an answer grows. Two questions with their answers give '2', and a third question
  // makes it '3'.
  const ownCount = messages.filter(({ isFromMember }) => isFromMember).length
  return (
    <Box sx={{ flex: 1 }}>
      <ChatScroll sendingId={String(ownCount)}>
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px16' }}>
          {messages.length ? <ChatBubbles messages={messages} /> : <Intro />}
        </Box>
      </ChatScroll>
      <Announcer />
    </Box>
  )
}
