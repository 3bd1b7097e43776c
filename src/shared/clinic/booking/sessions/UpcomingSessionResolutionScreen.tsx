import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { ClinicScreen } from '../../typed'
import { MissingSession } from './MissingSession'
import { useBookedSession } from './useSessions'

/** Where a link lands, whose id may be anything. */
export default function UpcomingSessionResolutionScreen({
  navigation,
  route,
}: ClinicScreen<'UpcomingSessionResolution'>) {
  const { session, query } = useBookedSession(route.params.sessionId)
  const sessionId = session?.id
  useEffect(() => {
    if (!sessionId) return
    // A stack that mounts with this screen stores its first state after this effect, and would undo the change.
    const timer = setTimeout(() => navigation.replace('UpcomingSession', { sessionId }))
    return () => clearTimeout(timer)
  }, [navigation, sessionId])
  return session ? <LoadingScreenContainer /> : <MissingSession query={query} />
}
