import { HeadingNext, ParagraphNext } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'

/** For a household of which nobody's stay is Kivo's to pay first. */
export function OtherInsurerFirst() {
  const t = useT()
  return (
    <StepPage title={t('app:hospitalTypeOfVisitDialogScreen.title')}>
      <HeadingNext level="h2" size="xs">
        {t('app:hospitalTypeOfVisitDialogScreen.surco.title')}
      </HeadingNext>
      <ParagraphNext>{t('app:hospitalTypeOfVisitDialogScreen.surco.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t('app:hospitalTypeOfVisitDialogScreen.surco.paragraph.second')}</ParagraphNext>
      {/* We may not have heard of its end, and that insurer would refuse the hospital. */}
      <ContactUsLink
        page="surco_declaration"
        display="interrogative-plimsy"
        title={t('app:surcoDeclarationPeriod.known.hasEnded')}
      />
    </StepPage>
  )
}
