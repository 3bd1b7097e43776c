import { BottomSheet, ParagraphNext, VStack } from '@/design-system'
import { useT } from '../../../../typed'

export default function EstimateDisclaimerScreen() {
  const t = useT()
  return (
    <BottomSheet.View
      title={t('coverageTable:reimbursementData.estimationsDisclaimerModal.title')}
      closeButton="close"
    >
      <VStack gap="$px12">
        <ParagraphNext>
          {t('coverageTable:reimbursementData.estimationsDisclaimerModal.paragraph.first')}
        </ParagraphNext>
        <ParagraphNext>
          {t('coverageTable:reimbursementData.estimationsDisclaimerModal.paragraph.second')}
        </ParagraphNext>
      </VStack>
    </BottomSheet.View>
  )
}
