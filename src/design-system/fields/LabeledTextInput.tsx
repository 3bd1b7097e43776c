import { TextInput, type TextInputProps } from './TextInput'

export interface LabeledTextInputProps extends Omit<TextInputProps, 'onChange' | 'mask'> {
  onChangeText?: (text: string) => void
  /** A display mask: "X", "9", "a" and "*" each stand for one character of any kind. */
  mask?: string
}

export function LabeledTextInput({
  onChangeText,
  mask,
  textAlign,
  inputStyle,
  ...rest
}: LabeledTextInputProps) {
  return (
    <TextInput
      {...rest}
      mask={mask?.replace(/[X9a]/g, '*')}
      inputStyle={[{ textAlign }, inputStyle]}
      onChange={onChangeText}
    />
  )
}
