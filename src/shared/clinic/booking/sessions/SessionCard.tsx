import { Button, Card, Tag, VStack, type CardProps } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import { useNow } from '@/foundation/today'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { JoinVideoCallButton } from './JoinVideoCallButton'
import { openingOf, type OpenSession, type Session } from './Session'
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
    onOpen(openingOf(session))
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

export function SessionInvitationCard({ session, shadow, onOpen }: Props) {
  const t = useT()
  const { validationLimitAt } = session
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
        <Button size="sm" onPress={() => onOpen(openingOf(session))}>
          {t('medicalChat:mobileClinicBooking.sessions.answerInvitation')}
        </Button>
      </VStack>
    </Card>
  )
}
