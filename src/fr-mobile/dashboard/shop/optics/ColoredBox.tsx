import type { ReactNode } from 'react'
import { Box, type Color } from '@/design-system'

export const ColoredBox = ({ color = 'grey50', children }: { color?: Color; children: ReactNode }) => (
  <Box sx={{ padding: '$px16', borderRadius: '$px20', backgroundColor: color }}>{children}</Box>
)
