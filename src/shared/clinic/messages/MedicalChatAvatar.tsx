import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { Avatar, PressArea } from '@/design-system'
import { useT } from '../typed'
import type { ChatAuthor } from './ChatMessage'
import type { MessageActions } from './listProps'

export interface MedicalChatAvatarProps {
  author: ChatAuthor
  /** The author is a professional whose profile can be opened. */
  hasProfile: boolean
  actions: MessageActions
}

export function MedicalChatAvatar({ author, hasProfile, actions }: MedicalChatAvatarProps) {
  const t = useT()
  const avatar = <Avatar {...author.avatarProps} size="size32" />
  const isNuo = author.authorType === MedicalConversationAuthor.Ai
  // Who is typing their first answer has no name yet, and a button needs one.
  if (!isNuo && !(hasProfile && author.name)) return avatar
  return (
    <PressArea
      aria-label={t('medicalChat:conversation.aboutAuthor', { name: author.name })}
      sx={{ borderRadius: '$px12' }}
      onPress={() => (isNuo ? actions.onOpenNuo() : actions.onOpenProfile?.(author._id))}
    >
      {avatar}
    </PressArea>
  )
}
