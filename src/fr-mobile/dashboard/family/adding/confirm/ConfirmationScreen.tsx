import { isEligibleToBeneficiaryAccount } from '../../../../identity/family'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useFrNavigation } from '../../../../typed'
import type { Offer } from '../offer'
import { useAfterAdding } from '../useAfterAdding'
import { WithOffer } from '../WithOffer'
import { Confirmation } from './Confirmation'
import { useEnroll } from './useEnroll'

/** For a member whose way of paying is settled. */
export default function ConfirmationScreen() {
  const navigation = useFrNavigation()
  const enroll = useEnroll()
  const showNext = useAfterAdding()

  async function confirm({ policy }: Offer, person: TmpBeneficiary) {
    const created = await enroll(policy, person)
    if (isEligibleToBeneficiaryAccount({ type: person.type, birthDate: person.birthDate }))
      navigation.navigate('AddBeneficiaryInvite', {
        userId: created.userId,
        insuranceProfileId: created.insuranceProfileId,
      })
    else showNext(created)
  }

  return (
    <WithOffer>
      {(offer) => <Confirmation offer={offer} onConfirm={(person) => confirm(offer, person)} />}
    </WithOffer>
  )
}
