import { createContext, use, useCallback, useMemo, useState, type ReactNode } from 'react'
import type { AuthorizationState } from '@/api-sdk/es/authorizations'
import { EMPTY_REQUEST } from './steps'

interface Flow {
  request: AuthorizationState
  update(changes: Partial<AuthorizationState>): void
}

const Context = createContext<Flow | null>(null)

export function AuthorizationProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState(EMPTY_REQUEST)
  const update = useCallback<Flow['update']>((changes) => setRequest((old) => ({ ...old, ...changes })), [])
  const flow = useMemo(() => ({ request, update }), [request, update])
  return <Context value={flow}>{children}</Context>
}

export function useAuthorization() {
  const flow = use(Context)
  if (!flow) throw new Error('useAuthorization() is for the steps of "Authorizations"')
  return flow
}
