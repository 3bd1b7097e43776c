import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { HStack, Loader } from '@/design-system'
import { NUO_USER_ID } from '../assistant/nuo'
import { useT } from '../typed'
import { HEALTH_WORKER_AVATAR, nuoAsAuthor } from './authors'
import type { ChatAuthor, ChatMessage } from './ChatMessage'
import { MedicalChatAvatar, type MedicalChatAvatarProps } from './MedicalChatAvatar'

export function useTypingAuthor(
  id: string | null | undefined,
  messages: ChatMessage[],
): ChatAuthor | undefined {
  const t = useT()
  if (!id) return undefined
  if (id === NUO_USER_ID) return nuoAsAuthor(t)
  const known = messages.find(({ user }) => user._id === id && user.avatarProps)?.user
  return (
    known ?? {
      _id: id,
      authorType: MedicalConversationAuthor.MedicalAdmin,
      avatarProps: HEALTH_WORKER_AVATAR,
    }
  )
}

export function TypingIndicator(props: MedicalChatAvatarProps) {
  const backgroundColor = props.author._id === NUO_USER_ID ? 'warning50' : 'grey100'
  return (
    <HStack testID="typing-indicator" gap="$px8" sx={{ alignItems: 'flex-end', marginTop: '$px12' }}>
      <MedicalChatAvatar {...props} />
      <Loader aria-hidden size="xs" sx={{ width: 50, height: 30, borderRadius: '$px16', backgroundColor }} />
    </HStack>
  )
}
