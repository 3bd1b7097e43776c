import { useId, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { BaseInput, type InputFrameProps } from './BaseInput'
import { describeField } from './fieldAccessibility'
import { getInputStyle } from './getInputStyle'
import { TextField, type TextFieldProps } from './TextField'

export interface BaseTextInputProps
  extends InputFrameProps, Omit<TextFieldProps, 'style' | 'sx' | 'onChange' | 'onChangeText'> {
  inputStyle?: StyleProp<TextStyle>
  onChange?: (text: string) => void
}

export function BaseTextInput({
  label,
  error,
  shakeOnError,
  helpText,
  onHelpTextPress,
  suffix,
  style,
  inputStyle,
  onChange,
  onFocus,
  onBlur,
  ...rest
}: BaseTextInputProps) {
  const fieldId = useId()
  const [focused, setFocused] = useState(false)
  const frame = { label, error, helpText, disabled: rest.disabled, readOnly: rest.readOnly }
  const { color, placeholderColor } = getInputStyle(frame)
  return (
    <BaseInput {...frame} {...{ fieldId, focused, shakeOnError, onHelpTextPress, suffix, style }}>
      <TextField
        {...describeField(fieldId, frame)}
        clearButtonMode="while-editing"
        placeholderTextColor={placeholderColor}
        {...rest}
        sx={{
          flex: 1,
          minHeight: 46,
          paddingHorizontal: '$px16',
          paddingVertical: 11,
          borderRadius: 15,
          color,
        }}
        style={inputStyle}
        onChangeText={onChange}
        onFocus={(event) => {
          setFocused(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          onBlur?.(event)
        }}
      />
    </BaseInput>
  )
}
