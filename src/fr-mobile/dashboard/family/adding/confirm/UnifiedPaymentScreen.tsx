import { ContractPaymentMethod } from '@/api-sdk/fr/enums/payments'
import { hasJustSigned } from '../../../../signing/signed'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../../typed'
import type { Offer } from '../offer'
import { useBillingContract } from '../useBillingContract'
import { billingContractPurpose, WithOffer } from '../WithOffer'
import { Confirmation } from './Confirmation'
import { useEnroll } from './useEnroll'

/** The new person is paid from the account that is already debited. */
export default function UnifiedPaymentScreen({
  navigation,
}: FrScreen<'AddBeneficiaryConfirmationUnifiedPayment'>) {
  const getContract = useBillingContract()
  const enroll = useEnroll()

  async function confirm({ policy }: Offer, person: TmpBeneficiary) {
    const { id, isSigned } = await getContract(policy.id, ContractPaymentMethod.SepaDebit)
    // Only the new contract shows that the account has no signed mandate. The summary then asks for the signature.
    if (!isSigned && !hasJustSigned(billingContractPurpose(id)))
      return navigation.navigate('AddBeneficiaryDirectBillingSummary')
    await enroll(policy, person)
    navigation.navigate('AddBeneficiarySuccessful')
  }

  return (
    <WithOffer>
      {(offer) => <Confirmation offer={offer} way="debit" onConfirm={(person) => confirm(offer, person)} />}
    </WithOffer>
  )
}
