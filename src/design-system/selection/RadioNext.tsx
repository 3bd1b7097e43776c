/*
 * Makes a set of radios with one chosen value. The group holds that value and shares it through
 * context; each radio compares it with its own `value` and calls `choose` when pressed. A radio
 * that is chosen and enabled also reports a tab stop, and in browsers the others then leave the
 * Tab order. The group handles the arrow keys and clicks the radio that `focusByArrowKey` returns,
 * so moving by key also chooses.
 */
import { createContext, use, useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { useUncontrolled } from '../fields-next/useUncontrolled'
import { focusByArrowKey } from '../press/focusByArrowKey'
import { CheckableGroupNext, type CheckableGroupNextProps } from './CheckableGroupNext'
import { ChoiceNext, type ChoiceNextProps } from './ChoiceNext'
import { RadioMark } from './marks'

interface Group extends Pick<ChoiceNextProps, 'onBlur' | 'disabled' | 'name'> {
  chosen: string
  choose: (value: string) => void
  /** Whether the chosen option can take the focus. The Tab key then stops there alone. */
  hasTabStop: boolean
  setHasTabStop: (hasTabStop: boolean) => void
}

const GroupContext = createContext<Group | null>(null)

export interface RadioGroupNextProps
  extends CheckableGroupNextProps, Pick<Group, 'onBlur' | 'disabled' | 'name'> {
  value?: string
  defaultValue?: string
  onChange?: (value: string) => void
}

export function RadioGroupNext(props: RadioGroupNextProps) {
  const { value, defaultValue, onChange, onBlur, disabled, name, ...rest } = props
  const [chosen, choose] = useUncontrolled({ value, defaultValue, finalValue: '', onChange })
  // Stays false while no enabled radio is chosen. The radios then get no `tabIndex` of -1, so the
  // Tab key can still reach a group without an answer.
  const [hasTabStop, setHasTabStop] = useState(false)
  return (
    <GroupContext value={{ chosen, choose, hasTabStop, setHasTabStop, onBlur, disabled, name }}>
      <CheckableGroupNext
        {...rest}
        role="radiogroup"
        aria-required={rest.required}
        aria-invalid={rest.error ? true : undefined}
        aria-orientation={rest.orientation ?? 'vertical'}
        onKeyDown={(event) => focusByArrowKey(event, 'radio')?.click()}
      />
    </GroupContext>
  )
}

export interface RadioNextProps extends Omit<ChoiceNextProps, 'error' | 'required' | 'name'> {
  value: string
}

export function RadioNext({ value, ...rest }: RadioNextProps) {
  const group = use(GroupContext)
  if (!group) throw new Error('`RadioNext` must be used within `Group` of `RadioNext`')
  // `onBlur` and `name` are passed on before `rest`, so a radio's own `onBlur` replaces the
  // group's.
  const { chosen, choose, hasTabStop, setHasTabStop, onBlur, name } = group
  // A press on the chosen radio does nothing: a choice can move to another radio but not be
  // withdrawn.
  const checked = chosen === value
  const disabled = rest.disabled || group.disabled

  // The cleanup gives the tab stop up when the radio loses the choice, is disabled or is
  // unmounted. When the choice moves, React runs the cleanups before the new effects, so the old
  // radio's false comes before the new one's true and the stop is kept.
  useEffect(() => {
    if (!checked || disabled) return
    setHasTabStop(true)
    return () => setHasTabStop(false)
  }, [checked, disabled, setHasTabStop])

  return (
    <ChoiceNext
      {...{ onBlur, name, ...rest, disabled }}
      role="radio"
      aria-checked={checked}
      tabIndex={Platform.OS === 'web' && hasTabStop && !checked ? -1 : undefined}
      onPress={() => !checked && choose(value)}
      mark={(look) => (
        <RadioMark checked={checked} disabled={disabled} sx={{ backgroundColor: '$grey0', ...look }} />
      )}
    />
  )
}
RadioNext.Group = RadioGroupNext
