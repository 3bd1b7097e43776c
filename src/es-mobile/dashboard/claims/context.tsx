import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import type { ReimbursementDocumentType } from './steps'

type Documents = Partial<Record<ReimbursementDocumentType, LocalFile>>
type ByPerson = Record<string, Documents | undefined>

interface Flow {
  /** In the queue of what is sent. */
  slot: string
  all: ByPerson
  setAll(change: (old: ByPerson) => ByPerson): void
  /** What has failed may wait in the queue, and the next claim mustn't cost it its papers. */
  changeSlot(): void
  reset(): void
}

const Context = createContext<Flow | null>(null)

export function ClaimProvider({ children }: { children: ReactNode }) {
  const [all, setAll] = useState<ByPerson>({})
  const [round, setRound] = useState(0)
  const slot = `${useFormSlot()} ${round}`
  const flow = useMemo<Flow>(() => {
    const changeSlot = () => setRound((count) => count + 1)
    function reset() {
      setAll({})
      changeSlot()
    }
    return { slot, all, setAll, changeSlot, reset }
  }, [slot, all])
  return <Context value={flow}>{children}</Context>
}

function useFlow() {
  const flow = use(Context)
  if (!flow) throw new Error('This is for the steps of "PostCare"')
  return flow
}

/** The invoice of an abandoned claim must not go out with the next. */
export const useResetClaim = () => useFlow().reset

const NONE: Documents = {}

/** The papers of one person: whoever goes back and chooses another must not send them as theirs. */
export function useClaim(dependentId: Id) {
  const { slot, all, setAll, changeSlot } = useFlow()
  const documents = all[dependentId] ?? NONE
  return {
    slot: `${slot} ${dependentId}`,
    documents,
    setDocument: (type: ReimbursementDocumentType, file: LocalFile) =>
      setAll((old) => ({ ...old, [dependentId]: { ...old[dependentId], [type]: file } })),
    /** What was chosen in the meantime stays. */
    forgetSent() {
      changeSlot()
      setAll((old) => (old[dependentId] === documents ? { ...old, [dependentId]: undefined } : old))
    },
  }
}
