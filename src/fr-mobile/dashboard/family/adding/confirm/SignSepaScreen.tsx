import { Screen } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SepaDocumentSigner } from '../../../../signing/SepaDocumentSigner'
import { useTimeSpentOnScreen } from '../../../../tracking/useTimeSpentOnScreen'
import type { FrScreen } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'

export default function SignSepaScreen({ navigation }: FrScreen<'AddBeneficiaryDirectBillingSignSepa'>) {
  const title = useFlowTitle()
  const { trackEvent } = useTracking()
  useTimeSpentOnScreen((seconds) =>
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: {
        flow: 'direct_billing',
        step: 'effective_user_signature',
        time_spent_seconds: Math.round(seconds),
      },
    }),
  )

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner
        handleSuccess={() => navigation.replace('AddBeneficiaryDirectBillingWaitingHellosign')}
        handleCancel={() => navigation.goBack()}
      />
    </Screen.Container>
  )
}
