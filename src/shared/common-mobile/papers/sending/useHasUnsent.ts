import { useStore } from 'react-redux'
import { UploadStatuses, type Attempt } from './queue/attempts'
import type { WithAttempts } from './queue/rules'

/** Gives the function that tells whether something the member has sent is still only on this phone. */
export function useHasUnsent() {
  // Canada sends no papers.
  const store = useStore<Partial<WithAttempts<Attempt>>>()
  return () => !!store.getState().fileUploads?.some(({ status }) => status !== UploadStatuses.Succeed)
}
