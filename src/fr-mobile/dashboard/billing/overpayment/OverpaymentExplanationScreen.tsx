import { Strong, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { HelpSection } from '../../claims/detail/HelpSection'

export default function OverpaymentExplanationScreen({ route }: FrScreen<'OverpaymentExplanation'>) {
  const { overpaymentEvent, isPrivacyReason } = route.params
  const t = useT()
  const values = {
    eventDate: formatDay(overpaymentEvent.eventDate, 'date'),
    amount: formatCentsAmountWithCurrency(overpaymentEvent.overpaymentAmount),
  }
  const more = isPrivacyReason ? (['paragraph2_privacy'] as const) : (['paragraph2', 'paragraph3'] as const)
  return (
    <ScreenContainer title={t('app:overpayment.sidebar.overpaymentExplanation.title')} titleEmoji="🤕">
      <VStack gap="$px16">
        <Text>
          {t.rich('app:overpayment.sidebar.overpaymentExplanation.paragraph', { b: <Strong /> }, values)}
        </Text>
        {more.map((name) => (
          <Text key={name}>{t(`app:overpayment.sidebar.overpaymentExplanation.${name}`)}</Text>
        ))}
        <HelpSection title={t('app:helpSection.cta.contactCare.title')} />
      </VStack>
    </ScreenContainer>
  )
}
