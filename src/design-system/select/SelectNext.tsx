import { useId, useState } from 'react'
import { Keyboard } from 'react-native'
import { InputWrapperNext } from '../fields-next/InputWrapperNext'
import type { NextFieldProps } from '../fields-next/useFieldTexts'
import { useUncontrolled } from '../fields-next/useUncontrolled'
import { Popover } from '../popover/Popover'
import { plainText } from '../typography/plainText'
import { OptionList, type OptionListProps } from './OptionList'
import { SelectField, type SelectFieldProps } from './SelectField'
import { readOption, type SelectNextOption } from './selectOptions'

interface Single<Value> {
  multiple?: false
  /** `null` is no choice. So is "", unless an option has that value. */
  value?: Value | '' | null
  defaultValue?: Value
  onChange?: (value: Value) => void
  clearable?: false
}

/** Clearing reports `null`. */
interface Clearable<Value> extends Omit<Single<Value>, 'onChange' | 'clearable'> {
  onChange?: (value: Value | null) => void
  clearable: true
}

interface Multiple<Value> {
  multiple: true
  value?: readonly Value[]
  defaultValue?: readonly Value[]
  onChange?: (values: Value[]) => void
  clearable?: boolean
}

export type SelectNextProps<Value extends string = string> = NextFieldProps &
  SelectFieldProps &
  Pick<OptionListProps<Value>, 'searchable' | 'filter'> & {
    options: readonly SelectNextOption<Value>[]
  } & (Single<Value> | Clearable<Value> | Multiple<Value>)

function asList<Value extends string>(value: Value | '' | readonly Value[] | null | undefined) {
  if (typeof value === 'string') return [value as Value]
  return value === null ? [] : value && [...value]
}

/** A field that opens its options in a sheet. */
export function SelectNext<Value extends string = string>(props: SelectNextProps<Value>) {
  const { id, label, helpText, error, options: given, searchable, filter, ...choice } = props
  const { value, defaultValue, onChange: _, multiple, clearable, ...field } = choice
  const listId = useId()
  const [isOpen, setIsOpen] = useState(false)
  const [chosen, setChosen] = useUncontrolled<Value[]>({
    value: asList(value),
    defaultValue: asList(defaultValue),
    finalValue: [],
    onChange(values) {
      if (props.multiple) props.onChange?.(values)
      else if (values[0] !== undefined) props.onChange?.(values[0])
      else if (props.clearable) props.onChange?.(null)
    },
  })

  const options = given.map(readOption)
  const selection = chosen.flatMap((one) => options.find((option) => option.value === one) ?? [])
  const name = plainText(label) || field['aria-label'] || field.placeholder
  const remove = (removed: Value) => setChosen(chosen.filter((other) => other !== removed))

  function open() {
    Keyboard.dismiss()
    setIsOpen(true)
  }

  function pick(picked: Value) {
    if (!chosen.includes(picked)) setChosen(multiple ? [...chosen, picked] : [picked])
    else if (multiple) remove(picked)
    if (!multiple) setIsOpen(false)
  }

  return (
    <Popover open={isOpen && !field.disabled} onOpenChange={setIsOpen}>
      <InputWrapperNext {...{ id, label, helpText, error }} required={field.required}>
        <SelectField
          aria-label={name}
          {...field}
          {...{ listId, selection, multiple, isOpen }}
          error={Boolean(error)}
          onOpen={open}
          onRemove={remove}
          onClear={clearable && selection.length && !field.disabled ? () => setChosen([]) : undefined}
        />
      </InputWrapperNext>
      <Popover.Content
        title={name}
        minHeight={searchable ? '85%' : undefined}
        sx={{ gap: '$px12', paddingTop: '$px4' }}
      >
        <OptionList id={listId} {...{ name, options, chosen, multiple, searchable, filter }} onPick={pick} />
      </Popover.Content>
    </Popover>
  )
}
