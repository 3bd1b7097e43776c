// What a condensed row says about where a reimbursement stands.
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { formatDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { currentLanguage } from '@/foundation/texts'
import { getMoney } from '../../policy/claim/money'
import { waitsForMember } from '../../policy/claim/rowEnd'
import { getStage, isDoubted, type ClaimCase } from '../../policy/claim/stage'
import type { FrT } from '../../typed'

export const SEPARATOR = ' • '

export const formatCareDay = (careDate: string, month: 'mmm' | 'mmmm' = 'mmm') =>
  formatDate(careDate, currentLanguage() === 'en' ? `${month}\u00a0dd` : `dd\u00a0${month}`)

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0)

/** The amounts of one claim, or of a visit's claims together. */
export function summarizePayment(careEvents: readonly CareEventPublic[], claimCase: ClaimCase, t: FrT) {
  const stages = careEvents.map((careEvent) => getStage(careEvent, claimCase))
  const money = careEvents.map((careEvent, index) => getMoney(careEvent, stages[index]!))
  const toCome = sumOf(money.map((one) => one.toCome))
  const leftover = sumOf(money.map((one) => one.leftover))
  const covered = sumOf(money.map((one) => one.covered))

  if (stages.every((stage) => stage === 'cancelled')) return t('app:careEventListItem.optionProps.cancelled')
  // Of a hospital's bill that is awaited, no sum may be known at all, or that of one act alone.
  const mayGrow = money.some(({ isOpen }, index) => isOpen && !isDoubted(stages[index]!))
  if (leftover === 0 && covered > 0 && !mayGrow) {
    const fullyReimbursed = t('app:careEventListItem.condensedSubtitle.fullyReimbursed')
    return formatCentsAmountWithCurrency(covered) + SEPARATOR + fullyReimbursed
  }
  if (money.some(({ isOpen }, index) => isOpen && !careEvents[index]!.isArchived))
    return t('app:careEventListItem.condensedSubtitle.processing')
  if (toCome > 0)
    return (
      t('app:careEventListItem.condensedSubtitle.pending') + SEPARATOR + formatCentsAmountWithCurrency(toCome)
    )
  const leftoverAmount = formatCentsAmountWithCurrency(leftover, 2)
  return t('app:careEventListItem.condensedSubtitle.outOfPocket', { leftoverAmount })
}

/** `alert` stands before `text`, in red. */
export function getCondensedSubtitle(
  careEvent: CareEventPublic,
  { withDate, ...claimCase }: ClaimCase & { withDate: boolean },
  t: FrT,
): { alert?: string; text: string } {
  const stage = getStage(careEvent, claimCase)
  const date = withDate ? SEPARATOR + formatCareDay(careEvent.careDate) : ''
  if (waitsForMember(stage) && !careEvent.isArchived)
    return { alert: t('app:careEventListItem.condensedSubtitle.reimbursementBlocked'), text: date }
  const { leftover, toCome } = getMoney(careEvent, stage)
  if (isDoubted(stage) && leftover > 0)
    return { text: withDate ? formatCareDay(careEvent.careDate, 'mmmm') : '' }
  return { text: summarizePayment([careEvent], claimCase, t) + (toCome > 0 ? '' : date) }
}
