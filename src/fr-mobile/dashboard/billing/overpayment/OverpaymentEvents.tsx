import type { OverpaymentEventPublic } from '@/api-sdk/fr/individual/overpayments'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Box, HeadingNext, ListItem } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency as euros } from '@/foundation/money'
import { useFrNavigation, useT } from '../../../typed'
import { amountOf, isOverpaid } from './debts'

interface Props {
  events: OverpaymentEventPublic[]
  family: Beneficiary[]
  /** Whose care the member may see. */
  visible: Beneficiary[]
}

export function OverpaymentEvents({ events, family, visible }: Props) {
  const t = useT()
  const navigation = useFrNavigation()

  function row(event: OverpaymentEventPublic, index: number) {
    const { type, eventDate, overpaymentAmount, beneficiaryId } = event
    const person = family.find(({ insuranceProfileId }) => insuranceProfileId === beneficiaryId)
    const values = { amount: euros(amountOf(event)) }
    const explain = () =>
      navigation.navigate('OverpaymentExplanation', {
        overpaymentEvent: { eventDate, overpaymentAmount },
        isPrivacyReason: !person || !visible.includes(person),
      })
    return (
      <ListItem
        key={index}
        title={t.fromServer(`app:overpayment.event.${type}`, values) ?? t('app:overpayment.event.other')}
        subtitle={[person?.firstName, formatDay(eventDate, 'date')].filter(Boolean).join(' · ')}
        onPress={isOverpaid(event) ? explain : undefined}
      />
    )
  }

  return (
    <Box>
      <HeadingNext level="h2" size="sm">
        {t('app:overpayment.modal.history')}
      </HeadingNext>
      {events.map(row)}
    </Box>
  )
}
