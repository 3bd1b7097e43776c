import { useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { newAttempt } from '../papers/sending/queue/attempts'
import type { HeldRequest } from '../papers/sending/queue/heldRequest'
import { UnsentRequests } from '../papers/sending/UnsentRequests'
import { isMessageOf, messageQueue } from './sendToSupport'
import { useT } from './typed'

const MAX_LENGTH = 120

/** The member knows a message by its first words. */
export function nameOfMessage(text: string, t: ReturnType<typeof useT>) {
  if (!text) return t('commonMobile:asyncContactForm.voiceMessage')
  return text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}…` : text
}

export const nameOfRequest = ({ fields }: HeldRequest, t: ReturnType<typeof useT>) =>
  nameOfMessage(String(fields.message_text ?? fields.message), t)

/** The messages that failed after their form was left. One that fails now is still in its fields. */
export function UnsentMessages({ userId }: { userId?: Id }) {
  const t = useT()
  const [openedAt] = useState(() => newAttempt().createdAt)
  return (
    <UnsentRequests
      queue={messageQueue}
      isShown={(entry) => isMessageOf(userId, entry) && entry.createdAt < openedAt}
      describe={(entry) => nameOfRequest(entry, t)}
    />
  )
}
