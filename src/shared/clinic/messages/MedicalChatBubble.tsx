/*
 * Draws a message as an attachment or as text on a coloured ground. Text is split into pieces, and
 * the first web link among them decides between plain `MessageText` and the variant with a
 * preview. A press on a text bubble calls `onPress`; on an attachment the long press does.
 */
import { useMemo } from 'react'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { Box, HStack, PressArea, Text, type Color, type Sx } from '@/design-system'
import { AttachmentWithDecrypt } from '../attachments/AttachmentWithDecrypt'
import { useT } from '../typed'
import type { ChatMessage } from './ChatMessage'
import { MedicalChatMessageWithLinkPreview } from './MedicalChatMessageWithLinkPreview'
import { MessageText, type TextLook } from './MessageText'
import { splitByLinks } from './textLinks'

interface Props {
  message: ChatMessage
  isOwn: boolean
  onPress(): void
}

/**
 * The order of the checks matters: a deleted message gets the outlined white ground even if it
 * also failed or is the member's own. Only after both flags does the author count.
 */
function groundOf({ deleted, error, user }: ChatMessage, isOwn: boolean): Sx {
  if (deleted) return { backgroundColor: 'white', borderWidth: 1, borderColor: 'grey300' }
  // Dimmed, the usual colour would be too pale for white letters.
  if (error) return { backgroundColor: 'action900', opacity: 0.7 }
  const others: Color = user.authorType === MedicalConversationAuthor.Ai ? 'warning50' : 'grey100'
  return { backgroundColor: isOwn ? 'action500' : others }
}

/**
 * Has to fit `groundOf`. The deleted case comes first here too, since the member's white letters
 * would vanish on its white ground.
 */
const lookOf = ({ deleted, isUnreadable }: ChatMessage, isOwn: boolean): TextLook =>
  deleted
    ? { size: 'size14', color: 'grey700' }
    : { color: isOwn ? 'white' : 'grey900', italic: isUnreadable }

const RedirectionContext = ({ text, isOwn }: { text: string; isOwn: boolean }) => (
  <HStack gap="$px8">
    <Box sx={{ width: 2.5, backgroundColor: 'grey400' }} />
    <Text size="size12" color={isOwn ? 'grey50' : 'grey700'} sx={{ flexShrink: 1 }}>
      {text}
    </Text>
  </HStack>
)

// Buttons don't nest: a screen reader must reach the links inside.
const holdingLinks = { role: null, accessible: false }

export function MedicalChatBubble({ message, isOwn, onPress }: Props) {
  const t = useT()
  const { text, attachment, redirectionContext } = message
  // An attachment is drawn in place of the text, so nothing is split for it. The hook must stay
  // above the early return, as React needs the same hooks at every render.
  const pieces = useMemo(() => (attachment ? [] : splitByLinks(text)), [text, attachment])
  const shape: Sx = { ...groundOf(message, isOwn), maxWidth: '100%', borderRadius: '$px16' }

  if (attachment) {
    return (
      <Box sx={{ ...shape, overflow: 'hidden' }}>
        <AttachmentWithDecrypt attachment={attachment} isOwn={isOwn} onLongPress={onPress} />
      </Box>
    )
  }

  const look = lookOf(message, isOwn)
  // A `tel:` piece followed by an `https:` piece gives the second. With a phone number alone
  // `page` is undefined, and the text is drawn without a preview.
  const page = pieces.find(({ url }) => url?.startsWith('http'))?.url
  // Only its side shows that a message is the member's own.
  const label = isOwn ? t('medicalChat:conversation.ownMessage', { text }) : undefined
  // Any `url` counts in this check, a phone number's too, whereas `page` takes web links only.
  return (
    <PressArea
      {...(pieces.some(({ url }) => url) ? holdingLinks : { 'aria-label': label })}
      sx={{ ...shape, paddingVertical: '$px8', paddingHorizontal: '$px12', gap: '$px8' }}
      onPress={onPress}
    >
      {page ? (
        <MedicalChatMessageWithLinkPreview key={page} link={page} {...{ pieces, look, isOwn }} />
      ) : (
        <MessageText {...{ pieces, look }} />
      )}
      {redirectionContext && !page ? <RedirectionContext text={redirectionContext} isOwn={isOwn} /> : null}
    </PressArea>
  )
}
