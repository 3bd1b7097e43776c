import { Button, Card, Tag, VStack, type CardProps } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { JoinVideoCallButton } from './JoinVideoCallButton'
import { availabilityOf, type OpenSession, type Session } from './Session'
import { SessionFacts } from './SessionFacts'
import { liveDelay } from './timing'

interface Props extends Pick<CardProps, 'shadow'> {
  session: Session
  onOpen: OpenSession
}

export const SessionCard = (props: Props) =>
  props.session.confirmedAt ? <UpcomingSessionCard {...props} /> : <SessionInvitationCard {...props} />

export function UpcomingSessionCard({ session, shadow, onOpen }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { delayText, canJoinSession } = liveDelay(session.startsAt, useNow(), t)

  function open() {
    trackEvent({
      name: 'content_clicked',
      properties: { item: { id: session.id, type: 'session_appointment' } },
    })
    onOpen(['UpcomingSession', { sessionId: session.id }])
  }

  return (
    <Card shadow={shadow}>
      <VStack gap="$px12">
        {delayText && <Tag style={{ alignSelf: 'center' }}>{delayText}</Tag>}
        <SessionFacts session={session} />
        {canJoinSession && <JoinVideoCallButton session={session} size="sm" onOpen={onOpen} />}
        <Button size="sm" variant="flat" onPress={open}>
          {t('medicalChat:mobileClinicBooking.sessions.seeAppointment')}
        </Button>
      </VStack>
    </Card>
  )
}

/** The member accepts or refuses on the summary, where the price stands. */
export function SessionInvitationCard({ session, shadow, onOpen }: Props) {
  const t = useT()
  const { id: sessionId, sessionType, expert, bookedForUser, validationLimitAt } = session
  const slot = {
    medicalAdminId: expert.id,
    sessionType,
    availability: availabilityOf(session),
    bookedForUser: bookedForUser ?? undefined,
  }
  return (
    <Card shadow={shadow}>
      <VStack gap="$px12">
        <SessionFacts session={session} />
        {validationLimitAt ? (
          <Tag color="warning" highContrast icon="Time" numberOfLines={3} style={{ alignSelf: 'center' }}>
            {t('medicalChat:mobileClinicBooking.sessions.answerBefore', {
              date: formatDayTime(validationLimitAt),
            })}
          </Tag>
        ) : null}
        <Button size="sm" onPress={() => onOpen(['BookingSummary', { ...slot, sessionId }])}>
          {t('medicalChat:mobileClinicBooking.sessions.answerInvitation')}
        </Button>
      </VStack>
    </Card>
  )
}
