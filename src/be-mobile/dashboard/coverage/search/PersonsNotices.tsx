import { useContractInfoQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useToday } from '@/foundation/today'
import { AffiliationDelayAlert } from '../delays/AffiliationDelayAlert'
import { CoverNote } from '../delays/CoverNote'
import { isFutureDependent } from '../delays/delays'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'

/** Each reason why the person isn't fully covered yet. */
export function PersonsNotices({ person }: { person: BeDependent }) {
  const { user, startDate } = person
  const today = useToday()
  const delay = useContractInfoQuery({}).data?.affiliationDelay
  return (
    <>
      <FlexbenOnHoldBanner beneficiaryId={user.id} i18Key="app:coverage.onHoldBanner" />
      <WaitingPeriodBanner beneficiaryId={user.id} i18Key="app:coverage.search.waitingPeriodBanner" />
      {delay && isFutureDependent(person, today) ? (
        <AffiliationDelayAlert
          coverageStartDate={startDate}
          dependentName={user.firstName}
          affiliationDelayThresholdMonths={delay.thresholdMonths}
          affiliationDelayDurationMonths={delay.durationMonths}
        />
      ) : (
        <CoverNote person={person} />
      )}
    </>
  )
}
