import { SessionEndedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'

/** Sends one thing at a time. When that fails, the member reads the message and can try again. */
export function useSendOrTell(message: string) {
  const { guard, isSending } = useSendGuard()
  const send = (work: () => Promise<unknown>) =>
    guard(async () => {
      try {
        return await work()
      } catch (error) {
        if (!(error instanceof SessionEndedError)) showToast({ variant: 'negative', message })
        return undefined
      }
    })
  return { send, isSending }
}
