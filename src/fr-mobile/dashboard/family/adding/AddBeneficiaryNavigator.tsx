import { useNavigationState } from '@react-navigation/native'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { findLaterCover } from '../../../policy/jobToCome'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { SepaDocumentToSignProvider } from '../../../signing/SepaDocumentToSign'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../typed'
import { AddBeneficiaryContext } from './context'
import { LaterCoverPage } from './LaterCoverPage'
import { firstStep } from './steps'
import { useNewcomer } from './useFamily'

/** Here nobody is named yet, or the member has nothing more to do: the server adds the person, or can't. */
const ENDS = ['AddBeneficiaryHome', 'AddDependent', 'AddBeneficiarySuccessful', 'AddBeneficiaryError']

export default function AddBeneficiaryNavigator({ route }: FrScreen<'AddBeneficiary'>) {
  const isOnboarding = route.params?.isOnboarding ?? false
  const userId = useCurrentUserId()
  const family = useNonEndedNorCancelledBeneficiariesQuery(userId)
  const states = useUserStatesQuery(userId)
  const step = useNavigationState(
    ({ routes }) => routes.find(({ key }) => key === route.key)?.state?.routes.at(-1)?.name,
  )
  const isUnderWay = step !== undefined && !ENDS.includes(step)
  // The store keeps the name after a visit.
  const isNamed = Boolean(useTmpBeneficiary().firstName)
  const isAdded = useNewcomer() !== undefined
  useIsUnfinished(isUnderWay && isNamed && !isAdded)

  if (!family.data || !states.data) return <PendingPage queries={[family, states]} />
  const later = findLaterCover(states.data)
  if (later) return <LaterCoverPage cover={later} />
  return (
    <AddBeneficiaryContext value={{ isOnboarding }}>
      <SepaDocumentToSignProvider>
        <Stack first={firstStep(family.data)} />
      </SepaDocumentToSignProvider>
    </AddBeneficiaryContext>
  )
}
