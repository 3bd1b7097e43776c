import type { UserState } from '@/api-sdk/fr/records/user'
import { Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { OwnContractNotice, useHasOwnContract } from '../../leaving/termination/OwnContractNotice'

/** Between two jobs, relatives would join the cover that is about to end. */
export function LaterCoverPage({ cover }: { cover: UserState }) {
  const t = useT()
  const contactUs = useContactUs()
  const hasOwnContract = useHasOwnContract()
  const { startDate } = cover
  const company = cover.companyDisplayName ?? t('onboarding:addBeneficiary.laterCover.newEmployer')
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
      <Text>
        {t('onboarding:addBeneficiary.laterCover.message', { company })}
        {hasOwnContract === false && ` ${t('onboarding:addBeneficiary.laterCover.ends')}`}
      </Text>
      <Text>{t('onboarding:addBeneficiary.laterCover.urgent')}</Text>
      <OwnContractNotice />
    </StepPage>
  )
}
