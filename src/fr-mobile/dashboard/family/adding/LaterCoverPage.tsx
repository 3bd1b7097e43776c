import type { UserState } from '@/api-sdk/fr/records/user'
import { Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { OwnContractNotice } from '../../leaving/termination/OwnContractNotice'
import { useLaterCoverMessage } from './useLaterCoverMessage'

/** Between two jobs, relatives would join the cover that is about to end. */
export function LaterCoverPage({ cover }: { cover: UserState }) {
  const t = useT()
  const contactUs = useContactUs()
  const message = useLaterCoverMessage(cover)
  const { startDate } = cover
  return (
    <StepPage
      emoji="🗓️"
      title={t('onboarding:addBeneficiary.laterCover.title', { startDate })}
      footer={
        <Button variant="secondary" onPress={() => contactUs({ page: 'add_beneficiary' })}>
          {t('onboarding:addBeneficiaryErrorScreen.cta')}
        </Button>
      }
    >
      <Text>{message}</Text>
      <Text>{t('onboarding:addBeneficiary.laterCover.urgent')}</Text>
      <OwnContractNotice />
    </StepPage>
  )
}
