import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { ParagraphNext, Spacer } from '@/design-system'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT } from '../../../typed'
import { SmartHealthCTA } from './SmartHealthCTA'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function HospitalDayVisitHelpScreen() {
  const t = useT()
  const userId = useCurrentUserId()
  const household = useBeneficiariesQuery(userId).data
  const { state, firstDay } = useMyCoverPeriod(useUserPolicyQuery(userId).data)
  return (
    <StepPage
      banner={usePolicyBanner()}
      navTitle={t('app:hospitalTypeOfVisitDialogScreen.title')}
      emoji="🤔"
      title={t('app:hospitalDayVisitHelpScreen.title')}
    >
      <ParagraphNext>
        {state === 'toCome' && firstDay
          ? t.rich('app:hospitalDayVisitHelpScreen.bodyBeforeCover', {}, { firstDay })
          : t.rich('app:hospitalDayVisitHelpScreen.body')}
      </ParagraphNext>
      {household?.some(isInsuredElsewhereFirst) && (
        <ParagraphNext>{t('app:hospitalDayVisitHelpScreen.otherInsurer')}</ParagraphNext>
      )}
      <Spacer size="$px16" />
      <SmartHealthCTA context="help" searchTerm="hospitalisation" />
      <Spacer size="$px16" />
      <ContactUsLink
        page="hospital_day_visit_help"
        display="double-question-mark"
        title={t('frShared:quotePage.footer.ctaContactUs.title')}
        actionTitle={t('frShared:quotePage.footer.ctaContactUs.subtitle')}
      />
    </StepPage>
  )
}
