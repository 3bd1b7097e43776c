import { useEffect } from 'react'
import { useCareEventDetailsQuery } from '@/api-sdk/be/careEvents'
import type { CarePayment } from '@/api-sdk/be/records/careEvent'
import { ListItem, Paragraph, Text } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { Logger } from '@/foundation/logger'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatIban, formatNumericDay } from '../../formats/formats'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { MissingAccount } from '../../screens/MissingAccount'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../typed'

export default function CareEventPaymentsDetailScreen({ route }: BeScreen<'CareEventPaymentsDetail'>) {
  const { careEventKey } = route.params
  const t = useT()
  const { data: care, error, refetch } = useCareEventDetailsQuery(careEventKey)
  const title = t('app:careCaseJournal.paymentDetails.title')
  const hasNone = care?.payments.length === 0

  useEffect(() => {
    if (hasNone)
      Logger.warn(
        'Unable to display payment(s) associated to a CareEvent. This is likely a bug in the data, that needs to be fixed manually.',
        { careEventKey: JSON.stringify(careEventKey) },
      )
  }, [hasNone, careEventKey])

  if (!care && error)
    return <BeErrorScreen title={title} error={error} onPress={refetch} showLogoutButton={false} />
  if (!care) return <LoadingScreenContainer />
  return (
    <ScreenContainer title={title}>
      {hasNone && (
        <>
          <MissingAccount />
          <Paragraph>{t('app:careCaseJournal.paymentDetails.noPayment')}</Paragraph>
        </>
      )}
      {care.payments.map((payment) => (
        <PaymentListItem key={payment.paymentId} payment={payment} />
      ))}
    </ScreenContainer>
  )
}

function PaymentListItem({ payment }: { payment: CarePayment }) {
  const { amountInCents, submittedAt, recipientType, iban, hospitalName } = payment
  const t = useT()
  const values = { amount: formatCentsAmountWithCurrency(amountInCents), date: formatNumericDay(submittedAt) }
  return (
    <ListItem
      title={
        <Text color="grey700">
          {t(
            `app:careCaseJournal.paymentDetails.${values.date ? 'datedAmountSentTo' : 'amountSentTo'}`,
            values,
          )}
        </Text>
      }
      subtitle={recipientType === 'user' ? formatIban(iban) : hospitalName}
      subtitleColor="grey900"
      decorProps={{
        type: 'icon',
        visual: recipientType === 'hospital' ? 'Hospital' : 'Piggy',
        size: 'size24',
      }}
    />
  )
}
