import type { Ref } from 'react'
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { useSx, type Sx } from '../box/sx'
import { colors } from '../tokens/colors'
import { fontStyleOf } from '../tokens/fonts'
import { resolveColor, type Color } from '../tokens/resolveColor'
import { sizes } from '../tokens/sizes'

/** What a reference to any text field holds: `focus()`, `blur()`, `clear()`. */
export type TextFieldHandle = TextInput

/** What a form needs of a control of any kind. */
export type Focusable = Pick<TextInput, 'focus' | 'blur'>

export interface TextFieldProps extends Omit<TextInputProps, 'placeholderTextColor'> {
  invalid?: boolean
  disabled?: boolean
  placeholderTextColor?: Color
  sx?: Sx
  ref?: Ref<TextFieldHandle>
}

/**
 * The platform's text box in our font, without a frame: whoever draws the frame also shows the focus.
 * iOS follows no ids, so give it an `aria-label` as well.
 */
export function TextField({
  invalid,
  disabled,
  readOnly,
  editable = true,
  placeholderTextColor = 'grey700',
  sx,
  style,
  ...rest
}: TextFieldProps) {
  const isEditable = editable && !readOnly && !disabled
  return (
    <TextInput
      aria-invalid={invalid || undefined}
      aria-disabled={disabled}
      {...(Platform.OS === 'web' && { disabled })}
      editable={isEditable}
      // An iPhone's number pads have no return key. React Native adds a button, which would speak English.
      inputAccessoryViewButtonLabel="OK"
      maxFontSizeMultiplier={1.5}
      placeholderTextColor={resolveColor(placeholderTextColor)}
      selectionColor={Platform.OS === 'android' ? colors.action300 : colors.action}
      textAlignVertical={rest.multiline ? 'top' : undefined}
      underlineColorAndroid="transparent"
      {...rest}
      style={[styles.field, useSx(sx), style]}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    ...fontStyleOf('regular'),
    fontSize: sizes.mobileText.size16.fontSize,
    color: colors.grey800,
    minWidth: 0,
    // A browser ignores the width of its own ring unless the ring has a style.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
