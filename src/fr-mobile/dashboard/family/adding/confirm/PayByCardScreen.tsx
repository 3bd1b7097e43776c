import { useSaveAddBeneficiaryFormMutation } from '@/api-sdk/fr/beneficiary/adding'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useCreatePolicyDirectBillingContractMutation } from '@/api-sdk/fr/individual/directBilling'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert } from '@/design-system'
import { AmountSource } from '../../../../pricing/Cost'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { HealthPaymentStripeProvider } from '../../../billing/card-payment/HealthPaymentStripeProvider'
import { useOpenStripeHealthPaymentModal } from '../../../billing/card-payment/useOpenStripeHealthPaymentModal'
import { useAddBeneficiaryContext } from '../context'
import { useCoveredFamily } from '../useFamily'
import { WithOffer, type Offer } from '../WithOffer'
import { Confirmation } from './Confirmation'

const { PolicyDirectBilling } = ContractType

/** The app enrols nobody here: the server does, from the saved form, once the payment has reached it. */
export default function PayByCardScreen({ navigation }: FrScreen<'AddBeneficiaryConfirmationPayByCard'>) {
  const t = useT()
  const user = useCurrentUser()
  const family = useCoveredFamily().data ?? []
  const { remember } = useAddBeneficiaryContext()
  const createContract = useCreatePolicyDirectBillingContractMutation()
  const saveForm = useSaveAddBeneficiaryFormMutation({ gcTime: 0 })
  const { isError, openPaymentSheet } = useOpenStripeHealthPaymentModal()

  function onPaid() {
    remember({ familyBeforePayment: family.map(({ id }) => id) })
    navigation.navigate('AddBeneficiarySuccessful')
  }

  async function confirm({ policy, settings, cost }: Offer, person: TmpBeneficiary) {
    const policyId = policy.id
    const contractId = settings.directBillingContract?.id ?? (await createContract.mutateAsync({ policyId }))
    await saveForm.mutateAsync({
      policyId,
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
    const amount = cost.fixedAmount(AmountSource.Member, true)
    const error = await openPaymentSheet(contractId, PolicyDirectBilling, amount, onPaid, 'off_session', true)
    if (error) throw error
  }

  return (
    <WithOffer>
      {(offer) => (
        <Confirmation
          offer={offer}
          way="card"
          onConfirm={(person) => confirm(offer, person)}
          footer={(button) => (
            <HealthPaymentStripeProvider
              contractType={PolicyDirectBilling}
              contractId={offer.settings.directBillingContract?.id}
            >
              {isError && (
                <Alert variant="negative" description={t('app:paymentOptions.errors.cardPaymentFailed')} />
              )}
              {button}
            </HealthPaymentStripeProvider>
          )}
        />
      )}
    </WithOffer>
  )
}
