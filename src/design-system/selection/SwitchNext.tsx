/*
 * Gives a switch its label, help and error by drawing `SwitchMark` inside `ChoiceNext`, with the
 * state kept through `useUncontrolled`. The row takes the press and flips `isOn`; the mark only
 * shows it.
 */
import { useUncontrolled } from '../fields-next/useUncontrolled'
import { ChoiceNext, type ChoiceNextProps } from './ChoiceNext'
import { SwitchMark } from './Switch'

export interface SwitchNextProps extends ChoiceNextProps {
  checked?: boolean
  defaultChecked?: boolean
  /** The label before the switch. */
  reversed?: boolean
  onChange?: (checked: boolean) => void
}

export function SwitchNext({ checked, defaultChecked, onChange, ...rest }: SwitchNextProps) {
  // `isOn` feeds both `aria-checked` and the mark, so the two can't disagree.
  const [isOn, setIsOn] = useUncontrolled({
    value: checked,
    defaultValue: defaultChecked,
    finalValue: false,
    onChange,
  })
  return (
    <ChoiceNext
      {...rest}
      role="switch"
      aria-checked={isOn}
      onPress={() => setIsOn(!isOn)}
      markWidth={51}
      mark={() => <SwitchMark value={isOn} disabled={rest.disabled} />}
    />
  )
}
