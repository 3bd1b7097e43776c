import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { SepaDocumentToSignProvider } from '../../../signing/SepaDocumentToSign'

export default function UpdateBillingIbanNavigator() {
  return (
    <SepaDocumentToSignProvider>
      <Stack />
    </SepaDocumentToSignProvider>
  )
}
