// "ANI": the cover goes on after the job has ended, as long as the member proves to be out of work.
import { query, url, type Id } from '../../core/endpoints'
import type { FieldShapes } from '../../core/shape'
import type {
  AniJustificationStatus,
  AniRejectionReason,
  BlockReimbursementReason,
} from '../enums/portability'
import { QueryKeyTag } from '../keys'

export interface AniJustification {
  id: number
  status: AniJustificationStatus
  createdAt: string
  justificationSource: string | null
  rejectionReason: AniRejectionReason | null
}

const justificationShape: FieldShapes<AniJustification> = {
  id: 'number',
  status: 'string',
  createdAt: 'string',
  'justificationSource?': 'string',
  'rejectionReason?': 'string',
}

export interface AniStatus {
  blockReimbursementsReason: BlockReimbursementReason | null
  lastPayslip: { justifications: AniJustification[] } | null
  monthlyJustifications: { month: string; justifications: AniJustification[] }[]
}

export const aniStatusOf = (policyId: Id) => url<AniStatus>`/policies/${policyId}/ani-status`

/** Null for a policy that isn't in portability, or a former one that the member may no longer read. */
export const useAniStatusQuery = query((policyId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { policyId }, 'aniJustifications'],
  get: aniStatusOf(policyId),
  shape: {
    'blockReimbursementsReason?': 'string',
    'lastPayslip?': { justifications: [justificationShape] },
    monthlyJustifications: [{ month: 'string', justifications: [justificationShape] }],
  },
  own: { retry: false },
  recover: (error) => {
    if (error.status === 404 || error.status === 403) return null
    throw error
  },
}))

export const useAniInstantReimbursementsQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'instantReimbursements'],
  get: url`/policies/${policyId}/ani_instant_reimbursements`,
  shape: 'unknown',
  rule: 'fixed',
  own: { retry: false },
}))
