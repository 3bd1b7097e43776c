import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import { SwitchNext } from '../../selection/SwitchNext'
import { withClasses } from '../css/withCss'

export interface SwitchProps {
  label?: ReactNode
  /** Left out, the switch keeps its own state. */
  value?: boolean
  defaultChecked?: boolean
  onChange?: (checked: boolean) => void
  'aria-label'?: string
  className?: string
  style?: StyleProp<ViewStyle>
}

/** The label, and the switch at the far end. */
export const Switch = ({ value, className, style, ...rest }: SwitchProps) => (
  <Box style={[withClasses(className), style]}>
    <SwitchNext {...rest} checked={value} reversed />
  </Box>
)
