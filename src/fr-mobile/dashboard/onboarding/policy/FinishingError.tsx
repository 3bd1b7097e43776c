import { Button, HeadingNext, Text, VStack } from '@/design-system'
import { BaseLandingAndOnboardingScreen } from '@/features/onboarding/BaseLandingAndOnboardingScreen'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useFrNavigation, useT } from '../../../typed'
import { AccountButton } from '../previous-cover/AccountButton'

const TEXTS = 'onboarding:onboardingFinishedScreen.error'

/** When the employee can't be insured. Without a retry, only we can help. */
export function FinishingError({ onRetry }: { onRetry?(): Promise<void> }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { guard, isSending } = useSendGuard()
  const content = (
    <VStack role="alert" gap="$px8">
      <HeadingNext level="h1" size="md" align="center">
        {t(`${TEXTS}.title`)}
      </HeadingNext>
      <Text color="grey800" textAlign="center">
        {t(`${TEXTS}.description`)}
      </Text>
    </VStack>
  )
  const ctas = (
    <VStack gap="$px8" sx={{ alignSelf: 'stretch' }}>
      {onRetry && (
        <Button progress={isSending} onPress={() => guard(onRetry)}>
          {t('app:cta.retry')}
        </Button>
      )}
      <Button
        variant={onRetry ? 'secondary' : 'primary'}
        onPress={() => navigation.navigate('OnboardingHelp')}
      >
        {t('app:cta.contactUs')}
      </Button>
      <AccountButton />
    </VStack>
  )
  return <BaseLandingAndOnboardingScreen tumbit="think" content={content} ctas={ctas} />
}
