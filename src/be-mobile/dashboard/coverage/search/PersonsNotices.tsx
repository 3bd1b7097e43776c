import { useContractInfoQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useToday } from '@/foundation/today'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { AffiliationDelayAlert } from '../delays/AffiliationDelayAlert'
import { CoverNote } from '../delays/CoverNote'
import { hasJoinedLate } from '../delays/delays'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'

/** Each reason why the person isn't fully covered yet. Once the cover has ended, there is nothing left to wait for. */
export function PersonsNotices({ person }: { person: BeDependent }) {
  const { user, startDate } = person
  const today = useToday()
  const { mayHaveEnded } = useCoverEnd()
  const { data: family } = useDependentsQuery({})
  const delay = useContractInfoQuery({}).data?.affiliationDelay
  if (mayHaveEnded) return <CoverNote person={person} />
  return (
    <>
      <FlexbenOnHoldBanner beneficiaryId={user.id} i18Key="app:coverage.onHoldBanner" />
      <WaitingPeriodBanner beneficiaryId={user.id} i18Key="app:coverage.search.waitingPeriodBanner" />
      {delay && hasJoinedLate(person, family, today) ? (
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
