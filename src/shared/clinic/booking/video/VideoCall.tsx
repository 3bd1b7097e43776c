import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useJoinVideoMeetingForMemberQuery, type VideoMeetingAccess } from '@/api-sdk/clinic/videoMeeting'
import { Screen } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useAppState, useIsBehindLock } from '@/foundation/hooks'
import { Call } from '@/platform/videoCall'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../../typed'
import { phaseOf } from '../sessions/timing'
import { useMeeting, type MeetingEvents } from './meeting/useMeeting'
import { VideoMeetingView, type Controls } from './meeting/VideoMeetingView'
import { useVideoContext } from './VideoContext'
import { useVideoLog } from './useVideoLog'

interface CallEvents extends MeetingEvents {
  /** The server has let the member in. */
  onJoined(): void
}

interface Props extends CallEvents {
  mayFilm: boolean
  askForCamera(): unknown
  /** Whoever has met the professional is asked about it, also when they leave without a line. */
  hasMet: boolean
  onQuit(): void
}

/** Holds the member's choices, so that somebody who had muted themselves is still muted after joining again. */
export function VideoCall({ mayFilm, askForCamera, hasMet, onQuit, ...events }: Props) {
  const log = useVideoLog()
  const [wantsWebcam, setWantsWebcam] = useState(true)
  const [wantsMic, setWantsMic] = useState(true)
  const [isLost, setIsLost] = useState(false)
  // Leaving the app locks it at once, but the member may only be looking something up: the talk goes on meanwhile. Who
  // then opens the locked app may be somebody else: until it is unlocked, nothing is sent, and nothing is heard.
  const isAway = useAppState() === 'background'
  const isLocked = useIsBehindLock()
  const mayTalk = isAway || !isLocked
  // A page that a link opens above the call shows nothing of it: the talk goes on there, but nobody is filmed unawares.
  const isInFront = useIsRouteFocused()

  const controls: Controls = {
    mayFilm,
    webcamOn: wantsWebcam && mayFilm && isInFront && !isAway && !isLocked,
    micOn: wantsMic && mayTalk,
    isAudible: mayTalk,
    toggleWebcam: () => (mayFilm ? setWantsWebcam(!wantsWebcam) : askForCamera()),
    toggleMic: () => setWantsMic(!wantsMic),
    onQuit,
  }

  function onLost(error: unknown) {
    log.error('[Video] Session error', error)
    setIsLost(true)
  }

  usePreventRemove(isLost && hasMet, events.onOver)
  if (isLost) return <CallFailure onRetry={() => setIsLost(false)} onLeave={events.onOver} />
  return <Connection {...{ controls, hasMet, onLost }} {...events} />
}

function Connection({
  controls,
  hasMet,
  onLost,
  ...events
}: CallEvents & { controls: Controls; hasMet: boolean; onLost(error: unknown): void }) {
  const t = useT()
  const { bookingSessionId, opentokSessionId } = useVideoContext()
  const { meeting, callEvents, setIsReconnecting } = useMeeting(events)
  // Every query is fetched again when the app returns, but a call keeps the session and the token that it began with:
  // the kit hangs up the session that it is told last.
  const [access, setAccess] = useState<VideoMeetingAccess & { sessionId: string }>()
  const join = useJoinVideoMeetingForMemberQuery({ sessionId: bookingSessionId }, { enabled: !access })
  if (!access && join.data) setAccess({ ...join.data, sessionId: opentokSessionId })

  const hasJoined = Boolean(access)
  const tellJoined = useEffectEvent(events.onJoined)
  useEffect(() => {
    if (hasJoined) tellJoined()
  }, [hasJoined])

  // A swipe, the back key and a link all ask first, unless there is no call to leave yet.
  usePreventRemove(Boolean(access) || hasMet, access ? controls.onQuit : events.onOver)

  if (!access) {
    if (join.isError) {
      const refusal = { error: join.error, at: join.errorUpdatedAt }
      return <CallFailure {...{ refusal }} onRetry={join.refetch} onLeave={events.onOver} />
    }
    return <LoadingScreenContainer leftItem={<Screen.BackButton onPress={events.onOver} />} />
  }
  return (
    <Call
      apiKey={access.apiKey}
      token={access.token}
      sessionId={access.sessionId}
      notice={t('medicalChat:videoChat.goesOn')}
      onLost={onLost}
      {...callEvents}
    >
      <VideoMeetingView {...{ meeting, controls, setIsReconnecting }} />
    </Call>
  )
}

const REASONS = { early: 'closed', live: 'failure', done: 'over' } as const

interface FailureProps {
  /** Why nobody could join, and when that was. A line that dropped has none. */
  refusal?: { error: unknown; at: number }
  onRetry(): unknown
  onLeave(): void
}

function CallFailure({ refusal, onRetry, onLeave }: FailureProps) {
  const t = useT()
  const shellT = useShellT()
  const session = useVideoContext()
  // Whoever came too early may still be here when the session opens, and their network isn’t to blame for that.
  // A line may also drop while the talk runs over its time. Whether it can be taken up again, the server says.
  const reason = refusal ? REASONS[phaseOf(session, refusal.at)] : 'failure'
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton onPress={onLeave} />}
      title={t(`medicalChat:videoChat.${reason}.title`)}
      message={t(`medicalChat:videoChat.${reason}.description`)}
      error={refusal?.error}
      buttonLabel={shellT('app:cta.retry')}
      onPress={reason === 'over' ? undefined : onRetry}
    />
  )
}
