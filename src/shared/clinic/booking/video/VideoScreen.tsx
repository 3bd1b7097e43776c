import { useEffect, useEffectEvent, useState } from 'react'
import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useGoBack, useIsRouteFocused } from '@/design-system/screen/surroundings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { portraitUri } from '../../portraitUri'
import { MissingSession } from '../sessions/MissingSession'
import { useBookedSession } from '../sessions/useSessions'
import { VideoFeedbackScreen } from './feedback/VideoFeedbackScreen'
import { VideoQuitConfirmationModal } from './meeting/VideoQuitConfirmationModal'
import { MicrophoneRefused } from './MicrophoneRefused'
import { useCallPermissions } from './usePermissions'
import { VideoCall } from './VideoCall'
import { useVideoContext, VideoContext, type VideoSession } from './VideoContext'

export default function VideoScreen({ route }: { route: { params: { sessionId: string } } }) {
  const lookUp = useBookedSession(route.params.sessionId)
  const member = useClinicUserQuery().data
  // An answer without the session may not end a call that has begun.
  const [hasJoined, setHasJoined] = useState(false)
  const [session, setSession] = useState(lookUp.session)
  if (lookUp.session !== session && (lookUp.session || !hasJoined)) setSession(lookUp.session)
  if (!session) return <MissingSession {...lookUp} />

  const { expert } = session
  const video: VideoSession = {
    bookingSessionId: session.id,
    opentokSessionId: session.opentokSessionId ?? '',
    member: { firstName: member?.firstName, lastName: member?.lastName },
    expert: { fullName: expert.fullName, firstName: expert.firstName ?? '', pictureUrl: portraitUri(expert) },
    startsAt: session.startsAt,
    endsAt: session.endsAt,
    sessionType: session.sessionType,
    nPastNormalSessionsWithExpert: session.nPastNormalSessionsWithExpert,
  }
  return (
    <VideoContext value={video}>
      <Stages onJoined={() => setHasJoined(true)} />
    </VideoContext>
  )
}

/** The permissions, the call, then the feedback if the professional has been there. */
function Stages({ onJoined }: { onJoined(): void }) {
  const goBack = useGoBack()
  const isInFront = useIsRouteFocused()
  const sessionId = useVideoContext().bookingSessionId
  const permissions = useCallPermissions()
  const [hasMet, setHasMet] = useState(false)
  const [isOver, setIsOver] = useState(false)
  const [isQuitting, setIsQuitting] = useState(false)

  function askToQuit() {
    // A link may lead away from a page above the call, below which the question would wait unseen. The page itself
    // can't move anybody who is elsewhere.
    if (!isInFront) rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId })
    setIsQuitting(true)
  }

  // In an effect, since the screen can only go once it has been drawn without its guard.
  const close = useEffectEvent(goBack)
  useEffect(() => {
    if (isOver && !hasMet) close()
  }, [isOver, hasMet])

  if (isOver) return hasMet ? <VideoFeedbackScreen onExitCall={goBack} /> : null
  if (!permissions.isReady) return <LoadingScreenContainer />
  if (!permissions.mayListen) return <MicrophoneRefused {...permissions} />
  return (
    <>
      <VideoCall
        mayFilm={permissions.mayFilm}
        askForCamera={permissions.askForCamera}
        hasMet={hasMet}
        onJoined={onJoined}
        onMet={() => setHasMet(true)}
        onQuit={askToQuit}
        onOver={() => setIsOver(true)}
      />
      <VideoQuitConfirmationModal
        isVisible={isQuitting}
        onClose={() => setIsQuitting(false)}
        onValidate={() => setIsOver(true)}
      />
    </>
  )
}
