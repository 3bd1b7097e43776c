import type { ReactNode } from 'react'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useT } from '../../typed'

interface Props {
  leftItem: ReactNode
  error?: unknown
  refresh(): unknown
}

/** In place of the whole onboarding while we don't know how far the employee has come. */
export function OnboardingError({ leftItem, error, refresh }: Props) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  return (
    <ErrorScreen
      leftItem={leftItem}
      title={t('onboarding:onboardingErrorScreen.title')}
      message={t('onboarding:onboardingErrorScreen.message')}
      error={error}
      buttonLabel={t('app:cta.retry')}
      onPress={refresh}
      logoutButtonLabel={t('app:cta.logout')}
      logoutFn={logout}
    />
  )
}
