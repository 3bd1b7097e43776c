import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { SepaDocumentToSignProvider } from '../../../signing/SepaDocumentToSign'
import type { FrScreen } from '../../../typed'
import { AddBeneficiaryContext } from './context'
import { firstStep } from './steps'

export default function AddBeneficiaryNavigator({ route }: FrScreen<'AddBeneficiary'>) {
  const isOnboarding = route.params?.isOnboarding ?? false
  const userId = useCurrentUserId()
  const family = useNonEndedNorCancelledBeneficiariesQuery(userId)
  // They name the policy that the family joins.
  const states = useUserStatesQuery(userId)

  if (!family.data || !states.data) return <PendingPage queries={[family, states]} />
  return (
    <AddBeneficiaryContext value={{ isOnboarding }}>
      <SepaDocumentToSignProvider>
        <Stack first={firstStep(family.data)} />
      </SepaDocumentToSignProvider>
    </AddBeneficiaryContext>
  )
}
