/*
 * Joins a drawn check mark to a pressable row with the checkbox role. It keeps no state: a press
 * reports the opposite of `checked`, and the mark changes once the caller passes the new value.
 */
import type { Color } from '../tokens/resolveColor'
import { Choice, type ChoiceProps } from './Choice'
import { CheckboxMark } from './marks'

export interface CheckboxProps extends ChoiceProps {
  onChange?: (checked: boolean) => void
  /** Fills the box whatever its state. */
  forcedCheckColor?: Color
}

export function Checkbox({ onChange, forcedCheckColor, ...choice }: CheckboxProps) {
  const { checked, disabled } = choice
  return (
    <Choice
      {...choice}
      role="checkbox"
      onPress={() => onChange?.(!checked)}
      mark={
        <CheckboxMark checked={checked} disabled={disabled} fill={forcedCheckColor} sx={{ marginTop: 2 }} />
      }
    />
  )
}
