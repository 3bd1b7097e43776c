import { Box } from './Box'
import type { Sx } from './sx'

export interface DividerProps {
  variant?: 'default' | 'light'
  sx?: Sx
}

export function Divider({ variant = 'default', sx }: DividerProps) {
  const backgroundColor = variant === 'light' ? '$grey100' : '$grey200'
  return <Box role="separator" sx={{ height: '$px1', alignSelf: 'stretch', backgroundColor, ...sx }} />
}
