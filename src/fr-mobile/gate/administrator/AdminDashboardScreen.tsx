import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, Text, VStack } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { LogoutButton } from '../../dashboard/help-center/sections/LogoutButton'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../typed'
import { useLeaveOnceOver } from '../useLeaveOnceOver'

const TEXTS = 'app:adminDashboardScreen'

/** Companies are managed on the website. Here their administrator can only ask to be insured too. */
export default function AdminDashboard({ navigation }: FrScreen<'AdminDashboard'>) {
  const t = useT()
  const contactUs = useContactUs()
  const policy = useUserPolicyQuery(useCurrentUserId())
  usePreventNavigatingBack() // to the gate, which would only lead here again
  useLeaveOnceOver('AdminDashboard')

  const writeToSupport = () => contactUs({ page: 'mobile_admin_dashboard', userRole: 'admin' })
  return (
    <StepPage emoji="🖥️" title={t(`${TEXTS}.title`)} leftItem={null} rightItem={<LogoutButton />}>
      <Text color="grey800">{t.rich(`${TEXTS}.body.paragraph.first`)}</Text>
      <Text color="grey800">
        {t.rich(`${TEXTS}.body.contactUs`, { contactLink: <InlineLink onPress={writeToSupport} /> })}
      </Text>
      {policy.data === undefined && <PendingSection queries={[policy]} />}
      {policy.data === null && (
        <VStack gap="$px16" sx={{ alignItems: 'flex-start', marginTop: '$px32' }}>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.second`)}</Text>
          <Button size="sm" onPress={() => navigation.navigate('AdminSelfCoverageChoice')}>
            {t(`${TEXTS}.cta`)}
          </Button>
        </VStack>
      )}
    </StepPage>
  )
}
