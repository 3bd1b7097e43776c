import { BilledEntity, POLICY_STATUS } from '@/api-sdk/fr/enums/policies'
import type { BillingDetails } from '@/api-sdk/fr/insurance/billingDetails'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { hasStarted, readToday } from '@/foundation/dates'
import { getPolicyStatus, policyIsAni } from './policyRules'

/** What a part of the premium is taken from: the holder's salary or bank account. */
export type Payer = 'payslip' | 'account' | 'nobody'

export interface Payers {
  /** For the holder's own cover. */
  holder: Payer
  relatives: Payer
  option: Payer
  /** The company pays its share of the cover. It never pays towards an option. */
  isShared: boolean
  /** The holder pays for relatives by a contract of its own. That of an unpaid leave does it too, once it is signed. */
  isFamilyBilled: boolean
  /** An unpaid leave has begun, and nothing is taken until its mandate is signed. */
  awaitsMandate?: boolean
}

const allFrom = (payer: Payer): Payers => ({
  holder: payer,
  relatives: payer,
  option: payer,
  isShared: false,
  isFamilyBilled: false,
})

const payerBilledAs = (billed: BilledEntity) => (billed === BilledEntity.Employee ? 'account' : 'payslip')

/**
 * Who pays under a company's contract, as long as the job lasts. An unpaid leave changes nothing before its first day,
 * signed for or not. Pass that day where it is known.
 */
export function getEmployeePayers(
  { contractBillingDetails, policyBillingDetails }: BillingDetails,
  leaveStart?: string,
  today = readToday(),
): Payers {
  const isPaidFor = policyBillingDetails.isInUnpaidLeaveAndCovered
  const isOnLeave = leaveStart ? hasStarted(leaveStart, today) : isPaidFor
  const relatives = payerBilledAs(policyBillingDetails.billingOfBeneficiary)
  const isFamilyBilled = relatives === 'account'
  if (isOnLeave)
    return {
      ...allFrom('account'),
      awaitsMandate: !isPaidFor,
      // The leave's mandate may never be signed.
      isFamilyBilled: isFamilyBilled && !isPaidFor,
    }
  const option = payerBilledAs(contractBillingDetails.billingOfOptions)
  return { holder: 'payslip', relatives, option, isShared: true, isFamilyBilled }
}

interface Facts {
  policy: Pick<Policy, 'id' | 'startDate' | 'aniStartOn' | 'isEnded'>
  /** Null for an individual contract: its holder pays for everything. */
  billing: BillingDetails | null
  /** The first day of the holder's unpaid leave. */
  leaveStart?: string
}

/**
 * Who pays for a policy today, or on its first day while it is to come. Whatever tells of a payslip, a debit or the
 * company's share asks this, and so does whatever asks for a mandate.
 */
export function getPayers({ policy, billing, leaveStart }: Facts, today = readToday()): Payers {
  const day = [today, policy.startDate?.slice(0, 10) ?? ''].sort().at(-1)
  const status = getPolicyStatus(policy, day)
  if (status === POLICY_STATUS.activeWithAni || status === POLICY_STATUS.ended) return allFrom('nobody')
  return billing ? getEmployeePayers(billing, leaveStart, day) : allFrom('account')
}

/** Whether anything is taken from the account. What an option would be taken from counts only for its holder. */
export const isAccountDebited = ({ holder, relatives, option }: Payers, hasOption: boolean) =>
  [holder, relatives, hasOption && option].includes('account')

interface LeaveSettings {
  employmentId?: number | null
  isCovered: boolean
}

/** Whether an unpaid leave waits for the mandate that keeps the cover alive. The end of the job ends the leave too. */
export const isLeaveOpen = (
  policy: Pick<Policy, 'aniStartOn'> | null | undefined,
  leave: LeaveSettings | undefined,
  today = readToday(),
) => Boolean(leave?.employmentId) && !leave?.isCovered && !policyIsAni(policy, today)
