import { Children, isValidElement, type ReactNode } from 'react'

/** The words of a rich text, for a screen reader. */
export function wordsOf(text: ReactNode): string {
  return Children.toArray(text)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : part))
    .join('')
}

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
    'aria-label': wordsOf(label) || undefined,
    'aria-labelledby': label ? labelIdOf(fieldId) : undefined,
    'aria-describedby': description ? descriptionIdOf(fieldId) : undefined,
    'aria-invalid': error ? true : undefined,
    accessibilityHint: wordsOf(description) || undefined,
  }
}
