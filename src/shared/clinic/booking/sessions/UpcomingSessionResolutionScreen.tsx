import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { ClinicScreen } from '../../typed'
import { MissingSession } from './MissingSession'
import { openingOf } from './Session'
import { useAnySession } from './useSessions'

/** Where a link to a session or an invitation lands, whose id may be anything. */
export default function UpcomingSessionResolutionScreen({
  navigation,
  route,
}: ClinicScreen<'UpcomingSessionResolution'>) {
  const { session, query } = useAnySession(route.params.sessionId)
  useEffect(() => {
    if (!session) return
    // A stack that mounts with this screen stores its first state after this effect, and would undo the change.
    const timer = setTimeout(() => navigation.replace(...openingOf(session)))
    return () => clearTimeout(timer)
  }, [navigation, session])
  return session ? <LoadingScreenContainer /> : <MissingSession query={query} />
}
