import { useMemo } from 'react'
import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { listedSoFar } from '@/api-sdk/core'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../typed'
import { toSession, upcomingOf } from './Session'
import { UPCOMING } from './sessionNotes'

/** With the invitations. */
export function useUpcomingSessions() {
  const t = useT()
  const query = useGetUserSessionsQuery(
    { ...UPCOMING, locale: useLanguage() },
    { refetchInterval: 120_000, refetchOnWindowFocus: 'always' },
  )
  const sessions = useMemo(() => upcomingOf(query.data, t), [query.data, t])
  return { query, sessions }
}

/** A session, past or to come, or an open invitation. Only a fresh answer says that there is none. */
export function useAnySession(sessionId: string) {
  const t = useT()
  const locale = useLanguage()
  const query = useGetUserSessionsQuery({ locale, includeUnconfirmed: true }, { refetchOnMount: 'always' })
  // The list from which the member comes knows the session already.
  const listed = useGetUserSessionsQuery({ ...UPCOMING, locale }, { enabled: false }).data
  const isAnswered = query.isFetchedAfterMount && query.isSuccess
  const record = [query.data, isAnswered ? undefined : listed]
    .flatMap(listedSoFar)
    .find(({ id }) => id === sessionId)
  const session = useMemo(() => record && toSession(record, t), [record, t])
  return { session, query }
}

export function useBookedSession(sessionId: string) {
  const { session, query } = useAnySession(sessionId)
  return { session: session?.confirmedAt ? session : undefined, query }
}
