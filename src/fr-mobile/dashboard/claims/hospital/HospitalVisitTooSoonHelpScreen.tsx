import { Button, ParagraphNext } from '@/design-system'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../../typed'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { MAX_DAYS_AHEAD } from './stay'

export default function HospitalVisitTooSoonHelpScreen({ route }: FrScreen<'HospitalVisitTooSoonHelp'>) {
  const pecRequest = route.params?.pecRequest
  const t = useT()
  const contactUs = useContactUs()
  const when = pecRequest?.isCareInThePast() ? 'inThePast' : 'inTheFuture'

  const write = () =>
    contactUs({
      page: 'hospital_visit_too_soon_help',
      initialMessage: pecRequest?.localizedRequestMessage(t),
      allowInitialMessageInAsync: true,
    })

  return (
    <StepPage
      navTitle={t('app:hospitalTypeOfVisitDialogScreen.title')}
      emoji="🌙"
      title={t(`app:hospitalVisitTooSoonHelpScreen.title.${when}`)}
      footer={
        <Button size="lg" onPress={write}>
          {t('app:hospitalVisitTooSoonHelpScreen.cta')}
        </Button>
      }
    >
      <ParagraphNext>
        {t(`app:hospitalVisitTooSoonHelpScreen.body.paragraph.first.${when}`, { days: MAX_DAYS_AHEAD })}
      </ParagraphNext>
      <ParagraphNext>{t('app:hospitalVisitTooSoonHelpScreen.body.paragraph.second')}</ParagraphNext>
    </StepPage>
  )
}
