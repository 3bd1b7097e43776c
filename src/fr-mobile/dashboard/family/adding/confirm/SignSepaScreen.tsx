import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'

export default function SignSepaScreen({ navigation }: FrScreen<'AddBeneficiaryDirectBillingSignSepa'>) {
  const title = useFlowTitle()
  useTrackSigningTime('direct_billing')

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
