import { useMemo, useState, type Dispatch, type ReactNode, type SetStateAction } from 'react'
import type { Id } from '@/api-sdk/core'
import { generateStringIdentifier } from '@/foundation/identifiers'
import type { LocalFile } from '@/platform/files'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { neededContext } from '@/foundation/neededContext'
import type { ReimbursementDocumentType } from './steps'

type Documents = Partial<Record<ReimbursementDocumentType, LocalFile>>

interface Claim {
  /** What has failed may wait in the queue, and the next claim mustn't cost it its papers. */
  id: string
  documents: Documents
}

type ByPerson = Record<string, Claim | undefined>

interface Flow {
  /** In the queue of what is sent. */
  slot: string
  all: ByPerson
  setAll: Dispatch<SetStateAction<ByPerson>>
}

const [Context, useFlow] = neededContext<Flow>('This is for the steps of "PostCare"')

export function ClaimProvider({ children }: { children: ReactNode }) {
  const [all, setAll] = useState<ByPerson>({})
  const slot = useFormSlot()
  const flow = useMemo<Flow>(() => ({ slot, all, setAll }), [slot, all])
  return <Context value={flow}>{children}</Context>
}

/** The invoice of an abandoned claim must not go out with the next. */
export function useResetClaim() {
  const { setAll } = useFlow()
  return () => setAll({})
}

const NONE: Documents = {}

/** The papers of one person: whoever goes back and chooses another must not send them as theirs. */
export function useClaim(dependentId: Id) {
  const { slot, all, setAll } = useFlow()
  const claim = all[dependentId]
  const change = (next: (held: Claim | undefined, id: string) => Claim | undefined) => {
    const id = generateStringIdentifier()
    setAll((old) => ({ ...old, [dependentId]: next(old[dependentId], id) }))
  }
  return {
    slot: `${slot} ${claim?.id}`,
    documents: claim?.documents ?? NONE,
    setDocument: (type: ReimbursementDocumentType, file: LocalFile) =>
      change((held, id) => ({ id, ...held, documents: { ...held?.documents, [type]: file } })),
    /** What was chosen in the meantime stays, as a claim of its own. */
    forgetSent: () => change((held, id) => (held && held !== claim ? { ...held, id } : undefined)),
  }
}
