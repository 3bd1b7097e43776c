import { useId, useState, type RefCallback } from 'react'
import { BaseInput, type InputFrameProps } from './BaseInput'
import { describeField } from './fieldAccessibility'
import { FieldValue } from './FieldValue'
import { SelectPicker } from './SelectPicker'
import type { Focusable } from './TextField'
import { labelOf, useSelection, type SelectionProps, type SelectValue } from './useSelection'

export interface SelectInputProps<Value extends SelectValue> extends InputFrameProps, SelectionProps<Value> {
  placeholder?: string
  showChevron?: boolean
  /** For a field that has no label, or whose label says too little by itself. */
  'aria-label'?: string
  testID?: string
  ref?: RefCallback<Focusable>
}

/** One of a short list, chosen in the platform's own picker. */
export function SelectInput<Value extends SelectValue>({ ref, ...props }: SelectInputProps<Value>) {
  const { items, placeholder, showChevron = true, error, disabled, readOnly, autoFocus, testID } = props
  const fieldId = useId()
  const selection = useSelection(props)
  const [hasFocus, setHasFocus] = useState(false)

  const item = items[selection.index]
  const text = item && (item.activeLabel ?? labelOf(item))
  const chevron = selection.isOpen ? 'ArrowDropup' : 'ArrowDropdown'
  const described = describeField(fieldId, props)
  // A browser would read the label alone, where the given name says more: "Quantité, œil droit".
  const name = props['aria-label']
    ? { 'aria-label': props['aria-label'], 'aria-labelledby': undefined }
    : { 'aria-label': described['aria-label'] ?? placeholder }

  return (
    <BaseInput {...props} fieldId={fieldId} focused={selection.isOpen || hasFocus}>
      <SelectPicker
        {...{ selection, autoFocus, testID, ref }}
        labels={items.map(labelOf)}
        valueText={text ?? placeholder}
        description={{ ...described, ...name }}
        disabled={disabled || readOnly}
        saveLabel={props.iOSOnlySaveButtonLabel}
        onFocusChange={setHasFocus}
      >
        <FieldValue
          {...{ text, placeholder, error, disabled, readOnly }}
          icon={showChevron ? chevron : undefined}
        />
      </SelectPicker>
    </BaseInput>
  )
}
