import { BookingError } from '@/api-sdk/es/bookings'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type EsScreen } from '../../typed'
import { useBookingFlow } from './context'
import { ErrorView } from './ErrorView'
import { afterRefusal } from './steps'
import { UpdatePhoneNumberForm } from './UpdatePhoneNumberForm'

export default function BookingResultScreen({ navigation, route }: EsScreen<'BookingResultView'>) {
  const { result, message } = route.params
  const t = useT()
  const close = useCloseScreen()
  const { entry, isAlone, leave } = useBookingFlow()
  const words = {
    title: t(`app:bookingResult.${result}.title`),
    message: message || t(`app:bookingResult.${result}.message`),
  }

  if (result === BookingError.MissingRequiredParams)
    return (
      <ErrorView {...words} emojis={['📱']}>
        <UpdatePhoneNumberForm onSaved={close} />
      </ErrorView>
    )

  const next = afterRefusal(result, entry, isAlone)
  const hasNoOther = isAlone && result === BookingError.AgeLimitViolation
  return (
    <ErrorView
      {...words}
      ctaLabel={hasNoOther ? undefined : t(`app:bookingResult.${result}.action`)}
      onCtaPress={next ? () => navigation.navigate(next) : leave}
    />
  )
}
