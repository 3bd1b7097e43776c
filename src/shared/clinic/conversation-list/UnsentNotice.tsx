import { useEffect } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import { listedSoFar } from '@/api-sdk/core'
import { Alert, Button } from '@/design-system'
import { findHolding, noteFirstArrived } from '../conversation/firstMessages'
import { outbox, useUnsent } from '../conversation/outbox'
import { subjectOf } from '../conversationRoute'
import type { ConversationTarget } from '../routes'
import { useT } from '../typed'

interface Props {
  onOpen(target: ConversationTarget): void
}

/**
 * Where the last message lies that wasn't sent. What has lost its answer, or was on its way as the app ended, may have
 * arrived all the same, which the server's list tells.
 */
function useUnsentTarget() {
  const unsent = useUnsent()
  const { data, isLoading } = useMedicalConversationsForListQuery({
    enabled: unsent.length > 0,
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
  })
  useEffect(() => {
    const conversations = listedSoFar(data)
    for (const { target, message } of unsent) {
      const home = findHolding([message._id], conversations)
      if (!home) continue
      if (!target.medicalConversationId) noteFirstArrived(target, home.id)
      // The conversation's own page may not have heard of it yet, and goes on showing it.
      outbox.note(message._id, { error: false, received: true })
    }
  }, [data, unsent])
  return isLoading ? undefined : unsent.find(({ isHushed }) => !isHushed)?.target
}

/** Stands where a member looks for an answer: a question that was never sent has no conversation of its own. */
export function UnsentNotice({ onOpen }: Props) {
  const t = useT()
  const target = useUnsentTarget()
  if (!target) return null
  return (
    <Alert
      variant="negative"
      description={t('medicalChat:conversationList.unsent')}
      sx={{ marginVertical: '$px12' }}
      onClose={() => outbox.hush(subjectOf(target))}
    >
      <Button size="sm" onPress={() => onOpen(target)}>
        {t('medicalChat:conversationList.openUnsent')}
      </Button>
    </Alert>
  )
}
