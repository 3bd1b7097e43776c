import { subDays } from 'date-fns/subDays'
import { POLICY_STATUS, type PolicyStatus } from '@/api-sdk/fr/enums/policies'
import { AniJustificationStatus, BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import type { AniJustification, AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { addMonths, createDate, formatDate, hasStarted, parseDate, readToday } from '@/foundation/dates'
import { getCoverPeriod } from './coverPeriod'

type Known<Record> = Partial<Record> | null | undefined

const { noPolicy, willStart, active, activeWithAni, ended } = POLICY_STATUS

export const policyIsAni = (policy: Known<Policy>, today = readToday()) =>
  !!policy?.aniStartOn && hasStarted(policy.aniStartOn, today)

/**
 * The member's last day under a cover that seems to be over, and goes on once the end of the job is proved. The proof doesn't
 * bring back a relative who had left before.
 */
export const unprovenEndOf = (policy: Known<Policy>, portability: Known<AniStatus>, lastDay?: string) =>
  portability?.blockReimbursementsReason && !policy?.aniStartOn && policy?.endDate?.slice(0, 10) === lastDay
    ? lastDay
    : undefined

/** One good proof is enough, and we may not have checked it yet. */
export const isSent = (proofs: readonly { status: string }[]) =>
  proofs.some(
    ({ status }) => status === AniJustificationStatus.Valid || status === AniJustificationStatus.Unchecked,
  )

/**
 * Why nothing is reimbursed after a job. "beingChecked": a proof has been sent for all that is over, so the member can only
 * wait.
 */
export function portabilityBlockOf(portability: Known<AniStatus>, today = readToday()) {
  const reason = portability?.blockReimbursementsReason
  const { lastPayslip, monthlyJustifications = [] } = portability ?? {}
  const isOver = ({ month }: { month: string }) => month.slice(0, 7) < today.slice(0, 7)
  const isRefused = ({ justifications }: { justifications: AniJustification[] }) =>
    justifications.length > 0 && !isSent(justifications)
  const isDue = (month: (typeof monthlyJustifications)[number]) => isOver(month) || isRefused(month)
  // A portability that ended within its first month keeps that reason, though its proof can be sent since. So does one
  // whose proof came early and was refused.
  const isFirstMonth = reason === BlockReimbursementReason.AniEntry && !monthlyJustifications.some(isDue)
  if (!reason || isFirstMonth) return reason
  const due = [...monthlyJustifications.filter(isDue), ...(lastPayslip ? [lastPayslip] : [])]
  const areSent = due.length > 0 && due.every(({ justifications }) => isSent(justifications))
  return areSent ? 'beingChecked' : BlockReimbursementReason.AniMissingJustifications
}

export type PortabilityBlock = ReturnType<typeof portabilityBlockOf>

/**
 * Last month, until a proof of it has been sent that may do: for want of one, reimbursements soon stop. Nobody waits for an
 * older one before they have.
 */
export function findUnprovenMonth(portability: Known<AniStatus>, today = readToday()) {
  const lastMonth = formatDate(addMonths(parseDate(today), -1), 'yyyy-mm')
  const oldest = portability?.blockReimbursementsReason ? '' : lastMonth
  return portability?.monthlyJustifications?.find(({ month, justifications }) => {
    const asked = month.slice(0, 7)
    return oldest <= asked && asked <= lastMonth && !isSent(justifications)
  })
}

/** A policy without a start date has no status. */
export function getPolicyStatus(policy: Known<Policy>, today = readToday()): PolicyStatus | undefined {
  if (!policy?.id || policy.isCancelled) return noPolicy
  if (getCoverPeriod(policy, undefined, today).state === 'over') return ended
  if (!policy.startDate) return undefined
  if (policyIsAni(policy, today) || policy.aniStartOn === policy.startDate) return activeWithAni
  return hasStarted(policy.startDate, today) ? active : willStart
}

/**
 * Whether the policy gives the member a card, which it does before its first day too. `member` is their own record in the
 * family's list: a relative may have left a policy that runs on.
 */
export const hasAccessToTpCard = (policy: Known<Policy>, member?: Pick<Beneficiary, 'isEnded' | 'endDate'>) =>
  Boolean(policy?.id && policy.startDate) && getCoverPeriod(policy, member).state !== 'over'

/** The member's last day as an employee. */
export function departureFromCompanyDate({ aniStartOn, endDate }: Partial<Policy>) {
  if (aniStartOn) return subDays(createDate(aniStartOn), 1)
  return endDate ? createDate(endDate) : null
}

export const alreadyHasValidJustification = (justifications: readonly { status: string }[]) =>
  justifications.some(({ status }) => status === AniJustificationStatus.Valid)
