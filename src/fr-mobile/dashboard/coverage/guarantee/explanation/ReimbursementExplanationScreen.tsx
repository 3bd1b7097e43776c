import { Box, ListHeader, ParagraphNext, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { ContactUsLink } from '../../../help/support-chat/ContactUsLink'
import { useT, type FrScreen } from '../../../../typed'
import { useNoFeatureRedirection } from '../../useNoFeatureRedirection'
import { HealthGuaranteeActionButton } from '../CTASection'
import { UserFeedbackHealthGuarantee } from '../UserFeedbackHealthGuarantee'
import { SampleReimbursement } from './SampleReimbursement'

export default function ReimbursementExplanationScreen({
  navigation,
  route,
}: FrScreen<'ReimbursementExplanationModal'>) {
  const healthGuarantee = route.params?.healthGuarantee
  const t = useT()
  const { trackEvent } = useTracking()
  const noFeatureRedirection = useNoFeatureRedirection()

  function trackContact() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'health_guarantee_contact_care', segment: healthGuarantee?.title },
    })
  }

  return (
    <StepPage
      title={t('frShared:coverageTable.reimbursementExplanationModal.title')}
      navTitle={t('app:title.help')}
    >
      <VStack gap="$px24">
        <ParagraphNext>
          {t.rich('frShared:coverageTable.reimbursementExplanationModal.paragraph')}
        </ParagraphNext>
        <SampleReimbursement totalCents={3000} brssCents={2500} coverage={4} />
        <SampleReimbursement totalCents={12000} brssCents={2500} coverage={4} />
        <Box>
          <ListHeader title={t('coverageTable:helpSection.title')} />
          <HealthGuaranteeActionButton
            visual="Document"
            label={t('coverageTable:cta.brss.title')}
            onPress={() => navigation.navigate('TemplatedTextModal', { modal: 'brssHelp' })}
          />
        </Box>
        {!noFeatureRedirection && (
          <>
            <UserFeedbackHealthGuarantee healthGuaranteeTitle={healthGuarantee?.title} />
            <ContactUsLink
              page="coverage"
              display="double-question-mark"
              healthGuarantee={healthGuarantee}
              onContactCareButtonPressed={trackContact}
            />
          </>
        )}
      </VStack>
    </StepPage>
  )
}
