import { QueryClientProvider, type QueryClient } from '@tanstack/react-query'
import { createContext, use, useMemo, useSyncExternalStore, type ReactNode } from 'react'
import { onTokensChange } from './auth/AuthHelpers'
import type { Api } from './http/Api'
import type { CamelCaseApi } from './http/camelCaseApi'
import type { Id } from './url'

export interface ApiSdk {
  rawApi: Api
  camelCaseApi: CamelCaseApi
  queryClient: QueryClient
  currentUserIdGetter: () => Id | null | undefined
  /** The store's, for the endpoints that feed it. */
  dispatch(action: { type: string; payload?: unknown }): unknown
}

const SdkContext = createContext<ApiSdk | null>(null)
const UserIdContext = createContext<Id | null>(null)

export function CommonApiSdkProvider(props: ApiSdk & { children: ReactNode }) {
  const { rawApi, camelCaseApi, queryClient, currentUserIdGetter, dispatch, children } = props
  const sdk = useMemo(
    () => ({ rawApi, camelCaseApi, queryClient, currentUserIdGetter, dispatch }),
    [rawApi, camelCaseApi, queryClient, currentUserIdGetter, dispatch],
  )
  const userId = useSyncExternalStore(onTokensChange, currentUserIdGetter) ?? null
  return (
    <QueryClientProvider client={queryClient}>
      <SdkContext value={sdk}>
        <UserIdContext value={userId}>{children}</UserIdContext>
      </SdkContext>
    </QueryClientProvider>
  )
}

export function useApiSdk() {
  const sdk = use(SdkContext)
  if (!sdk) throw new Error('No CommonApiSdkProvider above this component')
  return sdk
}

export const useRawApi = () => useApiSdk().rawApi
export const useCamelCaseApi = () => useApiSdk().camelCaseApi
export const useAuthHelpers = () => useRawApi().authHelpers

/** The signed-in member, or the one seen in superview. Null when signed out. */
export const useCurrentUserId = () => use(UserIdContext)
