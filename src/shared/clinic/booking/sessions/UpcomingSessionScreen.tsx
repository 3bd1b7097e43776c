import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useSessionPricingQuery } from '@/api-sdk/clinic/booking'
import { Alert, Button, VStack } from '@/design-system'
import { useNow } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { useAddToCalendar } from '../calendar/useAddToCalendar'
import { BookingSummary } from '../summary/BookingSummary'
import { CancellationNotice } from '../summary/CancellationNotice'
import { JoinVideoCallButton } from './JoinVideoCallButton'
import { MissingSession } from './MissingSession'
import { availabilityOf, type OpenSession, type Session } from './Session'
import { SessionContact } from './SessionContact'
import { phaseOf } from './timing'
import { useBookedSession } from './useSessions'

export default function UpcomingSessionScreen({ navigation, route }: ClinicScreen<'UpcomingSession'>) {
  const { sessionId } = route.params
  const { session, query } = useBookedSession(sessionId)
  // A session that has just been cancelled stays in sight below the sheet, which then closes this screen.
  const isInFront = useIsFocused()
  const [shown, setShown] = useState(session)
  if (shown !== session && (session || isInFront)) setShown(session)

  if (!shown) return <MissingSession query={query} />
  return (
    <SessionPage
      session={shown}
      query={query}
      onOpen={(step) => navigation.navigate(...step)}
      onCancel={() => navigation.navigate('BookingCancelSessionModal', { sessionId })}
    />
  )
}

function SessionPage({
  session,
  query,
  onOpen,
  onCancel,
}: {
  session: Session
  query: ReturnType<typeof useBookedSession>['query']
  onOpen: OpenSession
  onCancel(): void
}) {
  const t = useT()
  const { navigateToMedicalAdminProfile: openProfile } = useBookingConfiguration()
  const now = useNow()
  const isOver = phaseOf(session, now) === 'done'
  const price = useSessionPricingQuery(session.sessionType).data?.amount
  const { addToCalendar, calendarSheet } = useAddToCalendar({
    medicalAdminFullName: session.expert.fullName,
    sessionId: session.id,
    startDate: session.startsAt,
    endDate: session.endsAt,
  })

  return (
    <StepPage title={t('medicalChat:mobileClinicBooking.upcomingSession.title')}>
      <VStack gap="$px24">
        {/* What the phone has saved may be the hour before a change. */}
        {query.isError && (
          <IncompleteNotice
            message={t('medicalChat:mobileClinicBooking.sessions.outdated')}
            onRetry={query.refetch}
          />
        )}
        <BookingSummary
          sessionType={session.sessionType}
          availability={availabilityOf(session)}
          bookedForUser={session.bookedForUser ?? undefined}
          expertInfo={session.expert}
          onOpenProfile={openProfile && (() => openProfile(session.expert.id))}
        />
        {isOver ? (
          <Alert description={t('medicalChat:mobileClinicBooking.upcomingSession.over')} />
        ) : (
          <VStack gap="$px8">
            <JoinVideoCallButton session={session} size="lg" onOpen={onOpen} />
            <Button size="lg" variant="secondary" onPress={addToCalendar}>
              {t('medicalChat:mobileClinicBooking.upcomingSession.addToCalendar')}
            </Button>
            <Button size="lg" variant="danger-secondary" onPress={onCancel}>
              {t('medicalChat:mobileClinicBooking.upcomingSession.cancel')}
            </Button>
            {price ? <CancellationNotice sessionType={session.sessionType} start={session.startsAt} /> : null}
          </VStack>
        )}
        {/* Whoever waits in vain would lose the session by cancelling it. */}
        <SessionContact about={now < session.startsAt.getTime() ? 'contact' : 'nobodyCame'} align="center" />
      </VStack>
      {calendarSheet}
    </StepPage>
  )
}
