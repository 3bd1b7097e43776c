import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesWithDerivedDataQuery } from '@/api-sdk/fr/insurance/userStates'
import { Screen } from '@/design-system'
import { useLeaveOnceOver } from '../../gate/useLeaveOnceOver'
import { DocumentSigner } from '../../signing/DocumentSigner'
import { noteSignature } from '../../signing/signed'
import { useT, type FrScreen } from '../../typed'
import { OnboardingScreenHelpButton } from '../onboarding/OnboardingScreenHelpButton'
import { useExemption } from './context'
import { afterSignature, signatureOf } from './steps'

export default function EmployeeExemptionSign({ navigation }: FrScreen<'EmployeeExemptionSign'>) {
  useLeaveOnceOver('EmployeeExemption')
  const t = useT()
  const exemption = useExemption()
  const { activeStates } = useUserStatesWithDerivedDataQuery(useCurrentUserId()).data.derived

  function goOn() {
    noteSignature({ purpose: signatureOf(exemption.id) })
    // A signed page is nothing to come back to.
    navigation.replace(afterSignature(exemption, activeStates))
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('onboarding:exemptMyself')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
        rightItem={<OnboardingScreenHelpButton contactCare />}
      />
      <DocumentSigner
        postUrl="/exemption_signed_documents"
        postData={{ exemption_id: exemption.id }}
        onSuccess={goOn}
        onCancel={navigation.goBack}
      />
    </Screen.Container>
  )
}
