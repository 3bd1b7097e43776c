import { useEffect, useState } from 'react'
import { splash } from '@/platform/splash'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useContactUs } from '../dashboard/help/support-chat/useContactUs'
import { useT } from '../typed'

/** A request that hangs fails much later than this. */
const PATIENCE_MS = 10_000

interface Props {
  /** The member has left what must be done before the dashboard opens. */
  isUnfinished: boolean
  hasFailed: boolean
  error: unknown
  onRefreshPressed(): unknown
  onLogoutPressed(): void
}

/** Lies under the splash, until the wait is in vain or gets long: then it offers the ways out, and one to a person. */
export function LoadingDashboard(props: Props) {
  const { isUnfinished, hasFailed, error, onRefreshPressed, onLogoutPressed } = props
  const t = useT()
  const contactUs = useContactUs()
  const [isSlow, setIsSlow] = useState(false)
  const showRefreshButton = isUnfinished || hasFailed || isSlow

  useEffect(() => {
    if (showRefreshButton) return void splash.hide()
    const timer = setTimeout(() => setIsSlow(true), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [showRefreshButton])

  if (!showRefreshButton) return <LoadingScreen />
  const reason = isUnfinished ? 'unfinished' : 'failed'
  return (
    <ErrorScreen
      title={t(`app:loadingDashboard.${reason}.title`)}
      message={t(`app:loadingDashboard.${reason}.message`)}
      error={error}
      buttonLabel={t('app:cta.refresh')}
      onPress={onRefreshPressed}
      logoutButtonLabel={t('app:cta.logout')}
      logoutFn={onLogoutPressed}
      helpButtonAction={() => contactUs()}
    />
  )
}
