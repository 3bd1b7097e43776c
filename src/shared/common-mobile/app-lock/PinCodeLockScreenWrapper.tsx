import { useEffect, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { splash } from '@/platform/splash'
import { TopLayer } from '@/platform/TopLayer'
import { useLoaded } from '@/foundation/useLoaded'
import { ErrorBoundary } from '../app/ErrorBoundary'
import { ErrorScreen } from '../screens/ErrorScreen'
import { LoadingScreen } from '../screens/LoadingScreen'
import { useLogout } from '../session/useLogout'
import { useT } from '../typed'
import { AppLockContext, useAppLockSettings, type AppLockSettings } from './AppLockSettings'
import { loadLockScreens } from './feature'
import { useLockAppWhenNeeded } from './useLockAppWhenNeeded'

/** Belongs in a country's `Provider`, whose store has the slice `pinCode` and keeps it at sign-out. */
export function PinCodeLockScreenWrapper(props: { settings: AppLockSettings; children: ReactNode }) {
  return (
    <AppLockContext value={props.settings}>
      <Lockable>{props.children}</Lockable>
    </AppLockContext>
  )
}

/** The screens stay mounted below the lock, so the member comes back to where they were. */
function Lockable({ children }: { children: ReactNode }) {
  const { isArmed, isLocked } = useLockAppWhenNeeded()

  // The network may be gone by the time the app locks. A failure here is tried again then.
  useEffect(() => {
    if (isArmed) loadLockScreens().catch(() => {})
  }, [isArmed])

  return (
    <>
      <View aria-hidden={isLocked} collapsable={false} style={{ flex: 1 }}>
        {children}
      </View>
      {isLocked && <Lock />}
    </>
  )
}

/** Opaque from its first frame, whatever is still loading or has failed. */
function Lock() {
  const t = useT()
  const { logout } = useLogout()
  const [hasForgotten, setHasForgotten] = useState(false)
  useEffect(() => splash.hide(), [])

  const failure = (retry: () => void) => (
    <ErrorScreen
      title={t('commonMobile:crashScreen.title')}
      message={t('commonMobile:crashScreen.message')}
      buttonLabel={t('app:cta.retry')}
      onPress={retry}
      logoutButtonLabel={t('app:logoutSubmit')}
      logoutFn={logout}
    />
  )
  return (
    <TopLayer label="Kivo" onBack={() => setHasForgotten(false)}>
      <ErrorBoundary fallback={failure}>
        <LockPages hasForgotten={hasForgotten} setHasForgotten={setHasForgotten} />
      </ErrorBoundary>
    </TopLayer>
  )
}

function LockPages(props: { hasForgotten: boolean; setHasForgotten(hasForgotten: boolean): void }) {
  const { hasForgotten, setHasForgotten } = props
  const { useMemberQuery } = useAppLockSettings()
  const member = useMemberQuery()
  const screens = useLoaded(loadLockScreens)
  // Without a record to be had, the lock greets without a name.
  const [hasWaited, setHasWaited] = useState(false)
  if (!hasWaited && (member.data || member.isFetched || member.isPaused || member.failureCount))
    setHasWaited(true)

  if (!screens || !hasWaited) return <LoadingScreen />
  if (hasForgotten) return <screens.ForgotPinCodeScreen onDismiss={() => setHasForgotten(false)} />
  return <screens.PinCodeLockScreen user={member.data} onForgotten={() => setHasForgotten(true)} />
}
