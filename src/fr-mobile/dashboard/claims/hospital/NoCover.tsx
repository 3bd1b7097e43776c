import { Button, ParagraphNext } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

/**
 * For a household that Kivo covers no more: neither its cards nor a request would pay the hospital. The stay may be on a
 * day of the former cover, or of the next one, such as a new employer's.
 */
export function NoCover() {
  const t = useT()
  const contactUs = useContactUs()
  return (
    <StepPage
      banner={usePolicyBanner()}
      title={t('app:hospitalPecRequest.noCover.title')}
      footer={
        <Button size="lg" onPress={() => contactUs({ page: 'hospital_no_cover' })}>
          {t('app:hospitalVisitTooSoonHelpScreen.cta')}
        </Button>
      }
    >
      <ParagraphNext>{t('app:hospitalPecRequest.noCover.message')}</ParagraphNext>
      <ParagraphNext>{t('app:hospitalPecRequest.noCover.otherDay')}</ParagraphNext>
    </StepPage>
  )
}
