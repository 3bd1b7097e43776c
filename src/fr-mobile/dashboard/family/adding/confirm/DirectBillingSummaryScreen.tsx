import { Box, Button, List, ListItem, Text } from '@/design-system'
import { formatObfuscatedIban } from '../../../../identity/masks'
import { formatCost } from '../../../../pricing/formatCost'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useT } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import { WithOffer, type Offer } from '../WithOffer'

const TEXTS = 'onboarding:addBeneficiaryDirectBillingSummaryScreen'

export default function DirectBillingSummaryScreen() {
  return <WithOffer>{(offer) => <Summary {...offer} />}</WithOffer>
}

function Summary({ cost, billingIban }: Offer) {
  const t = useT()
  const navigation = useFrNavigation()
  const { firstName = '' } = useTmpBeneficiary()
  const variant = billingIban ? 'paymentMethodAlreadySet' : 'paymentMethodNotSet'
  const values = {
    firstName,
    monthlyCost: formatCost(cost) ?? '',
    iban: formatObfuscatedIban(billingIban ?? ''),
  }
  const next = billingIban
    ? 'AddBeneficiaryConfirmationUnifiedPayment'
    : 'AddBeneficiaryConfirmationPayByCard'

  return (
    <AddBeneficiaryWrapper
      emoji={billingIban ? '🏦' : '💳'}
      title={t(`${TEXTS}.title`)}
      footer={<Button onPress={() => navigation.navigate(next)}>{t('app:cta.next')}</Button>}
    >
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.first.${variant}`, values)}</Text>
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.second.${variant}`, values)}</Text>
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.third`)}</Text>
      <Box>
        <List.Header title={t(`${TEXTS}.body.heading`)} />
        <ListItem
          decorProps={{ type: 'icon', visual: 'Pencil' }}
          title={t(`${TEXTS}.body.listItem.first.title`, values)}
        />
        <ListItem
          decorProps={{ type: 'icon', visual: billingIban ? 'Bank' : 'Wallet' }}
          title={t(`${TEXTS}.body.listItem.second.title.${variant}`, values)}
        />
      </Box>
    </AddBeneficiaryWrapper>
  )
}
