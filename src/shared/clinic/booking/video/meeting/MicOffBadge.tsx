import type { ViewStyle } from 'react-native'
import { Box, Icon } from '@/design-system'

export function MicOffBadge({ label, style }: { label: string; style: ViewStyle }) {
  return (
    <Box
      style={[{ position: 'absolute', padding: 6, borderRadius: 999, backgroundColor: '#00000066' }, style]}
    >
      <Icon visual="MicOff" size="size20" color="white" aria-label={label} />
    </Box>
  )
}
