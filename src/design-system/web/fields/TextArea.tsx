/*
 * Gives the shared text field its multi-line form, with `multiline` set last so that no prop
 * undoes it.
 */
import { BaseInput, type BaseInputProps } from './BaseInput'

export type TextAreaProps = Omit<
  BaseInputProps,
  'multiline' | 'type' | 'warning' | 'hideError' | 'prefixAddOn' | 'children'
>

export const TextArea = (props: TextAreaProps) => <BaseInput {...props} multiline />
