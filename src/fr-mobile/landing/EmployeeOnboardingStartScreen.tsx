import { Button, Text } from '@/design-system'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { SignInFrame } from '@/shared/common-mobile/sign-in/SignInFrame'
import { useT, type FrScreen } from '../typed'
import { useOpenInbox } from './useOpenInbox'

export default function EmployeeOnboardingStartScreen({ navigation }: FrScreen<'EmployeeOnboardingStart'>) {
  const t = useT()
  const openInbox = useOpenInbox()
  return (
    <SignInFrame title={t('onboarding:employeeOnboardingStart.title')}>
      <Text color="grey800">{t('onboarding:employeeOnboardingStart.message')}</Text>
      <OtherCase
        question={t('onboarding:employeeOnboardingStart.noEmail.question')}
        answer={t('onboarding:employeeOnboardingStart.noEmail.answer')}
      />
      {openInbox && (
        <Button size="lg" onPress={() => void openInbox()}>
          {t('onboarding:employeeOnboardingStart.openMail')}
        </Button>
      )}
      <Button variant="plain" onPress={() => navigation.navigate('Login')}>
        {t('onboarding:employeeOnboardingStart.login')}
      </Button>
    </SignInFrame>
  )
}
