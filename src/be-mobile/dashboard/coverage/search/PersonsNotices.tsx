import { useContractInfoQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { AffiliationDelayAlert } from '../delays/AffiliationDelayAlert'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'

/** Each reason why the person isn't fully covered yet. */
export function PersonsNotices({ person: { user, startDate } }: { person: BeDependent }) {
  const delay = useContractInfoQuery({}).data?.affiliationDelay
  return (
    <>
      <FlexbenOnHoldBanner beneficiaryId={user.id} i18Key="app:coverage.onHoldBanner" />
      <WaitingPeriodBanner beneficiaryId={user.id} i18Key="app:coverage.search.waitingPeriodBanner" />
      {delay ? (
        <AffiliationDelayAlert
          coverageStartDate={startDate}
          dependentName={user.firstName}
          affiliationDelayThresholdMonths={delay.thresholdMonths}
          affiliationDelayDurationMonths={delay.durationMonths}
        />
      ) : null}
    </>
  )
}
