import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import type { LocalFile } from '@/platform/files'
import type { ReimbursementDocumentType } from './steps'

type ReimbursementRequestState = Partial<Record<ReimbursementDocumentType, LocalFile>>

interface Flow {
  documents: ReimbursementRequestState
  setDocument(type: ReimbursementDocumentType, file: LocalFile): void
  reset(): void
}

const Context = createContext<Flow | null>(null)

export function ClaimProvider({ children }: { children: ReactNode }) {
  const [documents, setDocuments] = useState<ReimbursementRequestState>({})
  const flow = useMemo<Flow>(
    () => ({
      documents,
      setDocument: (type, file) => setDocuments((old) => ({ ...old, [type]: file })),
      reset: () => setDocuments({}),
    }),
    [documents],
  )
  return <Context value={flow}>{children}</Context>
}

export function useClaim() {
  const flow = use(Context)
  if (!flow) throw new Error('useClaim() is for the steps of "PostCare"')
  return flow
}
