/*
 * Draws the line under a message: sending, not sent, received or nothing. `pending` is looked at
 * first, then `error`, and `showsReceived` counts only when neither is set. A failed message
 * offers two ways out, a retry through `onRetry` and a deletion that takes it out of the outbox.
 */
import { HStack, Icon, Loader, Text, TextButton } from '@/design-system'
import { useAskToDelete } from '@/shared/common-mobile/papers/sending/useAskToDelete'
import { outbox } from '../conversation/outbox'
import { useT } from '../typed'
import type { ChatMessage } from './ChatMessage'

interface Props {
  message: ChatMessage
  showsReceived: boolean
  onRetry(): void
}

const line = {
  alignItems: 'center',
  justifyContent: 'flex-end',
  flexWrap: 'wrap',
  maxWidth: '100%',
  gap: '$px4',
  marginTop: '$px4',
} as const

export function MedicalChatBubbleStatusIndicator({ message, showsReceived, onRetry }: Props) {
  const t = useT()
  const askToDelete = useAskToDelete()
  // The type lets a message bear `error` and `pending` together. The words are then grey, to suit
  // the sending line that is drawn in that case.
  const words = (status: 'sending' | 'notSent' | 'tapToRetry' | 'received') => (
    <Text size="size12" color={message.error && !message.pending ? 'negative700' : 'grey700'}>
      {t(`medicalChat:conversation.statusIndicator.${status}`)}
    </Text>
  )

  if (message.pending) {
    return (
      <HStack sx={line}>
        {words('sending')}
        <Loader aria-hidden size="xs" />
      </HStack>
    )
  }
  // The delete button does not call `outbox.forget` itself but hands it to `askToDelete` as a
  // callback, along with the text.
  if (message.error) {
    return (
      <>
        <HStack sx={line} onPress={onRetry}>
          {words('notSent')}
          <Icon visual="Warning" size={16} color="negative700" />
          {words('tapToRetry')}
        </HStack>
        {/* Apart: a tap that misses it would send the message. */}
        <TextButton
          size="xs"
          color="action700"
          hitSlop={8}
          onPress={() => askToDelete(message.text, () => outbox.forget([message]))}
          sx={{ marginTop: '$px12', paddingVertical: '$px4' }}
        >
          {t('medicalChat:conversation.messageActions.delete')}
        </TextButton>
      </>
    )
  }
  // The caller picks the rows that show this, so a sent message may well have no line.
  if (!showsReceived) return null
  return (
    <HStack sx={line}>
      {words('received')}
      <Icon visual="Check" size={16} color="grey700" />
    </HStack>
  )
}
