/*
 * Takes the code a second time, compares it with the first entry and stores it if they agree. A
 * mismatch and a failed save both end in `refuse`, which leaves the member here to type again.
 * After a success the settings come back, followed by a toast for a changed code or by the success
 * sheet for a new one.
 */
import { useRef } from 'react'
import { clearToast, showToast } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { openWhenReady } from '../../navigation/openLater'
import { rootNavigation } from '../../navigation/rootNavigation'
import { StepPage } from '../../screens/StepPage'
import { useAppLockSettings } from '../AppLockSettings'
import { PinCodeKeyboard, type PinCodeKeyboardHandle } from '../keypad/PinCodeKeyboard'
import { useT, type AppLockScreen } from '../typed'
import { usePinCode } from '../usePinCode'
import { firstEntry } from './firstEntry'

/** How long the set-up's screens take to slide away. A browser sends no event for it. */
const TRANSITION_MS = 350

export default function PinCodeConfirmScreen({ route }: AppLockScreen<'PinCodeConfirmation'>) {
  const t = useT()
  const keypad = useRef<PinCodeKeyboardHandle>(null)
  const { settingsRoute } = useAppLockSettings()
  const { enablePinCode } = usePinCode()
  const { guard } = useSendGuard()

  function refuse(message: string) {
    showToast({ variant: 'negative', position: 'top', message })
    keypad.current?.showError()
    keypad.current?.clear()
  }

  async function confirm(code: string) {
    // With '1234' as the first entry, '1243' is refused before anything is stored. The first entry
    // stays as it was, so only the second has to be repeated.
    if (code !== firstEntry.firstCode) return refuse(t('auth:pinCodeConfirmScreen.toast.message'))
    if (!(await enablePinCode(code))) return refuse(t('auth:pinCodeConfirmScreen.toast.notSaved'))
    // Takes away the refusal of an earlier try, which would otherwise still show after the
    // success.
    clearToast()
    rootNavigation.navigate(settingsRoute)
    if (route.params.isEditing) showToast({ message: t('auth:pinCodeConfirmScreen.toast.changed') })
    else setTimeout(() => openWhenReady('PinCodeCreateSuccessModal'), TRANSITION_MS)
  }

  return (
    <StepPage title={t('auth:pinCodeConfirmScreen.title')}>
      <PinCodeKeyboard ref={keypad} onPinCodeSet={(code) => guard(() => confirm(code))} />
    </StepPage>
  )
}
