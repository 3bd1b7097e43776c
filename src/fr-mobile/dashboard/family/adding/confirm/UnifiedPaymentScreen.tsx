import { ContractPaymentMethod } from '@/api-sdk/fr/enums/payments'
import { useCreatePolicyDirectBillingContractMutation } from '@/api-sdk/fr/individual/directBilling'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../../typed'
import { WithOffer, type Offer } from '../WithOffer'
import { Confirmation } from './Confirmation'
import { useEnroll } from './useEnroll'

/** The new person is paid from the account that is already debited. */
export default function UnifiedPaymentScreen({
  navigation,
}: FrScreen<'AddBeneficiaryConfirmationUnifiedPayment'>) {
  const createContract = useCreatePolicyDirectBillingContractMutation()
  const enroll = useEnroll()

  async function confirm({ policy, settings }: Offer, person: TmpBeneficiary) {
    if (!settings.directBillingContract?.isSigned)
      await createContract.mutateAsync({
        policyId: policy.id,
        paymentMethod: ContractPaymentMethod.SepaDebit,
      })
    await enroll(policy, person)
    navigation.navigate('AddBeneficiarySuccessful')
  }

  return (
    <WithOffer>
      {(offer) => <Confirmation offer={offer} way="debit" onConfirm={(person) => confirm(offer, person)} />}
    </WithOffer>
  )
}
