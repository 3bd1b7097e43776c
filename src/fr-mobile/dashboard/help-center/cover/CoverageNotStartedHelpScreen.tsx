import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Text, VStack } from '@/design-system'
import { useCloseOnDay } from '@/shared/common-mobile/navigation/useCloseOnDay'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

export default function CoverageNotStartedHelpScreen() {
  const t = useT()
  const open = useOpen()
  const contactUs = useContactUs()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const { firstDay: startDate } = useMyCoverPeriod(policy.data)
  useCloseOnDay(startDate)
  return (
    <StepPage navTitle={t('app:title.help')} title={t('app:coverageNotStartedHelpScreen.title')} emoji="🌻">
      <VStack gap="$px16">
        {policy.data === undefined && <PendingSection queries={[policy]} />}
        {startDate ? <Text>{t('app:coverageNotStartedHelpScreen.message', { startDate })}</Text> : null}
        <Text>
          {t.rich('app:coverageNotStartedHelpScreen.contactUs', {
            contactLink: <InlineLink onPress={() => contactUs({ page: 'coverage_not_started_help' })} />,
            signUpLink: <InlineLink onPress={open('UserProfileTab')} />,
          })}
        </Text>
      </VStack>
    </StepPage>
  )
}
