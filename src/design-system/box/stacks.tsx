import type { Space } from '../tokens/tokens'
import { Box, type BoxProps } from './Box'
import type { Sx } from './sx'

export interface StackProps extends BoxProps {
  gap?: Space
}

export const HStack = ({ gap, sx, ...rest }: StackProps) => (
  <Box {...rest} sx={{ flexDirection: 'row', gap, ...sx }} />
)

export const VStack = ({ gap, sx, ...rest }: StackProps) => <Box {...rest} sx={{ gap, ...sx }} />

export interface FlexProps extends StackProps {
  direction?: 'row' | 'column'
  justify?: Sx['justifyContent']
  align?: Sx['alignItems']
  grow?: number
  shrink?: number
}

export function Flex({ direction = 'row', justify, align, gap, grow, shrink, sx, ...rest }: FlexProps) {
  const layout = { flexDirection: direction, justifyContent: justify, alignItems: align, gap }
  return <Box {...rest} sx={{ ...layout, flexGrow: grow, flexShrink: shrink, ...sx }} />
}
