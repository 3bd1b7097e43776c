import { HStack, Icon, Loader, Text } from '@/design-system'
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
  if (message.error) {
    return (
      <HStack sx={line} onPress={onRetry}>
        {words('notSent')}
        <Icon visual="Warning" size={16} color="negative700" />
        {words('tapToRetry')}
      </HStack>
    )
  }
  if (!showsReceived) return null
  return (
    <HStack sx={line}>
      {words('received')}
      <Icon visual="Check" size={16} color="grey700" />
    </HStack>
  )
}
