/*
 * Lays out one row from its bubble, its suggestion card and what surrounds them. The member's rows
 * get the status line; the others get the avatar at the end of a run and the name at its start.
 * Bubble and card are built first, so that a row with nothing to show can be dropped whole.
 */
import { useEffect } from 'react'
import { Box, HStack, Text } from '@/design-system'
import { Logger } from '@/foundation/logger'
import type { DrawSuggestionCard, MessageActions } from './listProps'
import { MedicalChatAvatar } from './MedicalChatAvatar'
import { MedicalChatBubble } from './MedicalChatBubble'
import { MedicalChatBubbleStatusIndicator } from './MedicalChatBubbleStatusIndicator'
import type { Row } from './rows'
import { UnknownSuggestion } from './UnknownSuggestion'

export interface BubbleRowProps {
  row: Row
  actions: MessageActions
  hasProfile: boolean
  drawCard?: DrawSuggestionCard
}

/** An ordinary message: the member's on the right, all others on the left beside their avatar. */
export function MedicalChatQuestionBubble({ row, actions, hasProfile, drawCard }: BubbleRowProps) {
  const { message, isOwn, startsRun, endsRun, showsReceived } = row
  const { _id, user, suggestionType, suggestionMetadata } = message
  // A press on the bubble and a retry end in the same action, so its receiver has to tell them
  // apart by the message's flags.
  const press = () => actions.onPressMessage(message)
  const isUnhandled = Boolean(suggestionType && !drawCard)

  // Logged from an effect, so that drawing the row again does not repeat the error for the same
  // suggestion.
  useEffect(() => {
    if (isUnhandled) Logger.error('Suggestion not handled, only displaying message', { suggestionType })
  }, [isUnhandled, suggestionType])

  const bubble =
    message.text || message.attachment ? <MedicalChatBubble {...{ message, isOwn }} onPress={press} /> : null
  const card = suggestionType
    ? drawCard?.({ medicalConversationPartId: _id, suggestionType, suggestionMetadata })
    : null
  // A suggestion without `drawCard` is kept even when it has no words: `UnknownSuggestion` then
  // takes the bubble's place. If it has text, the bubble is shown alone.
  if (!bubble && !card && !isUnhandled) return null

  if (isOwn) {
    return (
      <Box sx={{ alignItems: 'flex-end', paddingLeft: '24%' }}>
        {bubble}
        <MedicalChatBubbleStatusIndicator {...{ message, showsReceived }} onRetry={press} />
      </Box>
    )
  }
  // The avatar's column keeps its width of 32 when it is empty, so the bubbles of a run stay in
  // line.
  return (
    <HStack gap="$px8" sx={{ alignItems: 'flex-end' }}>
      <Box sx={{ width: 32 }}>
        {endsRun && user.avatarProps && <MedicalChatAvatar author={user} {...{ actions, hasProfile }} />}
      </Box>
      <Box sx={{ flex: 1, gap: '$px4' }}>
        {startsRun && user.name ? (
          <Text size="size12" color="grey700" sx={{ marginLeft: '$px12' }}>
            {user.name}
          </Text>
        ) : null}
        {bubble && <Box sx={{ alignItems: 'flex-start', paddingRight: '$px40' }}>{bubble}</Box>}
        {isUnhandled && !bubble ? <UnknownSuggestion /> : card}
      </Box>
    </HStack>
  )
}
