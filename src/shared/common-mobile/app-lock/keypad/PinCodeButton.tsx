/*
 * Draws one cell of the keypad: a framed digit, an icon key for erasing or biometrics, or an empty
 * space. The key's own value decides which, and a press hands that same value back to the keypad,
 * so the cell keeps no state.
 */
import { BaseText, Box, Icon, isSmallScreen, PressArea, type Sx } from '@/design-system'
import type { BiometricsType } from '@/platform/biometrics'
import { biometricsName } from '../biometricsWords'
import { useT } from '../typed'

export type Digit = `${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`
export type PinCodeKey = Digit | 'backspace' | BiometricsType

/**
 * Digits are the one-character keys: '7' passes, while 'backspace' and the biometrics names are
 * longer. A new key of a single character would be taken for a digit.
 */
export const isDigit = (key: PinCodeKey): key is Digit => key.length === 1

const icons = {
  backspace: 'ArrowLeft',
  fingerprint: 'TouchId',
  'generic-biometrics': 'TouchId',
  'facial-recognition': 'FaceId',
} as const

interface Props {
  /** Without it, an empty cell. */
  button?: PinCodeKey
  disabled?: boolean
  onPress(button: PinCodeKey): void
}

export function PinCodeButton({ button, disabled, onPress }: Props) {
  const t = useT()
  // The empty box has the size and margins of a key, so '0' stays in the middle column.
  if (!button) return <Box sx={cell} />

  const press = { haptic: 'key', disabled, onPress: () => onPress(button) } as const
  if (isDigit(button))
    return (
      <PressArea {...press} sx={digitFrame}>
        <BaseText
          weight="medium"
          color={disabled ? 'grey400' : 'grey900'}
          sx={{ fontSize: 24, lineHeight: 32 }}
        >
          {button}
        </BaseText>
      </PressArea>
    )

  // An icon has no text for a screen reader to speak, so these keys need a label. A digit is read
  // from its own text.
  const label =
    button === 'backspace'
      ? t('auth:pinCodeKeyboard.backspace')
      : t('auth:pinCodeKeyboard.biometrics', { biometricsTypeString: biometricsName(t, button) })
  return (
    <PressArea {...press} aria-label={label} sx={cell}>
      {({ pressed }) => (
        <Icon visual={icons[button]} size="size32" color={pressed ? 'action900' : 'action500'} />
      )}
    </PressArea>
  )
}

const cell: Sx = {
  width: 72,
  height: 72,
  marginHorizontal: isSmallScreen ? 8 : 16,
  borderRadius: 32,
  alignItems: 'center',
  justifyContent: 'center',
}

const digitFrame: Sx = {
  ...cell,
  borderWidth: 1,
  borderColor: 'grey100',
  backgroundColor: 'white',
  shadowPreset: 'sm',
  pressStyle: { backgroundColor: 'grey50', shadowPreset: 'xs' },
}
