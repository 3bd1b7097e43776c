import { ParagraphNext, TextButton, VStack } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import type { AffiliationDelayMonths } from '../feature'

export interface AffiliationDelayProps extends AffiliationDelayMonths {
  /** "yyyy-mm-dd" */
  coverageStartDate: string | null | undefined
  dependentName: string
}

export function AffiliationDelayMessage({
  coverageStartDate,
  dependentName,
  ...months
}: AffiliationDelayProps) {
  const t = useT()
  const open = useOpen()
  return (
    <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
      <ParagraphNext color="$grey800">
        {t.rich('app:profile.affiliationDelay.alert.description', {}, { dependentName, coverageStartDate })}
      </ParagraphNext>
      <TextButton color="action700" onPress={open('AddDependentConfirmationAffiliationDelayModal', months)}>
        {t('app:profile.affiliationDelay.alert.learnMoreCta')}
      </TextButton>
    </VStack>
  )
}
