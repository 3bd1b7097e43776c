import { useStore } from 'react-redux'
import { storage } from '@/foundation/storage'
import { UNSENT_MESSAGES_KEY } from '../../session/keptAtSignOut'
import { UploadStatuses, type Attempt } from './queue/attempts'
import type { WithAttempts } from './queue/rules'

/** Gives the function that tells whether something the member has sent is still only on this phone. */
export function useHasUnsent() {
  // Canada sends no papers.
  const store = useStore<Partial<WithAttempts<Attempt>>>()
  return () =>
    storage.getString(UNSENT_MESSAGES_KEY) !== null ||
    !!store.getState().fileUploads?.some(({ status }) => status !== UploadStatuses.Succeed)
}
