import { addDays } from 'date-fns/addDays'
import type { PecStatusType } from '@/api-sdk/fr/insurance/pecRequests'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { datetimeFromString } from '@/foundation/dates'
import type { FrT } from '../../../typed'

const TAGS = {
  pec_pending: ['received', 'grey'],
  pec_delayed: ['received', 'grey'],
  pec_acknowledged: ['hospitalInformed', 'positive'],
  pec_invoiced: ['processing', 'warning'],
  pec_paid: ['paid', 'positive'],
  pec_rejected: ['rejected', 'negative'],
  pec_cancelled: ['cancelled', 'grey'],
} as const satisfies Record<PecStatusType, unknown>
const ENDS: readonly PecStatusType[] = ['pec_paid', 'pec_rejected', 'pec_cancelled']

const DAYS_TAGGED_AFTER_STAY = 30

const hasCome = (day: string | null, daysLater = 0) =>
  !!day && addDays(datetimeFromString(day), daysLater).getTime() <= Date.now()

export function getPecRequestDisplayInfo(
  { careDate, careEndDate }: Pick<PecRequest, 'careDate' | 'careEndDate'>,
  status: PecStatusType | undefined,
  t: FrT,
  /** The last day of a cover that ends before the stay. */
  coverEnd?: string,
) {
  if (!status) return undefined
  const isOpen = !ENDS.includes(status)
  if (isOpen && hasCome(careEndDate, DAYS_TAGGED_AFTER_STAY)) return undefined
  if (isOpen && coverEnd) return { tagText: t('frShared:pec.tag.coverToCheck'), tagColor: 'warning' } as const
  // The hospital has our agreement until the stay is over. Its bill comes afterwards.
  const isBilled = isOpen && (status === 'pec_acknowledged' ? hasCome(careEndDate, 1) : hasCome(careDate))
  // A status may be newer than the app.
  const [tag, tagColor] = (TAGS as Partial<typeof TAGS>)[isBilled ? 'pec_invoiced' : status] ?? []
  return tag && { tagText: t(`frShared:pec.tag.${tag}`), tagColor }
}
