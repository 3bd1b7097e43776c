/*
 * Draws a checkbox that works alone or as part of a group. The group shares its list of ticked
 * values through context, and a box with a `value` reads its state from that list. A press runs
 * `toggle`, which sets the box's own state and then, in a group, hands over a new list.
 */
import { createContext, use } from 'react'
import { useUncontrolled } from '../fields-next/useUncontrolled'
import { CheckableGroupNext, type CheckableGroupNextProps } from './CheckableGroupNext'
import { ChoiceNext, type ChoiceNextProps } from './ChoiceNext'
import { CheckboxMark } from './marks'

/**
 * Null outside a group, which is how a box knows that it stands alone.
 */
const GroupContext = createContext<{ values: string[]; setValues: (values: string[]) => void } | null>(null)

export interface CheckboxGroupNextProps extends CheckableGroupNextProps {
  /** The `value` of each ticked box. */
  value?: string[]
  defaultValue?: string[]
  onChange?: (values: string[]) => void
}

export function CheckboxGroupNext({ value, defaultValue, onChange, ...rest }: CheckboxGroupNextProps) {
  const [values, setValues] = useUncontrolled({ value, defaultValue, finalValue: [], onChange })
  return (
    <GroupContext value={{ values, setValues }}>
      <CheckableGroupNext {...rest} role="group" />
    </GroupContext>
  )
}

export interface CheckboxNextProps extends ChoiceNextProps {
  checked?: boolean
  defaultChecked?: boolean
  /** A dash in place of the tick. A press then ticks the box. */
  indeterminate?: boolean
  /** What stands for this box in its group, which then keeps its state. */
  value?: string
  onChange?: (checked: boolean) => void
}

export function CheckboxNext({
  checked,
  defaultChecked,
  indeterminate,
  value,
  onChange,
  ...rest
}: CheckboxNextProps) {
  const group = use(GroupContext)
  // In a group the list decides and the box's `checked` is ignored. `includes` gives false and not
  // undefined for a value that isn't listed, so such a box is passed a definite state. A box
  // without a `value` falls back on `checked`, even in a group.
  const [isChecked, setChecked] = useUncontrolled({
    value: group && value !== undefined ? group.values.includes(value) : checked,
    defaultValue: defaultChecked,
    finalValue: false,
    onChange,
  })

  function toggle() {
    const next = indeterminate || !isChecked
    setChecked(next)
    if (!group || value === undefined) return
    // Taking the value out first keeps it from being listed twice. With ['email'], ticking 'push'
    // gives ['email', 'push'], and unticking 'email' then gives ['push']. The filter makes a new
    // array, so the shared one is not changed.
    const others = group.values.filter((other) => other !== value)
    group.setValues(next ? [...others, value] : others)
  }

  // A dash fills the box as a tick does. The fills below come after `look` and so win over its
  // background: a ticked disabled box is grey400, an empty one keeps the grey100 of `look`.
  const isFilled = isChecked || indeterminate
  return (
    <ChoiceNext
      {...rest}
      role="checkbox"
      aria-checked={indeterminate ? 'mixed' : isChecked}
      onPress={toggle}
      mark={(look, isPressed) => (
        <CheckboxMark
          checked={isChecked}
          indeterminate={indeterminate}
          growsIn
          sx={{
            ...look,
            ...(isFilled && isPressed && { backgroundColor: '$indigo700' }),
            ...(isFilled && rest.disabled && { backgroundColor: '$grey400' }),
          }}
        />
      )}
    />
  )
}
CheckboxNext.Group = CheckboxGroupNext
