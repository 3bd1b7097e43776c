import { useStore } from 'react-redux'
import { storage } from '@/foundation/storage'
import { DRAFTS_KEY, UNSENT_MESSAGES_KEY } from '../../session/keptAtSignOut'
import { UploadStatuses, type Attempt } from './queue/attempts'
import type { WithAttempts } from './queue/rules'

/**
 * Gives the function that tells whether something that the member has sent, or begun to write to a doctor, is still only
 * on this phone.
 */
export function useHasUnsent() {
  // Canada sends no papers.
  const store = useStore<Partial<WithAttempts<Attempt>>>()
  return () =>
    [UNSENT_MESSAGES_KEY, DRAFTS_KEY].some((key) => storage.getString(key) !== null) ||
    !!store.getState().fileUploads?.some(({ status }) => status !== UploadStatuses.Succeed)
}
