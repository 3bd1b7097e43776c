import { useState } from 'react'
import { useJoinVideoMeetingForMemberQuery, type VideoMeetingAccess } from '@/api-sdk/clinic/videoMeeting'
import { Screen } from '@/design-system'
import { useIsBehindLock } from '@/foundation/hooks'
import { Call } from '@/platform/videoCall'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../../typed'
import { useMeeting, type MeetingEvents } from './meeting/useMeeting'
import { VideoMeetingView, type Controls } from './meeting/VideoMeetingView'
import { useVideoContext } from './VideoContext'
import { useVideoLog } from './useVideoLog'

interface Props extends MeetingEvents {
  mayFilm: boolean
  askForCamera(): unknown
  onQuit(): void
}

/** Holds the member's choices, so that somebody who had muted themselves is still muted after joining again. */
export function VideoCall({ mayFilm, askForCamera, onQuit, ...events }: Props) {
  const log = useVideoLog()
  const [wantsWebcam, setWantsWebcam] = useState(true)
  const [wantsMic, setWantsMic] = useState(true)
  const [isLost, setIsLost] = useState(false)
  // Whoever holds a locked phone may not be the member: nothing is sent, and nothing is heard.
  const isOpen = !useIsBehindLock()

  const controls: Controls = {
    mayFilm,
    webcamOn: wantsWebcam && mayFilm && isOpen,
    micOn: wantsMic && isOpen,
    isAudible: isOpen,
    toggleWebcam: () => (mayFilm ? setWantsWebcam(!wantsWebcam) : askForCamera()),
    toggleMic: () => setWantsMic(!wantsMic),
    onQuit,
  }

  function onLost(error: unknown) {
    log.error('[Video] Session error', error)
    setIsLost(true)
  }

  if (isLost) return <CallFailure onRetry={() => setIsLost(false)} onLeave={events.onOver} />
  return <Connection {...{ controls, onLost }} {...events} />
}

function Connection({
  controls,
  onLost,
  ...events
}: MeetingEvents & { controls: Controls; onLost(error: unknown): void }) {
  const { bookingSessionId, opentokSessionId } = useVideoContext()
  const { meeting, callEvents, setIsReconnecting } = useMeeting(events)
  // Every query is fetched again when the app returns, but a call keeps the token that it began with.
  const [access, setAccess] = useState<VideoMeetingAccess>()
  const join = useJoinVideoMeetingForMemberQuery({ sessionId: bookingSessionId }, { enabled: !access })
  if (!access && join.data) setAccess(join.data)

  if (!access) {
    if (join.isError) return <CallFailure error={join.error} onRetry={join.refetch} onLeave={events.onOver} />
    return <LoadingScreenContainer leftItem={<Screen.BackButton onPress={events.onOver} />} />
  }
  return (
    <Call
      apiKey={access.apiKey}
      token={access.token}
      sessionId={opentokSessionId}
      onLost={onLost}
      {...callEvents}
    >
      <VideoMeetingView {...{ meeting, controls, setIsReconnecting }} />
    </Call>
  )
}

function CallFailure({ error, onRetry, onLeave }: { error?: unknown; onRetry(): unknown; onLeave(): void }) {
  const t = useT()
  const shellT = useShellT()
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton onPress={onLeave} />}
      title={t('medicalChat:videoChat.failure.title')}
      message={t('medicalChat:videoChat.failure.description')}
      error={error}
      buttonLabel={shellT('app:cta.retry')}
      onPress={onRetry}
    />
  )
}
