import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'

/** Sends one thing at a time. When that fails, the member reads the message and can try again. */
export function useSendOrTell(message: string) {
  const { guard, isSending } = useSendGuard()
  const send = (work: () => Promise<unknown>) =>
    guard(async () => {
      try {
        return await work()
      } catch (error) {
        tellFailure(error, message)
        return undefined
      }
    })
  return { send, isSending }
}
