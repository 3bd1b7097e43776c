import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { SepaDocumentToSignProvider } from './SepaDocumentToSign'

/** The stack of any flow in which a mandate is signed and that holds nothing else. */
export default function SepaNavigator() {
  return (
    <SepaDocumentToSignProvider>
      <Stack />
    </SepaDocumentToSignProvider>
  )
}
