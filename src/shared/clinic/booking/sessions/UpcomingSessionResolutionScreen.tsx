import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import type { ClinicScreen } from '../../typed'
import { useLeadOn } from '../useLeadOn'
import { MissingSession } from './MissingSession'
import { openingOf } from './Session'
import { useAnySession } from './useSessions'

/** Where a link to a session or an invitation lands, whose id may be anything. */
export default function UpcomingSessionResolutionScreen({
  navigation,
  route,
}: ClinicScreen<'UpcomingSessionResolution'>) {
  const { session, query } = useAnySession(route.params.sessionId)
  useLeadOn(Boolean(session), () => session && navigation.replace(...openingOf(session)))
  return session ? <LoadingScreenContainer /> : <MissingSession query={query} />
}
