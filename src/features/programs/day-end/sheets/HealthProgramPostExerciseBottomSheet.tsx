import { useEffect, useRef, type ReactNode } from 'react'
import type { View } from 'react-native'
import {
  Box,
  defaultThemeConfig,
  easeOut,
  HeadingNext,
  MotionView,
  OndrelProvider,
  Text,
  VStack,
  type MotionStyle,
} from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { Shield } from '../../frame/Shield'

interface Props {
  title: ReactNode
  subtitle?: ReactNode
  isLeaving: boolean
  /** It takes the place of another card, whose button had the focus. */
  isNext: boolean
  children: ReactNode
}

const below = { opacity: 0, transform: [{ translateY: 500 }] }
const inPlace = { opacity: 1, transform: [{ translateY: 0 }] }
const rising: MotionStyle = {
  animationName: { from: below, to: inPlace },
  animationDuration: 300,
  animationTimingFunction: easeOut,
}
const sinking: MotionStyle = {
  animationName: { from: inPlace, to: below },
  animationDuration: 200,
  animationTimingFunction: 'ease-in',
  animationFillMode: 'both',
  pointerEvents: 'none',
}

/** The card of one step. It stays light, also before a programme's night sky. */
export function HealthProgramPostExerciseBottomSheet({
  title,
  subtitle,
  isLeaving,
  isNext,
  children,
}: Props) {
  const card = useRef<View>(null)
  useEffect(() => {
    if (isNext) moveFocus(card.current)
  }, [isNext])

  return (
    <OndrelProvider theme={defaultThemeConfig}>
      <MotionView
        ref={card}
        tabIndex={-1}
        style={[{ marginHorizontal: 16, outlineWidth: 0 }, isLeaving ? sinking : rising]}
      >
        <Box
          sx={{
            paddingTop: '$px32',
            paddingHorizontal: '$px16',
            paddingBottom: '$px16',
            borderRadius: '$px24',
            backgroundColor: 'white',
            shadowPreset: 'lg',
          }}
        >
          <Shield>
            <VStack gap="$px24">
              <VStack gap="$px4">
                <HeadingNext level="h1" size="sm" align="center">
                  {title}
                </HeadingNext>
                {subtitle && (
                  <Text color="grey700" textAlign="center">
                    {subtitle}
                  </Text>
                )}
              </VStack>
              {children}
            </VStack>
          </Shield>
        </Box>
      </MotionView>
    </OndrelProvider>
  )
}
