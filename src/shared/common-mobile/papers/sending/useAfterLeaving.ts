import { useRef } from 'react'
import { UnconfirmedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { alerts } from '@/platform/alerts'
import { noteTold } from '../../forms/failures'
import { useT } from '../../typed'
import type { HeldRequest } from './queue/heldRequest'
import { useRequests, type RequestQueue } from './queue/useRequests'

/** Tells a member who has left the screen that a request has failed there, and offers to send it again. */
export function useAfterLeaving(queue: RequestQueue) {
  const t = useT()
  const { retry } = useRequests(queue)
  const held = useRef<HeldRequest>(undefined)

  /** `what` is what the member knows the request by. Gives whether it waits in the queue. */
  function tellFailure(what: string, failure?: unknown): boolean {
    noteTold(failure)
    const entry = held.current
    const title = t('commonMobile:unsentRequest.title')
    if (!entry) {
      showToast({ variant: 'negative', message: `${title}: ${what}` })
      return false
    }
    const sendAgain = () =>
      retry(entry).then(
        () => showToast({ message: t('commonMobile:unsentRequest.sent') }),
        (error) => void tellFailure(what, error),
      )
    alerts.show({
      ...(failure instanceof UnconfirmedError
        ? { title: what, message: t('commonMobile:unconfirmed') }
        : { title, message: `${what}\n\n${t('commonMobile:unsentRequest.kept')}` }),
      buttons: [
        { text: t('commonMobile:unsentRequest.later'), style: 'cancel' },
        { text: t('commonMobile:unsentRequest.sendAgain'), onPress: () => void sendAgain() },
      ],
      cancelable: true,
    })
    return true
  }

  return {
    /** For the options of `send`. */
    onQueued: (entry: HeldRequest) => void (held.current = entry),
    tellFailure,
  }
}
