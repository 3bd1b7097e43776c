import type { PecStatusType } from '@/api-sdk/fr/insurance/pecRequests'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { getNumberOfDaysBetweenDates, readToday } from '@/foundation/dates'
import type { FrT } from '../../../typed'

/** A new status needs its line here, and a new stage its colour and its two texts: on the tag, and on the request's page. */
const STAGES = {
  pec_pending: 'received',
  pec_delayed: 'delayed',
  pec_acknowledged: 'hospitalInformed',
  pec_invoiced: 'processing',
  pec_paid: 'paid',
  pec_rejected: 'rejected',
  pec_cancelled: 'cancelled',
} as const satisfies Record<PecStatusType, string>

const TAG_COLORS = {
  received: 'lightgrey',
  delayed: 'lightgrey',
  unanswered: 'warning',
  coverToCheck: 'warning',
  hospitalInformed: 'positive',
  processing: 'lightgrey',
  paid: 'positive',
  rejected: 'negative',
  cancelled: 'lightgrey',
} as const satisfies Record<(typeof STAGES)[PecStatusType], string> & Record<string, string>
export type PecStage = keyof typeof TAG_COLORS

const ENDS: readonly PecStage[] = ['paid', 'rejected', 'cancelled']
const DAYS_TAGGED_AFTER_STAY = 30

type Stay = Pick<PecRequest, 'careDate' | 'careEndDate'>

/** Who doesn't know the day of departure leaves it out. */
export function describeStay({ careDate, careEndDate }: Stay, t: FrT) {
  if (!careDate) return ''
  if (!careEndDate) return t('frShared:pec.stay.from', { careDate })
  return t(`frShared:pec.stay.${careEndDate === careDate ? 'day' : 'period'}`, { careDate, careEndDate })
}

/** Where a request stands for the member. Nothing for a status that is newer than the app, or that a stay has outlived. */
export function getPecStage(
  { careDate, careEndDate }: Stay,
  status: PecStatusType | undefined,
  /** The last day of a cover that ends before the stay. */
  coverEnd?: string,
): PecStage | undefined {
  const stage = status && (STAGES as Partial<typeof STAGES>)[status]
  if (stage && ENDS.includes(stage)) return stage
  // Known without the status, which may be newer than the app or have failed to load.
  if (coverEnd) return 'coverToCheck'
  const daysSince = (day: string) => getNumberOfDaysBetweenDates(day, readToday())
  const isOver = !!careEndDate && daysSince(careEndDate) > 0
  // Whoever arrives without our agreement may have to pay in advance. From the eve on, a person has to see to it.
  if (stage === 'received' || stage === 'delayed')
    return isOver ? undefined : daysSince(careDate) >= -1 ? 'unanswered' : stage
  // The hospital has our agreement until the stay is over. Its bill comes afterwards.
  return stage === 'hospitalInformed' && isOver ? 'processing' : stage
}

/** A month after the stay, only how it ended is still worth a tag. The request's page tells the rest. */
export function toPecTag({ careEndDate }: Stay, stage: PecStage | undefined, t: FrT) {
  const isLongOver =
    !!careEndDate && getNumberOfDaysBetweenDates(careEndDate, readToday()) >= DAYS_TAGGED_AFTER_STAY
  if (!stage || (isLongOver && !ENDS.includes(stage))) return undefined
  return { tagText: t(`frShared:pec.tag.${stage}`), tagColor: TAG_COLORS[stage] }
}
