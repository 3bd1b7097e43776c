import { Button, Screen, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../typed'
import { LogoutButton } from '../help-center/sections/LogoutButton'
import { useContactUs } from '../help/support-chat/useContactUs'

const TEXTS = 'onboarding:onboardingIntercomHelpModal'

export default function OnboardingHelpScreen() {
  const t = useT()
  const contactUs = useContactUs()
  const write = () => contactUs({ page: 'onboarding_help_modal', preventDocumentUpload: true })
  return (
    <StepPage
      emoji="🤔"
      title={t(`${TEXTS}.title`)}
      leftItem={<Screen.BackButton visual="Close" />}
      rightItem={<LogoutButton />}
      footer={
        <Button size="lg" onPress={write}>
          {t(`${TEXTS}.cta`)}
        </Button>
      }
    >
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.first`)}</Text>
    </StepPage>
  )
}
