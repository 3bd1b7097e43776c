import type { BookingClinic } from '@/api-sdk/es/bookings'
import { formatSpanishPhoneNumber } from '../../../formats/phoneNumbers'
import { useT } from '../../../typed'
import { ErrorView } from '../../booking/ErrorView'
import { useWarnedCall } from '../../doctors/results/WarningPhoneModal'

interface Props {
  refusal: 'NotReschedulable' | 'NotCancellable'
  clinic: BookingClinic
  onClose(): void
}

/** The clinic takes this change by phone only. */
export function RefusedChangeView({ refusal, clinic: { name, phone, origin }, onClose }: Props) {
  const t = useT()
  const { call, warning } = useWarnedCall({ networkOrigin: origin })
  const actions = phone
    ? {
        ctaLabel: t('app:callPhone', { phoneNumber: formatSpanishPhoneNumber(phone) }),
        onCtaPress: () => call(phone),
        secondaryCtaLabel: t('app:close'),
        onSecondaryCtaPress: onClose,
      }
    : // The other button is then the chat: somebody has to know the number.
      { ctaLabel: t('app:close'), onCtaPress: onClose }
  return (
    <>
      <ErrorView
        title={t(`app:bookingResult${refusal}Title`)}
        message={t(`app:bookingResult${refusal}`, { clinicName: name || t('app:userBooking.yourClinic') })}
        {...actions}
      />
      {phone ? warning : null}
    </>
  )
}
