import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../../typed'
import { ChangedSessions } from './ChangedSessions'
import { PaidUnbooked } from './PaidUnbooked'
import type { useUpcomingSessions } from './useSessions'

type Props = Pick<ReturnType<typeof useUpcomingSessions>, 'query'>

/** Stands above the sessions when one was changed, or when they are missing, old or not all there: a member might miss one. */
export function SessionsNotice({ query }: Props) {
  return (
    <>
      <PaidUnbooked />
      <ChangedSessions query={query} />
      <ListNotice query={query} />
    </>
  )
}

function ListNotice({ query }: Props) {
  const t = useT()
  if (!query.isError) return query.isIncomplete ? <IncompleteNotice onRetry={query.refetch} /> : null
  const message = t(
    query.data
      ? 'medicalChat:mobileClinicBooking.sessions.outdated'
      : 'medicalChat:mobileClinicBooking.sessions.failed',
  )
  return <IncompleteNotice message={message} onRetry={query.refetch} />
}
