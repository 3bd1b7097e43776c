import { useStore } from 'react-redux'
import { storage } from '@/foundation/storage'
import { UNSENT_MESSAGES_KEY } from '../../session/keptAtSignOut'
import { UploadStatuses, type Attempt } from './queue/attempts'
import type { WithAttempts } from './queue/rules'

/** Asked too: whatever keeps something unsent in memory alone, which goes with every ending of the session. */
export const unsentInMemory = new Set<() => boolean>()

/**
 * Gives the function that tells whether something the member has sent is still only on this phone; with `lasting`, whether
 * some of it would wait there for their next sign-in.
 */
export function useHasUnsent() {
  // Canada sends no papers.
  const store = useStore<Partial<WithAttempts<Attempt>>>()
  return ({ lasting = false } = {}) =>
    storage.getString(UNSENT_MESSAGES_KEY) !== null ||
    !!store.getState().fileUploads?.some(({ status }) => status !== UploadStatuses.Succeed) ||
    (!lasting && [...unsentInMemory].some((isUnsent) => isUnsent()))
}
