import { useMemo, useState, type ReactNode } from 'react'
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { neededContext } from '@/foundation/neededContext'
import type { DocumentState } from '../documents/upload/documentState'
import type { ClaimStart } from './feature'
import { FALLBACK_REASON } from './reasons/ownReasons'
import { asSent, type Papers, type Slot } from './slots'

interface Claim {
  requestType: RequestType
  /** A user id: the member's own until somebody is chosen. */
  beneficiaryId: Id
  item: ReimbursementReasonItem
  selectedHospitalizationDeclarationId?: Id
  papers: Papers
}

interface Flow {
  /** Of the flow, in the queue of what is sent. */
  slot: string
  claim: Claim
  update(changes: Partial<Claim>): void
  /** The stay and the papers belong to a reason, and go with it. */
  chooseReason(item: ReimbursementReasonItem): void
  /** The papers belong to a stay. */
  chooseStay(id?: Id): void
  setSlot(slot: Slot, state: DocumentState): void
  /** The member may have begun another claim by then. */
  markSent(papers: Papers): void
}

const [Context, useClaim] = neededContext<Flow>('useClaim() is for the steps of "GetReimbursedFlow"')
export { useClaim }

export function ClaimProvider({ start, children }: { start: ClaimStart; children: ReactNode }) {
  const userId = useCurrentUserId()
  /** A claim without its papers is another one. The last, if it has failed, waits among the documents. */
  const [round, setRound] = useState(0)
  const slot = `${useFormSlot()} ${round}`
  const [claim, setClaim] = useState<Claim>({
    requestType: start.requestType ?? RequestType.Claim,
    beneficiaryId: start.beneficiaryId ?? userId ?? '',
    item: FALLBACK_REASON,
    papers: {},
  })
  const flow = useMemo<Flow>(() => {
    const update: Flow['update'] = (changes) => setClaim((old) => ({ ...old, ...changes }))
    function startAnew(changes: Partial<Claim>) {
      update({ ...changes, papers: {} })
      setRound((count) => count + 1)
    }
    return {
      slot,
      claim,
      update,
      chooseReason: (item) => startAnew({ item, selectedHospitalizationDeclarationId: undefined }),
      chooseStay: (selectedHospitalizationDeclarationId) =>
        startAnew({ selectedHospitalizationDeclarationId }),
      setSlot: (slot, state) => setClaim((old) => ({ ...old, papers: { ...old.papers, [slot]: state } })),
      markSent: (papers) =>
        setClaim((old) => (old.papers === papers ? { ...old, papers: asSent(papers) } : old)),
    }
  }, [slot, claim])
  return <Context value={flow}>{children}</Context>
}
