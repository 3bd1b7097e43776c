import { useSaveAddBeneficiaryFormMutation } from '@/api-sdk/fr/beneficiary/adding'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert, Button } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { AmountSource } from '../../../../pricing/Cost'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { HealthPaymentStripeProvider } from '../../../billing/card-payment/HealthPaymentStripeProvider'
import { useContractPayment } from '../../../billing/card-payment/useContractPayment'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import type { Offer } from '../offer'
import { useBillingContract } from '../useBillingContract'
import { useFirstPremium } from '../useFamily'
import { WithOffer } from '../WithOffer'
import { Confirmation } from './Confirmation'

const { PolicyDirectBilling: contractType } = ContractType
const TEXTS = 'onboarding:addBeneficiaryConfirmationScreenPayByCard'

/** The app enrols nobody here: the server does, from the saved form, once the payment has reached it. */
export default function PayByCardScreen({ navigation }: FrScreen<'AddBeneficiaryConfirmationPayByCard'>) {
  const user = useCurrentUser()
  const getContract = useBillingContract()
  const saveForm = useSaveAddBeneficiaryFormMutation({ gcTime: 0 })
  const { debt, isAwaitedForOther, noteWhoJoins, isWhoJoins } = useFirstPremium()
  const { pay, isBusy, notice } = useContractPayment(debt, () => {
    if (isWhoJoins()) navigation.navigate('AddBeneficiarySuccessful')
  })

  async function confirm({ policy, cost }: Offer, person: TmpBeneficiary) {
    const amount = cost.fixedAmount(AmountSource.Member, true)
    const refusal = await pay(async () => ({
      contractType,
      contractId: (await getContract(policy.id)).id,
      amount,
      setupFutureUsage: 'off_session',
      force: true,
      async prepare() {
        await saveForm.mutateAsync({
          policyId: policy.id,
          enrollmentType: person.type ?? 'partner',
          firstName: person.firstName ?? '',
          lastName: person.lastName ?? '',
          birthDate: person.birthDate ?? '',
          startDate: person.startDate ?? '',
          ssn: person.ssn || null,
          referentSsns: person.referentSsns,
          settlementIban: person.currentSettlementIban?.iban ?? null,
          lang: user.lang,
        })
        noteWhoJoins()
      },
    }))
    if (refusal) throw refusal
  }

  return (
    <WithOffer>
      {(offer) => (
        <Confirmation
          offer={offer}
          way="card"
          isBusy={isBusy}
          onConfirm={(person) => confirm(offer, person)}
          footer={(button) => (
            <HealthPaymentStripeProvider
              contractType={contractType}
              contractId={offer.settings.directBillingContract?.id}
            >
              <PaymentNotice notice={notice} />
              {isAwaitedForOther ? <AwaitedOther /> : button}
            </HealthPaymentStripeProvider>
          )}
        />
      )}
    </WithOffer>
  )
}

/** In place of the button, until the person who was paid for before is covered. */
function AwaitedOther() {
  const t = useT()
  const contactUs = useContactUs()
  const family = useBeneficiariesQuery(useCurrentUser().id)
  const { hasGivenUp } = usePolling(family, { interval: 5000, tries: 24, enabled: true })
  if (!hasGivenUp) return <Alert isAnswer variant="informative" description={t(`${TEXTS}.awaited`)} />
  return (
    <Alert isAnswer variant="warning" description={t(`${TEXTS}.late`)}>
      <Button size="sm" variant="secondary" onPress={() => contactUs({ page: 'add_beneficiary' })}>
        {t('onboarding:addBeneficiaryErrorScreen.cta')}
      </Button>
    </Alert>
  )
}
