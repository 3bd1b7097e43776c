import type { ReactNode } from 'react'
import { VStack } from '../../box/stacks'
import { BaseInputNext, type BaseInputNextProps } from '../../fields-next/BaseInputNext'
import { InputHelpTextNext, InputLabelNext } from '../../fields-next/inputTexts'
import { InputWrapperNext } from '../../fields-next/InputWrapperNext'
import { useFieldTexts, type NextFieldProps } from '../../fields-next/useFieldTexts'
import { shake } from '../../fields/BaseInput'
import { MotionView } from '../../motion/MotionView'
import { asFieldEvents, type PageEvents } from './pageEvents'

type Renamed = 'error' | 'prefix' | 'suffix' | 'prefixPointerEvents' | 'suffixPointerEvents'

export interface BaseInputProps
  extends Omit<BaseInputNextProps, keyof PageEvents | Renamed>, NextFieldProps, PageEvents {
  /** Shown in place of an error, without its red. */
  warning?: ReactNode
  /** Keeps both texts to itself. An error still turns the frame red. */
  hideError?: boolean
  shakeOnError?: boolean
  /** What stands before the text. */
  prefixAddOn?: ReactNode
  /** What stands after it. */
  children?: ReactNode
}

/** A text field that speaks as a page's own elements do. Its help text stays while there is an error. */
export function BaseInput({
  id,
  label,
  error,
  warning,
  helpText,
  hideError,
  shakeOnError,
  prefixAddOn,
  children,
  onChange,
  onKeyDown,
  ...rest
}: BaseInputProps) {
  const shownError = hideError ? !!error : error
  const shownWarning = !hideError && !error && warning
  const { errorId, ties } = useFieldTexts({ id, error: shownError })
  const warningId = shownWarning && `${ties.id}-warning`
  const helpId = helpText && `${ties.id}-helpText`
  return (
    <VStack gap="$px8">
      <MotionView style={!!error && shakeOnError && shake}>
        <InputWrapperNext id={ties.id} label={label} required={rest.required} error={shownError}>
          <BaseInputNext
            {...rest}
            error={!!error}
            aria-describedby={[errorId, warningId, helpId].filter(Boolean).join(' ') || undefined}
            prefix={prefixAddOn}
            prefixPointerEvents="auto"
            suffix={children}
            suffixPointerEvents="auto"
            {...asFieldEvents({ onChange, onKeyDown })}
          />
        </InputWrapperNext>
      </MotionView>
      {warningId && (
        <InputHelpTextNext id={warningId} role="status" color="warning700HighContrast">
          {warning}
        </InputHelpTextNext>
      )}
      {helpId && <InputHelpTextNext id={helpId}>{helpText}</InputHelpTextNext>}
    </VStack>
  )
}

/** The label line alone, for a control that has none of its own. */
export const BaseInputLabel = ({
  id,
  label,
  required,
}: Pick<NextFieldProps, 'id' | 'label' | 'required'>) => (
  <InputLabelNext id={id && `${id}-label`} htmlFor={id} required={required}>
    {label}
  </InputLabelNext>
)
