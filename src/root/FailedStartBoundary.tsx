import { useEffect, type ReactNode } from 'react'
import { clearPersistedQueryClientStorage } from '@/api-sdk/core'
import { ErrorBoundary } from '@/shared/common-mobile/app/ErrorBoundary'
import { dropSnapshot, type StoreDefinition } from '@/shared/common-mobile/store/createStore'
import { StartFailure } from './StartFailure'

/**
 * For an app whose code has arrived and that still can't be drawn. What was saved may be the cause, and would
 * then fail every start: it goes, but for the sign-in and what the server can't give back.
 */
export function FailedStartBoundary({ store, children }: { store: StoreDefinition; children: ReactNode }) {
  return (
    <ErrorBoundary fallback={(retry) => <FreshStart store={store} onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  )
}

function FreshStart({ store, onRetry }: { store: StoreDefinition; onRetry(): void }) {
  // At once and not on the press: the member may just as well close the app and open it again.
  useEffect(() => {
    clearPersistedQueryClientStorage()
    dropSnapshot(store)
  }, [store])
  return <StartFailure onRetry={onRetry} />
}
