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
        {(['first', 'second', 'third'] as const).map((paragraph) => (
          <ParagraphNext key={paragraph}>
            {t(`coverageTable:reimbursementData.estimationsDisclaimerModal.paragraph.${paragraph}`)}
          </ParagraphNext>
        ))}
      </VStack>
    </BottomSheet.View>
  )
}
