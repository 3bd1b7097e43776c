import { memo } from 'react'
import { BaseInputNext, type BaseInputNextProps } from './BaseInputNext'
import { InputWrapperNext } from './InputWrapperNext'
import type { NextFieldProps } from './useFieldTexts'

export interface TextInputNextProps extends Omit<BaseInputNextProps, 'error'>, NextFieldProps {}

export const TextInputNext = memo(function TextInputNext({
  label,
  helpText,
  error,
  ...rest
}: TextInputNextProps) {
  return (
    <InputWrapperNext id={rest.id} required={rest.required} {...{ label, helpText, error }}>
      <BaseInputNext {...rest} error={Boolean(error)} />
    </InputWrapperNext>
  )
})

export const TextAreaNext = (props: Omit<TextInputNextProps, 'multiline'>) => (
  <TextInputNext {...props} multiline />
)
