import { isLost, isSameId, SessionEndedError, useCurrentUserId } from '@/api-sdk/core'
import { BookingError, useGetUserBookingsQuery, useMakeReservationMutation } from '@/api-sdk/es/bookings'
import type { EsDependent } from '@/api-sdk/es/family'
import { Button, showToast, Text } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure, tellFailure } from '@/shared/common-mobile/forms/failures'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { hasPriorBookingError, shouldRequestRating } from '../../member/appRating'
import { firstNameIn } from '../../member/firstNamesOf'
import { useEsNavigation, useT, type EsNavigation } from '../../typed'
import {
  formatDoctorSearchResultAddress,
  getClinicName,
  getDoctorEmoji,
  useDoctorNameFormatter,
} from '../doctors/results/presentation'
import { useClinicAdvice } from '../doctors/results/useClinicAdvice'
import { specialtyName } from '../doctors/specialties/specialties'
import { AppointmentFacts } from './AppointmentFacts'
import { useBookingFlow } from './context'
import { ErrorView } from './ErrorView'
import { noticeToCancel } from './lateCancellation'
import { specialtyOptions } from './specialtyOptions'
import { isAskedFor, isTaken, refusalOf, type ChosenSlot, type Refusal } from './steps'

export default function BookingConfirmationScreen() {
  const { family, answers, leave } = useBookingFlow()
  const { activityId, slot, patientId } = answers
  const patient = family.length === 1 ? family[0] : family.find(({ user }) => user.id === patientId)
  if (!activityId || !slot || !patient) return <ErrorView onCtaPress={leave} />
  return <Confirmation activityId={activityId} slot={slot} patient={patient.user} />
}

function Confirmation({
  activityId,
  slot,
  patient,
}: {
  activityId: string
  slot: ChosenSlot
  patient: EsDependent['user']
}) {
  const t = useT()
  const navigation = useEsNavigation()
  const { doctor, family } = useBookingFlow()
  const reservation = useMakeReservationMutation()
  const { refetch } = useGetUserBookingsQuery({ enabled: false })
  const { guard, isSending, failure } = useSendGuard()
  const doctorName = useDoctorNameFormatter().format(doctor)
  const isForMember = isSameId(patient.id, useCurrentUserId())
  const dependantName = isForMember ? undefined : patient.firstName
  const shownName = dependantName && firstNameIn(family, ({ user }) => user.id === patient.id)
  const specialty = specialtyOptions(doctor).find((option) => option.activityId === activityId)
  const notice = noticeToCancel(specialty?.code, t)
  const { beforeBooking } = useClinicAdvice(doctor.clinicOrigin, specialty?.code)

  // Whoever has left while the request was under way stays where they are, but is told how it ended.
  function showRefusal(refusal: Refusal) {
    hasPriorBookingError.set(true)
    if (navigation.isFocused()) return navigation.navigate('BookingResultView', refusal)
    const told = new Error(refusal.result)
    tellFailure(told, t('app:bookingResult.generic.title'))
    throw told
  }

  function showSuccess() {
    const root = navigation.getParent<EsNavigation>()
    const isInFront = navigation.isFocused()
    navigation.navigate('Home')
    const booked = { doctorName, start: slot.start, dependantName: shownName }
    if (isInFront) root.navigate('BookingSuccessModal', booked)
    else showToast({ message: t('app:bookingSuccess.title') })
    if (!hasPriorBookingError.get()) shouldRequestRating.set(true)
  }

  /**
   * This try or an earlier one may have booked and lost its answer: the slot is then taken by this very appointment.
   * Undefined when nothing tells whose that one is.
   */
  async function isBooked() {
    const { data } = await refetch({ throwOnError: true })
    const names = data
      ?.filter((one) => isAskedFor(one, { start: slot.start, doctor }))
      .map(({ booking }) => booking.bookedForFirstName)
    if (names?.some((name) => (name || undefined) === dependantName)) return true
    return names?.includes(undefined) ? undefined : false
  }

  async function confirm() {
    let cause: unknown
    const answer = await reservation
      .mutateAsync({
        activityId,
        slot: { start: createDate(slot.start), end: createDate(slot.end) },
        ...(isForMember ? { patientId: patient.id } : { bookedFor: patient.id }),
      })
      .catch((error: unknown) => {
        if (error instanceof SessionEndedError) throw error
        cause = error
        return null
      })
    const refusal = refusalOf(answer)
    if (refusal) {
      const mayBeBooked = isLost(cause) || isTaken(refusal)
      // Taken by whom? Without the list, nobody knows.
      const noteCause = (error: unknown) => void (cause ??= error)
      const isFound = mayBeBooked && (await isBooked().catch(noteCause))
      if (!isFound) {
        if (isLost(cause)) throw cause
        return showRefusal(isFound === false ? refusal : { result: BookingError.GenericError })
      }
    }
    showSuccess()
  }

  return (
    <ScreenContainer
      title={doctorName}
      titleEmoji={getDoctorEmoji(doctor)}
      subtitle={specialty && specialtyName(specialty.code, t, specialty.name)}
      navProps={{ title: t('app:bookingConfirmationTitle'), alwaysShowTitle: true }}
      footerElement={
        <>
          <SendFailure failure={failure}>{t('app:bookingResult.generic.title')}</SendFailure>
          <Button size="lg" progress={isSending} onPress={() => guard(confirm)}>
            {t('app:bookingConfirmationSubmit')}
          </Button>
        </>
      }
    >
      <AppointmentFacts
        start={slot.start}
        dependantName={shownName ?? null}
        clinicName={getClinicName(doctor)}
        address={formatDoctorSearchResultAddress(doctor)}
      />
      {/* Without a paper that the clinic asks for, the patient would be sent home. */}
      {beforeBooking && <Text>{beforeBooking}</Text>}
      {notice && <Text>{notice}</Text>}
    </ScreenContainer>
  )
}
