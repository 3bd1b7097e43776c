import { useEffect, useState, type ReactNode } from 'react'
import { Logger } from '@/foundation/logger'
import { appState } from '@/platform/appState'
import { callPermissions, type PermissionStatus } from '@/platform/callPermissions'
import { NotAuthorized } from '@/shared/common-mobile/papers/choosing/NotAuthorized'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../../typed'

/** Asks on mounting, and looks again when the member comes back from the settings. */
function useMicrophone() {
  const [status, setStatus] = useState<PermissionStatus>()
  useEffect(() => {
    const read = (ask: 'request' | 'check') =>
      callPermissions[ask]('microphone').then(setStatus, (error) => {
        Logger.warn('The microphone could not be asked for', { error })
        setStatus('denied')
      })
    void read('request')
    return appState.onReturn(() => void read('check'))
  }, [])
  return status
}

/**
 * For the step before the member walks away: its content shows once the phone may listen. A refusal shows how to allow
 * the microphone. A machine that has none goes on.
 */
export function Microphone({ children }: { children: ReactNode }) {
  const t = useT()
  const status = useMicrophone()
  if (status === 'granted' || status === 'unavailable') return children
  return (
    <ScreenContainer>{status && <NotAuthorized message={t('eyecare:microphone.refused')} />}</ScreenContainer>
  )
}
