import type { Id } from '@/api-sdk/core'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useFrNavigation } from '../../../typed'
import { useAddBeneficiaryContext } from './context'

/** Leads on from somebody who is covered now: a new employee may add the next person, others return to their profile. */
export function useAfterAdding() {
  const navigation = useFrNavigation()
  const { isOnboarding } = useAddBeneficiaryContext()
  const { firstName } = useTmpBeneficiary()

  /** The profile greets the person whose ids it gets. Somebody who was covered before is named by their record. */
  return (created?: { insuranceProfileId: Id; firstName?: string | null }) => {
    const newlyAddedBeneficiary = created && { insuranceProfileId: created.insuranceProfileId }
    if (isOnboarding)
      navigation.navigate('AddBeneficiaryHome', {
        createdBeneficiaryFirstName: created?.firstName ?? firstName ?? undefined,
      })
    else navigation.navigate('UserProfileTab', newlyAddedBeneficiary && { newlyAddedBeneficiary })
  }
}
