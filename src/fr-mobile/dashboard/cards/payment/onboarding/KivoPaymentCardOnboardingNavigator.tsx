import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { SepaDocumentToSignProvider } from '../../../../signing/SepaDocumentToSign'

export default function KivoPaymentCardOnboardingNavigator() {
  return (
    <SepaDocumentToSignProvider>
      <Stack />
    </SepaDocumentToSignProvider>
  )
}
