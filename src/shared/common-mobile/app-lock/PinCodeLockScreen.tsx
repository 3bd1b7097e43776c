import { useEffect, useEffectEvent, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, Heading, isSmallScreen, MotionView, Screen, Text, TextButton } from '@/design-system'
import { useAppState } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { PinCodeKeyboard, type PinCodeKeyboardHandle } from './keypad/PinCodeKeyboard'
import { useT, type AppLockT } from './typed'
import { useBiometricsForPinCode } from './useBiometricsForPinCode'
import { usePinCode, useUnlockApp } from './usePinCode'
import { useWrongCodes } from './useWrongCodes'

interface Props {
  /** Absent when the record can't be fetched. */
  user?: { firstName?: string | null }
  onForgotten(): void
}

function greeting(t: AppLockT, firstName?: string | null) {
  if (!firstName) return t('auth:pinCodeLockScreen.title.unnamed')
  const hour = new Date().getHours()
  const time = hour < 5 || hour >= 18 ? 'evening' : hour < 12 ? 'morning' : 'afternoon'
  return t(`auth:pinCodeLockScreen.title.${time}`, { firstName })
}

const waitingTime = (t: AppLockT, seconds: number) =>
  seconds > 90
    ? t('auth:pinCodeLockScreen.wait.minutes', { minutes: Math.ceil(seconds / 60) })
    : t('auth:pinCodeLockScreen.wait.seconds', { seconds })

export default function PinCodeLockScreen({ user, onForgotten }: Props) {
  const t = useT()
  const { top } = useSafeAreaInsets()
  const keypad = useRef<PinCodeKeyboardHandle>(null)
  const unlock = useUnlockApp()
  const { tryUnlockAppWithPinCode } = usePinCode()
  const { wrongCodes, secondsToWait, countWrongCode } = useWrongCodes()
  const { biometricsType, askBiometrics } = useBiometricUnlock(unlock)

  async function check(code: string) {
    if (await tryUnlockAppWithPinCode(code)) return unlock()
    countWrongCode()
    keypad.current?.showError()
    keypad.current?.clear()
    AccessibilityInfo.announceForAccessibility(t('auth:pinCodeLockScreen.wrongCode'))
  }

  const status = secondsToWait ? 'blocked' : wrongCodes ? 'wrongCode' : 'enterCode'
  return (
    <Screen.Container backgroundColor="white">
      <Screen.ScrollView>
        <MotionView style={[entrance, { paddingTop: top + (isSmallScreen ? 16 : 80) }]}>
          <Box sx={{ gap: '$px4', minHeight: 88, paddingHorizontal: '$px16' }}>
            <Heading variant="md" aria-level={1} marginBottom={0} textAlign="center">
              {greeting(t, user?.firstName)}
            </Heading>
            <Box role="status">
              <Text color={status === 'enterCode' ? 'grey800' : 'negative700'} textAlign="center">
                {t(`auth:pinCodeLockScreen.${status}`)}
              </Text>
            </Box>
            {secondsToWait > 0 && (
              <Text color="grey800" textAlign="center">
                {waitingTime(t, secondsToWait)}
              </Text>
            )}
          </Box>
          <PinCodeKeyboard
            ref={keypad}
            isBlocked={secondsToWait > 0}
            biometricsType={biometricsType}
            onBiometricAuthRequest={askBiometrics}
            onPinCodeSet={check}
          />
          <Box sx={{ alignSelf: 'center', marginTop: '$px8' }}>
            <TextButton size="lg" sx={{ padding: '$px12' }} onPress={onForgotten}>
              {t('auth:pinCodeLockScreen.forgotCode')}
            </TextButton>
          </Box>
        </MotionView>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

/** The prompt opens by itself once, when the member is back. After that it takes the keypad's key. */
function useBiometricUnlock(unlock: () => void) {
  const t = useT()
  const { guard } = useSendGuard()
  const { availableBiometricsType, isBiometricsEnabledForPinCode, tryUnlockAppWithBiometrics } =
    useBiometricsForPinCode()

  const askBiometrics = () =>
    guard(async () => {
      const promptMessage = t('auth:pinCodeLockScreen.prompt.message')
      const cancelLabel = t('auth:pinCodeLockScreen.prompt.cancel')
      if (await tryUnlockAppWithBiometrics({ promptMessage, cancelLabel })) unlock()
    })

  const canAsk = useAppState() === 'active' && isBiometricsEnabledForPinCode
  const hasAsked = useRef(false)
  const ask = useEffectEvent(askBiometrics)
  useEffect(() => {
    if (!canAsk || hasAsked.current) return
    hasAsked.current = true
    void ask()
  }, [canAsk])

  return {
    biometricsType: isBiometricsEnabledForPinCode ? availableBiometricsType : undefined,
    askBiometrics,
  }
}

const entrance = {
  animationName: { from: { opacity: 0, transform: [{ translateY: -70 }] }, '60%': { opacity: 1 } },
  animationDuration: 300,
  animationTimingFunction: 'ease-out' as const,
}
