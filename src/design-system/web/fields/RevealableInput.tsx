/*
 * Wraps the text field for a password and puts a button in it that switches between hidden and
 * plain text. The caller's props come after the three defaults, which they can replace, but before
 * `type`, which is decided here alone.
 */
import { useState } from 'react'
import type { Language } from '@/foundation/texts'
import { PressArea } from '../../press/PressArea'
import { useTextsIn } from '../../texts/useT'
import { BaseText } from '../../typography/BaseText'
import { BaseInput, type BaseInputProps } from './BaseInput'

export interface RevealableInputProps extends Omit<BaseInputProps, 'type' | 'multiline' | 'children'> {
  /** The page's, unless given. */
  language?: Language
}

/** A password, with the button that shows it. */
export function RevealableInput({ language, ...rest }: RevealableInputProps) {
  const t = useTextsIn(language)
  const [isRevealed, setRevealed] = useState(false)
  // A field that turns read-only or disabled loses the button and hides its text at once, even if
  // it was revealed. `isRevealed` is kept meanwhile, so the text shows again once the field can be
  // edited.
  const canReveal = !rest.readOnly && !rest.disabled
  return (
    <BaseInput
      autoComplete="current-password"
      autoCapitalize="none"
      autoCorrect={false}
      {...rest}
      type={isRevealed && canReveal ? 'text' : 'password'}
    >
      {canReveal && (
        <PressArea
          onPress={() => setRevealed(!isRevealed)}
          sx={{ paddingLeft: '$px6', paddingVertical: '$px4' }}
        >
          {({ hovered, pressed }) => (
            <BaseText
              size="size14"
              weight="medium"
              color={pressed ? 'action700' : hovered ? 'action' : 'grey700'}
              sx={{ textTransform: 'uppercase' }}
            >
              {t(isRevealed ? 'ondrel:PasswordInput.HIDE' : 'ondrel:PasswordInput.SHOW')}
            </BaseText>
          )}
        </PressArea>
      )}
    </BaseInput>
  )
}
