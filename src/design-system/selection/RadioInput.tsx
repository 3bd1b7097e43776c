import type { PressAreaProps } from '../press/PressArea'
import { Choice, type ChoiceProps } from './Choice'
import { RadioMark } from './marks'

export interface RadioInputProps extends ChoiceProps, Pick<PressAreaProps, 'onPress'> {}

/** Shows only what `checked` says, so a refused choice never looks made. Without `onPress` and words it is a bare mark. */
export function RadioInput(props: RadioInputProps) {
  const { checked, disabled, onPress, label, subLabel } = props
  const mark = <RadioMark checked={checked} disabled={disabled} sx={{ marginTop: 2 }} />
  const isBare = !onPress && !label && !subLabel && !props['aria-label']
  return isBare ? mark : <Choice {...props} role="radio" mark={mark} />
}
