import { useRef } from 'react'
import { useSendIntercomMessageContextMutation, type CareContext } from '@/api-sdk/be/support'
import { useCurrentUserId } from '@/api-sdk/core'
import { lockGate } from '@/platform/lockGate'
import {
  useDisplayIntercomComposer,
  useDisplayIntercomUserConversationsList,
} from '@/shared/common-mobile/support-chat/messenger'
import { Logger } from '@/foundation/logger'

/** Support does without the context sooner than the member waits on a bad line. */
const PATIENCE_MS = 2000

export function useDisplayIntercom() {
  const userId = useCurrentUserId()
  const openComposer = useDisplayIntercomComposer()
  const openConversations = useDisplayIntercomUserConversationsList()
  const { mutateAsync: sendContext } = useSendIntercomMessageContextMutation()
  const isOpening = useRef(false)

  const handOver = (careContext: CareContext) =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, PATIENCE_MS)
      sendContext({ userId, careContext })
        .catch((error) => Logger.warn('Could not tell support what the question is about', { error }))
        .finally(() => resolve(clearTimeout(timer)))
    })

  return {
    displayIntercomComposer: (initialMessage?: string) => openComposer({ initialMessage }),

    /** `careContext` tells support what the member is looking at. */
    async displayIntercomConversationsList(careContext?: CareContext) {
      if (isOpening.current) return
      isOpening.current = true
      if (careContext) await handOver(careContext)
      isOpening.current = false
      // The app may have locked meanwhile, and the lock can't cover the messenger.
      if (!lockGate.isClosed()) openConversations({ careContext })
    },
  }
}
