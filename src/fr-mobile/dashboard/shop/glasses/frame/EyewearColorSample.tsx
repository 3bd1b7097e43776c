import { View } from 'react-native'
import { Box } from '@/design-system'

interface Props {
  /** Side by side. */
  colors: readonly string[]
  label: string
  active?: boolean
  size?: 'small' | 'large'
  onPress(): void
}

/** One colour of a model. */
export function EyewearColorSample({ colors, label, active, size = 'small', onPress }: Props) {
  const isLarge = size === 'large'
  const [ring, disc] = isLarge ? [28, 20] : [21, 16]
  return (
    <Box
      role="button"
      aria-label={label}
      aria-pressed={active ?? false}
      hitSlop={10}
      onPress={onPress}
      sx={{
        width: ring,
        height: ring,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 14,
        borderWidth: isLarge ? 2 : 1,
        borderColor: active ? 'action300' : 'transparent',
      }}
    >
      <View
        style={{
          width: disc,
          height: disc,
          borderRadius: disc / 2,
          flexDirection: 'row',
          overflow: 'hidden',
        }}
      >
        {colors.map((color, index) => (
          <View key={index} style={{ flex: 1, backgroundColor: color }} />
        ))}
      </View>
    </Box>
  )
}
