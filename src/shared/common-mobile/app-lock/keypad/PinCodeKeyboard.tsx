/*
 * Shows the dots and keys for typing a code and reports the code once it is complete. Presses
 * change `digits`, from which the dots, the last key and the delayed report all follow. The keypad
 * doesn't judge the code: its parent does, and answers through the ref with `showError` and
 * `clear`.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react'
import { Box, isSmallScreen, MotionView, type MotionStyle } from '@/design-system'
import type { BiometricsType } from '@/platform/biometrics'
import { haptics } from '@/platform/haptics'
import { useT } from '../typed'
import { isDigit, PinCodeButton, type PinCodeKey } from './PinCodeButton'
import { PinCodeDot, PinCodeDotType } from './PinCodeDot'

const LENGTH = 4
/** Lets the member see the last dot fill. */
const REPORT_AFTER_MS = 300
const SHAKE_MS = 120
const SHAKES = 3

export interface PinCodeKeyboardHandle {
  showError(): void
  clear(): void
}

interface Props {
  ref?: Ref<PinCodeKeyboardHandle>
  onPinCodeSet(code: string): void
  /** Its key stands in the last cell while nothing is typed. */
  biometricsType?: BiometricsType
  onBiometricAuthRequest?(): void
  /** No digit can be typed. Biometrics still work. */
  isBlocked?: boolean
}

export function PinCodeKeyboard({
  ref,
  onPinCodeSet,
  biometricsType,
  onBiometricAuthRequest,
  isBlocked,
}: Props) {
  const t = useT()
  const [digits, setDigits] = useState('')
  const [hasError, setHasError] = useState(false)

  // The two are separate because a parent may need just one. Called together, they empty `digits`
  // while the error still fills all four dots for the length of the shake.
  useImperativeHandle(ref, () => ({
    showError() {
      haptics.play('error')
      setHasError(true)
    },
    clear: () => setDigits(''),
  }))

  // Erasing, clearing and leaving all cancel the report, so an old code never arrives.
  const report = useEffectEvent(onPinCodeSet)
  // The timer depends on `digits` alone. `report` calls the latest `onPinCodeSet`, so a parent
  // that renders again within the 300 ms neither restarts the wait nor gets an outdated callback.
  useEffect(() => {
    if (digits.length < LENGTH) return undefined
    const timer = setTimeout(() => report(digits), REPORT_AFTER_MS)
    return () => clearTimeout(timer)
  }, [digits])

  // The error lasts as long as the animation, 3 × 120 = 360 ms. It must be reset, since a later
  // `showError` would otherwise change no state and start no new shake.
  useEffect(() => {
    if (!hasError) return undefined
    const timer = setTimeout(() => setHasError(false), SHAKES * SHAKE_MS)
    return () => clearTimeout(timer)
  }, [hasError])

  function press(key: PinCodeKey) {
    // A fifth digit is cut off: '1234' and '5' give '1234' again. The state is then unchanged, so
    // the running timer goes on and the code is reported once. After the report the digits stay
    // until the parent clears them or the member erases.
    if (isDigit(key)) setDigits((typed) => (typed + key).slice(0, LENGTH))
    else if (key === 'backspace') setDigits((typed) => typed.slice(0, -1))
    else onBiometricAuthRequest?.()
  }

  // The last cell changes with the first digit: biometrics while nothing is typed, then backspace.
  // Without a biometrics type it starts out empty.
  const rows: (PinCodeKey | undefined)[][] = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    [undefined, '0', digits ? 'backspace' : biometricsType],
  ]
  return (
    <Box sx={{ alignItems: 'center' }}>
      <MotionView
        accessible
        role="img"
        aria-label={t('auth:pinCodeKeyboard.typed', { count: digits.length })}
        style={[dots, hasError && shake]}
      >
        {Array.from({ length: LENGTH }, (_, index) => (
          <PinCodeDot
            key={index}
            type={hasError || index < digits.length ? PinCodeDotType.Active : PinCodeDotType.Inactive}
          />
        ))}
      </MotionView>
      <Box sx={{ gap: isSmallScreen ? 12 : 20 }}>
        {rows.map((keys, row) => (
          <Box key={row} sx={{ flexDirection: 'row' }}>
            {keys.map((key, column) => (
              <PinCodeButton
                key={column}
                button={key}
                disabled={isBlocked && key !== biometricsType}
                onPress={press}
              />
            ))}
          </Box>
        ))}
      </Box>
    </Box>
  )
}

const dots: MotionStyle = { flexDirection: 'row', marginTop: 16, marginBottom: isSmallScreen ? 28 : 60 }

const shake: MotionStyle = {
  animationName: { '25%': { transform: [{ translateX: -5 }] }, '75%': { transform: [{ translateX: 5 }] } },
  animationDuration: SHAKE_MS,
  animationIterationCount: SHAKES,
  animationTimingFunction: 'linear',
}
