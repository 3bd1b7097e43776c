import { Alert } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../typed'
import { usePaidUnbooked } from '../summary/openPayments'

/** Stands among the appointments, where a member looks for a session that they have paid. */
export function PaidUnbooked() {
  const t = useT()
  return usePaidUnbooked().map(({ id, minutes, cents }) => (
    <Alert
      key={id}
      variant="informative"
      highContrast
      description={t('medicalChat:mobileClinicBooking.sessions.paidUnbooked', {
        minutes,
        price: formatCentsAmountWithCurrency(cents),
      })}
      sx={{ marginVertical: '$px12' }}
    />
  ))
}
