import { View } from 'react-native'
import { Box, Emoji, Motion, MotionView, Text, type BoxProps } from '@/design-system'
import { gradientStyle } from '@/design-system/tokens/gradientStyle'

const FADE_MS = 300
const COLOURS = 'rgb(138, 255, 187), rgb(153, 233, 204), rgb(131, 217, 226), rgb(139, 194, 255)'
const fill = { ...gradientStyle(`linear-gradient(to bottom, ${COLOURS})`), height: '100%' } as const

interface Props {
  message: string
  /** The bar is full at once, and the layer gives way to what lies below it. */
  isReady: boolean
  style?: BoxProps['style']
}

/** Covers the try-on until there is something to see. */
export function EyewearVTOLoader({ message, isReady, style }: Props) {
  return (
    <MotionView
      aria-hidden={isReady}
      style={{
        position: 'absolute',
        inset: 0,
        zIndex: 1,
        opacity: isReady ? 0 : 1,
        transitionProperty: 'opacity',
        transitionDuration: FADE_MS,
        pointerEvents: isReady ? 'none' : 'auto',
      }}
    >
      <Box sx={{ flex: 1, backgroundColor: 'grey100', justifyContent: 'center' }} style={style}>
        <Box
          sx={{
            flex: 1,
            maxHeight: 480,
            padding: 40,
            alignItems: 'center',
            justifyContent: 'center',
            gap: '$px16',
          }}
        >
          <Emoji visual="✨" size="size48" />
          <Text role="status" size="size24" color="grey700" textAlign="center">
            {message}
          </Text>
          <View style={bar}>
            {isReady ? (
              <View style={fill} />
            ) : (
              <Motion.Grow
                direction="x"
                duration={3000}
                randomSteps={6}
                minPercent={5}
                maxPercent={90}
                style={fill}
              />
            )}
          </View>
        </Box>
      </Box>
    </MotionView>
  )
}

const bar = {
  position: 'absolute',
  left: 40,
  right: 40,
  bottom: 40,
  height: 20,
  borderRadius: 8,
  backgroundColor: 'white',
  overflow: 'hidden',
} as const
