import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths'
import {
  AniJustificationStatus,
  AniJustificationType,
  AniRejectionReason,
} from '@/api-sdk/fr/enums/portability'
import type { AniJustification } from '@/api-sdk/fr/insurance/portability'
import { capitalizeFirst } from '@/design-system'
import { addMonths, formatDate, getFirstDayOfMonth, parseDate } from '@/foundation/dates'
import { isSent } from '../../../policy/policyRules'

const { Valid, Unchecked, Invalid } = AniJustificationStatus

/** "Novembre 2026" */
export const nameOfMonth = (month: string) => capitalizeFirst(formatDate(month, 'mmmm yyyy'))

/** 0 for the current month, 1 for the last. */
export const monthsSince = (month: string, today = new Date()) =>
  differenceInCalendarMonths(today, parseDate(month))

export const firstDayAfterMonth = (day: string) => getFirstDayOfMonth(addMonths(parseDate(day), 1))

const has = (proofs: AniJustification[], status: string) => proofs.some((proof) => proof.status === status)

interface MonthCase {
  /** Something is missing, so we don't reimburse. */
  isBlocked: boolean
  monthsAgo: number
}

/** Where a month stands: one good proof is enough. A proof of a kind that is new to the app gives its own word. */
export function statusOfMonth(proofs: AniJustification[], { isBlocked, monthsAgo }: MonthCase): string {
  const best = [Valid, Unchecked, Invalid].find((status) => has(proofs, status)) ?? proofs[0]?.status
  if (best) return best
  if (monthsAgo < 1) return 'next_month'
  // Nobody waits for an old month while all is reimbursed.
  return monthsAgo > 1 && !isBlocked ? 'not_needed' : 'missing'
}

/** The agency's own proof would lack the same days. Only the member can tell what they did then, such as a short job. */
const lacksDays = ({ rejectionReason }: AniJustification) =>
  rejectionReason === AniRejectionReason.UnemploymentBenefitsMissingDays

/** The agency gives the proof of last month alone. */
export const isAgencyOffered = (type: AniJustificationType, monthsAgo: number, proofs: AniJustification[]) =>
  type === AniJustificationType.UnemploymentProof &&
  monthsAgo === 1 &&
  !isSent(proofs) &&
  !proofs.some(lacksDays)
