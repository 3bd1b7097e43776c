import { useState } from 'react'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { LoadFailureScreen } from '@/shared/clinic/booking/LoadFailureScreen'
import BookingSummaryScreen from '@/shared/clinic/booking/summary/BookingSummaryScreen'
import { useOffer } from '@/shared/clinic/booking/summary/useSession'
import type { ClinicScreen } from '@/shared/clinic/typed'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../../../typed'
import BookingSummaryRequireItsmeLoginScreen from './BookingSummaryRequireItsmeLoginScreen'
import ChildSSNCollectionScreen from './ChildSSNCollectionScreen'

type Props = ClinicScreen<'BookingSummary'>

/** A consultation needs a child's numbers, the consent and itsme. It is then booked without a further press. */
export default function BeCustomBookingSummaryScreen(props: Props) {
  const { sessionType, stripeIntentId } = props.route.params
  // A payment begins after itsme, so whoever returns from the bank has been there.
  const [isIdentified, setIsIdentified] = useState(Boolean(stripeIntentId))
  const isConsultation = sessionType === TherapistBookingSessionType.Consultation

  if (isConsultation && !isIdentified) return <Checks {...props} onCheckOk={() => setIsIdentified(true)} />
  return <BookingSummaryScreen {...props} autoValidateBooking={isConsultation} />
}

function Checks({ onCheckOk, ...screen }: Props & { onCheckOk(): void }) {
  const { navigation, route } = screen
  const { bookedForUser, sessionId } = route.params
  const t = useT()
  const { expert, query, offer } = useOffer(route.params)
  const [hasNumbers, setHasNumbers] = useState(false)
  // Accepting an invitation carries none.
  const needsNumbers = bookedForUser && !sessionId

  if (!query.data && query.isError) {
    const title = t('medicalChat:mobileClinicBooking.summary.errors.notLoaded')
    return <LoadFailureScreen title={title} error={query.error} onRetry={query.refetch} />
  }
  if (!query.data) return <LoadingScreenContainer />
  // The invitation is gone, which the common summary says.
  if (!expert) return <BookingSummaryScreen {...screen} />

  if (needsNumbers && !hasNumbers) {
    return (
      <ChildSSNCollectionScreen
        bookedForUser={bookedForUser}
        medicalAdmin={expert}
        onSsnStringReady={(ssn) => {
          navigation.setParams({ bookedForUser: { ...bookedForUser, ssn } })
          setHasNumbers(true)
        }}
      />
    )
  }
  return (
    <BookingSummaryRequireItsmeLoginScreen
      {...offer}
      medicalAdmin={expert}
      hasConsented={hasNumbers}
      onGoBack={() => (needsNumbers ? setHasNumbers(false) : navigation.goBack())}
      onRefuse={sessionId ? () => navigation.navigate('BookingCancelInviteModal', { sessionId }) : undefined}
      onCheckOk={onCheckOk}
    />
  )
}
