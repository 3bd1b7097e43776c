import { BaseText, VStack } from '@/design-system'
import { CollapsibleSection } from '@/shared/common-mobile/screens/CollapsibleSection'
import { useT } from '../../../typed'

const KEY = 'frShared:surcoSuspicionFlow.surcoConfirmation.collapsibleInformation'

export function SurcoFlowCollapsibleExplanationStack() {
  const t = useT()
  const topics = ['supplementaryInsurance', 'reimbursement', 'teleTransmission'] as const
  return (
    <VStack gap="$px8">
      {topics.map((topic) => (
        <CollapsibleSection key={topic} title={t(`${KEY}.${topic}.title`)}>
          <BaseText color="grey800">
            {t(`${KEY}.${topic}.content1`)}
            {topic !== 'reimbursement' && `\n\n${t(`${KEY}.${topic}.content2`)}`}
          </BaseText>
        </CollapsibleSection>
      ))}
    </VStack>
  )
}
