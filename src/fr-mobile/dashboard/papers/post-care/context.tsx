import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import { emptyRequest, type CareRequest } from './request'
import { useDropEmptyGroup } from './sending/useDropEmptyGroup'
import { useLateArrivals } from './sending/useLateArrivals'

type Changes = Partial<CareRequest>

interface Flow {
  request: CareRequest
  /** Whatever comes after a wait passes a function, which gets the request as it is by then. */
  update(changes: Changes | ((request: CareRequest) => Changes)): void
  resetState(): void
}

const Context = createContext<Flow | null>(null)

interface Props {
  start?: CareRequest
  children: ReactNode
}

export function PostCareActionsV2ContextProvider({ start = emptyRequest, children }: Props) {
  const [request, setRequest] = useState(start)
  useDropEmptyGroup(request)
  useLateArrivals(request, setRequest)
  const flow = useMemo<Flow>(
    () => ({
      request,
      update: (changes) =>
        setRequest((old) => ({ ...old, ...(typeof changes === 'function' ? changes(old) : changes) })),
      resetState: () => setRequest(emptyRequest),
    }),
    [request],
  )
  return <Context value={flow}>{children}</Context>
}

export function usePostCareActionsV2Context() {
  const flow = use(Context)
  if (!flow)
    throw new Error('usePostCareActionsV2Context() should only be used inside <PostCareActionsV2Provider>')
  return flow
}
