import { Button, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'
import type { Additions } from './UnblockRequestForm'

/** The request takes nothing more. What the member has typed goes with their message to the support. */
export function SettledRequest({ explanation, hasPapers }: Partial<Additions>) {
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  return (
    <StepPage
      title={t('app:reimbursementRequests.unblockRequest.nothingMissing')}
      subtitle={t('app:uploadSlot.settled')}
      footer={
        <Button size="lg" onPress={() => displayIntercomComposer(explanation)}>
          {t('app:contactUs.cta')}
        </Button>
      }
    >
      {hasPapers && <Text>{t('app:reimbursementRequests.unblockRequest.papersArrived')}</Text>}
      {explanation ? (
        <VStack gap="$px4">
          <Text weight="medium">{t('app:reimbursementRequests.unblockRequest.resendExplanation')}</Text>
          <Text>{explanation}</Text>
        </VStack>
      ) : null}
    </StepPage>
  )
}
