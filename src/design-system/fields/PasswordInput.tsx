import { useEffect, useRef, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import type { Language } from '@/foundation/texts'
import { PressArea } from '../press/PressArea'
import { useTextsIn } from '../texts/useT'
import { BaseText } from '../typography/BaseText'
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput'
import { useLazyPasswordUtils } from './passwordRules'
import { strengthLabel } from './strengthLabel'

export interface PasswordInputProps extends Omit<
  BaseTextInputProps,
  'onChange' | 'secureTextEntry' | 'textContentType' | 'suffix'
> {
  /** For a password that is being chosen: judges its strength and says so. */
  strengthCheck?: boolean
  /** The app's language, unless given. */
  locale?: Language
  onChange: (text: string, isValid: boolean) => void
}

/** Password managers fill it in when `autoComplete` is "current-password" or "new-password". */
export function PasswordInput({
  strengthCheck = false,
  locale,
  label,
  error,
  helpText,
  onChange,
  ...rest
}: PasswordInputProps) {
  const { value = '', autoComplete } = rest
  const t = useTextsIn(locale)
  const rules = useLazyPasswordUtils(strengthCheck)
  const [isRevealed, setRevealed] = useState(false)
  const [isFinished, setFinished] = useState(false)

  const isValid = (text: string) =>
    !strengthCheck || (rules.isNewPasswordValid(text) && rules.isNewPasswordStrongEnough(text))

  // What was typed before the estimator came was refused: judge it again.
  const wasJudgedBlind = useRef(!rules.zxcvbn)
  const latest = useLatest({ value, isValid, onChange })
  useEffect(() => {
    if (!strengthCheck || !rules.zxcvbn || !wasJudgedBlind.current) return
    wasJudgedBlind.current = false
    const now = latest.current
    if (now.isValid(now.value)) now.onChange(now.value, true)
  }, [strengthCheck, rules, latest])

  const level = strengthCheck && value && rules.zxcvbn ? rules.getPasswordLevel(value) : undefined
  const lack = rules.isNewPasswordValid(value) ? 'STRENGTH_ERROR' : 'STRENGTH_HELP_TEXT'

  const canReveal = !rest.readOnly && !rest.disabled
  const toggle = canReveal && (
    <PressArea onPress={() => setRevealed(!isRevealed)} sx={{ minHeight: 44, justifyContent: 'center' }}>
      <BaseText
        size="size14"
        weight="medium"
        color="action"
        maxFontSizeMultiplier={1.5}
        sx={{ textTransform: 'uppercase' }}
      >
        {t(isRevealed ? 'ondrel:PasswordInput.HIDE' : 'ondrel:PasswordInput.SHOW')}
      </BaseText>
    </PressArea>
  )

  return (
    <BaseTextInput
      placeholder="•••••••••"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      // In a password that is shown, an iPhone's usual keyboard would turn ' into ’ and -- into —.
      keyboardType="ascii-capable"
      {...rest}
      label={strengthLabel(label, level, t)}
      helpText={helpText ?? (strengthCheck && t('ondrel:PasswordInput.STRENGTH_HELP_TEXT'))}
      error={error || (isFinished && !isValid(value) && t(`ondrel:PasswordInput.${lack}`))}
      suffix={toggle}
      secureTextEntry={!(isRevealed && canReveal)}
      textContentType={autoComplete ? undefined : 'oneTimeCode'}
      onChange={(text) => {
        setFinished(false)
        onChange(text, isValid(text))
      }}
      onBlur={(event) => {
        setFinished(true)
        rest.onBlur?.(event)
      }}
      onSubmitEditing={(event) => {
        setFinished(true)
        rest.onSubmitEditing?.(event)
      }}
    />
  )
}
