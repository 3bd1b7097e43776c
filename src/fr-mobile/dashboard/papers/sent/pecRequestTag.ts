import { addDays } from 'date-fns/addDays'
import { PecStatusType } from '@/api-sdk/fr/insurance/pecRequests'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import { datetimeFromString } from '@/foundation/dates'
import type { FrT } from '../../../typed'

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
  if (!status || status === PecStatusType.pec_paid || hasCome(careEndDate, DAYS_TAGGED_AFTER_STAY))
    return undefined
  // Whoever takes it for settled would be asked to pay on arrival.
  if (status === PecStatusType.pec_rejected)
    return { tagText: t('frShared:pec.tag.rejected'), tagColor: 'negative' } as const
  if (status === PecStatusType.pec_cancelled)
    return { tagText: t('frShared:pec.tag.cancelled'), tagColor: 'grey' } as const
  if (coverEnd) return { tagText: t('frShared:pec.tag.coverToCheck'), tagColor: 'warning' } as const
  // The hospital has our agreement until the stay is over. Its bill comes afterwards.
  if (status === PecStatusType.pec_acknowledged && !hasCome(careEndDate, 1))
    return { tagText: t('frShared:pec.tag.hospitalInformed'), tagColor: 'positive' } as const
  if (hasCome(careDate)) return { tagText: t('frShared:pec.tag.processing'), tagColor: 'warning' } as const
  if (status === PecStatusType.pec_pending)
    return { tagText: t('frShared:pec.tag.received'), tagColor: 'grey' } as const
  return undefined
}
