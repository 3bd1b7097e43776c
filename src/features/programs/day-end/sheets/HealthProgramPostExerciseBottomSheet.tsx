import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import type { View } from 'react-native'
import {
  Box,
  defaultThemeConfig,
  easeOut,
  HeadingNext,
  MotionView,
  OndrelProvider,
  Text,
  useReducedMotion,
  VStack,
  type MotionStyle,
} from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { Shield } from '../../frame/Shield'

/** How a step's card comes and goes. */
export interface StepProps {
  isLeaving: boolean
  /** It takes the place of another card, whose button had the focus. */
  isNext: boolean
}

interface Props extends StepProps {
  title: ReactNode
  subtitle?: ReactNode
  children: ReactNode
}

const SINKING_MS = 200
const below = { opacity: 0, transform: [{ translateY: 500 }] }
const inPlace = { opacity: 1, transform: [{ translateY: 0 }] }
const rising: MotionStyle = {
  animationName: { from: below, to: inPlace },
  animationDuration: 300,
  animationTimingFunction: easeOut,
}
const sinking: MotionStyle = {
  animationName: { from: inPlace, to: below },
  animationDuration: SINKING_MS,
  animationTimingFunction: 'ease-in',
  animationFillMode: 'both',
  pointerEvents: 'none',
}

/** Goes on once the card that leaves is out of sight. */
export function useOnceSunk(isLeaving: boolean, goOn: () => void) {
  const duration = useReducedMotion() ? 0 : SINKING_MS
  const latest = useEffectEvent(goOn)
  useEffect(() => {
    if (!isLeaving) return
    const timer = setTimeout(() => latest(), duration)
    return () => clearTimeout(timer)
  }, [isLeaving, duration])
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
