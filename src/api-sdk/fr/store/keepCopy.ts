import { Logger } from '@/foundation/logger'
import { SessionEndedError } from '../../core/errors'

/** Reads what only feeds the store, after a write. The write is made, and must not count as failed for this. */
export const keepCopy = (reading: Promise<unknown>) =>
  reading.catch((error: unknown) => {
    if (!(error instanceof SessionEndedError)) Logger.error('Could not renew a copy in the store', { error })
  })
