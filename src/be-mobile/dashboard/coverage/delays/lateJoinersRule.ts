import type { BeContractInfo } from '@/api-sdk/be/records/contract'
import type { BeT } from '../../../typed'

type Delay = NonNullable<BeContractInfo['affiliationDelay']>

/** What the contract says of relatives who join late. Only the insurer counts the months, so it names no day. */
export function lateJoinersRule(
  { thresholdMonths, durationMonths }: Pick<Delay, 'thresholdMonths' | 'durationMonths'>,
  t: BeT,
) {
  const months = (count: number) => t('app:profile.affiliationDelay.months', { count })
  return t('app:profile.affiliationDelay.modal.paragraph.first', {
    threshold: months(thresholdMonths),
    duration: months(durationMonths),
  })
}
