/*
 * Takes the first entry of a new code, for a set-up or a change, and keeps it in `firstEntry` for
 * the confirmation to compare with.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { StepPage } from '../../screens/StepPage'
import { PinCodeKeyboard, type PinCodeKeyboardHandle } from '../keypad/PinCodeKeyboard'
import { useT, type AppLockScreen } from '../typed'
import { firstEntry } from './firstEntry'

export default function PinCodeCreateScreen({ navigation, route }: AppLockScreen<'PinCodeCreate'>) {
  const { isEditing } = route.params
  const t = useT()
  const keypad = useRef<PinCodeKeyboardHandle>(null)
  // Coming back from the confirmation starts with an empty keypad. The callback must keep its
  // identity, or a render would run the effect again and wipe what is typed.
  useFocusEffect(useCallback(() => keypad.current?.clear(), []))
  // Deleted on unmount and not on blur, because the confirmation still needs it.
  useEffect(() => () => void delete firstEntry.firstCode, [])

  function askAgain(code: string) {
    firstEntry.firstCode = code
    navigation.navigate('PinCodeConfirmation', { isEditing })
  }

  return (
    <StepPage title={t(`auth:pinCodeCreateScreen.title.${isEditing ? 'edit' : 'create'}`)}>
      <PinCodeKeyboard ref={keypad} onPinCodeSet={askAgain} />
    </StepPage>
  )
}
