import { createContext, use, useState, type Dispatch, type ReactNode, type SetStateAction } from 'react'
import type { Id } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import type { ReimbursementDocumentType } from './steps'

type Documents = Partial<Record<ReimbursementDocumentType, LocalFile>>
type ByPerson = Record<string, Documents | undefined>

const Context = createContext<[ByPerson, Dispatch<SetStateAction<ByPerson>>] | null>(null)

export const ClaimProvider = ({ children }: { children: ReactNode }) => (
  <Context value={useState<ByPerson>({})}>{children}</Context>
)

function useFlow() {
  const flow = use(Context)
  if (!flow) throw new Error('This is for the steps of "PostCare"')
  return flow
}

/** The invoice of an abandoned claim must not go out with the next. */
export function useResetClaim() {
  const [, setAll] = useFlow()
  return () => setAll({})
}

const NONE: Documents = {}

/** The papers of one person: whoever goes back and chooses another must not send them as theirs. */
export function useClaim(dependentId: Id) {
  const [all, setAll] = useFlow()
  const documents = all[dependentId] ?? NONE
  return {
    documents,
    setDocument: (type: ReimbursementDocumentType, file: LocalFile) =>
      setAll((old) => ({ ...old, [dependentId]: { ...old[dependentId], [type]: file } })),
    /** What was chosen in the meantime stays. */
    forgetSent: () =>
      setAll((old) => (old[dependentId] === documents ? { ...old, [dependentId]: undefined } : old)),
  }
}
