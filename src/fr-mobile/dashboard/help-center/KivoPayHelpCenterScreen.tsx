import { VStack } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { usePolicyBanner } from '../../policy/usePolicyBanner'
import { useT } from '../../typed'
import { useHelpArticle } from '../help/queries'
import { RichText } from '../help/rich-text/RichText'
import { KivoPaymentSupportButton } from '../help/support-chat/KivoPaymentSupportButton'

/** How the payment card works. */
export default function KivoPayHelpCenterScreen() {
  const t = useT()
  const banner = usePolicyBanner()
  const { helpArticle, query } = useHelpArticle('fonctionnement-de-la-carte-de-paiement-kivo', useLanguage())
  return (
    <ScreenContainer title={t('app:kivoPayHelpCenter.title')} navProps={{ banner }}>
      <VStack gap="$px24">
        {query.data === undefined && <PendingSection queries={[query]} />}
        {helpArticle && <RichText document={helpArticle.body} />}
        <KivoPaymentSupportButton />
      </VStack>
    </ScreenContainer>
  )
}
