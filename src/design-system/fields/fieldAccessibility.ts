import type { ReactNode } from 'react'
import { plainText } from '../typography/plainText'

export interface FieldTexts {
  label?: ReactNode
  error?: ReactNode
  helpText?: ReactNode
}

export const labelIdOf = (fieldId: string) => `${fieldId}-label`
export const descriptionIdOf = (fieldId: string) => `${fieldId}-description`

/** Ties a control to the texts of its frame: by id in a browser, by their words on a phone. */
export function describeField(fieldId: string, { label, error, helpText }: FieldTexts) {
  const description = error || helpText
  return {
    'aria-label': plainText(label) || undefined,
    'aria-labelledby': label ? labelIdOf(fieldId) : undefined,
    'aria-describedby': description ? descriptionIdOf(fieldId) : undefined,
    'aria-invalid': error ? true : undefined,
    accessibilityHint: plainText(description) || undefined,
  }
}
