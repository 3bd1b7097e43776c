// "ANI": the cover goes on after the job has ended, as long as the member proves to be out of work.
import { query, url, type Id } from '../../core/endpoints'
import { saysGone } from '../../core/errors'
import { ifMissing, shaped, type FieldShapes } from '../../core/shape'
import type { Tools } from '../../core/tools'
import {
  AniJustificationType,
  type AniJustificationStatus,
  type AniRejectionReason,
  type BlockReimbursementReason,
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

// A month without proofs is one that the member has yet to prove.
const proofsShape = { justifications: ifMissing([justificationShape], []) } as const
const aniStatusShape: FieldShapes<AniStatus> = {
  'blockReimbursementsReason?': 'string',
  'lastPayslip?': proofsShape,
  monthlyJustifications: ifMissing([{ month: 'string', ...proofsShape }], []),
}

const aniStatusOf = (policyId: Id) => url<AniStatus>`/policies/${policyId}/ani-status`

/** The proofs that were sent for the last payslip, or for one month. Without a month, those of all months. */
export function proofsOf(status: AniStatus | null, type?: AniJustificationType, month = '') {
  if (type === AniJustificationType.LastPayslip) return status?.lastPayslip?.justifications ?? []
  const months = status?.monthlyJustifications.filter((one) => one.month.startsWith(month)) ?? []
  return months.flatMap(({ justifications }) => justifications)
}

/**
 * The ids of the proofs that the server has, by which one is found whose answer was lost. Another kind's or month's may
 * arrive meanwhile, so name the month ("yyyy-mm") where it is known.
 */
export async function readProofIds(
  policyId: Id,
  { api }: Pick<Tools, 'api'>,
  type?: AniJustificationType,
  month?: string,
) {
  const status = shaped(await api.get(aniStatusOf(policyId)), aniStatusShape)
  return proofsOf(status, type, month).map(({ id }) => id)
}

/** Null for a policy that isn't in portability, or a former one that the member may no longer read. */
export const useAniStatusQuery = query((policyId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { policyId }, 'aniJustifications'],
  get: aniStatusOf(policyId),
  shape: aniStatusShape,
  own: { retry: false },
  recover: (error) => {
    if (saysGone(error)) return null
    throw error
  },
}))

export const useAniInstantReimbursementsQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'instantReimbursements'],
  get: url`/policies/${policyId}/ani_instant_reimbursements`,
  rule: 'fixed',
  own: { retry: false },
}))
