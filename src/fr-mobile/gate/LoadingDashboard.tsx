import { useEffect, useState } from 'react'
import { splash } from '@/platform/splash'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useT } from '../typed'

/** A request that hangs fails much later than this. */
const PATIENCE_MS = 10_000

interface Props {
  hasFailed: boolean
  error: unknown
  onRefreshPressed(): unknown
  onLogoutPressed(): void
}

/** Lies under the splash, until the wait has failed or gets long: then it offers the two ways out. */
export function LoadingDashboard({ hasFailed, error, onRefreshPressed, onLogoutPressed }: Props) {
  const t = useT()
  const [isSlow, setIsSlow] = useState(false)
  const showRefreshButton = hasFailed || isSlow

  useEffect(() => {
    if (showRefreshButton) return void splash.hide()
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [showRefreshButton])

  if (!showRefreshButton) return <LoadingScreen />
  return (
    <ErrorScreen
      title={t('app:loadingDashboard.title')}
      message={t('app:loadingDashboard.message')}
      error={error}
      buttonLabel={t('app:cta.refresh')}
      onPress={onRefreshPressed}
      logoutButtonLabel={t('app:cta.logout')}
      logoutFn={onLogoutPressed}
    />
  )
}
