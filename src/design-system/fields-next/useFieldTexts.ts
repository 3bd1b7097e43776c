import { useId } from 'react'
import type { FieldTexts } from '../fields/fieldAccessibility'
import { plainText } from '../typography/plainText'

export interface NextFieldProps extends FieldTexts {
  id?: string
  required?: boolean
}

/**
 * Which of a control's texts show, and their ids. An error text takes the help text's place; a bare
 * `error={true}` doesn't. `ties` binds the control to them: by id in a browser, by their words on a phone.
 */
export function useFieldTexts({ id, label, helpText, error }: NextFieldProps) {
  const generatedId = useId()
  const inputId = id ?? generatedId
  const labelId = label ? `${inputId}-label` : undefined
  const errorId = error && error !== true ? `${inputId}-error` : undefined
  const helpId = helpText && !errorId ? `${inputId}-help` : undefined
  const ties = {
    id: inputId,
    'aria-label': plainText(label) || undefined,
    'aria-labelledby': labelId,
    'aria-describedby': errorId ?? helpId,
    accessibilityHint: plainText(errorId ? error : helpText) || undefined,
  }
  return { labelId, errorId, helpId, ties }
}
