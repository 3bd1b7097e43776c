/*
 * Sets a mark beside an optional label and sub-label and makes the whole row one press target. The
 * caller brings the mark, the role and the press handler, so checkboxes and radios share this
 * layout. `checked` is used here for `aria-checked` alone; the mark that is passed in must already
 * show the same state.
 */
import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { BaseText } from '../typography/BaseText'

export interface ChoiceProps extends Pick<
  PressAreaProps,
  'disabled' | 'style' | 'testID' | 'aria-label' | 'ref'
> {
  checked?: boolean
  label?: ReactNode
  subLabel?: ReactNode
}

type Props = ChoiceProps & Pick<PressAreaProps, 'role' | 'onPress'> & { mark: ReactNode }

/** A mark and its words, as one target. */
export function Choice({ checked = false, label, subLabel, mark, ...area }: Props) {
  return (
    <PressArea
      {...area}
      aria-checked={checked}
      sx={{ flexDirection: 'row', gap: '$px12', pressStyle: { opacity: 0.7 } }}
    >
      {mark}
      {label || subLabel ? (
        <Box sx={{ flexGrow: 1, flexShrink: 1 }}>
          {label ? (
            <BaseText weight="medium" color={area.disabled ? 'grey500' : 'grey800'}>
              {label}
            </BaseText>
          ) : null}
          {subLabel ? <BaseText color={area.disabled ? 'grey500' : 'grey700'}>{subLabel}</BaseText> : null}
        </Box>
      ) : null}
    </PressArea>
  )
}
