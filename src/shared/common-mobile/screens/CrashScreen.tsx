import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Screen } from '@/design-system'
import { splash } from '@/platform/splash'
import { useIsLoggedIn } from '../session/LoginContext'
import { usePromptForLogout } from '../session/usePromptForLogout'
import { useT } from '../typed'
import { ErrorScreen } from './ErrorScreen'

/** Stands in for a screen that crashed or didn't load. Where there is no way back, a member can sign out. */
export function CrashScreen({ onRetry }: { onRetry(): unknown }) {
  const t = useT()
  const canGoBack = useNavigation().canGoBack()
  const { isLoggedIn } = useIsLoggedIn()
  const promptForLogout = usePromptForLogout()
  useEffect(() => splash.hide(), [])

  return (
    <ErrorScreen
      leftItem={canGoBack && <Screen.BackButton />}
      title={t('commonMobile:crashScreen.title')}
      message={t('commonMobile:crashScreen.message')}
      buttonLabel={t('app:cta.retry')}
      onPress={onRetry}
      logoutButtonLabel={t('app:logoutSubmit')}
      logoutFn={isLoggedIn && !canGoBack ? promptForLogout : undefined}
    />
  )
}
