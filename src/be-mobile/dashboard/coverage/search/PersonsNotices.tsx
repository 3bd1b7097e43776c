import { useContractInfoQuery, useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useToday } from '@/foundation/today'
import { coverageHasEnded } from '../../../member/coverageStatus'
import { AffiliationDelayAlert } from '../delays/AffiliationDelayAlert'
import { CoverNote } from '../delays/CoverNote'
import { isFutureDependent } from '../delays/delays'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'

/** Each reason why the person isn't fully covered yet. Once the cover has ended, there is nothing left to wait for. */
export function PersonsNotices({ person }: { person: BeDependent }) {
  const { user, startDate } = person
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const delay = useContractInfoQuery({}).data?.affiliationDelay
  if (coverageHasEnded(info, today)) return <CoverNote person={person} />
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
