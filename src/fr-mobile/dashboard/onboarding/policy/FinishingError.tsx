import { Button, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { InvitationNotice } from '../../../sign-up/invitation/InvitationNotice'
import { useFrNavigation, useT } from '../../../typed'
import { AccountButton } from '../previous-cover/AccountButton'

const TEXTS = 'onboarding:onboardingFinishedScreen.error'

/** When the employee can't be insured. Without a retry, only we can help. */
export function FinishingError({ onRetry }: { onRetry?(): Promise<void> }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { guard, isSending } = useSendGuard()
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
  return (
    <InvitationNotice
      role="alert"
      tumbit="think"
      title={t(`${TEXTS}.title`)}
      paragraphs={[t(`${TEXTS}.description`)]}
      ctas={ctas}
    />
  )
}
