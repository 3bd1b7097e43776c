import { ContractPaymentMethod } from '@/api-sdk/fr/enums/payments'
import { Alert, Box, Button, List, ListItem, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { formatObfuscatedIban } from '../../../../identity/masks'
import { formatCost } from '../../../../pricing/formatCost'
import { useMandate } from '../../../../signing/useMandate'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useFrNavigation, useT } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import type { Offer } from '../offer'
import { confirmationFor } from '../steps'
import { useBillingContract } from '../useBillingContract'
import { billingContractPurpose, WithOffer } from '../WithOffer'

const TEXTS = 'onboarding:addBeneficiaryDirectBillingSummaryScreen'

/** How the member pays. An account whose mandate isn't signed is signed for here, before anybody is added. */
export default function DirectBillingSummaryScreen() {
  return <WithOffer>{(offer) => <Summary {...offer} />}</WithOffer>
}

function Summary({ policy, isBilled, cost, account, needsSignature }: Offer) {
  const t = useT()
  const navigation = useFrNavigation()
  const { type, firstName = '' } = useTmpBeneficiary()
  const mandate = useMandate()
  const getContract = useBillingContract()
  const { guard, isSending, failure } = useSendGuard()
  const variant = account ? 'paymentMethodAlreadySet' : 'paymentMethodNotSet'
  const values = {
    firstName,
    monthlyCost: formatCost(cost) ?? '',
    iban: formatObfuscatedIban(account?.iban ?? ''),
  }

  async function sign(signedAccount: NonNullable<typeof account>) {
    const id = isBilled ? (await getContract(policy.id, ContractPaymentMethod.SepaDebit)).id : undefined
    await mandate.prepare({
      account: signedAccount,
      ...(id && { policyDirectBillingContractId: id, purpose: billingContractPurpose(id) }),
    })
    navigation.navigate('AddBeneficiaryDirectBillingSignSepa')
  }

  function goOn() {
    if (account && needsSignature) return guard(() => sign(account))
    if (!isBilled) return navigation.navigate(confirmationFor(type))
    return navigation.navigate(
      account ? 'AddBeneficiaryConfirmationUnifiedPayment' : 'AddBeneficiaryConfirmationPayByCard',
    )
  }

  return (
    <AddBeneficiaryWrapper
      emoji={account ? '🏦' : '💳'}
      title={t(isBilled ? `${TEXTS}.title` : `${TEXTS}.title.partly`)}
      footer={
        <Button progress={isSending} onPress={goOn}>
          {t(needsSignature ? `${TEXTS}.sign` : 'app:cta.next')}
        </Button>
      }
    >
      {isBilled ? (
        <>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.first.${variant}`, values)}</Text>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.second.${variant}`, values)}</Text>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.third`)}</Text>
        </>
      ) : (
        <Text color="grey800">{t(`${TEXTS}.body.paragraph.first.partly`, values)}</Text>
      )}
      {needsSignature && (
        <Alert variant="warning" highContrast description={t('app:updateBankingInfoScreen.unsigned')} />
      )}
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
      {isBilled && (
        <Box>
          <List.Header title={t(`${TEXTS}.body.heading`)} />
          <ListItem
            decorProps={{ type: 'icon', visual: 'Pencil' }}
            title={t(`${TEXTS}.body.listItem.first.title`, values)}
          />
          <ListItem
            decorProps={{ type: 'icon', visual: account ? 'Bank' : 'Wallet' }}
            title={t(`${TEXTS}.body.listItem.second.title.${variant}`, values)}
          />
        </Box>
      )}
    </AddBeneficiaryWrapper>
  )
}
