/*
 * Draws the coach's avatar beside a white bubble that fades in while it rises by 20 to its place,
 * within 300 ms. The entrance belongs to the mounting of the component: new children alone change
 * the words in place, so whoever wants it to play again must give the message a new `key`.
 */
import type { ReactNode } from 'react'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { Box, easeOut, HStack, MotionView, Text } from '@/design-system'
import { HealthProgramCoachAvatar } from '../cards/HealthProgramCoachAvatar'

interface Props {
  /** Without one, the words stand alone. */
  coach: HealthProgramCoach | undefined
  /**
   * They are put inside a `Text`, so strings and nested texts fit here.
   */
  children: ReactNode
}

/** A few words from the coach, as in a chat. */
export const HealthProgramCoachMessage = ({ coach, children }: Props) => (
  <MotionView
    style={{
      animationName: {
        from: { opacity: 0, transform: [{ translateY: 20 }] },
        to: { opacity: 1, transform: [{ translateY: 0 }] },
      },
      animationDuration: 300,
      animationTimingFunction: easeOut,
    }}
  >
    <HStack gap="$px8" sx={{ alignItems: 'flex-end', marginHorizontal: '$px16' }}>
      <HealthProgramCoachAvatar coach={coach} size="size40" />
      <Box
        sx={{
          flexShrink: 1,
          minHeight: 48,
          justifyContent: 'center',
          paddingHorizontal: '$px16',
          paddingVertical: '$px12',
          borderRadius: '$px16',
          backgroundColor: 'white',
          shadowPreset: 'sm',
        }}
      >
        <Text>{children}</Text>
      </Box>
    </HStack>
  </MotionView>
)
