import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { Button, Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { INTERCOM_MESSAGE_TO_REONBOARD } from '../../gate/account-states/reonboarding'
import { useT, type FrScreen } from '../../typed'
import { useContactUs } from '../help/support-chat/useContactUs'
import { useExemption } from './context'
import { SignedStep } from './SignedStep'
import { hasInsuredState } from './steps'
import { useLeaveToJoin } from './useLeaveToJoin'

const TEXTS = 'onboarding:employeeExemptionFinishedScreen'

export default function EmployeeExemptionFinished({ navigation }: FrScreen<'EmployeeExemptionFinished'>) {
  useLeaveToJoin()
  const t = useT()
  const contactUs = useContactUs()
  const { requiresJustification } = useExemption()
  const userId = useCurrentUserId()
  const states = useUserStatesQuery(userId)
  // The gate decides on them where the button leads.
  const capabilities = useCapabilitiesQuery(userId, { refetchOnMount: 'always' })

  const askToJoin = () =>
    contactUs({
      page: 'employee_exemption_finished',
      initialMessage: INTERCOM_MESSAGE_TO_REONBOARD,
      preventDocumentUpload: true,
    })
  return (
    <SignedStep
      emoji="👌"
      title={t(`${TEXTS}.title`)}
      footer={
        // Also for a cover that has ended: its claims and documents are still there.
        !states.data ? (
          <PendingSection queries={[states]} />
        ) : hasInsuredState(states.data) ? (
          <Button
            size="lg"
            progress={capabilities.isFetching}
            onPress={() => navigation.navigate('Dashboard')}
          >
            {t('app:cta.ok')}
          </Button>
        ) : null
      }
    >
      <Text>{t(`${TEXTS}.body.paragraph.${requiresJustification ? 'toCheck' : 'first'}`)}</Text>
      <Text>
        {t.rich(`${TEXTS}.body.paragraph.second`, { contactLink: <InlineLink onPress={askToJoin} /> })}
      </Text>
    </SignedStep>
  )
}
