import { Button, VStack } from '@/design-system'
import { useT } from '../typed'

export function WaysIn({ onSignUp, onLogin }: { onSignUp(): void; onLogin(): void }) {
  const t = useT()
  return (
    <VStack gap="$px8">
      <Button size="lg" onPress={onSignUp}>
        {t('app:landingOnboardingOrLoginModal.cta.signup')}
      </Button>
      <Button size="lg" variant="secondary" onPress={onLogin}>
        {t('app:landingOnboardingOrLoginModal.cta.login')}
      </Button>
    </VStack>
  )
}
