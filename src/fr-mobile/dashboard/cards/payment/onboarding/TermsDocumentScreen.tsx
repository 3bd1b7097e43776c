import { useKivoPayTermsAndConditionsQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { Screen } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { DocumentPreview } from '../../../papers/preview/DocumentPreview'

export default function KivoPaymentCardOnboardingTermsAndConditions() {
  const t = useT()
  const terms = useKivoPayTermsAndConditionsQuery()
  if (!terms.data) return <PendingPage queries={[terms]} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:kivoPaymentCardOnboarding.termsOfService.title')}
        leftItem={<Screen.BackButton />}
      />
      <Screen.FixedContent>
        <DocumentPreview fileUri={terms.data.url} documentType="application/pdf" />
      </Screen.FixedContent>
    </Screen.Container>
  )
}
