import { useContractInfoQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Alert } from '@/design-system'
import { useToday } from '@/foundation/today'
import { AffiliationDelayAlert } from '../delays/AffiliationDelayAlert'
import { isFutureDependent } from '../delays/delays'
import { useCoverNote } from '../delays/useCoverNote'
import { FlexbenOnHoldBanner } from '../delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'

/** Each reason why the person isn't fully covered yet. */
export function PersonsNotices({ person }: { person: BeDependent }) {
  const { user, startDate } = person
  const today = useToday()
  const note = useCoverNote(person)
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
        note && <Alert variant="warning" description={note} />
      )}
    </>
  )
}
