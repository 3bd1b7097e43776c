import { Platform } from 'react-native'
import { Button, Text } from '@/design-system'
import { links } from '@/platform/links'
import { SignInFrame } from '@/shared/common-mobile/sign-in/SignInFrame'
import { useT, type FrScreen } from '../typed'

export default function EmployeeOnboardingStartScreen({ navigation }: FrScreen<'EmployeeOnboardingStart'>) {
  const t = useT()
  return (
    <SignInFrame title={t('onboarding:employeeOnboardingStart.title')}>
      <Text color="grey800">{t('onboarding:employeeOnboardingStart.message')}</Text>
      {/* Only iOS has a link to the inbox. */}
      {Platform.OS === 'ios' && (
        <Button size="lg" onPress={() => void links.open('message://')}>
          {t('onboarding:employeeOnboardingStart.openMail')}
        </Button>
      )}
      <Button variant="plain" onPress={() => navigation.navigate('Login')}>
        {t('onboarding:employeeOnboardingStart.login')}
      </Button>
    </SignInFrame>
  )
}
