import { Button, ParagraphNext } from '@/design-system'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useIsCoverPaused } from '../../../policy/usePortability'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { MAX_DAYS_AHEAD } from './stay'

export default function HospitalOvernightVisitHelpScreen({
  navigation,
}: FrScreen<'HospitalOvernightVisitHelp'>) {
  const t = useT()
  const first = useIsCoverPaused() ? 'paused' : 'first'
  return (
    <StepPage
      banner={usePolicyBanner()}
      navTitle={t('app:hospitalTypeOfVisitDialogScreen.title')}
      emoji="🛌"
      title={t('app:hospitalOvernightVisitHelpScreen.title')}
      footer={
        <Button size="lg" onPress={() => navigation.navigate('HospitalPECRequestForm')}>
          {t('app:hospitalOvernightVisitHelpScreen.cta')}
        </Button>
      }
    >
      <ParagraphNext>{t(`app:hospitalOvernightVisitHelpScreen.body.paragraph.${first}`)}</ParagraphNext>
      <ParagraphNext>
        {t.rich('app:hospitalOvernightVisitHelpScreen.body.paragraph.second', {}, { days: MAX_DAYS_AHEAD })}
      </ParagraphNext>
    </StepPage>
  )
}
