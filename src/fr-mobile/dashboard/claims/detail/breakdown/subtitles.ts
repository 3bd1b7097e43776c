import type { CareEventPublic, ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import type { Color } from '@/design-system'
import { getNumberOfDaysBetweenDates, formatNearDay } from '@/foundation/dates'
import { getMissingInfoItems } from '../../../../policy/claim/missingInfo'
import type { FrT } from '../../../../typed'
import { getSecuPayment, kindOf } from './shares'

interface Subtitle {
  subtitle?: string
  subtitleColor?: Color
}

/** Of Kivo's transfers we learn when they arrive. The public scheme only gives an estimated day. */
export function describePayment(payment: ReimbursementDetail['payment'], t: FrT) {
  const date = payment?.receivedAt ?? payment?.estimatedReceiptDate
  if (!payment || !date) return undefined
  const isEstimated = payment.receivedAt === undefined && getNumberOfDaysBetweenDates(date, Date.now()) >= 0
  const stage = isEstimated ? 'estimated' : payment.receivedAt ? 'paid' : 'expected'
  return t(`frShared:careEventReimbursements.payment.${stage}`, { day: formatNearDay(date) })
}

export function getSecuReimbursementSubtitleFromCareEvent(careEvent: CareEventPublic, t: FrT): Subtitle {
  const payment = getSecuPayment(careEvent)
  if (payment) return { subtitle: describePayment(payment, t) }
  if (careEvent.totalReimbursedBySecu > 0)
    return { subtitle: t('frShared:careEventReimbursements.payment.direct') }
  // It may well have paid the member: we don't know yet.
  return getMissingInfoItems(careEvent).includes('secu_decompte')
    ? { subtitle: t('frShared:careEventInProgress.missing.secuDecompte.title') }
    : {}
}

const COLORS = { overpaid: 'negative700', recovery: 'warning700HighContrast', direct: undefined } as const

export function getSingleReimbursementSubtitle(
  entry: Partial<ReimbursementDetail> | undefined,
  t: FrT,
): Subtitle {
  if (!entry) return {}
  const kind = kindOf(entry)
  if (kind === 'transfer') return { subtitle: describePayment(entry.payment, t) }
  return { subtitle: t(`frShared:careEventReimbursements.payment.${kind}`), subtitleColor: COLORS[kind] }
}

export const getMultipleReimbursementsSubtitle = (
  entries: readonly ReimbursementDetail[],
  t: FrT,
): Subtitle => ({
  subtitle: t('frShared:careEventReimbursements.payment.several', { times: entries.length }),
})
