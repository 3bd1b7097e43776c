import { useMemo } from 'react'
import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { useLanguage } from '@/foundation/texts'
import { toSession, upcomingOf } from './Session'

const UPCOMING = { futureOnly: true, includeUnconfirmed: true }

/** With the invitations. */
export function useUpcomingSessions() {
  const query = useGetUserSessionsQuery(
    { ...UPCOMING, locale: useLanguage() },
    { refetchInterval: 120_000, refetchOnWindowFocus: 'always' },
  )
  const sessions = useMemo(() => upcomingOf(query.data), [query.data])
  return { query, sessions }
}

/** A confirmed session, past or to come. Only a fresh answer says that there is none. */
export function useBookedSession(sessionId: string) {
  const locale = useLanguage()
  const query = useGetUserSessionsQuery({ locale }, { refetchOnMount: 'always' })
  // The list from which the member comes knows the session already.
  const listed = useGetUserSessionsQuery({ ...UPCOMING, locale }, { enabled: false }).data
  const isAnswered = query.isFetchedAfterMount && query.isSuccess
  const known = [...(query.data ?? []), ...(isAnswered ? [] : (listed ?? []))]
  const record = known.find(({ id, confirmedAt }) => id === sessionId && confirmedAt)
  const session = useMemo(() => record && toSession(record), [record])
  return { session, query }
}
