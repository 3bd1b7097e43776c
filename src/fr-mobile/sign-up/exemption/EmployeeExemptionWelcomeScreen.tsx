import { Button, Screen, VStack } from '@/design-system'
import { useT, type FrScreen } from '../../typed'
import { InvitationCheck } from '../invitation/InvitationCheck'
import { InvitationNotice } from '../invitation/InvitationNotice'

/** The invited employee may still choose the company's contract. */
export default function EmployeeExemptionWelcome({
  navigation,
  route,
}: FrScreen<'EmployeeExemptionWelcome'>) {
  const t = useT()
  const { token } = route.params
  return (
    <InvitationCheck token={token}>
      <InvitationNotice
        tumbit="happy"
        navLeftItem={<Screen.BackButton />}
        navRightItem={
          <Screen.NavButton
            visual="RoundedHelp"
            onPress={() => navigation.navigate('EmployeeExemptionHelpInfoModal')}
          />
        }
        title={t('onboarding:employeeExemptionWelcomeScreen.title')}
        paragraphs={[t('onboarding:employeeExemptionWelcomeScreen.message')]}
        ctas={
          <VStack gap="$px8">
            <Button size="lg" onPress={() => navigation.navigate('EmployeeExemptionName', { token })}>
              {t('onboarding:employeeExemptionWelcomeScreen.cta.exempt')}
            </Button>
            <Button
              size="lg"
              variant="secondary"
              onPress={() => navigation.navigate('EmployeeSignupEmail', { token })}
            >
              {t('onboarding:employeeExemptionWelcomeScreen.cta.join')}
            </Button>
          </VStack>
        }
      />
    </InvitationCheck>
  )
}
