import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../typed'
import { getAddedOption } from '../steps'
import { useFlowTitle } from '../useFlowTitle'

export default function SubscribeOptionSign({ navigation, route }: FrScreen<'SubscribeOptionSign'>) {
  const title = useFlowTitle(getAddedOption(route.params))
  useTrackSigningTime('option')

  // Going back must not lead to a page that is signed.
  const wait = () => navigation.replace('SubscribeOptionWaitingHellosign', route.params)

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner handleSuccess={wait} handleCancel={navigation.goBack} />
    </Screen.Container>
  )
}
