import { SessionEndedError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { DONE } from '@/foundation/useSendGuard'

/** The `onSubmit` of a profile form. `subject` names the field in the log, which never holds its value. */
export async function save(subject: string, request: Promise<unknown>, onSaved: () => void) {
  try {
    await request
  } catch (error) {
    if (!(error instanceof SessionEndedError)) Logger.error(`Could not update the ${subject}`, { error })
    throw error
  }
  onSaved()
  return DONE
}
