import { SessionEndedError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { DONE } from '@/foundation/useSendGuard'

export interface AfterSaving {
  /** Reloads whatever shows the change. The form stays until a promise that it returns has settled. */
  refreshUsers?(): unknown
  /** Closes the form. */
  onSaved(): void
}

/** The `onSubmit` of a profile form. `subject` names the field in the log, which never holds its value. */
export async function save(subject: string, request: Promise<unknown>, after: AfterSaving) {
  try {
    await request
  } catch (error) {
    if (!(error instanceof SessionEndedError)) Logger.error(`Could not update the ${subject}`, { error })
    throw error
  }
  // The change is stored, so a failed reload must not read as a failed save.
  await Promise.allSettled([after.refreshUsers?.()])
  after.onSaved()
  return DONE
}
